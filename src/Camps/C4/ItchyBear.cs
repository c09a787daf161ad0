using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Bear from the front and from behind: "bear body", "bear behind", and with a red spot: "bear neck", "bear back" …</summary>
static class ItchyBear
{
    /// <summary>Where the spots are, on a picture of 512.</summary>
    public static readonly (string Name, float X, float Y)[] Places = [("arm", 404, 234), ("elbow", 92, 320), ("neck", 256, 212), ("tummy", 256, 350), ("leg", 208, 462), ("back", 256, 330)];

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
                foreach (var (radius, color) in new[] { (50f, "#FFFFFF"), (40, "#FF5D5D"), (20, "#C4183A") }) Round(canvas, x, y, radius, color);
            });
    }

    static void Round(SKCanvas canvas, float x, float y, float radius, string color) =>
        Drawn.Fill(canvas, FormattableString.Invariant($"M {x - radius} {y} A {radius} {radius} 0 0 1 {x + radius} {y} A {radius} {radius} 0 0 1 {x - radius} {y} Z"), color, color);

    static void Bear(SKCanvas canvas, bool fromBehind)
    {
        const string fur = "#8F6350", dark = "#74493A";
        Drawn.Line(canvas, "M 180 272 L 92 320 L 142 404", fur, 54);
        Drawn.Line(canvas, "M 332 272 L 456 212", fur, 54);
        Drawn.Line(canvas, "M 208 420 V 478 M 304 420 V 478", dark, 66);
        Drawn.Fill(canvas, "M 214 170 H 298 V 270 H 214 Z", dark, dark);
        Drawn.Fill(canvas, "M 144 346 C 144 208 368 208 368 346 C 368 474 144 474 144 346 Z", fur, dark);
        if (!fromBehind)
        {
            Drawn.Fill(canvas, "M 186 356 C 186 266 326 266 326 356 C 326 444 186 444 186 356 Z", "#D9B08C", "#C99A74");
            ((Sprite)"🐻").Paint(canvas, SKRect.Create(158, 0, 196, 196));
            return;
        }
        Round(canvas, 186, 40, 34, dark);
        Round(canvas, 326, 40, 34, dark);
        Round(canvas, 256, 98, 90, fur);
        Round(canvas, 256, 428, 28, "#B98A70");
    }
}
