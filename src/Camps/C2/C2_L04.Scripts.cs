namespace Kestova.Camps;

/// <summary>Sections, and then things to tap. What shakes its head at a wrong tap is a picture called like the thing.</summary>
public class C2_L04_V2 : IntroNextTapPart
{
    public Node[] wrongObjs = [];

    public Node? GetWrongObj(Node t) => Array.Find(wrongObjs, o => o.Name == t.Name);

    public override Steps ClickWrong(Node t) => base.ClickWrong(GetWrongObj(t) ?? t);
}

/// <summary>Every wrong tap counts at once.</summary>
public class C2_L04_V3 : OneTapPart
{
    public override Steps ClickWrong(Node t)
    {
        Narrate(null, w);
        WrongAnswer();
        ShowWrongSign(t.Child("wrong"));
        yield return Wait.Frame;
    }
}

/// <summary>A comic: its pictures come one after the other, each before its line.</summary>
public class C2_L04_V4 : IntroTwoPart
{
    public override Steps ShowContent()
    {
        while (true)
        {
            Player.ShowDescText("");
            if (problems.Length == 0)
            {
                if (childScreenNum == 0) Narrate(null, clipList.ElementAtOrDefault(sectionNo));
                yield return 1;
                Player.ShowDescText(contentList[GetOrder() + childScreenNum]);
            }
            if (++childScreenNum >= Node[sectionNo].Children.Count) break;
            yield return 2;
            ShowSubPanel(childScreenNum, true);
        }
        yield return 4;
        Buttons(true);
    }
}

/// <summary>Letters to write. The first section only shows how.</summary>
public class C2_L04_V6 : DrawAlong
{
    public Clip? clipOneTwoThree;

    /// <summary>Where each section begins.</summary>
    public Node[] openings = [];

    bool isGuided;

    protected override float PictureDelay => sectionNo == 1 ? 3.5f : 2.5f;

    protected override void OnFrame()
    {
        if (isStart && sectionNo == 0 && !isGuided)
        {
            isGuided = true;
            Go(ShowGuide());
        }
        if (HasTold()) Buttons(true);
    }

    protected override void BeginSection()
    {
        openings.ElementAtOrDefault(sectionNo)?.Show();
        base.BeginSection();
    }

    protected override void EndSection()
    {
        isGuided = false;
        base.EndSection();
    }

    public Steps ShowGuide()
    {
        yield return 3;
        Section!.Show();
        yield return 4;
        Buttons(true);
    }

    protected override Wait Say(string line, Clip? clip)
    {
        Narrate(line, clip, cut: false);
        return 0;
    }
}

/// <summary>Friends talk. In the third section a ball rolls in a little later.</summary>
public class C2_L04_V7 : IntroPart
{
    const int BallSection = 2;

    Routine? rolling;

    protected override void Told()
    {
        if (Section?.Below<CharAnim>() is { } talking) talking.isStop = true;
        base.Told();
    }

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        if (contentList[order] == "") Player.ControlDescPanel(false);
    }

    protected override void BeginSection()
    {
        base.BeginSection();
        if (sectionNo == BallSection) rolling = Run(showBallAfterAnimation());
    }

    protected override void EndSection()
    {
        rolling?.Stop();
        if (sectionNo == BallSection) Section?.Child(1)?.Hide();
        base.EndSection();
    }

    public Steps showBallAfterAnimation()
    {
        yield return 1.5f;
        Section?.Child(1)?.Show();
    }
}

/// <summary>One page shows with this for the first time, and from then on another.</summary>
public sealed class FirstAndThen : Component
{
    public Node First = null!, Then = null!;

    bool wasShown;

    protected override void OnShown() => (wasShown ? Then : First).Show();

    protected override void OnHidden()
    {
        First.Hide();
        Then.Hide();
        wasShown = true;
    }
}

/// <summary>A door that swings open after so many seconds. Its hinges are at its left.</summary>
public sealed class SwingsOpen : Component
{
    public float At;

    protected override void OnShown()
    {
        Node.Rotation = default;
        Node.TurnTo(new Vector3(0, -105, 0), .6f).Ease(Ease.Out).Delay(At);
    }
}

/// <summary>These are there from one question to another, so that a quiz leads from place to place.</summary>
public sealed class ThereFor : Component
{
    public int From, To;
    public Node[] Pieces = [];

    int seen = -1;
    double turns;

    protected override void OnFrame()
    {
        var sections = Node.Above<IntroTapPart>();
        var question = Math.Max(0, sections?.answerNum ?? Node.Above<QuizPart>()!.questionNum);
        // After sections nobody is praised, so what an answer does is seen for a moment longer.
        if (question != seen) (seen, turns) = (question, seen < 0 || sections is null ? 0 : World.Time + 1);
        if (World.Time < turns) return;
        foreach (var piece in Pieces) piece.Active = question >= From && question <= To;
    }
}
