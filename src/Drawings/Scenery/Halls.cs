/*
 * Models the furnishings of public rooms as Clay: the methods join simple bodies such as Box,
 * Round and Ball with a Skin that colours them, and hand the model back for the caller to place
 * and paint. Pelmet is the exception and paints on a canvas itself. Heights count upwards from the
 * floor. Boards is the base of both shop shelves, while Plush and Marble make the skins for velvet
 * and stone. Nothing is kept between calls, so each one builds a new model.
 */
using System.Numerics;
using SkiaSharp;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>What stands in classrooms, theatres, museums and other rooms that are open to everybody.</summary>
static class Halls
{
    const string Oak = "#E9B27C", Gold = "#F6BE4E";

    /// <summary>Where the foot of what hangs lies above the floor.</summary>
    const float High = 110;

    /// <summary>A wide blackboard that was wiped many times, with chalks and a sponge on its ledge.</summary>
    public static Clay Blackboard()
    {
        var (green, dust) = (Skin.Mixed("#2F7B5D"), Skin.Mixed("#7FB79C"));
        var slate = new Skin((p, _) =>
        {
            // The noise changes slowly along x and quickly along y, with a slight tilt, which
            // stretches it into long streaks.
            var swept = Noise.Rough(new(p.X * .005f + p.Y * .004f, p.Y * .03f - p.X * .008f, 4));
            // Squaring keeps the dust faint except where the noise is strong: .5 mixes in .075 of
            // it, 1 mixes in .3.
            return Vector3.Lerp(green, dust, .3f * swept * swept) * (.97f + .05f * Noise.At(p * .5f));
        }, .04f);
        // The hollow leaves a frame of 22 all around, as 22 + 396 + 22 = 440. The slate is 8 wider
        // and higher than the hollow, so its edges vanish in the frame and no gap opens.
        var board = new Clay()
            .Add(Skin.Wood(Oak), Box(0, High, 0, 1100, 440, 24, 12).Without(Box(0, High + 22, 10, 1056, 396, 60, 5), 4))
            .Add(slate, Box(0, High + 18, 0, 1064, 404, 11, 2))
            .Add(Skin.Wood(Oak), Box(0, High + 4, 8, 1040, 13, 52, 5))
            .Add(Skin.Cloth("#FFD257", .6f), Box(330, High + 17, 22, 74, 26, 30, 8))
            .Add("#7E95C9", Box(330, High + 38, 20, 78, 12, 34, 5));
        foreach (var (x, color) in new[] { (-160, "#FFFFFF"), (-112, "#FFD95E"), (-58, "#FF9DBB"), (-6, "#8FD0FF") }) board.Add(color, Rod(new(x - 19, High + 22, 40), new(x + 19, High + 22, 44), 11, 10));
        return board;
    }

    /// <summary>A high case full of books.</summary>
    public static Clay Bookcase()
    {
        var wood = Skin.Wood(Oak);
        var books = new Clay()
            .Add(Skin.Wood("#B98257"), Box(0, 8, 0, 490, 610, 8, 2))
            .AddBoth(Skin.Wood(Oak, 'y'), side => Box(side * 238, 0, 0, 24, 620, 100, 7))
            .Add(wood, Enumerable.Range(0, 5).Select(i => Box(0, 8 + i * 120, 0, 470, 18, 96, 5)))
            .Add(wood, Box(0, 606, 0, 520, 24, 112, 7));
        // Each entry holds the board, the x where the row begins, the number of books and a seed.
        // Boards start at 8 + 120 * i and are 18 thick, hence 26 + board * 120: board 2 carries
        // its books at 266.
        foreach (var (board, from, count, seed) in new[] { (0, -216, 9, 3), (0, 38, 7, 8), (1, -216, 6, 12), (1, -20, 9, 21), (2, -216, 10, 30), (2, 80, 5, 41), (3, -216, 8, 52), (3, 52, 6, 63), (4, -216, 5, 70), (4, -50, 10, 81) })
            Furniture.Books(books, from, 26 + board * 120, count, seed);
        return books;
    }

    /// <summary>An empty shelf, for whatever a shop sells.</summary>
    public static Clay Boards(float width)
    {
        // The tops of the lower three boards lie at 26, 154 and 282, for each starts at 8 + 128 *
        // i and is 18 thick. Groceries and ToyShelf place their goods by fixed numbers at or near
        // these heights, so a change here must be followed there.
        var wood = Skin.Wood(Oak);
        return new Clay()
            .Add(Skin.Wood("#B98257"), Box(0, 8, 0, width - 10, 392, 8, 2))
            .AddBoth(Skin.Wood(Oak, 'y'), side => Box(side * (width / 2 - 12), 0, 0, 24, 400, 104, 7))
            .Add(wood, Enumerable.Range(0, 3).Select(i => Box(0, 8 + i * 128, 0, width - 30, 18, 100, 5)))
            .Add(wood, Box(0, 388, 0, width, 20, 110, 6));
    }

    /// <summary>Bread below, then jars and bottles, and fruit above.</summary>
    public static Clay Groceries()
    {
        var shelf = Boards(480);
        foreach (var x in new[] { -150, -40, 70 }) shelf.Add(Parks.Bread(), x, 30, 54);
        shelf.Add(Skin.Plain("#C98045", .3f), Ring(166, 66, 50, 74, 19, stands: true), Ring(150, 60, 54, 44, 15, stands: true), Ring(182, 60, 54, 44, 15, stands: true));
        string[] jams = ["#F2647A", "#FFB52E", "#8A62C8", "#FF8A3D", "#6DBB55"];
        // The lid takes the colour two places on, so it differs from the jam: jar 0 is red with a
        // violet lid.
        for (var i = 0; i < 5; i++)
            shelf.Add(Skin.Plain(jams[i], .8f), Round(-194 + i * 46, 154, 54, 48, 38, 38, 9)).Add(Skin.Cloth("#FFFAF0", .1f), Round(-194 + i * 46, 172, 54, 18, 41, 41, 3)).Add(Skin.Plain(jams[(i + 2) % 5], .3f), Round(-194 + i * 46, 202, 54, 13, 41, 39, 5));
        // The neck starts at 202 though the body reaches 212, and the cap at 228 though the neck
        // reaches 232; the overlaps join the pieces.
        for (var i = 0; i < 4; i++)
            shelf.Add(Skin.Plain(i % 2 == 0 ? "#FFFDF5" : "#7CC4FF", .6f), Round(52 + i * 46, 154, 54, 58, 38, 36, 9), Round(52 + i * 46, 202, 54, 30, 32, 15, 5)).Add("#F2685F", Round(52 + i * 46, 228, 54, 11, 19, 19, 4));
        return shelf.Add(Parks.Apples("#F2554F"), -168, 290, 50).Add(Parks.Apples("#FF9A2E", null, 32), -58, 290, 50).Add(Parks.Grapes("#8A62C8"), 54, 286, 50).Add(Parks.Apples("#9CD04A"), 164, 290, 50);
    }

    /// <summary>Toys and books that one may buy.</summary>
    public static Clay ToyShelf()
    {
        var shelf = Boards(480);
        Furniture.Books(shelf, -212, 154, 7, 17);
        return shelf.Add(Toys.Teddy("#D99A66"), -160, 282, 50).Add(Toys.Teddy("#F6E3CC"), -70, 282, 50).Add(Toys.Rings(), 40, 282, 52).Add(Toys.Boat(), 146, 282, 52)
            .Add(Toys.BeachBall(), 26, 154, 54).Add(Toys.Teddy("#B08AD0"), 148, 154, 52)
            .Add(Toys.Car(), -150, 26, 56).Add(Toys.Blocks(), -10, 26, 54).Add(Toys.Car(), 136, 26, 56);
    }

    /// <summary>A low shelf in a classroom: books, a globe, and blocks to count with.</summary>
    public static Clay SchoolShelf()
    {
        var wood = Skin.Wood(Oak);
        // Where the noise passes .52 the globe shows green land, elsewhere blue sea.
        var land = new Skin((p, _) => Skin.Mixed(Noise.Rough(p * .045f) > .52f ? "#7CC96A" : "#5FB4F0"), .5f);
        var shelf = new Clay()
            .Add(Skin.Wood("#B98257"), Box(0, 8, 0, 290, 250, 8, 2))
            .AddBoth(Skin.Wood(Oak, 'y'), side => Box(side * 140, 0, 0, 22, 262, 104, 7))
            .Add(wood, Box(0, 8, 0, 272, 18, 100, 5), Box(0, 128, 0, 272, 18, 100, 5), Box(0, 250, 0, 306, 20, 110, 6))
            .Add(Skin.Plain(Gold, .6f), Round(-68, 26, 52, 10, 48, 40, 4), Ring(-68, 72, 52, 84, 6, stands: true)).Add(land, Ball(-68, 72, 52, 72));
        Furniture.Books(shelf, -124, 146, 9, 44);
        return shelf.Add(Toys.Blocks(), 58, 26, 54);
    }

    /// <summary>Heavy velvet at the left of a stage, tied back with a golden cord.</summary>
    public static Clay Velvet()
    {
        // The share of its full width that the cloth keeps at height y: .66 at the cord (250), 1
        // from 670 upwards and .78 at the floor. Both branches meet at .66, so the edge has no
        // step.
        static Wide Broad(Wide y) => If(y > 250, .66f + .34f * Pow(Clamp((y - 250) / 420, 0, 1), 1.5f), .66f + .12f * (250 - y) / 250);
        static Wide Folds(Wide3 p) => 17 * Cos((p.X + 200) * .098f + Sin(p.Y * .006f) * .7f) + 5 * Sin((p.X + 200) * .21f + p.Y * .008f);
        // Takes a point of the gathered curtain back to the even cloth, with the left edge at -200
        // fixed: at the cord, x = 64 becomes 200, the right edge. The folds are made in the even
        // cloth, so they crowd together where it is tied.
        static Wide3 Straight(Wide3 p) => new((p.X + 200) / Broad(p.Y) - 200, p.Y, p.Z);
        var cloth = Box(0, -60, 0, 400, 820, 74, 10).Folded(Folds, 22);
        // Squeezing x makes distances measured in the even cloth up to 1 / .66 too long; the
        // factor .66 takes that back, so the shape isn't reported as further away than it is. The
        // cut below y = 0 gives a flat hem.
        return new Clay()
            .Add(Plush("#E8495C"), (cloth with { Distance = p => cloth.Distance(Straight(p)) * .66f }).Without(Box(0, -160, -40, 600, 160, 300, 0), 2))
            .Add(Skin.Plain(Gold, .6f), Rod(new(-206, 268, 94), new(-66, 244, 100), 15, 15).Folded(p => 2 * Sin(p.X * .5f + p.Y * .3f), 3), Ball(-60, 236, 100, 26), Round(-60, 172, 100, 56, 34, 18, 5).Folded(p => 2 * Sin(p.X * .9f), 2));
    }

    /// <summary>Velvet is brightest where one looks along it.</summary>
    static Skin Plush(string color)
    {
        var plain = Skin.Mixed(color);
        // n.Z is 1 where the surface faces the eye and 0 at its rim, so the mix brightens towards
        // the rim. Clamping keeps the base of the power from going negative, which would give NaN.
        return new((p, n) => Vector3.Lerp(plain * .78f, plain * 1.25f + new Vector3(.06f, .02f, .03f), MathF.Pow(1 - Math.Clamp(n.Z, 0, 1), 1.5f)) * (.95f + .1f * Noise.At(p * .3f)), .03f, .08f);
    }

    /// <summary>What hangs above a stage: bows of velvet with golden fringes, below a golden beam. One bow is modelled, and comes again and again.</summary>
    public static void Pelmet(SKCanvas canvas, int width, int height)
    {
        const int step = 274;
        var (velvet, gold) = (Plush("#E8495C"), Skin.Mixed(Gold));
        var pelmet = new Clay { IsInRoom = false }.Add(Skin.Plain(Gold, .5f), Box(0, 196, 0, 2 * step, 44, 70, 14), Box(0, 186, 0, 2 * step, 14, 84, 6)).Add(velvet, Box(0, 120, -40, 2 * step, 80, 40, 4));
        // The bows are 318 wide but only 274 apart. The two outer ones reach into the middle tile,
        // so that its left and right edges match when it is repeated.
        for (var i = -1; i <= 1; i++)
        {
            var x = i * step;
            // Distance from the middle of the bow's top, where 1 stands for 160; beyond .9 the
            // velvet turns to golden fringe.
            Wide Far(Wide3 p) => Length((p.X - x) / 160, (p.Y - 210) / 160);
            pelmet.Add(velvet with { Color = (p, n) => Far(p)[0] > .9f ? gold * (.8f + .25f * MathF.Sin(p.X * .9f)) : velvet.Color(p, n) },
                Puffed(x, 210, 12, 318, 320, 70, 2.2f).Folded(p => 6 * Cos(Far(p) * 27) * Clamp(5 - Far(p) * 5, 0, 1), 7).Without(Box(x, 214, -100, 400, 300, 300, 0), 1));
        }
        using var surface = SKSurface.Create(new SKImageInfo(step, height));
        pelmet.Paint(surface.Canvas, step, height);
        using var bow = surface.Snapshot();
        // Keeps one bow in the middle and starts four steps further left, which covers widths up
        // to 9 * 274 = 2466.
        for (var x = (width - step) / 2 - 4 * step; x < width; x += step) canvas.DrawImage(bow, x, 0, SKSamplingOptions.Default);
    }

    static Skin Marble(string color)
    {
        var (plain, vein) = (Skin.Mixed(color), Skin.Mixed(color) * new Vector3(.74f, .68f, .74f));
        // A vein runs where the sine crosses 0. The seventh power keeps it thin: a sine of .1
        // still gives .48, one of .5 less than .01. The noise bends the lines.
        return new((p, _) => Vector3.Lerp(plain, vein, MathF.Pow(1 - Math.Abs(MathF.Sin(p.X * .012f + p.Y * .017f + Noise.Rough(p * .017f) * 9)), 7) * .7f), .35f);
    }

    /// <summary>A fluted pillar from the floor to the ceiling.</summary>
    public static Clay Pillar()
    {
        var marble = Marble("#FFF6E8");
        // The pillar has 18 flutes around its axis at z = 60. The number must be whole, or the
        // wave would break where the angle jumps from pi to -pi.
        return new Clay()
            .Add(marble, Round(0, 30, 60, 570, 96, 88, 2).Folded(p => 3.4f * Cos(Atan2(p.X, p.Z - 60) * 18), 4), Box(0, 0, 4, 136, 22, 112, 5), Ring(0, 30, 60, 122, 22), Ring(0, 590, 60, 112, 18), Box(0, 600, 4, 136, 34, 112, 6));
    }

    /// <summary>What exhibits stand on, with a little brass plate.</summary>
    public static Clay Plinth()
    {
        var marble = Marble("#FFFAF0");
        // The marble parts overlap in height (0 to 20, 14 to 136, 128 to 154), so no slit shows
        // between them.
        return new Clay().Add(marble, Box(0, 0, 0, 236, 20, 150, 6), Box(0, 14, 8, 206, 122, 132, 6), Box(0, 128, 0, 252, 26, 150, 8)).Add(Skin.Plain(Gold, .7f), Box(0, 54, 136, 92, 40, 8, 4));
    }

    /// <summary>A throne of gold and velvet, too large for anybody.</summary>
    public static Clay Throne()
    {
        var (gold, velvet) = (Skin.Plain(Gold, .6f), Plush("#E8495C"));
        return new Clay()
            .Add(gold, Box(0, 0, 20, 270, 110, 150, 16), Box(0, 90, 0, 250, 330, 44, 18), Puffed(0, 420, 20, 250, 150, 44, 2.4f))
            .Add(velvet, Puffed(0, 300, 48, 200, 330, 64, 5).Folded(p => 3 * Cos(p.X * .09f) * Cos(p.Y * .08f), 4), Puffed(0, 128, 104, 226, 66, 150, 4), Box(0, 26, 166, 214, 60, 10, 5))
            .AddBoth(gold, side => Box(side * 132, 0, 20, 38, 224, 150, 14), side => Ball(side * 132, 226, 160, 52), side => Box(side * 122, 90, 6, 30, 380, 40, 12), side => Ball(side * 122, 490, 26, 46))
            .Add(gold, Puffed(-46, 536, 26, 34, 74, 26, 2), Puffed(0, 552, 26, 38, 92, 28, 2), Puffed(46, 536, 26, 34, 74, 26, 2))
            .Add(Skin.Plain("#5AA9F2", .9f), Ball(0, 500, 46, 44)).AddBoth(Skin.Plain("#E8495C", .9f), side => Ball(side * 132, 60, 172, 26));
    }

    /// <summary>A round table under a white cloth that hangs in folds, laid with a flower.</summary>
    public static Clay Table()
    {
        const float height = 150;
        // The folds start from nothing at the table top and reach full depth 100 below it, so the
        // top stays flat.
        static Wide Hang(Wide3 p) => 13 * Clamp((height - p.Y) / 100, 0, 1) * Cos(Atan2(p.X, p.Z - 110) * 13);
        var check = Skin.Cloth((p, _) => Skin.Mixed(p.Y < 72 ? "#F58A7C" : "#FFFBF2"), .1f);
        // The cloth is a round body hollowed from below up to 130, which leaves a top 20 thick and
        // a hanging skirt, with the foot in sight under it.
        return new Clay()
            .Add(Skin.Wood("#B97B56", 'y'), Round(0, 0, 110, 16, 150, 110, 7), Rod(new(0, 8, 110), new(0, 120, 110), 30))
            .Add(check, Round(0, 58, 110, height - 58, 372, 344, 10).Folded(Hang, 14).Without(Round(0, 30, 110, 100, 356, 328), 3))
            .Add(Skin.Plain("#7CC4E8", .6f), Round(4, height, 62, 46, 26, 18, 7))
            .Add(Skin.Plain("#5DA65C"), Rod(new(4, height + 40, 62), new(0, height + 84, 62), 5))
            .Add(Skin.Cloth("#FF8FA8"), Enumerable.Range(0, 6).Select(i => Ball(MathF.Cos(i * 1.047f) * 13, height + 90 + MathF.Sin(i * 1.047f) * 13, 62, 20, 20, 10)))
            .Add("#FFD257", Ball(0, height + 90, 68, 14));
    }
}
