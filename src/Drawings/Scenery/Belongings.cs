/*
 * Models everyday things as solid bodies with skins, one method for each thing. A method joins,
 * cuts and turns simple bodies, and hands them with a skin to a new Clay, whose Add calls are
 * chained. Patterns are worked out from the place on the surface, so they must agree with the
 * measures of the body they cover. Where chance is used its seed is fixed, and the order of the
 * draws decides the shape.
 */
using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>Things whose emoji a small child would take for something else. Each stands on the ground with its middle at 0, and fills about 420.</summary>
static class Belongings
{
    const string Steel = "#C9D6E6";

    // A cord or a handle through these points, without corners.
    static Body Curved(float thick, params Vector3[] way)
    {
        // Each round cuts the corners: the ends stay, and every stretch gives points at a quarter
        // and three quarters of its length. That doubles the count, so 5 points become 40 after
        // three rounds. At least one point is needed.
        for (var times = 0; times < 3; times++)
            way = [way[0], .. way.Zip(way.Skip(1)).SelectMany(part => new[] { Vector3.Lerp(part.First, part.Second, .25f), Vector3.Lerp(part.First, part.Second, .75f) }), way[^1]];
        return Bent(thick, way);
    }

    /// <summary>
    /// New at every read, because Add changes the clay it is called on. A kept one would collect
    /// the parts of all things.
    /// </summary>
    static Clay Thing => new() { IsInRoom = false };

    /// <summary>Its quill is at the lower left.</summary>
    public static Clay Feather(string tip = "#2F8DF0")
    {
        const float slant = -47, high = 208;
        var middle = new Vector3(0, high, 0);
        // It is bent a little, and leans.
        Body Bowed(Body part) => new Body(p => part.Distance(new(p.X, p.Y + p.X * p.X * .0009f, p.Z)) * .9f, part.Middle, part.Half + new Vector3(0, 40, 0)).Turned(slant, around: middle);
        Vector3 Barbs(Vector3 p, Vector3 _)
        {
            // The colour is asked for on the leaning feather. This turns the place back, so that
            // q.X runs along the quill again; it must use the same slant and middle as the body.
            var q = Vector3.Transform(p - middle, Matrix4x4.CreateRotationZ(slant * MathF.PI / 180));
            // Taking off the distance from the quill makes the fine lines slant to both sides like
            // a V. The square is the same bend that the body gets, so the lines meet on the quill.
            var fine = .5f + .5f * MathF.Sin((q.X - MathF.Abs(q.Y + q.X * q.X * .0009f) * 1.2f) * .42f);
            return Vector3.Lerp(Skin.Mixed("#F4FAFF"), Skin.Mixed(tip), Math.Clamp((q.X + 100) / 230, 0, 1)) * (.84f + .16f * fine);
        }
        // Still straight and level here. It is bent and leaned only after the openings are cut, so
        // their places are given along the flat feather.
        var vane = Puffed(40, high, 0, 344, 150, 26, 2.3f);
        // Here and there it is open.
        foreach (var (x, side, wide) in new[] { (-60f, -1, 15f), (52, 1, 17), (84, -1, 13) })
            vane = vane.Without(Rod(new(x, high + side * 26, 0), new(x + 66, high + side * 96, 0), 3, wide), 5);
        return Thing
            .Add(new Skin(Barbs, .15f), Bowed(vane), Bowed(Ball(-124, high + 26, 4, 60, 40, 20)), Bowed(Ball(-128, high - 24, 4, 56, 36, 20)))
            .Add(Skin.Plain("#FFF6E0", .4f), Bowed(Rod(new(-226, high, 8), new(176, high, 15), 16, 5)));
    }

    /// <summary>A closed box with its tape.</summary>
    public static Clay Parcel()
    {
        // The noise changes slowest along x, which draws it out into fibres lying across the box.
        var card = new Skin((p, _) => Skin.Mixed("#D9A268") * (.9f + .16f * Noise.Rough(p * new Vector3(.02f, .2f, .1f))), .05f);
        // Every layer stands 2 further out than the one below it, or it would not be seen: the
        // card ends at z 150, the label at 152 and the writing on it at 154. The thin cut in the
        // top is the gap between the flaps.
        return Thing
            .Add(card, Box(0, 0, -150, 420, 316, 300, 9).Without(Box(0, 310, -160, 440, 30, 3, 0).Moved(new(0, 0, 160)), 3))
            .Add(Skin.Plain("#F6DFB4", .5f), Box(0, 312, -152, 74, 6, 304, 2), Box(0, 220, 146, 74, 97, 6, 2))
            .Add(Skin.Plain("#FFFFFF", .1f), Box(112, 44, 147, 118, 84, 5, 2))
            .Add(Skin.Plain("#5B6B8C", .1f), Box(112, 98, 150, 84, 9, 4, 2), Box(96, 76, 150, 52, 9, 4, 2))
            .Add(Skin.Plain("#A5673A", .1f), new[] { -150, -96 }.SelectMany(x => new[] { Rod(new(x, 48, 150), new(x, 108, 150), 9), Rod(new(x - 18, 88, 150), new(x, 110, 150), 9), Rod(new(x + 18, 88, 150), new(x, 110, 150), 9) }));
    }

    /// <summary>It sails to the left.</summary>
    public static Clay Steamer()
    {
        // The turned box cuts the bow on the left; the other two level the deck at 146 and the
        // bottom at 12.
        var hull = Puffed(0, 100, 0, 476, 250, 130, 3.4f).Without(Box(-300, -70, -200, 150, 260, 400, 0).Turned(-28), 12).Without(Box(0, 146, -200, 600, 300, 400, 0), 5).Without(Box(0, -60, -200, 600, 72, 400, 0), 5);
        Vector3 Painted(Vector3 p, Vector3 _) => Skin.Mixed(p.Y < 52 ? "#E5404A" : p.Y < 62 ? "#FFFFFF" : "#2F6FC4");
        // Each storey starts 4 below the top of the one under it, as the cabin at 148 does on a
        // deck that ends at 152, so no gap shows. Change one height and those above must follow.
        return Thing
            .Add(new Skin(Painted, .5f), hull)
            .Add(Skin.Wood("#E3B27F"), Box(0, 138, -46, 430, 14, 92, 5))
            .Add(Skin.Plain("#FFFFFF", .4f), Box(20, 148, -40, 310, 62, 80, 10), Box(-6, 206, -34, 210, 54, 68, 10), Box(-66, 256, -30, 92, 46, 60, 9), Box(-66, 298, -36, 108, 10, 72, 4))
            .Add(Skin.Plain("#F2504B", .5f), Round(42, 252, 0, 118, 66, 60, 6)).Add(Skin.Plain("#FFFFFF", .4f), Round(42, 318, 0, 22, 66, 64, 4)).Add(Skin.Plain("#3B3F55", .4f), Round(42, 356, 0, 22, 66, 66, 5))
            .Add(Skin.Plain("#4F7FB8", .9f), [.. Enumerable.Range(0, 6).Select(i => Ball(i * 48 - 100, 180, 41, 25, 25, 8)), .. Enumerable.Range(0, 4).Select(i => Ball(i * 46 - 76, 232, 35, 23, 23, 8)), Box(-84, 268, 27, 30, 22, 6, 3), Box(-48, 268, 27, 30, 22, 6, 3)])
            .Add(Skin.Plain("#FFD76A", .8f), Enumerable.Range(0, 7).Select(i => Ball(i * 54 - 162, 104, 64, 22, 22, 10)));
    }

    /// <summary>Found in the earth, with two handles.</summary>
    public static Clay Amphora()
    {
        Vector3 Painted(Vector3 p, Vector3 _)
        {
            var turn = MathF.Atan2(p.X, p.Z) * 5;
            // Three rings, and a zigzag between 185 and 229 that is 8 thick to each side. Where
            // turn is 0 its line is at 229, and where turn is 1 at 185. Adding 20 keeps the left
            // side positive, as a remainder below 0 would break the zigzag.
            var isDark = p.Y is > 150 and < 162 or > 252 and < 264 or > 372 and < 384 || MathF.Abs(p.Y - 207 - 22 * (MathF.Abs((turn + 20) % 2 - 1) * 2 - 1)) < 8;
            return Skin.Mixed(isDark ? "#5A2F2A" : "#E08A4E") * (.92f + .14f * Noise.Rough(p * .05f));
        }
        var body = Puffed(0, 206, 0, 270, 320, 270, 2.1f).With(Round(0, 0, 0, 60, 150, 84, 10), 22).With(Round(0, 330, 0, 92, 116, 104, 10), 34);
        // The neck is solid up to 422. The dark disc on top of it, inside the ring, passes for the
        // opening.
        return Thing
            .Add(new Skin(Painted, .35f), body, Ring(0, 426, 0, 158, 28))
            .AddBoth(Skin.Plain("#C8703C", .35f), side => Curved(26, new(side * 48, 396, 0), new(side * 104, 404, 0), new(side * 146, 372, 0), new(side * 152, 326, 0), new(side * 112, 284, 0)))
            .Add(Skin.Plain("#4A2A26", .1f), Round(0, 424, 0, 8, 112, 112, 2));
    }

    /// <summary>For flowers.</summary>
    public static Clay Vase()
    {
        Vector3 Painted(Vector3 p, Vector3 _)
        {
            // The angle times 108 is roughly the length along the belly, so the flowers are not
            // squeezed.
            var (turn, high) = (MathF.Atan2(p.X, p.Z) * 108, p.Y - 176);
            // Repeats every 90, with 0 in the middle of a flower: a turn of 45 gives 0, and a turn
            // of 0 gives -45, the border between two. The 900 keeps the remainder positive.
            var x = (turn + 900) % 90 - 45;
            var (far, petal) = (MathF.Sqrt(x * x + high * high), MathF.Cos(MathF.Atan2(high, x) * 5));
            // Five petals, as the edge swings between 17 and 35 from the middle. That stays under
            // 45, so neighbours don't touch.
            return Skin.Mixed(far < 11 ? "#FFC93C" : far < 26 + 9 * petal ? "#3F7FE0" : p.Y is > 88 and < 99 or > 264 and < 275 or > 404 ? "#3F7FE0" : "#F4F8FF");
        }
        return Thing.Add(new Skin(Painted, .8f), Puffed(0, 176, 0, 290, 300, 290, 2.2f).With(Round(0, 0, 0, 50, 160, 140, 10), 24).With(Round(0, 290, 0, 132, 108, 178, 12).Without(Round(0, 330, 0, 120, 70, 150, 6), 6), 40));
    }

    /// <summary>With its cord, and both pins in sight.</summary>
    public static Clay Plug() => Thing
        .Add(Skin.Plain("#FF8A3D", .5f), Puffed(-56, 268, 0, 196, 150, 130, 3.4f).With(Round(-56, 150, 0, 80, 52, 120, 14), 20))
        .Add(Skin.Plain("#FFB27A", .5f), Ball(-56, 262, 62, 78, 78, 14))
        .Add(Skin.Plain(Steel, 1), new[] { -98, -14 }.Select(x => Rod(new(x, 340, 0), new(x, 426, 0), 28)))
        .Add(Skin.Plain("#4A4766", .4f), Curved(30, new(-56, 160, 0), new(-54, 96, 0), new(-24, 46, 0), new(34, 24, 0), new(96, 38, 0), new(128, 88, 0), new(134, 150, 0), new(160, 196, 0), new(206, 210, 0)));

    /// <summary>Full of holes, with foam on it.</summary>
    public static Clay Sponge()
    {
        var chance = new Random(7);
        var sponge = Box(0, 0, -90, 410, 210, 180, 34);
        // The first 27 holes form three rows of nine on the front, and the other seven lie on the
        // top. Hole 20, say, is in row 2 and column 2, near x -92 and y 168. Nothing is drawn from
        // chance until the row is gone through, so going through it twice would give different
        // holes.
        var holes = Enumerable.Range(0, 34).Select(i => (X: i % 9 * 46 - 184 + chance.Next(-14, 15), Row: i / 9)).Select(hole => hole.Row < 3
            ? Ball(hole.X, 44 + hole.Row * 62 + chance.Next(-12, 13), 92, chance.Next(13, 31)) : Ball(hole.X, 212, chance.Next(-50, 60), chance.Next(16, 34)));
        // Rows of eight, each 16 lower and 26 nearer than the last. This too is drawn only when
        // used, from the same chance as the holes.
        var foam = Enumerable.Range(0, 22).Select(i => Ball(i % 8 * 30 - 12 + chance.Next(-9, 10), 222 - i / 8 * 16 + chance.Next(-8, 9), 30 + i / 8 * 26, chance.Next(38, 66)));
        return Thing.Add(Skin.Plain("#F4FAFF", .6f) with { Glow = .06f }, foam).Add(Skin.Plain("#E3F3FF", .9f) with { Glow = .08f }, Ball(-70, 252, 20, 52), Ball(-112, 286, 10, 32), Ball(150, 292, 10, 40))
            .Add(Skin.Cloth("#FFC038", .3f), holes.Aggregate(sponge, (all, hole) => all.Without(hole, 5)).Folded(p => Noise.At(p * .03f) * 10 - 5, 5));
    }

    /// <summary>Somebody has eaten the banana and dropped this.</summary>
    public static Clay BananaSkin()
    {
        // From its top down to the ground, and along it.
        Body Flap(float spin) => Puffed(54, 122, 0, 150, 34, 104, 2.3f).Turned(28).With(Puffed(118, 70, 0, 130, 32, 96, 2.3f).Turned(46), 24).With(Puffed(176, 24, 0, 130, 28, 74, 2.2f).Turned(2), 24).Turned(0, spin, 0, Vector3.Zero);
        // The gaps between the flaps differ, from 42 to 116 degrees, so it looks dropped. They are
        // kept in an array because the pale inside is made of the same flaps, moved down by 13.
        Body[] flaps = [Flap(-168), Flap(-14), Flap(-84), Flap(150), Flap(34)];
        Vector3 Peel(Vector3 p, Vector3 _) => Skin.Mixed("#FFCF2B") * (Noise.Rough(p * .07f) > .7f ? .66f : 1);
        return Thing
            .Add(new Skin(Peel, .35f), flaps)
            // Inside it is pale.
            .Add(Skin.Plain("#FFF6D6", .1f), flaps.Select(flap => flap.Moved(new(0, -13, 0))))
            .Add(Skin.Plain("#F0BE2A", .3f), Rod(new(0, 130, 0), new(14, 206, 0), 54, 28)).Add(Skin.Plain("#6B4632", .2f), Rod(new(14, 208, 0), new(17, 224, 0), 32));
    }

    public static Clay RollingPin()
    {
        // All parts are modelled level at this height and then leaned around this one point, which
        // keeps them in line.
        var middle = new Vector3(0, 170, 0);
        Body Lying(Body part) => part.Turned(-32, around: middle);
        // The boxes cut the roller flat at 155 to each side. The steel rod goes on to 170 and
        // bridges the gap to the grips.
        return Thing
            .Add(Skin.Wood("#E9B878"), Lying(Rod(new(-118, 170, 0), new(118, 170, 0), 104).Without(Box(-220, 0, -100, 130, 400, 200, 0), 12).Without(Box(220, 0, -100, 130, 400, 200, 0), 12)))
            .AddBoth(Skin.Plain("#F2504B", .6f), side => Lying(Rod(new(side * 186, 170, 0), new(side * 226, 170, 0), 42, 50)))
            .Add(Skin.Plain(Steel, .8f), Lying(Rod(new(-170, 170, 0), new(170, 170, 0), 22)));
    }

    public static Clay Stone()
    {
        // Broken off on all sides.
        static Body Block(float x, float z, float size, float roll)
        {
            var block = Puffed(x, size * .42f, z, size, size, size * .8f, 3);
            // Each box lies .42 of the size away from the middle and the stone reaches .5, so each
            // takes off a flat piece. The roll is added to the turn, so that the three stones
            // don't break alike.
            foreach (var (turn, spin, nod) in new[] { (38f, 20f, 0f), (-32, -25, 12), (8, 30, 50), (62, -30, 30), (-66, 20, 24) })
                block = block.Without(Box(x, size * .84f, z - size, size * 3, size, size * 2, 0).Turned(turn + roll, spin, nod, new(x, size * .42f, z)), size * .05f);
            // The lowest .08 of the size lies under the ground, 32 for the big stone, and is cut
            // off to let it rest flat.
            return block.Without(Box(x, -size, z - size, size * 2, size, size * 2, 0), 6).Folded(p => Noise.At(p * .03f) * 9 - 4, 5);
        }
        return Thing.Add(new Skin((p, _) => Vector3.Lerp(Skin.Mixed("#A2A6B8"), Skin.Mixed("#CFCFD8"), Noise.Rough(p * .03f)), .1f, .12f), Block(-30, 0, 400, 0), Block(136, 110, 200, 12), Block(-158, 120, 130, -10));
    }


    /// <summary>Of twigs, and warm inside.</summary>
    public static Clay Nest(bool hasEggs)
    {
        var chance = new Random(5);
        float Some(float from, float to) => from + chance.NextSingle() * (to - from);
        // Each twig takes five numbers from chance, in a fixed order. Another count, or another
        // draw in between, moves all twigs that come after.
        IEnumerable<Body> Twigs(int count) => Enumerable.Range(0, count).Select(_ =>
        {
            // Each lies along the rim, or a little across.
            var (turn, high, length) = (Some(0, MathF.Tau), Some(8, 222), Some(.35f, .7f));
            // The distance from the middle grows from 116 on the ground to 196 at height 216, just
            // outside the bowl, which widens from 115 to 195. If the bowl changes, this must too,
            // or the twigs sink in or float.
            Vector3 At(float angle, float y) => new Vector3(MathF.Sin(angle), 0, MathF.Cos(angle)) * (116 + 80 * Math.Clamp(y / 216, 0, 1)) + new Vector3(0, y, 0);
            return Rod(At(turn, high), At(turn + length, Math.Clamp(high + Some(-30, 30), 6, 232)), Some(14, 22), 10);
        });
        var nest = Thing
            .Add(Skin.Cloth("#7A4E30", .5f), Round(0, 0, 0, 216, 230, 390, 40).Without(Puffed(0, 236, 0, 320, 220, 320, 2.2f), 10))
            .Add(Skin.Plain("#B97F4C", .15f), Twigs(120)).Add(Skin.Plain("#8F5D38", .15f), Twigs(90)).Add(Skin.Plain("#DDAA6E", .15f), Twigs(60));
        // The result of Add can be dropped here, since it changes the nest itself.
        if (hasEggs) nest.Add(new Skin((p, _) => Skin.Mixed(Noise.At(p * .12f) > .74f ? "#4F8FC4" : "#8FD3F5"), .6f), Ball(-84, 226, 30, 108, 138, 108).Turned(-14), Ball(84, 224, 24, 108, 138, 108).Turned(14), Ball(0, 232, 74, 110, 140, 110));
        return nest;
    }

    /// <summary>
    /// The hollow starts 30 above the ground and leaves a wall of about 15. A dark disc ends the
    /// view inside 50 below the rim. The handles begin and end slightly within the wall, at 170 and
    /// 172 where it reaches nearly 180, so they are joined to it.
    /// </summary>
    public static Clay Pot() => Thing
        .Add(Skin.Plain("#F2504B", .7f), Round(0, 0, 0, 236, 340, 366, 40).Without(Round(0, 30, 0, 260, 310, 336, 20), 6), Ring(0, 234, 0, 386, 24))
        .Add(Skin.Plain("#5A2A38", .1f), Round(0, 176, 0, 10, 320, 326, 3))
        .AddBoth(Skin.Plain("#4A4766", .5f), side => Curved(32, new(side * 170, 182, 0), new(side * 226, 190, 0), new(side * 232, 150, 0), new(side * 172, 134, 0)));
}
