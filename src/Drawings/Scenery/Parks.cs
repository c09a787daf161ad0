/*
 * Builds three-dimensional models out of simple bodies such as rods, boxes and balls, each given a
 * skin. Each method that returns a Clay starts a new one, adds bodies to it and hands it back, so
 * none of them has to run before another. Heights grow with y from the ground at 0, x runs to both
 * sides of the middle, and a larger z lies further to the front. The heaps of fruit, bread and
 * cheese are built round the origin, which lets Stall take such heaps as goods and shift each into
 * a box.
 */
using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>What stands in parks, on playgrounds and squares, and inside of buses and aeroplanes.</summary>
static class Parks
{
    /// <summary>
    /// One skin serves Bench, Seat, Seats and Plane, so a change here shows on all four.
    /// </summary>
    static readonly Skin iron = Skin.Plain("#6D80AC", .5f);

    public static Clay Bench()
    {
        var bench = new Clay { IsOutside = true };
        // Both ends are the same frame mirrored in x: a front leg, a back post that leans away, a
        // bar under the seat, an arm rest, and a short rod that joins the last two.
        foreach (var side in new[] { -1, 1 })
            bench.Add(iron, Rod(new(side * 108, 2, 76), new(side * 108, 62, 70), 13), Rod(new(side * 108, 2, 12), new(side * 108, 152, 0), 13), Rod(new(side * 108, 62, 10), new(side * 108, 62, 74), 12), Rod(new(side * 108, 98, 8), new(side * 108, 96, 74), 11), Rod(new(side * 108, 96, 74), new(side * 108, 62, 70), 11));
        var wood = Skin.Wood("#DC9A62");
        // The boards of the seat are 20 deep and start 24 apart, which leaves gaps of 4. Those of
        // the back lean with the post: z falls as y rises, from 1.36 at 88 to -.32 at 144.
        return bench.Add(wood, new[] { 12, 36, 60 }.Select(z => Box(0, 64, z, 296, 13, 20, 5))).Add(wood, new[] { 88, 116, 144 }.Select(y => Box(0, y, 4 - y * .03f, 296, 22, 12, 5)));
    }

    public static Clay Swing()
    {
        var (red, chain) = (Skin.Plain("#F2685F", .5f), Skin.Plain("#A3B0D0", .6f));
        var swing = new Clay { IsOutside = true }
            .AddBoth(red, side => Rod(new(side * 202, 0, 100), new(side * 152, 402, 50), 20), side => Rod(new(side * 190, 12, -10), new(side * 152, 402, 50), 20), side => Rod(new(side * 178, 190, 74), new(side * 174, 196, 24), 13))
            .Add(Skin.Plain("#FFC93C", .5f), Rod(new(-172, 404, 50), new(172, 404, 50), 25))
            .AddBoth(red, side => Ball(side * 152, 404, 50, 38));
        // y / 14 is a division of whole numbers and grows by one each step, so the links take
        // turns: 126 gives 9 and a rod, 140 gives 10 and a ring. The nineteenth and last link is a
        // rod at 378. A rod is as long as the step, so it reaches half way to the middles of the
        // rings next to it.
        for (var y = 126; y < 392; y += 14) swing.AddBoth(chain, side => y / 14 % 2 == 0 ? Ring(side * 51, y, 50, 14, 5, stands: true) : Rod(new(side * 51, y - 7, 50), new(side * 51, y + 7, 50), 6));
        return swing.Add(Skin.Plain("#4AA3F5", .4f), Box(0, 104, 24, 136, 18, 54, 8)).AddBoth(chain, side => Ball(side * 51, 122, 50, 12));
    }

    /// <summary>One climbs up at its left and slides down to the right; it stands a little aslant.</summary>
    public static Clay Slide(bool hasShade = true)
    {
        const float aslant = 26;
        var (sin, cos) = MathF.SinCos(aslant * MathF.PI / 180);
        // Turns a point of a straight slide about the upright axis and moves it 96 to the front; y
        // stays. (100, 0, 0) becomes about (89.9, 0, 52.2). The numbers below are those of the
        // unturned slide, so they must pass through here or through Bar.
        Vector3 At(float x, float y, float z) => new(x * cos + z * sin, y, 96 - x * sin + z * cos);
        Body Bar(Vector3 from, Vector3 to, float thick) => Rod(At(from.X, from.Y, from.Z), At(to.X, to.Y, to.Z), thick);
        // Height of the chute at x: a fall with a slight wave, then an end that levels out towards
        // 17. The two halves have to meet at 120, where the first comes to about 55.5 and the
        // second starts at 55; if only one is changed, a step appears.
        static float Chute(float x) => x < 120 ? 268 - (x + 70) * 1.12f - 14 * MathF.Sin((x + 70) / 60) : 55 - 38 * (1 - MathF.Exp(-(x - 120) / 34));
        var (red, yellow, blue) = (Skin.Plain("#F2685F", .5f), Skin.Plain("#FFC93C", .5f), Skin.Plain("#4AA3F5", .5f));
        var slide = new Clay { IsOutside = true, IsInRoom = hasShade };
        foreach (var z in new[] { -48, 48 })
            slide.Add(red, Bar(new(-196, 0, z), new(-128, 290, z), 16), Bar(new(-128, 290, z), new(-128, 372, z), 16), Bar(new(-128, 372, z), new(-62, 372, z), 16), Bar(new(-62, 372, z), new(-58, 0, z), 16));
        // The rungs keep to the lean of the rails: 9 across for 38 up is nearly the rails' 68 for
        // 290, so the last rung, at (-136, 258), still lies on them.
        for (var i = 0; i < 7; i++) slide.Add(yellow, Bar(new(-190 + i * 9, 30 + i * 38, -48), new(-190 + i * 9, 30 + i * 38, 48), 14));
        // At moves only a point, so the deck's box is turned by the same angle on its own. Its z
        // is that of its back, hence half the depth of 104 is taken off.
        var deck = At(-95, 0, 0);
        slide.Add(yellow, Box(deck.X, 264, deck.Z - 52, 76, 16, 104, 6).Turned(0, aslant));
        // Twenty pieces of 13 follow the curve from -62 to 198, each ending at the height where
        // the next begins. x is one variable for the whole loop and Select runs only when it is
        // read, so the strips depend on Add reading them before x moves on.
        for (var x = -62f; x < 196; x += 13)
        {
            Body Strip(float up, float z, float thick) => Bar(new(x, Chute(x) + up, z), new(x + 13, Chute(x + 13) + up, z), thick);
            slide.Add(blue, Strip(24, -50, 18), Strip(24, 50, 18), Strip(8, -46, 18), Strip(8, 46, 18)).Add(Skin.Plain("#86CBFF", .7f), new[] { -33, -11, 11, 33 }.Select(z => Strip(0, z, 26)));
        }
        return slide.Add(red, Bar(new(110, 0, 0), new(110, 50, 0), 16));
    }

    /// <summary>A seat in a bus, with its back to the window.</summary>
    public static Clay Seat()
    {
        // Slanting stripes 17 wide, each fourth one light, so the pattern repeats after 68 of x +
        // y. Floor has to come before the cast, which rounds towards zero and would alone make one
        // double stripe from -17 to 17.
        var cloth = Skin.Cloth((p, _) => Skin.Mixed(((int)MathF.Floor((p.X + p.Y) / 17) & 3) == 0 ? "#7FB8F2" : "#4A8FE0"), .1f);
        return new Clay()
            .Add(iron, Box(0, 0, 40, 60, 60, 60, 10))
            .Add(cloth, Puffed(0, 178, 44, 196, 250, 64, 4), Puffed(0, 74, 90, 214, 70, 140, 4))
            .Add(Skin.Cloth("#FFFDF5", .1f), Puffed(0, 262, 52, 160, 66, 70, 4))
            .AddBoth(Skin.Plain("#FFB03C", .4f), side => Rod(new(side * 106, 122, 60), new(side * 106, 122, 136), 18));
    }

    /// <summary>Ten boxes on a stall of boards, those behind higher, and the posts that carry its roof.</summary>
    public static Clay Stall(params Clay[] goods)
    {
        const float table = 150;
        var wood = Skin.Wood("#E3AD76");
        var stall = new Clay { IsOutside = true }
            .AddBoth(Skin.Wood("#C08350", 'y'), side => Box(side * 258, 0, 0, 22, 520, 22, 5), side => Box(side * 262, 0, 166, 24, table + 8, 20, 5))
            .Add(wood, Box(0, table, 0, 552, 16, 190, 6), Box(0, table + 12, 0, 510, 64, 82, 4))
            .Add(Skin.Wood("#9A6844"), Box(0, 10, 154, 512, 140, 14, 2))
            .Add(Skin.Wood("#D69A62"), Enumerable.Range(0, 3).Select(i => Box(0, 8 + i * 47, 168, 508, 43, 12, 5)));
        foreach (var (i, heap) in goods.Index())
        {
            // The first five stand in front, the next five behind on the step; item 7 gets x 0, y
            // 224 and z 4. Item 10 would land in the place of item 5, so goods may hold ten at
            // most. The heights sink each box 2 into the wood below, whose tops lie at 166 and
            // 226.
            var (x, y, z) = (-204 + i % 5 * 102, table + (i < 5 ? 14 : 74), i < 5 ? 98 : 4);
            // The hollow starts 10 above the underside and leaves walls of 7 at the sides and 8 in
            // front and behind. z + 41 is the middle of the depth of 82.
            stall.Add(wood, Box(x, y, z, 98, 38, 82, 4).Without(Box(x, y + 10, z + 8, 84, 60, 66, 2), 2)).Add(heap, x, y + 24, z + 41);
        }
        return stall;
    }

    /// <summary>A board on two posts, for a name.</summary>
    public static Clay Sign() => new Clay { IsOutside = true }
        .AddBoth(Skin.Wood("#A9704A", 'y'), side => Rod(new(side * 104, 0, 14), new(side * 104, 128, 14), 22))
        .Add(Skin.Wood("#C98A54"), Box(0, 34, 18, 284, 100, 26, 16)).Add(Skin.Wood("#E3AD76"), Box(0, 44, 38, 262, 80, 10, 10))
        .AddBoth(Skin.Plain("#FFD257", .6f), side => Ball(side * 118, 84, 48, 12));

    /// <summary>Three seats in a row, for people who wait.</summary>
    public static Clay Seats()
    {
        var seats = new Clay().Add(iron, Rod(new(-168, 52, 70), new(168, 52, 70), 16)).AddBoth(iron, side => Rod(new(side * 120, 4, 70), new(side * 120, 52, 70), 15), side => Rod(new(side * 120, 6, 34), new(side * 120, 6, 118), 14));
        for (var i = -1; i <= 1; i++) seats.Add(Skin.Plain("#5FA3EE", .35f), Puffed(i * 116, 74, 76, 106, 30, 104, 4), Puffed(i * 116, 128, 28, 106, 112, 28, 4).Turned(0, 0, -10));
        return seats;
    }

    /// <summary>An aeroplane that looks to the right.</summary>
    public static Clay Plane()
    {
        var (white, sky, orange) = (Skin.Mixed("#FFFFFF"), Skin.Mixed("#5FB2EC"), Skin.Mixed("#FF9440"));
        // The first test that fits wins: front pane, round windows, orange stripe, white. Adding
        // 1000 keeps the left side of % positive, since % takes over its sign. The middles of the
        // windows lie 46 apart from -195 to 219, ten in all, and the limits -230 and 250 cut none
        // of them. The factor .85 makes them a little taller than wide.
        var body = new Skin((p, _) =>
            p.X > 292 && p.Y is > 148 and < 172 && p.Z > 0 ? sky
            : p.X is > -230 and < 250 && new Vector2((p.X + 1000) % 46 - 23, (p.Y - 156) * .85f).Length() < 11 ? sky
            : p.Y is > 118 and < 130 ? orange : white, .45f);
        return new Clay { IsOutside = true }
            .Add(body, Rod(new(-180, 146, 0), new(270, 144, 0), 112).With(Ball(306, 138, 0, 190, 92, 92), 30).With(Rod(new(-180, 150, 0), new(-390, 186, 0), 104, 26), 30))
            .Add(Skin.Plain("#FF9440", .4f), Puffed(-372, 256, 0, 84, 160, 12, 5).Turned(-24), Puffed(-364, 188, 44, 74, 12, 110, 4).Turned(0, -24))
            .Add(Skin.Plain("#E4EEFA", .4f), Puffed(-46, 108, 130, 130, 16, 260, 4).Turned(0, -32, 8))
            .Add(Skin.Plain("#FF9440", .5f), Rod(new(0, 78, 128), new(66, 78, 128), 46, 50)).Add("#5A6A94", Ball(70, 78, 128, 40))
            .Add(Skin.Plain("#5A6285", .3f), new[] { -70, -30, 250 }.Select(x => Round(x, 8, 26, 16, 40, 40, 6).Turned(0, 0, 90)))
            .Add(iron, Rod(new(-50, 30, 10), new(-50, 90, 0), 12), Rod(new(250, 30, 10), new(250, 100, 0), 12));
    }

    /// <summary>Three rows of round things, and a few on top.</summary>
    static IEnumerable<(float X, float Y, float Z)> Heap(float size)
    {
        // The remainder is -1, 0 or 1 here, so the heights are 1, 7 and 4 and the rows look
        // uneven. Neighbours are less than one size apart and press together: at size 30 the steps
        // are 26.4 in x and 21.6 in z.
        for (var row = -1; row <= 1; row++)
            for (var i = -1; i <= 1; i++) yield return (i * size * .88f, 4 + (i + row) % 2 * 3, row * size * .72f);
        yield return (-size * .46f, size * .62f, size * .2f);
        yield return (size * .44f, size * .6f, size * .1f);
    }

    /// <summary>
    /// Puts a ball on each of the eleven places of Heap. A stalk starts inside its ball, .4 of the
    /// size above the middle, so no gap shows; null leaves the stalks out.
    /// </summary>
    public static Clay Apples(string color, string? stalk = "#7A5B3A", float size = 30, float gloss = .45f)
    {
        var heap = new Clay();
        foreach (var (x, y, z) in Heap(size))
        {
            heap.Add(Skin.Plain(color, gloss), Ball(x, y, z, size));
            if (stalk is not null) heap.Add(stalk, Rod(new(x, y + size * .4f, z), new(x + 3, y + size * .68f, z), 4));
        }
        return heap;
    }

    /// <summary>
    /// Seven rods lie side by side from x -31 to 32, every second one 9 higher, all rising to the
    /// back. With thin their front ends narrow to 9; without top nothing grows from the back ends.
    /// </summary>
    public static Clay Long(string color, string? top = null, bool thin = false)
    {
        var heap = new Clay();
        for (var i = 0; i < 7; i++)
        {
            var (x, y) = (-31 + i * 10.5f, 10 + i % 2 * 9);
            heap.Add(Skin.Plain(color, .25f), Rod(new(x, y, 32), new(x * .9f, y + 22, -20), thin ? 9 : 16, thin ? 18 : 19));
            if (top is not null) heap.Add(top, Rod(new(x * .9f, y + 22, -24), new(x + i % 3 * 4 - 4, y + 46, -30), 10, 5), Rod(new(x * .9f, y + 22, -24), new(x - i % 2 * 9, y + 40, -24), 8, 4));
        }
        return heap;
    }

    public static Clay Grapes(string color)
    {
        // The fixed seed gives the same bunch on each call. Next leaves out its upper bound, so x
        // runs from -32 to 32.
        var chance = new Random(5);
        return new Clay().Add(Skin.Plain(color, .6f), Enumerable.Range(0, 30).Select(i => Ball(chance.Next(-32, 33), 6 + chance.Next(0, 20), chance.Next(-24, 28), 16)));
    }

    public static Clay Cabbages(string color)
    {
        var heap = new Clay();
        // The folds are counted round the middle of each ball. Five whole waves go round it, so
        // they close without a seam where the angle jumps from pi to -pi. Each pass of foreach has
        // its own x, y and z, so a lambda called later still finds its own middle.
        foreach (var (x, y, z) in new[] { (-21f, 12f, 6f), (21, 12, 8), (0, 30, -6) })
            heap.Add(Skin.Plain(color), Ball(x, y, z, 44).Folded(p => 3 * Sin(Atan2(p.X - x, p.Y - y) * 5 + (p.Z - z) * .2f), 3));
        return heap;
    }

    public static Clay Cheese() => new Clay().Add(Skin.Plain("#FFC94A", .3f), Round(-18, 0, 4, 24, 52, 52, 6), Round(20, 0, 10, 20, 44, 44, 6)).Add(Skin.Plain("#F2685F", .4f), Round(2, 24, -6, 24, 48, 46, 9));

    public static Clay Bread()
    {
        // The sine is stretched and then cut off: below .25 the crust is fully dark, above .875
        // fully pale, with a soft change between.
        var crust = new Skin((p, n) => Vector3.Lerp(Skin.Mixed("#D98B45"), Skin.Mixed("#F6D08E"), Math.Clamp(MathF.Sin(p.X * .35f + p.Z * .2f) * 1.6f - .4f, 0, 1)), .15f, .1f);
        return new Clay().Add(crust, Ball(-16, 16, 8, 56, 36, 44), Ball(20, 15, 14, 50, 34, 42), Ball(4, 36, -8, 58, 36, 42));
    }
}
