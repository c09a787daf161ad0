namespace Kestova.Camps;

/// <summary>A question to be answered in writing: what is seen meanwhile, and what is said to the right answer and to wrong ones that are to be expected.</summary>
sealed record Typed(string Line, string Answer, Node Seen, string Reply = "", params (string Answer, string Reply)[] Wrong);

/// <summary>Of its node's children the one that belongs to the question that is being answered in writing shows.</summary>
public sealed class TurnsWithTyping : Component
{
    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<IntroInputPart>() is not { questionNum: >= 0 and var question } || question == shown) return;
        if (question < Node.Children.Count) Node.Children.ShowOnly(question);
        shown = question;
    }
}

static class TypedAnswers
{
    const float Middle = 195;

    /// <summary>Gives the part its questions. A picture for each comes back, with the first letter of its word.</summary>
    public static Node[] Asks(this IntroInputPart part, params IReadOnlyList<Typed> asked)
    {
        part.Questionproblems = [.. asked.Select(a => new QuestionWrong
        {
            _questionText = a.Line,
            _questionAudio = Spoken(a.Line),
            _answer = a.Answer,
            _extraQuestion = a.Reply == "" ? null : a.Reply,
            _extraAudio = a.Reply == "" ? null : Spoken(a.Reply),
            _errorAudio = "fx:wrong",
            _wrongs = [.. a.Wrong.Select(w => new Wrong { answer = w.Answer, wrongText = w.Reply, wrongClip = Spoken(w.Reply) })],
        })];
        return [.. asked.Select(a => Group("asked", 0, 0, World.Width, World.Height,
            Panel("seen", Middle, 165, 900, 470, "#FFFDF5", new PopUp(), new Mask { Radius = 44 }, a.Seen),
            Text(Begun(a.Answer), 84, Middle, -120, 1200, weight: 800)))];
    }

    // Who has heard the riddle needs only a beginning.
    static string Begun(string answer) => char.IsDigit(answer[0]) ? "" : string.Join(' ', answer.Select((c, i) => i == 0 ? c : '_'));

    /// <summary>A line to write on, and the button that hands in.</summary>
    public static Node Pane(this IntroInputPart part, Color? line = null)
    {
        var paper = TypingLine(out var field, Middle - 100, -250, 720, 12);
        if (line is { } color) paper.Get<Shape>()!.Color = color;
        var send = RoundButton("send", "check", Middle + 380, -250, 160, Color.Green).Calls(part.CheckResult);
        send.Add(WrongSign(130));
        field.Changed.Add(part.OnChangeInputValue);
        field.Submitted.Add(part.CheckResult, send);
        part._inputData ??= field;
        return Later(Group("writing", 0, 0, World.Width, World.Height, paper, send));
    }
}
