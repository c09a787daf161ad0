using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Songs.
public static partial class Kit
{
    const float Beat = .5f, Bar = 4 * Beat;

    // Of each bar the chord's low note sounds first.
    static readonly string[] chords = ["C3 E4+G4 G3 E4+G4", "F3 A4+C5 C4 A4+C5", "G3 B4+D5 D4 B4+D5", "C3 E4+G4 G3 C5"];

    /// <summary>
    /// A song: each line is sung while its page shows, and all on the page dance: <c>Song("mei", ("Hop, little frog!", Page(Place.River, Friend("mei", 0))), …)</c>.
    /// </summary>
    public static Node Song(string singer, params IReadOnlyList<(string Line, Node Page)> lines) => Song(Script(new SongPart()), singer, lines);

    /// <summary>The same with a script of one's own.</summary>
    public static Node Song(SongPart part, string singer, params IReadOnlyList<(string Line, Node Page)> lines)
    {
        part.lyrics = new SongPart.LyricSegment[lines.Count];
        var (at, tune) = (Bar, new List<string> { chords[0] });
        foreach (var (i, line) in lines.Index())
        {
            Clip voice = $"sing@{singer}/{i}:{RichText.Plain(line.Line)}";
            part.lyrics[i] = new() { text = line.Line, startTime = at, visualIndex = i, voice = voice };
            // Every line begins with a bar.
            var bars = (int)MathF.Ceiling(voice.Length / Bar);
            tune.AddRange(Enumerable.Repeat(chords[i % chords.Length], bars));
            at += bars * Bar;
            line.Page.Add(new Dancing { beat = Beat });
        }
        part.songClip = $"tune@marimba:{string.Join(" ", tune.SelectMany(bar => bar.Split(' ')).Select(note => $"{note}:{Beat}"))} C4+E4+G4";
        return Scene(part, lines.Select(l => l.Page));
    }

    /// <summary>A choir stands on the stage. The first line greets; then each friend is called with a line, joins in after four seconds, and dances until it is over.</summary>
    public static Node Choir(string greeting, params IReadOnlyList<(string Who, string Line)> singers)
    {
        var size = Math.Min(1, 4f / singers.Count);
        var part = Script(new IntroSingPart
        {
            animList = [.. singers.Select((singer, i) => Group($"singer {i + 1}", SideBySide(singers.Count, 1700f / singers.Count).ElementAt(i), 0, 0, 0,
                Named("stand", Friend(NameOf(singer.Who), 0, size: size)),
                Later("anim", Group("", 0, 0, 0, 0, Friend(NameOf(singer.Who), 0, Pose.Cheer, size), new Dancing { beat = Beat }))))],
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
        film.Add(new Dancing { beat = Beat });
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

/// <summary>Everybody on its node hops on the beat while there is music.</summary>
public sealed class Dancing : Component
{
    public float beat = .5f;

    int last;

    protected override void OnFrame()
    {
        if (Node.Above<Speaker>() is not { IsPlaying: true }) return;
        var now = (int)(World.Time / beat);
        if (now == last) return;
        last = now;
        foreach (var (i, dancer) in Node.Children.Where(c => c.Get<Actor>() is not null || c.Get<Hop>() is not null).Index())
        {
            if ((now + i) % 2 == 0) dancer.SwellTo(.08f, .12f).Then(() => dancer.SwellTo(0, .3f));
            else dancer.Shake(3, .4f, 1);
        }
    }
}
