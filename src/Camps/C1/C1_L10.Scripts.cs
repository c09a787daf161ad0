namespace Kestova.Camps;

/// <summary>A story whose first picture glides in.</summary>
public class C1_L10_V1 : IntroPart
{
    public float animationDuration = 1;
    public Vector2 animationTargetPos;

    public override Steps Init()
    {
        Section!.Show();
        animationTargetPos = new(World.Width / 2, World.Height / 2);
        yield return Section.MoveWorldTo(animationTargetPos, animationDuration);
        yield return 1.5f;
        BeginSection();
    }

    public override void Refresh()
    {
        Buttons(false);
        Narrate(null, clipList[sectionNo]);
        isStart = true;
    }
}

public class C1_L10_V4 : C1_L10_V1;

/// <summary>Ten pictures light up and are named; then any of them may be touched.</summary>
public class C1_L10_V2 : IntroPart
{
    // Where in the panel the picture of each word stands.
    static readonly int[] places = [1, 3, 4, 5, 7, 8, 6, 2, 9, 0];

    public float animationDuration = 1;
    public Vector2 animationTargetPos;

    Node Panel => Node[1];

    // Shelves can't be eaten.
    IEnumerable<Node> Foods => Panel.Children.Where(thing => thing.Get<Button>() is not null);

    /// <summary>Eats the dish of the word that is said.</summary>
    public Node? eater;
    public Sprite[] dishes = [];

    /// <summary>Covers the fridge while the words are told: a picture for each.</summary>
    public Node? tastes;

    bool IsFree => sectionNo == SectionCount;

    public override Steps Init()
    {
        yield return 1.5f;
        Node[0].Show();
        yield return Node[0].MoveLocalTo(animationTargetPos, animationDuration);
        Node[0].Hide();
        Panel.Show();
        BeginSection();
    }

    protected override void BeginSection()
    {
        Light(sectionNo);
        PlayContent(sectionNo);
        isStart = true;
    }

    protected override void EndSection() => Light(-1);

    void Light(int word)
    {
        Foods.Select(food => food[0]).ShowOnly(word < 0 ? -1 : places[word]);
        tastes!.Children.ShowOnly(IsFree ? -1 : word);
        var actor = eater!.Get<Actor>()!;
        (actor.Pose, actor.Holds) = word < 0 ? (Pose.Stand, null) : (Pose.Eat, dishes[word]);
    }

    public override void Next()
    {
        if (IsFree)
        {
            EndPart();
            return;
        }
        Buttons(false);
        EndSection();
        if (++sectionNo < SectionCount) BeginSection();
        else
        {
            isStart = false;
            PlayContent(0);
            Free(true);
        }
    }

    public override void Previous()
    {
        Free(false);
        base.Previous();
    }

    public override void Refresh()
    {
        Buttons(false);
        if (IsFree)
        {
            PlayContent(0);
            After(1, EndSection);
            return;
        }
        Narrate(null, clipList[sectionNo]);
        isStart = true;
    }

    void Free(bool free)
    {
        foreach (var food in Foods) food.Get<Button>()!.Interactable = free;
    }

    public void itemClick(int btnIdx)
    {
        if (!IsFree) return;
        Buttons(true);
        Light(btnIdx);
        PlayContent(btnIdx);
    }
}

/// <summary>Each picture moves to its place; then the child puts them there, in another order.</summary>
public class C1_L10_V3 : IntroPart
{
    public Node[] dragTransList = [], targetTransList = [];
    public int[] draggableItemIdxList = [];

    /// <summary>Where the pictures stand at first.</summary>
    [NotStored] public Vector2[] dragInitialPosList = [];

    /// <summary>They taste the dishes in turn.</summary>
    public Node[] guests = [];
    public Sprite[] dishes = [];

    /// <summary>The hand, and the place for drops.</summary>
    public Node? arrowTrans, inventoryObj, wrongSign;

    int _dragNo;

    public override int Present => sectionNo + _dragNo;

    DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    protected override void OnStart()
    {
        (Drags.canDrag, Drags.needKeepDragItemChildIdx) = (false, true);
        dragInitialPosList = [.. dragTransList.Select(picture => picture.LocalPosition)];
        base.OnStart();
    }

    // The buttons come with the picture's arrival.
    protected override void OnFrame() { }

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void BeginSection()
    {
        PlayContent(sectionNo);
        dragTransList[sectionNo].MoveTo(targetTransList[sectionNo], 1).Then(() => Buttons(true));
        Taste(sectionNo);
    }

    void Taste(int dish)
    {
        var guest = guests[dish % guests.Length].Get<Actor>()!;
        (guest.Pose, guest.Holds) = (Pose.Eat, dishes[dish]);
    }

    protected override void EndSection() { }

    void PutHome(int picture)
    {
        if (picture < dragTransList.Length) dragTransList[picture].LocalPosition = dragInitialPosList[picture];
    }

    public override void Next()
    {
        Buttons(false);
        if (++sectionNo < SectionCount) BeginSection();
        else Run(Demonstrate());
    }

    public override void Previous()
    {
        PutHome(sectionNo);
        PutHome(Math.Max(0, sectionNo - 1));
        base.Previous();
    }

    public override void Refresh()
    {
        PutHome(sectionNo);
        base.Refresh();
    }

    Steps Demonstrate()
    {
        for (var i = 0; i < dragTransList.Length; i++) PutHome(i);
        var (picture, place) = (dragTransList[draggableItemIdxList[0]], targetTransList[draggableItemIdxList[0]]);
        PlayContent(draggableItemIdxList[0]);
        var rest = (clipList[draggableItemIdxList[0]]?.Length ?? 0) - 1;
        arrowTrans!.WorldPosition = picture.WorldPosition;
        arrowTrans.Show();
        arrowTrans.MoveTo(place, 1);
        yield return picture.MoveTo(place, 1);
        arrowTrans.Hide();
        inventoryObj!.Show();
        picture.Get<DraggableItem>()!.isRightDropped = true;
        Drags.canDrag = true;
        _dragNo = 1;
        // Its line is heard to the end, unless the child is quicker.
        yield return Math.Max(0, rest);
        if (_dragNo == 1) PlayContent(draggableItemIdxList[1]);
    }

    void NextDrag()
    {
        if (++_dragNo < draggableItemIdxList.Length) PlayContent(draggableItemIdxList[_dragNo]);
        else EndPart();
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var isRight = _dragNo < draggableItemIdxList.Length && itemIdx == draggableItemIdxList[_dragNo];
        if (isRight)
        {
            Drags.posAfterRightDrop = targetTransList[itemIdx].WorldPosition;
            dragTransList[itemIdx].ThrowStars();
            Taste(itemIdx);
            NextDrag();
        }
        callback(isRight);
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        var item = Drags.draggedItem!;
        After(.1f, () => Wrong(wrongSign, item));
    }
}

/// <summary>Ten things come out of the fridge onto the table, and go back.</summary>
public class C1_L10_V5 : IntroPart
{
    public Node[] dragItems = [], refrigeratorSlots = [], tableSlots = [];

    /// <summary>What all pictures lie in, the hand, and the places for drops over the table and the fridge.</summary>
    public Node? dragItemsParent, arrowTrans, inventoryTableObj, inventoryRefrigeratorObj, wrongSign;

    /// <summary>How it looks after the meal.</summary>
    public Sprite[] later = [];

    /// <summary>Fridge and table, and who sits there before and after the meal.</summary>
    public Node? room, evening, night;

    DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    bool IsGoingBack => sectionNo >= dragItems.Length;

    Node[] Goals => IsGoingBack ? refrigeratorSlots : tableSlots;

    protected override void OnStart()
    {
        Drags.canDrag = false;
        base.OnStart();
    }

    protected override void OnFrame() { }

    public override Steps Init()
    {
        yield return 1.5f;
        foreach (var item in dragItems) item.MoveUnder(dragItemsParent!, keepPlace: true);
        Run(Demonstrate());
    }

    // The first thing is only shown.
    Steps Demonstrate()
    {
        var (item, arrow) = (dragItems[0], arrowTrans!);
        Drags.canDrag = false;
        PlayContent(sectionNo);
        if (IsGoingBack)
        {
            yield return .7f;
            SeeFromOtherSide();
            arrow.WorldPosition = item.WorldPosition;
            arrow.Show();
        }
        else
        {
            arrow.Show();
            yield return 1;
            yield return arrow.MoveTo(refrigeratorSlots[0], 1);
        }
        arrow.MoveTo(Goals[0], 1);
        yield return item.MoveTo(Goals[0], 1);
        yield return IsGoingBack ? 1.8f : 2.5f;
        arrow.Hide();
        inventoryTableObj!.Active = !IsGoingBack;
        inventoryRefrigeratorObj!.Active = IsGoingBack;
        foreach (var other in dragItems)
        {
            // What has been put down rightly couldn't be touched any longer.
            other.Get<DraggableItem>()!.isRightDropped = other == item;
            other.Get<Visual>()!.Touchable = true;
        }
        Drags.canDrag = true;
        NextSection();
    }

    void SeeFromOtherSide()
    {
        evening!.Hide();
        night!.Show();
        foreach (var (item, bitten) in dragItems.Zip(later)) item.Below<Picture>()!.Sprite = bitten;
        room!.Mirrored();
    }

    void NextSection()
    {
        sectionNo++;
        if (sectionNo == SectionCount) EndPart();
        else if (sectionNo == dragItems.Length) Run(Demonstrate());
        else PlayContent(sectionNo);
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var isRight = itemIdx == sectionNo % dragItems.Length;
        if (isRight)
        {
            Drags.posAfterRightDrop = Goals[itemIdx].WorldPosition;
            dragItems[itemIdx].ThrowStars();
            NextSection();
        }
        callback(isRight);
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        var item = Drags.draggedItem!;
        After(.1f, () => Wrong(wrongSign, item));
    }
}

public class C1_L10_V6 : ColouringPart
{
    protected override int[] Colours => [0, 4, 5, 1, 0, 3, 0, 2, 5, 2];
}

public class C1_L10_V7 : C1_L09_V7;

/// <summary>Each friend gets what he or she likes. A place's second child shows that it is filled.</summary>
public class C1_L10_V8 : DropQuiz
{
    /// <summary>The picture and the place for each question; the first question is only shown.</summary>
    protected virtual (int Item, int Slot)[] Answers => [(4, 5), (7, 2), (9, 9), (4, 5), (2, 4), (0, 6), (3, 3), (8, 8), (5, 7), (1, 1), (6, 0)];

    protected virtual Node Hand => cursorObj!;

    public override Steps StartTutorial()
    {
        yield return 1;
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return Run(Demonstrate(Hand));
        var filled = secondTutorialTrans![1];
        filled.Show();
        yield return 1;
        filled.Hide();
        firstTutorialTrans!.Show();
        Hand.Hide();
        Run(EndTutorial());
    }

    protected override bool IsRight(int itemIdx, int slotIdx) => Answers[questionNum] == (itemIdx, slotIdx);

    protected override void Fill(int itemIdx, int slotIdx)
    {
        slotsList[slotIdx][1].Show();
        slotsList[slotIdx].ThrowStars();
    }
}
