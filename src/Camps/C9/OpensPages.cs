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

    /// <summary>Pages that fill the stage from the right answer to a question until the next one comes: one for each question.</summary>
    public static Node[] Shows(this CardQuizPart quiz, params Node[] pages)
    {
        foreach (var (asked, page) in pages.Index())
        {
            Later(page).Touchable = false;
            quiz.cardTransList[Array.FindIndex(quiz.cards, card => card._identifier == quiz.problems[asked]._answer)]["right"].Add(new OpensPage { Page = page, Asked = asked });
        }
        return pages;
    }

    /// <summary>Who comes back does something else.</summary>
    public static Node EachTime(params Node[] pages) => new Node("page") { With = { new NextTime(), pages } }.Fill();
}

/// <summary>Lies on an answer's mark, and shows a page when it is right.</summary>
public sealed class OpensPage : Component
{
    public Node? Page;
    public int Asked;

    protected override void OnShown()
    {
        if (Node.Above<QuizPart>() is { isStart: true } quiz && quiz.questionNum == Asked) quiz.Run(UntilNext(quiz));
    }

    Steps UntilNext(QuizPart quiz)
    {
        Page!.Show();
        while (quiz.questionNum == Asked) yield return Wait.Frame;
        Page.Hide();
    }
}

/// <summary>As soon as this shows, a page fills the stage for a moment.</summary>
public sealed class ShowsForAMoment : Component
{
    public Node? Page;

    protected override void OnShown() => Node.Above<Part>()?.Run(Show());

    Steps Show()
    {
        Page!.Touchable = false;
        Page.Show();
        yield return 2.4f;
        Page.Hide();
    }
}
