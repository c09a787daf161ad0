using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Rabbit loses her mum in the big shop, and at the help desk everybody wants to know how to spell two ears.</summary>
public sealed partial class C6_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Rabbit and the big shop", "🛎️");

    public override Place[] Places => [Place.Shop, Place.Shop, Place.Market, Place.Classroom, Place.Shop, Place.Street, Place.Shop, Place.Street];

    public override string ShopGoods => "👗👟🧸📚👜⚽";

    public override string[] Hosts => ["rabbit", "mum", "owl", "panda", "jun", "rabbit", "pip", "rabbit"];

    public override Word[] Words =>
    [
        new("shopping centre", Centre),
        new("surname", NameTag),
        new("address", Address),
        new("phone number", Number),
        new("help desk", Desk),
    ];

    public override Phrase[] Phrases => ["What's your surname?", ("How do you spell it?", "surname")];

    public override Phrase[] Tale =>
    [
        ("Rabbit can't see her mum.", "shopping centre"),
        "At the help desk she says her name and phone number, and soon Mum comes running.",
    ];

    const string Woman = "👩🏻‍💼", Mother = "🐰", Kitten = "🐱", Cat = "🐈", Centre = "shopping-centre", Desk = "help-desk",
        NameTag = "surname", Address = "address", Number = "phone with 2468", Fronts = "shops on two floors", Soft = "soft shops";

    static Node Rabbit(float x, Pose pose = Pose.Stand, float size = 1.25f, float y = -430) => Friend("rabbit", x, pose, size, y);

    static Node Mum(float x, Pose pose = Pose.Stand, float size = 1.4f, float y = -430) => Friend(Mother, x, pose, size, y).Dressed("#FF8FB8", "#5D6FA8");

    static Node TheWoman(float x, Pose pose = Pose.Stand, float size = 1.1f, float y = -430) => Friend(Woman, x, pose, size, y);

    static readonly Sprite[] sold = ["👟", "🎩", "🪁", "📚", "🍩", "⚽", "👗", "🥁"];
    static readonly Color[] floors = ["#FFD2B0", "#BFE0FF", "#C9EDBE", "#FFE08F", "#DCC8FF", "#FFC2D6", "#B9EAE0"];
    static readonly Color[] awnings = ["#FF8FB8", "#57B8F2", "#FFC34D", "#7CCB6E", "#B79CF0"];

    // It is higher than the sky, and its glass doors are as high as a bear.
    static Node BigFront(float x, float foot, float size) => AsOne(
        Pic(Centre, x, foot + size * .48f, size).Floating(), Box(x, foot + size * .115f, size * .34f, size * .23f, 10, "#3D6FC4", "#2B4F94"),
        AsOne(new[] { -1, 1 }.Select(side => AsOne(Box(x + side * size * .078f, foot + size * .105f, size * .14f, size * .2f, 8, "#EAF8FF", "#A9DDF5"), Box(x + side * size * .022f, foot + size * .1f, size * .012f, size * .07f, 4, "#FFD65C")))));

    // A window under its awning, and what is sold there.
    static Node Window(float x, float foot, float width, float height, int shop, IPiece? thing = null)
    {
        var stripe = width / 6;
        return AsOne(
        [
            Box(x, foot + height / 2, width, height, 16, Pastels[shop % 5], Pastels[shop % 5].Darker(.12f)),
            Box(x, foot + height / 2 - 6, width - 40, height - 50, 12, "#F2FBFF", "#CFE9F7"),
            thing,
            .. SideBySide(6, stripe).Select((at, i) => Flat("awning", x + at, foot + height - 6, stripe + 1, height * .16f, i % 2 == 0 ? awnings[shop % 5] : Color.White, stripe * .35f)),
        ]);
    }

    // The shopping centre from near or far. Wherever one looks there is another corner of it.
    static Node Hall(float zoom, float x, params IEnumerable<IPiece?> with)
    {
        var corner = (int)(MathF.Round(zoom * 10) * 3 + MathF.Round(MathF.Abs(x) / 100) + (x < 0 ? 4 : 0)) % 7;
        return View(new(Place.Shop), zoom, x, 40, [Pic($"{Soft}/{corner}", (corner - 3) * 150 * (zoom - 1), 40, 2700 * zoom).Floating(), .. with]).Bare(Furnishing.Shelf);
    }

    // Whoever is added before stands behind it.
    static Node HelpDesk(float x, float foot, float width) => Counter(x, foot, width, Color.Blue);

    static Node Counter(float x, float foot, float width, Color colour) => AsOne(
    [
        // One sees its top, on which things lie.
        Cut($"M {Point(-width / 2 - 25, 0)} L {Point(-width * .43f, -width * .07f)} L {Point(width * .43f, -width * .07f)} L {Point(width / 2 + 25, 0)} Z", 10, "#FFD9A6", "#F7B267").At(x, foot + width * .4f + 14),
        Box(x, foot + width * .2f, width, width * .4f, 36, colour, colour.Darker(.15f)), .. SideBySide(2, width * .62f).Select(at => Box(x + at, foot + width * .19f, width * .26f, width * .27f, 24, colour.Lighter(.2f), colour)),
        Text("?", width * .26f, x, foot + width * .2f, width, color: Color.White, weight: 800),
        Plank(x, foot + width * .4f, width + 50, 46, "#F7B267"),
        Pic("🛎️", x + width * .34f, foot + width * .4f + 70, width * .05f + 90).Floating(),
    ]);

    // The same with its doors open.
    static Node Lift(float x, float foot, string floor, params IEnumerable<IPiece?> inside) => AsOne(
    [
        Box(x, foot + 385, 500, 790, 26, "#DCE6F5", "#A9BAD6"),
        Box(x, foot + 330, 400, 650, 10, "#FFF7DC", "#FFE6A0"),
        .. inside,
        Box(x - 186, foot + 330, 44, 650, 4, "#B9C7DE", "#95A7C6"),
        Box(x + 186, foot + 330, 44, 650, 4, "#B9C7DE", "#95A7C6"),
        Box(x, foot + 715, 190, 96, 20, "#2B3350"),
        Text(floor, 74, x, foot + 715, 180, color: Color.Yellow, weight: 800),
    ]);

    static Node Ring(float x, float y, float width, float height, float thick) =>
        Group("ring", x, y, width, height,
            new Shape { Color = Color.Clear, Radius = height / 2, Border = thick, BorderColor = Color.Red, Touchable = false });

    static Node Hugging(float x)
    {
        var both = Together("rabbit", Pose.Hug, Mother, x, 1.4f, -430);
        both[Mother].Dressed("#FF8FB8", "#5D6FA8");
        // Her child is a head smaller.
        both["rabbit"].Zoom = .76f;
        return both;
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        static IEnumerable<Node> MovingStairs(float x, int up) =>
        [
            Cut($"M {Point(x - up * 290, 200)} L {Point(x - up * 200, 200)} L {Point(x + up * 250, -262)} L {Point(x + up * 250, -220)} L {Point(x - up * 130, 200)} Z", 6, "#8FA3C4", "#6F83A8"),
            .. Enumerable.Range(0, 9).Select(i => Box(x + up * (i * 50 - 200), -176 + i * 52, 78, 26, 4, "#DCE6F5", "#A9BAD6")),
            Stroke($"M {Point(x - up * 290, 90)} L {Point(x + up * 190, -400)}", 22, "#3F5478"),
            Pic(Doing(up > 0 ? "zarir" : "🐷", Pose.Carry, "🛍️"), x + up * 10, 150, 190).Floating(),
        ];
        static Node Sells(int shop, float x, float y, float size) => Pic(sold[shop % 8], x, y, size).Floating();
        // Behind everybody the shops lie soft, like a photo's background.
        Sprite.Paint(Soft, 1024, (canvas, about) =>
        {
            using var soft = new SkiaSharp.SKPaint { ImageFilter = SkiaSharp.SKImageFilter.CreateBlur(1.6f, 1.6f) };
            canvas.SaveLayer(soft);
            ((Sprite)$"{Fronts} {about[0]}").Paint(canvas, new(0, 0, 1024, 1024));
            canvas.Restore();
        });
        Sprite.Paint(Fronts, 1024, about => Shops(about == "" ? 0 : int.Parse(about)));
        static Node Shops(int corner) => Group("", 0, 0, 1024, 1024, Group("shops", 0, 0, 0, 0,
        [
            // Each floor has a colour of its own, and one thing in each window.
            Flat("wall", 0, 200, 2700, 790, floors[corner % 7], 0), Flat("wall", 0, 430, 2700, 340, floors[(corner + 3) % 7], 0),
            .. SideBySide(7, 350).Select((at, i) => Window(at, -190, 310, 400, i + corner, Sells(i + corner * 3, at, -30, 260))),
            Flat("floor", 0, 262, 2700, 44, "#E2B98C", 0),
            .. SideBySide(7, 350).Select((at, i) => Window(at + 120, 284, 310, 330, i + 3 + corner, Sells(i + 4 + corner, at + 120, 410, 220))),
            Flat("glass", 0, 326, 2700, 84, "#D8F0FBB0", 0),
            Flat("rail", 0, 370, 2700, 14, "#9DB0CE", 0),
            // Moving stairs, and people with bags on them.
            .. corner % 3 == 0 ? new[] { -530f, 530 }.SelectMany((x, side) => MovingStairs(x, side == 0 ? 1 : -1)) : [],
            .. new[] { ("🐷", -900f), ("zarir", -180), ("panda", 160), ("🦁", 880) }.SelectMany(who => new[] { Pic(Doing(who.Item1, Pose.Walk), who.Item2, 372, 170).Floating(), Pic("🛍️", who.Item2 + 60, 330, 70).Floating() }),
        ]).Sized(1024 / 2700f));
        Sprite.Paint("bitten carrot", 512, canvas => Drawn.Bitten(canvas, "🥕", (90, 300, 70), (150, 220, 62), (250, 460, 70)));
        Sprite.Paint(NameTag, 512,
            _ => Group("tag", 0, 0, 512, 512,
                Panel("tag", 0, 0, 500, 260, Color.Blue,
                    Text("My name is", 44, 0, 88, 460, color: Color.White),
                    Flat("line", 0, -26, 460, 150, Color.White, 20),
                    Text("Mei", 86, -128, -26, 200),
                    Text("Wang", 86, 92, -26, 260, weight: 800),
                    Ring(94, -26, 262, 138, 12))));
        Sprite.Paint(Address, 512,
            _ => Group("envelope", 0, 0, 512, 512,
                Panel("paper", 0, 0, 500, 330, "#FFF1D6",
                    Stamp("🌸", 180, 98, 96),
                    Text("Mei Wang", 52, -90, 78, 300, color: Color.SoftInk),
                    Text("7 Garden Street", 56, -10, -62, 450, weight: 800),
                    Ring(-10, -62, 470, 116, 12))));
    }
}
