/*
 * Builds two typing scenes from a list of words. Each method takes a field and a send button from
 * TypingBoard, wires them to a part that judges the answers, and lays the scene out around that
 * part. TypeThem uses TypeRightAnswer, which compares exactly, capitals included; WriteTheWord
 * uses IntroInputPart, which ignores case.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// For demonstrations and tests; lessons have pages of their own.
public static partial class Kit
{
    /// <summary>Write each word on the keyboard. It stands in the list, and lights up when it is written.</summary>
    public static Node TypeThem(IReadOnlyList<Word> words)
    {
        var board = TypingBoard(out var field, out var send);
        // Four words get rows of 185, which fill 740; three would get 246, so the cap holds them
        // at 240.
        var step = Math.Min(240, 740f / words.Count);
        Node[] entries = [.. words.Select((w, i) => Group(w.Text, 0, (words.Count - 1) * step / 2 - i * step, 680, step,
            Pic(w.Picture, -210, 0, step * .92f), Text(w.Text, Math.Min(90, step * .6f), 110, 0, 400, step, Color.SoftInk.Lighter(.35f), weight: 800)))];
        // Labels and problems must keep the same order, since questionNum picks from both.
        var part = Script(new TypeRightAnswer
        {
            input = field, submitbtn = send, selColor = Color.Green,
            answerlists = [.. entries.Select(e => e["text"].Get<Label>()!)],
            problems = [.. words.Select(w => Ask(w.Question, w.Text))],
        });
        // Only the click is wired here, because the part adds the enter key itself in OnStart.
        send.Get<Button>()!.Clicked.Add(part.OnClickSubmitBtn);
        return On(Lesson.Here, Scene(part, Panel("list", -560, 0, 720, 780, "#FFF6E0", entries), Friend(Lesson.Host == "" ? "fox" : Lesson.Host, 330, Pose.Point), board));
    }

    /// <summary>The words are told; then the child writes the answers. How they are written stands above the paper.</summary>
    public static Node WriteTheWord(IReadOnlyList<Word> words)
    {
        Word[] asked = [.. Mixed(words, words.Count)];
        // Each other word is an expected mistake: its reply plays, then the question is asked
        // again with an empty field. Anything else gets _errorAudio and stays written.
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
        var board = TypingBoard(out var field, out var send);
        send.Calls(part.CheckResult);
        // CheckResult compares inputText and never reads the field, so each change must be passed
        // on.
        field.Changed.Add(part.OnChangeInputValue);
        // Enter passes the button too, as CheckResult looks for the "wrong" sign under the node it
        // is given.
        field.Submitted.Add(part.CheckResult, send);
        part._inputData = field;
        part.inputpane = Later(board);
        // One page per told sentence must come first, with the paper right after them.
        return On(Lesson.Here, Scene(part,
        [
            .. words.Select(TellPage),
            Later(Group("paper", 0, 0, World.Width, World.Height,
            [
                Host(),
                .. words.Select((word, i) => Panel(word.Text, 195 + (i - (words.Count - 1) / 2f) * step, 0, step - 30, 470, Color.White, Pic(word.Picture, 0, 55, Math.Min(step - 60, 330)), Text(word.Text, 70, 0, -175, step - 50, weight: 800))),
                part.inputpane,
            ])),
        ]));
    }
}
