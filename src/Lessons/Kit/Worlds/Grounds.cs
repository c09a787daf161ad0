using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>Gives wide pieces of scenery the places' own water, lawn, boards and wallpaper: those that reach from one side of the stage to the other by their names, hills and lakes by their colours.</summary>
public static class Grounds
{
    const float WholeStage = 1880, Hill = 500, Lake = 420;

    // Half as wide as the pieces of places, which are unpacked much sooner in half their size.
    const int Round = 960;

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("round piece", Round, (canvas, piece) =>
    {
        var box = SKRect.Create(Round, Round);
        ((Sprite)$"scenery/{piece[0]}").Paint(canvas, box);
        using var shade = new SKPaint { Shader = SKShader.CreateLinearGradient(new(280, 0), new(580, Round), [new(255, 255, 230, 60), new(255, 255, 230, 0), new(40, 40, 110, 70)], SKShaderTileMode.Clamp) };
        canvas.DrawRect(box, shade);
        Drawn.CutRound(canvas, box);
    });

    /// <summary>One of the places' pieces, as wide and as high as it is wanted.</summary>
    public static Node Stretched(string piece, float x, float y, float width, float height, Color color) => Laid($"scenery/{piece}", x, y, width, height, color);

    /// <summary>Waves that roll before everything else, in place of a flat see-through piece of water. Null for all others.</summary>
    internal static Node? Surf(string name, float x, float y, float width, float height, Color color)
    {
        if (width < WholeStage || color.B < color.R + 60 || !(name is "wave" or "waves" or "surf" || name is "water" or "sea" or "flood" && color.A < 255)) return null;
        // Their crests reach above it.
        const float crest = 48, whole = 360;
        var high = height + crest * Math.Min(1.6f, height / (whole - crest));
        var surf = Laid("scenery/surf", x, y + (high - height) / 2, width, high, Color.White.Fade(name.StartsWith("wave", StringComparison.Ordinal) ? 1 : color.A / 255f));
        surf.Name = name;
        return surf;
    }

    /// <summary>What is seen on a piece from one side of the stage to the other.</summary>
    internal static IEnumerable<Node> On(string name, float width, float height, Color color)
    {
        if (width < WholeStage) return [];
        Node All(string piece, Color dyed) => Stretched(piece, 0, 0, width, height, dyed);
        return name switch
        {
            "water" or "sea" or "river" or "flood" when color.B > color.R + 60 => [All("sea", Lit(color))],
            "grass" or "lawn" or "meadow" or "bank" or "far bank" when color.G > color.R && height < 700 => [All("lawn", Lit(color))],
            "floor" when color.R > color.B => [All("boards", color.Lighter(.2f))],
            "wall" when height > 350 => [.. Kit.SideBySide(9, width / 8).Select(x => Group("stripe", x, 0, 110, height, new Shape { Color = color.Darker(.035f), Touchable = false })), All("corners", Color.White)],
            "earth" or "tunnel" or "track" => [All("corners", Color.White)],
            _ => [],
        };
    }

    /// <summary>Grass on a hill, and waves on a lake.</summary>
    internal static Node? OnOval(float width, float height, Color color)
    {
        if (height > width * .7f || color.A < 255) return null;
        var piece = width > Hill && color.G > color.R * 1.1f && color.G > color.B * 1.2f ? "lawn" : width > Lake && color is { R: < 150, G: > 170, B: > 225 } ? "sea" : null;
        return piece is null ? null : Laid($"round piece/{piece}", 0, 0, width, height, Lit(color));
    }

    static Node Laid(string picture, float x, float y, float width, float height, Color color) =>
        Group("", x, y, width, height, new Picture(picture) { KeepAspect = false, Color = color, Touchable = false });

    // At night the lawn is dark, too.
    static Color Lit(Color color)
    {
        var light = (byte)Math.Min(255, (color.R * .3f + color.G * .59f + color.B * .11f) * 1.75f);
        return new(light, light, light, color.A);
    }
}
