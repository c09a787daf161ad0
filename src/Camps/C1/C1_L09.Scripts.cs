namespace Kestova.Camps;

/// <summary>Fox uses at once whatever is touched, for whatever he wants to do.</summary>
public class C1_L09_V2 : CardQuizPart
{
    static readonly Dictionary<string, (Pose Does, Sprite? Holds)> uses = new()
    {
        ["toothbrush"] = (Pose.BrushTeeth, null),
        ["comb"] = (Pose.Comb, null),
        ["soap"] = (Pose.Drink, "🧼"),
        ["cup"] = (Pose.Drink, "coffee-mug #4FA3FF"),
        ["fork"] = (Pose.Eat, "🍜"),
    };

    Actor Friend => Node.Below<Actor>()!;

    void Use(Node tool) => (Friend.Pose, Friend.Holds) = uses[tool.Get<CardIdentifier>()!._identifier];

    public override Steps ClickedRight(Node t)
    {
        Use(t);
        return base.ClickedRight(t);
    }

    public override Steps ClickWrong(Node t)
    {
        Use(t);
        return base.ClickWrong(t);
    }

    public override void NextQuestion()
    {
        (Friend.Pose, Friend.Holds) = (Pose.Shrug, null);
        base.NextQuestion();
    }
}

/// <summary>A cover, and then a story.</summary>
public class C1_L09_V1 : IntroPart
{
    /// <summary>The cover, and a picture for each section.</summary>
    public Node[] itemsList = [];

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo + 1);

    public override Steps Init()
    {
        yield return 1.5f;
        itemsList[0].Hide();
        BeginSection();
    }
}

/// <summary>Many lines over four pictures, each of which looks different every time.</summary>
public class C1_L09_V3 : IntroPart
{
    static readonly int[] pictures = [3, 1, 2, 3, 1, 3, 1, 2, 3, 0, 2, 1, 3];

    public Node[] itemsList = [];

    protected override void BeginSection()
    {
        foreach (var (i, picture) in itemsList.Index()) picture.Children.ShowOnly(pictures.Take(sectionNo).Count(p => p == i));
        base.BeginSection();
    }

    protected override Node? Section => itemsList[pictures[Math.Min(sectionNo, pictures.Length - 1)]];
}

/// <summary>An arrow points at the first thing; then the child touches whatever is named. A thing's first child is its mark.</summary>
public class C1_L09_V4 : IntroPart
{
    public Node[] itemsList = [];
    public Node? arrowTrans, wrongSign;

    /// <summary>Where three things are at a time; without it all are there from the beginning.</summary>
    public Vector2[] threeAt = [];

    // At which of them the right one is, section by section.
    static readonly int[] turns = [0, 2, 1, 1, 0, 2];

    Vector2 arrowPos;

    /// <summary>The arrow's rest and way, and the pause after a right answer.</summary>
    protected virtual (float Before, float Way, float Pause) Pace => (0, .6f, .5f);

    protected override void OnStart()
    {
        arrowPos = arrowTrans!.LocalPosition;
        base.OnStart();
    }

    // The buttons come when the arrow has arrived, and not again.
    protected override void OnFrame() { }

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    Steps StartTutorial()
    {
        arrowTrans!.Hide();
        arrowTrans.LocalPosition = arrowPos;
        if (Pace.Before > 0) yield return Pace.Before;
        arrowTrans.Show();
        yield return arrowTrans.MoveTo(itemsList[0], Pace.Way);
        itemsList[0][0].Show();
        Buttons(true);
    }

    protected override void BeginSection()
    {
        if (threeAt.Length > 0) ShowThree();
        PlayContent(sectionNo);
        isStart = sectionNo > 0;
        if (sectionNo == 0) Run(StartTutorial());
    }

    void ShowThree()
    {
        foreach (var item in itemsList) item.Hide();
        for (var i = 0; i < threeAt.Length; i++)
        {
            var item = itemsList[(sectionNo + i * 2) % itemsList.Length];
            item.Position = threeAt[(turns[sectionNo] + i) % threeAt.Length];
            item.Show();
        }
    }

    protected override void EndSection()
    {
        arrowTrans!.Hide();
        itemsList[sectionNo][0].Hide();
    }

    public override void Previous() => Refresh();

    public void ClickItem(int itemIdx)
    {
        if (!isStart) return;
        if (itemIdx != sectionNo)
        {
            Wrong(wrongSign, itemsList[itemIdx]);
            return;
        }
        isStart = false;
        itemsList[itemIdx][0].Show();
        After(Pace.Pause, Next);
    }
}

/// <summary>The same with more time.</summary>
public class C1_L09_V5 : C1_L09_V4
{
    protected override (float, float, float) Pace => (1, 1, .7f);
}

/// <summary>The song of the early morning.</summary>
public class C1_L09_V6 : SpokenSong
{
    /// <summary>The picture frame, which grows to its full size before the song begins.</summary>
    public Node? mainObj;

    protected override (string, float)[] Lines =>
    [
        ("", 2.917f),
        ("Here we go 'round the mulberry bush,", 2.583f), ("the mulberry bush,", 1.458f), ("the mulberry bush.", 1.5f), ("Here we go 'round the mulberry bush,", 2.708f), ("so early in the morning.", 3.042f),
        ("This is the way we wash our hands,", 3), ("wash our hands,", 2.542f), ("This is the way we wash our hands,", 3), ("so early in the morning.", 3.125f),
        ("This is the way we wash our face,", 2.833f), ("wash our face,", 1.417f), ("wash our face.", 1.125f), ("This is the way we wash our face,", 3), ("so early in the morning.", 3.25f),
        ("This is the way we brush our teeth,", 2.458f), ("brush our teeth,", 1.458f), ("brush our teeth.", 1.208f), ("This is the way we brush our teeth,", 2.792f), ("so early in the morning.", 3.208f),
        ("This is the way we comb our hair,", 2.917f), ("comb our hair,", 1.167f), ("comb our hair.", 1.542f), ("This is the way we comb our hair,", 2.75f), ("so early in the morning.", 3.125f),
        ("This is the way we put on our clothes,", 3), ("put on our clothes,", 1.375f), ("put on our clothes.", 1.375f), ("This is the way we put on our clothes,", 2.75f), ("so early in the morning.", 0),
    ];

    protected override (int, float)[] Pictures => [(0, 14.208f), (1, 11.667f), (2, 11.625f), (3, 11.125f), (4, 11.5f), (5, 0)];

    public override Steps Init()
    {
        yield return 1.5f;
        yield return mainObj!.ScaleTo(1, .3f);
        Sing();
    }
}

/// <summary>Cards against Zarir, after a moment to look at the table.</summary>
public class C1_L09_V7 : CardGetGame
{
    protected override void OnStart()
    {
        _canClickItem = false;
        After(1.5f, base.OnStart);
    }

    public void Cancel() => CancelGame();
}

/// <summary>What do you need, and who needs it? Five things lie on the shelves, and between them stand three who wait for help.</summary>
public class C1_L09_V8 : TwoStepQuiz
{
    protected override Node[] Firsts => bottomItemsList;
    protected override Node[] Seconds => topItemsList;
    protected override (int, int)[] Answers => [(2, 11), (1, 2), (4, 12), (2, 15), (0, 1), (2, 8), (1, 3), (3, 9), (3, 0), (4, 6), (2, 11)];
    protected override (float, float, float, float) Pace => (1, .5f, .5f, 1);
    protected override (float, float) Row => (455, 110);

    // Juice 0, teeth 1, hair 2, ball 4, car 5, cake 6, socks 7, face 8, milk 9, flower 10, feet 11, noodles 12, T-shirt 13, train 14, hands 15.
    static readonly int[][] beside = [[1, 12], [11, 7], [1, 6], [4, 8], [2, 13], [14, 15], [2, 1], [0, 10], [9, 6], [12, 0], [5, 8]];

    protected override IEnumerable<int> Beside(int question) => beside[question];

    public void ClickBottomItem(int itemIdx) => TapFirst(itemIdx);
    public void ClickTopItem(int itemIdx) => TapSecond(itemIdx);
}

/// <summary>The more cards of a <see cref="CardGetGame"/> are turned, the farther down this list it is played.</summary>
public sealed class PlaceByTurnedCards : Component
{
    protected override void OnFrame()
    {
        if (Node.Above<CardGetGame>() is { } game) Node.Children.ShowOnly(Math.Min(game.cardIdxList.Count(card => card < 0), Node.Children.Count - 1));
    }
}
