/*
 * Holds a whole lesson about a ship in trouble, as eight scenes from V1 to V8, with the cover, the
 * places, the hosts and the words they draw on. The quiz scenes follow one pattern: a table of
 * things, a part that receives questions, answers and nodes taken from that table, and a scene
 * that shows those same nodes. Touches come back to the part through Calls with a number, or are
 * matched by a spot's name. The order of a table therefore decides its answers. V4 only tells a
 * story and is timed by hand.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The ship has a hole, and Octopus has eight arms.</summary>
public sealed class C3_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Help, we're sinking!", "🚢");

    /// <summary>
    /// Eight entries for the eight scenes, in their order, and as many as there are Hosts. The
    /// third, for example, is the beach on which V3 plays. A new scene needs an entry in both
    /// lists.
    /// </summary>
    public override Place[] Places =>
    [
        Place.ShipDeck,
        Place.Sea,
        Place.Beach,
        Place.ShipDeck,
        Place.UnderSea,
        Place.Island,
        Place.Sea,
        Place.UnderSea,
    ];

    public override string[] Hosts => ["pip", "fox", "bear", "pip", "fox", "panda", "pip", "fox"];

    const string Captain = "👨🏻‍✈️";

    /// <summary>
    /// Runs by itself when the module loads, so that words, V2, V7 and V8 can use "captain" like
    /// any other picture name. The figure stands at -245, just above the lower edge of its 500 high
    /// group.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("captain", 512, () => Group("", 0, 0, 500, 500, Friend(Captain, 0, Pose.Stand, .82f, -245)));

    /// <summary>
    /// Each word has its name, its picture, a sentence and a riddle. V6 asks for the same five
    /// names with new questions, so a name changed here has to change there too.
    /// </summary>
    static readonly Word[] words =
    [
        new("ship", "🚢", "The ship is very big.", "Many people can go on it. What is it?"),
        new("canoe", "🛶", "This is my canoe.", "It's small and long. What is it?"),
        new("anchor", "⚓", "The anchor is heavy.", "It's heavy, and it holds the ship. What is it?"),
        new("island", "🏝️", "I can see an island!", "There is water all around it. What is it?"),
        new("captain", "captain", "I'm the captain!", "He has a hat, and he is on a ship. Who is it?"),
    ];

    /// <summary>
    /// The letter is given apart from its word: twice the small one, then the capital, though all
    /// three are spoken with the small o.
    /// </summary>
    public Node V1() => Tracing(
        ("o", new("ocean", "🌊", "o, o, ocean!", "")),
        ("o", new("octopus", "octopus", "o, o, octopus!", "")),
        ("O", new("orange", "🍊", "o, o, orange!", "")));

    public Node V2()
    {
        // These answers count from 1, as the items below call ClickItem with i + 1. They ask for
        // anchor, canoe, octopus, ship, island and captain, each once. Moving a row in the table
        // changes what a number means.
        var part = new C3_L20_V2 { quizAnswersList = [4, 2, 6, 1, 5, 3], clipRight = "fx:right" };
        (string Name, Sprite Picture, float X, float Y, float Size, string Line)[] things =
        [
            ("ship", "🚢", -340, 125, 560, "It's very big. Many people can go on it."),
            ("canoe", "🛶", -170, -140, 330, "It's small and long. Two friends can sit in it."),
            ("captain", "captain", 740, -135, 430, "He has a black hat. He is the boss on the ship."),
            ("anchor", "⚓", 190, -245, 250, "It's heavy. The ship can't go away with it."),
            ("island", "🏝️", 150, 65, 430, "There is water all around it. You can see a tree there."),
            ("octopus", "octopus", 470, -60, 330, "He has eight arms, and he can swim."),
        ];
        // The greeting comes first, so the line of thing i stands at i + 1, the same number its
        // click sends.
        Tell(part, ["Here is the ocean! Look and listen.", .. things.Select(t => t.Line)]);
        // Must be filled before the scene is built, which reads it by index. Half the size as
        // radius makes the square a circle. It takes no touches, so they are left to the item it
        // lies in.
        part.itemsHighlight = [.. things.Select(t => Later(Group("light", 0, 0,
            t.Size, t.Size,
            new Shape { Color = Color.Yellow.Fade(.75f), Radius = t.Size / 2, Touchable = false },
            new PopUp())))];
        // The light comes before the picture and the picture has only .9 of its size, so a yellow
        // rim stays visible: the island is 387 wide in a light of 430.
        return On(Place.Sea,
            Scene(part,
                [
                    Host(),
                    .. things.Select((t, i) => Group(t.Name,
                        t.X, t.Y, t.Size, t.Size, new Shape { Color = Color.Clear },
                        part.itemsHighlight[i],
                        Pic(t.Picture, 0, 0, t.Size * .9f)).Calls(part.ClickItem, i + 1)),
                ]));
    }

    // The ship in the harbour has a shadow for each thing.
    public Node V3()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("anchor", "⚓", "Let's load the ship! First the anchor. Look!"),
            ("box", "📦", "Now the box. It goes on its shadow."),
            ("water", "🪣", "We need water. Bring the bucket!"),
            ("canoe", "🛶", "The canoe comes with us, too."), ("guitar", "🎸", "And my guitar! We want to sing."),
        ];
        // The first three sentences belong to the three pages of introPanel; from index 3 on there
        // is one line for each thing.
        var part = new C3_L20_V3 { intersectionNo = 3 };
        Tell(part,
        [
            "This is our ship. It's new!",
            "I'm the captain. We want to go to an island.",
            "But look! Our things are on the beach.",
            .. things.Select(t => t.Line),
        ]);
        // The ship starts at x 1200 and sails to 230 while the first sentence is told. The last
        // page sets the things out in a row from -360 to 620, every second one 45 lower, in the
        // same order in which they are asked for later.
        part.introPanel = new Node("told")
        {
            With =
            {
                Group("page", 0, 0, World.Width, World.Height, Friend("bear", -620, Pose.Wave), Figure("🚢", 1200, 40, 620).Moves(230, 40, 0, 3)),
                Later(Group("page", 0, 0,
                    World.Width, World.Height,
                    Friend("bear", -620, Pose.Cheer),
                    Friend(Captain, 0, Pose.Wave, 1.15f),
                    Big("🏝️", 560, 130, 420).Comes(2.4f))),
                Later(Group("page", 0, 0, World.Width, World.Height,
                [
                    Friend("bear", -680, Pose.Think),
                    .. things.Select((t, i) => Figure(t.Picture, -360 + i * 245, -205 - i % 2 * 45, 220)),
                ])),
            },
        }.Fill();
        // The places are 240 apart. Only the first and the last, with i 0 and 4, get the extra 30,
        // so they sit at 175 and the three between them at 145.
        Node PlaceOf(int i, params IEnumerable<IPiece?> with) => Group($"place of {things[i].Name}",
            -480 + i * 240,
            145 + (i % 4 == 0 ? 30 : 0),
            200, 200, with);
        // The filled square of 200 lies over the thing's own picture of 190 in the same place. The
        // ship thus carries all its things from the start, and one comes into view when its cover
        // goes.
        part.slotItems = [.. things.Select((t, i) => Group("shadow", 0, 0, 200, 200,
            new Shape { Color = "#FFF6E0", Radius = 44, Border = 8, BorderColor = Color.SoftInk.Fade(.45f), Touchable = false },
            ShadowOf(t.Picture, 150)))];
        // Mixes the things so that they don't simply lie under their places: the columns are 1, 3,
        // 0, 2, 4, which puts the anchor at -240 and the box at 240. The 5 is the number of things
        // and has to change with it, or two would share a column.
        Node[] items = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -480 + (i * 2 + 1) % 5 * 240, -245, 190))];
        // A place and its item belong together through i, given once as slotIdx and once to Lying.
        // The hull and its round windows come before the places, and the loose items last, so that
        // they lie over the ship.
        part.quizPanel = Later(new Node("harbour")
        {
            With =
            {
                Outline.Stretched("M 0 18 L 100 18 L 88 92 Q 86 100 80 100 L 18 100 Q 12 100 10 92 Z", 0, 80, 1500, 400, "#E0685A"),
                Scenic.Box(0, 208, 1530, 34, 14, "#FFFFFF", "#DDE6F5"),
                SideBySide(6, 200).Select(x => Scenic.Oval(x, -40, 84, 84, "#FFFFFF", "#DDE6F5")),
                SideBySide(6, 200).Select(x => Scenic.Oval(x, -40, 60, 60, "#8FD0FF", "#4FA5E8")),
                things.Select((t, i) => PlaceOf(i,
                    new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i },
                    Pic(t.Picture, 0, 0, 190),
                    part.slotItems[i])),
                Friend(Captain, -800, Pose.Wave, .62f), Friend("bear", 800, Pose.Cheer, .62f), items,
            },
        }.Fill());
        (part.firstTutorialTarget, part.secondTutorialTarget) = (items[0][0], part.slotItems[0]);
        // The sign and the finger are stored in the part and placed in the scene by the same
        // expression, so the part holds the very nodes that are shown. The panels are set further
        // up, since they are read here.
        return On(Place.Beach,
            Scene(part, new DragDropPart(), part.introPanel, part.quizPanel, part.wrongSign = WrongSign(140), part.cursorObj = Later(Finger())));
    }

    // The ship's deck, with so much water on it.
    static Node Deck(float water, params IEnumerable<Node> with) => Page(Place.ShipDeck,
    [
        .. with,
        water > 0 ? Flat("water", 0, -540 + water / 2, 2000, water, Color.Blue.Fade(.55f), 0) : null,
    ]);

    // Each throws a bucket of water over board, and with the next wave it is back.
    static Node Bails(string who, float x, float at, float size = 1) => Friend(who, x, Pose.Hold, size, holds: "🪣").Feels(Feeling.Effort)
        .Turns(-14, at, .3f).Turns(14, at + .4f, .25f).Turns(0, at + .8f, .3f);

    /// <summary>
    /// Belongs to a Bails with the same start. The drop appears at + .5, while the bucket swings
    /// forward, flies for .6, and leaves at + 1.1, just as it arrives. Its x is 140 to the right of
    /// the one who throws: fox at -700, splash at -560.
    /// </summary>
    static Node Splash(float x, float at) => Pic("💦", x, 0, 190).Comes(at + .5f).Moves(x + 130, 330, at + .5f, .6f).Leaves(at + 1.1f);

    /// <summary>
    /// Deck gets the height of the water above the lower edge, so 250 puts its surface at -290. The
    /// third picture passes 0 and brings its own water, because that one moves. It sinks at .8, 1.8
    /// and 2.8, half a beat after the throws at .3, 1.3 and 2.3, and comes back higher each time,
    /// with its centre at -380, -370 and then -340. In the last picture the island and the
    /// captain's cheer share the time 4.4 and should be moved together.
    /// </summary>
    public Node V4() => Story(
        ([("pip", "Captain, where is the island?"), (Captain, "I can't see it. I can only see the ocean.")],
            Deck(0,
                Friend("pip", -330, Pose.UseATelescope, 1.1f),
                Friend(Captain, 430, Pose.Stand).Does(Pose.Eyes, 2.4f))),
        ([("fox surprised", "Why are my feet wet?"), ("pip scared", "Look! There is a hole! Help, we're sinking!")],
            Deck(250,
                Friend("fox", -330, Pose.Jump),
                Friend("pip", 100, Pose.Stand).Does(Pose.Head, 2.4f),
                Figure("🕳️", 480, -270, 260),
                Big("💦", 480, -100, 260))),
        ([(Captain, "Take a bucket, all of you! Water out, water out!"), ("bear tired", "I'm too tired. There is more and more water!")],
            Deck(0,
                Bails("fox", -700, .3f),
                Bails("pip", -330, 1.3f, 1.1f),
                Bails("bear", 180, 2.3f).Does(Pose.SitOnTheGround, 4).Feels(Feeling.Tired, 4),
                Friend(Captain, 700, Pose.Shout),
                Splash(-560, .3f), Splash(-190, 1.3f), Splash(320, 2.3f),
                Flat("water", 0, -385, 2000, 330, Color.Blue.Fade(.55f), 0)
                    .Moves(0, -420, .8f, .3f).Moves(0, -380, 1.2f, .4f).Moves(0, -415, 1.8f, .3f).Moves(0, -370, 2.2f, .4f)
                    .Moves(0, -405, 2.8f, .3f).Moves(0, -340, 3.4f, .8f))),
        ([("🐙", "Hello! Can I help you? I have eight arms."), ("pip happy", "Yes, please! Can you close the hole?")],
            Deck(330,
                Friend("pip", -700, Pose.Cheer),
                Friend("fox", -330, Pose.Wave).Feels(Feeling.Surprised),
                Octopus.Swims(330, -800, .8f, 2.4f, 2.7f, 3, 3.3f).Moves(330, -60, .2f, 1.2f))),
        ([("🐙", "One arm in the hole … and seven arms to wave!"), (Captain, "I can see an island! Hurray!")],
            Deck(0,
                Big("🏝️", 430, 75, 240).Comes(4.4f),
                Friend("pip", -760, Pose.Cheer),
                Friend("fox", -460, Pose.Wave),
                Pic("🕳️", 60, -270, 240),
                Octopus.Swims(60, -10, .72f, 1.8f, 2, 2.2f, 2.4f, 2.6f, 2.8f, 3),
                Friend(Captain, 760, Pose.Point).Does(Pose.Cheer, 4.4f))));

    // Everything has found a place on the ground, and Fish has found Bear's guitar.
    public Node V5()
    {
        // Comes after the anchor and hides its tip. It is part of both states, so when the anchor
        // is pulled up the sand stays where it was.
        static Node Sand(float x, float width) => Scenic.Oval(x, -375, width, 130, "#F2D9A0", "#DDB878");
        // A spot gets its picture from before, then everything that takes its place once it is
        // found: the closed box gives way to an open one with a bubble. Questions find their spot
        // by name, so they may come in another order than the spots, but the names have to agree.
        // Crab and fish end their moves where they began.
        return new CardQuizPart().LooksFor(Place.UnderSea,
            [Pic("🪸", 60, -240, 300), Pic("🪸", 400, -250, 280)],
            [
                Spot("anchor", -660, -190, 320, 340,
                    AsOne(Pic("⚓", -660, -215, 330).Turned(24), Sand(-660, 460)),
                    Pic("⚓", -660, -215, 330).Turned(24).Turns(0, .1f, .4f).Moves(-660, -40, .1f, .8f), Sand(-660, 460)),
                Spot("box", -250, -270, 270, 230,
                    Pic("📦", -250, -265, 280),
                    Pic("open-box", -250, -250, 310), Pic("🫧", -250, -60, 170).Moves(-230, 700, .2f, 3)),
                Spot("crab", -250, -75, 220, 170,
                    Pic("🦀", -250, -85, 190),
                    Pic("🦀", -250, -85, 210).Moves(-370, -60, .1f, .3f).Moves(-130, -60, .5f, .4f).Moves(-250, -85, 1, .3f)),
                Spot("shell", 230, -270, 200, 200,
                    Pic("🐚", 230, -275, 180),
                    Pic("🐚", 230, -275, 190), Pic("🌊", 230, -110, 150).Comes(.2f), Pic("🎵", 330, 10, 90).Comes(.6f)),
                Spot("guitar", 700, -110, 230, 330,
                    Pic("🎸", 700, -100, 380),
                    Pic("🎸", 700, -100, 380).Turns(12, .1f, .3f).Turns(-12, .5f, .3f).Turns(0, .9f, .3f),
                    Pic("🎵", 560, 170, 120).Comes(.2f),
                    Pic("🎶", 830, 200, 120).Comes(.6f)),
                Spot("fish", 640, 110, 230, 190,
                    Pic("🐠", 640, 100, 240),
                    Pic("🐠", 640, 100, 240).Moves(300, 250, .1f, .7f).Moves(640, 100, 1, .7f)),
            ],
            ("It's heavy, and the ship needs it. Where is the anchor?", "anchor"),
            ("Who can pinch your toes?", "crab"),
            ("Our box is in the ocean, too. Can you find it?", "box"),
            ("You can hear the sea in it.", "shell"),
            ("Who plays music here? She is blue and yellow!", "fish"),
            ("Oh no! Where is Bear's guitar?", "guitar"));
    }

    // The picture is a boat's sail, and the words are on board.
    public Node V6() => ChooseTheWord(words.Asking(
        ("ship", "A very, very big boat! What is it?"),
        ("canoe", "Row, row, row! What is it?"),
        ("anchor", "Plop! Down it goes, and the ship stays. What is it?"),
        ("island", "One tree, some sand, and the sea. What is it?"),
        ("captain", "Who says: Left! Right! Stop! Who is it?")))
        .Behind(
            Flat("mast", 195, 120, 36, 800, "#8A5A3B", 12),
            Outline.Stretched("M0 0 L100 50 L0 100 Z", 260, 490, 100, 80, "#E4572E"),
            Outline.Stretched("M0 0 L100 0 L90 100 L10 100 Z", 195, -255, 1480, 220, "#B8733F"));

    /// <summary>
    /// Six questions are asked about five things. A right tap turns an item from "normal" to
    /// "right", a wrong one leads to the next look of the ship, and the panel at the end offers
    /// another try. The part's lists have to be filled before the scene is put together.
    /// </summary>
    public Node V7()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("canoe", "🛶", "Look! Our things are in the water! Get the canoe."),
            ("captain", "captain", "Where is the captain? Get him out of the water!"),
            ("anchor", "⚓", "The anchor! It's heavy. Quick!"),
            ("suitcase", "🧳", "Somebody's suitcase is wet. Get it!"), ("octopus", "octopus", "Who is that, with eight arms? Get him, too!"),
        ];
        // The questions go captain, suitcase, canoe, octopus, anchor. Only they are mixed; the
        // table keeps its order because the click numbers come from it.
        int[] order = [1, 3, 0, 4, 2];
        // The index of the question that follows the five rescues.
        var part = new C3_L20_V7 { intersectionNo = things.Length };
        // Here the answers count from 0, unlike in V2, since the items call ClickItem with i
        // itself. Octopus is asked for twice, both times as 4.
        part.problems = [.. order.Select(i => Ask(things[i].Line, $"{i}")), Ask("Can you swim, Octopus? Yes! Put him back into the water.", "4")];
        // Hides the lower part of a picture by painting sea over it, so the colour must fit the
        // sea behind. The front sea grows darker downwards, so the items at -235 get a darker blue
        // than those at -70, which get the colour of its upper edge.
        static Node Ripples(Color sea) => Group("water", 0, -85, 0, 0,
            Scenic.Oval(0, 0, 290, 104, sea),
            Scenic.Stroke("M -120 -36 Q -80 -56 -40 -38 Q 0 -20 40 -38 Q 80 -56 120 -36", 9, "#D6F1FF"),
            Scenic.Stroke("M -80 6 Q -40 -11 0 5 Q 40 21 80 5", 7, "#D6F1FFAA"));
        // Who is in the water is wet up to the tummy.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name,
            -250 + i * 245, i % 2 == 0 ? -235 : -70, 260, 250,
            new Shape { Color = Color.Clear },
            Named("normal",
                Group("", 0, 0, 260, 250, Pic(t.Picture, 0, 20, 245), Ripples(i % 2 == 0 ? "#4299E5" : "#4FAEF2"))), Later(
                    "right",
                    Group("", 0, 0, 260, 250, new PopUp(), Pic("🛟", 0, -20, 270), Pic(t.Picture, 0, 30, 210)))).Calls(part.ClickItem, i))];
        // Makes a look for 0 mistakes and one for each mistake allowed, so the number follows
        // wrongClickMaxCount without a change here.
        part.shipObject = Group("ship", -600, 60, 640, 700, Enumerable.Range(0, part.wrongClickMaxCount + 1).Select(hits =>
        {
            // Each mistake lowers the ship by 58 and tilts it by 4 more: after three it stands at
            // -134 with an angle of -12.
            var ship = Pic("🚢", 0, 40 - hits * 58, 560);
            ship.Angle = hits * -4;
            // The splashes are spread evenly around the middle, 105 apart, and every second one is
            // 40 higher. With 0 mistakes the range is empty and there are none.
            var look = Group($"hits {hits}", 0, 0, 640, 700,
            [
                ship,
                .. Enumerable.Range(0, hits).Select(i => Pic("💦", (i - (hits - 1) / 2f) * 105, -100 + i % 2 * 40, 110)),
            ]);
            return hits == 0 ? look : Later(look);
        }));
        // The ship is only looked at. Its area reaches over that of the nearest items, whose
        // touches must get through.
        part.shipObject.Touchable = false;
        part.tryAgainPanel = Later(Cover("try again",
            Color.Ink.Fade(.4f),
            Panel("board", 0, 60, 1000, 520,
                Color.White,
                new PopUp(),
                Text("You sank the ship! Please try again.", 74, 0, 90, 900, 240, weight: 800),
                TextButton("again", "Again!", 0, -130, 400, 150, Color.Green, part.ClickTryAgain))));
        // Reaches from top down to -540, whatever the top: 20 gives a centre of -260 and a height
        // of 560.
        static Node Ocean(float top, Color colour) => Group("ocean", 0,
            (top - 540) / 2,
            World.Width, top + 540, new Shape { Color = colour, Bottom = "#2F7FD6", Touchable = false });
        // The ship lies between two seas. At first its lower edge is at -180 and the front sea
        // begins at -150, so about 30 of it are covered, and about 88 after one mistake. With the
        // front sea before the ship in the list, it would slide down without sinking.
        return On(Place.Sea,
            Scene(part,
            [
                Ocean(20, "#58BFFF"),
                part.shipObject,
                Ocean(-150, "#4FAEF2"),
                Figure("🏝️", 760, 165, 330),
                Friend("pip", 690, Pose.Point, .42f, 95),
                .. part.itemsList,
                part.wrongSign = WrongSign(160),
                part.tryAgainPanel,
            ]));
    }

    // Half of them are on the sea, and half of them are in it.
    public Node V8()
    {
        // Goes with the questions below, each of which has three names in its answer.
        var part = new C3_L20_V8 { rightMaxCountPerQuestion = 3 };
        // The function receives the picture and returns it with its movement, here two wobbles,
        // the second beginning at .8.
        static Node Sails(string name, Sprite picture, float x, float y, float size) => Playing(name,
            picture, x, y, size,
            boat => boat.Wobbles(8, 0).Wobbles(8, .8f));
        // Swims 70 to the left and 40 up, waits a moment, and is back in its place at 1.2, so it
        // can be an answer again. The bubble starts at .6 of the size above the centre and rises
        // to .9: for Octopus, at -215 with size 260, from -59 to 19.
        static Node Swims(string name, Sprite picture, float x, float y, float size) => Playing(name,
            picture, x, y, size,
            fish => fish.Moves(x - 70, y + 40, 0, .5f).Moves(x, y, .7f, .5f),
            Pic("🫧", x, y + size * .6f, 120).Comes(.2f).Moves(x, y + size * .9f, .3f, .8f));
        // The same nine things stay for all ten questions, so one thing may be right several
        // times; the ship is in five answers. Each name in an answer has to be spelled like the
        // name of a thing above it.
        var scene = part.LooksFor(Place.Sea,
            [Host()],
            [
                Playing("island", "🏝️",
                    800, 165, 330,
                    island => island,
                    Pic("🐒", 780, 270, 130).Comes(.1f)),
                Sails("ship", "🚢", 430, 165, 310),
                Sails("yacht", "🛥️", 110, 120, 250),
                Sails("canoe", "🛶", -230, 95, 250),
                Playing("captain", "captain",
                    -60, -115, 230,
                    captain => captain.Bobs(0, 40, .1f).Bobs(0, 40, .8f),
                    Pic("🛟", -60, -160, 230).Comes(.1f)),
                Swims("octopus", "octopus", -330, -215, 260),
                Swims("fish", "🐠", 190, -245, 210),
                Swims("whale", "🐳", 480, -160, 310),
                Playing("anchor", "⚓",
                    800, -195, 260,
                    anchor => anchor.Moves(800, -60, 0, .4f).Moves(800, -195, .6f, .3f)),
            ],
            ("Which three boats can carry us?", "ship,canoe,yacht"),
            ("They have no feet, but they can swim. Find three!", "octopus,fish,whale"),
            ("The captain wants his ship and its anchor.", "captain,ship,anchor"),
            ("I can see an island, a canoe and a fish.", "island,canoe,fish"),
            ("Octopus has an anchor for the yacht.", "octopus,anchor,yacht"),
            ("They all live in the ocean. Find three friends.", "octopus,fish,whale"),
            ("Where is the captain? On an island, with a whale!", "captain,island,whale"),
            ("Let's go over the ocean! What can we take?", "ship,canoe,yacht"),
            ("The captain sits in a canoe. Throw him the anchor!", "anchor,captain,canoe"),
            ("A ship, an island, and eight arms that wave!", "ship,island,octopus"));
        // Added once the scene is there, so the sign comes after all the things in it.
        scene.Add(part.wrongSign = WrongSign(150));
        return Closing(scene, Grows.Ship)
            .Lying(Scenic.Box(0, -245, 1960, 610, 0, "#6CC7FA", "#2F7FD6"))
            .Ends("fox", "The wind is good, and there is no hole. Goodbye!");
    }
}
