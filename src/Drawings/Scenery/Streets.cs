/*
 * Paints grounds in perspective and the things that stand on them. Road, Cobbles, Yard and
 * Platform all rest on Stones, which lays rows that widen and deepen towards the lower edge, and
 * Kerb closes off the border of a road or platform. The snowy flag is fixed for the whole object:
 * it replaces stones with a snowfield, changes colours and leaves out what snow would hide, such
 * as chalk and lilies. Lamp and LampLight share Lantern, so that the light falls exactly on the
 * glass.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Roads and squares, seen from above the horizon like a lawn, and what stands on them.</summary>
sealed class Streets(int seed, bool snowy = false) : Relief(seed)
{
    static readonly Ramp flags = new("#A9A3BC", "#C6C0CE", "#DCD6DC", "#EBE5E4", "#F8F4EE"), pebbles = new("#B3968E", "#D3B8A2", "#E8D1B4", "#F4E3C8", "#FFF5E0"), tar = new("#6B7090", "#7E849F", "#9297AF", "#A6ABBF", "#C2C6D4");

    public static readonly Ramp Sandstone = new("#B58E80", "#D6B292", "#EDD0A8", "#FAE6C6", "#FFF6E2"), Brick = new("#9A5A58", "#BF7763", "#DC9A78", "#F0BC98", "#FFE0C4"), Rose = new("#A5838F", "#C9A3A8", "#E4C1BC", "#F5DBD1", "#FFF2EA");

    /// <summary>Far pavement, the road with its white strokes, a kerb, and stones towards the eye, which are so long.</summary>
    public void Road(SKCanvas canvas, float width, float height, Ramp paving, float length = 190)
    {
        // The bands overlap on purpose: far stones 0 to 26, kerb 22 to 31, tar 31 to 116, near
        // kerb 114 to 129, near stones from 124. The kerbs come after the stones they border and
        // hide the seam.
        Stones(canvas, width, 0, 26, 46, 12, 12, paving);
        Kerb(canvas, width, 22, 9);
        using (var surface = Fade(0, 31, 0, 116, tar.At(.5f), tar.At(.62f), tar.At(.42f))) canvas.DrawRect(0, 31, width, 85, surface);
        canvas.Save();
        // SKRect takes right and bottom here, while DrawRect above takes width and height; 31 + 85
        // is the same 116.
        canvas.ClipRect(new(0, 31, width, 116));
        for (var i = 0; i < 5200; i++)
        {
            using var grain = Ink(tar.At(Between(0, 1)).WithAlpha(110));
            canvas.DrawCircle(Between(0, width), Between(31, 116), Between(.6f, 1.9f), grain);
        }
        // Two light tracks where wheels run, and a dark one between them.
        foreach (var (y, light) in new[] { (48, .9f), (92, .9f), (70, .2f) })
        {
            using var trace = Line(tar.At(light).WithAlpha(70), 13, 5);
            canvas.DrawLine(0, y, width, y, trace);
        }
        for (var x = 4f; x < width; x += 220)
        {
            using var paint = Ink(SKColor.Parse("#FBFAF2").WithAlpha(225));
            using var stroke = Way($"M{x + 4} 68 H{x + 122} L{x + 118} 79 H{x - 2} Z");
            canvas.DrawPath(stroke, paint);
        }
        for (var i = 0; i < 9; i++)
        {
            // Cracks, and a patch that was mended.
            var (x, y) = (Between(0, width), Between(40, 104));
            using var crack = Line(tar.At(0).WithAlpha(120), 1.6f);
            using var way = Way($"M{x} {y} l{Between(8, 22)} {Between(-7, 7)} l{Between(8, 22)} {Between(-7, 7)} l{Between(8, 22)} {Between(-7, 7)}");
            canvas.DrawPath(way, crack);
        }
        // Drains are 10 high, so at 104 they end at 114, where the near kerb begins.
        Drain(canvas, width * .17f, 104);
        Drain(canvas, width * .71f, 104);
        canvas.Restore();
        if (snowy)
        {
            canvas.Save();
            canvas.ClipRect(new(0, 0, width, 116));
            for (var i = 0; i < 150; i++)
            {
                using var slush = Ink(Plants.Snow.At(Between(.6f, 1)).WithAlpha(150), 5);
                // The remainder spreads the slush over three bands, with centres at 12 to 30, 53
                // to 71 and 94 to 112, so that strips of the road stay bare between them.
                Oval(canvas, Between(0, width), i % 3 * 41 + Between(12, 30), Between(60, 240), Between(8, 18), slush);
            }
            canvas.Restore();
        }
        // The depth of a row follows from the length: 190 gives 26.6 for the farthest row and
        // grows towards 57 at the eye.
        Stones(canvas, width, 124, height, length, length * .14f, length * .3f, paving);
        Kerb(canvas, width, 114, 15);
    }

    void Drain(SKCanvas canvas, float x, float y)
    {
        using var iron = Ink(tar.At(0));
        canvas.DrawRoundRect(x, y, 58, 10, 3, 3, iron);
        for (var i = 0; i < 7; i++)
        {
            using var gap = Line(tar.At(.75f), 2);
            // Seven slots lean slightly to the left on their way down; the last starts at 54 and
            // stays inside the 58 of the iron.
            canvas.DrawLine(x + 6 + i * 8, y + 2, x + 4 + i * 8, y + 8, gap);
        }
    }

    void Kerb(SKCanvas canvas, float width, float y, float height)
    {
        // Stones are 117 wide every 118, which leaves a joint of 1. Beginning at -20 puts the
        // first joint at 97 and not at the picture's edge.
        for (var x = -20f; x < width; x += 118) Block(canvas, x, y, 117, height, (snowy ? Plants.Snow : flags).At(Between(.72f, .88f)).ToString(), 4, height * .4f);
        using var shade = Fade(0, y + height, 0, y + height + 7, Violet.WithAlpha(90), Violet.WithAlpha(0));
        canvas.DrawRect(0, y + height, width, 7, shade);
    }

    /// <summary>A square paved with round stones.</summary>
    public void Cobbles(SKCanvas canvas, float width, float height, Ramp colors) => Stones(canvas, width, 0, height, 74, 11, 38, colors, round: true);

    /// <summary>A school's yard with broad warm stones, and a game drawn on them with chalk.</summary>
    public void Yard(SKCanvas canvas, float width, float height)
    {
        Stones(canvas, width, 0, height, 250, 20, 62, pebbles);
        if (snowy) return;
        string[] chalks = ["#F2647A", "#FFB52E", "#4DB868", "#3D9BFF", "#A06BE0"];
        for (var i = 0; i < 5; i++)
        {
            // Fields are 68 wide at the bottom and 90 apart, at fixed places: the last one ends at
            // 532. They lean a little, as the paving does.
            using var field = Way($"M{104 + i * 90} 100 h68 l-7 -44 h-66 Z");
            using (var fill = Ink(SKColor.Parse(chalks[i]).WithAlpha(80), 2)) canvas.DrawPath(field, fill);
            canvas.Save();
            canvas.ClipPath(field, antialias: true);
            for (var k = 0; k < 26; k++)
            {
                using var stroke = Line(Ramp.Mix(SKColor.Parse(chalks[i]), SKColors.White, .3f).WithAlpha(90), 2.4f, .6f);
                // Chalk strokes start 20 before the field, since they lean to the right on their
                // way up, and go past it above and below. The clip trims them.
                var x = 84 + i * 90 + k * 4;
                canvas.DrawLine(x, 104, x + Between(10, 22), 52, stroke);
            }
            canvas.Restore();
            // The same outline three times, each moved by up to 1, looks like a line drawn by
            // hand.
            for (var k = 0; k < 3; k++)
            {
                using var rim = Line(SKColors.White.WithAlpha(130), 3, .7f);
                canvas.Save();
                canvas.Translate(Between(-1, 1), Between(-1, 1));
                canvas.DrawPath(field, rim);
                canvas.Restore();
            }
        }
    }

    /// <summary>A platform: its edge is a strip that one can feel with the feet.</summary>
    public void Platform(SKCanvas canvas, float width, float height)
    {
        Stones(canvas, width, 40, height, 230, 20, 60, Sandstone);
        Kerb(canvas, width, 0, 15);
        for (var x = -10f; x < width; x += 40)
        {
            Block(canvas, x, 18, 39, 21, "#FFD257", 3, 4);
            // Six studs in three columns and two rows: i % 3 picks the column, i / 3 the row, so i
            // = 4 lies at (x + 20, 33).
            for (var i = 0; i < 6; i++) Ball(canvas, x + 8 + i % 3 * 12, 24 + i / 3 * 9, 2.6f, "#FFDF85");
        }
    }

    /// <summary>Rows of stones that grow towards the eye, each a little different. Snow hides them.</summary>
    void Stones(SKCanvas canvas, float width, float top, float bottom, float length, float low, float high, Ramp colors, bool round = false)
    {
        if (snowy)
        {
            canvas.Save();
            canvas.ClipRect(new(0, top, width, bottom));
            // The clip is set before the shift, because its rectangle is meant in the caller's
            // coordinates. The snowfield then starts at 0 and gets only the height of this band.
            canvas.Translate(0, top);
            new Grounds(2).Snowfield(canvas, width, bottom - top);
            canvas.Restore();
            return;
        }
        // The joints are simply this ground, which shows wherever no stone covers it.
        using (var joints = Fade(0, top, 0, bottom, colors.At(.42f), colors.At(.2f))) canvas.DrawRect(0, top, width, bottom - top, joints);
        canvas.Save();
        canvas.ClipRect(new(0, top, width, bottom));
        for (var (y, row) = (top, 0); y < bottom; row++)
        {
            var share = (y - top) / (bottom - top);
            var (deep, scale) = (low + (high - low) * share, .62f + .38f * share);
            // This is the scale at the lower edge of the row, and thus also the scale with which
            // the next row starts, so the slanted sides all point to one vanishing point. A first
            // row 11 deep in a band of 300 goes from .62 to about .634.
            var below = .62f + .38f * (y + deep - top) / (bottom - top);
            // Round stones don't lean: nobody could tell them apart at the sides.
            if (round) below = scale;
            // Going out to .85 of the width is needed for the farthest row, where it shrinks to
            // .85 * .62 = .527, a little over half the picture. Odd rows start half a stone later,
            // so joints don't meet.
            for (var at = -width * .85f + row % 2 * length / 2; at < width * .85f; at += length)
            {
                var gap = length * (round ? .07f : .018f);
                float X(float along, float size) => width / 2 + along * size;
                var (a, b, c, d) = (X(at + gap, scale), X(at + length - gap, scale), X(at + length - gap, below), X(at + gap, below));
                // Stones well outside are skipped before any chance is used for them.
                if (b < -60 || a > width + 60) continue;
                var light = .62f + Between(-.09f, .09f) - share * .1f;
                // The outline is drawn smaller by half of soft and then stroked with soft and
                // round joins, which brings back its size but rounds the corners. With deep 20, a
                // round stone has soft 11 and is inset by 5.5.
                var soft = deep * (round ? .55f : .14f);
                using var stone = Way($"M{a + soft / 2} {y + soft / 2 + 1} H{b - soft / 2} L{c - soft / 2} {y + deep - soft / 2 - 1.5f} H{d + soft / 2} Z");
                // A light copy up to the left and a dark one down to the right stay visible as
                // thin rims around the last, which makes the stone stand out.
                foreach (var (shift, color) in new[] { (-1f, colors.At(light + .22f)), (1.2f, colors.At(light - .16f)), (.1f, colors.At(light)) })
                {
                    using var ink = Ink(color);
                    (ink.Style, ink.StrokeWidth, ink.StrokeJoin) = (SKPaintStyle.StrokeAndFill, soft, SKStrokeJoin.Round);
                    canvas.Save();
                    canvas.Translate(shift, shift);
                    canvas.DrawPath(stone, ink);
                    canvas.Restore();
                }
                if (round) continue;
                for (var i = 0; i < 5; i++)
                {
                    using var speck = Ink(colors.At(Between(.25f, .95f)).WithAlpha(90), 1);
                    Oval(canvas, Between(a, b), Between(y + 3, y + deep - 4), Between(4, 16), Between(2, 5), speck);
                }
            }
            y += deep;
        }
        canvas.Restore();
    }

    /// <summary>A market stall below its roof of cloth.</summary>
    public void Stall(SKCanvas canvas, int width, int height, string color, params Clay[] goods)
    {
        Parks.Stall(goods).Paint(canvas, width, height);
        // The awning is 568 wide, centred by its half of 284, and is painted last so that it hangs
        // in front of the stall.
        Awning(canvas, width / 2f - 284, height - Clay.Front - 560, 568, 128, color);
    }

    /// <summary>Sand in a low frame of wood, with the tracks of a rake.</summary>
    public void Sandpit(SKCanvas canvas, float width, float height)
    {
        var sand = snowy ? Plants.Snow : new("#C79A66", "#E2BB82", "#F4D6A0", "#FCE8BF", "#FFF6DE");
        using (var shade = Ink(Violet.WithAlpha(70), 5)) Oval(canvas, width / 2 + 5, height / 2 + 6, width - 16, height - 14, shade);
        using (var frame = Fade(0, 0, 0, height, SKColor.Parse("#E8B27C"), SKColor.Parse("#B97B4E"))) Oval(canvas, width / 2, height / 2, width - 16, height - 16, frame);
        using (var bed = Fade(0, 0, width * .1f, height, sand.At(.4f), sand.At(.72f), sand.At(.6f))) Oval(canvas, width / 2, height / 2 + 1, width - 42, height - 30, bed);
        for (var i = 0; i < 2600; i++)
        {
            var (sin, cos) = MathF.SinCos(Between(0, MathF.Tau));
            // The root spreads the grains evenly over the area; without it they would crowd in the
            // middle. A chance of .25 gives .5, so a quarter of the grains falls into the inner
            // half of the radius, which is a quarter of the area.
            var far = MathF.Sqrt(chance.NextSingle());
            using var grain = Ink(sand.At(Between(.1f, 1)).WithAlpha(150));
            // Grains stay inside the bed: its half width is width / 2 - 21, their centres end at
            // width / 2 - 26, and half a grain is at most 4.
            Oval(canvas, width / 2 + cos * far * (width / 2 - 26), height / 2 + 2 + sin * far * (height / 2 - 19), Between(3, 8), Between(1.5f, 3), grain);
        }
    }

    /// <summary>A pond with stones around it, lilies, and the sky on its water.</summary>
    public void Pond(SKCanvas canvas, float width, float height)
    {
        var (x, y) = (width / 2, height / 2);
        // A stone every 4 degrees, with centres 8 outside the water at the sides. The water is
        // painted afterwards and hides their inner edges.
        for (var i = 0; i < 90; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 90);
            using var stone = Fade(0, y + sin * y - 16, 0, y + sin * y + 6, flags.At(Between(.75f, 1)), flags.At(Between(.1f, .4f)));
            Oval(canvas, x + cos * (x - 20), y + sin * (y - 12), Between(18, 36), Between(11, 17), stone);
        }
        string[] deep = snowy ? ["#EAF4FF", "#CFE3F8", "#B4D0F0"] : ["#BFEBFB", "#7FCDEF", "#4FA6DC"];
        using (var water = Fade(0, 12, width * .1f, height - 8, [.. deep.Select(SKColor.Parse)])) Oval(canvas, x, y, width - 56, height - 34, water);
        for (var i = 0; i < 26; i++)
        {
            var up = Between(-.75f, .75f);
            // Half the width of an ellipse at this height, so that ripples near the upper and
            // lower shore get less room. With x = 300 and up = .6 it is .8 * 240 = 192.
            var half = MathF.Sqrt(1 - up * up) * (x - 60);
            using var ripple = Line(SKColors.White.WithAlpha((byte)Between(50, 130)), 2.4f, .6f);
            // Reaches less far to the right than to the left, because the ripple still runs 20 to
            // 70 to the right from here.
            var at = x + Between(-.85f, .7f) * half;
            canvas.DrawLine(at, y + up * (y - 20), at + Between(20, 70), y + up * (y - 20), ripple);
        }
        if (snowy) return;
        foreach (var (at, up) in new[] { (.2f, .56f), (.27f, .7f), (.74f, .36f), (.8f, .52f) })
        {
            using (var leaf = Fade(0, height * up - 8, 0, height * up + 8, Plants.Leaf.At(.9f), Plants.Leaf.At(.4f))) Oval(canvas, width * at, height * up, 44, 15, leaf);
            // Two of the four leaves carry a blossom. Comparing floats exactly works here, since
            // both sides come from the same literals.
            if (at is .27f or .74f) new Plants(3).Blossom5(canvas, width * at + 4, height * up - 7, 10, SKColor.Parse("#FFB3CF"));
        }
    }

    /// <summary>An old street lamp of cast iron.</summary>
    public void Lamp(SKCanvas canvas, float width, float height)
    {
        const string iron = "#5F7099";
        // The head of the lamp has fixed heights from the top and its base is measured from the
        // foot, so a taller canvas only makes the post longer.
        var (x, foot) = (width / 2, height - 6);
        using (var shade = Ink(Violet.WithAlpha(80), 4)) Oval(canvas, x + 18, foot - 3, 84, 14, shade);
        Block(canvas, x - 8, 118, 16, foot - 128, iron, 5, 6);
        Block(canvas, x - 23, foot - 22, 46, 20, iron, 7, 6);
        Block(canvas, x - 16, foot - 64, 32, 46, iron, 9, 7);
        foreach (var y in new[] { foot - 72, 250, 134 }) Block(canvas, x - 14, y, 28, 11, iron, 5, 5);
        foreach (var side in new[] { -1, 1 })
        {
            // The left curl is lighter than the right one, as if lit from the left.
            using var curl = Line(Tones(iron).At(side < 0 ? .6f : .3f), 5);
            using var way = Way($"M{x} 176 q{side * 30} -6 {side * 30} -30 q{side * -4} -14 {side * -14} -4");
            canvas.DrawPath(way, curl);
        }
        Lantern(canvas, x, "#FFF3CC", "#FBDD98");
        // Covers the lower edge of the glass and the top of the post, just as the roof that
        // follows covers the glass's upper edge at 54.
        Block(canvas, x - 26, 114, 52, 10, iron, 5, 5);
        using (var roof = Way($"M{x - 46} 54 Q{x - 30} 24 {x} 20 Q{x + 30} 24 {x + 46} 54 Z")) Form(canvas, roof, iron, 7);
        Ball(canvas, x, 15, 8, iron);
        if (!snowy) return;
        using var cap = Way($"M{x - 44} 48 Q{x - 30} 12 {x} 8 Q{x + 30} 12 {x + 44} 48 Q{x + 20} 36 {x} 42 Q{x - 20} 36 {x - 44} 48 Z");
        Form(canvas, cap, "#F4F8FF", 6);
    }

    /// <summary>
    /// Lamp and LampLight both rely on these fixed heights, 54 to 116; whoever moves the glass has
    /// to move the halo's centre at 84 as well.
    /// </summary>
    static void Lantern(SKCanvas canvas, float x, string above, string below)
    {
        using var glass = Way($"M{x - 38} 54 H{x + 38} L{x + 24} 116 H{x - 24} Z");
        using (var light = Fade(0, 54, 0, 116, SKColor.Parse(above), SKColor.Parse(below))) canvas.DrawPath(glass, light);
        foreach (var at in new[] { -1, 0, 1 })
        {
            using var bar = Line(SKColor.Parse("#5F7099"), 3.5f);
            canvas.DrawLine(x + at * 38, 54, x + at * 24, 116, bar);
        }
    }

    /// <summary>
    /// Meant to lie over Lamp at the same width, since both centre the lantern on width / 2. The
    /// halo fades out just at the sides, and the glass is painted again on top of it in brighter
    /// colours.
    /// </summary>
    public void LampLight(SKCanvas canvas, float width, float height)
    {
        using (var halo = new SKPaint { Shader = SKShader.CreateRadialGradient(new(width / 2, 84), width / 2, [SKColor.Parse("#FFE79A").WithAlpha(210), SKColor.Parse("#FFD980").WithAlpha(0)], SKShaderTileMode.Clamp) }) canvas.DrawCircle(width / 2, 84, width / 2, halo);
        Lantern(canvas, width / 2, "#FFFBE0", "#FFE49A");
    }
}
