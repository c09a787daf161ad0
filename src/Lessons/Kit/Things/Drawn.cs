/*
 * Paints ready-made pictures under names, and offers the brushes that other drawing code uses for
 * its own. Shapes are given as SVG path text, which Fill and Line parse and pass on to Clay, while
 * Tube strokes it with Skia itself. Within, Without and what builds on them limit a painting
 * action through Clipped. Fade and CutRound work the other way round: they take away from what is
 * already on the canvas, so they have to be called after the drawing.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Pictures of things that no emoji shows: "river", "tunnel", "sand", "swing", "stripes", "spots", "fence", a "pirate hat", and parts of animals: "part of 🦓".</summary>
public static class Drawn
{
    // Scenes may name them before anything else here runs.
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("river", 512, canvas =>
        {
            // The ground has to come first, as water, ripples and trees are laid on it.
            Fill(canvas, Round, "#9BDB72", "#5DB05F");
            Fill(canvas, "M 232 20 H 318 Q 300 110 206 168 Q 130 224 236 280 Q 420 372 366 492 H 128 Q 196 402 96 318 Q -4 214 128 130 Q 226 76 232 20 Z", "#8AD4F8", "#3F9FE8");
            Line(canvas, "M 250 96 Q 236 120 206 138 M 96 232 Q 110 272 150 300 M 226 344 Q 268 384 262 438", "#E4F6FF", 11);
            // Each tree is a triangle around its point: 62 up, 40 down and 46 to each side. The
            // one at (400, 130) has its tip at 68 and its foot at 170.
            foreach (var (x, y) in new[] { (400f, 130f), (78, 420), (430, 320) }) Fill(canvas, FormattableString.Invariant($"M {x} {y - 62} L {x + 46} {y + 40} H {x - 46} Z"), "#3F9A5C", "#2F7D4C");
        });
        Sprite.Paint("sand", 512, canvas =>
        {
            Fill(canvas, "M 12 420 Q 90 396 150 290 Q 212 170 262 168 Q 316 170 372 296 Q 424 398 500 420 Q 470 468 256 468 Q 42 468 12 420 Z", "#FFE29A", "#E3AE55");
            // A grain is a circle of radius 9 made of two half arcs, because a single arc that
            // ends where it starts draws nothing.
            foreach (var (x, y) in new[] { (250f, 230f), (206, 296), (296, 300), (160, 366), (250, 372), (340, 366), (92, 424), (196, 432), (306, 430), (412, 424) }) Fill(canvas, FormattableString.Invariant($"M {x - 9} {y} A 9 9 0 0 1 {x + 9} {y} A 9 9 0 0 1 {x - 9} {y} Z"), "#D9A04A", "#C98E3C");
        });
        Sprite.Paint("tunnel", 512, canvas =>
        {
            Fill(canvas, "M 8 440 Q 20 84 256 70 Q 492 84 504 440 Z", "#9BDB72", "#4FA25C");
            Fill(canvas, "M 116 440 L 116 300 A 140 140 0 0 1 396 300 L 396 440 Z", "#E2CDB0", "#B99A78");
            // The dark opening lies within the stone arch and leaves 36 of it at each side, from
            // 116 to 152 and from 360 to 396.
            Fill(canvas, "M 152 440 L 152 304 A 104 104 0 0 1 360 304 L 360 440 Z", "#3A4160", "#141A2E");
            // The rails come out of it towards us.
            foreach (var (y, half) in new[] { (392f, 62f), (424, 84), (462, 112) }) Line(canvas, $"M {256 - half} {y} H {256 + half}", "#8A5A3C", 15);
            // The rails are painted after the sleepers, so they lie on top. They spread from 60
            // apart to 176, as the sleepers widen too.
            Line(canvas, "M 226 372 L 168 490 M 286 372 L 344 490", "#A9B4C4", 13);
        });
        Sprite.Paint("swing", 512, canvas =>
        {
            Line(canvas, "M 78 476 L 122 60 L 166 476 M 346 476 L 390 60 L 434 476", "#E0685A", 26);
            Line(canvas, "M 96 62 H 416", "#F2826F", 32);
            Line(canvas, "M 192 70 V 344 M 320 70 V 344", "#D9B98C", 12);
            Line(canvas, "M 176 352 H 336", "#8A5A3C", 34);
            // A thinner, lighter board 6 higher leaves the darker one showing below it, as the
            // front edge of the seat.
            Line(canvas, "M 176 346 H 336", "#B97B4B", 20);
        });
        Sprite.Paint("stripes", 512, canvas =>
        {
            using var coat = SKPath.ParseSvgPathData(Round);
            // The clip stays for the rest of this picture, so the stripes end at the rounded edge.
            canvas.ClipPath(coat, antialias: true);
            Fill(canvas, Round, "#FFFFFF", "#E9EDF4");
            // Six stripes start at -10, 94 and so on up to 510. They run from above the picture to
            // below it, so that their ends are out of sight.
            for (var x = -10; x < 560; x += 104) Line(canvas, $"M {x} -10 Q {x + 70} 130 {x + 6} 256 T {x + 20} 530", "#2E3445", 46);
        });
        Sprite.Paint("spots", 512, canvas =>
        {
            using var coat = SKPath.ParseSvgPathData(Round);
            canvas.ClipPath(coat, antialias: true);
            Fill(canvas, Round, "#FFD27A", "#F2AC44");
            // Each spot reaches its size to the left and right but only about .9 of it up and
            // down, so it isn't a perfect circle. The first goes from 70 to 170 across, and from
            // about 77 to 167 down.
            foreach (var (x, y, size) in new[] { (120f, 122f, 50f), (268, 96, 40), (404, 150, 52), (190, 250, 46), (340, 282, 54), (98, 366, 48), (236, 404, 52), (412, 414, 44) })
                Fill(canvas, FormattableString.Invariant($"M {x - size} {y} Q {x - size} {y - size} {x} {y - size * .9f} T {x + size} {y} Q {x + size * .9f} {y + size} {x} {y + size * .9f} T {x - size} {y} Z"), "#7A4A2C", "#5E3720");
        });
        Sprite.Paint("fence", 512, canvas =>
        {
            Line(canvas, "M 26 206 H 486 M 26 366 H 486", "#A9704A", 34);
            // Planks are 72 wide and stand 94 apart, so the rails painted before them show through
            // gaps of 22.
            foreach (var x in new[] { 68, 162, 256, 350, 444 }) Fill(canvas, $"M {x - 36} 460 V 126 L {x} 70 L {x + 36} 126 V 460 Z", "#E3B27F", "#C98E5C");
        });
        Sprite.Paint("pirate hat", 512, canvas =>
        {
            Fill(canvas, "M 20 330 Q 60 300 96 240 Q 140 110 256 104 Q 372 110 416 240 Q 452 300 492 330 Q 500 392 430 396 Q 340 350 256 350 Q 172 350 82 396 Q 12 392 20 330 Z", "#3F4A6B", "#232B42");
            Line(canvas, "M 44 350 Q 150 300 256 300 Q 362 300 468 350", "#FFD23F", 16);
            Line(canvas, "M 212 208 Q 212 166 256 166 Q 300 166 300 208 Q 300 232 280 238 V 256 H 232 V 238 Q 212 232 212 208 Z", "#FFFFFF", 10);
            // The same outline again, now filled: the white line before it makes the skull a
            // little larger than its outline.
            Fill(canvas, "M 212 208 Q 212 166 256 166 Q 300 166 300 208 Q 300 232 280 238 V 256 H 232 V 238 Q 212 232 212 208 Z", "#FFFFFF", "#E9EDF4");
            Line(canvas, "M 238 210 l .1 0 M 274 210 l .1 0", "#232B42", 20);
        });
        foreach (var (animal, x, y, wide) in parts)
            Sprite.Paint($"part of {animal}", 512, canvas =>
            {
                // A circle of radius 248 around the middle, in two halves. It leaves 8 free at
                // each edge.
                using var hole = SKPath.ParseSvgPathData("M 8 256 A 248 248 0 0 1 504 256 A 248 248 0 0 1 8 256 Z");
                canvas.ClipPath(hole, antialias: true);
                // A white horn is seen before it.
                Fill(canvas, Round, "#8FD0FF", "#5DB5F2");
                // Enlarges the animal until the wanted width fills 512, and moves the wanted point
                // to the middle. For 🦓 the whole becomes about 1969 wide and starts at -965, and
                // .62 of 1969 less 965 is 256 again. Where the wanted part reaches past the
                // picture, as with 🐘, whose left is 16, the blue ground shows.
                var (whole, left, top) = (512 / wide, 512 * (.5f - x / wide), 512 * (.5f - y / wide));
                ((Sprite)animal).Paint(canvas, new(left, top, left + whole, top + whole));
            });
    }

    // Where the interesting part of an animal's picture is, and how wide, as fractions of it.
    static readonly (string Animal, float X, float Y, float Wide)[] parts =
    [
        ("🦓", .62f, .6f, .26f), ("🐅", .66f, .53f, .22f), ("🐆", .64f, .53f, .26f), ("🦒", .42f, .58f, .26f), ("🦏", .19f, .27f, .28f), ("🐢", .64f, .62f, .34f), ("🐌", .7f, .48f, .42f), ("🐘", .15f, .7f, .32f), ("🐄", .68f, .56f, .3f), ("🐐", .46f, .17f, .4f),
    ];

    /// <summary>
    /// A square from 20 to 492 with rounded corners. It is the ground of several pictures and also
    /// the clip of the stripes and spots, so a change moves them together.
    /// </summary>
    const string Round = "M 90 20 H 422 Q 492 20 492 90 V 422 Q 492 492 422 492 H 90 Q 20 492 20 422 V 90 Q 20 20 90 20 Z";

    /// <summary>
    /// The outline is in the canvas's present coordinates. Whoever puts fractions into the text
    /// must format them with Invariant, because a decimal comma would be read as a break between
    /// two numbers.
    /// </summary>
    public static void Fill(SKCanvas canvas, string outline, Color top, Color bottom)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        Clay.Fill(canvas, path, top, bottom);
    }

    /// <summary>Another picture, from its upper left corner on.</summary>
    public static void Put(SKCanvas canvas, Sprite what, float x, float y, float size) => what.Paint(canvas, SKRect.Create(x, y, size, size));

    /// <summary>The same around its middle.</summary>
    public static void PutAround(SKCanvas canvas, Sprite what, float x, float y, float size) => Put(canvas, what, x - size / 2, y - size / 2, size);

    /// <summary>
    /// Follows the same rules for its text as Fill, but the way is stroked, so half the width lies
    /// on each side of it.
    /// </summary>
    public static void Line(SKCanvas canvas, string way, Color color, float width)
    {
        using var path = SKPath.ParseSvgPathData(way);
        Clay.Line(canvas, path, color, width);
    }

    /// <summary>An arm, a tail or a pipe along this way: round, as if one could take it into one's hand, with light from the upper left.</summary>
    public static void Tube(SKCanvas canvas, string way, Color color, float thickness, float dark = .3f, float light = .25f)
    {
        using var path = SKPath.ParseSvgPathData(way);
        // Three strokes on one way, from wide and dark to narrow and light, make it look round.
        // With a thickness of 100 they are 100, 80 and 34 wide. The order matters, since each
        // later one lies on the one before.
        foreach (var (share, shade) in new[] { (1, color.Darker(dark)), (.8f, color), (.34f, color.Lighter(light)) })
        {
            // Only the two inner strokes are blurred, so their shades run into each other while
            // the outer edge of the tube stays sharp.
            using var pen = new SKPaint
            {
                IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = thickness * share, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round, Color = shade,
                MaskFilter = share < 1 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, thickness * .1f) : null,
            };
            // Saved and restored for each stroke, otherwise the shifts would add up.
            canvas.Save();
            // The narrower the stroke, the further it moves up and left, towards the light: with a
            // thickness of 100 by 0, 4 and 13.2.
            canvas.Translate((share - 1) * thickness * .2f, (share - 1) * thickness * .2f);
            canvas.DrawPath(path, pen);
            canvas.Restore();
        }
    }

    /// <summary>A circle as an outline, or as a piece of one.</summary>
    public static string Circle(float x, float y, float radius) => FormattableString.Invariant($"M {x - radius} {y} a {radius} {radius} 0 1 0 {2 * radius} 0 a {radius} {radius} 0 1 0 {-2 * radius} 0 Z ");

    /// <summary>Paints only what lies within this outline.</summary>
    public static void Within(SKCanvas canvas, string outline, Action paint) => Clipped(canvas, outline, SKClipOperation.Intersect, paint);

    /// <summary>Paints something that has such a hole.</summary>
    public static void Without(SKCanvas canvas, string hole, Action paint) => Clipped(canvas, hole, SKClipOperation.Difference, paint);

    /// <summary>
    /// Intersect keeps the inside of the outline and Difference the outside. The action runs at
    /// once, between Save and Restore, so it must restore whatever it saves itself, or the clip
    /// would outlast this call.
    /// </summary>
    static void Clipped(SKCanvas canvas, string outline, SKClipOperation side, Action paint)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        // A clip can only be narrowed, so the way back to the former one is to restore it.
        canvas.Save();
        canvas.ClipPath(path, side, antialias: true);
        paint();
        canvas.Restore();
    }

    /// <summary>A piece of a picture.</summary>
    public static void Part(SKCanvas canvas, Sprite whole, string outline, float size = 512) => Within(canvas, outline, () => Put(canvas, whole, 0, 0, size));

    /// <summary>A picture that lacks a piece.</summary>
    public static void Torn(SKCanvas canvas, Sprite whole, string hole) => Without(canvas, hole, () => Put(canvas, whole, 0, 0, 512));

    /// <summary>A picture into which somebody has bitten: the middle of each bite, and how far it reaches.</summary>
    public static void Bitten(SKCanvas canvas, Sprite whole, params IEnumerable<(float X, float Y, float Far)> bites) => Torn(canvas, whole, string.Concat(bites.Select(b => Circle(b.X, b.Y, b.Far))));

    /// <summary>Below that, what was drawn ends softly.</summary>
    public static void Fade(SKCanvas canvas, float from, float to)
    {
        // DstIn keeps of the canvas only as much as the gradient is opaque: everything above from,
        // nothing below to. From 400 to 500, half is left at 450. Only the opacity of the two
        // colours counts.
        using var foot = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(0, from), new(0, to), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp) };
        // This reaches the whole clip and not just the last thing drawn, so a picture that should
        // keep its foot needs a layer of its own.
        canvas.DrawPaint(foot);
    }

    /// <summary>Takes away what was drawn outside an oval. To paint within it would take longer.</summary>
    public static void CutRound(SKCanvas canvas, SKRect box)
    {
        // The inverse filling turns the oval inside out: drawing the path covers what lies around
        // it.
        using var round = new SKPathBuilder { FillType = SKPathFillType.InverseWinding };
        round.AddOval(box);
        using var outside = round.Detach();
        // DstOut erases where the paint is opaque, and a new paint is opaque black. Smoothing
        // makes the rim soft.
        using var clear = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
        canvas.DrawPath(outside, clear);
    }
}
