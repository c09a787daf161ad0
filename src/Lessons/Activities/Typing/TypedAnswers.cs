using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>A question to be answered in writing, what is seen meanwhile, and what is said to the right answer and to likely wrong ones.</summary>
public sealed record Typed(string Line, string Answer, Node Seen, string Reply = "", params (string Answer, string Reply)[] Wrong);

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

public static class TypedAnswers
{
    /// <summary>Gives the part its questions. What is seen meanwhile comes back.</summary>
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
        return [.. asked.Select(a => a.Seen)];
    }

    /// <summary>Says the question. What was written before stays unseen, and goes as soon as something else is written.</summary>
    public static void AsksAnew(this IntroInputPart part)
    {
        part._inputData?.StartOver();
        part.AskAgain();
    }

    /// <summary>The board on which the answers are written. Who has heard a riddle needs only the first letter.</summary>
    public static Node Pane(this IntroInputPart part, Color? line = null)
    {
        var board = TypingBoard(out var field, out var send);
        field.Node.Get<ReadsAlong>()!.Begins = true;
        if (line is { } color) field.Node.Parent!.Get<Shape>()!.Color = color;
        send.Calls(part.CheckResult);
        field.Changed.Add(part.OnChangeInputValue);
        field.Submitted.Add(part.CheckResult, send);
        part._inputData ??= field;
        return Later(board);
    }
}
