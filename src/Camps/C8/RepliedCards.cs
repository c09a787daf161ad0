namespace Kestova.Camps;

/// <summary>A question's second line is the reply to its answer. A mistake makes no sound: the question is said again.</summary>
public abstract class RepliedCards : CardQuizPart
{
    protected override void TellQuestion() => Narrate(Current!._questionText, Current._questionAudio);

    public override Steps ClickedRight(Node t)
    {
        Close();
        // A hint that is still being told is no longer needed.
        Begin(Nothing());
        var mine = Round;
        t.Child("right")?.Show();
        if (Current!._extraAudio is { } reply) yield return Narrate(Current._extraQuestion, reply);
        else Player.PlayRightClickClip();
        if (mine == Round) Run(CorrectAnswer());
        t.Child("right")?.Hide();
    }

    static Steps Nothing()
    {
        yield break;
    }

    // Who taps on while the question is said again errs only once, and hears it to its end.
    public override Steps ClickWrong(Node t)
    {
        Begin(HearAgain(t, Current!._questionText, Current._questionAudio));
        yield break;
    }
}
