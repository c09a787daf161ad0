/*
 * Paints the surface of a sign, tag, card or piece of scenery onto a Skia canvas, in strokes laid
 * from back to front. Paint bundles canvas, box, middle colour, radius and number into a Piece and
 * hands it to the method for the material, while Timber, Clay and Earth end in Clay.Fill with both
 * colours. The three wooden signs build on Plank, and their trimmings are drawn inside At, which
 * shifts and turns the canvas around them. Nothing is kept here between calls: even the random
 * grain is seeded from the number and the width. Later strokes cover earlier ones and Restore
 * lifts each clip, so the order of steps is part of the result.
 */
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>What signs, tags and cards are made of.</summary>
public enum Material
{
    /// <summary>A light plank with a leaf, a snail or a flower.</summary>
    Wood,
    /// <summary>Washed up on a beach, with shells.</summary>
    Driftwood,
    /// <summary>A plank under a cap of snow.</summary>
    Snowy,
    /// <summary>Stitched paper on a string.</summary>
    Tag,
    /// <summary>A flag on a rope.</summary>
    Cloth,
    /// <summary>A tablet that glows.</summary>
    Glass,
    /// <summary>Thick paper with a coloured rim, for pictures.</summary>
    Card,
    /// <summary>The back of such a card, full of little stars.</summary>
    Back,
    /// <summary>An empty place, sunk in and stitched around.</summary>
    Hollow,
    /// <summary>Boards and posts of furniture, in whatever brown they are.</summary>
    Timber,
    /// <summary>What scenery is made of: brown is wood with its grain, dark lies deeper, and all else is clay with light on its rim.</summary>
    Clay,
    /// <summary>The same, but brown is earth, cloth or bread.</summary>
    Earth,
}

/// <summary>Paints surfaces that look as if they could be touched. All of them are light, so that dark letters stand out.</summary>
static class Materials
{
    /// <summary>How far leaves, snow and shadows reach beyond the box.</summary>
    public const float Margin = 34;

    /// <summary>
    /// Shade colours the shadows here, except the one under the snow, and is faded before use. Bark
    /// is the side of Wood and Snowy planks, and their grain and knot take it too.
    /// </summary>
    static readonly Color shade = "#3B2A5E", bark = "#8A5A34";
    /// <summary>
    /// Picked by the remainder of Kind, so a new order recolours what is painted already. Driftwood
    /// asks for index 4 outright, so there must be at least five.
    /// </summary>
    static readonly Color[] gay = ["#F2788A", "#4FA8F0", "#F5B833", "#5FC076", "#A183E0"];

    /// <param name="top">Dyes it, together with the colour at its foot; white leaves it as it is.</param>
    /// <param name="kind">Neighbours with other numbers have other trimmings. Planks below 0 have none.</param>
    public static void Paint(SKCanvas canvas, SKRect box, Material material, Color top, Color foot, float radius, int kind)
    {
        // The dye is halfway between the two colours, since a Piece carries only one. The top and
        // foot themselves reach only the three materials that go to Clay.Fill.
        var piece = new Piece(canvas, box, top.Mix(foot, .5f), radius, kind);
        switch (material)
        {
            case Material.Wood: Wood(piece, "#FFEFD0", "#F3D09A"); break;
            case Material.Driftwood: Driftwood(piece); break;
            case Material.Snowy: Snowy(piece); break;
            case Material.Tag: Tag(piece); break;
            case Material.Cloth: Cloth(piece); break;
            case Material.Glass: Glass(piece); break;
            case Material.Card: Card(piece); break;
            case Material.Back: Back(piece); break;
            case Material.Hollow: Hollow(piece); break;
            case Material.Timber:
                // The shadow comes first, because the filled form has to cover its middle. Of the
                // three materials filled by Clay, only this one gets a shadow here.
                using (var form = Clay.Rounded(box, radius))
                {
                    piece.Soft(form, shade, .26f, 3, 5, 4);
                    Clay.Fill(canvas, form, top, foot, isWood: true);
                }
                break;
            case Material.Clay or Material.Earth:
                // Timber passes true for isWood, Earth false and Clay null, and that is all that
                // tells Clay and Earth apart here.
                using (var form = Clay.Rounded(box, radius)) Clay.Fill(canvas, form, top, foot, radius > 0, isWood: material == Material.Earth ? false : null);
                break;
        }
    }

    /// <summary>
    /// The trimming follows Kind in a round of five: 7 gives 2 and so a flower. A remainder keeps
    /// its sign in C#, so -1 stays -1, matches no case and leaves the plank bare.
    /// </summary>
    static void Wood(Piece piece, Color top, Color foot)
    {
        Plank(piece, top, foot, bark);
        switch (piece.Kind % 5)
        {
            case 0: Leaves(piece, piece.Box.Left + 15, piece.Box.Top + 7); break;
            case 1: Snail(piece, piece.Box.Right - 44, piece.Box.Top + 3); break;
            case 2: Flower(piece, piece.Box.Left + 14, piece.Box.Bottom - 11, "#FFFFFF"); break;
            case 3: Ladybird(piece, piece.Box.Right - 22, piece.Box.Top + 4); break;
            // Turned by 160 degrees the leaves hang down from the lower corner, nearly upside
            // down, instead of growing up from their stem.
            case 4: Leaves(piece, piece.Box.Right - 16, piece.Box.Bottom - 6, 160); break;
        }
    }

    static void Driftwood(Piece piece)
    {
        Plank(piece, "#FBF1DF", "#E6D0AE", "#94795C");
        // For odd numbers the two places are swapped, so "left" is then near the right edge. The
        // shell is always at the first and the starfish at the second, and so they lie in opposite
        // corners.
        var (left, right) = piece.Kind % 2 == 0 ? (piece.Box.Left + 16, piece.Box.Right - 16) : (piece.Box.Right - 16, piece.Box.Left + 16);
        // The remainder times 4 gives index 0 for even numbers and 4 for odd ones, the first and
        // the last colour.
        Shell(piece, left, piece.Box.Top + 9, gay[piece.Kind % 2 * 4].Lighter(.35f));
        // Numbers 1, 4, 7 and so on have a shell alone.
        if (piece.Kind % 3 != 1) Starfish(piece, right, piece.Box.Bottom - 8);
    }

    static void Snowy(Piece piece)
    {
        Plank(piece, "#FFF0D6", "#EFCDA0", bark);
        var (box, canvas) = (piece.Box, piece.Canvas);
        // It lies thick at the ends and leaves the middle to the letters.
        using var snow = SKPath.ParseSvgPathData(FormattableString.Invariant($"""
            M {box.Left - 6} {box.Top + 16} C {box.Left - 10} {box.Top - 10} {box.Left + 22} {box.Top - 15} {box.Left + box.Width * .3f} {box.Top - 11}
            S {box.Left + box.Width * .62f} {box.Top - 8} {box.Left + box.Width * .72f} {box.Top - 12} S {box.Right + 9} {box.Top - 12} {box.Right + 6} {box.Top + 13}
            C {box.Right + 4} {box.Top + 27} {box.Right - 11} {box.Top + 27} {box.Right - 14} {box.Top + 14} C {box.Right - 18} {box.Top + 5} {box.Right - 30} {box.Top + 5} {box.Right - 36} {box.Top + 8}
            S {box.Left + box.Width * .6f} {box.Top + 6} {box.Left + box.Width * .5f} {box.Top + 7} S {box.Left + 50} {box.Top + 4} {box.Left + 40} {box.Top + 12}
            C {box.Left + 35} {box.Top + 22} {box.Left + 23} {box.Top + 19} {box.Left + 20} {box.Top + 14} C {box.Left + 14} {box.Top + 30} {box.Left - 4} {box.Top + 32} {box.Left - 6} {box.Top + 16} Z
            """));
        using var paint = new SKPaint { IsAntialias = true };
        // The shadow is bluer than shade and has to lie beneath the snow, so it is painted before
        // it.
        piece.Soft(snow, "#6C6FB0", .35f, 2, 4);
        paint.Shader = piece.Down(box.Top - 12, box.Top + 26, "#FFFFFF", "#D5DFFA");
        canvas.DrawPath(snow, paint);
        // A shader takes the place of the paint's colour, so without this the icicles would get
        // the snow's gradient.
        paint.Shader = null;
        // Each pair is a place, as a share of the width, and a length in canvas units. In a box
        // 200 wide the first hangs 32 from the left edge and reaches 15 below the box. The wide
        // gap between .22 and .81 keeps the middle free.
        foreach (var (at, length) in new[] { (.16f, 15f), (.22f, 9), (.81f, 12), (.88f, 18) })
        {
            var x = box.Left + box.Width * at;
            using var icicle = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {x - 4} {box.Bottom - 2} Q {x - 1} {box.Bottom + length * .6f} {x} {box.Bottom + length} Q {x + 1} {box.Bottom + length * .6f} {x + 4} {box.Bottom - 2} Z"));
            paint.Color = (Color)"#E3F2FFE6";
            canvas.DrawPath(icicle, paint);
        }
    }

    static void Tag(Piece piece)
    {
        // Kind must be 0 or more here, as in Cloth and Card, because a negative remainder is no
        // index into the colours.
        var (box, canvas, color) = (piece.Box, piece.Canvas, gay[piece.Kind % gay.Length]);
        using var sheet = piece.Rounded(piece.Radius * .7f);
        piece.Slab(sheet, "#FFFEFA", "#FDF1DB", "#D8C4A2", 5);
        // Round caps add half the pen's width at both ends of a dash: 9 drawn and 8 clear become
        // 12.2 and 4.8. Keep this in mind when changing the width.
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3.2f, StrokeCap = SKStrokeCap.Round, Color = color, PathEffect = SKPathEffect.CreateDash([9, 8], 0) };
        using var stitches = piece.Rounded(piece.Radius * .7f - 4, 7.5f);
        canvas.DrawPath(stitches, pen);
        // The string is drawn with the same pen and would otherwise be stitched as well.
        pen.PathEffect = null;
        // The string comes through an eyelet and is tied to a bow.
        var (x, y) = (box.Left + 19, box.Top + 17);
        pen.StrokeWidth = 4;
        pen.Color = color.Darker(.12f);
        // It begins in the middle of the eyelet. Its highest control point is 42 above that, thus
        // 25 above the box, and a curve can't leave the hull of its control points, so the bow
        // stays within Margin.
        using var bow = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {x} {y} C {x - 4} {y - 14} {x - 2} {y - 20} {x + 2} {y - 23} C {x - 26} {y - 40} {x - 30} {y - 14} {x + 2} {y - 23} C {x + 26} {y - 42} {x + 34} {y - 16} {x + 2} {y - 23}"));
        canvas.DrawPath(bow, pen);
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        // Drawn after the string, to cover its loose end. The dark hole on top leaves a ring 3.9
        // wide.
        canvas.DrawCircle(x, y, 7.5f, paint);
        paint.Color = shade.Fade(.55f);
        canvas.DrawCircle(x, y, 3.6f, paint);
    }

    static void Cloth(Piece piece)
    {
        var (box, canvas, color) = (piece.Box, piece.Canvas, gay[piece.Kind % gay.Length]);
        // How far the edges sag and swing. It grows with the height, 5 for a height of 100, and
        // stays at 7 from 140 on, so that tall flags don't billow too much.
        var wave = Math.Min(7, box.Height * .05f);
        using var cloth = SKPath.ParseSvgPathData(FormattableString.Invariant($"""
            M {box.Left + 3} {box.Top + 4} C {box.Left + box.Width * .3f} {box.Top + 4 + wave} {box.Left + box.Width * .7f} {box.Top + 4 + wave} {box.Right - 3} {box.Top + 4}
            Q {box.Right - 6} {box.MidY} {box.Right - 1} {box.Bottom - 2}
            C {box.Left + box.Width * .75f} {box.Bottom - 2 * wave} {box.Left + box.Width * .7f} {box.Bottom + wave * .4f} {box.MidX} {box.Bottom - wave * .5f} S {box.Left + box.Width * .25f} {box.Bottom + wave * .4f} {box.Left + 1} {box.Bottom - 2}
            Q {box.Left + 6} {box.MidY} {box.Left + 3} {box.Top + 4} Z
            """));
        piece.Slab(cloth, "#FFFFFF", "#EAF1FB", "#A9B6D6", 3);
        canvas.Save();
        // Bands and folds are plain rectangles over the full height, and only this clip gives them
        // the wavy outline of the cloth.
        canvas.ClipPath(cloth, antialias: true);
        using var paint = new SKPaint { IsAntialias = true };
        // A flag 100 wide has bands of 6, and from 250 on they stay at 15.
        var band = Math.Min(15, box.Width * .06f);
        foreach (var x in new[] { box.Left, box.Right - band })
        {
            paint.Color = color;
            canvas.DrawRect(x, box.Top, band, box.Height, paint);
        }
        // Folds fall from the rope.
        var folds = (int)(box.Width / 70) + 1;
        for (var i = 1; i < folds; i++)
        {
            var x = box.Left + box.Width * i / folds;
            // Clear at both ends, so the strip of 52 has no visible edges. Every other fold is a
            // little stronger.
            paint.Shader = SKShader.CreateLinearGradient(new(x - 26, 0), new(x + 26, 0), [SKColors.Transparent, shade.Fade(i % 2 == 0 ? .06f : .04f), SKColors.Transparent], SKShaderTileMode.Clamp);
            canvas.DrawRect(x - 26, box.Top, 52, box.Height, paint);
        }
        // The clip has to go before the rope is drawn, since the rope sticks out 12 on either
        // side.
        canvas.Restore();
        // It sags with the cloth to hide its upper edge. With a wave of 7 the middle of the rope
        // is 6.5 below the top of the box and the edge of the cloth 9.25, while half the rope's
        // width reaches down to 10.5.
        using var rope = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {box.Left - 12} {box.Top + 1} Q {box.MidX} {box.Top + 5 + wave} {box.Right + 12} {box.Top + 1}"));
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 8, StrokeCap = SKStrokeCap.Round, Color = (Color)"#C79A5E" };
        canvas.DrawPath(rope, pen);
        (pen.StrokeWidth, pen.Color, pen.PathEffect) = (4, (Color)"#F0CF98", SKPathEffect.CreateDash([4, 8], 0));
        // The same line once more, thinner and in short pale dashes, so that the rope looks
        // twisted.
        canvas.DrawPath(rope, pen);
    }

    static void Glass(Piece piece)
    {
        var (box, canvas) = (piece.Box, piece.Canvas);
        using var outer = piece.Rounded(piece.Radius);
        using var glow = new SKPaint { IsAntialias = true, Color = (Color)"#6FE9FFB0", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10) };
        // The glow lies under the tablet, so only what spills over the edge is seen. It stands in
        // for the shadow, which Slab is told to leave out.
        canvas.DrawPath(outer, glow);
        piece.Slab(outer, "#6878D8", "#3F4AA6", "#2B2F78", 5, hasShadow: false);
        // Inset and radius shrink by the same 7, so the frame keeps an even width around the
        // corners, as long as Rounded doesn't have to limit the radius.
        using var inner = piece.Rounded(piece.Radius - 7, 7);
        // Only the frame, painted by Slab, takes the dye. Pane, gleam, edge and dot keep their own
        // colours.
        using var paint = new SKPaint { IsAntialias = true, Shader = piece.Down(box.Top, box.Bottom, "#FAFFFF", "#C4F0FF") };
        canvas.DrawPath(inner, paint);
        canvas.Save();
        canvas.ClipPath(inner, antialias: true);
        paint.Shader = null;
        paint.Color = Color.White.Fade(.55f);
        // Two stripes, measured by the height so that their slant is the same in wide and narrow
        // boxes. Each moves left by .6 of the height on its way down, which keeps them parallel.
        // The first runs beyond the left edge, where the clip cuts it.
        using var gleam = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {box.Left} {box.Top} H {box.Left + box.Height * .55f} L {box.Left - box.Height * .05f} {box.Bottom} H {box.Left} Z M {box.Left + box.Height * .68f} {box.Top} H {box.Left + box.Height * .8f} L {box.Left + box.Height * .2f} {box.Bottom} H {box.Left + box.Height * .08f} Z"));
        canvas.DrawPath(gleam, paint);
        canvas.Restore();
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3.5f, Color = (Color)"#5FE3FF" };
        // Drawn after Restore, or the clip would take away the outer half of this line.
        canvas.DrawPath(inner, pen);
        paint.Color = gay[(piece.Kind + 2) % gay.Length].Lighter(.2f);
        canvas.DrawCircle(box.Right - 20, box.Top + 20, 4.5f, paint);
    }

    static void Card(Piece piece)
    {
        var (box, canvas, color) = (piece.Box, piece.Canvas, gay[piece.Kind % gay.Length].Lighter(.25f));
        using var sheet = piece.Rounded(piece.Radius * .75f);
        piece.Slab(sheet, "#FFFEFB", "#FFF6E6", "#D9C6A6", 6);
        var side = Math.Min(box.Width, box.Height);
        var band = Math.Clamp(side * .045f, 6, 14);
        var edge = Math.Clamp(side * .025f, 4, 8);
        // A pen paints half its width to either side, so the line is set in by the edge plus half
        // the band. With a shorter side of 200 the edge is 5 and the band 9: the line lies 9.5
        // inside, and the rim covers 5 to 14.
        using var rim = piece.Rounded(piece.Radius * .75f - edge - band / 2, edge + band / 2);
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = band, Color = piece.Dyed(color) };
        canvas.DrawPath(rim, pen);
        (pen.StrokeWidth, pen.StrokeCap, pen.Color) = (band * .42f, SKStrokeCap.Round, Color.White.Fade(.85f));
        // Even numbers get dots, because a dash of .1 with round caps is as good as a circle. Odd
        // numbers get short dashes. Both grow with the band.
        pen.PathEffect = piece.Kind % 2 == 0 ? SKPathEffect.CreateDash([.1f, band * 1.5f], 0) : SKPathEffect.CreateDash([band * .8f, band * 1.3f], 0);
        canvas.DrawPath(rim, pen);
    }

    static void Back(Piece piece)
    {
        // Here the colour is that of the field itself and not a dye. The sheet is therefore
        // painted through a copy of the piece with white, which leaves the paper's own colours as
        // they are.
        var (box, canvas, color) = (piece.Box, piece.Canvas, piece.Color);
        using var sheet = piece.Rounded(piece.Radius * .75f);
        (piece with { Color = Color.White }).Slab(sheet, "#FFFEFB", "#FFF6E6", "#D9C6A6", 6);
        using var inner = piece.Rounded(piece.Radius * .75f - 9, 9);
        using var paint = new SKPaint { IsAntialias = true, Shader = piece.Down(box.Top, box.Bottom, color.Lighter(.22f), color.Darker(.12f)) };
        canvas.DrawPath(inner, paint);
        canvas.Save();
        canvas.ClipPath(inner, antialias: true);
        // Drawn around 0, 0, so that At can set its middle where it likes.
        using var star = SKPath.ParseSvgPathData("M 0 -9 Q 1.5 -1.5 9 0 Q 1.5 1.5 0 9 Q -1.5 1.5 -9 0 Q -1.5 -1.5 0 -9 Z");
        using var light = new SKPaint { IsAntialias = true, Color = Color.White.Fade(.28f) };
        const float step = 34;
        // Rows are 34 apart and odd ones start 17 further right, so the stars stand in a staggered
        // pattern. A height of 100 gives three rows, at 9, 43 and 77. Stars may cross the edge of
        // the field, where the clip cuts them.
        for (var row = 0; row * step < box.Height; row++)
            for (var x = box.Left + row % 2 * step / 2; x < box.Right; x += step)
                piece.At(x, box.Top + 9 + row * step, 0, () => canvas.DrawPath(star, light));
        canvas.Restore();
    }

    static void Hollow(Piece piece)
    {
        var canvas = piece.Canvas;
        // Where a card lies for a while its place is only hinted at.
        var strength = piece.Color.A > 128 ? 1 : .5f;
        using var place = piece.Rounded(piece.Radius);
        using var paint = new SKPaint { IsAntialias = true, Color = piece.Color };
        canvas.DrawPath(place, paint);
        canvas.Save();
        canvas.ClipPath(place, antialias: true);
        // Its upper rim throws a shadow into it, and its lower one catches the light.
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 12, Color = shade.Fade(.3f * strength), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
        // The clip was set before this shift and stays where it is, while the blurred line moves
        // right and down. More of it falls inside along the upper and left rims, and less along
        // the others.
        canvas.Translate(1, 3);
        canvas.DrawPath(place, pen);
        canvas.Restore();
        using var stitches = piece.Rounded(piece.Radius - 8, 10);
        using var thread = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, StrokeCap = SKStrokeCap.Round, Color = strength == 1 ? Color.SoftInk.Fade(.55f) : Color.White.Fade(.45f), PathEffect = SKPathEffect.CreateDash([12, 12], 0) };
        canvas.DrawPath(stitches, thread);
    }

    // Wood.

    static void Plank(Piece piece, Color top, Color foot, Color side)
    {
        var (box, canvas) = (piece.Box, piece.Canvas);
        // Low planks get smaller corners, at most 30% of their height, so that the sides keep a
        // straight part for Cut to bend.
        using var plank = Cut(box, Math.Min(piece.Radius, box.Height * .3f), piece.Kind);
        piece.Slab(plank, top, foot, side, Math.Clamp(box.Height * .06f, 5, 10));
        canvas.Save();
        canvas.ClipPath(plank, antialias: true);
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
        // Seeded, so that the same plank has the same grain whenever it is painted again. The
        // values are drawn in a fixed order: one more call of Some changes each stroke after it.
        var chance = new Random(piece.Kind * 31 + (int)box.Width);
        float Some(float from, float to) => from + chance.NextSingle() * (to - from);
        // The gap changes from stroke to stroke, 9 to 17. A plank 100 high gets from six to eleven
        // of them.
        for (var y = box.Top + 6; y < box.Bottom; y += Some(9, 17))
        {
            // A stroke may begin up to a fifth of the width left of the plank and may end beyond
            // its right edge, and the clip cuts both. Its strength goes from .35 at half the
            // height to 1 at the upper and lower edges.
            var (x, length) = (box.Left + Some(-.2f, .35f) * box.Width, Some(.4f, .95f) * box.Width);
            // The middle belongs to the letters.
            var faint = .35f + Math.Abs(y - box.MidY) / box.Height * 1.3f;
            (pen.StrokeWidth, pen.Color) = (Some(1.4f, 3), side.Fade(Some(.1f, .22f) * faint));
            using var grain = SKPath.ParseSvgPathData(FormattableString.Invariant($"M {x} {y} C {x + length * .3f} {y + Some(-6, 6)} {x + length * .6f} {y + Some(-6, 6)} {x + length} {y + Some(-3, 3)}"));
            canvas.DrawPath(grain, pen);
        }
        // A knot near a corner, where no letter is.
        var (knotX, knotY) = (piece.Kind % 2 == 0 ? box.Right - 26 : box.Left + 28, piece.Kind % 3 == 0 ? box.Bottom - 20 : box.Top + 20);
        // Three rings, of size 3, 7 and 11, each fainter than the one inside it: .264, .216 and
        // .168.
        for (var size = 3f; size < 15; size += 4)
        {
            (pen.StrokeWidth, pen.Color) = (2, side.Fade(.3f - size * .012f));
            canvas.DrawOval(knotX, knotY, size * 1.5f, size * .8f, pen);
        }
        canvas.Restore();
    }

    // No two planks are sawn quite alike.
    static SKPath Cut(SKRect box, float r, int kind)
    {
        // From 0 on, a is 1 or 3 and b is 1, 2 or 3, which gives six outlines before they repeat.
        // Number 0 has a = 1 and b = 2, number 1 has 3 and 3. They bend the edges by a few units
        // only.
        var (a, b) = (kind % 2 * 2 + 1, (kind + 1) % 3 + 1);
        return SKPath.ParseSvgPathData(FormattableString.Invariant($"""
            M {box.Left + r} {box.Top + a * .5f} C {box.Left + box.Width * .3f} {box.Top - b} {box.Left + box.Width * .6f} {box.Top + a} {box.Right - r} {box.Top}
            Q {box.Right} {box.Top} {box.Right} {box.Top + r} Q {box.Right - b} {box.MidY} {box.Right} {box.Bottom - r}
            Q {box.Right} {box.Bottom} {box.Right - r} {box.Bottom} C {box.Left + box.Width * .7f} {box.Bottom - a} {box.Left + box.Width * .4f} {box.Bottom + b * .6f} {box.Left + r} {box.Bottom}
            Q {box.Left} {box.Bottom} {box.Left} {box.Bottom - r} Q {box.Left + a} {box.MidY} {box.Left} {box.Top + r} Q {box.Left} {box.Top} {box.Left + r} {box.Top + a * .5f} Z
            """))!;
    }

    // What lies on it.

    static void Leaves(Piece piece, float x, float y, float turned = 0)
    {
        piece.At(x, y, turned, () =>
        {
            piece.Draw("M 0 0 C -6 -20 -28 -24 -32 -14 C -30 2 -14 8 0 0 Z", "#8EDB6E", "#4FA556");
            piece.Draw("M 0 0 C 4 -20 24 -26 32 -18 C 28 -4 14 4 0 0 Z", "#A6E57F", "#5BB35A");
            piece.Line("M -4 -3 Q -16 -8 -25 -12 M 4 -4 Q 16 -12 25 -16", "#FFFFFF80", 2);
        });
    }

    /// <summary>
    /// The shell is drawn after body and feelers, as it sits on them. The body ends 26 right of x,
    /// so from Wood's place, 44 inside the right edge, it stays within the box.
    /// </summary>
    static void Snail(Piece piece, float x, float y) => piece.At(x, y, 0, () =>
    {
        piece.Draw("M -26 2 C -30 -10 -20 -14 -14 -6 C 0 -6 18 -4 26 2 Z", "#FFD9A0", "#E7AE6C");
        piece.Line("M -23 -9 L -28 -19 M -19 -10 L -18 -20", "#E7AE6C", 3);
        piece.Draw("M -10 -2 C -14 -26 20 -30 18 -6 C 17 0 -6 2 -10 -2 Z", "#F59AA6", "#C9607F");
        piece.Line("M 12 -7 C 14 -20 -5 -20 -4 -9 C -3 -3 7 -4 6 -10", "#FFE3E6", 2.6f);
    });

    static void Ladybird(Piece piece, float x, float y) => piece.At(x, y, 24, () =>
    {
        // The head comes first, so that the red back covers its seam.
        piece.Draw("M -15 -1 A 5.5 5.5 0 1 1 -8 -9 Z", "#4A4468", "#2E2950");
        piece.Draw("M -11 0 C -11 -18 13 -18 13 0 Z", "#FF7A78", "#D93F52");
        // Each spot is one long arc that ends .1 beside its start. An arc between two equal points
        // would be left out altogether, so the small gap is needed, and Z closes it. The same
        // trick draws the heart of the flower.
        piece.Draw("M -4 -5 a 2.4 2.4 0 1 0 .1 0 Z M 6 -5 a 2.4 2.4 0 1 0 .1 0 Z M 1 -11 a 2 2 0 1 0 .1 0 Z", "#2E2950", "#2E2950");
    });

    static void Flower(Piece piece, float x, float y, Color petals) => piece.At(x, y, 0, () =>
    {
        piece.Draw("M 0 0 C 8 -4 20 0 24 8 C 12 12 4 8 0 0 Z", "#8EDB6E", "#4FA556");
        // Each petal is turned from the flower's own position and not from the petal before,
        // because At restores the canvas each time. Five times 72 degrees make the full circle.
        for (var i = 0; i < 5; i++) piece.At(0, 0, i * 72, () => piece.Draw("M 0 0 C -8 -6 -7 -15 0 -15 C 7 -15 8 -6 0 0 Z", petals, "#DCD3F5"));
        // Painted last, to cover the point where the petals meet.
        piece.Draw("M 0 -4.5 a 4.5 4.5 0 1 0 .1 0 Z", "#FFD95A", "#F0A92E");
    });

    static void Shell(Piece piece, float x, float y, Color color) => piece.At(x, y, -18, () =>
    {
        // Light is made from the given colour, which Driftwood has already made paler once.
        piece.Draw("M 0 14 C -8 14 -22 0 -18 -8 C -15 -14 -10 -12 -9 -12 C -7 -18 -2 -17 0 -15 C 2 -17 7 -18 9 -12 C 10 -12 15 -14 18 -8 C 22 0 8 14 0 14 Z", color.Lighter(.35f), color);
        piece.Line("M 0 11 L 0 -11 M -2 10 L -10 -7 M 2 10 L 10 -7", "#FFFFFFA0", 2.2f);
    });

    static void Starfish(Piece piece, float x, float y) => piece.At(x, y, 14, () =>
    {
        piece.Draw("M 0 -18 Q 4 -7 6 -6 Q 17 -6 18 -5 Q 11 2 9 4 Q 12 14 11 16 Q 2 11 0 10 Q -2 11 -11 16 Q -12 14 -9 4 Q -11 2 -18 -5 Q -17 -6 -6 -6 Q -4 -7 0 -18 Z", "#FFB17A", "#F0793F");
        piece.Line("M 0 -9 L 0 -8 M 7 -1 L 8 -1.4 M -7 -1 L -8 -1.4 M 4 7 L 4.4 8 M -4 7 L -4.4 8", "#FFE3C4", 3);
    });

    /// <summary>What is being painted, and the strokes that all materials share.</summary>
    readonly record struct Piece(SKCanvas Canvas, SKRect Box, Color Color, float Radius, int Kind)
    {
        /// <summary>
        /// Multiplies each channel, so white changes nothing and a dye can only darken: 200 under a
        /// dye of 128 becomes 100. The alpha stays that of the own colour, so a faint dye doesn't
        /// make the piece see-through.
        /// </summary>
        public Color Dyed(Color own) => new((byte)(own.R * Color.R / 255), (byte)(own.G * Color.G / 255), (byte)(own.B * Color.B / 255), own.A);

        /// <summary>
        /// The box with round corners, set in on all sides by the second number. The radius is kept
        /// between 4 and half the shorter side, so what is left of the box must be at least 8 wide
        /// and high, or Clamp throws. The caller disposes the path.
        /// </summary>
        public SKPath Rounded(float radius, float inside = 0)
        {
            var box = Box;
            box.Inflate(-inside, -inside);
            radius = Math.Clamp(radius, 4, Math.Min(box.Width, box.Height) / 2);
            using var path = new SKPathBuilder();
            path.AddRoundRect(new SKRoundRect(box, radius));
            return path.Detach();
        }

        /// <summary>
        /// It runs straight down, so the x of its points doesn't matter. Above and below the two
        /// heights Clamp goes on with the end colours, and so forms that reach a little out of the
        /// box are still filled.
        /// </summary>
        public SKShader Down(float top, float foot, Color first, Color last) =>
            SKShader.CreateLinearGradient(new(0, top), new(0, foot), [first, last], SKShaderTileMode.Clamp);

        /// <summary>A thick piece: its shadow, its side, its face, and light on its upper rim.</summary>
        public void Slab(SKPath form, Color top, Color foot, Color side, float thick, bool hasShadow = true)
        {
            // It falls 5 further than the side reaches, so it is still seen beneath: a thickness
            // of 6 moves it down by 11.
            if (hasShadow) Soft(form, shade, .32f, 4, thick + 5, 5);
            using var paint = new SKPaint { IsAntialias = true, Color = Dyed(side) };
            Canvas.Save();
            // The side is the same form moved down. The face is drawn over it at the old place,
            // and just this much of it looks out below.
            Canvas.Translate(0, thick);
            Canvas.DrawPath(form, paint);
            Canvas.Restore();
            paint.Shader = Down(Box.Top, Box.Bottom, Dyed(top), Dyed(foot));
            Canvas.DrawPath(form, paint);
            Canvas.Save();
            // The pen is 8 wide and half of it would lie outside, over the side. The clip leaves a
            // line of 4 within the face, white above and running into the colour of the side
            // below.
            Canvas.ClipPath(form, antialias: true);
            using var rim = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 8, Shader = Down(Box.Top, Box.Bottom, Color.White.Fade(.95f), Dyed(side).Fade(.35f)) };
            Canvas.DrawPath(form, rim);
            Canvas.Restore();
        }

        /// <summary>
        /// Paints a blurred copy of the form, so it has to be called before the form itself. The
        /// offset follows the canvas as it is turned at that moment: in a turned ornament the
        /// shadow turns too.
        /// </summary>
        public void Soft(SKPath form, Color color, float strength, float right, float down, float blur = 3)
        {
            using var paint = new SKPaint { IsAntialias = true, Color = color.Fade(strength), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
            Canvas.Save();
            Canvas.Translate(right, down);
            Canvas.DrawPath(form, paint);
            Canvas.Restore();
        }

        public void At(float x, float y, float turned, Action draw)
        {
            Canvas.Save();
            // Moving comes before turning, so the drawing turns around x, y. The other way round
            // the place itself would swing around the old origin.
            Canvas.Translate(x, y);
            Canvas.RotateDegrees(turned);
            draw();
            Canvas.Restore();
        }

        public void Draw(string path, Color top, Color foot)
        {
            using var form = SKPath.ParseSvgPathData(path)!;
            Soft(form, shade, .3f, 1, 3, 2);
            // The gradient spans the bounds of this form and not the box, so even a tiny ornament
            // shows both colours. Neither is dyed.
            using var paint = new SKPaint { IsAntialias = true, Shader = Down(form.Bounds.Top, form.Bounds.Bottom, top, foot) };
            Canvas.DrawPath(form, paint);
        }

        /// <summary>
        /// For feelers, veins and other fine strokes, which unlike those of Draw have no shadow.
        /// </summary>
        public void Line(string path, Color color, float width)
        {
            using var line = SKPath.ParseSvgPathData(path)!;
            using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round, Color = color };
            Canvas.DrawPath(line, pen);
        }
    }
}
