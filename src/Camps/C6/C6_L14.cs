/*
 * Describes a lesson through overridden lists of places, hosts, words and phrases, and supplies
 * static builders for the figures and scenery of its pictures. The arrays are built anew at each
 * reading, and the builders keep no state of their own. Paint runs by itself when the module loads
 * and draws pictures under the names held in NameTag and Address. Words hands out the same
 * constants, so the name and the drawing stay together as long as both go through the constant.
 */
namespace Kestova.Camps;

/// <summary>Rabbit loses her mum in the big shop, and at the help desk everybody wants to know how to spell two ears.</summary>
public sealed partial class C6_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Rabbit and the big shop", "🛎️");

    public override Place[] Places => [Place.Shop, Place.Shop, Place.Market, Place.Classroom, Place.Shop, Place.Street, Place.Shop, Place.Street];

    public override string ShopGoods => "👗👟🧸📚👜⚽";

    /// <summary>
    /// Eight entries, as many as in Places, so a change in the length of one list calls for the
    /// same change in the other.
    /// </summary>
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

    /// <summary>
    /// The second string repeats a word's text from Words, here with a space. Centre, with its
    /// hyphen, is the picture's name and would not match it.
    /// </summary>
    public override Phrase[] Tale =>
    [
        ("Rabbit can't see her mum.", "shopping centre"),
        "At the help desk she says her name and phone number, and soon Mum comes running.",
    ];

    const string Woman = "👩🏻‍💼", Mother = "🐰", Kitten = "🐱", Cat = "🐈", Centre = "shopping-centre", Desk = "help-desk",
        NameTag = "surname", Address = "address", Number = "phone with 2468";

    static Node Rabbit(float x, Pose pose = Pose.Stand, float size = 1.25f, float y = -430) => Friend("rabbit", x, pose, size, y);

    /// <summary>
    /// Hugging puts the same two colours on its own Mum, so new clothes have to be changed in both
    /// places.
    /// </summary>
    static Node Mum(float x, Pose pose = Pose.Stand, float size = 1.4f, float y = -430) => Friend(Mother, x, pose, size, y).Dressed("#FF8FB8", "#5D6FA8");

    static Node TheWoman(float x, Pose pose = Pose.Stand, float size = 1.1f, float y = -430) => Friend(Woman, x, pose, size, y);

    // It is higher than the sky, and its glass doors are as high as a bear.
    static Node BigFront(float x, float foot, float size) => AsOne(
        Pic(Centre, x, foot + size * .48f, size).Floating(), Box(x, foot + size * .115f, size * .34f, size * .23f, 10, "#3D6FC4", "#2B4F94"),
        AsOne(new[] { -1, 1 }.Select(side => AsOne(Box(x + side * size * .078f, foot + size * .105f, size * .14f, size * .2f, 8, "#EAF8FF", "#A9DDF5"), Box(x + side * size * .022f, foot + size * .1f, size * .012f, size * .07f, 4, "#FFD65C")))));

    // Whoever is added before stands behind it.
    static Node HelpDesk(float x, float foot, float width) => Counter(x, foot, width, width * .4f, Color.Blue);

    /// <summary>
    /// Later pieces lie over earlier ones, so the body covers the top's lower part and the plank
    /// covers the seam. The top's long edge reaches width / 2 + 25 to each side, just half of the
    /// plank's width + 50. At a width of 1000 both are 1050 long, and the top's back edge is 860.
    /// </summary>
    static Node Counter(float x, float foot, float width, float height, Color colour) => AsOne(
    [
        // One sees its top, on which things lie.
        Cut($"M {Point(-width / 2 - 25, 0)} L {Point(-width * .43f, -width * .07f)} L {Point(width * .43f, -width * .07f)} L {Point(width / 2 + 25, 0)} Z", 10, "#FFD9A6", "#F7B267").At(x, foot + height + 14),
        Box(x, foot + height / 2, width, height, 36, colour, colour.Darker(.15f)), .. SideBySide(2, width * .62f).Select(at => Box(x + at, foot + height * .48f, width * .26f, height * .68f, 24, colour.Lighter(.2f), colour)),
        Text("?", height * .65f, x, foot + height / 2, width, color: Color.White, weight: 800),
        Plank(x, foot + height, width + 50, 46, "#F7B267"),
        Pic("🛎️", x + width * .34f, foot + height + 70, width * .05f + 90),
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

    /// <summary>
    /// A radius of half the height makes round ends, as with 138 high and a radius of 69. The clear
    /// fill leaves what is ringed readable, and Touchable = false keeps the ring from taking
    /// touches.
    /// </summary>
    static Node Ring(float x, float y, float width, float height, float thick) =>
        Group("ring", x, y, width, height,
            new Shape { Color = Color.Clear, Radius = height / 2, Border = thick, BorderColor = Color.Red, Touchable = false });

    static Node Hugging(float x)
    {
        // The two come as one node and are looked up by the names given here, so the keys below
        // must stay "rabbit" and Mother.
        var both = Together("rabbit", Pose.Hug, Mother, x, 1.4f, -430);
        both[Mother].Dressed("#FF8FB8", "#5D6FA8");
        // Her child is a head smaller.
        both["rabbit"].Zoom = .76f;
        return both;
    }

    /// <summary>
    /// The runtime calls this before other code of the module runs, so nobody has to call it. For
    /// that it must stay static, without parameters or a result, and at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("bitten carrot", 512, canvas => Drawn.Bitten(canvas, "🥕", (90, 300, 70), (150, 220, 62), (250, 460, 70)));
        // The ring goes round the surname only: it is added last, at nearly the same centre as
        // "Wang" (94 against 92). If the name moves, the ring must move with it.
        Sprite.Paint(NameTag, 512,
            _ => Group("tag", 0, 0, 512, 512,
                Panel("tag", 0, 0, 500, 260, Color.Blue,
                    Text("My name is", 44, 0, 88, 460, color: Color.White),
                    Flat("line", 0, -26, 460, 150, Color.White, 20),
                    Text("Mei", 86, -128, -26, 200),
                    Text("Wang", 86, 92, -26, 260, weight: 800),
                    Ring(94, -26, 262, 138, 12))));
        // Text and ring share the centre -10, -62, and the ring's 470 leaves 10 on each side of
        // the text's 450.
        Sprite.Paint(Address, 512,
            _ => Group("envelope", 0, 0, 512, 512,
                Panel("paper", 0, 0, 500, 330, "#FFF1D6",
                    Stamp("🌸", 180, 98, 96),
                    Text("Mei Wang", 52, -90, 78, 300, color: Color.SoftInk),
                    Text("7 Garden Street", 56, -10, -62, 450, weight: 800),
                    Ring(-10, -62, 470, 116, 12))));
    }
}
