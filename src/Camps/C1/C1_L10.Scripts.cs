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

    /// <summary>Covers the fridge while a word is told: a picture for each.</summary>
    public Node? tastes;

    int touches;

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
        tastes!.Children.ShowOnly(word);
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
        var touch = ++touches;
        Soon(2.5f, () => { if (touch == touches) tastes!.Children.ShowOnly(-1); });
    }
}

/// <summary>Each picture moves to its place; then the child puts them there, in another order.</summary>
public class C1_L10_V3 : IntroPart
{
    public Node[] dragTransList = [], targetTransList = [];
    public int[] draggableItemIdxList = [];

    /// <summary>Where the pictures stand at first.</summary>
    [NotStored] public Vector2[] dragInitialPosList = [];

    /// <summary>Who is at the table: a page for each dish that is told, and one for each that is asked for, with a last one for the end.</summary>
    public Node[] told = [], asked = [];

    /// <summary>The hand, and the place for drops.</summary>
    public Node? arrowTrans, inventoryObj, wrongSign;

    int _dragNo;

    public override int Present => sectionNo + _dragNo;

    // The table stands on the right, and on the next page on the left.
    int Side => SideOf(Present);

    public static int SideOf(int page) => page % 2 == 0 ? 1 : -1;

    void Turn(Node place) => place.Position = new(MathF.Abs(place.Position.X) * Side, place.Position.Y);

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
        ShowPage(told[sectionNo]);
        Offer(sectionNo, (sectionNo + 1) % 7, (sectionNo + 2) % 7);
        Turn(targetTransList[sectionNo]);
        var dish = dragTransList[sectionNo];
        dish.MoveTo(targetTransList[sectionNo], 1).Then(() =>
        {
            dish.Hide();
            Buttons(true);
        });
    }

    void ShowPage(Node page)
    {
        foreach (var other in told.Concat(asked)) other.Active = other == page;
    }

    // Only these lie in the boat. What was brought last is eaten and can't be seen on its plate.
    void Offer(params int[] dishes)
    {
        var last = _dragNo > 1 ? draggableItemIdxList[_dragNo - 1] : -1;
        foreach (var (i, dish) in dragTransList.Index())
        {
            dish.Active = i == last || dishes.Contains(i);
            dish.Opacity = i == last ? 0 : 1;
            if (i == last || !dish.Active) continue;
            dish.LocalPosition = dragInitialPosList[Array.IndexOf(dishes, i)] * new Vector2(Side, 1);
            dish.Get<DraggableItem>()!.isRightDropped = false;
            dish.Get<Visual>()!.Touchable = true;
        }
    }

    // Fox's chicken comes with every boat, and it is always somebody else's turn.
    void Offer()
    {
        ShowPage(asked[_dragNo]);
        Turn(inventoryObj!);
        if (_dragNo < draggableItemIdxList.Length) Turn(targetTransList[draggableItemIdxList[_dragNo]]);
        int[][] boats = [[4, 3, 5], [3, 0, 6], [6, 3, 1], [5, 3, 2], [3, 5, 4], [1, 0, 3], [0, 3, 4]];
        Offer(boats.ElementAtOrDefault(_dragNo) ?? []);
    }

    protected override void EndSection() { }

    public override void Next()
    {
        Buttons(false);
        if (++sectionNo < SectionCount) BeginSection();
        else Run(Demonstrate());
    }

    public override void Previous()
    {
        base.Previous();
    }

    Steps Demonstrate()
    {
        Offer();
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
        Offer();
        // Its line is heard to the end, unless the child is quicker.
        yield return Math.Max(0, rest);
        if (_dragNo == 1) PlayContent(draggableItemIdxList[1]);
    }

    void NextDrag()
    {
        _dragNo++;
        Offer();
        if (_dragNo < draggableItemIdxList.Length) PlayContent(draggableItemIdxList[_dragNo]);
        else EndPart();
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var isRight = _dragNo < draggableItemIdxList.Length && itemIdx == draggableItemIdxList[_dragNo];
        if (isRight)
        {
            Drags.posAfterRightDrop = targetTransList[itemIdx].WorldPosition;
            dragTransList[itemIdx].ThrowStars();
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

/// <summary>Ten things come out of the fridge and become a tower, which falls over. Then they go back.</summary>
public class C1_L10_V5 : IntroPart
{
    public Node[] dragItems = [], refrigeratorSlots = [], tableSlots = [];

    /// <summary>What all pictures lie in, the hand, and the places for drops over the table and the fridge.</summary>
    public Node? dragItemsParent, arrowTrans, inventoryTableObj, inventoryRefrigeratorObj, wrongSign;

    /// <summary>The kitchen with the tower, and after its fall.</summary>
    public Node? before, after;

    /// <summary>Its foot. The places on the table lie in it.</summary>
    public Node? tower;

    /// <summary>Where the things lie then, and their places in the fridge.</summary>
    public Vector2[] fallen = [], backHome = [];

    DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    bool IsGoingBack => sectionNo >= dragItems.Length;

    Node[] Goals => IsGoingBack ? refrigeratorSlots : tableSlots;

    // What is asked for is somewhere else each time, in no order.
    static readonly int[] turns = [0, 0, 2, 0, 1, 1, 2, 1, 2, 0, 0];

    /// <summary>Three things are there to choose from: the first of them is asked for, and some of the others come long before their turn.</summary>
    public static int Offered(int asked, int n) => asked + n + (asked + n < 7 && (n == 1 && asked % 2 == 0 || n == 2 && asked % 3 == 1) ? 3 : 0);

    /// <summary>On which of three shelves a thing lies, or which of three friends has it, while that one is asked for.</summary>
    public static int Place(int asked, int thing) => (thing + turns[asked]) % 3;

    /// <summary>Where that friend stands.</summary>
    public static float Stands(int asked, int who) => -700 + Place(asked, who) * 410;

    protected override void OnStart()
    {
        Drags.canDrag = false;
        base.OnStart();
        Offer();
    }

    protected override void OnFrame() { }

    public override Steps Init()
    {
        yield return 1.5f;
        foreach (var item in dragItems) item.MoveUnder(dragItemsParent!, keepPlace: true);
        Run(Demonstrate());
    }

    // All that are where they belong are seen, too, smaller.
    void Offer()
    {
        var asked = sectionNo == SectionCount ? dragItems.Length : sectionNo % dragItems.Length;
        foreach (var (i, item) in dragItems.Index())
        {
            item.Active = i < asked || Enumerable.Range(0, 3).Any(n => Offered(asked, n) == i);
            if (i >= asked && item.Active) item.LocalPosition = IsGoingBack ? new(Stands(asked, i), fallen[i].Y) : refrigeratorSlots[Place(asked, i)].LocalPosition;
            item.Scale = Vector2.One * (i < asked ? .54f : 1);
            item.Angle = 0;
        }
        if (!IsGoingBack) Stack(asked);
    }

    /// <summary>So near one stands to a tower of so many things: it must be seen whole.</summary>
    public static float Nearness(int standing) => 1.375f - standing * 3 / 64f;

    // With each thing it leans further.
    void Stack(int standing)
    {
        tower!.Scale = Vector2.One * Nearness(standing);
        foreach (var (i, place) in tableSlots.Index())
        {
            place.Position = new(standing * i * i * -3 / 16f, place.Position.Y);
            if (i >= standing) continue;
            dragItems[i].WorldPosition = place.WorldPosition;
            dragItems[i].Scale = tower.Scale * .62f;
            dragItems[i].Angle = place.Angle + standing * i * 3 / 16f;
        }
    }

    // The first thing is only shown.
    Steps Demonstrate()
    {
        var (item, arrow) = (dragItems[0], arrowTrans!);
        Drags.canDrag = false;
        PlayContent(sectionNo);
        if (IsGoingBack)
        {
            yield return .2f;
            foreach (var (i, thing) in dragItems.Index()) thing.MoveLocalTo(new Vector2(-700 + i * 211 % 1500, -380), .45f);
            yield return .5f;
            SeeWhatHappened();
            arrow.WorldPosition = item.WorldPosition;
            arrow.Show();
            yield return .8f;
        }
        else
        {
            arrow.Show();
            yield return 1;
            yield return arrow.MoveTo(refrigeratorSlots[0], 1);
        }
        arrow.MoveTo(Goals[0], 1);
        yield return item.MoveTo(Goals[0], 1);
        yield return IsGoingBack ? 1 : 2.5f;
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

    void SeeWhatHappened()
    {
        before!.Hide();
        after!.Show();
        foreach (var (i, item) in dragItems.Index())
        {
            item.LocalPosition = fallen[i];
            refrigeratorSlots[i].LocalPosition = backHome[i];
        }
        Offer();
    }

    void NextSection()
    {
        sectionNo++;
        if (sectionNo == dragItems.Length) Stack(sectionNo);
        else Offer();
        if (sectionNo == SectionCount) EndPart();
        else if (sectionNo == dragItems.Length) Run(Demonstrate());
        else PlayContent(sectionNo);
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var isRight = itemIdx == sectionNo % dragItems.Length;
        if (isRight)
        {
            var goal = Goals[itemIdx];
            dragItems[itemIdx].ThrowStars();
            NextSection();
            Drags.posAfterRightDrop = goal.WorldPosition;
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

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (questionNum >= problems.Length) return;
        // What has been used, and who has got something, look like all the others again.
        foreach (var item in itemsList)
        {
            item.Position = Vector2.Zero;
            item.Show();
        }
        foreach (var place in slotsList) place[1].Hide();
    }

    protected override bool IsRight(int itemIdx, int slotIdx) => Answers[questionNum] == (itemIdx, slotIdx);

    protected override void Fill(int itemIdx, int slotIdx)
    {
        slotsList[slotIdx][1].Show();
        slotsList[slotIdx].ThrowStars();
    }
}
