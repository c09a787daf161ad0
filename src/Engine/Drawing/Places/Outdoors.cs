using SkiaSharp;

namespace Kestova.Engine;

// Skies, grounds and what stands on them.
sealed partial class Painter
{
    // No two neighbouring places have the same clouds.
    static readonly (string Name, float X, float Y, float Width)[][] skies =
    [
        [("cloud", .27f, .68f, .19f), ("small cloud", .57f, .84f, .09f), ("long cloud", .89f, .62f, .2f)],
        [("long cloud", .4f, .52f, .22f), ("cloud", .74f, .6f, .27f), ("small cloud", .93f, .86f, .08f)],
        [("small cloud", .36f, .8f, .1f), ("cloud", .56f, .62f, .16f), ("long cloud", .84f, .74f, .17f), ("small cloud", .2f, .56f, .07f)],
    ];

    bool isOutside, isWet;
    int region;

    /// <summary>What it is in this town and place: two lawns of one part have other trees and hills.</summary>
    T There<T>(params ReadOnlySpan<T> looks) => looks[region % looks.Length];

    /// <summary>The colour of the horizon.</summary>
    Color Far => mood switch
    {
        _ when IsNight => "#A9A6DC",
        _ when IsEvening => Rains || Snows ? "#EBC3B4" : "#FFE6AC",
        _ when Rains => "#DFE7ED",
        _ when Snows => "#F7FBFF",
        _ => There("#FFF8E6", "#FFE7A8", "#F2FBFF", "#FFE3E6"),
    };

    /// <summary>The light that the sky throws on everything.</summary>
    internal static Color Skylight(Mood mood) => mood switch
    {
        _ when mood.HasFlag(Mood.Night) => mood.HasFlag(Mood.Snow) ? "#9DAAE4" : "#8492D6",
        Mood.Evening => "#FFD8C4",
        _ when mood.HasFlag(Mood.Evening) => "#E0C6CF",
        _ when mood.HasFlag(Mood.Rain) => "#D6DFE9",
        _ when mood.HasFlag(Mood.Snow) => "#F1F5FF",
        _ => Color.White,
    };

    /// <summary>The open air. From here on everything stands in its light.</summary>
    void Sky()
    {
        Heaven(new(-960, -540, 960, 540), Horizon);
        light = mood == Mood.Day ? There(Color.White, "#FFEDC9", Color.White, "#F4F0FF") : Skylight(mood);
        isOutside = true;
    }

    // The sky over an area, which may be a window.
    void Heaven(SKRect area, float horizon)
    {
        var far = Far;
        Plain(area with { Bottom = horizon }, far, far);
        var (width, height) = (area.Width, area.Bottom - horizon);
        float X(float share) => area.Left + width * share;
        float Y(float share) => horizon + height * share;
        // A window shows the middle of the sky.
        void Whole(string sky, Color color)
        {
            light = color;
            Piece(sky, X(.5f), horizon, Math.Max(width, height * 2.6f));
        }
        if (Rains || Snows && !IsNight) Whole("clouded sky", IsNight ? "#5A69B0" : IsEvening ? "#F0C2CC" : Color.White);
        else if (IsNight) Whole("night sky", Color.White);
        else if (IsEvening) Whole("evening sky", Color.White);
        else
        {
            // A clear day, a golden morning, a deep blue noon, and a soft one.
            var (high, low) = There((Color.Sky, (Color)"#B9E6FF"), ("#66BBFA", "#C6EBFB"), ("#3F9FF7", "#A9DEFF"), ("#84B4FF", "#CFE0FF"));
            Plain(area with { Top = Y(.5f) }, high, low);
            Plain(area with { Top = horizon, Bottom = Y(.5f) }, low, far);
            Glow(X(.1f), Y(1), Math.Min(width, height) * 1.5f, "#FFFFFF70");
            Piece("cloud bank", X(.5f), Y(.12f), width);
        }
        if (IsEvening || Rains || Snows && !IsNight) return;
        light = IsNight ? "#5A69B0" : Color.White;
        foreach (var (name, x, y, wide) in There(skies)) Piece(name, X(x), Y(y), width * wide);
    }

    /// <summary>A round hill whose top is at y. The light lies on its rim.</summary>
    void Hill(float x, float y, float width, Color color)
    {
        Oval(x, y - width * .7f, width, width * .7f, Earth(color).Lighter(.4f));
        Oval(x, y - width * .7f - 9, width, width * .7f, Earth(color), Earth(color).Darker(.12f));
    }

    /// <summary>The ground on which everybody stands.</summary>
    void Land(Color color, float top = Horizon, string lawn = "lawn")
    {
        Box(0, -540, 1920, top + 540, Earth(color), 0, Earth(color).Darker(.14f));
        if (Snows || color == Color.Grass) Piece(Snows ? "lawn" : lawn, 0, -540, 1920, height: top + 544);
        Puddles();
    }

    /// <summary>In the rain puddles lie on this ground.</summary>
    void Puddles() => isWet = Rains;

    /// <summary>What stands at the other end of the place is seen in them once more.</summary>
    void Mirrored()
    {
        if (!isWet || canvas.Surface is not { } surface || !canvas.TotalMatrix.TryInvert(out var back)) return;
        using var seen = surface.Snapshot();
        foreach (var (x, y, width) in new[] { (-640, -350, 330), (110, -335, 230), (600, -380, 400) })
        {
            using var builder = new SKPathBuilder();
            foreach (var (aside, up, share) in new[] { (-.2f, .01f, .62f), (.16f, -.012f, .7f), (0, .02f, .5f) }) builder.AddOval(SKRect.Create(x + (aside - share / 2) * width, y + up * width, share * width, share * width * .17f));
            using var puddle = builder.Detach();
            using (var mud = new SKPaint { IsAntialias = true, Color = new(50, 70, 100, 70), Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 14, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4) }) canvas.DrawPath(puddle, mud);
            canvas.Save();
            canvas.ClipPath(puddle, antialias: true);
            canvas.Scale(1, -1, 0, Horizon);
            canvas.Concat(back);
            canvas.DrawImage(seen, 0, 0, Picture.Smooth);
            canvas.Restore();
            using var shine = new SKPaint { IsAntialias = true, Color = Lit("#E4F2FF").Fade(.3f) };
            canvas.DrawPath(puddle, shine);
            shine.Style = SKPaintStyle.Stroke;
            (shine.Color, shine.StrokeWidth) = (Lit(Color.White).Fade(.8f), 2.5f);
            foreach (var (aside, ring) in new[] { (-.2f, .1f), (-.2f, .05f), (.18f, .13f), (.18f, .06f) }) canvas.DrawOval(x + aside * width, y + width * .06f, ring * width, ring * width * .26f, shine);
        }
    }

    Color Earth(Color color) => Snows ? color.Mix("#FBFDFF", .9f) : color;

    /// <summary>A lawn before hills, on which everywhere something else is seen.</summary>
    void Meadow(string lawn = "lawn")
    {
        Piece("countryside", 0, Horizon - 90, 1920, Here(false, true, true, false));
        var (name, x, up, width) = Snows ? ("village", -150, 24, 400) : There(("village", -150f, 24f, 400f), ("windmill", 330, 30, 210), ("lake", 60, 4, 720), ("tulip field", -60, 8, 820));
        Piece(name, x, Horizon + up, width);
        Land(Color.Grass, lawn: lawn);
    }

    /// <summary>The trees that grow here.</summary>
    string Tree => There("oak", "birch", "fruit tree", "linden");

    /// <summary>The houses of this town.</summary>
    string Houses => Here("town", "brick town", "white town");

    /// <summary>Grass over which a path leads in some places.</summary>
    string Wild => There("lawn with a path", "lawn", "lawn with a path at the left");

    /// <summary>Grass that people mow.</summary>
    string Tended => There("lawn", "mown lawn");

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

    void Roof(float x, float y, float width, float height, Color color)
    {
        if (Snows) Area(Color.White, 22, (x - width / 2, y + 14), (x + width / 2, y + 14), (x, y + height + 14));
        Area(color, 20, (x - width / 2, y), (x + width / 2, y), (x, y + height));
    }

    /// <summary>A shop seen from the street. Its pictures tell what it sells.</summary>
    void ShopFront(string front, float x, string goods, string name)
    {
        Piece(front, x, Horizon, 640);
        if (Has(Furnishing.Stall)) Shining(() => Pics(goods, x - 75, Horizon + 100, 96, 106));
        Write(name, x, Horizon + 437, 54, "#E0604F");
    }

    void StreetLamp(float x, float y = Horizon - 20) => Piece("street lamp", x, y - 6, 160);

    /// <summary>A paved ground from the horizon down, which snow makes the same everywhere. On a road cars drive behind those who stand on the pavement.</summary>
    void Ground(params ReadOnlySpan<string> looks)
    {
        Piece(Snows ? looks[0] : Here(looks), 0, -540, 1920, height: Horizon + 541);
        Puddles();
    }

    /// <summary>What falls from the sky, last of all.</summary>
    void Fall(SKRect area, float size)
    {
        if (!Rains && !Snows) return;
        // Drops and flakes near the eye are large and few, those behind them small and many.
        for (var layer = 0; layer < 3; layer++)
        {
            var near = size * (1.1f - layer * .3f);
            var count = (int)(area.Width * area.Height / (near * near * 900));
            using var paint = new SKPaint { IsAntialias = true, Color = (Rains ? new Color(235, 246, 255, 140) : Color.White.Fade(.95f)).Fade(1 - layer * .2f), StrokeWidth = near * .4f, StrokeCap = SKStrokeCap.Round };
            for (var i = 0; i < count; i++)
            {
                var (x, y) = (area.Left + area.Width * ((i + layer * 7.3f) * .7548777f % 1), area.Top + area.Height * ((i + layer * 3.1f) * .5698403f % 1));
                if (Rains) canvas.DrawLine(x, y, x + near * 1.4f, y + near * 5, paint);
                else canvas.DrawCircle(x, y, near * (.5f + i % 4 * .15f), paint);
            }
        }
    }
}
