namespace Kestova.Camps;

/// <summary>Its children are pages, one for each mark. While a mark shows, its page fills the stage. What is told before the questions stays until the next page.</summary>
public sealed class PagesOfMarks : Component
{
    public Node[] Marks = [];

    protected override void OnFrame()
    {
        var marked = Array.FindIndex(Marks, mark => mark.Active);
        if (marked < 0 && Node.Above<SectionsThenCards>() is { } told && told.sectionNo < told.contentList.Length) return;
        foreach (var (i, page) in Node.Children.Index()) page.Active = i == marked;
    }
}
