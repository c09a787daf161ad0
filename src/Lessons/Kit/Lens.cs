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
