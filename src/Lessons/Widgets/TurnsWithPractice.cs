namespace Kestova.Lessons;

/// <summary>Of its node's children the one that belongs to the present question of a practice shows.</summary>
public sealed class TurnsWithPractice : Component
{
    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<IntroTapPart>() is not { } part || part.answerNum == shown) return;
        shown = part.answerNum;
        // The last one stays until the part is over.
        if (shown < Node.Children.Count) Node.Children.ShowOnly(shown);
    }
}
