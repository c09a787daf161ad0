/*
 * Paints the backgrounds and small lights of a snow day in code and hands them to Sprite under
 * names. The runtime starts Paint by itself; a scene then asks for a picture by name, and Whole
 * lays it over the stage. Wide prepares the canvas so that a painter can work in stage units from
 * the middle. The painters build their pictures from back to front with Fade, Area, Glow and
 * Piece, so the order of calls decides what covers what. Fern draws the ice of the snowflakes and
 * of the frost.
 */
namespace Kestova.Camps;

/// <summary>Places of a snow day, each in its own light. They fill the stage; the northern lights and the glow lie over any place.</summary>
static class SnowyPlaces
{
    /// <summary>Snow as it lies below skis.</summary>
    const string Snow = "#E9F1FC";

    /// <summary>
    /// Pixels along each side of the square that Wide paints on, whatever the shape of the stage.
    /// </summary>
    const int Side = 1280;

    static readonly SKRect all = new(-960, -540, 960, 540);

    /// <summary>
    /// Stretching the square over the stage undoes the uneven scale of Wide, so circles are round
    /// again. At another ratio they would be ovals.
    /// </summary>
    public static Node Whole(string name) => Stretched(name, 0, 0, World.Width, World.Height);

    /// <summary>
    /// The runtime runs this before any other code of the module, so nobody has to call it and the
    /// names are there before a scene can ask for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Half the side, so a quarter of the pixels; the curtains are blurred anyway.
        Wide("northern lights", NorthernLights, Side / 2);
        Wide("evening glow", EveningGlow);
        Wide("morning glow", canvas =>
        {
            // Four colours spread evenly, one every 220 from -540 to 120. The last is clear, so
            // the sky melts into the place below it.
            Fade(canvas, new(-960, -540, 960, 120), "#5FB4FF", "#A5D8FF", "#FFE0B8", "#FFE6C400");
            Glow(canvas, -640, -60, 560, "#FFE9A8");
        });
        Wide("lake at sunset", LakeAtSunset);
        Wide("inside the igloo", InsideTheIgloo);
        // Three equal colours keep the snow plain for the upper two thirds of its height; only the
        // last third turns blue.
        Wide("steep slope", canvas => Slope(canvas, "#DCE9FF", ["#1F6FD6", "#58AEF5", "#D6F0FF"], [Snow, Snow, Snow, "#B4CDF0"]));
        Wide("slope at dusk", canvas =>
        {
            Slope(canvas, "#8E86D8", ["#2A2F7E", "#7A5BB5", "#F4929A", "#FFD29B"], ["#C9CCFA", "#A9B0F0", "#7E86D6"]);
            // Lights down in the valley. With y pointing down, 48 to 74 is above the edge of the
            // snow, which is at 154 where x is 380.
            foreach (var (x, y) in new[] { (330, 52), (372, 66), (410, 48), (452, 70), (500, 58), (540, 74) }) Glow(canvas, x, y, 26, "#FFD36B");
        });
        Wide("wood at sunrise", WoodAtSunrise);
        Wide("hill at sunset", canvas => Hill(canvas, "#F2A0B8", "#B878B0", "#FFD9D0",
            ["#5A4FB0", "#D978B0", "#FFA98A", "#FFE3A0"], ["#FFF1E6", "#FFCFC8", "#C79AD0"], ["#FFFAF2", "#FFDDD2", "#D3A6D6"]));
        Wide("hill at the blue hour", canvas => Hill(canvas, "#7CC4D2", "#4C9FB4", "#C8F0E8",
            ["#0B4A86", "#2795B8", "#8FE0CF", "#FFE9AE"], ["#F4FFFB", "#C4EBF0", "#7DBAD8"], ["#FFFFFF", "#CFEFF6", "#8CC4E0"]));
        Wide("frost", Frost);
        // Without Wide the canvas counts pixels from its top left corner, so centre and radius 128
        // just fill the 256 square, and the light is clear where it meets the edge.
        Sprite.Paint("warm light", 256, canvas => Glow(canvas, 128, 128, 128, "#FFC04D"));
        Sprite.Paint("blush", 256, canvas => Glow(canvas, 128, 128, 128, "#FF5C80A0"));
        Sprite.Paint("crisp snowflake", 512, canvas =>
        {
            canvas.Translate(256, 256);
            Glow(canvas, 0, 0, 254, "#FFFFFFB0");
            using var rim = Ice("#1F6FE0");
            using var ice = Ice("#E8FAFF");
            // All arms of the thick rim come before the thin ice. Arm by arm, the rim of one would
            // cover the ice of the next near the middle.
            foreach (var (paint, thick) in new[] { (rim, 46), (ice, 22) })
                for (var arm = 0; arm < 6; arm++)
                {
                    canvas.Save();
                    // Restore takes the turn back, so each angle counts from 0: 30, 90, 150 and on
                    // to 330.
                    canvas.RotateDegrees(30 + arm * 60);
                    Fern(canvas, paint, 205, thick);
                    canvas.Restore();
                }
        });
        Sprite.Paint("bright snowflake", 512, canvas =>
        {
            canvas.Translate(256, 256);
            Glow(canvas, 0, 0, 250, "#9FD8FF70");
            using var ice = Ice("#FFFFFF");
            for (var arm = 0; arm < 6; arm++)
            {
                // This turn is outside Save and adds up from arm to arm, while the 30 below is
                // taken back. The arms end up in the same six directions as in the crisp
                // snowflake.
                canvas.RotateDegrees(60);
                canvas.Save();
                canvas.RotateDegrees(30);
                Fern(canvas, ice, 205, 13);
                canvas.Restore();
            }
        });
    }

    // y points down from the stage's middle.
    static void Wide(string name, Action<SKCanvas> paint, int side = Side) => Sprite.Paint(name, side, canvas =>
    {
        // Scale has to come first, so that the shift is counted in stage units. Then 0, 0 lands in
        // the middle of the square, at 640, 640 for a side of 1280.
        canvas.Scale(side / World.Width, side / World.Height);
        canvas.Translate(World.Width / 2, World.Height / 2);
        paint(canvas);
    });

    /// <summary>
    /// The colours are spread evenly from top to bottom, and Clamp carries the first and the last
    /// on beyond them.
    /// </summary>
    static SKShader Down(float top, float bottom, params Color[] colors) =>
        SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [.. colors.Select(c => (SKColor)c)], SKShaderTileMode.Clamp);

    static void Fade(SKCanvas canvas, SKRect area, params Color[] colors)
    {
        using var paint = new SKPaint { Shader = Down(area.Top, area.Bottom, colors) };
        canvas.DrawRect(area, paint);
    }

    static void Area(SKCanvas canvas, string path, params Color[] colors)
    {
        // Data that can't be read gives null, so a slip in a path fails at form.Bounds.
        using var form = SKPath.ParseSvgPathData(path);
        // Bounds counts the control points of curves too, so the gradient can begin above the
        // visible edge: for the far snow in Hill at -115, which the curve only leans towards.
        using var paint = new SKPaint { IsAntialias = true, Shader = Down(form.Bounds.Top, form.Bounds.Bottom, colors) };
        canvas.DrawPath(form, paint);
    }

    static void Glow(SKCanvas canvas, float x, float y, float radius, Color color)
    {
        // Full in the middle, weaker at .35 of the radius and clear at the rim, so the circle
        // shows no edge.
        using var paint = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y), radius, [color, color.Fade(.45f), color.Fade(0)], [0, .35f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>A piece of scenery in this light; it stands at y.</summary>
    static void Piece(SKCanvas canvas, string name, float x, float y, float width, Color light, float opacity = 1, float squeezed = 1)
    {
        Sprite piece = $"scenery/{name}";
        // The filter multiplies by light and adds black, which is nothing, so white leaves a piece
        // as it is. Opacity has to lie between 0 and 1 to fit a byte: .28 gives 71.
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(light, SKColors.Black), Color = SKColors.White.WithAlpha((byte)(255 * opacity)) };
        // Tint and opacity are applied once to the finished layer, not to each stroke in it. Its
        // Restore also takes back the shift and the scale.
        canvas.SaveLayer(paint);
        canvas.Translate(x, y);
        // Scaled around the foot, so y stays where the piece stands. A negative number turns it
        // upside down, as the lake needs for its mirror image.
        canvas.Scale(1, squeezed);
        var height = width * piece.Size.Y / piece.Size.X;
        piece.Paint(canvas, new(-width / 2, -height, width / 2, 0));
        canvas.Restore();
    }

    // Curtains of light, each ray with its own length.
    static void NorthernLights(SKCanvas canvas)
    {
        // Used for a whole curtain at its Restore: the blur melts the strips together, and Screen
        // can only brighten what is already there.
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(5, 3), BlendMode = SKBlendMode.Screen };
        foreach (var (y, high, bend, color, top) in new (float, float, float, Color, Color)[]
        {
            (-150, 330, 0, "#3DF5B0", "#8E5BFF"), (-60, 260, 2.1f, "#58FFC0", "#3FA0FF"), (-210, 250, 4.2f, "#B07BFF", "#FF6BC8"),
        })
        {
            canvas.SaveLayer(soft);
            for (var x = -970f; x < 970; x += 5)
            {
                var foot = y + 70 * MathF.Sin(x / 260 + bend) + 34 * MathF.Sin(x / 97 + bend * 2);
                // Between half of high and all of it, so 165 to 330 for the first curtain.
                var ray = high * (.75f + .25f * MathF.Sin(x / 23 + bend) * MathF.Sin(x / 61));
                var strength = .5f + .35f * MathF.Sin(x / 210 + bend * 3);
                // Clear at the tip, strongest two thirds of the way down and clear again 34 below
                // the foot. Strength stays between .15 and .85.
                Fade(canvas, new(x, foot - ray, x + 5, foot + 34), top.Fade(0), top.Fade(strength * .45f), color.Fade(strength), color.Fade(0));
            }
            canvas.Restore();
        }
    }

    // The clouds glow, and so does the snow.
    static void EveningGlow(SKCanvas canvas)
    {
        canvas.SaveLayer();
        Piece(canvas, "evening sky", 0, 130, 2300, Color.White);
        // DstIn keeps the layer only as far as the gradient is opaque: all of the sky above -60,
        // nothing of it below 110.
        using (var fades = new SKPaint { Shader = Down(-60, 110, Color.White, Color.Clear), BlendMode = SKBlendMode.DstIn }) canvas.DrawRect(all, fades);
        canvas.Restore();
        // Starts clear, so no line shows at -40, and stays half clear, so the place below can be
        // seen.
        Fade(canvas, new(-960, -40, 960, 540), "#FFB07A00", "#FF9C7A70", "#C77FC060", "#8C5FC070");
    }

    // Somebody looks out from between the trees, and the snow shines.
    static void WoodAtSunrise(SKCanvas canvas)
    {
        Fade(canvas, new(-960, -540, 960, 160), "#3F83E0", "#8FB8F8", "#FFBFC0", "#FF9C86");
        Glow(canvas, 400, 0, 760, "#FFE9A8B0");
        using (var moon = new SKPaint { IsAntialias = true, Shader = Down(-190, 190, "#FFF6C8", "#FFC94F") }) canvas.DrawCircle(400, 0, 180, moon);
        Piece(canvas, "wood snow", -60, 150, 1960, "#D7A9C8", squeezed: .55f);
        foreach (var (x, y, wide) in new[] { (-420, 160, 300), (-640, 190, 380), (-900, 250, 480), (690, 130, 280), (930, 190, 440) })
            Piece(canvas, "fir snow", x, y, wide, "#F3E3F2");
        // Both pupils sit 2 to the right of their eyes, so each pair looks the same way.
        foreach (var (x, y) in new[] { (-455, 70), (-200, 92), (215, 104), (905, 50) })
            foreach (var side in new[] { -14, 14 })
            {
                using var eye = new SKPaint { IsAntialias = true, Color = (Color)"#FFE066" };
                using var pupil = new SKPaint { IsAntialias = true, Color = (Color)"#1B1F4A" };
                canvas.DrawCircle(x + side, y, 13, eye);
                canvas.DrawCircle(x + side + 2, y, 6, pupil);
            }
        Area(canvas, "M -960 146 C -500 166 -260 120 160 128 C 480 124 640 70 960 60 L 960 540 L -960 540 Z", "#FFF4E2", "#FFE0D2", "#B9C2F2");
        Glow(canvas, 400, 230, 620, "#FFE7A890");
        // Whose feet were these?
        using var print = new SKPaint { IsAntialias = true, Color = (Color)"#B9B4E0" };
        // The steps shrink towards 215, 120, just below one pair of eyes. The first print is at
        // -431, 370 and 20 wide to each side, the last near 191, 164 and about 3.5. Dividing by 17
        // keeps near above 0, its square in x bends the trail, and i % 2 swaps left and right
        // foot.
        for (var i = 0; i < 15; i++)
        {
            var near = 1 - i / 17f;
            canvas.DrawOval(215 - 620 * near * near + (i % 2 * 2 - 1) * 26 * near, 120 + 250 * near, 20 * near, 11 * near, print);
        }
    }

    static void Hill(SKCanvas canvas, Color mountains, Color wood, Color fir, Color[] sky, Color[] far, Color[] near)
    {
        Fade(canvas, new(-960, -540, 960, 160), sky);
        Piece(canvas, "mountains", 120, 90, 2100, mountains, squeezed: .8f);
        Piece(canvas, "wood snow", -160, 120, 1960, wood, squeezed: .42f);
        Area(canvas, "M -960 60 C -600 20 -300 70 60 40 C 300 20 420 -90 600 -105 C 760 -115 880 -90 960 -70 L 960 540 L -960 540 Z", far);
        Area(canvas, "M -960 210 C -500 150 -100 190 300 180 C 560 170 760 130 960 150 L 960 540 L -960 540 Z", near);
        // Comes after the near snow, which would otherwise cover its foot.
        Piece(canvas, "fir snow", 800, 200, 330, fir);
        Glow(canvas, -640, 150, 420, "#FFC65A90");
    }

    static void LakeAtSunset(SKCanvas canvas)
    {
        Piece(canvas, "evening sky", 120, 40, 2300, Color.White);
        Piece(canvas, "mountains", -60, 60, 2000, "#D78FC0", squeezed: .62f);
        Piece(canvas, "wood snow", 0, 74, 1960, "#A774B8", squeezed: .5f);
        // The ice mirrors all of it.
        Fade(canvas, new(-960, 66, 960, 540), "#FFC08A", "#F79AA0", "#B487CF", "#7F79CC");
        // The mirror images follow the ice, or it would hide them, and are faint enough to let its
        // colours through.
        Piece(canvas, "wood snow", 0, 60, 1960, "#C77FB8", .28f, -.42f);
        Piece(canvas, "mountains", -60, 74, 2000, "#E79FC0", .22f, -.5f);
        Glow(canvas, 500, 90, 420, "#FFF0B8C0");
        using var scratch = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeWidth = 4, Color = (Color)"#FFFFFF80" };
        foreach (var (x, y, wide) in new[] { (-520, 160, 300), (120, 150, 420), (560, 230, 330), (-160, 250, 360), (300, 330, 460), (-640, 330, 260) })
        {
            // The numbers are whole, so no decimal comma can get into the path, and the divisions
            // drop the rest: -520, 160, 300 gives "M -670 160 q 150 33 300 -15".
            using var way = SKPath.ParseSvgPathData($"M {x - wide / 2} {y} q {wide / 2} {wide / 9} {wide} {-wide / 20}");
            canvas.DrawPath(way, scratch);
        }
        Area(canvas, "M -960 430 C -700 372 -420 452 -120 436 C 260 416 560 466 960 402 L 960 540 L -960 540 Z", "#FFE6EA", "#CDB2E6");
    }

    // Blocks of snow, each as bright as it is near to the lantern.
    static void InsideTheIgloo(SKCanvas canvas)
    {
        Fade(canvas, all, "#A9C0F0", "#B6CAF4");
        var lantern = new Vector2(90, -330);
        // From the bottom up: row 0 has its foot at 230 and row 6 at -538. Higher rows have
        // narrower blocks, 310 down to 250.
        for (var row = 0; row < 7; row++)
        {
            var (wide, high) = (310f - row * 10, 128f);
            // Lowers a point the more, the further out and the higher its row: at x = 960 by 0 in
            // row 0 and by 264 in row 6. This makes the rows arch like a dome.
            float Bent(float x, float y) => y + x * x / 960 / 960 * row * 44;
            for (var i = -4; i <= 4; i++)
            {
                // Every other row is shifted by half a block, so the joints don't line up.
                var (x, y) = ((i + row % 2 * .5f) * wide, 230 - row * high);
                // 15 is taken off each side, and the stroke of 22 gives 11 back, which leaves a
                // joint of 8 between blocks.
                var (left, right, top, bottom) = (x - wide / 2 + 15, x + wide / 2 - 15, y - high + 15, y - 15);
                // 0 is lantern light and 1 is cold blue; a distance of 525 gives .5. The second
                // part shifts blocks by up to .075 either way, in a fixed pattern that is the same
                // each time.
                var light = Math.Clamp(Vector2.Distance(lantern, new(x, y - high / 2)) / 1050 + (i * 7 + row * 5) % 4 * .025f, 0, 1);
                var color = ((Color)"#FFF0CC").Mix("#CFDFFF", light);
                // These are fractions, and a decimal comma from the user's culture would break the
                // path.
                using var block = SKPath.ParseSvgPathData(FormattableString.Invariant(
                    $"M {left} {Bent(left, top)} L {right} {Bent(right, top)} L {right} {Bent(right, bottom)} L {left} {Bent(left, bottom)} Z"));
                using var paint = new SKPaint
                {
                    IsAntialias = true,
                    Style = SKPaintStyle.StrokeAndFill,
                    StrokeWidth = 22,
                    StrokeJoin = SKStrokeJoin.Round,
                    Shader = Down(block.Bounds.Top, block.Bounds.Bottom, color.Lighter(.3f), color, color.Darker(.1f)),
                };
                canvas.DrawPath(block, paint);
            }
        }
        // The way out, into the morning.
        Area(canvas, "M -840 240 V -40 C -840 -330 -260 -330 -260 -40 V 240 Z", "#FFF3D6", "#C3B8DC");
        // The clip keeps the view inside the opening, 60 in from the outer frame at the sides.
        // Restore has to lift it before the floor is painted.
        canvas.Save();
        using (var way = SKPath.ParseSvgPathData("M -780 240 V -30 C -780 -260 -320 -260 -320 -30 V 240 Z")) canvas.ClipPath(way, antialias: true);
        Fade(canvas, all, "#4FA5F0", "#BFE6FF", "#EAF7FF");
        Piece(canvas, "mountains", -520, 130, 1100, Color.White);
        Fade(canvas, new(-960, 110, 0, 300), "#FFFFFF", "#CFE0F8");
        canvas.Restore();
        // The floor comes after the opening and covers its straight lower edge at 240.
        Area(canvas, "M -960 236 C -500 200 300 200 960 236 L 960 540 L -960 540 Z", "#E7D6DC", "#FBE6CB", "#B9B4DE");
        Glow(canvas, lantern.X, lantern.Y, 620, "#FFD98090");
    }

    // It falls from the left to the right, high above a valley.
    static void Slope(SKCanvas canvas, Color far, Color[] sky, Color[] snow)
    {
        Fade(canvas, new(-960, -540, 960, 120), sky);
        Glow(canvas, 640, -400, 420, "#FFF6D0");
        // The further away, the paler: .4 for the mountains, .2 for the countryside and the plain
        // colour for the wood.
        Piece(canvas, "mountains", 120, 70, 2100, far.Lighter(.4f), squeezed: .9f);
        Piece(canvas, "countryside snow", 0, 150, 2000, far.Lighter(.2f));
        Piece(canvas, "wood snow", 260, 250, 1900, far, squeezed: .5f);
        Area(canvas, "M -960 -102 C -620 -82 -300 8 0 70 C 380 154 640 212 960 250 L 960 540 L -960 540 Z", snow);
    }

    // Ferns of ice grow from the corners of a window.
    static void Frost(SKCanvas canvas)
    {
        using var ice = Ice("#FFFFFFD0");
        foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
        {
            Glow(canvas, x * 960, y * 540, 560, "#FFFFFFD0");
            for (var i = 0; i < 7; i++)
            {
                canvas.Save();
                canvas.Translate(x * 960, y * 540);
                // Flips the axes so that they point into the window from each corner. The angles 6
                // to 84 then always lie inside it.
                canvas.Scale(-x, -y);
                canvas.RotateDegrees(6 + i * 13);
                // The remainder mixes long and short ferns without chance: 330, 397, 464, 371,
                // 438, 345, 412.
                Fern(canvas, ice, 330 + i * 67 % 160, 9);
                canvas.Restore();
            }
        }
    }

    /// <summary>
    /// Has no width yet, because Fern sets it. The caller owns the paint and disposes of it.
    /// </summary>
    static SKPaint Ice(Color color) => new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, Color = color };

    static void Fern(SKCanvas canvas, SKPaint ice, float length, float thick)
    {
        // All branches share this paint and change its width, so it is set before the line is
        // drawn, and a stem draws nothing after its branches.
        ice.StrokeWidth = thick;
        canvas.DrawLine(0, 0, length, 0, ice);
        // Shorter ones would be dots on it, and there would be thousands.
        if (thick < 4 || length < 9) return;
        // Branches shorten towards the tip: on a stem of 205 the first pair is about 60 long. Each
        // is .55 as thick as its stem, so 22 goes to 12.1, 6.7 and 3.7, where the branching stops.
        for (var at = .3f; at < .95f; at += .13f)
            foreach (var turn in new[] { -48, 48 })
            {
                canvas.Save();
                canvas.Translate(length * at, 0);
                canvas.RotateDegrees(turn);
                Fern(canvas, ice, length * (1 - at) * .42f, thick * .55f);
                canvas.Restore();
            }
    }
}
