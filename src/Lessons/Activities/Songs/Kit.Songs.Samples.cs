using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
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
