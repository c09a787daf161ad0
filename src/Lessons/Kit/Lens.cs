using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Shows from close by what a child has found, for scripts that know when.</summary>
public static class Lens
{
    /// <param name="up">So far above the thing is what should be seen.</param>
    public static Node Of(float zoom, float up = 0) => Later(Group("lens", 0, 0, 0, 0, AsOne(new ComesNear { Zoom = zoom, Up = up })));

    /// <summary>Shows a stage so large, and moves it there.</summary>
    internal static void Look(Node stage, float zoom, Vector2 at)
    {
        stage.ScaleTo(zoom, .6f).Ease(Ease.InOut);
        stage.MoveTo(at, .6f).Ease(Ease.InOut);
    }

    /// <summary>So near that something is large, should it be small.</summary>
    internal static Outlook Large(Node stage, Node thing)
    {
        // Who looks out of it is seen as well.
        var (middle, half) = thing.AllBelow<Actor>().Select(friend => Area.OfHead(stage, friend)).Aggregate(Area.Of(stage, thing), Area.Around);
        return Outlook.At(middle - new Vector2(0, 40), Math.Clamp(Math.Min(280 / Math.Max(1, half.Y), 500 / Math.Max(1, half.X)), 1, 1.9f));
    }

    /// <summary>Comes near to a place, which is seen above the subtitle. The landscape still fills the window.</summary>
    internal static void LookAt(Node stage, Vector2 place, float zoom, float up = 0)
    {
        var farthest = new Vector2(960, 540) * (zoom - 1);
        Look(stage, zoom, Vector2.Clamp(new Vector2(0, 90 - up * zoom) - place * zoom, -farthest, farthest));
    }

    /// <summary>The whole picture comes near to a thing until the lens is hidden.</summary>
    public static void At(this Node? lens, Node what)
    {
        if (lens is null) return;
        lens.Position = what.Position;
        lens.Show();
    }

    public static Steps LooksAt(this Node? lens, Node what, float seconds)
    {
        lens.At(what);
        yield return seconds;
        lens?.Hide();
    }
}
