/*
 * Builds the test of the camp: ten groups of questions in V0, then two closing scenes. Tools and
 * WhyBecause each start from a table with one row for a question and take the rest from it by
 * position: lines, clips, answers and scenes. The rows, the numbers that go with them and the
 * lists in the part must therefore keep the same order. Each row also brings a scene that is built
 * hidden and belongs to the time after the right answer. Speaking gives the choices of both groups
 * their voice, and Robot draws the finished robot wherever it appears.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 11: Pip builds a robot from rubbish for the science fair. It can say one word: why?</summary>
public sealed partial class C11_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 11 test", "🏆");

    public override string[] Hosts => ["owl", "pip"];

    const string Fruit = "C11_L07/cocoa fruit";

    /// <summary>Green, and with a cork: one sees that it is of glass.</summary>
    static readonly string Glass = Dyed("vinegar", "#4DBB5F");

    /// <summary>It is made of what was found: a tin with a heart, ears of spoons, and a bow.</summary>
    static Node Robot(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Friend("robot", x, pose, size, y, holds).Dressed(Tin, front: "❤️ on a tin").Behind(AsOne(SpoonEars(100, 150, 150), Pic("🎀", 0, -135, 115)).Sized(size), 0, 1).Feels(Feeling.Happy);

    /// <summary>
    /// Here x is half the distance between the ears: 100 puts them at -100 and 100, both at height
    /// y. The second spoon is mirrored and turned the other way, so the pair stays even about zero.
    /// It can then be moved and sized as one, on the finished robot as well as on the one that is
    /// still being built.
    /// </summary>
    static Node SpoonEars(float x, float y, float size) => AsOne(Pic("🥄", -x, y, size).Turned(30), Pic("🥄", x, y, size).Turned(-30).Mirrored());

    static readonly Color Tin = "#E8475A";

    /// <summary>
    /// The groups are handed over as methods and are not called here, while both ending pages are
    /// built in this very call. An ending names who speaks and in what mood, then the line, then
    /// the page. On the first page the heights depend on each other: the box has its middle at -320
    /// and is 200 high, so its top is at -220, and the two winners stand at -222. Whoever moves the
    /// box must move them too.
    /// </summary>
    public Node V0() => Test(
            Tools,
            WhyBecause,
            WhatComesFirst,
            WhatIf,
            GoodAdvice,
            WhichBin,
            InsideYou,
            IsItTrue,
            Electricity,
            Weather)
        .Ends(
            ("owl proud", "First prize goes to Pip, and to the robot that asks why!", Page(Place.Museum,
                Friend("owl", -715, Pose.Clap, 1, -420),
                // There is room for two on the first place.
                Box(170, -320, 1240, 200, 30, "#FFFFFF", "#C9D2EA"), Text("1", 170, 170, -318, 200, color: "#F5A623", weight: 800),
                Robot(-110, Pose.Hold, 1.1f, -222, "🏆"),
                Friend("pip", 430, Pose.Hold, 1.25f, -222, "🥇").Feels(Feeling.Happy))),
            ("robot happy", "Why are you all asleep? Why is it dark? Why …?", Page(Place.Bedroom, Mood.Night,
                Friend("pip", -330, Pose.SleepInBed, 1.2f, -400),
                Friend("owl", 190, Pose.Stand, 1.1f, -430).Feels(Feeling.Asleep),
                Robot(640, Pose.Shrug, 1.2f, -430))));

    /// <summary>Who can't read it hears it; what is written may show only meanwhile.</summary>
    static Node Speaking(Node choice, string words, string who, Node? written = null)
    {
        // The hidden text becomes a child of the choice, and the same node goes to SaysItself, so
        // that what it is given to show is already in its place. Without a written node nothing is
        // added and the choice is only heard, as it is with the tools and with the cards of
        // WhyBecause.
        if (written is not null) choice.Add(Later(written));
        // The caller picks the voice: the owl names the tools, the robot asks each why and Pip
        // says each because. The choice comes back, so a call can stand right inside a list of
        // nodes.
        return choice.With(new SaysItself { clip = Spoken(words, who), written = written });
    }

    /// <summary>After the answer it happens, and fills the stage.</summary>
    static Node Alive(Backdrop place, params IEnumerable<IPiece?> happens) => Later("then", Page(place, happens));

    /// <summary>Three of them stand in the scene beside whom it is about, and each has a light of its own.</summary>
    static Node Beside(string name, Sprite picture, int at, float ground)
    {
        // What is flat is long.
        var (size, up) = name == "ramp" ? (430, 70) : (335, 162);
        // The ground is where a thing stands, but a picture is placed by its middle, so it is
        // lifted by about half its height. With a ground of -220 a telescope has its middle at
        // -58, and the flat ramp only at -150.
        var (x, y) = (BesideAt(at), ground + up);
        // Light and Thing are methods because each is needed twice, once joined with the other and
        // once alone, and each call builds a new node. The light reaches 65 beyond the picture on
        // each side: 465 for a size of 335, and 560 for the ramp.
        Node Light() => Pic("soft light", x, y, size + 130);
        Node Thing() => Pic(picture, x, y, size);
        // The name is what an answer in the table of Tools must match, letter for letter. The 290
        // stays below the 300 that lie between two places, so the areas of neighbours keep clear
        // of each other even when the picture of the ramp is wider. Only the last picture bobs;
        // the joined one keeps still.
        return Playing(name, x, y, 290, size, AsOne(Light(), Thing()), Light(), Thing().Bobs(0, 30, .1f));
    }

    /// <summary>
    /// The places 0, 1 and 2 lie at 185, 485 and 785, all in the right half, which leaves the left
    /// to whom the question is about.
    /// </summary>
    static float BesideAt(int at) => 185 + at * 300;

    // What one sees and does with each tool fills the stage.
    static Node Tools()
    {
        (string Line, string Answer, string Then, Node[] About, Node[] Tools, Node Seen)[] asked =
        [
            ("What makes Pip's feather as big as a forest?", "microscope", "And in the forest lives a mite.",
                Bench(0),
                [Tool("light bulb", 0), Tool("microscope", 1), Tool("stopwatch", 2)],
                View(Place.Laboratory, Mood.Evening, 1.3f, 200, 60, Feather(), Friend("pip", -750, Pose.Eyes, 1.15f, -430), Table(-430, -430, 340, 190), Pic("🔬", -420, -90, 330))),
            ("The stars are far away. What brings them near?", "telescope", "Good evening, Saturn!",
                Bench(1),
                [Tool("stopwatch", 0), Tool("pulley", 1), Tool("telescope", 2)],
                View(Place.Hills, Mood.Night, 1.4f, 200, -60,
                    Pic("Saturn", 520, 200, 680).Shining().Wobbles(8, .2f),
                    Friend("pip", -560, Pose.Stand, 1.4f, -430), Pic("🔭", -150, -85, 700).Mirrored())),
            ("My piano is too heavy. What pulls it up?", "pulley", "I can play again.",
                Bench(2),
                [Tool("light bulb", 0), Tool("microscope", 1), Tool("pulley", 2)],
                View(Place.Street, 1.3f, 0, 60,
                    House(Friend("owl", 0, Pose.Beg, .95f, -370).Does(Pose.PlayThePiano, 1.1f)),
                    // Bear goes down, and the piano goes up to her window.
                    Group("below the wheels", 0, -90, World.Width, 1000, new Mask(),
                        Group("piano", -430, -270, 0, 0, Cord("#E9C48A", 14, new(-235, 0), new(-235, 345)), Cord("#E9C48A", 14, new(235, 0), new(235, 345)), Plank(0, 345, 520, 30), Cord("#E9C48A", 16, new(0, 360), new(0, 900)), Pic(Piano, 0, 50, 440).Leaves(1.1f), Plank(0, -20, 520, 34)).Moves(-430, -25, .1f, 1),
                        Group("bear", 465, -210, 0, 0, Cord("#E9C48A", 18, new(-215, 466), new(0, 560), new(215, 466)), Cord("#E9C48A", 16, new(0, 560), new(0, 900)), Plank(0, 466, 560, 34), Friend("bear", 0, Pose.WakeUp, .95f, 0).Feels(Feeling.Effort)).Moves(465, -330, .1f, 1)),
                    Plank(-20, 420, 1080, 44),
                    AsOne(new[] { -430f, 465 }.Select(x => AsOne(Oval(x, 410, 130, 130, "#F2545B", "#B8323C"), Oval(x, 410, 40, 40, "#FFE2A0")))))),
            ("Snail can't get onto the lorry. What makes it easier?", "ramp", "Now Snail gives lessons on it.",
                Bench(3),
                [Tool("telescope", 0), Tool("ramp", 1), Tool("stopwatch", 2)],
                View(Place.Farm, Mood.Evening, 1.3f, 0, 60,
                    AsOne(
                        Lorry(),
                        Pic(Ramp, -95, -215, 860),
                        AsOne(new[] { -285f, -45, 195 }.Select((x, i) => Pic("🐌", x - 240, -170 + i * 75, 300).Turned(17).Mirrored().Moves(x, -100 + i * 75, .1f, 2)))).At(-130, 0))),
            ("What tells us who was faster, Rabbit or Fox?", "stopwatch", "Rabbit, by one ear.",
                Bench(4),
                [Tool("pulley", 1), Tool("stopwatch", 0), Tool("light bulb", 2)],
                View(Place.Playground, Mood.Evening, 1.3f, 0, 260,
                    Box(0, -200, 1960, 700, 0, "#F2A084", "#C4513A"), AsOne(new[] { (140f, 8f), (60, 10), (-80, 15), (-320, 24) }.Select(lane => Box(0, lane.Item1, 1960, lane.Item2, 0, Color.White))),
                    // What is nearer is wider.
                    AsOne(Enumerable.Range(0, 20).Select(i => Cut($"M {Point(0, Far(i / 2))} L {Point(Near(i, i / 2), Far(i / 2))} L {Point(Near(i, i / 2 + 1), Far(i / 2 + 1))} L {Point(0, Far(i / 2 + 1))} Z", 0, i % 4 is 0 or 3 ? "#FFFFFF" : "#2F3350").At(340, 0))),
                    Box(340, 300, 22, 330, 11, "#FFFFFF", "#C9D2EA"), Pic("🏁", 467, 350, 240),
                    Pic("⏱️", 735, -190, 430),
                    Friend("fox", -620, Pose.Run, 1.2f, -400).FacingRight().Feels(Feeling.Effort),
                    // She flies, and her ears are there first.
                    Oval(0, -375, 520, 50, "#7A2A2050"),
                    Friend("rabbit", -255, Pose.Walk, 1.1f, -230).FacingRight().Turned(-72).Feels(Feeling.Happy))),
        ];
        // The same list gives the written lines and the clips below, so text and voice can't get
        // out of step. Its order is that of the questions.
        string[] then = [.. asked.Select(a => a.Then)];
        var part = new C11_L25_V1 { contentList2 = then, clipList2 = Spoken(then) };
        // Each stage has the bench at the back, then the three tools, and last the scene for the
        // answer, so that it covers both when it shows. The answer must be the name of one of the
        // row's own tools. The number given to Bench is the position of the question: the head is
        // alone at 0, then come the tin, the ears, the heart and the bow at 4. If rows change
        // places, these numbers must be changed as well, or the robot loses pieces again.
        var group = part.LooksOn([.. asked.Select(a => (a.Line, a.Answer, AsOne([.. a.About, .. a.Tools, Later("answer", a.Seen)])))]);
        part.tapDelay = part.correctDelay = .8f;

        // The upper edge of a row of the finishing line, counted downwards as in the path it is
        // used for. The square makes nearer rows deeper: the edges -140, -100.5 and -54 give
        // depths of 39.5 and 46.5. A row ends at Far(row + 1), just where the next begins, so no
        // gap can open between them.
        static float Far(int row) => -140 + row * 36 + row * row * 3.5f;
        // The outer edge of a cell: even cells lie on the left and odd ones on the right of the
        // middle, and each row is 5 wider on either side. Near(0, 0) is -28 and Near(1, 1) is 33.
        // Twenty cells make ten rows of two, and as the colours repeat after four cells, the
        // second row has them the other way round, which gives the chequered pattern.
        static float Near(int cell, int row) => (cell % 2 * 2 - 1) * (28 + row * 5);

        // The place is a number of its own and doesn't follow from the order in the list: the
        // stopwatch stands second in the last row, yet at place 0. The name is spoken, names the
        // node and chooses the picture, so one word must do for all three.
        static Node Tool(string name, int at)
        {
            // A name without a case of its own is taken as the name of the picture. That is how
            // the pulley gets its picture, and a misspelt tool would also end up here instead of
            // failing at once.
            Sprite picture = name switch { "microscope" => "🔬", "telescope" => "🔭", "light bulb" => "💡", "stopwatch" => "⏱️", "ramp" => Ramp, _ => name };
            return Speaking(Beside(name, picture, at, -220), name, "owl");
        }

        // Only the question tells what a tool is for; where it is needed one sees then.
        static Node[] Bench(int has) => [Landscape(new(Place.Laboratory, Mood.Evening), 1.25f, 0, 50), Table(330, -430, 1220, 210), Begun(has).Sized(1.6f).At(-170, -220), Friend("pip", -660, Pose.Think, 1.4f, -430)];

        // She lives upstairs.
        static Node House(params Node[] upstairs) => AsOne(
            Box(-440, 30, 1060, 1300, 0, "#FFD9A0", "#EFB877"), Box(-440, -450, 1060, 240, 0, "#E6DCD0", "#CDBFAF"), Box(-440, -320, 1060, 44, 0, "#C98E5C"),
            AsOne(new[] { -812f, -48 }.Select(x => AsOne(Box(x, 120, 130, 500, 14, "#4FA98A", "#35806A"), AsOne(Enumerable.Range(0, 7).Select(i => Box(x, 300 - i * 60, 94, 14, 7, "#2F725E")))))),
            Box(-430, 120, 640, 520, 24, "#FFFFFF", "#E4E9F4"),
            Group("room", -430, 120, 580, 460, [new Mask { Radius = 14 }, Box(0, 0, 580, 460, 0, "#7C6BB5", "#B79BE0"), .. upstairs]),
            Box(-430, -145, 720, 44, 14, "#C98E5C", "#A56B3D"));

        // Its back is open.
        static Node Lorry() => AsOne(Pic("🚚", 640, 0, 860).Mirrored(), Cut("M 280 -180 L 352 -196 L 352 120 L 280 140 Z", 12, "#6B4526", "#3E2614"));

        // There is only a head at first, and each tool brings more.
        static Node Begun(int has) => AsOne(
            has > 0 ? Pic("🥫", 0, 80, 160) : null,
            has > 2 ? Pic("❤️", 0, 80, 70) : null,
            has > 1 ? SpoonEars(52, 315, 82) : null,
            AsOne(Pic("🤖", 0, 0, 170).Floating(), Cut("M -27 -10 L 27 -10 Q 23 20 0 20 Q -23 20 -27 -10 Z", 6, "#3A2A4E").At(0, -46), Oval(0, -58, 24, 11, "#FF8FA8")).At(0, has > 0 ? 215 : 80),
            has > 3 ? Pic("🎀", 0, 145, 90) : null);

        // The opening ends with the head alone, Begun(0), and the first question shows the same on
        // its bench, so the building goes on without a jump. The four finds lie 335 apart, from
        // -240 to 765.
        return group.Opens(
            ("pip worried", "The science fair is tomorrow, and I've only got rubbish!", Page(Place.Garden,
                Friend("pip", -680, Pose.Head, 1.35f, -430),
                AsOne(new Sprite[] { "🥫", "👞", "banana-skin", "🥄" }.Select((thing, i) => Pic(thing, i * 335 - 240, -245, 330))))),
            ("owl happy", "That's great! Let's build a robot. Here's its head!", Page(Place.Laboratory,
                Table(360, -430, 1080, 240),
                Friend("owl", -500, Pose.Hold, 1.5f, -450, "🪛").Feels(Feeling.Happy),
                Begun(0).Sized(2.6f).At(360, -205))));
    }

    // Under the microscope it is a forest, and somebody lives there.
    static Node Feather()
    {
        // One picture, turned by 42 each time, makes the whole forest. The three smaller ones are
        // drawn before the mite and the two bigger ones after it, so it stands in the middle of
        // them and not in front.
        static Node Tree(float x, float y, float size) => Pic(Yellow, x, y, size).Turned(42);
        // The mask has a radius of 450, half of the 900 of its group, which cuts a full circle.
        // The dark oval of 980 leaves a rim of 40 around it, and the light box of 940 is bigger
        // than the opening, so no edge of it shows. Oval and group share the middle 250, 10 and
        // must move together; what is inside counts from that middle.
        return AsOne(
            Oval(250, 10, 980, 980, "#8C93AE", "#4E5676"),
            Group("glass", 250, 10, 900, 900,
                new Mask { Radius = 450 },
                Box(0, 0, 940, 940, 0, "#F4FBFF", "#BFE0F7"),
                Tree(-300, 60, 620), Tree(40, 130, 620), Tree(330, 60, 620),
                Friend(Dyed("🕷️", "#F28A4E"), 30, Pose.Wave, 1.75f, -390).Floating().Comes(.3f),
                Tree(-370, -190, 700), Tree(400, -190, 700)));
    }

    // The robot asks, and somebody knows.
    static Node WhyBecause()
    {
        (string Line, Node About, (string Text, Sprite Picture)[] Why, (string Text, Sprite Picture)[] Because, string Then, Node Scene)[] asked =
        [
            ("A cat is lying on Grandma's knees and singing.", Page(Place.LivingRoom, Mood.Evening,
                    Pic("armchair", -400, -115, 738),
                    Friend("grandma", -400, Pose.Sit, 1.02f, -381),
                    Pic("cat sleeps", -391, -88, 423),
                    Pic("🎵", 30, 110, 190), Pic("🎶", 180, 290, 230)),
                [("Why do cats purr?", "😸"), ("Why do cats jump?", "cat jumps")], [("Because they feel safe.", Doing("grandma", Pose.Hug, with: "🐱")), ("Because it's raining.", "🌧️")], "Come here, little cat!",
                // It isn't so little.
                Alive(new(Place.LivingRoom, Mood.Night),
                    Friend("grandma", -560, Pose.Wave, 1.2f, -430).Feels(Feeling.Surprised, 1),
                    Robot(-130, Pose.Ask, .9f),
                    Pic("🐅", 1400, -20, 720).Moves(480, -20, .2f, .9f),
                    Pic("❤️", 180, 330, 190).Comes(1.3f))),
            ("Ouch! The wolf has touched a ball of spikes.", Page(Place.Forest,
                    Friend("🐺", -640, Pose.Point, 1.25f, -400).FacingRight().Feels(Feeling.Cries),
                    Pic("💥", -330, 90, 220),
                    Pic("hedgehog-ball", -40, -130, 700)),
                [("Why do hedgehogs sleep in winter?", "hedgehog-ball"), ("Why do hedgehogs roll up?", "hedgehog-ball")], [("Because they want to play.", "⚽"), ("Because an enemy is near.", "🐺")], "The wolf is going home.",
                Later("then", View(Place.Forest, Mood.Evening, 1.4f, -200, 60,
                    AsOne(Friend("🐺", 0, Pose.Walk, .85f, -290).Feels(Feeling.Cries), Pic("🩹", -48, 48, 90)).Sized(1.35f).At(-400, 0).Moves(-560, 0, .1f, 2),
                    Robot(360, Pose.Hold, 1.35f, -430, "hedgehog-ball")))),
            ("Fox has touched a dirty door, and now he's hungry.", Page(Place.Kitchen,
                    Box(400, 85, 1340, 950, 0, "#FBE3B8", "#F0CB92"), Box(400, -370, 1340, 44, 0, "#FFFFFF", "#E4DCCF"),
                    Box(60, 10, 500, 800, 16, "#FFFFFF", "#E4DCCF"), Box(60, 0, 430, 770, 10, "#C98450", "#A9683A"), AsOne(new[] { 205f, -215 }.Select(y => Box(60, y, 310, 270, 24, "#B87443", "#CF8C58"))),
                    // They sit on the handle.
                    Box(-90, -10, 60, 170, 30, "#FFE08A", "#DFA233"), Box(-10, 10, 210, 50, 25, "#FFE08A", "#DFA233"),
                    Pic("🦠", 90, 75, 170), Pic("🦠", -80, 130, 150), Pic("🦠", 20, -80, 130),
                    Friend("fox", -510, Pose.Hold, 1.38f, -430, "🍕"),
                    Pic("🦠", -700, -205, 120), Pic("🦠", -320, -195, 120)),
                [("Why do doors squeak?", "🚪"), ("Why do we wash our hands?", "washbasin")], [("Because there are germs on them.", "🦠"), ("Because germs like pizza.", "🦠")], "Goodbye, germ! Down you go.",
                Alive(new(Place.Bathroom, Mood.Evening),
                    Friend("fox", -520, Pose.Wave, 1.35f, -430),
                    Box(260, -330, 190, 260, 30, "#F4F8FD", "#BCCADF"),
                    Cut("M -420 0 H 420 Q 380 250 130 270 H -130 Q -380 250 -420 0 Z", 20, "#FFFFFF", "#C9D5E6").At(260, -20),
                    Oval(260, -20, 850, 230, "#FFFFFF", "#E3EAF4"), Oval(260, -25, 740, 170, "#B5E8FF", "#5DBDF0"), Oval(260, -30, 370, 90, "#2C5E8F", "#1D3F66"),
                    Stroke("M 0 0 V -230 Q 0 -300 -70 -300 H -110 V -250", 44, "#AEBBD2").At(620, 20),
                    // Half of it is down already.
                    Group("drain", 260, 220, 700, 520, new Mask(), AsOne(Pic("🦠", 0, 0, 400), Pic("👀", -10, 60, 140)).At(0, -40).Moves(0, -240, .1f, 1.4f)),
                    AsOne(new (float X, float Y, float Size)[] { (-60, -40, 130), (10, -70, 150), (-20, -10, 110), (530, -70, 130), (460, -90, 100) }.Select(foam => Oval(foam.X, foam.Y, foam.Size, foam.Size, "#FFFFFF", "#D3E6F5"))),
                    Pic("🫧", 770, 300, 230).Comes(.3f)).Bare()),
            ("Fox wanted to turn off everything.", Page(Place.Kitchen, Mood.Night,
                    Pic("scenery/open fridge", -640, 10, 900),
                    AsOne(new[] { 245f, 20 }.Select(y => AsOne(Pic(Dyed("🍦", "#FF8FC0"), -730, y, 210).Turned(12), Pic(Dyed("🍦", "#FF8FC0"), -560, y, 210).Turned(-14)))),
                    // It runs down over the shelves and the floor.
                    AsOne(new (float X, float Long)[] { (-780, 130), (-735, 290), (-685, 80), (-610, 180), (-560, 300), (-515, 110) }.Select(drip => Box(drip.X, -66 - drip.Long / 2, 30, drip.Long, 15, "#FFA3CB", "#FF7FB4"))),
                    Oval(-645, -70, 330, 36, "#FFA3CB", "#FF7FB4"),
                    Oval(-400, -385, 1060, 130, "#FFA3CB", "#FF7FB4"),
                    Friend("fox", -90, Pose.Hold, 1.4f, -400, "🔌").Feels(Feeling.Shy)),
                [("Why must the fridge stay on?", "fridge"), ("Why must Fox stay at home?", "🏠")], [("Because ice cream is pink.", Dyed("🍦", "#FF8FC0")), ("Because ice cream melts.", Dyed("🍦", "#FF8FC0"))], "The ice cream is cold again. So is the floor!",
                // What had melted is ice now.
                Alive(new(Place.Kitchen, Mood.Evening),
                    Friend("fox", -560, Pose.Hold, 1.2f, -380, Dyed("🍦", "#FF8FC0")).Feels(Feeling.Yummy, .8f),
                    Oval(290, -350, 1160, 200, "#FFC4DE", "#FF8FC0"),
                    Robot(900, Pose.Skate, 1.25f, -360).Moves(260, -360, .1f, 1.1f),
                    Pic("❄️", -80, 250, 190).Comes(.3f), Pic("❄️", 640, 330, 150).Comes(.6f))),
            ("The bee is flying from tulip to tulip.", Page(Place.Meadow,
                    Pic("🌷", -690, -120, 660),
                    Pic("🌷", 130, -190, 520),
                    Pic("🐝", -210, 130, 600)),
                [("Why do bees sleep?", Asleep), ("Why do bees fly to flowers?", Visit)], [("Because they need nectar.", "🌺"), ("Because they want to sleep.", Asleep)], "Look, the robot wants to be a flower!",
                Alive(new(Place.Meadow),
                    Pic("🌷", -640, -180, 500), Pic("🌷", 640, -180, 500),
                    // Its head looks out of the petals.
                    AsOne(Enumerable.Range(0, 10).Select(i => Oval(0, 0, 170, 260, "#FFB3D6", "#F2589C").At(MathF.Cos(i * .628f) * 235, 120 + MathF.Sin(i * .628f) * 235).Turned(i * 36 - 90))),
                    Robot(0, Pose.Cheer, 1.2f, -430).Feels(Feeling.Laughs),
                    Pic("🐝", -1200, 300, 300).Moves(-430, 300, .1f, .8f), Pic("🐝", 1200, 330, 260).Mirrored().Moves(440, 260, .3f, .8f))),
        ];
        // The cards and the lower waiting place share these two, so they stay in one column. The
        // edge is the middle of the column, not its side: it reaches from 312 to 942.
        const float width = 630, edge = 627;
        // Which of the two is right, question by question.
        int[] why = [0, 1, 1, 0, 1], because = [0, 1, 0, 1, 0];
        // Cards are numbered through all questions, four to each: two whys, then two becauses. An
        // answer is the number of the right why, a comma, and the number of the right because. For
        // question 1 both right cards are the second ones, so it is "5,7"; for question 2 it is
        // "9,10". The waiting places take their text from the same two arrays, so what appears
        // there agrees with the answer. Grandma speaks the line after the first question and Pip
        // the others, so that row has to stay first. The becauses begin hidden.
        var part = new C11_L25_V10
        {
            m_Answer = [.. asked.Select((_, q) => $"{4 * q + why[q]},{4 * q + 2 + because[q]}")],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = [Spoken(asked[0].Then, "grandma"), .. Spoken(asked.Skip(1).Select(a => a.Then), "pip")],
            _firstInput = [.. asked.Select((a, q) => Waiting(415, a.Why[why[q]].Text))],
            _secondInput = [.. asked.Select((a, q) => Waiting(-356, a.Because[because[q]].Text))],
            _firstCards = [.. asked.Select(a => Choice(a.Why, "robot", "#FFF3D6"))],
            _secondCards = [.. asked.Select(a => Later(Choice(a.Because, "pip", "#E4F4FF")))],
        };
        // This can only come after the part has been filled, as it reads both lists of cards from
        // it. Zip puts the whys and becauses of one question next to each other, which gives the
        // very numbers that m_Answer counts with. The children of a choice must be its two cards
        // and nothing else: one more node in there would shift every number behind it.
        part.CardList = [.. part._firstCards.Zip(part._secondCards).SelectMany(q => q.First.Children.Concat(q.Second.Children))];
        // A card reports its number among all twenty, not its place within the question.
        foreach (var (i, card) in part.CardList.Index()) card.Calls(part.OnCardClick, i);
        // The nodes put into each question are the same ones that the part holds in its lists, not
        // copies, so the part can show and hide them on the stage. The scene comes last and so
        // lies over the cards and places. In the second opening scene the question marks come one
        // after another, at .2, .6 and 1, the middle one 130 lower.
        return On(Place.Meadow, Asked(part, [.. asked.Select(a => a.Line)],
            Own(part, asked.Select((a, q) => Group("question", 0, 0, World.Width, World.Height, a.About, part._firstInput[q], part._secondInput[q], part._firstCards[q], part._secondCards[q], a.Scene)))))
            .Opens(
                ("pip happy", "It's ready! Say something, robot!", Page(Place.Laboratory,
                    Friend("pip", -430, Pose.Cheer, 1.4f, -430),
                    Robot(330, Pose.Wave, 1.35f, -430))),
                ("robot happy", "Why? Why? Why?", View(Place.Meadow, Mood.Evening, 1.4f, 0, 60,
                    Robot(-400, Pose.Ask, 1.35f, -450),
                    Friend("pip", 620, Pose.Ears, 1.25f, -430),
                    AsOne(SideBySide(3, 200).Select((x, i) => Pic("❓", x + 210, 290 - i % 2 * 130, 210).Comes(.2f + i * .4f))))));

        // Cards are 300 high and 314 apart, so the first has its middle at 186, the second at
        // -128, and 14 are free between them. The picture fills the left half of the card and the
        // text the right. A third card would have its middle at -442 and cover the lower waiting
        // place.
        static Node Choice((string Text, Sprite Picture)[] cards, string who, Color colour) => Group("choice", 0, 0, 0, 0, cards.Select((card, i) =>
            Speaking(Panel(card.Text, edge, 186 - i * 314, width, 300, colour, Pic(card.Picture, -158, 0, 284), Text(card.Text, 45, 146, 0, 280, 270, weight: 800), WrongSign(120)), card.Text, who)));

        // Beside the menu, and below the cards.
        static Node Waiting(float y, string text)
        {
            // The sign of y tells which place is meant. The upper one, for the why, is narrower
            // and further left, from 290 to 790, to leave the corner free. The lower one, for the
            // because, is as wide as the cards; its top is at -291, and the second card ends at
            // -278.
            var (x, wide) = y > 0 ? (540, 500) : (edge, width);
            return Group("place", x, y, wide, 130,
                // Nothing is there until it's found.
                Later("rect", AsOne()),
                Later("right", Panel("", 0, 0, wide, 130, Color.White, new PopUp(), Text(text, 48, 0, 0, wide - 40, 130, weight: 800))));
        }
    }
}
