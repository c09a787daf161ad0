namespace Kestova.Lessons;

/// <summary>A song in its time: what the band plays, and when each line is sung.</summary>
public sealed class SongSheet
{
    /// <summary>Longer songs have no room for an echo.</summary>
    const int MostWithEcho = 6;

    readonly Melody melody;
    readonly float begin;

    /// <summary>What is sung in one breath: a line, or half of one that is too long.</summary>
    /// <param name="Line">Which line it belongs to.</param>
    /// <param name="At">When its clip begins: a little before its bar.</param>
    public sealed record Breath(int Line, string Text, bool IsFirst, bool IsWhole, float At, Clip Voice);

    /// <param name="singers">One, or several who take turns: "mum,mei".</param>
    /// <param name="hasEcho">Leaves the second line's phrase to the child, where there is room.</param>
    /// <param name="isShort">The first line begins at once.</param>
    public SongSheet(string singers, string tune, IReadOnlyList<string> lines, bool hasEcho = true, bool isShort = false)
    {
        melody = Melody.Named(tune);
        var breaths = lines.SelectMany((line, i) => Halves(line).Select((half, h) => (Line: i, Text: half, IsFirst: h == 0, IsWhole: half == line)))
            .ToList();
        begin = isShort ? melody.Lead : melody.Introduction;
        var (phrases, at, who) = ("", begin, singers.Split(','));
        foreach (var (i, breath) in breaths.Index())
        {
            var phrase = melody.PhraseOf(i, breaths.Count);
            var voice = melody.Line(who[breath.Line % who.Length], phrase, breath.Text, MannerOf(i));
            Lines.Add(new(breath.Line, breath.Text, breath.IsFirst, breath.IsWhole, at - melody.Lead, voice));
            (phrases, at) = (phrases + phrase, at + melody.PhraseLength);
            var hasRoom = hasEcho && lines.Count <= MostWithEcho && !melody.IsLullaby;
            if (!hasRoom || breath.Line != 1 || i == breaths.Count - 1 || breaths[i + 1].Line == 1) continue;
            Echo = (1, at - Lines.First(l => l.Line == 1).At);
            (phrases, at) = (phrases + char.ToUpperInvariant(phrase), at + melody.PhraseLength);
        }
        Music = melody.Music(phrases, isShort ? begin : 0);

        // A line that has been heard before may flow, and everybody joins in at the end. Nobody shouts in a lullaby.
        Manner MannerOf(int i) => breaths.FindIndex(b => b.Text == breaths[i].Text) < i ? Manner.Flowing
            : i == breaths.Count - 1 && i > 0 && !melody.IsLullaby ? Manner.Choir : Manner.Clearly;
    }

    public List<Breath> Lines { get; } = [];

    public Clip Music { get; }

    /// <summary>The line that the child repeats, and how long after its beginning.</summary>
    public (int Line, float After)? Echo { get; }

    /// <summary>Lets everybody on a node dance to it.</summary>
    public Dancing Dance => new() { beat = melody.Beat, metre = melody.Metre, from = begin };

    IEnumerable<string> Halves(string line)
    {
        if (melody.Holds(line)) return [line];
        // At the comma nearest to the middle; a line without one is parted between two words.
        var middle = line.Length / 2;
        var commas = Enumerable.Range(1, line.Length - 2).Where(i => line[i] == ' ').ToLookup(i => line[i - 1] is ',' or '.' or '!' or '?' or ':' or ';');
        var cut = commas[commas[true].Any()].MinBy(i => Math.Abs(i - middle));
        return [line[..cut], line[(cut + 1)..]];
    }
}
