using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Songs.
public static partial class Kit
{
    /// <summary>
    /// A song: each line is sung while its page shows, and all on the page dance:
    /// <c>Song("mei", "raindrops", ("Hop, little frog!", Page(Place.River, Friend("mei", 0))), …)</c>.
    /// Singers take turns when there are several: "mei,jun". After the second line the child may sing it alone.
    /// </summary>
    /// <param name="tune">One of the <see cref="Songbook"/>'s. Without it a lesson has its own.</param>
    public static Node Song(string singers, string tune, params IReadOnlyList<(string Line, Node Page)> lines) => Song(Script(new SongPart()), singers, tune, lines);

    public static Node Song(string singers, params IReadOnlyList<(string Line, Node Page)> lines) => Song(Script(new SongPart()), singers, Lesson.Tune, lines);

    /// <summary>The same with a script of one's own.</summary>
    public static Node Song(SongPart part, string singers, string tune, params IReadOnlyList<(string Line, Node Page)> lines)
    {
        var song = new SongSheet(singers, tune, [.. lines.Select(l => RichText.Plain(l.Line))]);
        part.songClip = song.Music;
        part.lyrics = [.. song.Lines.Select(l => new SongPart.LyricSegment
        {
            text = l.IsWhole ? lines[l.Line].Line : l.Text, startTime = l.At, visualIndex = l.IsFirst ? l.Line : -1, voice = l.Voice,
        })];
        foreach (var (_, page) in lines) page.Add(song.Dance);
        if (song.Echo is var (line, after)) Listens(lines[line].Page, singers.Split(',')[0], after);
        return Scene(part, lines.Select(l => l.Page));
    }

    /// <summary>It's the child's turn: somebody who has no hands full listens, best of all who sings.</summary>
    static void Listens(Node page, string singer, float at)
    {
        var friends = page.Children.Where(c => c.Get<Actor>() is { Holds: null }).ToList();
        (friends.Find(f => f.Name == singer) ?? friends.FirstOrDefault())?.Does(Pose.Listen, at);
    }
}
