using static Kestova.Lessons.Prop;

namespace Kestova.Lessons;

/// <summary>Colours and larger things that belong to deeds. They count from the feet of whoever uses them.</summary>
static class Furniture
{
    public static readonly Color
        wind = "#B8C8DE", steel = "#9FB2CC", oak = "#C08552", pine = "#D9A06B", walnut = "#A56B3D",
        earth = "#8A5A3C", deepEarth = "#6B4632", sun = "#FFC93C", loud = "#FF8A3D";

    // Furniture that several deeds need.
    public static readonly Prop[]
        ladder =
        [
            Line(-128, 0, -128, 640, 20, oak), Line(128, 0, 128, 640, 20, oak),
            .. Enumerable.Range(0, 7).Select(i => Line(-128, 60 + i * 90, 128, 60 + i * 90, 16, pine)),
        ],
        tableLegs = [Line(-160, 150, -160, 0, 22, oak), Line(160, 150, 160, 0, 22, oak)],
        easel =
        [
            Line(-330, 10, -280, 400, 16, oak), Line(-180, 10, -230, 400, 16, oak), Box(-372, 420, 220, 230, 12, oak),
            Box(-360, 408, 196, 206, 6, Color.White),
        ],
        stove =
        [
            Box(-330, 150, 210, 150, 14, "#E3E9F3"), Box(-306, 92, 162, 70, 12, "#5B6B8C"), Box(-296, 82, 142, 50, 8, "#FFB35C"),
            Box(-306, 112, 162, 10, 5, "#9FB0C8"), Oval(-290, 131, 9, 9, "#F2647A"), Oval(-258, 131, 9, 9, "#F2647A"), Oval(-160, 131, 9, 9, "#F2647A"),
            Box(-316, 216, 182, 68, 18, "#F2647A"),
        ],
        door = [Box(-330, 470, 170, 470, 10, oak), Box(-308, 446, 126, 180, 10, walnut), Box(-308, 240, 126, 200, 10, walnut), Oval(-186, 220, 13, 13, sun)],
        car =
        [
            Box(-250, 196, 470, 110, 44, "#F2504B"), Box(-190, 214, 60, 30, 14, "#F2504B"), Oval(-226, 150, 16, 18, "#FFE58A"), Box(196, 140, 34, 24, 10, sun),
            Oval(-140, 64, 62, 62, "#3B3F55"), Oval(-140, 64, 28, 28, "#DCE7F5"), Oval(130, 64, 62, 62, "#3B3F55"), Oval(130, 64, 28, 28, "#DCE7F5"),
        ],
        drum =
        [
            Form("#E0404F", "M -120 -140 V -40 Q 0 0 120 -40 V -140 Z"), Form(sun, "M -116 -130 L -70 -36 L -24 -112 L 24 -22 L 70 -114 L 116 -40", 8),
            Oval(0, 142, 122, 30, sun), Oval(0, 146, 110, 24, "#FFF6E6"),
        ],
        piano =
        [
            Box(-200, 194, 400, 120, 16, "#4B3B5E"), Box(-186, 188, 372, 34, 5, Color.White),
            .. new[] { -150, -115, -45, -10, 25, 95, 130 }.Select(x => Line(x, 184, x, 170, 13, "#3B2A43")),
        ],
        basin =
        [
            Box(-262, 110, 74, 110, 14, "#C3D3E8"), Form("#D3E0F0", "M -334 -170 H -112 Q -118 -84 -190 -80 H -258 Q -328 -84 -334 -170 Z"),
            Box(-346, 182, 246, 24, 12, "#F4F9FF"), Bubble(-250, 206, 22), Bubble(-204, 200, 26), Bubble(-160, 204, 20), Bubble(-228, 240, 15),
            Bubble(-178, 246, 13), Bubble(-290, 214, 14), Bubble(-150, 300, 11),
        ],
        bed =
        [
            Box(-280, 320, 34, 320, 14, walnut), Box(-270, 64, 640, 44, 16, oak), Box(346, 150, 30, 150, 14, walnut),
            Box(-240, 112, 260, 64, 30, Color.White),
        ],
        blanket =
        [
            Form("#6FA8F5", "M 44 -256 Q 90 -284 170 -266 Q 240 -246 290 -252 Q 352 -250 354 -170 V -60 Q 310 -30 262 -46 Q 214 -28 166 -46 Q 110 -30 34 -44 Q 16 -150 44 -256 Z"),
            Star(112, 208, 20), Star(206, 196, 15), Star(300, 204, 20), Star(152, 138, 15), Star(252, 132, 20), Star(104, 82, 20), Star(200, 76, 15), Star(308, 84, 15),
            Form(Color.White, "M 54 -256 Q 22 -150 42 -58", 26),
        ];

    static Prop Star(float x, float y, float size)
    {
        var corners = Enumerable.Range(0, 10).Select(i => (Turn: i * MathF.PI / 5, Far: i % 2 == 0 ? size : size * .52f))
            .Select(c => FormattableString.Invariant($"{x + MathF.Sin(c.Turn) * c.Far} {-y - MathF.Cos(c.Turn) * c.Far}"));
        return Form("#BDD8FF", $"M {string.Join(" L ", corners)} Z");
    }

    public static Prop Sea(float from, int waves, float top, float bottom)
    {
        var crests = string.Concat(Enumerable.Repeat("t 72 0 ", waves - 1));
        return Form("#3D9BFFA8", FormattableString.Invariant(
            $"M {from} {-top} q 36 -22 72 0 {crests}V {-bottom - 26} q 0 26 -26 26 H {from + 26} q -26 0 -26 -26 Z"));
    }

    public static Prop Spade(float x, float y, float turn) => Together("spade", x, y, turn,
        Line(0, 0, 233, 0, 15, oak), Line(233, 22, 233, -22, 15, earth), Form("#8FA3BC", "M 10 -30 L 12 28 Q -44 30 -74 -2 Q -44 -34 10 -30 Z"));

    public static Prop Bubble(float x, float y, float size) => Oval(x, y, size, size, "#FFFFFFF2", "#B5DBFF");

    // Where the handles are, and the blades.
    public static Prop[] Boat(float handles, float blades) =>
    [
        Line(-40, handles, -270, blades, 13, pine), Line(40, handles, 270, blades, 13, pine),
        Oval(-276, blades - 6, 20, 34, oak), Oval(276, blades - 6, 20, 34, oak),
        Form("#C0703C", "M -190 -140 Q 0 -112 190 -140 C 180 -40 130 -6 0 -6 C -130 -6 -180 -40 -190 -140 Z"),
        Form("#E39A5F", "M -190 -140 Q 0 -112 190 -140", 16),
        Sea(-324, 9, 40, -18),
    ];
}
