namespace Kestova.Camps;

/// <summary>Quizzes in which more is seen than cards.</summary>
static class AskedCards
{
    /// <summary>What is seen beside the cards, question by question.</summary>
    public static Node Seen(params IEnumerable<Node> pages) => Group("seen", 0, 0, 0, 0,
    [
        new TurnsWithQuestions(),
        .. pages.Select((page, i) => i == 0 ? page : Later(page)),
    ]);

    /// <summary>Several things that are seen together.</summary>
    public static Node AtOnce(params IEnumerable<IPiece?> things) => Group("things", 0, 0, 0, 0, things);

    /// <summary>Such an answer, and all that happens when it is found.</summary>
    public static Node Spot(string name, float x, float y, float width, float height, Node waits, params IReadOnlyList<Node> found) =>
        Kit.Spot(name, x, y, width, height, waits, Group("", 0, 0, 0, 0, found));

    /// <summary>The ring of a circus, in which those who are found show what they can.</summary>
    public static Node Ring() => Group("ring", 215, -240, 0, 0,
        Scenic.Oval(0, 0, 1440, 310, "#E5484D", "#B8323A"),
        Scenic.Oval(0, 12, 1350, 262, "#FFE2A6", "#F5C877"));
}
