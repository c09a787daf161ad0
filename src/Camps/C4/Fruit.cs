using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fruit that can be counted, and bowls that it goes into.</summary>
static class Fruit
{
    // The emoji always hangs in pairs.
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint() => Sprite.Paint("one cherry", 512, canvas =>
    {
        Drawn.Line(canvas, "M 250 230 Q 260 90 380 30", "#6B8E3A", 22);
        Drawn.Fill(canvas, "M 300 96 Q 350 20 470 60 Q 420 150 300 96 Z", "#8FD468", "#4FA25C");
        Drawn.Fill(canvas, "M 250 200 C 330 150 450 210 440 330 C 430 440 350 500 250 500 C 150 500 70 440 62 330 C 54 210 170 150 250 200 Z", "#FF5D6C", "#C4183A");
        Drawn.Line(canvas, "M 128 300 Q 136 250 176 236", "#FFC2CB", 24);
    });

    /// <summary>A bowl that takes these cards: each shows in it under its own name.</summary>
    public static Node Bowl(string name, float x, float y, float width, Color color, IReadOnlyList<(string Name, Sprite Picture)> fruit)
    {
        var columns = (fruit.Count + 1) / 2;
        var size = Math.Min(width * .3f, width * 1.3f / columns);
        return Group(name, x, y, width, width * .8f, [new Shape { Color = Color.Clear },
            .. fruit.Select((f, i) => Later(f.Name, Pic(f.Picture, (i % columns - (columns - 1) / 2f) * width * .8f / columns, width * (i < columns ? .22f : .08f), size))),
            Standing.Flat("foot", 0, -width * .36f, width * .36f, width * .08f, color.Darker(.2f), 16), Standing.Flat("front", 0, -width * .14f, width, width * .4f, color, width * .19f)]);
    }
}
