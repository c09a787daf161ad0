namespace Kestova.Camps;

/// <summary>Each section has a small film: its pictures follow each other quickly, and one of them stays.</summary>
public abstract class FlipPart : IntroPart
{
    Routine? film;

    /// <summary>The films, whose children are their pictures.</summary>
    protected abstract IReadOnlyList<Node> Films { get; }

    protected virtual float FrameTime => .2f;

    /// <summary>The picture that stays.</summary>
    protected virtual int Rest => Section!.Children.Count - 1;

    protected override Node? Section => Films.ElementAtOrDefault(sectionNo);

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void EndSection()
    {
        film?.Stop();
        base.EndSection();
    }

    protected override void BeginSection()
    {
        film = Run(Flip());
        base.BeginSection();
    }

    Steps Flip()
    {
        // The last film runs on when its section is over.
        var (pictures, rest) = (Section!.Children, Rest);
        for (var i = 0; i < pictures.Count; i++)
        {
            pictures.ShowOnly(i);
            if (i < pictures.Count - 1 || i != rest) yield return FrameTime;
        }
        pictures.ShowOnly(rest);
    }
}
