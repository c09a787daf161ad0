namespace Kestova.Camps;

/// <summary>Friends talk, and then they are asked about it. An answer counts when its question has been told, which may be heard again.</summary>
public class TalkThenQuestions : IntroNextSelectPart
{
    protected override bool IsQuick => false;

    /// <summary>May a question be heard again with the player's button?</summary>
    protected virtual bool OffersRefresh => true;

    public override Steps CurrentQuestion()
    {
        canClick = false;
        yield return Run(base.CurrentQuestion());
        if (OffersRefresh) Player.ControlNextPanel(false, false, true);
    }
}

/// <summary>After a mistake the question comes again by itself.</summary>
public class TalkThenAskedAgain : TalkThenQuestions
{
    protected override bool OffersRefresh => false;

    protected override void Missed() => Begin(CurrentQuestion());
}

/// <summary>What a label says with each question, in their order.</summary>
public sealed class SaysWithQuestions : Component
{
    public string[] words = [];

    protected override void OnFrame()
    {
        if (Node.Above<TalkQuizPart>() is { questionNum: >= 0 and var question } && question < words.Length) Node.Get<Label>()!.Text = words[question];
    }
}

static class TalksThenQuestions
{
    const float Middle = 195;

    /// <summary>
    /// Pictures of what is asked about, and below them buttons whose words change: each question brings its own.
    /// </summary>
    public static Node[] Asks(this IntroNextSelectPart part,
        params IReadOnlyList<(string Line, string Answer, string[] Words, string Right, string Wrong, Node Seen)> asked)
    {
        part.commonAnswer = true;
        part.problems = [.. asked.Select(a => AskAndReply(a.Line, $"{Array.IndexOf(a.Words, a.Answer)}", a.Right, a.Wrong))];
        var count = asked.Max(a => a.Words.Length);
        var width = 1380f / count - 24;
        var letters = OneSize(asked.SelectMany(a => a.Words), width - 70, 58);
        Color[] colours = [Color.Blue, Color.Orange, Color.Green, "#9B6BD6"];
        return
        [
            Later("QuizPanel", Group("", Middle, 140, 0, 0, asked.Select(a =>
                Later(Panel("seen", 0, 0, 924, 524, Color.White, Photo(a.Seen, 0, 0, 900)))))),
            Later("ButtonPanel", AsOne([Host(), .. SideBySide(count, width + 24).Select((x, i) =>
            {
                var button = AnswerButton($"{i}", Middle + x, -235, width, 140, colours[i]);
                var text = button["text"];
                text.Get<Label>()!.FontSize = letters;
                text.Add(new SaysWithQuestions { words = [.. asked.Select(a => a.Words.ElementAtOrDefault(i) ?? "")] });
                return button.Calls(part.OnButtonClick);
            })])),
        ];
    }

    /// <summary>
    /// Sentences with two gaps to write in, "A [silkworm] eats green [leaves].", each on a board above its page. One without a sentence is only told.
    /// </summary>
    public static Node[] Writes(this C12_L15_V3 part, params IReadOnlyList<(string Who, string Line, string Sentence, Node Seen)> asked)
    {
        part.commonAnswer = true;
        part.problems = [.. asked.Select(a => AskAndReply(a.Line, string.Join(',', SentenceScenes.Missing(a.Sentence)), SentenceScenes.Whole(a.Sentence)))];
        foreach (var (problem, a) in part.problems.Zip(asked)) problem._questionAudio = [Spoken(a.Line, a.Who)];
        var written = asked.Where(a => a.Sentence != "").ToArray();
        var boards = TypingBoards([.. written.Select(a => a.Sentence)], out var fields, out var send);
        send.Calls(part.OnSubmit).Add(RightMark(92, 92));
        foreach (var pair in fields)
        {
            pair[0].Changed.Add(part.OnChangeInputValue1);
            pair[1].Changed.Add(part.OnChangeInputValue2);
            foreach (var field in pair) field.Submitted.Add(part.OnEnter, send);
        }
        return
        [
            Later("QuizPanel", new Node { With = { asked.Select(a => Later(new Node("asked") { With = { a.Seen, boards.ElementAtOrDefault(Array.IndexOf(written, a)) } }.Fill())) } }.Fill()),
            Later("ButtonPanel", AsOne(send)),
        ];
    }

    /// <summary>The pages on which they talk, each with its lines.</summary>
    public static Node[] Tells(this TalkPart part, params IReadOnlyList<(string Who, string Line, Node Page)> pages)
    {
        part.talks = [.. pages.Select(p => Turn((p.Who, p.Line)))];
        return [.. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page))];
    }
}
