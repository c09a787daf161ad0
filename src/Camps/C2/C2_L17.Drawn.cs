/*
 * Draws the dressing room and the loose things for it with Skia, and registers each as a sprite
 * when the module loads. Both rooms start with PaintRoom, and then wardrobe and dresser, or window
 * and wigs, are painted over it, so the order of calls is the order of layers. FromTheMiddle has
 * to run before those painters, as they count from the middle of the stage. PutInLight and Glow
 * give the light: the first tints a sprite, the second brightens what is already on the canvas.
 */
namespace Kestova.Camps;

// The room behind a theatre's stage, in the light of many small lamps.
public sealed partial class C2_L17
{
    const string AtTheMirror = "dressing room with a lit mirror", LitFrame = "frame with lamps", Cone = "cone of light",
        Dark = "dark around a light", Moonlight = "moonlight on the floor", FallenMask = "party mask on the floor", Feather = "white feather";

    /// <summary>
    /// The mood is part of the name, as in "dressing room's window, Night". Only Day, Evening and
    /// Night are painted below, so ask for no other.
    /// </summary>
    static string AtTheWindow(Mood hour) => $"dressing room's window, {hour}";

    [ModuleInitializer]
    internal static void PaintTheDressingRoom()
    {
        Sprite.Paint(AtTheMirror, 1536, canvas =>
        {
            FromTheMiddle(canvas);
            Sprite.Unpack(190, [.. costumes, .. shoes]);
            PaintRoom(canvas, 170);
            PaintWardrobe(canvas);
            PaintDresser(canvas);
        });
        // Each turn of the loop has its own hour, so a painter that runs later still finds the
        // right one.
        foreach (var hour in new[] { Mood.Day, Mood.Evening, Mood.Night }) Sprite.Paint(AtTheWindow(hour), 1536, canvas =>
        {
            FromTheMiddle(canvas);
            PaintRoom(canvas, 110);
            PaintWindow(canvas, hour);
            PaintWigs(canvas);
            // Multiply darkens everything painted so far, so it must stay last, or the wigs would
            // shine as by day.
            if (hour == Mood.Night) canvas.DrawColor((Color)"#8C86D8", SKBlendMode.Multiply);
        });
        Sprite.Paint(LitFrame, 1536, canvas =>
        {
            FromTheMiddle(canvas);
            PaintFrame(canvas, new(-880, -480, 880, 600), 130);
        });
        Sprite.Paint(Cone, 512, canvas =>
        {
            // The blur needs room: its sigma of 9 fades out over some 27 units, and the beam keeps
            // 28 from both sides.
            using var soft = new SKPaint
            {
                IsAntialias = true,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9),
                Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 470), [((SKColor)(Color)"#FFF0B8").WithAlpha(190), ((SKColor)(Color)"#FFD98A").WithAlpha(50)], SKShaderTileMode.Clamp),
            };
            using var beam = SKPath.ParseSvgPathData("M 176 14 H 336 L 484 440 Q 256 520 28 440 Z");
            canvas.DrawPath(beam, soft);
        });
        Sprite.Paint(Dark, 512, canvas =>
        {
            using var shade = new SKPaint
            {
                Shader = SKShader.CreateRadialGradient(new(256, 256), 150,
                [SKColors.Transparent, ((SKColor)(Color)"#1C0420").WithAlpha(36), ((SKColor)(Color)"#1C0420").WithAlpha(122)], [.3f, .6f, 1], SKShaderTileMode.Clamp)
            };
            canvas.DrawPaint(shade);
        });
        Sprite.Paint(Feather, 256, canvas =>
        {
            Drawn.Fill(canvas, "M 30 226 Q 20 90 120 46 Q 190 16 236 20 Q 244 110 190 170 Q 130 226 62 204 Z", Color.White, "#DDD3EA");
            Drawn.Line(canvas, "M 22 238 Q 90 130 206 46", "#C4B4D6", 7);
        });
        // Through four panes.
        Sprite.Paint(Moonlight, 512, canvas =>
        {
            using var soft = new SKPaint { IsAntialias = true, Color = ((SKColor)(Color)"#BFD8FF").WithAlpha(150), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4) };
            using var panes = SKPath.ParseSvgPathData("M 40 60 L 196 60 L 244 240 L 74 240 Z M 216 60 L 372 60 L 434 240 L 264 240 Z M 78 262 L 250 262 L 304 470 L 116 470 Z M 270 262 L 442 262 L 506 470 L 324 470 Z");
            canvas.DrawPath(panes, soft);
        });
        // Seen at a slant, with its rim and its shadow.
        Sprite.Paint(FallenMask, 768, canvas =>
        {
            using var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(16, 20, 7, 7, ((SKColor)(Color)"#1A0626").WithAlpha(210)) };
            using var side = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode((Color)"#7A5AA8", SKBlendMode.Modulate) };
            // This layer gathers the whole stack, so one shadow falls from the finished shape at
            // the last Restore, and not one from each slice.
            canvas.SaveLayer(shadow);
            // Nine slices, each 2 higher than the one before: eight are tinted to make the thick
            // side, and the one at 16 keeps its colours as the face. The tinted ones open one
            // layer more, hence their extra Restore.
            for (var up = 0; up <= 16; up += 2)
            {
                canvas.Save();
                // The last row gives depth: at y = 512 the divisor is 1 + .0004 * 512, about 1.2,
                // so the lower edge shrinks.
                canvas.Concat(new SKMatrix(1.25f, -.42f, 150, .1f, .62f, 190 - up, 0, .0004f, 1));
                if (up < 16) canvas.SaveLayer(side);
                Drawn.Put(canvas, Mask, 0, 0, 512);
                if (up < 16) canvas.Restore();
                canvas.Restore();
            }
            canvas.Restore();
        });
    }

    /// <summary>
    /// Puts zero in the middle of a 1536 sprite and scales each axis for itself, so the whole stage
    /// fills the square. The picture is squeezed until it is shown in the stage's shape again.
    /// Heights grow downwards here, unlike in the scenes made of nodes.
    /// </summary>
    static void FromTheMiddle(SKCanvas canvas)
    {
        canvas.Translate(768, 768);
        canvas.Scale(1536 / World.Width, 1536 / World.Height);
    }

    /// <summary>
    /// Modulate multiplies each channel by the light's, alpha too, so a light can darken a sprite
    /// or make it fainter, but never brighter.
    /// </summary>
    static void PutInLight(SKCanvas canvas, Sprite what, SKRect box, Color light)
    {
        using var lit = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(light, SKBlendMode.Modulate) };
        what.Paint(canvas, box, lit);
    }

    /// <summary>
    /// Screen only brightens, and only what is there already, so its place in the order matters.
    /// The gradient ends where the circle does, so no rim shows.
    /// </summary>
    static void Glow(SKCanvas canvas, float x, float y, float far, Color color, byte strong)
    {
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen, Shader = SKShader.CreateRadialGradient(new(x, y), far, [((SKColor)color).WithAlpha(strong), SKColors.Transparent], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, far, light);
    }

    // Golden twigs on red paper, dark panels, and boards that shine.
    static void PaintRoom(SKCanvas canvas, float foot)
    {
        using var wall = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, -540), new(0, foot), [(Color)"#3E0F30", (Color)"#94283F"], SKShaderTileMode.Clamp) };
        canvas.DrawRect(new(-960, -540, 960, foot), wall);
        // Thirteen columns and five rows: i = 14 is column 1, row 1, at (-810, -390). The last row
        // ends at 210, below both values of foot, and the panels and boards go over what hangs too
        // low.
        for (var i = 0; i < 65; i++) PutInLight(canvas, "scenery/paper twigs", SKRect.Create(-960 + i % 13 * 150, -540 + i / 13 * 150, 150, 150), "#FFC46B66");
        Drawn.Fill(canvas, $"M -970 {foot - 150} H 970 V {foot + 4} H -970 Z", "#7E3B2C", "#54231F");
        for (var x = -940; x < 960; x += 190) Drawn.Fill(canvas, $"M {x} {foot - 116} H {x + 160} V {foot - 30} H {x} Z", "#9A4B34", "#6E3128");
        Drawn.Line(canvas, $"M -970 {foot - 150} H 970", "#E0A048", 12);
        PutInLight(canvas, "scenery/boards", new(-960, foot, 960, 560), "#D08250");
        using var shade = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, foot), new(0, foot + 90), [((SKColor)(Color)"#2A0C20").WithAlpha(150), SKColors.Transparent], SKShaderTileMode.Clamp) };
        canvas.DrawRect(new(-960, foot, 960, foot + 90), shade);
    }

    /// <summary>
    /// PaintWardrobe spaces them by 84 and 100. A seventh costume would hang at 929 and a sixth
    /// pair stand at 935, past the inner wall at 896.
    /// </summary>
    static readonly Sprite[] costumes = ["👘", "cape", "👗", "costume", "🥻", "🧥"], shoes = ["👢", "👠", "🥿", "👞", "👟"];

    static void PaintWardrobe(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 340 -350 H 930 V 215 H 340 Z", "#A65A35", "#6B301F");
        Drawn.Fill(canvas, "M 374 -312 H 896 V 180 H 374 Z", "#471A1C", "#70321F");
        Glow(canvas, 635, -120, 380, "#FF9A40", 120);
        Drawn.Line(canvas, "M 374 -272 H 896", "#F0BE5A", 14);
        foreach (var (i, costume) in costumes.Index()) Drawn.PutAround(canvas, costume, 425 + i * 84, -145, 250);
        foreach (var (i, pair) in shoes.Index()) Drawn.PutAround(canvas, pair, 435 + i * 100, 100, 110);
        Drawn.Line(canvas, "M 326 -350 H 944", "#D98A4A", 30);
        // Takes dyes 0, 2 and 4, so dyes needs at least five entries.
        foreach (var (i, x) in new[] { 440, 590, 800 }.Index()) PutInLight(canvas, HatBox, SKRect.Create(x - 75, -495, 150, 140), dyes[i * 2]);
    }

    // The mirror shows the other side of the room.
    static void PaintDresser(SKCanvas canvas)
    {
        var glass = new SKRect(-690, -400, -150, 20);
        Glow(canvas, -420, -180, 620, "#FF9A4A", 130);
        // The clip keeps the reflection inside the glass. It must end before PaintFrame, whose
        // wood lies half outside.
        canvas.Save();
        canvas.ClipRect(glass);
        PaintReflection(canvas, glass);
        canvas.Restore();
        PaintFrame(canvas, glass, 60);
        Drawn.Fill(canvas, "M -760 70 H -560 V 290 H -760 Z M -280 70 H -80 V 290 H -280 Z", "#8E4630", "#54231F");
        foreach (var x in new[] { -740, -260 })
            foreach (var y in new[] { 106, 192 })
            {
                Drawn.Fill(canvas, $"M {x} {y} h 160 v 70 h -160 Z", "#B5613E", "#84402C");
                Drawn.Line(canvas, $"M {x + 80} {y + 35} v .1", "#FFD36A", 22);
            }
        Drawn.Fill(canvas, "M -800 40 H -40 V 88 H -800 Z", "#D98A55", "#9A4E30");
        Drawn.PutAround(canvas, "💐", -110, -30, 170);
        Drawn.PutAround(canvas, "💄", -730, 0, 90);
    }

    /// <summary>
    /// Measures are shares of the glass, and the curtains reach .08 of its width beyond it, so the
    /// caller has to clip.
    /// </summary>
    static void PaintReflection(SKCanvas canvas, SKRect glass)
    {
        using var far = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, glass.Top), new(0, glass.Bottom), [(Color)"#8A3A62", (Color)"#F2A76A"], SKShaderTileMode.Clamp) };
        canvas.DrawRect(glass, far);
        var (wide, tall) = (glass.Width, glass.Height);
        PutInLight(canvas, "scenery/velvet", SKRect.Create(glass.Left - wide * .08f, glass.Top - tall * .1f, wide * .42f, tall * 1.15f), "#F0B0B8");
        canvas.Save();
        // Flips around the right edge: what is drawn from .08 before it to .34 beyond it lands the
        // other way round, as the twin of the left curtain.
        canvas.Scale(-1, 1, glass.Right, 0);
        PutInLight(canvas, "scenery/velvet", SKRect.Create(glass.Right - wide * .08f, glass.Top - tall * .1f, wide * .42f, tall * 1.15f), "#F0B0B8");
        canvas.Restore();
        Glow(canvas, glass.MidX, glass.Top + tall * .35f, wide * .4f, "#FFF0B0", 230);
        using var gleam = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide * .05f, Color = SKColors.White.WithAlpha(46) };
        canvas.DrawLine(glass.Left + wide * .1f, glass.Top + tall * .6f, glass.Left + wide * .42f, glass.Top, gleam);
        canvas.DrawLine(glass.Left + wide * .1f, glass.Top + tall * .8f, glass.Left + wide * .55f, glass.Top, gleam);
    }

    static void PaintFrame(SKCanvas canvas, SKRect glass, float wide)
    {
        using var wood = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = wide,
            Shader = SKShader.CreateLinearGradient(new(0, glass.Top), new(0, glass.Bottom), [(Color)"#B5324E", (Color)"#5E1834"], SKShaderTileMode.Clamp)
        };
        canvas.DrawRoundRect(glass, wide * .3f, wide * .3f, wood);
        using var gold = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide * .12f, Color = (Color)"#FFCB62" };
        foreach (var by in new[] { -wide / 2, wide / 2 }) canvas.DrawRoundRect(SKRect.Inflate(glass, by, by), wide * .3f, wide * .3f, gold);
        // For the dresser's mirror, 540 / 60 / 1.5 gives 6 steps across, and 420 / 60 / 1.5 = 4.67
        // is cut to 4 down: 7 bulbs on top and 4 on each side. The sides start at 1, since the top
        // row already has the corners.
        int across = (int)(glass.Width / wide / 1.5f), down = (int)(glass.Height / wide / 1.5f);
        for (var i = 0; i <= across; i++) Bulb(glass.Left + glass.Width * i / across, glass.Top);
        for (var i = 1; i <= down; i++)
            foreach (var x in new[] { glass.Left, glass.Right }) Bulb(x, glass.Top + glass.Height * i / down);

        void Bulb(float x, float y)
        {
            Glow(canvas, x, y, wide, "#FFB040", 150);
            using var glass = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x, y), wide * .3f, [SKColors.White, (Color)"#FFF6CF", (Color)"#FFD36A"], [0, .6f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(x, y, wide * .3f, glass);
        }
    }

    // Roofs of the town, and a sill that is deep enough for a hat.
    static void PaintWindow(SKCanvas canvas, Mood hour)
    {
        var isNight = hour == Mood.Night;
        var glass = new SKRect(-660, -430, -200, -10);
        canvas.Save();
        // Sky and town are wider than the glass, so they are cut here; the clip ends before the
        // frame and the curtains, which reach outside.
        canvas.ClipRect(glass);
        ((Sprite)(isNight ? "scenery/night sky" : hour == Mood.Evening ? "scenery/evening sky" : "scenery/cloud bank")).Paint(canvas, SKRect.Inflate(glass, 160, 0));
        if (hour == Mood.Day)
        {
            using var morning = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, glass.Top), new(0, glass.Bottom), [(Color)"#8FD3FF", (Color)"#FFF1C9"], SKShaderTileMode.Clamp) };
            canvas.DrawRect(glass, morning);
        }
        if (isNight)
        {
            Glow(canvas, -320, -330, 190, "#FFF3C0", 200);
            Drawn.PutAround(canvas, "🌕", -320, -330, 120);
        }
        var town = SKRect.Create(-860, -190, 860, 260);
        PutInLight(canvas, "scenery/town", town, isNight ? Night : "#F2A8B8");
        if (hour != Mood.Day) ((Sprite)"scenery/town lights").Paint(canvas, town);
        canvas.Restore();
        Drawn.Line(canvas, "M -430 -430 V -10 M -660 -215 H -200", "#C9814E", 20);
        Drawn.Line(canvas, "M -660 -430 H -200 V -10 H -660 Z", "#D98F58", 36);
        foreach (var side in new[] { 1, -1 })
        {
            canvas.Save();
            // Mirrors around the window's middle at -430: the curtain from -800 to -570 also
            // appears from -290 to -60.
            canvas.Scale(side, 1, -430, 0);
            PutInLight(canvas, "scenery/velvet", SKRect.Create(-800, -500, 230, 610), "#FFC9A0");
            canvas.Restore();
        }
        Drawn.Fill(canvas, "M -710 -8 H -150 L -110 44 H -750 Z", "#F2B57C", "#DB9259");
        Drawn.Fill(canvas, "M -750 44 H -110 V 78 H -750 Z", "#B56B40", "#8A4A2E");
        // Comes last, so that it falls on frame, curtains and sill as well.
        Glow(canvas, -430, -160, 620, isNight ? "#7FA4FF" : "#FF9A50", isNight ? (byte)80 : (byte)110);
    }

    // They wait for their actors, above the bed.
    static void PaintWigs(SKCanvas canvas)
    {
        Glow(canvas, 480, -260, 520, "#FF9A4A", 100);
        foreach (var (i, wig) in new[] { "wig-curly", "wig-plait", "👑", "wig-wavy" }.Index()) Drawn.PutAround(canvas, wig, 210 + i * 180, -325, 170);
        // The wigs end at -325 + 85 = -240, just on the top of this shelf, so the two heights must
        // move together.
        Drawn.Fill(canvas, "M 100 -240 H 860 V -208 H 100 Z", "#D98A55", "#8E4630");
    }
}
