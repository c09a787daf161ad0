/*
 * Builds letters with arms and legs as nodes, and paints the body they share. Letter puts the
 * text, and whatever it brings, on a Cushion, which asks for its body by a sprite name holding the
 * colour and perhaps "asleep". The painter registered in Paint takes that name apart again for
 * PaintTheBody, so both must agree on its order.
 */
namespace Kestova.Camps;

/// <summary>Letters that have legs, and bring something along. They are pictures, too: "walking letter A".</summary>
static class LetterFriends
{
    const string Body = "soft letter body";

    [ModuleInitializer]
    internal static void Paint()
    {
        // Only a single capital gets a picture, anything else null. It is 400 * 1.22 = 488 high
        // and so fits into the 512.
        Sprite.Paint("walking letter", 512, letter => letter is [>= 'A' and <= 'Z'] ? Letter(letter, 0, ColourOf(letter[0]), 1.22f, y: -250) : null);
        Sprite.Paint(Body, 768, (canvas, about) => PaintTheBody(canvas, about[0], about.Contains("asleep")));
    }

    /// <summary>
    /// The colours come round again after six: A and G both get the first. It counts from 'A', so
    /// it wants a capital.
    /// </summary>
    public static Color ColourOf(char letter) => Balloons.Colours[(letter - 'A') % 6];

    /// <summary>Stands with its feet on y.</summary>
    public static Node Letter(string letter, float x, Color colour, float size = 1, Sprite? brings = null, float y = Kit.Ground, bool asleep = false)
    {
        var friend = new Node($"letter {letter}") { Position = new(x, y), Size = new(300 * size, 400 * size), Pivot = new(.5f, 0) };
        friend.Add(new Shape { Color = Color.Clear });
        friend.Add(new Hop());
        friend.Add(Cushion(colour, 400 * size, asleep));
        friend.Add(Text(letter, 230 * size, 0, -14 * size, 250 * size, 270 * size, Color.White, weight: 800));
        if (brings is not null) friend.Add(Pic(brings, 92 * size, -95 * size, 130 * size));
        return friend;
    }

    /// <summary>One without its letter.</summary>
    public static Node Cushion(Color colour, float size, bool asleep = false) => Pic($"{Body}/{colour}{(asleep ? "/asleep" : "")}", 0, 0, size);

    // With cheeks, arms and shoes.
    static void PaintTheBody(SKCanvas canvas, Color colour, bool asleep)
    {
        // Scaled first, so the move counts in the new units: 200 * 1.92 = 384, the canvas's
        // middle. From here on both axes run from -200 to 200.
        canvas.Scale(768 / 400f);
        canvas.Translate(200, 200);
        // Limbs come before the body, which hides their inner ends: legs start at y 95 and arms at
        // x 112, inside its edges at 108 and 126.
        foreach (var side in new[] { -1, 1 })
        {
            Limb(new(side * 55, 95), new(side * 58, 165), 36);
            Ball(side * 66, 180, 43, 20, colour.Darker(.3f), colour.Darker(.55f));
            Limb(new(side * 112, 5), new(side * 140, 34), 34);
            Ball(side * 143, 40, 29, 28, colour.Lighter(.2f), colour.Darker(.25f));
        }
        var box = SKRect.Create(-126, -178, 252, 286);
        using (var fill = new SKPaint { IsAntialias = true })
        {
            fill.Shader = SKShader.CreateRadialGradient(new(-45, -110), 300, [colour.Lighter(.42f), colour, colour.Darker(.3f)], [0, .5f, 1], SKShaderTileMode.Clamp);
            canvas.DrawRoundRect(box, 78, 78, fill);
        }
        // The clip keeps the blurred spots inside the body, as the shade below is wider (150 to
        // each side against 126). It ends with this block.
        using (new SKAutoCanvasRestore(canvas))
        {
            canvas.ClipRoundRect(new(box, 78), antialias: true);
            Soft(SKRect.Create(-150, 70, 300, 70), colour.Darker(.45f).Fade(.55f), 20);
            Soft(SKRect.Create(-92, -168, 120, 34), Color.White.Fade(.7f), 9);
            foreach (var side in new[] { -1, 1 }) Soft(SKRect.Create(side * 92 - 24, -68, 48, 34), ((Color)"#FF6F91").Fade(.75f), 7);
        }
        foreach (var x in new[] { -45f, 45 })
        {
            // Angles run clockwise from the right, so 15 to 165 degrees is the oval's lower half:
            // a lid hanging down, in place of the eyeball.
            if (asleep)
            {
                using var lid = new SKPaint { IsAntialias = true, IsStroke = true, StrokeCap = SKStrokeCap.Round, StrokeWidth = 9, Color = Color.Ink };
                canvas.DrawArc(SKRect.Create(x - 25, -132, 50, 36), 15, 150, false, lid);
                continue;
            }
            Ball(x, -120, 32, 34, Color.White, "#C9D3EA");
            Ball(x, -115, 17, 19, "#4A3F63", Color.Ink);
            Ball(x - 6, -123, 6, 6, Color.White, Color.White);
        }

        void Limb(SKPoint from, SKPoint to, float thick) => Plush.Limb(canvas, from, to, thick, colour.Lighter(.1f), colour.Darker(.3f));

        void Ball(float x, float y, float wide, float high, Color light, Color edge) => Plush.Ball(canvas, x, y, wide, high, light, edge);

        void Soft(SKRect place, Color ink, float blur)
        {
            using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            using var paint = new SKPaint { IsAntialias = true, MaskFilter = filter, Color = ink };
            canvas.DrawOval(place, paint);
        }
    }
}
