namespace Kestova.Camps;

/// <summary>What is said, how far to the right that happens, how close the view comes, and who is there.</summary>
sealed record Frame((string Who, string Line)[] Lines, float X, float Zoom, params IReadOnlyList<IPiece?> With);

static class MovingTales
{
    /// <param name="things">What is there all the time.</param>
    public static Node Of(C10_L09_V1 part, Backdrop landscape, IReadOnlyList<IPiece> things, params IReadOnlyList<Frame> frames)
    {
        part.frames = [.. frames.Select(f => new FrameModel
        {
            contentList = [.. f.Lines.Select(l => l.Line)],
            clipList = [.. f.Lines.Select(l => Spoken(l.Line, l.Who))],
        })];
        // Feet are to be seen from close by, too.
        part.state = [.. frames.Select(f => ViewOf(f.X, Ground, f.Zoom))];
        var acts = frames.Select((f, i) =>
        {
            var act = Group("act", 0, 0, World.Width, World.Height, f.With);
            return i == 0 ? act : Later(act);
        });
        return Scene(part,
        [
            new Node("BG") { With = { landscape, things, Group("acts", 0, 0, World.Width, World.Height, acts) } }.Fill(),
            .. part.state.Select(view => view.target),
        ]);
    }
}
