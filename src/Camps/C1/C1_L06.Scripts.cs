namespace Kestova.Camps;

/// <summary>The family comes in, one by one, after a cover.</summary>
public class C1_L06_V1 : C1_L03_V1
{
    /// <summary>The cover, and a picture for each section.</summary>
    public Node[] itemsList = [];

    protected override IReadOnlyList<Node> Pages => itemsList;
}

public class C1_L06_V2 : IntroPart
{
    public Node[] itemsList = [];

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    public override Steps Init()
    {
        yield return 1.5f;
        Node[0].Wake();
        BeginSection();
    }
}

/// <summary>Find whoever is named: for a second a light shows behind the right one and a photo before everything; who is found is glad until the next line.</summary>
public class C1_L06_V3 : IntroPart
{
    public Node[] itemsList = [], snapshots = [];
    public Node? wrongSign;

    protected override Node? Section => null;

    // Taps count while isStart is set; the buttons never come.
    protected override void OnFrame() { }

    public void ClickItem(int itemIdx)
    {
        if (!isStart) return;
        if (itemIdx == sectionNo) Run(ClickRight(itemsList[itemIdx]));
        else Wrong(wrongSign, itemsList[itemIdx]);
    }

    Steps ClickRight(Node item)
    {
        isStart = false;
        Player.PlayRightClickClip();
        item.Lit(true);
        item["waits"].Hide();
        item["glad"].Show();
        item.Shine();
        snapshots[sectionNo].Show();
        yield return 1;
        snapshots[sectionNo].Hide();
        item.Lit(false);
        // Else the one who has got nothing yet would be the next.
        item["glad"].Hide();
        item["waits"].Show();
        Next();
    }
}

/// <summary>The last film ends the part.</summary>
public class C1_L06_V4 : FlipPart
{
    public Node[] itemsList = [];

    protected override IReadOnlyList<Node> Films => itemsList;

    protected override float FrameTime => .1f;

    protected override int Rest => 0;

    protected override void Told()
    {
        if (sectionNo < SectionCount - 1) Buttons(true);
        else EndPart();
    }
}

/// <summary>Pick the present that is named, and then whom it is for. It is brought there, with thanks.</summary>
public class C1_L06_V5 : IntroPart
{
    /// <summary>Her way there with each present, picture by picture.</summary>
    public Node[] itemsList = [];

    /// <summary>A light behind each present and behind each of the family; the first of each isn't asked for.</summary>
    public Node[] highlightItemsList = [], highlightFamilyList = [];

    public Clip?[] clipForYouList = [];

    /// <summary>How each of them says thank you.</summary>
    public Clip?[] thanks = [];

    /// <summary>What each of them does with the present.</summary>
    public Pose[] joys = [];

    public Sprite[] gifts = [];

    /// <summary>Each giving from nearer: a picture for "For you.", one for the thanks, and one for "You're welcome."</summary>
    public Node[] closeUps = [];

    public Node? wrongSign;

    int _selectedItemIdx;
    bool canClick;

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void EndSection()
    {
        StopSteps();
        closeUps[sectionNo].Children.ShowOnly(-1);
        base.EndSection();
    }

    public override void Previous() => Refresh();

    protected override void BeginSection()
    {
        _selectedItemIdx = 0;
        canClick = sectionNo > 0;
        if (canClick) highlightItemsList[sectionNo][0].Show();
        Section?.Show();
        Section?.Children.ShowOnly(0);
        PlayContent(sectionNo);
        if (sectionNo == 0) Run(Demonstrate());
    }

    Steps Demonstrate()
    {
        yield return 4;
        yield return Run(Give());
        isStart = true;
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick || _selectedItemIdx > 0) return;
        if (itemIdx != sectionNo)
        {
            Wrong(wrongSign, highlightItemsList[itemIdx]);
            return;
        }
        _selectedItemIdx = itemIdx;
        Player.PlayRightClickClip();
        highlightItemsList[itemIdx].Lit(true);
    }

    public void ClickFamily(int familyIdx)
    {
        if (!canClick) return;
        if (_selectedItemIdx == 0 || familyIdx != sectionNo)
        {
            Wrong(wrongSign, highlightFamilyList[familyIdx]);
            return;
        }
        canClick = false;
        Player.PlayRightClickClip();
        highlightFamilyList[familyIdx].Lit(true);
        Run(Turn());
    }

    Steps Turn()
    {
        yield return Run(Give());
        Next();
    }

    Steps Give()
    {
        var near = closeUps[sectionNo];
        if (sectionNo > 0)
        {
            highlightItemsList[sectionNo].Lit(false);
            // She takes it from the roof.
            highlightItemsList[sectionNo][0].Hide();
        }
        // She runs there with it.
        for (var i = 1; i < Section!.Children.Count; i++)
        {
            Section.Children.ShowOnly(i);
            yield return .1f;
        }
        near.Children.ShowOnly(0);
        Narrate("For you.", clipForYouList[sectionNo]);
        yield return 1;
        near.Children.ShowOnly(1);
        near.ThrowStars();
        Narrate("Thank you.", thanks[sectionNo]);
        if (highlightFamilyList[sectionNo].Below<Actor>() is { } glad) (glad.Holds, glad.Pose) = (gifts[sectionNo], joys[sectionNo]);
        yield return 1.1f;
        near.Children.ShowOnly(2);
        Say("You're welcome.", "mei");
        yield return 2.2f;
        if (sectionNo > 0) highlightFamilyList[sectionNo].Lit(false);
    }
}

/// <summary>Count the fish by touching them; then touch the number.</summary>
public class C1_L06_V6 : IntroPart
{
    // How many fish each group has.
    static readonly int[] groups = [4, 6, 8, 9, 10, 2];

    public Clip?[] clipNumberList = [];
    public Clip? clipNumberClick;

    /// <summary>All fish, group after group.</summary>
    public Node[] fishesList = [];

    public Node[] numbersList = [];
    public Node? wrongSign, grandpa, bucket, bar;

    /// <summary>Where Grandpa stands.</summary>
    public static readonly Vector2 Home = new(-670, -455);

    readonly List<Node> caught = [];
    Node? said;
    int _countFish;
    bool isAnswered;

    bool IsCounting => sectionNo % 2 == 0;

    protected override Node? Section => null;

    protected override void OnFrame() { }

    protected override void BeginSection()
    {
        _countFish = 0;
        isAnswered = false;
        // One group at a time swims by.
        Node.Child("groups")?.Children.ShowOnly(sectionNo / 2);
        // While fish are counted they have the sea to themselves, and less of it when it is asked how many there are.
        foreach (var piece in numbersList.Append(bar!)) piece.Position = piece.Position with { Y = IsCounting ? -760 : -300 };
        if (Node.Child("groups")?[sectionNo / 2]["shoal"] is { } shoal) (shoal.Zoom, shoal.Position) = IsCounting ? (1f, Vector2.Zero) : (.74f, new Vector2(60, 120));
        said?.Destroy();
        said = null;
        // They jump out again before it is asked how many there were. Only the whales stay, for they carry Grandpa.
        if (sectionNo < SectionCount - 1) SetFree();
        base.BeginSection();
    }

    void SetFree()
    {
        foreach (var fish in caught) fish.Destroy();
        caught.Clear();
        foreach (var fish in fishesList) fish.Opacity = 1;
        grandpa!.MoveTo(Home, .4f);
        grandpa.Get<Actor>()!.Pose = Pose.Stand;
    }

    // They look out of the bucket, become his hair, tickle him, lift him up, and dance round him. Two whales carry him off.
    (Vector2 At, float Turn, Pose Grandpa) PlaceFor(int number)
    {
        var (sin, cos) = MathF.SinCos((number - 1) * MathF.Tau / groups[sectionNo / 2]);
        var hair = 165 - (number - 1) * 30;
        return (sectionNo / 2) switch
        {
            0 => (bucket!.Position + new Vector2(number * 44 - 110, 110), -90, Pose.Clap),
            1 => (Home + new Vector2(215 * MathF.Cos(hair * MathF.PI / 180), 570 + 215 * MathF.Sin(hair * MathF.PI / 180)), hair - 180, Pose.Head),
            2 => (Home + new Vector2(155 * cos, 190 + 100 * sin), 0, Pose.Laugh),
            3 => (Home + new Vector2((number - 1) % 3 * 105 - 85, (number - 1) / 3 * 75 + 10), 0, Pose.Fly),
            4 => (Home + new Vector2(238 * cos, 400 + 410 * sin), 0, Pose.Dance),
            _ => (new(number * 440 - 560, -90), 0, Pose.Stand),
        };
    }

    void Count(Node fish, int number)
    {
        var (at, turn, does) = PlaceFor(number);
        var shoal = sectionNo / 2;
        // Those in the bucket are behind its rim.
        var twin = Node.Add(Make.Pic(fish.Get<Picture>()!.Sprite, 0, 0, fish.Width), shoal == 0 ? bucket!.Index : bucket!.Index + 1);
        caught.Add(twin);
        twin.WorldPosition = fish.WorldPosition;
        fish.Opacity = 0;
        twin.ScaleTo((shoal == groups.Length - 1 ? 440 : 160) / fish.Width, .5f);
        twin.TurnTo(turn, .5f);
        twin.MoveTo(at, .5f).Ease(Ease.InOut);
        grandpa!.Get<Actor>()!.Pose = does;
        said?.Destroy();
        said = Node.Add(C1_L06.RoundNumber(number, -355, 430, 170));
        said.Name = "said";
        if (shoal == 3) grandpa.MoveTo(Home + new Vector2(0, number * 12 - 110), .4f);
        if (shoal == groups.Length - 1 && number == groups[^1]) After(.7f, Lift);
    }

    // They lift the bucket, and Grandpa with it.
    void Lift()
    {
        bucket!.MoveTo(new Vector2(100, 140), .5f).Ease(Ease.Back);
        bucket.ScaleTo(1.4f, .5f);
        grandpa!.ScaleTo(.44f, .2f);
        grandpa.MoveTo(new Vector2(100, 50), .5f).Ease(Ease.Back);
        var sits = grandpa.Get<Actor>()!;
        (sits.Pose, sits.Feeling) = (Pose.Sit, Feeling.Surprised);
    }

    public void ClickFish(int fishIdx)
    {
        if (sectionNo >= SectionCount) return;
        var first = groups[..(sectionNo / 2)].Sum();
        var fish = fishesList[fishIdx];
        if (!IsCounting || fishIdx < first || fishIdx >= first + groups[sectionNo / 2]) Wrong(wrongSign, fish);
        else if (fish.Opacity == 1 && !fish.Children.Any(caught.Contains))
        {
            fish.Shine();
            Count(fish, ++_countFish);
            Run(CountFishNumber(_countFish));
        }
    }

    Steps CountFishNumber(int count)
    {
        Narrate(Counting.Numbers[count - 1].Replace('.', '!'), clipNumberList[count - 1]);
        yield return 1.2f;
        if (count == groups[sectionNo / 2]) Next();
    }

    public void ClickNumber(int numberIdx)
    {
        if (sectionNo >= SectionCount) return;
        World.Play(clipNumberClick);
        if (IsCounting || isAnswered) return;
        if (numberIdx + 1 != groups[sectionNo / 2])
        {
            numbersList[numberIdx].ShakeHead();
            return;
        }
        isAnswered = true;
        numbersList[numberIdx].Shine();
        Run(CountFishNumber(numberIdx + 1));
    }
}

/// <summary>Yes or no, ten times; then ten things to touch.</summary>
public class C1_L06_V7 : IntroPart
{
    const int Questions = 10;

    static readonly int[] yes = [0, 4, 5, 6, 7], items = [7, 2, 1, 9, 6, 0, 8, 10, 3, 5];

    static readonly (Pose, Feeling)[] odd = [(Pose.Head, Feeling.Surprised), (Pose.Sneeze, Feeling.Sneezes), (Pose.Ears, Feeling.Shouts), (Pose.Sing, Feeling.Sings), (Pose.Eyes, Feeling.Shy)];

    public Node? wrongSign, noBtn, yesBtn;
    public Node[] itemsList = [];
    public Clip? clipNo, clipYes;
    public bool canClick = true;

    protected override Node? Section => null;

    protected override void OnFrame() { }

    protected override void BeginSection()
    {
        TakeTaps(true);
        // A picture for each of the first questions, and then the things.
        Node.Child("pictures")?.Children.ShowOnly(Math.Min(sectionNo, Questions));
        foreach (var mark in itemsList.Select(i => i[0]).Append(yesBtn![1]).Append(noBtn![1])) mark.Hide();
        yesBtn.Active = noBtn.Active = sectionNo < Questions;
        base.BeginSection();
    }

    // Nothing is to be touched in the house while one of its rooms is seen from nearer.
    void TakeTaps(bool open)
    {
        canClick = open;
        foreach (var item in itemsList) item.Get<Button>()!.Interactable = open;
    }

    public void ClickNoYesBtn(int btnNo)
    {
        if (!canClick || sectionNo >= Questions) return;
        var button = btnNo == 1 ? yesBtn! : noBtn!;
        if (yes.Contains(sectionNo) == (btnNo == 1)) Run(Right(button[1], btnNo == 1));
        else Wrong(wrongSign, button);
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick || sectionNo < Questions || sectionNo >= SectionCount) return;
        if (items[sectionNo - Questions] == itemIdx) Run(Right(itemsList[itemIdx][0], true));
        else Wrong(wrongSign, itemsList[itemIdx]);
    }

    Steps Right(Node mark, bool isYes)
    {
        TakeTaps(false);
        // What happens is seen before all others.
        if (sectionNo >= Questions) mark.Parent!.Index = mark.Parent.Parent!.Children.Count - 1;
        // Who was seen through the telescope does something odd.
        else if (Node["pictures"][sectionNo]["lens"].Below<Actor>() is { } seen) (seen.Pose, seen.Feeling) = odd[sectionNo % odd.Length];
        mark.Show();
        Narrate(isYes ? "YES." : "NO.", isYes ? clipYes : clipNo);
        yield return 1.3f;
        Next();
    }
}

public class C1_L06_V8 : TwoButtonQuiz
{
    public Node? wrongSign, noBtn, yesBtn;

    protected override int[] Answers => [0, 1, 0, 1, 1, 1, 1, 0, 1, 0];

    protected override Node Button(int number) => (number == 0 ? noBtn : yesBtn)!;

    protected override void Light(int number, bool lit) => Button(number).Children.ShowOnly(lit ? 1 : 0);

    public void ClickNoYesBtn(int btnIdx) => Judge(btnIdx);

    protected override void Wrong(int number) => Run(ClickWrong(number));

    Steps ClickWrong(int number)
    {
        var mine = Round;
        canClick = false;
        WrongAnswer();
        wrongSign!.WorldPosition = Button(number).WorldPosition;
        ShowWrongSign(wrongSign);
        yield return .5f;
        if (mine == Round) NextQuestion();
    }
}
