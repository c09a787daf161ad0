/*
 * Paints a room's surfaces in three ways: floors, shade and paper pixel by pixel through
 * Pixels.Fill with Noise for variety, motifs and light with Skia paints, and windows, curtains and
 * lamps as Clay. The floors share OnFloor for their perspective and Shaded for their light. Twig
 * and Star are motifs in the form that Paper calls. Rug needs an instance because it draws random
 * numbers; the other painters are static. Colours with transparency handed to Pixels.Fill have
 * their alpha already multiplied in.
 */
using System.Numerics;
using SkiaSharp;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>Floors, wallpapers, rugs and windows. What is white here gets each room's own colour.</summary>
sealed class Rooms(int seed) : Brush(seed)
{
    /// <summary>
    /// Surfaces are multiplied by this, or by a blend of it with white, so shade cools a colour and
    /// still keeps its pattern.
    /// </summary>
    static readonly Vector3 violet = new(.62f, .52f, .72f);

    /// <summary>A floor seen from above its front edge: where its point lies, counted in the units of that edge.</summary>
    static Vector2 OnFloor(float x, float y, float width, float height)
    {
        // The scale grows from .6 at the wall to 1 at the front edge. For a width of 1000, the
        // left end is 500 units from the middle at the front but 833 at the wall, where the depth
        // is 1400.
        var scale = .6f + .4f * y / height;
        return new((x - width / 2) / scale, 2100 * (1 / scale - 1));
    }

    /// <summary>Boards that lead to the wall, each with its own grain.</summary>
    public static void Boards(SKCanvas canvas, int width, int height) => Pixels.Fill(canvas, width, height, (x, y) =>
    {
        const float wide = 120, length = 900;
        var at = OnFloor(x, y, width, height);
        var board = MathF.Floor(at.X / wide);
        // The remainder is taken before the sums, so each board is shifted by less than one length
        // and end joints don't line up. It is negative for boards left of the middle; five lengths
        // more keep the value positive, as the remainder below needs. Board -3 shifts by -231 and
        // so starts at 4269.
        var along = at.Y + board * 377 % length + 5 * length;
        // One value per plank, used for its darkness and to shift its grain, so that the pattern
        // breaks off at the joints.
        var own = Noise.At(new(board * 7.3f, MathF.Floor(along / length) * 5.1f, 3));
        var (aside, end) = (at.X - board * wide, along % length);
        var grain = new Vector3(aside * .09f, along * .0045f, own * 90);
        var rings = .5f + .5f * MathF.Sin(aside * .16f + Noise.Rough(grain) * 17);
        var dark = .13f * rings * Noise.At(grain * 2.7f) + .07f * Noise.At(new(aside * .7f, along * .012f, own * 50)) + .17f * own;
        var color = Vector3.Lerp(Vector3.One, new(.6f, .45f, .42f), dark);
        // A dark joint, and the light on the next board's edge.
        var joint = Math.Min(Math.Min(aside, wide - aside), Math.Min(end, length - end) * .4f);
        color = Vector3.Lerp(color, violet * .72f, .75f * Math.Clamp(1.6f - joint, 0, 1));
        if (aside is > 2 and < 6) color *= 1.04f;
        return Shaded(color, y, height);
    });

    /// <summary>Square tiles that shine a little.</summary>
    public static void FloorTiles(SKCanvas canvas, int width, int height) => Pixels.Fill(canvas, width, height, (x, y) =>
    {
        const float side = 190;
        // Half a tile is added so that the middle of the front edge falls in the middle of a tile
        // and not on a joint.
        var at = OnFloor(x, y, width, height) + new Vector2(side / 2);
        var (column, row) = (MathF.Floor(at.X / side), MathF.Floor(at.Y / side));
        var (aside, deep) = (at.X - column * side, at.Y - row * side);
        var edge = Math.Min(Math.Min(aside, side - aside), Math.Min(deep, side - deep) * .5f);
        // The lowest bit also works for the negative columns on the left, where a remainder could
        // be -1 and break the chequer.
        var color = (((int)column + (int)row) & 1) == 0 ? new Vector3(1) : new Vector3(.86f, .92f, .97f);
        color *= .95f + .05f * Noise.At(new(at * .02f, 1)) + .03f * Noise.At(new(column * 3, row * 3, 7));
        color = Vector3.Lerp(color, violet * 1.12f, .6f * Math.Clamp(3 - edge, 0, 1));
        return Shaded(edge is > 3 and < 7 ? color * 1.04f : color, y, height);
    });

    // Next to the wall, and towards the eye, less light arrives.
    static Vector4 Shaded(Vector3 color, float y, float height) =>
        new(color * Vector3.Lerp(Vector3.One, violet, .42f * MathF.Exp(-y / 9) + .16f * y / height), 1);

    /// <summary>Corners and the ceiling lie in the shade, most of all where the light doesn't come from.</summary>
    public static void Corners(SKCanvas canvas, int width, int height) => Pixels.Fill(canvas, width, height, (x, y) =>
    {
        // Falls from 1 at the edge to 0 at its reach, and the square makes it fade softly: halfway
        // there a quarter is left.
        static float Near(float share, float reach) => MathF.Pow(Math.Max(0, 1 - share / reach), 2);
        var depth = .1f * Near(x / width, .24f) + .17f * Near(1 - x / width, .3f) + .14f * Near(y / height, .45f) + .08f * Near(1 - y / height, .2f);
        // Colour and alpha are scaled together, which is premultiplied form. The noise is worth
        // about one 8-bit step and breaks up bands in the slow gradient.
        return new Vector4(.48f, .2f, .38f, 1) * (depth + Noise.At(new(x * 7, y * 7, 0)) * .004f);
    });

    /// <summary>One piece of a wallpaper that goes on to all sides, with its motif in the middle and at the corners.</summary>
    public static void Paper(SKCanvas canvas, float side, Action<SKCanvas, int> motif)
    {
        // All four corners get the same motif, so the quarters cut off at the edges fit together
        // when pieces lie side by side. The middle one gets turn 1 and has to stay within the
        // piece, as nothing completes it beyond the edge. Save and Restore let a motif turn or
        // scale the canvas freely.
        foreach (var (i, (x, y)) in new[] { (0f, 0f), (1, 0), (0, 1), (1, 1), (.5f, .5f) }.Index())
        {
            canvas.Save();
            canvas.Translate(x * side, y * side);
            motif(canvas, i == 4 ? 1 : 0);
            canvas.Restore();
        }
    }

    /// <summary>
    /// Half-clear white over a faint dark copy, so that one motif suits a wall of any colour.
    /// </summary>
    static readonly SKColor light = SKColors.White.WithAlpha(92), shade = SKColor.Parse("#8A4A6A").WithAlpha(18);

    /// <summary>A twig with leaves to both sides.</summary>
    public static void Twig(SKCanvas canvas, int turn)
    {
        canvas.RotateDegrees(turn == 0 ? 24 : -28);
        // The shade goes first, 2 units aside, so the light copy covers all but its edge. The
        // shift is made after the rotation and turns with the twig.
        foreach (var (ink, moved) in new[] { (shade, 2f), (light, 0f) })
        {
            using var line = Line(ink, 3);
            canvas.DrawLine(moved, 34 + moved, moved, -30 + moved, line);
            using var leaf = Ink(ink);
            for (var i = 0; i < 3; i++)
                foreach (var aside in new[] { -1, 1 }) Oval(canvas, aside * 12 + moved, 14 - i * 18 + moved, 23, 10, leaf, aside * -38);
            Oval(canvas, moved, -38 + moved, 10, 20, leaf);
        }
    }

    public static void Star(SKCanvas canvas, int turn)
    {
        using var path = SKPath.ParseSvgPathData("M0 -17 L5 -6 L17 -5 L8 3 L11 15 L0 9 L-11 15 L-8 3 L-17 -5 L-5 -6 Z");
        canvas.RotateDegrees(turn * 20 - 8);
        if (turn == 1) canvas.Scale(.62f);
        foreach (var (ink, moved) in new[] { (shade, 2f), (light, 0f) })
        {
            // Stroking as well as filling makes the star 3 units larger all around and blunts its
            // points.
            using var fill = Line(ink, 6);
            fill.Style = SKPaintStyle.StrokeAndFill;
            canvas.Translate(moved, moved);
            canvas.DrawPath(path, fill);
            canvas.Translate(-moved, -moved);
        }
    }

    /// <summary>White wall tiles with a soft gleam, four to a piece.</summary>
    public static void WallTiles(SKCanvas canvas, float side)
    {
        for (var i = 0; i < 4; i++)
        {
            // i / 2 is a whole division and gives the row, so tile 3 starts at half a side both
            // ways.
            var (x, y) = (i % 2 * side / 2, i / 2 * side / 2);
            using (var joint = Line(shade.WithAlpha(44), 4)) canvas.DrawRect(x, y, side / 2, side / 2, joint);
            // The middle alpha is 96 in the left column and 113 in the right, so that neighbours
            // differ slightly.
            using var tile = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(x, y), new(x + side / 2, y + side / 2), [SKColors.White.WithAlpha(190), SKColors.White.WithAlpha((byte)(96 + i * 17 % 34)), SKColors.White.WithAlpha(70)], [0, .45f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRoundRect(x + 2.5f, y + 2.5f, side / 2 - 5, side / 2 - 5, 7, 7, tile);
            using var gleam = Line(SKColors.White.WithAlpha(170), 2.5f, 1);
            canvas.DrawLine(x + 10, y + 7, x + side * .3f, y + 7, gleam);
        }
    }

    /// <summary>A round rug, woven in rings, with fringes all around.</summary>
    public void Rug(SKCanvas canvas, int width, int height)
    {
        // Flat squeezes the circle to the height: 444 by 234 gives a radius of 200 and a flat of
        // .5. The margins need a width above 44 and a height above 34. The centre lies 4 higher to
        // leave room for the shadow and the lower fringes.
        var (x, y, flat) = (width / 2f, height / 2f - 4, (height - 34f) / (width - 44));
        var radius = width / 2f - 22;
        using (var below = Ink(SKColor.Parse("#3A2060").WithAlpha(80), 6)) Oval(canvas, x + 4, y + 9, radius * 2 + 16, radius * 2 * flat + 12, below);
        for (var i = 0; i < 520; i++)
        {
            // The jitter of .004 is less than half the spacing of about .012, so threads vary
            // without changing places.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 520 + Between(-.004f, .004f));
            var reach = radius + Between(9, 17);
            using var thread = Line(Ramp.Mix(SKColors.White, SKColor.Parse("#B59BC4"), Between(.05f, .45f)), 3.4f);
            // Threads begin 4 units inside the rug, whose woven disc is painted afterwards and
            // hides their roots. The added 5 keeps fringes visible at the top and bottom, where
            // flat shortens them.
            canvas.DrawLine(x + cos * (radius - 4), y + sin * (radius - 4) * flat, x + cos * reach + Between(-3, 3), y + sin * (reach * flat + 5) + 2, thread);
        }
        Pixels.Fill(canvas, width, height, (px, py) =>
        {
            // Dividing by flat undoes the squeeze, so rings and strands are worked out on a true
            // circle.
            var at = new Vector2(px - x, (py - y) / flat);
            var (far, angle) = (at.Length(), MathF.Atan2(at.Y, at.X));
            if (far > radius) return default;
            // Rings are 13 wide and counted from the outside in: at a radius of 200, a point 180
            // from the centre gives 1.54, so it lies in ring 1, just past its middle.
            var ring = (radius - far) / 13;
            // Each ring is a plait: its strands lie aslant.
            var plait = .5f + .5f * MathF.Sin(angle * far / 7 + (((int)ring & 1) == 0 ? 1 : -1) * (ring % 1) * 4.4f);
            var round = MathF.Sin(ring % 1 * MathF.PI);
            var color = (int)ring switch
            {
                1 or 2 or 8 => new Vector3(.78f, .72f, .86f),
                5 => MathF.Sin(angle * 36) > 0 ? new(.8f, .74f, .88f) : Vector3.One,
                _ => Vector3.One,
            };
            color *= .82f + .1f * round + .08f * plait * round + .03f * Noise.At(new(px * .2f, py * .4f, 1));
            // The last unit before the rim fades out, colour and alpha alike, for a smooth edge.
            return new Vector4(color * Vector3.Lerp(Vector3.One, violet, .14f * Math.Clamp(at.X / radius + at.Y / radius, 0, 1)), 1) * Math.Clamp(radius - far, 0, 1);
        });
    }

    /// <summary>A frame with four panes and a sill. What lies outside shows through it.</summary>
    public static Clay Window()
    {
        var paint = Skin.Plain("#FFFDF8", .3f);
        var frame = Box(0, 0, 0, 360, 300, 20, 7);
        // Openings 150 by 121 leave 14 between panes both ways, 23 at the sides and 22 above and
        // below. They are deeper than the frame, so they go right through.
        foreach (var (x, y) in new[] { (-82, 22), (82, 22), (-82, 157), (82, 157) }) frame = frame.Without(Box(x, y, -40, 150, 121, 100, 9), 3);
        return new Clay { Hangs = true }.Add(paint, frame, Box(0, -16, 0, 404, 20, 44, 7));
    }

    /// <summary>The left one of a pair of curtains, tied back below its middle.</summary>
    public static Clay Curtain()
    {
        // The share of the full width at a height: half at 120, where the curtain is tied, and all
        // of it from 310 upwards.
        static Wide Broad(Wide y) => .5f + .5f * Min((y - 120) * (y - 120) / 190 / 190, 1);
        static Wide Folds(Wide3 p) => 8 * Cos((p.X + 60) * .165f + Sin(p.Y * .008f) * .8f);
        // Leads a point of the gathered curtain back to the straight cloth, with the left edge at
        // -60 held fast. At the tie, x = 0 becomes 60, the cloth's right edge, so the curtain is
        // 60 wide there and its folds close up with it.
        static Wide3 Straight(Wide3 p) => new((p.X + 60) / Broad(p.Y) - 60, p.Y, p.Z);
        var cloth = Box(0, 0, 18, 120, 390, 16, 7).Folded(Folds, 9);
        // Squeezing makes the measured distance larger than the true one, and the factor .8 takes
        // back part of that. The band, 74 wide around -30, sticks out 7 on either side of the
        // gathered cloth.
        return new Clay { Hangs = true }
            .Add(Skin.Cloth("#FFFFFF", .1f) with { Glow = .3f }, cloth with { Distance = p => cloth.Distance(Straight(p)) * .8f })
            .Add(Skin.Cloth("#E8DDF2", .2f), Puffed(-30, 120, 27, 74, 16, 46, 4));
    }

    /// <summary>The sun's way through a window, down to the floor on the right: four panes of light.</summary>
    public static void Sunbeam(SKCanvas canvas, float width, float height)
    {
        canvas.Save();
        // Places the panes in units of one pane, leaning right as they come nearer: (0, 0) lands
        // at .36 of the width and .77 of the height. The blur of .012 is in these units too. The
        // beam below ends on the same patch of floor, so change both together.
        canvas.Concat(new SKMatrix(width * .22f, width * .12f, width * .36f, 0, height * .2f, height * .77f, 0, 0, 1));
        using (var pane = Ink(SKColors.White.WithAlpha(165), .012f))
            foreach (var (x, y) in new[] { (0, 0), (1.04f, 0), (0, .52f), (1.04f, .52f) }) canvas.DrawRect(x, y, .96f, .46f, pane);
        canvas.Restore();
        // The invariant format keeps a decimal point in the path under any culture; a comma would
        // be read as a separator.
        using var beam = SKPath.ParseSvgPathData(FormattableString.Invariant($"M{width * .04f} {height * .32f} L{width * .04f} {height * .04f} H{width * .36f} L{width * .82f} {height * .77f} L{width * .93f} {height * .97f} H{width * .48f} Z"));
        using var air = new SKPaint
        {
            IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9),
            Shader = SKShader.CreateLinearGradient(new(width * .2f, 0), new(width * .7f, height), [SKColors.White.WithAlpha(66), SKColors.White.WithAlpha(8)], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(beam, air);
    }

    /// <summary>What lamps add in the dark: a warm light around each.</summary>
    public static void Lights(SKCanvas canvas, params ReadOnlySpan<(float X, float Y, float Reach)> lamps)
    {
        foreach (var (x, y, reach) in lamps)
        {
            // The last colour is fully clear, so the light ends without a visible rim at its
            // reach.
            using var glow = new SKPaint { Shader = SKShader.CreateRadialGradient(new(x, y), reach, [SKColor.Parse("#E8FFF3C4"), SKColor.Parse("#78FFD98A"), SKColor.Parse("#28FFC070"), SKColor.Parse("#00FFB060")], [0, .14f, .45f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawCircle(x, y, reach, glow);
        }
    }

    /// <summary>Where the small lamps hang on their wire, from left to right.</summary>
    static IEnumerable<Vector2> Bulbs(float width) => Enumerable.Range(0, 11).Select(i => new Vector2((i + .5f) / 11 * (width - 60) + 30, 40 + 62 * MathF.Sin((i + .5f) / 11 * MathF.PI)));

    public static void FairyLights(SKCanvas canvas, int width, int height)
    {
        var bulbs = Bulbs(width).ToArray();
        string[] colors = ["#FF8FA8", "#FFD35C", "#8ADBA0", "#8FC4FF"];
        var clay = new Clay { Hangs = true };
        // Turns a place on the canvas into one in the clay, where x counts from the middle and y
        // goes upwards.
        Vector3 At(Vector2 p) => new(p.X - width / 2f, (height - Clay.Front - p.Y) / .954f + 4, 14);
        for (var i = 0; i < bulbs.Length; i++)
        {
            // Each lamp brings the wire from the one before it, so the first has none.
            if (i > 0) clay.Add("#8A6A78", Rod(At(bulbs[i - 1]) + new Vector3(0, 15, 0), At(bulbs[i]) + new Vector3(0, 15, 0), 4));
            var at = At(bulbs[i]);
            clay.Add(Skin.Plain(colors[i % 4], .6f) with { Glow = .25f }, Ball(at.X, at.Y, at.Z, 20, 27, 20)).Add("#8A6A78", Round(at.X, at.Y + 9, at.Z, 10, 11, 9, 2));
        }
        clay.Paint(canvas, width, height);
    }

    public static void FairyGlow(SKCanvas canvas, int width) => Lights(canvas, [.. Bulbs(width).Select(b => (b.X, b.Y, 66f))]);

    /// <summary>Paper with fibres, and washes of colour that have run towards its corners.</summary>
    public static void Sheet(SKCanvas canvas, int width, int height) => Pixels.Fill(canvas, width, height, (x, y) =>
    {
        var (aside, down) = (x / width * 2 - 1, y / height * 2 - 1);
        // Zero in the middle, about .47 halfway along a side edge and 1 in the corners. Squaring
        // it below holds the washes back from the edges' middles.
        var rim = Math.Clamp((MathF.Sqrt(aside * aside * .8f + down * down * .75f) - .62f) * 1.7f, 0, 1);
        // Noise below about .2 gives no wash at all, which leaves bare patches between the stains.
        var wash = rim * rim * Math.Clamp(Noise.Rough(new(x * .011f, y * .011f, 4)) * 2.2f - .45f, 0, 1);
        var tint = Vector3.Lerp(new(1, .8f, .72f), Vector3.Lerp(new(.72f, .88f, .95f), new(.86f, .78f, .97f), (aside + 1) / 2), Math.Clamp(.5f + down * .5f + (Noise.At(new(x * .006f, y * .006f, 9)) - .5f) * 1.3f, 0, 1));
        // The last noise changes much faster across than down, which draws it out into upright
        // fibres.
        var paper = Vector3.Lerp(new(1, .975f, .915f), new(1, .935f, .82f), Math.Clamp(.5f + down * .5f, 0, 1)) * (.985f + .02f * Noise.At(new(x * .5f, y * .5f, 2)) + .012f * Noise.At(new(x * .9f, y * .12f, 6)));
        return new(Vector3.Lerp(paper, tint, wash * .85f), 1);
    });
}
