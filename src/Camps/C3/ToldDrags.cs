namespace Kestova.Camps;

/// <summary>Sections are told; then each further one wants the next thing at its place. Things and places are called by their numbers.</summary>
public abstract class ToldDrags : IntroPart
{
    /// <summary>The section with which dragging begins.</summary>
    public int intersectionNo;

    /// <summary>Holds a picture for each section that is told; the other one holds the things.</summary>
    public Node? introPanel, quizPanel;

    public Node? wrongSign;

    protected DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    protected bool IsAsking => sectionNo >= intersectionNo;

    protected override Node? Section => IsAsking ? null : introPanel!.Child(sectionNo);

    protected override void OnStart()
    {
        Drags.canDrag = false;
        base.OnStart();
    }

    protected override void Told()
    {
        if (!IsAsking) Buttons(true);
    }

    protected override void BeginSection()
    {
        if (sectionNo == intersectionNo)
        {
            introPanel!.Hide();
            quizPanel!.Show();
            BeginDrags();
        }
        base.BeginSection();
    }

    protected virtual void BeginDrags() => Drags.canDrag = true;

    /// <summary>What a right drop changes; the thing itself vanishes.</summary>
    protected virtual void Fill(int slotIdx) { }

    /// <summary>On to the next section.</summary>
    protected void GoOn() => base.Leaf(1);

    public override void Leaf(int by)
    {
        if (IsAsking) PlayContent(sectionNo);
        else base.Leaf(by);
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var isRight = Drags.canDrag && IsAsking && itemIdx == slotIdx && itemIdx == sectionNo - intersectionNo;
        if (isRight)
        {
            Player.PlayRightClickClip();
            var item = Drags.draggedItem!;
            item.ThrowStars();
            item.Hide();
            Fill(slotIdx);
            GoOn();
        }
        callback(isRight);
    }

    public override void SelfDropped(Vector2 vecWrongSignPos) => After(.1f, SetWrongSign);

    // By then the thing lies at home again.
    void SetWrongSign()
    {
        wrongSign!.WorldPosition = Drags.draggedItem!.WorldPosition;
        ShowWrongSign(wrongSign);
    }

    public virtual void ShowWrongSign(Node sign)
    {
        Player.PlayWrongClickClip();
        sign.Pulse();
    }
}
