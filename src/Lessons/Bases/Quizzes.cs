using static Kestova.Lessons.Kit;
using static Kestova.Engine.Make;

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

    /// <summary>Cards in two rows of five. They don't lie in the order of the questions.</summary>
    public Node Table(params (string Line, Node Face)[] questions)
    {
        problems = [.. questions.Select(q => Kit.Ask(q.Line))];
        itemsList = [.. questions.Select((q, i) =>
        {
            var (row, column) = Math.DivRem(i * 7 % 10, 5);
            return Group($"card {i}", -610 + column * 305, 225 - row * 330, 275, 300, new Shape { Radius = 50, Shadow = 12 }, RightMark(275, 300), q.Face).Calls(ClickItem, i);
        })];
        return WithCounter(Scene(this, [.. itemsList, wrongSign = WrongSign(180)]), this);
    }

    /// <summary>The same with the answers wherever you want them, and somebody who leads.</summary>
    public Node Table(Staging at, Grows grows, Node leads, params (string Line, Sprite Picture)[] questions)
    {
        problems = [.. questions.Select(q => Kit.Ask(q.Line))];
        var answers = StageFor([.. questions.Select(q => (q.Picture.Name, q.Picture))], at).Mixed().Calls(ClickItem);
        itemsList = answers.Cards;
        return WithCounter(Scene(this, [answers.Scenery, .. itemsList, leads, wrongSign = WrongSign(180)]), this, grows);
    }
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
