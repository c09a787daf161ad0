/*
 * Describes the lesson to its base class and draws the pictures it needs. The overrides give the
 * cover, places, hosts, words and phrases, while Paint registers drawings under the constant names
 * when the module loads. From then on a name such as Lamp can be used wherever a Sprite is
 * expected, which is how the word list and the views share one drawing. Goose is the helper that
 * gives the views the same bird each time.
 */
namespace Kestova.Camps;

/// <summary>The internet is down, and Grandma opens a trunk full of things that used to do its work. A goose comes after it: she wants her feather back.</summary>
public sealed partial class C12_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Long ago and today", "🕰️");

    /// <summary>
    /// The order follows the views: V5 plays in the fifth place, the library, and V9 in the ninth,
    /// the station. Moving an entry here means changing the Place in its view too, and a place may
    /// come twice.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Bedroom,
        Place.Museum,
        Place.Street,
        Place.Library,
        Place.Shop,
        Place.Museum,
        Place.Bedroom,
        Place.Station,
    ];

    public override string ShopGoods => "📷📻☎️📺📼🕹️";

    /// <summary>
    /// One host for each entry of Places, at the same position: the sixth is jun, who also asks in
    /// V6.
    /// </summary>
    public override string[] Hosts => ["grandma", "pip", "jun", "grandma", "owl", "jun", "mei", "grandma", "grandma"];

    /// <summary>
    /// Unlike the names further down, these two are not painted in Paint.
    /// </summary>
    const string FeatherPen = "feather-pen", FaxMachine = "📠";

    /// <summary>
    /// The picture names are the same constants the cards use, so a repainted sprite changes here
    /// and in the games at once.
    /// </summary>
    public override Word[] Words =>
    [
        new("used to", "⏳"),
        new("nowadays", "📱"),
        new("ancient", "🏺"),
        new("oil lamp", Lamp),
        new("feather pen", FeatherPen),
        new("cassette", Cassette),
        new("fax machine", FaxMachine),
    ];

    public override Phrase[] Phrases => [("People used to write with feathers.", "🪶"), ("Nowadays they type.", "⌨️"), ("Did Grandma use to have a phone?", "☎️")];

    public override Phrase[] Tale => ["The internet is down for one day.", "Grandma shows what she used to do, and nobody wants the day to end."];

    /// <summary>
    /// Each of these names has its drawing in Paint. The text is the key itself, so a new constant
    /// needs a Sprite.Paint call with it.
    /// </summary>
    const string Books = "tablet full of books", Vase = "cracked vase", Cart = "horse and cart", Well = "old well",
        Cassette = "cassette with a pencil", Sleeping = "sleeping cloud", Screen = "price on a screen", Chalk = "price in chalk", Lamp = "clay lamp", Unlit = "clay lamp without a flame", Milk = "bottle of milk", Phone = "phone with a cable";

    /// <summary>
    /// The texts are converted to Color when the class is set up, which is why these can't be
    /// const.
    /// </summary>
    static readonly Color tape = "#7A4B2B", gold = "#E0952E2B";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so it must stay static,
    /// without parameters and reachable inside the module. In path texts y grows downwards, but in
    /// At and the other shapes it grows upwards: the milk bottle's neck is at -230 in its path, and
    /// its cap sits at 245.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Vase, () =>
        [
            Pic("🏺", 0, 0, 570),
            Stroke("M -60 150 L -10 90 L -50 30 L 10 -40", 12, "#5F3216"),
            Stroke("M -10 90 L 60 60 L 90 10", 9, "#5F3216"),
        ]);
        Sprite.Paint(Unlit, () =>
        [
            Oval(205, -150, 150, 170, Color.Clear).Edged(34, "#B5622F"),
            Flat("foot", 10, -262, 230, 50, "#A4562A", 16),
            Cut("M -285 -60 Q -250 -100 -190 -70 Q -60 -110 80 -110 Q 210 -90 215 0 Q 190 110 90 125 L -60 125 Q -190 90 -285 -60 Z", 20, "#E08A4F", "#B5622F").At(0, -130),
            Oval(70, -35, 150, 34, "#7A3D1C"),
        ]);
        // Built on the unlit lamp with two flames over it, so a change to that drawing shows in
        // both, and the lamp in V8 goes out without changing its shape.
        Sprite.Paint(Lamp, () =>
        [
            Pic(Unlit, 0, 0, 600),
            Cut("M 0 0 Q -90 -60 -60 -140 Q -30 -210 10 -300 Q 25 -210 65 -140 Q 90 -50 0 0 Z", 8, "#FFB02E", "#FF8A1F").At(-225, -45),
            Cut("M 0 0 Q -50 -40 -30 -90 Q -10 -130 5 -170 Q 15 -120 35 -85 Q 45 -30 0 0 Z", 4, "#FFF3B0", "#FFE27A").At(-225, -55),
        ]);
        // Each T mirrors the curve before it, so one control point is enough for six even waves of
        // 70, from -250 to 170. The straight end reaches 250, inside the plug, which begins at
        // 232.
        Sprite.Paint(Phone, () =>
        [
            Stroke("M -250 0 Q -215 -90 -180 0 T -110 0 T -40 0 T 30 0 T 100 0 T 170 0 L 250 0", 22, "#B8123F").At(0, -235),
            Box(262, -235, 60, 76, 14, "#F4EFFF", "#B9AEDB"),
            Pic("☎️", 0, 50, 530),
        ]);
        Sprite.Paint(Milk, () =>
        [
            Cut("M -70 -230 L 70 -230 L 75 -120 Q 145 -50 145 40 L 145 280 L -145 280 L -145 40 Q -145 -50 -75 -120 Z", 20, "#FFFFFF", "#C9D6EC"),
            Flat("cap", 0, 245, 180, 60, Color.Blue, 20),
            Text("milk", 110, 0, -110, 270, color: Color.Blue, weight: 800),
        ]);
        // The horse and the cart share one picture at about 340 each, where the vase fills 570.
        // Stands enlarges the card named "cart" by 1.5.
        Sprite.Paint(Cart, () => [Pic("wooden-cart", 130, -60, 340), Pic("🐎", -130, -40, 330)]);
        Sprite.Paint(Well, () =>
        [
            Flat("post", -170, 40, 34, 420, "#8A5A3C", 8),
            Flat("post", 170, 40, 34, 420, "#8A5A3C", 8),
            Cut("M -270 0 L 0 -150 L 270 0 Z", 20, "#C0533F").At(0, 190),
            Flat("rope", 0, 110, 10, 190, "#D9B88A", 4),
            Pic("🪣", 0, -10, 150),
            Flat("stones", 0, -180, 460, 210, "#A9B1C2", 40),
            Flat("water", 0, -95, 390, 36, "#57BFF5", 18),
        ]);
        Sprite.Paint(Cassette, () =>
        [
            Flat("body", 0, 0, 580, 380, "#3D4457", 40),
            Flat("label", 0, 50, 480, 200, "#FFF1C9", 20),
            Text("Songs", 70, 0, 110, 400, color: Color.Red, weight: 800),
            Flat("window", 0, 10, 360, 110, "#5C4634", 50),
            Oval(-120, 10, 90, 90, Color.White),
            Oval(120, 10, 90, 90, Color.White),
            Oval(-120, 10, 40, 40, "#3D4457"),
            Oval(120, 10, 40, 40, "#3D4457"),
            Cut("M -170 0 L -130 -60 L 130 -60 L 170 0 Z", 10, "#565F78").At(0, -185),
        ]);
        Sprite.Paint(Sleeping, () =>
        [
            Flat("tablet", 0, 0, 590, 450, "#3D4457", 40),
            Flat("screen", 0, 0, 530, 390, "#CFE8FF", 20),
            Pic("☁️", 0, -20, 330),
            Stroke("M -70 0 Q -45 20 -20 0", 9, "#5F6779").At(0, -20),
            Stroke("M 20 0 Q 45 20 70 0", 9, "#5F6779").At(0, -20),
            Pic("💤", 150, 120, 120),
        ]);
        // Each x gives a pile with an open book below it, six pictures in three columns. The f on
        // the first number makes the whole array float.
        Sprite.Paint(Books, () =>
        [
            Flat("tablet", 0, 0, 590, 450, "#3D4457", 40),
            Flat("screen", 0, 0, 530, 390, "#FFF3CF", 20),
            .. new[] { -165f, 0, 165 }.SelectMany((x, i) => new[] { Pic("📚", x, 85, 160), Pic("📖", x, -90, 150) }),
        ]);
        Sprite.Paint(Screen, () => [Pic("🖥️", 0, 0, 590), Text("$5", 170, 0, 70, 400, color: Color.Green, weight: 800)]);
        Sprite.Paint(Chalk, () =>
        [
            Flat("frame", 0, 0, 520, 420, "#A9704A", 20),
            Flat("board", 0, 0, 460, 360, "#3B4A52", 10),
            Text("5 c", 170, 0, 0, 400, color: Color.White, weight: 800),
        ]);
    }

    static Node Goose(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) => Friend("🪿", x, pose, size, y, holds);
}
