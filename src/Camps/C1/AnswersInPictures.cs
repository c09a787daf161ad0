namespace Kestova.Camps;

/// <summary>Quizzes whose things stand wherever they belong in one large picture.</summary>
static class AnswersInPictures
{
    /// <summary>Thing k answers question k. Each is a <see cref="Spot(string, float, float, float, float, Node, Node, bool)"/>, whose name is free.</summary>
    public static Node LooksFor(this QuizPart part, Action<int> touched, Node leads, IReadOnlyList<Node> scenery, params IReadOnlyList<(string Line, Node Thing)> things)
    {
        part.problems = [.. things.Select(t => Ask(t.Line))];
        Node[] all = [.. things.Select((t, i) => Named($"card {i}", t.Thing).Calls(touched, i))];
        if (part is not ItemQuiz quiz) return Scene(part, [.. all, leads, Behind(scenery)]);
        quiz.itemsList = all;
        return Scene(part, [.. all, leads, Behind(scenery), quiz.wrongSign = WrongSign(180)]);
    }

    /// <summary>Each question turns a page, on which its answers stand.</summary>
    public static Node OnPages(this ItemQuiz quiz, Place place, params IReadOnlyList<QuestionPage> pages)
    {
        quiz.problems = [.. pages.Select(page => Ask(page.Line))];
        Node[] right = [.. pages.Select(page => page.Spots.First(spot => spot.Name == page.Answer))];
        quiz.itemsList = [.. right, .. pages.SelectMany(page => page.Spots).Except(right)];
        foreach (var (i, item) in quiz.itemsList.Index()) item.Calls(quiz.ClickItem, i);
        return On(place, Scene(quiz, [new Approach { Enough = 0 }, WithEachQuestion(pages.Select(page => page.Page)).Fill(), quiz.wrongSign = WrongSign(180)]));
    }

    /// <summary>Scenery for scripts that want their things to come first.</summary>
    public static Node Behind(params IReadOnlyList<Node> scenery)
    {
        var all = Named("scenery", AsOne(scenery));
        all.Lowered = true;
        return all;
    }
}
