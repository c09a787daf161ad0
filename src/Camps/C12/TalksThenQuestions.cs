namespace Kestova.Camps;

/// <summary>Friends talk, and then they are asked about it. An answer counts when its question has been told; after a mistake it comes again by itself.</summary>
public class TalkThenAskedAgain : IntroNextSelectPart
{
    protected override bool IsQuick => false;

    public override Steps CurrentQuestion()
    {
        canClick = false;
        return base.CurrentQuestion();
    }

    protected override void Missed() => Begin(CurrentQuestion());
}

static class TalksThenQuestions
{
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
