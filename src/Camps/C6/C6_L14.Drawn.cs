/*
 * Paints the shop floors that serve as backdrops. Hall lays a blurred floor behind the pieces it
 * is given; the blurred sprite draws the sharp one, and that one is put together by Sold from the
 * name of the goods. Hall limits its sideways shift to 900 * (zoom - 1), which is 450 at zoom 1.5,
 * and needs a zoom of at least 1, because below that the limits cross and Math.Clamp throws.
 */
namespace Kestova.Camps;

// On every floor of the shopping centre something else is sold, and one knows from afar what.
public sealed partial class C6_L14
{
    const string Floors = "floor-with", Soft = "soft-floor-with";

    /// <summary>A floor, named by what is sold there, from near or far.</summary>
    static Node Hall(string sells, float zoom, float x, params IEnumerable<IPiece?> with) =>
        View(Place.Shop, zoom, x, 40, [Pic($"{Soft}/{sells}", Math.Clamp(x, -900 * (zoom - 1), 900 * (zoom - 1)), 40, 2700 * zoom), .. with]).Bare(Furnishing.Shelf);

    /// <summary>
    /// Pieces are listed from back to front, the wall first. Floors are 2700 wide, and PaintFloors
    /// scales them down.
    /// </summary>
    static IEnumerable<IPiece> Sold(string sells)
    {
        static Node Wall(Color colour) => Flat("wall", 0, 300, 2700, 990, colour, 0);
        // Fourteen stripes at steps of 200 have their outer centres at 1300 either way; with half
        // a stripe of 50 they end at 1350, exactly the wall's edge.
        static IEnumerable<Node> Striped(Color one, Color other) => [Wall(one), .. SideBySide(14, 200).Select(x => Box(x, 300, 100, 990, 0, other))];
        // y is where the things stand, so each is raised by half its size. The count is rounded
        // down, 2700 / 290 giving 9, and the things repeat in turn when there are fewer of them.
        static IEnumerable<Node> Row(float y, float size, float step, params Sprite[] things) => SideBySide((int)(2700 / step), step).Select((x, i) => Pic(things[i % things.Length], x, y + size / 2, size));
        // Lowered by 16, about half its thickness, so that its upper edge meets things standing at
        // y.
        static Node Board(float y) => Plank(0, y - 16, 2700, 34);
        // Names must match exactly; anything else gets the hall with the moving stairs.
        return sells switch
        {
            "toys" => [Wall("#A9D8FF"), .. Row(250, 170, 300, "🚗", "🦖", "🤖", "🦄", "🚀"), Board(250), Board(30), .. Row(30, 180, 300, "🪀", "🧩", "🚂", "🪁", "🎲"), .. Row(-190, 190, 300, "🧸", "⚽", "🧸", "🪆", "🏀")],
            "cakes" => [.. Striped("#FFD3E2", "#FFE6EE"), Board(110), .. Row(110, 210, 330, "🧁", "🍩", "🥧", "🍰"), Box(0, -75, 2700, 230, 20, "#FFFFFF", "#F4DCE6"), .. Row(-170, 190, 380, "🎂", "🍰", "🎂", "🍪")],
            "books" => [Wall("#F0D3A4"), .. SideBySide(7, 400).Select(x => Pic("scenery/bookcase", x, 60, 520))],
            "fruit" => [Wall("#CDEDBB"), .. SideBySide(4, 680).Select((x, i) => Pic(i % 2 == 0 ? "scenery/fruit stall" : "scenery/food stall", x, 60, 640))],
            "dresses" =>
            [
                Wall("#DCCBFA"), Box(0, 250, 2700, 16, 8, "#FFFFFF", "#B9A6DE"), .. Row(-20, 280, 270, "👗", "🧥", "👚", "👔"),
                .. SideBySide(3, 1080).Select(x => AsOne(Oval(x, 40, 300, 440, "#FFD27A", "#E8A94C"), Oval(x, 40, 256, 396, "#F4FCFF", "#C4E4F4"))),
            ],
            "hats" => [.. Striped("#FFE08F", "#FFEBB4"), Board(120), Board(-90), .. Row(115, 210, 300, "🎩", "👒", "🧢", "🎓"), .. Row(-95, 190, 300, "👒", "⛑️", "🎩", "🧢")],
            "shoes" => [Wall("#B5E8DC"), Board(150), Board(-50), .. Row(140, 200, 290, "👟", "👢", "👠", "🥾"), .. Row(-60, 190, 290, "👠", "👟", "🥾", "👡"), .. Row(-195, 110, 290, "👞", "🩴")],
            "music" => [Wall("#FFB7A6"), .. Row(60, 290, 340, "🎸", "🎻", "🎺", "🪕"), .. Row(-190, 250, 450, "🥁", "🎹", "🪘")],
            "fish" =>
            [
                Wall("#2D5FA8"), .. SideBySide(2, 1380).Select(x => Pic("scenery/under the sea", x, 180, 1300)),
                .. new[] { ("🐠", -960, 150, 230), ("🐡", -520, 20, 200), ("🦈", 30, 190, 420), ("🐠", 460, 10, 210), ("🐙", 900, 60, 280) }.Select(f => Pic(f.Item1, f.Item2, f.Item3, f.Item4)),
                .. SideBySide(3, 1380).Select(x => Box(x, 200, 60, 800, 10, "#F2F7FF", "#B5C7E4")), Box(0, -170, 2700, 60, 10, "#F2F7FF", "#B5C7E4"),
            ],
            // What somebody has left in the shops waits behind the help desk.
            "lost" =>
            [
                Wall("#BFE3E0"), .. SideBySide(9, 300).SelectMany(x => new[] { 240f, -30 }.Select(y => Box(x, y + 20, 270, 240, 18, "#FFF7E4", "#F0DDB8"))),
                .. Row(150, 190, 300, "☂️", "🧤", "🧸", "👓", "🎒", "🧦", "🪥"), .. Row(-120, 190, 300, "🔑", "🎩", "👟", "🧣", "⚽", "🦷", "☂️"),
            ],
            // Wherever one goes, moving stairs lead there.
            _ =>
            [
                Wall("#FFE3C4"), .. SideBySide(5, 620).Select((x, i) => Window(x, -190, 420, 390, i)), Flat("floor", 0, 262, 2700, 54, "#E2B98C", 0),
                .. SideBySide(6, 460).Select((x, i) => Window(x, 288, 400, 330, i + 2)), Flat("glass", 0, 336, 2700, 96, "#D8F0FBB0", 0), Flat("rail", 0, 388, 2700, 16, "#9DB0CE", 0),
                .. MovingStairs(-620, 1, "zarir"), .. MovingStairs(620, -1, "🐷"),
            ],
        };
    }

    /// <summary>
    /// Five colours, because Window takes shop % 5 here, in Pastels and in its things.
    /// </summary>
    static readonly Color[] awnings = ["#FF8FB8", "#57B8F2", "#FFC34D", "#7CCB6E", "#B79CF0"];

    /// <summary>
    /// x is the middle and foot the lower edge. shop may exceed 4 but not be negative, as the
    /// remainder would then be negative too.
    /// </summary>
    static Node Window(float x, float foot, float width, float height, int shop)
    {
        // Six stripes fill the width: 420 gives 70 each, drawn 71 wide so that no seam shows.
        var stripe = width / 6;
        Sprite[] things = ["👟", "🎂", "🪁", "📚", "👗"];
        return AsOne(
        [
            Box(x, foot + height / 2, width, height, 16, Pastels[shop % 5], Pastels[shop % 5].Darker(.12f)), Box(x, foot + height / 2 - 6, width - 40, height - 50, 12, "#F2FBFF", "#CFE9F7"),
            Pic(things[shop % 5], x, foot + height * .42f, height * .66f),
            .. SideBySide(6, stripe).Select((at, i) => Flat("awning", x + at, foot + height - 6, stripe + 1, height * .16f, i % 2 == 0 ? awnings[shop % 5] : Color.White, stripe * .35f)),
        ]);
    }

    /// <summary>
    /// up is 1 or -1 and mirrors every sideways offset. Paths count y downwards and boxes upwards,
    /// so the path's -262 lies just above the top step at 240.
    /// </summary>
    static IEnumerable<Node> MovingStairs(float x, int up, string who) =>
    [
        Cut($"M {Point(x - up * 290, 200)} L {Point(x - up * 200, 200)} L {Point(x + up * 250, -262)} L {Point(x + up * 250, -220)} L {Point(x - up * 130, 200)} Z", 6, "#8FA3C4", "#6F83A8"),
        .. Enumerable.Range(0, 9).Select(i => Box(x + up * (i * 50 - 200), -176 + i * 52, 78, 26, 4, "#DCE6F5", "#A9BAD6")),
        Stroke($"M {Point(x - up * 290, 90)} L {Point(x + up * 190, -400)}", 22, "#3F5478"),
        Pic(Doing(who, Pose.Carry, "🛍️"), x + up * 10, 190, 260),
    ];

    [ModuleInitializer]
    internal static void PaintFloors()
    {
        // Shrinks 2700 units to the 1024 of the sprite.
        Sprite.Paint(Floors, 1024, about => Group("", 0, 0, 1024, 1024, Group("shops", 0, 0, 0, 0, Sold(about)).Sized(1024 / 2700f)));
        // Behind everybody it lies soft, like a photo's background.
        Sprite.Paint(Soft, 1536, (canvas, about) =>
        {
            using var soft = new SkiaSharp.SKPaint { ImageFilter = SkiaSharp.SKImageFilter.CreateBlur(2, 2) };
            // Collects the whole floor in a layer of its own, so that the blur works on the
            // finished picture.
            canvas.SaveLayer(soft);
            ((Sprite)$"{Floors} {about[0]}").Paint(canvas, new(0, 0, 1536, 1536));
            // Only now is the layer blurred and put on the canvas, so soft must live until here.
            canvas.Restore();
        });
    }
}
