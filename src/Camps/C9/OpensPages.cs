namespace Kestova.Camps;

/// <summary>Pages that come before a quiz, with an answer, or again.</summary>
static class OpensPages
{
    /// <summary>What is seen until the first question comes.</summary>
    public static Node Opening(this Node quiz, Node page)
    {
        quiz.Get<QuizPart>()!.questionNum = -1;
        quiz.Add(page, quiz.Children.TakeWhile(piece => piece.Get<TurnsWithQuestions>() is null).Count());
        return quiz;
    }

    /// <summary>When the answer is found on this page, another one lies over it.</summary>
    public static Node OnceFound(this Node page, string answer, Node there)
    {
        page[answer]["right"].Get<ComesAlive>()!.Does = Later(there);
        return page.With(there);
    }

    /// <summary>Who comes back does something else.</summary>
    public static Node EachTime(params Node[] pages) => new Node("page") { With = { new NextTime(), pages } }.Fill();
}

/// <summary>Shows its first child the first time, the next one the next time, and the last one from then on.</summary>
public sealed class NextTime : Component
{
    int times;

    protected override void OnShown() => Node.Children.ShowOnly(Math.Min(times++, Node.Children.Count - 1));
}
