namespace Kestova.Lessons;

/// <summary>Whatever has been found lies there again soon after the next question, so that nobody knows the last things by what is left.</summary>
public sealed class LiesThereAgain : Component
{
    const double Plays = 2.5;

    int asked;
    double since;

    protected override void OnFrame()
    {
        var quiz = Node.Above<QuizPart>()!;
        if (quiz.questionNum < 0 || quiz.questionNum >= quiz.problems.Length) return;
        if (quiz.questionNum != asked) (asked, since) = (quiz.questionNum, 0);
        since += World.Tick;
        if (since < Plays) return;
        foreach (var thing in quiz is MultiSelectPart several ? several.itemlist : quiz.Choices)
        {
            if (thing.Name == quiz.problems[asked]._answer) continue;
            thing["right"].Hide();
            thing.Child("found")?.Hide();
            thing.Child("waits")?.Show();
        }
    }
}
