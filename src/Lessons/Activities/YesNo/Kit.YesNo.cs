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
    public static Node YesOrNo(YesNoTapPart part, IEnumerable<Node> pages, params (Sprite Picture, string Line, bool IsTrue, string Truth)[] statements) =>
        YesOrNo(part, Lesson.Here, pages, [.. statements.Select(s => (s.Line, s.IsTrue,
            s.IsTrue ? $"Yes! {s.Truth}" : $"Oh no! {s.Truth}",
            s.IsTrue ? $"Look again. {s.Truth}" : $"You are right! {s.Truth}",
            AsOne(Host(), Big(s.Picture, BoardMiddle.X, 40, 720))))]);

    /// <summary>
    /// Statements with a page each, and what is said to a yes and to a no: <c>("A cello is small.", false, "Then put it in your bag!", "Right.", Page(…))</c>.
    /// What is called "then" there, or waits with <see cref="Until"/>, happens after the right answer.
    /// </summary>
    /// <param name="before">What is seen before the statements.</param>
    public static Node YesOrNo(YesNoTapPart part, Place place, IEnumerable<Node> before, params IReadOnlyList<(string Line, bool IsTrue, string Yes, string No, Node Page)> statements)
    {
        (part.isRepeatQuestion, part.isShowCorrectSign, part.isShowWrongSign) = (true, true, true);
        part._twoStateList = [.. statements.Select((s, i) => TwoStates.Of(i, s.Line, s.Yes, s.No, s.IsTrue))];
        var pictures = Group("pictures", 0, 0, World.Width, World.Height);
        var (yes, no, again) = (Thumb("Yes", -285, Color.Green, "👍"), Thumb("No", -452, Color.Red, "👎"), RoundButton("again", "speaker", 858, 462, 116, Color.Blue));
        foreach (var button in new[] { yes, no })
        {
            button["right"].Add(new TellsOn { pictures = pictures });
            button["right"].Add(new GivesWay { answers = [yes, no, again] });
        }
        (part.yesButton, part.noButton, part.repeatButton) = (yes.Get<Button>(), no.Get<Button>(), again.Get<Button>());
        return On(place, Scene(part, [.. before, Later(Group("Common", 0, 0, World.Width, World.Height, [pictures, yes, no, again]))])).OnPages([.. statements.Select(s => s.Page)]);
    }

    // In the corner beside the subtitle, where hardly anything is covered.
    static Node Thumb(string name, float y, Color color, Sprite thumb) => Group(name, 868, y, 160, 152,
        new Shape { Color = color, Radius = 44, Lip = 12, Shadow = 9 },
        new Button(),
        Pic(thumb, 0, 32, 78),
        Text(name, 50, 0, -34, 150, color: Color.White, weight: 800),
        RightMark(160, 152),
        WrongSign(120));

    /// <summary>Gives these statements other pages.</summary>
    public static Node OnPages(this Node quiz, params IReadOnlyList<Node> pages)
    {
        var pictures = quiz["Common"]["pictures"];
        pictures.DestroyChildren();
        quiz.Get<YesNoTapPart>()!.questionTransList = [.. pages.Select(page => pictures.Add(Later(page)))];
        return quiz;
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
