/*
 * Sets out the last lesson of a camp, a goodbye party that ends with a flight into space, and
 * holds the pictures it needs. The overridden properties supply plain data: places, hosts, words,
 * phrases and the tale. Paint runs once at module load and registers each picture under a text
 * name, and Words and other pictures then refer to it by that name. The static helpers build
 * reusable figures and props, such as a helmet or a mountain, from sizes and positions passed in.
 * Goodbye joins spoken lines to three animated pages, two of which share Rocket and depend on its
 * window layout.
 */
namespace Kestova.Camps;

/// <summary>Pip forgets her speech and sees her friends instead. Everybody gets a certificate, and the last one is for the child.</summary>
public sealed partial class C12_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Goodbye and see you soon!", "🎓");

    /// <summary>
    /// Party, Meadow and Classroom each occur twice, so an entry is told apart by its position and
    /// not by its place.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Party,
        Place.LivingRoom,
        Place.Meadow,
        Place.Classroom,
        Place.Party,
        Place.Garden,
        Place.Station,
        Place.Classroom,
        Place.Meadow,
    ];

    /// <summary>
    /// Nine entries, as many as Places has. A place added, removed or moved there needs the same
    /// change here, or the later hosts shift against their places.
    /// </summary>
    public override string[] Hosts => ["pip", "fox", "mei", "owl", "panda", "mei", "pip", "owl", "mouse"];

    /// <summary>
    /// Each word is paired with the name of a picture, and that name must be one that Paint
    /// registers. The constants keep the two sides equal.
    /// </summary>
    public override Word[] Words =>
    [
        new("certificate", Certificate),
        new("remember", Remember),
        new("memory", Memory),
        new("speech", Speech),
        new("hug", Hug),
        new("keep in touch", KeepInTouch),
        new("success", Success),
    ];

    /// <summary>
    /// The last phrase also carries "certificate", which is the word as spelt in Words and not the
    /// picture name held by the constant Certificate.
    /// </summary>
    public override Phrase[] Phrases => ["I've learnt so much!", "Do you remember when Fox dived?", ("What are you going to do next?", "certificate")];

    public override Phrase[] Tale => ["Pip has learnt a long speech for the last party.", "She looks at all her friends and forgets it, and they tell it together."];

    /// <summary>
    /// These values are lookup names for pictures, not text to be shown. Dive and UpsideDown belong
    /// to no entry in Words; Dive is drawn again inside Memory and Remember.
    /// </summary>
    const string Certificate = "paper with a gold star",
        Remember = "mei and her photo",
        Memory = "photo in a frame",
        Speech = "pip behind a microphone",
        Hug = "bear and fox in each other's arms",
        KeepInTouch = "two houses and a letter", Success = "snail on the top step", Dive = "fox on the high board", UpsideDown = "map upside down";

    // Each is busy in its own way, and nobody covers another. Where somebody has the middle, Mouse makes room.
    static IEnumerable<Node?> Everybody(Pose pose, Pose other, bool makesRoom = false) =>
    [
        Friend("bear", -345, Pose.Hold, .7f, -190, "🎁"), Friend("panda", 345, Pose.Eat, .7f, -190, "🍰"), Friend("fox", -690, pose, 1.05f, -415), Friend("mei", 690, other, 1.05f, -415),
        makesRoom ? null : Friend("mouse", 0, other, 1.55f, -415),
    ];

    // A helmet of glass round her whole head, ears and all.
    static Node InSpace(Node mouse, float size)
    {
        // The helmet takes its place from the mouse, so it fits wherever she stands. Only the
        // position is read from her: size has to be the scale she was drawn at, or the glass
        // misses her head.
        var (x, y) = (mouse.Position.X, mouse.Position.Y);
        // Parts are listed back to front: mouse, glass, gleam, collar. At size 1 the glass reaches
        // from 160 to 450 above her feet and the collar from 154 to 190, so the collar covers the
        // lower rim. Gleam repeats the width, height and centre of the glass, and they must change
        // together.
        return AsOne(mouse, Oval(x, y + 305 * size, 300 * size, 290 * size, "#DDF1FF14", "#A9D8FF2C").Edged(7 * size, "#F4F8FFD0"), Gleam(new(300 * size, 290 * size), .84f, 9 * size).At(x, y + 305 * size),
            Box(x, y + 172 * size, 190 * size, 36 * size, 16 * size, "#FFFFFF", "#B9C6DC"));
    }

    // She needs one round her house, too.
    static Node SnailInSpace(float x, float size) => AsOne(Friend("snail", x, size: size, y: -400).Meant(), Oval(x, -400 + 200 * size, 420 * size, 420 * size, "#DDF1FF14", "#A9D8FF2C").Edged(7 * size, "#F4F8FFD0"),
        Gleam(new(420 * size, 420 * size), .84f, 9 * size).At(x, -400 + 200 * size));

    /// <summary>
    /// Here y is the middle of the sheet, so Paper(20) reaches from -200 to 240. The width is fixed
    /// at 580, which leaves 25 on either side of a scene 530 wide, more than the edge of 14.
    /// </summary>
    static Node Paper(float y = 0, float height = 440) => Box(0, y, 580, height, 24, "#FFFDF2", "#F6E8C6").Edged(14, "#F2B33B");

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so it must stay
    /// static, without parameters and without a result. The portraits at the end are named by
    /// speaker and word, as in "fox says bored", which keeps the three fox entries apart. Their
    /// captions shrink from 92 to 70 above 12 letters: "Happy birthday!" has 15, "Good night!" has
    /// 11.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Certificate, () =>
        [
            Paper(20),
            Box(0, 130, 340, 26, 13, "#5C8FD8"),
            Box(0, 70, 420, 18, 9, "#C6CFDF"),
            Box(0, 30, 380, 18, 9, "#C6CFDF"),
            Pic("🎗️", 0, -170, 210),
            Pic("⭐", 0, -90, 190),
        ]);
        // Every deed gets two pictures: one under its own text, with a caption, and one under the
        // same text plus "!", without. The loop variables are new on each round, so each lambda
        // keeps its own deed.
        foreach (var (why, behind, thing) in deeds)
        {
            // The group cuts the scene to rounded corners. The background behind it is 420 high,
            // so a height above that would leave bare strips; the calls below use 405 and 390.
            Node Painted(float y, float height) => Group("scene", 0, y, 530, height, new Mask { Radius = 26 }, Box(0, 0, 540, 420, 0, behind), Pic(thing, 0, 0, 350));
            // The scene reaches down to about -134 and the caption's box starts at -147, so the
            // two don't touch on the taller sheet.
            Sprite.Paint(why, () => [Paper(0, 590), Painted(68, 405), Text(why, 130, 0, -212, 540, 130, weight: 800)]);
            // Seen in somebody's hands, it has no letters.
            Sprite.Paint($"{why}!", () => [Paper(), Painted(0, 390)]);
        }
        Sprite.Paint(Dive, () => [Pic("diving-board", 0, -20, 590), Friend("fox", -60, Pose.Knees, .5f, 60)]);
        // The sizes step inwards, 580, 480 and 460, which leaves a frame 50 wide and a rim of 10
        // round the diving picture.
        Sprite.Paint(Memory, () =>
        [
            Box(0, 0, 580, 580, 30, "#F2B33B", "#D98F2B"),
            Box(0, 0, 480, 480, 16, "#BFE6FF"),
            Pic(Dive, 0, 0, 460),
        ]);
        // The large oval is the thought and the small one leads down to Mei. The diving picture
        // comes last because the white oval would otherwise cover it.
        Sprite.Paint(Remember, () =>
        [
            Friend("mei", -160, Pose.Hold, 1.15f, -295, holds: "🖼️"),
            Oval(130, 125, 340, 330, Color.White).Edged(8, "#B9C6DC"),
            Oval(0, -70, 50, 44, Color.White).Edged(6, "#B9C6DC"),
            Pic(Dive, 130, 125, 250),
        ]);
        Sprite.Paint(Speech, () => [Friend("pip", 0, Pose.Cheer, 1.15f, -280), Pic("🎤", 0, -170, 250)]);
        Sprite.Paint(Hug, () => [Together("fox", Pose.Hug, "bear", 0, .95f, -290), Pic("❤️", 0, 240, 110)]);
        Sprite.Paint(KeepInTouch, () =>
        [
            Pic("🏠", -150, -140, 310),
            Pic("🏡", 150, -140, 310),
            Pic("💌", -135, 150, 270),
            Pic("📞", 145, 150, 250),
        ]);
        // Map and house sit in one group, so a single turn takes both: the house at -110, 10 ends
        // up at 110, -10, upside down as well.
        Sprite.Paint(UpsideDown, () => [Group("map", 0, 0, 0, 0, Pic("🗺️", 0, 0, 600), Pic("🏡", -110, 10, 250)).Turned(180)]);
        // The mountain's outline rises about 615 above its foot. At .75 that is 461, so from -290
        // the top lies near 171, and the flag, snail and star are set round that height.
        Sprite.Paint(Success, () => [Peak(-30, -290, .75f), Pic("🚩", -150, 190, 210).Mirrored(), Pic("🐌", 20, 210, 230), Pic("🌟", 200, 190, 150)]);
        // All three bites are set from one point, so moving x and y moves them together. For the
        // top hat, 370, 130 puts the others at 420, 220 and 310, 70.
        foreach (var (hat, whole, x, y) in new (string, Sprite, float, float)[] { ("bitten top hat", "🎩", 370, 130), ("bitten sun hat", "👒", 330, 130) })
            Sprite.Paint(hat, 512, canvas => Drawn.Bitten(canvas, whole, (x, y, 74), (x + 50, y + 90, 66), (x - 60, y - 60, 56)));
        // What one can say or feel, and who does: a face, and something that belongs to it.
        foreach (var (word, who, pose, feels, behind, with) in new (string, string, Pose, Feeling, Color, Node[])[]
        {
            ("Welcome!", "panda", Pose.Wave, Feeling.Happy, "#FFD25E", []),
            ("Good night!", "bear", Pose.Stand, Feeling.Asleep, "#3B4A9A", [Pic("💤", 215, 60, 130)]),
            ("Goodbye!", "pip", Pose.Wave, Feeling.Happy, "#9FDBFF", []),
            ("Happy birthday!", "bear", Pose.Stand, Feeling.Happy, "#FF9DBD", [Pic("🎂", 185, -70, 220), Pic("🎈", -215, 150, 200)]),
            ("nervous", "fox", Pose.Mouth, Feeling.Scared, "#8CC4F0", []),
            ("bored", "fox", Pose.Stand, Feeling.Bored, "#FFE08A", []),
            ("proud", "fox", Pose.Cheer, Feeling.Proud, "#BDE8A0", []),
        })
            Sprite.Paint($"{who} says {word}", () =>
            [
                Group("portrait", 0, 0, 590, 590, new Mask { Radius = 50 }, Box(0, 0, 590, 590, 0, behind), Friend(who, 0, pose, who == "pip" ? 1.7f : 1.35f, who == "pip" ? -560 : feels == Feeling.Asleep ? -640 : -555, wears: feels == Feeling.Asleep ? "nightcap" : null).Feels(feels), AsOne(with),
                    Box(0, -222, 560, 120, 55, "#FFFFFF", "#EAF2FC"), Text(word, word.Length > 12 ? 70 : 92, 0, -222, 540, 110, weight: 800)),
            ]);
    }

    // A mountain of its own, with snow on its top, a shady side and the long way up.
    static Node Peak(float x, float foot, float size) => AsOne(
        Cut("M -560 0 L -350 -300 L -250 -270 L -70 -590 Q 0 -640 70 -590 L 220 -310 L 330 -350 L 560 0 Z", 40, "#C3CBEE", "#8E97C8"),
        Cut("M 40 -560 L 70 -560 L 215 -300 L 325 -335 L 530 -12 L 150 -12 L 230 -170 L 90 -320 Z", 30, "#98A2D0", "#737DB0"),
        Stroke("M -380 -30 C -60 -60 300 -70 250 -150 C 200 -230 -230 -170 -190 -260 C -150 -330 110 -300 60 -420", 26, "#FFF6E4", "#E9DDF0"),
        Cut("M -170 -410 L -70 -590 Q 0 -640 70 -590 L 165 -415 L 90 -460 L 10 -390 L -70 -455 Z", 24, "#FFFFFF", "#DCE8F8")).At(x, foot).Sized(size);

    // It's open, and the garden is outside.
    static Node Doorway(float x) => AsOne(Box(x, 100, 420, 780, 24, "#D8935A", "#A5652F"), Photo(View(Place.Garden, Mood.Evening, 1.2f), x, 70, 340, 720),
        Cut("M 0 -390 L 170 -450 L 170 460 L 0 390 Z", 14, "#E2A56C", "#B87440").At(x + 190, 100), Oval(x + 325, 60, 34, 44, "#FFD65C", "#E0A92F"));

    // It stands ready, and its fire is still out.
    static Node Ready(float x, float y, float size) => AsOne(Pic("🚀", x, y, size).Turned(45).Floating(), Box(x, y - .485f * size, .56f * size, .24f * size, 20, "#C9D3E6", "#8A93A8"), Box(x, y - .4f * size, .56f * size, .04f * size, 8, "#FFD65C", "#E0A92F"));

    /// <summary>
    /// The snail runs after the rocket, leaps aboard, and then flies along. On the second page the
    /// rocket comes to rest at 1.3, before the leap at 1.8; on the third, the second move starts at
    /// 3.4, just after the first ends at 3.3. Changing one time means checking the next.
    /// </summary>
    static ((string Who, string Line)[] Lines, Node Page)[] Goodbye =>
    [
        ([("snail sad", "Wait … for … me!")],
            Page(Place.Meadow, Mood.Night, Pic("🌕", -130, 330, 210), Pic("🚀", 100, 20, 560).Moves(330, 130, .1f, 3), Friend("snail", -520, size: 1.7f).Looks(8, 6).Walks(-330, 3))),
        ([("pip happy", "We never fly without a friend!"), ("snail happy", "Just … in … time!")],
            Page(Place.Meadow, Mood.Night,
                Rocket(60, 900, flies: false).Moves(60, 110, .1f, 1.2f),
                Pic("🐌", -700, -240, 270).Moves(Snail.X + 60, Snail.Y + 110, 1.8f, 1).Grows(.41f, 1.8f, 1))),
        ([("owl proud", "And this window is yours, always."), ("pip happy", "Goodbye, and see you soon!")],
            Page(Place.Space, Rocket(-60, 20, flies: true).Moves(60, 90, .3f, 3).Moves(20, 50, 3.4f, 3), new Confetti())),
    ];

    /// <summary>
    /// The middle of the twelfth small window, in the rocket's own coordinates: -185 + 2.5 * 160 =
    /// 215 across and half of 164 below the middle, -82. Goodbye adds the rocket's resting place of
    /// 60, 110, so the snail lands at 275, 28. A change to the window rows must be carried over
    /// here.
    /// </summary>
    static readonly Vector2 Snail = new(215, -82);

    // Everybody looks out of a window of their own, and the largest one is the child's.
    static Node Rocket(float x, float y, bool flies)
    {
        // Eleven names for twelve windows. The last one stays empty on the ground and shows the
        // snail in flight; a twelfth name would take her place.
        string[] aboard = ["panda", "bear", "fox", "pip", "owl", "mouse", "zarir", "rabbit", "jun", "mei", Amina.Head];
        // Flame, snail and "You!" appear only in flight and are null otherwise. Flame and fins
        // come before the hull, which hides their roots. The small windows end at 215 + 74 = 289
        // and the large one begins at 440 - 150 = 290, so neither can grow or move closer without
        // an overlap.
        return Group("rocket", x, y, 0, 0,
            flies ? Cut("M -640 -120 Q -780 -90 -880 0 Q -780 90 -640 120 Z", 40, "#FFB43A", "#F2562E") : null,
            Cut("M -420 -190 Q -560 -350 -720 -350 L -640 -150 Z", 20, "#F4636A", "#C93540"),
            Cut("M -420 190 Q -560 350 -720 350 L -640 150 Z", 20, "#F4636A", "#C93540"),
            Cut("M -640 -190 L 500 -200 Q 720 -160 860 0 Q 720 160 500 200 L -640 190 Q -690 0 -640 -190 Z", 30, "#FFFFFF", "#D3DEEC"),
            Cut("M 610 -176 Q 760 -120 860 0 Q 760 120 610 176 Q 650 0 610 -176 Z", 20, "#FF7C7F", "#D9404B"),
            Group("windows", 0, 0, 0, 0, InRows(12, 6, 160, 164, -185, 0).Select((at, i) => Group("window", at.X, at.Y, 0, 0,
                Oval(0, 0, 148, 148, "#FFD97A", "#E9A42C"),
                Oval(0, 0, 124, 124, "#C9EEFF", "#6CC0F4"),
                i < aboard.Length ? Pic(Role.Of(aboard[i]).Head, 0, 0, 112) : flies ? Pic("🐌", 0, 0, 112) : null))),
            Oval(440, 0, 300, 300, "#FFD97A", "#E9A42C"),
            Oval(440, 0, 258, 258, "#FFFDF2", "#FFE9A8"),
            flies ? Text("You!", 110, 440, 0, 250, color: "#E5484D", weight: 800).Comes(1) : null);
    }
}
