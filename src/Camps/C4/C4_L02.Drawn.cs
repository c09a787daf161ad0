/*
 * Paints a number as a little runner. PaintRunner draws limbs, hands and shoes first, then the
 * round body, the face, the digits and at last the hat, so that each later part covers the ends of
 * the ones before. Skin gives the colour by tens, and every ellipse goes through Ball.
 */
using System.Globalization;

namespace Kestova.Camps;

// Numbers that have arms and legs. Each row of the board has its colour, and each one its hat.
public sealed partial class C4_L02
{
    static readonly Lazy<SKTypeface> digits = new(() => SKTypeface.FromFile(Assets.Module("@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf")) ?? SKTypeface.Default);

    /// <summary>
    /// One is taken off first, so a full ten stays with its own row: 30 gives 29 / 10 = 2, the same
    /// as 21, while 31 gives 3. From 41 up it is orange.
    /// </summary>
    static Color Skin(int number) => ((number - 1) / 10) switch { 0 => "#3E9FF0", 1 => "#FF7FA8", 2 => "#9277F5", 3 => "#4FC06A", _ => "#FF9445" };

    // "21/runs", "21/sings", "21/drinks"
    static void PaintRunner(SKCanvas canvas, string text, string? does)
    {
        var runs = does is "runs";
        var number = int.Parse(text, CultureInfo.InvariantCulture);
        var skin = Skin(number);
        var dark = skin.Darker(.28f);
        Drawn.Line(canvas, runs ? "M 200 420 L 112 452 M 312 420 L 372 476" : "M 200 420 L 192 476 M 312 420 L 320 476", dark, 34);
        Drawn.Line(canvas, "M 108 300 Q 60 290 44 222 M 404 300 Q 452 290 468 222", dark, 32);
        foreach (var (x, y) in new[] { (42f, 212f), (470, 212) }) Ball(canvas, x, y, 30, 30, "#FFFFFF", "#D5E1F0");
        foreach (var (x, y) in runs ? [(84f, 446f), (392, 486)] : new[] { (178f, 486f), (334, 486) }) Ball(canvas, x, y, 48, 24, "#FF5A66", "#C93240");
        Ball(canvas, 256, 274, 172, 172, skin.Lighter(.3f), skin.Darker(.1f));
        Ball(canvas, 196, 158, 60, 26, "#FFFFFF60", "#FFFFFF10");
        foreach (var x in new[] { 206f, 306 })
        {
            Ball(canvas, x, 186, 42, 46, "#FFFFFF", "#EAF1FA");
            Ball(canvas, x + (x < 256 ? 6 : -6), 190, 25, 30, "#2B2440", "#4A3F66");
            Ball(canvas, x + (x < 256 ? 14 : 2), 178, 9, 10, "#FFFFFF", "#FFFFFF");
        }
        foreach (var x in new[] { 146f, 366 }) Ball(canvas, x, 236, 24, 15, "#FF6F8E90", "#FF6F8E90");
        // Without a deed the mouth is a closed smile. Any word opens it, and "sings" does no more
        // than that.
        if (does is null) Drawn.Line(canvas, "M 234 232 Q 256 256 278 232", "#2B2440", 10);
        else Ball(canvas, 256, 240, 27, 21, "#5A2035", "#5A2035");
        if (does is "drinks") Ball(canvas, 256, 258, 17, 24, "#FF6F8E", "#E8506F");
        using var font = new SKFont(digits.Value, 210);
        using var shade = new SKPaint { IsAntialias = true, Color = dark };
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        // The same text, 7 lower and dark, goes first and so shows as a rim under the white one.
        canvas.DrawText(text, 256, 402, SKTextAlign.Center, font, shade);
        canvas.DrawText(text, 256, 395, SKTextAlign.Center, font, white);
        // The last digit picks the hat, so 21 and 31 share one. Full tens find none and get a tuft
        // of hair.
        if ((number % 10) switch { 1 => "🎩", 2 => "🎀", 3 => "🧢", 4 => "👑", 5 => "🌼", 6 => "woolly-hat", 7 => "🎓", 8 => "👒", 9 => "paper-hat", _ => null } is { } hat)
            Drawn.PutAround(canvas, hat, 256, 72, 144);
        else Drawn.Line(canvas, "M 256 108 Q 250 70 274 48 M 250 106 Q 226 80 226 56", dark, 18);
    }

    /// <summary>
    /// Here wide and high are radii. It takes two half arcs, for an arc that ends where it starts
    /// draws nothing. The invariant format keeps a decimal point in the path whatever the culture.
    /// </summary>
    static void Ball(SKCanvas canvas, float x, float y, float wide, float high, Color top, Color bottom) =>
        Drawn.Fill(canvas, FormattableString.Invariant($"M {x - wide} {y} A {wide} {high} 0 0 1 {x + wide} {y} A {wide} {high} 0 0 1 {x - wide} {y} Z"), top, bottom);
}
