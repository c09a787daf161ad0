namespace Kestova.Camps;

/// <summary>Its only child shows as soon as that question has been answered rightly, and stays.</summary>
public sealed class ComesWithAnswer : Component
{
    public int Question;

    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>()?.passedProblems.Contains(Question) == true) Node.Children[0].Show();
    }

    /// <summary>These come with that answer.</summary>
    public static Node Of(int question, params IEnumerable<IPiece?> pieces)
    {
        var all = AsOne([new ComesWithAnswer { Question = question }, Later(AsOne(pieces))]);
        // Fingers reach the answers behind them.
        all.Touchable = false;
        return all;
    }
}
