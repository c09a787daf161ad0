/*
 * Builds street scenes from painted house fronts and from paths drawn in perspective. Paint
 * registers two pictures for each kind of house, the whole front and its lit windows alone, under
 * the names that Front and Lights make from the kind. House shows the front by that name and, in
 * the evening or at night, tints it and lays the lit windows over it. Crossing draws the street
 * leading away instead: Ahead and Side send their corners through At, which turns a distance from
 * the middle, a depth and a height into a point.
 */
namespace Kestova.Camps;

/// <summary>
/// A street of the town, seen from a crossing: a house on each corner, more of them behind, and a road between that leads away from the child.
/// Its house fronts are pictures, too: "bakery on the street", "bank on the street" …
/// </summary>
static class MainStreet
{
    /// <summary>
    /// Each kind is a part of both picture names, so a new one also needs its call of Paints below.
    /// </summary>
    public const string Bakery = "bakery", Bank = "bank", Cinema = "cinema", PostOffice = "post office", Hospital = "hospital", Cottage = "cottage", Park = "park", Cakes = "cake shop", Clocks = "clock shop";

    /// <summary>Houses stand on that height, and their fronts are so large.</summary>
    public const float Pavement = -222, Size = 660, Aside = 634;

    /// <summary>
    /// Depth is counted down from the horizon, so Near, 108 + 222 = 330, lies on the pavement line.
    /// A house of height 1 is High times its depth tall: 577.5 at Near, but 350 at depth 200.
    /// </summary>
    const float Horizon = 108, Near = Horizon - Pavement, High = 1.75f;

    /// <summary>The front of a house.</summary>
    public static string Front(string kind) => $"{kind} on the street";

    /// <summary>The same where it stands: -1 is the left corner, and 1 the right one.</summary>
    public static Node Corner(int side, string kind, Mood mood = Mood.Day) => House(kind, side * Aside, Size, mood);

    /// <summary>The same anywhere on the street.</summary>
    public static Node House(string kind, float x, float size, Mood mood = Mood.Day, float foot = Pavement)
    {
        // Pic is given the middle, so half the size is added to keep the foot in place: -222 + 330
        // = 108 for a corner house.
        Node Seen(string name) => Pic(name, x, foot + size / 2, size);
        // Both pictures share one frame, so the same place and size put the lit panes exactly over
        // the dark ones. Only the front is tinted.
        return mood is Mood.Evening or Mood.Night ? AsOne(Seen(Front(kind)).Lit(Light(mood)), Seen(Lights(kind)).Shining()) : Seen(Front(kind));
    }

    // Its windows when it gets dark.
    static string Lights(string kind) => $"lights of the {kind}";

    static Color Light(Mood mood) => mood switch { Mood.Night => "#8089C4", Mood.Evening => "#FFDCCB", _ => Color.White };

    /// <summary>The crossing, and whatever stands there.</summary>
    public static Node Crossing(Mood mood, params IEnumerable<IPiece?> with) => View(Place.Hills, mood, 1.2f, 0, 30,
    [
        Ahead(mood), .. Across(mood), Flat("road", 0, Pavement - 22, Near * 1.6f, 46, Tar(mood), 0),
        Side(-1, Near, 200, "#F6B9A8", mood), Side(-1, 200, 128, "#B9D9F2", mood), Side(1, Near, 200, "#F9DC9A", mood), Side(1, 200, 128, "#CDBDF0", mood),
        .. new[] { -1, 1 }.Select(side => AsOne(Kit.Near("street lamp", side * 276, Pavement + 186, 400), mood == Mood.Day ? null : Kit.Near("street lamp lights", side * 276, Pavement + 186, 400).Shining())),
        .. with,
    ]);

    /// <summary>A road along the whole picture, and a pavement on both sides of it.</summary>
    public static IEnumerable<Node> Across(Mood mood = Mood.Day) =>
    [
        Flat("pavement", 0, Pavement - 10, 2400, 70, mood == Mood.Night ? "#5A659A" : "#E3E9F1", 0), Flat("road", 0, Pavement - 245, 2400, 400, Tar(mood), 0),
        Flat("near side", 0, Pavement - 250, 2400, 190, mood == Mood.Night ? "#5A659A" : "#F0DCC2", 0), Flat("kerb", 0, Pavement - 152, 2400, 14, mood == Mood.Night ? "#7C88BC" : "#FFF6E6", 0),
    ];

    /// <summary>
    /// Across and Ahead both use this, so the two roads have one colour where they cross.
    /// </summary>
    static Color Tar(Mood mood) => mood == Mood.Night ? "#3D4775" : "#8D97AB";

    // What lies at that depth, so far from the middle of the street; the height is a share of the houses'.
    static string At(float x, float depth, float height) => Point(x * depth, -Horizon - depth * (High * height - 1));

    /// <summary>
    /// The ground starts at depth 14, because at 0 both edges would meet in a point. The pavement
    /// is 28 wide there and 660 at Near. The pairs are the near and far ends of the white dashes,
    /// which get shorter with distance as the gaps do.
    /// </summary>
    static Node Ahead(Mood mood) => AsOne(
    [
        Cut($"M {At(-1, 14, 0)} L {At(1, 14, 0)} L {At(1, Near, 0)} L {At(-1, Near, 0)} Z", 0, mood == Mood.Night ? "#5A659A" : "#E3E9F1"),
        Cut($"M {At(-.8f, 14, 0)} L {At(.8f, 14, 0)} L {At(.8f, Near, 0)} L {At(-.8f, Near, 0)} Z", 0, Tar(mood)),
        .. new[] { (310, 250), (210, 170), (145, 118), (100, 82) }.Select(line => Cut($"M {At(-.03f, line.Item2, 0)} L {At(.03f, line.Item2, 0)} L {At(.03f, line.Item1, 0)} L {At(-.03f, line.Item1, 0)} Z", 0, "#FFFFFFC0")),
    ]);

    // A house along the street that leads away.
    static Node Side(int side, float from, float to, Color wall, Mood mood)
    {
        if (mood == Mood.Night) wall = wall.Darker(.5f);
        // Evens out 1/depth rather than depth, as perspective demands, so that equal shares of a
        // wall shrink as they recede. Halfway from 330 to 200 is about 249, not 265. Neither end
        // may be 0.
        float Depth(float share) => 1 / ((1 - share) / from + share / to);
        // Left and right are shares of the wall's length, 0 being the near end; low and high are
        // shares of the house's height.
        Node Piece(float left, float right, float low, float high, Color color, Color bottom) =>
            Cut($"M {At(side, Depth(left), low)} L {At(side, Depth(left), high)} L {At(side, Depth(right), high)} L {At(side, Depth(right), low)} Z", 0, color, bottom);
        Color glass = mood == Mood.Night ? "#FFE79A" : "#EAF8FF";
        return AsOne(
        [
            Piece(0, 1, 0, .94f, wall, wall.Darker(.1f)), Piece(0, 1, .9f, .96f, wall.Darker(.18f), wall.Darker(.22f)),
            .. from row in new[] { (.1f, .4f), (.56f, .82f) } from column in new[] { .1f, .4f, .7f } select Piece(column, column + .2f, row.Item1, row.Item2, glass, glass.Darker(.12f)),
        ]);
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        // Heights count from the pavement.
        static float Up(float height) => height - Size / 2;
        // The roof comes first so that the cornice, from 549 to 583, covers its lower edge at 578.
        // Its ridge at 654 still fits into Size.
        static IEnumerable<Node> Walls(Color wall, Color? roof = null) =>
        [
            .. roof is { } tiles ? [Cut("M -328 0 L 328 0 L 272 -76 L -272 -76 Z", 14, tiles.Lighter(.12f), tiles.Darker(.08f)).At(0, Up(578))] : Array.Empty<Node>(),
            Box(0, Up(285), 640, 570, 8, wall, wall.Darker(.1f)), Box(0, Up(566), 658, 34, 8, wall.Darker(.16f), wall.Darker(.24f)),
        ];
        // Shared by all the houses: every call of Window adds a lit pane here, whichever picture
        // is being made.
        List<Node> panes = [];
        // Returns the window by day and, on the side, leaves its lit twin in panes. Glass that is
        // drawn without this method, as in doors and shop windows, stays dark at night.
        Node Window(float x, float height, float width = 96, float high = 130)
        {
            panes.Add(AsOne(Box(x, Up(height), width, high, 8, "#FFF0A8", "#FFC65C"), Box(x, Up(height), 8, high, 0, "#B98A55")));
            return AsOne(Box(x, Up(height), width + 18, high + 18, 12, Color.White), Box(x, Up(height), width, high, 8, "#DDF3FD", "#AFD9EF"),
                Box(x, Up(height), 8, high, 0, Color.White), Box(x, Up(height - high / 2 - 14), width + 40, 18, 6, "#FFFFFF", "#DCD2C4"));
        }
        static Node Door(float x, Color color, float width = 140) => AsOne(
            Box(x, Up(118), width + 20, 246, 12, Color.White), Box(x, Up(114), width, 228, 10, color, color.Darker(.14f)), Box(x, Up(156), width - 46, 100, 8, "#DDF3FD", "#AFD9EF"), Oval(x + width * .36f, Up(90), 16, 16, Color.Yellow));
        // The goods share the 376 of the shop window: three get about 125 each, and fewer grow no
        // larger than 150. The awning's strips are 82 wide but 81 apart, so no gap shows between
        // them.
        IEnumerable<Node> Shop(Color wall, Color cloth, Sprite sign, params Sprite[] goods) =>
        [
            .. Walls(wall, cloth), Window(-230, 450), Window(230, 450),
            Oval(0, Up(440), 210, 210, Color.White, "#E9EEF6"), Pic(sign, 0, Up(440), 160),
            Box(-95, Up(138), 400, 226, 12, Color.White), Box(-95, Up(138), 376, 202, 8, "#F4FCFF", "#BFE3F5"),
            .. SideBySide(goods.Length, 376f / goods.Length).Zip(goods, (x, thing) => Pic(thing, x - 95, Up(112), Math.Min(150, 376f / goods.Length))),
            Plank(-95, Up(42), 380, 18), Door(215, cloth),
            .. SideBySide(8, 81).Select((x, i) => Box(x, Up(278), 82, 84, 30, i % 2 == 0 ? cloth : Color.White, i % 2 == 0 ? cloth.Darker(.1f) : "#E9EEF6")),
            Box(0, Up(322), 656, 20, 8, cloth.Darker(.12f)),
        ];
        void Paints(string kind, Func<IEnumerable<Node>> made)
        {
            // Houses are drawn 660 large around the middle and shrunk to the picture's 512. Front
            // and lights must both pass through here, or they wouldn't match.
            static Node Whole(IEnumerable<Node> pieces) => Group("", 0, 0, 512, 512, Group("house", 0, 0, 0, 0, pieces).Sized(512 / Size));
            Sprite.Paint(Front(kind), 512, () => Whole(made()));
            Sprite.Paint(Lights(kind), 512, () =>
            {
                // Panes of earlier houses, and of this one's own front, would shine here too.
                panes.Clear();
                // The pieces are thrown away; making them is what fills panes.
                foreach (var _ in made()) { }
                // A copy, since the next house clears the list.
                return Whole([.. panes]);
            });
        }

        Paints(Bakery, () => Shop("#FFE3BD", "#E5533D", "🥖", "🍞", "🥖", "🥐"));
        Paints(Cakes, () => Shop("#FFD3E2", "#F2649A", "🍰", "🎂", "🧁", "🍰"));
        Paints(PostOffice, () => Shop("#DDF0D5", "#3DA66B", "✉️", "📦", "✉️", "📦"));
        Paints(Clocks, () => Shop("#DCE9FA", "#3F7FD6", "clock 2:55", "⏰", "⌚", "⏰"));
        // The columns end at 325, just inside the beam that starts at 322, so they seem to carry
        // it.
        Paints(Bank, () =>
        [
            .. Walls("#E4EAF4"), Pic("🪙", 0, Up(452), 170), Window(-230, 450), Window(230, 450), Box(0, Up(344), 650, 44, 8, "#F6F9FD", "#C3CDDF"), Door(0, "#4C6FB8", 170),
            .. new[] { -280f, -160, 160, 280 }.Select(x => AsOne(Box(x, Up(170), 54, 310, 16, Color.White, "#C9D3E6"), Box(x, Up(20), 84, 34, 6, "#F6F9FD", "#C3CDDF"))),
        ]);
        Paints(Cinema, () =>
        [
            .. Walls("#D9C8FA"), Pic("🎬", 0, Up(455), 190), Window(-230, 455), Window(230, 455), Box(0, Up(300), 650, 96, 16, "#4A2F8F", "#38226F"),
            .. SideBySide(10, 62).Select(x => Oval(x, Up(300), 36, 36, "#FFE37A", "#FFC73F")), Door(-72, "#E5484D", 130), Door(72, "#E5484D", 130),
            .. new (float X, Sprite Film)[] { (-232, "🚀"), (232, "🦁") }.Select(p => AsOne(Box(p.X, Up(130), 150, 210, 8, Color.White), Box(p.X, Up(130), 130, 190, 6, "#8FD3F5", "#4E9AD6"), Pic(p.Film, p.X, Up(130), 120))),
        ]);
        Paints(Hospital, () =>
        [
            .. Walls("#F7FBFF"), Box(0, Up(450), 60, 170, 10, Color.Red), Box(0, Up(450), 170, 60, 10, Color.Red), Window(-230, 450), Window(230, 450), Box(0, Up(306), 640, 30, 6, "#7CC8F5"),
            Window(-230, 150, 130, 160), Window(230, 150, 130, 160), Door(-72, "#7CC8F5", 130), Door(72, "#7CC8F5", 130),
        ]);
        // The flower boxes come after the tulips and hide the lower ends of them.
        Paints(Cottage, () =>
        [
            .. Walls("#FFD9C9", "#C9573F"), Window(-220, 440), Window(0, 440), Window(220, 440), Window(-210, 160, 130, 150), Window(210, 160, 130, 150), Door(0, "#57A86B"),
            .. new[] { -260f, -210, -160, 160, 210, 260 }.Select(x => Pic("🌷", x, Up(90), 80)), Box(-210, Up(50), 180, 36, 8, "#B5754A"), Box(210, Up(50), 180, 36, 8, "#B5754A"),
        ]);
        // Without a Window its picture of lights is empty, but it is registered all the same, so
        // House can treat the park like any other kind.
        Paints(Park, () =>
        [
            Box(0, Up(30), 640, 60, 20, "#8FD070", "#6DB552"), Kit.Near("linden", -150, Up(270), 540), Kit.Near("linden", 190, Up(220), 440), Pic("bench", 20, Up(80), 260),
            .. SideBySide(6, 110).Select(x => Pic("🌷", x, Up(30), 70)),
        ]);
    }
}
