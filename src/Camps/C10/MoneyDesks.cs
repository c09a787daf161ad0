namespace Kestova.Camps;

/// <summary>
/// Coins or notes are dragged to a desk, which counts them, until they are what something costs. They never run out.
/// "cashDesk" holds what changes there: "costAmount" with the sum, the buttons in "btn", and the goods.
/// </summary>
public abstract class MoneyDesk : CardDragPart, ISpelling, ILetterTaps
{
    public Button? payButton, clearButton;

    /// <summary>A second coin of the demonstration, and where that one goes.</summary>
    public Node? thirdObj, fourthObj;

    public int price, currentPrice;

    /// <summary>What each piece of money is worth, by its number.</summary>
    protected abstract int[] Worth { get; }

    protected abstract bool IsPaying { get; }

    protected Node Desk => Node["cashDesk"];

    protected override bool HasPointer => false;

    public override IEnumerable<string> Lacks()
    {
        if (payButton?.Node.Child("wrong") is null || clearButton is null) yield return "both buttons, and a wrong sign on the one that pays";
        if (Node.Child("cashDesk")?.Child("costAmount") is null) yield return "a \"cashDesk\" with the \"costAmount\"";
        if (new[] { cursorObj, firstObj, secondObj, thirdObj, fourthObj }.Contains(null)) yield return "a pointer, and two coins for it with their places";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        payButton!.Clicked.Add(PayButtonClick);
        clearButton!.Clicked.Add(ClearButtonClick);
        base.OnStart();
    }

    protected void Count(int amount)
    {
        currentPrice = amount;
        Write(amount);
    }

    protected void Write(int amount) => Desk["costAmount"]["text"].Get<Label>()!.Text = $"{amount}";

    int WorthOf(Node money) => Worth[int.Parse(money.Get<CardIdentifier>()!._identifier)];

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        if (IsPaying) Count(currentPrice + WorthOf(dragt));
        yield break;
    }

    public virtual void PayButtonClick()
    {
        if (!IsPaying) return;
        if (currentPrice == price) Paid();
        else Run(ClickWrong(payButton!.Node));
    }

    public virtual void ClearButtonClick()
    {
        if (IsPaying) Count(0);
    }

    protected abstract void Paid();

    /// <summary>The pointer lays a coin there, and leaves it.</summary>
    protected Steps Lay(Node coin, Node place, List<Node> laid)
    {
        yield return Run(cursorObj!.Demonstrate(coin, place, false, laid.Add, carries: 1));
        cursorObj!.MoveUnder(Node, keepPlace: true);
    }

    protected void TakeAway(List<Node> laid)
    {
        foreach (var coin in laid) coin.Destroy();
        laid.Clear();
        cursorObj!.Hide();
    }

    public bool Wants(Node card, Node place) => IsPaying && Worth.Where(worth => worth <= price - currentPrice).DefaultIfEmpty().Max() == WorthOf(card);

    public bool Misses(Node tapped) => tapped == payButton!.Node ? currentPrice != price : tapped == clearButton!.Node && currentPrice <= price;
}

public sealed class C10_L19_V8_DragItem : DragItem;
public sealed class C10_L19_V8_DragSlot : DragSlot;

/// <summary>Mouse shows how it is done; then three customers want to buy something. Who gives too much hears so.</summary>
public class C10_L19_V8_CardDrag : MoneyDesk
{
    const int Told = 1;

    static readonly (int Price, string Goods)[] sold = [(85, "chocolate"), (0, ""), (55, "lollipop"), (46, "gum"), (98, "potato")];

    readonly List<Node> laid = [];

    protected override int[] Worth => [1, 5, 10, 25];

    protected override bool IsPaying => questionNum > Told && Current is not null && canClick;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length != sold.Length || problems[Told]._extraAudio is null)
            yield return "a question for each of its goods, and in the second one what is said about too much money";
        foreach (var lack in base.Lacks()) yield return lack;
        foreach (var lack in new[] { Desk }.Without([.. sold.Where(s => s.Goods != "").SelectMany(s => new[] { s.Goods, s.Goods + "1" })])) yield return lack;
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) =>
        Equip<C10_L19_V8_DragItem, C10_L19_V8_DragSlot>(cardList, cards, dtype);

    protected override void TellQuestion()
    {
        TakeAway(laid);
        price = sold[questionNum].Price;
        Count(0);
        Desk["btn"].Active = questionNum > Told;
        Begin(question_show());
    }

    public Steps question_show()
    {
        if (questionNum != Told) Show("");
        if (questionNum > Told)
        {
            yield return Narrate(Current!._questionText, Current._questionAudio);
            yield break;
        }
        canClick = false;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        if (questionNum == Told)
        {
            Buttons(true);
            yield break;
        }
        Narrate(Current._extraQuestion, Current._extraAudio);
        foreach (var (coin, place, sum) in new[]
        {
            (firstObj, secondObj, 25),
            (firstObj, secondObj, 50),
            (firstObj, secondObj, 75),
            (thirdObj, fourthObj, 85),
        })
        {
            yield return Run(Lay(coin!, place!, laid));
            Write(sum);
        }
        Show("1");
        yield return 1.5f;
        NextQuestion();
    }

    // How the present goods look: on the desk, or sold.
    void Show(string how)
    {
        foreach (var (_, name) in sold)
        {
            if (name == "") continue;
            Desk[name].Active = how == "" && name == sold[questionNum].Goods;
            Desk[name + "1"].Active = how == "1" && name == sold[questionNum].Goods;
        }
    }

    protected override void Paid() => Run(Sold());

    Steps Sold()
    {
        Close();
        var mine = Round;
        Player.PlayRightClickClip();
        Show("1");
        yield return 2;
        if (mine == Round) NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var (mine, paid) = (Round, currentPrice);
        ShowWrongSign(t.Child("wrong"));
        Count(0);
        yield return 1;
        if (paid <= price || mine != Round) yield break;
        yield return Narrate(problems[Told]._extraQuestion, problems[Told]._extraAudio);
        if (mine == Round) Player.ShowDescText(Current!._questionText);
    }

    public override void FinishPart() => this.FlyThrough(base.FinishPart);
}

public sealed class C10_L24_V7_DragItem : DragItem;
public sealed class C10_L24_V7_DragSlot : DragSlot;

/// <summary>
/// A food stall. Its owner shows how to buy a pizza; then the child chooses and pays as many meals as there are dishes.
/// </summary>
public class C10_L24_V7_CardDrag : MoneyDesk
{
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
