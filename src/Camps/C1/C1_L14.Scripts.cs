namespace Kestova.Camps;

/// <summary>A story in small films; the first picture slides in.</summary>
public class C1_L14_V1 : C1_L12_V1
{
    public bool isHorizontalMove = true;

    protected override Node? Section => Node.Child(sectionNo);
    protected override float Opening => 0;
    protected override float FrameTime => .2f;

    protected override void OnStart()
    {
        Node[0].ComeIn(isHorizontalMove ? Entrance.FromSide : Entrance.FromAbove, 1.2f);
        base.OnStart();
    }
}

/// <summary>A story; in one section the subtitle changes while the line is told.</summary>
public class C1_L14_V2 : IntroPart
{
    public bool isIntersection;
    public int intersectionIdx;
    public float intersectionDelay;
    public string intersectionContent = "";

    protected override void OnStart()
    {
        Node[0].ComeIn(Entrance.FromSide, 1);
        base.OnStart();
    }

    public override Steps Init()
    {
        yield return 1.5f;
        Node[0].Child(0).Wake();
        BeginSection();
    }

    protected override void BeginSection()
    {
        base.BeginSection();
        if (!isIntersection || sectionNo != intersectionIdx) return;
        After(intersectionDelay, () => { if (sectionNo == intersectionIdx) Player.ShowDescText(intersectionContent); });
    }
}

/// <summary>A board with a place for each section; the first child of the present one shows.</summary>
public class C1_L14_V3 : IntroPart
{
    protected override Node? Section => Node[0].Child(sectionNo)?.Child(0);

    protected override void OnStart()
    {
        Node[0].ComeIn(Entrance.FromSide, 1.2f);
        base.OnStart();
    }

    public override Steps Init()
    {
        yield return .3f;
        BeginSection();
    }
}

/// <summary>Eight things with two faces: each turns to its second one after its line, and in a second round back again. Only the present one is seen.</summary>
public class C1_L14_V4 : IntroPart
{
    const int Things = 8;

    protected override void OnStart()
    {
        Node[0].ComeIn(Entrance.FromSide, 1.2f);
        base.OnStart();
    }

    protected override void BeginSection()
    {
        Node[0].Children.ShowOnly(sectionNo % Things);
        base.BeginSection();
    }

    protected override void Told()
    {
        ShowFace(sectionNo, isTurned: true);
        Buttons(true);
    }

    // In the second round they begin with the face to which they turned in the first.
    void ShowFace(int section, bool isTurned)
    {
        if (section < SectionCount) Node[0][section % Things].Children.ShowOnly(isTurned == section < Things ? 1 : 0);
    }

    protected override void EndSection() { }

    public override void Previous()
    {
        ShowFace(sectionNo, isTurned: false);
        ShowFace(Math.Max(0, sectionNo - 1), isTurned: false);
        base.Previous();
    }

    public override void Refresh()
    {
        ShowFace(sectionNo, isTurned: false);
        base.Refresh();
    }
}

/// <summary>Cards against Zarir; a hand may turn the first one.</summary>
public class C1_L14_V5 : CardGetGame;

/// <summary>Things in a room that open, close, and give away what is in them. Each has up to three states, its children.</summary>
public class C1_L14_V6 : IntroPart
{
    // Some buttons have no thing.
    static readonly Dictionary<int, int> itemOf = new() { [0] = 0, [1] = 1, [2] = 2, [3] = 3, [5] = 4, [6] = 5, [7] = 7, [8] = 8, [10] = 6, [11] = 9 };

    /// <summary>The right button of each section, and the state that its thing gets.</summary>
    static readonly (int Button, int State)[] right =
    [
        (0, 1), (1, 1), (2, 1), (3, 1), (1, 2), (5, 1), (6, 1), (7, 1), (8, 1), (6, 2), (10, 1),
        (11, 1), (1, 1), (6, 1), (3, 0), (8, 0), (5, 0), (7, 0), (6, 0), (1, 0), (10, 0),
    ];

    public Node[] itemsList = [];
    public Node? wrongSign, places;

    /// <summary>In which of the places each line is told.</summary>
    public int[] placeOf = [];

    protected override void OnStart()
    {
        Node[0].ComeIn(Entrance.FromSide, 1.2f);
        base.OnStart();
    }

    protected override void OnFrame()
    {
        if (sectionNo < right.Length) Shared.Beckon(() => itemsList[itemOf[right[sectionNo].Button]]);
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        PlayContent(sectionNo);
        // What has just been opened is seen for a moment.
        var mine = sectionNo;
        After(1, () => { if (mine == sectionNo) places!.Children.ShowOnly(placeOf[mine]); });
    }

    public void ClickItem(int itemIdx)
    {
        if (sectionNo >= right.Length || !itemOf.TryGetValue(itemIdx, out var number)) return;
        var (item, (button, state)) = (itemsList[number], right[sectionNo]);
        if (itemIdx != button)
        {
            Wrong(wrongSign, item);
            return;
        }
        item.Children.ShowOnly(state);
        item.ThrowStars();
        Next();
    }
}

/// <summary>A story whose last picture turns into a surprise, the part's last child.</summary>
public class C1_L14_V7 : IntroPart
{
    public Animator? firstAnimator;

    Node Surprise => Node[SectionCount];

    protected override void OnStart()
    {
        Node[0].ComeIn(Entrance.FromSide, 1.2f);
        After(1.2f, () => { if (firstAnimator is not null) firstAnimator.Enabled = true; });
        base.OnStart();
    }

    protected override void BeginSection()
    {
        Surprise.Hide();
        base.BeginSection();
        if (sectionNo == SectionCount - 1) Run(LastIntermediateAni());
    }

    Steps LastIntermediateAni()
    {
        yield return 2.4f;
        if (sectionNo != SectionCount - 1) yield break;
        Section!.Hide();
        Surprise.Show();
    }
}

/// <summary>Thing k belongs to place k, which may show its "Number" until it shows its "right" mark.</summary>
public class C1_L14_V8 : DropQuiz
{
    public float nextQuestionDelay = 1, tutorialDelay;

    public override Steps StartTutorial()
    {
        yield return 1;
        Narrate(Current?._questionText, Current?._questionAudio);
        if (tutorialDelay > 0) yield return tutorialDelay;
        yield return Run(Demonstrate(cursorObj!));
        Mark(secondTutorialTrans!, true);
        yield return 1;
        Mark(secondTutorialTrans!, false);
        firstTutorialTrans!.Show();
        cursorObj!.Hide();
        Run(EndTutorial());
    }

    // Whoever has got his thing ducks down again.
    public override void NextQuestion()
    {
        foreach (var place in slotsList) Mark(place, false);
        base.NextQuestion();
    }

    static void Mark(Node place, bool isRight)
    {
        if (place.Child("Number") is { } number) number.Active = !isRight;
        place["right"].Active = isRight;
    }

    protected override bool IsRight(int itemIdx, int slotIdx) => itemIdx == slotIdx && itemIdx == questionNum - (isTutorial ? 1 : 0);

    protected override void Fill(int itemIdx, int slotIdx)
    {
        Mark(slotsList[slotIdx], true);
        slotsList[slotIdx].ThrowStars();
    }

    protected override void Answered()
    {
        if (partType == Type.quiz)
        {
            base.Answered();
            return;
        }
        Close();
        var mine = Round;
        After(nextQuestionDelay, () => { if (mine == Round) NextQuestion(); });
    }
}
