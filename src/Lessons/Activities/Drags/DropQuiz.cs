using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>Drag the picture that is named to its place; a hand shows first how. Pictures and places are called by their numbers.</summary>
public abstract class DropQuiz : QuizPart
{
    public Node[] itemsList = [], slotsList = [];

    /// <summary>What the demonstration drags, and where to.</summary>
    public Node? firstTutorialTrans, secondTutorialTrans;

    public Node? wrongSign;

    protected DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    /// <summary>Does a drop beside the right place count as a wrong answer?</summary>
    protected virtual bool CountsTries => true;

    protected abstract bool IsRight(int itemIdx, int slotIdx);

    /// <summary>What a right drop changes; the picture itself vanishes.</summary>
    protected abstract void Fill(int itemIdx, int slotIdx);

    protected internal override bool? Belongs(Node thing, Node place) =>
        thing.Get<DraggableItem>() is not { } item ? null : place.Get<InventorySlot>() is { } slot && canClick && IsRight(item.itemIdx, slot.slotIdx);

    protected override void OnStart()
    {
        Drags.canDrag = false;
        base.OnStart();
    }

    /// <summary>The hand takes the picture along; then that is back in its place, and hidden.</summary>
    protected Steps Demonstrate(Node hand)
    {
        var (picture, place) = (firstTutorialTrans!, secondTutorialTrans!);
        var home = picture.LocalPosition;
        hand.Show();
        hand.ToFront();
        yield return hand.MoveTo(picture, 1);
        (picture.Raised, hand.Raised) = (true, true);
        hand.MoveTo(place, 1);
        yield return picture.MoveTo(place, 1);
        picture.Hide();
        (picture.Raised, hand.Raised, picture.LocalPosition) = (false, false, home);
    }

    public override void NextQuestion()
    {
        Drags.canDrag = true;
        base.NextQuestion();
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var isRight = canClick && IsRight(itemIdx, slotIdx);
        if (isRight)
        {
            Fill(itemIdx, slotIdx);
            itemsList[itemIdx].Hide();
            Drags.canDrag = false;
            Answered();
        }
        callback(isRight);
    }

    protected virtual void Answered() => Run(CorrectAnswer());

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        var (mine, item) = (Round, Drags.draggedItem!);
        if (CountsTries) WrongAnswer();
        // By then the picture lies in its place again, and can shake its head there.
        After(.1f, () =>
        {
            wrongSign!.WorldPosition = item.WorldPosition;
            if (mine == Round) ShowWrongSign(wrongSign);
            else Wrong(wrongSign, item);
        });
    }

    /// <summary>A picture to drag, in a quiet frame that stays.</summary>
    public static Node Dragged(Sprite picture, int number, float x, float y, float size) => Group($"home of item {number}", x, y, size, size,
        new Shape { Color = Color.White.Fade(.55f), Radius = size * .24f, Touchable = false },
        Group($"item {number}", 0, 0, size, size, new Shape { Radius = size * .24f, Shadow = 8 }, new DraggableItem { itemIdx = number }, Pic(picture, 0, 0, size * .8f)));

    /// <summary>A thing to drag that lies there itself, without a card.</summary>
    public static Node Lying(Sprite picture, int number, float x, float y, float size) => Group($"home of item {number}", x, y, size, size,
        Group($"item {number}", 0, 0, size, size, new Shape { Color = Color.Clear }, new DraggableItem { itemIdx = number }, Pic(picture, 0, 0, size)));
}
