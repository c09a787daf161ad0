namespace Kestova.Camps;

/// <summary>Of a quiz's many cards only a few are there with each question, always in other places.</summary>
public sealed class SomeCards : Component
{
    /// <summary>Where they are.</summary>
    public Vector2[] At = [];

    /// <summary>From so far away they come gliding.</summary>
    public Vector2 From;

    int shown = -1;

    protected override void OnShown() => Turn();

    protected override void OnFrame() => Turn();

    void Turn()
    {
        var quiz = Node.Get<CardQuizPart>()!;
        var (cards, question) = (quiz.cardTransList, Math.Max(0, quiz.questionNum));
        if (question == shown || question >= quiz.problems.Length) return;
        shown = question;
        var right = Math.Max(0, Array.FindIndex(cards, card => card.Get<CardIdentifier>()?._identifier == quiz.problems[question]._answer));
        foreach (var card in cards) card.Hide();
        for (var i = 0; i < At.Length; i++)
        {
            var card = cards[(right + i * 3) % cards.Length];
            var at = At[(i + question) % At.Length];
            (card.Position, card.Zoom) = (at + From, 1);
            card.Show();
            if (From != default) card.MoveTo(at, .9f);
        }
    }
}
