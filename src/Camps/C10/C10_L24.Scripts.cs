namespace Kestova.Camps;

public class C10_L24_V2 : IntroModel;

/// <summary>It tells at once, since its pictures change with the seconds of their lines.</summary>
public class C10_L24_V4 : IntroModel
{
    protected override float Glance => 0;
}

public class C10_L24_V3 : C10_L24_V4
{
    public override void FinishPart() => this.FlyThrough(EndPart, 10);
}

/// <summary>It fades away.</summary>
public class C10_L24_V5 : C10_L24_V4
{
    public override void FinishPart()
    {
        this.LeavesPicture().Index = 0;
        Node.FadeTo(0, 1).Then(EndPart);
    }
}

/// <summary>
/// After each true or false there is a word to type, but for the third one. Goat speaks all the time.
/// "commit" may have a child "seen" with two pictures for each word: before it is found, and then.
/// </summary>
public class C10_L24_V6 : C10_L17_V2
{
    const int WithoutWord = 2;

    public InputField? input;

    /// <summary>The words to type: the question, its answer, and what is said to a right and to a wrong one.</summary>
    public Question[] submits = [];

    /// <summary>The word that is asked for, and whether it is typed now.</summary>
    [NotStored] public int questionNum;
    [NotStored] public bool isTyping;

    public override int Present => Node["commit"].Active ? contentList.Length + _twoStateList.Length + questionNum : base.Present;

    bool isRight;

    Question Asked => submits[questionNum];

    public override IEnumerable<string> Lacks()
    {
        if (submits.Length != _twoStateList.Length - 1 || submits.Any(s => s._extraAudio is null || s._wrongAudio is null))
            yield return "a word for each statement but one, with both replies";
        if (input is null || Node.Child("commit") is null) yield return "\"commit\" with a field";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps CheckResult(bool isCorrect)
    {
        isRight = isCorrect;
        return base.CheckResult(isCorrect);
    }

    // A right answer is followed by its word, before the next statement comes.
    protected override Steps? Reveal() => isRight && _currentIndex != WithoutWord ? NQuesetion() : null;

    public Steps NQuesetion()
    {
        Node["Common"].Hide();
        Node["commit"].Show();
        input!.Text = "";
        var now = questionNum;
        Node["commit"].Child("seen")?.Children.ShowOnly(now);
        yield return Narrate(Asked._questionText, Asked._questionAudio);
        isTyping = true;
        while (questionNum == now) yield return Wait.Frame;
        // What the last word has done is seen to the end.
        if (questionNum == submits.Length) yield break;
        Node["commit"].Hide();
        Node["Common"].Show();
    }

    public void SubmitButtonClick()
    {
        if (isTyping) Run(CheckAnswer());
    }

    public Steps CheckAnswer()
    {
        isTyping = false;
        if (input!.Text == Asked._answer)
        {
            Player.PlayRightClickClip();
            Node["commit"].Child("seen")?[questionNum].Children.ShowOnly(1);
            yield return Narrate(Asked._extraQuestion, Asked._extraAudio);
            questionNum++;
            yield break;
        }
        Node["commit"].AllBelow<HeadShake>().FirstOrDefault()?.Node.Pulse();
        yield return Narrate(Asked._wrongDescription, Asked._wrongAudio);
        input.Text = "";
        isTyping = true;
    }
}

/// <summary>Every second question is about the change. The price shows in "input" as soon as it is found, and until the change is.</summary>
public class C10_L24_V8 : CardQuizPart
{
    bool IsChange => questionNum % 2 > 0;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Any(p => p._extraAudio is null)) yield return "a second line for each question";
        foreach (var name in new[] { "0", "1", "input" })
            if (Node.Child(name)?.Children.Count * 2 < problems.Length) yield return $"\"{name}\" with a child for every other question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Node["input"].Children.ShowOnly(IsChange ? questionNum / 2 : -1);
        Node["0"].Children.ShowOnly(IsChange ? -1 : questionNum / 2);
        Node["1"].Children.ShowOnly(IsChange ? questionNum / 2 : -1);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Node["input"].Children.ShowOnly(questionNum / 2);
        return base.ClickedRight(t);
    }

    // The child hears first why it isn't so, and then the question.
    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        canClick = false;
        ShowWrongSign2(t["wrong"]);
        yield return 1;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        yield return Narrate(Current._extraQuestion, Current._extraAudio);
        if (mine != Round) yield break;
        canClick = true;
        WrongAnswer();
    }
}

/// <summary>
/// First five questions with one card each; then sentences with two gaps, which are filled one after the other.
/// Cards for second gaps have a "1" behind their names.
/// </summary>
public class C10_L24_V9 : CardQuizPart
{
    const int Cards = 5;

    /// <summary>So many gaps are filled.</summary>
    [NotStored] public int rightCount;

    bool IsSentence => questionNum >= Cards;

    Label Gap(int number) => Node["txt"][questionNum - Cards].AllBelow<Label>().Where(label => label.Node.Parent!.Name == "gap").ElementAt(number);

    IEnumerable<string> Wanted => Current?._answer.Split(',').Select((word, i) => i > 0 ? word + "1" : word) ?? [];

    // Nobody comes so near to words that their sentence is out of sight.
    protected override bool IsAnswer(Node choice) => !IsSentence && base.IsAnswer(choice);

    protected override bool? IsRight(Node choice) => choice.Get<CardIdentifier>() is { } card ? card._identifier == Wanted.ElementAtOrDefault(rightCount) : null;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("txt")?.Children.Count != problems.Length - Cards) yield return "a child of \"txt\" for each sentence";
        if (Node.Child("select") is null || Node.Child("select1") is null) yield return "\"select\" and \"select1\" with their cards";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        foreach (var (node, card) in cardList.Zip(cards))
            if (card._description is not null) node["face"].ShowFace(null, card._description);
    }

    protected override void TellQuestion()
    {
        rightCount = 0;
        (Node["select"].Active, Node["select1"].Active) = (!IsSentence, IsSentence);
        Node["txt"].Children.ShowOnly(questionNum - Cards);
        if (IsSentence) Player.ControlDescPanel(false);
        base.TellQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        if (IsRight(card.Node) == true) Run(ClickedRight(card.Node));
        else Run(ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        if (!IsSentence)
        {
            yield return Run(base.ClickedRight(t));
            yield break;
        }
        Gap(rightCount).Text = t.Get<CardIdentifier>()!._description!;
        if (++rightCount == 1)
        {
            t["right"].Flash(this, 1);
            yield break;
        }
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Narrate(null, t.Get<CardIdentifier>()!._rightaudio);
        t["right"].Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign2(t["wrong"]);
        Player.PlayWrongClickClip();
        yield return 1;
        if (mine == Round) WrongAnswer();
    }
}

public sealed class C10_L24_V7_DragItem : DragItem;

public sealed class C10_L24_V7_DragSlot : DragSlot;

/// <summary>
/// A food stall. Its owner shows how to buy a pizza; then the child chooses and pays as many meals as there are dishes.
/// </summary>
public class C10_L24_V7_CardDrag : MoneyDesk
{
    /// <summary>Here the child is told where the money goes.</summary>
    public const int Drags = 3;

    const int Shows = 1, Lays = 4, Sells = 8, Chooses = 9, Pays = 10, Thanks = 11;

    static readonly (string Food, int Price)[] menu =
    [
        ("chicken", 12),
        ("hotdog", 3),
        ("pizza", 4),
        ("hamburger", 6),
        ("corndog", 1),
        ("spaghetti", 8),
    ];

    readonly List<Node> laid = [];

    /// <summary>What there is to eat.</summary>
    public Card[] cards = [];
    public Node[] cardTransList = [];

    /// <summary>May the child choose now, or pay?</summary>
    [NotStored] public bool isCardClick, canPay;

    [NotStored] public int correctAnswerCount;

    int chosen;

    protected override int[] Worth => [1, 5, 10];

    protected override bool IsPaying => canPay;

    public static IEnumerable<(string Food, int Price)> Menu => menu;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length != Thanks + menu.Length) yield return "a line for each step, and one for each dish";
        if (cards.Length != menu.Length || cardTransList.Length != menu.Length) yield return "a card for each dish";
        foreach (var lack in base.Lacks().Concat(cardTransList.Without("right"))) yield return lack;
        foreach (var lack in new[] { Desk }.Without([.. menu.Select(m => m.Food + "1"), "btn"])) yield return lack;
    }

    protected override void OnStart()
    {
        cardTransList.Equip(cards, OnCardClick);
        base.OnStart();
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) =>
        Equip<C10_L24_V7_DragItem, C10_L24_V7_DragSlot>(cardList, cards, dtype);

    public override void NextQuestion()
    {
        if (correctAnswerCount == menu.Length) FinishPart();
        else base.NextQuestion();
    }

    protected override void TellQuestion()
    {
        (isCardClick, canPay) = (questionNum == Chooses, false);
        foreach (var (i, (food, _)) in menu.Index()) Desk[food + "1"].Active = questionNum == Thanks + i || questionNum == Sells && food == "pizza";
        Desk["btn"].Active = questionNum == Pays;
        if (questionNum == Sells) cursorObj!.Hide();
        if (questionNum is < Lays or Chooses)
        {
            TakeAway(laid);
            Count(0);
        }
        Begin(question_show());
    }

    public Steps question_show()
    {
        // From the first coin on each step lays one more.
        if (questionNum is >= Lays and < Sells)
        {
            yield return Run(Lay(thirdObj!, fourthObj!, laid));
            Write(questionNum - Lays + 1);
        }
        if (questionNum == Shows)
        {
            cursorObj!.Show();
            yield return cursorObj.MoveTo(firstObj!, 1);
            firstObj!["right"].Show();
        }
        yield return Narrate(Current!._questionText, Current._questionAudio);
        firstObj!["right"].Hide();
        canPay = questionNum == Pays;
        if (questionNum is Chooses or Pays) yield break;
        // Every thank-you leads back to the choice.
        if (questionNum >= Thanks) questionNum = Sells;
        Player.ControlNextPanel(false, true, false);
    }

    public void OnCardClick(CardIdentifier card)
    {
        if (!isCardClick) return;
        chosen = Array.FindIndex(menu, m => m.Food == card._identifier);
        price = menu[chosen].Price;
        card.Node["right"].Flash(this, 1);
        NextQuestion();
    }

    protected override void Paid()
    {
        Player.PlayRightClickClip();
        questionNum = Thanks + chosen - 1;
        NextQuestion();
        correctAnswerCount++;
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t.Child("wrong"));
        yield return 1;
        Count(0);
    }
}

public class C10_L24_V1 : PannedTale
{
    public override void FinishPart() => this.ShrinkAway();
}
