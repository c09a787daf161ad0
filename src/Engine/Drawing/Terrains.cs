/*
 * Chooses a ground cover from a thing's name, colour and width, and supplies a shader that repeats
 * a painted tile of it. Each tile is made on its first request: a painter scatters its shapes over
 * a square, which is painted nine times, shifted, so that its edges fit together. The painters
 * take all their chance from the generator they are handed, and the fit of the edges rests on
 * that.
 */
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>What covers a piece of land or water, or a whole wall.</summary>
public enum Terrain { None, Grass, Sand, Water, Snow, Tar, Earth, Plaster }

/// <summary>Blades, waves and pebbles that lie over the colour of a lawn, a lake or a street. One tile of each is painted, and laid side by side.</summary>
public static class Terrains
{
    /// <summary>
    /// Places are scattered from 0 to this, and copies are shifted by just as much. The painters'
    /// counts are fixed, so at 1024 the same 900 blades would be spread over four times the area.
    /// </summary>
    const int Side = 512;

    /// <summary>
    /// They stand in the order of the enum without None, because a terrain's number less one is the
    /// index here. Each is painted once, even when several threads ask for it together.
    /// </summary>
    static readonly Lazy<SKShader>[] tiles = [.. new[] { Grass, Sand, Water, Snow, Tar, Earth, Plaster }.Select(draw => new Lazy<SKShader>(() => Tile(draw)))];

    /// <summary>A piece of scenery tells it by its name and its colour: a "side street", a white "hill". What is small lies in a glass or on a plate.</summary>
    public static Terrain Of(string name, Color color, float width) => width < 200 ? Terrain.None : name[(name.LastIndexOf(' ') + 1)..] switch
    {
        "grass" or "meadow" or "lawn" or "hill" => color.G > color.R && color.G > color.B ? Terrain.Grass : Math.Min(color.R, color.G) > 225 ? Terrain.Snow : Terrain.None,
        "sand" or "beach" or "desert" or "dune" or "shore" => Terrain.Sand,
        "water" or "sea" or "river" or "lake" or "pond" or "stream" or "pool" => color.B > color.R ? Terrain.Water : Terrain.None,
        "snow" or "snowfield" => Terrain.Snow,
        "road" or "street" or "pavement" or "quay" => Terrain.Tar,
        "earth" or "mud" or "soil" or "path" => Terrain.Earth,
        "wall" or "house" when width > 1000 => Terrain.Plaster,
        _ => Terrain.None,
    };

    /// <summary>
    /// None would give index -1 and throw, so it has to be sorted out before. The shader is shared
    /// by all callers and must not be disposed by them.
    /// </summary>
    internal static SKShader Tile(Terrain terrain) => tiles[(int)terrain - 1].Value;

    static SKShader Tile(Action<SKCanvas, Random> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
        // What reaches over an edge comes in again at the other one.
        foreach (var x in new[] { -Side, 0, Side })
            foreach (var y in new[] { -Side, 0, Side })
            {
                surface.Canvas.SetMatrix(SKMatrix.CreateTranslation(x, y));
                // The same seed in each pass makes all nine paintings alike. An oval at x = 500
                // with a radius of 60 reaches 560; the pass shifted by -512 paints it at -12, and
                // it fills 0 to 48 at the left edge.
                draw(surface.Canvas, new Random(7));
            }
        using var tile = surface.Snapshot();
        return tile.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>
    /// Each call takes one number from the sequence, so a call added or removed changes all that is
    /// scattered after it.
    /// </summary>
    static float Some(this Random chance, float from, float to) => from + chance.NextSingle() * (to - from);

    /// <summary>
    /// Sizes are radii, and flat is the height as a share of the width: 50 with .4 gives an oval
    /// 100 wide and 40 high.
    /// </summary>
    static void Scatter(SKCanvas canvas, Random chance, int count, (float From, float To) size, float flat, Color[] colors, float blur = 0)
    {
        using var paint = new SKPaint { IsAntialias = true };
        if (blur > 0) paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        for (var i = 0; i < count; i++)
        {
            paint.Color = colors[i % colors.Length];
            var wide = chance.Some(size.From, size.To);
            canvas.DrawOval(chance.Some(0, Side), chance.Some(0, Side), wide, wide * flat, paint);
        }
    }

    static void Grass(SKCanvas canvas, Random chance)
    {
        Scatter(canvas, chance, 14, (50, 110), .4f, ["#F6FFB030", "#1F7A4A24"], 16);
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        Color[] blades = ["#1F7A4A4C", "#F4FFB05C", "#2F915040", "#FFFFFF3C"];
        for (var i = 0; i < 900; i++)
        {
            // The foot is at y and the tip above it, since y grows downwards.
            var (x, y, high, lean) = (chance.Some(0, Side), chance.Some(0, Side), chance.Some(9, 20), chance.Some(-7, 7));
            (pen.Color, pen.StrokeWidth) = (blades[i % blades.Length], chance.Some(1.8f, 3.4f));
            canvas.DrawLine(x, y, x + lean, y - high, pen);
        }
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < 9; i++)
        {
            var (x, y) = (chance.Some(0, Side), chance.Some(0, Side));
            paint.Color = Color.White;
            // 1.257 is about a fifth of a full turn, so five petals close the ring.
            for (var petal = 0; petal < 5; petal++) canvas.DrawCircle(x + MathF.Cos(petal * 1.257f) * 4.6f, y + MathF.Sin(petal * 1.257f) * 3.6f, 3.2f, paint);
            // The cast is needed: C# doesn't chain two conversions, from text to Color and on to
            // the library's colour.
            paint.Color = (Color)"#FFC93C";
            canvas.DrawCircle(x, y, 2.8f, paint);
        }
    }

    static void Sand(SKCanvas canvas, Random chance)
    {
        Scatter(canvas, chance, 16, (60, 130), .14f, ["#FFFFFF48", "#A8703A22"], 7);
        Scatter(canvas, chance, 700, (.8f, 2.4f), .8f, ["#FFFFFF90", "#A8703A50", "#8A5A3440"]);
        Scatter(canvas, chance, 12, (4, 8), .6f, ["#FFF6E8D0", "#D99A78B0", "#C9A98CB0"]);
    }

    static void Water(SKCanvas canvas, Random chance)
    {
        Scatter(canvas, chance, 18, (60, 130), .12f, ["#FFFFFF30", "#1546A026"], 7);
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        for (var i = 0; i < 46; i++)
        {
            // Each wave keeps to its own band of 512 / 46, about 11 high, so none bunch up: number
            // 10 starts between 111 and 122.
            var (x, y, wide) = (chance.Some(0, Side), (i + chance.Some(0, 1)) * Side / 46, chance.Some(16, 52));
            (pen.Color, pen.StrokeWidth) = ((Color)(i % 3 == 0 ? "#1546A02E" : "#FFFFFF78"), chance.Some(2.4f, 5));
            // Invariant, because a decimal comma would be read as a separator in path data. T
            // mirrors the bend, so a crest is followed by a trough.
            using var wave = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {x - wide} {y} Q {x - wide / 2} {y - 9} {x} {y} T {x + wide} {y}"));
            canvas.DrawPath(wave, pen);
        }
    }

    static void Snow(SKCanvas canvas, Random chance)
    {
        Scatter(canvas, chance, 18, (60, 140), .2f, ["#8FA8E83C", "#FFFFFFB0"], 11);
        Scatter(canvas, chance, 110, (1, 2.8f), 1, ["#FFFFFF", "#9DB4EE90"]);
    }

    static void Tar(SKCanvas canvas, Random chance)
    {
        Scatter(canvas, chance, 12, (60, 130), .3f, ["#FFFFFF1C", "#2B2F5518"], 14);
        Scatter(canvas, chance, 900, (1, 3), .7f, ["#FFFFFF34", "#2B2F5530"]);
    }

    static void Earth(SKCanvas canvas, Random chance)
    {
        Scatter(canvas, chance, 16, (40, 100), .35f, ["#FFE0B024", "#3B1F1428"], 11);
        Scatter(canvas, chance, 260, (2, 6), .7f, ["#3B1F1434", "#FFE0B038"]);
        // Stones come last, to lie on top of patches and crumbs.
        Scatter(canvas, chance, 26, (6, 13), .65f, ["#3B1F1440", "#E8CDB078", "#C9A98C80"]);
    }

    static void Plaster(SKCanvas canvas, Random chance)
    {
        Scatter(canvas, chance, 44, (40, 110), .22f, ["#FFFFFF22", "#3B2A5E12"], 6);
        Scatter(canvas, chance, 300, (1, 3), .8f, ["#FFFFFF30", "#3B2A5E1C"]);
    }
}
