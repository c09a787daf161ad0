using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Bear from the front and from behind: "bear body", "bear behind", and with a red spot: "bear neck", "bear back" …</summary>
static class ItchyBear
{
    /// <summary>Where the spots are, on a picture of 512.</summary>
    public static readonly (string Name, float X, float Y)[] Places = [("arm", 100, 212), ("elbow", 380, 296), ("neck", 256, 252), ("tummy", 256, 360), ("leg", 208, 462), ("back", 256, 330)];

    /// <summary>The same from the middle of a picture of that size.</summary>
    public static Vector2 On(string place, float size)
    {
        var (_, x, y) = Places.First(p => p.Name == place);
        return new Vector2(x - 256, 256 - y) * size / 512;
    }

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint("bear body", 512, canvas => Bear(canvas, false));
        Sprite.Paint("bear behind", 512, canvas => Bear(canvas, true));
        foreach (var (name, x, y) in Places)
            Sprite.Paint($"bear {name}", 512, canvas =>
            {
                Bear(canvas, name == "back");
                foreach (var (radius, color) in new[] { (42f, "#FFFFFF"), (34, "#FF5D5D"), (17, "#C4183A") }) Round(canvas, x, y, radius, color);
            });
    }

    static void Round(SKCanvas canvas, float x, float y, float radius, string color) =>
        Drawn.Fill(canvas, FormattableString.Invariant($"M {x - radius} {y} A {radius} {radius} 0 0 1 {x + radius} {y} A {radius} {radius} 0 0 1 {x - radius} {y} Z"), color, color);

    // Without his clothes he wears only his fur.
    static void Bear(SKCanvas canvas, bool fromBehind)
    {
        const string fur = "#8F6350", dark = "#74493A";
        Actor.Paint(canvas, SKRect.Create(0, 6, 512, 500), "bear", Pose.Wave, clothes: fur);
        if (!fromBehind)
        {
            Drawn.Fill(canvas, "M 196 366 C 196 288 316 288 316 366 C 316 410 196 410 196 366 Z", "#D9B08C", "#C99A74");
            return;
        }
        Round(canvas, 168, 52, 40, dark);
        Round(canvas, 344, 52, 40, dark);
        Drawn.Fill(canvas, "M 132 150 C 132 10 380 10 380 150 C 380 290 132 290 132 150 Z", fur, dark);
        Round(canvas, 256, 384, 26, "#B98A70");
    }
}
