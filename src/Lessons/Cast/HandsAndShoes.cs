/*
 * Draws hands, shoes, slippers and bare feet at the ends of limbs. Hand and Shoe ask for a sprite
 * whose name holds a form and a colour, and the painter that Paint registers when the module loads
 * answers such names by dyeing the white form. Limbs count upwards and the canvas downwards, so
 * heights change their sign on the way.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>They were formed in white, and each friend has its own colours.</summary>
static class HandsAndShoes
{
    const int Side = 192;

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("in its colour", Side, (canvas, about) =>
    {
        if (about is not [var form, var colour]) return;
        // Modulate multiplies: white becomes the colour itself and a middle gray half of it, so
        // the form keeps its shading.
        using var dye = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode((Color)colour, SKBlendMode.Modulate) };
        canvas.SaveLayer(dye);
        ((Sprite)form).Paint(canvas, new(0, 0, Side, Side));
        canvas.Restore();
        // It comes after Restore has laid down the dyed layer; before that, the sole would be dyed
        // too.
        if (form == "white shoe") ((Sprite)"sole of a shoe").Paint(canvas, new(0, 0, Side, Side));
    });

    static Sprite In(Color colour, string form) => $"in its colour/{form}/{colour}";

    /// <summary>It goes on from the arm, with the thumb towards the face.</summary>
    public static void Hand(SKCanvas canvas, Limb arm, Color colour, string form)
    {
        const float size = 108;
        var way = Vector2.Normalize(arm.End - arm.Bend);
        canvas.Save();
        canvas.Translate(arm.End.X, -arm.End.Y);
        canvas.RotateDegrees(MathF.Atan2(way.X, way.Y) * 180 / MathF.PI);
        // The first vector points to the right of the hand's way. A hand straight up at x = -150
        // gives (1, 0) and a product of 150, so it stays; at x = 150 it is -150, and the picture
        // is mirrored.
        if (Vector2.Dot(new(way.Y, -way.X), new Vector2(0, 330) - arm.End) < 0) canvas.Scale(-1, 1);
        In(colour, form).Paint(canvas, SKRect.Create(-.465f * size, -.71f * size, size, size));
        canvas.Restore();
    }

    /// <summary>It stands on its sole.</summary>
    public static void Shoe(SKCanvas canvas, Vector2 foot, Color colour)
    {
        const float size = 128;
        In(colour, "white shoe").Paint(canvas, SKRect.Create(foot.X - 17 - size / 2, 23 - foot.Y - .74f * size, size, size));
    }

    /// <summary>A warm one with a rabbit's ears.</summary>
    public static void Slipper(SKCanvas canvas, Vector2 foot)
    {
        Color pink = "#FF9CC0";
        foreach (var x in new[] { -44, -14 })
        {
            // The ears come before the shoe, which covers their lower ends; the eyes come after
            // it.
            Ink.Oval(canvas, foot.X + x, -34 - foot.Y, 12, 30, pink, pink.Darker(.12f));
            Ink.Oval(canvas, foot.X + x, -32 - foot.Y, 5, 19, "#FFE1EC");
        }
        Shoe(canvas, foot, pink);
        foreach (var x in new[] { -52, -26 }) Ink.Oval(canvas, foot.X + x, -4 - foot.Y, 4.5f, 5.5f, "#4A2A3A");
    }

    /// <summary>A bare one, with its toes.</summary>
    public static void Foot(SKCanvas canvas, Vector2 foot, Color colour)
    {
        Ink.Oval(canvas, foot.X - 14, 2 - foot.Y, 46, 23, colour, colour.Darker(.14f));
        for (var toe = 0; toe < 3; toe++) Ink.Oval(canvas, foot.X - 54 + toe * 17, 13 + toe * 3 - foot.Y, 12, 11, colour.Lighter(.08f), colour.Darker(.1f));
    }
}
