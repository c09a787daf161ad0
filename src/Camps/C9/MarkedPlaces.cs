namespace Kestova.Camps;

/// <summary>
/// Places are told one after the other, and the "mark" of each lights up meanwhile; then things are dragged there.
/// Marks count through the children of "Panel" and of "Main".
/// </summary>
public abstract class MarkedPlaces : CardDragPart
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present section. It goes on counting with the questions.</summary>
    public int sectionNo;

    protected Node[] Marked => [.. Node["Panel"].Children, .. Node["Main"].Children];

    protected bool IsTelling => sectionNo < contentList.Length;

    public override IEnumerable<string> Lacks()
    {
        if (contentList.Length == 0 || clipList.Length < contentList.Length) yield return "sections, with a clip for each";
        foreach (var name in new[] { "Panel", "Main" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    /// <summary>Which of the marked things is this section about?</summary>
    protected virtual int MarkOf(int section) => section;

    protected void ShowMark(int section) => Marked.ElementAtOrDefault(MarkOf(section))?.Child("mark")?.Show();

    protected void ClearMark()
    {
        foreach (var thing in Marked) thing.Child("mark")?.Hide();
    }

    protected virtual Steps PlayContent()
    {
        Buttons(false);
        ShowMark(sectionNo);
        yield return Narrate(contentList[sectionNo], clipList[sectionNo]);
        Buttons(true);
    }

    public override void NextQuestion()
    {
        Buttons(false);
        ClearMark();
        sectionNo++;
        if (IsTelling) Begin(PlayContent());
        else AskNext();
    }

    /// <summary>All places are told.</summary>
    protected virtual void AskNext() => base.NextQuestion();

    public override void PreviousQuestion()
    {
        Buttons(false);
        ClearMark();
        sectionNo = Math.Max(0, sectionNo - 1);
        Begin(PlayContent());
    }

    public override void Refresh()
    {
        if (IsTelling) Begin(PlayContent());
        else base.Refresh();
    }
}
