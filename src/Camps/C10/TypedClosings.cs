namespace Kestova.Camps;

/// <summary>The answer is typed, exactly as it is written, and handed in.</summary>
public abstract class TypedAnswer : CardQuizPart
{
    public InputField? value_input;

    /// <summary>The sign for a wrong answer.</summary>
    public Node? _imgWrong;

    protected override string? Expects(InputField field) => Current?._answer;

    public override IEnumerable<string> Lacks()
    {
        if (value_input is null || _imgWrong is null) yield return "a field, and a wrong sign";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        value_input!.Submitted.Add(_ => Submit());
        base.OnStart();
    }

    protected override void TellQuestion()
    {
        value_input!.Text = "";
        base.TellQuestion();
    }

    protected virtual bool Fits => value_input!.Text == Current?._answer;

    public abstract void Submit();
}

static class TypedClosings
{
    /// <summary>Questions with their pages, and a board to write on.</summary>
    public static Node Of(TypedAnswer part,
        Place place, Grows grows, IEnumerable<Node> around,
        params IReadOnlyList<(Question Asked, Node Page)> questions)
    {
        part.problems = [.. questions.Select(q => q.Asked)];
        var board = TypingBoard(out var field, out var send);
        send.Get<Button>()!.Clicked.Add(part.Submit);
        (part.value_input, part._imgWrong) = (field, send["wrong"]);
        var quiz = WithCounter(On(place, Scene(part,
        [
            .. around,
            AskedCards.Seen(questions.Select(q => q.Page)),
            board,
        ])), part, grows);
        // The board needs the place beside the counter.
        quiz.Below<Growing>()!.Window = new(850, 150);
        return quiz;
    }
}
