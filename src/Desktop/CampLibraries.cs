using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Kestova.Lessons;
using Kestova.Model;
using Kestova.Service;

namespace Kestova.Desktop;

/// <summary>The camps that lie beside this program, each in a library of its own. One is loaded when it is first needed: a loaded library takes memory for good.</summary>
static partial class CampLibraries
{
    const string Space = "Kestova.Camps";

    static readonly ConcurrentDictionary<string, Assembly?> loaded = new();
    static readonly ConcurrentDictionary<string, Lesson?> lessons = new();

    // Not every system looks for a star in the middle of a name as .NET means it.
    static string[] Files => [.. Directory.GetFiles(AppContext.BaseDirectory, "*.dll").Where(file => Path.GetFileName(file).StartsWith($"{Space}.", StringComparison.Ordinal))];

    static string CampOf(string file) => Path.GetFileNameWithoutExtension(file)[(Space.Length + 1)..];

    public static Assembly[] All => [.. Files.Order(StringComparer.Ordinal).Select(file => Load(CampOf(file))!)];

    /// <summary>What their scenes are called, and how each is built.</summary>
    public static IEnumerable<(string Key, Func<Node> Build)> Scenes => from file in Files
                                                                        from key in KeysIn(file)
                                                                        let end = key.LastIndexOf('_')
                                                                        select (key, (Func<Node>)(() => Find(key[..end])!.BuildPart(key[(end + 1)..])));

    static IEnumerable<string> Lessons => Enumerable.Range(1, Course.Camps).SelectMany(camp => Enumerable.Range(1, LearnData.LessonCount).Select(lesson => $"C{camp}_L{lesson:00}"));

    static LessonWords Explain(string lesson) => Find(lesson)!.Summary.Explained();

    /// <summary>What all lessons teach, as parents read it.</summary>
    public static IEnumerable<LessonWords> Taught => Lessons.Select(Explain);

    /// <summary>The films that tell parents about it.</summary>
    public static IEnumerable<(string Key, Func<Node> Build)> Films => Lessons.Select(lesson => ($"{lesson}_Home", (Func<Node>)(() => HomeFilm.Of(Explain(lesson)))));

    /// <summary>Another one for every build.</summary>
    public static string Version => string.Concat(Files.Order(StringComparer.Ordinal).Select(file => Read(file, reader => $"{reader.GetGuid(reader.GetModuleDefinition().Mvid):N}")));

    /// <summary>"C7_L03", if it is written.</summary>
    public static Lesson? Find(string name) => lessons.GetOrAdd(name, _ => LoadFor(name)?.GetType($"{Space}.{name}") is { } type ? (Lesson)Activator.CreateInstance(type)! : null);

    /// <summary>Loads the camp of a scene or a lesson.</summary>
    public static Assembly? LoadFor(string name) => Load(name.Split('_')[0]);

    static Assembly? Load(string camp) => loaded.GetOrAdd(camp, _ =>
    {
        if (!File.Exists(Path.Combine(AppContext.BaseDirectory, $"{Space}.{camp}.dll"))) return null;
        var library = Assembly.Load($"{Space}.{camp}");
        ComponentTypes.Register(library);
        // Films for parents show the pictures that its lessons paint, and build none of them.
        RuntimeHelpers.RunModuleConstructor(library.ManifestModule.ModuleHandle);
        return library;
    });

    static string[] KeysIn(string file) => Read<string[]>(file, reader =>
        [.. from type in reader.TypeDefinitions.Select(reader.GetTypeDefinition)
            let lesson = reader.GetString(type.Name)
            where LessonName.IsMatch(lesson)
            from method in type.GetMethods().Select(reader.GetMethodDefinition)
            let part = reader.GetString(method.Name)
            where PartName.IsMatch(part)
            select $"{lesson}_{part}"]);

    static T Read<T>(string file, Func<MetadataReader, T> read)
    {
        using var library = new PEReader(File.OpenRead(file));
        return read(library.GetMetadataReader());
    }

    [GeneratedRegex(@"^C\d+_L\d\d$")]
    private static partial Regex LessonName { get; }

    [GeneratedRegex(@"^V\d$")]
    private static partial Regex PartName { get; }
}
