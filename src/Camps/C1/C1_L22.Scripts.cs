namespace Kestova.Camps;

/// <summary>
/// A story in which the next picture comes as soon as the words end. One picture is no section's own: it stays from the end of the section before
/// <see cref="skipNum"/> until the child goes on.
/// </summary>
public class C1_L22_V1 : IntroPart
{
    /// <summary>How the first picture comes in.</summary>
    public Entrance startupAnimationType;

    /// <summary>From this section on the pictures stand one place further.</summary>
    public int skipNum;

    int Picture => sectionNo < skipNum ? sectionNo : sectionNo + 1;

    public override Steps Init()
    {
        if (startupAnimationType != Entrance.None) yield return Node[0].ComeIn(startupAnimationType, 1.5f);
        yield return Run(base.Init());
    }

    protected override void Told()
    {
        base.Told();
        Node.Children.ShowOnly(Picture + 1);
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        Node.Children.ShowOnly(Picture);
        PlayContent(sectionNo);
        isStart = true;
    }
}

/// <summary>Things light up and are named. Then the child picks them up, one after the other, and puts them into the box.</summary>
public class C1_L22_V2 : IntroPart
{
    /// <summary>The things that are named; the child "right" of each is its light.</summary>
    public Node[] itemsList = [];

    /// <summary>What to touch for the first thing to pick up, the second one and so on; and how each moves, with "Pick" and "Put".</summary>
    public Node[] btnsList = [];
    public Animator[] animators = [];

    /// <summary>The picker shows while nothing is carried.</summary>
    public Node? box, picker, wrongSign;

    public bool canClick;

    // Each thing of the game has two sections: it is picked up, and it is put down.
    int Step => sectionNo - itemsList.Length;

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo)?["right"];

    public override IEnumerable<string> Lacks()
    {
        if (contentList.Length != itemsList.Length + 2 * btnsList.Length) yield return "a line for each thing, and two for each that is picked up";
        foreach (var lack in base.Lacks().Concat(itemsList.Without("right"))) yield return lack;
    }

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void Told()
    {
        if (Step < 0) base.Told();
    }

    protected override void BeginSection()
    {
        base.BeginSection();
        if (Step == 0)
        {
            box!.Show();
            picker!.Show();
        }
        canClick = Step >= 0;
        // What can't be picked up now may be out of sight.
        foreach (var button in btnsList) button.Get<Button>()!.Interactable = canClick && Step % 2 == 0;
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick || Step % 2 != 0) return;
        var button = btnsList[itemIdx / 2];
        if (itemIdx != Step)
        {
            Wrong(wrongSign, button);
            return;
        }
        picker!.Hide();
        button.ThrowStars();
        button.Hide();
        Move("Pick");
    }

    public void ClickBox()
    {
        if (!canClick || Step % 2 == 0) return;
        Move("Put");
        After(1.3f, picker!.Show);
    }

    void Move(string how)
    {
        canClick = false;
        animators[Step / 2].Play(how);
        After(2, Next);
    }
}

/// <summary>A story whose first picture may glide or grow in, and moves only from its first line on.</summary>
public class C1_L22_V6 : IntroPart
{
    public Entrance startupAnimationType;

    public override Steps Init()
    {
        if (startupAnimationType != Entrance.None) yield return Node[0].ComeIn(startupAnimationType, 1.5f);
        yield return 1.5f;
        PlayContent(sectionNo);
        isStart = true;
        Node[0].Wake();
    }
}
