namespace Kestova.Camps;

// Home is always the same quay. A green ship leaves it, seen from behind, and friends wave after it.
// An orange one comes in with bridge, funnel and containers, and out of its door friends get what it has brought.
public sealed partial class C10_L23
{
    const string Leaving = "#3DA46A", Arrived = "#F0813A";

    /// <summary>Home: warm stone with a yellow edge.</summary>
    static Node Home() => AsOne(
    [
        Box(0, -440, 1980, 290, 0, "#E3CDB0", "#C7A985"),
        .. SideBySide(7, 330).Select(x => Stroke(FormattableString.Invariant($"M {x * .86f} 310 L {x * 1.1f} 560"), 7, "#B4946F")),
        Box(0, -305, 1980, 34, 0, "#FFD24A", "#E5A92A"),
    ]);

    /// <summary>A lamp on the quay, and its light.</summary>
    static Node QuayLamp(float x, float high = 760) => AsOne(Glow(x, high - 480, 900), Near("street lamp", x, high / 2 - 330, high), Near("street lamp lights", x, high / 2 - 330, high));

    /// <summary>The home quay at an hour, and a ship out at sea.</summary>
    static Node AtHome(Mood hour, Node? ship, params IEnumerable<IPiece?> with) => Page(Place.Sea, hour, [Water(), ship, Home(), .. with]);

    /// <summary>The ship that brings things, at the quay: its bow is at the right, its stern out of the picture.</summary>
    static Node Moored(float end = 945, params IEnumerable<IPiece?> with) => Freight(-1100, end, 0, with);

    /// <summary>The same ship from its stern to its bow; from far away its bridge is higher.</summary>
    static Node Freight(float stern, float bow, float higher, params IEnumerable<IPiece?> with)
    {
        Color[] loads = ["#4F8FE8", "#F2647A", "#57B04A", "#FFC93C"];
        var (bridge, funnel) = (bow - 440, bow - 660);
        float[] stacks = [.. Enumerable.Range(0, 7).Select(i => funnel - 215 - i * 290).Where(x => x > stern + 130)];
        return AsOne(
        [
            Box(funnel, 300 + higher / 2, 120, 320 + higher, 20, "#FFD24A", "#E5A92A"), Box(funnel, 425 + higher, 120, 60, 10, "#4A5268", "#2C3346"),
            Box(bridge, 255 + higher / 2, 300, 210 + higher, 20, "#FFFFFF", "#DCE4F0"), Box(bridge, 400 + higher, 370, 130, 26, "#FFFFFF", "#D5DDEA"),
            .. SideBySide(4, 84).Select(x => Box(bridge + x, 405 + higher, 66, 70, 12, "#7CCBFA", "#3F9FE2")),
            .. SideBySide(3, 90).Select(x => Oval(bridge + x, 265, 54, 54, "#7CCBFA", "#3F9FE2")),
            .. stacks.Select((x, i) => Container(loads[i % 4], x, 226, 284)),
            .. stacks.Where((_, i) => i % 3 != 1).Select((x, i) => Container(loads[(i + 2) % 4], x, 356, 284)),
            Cut(FormattableString.Invariant($"M {stern + 70} 240 H {bow - 190} Q {bow - 70} 40 {bow} -275 Q {bow - 130} -180 {bow - 280} -165 H {stern} Z"), 12, Arrived, ((Color)Arrived).Darker(.2f)),
            Cut(FormattableString.Invariant($"M {stern + 70} 245 H {bow - 190} L {bow - 158} 185 H {stern + 55} Z"), 0, "#FFFFFF", "#D5DDEA"),
            Oval(bow - 145, 100, 60, 60, "#4A2340"),
            .. Enumerable.Range(0, 7).Select(i => bow - 330 - i * 290).Where(x => x > stern + 90).Select(x => AsOne(Oval(x, 75, 84, 84, "#FFFFFF", "#DCE4F0"), Oval(x, 75, 56, 56, "#BDEBFF", "#3F9FE2"))),
            .. with,
        ]);
    }

    /// <summary>A lorry from behind, with open doors.</summary>
    static Node Lorry(float x, float wide, params IEnumerable<IPiece?> inside) => AsOne(
    [
        .. new[] { -1, 1 }.Select(side => Box(x + side * wide * .36f, -350, 130, 130, 24, "#4A5268", "#2C3346")),
        .. new[] { -1, 1 }.Select(side => Cut(FormattableString.Invariant($"M {x + side * wide / 2} -330 L {x + side * (wide / 2 + 130)} -365 V 310 L {x + side * wide / 2} 270 Z"), 8, "#4F8FE8", "#2F6CC4")),
        Box(x, 20, wide + 40, 640, 20, "#4F8FE8", "#2F6CC4"), Box(x, 25, wide, 560, 10, "#FFE9AE", "#F2A950"), Box(x, -245, wide, 60, 0, "#B97F4A", "#8F5E33"),
        Box(x, -305, wide + 60, 56, 16, "#AEB9CB", "#7F8CA3"), .. new[] { -1, 1 }.Select(side => Box(x + side * wide * .45f, -305, 70, 34, 14, "#FF6B6B", "#E5484D")),
        .. inside,
    ]);

    /// <summary>The ship's wheel on its post.</summary>
    static Node Wheel() => AsOne(Plank(0, -290, 80, 270), Pic("ship-wheel #C08552", 0, -100, 500));

    /// <summary>A door in its side, with light in it and a ramp to the quay.</summary>
    static Node ShipDoor(float x, float wide, params IEnumerable<IPiece?> inside) => AsOne(
    [
        Box(x, -90, wide + 50, 420, 26, "#FFFFFF", "#D5DDEA"),
        Box(x, -105, wide, 390, 12, "#FFE9AE", "#F2A950"),
        Cut(FormattableString.Invariant($"M {x - wide / 2} 300 H {x + wide / 2} L {x + wide / 2 + 60} 400 H {x - wide / 2 - 60} Z"), 8, "#A9B4C8", "#7F8CA3"),
        .. inside,
    ]);

    /// <summary>A ship that leaves, from behind: its goods stand on the deck, and a broad wake comes back to the quay.</summary>
    static Node Leaves(float x, float y, float size, params IReadOnlyList<Sprite> goods)
    {
        var step = 800f / Math.Max(1, goods.Count);
        var large = Math.Min(step, 330);
        return Group("stern", x, y, 0, 0,
        [
            Cut("M -330 120 L 330 120 L 760 420 L -760 420 Z", 30, "#FFFFFFB0", "#FFFFFF40"),
            Box(0, 500, 120, 170, 30, "#FFD24A", "#E5A92A"),
            Box(0, 300, 460, 310, 40, "#FFFFFF", "#DCE4F0"),
            .. SideBySide(4, 104).Select(at => Box(at, 385, 76, 76, 16, "#7CCBFA", "#3F9FE2")),
            .. goods.Select((thing, i) => Pic(thing, (i - (goods.Count - 1) / 2f) * step, 125 + large * .46f, large)),
            Cut("M -470 -150 Q 0 -110 470 -150 Q 460 60 330 170 H -330 Q -460 60 -470 -150 Z", 14, Leaving, ((Color)Leaving).Darker(.22f)),
            Cut("M -484 -165 Q 0 -125 484 -165 V -115 Q 0 -75 -484 -115 Z", 10, "#FFFFFF", "#D5DDEA"),
            Pic(Duck, 0, -15, 170),
            .. SideBySide(7, 120).Select((at, i) => Oval(at, -165 - i % 2 * 16, 190, 62, "#FFFFFF", "#E3F3FF")),
        ]).Sized(size);
    }

    /// <summary>It sails away while somebody looks after it.</summary>
    static Node SailsAway(Node stern, float x, float y) => stern.Moves(x, y, .3f, 5);

    /// <summary>The captain's cabin: the sea of the page is behind its windows.</summary>
    static Node Cabin() => AsOne(
    [
        Box(0, 500, 1980, 200, 0, "#A9704A", "#C98E5C"),
        Box(0, -195, 1980, 250, 0, "#C98E5C", "#A9704A"),
        .. SideBySide(12, 165).Select(x => Flat("joint", x, -195, 6, 250, "#8F5E33", 0)),
        Box(0, -440, 1980, 270, 0, "#8A5A3C", "#6E452C"),
        .. new[] { -930, -330, 330, 930 }.Select(x => Box(x, 165, 90, 530, 0, "#B97F4A", "#96653A")),
        Plank(0, -70, 1980, 46), Plank(0, 405, 1980, 34),
    ]);

    /// <summary>Deep in the ship: steel walls, and light through the hatch.</summary>
    static Node Hold(Color light) => AsOne(
    [
        Box(0, 0, 1980, 1120, 0, "#52668F", "#2E3C5E"),
        .. SideBySide(8, 270).Select(x => Box(x, 100, 44, 860, 10, "#6A7FA9", "#41527A")),
        Box(0, -430, 1980, 260, 0, "#7486AB", "#56678C"),
        Cut("M -520 -560 H 520 L 430 -440 H -430 Z", 8, light, light.Lighter(.4f)),
        Stretched("light from above", 0, 20, 1300, 900).Lit("#FFF3C4"),
    ]);
}
