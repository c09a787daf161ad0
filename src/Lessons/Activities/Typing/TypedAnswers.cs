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
        return [.. asked.Select(a =>
        {
            // Who has heard the riddle needs only a beginning; a number has none.
            var begins = !char.IsDigit(a.Answer[0]);
            return Group("asked", 0, 0, World.Width, World.Height, Panel("seen", Middle, 130, 1380, 450, "#FFFDF5",
                new PopUp(),
                Group("picture", begins ? -340 : 0, 0, begins ? 640 : 1340, 430, new Mask { Radius = 40 }, a.Seen),
                begins ? Letters(a.Answer, 340) : null));
        })];
    }

    static Node Letters(string word, float x)
    {
        var step = Math.Min(100, 640f / word.Length);
        return Group("letters", x, 0, 0, 0, SideBySide(word.Length, step).Select((at, i) => Group("letter", at, 0, step - 10, 130,
            new Shape { Color = i == 0 ? "#FFE9A8" : "#EDF1F7", Radius = 18, Touchable = false },
            i == 0 ? Text($"{word[0]}", 92, 0, 0, step, weight: 800) : null)));
    }

    /// <summary>Says the question. What was written before stays unseen, and goes as soon as something else is written.</summary>
    public static void AsksAnew(this IntroInputPart part)
    {
        part._inputData?.StartOver();
        part.AskAgain();
    }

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
