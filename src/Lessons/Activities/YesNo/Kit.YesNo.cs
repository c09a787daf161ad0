using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Statements and questions that are answered with yes or no.
public static partial class Kit
{
    /// <summary>Is it true? Each statement has its picture, and the truth is said after every answer: <c>("🐟", "A fish can fly.", false, "A fish can swim.")</c>.</summary>
    public static Node YesOrNo(params (Sprite Picture, string Line, bool IsTrue, string Truth)[] statements) => YesOrNo(Script(new YesNoTapPart()), [], statements);

    /// <summary>The same with a script of one's own, for which these pages wait.</summary>
    public static Node YesOrNo(YesNoTapPart part, IEnumerable<Node> pages, params (Sprite Picture, string Line, bool IsTrue, string Truth)[] statements) =>
        YesOrNo(part, Lesson.Here, pages, [.. statements.Select(s => (s.Line, s.IsTrue,
            Reply(s.IsTrue ? "Yes!" : "Oh no!", s.Truth),
            Reply(s.IsTrue ? "Look again." : "You are right!", s.Truth),
            AsOne(Host(), Big(s.Picture, BoardMiddle.X, 40, 720))))]);

    // Whoever says the truth says all of it.
    static string Reply(string first, string truth)
    {
        var line = truth.StartsWith("<by=", StringComparison.Ordinal) ? truth.IndexOf('>') + 1 : 0;
        return $"{truth[..line]}{first} {truth[line..]}";
    }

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
        var (yes, no, again) = (Thumb("Yes", -285, Color.Green, "👍"), Thumb("No", -452, Color.Red, "👎"), Ear("again"));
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
}
