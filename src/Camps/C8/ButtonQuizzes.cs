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

static class Answers
{
    /// <summary>With each question the answers change places. Where none of them is right, they lie as they are named.</summary>
    public static IEnumerable<Node> ChangePlaces(this IEnumerable<Node> answers, IEnumerable<string> right)
    {
        Node[] all = [.. answers];
        Vector2[] places = [.. all.Select(answer => answer.Position)];
        Node[][] now = [.. right.Select((name, question) => Array.Find(all, answer => answer.Name == name) is { } found
            ? Kit.Among(found, question, [.. Enumerable.Range(question, all.Length).Select(i => all[i % all.Length]).Where(answer => answer != found)]).ToArray() : all)];
        return all.Select(answer => answer.With(new MovesWithQuestions { At = [.. now.Select(order => (Vector2?)places[Array.IndexOf(order, answer)])] }));
    }
}
