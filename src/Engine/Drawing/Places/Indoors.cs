using SkiaSharp;

namespace Kestova.Engine;

// Rooms and what stands in them.
sealed partial class Painter
{
    static readonly Color Wood = "#C98E5C", DarkWood = "#A9704A";

    /// <summary>Wall, skirting board and floor: of "boards" or "floor tiles". The paper is "stripes", or one of the pieces.</summary>
    void Walls(Color wall, Color floor, string? paper = null, Color? panels = null, string ground = "boards")
    {
        light = IsNight ? "#B9AEDC" : IsEvening ? "#FFEAD6" : Color.White;
        Box(0, Horizon, 1920, 740, wall.Lighter(.12f), 0, wall);
        if (paper == "stripes") for (var x = -840; x < 960; x += 240) Box(x, Horizon, 120, 740, "#FFFFFF3C", 0, "#FFFFFF3C");
        else if (paper is not null) Paper(paper, Horizon, 540, 2);
        if (panels is { } color) for (var x = -855; x < 960; x += 190) Piece("panels", x, Horizon + 12, 191, color: color);
        Piece("corners", 0, Horizon, 1920, height: 740);
        Piece(ground, 0, -544, 1920, color: floor.Lighter(.12f));
        Box(0, Horizon, 1920, 34, "#FFFDF8", 0, "#EDE4F0");
        Box(0, Horizon + 28, 1920, 4, "#D5C6DC", 0, "#D5C6DC");
        Box(0, Horizon + 34, 1920, 10, "#5A3A8A00", 0, "#5A3A8A30");
    }

    /// <summary>Wallpaper or tiles, again and again between two heights.</summary>
    void Paper(string name, float bottom, float top, float size = 1)
    {
        if (File(name) is not { } file) return;
        var side = SizeOf(name).Width * size;
        if (pieces.Get(file, side * canvas.TotalMatrix.ScaleX) is not { } piece) return;
        var place = SKMatrix.CreateScaleTranslation(side / piece.Width, side / piece.Height, 0, -top);
        using var paint = new SKPaint { Shader = piece.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, Picture.Smooth, place) };
        if (light != Color.White) paint.ColorFilter = SKColorFilter.CreateBlendMode(light, SKBlendMode.Modulate);
        Upright(0, 0, () => canvas.DrawRect(new(-960, -top, 960, -bottom), paint));
    }

    /// <summary>Furniture whose back is at the wall; its shade lies on the wall and the floor.</summary>
    void Stand(string name, float x, float y = Horizon, Color? color = null, bool turned = false) => Piece(name, x, y - 80, SizeOf(name).Width, turned, color: color);

    /// <summary>A window with the hour and the weather in it.</summary>
    void Window(float x, float y, float width, float height)
    {
        if (!Has(Furnishing.Window) || canvas.QuickReject(new SKRect(x - width / 2 - 50, y - 80, x + width / 2 + 50, y + height + 70))) return;
        View(new(x - width / 2 + 14, y + 14, x + width / 2 - 14, y + height - 24), 10);
        if (File("window") is not { } file || pieces.Get(file) is not { } frame) return;
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(light, SKBlendMode.Modulate) };
        // Frame and cross keep their thickness, and the panes grow: the picture is that of a window of 360 × 300 with a shade of 50 around it.
        Upright(x - width / 2 - 50, y + height + 70, () => canvas.DrawImageLattice(frame, new SKLattice { XDivs = [80, 200, 260, 380], YDivs = [100, 190, 240, 340] }, new(0, 0, width + 100, height + 150), SKFilterMode.Linear, paint));
    }

    /// <summary>What lies outside, seen through a hole of that size.</summary>
    void View(SKRect area, float radius, Action? outside = null)
    {
        var inside = light;
        using var hole = new SKRoundRect(area, radius);
        canvas.Save();
        canvas.ClipRoundRect(hole, antialias: true);
        Heaven(area, area.Top + area.Height * .2f);
        light = Skylight(mood);
        if (outside is null)
        {
            var (land, wide, tree) = Here(("countryside", 1.7f, "linden"), ("town", 2.1f, "cherry"), ("sea", 1.5f, "palm"), ("far mountains", 1.5f, "fir"));
            if (Snows && land == "sea") (land, tree) = ("far mountains", "fir");
            Afar(land, area.MidX, area.Top - 10, area.Width * wide);
            Piece(tree, area.Left + area.Width * .2f, area.Top - area.Height * .1f, area.Width * .44f);
        }
        else outside();
        Fall(area, 7);
        canvas.Restore();
        light = inside;
    }

    /// <summary>A land behind glass or in a frame. The sea needs no picture there.</summary>
    void Afar(string land, float x, float y, float width)
    {
        if (land != "sea")
        {
            Piece(land, x, y, width);
            return;
        }
        var high = width * .26f;
        Plain(new(x - width / 2, y, x + width / 2, y + high), "#9BE0F5", "#2F92D6");
        for (var i = 0; i < 12; i++) Box(x + width * (i * .618f % 1 - .5f), y + high * (.1f + .07f * i), width * (.16f - .01f * i), high * .025f, "#FFFFFF80", high * .012f);
        Pic("⛵", x + width * .24f, y + high, width * .07f);
    }

    void Curtains(float x, float y, float width, float height, Color color)
    {
        if (!Has(Furnishing.Window)) return;
        foreach (var side in new[] { -1, 1 }) Piece("curtain", x + side * (width / 2 + 6), y - 80, 200, side > 0, (height + 20) * 520 / 390, color);
        Box(x, y + height - 4, width + 190, 16, "#D9A06E", 8, DarkWood);
        foreach (var side in new[] { -1, 1 }) Oval(x + side * (width / 2 + 96), y + height - 12, 32, 32, "#F0C08A", DarkWood);
    }

    /// <summary>The sun comes through a window and lies on the floor.</summary>
    void Sunbeam(float x, float y, float width)
    {
        if (IsNight || Rains || Snows) return;
        Piece("sunbeam", x + width, -520, width * 3, height: y + 840, color: IsEvening ? "#FFC890" : "#FFF3CC");
    }

    void Rug(float x, float width, Color color) => Piece("rug", x, -505, width, color: color.Lighter(.15f));

    /// <summary>A picture on the wall, with its own sky and ground.</summary>
    void Framed(Sprite picture, float x, float y, float size, Color? ground = null, Color? frame = null)
    {
        Box(x + 6, y - 10, size, size, "#5A3A8A40", 18, "#5A3A8A40");
        Box(x, y, size, size, (frame ?? Wood).Lighter(.2f), 14, frame ?? Wood);
        Box(x, y + 16, size - 32, size - 32, "#FFFBF0", 6);
        Box(x, y + 30, size - 60, size - 60, "#BFE6FF", 4, "#FFF3DC");
        Box(x, y + 30, size - 60, (size - 60) * .3f, ground ?? "#8CCB7C", 4);
        Pic(picture, x, y + size * .2f, size * .62f);
    }

    /// <summary>In the dark a lamp makes a part of the room warm.</summary>
    void Lamplight(float x, float y)
    {
        if (IsNight || IsEvening) Glow(x, y, 1300, "#FFC98070");
    }

    /// <summary>A lamp from the ceiling.</summary>
    void Lamp(float x, float y, Color color)
    {
        Box(x, y + 60, 5, 480 - y, "#6A5A78");
        Lamplight(x, y);
        Stand("hanging lamp", x, y, color.Lighter(.2f));
    }
}
