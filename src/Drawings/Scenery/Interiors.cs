/*
 * Paints the insides of public places with brushes inherited from Relief: crayon pictures, a
 * wainscot, a stage cloth, a bus side, a glass front and a circus. Each public method paints one
 * whole and works from back to front, so later steps hide the edges of earlier ones and their
 * order matters. Drawings hands each sheet to House, Flower or Rainbow, and these three draw
 * through Crayon. Bus and GlassFront erase pixels to open their windows, so they have to paint on
 * a layer of their own that is laid over the view afterwards.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>What covers the walls of public places.</summary>
sealed class Interiors(int seed) : Relief(seed)
{
    /// <summary>Three sheets that children drew with crayons: a house, a flower and a rainbow.</summary>
    public void Drawings(SKCanvas canvas, float width, float height)
    {
        // The index places, tilts and pins each sheet: 0 hangs at 17 % of the width turned by -5
        // degrees, 1 at 50 %, straight and a tenth of the height higher, 2 at 83 % turned by 5. A
        // fourth drawing needs a fourth pin colour too, or the index runs past that array.
        Action<SKCanvas>[] sheets = [House, Flower, Rainbow];
        foreach (var (i, draw) in sheets.Index())
        {
            canvas.Save();
            canvas.Translate(width * (.17f + i * .33f), height * (i == 1 ? .44f : .54f));
            canvas.RotateDegrees(i * 5 - 5);
            using (var sheet = Rounded(-50, -62, 100, 124, 3))
            {
                Cast(canvas, sheet, 6, .25f);
                Form(canvas, sheet, "#FFFDF4", 3);
            }
            // The canvas is still moved and turned here, so a drawing works around the sheet's
            // middle, with x from -50 to 50 and y from -62 to 62. The pin comes after it to lie on
            // top.
            draw(canvas);
            Ball(canvas, 0, -55, 5, new[] { "#F2647A", "#5AA9F0", "#57C568" }[i]);
            canvas.Restore();
        }
    }

    /// <summary>A line of wax: broad, uneven, drawn twice.</summary>
    void Crayon(SKCanvas canvas, string color, FormattableString data, float width = 5)
    {
        // The data is a FormattableString, so its numbers reach Way unformatted. Callers write the
        // $ even before data without numbers, because a plain string does not convert to this
        // type.
        using var way = Way(data);
        // Three passes, each shifted by up to 1 and 60 to 100 % as broad as asked: width 5 gives
        // lines of 3 to 5. At alpha 130 of 255 one pass covers about half; where three overlap, 1
        // - .49 * .49 * .49 makes about 88 %, so the rims stay paler than the core.
        for (var i = 0; i < 3; i++)
        {
            using var wax = Line(SKColor.Parse(color).WithAlpha(130), width * Between(.6f, 1));
            canvas.Save();
            canvas.Translate(Between(-1, 1), Between(-1, 1));
            canvas.DrawPath(way, wax);
            canvas.Restore();
        }
    }

    void House(SKCanvas canvas)
    {
        Crayon(canvas, "#57B35F", $"M-42 44 q8 -8 14 0 q8 -8 14 0 q8 -8 14 0 q8 -8 14 0 q8 -8 14 0 q8 -8 14 0");
        Crayon(canvas, "#5AA9F0", $"M-22 38 V2 H22 V38 M-6 38 V18 H8 V38");
        Crayon(canvas, "#EF5B55", $"M-30 4 L0 -24 L30 4 Z M-18 -4 H18 M-10 -12 H10");
        // The sun is one large arc that ends .1 beside its start. With both ends on the same point
        // an arc is left out, so this tiny gap is what makes the circle appear.
        Crayon(canvas, "#FFB52E", $"M34 -36 a7 7 0 1 0 .1 0 M18 -30 h-8 M24 -18 l-5 5 M36 -14 v7");
    }

    void Flower(SKCanvas canvas)
    {
        Crayon(canvas, "#57B35F", $"M0 48 Q4 20 0 2 M0 34 Q-22 32 -24 14 Q-4 16 0 34 M2 28 Q22 26 24 8 Q6 10 2 28");
        Crayon(canvas, "#F2647A", $"M0 -8 Q-14 -10 -12 -24 Q-30 -22 -24 -8 Q-34 6 -16 6 Q-8 20 0 6 Q8 20 16 6 Q34 6 24 -8 Q30 -22 12 -24 Q0 -38 -12 -24");
        Crayon(canvas, "#FFB52E", $"M0 -12 a7 7 0 1 0 .1 0 a4 4 0 1 0 .1 3", 6);
    }

    void Rainbow(SKCanvas canvas)
    {
        string[] colors = ["#EF5B55", "#FF9A3D", "#FFD23F", "#57C568", "#5AA9F0", "#A06BE0"];
        // Each band lies 5 further in than the one before, which is Crayon's default width, so
        // they touch: the first arc runs from -40 to 40 with radii 40 and 44, the sixth from -15
        // to 15 with 15 and 19. The clouds follow to cover the feet.
        for (var i = 0; i < colors.Length; i++) Crayon(canvas, colors[i], $"M{-40 + i * 5} 24 A{40 - i * 5} {44 - i * 5} 0 0 1 {40 - i * 5} 24");
        Crayon(canvas, "#9CC4EA", $"M-44 30 q4 -12 14 -6 q10 -8 12 4 q4 8 -8 8 h-14 q-8 -2 -4 -6 M20 30 q4 -12 14 -6 q10 -8 12 4 q4 8 -8 8 h-14 q-8 -2 -4 -6");
    }

    /// <summary>One panel of a wainscot, which goes on to both sides. What is white in it takes a colour.</summary>
    public void Panel(SKCanvas canvas, float side)
    {
        // Ground and rail reach past both sides, by 2 and by 8, so that panels set side by side
        // leave no gap. The two fields stay inside: for a side of 100 they span 10 to 90 and 20 to
        // 80 across.
        Block(canvas, -2, -2, side + 4, side + 4, "#EFE9F2", 0, 4);
        Block(canvas, side * .1f, side * .16f, side * .8f, side * .7f, "#FFFFFF", 8, 8);
        Block(canvas, side * .2f, side * .27f, side * .6f, side * .48f, "#F6F1F8", 6, 6);
        Block(canvas, -8, -4, side + 16, side * .09f, "#FFFFFF", 3, 4);
    }

    /// <summary>The cloth behind a stage: a night sky with golden stars, in soft folds.</summary>
    public void Backcloth(SKCanvas canvas, float width, float height)
    {
        Ramp night = new("#3B3170", "#54479A", "#7163B8", "#9483D2");
        for (var x = 0; x < width; x += 4)
        {
            // Two waves of different length, the first bent by a third, give a fold between -1 and
            // 1 that does not look regular. The next line makes the middle 1 and the edges .45.
            // Together they choose the tones: halfway down, the middle gets .75 and the edges
            // about .5, each give or take .1.
            var fold = MathF.Sin(x * .052f + MathF.Sin(x * .011f) * 2) * .5f + MathF.Sin(x * .021f) * .5f;
            var near = 1 - MathF.Abs(x / width - .5f) * 1.1f;
            using var thread = Fade(0, 0, 0, height, night.At(.12f + near * .3f + fold * .1f), night.At(.3f + near * .45f + fold * .1f), night.At(.1f + near * .4f + fold * .12f));
            canvas.DrawRect(x, 0, 4, height, thread);
        }
        for (var i = 0; i < 34; i++)
        {
            // Multiples of .618 and .7549, taken modulo 1, scatter the stars evenly without
            // chance, so their places stay the same for any seed and just their sizes vary. Star 1
            // stands at .1 + .8 * .618, about 59 % of the width.
            var (x, y, size) = (width * (.1f + .8f * (i * .618f % 1)), height * (.14f + .6f * (i * .7549f % 1)), Between(5, 13));
            using var star = Way($"M{x} {y - size} L{x + size * .28f} {y - size * .28f} L{x + size} {y} L{x + size * .28f} {y + size * .28f} L{x} {y + size} L{x - size * .28f} {y + size * .28f} L{x - size} {y} L{x - size * .28f} {y - size * .28f} Z");
            using var gold = Ink(SKColor.Parse("#FFE3A0").WithAlpha(130), .8f);
            canvas.DrawPath(star, gold);
        }
        using var foot = Fade(0, height - 46, 0, height, Violet.WithAlpha(0), Violet.WithAlpha(150));
        canvas.DrawRect(0, height - 46, width, 46, foot);
    }

    /// <summary>The side of a bus from within: what lies outside shows through its four windows.</summary>
    public void Bus(SKCanvas canvas, float width, float height)
    {
        var middle = width / 2;
        Block(canvas, -10, -10, width + 20, height + 20, "#FFE08F", 0, 6);
        using (var ceiling = Fade(0, 0, 0, 150, SKColor.Parse("#FFFDF6"), SKColor.Parse("#F2E6DC"))) canvas.DrawRect(0, 0, width, 138, ceiling);
        using (var shade = Fade(0, 138, 0, 166, Violet.WithAlpha(80), Violet.WithAlpha(0))) canvas.DrawRect(0, 138, width, 28, shade);
        for (var x = 60f; x < width; x += 240) Block(canvas, x, 26, 120, 26, "#FFFBE6", 13, 6);
        // Four windows 540 apart lie evenly about the middle, at -810, -270, 270 and 810. Their
        // sizes are fixed, so a picture narrower than 2146 cuts the outer frames.
        for (var i = 0; i < 4; i++)
        {
            var x = middle - 810 + i * 540;
            Block(canvas, x - 263, 142, 526, 366, "#FFF8EA", 50, 10);
            // Clear turns the pixels transparent, whatever was painted there. The frame therefore
            // comes first, leaving a rim of 18 round the hole, and the gloss, rail and straps come
            // later or they would be cut away.
            using (var hole = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear }) canvas.DrawRoundRect(x - 245, 160, 490, 330, 36, 36, hole);
            using var pane = Rounded(x - 245, 160, 490, 330, 36);
            canvas.Save();
            // The stroke runs along the pane's edge, and the clip keeps the half that falls
            // inside, which gives the wall its thickness. The beams are held within the glass in
            // the same way.
            canvas.ClipPath(pane, antialias: true);
            using (var depth = Line(Violet.WithAlpha(110), 14, 5)) canvas.DrawPath(pane, depth);
            using (var gleam = Ink(SKColors.White.WithAlpha(62), 1))
            using (var beam = Way($"M{x - 190} 490 L{x - 20} 160 h74 L{x - 116} 490 Z M{x - 92} 490 L{x + 78} 160 h22 L{x - 70} 490 Z")) canvas.DrawPath(beam, gleam);
            canvas.Restore();
        }
        Block(canvas, -20, height - 214, width + 40, 10, "#F3B94A", 4, 4);
        Block(canvas, -20, 84, width + 40, 15, "#D9E1F0", 7, 6);
        // Nine straps, as both ends count. They start at 94, within the rail that ends at 99, and
        // meet the tip of the ring at 136. Each ring is drawn broad and dark, then narrow and
        // light, to look round.
        for (var x = middle - 720; x <= middle + 720; x += 180)
        {
            using (var strap = Line(Tones("#FF9A4A").At(.45f), 9)) canvas.DrawLine(x, 94, x, 136, strap);
            using var ring = Way($"M{x - 21} 172 H{x + 21} L{x} 136 Z");
            foreach (var (thick, light) in new[] { (11f, .3f), (5f, .8f) })
            {
                using var handle = Line(Tones("#FF9A4A").At(light), thick);
                canvas.DrawPath(ring, handle);
            }
        }
    }

    /// <summary>A wall of glass between white posts.</summary>
    public void GlassFront(SKCanvas canvas, float width, float height)
    {
        Block(canvas, -10, -10, width + 20, height + 20, "#E9F0F9", 0, 6);
        // Panes are 602 wide in steps of 620, which leaves posts of 18. The limit drops a pane of
        // which less than about 50 would be seen: a width of 1280 gets two, starting at 39 and
        // 659.
        for (var x = 30f; x < width - 60; x += 620)
        {
            using (var hole = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear }) canvas.DrawRoundRect(x + 9, 140, 602, 540, 22, 22, hole);
            using var pane = Rounded(x + 9, 140, 602, 540, 22);
            canvas.Save();
            canvas.ClipPath(pane, antialias: true);
            using (var depth = Line(Violet.WithAlpha(90), 16, 6)) canvas.DrawPath(pane, depth);
            using (var gleam = Ink(SKColors.White.WithAlpha(46), 1))
            using (var beam = Way($"M{x + 60} 680 L{x + 330} 140 h90 L{x + 150} 680 Z M{x + 180} 680 L{x + 450} 140 h26 L{x + 206} 680 Z")) canvas.DrawPath(beam, gleam);
            canvas.Restore();
        }
        Block(canvas, -10, 676, width + 20, 16, "#FFFFFF", 6, 6);
    }

    /// <summary>Inside a circus: stripes come down from the top of the tent, and around the ring the seats are full.</summary>
    public void Circus(SKCanvas canvas, float width, float height)
    {
        var (middle, floor) = (width / 2, height - 344);
        for (var i = -17; i <= 17; i++)
        {
            var tones = Tones(i % 2 == 0 ? "#FFF3DC" : "#F78A98");
            // Stripes are 40 apart at the top and 216 at the floor, and each is 1 wider than its
            // step so that no seam shows between neighbours. Testing for 0 also works for negative
            // i, where an odd remainder is -1.
            using var stripe = Way($"M{middle + i * 40 - 20} -160 L{middle + i * 216 - 108} {floor} H{middle + i * 216 + 109} L{middle + i * 40 + 21} -160 Z");
            using (var cloth = Fade(middle + i * 190 - 100, 0, middle + i * 190 + 100, 0, tones.At(.68f), tones.At(.56f), tones.At(.38f))) canvas.DrawPath(stripe, cloth);
        }
        using (var dusk = Fade(0, 0, 0, floor, Violet.WithAlpha(80), Violet.WithAlpha(0), Violet.WithAlpha(40))) canvas.DrawRect(0, 0, width, floor, dusk);
        string[] clothes = ["#8FBEF5", "#FFD466", "#9ED67E", "#C2A0F2", "#FFB072"], skins = ["#F7CDB0", "#A5765F", "#FFDDB4", "#C99678"], hair = ["#6B4A44", "#F0B860", "#4E4660", "#B8674A"];
        // The back row comes first, and each row's rail covers the laps of its own people. Rows
        // are shifted by 45, half a seat, so faces show between the heads in front.
        for (var row = 2; row >= 0; row--)
        {
            var y = floor - 16 - row * 62;
            for (var i = -11; i <= 11; i++)
            {
                // Adding 40 keeps kind at 29 or more, since a negative remainder would be no valid
                // index. Five clothes against four heads of hair repeat a pairing after 20 seats.
                var (x, kind) = (middle + i * 90 + row * 45 + Between(-6, 6), i + 40 + row * 3);
                Block(canvas, x - 33, y - 56, 66, 74, clothes[kind % clothes.Length], 26, 9);
                Ball(canvas, x, y - 82, 28, hair[kind % hair.Length]);
                Ball(canvas, x, y - 76, 24, skins[kind * 3 % skins.Length]);
                using var eye = Ink(SKColor.Parse("#4A3B55"));
                foreach (var side in new[] { -1, 1 }) canvas.DrawCircle(x + side * 8, y - 78, 2.8f, eye);
                using var smile = Line(SKColor.Parse("#B8505C"), 2.6f);
                using var mouth = Way($"M{x - 7} {y - 68} q7 7 14 0");
                canvas.DrawPath(mouth, smile);
            }
            Block(canvas, -20, y, width + 40, 48, row % 2 == 0 ? "#8C79E0" : "#A090EA", 6, 8);
        }
        // Seats are farther away than the ring.
        using (var haze = Ink(SKColor.Parse("#FFF0DC").WithAlpha(92))) canvas.DrawRect(0, 0, width, floor, haze);
        using (var ground = Fade(0, floor, 0, height, SKColor.Parse("#D9A468"), SKColor.Parse("#E9BE82"))) canvas.DrawRect(0, floor, width, height - floor, ground);
        foreach (var (rise, color) in new[] { (0, "#E8505F"), (34, "#FFF0D6"), (48, "#E8505F") })
        {
            // Each wall fills down to the lower edge and the next one covers it, so 34 of the
            // first red and 14 of the cream remain. A curve passes halfway between its ends and
            // its control point: the top edge is at floor + 42 in the middle, the sand at floor +
            // 127.
            using var wall = Way($"M-200 {floor + 150 + rise} Q{middle} {floor - 66 + rise} {width + 200} {floor + 150 + rise} V{height + 20} H-200 Z");
            Form(canvas, wall, color, 12);
        }
        using var ring = Way($"M-200 {floor + 236} Q{middle} {floor + 18} {width + 200} {floor + 236} V{height + 20} H-200 Z");
        Ramp sand = new("#D3A266", "#EBC48A", "#F9DDAA", "#FFEBC4", "#FFF8E2");
        using (var bed = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(middle, floor + 200), width * .56f, [sand.At(.9f), sand.At(.55f), sand.At(.3f)], SKShaderTileMode.Clamp) }) canvas.DrawPath(ring, bed);
        Daub(canvas, ring, sand, 240, 70, 60);
        // The glow lies over tent, seats and sand; the flags come after it and keep their full
        // colour.
        using (var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(middle, floor - 120), 800, [SKColor.Parse("#FFFBE4").WithAlpha(120), SKColor.Parse("#FFFBE4").WithAlpha(0)], SKShaderTileMode.Clamp) }) canvas.DrawRect(0, 0, width, height, light);
        for (var i = 0; i < 15; i++)
        {
            var (x, y) = (i * 138f - 20, 24 + 22 * MathF.Sin(i * 1.9f));
            using var flag = Way($"M{x} {y} h104 l-52 88 Z");
            Cast(canvas, flag, 9, .22f);
            Form(canvas, flag, clothes[i % clothes.Length], 7);
        }
    }
}
