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

    /// <summary>A choir stands on the stage. The first line greets; then each friend is called with a line, joins in after four seconds, and dances until it is over.</summary>
    public static Node Choir(string greeting, params IReadOnlyList<(string Who, string Line)> singers)
    {
        var size = Math.Min(1, 4f / singers.Count);
        var part = Script(new IntroSingPart
        {
            animList = [.. singers.Select((singer, i) => Group($"singer {i + 1}", SideBySide(singers.Count, 1700f / singers.Count).ElementAt(i), 0, 0, 0,
                Named("stand", Friend(NameOf(singer.Who), 0, size: size)),
                Later("anim", AsOne(Friend(NameOf(singer.Who), 0, Pose.Cheer, size), new Dancing()))))],
        });
        Tell(part, [("", greeting), .. singers.Select(s => (s.Who, s.Line))]);
        // Sections have empty pages: the choir stays where it is.
        return Scene(part, [.. part.contentList.Select(_ => Group("page", 0, 0, 0, 0)), .. part.animList, new Backdrop(Lesson.Here)]);
    }

    /// <summary>A small film with its sound; then the words on buttons, one by one; and then the child touches them as it likes.</summary>
    public static Node FilmAndTouch(Node film, Clip sound, IReadOnlyList<Word> words)
    {
        var width = Math.Min(420, 1740f / words.Count - 30);
        Node[] buttons = [.. words.Select((word, i) => Group(word.Text, SideBySide(words.Count, width + 30).ElementAt(i), 90, width, width * 1.2f,
            new Shape { Radius = 50, Shadow = 12 },
            new Button(),
            Named("default", Pic(word.Picture, 0, 0, width * .7f)),
            Later("sel", Group("", 0, 0, width, width * 1.2f, new Shape { Color = Color.Yellow, Radius = 50, Touchable = false }, new PopUp(), Pic(word.Picture, 0, 0, width * .86f)))))];
        film.Add(new Dancing());
        var part = Script(new SongIntroTapPart
        {
            _vpImg = film,
            _introPanel = Later(new Node("words") { With = { buttons } }.Fill()),
            a_btns = [.. buttons.Select(b => b.Get<Button>()!)],
            a_audios = Spoken(words.Select(w => w.Sentence)),
        });
        return On(Lesson.Here, Scene(part, new StageFilm { picture = film, sound = sound }, film, part._introPanel));
    }
}
