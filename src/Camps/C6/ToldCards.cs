namespace Kestova.Camps;

/// <summary>Sections are told, and the child turns them like pages. Behind the last one begins a quiz with cards.</summary>
public abstract class ToldCards : CardQuizPart
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present section; there is none any more when the quiz runs.</summary>
    public int sectionNo;

    /// <summary>A section that is told also shows the part's child of that number.</summary>
    public bool isAutoLoad;

    protected bool IsAsking => sectionNo >= contentList.Length;

    protected virtual float Opening => 1.5f;

    public override IEnumerable<string> Lacks()
    {
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Run(InitStart());

    public virtual Steps InitStart()
    {
        yield return Opening;
        Tell();
    }

    /// <summary>Shows, or no longer shows, that a section is told.</summary>
    protected virtual void Light(int section, bool isTold) { }

    public virtual Steps PlayContent(int order)
    {
        if (isAutoLoad) Node.Child(order)?.Show();
        yield return Narrate(contentList[order], clipList.ElementAtOrDefault(order), cut: false);
    }

    void Tell()
    {
        Begin(PlayContent(sectionNo));
        isStart = true;
    }

    protected override void OnFrame()
    {
        if (!IsAsking && HasTold()) Buttons(true);
    }

    public override void Next() => Turn(1);

    public override void Previous() => Turn(-1);

    public override void Refresh() => Turn(0);

    void Turn(int by)
    {
        if (IsAsking) return;
        Buttons(false);
        Light(sectionNo, false);
        sectionNo = Math.Max(0, sectionNo + by);
        if (IsAsking)
        {
            QuestionStart();
            return;
        }
        Light(sectionNo, true);
        Tell();
    }

    public virtual void QuestionStart() => base.OnStart();
}
