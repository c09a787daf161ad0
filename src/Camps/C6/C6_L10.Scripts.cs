namespace Kestova.Camps;

/// <summary>Units are told one after the other; the press after the last one opens a second stage on the same node, a quiz or a drag.</summary>
public abstract class UnitsThenMore : ContentModel_12_06
{
    protected override Action Asks => () =>
    {
        ClearContent(SectionCount - 1);
        Open();
    };

    // Whoever hears a unit again sees it again.
    protected override void BeginSection()
    {
        ClearCurrentContent(sectionNo);
        base.BeginSection();
    }

    /// <summary>The second stage.</summary>
    protected abstract void Open();
}

/// <summary>A card quiz beside a presentation, which calls <see cref="setStart"/> when it is over. Nothing is scored.</summary>
public abstract class CardsAfterUnits : CardQuizPart
{
    public Clip? _rightaudio;

    /// <summary>The presentation is over.</summary>
    public bool canStart;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("question") is null) yield return "a child \"question\" with the cards";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        if (!canStart) return;
        Node["question"].Show();
        base.OnStart();
    }

    public virtual void setStart()
    {
        canStart = true;
        OnStart();
    }
}

public class C6_L10_V1 : UnitsThenMore
{
    protected override void Open() => Node.Get<C6_L10_V1_CardQuiz>()!.setStart();
}

public class C6_L10_V1_CardQuiz : CardsAfterUnits
{
    /// <summary>It has begun once, and its cards can be tapped.</summary>
    public bool flag;

    public override void setStart()
    {
        if (flag)
        {
            questionNum = -1;
            Next();
            return;
        }
        base.setStart();
        flag = true;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Narrate(null, _rightaudio);
        t["right"].Hide();
        if (mine == Round) Next();
    }

    public override void Refresh()
    {
        questionNum--;
        Next();
    }
}

public class C6_L10_V2 : UnitsThenMore
{
    protected override void Open() => Node.Get<C6_L10_V2_CardDrag>()!.setStart();
}

/// <summary>Only the card that is asked for can be dragged. A place shows its first and its second mark.</summary>
public class C6_L10_V2_CardDrag : CardDragPart
{
    public bool canStart;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<C6_L10_V2_DragItem,
    C6_L10_V2_DragSlot>(cardList, cards, dtype);

    protected override void OnStart()
    {
        if (!canStart) return;
        Node["content"].Hide();
        Node["question"].Show();
        base.OnStart();
    }

    public void setStart()
    {
        canStart = true;
        OnStart();
    }
}

public class C6_L10_V2_DragItem : DragItemExtend;

public class C6_L10_V2_DragSlot : NamedSlot
{
    protected override void Take(CardDragPart part, CardItem item)
    {
        item.Node.Hide();
        if (Node["right"] is { Active: false }) Run(part.ClickedRight(Node));
        else if (Node["right1"] is { Active: false }) Run(part.ClickedRight1(Node));
    }
}

public class C6_L10_V3 : UnitsThenMore
{
    protected override void Open() => Node.Get<C6_L10_V3_CardQuiz>()!.setStart();
}

/// <summary>A right card shows its child "next" for good.</summary>
public class C6_L10_V3_CardQuiz : CardsAfterUnits
{
    const int LastThatOpens = 11;

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return .5f;
        t["right"].Hide();
        t["next"].Active = questionNum <= LastThatOpens;
        yield return .5f;
        if (mine == Round) NextQuestion();
    }
}

/// <summary>The buttons lead through the units and then through the questions, whose numbers go on from those of the units.</summary>
public class C6_L10_V4 : UnitsThenMore
{
    const int Hides = 3, Wobbles = 9;

    C6_L10_V4_CardQuiz Quiz => Node.Get<C6_L10_V4_CardQuiz>()!;

    protected override void Open() => Quiz.setStart();

    public override void Leaf(int by)
    {
        if (!IsOver)
        {
            base.Leaf(by);
            return;
        }
        if (by == 0) Quiz.AskAgain();
        else Quiz.Press(by);
        sectionNo = SectionCount + Math.Max(0, Quiz.questionNum);
    }

    public override Steps ShowContent(int order)
    {
        if (order == Hides) Node.Child("character")?.Child("middle")?.Hide();
        // Whoever goes back finds nothing of what came later.
        for (var i = 0; i < SectionCount; i++) ClearContent(i);
        Wobble(order == Wobbles);
        yield return Run(base.ShowContent(order));
        Wobble(false);
    }

    void Wobble(bool on)
    {
        if (contentUnits.ElementAtOrDefault(Wobbles)?.showTrans.FirstOrDefault()?.AllBelow<AnimateVibrate>().FirstOrDefault() is { } jelly) jelly.isAnimStop = !on;
    }
}

/// <summary>Who has found a card goes on with the next button.</summary>
public class C6_L10_V4_CardQuiz : CardsAfterUnits
{
    /// <summary>The card that was right last.</summary>
    [NotStored] public Node? currentTrans;

    protected override void OnStart()
    {
        if (!canStart) return;
        Node.Child("content")?.Hide();
        Node["question"].Child("8")?.Show();
        base.OnStart();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        currentTrans = t;
        t["right"].Show();
        yield return Narrate(null, _rightaudio);
        if (mine == Round) Buttons(true);
    }

    protected override void TellQuestion()
    {
        currentTrans?.Child("right")?.Hide();
        base.TellQuestion();
    }

    public void AskAgain()
    {
        Buttons(false);
        Depart();
        Ask(Math.Max(0, questionNum));
    }
}

public class C6_L10_V5_CardDrag : HurriedGuests;

public class C6_L10_V6 : C6_L01_V6;

/// <summary>
/// Two tables, the children "content" and "content1". At each, three lines are listened to, and then cards are dragged to it: only the one that is asked for moves.
/// The second table has a mark of its own for each question.
/// </summary>
public class C6_L10_V8_CardDrag : CardDragPart
{
    const int Listens = 3, SecondTable = 8;

    /// <summary>The mark that was shown last.</summary>
    [NotStored] public Node? rightTrans;

    bool OnlyListens => questionNum is < Listens or >= SecondTable and < SecondTable + Listens;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("content") is null || Node.Child("content1") is null) yield return "a first and a second table, \"content\" and \"content1\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<C6_L10_V8_DragItem,
    C6_L10_V8_DragSlot>(cardList, cards, dtype);

    // The buttons lead on here in a closing quiz, too.
    public override void Next()
    {
        Buttons(false);
        Depart();
        NextQuestion();
    }

    public override void Previous() => AskAnew(Math.Max(0, questionNum - 1));

    public override void Refresh() => AskAnew(questionNum);

    void AskAnew(int question)
    {
        Buttons(false);
        Depart();
        Ask(question);
        SplitAnswer();
    }

    protected override void TellQuestion()
    {
        Buttons(false);
        rightTrans?.Hide();
        (Node["content"].Active, Node["content1"].Active) = (questionNum < SecondTable, questionNum >= SecondTable);
        foreach (var card in dragItemList) card.Show();
        base.TellQuestion();
        if (!OnlyListens) return;
        canClick = false;
        Begin(question_show());
    }

    Steps question_show()
    {
        yield return Current?._questionAudio;
        Buttons(true);
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        var question = questionNum;
        rightTrans = dropt.Child("right");
        rightTrans?.Show();
        if (question >= SecondTable && rightTrans?.Child(question - SecondTable - Listens) is { } served)
        {
            rightTrans = served;
            served.Show();
        }
        dragt.Get<CardItem>()?.GotoInitPos();
        dragt.Hide();
        Run(CorrectAnswer());
        var mine = Round;
        yield return 1.5f;
        if (mine == Round) NextQuestion();
    }

    // The next question doesn't wait for the counter.
    public override Steps CorrectAnswer()
    {
        Close();
        yield return .5f;
        AddPoints();
    }
}

public class C6_L10_V8_DragItem : DragItemExtend;

public class C6_L10_V8_DragSlot : NamedSlot;

/// <summary>
/// Each unit asks something to which both answers are good. Either button can be pressed once, and its reply brings the next button.
/// The unit's thing may have the children "yes" and "no", which show what the answer leads to.
/// </summary>
public class C6_L10_V7 : ContentModel_12_06
{
    public string[] yesString = [], noString = [];
    public Clip?[] yesClip = [], noClip = [];

    /// <summary>Their child "clicked" shows for a moment.</summary>
    public Node? yesButton, noButton;

    /// <summary>The question has been heard.</summary>
    public bool canClick;

    public bool yesClicked, noClicked;

    Routine? asking;
    int turn;

    public override IEnumerable<string> Lacks()
    {
        if (yesButton is null || noButton is null) yield return "yesButton and noButton";
        if (new[] { yesString.Length, yesClip.Length, noString.Length, noClip.Length }.Min() < contentUnits.Length) yield return "both replies for each unit";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // Only a reply brings the buttons.
    protected override void OnFrame() { }

    public override Steps ShowContent(int order)
    {
        Consequence(null);
        asking = Run(base.ShowContent(order));
        yield return contentUnits[order].clipList[0];
        canClick = true;
    }

    public void OnYesBtnClicked()
    {
        if (yesClicked || !canClick) return;
        yesClicked = true;
        Consequence("yes");
        Run(ButtonClickRoutine(yesButton!, yesString[sectionNo], yesClip[sectionNo]));
    }

    public void OnNoBtnClicked()
    {
        if (noClicked || !canClick) return;
        noClicked = true;
        Consequence("no");
        Run(ButtonClickRoutine(noButton!, noString[sectionNo], noClip[sectionNo]));
    }

    void Consequence(string? answer)
    {
        if (contentUnits[sectionNo].showTrans.FirstOrDefault() is not { } thing) return;
        foreach (var name in new[] { "yes", "no" }) thing.Child(name)?.Hide();
        if (answer is not null) thing.Child(answer)?.Show();
    }

    public Steps ButtonClickRoutine(Node btn, string str, Clip? clip)
    {
        var mine = turn;
        asking?.Stop();
        btn.Child("clicked")?.Show();
        Narrate(str, clip);
        yield return 1;
        btn.Child("clicked")?.Hide();
        yield return Math.Max(0, (clip?.Length ?? 0) - .5f);
        if (mine == turn) Buttons(true);
    }

    public override void Leaf(int by)
    {
        turn++;
        asking?.Stop();
        noClicked = yesClicked = canClick = false;
        base.Leaf(by);
    }
}
