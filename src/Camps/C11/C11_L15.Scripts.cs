namespace Kestova.Camps;

/// <summary>Each question has a screen of its own, behind those that are told.</summary>
public class C11_L15_V3 : IntroInputPart
{
    protected override Node? Section => Node.Child(questionNum < 0 ? sectionNo : contentList.Length + questionNum);

    public override void NextQuestion()
    {
        if (questionNum >= 0) Section?.Hide();
        questionNum++;
        if (Asked is null) return;
        Section?.Show();
        this.AsksAnew();
    }
}

/// <summary>Hands the player's buttons on to the tale in its first child, which leads to something else. After six steps it is over.</summary>
public class C11_L15_V4 : Part
{
    const int Steps = 6;

    public int counter;

    IntroPartNext Tale => Node[0].Get<IntroPartNext>()!;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child(0)?.Get<IntroPartNext>() is not { contentList.Length: <= Steps }) yield return $"a tale of at most {Steps} sections in its first child";
    }

    public override void Next()
    {
        if (++counter <= Steps) Tale.Next();
    }

    public override void Previous()
    {
        if (counter > 0 && --counter > Steps) return;
        Tale.Previous();
    }

    public override void Refresh()
    {
        if (counter <= Steps) Tale.Refresh();
    }
}

/// <summary>Begins with the first question. What is found stays awake.</summary>
public class C11_L15_V5 : QuietTest
{
    public override Steps ClickRight(Node t)
    {
        t["right"].Show();
        return base.ClickRight(t);
    }

    public override Steps Init()
    {
        yield return 1.5f;
        NextQuestion();
    }
}

/// <summary>The picture comes out of the air, and what is asked about shows in it.</summary>
public class C11_L15_V6 : IntroInputPart
{
    /// <summary>One for each question.</summary>
    public Node[] TransList = [];

    protected override Node? Section => questionNum < 0 ? base.Section : TransList.ElementAtOrDefault(questionNum);

    public override IEnumerable<string> Lacks()
    {
        if (TransList.Length < Questionproblems.Length) yield return "something to show in TransList for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        Section?.Show();
        this.ComesIn().Then(BeginSection);
        yield return 1;
    }

    public override void NextQuestion()
    {
        TransList.ElementAtOrDefault(questionNum)?.Hide();
        questionNum++;
        if (Asked is null) return;
        TransList[questionNum].Show();
        this.AsksAnew();
    }

    public override void FinishPart()
    {
        // The last question doesn't come back.
        Player.Asking.Clear();
        base.FinishPart();
    }
}

/// <summary>On the first nine pages behind the opening there is no button: something in the picture leads on.</summary>
public class C11_L15_V7 : IntroPart
{
    const int ButtonsFrom = 10;

    public override Steps Init()
    {
        Section?.Show();
        this.ComesIn().Then(() =>
        {
            PlayContent(sectionNo);
            isStart = true;
        });
        yield return 1;
    }

    public override void PlayContent(int order)
    {
        if (clipList.ElementAtOrDefault(order) is not null) base.PlayContent(order);
    }

    public override void Next()
    {
        Buttons(false);
        _audioSource.Stop();
        Player.ShowDescText("");
        if (sectionNo + 1 >= contentList.Length)
        {
            isStart = false;
            this.FadesAway(Section).Then(EndPart);
            return;
        }
        Section?.Hide();
        sectionNo++;
        Section?.Show();
        PlayContent(sectionNo);
        isStart = sectionNo >= ButtonsFrom;
    }
}

static class ComingIn
{
    /// <summary>The whole picture comes: it grows out of nothing, or settles down from near the child.</summary>
    public static Tween ComesIn(this IntroPart part) => part.isZoomIn
        ? part.Count(0, 1, 1, there => (part.Node.Opacity, part.Node.Zoom) = (there, there))
        : part.FadesIn(part.Node);
}
