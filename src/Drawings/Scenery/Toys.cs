/*
 * Builds toys and household things, each as a new Clay put together from simple bodies with
 * coloured skins. The methods share no state and do not call one another, so each can be changed
 * alone. Heights count upwards from 0, where a thing stands, and larger z is nearer to the viewer.
 * Parts overlap on purpose, so that no gap shows where they meet.
 */
using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>Small things about the house; each stands at 0, with its middle there.</summary>
static class Toys
{
    /// <summary>A teddy who sits.</summary>
    public static Clay Teddy(string fur)
    {
        // Body and head share this skin and overlap: the body reaches from 1 to 59 and the head
        // from 46 to 90, so With can join them into one form.
        var coat = Skin.Cloth(fur, .9f);
        return new Clay()
            .Add(coat, Ball(0, 30, 0, 52, 58, 44).With(Ball(0, 68, 2, 50, 44, 42), 6))
            .AddBoth(coat, side => Ball(side * 19, 89, 0, 17, 17, 10), side => Rod(new(side * 20, 44, 8), new(side * 30, 24, 22), 16, 18), side => Rod(new(side * 14, 12, 10), new(side * 24, 11, 38), 20, 23))
            .Add(Skin.Cloth("#FBE3C2", .6f), Ball(0, 61, 21, 24, 19, 14), Ball(0, 30, 15, 34, 38, 20))
            .AddBoth(Skin.Cloth("#FBE3C2", .6f), side => Ball(side * 25, 12, 46, 15, 15, 8))
            .Add(Skin.Plain("#4A2F38", .9f), Ball(0, 65, 28, 9, 7, 6), Ball(-10, 74, 21, 6), Ball(10, 74, 21, 6))
            .Add(Skin.Cloth("#F2647A"), Ball(0, 49, 28, 8))
            .AddBoth(Skin.Cloth("#F2647A"), side => Ball(side * 9, 49, 25, 17, 12, 9).Turned(side * 14));
    }

    /// <summary>Rings on a rod, the largest below.</summary>
    public static Clay Rings()
    {
        var tower = new Clay().Add(Skin.Wood("#F0C08A"), Round(0, 0, 0, 8, 62, 60)).Add("#F2647A", Ball(0, 88, 0, 20));
        // Reverse puts the last colour at the bottom. Ring i lies at 15 + 15 * i and is 62 - 7 * i
        // wide, so the five shrink from 62 to 34. Being 17 thick at steps of 15, they leave no
        // gap.
        foreach (var (i, color) in new[] { "#F2647A", "#FF9A4A", "#FFCF45", "#6CCB76", "#58AEF5" }.Reverse().Index()) tower.Add(Skin.Plain(color, .35f), Ring(0, 15 + i * 15, 0, 62 - i * 7, 17));
        return tower;
    }

    /// <summary>
    /// The angle round a leaning axis through the middle, at height 36, is cut into six sectors,
    /// and opposite ones share a colour. The point nearest the viewer has angle 0, which gives .5 *
    /// 6 = 3, red. An angle of exactly half a turn gives 6, which the last arm paints blue like its
    /// neighbour, sector 5.
    /// </summary>
    public static Clay BeachBall() => new Clay().Add(new Skin((p, _) => Skin.Mixed((int)MathF.Floor((MathF.Atan2(p.X * .8f + (p.Y - 36) * .6f, p.Z) / MathF.Tau + .5f) * 6) switch { 0 or 3 => "#F2647A", 1 or 4 => "#FFFFFF", _ => "#58AEF5" }), .5f), Ball(0, 36, 0, 72));

    public static Clay Car() => new Clay()
        .Add(Skin.Plain("#F2647A", .45f), Box(0, 14, -24, 106, 32, 48, 13).With(Box(-6, 36, -20, 58, 36, 40, 14), 10))
        .Add(Skin.Plain("#D3F0FF", .8f), Box(-20, 44, -21, 22, 20, 43, 5), Box(8, 44, -21, 22, 20, 43, 5))
        .Add(Skin.Plain("#4A4766", .3f), Round(-30, 7, 20, 12, 30, 30, 5).Turned(0, 0, 90), Round(30, 7, 20, 12, 30, 30, 5).Turned(0, 0, 90))
        .Add("#FFE08A", Ball(-30, 13, 27, 12, 12, 6), Ball(30, 13, 27, 12, 12, 6));

    /// <summary>
    /// The lower blocks, 42 wide at -24 and 24, leave a gap of 6 between them; the upper one, 40
    /// wide at height 42, rests on both.
    /// </summary>
    public static Clay Blocks() => new Clay()
        .Add(Skin.Plain("#FFCB4F", .25f), Box(-24, 0, -20, 42, 42, 42, 6)).Add(Skin.Plain("#6CCB76", .25f), Box(24, 0, -20, 42, 42, 42, 6).Turned(0, 14)).Add(Skin.Plain("#58AEF5", .25f), Box(0, 42, -20, 40, 40, 40, 6).Turned(0, -16));

    /// <summary>
    /// The hull is a ball with everything above 24 cut off. Each sail is a flat ball that loses one
    /// side: the first keeps what lies right of 1, the second what lies left of -1, so the mast
    /// stands between them. The cutting boxes must stay larger than the parts they remove.
    /// </summary>
    public static Clay Boat() => new Clay()
        .Add(Skin.Plain("#4AA3F5", .3f), Ball(0, 26, 0, 96, 50, 40).Without(Box(0, 24, -40, 120, 60, 80, 0), 6))
        .Add(Skin.Wood("#C98A5E", 'y'), Rod(new(0, 20, 0), new(0, 94, 0), 5))
        .Add(Skin.Cloth("#FFFDF5"), Ball(3, 58, 0, 66, 62, 9).Without(Box(-19, 20, -20, 40, 80, 40, 0), 1))
        .Add(Skin.Cloth("#FF9355"), Ball(-3, 52, 0, 46, 46, 9).Without(Box(19, 20, -20, 40, 80, 40, 0), 1));

    public static Clay Teapot(string color) => new Clay()
        .Add(Skin.Plain(color, .7f), Ball(0, 38, 0, 88, 76, 80).With(Round(0, 0, 0, 10, 56, 50), 8).With(Rod(new(34, 30, 0), new(68, 62, 0), 20, 11), 10), Ring(-46, 42, 0, 54, 11, true), Ball(0, 74, 0, 52, 18, 48))
        .Add(Skin.Plain("#FFF6E4", .6f), Ball(0, 87, 0, 17)).Add("#FFF6E4", Ball(0, 40, 39, 18, 18, 5), Ball(-22, 34, 35, 12, 12, 5), Ball(22, 34, 35, 12, 12, 5));

    /// <summary>Apples in a bowl.</summary>
    public static Clay Apples()
    {
        var bowl = new Clay().Add(Skin.Plain("#FFF6E4", .6f), Round(0, 0, 0, 34, 60, 124, 8));
        // An apple reaches 20 above its middle and the small ball begins at 16, so the dent is 4
        // deep. The stalk starts at 14, below the dent's floor, and so does not float.
        foreach (var (x, y, z, color) in new[] { (-34, 42, 0, "#F2564E"), (4, 46, 14, "#8FCB4E"), (38, 42, -2, "#F2564E"), (0, 66, -12, "#FFB63E") })
            bowl.Add(Skin.Plain(color, .7f), Ball(x, y, z, 44, 40, 44).Without(Ball(x, y + 24, z, 16), 8)).Add("#7A5040", Rod(new(x, y + 14, z), new(x + 4, y + 28, z), 4));
        return bowl;
    }

    /// <summary>
    /// The rim starts at 58, under the wall's top at 62, and is wider than the wall, so the lid
    /// seems to sit over the pot.
    /// </summary>
    public static Clay Pot(string color) => new Clay()
        .Add(Skin.Plain(color, .7f), Round(0, 0, 0, 62, 104, 112, 14)).Add(Skin.Plain("#FFF6E4", .6f), Round(0, 58, 0, 8, 118, 118, 4), Ball(0, 64, 0, 104, 26, 104)).AddBoth("#4A4766", side => Ring(side * 58, 42, 0, 26, 8))
        .Add(Skin.Plain("#4A4766", .6f), Ball(0, 82, 0, 20, 16, 20));

    public static Clay Duck() => new Clay()
        .Add(Skin.Plain("#FFD23F", .6f), Ball(0, 20, 0, 68, 42, 46).With(Ball(-20, 50, 0, 40), 8).With(Rod(new(24, 26, 0), new(38, 42, 0), 14, 6), 10), Ball(8, 26, 20, 32, 20, 12))
        .Add(Skin.Plain("#FF8A3D", .5f), Ball(-42, 47, 4, 20, 9, 16)).Add(Skin.Plain("#3A2F48", .9f), Ball(-30, 55, 14, 6));

    /// <summary>A box with a ribbon and a bow.</summary>
    public static Clay Present(string paper, string ribbon, float wide, float high) => new Clay()
        .Add(Skin.Plain(paper, .25f), Box(0, 0, -wide * .35f, wide, high, wide * .7f, 6), Box(0, high - 20, -wide * .38f, wide * 1.06f, 20, wide * .76f, 5))
        .Add(Skin.Plain(ribbon, .5f), Box(0, 0, -wide * .39f, wide * .16f, high + 2, wide * .78f, 3)).AddBoth(Skin.Plain(ribbon, .5f), side => Ring(side * wide * .15f, high + wide * .09f, 0, wide * .3f, wide * .09f, true).Turned(side * 24));
}
