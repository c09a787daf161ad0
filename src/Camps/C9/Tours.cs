namespace Kestova.Camps;

/// <summary>
/// A tour through a large picture, "Main": each section has its own view of it, and its friends, a child of "sections", stand before it.
/// </summary>
public abstract class TourPart : IntroPart
{
    public NextState[] state = [];

    protected Node Main => Node["Main"];

    protected override Node? Section => Node.Child("sections")?.Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("Main") is null) yield return "a child \"Main\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void PlayContent(int order)
    {
        state.ElementAtOrDefault(order)?.Show(Main);
        base.PlayContent(order);
    }

    public override void FinishPart() => this.ShrinkAway();
}

public static class Tours
{
    /// <summary>"One line. | Another one." for a page on which somebody says both.</summary>
    public static (string Who, string Line)[] Says(string who, string told) => [.. told.Split(" | ").Select(line => (who, line))];

    /// <summary>A tour with its landscape, the things in it, and what stands before them at each stop.</summary>
    public static Node Of(TourPart part, Backdrop landscape, IEnumerable<IPiece?> picture, IEnumerable<NextState> views, IEnumerable<Node> sections)
    {
        part.state = [.. views];
        return Scene(part,
        [
            new Node("Main") { With = { landscape, picture } }.Fill(),
            Group("sections", 0, 0, World.Width, World.Height, sections.Select((section, i) => i == part.sectionNo ? section : Later(section))),
            .. part.state.Select(view => view.target),
        ]);
    }
}
