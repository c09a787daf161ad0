namespace Kestova.Camps;

/// <summary>
/// Sections are told first, each with its child of a holder; then cards answer questions about them. What follows is an activity of its own: <see cref="nextquiz"/>.
/// </summary>
public abstract class SectionsThenCards(string holder) : CardQuizPart
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present section; behind the last one the questions have begun.</summary>
    public int sectionNo;

    public bool isAutoLoad;
    public Node? nextquiz;

    bool IsTelling => sectionNo < contentList.Length;

    protected Node Sections => Node[holder];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child(holder) is null) yield return $"a child \"{holder}\"";
        if (nextquiz is null) yield return "nextquiz";
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Run(InitStart());

    public virtual Steps InitStart()
    {
        yield return 1;
        PlayContent(sectionNo);
        isStart = true;
    }

    protected override void OnFrame()
    {
        if (IsTelling && HasTold()) Buttons(true);
    }

    public virtual void PlayContent(int order)
    {
        if (isAutoLoad) Node.Child(order)?.Show();
        Narrate(contentList[order], clipList.ElementAtOrDefault(order));
    }

    public override void Next() => GoTo(sectionNo + 1);

    public override void Previous() => GoTo(Math.Max(0, sectionNo - 1));

    public override void Refresh() => GoTo(sectionNo);

    void GoTo(int section)
    {
        if (!IsTelling) return;
        Buttons(false);
        Sections.Child(sectionNo)?.Hide();
        sectionNo = section;
        if (!IsTelling)
        {
            isStart = false;
            QuestionStart();
            return;
        }
        Sections.Child(section)?.Show();
        PlayContent(section);
        isStart = true;
    }

    public void QuestionStart() => base.OnStart();

    // The part isn't over: another activity goes on.
    public override void FinishPart()
    {
        Depart();
        Close();
        Player.ShowDescText("");
        Sections.Hide();
        nextquiz!.Show();
    }

    public override Steps ClickWrong(Node t) => HearAgain(t, "***", questionNum == 0 ? Current!._extraAudio : Current!._questionAudio);
}
