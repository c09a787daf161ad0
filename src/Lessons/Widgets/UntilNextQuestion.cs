namespace Kestova.Lessons;

/// <summary>What has come goes when the next question does; after the last one it stays.</summary>
public sealed class UntilNextQuestion : Component
{
    int asked;

    QuizPart Quiz => Node.Above<QuizPart>()!;

    protected override void OnShown() => asked = Quiz.questionNum;

    protected override void OnFrame()
    {
        if (Quiz.questionNum != asked && Quiz.questionNum < Quiz.problems.Length) Node.Hide();
    }
}
