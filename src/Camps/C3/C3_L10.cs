/*
 * Holds a lesson about playing in sand: its lists of words and phrases, the sand pictures it
 * needs, and V7, a part for tracing letters. Paint runs once, when the module is loaded, and hands
 * its drawings to Sprite under names that the class keeps as constants, so other code here asks
 * for them by name. Built says where flag, window, door and shell sit, and Paint puts them on the
 * finished castle from it.
 */
namespace Kestova.Camps;

/// <summary>Pip and Fox build a castle of sand, and get a lake.</summary>
public sealed partial class C3_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sand in my shoes", "🪣");

    /// <summary>
    /// Places and Hosts go by the same position: the seventh place is Beach, where V7 plays. Change
    /// both lists together, or later entries slip.
    /// </summary>
    public override Place[] Places => [Place.Park, Place.Park, Place.Beach, Place.Island, Place.Garden, Place.Park, Place.Beach, Place.Beach];

    public override string[] Hosts => ["pip", "rabbit", "mei", "pip", "rabbit", "snail", "fox", "pip"];

    const string TheSlide = "🛝", TheSand = "sand", Bucket = "🪣", Stone = "🪨";

    public override Word[] Words =>
    [
        new("slide", TheSlide),
        new("swing", "swing"),
        new("sand", TheSand),
        new("bucket", Bucket),
        new("stone", Stone),
    ];

    public override Phrase[] Phrases => ["Where is my bucket?", "Under the slide.", "I can swing."];

    public override Phrase[] Tale => ["Pip and Fox build a sandcastle.", "A stone falls off the slide.", "Plop!", ("So they build a lake.", "swing")];

    const string castle = "castle of sand", finished = "finished castle of sand", shoe = "Fox's shoe";

    static Node Slide(float x, float y, float size) => Pic(TheSlide, x, y, size);

    static Node Swing(float x, float y, float size) => Pic("scenery/swing", x, y, size);

    static Node Sand(float x, float y, float width, float height) => Oval(x, y, width, height, "#F6D58B", "#DDB264");

    static Node Lake(float x, float y, float width, float height) => Oval(x, y, width, height, "#58BFFF", "#3FA6EE");

    /// <summary>Has taken his shoes off.</summary>
    static Node InSocks(Node fox)
    {
        // Measures are shares of the height, so the socks fit a fox of any size: at 400 each is 86
        // wide, 44 to the side. They are added to the node passed in, so a second call adds a
        // second pair.
        var tall = fox.Height;
        foreach (var side in new[] { -1, 1 })
        {
            fox.Add(Box(.11f * side * tall, -.457f * tall, .215f * tall, .108f * tall, .05f * tall, "#FF8095", "#D6486A"));
            fox.Add(Oval(.175f * side * tall, -.462f * tall, .085f * tall, .095f * tall, "#FFE08A", "#F2B84A"));
        }
        return fox.Dressed(shoes: "#FF8095");
    }

    /// <summary>Whoever lives there looks out.</summary>
    static Node InTheShoe(float x, float y, float size, Node who) => AsOne(Pic(shoe, x, y, size).Floating(), who, Pic($"front of {shoe}", x, y, size));

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(castle, 768, canvas =>
        {
            // A tower with a top like a comb.
            static string Tower(int left, int right, int top) => $"M {left} {top} " + string.Concat(Enumerable.Range(0, 5).Select(i =>
                FormattableString.Invariant($"H {left + (right - left) * (i + 1) / 5f} {(i == 4 ? "" : $"V {top + (i % 2 == 0 ? 34 : 0)}")} "))) + $"L {right + 14} 700 H {left - 14} Z";
            Drawn.Fill(canvas, "M 20 712 Q 120 640 384 640 Q 650 640 748 712 Q 384 760 20 712 Z", "#F6D58B", "#D9AC62");
            Drawn.Fill(canvas, Tower(274, 494, 190), "#FBE2A4", "#DDB068");
            Drawn.Fill(canvas, "M 120 470 H 650 V 704 H 120 Z", "#F2CD84", "#CF9E55");
            // With these numbers Tower makes steps of 31.6: along the top at 330, down to 364, up
            // again, and so on, which leaves three teeth and two gaps. Its numbers are written
            // invariantly, because a decimal comma would spoil the path.
            Drawn.Fill(canvas, Tower(92, 250, 330), "#FBE2A4", "#D6A75E");
            Drawn.Fill(canvas, Tower(518, 676, 330), "#FBE2A4", "#D6A75E");
            // Remainders scatter the grains without chance, so the castle looks the same each
            // time. Grain 7 lands at x 110 + 119 = 229 and y 107 + 370 = 477, and is light because
            // 7 is odd.
            foreach (var i in Enumerable.Range(0, 60)) Drawn.Line(canvas, $"M {110 + i * 97 % 560} {i * 61 % 320 + 370} h .1", i % 2 == 0 ? "#C9984F90" : "#FFF1C8B0", 9);
        });
        Sprite.Paint(finished, 768, () => Group("", 0, 0, 500, 500, [Pic(castle, 0, 0, 500), .. Built.Select(b => Pic(b.Picture, b.At.X * 500, b.At.Y * 500, 122))]));
        // One drawing gives two pictures that fit exactly over each other. Only the back one has
        // the dark opening, so InTheShoe can put somebody between them.
        foreach (var isFront in new[] { false, true }) Sprite.Paint(isFront ? $"front of {shoe}" : shoe, 768, canvas =>
        {
            if (!isFront) Drawn.Fill(canvas, "M 122 250 Q 240 176 372 240 Q 380 330 250 330 Q 130 330 122 250 Z", "#6B5A86", "#46385F");
            Drawn.Fill(canvas, "M 122 250 Q 240 306 372 240 Q 400 350 520 370 Q 668 396 694 480 Q 706 540 694 576 H 112 Q 92 540 100 470 Q 108 330 122 250 Z", "#FFFFFF", "#C3D2EE");
            Drawn.Fill(canvas, "M 90 556 H 704 Q 722 610 684 630 H 116 Q 76 610 90 556 Z", "#FF9A5E", "#D65F38");
            Drawn.Line(canvas, "M 160 440 Q 320 500 480 450", "#5AA0F2", 28);
            foreach (var (x, y) in new[] { (392, 318), (440, 352), (498, 372) }) Drawn.Line(canvas, $"M {x} {y} l 62 -44", "#5AA0F2", 17);
        });
    }

    // Where it belongs on the castle: shares of its picture.
    static readonly (string Name, Sprite Picture, Vector2 At)[] Built =
    [
        ("flag", "🚩", new(0, .335f)),
        ("window", "🪟", new(0, .07f)),
        ("door", "🚪", new(0, -.27f)),
        ("shell", "🐚", new(.28f, -.11f)),
    ];

    // What begins with the letter is what somebody there needs.
    public Node V7()
    {
        // Three letters go with three pairs of views, in the same order: first somebody wants
        // something, then it has been given. The snail is spelled out here because it isn't among
        // Words.
        var scene = Tracing(
            ("s", Taught("sand", "s, s, sand!")),
            ("s", new("snail", "snail laughs", "s, s, snail!", "")),
            ("S", Taught("slide", "s, s, slide!"))).In(
                (View(Place.Beach, 1.25f, -100, 100, Friend("🦀", 680, Pose.Sit, .9f, -360).Feels(Feeling.Sad)), View(Place.Beach, 1.25f, -100, 100, Friend("🦀", 650, Pose.Cheer, .8f, -85).Floating())),
                (View(Place.Beach, Mood.Night, 1.25f, -100, 100, Pic("🌕", 700, 300, 260), Pic("🍓", 650, -270, 260)), View(Place.Beach, Mood.Night, 1.25f, -100, 100, Pic("🌕", 700, 300, 260), Pic("🍓", 880, -310, 150))),
                (View(Place.Beach, Mood.Evening, 1.25f, -100, 100, Friend("mouse", 680, Pose.Beg, 1.1f, -360)), View(Place.Beach, Mood.Evening, 1.25f, -100, 100, Friend("mouse", 790, Pose.Cheer, .8f, -360).Feels(Feeling.Laughs))));
        // All three stand on the ground.
        scene["reward"].Position = new(650, -150);
        // The same yellow as in Sand, so the letters are traced in sand.
        scene["paper"].Get<Shape>()!.Color = "#F6D58B";
        scene.Below<LetterGuide>()!.Tint = "#E0B565";
        return scene;
    }
}
