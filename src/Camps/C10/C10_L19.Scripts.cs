namespace Kestova.Camps;

/// <summary>The quiz moves on after every fourth question. Its first children are the places, whose cards have lines of their own.</summary>
public class C10_L19_V3 : CardQuizPart
{
    const int Each = 4;

    protected override void TellQuestion()
    {
        Node.Children.Take((problems.Length + Each - 1) / Each).ShowOnly(questionNum / Each);
        base.TellQuestion();
    }
}

/// <summary>In two of its scenes something changes line by line, "looks": one thing turns round, and another one is eaten up, with time to chew.</summary>
public class C10_L19_V6 : IntroModel
{
    const int Eating = 4;
    const float Chewing = 3;

    public override Steps ShowContent(int order)
    {
        var looks = Section!.Child("looks");
        yield return Run(Narrate(frames[order].contentList,
            frames[order].clipList,
            gap: order == Eating ? Chewing : 0,
            each: line => looks?.Children.ShowOnly(line)));
        if (isAutoLoad) Next();
        else Buttons(true);
    }

    public override void FinishPart() => this.ShrinkAway();
}

public class C10_L19_V51 : IntroGroup;

public class C10_L19_V5 : CashRegister
{
    protected override int[] Prices => [1500, 6600, 1800, 9700];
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

/// <summary>Two sellers ask five questions each, and what belongs to each of them shows with them. Right and wrong answers have their own lines.</summary>
public class C10_L19_V9 : TypedAnswer
{
    const int Each = 5;

    /// <summary>For each seller the place, the seller, and the button that hands in.</summary>
    public Node[] BtnGroup = [];

    public override IEnumerable<string> Lacks()
    {
        if (BtnGroup.Length != 2) yield return "two sellers";
        if (problems.Any(p => p._extraAudio is null || p._wrongAudio is null)) yield return "two replies for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        BtnGroup.ShowOnly(questionNum / Each);
        value_input!.Text = "";
        Narrate(Current!._questionText, Current._questionAudio);
    }

    public override void Submit() => BtnSubmitClicked();

    // Nobody answers while somebody speaks.
    public void BtnSubmitClicked()
    {
        if (!canClick || _audioSource.IsPlaying || Current is null) return;
        Run(Fits ? ExtraQuestion() : PlayWrong());
    }

    public override Steps ExtraQuestion()
    {
        Close();
        var mine = Round;
        Player.PlayRightClickClip();
        // Its picture goes on.
        foreach (var then in Node.AllBelow<Consequence>().Where(c => c.Node.Parent!.Shown).ToArray()) then.Node.Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) Run(CorrectAnswer());
    }

    public Steps PlayWrong()
    {
        var mine = Round;
        _imgWrong.Pulse();
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        if (mine != Round) yield break;
        WrongAnswer();
        if (mine == Round) Narrate(Current._questionText, Current._questionAudio);
    }
}
