namespace Kestova.Camps;

/// <summary>A question about a talk, with a picture and answers of its own. Without answers to choose from the child types.</summary>
/// <param name="Then">What the right answer changes.</param>
/// <param name="Spots">Where its choices stand in the picture itself, and how large. Otherwise they lie on cards beside it.</param>
sealed record PageQuestion(
    string Line, Node Seen,
    (string Name, Sprite? Picture)[] Choices,
    string Answer, string Right, string Wrong, Node[]? Then = null, (float X, float Y, float Size)[]? Spots = null);

static class PagesWithQuestions
{
    /// <summary>Friends talk, page by page, and then questions about it come, each on a page of its own.</summary>
    public static Node Of(
        IntroNextSelectPart part,
        IReadOnlyList<(string Who, string Line, Node Page)> talk,
        Node end, params IReadOnlyList<PageQuestion> questions)
    {
        part.commonAnswer = true;
        part.talks = [.. talk.Select(t => Turn((t.Who, t.Line)))];
        part.problems =
        [
            .. questions.Select(q => new BigQuestion
            {
                _questionText = [q.Line],
                _questionAudio = [Spoken(q.Line)],
                _answer = q.Answer,
                _replayText = [q.Right, q.Wrong],
                _replayAudio = [Spoken(q.Right), q.Wrong == "" ? null : Spoken(q.Wrong)],
            }),
        ];
        return Scene(part,
        [
            .. talk.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Later("QuizPanel",
                Group("",
                    0, 0, World.Width, World.Height,
                    questions.Select(q => Later(q.Seen.With(Answers(part, q)).With(Later("right", AsOne(q.Then ?? []))))))),
            Later("EndFrame", end),
        ]);
    }

    // They stand beside the page, one below the other.
    static Node Answers(IntroNextSelectPart part, PageQuestion question)
    {
        if (question.Choices.Length == 0 && question.Answer != "")
        {
            var typing = Typing(part);
            typing.Name = "typing";
            typing.Show();
            return typing;
        }
        if (question.Spots is { } spots) return Group("answers", 0, 0, 0, 0, question.Choices.Zip(spots, (choice, at) =>
            Group(choice.Name, at.X, at.Y, at.Size * .6f, at.Size * .9f, new Shape { Color = Color.Clear }, Pic(choice.Picture!, 0, 0, at.Size).Floating(), WrongSign(150)).Calls(part.OnButtonClick)));
        const float width = 370;
        var step = Math.Min(240, 830f / question.Choices.Length);
        return Group("answers", 755, 20, 0, 0, question.Choices.Select((choice, i) =>
        {
            var height = step - 22;
            var card = Panel(choice.Name, 0, SideBySide(question.Choices.Length, -step).ElementAt(i), width, height, Color.White, RightMark(width, height));
            if (choice.Picture is null) card.Add(Text(choice.Name, 56, 0, 0, width - 30, height - 20, weight: 800));
            else card.With(Pic(choice.Picture, -100, 0, Math.Min(150, height - 20)), Text(choice.Name, 50, 75, 0, 200, height - 16, weight: 800));
            return card.With(WrongSign(150)).Calls(part.OnButtonClick);
        }));
    }
}
