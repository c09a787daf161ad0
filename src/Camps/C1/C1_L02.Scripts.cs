namespace Kestova.Camps;

/// <summary>An opening picture comes back between the sections; the last two pictures close the story quickly.</summary>
public class C1_L02_V1 : IntroPart
{
    public float animationDuration = 1;

    protected override Node? Section => Node.Child(sectionNo + 1);

    public override Steps Init()
    {
        Node[0].Show();
        yield return Node[0].ComeIn(Entrance.FromSide, animationDuration);
        yield return 2;
        BeginSection();
    }

    protected override void Told()
    {
        Section?.Hide();
        Node[0].Show();
        Buttons(true);
    }

    protected override void BeginSection()
    {
        Node[0].Hide();
        Section?.Show();
        PlayContent(sectionNo);
        if (sectionNo == contentList.Length - 1) Run(DisplayTwoContentsToLast());
        else isStart = true;
    }

    Steps DisplayTwoContentsToLast()
    {
        yield return .5f;
        Section?.Hide();
        Node[sectionNo + 2].Show();
        yield return .5f;
        EndPart();
    }
}

/// <summary>Look, listen, and write over the picture for eight seconds.</summary>
public class C1_L02_V2 : IntroPart
{
    public MouseDraw? mouseDraw;

    public override Steps Init()
    {
        yield return 1.5f;
        Section.Wake();
        BeginSection();
    }

    protected override void EndSection()
    {
        base.EndSection();
        mouseDraw?.ClearTexture();
    }

    protected override void BeginSection()
    {
        Section?.Show();
        Change(Section!, isAlive: false);
        PlayContent(sectionNo);
        ButtonsAfter(8);
    }

    /// <summary>What is written steps out of its sheet.</summary>
    public void ComesAlive(Node page) => Run(StepsOut(page));

    Steps StepsOut(Node page)
    {
        // First all of its things are glad.
        yield return .7f + .3f * (sectionNo + 1);
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        yield return .6f;
        if (page != Section) yield break;
        mouseDraw?.ClearTexture();
        Change(page, isAlive: true);
    }

    // The sheet still listens to its praise while it can't be seen.
    void Change(Node page, bool isAlive)
    {
        page["alive"].Active = isAlive;
        page["paper"].Opacity = isAlive ? 0 : 1;
        mouseDraw?.Node.Active = !isAlive;
    }
}

/// <summary>Sections in pairs: a question with time to draw the answer, then the picture's own answer.</summary>
public class C1_L02_V3 : IntroPart
{
    public MouseDraw? mouseDraw;

    protected override Node? Section => Node.Child(sectionNo / 2);

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    public override void Previous() => GoBack(3);

    public override void Refresh() => GoBack(1);

    void GoBack(int sections)
    {
        Buttons(false);
        EndSection();
        sectionNo = Math.Max(0, sectionNo - sections);
        BeginSection();
    }

    protected override void EndSection()
    {
        base.EndSection();
        mouseDraw?.ClearTexture();
    }

    protected override void BeginSection()
    {
        Section![0].Hide();
        Section.Show();
        PlayContent(sectionNo);
        Run(ShowSubNext());
    }

    Steps ShowSubNext()
    {
        yield return 8;
        Section![0].Show();
        sectionNo++;
        PlayContent(sectionNo);
        Run(Jump(Section["things"]));
        yield return .5f;
        Buttons(true);
    }

    // All that were counted jump once, one after the other.
    static Steps Jump(Node things)
    {
        foreach (var thing in things.Children.Where(c => c.Get<Picture>() is not null))
        {
            var home = thing.Position;
            thing.MoveTo(home + new Vector2(0, 90), .18f).Ease(Ease.Out).Then(() => thing.MoveTo(home, .18f).Ease(Ease.In));
            yield return .4f;
        }
    }
}

/// <summary>Something flies by, and changes the picture when it gets there.</summary>
public class C1_L02_V4 : IntroPart
{
    static readonly float[] arrivals = [1, .5f, .6f, .5f, .5f, .5f, .1f];

    public float animationInitDuration = .75f;
    public Node? flyObj;

    /// <summary>Its motions have the sections' numbers for names.</summary>
    public Animator? flyAnimator;

    public override Steps Init()
    {
        yield return Node[0].ComeIn(Entrance.FromSide, animationInitDuration);
        yield return 1.5f;
        flyObj?.Show();
        BeginSection();
    }

    public override void Refresh()
    {
        // One picture back, so that the change is seen again.
        if (sectionNo is > 0 and < 7) ShowPage(sectionNo == 6 ? 6 : sectionNo - 1);
        base.Refresh();
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        PlayContent(sectionNo);
        flyAnimator?.Play($"{sectionNo}");
        Run(DelayNextPanel());
    }

    Steps DelayNextPanel()
    {
        yield return arrivals.ElementAtOrDefault(sectionNo);
        ShowPage(sectionNo);
        if (sectionNo == 6)
        {
            yield return .5f;
            ShowPage(7);
        }
        Buttons(true);
    }

    // The last child is no page.
    void ShowPage(int page) => Node.Children.SkipLast(1).ShowOnly(page);
}

/// <summary>Counting to five, twice, and then girls and boys.</summary>
public class C1_L02_V5 : IntroPart
{
    /// <summary>A line, the figures that light up with it, and how long it lasts.</summary>
    sealed record Beat(string Line, Range Lit, float Seconds);

    static readonly Range none = 0..0;

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    /// <summary>The first and the last child that a section shows: pictures gather in fives, then each scene stands alone.</summary>
    static (int First, int Last) Page(int section) => section switch
    {
        < 5 => (0, section),
        < 10 => (5, section),
        10 => (10, 10),
        11 => (11, 12),
        _ => (13, 13),
    };

    public override void Next()
    {
        // The last two scenes take three lines of the list.
        if (sectionNo < SectionCount - 2) base.Next();
        else EndPart();
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        var (first, last) = Page(sectionNo);
        for (var i = 0; i < Node.Children.Count; i++) Node[i].Active = i >= first && i <= last;
        if (sectionNo < 10)
        {
            PlayContent(sectionNo);
            ButtonsAfter(1);
        }
        else Run(sectionNo switch { 10 => Display10th(), 11 => Display11th(), _ => Display12th() });
    }

    Steps Display10th()
    {
        var scene = Node[10];
        scene[1].Hide();
        scene[2].Hide();
        PlayContent(sectionNo);
        yield return 1.2f;
        scene[1].Show();
        yield return .2f;
        scene[2].Show();
        ButtonsAfter(.5f);
    }

    Steps Display11th()
    {
        Node[] figures = [.. Figures(11), .. Figures(12)];
        yield return Run(Gather(figures));
        PlayContent(11);
        yield return HeardOut(2);
        yield return Run(Count(figures, new("One.", 0..1, 2), new("Two.", 1..2, 2), new("Three.", 2..3, 2), new("Three girls.", 0..3, 2)));
        Light(figures, none);
        PlayContent(12);
        yield return HeardOut(2);
        yield return Run(Count(figures, new("One.", 3..4, 2), new("Two.", 4..5, 1.8f), new("Three.", 5..6, 2),
            new("Four.", 6..7, 2), new("Four boys.", 3..7, 2)));
        AllAreGlad(figures);
        Say("Three girls and four boys!");
        ButtonsAfter(2);
    }

    Steps Display12th()
    {
        var figures = Figures(13);
        yield return Run(Gather(figures));
        PlayContent(13);
        yield return HeardOut(2);
        yield return Run(Count(figures, new("One.", 0..1, 1.4f), new("Two.", 1..2, 1.2f), new("Three.", 2..3, 1.3f), new("Four", 3..4, 1.3f),
            new("Five.", 4..5, 1.3f), new("Five girls.", 0..5, 2), new("And...", none, .7f), new("One boy.", 5..6, 2)));
        AllAreGlad(figures);
        Say("Five girls and one boy!");
        ButtonsAfter(2);
    }

    // Scenery has no light for counting.
    Node[] Figures(int scene) => [.. Node[scene].Children.Where(c => c.Child("light") is not null)];

    /// <summary>One after the other they come in.</summary>
    Steps Gather(Node[] figures)
    {
        Player.ShowDescText("");
        figures[0].Parent!.Parent!.Child("end")?.Hide();
        foreach (var figure in figures)
        {
            figure.Hide();
            figure.Angle = 0;
            figure[1].Get<Actor>()!.Wears = null;
        }
        Light(figures, none);
        for (var i = 0; i < figures.Length; i++)
        {
            if (i > 0) yield return .1f;
            figures[i].Show();
        }
    }

    Steps Count(Node[] figures, params Beat[] beats)
    {
        foreach (var beat in beats)
        {
            Light(figures, beat.Lit);
            Say(beat.Line);
            yield return HeardOut(beat.Seconds);
        }
    }

    public static readonly Sprite[] Hats = ["beret", "👒", "paper-crown", "builders-helmet", "woolly-hat", "cooks-hat", "police cap"];

    // Whoever is counted stands in a light, is glad, and keeps a hat.
    static void Light(Node[] figures, Range lit)
    {
        var counted = figures[lit];
        foreach (var (i, figure) in figures.Index())
        {
            figure[0].Active = counted.Contains(figure);
            var actor = figure[1].Get<Actor>()!;
            actor.Pose = figure[0].Active ? Glad(i) : Pose.Stand;
            if (figure[0].Active) actor.Wears = Hats[i];
        }
    }

    static void AllAreGlad(Node[] figures)
    {
        Light(figures, none);
        foreach (var (i, figure) in figures.Index())
        {
            figure[1].Get<Actor>()!.Pose = Glad(i);
            figure.TurnTo(i % 2 == 0 ? 9 : -9, .4f);
        }
        figures[0].Parent!.Child("end")?.Show();
    }

    // Each in a way of its own.
    static Pose Glad(int i) => (i % 5) switch { 0 => Pose.Cheer, 1 => Pose.Wave, 2 => Pose.Laugh, 3 => Pose.PointUp, _ => Pose.Clap };
}

/// <summary>Pop all balloons with the number that is named.</summary>
public class C1_L02_V6 : BalloonPart
{
    static readonly int[][] right = [[2], [0, 1], [7, 8, 9], [3, 4, 5, 6], [10, 11, 12, 13, 14]];

    public Node? _parent;

    /// <summary>What flies out of a section's balloons: one thing for number one, two for number two …</summary>
    public Sprite[] insides = [];

    int _rightCount;

    // What has come out so far: it can be counted beside the basket.
    readonly List<Node> flying = [];

    public void ClickBalloon(int balloonIdx)
    {
        if (sectionNo >= right.Length) return;
        var balloon = _parent![balloonIdx];
        if (!right[sectionNo].Contains(balloonIdx)) Stretch(balloon);
        // What is popping already doesn't count again.
        else if (balloon[0].Active) Run(RightClick(balloon));
    }

    Steps RightClick(Node balloon)
    {
        yield return Run(Pop(balloon, .3f));
        balloon.Hide();
        FlyOut(insides[sectionNo], _rightCount, balloon.WorldPosition);
        if (++_rightCount < right[sectionNo].Length) yield break;
        Run(FallDown([.. flying]));
        flying.Clear();
        sectionNo++;
        ResetBalloons();
        if (sectionNo < right.Length)
        {
            PlayContent(sectionNo);
            yield break;
        }
        yield return .3f;
        EndPart();
    }

    void FlyOut(Sprite thing, int i, Vector2 from)
    {
        // It flies behind those in the basket.
        var one = Node.Add(Make.Pic(thing, 0, 0, 260), _parent!.Index + 1);
        (one.Touchable, one.WorldPosition) = (false, from);
        one.MoveWorldTo(new(130 + i * 220 + (i < 3 ? 0 : 640), 270), .7f).Ease(Ease.Out);
        flying.Add(one);
    }

    static Steps FallDown(Node[] all)
    {
        yield return 1.8f;
        foreach (var one in all) one.MoveWorldTo(one.WorldPosition - new Vector2(0, 600), .8f).Ease(Ease.In).Then(one.Destroy);
    }

    void ResetBalloons()
    {
        _rightCount = 0;
        foreach (var balloon in _parent!.Children)
        {
            balloon.Show();
            Mend(balloon);
        }
    }
}

/// <summary>A string that is seen as long as its balloon.</summary>
public sealed class GoesWith : Component
{
    public Node? Balloon;

    protected override void OnFrame() => Node.Opacity = Balloon!.Shown ? 1 : 0;
}

public class C1_L02_V7 : ColouringPart
{
    protected override int[] Colours => [5, 0, 3, 5, 1, 4, 0, 2];
}

/// <summary>Six pictures; the last four questions have two right ones.</summary>
public class C1_L02_V8 : PictureQuiz
{
    public Node? wrongSign;

    protected override int[][] Answers => [[4], [5], [2], [3], [1], [0], [3, 4], [2, 3], [1, 5], [0, 1]];

    public void ClickItem(int itemIdx) => Judge(itemIdx);

    protected override Steps ClickWrong(int itemIdx)
    {
        Log.Info($"Click Wrong {itemIdx} : {questionNum}");
        wrongSign!.LocalPosition = Node[itemIdx].LocalPosition;
        return base.ClickWrong(itemIdx);
    }

    protected override Node WrongSignOf(Node picture) => wrongSign!;
}
