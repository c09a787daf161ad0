/*
 * Paints a cherry and coloured bowls, and builds nodes in which such a bowl stands in front of its
 * cards. Paint registers each bowl as its colour's name and "bowl". Bowl asks for its picture by
 * the same pattern, so its color has to be a painted name such as "orange", not a colour code.
 */
using System.Runtime.CompilerServices;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Fruit that can be counted, and bowls that it goes into.</summary>
public static class Fruit
{
    // The emoji always hangs in pairs.
    [ModuleInitializer]
    public static void Paint()
    {
        Sprite.Paint("one cherry", 512, Cherry);
        foreach (var (name, light, deep) in new[] { ("orange", "#FFB072", "#F0742B"), ("blue", "#8FD4FF", "#2F8BE0"), ("violet", "#B9A6FF", "#6A58D6") })
            Sprite.Paint($"{name} bowl", 512, canvas =>
            {
                Drawn.Fill(canvas, "M 176 440 H 336 L 356 500 H 156 Z", deep, deep);
                Drawn.Fill(canvas, "M 20 250 H 492 C 486 400 390 466 300 466 H 212 C 122 466 26 400 20 250 Z", light, deep);
                Drawn.Line(canvas, "M 20 250 H 492", light, 30);
            });
    }

    static void Cherry(SkiaSharp.SKCanvas canvas)
    {
        Drawn.Line(canvas, "M 200 280 Q 230 120 390 34", "#6B8E3A", 20);
        Drawn.Fill(canvas, "M 384 40 Q 470 30 496 130 Q 400 140 384 40 Z", "#8FD468", "#4FA25C");
        Drawn.Fill(canvas, "M 200 268 C 262 232 340 284 334 374 C 328 458 270 498 200 498 C 130 498 72 458 66 374 C 60 284 138 232 200 268 Z", "#FF5D6C", "#C4183A");
        Drawn.Line(canvas, "M 108 350 Q 114 314 144 302", "#FFC2CB", 24);
    }

    /// <summary>A bowl that takes these cards: each shows in it under its own name.</summary>
    public static Node Bowl(string name, float x, float y, float width, string color, IReadOnlyList<(string Name, Sprite Picture)> fruit)
    {
        // The first row takes the odd one: 5 cards make 3 columns, with 0 to 2 in the first row
        // and 3 and 4 above it.
        var columns = (fruit.Count + 1) / 2;
        // Up to 8 cards keep .3 of the width; 9 make 5 columns and shrink to .26. With no cards
        // the float division gives infinity, and Min still takes .3.
        var size = Math.Min(width * .3f, width * 1.3f / columns);
        // Reversed, so that earlier cards lie over later ones; the bowl comes last and covers
        // their lower parts.
        return Group(name, x, y, width, width * .8f, [new Shape { Color = Color.Clear },
            .. fruit.Select((f, i) => Later(f.Name, Pic(f.Picture, (i % columns - (columns - 1) / 2f) * width * .8f / columns, width * (i < columns ? .08f : .19f), size))).Reverse(),
            Pic($"{color} bowl", 0, width * -.02f, width)]);
    }
}
