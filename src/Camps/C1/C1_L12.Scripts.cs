namespace Kestova.Camps;

/// <summary>When a section has been told, its pictures follow each other as a small film; the last one stays.</summary>
public class C1_L12_V1 : IntroPart
{
    public Node[] itemsList = [];

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void BeginSection()
    {
        Section!.Children.ShowOnly(0);
        base.BeginSection();
    }

    protected override void Told() => Run(Film());

    /// <summary>How long the first picture stays, and each of the others.</summary>
    protected virtual float Opening => .2f;
    protected virtual float FrameTime => Section!.Children.Count > 3 ? .15f : .3f;

    Steps Film()
    {
        var pictures = Section!.Children;
        if (Opening > 0) yield return Opening;
        for (var i = 1; i < pictures.Count; i++)
        {
            pictures.ShowOnly(i);
            yield return FrameTime;
        }
        Buttons(true);
    }
}

/// <summary>Find who is named: first one of the five, in the end two. Meanwhile they play six games. An animal's first child shows how it hides in each of them, its second one is its mark.</summary>
public class C1_L12_V2 : IntroPart
{
    static readonly string[][] right =
    [
        ["1"], ["0"], ["3"], ["4"], ["2"], ["4"], ["1"], ["2"], ["3"], ["0"],
        ["1", "3"], ["0", "4"], ["1", "2"], ["2", "3"], ["0", "2"], ["3", "4"], ["2", "4"], ["0", "1"],
    ];

    public Node[] itemsList = [];

    /// <summary>What stands behind and before them in each game.</summary>
    public Node[] behind = [], before = [];

    /// <summary>Where the five are, and how large: first all those of the first game.</summary>
    public Vector3[] seats = [];

    public Node? wrongSign;

    Pieces answer = new([]);

    int Game => sectionNo < 10 ? sectionNo / 5 : sectionNo / 2 - 3;

    // After five animals there is a rest.
    bool EndsGroup => sectionNo is 4 or 9;

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void OnFrame() { }

    protected override void EndSection() => HideMarks();

    /// <summary>Everybody goes to their places of the present game.</summary>
    public void SetUp()
    {
        behind.ShowOnly(Game);
        before.ShowOnly(Game);
        foreach (var (i, item) in itemsList.Index())
        {
            var seat = seats[Game * itemsList.Length + i];
            (item.Position, item.Zoom) = (new(seat.X, seat.Y), seat.Z / 400);
            item[0].Children.ShowOnly(Game);
            item["laughs"]["ways"].Children.ShowOnly(Game);
        }
    }

    protected override void BeginSection()
    {
        SetUp();
        answer = new(right[sectionNo]);
        PlayContent(sectionNo);
        isStart = true;
    }

    void HideMarks()
    {
        foreach (var item in itemsList) item[1].Hide();
    }

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        if (EndsGroup) sectionNo -= 4;
        foreach (var item in itemsList) item["laughs"].Hide();
        base.Refresh();
    }

    public void ClickItem(int itemIdx)
    {
        if (!isStart) return;
        var judged = answer.Judge($"{itemIdx}");
        if (judged == Judged.Wrong)
        {
            Player.ShowDescText("Uh-Oh!");
            Wrong(wrongSign, itemsList[itemIdx]);
            var mine = sectionNo;
            After(1, () => { if (mine == sectionNo && isStart) PlayContent(sectionNo); });
            return;
        }
        itemsList[itemIdx][1].Show();
        itemsList[itemIdx].ThrowStars();
        itemsList[itemIdx]["laughs"].Show();
        if (judged != Judged.Complete) return;
        isStart = false;
        // The next question doesn't cut it short.
        var found = itemsList.Where((_, i) => right[sectionNo].Contains($"{i}")).Select(item => item["laughs"]).ToArray();
        After(1.8f, () => { foreach (var animal in found) animal.Hide(); });
        After(.5f, EndsGroup ? EndGroup : Next);
    }

    void EndGroup()
    {
        Player.ShowDescText("");
        HideMarks();
        Buttons(true);
    }
}

/// <summary>Before the pairs are asked for, a hand shows how it is done. Card 1 has a third child for that.</summary>
public class C1_L12_V3 : MemoryPart
{
    public Node? arrowObj;

    protected override (int, int)[] Pairs => [(0, 1), (2, 7), (5, 11), (3, 9), (6, 8), (4, 10)];

    public override Steps Init()
    {
        yield return 1.5f;
        Turn(true);
        yield return 5;
        Turn(false);
        // Two cards with the same face: the one below the hand only pretends.
        arrowObj!.Show();
        yield return arrowObj.MoveTo(itemsTrans[1], .5f);
        itemsTrans[1][2].Show();
        yield return arrowObj.MoveTo(itemsTrans[8], .5f);
        itemsTrans[8].ShowSide(true);
        yield return .5f;
        arrowObj.Hide();
        itemsTrans[1][2].Hide();
        Turn(false);
        BeginSection();
    }
}

/// <summary>After a splash the picture pops in, and its name comes as a caption.</summary>
public class C1_L12_V4 : IntroPart
{
    static readonly string[] captions = ["Black cat.", "White dog.", "Pink pig.", "Gray horse.", "Brown cow."];

    public Node[] itemsList = [];

    Routine? popping;

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void BeginSection()
    {
        popping?.Stop();
        popping = Run(PopIn(Section!));
        base.BeginSection();
    }

    Steps PopIn(Node page)
    {
        var (picture, splash) = (page["animal"], page["splash"]);
        picture.Hide();
        picture.Zoom = 3;
        splash.Show();
        yield return 1;
        splash.Hide();
        picture.Show();
        if (sectionNo < captions.Length) Player.ShowDescText(captions[sectionNo]);
        yield return picture.ScaleTo(1, .1f);
    }
}

/// <summary>The rain has washed their colours off. Whoever has got them back runs off with them.</summary>
public class C1_L12_V5 : ColouringPart
{
    protected override int[] Colours => [4, 2, 0, 3, 1];
    protected override string[] Paints => ["pink", "brown", "white", "grey", "black", "green"];

    protected override void Finish() => After(1.3f, base.Finish);

    protected override void Reveal(Node item)
    {
        base.Reveal(item);
        item["runs"].Show();
        if (item != itemsTrans[^1]) After(1.3f, item["runs"].Hide);
    }
}

/// <summary>Ten questions, yes or no, each on a page where its answer makes something happen. A button's second child is its mark.</summary>
public class C1_L12_V6 : IntroPart
{
    const int Yes = 0, No = 1;

    static readonly int[] right = [No, Yes, No, Yes, Yes, Yes, No, No, Yes, Yes];

    public Node[] itemsList = [], pages = [];
    public Node? wrongSign;
    public Clip? clipYes, clipNo;

    protected override void OnFrame() { }

    public void ClickYesNoBtn(int btnIdx)
    {
        if (!isStart) return;
        if (btnIdx != right[sectionNo])
        {
            Wrong(wrongSign, itemsList[btnIdx]);
            return;
        }
        isStart = false;
        itemsList[btnIdx][1].Show();
        pages[sectionNo]["answered"].Show();
        Narrate(btnIdx == Yes ? "YES." : "NO.", btnIdx == Yes ? clipYes : clipNo);
        After(1.5f, Next);
    }

    protected override void EndSection()
    {
        foreach (var button in itemsList) button[1].Hide();
        pages[sectionNo]["answered"].Hide();
    }

    protected override void BeginSection()
    {
        pages.ShowOnly(sectionNo);
        PlayContent(sectionNo);
        isStart = true;
    }
}

/// <summary>Twelve things on four shores, four at a time. What is found goes aboard, and the boat rocks and sinks a little; in the end it is seen from near, out at sea. A thing's first child is its mark.</summary>
public class C1_L12_V7 : IntroPart
{
    static readonly int[] right = [8, 5, 6, 11, 10, 4, 7, 9, 2, 1, 0, 3];

    // So many are there at a time: for each section, where the one stands that is asked for, and where the next ones. The whale has room at the sides.
    const int AtOnce = 4;

    static readonly string[] places = ["1032", "3201", "2103", "0312", "0231", "2103", "1320", "3012", "1203", "0132", "3210", "2301"];
    static readonly float[] from = [230, -230, 700, -690];

    public Node[] itemsList = [];

    /// <summary>The same, where each sits when it was found.</summary>
    public Node[] aboard = [];

    /// <summary>One for three things each, and the open sea.</summary>
    public Node[] shores = [];

    public Node? boat, strand, sea;

    public Node? wrongSign;

    protected override void OnFrame() { }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        shores.ShowOnly(sectionNo / 3);
        // Whoever stays on land comes after them, so that the last one isn't alone.
        foreach (var (turn, item) in right.Concat(Enumerable.Range(right.Length, itemsList.Length - right.Length)).Index())
        {
            itemsList[item].Active = turn >= sectionNo && turn < sectionNo + AtOnce;
            if (itemsList[item].Active) itemsList[item].Position = new(from[places[sectionNo][turn - sectionNo] - '0'], itemsList[item].Position.Y);
        }
        PlayContent(sectionNo);
        isStart = true;
    }

    public void ClickItem(int itemIdx)
    {
        if (!isStart) return;
        var (item, mine) = (itemsList[itemIdx], sectionNo);
        if (itemIdx != right[sectionNo])
        {
            Player.ShowDescText("Uh-Oh!");
            Wrong(wrongSign, item);
            After(1, () => { if (mine == sectionNo && isStart) PlayContent(sectionNo); });
            return;
        }
        isStart = false;
        item[0].Show();
        item.ThrowStars();
        item.MoveTo(item.Position + new Vector2(0, 90), .2f).Then(() => item.MoveTo(item.Position + new Vector2(0, -90), .2f));
        After(.5f, () =>
        {
            item.Hide();
            aboard[itemIdx].Show();
            if (mine == right.Length - 1) SailAway();
            else Rock(boat!);
            Next();
        });
    }

    void SailAway()
    {
        shores.ShowOnly(shores.Length - 1);
        foreach (var item in itemsList) item.Hide();
        strand!.Hide();
        sea!.Show();
        boat!.ScaleTo(1.36f, .8f);
        boat.MoveTo(new Vector2(0, -130), .8f);
    }

    static void Rock(Node boat)
    {
        boat.MoveTo(boat.Position + new Vector2(0, -3), .3f);
        boat.TurnTo(5, .15f).Then(() => boat.TurnTo(-4, .25f).Then(() => boat.TurnTo(0, .25f)));
    }
}

/// <summary>Everything finds its colour.</summary>
public class C1_L12_V8 : C1_L10_V8
{
    public Node? arrowTrans;

    protected override Node Hand => arrowTrans!;

    protected override (int, int)[] Answers => [(8, 2), (3, 3), (1, 8), (6, 1), (5, 4), (7, 0), (9, 7), (2, 5), (8, 2), (4, 9), (0, 6)];
}
