namespace Kestova.Lessons;

/// <summary>Of its node's children the one that belongs to the present question of the quiz shows.</summary>
public sealed class TurnsWithQuestions : Component
{
    /// <summary>The question that its first child belongs to.</summary>
    public int First;

    /// <summary>So many questions have the same one.</summary>
    public int Each = 1;

    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Question() is not (>= 0 and var question) || question == shown) return;
        if ((question - First) / Each is var child && child < Node.Children.Count) Node.Children.ShowOnly(child);
        shown = question;
    }
}
