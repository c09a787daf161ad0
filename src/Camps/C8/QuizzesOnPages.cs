namespace Kestova.Camps;

/// <summary>Question pages for scripts of this camp that reply in ways of their own.</summary>
static class QuizzesOnPages
{
    /// <summary>Each page's reply follows the right answer, and what it says to a mistake the others.</summary>
    public static Node AskOnPages(CardsWithReplies part, Place place, string replies, params IReadOnlyList<QuestionPage> pages)
    {
        string[] right = [.. pages.Select(page => page.Reply ?? "")], wrong = [.. pages.Select(page => page.Wrong ?? page.Line)];
        part.isRightAnswer = true;
        (part.rightText, part.rightText_audio) = (right, Spoken(right, replies));
        (part.wrongText, part.wrongText_audio) = (wrong, Spoken(wrong, replies));
        return By(part, () => Kit.AskOnPages(place, replies, pages));
    }

    /// <summary>A closing quiz whose script speaks one reply to each right answer. Its questions may have several lines.</summary>
    public static Node ClosingOnPages(SelectQuizPart part, Place place, Grows grows, string replies, params IReadOnlyList<QuestionPage> pages)
    {
        var quiz = Kit.AskOnPages(part, place, pages);
        foreach (var (asked, page) in part.bigProblems.Zip(pages))
        {
            asked._questionText = page.Line.Split('\n');
            asked._questionAudio = Spoken(asked._questionText);
            if (page.Reply is not null) (asked._replayText, asked._replayAudio) = ([page.Reply], [Spoken(page.Reply, replies)]);
        }
        return WithCounter(quiz, part, grows);
    }
}
