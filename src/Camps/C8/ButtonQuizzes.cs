namespace Kestova.Camps;

/// <summary>Buttons answer these questions, mostly after another activity of the same part. The first reply is for right answers, the second for wrong ones.</summary>
public abstract class ButtonQuiz : IntroNextSelectPart
{
    protected ButtonQuiz() => commonAnswer = true;

    public override IEnumerable<string> Lacks() => base.Lacks().Where(lack => lack != "talks");

    public override Steps Init()
    {
        if (talks.Length > 0) yield return Run(base.Init());
        else NextQuestion();
    }
}

/// <summary>Of the buttons beside it only three are there, one below the other: the right one, and two others.</summary>
public sealed class ThreeButtons : Component
{
    const int Three = 3;

    int asked = -1;
    Vector2[] places = [];

    protected override void OnFrame()
    {
        var quiz = Node.Above<IntroNextSelectPart>()!;
        if (quiz.questionNum == asked || quiz.problems.ElementAtOrDefault(quiz.questionNum) is not { } question) return;
        asked = quiz.questionNum;
        Node[] buttons = [.. Node.Parent!.Children.Where(button => button.Child("wrong") is not null)];
        if (places.Length == 0) places = [.. buttons.Take(Three).Select(button => button.Position).OrderByDescending(at => at.Y)];
        var right = Array.FindIndex(buttons, button => button.Name == question._answer);
        foreach (var button in buttons) button.Hide();
        for (var i = 0; i < Three; i++)
        {
            var button = buttons[(right + i) % buttons.Length];
            button.Position = places[(i + asked) % Three];
            button.Show();
        }
    }
}

/// <summary>What comes of each right answer has the stage to itself while it is told.</summary>
public sealed class SeenWithReply : Component
{
    public Node[] Marks = [];

    protected override void OnFrame()
    {
        var quiz = Node.Above<IntroNextSelectPart>()!;
        foreach (var (i, page) in Node.Children.Index()) page.Active = i == quiz.questionNum && Marks.Any(mark => mark.Active);
    }
}
