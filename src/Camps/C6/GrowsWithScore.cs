namespace Kestova.Camps;

/// <summary>One more of its node's children shows for every right answer.</summary>
public sealed class GrowsWithScore : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>() is not { _score: var score }) return;
        for (var i = 0; i < Node.Children.Count; i++) Node[i].Active = i < score / 100;
    }
}
