/*
 * Builds vehicles as Clay, by adding pairs of a skin and the bodies that wear it. Bodies are
 * joined with With, hollowed with Without and placed with Turned before they are added. Add
 * changes the Clay it is called on and also returns it, so calls can be chained or, as in Bike,
 * made in a loop without keeping the result.
 */
using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>What friends ride in and on. All of it goes to the left.</summary>
static class Rides
{
    /// <summary>
    /// Makes a new Clay at each read, so one vehicle's parts don't end up in another. Read it once
    /// per vehicle and hold on to the result.
    /// </summary>
    static Clay Ride => new() { IsInRoom = false };

    /// <summary>An open one, with room for somebody in its middle.</summary>
    public static Clay Car()
    {
        var red = Skin.Plain("#F2504B", .6f);
        var body = Puffed(0, 112, 0, 470, 128, 172, 4.2f).With(Puffed(-130, 128, 0, 190, 116, 160, 3.4f), 20).Without(Puffed(46, 196, 0, 252, 190, 134, 4), 12);
        // The wheel places -128 and 142 are repeated for the wells, the tyres and the hubcaps, and
        // have to be moved together. Wells are cut at 146 for tyres of 122, which leaves a gap
        // around them.
        foreach (var x in new[] { -128, 142 }) body = body.Without(Round(x, 0, 90, 130, 146, 146, 10).Turned(0, 0, 90), 6);
        return Ride
            .Add(red, body)
            .Add(Skin.Plain("#3B3F55", .3f), new[] { -128, 142 }.SelectMany(x => new[] { -62, 68 }.Select(z => Round(x, 40, z, 40, 122, 122, 16).Turned(0, 0, 90))))
            .Add(Skin.Plain("#E9F0FA", .7f), new[] { -128, 142 }.Select(x => Ball(x, 60, 88, 58, 58, 18)))
            .Add(Skin.Plain("#FFE58A", .9f) with { Glow = .12f }, Ball(-222, 132, 50, 34, 42, 40)).Add(Skin.Plain("#FFC93C", .8f), Ball(228, 128, 54, 22, 28, 34))
            .Add(Skin.Plain("#D6E2F2", .8f), Rod(new(-236, 76, 60), new(-236, 76, -60), 22), Rod(new(236, 76, 60), new(236, 76, -60), 20));
    }

    public static Clay SteeringWheel() => Ride
        .Add(Skin.Plain("#3B4A66", .5f), Ring(0, 72, 0, 108, 17, true).Turned(0, 62).Turned(-16), Rod(new(0, 72, 0), new(34, 10, 0), 14), Ball(0, 72, 0, 26));

    /// <summary>Made of planks, with a bright rim.</summary>
    public static Clay Boat()
    {
        // The hollow is smaller than the hull on all sides, and what remains between them is the
        // planking. Cut takes it out and then removes everything above the given height.
        var inside = Puffed(0, 164, 0, 372, 260, 138, 2.3f);
        Body Cut(Body hull, float top) => hull.Without(inside, 4).Without(Box(0, top, -200, 600, 300, 400, 0), 6);
        return Ride
            .Add(Skin.Wood("#C0703C"), Cut(Puffed(0, 160, 0, 400, 300, 166, 2.3f).Folded(p => -4 * Pow(Abs(Cos(p.Y / 34 * MathF.PI)), 16), 1), 158))
            .Add(Skin.Wood("#E9A266"), Cut(Puffed(0, 160, 0, 424, 320, 188, 2.3f).Without(Box(0, -200, -200, 600, 340, 400, 0), 6), 162))
            .Add(Skin.Wood("#D9A06B", 'z'), Box(0, 96, -60, 90, 14, 120, 5));
    }

    public static Clay Bike()
    {
        var (red, white) = (Skin.Plain("#F0415F", .7f), Skin.Plain("#E9F0FA", .7f));
        // The frame, saddle and handlebar are measured from these points, so moving one takes its
        // tubes along.
        Vector3 back = new(150, 78, 0), front = new(-150, 78, 0), crank = new(4, 74, 0), saddle = new(44, 196, 0), neck = new(-106, 200, 0);
        var bike = Ride;
        foreach (var hub in new[] { back, front })
            bike.Add(Skin.Plain("#4A4080", .3f), Ring(hub.X, hub.Y, 0, 154, 24, true)).Add(white, Ring(hub.X, hub.Y, 0, 116, 7, true), Ball(hub.X, hub.Y, 0, 24))
                .Add(white, All(Enumerable.Range(0, 8).Select(i => i * MathF.PI / 4).Select(turn => Rod(hub, hub + new Vector3(MathF.Sin(turn), MathF.Cos(turn), 0) * 60, 3.5f))));
        return bike
            .Add(red, Rod(back, crank, 16), Rod(back, saddle - new Vector3(4, 34, 0), 16), Rod(crank, saddle, 20), Rod(crank, neck - new Vector3(6, 24, 0), 23), Rod(saddle - new Vector3(6, 30, 0), neck, 20), Rod(front, neck, 20))
            .Add(white, Rod(neck, neck + new Vector3(8, 56, 0), 13), Rod(neck + new Vector3(8, 56, -40), neck + new Vector3(-6, 56, 44), 13)).Add(Skin.Plain("#4A4766", .4f), Puffed(saddle.X + 4, saddle.Y + 8, 0, 92, 26, 56, 2.6f), Rod(neck + new Vector3(-4, 56, 30), neck + new Vector3(-10, 56, 62), 19))
            .Add(Skin.Plain("#FFC93C", .7f), Round(crank.X, crank.Y - 4, 8, 8, 46, 46, 3).Turned(0, 0, 90));
    }

    /// <summary>Its tip on the left is bent up.</summary>
    public static Clay Ski()
    {
        // Starts at -172, inside the board's left end at -178, so no gap opens at the joint. Three
        // of them side by side make up the board's breadth.
        Body Tip(float z) => Bent(17, new(-172, 18, z), new(-196, 23, z), new(-214, 36, z), new(-226, 54, z));
        return Ride
            .Add(Skin.Plain("#F0415F", .7f), Box(18, 10, -17, 392, 16, 46, 8), Tip(-14), Tip(0), Tip(14))
            .Add(Skin.Plain("#FFFFFF", .6f), Box(-76, 11, -24, 26, 17, 48, 7), Box(-42, 11, -24, 12, 17, 48, 5));
    }
}
