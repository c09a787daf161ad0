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

    public bool? Wants(Node tapped) => tapped == payButton!.Node ? currentPrice == price : tapped == clearButton!.Node ? currentPrice > price : null;
}
