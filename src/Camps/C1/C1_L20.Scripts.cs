namespace Kestova.Camps;

/// <summary>The shop makes room for the board, where somebody guesses until a letter is written. Who goes back to the shop finds it where it went.</summary>
public class C1_L20_V1 : BoardPart
{
    /// <summary>What is guessed in each section, and who laughs about it.</summary>
    public Node?[] guesses = [];

    /// <summary>The first letter on the list, which is all that Horse knows.</summary>
    public Node?[] hints = [];

    /// <summary>Where each section plays.</summary>
    public Node[] places = [];
    public Node? fox;

    Node? brought;

    protected override void BeginSection()
    {
        guesses.ShowOnly(sectionNo);
        hints.ShowOnly(sectionNo);
        places.ShowOnly(sectionNo);
        base.BeginSection();
    }

    protected override void EndSection()
    {
        guesses.ShowOnly(-1);
        hints.ShowOnly(-1);
        brought?.Hide();
        fox!.Get<Actor>()!.Feeling = Feeling.None;
        base.EndSection();
    }

    /// <summary>What the letter really is for jumps onto the board.</summary>
    public void Bring(Node thing)
    {
        fox!.Get<Actor>()!.Feeling = Feeling.Laughs;
        brought = thing;
        hints.ShowOnly(-1);
        thing.Show();
        var place = thing.Position;
        thing.Position = place - new Vector2(1000, 250);
        thing.MoveTo(place, .45f);
    }

    /// <summary>The board comes with its first letter.</summary>
    public override void Next()
    {
        if (sectionNo == 0) itemsList[1]!.Show();
        base.Next();
    }

    public override void Previous()
    {
        Buttons(false);
        EndSection();
        if (sectionNo <= 1)
        {
            board!.Hide();
            study!.Show();
        }
        sectionNo = Math.Max(0, sectionNo - 1);
        if (sectionNo == 1) Run(OpenBoard());
        else BeginSection();
    }
}

/// <summary>Rub out all that is named. Some questions have a board of their own, and some share one.</summary>
public class C1_L20_V3 : CardQuizPart
{
    // The first question of each board.
    static readonly int[] begins = [0, 1, 2, 3, 8, 11, 13, 15];

    /// <summary>How the first child comes in: 0 from the side, 1 from above, 2 growing, -1 not at all.</summary>
    public int startupAnimationType = -1;

    /// <summary>Knows "Effect" and "Rotate".</summary>
    public Animator? animator;

    /// <summary>Follows each tap.</summary>
    public Node? eraser;

    /// <summary>How many cards each question wants.</summary>
    public int[] rightAnswersCount = [];

    public Node[] itemsPanelList = [];

    public int rightCount;

    public override IEnumerable<string> Lacks()
    {
        if (rightAnswersCount.Length < problems.Length) yield return "a number in rightAnswersCount for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        if (startupAnimationType == -1)
        {
            base.OnStart();
            return;
        }
        Node[0].ComeIn((Entrance)(startupAnimationType + 1), 1.5f).Then(() =>
        {
            if (startupAnimationType != 2) Node[0].Hide();
            itemsPanelList[0].Show();
            base.OnStart();
        });
    }

    public override void NextQuestion()
    {
        rightCount = 0;
        if (questionNum + 1 < problems.Length) itemsPanelList.ShowOnly(Array.FindLastIndex(begins, first => first <= questionNum + 1));
        base.NextQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        eraser!.Show();
        eraser.WorldPosition = World.Pointer.Position;
        base.OnCardClick(card);
    }

    public override Steps ClickedRight(Node t)
    {
        var mine = Round;
        canClick = false;
        animator!.Play("Effect");
        Player.PlayRightClickClip();
        t["right"].Show();
        t.ThrowStars();
        rightCount++;
        yield return .1f;
        t.Hide();
        if (mine != Round) yield break;
        if (rightCount < rightAnswersCount[questionNum]) canClick = true;
        else Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        WrongAnswer();
        animator!.Play("Rotate");
        ShowWrongSign(t["wrong"]);
        yield break;
    }
}

/// <summary>When all have what they wanted, there is one more picture.</summary>
public class C1_L20_V7 : IntroDragPart
{
    public Node? evening;

    public override void NextQuestion()
    {
        if (answerNum < answerTypeList.Length) base.NextQuestion();
        else Run(SitByTheFire());
    }

    Steps SitByTheFire()
    {
        evening!.Show();
        yield return Say("We are all happy. Good night!");
        yield return 1;
        EndPart();
    }
}

/// <summary>Each letter is written in its own colour.</summary>
public class C1_L20_V5 : WritingPart
{
    public Color[] colours = [];
    public Node[] letters = [];

    protected override void BeginSection()
    {
        mouseDraw!.penColour = colours[sectionNo];
        foreach (var letter in letters) letter.Hide();
        base.BeginSection();
    }

    /// <summary>What is written steps out of the paper.</summary>
    public void StepOut(Node letter) => letter.Show();
}
