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

    protected override int ToldCount => intersectionNo;

    protected override Action Asks => () =>
    {
        introPanel!.Hide();
        quizPanel!.Show();
        BeginDrags();
        PlayContent(sectionNo);
    };

    public override void AskAgain() => PlayContent(sectionNo);

    protected override Node? Section => IsOver ? null : introPanel!.Child(sectionNo);

    protected override void OnStart()
    {
        Drags.canDrag = false;
        base.OnStart();
    }

    protected void GoOn()
    {
        if (++sectionNo < SectionCount) PlayContent(sectionNo);
        else FinishPart();
    }

    protected virtual void BeginDrags() => Drags.canDrag = true;

    /// <summary>What a right drop changes; the thing itself vanishes.</summary>
    protected virtual void Fill(int slotIdx) { }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var isRight = Drags.canDrag && IsOver && itemIdx == slotIdx && itemIdx == sectionNo - intersectionNo;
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
