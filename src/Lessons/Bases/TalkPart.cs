namespace Kestova.Lessons;

/// <summary>A dialogue: child i of the part is the scene of talk i, and its "mouth" moves while the lines are said.</summary>
public class TalkPart : Part
{
    public TalkModel[] talks = [];

    /// <summary>Whoever hears a question thinks a moment before somebody answers it.</summary>
    const float Thought = .5f;

    /// <summary>The present talk.</summary>
    public int sectionNo;

    public override int Present => sectionNo;

    /// <summary>What shows the present talk.</summary>
    protected virtual Node? Section => Node.Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (talks.Length == 0) yield return "talks";
        if (talks.Any(t => t.clipList.Length == 0 && t.contentList.Length > 0)) yield return "a clip for each line of a talk, or one for all";
    }

    protected override void OnStart()
    {
        Buttons(false);
        Section?.Show();
        Run(Unveiling(Init()));
    }

    public virtual Steps Init()
    {
        yield return 1.5f;
        Run(PlayTalk(sectionNo));
    }

    public virtual Steps PlayTalk(int order)
    {
        if (order >= talks.Length) yield break;
        var mouth = Node.Child(order)?.Child("mouth");
        var talk = talks[order];
        mouth?.Show();
        yield return Run(Narrate(talk.contentList, talk.clipList, Thought));
        mouth?.Hide();
        if (talk.keepPlaying) Next();
        else Buttons(true);
    }

    public override void Leaf(int by)
    {
        Buttons(false);
        Player.ShowDescText("");
        Section?.Hide();
        sectionNo = Lessons.ToldFirst.Turn(sectionNo, by, talk => talks[talk].keepPlaying);
        if (sectionNo >= talks.Length)
        {
            FinishPart();
            return;
        }
        Section?.Show();
        Run(PlayTalk(sectionNo));
    }

    public override void FinishPart() => Run(ShowEndFrame());

    public virtual Steps ShowEndFrame()
    {
        Node.Child("EndFrame")?.Show();
        Player.Asking.Clear();
        yield return 1.5f;
        EndPart();
    }
}
