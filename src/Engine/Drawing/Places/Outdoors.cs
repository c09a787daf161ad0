using SkiaSharp;

namespace Kestova.Engine;

// Skies, grounds and what stands on them.
sealed partial class Painter
{
    static readonly Color[] pastels = ["#FFD9A8", "#BFE3FF", "#FFC2CB", "#D9CCFF", "#C9F0C4", "#FFEBA8"];

    bool isOutside;

    /// <summary>The colours of the sky from above to the horizon, and the light that it throws on everything.</summary>
    (Color[] Colors, Color Light) Air() => mood switch
    {
        _ when IsNight => (["#1B2757", "#3C4C93", "#6D7EC4"], Snows ? "#95A2DE" : "#7886C6"),
        _ when IsEvening && (Rains || Snows) => (["#6C6FA8", "#B99BB8", "#EBC3B4"], "#E0C6CF"),
        _ when IsEvening => (["#6E78CC", "#F79F9A", "#FFDCA0"], "#FFD8C4"),
        _ when Rains => (["#86A2BF", "#D3DFE8"], "#D6DFE9"),
        _ when Snows => (["#9CCDF0", "#EFF8FE"], "#F1F5FF"),
        _ => ([Color.Sky, "#B9E6FF", "#FFF8E6"], Color.White),
    };

    /// <summary>The open air. From here on everything stands in its light.</summary>
    void Sky()
    {
        isOutside = true;
        Heaven(new(-960, -540, 960, 540), Horizon);
        light = Air().Light;
    }

    // The sky over an area, which may be a window.
    void Heaven(SKRect area, float horizon)
    {
        var colors = Air().Colors;
        var step = (area.Bottom - horizon) / (colors.Length - 1);
        for (var i = 1; i < colors.Length; i++) Plain(area with { Top = area.Bottom - i * step, Bottom = area.Bottom - (i - 1) * step }, colors[i - 1], colors[i]);
        Plain(area with { Bottom = horizon }, colors[^1], colors[^1]);
        var (width, height) = (area.Width, area.Bottom - horizon);
        float X(float share) => area.Left + width * share;
        float Y(float share) => horizon + height * share;
        var size = Math.Min(width, height);
        if (IsNight)
            for (var i = 0; i < 40; i++) Glow(X(i * .618f % 1), Y(.35f + i * .27f % .65f), size * (.012f + i % 3 * .008f), Color.White.Fade(.9f));
        else if (IsEvening && !Rains && !Snows)
        {
            Glow(X(.72f), Y(.16f), size * 1.1f, "#FFF0B0A0");
            using var sun = new SKPaint { IsAntialias = true, Color = new Color(255, 236, 170) };
            canvas.DrawCircle(X(.72f), Y(.16f), size * .13f, sun);
        }
        else if (!Rains && !Snows)
        {
            Glow(X(.1f), Y(1), size * 1.5f, "#FFFFFF70");
            Piece("cloud bank", X(.5f), Y(.12f), width);
        }
        light = IsNight ? "#5A69B0" : Air().Light;
        foreach (var (name, x, y, wide) in Rains || Snows
            ? [("cloud", .08f, .66f, .34f), ("long cloud", .32f, .76f, .36f), ("cloud", .55f, .68f, .34f), ("long cloud", .76f, .78f, .32f), ("cloud", .95f, .66f, .32f)]
            : new[] { ("cloud", .27f, .68f, .19f), ("small cloud", .57f, .84f, .09f), ("long cloud", .89f, .62f, .2f) })
            Piece(name, X(x), Y(y), width * wide);
    }

    /// <summary>A round hill whose top is at y. The light lies on its rim.</summary>
    void Hill(float x, float y, float width, Color color)
    {
        Oval(x, y - width * .7f, width, width * .7f, Earth(color).Lighter(.4f));
        Oval(x, y - width * .7f - 9, width, width * .7f, Earth(color), Earth(color).Darker(.12f));
    }

    /// <summary>The ground on which everybody stands.</summary>
    void Land(Color color, float top = Horizon)
    {
        Box(0, -540, 1920, top + 540, Earth(color), 0, Earth(color).Darker(.14f));
        if (Snows || color == Color.Grass) Piece("lawn", 0, -540, 1920, height: top + 544);
        Puddles();
    }

    void Puddles()
    {
        if (Rains) foreach (var (x, y, width) in new[] { (-620, -330, 260), (90, -300, 180), (560, -350, 300) }) Oval(x, y, width, width * .12f, "#FFFFFF66", "#BBDDF566");
    }

    Color Earth(Color color) => Snows ? color.Mix("#FBFDFF", .9f) : color;

    void Meadow()
    {
        Piece("countryside", 0, Horizon - 90, 1920);
        Land(Color.Grass);
    }

    /// <summary>Bushes and flowers at both ends of a lawn, where it meets the fields.</summary>
    void Border()
    {
        foreach (var (name, x, y, width) in new[] { ("bush", -905, 6, 250), ("roses", -760, -8, 190), ("bush", 890, 4, 260), ("roses", 735, -10, 180), ("bluebells", -650, -18, 110), ("flowers", 630, -20, 110) })
            Plant(name, x, Horizon + y, width, x > 0);
    }

    void Flowers(params ReadOnlySpan<(float X, float Y)> places)
    {
        if (Snows) return;
        for (var i = 0; i < places.Length; i++) Piece(i % 2 == 0 ? "flowers" : "bluebells", places[i].X, places[i].Y, 150, i % 3 == 0);
    }

    void Trees(string kind, params ReadOnlySpan<(float X, float Y, float Size)> places)
    {
        for (var i = 0; i < places.Length; i++) Plant(kind, places[i].X, places[i].Y, places[i].Size * (kind == "fir" ? .68f : .86f), i % 2 == 1);
    }

    // Buildings.

    /// <summary>Glass by day, a warm light by night.</summary>
    void Pane(float x, float y, float width, float height, float radius = 10)
    {
        if (IsNight) Shining(() => Box(x, y, width, height, "#FFE9A0", radius, "#FFCF6B"));
        else Box(x, y, width, height, "#FFFFFFD0", radius, "#E4F3FFD0");
    }

    void House(float x, float y, float width, float height, Color wall, Color? roof = null)
    {
        var top = y + height;
        var slope = width * .32f;
        Box(x, y, width, height + 10, wall, 8);
        Roof(x, top, width + 50, slope, roof ?? "#EB9270");
        var (columns, rows) = (Math.Max(1, (int)(width / 110)), Math.Max(1, (int)(height / 130)));
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                Pane(x + (column - (columns - 1) / 2f) * width / columns * .88f, top - 105 - row * 125, 58, 76);
    }

    void Roof(float x, float y, float width, float height, Color color)
    {
        if (Snows) Area(Color.White, 22, (x - width / 2, y + 14), (x + width / 2, y + 14), (x, y + height + 14));
        Area(color, 20, (x - width / 2, y), (x + width / 2, y), (x, y + height));
    }

    /// <summary>A row of houses from end to end, as a town shows them from afar.</summary>
    void Houses(float from, float to, int first = 0)
    {
        var i = first;
        for (var x = from; x < to; i++)
        {
            var width = 190 + i * 37 % 90;
            House(x + width / 2f, Horizon, width, 250 + i * 83 % 190, pastels[i % pastels.Length]);
            x += width + 24;
        }
    }

    /// <summary>A striped roof of cloth.</summary>
    void Awning(float x, float y, float width, float height, Color color)
    {
        var count = (int)MathF.Round(width / 86) | 1;
        var step = width / count;
        for (var i = 0; i < count; i++)
        {
            var middle = x + (i - (count - 1) / 2f) * step;
            var (left, right, low) = (middle - step / 2, middle + step / 2 + 1, y + Math.Min(height, step) / 2);
            Area($"M{left} {y + height} H{right} V{low} A{step / 2} {low - y} 0 0 0 {left} {low} Z", i % 2 == 0 ? color : Color.White);
        }
        if (Snows) Box(x, y + height - 10, width + 16, 26, Color.White, 13);
    }

    /// <summary>A shop seen from the street. Its pictures tell what it sells.</summary>
    void ShopFront(float x, string goods, string name)
    {
        Piece("shop front", x, Horizon, 640);
        if (Has(Furnishing.Stall)) Shining(() => Pics(goods, x - 75, Horizon + 100, 96, 106));
        Write(name, x, Horizon + 437, 54, "#E0604F");
    }

    void StreetLamp(float x, float y = Horizon - 20) => Piece("street lamp", x, y - 6, 160);

    /// <summary>A paved ground from the horizon down. On "road" cars drive behind those who stand on the pavement.</summary>
    void Ground(string name)
    {
        Piece(name, 0, -540, 1920, height: Horizon + 541);
        Puddles();
    }

    void Fence(float from, float to, float y, Color color)
    {
        foreach (var rail in new[] { 34, 86 }) Box((from + to) / 2, y + rail, to - from, 16, color.Darker(.06f), 8);
        for (var x = from + 20; x < to; x += 56)
        {
            Box(x, y, 34, 130, color, 15);
            if (Snows) Box(x, y + 118, 38, 18, Color.White, 9);
        }
    }

    /// <summary>What falls from the sky, last of all.</summary>
    void Fall(SKRect area, float size)
    {
        if (!Rains && !Snows) return;
        var count = (int)(area.Width * area.Height / (size * size * 500));
        using var paint = new SKPaint { IsAntialias = true, Color = Rains ? new Color(235, 246, 255, 130) : Color.White.Fade(.92f), StrokeWidth = size * .45f, StrokeCap = SKStrokeCap.Round };
        for (var i = 0; i < count; i++)
        {
            var (x, y) = (area.Left + area.Width * (i * .7548777f % 1), area.Top + area.Height * (i * .5698403f % 1));
            if (Rains) canvas.DrawLine(x, y, x + size * 1.4f, y + size * 5, paint);
            else canvas.DrawCircle(x, y, size * (.5f + i % 4 * .2f), paint);
        }
    }
}
