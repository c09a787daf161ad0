namespace Kestova.Camps;

// Quizzes with buttons and things to tap that ask in any order, each question until it is done.

/// <summary>Answer buttons, one try for each question. The first question is only shown. Where there is a picture for each in the child "pictures", it shows.</summary>
public class C3_L05_V8 : CardYesNoPart
{
    // So long before a question is over the buttons open.
    const float Early = .8f;

    protected override int? FirstDrawn => 1;

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (Current is null) return;
        Node.Child("pictures")?.Children.ShowOnly(questionNum);
        Run(WaitAudio());
    }

    public Steps WaitAudio()
    {
        var mine = Round;
        canClick = false;
        yield return Math.Max(0, (Current?._questionAudio?.Length ?? 0) - Early);
        if (mine == Round) canClick = true;
    }

    public override void WrongAnswer()
    {
        Pass();
        NextQuestion();
    }
}

/// <summary>Yes or no about a picture, one try for each question.</summary>
public class C3_L13_V8 : CardYNPart
{
    protected override int? FirstDrawn => 0;

    public override Steps ClickedWrong()
    {
        Pass();
        return base.ClickedWrong();
    }

    public override void CurQuestion() => NextQuestion();

    // A second line doesn't keep the child waiting.
    public override void NextQuestion()
    {
        base.NextQuestion();
        canClick = Current is not null;
    }
}

/// <summary>Tap the thing whose number the answer names. The first question tells what to do.</summary>
public class C3_L15_V8 : ItemQuiz
{
    protected override int? FirstDrawn => 1;

    protected override bool AsksAgain => true;

    protected override int RightItem => int.Parse(Current!._answer);

    public override void StartQuiz() => Run(Instruct());

    Steps Instruct()
    {
        isStart = true;
        yield return Narrate(Current?._questionText, Current?._questionAudio);
        NextQuestion();
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        canClick = Current is not null;
    }
}

/// <summary>One thing in each of two rows: "2,0".</summary>
public class C3_L16_V8 : QuizPart
{
    public Node[] itemsFirstList = [], itemsSecondList = [];
    public Node? wrongSign;

    /// <summary>One of the two is found.</summary>
    public bool isAlreadyRightClicked;

    [NotStored] public string[] answersList = [];

    protected override int? FirstDrawn => 0;

    public override void NextQuestion()
    {
        foreach (var item in itemsFirstList.Concat(itemsSecondList)) item["right"].Hide();
        isAlreadyRightClicked = false;
        base.NextQuestion();
        answersList = Current?._answer.Split(',') ?? [];
    }

    public void ClickFirstLineItem(int itemIdx) => Judge(itemsFirstList[itemIdx], itemIdx, 0);

    public void ClickSecondLineItem(int itemIdx) => Judge(itemsSecondList[itemIdx], itemIdx, 1);

    void Judge(Node item, int itemIdx, int row)
    {
        if (!canClick) return;
        if (itemIdx != int.Parse(answersList[row]))
        {
            // A finger that taps twice errs only once.
            if (wrongSign!.Active && wrongSign.WorldPosition == item.WorldPosition) return;
            wrongSign.WorldPosition = item.WorldPosition;
            WrongAnswer();
            ShowWrongSign(wrongSign);
            return;
        }
        if (item["right"].Active) return;
        item["right"].Show();
        if (isAlreadyRightClicked) Run(CorrectAnswer());
        isAlreadyRightClicked = true;
    }
}

/// <summary>Thing i answers question i.</summary>
public class C3_L21_V8 : ItemQuiz
{
    protected override int? FirstDrawn => 0;
}
