using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Clouds that look like something: a rabbit, a ship, a bath.</summary>
static class Clouds
{
    /// <summary>A fluffy cloud in the shape of any picture; a dark one before the rain.</summary>
    public static Sprite Like(string what, bool isDark = false) => $"cloudy/{what}{(isDark ? "/dark" : "")}";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("cloudy", 512, (canvas, about) => Draw(canvas, about[0], about is [_, "dark"]));
        // White is all cloud, and what is darker can be seen on it.
        Sprite.Paint(Rabbit, 512, () => Group("", 0, 0, 512, 512,
            Oval(-55, 190, 62, 250, Color.White).Turned(-10),
            Oval(-150, 180, 62, 250, Color.White).Turned(12),
            Oval(-55, 185, 18, 150, "#8A8A8A").Turned(-10),
            Oval(-150, 175, 18, 150, "#8A8A8A").Turned(12),
            Oval(60, -110, 350, 250, Color.White),
            Oval(225, -60, 120, 120, Color.White),
            Oval(-100, 20, 210, 190, Color.White),
            Oval(-130, 40, 24, 32, "#303030"),
            Oval(-190, 5, 26, 20, "#606060"),
            Oval(-40, -215, 130, 60, Color.White),
            Oval(140, -215, 170, 60, Color.White)));
    }

    const string Rabbit = "long-eared rabbit";

    /// <summary>The first one of the day.</summary>
    public static Sprite LikeARabbit => Like(Rabbit);

    static void Draw(SKCanvas canvas, Sprite what, bool isDark)
    {
        const int step = 20, margin = 26;
        var box = new SKRect(margin, margin, 512 - margin, 512 - margin);
        var puffs = (from y in Enumerable.Range(0, 512 / step)
                     from x in Enumerable.Range(0, 512 / step)
                     let at = new SKPoint(x * step + y % 2 * step / 2, y * step)
                     where box.Contains(at) && what.ColorAt((at.X - margin) / box.Width, (at.Y - margin) / box.Height).A > 130
                     select (at, radius: 19f + (x * 7 + y * 5) % 9)).ToArray();
        // The lower side of each puff is in the shade.
        foreach (var (colour, down) in isDark ? new[] { ((Color)"#6F7F95", 9f), ("#93A2B6", 0) } : [("#B9DDF3", 9), (Color.White, 0)])
        {
            using var paint = new SKPaint { IsAntialias = true, Color = colour };
            foreach (var (at, radius) in puffs) canvas.DrawCircle(at.X, at.Y + down, radius, paint);
        }
        // A trace of what it looks like.
        using var trace = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix(
            [
                0, 0, 0, 0, isDark ? .25f : .35f,
                0, 0, 0, 0, isDark ? .32f : .6f,
                0, 0, 0, 0, isDark ? .45f : .8f,
                -.3f, -.59f, -.11f, .75f, 0,
            ]),
        };
        canvas.SaveLayer(trace);
        what.Paint(canvas, box);
        canvas.Restore();
    }
}
