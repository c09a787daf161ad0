namespace Kestova.Camps;

/// <summary>Places are told, a child of the part each. The last child has them all, and the child taps those that questions ask for.</summary>
public class C9_L11_V2 : QuizPart
{
    const int Sections = 7;

    /// <summary>What is told about each place.</summary>
    public string[] explain = [];
    public Clip?[] problem = [];

    public TapItem[] items = [];
    public Node[] itemObjs = [];

    /// <summary>The present section; behind the last one the questions have begun.</summary>
    public int sectionNo { get => ToldFirst.Page; set => ToldFirst.Page = value; }

    protected override ToldFirst ToldFirst => field ??= new(this, () => Sections, Tell, Open) { Leaves = section => Node[section].Hide() };

    public override IEnumerable<string> Lacks()
    {
        if (explain.Length < Sections || problem.Length < Sections) yield return $"{Sections} sections with their clips";
        if (Node.Children.Count <= Sections) yield return "a child for each section and one for the questions";
        foreach (var question in problems)
            if (!Array.Exists(items, item => item._identifier == question._answer)) yield return $"an item \"{question._answer}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Begin(Init());

    public override Steps Init()
    {
        questionNum = 0;
        isStart = true;
        yield return 1.5f;
        ToldFirst.Tell();
    }

    Steps Tell(int section)
    {
        Node[section].Show();
        yield return 1;
        yield return Narrate(explain[section], problem[section]);
    }

    void Open()
    {
        Node[Sections].Show();
        itemObjs.Equip(items, buttonCallBack);
        Begin(ShowNextCard());
    }

    Steps ShowNextCard()
    {
        canClick = false;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        yield return .5f;
        canClick = true;
    }

    // A question stays until it is answered.
    public override void Leaf(int by) { }

    public void buttonCallBack(TapItemIdentifier t)
    {
        if (!canClick) return;
        canClick = false;
        Begin(t._identifier == Current!._answer ? CorrectAnswer(t.Node) : ClickWrong(t.Node));
    }

    public virtual Steps CorrectAnswer(Node t)
    {
        if (Current!._extraAudio is { } reply)
        {
            t.Child("border")?.Show();
            yield return Narrate(Current._extraQuestion, reply);
            yield return .5f;
            // The last one stays.
            if (questionNum < problems.Length - 1) t.Child("border")?.Hide();
        }
        else Player.PlayRightClickClip();
        questionNum++;
        if (Current is null) FinishPart();
        else Begin(ShowNextCard());
    }

    public virtual Steps ClickWrong(Node t)
    {
        if (Current!._wrongAudio is { } hint && t.Child("wrong") is { } sign)
        {
            ShowWrongSign2(sign);
            yield return Narrate(Current._wrongDescription, hint);
        }
        Begin(ShowNextCard());
    }
}

/// <summary>Things are told, and then they are packed.</summary>
public class C9_L11_V3 : MarkedPlaces
{
    protected override void OnStart() => Begin(PlayContent());

    protected override void AskNext()
    {
        if (sectionNo == contentList.Length) base.OnStart();
        else base.AskNext();
    }
}

/// <summary>Only the card that the question asks for can be moved. Others shake their heads as soon as they are touched, and that costs nothing.</summary>
public class CardDragPart_L11_V5 : CardDragPart
{
    /// <summary>What happens in the painting that each question asks for. It fills the stage as soon as that hangs in the frame.</summary>
    public Node[] alive = [];

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem_L11_V5, DragSlot_L11_V5>(cardList, cards, dtype);

    public override Steps ClickWrong(Node t)
    {
        Log.Info("clicked wrong card");
        if (t.Child("wrong") is not { Active: false } sign) yield break;
        sign.Show();
        yield return 1.5f;
        sign.Hide();
    }

    public override Steps CorrectAnswer()
    {
        Close();
        var (mine, page) = (Round, alive[questionNum]);
        yield return .6f;
        page.Show();
        yield return Praise(slotItemList[0][0]);
        yield return .8f;
        if (mine != Round) yield break;
        if (questionNum < problems.Length - 1) page.Hide();
        // The frame is empty again.
        slotItemList[0][0].Hide();
        yield return Run(base.CorrectAnswer());
    }
}

public sealed class DragItem_L11_V5 : CardItem
{
    /// <summary>May the present drag move it?</summary>
    [NotStored] public bool is_Drag;

    static CardDragPart_L11_V5? Quiz => World.Find<CardDragPart_L11_V5>() is { canClick: true } part ? part : null;

    bool IsWanted(CardDragPart part) => Node.Get<CardIdentifier>()?._identifier == part.dragname;

    public override void OnPress(Pointer pointer)
    {
        if (Quiz is { } part && !IsWanted(part)) Run(part.ClickWrong(Node));
    }

    public override void OnDragBegin(Pointer pointer)
    {
        is_Drag = Quiz is { } part && IsWanted(part);
        if (is_Drag) base.OnDragBegin(pointer);
    }

    public override void OnDrag(Pointer pointer)
    {
        if (is_Drag) base.OnDrag(pointer);
    }
}

public sealed class DragSlot_L11_V5 : MotionDragSlot;

/// <summary>A memory game whose cards lie face down from the beginning.</summary>
public class C9_L11_V8 : CardPartB
{
    /// <summary>Each animal at home, called by its card. It fills the stage for a moment.</summary>
    public Node[] seen = [];

    /// <summary>What is said of each.</summary>
    public string[] told = [];

    public override void CheckMatch()
    {
        var (one, other) = (selectedCard1!, selectedCard2!);
        var isFound = one != other && IsPair(one, other);
        base.CheckMatch();
        if (!isFound) return;
        // The animal goes home, and leaves its card.
        var (home, animal) = one.Get<CardIdentifier>()!._sprite!.Name.StartsWith("home", StringComparison.Ordinal) ? (one, other) : (other, one);
        home.Child(1)!.Add(Make.Pic(animal.Get<CardIdentifier>()!._sprite!, 0, home.Height * -.14f, home.Height * .8f));
        Run(Together(home, animal));
    }

    Steps Together(Node home, Node animal)
    {
        yield return .8f;
        animal.ScaleTo(.01f, .3f);
        var now = Array.FindIndex(seen, page => page.Name == animal.Get<CardIdentifier>()!._identifier);
        if (now < 0) yield break;
        yield return .4f;
        _isStarted = false;
        seen[now].Show();
        yield return Say(told[now]);
        yield return 1;
        seen[now].Hide();
        _isStarted = true;
    }

    public override Steps AnswerIntro()
    {
        _isStarted = true;
        yield break;
    }
}

/// <summary>Ten answers in three steps. The third mistake in one of them takes it away.</summary>
public class C9_L11_V9 : OneOfEachRow<C9_L11_V9_Data>
{
    const int Mistakes = 3;

    /// <summary>Copied for each word.</summary>
    public Node? m_btn;

    /// <summary>The sentence so far.</summary>
    [NotStored] public string str = "";
    [NotStored] public int wcount;

    double mistake;

    protected override void OnStart()
    {
        PlaceCounter();
        base.OnStart();
    }

    public override Steps Init_Screen()
    {
        (str, wcount) = ("", 0);
        Buttons(false);
        s_parent!.DestroyChildren();
        mData = s_parent.Brings(Page.s_obj!);
        Narrate(Page.question, Page.sound);
        Offer(new(.745f, .955f, .36f, .34f), m_btn!, Page.text);
        yield break;
    }

    public override Steps Sec_Screen()
    {
        Offer(new(.745f, .955f, .36f, .34f), m_btn!, Page.text1);
        return Say(0);
    }

    public override Steps Third_Screen()
    {
        Offer(new(.745f, .955f, .28f, .46f), m_btn!, Page.text2);
        // These are long, and have two lines.
        foreach (var word in btnText) (word.Get<NotHigher>()!.high, word["Txt"].Get<Label>()!.Wrap) = (190, true);
        return Say(1);
    }

    Steps Say(int row)
    {
        str = $"{str} {Word(row)}".Trim();
        yield return Narrate($"{str} …", Spoken(Word(row), voice));
    }

    public override Steps Final()
    {
        TakeWords();
        str += $" {Word(2)}.";
        mData!.Child("right")?.Show();
        // Who drums on all words wins nothing.
        if (wcount == 0 || World.HasRestedSince(mistake)) Add(100);
        yield return Narrate(str, Page.audio);
        yield return .5f;
        Next();
    }

    protected override void Missed()
    {
        mistake = World.LastTouch;
        if (++wcount < Mistakes) return;
        TakeWords();
        Next();
    }
}

public sealed class C9_L11_V9_Data : AskedWordRows;

/// <summary>Keeps a word's board low where there is more room than it needs, so one sees the picture between them.</summary>
public sealed class NotHigher : Component
{
    public float high = 150;

    protected override void OnFrame()
    {
        if (Node.Height > high) Node.Size = Node.Size with { Y = Node.Size.Y + high - Node.Height };
    }
}

/// <summary>Wrong cards say why, and the question is asked again.</summary>
public class C9_L11_V4 : AnsweringCards
{
    protected override bool Repeats => true;

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        yield return Run(base.ClickWrong(t));
        if (mine == Round) WrongAnswer();
    }
}
