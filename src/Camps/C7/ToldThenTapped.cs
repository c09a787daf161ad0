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

    /// <summary>A white card with a picture and its name, to be tapped.</summary>
    public static Node Card(string name, Sprite picture, float x, float y, float width, float height) => Panel(name, x, y, width, height, Color.White,
        RightMark(width, height),
        Pic(picture, 0, height * .17f, width * .66f),
        Text(name, 52, 0, height * -.37f, width - 30, weight: 800),
        WrongSign(height * .6f));
}
