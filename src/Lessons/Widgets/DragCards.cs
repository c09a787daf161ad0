namespace Kestova.Lessons;

/// <summary>What happens to a card that was dropped rightly.</summary>
public enum ITemDragDropMode
{
    /// <summary>It fills the slot.</summary>
    Disable,
    /// <summary>It fills the slot if both are called the same.</summary>
    DisableSecond,
    /// <summary>It goes home, where a fresh card is ready too.</summary>
    Enable,
    /// <summary>It takes the place of whatever the slot held.</summary>
    SizeRemainOneShow,
    /// <summary>It vanishes in the slot.</summary>
    DropDisable,
    /// <summary>It vanishes, and the slot shows its first or its second mark.</summary>
    SlotItemShow,
    /// <summary>It goes home, and the slot shows its mark.</summary>
    SlotItemShowAndReturn,
    /// <summary>It vanishes, and a copy fills the slot.</summary>
    Return,
    /// <summary>It vanishes, and the slot shows its own child of that name.</summary>
    SlotMultiItem,
    /// <summary>It goes home and shows its own mark.</summary>
    ReturntoOriginalPos,
    /// <summary>The same, for scripts that want to know the slot too.</summary>
    ReturnDragDropTrans,
}

/// <summary>A card to drag. It goes home after every drag, wherever home then is: a card in a slot lies in the slot. So let it stand at 0, 0 in a frame of its own.</summary>
public abstract class CardItem : Draggable, IPress
{
    /// <summary>Where it stands in its parent.</summary>
    [NotStored] public Vector2 initPos;

    /// <summary>The children that show it at rest and on its way.</summary>
    protected virtual (string AtRest, string Dragged) Looks => ("", "");

    protected override void OnCreated() => initPos = Node.Position;

    /// <summary>The finger is on it, and a drag may follow.</summary>
    public virtual void OnPress(Pointer pointer) { }

    // Touches go through it now, so that the slot below gets the drop.
    public override void OnDragBegin(Pointer pointer)
    {
        Node.Touchable = false;
        Look(isDragged: true);
    }

    public override void PutBack()
    {
        Look(isDragged: false);
        Node.Opacity = 1;
        GoHome();
    }

    public virtual void GotoInitPos() => GoHome();

    void GoHome() => (Node.Position, Node.Touchable) = (initPos, true);

    void Look(bool isDragged)
    {
        // A picture without a name isn't meant.
        if (Looks.AtRest.Length == 0) return;
        if (Node.Child(Looks.AtRest) is { } still) still.Active = !isDragged;
        if (Node.Child(Looks.Dragged) is { } moving) moving.Active = isDragged;
    }
}

/// <summary>The card that <see cref="CardDragPart"/> makes of its pictures.</summary>
public class DragItem : CardItem
{
    // How it stood when it was last picked up.
    [NotStored] public Node? originalParent;
    [NotStored] public Vector2 originalAnchoredPosition, originalSizeDelta, originalAnchorMin, originalAnchorMax;

    public override void OnDragBegin(Pointer pointer)
    {
        originalParent = Node.Parent;
        (originalAnchoredPosition, originalSizeDelta, originalAnchorMin, originalAnchorMax) = (Node.Position, Node.Size, Node.AnchorMin, Node.AnchorMax);
        base.OnDragBegin(pointer);
    }

    /// <summary>Shows it again at home and in its old size. It stays under its present parent.</summary>
    public void ReturnInit()
    {
        if (originalParent is not null) (Node.Size, Node.AnchorMin, Node.AnchorMax) = (originalSizeDelta, originalAnchorMin, originalAnchorMax);
        GotoInitPos();
        Node.Show();
    }
}

/// <summary>Only the card that the question asks for can be dragged. It may have a picture "Image" at rest and another one, "ondrag", on its way.</summary>
public class DragItemExtend : CardItem
{
    /// <summary>May the present drag move it?</summary>
    [NotStored] public bool canDrag;

    protected static CardDragPart? qPart => World.Find<CardDragPart>();

    protected override (string, string) Looks => ("Image", "ondrag");

    public override void OnDragBegin(Pointer pointer)
    {
        canDrag = false;
        if (qPart is not { canClick: true } part) return;
        canDrag = Node.Get<CardIdentifier>()?._identifier == part.dragname;
        if (canDrag) base.OnDragBegin(pointer);
        else Run(part.ClickWrong(Node));
    }

    public override void OnDrag(Pointer pointer)
    {
        if (canDrag) base.OnDrag(pointer);
    }
}

/// <summary>A card with a picture, "image", that comes to life as "motion" while it is dragged.</summary>
public class MotionDragItem : CardItem
{
    protected override (string, string) Looks => ("image", "motion");
}

/// <summary>Tells in a word about a drop.</summary>
public sealed class DropStrEvent : Signal<string>;

/// <summary>
/// A place for cards. The scene's <see cref="CardDragPart"/> hears of every drop while it takes answers. <see cref="IsRight"/> judges the drop, <see cref="Take"/> places the card.
/// </summary>
public abstract class CardSlot : DropPlace<CardItem>
{
    public ITemDragDropMode dragMode;

    /// <summary>For scenes and scripts that want it; the place itself tells nothing.</summary>
    public DropStrEvent dropEvent { get; set; } = [];

    /// <summary>What was dropped last.</summary>
    [NotStored] public CardItem? dragItem;

    protected static CardDragPart? qPart => World.Find<CardDragPart>();

    public override void OnDrop(CardItem item)
    {
        dragItem = item;
        if (qPart is not { } part || item.Node.Get<CardIdentifier>() is null || Node.Get<CardIdentifier>() is null) return;
        var isRight = Wants(part, item.Node);
        if (!(isRight ? IsOpen(part) : part.canClick)) return;
        if (isRight) Take(part, item);
        // A card that was moved a little in its own slot is no wrong answer.
        else if (item.Node.Parent != Node) Refuse(part, item);
    }

    internal bool Wants(CardDragPart part, Node card) =>
        card.Get<CardIdentifier>() is { _identifier: var name } && Node.Get<CardIdentifier>() is { _identifier: var slot } && IsRight(part, name, slot);

    /// <summary>Does a right card count now?</summary>
    protected virtual bool IsOpen(CardDragPart part) => part.canClick;

    protected abstract bool IsRight(CardDragPart part, string card, string slot);

    protected virtual void Refuse(CardDragPart part, CardItem item) => Run(part.ClickWrong(item.Node));

    /// <summary>Does the card vanish because the slot has marks of its own?</summary>
    protected virtual bool HidesCards => true;

    /// <summary>Does what <see cref="dragMode"/> says. A slot that shows marks of its own, "right" and "right1", never holds the card: it vanishes.</summary>
    protected virtual void Take(CardDragPart part, CardItem item)
    {
        var card = item.Node;
        var home = card.Parent!;
        var right = Node.Child("right");
        var isOpen = right is null || !HidesCards;
        if (!isOpen) card.Hide();
        switch (dragMode)
        {
            case ITemDragDropMode.Disable when isOpen:
                card.FillSlot(Node);
                Run(part.ClickedRight(Node));
                break;
            case ITemDragDropMode.SizeRemainOneShow when isOpen:
                foreach (var old in Node.Children)
                    if (old != card) old.Destroy();
                card.MoveUnder(Node);
                Run(part.DragItem_Right(card));
                Run(part.ClickedRight(Node));
                break;
            case ITemDragDropMode.DropDisable when isOpen:
                card.FillSlot(Node);
                card.Hide();
                Run(part.ClickedRight(Node));
                break;
            case ITemDragDropMode.Return when isOpen:
                item.PutBack();
                var copy = card.Copy();
                copy.Touchable = false;
                copy.FillSlot(Node);
                card.Fill();
                card.Hide();
                Run(part.ClickedRight(Node));
                break;
            case ITemDragDropMode.Enable:
                item.PutBack();
                card.Copy(home);
                Run(part.ClickedRight(Node));
                break;
            case ITemDragDropMode.SlotItemShow:
                card.Hide();
                if (right is { Active: false }) Run(part.ClickedRight(Node));
                else if (Node.Child("right1") is { Active: false }) Run(part.ClickedRight1(Node));
                break;
            case ITemDragDropMode.SlotMultiItem:
                Node.Child(card.Name)?.Show();
                card.Hide();
                Run(part.ClickedRight(Node));
                break;
            case ITemDragDropMode.ReturntoOriginalPos:
                Run(part.ClickedRight(card));
                break;
            case ITemDragDropMode.ReturnDragDropTrans:
                Run(part.ClickedRight(card, Node));
                break;
        }
    }
}

/// <summary>The slot that <see cref="CardDragPart"/> makes of its places. The answer may name several cards or slots in one word.</summary>
public class DragSlot : CardSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) => IsMeant(part.dragItems, part.dragname, card) && IsMeant(part.slotItems, part.dropname, slot);

    // "could" isn't right where "couldn't" lies beside it.
    static bool IsMeant(Card[] among, string wanted, string name) => wanted == name || wanted.Contains(name) && !Array.Exists(among, c => c._identifier == wanted);

    protected override void Take(CardDragPart part, CardItem item)
    {
        base.Take(part, item);
        var (card, right) = (item.Node, Node.Child("right"));
        if (dragMode == ITemDragDropMode.DisableSecond && right is null)
        {
            if (card.Get<CardIdentifier>()!._identifier == Node.Get<CardIdentifier>()!._identifier)
            {
                card.FillSlot(Node);
                Run(part.ClickedRight(card, Node));
            }
            else Refuse(part, item);
        }
        if (dragMode == ITemDragDropMode.SlotItemShowAndReturn)
        {
            if (right is { Active: false }) Run(part.ClickedRight(Node));
            card.Fill();
            card.Show();
        }
    }
}

/// <summary>Takes exactly the card that the question names, if it is the slot that the question names.</summary>
public class MotionDragSlot : CardSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) => (card, slot) == (part.dragname, part.dropname);
}

/// <summary>Takes the card that any question pairs with it, so that the child may choose the order.</summary>
public class FreeDragSlot : CardSlot
{
    // A card that lies here already has been counted.
    public override void OnDrop(CardItem item)
    {
        if (item.Node.Parent != Node) base.OnDrop(item);
    }

    // Two quick cards are two right answers: neither has to wait for the other's praise.
    protected override bool IsOpen(CardDragPart part) => part.isStart;

    protected override bool IsRight(CardDragPart part, string card, string slot) =>
        part.problems.Any(p => p._answer.Split(',') is [var first, var second, ..] && (card, slot) == (first, second));
}

/// <summary>The same, and nobody is asked for what is brought already.</summary>
public class AnyOrderSlot : FreeDragSlot
{
    protected override void Take(CardDragPart part, CardItem item)
    {
        part.TakeTurn(item.Node.Get<CardIdentifier>()!._identifier, Node.Get<CardIdentifier>()!._identifier);
        base.Take(part, item);
    }
}

/// <summary>For <see cref="DragItemExtend"/>: the card vanishes and the slot's child "a1" shows. A wrong place shakes its own sign.</summary>
public class DragSlotExtend : MotionDragSlot
{
    protected override void Take(CardDragPart part, CardItem item)
    {
        Node.Child("a1")?.Show();
        item.Node.Hide();
        Run(part.ClickedRight(Node));
    }

    protected override void Refuse(CardDragPart part, CardItem item)
    {
        if (item.Node.Get<CardIdentifier>()!._identifier == part.dragname) Run(part.ClickWrong(Node));
    }
}
