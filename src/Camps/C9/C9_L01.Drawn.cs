/*
 * Draws a cloud figure on a canvas from the parts of a sprite name. A name built by Like comes
 * back to the painter as separate words, and Form turns the first into outlines, blue marks and a
 * place for the face. Lumps are painted first, back to front, then the marks, then the face, so a
 * later layer covers an earlier one. The canvas keeps its scaling throughout, which is why the
 * face is moved into place last.
 */
namespace Kestova.Camps;

/// <summary>Puff is a small cloud who can look like anything: <c>Puff.Like("rabbit", "proud")</c>.</summary>
static class Puff
{
    /// <summary>
    /// Outlines, marks and face centres are measured in a square of this side, with y growing
    /// downwards. Paint scales it to 768, so 500 lands at 384.
    /// </summary>
    const int Side = 1000;

    /// <param name="feels">happy, sad, proud, surprised, effort or asleep; nothing is a cloud without a face.</param>
    /// <param name="isGrey">Full of rain.</param>
    public static Sprite Like(string what, string feels = "happy", bool isGrey = false) => $"puff/{what}/{feels}{(isGrey ? "/grey" : "")}";

    /// <summary>What it is made of, from the back to the front; what is drawn on it in blue; and its face.</summary>
    static (string[] Lumps, string Marks, float X, float Y, float Size) Form(string what) => what switch
    {
        "rabbit" => ([Ball(380, 215, 66, 190), Ball(620, 215, 66, 190), Ball(770, 800, 90, 85), Ball(500, 770, 250, 170), Ball(500, 500, 250, 205), Ball(385, 900, 95, 55), Ball(615, 900, 95, 55)],
            "M 380 110 V 300 M 620 110 V 300", 500, 500, 1.15f),
        "ship" => (["M 480 70 L 480 560 L 130 560 Z", "M 540 160 L 850 560 L 540 560 Z", "M 70 610 H 930 Q 860 900 700 900 H 300 Q 140 900 70 610 Z"], "", 500, 735, 1),
        "hat" => (["M 500 30 L 770 720 H 230 Z", Ball(500, 760, 430, 110)], "M 300 655 Q 500 720 700 655", 500, 520, .95f),
        "duck" => ([Ball(800, 560, 110, 80), Ball(540, 700, 340, 190), Ball(330, 390, 205, 190), Ball(560, 690, 170, 100)], "M 500 660 Q 560 780 690 690", 330, 380, .95f),
        "ice cream" => (["M 290 560 H 710 L 500 960 Z", Ball(360, 480, 175, 150), Ball(640, 480, 175, 150), Ball(500, 290, 200, 175), Ball(520, 105, 62, 58)], "M 400 640 L 560 800 M 600 640 L 440 800", 500, 320, .9f),
        "snowman" => ([Ball(500, 740, 270, 210), Ball(500, 410, 205, 180), Ball(500, 235, 235, 45), "M 370 60 H 630 V 220 H 370 Z"], "M 500 640 v 1 M 500 740 v 1 M 500 840 v 1", 500, 400, .95f),
        "castle" => (["M 130 270 L 230 90 L 330 270 Z", "M 670 270 L 770 90 L 870 270 Z", "M 390 210 L 500 20 L 610 210 Z", "M 150 300 H 310 V 900 H 150 Z", "M 690 300 H 850 V 900 H 690 Z", "M 400 240 H 600 V 600 H 400 Z", "M 150 520 H 850 V 910 H 150 Z"],
            "M 445 890 V 845 A 55 55 0 0 1 555 845 V 890", 500, 620, .95f),
        "sheep" => (["M 300 700 H 370 V 930 H 300 Z", "M 660 700 H 730 V 930 H 660 Z", Ball(540, 560, 330, 230), Ball(180, 420, 80, 42), Ball(300, 430, 175, 165), Ball(300, 290, 120, 60)], "", 300, 450, .85f),
        // Everything at once.
        "strange" => ([Ball(360, 190, 58, 165), Ball(600, 190, 58, 165), "M 700 250 L 960 610 L 700 610 Z", Ball(850, 740, 120, 80), Ball(500, 620, 330, 240), Ball(470, 460, 230, 180), "M 330 820 H 410 V 960 H 330 Z", "M 520 820 H 600 V 960 H 520 Z", "M 690 800 H 770 V 940 H 690 Z"],
            "M 360 100 V 270 M 600 100 V 270", 470, 480, 1.05f),
        // With three feathers on her head.
        "Pip" => (
            [Ball(440, 140, 34, 80), Ball(510, 115, 36, 88), Ball(585, 145, 34, 80), Ball(215, 700, 110, 60), Ball(785, 700, 110, 60), Ball(400, 930, 85, 40),
                Ball(600, 930, 85, 40), "M 380 600 H 620 L 740 890 H 260 Z", Ball(500, 395, 285, 255)],
            "", 500, 390, 1.3f),
        _ => ([Ball(260, 600, 200, 160), Ball(740, 600, 200, 165), Ball(390, 440, 190, 170), Ball(620, 420, 200, 180), Ball(500, 590, 290, 190)], "", 500, 560, 1.25f),
    };

    /// <summary>
    /// Starts at the leftmost point and goes round in two half arcs, since an SVG arc that ends
    /// where it starts draws nothing. Ball(500, 500, 250, 205) begins at 250 500, runs 500 to the
    /// right and comes back. Invariant formatting keeps a decimal comma out of the path.
    /// </summary>
    static string Ball(float x, float y, float wide, float high) =>
        FormattableString.Invariant($"M {x - wide} {y} a {wide} {high} 0 1 1 {wide * 2} 0 a {wide} {high} 0 1 1 {-wide * 2} 0 Z");

    /// <summary>
    /// The runtime calls this when the module is initialised, so the painter is registered without
    /// a call from elsewhere.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("puff", 768, (canvas, about) =>
    {
        // For "puff/duck/sad/grey" the words are duck, sad and grey. A shape that Form doesn't
        // know becomes the plain cloud.
        var (lumps, marks, x, y, size) = Form(about[0]);
        canvas.Scale(768f / Side);
        foreach (var lump in lumps) Lump(canvas, lump, about is [_, _, "grey"]);
        if (marks != "") Drawn.Line(canvas, marks, "#8FADE0B0", 30);
        if (about.ElementAtOrDefault(1) is not { Length: > 0 } feels) return;
        // Moving comes before scaling, so x and y stay in the big square's units and only the face
        // grows. With the plain cloud's 1.25, an eye at 74 lands 92.5 from the centre.
        canvas.Translate(x, y);
        canvas.Scale(size);
        Face(canvas, feels, about[0]);
    });

    // Puffs along its edge make it fluffy, and each lump is in its own light.
    static void Lump(SKCanvas canvas, string outline, bool isGrey)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        using var edge = new SKPathMeasure(path);
        var box = path.Bounds;
        // Puffs follow the lump's smaller side within limits: 132 wide gives about 32, 340 high
        // would give 82 and is held at 72.
        var step = Math.Clamp(Math.Min(box.Width, box.Height) * .24f, 30, 72);
        Color[] light = isGrey ? ["#D5DCE8", "#B4BFD2", "#8593B2", "#6B7A9E"] : ["#FFFFFF", "#FFFFFF", "#D9E6FA", "#A9C0EA"];
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(2.2f, 2.2f) };
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        // A layer of its own keeps the shading below off the lumps already painted; the blur is
        // applied when the layer is restored.
        canvas.SaveLayer(SKRect.Inflate(box, step, step), soft);
        canvas.DrawPath(path, white);
        var count = (int)(edge.Length / step);
        // The measure follows only the first contour, so each lump must be one closed outline. The
        // factor runs through .5, .64, .78, .57 and .71, which looks irregular but is the same at
        // every painting.
        for (var i = 0; i < count; i++)
            if (edge.GetPosition(i * edge.Length / count, out var at)) canvas.DrawCircle(at, step * (.5f + i * 37 % 5 * .07f), white);
        box.Inflate(step * .6f, step * .6f);
        // SrcATop colours only what the layer already holds, so the rectangle itself stays
        // invisible. The four stops need four colours in light, and the centre up and to the left
        // makes the lower right darkest.
        using var shade = new SKPaint
        {
            BlendMode = SKBlendMode.SrcATop,
            Shader = SKShader.CreateRadialGradient(new(box.MidX - box.Width * .12f, box.Top + box.Height * .2f),
            Math.Max(box.Width * .62f, box.Height * .86f), [.. light.Select(c => (SKColor)c)], [0, .5f, .82f, 1], SKShaderTileMode.Clamp)
        };
        canvas.DrawRect(box, shade);
        canvas.Restore();
    }

    /// <summary>
    /// Expects the canvas to be moved to the middle of the face already. The shape matters only for
    /// the beak.
    /// </summary>
    static void Face(SKCanvas canvas, string feels, string what)
    {
        const string ink = "#35365C";
        void Line(string way, float width = 13) => Drawn.Line(canvas, way, ink, width);
        foreach (var side in new[] { -1, 1 })
        {
            Drawn.Line(canvas, $"M {side * 128} 42 h 1", "#FF8FB4A0", 62);
            var eye = side * 74;
            // Control points above the ends arch the proud eye upwards; below them, the sleeping
            // lid hangs down.
            if (feels is "proud" or "asleep") Line($"M {eye - 26} {(feels == "proud" ? 4 : -10)} q 26 {(feels == "proud" ? -34 : 30)} 52 0");
            else if (feels == "effort") Line($"M {eye - side * 22} -22 L {eye + side * 22} 0 L {eye - side * 22} 20");
            else
            {
                Drawn.Line(canvas, $"M {eye} -14 v 26", ink, 50);
                // Both glints are offset without side, so the two eyes are lit from the same
                // direction instead of mirrored.
                Drawn.Line(canvas, $"M {eye - 8} -18 h 1", "#FFFFFF", 19);
                Drawn.Line(canvas, $"M {eye + 9} 12 h 1", "#FFFFFFC0", 9);
            }
            if (feels == "sad") Line($"M {side * 44} -72 L {side * 98} -56", 11);
        }
        // Tested first, so a beak replaces the mouth whatever the feeling. Proud, asleep and
        // unknown words reach the plain smile at the end.
        if (what is "duck" or "Pip") Drawn.Fill(canvas, "M -52 46 Q 0 4 52 46 Q 0 108 -52 46 Z", "#FFC964", "#F59A3A");
        else if (feels is "surprised" or "effort") Drawn.Line(canvas, "M 0 58 v 8", "#C24B6E", 40);
        else if (feels == "sad") Line("M -28 70 Q 0 40 28 70");
        else if (feels == "happy") Drawn.Fill(canvas, "M -42 36 Q 0 50 42 36 Q 36 96 0 96 Q -36 96 -42 36 Z", "#B23A5E", "#F2799A");
        else Line("M -30 42 Q 0 76 30 42");
        if (feels == "sad") Drawn.Fill(canvas, "M 100 40 q 26 40 0 52 q -26 -12 0 -52 Z", "#9BD8FF", "#3F9FE8");
    }
}
