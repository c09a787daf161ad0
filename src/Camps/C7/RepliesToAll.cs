namespace Kestova.Camps;

/// <summary>What one question says to each of the things that may be tapped, right or wrong.</summary>
public class Replies
{
    public string[] things = [], lines = [];
    public Clip?[] clips = [];

    /// <summary>Null when there is nothing to say.</summary>
    public (string Line, Clip? Clip)? To(string thing) => Array.IndexOf(things, thing) is >= 0 and var i ? (lines[i], clips[i]) : null;

    public static T Of<T>(IEnumerable<string> things, IEnumerable<string> lines) where T : Replies, new()
    {
        string[] all = [.. lines];
        return new() { things = [.. things], lines = all, clips = Spoken(all) };
    }
}

/// <summary>Something is told first, and then things are tapped. Each has its own reply to each question.</summary>
public abstract class RepliesToAll<TReplies> : IntroNextTapPart where TReplies : Replies
{
    /// <summary>An entry for each question.</summary>
    public TReplies[] data = [];

    public override IEnumerable<string> Lacks()
    {
        if (data.Length < answerList.Length) yield return "an entry in data for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected Wait Reply(Node t) => data[answerNum].To(t.Name) is var (line, clip) ? Narrate(line, clip) : 0;

    public override Steps ClickWrong(Node t)
    {
        Reply(t);
        ShowWrongSign(t.Child("wrong"));
        yield return Wait.Frame;
    }
}
