/*
 * Paints the indoor scenery of a castle as separate pictures, each laid out from 0, 0 within the
 * width and height it is given. Hall works from back to front: wall, cornice, floor, skirting and
 * carpet, with Marble and Carpet faking depth by growing their pattern towards the eye. Stonework
 * and boards come from Masonry and Planks, and the curved opening of Archway and the leaf of Door
 * from one shared Arch, so that they fit. Painting inside an outline happens between Save and
 * Restore, and what must reach beyond the outline follows after Restore.
 */
using SkiaSharp;

namespace Kestova.Drawings;

// What a king has inside.
sealed partial class Castles
{
    const string Brass = "#F6BE4E";

    static readonly SKColor Glow = SKColor.Parse("#FFE09A");

    /// <summary>A hall of stone below a cornice, with a floor of marble and a long carpet.</summary>
    public void Hall(SKCanvas canvas, float width, float height)
    {
        // The floor takes a fixed 344 at the bottom, so the height must be larger for a wall to
        // remain: 1000 leaves 656.
        var floor = height - 344;
        using (var wall = Way($"M0 0 H{width} V{floor} H0 Z")) Masonry(canvas, wall, "#DDD2E8", 62);
        // It is light where the windows are, and dark in the corners.
        using (var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(width * .44f, floor * .5f), width * .62f, [Cream.WithAlpha(120), Cream.WithAlpha(40), Violet.WithAlpha(130)], [0, .5f, 1], SKShaderTileMode.Clamp) }) canvas.DrawRect(0, 0, width, floor, light);
        using (var cornice = Way($"M-20 -20 H{width + 20} V40 H-20 Z"))
        {
            Cast(canvas, cornice, 26, .4f);
            // These blocks run from 30 to 66 and the cornice ends at 40. It is painted after them,
            // so they seem to come out from under it.
            for (var x = 16f; x < width; x += 92) Block(canvas, x, 30, 46, 36, Sand, 8);
            Form(canvas, cornice, Sand, 9);
        }
        Marble(canvas, width, floor, height);
        // Painted after wall and floor because it covers their seam, from 34 above it to 8 below.
        Block(canvas, -20, floor - 34, width + 40, 42, Sand, 8, 8);
        Carpet(canvas, width, floor + 74, floor + 300);
    }

    void Marble(SKCanvas canvas, float width, float top, float foot)
    {
        const int rows = 6;
        // The power makes rows deeper towards the eye. On a floor 344 deep the first row takes
        // about 28 and the last about 77.
        float Down(int row) => top + (foot - top) * MathF.Pow(row / (float)rows, 1.4f);
        // Columns are 130 wide at the wall and widen steadily, to double at 420 below it.
        // Neighbouring tiles ask for the same corners here and in Down, so they meet without gaps.
        float Aside(int column, float y) => width / 2 + column * 130 * (1 + (y - top) / 420);
        for (var row = 0; row < rows; row++)
            for (var column = -8; column < 8; column++)
            {
                var (far, near) = (Down(row), Down(row + 1));
                using var tile = Way($"M{Aside(column, far)} {far} H{Aside(column + 1, far)} L{Aside(column + 1, near)} {near} H{Aside(column, near)} Z");
                // Compared with 0 because columns start at -8, and the remainder of a negative odd
                // sum is -1, not 1.
                var tones = Tones((row + column) % 2 == 0 ? "#F4E8DE" : "#B9A6D2");
                using (var ink = Fade(0, far, 0, near, tones.At(Between(.6f, .75f)), tones.At(Between(.4f, .5f)))) canvas.DrawPath(tile, ink);
                Daub(canvas, tile, tones, 4, 50, 26);
                using var joint = Line(tones.At(.1f).WithAlpha(90), 2);
                canvas.DrawPath(tile, joint);
            }
        using var shine = Fade(0, top, 0, foot, Violet.WithAlpha(70), SKColors.White.WithAlpha(50), SKColors.White.WithAlpha(0));
        canvas.DrawRect(0, top, width, foot - top, shine);
    }

    void Carpet(SKCanvas canvas, float width, float top, float foot)
    {
        const string velvet = "#D2405C";
        using var carpet = Way($"M-20 {top} H{width + 20} V{foot} H-20 Z");
        Cast(canvas, carpet, 8);
        Form(canvas, carpet, velvet, 8);
        Daub(canvas, carpet, Tones(velvet), 200, 70, 26);
        // Woven diamonds, smaller where they are further away.
        var (y, size) = (top + 34, 26f);
        // Odd rows are shifted by one size, which is half the spacing, so their diamonds sit
        // between those above. Starting 50 sizes left of the middle makes 25 whole steps, so an
        // even row has a diamond right on the middle.
        for (var row = 0; row < 4; row++, y += size * 1.5f, size *= 1.24f)
            for (var x = width / 2 - size * 50 + row % 2 * size; x < width; x += size * 2)
            {
                using var diamond = Way($"M{x} {y - size * .5f} l{size * .8f} {size * .5f} l{-size * .8f} {size * .5f} l{-size * .8f} {-size * .5f} Z");
                using (var thread = Line(Tones("#F08A7A").At(.6f).WithAlpha(120), 3)) canvas.DrawPath(diamond, thread);
                using var knot = Ink(Tones(Brass).At(.6f).WithAlpha(170));
                Oval(canvas, x, y, size * .22f, size * .15f, knot);
            }
        foreach (var (at, thick) in new[] { (top + 12, 6), (foot - 18, 11) })
        {
            using var hem = Line(Tones(Brass).At(.55f), thick);
            canvas.DrawLine(0, at, width, at, hem);
        }
    }

    /// <summary>A pointed window with panes of coloured glass, and the land behind it.</summary>
    public void Window(SKCanvas canvas, float width, float height)
    {
        var (x, half, foot) = (width / 2, width * .34f, height - 52);
        // Moves the sides and the point outwards by the given amount but leaves the foot in place:
        // 26 gives the frame, 0 the glass painted over it. Inside this method it hides the class's
        // own Arch. The straight sides begin at half * 1.7 + 40, so the foot must lie lower than
        // that.
        SKPath Arch(float wider) => Way($"M{x - half - wider} {foot} V{half * 1.7f + 40} Q{x - half - wider} {half * .5f + 40 - wider} {x} {40 - wider} Q{x + half + wider} {half * .5f + 40 - wider} {x + half + wider} {half * 1.7f + 40} V{foot} Z");
        using (var frame = Arch(26)) Masonry(canvas, frame, Sand, 40);
        using var glass = Arch(0);
        canvas.Save();
        canvas.ClipPath(glass, antialias: true);
        using (var sky = Fade(0, 40, 0, foot, SKColor.Parse("#6FBDF7"), SKColor.Parse("#CDEBFF"), SKColor.Parse("#FFF3D6"))) canvas.DrawPaint(sky);
        // The hills are set so low that their tops rise 120, 84 and 50 above the foot. The highest
        // comes first, as the furthest away.
        foreach (var (aside, up, color) in new[] { (.6f, 120, "#9CCBB4"), (-.5f, 84, "#8FCB84"), (.5f, 50, "#74BC62") }) Ball(canvas, x + aside * half, foot + half * 1.5f - up, half * 1.5f, color);
        string[] panes = ["#FF8FA8", "#FFD46B", "#8FA8FF", "#9BE0B0"];
        for (var row = 0; row < 3; row++)
            for (var column = -2; column < 2; column++)
            {
                // Columns start at -2, so 4 is added to keep the index from going negative: row 0,
                // column -2 takes colour 2. The alpha lets the land show through.
                using var pane = Ink(SKColor.Parse(panes[(row + column + 4) % 4]).WithAlpha(170));
                canvas.DrawRect(x + column * half / 2, 40 + row * half * .62f, half / 2, half * .62f, pane);
            }
        using (var lead = Line(SKColor.Parse("#7C6A96"), 5))
        {
            for (var column = -1; column <= 1; column++) canvas.DrawLine(x + column * half / 2, 0, x + column * half / 2, foot, lead);
            // Follows the grid of the panes, but goes on to the foot below the three coloured
            // rows.
            for (var y = 40 + half * .62f; y < foot; y += half * .62f) canvas.DrawLine(0, y, width, y, lead);
        }
        using (var gleam = Line(SKColors.White.WithAlpha(70), half * .34f, 4)) canvas.DrawLine(x - half, foot * .8f, x + half, foot * .3f, gleam);
        // The clip hides the outer half of this stroke, so what remains looks like a shadow cast
        // inwards by the frame.
        using (var shade = Line(Violet.WithAlpha(150), 18, 7)) canvas.DrawPath(glass, shade);
        canvas.Restore();
        // The sill is wider than the glass and has to wait until the clip is lifted.
        Block(canvas, x - half - 44, foot - 8, half * 2 + 88, 32, Sand, 10, 7);
    }

    /// <summary>A banner with the king's crown.</summary>
    public void Banner(SKCanvas canvas, float width, float height, string color)
    {
        var (x, half, foot) = (width / 2, width * .38f, height - 24);
        using (var cloth = Way($"M{x - half} 22 H{x + half} V{foot - half * .7f} L{x} {foot} L{x - half} {foot - half * .7f} Z"))
        {
            Cast(canvas, cloth, 14);
            Form(canvas, cloth, color, 8);
            canvas.Save();
            canvas.ClipPath(cloth, antialias: true);
            // Folds stand .62 of the half width apart at the top and .5 at the foot, so they draw
            // together downwards. The bright line lies left of its dark one, on the side of the
            // light.
            for (var fold = -1; fold <= 1; fold++)
            {
                using (var deep = Line(Violet.WithAlpha(60), 20, 8)) canvas.DrawLine(x + fold * half * .62f, 20, x + fold * half * .5f, foot, deep);
                using var high = Line(SKColors.White.WithAlpha(60), 14, 6);
                canvas.DrawLine(x + (fold - .35f) * half * .62f, 20, x + (fold - .35f) * half * .5f, foot, high);
            }
            using (var hem = Line(Tones(Brass).At(.6f), 16)) canvas.DrawPath(cloth, hem);
            canvas.Restore();
        }
        var (crown, up) = (half * .56f, height * .42f);
        using (var gold = Way($"M{x - crown} {up + crown * .8f} L{x - crown * 1.1f} {up - crown * .4f} L{x - crown * .45f} {up + crown * .1f} L{x} {up - crown * .8f} L{x + crown * .45f} {up + crown * .1f} L{x + crown * 1.1f} {up - crown * .4f} L{x + crown} {up + crown * .8f} Z")) Form(canvas, gold, Brass, 6);
        // The tips of the crown are .4 and .8 above its middle, so the pearls at .45 and .88 sit
        // just on top of them.
        foreach (var (aside, high) in new[] { (-1.1f, .45f), (0, .88f), (1.1f, .45f) }) Ball(canvas, x + aside * crown, up - high * crown, crown * .17f, "#FFE08A");
        Block(canvas, x - half - 14, 12, half * 2 + 28, 18, Brass, 9);
        foreach (var side in new[] { -1, 1 }) Ball(canvas, x + side * (half + 14), 21, 14, Brass);
    }

    /// <summary>Three candles on an arm of brass, and their light on the wall.</summary>
    public void Candles(SKCanvas canvas, float width, float height)
    {
        var (x, y) = (width / 2, height * .62f);
        // Fills the whole canvas, yet nothing is added beyond half the width, where the glow has
        // faded to an alpha of 0. It goes first so that the candles stand before it.
        using (var glow = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y - 84), width / 2, [Glow.WithAlpha(210), Glow.WithAlpha(80), Glow.WithAlpha(0)], [0, .4f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPaint(glow);
        using (var arm = Way($"M{x - 62} {y + 6} Q{x - 62} {y + 58} {x} {y + 58} Q{x + 62} {y + 58} {x + 62} {y + 6} M{x} {y} V{y + 88}")) Tube(canvas, arm, 13, Tones(Brass));
        Ball(canvas, x, y + 90, 17, Brass);
        foreach (var side in new[] { -1, 0, 1 })
        {
            var (at, top) = (x + side * 62, y - (side == 0 ? 74 : 54));
            Block(canvas, at - 11, top, 22, y - top, "#FFF6E4", 7, 6);
            // The cup is painted after the candle, whose foot at y it covers.
            Block(canvas, at - 22, y - 6, 44, 14, Brass, 7);
            using (var flame = Way($"M{at} {top - 46} Q{at + 19} {top - 14} {at} {top - 2} Q{at - 19} {top - 14} {at} {top - 46} Z"))
            using (var fire = Fade(0, top - 46, 0, top, SKColor.Parse("#FF9A3D"), SKColor.Parse("#FFD84A"), SKColors.White)) canvas.DrawPath(flame, fire);
        }
    }

    /// <summary>An arch of stone with a small room behind it. <see cref="Door"/> closes it.</summary>
    public void Archway(SKCanvas canvas, float width, float height)
    {
        var (x, half, foot) = (width / 2, width * .39f, height - 6);
        using (var arch = Arch(x, foot, width / 2 - 4, height - 12))
        {
            Cast(canvas, arch, 8);
            Masonry(canvas, arch, Sand, 42);
        }
        // The room shares its foot with the stone arch, so stone is left at the sides and above
        // but none below. An archway of 300 by 400 has a room 234 wide and 350 high, and a Door
        // drawn in a frame of that size fits it.
        using var room = Arch(x, foot, half, height - 50);
        canvas.Save();
        canvas.ClipPath(room, antialias: true);
        Masonry(canvas, room, "#9C86B8", 46);
        using (var lamp = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, height * .4f), height * .55f, [Glow.WithAlpha(190), Glow.WithAlpha(60), Violet.WithAlpha(170)], [0, .5f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPaint(lamp);
        // Reaches 6 below the foot, where the clip cuts it off, so no gap is left at the
        // threshold.
        using (var ground = Fade(0, foot - 44, 0, foot, SKColor.Parse("#7A5A86"), SKColor.Parse("#C79A8E"))) canvas.DrawRect(0, foot - 44, width, 50, ground);
        using (var shade = Line(Violet.WithAlpha(190), 26, 10)) canvas.DrawPath(room, shade);
        canvas.Restore();
    }

    /// <summary>The door of such an archway, as large as its room.</summary>
    public void Door(SKCanvas canvas, float width, float height)
    {
        using (var door = Arch(width / 2, height, width / 2, height)) Planks(canvas, door, "#B07548", width / 5);
        foreach (var y in new[] { .36f, .8f })
        {
            using var band = Way($"M0 {height * y - 11} L{width * .74f} {height * y - 8} Q{width * .88f} {height * y} {width * .74f} {height * y + 8} L0 {height * y + 11} Z");
            Form(canvas, band, "#6C6488", 5);
        }
        using var ring = Line(Tones(Brass).At(.6f), 9);
        canvas.DrawCircle(width * .84f, height * .6f, 17, ring);
    }

    /// <summary>
    /// The height goes up to the top of the round part, a half circle with half as its radius. The
    /// straight sides get the rest: a half of 117 and a height of 350 leave 233. The height must
    /// therefore not be less than half.
    /// </summary>
    static SKPath Arch(float x, float foot, float half, float height) =>
        Way($"M{x - half} {foot} V{foot - height + half} A{half} {half} 0 0 1 {x + half} {foot - height + half} V{foot} Z");
}
