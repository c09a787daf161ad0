namespace Kestova.Camps;

/// <summary>A story, and then each thing belongs on its outline, which fills.</summary>
public class C2_L01_V1 : IntroNextDragPart
{
    public Node? near;

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        dropt[0].Hide();
        dropt["right"].Show();
        Player.PlayRightClickClip();
        dropt.Shine();
        Run(near.LooksAt(dropt, 1.04f));
        return base.ClickedRight(dragt, dropt);
    }
}

/// <summary>Load the train. With seven things on it, it leaves in a cloud.</summary>
public class C2_L01_V4 : CardDragPart
{
    const int Wagons = 7;

    public Animator? trainAnim;
    public Node? cloudObj;
    public Clip? trainAudio;

    protected override void OnStart()
    {
        base.OnStart();
        cloudObj!.Hide();
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        // A full wagon takes nothing more.
        if (dropt[0].Active) yield break;
        var card = dragt.Get<CardIdentifier>()!;
        dragt.Child("right")?.Show();
        dragt.Hide();
        dropt[0].Get<Picture>()!.Sprite = card._sprite;
        dropt[0].Show();
        Player.PlayRightClickClip();
        Narrate(card._rightdescription, card._rightaudio);
        if (++draggedItemIdx == Wagons) Run(TrainAnim());
        yield return 1;
    }

    /// <summary>How many things are on the train.</summary>
    public int draggedItemIdx;

    public Steps TrainAnim()
    {
        cloudObj!.Show();
        trainAnim!.Play(trainAnim.Motions[0].Name);
        World.Play(trainAudio);
        yield return trainAudio;
        base.FinishPart();
    }
}

public class C2_L01_V5_RightData
{
    public string str = "";
    public Clip? aClip;
}

/// <summary>Somebody is cold. What is missing? Then there is a happy line.</summary>
public class C2_L01_V5 : CardQuizPart
{
    public Clip? init_Clip;
    public string initguide = "";

    /// <summary>Who is to be seen with each question; the first picture belongs to the opening line.</summary>
    public Node[] objs = [];

    public C2_L01_V5_RightData[] rData = [];

    [NotStored] public int qIdx;

    public override void StartQuiz() => Run(Open());

    Steps Open()
    {
        yield return Narrate(initguide, init_Clip);
        base.StartQuiz();
    }

    public override void NextQuestion()
    {
        qIdx++;
        objs.ShowOnly(qIdx);
        base.NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, card) = (Round, t.Get<CardIdentifier>()!);
        t["right"].Show();
        if (objs.ElementAtOrDefault(qIdx) is { } asking) PutsOn(asking, card._identifier);
        if (card._rightaudio is null) Player.PlayRightClickClip();
        else yield return Narrate(card._rightdescription ?? "", card._rightaudio);
        if (mine != Round) yield break;
        yield return Narrate(rData[questionNum].str, rData[questionNum].aClip);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }

    // What is far too large for somebody waits beside them, under the name "worn".
    static void PutsOn(Node asking, string thing)
    {
        var friend = asking.Below<Actor>()!;
        if (asking.Child("worn") is { } worn) worn.Show();
        if (thing != "boots") friend.PutOn(thing);
        (friend.Pose, friend.Feeling) = (Pose.Cheer, Feeling.Happy);
    }
}

public class C2_L01_V6_Guide_Data
{
    public string str = "";
    public Clip? clip;
}

/// <summary>Friends to dress, one after the other: three things for each, with a line before and one after.</summary>
public class C2_L01_V6 : GladDragPart
{
    const int Things = 3;

    public C2_L01_V6_Guide_Data[] initData = [], endData = [];

    /// <summary>The friends, and at last all of them together.</summary>
    public Node[] objs = [];

    public override void NextQuestion() => Run(NQ());

    Steps NQ()
    {
        var next = questionNum + 1;
        if (next % Things == 0 && next / Things < initData.Length) yield return Narrate(initData[next / Things].str, initData[next / Things].clip, cut: next == 0);
        base.NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        C2_L01.PutOn(objs[questionNum / Things].Below<Actor>()!.Node, dragname);
        return questionNum % Things == Things - 1 ? Dressed(t) : base.ClickedRight(t);
    }

    Steps Dressed(Node t)
    {
        Close();
        var (mine, friend) = (Round, questionNum / Things);
        t.Child("right")?.Show();
        Player.PlayRightClickClip();
        t.Shine();
        yield return Narrate(endData[friend].str, endData[friend].clip);
        if (mine != Round) yield break;
        objs.ShowOnly(friend + 1);
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>Lies on an answer's mark. While one sees that from near, the others are away.</summary>
public sealed class SeenAlone : Component
{
    /// <summary>Somebody wears it now, so it's away as well. After the last question everything stays so.</summary>
    public bool IsTaken;

    protected override void OnShown() => Leave(others: 0);

    protected override void OnHidden()
    {
        if (!IsTaken || Node.Above<IntroTestPart>() is { } test && test.answerNum < test.problems.Length - 1) Leave(others: 1);
    }

    void Leave(float others)
    {
        var (mine, all) = (Node.Parent!, Node.Parent!.Parent!);
        all.Touchable = others == 1;
        foreach (var other in all.Children.Where(other => other != mine)) other.Opacity = others;
        if (IsTaken) mine["face"].Opacity = others;
    }
}

/// <summary>Lies on somebody to dress. When they come, five things are there for them: three on hooks, and the others on the bench.</summary>
public sealed class HangsInTheHall : Component
{
    static readonly Vector2[] places = [new(70, 205), new(410, 205), new(750, 205), new(150, -155), new(440, -155)];

    public Node? clothes;

    public int[] there = [];

    protected override void OnShown()
    {
        foreach (var (i, home) in clothes!.Children.Index())
        {
            home.Active = there.Contains(i);
            if (!home.Active) continue;
            home.Position = places[Array.IndexOf(there, i)];
            home[0].Show();
        }
    }
}

/// <summary>A long train is loaded from near, three wagons at first and then two at a time. It goes on a little when they are full, and at last one sees it whole.</summary>
public sealed class LoadedInTurn : Component
{
    /// <summary>What there is to load each time, and where the train is then.</summary>
    public Node[] Stops = [];

    public float[] At = [];

    public Node[] Wagons = [];

    public Node? Train;

    public float Up, Zoom;

    // So long one still sees what somebody says they have.
    const double Says = 2.3;

    int stop = -1;
    double full;

    protected override void OnFrame()
    {
        var loaded = Node.Above<C2_L01_V4>()!.draggedItemIdx;
        var now = loaded switch { < 3 => 0, < 5 => 1, < 7 => 2, _ => 3 };
        if (now == stop) return;
        full += World.Tick;
        if (stop >= 0 && now < Stops.Length && full < Says) return;
        (stop, full) = (now, 0);
        // The last ones wave while it leaves.
        var isFull = now == Stops.Length;
        foreach (var (i, there) in Stops.Index()) there.Active = i == Math.Min(now, Stops.Length - 1);
        foreach (var (i, wagon) in Wagons.Index()) wagon.Active = i < 3 + 2 * now;
        Train!.ScaleTo(isFull ? 1 : Zoom, now == 0 ? 0 : .5f);
        Train!.MoveTo(isFull ? default : new Vector2(At[now], Up), now == 0 ? 0 : .5f).Ease(Ease.InOut);
    }
}
