/*
 * Builds the furniture of the rooms as Clay: shapes from Body are cut, joined, turned and folded,
 * then added together with a Skin that colours them. Clay's Add changes the object and hands it
 * back, so calls can be chained and Books can fill a shelf it is given. Colour functions take a
 * point and its normal, while folding functions shift the surface itself. Toys are set down at
 * heights worked out by hand from the boards beneath them, so a surface and what stands on it must
 * move together.
 */
using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>What stands in the rooms. Each thing's back is at the wall, and its middle at x 0.</summary>
static class Furniture
{
    const string Oak = "#F0C08A", Walnut = "#C98A5E", Linen = "#FFFAF0";

    /// <summary>A sofa with soft cushions, a knitted blanket over its arm and two pillows.</summary>
    public static Clay Sofa()
    {
        var cloth = Skin.Cloth("#FF9C7C");
        var light = Skin.Cloth("#FFB598");
        var sofa = new Clay()
            .AddBoth(Skin.Wood(Walnut, 'y'), side => Rod(new(side * 215, 4, 24), new(side * 205, 40, 24), 13, 20), side => Rod(new(side * 215, 4, 130), new(side * 205, 40, 130), 13, 20))
            .Add(cloth, Box(0, 30, 8, 470, 56, 140, 16), Box(0, 60, 6, 460, 180, 46, 22))
            .AddBoth(cloth, side => Box(side * 228, 28, 6, 70, 144, 152, 30));
        foreach (var side in new[] { -1, 1 })
        {
            // Somebody has sat there: the middle is lower.
            Wide Sag(Wide3 p) => -7 * Exp(-((p.X - side * 97) * (p.X - side * 97) + (p.Z - 95) * (p.Z - 95)) / 2600) + Noise.At(p * .02f) * 3;
            sofa.Add(light, Puffed(side * 97, 100, 100, 196, 50, 128, 5).Folded(Sag, 4), Puffed(side * 97, 172, 58, 190, 116, 54, 4).Turned(0, 0, -9).Folded(p => Noise.At(p * .022f) * 5 - 2, 4));
        }
        // The stripes run aslant because Y counts for .3 of X. The & 1 keeps them even across x 0:
        // at X -5, Y 0 the floor gives -1, and -1 & 1 is 1, where % 2 would give -1.
        return sofa
            .Add(Skin.Cloth((p, _) => Skin.Mixed(((int)MathF.Floor((p.X + p.Y * .3f) / 13) & 1) == 0 ? "#7CC7D9" : "#FFF6E4")), Puffed(-158, 158, 104, 92, 86, 42, 3.2f).Turned(-14, 12, -18))
            .Add(Skin.Cloth((p, _) => Skin.Mixed(Dots(p, 20) ? "#FFFFFF" : "#FFCB4F")), Puffed(150, 156, 106, 86, 82, 40, 3.2f).Turned(12, -14, -18));
    }

    /// <summary>
    /// Tells whether a point falls in a dot, in cells of the given step with every second row moved
    /// by half a cell. A negative number has a negative remainder in C#, so 1 is added to such an
    /// x: with step 20, the point (-20, 30) has row 1 and x -.5, which becomes .5, the middle of a
    /// dot.
    /// </summary>
    static bool Dots(Vector3 p, float step)
    {
        var row = MathF.Floor(p.Y / step);
        var (x, y) = ((p.X / step + row * .5f) % 1, p.Y / step - row);
        return new Vector2((x < 0 ? x + 1 : x) - .5f, y - .5f).Length() < .24f;
    }

    /// <summary>Shelves with books and toys, a lamp and a plant on top.</summary>
    public static Clay Shelf()
    {
        var wood = Skin.Wood(Oak);
        var shelf = new Clay()
            .Add(Skin.Wood("#C99467"), Box(0, 8, 0, 490, 392, 8, 2))
            .AddBoth(Skin.Wood(Oak, 'y'), side => Box(side * 238, 0, 0, 24, 400, 100, 7))
            .Add(wood, new[] { 8, 136, 264, 388 }.Select(y => Box(0, y, 0, y > 300 ? 500 : 470, 18, y > 300 ? 106 : 96, 5)));
        // Books and toys stand on the boards' top faces: 8, 136 and 264 plus the thickness 18 give
        // 26, 154 and 282. When a board moves, its row of books and its toys must move too.
        Books(shelf, -216, 282, 7, 11);
        Books(shelf, 40, 154, 6, 23);
        Books(shelf, 96, 26, 4, 35);
        return shelf.Add(Toys.Rings(), 30, 282, 52).Add(Toys.Teddy("#D99A66"), 130, 282, 50)
            .Add(Toys.Car(), -156, 154, 54).Add(Toys.BeachBall(), -40, 154, 54)
            .Add(Toys.Blocks(), -150, 26, 50).Add(Toys.Boat(), 10, 26, 50);
    }

    /// <summary>
    /// Adds a row of books to the Clay passed in, growing to the right from the left edge given,
    /// with y as the top of the board. The seed fixes the sizes and colours, so the same call gives
    /// the same row.
    /// </summary>
    public static void Books(Clay shelf, float from, float y, int count, int seed)
    {
        var chance = new Random(seed);
        string[] colors = ["#F2647A", "#FFC93C", "#5CC078", "#4AA3F5", "#A57BD8", "#FF9355", "#54C4C0"];
        for (var (i, x) = (0, from); i < count; i++)
        {
            // The upper bounds of Next are not reached, so thickness is 18 to 29 and height 68 to
            // 87. Steps of 3 through 7 colours give seven books in a row seven different ones:
            // with seed 11 the first index is 11 % 7 = 4 and the next 14 % 7 = 0. The seed must
            // not be negative, or the index could be.
            var (thick, high, color) = (chance.Next(18, 30), chance.Next(68, 88), Skin.Mixed(colors[(i * 3 + seed) % colors.Length]));
            var (low, leans) = (y + high * .68f, i == count - 1 ? 12 : 0);
            // Faces that look up become paper, then come two pale bands, and the rest is cover.
            // Box wants the middle, so half the thickness is added to x; the last book moves 9
            // more to the right for its tilt.
            shelf.Add(new Skin((p, n) => n.Y > .7f ? Skin.Mixed("#FFF8E6") : Math.Abs(p.Y - low) < 5 || Math.Abs(p.Y - y - 14) < 2.5f ? Skin.Mixed("#FFF1C9") : color, .2f),
                Box(x + thick / 2f + (leans > 0 ? 9 : 0), y, 16, thick, high, 66, 4).Turned(-leans));
            x += thick + 1;
        }
    }

    /// <summary>A plant in a clay pot, whose leaves hang over.</summary>
    public static Clay Plant()
    {
        var pot = new Clay().Add(Skin.Plain("#E98A62", .2f), Round(0, 0, 55, 72, 58, 86, 8).Without(Round(0, 56, 55, 30, 60, 72), 3), Round(0, 56, 55, 22, 94, 96, 7).Without(Round(0, 50, 55, 50, 76, 76), 3))
            .Add(Skin.Cloth("#7A4E40", .8f), Round(0, 50, 55, 16, 78, 78));
        for (var i = 0; i < 19; i++)
        {
            // 137.5 degrees is the golden angle, which keeps later leaves from lying right over
            // earlier ones. Since steep falls from 1 to about .05, the first leaves stand high and
            // near the middle and the last ones low and far out.
            var (turn, steep) = (i * 137.5f * MathF.PI / 180, 1 - i / 19f);
            var (long1, way) = (72 + steep * 34, new Vector3(MathF.Sin(turn), 0, MathF.Cos(turn) * .75f));
            var root = new Vector3(0, 66, 55);
            // The upper end of the stem, about which the leaf turns. From the first leaf to the
            // last its height goes from 186 to about 116, and its reach from 12 to about 46, less
            // in depth because way.Z is cut to .75.
            var knee = root + way * (12 + i * 1.9f) + new Vector3(0, 46 + steep * 74, 0);
            var leaf = Puffed(knee.X, knee.Y + long1 * .3f, knee.Z, 40, long1, 7, 1.7f).Turned(way.X * (34 + i * 3), way.X * 24, way.Z * (30 + i * 3), knee);
            var green = Skin.Mixed(new[] { "#58B468", "#74C86A", "#439E62" }[i % 3]);
            pot.Add(Skin.Plain("#5DA65C"), Rod(root, knee, 6, 4))
                .Add(new Skin((p, _) => green * (.9f + .2f * Noise.At(p * .05f)), .3f), leaf);
        }
        return pot;
    }

    /// <summary>A bed from its side, the pillow on the right, with a patchwork quilt on which a teddy sits.</summary>
    public static Clay Bed()
    {
        var post = Skin.Wood(Oak, 'y');
        string[] patches = ["#8FC7F5", "#FFF3DA", "#FFB3C6", "#A9DDB0", "#FFDD8C", "#C9B6F2"];
        // Colours the quilt in patches 44 wide. Below a height of 166 the drop is added to Z, so
        // the rows run on down the front: at Z 188, Y 78 the sum is 276, which is row 6. The 20
        // added to across keeps it positive, as a cast to int cuts towards zero.
        Vector3 Quilt(Vector3 p, Vector3 n)
        {
            // It goes on over the edge.
            var (across, down) = (p.X / 44 + 20, (p.Z + Math.Max(0, 166 - p.Y)) / 44);
            var (column, row) = ((int)across, (int)down);
            var (x, y) = (across - column, down - row);
            var edge = Math.Min(Math.Min(x, 1 - x), Math.Min(y, 1 - y));
            var color = Skin.Mixed(patches[(column * 2 + row * 3) % patches.Length]);
            if ((column + row) % 3 == 0 && new Vector2(x % .34f - .17f, y % .34f - .17f).Length() < .07f) return Skin.Mixed("#FFFFFF");
            // The seam is dark, and stitches run .08 to .105 in from it. The remainder breaks
            // their line into dashes: at x .09, y .5 it is .31 and gives white, at y .55 it is .76
            // and shows the patch.
            return edge < .035f ? color * .72f : edge is > .08f and < .105f && (x + y) * 9 % 1 < .55f ? Skin.Mixed("#FFFFFF") : color;
        }
        // Waves grow from nothing at the quilt's top, 70 + 98 = 168, to full strength at 98 and
        // below. The last term presses a groove wherever X is a multiple of 44, right on the
        // column seams of Quilt, so both must keep the same 44.
        Wide Folds(Wide3 p) => Sin(p.X * .052f + Sin(p.X * .021f) * 2) * 6 * Clamp((168 - p.Y) / 70, 0, 1) + Noise.At(p * .03f) * 7 - 3
            - 2.5f * Pow(Abs(Cos(p.X / 44 * MathF.PI)), 14);
        return new Clay()
            .Add(post, Box(252, 0, 2, 40, 322, 176, 16), Box(-252, 0, 2, 36, 200, 176, 15))
            .Add(Skin.Wood(Walnut), Box(0, 44, 150, 480, 52, 22, 6))
            .Add(Skin.Cloth(Linen), Box(0, 84, 8, 470, 56, 164, 20))
            .Add(Skin.Cloth("#FFFFFF"), Puffed(166, 164, 86, 128, 54, 146, 3.2f).Turned(-10).Folded(p => Noise.At(p * .04f) * 6 - 3, 4))
            .Add(Skin.Cloth(Quilt), Box(-74, 70, 2, 320, 98, 186, 24).Folded(Folds, 9))
            .Add(Skin.Cloth("#FFFDF6"), Box(92, 70, 2, 44, 103, 190, 18).Folded(p => Folds(p) * .8f, 9))
            .Add(Toys.Teddy("#D99A66"), 22, 158, 92);
    }

    /// <summary>A lamp with a shade of cloth, for the top of a shelf.</summary>
    public static Clay TableLamp() => new Clay()
        .Add(Skin.Plain("#6FC3C9", .5f), Ball(0, 26, 30, 46, 48, 46).With(Round(0, 0, 30, 10, 44, 34), 8), Rod(new(0, 40, 30), new(0, 66, 30), 9))
        .Add(Skin.Cloth((p, _) => Skin.Mixed(p.Y is < 64 or > 112 ? "#FFC97A" : "#FFF0CC")) with { Glow = .12f }, Round(0, 58, 30, 60, 96, 62, 4));

    /// <summary>Kitchen cupboards under a wooden top, with bread, a teapot and apples on it.</summary>
    public static Clay Counter()
    {
        var paint = Skin.Plain("#86CBEA", .25f);
        var kitchen = new Clay().Add(Skin.Plain("#5E7FA8"), Box(0, 0, 0, 780, 26, 84, 3)).Add(paint, Box(0, 18, 0, 800, 176, 98, 6)).Add(Skin.Wood(Oak), Box(0, 192, 0, 818, 26, 112, 7));
        for (var i = 0; i < 4; i++)
        {
            var x = i * 198 - 297;
            kitchen.Add(Skin.Plain("#A6DCF3", .3f), Box(x, 32, 94, 182, 148, 12, 5).Without(Box(x, 54, 103, 138, 104, 10, 2), 4))
                .Add(Skin.Plain("#FFD98A", .8f), Ball(x + (i % 2 == 0 ? 74 : -74), 128, 112, 15));
        }
        // The worktop ends at 192 + 26 = 218, where board, teapot and apples stand. The loaf's
        // cuts are counted from its own middle, hence X + 292, and come about every 42 units. The
        // clamp is 0 below 256, so its lower half stays smooth.
        return kitchen.Add(Skin.Wood(Walnut), Box(-290, 218, 24, 150, 9, 66, 4))
            .Add(new Skin((p, _) => Vector3.Lerp(Skin.Mixed("#F3BE74"), Skin.Mixed("#C97F3F"), Math.Clamp((p.Y - 232) / 46 + (Noise.At(p * .08f) - .5f) * .4f, 0, 1)), .12f, .15f),
                Puffed(-292, 256, 58, 126, 62, 56, 2.6f).Folded(p => -5 * Pow(Abs(Cos((p.X + 292) * .075f)), 10) * Clamp((p.Y - 256) / 16, 0, 1), 1))
            .Add(Toys.Teapot("#F2758A"), -140, 218, 58).Add(Toys.Apples(), 10, 218, 58);
    }

    public static Clay Stove()
    {
        var white = Skin.Plain("#FBFCFF", .5f);
        // The oven's recess is cut back to z 108 and the glowing pane reaches 109, so it shows by
        // 1; further back, the panel would hide it. The top plate ends at 194 + 12 = 206, the
        // height at which the pot is set.
        var stove = new Clay().Add(white, Box(0, 6, 0, 222, 190, 106, 12)).Add(Skin.Plain("#5A6483", .5f), Box(0, 194, 0, 226, 12, 110, 5))
            .Add(Skin.Plain("#DCE4F2", .4f), Box(0, 24, 100, 188, 118, 12, 8).Without(Box(0, 40, 108, 148, 74, 20, 8), 3))
            .Add(new Skin((p, _) => Vector3.Lerp(Skin.Mixed("#FFB35C"), Skin.Mixed("#6A3F4F"), Math.Clamp(new Vector2(p.X, p.Y - 64).Length() / 74, 0, 1)), .8f), Box(0, 40, 100, 150, 76, 9, 6))
            .Add(Skin.Plain("#AEBBD2", .9f), Rod(new(-74, 132, 122), new(74, 132, 122), 9))
            .Add(Skin.Plain("#F2758A", .5f), new[] { -72, -24, 24, 72 }.Select(x => Round(x, 160, 108, 12, 25, 23, 4).Turned(0, 0, 90)));
        return stove.Add(Toys.Pot("#F2758A"), 0, 206, 56);
    }

    /// <summary>A fridge with a child's drawing on its door.</summary>
    public static Clay Fridge()
    {
        var door = Skin.Plain("#DFF1FB", .5f);
        // Measures from the middle of the sheet, 22 across and 190 + 36 = 226 up, so the numbers
        // must follow the sheet's Box. The first test that holds wins: sun, wavy ground, red
        // round, and white for the rest.
        Vector3 Drawing(Vector3 p, Vector3 n)
        {
            var (x, y) = (p.X - 22, p.Y - 226);
            return Skin.Mixed(new Vector2(x - 16, y - 18).Length() < 11 ? "#FFC93C" : y < -12 + 5 * MathF.Sin(x * .12f) ? "#7FCB6E" : new Vector2(x + 16, y + 4).Length() < 10 ? "#F2758A" : "#FFFFFF");
        }
        return new Clay()
            .Add(Skin.Plain("#B9D5E8"), Box(0, 0, 0, 204, 470, 100, 22))
            .Add(door, Box(0, 14, 84, 208, 296, 30, 13), Box(0, 316, 84, 208, 164, 30, 13))
            .Add(Skin.Plain("#A9BBD0", .9f), Rod(new(-78, 214, 124), new(-78, 290, 124), 11), Rod(new(-78, 340, 124), new(-78, 402, 124), 11))
            .Add(new Skin(Drawing, .1f), Box(22, 190, 112, 76, 72, 4, 1).Turned(-5))
            .Add(Skin.Plain("#FF9355", .6f), Ball(22, 262, 117, 14, 14, 8)).Add(Skin.Plain("#6CCB76", .6f), Ball(50, 380, 116, 20, 20, 9)).Add(Skin.Plain("#FFCB4F", .6f), Ball(10, 408, 116, 17, 17, 9));
    }

    static readonly (Skin Case, Skin Inside, Skin Handle) cool = (Skin.Plain("#D3E8F6", .5f), Skin.Plain("#F4FBFF", .2f) with { Glow = .08f }, Skin.Plain("#A9BBD0", .9f)), wooden = (Skin.Wood(Oak, 'y'), Skin.Wood("#D9A272"), Skin.Plain("#FFCB4F", .9f));

    /// <summary>A fridge or a cupboard without its door. Things stand on three boards.</summary>
    public static Clay Closet(bool isCool)
    {
        var (outside, inside, _) = isCool ? cool : wooden;
        // The boards' top faces, on which things can stand, are at 52, 271 and 491. The back panel
        // reaches z 22, 4 before the hollow cut at 18, so the inner skin covers the outer one
        // there.
        return new Clay().Add(outside, Box(0, 0, 0, 380, 696, 120, 24).Without(Box(0, 30, 18, 340, 640, 200, 16), 5)).Add(inside, Box(0, 30, 2, 342, 642, 20, 4), Box(0, 26, 10, 342, 26, 104, 4), Box(0, 258, 10, 342, 13, 100, 4), Box(0, 478, 10, 342, 13, 100, 4));
    }

    public static Clay Door(bool isCool)
    {
        var (outside, _, handle) = isCool ? cool : wooden;
        var door = new Clay { IsInRoom = false }.Add(outside, isCool ? [Box(0, 4, 0, 372, 714, 18, 8), Box(0, 0, 0, 380, 500, 30, 15), Box(0, 506, 0, 380, 216, 30, 15)] : [Box(0, 0, 0, 380, 722, 30, 15).Without(Box(0, 50, 26, 290, 290, 20, 4), 6).Without(Box(0, 390, 26, 290, 290, 20, 4), 6)]);
        return isCool ? door.Add(handle, Rod(new(-146, 330, 44), new(-146, 450, 44), 19), Rod(new(-146, 556, 44), new(-146, 650, 44), 19)) : door.Add(handle, Ball(-160, 366, 42, 34));
    }

    /// <summary>A board on the wall with jars, and cups on its hooks.</summary>
    public static Clay WallBoard()
    {
        var board = new Clay { Hangs = true }.Add(Skin.Wood(Oak), Box(0, 0, 0, 560, 20, 84, 6)).AddBoth(Skin.Wood(Walnut, 'y'), side => Box(side * 200, -44, 0, 16, 50, 50, 5));
        foreach (var (i, (food, lid)) in new[] { ("#F4D9A0", "#F2758A"), ("#C98A5E", "#FFCB4F"), ("#FFB35C", "#6CCB76"), ("#F7F1E6", "#58AEF5") }.Index())
        {
            // The remainder gives 0, 23, 16 and 9, so the jars are filled to 58, 81, 74 and 67.
            // These heights count from the underside of the board, not of the jar, which begins at
            // 20 and ends at 98.
            var (x, filled) = (i * 124 - 186, 58 + i * 23 % 30);
            board.Add(new Skin((p, _) => Skin.Mixed(p.Y < filled ? food : "#E2F3F8") * (p.Y < filled ? .88f + .24f * Noise.At(p * .3f) : 1), .9f), Round(x, 20, 42, 78, 66, 66, 13))
                .Add(Skin.Plain(lid, .4f), Round(x, 94, 42, 18, 60, 58, 5));
        }
        foreach (var (i, cup) in new[] { "#8FC7F5", "#FFB3C6", "#FFDD8C" }.Index())
            board.Add(Skin.Plain(cup, .5f), Round(i * 90 - 90, -50, 52, 38, 34, 42, 7), Ring(i * 90 - 64, -30, 52, 26, 6, true)).Add(Skin.Plain("#C9A36A", .8f), Rod(new(i * 90 - 90, -14, 52), new(i * 90 - 90, 4, 52), 4));
        return board;
    }

    /// <summary>A bath on golden feet, full of foam, with a duck and a shower.</summary>
    public static Clay Bath()
    {
        var white = Skin.Plain("#FFFFFF", .6f);
        var steel = Skin.Plain("#B5C6DA", 1);
        var chance = new Random(3);
        // One cut hollows the tub and leaves its wall, and the box then takes off what is above
        // 214, so that the curved upper edge ends flat. The rim added below spans 206 to 232 and
        // covers that edge.
        var tub = Puffed(0, 130, 96, 580, 214, 178, 3.4f).Without(Puffed(0, 190, 96, 530, 260, 140, 3.4f), 6).Without(Box(0, 214, -50, 700, 100, 300, 0), 2);
        var bath = new Clay()
            .AddBoth(Skin.Plain("#FFCB4F", .9f), side => Ball(side * 176, 16, 60, 44, 40, 44), side => Ball(side * 176, 16, 146, 44, 40, 44))
            .Add(white, tub, Box(0, 206, 2, 620, 26, 188, 13).Without(Box(0, 190, 24, 540, 60, 144, 20), 8))
            .Add(steel, Rod(new(252, 230, 14), new(252, 590, 14), 13), Rod(new(252, 590, 14), new(180, 596, 70), 13), Round(172, 570, 76, 18, 96, 40, 6), Rod(new(236, 300, 26), new(268, 300, 26), 22));
        for (var i = 0; i < 34; i++)
        {
            var size = chance.Next(40, 84);
            bath.Add(Skin.Plain(i % 3 == 0 ? "#EAF6FF" : "#FFFFFF", .35f) with { Glow = .06f }, Ball(chance.Next(-235, 235), 214 + chance.Next(0, 26), chance.Next(46, 150), size));
        }
        return bath.Add(Toys.Duck(), 84, 246, 116);
    }

    /// <summary>A bath for many at once: they sit before the whole one, and its front stands before them.</summary>
    public static Clay LongBath(bool isFront)
    {
        const float middle = 160;
        var chance = new Random(6);
        var white = Skin.Plain("#FFFFFF", .6f);
        // Front and whole come from the same shapes and cuts, and the front keeps only what lies
        // before z 160. So the two fit over each other when somebody is painted in between.
        Body Seen(Body part) => isFront ? part.Before(middle) : part;
        // Painted waves run around it.
        Vector3 Painted(Vector3 p, Vector3 _) => Skin.Mixed((p.Y - 120 - 13 * MathF.Sin(p.X * .05f)) switch { < -34 => "#7CCBEA", < -16 => "#FFFFFF", < 0 => "#FFD36E", _ => "#FFFFFF" });
        var bath = new Clay { IsOutside = true }
            .Add(new Skin(Painted, .5f), Seen(Puffed(0, 150, middle, 1210, 250, 300, 4).Without(Puffed(0, 220, middle, 1160, 300, 256, 4), 6).Without(Box(0, 244, -50, 1400, 100, 420, 0), 2)))
            .Add(white, Seen(Puffed(0, 250, middle, 1280, 600, 330, 4).Without(Box(0, 266, -50, 1400, 400, 440, 0), 14).Without(Box(0, -164, -50, 1400, 400, 440, 0), 14).Without(Puffed(0, 250, middle, 1180, 600, 256, 4), 12)))
            .AddBoth(Skin.Plain("#FFCB4F", .9f), side => Ball(side * 430, 28, 250, 84, 66, 70));
        if (!isFront) bath.Add(Skin.Plain("#7FD0F5", .9f), Puffed(0, 196, middle, 1166, 40, 262, 4));
        // Foam lies along the inner edge, which is 256 deep around 160 and so runs from 32 to 288:
        // the middles are at 30 to 59 behind and at 270 to 299 in front. The two lists of x
        // differ, so the front heaps do not simply cover those behind.
        foreach (var x in isFront ? new[] { -470, -215, 60, 330, 520 } : [-540, -300, 30, 260, 540])
            for (var i = 0; i < 9; i++)
                bath.Add(Skin.Plain(i % 3 == 0 ? "#E6F4FF" : "#FFFFFF", .35f) with { Glow = .06f }, Ball(x + chance.Next(-70, 70), 240 + chance.Next(0, 26), isFront ? chance.Next(270, 300) : chance.Next(30, 60), chance.Next(36, 70)));
        return bath;
    }

    /// <summary>A basin with soap and toothbrushes, under a mirror with lamps.</summary>
    public static Clay Basin()
    {
        var white = Skin.Plain("#FFFFFF", .6f);
        // Brightness grows with height from 300 to 560, and slanting bands, 36 wide out of each
        // 130, add .4. At X 0, Y 350 the remainder is 62.5, within 18 of 60, so the mix is .19 +
        // .4 = .59. The clamp holds bands near the top at 1.
        Vector3 Mirror(Vector3 p, Vector3 n) => Vector3.Lerp(Skin.Mixed("#BFE3F5"), Skin.Mixed("#F2FBFF"), Math.Clamp((p.Y - 300) / 260 + (MathF.Abs((p.X + p.Y * .55f) % 130 - 60) < 18 ? .4f : 0), 0, 1));
        return new Clay()
            .Add(white, Round(0, 0, 70, 150, 92, 62, 12), Puffed(0, 170, 78, 330, 116, 148, 3).Without(Puffed(0, 216, 84, 270, 90, 106, 2.6f), 8).Without(Box(0, 204, -50, 500, 90, 300, 0), 5))
            .Add(Skin.Plain("#B5C6DA", 1), Rod(new(0, 200, 20), new(0, 250, 20), 15), Rod(new(0, 250, 20), new(0, 246, 66), 13), Ball(-34, 212, 22, 24, 20, 20), Ball(34, 212, 22, 24, 20, 20))
            .Add(Skin.Plain("#FFB3C6", .5f), Round(-116, 200, 40, 50, 34, 40, 6)).Add(Skin.Plain("#58AEF5", .5f), Rod(new(-122, 220, 40), new(-138, 286, 36), 7)).Add(Skin.Plain("#6CCB76", .5f), Rod(new(-110, 220, 40), new(-98, 288, 36), 7))
            .Add(Skin.Plain("#FFFFFF", .2f), Rod(new(-142, 278, 40), new(-139, 292, 40), 13), Rod(new(-101, 278, 40), new(-97, 292, 40), 13))
            .Add(Skin.Plain("#C9A5F0", .7f), Puffed(118, 212, 46, 54, 24, 36, 2.6f))
            .Add(Skin.Wood(Oak), Box(0, 292, 0, 276, 334, 22, 20).Without(Box(0, 318, 12, 226, 282, 30, 16), 4)).Add(new Skin(Mirror, .9f), Box(0, 316, 2, 230, 286, 11, 4))
            .Add(Skin.Plain("#FFF4D0", .6f) with { Glow = .2f }, new[] { -84, 0, 84 }.Select(x => Ball(x, 644, 26, 34)));
    }

    /// <summary>A towel over its rail. It takes any colour.</summary>
    public static Clay Towel() => new Clay { Hangs = true }
        .Add(Skin.Plain("#C9A36A", .8f), Rod(new(-62, 150, 26), new(62, 150, 26), 10)).AddBoth(Skin.Plain("#C9A36A", .8f), side => Rod(new(side * 60, 150, 0), new(side * 60, 150, 26), 12))
        .Add(Skin.Cloth((p, _) => Skin.Mixed(p.Y is > 18 and < 26 or > 32 and < 36 ? "#C9BCD8" : "#FFFFFF"), .3f), Box(0, 0, 18, 92, 160, 20, 9).Folded(p => 3 * Cos(p.X * .13f) * Clamp((150 - p.Y) / 60, 0, 1), 4));

    /// <summary>Balloons in a bunch, and presents below them.</summary>
    public static Clay Balloons()
    {
        var bunch = new Clay();
        foreach (var (i, (x, y, color)) in new[] { (-52, 430, "#F2647A"), (50, 452, "#58AEF5"), (-4, 520, "#FFCB4F"), (-88, 540, "#6CCB76"), (84, 558, "#B58CF0") }.Index())
            bunch.Add(Skin.Plain(color, 1), Ball(x, y, 60 + i % 2 * 26, 104, 126, 104).With(Round(x, y - 72, 60 + i % 2 * 26, 12, 16, 6, 2), 10))
                .Add("#E9DDF5", Rod(new(x, y - 70, 60), new(0, 150, 66), 2.6f));
        // The third present stands on the first, whose height is 104, so that number has to change
        // in both places.
        return bunch.Add(Toys.Present("#8FC7F5", "#F2647A", 130, 104), -38, 0, 70).Add(Toys.Present("#FFDD8C", "#B58CF0", 90, 76), 70, 0, 106).Add(Toys.Present("#FFB3C6", "#FFFFFF", 84, 56), -28, 104, 72);
    }

    /// <summary>A lamp from the ceiling. Its shade takes any colour.</summary>
    public static Clay HangingLamp() => new Clay { IsInRoom = false }
        .Add(Skin.Plain("#FFF6D8", .6f) with { Glow = .5f }, Ball(0, 14, 60, 48))
        .Add(Skin.Plain("#FFFFFF", .5f), Round(0, 14, 60, 66, 150, 44, 10).Without(Round(0, 0, 60, 60, 146, 50, 8), 3), Round(0, 74, 60, 16, 30, 20, 5));
}
