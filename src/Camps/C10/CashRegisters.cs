using System.Globalization;

namespace Kestova.Camps;

/// <summary>
/// Customers buy something, and the child pays for them with notes and coins. Nothing is scored: only the exact price leads on.
/// A question may have an opening line, its first text for mistakes; then it is asked, and its last line brings the money.
/// </summary>
public abstract class CashRegister : CardQuizPart, ILetterTaps
{
    static readonly int[] money = [2000, 1000, 500, 100, 25, 10, 5, 1];

    /// <summary>The prices, in cents.</summary>
    protected abstract int[] Prices { get; }

    /// <summary>A rest after the thanks.</summary>
    protected virtual float Rest => 0;

    /// <summary>What lies there already, in cents, and where that is written.</summary>
    public int pay_value;
    public Node? value_text;

    public Clip? pass_audio, more_audio, much_audio;

    /// <summary>What is seen while they talk, and what is there to pay with.</summary>
    public Node[] display_objects = [];

    /// <summary>What goes on when somebody has paid: groups with a picture for each question.</summary>
    public Node[] sold = [];

    bool isPaid;
    readonly List<int> given = [];

    /// <summary>So many notes or coins of that kind lie there already.</summary>
    public int Given(int cents) => given.Count(money => money == cents);

    public override IEnumerable<string> Lacks()
    {
        if (display_objects.Length != 2 || value_text is null) yield return "what is seen before and while the child pays, and a text for the amount";
        if (problems.Length != Prices.Length) yield return "a question for each of its prices";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        isPaid = false;
        BtnClearClicked();
        display_objects.ShowOnly(0);
        Begin(Question());
    }

    // There are eight kinds of money. Who is lost sees what comes next.
    protected override void OnFrame()
    {
        base.OnFrame();
        if (display_objects[1].Shown) Shared.Beckon(() => display_objects[1].Children.FirstOrDefault(money => Wants(money) == true));
    }

    public Steps Question()
    {
        if (Current!._wrongAudio is { } opening) yield return Narrate(Current._wrongDescription, opening);
        yield return Narrate(Current._questionText, Current._questionAudio);
        display_objects.ShowOnly(1);
        yield return Narrate(Current._extraQuestion, Current._extraAudio);
    }

    public void Btn20Clicked() => Add(2000);
    public void Btn10Clicked() => Add(1000);
    public void Btn5Clicked() => Add(500);
    public void Btn1Clicked() => Add(100);
    public void Btn25cClicked() => Add(25);
    public void Btn10cClicked() => Add(10);
    public void Btn5cClicked() => Add(5);
    public void Btn1cClicked() => Add(1);

    void Add(int cents)
    {
        if (isPaid) return;
        pay_value += cents;
        given.Add(cents);
        ShowValue();
    }

    void Write(string amount) => value_text!["text"].Get<Label>()!.Text = amount;

    public void ShowValue() => Write((pay_value / 100m).ToString(pay_value % 100 == 0 ? "0" : "0.00", CultureInfo.InvariantCulture));

    public void BtnClearClicked()
    {
        if (isPaid) return;
        pay_value = 0;
        given.Clear();
        Write("");
    }

    public void BtnAudioClicked()
    {
        if (!isPaid) Begin(CurrentQuestion());
    }

    // Who presses twice pays once.
    public void BtnPayClicked()
    {
        if (isPaid || Current is null) return;
        isPaid = pay_value == Prices[questionNum];
        Begin(isPaid ? Thank() : pay_value < Prices[questionNum] ? More() : Much());
    }

    public Steps Thank()
    {
        foreach (var pictures in sold) pictures.GoesOn();
        yield return 1;
        yield return Narrate("Thank you, sir!", pass_audio);
        yield return Rest;
        NextQuestion();
    }

    public Steps More()
    {
        yield return 1;
        yield return Narrate("More!", more_audio);
    }

    public Steps Much()
    {
        yield return 1;
        yield return Narrate("That's too much!", much_audio);
    }

    /// <summary>The largest note or coin that isn't too much is right, and in the end the button that pays.</summary>
    public bool? Wants(Node tapped)
    {
        if (Current is null || tapped.Get<Button>() is null) return null;
        var left = Prices[questionNum] - pay_value;
        return tapped.Name == (left < 0 ? "clear" : left == 0 ? "pay" : $"{Array.Find(money, m => m <= left)}");
    }
}

/// <summary>Something to buy, and what the customer and the seller say about it. The first line may be empty, and so may the price, when it should only be heard. Whoever has paid takes it.</summary>
sealed record Purchase(Sprite Thing, string Price, string Wish, string Offer, string Answer, Node Buyer, Node Paid);

static class RegisterScenes
{
    /// <summary>What is bought lies on the counter between both, and before it the money.</summary>
    public static Node Of(CashRegister part, Place place, Color counter, string seller, string buyer, params IReadOnlyList<Purchase> purchases)
    {
        part.problems = [.. purchases.Select(p => new Question
        {
            _wrongDescription = p.Wish,
            _wrongAudio = p.Wish == "" ? null : Spoken(p.Wish, buyer),
            _questionText = p.Offer,
            _questionAudio = Spoken(p.Offer, seller),
            _extraQuestion = p.Answer,
            _extraAudio = Spoken(p.Answer, buyer),
        })];
        (part.pass_audio, part.more_audio, part.much_audio) = (
            Spoken("Thank you, sir!", seller),
            Spoken("More!", seller),
            Spoken("That's too much!", seller));
        // What is paid stands below the price.
        part.value_text = Panel("amount", 405, -110, 290, 110, Color.Ink,
            Named("dollars", Text("$", 66, -105, 0, 70, color: "#8CF0B8", weight: 800)),
            Text("", 66, 25, 0, 210, color: "#8CF0B8", weight: 800));
        part.sold =
        [
            AskedCards.Seen(purchases.Select(p => AsOne(HappensWithWords.Until(p.Buyer, p.Paid)))),
            AskedCards.Seen(purchases.Select(p => AsOne(HappensWithWords.Until(AsOne(Pic(p.Thing, 20, 60, 500), p.Price.Length switch { 0 => null, > 4 => PriceTag(p.Price, 350, 26, 104), _ => PriceTag(p.Price, 405, 30, 130) }))))),
        ];
        const float y = -282;
        var (notes, coins) = (SideBySide(4, 290).Select(x => x - 345).ToArray(), SideBySide(4, 156).Select(x => x + 560).ToArray());
        part.display_objects =
        [
            Group("nothing yet", 0, 0, 0, 0),
            Later(Group("money", 0, 0, 0, 0,
                Note(20, notes[0], y, 276).Pays(part.Btn20Clicked, 2000),
                Note(10, notes[1], y, 276).Pays(part.Btn10Clicked, 1000),
                Note(5, notes[2], y, 276).Pays(part.Btn5Clicked, 500),
                Note(1, notes[3], y, 276).Pays(part.Btn1Clicked, 100),
                Coin(25, coins[0], y, 144).Pays(part.Btn25cClicked, 25),
                Coin(10, coins[1], y, 144).Pays(part.Btn10cClicked, 10),
                Coin(5, coins[2], y, 144).Pays(part.Btn5cClicked, 5),
                Coin(1, coins[3], y, 144).Pays(part.Btn1cClicked, 1),
                part.value_text,
                TextButton("clear", "Back", -846, -448, 210, 112, Color.Red, part.BtnClearClicked),
                TextButton("pay", "Pay", 770, -448, 330, 126, Color.Green, part.BtnPayClicked),
                Ear("again", part.BtnAudioClicked))),
        ];
        return On(place, Scene(part,
        [
            AsOne(part.sold[0], Friend(seller, 760, Pose.Stand, seller is "mouse" or "🐔" ? 1.5f : 1.15f, Worktops.Behind + 80)),
            Worktops.Worktop(counter),
            part.sold[1],
            .. part.display_objects,
        ]));
    }

    static Node Pays(this Node money, Action pressed, int cents)
    {
        money.Need<Button>().Clicked.Add(pressed);
        return Named($"{cents}", money);
    }
}
