using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Statements and questions that are answered with yes or no.
public static partial class Kit
{
    /// <summary>
    /// Questions about pictures, answered with "yes" and "no" or with any other two or three words:
    /// <c>YesNo([new("yes", "🐶", "Yes, it is a dog.", "Is this a dog?"), …])</c>.
    /// </summary>
    public static Node YesNo(IReadOnlyList<Word> answers)
    {
        var picture = new Picture { Touchable = false };
        var part = Script(new CardYNPart
        {
            img = picture,
            problems = [.. answers.Select(a => Ask(a.Question, a.Text, "Look again."))],
            r_answer_items = [.. answers.Select(a => new RA_Item { q_sprite = a.Picture, right_Answer = a.Sentence, r_clip = Spoken(a.Sentence) })],
        });
        return On(Lesson.Here, Scene(part,
            Host(),
            Panel("card", BoardMiddle.X, 165, 620, 560, Color.White, new Node("picture") { With = { picture } }.Fill(50)),
            AnswerRow(answers, part, -255)));
    }

    /// <summary>The same about what is to be seen on the stage.</summary>
    public static Node YesNo(IReadOnlyList<Word> answers, params IReadOnlyList<Node> stage)
    {
        var part = Script(new CardYesNoPart { rightClip = Spoken("You are right!"), problems = [.. answers.Select(a => Ask(a.Question, a.Text, "Look again."))] });
        return On(Lesson.Here, Scene(part, [.. stage, AnswerRow(answers, part, 370)]));
    }

    static Node AnswerRow(IReadOnlyList<Word> answers, CardYesNoPart part, float y)
    {
        string[] words = [.. answers.Select(a => a.Text).Distinct().OrderDescending()];
        return Group("answers", BoardMiddle.X, y, 1360, 150, [new Row { Spacing = new(60, 0) }, .. words.Select((word, i) =>
            AnswerButton(word, 0, 0, words.Length == 2 ? 420 : 360, 140, i == 0 ? Color.Green : i == 1 ? Color.Orange : Color.Blue, word switch { "yes" => "👍", "no" => "👎", _ => null }).Calls(part.ButtonClick))]);
    }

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

    /// <summary>Each of these statements has a picture that fills the stage, and the buttons stand at its side. What is called "then" there happens after the right answer.</summary>
    public static Node OnPages(this Node quiz, params IReadOnlyList<Node> pages)
    {
        var (part, common) = (quiz.Get<YesNoTapPart>()!, quiz["Common"]);
        foreach (var old in common.Children.Where(piece => piece.Get<Button>() is null).ToArray()) old.Destroy();
        part.questionTransList = [.. pages.Select(Later)];
        foreach (var (i, page) in pages.Index()) common.Add(page, i);
        foreach (var mark in common.AllBelow<TellsOn>()) mark.pictures = common;
        foreach (var (button, y) in new[] { (part.yesButton!, 10), (part.noButton!, -170) }) button.Node.Position = new(700, y);
        part.repeatButton!.Node.Position = new(700, 190);
        return quiz;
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
}
