using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>Small things about the house; each stands at 0, with its middle there.</summary>
static class Toys
{
    /// <summary>A teddy who sits.</summary>
    public static Clay Teddy(string fur)
    {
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
        foreach (var (i, color) in new[] { "#F2647A", "#FF9A4A", "#FFCF45", "#6CCB76", "#58AEF5" }.Reverse().Index()) tower.Add(Skin.Plain(color, .35f), Ring(0, 15 + i * 15, 0, 62 - i * 7, 17));
        return tower;
    }

    public static Clay BeachBall() => new Clay().Add(new Skin((p, _) => Skin.Mixed((int)MathF.Floor((MathF.Atan2(p.X * .8f + (p.Y - 36) * .6f, p.Z) / MathF.Tau + .5f) * 6) switch { 0 or 3 => "#F2647A", 1 or 4 => "#FFFFFF", _ => "#58AEF5" }), .5f), Ball(0, 36, 0, 72));

    public static Clay Car() => new Clay()
        .Add(Skin.Plain("#F2647A", .45f), Box(0, 14, -24, 106, 32, 48, 13).With(Box(-6, 36, -20, 58, 36, 40, 14), 10))
        .Add(Skin.Plain("#D3F0FF", .8f), Box(-20, 44, -21, 22, 20, 43, 5), Box(8, 44, -21, 22, 20, 43, 5))
        .Add(Skin.Plain("#4A4766", .3f), Round(-30, 7, 20, 12, 30, 30, 5).Turned(0, 0, 90), Round(30, 7, 20, 12, 30, 30, 5).Turned(0, 0, 90))
        .Add("#FFE08A", Ball(-30, 13, 27, 12, 12, 6), Ball(30, 13, 27, 12, 12, 6));

    public static Clay Blocks() => new Clay()
        .Add(Skin.Plain("#FFCB4F", .25f), Box(-24, 0, -20, 42, 42, 42, 6)).Add(Skin.Plain("#6CCB76", .25f), Box(24, 0, -20, 42, 42, 42, 6).Turned(0, 14)).Add(Skin.Plain("#58AEF5", .25f), Box(0, 42, -20, 40, 40, 40, 6).Turned(0, -16));

    public static Clay Boat() => new Clay()
        .Add(Skin.Plain("#4AA3F5", .3f), Ball(0, 26, 0, 96, 50, 40).Without(Box(0, 24, -40, 120, 60, 80, 0), 6))
        .Add(Skin.Wood("#C98A5E", 'y'), Rod(new(0, 20, 0), new(0, 94, 0), 5))
        .Add(Skin.Cloth("#FFFDF5"), Ball(3, 58, 0, 66, 62, 9).Without(Box(-19, 20, -20, 40, 80, 40, 0), 1))
        .Add(Skin.Cloth("#FF9355"), Ball(-3, 52, 0, 46, 46, 9).Without(Box(19, 20, -20, 40, 80, 40, 0), 1));
}
