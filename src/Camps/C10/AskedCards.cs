namespace Kestova.Camps;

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
}
