namespace Kestova.Camps;

/// <summary>A telephone call, told and then tapped. It rings on the fifth page, and somebody answers on the sixth.</summary>
public class C2_L10_V4 : IntroNextTapPart
{
    const int Ringing = 4, Answering = 5;

    /// <summary>Their speakers are off until they are to be heard.</summary>
    public Node? askTransform, answerTransform;

    public override void Next()
    {
        Sound(answerTransform, false);
        base.Next();
        Run(AfterAction());
    }

    public override void Previous()
    {
        if (sectionNo == Answering) Sound(askTransform, false);
        Sound(answerTransform, false);
        base.Previous();
        Run(AfterAction());
    }

    // Whoever answers waits until the page has been told again.
    public override void Refresh()
    {
        Sound(answerTransform, false);
        base.Refresh();
        Run(AfterAction());
    }

    static void Sound(Node? source, bool on)
    {
        var speaker = source!.Get<Speaker>()!;
        speaker.Enabled = on;
        if (!on) speaker.Stop();
    }

    Steps AfterAction()
    {
        var mine = sectionNo;
        yield return HeardOut(1.8f);
        if (mine != sectionNo) yield break;
        if (mine == Ringing) Sound(askTransform, true);
        if (mine == Answering) Sound(answerTransform, true);
    }
}

/// <summary>Dial the number that you hear. Somebody answers, and the next friend wants to be called.</summary>
public class C2_L10_V5 : PhoneQuizPart
{
    public Picture? img;

    /// <summary>Who is called in each question; the first one is there already.</summary>
    public Sprite?[] sprites = [];

    /// <summary>Where each of them is, seen while they answer.</summary>
    public Node[] there = [];

    public override Steps CorrectDial()
    {
        var seen = there.ElementAtOrDefault(questionNum);
        seen?.Show();
        yield return Run(PickUp());
        seen?.Hide();
    }

    Steps PickUp() => PickUp(_callResults[questionNum].right_restxt, _callResults[questionNum].right_resAudio, () =>
    {
        if (sprites.ElementAtOrDefault(questionNum + 1) is { } next) img!.Sprite = next;
    });
}
