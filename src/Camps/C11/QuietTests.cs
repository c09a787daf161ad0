namespace Kestova.Camps;

/// <summary>Questions to tap, in which a right answer is only heard, and then looked at.</summary>
public class QuietTest : IntroTestMultiPart
{
    /// <summary>How long a right answer is looked at.</summary>
    protected virtual Wait Rest => Wait.Frame;

    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        yield return Narrate(null, rightAudioList.ElementAtOrDefault(answerNum), cut: false);
        yield return Rest;
        CorrectAnswer();
    }
}
