namespace Kestova.Camps;

/// <summary>The view travels along a wide picture, "BG". Each section has its own view of it, and its friends stand before it.</summary>
public abstract class PannedTale : IntroModel
{
    public NextState[] state = [];

    protected Node Picture => Node["BG"];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("BG") is null || state.Length < frames.Length) yield return "a wide picture \"BG\", and a view of it for each section";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void PlayContent(int order)
    {
        state[order].Show(Picture);
        base.PlayContent(order);
    }
}

/// <summary>Where the view is, counted from the first stage to the right, who says what there, and what is seen before the picture.</summary>
sealed record Stop(float X, (string Who, string Line)[] Lines, params Node[] Before);

static class Panned
{
    /// <summary>Stages side by side, each with its landscape and what stands there, and a tale that goes from one to the next.</summary>
    public static Node Of(PannedTale part, IReadOnlyList<Node> stages, params IReadOnlyList<Stop> stops)
    {
        var scene = By(part, () => Story([.. stops.Select(s => (s.Lines, Group("page", 0, 0, World.Width, World.Height, s.Before)))]));
        part.state = [.. stops.Select(s => new NextState { time = 1.5f, target = Group("view", -s.X * World.Width, 0, 0, 0) })];
        var picture = Group("BG", 0, 0, 0, 0, stages.Select((stage, i) => stage.At(i * World.Width, 0)));
        picture.Lowered = true;
        scene.Add(picture);
        foreach (var view in part.state) scene.Add(view.target!);
        return scene;
    }

    /// <summary>One of the stages.</summary>
    public static Node Stage(Backdrop landscape, params IEnumerable<IPiece?> with) => Group("stage", 0, 0,
        World.Width, World.Height,
        [landscape, .. with]);
}
