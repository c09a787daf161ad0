namespace Kestova.Camps;

/// <summary>Something is told first, and then things are tapped. What was found looks different from then on: its child so called comes, or goes.</summary>
/// <param name="atOnce">Does it change at once, or after a second?</param>
public abstract class ChangedByTaps(string look, bool atOnce) : IntroNextTapPart
{
    /// <summary>What is said to each right answer, if anything.</summary>
    public string[] replies = [];
    public Clip?[] replyClips = [];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat((Panel?.Children ?? []).Where(c => c.Child("wrong") is not null).Without(look));

    public override Steps ClickRight(Node t)
    {
        if (atOnce) Change(t);
        yield return Run(MarkRight(t, cut: false));
        if (!atOnce) Change(t);
        if (Reply() is { } reply) yield return Run(reply);
        CorrectAnswer();
    }

    /// <summary>What is said to a right answer, before the next question.</summary>
    protected virtual Steps? Reply() => replies.ElementAtOrDefault(answerNum) is { Length: > 0 } ? Say(answerNum) : null;

    Steps Say(int reply)
    {
        yield return Narrate(replies[reply], replyClips.ElementAtOrDefault(reply));
    }

    void Change(Node t) => t[look].Active = !t[look].Active;
}
