namespace Kestova.Camps;

/// <summary>Scenes and answers, each with the question to which it belongs.</summary>
public sealed class SceneForEachAnswer : Component
{
    public int[] pages = [];

    int shown = -1;

    int? Answer => Node.Above<IntroTestPart>()?.answerNum ?? Node.Above<IntroTapPart>()?.answerNum;

    protected override void OnFrame()
    {
        if (Answer is not { } answer || answer == shown || answer > pages.Max()) return;
        shown = answer;
        foreach (var (page, thing) in pages.Zip(Node.Children)) thing.Active = page == shown;
    }
}
