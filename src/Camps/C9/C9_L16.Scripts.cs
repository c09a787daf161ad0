namespace Kestova.Camps;

/// <summary>What old things on a market have in common.</summary>
static class FleaMarket
{
    /// <summary>They pop up one after the other, in an order that nobody expects.</summary>
    public static Steps PopUp(this Node things, IEnumerable<int> order)
    {
        yield return .5f;
        foreach (var i in order.Where(i => i < things.Children.Count))
        {
            yield return .15f;
            things[i].Show();
        }
    }

    /// <summary>Only one of them shows its "right", or none.</summary>
    public static void Mark(this Node things, int which)
    {
        foreach (var (i, thing) in things.Children.Index()) thing.Child("right")?.Active = i == which;
    }
}

/// <summary>Two friends open the market, "Intro"; then the view goes from thing to thing.</summary>
public class C9_L16_V1 : TourPart
{
    /// <summary>The opening lines share a clip.</summary>
    public string[] introList = [];
    public Clip? introClip;

    static readonly int[] itemIndex = [10, 3, 7, 0, 4, 2, 6, 5, 9, 8, 1];

    Node Things => Main["things"];

    // The opening comes before the first section.
    protected override Node? Section => sectionNo < 0 ? Node["Intro"] : base.Section;

    public override Steps Init()
    {
        sectionNo = -1;
        yield return Run(Things.PopUp(itemIndex));
        BeginSection();
    }

    public override void PlayContent(int order)
    {
        Things.Mark(order);
        if (order >= 0)
        {
            base.PlayContent(order);
            return;
        }
        Main.MoveTo(Node["Intro"], 0);
        Main.Zoom = 1;
        Begin(Narrate(introList, [introClip], byLetters: true));
    }

    public override void Previous()
    {
        Buttons(false);
        EndSection();
        sectionNo = Math.Max(-1, sectionNo - 1);
        BeginSection();
    }
}

/// <summary>Each thing can be touched once, and tells about itself. "Owner" speaks.</summary>
public class C9_L16_V2 : Part
{
    public string[] introList = [];
    public Clip? introClip;

    /// <summary>One line for each child of "Main".</summary>
    public string[] contentList = [];
    public Clip?[] clipList = [];

    [NotStored] public bool canClick;

    /// <summary>How many have been heard?</summary>
    [NotStored] public int clickedCount;

    static readonly int[] itemIndex = [9, 3, 6, 0, 4, 2, 5, 8, 7, 1];

    Node Things => Node["Main"];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Main")?.Children.Count != contentList.Length || !clipList.Suits(contentList))
            yield return "a line and a clip for each child of \"Main\"";
        foreach (var lack in Things.Children.Without("button")) yield return lack;
    }

    protected override void OnStart() => Run(Init());

    Steps Init()
    {
        yield return Run(Things.PopUp(itemIndex));
        if (introList.Length > 0) yield return Run(Narrate(introList, [introClip], byLetters: true));
        Player.ShowDescText("");
        canClick = true;
    }

    public virtual void OnClickItem(int index)
    {
        if (canClick) Run(PlayContent(index));
    }

    Steps PlayContent(int index)
    {
        canClick = false;
        clickedCount++;
        Things.Mark(index);
        yield return Narrate(contentList[index], clipList[index]);
        Things.Mark(-1);
        Things[index]["button"].Hide();
        Player.ShowDescText("");
        canClick = clickedCount < Things.Children.Count;
        if (!canClick) FinishPart();
    }

    public override void FinishPart() => this.ShrinkAway();
}

/// <summary>Two lines for each thing, the second of which says what nobody has seen before.</summary>
public class C9_L16_V3 : TourPart
{
    // Somebody lives in this one.
    const int Inhabited = 3;

    Node Things => Main["things"];

    protected override int SectionCount => contentList.Length / 2;

    public override void PlayContent(int order)
    {
        state.ElementAtOrDefault(order)?.Show(Main);
        Things.Mark(order);
        Things[Inhabited].Child("image")?.Active = order == Inhabited;
        var lines = order * 2;
        Begin(Narrate(contentList[lines..(lines + 2)], clipList[lines..(lines + 2)]));
    }
}

/// <summary>A wrong card says at once why.</summary>
public class C9_L16_V5 : CardQuizPart
{
    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign2(t.Child("wrong"));
        yield return .3f;
        if (mine != Round) yield break;
        var card = t.Get<CardIdentifier>()!;
        if (card._wrongaudio is not null) yield return Narrate(card._wrongdescription, card._wrongaudio);
        if (mine == Round) WrongAnswer();
    }
}

/// <summary>Guess what things cost, from ten cents to five dollars. A wrong price tells whether the right one is higher or lower.</summary>
public class C9_L16_V6 : QuizPart
{
    public string introList = "";
    public Clip? introClip, rightClip, higherClip, lowerClip;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Buttons")?.Child(0)?.Child("text") is null) yield return "a price to copy in \"Buttons\", with a child \"text\"";
        if (Node.Child("Main")?.Children.Count != problems.Length) yield return "a child of \"Main\" for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps BeforeQuestions()
    {
        UpdateButtons();
        yield return Narrate(introList, introClip);
    }

    void UpdateButtons()
    {
        var buttons = Node["Buttons"];
        for (var cents = 10; cents <= 500; cents += 5)
        {
            var price = buttons[0].Copy(buttons);
            price.Name = price["text"].Get<Label>()!.Text = $"${cents / 100}.{cents % 100:00}";
            price.Need<Button>().Clicked.Add(OnClickItem, price);
            price.Show();
        }
        Fit();
    }

    protected override void TellQuestion()
    {
        Node["Main"].Children.ShowOnly(questionNum);
        foreach (var price in Prices) price.Show();
        Fit();
        base.TellQuestion();
    }

    IEnumerable<Node> Prices => Node["Buttons"].Children.Skip(1);

    // The fewer are left, the larger they are.
    void Fit()
    {
        if (Node["Buttons"].Get<Grid>() is not { } grid) return;
        var (room, left) = (Node["Buttons"].Size, Prices.Where(price => price.Active).ToArray());
        var columns = (int)MathF.Ceiling(MathF.Sqrt(left.Length * room.X / room.Y / 1.6f));
        var rows = (left.Length + columns - 1) / columns;
        (grid.Columns, grid.Cell) = (columns, new(Math.Min(330, room.X / columns - 8), Math.Min(200, room.Y / rows - 9)));
        foreach (var price in left) (price["text"].Size, price["text"].Get<Label>()!.FontSize) = (grid.Cell, Math.Min(grid.Cell.Y * .56f, grid.Cell.X * .33f));
    }

    public void OnClickItem(Node t)
    {
        if (canClick) Run(t.Name == Current!._answer ? ClickRight(t) : ClickWrong(t.Name));
    }

    Steps ClickRight(Node t)
    {
        Close();
        t.Child("right")?.Show();
        t.Shine();
        yield return Narrate("You've got it!", rightClip);
        t.Child("right")?.Hide();
        NextQuestion();
    }

    Steps ClickWrong(string price)
    {
        var isLess = Dollars(price) < Dollars(Current!._answer);
        // What it can't be any more goes.
        foreach (var other in Prices)
            if (isLess ? Dollars(other.Name) <= Dollars(price) : Dollars(other.Name) >= Dollars(price)) other.Hide();
        Fit();
        // The thing itself jumps, or ducks behind the counter.
        var thing = Node["Main"][questionNum].Children[^1];
        thing.MoveTo(new Vector2(thing.Position.X, isLess ? 90 : -170), .15f).Ease(Ease.Out).Then(() => thing.MoveTo(new Vector2(thing.Position.X, 0), isLess ? .2f : .6f).Ease(Ease.In));
        return Holding(Once(Narrate(isLess ? "Higher!" : "Lower!", isLess ? higherClip : lowerClip)));
    }

    static Steps Once(Wait wait)
    {
        yield return wait;
    }

    static decimal Dollars(string price) => decimal.Parse(price.Trim('$'), System.Globalization.CultureInfo.InvariantCulture);
}

/// <summary>Who says two lines in a row says them in one breath.</summary>
public class C9_L16_V7 : TalkPart
{
    protected override void OnStart()
    {
        for (var i = 0; i < talks.Length - 1; i++)
            talks[i].keepPlaying |= talks[i].clipList[0]?.Voice == talks[i + 1].clipList[0]?.Voice;
        base.OnStart();
    }

    public override void FinishPart()
    {
        Node.Child("EndFrame")?.Show();
        this.ShrinkAway();
    }
}

/// <summary>As soon as a thing has found its friend, one hears how it fits.</summary>
public class C9_L16_V8 : BasketHoldingPart
{
    /// <summary>For each question.</summary>
    public string[] fits = [];
    public Clip?[] fitClips = [];

    public override Steps CorrectAnswer()
    {
        Narrate(fits[questionNum], fitClips[questionNum]);
        return base.CorrectAnswer();
    }
}

/// <summary>Two words are missing, and both are typed.</summary>
public class C9_L16_V9 : SelectQuizPart
{
    /// <summary>Hands them in.</summary>
    public Node? btn;

    public InputField? input1, input2;

    protected override string? Expects(InputField field) => bigProblems.ElementAtOrDefault(questionNum)?._answer.Split(',')[field == input1 ? 0 : 1];

    public override IEnumerable<string> Lacks()
    {
        if (btn is null || input1 is null || input2 is null) yield return "btn, input1 and input2";
        if (bigProblems.Any(p => p._answer.Split(',').Length != 2)) yield return "two words for each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (questionNum >= bigProblems.Length) return;
        input1!.Text = input2!.Text = "";
    }

    /// <summary>The enter key hands in, too, when both words are there.</summary>
    public void OnEnter(string typed)
    {
        if (input1!.Text != "" && input2!.Text != "") OnSubmit();
    }

    public void OnSubmit()
    {
        if (!canClick) return;
        canClick = false;
        btn!.ScaleTo(1.25f, .25f).Then(() => btn.ScaleTo(1, .25f));
        var isRight = bigProblems[questionNum]._answer == $"{input1!.Text},{input2!.Text}";
        Run(isRight ? ClickedRight(btn) : ClickedWrong(btn));
    }
}

public class C9_L16_V8_modify : BasketHoldingPart;
