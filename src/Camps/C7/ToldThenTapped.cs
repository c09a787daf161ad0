namespace Kestova.Camps;

static class ToldThenTapped
{
    /// <summary>
    /// A practice in pictures: each page has its line. Then <paramref name="answers"/> come, of which the questions call some by their names;
    /// <see cref="Kit.Findable"/> makes them.
    /// </summary>
    public static Node Of(
        IntroNextTapPart part, Place place,
        IReadOnlyList<(string Who, string Line, Node Page)> told,
        IReadOnlyList<Node> answers,
        params IReadOnlyList<(string Line, string Answer)> asked)
    {
        (part.introSectionCount, part.answerList) = (told.Count - 1, [.. asked.Select(a => a.Answer)]);
        Tell(part, [.. told.Select(t => (t.Who, t.Line)), .. asked.Select(a => ("", a.Line))]);
        return On(place, Scene(part, [.. told.Select(t => t.Page), Later(Group("answers", 0, 0, 0, 0, answers))]));
    }

    /// <summary>The same with a page for each question, on which its answers stand.</summary>
    /// <param name="replies">Who speaks when something was found.</param>
    public static Node OnPages(
        ChangedByTaps part, Place place, string replies, IReadOnlyList<QuestionPage> asked,
        params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> told)
    {
        (part.introSectionCount, part.answerList) = (told.Count - 1, [.. asked.Select(a => a.Answer)]);
        Tell(part, [.. told.Select(t => t.Lines[0]), .. asked.Select(a => ("", a.Line))]);
        part.replies = [.. asked.Select(a => a.Reply ?? "")];
        part.replyClips = [.. asked.Select(a => a.Reply is null ? null : Spoken(a.Reply, replies))];
        foreach (var spot in asked.SelectMany(page => page.Spots)) spot.Calls(part.buttonCallBack);
        return On(place, Scene(part,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Later(Group("answers", 0, 0, World.Width, World.Height, [new TurnsWithPractice(), .. asked.Select((a, i) => i == 0 ? a.Page : Later(a.Page))])),
        ]));
    }

    /// <summary>A white card with a picture and its name, to be tapped.</summary>
    public static Node Card(string name, Sprite picture, float x, float y, float width, float height) => Panel(name, x, y, width, height, Color.White,
        RightMark(width, height),
        Pic(picture, 0, height * .17f, width * .66f),
        Text(name, 52, 0, height * -.37f, width - 30, weight: 800),
        WrongSign(height * .6f));
}
