/*
 * Paints a set of sprites under constant names and builds lamps and jam-smeared actors from them.
 * PaintWhatIsUnfinished hands each name to Sprite.Paint, either with a callback that draws on a
 * canvas from its top left corner, or with a list of nodes placed around a centre. Jammed and Lamp
 * look pictures up by the same constants, so the painting has to come first, which the module
 * initializer sees to.
 */
using static Kestova.Camps.SleepyDragon;

namespace Kestova.Camps;

// Fox's jam, and what the actors wear before it is ready.
public sealed partial class C10_L09
{
    const string JamSandwich = "jam sandwich", JamJar = "jar of jam", JamFace = "jam around a mouth", SongSheet = "sheet of a song", Beam = "beam of a lamp", LampOn = "spotlight without its beam", LampOff = "spotlight without light", Lighthouse = "lighthouse on land",
        HalfCrown = "crown with one point", HalfHat = "half a cook's hat", HalfHood = "dragon's hood with a loose eye";

    /// <summary>
    /// The runtime calls this once, before other code of the assembly runs, so no scene has to call
    /// it.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintWhatIsUnfinished()
    {
        // Behind a large bite its jam is seen.
        Sprite.Paint(JamSandwich, 512, canvas =>
        {
            const string slice = "M 96 470 Q 66 470 66 436 V 222 Q 6 190 26 124 Q 52 46 236 46 Q 420 46 446 124 Q 466 190 406 222 V 436 Q 406 470 376 470 Z";
            canvas.Save();
            // The back slice goes first. The outline reaches no further right than 466, so a shift
            // of 46 still fits into 512.
            canvas.Translate(46, -26);
            Drawn.Fill(canvas, slice, "#E9A95C", "#B97335");
            canvas.Restore();
            canvas.Save();
            canvas.Translate(24, -8);
            Drawn.Fill(canvas, slice, "#FF4A62", "#C4162F");
            canvas.Restore();
            canvas.Save();
            using var bite = SKPath.ParseSvgPathData("M 300 0 Q 280 70 320 96 Q 300 150 350 166 Q 350 226 410 226 Q 430 260 512 250 V 0 Z");
            // Difference keeps everything outside the bite. Only the front slice is cut, as jam
            // and back slice are already painted, and Restore lifts the clip before the dripping
            // jam is drawn.
            canvas.ClipPath(bite, SKClipOperation.Difference, true);
            Drawn.Fill(canvas, slice, "#E9A95C", "#B97335");
            Drawn.Fill(canvas, "M 112 440 Q 96 440 96 424 V 204 Q 44 176 58 132 Q 82 76 236 76 Q 390 76 414 132 Q 428 176 376 204 V 424 Q 376 440 360 440 Z", "#FFF6DF", "#FFE3AE");
            canvas.Restore();
            Drawn.Fill(canvas, "M 84 424 Q 160 400 236 420 Q 320 440 420 400 V 452 Q 418 484 396 484 Q 372 484 366 458 Q 340 452 330 476 Q 326 510 300 510 Q 274 510 270 476 Q 240 452 214 470 Q 206 500 184 500 Q 160 500 156 470 Q 120 450 84 462 Z", "#FF4A62", "#C4162F");
            Drawn.Line(canvas, "M 398 130 L 402 142 M 420 176 L 424 188 M 360 116 L 364 126 M 300 440 V 452 M 184 440 V 450", "#FFE08A", 9);
        });
        foreach (var (lamp, top, bottom) in new[] { (LampOff, "#A9B4CC", "#6D7693"), (LampOn, "#FFFBE0", "#FFE04C") })
            Sprite.Paint(lamp, 512, canvas =>
            {
                // Only the strip left of 224 is taken from the picture; the glass, drawn next,
                // covers the cut edge.
                Drawn.Part(canvas, Bright, "M 0 0 H 224 V 512 H 0 Z");
                Drawn.Fill(canvas, "M 230 95 Q 198 104 203 185 Q 208 260 222 263 Q 246 258 246 180 Q 246 98 230 95 Z", top, bottom);
            });
        Sprite.Paint(Lighthouse, 1024, canvas => Drawn.Part(canvas, "lighthouse", "M 0 0 H 1024 V 800 H 0 Z", 1024));
        Sprite.Paint(Beam, 512, canvas =>
        {
            using var soft = new SKPaint
            {
                IsAntialias = true,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8),
                Shader = SKShader.CreateLinearGradient(new(0, 0), new(512, 0), [(Color)"#FFE04CF0", (Color)"#FFE98090", (Color)"#FFF0A000"], [0, .6f, 1], SKShaderTileMode.Clamp),
            };
            // The narrow end is at the left, 168 high against 392 at the right, and both are
            // centred on 256. Lamp relies on this when it puts the left end at the glass.
            using var cone = SKPath.ParseSvgPathData("M 0 172 L 512 60 V 452 L 0 340 Z");
            canvas.DrawPath(cone, soft);
        });
        Sprite.Paint(JamJar, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 110 150 H 402 Q 446 180 446 240 V 430 Q 446 486 390 486 H 122 Q 66 486 66 430 V 240 Q 66 180 110 150 Z", "#F2304C", "#B81430");
            Drawn.Fill(canvas, "M 120 40 H 392 Q 424 40 424 72 V 126 Q 424 158 392 158 H 120 Q 88 158 88 126 V 72 Q 88 40 120 40 Z", "#FFFDF5", "#E6D3B4");
            Drawn.Fill(canvas, "M 130 236 H 382 Q 402 236 402 256 V 424 Q 402 444 382 444 H 130 Q 110 444 110 424 V 256 Q 110 236 130 236 Z", "#FFFDF5", "#FFF0D0");
            Drawn.Put(canvas, "🍓", 166, 250, 180);
        });
        Sprite.Paint(JamFace, () =>
        [
            Oval(-120, 20, 130, 90, Jam, Red), Oval(130, 0, 150, 100, Jam, Red),
            Oval(60, -80, 120, 80, Jam, Red), Oval(-50, -80, 70, 60, Jam, Red),
        ]);
        Sprite.Paint(SongSheet, () =>
        [
            Flat("paper", 0, 0, 500, 580, "#FFFDF5", 30),
            .. SideBySide(2, 250).SelectMany(y => SideBySide(5, 34).Select(line => Box(0, y + line, 430, 7, 3, "#8FA0BC"))),
            Pic("🎵", -110, 135, 170), Pic("🎶", 90, 125, 190), Pic("🎶", -90, -120, 190), Pic("🎵", 110, -115, 170),
        ]);
        // Paths count y downwards, nodes upwards: the tip at -150 in the path is where the oval at
        // 150 sits.
        Sprite.Paint(HalfCrown, () =>
        [
            Cut("M -230 110 L -130 110 L -40 -150 L 50 110 L 230 110 L 230 230 Q 0 300 -230 230 Z", 22, "#FFD65C", "#E0A030"),
            Oval(-40, 150, 70, 70, "#FF6B78", "#D93A48"),
            Pic("✂️", 160, 10, 230).Floating(),
        ]);
        Sprite.Paint(HalfHat, () =>
        [
            Oval(-80, 0, 310, 270, "#FFFFFF", "#DDE4F2"),
            Cut("M -220 60 L 220 60 L 210 240 Q 0 300 -210 240 Z", 22, "#FFFFFF", "#DDE4F2"),
            Stroke("M 130 80 Q 330 -60 250 120 Q 210 230 290 260", 12, Color.Red),
            Oval(-80, -130, 40, 40, Color.Red), Oval(60, -150, 40, 40, Color.Blue),
        ]);
        // The thread starts at the socket, path y -48 for node y 48, and ends at the top of the
        // hanging eye.
        Sprite.Paint(HalfHood, () =>
        [
            Pic(Hood, 0, 0, 600).Floating(),
            Oval(104, 48, 124, 134, "#5FC675", "#4FB868"),
            Stroke("M 104 -48 Q 190 -40 220 60", 10, Color.Red),
            Oval(220, -100, 120, 130, "#FFFFFF", "#E4ECF5"), Oval(214, -112, 60, 70, "#2B2140"),
        ]);
    }

    static Node Jammed(Node who) => who.Dressed(hands: Jam).Behind(Pic(JamFace, 0, 0, 0), .3f, .5f);

    /// <summary>A lamp whose light falls so far to the right or, with less than 0, to the left.</summary>
    static Node Lamp(float x, float y, float size, float far)
    {
        // The beam's centre lies half its length away, less a small overlap that CopySign turns
        // towards the lamp. With x 100, size 200 and far 600 the centre is 394, so the beam runs
        // from 94 to 694; with far -600 it runs from 106 to -494. The glass is 77 of 512 above the
        // middle of its picture, hence .15.
        var (lamp, beam) = (Pic(LampOn, x, y, size), Stretched(Beam, x + far / 2 - MathF.CopySign(size * .03f, far), y + size * .15f, MathF.Abs(far), size * .95f).Shining());
        // Both pictures face right, so both are mirrored for the left. The beam comes first to lie
        // beneath the lamp.
        return far < 0 ? AsOne(beam.Mirrored(), lamp.Mirrored()) : AsOne(beam, lamp);
    }
}
