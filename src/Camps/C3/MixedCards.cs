namespace Kestova.Camps;

// Card quizzes that ask in any order, each question until it is done.

/// <summary>Two right cards a question. The first question is only shown.</summary>
public class C3_L01_V8 : TwoTapPart
{
    protected override int? FirstDrawn => 1;
}

public class C3_L04_V8 : C3_L01_V8;

public class C3_L06_V4 : C3_L01_V8;

/// <summary>The first question tells what to do. Whoever is found then flies to the place of the same name, where its child "Image" waits for it.</summary>
public class C3_L02_V8 : CardOneTapBlankPart
{
    protected override int? FirstDrawn => 1;

    protected override void OnStart()
    {
        After(1, () =>
        {
            Narrate(problems[0]._questionText, problems[0]._questionAudio);
            base.OnStart();
        });
    }

    protected override void Arrive(Node card, Node slot)
    {
        if (slot.Child("Image") is { } picture)
        {
            card.Hide();
            picture.Show();
            return;
        }
        Log.Info($"\"{slot.Name}\" has no picture of its own");
        base.Arrive(card, slot);
    }
}

public class C3_L03_V8 : CardQuizPart
{
    protected override int? FirstDrawn => 0;
}

/// <summary>First tap who does it, then what it is done with: "dragon,crown". Cards that are found leave the board.</summary>
public class C3_L08_V2 : CardQuizPart
{
    /// <summary>The first of the two is found, and this is it.</summary>
    public bool isfirstAnswer;
    public Node? firstClickedTrans;

    protected override int? FirstDrawn => 0;

    protected override bool AsksAgain => true;

    string[] Wanted => Current!._answer.Split(',');

    public void OnCatchPanelClick(Node panel)
    {
        if (!canClick || isfirstAnswer) return;
        if (panel.Name == Wanted[0])
        {
            isfirstAnswer = true;
            firstClickedTrans = panel;
            Run(ClickedRight(panel));
        }
        else if (!panel.IsShaking()) Run(ClickWrong(panel));
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick || !isfirstAnswer) return;
        currentCard = card;
        if (Wanted[1] == card._identifier) Run(SecondClickedRight(card.Node));
        else if (!card.Node.IsShaking()) Run(ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        yield return 1;
    }

    protected virtual Steps SecondClickedRight(Node card)
    {
        Close();
        card.Child("right")?.Show();
        yield return 1;
        card.Hide();
        Run(CorrectAnswer());
        Forget();
    }

    void Forget()
    {
        isfirstAnswer = false;
        firstClickedTrans?.Child("right")?.Hide();
    }

    public override void NextQuestion()
    {
        // Who was right for a question that is skipped may be wrong for the next.
        Forget();
        base.NextQuestion();
    }
}

/// <summary>Something is explained first.</summary>
public class C3_L12_V8 : CardQuizPart
{
    public string instructionText = "";
    public Clip? instructionAudio;

    protected override int? FirstDrawn => 0;

    public override void StartQuiz() => Run(Instruct());

    Steps Instruct()
    {
        if (instructionText != "" && instructionAudio is not null) yield return Narrate(instructionText, instructionAudio);
        base.StartQuiz();
    }
}

/// <summary>Several right cards a question, in any order: "cat,dog,pig".</summary>
public class C3_L20_V8 : CardQuizPart
{
    /// <summary>Goes to the card that was wrong.</summary>
    public Node? wrongSign;

    public int rightMaxCountPerQuestion, _clickRightCount;

    protected override int? FirstDrawn => 0;

    public override void NextQuestion()
    {
        _clickRightCount = 0;
        foreach (var card in cardTransList) card.Child("right")?.Hide();
        base.NextQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        Run(Current!._answer.Names(card._identifier) ? ClickedRight(card.Node) : ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        if (t["right"].Active) yield break;
        t["right"].Show();
        if (++_clickRightCount >= rightMaxCountPerQuestion) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        // A finger that taps twice errs only once.
        if (wrongSign is { Active: true } && wrongSign.WorldPosition == t.WorldPosition) yield break;
        if (wrongSign is not null) wrongSign.WorldPosition = t.WorldPosition;
        WrongAnswer();
        ShowWrongSign(wrongSign);
    }
}
