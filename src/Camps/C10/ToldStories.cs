namespace Kestova.Camps;

static class ToldStories
{
    /// <summary>A story in one large picture: what each line looks at, where that is seen then, how close it comes, and who stands before it.</summary>
    public static Node InOnePicture(StoryInOnePicture part, Place place, IReadOnlyList<Node> picture,
        params IReadOnlyList<((string Who, string Line)[] Lines, NextState View, Node[] Before)> sections)
    {
        part.frames = [.. sections.Select(s => new FrameModel
        {
            contentList = [.. s.Lines.Select(l => l.Line)],
            clipList = [.. s.Lines.Select(l => Spoken(l.Line, l.Who))],
        })];
        part.state = [.. sections.Select(s => s.View)];
        return Scene(part,
        [
            new Node("BG") { With = { new Backdrop(place), picture } }.Fill(),
            Group("sections", 0, 0, World.Width, World.Height, sections.Select((s, i) =>
            {
                var before = Group("section", 0, 0, World.Width, World.Height, s.Before);
                return i == 0 ? before : Later(before);
            })),
            .. part.state.Select(view => view.target),
        ]);
    }
}
