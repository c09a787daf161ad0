using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Home is always the same quay. A green ship leaves it, seen from behind, and friends wave after it.
// An orange one lies there, too long for any picture, and out of its door friends get what it has brought.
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
    static Node AtHome(Mood hour, Node? ship, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Sea, hour), [Water(), ship, Home(), .. with]);

    /// <summary>A ship's side, as high as a house. It lies at the quay, comes from far on the left and ends there.</summary>
    static Node Moored(float end = 960, params IEnumerable<IPiece?> with)
    {
        Color[] loads = ["#4F8FE8", "#F2647A", "#57B04A", "#FFC93C"];
        return AsOne(
        [
            .. Enumerable.Range(0, 5).Where(i => i * 384 - 580 < end).Select(i => Container(loads[i % 4], i * 384 - 768, 320, 376)),
            .. Enumerable.Range(0, 5).Where(i => i != 1 && i * 384 - 580 < end).Select(i => Container(loads[(i + 2) % 4], i * 384 - 768, 494, 376)),
            Cut(FormattableString.Invariant($"M -962 -235 H {end} {(end < 900 ? $"Q {end - 20} 120 {end - 190} 296" : "V 296")} H -962 Z"), end < 900 ? 12 : 0, Arrived, ((Color)Arrived).Darker(.2f)),
            Cut(FormattableString.Invariant($"M -962 -250 H {end} V -190 H -962 Z"), 0, "#FFFFFF", "#D5DDEA"),
            .. SideBySide(6, 320).Where(x => x < end - 110).Select(x => AsOne(Oval(x, 105, 92, 92, "#FFFFFF", "#DCE4F0"), Oval(x, 105, 62, 62, "#BDEBFF", "#3F9FE2"))),
            .. with,
        ]);
    }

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
            .. goods.Select((thing, i) => Pic(thing, (i - (goods.Count - 1) / 2f) * step, 125 + large * .46f, large).Floating()),
            Cut("M -470 -150 Q 0 -110 470 -150 Q 460 60 330 170 H -330 Q -460 60 -470 -150 Z", 14, Leaving, ((Color)Leaving).Darker(.22f)),
            Cut("M -484 -165 Q 0 -125 484 -165 V -115 Q 0 -75 -484 -115 Z", 10, "#FFFFFF", "#D5DDEA"),
            Pic(Duck, 0, -15, 170).Floating(),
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

    /// <summary>A table at the lower edge, behind which somebody near stands.</summary>
    static Node Table(float top = -250) => AsOne(Box(0, top - 200, 1980, 400, 0, "#A9704A", "#7A4E33"), Plank(0, top, 1980, 60));
}
