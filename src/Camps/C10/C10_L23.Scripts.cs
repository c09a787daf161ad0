namespace Kestova.Camps;

/// <summary>
/// Somebody shows how a thing is loaded; then the child finds the others that belong there, in any order. Each card says why it does, or why it doesn't.
/// </summary>
public class C10_L23_V2 : CardDragPart
{
    const int All = 4;

    /// <summary>So many things are loaded.</summary>
    [NotStored] public int rightCount;

    public override IEnumerable<string> Lacks()
    {
        if (dragItems.Any(card => card._rightaudio is null == card._wrongaudio is null)) yield return "one reply for each card";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // The demonstration is the first question.
    public override void StartQuiz()
    {
        isStart = true;
        questionNum = 0;
        Player.ControlNextPanel(false, true, false);
    }

    public override Steps ClickedRight(Node t)
    {
        rightCount++;
        var (mine, card) = (Round, t.Get<DragSlot>()!.dragItem!.Node.Get<CardIdentifier>()!);
        yield return Narrate(card._rightdescription, card._rightaudio);
        if (rightCount == All && mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        var card = t.Get<CardIdentifier>()!;
        t.Child("wrong").Pulse();
        yield return Narrate(card._wrongdescription, card._wrongaudio);
    }

    public override void FinishPart() => this.FlyThrough(base.FinishPart);
}

public class C10_L23_V3 : C10_L17_V2
{
    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>Ships come and go. The buttons wait until a ship has arrived, however short its line is.</summary>
public class C10_L23_V4 : IntroModel
{
    public const float Voyage = 14;

    public override Steps ShowContent(int order)
    {
        var begun = World.Time;
        yield return Run(Narrate(frames[order].contentList, frames[order].clipList));
        yield return Voyage - (float)(World.Time - begun);
        Buttons(true);
    }
}

/// <summary>Each thing has a container of its own, and shows in it when it is loaded.</summary>
public class C10_L23_V5 : CardDragPart
{
    protected override bool HasPointer => false;

    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>An answer of several cards, which are tapped in their order.</summary>
public class C10_L23_V6 : CardQuizPart
{
    /// <summary>The cards of the present answer, and how many of them are found.</summary>
    [NotStored] public string[] qstr = [];
    [NotStored] public int rightCount;

    protected override bool KeepsMarks => true;

    protected override void TellQuestion()
    {
        (qstr, rightCount) = (Current!._answer.Split(','), 0);
        foreach (var card in cardTransList) card["right"].Hide();
        base.TellQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick || card.Node["right"].Active) return;
        currentCard = card;
        if (card._identifier != qstr[rightCount])
        {
            Run(ClickWrong(card.Node));
            return;
        }
        if (++rightCount == qstr.Length)
        {
            Run(ClickedRight(card.Node));
            return;
        }
        card.Node["right"].Show();
        Player.PlayRightClickClip();
    }

    public override void FinishPart() => this.FlyThrough(base.FinishPart);
}

public class C10_L23_V7 : CardQuizPart
{
    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>Each question has its scene, and one more is for the end. After each right answer something goes up from "slot".</summary>
public class C10_L23_V8 : CardQuizPart
{
    const int Biggest = 8;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("scenes")?.Children.Count != problems.Length + 1) yield return "a child of \"scenes\" for each question, and one for the end";
        foreach (var lack in base.Lacks().Concat(new[] { Node["slot"] }.Without("spark", "missile9"))) yield return lack;
    }

    protected override void TellQuestion()
    {
        Node["scenes"].Children.ShowOnly(questionNum);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, rocket) = (Round, Node["slot"][questionNum == Biggest ? "missile9" : "spark"]);
        t["right"].Show();
        yield return Praise(t, rings: false);
        t["right"].Hide();
        rocket.Show();
        yield return 2.5f;
        rocket.Hide();
        if (mine == Round) NextQuestion();
    }

    public override void FinishPart()
    {
        Close();
        Node["scenes"].Children.ShowOnly(problems.Length);
        foreach (var card in cardTransList) card.Hide();
        Run(Applaud());
    }

    Steps Applaud()
    {
        yield return Say("Ooooh! The biggest duck in the world!", "pip happy");
        yield return 1;
        this.FlyThrough(base.FinishPart);
    }
}

public sealed class C10_L23_V9_DragItem : DragItem;
public sealed class C10_L23_V9_DragSlot : DragSlot;

/// <summary>Five things are dragged to those who need them, and then five questions have cards of their own.</summary>
public class C10_L23_V9_CardDrag : CardDragPart
{
    const int Drags = 5;

    /// <summary>The first one belongs to all drags, and each of the others to a question.</summary>
    public Node[] panels = [];

    protected override bool HasPointer => false;

    public override IEnumerable<string> Lacks()
    {
        if (panels.Length != problems.Length - Drags + 1) yield return "a panel for the drags, and one for each question after them";
        var cards = panels.Skip(1).SelectMany(p => p.Children).Where(c => c.Get<Button>() is not null);
        foreach (var lack in base.Lacks().Concat(cards.Without("right", "wrong"))) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) =>
        Equip<C10_L23_V9_DragItem, C10_L23_V9_DragSlot>(cardList, cards, dtype);

    protected override void TellQuestion()
    {
        panels.ShowOnly(Math.Max(0, questionNum - Drags + 1));
        base.TellQuestion();
    }

    public void OnCardClick(Node card)
    {
        if (!canClick) return;
        if (Current!._answer == card.Name)
        {
            Player.PlayRightClickClip();
            Run(ClickedRight(card));
        }
        else Run(ClickWrong(card));
    }
}

public class C10_L23_V1 : PannedTale;
