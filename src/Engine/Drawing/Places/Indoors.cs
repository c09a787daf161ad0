using SkiaSharp;

namespace Kestova.Engine;

// Rooms and what stands in them.
sealed partial class Painter
{
    static readonly Color Wood = "#C98E5C", DarkWood = "#A9704A";

    /// <summary>Wall, skirting board and floor.</summary>
    void Walls(Color wall, Color floor)
    {
        light = IsNight ? "#C6BCE0" : IsEvening ? "#FFEAD6" : Color.White;
        Box(0, Horizon, 1920, 740, wall.Lighter(.35f), 0, wall);
        Box(0, -540, 1920, 340, floor, 0, floor.Darker(.2f));
        for (var x = -2400; x <= 2400; x += 240) Stroke($"M{x * .6f} {Horizon} L{x} -540", floor.Darker(.3f).Fade(.22f), 5);
        Box(0, Horizon, 1920, 20, "#FFFFFFE0", 0, "#FFFFFFB0");
    }

    void Tiles(float bottom, float top, Color color, float side = 96)
    {
        for (var x = -960f; x <= 960; x += side) Box(x, bottom, 5, top - bottom, color, 0, color);
        for (var y = bottom; y <= top; y += side) Box(0, y, 1920, 5, color, 0, color);
    }

    /// <summary>A window with the hour and the weather in it.</summary>
    void Window(float x, float y, float width, float height, Color? frame = null)
    {
        var edge = frame ?? Color.White;
        Box(x, y, width, height, edge, 22);
        View(new(x - width / 2 + 20, y + 20, x + width / 2 - 20, y + height - 20), 10);
        Box(x, y + 10, 14, height - 20, edge);
        Box(x, y + height * .52f, width - 20, 14, edge);
        Box(x, y - 14, width + 40, 26, edge, 13);
    }

    /// <summary>What lies outside, seen through a hole of that size.</summary>
    void View(SKRect area, float radius, Action? outside = null)
    {
        var inside = light;
        using var hole = new SKRoundRect(area, radius);
        canvas.Save();
        canvas.ClipRoundRect(hole, antialias: true);
        Heaven(area, area.Top + area.Height * .2f);
        light = Air().Light;
        if (outside is null)
        {
            Hill(area.Left + area.Width * .3f, area.Top + area.Height * .34f, area.Width * 1.5f, Color.LightGrass);
            Hill(area.Right, area.Top + area.Height * .24f, area.Width * 1.3f, Color.Grass);
        }
        else outside();
        Fall(area, 7);
        canvas.Restore();
        light = inside;
    }

    void Curtains(float x, float y, float width, float height, Color color)
    {
        Box(x, y + height - 8, width + 120, 18, DarkWood, 9);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++) Box(x + side * (width / 2 + 26 - i * 30), y - i * 4, 40, height, i % 2 == 0 ? color : color.Darker(.06f), 18);
    }

    /// <summary>A shelf on the floor; each text is one board full of pictures, the lowest first.</summary>
    void Shelf(float x, float y, float width, Color color, params ReadOnlySpan<string> boards)
    {
        const float board = 128;
        Box(x, y, width, boards.Length * board + 22, color, 24);
        for (var i = 0; i < boards.Length; i++)
        {
            Box(x, y + 22 + i * board, width - 44, board - 22, color.Darker(.18f), 14, color.Darker(.12f));
            Pics(boards[i], x, y + 26 + i * board, 92, (width - 70) / Math.Max(3, new System.Globalization.StringInfo(boards[i]).LengthInTextElements));
        }
    }

    void Rug(float x, float width, Color color)
    {
        Oval(x, -485, width, width * .19f, color.Darker(.14f), color.Darker(.14f));
        Oval(x, -485 + width * .02f, width * .86f, width * .15f, color, color);
    }

    /// <summary>A picture on the wall.</summary>
    void Framed(Sprite picture, float x, float y, float size, Color? frame = null)
    {
        Box(x, y, size, size, frame ?? Wood, 18);
        Box(x, y + 14, size - 28, size - 28, "#FFFBF0", 10);
        Pic(picture, x, y + size * .16f, size * .68f);
    }

    /// <summary>A table, a bar or a cupboard; its top lies at y + height.</summary>
    void Counter(float x, float y, float width, float height, Color color, Color top, int doors = 0)
    {
        Box(x, y, width, height - 10, color, 12, color.Darker(.1f));
        for (var i = 0; i < doors; i++)
        {
            var step = width / doors;
            var middle = x + (i - (doors - 1) / 2f) * step;
            Box(middle, y + 18, step - 24, height - 62, color.Lighter(.3f), 12, color.Lighter(.1f));
            Oval(middle + (i % 2 == 0 ? step * .3f : -step * .3f), y + height * .5f, 16, 16, DarkWood);
        }
        Box(x, y + height - 26, width + 30, 30, top, 13);
    }

    /// <summary>A lamp from the ceiling.</summary>
    void Lamp(float x, float y, Color color)
    {
        Box(x, y, 6, 540 - y, Color.Ink.Fade(.5f));
        if (IsNight || IsEvening) Glow(x, y - 20, 620, "#FFEDB090");
        Shining(() => Oval(x, y - 22, 56, 50, "#FFF8DC", "#FFE49A"));
        Area(color, 16, (x - 66, y), (x + 66, y), (x + 26, y + 60), (x - 26, y + 60));
    }
}
