namespace Kestova.Camps;

static class TalesWithChoices
{
    /// <summary>
    /// A tale, page by page, and then questions about it. Each has answers of its own, which are pictures, and a line for whoever is right or wrong.
    /// </summary>
    public static Node Of(IntroNextSelectPart part, Node host,
        IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> tale,
        params IReadOnlyList<(string Line, string Answer, string Right, string Wrong, (string Name, Node Picture)[] Choices)> questions)
    {
        part.commonAnswer = true;
        part.talks = [.. tale.Select(page => Turn(page.Lines))];
        part.problems =
        [
            .. questions.Select(q => AskAndReply(q.Line, q.Answer, q.Right, q.Wrong)),
        ];
        var quiz = Group("QuizPanel", 0, 0, World.Width, World.Height, questions.Select(q => Later(Question(q.Choices))));
        return Scene(part, [.. tale.Select(page => page.Page), Later(quiz)]);

        Node Question((string Name, Node Picture)[] choices) => Group("question", 0, 0, World.Width, World.Height,
        [
            host.Copy(),
            .. choices.Select((choice, i) => Card(choice.Name, choice.Picture, 215 + (i - 1) * 462)),
            Later("right", AsOne(new Confetti())),
        ]);

        Node Card(string name, Node picture, float x) => Panel(name, x, 40, 436, 500, Color.White,
            RightMark(436, 500),
            Group("picture", 0, 44, 400, 372, new Mask { Radius = 36 }, picture),
            Text(name, Math.Min(56, 780f / name.Length), 0, -196, 420, weight: 800),
            WrongSign(220)).Calls(part.OnButtonClick);
    }

    /// <summary>The middle of a page, as a picture for a choice.</summary>
    public static Node Seen(Node page, float x = 0)
    {
        var photo = Photo(page, 0, 0, 664);
        photo.Position = new(-x * 664 / World.Width, 0);
        return photo;
    }
}
