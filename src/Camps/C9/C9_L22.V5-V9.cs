/*
 * Builds five scenes on superlatives: a missing word to choose, a song, a talk in pictures, a game
 * where a flag goes to the record, and sentences whose pictures move along with the words. V6 and
 * V7 pass lines and pictures straight to a helper, while V5, V8 and V9 also create the part that
 * runs the scene. V5 and V8 first set up their rows, then the part, then the nodes that part and
 * scene share, and put the stage together last. The small static methods only make or change
 * nodes, and no state outlives a call.
 */
namespace Kestova.Camps;

// The slowest of all is always the first.
public sealed partial class C9_L22
{
    /// <summary>
    /// Place comes first here, but Friend takes y after the size. Both are floats, so numbers in
    /// the wrong order would compile and give a snail as large as her height.
    /// </summary>
    static Node Snail(float x, float y, float size, Pose pose, Sprite? holds = null) => Friend("snail", x, pose, size, y, holds);

    // It lives where no light comes, and has its own.
    static Node Lantern(float x, float y, float size) => Group("lantern fish", x, y, size, size,
        Pic("soft light", -size * .3f, size * .24f, size * .9f).Shining(),
        Stroke($"M 0 0 Q {-size * .1f:0} {-size * .22f:0} {-size * .26f:0} {-size * .1f:0}", size * .025f, "#E58A3A").At(-size * .03f, size * .13f),
        Pic("🐠", 0, -size * .08f, size * .62f),
        Oval(-size * .3f, size * .24f, size * .12f, size * .12f, "#FFFBE0", "#FFE27A"));

    /// <summary>
    /// A row holds the hint, the sentence with its gap, the word, the picture and what waits for
    /// the word. Each of the six words is the answer once, so a new word needs a row of its own to
    /// keep that.
    /// </summary>
    public Node V5()
    {
        // The order counts in three ways: it numbers the words for num, it is the order of
        // m_words, and it puts the words on the board. "heaviest" is 2 in all three, though its
        // question is the fifth.
        string[] choice = ["coldest", "highest", "heaviest", "longest", "driest", "deepest"];
        // A wavy line of 101 points, from -1000 to 1000 in steps of 20, with y between 30 and 190
        // and a wave about every 24 points. It is an array because two cords use it: sand 110 wide
        // and water 84 wide, which leaves a bank of 13 on each side.
        Vector2[] bends = [.. Enumerable.Range(0, 101).Select(i => new Vector2(i * 20 - 1000, 110 + MathF.Sin(i * .26f) * 80))];
        (string One, string Other, string Answer, Node Seen, Node Then)[] shows =
        [
            ("You can't climb any higher.", "Everest is the … mountain.", "highest",
                View(Place.Mountains, 1.5f, 0, 180, Pic("🏔️", -420, 60, 380), Pic("🏔️", 430, 80, 430), Pic("🏔️", 0, 170, 860).Floating(), Friend("bear", -620, Pose.PointUp, .95f, -80)),
                Snail(-60, 250, .34f, Pose.Wave).Meant()),
            ("A little boat needs weeks and weeks to reach the sea.", "The Nile is the … river.", "longest",
                View(Place.Hills, 1.5f, 0, 260, Cord("#F6E0AE", 110, bends), Cord("#5CC4F0", 84, bends),
                    Pic("⛵", -420, 270, 330).Moves(-200, 160, .2f, 3), Friend("🐊", 620, Pose.Sleep, 1, -60), Friend("bear", -620, Pose.Shrug, .95f, -90)),
                Snail(-130, 70, .4f, Pose.Cheer).Meant()),
            ("Your soup is ice before you find the spoon.", "Brrr! It's the … place on Earth.", "coldest",
                View(Place.Snow, Mood.Snow, 1.4f, 0, 200, Friend("bear", -430, Pose.Shoulders, 1.1f, -80).Trembles(.2f).Trembles(1.4f), Pic("soup", 230, 60, 480), Pic("🧊", 230, 190, 330)),
                Snail(610, -70, .8f, Pose.Hold, "🧣")),
            ("The umbrella shop closed long ago.", "Not one drop! It's the … desert.", "driest",
                View(Place.Desert, 1.4f, 0, 200, Friend("bear", -480, Pose.Hold, 1.1f, -80, "☂️").Feels(Feeling.Tired), Pic("shop-door-closed", 200, 200, 560)),
                Snail(610, -70, .8f, Pose.Drink, "lemonade")),
            ("He needs a whole garden for breakfast.", "He's the … animal on land.", "heaviest",
                View(Place.Garden, 1.5f, 0, 230, Friend("🐘", 160, Pose.Stand, 1.7f, -80), Friend("mouse", 660, Pose.Shrug, .5f, -80), Friend("bear", -640, Pose.Shrug, .7f, -80)),
                Snail(222, 322, .3f, Pose.Cheer).Meant()),
            ("You drop a coin, and it falls for an hour.", "It's the … place in the sea.", "deepest",
                View(Place.DeepSea, 1.3f, 0, 160, Diver("bear", -460, -90, .72f), Pic("🪙", 60, 400, 230).Moves(60, 20, .2f, 4)),
                AsOne(Snail(260, -70, .8f, Pose.Hold, "🪙"), Lantern(590, 200, 440))),
        ];
        // One string for the text and the voice, so that what is read and what is heard stay the
        // same.
        const string hello = "Good evening! One word is missing every time.";
        // The width of 2900 belongs to the board below: Across gives six words .6 of it, 1740, or
        // 290 for each, and the places on the board are 290 apart too. Change one and the words
        // leave their places.
        var part = new C9_L22_V5
        {
            // Its middle is as wide as the stage, and the words stand there.
            s_parent = Group("show", 0, 0, 2900, 1080),
            m_words = choice,
            right_sound = Spoken("Ding!"),
            wrong_sound = Spoken("Oh no!"),
            m_Btn = Later(WordChoice("txt")),
        };
        // The buttons are one node for all the pages, so adding this once is enough. It has to
        // come after m_Btn is set, and WordChoice must have a child named "right".
        part.m_Btn["right"].Add(new Sparkling());
        // What waits for the word lies in the same group as the picture, so both are shifted and
        // enlarged together. The sentence with the gap isn't drawn here; it is txt[1], which a
        // right tap shows with the word in it. Zip stops at the shorter list, so a seventh word
        // would get no place until the 6 is changed.
        part.data =
        [
            new() { s_obj = Later(Opening()), txt = [hello], sound = [Spoken(hello, "zarir")] },
            .. shows.Select(s => new C9_L22_V5_data
            {
                s_obj = Later(AsOne(
                    Group("seen", 0, -108, World.Width, World.Height, s.Seen, Later(AsOne(new WaitsForWord(), s.Then))).Sized(1.2f),
                    // The words lie on a long board.
                    Plank(0, -280, 1880, 140),
                    AsOne(choice.Zip(SideBySide(6, 290), (word, x) => Flat("place", x, -278, 274, 106, "#FFFDF5", 34).With(Text(word, 54, 0, 0, 264, 90, weight: 800)))))),
                txt = [s.One, s.Other],
                sound = [Spoken(s.One), Spoken(s.Other)],
                num = Array.IndexOf(choice, s.Answer),
            }),
        ];
        // Reads the pages back from data, so that part and stage share them. Building them again
        // here would leave the part working on nodes nobody sees.
        return On(Place.Theatre, Scene(part, [part.s_parent, part.m_Btn, .. part.data.Select(d => d.s_obj)]));
    }

    /// <summary>
    /// Used for the first page alone, which has no word to find. The snail's 215 sets her on the
    /// cup, whose upper edge is at -60 + 280 = 220.
    /// </summary>
    static Node Opening() => Group("opening", 0, 0, World.Width, World.Height, View(Place.Theatre, 1.2f, 0, 0,
        Friend("zarir", -420, Pose.Explain, 1.2f),
        Pic("🏆", 330, -60, 560, new Springy()),
        Snail(330, 215, .4f, Pose.Hush).Meant()));

    /// <summary>
    /// Each line of the song has its picture, and the lines rhyme in pairs, so their order matters.
    /// In a path y grows downwards, unlike in the scene: the river is 820 wide at y 600, near us,
    /// and 20 wide at its source at -60. The boat moves and grows with the same times, .2 and 2, so
    /// it seems to come closer.
    /// </summary>
    public Node V6() => Song("bear",
        ("The highest mountain touches the sky!",
            View(Place.Mountains, 1.5f, 0, 60,
                Pic("🏔️", 0, -130, 1200),
                Snail(-90, 272, .5f, Pose.Cheer).Meant(),
                Friend("bear", -560, Pose.Wave, 1.15f),
                Friend("fox", 590, Pose.Dance, 1.05f))),
        ("The longest river says bye-bye!",
            View(Place.Mountains, 1.2f, 0, 40,
                // From the mountains to our feet.
                Scenic.Cut("M -460 600 C -250 330 420 330 300 190 C 220 90 -160 130 -60 20 C -30 -20 60 -40 90 -60 L 110 -56 C 60 -10 60 20 40 50 C 60 100 420 80 500 200 C 620 380 60 380 360 600 Z", 30, "#7CC8F7", "#2F8FDC"),
                Friend("bear", -600, Pose.Wave, 1.2f, -420),
                Pic("⛵", 130, -230, 330).Moves(330, -90, .2f, 2).Grows(.6f, .2f, 2),
                Friend("mouse", 700, Pose.Wave, 1.6f, -420))),
        ("The deepest ocean is dark and blue,",
            Page(Place.UnderSea,
                Flat("dark", 0, 0, 2000, 1100, "#0B2A5590", 0),
                Diver("bear", -360, -320, 1.05f),
                Lantern(400, 60, 900))),
        ("But the best place on Earth is here with you!",
            Page(Place.ShipDeck,
                Together("bear", Pose.Hug, "panda", 60, 1.1f),
                Friend("fox", -520, Pose.Cheer, 1),
                Friend("mouse", -800, Pose.Cheer, 1.1f),
                Friend("owl", 640, Pose.Clap, 1.05f))));

    /// <summary>
    /// Five friends speak of their own records or troubles before the snail, whose line only makes
    /// sense after theirs. The ice stands after the panda in the list and covers the feet, so it
    /// goes through SeenThrough.
    /// </summary>
    public Node V7() => TalkInPictures(
        View(Place.Kitchen, Mood.Day, 1.2f, Friend("rabbit", -620, Pose.Laugh, 1), Friend("fox", -290, Pose.Laugh, 1), Friend("bear", 60, Pose.Laugh, 1), Snail(420, Ground, .9f, Pose.Hold, "🏅"), Friend("mouse", 740, Pose.Hug, .9f)),
        ("rabbit proud", "My carrot is the longest!", View(Place.Kitchen, Mood.Day, 1.5f, Friend("rabbit", -600, Pose.Explain, 1.15f), Stretched("🥕", 330, -60, 1500, 620).Turned(-38).Floating())),
        ("fox happy", "And my sandwich is the tallest!", View(Place.Kitchen, Mood.Day, 1.3f, Friend("fox", -430, Pose.PointUp, 1.2f), AsOne(Enumerable.Range(0, 6).Select(i => Pic("🥪", 330 + i % 2 * 20, -230 + i * 120, 330))))),
        ("panda sick", "My feet are the coldest.", View(Place.Kitchen, Mood.Day, 1.7f, Friend("panda", 0, Pose.Shoulders, 1.5f, -380).Trembles(.2f).Trembles(1.3f), SeenThrough(Pic("🧊", 0, -290, 520).Floating()), Pic("❄️", -430, 230, 200), Pic("❄️", 460, 60, 160))),
        ("bear surprised", "My cup is the deepest. I can't see the tea!",
            View(Place.Kitchen, Mood.Day, 1.5f, Friend("bear", -40, Pose.Bow, 1, -90).Meant(), Cut("M -330 -260 H 330 L 270 260 H -270 Z", 50, "#8FD3F5", "#4F9FD8").At(60, -190),
                Stroke("M 0 0 C 190 0 190 230 -30 230", 56, "#5FB0E4").At(370, -60))),
        ("mouse angry", "And my slice is the driest. Who took the jam?", View(Place.Kitchen, 1.9f, 0, 100, Oval(280, -300, 720, 170, Color.White, "#D5DDEE"), Pic("dry toast", 280, -130, 480), Friend("mouse", -430, Pose.Shout, 1.5f, -380))),
        ("snail shy", "Me. I wanted to be the sweetest, just once.", View(Place.Kitchen, 1.9f, 0, 100, Snail(-160, -400, 1.9f, Pose.Stand).Feels(Feeling.Shy), Pic("🫙", 520, -160, 460), Oval(520, -190, 230, 160, "#E8365A", "#B91F45"))));

    /// <summary>
    /// Changes the node it is given and returns that same node, so that it fits into a list of
    /// pieces. A node used elsewhere too would turn pale there as well.
    /// </summary>
    static Node SeenThrough(Node ice)
    {
        ice.Opacity = .6f;
        return ice;
    }

    /// <summary>
    /// The wrong spots are meant to tempt. The three mountains all stand at about -210, where
    /// "hill" is the widest with 520 but reaches only 170, while "peak" reaches 54 + 268.5 = 322.5.
    /// In the same way the brook and the short well are the broadest. Right must follow when spots
    /// change places.
    /// </summary>
    public Node V8()
    {
        (string Line, string Then, Place Place, (string Name, Node Look)[] Spots, int Right, Node Comes)[] asked =
        [
            ("Three mountains: which one is the highest?", "You can see the sea from here.", Place.Meadow,
                [
                    ("peak", Stretched("🏔️", 0, 54, 400, 537)),
                    ("hill", Stretched("🏔️", 0, -20, 520, 380)),
                    ("rock", Stretched("🏔️", 0, -45, 430, 330)),
                ],
                0, Snail(-34, 90, .28f, Pose.Cheer).Meant()),
            ("Three rivers: which one is the longest?", "Even the fish use a map.", Place.Meadow,
                [("stream", Bends(-20)), ("brook", Bends(40, 2)), ("bends", Bends(170))], 2,
                Pic("⛵", -120, 100, 120).Moves(130, 40, .1f, .8f).Moves(-130, -40, .9f, .8f).Moves(0, -110, 1.7f, .8f)),
            ("Three wells: which one is the deepest?", "Hello! … hello … lo …", Place.Farm,
                [("short rope", Well(90, 1.9f)), ("long rope", Well(222)), ("rope", Well(150, 1.3f))], 1, Pic("🐸", 0, -60, 120)),
            ("Three beds: which one is the coldest?", "The penguin is sleeping like a baby.", Place.Snow,
                [("ice", Bed("🧊")), ("cactus bed", Bed("🌵")), ("teddies", Bed("🧸"))], 0, Pic("🐧", -20, 90, 270)),
            ("Three gardens: which one is the driest?", "Don't water him. He likes it dry.", Place.Desert,
                [("tulips", Garden("🌷", "💧")), ("lettuce", Garden("🥬", "🌧️")), ("cactus", Garden("🌵", "☀️"))], 2, AsOne(Pic("🕶️", -90, -50, 110), Pic("🌸", 80, 10, 90))),
        ];
        // A spot is 410 * 1.4 = 574 wide and the next begins 42 after it. The three reach 903 to
        // each side, and the land 928, so there is little room to make them larger.
        const float width = 1880, height = 700, larger = 1.4f;
        // The text stands beside the record, not on it. Spots are at -616, 0 and 616; for the
        // first, a text of 560 around 100 begins at -180, where the spot has ended at -329. It is
        // an array because Follows and textPanel need the same nodes.
        var texts = asked.Select(a => Later(Panel("says", a.Right switch { 0 => 100, 1 => 510, _ => -100 }, 415, 560, 170,
            Color.White,
            new Springy(),
            Text(a.Then, 54, 0, 0, 520, 160, weight: 800)))).ToArray();
        // Entry q of each list belongs to question q. The first problem becomes "flag,peak",
        // without the number of its picture, so names must differ everywhere: that is why there is
        // a "cactus bed" beside the garden's "cactus".
        var part = new C9_L22_V8
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            startText = "In every picture there's one record. Give it a flag!",
            startAudio = Spoken("In every picture there's one record. Give it a flag!", "bear"),
            problems = [.. asked.Select(a => Ask(a.Line, $"flag,{a.Spots[a.Right].Name}"))],
            // Any flag will do; in this order they say what belongs to the questions.
            dragItems = [.. asked.Select(a => new Card { _identifier = "flag", _sprite = "🚩", _rightaudio = Spoken(a.Then) })],
            dragItemList = [.. asked.Select(_ => DragCard("flag", 170, 170, "🚩").With(new ItemSetSiblingIndex()))],
        };
        // Look and "right" are enlarged by the same factor, so what comes still fits what it
        // stands on. Comes is copied since each of the three spots has a "right", and the arrays
        // keep these nodes for both uses below.
        Node[][] spots = [.. asked.Select((a, q) => a.Spots.Select((spot, i) => Group(spot.Name, (i - 1) * 440 * larger, -20 * larger, 410 * larger, 480 * larger,
            new Shape { Color = Color.Clear },
            spot.Look.Sized(larger),
            Later("right", AsOne(new Sparkling(), new Follows { then = texts[q] }, a.Comes.Copy(), Pic("🚩", 60, 190, 150, new PopUp())).Sized(larger)),
            Later("right1", AsOne()))).ToArray())];
        // One flat row of fifteen, three for each question: "long rope" is number 3 * 2 + 1 = 7.
        PlacesFor(part, [.. spots.SelectMany(s => s)]);
        // Rows 1 and 2 of asked are special: the rivers get a drawn meadow instead of their Place,
        // and the wells get earth over the backdrop. The earth is inside the mask, which trims it
        // to the land's round corners. The spots lie outside the mask and after the land, so
        // nothing of it covers them.
        part.img = [.. asked.Select((a, q) => Panel("picture", 0, 170, width, height, Color.White,
            Group("land", 0, 0, width - 24, height - 24, new Mask { Radius = 34 },
                // Rivers are seen from above.
                q == 1 ? AsOne(Flat("grass", 0, 0, width, height, "#A6DC86", 0), Flat("sand", 0, -300, width, 130, "#F3E2AE", 0), Box(0, -320, width, 130, 0, "#6CC4F4", "#2F8FDC"),
                    Pic("🐳", 310, -300, 110), Pic("🌳", -320, 60, 130), Pic("🏡", 320, 190, 150)) : new Node("place")
                {
                    Size = new(width, width * .5625f),
                    With = { new Backdrop(a.Place) },
                },
                // One looks into the ground.
                q == 2 ? AsOne(Box(0, -90, width, 540, 0, "#C08A5C", "#7D5235"), Box(0, 180, width, 44, 0, "#8ED36F", "#5DB04B")) : null),
            Group("spots", 0, -30, 0, 0, spots[q])))];
        // They share one point, so without this the last picture would lie on top at the start.
        foreach (var later in part.img.Skip(1)) later.Hide();
        // The frame comes first, to lie behind the pictures, and shows 15 on each side. The cards'
        // places count on five of them: with a sixth, the row would no longer be centred.
        return On(Place.Hills, Scene(part,
        [
            Group("pictures", 0, 0, 0, 0,
            [
                Flat("frame", 0, 170, width + 30, height + 30, "#C08552", 60),
                Group("first", 0, 0, 0, 0, part.img[0]),
                .. part.img.Skip(1),
            ]),
            Snail(-790, Ground, .5f, Pose.Hold, "🚩"),
            Group("opening", -330, -200, 0, 0, Pic("🚩", 0, 0, 330, new PopUp())),
            Named("panel", AsOne(Group("textPanel", 0, 0, 0, 0, texts))),
            .. part.dragItemList.Select((card, i) => Home(card, (i - 2) * 230, -290).AsThing()),
        ]));

        // From its mountain to the sea.
        static Node Falls(float wide, Vector2[] by) => Group("falls", 0, 0, 0, 0, Cord("#F3E2AE", 18 + 36 * wide, by), Cord("#3F9FE8", 36 * wide, by), Cord("#7CC8F7", 10, by), Pic("🏔️", by[0].X, by[0].Y + 40, 150));

        // Top is where the river begins; it goes down in tens and always ends at -170 when top is
        // a multiple of ten. 170 gives 35 points, 40 gives 22 and -20 gives 16. The swing shrinks
        // near the end, to a third at the last point. Top must be at least -170, since Falls needs
        // a first point for its mountain.
        static Node Bends(int top, float wide = 1) => Falls(wide, [.. Enumerable.Range(0, (top + 180) / 10).Select(i =>
            new Vector2(MathF.Sin(i * MathF.PI / 9) * 135 * MathF.Min(1, ((top + 190) / 10 - i) / 6f), top - i * 10))]);

        // Only depth follows the rope, and only breadth follows wide. The stone begins at 150 and
        // ends at 40 - rope: -182 for 222, but -50 for 90, which is 1.9 times as broad. The inside
        // is 50 narrower, so the walls stay 25 thick at any breadth.
        static Node Well(float rope, float wide = 1) => Group("well", 0, 0, 0, 0,
        [
            Box(0, 95 - rope / 2, 178 * wide, rope + 110, 26, "#A5B0C4", "#6F7B95"), Box(0, 105 - rope / 2, 178 * wide - 50, rope + 80, 16, "#2B3350", "#171D33"),
            Box(0, 92 - rope, 178 * wide - 50, 64, 16, "#7CC8F7", "#2F7FC4"),
            Flat("rope", 0, 130 - rope / 2, 14, rope, "#E3B27F", 6),
            Pic("🪣", 0, 128 - rope, 92 * wide),
            .. SideBySide(3, 82 * wide).Select(x => Box(x, 168, 82 * wide - 4, 84, 24, "#DCE3EE", "#9AA6BD")),
        ]);

        // The coldest, the hardest and the softest.
        static Node Bed(Sprite of) => Group("bed", 0, 0, 0, 0, Pic("🛏️", 0, -40, 370), Pic(of, -50, -10, 160), Pic(of, 80, -10, 160));

        // Only the sky tells wet from dry. The glasses and the flower of the last question are
        // placed by these plants, so they have to move together.
        static Node Garden(Sprite plant, Sprite sky) => Group("garden", 0, 0, 0, 0,
            Pic(plant, -90, -70, 190),
            Pic(plant, 80, -90, 190),
            Pic(sky, 0, 130, 160));
    }

    /// <summary>
    /// In the first picture of a page something moves while the sentence is being built, and the
    /// second shows how it turned out. Words make their own buttons wider: "is" gets .77 + .04 =
    /// .81, "continent" .95.
    /// </summary>
    public Node V9()
    {
        // The middle for most of what is shown, so that both pictures of a page shift together.
        // The Nile and the snail's walk have fixed numbers and would stay behind.
        const float x = -60;
        // With each word she is a step further.
        static Node Coming() => Snail(-560, -430, .5f, Pose.Stand).StridesTo(260, -430);
        // From the horizon it winds towards us.
        const string Nile = "M 300 -52 C 120 -40 -140 -20 -130 40 C -120 100 260 90 330 150 C 400 210 150 290 -200 300 C -520 310 -760 330 -1000 330 L -1000 560 C -600 540 -200 500 160 440 C 520 380 700 260 600 150 C 510 60 120 90 90 40 C 70 10 220 -20 340 -40 Z";
        // What strides in the first picture ends close to where the second one has it: the whale
        // goes to x, 30 and then lies at x, 0, and the cactus goes to x, -10 and then stands at x,
        // -20. Change such a pair together, or it jumps between the pictures. Coming makes a new
        // snail for each page.
        return BuiltSentenceScenes.OnPages(new C9_L22_V9(), Place.Mountains, Grows.Rocket, "bear", first: 0,
            ("Which sea is the deepest?",
                View(Place.DeepSea, 1.3f, 0, 40, Diver("bear", x - 200, 20, .6f).StridesTo(x - 200, -300, 2), Pic("❓", x + 230, 200, 260), Coming()),
                View(Place.DeepSea, 1.3f, 0, 40, Diver("bear", x - 200, -250, 1), Snail(x + 230, -330, .8f, Pose.Wave), Lantern(x + 400, 200, 500))),
            ("Whales love the biggest ocean.",
                View(Place.OpenSea, 1.2f, 0, 0, Pic("🐋", x - 200, 130, 330).StridesTo(x, 30, 2.8f), Coming()),
                View(Place.OpenSea, 1.2f, 0, 0, Pic("🐋", x, 0, 820).Bobs(0, 60, .1f).Bobs(0, 60, 1), Pic("❤️", x - 200, 360, 200).Comes(.2f), Snail(x + 30, 215, .35f, Pose.Cheer).Meant())),
            ("The longest river is in Africa.",
                View(Place.River, 1.5f, 0, 60, Friend("🐊", x - 330, Pose.Stand, .7f, -250).StridesTo(x + 60, -400, 2.4f), Coming()),
                View(Place.Hills, 1.5f, 0, 60,
                    Stroke(Nile, 34, "#F6E0AE"), Scenic.Cut(Nile, 30, "#8FD6FA", "#2F86D0"), Stroke("M -640 420 Q -300 430 60 370 M 420 250 Q 500 180 330 130 M -20 60 Q 60 30 170 24", 9, "#FFFFFFA0"),
                    Friend("🐊", -560, Pose.Cheer, 1, -330), Pic("🦒", 700, 60, 560), Pic("⛵", 160, 40, 170).Moves(500, 90, .1f, 3))),
            ("Antarctica is the coldest continent.",
                C9_L21.Icy(Mood.Snow, Thermometer(-10, x + 230, 20, 640), Friend("🐧", x - 760, Pose.Stand, 1.2f).StridesTo(x - 30, Ground), Coming()),
                C9_L21.Icy(Mood.Snow, Friend("🐧", x - 200, Pose.Cheer, 1.2f), Thermometer(-10, x + 230, 20, 640), Friend("bear", x + 60, Pose.Shoulders, .7f).Trembles(.1f))),
            ("It's the driest one too.",
                C9_L21.Icy(Mood.Day, Frozen(x - 100, 60, 560), Friend("🐧", x + 300, Pose.Stand, .8f), Pic("🧊", x + 60, -260, 90).StridesTo(x + 60, -200, 4), Coming()),
                C9_L21.Icy(Mood.Day, Frozen(x - 100, 60, 560), Friend("🐧", x + 300, Pose.Shrug, .8f), Pic("🧊", x - 180, -260, 260).Comes(.1f))),
            ("Everest is the highest mountain.",
                View(Place.Mountains, 1.5f, 0, 60, Pic("🏔️", x, -190, 430).Floating().StridesTo(x, -20, 2.6f), Coming()),
                View(Place.Mountains, Mood.Snow, 1.5f, 0, 60, Pic("🏔️", x, -30, 1000), Snail(x - 75, 306, .4f, Pose.Wave).Meant())),
            ("We live on planet Earth.",
                View(Place.Space, 1.2f, 0, 0, Pic(Earth, x, 130, 230).StridesTo(x, 30, 3.6f), Coming()),
                View(Place.Space, 1.2f, 0, 0, Pic(Earth, x, -60, 620), Friend("bear", x - 130, Pose.Wave, .45f, 215).Meant(), Snail(x + 130, 215, .45f, Pose.Wave).Meant())),
            ("This cactus likes dry weather.",
                View(Place.Desert, 1.3f, 0, 40, Pic("🌵", x, -200, 330).StridesTo(x, -10, 2.3f), Coming()),
                View(Place.Desert, 1.3f, 0, 40, Pic("🌵", x, -20, 700), Pic("🕶️", x, 130, 260).Comes(.1f), Pic("🌧️", x + 20, 400, 330).Moves(x + 1500, 400, .3f, 1.6f))),
            ("Bear found the longest queue.",
                View(Place.Park, 1.3f, 0, 40, Friend("bear", x + 90, Pose.Shoulders, .95f), Friend("jun", x - 150, size: .85f),
                    Friend("panda", x - 1100, Pose.Walk, .9f).StridesTo(x - 360, Ground), Friend("fox", x - 1500, Pose.Walk, .9f).StridesTo(x - 560, Ground), Coming()),
                LongestQueue(Friend("bear", -560, Pose.Head, .85f, -400).Feels(Feeling.Surprised))),
            ("Who has the tallest ice cream?",
                View(Place.Street, 1.4f, 0, 40, Friend("bear", x - 230, Pose.Eat, 1.1f, holds: "🍨"), Friend("mei", x + 330, Pose.Eat, 1, holds: "🍨"), Scoops(x + 60, -1300, 12, 170).StridesTo(x + 60, 900), Coming()),
                View(Place.Street, 1.4f, 0, 40, Friend("bear", x - 280, Pose.Shrug, 1.1f), Snail(x + 130, Ground, .9f, Pose.Cheer), Cone(x + 130, 10, 190), Scoops(x + 130, 170, 6, 190))));
    }
}
