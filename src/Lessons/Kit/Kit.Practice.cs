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

    // Yes or no.

    /// <summary>Is it true? Each statement has its picture, and the truth is said after every answer: <c>("🐟", "A fish can fly.", false, "A fish can swim.")</c>.</summary>
    public static Node YesOrNo(params (Sprite Picture, string Line, bool IsTrue, string Truth)[] statements) => YesOrNo(Script(new YesNoTapPart()), [], statements);

    /// <summary>The same, and the words are told first.</summary>
    public static Node YesOrNo(IReadOnlyList<Word> words, params (Sprite Picture, string Line, bool IsTrue, string Truth)[] statements)
    {
        var part = Script(new IntroYesNoPart());
        Tell(part, [.. words.Select(w => w.Sentence)]);
        return YesOrNo(part, words.Select(TellPage), statements);
    }

    /// <summary>The same with a script of one's own, for which these pages wait.</summary>
    public static Node YesOrNo(YesNoTapPart part, IEnumerable<Node> pages, params (Sprite Picture, string Line, bool IsTrue, string Truth)[] statements)
    {
        part._twoStateList = [.. statements.Select((s, i) => Statement(i, s.Line, s.IsTrue, s.Truth))];
        (part.isRepeatQuestion, part.isShowCorrectSign, part.isShowWrongSign) = (true, true, true);
        part.questionTransList = [.. statements.Select(s => Later(Panel("picture",
            BoardMiddle.X, BoardMiddle.Y, 680, 520, Color.White,
            new Springy(),
            Pic(s.Picture, 0, 0, 500))))];
        var (yes, no, ear) = (AnswerButton("Yes", -60, -255, 420, 150, Color.Green, "👍"), AnswerButton("No", 450, -255, 420, 150, Color.Red, "👎"), RoundButton("again", "speaker", 660, BoardMiddle.Y, 150, Color.Blue));
        (part.yesButton, part.noButton, part.repeatButton) = (yes.Get<Button>(), no.Get<Button>(), ear.Get<Button>());
        return On(Lesson.Here, Scene(part, [.. pages, Later(Group("Common", 0, 0, World.Width, World.Height, [Easel(), Host(), .. part.questionTransList, yes, no, ear]))]));
    }

    // It holds the picture in question.
    static Node Easel() => Group("board", BoardMiddle.X, BoardMiddle.Y, 0, 0,
        Scenic.Box(-200, -90, 34, 900, 17, "#A9704A").Turned(-9),
        Scenic.Box(200, -90, 34, 900, 17, "#A9704A").Turned(9),
        Scenic.Box(0, -275, 760, 44, 16, "#C98E5C", "#A9704A"));

    static TwoStates Statement(int index, string line, bool isTrue, string truth)
    {
        var (yes, no) = isTrue ? ($"Yes! {truth}", $"Look again. {truth}") : ($"Oh no! {truth}", $"You are right! {truth}");
        return new()
        {
            Index = index,
            isCorrect = isTrue,
            Content = line,
            ContentClip = Spoken(line),
            YesDescription = yes,
            YesClip = Spoken(yes),
            NoDescription = no,
            NoClip = Spoken(no),
        };
    }

    /// <summary>
    /// Things light up while they are told; then questions about them are answered with yes or no, and a wrong answer is explained: <c>("Is the sun cold?", false, "The sun is hot.")</c>.
    /// Lines to lead in may come between.
    /// </summary>
    public static Node AskYesOrNo(IReadOnlyList<Word> words, string[] leadIn, params (string Question, bool IsYes, string Why)[] questions)
    {
        Question[] asked = [.. questions.Select(q => Ask(q.Question, q.IsYes ? "Yes" : "No", q.Why))];
        string[] told = [.. words.Select(w => w.Sentence)];
        var part = leadIn.Length > 0 ? Script(new CardIntroYesNoPart()) : Script(new IntroNextYesNoPart());
        part.rightAudio = Spoken("You are right!");
        part.introSectionCount = words.Count - 1;
        var step = Math.Min(420, 1700f / words.Count);
        Node[] things = [.. words.Select((word, i) => Panel(word.Text, (i - (words.Count - 1) / 2f) * step, 190, step - 50, step - 50, Color.White, RightMark(step - 50, step - 50), Pic(word.Picture, 0, 0, step * .62f)))];
        things[0].Mark(true);
        part.yesOrnoPanel = Later(Group("yes or no", 0, -210, 1000, 170,
            AnswerButton("Yes", -240, 0, 420, 160, Color.Green, "👍").Calls(part.buttonCallBack), AnswerButton("No", 240, 0, 420, 160, Color.Red, "👎").Calls(part.buttonCallBack)));
        if (part is CardIntroYesNoPart card)
        {
            Tell(part, told);
            card.introSectionCount = words.Count;
            card.problems = asked;
            (card.questionList, card.questionCount, card.questionClip) = (leadIn, leadIn.Length, Spoken(string.Join(' ', leadIn)));
            card.interval = [.. leadIn.Select(line => Spoken(line).Length)];
            return On(Lesson.Here, Scene(part, Group("Panel", 0, 0, World.Width, World.Height, [.. things, Group("all", 0, 0, 0, 0)]), part.yesOrnoPanel));
        }
        part.problems = [.. told.Select(line => Ask(line)), .. asked];
        return On(Lesson.Here, Scene(part, [.. things, part.yesOrnoPanel]));
    }

    // Touch and hear.

    /// <summary>Things are told one after the other; then the child touches whatever it likes and hears it again.</summary>
    public static Node TouchAndHear(IReadOnlyList<Word> words, Place place, bool tutorial = false)
    {
        var part = Script(new IntroRandomTapPart { introSectionCount = words.Count - 1, isTutorial = tutorial });
        Tell(part, [.. words.Select(w => w.Sentence)]);
        var things = Things(words);
        things[0].Mark(true);
        var scene = Scene(part, things);
        if (tutorial) (part.firstObj, part.cursorObj) = (things[0], scene.Add(Later(Finger())));
        return On(place, scene);
    }

    /// <summary>The same, and in the end friends say what they think: <c>("bear", "I like the drum!")</c>.</summary>
    public static Node TouchAndHear(IReadOnlyList<Word> words, Place place, params (string Who, string Line)[] friends)
    {
        const string free = "Now touch them and listen!";
        var part = Script(new IntroAnyTapNextIntroPart { dNum = words.Count });
        Tell(part, [.. words.Select(w => (Lesson.Host, w.Sentence)), (Lesson.Host, free), .. friends]);
        var step = Math.Min(400, 1780f / words.Count);
        part.transList = [.. words.Select((word, i) => Panel(word.Text, (i - (words.Count - 1) / 2f) * step, 285, step - 50, Math.Min(step - 50, 250), Color.White,
            RightMark(step - 50, Math.Min(step - 50, 250)), Pic(word.Picture, 0, 0, Math.Min(step * .6f, 200))))];
        part.mainTrans = Group("things", 0, 0, World.Width, World.Height, part.transList);
        part.animMap = [.. friends.Select((friend, i) =>
        {
            var x = (i - (friends.Length - 1) / 2f) * 1500 / friends.Length;
            return new AnimMap { t = Group(friend.Who, 0, 0, World.Width, World.Height, Named("stand", Friend(NameOf(friend.Who), x, size: .74f)), Later("anim", Friend(NameOf(friend.Who), x, Pose.Cheer, .74f))) };
        })];
        return On(place, Scene(part, [part.mainTrans, .. part.animMap.Select(a => a.t!)]));
    }

    /// <summary>Written words on a blackboard light up while they are read, and then whenever the child touches them.</summary>
    public static Node TouchTheWords(IReadOnlyList<Word> words)
    {
        var part = Script(new IntroAnyNumberTapPart { differentStyleNum = 1 });
        Tell(part, ["Let's read some words.", .. words.Select(w => w.Text + ".")]);
        var columns = words.Count <= 4 ? 2 : 3;
        var (width, height) = (1340f / columns - 30, Math.Min(230, 500f / ((words.Count + columns - 1) / columns) - 20));
        part.itemTansList = [.. words.Select(word => Group(word.Text, 0, 0, width, height,
            new Shape { Color = Color.Clear }, Pic(word.Picture, 70 - width / 2, 0, 120), Text(word.Text, 84, 60, 0, width - 150, height, Color.White, weight: 800)))];
        return On(Place.Classroom, Scene(part, Page(Place.Classroom, Host(Pose.Wave), Big("📖", 200, 100, 460)),
            Later(Group("words", 0, 0, World.Width, World.Height, Blackboard(), Host(),
                Group("rows", BoardMiddle.X, BoardMiddle.Y, 1360, 0, [new Grid { Columns = columns, Cell = new(width, height), Spacing = new(30, 20), FitHeight = true }, .. part.itemTansList])))));
    }

    static Node Blackboard() => Group("board", BoardMiddle.X, BoardMiddle.Y, 1430, 566,
        new Shape { Color = "#C08552", Bottom = "#A56B3D", Radius = 40, Shadow = 14, Touchable = false },
        new Node("surface") { With = { new Shape { Color = "#2F7D5C", Bottom = "#28694E", Radius = 20, Touchable = false } } }.Fill(26));
}
