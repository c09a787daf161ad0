namespace Kestova.Camps;

/// <summary>A story in pictures; its subtitles may change line by line.</summary>
public class C1_L01_V1 : IntroPart
{
    /// <summary>How the first picture comes in.</summary>
    public Entrance introAnimationType;

    public SeparatePhrase[] phrases = [];

    public override Steps Init()
    {
        yield return 1.5f;
        yield return Node[0].ComeIn(introAnimationType, .5f);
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

/// <summary>Look, listen, and draw: a picture to each line, and time to paint over it.</summary>
public class C1_L01_V2 : IntroPart
{
    protected override void Told() => ButtonsAfter(8);

    protected override void BeginSection()
    {
        base.BeginSection();
        Node.Below<MouseDraw>()?.ClearTexture();
    }
}

public class C1_L01_V3 : C1_L01_V2;

/// <summary>Find the three pictures that belong together.</summary>
public class C1_L01_V4 : IntroPart
{
    static readonly int[][] right = [[1, 4, 6], [3, 7, 8], [0, 2, 5]];

    public Node? wrongSign;
    public Node[] itemsList = [];

    int _rightAnswerCount;

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        _rightAnswerCount = 0;
        foreach (var item in itemsList) item.Show();
        PlayContent(sectionNo);
    }

    public void buttonCallBack(int btnIdx)
    {
        if (sectionNo >= right.Length) return;
        if (!right[sectionNo].Contains(btnIdx))
        {
            Wrong(wrongSign, itemsList[btnIdx]);
            return;
        }
        itemsList[btnIdx].ThrowStars();
        itemsList[btnIdx].Hide();
        if (++_rightAnswerCount == right[sectionNo].Length) Buttons(true);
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
        yield return Run(Pop(balloon, .5f));
        Buttons(true);
    }
}

/// <summary>Balloons rise without end; each that is named has eight seconds to be popped.</summary>
public class C1_L01_V7 : BalloonPart
{
    static readonly int[] right = [1, 3, 5, 2, 0, 4];

    // How fast each balloon rises at least, in units a second; chance adds up to the second number at every step.
    static readonly (int Least, int More)[] speeds = [(40, 20), (70, 20), (50, 20), (80, 30), (90, 30), (60, 20)];

    // Each has a lane of its own.
    const int xStep = (int)World.Width / 7;

    public Node[] itemsList = [];

    int _score;

    Node EndPicture => Node[7];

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
        itemsList[i].LocalPosition = new((i + 1) * xStep + World.Random.Next(50) - World.Width / 2, -World.Height / 2 - 100);
        Mend(itemsList[i]);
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

/// <summary>Fourteen pictures, ten questions.</summary>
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
