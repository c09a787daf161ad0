using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

// Emoji show long things slanting. On a shelf or a table they lie.
public static partial class Kit
{
    /// <summary>A plaster, a pencil or a crutch as it lies on something: its lower edge is that of its square.</summary>
    public static Sprite Lies(Sprite thing) => $"lying/{thing.Name}";
}

static class Lying
{
    const int Side = 512, Edge = 4;

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("lying", Side, (canvas, about) =>
    {
        Sprite thing = string.Join('/', about);
        SKPoint[] seen = [.. thing.Rim.DefaultIfEmpty().Select(p => new SKPoint(p.X * Side, p.Y * Side))];
        var (angle, box) = Enumerable.Range(-30, 60).Select(i => i * 3f).Select(turn => (Turn: turn, Box: Around(seen, turn))).MinBy(way => way.Box.Height);
        var scale = Math.Min(1, (Side - 2 * Edge) / box.Width);
        canvas.Translate(Side / 2 - box.MidX * scale, Side - Edge - box.Bottom * scale);
        canvas.Scale(scale);
        canvas.RotateDegrees(angle);
        thing.Paint(canvas, SKRect.Create(Side, Side));
    });

    static SKRect Around(SKPoint[] spots, float turn)
    {
        var turned = SKMatrix.CreateRotationDegrees(turn).MapPoints(spots);
        return new(turned.Min(p => p.X), turned.Min(p => p.Y), turned.Max(p => p.X), turned.Max(p => p.Y));
    }
}
