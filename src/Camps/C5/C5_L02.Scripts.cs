namespace Kestova.Camps;

public class C5_L02_V3 : LookThenTap;

/// <summary>The same with a picture to each line.</summary>
public class C5_L02_V2 : C5_L01_V4
{
    protected override int PicturesNeeded => intersectionNo;

    protected override void ShowIntroItem() => introItemsList.ShowOnly(questionNum);
}

/// <summary>Every tap puts the clock a quarter of an hour on, and the next button asks Zarir whether he likes the time. The hour counts, give or take one.</summary>
public class C5_L02_V7 : QuizPart
{
    const int Step = 15;

    public Node? zarirNormal, zarirRight, zarirNoWay;

    /// <summary>"Oh, I see.", "No way!", "That's too early!" and "That's too late!"</summary>
    public Clip? clipRight, clipNoWay, clipEarly, clipLate;

    [NotStored] public int selectedHour, selectedMinute;
    public Label? textHour, textMinute, textNoon;

    /// <summary>A clock with hands that goes with the numbers, if there is one.</summary>
    public Node? hands;

    /// <summary>Night, dusk and day: what the hour brings lies behind him.</summary>
    public Node[] skies = [];

    /// <summary>A finger that stays on this button makes the time run.</summary>
    public Node? timerButton;

    const float HoldsAfter = .5f, Pace = .1f;

    double held;

    /// <summary>The buttons are on their way.</summary>
    [NotStored] public bool isTimerCount;

    public override IEnumerable<string> Lacks()
    {
        if (zarirNormal is null || zarirRight is null || zarirNoWay is null) yield return "Zarir's three faces";
        if (textHour is null || textMinute is null || textNoon is null) yield return "a clock";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnFrame()
    {
        if (timerButton is null || !World.Pointer.IsDown || World.Touched(World.Pointer.Position) is not { } touched || !(touched == timerButton || touched.Parent == timerButton))
        {
            held = 0;
            return;
        }
        held += World.Tick;
        if (held < HoldsAfter) return;
        held -= Pace;
        ClickTimer();
    }

    public void ClickTimer()
    {
        if (!canClick) return;
        selectedMinute = (selectedMinute + Step) % 60;
        if (selectedMinute == 0) selectedHour = (selectedHour + 1) % 24;
        Look(zarirNormal);
        Display();
        if (isTimerCount) return;
        isTimerCount = true;
        Run(ShowNextBtns());
    }

    Steps ShowNextBtns()
    {
        var mine = Round;
        yield return 5;
        if (mine == Round && isTimerCount) Buttons(true);
    }

    void Display()
    {
        textHour!.Text = selectedHour switch { 0 => "00", <= 12 => $"{selectedHour}", _ => $"{selectedHour - 12}" };
        textMinute!.Text = $"{selectedMinute:00}";
        textNoon!.Text = selectedHour < 12 ? "am" : "pm";
        hands?.SetTime(selectedHour, selectedMinute);
        skies.ShowOnly(selectedHour switch { < 6 or >= 21 => 0, < 8 or >= 18 => 1, _ => 2 });
    }

    void Look(Node? face) => new[] { zarirNormal, zarirRight, zarirNoWay }.ShowOnly(Array.IndexOf([zarirNormal, zarirRight, zarirNoWay], face));

    void ResetTimer()
    {
        selectedHour = selectedMinute = 0;
        isTimerCount = false;
        Look(zarirNormal);
        Display();
    }

    public override void NextQuestion()
    {
        ResetTimer();
        base.NextQuestion();
    }

    /// <summary>Hands the time in.</summary>
    public override void Next()
    {
        Buttons(false);
        isTimerCount = false;
        if (canClick) Run(CheckTimer());
    }

    Steps CheckTimer()
    {
        var late = selectedHour - int.Parse(Current!._answer);
        if (Math.Abs(late) > 1)
        {
            Look(zarirNoWay);
            _ = late switch { 2 => Narrate("That's too late!", clipLate), -2 => Narrate("That's too early!", clipEarly), _ => Narrate("No way!", clipNoWay) };
            yield break;
        }
        var mine = Round;
        canClick = false;
        // The clock goes on to the full hour.
        (selectedHour, selectedMinute) = (selectedHour - late, 0);
        Display();
        Look(zarirRight);
        yield return Narrate("Oh, I see.", clipRight);
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    /// <summary>He plays on until the part ends.</summary>
    public override void FinishPart()
    {
        selectedHour = int.Parse(problems[^1]._answer);
        Display();
        Look(zarirRight);
        base.FinishPart();
    }

    public override void Refresh()
    {
        Buttons(false);
        ResetTimer();
        Narrate(Current?._questionText, Current?._questionAudio);
    }

    public override void Previous()
    {
        Buttons(false);
        Depart();
        questionNum = Math.Max(-1, questionNum - 2);
        NextQuestion();
    }
}

/// <summary>Tap the picture that is named.</summary>
public class C5_L02_V8 : TwoHalves
{
    public Node[] itemsList = [];

    protected override void ShowQuizItem()
    {
        base.ShowQuizItem();
        foreach (var item in itemsList) item.Child("right")?.Hide();
    }

    public void ClickItem(int itemIdx)
    {
        if (canClick) Run(itemIdx == int.Parse(Current!._answer) ? ClickRightItem(itemIdx) : ClickWrongItem(itemIdx));
    }

    protected virtual Steps ClickRightItem(int itemIdx)
    {
        Open(false);
        itemsList[itemIdx].Child("right")?.Show();
        yield return Run(Reply());
        yield return Run(CorrectAnswer());
    }

    protected virtual Steps ClickWrongItem(int itemIdx)
    {
        var mine = Round;
        if (wrongSign is not null)
        {
            wrongSign.WorldPosition = itemsList[itemIdx].WorldPosition;
            ShowWrongSign(wrongSign);
        }
        if (Current?._wrongAudio is not null) yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
        if (mine == Round) WrongAnswer();
    }
}
