using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Answers that are typed.
public static partial class Kit
{
    /// <summary>A white line to type on, with its hint.</summary>
    public static Node TypingLine(out InputField field, float x, float y, float width, int longest = 16)
    {
        field = new InputField { Hint = "…", FontSize = 96, Limit = longest };
        return Panel("line", x, y, width, 175, Color.White, new Node("word") { With = { field } }.Fill(36));
    }

    /// <summary>A field between two friends, in which the answer is typed.</summary>
    public static Node Typing(IntroNextSelectPart part)
    {
        var line = TypingLine(out var field, -100, 0, 560, 12);
        field.Changed.Add(part.OnChangeInputValue);
        var send = RoundButton("send", "check", 300, 0, 170, Color.Green);
        send.Add(WrongSign(130));
        send.Calls(part.OnSubmit);
        field.Submitted.Add(part.OnSubmit, send);
        return Later("ButtonPanel", Group("", 0, 90, 800, 200, line, send));
    }

    /// <summary>Write each word on the keyboard. It stands in the list, and lights up when it is written.</summary>
    public static Node TypeThem(IReadOnlyList<Word> words)
    {
        var line = TypingLine(out var field, 330, -190, 720, 14);
        var send = RoundButton("send", "check", 800, -190, 170, Color.Green);
        send.Add(WrongSign(130));
        var step = Math.Min(240, 740f / words.Count);
        Node[] entries = [.. words.Select((w, i) => Group(w.Text, 0, (words.Count - 1) * step / 2 - i * step, 680, step,
            Pic(w.Picture, -210, 0, step * .92f), Text(w.Text, Math.Min(90, step * .6f), 110, 0, 400, step, Color.SoftInk.Lighter(.35f), weight: 800)))];
        var part = Script(new TypeRightAnswer
        {
            input = field, submitbtn = send, selColor = Color.Green,
            answerlists = [.. entries.Select(e => e["text"].Get<Label>()!)],
            problems = [.. words.Select(w => Ask(w.Question, w.Text))],
        });
        send.Get<Button>()!.Clicked.Add(part.OnClickSubmitBtn);
        return On(Lesson.Here, Scene(part, Panel("list", -560, 60, 720, 780, "#FFF6E0", entries), Friend(Lesson.Host == "" ? "fox" : Lesson.Host, 330, Pose.Point, size: .85f, y: -95), line, send));
    }

    /// <summary>The words are told; then the child writes the answers. How they are written stands above the paper.</summary>
    public static Node WriteTheWord(IReadOnlyList<Word> words)
    {
        Word[] asked = [.. Mixed(words, words.Count)];
        var part = Script(new IntroInputPart
        {
            Questionproblems = [.. asked.Select(word => new QuestionWrong
            {
                _questionText = word.Question,
                _questionAudio = Spoken(word.Question),
                _answer = word.Text,
                _extraQuestion = $"Yes! {word.Sentence}",
                _extraAudio = Spoken($"Yes! {word.Sentence}"),
                _errorAudio = Spoken("Not quite. Look at the letters."),
                _wrongs = [.. words.Where(other => other != word).Select(other => new Wrong { answer = other.Text, wrongText = $"{Capital(other.Text)}? Listen again.", wrongClip = Spoken($"{Capital(other.Text)}? Listen again.") })],
            })],
        });
        Tell(part, [.. words.Select(w => w.Sentence)]);
        var step = Math.Min(400, 1400f / words.Count);
        var line = TypingLine(out var field, -110, -205, 1060);
        var send = RoundButton("send", "check", 560, -205, 170, Color.Green).Calls(part.CheckResult);
        send.Add(WrongSign(130));
        field.Changed.Add(part.OnChangeInputValue);
        field.Submitted.Add(part.CheckResult, send);
        part._inputData = field;
        part.inputpane = Later(Group("writing", 195, 0, 1400, 900, line, send));
        return On(Lesson.Here, Scene(part,
        [
            .. words.Select(TellPage),
            Later(Group("paper", 0, 0, World.Width, World.Height,
            [
                Host(),
                .. words.Select((word, i) => Panel(word.Text, 195 + (i - (words.Count - 1) / 2f) * step, 160, step - 30, 470, Color.White, Pic(word.Picture, 0, 55, Math.Min(step - 60, 330)), Text(word.Text, 70, 0, -175, step - 50, weight: 800))),
                part.inputpane,
            ])),
        ]));
    }
}
