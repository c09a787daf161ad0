namespace Kestova.Camps;

/// <summary>Its children are pages, one for each mark. With a mark its page fills the stage, until the child may answer. What is told before the questions stays until the next page.</summary>
public sealed class PagesOfMarks : Component
{
    public Node[] Marks = [];

    // Marks may stay on what is found, or only pulse, so the latest counts until the next question.
    bool[] known = [];
    int latest = -1;

    protected override void OnFrame()
    {
        bool[] now = [.. Marks.Select(mark => mark.Active)];
        for (var i = 0; i < now.Length; i++)
            if (now[i] && !known.ElementAtOrDefault(i)) latest = i;
        known = now;
        if (Node.Above<QuizPart>()!.canClick) latest = -1;
        if (latest < 0 && Node.Above<SectionsThenCards>() is { } told && told.sectionNo < told.contentList.Length) return;
        foreach (var (i, page) in Node.Children.Index()) page.Active = i == latest;
    }
}
