using System.Runtime.CompilerServices;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Captain Bear digs twenty holes for a treasure. In the end he sits on it, because he is tired, and it's chocolate.</summary>
public sealed partial class C8_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The pirates' treasure", "🏴‍☠️");

    public override Place[] Places =>
    [
        Place.ShipDeck,
        Place.Beach,
        Place.ShipDeck,
        Place.Sea,
        Place.ShipDeck,
        Place.Island,
        Place.Sea,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "zarir", "pip", "pip", "bear", "🦜", "pip", "pip"];

    public override Word[] Words =>
    [
        new("pirate", Pirate),
        new("storm", "⛈️"),
        new("gold", "🪙"),
        new("hook", Hook),
        new("sword", Sword),
        new("sank", Sank),
    ];

    public override Phrase[] Phrases => [("They found an island.", "🏝️"), ("They didn't find the treasure.", "pirate")];

    public override Phrase[] Tale =>
    [
        "The pirates dug all day and found nothing.",
        "They were tired and sat down on an old box.",
        "\"Open it!\" said Zarir, the ship's raccoon.",
    ];

    const string Hat = "pirate hat", Hook = "🪝", Sword = "sword with cake", Sank = "mast in the sea",
        Pirate = "pirate bear", Parrot = "🦜", Chest = "treasure chest", Shut = "shut chest", Map = "old map", Empty = "old map without a cross";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Pirate, () => [Captain(0, Pose.Stand, .8f, -290)]);
        Sprite.Paint(Sword, () => [Pic("wooden-sword", -20, -30, 520), Pic("🍰", 190, 190, 220)]);
        Sprite.Paint(Sank, () =>
        [
            Pic("sailing-ship", 0, 60, 520).Turned(-32),
            Flat("sea", 0, -190, 600, 230, "#3F9FE6", 60),
            Pic("🫧", -190, -30, 150),
        ]);
        foreach (var hasCross in new[] { false, true })
            Sprite.Paint(hasCross ? Map : Empty, () =>
            [
                Group("paper", 0, 0, 560, 460,
                    new Form("M4 6 C40 1 70 9 118 4 C122 30 115 60 119 96 C80 92 40 99 4 95 C8 70 1 40 4 6 Z", "#F6DDA6") { Bottom = "#E5BD78" }),
                Pill("shore", -10, -15, 460, 300, "#FFF3CF"),
                Pill("island", -10, -5, 410, 250, "#8BD46A"),
                .. Enumerable.Range(0, 4).Select(i => Box(-120 + i * 55, -70 + i % 2 * 16, 34, 12, 6, "#A9704A")),
                Pic("🌴", -110, 70, 190),
                Pic("⛰️", 60, 80, 130),
                hasCross ? Text("X", 130, -20, -20, 160, color: Color.Red, weight: 800) : null,
            ]);
        foreach (var isOpen in new[] { false, true })
            Sprite.Paint(isOpen ? Chest : Shut, () =>
            [
                .. isOpen
                    ? (IEnumerable<Node>)[
                        Pill("light", 0, 90, 560, 420, "#FFE58A"),
                        Flat("lid", 0, 190, 520, 130, "#8A5A3C", 60),
                        .. SideBySide(4, 110).Select((x, i) => Pic("🪙", x, 50 + i % 2 * 45, 190)),
                    ]
                    : [Flat("lid", 0, 60, 520, 190, "#A9704A", 80)],
                Flat("box", 0, -130, 520, 270, "#A9704A", 30),
                Flat("band", 0, -20, 520, 34, "#F0B93A", 8),
                Flat("lock", 0, -50, 90, 100, "#F0B93A", 20),
                Pill("hole", 0, -50, 26, 26, "#6B4632"),
            ]);
    }

    static Node Captain(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Friend("bear", x, pose, size, y, holds, Hat);

    static IEnumerable<Node> Holes(int count) => InRows(count, count > 8 ? 10 : 6, 180, 90, 0, -330).SelectMany(at => new[] { Oval(at.X + 70, at.Y + 30, 150, 90, "#F7D58F", "#D9A95A"), Oval(at.X, at.Y, 150, 56, "#8A6330", "#5E421D") });

    public Node V1() => Story(
        ([("bear proud", "I'm Captain Bear, the sweetest pirate on the sea!")],
            Page(Place.ShipDeck, Captain(-60, Pose.UseATelescope, 1.1f), Plank(480, 60, 60, 900), Pic(Hook, 420, 60, 240), Pic("☕", 400, -80, 200))),
        ([("fox", "The treasure is under the X, Captain.")],
            Page(Place.ShipDeck, Friend("fox", -420, Pose.Point, 1.1f), Pic(Map, 160, 40, 620), Captain(720, Pose.Think, .9f))),
        ([("pip", "They found an island.")],
            Page(Place.Sea,
                Oval(480, -190, 1000, 300, "#FFE29A", "#E3AE55"),
                Pic("🌴", 640, 130, 640),
                Pic("sailing-ship", -1300, 60, 700).Moves(-360, 20, .1f, 1.2f),
                Flat("wave", 0, -460, 2400, 480, "#4FA9EA", 0))),
        ([("fox surprised", "Hey! The X has wings!")],
            Page(Place.Island,
                Pic(Empty, 60, -60, 680),
                Pic("🪰", 190, -140, 210).Moves(400, 380, 1, 1.4f),
                Friend("fox", -560, Pose.Shoulders, 1.1f).Feels(Feeling.Surprised),
                Captain(660, Pose.Eyes, .9f).Feels(Feeling.Surprised))),
        ([("panda tired", "We dug here, and there, and there.")],
            Page(Place.Island,
            [
                .. Holes(6),
                Friend("panda", -160, Pose.Dig, 1.15f).Feels(Feeling.Tired),
                Captain(480, Pose.Dig, .9f).Feels(Feeling.Tired),
            ])),
        ([("mouse", "I found something! Oh, it's Panda's boot.")],
            Page(Place.Island,
                Pill("hole", -330, -300, 430, 120, "#7A5832"),
                Friend("mouse", -330, Pose.Cheer, 1.5f, -400).InAHole(),
                Friend("panda", 330, Pose.Fall, 1.15f).Feels(Feeling.Surprised),
                Pic("old-boot", 40, -230, 230))),
        ([("pip", "They didn't find the treasure.")],
            Page(Place.Island, [.. Holes(5), Friend("pip", -300, Pose.Cry, 1.25f), Captain(300, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Tired)])),
        ([("bear tired", "At least there's a chair.")],
            Page(Place.Island, Pic(Shut, 60, -210, 420), Captain(60, Pose.Sit, 1, -240).Feels(Feeling.Tired), Pic("🌴", -640, 20, 800))),
        ([("zarir", "Open it!")],
            Page(Place.Island, Pic(Shut, 260, -210, 420), Captain(260, Pose.Sit, 1, -240), Friend("zarir", -380, Pose.Jump, 1.2f))),
        ([("bear", "Open a chair? Don't be silly.")],
            Page(Place.Island,
                Pic(Shut, 160, -210, 420),
                Captain(160, Pose.Sit, 1, -240),
                Friend("zarir", -360, Pose.Kneel, 1.15f),
                Pic(Hook, -60, -210, 170).Turns(90, 1.4f, .5f))),
        ([("fox happy", "Gold! Gold!")],
            Page(Place.Island,
                Pic(Chest, 0, -170, 560),
                Friend("fox", -560, Pose.Jump, 1.1f),
                Captain(480, Pose.Eat, .95f, holds: "🪙"),
                Friend("zarir", 800, Pose.Cheer, .9f))),
        ([("bear happy", "It's chocolate. This is much better!")],
            Page(Place.Island,
                Captain(-330, Pose.Eat, 1.05f, holds: "🍫").Feels(Feeling.Yummy),
                Pic(Map, 380, -70, 560),
                Pic("🪰", 760, 420, 150).Moves(492, -130, 1, 1.4f))));

    // Each word is a day of the sweetest pirate.
    public Node V2()
    {
        const float x = -230;
        return AskOnPages(Place.ShipDeck, "bear",
            ToRead("Tea is ready! But where's the [pirate]?", "hook, gold", "This pirate washes his hands before tea.",
                new(Place.ShipDeck), 1, AsOne(Pic(Hat, x + 330, 60, 300).Floating(), Pic("🫖", x + 330, -170, 400)),
                Captain(x - 200, Pose.Wash, 1.15f), Pic("🫧", x - 330, 330, 230).Comes(.3f)),
            ToRead("Hold on to your hat! Here comes the [storm].", "sank, sword", "The storm took my hat and brought a better one.",
                Page(new Backdrop(Place.ShipDeck, Mood.Rain), Friend("bear", x - 320, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("⛈️", x + 330, 230, 460)),
                Pic("🎩", x + 420, 200, 330).Moves(x - 320, 330, .1f, .8f).Turns(360, .1f, .8f)),
            ToRead("What's shining in the sand? It's [gold]!", "storm, pirate", "Gold is heavy. Chocolate is light.",
                Page(Place.Beach, Pic("🪙", x - 320, -130, 480), Pic("🪙", x - 160, -200, 400)),
                Friend("mouse", x + 270, Pose.Cheer, 1.35f), Pic("🍫", x + 270, 390, 400).Floating().Bobs(0, 60, .2f)),
            ToRead("My coat is wet. I want to hang it on the [hook].", "sword, storm", "A hook is good for wet coats.",
                Page(new Backdrop(Place.ShipDeck, Mood.Rain), Plank(x + 230, 400, 560, 50), Pic(Hook, x + 230, 260, 300), Captain(x - 380, Pose.Shoulders, 1.05f).Feels(Feeling.Sad)),
                Pic("raincoat", x + 230, -40, 560), Pic("💧", x + 130, -300, 130).Comes(.4f), Pic("💧", x + 330, -300, 130).Comes(.7f)),
            ToRead("The cake is too big for a knife. Bring me my [sword]!", "gold, sank", "With this sword we cut cake.",
                Page(Place.ShipDeck, Pic("🎂", x + 140, -70, 620), Captain(x - 430, Pose.Clap, 1.05f)),
                Pic("wooden-sword", x + 230, 420, 500).Moves(x + 160, 90, .1f, .4f)),
            ToRead("My biscuit was a good little ship. Then it [sank].", "hook, pirate", "My biscuit sank in the milk.",
                Page(new Backdrop(Place.ShipDeck, Mood.Evening), Pic("🥛", x + 130, -60, 760), Captain(x - 460, Pose.Head, 1.05f).Feels(Feeling.Sad)),
                Pic("🍪", x + 130, 400, 300).Moves(x + 130, -90, .1f, 1.2f), Pic("🫧", x + 130, 330, 230).Comes(1.1f)));
    }

    public Node V3()
    {
        (string Name, Sprite? Picture)[] things =
            [("map", Map), ("rope", "🪢"), ("telescope", "🔭"), ("spade", "spade"), ("sword", "wooden-sword"), ("lamp", "🏮"), ("hook", PictureOf("hook"))];
        return LookFirst.ThenBring(new C8_L15_V3(), Place.ShipDeck, [], things,
            Needs("map", "The pirates didn't know the way. What did they need?", "Aye, aye! Left at the whale.", 60, 70, 260, "rope,lamp,hook",
                [Friend("fox", -480, Pose.Think, .95f, -130), Captain(620, Pose.Shoulders, .8f, -130).Feels(Feeling.Worried)],
                [Friend("fox", -480, Pose.Point, .95f, -130), Captain(620, Pose.Cheer, .8f, -130), Pic(Map, 60, 70, 320)],
                Table(60, -130, 620, 170)),
            Needs("rope", "The wind was strong. They tied the sail. With what?", "That's a good knot!", 150, 60, 230, "sword,telescope,map",
                [Flat("sail", 420, 210, 340, 260, "#FFF6E0", 50).Turned(-30), Friend("panda", -380, Pose.Shout, .95f, -130)],
                [Flat("sail", 330, 200, 340, 300, "#FFF6E0", 50), Pic("🪢", 150, 60, 190), Friend("panda", -380, Pose.Clap, .95f, -130)],
                Flat("mast", 150, 150, 50, 560, "#A9704A", 10),
                Pic("🍃", -900, 260, 110).Moves(900, 320, .3f, 2.5f)),
            Needs("telescope", "Is that an island or a whale?", "It's a whale, and it's waving.", -130, 220, 220, "spade,lamp,rope",
                [Captain(90, Pose.Eyes, .95f, -130)],
                [Captain(90, Pose.UseATelescope, .95f, -130).FacingRight()],
                Pic("🐋", 540, 20, 330),
                Pic("🌴", 550, 190, 210)),
            Needs("spade", "The treasure was under the sand.", "Clunk! There it is!", 120, 0, 250, "hook,sword,map",
                [Text("X", 120, -220, -105, 150, color: Color.Red, weight: 800), Friend("mouse", -560, Pose.Point, 1.25f, -130)],
                [Pic(Shut, 120, -40, 260), Friend("mouse", -300, Pose.Dig, 1.25f, -130).FacingRight()],
                new Backdrop(Place.Island)),
            Needs("sword", "Mouse had a birthday cake. How can they cut it?", "A big piece for the captain!", 330, 110, 240, "telescope,rope,spade",
                [
                    Pic("🎂", 60, 10, 330),
                    Friend("mouse", -420, Pose.Think, 1.3f, -130),
                    Friend("panda", 680, Pose.Stand, .9f, -130).Feels(Feeling.Hungry),
                ],
                [Pic(Sword, 160, 40, 380), Friend("mouse", -420, Pose.Eat, 1.3f, -130, "🍰"), Friend("panda", 680, Pose.Eat, .9f, -130, "🍰")]),
            Needs("lamp", "It was dark, and somebody stood on Fox's tail.", "Oh! It was me. Sorry!", 60, 240, 230, "hook,map,sword",
                [Friend("fox", -330, Pose.Shout, .95f, -130).Feels(Feeling.Scared), Captain(460, Pose.Shoulders, .8f, -130).Feels(Feeling.Shy)],
                [
                    Pill("light", 60, 200, 560, 560, "#FFE58A55"),
                    Pic("🏮", 60, 240, 230),
                    Friend("fox", -330, Pose.Laugh, .95f, -130),
                    Captain(460, Pose.Bow, .8f, -130),
                ],
                new Backdrop(Place.ShipDeck, Mood.Night)),
            Needs("hook", "Everybody was wet. Where can the coats go?", "Drip, drop, drip!", 330, 230, 200, "telescope,spade,lamp",
                [
                    Pic("raincoat", 330, -20, 260),
                    Friend("fox", -480, Pose.Stand, .95f, -130, wears: "💦"),
                    Friend("pip", -160, Pose.Stand, .95f, -130, wears: "💦"),
                ],
                [
                    Pic("raincoat", 330, 110, 300),
                    Pic(Hook, 330, 290, 150),
                    Friend("fox", -480, Pose.Cheer, .95f, -130),
                    Friend("pip", -160, Pose.Cheer, .95f, -130),
                ],
                Flat("wall", 330, 150, 700, 520, "#C98E5C", 30))).Nearer(1.15f, new(-170, -185)).Aside(835, 300, 215);

        static Lacking Needs(string card, string line, string reply, float x, float y, float size, string others, Node[] before, Node[] after, params IPiece[] look)
        {
            var lacking = Group("before", 0, 0, 0, 0, before);
            return new([.. look, lacking])
            {
                Asks = ("pip", line),
                Answers = [new(card, LookFirst.PlaceFor(card, x, y, size, lacking, AsOne(after)), ("bear", reply))],
                Others = others.Split(','),
            };
        }
    }

    static Node AtSea(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Sea, mood), with);

    static Node Mast(float x, float lean) => Group("mast", x, 0, 320, 700,
        Flat("pole", 0, 20, 40, 660, "#A9704A", 10),
        Cut("M -140 130 Q 0 165 140 130 Q 190 10 165 -120 Q 0 -70 -165 -120 Q -190 10 -140 130 Z", 0, "#FFFDF5", "#EBDDBB").At(0, 80),
        Pic("🏴‍☠️", 90, 300, 170)).Turned(-lean);

    static Node Singing(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.ShipDeck, Mood.Evening), with);

    public Node V5() => Song("bear,pip",
        ("We're pirates, we're pirates, we wash behind our ears!",
            Singing(
                Captain(-420, Pose.Ears, 1.05f),
                Friend("fox", 60, Pose.Ears, 1.05f),
                Friend("panda", 520, Pose.Ears, 1),
                Pic("🧽", -640, 180, 170),
                Pic("🧽", 780, 180, 170),
                Pic("🫧", -170, 300, 200))),
        ("We're kind to all parrots, and parrots are dears!",
            Singing(Captain(-330, Pose.Hug, 1.05f), Pic(Parrot, 180, -60, 560), Friend("pip", 700, Pose.Clap))),
        ("The storm was loud, the ship sank slow.",
            Page(Place.UnderSea,
                Pic("sailing-ship", 60, 130, 940).Turned(-16),
                Oval(40, -450, 2200, 520, "#F0E2B4", "#D9C48C"),
                Captain(-420, Pose.Sing, 1),
                Friend("fox", 60, Pose.Sing, 1),
                Friend("pip", 480, Pose.Sing, 1.1f),
                Pic("🫧", -200, 300, 190),
                Pic("🫧", 300, 330, 150))),
        ("We waved to the fishes: \"Hello, hello!\"",
            Page(Place.UnderSea,
                Captain(-480, Pose.Wave, 1),
                Friend("panda", -60, Pose.Wave, 1),
                Pic("🐠", 380, 160, 330),
                Pic("🐟", 680, -60, 330),
                Pic("🐡", 330, -180, 260))),
        ("Gold is cold, but cake is sweet.",
            Singing(Captain(-460, Pose.Hold, 1.05f, holds: "🪙"), Friend("fox", 0, Pose.Hold, 1.05f, holds: "wooden-sword"), Table(480, Ground, 460, 230), Pic("🎂", 480, 50, 360).Floating(), Friend("mouse", 830, Pose.Clap, 1))),
        ("So sit down, pirates! Time to eat!",
            Singing(
            [
                Captain(-520, Pose.Sit, .9f, -210),
                Friend("fox", -180, Pose.Sit, .9f, -210),
                Friend("panda", 170, Pose.Sit, .85f, -210),
                Friend("pip", 500, Pose.Sit, 1, -210),
                Table(0, Ground, 1500, 230),
                .. SideBySide(4, 340).Select(x => Pic("🍰", x, -60, 170)),
            ])));

    // The captain sleeps behind his window, and his hook hangs over the side.
    static Node Keel() => AsOne(
        Cut("M -900 -600 L 900 -600 Q 760 -330 420 -330 L -420 -330 Q -760 -330 -900 -600 Z", 30, "#B97B4B", "#7F4E30"),
        Oval(300, 430, 190, 190, "#FFD98A", "#D9A03F"), Oval(300, 430, 150, 150, "#FFF1C4", "#FFE08A"), Pic("🐻", 300, 415, 120).Floating(), Pic(Hat, 300, 478, 110).Floating(),
        Box(0, 320, 12, 90, 4, "#FFF6E0"));

    static Node Heap(float x, float y, float size) => Cut("M -300 70 Q -170 -80 0 -100 Q 170 -80 300 70 Z", 30, "#F7D58F", "#D9A95A").At(x, y).Sized(size);

    static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Island, Mood.Night), with);

    public Node V6() => GapTales.Of(new C8_L15_V6(), Place.Island,
        ("I'm the captain's parrot, and this is what really happened.", Night(Captain(0, Pose.Sleep, 1.2f), Pic(Parrot, 480, 20, 420))),
        "Polly wants a word! Drag it into the gap.",
        new("My [pirate] can't swim, so he wears two ducks.", "tulip, dentist",
            AtSea(Mood.Day,
                Captain(0, Pose.Shoulders, 1.1f),
                Pic("rubber-duck", -215, -110, 300).Mirrored(),
                Pic("rubber-duck", 215, -110, 300),
                Sea(-520),
                Pic(Parrot, 700, 160, 300)),
            AtSea(Mood.Day,
                AsOne(Captain(0, Pose.Cheer, 1.1f), Pic("rubber-duck", -215, -110, 300).Mirrored(), Pic("rubber-duck", 215, -110, 300)).Moves(-420, 0, .3f, 2),
                Pic("rubber-duck", 560, -120, 260).Moves(180, -120, .3f, 2),
                Pic("rubber-duck", 800, -120, 200).Moves(420, -120, .3f, 2),
                Sea(-520))),
        new("We had a map, but the [storm] read it first.", "sofa, spoon",
            Page(
                new Backdrop(Place.ShipDeck, Mood.Rain),
                Pic("⛈️", 420, 240, 520),
                Pic(Map, -60, -40, 420).Moves(700, 320, .8f, 1.6f).Turns(50, .8f, 1),
                Captain(-480, Pose.Jump, .95f).Feels(Feeling.Surprised)),
            Page(
                new Backdrop(Place.ShipDeck, Mood.Rain),
                Pic("⛈️", 130, 210, 620),
                Pic("👓", 130, 180, 330),
                Pic(Map, 130, -190, 420).Wobbles(10, .2f),
                Captain(-520, Pose.Shout, 1.05f))),
        new("He hung his supper on his [hook] and forgot it.", "ear, moon",
            Page(Place.UnderSea,
                Keel(),
                Pic(Hook, 0, 150, 360),
                Pic("🍖", -20, 0, 260),
                Pic("🐟", -360, -60, 330),
                Pic("🐠", -520, 190, 290),
                Pic("🐟", -600, -230, 260)),
            Page(Place.UnderSea,
                Keel(),
                Pic(Hook, 0, 150, 360),
                Pic("🦴", -20, 0, 250),
                Pic("🐟", -330, -60, 520),
                Pic("🐠", 400, -170, 400),
                Pic("❤️", -330, 260, 190).Comes(.4f))),
        new("We looked for [gold], and we found sand. In our beds!", "Monday, rain",
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Captain(-60, Pose.SleepInBed, 1.1f).Feels(Feeling.Surprised),
                Heap(-300, -110, .8f),
                Heap(420, -310, 1),
                Pic("🪣", 640, -240, 300)),
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Captain(-420, Pose.Kneel, 1.15f).FacingRight(),
                Heap(240, -260, 1.7f),
                Pic("🏰", 240, 30, 430).Comes(.2f),
                Pic("🦀", 700, -280, 230).Comes(.7f))),
        new("The ship [sank] slowly. I had time to pack.", "sang, drank",
            AtSea(Mood.Evening, [Pic("sailing-ship", -330, -60, 700).Turned(-14), Sea(), Pic(Parrot, 420, 160, 400), Pic("🧳", 640, 20, 200)]),
            AtSea(Mood.Evening, AsOne(Pic("🧳", 0, -160, 460), Pic(Parrot, 0, 160, 460)).Moves(160, 0, .3f, 2.4f), Pic("🏴‍☠️", -560, -60, 300), Pic("🫧", -560, 200, 200).Comes(.5f), Sea(-500))),
        new("I saw the box first, but nobody asks a parrot.", "",
            Night(Pic(Chest, -330, -170, 560), Pic(Parrot, 330, 0, 560), Pic("🪙", 560, -60, 180)))).Speaks(Parrot, with: "zarir");

    public Node V7() => By(new C8_L15_V7(), () => BuildWords("🪙", "The fish say hello. Try again!",
        ("gold", PictureOf("gold"), "It's yellow and heavy, and pirates dream of it."),
        ("storm", PictureOf("storm"), "Wind, rain and thunder, all at once."),
        ("sword", PictureOf("sword"), "It's made of wood, and there's cake on it."),
        ("pirate", PictureOf("pirate"), "Somebody with a hat and a parrot."),
        ("island", "🏝️", "There's water all round it."))).BuiltOnPages(
            WordsAtSea.Above(new(Place.Beach, Mood.Evening), 0,
                // It rains gold on him.
                Until(AsOne(Captain(-160, Pose.Sleep, 1.1f, -40), Pic("💭", 330, 270, 420).Floating(), Pic("🪙", 340, 300, 190).Floating(),
                        WordsAtSea.WithLetters(new[] { (-300, 170), (-150, 230), (0, 160), (-230, 320) }.Select(at => Pic("🪙", at.Item1, 600, 170).Floating().Moves(at.Item1, at.Item2, 0, .4f)))),
                    Captain(-160, Pose.Cheer, .74f, -60),
                    Pic("🪙", 330, 130, 470).Floating().Bobs(0, 60, .1f))),
            WordsAtSea.Above(new(Place.Beach, Mood.Rain), 200,
                Pic("⛈️", 400, 270, 500).Floating(),
                Until(AsOne(Friend("fox", -80, Pose.Head, 1, -60).Feels(Feeling.Scared),
                        // The wind brings whatever it finds.
                        WordsAtSea.WithLetters(new (Sprite What, float X, float Y)[] { ("🧦", -330, 60), ("🐟", 120, 60), ("👒", -80, 400), ("🌭", -350, 270), ("🍌", 150, 260) }.Select(thing => Pic(thing.What, -1100, 300, 170).Floating().Moves(thing.X, thing.Y, 0, .5f).Turns(360, 0, .5f)))),
                    Friend("fox", -80, Pose.Jump, 1, -40).Feels(Feeling.Surprised),
                    Pic("☂️", 130, 200, 300).Floating().Moves(800, 460, .1f, 1).Turns(300, .1f, 1))),
            WordsAtSea.Above(new(Place.ShipDeck), 0,
                Until(AsOne(Captain(-190, Pose.Clap, .78f, -60).Feels(Feeling.Hungry), Pic(Sword, 300, 170, 420).Floating(),
                        WordsAtSea.WithLetters(Enumerable.Range(0, 5).Select(i => Pic("🍰", 640 + i % 2 * 24, 0 + i * 84, 150).Floating()))),
                    Captain(-190, Pose.Eat, .78f, -60, "🍰").Feels(Feeling.Yummy),
                    Pic("wooden-sword", 360, 130, 480).Floating())),
            WordsAtSea.Above(new(Place.ShipDeck, Mood.Evening), 0,
                // All of Polly's family comes.
                Until(AsOne(Captain(-160, Pose.PointUp, .78f, -60), Pic(Parrot, 300, 130, 400).Floating(),
                        WordsAtSea.WithLetters(Enumerable.Range(0, 6).Select(i => Pic(Parrot, 900, 560, 150).Floating().Moves(500 + i % 3 * 135, 40 + i / 3 * 170, 0, .5f)))),
                    Friend("bear", -160, Pose.Head, .78f, -60).Feels(Feeling.Surprised),
                    Pic(Parrot, 360, 110, 430).Floating(),
                    Pic(Hat, 345, 312, 250).Floating().Comes(.1f))),
            WordsAtSea.Above(new(Place.Sea), 0,
                Until(AsOne(Oval(160, 60, 900, 230, "#FFE29A", "#E3AE55"), Pic("🌴", 330, 280, 420).Floating(), Friend("mouse", 0, Pose.Cheer, 1, 80).Floating(),
                        WordsAtSea.WithLetters(new[] { -210, -110, 130, 230, 420, 520 }.Select((x, i) => Pic("🦀", x, 70 + i % 2 * 26, 110).Floating().Hops(0)))),
                    Pic("🐋", 160, 60, 760).Floating(),
                    Pic("🌴", 0, 335, 260).Floating(),
                    Friend("mouse", 190, Pose.Shrug, .72f, 225).Floating().Feels(Feeling.Surprised)),
                Flat("wave", 0, -340, 2400, 700, "#4FA9EA", 0)));
}
