using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Practice: first it is told, then the child does it.
public static partial class Kit
{
    // The friend who asks, and a card for each word.
    static Node Answers(IReadOnlyList<Word> words, Action<Node> tapped, Staging? at = null)
    {
        var answers = StageFor(words, at);
        foreach (var (card, word) in answers.Cards.Zip(words)) Named(word.Text, card).Calls(tapped);
        return Later(Group("answers", 0, 0, World.Width, World.Height, answers.Scenery, Host(), Group("cards", 0, 0, 0, 0, answers.Cards)));
    }

    /// <summary>Says the present line again.</summary>
    public static Node Ear(Part part) => RoundButton("repeat", "speaker", 858, 462, 116, Color.Blue, part.Repeat);

    static string[] Texts(IEnumerable<Word> words) => [.. words.Select(w => w.Text)];

    static string[] Questions(IEnumerable<Word> words) => [.. words.Select(w => w.Question)];

    /// <summary>A page for each word, and then its question, answered on cards. A pointer may answer the first one.</summary>
    public static Node Practise(IReadOnlyList<Word> words, bool tutorial = false)
    {
        Word[] asked = [.. Mixed(words, words.Count)];
        var part = Script(new IntroNextTapPart { introSectionCount = words.Count - 1, answerList = Texts(asked), rightAudio = "fx:right", isTutorial = tutorial });
        Tell(part, [.. words.Select(w => w.Sentence), .. Questions(asked)]);
        var answers = Answers(words, part.buttonCallBack);
        if (tutorial) (part.tutorial_target, part.cursorObj) = (answers["cards"][asked[0].Text], answers.Add(Finger()));
        return On(Lesson.Here, Scene(part, [.. words.Select(TellPage), answers]));
    }

    /// <summary>
    /// A page for each word. Then all things stand about in the landscape, and two or three belong to each answer: <c>("Bear wants bread and honey.", "bread,honey")</c>.
    /// They may be touched in any order, unless it matters.
    /// </summary>
    public static Node FindTogether(IReadOnlyList<Word> words, bool inOrder, params (string Line, string Answer)[] questions)
    {
        var part = inOrder ? Script(new IntroNextThreeTap { rightAudio = "fx:right" }) : Script(new IntroNextTwoTap());
        part.introSectionCount = words.Count - 1;
        part.answerList = [.. questions.Select(q => q.Answer)];
        Tell(part, [.. words.Select(w => w.Sentence), .. questions.Select(q => q.Line)]);
        var pages = words.Select(TellPage).ToArray();
        foreach (var page in pages[1..]) page.Hide();
        return On(Lesson.Here, Scene(part,
            part.introTrans = Group("sections", 0, 0, World.Width, World.Height, pages),
            part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height, Group("things", 0, 0, World.Width, World.Height, Things(words, part.buttonCallBack))))));
    }

    // These hang in the sky; everything else stands on the ground.
    const string inTheSky = "☀️🌞🌙🌝🌛⭐🌟☁️🌧️⛅🌈✈️🚁🚀🎈🪁🦋🐦🐝🐞🦅🦇🛸⚡❄️🌠🌕💭🌬️🌨️🌦️🌤️🌥️⛈️🌩️";

    static bool IsInTheSky(Sprite thing) => inTheSky.Contains(thing.Name, StringComparison.Ordinal);

    /// <summary>Things that stand about in a landscape, with the marks of an answer.</summary>
    static Node[] Things(IReadOnlyList<Word> words, Action<Node>? tapped = null) =>
        [.. words.Select((word, i) => Thing(word.Text, word.Picture, i, words.Count)).Select(thing => tapped is null ? thing : thing.Calls(tapped))];

    /// <summary>One of so many, side by side.</summary>
    static Node Thing(string name, Sprite picture, int i, int count, IPiece? look = null)
    {
        var size = Math.Min(340, 1540f / count);
        return Group(name, (i - (count - 1) / 2f) * 1720 / count, HeightOf(picture, size, i), size, size,
            new Shape { Color = Color.Clear }, RightMark(size, size),
            Group("face", 0, 0, size, size, look, Pic(picture, 0, 0, size)),
            WrongSign(size * .6f));
    }

    // Every other one stands a little further back, but still on the ground of any place.
    static float HeightOf(Sprite thing, float size, int i) => IsInTheSky(thing) ? 410 - size / 2 : Ground + size * .44f + (i % 2 == 0 ? 75 : 0);

    /// <summary>Things are told where they stand, and then asked for there. A button says every line again.</summary>
    public static Node HearAndTap(IReadOnlyList<Word> words, Place place, IntroTapPart? part = null)
    {
        Word[] asked = [.. Mixed(words, words.Count)];
        part ??= Script(new NewIntroTapPart());
        part.introSectionCount = words.Count - 1;
        part.answerList = Texts(asked);
        part.rightAudio = "fx:right";
        Tell(part, [.. words.Select(w => w.Sentence), .. Questions(asked)]);
        var things = Group("Panel", 0, 0, World.Width, World.Height, Things(words, part.buttonCallBack));
        things[0].Mark(true);
        if (part is NewIntroTapPart here) here._parent = things;
        return On(place, Scene(part, things, Ear(part)));
    }
}
