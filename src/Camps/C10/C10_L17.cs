/*
 * Holds the frame of the lesson (cover, places, hosts, words, phrases), paints the pictures it
 * needs and builds the stages V1 to V7. Paint runs when the assembly is loaded and files pictures
 * under names, which Pic and Friend then use in the stages. Each stage method makes its tables,
 * fills a part with questions and cards, and returns the finished tree of nodes. V3 and V4 leave
 * nearly everything to ThreeWords, and V6 lets FourCards lay out its words. Helpers such as
 * Upside, Bridge and Lamp draw what comes up in several scenes.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>On this planet everything is the opposite: ants are lazy, kings are poor, and "Go away!" means hello.</summary>
public sealed partial class C10_L17 : Lesson
{
    /// <summary>
    /// The emoji is the same one that stands for "upside down" among the words.
    /// </summary>
    public override (string Title, string Emoji) Cover => ("The upside-down planet", "🙃");

    /// <summary>
    /// Nine places, as many as there are hosts and stages. Meadow is there twice, so an entry is
    /// told by its position and not by its value.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Street,
        Place.Meadow,
        Place.Garden,
        Place.Kitchen,
        Place.Desert,
        Place.Library,
        Place.Space,
        Place.Snow,
    ];

    /// <summary>
    /// Counts along with Places: a host added or taken out here needs the same there.
    /// </summary>
    public override string[] Hosts => ["pip", "pip", "fox", "pip", "mum", "pip", "owl", "pip", "pip"];

    /// <summary>
    /// The second value names a picture, either an emoji or one that Paint has filed. Of most pairs
    /// just one side is here; rich, polite and rude come with what the stages need. "hard-working"
    /// takes the plain ant and not the painted picture of the same name.
    /// </summary>
    public override Word[] Words =>
    [
        new("upside down", "🙃"),
        new("rich", Rich),
        new("polite", Polite),
        new("rude", Rude),
        new("narrow", Narrow),
        new("shallow", Shallow),
        new("blunt", Blunt),
        new("hard-working", Ant),
    ];

    /// <summary>
    /// A phrase is either a text with its picture or, like the last one, a text alone.
    /// </summary>
    public override Phrase[] Phrases => [("Here the ants are lazy.", "🐜"), ("Is it the same at home?", "🏠"), "No, it's the opposite!"];

    /// <summary>
    /// Two sentences that sum up the story of V1: what the planet is like, and how they get away.
    /// </summary>
    public override Phrase[] Tale => ["On this planet everything is the opposite: knives are blunt, and ants sleep all day.", "The friends must fly home backwards."];

    /// <summary>
    /// Each adjective is three things at once: the word on a card, the answer to a question and the
    /// name of its picture. Changing a value therefore changes all three, and sentences that spell
    /// the word out, as in V9, have to follow. Busy has the value "hard-working". King, Boy and Ant
    /// are emojis that serve as names of friends and speakers.
    /// </summary>
    const string Rich = "rich",
    Poor = "poor",
    Polite = "polite",
    Rude = "rude",
    Narrow = "narrow",
    Wide = "wide",
    Shallow = "shallow",
    Deep = "deep",
    Blunt = "blunt",
    Sharp = "sharp",
        Busy = "hard-working", Lazy = "lazy", King = "🤴🏻", Boy = "🧒🏻", Ant = "🐜";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the pictures are
    /// filed before a stage asks for one. It has to stay static, without parameters and reachable
    /// from the whole assembly, or the attribute doesn't compile.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Painted and not just turned in place, because the word needs a picture it can be shown
        // with by name.
        Picture("upside down", Pic("🏠", 0, 0, 580).Turned(-180));
        Picture(Rich, Pic("👛", 0, -60, 470), Pic("🪙", -130, 200, 170), Pic("🪙", 20, 240, 170), Pic("🪙", 160, 190, 170));
        Picture(Poor, Pic("👛", 0, -90, 430), Pic("🦋", 120, 200, 150), Pill("hole", -20, -150, 90, 70, "#4A2C3A"));
        Picture(Polite, Pic("🚪", 150, 40, 440), Pic(Doing("jun", Pose.Bow), -130, -50, 430));
        Picture(Rude, Pic("🐵", 0, 0, 560), Pill("tongue", 0, -230, 110, 130, "#FF6B81"));
        Picture(Narrow, Bridge(110, Pic("🐈", 0, 20, 260)));
        Picture(Wide, Bridge(520, Pic("🐘", 0, 70, 420)));
        Picture(Shallow, Pic(Doing("mouse", Pose.Cheer), 0, 60, 470), Flat("water", 0, -200, 600, 120, "#57BFF5D0", 40));
        Picture(Deep, Flat("water", 0, -30, 600, 540, "#2F7FD6", 50), Flat("light", 0, 190, 600, 110, "#7CCBFA", 40), Pic("🐋", 0, -90, 400));
        // It bends, and the tomato giggles.
        Picture("bent knife", Stroke("M 0 40 Q 0 -90 -50 -140 T 30 -270", 84, "#B7C4D6"), Stroke("M -12 36 Q -12 -90 -62 -138 T 14 -262", 34, "#E3EAF3"), Cord("#8A5A3C", 84, new(0, -250), new(0, -60)));
        // The smile comes last and lies on the tomato. It is moved down by 40, while the one on
        // the bread goes 50 to the left and 10 up. V3 and the picture for "blunt" use this one by
        // its name.
        Picture("glad tomato", [Pic("🍅", 0, 0, 590), .. Smile(0, -40)]);
        Picture("glad bread", [Pic("🍞", 0, 0, 590), .. Smile(-50, 10)]);
        Picture(Blunt, Pic("glad tomato", -60, -100, 400), Pic("bent knife", 130, 130, 420).Turned(-130));
        Picture(Sharp, Pic("🔪", 60, 90, 480), Pic("🍅", -190, 30, 210), Slice(-170, -190), Slice(70, -210));
        Picture(Busy, Pic("🍃", -50, 125, 230), Pic("🍃", 75, 165, 230), Pic("🍃", 190, 110, 230), Pic(Ant, 0, -90, 470));
        Picture(Lazy, InAHammock(Ant));
        Picture("lazy bee", InAHammock("🐝"));
        Picture("glad paper", [Box(0, 0, 440, 560, 16, "#FFFFFF", "#E3ECF8").Edged(8, "#B9C8DD"), .. Smile(0, 40)]);

        // The legs reach from -300 up to 100, and the top from 85 to 135. They overlap by 15, so
        // no gap shows where they meet.
        Picture("kitchen-table",
            Flat("top", 0, 110, 600, 50, "#D9A06B", 20),
            Flat("leg", -250, -100, 40, 400, "#A9704A", 12),
            Flat("leg", 250, -100, 40, 400, "#A9704A", 12),
            Pic("🍽️", 0, 170, 120));

        // From back to front: hammock, pillow, sleeper, and the snoring above. The sleeper is any
        // friend in the pose Sleep, which is why the ant and the bee can share it.
        static Node[] InAHammock(string who) => [Pic("hammock", 0, -60, 590), Pic("pillow", -140, 40, 190), Pic(Doing(who, Pose.Sleep), 10, 40, 330), Pic("💤", 190, 210, 180)];

        // The inside is 46 smaller than the slice, so a rim of 23 is left all round as the skin.
        // Its parts count from the middle of the slice and move along with x and y.
        static Node Slice(float x, float y) => Pill("slice", x, y, 210, 210, "#E8452F",
            Pill("inside", 0, 0, 164, 164, "#FF8A6B"),
            Pill("seeds", -36, 10, 40, 56, "#FFE3A0"),
            Pill("seeds", 36, 10, 40, 56, "#FFE3A0"));

        // Gives two closed eyes and a mouth around the point x, y. The cords count upwards, but a
        // path counts downwards, so the mouth has y subtracted: with y = -40 its corners are at
        // 90, which is 50 below the eyes. Its upper edge sags by 10 and the lower one by 70, and
        // that opens it. Invariant keeps the decimal point; in a culture with decimal commas the
        // path would otherwise fall apart.
        static Node[] Smile(float x, float y) =>
        [
            Cord("#4A1F1F", 22, new(x - 120, y), new(x - 85, y + 36), new(x - 50, y)), Cord("#4A1F1F", 22, new(x + 50, y), new(x + 85, y + 36), new(x + 120, y)),
            Cut(FormattableString.Invariant($"M {x - 80} {50 - y} Q {x} {70 - y} {x + 80} {50 - y} Q {x} {190 - y} {x - 80} {50 - y} Z"), 8, "#8A1F2E"),
        ];

        // Everything in Paint is drawn in a square of 600 with its middle at 0, 0. The nodes are
        // made at once, but the group around them comes from the function, when the picture is
        // wanted.
        static void Picture(string name, params Node[] with) => Sprite.Paint(name, 512, () => Group("", 0, 0, 600, 600, with));
    }

    /// <summary>Planks that lead from here to the other bank, and somebody on them.</summary>
    static Node[] Bridge(float width, Node on, float river = 600) =>
    [
        // A landscape has a bank of its own.
        river > 600 ? Flat("bank", 0, -42, river, 30, "#6FB552", 0) : Flat("bank", 0, 75, river, 60, "#8BD46A", 20),
        river > 600 ? Flat("river", 0, -175, river, 240, "#57BFF5", 0) : Flat("river", 0, -120, river, 350, "#57BFF5", 20),
        Cut(FormattableString.Invariant($"M {width * -.36f} 0 L {width * .36f} 0 L {width / 2} 360 L {width / -2} 360 Z"), 6, "#C98B57", "#B97B4B").At(0, 70),
        .. Enumerable.Range(1, 6).Select(i => Flat("gap", 0, 70 - i * i * 9.5f, width * (.72f + i * i * .0074f), 7, "#8A5A3C", 0)),
        on,
    ];

    /// <summary>In rooms one walks on the ceiling, lamps grow like flowers, and the furniture hangs from above. Outside the sky is always pink.</summary>
    static Node Upside(Place place, params IEnumerable<IPiece?> with) => !place.IsIndoors ? View(place, Mood.Evening, 1, 0, 0, with) : new Node("page")
    {
        With =
        {
            Group("place", 0, 0, World.Width, World.Height,
            [
                Landscape(new(place), 1, 0, 130).Turned(180),
                Box(0, -390, 1960, 340, 0, "#FFF6E4", "#E2C9A2"),
                .. Enumerable.Range(-7, 15).Select(i => Cord("#D2B68C", 7, new(i * 140, -225), new(i * 235, -545))),
                Box(0, -222, 1960, 34, 0, "#FFFFFF", "#D9C3A0"),
                Lamp(-850), Lamp(850),
            ]),
            with,
        },
    }.Fill().Meant();

    /// <summary>
    /// Stands on what is the ceiling, which lies below here: the foot is at -268, the cord goes up
    /// to 10, and the shade opens upwards. The bulb comes before the shade in the list, so that the
    /// shade covers its lower half and it looks out at the top. Every piece gets x by itself, since
    /// AsOne adds no place of its own.
    /// </summary>
    static Node Lamp(float x) => AsOne(
        Glow(x, 90, 620),
        Oval(x, -268, 120, 34, "#B98A4E", "#8A5A3C"),
        Cord("#8A5A3C", 13, new(x, -268), new(x, 10)),
        Pill("bulb", x, 92, 84, 84, "#FFF7C9"),
        Cut("M -105 -75 L 105 -75 L 44 50 L -44 50 Z", 10, "#FF9D7A", "#E8604F").At(x, 20));

    /// <summary>
    /// The pose WakeUp given half a turn, so that head and hands are below and the feet above. The
    /// foot is set to 230 and not left on the ground for that reason. V2 and the end of V9 use it.
    /// </summary>
    static Node OnHands(string who, float x) => Friend(who, x, Pose.WakeUp, 1, 230).Feels(Feeling.Happy).Turned(-180).Meant();

    /// <summary>
    /// The place and size are those of the upright house; the turn changes neither.
    /// </summary>
    static Node OnItsRoof(float x, float y, float size) => Pic("🏠", x, y, size).Turned(180);

    /// <summary>
    /// Five roots go up from one point at 150, where the turned tree covers their beginning. The
    /// further out a root goes, the thinner and lower it is: the middle one is 34 thick and ends at
    /// 440, the outer ones are 22.6 thick and end at 345. Since the group is scaled as a whole,
    /// size changes roots and tree together.
    /// </summary>
    static Node RootsUp(float x, float y, float size) => Group("roots up", x, y, 0, 0,
    [
        .. new[] { -190, -100, 0, 100, 190 }.Select(root => Cord("#8A5A3C", 34 - Math.Abs(root) * .06f, new(0, 150), new(root * .5f, 280), new(root, 440 - Math.Abs(root) * .5f))),
        Pic("🌳", 0, -100, 640).Turned(-180),
    ]).Sized(size);

    /// <summary>
    /// Twelve pages, each with its lines and then its picture. A line begins with the speaker and,
    /// after a space, a feeling, so King and Boy are put in front of theirs. These three emojis
    /// have no voice of their own, and the calls of Speaks at the end lend them one. On the page
    /// where they fly off, fox and Pip leave at 2.7 and the rocket starts at 2.8; it would go
    /// without them if it were earlier.
    /// </summary>
    public Node V1() => Story(
        ([("pip surprised", "We've landed … upside down!")],
            Page(Place.Meadow, Mood.Evening, OnItsRoof(500, 20, 820), Pic("smoke", 730, -290, 230).Turned(180),
                Pic("🚀", -90, -70, 540).Turned(-135), Friend("pip", -540, Pose.Head, 1.3f), Pic("💥", -90, -330, 240).Leaves(1))),
        ([("fox surprised", "The trees have their roots in the air! Is it the same at home?")],
            View(Place.Hills, Mood.Evening, 1.2f, 0, 40,
                RootsUp(360, 30, 1.08f),
                AsOne(new[] { 190f, 370, 540 }.Select((x, i) => Pic("🍎", x, -130 + i % 2 * 90, 110).Moves(x, 760, .6f + i * .5f, 2.2f))),
                Friend("fox", -480, Pose.PointUp, 1.4f))),
        ([("bear laughs", "No, it's the opposite!")],
            View(Place.Park, 1.4f, -200, 60,
                // Rain falls up, too.
                Pic("🌧️", 480, -120, 620).Turned(180),
                Friend("bear", -220, Pose.Laugh, 1.5f, -400))),
        ([(Ant, "Shh! I must sleep until Friday."), ("pip", "Here the ants are lazy.")],
            View(Place.Forest, Mood.Evening, 1.3f, 100, 60, Pic(Lazy, 200, 10, 900), Friend("pip", -600, Pose.Hush, 1.35f, -400).FacingRight())),
        ([("pip surprised", "And that snail is faster than our rocket!")],
            Page(Place.Farm,
                Pic("🚀", -460, 130, 640).Turned(-45).Moves(-330, 130, .1f, 1.8f),
                Pic("💨", -60, -230, 300),
                Pic("🐌", -900, -130, 560).Moves(430, -130, .1f, 1.2f))),
        ([("bear sad", "This knife is blunt. It can't even cut my cake!")],
            Upside(Place.Kitchen,
                Table(330, Ground, 620, 230),
                Pic("🎂", 330, 70, 400),
                Friend("bear", -260, Pose.Hold, 1.35f, holds: "bent knife").FacingRight().Feels(Feeling.Sad))),
        ([($"{King} shy", "I'm the king, but I'm poor. The mouse over there is rich.")],
            Page(Place.Castle, Mood.Night,
                Friend(King, -440, Pose.Point, 1.15f, wears: "👑"),
                GoldenBath(420, 720))),
        ([($"{Boy} happy", "Go away! I hope you never come back!")],
            Page(Place.Street, OnItsRoof(-150, -50, 520), Friend(Boy, 600, Pose.Bow, 1.3f), Friend("fox", -680, Pose.Stand, 1.25f).Feels(Feeling.Surprised))),
        ([("fox angry", "How rude!"), ("pip happy", "No, Fox. Here that's polite. It means hello!")],
            View(Place.Street, 1.5f, 300, 60, Friend("fox", -640, Pose.Shoulders, 1.35f, -400), Friend("pip", -90, Pose.Wave, 1.35f, -400), Friend(Boy, 640, Pose.Bow, 1.25f, -400))),
        ([("bear worried", "The ice cream is hot, and the soup is frozen. I want to go home!")],
            Upside(Place.Restaurant,
                Friend("bear", -20, Pose.Cry, 1.35f),
                Table(-520, Ground, 440, 170),
                Pic("🍦", -520, -20, 330),
                Pic("smoke", -520, 240, 230),
                Table(500, Ground, 440, 170),
                Pic("soup", 500, -75, 330),
                Pic("🧊", 500, 50, 230))),
        ([("fox happy", "Everything is the opposite here. So let's fly backwards!")],
            Page(Place.Meadow, Mood.Evening,
                RootsUp(690, 40, .95f),
                Pic("🚀", 180, -50, 660).Turned(-135).Moves(1100, 500, 2.8f, 1.8f),
                Friend("fox", -560, Pose.Run, 1.2f).Walks(-260, .3f).Leaves(2.7f),
                Friend("pip", -900, Pose.Run, 1.1f).Walks(-640, .3f).Leaves(2.7f))),
        ([("mum happy", "Hello, my dears!"), ("fox", "Goodbye, Mum! Go away!")],
            Page(Place.Garden,
                Pic("🚪", 760, -40, 660),
                Friend("mum", 470, Pose.Wave, 1.25f),
                Friend("fox", -250, Pose.Bow, 1.2f),
                Friend("pip", -620, Pose.Mouth, 1.2f).Feels(Feeling.Surprised))))
        .Speaks(Ant, with: "mouse").Speaks(King, with: "grandpa").Speaks(Boy, with: "jun");

    /// <summary>A whale that stands in a puddle, because there is no more water.</summary>
    static Node Standing(float x) => AsOne(
        Oval(x, -350, 1100, 150, "#8FD8F7", "#57BFF5"),
        Pic("🐋", x, -70, 640).Turned(-118),
        Pic("💦", x + 260, -250, 200),
        Oval(x, -385, 620, 70, "#57BFF5C0", "#57BFF5"));

    /// <summary>The mouse bathes in gold.</summary>
    static Node GoldenBath(float x, float size) => AsOne(
    [
        .. new[] { -.33f, -.2f, .2f, .33f }.Select(aside => Pic("🪙", x + aside * size, Ground + size * .33f, size * .2f)),
        Pic("🛁", x, Ground + size * .27f, size),
        Friend("mouse", x, Pose.Cheer, size * .0019f, Ground + size * .27f).InAHole(),
    ]);

    /// <summary>Two houses whose roofs touch, with hardly any room between them.</summary>
    static Node NarrowStreet(float size = 1060) => AsOne(new[] { -1, 1 }.Select(side => Pic("🏠", side * size * .445f, Ground + size * .46f, size)));

    /// <summary>
    /// First five sentences about the planet, each with a page, then six about home that are true
    /// or false. After the truth value come two replies, the first for yes and the second for no.
    /// So "Right" opens the first reply when the sentence is true and the second when it is false;
    /// swapping them would praise the wrong answer.
    /// </summary>
    public Node V2()
    {
        // The order counts: clips and pages are matched to these sentences by index. The last one
        // explains the game that follows.
        string[] told =
        [
            "This street is so narrow that we have to walk on one foot.",
            "The sea is shallow. A whale is standing in it.",
            "The teacher says: \"Please shout and run!\"",
            "The bus goes to bed when people want to travel.",
            "Is it the same at home? Tell me yes or no!",
        ];
        // The clips are made from the same array as the texts, so what is heard and what is read
        // can't drift apart.
        var part = new C10_L17_V2 { isTutorial = true, contentList = told, clipList = Spoken(told) };
        // Five pages for five sentences. A sentence added above needs its page here, at the same
        // index.
        Node[] seen =
        [
            Page(Place.Street, NarrowStreet(), Friend("pip", 0, Pose.Run, .85f)),
            Page(Place.Beach, Mood.Evening, Standing(220), Friend("pip", -560, Pose.Head, 1.3f)),
            Upside(Place.Classroom,
                Friend("owl", -480, Pose.Shout, 1.3f),
                Friend("jun", -60, Pose.Run, 1.1f).Walks(130, .5f),
                Friend("mei", 600, Pose.Shout, 1.1f)),
            Page(Place.Street, Mood.Night,
                Pic("🛏️", 160, -170, 760),
                Pic("🚌", 160, 20, 430),
                Pic("💤", 460, 270, 230),
                Friend("grandma", -620, Pose.Shoulders, 1.05f)),
            Page(Place.Street, Friend("pip", -60, Pose.Think, 1.5f), Pic("👍", -560, 60, 330), Pic("👎", 480, 60, 330)),
        ];
        // Just the first page is there from the start, and the others wait under the same parent.
        // In the pictures for the answers, Until takes first what is seen before the answer and
        // then what replaces it. That is why several friends stand there twice, in the same place
        // but in another pose, so that they seem to move and not to jump.
        return YesOrNo(part, Place.Street, [Named("Main",
            new Node { With = { seen.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill())],
            ("At home the ants are lazy.",
                false, "Lazy? They're carrying my whole picnic!", "Right, at home they never sit down.",
                Page(Place.Meadow, Until(Pic(Busy, 0, -20, 820),
                    AsOne(Pic(Busy, 0, -20, 820), Pic(Ant, -760, -170, 500), Pic("🧁", -760, 150, 300), Pic(Ant, -1400, -170, 500), Pic("🍉", -1400, 150, 300)).Moves(760, 0, .1f, 2.5f)))),
            ("A blunt knife cuts very well.",
                false, "<by=bear>My butter is laughing at it.", "Right, it only tickles the bread.",
                Page(Place.Kitchen, Table(330, Ground, 700, 190), Until(
                    AsOne(Friend("bear", -330, Pose.Hold, 1.35f, holds: "bent knife").FacingRight(), Pic("🍞", 330, 60, 520)),
                    Friend("bear", -330, Pose.Hold, 1.35f, holds: "bent knife").FacingRight().Feels(Feeling.Surprised), Pic("glad bread", 330, 60, 520).Wobbles(8, .1f, 1.5f)))),
            ("The sea is deep at home.",
                true, "Right, and whales can swim in it.", "Then where do all the whales live?",
                Page(Place.UnderSea, Until(Pic("🐋", -160, 0, 800),
                    Pic("🐋", -160, 0, 800).Moves(200, 60, .1f, 1.5f), Pic("🐋", -420, -260, 330).Moves(-300, -230, .1f, 1.5f)))),
            ("Polite people say \"please\" at home.",
                true, "Right! And \"thank you\", too.", "Ask Mei. She got all the colours back!",
                Page(Place.Street, Until(
                    AsOne(Friend("mei", -300, Pose.Beg, 1.4f).FacingRight(), Friend("zarir", 380, Pose.Hold, 1.3f, holds: "🌈")),
                    Friend("mei", -300, Pose.Hold, 1.4f, holds: "🌈").Feels(Feeling.Happy), Friend("zarir", 380, Pose.Bow, 1.3f)))),
            ("A narrow bridge is good for an elephant.",
                false, "Splash! Now he's in the river.", "Right, he needs a wide one.",
                Page(Place.Meadow,
                    Until(
                        AsOne(Bridge(150, Friend("🐘", -430, Pose.Stand, 1.2f, -330).FacingRight().Meant().Trembles(), 1960)).At(0, -60),
                        AsOne(Bridge(1000, Friend("🐘", 0, Pose.Cheer, 1.2f, -190).Meant(), 1960)).At(0, -60)))),
            ("When you're upside down, your feet are up.",
                true, "Right, and your hat is on the floor.", "Stand on your head and look!",
                Page(Place.Park, OnHands("fox", 0), Pic("🎩", 330, -310, 190), Then(
                    OnHands("pip", -560).Comes(.1f), OnHands("bear", 660).Comes(.4f)))));
    }

    /// <summary>
    /// Side 1 puts the cards on the right. In each row the first page is the clue, which shows what
    /// is asked without its answer, and the second one is the reward. The last word needs its full
    /// stop, as that is how it is spelt in opposites. The subjects all differ, because each becomes
    /// a card and is found by its name.
    /// </summary>
    public Node V3() => ThreeWords(new C10_L17_V3(), Place.Meadow, 1,
        ("Here they sleep until Friday.", "Ants", "are", "lazy.", Page(Place.Forest, Mood.Evening, Pic(Lazy, 0, -20, 860)),
            View(Place.Forest, Mood.Night, 1.3f, 0, 60, Pic(Lazy, -240, 0, 880), Friend("fox", 540, Pose.SitOnTheGround, 1.35f, -400).Feels(Feeling.Asleep))),
        ("Here they only tickle a tomato.", "Knives", "are", "blunt.", Upside(Place.Kitchen, Tickled(0, 1.3f)),
            Upside(Place.Kitchen, Pic("glad tomato", -470, -80, 560).Wobbles(12, .1f, 2), Friend("bear", 330, Pose.Laugh, 1.32f))),
        ("Here they have a hole in their purse.", "Kings", "are", "poor.", Page(Place.Castle, Friend(King, -260, Pose.Shoulders, 1.15f, wears: "👑"), Pic(Poor, 340, -60, 560)),
            View(Place.Castle, Mood.Evening, 1.4f, 0, 60, Friend(King, -420, Pose.Beg, 1.17f, -400, wears: "👑").FacingRight(), Friend("mouse", 380, Pose.Hold, 1.6f, -400, holds: "🪙"))),
        ("Here they have baths full of gold.", "Mice", "are", "rich.", Page(Place.Castle, Mood.Night, GoldenBath(0, 860)),
            View(Place.Castle, Mood.Night, 1.4f, 0, 60, Friend("mouse", 0, Pose.Juggle, 1.7f, -400, holds: "🪙"), AsOne(SideBySide(6, 300).Where(x => MathF.Abs(x) > 200).Select(x => Pic("🪙", x, -300, 260))))),
        ("Here they win every race.", "Snails", "are", "fast.", Page(Place.Farm, Pic("🏁", -420, 60, 430), Friend("snail", 60, size: 1.7f), Pic("🏆", 530, -190, 300)),
            View(Place.Farm, 1.3f, 0, 60, Pic("💨", 170, -200, 330), Friend("snail", -400, size: 1.9f), Friend("rabbit", 560, Pose.Fall, 1.1f, -400))),
        ("Here a whale can stand in them.", "Seas", "are", "shallow.", Page(Place.Beach, Standing(0)),
            Page(Place.Beach, Mood.Evening, Standing(-300), Friend("mouse", 520, Pose.Cheer, 1.5f))),
        ("Here only one thin cat fits in.", "Streets", "are", "narrow.", Page(Place.Street, NarrowStreet(), Friend("black cat", 0, Pose.Stand, .8f)),
            Page(Place.Street, Mood.Evening, Friend("bear", 0, Pose.Shoulders, .76f).Feels(Feeling.Effort).Meant().Trembles(), NarrowStreet())),
        ("Here they say: \"After you, madam!\"", "Monkeys", "are", "polite.", Page(Place.Jungle, Pic("🚪", 330, -20, 660), Friend("🐵", -220, Pose.Bow, 1.3f)),
            View(Place.Jungle, 1.3f, 0, 60, Friend("🐵", -460, Pose.Bow, 1.35f, -400), Friend("grandma", 360, Pose.Hold, 1.35f, -400, holds: "🍌").Feels(Feeling.Happy))));

    /// <summary>
    /// The same game about home, with the cards on the left. The part can be passed where a
    /// C10_L17_V3 is expected, so it has to stay derived from it. Here the verb is something to
    /// think about: five subjects take "is" and three take "are", while in V3 each takes "are".
    /// "am" lies there as a wrong choice in both.
    /// </summary>
    public Node V4() => ThreeWords(new C10_L17_V4(), Place.Garden, -1,
        ("At home it makes your teeth ache. Brr!", "Ice", "is", "cold.", Page(Place.Snow, Mood.Evening, Friend("rabbit", -200, Pose.Mouth, 1.2f).Feels(Feeling.Worried), Pic("🧊", 400, -110, 480)),
            Page(Place.Snow, Pic("🧊", 100, -110, 480), Friend("🐧", 100, Pose.Cheer, .8f, 110).Meant(), Friend("rabbit", -520, Pose.Shoulders, 1.15f))),
        ("Blow on your spoon first!", "Soup", "is", "hot.", Page(Place.Restaurant, Friend("owl", -200, Pose.Hold, 1.4f, holds: "🥄"), Pic("💨", 170, 60, 330)),
            Page(Place.Kitchen, Pic("soup", 200, -120, 620), Pic("smoke", 200, 260, 330), Friend("owl", -460, Pose.Mouth, 1.2f).Feels(Feeling.Surprised))),
        ("Fox has bitten into one. Look at his face!", "Lemons", "are", "sour.", Page(Place.Garden, Friend("fox", 0, Pose.Mouth, 1.35f).Feels(Feeling.Sour)),
            Page(Place.Kitchen, Friend("fox", -300, Pose.Eat, 1.25f, holds: "🍋").Feels(Feeling.Sour), Pic("🍋", 360, -110, 460))),
        ("Bear loves it because it tastes like summer.", "Honey", "is", "sweet.", Page(Place.Hills, Friend("bear", -160, Pose.Beg, 1.25f).Feels(Feeling.Yummy), Friend("🐝", 480, Pose.Fly, 1.1f, -100)),
            Page(Place.Forest, Friend("bear", -300, Pose.Hold, 1.25f, holds: "🍯").Feels(Feeling.Yummy), Pic("🍯", 360, -90, 500))),
        ("She left yesterday, and she's still in the garden.", "Snail", "is", "slow.", Page(Place.Garden, Mood.Evening, Friend("pip", -480, Pose.Wave, 1.25f), Pic("🧳", 260, -90, 620)),
            Page(Place.Garden, Friend("snail", 0, size: 1.8f), Pic("🧳", 560, -210, 260))),
        ("They carry leaves from morning to night.", "Ants", "are", "hard-working.", Page(Place.Meadow, AsOne(SideBySide(3, 430).Select((x, i) => AsOne(Pic(Ant, x, -190, 360), Pic("🍂", x + 40, 10, 400)).Bobs(0, 30, .1f + i * .2f)))),
            Page(Place.Meadow, Pic(Busy, 260, 0, 760), Friend("fox", -480, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Asleep))),
        ("Be careful! They cut bread and fingers.", "Knives", "are", "sharp.", Page(Place.Kitchen, Box(240, -350, 1000, 180, 20, "#D9A06B", "#B97F4A"), Friend("jun", -560, Pose.Hold, 1.25f, holds: "🩹").Feels(Feeling.Sad), Pic("🍞", 240, -30, 580).Floating()),
            Page(Place.Kitchen, Pic(Sharp, 220, 0, 740), Friend("jun", -500, Pose.Head, 1.2f).Feels(Feeling.Surprised))),
        ("This girl smiles at everybody.", "Mei", "is", "friendly.", Page(Place.Street, Friend("owl", -260, Pose.Wave, 1.3f), Friend("mouse", 330, Pose.Wave, 1.5f)),
            Page(Place.Park, Friend("mei", -300, Pose.Wave, 1.3f).Feels(Feeling.Friendly), Friend("owl", 160, Pose.Wave, 1), Friend("mouse", 560, Pose.Wave, 1.1f))));

    // Back home they go on as on the planet.
    public Node V5() => TalkInPictures(
        Page(Place.Kitchen, Mood.Night, Friend("fox", -360, Pose.Wash, 1.2f).Feels(Feeling.Worried), Friend("pip", 300, Pose.Hold, 1.4f, holds: "towel"), Pic("🫧", 620, 200, 260)),
        ("mum surprised", "Pip, why are you eating under the table?",
            Page(Place.Kitchen, Friend("mum", -560, Pose.Kneel, 1.2f), Friend("pip", 270, Pose.Eat, .95f, holds: "🍝"), Table(270, Ground, 900, 470), Pic("🍽️", 270, 150, 200))),
        ("pip happy", "On that planet, tables are upside down. This is the roof.",
            View(Place.Kitchen, 1.8f, 0, 60, Box(0, 370, 1700, 90, 20, "#D9A06B", "#B97F4A"), Plank(-790, -40, 70, 760), Plank(790, -40, 70, 760),
                Friend("pip", 0, Pose.PointUp, 1.45f, -430), Pic("🪴", -480, -230, 330), Pic("🛋️", 500, -240, 420))),
        ("dad worried", "And why is Fox washing his hands after dinner?",
            Page(Place.Bathroom, Friend("fox", 260, Pose.Wash, 1.25f), Friend("dad", -520, Pose.Head, 1.1f))),
        ("fox proud", "There it's polite to eat with dirty paws.",
            View(Place.Restaurant, 1.5f, 0, 60, Friend("fox", 0, Pose.Eat, 1.35f, -430, holds: "🍰"), Box(0, -400, 2000, 330, 0, "#FFFFFF", "#DFE8F5"),
                Pic("🐾", -560, -250, 260), Pic("🐾", 380, -270, 260), Pic("🐾", 720, -230, 220))),
        ("mum friendly", "And bedtime? Is it the same as at home?",
            Page(Place.Bedroom, Mood.Evening, Friend("mum", -480, Pose.Ask, 1.2f), Friend("pip", 120, Pose.Stand, 1.2f).Wears(Clothes.Pyjamas | Clothes.Slippers), Friend("fox", 560, Pose.Stand, 1.1f).Wears(Clothes.Pyjamas | Clothes.Slippers))),
        ("pip happy", "No, it's the opposite! Children stay up all night!",
            View(Place.Bedroom, Mood.Night, 1.5f, 200, 60, Pic("🛏️", 0, -210, 820), Friend("pip", -170, Pose.Jump, 1.1f, -170).Meant().Wears(Clothes.Pyjamas), Friend("fox", 220, Pose.Jump, .95f, -170).Meant().Wears(Clothes.Pyjamas))),
        ("mum laughs", "There the parents wash up. So here …",
            Page(Place.Kitchen, Mood.Evening, Friend("mum", -560, Pose.Hold, 1.2f, holds: "towel"), Table(60, Ground, 460, 150),
                AsOne(Enumerable.Range(0, 12).Select(i => Pic("plate", 60 + i % 3 * 12, -160 + i * 42, 330).Floating())),
                Friend("fox", 580, Pose.Head, 1.15f).Feels(Feeling.Surprised))));

    /// <summary>
    /// Six right words build a rocket, one piece each, and a seventh question without a word sends
    /// it off. Tables that go with the questions have six or seven entries, depending on whether
    /// they include this last one. Goodbye is the time at which both rocket and fire start, late
    /// enough for the countdown to be spoken.
    /// </summary>
    public Node V6()
    {
        // Pip counts down first.
        const float Goodbye = 8.5f;
        (string Line, string Answer, string Reply)[] asked =
        [
            ("The door is narrow. Bear needs the opposite!", Wide, "In he goes. Pop!"),
            ("This saw is blunt. What must it be?", Sharp, "Zzzt! A round window."),
            ("The water tank is too shallow. What must it be?", Deep, "Now there's tea for everybody."),
            ("Lazy ants can't build. What must they be?", Busy, "Up goes the nose of the rocket."),
            ("The king is poor, and the engine needs gold. What should he be?", Rich, "The mouse has given him some gold."),
            ("One word starts the engine, and it isn't a rude one.", Polite, "Please, rocket, fly!"),
        ];
        // Empty at first; the steps below fill it, and each uses what the one before has put in.
        var part = new C10_L17_V6();
        // Hands over the words, sorted so that they don't give away the order of the questions,
        // and then the questions themselves. The words go without a sprite. It has to come first,
        // because the next lines read part.problems and part.cards.
        part.Knows([.. asked.Select(a => (a.Answer, (Sprite?)null)).OrderBy(a => a.Answer, StringComparer.Ordinal)],
        [
            .. asked.Select(a => (a.Line, a.Answer, a.Reply, "")),
        ]);
        // Added behind the six others and given no answer. It is the question at which the seventh
        // hour of the day, the empty fault and the finished rocket are seen.
        part.problems = [.. part.problems, Ask("Five, four, three, two, one … Hello, planet! I mean: goodbye!")];
        // Made from part.cards, so a card and its node keep the same index.
        part.cardTransList = [.. part.cards.Select(c => WordCard(c._identifier, 460, 150))];
        // One group around the very same nodes. FourCards takes it as its single group and moves
        // the cards in it, four at a time: beside "wide", the last of the six, it counts on from
        // the front and takes deep, hard-working and polite.
        var words = Group("words", 0, 0, 0, 0, part.cardTransList);
        // The water is placed by its middle, so half its height is added to keep the bottom at
        // -105, just above that of the tank at -110. It can then rise without floating: 40 reaches
        // up to -65, and 290 up to 185, under the rim at 230.
        static Node Tank(float water) => AsOne(Box(-220, 60, 300, 340, 30, "#EAF6FFC0", "#CFE6F7C0").Edged(14, "#8FA3BC"), Box(-220, -105 + water / 2, 270, water, 10, "#57BFF5"));
        // What is wrong, until its word is found and somebody can work at the rocket.
        (Node Wrong, Node Right)[] faults =
        [
            (AsOne(Stretched("🚪", -170, 75, 110, 390), Friend("bear", -370, Pose.Head, .8f, -117).Feels(Feeling.Worried)),
                AsOne(Stretched("🚪", -215, 75, 310, 400), Friend("bear", -420, Pose.Run, .6f, -117).FacingRight().Moves(-215, -117, .2f, .8f))),
            (AsOne(Friend("pip", -390, Pose.Shrug, .85f, -117).Feels(Feeling.Sad), Pic("🪚", -190, -20, 260).Turned(20)), AsOne(Friend("pip", -340, Pose.Hold, .95f, -117, holds: "🪚").Trembles(), Pic("✨", -140, 60, 200))),
            (AsOne(Tank(40), Friend("mouse", -460, Pose.Shoulders, .9f, -117).Feels(Feeling.Sad)), AsOne(Tank(290), Friend("mouse", -460, Pose.Drink, .9f, -117))),
            (Pic(Lazy, -310, 70, 430), AsOne(Enumerable.Range(0, 3).Select(i => Friend(Ant, -400 + i * 100, Pose.Stand, .5f, -117).Moves(-390 + i * 130, -117, .1f, 1.5f)))),
            (AsOne(Friend(King, -390, Pose.Shoulders, .68f, -117, wears: "👑"), Pic(Poor, -180, -10, 220)), AsOne(Friend(King, -390, Pose.Cheer, .68f, -117, wears: "👑"), Pic(Rich, -170, -10, 260))),
            (Friend("🐵", -320, Pose.Shout, .9f, -117), Friend("🐵", -320, Pose.Bow, .9f, -117)),
        ];
        // Ties each fault to the word that mends it. Zip goes by index, so faults must stand in
        // the order of the questions. The wrong picture is the same node that is shown with its
        // question further down, and not a copy. This has to be done before the scene is put
        // together, because that collects the Does pictures from the cards.
        foreach (var (fault, question) in faults.Zip(asked)) part.Changes(question.Answer, new() { Waits = fault.Wrong, Does = Later(fault.Right), Stays = false });
        // Seven states, from nothing built to everything; the index is the number of words found
        // so far. Each is a whole rocket and not just its new piece, so one replaces the other.
        part.obj = [.. Enumerable.Range(0, asked.Length + 1).Select(built => built == 0 ? Rocket(0) : Later(Rocket(built)))];
        // The list goes from back to front: the landscape, then the faults, the fire, the rocket,
        // the pictures of the repairs and the words. The fire climbs from -150 to 1012 and the
        // rocket from 98 to 1260. Both go 1162 at the same time and speed, so the fire stays under
        // the rocket; whoever changes one path has to change the other.
        return On(Place.Hills, Scene(part,
        [
            // It takes a whole day and a night.
            WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night, Mood.Evening }.Select(hour => Landscape(new(Place.Hills, hour)))),
            new FourCards { groups = [words], x = WordsAt },
            WithEachQuestion([.. faults.Select(fault => Large(fault.Wrong)), AsOne()]),
            Later("rocket", Large(
                Pic("🔥", 215, -150, 300).Turned(-180).Moves(215, 1012, Goodbye, 1.8f),
                Pic("smoke", -60, -102, 300),
                Pic("smoke", 490, -102, 300))),
            Large(part.obj),
            // So much work!
            Later("table", Pic("✨", 330, 330, 230)),
            Large(part.cardTransList.SelectMany(card => card["right"].All<ComesAlive>()).Select(change => change.Does)),
            words,
        ]));

        // Faults, rocket, fire and repairs are all drawn in one small space and enlarged the same
        // way, so that they fit together. A foot at -117 comes to about -351 on the stage (-117 *
        // 1.42 - 185), and the rocket at 215, 98 to about 140, -46. The cards are left out, as
        // FourCards places them on the stage itself.
        static Node Large(params IEnumerable<Node?> with) => AsOne(with).Sized(1.42f).At(-165, -185);

        // From below it grows into its shadow, and everybody gets a place in it; in the end it leaves.
        static Node Rocket(int built)
        {
            // The width of the picture, its lower edge and the height at which nothing is cut off
            // any more.
            const float size = 560, foot = -205, whole = 400;
            // How high the rocket reaches after each number of words, so one entry more than there
            // are pieces. After the third word it stays at 165, because the tank makes it no
            // taller. The fourth brings the nose and with it the whole height.
            float[] tops = [-105, 30, 165, 165, whole, whole, whole];
            // What each word adds, in the order of the questions: bear in his door, the window,
            // the tank, nothing, the gold, the heart. The empty entry belongs to the ants, who
            // make the rocket taller instead. It has to stay, or gold and heart would come one
            // word too early.
            Node[][] pieces =
            [
                [Box(0, -70, 104, 130, 46, "#FFD97A", "#E9A42C"), Box(0, -70, 84, 110, 38, "#7A4A2C", "#4A2C1C"), Pic("🐻", 0, -76, 92)],
                [Pic("🐥", 0, 105, 74)],
                [Box(104, -20, 44, 150, 22, "#8FD8F7", "#2B7CD6"), Box(104, 58, 26, 16, 6, "#FFD97A", "#E9A42C")],
                [],
                [Pic("🪙", -104, -50, 62), Pic("🪙", -104, 10, 62)],
                [Pic("❤️", 0, 205, 62)],
            ];
            // The dark shape of the whole rocket lies at the back, the built part in full colour
            // over it, and the pieces on top. Take(0) gives none, so at the start there is just
            // the shadow with a strip of 100 at the bottom.
            var rocket = Group("rocket so far", 215, 98, 0, 0,
            [
                Part(whole, "#33406A59"),
                Part(tops[built], Color.White),
                .. pieces.Take(built).SelectMany(piece => piece),
            ]);
            // Only the finished rocket gets a movement; the states before it stay where they are.
            return built == pieces.Length ? rocket.Moves(215, 1260, Goodbye, 1.8f) : rocket;

            // A window from foot to top through which the rocket is seen. The window is placed by
            // its middle, which moves with its height, and the picture is moved back by the same
            // amount to stay at -27. With top = 165 the middle is -20 and the picture sits at -7;
            // with top = 30 they are -87.5 and 60.5. Without this the rocket would slide while it
            // grows.
            static Node Part(float top, Color light) => Group("part", 0, (top + foot) / 2, size, top - foot, new Mask(), Pic("🚀", 0, -27 - (top + foot) / 2, size).Turned(45).Lit(light));
        }
    }

    /// <summary>
    /// Two pictures, and both words have to be typed. The answer names them from left to right with
    /// a comma between, so the left picture must show the first word. Each row has its own pair of
    /// pages; the two bridges are drawn once more for the opening, since a node can't be in two
    /// places.
    /// </summary>
    public Node V7()
    {
        (string Line, string Answer, Node Left, Node Right)[] asked =
        [
            ("The mouse is rich. The king is the opposite!", "rich,poor",
                Page(Place.Castle,
                    GoldenBath(0, 860)),
                Page(Place.Castle, Friend(King, -160, Pose.Shoulders, 1.15f, wears: "👑"), Pic(Poor, 320, -150, 400))),
            ("The elephant's bridge is wide. The cat's bridge is the opposite!", "wide,narrow", Over(520, Pic("🐘", 0, 20, 440)), Over(110, Pic("🐈", 0, -40, 280))),
            ("Here the sea is deep. There it's the opposite!", "deep,shallow",
                Page(Place.UnderSea, Pic("🐋", 0, 0, 860)),
                Page(Place.Beach, Standing(0))),
            ("My tea is hot. My juice is the opposite!", "hot,cold",
                Page(Place.Kitchen, Pic("tea", 0, -80, 820), Pic("smoke", 0, 360, 330)),
                Page(Place.Kitchen, Pic("🧃", -160, -20, 760), Pic("🧊", 330, -230, 330))),
            ("Rabbit is fast. Snail is the opposite!", "fast,slow",
                Page(Place.Park, Friend("rabbit", -90, Pose.Run, 1.3f).FacingRight(), Pic("💨", -420, -160, 300), Pic("🏁", 370, 60, 330)),
                Page(Place.Park, Friend("snail", 0, size: 1.5f))),
        ];
        // Set up step by step, because the lines and the button need its methods.
        var part = new C10_L17_V7();
        // The first question explains the game and has no answer, so there is one question more
        // than there are rows.
        part.problems = [Ask("I've got pictures of opposites. Write both words, please!"), .. asked.Select(a => Ask(a.Line, a.Answer))];
        // One pair of pictures for each question, the opening included, in the same order. Only
        // the first is seen from the start.
        part.obj =
        [
            Both(Over(520, Pic("🐘", 0, 20, 440)), Over(110, Pic("🐈", 0, -40, 280))),
            .. asked.Select(a => Later(Both(a.Left, a.Right))),
        ];
        // The left line is for the first word and the right one for the second, each on the side
        // of its picture. 620 wide at 390, a line begins 80 from the middle, which leaves room for
        // the button. The out value isn't needed, as the field is looked up below.
        part.input_group = [.. new[] { -390f, 390 }.Select(x => TypingLine(out _, x, -335, 620, 14))];
        // Enter does the same in both lines, so it doesn't matter which word is typed last.
        foreach (var line in part.input_group) line.Below<InputField>()!.Submitted.Add(part.OnEnter);
        // The button is 110 wide and reaches 55 to each side, so it stays clear of the lines. The
        // sign for a wrong answer hangs on the button itself and carries TellsALetter along.
        part.submit = RoundButton("send", "check", 0, -335, 110, Color.Green, part.BtnSubmitClicked).With(WrongSign(110).With(new TellsALetter()));
        // Lines and button come after the pictures and so lie on top of them; the frames reach
        // down to -275, and the lines begin below that.
        return On(Place.Library, Scene(part, [.. part.obj, .. part.input_group, part.submit]));

        // Each has half of the stage.
        static Node Both(Node left, Node right) => Group("pictures", 0, 0, 0, 0, Framed(left, -480, 125, 930, 800), Framed(right, 480, 125, 930, 800));
        // A river wider than 600 makes Bridge draw a flat bank and water without round corners, as
        // they have to run on into the landscape. Enlarged by 1.75, the 1200 become 2100, so that
        // the ends of the river aren't seen in the page.
        static Node Over(float width, Node on) => Page(Place.Hills, AsOne(Bridge(width, on, 1200)).Sized(1.75f));
    }
}
