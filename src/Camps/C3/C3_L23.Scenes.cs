/*
 * Builds the scenes of a treasure hunt lesson, each V method returning a finished tree of nodes.
 * V2, V5 and V7 share a pattern: a local list holds all that belongs to a question, a part gets
 * the problems and clips made from it, nodes are tied to the part's click methods by position, and
 * Scene joins part and nodes. The others hand their lines and pictures to a ready-made form such
 * as Story, Dialogue or Closing. Small helpers draw sand, heaps and the cave for them.
 */
namespace Kestova.Camps;

/// <summary>An old map, a cross, and Grandpa's lost lunch.</summary>
public sealed class C3_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("X marks the spot", "❌");

    public override Place[] Places => [Place.Island, Place.Beach, Place.Classroom, Place.Forest, Place.Island, Place.Cave, Place.Beach, Place.Cave];

    public override string[] Hosts => ["pip", "fox", "fox", "zarir", "pip", "robot", "fox", "pip"];

    /// <summary>
    /// V6 picks from this list by position (0 treasure, 1 coin, 2 hole, 3 map), so a changed order
    /// would put its new questions on the wrong words.
    /// </summary>
    static readonly Word[] words =
    [
        new("treasure", "💎", "I can see a treasure!", "It's beautiful, and it's in the box. What is it?"),
        new("coin", "🪙", "This coin is old.", "It's small and round, and it's money. What is it?"),
        new("hole", "🕳️", "I can dig a hole.", "Careful! It's deep and dark. What is it?"),
        new("map", "🗺️", "The map shows the way.", "It shows the way. What is it?"),
    ];

    // Sand, with a cross or a hole in it.
    static Node Spot(float x, Sprite? on = null) => Group("spot",
        x, -300, 480, 190,
        Pill("sand", 0, 0, 480, 150, "#E3BE78"),
        on is null ? null : Pic(on, 0, 10, 170));

    // A heap of sand over somebody, and sand on its way there.
    static Node Heap(float x, float y) => Group("heap", x, y, 0, 0,
        Scenic.Cut("M -300 170 Q -240 -60 -90 -130 Q 0 -170 90 -130 Q 240 -60 300 170 Z", 20, "#F6DDA6", "#DDB878"));

    /// <summary>
    /// The dark opening is drawn after the rock, or the rock would cover it. Both outlines end at
    /// 300, so the opening reaches down to the ground.
    /// </summary>
    static Node Cave(float x) => Group("cave", x, 0, 0, 0,
        Scenic.Cut("M -390 300 L -370 0 Q -390 -260 -210 -340 Q -60 -450 110 -370 Q 360 -320 370 0 L 390 300 Z", 20, "#A3A9BC", "#767D94"),
        Scenic.Cut("M -250 300 L -230 -90 Q -200 -290 0 -290 Q 200 -290 230 -90 L 250 300 Z", 4, "#2B3148", "#151929"));

    /// <summary>
    /// Sits at x 170, in the middle of what V5 shows. The zoom of 1.6 makes the heap's 600 wide
    /// outline 960 wide, and y decides how much of the picture it hides.
    /// </summary>
    static Node Dune(float y)
    {
        var dune = Heap(170, y);
        dune.Zoom = 1.6f;
        return dune;
    }

    /// <summary>
    /// One shovelful: up for .35, down for .25, and gone at .6, the sum of both. Thrown at 3, it
    /// turns at 3.35 and lands at 3.6, while the heap on Pip in V1 rises from 3.4 to 3.7. Change
    /// these times together with the heap's.
    /// </summary>
    static Node Flies(float at) => Group("sand", 260, -260, 0, 0,
        Scenic.Oval(0, 0, 60, 50, "#EFCF8F"), Scenic.Oval(60, 40, 40, 36, "#F6DDA6"), Scenic.Oval(-50, 50, 46, 40, "#E3BE78"))
        .Comes(at).Moves(-100, 330, at, .35f).Moves(-440, 60, at + .35f, .25f).Leaves(at + .6f);

    /// <summary>
    /// Each entry pairs the spoken lines with the page they belong to. Pages are built separately,
    /// so what lasts from one to the next is placed again by hand: the heap on Pip ends the digging
    /// page at -310 and starts the next one there.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Look, Fox! An old map!"), ("fox", "I can see an X! There is a treasure!")],
            Page(Place.Room,
                Friend("pip", -760, Pose.Cheer, .8f),
                TreasureMap(60, 110, (-450, 60, "🏠"), (-120, -90, "🪨"), (190, 120, "bridge"), (450, -60, "🌴")),
                Friend("fox", 800, Pose.Point, .8f))),
        ([("pip", "Follow me! Here is the big stone."), ("fox", "Wait! You are too fast!")],
            Page(Place.Island,
                Figure("🪨", 420, -190, 380),
                Friend("pip", -1250, holds: "🗺️").Walks(60, .1f),
                Friend("fox", -1500).Walks(-480, .6f),
                Figure("👣", -710, -310, 130).Comes(2.6f))),
        ([("fox", "Now we go over the bridge. One, two, three …"), ("pip", "Careful! The crocodile is hungry!")],
            Page(Place.River,
                Flat("bridge", 0, -150, 1960, 50, "#A9704A", 20),
                Friend("pip", -1100, holds: "🗺️", y: -125).Moves(260, -125, .1f, 4.5f),
                Friend("fox", -1500, y: -125).Moves(-240, -125, .1f, 4.5f),
                Figure("🐊", 520, -245, 290).Moves(120, -245, 1, 4))),
        // Whatever Fox digs out lands on Pip.
        ([("pip", "Here is the X! We can dig here."), ("fox", "I dig, and I dig, and I dig!")],
            Page(Place.Island,
                Spot(190, "❌"),
                Friend("fox", 470, Pose.Point).Does(Pose.Dig, 2.6f),
                Friend("pip", -480, Pose.Cheer).Feels(Feeling.Surprised, 3.2f).Does(Pose.Stand, 3.2f),
                Heap(-480, -640).Moves(-480, -470, 3.4f, .3f).Moves(-480, -390, 4.3f, .3f).Moves(-480, -310, 5.2f, .3f),
                Flies(3), Flies(3.9f), Flies(4.8f))),
        ([("fox surprised", "A box! What is in it? Coins?"), ("pip", "Open it, Fox!")],
            Page(Place.Island,
                Spot(130, "🕳️"),
                Figure("chest", 130, -320, 330).Moves(130, -100, .3f, 1),
                Friend("pip", -480, Pose.Stand).Feels(Feeling.Happy),
                Heap(-480, -310),
                Friend("fox", 620, Pose.Cheer),
                Big("✨", 130, 200, 250).Comes(1.4f))),
        ([("pip", "Oh! A sandwich! It's green!"), ("grandpa", "My lunch! There it is! I lost it when I was a boy!")],
            Page(Place.Island,
                Spot(40),
                Figure("open chest", 40, -150, 380),
                Figure("🥪", 40, 90, 200),
                Figure("🪰", 170, 200, 80),
                Friend("pip", -620, Pose.Nose),
                Friend("fox", 430, Pose.Think, .95f),
                Friend("grandpa", 1300, Pose.Cheer, .95f).Walks(800, 2.2f))));

    /// <summary>
    /// The told half digs each thing out of the sand, and the asked half shows all eight in two
    /// rows to choose from. Both are made from this list, and a thing's position in it is also its
    /// answer.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture, string Told, string Asked)[] things =
        [
            ("map", "🗺️", "This is our map. It shows the way.", "It shows the way. What is it?"),
            ("feet", "👣", "Look at the sand! Follow the feet.", "Somebody was here! What can we follow?"),
            ("X", "❌", "The X is red.", "Dig here! What marks the spot?"),
            ("hole", "🕳️", "We dig, and there is a big hole.", "It's deep and dark. What is it?"),
            ("box", "chest", "In the hole there is a box.", "It's closed! Where is the box?"),
            ("key", "🗝️", "The old key can open it.", "What can open the box?"),
            ("coins", "🪙", "There are coins in it!", "It's round, and it's money. What is it?"),
            ("treasure", "💎", "And a treasure! It's blue and beautiful.", "It's blue and beautiful. What is it?"),
        ];
        int[] asked = [2, 5, 1, 7, 3, 6, 0];
        var part = new C3_L23_V2 { intersectionNo = things.Length, _rightClickAudioClip = Spoken("Yes! Well done!") };
        // Eight told lines without an answer, then seven questions with one; the first of these is
        // problem 8, which asks for the X and has the answer "2".
        part.problems = [.. things.Select(t => Ask(t.Told)), .. asked.Select(i => Ask(things[i].Asked, $"{i}"))];
        // Each lies under the sand until it is told about.
        static Node Hidden(string name, Sprite picture, float x, float y, float size)
        {
            // Sand and thing are kept in variables because each is used twice: as a child of the
            // group and as a target of ComesAlive.
            var sand = Scenic.Oval(0, -size * .3f, size * .95f, size * .42f, "#F9E3B0", "#DDB878");
            var thing = Later(Pic(picture, 0, 0, size, new Springy()));
            // The order makes the burial: mound behind, thing in between, sand in front. When
            // ShowItem activates "right", ComesAlive inside it wakes up, and the sand gives way to
            // the thing.
            return Group(name,
                x, y, size, size,
                Mound(size),
                thing, sand,
                Later("right", Group("", 0, 0, size, size, new Sparkling(), new ComesAlive { Waits = sand, Does = thing })));
        }
        // Here i starts again at 0 on each sheet, so both sheets use the same four spots, at x
        // -290, 50, 390 and 730, with every second one 110 lower.
        part.introPanel = new Node("told")
        {
            With =
            {
                things.Chunk(4).Select(sheet => Group("sheet", 0, 0, World.Width, World.Height,
                    sheet.Select((t, i) => Hidden(t.Name, t.Picture, -290 + i * 340, -60 - i % 2 * 110, 300)))),
            },
        }.Fill();
        // Here i runs through all eight. The first four form the upper row, and the others a lower
        // row shifted 85 to the right. The key, 5, lands at -310 + 335 + 85 = 110 and y -225.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name,
            -310 + i % 4 * 335 + i / 4 * 85, i < 4 ? 5 : -225, 230, 215,
            new Shape { Color = Color.Clear },
            RightMark(230, 215),
            Mound(240),
            Pic(t.Picture, 0, 0, 215)).Calls(part.ClickItem, i))];
        // Hidden at first, so that nothing can be chosen while the things are still being told.
        part.quizPanel = Later(new Node("asked") { With = { part.itemsList } }.Fill());
        return On(Place.Beach, Scene(part, part.introPanel, part.quizPanel, Host(Pose.Dig), part.wrongSign = WrongSign(180)));
    }

    /// <summary>
    /// All measures are shares of size, so the mound fits under a picture of any size: for 240 it
    /// is 276 wide and 72 high, about 101 below the middle.
    /// </summary>
    static Node Mound(float size) => Scenic.Oval(0, -size * .42f, size * 1.15f, size * .3f, "#E9C98C", "#D4AC68");

    public Node V3() => Tracing(
        ("x", new("fox", "🦊", "Fox has an x at the end. Fox!", "")),
        ("x", new("box", "📦", "Box has an x at the end. Box!", "")),
        ("X", new("six", "6️⃣", "Six has an x at the end. Six!", "")));

    // Zarir runs and digs, and Snail finds what he runs past.
    public Node V4()
    {
        // Each entry holds who speaks and how, the line, and what else happens on stage. The seven
        // lines are counted again in Take(7) below, so a line more or less must change that number
        // too.
        var talk = Dialogue(
            ("zarir happy runs right at 100 🗺️", "Follow me, Snail! I want to find a treasure!", "snail at -700 size 1.3"),
            ("snail worried", "Wait for me! I have only one foot!", "zarir runs right at 500"),
            ("zarir effort digs at 760", "No coin here, no coin there … nothing!", "snail at -560"),
            ("snail surprised", "Oh! What is this under my foot?", "✨ at -520 -330 size .5, zarir surprised"),
            ("zarir surprised jumps at -90", "It's a coin! Where did you find it?", "✨ goes, 🪙 at -330 -290 size .5"),
            ("snail proud", "On your way, Zarir. You were too fast!", "zarir shy"),
            ("zarir laughs crawls right at 130", "Ha, ha! Now I follow you!", "🪙 goes, snail happy right at 640"));
        // Seven holes in a row, and in the end a way that glitters.
        Node[] pages = [.. talk.Children.Take(7), talk["EndFrame"]];
        // Pages 2 and up run from the line where Zarir starts digging to the end frame. Fill is
        // called here once for each of them; the coin loop below works on pages that have already
        // had it.
        foreach (var page in pages[2..]) page.Fill().Add(Group("holes", 0, 0, 0, 0, SideBySide(7, 150).Select(x => Pic("🕳️", x + 190, -290, 130))));
        // Pages 6 and 7 are the last line and the end frame. The coins are added after the holes
        // and so lie over them.
        foreach (var page in pages[6..]) page.Add(Group("coins", 0, 0, 0, 0,
            SideBySide(9, 150).Select((x, i) => Pic("🪙", x - 180, -315 + i % 2 * 50, 100))));
        return talk;
    }

    /// <summary>
    /// Seen is what the question is about; Right and Wrong are the two answers to choose from.
    /// </summary>
    public Node V5()
    {
        (string[] Lines, Sprite Right, Sprite Wrong, IPiece[] Seen)[] scenes =
        [
            (["The map says: Go to the big stone.", "Where do we go?"], "🪨", "🌴",
                [Figure("🗺️", 170, 215, 480), Big("🪨", 260, 200, 150), Pic("🦊", 80, 250, 110)]),
            (["We want to dig a hole.", "What do we need?"], "⛏️", "fork", [Dune(10), Big("❌", 170, 105, 220)]),
            (["Here is a river, but there is no bridge.", "What can we take?"], "🛶", "🚲",
                [Figure("river", 170, 215, 450), Figure("🐟", 180, 240, 140)]),
            (["It's dark in the cave.", "What do we need?"], "🔦", "🕶️", [Cave(170), Big("👀", 170, 150, 190)]),
            (["The box is closed.", "What can open it?"], "🗝️", "🪶", [Figure("chest", 170, 190, 440), Dune(-140)]),
            (["Hurray! We have the treasure.", "And now I'm hungry! What can I eat?"], "🥪", "💎",
                [Figure("open chest", 170, 190, 440), Figure("🪙", 95, 280, 115), Figure("💎", 235, 290, 125), Dune(-140)]),
        ];
        var part = new C3_L23_V5 { clipYes = Spoken("Yes! Follow me!"), clipNo = Spoken("Hmm, no. Think again."), wrongSign = WrongSign(200) };
        // The right one isn't always on the same side.
        part.problems = [.. scenes.Select((s, i) => Ask(string.Join(' ', s.Lines), $"{i / 2 % 2}"))];
        // Problems hold the lines joined into one text, phrases the same lines as separate pieces.
        // Both run through scenes in the same order, so entry i belongs to the same question in
        // each.
        part.phrases = [.. scenes.Select((s, i) => Paced(i, s.Lines))];
        // Index 0 stands at x -60 and index 1 at 400. The index also goes to ClickBtn, so it must
        // mean the same as the "0" or "1" in the problem.
        Node Answer(Sprite picture, int index) => Panel(picture.Name,
            -60 + index * 460, -170, 330, 300, Color.White,
            RightMark(330, 300),
            Pic(picture, 0, 0, 230)).Calls(part.ClickBtn, index);
        // i / 2 % 2 gives 0, 0, 1, 1, 0, 0 and is the side of the right answer. For the river, i =
        // 2, it is 1: the bicycle takes index 0, the canoe index 1, and the problem's answer is
        // "1". The sum stands here twice and once in problems; all three must stay equal.
        part.itemsList = [.. scenes.Select((s, i) => Later(Group("scene",
            0, 0, World.Width, World.Height,
            Group("seen", 0, 0, World.Width, World.Height, s.Seen),
            Group("answers", 0, 0,
                World.Width, World.Height,
                Answer(i / 2 % 2 == 0 ? s.Right : s.Wrong, 0),
                Answer(i / 2 % 2 == 0 ? s.Wrong : s.Right, 1)))))];
        // All scenes are made hidden, so the first has to be shown by hand.
        part.itemsList[0].Show();
        return On(Place.Island, Scene(part, [Host(Pose.Think), Friend("fox", 780, Pose.Hold, .9f, holds: "🗺️"), .. part.itemsList, part.wrongSign]));
    }

    public Node V6()
    {
        // The words are copied by with, so the shared list keeps its own questions while this
        // round asks new riddles. Stone and island are not in that list and are made here.
        var scene = TapAndSee(
            [
                words[2] with { Question = "You dig, and it gets bigger." },
                words[1] with { Question = "Give it to the baker, and take a cake." },
                words[3] with { Question = "It's made of paper, and it knows the way." },
                new("stone", "🪨", "", "Ten friends can't carry it."),
                new("island", "🏝️", "", "The sea is on every side of it."),
                words[0] with { Question = "Everybody looks for it. How it shines!" },
            ],
            Then.FallsIn);
        // Done after the scene is built, because the box is made by TapAndSee. It needs a node
        // called "box" with a Picture below it; without the picture this line throws.
        scene["box"].Below<Picture>()!.Sprite = "open chest";
        return scene;
    }

    // Fox walks over the map, from place to place.
    public Node V7()
    {
        (string Line, float X, float Y, Sprite Picture)[] way =
        [
            ("Let's follow the map! Begin at the little house.", -560, 150, "🏠"),
            ("Walk to the big stone.", -330, -130, "🪨"),
            ("Now go over the bridge.", -90, 130, "bridge"),
            ("Say hello to the sleepy crocodile. Sh!", 150, -130, "🐊"),
            ("Walk to the two trees.", 350, 150, "🌴"), ("The X marks the spot! Dig here!", 560, -90, "❌"),
        ];
        // The order of way is the solution: ClickItem accepts place i only for question i, so the
        // problems carry no answer of their own. The part's views stay empty, and its pauses for
        // them are skipped.
        var part = new C3_L23_V7 { clipRight = Spoken("Yes, that's the way!"), problems = [.. way.Select(w => Ask(w.Line))] };
        // The same list gives the map its places. The map's own cross is then hidden, because here
        // the X is a place to tap, and a second palm is added since the line speaks of two trees.
        var map = TreasureMap(0, 90, [.. way.Select(w => (w.X, w.Y, w.Picture))]);
        map["cross"].Hide();
        map["🌴"].Add(Pic("🌴", 85, -12, 125));
        part.itemsList = [.. way.Select((w, i) =>
        {
            // Places are found by the name of their picture, so each picture may stand in way just
            // once; a repeated one would give two questions the same node.
            var place = map[w.Picture.Name];
            // The part shows "right" or "wrong" below the tapped place, and Lacks reports a place
            // that has none, so each gets both marks here.
            place.Add(new Shape { Color = Color.Clear });
            place.Add(RightMark(150, 150));
            place.Add(WrongSign(100));
            return place.Calls(part.ClickItem, i);
        })];
        // Fox is a child of the map like the places he is sent to, and is added last so that he
        // walks over them. He starts at the lower left, before the little house.
        part.walker = map.Add(Pic("🦊", -660, -230, 130));
        return On(Place.Beach, Scene(part, map, Friend("pip", -830, Pose.Point, .62f), Friend("grandpa", 840, Pose.Wave, .58f)));
    }

    // The treasure island, before the way home.
    public Node V8() => Closing(new C3_L03_V8().LooksFor(Place.Beach, [Pic("🌴", 820, 110, 700), Host()],
        [
            Playing("map", "🗺️",
                -230, 130, 350,
                map => map.Grows(1.2f, 0, .3f),
                Pic("🦊", -330, 130, 100).Comes(.2f).Moves(-120, 150, .3f, 1.2f)),
            Playing("treasure", "💎",
                300, 50, 230,
                treasure => treasure.Moves(300, 200, 0, .4f).Turns(360, 0, .8f),
                Pic("open chest", 300, -40, 300),
                Pic("✨", 440, 250, 170).Comes(.3f)),
            Playing("feet", "👣",
                -270, -220, 240,
                feet => feet,
                Pic("👣", -120, -250, 200).Comes(.1f),
                Pic("👣", 20, -210, 200).Comes(.5f),
                Friend("duck", 150, Pose.Walk, .5f).Comes(.8f)),
            Playing("hole", "🕳️",
                60, -270, 270,
                hole => hole,
                Friend("mouse", 60, Pose.Cheer, .6f, -270).InAHole().Comes(.2f)),
            Playing("X", "❌",
                420, -245, 220,
                cross => cross.Leaves(.8f),
                Pic("⛏️", 520, -90, 190).Turns(60, 0, .3f).Turns(0, .3f, .2f).Turns(60, .5f, .3f),
                Pic("chest", 420, -225, 230).Comes(.8f)),
            Playing("coin", "🪙",
                740, -230, 220,
                coin => coin.Moves(740, 60, 0, .5f).Turns(720, 0, 1).Moves(740, -230, .5f, .5f)),
        ],
        ("Open it on the table. Where are we?", "map"),
        ("Where is the X? Dig there!", "X"),
        ("I can dig a hole. Can you see it?", "hole"),
        ("It's gold and round, with two sides.", "coin"),
        ("It's blue, and it shines like a star.", "treasure"),
        ("Follow me! Look where I walked.", "feet"),
        ("Careful! Don't fall in!", "hole"),
        ("Left or right? Ask the paper!", "map"),
        ("Box and fox have it at the end.", "X"),
        ("One ice cream, please! What do I give?", "coin")), Grows.Ship).Ends("pip", "We have the treasure. Let's sail home!");
}
