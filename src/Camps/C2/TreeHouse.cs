/*
 * Paints a tree house in stages from one drawing routine and registers the sprites when the
 * assembly loads. Build takes a count of parts and adds them in a fixed order, so stage 0 is the
 * bare tree and stage 6 has everything. All coordinates live in a 512 square, which the callers
 * scale to the sprite's size.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Pictures of a house that grows in a tree, "tree house 0" to "tree house 6"; of the whole one without its ladder; and of a "roof" alone.</summary>
static class TreeHouse
{
    /// <summary>
    /// The index equals the number of parts built.
    /// </summary>
    public static readonly Sprite[] Stages = [.. Enumerable.Range(0, 7).Select(i => (Sprite)$"tree house {i}")];

    // Scenes may come from a host and name these pictures before anything else here runs.
    [ModuleInitializer]
    internal static void Paint()
    {
        for (var i = 0; i < 7; i++)
        {
            // Each lambda needs its own count, since the loop variable is shared.
            var parts = i;
            Sprite.Paint($"tree house {i}", 768, canvas =>
            {
                canvas.Scale(1.5f);
                Build(canvas, parts);
            });
        }
        Sprite.Paint("tree house without ladder", 768, canvas =>
        {
            canvas.Scale(1.5f);
            Build(canvas, 6, hasLadder: false);
        });
        Sprite.Paint("roof", 256, canvas =>
        {
            // A point p lands at 1.05p minus this shift: the roof's top, 132, comes to about 17,
            // and the wall's foot, 320, to 214, so both fit into 256.
            canvas.Translate(-140, -122);
            canvas.Scale(1.05f);
            Box(canvas, 172, 236, 166, 84, "#DCE3EE", "#C9D3E2", 6);
            Roof(canvas);
        });
    }

    // Ladder, floor, wall, door, window, roof.
    static void Build(SKCanvas canvas, int parts, bool hasLadder = true)
    {
        ((Sprite)"🌳").Paint(canvas, SKRect.Create(0, 0, 512, 512));
        // Drawn before the floor, which covers the rails' upper ends. Without it the later parts
        // keep their numbers.
        if (parts > 0 && hasLadder) Ladder(canvas);
        if (parts > 1) Box(canvas, 128, 318, 256, 24, "#D9985B", "#A9704A", 10);
        if (parts > 2) Wall(canvas);
        if (parts > 3)
        {
            Box(canvas, 190, 246, 52, 72, "#4FA3FF", "#2F7FDD", 8);
            Box(canvas, 230, 280, 7, 7, Color.Yellow, Color.Yellow, 4);
        }
        if (parts > 4)
        {
            Box(canvas, 268, 246, 50, 44, Color.White, Color.White, 8);
            Box(canvas, 273, 251, 18, 34, "#A8E0FF", "#7FC4F5", 3);
            Box(canvas, 295, 251, 18, 34, "#A8E0FF", "#7FC4F5", 3);
        }
        // Comes last because its eaves, at 236, hide the wall's top edge at 216.
        if (parts > 5) Roof(canvas);
    }

    static void Ladder(SKCanvas canvas)
    {
        foreach (var x in new[] { 296, 342 }) Box(canvas, x, 326, 10, 170, "#E5B07C", "#C98E5C", 4);
        // Six rungs, from 348 to 478.
        for (var y = 348; y < 490; y += 26) Box(canvas, 300, y, 48, 8, "#E5B07C", "#C98E5C", 3);
    }

    static void Wall(SKCanvas canvas)
    {
        Box(canvas, 172, 216, 166, 104, "#FFD9A0", "#F0B86A", 6);
        // Four plank lines, from 238 to 298; the next would fall on the floor's top edge at 318.
        for (var y = 238; y < 318; y += 20) Box(canvas, 172, y, 166, 2, "#D9985B", "#D9985B", 0);
    }

    static void Roof(SKCanvas canvas)
    {
        using var path = SKPath.ParseSvgPathData("M 255 132 Q 262 132 268 140 L 362 222 Q 368 234 354 236 L 156 236 Q 142 234 148 222 L 242 140 Q 248 132 255 132 Z");
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(new(0, 132), new(0, 236), [(Color)"#FF7A6B", (Color)"#D9433F"], SKShaderTileMode.Clamp);
        canvas.DrawPath(path, paint);
    }

    static void Box(SKCanvas canvas, float x, float y, float width, float height, Color top, Color bottom, float radius)
    {
        using var paint = new SKPaint { IsAntialias = true };
        // The gradient spans just this box, from its top to its bottom; two equal colours give a
        // flat fill.
        paint.Shader = SKShader.CreateLinearGradient(new(0, y), new(0, y + height), [top, bottom], SKShaderTileMode.Clamp);
        canvas.DrawRoundRect(x, y, width, height, radius, radius, paint);
    }
}
