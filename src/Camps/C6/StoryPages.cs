namespace Kestova.Camps;

static class StoryPages
{
    /// <summary>One line a page, each said by somebody else.</summary>
    public static Node Tells(this IntroPart part, params IReadOnlyList<(string Who, string Line, Node Page)> pages)
    {
        Tell(part, [.. pages.Select(p => (p.Who, p.Line))]);
        return Scene(part, pages.Select(p => p.Page));
    }
}
