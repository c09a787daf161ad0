/*
 * Builds a lesson about the rooms of a flat: its words, its sentences and seven activities, each
 * returned by a V method as one finished tree of nodes. The static helpers before V1 compose
 * things that come back in several pictures, such as the house front, the balcony and the kitten
 * in her slipper, and the V methods set them at fixed places in a scene. Paint registers the
 * lesson's own sprites by name when the module loads, and the scenes ask for them by that string.
 * So a sprite name, a word or the order of a list has to be changed in all its places together.
 */
namespace Kestova.Camps;

/// <summary>"Meow!" says a small voice in Panda's flat.</summary>
public sealed partial class C4_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A kitten in the flat", "🐱");

    /// <summary>
    /// Holds eight entries, the same number as Hosts, so lengthen or shorten the two lists
    /// together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.LivingRoom,
        Place.LivingRoom,
        Place.Park,
        Place.LivingRoom,
        Place.Park,
        Place.Bedroom,
        Place.Bathroom,
    ];

    public override string[] Hosts => ["panda", "panda", "panda", "panda", "pip", "jun", "mouse", "panda"];

    /// <summary>
    /// Flat and Bath are also the names of methods called below. C# passes over a string constant
    /// when a name is invoked, so Pic(Bath, ...) takes the emoji while Bath(...) calls the method.
    /// Flat is no emoji but the name of a sprite that Paint draws.
    /// </summary>
    const string Flat = "flat", TheSofa = "🛋️", Bath = "🛁", Toilet = "🚽";

    /// <summary>
    /// The first string of each entry is the key by which Taught, Words.Asking and the gaps in V6
    /// name the word, so a new spelling must be carried over to them. V3 and V7 go through the
    /// words in this same order.
    /// </summary>
    public override Word[] Words =>
    [
        new("flat", Flat),
        new("balcony", "balcony"),
        new("sofa", TheSofa),
        new("bath", Bath),
        new("toilet", Toilet),
    ];

    public override Phrase[] Phrases => ["There is a kitten in the bath.", "There are two sofas in the living room."];

    public override Phrase[] Tale =>
    [
        "It's raining, so Pip plays in Panda's flat.",
        "\"Meow!\" says a small voice.",
        "They look in every room and find a kitten in the slipper.",
    ];

    /// <summary>She sits in a bunny slipper.</summary>
    static Node Kitten(float x, float foot, float size) => AsOne(
        Pic("bunny slipper", x, foot + 320 * size, 640 * size),
        Friend("🐈", x, Pose.Wave, size * .85f, foot + 210 * size),
        Pic("bunny slipper's toe", x, foot + 320 * size, 640 * size).Floating());

    static Node Sofa(float x, float y, float size) => Furniture("sofa", x, y, size);

    /// <summary>
    /// Two rows of five, where i / 5 is a whole-number division: ducks 0 to 4 get 0 and ducks 5 to
    /// 9 get 1, which pushes the second row aside by .4 of a step. With a step of 210 that is 84.
    /// The ducks appear .1 apart, so with at = 2.3 the first comes at 2.3 and the last at 3.2.
    /// Dividing by 5f would slant both rows instead.
    /// </summary>
    static IEnumerable<Node> TenDucks(float x, float y, float step, float at) =>
        InRows(10, 5, step, step * .45f, x, y).Select((duck, i) => Pic("rubber-duck", duck.X + i / 5 * step * .4f, duck.Y, step * 1.1f).Comes(at + i * .1f));

    /// <summary>One stands high over the roofs, beside the flat's open door and behind the flowers.</summary>
    static Node OnTheBalcony(Mood mood, params IEnumerable<IPiece?> with) => Page(Place.Hills, mood,
    [
        Stretched("scenery/town", 260, -110, 1500, 300),
        Box(-760, 0, 440, 1100, 0, "#FFD9B0", "#F2B98A"),
        Near("open door", -740, -60, 860),
        // Down there is the street.
        Box(0, -450, 1960, 260, 0, "#B9C3D6", "#8F9BB3"),
        Stretched("scenery/town", 200, -390, 1800, 260),
        .. with,
        .. Railing(0, -290, 1960),
    ]);

    /// <summary>
    /// The bars hang from y down to y - depth, and their number follows from the width: 1960 gives
    /// 20 bars at 98 apart and 14 flowers at 140 apart. The casts cut off a remainder, so other
    /// widths leave a little room at the ends. The order matters: the rail covers the tops of the
    /// bars, and the plank comes last so that it hides the lower ends of the flowers like a box
    /// they grow in.
    /// </summary>
    static IEnumerable<Node> Railing(float x, float y, float width, float depth = 380) =>
    [
        .. SideBySide((int)(width / 98), 98).Select(bar => Box(x + bar, y - depth / 2, 18, depth, 9, "#6F82A8", "#43557A")),
        Box(x, y, width, 36, 18, "#6F82A8", "#43557A"),
        .. SideBySide((int)(width / 140), 140).Select((flower, i) => Pic(i % 2 == 0 ? "🌷" : "🌼", x + flower, y + 60, 150)),
        Plank(x, y - 40, width, 90),
    ];

    /// <summary>A house of bricks under a roof. It stands in the street.</summary>
    static Node Front(float x, float width, Color color) => AsOne(
        Stretched("brick wall", x, 20, width, 860).Lit(color),
        Cut(FormattableString.Invariant($"M {-width / 2 - 50} 0 L {-width / 2 + 70} 130 H {width / 2 - 70} L {width / 2 + 50} 0 Z"), 18, "#B9574A", "#8F3E36").At(x, 430),
        Box(x, 424, width + 110, 30, 12, Color.White, "#E3D6CF"),
        Box(x, -402, width + 20, 36, 8, "#B9B0AC", "#958B88"));

    /// <summary>
    /// The step is 40 high around -392, so its top lies at -372, and the door is raised by half its
    /// height to stand right on it: a door of 330 has its middle at -207. The step's width grows
    /// with the door, but its height does not.
    /// </summary>
    static Node FrontDoor(float x, float high) => AsOne(
        Box(x, -392, high * .95f, 40, 10, "#D8D2CF", "#B3ABA8"),
        Near("door", x, -372 + high / 2, high));

    // Panda looks out of it.
    static Node Window(float x, float y, float size) => Kit.Window(x, y, 268 * size, 238 * size, Friend("panda", 0, Pose.Wave, .62f * size, -290 * size));

    /// <summary>
    /// Every tuple holds a speaker, a line and the picture for that line, so a line is moved or
    /// deleted together with its picture. There are six groups of two. Where a piece moves twice,
    /// the second start has to wait for the first to end: the pillow sets off at .3 for .5, and so
    /// flies on at .8.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
    [
        ("pip", "It's raining! Can I play in your flat, Panda?", View(Place.Street, Mood.Rain, 1.2f, 0, 60,
            Pic("☂️", 60, 60, 900),
            Friend("pip", -110, Pose.Beg, 1.15f, -450),
            Pic("puddle", 480, -400, 420))),
        ("panda", "Yes! Come in. I live up here.", Page(Place.Street, Mood.Rain,
            Front(300, 1160, "#F7B98F"),
            AsOne(SideBySide(2, 800).SelectMany(x => new[] { 230, -130 }.Select(y => Near("window", 300 + x, y, 270)))),
            FrontDoor(300, 330),
            Window(300, 190, 1.5f),
            Friend("pip", -650, Pose.PointUp, .9f, -440))),
    ],
    [
        ("🐱", "Meow!", Page(Place.LivingRoom, Mood.Rain,
            Sofa(0, -270, 2.4f),
            Friend("panda", -200, Pose.Sit, 1.1f, -360).Feels(Feeling.Surprised),
            Friend("pip", 200, Pose.Sit, 1.1f, -360).Feels(Feeling.Surprised),
            Pic("cat's tail", 640, -130, 330).Wobbles(12, .3f).Wobbles(12, 1.3f)).Bare()),
        ("pip", "What's that? Is there a kitten in your flat?", View(Place.LivingRoom, Mood.Rain, 1.4f, 0, 60,
            Friend("pip", -330, Pose.Listen, 1.6f, -620),
            Friend("panda", 430, Pose.Shrug, 1.6f, -620)).Bare()),
    ],
    [
        ("pip", "She isn't on the sofa.", Page(Place.LivingRoom,
            Sofa(130, -270, 2.4f),
            Pic("pillow", 60, -60, 260).Moves(560, 330, .3f, .5f).Turns(120, .3f, .5f).Moves(780, -330, .8f, .4f),
            Friend("pip", -520, Pose.Throw, 1.2f, -440)).Bare()),
        ("panda", "And she isn't under the sofa. Oh! My old sandwich!", View(Place.LivingRoom, 1.3f, 0, 60,
            Sofa(480, -250, 2.2f).Turned(-9),
            Friend("panda", -230, Pose.Kneel, 1.6f, -480).Feels(Feeling.Surprised),
            Pic("old sandwich", 110, -190, 400).Comes(.5f),
            Pic("🪰", 330, -30, 170).Bobs(60, 60, .6f).Bobs(-60, 40, 1.3f)).Bare()),
    ],
    [
        ("panda", "Is there a kitten in the bath?", Page(Place.Bathroom,
            Friend("panda", -560, Pose.Ask, 1.3f, -440),
            Bath(330, -250, 1150)).Bare(Furnishing.Bath)),
        ("pip", "No, but there are ten ducks in the bath!", View(Place.Bathroom, 1.3f, 0, 40,
            Friend("pip", -710, Pose.Cheer, 1.2f, -480),
            Bath(180, -280, 1400, TenDucks(130, -90, 210, .1f))).Bare(Furnishing.Bath)),
    ],
    [
        ("pip", "She isn't on the balcony. There are only flowers.", OnTheBalcony(Mood.Rain,
            Friend("pip", 100, Pose.Shrug, 1.4f, -420))),
        ("panda", "I'm tired. Where are my slippers?", Page(Place.Bedroom, Mood.Evening,
            Friend("panda", 60, Pose.SitOnTheGround, 1.6f, -430).Feels(Feeling.Tired),
            Pic("🧦", -560, -300, 280))),
    ],
    [
        ("🐱", "Meow! Meow!", View(Place.Bedroom, Mood.Evening, 1.5f, 200, 100,
            Pic("bunny slipper", -330, -80, 800),
            Kitten(230, -490, 1.4f))),
        ("panda", "There is a kitten in my slipper! Hello, little one!", Page(Place.Bedroom, Mood.Evening,
            Friend("pip", -680, Pose.Cheer, 1.15f, -440),
            Friend("panda", -190, Pose.Kneel, 1.45f, -440).Feels(Feeling.Happy),
            Kitten(400, -440, 1),
            Pic("💛", 640, 270, 190).Comes(.8f))),
    ]);

    // He shows one room after the other, and in each of them something happens.
    public Node V2()
    {
        (string[] Lines, Node Room)[] rooms =
        [
            (["This is my sofa.", "It's soft, and I sleep on it."], Page(Place.LivingRoom, Mood.Evening,
                Sofa(180, -280, 2.5f),
                Friend("panda", -620, Pose.Point, 1.25f, -440).Moves(180, -190, 2.3f, .5f).Does(Pose.Sleep, 2.3f),
                Pic("💤", 480, 230, 190).Comes(3.4f)).Bare()),
            (["Here is the bath.", "There are ten ducks in it!"], Page(Place.Bathroom,
                Friend("panda", -690, Pose.Point, 1.2f, -440).Does(Pose.Cheer, 2.3f),
                Bath(200, -250, 1250, TenDucks(150, -90, 190, 2.3f))).Bare(Furnishing.Bath)),
            (["That's the toilet.", "Please close the door!"], Page(Place.Bathroom,
                // A little room of its own, with a window and a mat.
                Plank(330, 0, 690, 930), Group("little room", 330, -10, 620, 870, new Mask(), Landscape(new(Place.Bathroom) { Without = Furnishing.All & ~Furnishing.Window }, 1.2f, -20, 80)),
                Oval(300, -385, 520, 90, "#F58FB0", "#D9668C"), Pic("🧻", 560, -60, 130),
                Pic(Toilet, 310, -160, 520),
                Friend("🐥", 275, Pose.Sit, .95f, -140).Feels(Feeling.Shy),
                Stretched("scenery/door", 330, 0, 690, 930).Appears(3.2f).Sounds("fx:knock", 3.2f),
                Friend("panda", -330, Pose.Point, 1.3f, -440).Does(Pose.Eyes, 2.3f)).Bare()),
            (["And this is the balcony.", "I can see your house from here!"], OnTheBalcony(Mood.Evening,
                Pic("🏡", 660, 60, 330),
                Friend("panda", -60, Pose.Explain, 1.35f, -440).Does(Pose.UseATelescope, 2.3f))),
        ];
        // One unit for each room, with its two sentences, their clips in Panda's voice and the
        // picture to show with them. What happens in a room at 2.3 or later acts out the second
        // sentence. Those times are fixed numbers and don't follow the clips, so look at them
        // again when a sentence changes.
        var part = new ContentModel_12_06
        {
            contentUnits = [.. rooms.Select(r => new ContentUnit { sentenceList = r.Lines, clipList = Spoken(r.Lines, "panda"), showTrans = [r.Room] })],
        };
        // The rooms lie in an array, so this hands over the very nodes that the units name in
        // showTrans. If rooms were a lazy query, it would build every room a second time here, and
        // the units would point at nodes that are not in the scene.
        return Scene(part, rooms.Select(r => r.Room));
    }

    /// <summary>
    /// Three lists that belong together by position: the words, a picture for each telling sentence
    /// and a picture for each question, all in the order flat, balcony, sofa, bath, toilet. A word
    /// added or moved in one list needs the same change in the other two. The last three words name
    /// pictures of their own, which Paint draws.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        Taught("flat", "This is my flat. The birds fly past my window!", "I live in it. It has a kitchen and four rooms."),
        Taught("balcony", "On the balcony I water my flowers.", "Where can I pick a tulip?"),
        new("sofa", "two sofas", "There are two sofas in the living room.", "It's long and soft, and my guests sit on it. What is it?"),
        new("bath", "kitten in the bath", "There is a kitten in the bath! Her ship is a slipper.", "The kitten is the captain. Where is her ship?"),
        new("toilet", "toilet beside the bath", "The toilet is next to the bath.", "It's next to the bath, and I knock first."),
    ],
    [
        // The kitten is in each of the photos.
        Page(Place.Street, Front(80, 620, "#F7B98F"), Window(60, 70, 1.1f), Friend("🐈", 280, Pose.Sit, .42f, -80).Floating(), Plank(280, -90, 200, 26), Pic("🐦", -600, 100, 130).Moves(-170, 90, .1f, 1.2f), FrontDoor(60, 220)),
        OnTheBalcony(Mood.Day, Friend("panda", -90, Pose.Hold, .85f, -350, "🪴"), Friend("🐈", 250, Pose.Jump, .6f, -270).Feels(Feeling.Surprised), Pic("💦", 250, 110, 150).Comes(.4f)),
        Page(Place.LivingRoom, Sofa(-120, -250, 1.05f), Pic("red sofa", 240, -240, 330), Friend("panda", -120, Pose.Sit, .62f, -270), Friend("🐈", 240, Pose.Sleep, .5f, -220).Floating()).Bare(),
        Page(Place.Bathroom, Bath(60, -250, 640, Friend("🐈", 60, Pose.Cheer, .6f, -170).Floating(), Pic("slipper", 60, -130, 250))).Bare(Furnishing.Bath),
        Page(Place.Bathroom, Bath(-190, -240, 620), Pic(Toilet, 290, -190, 350), Friend("🐈", 373, Pose.Laugh, .42f, -37).Floating(), Pic("🧻", 40, -340, 130).Turns(-300, .1f, 1.2f).Moves(-190, -350, .1f, 1.2f)).Bare()
    ],
    [
        // The kitten has moved in everywhere.
        View(Place.Street, Mood.Night, 1.2f, Front(0, 1000, "#F7B98F"),
            AsOne(SideBySide(2, 780).SelectMany(x => new[] { 220, -150 }.Select(y => Box(x, y, 130, 190, 16, "#FFE27A", "#FFC24F").Edged(14, Color.White)))),
            Window(0, 60, 1.7f), Friend("🐈", 250, Pose.Wave, .75f, -150).Floating(), Plank(60, -160, 680, 40)),
        OnTheBalcony(Mood.Evening, Friend("🐈", 0, Pose.Cheer, 1, -190).Floating(), Pic("🦋", -330, 330, 200).Moves(0, 300, .3f, 1)),
        View(Place.LivingRoom, Mood.Night, 1.3f, Sofa(0, -250, 1.6f), Friend("🐈", -20, Pose.Jump, .8f, -160).Floating().Bobs(0, 200, .3f).Bobs(0, 200, 1)).Bare(),
        View(Place.Bathroom, Mood.Evening, 1.3f, Bath(0, -230, 800, Friend("🐈", 0, Pose.Laugh, .9f, -130).Floating(), Pic("🦆", -250, -60, 190), Pic("🫧", 240, 60, 220).Moves(300, 420, .3f, 2))).Bare(),
        View(Place.Bathroom, Mood.Night, 1.3f, Pic(Toilet, 60, -160, 560), Friend("🐈", 195, Pose.Cheer, .7f, 85).Floating().Feels(Feeling.Surprised), Pic("🧻", -290, -320, 210).Turns(-400, .2f, 1.4f).Moves(-420, -330, .2f, 1.4f)).Bare(),
    ]);

    // First before the tree, then in it: what is outside looks in.
    public Node V4()
    {
        // The trunk stands at x = 420, and the round window and the door are set to the same x, so
        // all of them move together or not at all. The bark strokes end at 460, which is -500 + 4
        // × 240, while the trunk goes up to 600; the bushes at 470 cover that bare end. What the
        // caller gives comes last and so stands in front of the tree.
        static Node Outside(params IEnumerable<IPiece?> with) => View(Place.Park, 1.2f, 0, 60,
        [
            Cut("M -330 -700 Q -290 200 -430 600 H 430 Q 290 200 330 -700 Z", 30, "#C9966A", "#9A6844").At(420, 0),
            AsOne(new[] { -250f, -110, 100, 240 }.Select((x, i) => Stroke("M 0 -500 q 26 120 0 240 t 0 240 t 0 240 t 0 240", 14 + i % 2 * 8, i % 2 == 0 ? "#7A4F3260" : "#E6BC9060").At(420 + x, 0))),
            Near("bush", 170, 470, 800),
            Near("bush", 700, 470, 800),
            .. with,
        ]);
        // Bark all round, a leaf for a rug, a matchbox for a table.
        static Node AtHome(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom,
        [
            Box(0, 120, 1980, 900, 0, "#C9915C", "#A8713F"),
            AsOne(SideBySide(12, 170).Select((x, i) => Stroke("M 0 -700 q 34 150 0 300 t 0 300 t 0 300 t 0 300", 13 + i % 3 * 8, i % 2 == 0 ? "#8F5F3550" : "#E2AE7860").At(x, i * 61 % 170))),
            Plank(0, -440, 1980, 270, "#A9744D"),
            Cut("M -620 0 Q 0 -210 620 0 Q 0 210 -620 0 Z", 20, "#8FD66E", "#57A94A").At(60, -415), Stroke("M -600 0 H 640", 12, "#C9F0A8").At(60, -415),
            Plank(690, 225, 400, 30), Pic("🌰", 590, 300, 150), Pic("🍄", 760, 310, 180),
            Pic("matchbox", 800, -290, 300),
            .. with,
        ]).Bare(Furnishing.All | Furnishing.Window);
        // The mask's radius of 260 is half of the group's 520, which makes the opening a full
        // circle, and the oval of 570 behind it shows as a frame 25 wide. Change the three numbers
        // together. Whoever is behind the window is placed from the window's middle, so x = 0
        // there means 420 on the stage.
        static Node RoundWindow(params IEnumerable<IPiece?> behind) => AsOne(
            Oval(420, 60, 570, 570, "#FFF6DF", "#E3C08E"),
            Group("window", 420, 60, 520, 520, [new Mask { Radius = 260 }, new Shape { Color = "#FFE3A0", Radius = 260, Touchable = false }, .. behind]));
        // For a mouse who stands on the ground, outside or on her own floor. Where she sits on the
        // nose, the cup or the sock, Friend is called directly with a higher foot.
        static Node Mouse(float x, Pose pose, float size) => Friend("mouse", x, pose, size, -430);

        // The first picture has no speaker and no words. Its nose has the same place and size as
        // the one in the last picture, where it serves as the second sofa, so keep those numbers
        // alike. The speakers take turns, panda first; the line that starts with <by=mouse> keeps
        // Panda's turn in that order but holds the mouse's words.
        return TalkInPictures(
            AtHome(
                Pic("panda's nose", -300, -150, 900),
                Friend("mouse", -300, Pose.Sleep, .95f, 30),
                Pic("💤", 60, 330, 190)),
            ("panda", "Mouse, where do you live?", Outside(
                Near("door", 420, -330, 300),
                Friend("panda", -430, Pose.Ask, 1.4f, -450),
                Mouse(130, Pose.Stand, .75f))),
            ("mouse", "Up here! I have a flat in this tree.", Outside(
                RoundWindow(Friend("mouse", 0, Pose.Wave, 1.15f, -360).Feels(Feeling.Happy)),
                Friend("panda", -430, Pose.PointUp, 1.2f, -450).Feels(Feeling.Surprised))),
            ("panda", "Is there a bath in your flat?", AtHome(
                Pic("panda's eye", -380, 90, 800).Floating(),
                Mouse(480, Pose.Stand, 1.3f).Feels(Feeling.Surprised))),
            ("mouse", "Of course! It's a cup.", AtHome(
                Friend("mouse", 30, Pose.Cheer, 1.2f, -200),
                Pic("cup of foam", 60, -200, 660),
                Pic("rubber-duck", -560, -280, 280))),
            ("panda", "And is there a sofa?", Outside(
                RoundWindow(Friend("mouse", 0, Pose.Hold, 1.15f, -360, "red sock")),
                Friend("panda", -160, Pose.Climb, 1.1f, -420).FacingRight())),
            ("mouse", "It's a red sock. Come in!", AtHome(
                Pic("red sock", 60, -180, 800).Turned(90),
                Friend("mouse", 0, Pose.SitOnTheGround, 1.05f, -50).Feels(Feeling.Happy).Bobs(0, 24, .2f, .3f).Bobs(0, 24, .9f, .3f))),
            ("panda", "<by=mouse>Oops! Only your nose fits.", AtHome(
                Box(-560, -60, 700, 900, 340, "#8FD0F5", "#BDE8C0").Edged(30, "#8F5A36"),
                Pic("panda's nose", -430, -150, 800).Moves(-330, -150, .2f, .4f).Trembles(.8f),
                Mouse(540, Pose.Laugh, 1.3f))),
            ("mouse", "Wonderful! Now there are two sofas in my flat.", AtHome(
                Pic("panda's nose", -300, -150, 900),
                Friend("mouse", -300, Pose.Sit, .95f, -20, "☕").Feels(Feeling.Happy),
                Pic("red sock", 560, -250, 560).Turned(90))));
    }

    // The light has gone out in two of his rooms, and two eyes shine. Pip runs to whatever the torch finds.
    public Node V5()
    {
        // Things are so wide in their own measure.
        const float wide = 308;
        // Each half is 956 wide and is set at -480 or 480, which leaves a gap of 4 in the middle.
        // The upright plank of 34 added at the end covers it as a wall. The mask keeps each room
        // from running over into the other one.
        static Node Half(Place place, float x) => Group("room", x, 0, 956, World.Height, new Mask(), Landscape(new(place, Mood.Night) { Without = Furnishing.All }, 1.15f, x / 3, 60));
        // Made once and shared: it is added to the scene further down, and each Pip below refers
        // to this same object. A second copy would stay on stage beside the Pip who has run to a
        // thing.
        var waiting = AsOne(Oval(-170, -430, 460, 90, "#FFF1A870"), Friend("pip", 60, Pose.Hold, .85f, -450, "🔦"));
        // The Instead takes the waiting Pip's place while this one is there, so that there is one
        // Pip to be seen. The function can't be static, because it uses the waiting node from
        // outside.
        Node Pip(Pose does, float foot, float size) => AsOne(new Instead { of = waiting }, Friend("pip", 0, does, size, foot));
        // A see-through sheet over the whole stage. It needs a variable of its own because the
        // lamp's answer names it in an Instead: when the lamp is found, the dark goes.
        var night = Flat("night", 0, 0, 1920, 1080, "#14184C90", 0);
        // The names tie three lists together: all seven things have a place in Placed, and the
        // five that are asked for also have something in InTheLight that happens when they are
        // found. A new thing needs its place, and a new question its answer as well. The answers
        // are drawn in the thing's own measure and then made smaller by 5 / 7f; the f is needed,
        // since 5 / 7 in whole numbers is 0.
        var scene = SearchWithTorch(
        [
            Taught("toilet", "Thank you! I must be quick!", "Too much juice! Quick, where is the toilet?"),
            new("kitten", "two eyes", "Here you are, little kitten!", "Meow! Where is the kitten?"),
            new("lamp", "lamp", "Now we have light! Thank you.", "We need light. Where is the lamp?"),
            Taught("sofa", "Here is the sofa. Now I can sit down!", "It's so dark! I want to sit down. Where is the sofa?") with { Picture = "scenery/sofa" },
            Taught("bath", "Here is the bath. Splash!", "I can hear the ducks. Where is the bath?") with { Picture = "scenery/long bath" },
            // Nobody looks for these, so the lamp isn't the last thing in the dark.
            new("clock", "🕰️"),
            new("teddy", "🧸"),
        ], Place.LivingRoom)
            .Placed(("sofa", -560, -170, 720), ("kitten", -250, 250, 360), ("toilet", 790, -150, 420), ("lamp", -760, 240, 340), ("bath", 330, -210, 620), ("clock", 230, 240, 220), ("teddy", 650, 240, 220))
            .InTheLight([.. new (string Who, Node Does)[]
            {
                ("kitten", Friend("🐈", 8, Pose.Sit, 1.08f, -200)),
                ("sofa", Pip(Pose.Sit, -60, .46f).Leaves(2.6f)),
                ("bath", AsOne(Pip(Pose.Cheer, -36, .48f).Leaves(2.6f), Pic("rubber-duck", -80, 60, 90), Pic("rubber-duck", 90, 60, 90), Pic("scenery/long bath front", 0, 0, wide), Pic("💦", -150, 20, 90).Comes(.1f).Leaves(2.6f))),
                ("toilet", AsOne(Pip(Pose.Sit, -100, .6f).Leaves(2.6f), Pic("🧻", -150, 160, 120).Bobs(0, 60, .3f))),
                ("lamp", AsOne(new Instead { of = night }, Pic("soft light", 0, 0, 1500))),
            }.Select(d => (d.Who, AsOne(d.Does).Sized(5 / 7f)))]);
        // Once the kitten has been found, no eyes shine there any more.
        var asked = scene.Get<ScratchPart>()!.problems;
        // The shining eyes are found through their InTheDark part, whose node hangs below the
        // thing named after its word. First throws if there is no such thing, so the word "kitten"
        // must stay in the list above, spelled the same way.
        var eyes = scene.AllBelow<InTheDark>().Select(dark => dark.Node.Parent!).First(thing => thing.Name == "kitten");
        // Looked up rather than written as a number, so that it holds for whatever order the
        // questions have. Without a question about the kitten it would be -1, and the eyes would
        // have no place from the start.
        var found = Array.FindIndex(asked, question => question._answer == "kitten");
        // One entry for each question: up to and including the kitten's own, the eyes keep their
        // place, and after it they get null. If she were question 1, entries 0 and 1 would hold
        // the position and those from 2 on would be null. Position and scale are read here, so
        // this must come after Placed. The cast gives the conditional a type that can be null.
        eyes.Add(new MovesWithQuestions { At = [.. asked.Select((_, i) => i > found ? (Vector2?)null : eyes.Position)], Sizes = [.. asked.Select(_ => eyes.Scale.X)] });
        scene.Add(waiting);
        // All of these go below the things already in the scene, and night comes last so that it
        // darkens the rooms and shelves but not what lies above. The planks are matched by hand to
        // the numbers in Placed: the one at -760 carries the lamp, the one at -250 is for the
        // kitten, and the one at 445 reaches from 105 to 785, under both clock and teddy. Move a
        // thing and its shelf together.
        foreach (var piece in new[] { Half(Place.LivingRoom, -480), Half(Place.Bathroom, 480), Plank(0, 0, 34, 1100), Plank(-760, 68, 330, 34), Plank(-250, 0, 400, 34), Plank(445, 120, 680, 34), night })
            scene.Add(piece).Lowered = true;
        return scene;
    }

    // Wherever somebody needs something, the kitten is there first.
    // What is asked for comes with its word.
    public Node V6()
    {
        // For those who stand on the ground. Anyone who sits, floats or looks out of a window gets
        // a foot of their own through Friend.
        static Node Who(string who, float x, Pose pose, float size) => Friend(who, x, pose, size, Feet);
        // Each question has its sentence, the right word, two wrong ones in one string with a
        // comma between them, the line for the answer, the place and a function that draws the
        // picture. The function gets false while the word is missing and true once it is found,
        // and builds new nodes on each call, so the two pictures share none. A null in its list
        // stands for a piece that is left out.
        return MissingWords.Ask(new NamedHere(), Place.LivingRoom,
            new("Pip wants to visit Panda. Where does he live?", "flat", "balcony, sofa", "<by=panda>I live in a flat. Look, up here!", new(Place.Street), found =>
            [
                Front(100, 940, "#F7B98F"),
                AsOne(SideBySide(2, 660).SelectMany(x => new[] { 190, -150 }.Select(y => Near("window", 100 + x, y, 240)))),
                FrontDoor(100, 300),
                found ? Window(100, 120, 1.35f) : Near("window", 100, 120, 330),
                found ? AsOne(Friend("🐈", 290, Pose.Wave, .62f, -60).Floating(), Plank(100, -72, 560, 34)) : null,
                Who("pip", -620, found ? Pose.Cheer : Pose.PointUp, 1.05f).FacingRight(),
            ]),
            new("Panda's flowers need sun and rain. Where are they?", "balcony", "bath, sofa", "They're on the balcony. Drink, little flowers!", new(Place.Hills), found =>
            [
                .. found
                    ? [
                        Stretched("scenery/town", 260, -110, 1500, 300), Near("open door", -740, -60, 860),
                        Box(0, -450, 1960, 260, 0, "#B9C3D6", "#8F9BB3"), Stretched("scenery/town", 200, -390, 1800, 260),
                        Friend("🐈", 100, Pose.Cheer, 1.2f, -350).Floating(), Friend("panda", -380, Pose.Water, 1.15f, -430).FacingRight(), .. Railing(0, -280, 1960),
                    ]
                    : new[] { Friend("panda", -110, Pose.Think, 1.35f, Feet), Pic("watering-can", 330, -240, 330) },
            ]),
            new("Panda wants to watch a film. Where can he sit?", "sofa", "toilet, bath", "One sofa for Panda, and one for the kitten!", new(Place.LivingRoom, Mood.Night) { Without = Furnishing.All }, found => found
                ? [Sofa(-430, -250, 1.45f), Friend("panda", -430, Pose.Sit, .95f, -310, "🍿"), Pic("red sofa", 330, -150, 640), Friend("🐈", 330, Pose.Sleep, 1, -130)]
                : [Friend("panda", -330, Pose.Hold, 1.3f, Feet, "🍿"), Friend("🐈", 230, Pose.Stand, 1.2f, Feet)]),
            new("Pip's feet are black! Where can she wash them?", "bath", "toilet, flat", "In the bath! Oh, the kitten is in it, too!", new(Place.Bathroom) { Without = Furnishing.Bath }, found => found
                ? [Bath(-110, -230, 1250, Friend("pip", -250, Pose.Cheer, 1.1f, -390), Friend("🐈", 200, Pose.Cheer, .95f, -350).Feels(Feeling.Surprised)), Pic("💦", 520, 130, 260).Comes(.3f)]
                : [Who("pip", -110, Pose.Toes, 1.4f).Dressed(shoes: "#3A3430", otherShoe: "#3A3430"), Pic("🐾", 170, -350, 150), Pic("🐾", 360, -330, 130)]),
            new("Too much juice! Where is Mouse running to?", "toilet", "balcony, flat", "To the toilet! Stop, kitten, she needs that paper!", new(Place.Bathroom, Mood.Evening) { Without = Furnishing.All }, found => found
                ? [Pic(Toilet, -200, -130, 620), Friend("mouse", -270, Pose.Sit, .95f, -190).Floating().Feels(Feeling.Surprised), Friend("🐈", 330, Pose.Run, 1, Feet), Pic("🧻", 500, -300, 200).Turns(360, .1f, .9f)]
                : [Pic("🥤", -640, -250, 280), Who("mouse", -110, Pose.Run, 1.7f).FacingRight().Feels(Feeling.Worried)]));
    }

    // Each word has a scene of its own, and the right one sets it going.
    public Node V7()
    {
        // The order of these five questions sets the order of the pages further down: the page
        // with ComesWithAnswer.Of(1, ...) belongs to the flat, the one with 5 to the toilet.
        var scene = ChooseTheWord([.. Words.Asking(
            ("flat", "Ding-dong! Come in, and take off your shoes."),
            ("balcony", "It's outside, but it's still at home."),
            ("sofa", "It's soft, and it eats all my pencils."),
            ("bath", "Don't get in with your socks on!"),
            ("toilet", "Please close the lid! The ducks want to swim in it."))]);
        scene["card"].Hide();
        // The pages bring their own friends, so the hosts who stand directly in the scene have to
        // go. ToArray takes the list first, because Destroy changes the children that the query
        // would still be walking through.
        foreach (var host in scene.Children.Where(piece => piece.Get<Actor>() is not null).ToArray()) host.Destroy();
        // The words lie at the right edge, so nobody stands behind them.
        foreach (var (i, card) in scene.Get<MultiSectionCardQuizPart>()!.cardTransList.Index()) card.Position = new(735, 200 - i * 180);
        // Higher than the usual floor, since Nearer later moves the indoor pages down by 195.
        const float foot = -170;
        // Both are made ahead because each is used twice: as a piece of its page, and as the one
        // whom an Instead replaces when the answer comes. Calling Friend again in the Instead
        // would name somebody who isn't on the page.
        Node searching = Friend("mouse", -560, Pose.Think, 1.4f, foot), bathes = Friend("panda", -560, Pose.Hold, 1.1f, foot, "🧦");
        // One floor of the house is bright.
        Node BelowTheFlat() => Page(Place.Street, Mood.Evening,
            Wall(0, 1100, "#F7B98F"),
            AsOne(SideBySide(2, 858).Select(x => Box(x, 250, 130, 210, 20, "#FFF1A8", "#FFC24F").Edged(14, Color.White))),
            Window(0, 225, 1.35f),
            FrontDoor(0, 330));
        // Six pages for five questions: page 0 is the street before any answer, and page i carries
        // what happens on answer i. Pages 0 to 2 are out of doors and are only moved left by 160,
        // while 3 to 5 are rooms, which are also enlarged and lowered. BelowTheFlat is a function
        // so that pages 0 and 1 each get nodes of their own. Lowered keeps all of it behind the
        // word cards.
        scene.Add(WithEachQuestion([.. new[]
        {
            AsOne(BelowTheFlat()).Fill(),
            AsOne(BelowTheFlat(), ComesWithAnswer.Of(1, Friend("pip", -900, Pose.Run, 1, -400).Wears(Clothes.Barefoot).Moves(-30, -400, .1f, .9f), Pic("👟", 260, -350, 170).Comes(.6f), Pic("👟", 400, -350, 170).Comes(.8f))).Fill(),
            AsOne(Page(Place.Street, Wall(0, 1100, "#F7B98F"), HighUp(0, 130, Friend("panda", 0, Pose.Wave, .8f, 10))), ComesWithAnswer.Of(2, Pic("🐦", -500, 420, 190).Moves(180, 330, .1f, .8f), Pic("💛", 330, 420, 150).Comes(.8f))).Fill(),
            AsOne(Page(Place.LivingRoom, Sofa(170, -60, 2.1f), searching, Pic("✏️", 0, 170, 190), Pic("🖍️", 340, 170, 190)).Bare(),
                ComesWithAnswer.Of(3, new Instead { of = searching }, Friend("mouse", -560, Pose.Laugh, 1.4f, foot), Pic("✏️", -430, 130, 230).Moves(170, 120, .1f, .7f).Leaves(.9f), Pic("💨", 170, 260, 260).Comes(1))).Fill(),
            AsOne(Page(Place.Bathroom, Mood.Evening, Bath(230, -60, 900), bathes).Bare(Furnishing.Bath),
                ComesWithAnswer.Of(4, new Instead { of = bathes }, Pic("🧦", -620, -90, 200), Bath(230, -60, 900, Friend("panda", 230, Pose.Cheer, 1.1f, -190).Floating()), Pic("💦", -260, 200, 260).Comes(.2f))).Fill(),
            AsOne(Page(Place.Bathroom, Pic(Toilet, 100, 30, 520), Oval(165, 150, 52, 250, "#EFE7FB", "#CDBDEB").Turned(-6), Pic("🦆", 20, 115, 190), Pic("🦆", 235, 340, 190)).Bare(),
                ComesWithAnswer.Of(5, Pic("💦", 380, 250, 260).Comes(.1f), Pic("💦", -190, 250, 260).Mirrored().Comes(.3f), Friend("panda", -560, Pose.Shout, 1.1f, foot).Feels(Feeling.Surprised))).Fill(),
        }.Select((page, i) => Nearer(page, i < 3 ? 1 : 1.1f, new(-160, i < 3 ? 0 : -195)))])).Fill().Lowered = true;
        return scene;

        // Changes the page in place and returns it. A piece at (100, 30) with zoom 1.1 and by
        // (-160, -195) goes to (-50, -162). The page's own place is its first child, whose
        // backdrop and stage-wide pieces are left alone; the children after it are the answer
        // groups. Such a group is moved and scaled as a whole, so the targets of Moves inside it
        // keep their plain numbers. ToArray fixes the choice before any piece changes size.
        static Node Nearer(Node page, float zoom, Vector2 by)
        {
            // The place itself stays as wide as the stage.
            foreach (var piece in page[0].Children.Where(piece => piece.Get<Backdrop>() is null && piece.Width < World.Width).Concat(page.Children.Skip(1)).ToArray())
                (piece.Position, piece.Scale) = (piece.Position * zoom + by, piece.Scale * zoom);
            return page;
        }
    }

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are known
    /// when a lesson asks for them. For that it has to stay static, without parameters and without
    /// a result. Don't let it count on what another module initializer has registered.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // One window of a high house is bright.
        Sprite.Paint("flat", 512, canvas =>
        {
            ((Sprite)"🏢").Paint(canvas, new(0, 0, 512, 512));
            // The glow is a wide see-through line, and the light itself a narrower solid one on
            // the same path. Their middle is (205, 130), and the panda's head of 66 is set around
            // that point, so all three have to move together.
            Drawn.Line(canvas, "M 174 130 H 236", "#FFE27A66", 86);
            Drawn.Line(canvas, "M 174 130 H 236", "#FFF1A8", 52);
            ((Sprite)"🐼").Paint(canvas, SKRect.Create(172, 96, 66, 66));
        });
        // Built from nodes, so it is measured from the middle with y going up, while the canvas
        // pictures here count from the top left with y going down. The toilet comes second and
        // overlaps the bath.
        Sprite.Paint("toilet beside the bath", 512, () => Group("", 0, 0, 512, 512, Pic(Bath, -100, -40, 430), Pic(Toilet, 90, 10, 500)));
        // It gets its colour where it stands.
        Sprite.Paint("brick wall", 1024, canvas =>
        {
            // The wall is kept nearly white because Front lights it with the colour of the house;
            // a strong colour here would mix with that one.
            Drawn.Fill(canvas, "M 0 0 H 1024 V 1024 H 0 Z", "#FFFFFF", "#F1E6E0");
            // 16 rows of 64 fill the 1024 exactly. Odd rows are shifted by 66, half of a brick's
            // step, and i starts at -1 so that their left edge isn't bare: that brick runs from
            // -60 to 60. About a quarter of the bricks are left out by the remainder, for a worn
            // look without chance: row 0 lacks bricks 0 and 4, row 1 lacks 1 and 5.
            for (var row = 0; row < 16; row++)
                for (var i = -1; i < 8; i++)
                    if ((row * 5 + i * 3) % 4 != 0)
                        Drawn.Fill(canvas, $"M {i * 132 + row % 2 * 66 + 6} {row * 64 + 6} h 120 v 52 h -120 Z", (row + i) % 3 == 0 ? "#E6D3CB" : "#F3E7E1", "#EADAD2");
        });
        // The three numbers work on red, green and blue: 1.9 lifts the red, and the other two are
        // about halved. V3 and V6 use this sofa by name, and so does the next picture.
        Coats.Dye("red sofa", "🛋️", new(1.9f, .5f, .55f), .1f);
        Sprite.Paint("two sofas", 512, canvas =>
        {
            ((Sprite)"red sofa").Paint(canvas, SKRect.Create(130, -10, 380, 380));
            ((Sprite)TheSofa).Paint(canvas, SKRect.Create(-6, 110, 400, 400));
        });
        // Painted from back to front: the slipper hides the kitten's lower half, and the bath
        // hides the slipper's. SKRect.Create takes a width and a height, but the constructor takes
        // the right and bottom edges, so the bath from 20 to 532 is 512 high and not stretched.
        Sprite.Paint("kitten in the bath", 512, canvas =>
        {
            ((Sprite)"🐱").Paint(canvas, SKRect.Create(146, 20, 190, 190));
            ((Sprite)"slipper").Paint(canvas, SKRect.Create(106, 40, 270, 270));
            ((Sprite)Bath).Paint(canvas, new(0, 20, 512, 532));
        });
        // One of a pair, and what is before whoever sits in it.
        foreach (var (name, top) in new[] { ("bunny slipper", 0), ("bunny slipper's toe", 262) })
            Sprite.Paint(name, 512, canvas =>
            {
                // The clip is given as left, top, right and bottom. The pair is painted 128 to the
                // right, so only its left half falls between 128 and 384, and one slipper stands
                // in the middle. With top 0 the whole slipper is seen, with 262 only its lower
                // part. Both are drawn at the same spot, so Kitten can lay the toe exactly over
                // the slipper with the cat in between.
                canvas.ClipRect(new(128, top, 384, 512));
                ((Sprite)"slippers").Paint(canvas, SKRect.Create(128, 0, 512, 512));
            });
        Sprite.Paint("cat's tail", 512, canvas =>
        {
            Drawn.Line(canvas, "M 250 512 C 250 380 330 330 300 220 C 280 130 180 120 190 60", "#E08A2E", 74);
            // The same path again, 56 wide on 74, which leaves a dark edge of 9 on either side.
            // Change both paths together. The tail starts at the bottom edge, so in V1 it seems to
            // come from behind something.
            Drawn.Line(canvas, "M 250 512 C 250 380 330 330 300 220 C 280 130 180 120 190 60", "#F7A94B", 56);
        });
        Sprite.Paint("two eyes", 512, canvas =>
        {
            // The eyes lie 96 to either side of the middle, 256.
            foreach (var x in new[] { 160, 352 })
            {
                // A line almost without length but 150 wide, so what one sees is its round ends: a
                // dot. The .1 is there because a path with no length at all may not be drawn.
                Drawn.Line(canvas, $"M {x} 256 v .1", "#FFE65C", 150);
                Drawn.Line(canvas, $"M {x} 215 V 297", "#231942", 40);
            }
        });
        Coats.Dye("old sandwich", "🥪", new(.72f, .95f, .5f), 0);
        Coats.Dye("red socks", "🧦", new(1.7f, .3f, .34f), .14f);
        // Cuts one sock out of the dyed pair. On the right the outline slants in from 416 to 317
        // at the bottom, which keeps the other sock out where the two come close. The pair is
        // placed at 51, -32 and 640 large to fit this outline, so the numbers go together.
        Sprite.Paint("red sock", 512, canvas => Drawn.Within(canvas, "M 0 0 H 416 V 352 L 336 390 L 317 512 H 0 Z", () => Drawn.Put(canvas, "red socks", 51, -32, 640)));
        Sprite.Paint("cup of foam", 512, canvas =>
        {
            // The handle comes before the cup, so that the cup covers the places where it joins.
            Drawn.Line(canvas, "M 400 270 Q 490 250 480 330 Q 460 400 380 390", "#4FA3FF", 34);
            Drawn.Fill(canvas, "M 70 190 H 420 Q 424 480 330 490 H 160 Q 66 480 70 190 Z", "#7CC4FF", "#3D8BE0");
            // Five overlapping bubbles hide the cup's upper edge at 190. Each is a circle made of
            // two half arcs, because one arc that ends where it starts draws nothing. The first
            // tuple has the f, which makes the whole array float, and Invariant keeps a decimal
            // comma out of the path.
            foreach (var (x, y, size) in new[] { (100f, 180f, 52f), (170, 166, 60), (250, 172, 64), (330, 166, 58), (396, 182, 48) })
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - size} {y} A {size} {size} 0 0 1 {x + size} {y} A {size} {size} 0 0 1 {x - size} {y} Z"),
                    "#FFFFFF", "#DDF1FF");
        });
        // He looks in, and his eye fills the window.
        Sprite.Paint("panda's eye", 512, canvas =>
        {
            // The clip holds for everything after it, so fur and patch can be drawn too large and
            // still end at the window. The frame is 30 wide around 24 to 488 and 76 to 436; its
            // outer edge at 9 to 503 and 61 to 451 stays just inside the clip.
            canvas.ClipRoundRect(new SKRoundRect(new(6, 56, 506, 456), 40), antialias: true);
            Drawn.Fill(canvas, "M 0 0 H 512 V 512 H 0 Z", "#FFFFFF", "#E4E0F2");
            Drawn.Fill(canvas, "M 96 330 Q 70 150 220 110 Q 380 80 410 230 Q 420 360 300 400 Q 130 440 96 330 Z", "#5A528F", "#37315F");
            Drawn.Fill(canvas, "M 160 256 A 96 96 0 0 1 352 256 A 96 96 0 0 1 160 256 Z", "#FFFFFF", "#EDF2FA");
            // The dark circle has radius 66 around (262, 262), the white one 96 around (256, 256),
            // so it sits a little off the middle and still keeps white all round.
            Drawn.Fill(canvas, "M 196 262 A 66 66 0 0 1 328 262 A 66 66 0 0 1 196 262 Z", "#3A2A20", "#120C08");
            Drawn.Fill(canvas, "M 220 232 A 20 20 0 0 1 260 232 A 20 20 0 0 1 220 232 Z", "#FFFFFF", "#FFFFFF");
            // The window's frame is around it.
            Drawn.Line(canvas, "M 24 76 H 488 V 436 H 24 Z", "#FFFFFF", 30);
        });
        Sprite.Paint("panda's nose", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 10 330 Q 0 140 256 130 Q 512 140 502 330 Q 490 500 256 504 Q 22 500 10 330 Z", "#FFFFFF", "#DAD5EC");
            Drawn.Fill(canvas, "M 150 230 Q 160 168 256 166 Q 352 168 362 230 Q 350 320 256 324 Q 162 320 150 230 Z", "#544D86", "#2B2650");
            // The mouth starts at 324, where the nose ends, goes down to 380 and parts there into
            // two arcs that meet at x = 256. Moving the nose means moving this line.
            Drawn.Line(canvas, "M 256 324 V 380 M 156 380 Q 206 440 256 380 Q 306 440 356 380", "#3A3568", 18);
            Drawn.Line(canvas, "M 206 206 Q 230 190 262 192", "#FFFFFF", 14);
        });
    }
}
