namespace Kestova.Camps;

/// <summary>A story in pictures; its subtitles may change line by line.</summary>
public class C1_L01_V1 : IntroPart
{
    /// <summary>How the first picture comes in.</summary>
    public Entrance introAnimationType;

    public SeparatePhrase[] phrases = [];

    public override Steps Init()
    {
        yield return Node[0].ComeIn(introAnimationType, .5f);
        yield return 1.5f;
        Section.Wake();
        BeginSection();
    }

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        Run(SeparateContent());
    }

    public virtual Steps SeparateContent() => TimedLines(phrases, () => sectionNo);
}

/// <summary>
/// Look, listen, and paint: each page lacks one thing's colour, and there is time to paint it. Then the page comes alive.
/// </summary>
public class C1_L01_V2 : IntroPart
{
    Routine? joy;

    MouseDraw Brush => Node.Below<MouseDraw>()!;

    protected override void Told() => ButtonsAfter(8);

    protected override void BeginSection()
    {
        Play(Section, false);
        base.BeginSection();
        Brush.ClearTexture();
    }

    protected override void EndSection()
    {
        joy?.Stop();
        Brush.ClearTexture();
        base.EndSection();
    }

    public void Enjoy(Node page) => joy = Run(ComeAlive(page));

    Steps ComeAlive(Node page)
    {
        // The stroke ends.
        Brush.Enabled = Brush.IsInFocus = false;
        Brush.ClearTexture();
        page["paper"].Opacity = 0;
        yield return 1.5f;
        // The painted picture lies right above the sheet.
        if (Brush.Node.Child(page["paper"][0].Name) is { } picture) picture.Hide();
        Play(page, true);
    }

    // Either it waits for its colour, or it plays.
    void Play(Node? page, bool plays)
    {
        if (page?.Child("play") is not { } play) return;
        play.Active = plays;
        page["asks"].Active = !plays;
        page["paper"].Opacity = plays ? 0 : 1;
        Brush.Enabled = !plays;
    }
}

public class C1_L01_V3 : C1_L01_V2;

/// <summary>Find the three pictures that belong together.</summary>
public class C1_L01_V4 : IntroPart
{
    internal static readonly int[][] Right = [[1, 4, 6], [3, 7, 8], [0, 2, 5]];

    public Node? wrongSign;
    public Node[] itemsList = [];

    /// <summary>Where everything ends, and what comes of that.</summary>
    public Node? bath, flood;

    int _rightAnswerCount;

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void EndSection() => StopSteps();

    protected override void BeginSection()
    {
        _rightAnswerCount = 0;
        foreach (var item in itemsList) item.Show();
        foreach (var thing in bath!.Children.ToArray()) thing.Destroy();
        flood!.Hide();
        PlayContent(sectionNo);
    }

    // It flies into the bath, and floats there.
    void Collect(Node item)
    {
        var thing = bath!.Add(Make.Group("found", 0, 0, item.Width, item.Height, new Picture(item.Get<Picture>()!.Sprite) { Touchable = false }));
        thing.WorldPosition = item.WorldPosition;
        thing.ScaleTo(.8f, .6f);
        thing.MoveTo(new Vector2(_rightAnswerCount * 190, 0), .6f).Ease(Ease.In).Then(() => World.Play("fx:splash"));
    }

    public void buttonCallBack(int btnIdx)
    {
        if (sectionNo >= Right.Length) return;
        if (!Right[sectionNo].Contains(btnIdx))
        {
            Wrong(wrongSign, itemsList[btnIdx]);
            return;
        }
        itemsList[btnIdx].ThrowStars();
        Collect(itemsList[btnIdx]);
        itemsList[btnIdx].Hide();
        if (++_rightAnswerCount < Right[sectionNo].Length) return;
        Buttons(true);
        if (sectionNo == Right.Length - 1) Soon(1, Overflow);
    }

    void Overflow()
    {
        flood!.Show();
        Say("Splash! Hello, whale!");
    }
}

/// <summary>Colours: first the word alone, then the whole line.</summary>
public class C1_L01_V5 : IntroPart
{
    static readonly string[] colours = ["Red.", "Blue.", "Orange.", "Yellow.", "Green.", "Purple."];

    public override Steps Init()
    {
        yield return .5f;
        Node[0].Wake();
        BeginSection();
    }

    public override void PlayContent(int order)
    {
        Narrate(null, clipList[order]);
        Run(SetDescText());
    }

    Steps SetDescText()
    {
        if (sectionNo < colours.Length) Player.ShowDescText(colours[sectionNo]);
        yield return 1;
        Player.ShowDescText(contentList.ElementAtOrDefault(sectionNo));
    }
}

/// <summary>Pop the balloon that is named.</summary>
public class C1_L01_V6 : BalloonPart
{
    static readonly int[] right = [1, 3, 5, 2, 0, 4];

    public Node[] itemsList = [];

    /// <summary>What falls out of each section's balloon, at the place where it stays.</summary>
    public Node[] gifts = [];

    /// <summary>Above whose head they fall.</summary>
    public Node? catches;

    bool canClick = true;

    public override Steps Init()
    {
        yield return 1.5f;
        Node[0].Wake();
        BeginSection();
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        canClick = true;
        gifts[sectionNo].Hide();
        PlayContent(sectionNo);
        foreach (var balloon in itemsList) Mend(balloon);
    }

    public void buttonCallBack(int btnIdx)
    {
        if (!canClick || sectionNo >= right.Length) return;
        var balloon = itemsList[btnIdx];
        Run(btnIdx == right[sectionNo] ? ClickRight(balloon) : Shiver(balloon));
    }

    Steps ClickRight(Node balloon)
    {
        canClick = false;
        Run(Fall(gifts[sectionNo], balloon.WorldPosition));
        yield return Run(Pop(balloon, .5f));
        Buttons(true);
    }

    // It comes down on a head, and stays there.
    Steps Fall(Node gift, Vector2 from)
    {
        var thing = gift[0];
        gift.Show();
        thing.WorldPosition = from;
        yield return thing.MoveTo(new Vector2(0, 160), .5f);
        yield return thing.MoveTo(Vector2.Zero, .25f).Ease(Ease.In);
        World.Play("fx:bounce");
        catches!.Get<Actor>()!.Feeling = Feeling.Surprised;
        yield return .8f;
        catches.Get<Actor>()!.Feeling = Feeling.None;
    }
}

/// <summary>Balloons rise without end; each that is named has eight seconds to be popped.</summary>
public class C1_L01_V7 : BalloonPart
{
    static readonly int[] right = [1, 3, 5, 2, 0, 4];

    // How fast each balloon rises at least, in units a second; chance adds up to the second number at every step.
    static readonly (int Least, int More)[] speeds = [(40, 20), (70, 20), (50, 20), (80, 30), (90, 30), (60, 20)];

    // Each has a lane of its own, and none flies past Pip's or Fox's face.
    const int xStep = 232;

    static readonly int[] lanes = [5, 3, 1, 0, 2, 4];

    public Node[] itemsList = [];

    int _score;

    Node EndPicture => Node["page"];

    protected override void OnStart()
    {
        InitBalloon();
        base.OnStart();
    }

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    void InitBalloon()
    {
        for (var i = 0; i < itemsList.Length; i++) ToBottom(i);
    }

    void ToBottom(int i)
    {
        itemsList[i].LocalPosition = new((lanes[i] - 2.5f) * xStep + World.Random.Next(-20, 20), -World.Height / 2 - 100);
        Mend(itemsList[i]);
        itemsList[i][2].Position = new(0, -240);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        for (var i = 0; i < itemsList.Length; i++)
        {
            var (least, more) = speeds[i];
            itemsList[i].LocalPosition += new Vector2(0, (float)World.Tick * (least + World.Random.Next(more)));
            if (itemsList[i].LocalPosition.Y > World.Height / 2 + 100) ToBottom(i);
        }
    }

    protected override void BeginSection()
    {
        PlayContent(sectionNo);
        Run(GoToNextAuto());
    }

    Steps GoToNextAuto()
    {
        var mine = sectionNo;
        yield return 8;
        if (sectionNo != mine) yield break;
        if (sectionNo == right.Length - 1)
        {
            Buttons(true);
            yield break;
        }
        sectionNo++;
        BeginSection();
    }

    public void buttonCallBack(int btnIdx)
    {
        if (sectionNo >= right.Length) return;
        var balloon = itemsList[btnIdx];
        Run(btnIdx == right[sectionNo] ? ClickRight(balloon) : Shiver(balloon));
    }

    Steps ClickRight(Node balloon)
    {
        _score++;
        sectionNo++;
        // It falls into the clouds.
        balloon[2].MoveTo(new Vector2(0, -1200), .9f).Ease(Ease.In);
        yield return Run(Pop(balloon, .5f));
        Run(CheckIfEnd());
    }

    Steps CheckIfEnd()
    {
        if (_score == right.Length)
        {
            EndPicture.Show();
            PlayContent(sectionNo);
            yield return 2;
            Buttons(true);
        }
        else if (sectionNo < right.Length) BeginSection();
        else Buttons(true);
    }

    public override void Next() => EndPart();

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        // A balloon that popped just now, or the time of the last one, must not lead on in the new game.
        StopSteps();
        Buttons(false);
        EndPicture.Hide();
        InitBalloon();
        sectionNo = _score = 0;
        BeginSection();
    }
}

/// <summary>Fourteen pictures, which come one after the other, and ten questions.</summary>
public class C1_L01_V8 : PictureQuiz
{
    protected override int[][] Answers => [[3], [5], [0], [10], [2], [13], [4], [9], [6], [12]];

    protected override void OnStart() => Run(InitGame());

    Steps InitGame()
    {
        Player.ShowDescText("");
        foreach (var picture in Pictures)
        {
            picture.Show();
            yield return .1f;
        }
        yield return .5f;
        Run(EndTutorial());
    }

    public void buttonCallBack(int btnIdx) => Judge(btnIdx);
}
