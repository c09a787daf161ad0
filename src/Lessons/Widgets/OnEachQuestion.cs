namespace Kestova.Lessons;

/// <summary>Sets something out anew whenever the quiz around it goes on to another question.</summary>
/// <param name="early">The first one is set out before it is asked.</param>
public abstract class OnEachQuestion<TQuiz>(bool early = false) : Component where TQuiz : QuizPart
{
    int last = -1;

    protected override void OnShown()
    {
        if (early) OnFrame();
    }

    protected override void OnFrame()
    {
        if (Node.Above<TQuiz>() is not { } quiz) return;
        var asked = early ? Math.Max(0, quiz.questionNum) : quiz.questionNum;
        if (asked < 0 || asked == last || asked >= quiz.problems.Length) return;
        last = asked;
        SetOut(quiz, asked);
    }

    /// <param name="asked">The question's number, from 0.</param>
    protected abstract void SetOut(TQuiz quiz, int asked);
}
