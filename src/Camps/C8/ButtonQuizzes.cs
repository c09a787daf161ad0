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
