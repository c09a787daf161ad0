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
    public const float Middle = 205;

    /// <summary>Questions with their pictures, and a line to write on.</summary>
    public static Node Of(TypedAnswer part,
        Place place, Grows grows, IEnumerable<Node> around,
        params IReadOnlyList<(Question Asked, Node Page)> questions)
    {
        var book = new SentenceBook(-236);
        part.problems = [.. questions.Select(q => q.Asked)];
        const float height = 116, y = -302;
        var field = new InputField { Hint = "…", FontSize = 76, Limit = 14 };
        var line = Panel("line", Middle - 140, y, 860, height, Color.White, new Node("word") { With = { field } }.Fill(16));
        var send = TextButton("send", "OK", Middle + 450, y, 240, height, Color.Green, part.Submit).With(WrongSign(height));
        (part.value_input, part._imgWrong) = (field, send["wrong"]);
        return WithCounter(On(place, Scene(part,
        [
            .. around,
            AskedCards.Seen(questions.Select(q => book.Picture(q.Page))),
            line,
            send,
        ])), part, grows);
    }
}
