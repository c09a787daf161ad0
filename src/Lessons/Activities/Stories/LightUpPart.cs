namespace Kestova.Lessons;

/// <summary>Each thing lights up and is named; then any of them may be touched. A thing's second child is its light.</summary>
public class LightUpPart : IntroPart
{
    public bool isAnimation;
    public Node[] itemsList = [];

    /// <summary>The thing with which free touching begins.</summary>
    public int tutorialIdx = 5;

    bool _canClick;

    protected override void OnStart()
    {
        if (isAnimation) Node[0].ComeIn(Entrance.FromSide, 1.5f).Then(() => Light(sectionNo));
        base.OnStart();
    }

    void Light(int item) => itemsList.Select(i => i[1]).ShowOnly(item);

    protected override void Told()
    {
        if (sectionNo < SectionCount) Buttons(true);
    }

    void DisplayContent(int item)
    {
        isStart = true;
        Light(item);
        PlayContent(item);
    }

    protected override void EndSection() { }

    protected override void BeginSection() => DisplayContent(sectionNo);

    public override void Leaf(int by)
    {
        Buttons(false);
        sectionNo = Math.Max(0, sectionNo + by);
        if (sectionNo < SectionCount) BeginSection();
        else if (sectionNo > SectionCount) EndPart();
        else
        {
            DisplayContent(tutorialIdx);
            _canClick = true;
            Soon(5, () => Player.ControlNextPanel(false, true, false));
        }
    }

    public virtual void ClickItem(int itemIdx)
    {
        if (_canClick) DisplayContent(itemIdx);
    }
}
