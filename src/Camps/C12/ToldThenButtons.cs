namespace Kestova.Camps;

/// <summary>
/// Sections are told, one child each. The next child is a panel, on which questions are answered with buttons. A question stays until it is answered.
/// </summary>
public abstract class ToldThenButtons : QuizPart
{
    /// <summary>The buttons, and what each of them answers.</summary>
    public TapItem[] items = [];
    public Node[] itemObjs = [];

    public string[] sectionText = [];
    public Clip?[] sectionClip = [];

    /// <summary>The present section; the one after the last is the panel.</summary>
    public int sectionNo { get => ToldFirst.Page; set => ToldFirst.Page = value; }

    protected override ToldFirst ToldFirst => field ??= new(this, () => sectionText.Length, Tell, Ask) { Leaves = section => Node[section].Hide() };

    protected Node Panel => Node[sectionText.Length];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count <= sectionText.Length) yield return "a child for each section, and a panel";
        if (!sectionClip.Suits(sectionText)) yield return "a clip for each section";
        foreach (var lack in base.Lacks().Concat(itemObjs.Without("right", "wrong"))) yield return lack;
    }

    protected override void OnStart() => Run(Init());

    public override Steps Init()
    {
        Buttons(false);
        yield return 1.5f;
        ToldFirst.Tell();
    }

    protected virtual Steps Tell(int section)
    {
        Node[section].Show();
        yield return Narrate(sectionText[section], sectionClip.ElementAtOrDefault(section));
    }

    void Ask()
    {
        Panel.Show();
        UpdatePanel(itemObjs, items);
        StartQuiz();
    }

    // A question stays until it is answered.
    public override void Leaf(int by) => TellQuestion();

    public virtual void UpdatePanel(Node[] itemlist, TapItem[] itms) => itemlist.Equip(itms, item => buttonCallBack(item.Node));

    public virtual void buttonCallBack(Node t)
    {
        if (!canClick || Current is null) return;
        Begin(Current._answer == t.Get<TapItemIdentifier>()!._identifier ? Right(t) : Wrong(t));
    }

    protected abstract Steps Right(Node t);

    protected abstract Steps Wrong(Node t);
}
