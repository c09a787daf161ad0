/*
 * Paints the parts of a station and an airport's tower, each public method on its own and from
 * back to front. Solid things are put together from Block, Ball and Form, while windows of trains
 * and tower alike go through Glass, which fills a clipped shape. Train can also paint just its
 * lights; both versions share the same coordinates, so one fits over the other if width and height
 * are equal. Many sizes are fixed pixels measured from the foot, the nose or the middle.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Trains, their tracks, and the hall above them.</summary>
sealed class Stations(int seed) : Relief(seed)
{
    const string Iron = "#5F86B4";

    /// <summary>The front of a train and its wagons, which reach out of the picture at the left. Of a lit one only the windows are painted.</summary>
    public void Train(SKCanvas canvas, float width, float height, string color = "#EE6B62", bool lit = false)
    {
        // Everything on the train is measured from these two, so it keeps its size and a wider
        // canvas only shows more of the wagons.
        var (foot, nose) = (height - 26, width - 40);
        if (!lit)
        {
            // Wheels come first, because the body has to hide their upper parts: they reach up to
            // foot - 18, the body down to foot - 8.
            Wheels(canvas, nose, foot);
            using var body = Way($"M-30 {foot - 8} H{nose - 90} C{nose + 26} {foot - 8} {nose + 16} {foot - 110} {nose - 60} {foot - 200} C{nose - 130} {foot - 286} {nose - 200} {foot - 316} {nose - 330} {foot - 316} H-30 Z");
            Form(canvas, body, color, 16);
            canvas.Save();
            // The stripes below are straight and run past the nose; the clip gives them its curve.
            canvas.ClipPath(body, antialias: true);
            using (var roof = Fade(0, foot - 318, 0, foot - 262, SKColor.Parse("#FFF8EC"), SKColor.Parse("#F1DCD2"))) canvas.DrawRect(-30, foot - 320, width, 44, roof);
            using (var shade = Fade(0, foot - 276, 0, foot - 250, Violet.WithAlpha(70), Violet.WithAlpha(0))) canvas.DrawRect(-30, foot - 276, width, 26, shade);
            Block(canvas, -40, foot - 84, width + 60, 26, "#FFF8EC", 4, 6);
            Block(canvas, -40, foot - 50, width + 60, 8, "#FFD46B", 3, 3);
            using (var skirt = Fade(0, foot - 30, 0, foot, Violet.WithAlpha(0), Violet.WithAlpha(110))) canvas.DrawRect(-30, foot - 30, width, 30, skirt);
            canvas.Restore();
        }
        for (var i = 0; i < 6; i++)
        {
            // Windows and doors take turns every 270, going left from the nose. With a width of
            // 1600 the first middle is 1120 and the last -230, already outside the picture.
            var middle = nose - 440 - i * 270;
            // Even places get a wide window with seats, odd ones a door of two leaves.
            if (i % 2 == 0) Pane(canvas, SKRect.Create(middle - 104, foot - 242, 208, 116), lit, seats: true);
            else
            {
                if (!lit)
                    foreach (var leaf in new[] { -66, 1 }) Block(canvas, middle + leaf, foot - 258, 65, 248, Tones(color).At(.7f).ToString(), 10, 7);
                // Each pane is 41 wide and sits 12 inside its leaf of 65, hence -54 for the leaf
                // at -66 and 13 for the one at 1.
                foreach (var leaf in new[] { -54, 13 }) Pane(canvas, SKRect.Create(middle + leaf, foot - 240, 41, 112), lit, seats: false);
            }
        }
        using var shield = Way($"M{nose - 288} {foot - 130} V{foot - 246} C{nose - 200} {foot - 246} {nose - 120} {foot - 214} {nose - 58} {foot - 130} Z");
        if (!lit)
        {
            // The rim goes below the glass, which covers the inner half of the line and leaves a
            // frame 6 wide.
            using var rim = Line(SKColor.Parse("#FFF4E6"), 12);
            canvas.DrawPath(shield, rim);
        }
        Glass(canvas, shield, lit);
        // The lamp keeps its place when lit, but becomes a glow that fades to nothing at 88 from
        // its centre.
        if (!lit) Ball(canvas, nose - 48, foot - 96, 17, "#FFF3C0");
        else
            using (var lamp = new SKPaint { Shader = SKShader.CreateRadialGradient(new(nose - 48, foot - 96), 88, [SKColor.Parse("#FFF6CC"), SKColor.Parse("#FFE08A").WithAlpha(0)], SKShaderTileMode.Clamp) }) canvas.DrawCircle(nose - 48, foot - 96, 88, lamp);
    }

    void Wheels(SKCanvas canvas, float nose, float foot)
    {
        // Ends at nose - 90, just where the straight underside of the body begins to curve up.
        using (var below = Ink(SKColor.Parse("#4A4A70"))) canvas.DrawRect(-30, foot - 16, nose - 60, 24, below);
        for (var x = 60f; x < nose - 120; x += 270)
            foreach (var wheel in new[] { 0, 62 })
            {
                Ball(canvas, x + wheel, foot + 3, 21, "#6E7396");
                Ball(canvas, x + wheel, foot + 3, 9, "#A9AFCB");
            }
    }

    /// <summary>
    /// Seats need a wide window: the third one ends 18 + 128 + 42 = 188 from the left, which fits
    /// into 208 but not into the 41 of a door.
    /// </summary>
    static void Pane(SKCanvas canvas, SKRect area, bool lit, bool seats)
    {
        using var shape = Rounded(area.Left, area.Top, area.Width, area.Height, 16);
        if (!lit)
        {
            using var rim = Line(SKColor.Parse("#FFF4E6"), 9);
            canvas.DrawPath(shape, rim);
        }
        Glass(canvas, shape, lit);
        if (!seats) return;
        for (var i = 0; i < 3; i++)
        {
            using var seat = Ink(SKColor.Parse(lit ? "#D98F4E" : "#4F86B8").WithAlpha(150));
            canvas.DrawRoundRect(area.Left + 18 + i * 64, area.Bottom - 44, 42, 42, 12, 12, seat);
        }
    }

    /// <summary>
    /// Fills the bounds of the shape and lets the clip cut them, so any outline works. Lit glass
    /// has only a warm glow; by day there is a sky, a slanting gleam and a dark inner edge.
    /// </summary>
    static void Glass(SKCanvas canvas, SKPath shape, bool lit)
    {
        var area = shape.Bounds;
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        using (var sky = lit ? Fade(0, area.Top, 0, area.Bottom, SKColor.Parse("#FFEDB2"), SKColor.Parse("#FFCB6B")) : Fade(area.Left, area.Top, area.Right, area.Bottom, SKColor.Parse("#7DB2DA"), SKColor.Parse("#A9D6F0"), SKColor.Parse("#DDF3FD"))) canvas.DrawRect(area, sky);
        if (!lit)
        {
            // The beam leans by .7 of the height: in a window of 208 by 116 it moves 81 to the
            // right on its way up and is 33 wide.
            using (var gleam = Ink(SKColors.White.WithAlpha(90), 1))
            using (var beam = Way($"M{area.Left + 10} {area.Bottom} l{area.Height * .7f} {-area.Height} h{area.Width * .16f} l{-area.Height * .7f} {area.Height} Z")) canvas.DrawPath(beam, gleam);
            // The line is 8 wide on the outline, but the clip keeps only its inner half, which
            // reads as the thickness of the wall.
            using var depth = Line(Violet.WithAlpha(100), 8, 3);
            canvas.DrawPath(shape, depth);
        }
        canvas.Restore();
    }

    /// <summary>Sleepers and two rails on gravel.</summary>
    public void Tracks(SKCanvas canvas, float width, float height)
    {
        Ramp gravel = new("#857F98", "#A49DB0", "#C2BBC6", "#DCD6DA");
        using (var bed = Fade(0, 0, 0, height, gravel.At(.6f), gravel.At(.3f))) canvas.DrawRect(0, 0, width, height, bed);
        // SKColor writes itself as #aarrggbb, which its Parse can read again, so a mixed tone can
        // be handed on as text.
        for (var i = 0; i < 3600; i++) Ball(canvas, Between(0, width), Between(0, height), Between(2, 5), gravel.At(Between(.15f, 1)).ToString());
        // Sleepers are 44 wide every 74, which leaves 30 of gravel between them. The rails follow
        // because they lie on top.
        for (var x = 0f; x < width; x += 74) Block(canvas, x, height * .3f, 44, height * .5f, "#9A7462", 3, 4);
        foreach (var y in new[] { .3f, .66f }) Block(canvas, -10, height * y, width + 20, 8, "#AEB6CE", 3, 3);
    }

    /// <summary>The hall's roof: glass between iron ribs, on two pillars.</summary>
    public void Hall(SKCanvas canvas, float width, float height)
    {
        foreach (var x in new[] { 60, width - 60 })
        {
            Block(canvas, x - 17, 60, 34, height - 60, Iron, 6, 8);
            Block(canvas, x - 30, height - 40, 60, 40, Iron, 8, 8);
            Block(canvas, x - 26, 128, 52, 18, Iron, 6, 6);
            foreach (var side in new[] { -1, 1 })
            {
                using var bow = Way($"M{x + side * 14} 236 Q{x + side * 22} 124 {x + side * 128} 96");
                // One curve is drawn twice, dark and 15 wide, then light and 6 wide, which leaves
                // a dark edge of 4.5 on both sides and makes the rod look round.
                foreach (var (light, thick) in new[] { (.3f, 15f), (.72f, 6f) })
                {
                    using var rod = Line(Tones(Iron).At(light), thick);
                    canvas.DrawPath(bow, rod);
                }
                using var ring = Line(Tones(Iron).At(.42f), 8);
                canvas.DrawCircle(x + side * 40, 122, 17, ring);
            }
        }
        for (var x = 0f; x < width; x += 96)
        {
            using var pane = Fade(x, 0, x + 96, 70, SKColor.Parse("#D8F0FF").WithAlpha(235), SKColor.Parse("#9CCDEE").WithAlpha(235));
            canvas.DrawRect(x, 0, 96, 70, pane);
            using var gleam = Ink(SKColors.White.WithAlpha(120), 1);
            using var beam = Way($"M{x + 14} 70 L{x + 50} 0 h18 L{x + 32} 70 Z");
            canvas.DrawPath(beam, gleam);
            // The rib stands on the left edge of its pane. On the right edge the next pane would
            // paint over half of it.
            Block(canvas, x - 5, -10, 10, 84, Iron, 2, 4);
        }
        // Hides the lower ends of panes and ribs, the tops of the pillars and the ends of the
        // bows, so it has to follow them all.
        Block(canvas, -20, 66, width + 40, 30, Iron, 5, 8);
        // Two rivets for each pane, at 81, the middle of the beam that goes from 66 to 96.
        for (var x = 24f; x < width; x += 48) Ball(canvas, x, 81, 4.5f, "#88A9D0");
    }

    /// <summary>From up there somebody tells the aeroplanes when to land.</summary>
    public void ControlTower(SKCanvas canvas, float width, float height)
    {
        // Only the middle and the shaft's foot depend on the canvas. The lowest window ends at 322
        // and the roof is 184 wide, so a smaller canvas cuts them.
        var x = width / 2;
        using (var shaft = Way($"M{x - 46} {height} L{x - 34} 110 H{x + 34} L{x + 46} {height} Z")) Form(canvas, shaft, "#F6F3F4", 14);
        foreach (var y in new[] { 168, 232, 296 }) Block(canvas, x - 9, y, 18, 26, "#7DB2DA", 7, 4);
        Block(canvas, x - 74, 106, 148, 16, "#FF9A4A", 7, 6);
        using (var cabin = Way($"M{x - 66} 106 L{x - 84} 42 H{x + 84} L{x + 66} 106 Z"))
        {
            Glass(canvas, cabin, lit: false);
            using var rim = Line(SKColor.Parse("#FFFDF8"), 7);
            canvas.DrawPath(cabin, rim);
            // The bars lean outwards from 24 to 31, in nearly the same proportion as the cabin's
            // walls from 66 to 84.
            foreach (var side in new[] { -1, 1 }) canvas.DrawLine(x + side * 24, 106, x + side * 31, 42, rim);
        }
        Block(canvas, x - 92, 26, 184, 18, "#FF9A4A", 8, 7);
        Block(canvas, x - 3, 4, 6, 24, "#8796B5", 3, 3);
        Ball(canvas, x, 6, 6, "#F2647A");
    }

    /// <summary>A clock at ten past ten, as in every shop window.</summary>
    public void Clock(SKCanvas canvas, float size)
    {
        var middle = size / 2;
        using (var shade = Ink(Violet.WithAlpha(90), size * .03f)) canvas.DrawCircle(middle + size * .03f, middle + size * .045f, size * .44f, shade);
        Ball(canvas, middle, middle, size * .45f, "#E8A94A");
        using (var face = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(middle * .8f, middle * .7f), size * .55f, [SKColors.White, SKColor.Parse("#FFF9EA"), SKColor.Parse("#E9DDE0")], [0, .5f, 1], SKShaderTileMode.Clamp) }) canvas.DrawCircle(middle, middle, size * .385f, face);
        for (var i = 0; i < 12; i++)
        {
            // Angles start at twelve and run clockwise, which is why the sine goes to x and the
            // cosine is taken from y: i = 3 gives (1, 0), three o'clock. Every third mark is
            // larger.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 6);
            Ball(canvas, middle + sin * size * .325f, middle - cos * size * .325f, size * (i % 3 == 0 ? .024f : .014f), "#5A6A94");
        }
        // Both hands are one path that bends in the middle, the shorter hour hand to the left. The
        // pin painted last covers the bend.
        using (var hands = Way($"M{middle - size * .17f} {middle - size * .1f} L{middle} {middle} L{middle + size * .22f} {middle - size * .15f}"))
        {
            using var line = Line(SKColor.Parse("#43527E"), size * .04f);
            canvas.DrawPath(hands, line);
        }
        Ball(canvas, middle, middle, size * .035f, "#F2647A");
    }
}
