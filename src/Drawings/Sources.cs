using System.Text.RegularExpressions;

namespace Kestova.Drawings;

/// <summary>Tells what a piece of scenery is painted by: its own line, the classes that it names, and those that they name. Only what has changed is painted again.</summary>
sealed partial class Sources
{
    static readonly string catalogue = Path.Combine("Scenery", "Catalogue.cs");

    // These serve every piece, and no line of one names them.
    readonly string tools = Workshop.Hash(File.ReadAllText("Wide.cs"), File.ReadAllText("Scenery/Painted.cs"));

    readonly Dictionary<string, string> pieces = Pieces().Matches(File.ReadAllText(catalogue)).ToDictionary(piece => piece.Groups["name"].Value, piece => piece.Value);
    readonly Dictionary<string, (string Hash, string[] Needs)> files;
    readonly ILookup<string, string> homes;

    public Sources()
    {
        var texts = Directory.GetFiles("Scenery", "*.cs").Where(file => file != catalogue).ToDictionary(file => file, File.ReadAllText);
        homes = (from file in texts from made in Declared().Matches(file.Value) select (Name: made.Groups["name"].Value, File: file.Key)).ToLookup(made => made.Name, made => made.File);
        files = texts.ToDictionary(file => file.Key, file => (Workshop.Hash(file.Value), NamedIn(file.Value)));
    }

    string[] NamedIn(string text) => [.. Words().Matches(text).SelectMany(word => homes[word.Value]).Distinct()];

    public string RecipeOf(string piece)
    {
        var (needed, open) = (new SortedSet<string>(StringComparer.Ordinal), new Stack<string>(NamedIn(pieces[piece])));
        while (open.TryPop(out var file))
            if (needed.Add(file))
                foreach (var other in files[file].Needs) open.Push(other);
        return Workshop.Hash([tools, pieces[piece], .. needed.Select(file => files[file].Hash)]);
    }

    [GeneratedRegex(@"^        \(""(?<name>[^""]+)"",.*?(?=^        \(""|^$|^    \];|^        //)", RegexOptions.Multiline | RegexOptions.Singleline)]
    private static partial Regex Pieces();

    // Types, and functions that are called as if they belonged to others.
    [GeneratedRegex(@"\b(class|struct|record|enum|interface) (?<name>[A-Z]\w*)|(?<name>\w+)\(this ")]
    private static partial Regex Declared();

    [GeneratedRegex(@"\b[A-Z]\w*")]
    private static partial Regex Words();
}
