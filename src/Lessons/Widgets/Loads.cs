namespace Kestova.Lessons;

/// <summary>Lies on what shows when a card has landed: then the answer's picture lies there, too.</summary>
public sealed class Loads : Component
{
    /// <summary>Has a hidden child for each answer.</summary>
    public Node? Load;

    protected override void OnShown()
    {
        var quiz = Node.Above<QuizPart>()!;
        Load![quiz.problems[quiz.questionNum]._answer].Show();
    }
}
