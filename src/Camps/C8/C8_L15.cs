/*
 * Builds a themed English lesson about pirates: its word list, sentences and playable views, each
 * returned as a tree of drawn nodes. Paint runs once at module load and registers the composed
 * pictures under the name constants, so the word list and the views can ask for them by name
 * later. The views V1 to V7 are independent of each other and create new nodes on each call,
 * sharing just those names and small drawing helpers such as Captain and Holes. Positions count
 * upwards from the middle of the picture, while the path text given to Cut counts downwards.
 * Within a scene, later nodes cover earlier ones, so the order of arguments matters.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Captain Bear digs twenty holes for a treasure. In the end he sits on it, because he is tired, and it's chocolate.</summary>
public sealed partial class C8_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The pirates' treasure", "🏴‍☠️");

    /// <summary>
    /// The order carries meaning: the third entry is the deck, where V3 plays, the fourth is the
    /// sea of V4's quiz, and the sixth is the island of V6. Those methods name their place again
    /// themselves, so a change here has to be repeated there.
    /// </summary>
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

    /// <summary>
    /// There are eight entries, as many as in Places, and they go by position too. The sixth is the
    /// parrot, who also speaks in V6, and the fifth is the bear, who leads the song in V5.
    /// </summary>
    public override string[] Hosts => ["pip", "zarir", "pip", "pip", "bear", "🦜", "pip", "pip"];

    /// <summary>
    /// These two are plain emoji and serve directly as pictures, so Paint has nothing to register
    /// for them.
    /// </summary>
    const string Storm = "⛈️", Gold = "🪙";

    /// <summary>
    /// Pairs each spelling with its picture. The spellings are repeated as text elsewhere: in
    /// square brackets in V2 and V6, and as arguments to PictureOf in V3 and V7. A word renamed
    /// here must be renamed there as well. V2 asks for these six in the same order.
    /// </summary>
    public override Word[] Words =>
    [
        new("pirate", Pirate),
        new("storm", Storm),
        new("gold", Gold),
        new("hook", Hook),
        new("sword", Sword),
        new("sank", Sank),
    ];

    /// <summary>
    /// Both sentences are spoken word for word by Pip in V1, so the wording has to change in both
    /// places.
    /// </summary>
    public override Phrase[] Phrases => [("They found an island.", "🏝️"), ("They didn't find the treasure.", "pirate")];

    /// <summary>
    /// Plain strings turn into Phrase values by conversion, so these lines carry no picture, unlike
    /// the pairs in Phrases. The old box is the treasure chest the captain uses as a chair in V1,
    /// where Zarir says the same "Open it!".
    /// </summary>
    public override Phrase[] Tale =>
    [
        "The pirates dug all day and found nothing.",
        "They were tired and sat down on an old box.",
        "\"Open it!\" said Zarir, the ship's raccoon.",
    ];

    /// <summary>
    /// Hook and Parrot are emoji, but Pirate, Sword, Sank, Chest, Shut, Map and Empty are names
    /// that Paint ties to drawings. Each text must stay unique, because it is what picks the
    /// picture: Map and Empty show the same paper with and without the cross, and Chest and Shut
    /// the same box open and closed.
    /// </summary>
    const string Hat = "pirate hat", Hook = "🪝", Sword = "plain wooden sword", Sank = "mast in the sea",
        Pirate = "pirate bear", Parrot = "🦜", Chest = "treasure chest", Shut = "shut chest", Map = "old map", Empty = "old map without a cross";

    /// <summary>
    /// The runtime calls this before other code in the module can use a static member or create the
    /// lesson, so the names are known by the time a view needs them. For that it must stay static,
    /// without parameters or result, and at least internal. Pictures are handed over as lambdas,
    /// which leaves it to Sprite.Paint when to build them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The word's picture goes through Captain, so it wears the same hat as the bear in the
        // scenes, and a change to Captain shows here too. The height of -290 replaces the usual
        // Ground, since a picture has no floor to stand on.
        Sprite.Paint(Pirate, () => [Captain(0, Pose.Stand, .8f, -290)]);
        // Its blade is a ruler's board, and its handle a piece of rope.
        Sprite.Paint(Sword, () => [AsOne([
            Cut("M -46 90 L -46 -230 Q -40 -290 0 -320 Q 40 -290 46 -230 L 46 90 Z", 8, "#F8DDAA", "#E0AE6A"), Box(0, 90, 10, 330, 5, "#D9A460"),
            Box(0, -190, 56, 170, 20, "#B97B4B", "#8F5C38"), .. SideBySide(4, 36).Select(y => Box(0, y - 190, 66, 16, 8, "#F2647A")),
            Box(0, -98, 250, 52, 26, "#C98E5C", "#A9704A"), Oval(0, -285, 74, 74, "#FFC93C", "#E0A024")]).Turned(38).Sized(.94f)]);
        // The sea has to come after the ship: its band runs from -75 down to -305 and hides the
        // low part of the tilted hull. Put the other way round, the ship would lie on top of the
        // water.
        Sprite.Paint(Sank, () =>
        [
            Pic("sailing-ship", 0, 60, 520).Turned(-32),
            Flat("sea", 0, -190, 600, 230, "#3F9FE6", 60),
            Pic("🫧", -190, -30, 150),
        ]);
        // Draws both maps from one recipe so that they match exactly when a scene swaps them. V1
        // depends on that: the fox shows Map, and later Empty appears with a fly leaving the spot,
        // because the cross had wings. The four dashes step up and down, at x -120, -65, -10 and
        // 45 and y -70, -54, -70 and -54, and lead towards the X at 130. For Empty the last
        // element is null, not left out.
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
        // Both states share the box, band and lock, so the chest seems to open in place. The lid
        // and the coins come before the box on purpose: coins sit at y 50 or 95 with size 190, and
        // the box, whose top edge is at 5, hides their lower part. The cast is needed because two
        // bare collection expressions in a conditional have no common type of their own.
        foreach (var isOpen in new[] { false, true })
            Sprite.Paint(isOpen ? Chest : Shut, () =>
            [
                .. isOpen
                    ? (IEnumerable<Node>)[
                        Pill("light", 0, 90, 560, 420, "#FFE58A"),
                        Flat("lid", 0, 190, 520, 130, "#8A5A3C", 60),
                        .. SideBySide(4, 110).Select((x, i) => Pic(Gold, x, 50 + i % 2 * 45, 190)),
                    ]
                    : [Flat("lid", 0, 60, 520, 190, "#A9704A", 80)],
                Flat("box", 0, -130, 520, 270, "#A9704A", 30),
                Flat("band", 0, -20, 520, 34, "#F0B93A", 8),
                Flat("lock", 0, -50, 90, 100, "#F0B93A", 20),
                Pill("hole", 0, -50, 26, 26, "#6B4632"),
            ]);
    }

    /// <summary>
    /// The bear with his pirate hat; everything else is passed on to Friend. Scenes that need him
    /// bareheaded call Friend("bear", ...) directly, such as the storm question in V2, where the
    /// wind has taken the hat, and the parrot page in V7 before the word is built. Don't turn those
    /// calls into Captain.
    /// </summary>
    static Node Captain(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Friend("bear", x, pose, size, y, holds, Hat);

    /// <summary>
    /// Up to eight holes go five to a row, 220 apart; more go six to a row, 270 apart. V1 uses
    /// both: 12 gives two rows of six for the far view, and 5 gives a single row. Each hole becomes
    /// two ovals, first the dug-out sand, moved 70 right and 30 up, then the dark opening, which
    /// must come second to lie over the sand's edge.
    /// </summary>
    static IEnumerable<Node> Holes(int count) => InRows(count, count > 8 ? 6 : 5, count > 8 ? 270 : 220, 100, 0, -330).SelectMany(at => new[] { Oval(at.X + 70, at.Y + 30, 150, 90, "#F7D58F", "#D9A95A"), Oval(at.X, at.Y, 150, 56, "#8A6330", "#5E421D") });

    // From the morning on board to the night on the island one comes nearer and nearer.
    public Node V1() => Story(
        ([("bear proud", "I'm Captain Bear, the sweetest pirate at sea!")],
            View(Place.ShipDeck, Mood.Day, 1.5f, Captain(-130, Pose.UseATelescope, 1.36f, -400), Plank(620, 60, 90, 1100), Pic(Hook, 520, 130, 330), Pic("☕", 500, -60, 280))),
        ([("fox", "The treasure is under the X, Captain.")],
            View(Place.ShipDeck, Mood.Day, 1.7f, Friend("fox", -620, Pose.Point, 1.5f, -420), Pic(Map, 230, 40, 880))),
        ([("pip", "They found an island.")],
            Page(Place.Sea, Mood.Evening,
                Oval(560, -190, 900, 280, "#FFE29A", "#E3AE55"), Pic("🌴", 660, 130, 620),
                Pic("sailing-ship", -1300, 40, 960).Moves(-420, 40, .1f, 1.2f), Sea(-480))),
        ([("fox surprised", "Hey! The X has wings!")],
            View(Place.Island, Mood.Day, 1.7f,
                Pic(Empty, 240, -20, 940), Pic("🪰", 420, -60, 330).Moves(420, 300, .8f, 1),
                Friend("fox", -600, Pose.Mouth, 1.55f, -420).Feels(Feeling.Surprised))),
        // Seen from far: the whole island is full of holes.
        ([("panda tired", "We dug here, and there, and there.")],
            Page(Place.Island,
            [
                .. Holes(12),
                Friend("panda", -420, Pose.Dig, .8f, -200).Feels(Feeling.Tired), Captain(120, Pose.Dig, .72f, -190).Feels(Feeling.Tired), Friend("fox", 560, Pose.Dig, .75f, -200).Feels(Feeling.Tired),
            ])),
        ([("mouse", "I found something! Oh, it's Panda's boot.")],
            View(Place.Island, Mood.Evening, 1.8f,
                Friend("panda", 560, Pose.Shrug, 1.05f, -330).Feels(Feeling.Shy),
                Oval(-250, -350, 900, 190, "#8A6330", "#5E421D"), Friend("mouse", -250, Pose.Cheer, 2.1f, -560).InAHole(), Pic("old-boot", 170, 190, 430))),
        ([("pip", "They didn't find the treasure.")],
            View(Place.Island, Mood.Evening, 1.5f, [.. Holes(5), Friend("pip", -330, Pose.Cry, 1.7f, -400), Captain(400, Pose.SitOnTheGround, 1.3f, -400).Feels(Feeling.Tired)])),
        ([("bear tired", "At least there's a chair.")],
            View(Place.Island, Mood.Night, 1.3f, Lantern(-560), Pic(Shut, 60, -200, 480), Captain(60, Pose.Sit, .98f, -210).Feels(Feeling.Tired))),
        ([("zarir", "Open it!")],
            View(Place.Island, Mood.Night, 1.6f, Lantern(190), Pic(Shut, 600, -190, 420), Captain(600, Pose.Sit, .95f, -190), Friend("zarir", -330, Pose.Point, 1.8f, -560).FacingRight())),
        ([("bear", "Open a chair? Don't be silly.")],
            View(Place.Island, Mood.Night, 2, Lantern(-640), Pic(Shut, 130, -420, 720), Captain(130, Pose.Sit, 1.28f, -420).Feels(Feeling.Laughs))),
        ([("fox happy", "Gold! Gold!")],
            View(Place.Island, Mood.Night, 1.6f,
                Pic("soft light", 0, 0, 1800).Shining(), Friend("fox", -620, Pose.Jump, 1.3f, -400), Captain(620, Pose.Cheer, 1.15f, -400).Feels(Feeling.Surprised), Pic(Chest, 0, -110, 720).Shining())),
        ([("bear happy", "It's chocolate. This is much better!")],
            View(Place.Island, Mood.Night, 2,
                Pic("soft light", -100, 0, 1800).Shining(), Captain(-130, Pose.Eat, 1.66f, -620, "🍫").Feels(Feeling.Yummy), Pic("🪰", 900, 420, 260).Moves(420, 60, .6f, 1.2f))));

    // It stands in the sand and lights whoever is near.
    static Node Lantern(float x) => Glowing("🏮", x, -230, 300, 3.3f).Shining();

    // Each word is a day of the sweetest pirate.
    public Node V2()
    {
        // The horizontal anchor for the questions below. Their pictures are placed as x plus or
        // minus something, so this one number shifts the scenes sideways together. A new picture
        // should be placed from it too, or it will stay behind.
        const float x = -230;
        // These two are kept in variables because the same object is needed twice: once in the
        // page, and once in Instead, which names the node that gives way after the answer. A
        // second node that merely looks the same would not do. The coat is joined to the bear with
        // AsOne so that both go together. The biscuit sits at (x + 130, 190), exactly where the
        // sinking one starts, so the exchange isn't noticed.
        Node wet = AsOne(Captain(x - 380, Pose.Hold, 1.05f, holds: "empty hands").Feels(Feeling.Sad), Pic("raincoat", x - 385, -130, 330)), ship = Pic("🍪", x + 130, 190, 300).Bobs(0, 16, .2f);
        // Each question gives the sentence with its answer in brackets, the wrong words, the line
        // that follows, the page, and then the pieces that show the outcome. The wrong words must
        // be impossible in the sentence but fit its grammar, as "sang, drank, slept" do for
        // "sank". Outcomes are tuned to the page: the top hat flies to x - 320, which is where the
        // bear stands, and its full turn of 360 has the same start and length as the flight.
        return AskOnPages(Place.ShipDeck, "bear",
            ToRead("Tea is ready! But where's the [pirate]?", "queen, postman, dentist", "This pirate washes his hands before tea.",
                new(Place.ShipDeck), 1, AsOne(Pic("🫖", x + 330, -170, 400), Pic(Hat, x + 330, 15, 300)),
                Captain(x - 200, Pose.Wash, 1.15f), Pic("🫧", x - 330, 330, 230).Comes(.3f)),
            ToRead("Hold on to your hat! Here comes the [storm].", "night, whale, sun", "The storm took my hat and brought a better one.",
                Page(Place.ShipDeck, Mood.Rain, Friend("bear", x - 320, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("💨", x + 330, 130, 420).Mirrored()),
                Pic(Storm, x + 330, 230, 460), Pic("🎩", x + 420, 200, 330).Moves(x - 320, 330, .1f, .8f).Turns(360, .1f, .8f)),
            ToRead("Something yellow is shining in the sand. It's [gold]!", "silver, glass, wood", "Gold is heavy. Chocolate is light.",
                Page(Place.Beach, Pic("✨", x - 250, -190, 420).Wobbles(8, .3f)),
                Pic(Gold, x - 320, -130, 480), Pic(Gold, x - 160, -200, 400),
                Friend("mouse", x + 270, Pose.Cheer, 1.35f), Pic("🍫", x + 270, 390, 400).Bobs(0, 60, .2f)),
            ToRead("<by=bear>My coat is wet. I want to hang it on the [hook].", "island, storm, map", "A hook is good for wet coats.",
                Page(Place.ShipDeck, Mood.Rain, Plank(x + 230, 400, 560, 50), Pic(Hook, x + 230, 260, 300), wet),
                new Instead { of = wet }, Captain(x - 380, Pose.Clap, 1.05f),
                Pic("raincoat", x + 230, -40, 560), Pic("💧", x + 130, -300, 130).Comes(.4f), Pic("💧", x + 330, -300, 130).Comes(.7f)),
            ToRead("<by=bear>The cake is too big for a knife. Bring me my [sword]!", "spoon, cup, plate", "This sword is for cutting cake.",
                Page(Place.ShipDeck, Pic("🎂", x + 240, -70, 620), Captain(x - 330, Pose.Clap, 1.05f)),
                Captain(x - 330, Pose.Hold, 1.05f, holds: Sword), Pic("🎂", x + 240, -110, 540), Pic("🍰", x + 610, -290, 210).Comes(.5f)),
            ToRead("<by=bear>My biscuit was a good little ship. Then it [sank].", "sang, drank, slept", "My biscuit sank in the milk.",
                Page(Place.ShipDeck, Mood.Evening, Pic("🥛", x + 130, -60, 760), ship, Captain(x - 460, Pose.Head, 1.05f).Feels(Feeling.Sad)),
                new Instead { of = ship },
                Pic("🍪", x + 130, 190, 300).Moves(x + 130, -90, .1f, 1.2f), Pic("🫧", x + 130, 330, 230).Comes(1.1f)));
    }

    /// <summary>
    /// A game of fetching what is lacking. The names in this table are the keys for the rest of the
    /// method: the first argument of Needs and its list of wrong things must both use them. Each of
    /// the seven is the right answer once, in this same order.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite? Picture)[] things =
            [("map", Map), ("rope", "🪢"), ("telescope", "🔭"), ("spade", "spade"), ("sword", Sword), ("lamp", "🏮"), ("hook", PictureOf("hook"))];
        // Each scene is told twice, before and after the thing is brought. Figures mostly keep
        // their coordinates between the two, so they seem to change pose and not jump. The place
        // where the thing is put should agree with the after picture: the lamp goes to (60, 240)
        // at size 230, and the after scene draws it with those very numbers. Three wrong things
        // are listed each time, never the right one.
        return LookFirst.ThenBring(new C8_L15_V3(), Place.ShipDeck, [], things,
            Needs("map", "The pirates didn't know the way. What did they need?", "Aye, aye! Left at the whale.", 60, 70, 260, "rope,lamp,hook",
                [Friend("fox", -480, Pose.Think, .95f, -130), Captain(620, Pose.Shoulders, .8f, -130).Feels(Feeling.Worried)],
                [Friend("fox", -480, Pose.Point, .95f, -130), Captain(620, Pose.Cheer, .8f, -130), Pic(Map, 60, 70, 320)],
                Table(60, -130, 620, 170)),
            Needs("rope", "The wind was strong. They tied the sail. With what?", "That's a good knot!", 150, 60, 230, "sword,hook,lamp",
                // The wind plays with it.
                [Friend("panda", -420, Pose.Shout, .95f, -130), Sail().Turned(-24).Wobbles(14, 0)],
                // It goes round and round the mast.
                [Sail(), AsOne(Enumerable.Range(0, 5).Select(i => Cord("#3E8FD8", 20, new(112, -20 + i * 26), new(150, -34 + i * 26), new(190, -14 + i * 26)))), Cord("#3E8FD8", 16, new(180, 60), new(210, 20), new(250, 70)), Friend("panda", -420, Pose.Clap, .95f, -130)],
                Here(Place.ShipDeck, Mood.Rain), Box(150, 190, 56, 660, 10, "#C08552", "#8F5C38")),
            Needs("telescope", "Is that an island or a whale? What does the captain need?", "It's a whale, and it's waving.", -130, 220, 220, "spade,hook,rope",
                [Captain(90, Pose.Shrug, .95f, -130)],
                [Captain(90, Pose.UseATelescope, .95f, -130).FacingRight(), Pic("🐋", 550, 200, 190), Pic("🌴", 550, 295, 130)],
                // Far out one only sees its back.
                Cut("M -70 0 Q 0 -62 70 0 Z", 0, "#5E7FE8", "#3C57C4").At(560, 138), Pic("🌴", 560, 206, 110)),
            Needs("spade", "The treasure was under the sand. What did they dig with?", "Clunk! There it is!", 120, 0, 250, "hook,sword,map",
                [Friend("mouse", -420, Pose.Think, 1.25f, -130)],
                [Pic(Shut, 120, -40, 260), Friend("mouse", -300, Pose.Dig, 1.25f, -130).FacingRight()],
                Here(Place.Beach)),
            Needs("sword", "Mouse had a birthday cake. What did they cut it with?", "A big piece for the captain!", 360, 110, 230, "hook,lamp,spade",
                [
                    Friend("mouse", -420, Pose.Think, 1.3f, -130),
                    Friend("panda", 680, Pose.Stand, .9f, -130).Feels(Feeling.Hungry),
                ],
                [Captain(370, Pose.Hold, .8f, -130, Sword), Friend("mouse", -420, Pose.Eat, 1.3f, -130, "🍰"), Friend("panda", 680, Pose.Eat, .9f, -130, "🍰")],
                Here(Place.ShipDeck, Mood.Evening), Table(30, -130, 400, 150), Pic("🎂", 30, 150, 280)),
            Needs("lamp", "It was dark, and somebody stood on Fox's tail. What did they need?", "Oh! It was me. Sorry!", 60, 240, 230, "telescope,map,rope",
                [Friend("fox", -330, Pose.Shout, .95f, -130).Feels(Feeling.Scared), Captain(460, Pose.Shoulders, .8f, -130).Feels(Feeling.Shy)],
                [
                    Pic("soft light", 60, 200, 1100).Shining(),
                    Pic("🏮", 60, 240, 230),
                    Friend("fox", -330, Pose.Laugh, .95f, -130),
                    Captain(460, Pose.Bow, .8f, -130),
                ],
                Here(Place.ShipDeck, Mood.Night)),
            Needs("hook", "Everybody was wet. Where did they hang their coats?", "Drip, drop, drip!", 330, 230, 200, "telescope,spade,lamp",
                [
                    Friend("fox", -480, Pose.Hold, .95f, -130, "raincoat", "💦"),
                    Friend("pip", -130, Pose.Hold, .95f, -130, "raincoat", "💦"),
                ],
                [
                    Flat("wall", 330, 150, 700, 520, "#C98E5C", 30),
                    Pic("raincoat", 330, 110, 300),
                    Pic(Hook, 330, 290, 150),
                    Friend("fox", -480, Pose.Cheer, .95f, -130),
                    Friend("pip", -160, Pose.Cheer, .95f, -130),
                ],
                Here(Place.ShipDeck, Mood.Rain))).Nearer(1.15f, new(-170, -185)).Aside();

        // Gives the scenes that bring their own backdrop one shared size and offset, so figures
        // placed at y -130 stand alike in them. The map and telescope scenes don't use it.
        static Node Here(Place place, Mood hour = Mood.Day) => Landscape(new(place, hour), 1.3f, 0, 130);

        // The path starts at x 0 and is moved by 178, which is the right edge of the mast in the
        // rope scene: centre 150 plus half its width of 56. Move one and the other must follow.
        // Each call makes a new node, as the loose sail before and the tied sail after are
        // separate pictures.
        static Node Sail() => Cut("M 0 -250 Q 190 -120 330 170 Q 150 120 0 190 Z", 10, "#FFFDF5", "#EBDDBB").At(178, 210);

        // Turns one row of plain values into a complete question: Pip asks, the captain replies,
        // and one card is right. The pieces in look stay for the whole question, while before
        // gives way to after.
        static Lacking Needs(string card, string line, string reply, float x, float y, float size, string others, Node[] before, Node[] after, params IPiece[] look)
        {
            // The before figures are gathered in one node because it is used twice: it stands in
            // the scene, and PlaceFor receives the same object together with the after picture.
            // Placed at zero, the group leaves its children's coordinates as they were written.
            var lacking = Group("before", 0, 0, 0, 0, before);
            // The scenery goes in first so that the figures stand in front of it. The wrong things
            // are split at bare commas without trimming, so "rope,lamp" works, but "rope, lamp"
            // would look for a name that begins with a space.
            return new([.. look, lacking])
            {
                Asks = ("pip", line),
                Answers = [new(card, LookFirst.PlaceFor(card, x, y, size, lacking, AsOne(after)), ("bear", reply))],
                Others = others.Split(','),
            };
        }
    }

    /// <summary>
    /// The pole runs from -310 to 350, and the sails and the flag are placed on it within the
    /// group, so they move and turn as one. The lean is negated before it reaches Turned, so a
    /// positive lean turns the opposite way from a positive Turned. V4 passes 0 for both values and
    /// then places the mast with At.
    /// </summary>
    static Node Mast(float x, float lean) => Group("mast", x, 0, 320, 700,
        Flat("pole", 0, 20, 40, 660, "#A9704A", 10),
        // The wind stands in it.
        Cut("M -130 -210 Q 0 -180 130 -210 Q 230 -20 180 190 Q 0 120 -180 190 Q -230 -20 -130 -210 Z", 10, "#FFFDF5", "#EBDDBB").At(0, 60),
        Cut("M -172 -100 Q 0 -66 172 -100 Q 186 -66 194 -24 Q 0 20 -194 -24 Q -186 -66 -172 -100 Z", 0, "#F2647A", "#D94B62").At(0, 60),
        Pic("🏴‍☠️", 90, 300, 170)).Turned(-lean);

    /// <summary>
    /// Each drop becomes a puddle with something floating on it, slightly right of and above its
    /// middle. The kinds alternate by position: with the three drops in V4 the first and third get
    /// a carrot and the second a mushroom. Without drops there are no nodes.
    /// </summary>
    static IEnumerable<Node> Soup(params IEnumerable<(float X, float Y)> drops) => drops.SelectMany((at, i) => new[]
    {
        Oval(at.X, at.Y, 190, 120, "#FFB04D", "#F08A24"), Pic(i % 2 == 0 ? "🥕" : "brown-mushroom", at.X + 20, at.Y + 10, 90),
    });

    /// <summary>
    /// A tale in seven steps and a photo quiz about what happened. The quiz is passed before the
    /// steps, though its questions rest on them, so a changed event must be changed in both.
    /// Timings inside a step belong together: at the hole, the water leaves at 2, just when Bear
    /// sits down. In the sandwich step he starts on the hole at -260, walks off at 1.2, the water
    /// comes at 1.6, and he eats at 2.2.
    /// </summary>
    public Node V4() => SteppedTale.Then(new Intro_C8_L15_V4(),
        ChangingPhotos.Of(new C8_L15_V4_quiz(), Place.Sea,
            ("bear", Page(Place.ShipDeck, Captain(0, Pose.SitOnTheGround, 1.4f)), Page(Place.ShipDeck, [Oval(0, -340, 430, 100, "#5B3A26", "#3A2417"),
                // The water comes up under him.
                Cut("M -80 300 Q -40 60 -290 -20 Q -340 -110 -200 -130 Q 0 -190 200 -130 Q 340 -110 290 -20 Q 40 60 80 300 Z", 20, "#E4F7FF", "#6FC3F5").At(0, -60),
                .. SideBySide(7, 78).Select((x, i) => Oval(x, 62 + i % 2 * 14, 110, 60, "#F4FCFF", "#CDEBFF")),
                .. SideBySide(3, 44).Select(x => Box(x, -190, 10, 230, 5, "#FFFFFFA0")), Pic("💧", -390, 90, 130), Pic("💧", 390, 60, 130),
                Captain(0, Pose.SitOnTheGround, .74f, 60).Feels(Feeling.Laughs).Meant()]), "Who sat on the hole until lunchtime?", "It tickles!", "bear"),
            ("box", Page(Place.Island, Pic(Shut, 190, -170, 460), Friend("panda", -220, Pose.Stand, 1.05f).Feels(Feeling.Tired)),
                Page(Place.Island, Pic(Chest, 230, -120, 620), Friend("panda", -330, Pose.Jump, 1.1f)), "They wanted to sit on it.", "Good morning, treasure!", "panda"),
            ("sky", Page(Place.Sea, Pic("☀️", 190, 270, 380), Pic("sailing-ship", -160, 0, 560), Sea()), Page(Place.Sea, Mood.Rain, Pic(Storm, 0, 100, 860)), "It was sunny, and then it was loud.", "Boom! Everybody downstairs!", "pip"),
            ("ship", Page(Place.Sea, Pic("sailing-ship", 0, 90, 880), Sea()),
                Page(Place.UnderSea, Pic("sailing-ship", 0, -50, 900).Turned(-14), Oval(0, -450, 2200, 540, "#F0E2B4", "#D9C48C"), Pic("🐠", -560, 200, 330), Pic("🐟", 600, 60, 330)),
                "It went down, down, down.", "It's a fine house for fish now.", "pip"),
            ("mast", Page(Place.Sea, Mast(0, 0).At(-230, 160), Mast(0, 0).At(230, 160), Hull(0, -90), Sea()), Page(Place.Sea, Mood.Rain, Broken(-230, 60, 0), Broken(230, -60, 0), Hull(0, -90), Sea(), Pic("💥", 0, 160, 460)),
                "The wind was stronger than wood.", "Crack! Now we have two short ones.", "fox"),
            ("pot", Page(Place.ShipDeck, Friend("fox", -230, Pose.Clap, 1.05f, wears: "cooks-hat"), Pic("🍲", 210, -140, 460)),
                Page(Place.Sea, Pic("🐋", 0, -60, 1000), Pic("plain-bowl", -160, 330, 330).Turned(176), Sea(-470)), "Lunch was in it, and it flew.", "He says it needs salt.", "fox")),
        ("pip", "It was a sunny morning. The cook had a new soup.",
            Page(Place.ShipDeck, Pic("☀️", 620, 300, 280), Friend("fox", 0, Pose.Cook, 1.2f, wears: "cooks-hat"), Friend("panda", -560, Pose.Clap, 1).Feels(Feeling.Hungry))),
        ("pip", "At noon the storm came. The soup was everywhere!",
            Page(Place.ShipDeck, Mood.Rain,
            [
                Friend("fox", -160, Pose.SitOnTheGround, 1.25f, wears: "🍲").Feels(Feeling.Surprised),
                .. Soup((-620, -300), (330, -330), (680, -250)),
                Friend("panda", 480, Pose.Eat, 1).Feels(Feeling.Yummy),
            ])),
        ("pip", "One mast broke, and then the other.", Page(Place.Sea, Mood.Rain, Broken(-260, 66, .7f), Broken(260, -66, 1.7f), Hull(0, -90), Sea(), Pic(Storm, 700, 330, 330))),
        ("bear", "There was a hole in the ship. \"Put something in!\"",
            Page(Place.ShipDeck, Oval(0, -340, 430, 100, "#5B3A26", "#3A2417"), Pic("💦", 0, -110, 560).Leaves(2), Captain(900, Pose.Run, 1.05f).Walks(0, .3f).Does(Pose.SitOnTheGround, 2), Friend("fox", -560, Pose.Point, 1).Feels(Feeling.Scared))),
        ("pip", "It was a good plan, but then Bear saw a sandwich.",
            Page(Place.ShipDeck, Oval(-260, -340, 430, 100, "#5B3A26", "#3A2417"), Pic("💦", -260, -170, 380).Comes(1.6f), Captain(-260, Pose.SitOnTheGround, 1.05f).Walks(330, 1.2f).Does(Pose.Eat, 2.2f), Pic("🥪", 660, -150, 420))),
        ("pip", "So the ship sank. Glug!", Page(Place.Sea, Pic("sailing-ship", 0, 60, 900).Turned(-24).Moves(0, -160, 0, 3), Sea(-330), Pic("🫧", -420, 60, 260).Comes(1), Pic("🫧", 400, 100, 200).Comes(1.6f))),
        ("pip", "A whale carried them home. He liked the soup.",
            Page(Place.Sea, [.. Whale(), Friend("fox", -370, Pose.SitOnTheGround, .72f, 70), Captain(-110, Pose.SitOnTheGround, .72f, 100), Friend("panda", 150, Pose.SitOnTheGround, .72f, 80)])));

    /// <summary>
    /// The six lines rhyme in pairs: ears and dears, slow and hello, sweet and eat. Change the end
    /// of one and its partner needs changing too. In the boat scene the hull and sea come after the
    /// figures, and in the last scene the table does, so that they cover the figures' lower halves.
    /// Each fish jumps twice, and their starts are spread over .2, .6, 1.2 and 1.6 so they take
    /// turns.
    /// </summary>
    public Node V5() => Song("bear,pip",
        ("We're pirates, we're pirates, we wash behind our ears!",
            Page(Place.ShipDeck, Mood.Evening,
                Captain(-420, Pose.Ears, 1.05f),
                Friend("fox", 60, Pose.Ears, 1.05f),
                Friend("panda", 520, Pose.Ears, 1),
                Pic("🧽", -640, 180, 170),
                Pic("🧽", 780, 180, 170),
                Pic("🫧", -170, 300, 200))),
        ("We're kind to all parrots, and parrots are dears!",
            Page(Place.ShipDeck, Mood.Evening, Captain(-330, Pose.Hug, 1.05f), Pic(Parrot, 180, -60, 560), Friend("pip", 700, Pose.Clap))),
        ("The storm was loud, the ship was slow.",
            Page(Place.ShipDeck, Mood.Rain,
                Pic(Storm, 660, 130, 460),
                Captain(-600, Pose.Sing, 1.05f),
                Friend("fox", -170, Pose.Sing, 1.05f),
                Friend("pip", 250, Pose.Sing, 1.1f))),
        ("We waved to the fishes: \"Hello, hello!\"",
            Page(Place.Sea,
                Captain(-520, Pose.Wave, .9f, -200).FacingRight().Floating(),
                Friend("panda", -130, Pose.Wave, .9f, -200).FacingRight().Floating(),
                Hull(-340, -120),
                // They jump to see who is there.
                Pic("🐠", 440, -40, 300).Bobs(0, 120, .2f).Bobs(0, 120, 1.2f),
                Pic("🐟", 750, -50, 280).Bobs(0, 140, .6f).Bobs(0, 140, 1.6f),
                Sea())),
        ("Gold is cold, but cake is sweet.",
            Page(Place.ShipDeck, Mood.Evening, Captain(-460, Pose.Hold, 1.05f, holds: Gold), Friend("fox", 0, Pose.Hold, 1.05f, holds: Sword), Table(480, Ground, 460, 230), Pic("🎂", 480, 50, 360), Friend("mouse", 830, Pose.Clap, 1))),
        ("So sit down, pirates! Time to eat!",
            Page(Place.ShipDeck, Mood.Evening,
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
        Oval(300, 430, 190, 190, "#FFD98A", "#D9A03F"), Oval(300, 430, 150, 150, "#FFF1C4", "#FFE08A"), Pic("🐻", 300, 415, 120), Pic(Hat, 300, 478, 110),
        Box(0, 320, 12, 90, 4, "#FFF6E0"));

    /// <summary>
    /// A mound of sand 600 wide and 170 high at size 1, centred before it is moved; .8 makes it 480
    /// wide and 1.7 makes it 1020.
    /// </summary>
    static Node Heap(float x, float y, float size) => Cut("M -300 70 Q -170 -80 0 -100 Q 170 -80 300 70 Z", 30, "#F7D58F", "#D9A95A").At(x, y).Sized(size);

    /// <summary>
    /// The parrot's tales, each with a gap to fill. An entry has the sentence with its answer in
    /// brackets, the wrong words, the page before, and the page that shows what the full sentence
    /// means. Things that stay, such as the keel and the hook at (0, 150), have the same numbers on
    /// both pages so that they don't jump. The last entry closes the story: it has no bracketed
    /// word and just one page.
    /// </summary>
    public Node V6() => GapTales.Of(new C8_L15_V6(), Place.Island,
        ("I'm the captain's parrot, and this is what really happened.", Page(Place.Island, Mood.Night, Captain(0, Pose.Sleep, 1.2f), Pic(Parrot, 480, 20, 420))),
        "Polly wants a word! Drag it into the gap.",
        new("My [pirate] can't swim, so he wears two ducks.", "teacher, postman",
            Page(Place.Sea,
                Captain(0, Pose.Shoulders, 1.1f),
                Pic("rubber-duck", -215, -110, 300).Mirrored(),
                Pic("rubber-duck", 215, -110, 300),
                Pic("🪨", 700, -170, 400),
                Sea(-520),
                Pic(Parrot, 690, 92, 300)),
            Page(Place.Sea,
                AsOne(Captain(0, Pose.Cheer, 1.1f), Pic("rubber-duck", -215, -110, 300).Mirrored(), Pic("rubber-duck", 215, -110, 300)).Moves(-420, 0, .3f, 2),
                Pic("rubber-duck", 560, -120, 260).Moves(180, -120, .3f, 2),
                Pic("rubber-duck", 800, -120, 200).Moves(420, -120, .3f, 2),
                Sea(-520))),
        new("We had a map, but the [storm] read it first.", "fish, cook",
            Page(
                new Backdrop(Place.ShipDeck, Mood.Rain),
                Pic(Storm, 420, 240, 520),
                Pic(Map, -60, -40, 420).Moves(700, 320, .8f, 1.6f).Turns(50, .8f, 1),
                Captain(-480, Pose.Jump, .95f).Feels(Feeling.Surprised)),
            Page(
                new Backdrop(Place.ShipDeck, Mood.Rain),
                Pic(Storm, 130, 210, 620),
                Pic("👓", 130, 180, 330),
                Pic(Map, 130, -190, 420).Wobbles(10, .2f),
                Captain(-520, Pose.Shout, 1.05f))),
        new("He hung his supper on his [hook] and forgot it.", "sword, mast",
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
        new("We looked for [gold], and we found sand. In our beds!", "cake, water",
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
            Page(Place.Sea, Mood.Evening, [Pic("sailing-ship", -330, -60, 700).Turned(-14), Sea(), Pic("🧳", 420, -60, 260), Pic(Parrot, 420, 190, 400)]),
            Page(Place.Sea, Mood.Evening, AsOne(Pic("🧳", 0, -160, 460), Pic(Parrot, 0, 160, 460)).Moves(160, 0, .3f, 2.4f), Pic("🏴‍☠️", -560, -60, 300), Pic("🫧", -560, 200, 200).Comes(.5f), Sea(-500))),
        new("I saw the box first, but nobody asks a parrot.", "",
            Page(Place.Island, Mood.Night, Pic(Chest, -330, -170, 560), Pic(Parrot, 330, 0, 560), Pic(Gold, 640, -220, 200)))).Speaks(Parrot, with: "zarir");

    /// <summary>
    /// Builds the spelling game first and then rearranges the finished tree. That order is needed:
    /// the slot and card nodes are found by name, and shipImg is read without a null check, so all
    /// of them must already exist when the layout lines run.
    /// </summary>
    public Node V7()
    {
        // The five words and the five pages match by position, so they have to be reordered
        // together. WithLetters gets one picture for each letter: four coins for "gold", five
        // things in the wind for "storm", five slices for "sword", and six parrots or crabs for
        // "pirate" and "island". A longer or shorter word needs its number of pictures changed. In
        // Until, the first node is the scene while the word is being built, and the rest is the
        // reward.
        var words = By(new C8_L15_V7(), () => BuildWords(Gold, "The fish say hello. Try again!",
        ("gold", PictureOf("gold"), "It's yellow and heavy, and pirates dream of it."),
        ("storm", PictureOf("storm"), "Wind, rain and thunder, all at once."),
        ("sword", PictureOf("sword"), "It's made of wood, and the captain cuts cake with it."),
        ("pirate", PictureOf("pirate"), "He sails the sea and looks for treasure."),
        ("island", "🏝️", "There's water all round it."))).BuiltOnPages(
            Ashore(Place.Beach, Mood.Evening,
                // It rains gold on him.
                Until(AsOne(Captain(-400, Pose.SitOnTheGround, 1.4f, Feet).Feels(Feeling.Asleep), Thinks(Gold, -170, 330, 330),
                        WordsAtSea.WithLetters(new[] { -640, -150, -80, -560 }.Select((x, i) => Pic(Gold, x, 700, 220).Moves(x, -300 + i / 2 * 90, 0, .4f)))),
                    Captain(-560, Pose.Cheer, 1.05f, Feet),
                    Pic(Gold, -180, -150, 480).Floating().Bobs(0, 60, .1f))),
            Ashore(Place.Beach, Mood.Rain,
                Until(AsOne(Friend("fox", -360, Pose.Head, 1.35f, Feet).Feels(Feeling.Scared),
                        // The wind brings whatever it finds, and takes it away.
                        WordsAtSea.WithLetters(new Sprite[] { "🧦", "👒", "🌭", "🐟", "🍌" }.Select(thing => Pic(thing, -1100, 370, 240).Moves(400, 220, 0, 3)))),
                    Friend("fox", -360, Pose.Jump, 1.35f, Feet).Feels(Feeling.Surprised),
                    Pic("☂️", -300, 330, 330).Moves(-60, 400, .1f, 1).Turns(60, .1f, 1))),
            Ashore(Place.ShipDeck, Mood.Day,
                Until(AsOne(Captain(-520, Pose.Clap, 1.3f, Feet).Feels(Feeling.Hungry),
                        WordsAtSea.WithLetters(Enumerable.Range(0, 5).Select(i => Pic("🍰", -130 + i % 2 * 24, -310 + i * 112, 200)))),
                    Captain(-600, Pose.Hold, 1.3f, Feet, Sword).Feels(Feeling.Yummy), Pic("🎂", -180, -220, 370))),
            Ashore(Place.ShipDeck, Mood.Evening,
                // All of Polly's family comes.
                Until(AsOne(Friend("bear", -250, Pose.Head, 1.25f, Feet).Feels(Feeling.Surprised),
                        WordsAtSea.WithLetters(Enumerable.Range(0, 6).Select(i => Pic(Parrot, -1000, 560, 200).Moves(-870 + i % 3 * 155, i < 3 ? -40 : -290, 0, .5f)))),
                    Captain(-520, Pose.Cheer, 1.3f, Feet), Pic(Parrot, -140, -130, 480))),
            Page(Place.Sea,
                Until(AsOne(Oval(-400, -230, 820, 230, "#FFE29A", "#E3AE55"), Pic("🌴", -250, 50, 560), Friend("mouse", -520, Pose.Cheer, 1.2f, -190).Floating(),
                        WordsAtSea.WithLetters(new[] { -740, -640, -400, -330, -180, -90 }.Select((x, i) => Pic("🦀", x, -250 + i % 2 * 30, 130).Hops(0)))),
                    Pic("🐋", -400, -170, 860),
                    Pic("🌴", -500, 130, 340),
                    Friend("mouse", -270, Pose.Shrug, .9f, 60).Feels(Feeling.Surprised)),
                Flat("wave", 0, -620, 2400, 700, "#4FA9EA", 0)));
        // The letters hang on a sail, four in a row.
        (words["slot"].Position, words["slot"].Scale) = (new(490, 270), new(.79f));
        (words["card"].Position, words["card"].Scale) = (new(490, 50), new(1));
        // Lays out each word's letters in rows of four, 195 apart, with the second row 200 lower.
        // A second row is spaced for the letters left over: in a word of six, the letter with
        // index 5 is the second of two, at y -200. A word of four has no second row. The sums hold
        // for up to eight letters.
        foreach (var dealt in words["card"].Children)
            foreach (var (i, home) in dealt.Children.Index()) home.Position = new(SideBySide(i < 4 ? 4 : dealt.Children.Count - 4, 195).ElementAt(i % 4), i / 4 * -200);
        (words.Get<C8_L15_V7>()!.shipImg!.Node.Position, words.Get<C8_L15_V7>()!.shipImg!.Node.Size) = (new(-830, 20), new(250, 250));
        // The sail is centred on x 490, like the slot and the cards, and its yard hangs at 374,
        // along the sail's top edge at 372, so these numbers move together. Being added last, it
        // would cover the letters; setting Index to 1 puts it back behind them, while the node at
        // 0 stays behind the sail.
        words.Add(AsOne(Cut("M -450 -372 Q 0 -345 450 -372 Q 410 0 460 390 Q 0 330 -460 390 Q -410 0 -450 -372 Z", 14, "#FFFDF5", "#EBDDBB").At(490, 0), Plank(490, 374, 980, 50))).Index = 1;
        return words;

        // Gives the four pages on land or deck the same closeness, so their figures can share the
        // height Feet. The beach needs its own offset of -330; the deck, the other place it is
        // called with, takes 0. The island page is built without it, as it needs open sea.
        static Node Ashore(Place place, Mood hour, Node seen) => View(place, hour, 1.5f, place == Place.Beach ? -330 : 0, seen);
    }
}
