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
            // A round head on a round body, two long ears and a ball for a tail.
            Oval(-28, 138, 76, 226, Color.White).Turned(-14),
            Oval(-142, 140, 76, 226, Color.White).Turned(12),
            Oval(-30, 136, 24, 140, "#8A8A8A").Turned(-14),
            Oval(-140, 138, 24, 140, "#8A8A8A").Turned(12),
            Oval(60, -125, 280, 250, Color.White),
            Oval(212, -120, 130, 130, Color.White),
            Oval(-85, -35, 250, 220, Color.White),
            Oval(-135, -10, 28, 38, "#303030"), Oval(-50, -10, 28, 38, "#303030"),
            Oval(-95, -52, 34, 24, "#505050"),
            Oval(-50, -225, 150, 60, Color.White),
            Oval(110, -228, 170, 58, Color.White)));
        // Whoever looks to the left sees a beak, and whoever looks up sees two ears.
        Sprite.Paint(Duck, 512, () => Group("", 0, 0, 512, 512,
            ShapeOf("triangle", -190, -20, 130, Color.White), Oval(-30, -110, 380, 230, Color.White), Oval(110, 0, 120, 220, Color.White),
            Oval(120, 110, 190, 180, Color.White), Oval(215, 95, 90, 50, "#8E8E8E"), Oval(135, 130, 30, 34, "#707070")));
        Sprite.Paint("three towers", 512, () => Group("", 0, 0, 512, 512,
            Box(0, -130, 400, 190, 40, Color.White), Box(-150, 0, 100, 250, 30, Color.White), Box(150, 0, 100, 250, 30, Color.White), Box(0, 40, 120, 260, 30, Color.White),
            ShapeOf("triangle", -150, 160, 130, Color.White), ShapeOf("triangle", 150, 160, 130, Color.White), ShapeOf("triangle", 0, 205, 150, Color.White),
            Box(0, -180, 80, 110, 40, "#707070")));
        Sprite.Paint("two balls and a hat", 512, () => Group("", 0, 0, 512, 512,
            Oval(0, -120, 280, 240, Color.White), Oval(0, 50, 200, 180, Color.White), Oval(0, 130, 230, 54, "#4A4A4A"), Box(0, 190, 130, 120, 20, "#4A4A4A"), Oval(95, 45, 150, 36, "#404040"), Oval(10, 82, 24, 30, "#303030")));
        Sprite.Paint(Ship, 512, () => Group("", 0, 0, 512, 512,
            Box(0, -160, 420, 120, 60, "#9A9A9A"),
            Box(0, 30, 34, 330, 10, "#8A8A8A"),
            ShapeOf("triangle", 95, 60, 250, Color.White),
            ShapeOf("triangle", -95, 30, 190, Color.White)));
        Sprite.Paint(Cone, 512, () => Group("", 0, 0, 512, 512,
            ShapeOf("triangle", 0, -120, 250, "#8E8E8E").Turned(180),
            Oval(0, 60, 290, 200, Color.White), Oval(0, 160, 210, 170, Color.White), Oval(10, 230, 90, 60, Color.White)));
    }

    const string Rabbit = "long-eared rabbit", Ship = "ship with two sails", Cone = "scoop on a cone", Duck = "swimming duck";

    /// <summary>The first one of the day.</summary>
    public static Sprite LikeARabbit => Like(Rabbit);

    public static Sprite LikeADuck => Like(Duck);

    public static Sprite LikeAShip => Like(Ship);

    public static Sprite LikeAnIceCream => Like(Cone);

    static void Draw(SKCanvas canvas, Sprite what, bool isDark)
    {
        const int step = 22, margin = 30;
        var box = new SKRect(margin, margin, 512 - margin, 512 - margin);
        var (light, shade) = isDark ? ((Color)"#A3B0C5", (Color)"#7F8EA7") : (Color.White, (Color)"#B9D5EF");
        // From below to above: each puff is white on top, and lies on the shade of the lower one.
        // Everything about a cloud is soft.
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(5, 5) };
        canvas.SaveLayer(soft);
        for (var y = 512 / step; y >= 0; y--)
            for (var x = 0; x <= 512 / step; x++)
            {
                var at = new SKPoint(x * step + (x * 73 + y * 151) % 19 - 9, y * step + (x * 97 + y * 31) % 23 - 11);
                if (!box.Contains(at) || what.ColorAt((at.X - margin) / box.Width, (at.Y - margin) / box.Height).A <= 130) continue;
                var radius = 20f + (x * 7 + y * 5) % 13;
                using var paint = new SKPaint
                {
                    IsAntialias = true,
                    Shader = SKShader.CreateRadialGradient(new(at.X - radius * .2f, at.Y - radius * .6f), radius * 1.8f, [light, light, shade], [0, .6f, 1], SKShaderTileMode.Clamp),
                };
                canvas.DrawCircle(at, radius, paint);
            }
        canvas.Restore();
        // A trace of what it looks like.
        using var trace = new SKPaint
        {
            ColorFilter = SKColorFilter.CreateColorMatrix(
            [
                0, 0, 0, 0, isDark ? .2f : .24f,
                0, 0, 0, 0, isDark ? .27f : .47f,
                0, 0, 0, 0, isDark ? .4f : .75f,
                -.42f, -.82f, -.16f, 1, 0,
            ]),
        };
        canvas.SaveLayer(trace);
        what.Paint(canvas, box);
        canvas.Restore();
    }
}
