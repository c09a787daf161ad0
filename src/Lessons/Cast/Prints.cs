using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>What is printed on clothes or knitted into them.</summary>
enum Print { None, Plain, Stripes, Zigzag, Dots, Hearts, Flowers, Leaves, Stars, Diamonds, Checks }

/// <summary>A blouse is what is seen of a dress when its owner sits.</summary>
enum Cut { Jumper, Dress, Blouse }

/// <summary>Wool, pleats, hems and prints, in light and shade only: they suit cloth of every colour. Each is painted once.</summary>
static class Prints
{
    // What a body reaches at most, in the measures of Bones.
    static readonly SKRect cloth = new(-144, -304, 144, -64);

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear);

    // Painted about as finely as it is seen: that is quicker to show than to shrink.
    static readonly float[] scales = [.35f, .5f, .7f, 1, 1.4f, 2];

    const string HemOfJumper = "M -101 -192 C -112 -132 -72 -102 0 -102 C 72 -102 112 -132 101 -192";

    static readonly Color light = Color.White, shade = "#2B1B4A";

    static readonly ConcurrentDictionary<(Print Print, Cut Cut, float Scale), SKImage> painted = new();

    static readonly ConcurrentDictionary<(Action<SKCanvas>, float Scale), SKShader> tiles = new();

    // For sleeves, trousers, tails and paws: they are as rough as what they are made of.

    public static SKShader Wool(SKCanvas canvas) => Tile(Knit, 48, 36, canvas);

    public static SKShader Denim(SKCanvas canvas) => Tile(Weave, 48, 48, canvas);

    public static SKShader Fur(SKCanvas canvas) => Tile(Comb, 96, 96, canvas);

    static float Scale(SKCanvas canvas)
    {
        var by = canvas.TotalMatrix;
        var seen = new Vector2(by.ScaleX, by.SkewY).Length();
        return Array.Find(scales, s => s >= seen * .9f) is > 0 and var enough ? enough : scales[^1];
    }

    static SKShader Tile(Action<SKCanvas> paint, int width, int height, SKCanvas canvas) => tiles.GetOrAdd((paint, Scale(canvas)), key =>
    {
        SKSizeI size = new((int)MathF.Ceiling(width * key.Scale), (int)MathF.Ceiling(height * key.Scale));
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.Scale((float)size.Width / width, (float)size.Height / height);
        paint(surface.Canvas);
        using var image = surface.Snapshot();
        return image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, smooth, SKMatrix.CreateScale((float)width / size.Width, (float)height / size.Height));
    });

    /// <summary>To be laid over cloth that has its colour already; as large as a body, or as that box.</summary>
    public static SKShader On(SKCanvas canvas, Print print, Cut cut, SKRect? box = null)
    {
        var to = box ?? cloth;
        var image = painted.GetOrAdd((print, cut, Scale(canvas)), Paint);
        var size = SKMatrix.CreateScaleTranslation(to.Width / image.Width, to.Height / image.Height, to.Left, to.Top);
        return image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, smooth, size);
    }

    static SKImage Paint((Print Print, Cut Cut, float Scale) look)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)(cloth.Width * look.Scale), (int)(cloth.Height * look.Scale)));
        var canvas = surface.Canvas;
        canvas.Scale(look.Scale);
        canvas.Translate(-cloth.Left, -cloth.Top);
        // Fur, tin and uniforms have only their light.
        if (look.Print != Print.None) Sew(canvas, look.Print, look.Cut);
        return Wrap(surface, look.Cut, look.Scale);
    }

    static void Sew(SKCanvas canvas, Print print, Cut cut)
    {
        if (cut == Cut.Dress) Pleat(canvas);
        if (cut == Cut.Jumper) Knit(canvas);
        Add(canvas, print);
        if (cut == Cut.Dress) AddLace(canvas);
        if (cut == Cut.Jumper) AddHem(canvas);
    }

    /// <summary>What is seen of a body in such clothes.</summary>
    public static SKPath Shape(Cut cut) => Ink.Shape(cut == Cut.Dress
        ? "M -56 -296 C -92 -270 -99 -230 -100 -190 C -104 -156 -116 -134 -124 -112 Q -134 -88 -110 -84 Q 0 -72 110 -84 Q 134 -88 124 -112 C 116 -134 104 -156 100 -190 C 99 -230 92 -270 56 -296 Z"
        : "M -52 -296 C -80 -276 -93 -236 -101 -192 C -112 -132 -72 -102 0 -102 C 72 -102 112 -132 101 -192 C 93 -236 80 -276 52 -296 Z");

    // A net lies over the cloth: so many units are between its rows.
    const int Row = 6, Columns = 20;

    static readonly ushort[] net = Roll.Net((int)cloth.Height / Row, Columns + 1);

    // Half as wide as the body in each row of the net, and no narrower than close above and below: its round ends are covered, too.
    static IEnumerable<float> HalfWidths(Cut cut)
    {
        using var mask = new SKBitmap(new SKImageInfo((int)cloth.Width, (int)cloth.Height, SKColorType.Alpha8));
        using (var canvas = new SKCanvas(mask))
        {
            canvas.Translate(-cloth.Left, -cloth.Top);
            using var white = Ink.Fill(Color.White);
            canvas.DrawPath(Shape(cut), white);
        }
        float Half(int y) => y >= 0 && y < mask.Height && mask.GetPixelSpan().Slice(y * mask.RowBytes, mask.Width).IndexOfAnyExcept((byte)0) is >= 0 and var left ? mask.Width / 2f - left : 0;
        for (var y = 0; y <= mask.Height; y += Row) yield return Math.Max(Half(y), Math.Max(Half(y - Row), Half(y + Row)));
    }

    // Cloth goes around a body, seen a little from above: it lies closer at both sides, and its rows hang down before the tummy. Light and the head's shadow fall on it.
    static SKImage Wrap(SKSurface flat, Cut cut, float scale)
    {
        const float top = -296, chin = -246;
        var (bottom, bends) = cut == Cut.Dress ? (-78f, .6f) : (-104f, .84f);
        var knots = new List<(SKPoint Place, SKPoint Thread, SKColor Light)>();
        foreach (var (row, half) in HalfWidths(cut).Index())
        {
            var high = cloth.Top + row * Row;
            var up = (high - top) / (bottom - top) * 2 - 1;
            for (var column = 0; column <= Columns; column++)
            {
                // It goes on a little beyond the edge.
                var aside = MathF.Sin((column * 2f / Columns - 1) * MathF.PI / 2);
                var near = MathF.Sqrt(Math.Max(0, 1 - aside * aside));
                var normal = Vector3.Normalize(new(aside * MathF.Abs(aside), up * up * up * .8f, near + .1f));
                var light = Light.Over(normal, Math.Clamp((high - chin) / 44, 0, 1));
                SKPoint place = new(aside * (half + (column is 0 or Columns ? 8 : 0)), high), thread = new(MathF.Asin(bends * aside) / bends * half, high + 7 * (1 - near));
                knots.Add((place, new((thread.X - cloth.Left) * scale, (thread.Y - cloth.Top) * scale), Plain(light)));
            }
        }
        SKPoint[] places = [.. knots.Select(n => n.Place)];
        using var surface = SKSurface.Create(new SKImageInfo(flat.Canvas.DeviceClipBounds.Width, flat.Canvas.DeviceClipBounds.Height));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-cloth.Left, -cloth.Top);
        using var threads = flat.Snapshot();
        using var paint = new SKPaint { Shader = threads.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, smooth) };
        using (var woven = SKVertices.CreateCopy(SKVertexMode.Triangles, places, [.. knots.Select(n => n.Thread)], null, net)) surface.Canvas.DrawVertices(woven, SKBlendMode.Dst, paint);
        paint.Shader = null;
        using (var lit = SKVertices.CreateCopy(SKVertexMode.Triangles, places, null, [.. knots.Select(n => n.Light)], net)) surface.Canvas.DrawVertices(lit, SKBlendMode.Dst, paint);
        return surface.Snapshot();
    }

    // Without its opacity in it.
    static SKColor Plain(Vector4 light)
    {
        var colour = Vector4.Clamp(light / Math.Max(.001f, light.W), Vector4.Zero, Vector4.One) * 255;
        return new((byte)colour.X, (byte)colour.Y, (byte)colour.Z, (byte)Math.Clamp(light.W * 255, 0, 255));
    }

    // Two slanting threads make a stitch.
    static void Knit(SKCanvas canvas)
    {
        using SKPaint dark = Ink.Pen(shade.Fade(.13f), 2.4f), bright = Ink.Pen(light.Fade(.2f), 2.4f);
        for (var y = -306; y < 36; y += 9)
            for (var x = -144; x < 144; x += 12)
            {
                canvas.DrawLine(x, y, x + 5, y + 8, bright);
                canvas.DrawLine(x + 11, y, x + 6, y + 8, dark);
            }
    }

    static void Weave(SKCanvas canvas)
    {
        using SKPaint dark = Ink.Pen(shade.Fade(.16f), 2), bright = Ink.Pen(light.Fade(.13f), 2);
        for (var x = -48; x < 96; x += 8)
        {
            canvas.DrawLine(x, -4, x + 56, 52, dark);
            canvas.DrawLine(x + 4, -4, x + 60, 52, bright);
        }
    }

    // Short hairs that lie down, each row over the next.
    static void Comb(SKCanvas canvas)
    {
        using SKPaint dark = Ink.Pen(shade.Fade(.055f), 2.6f), bright = Ink.Pen(light.Fade(.13f), 2.2f);
        for (var i = 0; i < 112; i++)
        {
            var (x, y, lean) = (i * 59.3f % 96, i * 12f % 96 + i % 3 * 4, i % 5 - 2);
            foreach (var (aside, down) in new[] { (0, 0), (-96, 0), (0, -96), (96, 0) }) canvas.DrawLine(x + aside, y + down, x + aside + lean * 1.6f + 2, y + down + 13, i % 2 == 0 ? dark : bright);
        }
    }

    static void Pleat(SKCanvas canvas)
    {
        foreach (var (x, foot) in new[] { (-58, -84), (-20, -30), (20, 30), (58, 84) })
        {
            using var fold = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, -206), new(0, -90), [SKColors.Transparent, shade.Fade(.2f)], SKShaderTileMode.Clamp) };
            canvas.DrawPath(Ink.Shape($"M {x} -206 L {foot + 9} -70 L {foot - 9} -70 Z"), fold);
            fold.Shader = SKShader.CreateLinearGradient(new(0, -206), new(0, -90), [SKColors.Transparent, light.Fade(.22f)], SKShaderTileMode.Clamp);
            canvas.DrawPath(Ink.Shape($"M {x} -206 L {foot - 10} -70 L {foot - 24} -70 Z"), fold);
        }
    }

    static void AddHem(SKCanvas canvas)
    {
        Ink.Stroke(canvas, HemOfJumper, 44, light.Fade(.2f));
        Ink.Stroke(canvas, "M -92 -150 C -80 -134 -50 -126 0 -126 C 50 -126 80 -134 92 -150", 3, shade.Fade(.2f));
        for (var x = -80; x <= 80; x += 10) Ink.Stroke(canvas, $"M {x} {-124 - x * x / 400} v 24", 2.4f, shade.Fade(.13f));
    }

    // Half of each point of it lies outside.
    static void AddLace(SKCanvas canvas)
    {
        Ink.Stroke(canvas, "M -128 -104 Q 0 -84 128 -104", 4, light.Fade(.7f));
        for (var i = -7; i <= 7; i++) Ink.Oval(canvas, i * 17, -77 - i * i / 5f, 10, 11, light.Fade(.8f));
    }

    static void Add(SKCanvas canvas, Print print)
    {
        switch (print)
        {
            case Print.Stripes:
                for (var y = -236; y < -130; y += 34) Ink.Stroke(canvas, $"M -120 {y - 6} Q 0 {y + 14} 120 {y - 6}", 13, light.Fade(.62f));
                break;
            case Print.Zigzag:
                Ink.Stroke(canvas, "M -120 -212 Q 0 -190 120 -212", 34, light.Fade(.82f));
                Ink.Stroke(canvas, "M -112 -206 l 16 -6 l 16 14 l 16 -10 l 16 14 l 16 -11 l 16 13 l 16 -11 l 16 13 l 16 -13 l 16 11 l 16 -14 l 16 10 l 16 -14 l 16 6", 6, "#F6973C");
                break;
            case Print.Checks:
                for (var x = -96; x < 120; x += 32) Ink.Stroke(canvas, $"M {x} -304 V -64", 10, light.Fade(.24f));
                for (var y = -240; y < -80; y += 32) Ink.Stroke(canvas, $"M -140 {y} H 140", 10, light.Fade(.24f));
                break;
            case not (Print.None or Print.Plain):
                for (var row = 0; row < 5; row++)
                    for (var column = -3; column <= 3; column++)
                    {
                        canvas.Save();
                        canvas.Translate(column * 42 + row % 2 * 21, -238 + row * 33);
                        canvas.RotateDegrees((column * 5 + row * 7) % 4 * 8 - 12);
                        Dot(canvas, print);
                        canvas.Restore();
                    }
                break;
        }
    }

    static void Dot(SKCanvas canvas, Print print)
    {
        var colour = light.Fade(.8f);
        switch (print)
        {
            case Print.Flowers:
                for (var i = 0; i < 5; i++) Ink.Oval(canvas, MathF.Sin(i * 1.257f) * 6, MathF.Cos(i * 1.257f) * 6, 4.6f, 4.6f, colour);
                Ink.Oval(canvas, 0, 0, 3.4f, 3.4f, "#FFC93C");
                break;
            case Print.Dots:
                Ink.Oval(canvas, 0, 0, 7, 7, colour);
                break;
            default:
                using (var paint = Ink.Fill(print == Print.Stars ? "#FFD65A" : print == Print.Leaves ? light.Fade(.5f) : colour))
                    canvas.DrawPath(Ink.Shape(print switch
                    {
                        Print.Hearts => "M 0 9 C -20 -4 -9 -15 0 -6 C 9 -15 20 -4 0 9 Z",
                        Print.Leaves => "M -11 8 C -10 -8 2 -13 13 -11 C 12 2 4 12 -11 8 Z",
                        Print.Stars => "M 0 -11 L 3 -4 L 11 -3 L 5 2 L 7 10 L 0 6 L -7 10 L -5 2 L -11 -3 L -3 -4 Z",
                        _ => "M 0 -13 L 9 0 L 0 13 L -9 0 Z",
                    }), paint);
                break;
        }
    }
}
