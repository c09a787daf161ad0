namespace Kestova.Camps;

/// <summary>
/// A tale whose opening is heard only by who goes back to it. Then sentences want a word: their clips stand in <c>clipList</c> from entry 10 on,
/// and what is said after right and wrong drops is there, too. Each of quizItemsList has a "slot" whose child "right" is the missing word.
/// </summary>
public class C8_L02_V3 : GapQuizPart
{
    public const int FirstQuestion = 10, RightClip = 19, WrongClip = 20;

    public override IEnumerable<string> Lacks()
    {
        if (clipList.Length <= WrongClip || contentList.Length > FirstQuestion || FirstQuestion + correctAnswerList.Length > RightClip)
            yield return "clips for at most ten sections and nine questions, and for right and wrong drops";
        foreach (var lack in quizItemsList.Without("slot").Concat(quizItemsList.Select(item => item.Child("slot")).Without("right"))) yield return lack;
    }

    public override Steps Init()
    {
        yield return Wait.Frame;
        isStart = true;
    }

    public override Steps StartQuiz()
    {
        introPanel!.Child(sectionNo - 1)?.Hide();
        quizPanel!.Show();
        Ask();
        yield break;
    }

    protected override void Ask()
    {
        Player.ControlDescPanel(false);
        quizItemsList.ShowOnly(quizNum);
        Drags.canDrag = true;
        Narrate(null, clipList[FirstQuestion + quizNum]);
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback) => base.CheckDroppedItem(itemIdx, slotIdx, isRight =>
    {
        if (!isRight) Narrate(null, clipList[WrongClip]);
        callback(isRight);
    });

    public override Steps DragRightItem()
    {
        quizItemsList[quizNum]["slot"]["right"].Show();
        yield return Narrate(null, clipList[RightClip]);
        yield return .3f;
        NextQuiz();
    }
}

/// <summary>
/// The child chooses its question: buttons from "0" to "9" ask, and those from "10" on answer. After five questions "ButtonPanel1" takes the place of "ButtonPanel".
/// </summary>
public class C8_L02_V8 : SelectQuizPart
{
    const int FirstAnswer = 10, Half = 5, Offers = 4;

    public const float AnswersAt = 772;

    /// <summary>The numbers of four answers for each question, from above to below.</summary>
    public int[] offered = [];

    /// <summary>How many questions are done.</summary>
    [NotStored] public int problemCount;

    int told = -1;

    // One sees the questions to choose from, and then only what belongs to the chosen one. What it led to stays until the next one is chosen.
    protected override void OnFrame()
    {
        base.OnFrame();
        Node["QuizPanel"].Active = questionNum >= 0 || problemCount > 0;
        if (questionNum < 0 && told >= 0) Node["QuizPanel"][told].Child("right")?.Show();
        foreach (var button in Node["ButtonPanel"].Children.Concat(Node["ButtonPanel1"].Children))
        {
            var number = int.Parse(button.Name);
            var place = questionNum < 0 ? -1 : offered.AsSpan(questionNum * Offers, Offers).IndexOf(number);
            button.Active = number >= FirstAnswer ? place >= 0 : questionNum < 0 && !passedProblems.Contains(number);
            if (place >= 0) button.Position = new(AnswersAt, 300 - place * 225);
        }
    }

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = canClick = true;
        questionNum = -1;
    }

    public override void OnButtonClick(Node t)
    {
        if (!canClick) return;
        var number = int.Parse(t.Name);
        if (questionNum >= 0)
        {
            if (number >= FirstAnswer) base.OnButtonClick(t);
        }
        // No question is asked for its points twice.
        else if (number < FirstAnswer && !passedProblems.Contains(number))
        {
            questionNum = number;
            t.Child("right")?.Show();
            Run(CurrentQuestion());
        }
    }

    // An answer may come before the question is over.
    public override Steps CurrentQuestion()
    {
        Node.Child("QuizPanel")?.Children.ShowOnly(questionNum);
        var question = bigProblems[questionNum];
        yield return Run(Narrate(question._questionText, question._questionAudio));
    }

    public override void NextQuestion() => PrepairQuestion();

    protected override void GiveUp()
    {
        base.GiveUp();
        if (problemCount < bigProblems.Length) Say("Tap another balloon.");
    }

    /// <summary>Waits for the child to choose the next question.</summary>
    public virtual void PrepairQuestion()
    {
        _clickWrongCount = 0;
        (told, questionNum) = (questionNum, -1);
        if (++problemCount == Half)
        {
            Node.Child("ButtonPanel")?.Hide();
            Node.Child("ButtonPanel1")?.Show();
        }
        if (problemCount >= bigProblems.Length) FinishPart();
        else canClick = true;
    }
}

public class C8_L02_V4() : AskedGrid(-1, 8, 2, 4, 10, 9, 3, 7, 0, 6, 11, 1, 5);
