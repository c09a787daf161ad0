namespace Kestova.Lessons;

/// <summary>Narrated sections, one child of the part each. The buttons come back when a section has been told.</summary>
public class IntroPart : Part
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present section. A scene may begin elsewhere than at 0.</summary>
    public int sectionNo;

    public override int Present => sectionNo;

    /// <summary>When there are any, the sections' lines come from here.</summary>
    public Question[] problems = [];

    public bool isAutoLoad, isZoomIn;

    /// <summary>How many sections the next button steps through.</summary>
    protected virtual int SectionCount => contentList.Length > 0 ? contentList.Length : problems.Length;

    /// <summary>What begins behind the last section, such as questions. Without anything the part ends there.</summary>
    protected virtual Action? Asks => null;

    /// <summary>So many sections are told before that.</summary>
    protected virtual int ToldCount => SectionCount;

    /// <summary>Is everything told, and something asked? From there no button leads back.</summary>
    protected bool IsOver => Asks is not null && sectionNo >= ToldCount;

    /// <summary>What is asked is to be heard once more, with all its lines.</summary>
    public virtual void AskAgain() => Player.Asking.SayAgain();

    /// <summary>What shows the present section.</summary>
    protected virtual Node? Section => Node.Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
    }

    protected override void OnStart() => Run(Unveiling(Init()));

    /// <summary>So long one only looks before anything is said.</summary>
    protected virtual float Glance => 1.5f;

    public virtual Steps Init()
    {
        if (Glance > 0) yield return Glance;
        PlayContent(sectionNo);
        isStart = true;
    }

    protected override void OnFrame()
    {
        if (HasTold()) Told();
    }

    /// <summary>The section's line is over.</summary>
    protected virtual void Told()
    {
        if (!IsOver) Buttons(true);
    }

    public virtual void PlayContent(int order)
    {
        if (problems.Length > 0)
        {
            if (order < problems.Length) Narrate(problems[order]._questionText ?? "", problems[order]._questionAudio);
            return;
        }
        if (isAutoLoad) Node.Child(order)?.Show();
        if (order < contentList.Length) Narrate(contentList[order], clipList.ElementAtOrDefault(order));
    }

    public override void Leaf(int by)
    {
        if (IsOver)
        {
            AskAgain();
            return;
        }
        if (by == 0) Player.Services.ForceResetAudioSession();
        Buttons(false);
        var isLast = by > 0 && sectionNo + by >= ToldCount;
        // It stays until another part takes its place.
        if (!isLast || Asks is not null) EndSection();
        sectionNo = Math.Max(0, sectionNo + by);
        if (!isLast) BeginSection();
        else if (Asks is { } ask)
        {
            isStart = false;
            ask();
        }
        else FinishPart();
    }

    /// <summary>The buttons come after so many seconds, unless another section has begun by then.</summary>
    protected void ButtonsAfter(float seconds)
    {
        var mine = sectionNo;
        Soon(seconds, () => { if (mine == sectionNo) Buttons(true); });
    }

    /// <summary>What a button press takes away of the present section.</summary>
    protected virtual void EndSection() => Section?.Hide();

    /// <summary>Shows and tells the section that is now present.</summary>
    protected virtual void BeginSection()
    {
        Section?.Show();
        PlayContent(sectionNo);
        isStart = true;
    }
}
