namespace Kestova.Lessons;

/// <summary>Each question has two right cards, in any order: "cat,dog". The part's first children may be groups of cards that take turns.</summary>
public class TwoTapPart : CardQuizPart
{
    /// <summary>Is the first of the right cards found?</summary>
    public bool isfirstAnswer;

    /// <summary>The second card of the demonstration; later the second that was found, as <see cref="CardQuizPart.firstObj"/> is the first.</summary>
    public Node? secondObj;

    /// <summary>Entry k says how many questions the groups 0 to k have together.</summary>
    public int[] bigProblems = [];

    /// <summary>Heard with every right card.</summary>
    public Clip? rightClip;

    public int currentbigProblem;

    /// <summary>Touches go through the transparent parts of the cards' pictures.</summary>
    public bool isAlphaHitTestMinimumThreshold;

    /// <summary>The cards that the demonstration points at and that the child has found.</summary>
    protected virtual Node?[] Found => [firstObj, secondObj];

    protected virtual void Forget() => firstObj = secondObj = null;

    public override void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick)
    {
        base.UpdatePanel(cardList, cards, isAddClick);
        if (!isAlphaHitTestMinimumThreshold) return;
        foreach (var card in cardList)
            if (card.Get<Picture>() is { } picture) picture.TouchAlpha = .1f;
    }

    public override Steps StartTutorial() => Demonstrate(0, 2);

    protected Steps Demonstrate(float pause, float pace)
    {
        yield return 1;
        yield return Narrate(Current?._questionText ?? "", Current?._questionAudio);
        if (cursorObj is null || firstObj is null)
        {
            Run(Unveiling(Init()));
            yield break;
        }
        if (pause > 0) yield return pause;
        cursorObj.Show();
        foreach (var card in Found.OfType<Node>())
        {
            yield return cursorObj.MoveTo(card, pace);
            card.Child("right")?.Show();
        }
        cursorObj.Hide();
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return 2;
        if (isTutorial)
        {
            Mark(Found, false);
            Forget();
        }
        Run(Unveiling(Init()));
    }

    static void Mark(IEnumerable<Node?> cards, bool isRight)
    {
        foreach (var card in cards)
            if (card?.Child("right") is { } mark) mark.Active = isRight;
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        if (!Current!._answer.Names(card._identifier)) Run(ClickWrong(card.Node));
        else Find(card);
    }

    /// <summary>One of the right cards was tapped.</summary>
    protected virtual void Find(CardIdentifier card)
    {
        if (!isfirstAnswer)
        {
            isfirstAnswer = true;
            Pick(firstObj = card.Node);
            return;
        }
        Free(firstObj);
        Complete(secondObj = card.Node);
    }

    /// <summary>Marks a card, which then can't be tapped again.</summary>
    protected virtual void Pick(Node card)
    {
        Run(ClickedRight(card));
        if (card.Get<Button>() is { } button) button.Interactable = false;
    }

    protected static void Free(Node? card)
    {
        if (card?.Get<Button>() is { } button) button.Interactable = true;
    }

    /// <summary>The last card that the question asks for.</summary>
    protected virtual void Complete(Node card)
    {
        Run(ClickedRight(card));
        Close();
        Run(CorrectAnswer());
    }

    // The marks stay until the next question.
    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        if (rightClip is not null) Narrate(null, rightClip);
        yield return 1;
    }

    public override Steps ClickWrong(Node t)
    {
        WrongAnswer();
        ShowWrongSign(t.Child("wrong"));
        yield break;
    }

    public virtual void ResetQuestion()
    {
        isfirstAnswer = false;
        Mark(Found, false);
        foreach (var card in Found) Free(card);
    }

    public override void NextQuestion()
    {
        ResetQuestion();
        AskAny(NextNumber());
    }

    public override void PreviousQuestion()
    {
        ResetQuestion();
        if (FirstDrawn is { } first)
        {
            passedProblems.Remove(questionNum);
            AskAny(this.Draw(first) ?? questionNum);
        }
        else AskAny(Math.Max(0, questionNum - 1));
        Buttons(true);
    }

    /// <summary>After a demonstration a closing quiz has ten questions left.</summary>
    protected int AfterDemonstration => isTutorial && problems.Length == 11 ? 1 : 0;

    void AskAny(int question)
    {
        ShowGroup(question);
        Ask(question);
    }

    /// <summary>Shows the group of cards that a question belongs to.</summary>
    protected void ShowGroup(int question)
    {
        var group = bigProblems.Count(end => end <= question);
        if (group == currentbigProblem || Node.Child(group) is not { } next) return;
        Node.Child(currentbigProblem)?.Hide();
        next.Show();
        currentbigProblem = group;
    }
}

/// <summary>The same with questions in any order. Touches go through the transparent parts of the cards' pictures.</summary>
public class TwoTapPart2 : TwoTapPart
{
    public TwoTapPart2() => isAlphaHitTestMinimumThreshold = true;

    protected override int? FirstDrawn => AfterDemonstration;
}

/// <summary>Three right cards: the first two in the order of the answer, "cat,dog,pig", and then one more.</summary>
public class ThreeTapPart : TwoTapPart
{
    public Node? thirdObj;

    /// <summary>Is the second of the right cards found, too?</summary>
    public bool isSecondAnswer;

    protected override Node?[] Found => [firstObj, secondObj, thirdObj];

    protected override void Forget() => firstObj = secondObj = thirdObj = null;

    public override Steps StartTutorial() => Demonstrate(1, 1);

    protected override void Find(CardIdentifier card)
    {
        var order = Current!._answer.Split(',');
        if (!isfirstAnswer && card._identifier == order[0])
        {
            isfirstAnswer = true;
            Pick(firstObj = card.Node);
        }
        else if (!isSecondAnswer && card._identifier == order.ElementAtOrDefault(1))
        {
            if (!isfirstAnswer) return;
            isSecondAnswer = true;
            Pick(secondObj = card.Node);
        }
        else if (isfirstAnswer && isSecondAnswer) Complete(thirdObj = card.Node);
        else TooEarly(card.Node);
    }

    /// <summary>A right card before its turn.</summary>
    protected virtual void TooEarly(Node card) { }

    public override void ResetQuestion()
    {
        isSecondAnswer = false;
        base.ResetQuestion();
    }
}

/// <summary>The same with questions in any order.</summary>
public class ThreeTapPart2 : ThreeTapPart
{
    public ThreeTapPart2() => isAlphaHitTestMinimumThreshold = true;

    protected override int? FirstDrawn => AfterDemonstration;
}

/// <summary>Find all five cards; each is counted aloud.</summary>
public class FiveTapPart : CardQuizPart
{
    // For scripts that go by groups of cards, as two-card quizzes do.
    public bool isfirstAnswer;
    public Node? secondObj;
    public int[] bigProblems = [];
    public int currentbigProblem;

    /// <summary>How many cards a question asks for, and how many of them are found.</summary>
    [NotStored] public int CorrectAnswerCount = 5, currentAnswer;

    /// <summary>The counts from one on.</summary>
    public Clip?[] correctAudioList = [];

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        if (!Current!._answer.Names(card._identifier))
        {
            Run(ClickWrong(card.Node));
            return;
        }
        if (currentAnswer >= CorrectAnswerCount) return;
        Run(ClickedRight(card.Node));
        card.Node.Get<Button>()!.Interactable = false;
        Narrate($"{currentAnswer + 1}", correctAudioList.ElementAtOrDefault(currentAnswer));
        if (++currentAnswer == CorrectAnswerCount) Run(NextStep());
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        yield return 1;
    }

    public override Steps ClickWrong(Node t)
    {
        WrongAnswer();
        ShowWrongSign(t.Child("wrong"));
        yield break;
    }

    Steps NextStep()
    {
        Close();
        var mine = Round;
        yield return correctAudioList.ElementAtOrDefault(currentAnswer - 1);
        if (mine == Round) NextQuestion();
    }

    public virtual void ResetQuestion()
    {
        foreach (var card in cardTransList) card.Child("right")?.Hide();
        Lock(true);
    }

    void Lock(bool isLocked)
    {
        foreach (var card in cardTransList)
            if (card.Get<Button>() is { } button) button.Interactable = !isLocked;
    }

    public override void NextQuestion() => Run(Listen(base.NextQuestion));

    public override void PreviousQuestion() => Run(Listen(base.PreviousQuestion));

    // The cards wait until the question is asked.
    Steps Listen(Action ask)
    {
        ResetQuestion();
        ask();
        if (Current is null) yield break;
        var mine = Round;
        yield return Current._questionAudio;
        if (mine != Round) yield break;
        Lock(false);
        currentAnswer = 0;
    }
}
