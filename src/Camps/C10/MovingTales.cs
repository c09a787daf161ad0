namespace Kestova.Camps;

/// <summary>
/// A tale in one large picture, "BG": for each frame the view goes where it happens, and its friends, a child of "acts", are there only then.
/// </summary>
public class C10_L09_V1 : IntroModel
{
    /// <summary>A view for each frame. The first one is only for who comes back.</summary>
    public NextState[] state = [];

    protected Node Picture => Node["BG"];

    protected override Node? Section => Picture.Child("acts")?.Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("BG") is null) yield return "a child \"BG\"";
        if (state.Length < frames.Length) yield return "a view for each frame";
        if (frames.Any(f => f.clipList.Length == 0)) yield return "a clip for each line of a frame, or one for all";
    }

    public virtual void SetState(int index) => state[index].Show(Picture);

    // Also on the way back: nobody would see who speaks.
    protected override void BeginSection()
    {
        SetState(sectionNo);
        base.BeginSection();
    }
}

public class C10_L08_V5 : C10_L09_V1;

/// <summary>"speaker1" is there for the first frame, "speaker" for the next ones, and the last frame belongs to "me". There may be none of them.</summary>
public class C10_L12_V1 : C10_L09_V1
{
    const int Mine = 7;

    public override void SetState(int index)
    {
        Picture.Child("speaker1")?.Active = index == 0;
        Picture.Child("speaker")?.Active = index is > 0 and < Mine;
        Picture.Child("me")?.Active = index >= Mine;
        base.SetState(index);
    }
}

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
