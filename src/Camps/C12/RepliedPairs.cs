namespace Kestova.Camps;

/// <summary>Two cards belong to each question. When both are found, somebody says what they have to do with each other.</summary>
public abstract class RepliedPairs : TwoTapPart
{
    public string[] replies = [];
    public Clip?[] replyClips = [];

    public override IEnumerable<string> Lacks()
    {
        if (Math.Min(replies.Length, replyClips.Length) < problems.Length) yield return "a reply for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void Complete(Node card)
    {
        Run(ClickedRight(card));
        Close();
        Run(Reply());
    }

    /// <summary>Shows whatever belongs to the answer.</summary>
    protected virtual void Reveal() { }

    Steps Reply()
    {
        var mine = Round;
        yield return .6f;
        Reveal();
        yield return Narrate(replies[questionNum], replyClips[questionNum]);
        if (mine == Round) Run(CorrectAnswer());
    }
}

static class RepliedPairsScenes
{
    /// <summary>Says it to the pairs, in the order of their questions.</summary>
    public static T Replying<T>(this T part, string who, params string[] replies) where T : RepliedPairs
    {
        (part.replies, part.replyClips) = (replies, Kit.Spoken(replies, who));
        return part;
    }
}
