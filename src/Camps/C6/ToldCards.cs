namespace Kestova.Camps;

/// <summary>Sections are told, and the child turns them like pages. Behind the last one begins a quiz with cards.</summary>
public abstract class ToldCards : CardQuizPart
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present section; there is none any more when the quiz runs.</summary>
    public int sectionNo { get => ToldFirst.Page; set => ToldFirst.Page = value; }

    /// <summary>A section that is told also shows the part's child of that number.</summary>
    public bool isAutoLoad;

    protected override ToldFirst ToldFirst => field ??= new(this, () => contentList.Length, Tell, QuestionStart) { Leaves = section => Light(section, false) };

    protected bool IsAsking => ToldFirst.IsOver;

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
        ToldFirst.Tell();
    }

    /// <summary>Shows, or no longer shows, that a section is told.</summary>
    protected virtual void Light(int section, bool isTold) { }

    public virtual Steps PlayContent(int order)
    {
        if (isAutoLoad) Node.Child(order)?.Show();
        yield return Narrate(contentList[order], clipList.ElementAtOrDefault(order), cut: false);
    }

    Steps Tell(int section)
    {
        Light(section, true);
        return PlayContent(section);
    }

    // A question stays until it is answered.
    public override void Leaf(int by) { }

    public virtual void QuestionStart() => base.OnStart();
}
