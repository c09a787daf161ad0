namespace Kestova.Camps;

/// <summary>Questions to tap, in which a right answer is only heard. A question without a line leaves the last one standing.</summary>
public class QuietTest : IntroTestPart
{
    /// <summary>How long a right answer is looked at.</summary>
    protected virtual Wait Rest => Wait.Frame;

    public override void PlayContent(int order)
    {
        if (order < introSectionCount) Narrate(contentList.ElementAtOrDefault(order), clipList.ElementAtOrDefault(order), cut: false);
        else if (problems.ElementAtOrDefault(order - introSectionCount)?._questionAudio is not null) base.PlayContent(order);
    }

    public override Steps ClickRight(Node t)
    {
        isCanClick = false;
        yield return Narrate(null, rightAudioList.ElementAtOrDefault(answerNum), cut: false);
        yield return Rest;
        CorrectAnswer();
    }
}
