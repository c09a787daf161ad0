/*
 * Paints bright open water seen from just below the waves: a moving ceiling of light, a far arch
 * and rock whose feet fade away, a ring of little fish, then the ground, beams, two reefs, bubbles
 * and specks. Water, Surface and Beams all take the sun at x = 700 and have to agree on it, or the
 * light would come from different places. Shoal draws random numbers, while Surface and Arch
 * follow from noise alone.
 */
using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings;

// Bright water just below the waves.
sealed partial class Depths
{
    public void OpenSea(SKCanvas canvas)
    {
        SKColor sun = SKColor.Parse("#F2FFFF"), haze = SKColor.Parse("#3FA9EC");
        Water(canvas, new("#0A4FA6", "#1168C4", "#1F8CE0", "#45B4F2", "#8FDEFA", "#E0FBFF"), sun, 700, .5f, .35f);
        Surface(canvas, sun, 700);
        Away(canvas, haze, .7f, 2.2f, () =>
        {
            Stand(canvas, Arch(), 1500, 900, 900, 700, .82f);
            Stand(canvas, new Clay { IsInRoom = false }.Rock(new(0, 0, 0), 420, 300, above: "#E8F0FF").Rock(new(190, 0, 40), 260, 150, above: "#E8F0FF"), 150, 900, 700, 540, .9f);
            // The deep swallows their feet.
            using var depth = Fading(620, 880, [SKColors.Black, SKColors.Transparent]);
            // DstIn multiplies what is already in the layer by the alpha of this gradient: all
            // stays above 620, half at 750, nothing below 880. It relies on the layer that Away
            // opens; painted straight on the canvas it would wipe the water as well.
            depth.BlendMode = SKBlendMode.DstIn;
            canvas.DrawPaint(depth);
        });
        Away(canvas, haze, .5f, .7f, () => Shoal(canvas, 520, 400, 300, 110, 420));
        // The horizon lies lower than usual and the ground thins out faster: at y = 908 it is only
        // about a third opaque, so the sea seems to drop away behind it.
        Ground(canvas, new("#3B7FB8", "#7FB4D0", "#D9DDC8", "#F8EBCB", "#FFFFFF"), sun, .6f, 862, .5f);
        Beams(canvas, sun, 700, .3f);
        Stand(canvas, new Clay { IsOutside = true }.Rock(new(-60, 0, 0), 300, 130).Branches(new(-110, 100, 0), 200, "#FF7F8E", 3).Pipes(new(10, 90, 20), 110, "#FFB24D").Brain(new(90, 6, 60), 100, "#B68CF0").Anemone(new(-30, 70, 110), 92, "#FF6FA8", "#FFE08A").Grass(new(180, 0, 60), 70, "#48C79A"), 140, 1040, 620, 440, 1.05f);
        Stand(canvas, new Clay { IsOutside = true }.Rock(new(70, 0, 0), 300, 120).Fan(new(120, 90, -20), 190, "#FFA050").Branches(new(10, 70, 20), 150, "#8F7BF0", 7).Brain(new(-80, 4, 60), 90, "#FFD34F").Pipes(new(130, 30, 110), 100, "#3FCFC0").Grass(new(-170, 0, 50), 70, "#48C79A"), 1790, 1044, 620, 440, 1.05f);
        foreach (var (x, y, size) in new[] { (1250f, 520f, 34f), (1282, 446, 22), (1240, 384, 15), (1270, 330, 11), (300, 760, 26), (326, 700, 16) }) Bubble(canvas, x, y, size);
        Specks(canvas, 160, sun);
    }

    /// <summary>The waves from below: a ceiling of moving light that ends in the blue.</summary>
    static void Surface(SKCanvas canvas, SKColor sun, float sunX)
    {
        const float end = 330;
        var bright = Part(sun);
        Pixels.Fill(canvas, Width, (int)end, (x, y) =>
        {
            // Perspective of a flat ceiling: far is 1 at the top, 2 at y = 165, and grows without
            // limit towards end. Pixel rows stop short of end, so the divisor stays above 0.
            var far = end / (end - y);
            var (across, along) = ((x - sunX) / 300 * far, far * 3.4f);
            var wave = Noise.Rough(new(across * .9f, along * .8f, 6));
            var glare = MathF.Exp(-MathF.Pow((x - sunX) / 420, 2));
            var light = .5f * Smooth(.42f, .72f, wave) + .5f * Noise.Net(across * 1.2f, along * .9f) + .5f * glare;
            // The fade by distance brings the light to almost nothing before the pattern gets too
            // fine near end; at y = 165 the factor is about .48.
            light = Math.Clamp(light, 0, 1) * MathF.Exp(-(far - 1) * .62f) * .9f;
            return new(bright * light, light);
        });
    }

    static Clay Arch()
    {
        Body rock = Body.Puffed(-230, 170, 0, 260, 420, 220, 2.6f).With(Body.Puffed(210, 150, 0, 230, 380, 220, 2.6f), 30).With(Body.Puffed(0, 370, 0, 640, 200, 200, 2.6f), 60);
        // Half is widened by 20 on each axis before the folds are laid on, which leaves room
        // around the joined parts.
        return new Clay { IsInRoom = false }.Add(Skin.Plain("#8FA4D8", 0), (rock with { Half = rock.Half + new Vector3(20) }).Folded(p => (Noise.Rough(p * .009f) - .5f) * 60, 30));
    }

    /// <summary>Hundreds of little fish that swim in a ring.</summary>
    void Shoal(SKCanvas canvas, float x, float y, float wide, float high, int count)
    {
        Ramp silver = new("#2F6FB0", "#7FB8DE", "#D9F1FA", "#FFFFFF");
        for (var i = 0; i < count; i++)
        {
            // Multiplying two draws gathers most fish close to the ring, while none strays more
            // than .3 of its radius.
            var (angle, far) = (Between(0, MathF.Tau), 1 + Between(-.3f, .3f) * Between(.2f, 1));
            var (sin, cos) = MathF.SinCos(angle);
            canvas.Save();
            canvas.Translate(x + cos * wide * far + sin * 40, y + sin * high * far - cos * 60);
            // The direction along the ring, which is the derivative of the place above by the
            // angle. At angle 0 it is (40, 110), about 70 degrees. If the 40 or 60 changes in one
            // line, it must change in the other, or the fish swim sideways.
            canvas.RotateDegrees(MathF.Atan2(cos * high + sin * 60, -sin * wide + cos * 40) * 180 / MathF.PI);
            // Fish low on the ring are drawn larger, and their backs brighter, so that side seems
            // nearer.
            canvas.Scale(Between(.7f, 1.15f) * (1 + sin * .25f));
            using var fish = Way($"M13 0 Q4 -6 -7 -1 L-13 -5 L-11 0 L-13 5 L-7 1 Q4 6 13 0 Z");
            using var ink = Fading(-6, 6, [silver.At(.4f + .4f * sin), silver.At(.9f), silver.At(.3f)]);
            canvas.DrawPath(fish, ink);
            canvas.Restore();
        }
    }
}
