/*
 * Draws barns, cottages, fences and tents as pictures that fill the width and height they are
 * given, with positions mostly as shares of both. The public methods paint from back to front:
 * walls or cloth first, then openings and trim, and Ground near the end so that grass or snow
 * hides the lower edges. Shape turns path text into outlines, Boards and Tiles fill such outlines
 * with texture, and Edge strokes trim with a shadow. Canvas state is saved before clipping and
 * restored afterwards, so the pieces don't affect one another.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Wooden things of the country: barns, cottages, fences, tents.</summary>
sealed class Farms(int seed) : Brush(seed)
{
    /// <summary>
    /// Listed from dark to light. Cottage falls back on plaster and tiles, and paint colors both
    /// the closed door and the separate open one.
    /// </summary>
    static readonly Ramp red = new("#8E2F3C", "#B5443F", "#DB5F4E", "#F08466", "#FFB08C"), white = new("#A9A6C4", "#CFCDDF", "#EFEAEA", "#FFF9EE", "#FFFFFF"), tiles = new("#8C4648", "#B3584C", "#D97655", "#F09A6C", "#FFC79A"),
        plaster = new("#D8AE8E", "#EFCBA0", "#FCE2B8", "#FFF0D2", "#FFFAEC"), paint = new("#2F6B6B", "#3F8F86", "#5DB39E", "#8FD6B8", "#C8F0D8");

    /// <summary>Upright boards with their grain, over a shape; the sun meets the left ones.</summary>
    void Boards(SKCanvas canvas, SKPath shape, Ramp colors, float board)
    {
        // The boards cover the bounding box, and the clip trims them to the shape.
        var box = shape.Bounds;
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // The last board may stick out on the right, which the clip hides. The width of a board
        // must be above zero, or the loop would not end.
        for (var x = box.Left; x < box.Right; x += board)
        {
            // Falls from .66 at the left edge towards .4 at the right, give or take .05. A shape
            // without width never gets here, so the division holds.
            var light = .66f - .26f * (x - box.Left) / box.Width + Between(-.05f, .05f);
            using (var wood = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, box.Top), new(0, box.Bottom), [colors.At(light + .1f), colors.At(light - .1f)], SKShaderTileMode.Clamp) }) canvas.DrawRect(x, box.Top, board, box.Height, wood);
            for (var i = 0; i < 9; i++)
            {
                using var grain = Line(colors.At(light + Between(-.24f, .2f)).WithAlpha(110), 1.4f);
                // Stays between .12 and .88 of the board, so the grain keeps clear of the gaps.
                var (at, y) = (x + Between(.12f, .88f) * board, Between(box.Top, box.Bottom));
                canvas.DrawLine(at, y, at + Between(-1, 1), y + Between(.05f, .22f) * box.Height, grain);
            }
            // Drawn after this board and the one to its left, so neither paints over the line
            // between them.
            using var gap = Line(colors.At(.04f).WithAlpha(150), 2);
            canvas.DrawLine(x, box.Top, x, box.Bottom, gap);
        }
        canvas.Restore();
    }

    /// <summary>Rows of tiles over a shape, the lower edge of each in the light.</summary>
    void Tiles(SKCanvas canvas, SKPath shape, Ramp colors, float size)
    {
        var box = shape.Bounds;
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // Shows through the narrow gaps between tiles as their shadow.
        using (var shade = Ink(colors.At(.1f))) canvas.DrawPaint(shade);
        // Rows lie .62 of a tile apart, and 1.6 is about 1 / .62. For a height of 100 and tiles of
        // 10 this gives 17, whose row starts at 99.2.
        var row = (int)(box.Height / size * 1.6f) + 1;
        // Goes from the bottom up, so that each row overlaps the top of the one below it, as on a
        // real roof.
        for (; row >= 0; row--)
            for (var x = box.Left - size; x < box.Right + size; x += size)
            {
                // Odd rows move by half a tile, which is why the loop starts one tile early and
                // ends one late. Row 0 starts above the shape and fills its upper edge.
                var (at, y) = (x + row % 2 * size / 2, box.Top + (row - 1) * size * .62f);
                var light = .72f - .34f * (at - box.Left) / box.Width + Between(-.1f, .1f);
                using var tile = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, y), new(0, y + size), [colors.At(light - .3f), colors.At(light + .08f)], SKShaderTileMode.Clamp) };
                canvas.DrawRoundRect(at + 1, y, size - 2, size, size * .42f, size * .42f, tile);
            }
        canvas.Restore();
    }

    /// <summary>
    /// Takes a FormattableString so that numbers are written with a decimal point in any culture; a
    /// decimal comma would garble the path. Text that can't be parsed gives null.
    /// </summary>
    static SKPath Shape(FormattableString path) => SKPath.ParseSvgPathData(FormattableString.Invariant(path));

    static void Edge(SKCanvas canvas, FormattableString path, SKColor color, float width)
    {
        using var way = Shape(path);
        // Save and Restore limit the shift to the shadow, so the line itself is drawn in its true
        // place.
        using (var under = Line(SKColor.Parse("#4A2A5530"), width, 3)) { canvas.Save(); canvas.Translate(3, 5); canvas.DrawPath(way, under); canvas.Restore(); }
        using var line = Line(color, width);
        canvas.DrawPath(way, line);
    }

    /// <summary>A red barn with hay under its roof.</summary>
    public void Barn(SKCanvas canvas, float w, float h, bool snowy = false)
    {
        // The foot stays 12 above the lower edge, which leaves room for the grass. The roof breaks
        // at bend, between the eaves and the top.
        var (left, right, foot, eaves, bend, top) = (w * .09f, w * .91f, h - 12, h * .42f, h * .17f, h * .06f);
        using (var wall = Shape($"M{left} {foot} V{eaves} L{w * .27f} {bend} L{w / 2} {top} L{w * .73f} {bend} L{right} {eaves} V{foot} Z")) Boards(canvas, wall, red, w * .052f);
        // The loft, full of hay.
        using (var loft = Shape($"M{w * .39f} {h * .4f} V{h * .27f} Q{w / 2} {h * .17f} {w * .61f} {h * .27f} V{h * .4f} Z"))
        {
            using (var dark = Ink(SKColor.Parse("#5A2A38"))) canvas.DrawPath(loft, dark);
            // The hay is heaped on the sill of the loft, so the clip cuts away what would hang
            // over the wall.
            canvas.Save();
            canvas.ClipPath(loft, antialias: true);
            Cover(canvas, [new(w * .45f, h * .4f, 0, w * .07f), new(w * .54f, h * .405f, 0, w * .08f)], new("#A8742C", "#D79C3A", "#F2C453", "#FFE08A", "#FFF3C4"), 700, w * .03f, .2f);
            canvas.Restore();
        }
        // Repeats the outline of the loft, so change both together. Drawn after the hay, it covers
        // the cut edge.
        Edge(canvas, $"M{w * .39f} {h * .4f} V{h * .27f} Q{w / 2} {h * .17f} {w * .61f} {h * .27f} V{h * .4f} Z", white.At(.8f), w * .02f);
        // The gate.
        using (var gate = Shape($"M{w * .3f} {foot} V{h * .52f} H{w * .7f} V{foot} Z")) Boards(canvas, gate, new("#7A2634", "#9C3840", "#BC4C47", "#D86A58", "#F09078"), w * .05f);
        // One round for each leaf of the gate: a frame and two crossed braces.
        foreach (var (from, to) in new[] { (.3f, .5f), (.5f, .7f) }) Edge(canvas, $"M{w * from} {foot - 6} V{h * .52f} H{w * to} V{foot - 6} Z M{w * from} {h * .52f} L{w * to} {foot - 8} M{w * to} {h * .52f} L{w * from} {foot - 8}", white.At(.78f), w * .018f);
        // Half the width plus or minus .41 gives .09 and .91, the same as left and right, so the
        // trim sits on the corners.
        foreach (var side in new[] { -1, 1 }) Edge(canvas, $"M{w / 2 + side * (w * .41f)} {eaves} V{foot}", white.At(.72f), w * .02f);
        // Reaches beyond the walls, from .045 to .955 of the width, as an overhang. Snow makes it
        // thicker as well as white.
        Edge(canvas, $"M{w * .045f} {eaves + h * .03f} L{w * .25f} {bend} L{w / 2} {top} L{w * .75f} {bend} L{w * .955f} {eaves + h * .03f}", snowy ? Plants.Snow.At(.95f) : tiles.At(.3f), w * (snowy ? .07f : .05f));
        Ground(canvas, w * .08f, w * .92f, foot + 6, h * .035f, snowy);
    }

    /// <summary>A cottage with roses round its door. The wide door of an open one is a picture of its own, and somebody can look out.</summary>
    public void Cottage(SKCanvas canvas, float w, float h, bool snowy = false, bool open = false, Ramp? walls = null, Ramp? roofs = null)
    {
        // Walls and roofs that are left out get the default ramps. The chimney keeps to tiles
        // whatever roofs says.
        var (lime, tile) = (walls ?? plaster, roofs ?? tiles);
        // Half the width of the door, and the height where its round top begins. The top is a half
        // circle, so its crown lies at arch - half.
        var (half, arch) = open ? (w * .155f, h * .66f) : (w * .075f, h * .69f);
        var (left, right, foot, eaves, top) = (w * .14f, w * .86f, h - 12, h * .5f, h * .12f);
        // Comes before the roof, which hides its slanted foot. At .66 of the width the roof covers
        // about .26 to .38 of the height, and the foot is at .34.
        using (var flue = Shape($"M{w * .66f} {h * .34f} V{h * .08f} H{w * .76f} V{h * .4f} Z")) Boards(canvas, flue, tiles, w * .05f);
        Edge(canvas, $"M{w * .645f} {h * .08f} H{w * .775f}", tiles.At(.75f), w * .03f);
        using (var wall = Shape($"M{left} {foot} V{eaves - h * .04f} L{w / 2} {h * .2f} L{right} {eaves - h * .04f} V{foot} Z"))
        {
            using (var coat = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(left, 0), new(right, h * .3f), [lime.At(.95f), lime.At(.6f), lime.At(.15f)], [0, .6f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPath(wall, coat);
            canvas.Save();
            canvas.ClipPath(wall, antialias: true);
            using (var shade = Ink(SKColor.Parse("#7A4A7A66"), 12)) canvas.DrawPath(Shape($"M0 {eaves + h * .05f} L{w / 2} {h * .22f} L{w} {eaves + h * .05f} V0 H0 Z"), shade);
            canvas.Restore();
        }
        // An open door is wider, so the windows move out and shrink. With shutters a window
        // reaches .78 of its width from its middle: closed, .21 - .78 * .13 leaves .109 against a
        // door of .075, and open, .194 against .155.
        foreach (var side in new[] { -1, 1 }) Casement(canvas, w / 2 + side * w * (open ? .26f : .21f), h * .66f, w * (open ? .085f : .13f), h * .13f);
        Casement(canvas, w / 2, h * .42f, w * .11f, h * .1f);
        using (var door = Shape($"M{w / 2 - half} {foot} V{arch} A{half} {half} 0 0 1 {w / 2 + half} {arch} V{foot} Z"))
        {
            // An open doorway shows a warm room instead of boards. The leaf itself comes from
            // CottageDoor.
            if (open)
                using (var room = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(w / 2, arch), h * .32f, [SKColor.Parse("#FFE2A0"), SKColor.Parse("#E79A6B"), SKColor.Parse("#8A4E62")], [0, .5f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPath(door, room);
            else Boards(canvas, door, paint, w * .03f);
            using var frame = Line(white.At(.75f), w * .018f);
            canvas.DrawPath(door, frame);
        }
        if (!open)
            using (var knob = Ink(SKColor.Parse("#FFD36B"))) canvas.DrawCircle(w * .555f, h * .82f, w * .011f, knob);
        // Drawn after the walls, so it covers their upper edges and the foot of the chimney. Snow
        // replaces the roof's colors, even those passed in.
        using (var roof = Shape($"M{w * .02f} {eaves + h * .05f} L{w / 2} {top} L{w * .98f} {eaves + h * .05f} L{w * .9f} {eaves + h * .075f} L{w / 2} {h * .25f} L{w * .1f} {eaves + h * .075f} Z")) Tiles(canvas, roof, snowy ? Plants.Snow : tile, w * .045f);
        if (!snowy)
        {
            // They climb beside the door, and meet above it.
            var (wall, reach, step) = (foot - arch, half + w * .025f, h * .023f);
            // The path goes up the wall and then a quarter circle to the middle, hence reach *
            // 1.57. For 1000 by 1000 with a closed door it is 298 + 157 = 455 long, and steps of
            // 23 give 20 sprigs a side.
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i * step < wall + reach * 1.57f; i++)
                {
                    // Angle in radians along the arch: the length beyond the wall divided by the
                    // radius. It stays 0 while the roses still climb straight up.
                    var bend = Math.Max(0, i * step - wall) / reach;
                    // As bend nears a quarter turn the cosine nears 0, so both sides meet over the
                    // door. The small sine makes the stem sway.
                    var (x, y) = (w / 2 + side * (reach * MathF.Cos(bend) + w * .012f * MathF.Sin(i * 1.7f)), foot - Math.Min(i * step, wall) - reach * MathF.Sin(bend));
                    Cover(canvas, [new(x, y, 0, w * .025f)], Plants.Leaf, 46, w * .02f);
                    if (i % 2 == 0) new Plants(i).Blossom5(canvas, x + Between(-6, 6), y, w * .016f, SKColor.Parse("#FF7FA0"));
                }
        }
        Ground(canvas, left - w * .03f, right + w * .03f, foot + 6, h * .05f, snowy);
    }

    /// <summary>The open cottage's door, with a heart cut into it.</summary>
    public void CottageDoor(SKCanvas canvas, float w, float h)
    {
        // The round top takes w / 2 of the height, so h must be larger than that. The opening in a
        // cottage of 1000 by 1000 is 310 wide and 988 - 660 + 155 = 483 high, which gives the
        // proportions to match.
        using (var door = Shape($"M0 {h} V{w / 2} A{w / 2} {w / 2} 0 0 1 {w} {w / 2} V{h} Z")) Boards(canvas, door, paint, w * .19f);
        // Two mirrored curves that start and end at the lower tip. The heart is painted in a light
        // color rather than cut out, so what stands behind the door doesn't show through it.
        using (var heart = Shape($"M{w / 2} {h * .4f} C{w * .2f} {h * .28f} {w * .34f} {h * .18f} {w / 2} {h * .26f} C{w * .66f} {h * .18f} {w * .8f} {h * .28f} {w / 2} {h * .4f} Z"))
        using (var light = Ink(SKColor.Parse("#FFE6A6"))) canvas.DrawPath(heart, light);
        using var knob = Ink(SKColor.Parse("#FFD36B"));
        canvas.DrawCircle(w * .86f, h * .6f, w * .06f, knob);
    }

    // A window with shutters and a box of flowers.
    void Casement(SKCanvas canvas, float x, float y, float w, float h)
    {
        // The side's sign turns the shutter outwards. It starts at .52 of the width, just beyond
        // the glass, and ends at .78.
        foreach (var side in new[] { -1, 1 })
            using (var shutter = Shape($"M{x + side * w * .52f} {y - h / 2} h{side * w * .26f} v{h} h{-side * w * .26f} Z")) Boards(canvas, shutter, new("#3E6BA0", "#5C8FC4", "#86B6E2", "#B5D8F5", "#E2F2FF"), w * .09f);
        using (var glass = new SKPaint { Shader = SKShader.CreateLinearGradient(new(x - w / 2, y - h / 2), new(x + w / 2, y + h / 2), [SKColor.Parse("#E8F7FF"), SKColor.Parse("#8CC3E8"), SKColor.Parse("#6FA6D8")], [0, .5f, 1], SKShaderTileMode.Clamp) }) canvas.DrawRect(x - w / 2, y - h / 2, w, h, glass);
        using (var frame = Line(white.At(.9f), w * .07f))
        {
            canvas.DrawRect(x - w / 2, y - h / 2, w, h, frame);
            canvas.DrawLine(x, y - h / 2, x, y + h / 2, frame);
            canvas.DrawLine(x - w / 2, y, x + w / 2, y, frame);
        }
        Cover(canvas, [new(x - w * .3f, y + h * .6f, 0, w * .16f), new(x, y + h * .6f, 0, w * .16f), new(x + w * .3f, y + h * .6f, 0, w * .16f)], Plants.Leaf, 160, w * .1f);
        // Six blossoms spread evenly to .425 of the width on either side, with odd ones 5 higher
        // and in the other color. They come after the leaves so that they lie on top.
        for (var i = 0; i < 6; i++) new Plants(i).Blossom5(canvas, x + (i - 2.5f) * w * .17f, y + h * .55f - i % 2 * 5, w * .07f, SKColor.Parse(i % 2 == 0 ? "#FF6F7F" : "#FFD23F"));
    }

    /// <summary>
    /// Scatters upright strokes from one x to the other, as grass or as snow. With a height of 50,
    /// grass stands 20 to 55 high and snow 8 to 22, but with a thicker stroke. Nothing is drawn
    /// when from isn't below to.
    /// </summary>
    void Ground(SKCanvas canvas, float from, float to, float y, float height, bool snowy)
    {
        for (var x = from; x < to; x += Between(3, 9))
        {
            using var blade = Line(snowy ? Plants.Snow.At(Between(.5f, 1)) : Plants.Leaf.At(Between(.2f, .75f)), snowy ? 9 : 3);
            canvas.DrawLine(x, y, x + Between(-4, 4), y - height * Between(.4f, 1.1f) * (snowy ? .4f : 1), blade);
        }
    }

    /// <summary>Pickets with round heads on two rails.</summary>
    public void Fence(SKCanvas canvas, float w, float h, bool isWhite, bool snowy = false)
    {
        var colors = isWhite ? white : Plants.Bark;
        // The rails come first, so the pickets stand in front of them.
        foreach (var y in new[] { .4f, .74f })
            using (var rail = Shape($"M0 {h * y} H{w} v{h * .09f} H0 Z")) Boards(canvas, rail, colors, w * .5f);
        const int pickets = 16;
        for (var i = 0; i < pickets; i++)
        {
            // Each picket is centered in its slot and fills .64 of it: at a width of 800 the slots
            // are 50 and the pickets 32. The tops vary a little in height.
            var (x, wide, high) = ((i + .5f) * w / pickets, w / pickets * .64f, h * (.13f + Between(0, .03f)));
            // The height subtracts high again, so shadows end at .94 of h however tall the picket
            // is.
            using (var shade = Ink(SKColor.Parse("#3A2A5540"), 3)) canvas.DrawRect(x - wide / 2 + 5, high + h * .1f, wide, h * .84f - high, shade);
            using var picket = Shape($"M{x - wide / 2} {h - 8} V{high + wide * .5f} Q{x - wide / 2} {high} {x} {high} Q{x + wide / 2} {high} {x + wide / 2} {high + wide * .5f} V{h - 8} Z");
            // One more than the picket's width, so that Boards lays a single board and no seam
            // splits the picket.
            Boards(canvas, picket, colors, wide + 1);
            using (var rim = Line(colors.At(.97f).WithAlpha(200), 2.5f)) canvas.DrawLine(x - wide / 2 + 3, h * .9f, x - wide / 2 + 3, high + wide * .4f, rim);
            if (snowy) using (var cap = Ink(Plants.Snow.At(.97f))) Oval(canvas, x, high + 3, wide * 1.15f, h * .14f, cap);
        }
        Ground(canvas, 0, w, h - 1, h * .16f, snowy);
    }

    /// <summary>A tent with an open flap, taut between its pegs.</summary>
    public void Tent(SKCanvas canvas, float w, float h, Ramp cloth)
    {
        var (foot, top) = (h - 14, h * .08f);
        // Ropes go behind the cloth, which hides their upper part, and reach the ground outside
        // it.
        foreach (var side in new[] { -1, 1 })
            using (var rope = Line(SKColor.Parse("#F3E3C4"), 3)) canvas.DrawLine(w / 2, top + 8, w / 2 + side * w * .49f, foot, rope);
        using (var body = Shape($"M{w * .06f} {foot} Q{w * .34f} {h * .5f} {w / 2} {top} Q{w * .66f} {h * .5f} {w * .94f} {foot} Z"))
        {
            using (var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(w * .1f, 0), new(w * .9f, 0), [cloth.At(.95f), cloth.At(.62f), cloth.At(.3f), cloth.At(.14f)], [0, .4f, .62f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPath(body, paint);
            canvas.Save();
            canvas.ClipPath(body, antialias: true);
            foreach (var x in new[] { .1f, .22f, .34f, .66f, .78f, .9f })
            {
                using var fold = Line(cloth.At(x < .5f ? .35f : .02f).WithAlpha(90), 8, 5);
                // The control point lies halfway between the middle and the fold's foot, .3 for a
                // fold at .1, so the folds fan out almost straight from the top.
                canvas.DrawPath(Shape($"M{w / 2} {top} Q{w * (x * .5f + .25f)} {h * .5f} {w * x} {foot}"), fold);
            }
            canvas.Restore();
        }
        using (var inside = Shape($"M{w * .36f} {foot} Q{w * .47f} {h * .55f} {w / 2} {h * .26f} Q{w * .53f} {h * .55f} {w * .64f} {foot} Z"))
        using (var dark = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, h * .3f), new(0, foot), [SKColor.Parse("#4A2F4F"), SKColor.Parse("#8A5A5A")], SKShaderTileMode.Clamp) }) canvas.DrawPath(inside, dark);
        // At the ground a flap starts .14 from the middle, exactly where the dark opening ends,
        // and both share the same tip. The left one is lighter, as it faces the sun.
        foreach (var side in new[] { -1, 1 })
            using (var flap = Shape($"M{w / 2} {h * .26f} Q{w / 2 + side * w * .03f} {h * .55f} {w / 2 + side * w * .14f} {foot} L{w / 2 + side * w * .2f} {foot} Q{w / 2 + side * w * .12f} {h * .6f} {w / 2} {h * .26f} Z"))
            using (var light = Ink(cloth.At(side < 0 ? .98f : .75f))) canvas.DrawPath(flap, light);
        Ground(canvas, w * .08f, w * .92f, h - 3, h * .07f, false);
    }
}
