namespace Kestova.Lessons;

/// <summary>Sets something out anew whenever the quiz around it goes on to another question.</summary>
/// <param name="early">The first one is set out before it is asked.</param>
public abstract class OnEachQuestion<TQuiz>(bool early = false) : Component where TQuiz : QuizPart
{
    // Before a quiz begins it doesn't know its answers.
    (int Asked, bool HasBegun) last = (-1, false);

    protected override void OnShown()
    {
        if (early) OnFrame();
    }

    protected override void OnFrame()
    {
        if (Node.Above<TQuiz>() is not { } quiz) return;
        var asked = early ? Math.Max(0, quiz.questionNum) : quiz.questionNum;
        if (asked < 0 || (asked, quiz.Enabled) == last || asked >= quiz.problems.Length) return;
        last = (asked, quiz.Enabled);
        SetOut(quiz, asked);
    }

    /// <param name="asked">The question's number, from 0.</param>
    protected abstract void SetOut(TQuiz quiz, int asked);
}
