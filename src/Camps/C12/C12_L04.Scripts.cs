namespace Kestova.Camps;

/// <summary>Lines light up one after the other, screen by screen. A quiz may follow: the second child.</summary>
public class C12_L04_V2 : IntroMultiPart
{
    public bool isQuiz;

    public override void FinishPart()
    {
        if (!isQuiz) base.FinishPart();
        else this.OpenQuiz(1, Node[0]);
    }
}

/// <summary>Each right thing brings the next one to its place. After the first and after the fourth somebody looks in, "x".</summary>
public class C12_L04_V3_drag : CardDragPart
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("x") is null) yield return "\"x\", which shows now and then";
        foreach (var lack in base.Lacks().Concat(slotItemList.Without("right"))) yield return lack;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Player.PlayRightClickClip();
        dragt.Hide();
        dropt["right"].Show();
        Node["x"].Active = questionNum is 0 or 3;
        dragItemList.ElementAtOrDefault(questionNum + 1)?.Show();
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>Sections are told, and the child behind them is a quiz.</summary>
public class C12_L04_V4 : IntroPart
{
    public bool isQuiz;

    public override void Next()
    {
        if (sectionNo < SectionCount) base.Next();
    }

    public override void FinishPart()
    {
        if (isQuiz) this.OpenQuiz(SectionCount, Node[SectionCount - 1]);
        else base.FinishPart();
    }
}

static class Quizzes
{
    /// <summary>What was told gives way to a quiz with a script of its own, which ends the part.</summary>
    public static void OpenQuiz(this Part part, int child, Node told)
    {
        GameManager.instance.ControlNextPanel(false, false, false);
        GameManager.instance.ShowDescText("");
        told.Hide();
        part.Node[child].Show();
    }
}

/// <summary>Everybody has a place on one stage, the first child. From the second section on one after the other speaks, and his "mouth" shows.</summary>
public class C12_L04_V6 : IntroModel
{
    public bool isQuiz;

    protected override Node? Section => null;

    Node? Mouth(int section) => section == 0 ? null : Node[0].Child(section - 1)?.Child("mouth");

    public override IEnumerable<string> Lacks()
    {
        if (frames.Length == 0 || Node.Children.Count == 0) yield return "frames, and a stage for them";
        if (frames.Any(f => f.clipList.Length == 0)) yield return "a clip for each line of a frame, or one for all";
    }

    public override Steps ShowContent(int order)
    {
        for (var i = 1; i < frames.Length; i++) Mouth(i)?.Active = i == order;
        Node.Child("imagined")?.Children.ShowOnly(order);
        yield return Run(Narrate(frames[order].contentList, frames[order].clipList));
        Mouth(order)?.Hide();
        if (isAutoLoad) Next();
        else Buttons(true);
    }

    // The buttons come when everything is said, not between two lines.
    protected override void OnFrame() { }

    public override void FinishPart()
    {
        if (isQuiz) this.OpenQuiz(1, Node[0]);
        else base.FinishPart();
    }
}

/// <summary>Any pair may be found first. What belongs together is read out.</summary>
public class C12_L04_V7_quiz : CardDragPart
{
    /// <summary>Something else follows.</summary>
    public bool isNext;
    public Node? nexttrans;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, AnyOrderSlot>(cardList, cards, dtype);

    public override Steps ClickedRight(Node t)
    {
        var slot = t.Get<CardIdentifier>()!;
        Node["photos"][slot._identifier]["then"].Show();
        Player.PlayRightClickClip();
        // While its article is read, the photo fills the stage.
        var page = Node.Child("pages")?[slot._identifier];
        page?.Show();
        yield return Narrate(slot._rightdescription, slot._rightaudio);
        page?.Hide();
        Run(CorrectAnswer());
    }

    public override void FinishPart()
    {
        if (!isNext)
        {
            base.FinishPart();
            return;
        }
        Node.Hide();
        nexttrans!.Show();
    }
}

/// <summary>
/// Something is told, and then a quiz runs against the clock: the second child, with the seconds in the third. When the time is over, everything begins anew.
/// </summary>
public class C12_L04_V8 : IntroModel
{
    const int Seconds = 60;

    public bool isQuiz = true;

    /// <summary>Shows the seconds that are left.</summary>
    public Label? _mytimer;

    [NotStored] public int time = Seconds;

    /// <summary>The time was over once.</summary>
    [NotStored] public bool repeat_num;

    C12_L04_V8_quiz Quiz => Node[1].Get<C12_L04_V8_quiz>()!;

    protected override Node? Section => null;

    public override IEnumerable<string> Lacks()
    {
        if (frames.Length == 0) yield return "frames";
        if (isQuiz && (Node.Child(1)?.Get<C12_L04_V8_quiz>() is null || Node.Children.Count < 3 || _mytimer is null)) yield return "a quiz and a timer, its second and third child";
    }

    protected override void OnFrame() { }

    public override void FinishPart()
    {
        if (!isQuiz)
        {
            base.FinishPart();
            return;
        }
        this.OpenQuiz(1, Node[0]);
        Node[2].Show();
        // The first time it begins by itself.
        if (repeat_num) Quiz.Again();
        Run(time_counter());
    }

    public Steps time_counter()
    {
        for (time = Seconds; time > 0; time--)
        {
            _mytimer!.Text = $"{time}";
            yield return 1;
            if (Quiz.IsDone) yield break;
        }
        repeat_num = true;
        Node[0].Show();
        Node[1].Hide();
        Node[2].Hide();
        sectionNo = 0;
        BeginSection();
    }
}

/// <summary>A right card is gone at once.</summary>
public class C12_L04_V8_quiz : CardQuizPart
{
    /// <summary>All questions are answered.</summary>
    [NotStored] public bool IsDone { get; private set; }

    public void Again()
    {
        foreach (var card in cardTransList) card.Show();
        StartQuiz();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        Player.PlayRightClickClip();
        t.Hide();
        yield return .3f;
        NextQuestion();
    }

    public override void FinishPart()
    {
        IsDone = true;
        base.FinishPart();
    }
}

public class C12_L04_V9 : GapCards;
