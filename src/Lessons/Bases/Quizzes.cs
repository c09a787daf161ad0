using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Things to touch; thing i is the answer to question i, unless a script knows better. Each has a right mark, and one wrong sign serves all.</summary>
public abstract class ItemQuiz : QuizPart
{
    public Node[] itemsList = [];
    public Node? wrongSign;

    /// <summary>The thing that answers the present question.</summary>
    protected virtual int RightItem => questionNum;

    protected internal override IEnumerable<Node> Choices => itemsList;

    protected internal override bool IsAnswer(Node choice) => Array.IndexOf(itemsList, choice) == RightItem;

    protected override void OnStart()
    {
        questionNum = _score = 0;
        Run(EndTutorial());
    }

    public override void NextQuestion()
    {
        foreach (var item in itemsList) item["right"].Hide();
        base.NextQuestion();
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        if (itemIdx != RightItem)
        {
            Run(ClickWrong(itemIdx));
            return;
        }
        itemsList[itemIdx]["right"].Show();
        Run(CorrectAnswer());
    }

    Steps ClickWrong(int itemIdx)
    {
        var mine = Round;
        canClick = false;
        WrongAnswer();
        wrongSign!.WorldPosition = itemsList[itemIdx].WorldPosition;
        ShowWrongSign(wrongSign);
        yield return .5f;
        if (mine == Round) GoOn();
    }

    /// <summary>After a wrong answer: the child tries again, unless a script knows better.</summary>
    protected virtual void GoOn() => canClick = true;
}

/// <summary>Questions with two buttons. Each has one try.</summary>
public abstract class TwoButtonQuiz : QuizPart
{
    /// <summary>The right button for each question.</summary>
    protected abstract int[] Answers { get; }

    protected abstract Node Button(int number);

    /// <summary>Shows a button as pressed, or as before.</summary>
    protected abstract void Light(int number, bool lit);

    protected override void OnStart()
    {
        _score = 0;
        Run(EndTutorial());
    }

    public override void NextQuestion()
    {
        Light(0, false);
        Light(1, false);
        base.NextQuestion();
        // Where there is a picture for each question, it shows.
        if (questionNum < problems.Length) Node.Child("pictures")?.Children.ShowOnly(questionNum);
    }

    protected void Judge(int number)
    {
        if (!canClick) return;
        if (number != Answers[questionNum])
        {
            Wrong(number);
            return;
        }
        Light(number, true);
        Button(number).Shine();
        Run(CorrectAnswer());
    }

    protected abstract void Wrong(int number);
}
