using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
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

    /// <summary>The words are told first, and then there are statements about them.</summary>
    public static Node YesOrNo(IReadOnlyList<Word> words, params (Sprite Picture, string Line, bool IsTrue, string Truth)[] statements)
    {
        var part = Script(new IntroYesNoPart());
        Tell(part, [.. words.Select(w => w.Sentence)]);
        return YesOrNo(part, words.Select(TellPage), statements);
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
