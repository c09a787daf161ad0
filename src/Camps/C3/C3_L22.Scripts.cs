namespace Kestova.Camps;

/// <summary>Thing after thing is told; then the child touches them as it likes and hears them again, until it presses next.</summary>
public class C3_L22_V2 : IntroPart
{
    public Node[] itemsList = [];

    [NotStored] public bool canClickItem;

    /// <summary>Which one shines, or -1.</summary>
    [NotStored] public int clickedItemIdx = -1;

    void Light(int item)
    {
        itemsList.ElementAtOrDefault(clickedItemIdx)?["right"].Hide();
        clickedItemIdx = item;
        itemsList.ElementAtOrDefault(item)?["right"].Show();
    }

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        canClickItem = false;
        Light(sectionNo);
        PlayContent(sectionNo);
        isStart = true;
    }

    public override void Next()
    {
        if (canClickItem || sectionNo < SectionCount - 1)
        {
            base.Next();
            return;
        }
        Buttons(false);
        sectionNo = SectionCount;
        canClickItem = true;
        Rest();
        After(.5f, () => Buttons(true));
    }

    public override void Refresh()
    {
        if (canClickItem) Rest();
        else base.Refresh();
    }

    void Rest()
    {
        Light(-1);
        Player.ControlDescPanel(false);
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClickItem) return;
        Light(itemIdx);
        PlayContent(itemIdx);
    }
}

/// <summary>Two things and seven places for them. A hand shows six drops, and then the child does it.</summary>
public class C3_L22_V3 : ToldQuiz
{
    static readonly (int Item, int Slot)[] shown = [(0, 0), (0, 1), (0, 2), (1, 3), (1, 4), (1, 5)];
    static readonly (int Item, int Slot)[] asked = [(1, 3), (0, 2), (1, 4), (0, 0), (1, 6), (0, 1), (1, 5)];

    /// <summary>The place of each question, told or asked.</summary>
    public static int[] Places => [.. shown.Concat(asked).Select(drop => drop.Slot)];

    public Node[] dragItems = [];

    /// <summary>Each looks "normal" or "right"; its "location" is where the hand goes.</summary>
    public Node[] slotItems = [];

    public Node? wrongSign;

    /// <summary>Where the hand comes from at first, and where it rests after each drop.</summary>
    [NotStored] public Vector2 vecArrowFirstPos;
    public Vector2 vecArrowLastPos;

    [NotStored] public bool isRightDropped;

    protected override int FirstAsked => shown.Length;

    protected override float Opening => 1;

    DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    protected override void OnStart()
    {
        Drags.canDrag = false;
        vecArrowFirstPos = cursorObj!.LocalPosition;
        base.OnStart();
    }

    static void Fill(Node slot, bool isFull) => (slot["normal"].Active, slot["right"].Active) = (!isFull, isFull);

    protected override void ShowQuestion()
    {
        if (questionNum == FirstAsked)
        {
            foreach (var slot in slotItems) Fill(slot, false);
            cursorObj!.Hide();
            Drags.canDrag = true;
        }
        if (!IsAsking) Begin(Demonstrate(dragItems[shown[questionNum].Item], slotItems[shown[questionNum].Slot]));
    }

    Steps Demonstrate(Node item, Node slot)
    {
        Fill(slot, false);
        cursorObj!.Show();
        yield return cursorObj.MoveTo(item, questionNum == 0 ? 1.5f : 1);
        var home = item.LocalPosition;
        (item.Raised, cursorObj.Raised) = (true, true);
        item.MoveTo(slot["location"], 1);
        yield return cursorObj.MoveTo(slot["location"], 1);
        Fill(slot, true);
        (item.LocalPosition, item.Raised) = (home, false);
        yield return cursorObj.MoveLocalTo(vecArrowLastPos, 1.5f);
    }

    public override void Refresh()
    {
        if (questionNum == 0) cursorObj!.LocalPosition = vecArrowFirstPos;
        base.Refresh();
    }

    // The two are needed again and again, and always go home.
    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (canClick && IsAsking && asked[questionNum - FirstAsked] == (itemIdx, slotIdx))
        {
            Fill(slotItems[slotIdx], true);
            Player.PlayRightClickClip();
            slotItems[slotIdx].ThrowStars();
            isRightDropped = true;
            After(.5f, () => isRightDropped = false);
            NextQuestion();
        }
        callback(false);
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        if (!isRightDropped) After(.1f, () => Miss(wrongSign, Drags.draggedItem!));
    }
}

/// <summary>
/// A mother asks for ten things, and her boy brings them to the table. Each takes three lines: she asks, he goes, she thanks. After that it begins again, and the child finds what he has to bring.
/// </summary>
public class C3_L22_V4 : IntroPart
{
    const int Lines = 3;

    // What he does with each thing.
    static readonly string[] states = ["Soup", "Cake", "Water", "Glass", "Plate", "Fork", "Napkin", "Chopstick", "Pie", "Ham"];

    public Node[] itemsList = [];

    /// <summary>The same things on the table.</summary>
    public Node[] itemsTableList = [];

    /// <summary>What she thinks of. The child has to know it without them.</summary>
    public Node[] thoughtsList = [];

    /// <summary>So many lines are only told, before the child does it all.</summary>
    public int intersectionNo;

    public Animator? zakAnimator, motherAnimator;
    public Node? wrongSign;

    [NotStored] public bool canClickItem, isQuizPart;

    int Item => sectionNo / Lines;

    protected override Node? Section => null;

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void Told()
    {
        if (!isQuizPart) Player.ControlNextPanel(false, true, true);
    }

    protected override void BeginSection()
    {
        PlayContent(sectionNo);
        isStart = true;
        Begin(sectionNo % Lines == 1 ? Go() : Talk(sectionNo % Lines == 0));
    }

    Steps Talk(bool asks)
    {
        motherAnimator!.Play(asks ? "MotherLong" : "MotherShort");
        if (!isQuizPart)
        {
            if (asks) Prepare(true);
            yield break;
        }
        yield return clipList[sectionNo];
        GoOn();
    }

    void Prepare(bool isMarked)
    {
        itemsList[Item].Show();
        itemsTableList[Item].Hide();
        itemsList[Item]["right"].Active = isMarked;
    }

    Steps Go()
    {
        if (!isQuizPart) Prepare(true);
        zakAnimator!.Play("ZakGo");
        yield return 2;
        if (isQuizPart) canClickItem = true;
        else yield return Run(Bring());
    }

    Steps Bring()
    {
        var item = Item;
        itemsList[item].Hide();
        if (item < states.Length) zakAnimator!.Play(isQuizPart ? $"{states[item]} for a guest" : states[item]);
        yield return 2;
        itemsTableList[item].Show();
    }

    Steps BringAndGoOn()
    {
        yield return Run(Bring());
        GoOn();
    }

    void GoOn()
    {
        Buttons(false);
        sectionNo++;
        if (isQuizPart && sectionNo >= SectionCount)
        {
            EndPart();
            return;
        }
        if (!isQuizPart && sectionNo >= intersectionNo)
        {
            isQuizPart = true;
            sectionNo = 0;
            foreach (var item in itemsList)
            {
                item["right"].Hide();
                item.Show();
            }
            foreach (var copy in itemsTableList) copy.Hide();
            foreach (var thought in thoughtsList) thought.Below<Picture>()!.Sprite = "❓";
        }
        BeginSection();
    }

    public override void Leaf(int by)
    {
        if (isQuizPart) PlayContent(sectionNo);
        else if (by > 0) GoOn();
        else base.Leaf(by);
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClickItem) return;
        if (itemIdx == Item)
        {
            canClickItem = false;
            itemsList[itemIdx].ThrowStars();
            Player.PlayRightClickClip();
            Begin(BringAndGoOn());
        }
        else Wrong(wrongSign, itemsList[itemIdx]);
    }
}

/// <summary>Picture i belongs to place i, which may have a child "Number" until then. Before the quiz a hand carries the first picture.</summary>
public class C3_L22_V8 : DropQuiz
{
    /// <summary>Before the next question, where nothing is counted.</summary>
    public float nextQuestionDelay = 1;

    /// <summary>Before the hand begins to move.</summary>
    public float tutorialDelay;

    [NotStored] public Vector2 tutorialImgPos;

    // The question that is only shown has no picture of its own.
    int Shown => isTutorial ? 1 : 0;

    protected override int? FirstDrawn => Shown;

    protected override void OnCreated()
    {
        // Side by side on a telephone, in two rows where there is more height.
        foreach (var grid in Node.AllBelow<Grid>()) grid.Columns = Math.Max(1, IsTablet ? (grid.Node.Children.Count + 1) / 2 : grid.Node.Children.Count);
        base.OnCreated();
    }

    public override Steps StartTutorial()
    {
        tutorialImgPos = firstTutorialTrans!.LocalPosition;
        yield return 1;
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return tutorialDelay;
        yield return Run(Demonstrate(cursorObj!));
        Fill(secondTutorialTrans!, true);
        yield return 1;
        Fill(secondTutorialTrans!, false);
        firstTutorialTrans.Show();
        cursorObj!.Hide();
        Run(EndTutorial());
    }

    protected override bool IsAnswer(Node choice) => Array.IndexOf(itemsList, choice) == Math.Max(0, questionNum - Shown);

    protected override bool IsRight(int itemIdx, int slotIdx) => itemIdx == slotIdx && itemIdx == questionNum - Shown;

    protected override void Fill(int itemIdx, int slotIdx) => Fill(slotsList[slotIdx], true);

    static void Fill(Node slot, bool isFull)
    {
        if (slot.Child("Number") is { } number) number.Active = !isFull;
        slot["right"].Active = isFull;
    }

    protected override void Answered()
    {
        if (partType == Type.quiz)
        {
            base.Answered();
            return;
        }
        Pass();
        Close();
        After(nextQuestionDelay, NextQuestion);
    }
}
