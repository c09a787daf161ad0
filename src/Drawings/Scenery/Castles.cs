/*
 * Paints the outside of a castle onto the caller's canvas, with stone, roofs and boards built from
 * many small pieces that vary by chance. Front places wall, battlements, towers, gate and plants
 * from back to front; Bridge is a picture of its own. The repeated pattern of a surface follows
 * one plan: fill the outline's box with pieces, cut them off with a clip, and lift the clip again.
 * A snowy castle gets white roofs and plants, and caps on its merlons. The same seed gives the
 * same castle if the methods are called in the same order with the same sizes.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Walls of dressed stone, towers with pointed roofs, a gate and a bridge.</summary>
sealed partial class Castles(int seed, bool snowy = false) : Relief(seed)
{
    const string Sand = "#E9D6B8";

    /// <summary>
    /// Front sets this before it builds anything, and Tower reads it instead of taking a colour. In
    /// Masonry a local of the same name hides it.
    /// </summary>
    string stone = "#D8CFE6";

    /// <summary>Stones of unequal length in rows, each with its own light; the wall's right side lies in the shade.</summary>
    void Masonry(SKCanvas canvas, SKPath wall, string color, float row)
    {
        var (tones, box) = (Tones(color), wall.Bounds);
        canvas.Save();
        canvas.ClipPath(wall, antialias: true);
        // The dark ground is what shows as mortar: stones keep 1.2 away from their cell's edges,
        // which leaves joints 2.4 wide.
        using (var joints = Ink(tones.At(.18f))) canvas.DrawRect(box, joints);
        // Each row starts at a random place up to one and a half rows left of the wall, so that
        // upright joints do not line up. The clip removes what sticks out.
        for (var (y, course) = (box.Top, 0); y < box.Bottom; y += row, course++)
            for (var x = box.Left - Between(0, row * 1.5f); x < box.Right;)
            {
                var wide = row * Between(1.2f, 2.4f);
                // Falls from about .68 at the left edge to .32 at the right, give or take .08.
                var light = .68f - .36f * (x - box.Left) / box.Width + Between(-.08f, .08f);
                using (var stone = Rounded(x + 1.2f, y + 1.2f, wide - 2.4f, row - 2.4f, row * .2f))
                {
                    using (var body = Fade(x, y, x, y + row, tones.At(light + .14f), tones.At(light - .08f))) canvas.DrawPath(stone, body);
                    using var speck = Ink(tones.At(light + Between(-.3f, .25f)).WithAlpha(80), 2);
                    Oval(canvas, x + wide * Between(.25f, .75f), y + row * Between(.3f, .7f), wide * .4f, row * .25f, speck);
                }
                x += wide;
            }
        canvas.Restore();
        Edge(canvas, wall, tones, 9);
    }

    void Merlons(SKCanvas canvas, float from, float to, float y, float size, string color)
    {
        // Rounded down, and the step is then stretched to fill the whole length: 1300 with a size
        // of 50 gives 15 merlons about 87 apart. A length below 1.7 sizes gives none, and the
        // step, though infinite or undefined then, is not used.
        var count = (int)((to - from) / size / 1.7f);
        var step = (to - from) / count;
        for (var i = 0; i < count; i++)
        {
            // Seven tenths of the step are stone and the rest is gap. The extra 8 in height reach
            // below y, into the wall.
            using (var merlon = Rounded(from + i * step + step * .15f, y - size, step * .7f, size + 8, 6)) Masonry(canvas, merlon, color, size * .5f);
            if (snowy) Snow(canvas, from + (i + .5f) * step, y - size, step * .78f);
        }
    }

    void Snow(SKCanvas canvas, float x, float y, float width)
    {
        using var cap = Ink(Plants.Snow.At(.97f));
        canvas.DrawRoundRect(x - width / 2, y - 9, width, 18, 9, 9, cap);
    }

    void Tower(SKCanvas canvas, float x, float foot, float width, float height, string roof, string flag)
    {
        // The height is that of the walls alone. Roof, mast and ball come on top: for a tower 250
        // wide and 372 high, the ball's middle is 372 + 280 + 64 = 716 above the foot.
        var top = foot - height;
        using (var body = Way($"M{x - width / 2} {foot} V{top} H{x + width / 2} V{foot} Z"))
        {
            Cast(canvas, body, 14, .22f);
            Masonry(canvas, body, stone, 26);
            canvas.Save();
            canvas.ClipPath(body, antialias: true);
            // Round as a tower is, and dark where the roof shades it.
            using (var round = new SKPaint { Shader = SKShader.CreateLinearGradient(new(x - width / 2, 0), new(x + width / 2, 0), [Violet.WithAlpha(50), SKColors.White.WithAlpha(70), Violet.WithAlpha(0), Violet.WithAlpha(110)], [0, .25f, .5f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPaint(round);
            // Wider than the tower, so that its blurred ends fall outside the clip and the shadow
            // is even from side to side.
            using (var shade = Ink(Violet.WithAlpha(120), 12)) canvas.DrawRect(x - width, top - 20, width * 2, 44, shade);
            canvas.Restore();
        }
        foreach (var (aside, up) in new[] { (-.17f, .3f), (.2f, .58f) }) Slit(canvas, x + aside * width, top + height * up, width * .15f);
        // The eaves reach .12 of the width beyond each wall and hang below the top, hiding the
        // upper edge of the masonry. The sides bend inwards, which makes the roof flare at its
        // foot.
        using (var cone = Way($"M{x - width * .62f} {top + 12} Q{x - width * .2f} {top - width * .5f} {x} {top - width * 1.12f} Q{x + width * .2f} {top - width * .5f} {x + width * .62f} {top + 12} Q{x} {top + 34} {x - width * .62f} {top + 12} Z"))
        {
            Shingles(canvas, cone, snowy ? "#E4EEFB" : roof, 22);
            Edge(canvas, cone, Tones(snowy ? "#F2F7FF" : roof), 12);
        }
        var tip = top - width * 1.12f;
        using (var mast = Line(SKColor.Parse("#8C7BA8"), 6)) canvas.DrawLine(x, tip + 8, x, tip - 62, mast);
        using (var cloth = Way($"M{x + 3} {tip - 60} Q{x + 26} {tip - 74} {x + 44} {tip - 58} T{x + 82} {tip - 50} L{x + 62} {tip - 36} L{x + 78} {tip - 20} Q{x + 54} {tip - 30} {x + 36} {tip - 22} T{x + 3} {tip - 26} Z")) Form(canvas, cloth, flag, 6);
        Ball(canvas, x, tip - 64, 6, "#FFD46B");
    }

    void Shingles(SKCanvas canvas, SKPath roof, string color, float size)
    {
        var (tones, box) = (Tones(color), roof.Bounds);
        canvas.Save();
        canvas.ClipPath(roof, antialias: true);
        using (var under = Ink(tones.At(.1f))) canvas.DrawRect(box, under);
        // Rows are laid from the bottom up, each .66 of a tile higher than the last. So a row
        // covers the upper third of the one below and leaves that one's rounded ends in sight;
        // from the top down they would be buried. Odd rows start half a tile further left.
        for (var (y, row) = (box.Bottom, 0); y > box.Top - size; y -= size * .66f, row++)
            for (var x = box.Left - row % 2 * size / 2; x < box.Right; x += size)
            {
                var light = .74f - (x - box.Left) / box.Width * .5f + Between(-.09f, .09f);
                using var tile = Fade(0, y - size, 0, y, tones.At(light - .2f), tones.At(light + .1f));
                canvas.DrawRoundRect(x + .8f, y - size, size - 1.6f, size, size * .45f, size * .45f, tile);
            }
        canvas.Restore();
    }

    void Slit(SKCanvas canvas, float x, float y, float width)
    {
        // The y given is the top of the round part, and the whole slit is 2.6 times as high as it
        // is wide.
        using var arch = Way($"M{x - width / 2} {y + width * 2.6f} V{y + width / 2} A{width / 2} {width / 2} 0 0 1 {x + width / 2} {y + width / 2} V{y + width * 2.6f} Z");
        // Half of this stroke is covered by the glass painted next, which leaves a frame 4.5 wide
        // around it.
        using (var frame = Line(SKColor.Parse("#F3EAF4"), 9)) canvas.DrawPath(arch, frame);
        using var glass = Fade(x, y, x, y + width * 2.6f, SKColor.Parse("#FFE9A8"), SKColor.Parse("#F2B25E"));
        canvas.DrawPath(arch, glass);
        using var bar = Line(SKColor.Parse("#8A5A6A"), 3);
        canvas.DrawLine(x, y, x, y + width * 2.6f, bar);
        canvas.DrawLine(x - width / 2, y + width * 1.3f, x + width / 2, y + width * 1.3f, bar);
    }

    /// <summary>The whole front, its gate in the middle.</summary>
    public void Front(SKCanvas canvas, float width, float height, string walls = "#D8CFE6", string small = "#F08CA8", string large = "#7D8FE6")
    {
        stone = walls;
        // The frame decides just the middle and the foot; sizes and distances below are fixed and
        // do not shrink with it. The outer roofs reach 722 + 155 = 877 to each side of the middle.
        var (middle, foot) = (width / 2, height - 6);
        // Ends 660 from the middle, behind the outer towers, which cover 597 to 847 and are
        // painted later.
        using (var wall = Way($"M{middle - 660} {foot} V{foot - 330} H{middle + 660} V{foot} Z")) Masonry(canvas, wall, stone, 30);
        Merlons(canvas, middle - 650, middle + 650, foot - 328, 50, stone);
        foreach (var side in new[] { -1, 1 })
        {
            Tower(canvas, middle + side * 330, foot, 176, 396, small, "#6FB6F2");
            Tower(canvas, middle + side * 722, foot, 250, 372, large, "#FFC93C");
        }
        Gate(canvas, middle, foot, 260, 320);
        foreach (var side in new[] { -1, 1 })
        {
            // Hangs from 164 to 228 beside the middle, between the gate's stones, which end at
            // 154, and the inner tower, which begins at 242. The two last strokes cut a notch 26
            // deep into its end.
            using (var banner = Way($"M{middle + side * 196 - 32} {foot - 300} h64 v150 l-32 -26 l-32 26 Z"))
            {
                Cast(canvas, banner, 7);
                Form(canvas, banner, "#E8657E", 8);
            }
            Ball(canvas, middle + side * 196, foot - 240, 17, "#FFD46B");
            List<Ball> ivy = [];
            // Twenty balls climb from the foot to 228 above it. On the way up the sway shrinks to
            // about a quarter and the largest radius from 24 to 12.6, so the ivy thins out towards
            // its tip.
            for (var up = 0f; up < 230; up += 12) ivy.Add(new(middle + side * (560 - up * .06f) + Between(-16, 16) * (1 - up / 300), foot - 8 - up, Between(-4, 4), Between(10, 24 - up * .05f)));
            Greenery(canvas, ivy, snowy ? Plants.Snow : Plants.Leaf, 900, 12, snowy ? [] : ["#FFB3C8"]);
            List<Ball> bushes = [];
            for (var i = 0; i < 5; i++) bushes.Add(new(middle + side * (180 + i * 26), foot - 14, i, Between(20, 32)));
            Greenery(canvas, bushes, snowy ? Plants.Snow : Plants.Leaf, 700, 13, snowy ? [] : ["#FFFFFF", "#FF9DB8"]);
        }
    }

    /// <summary>An arched gate of planks with iron bands, open to nobody yet.</summary>
    public void Gate(SKCanvas canvas, float x, float foot, float width, float height)
    {
        var half = width / 2;
        // Both arches bend around the same middle, with radii 24 apart, so the stone is equally
        // thick at the sides and the top. The door then covers the inside. The height must be at
        // least half the width.
        using (var arch = Way($"M{x - half - 24} {foot} V{foot - height + half} A{half + 24} {half + 24} 0 0 1 {x + half + 24} {foot - height + half} V{foot} Z")) Masonry(canvas, arch, Sand, 34);
        using var door = Way($"M{x - half} {foot} V{foot - height + half} A{half} {half} 0 0 1 {x + half} {foot - height + half} V{foot} Z");
        Planks(canvas, door, "#B07548", width / 8);
        foreach (var up in new[] { .2f, .55f })
            foreach (var side in new[] { -1, 1 })
            {
                // Multiplying by side mirrors the band, so one path serves both wings of the door.
                using var band = Way($"M{x + side * half} {foot - height * up - 9} L{x + side * half * .34f} {foot - height * up - 7} Q{x + side * half * .18f} {foot - height * up} {x + side * half * .34f} {foot - height * up + 7} L{x + side * half} {foot - height * up + 9} Z");
                Form(canvas, band, "#6C6488", 4);
            }
        using (var split = Line(SKColor.Parse("#5A3040"), 4)) canvas.DrawLine(x, foot, x, foot - height, split);
        foreach (var side in new[] { -1, 1 })
        {
            using var ring = Line(SKColor.Parse("#FFD46B"), 5);
            canvas.DrawCircle(x + side * width * .09f, foot - height * .4f, width * .045f, ring);
        }
    }

    /// <summary>Boards with grain and nails, rounded at their edges.</summary>
    public void Planks(SKCanvas canvas, SKPath shape, string color, float board)
    {
        var (tones, box) = (Tones(color), shape.Bounds);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        for (var x = box.Left; x < box.Right; x += board)
        {
            var light = .62f - .22f * (x - box.Left) / box.Width + Between(-.06f, .06f);
            // Light on its left and dark on its right, so that a flat strip looks like a rounded
            // board.
            using (var wood = Fade(x, 0, x + board, 0, tones.At(light + .2f), tones.At(light), tones.At(light - .2f))) canvas.DrawRect(x, box.Top, board, box.Height, wood);
            for (var i = 0; i < 12; i++)
            {
                using var grain = Line(tones.At(light + Between(-.3f, .2f)).WithAlpha(100), 1.5f);
                var (at, y) = (x + Between(.15f, .85f) * board, Between(box.Top, box.Bottom));
                canvas.DrawLine(at, y, at + Between(-2, 2), y + box.Height * Between(.05f, .2f), grain);
            }
            // Painted after its own board, which would otherwise cover half of the line.
            using var gap = Line(tones.At(0), 2.5f);
            canvas.DrawLine(x, box.Top, x, box.Bottom, gap);
        }
        canvas.Restore();
        Edge(canvas, shape, tones, 9);
    }

    /// <summary>A bridge of stone on two arches; what goes under it is seen through them.</summary>
    public void Bridge(SKCanvas canvas, float width, float height)
    {
        var foot = height - 4;
        // One outline runs along the deck and back beneath it, around both openings. These are .33
        // of the width across, half ovals that spring from .74 of the height and peak at .4.
        // Nothing is painted in them, so whatever is already on the canvas stays visible there.
        using var arches = Way($"M0 {foot} V{height * .3f} Q{width / 2} {-height * .08f} {width} {height * .3f} V{foot} H{width * .9f} V{height * .74f} A{width * .165f} {height * .34f} 0 0 0 {width * .57f} {height * .74f} V{foot} H{width * .43f} V{height * .74f} A{width * .165f} {height * .34f} 0 0 0 {width * .1f} {height * .74f} V{foot} Z");
        Masonry(canvas, arches, Sand, height * .075f);
        // Runs 10 beyond each side.
        using (var rail = Way($"M-10 {height * .28f} Q{width / 2} {-height * .1f} {width + 10} {height * .28f}"))
        {
            using (var shade = Line(Violet.WithAlpha(110), height * .09f, 5)) { canvas.Save(); canvas.Translate(2, 10); canvas.DrawPath(rail, shade); canvas.Restore(); }
            using (var body = Line(Tones(snowy ? "#EAF2FD" : Sand).At(.62f), height * .085f)) canvas.DrawPath(rail, body);
            using var light = Line(Tones(Sand).At(1).WithAlpha(180), height * .02f);
            // This shift is undone by hand below instead of by Restore. The two amounts must stay
            // equal, or the moss and whatever the caller draws next would be out of place.
            canvas.Translate(0, -height * .022f);
            canvas.DrawPath(rail, light);
            canvas.Translate(0, height * .022f);
        }
        foreach (var x in new[] { .04f, .5f, .96f })
        {
            List<Ball> moss = [];
            for (var i = 0; i < 4; i++) moss.Add(new(width * x + Between(-26, 26), foot - 8, i, Between(9, 20)));
            Greenery(canvas, moss, snowy ? Plants.Snow : Plants.Leaf, 300, 10, snowy ? [] : ["#FFFFFF"]);
        }
    }
}
