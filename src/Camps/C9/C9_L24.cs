/*
 * Builds one lesson of a picture course: the words to learn, a story, scenes for the words, a card
 * game and a song, each as a tree of nodes. Much of it is data matched by position, so an entry
 * added to one list needs a partner at the same index in the others. Drawings are registered under
 * a name when the module loads, and from then on scenes and cards refer to them by a constant.
 * Small helpers build what several scenes share, such as the dancing snail and the painted cloth.
 * Later pieces lie in front of earlier ones.
 */
namespace Kestova.Camps;

/// <summary>The last show of the camp: everybody does one thing well, and Snail's dance takes until next week.</summary>
public sealed partial class C9_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Slowly, quickly, quietly", "🐌");

    /// <summary>
    /// Nine places, and Hosts has nine names in the same order. V5 and V6 agree with this by
    /// position: the fifth place is the playground, where V5 plays, and the sixth is the party,
    /// where V6 begins. The array is built anew at each read, so a change made to a returned one is
    /// lost.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Circus,
        Place.Beach,
        Place.Sea,
        Place.Playground,
        Place.Party,
        Place.Zoo,
        Place.Theatre,
        Place.Night,
    ];

    /// <summary>
    /// Goes with Places by index: the fifth name is the rabbit, who points in V5, and the sixth is
    /// the mouse, who is handed to Song in V6. Take one out and all the later names move on to the
    /// wrong place.
    /// </summary>
    public override string[] Hosts => ["owl", "zarir", "panda", "jun", "rabbit", "mouse", "mei", "owl", "bear"];

    /// <summary>
    /// V2 needs this order for both of its lists of scenes. The sentence in an entry tells what its
    /// first scene shows, and the question after it is answered by its second scene: "slowly"
    /// stands first, so it gets the tired rabbit beside the dancing snail, and then the sloth. Five
    /// of the pictures are names that Paint registers, and three are poses kept in static fields.
    /// </summary>
    public override Word[] Words =>
    [
        new("slowly", Slowly, "Rabbit has finished. Snail is still dancing slowly.", "Who is eating very slowly?"),
        new("quickly", Quickly, "Eat quickly, or the ice cream will run away!", "Who is doing something quickly?"),
        new("quietly", Quietly, "The baby is asleep, so Dad is walking quietly.", "Who wants us to talk quietly?"),
        new("loudly", Loudly, "Bear is snoring loudly, and the lamp is shaking.", "Who is playing much too loudly?"),
        new("carefully", Carefully, "Grandpa is cutting the rose carefully.", "Who is doing something carefully?"),
        new("happily", Happily, "The dog jumps happily when Jun comes home.", "Who is going home happily?"),
        new("beautifully", Beautifully, "Mei is writing her name beautifully.", "Who is doing something beautifully?"),
        new("badly", Badly, "I cook badly, so I phone the pizza man.", "Who did something badly?"),
    ];

    /// <summary>
    /// Both are spoken in V1, the first by the tired owl and the second by the bird, who answers it
    /// at once. Change the wording there too, or story and phrases no longer agree.
    /// </summary>
    public override Phrase[] Phrases => ["The snail moves slowly.", "Who sings beautifully?"];

    /// <summary>
    /// The second sentence holds only as long as the owl in V1 puts the rest of the dance off until
    /// next week.
    /// </summary>
    public override Phrase[] Tale => ["In the last show everybody does one thing well.", "Snail's dance is so slow that people come back next week to see the end."];

    /// <summary>
    /// Apart from the two animals in front, these are names of drawings. Paint registers a drawing
    /// under its name, and whoever shows it passes the same constant as a Sprite, so two drawings
    /// with one name could not be told apart. Lion and Bird also serve as names of friends on the
    /// stage in V1.
    /// </summary>
    const string Lion = "🦁", Bird = "🐦", Slowly = "snail crawls", Loudly = "lion at the microphone", Carefully = "panda with eggs",
        Beautifully = "bird sings", Badly = "fox and violin", Opens = "rose in the morning",
        Chews = "tortoise with lettuce",
        Stuck = "fox under his umbrella",
        Flies = "owl before the moon",
        Rests = "cat under the moon",
        Calls = "rooster wakes pip",
        Runs = "hare in a hurry",
        Looks = "doctor at bear's ear", ThinGlass = "very thin glass", Pillow = "pink pillow with spots", Nibbled = "lettuce with a bite", Eggs = "basket of eggs";

    // Not as brown as the basket.
    static readonly string Egg = Dyed("🥚", "#FFFBEF");

    /// <summary>
    /// No drawing in Paint is needed for these three, because Doing already gives the picture of a
    /// friend in a pose. The result of a call can't be a constant, so they are static fields, made
    /// once and shared by each new array of Words.
    /// </summary>
    static readonly Sprite Quickly = Doing("rabbit", Pose.Run), Quietly = Doing("mouse", Pose.Mouth), Happily = Doing("pip", Pose.Jump);

    /// <summary>
    /// The runtime calls a module initializer by itself, before other code of the module uses a
    /// static field or a method, so the names are known before a lesson asks for them. For this the
    /// method must stay static, without parameters or result, and must not become private.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The middle of a drawing is 0, 0 and y grows upwards, so the trail at -205 lies under the
        // snail and the clock at 210, 210 hangs at the upper right. The trail comes first so that
        // the snail covers it.
        Sprite.Paint(Slowly, () =>
        [
            Pill("trail", 90, -205, 420, 40, "#BFE9F7"),
            Pic("🐌", -20, 0, 480),
            Pic("🕐", 210, 210, 150),
        ]);
        // The microphone follows the lion in the list, so it stands in front of him.
        Sprite.Paint(Loudly, () =>
        [
            Pic(Doing(Lion, Pose.Shout), 60, 0, 580),
            Pic("🎤", -190, -40, 210),
        ]);
        // What the panda carries is a painted drawing too, handed over by its name. Its own
        // registration comes just below.
        Sprite.Paint(Carefully, () =>
        [
            Pic(Doing("panda", Pose.Carry, Eggs), 0, 0, 580),
        ]);
        // The basket comes last and hides the lower parts of the three eggs, so they seem to lie
        // in it. If it came first, the eggs would hang in front.
        Sprite.Paint(Eggs, () => [Pic(Egg, -110, 110, 230), Pic(Egg, 110, 110, 230), Pic(Egg, 0, 130, 250), Pic("🧺", 0, -40, 480)]);
        // Drawn on a canvas instead of being put together from pieces. The bites have an x from
        // 410 to 440 on a canvas of 512, which is near the right edge, so in V5 the bitten side is
        // turned to the tortoise without any mirroring.
        Sprite.Paint(Nibbled, 512, canvas => Drawn.Bitten(canvas, "🥬", (410, 170, 90), (440, 255, 90), (430, 340, 90)));
        // The told scene for the same sentence in V5 puts up the same glass at 1.45 instead of
        // 1.1, so a change to Closer shows on the card and in the scene.
        Sprite.Paint(Looks, () => [Pic("🐻", 60, -80, 560), Closer(-115, 90, 1.1f)]);
        // Inside a path y grows downwards, but pieces are placed with y growing upwards. So the
        // rim at -270 in the path is the top of the glass and the stem ends at 236, near the
        // bottom, while the oval for the foot needs -240 to meet it there. The white stroke is
        // last, as a gleam over the drink.
        Sprite.Paint(ThinGlass, () =>
        [
            Cut("M -78 -270 L 78 -270 Q 74 -40 8 20 L 8 236 L -8 236 L -8 20 Q -74 -40 -78 -270 Z", 6, "#DDF4FF", "#8CC8EA"), Cut("M -72 -210 L 72 -210 Q 62 -50 0 4 Q -62 -50 -72 -210 Z", 4, "#FFB35C", "#F2764E"), Oval(0, -240, 150, 26, "#8CC8EA"),
            Stroke("M -46 -190 Q -44 -100 -22 -40", 12, "#FFFFFFC0"),
        ]);
        // Eight spots in two rows of four: the remainder of i by 4 gives the column, and the whole
        // division gives the row. For i = 5 that is column 1 and row 1, so x = -165 + 110 = -55
        // and y = 55 - 110 = -55. More than eight would start a third row at -165, beyond the
        // pillow's lower edge.
        Sprite.Paint(Pillow, () =>
        [
            Cut("M -240 -160 Q 0 -120 240 -160 Q 284 -176 264 -126 Q 224 0 264 126 Q 284 176 240 160 Q 0 120 -240 160 Q -284 176 -264 126 Q -224 0 -264 -126 Q -284 -176 -240 -160 Z", 18, "#FF8FB8", "#E5528E"),
            .. Enumerable.Range(0, 8).Select(i => Oval(-165 + i % 4 * 110, 55 - i / 4 * 110, 44, 44, "#FFE3EE")),
        ]);
        Sprite.Paint(Beautifully, () =>
        [
            Pic(Bird, -30, -50, 440),
            Pic("🎵", -210, 190, 150),
            Pic("🎶", 180, 200, 170),
        ]);
        // The sun is listed before the rose, which therefore hides a part of it and stays the main
        // thing in the picture.
        Sprite.Paint(Opens, () =>
        [
            Pic("☀️", 160, 170, 280),
            Pic("🌹", -80, -50, 480),
            Pic("✨", -200, 200, 140),
        ]);
        Sprite.Paint(Runs, () => [Pic("💨", 220, -150, 220).Mirrored(), Pic("🐇", -70, 50, 760)]);
        // The tortoise is borrowed from C9_L23, here and again in V5, so renaming or redrawing it
        // there changes this lesson as well.
        Sprite.Paint(Chews, () => [Pic(C9_L23.Tortoise, 90, 40, 480), Pic("🥬", -210, -90, 230)]);
        // The umbrella must follow the fox, or his head would cover it. V5 shows the same umbrella
        // at .88 for its rainy street, so its shape is kept in HalfShut and only place and size
        // differ.
        Sprite.Paint(Stuck, () => [Pic(Doing("fox", Pose.Head), 0, -70, 460), HalfShut(0, 96, .42f)]);
        // The dark square fills the picture first, then comes the moon, then the owl before it.
        // With the owl any earlier, the moon would cover most of her.
        Sprite.Paint(Flies, () =>
        [
            Flat("night", 0, 0, 590, 590, "#26356B", 90),
            Pill("moon", 90, 90, 330, 330, "#FFE9A8"),
            Pic("🦉", -30, -20, 370),
        ]);
        // The same dark square as behind the flying owl, since both cards tell of the night. The
        // moon is less than half as wide, 150 against 330, and stands in the corner to leave room
        // for the cat.
        Sprite.Paint(Rests, () => [Flat("night", 0, 0, 590, 590, "#26356B", 90), Pill("moon", 170, 180, 150, 150, "#FFE9A8"), Pic("cat sleeps", 0, 30, 640)]);
        Sprite.Paint(Calls, () => [Pic("🐓", -130, 30, 580), Pic(Doing("pip", Pose.Ears), 170, -60, 480)]);
        // The monkey with covered ears is what makes the playing bad. Without it the picture shows
        // only somebody with a violin.
        Sprite.Paint(Badly, () =>
        [
            Pic(Doing("fox", Pose.PlayTheViolin), -60, 0, 540),
            Pic("🙉", 215, -170, 190),
        ]);
    }

    /// <summary>An ear under a magnifying glass, and who sleeps in it.</summary>
    static Node Closer(float x, float y, float size) => AsOne(Pic("🔍", -36, -38, 330).Mirrored(), Oval(0, 0, 176, 176, "#E9F8FF", "#C3E8FA"), Oval(0, -12, 144, 144, "#B07A50", "#8A5433"),
        Oval(0, -16, 100, 100, "#F3C6A2", "#DDA077"), Pic("🐝", 0, -14, 84)).Sized(size).At(x, y);

    /// <summary>An umbrella that sits on a head like a hat, one rib bent.</summary>
    static Node HalfShut(float x, float y, float size) => AsOne(
        Stroke("M 150 10 L 290 -70 L 360 40", 12, "#8C93A8"), Stroke("M 214 -10 L 300 210 Q 326 280 270 296 Q 226 300 224 254", 26, "#8A5433"),
        Cut("M -250 30 Q -200 -70 -130 -210 Q -70 -310 0 -320 Q 70 -310 130 -210 Q 200 -70 250 30 Q 196 -16 150 40 Q 96 -4 50 46 Q 0 2 -50 46 Q -96 -4 -150 40 Q -196 -16 -250 30 Z", 14, "#8E5BDB", "#5F37AE"),
        Stroke("M 0 -310 Q -90 -160 -150 30 M 0 -310 Q -36 -140 -50 36 M 0 -310 Q 36 -140 50 36 M 0 -310 Q 90 -160 150 30 M 0 -316 L 0 -352", 9, "#4A2A8C")).Turned(-8).Sized(size).At(x, y);

    // From one side of the forest to the other, for whoever hangs there.
    static Node Bough(float y) => AsOne(Box(0, y, 2000, 56, 26, "#BC8659", "#80543A"), AsOne(SideBySide(4, 520).Select((x, i) => Pic("🌿", x, y + 50, 190).Turned(i * 30 - 40))));

    /// <summary>Each act has a painted cloth of its own, and while Snail dances the year goes by on it.</summary>
    static Node Before(Backdrop painted, params IEnumerable<IPiece?> with) => View(Place.Theatre, 1.3f, 0, 60,
    [
        Group("cloth", 0, 130, 1500, 700, new Mask(), Landscape(painted).Sized(.8f)),
        Scenic.Box(0, 486, 1580, 34, 17, "#D9A56E", "#B07A48"), Scenic.Box(0, -222, 1540, 26, 13, "#D9A56E", "#B07A48"),
        .. with,
    ]);

    // All the slime that she has left so far.
    static Node Trail(float from, float to, float y = Feet) => Pill("trail", (from + to) / 2, y + 12, to - from, 34, "#BFE9F7");

    /// <summary>On her only foot she wears a shoe, and it goes up a little more from page to page.</summary>
    static Node Dancer(float x, float size, float lift, string does = "stands", float y = Feet) => AsOne(
        Oval(.1f * size, 0, .5f * size, 40, "#3A203050", "#3A203020"),
        AsOne(Pic($"snail {does}", .1f * size, .43f * size, size).Floating(), Shoe(.34f * size, .07f * size, size / 1200)).Turned(lift)).Mirrored().At(x, y + 20 + lift);

    /// <summary>
    /// The shoe is drawn around its own middle and only then sized and placed, so the numbers in
    /// the path don't depend on the snail. Dancer passes size / 1200: a snail of 1050 gets a shoe
    /// at .875. The toe points right in the path, but Dancer mirrors snail and shoe together, so on
    /// the stage it points left. The bow is last and lies on top.
    /// </summary>
    static Node Shoe(float x, float y, float size) => AsOne(
        Cut("M -90 -52 Q 20 -60 104 -14 Q 136 20 96 44 L -76 50 Q -112 0 -90 -52 Z", 12, "#FF8CC6", "#E5489A"), Oval(-64, 8, 70, 76, "#B83A7C"), Stroke("M 60 -34 Q 104 -20 112 4", 10, "#FFD0E6"), Pic("🎀", -50, 56, 110)).Sized(size).At(x, y);

    /// <summary>Her foot stays where it is. Only her head goes down.</summary>
    static Node Bows(float x, float size) => Pic("snail sleeps", x, Feet + size * .33f + 120, size).Mirrored();

    // To the left and to the right, where nobody hides the dancer.
    static IEnumerable<Node> Audience(Pose pose) =>
        new[] { ("fox", -800), ("bear", -500), ("rabbit", 500), ("panda", 800) }.Select(a => Friend(a.Item1, a.Item2, pose, .72f, -450));

    /// <summary>
    /// Each entry joins what is said with the page for it. Four things must move on together during
    /// the dance: the clock goes 2:00, 6:00, 10:30, 12:00, the light turns from day to evening and
    /// night, the snail is turned by 0, 0, 22 and 36, and then rain and snow carry the year on. On
    /// the panda's page egg i flies to x = -420 + i * 130, and a fried egg comes at that same x
    /// just when the eggs leave, at 2.95; for i = 2 both use -160.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "Welcome to our last show! Everybody does one thing well.")],
            View(Place.Theatre, 1.3f, 0, 60, Friend("owl", 100, Pose.Bow, 1.5f, Feet), Pic("💐", 620, -270, 300), Friend("snail", -680, size: .9f, y: Feet).FacingRight().Moves(-600, Feet, 0, 6))),
        ([(Lion, "I sing loudly! LA!")],
            Before(new(Place.Mountains), Friend(Lion, -200, Pose.Sing, 1.25f, Feet), Friend("owl", 560, Pose.Ears, 1.15f, Feet).Trembles(.2f), Text("LA!", 170, 250, 330, 400, color: "#E5484D", weight: 800), Pic("🎩", 560, 260, 230).Moves(1300, 500, .6f, .8f))),
        ([("mouse", "And I sing quietly.")],
            Before(new(Place.Hills, Mood.Night), [Friend("mouse", 0, Pose.Sing, 1.8f, Feet), .. Audience(Pose.Listen)])),
        ([("panda worried", "I walk carefully. Please don't clap!")],
            Page(Place.Theatre,
            [
                Friend("panda", -120, Pose.Walk, 1),
                .. Enumerable.Range(0, 5).Select(i => Pic(Egg, -216 + i * 48, 385 - i % 2 * 20, 140).Moves(-420 + i * 130, -320, 2.4f + i * .05f,
                    .5f).Leaves(2.95f)),
                Pic("🧺", -120, 310, 290),
                .. Enumerable.Range(0, 5).Select(i => Pic("🍳", -420 + i * 130, -300, 150).Comes(2.95f)),
                Friend("fox", 560, Pose.Clap, 1.1f),
            ])),
        ([("rabbit", "I dance quickly! That was it.")],
            Before(new(Place.Meadow), Friend("owl", -640, Pose.Hold, 1.15f, Feet, "⏱️"), Pic("💨", -60, -270, 460).Comes(.8f), Friend("rabbit", -300, Pose.Dance, 1.25f, Feet).Moves(430, Feet, .3f, .6f))),
        ([("fox happy", "I play badly. But I play happily!")],
            Before(new(Place.Street, Mood.Evening), Friend("fox", -100, Pose.PlayTheViolin, 1.35f, Feet), Friend("bear", 600, Pose.Ears, 1.2f, Feet), Friend("mouse", -700, Pose.Ears, 1.2f, Feet))),
        ([(Bird, "Who sings beautifully? I do!")],
            Before(new(Place.Forest), [Friend(Bird, 0, Pose.Laugh, 1.5f, Feet), Pic("🎵", -300, 330, 190), Pic("🎶", 300, 350, 210), .. Audience(Pose.Clap)])),
        ([("snail", "Now I'm dancing!")],
            Before(new(Place.Garden), Dancer(-160, 1050, 0, "stands talking"), Clock(2, 0, 640, 330, 250), Friend("owl", 640, Pose.Clap, 1, Feet))),
        ([("owl tired", "The snail moves slowly.")],
            Before(new(Place.Garden), Trail(-720, -400, -350), Dancer(40, 1050, 0, "walks"), Clock(6, 0, 640, 330, 250), Friend("owl", 640, Pose.SitOnTheGround, 1.2f, Feet).Feels(Feeling.Tired))),
        ([("bear tired", "Is she still lifting her foot?")],
            Before(new(Place.Garden, Mood.Evening), Dancer(60, 900, 22), Clock(10, 30, 640, 260, 260), Friend("bear", -640, Pose.SitOnTheGround, 1.2f, -430), Friend("mouse", 660, Pose.Sleep, 1.1f, -430))),
        ([("owl", "It's midnight. The dance goes on next week!")],
            Before(new(Place.Garden, Mood.Night), Dancer(-20, 850, 36, "stands blinking"), Clock(12, 0, 640, 260, 260), Friend("owl", -660, Pose.Mouth, 1.3f, Feet).Feels(Feeling.Tired), Friend("bear", 640, Pose.Sleep, .7f, -430))),
        ([("pip surprised", "Quickly, sit down! She's turning round!")],
            Before(new(Place.Garden, Mood.Rain), Stroke("M -330 0 A 330 80 0 0 1 330 0", 22, "#FFFFFFD0").At(110, -300), Dancer(110, 1000, 0, "laughs"),
                Stroke("M 330 0 A 330 80 0 0 1 -330 0 M -330 0 L -352 54 M -330 0 L -276 18", 22, "#FFFFFFD0").At(110, -300), Friend("pip", -900, Pose.Run, 1.25f, Feet).Walks(-600, .1f), Friend("mei", 720, Pose.SitOnTheGround, 1, -430))),
        ([("snail proud", "Thank you! And now the second part …")],
            Before(new(Place.Garden, Mood.Snow), Pic(Pillow, -470, -330, 330), Friend("mouse", -640, Pose.Sleep, 1.3f, -390), Bows(-40, 820), Friend("fox", 440, Pose.Hold, .95f, -430, Pillow).Feels(Feeling.Tired),
                Friend("panda", 780, Pose.Hold, .95f, -430, "cushion").Feels(Feeling.Tired))));

    /// <summary>
    /// Two lists of eight pages, and both follow the order of Words. The first list acts out the
    /// sentence of a word and the second answers its question, so a second page has to show one
    /// clear answer: for "slowly" the sloth has the nibbled lettuce, while the snail beside it is
    /// asleep and eats nothing. Moving a word means moving a page in each list.
    /// </summary>
    public Node V2() => TellAndAsk(Words,
    [
        View(Place.Theatre, 1, 0, 30, Friend("rabbit", -270, Pose.SitOnTheGround, .9f, Feet).Feels(Feeling.Tired), Dancer(220, 600, 24)),
        View(Place.Beach, 1.5f, 200, Friend("bear", 0, Pose.Eat, .9f, Feet, "🍦").Feels(Feeling.Surprised), Pic("☀️", 330, 90, 270), Oval(-190, -360, 330, 70, Color.White, "#FFE9C9").Comes(.2f), AsOne(SideBySide(3, 80).Select((y, i) => Oval(-176 + i % 2 * 20, y - 200, 30, 46, "#FFF1D6", "#F3D3A0")))),
        Close(Place.Bedroom, Mood.Night, Friend("👶🏻", 220, Pose.SleepInBed, .8f, Feet), Friend("dad", -330, Pose.Hold, .9f, Feet, "👟").Wears(Clothes.Barefoot).FacingRight().Feels(Feeling.Worried).Moves(-210, Feet, .1f, 6)).Bare(),
        Close(Place.Bedroom, Mood.Night, 200, Friend("bear", 90, Pose.SleepInBed, .8f, Feet), Plank(330, -52, 330, 30), Pic("lamp", 330, 80, 260).Wobbles(14, .2f).Wobbles(14, .9f), Friend("mouse", -230, Pose.Ears, .8f, Feet)).Bare(),
        View(Place.Garden, Mood.Evening, 1.6f, Pic("🌹", 330, -90, 620), Pic("✂️", 258, -85, 200).Turned(90), Friend("grandpa", -70, Pose.Point, .9f, Feet).FacingRight()),
        Close(Place.Garden, Mood.Day, -200, Friend("jun", 230, Pose.Cheer, .9f, Feet), Pic("dog jumps", -90, -30, 400).Bobs(0, 60, .3f).Bobs(0, 60, 1.1f)),
        View(Place.Classroom, Mood.Evening, 1.5f, Box(150, 60, 480, 330, 16, "#FFFDF5", "#FFF0D2"), Text("Mei", 190, 150, 70, 400, color: "#E5489A", weight: 800), Stroke("M -150 0 Q -100 -44 -50 0 Q 0 44 50 0 Q 100 -44 150 0", 12, "#8E5BDB").At(150, -50), Pic("🌸", -50, 180, 100), Pic("🌸", 350, 180, 100), Friend("mei", -250, Pose.Hold, .85f, Feet, "🖌️")),
        Close(Place.Kitchen, Mood.Day, 200, Friend("zarir", -100, Pose.Phone, .9f, Feet), Pic("🔥", 240, -120, 360), Pic(Dyed("🍲", "#54403A"), 240, -260, 330), Pic("smoke", 250, 120, 190).Comes(.3f)),
    ],
    [
        // They do it even where they shouldn't.
        View(Place.Jungle, Mood.Day, 1.3f, Bough(215), Pic("🦥", 0, 0, 620).Floating(), Pic(Nibbled, -290, -80, 250).Mirrored(), Friend("snail", 430, size: .9f, y: -400).Feels(Feeling.Asleep)),
        View(Place.Street, Mood.Day, 1.3f, Friend("rabbit", -60, Pose.Run, 1.15f, -400), Pic("🚌", 700, -90, 560).Moves(-560, -90, .1f, 1.6f)),
        View(Place.Library, Mood.Night, 1.3f, Friend("dad", 0, Pose.Hush, 1.05f, -400), Friend("🐘", 700, Pose.Walk, 1, -400).Moves(460, -400, .3f, 1.4f)),
        View(Place.Bedroom, Mood.Night, 1.3f, Friend("bear", 0, Pose.Drum, 1.15f, -400), Friend("mouse", -340, Pose.Ears, 1, -400).Feels(Feeling.Surprised), Pic("🎵", 320, 230, 230).Bobs(0, 80, .3f)).Bare(),
        View(Place.Kitchen, Mood.Day, 1.3f, Pic(ThinGlass, 200, 120, 480), Friend("grandpa", -150, Pose.Point, 1.25f, -400).FacingRight().Feels(Feeling.Worried), Pic("🐈", 800, -280, 270).Moves(430, -280, .3f, .9f)),
        View(Place.Meadow, Mood.Evening, 1.3f, Pic("🏠", 590, -130, 560), AsOne(new[] { ("pip", -700), ("bear", -270), ("jun", 150) }.Select(f => Friend(f.Item1, f.Item2 - 90, Pose.Hold, .95f, -400, "🎈").FacingRight().Feels(Feeling.Laughs).Moves(f.Item2, -400, .1f, 5)))),
        View(Place.Forest, Mood.Evening, 1.3f, Friend("🐦", 0, Pose.Laugh, 1.5f, -400), Pic("🎶", -250, 250, 240), Friend("🐇", -640, Pose.Clap, 1, -400).Moves(-330, -400, .3f, .8f), Pic("🌹", 330, 800, 230).Moves(300, -290, .6f, .6f)),
        View(Place.Kitchen, Mood.Day, 1.3f, Friend("zarir", -190, Pose.Shrug, 1.1f, -400).Feels(Feeling.Shy), Table(240, -430, 420, 190), Pic(Dyed("🎂", "#54403A"), 240, -90, 330), Pic("smoke", 240, 190, 260).Grows(1.5f, .3f, 1.4f)),
    ]);

    /// <summary>
    /// One index ties everything together here: things[i] gives the card, told[i] the scene for its
    /// sentence, and idx the number on the button. Most neighbours are meant to be heard together,
    /// such as "quick" and "quickly", so keep them side by side when the order changes.
    /// </summary>
    public Node V5()
    {
        (string Name, string Line, Sprite Picture)[] things =
        [
            ("quick", "The hare is quick.", Runs),
            ("quickly", "She eats quickly, too.", Doing("🐇", Pose.Eat, "🥕")),
            ("slowly", "The tortoise chews slowly.", Chews),
            ("badly", "This umbrella is badly made.", Stuck),
            ("quiet", "The night is quiet.", Rests),
            ("quietly", "The owl flies quietly.", Flies),
            ("loud", "The tractor is loud.", "🚜"),
            ("loudly", "The cockerel crows loudly.", Calls),
            ("careful", "The doctor is careful.", "👩🏻‍⚕️"),
            ("carefully", "She's looking carefully into Bear's ear.", Looks),
            ("beautiful", "The rose is beautiful.", "🌹"),
            ("beautifully", "It opens beautifully in the morning.", Opens),
        ];
        // The card for "careful" shows this same figure, so the doctor in both hospital scenes is
        // the one on the card. In the scenes below, timing follows place: carrot i stands at -800
        // + i * 150 and leaves at 2.6 - i * .4, so the one nearest the hare, i = 4 at -200, goes
        // first, at 1.0.
        const string doctor = "👩🏻‍⚕️";
        // What is told happens before the cards; they come when all are asked for.
        Node[] told =
        [
            Close(Place.Park, Friend("snail", 600, size: 1.2f, y: Feet), AsOne(SideBySide(2, 240).Select(x => Pic("💨", x + 180, -280, 250).Mirrored())), Pic("rabbit jumps", -200, -20, 900).Floating().Moves(-420, -20, .1f, 2)),
            View(Place.Park, 1.8f, 300, Friend("🐇", 330, Pose.Eat, 2.4f, Feet, "🥕"), AsOne(Enumerable.Range(0, 5).Select(i => Pic("🥕", -800 + i * 150, -270, 230).Leaves(2.6f - i * .4f)))),
            View(Place.Garden, Mood.Evening, 1.7f, -200, Pic(Nibbled, -480, -140, 560), Pic(C9_L23.Tortoise, 240, -110, 700), Pic("🥬", -110, -280, 190).Wobbles(12, .3f, .5f).Wobbles(12, 1.5f, .5f)),
            Close(Place.Street, Mood.Rain, Friend("fox", 0, Pose.Ears, 1.2f, Feet).Feels(Feeling.Worried), HalfShut(0, 222, .88f).Wobbles(6, .2f).Wobbles(6, 1)),
            View(Place.Hills, Mood.Night, 1.3f, -300, Pic("🌕", 520, 340, 280), Pic("cat sleeps", -120, 20, 860)),
            View(Place.Forest, Mood.Night, 1.3f, Friend("mouse", 360, Pose.Sleep, 1.4f, Feet), Friend("owl", -560, Pose.Fly, 1.25f, -200).Moves(-160, -160, .2f, 3.4f)),
            View(Place.Farm, 1.3f, 200, Pic("🚜", 200, -60, 900).Wobbles(3, .2f).Wobbles(3, .8f).Wobbles(3, 1.4f), Friend("rabbit", -620, Pose.Ears, 1.3f, Feet), Text("BRRRM!", 150, 60, 410, 700, color: "#E5484D", weight: 800)),
            View(Place.Farm, Mood.Evening, 1.5f, -200, Friend("🐓", -260, Pose.Laugh, 1.9f, Feet), Friend("pip", 520, Pose.Ears, 1.6f, Feet)),
            View(Place.Hospital, Mood.Day, 1.3f, Friend(doctor, -260, Pose.Hold, 1.35f, Feet, "🐥"), Friend("🐔", 360, Pose.Stand, 1.3f, Feet).Feels(Feeling.Worried)),
            View(Place.Hospital, 1.5f, 200, Friend("bear", 300, Pose.SitOnTheGround, 1.4f, Feet).Feels(Feeling.Surprised), Friend(doctor, -400, Pose.Point, 1.3f, Feet).FacingRight().Looks(8), Closer(185, 325, 1.45f)),
            View(Place.Garden, 1.6f, 200, Pic("🌹", 160, -20, 860), Friend("mei", -480, Pose.Clap, 1.25f, Feet).FacingRight()),
            View(Place.Garden, Mood.Evening, 1.6f, 200, Pic("🌞", -430, 330, 330).Grows(1.15f, .3f), Pic("🌹", 0, -80, 420).Grows(2.1f, 0, .5f), Pic("🐝", 900, 300, 300).Moves(450, 160, .3f, .5f)),
        ];
        // Three rows of four make twelve, as many as things and told have entries. A new sentence
        // needs an entry in both and other numbers here. Text and sound are taken from the same
        // lines in the same order, so a sentence can't get the voice of another.
        var part = new C9_L24_V5
        {
            row = 3,
            column = 4,
            words = [.. things.Select(t => t.Line)],
            sound = Spoken(things.Select(t => t.Line)),
            cursor = Later(Finger()),
        };
        // All cards are built at the same spot, 200, 40, and no place in the grid is given here.
        // The picture isn't touchable, so that a tap on it is left to the button of the whole
        // card.
        part.obj = [.. things.Select((t, i) =>
        {
            // Made before the group because two owners need this very node: the group shows it,
            // and the button component holds it in x_Obj. A second call would give the button a
            // sign that isn't on the card. As the last child it lies over the picture.
            var wrong = WrongSign(120);
            // The last row must not touch the line below.
            return Group(t.Name, 200, 40, 500, 560,
                new Node("card")
                {
                    With =
                    {
                        new Shape { Color = "#DDF1FF", Bottom = "#E4F7D8", Radius = 50, Shadow = 12 },
                        new Node("Image") { With = { new Picture(t.Picture) { Touchable = false } } }.Fill(4),
                    },
                }.Raised(34, 10),
                new Button(),
                new C_Btn_Sel { idx = i, x_Obj = wrong },
                wrong);
        })];
        // Only the first card is there from the start; the others, like the told scenes, are
        // wrapped in Later. The cards and the finger are the same nodes that part holds, so it
        // works on what is on the stage. The told scenes come last and therefore lie over the
        // cards.
        return On(Place.Playground,
            Scene(part, [.. part.obj.Select((thing, i) => i == 0 ? thing : Later(thing)), part.cursor, Friend("rabbit", -845, Pose.Point, .55f),
                new Node("told") { With = { new ShowsTold(), new MixesThem(), told.Select(Later) } }.Fill()]));
    }

    /// <summary>
    /// Each line of the song has its page, and the friends do what the line says. In the last one
    /// the timing hangs together: the drum starts falling at .2 and takes .4, so it lands at .6,
    /// and at .6 the bang appears and Pip hops. Change the fall and the other two must follow.
    /// </summary>
    public Node V6() => Song("mouse",
        ("Slowly, slowly, lift your toe!",
            View(Place.Party, 1.3f, 0, 60, Friend("mouse", -640, Pose.Kick, 1.5f, Feet, "empty hands"), Dancer(-60, 560, 24), Friend("panda", 600, Pose.Kick, 1.1f, Feet, "empty hands"))),
        ("Quickly, quickly, off we go!",
            View(Place.Street, 1.3f, 0, 60, Friend("rabbit", -560, Pose.Run, 1.3f, Feet), Friend("fox", 0, Pose.Run, 1.25f, Feet), Friend("pip", 560, Pose.Run, 1.4f, Feet))),
        ("Quietly, quietly, tap your nose!",
            View(Place.Bedroom, Mood.Night, 1.3f, 0, 60, Friend("mouse", -600, Pose.Nose, 1.7f, Feet), Friend("bear", 60, Pose.Nose, 1.3f, Feet), Friend("owl", 660, Pose.Nose, 1.2f, Feet))),
        ("Loudly, loudly, down it goes!",
            View(Place.Theatre, 1.3f, 0, 60,
                Pic("💥", 0, -60, 1000).Comes(.6f), Pic("🥁", 0, 900, 600).Moves(0, -150, .2f, .4f),
                Friend(Lion, -640, Pose.Ears, 1.3f, Feet), Friend("pip", 650, Pose.Jump, 1.4f, Feet).Feels(Feeling.Surprised).Bobs(0, 120, .6f))));
}

/// <summary>
/// An extension method has to live in a static class that isn't nested, so Raised can't be a member
/// of the lesson that uses it.
/// </summary>
static class Edges
{
    /// <summary>Fills its box but for a margin, and more of it below.</summary>
    public static Node Raised(this Node node, float by, float margin)
    {
        // Fill comes first, because the place and size set after it count from a node stretched
        // over its box and replace what Fill has put there. V5 uses 34 and 10 in a box of 500 by
        // 560: the size becomes 560 - 68 - 20 = 472 high and 480 wide, moved up by 34. That leaves
        // 10 at the top and at the sides, and 78 at the bottom.
        node.Fill(margin);
        (node.Position, node.Size) = (new(0, by), new(-2 * margin, -2 * by - 2 * margin));
        // The same node comes back, not a new one, so the call can stand right inside a list of
        // children.
        return node;
    }
}
