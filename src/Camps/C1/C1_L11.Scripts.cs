namespace Kestova.Camps;

/// <summary>A story; some of its pictures change while the child looks at them. Their first two children are what is seen before and after.</summary>
public class C1_L11_V1 : IntroPart
{
    public Node[] itemsList = [];

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    protected override void BeginSection()
    {
        base.BeginSection();
        if (sectionNo is 3 or 4 or 6) Run(ChangeState(sectionNo == 3 ? .2f : 2.5f));
    }

    Steps ChangeState(float hold)
    {
        var (mine, picture) = (sectionNo, Section!);
        picture[0].Show();
        picture[1].Hide();
        yield return hold;
        if (mine != sectionNo) yield break;
        picture[0].Hide();
        picture[1].Show();
    }
}

/// <summary>Nine habits are called good or bad; about nine more the child says it. The second child of each is its verdict, or what came of it.</summary>
public class C1_L11_V2 : IntroPart
{
    internal const int Shown = 9;

    internal static readonly bool[] isGood = [true, true, false, true, true, true, false, false, false, true, false, true, false, false, false, true, true, true];

    public Node[] itemsList = [];
    public Node? goodBadPanel, wrongSign;
    public Clip? clipGood, clipBad;

    bool _canClick;

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    protected override void Told()
    {
        if (sectionNo >= Shown) return;
        Section![1].Show();
        Judge();
        Buttons(true);
    }

    void Judge()
    {
        var good = isGood[sectionNo];
        Narrate(good ? "GOOD!" : "BAD!", good ? clipGood : clipBad);
    }

    protected override void BeginSection()
    {
        var asks = sectionNo >= Shown;
        Section![0].Show();
        Section[1].Hide();
        goodBadPanel!.Active = asks;
        foreach (var button in goodBadPanel.Children) button[0].Hide();
        _canClick = asks;
        base.BeginSection();
    }

    public void ClickGoodBadBtn(int btnIdx)
    {
        if (!_canClick) return;
        var button = goodBadPanel![btnIdx];
        if (isGood[sectionNo] != (btnIdx == 0))
        {
            Wrong(wrongSign, button);
            return;
        }
        _canClick = false;
        button[0].Show();
        Section![0].Hide();
        Section[1].Show();
        Judge();
        After(2.2f, Next);
    }
}

/// <summary>Four pictures are uncovered one by one; then the child finds the one that is named. A picture's first child is its cover.</summary>
public class C1_L11_V3 : IntroPart
{
    public Node[] itemsList = [];

    /// <summary>What is seen when the cover has gone.</summary>
    public Node[] skies = [];

    // Where each of the four is, question by question.
    static readonly int[][] turns = [[0, 1, 2, 3], [3, 2, 0, 1], [1, 0, 3, 2], [2, 3, 0, 1], [3, 2, 1, 0], [1, 0, 3, 2], [3, 1, 2, 0], [0, 2, 3, 1]];

    Vector2[]? places;

    public Node? wrongSign;

    bool _canClick;

    bool IsAsking => sectionNo >= itemsList.Length;

    public override Steps Init()
    {
        yield return 2;
        BeginSection();
    }

    protected override void Told()
    {
        if (!IsAsking) Buttons(true);
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        if (IsAsking) ChangePlaces();
        for (var i = 0; i < itemsList.Length; i++) itemsList[i][0].Active = i != sectionNo;
        _canClick = IsAsking;
        PlayContent(sectionNo);
        isStart = true;
    }

    public void ClickItem(int itemIdx)
    {
        if (!_canClick) return;
        if (itemIdx != sectionNo % itemsList.Length)
        {
            Wrong(wrongSign, itemsList[itemIdx]);
            return;
        }
        _canClick = false;
        itemsList[itemIdx][0].Hide();
        itemsList[itemIdx].ThrowStars();
        After(.5f, Next);
    }

    // Whoever remembers where each was has to listen again.
    void ChangePlaces()
    {
        places ??= [.. itemsList.Select(item => item.Position)];
        foreach (var (i, place) in turns[sectionNo - itemsList.Length].Index()) itemsList[i].Position = skies[i].Position = places[place];
    }
}

/// <summary>A day in pictures, in two halves. Of each moment nothing is seen before it comes.</summary>
public class C1_L11_V4 : IntroPart
{
    const int InFirstHalf = 8;

    public Node[] itemsList = [];

    protected override void EndSection() => Turn(false);

    protected override void BeginSection()
    {
        itemsList[0].Parent!.Active = sectionNo < InFirstHalf;
        itemsList[InFirstHalf].Parent!.Active = sectionNo >= InFirstHalf;
        Turn(true);
        PlayContent(sectionNo);
        isStart = true;
    }

    void Turn(bool shown)
    {
        foreach (var piece in itemsList[sectionNo].Children) piece.Active = shown;
    }
}

/// <summary>Eight questions, and three greetings to answer with.</summary>
public class C1_L11_V5 : IntroPart
{
    static readonly int[] right = [1, 2, 1, 2, 0, 2, 0, 1];

    // By so many places the greetings have moved on.
    static readonly int[] turns = [0, 1, 2, 2, 2, 0, 1, 2];

    public Node[] itemsList = [], buttonList = [];

    /// <summary>Where the greetings hang.</summary>
    public Vector2[] places = [];

    public Node? wrongSign;

    bool _canClick;

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void OnFrame() { }

    protected override void BeginSection()
    {
        foreach (var (i, button) in buttonList.Index())
        {
            button[0].Hide();
            button.Position = places[(i + turns[sectionNo]) % places.Length];
        }
        _canClick = true;
        base.BeginSection();
    }

    public void ClickItem(int btnIdx)
    {
        if (!_canClick) return;
        if (btnIdx != right[sectionNo])
        {
            Wrong(wrongSign, buttonList[btnIdx]);
            return;
        }
        _canClick = false;
        buttonList[btnIdx][0].Show();
        After(.75f, Next);
    }
}

/// <summary>The good-morning song.</summary>
public class C1_L11_V6 : SpokenSong
{
    protected override (string, float)[] Lines =>
    [
        ("Good morning,", 1.5f), ("good morning,", 1.5f), ("and how do you do?", 3), ("Good morning,", 1.417f), ("good morning.", 1.333f), ("I'm fine.", 1.042f), ("How are you?", 2.292f),
        ("Good morning,", 1.333f), ("good morning,", 1.417f), ("and how do you do?", 3.208f), ("Good morning,", 1.458f), ("good morning.", 1.625f), ("I'm fine.", 1.167f), ("How are you?", 0),
    ];

    protected override (int, float)[] Pictures => [(0, 3), (1, 3), (2, 2.75f), (3, 1.042f), (4, 2.292f), (2, 1.333f), (3, 1.417f), (4, 3.208f), (0, 4.25f), (1, 0)];

    public override Steps Init()
    {
        yield return .1f;
        Sing();
    }
}

/// <summary>Twelve pictures belong to four times of the day, three to each; they come four at a time. The first child of a place is its picture.</summary>
public class C1_L11_V7 : IntroPart
{
    const int InGroup = 3;

    static readonly string[] times = ["In the morning.", "In the afternoon.", "In the evening.", "At night."];

    /// <summary>Where the pictures lie, one for each place.</summary>
    public Node[] homes = [];

    public Node[] slotList = [], timeList = [];
    public Clip?[] clipTimeList = [];
    public Node? arrowTrans, firstTutorialTrans, secondTutorialTrans, wrongSign;

    int _rightCount;

    DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    protected override void OnStart()
    {
        Drags.canDrag = false;
        base.OnStart();
    }

    protected override void OnFrame() { }

    public override Steps Init()
    {
        yield return 1.5f;
        var (arrow, picture) = (arrowTrans!, firstTutorialTrans!);
        var home = picture.LocalPosition;
        PlayContent(0);
        yield return arrow.MoveTo(picture, .2f);
        (picture.Raised, arrow.Raised) = (true, true);
        arrow.MoveTo(secondTutorialTrans!, 1.7f);
        yield return picture.MoveTo(secondTutorialTrans!, 1.7f);
        picture.Hide();
        (picture.Raised, picture.LocalPosition) = (false, home);
        slotList[0][0].Show();
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        SayTime(0);
        yield return 2.3f;
        arrow.Hide();
        slotList[0][0].Hide();
        picture.Show();
        Player.ShowDescText("");
        Drags.canDrag = true;
    }

    void SayTime(int group) => Narrate(times[group], clipTimeList[group]);

    // Each picture is a question of its own.
    public override void BeginDrag(int itemIdx)
    {
        Player.Asking.GoOn();
        PlayContent(itemIdx);
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var group = slotIdx / InGroup;
        if (itemIdx / InGroup != group)
        {
            callback(false);
            Wrong(wrongSign, timeList[group]);
            return;
        }
        slotList[itemIdx][0].Show();
        slotList[itemIdx].ThrowStars();
        SayTime(group);
        Drags.draggedItem!.Hide();
        callback(true);
        if (++_rightCount < contentList.Length)
        {
            if (_rightCount % times.Length == 0)
                foreach (var (i, home) in homes.Index()) home.Active = i % InGroup == _rightCount / times.Length;
            return;
        }
        Drags.canDrag = false;
        EndPart();
    }
}

/// <summary>When, and what do we do then? Three times of the day above; below them stand three of eight habits at a time.</summary>
public class C1_L11_V8 : TwoStepQuiz
{
    protected override Node[] Firsts => topItemsList;
    protected override Node[] Seconds => bottomItemsList;
    protected override (int, int)[] Answers => [(1, 3), (0, 5), (2, 1), (0, 2), (0, 6), (0, 1), (1, 4), (2, 0), (0, 7), (0, 0), (1, 3)];
    protected override (float, float, float, float) Pace => (0, .75f, .5f, .5f);
    protected override (float, float) Row => (410, -150);

    // For each habit two others.
    static readonly int[][] beside = [[4, 2], [5, 7], [4, 6], [2, 7], [6, 1], [7, 0], [4, 2], [5, 1]];

    protected override IEnumerable<int> Beside(int question) => beside[Answers[question].Item2];

    public void ClickTopItem(int itemIdx) => TapFirst(itemIdx);
    public void ClickBottomItem(int itemIdx) => TapSecond(itemIdx);
}

/// <summary>What shows fills the middle of the stage, and all others are away meanwhile.</summary>
public sealed class AloneInTheRoom : Component
{
    public Node[] Others = [];

    protected override void OnShown()
    {
        Node.WorldPosition = Node.Above<Part>()!.Node.WorldPosition;
        foreach (var other in Others) other.Opacity = 0;
    }

    protected override void OnHidden()
    {
        foreach (var other in Others) other.Opacity = 1;
    }
}
