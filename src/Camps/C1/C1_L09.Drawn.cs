namespace Kestova.Camps;

// What Fox looks like before he is combed.
public sealed partial class C1_L09
{
    const string WildHair = "wild hair of a fox";

    [ModuleInitializer]
    internal static void PaintWildHair() => Sprite.Paint(WildHair, 512, canvas =>
    {
        // Long locks stand behind short ones.
        foreach (var (count, span, far, color) in new (int, float, float, Color)[] { (5, 38, 330, "#E0701F"), (6, 48, 245, "#EC7C28"), (5, 46, 205, "#F68A34"), (4, 36, 150, "#FF9B48") })
            for (var i = 0; i < count; i++)
                Lock(canvas, span * (2f * i / (count - 1) - 1), far * (.84f + i * 5 % 3 * .1f), i % 2 == 0 ? 40 : -34, color);
    });

    /// <summary>Many hairs that begin on his head side by side, and meet at a tip. It points there, so far, and is bent aside.</summary>
    static void Lock(SKCanvas canvas, float turn, float far, float bend, Color color)
    {
        const int hairs = 17;
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        string At(float along, float aside) => FormattableString.Invariant($"{256 + sin * (50 + along) + cos * aside} {400 - cos * along + sin * aside * .5f}");
        for (var i = 0; i < hairs; i++)
        {
            var aside = (i * 7 % hairs - hairs / 2) * 5.4f;
            var tip = far * (1 - MathF.Abs(aside) * .003f);
            using var hair = SKPath.ParseSvgPathData($"M {At(0, aside - 8)} Q {At(far * .55f, aside * 1.1f - 9 - bend)} {At(tip, aside * .12f + bend)} Q {At(far * .55f, aside * 1.1f + 9 - bend)} {At(0, aside + 8)} Z");
            using var paint = new SKPaint { IsAntialias = true, Color = color.Lighter(i % 4 * .06f - aside * .001f + .05f) };
            canvas.DrawPath(hair, paint);
        }
    }

    /// <summary>His hair stands up in all directions.</summary>
    static Node Wild(Node fox, Func<Node, Node>? change = null)
    {
        var hair = Pic(WildHair, 0, 0, 0);
        return fox.OnFace(change?.Invoke(hair) ?? hair, -.47f, 1);
    }
}
