/*
 * Holds what the parts of one lesson share, its words, picture names and drawing helpers, and
 * builds its story, a finding game, a song and a spelling game from them. Paint registers the
 * lesson's own pictures under constant names when the module loads, and the scenes then ask for
 * them by name. Small helpers such as King, AtHome and Noseless put together figures that come
 * back in several scenes, so a change to one shows in all of these. The V methods don't call each
 * other; each returns a finished scene.
 */
using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

/// <summary>Mei and Jun change places for a day: she catches an old boot, and he sews himself to the curtain.</summary>
public sealed partial class C7_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Mei sews, Jun fishes", "🧵");

    /// <summary>
    /// Eight places beside the eight Hosts. The fifth and the eighth are also the ones that V5 and
    /// V8 hand to ThenTap, so change them together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Shop,
        Place.Beach,
        Place.River,
        Place.LivingRoom,
        Place.River,
        Place.Meadow,
        Place.Museum,
    ];

    public override string[] Hosts => ["mei", "grandma", "panda", "fox", "mum", "mei", "owl", "pip"];

    /// <summary>
    /// These names come back as plain strings, in the answers and PictureOf calls of V5 and in the
    /// card names of V8. A word renamed here has to be renamed there, too.
    /// </summary>
    public override Word[] Words =>
    [
        new("needle", Needle),
        new("thread", Thread),
        new("wool", Wool),
        new("fishing rod", Rod),
        new("net", Net),
    ];

    public override Phrase[] Phrases => ["Jun doesn't need a needle.", "What does Mei need?"];

    public override Phrase[] Tale => ["Mei and Jun swap hobbies for a day.", "Mei catches an old boot, and Jun sews his sleeve to the curtain."];

    /// <summary>
    /// Some of these are emoji, others names of pictures. Pinned, Rod, Buttons, Puppet and NewNose
    /// get their pictures in Paint below. Wool can't stand among them, because Dyed has to run
    /// first and a const must be known when compiling.
    /// </summary>
    const string
        Needle = "🪡", Pinned = "needle in its cushion", Thread = "🧵", Rod = "long-rod", Net = "net", Boot = "old-boot", Crab = "🦀",
        Buttons = "two buttons", Puppet = "sock puppet", NewNose = "teddy with a button on his nose";

    // Red, so that nobody takes it for the thread.
    static readonly string Wool = Dyed("🧶", "#F0567F");

    /// <summary>
    /// The runtime calls this by itself, before other code of the module runs, so the names are
    /// registered before a scene can ask for them. For that it has to stay static, without
    /// parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The centres lie about 138 apart and each button is 140 wide, so the two just touch, and
        // the green one lies on top.
        Sprite.Paint(Buttons, 256, () => Group("", 0, 0, 260, 260, Sewn(-50, 50, 140, "#3D9BFF"), Sewn(50, -45, 140, "#57C568")));
        // So that it lies nowhere where somebody sits down.
        Sprite.Paint(Pinned, 512, () => Group("", 0, 0, 500, 500,
        [
            Pic(Needle, 20, 40, 400),
            Oval(-60, -150, 380, 190, "#F2738C", "#C43A5C"),
            .. new[] { -190f, -90, 10, 90 }.Select((x, i) => Oval(x, -110 - i % 2 * 40, 34, 34, i % 2 == 0 ? "#FFD257" : "#7FC79A")),
            Pic("✨", 190, 180, 110),
        ]));
        // The button sits where Noseless has the bare spot: on a bear of 500 that is 60 wide at a
        // height of 90, and the button, 84 wide at 96, covers it. Move one and the other must
        // follow.
        Sprite.Paint(NewNose, 512, () => Group("", 0, 0, 500, 500, Pic("🧸", 0, 0, 500), Sewn(2, 96, 84, "#3D9BFF")));
        // Made of what Mei asks for in V5: a sock, buttons and wool. The wool comes last so that
        // it lies over the top of the sock.
        Sprite.Paint(Puppet, 512, () => Group("", 0, 0, 500, 500,
            Flat("sock", 0, -40, 190, 400, "#FF8FB8", 90),
            Flat("mouth", 0, 20, 120, 44, "#B3405A", 22),
            Sewn(-44, 100, 70, "#3D9BFF"),
            Sewn(44, 100, 70, "#57C568"),
            Pic(Wool, 0, 190, 170)));
        // Drawn straight on the canvas, in a square of 512 where y grows downwards, unlike in the
        // scenes. What comes later lies on top, so the order of the strokes matters.
        Sprite.Paint(Rod, 512, canvas =>
        {
            Drawn.Line(canvas, "M 340 26 Q 440 90 436 250", "#5B6B86", 10);
            Drawn.Line(canvas, "M 436 330 V 372 Q 436 404 410 400 Q 392 396 396 374", "#5B6B86", 13);
            // Ends at 340 26, where the line begins, and covers its start.
            Drawn.Line(canvas, "M 112 416 L 340 26", "#A9704A", 32);
            // The grip has the slope of the rod, 54 across for 92 up against 228 for 390, and
            // hides its lower end at 112 416. If the rod is tilted, the grip must be, too.
            Drawn.Line(canvas, "M 68 490 L 122 398", "#E8B877", 52);
            // Only one unit long but 78 wide, so it comes out as a spot and not as a line. The
            // next one, 40 wide, leaves a dark ring of 19 around itself.
            Drawn.Line(canvas, "M 158 402 h 1", "#3F4A66", 78);
            Drawn.Line(canvas, "M 158 402 h 1", "#C9D3E4", 40);
            // Red and white fill the gap between the end of the line at 250 and the start of the
            // hook at 330, all at x 436.
            Drawn.Line(canvas, "M 436 262 V 284", "#E5484D", 52);
            Drawn.Line(canvas, "M 436 300 V 312", "#FFFFFF", 46);
        });
    }

    /// <summary>
    /// Everything is a share of size, so a button looks the same small or big. At 100 the face is
    /// 74 wide, which leaves a darker rim of 13, and the four holes are 12 wide.
    /// </summary>
    static Node Sewn(float x, float y, float size, Color color) => Pill("button", x, y, size, size, color.Darker(.15f),
    [
        Pill("middle", 0, 0, size * .74f, size * .74f, color),
        .. InRows(4, 2, size * .2f, size * .2f).Select(at => Pill("hole", at.X, at.Y, size * .12f, size * .12f, Color.Ink)),
    ]);

    // It hangs from its rail down to the floor.
    static Node Curtain(float x, float width = 380) => Group("curtain", x, 0, 0, 0,
        [
            .. SideBySide(6, width / 6).Select((at, i) => Box(at, 50, width / 6 + 10, 700, 20, i % 2 == 0 ? "#B3405A" : "#D0526F", i % 2 == 0 ? "#97304A" : "#B9435F")),
            Rail(0, 410, width + 80),
        ]);

    /// <summary>
    /// The group has no size and its middle is at x, y, so the knobs sit at half the width to
    /// either side. A curtain of 380 asks for a rail of 460, with knobs at -230 and 230. V1 also
    /// tilts a rail without a curtain, and the knobs turn with it.
    /// </summary>
    static Node Rail(float x, float y, float width) => Group("rail", x, y, 0, 0,
        Box(0, 0, width, 24, 12, "#D9A05F", "#A9704A"), Oval(-width / 2, 0, 48, 48, "#FFD257", "#D99A2B"), Oval(width / 2, 0, 48, 48, "#FFD257", "#D99A2B"));

    // Sewn to his sweater, it hangs from his shoulders and lies on the floor behind him.
    static Node King(float x, Pose pose, float size = 1, float foot = Ground) => Group("king", x, foot - size * Ground, 0, 0,
        Cut("M -110 0 C -190 80 -230 190 -250 300 Q 200 320 560 300 C 420 250 260 150 110 0 Z", 0, "#D0526F", "#97304A").At(0, -40),
        Stroke("M -130 60 Q -170 170 -170 285 M 150 70 Q 230 200 390 285 M 120 90 Q 170 210 220 290", 12, "#97304A").At(0, -40),
        Stroke("M -240 292 Q 200 322 540 292", 24, "#FFE3EC").At(0, -40),
        Friend("jun", 0, pose, 1.2f, wears: "👑"),
        Cut("M -120 -6 Q 0 60 120 -6 L 138 44 Q 0 120 -138 44 Z", 0, "#D0526F", "#B3405A").At(0, -50),
        Oval(0, -112, 50, 50, "#FFD257", "#D99A2B")).Sized(size);

    // It looks out of its boot.
    static Node AtHome(float x, float y, float size, Pose pose = Pose.Stand) =>
        AsOne(Friend(Crab, x - size * .17f, pose, size / 430, y + size * .16f).Floating(), Pic(Boot, x, y, size));

    // Where the bear's nose was, there is a thread.
    static Node Noseless(float x, float y, float size) => AsOne(Pic("🧸", x, y, size), Oval(x, y + size * .18f, size * .12f, size * .1f, "#F6C391", "#F2AC83"), Stroke("M 0 0 C 30 30 -20 60 20 100", 7, "#6B3F22").At(x, y + size * .21f));

    /// <summary>
    /// Each page pairs the lines spoken with one picture, and the speaker's name may be followed by
    /// a mood, as in "jun bored". The pictures build on each other: the bear is Noseless on the
    /// first page and has its NewNose from the sewing page on, and once the curtain is down Jun
    /// wears the crown, either through King or by himself at the table. The crab speaks under its
    /// emoji, so the Speaks call at the end must name the same constant.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "My bear needs a new button.")],
            View(Place.LivingRoom, Mood.Evening, 1.5f,
                Pic("armchair", -430, -130, 800),
                Friend("mei", -430, Pose.Sit, 1.3f, -330, Needle),
                Noseless(400, -130, 720))),
        ([("jun bored", "Sewing is easy. You just sit there!")],
            View(Place.LivingRoom, Mood.Evening, 1.8f, 500, 60,
                Pic("armchair", -560, -150, 560),
                Friend("mei", -560, Pose.Sit, .9f, -300, Needle).Feels(Feeling.Angry),
                Pic(Rod, 780, 20, 1000),
                Friend("jun", 330, Pose.Explain, 2.1f, -700))),
        ([("mei", "And fishing? You just sit there, too!")],
            View(Place.River, Mood.Evening, 1.4f,
                Pic(Rod, -330, -10, 760).Mirrored(),
                Friend("jun", 170, Pose.SitOnTheGround, 1.7f, -400, wears: "🪺").Feels(Feeling.Asleep),
                Friend("🐦", 700, Pose.Cheer, 1, -380),
                Near("reeds", -870, -250, 620))),
        ([("jun happy", "Let's swap! Just for today.")],
            View(Place.LivingRoom, Mood.Evening, 1.7f, -300, 160,
                Together("mei", Pose.ShakeHands, "jun", 0, 2, -600))),
        ([("mei", "What does Jun need? Here: a needle, some thread and wool.")],
            View(Place.LivingRoom, Mood.Day, 1.3f,
                Pic(Pinned, -620, -150, 520),
                Friend("jun", -60, Pose.SitOnTheGround, 1.5f, -380).Feels(Feeling.Surprised),
                Pic(Thread, 330, -190, 420).Comes(1.2f),
                Pic(Wool, 720, -160, 440).Comes(1.8f))),
        ([("jun", "What does Mei need? A fishing rod and a net.")],
            View(Place.Garden, Mood.Day, 1.3f,
                Pic(Rod, -430, -20, 800),
                Friend("mei", 60, Pose.Shrug, 1.5f, -390).Feels(Feeling.Surprised),
                Pic(Net, 560, -60, 680).Comes(1.4f))),
        ([("mei happy", "One, two, three … it's really easy!"), ("grandpa", "Shh! The fish are reading.")],
            View(Place.River, 1.2f, 0, 180,
                Friend("mei", 60, Pose.Fish, .95f, -20),
                Friend("grandpa", 460, Pose.Hush, .9f, -20),
                Flat("water", 0, -310, 1920, 520, "#3D9BFF"),
                Reader("#FF9A4A", -520, -150, 460), Reader("#FFD24A", 420, -210, 400))),
        ([("mei", "A big one! Help me, Grandpa!")],
            View(Place.River, Mood.Evening, 1.3f, 0, 60,
                Pic("💦", -420, -180, 330),
                Friend("grandpa", 700, Pose.Push, 1.25f, -390).AtIt().Feels(Feeling.Effort),
                Friend("mei", 100, Pose.Fish, 1.4f, -390).AtIt().Feels(Feeling.Effort).Turns(-8, .3f, .3f).Turns(3, .9f, .3f).Turns(-6, 1.5f, .3f))),
        ([("mei surprised", "It's … an old boot.")],
            View(Place.River, Mood.Evening, 1.8f, 300, 120,
                Friend("mei", -460, Pose.Shoulders, 1.9f, -640),
                // It hangs on her line.
                Box(300, 400, 8, 400, 4, "#5B6B86"),
                Pic(Boot, 360, -20, 900))),
        ([("grandpa", "What does Mei need? The other boot!")],
            View(Place.River, Mood.Evening, 1.6f, -300, 120,
                AtHome(-460, -150, 560),
                Friend("grandpa", 330, Pose.Laugh, 1.8f, -600))),
        ([("jun proud", "In and out, in and out. Done!")],
            View(Place.LivingRoom, 1.4f, -300, 60,
                Curtain(640, 520),
                Friend("jun", 210, Pose.Hold, 1.55f, -390, Needle),
                // His sleeve and the curtain are one now.
                AsOne(Enumerable.Range(0, 6).Select(i => Stroke("M -30 -30 L 30 30 M 30 -30 L -30 30", 15, "#2B7FE0").At(400 + i % 2 * 14, -220 + i * 66))),
                Pic(NewNose, -520, -130, 640))),
        ([("jun happy", "Look, Mei!")],
            Page(Place.LivingRoom,
                // Its other end is still on the wall.
                Box(475, 400, 56, 110, 12, "#C98E5C", "#8E5430"), Rail(690, 330, 460).Turned(-16),
                Pic("💥", 860, 210, 220).Comes(.7f),
                King(60, Pose.Run, 1.1f),
                Pic(NewNose, -640, -160, 380))),
        ([("mei", "Why are you wearing the curtain?"), ("jun proud", "I'm a king today.")],
            View(Place.LivingRoom, Mood.Evening, 1.3f,
                Friend("mei", -560, Pose.Point, 1.4f, -390).Feels(Feeling.Surprised),
                King(180, Pose.Stand, 1.15f, -390))),
        ([("jun", "Hey, that's my old boot!"), ("mei", "And somebody lives in it.")],
            View(Place.LivingRoom, Mood.Evening, 1.9f, 500, 200,
                Friend("mei", -640, Pose.Mouth, 1.7f, -640).Feels(Feeling.Surprised),
                Friend("jun", 640, Pose.Point, 1.7f, -640, wears: "👑"),
                TableEdge(-290),
                AtHome(0, -70, 620))),
        ([(Crab, "I live alone. I need a friend.")],
            View(Place.River, Mood.Night, 1.5f, 0, 120,
                Pic("🌕", 430, 300, 300),
                AtHome(0, -130, 660))))
        .Speaks(Crab, with: "mouse");

    /// <summary>
    /// Glasses and book are set off to the left, where the fish has its head, by shares of size. At
    /// 400 the glasses sit 80 to the left and 24 up, the book 168 to the left and 120 down.
    /// Mirroring only the fish would leave them at its tail.
    /// </summary>
    static Node Reader(string color, float x, float y, float size) => AsOne(Pic(Dyed("🐟", color), x, y, size), Pic("👓", x - size * .2f, y + size * .06f, size * .34f), Pic("📖", x - size * .42f, y - size * .3f, size * .5f));

    /// <summary>
    /// Each thing has a reply from both children, because both may be asked for while it is on the
    /// table. The order of the rows counts: the number lists in FewAtOnce below point into it.
    /// </summary>
    public Node V5()
    {
        // What Mei and Jun say to each thing that they don't need now.
        (string Name, Sprite Picture, string Mei, string Jun)[] things =
        [
            ("ball", "⚽", "Not in the living room!", "Fish don't play football."),
            ("net", PictureOf("net"), "It's all holes!", "It's still wet."),
            ("needle", PictureOf("needle"), "Ouch! Not now.", "I don't need a needle. Never again!"),
            ("sock", "🧦", "My socks have no holes today.", "My feet are warm, thanks."),
            ("fishing rod", PictureOf("fishing rod"), "I don't need that. I'm not at the river!", "Fishing is over for today."),
            ("wool", PictureOf("wool"), "It's too thick for my needle.", "Give it to the cat!"),
            ("football boots", "football-boots", "No, thank you, I'm sitting.", "I can't walk into the river in them!"),
            ("scissors", "✂️", "I don't want to cut my puppet!", "Nothing is too long here."),
            ("thread", PictureOf("thread"), "That's too thin for hair.", "That's much too thin."),
            ("bucket", "🪣", "What can I do with a bucket?", "There's a fish in it!"),
            ("buttons", Buttons, "They can't close a hole.", "My shirt is fine, thanks."),
            ("racket", "🏸", "I can't sew with that!", "I can't kick that!"),
            ("helmet", "bike-helmet", "My head is fine, thanks.", "That's for my bike."),
        ];
        // The replies of Mei go into the sally arrays and those of Jun into the dick arrays, row
        // by row. The texts must be set before the clips, which are spoken from them.
        var part = new C7_L19_V5().Opens("They want to do four things at once. Help them to find everything!");
        (part.sallyItemContents, part.dickItemContents) = ([.. things.Select(t => t.Mei)], [.. things.Select(t => t.Jun)]);
        (part.sallyItemClips, part.dickItemClips) = (Spoken(part.sallyItemContents, "mei"), Spoken(part.dickItemContents, "jun"));
        // Five of them lie on the table, and go when somebody has everything.
        Node[] cards = [.. things.Select((thing, i) => Findable(thing.Name, thing.Picture, -290 + i % 5 * 270, -165, 310))];
        // In the order of the four questions handed to ThenTap: two of Mei's, then two of Jun's.
        // The cards must exist by now, since each picture gets them for its ending.
        part.quizItemsList =
        [
            Asks(new(Place.LivingRoom, Mood.Evening), "#F7B2C4", AsOne(Friend("mei", -690, Pose.Shoulders, 1.25f).Feels(Feeling.Sad), Torn(-650, -150)),
                View(Place.LivingRoom, Mood.Evening, 1.5f, 0, 60, Friend("mei", -430, Pose.Cheer, 1.6f, -390), Pic("patch", -400, -130, 150), Pic("🧸", 400, -80, 760), Pic("patch", 400, -130, 240).Comes(.5f))),
            Asks(new(Place.Bedroom, Mood.Night), "#9FB8F2", Friend("mei", -680, Pose.Think, 1.3f),
                View(Place.Theatre, 1.3f, 0, 60, Pic(Puppet, 260, 30, 960).Wobbles(7, .2f).Wobbles(7, 1), Friend("mei", -480, Pose.Clap, 1.5f, -390))),
            Asks(new(Place.Room), "#FFD27F", Friend("jun", -680, Pose.Think, 1.3f),
                View(Place.River, Mood.Evening, 1.4f, 0, 60, Friend("jun", 60, Pose.Fish, 1.5f, -390), Pic("🪣", 620, -130, 520), Pic("🐟", 620, 190, 360).Bobs(0, 50, .2f))),
            Asks(new(Place.Park, Mood.Evening), "#A5D8A8", Friend("jun", -680, Pose.Shoulders, 1.3f),
                View(Place.Park, 1.4f, 0, 60, Friend("jun", 330, Pose.Kick, 1.6f, -390).Dressed(shoes: "#30334F"), Friend("grandpa", -480, Pose.Catch, 1.3f, -390).AtIt().Feels(Feeling.Surprised))),
        ];
        // These four lie on top of each other as well, each as big as the stage.
        foreach (var later in part.quizItemsList.Skip(1)) later.Hide();
        // The number lists add the things that aren't wanted, counted from 0 in things. For the
        // skirt, 5 and 10 are the wool and the buttons; with needle, thread and scissors that
        // makes five. Football needs only two things, so its list has three numbers. A row put in
        // at the top of things would shift them all.
        return LookFirst.ThenTap(part, Place.LivingRoom, [], [FewAtOnce.Of(cards, null, 5, "5,10", "7,8", "6,7", "3,11,12")], cards,
            "mei".Asks("There's a hole in my skirt. I need three things for sewing.", "needle,thread,scissors"),
            "mei".Asks("A puppet! I need its body, its eyes and its long hair.", "sock,buttons,wool"),
            "jun".Asks("The fish are waiting. I need three things for fishing.", "fishing rod,net,bucket"),
            "jun".Asks("Football! Something black for my feet, and something to kick.", "football boots,ball"));

        // The edge of the table is drawn after the child, so that it covers the lower part and the
        // child sits behind it. The ending is held back under the name "done", where V8 with its
        // single answer uses "right".
        Node Asks(Backdrop place, Color cloth, Node now, Node then) => Group("asks", 0, 0, World.Width, World.Height,
            AsOne(View(place, 1.3f, 200, 60), now, TableEdge(-270, cloth)),
            Later("done", AsOne(new GivesWay { answers = cards }, Group("then", 0, 0, World.Width, World.Height, then))));
    }

    // Her trousers show through it.
    static Node Torn(float x, float y)
    {
        // One outline for both cuts, so the pale rim follows every corner of the hole. The lower
        // one is 1.3 times as big: its right tip reaches 78 where the blue one ends at 60.
        const string edge = "M -58 -4 L -34 -24 L -18 -16 L 0 -34 L 16 -20 L 38 -28 L 60 -2 L 38 10 L 42 28 L 14 20 L 0 36 L -14 20 L -40 28 L -36 10 Z";
        return AsOne(Cut(edge, 0, "#FFE3EC").Sized(1.3f), Cut(edge, 0, "#3F6FD8", "#2B4E9E")).At(x, y);
    }

    /// <summary>
    /// The lines rhyme in pairs, thread with Ted, net with wet and boot with fruit, so a new text
    /// has to be changed two lines at a time. Each line has its own picture, which shows what is
    /// being sung.
    /// </summary>
    public Node V6() => Song("jun,mei", "ferry",
        ("What does Mei need? A needle and some thread!",
            View(Place.LivingRoom, Mood.Night, 1.3f, 0, 60,
                Pic(Pinned, -640, -120, 540),
                Friend("jun", -250, Pose.PlayTheGuitar, 1.3f, -390),
                Friend("mei", 290, Pose.Dance, 1.3f, -390),
                Pic(Thread, 720, -140, 480))),
        ("I sew a little button on the nose of Ted.",
            View(Place.LivingRoom, Mood.Night, 1.9f, -400, 120,
                Pic(NewNose, -260, -90, 1250),
                Friend("mei", 560, Pose.Hold, 1.9f, -640, Needle))),
        ("What do I need? A rod and a net!",
            View(Place.River, Mood.Evening, 1.4f,
                Pic(Rod, -620, -20, 780),
                Friend("mei", -270, Pose.Drum, 1.25f, -390),
                Friend("jun", 270, Pose.Dance, 1.25f, -390),
                Pic(Net, 680, -50, 620))),
        ("He fishes every morning, and his socks are wet!",
            View(Place.River, Mood.Rain, 1.3f, 200, 60,
                Friend("jun", 60, Pose.Fish, 1.45f, -390).Wears(Clothes.Barefoot),
                Stroke("M 0 0 Q -220 -50 -480 20", 30, "#A9704A").At(970, 300),
                Pic("🧦", 690, 90, 460).Wobbles(5, .8f),
                Pic("💧", 620, -120, 110).Moves(620, -330, .2f, .8f),
                Pic("💧", 760, -120, 110).Moves(760, -330, .8f, .8f))),
        ("I do not need a needle, and Mei doesn't need a boot,",
            View(Place.LivingRoom, 1.5f, 300, 60,
                Pic(Pinned, -700, -170, 440),
                Friend("jun", -300, Pose.Refuse, 1.4f, -390),
                Friend("mei", 170, Pose.Refuse, 1.4f, -390),
                AtHome(680, -150, 500, Pose.Wave))),
        ("But we both need a sandwich and a little bit of fruit!",
            View(Place.Hills, Mood.Evening, 1.5f,
                Friend("mei", -520, Pose.Eat, 1.6f, -420, "🥪"),
                Pic("🍐", 0, -170, 420),
                Friend("jun", 520, Pose.Eat, 1.6f, -420, "🥪"))));

    /// <summary>
    /// The words, and the three sets of pictures in AndThere, go in the same order. The letters
    /// given beside each word don't occur in it, like a and o for "net"; a new word needs two that
    /// fit this rule. The last picture of each set plays out the hint: fish for "ten", two balls of
    /// wool between a clay w and a clay l, and three clay e's at 130, 330 and 530.
    /// </summary>
    public Node V7() => SpellThem(
        (Taught("net", "Net! Read it backwards, and it's \"ten\".", "It has a long handle, and fish don't like it."), "ao"),
        (Taught("wool", "Wool! Two round balls sit in the middle.", "First a sheep wears it, and then you do."), "ae"),
        (Taught("needle", "Needle! Three little e's are sewn in.", "Ouch! It's sharp at one end."), "at"))
        .AndThere(
            (WithLetters(new(Place.River, Mood.Evening), Friend("grandpa", -600, Pose.PointUp, 1.05f, BehindLetters), Pic(Dyed("🐟", "#FF9A4A"), 600, 60, 330).Trembles()),
                Spelled(0, Pic(Net, 0, 260, 520)),
                // Ten of them.
                View(Place.River, Mood.Evening, 1.3f, Pic(Net, 560, 10, 900).Floating(),
                    AsOne(leaping.Select((at, i) => Pic(Dyed("🐟", i % 2 > 0 ? "#FF9A4A" : "#3D9BFF"), at.X, at.Y, 200).Comes(.1f * i))))),
            (WithLetters(new(Place.Farm, Mood.Snow), Friend("🐑", -560, Pose.Stand, 1.3f, BehindLetters), Friend("jun", 600, Pose.Shoulders, 1.05f, BehindLetters).Feels(Feeling.Scared)),
                Spelled(60, Pic(Wool, 0, 210, 440)),
                View(Place.Farm, Mood.Snow, 1.3f, 0, 60, Clay("w/waves/glad", -640, -330, 640), Pic(Wool, -200, -120, 440), Pic(Wool, 240, -120, 440), Clay("l/waves/glad", 640, -330, 640))),
            (WithLetters(new(Place.LivingRoom, Mood.Night), Friend("jun", -600, Pose.Cry, 1.05f, BehindLetters), Noseless(600, 60, 460)),
                Spelled(30, Pic(Needle, 0, 240, 480)),
                View(Place.LivingRoom, Mood.Night, 1.5f, Pic(NewNose, 330, -40, 900), AsOne(Enumerable.Range(0, 3).Select(i => Clay("e/sits/glad/#3D9BFF", 130 + i * 200, -330, 260))), Friend("mei", -530, Pose.Hold, 1.6f, -420, Needle))));
}
