namespace Kestova.Camps;

static class Counting
{
    public static readonly string[] Numbers = ["One.", "Two.", "Three.", "Four.", "Five.", "Six.", "Seven.", "Eight.", "Nine.", "Ten."];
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
