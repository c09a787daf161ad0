namespace Kestova.Lessons;

/// <summary>Sets something out anew whenever the quiz around it goes on to another question.</summary>
public abstract class OnEachQuestion<TQuiz> : Component where TQuiz : QuizPart
{
    int last = -1;

    protected override void OnFrame()
    {
        if (Node.Above<TQuiz>() is not { questionNum: >= 0 } quiz || quiz.questionNum == last || quiz.questionNum >= quiz.problems.Length) return;
        last = quiz.questionNum;
        SetOut(quiz, last);
    }

    /// <param name="asked">The question's number, from 0.</param>
    protected abstract void SetOut(TQuiz quiz, int asked);
}
