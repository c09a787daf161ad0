namespace Kestova.Camps;

/// <summary>
/// Sections are told first, each with its child of a holder; then cards answer questions about them.
/// What follows is an activity of its own, <see cref="nextquiz"/>, if there is one.
/// </summary>
public abstract class SectionsThenCards(string holder) : CardQuizPart
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>The present section; behind the last one the questions have begun.</summary>
    public int sectionNo { get => ToldFirst.Page; set => ToldFirst.Page = value; }

    public bool isAutoLoad;
    public Node? nextquiz;

    protected override ToldFirst ToldFirst => field ??= new(this, () => contentList.Length, Tell, QuestionStart) { Leaves = section => Mark(section, false) };

    protected Node Sections => Node[holder];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child(holder) is null) yield return $"a child \"{holder}\"";
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Run(InitStart());

    public virtual Steps InitStart()
    {
        yield return 1;
        ToldFirst.Tell();
    }

    Steps Tell(int section)
    {
        Mark(section, true);
        PlayContent(section);
        yield break;
    }

    /// <summary>Shows what is being told, or takes it away.</summary>
    protected virtual void Mark(int section, bool isTold) => Sections.Child(section)?.Active = isTold;

    public virtual void PlayContent(int order)
    {
        if (isAutoLoad) Node.Child(order)?.Show();
        Narrate(contentList[order], clipList.ElementAtOrDefault(order));
    }

    // A question stays until it is answered.
    public override void Leaf(int by) { }

    public void QuestionStart() => base.OnStart();

    // The part isn't over: another activity goes on.
    public override void FinishPart()
    {
        Depart();
        Close();
        _audioSource.Stop();
        Player.ShowDescText("");
        Sections.Hide();
        if (nextquiz is null) EndPart();
        else nextquiz.Show();
    }

    public override Steps ClickWrong(Node t) => HearAgain(t, "***", questionNum == 0 ? Current!._extraAudio : Current!._questionAudio);
}

/// <summary>
/// Sections lie in a grid: "intro" holds "items", one for each, and "labels" with "row" and "col".
/// While a section is told, the "right" marks of its item, its row and its column show.
/// </summary>
public abstract class GridThenCards(int columns) : SectionsThenCards("intro")
{
    public override IEnumerable<string> Lacks()
    {
        var grid = Node.Child("intro");
        if (grid?.Child("items") is null || grid.Child("labels") is not { } labels || labels.Child("row") is null || labels.Child("col") is null)
            yield return "\"items\", and \"labels\" with \"row\" and \"col\", in \"intro\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void Mark(int section, bool isTold)
    {
        var labels = Sections["labels"];
        foreach (var place in new[] { Sections["items"].Child(section), labels["row"].Child(section / columns), labels["col"].Child(section % columns) })
            place?.Child("right")?.Active = isTold;
    }
}
