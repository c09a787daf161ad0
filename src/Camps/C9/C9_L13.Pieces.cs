/*
 * Builds the rooms and one prop from which the pages of C9_L13 are put together. Moonlit,
 * OnTheShelf, ByTheLamp, AtTheParty and Corner each return a finished view, with the caller's own
 * pieces last. A list is painted in its order, so a see-through box dims just what stands before
 * it, while glows and guests after it stay bright. Positions count from the middle with y growing
 * upwards, but inside a path text y grows downwards.
 */
namespace Kestova.Camps;

// The toy shop at night. Every corner has its own wall, its own things and its own light.
public sealed partial class C9_L13
{
    /// <summary>
    /// The wall reaches from y -200 to 600 and the boards from -560 to -180. The light skirting is
    /// painted last because it covers the seam between them.
    /// </summary>
    static IEnumerable<Node> Walls(Color wall, Color floor) =>
    [
        Box(0, 200, 2000, 800, 0, wall, wall.Darker(.2f)), .. SideBySide(8, 250).Select(x => Box(x, 200, 124, 800, 0, "#FFFFFF16")),
        Grounds.Stretched("boards", 0, -370, 2000, 380, floor), Box(0, -176, 2000, 32, 0, "#FFF6EE", "#D9C4DA"),
    ];

    /// <summary>
    /// The centre rises by .42 of the size, so that a larger shelf still stands at the wall's foot:
    /// size 760 gives y 119, and 900 gives 178.
    /// </summary>
    static Node ToyShelf(float x, float size = 760) => Pic("scenery/toy shelf", x, -200 + size * .42f, size);

    /// <summary>The moon looks through the large window, and its light lies on the floor.</summary>
    static Node Moonlit(params IEnumerable<IPiece?> with) => View(Place.Shop, 1, 0, 0,
    [
        .. Walls("#6D8BE0", "#B7A2E6"),
        ToyShelf(-880), ToyShelf(880),
        Box(0, 190, 1120, 600, 50, "#F4E8FF", "#C8B2EA"), Box(0, 190, 1060, 540, 30, "#17235E", "#5A79D6"),
        .. new[] { (-430, 380, 12), (-250, 300, 9), (-60, 410, 12), (110, 330, 8), (470, 260, 10), (-340, 190, 8) }.Select(star => Oval(star.Item1, star.Item2, star.Item3, star.Item3, "#FFFFFF")),
        Glow(300, 310, 460), Oval(300, 310, 170, 170, "#FFF8D8", "#FFE7A0"),
        // Roofs on the other side of the street, where somebody is still awake.
        .. SideBySide(5, 206).Select((x, i) => AsOne(Box(x, -10 + i % 2 * 24, 190, 140 + i % 2 * 48, 0, "#2B3A7C", "#24316C"), Cut("M -112 0 L 0 -84 L 112 0 Z", 6, "#3B4C96").At(x, 58 + i % 2 * 48), Box(x + 30, 0, 40, 50, 6, i % 3 == 1 ? "#FFD976" : "#4A5CA8"))),
        Box(-180, 190, 18, 540, 0, "#E6D3F7"), Box(180, 190, 18, 540, 0, "#E6D3F7"),
        Grounds.Stretched("curtain", -590, 170, 230, 720, "#F27A92"), Grounds.Stretched("curtain", 590, 170, 230, 720, "#F27A92"),
        .. new[] { -360, 0, 360 }.Select(x => Cut("M -150 0 H 150 L 30 250 H -330 Z", 10, "#EAF1FF66", "#EAF1FF30").At(x, -205)),
        .. with,
    ]);

    /// <summary>Here the toys live, between others that are still asleep.</summary>
    static Node OnTheShelf(params IEnumerable<IPiece?> with) => View(Place.Shop, 1, 0, 0,
    [
        Box(0, 100, 2000, 1000, 0, "#B5727A", "#7C4A6A"), .. SideBySide(7, 300).Select(x => Box(x, 100, 8, 1000, 0, "#6A3F5E60")),
        Pic("🎲", -760, -20, 460), Pic("🎁", 770, -10, 480), Pic("🪀", -400, -80, 300), Pic("🧩", 420, -80, 300),
        Box(0, 100, 2000, 1000, 0, "#5A366A70"),
        Glow(0, 60, 1700), Glow(0, 60, 1100),
        Plank(0, -340, 2000, 190, "#F0B682"), Box(0, -490, 2000, 130, 0, "#C98250", "#9C5C38"),
        Box(0, 440, 2000, 40, 0, "#3A234A50", "#3A234A00"), Box(0, 510, 2000, 110, 0, "#D9955F", "#B0704A"),
        .. LittleLamps(), .. with,
    ]);

    /// <summary>They hang from the next board or along the ceiling.</summary>
    static IEnumerable<Node> LittleLamps() => SideBySide(11, 185).Select((x, i) => AsOne(Glow(x, 400 - i % 2 * 24, 150), Oval(x, 412 - i % 2 * 24, 36, 48, Strong[i % 5].Lighter(.45f), Strong[i % 5])));

    /// <summary>One warm lamp is still on.</summary>
    static Node ByTheLamp(params IEnumerable<IPiece?> with) => View(Place.Shop, 1, 0, 0, [.. WarmCorner(ToyShelf(-760, 800), ToyShelf(760, 800)), .. with]);

    /// <summary>
    /// Furniture has a list of its own because it must lie under the dark tint, while what
    /// ByTheLamp adds afterwards stays clear. The shade is painted over the bulb and ends at y 360,
    /// the bulb at 332, so 28 units of it look out.
    /// </summary>
    static IEnumerable<Node> WarmCorner(params IEnumerable<Node> furniture) =>
    [
        .. Walls("#F2A56E", "#E0A070"),
        .. furniture, Box(0, 0, 2000, 1100, 0, "#4A2A7A88", "#4A2A7A50"),
        Glow(0, 330, 1500), Glow(0, -330, 1900),
        Box(0, 500, 10, 160, 0, "#8A5A3C"), Oval(0, 372, 130, 80, "#FFF9DC"), Cut("M -60 -70 H 60 Q 150 -20 180 60 H -180 Q -150 -20 -60 -70 Z", 16, "#FF7F6E", "#E0524F").At(0, 420),
    ];

    /// <summary>Where children have their birthdays.</summary>
    static Node AtTheParty(params IEnumerable<IPiece?> with) => View(Place.Shop, 1, 0, 0,
    [
        .. Walls("#43B3AC", "#C79BC0"),
        Pic("scenery/balloons", -800, 120, 520), Pic("scenery/balloons", 800, 120, 520),
        Box(0, 0, 2000, 1100, 0, "#2A4A8A48", "#2A4A8A20"),
        Stroke("M -1000 -480 Q -500 -300 0 -440 Q 500 -300 1000 -480", 8, "#FFF6E0"),
        .. SideBySide(13, 150).Select((x, i) => Cut("M -52 0 H 52 L 0 104 Z", 10, Strong[i % 5].Lighter(.15f)).At(x, 375 + 75 * MathF.Abs(MathF.Cos(x / 1000 * MathF.PI)))),
        Glow(0, 60, 1500),
        Oval(0, -350, 1760, 300, "#F2849E", "#D9567A"), Oval(0, -346, 1500, 240, "#FFE08A", "#F2BE4A"),
        .. with,
    ]);

    /// <summary>A quiet wall with one shelf, at some lamp's light.</summary>
    static Node Corner(Color wall, Color floor, float shelf, params IEnumerable<IPiece?> with) => View(Place.Shop, 1, 0, 0,
        [.. Walls(wall, floor), ToyShelf(shelf, 900), Box(0, 0, 2000, 1100, 0, "#2A1A5A60", "#2A1A5A28"), Stroke("M -1000 -470 Q 0 -410 1000 -470", 6, "#3A234A"), .. LittleLamps(), Glow(0, 60, 1900), Glow(0, -200, 1300), .. with]);

    /// <summary>Horses go round under a striped roof, some near and some far, and there is room for somebody between them.</summary>
    static Node MerryGoRound(float x, float y, float size, Node? rider = null)
    {
        const int stripes = 10;
        // The roof's edge comes towards us in the middle.
        Vector2 Edge(float share) => new((share - .5f) * 1.04f * size, share * (1 - share) * .3f * size);
        // The order makes the depth: platform, far horses, middle post, rider, near horses, then
        // roof and star. The rider is placed from the middle of the group and isn't scaled with
        // size, so its height must suit the size chosen.
        return Group("merry-go-round", x, y, size, size,
            Oval(0, -.41f * size, size, .2f * size, "#E5705A", "#B9443A"), Oval(0, -.38f * size, size, .19f * size, "#FFE39A", "#F2BE4A"), Oval(0, -.38f * size, .74f * size, .13f * size, "#F2849E", "#E0647F"),
            AsOne(new[] { -.19f, .19f }.Select(at => AsOne(Box(at * size, -.02f * size, .012f * size, .6f * size, 4, "#E7A93A"), Pic(TheMerryGoRound, at * size, -.13f * size, .27f * size)))),
            Box(0, -.04f * size, .085f * size, .66f * size, 10, "#FFE39A", "#E7A93A"),
            rider,
            AsOne(new[] { -.36f, .36f }.Select(at => AsOne(Box(at * size, -.05f * size, .018f * size, .64f * size, 6, "#FFD76A", "#E7A93A"), Pic(TheMerryGoRound, at * size, -.19f * size, .4f * size)))),
            AsOne(Enumerable.Range(0, stripes).Select(i =>
            {
                // Without the cast i / stripes would be 0 for all ten stripes. With size 960 the
                // first one runs from x -499 to -399, and its edge sinks from 0 to 26.
                var (from, to, middle) = (Edge(i / (float)stripes), Edge((i + 1) / (float)stripes), Edge((i + .5f) / stripes));
                Color colour = i % 2 == 0 ? "#F0616D" : "#FFF3DC";
                // The scallop comes first, so that the wedge covers its upper part and a round
                // edge hangs out below. It is .112 of the size wide and a stripe .104, so
                // neighbours overlap.
                return AsOne(Oval(middle.X, .25f * size - middle.Y, .112f * size, .1f * size, colour.Darker(.08f)),
                    Cut($"M {Point(0, -.23f * size)} L {Point(from.X, from.Y)} L {Point(to.X, to.Y)} Z", 3, colour, colour.Darker(.08f)).At(0, .26f * size));
            })),
            Pic("⭐", 0, .5f * size, .12f * size));
    }
}
