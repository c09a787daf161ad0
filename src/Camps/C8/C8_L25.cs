/*
 * Puts together the test of camp 8 and builds three of its games, in which a photo is picked to
 * fit a sentence. V0 hands six builders to Test, in the order of the days from Monday to Saturday,
 * and adds the closing pages. WhereWasIt, InTheGarden and Tales give their scenery, photos and
 * rounds to Tells, which makes the controller, ties clicks on the photos to it and lays out the
 * stage. A round and its photo are linked by text: the Answer is the name given to Photo. Small
 * helpers such as Asleep, Week and Train draw what the scenes are made of.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 8: Bear has slept all week. His friends tell him what happened, and in every picture his bed is there, too.</summary>
public sealed partial class C8_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 8 test", "🏆");

    /// <summary>
    /// The array is built anew at each read, so a caller that changes its copy leaves the next
    /// caller's alone. Hosts works the same way.
    /// </summary>
    public override Place[] Places => [Place.Street];

    public override string[] Hosts => ["pip", "mei"];

    /// <summary>
    /// The builders are handed over as methods and not called here, so it is up to Test when each
    /// one runs. Their order is the week's: the openings name the days, from Monday in WhereWasIt
    /// to Saturday in Tales, and moving one would make the days jump. The endings need their order,
    /// too: the bed is carried, Bear finds the fish, and then he is awake while the others sleep.
    /// In the second ending the duvet comes last because it has to lie over Bear and the fish.
    /// </summary>
    public Node V0() => Test(
            WhereWasIt,
            InTheGarden,
            Letters,
            YesNo,
            Gaps,
            Tales)
        .Ends(
            ("fox happy", "Look, Bear! We carried your bed everywhere.", Page(Place.Hills,
                Asleep(0, .9f, -5).Floating().Bobs(0, 40, .4f).Bobs(0, 40, 1.2f),
                Friend("fox", -310, Pose.WakeUp, .85f, -430).Feels(Feeling.Laughs),
                Friend("jun", 0, Pose.WakeUp, .85f, -430).Feels(Feeling.Laughs),
                Friend("panda", 310, Pose.WakeUp, .85f, -430).Feels(Feeling.Laughs))),
            ("bear surprised", "So that's why there's a fish in my bed!", Page(Place.Bedroom,
                Box(0, 10, 1560, 640, 60, "#D9A06B", "#B97B4B"),
                Box(-370, 30, 640, 380, 120, Color.White, "#DCE5F5"),
                Box(370, 30, 640, 380, 120, Color.White, "#DCE5F5"),
                Friend("bear", -370, Pose.Mouth, 1.5f, -560).Floating().Feels(Feeling.Surprised),
                Pic("🐟", 370, 20, 520).Bobs(0, 60, .3f).Bobs(0, 60, 1.2f),
                Duvet(0, -370, 1620, 500, "#5E8FE8")).Bare()),
            ("bear happy", "I'm not tired now. Who wants to play?", View(Place.Bedroom, Mood.Night, 1.2f, 0, 60,
                Friend("fox", -590, Pose.SleepInBed, .8f, -400),
                Friend("mei", 590, Pose.SleepInBed, .8f, -400),
                Friend("bear", 0, Pose.Hold, 1.5f, -430, "⚽"))));

    // Wherever the friends are.
    static Node Asleep(float x, float size = .8f, float y = Ground) => Friend("bear", x, Pose.SleepInBed, size, y);

    // The days are blocks on high. The bed slides on from day to day, and each day somebody else is on it.
    static Node[] Week(int day, string guest, Pose does)
    {
        // A day is a number from 0 for Monday to 6 for Sunday, and it has to agree with the
        // weekday spoken in the same opening: Tales says Saturday and passes 5. The number is
        // compared with i and never used as an index into this array, so a day outside 0 to 6
        // throws nothing here; it just leaves every block white.
        string[] days = ["Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun"];
        // Eight nodes come back, seven blocks and the bed, to be spread into a page after the one
        // who tells the story. The bed starts at the place of the day before and slides to
        // today's: for Saturday from 60 + 4 × 80 = 380 to 460. Monday has no day before it, so
        // Math.Max keeps the start at day 0, and start and goal are both 60; without it the bed
        // would come from -20. The guest is inside the moving group, so it rides along while it
        // bobs.
        return
        [
            .. days.Select((name, i) => AsOne(
                Box(Of(i), 350, 188, 130, 26, i == day ? "#FFB52E" : "#FFFFFF", i == day ? "#FF8F1F" : "#D5E2F5"),
                Text(name, 74, Of(i), 353, 188, 120, color: i == day ? Color.White : Color.Ink, weight: 800))),
            Group("bed", Bed(Math.Max(day - 1, 0)), -410, 0, 0,
                Friend(guest, 230, does, .55f, 345).Floating().Bobs(0, 40, .8f).Bobs(0, 40, 1.5f),
                Asleep(0, .95f, 0)).Moves(Bed(day), -410, .1f, .7f),
        ];

        // The middle of a day's block. Blocks are 188 wide and 196 apart, which leaves 8 between
        // them. Monday is at -340 and Sunday at -340 + 6 × 196 = 836, with its right edge at 930.
        // The row sits to the right because the teller stands near -700. Bed has a smaller step of
        // its own, so the bed goes the same way as the days but doesn't stop under today's block:
        // on Saturday the block is at 640 and the bed at 460.
        static float Of(int day) => -340 + day * 196;

        // Beside who tells it, and not beyond the edge.
        static float Bed(int day) => 60 + day * 80;
    }

    // It stands on a wagon behind the engine.
    static Node Train(float x, float y, float toX) => Group("train", x, y, 0, 0,
        Pic("🚂", -290, 0, 560),
        Passenger("jun", -151, 69, 100),
        Pic("wagon", 200, -35, 500),
        Asleep(200, .44f, 130)).Moves(toX, y, .1f, 1);

    // Bear sleeps on its roof.
    static Node Bus(float x) => Group("bus", x, -130, 0, 0,
        Pic("🚌", 0, 0, 580),
        Passenger("mei", -95, 27, 104),
        Passenger("fox", 35, 27, 104),
        Passenger("panda", 159, 27, 104),
        Asleep(0, .4f, 130));

    // A face in a window that is so wide.
    static Node Passenger(string who, float x, float y, float wide) =>
        Group("passenger", x, y, wide, wide, new Mask { Radius = wide * .2f }, Pic(Doing(who, Pose.Stand), 0, wide * -.57f, wide * 2.4f));

    // People behind a board.
    static IEnumerable<Node> Row(float y, Color color, params IEnumerable<(string Who, float X)> people) =>
    [
        .. people.Select((p, i) => Friend(p.Who, p.X, i % 2 == 0 ? Pose.Cheer : Pose.Clap, .9f, y).Floating()),
        Flat("board", 0, y - 20, 2100, 260, color, 0),
    ];

    /// <summary>
    /// Five photos and five questions, so each photo is right once. The other two games have a
    /// photo that answers nothing: "Mum phoned" and "Cinderella". The photos may be listed in
    /// another order than the questions, as names link them: the first question wants "stadium",
    /// which is the second photo. In the scenes, the third number of Moves is when it starts and
    /// the fourth how long it takes. The cows start at 2.2 to 2.6, so Mouse can shout before they
    /// leave.
    /// </summary>
    static Node WhereWasIt() => Tells(
            0,
            [Landscape(Place.Museum, 1.2f, 0, 80)],
            [
                Photo("aquarium", Page(Place.UnderSea,
                [
                    Friend("🦈", 40, Pose.Stand, 1.15f, 130).Floating(),
                    Friend("🦈", -40, Pose.Stand, 1.15f, -190).FacingRight().Floating(),
                    .. Glass(0, 0, 850, 980),
                    Friend("mei", 0, Pose.Cheer, 1.05f, -640),
                ])),
                Photo("stadium", Page(Place.Hills,
                [
                    Flat("stand", 0, 100, 2100, 640, "#7F8FD0", 0),
                    .. Row(-30, "#FFD24A", ("grandma", -310), ("panda", 0), ("mouse", 310)),
                    .. Row(-250, "#F2554F", ("jun", -160), ("pip", 160)),
                    Pic("🥅", 100, -240, 560),
                    Pic("⚽", -250, -330, 260),
                ])),
                Photo("countryside", Page(Place.Farm, Friend("🐄", -260, Pose.Stand, .85f, -110).FacingRight(), Friend("🐄", 110, Pose.Stand, 1.2f, -430))),
                Photo("hotel", Page(Place.Street, Mood.Night, NineFloors())),
                Photo("platform", Page(Place.Station, Pic("🚂", 0, -130, 880), Pic("clock 6:00", 0, 390, 270))),
            ],
            ("Fox shouted \"Goal!\" Where was he?", "stadium", "The ball was in his popcorn.",
                Page(Place.Hills,
                [
                    Flat("stand", 0, 60, 2100, 640, "#B9C4EE", 0),
                    .. Row(-130, "#F2554F", ("grandma", -790), ("panda", 130), ("dad", 460), ("rabbit", 790)),
                    Asleep(590, .75f, -400),
                    Friend("fox", -250, Pose.Hold, 1.4f, -440, "🍿").Feels(Feeling.Surprised),
                    Pic("⚽", 1200, 400, 210).Moves(-250, -85, .1f, .8f),
                ])),
            ("Two sharks looked at Mei through the glass.", "aquarium", "\"Look!\" they said. \"A girl in a box!\"",
                Page(Place.UnderSea,
                [
                    .. Glass(0, -10, 980, 880),
                    Friend("mei", -190, Pose.Wave, 1.15f),
                    Asleep(220, .55f),
                    Friend("🦈", -1300, Pose.Stand, 1.05f, -60).FacingRight().Moves(-730, -60, .1f, 1),
                    Friend("🦈", 1300, Pose.Stand, 1.05f, -200).Moves(730, -200, .4f, 1),
                ])),
            ("We were quiet, and the cows were, too.", "countryside", "Then Mouse said hello, and the cows ran away.",
                Page(Place.Farm, Mood.Evening,
                    Friend("🐄", -190, Pose.Run, .6f, -290).FacingRight().Moves(900, -290, 2.6f, 4),
                    Friend("🐄", 730, Pose.Run, .65f, -330).FacingRight().Moves(1500, -330, 2.2f, 3),
                    // One takes the bed along.
                    Group("rider", 260, 0, 0, 0, Friend("🐄", 0, Pose.Run, 1.1f, -460).FacingRight(), Asleep(-60, .5f, -70).Floating().Turned(8).Bobs(0, 60, .4f).Bobs(0, 60, 1).Bobs(0, 60, 1.6f).Bobs(0, 60, 2.2f)).Moves(1500, 0, 2.4f, 4),
                    Friend("mouse", -660, Pose.Shout, 1.6f, -470).FacingRight())),
            ("Dad was on the ninth floor, under a bed.", "hotel", "He looked for his slippers. They were on his head!",
                Page(Place.Room, Mood.Night,
                    Asleep(510, .9f, -330),
                    Friend("dad", -400, Pose.Crawl, 1.25f, -430, wears: "slippers").FacingRight())),
            ("It was six o'clock, and the train came in.", "platform", "Fox's hat flew away, and he ran after it.",
                Page(Place.Station, Mood.Evening,
                    Pic("clock 6:00", 8, 412, 210),
                    Train(1700, -130, 500),
                    Friend("fox", -640, Pose.Run, 1.2f, -430).FacingRight().Feels(Feeling.Surprised),
                    Pic("🎩", -640, 280, 260).Turned(20).Moves(-130, 190, .4f, 1))))
        .Opens(
            ("bear tired", "Good morning! Is it Monday?", Page(Place.Bedroom,
                Pic("scenery/wooden bed", 200, -200, 1200),
                Friend("bear", 0, Pose.WakeUp, 1.2f, -400))),
            ("pip surprised", "No, Bear! It's Sunday. You slept all week!", Page(Place.Bedroom,
                Friend("pip", -430, Pose.Head, 1.5f, -430),
                Friend("bear", 330, Pose.Mouth, 1.3f, -430).Feels(Feeling.Surprised))),
            ("bear sad", "Oh no! Tell me everything. Where were you?", Page(Place.Museum,
                Friend("bear", -330, Pose.Beg, 1.4f, -430).Feels(Feeling.Sad),
                Friend("pip", 330, Pose.Explain, 1.5f, -430))),
            ("pip happy", "On Monday we were everywhere. Look at our photos!", Page(Place.Museum, [Friend("pip", -700, Pose.Explain, 1.4f, -430), .. Week(0, "🐄", Pose.Sit)])));

    // Behind it is water.
    static Node[] Glass(float x, float y, float width, float height) =>
    [
        Box(x, y, width, height, 60, "#E9FBFF70", "#BFEBFA70").Edged(34, "#F4FCFF"),
        Cord("#FFFFFFB0", 26, new(x - width * .39f, y + height * .15f), new(x - width * .23f, y + height * .39f)),
        Cord("#FFFFFFB0", 14, new(x - width * .33f, y + height * .11f), new(x - width * .19f, y + height * .32f)),
    ];

    // On the top floor somebody is under a bed.
    static Node[] NineFloors() =>
    [
        Box(0, -60, 900, 1100, 24, "#FF9D7E", "#E9765C"),
        .. new[] { 90f, -250, -430 }.SelectMany((y, i) => new[]
        {
            Box(-365, y, 130, 130, 30, "#FFFFFF", "#E5ECF8"),
            Text($"{9 - i}", 120, -365, y + 4, 130, 130, weight: 800),
        }),
        .. new[] { -250f, -430 }.SelectMany(y => SideBySide(3, 230).Select(x => Box(x + 75, y, 200, 130, 16, "#5B6FA8", "#46568A"))),
        Box(75, 90, 690, 500, 20, "#FFF3C9", "#FFDF93"),
        Friend("dad", 20, Pose.Crawl, .8f, -145),
        Box(385, 70, 40, 420, 16, "#D9A06B", "#B97B4B"),
        Box(300, 190, 150, 90, 40, Color.White, "#DCE5F5"),
        Duvet(200, 10, 370, 300, "#5E8FE8"),
        Box(0, 440, 640, 150, 30, "#D9364A", "#B3243A"),
        Text("HOTEL", 130, 0, 444, 620, 140, color: Color.White, weight: 800),
    ];

    // Their photos hang on the washing line.
    static Node InTheGarden() => Tells(
            2,
            [
                Landscape(Place.Garden, 1.2f, 0, 80),
                Cord("#FFFFFF", 12, new(-980, 385), new(0, 365), new(980, 385)),
                .. SideBySide(6, 306).Select(x => Box(x, 360, 34, 110, 12, "#F2BC7E", "#C98E5C")),
            ],
            [
                Photo("Fox swam", Page(Place.Sea, Flat("wave", 0, -430, 2060, 420, "#4FA9EA", 0), Friend("fox", 0, Pose.Swim, 1.3f), Pic("🐟", -20, 240, 420))),
                Photo("Mum phoned", Page(Place.LivingRoom, Friend("mum", 0, Pose.Phone, 1.4f, -450))),
                Photo("Grandpa dug", Page(Place.Garden, Friend("grandpa", 190, Pose.Dig, 1.3f, -430), Pic("🕳️", -220, -400, 430), Pic("🥔", -250, 0, 230))),
                Photo("Panda painted", Page(Place.Garden, Fence(), Painter(0, 1.45f, -450))),
                Photo("Rabbit slept", Page(Place.Garden, Mood.Night, Friend("rabbit", 0, Pose.SleepInBed, 1, -420), Pic("⛈️", 0, 300, 460))),
                Photo("Jun threw", Page(Place.Street, Pic("🏠", 170, -60, 820), Pic("⚽", 170, 350, 200), Friend("jun", -240, Pose.Throw, 1, -450, "empty hands"))),
            ],
            ("Now he's wet, and there's a fish on his head.", "Fox swam", "Fox swam, and a big fish took his hat.",
                Page(Place.Sea,
                    Asleep(720, .42f, -300).Bobs(0, 40, .3f, .6f).Bobs(0, 40, 1.6f, .6f),
                    Group("thief", 230, 0, 0, 0, Pic("🐟", 0, -90, 620), Pic("👒", -130, 170, 330).Turned(12)).Bobs(0, 50, .3f, .6f).Moves(1500, 0, 3, 1.6f),
                    Flat("wave", 0, -430, 2060, 420, "#4FA9EA", 0),
                    Friend("fox", -540, Pose.Swim, 1.25f))),
            ("There's a hole in the garden, and a potato is flying out of it.", "Grandpa dug", "Grandpa dug a hole, and Rabbit came out.",
                Page(Place.Garden,
                    Friend("grandpa", -560, Pose.Dig, 1.2f, -430),
                    Pic("🕳️", 0, -210, 600),
                    Friend("rabbit", 0, Pose.Wave, 1.3f, -370).InAHole().Comes(.3f),
                    Pic("rim of a hole", 0, -210, 600),
                    Pic("🥔", 300, 250, 170),
                    Asleep(600, .7f, -400))),
            ("The fence is pink, and so is he.", "Panda painted", "A flamingo came and said, \"Hello, brother!\"",
                Page(Place.Garden,
                    Fence(),
                    Asleep(-640, .7f, -400),
                    Painter(-30, 1.35f, -430),
                    Friend("🦩", 1300, Pose.Stand, 1.5f, -430).Moves(680, -430, .3f, 1))),
            ("The ball is on the roof.", "Jun threw", "Jun threw the ball, and the cat threw it back.",
                Page(Place.Street,
                    Pic("🏠", 520, -130, 900),
                    Friend("🐈", 520, Pose.Cheer, .75f, 190),
                    Asleep(-640, .6f, -400),
                    Friend("jun", -190, Pose.Throw, 1.3f, -430, "empty hands"),
                    Pic("⚽", 0, 100, 170).Moves(430, 300, .2f, .7f).Moves(-30, 60, 2.6f, .7f))),
            ("She didn't hear the thunder.", "Rabbit slept", "Rabbit slept, and Bear did, too. But Owl didn't!",
                Page(Place.Bedroom, Mood.Night,
                    Friend("rabbit", -580, Pose.SleepInBed, .75f, -400),
                    Asleep(580, .75f, -400),
                    Friend("owl", 0, Pose.Ears, 1.3f, -430).Feels(Feeling.Scared),
                    Pic("⚡", 0, 330, 300).Comes(.5f))))
        .Opens(("mei happy", "On Tuesday everybody was busy. What did they do?", Page(Place.Garden, [Friend("mei", -710, Pose.Explain, 1.3f, -430), .. Week(1, "🦩", Pose.Stand)])));

    // As pink as the fence.
    static Node Painter(float x, float size, float y) => Friend("panda", x, Pose.Hold, size, y, "🖌️").Dressed("#FF7FB0", "#FF7FB0");

    /// <summary>
    /// Both the photo and the scene of "Panda painted" use this, so the fence looks the same when
    /// the photo opens. The colour carries the clue "The fence is pink, and so is he". Painter
    /// dresses Panda in a near shade, so change the two together.
    /// </summary>
    static Node Fence() => Grounds.Stretched("white fence", 0, -170, 2000, 400, "#FF8FC0");

    // Each is a book of its own.
    static Node Tales() => Tells(
            3,
            [
                Landscape(new(Place.Forest, Mood.Evening), 1.2f, 0, 80),
                .. SideBySide(3, 612).Select((x, i) => Box(x, 0, 604, 730, 30, new[] { "#E5533D", "#3F8F5B", "#3B6FD1" }[i], new[] { "#B5382B", "#2B6B42", "#2A4FA0" }[i])),
            ],
            [
                Photo("Cinderella", Page(Place.Castle, Mood.Night, Pic("pumpkin-coach", 0, -100, 840))),
                Photo("the three bears", Page(Place.Kitchen,
                    C8_L17.Daddy(-250, Pose.Hold, 1.25f, -340, "plain-bowl").Feels(Feeling.Surprised),
                    Pic("broken-chair", 270, -90, 430),
                    C8_L17.Baby(40, Pose.Cry, 1.4f, -490).Feels(Feeling.Cries))),
                Photo("the town musicians", Page(Place.Farm, Pic(Musicians.Tower, 0, 60, 1350))),
                Photo("the ant and the cricket", Page(Place.Garden, Pic("🍄", 200, -250, 520), Pic("cricket with a violin", 190, 135, 520), Friend("🐜", -230, Pose.Hold, 1, -430, "🌽").FacingRight())),
            ],
            ("Somebody ate the porridge, and a chair broke.", "the three bears", "Goldilocks ran home, and the bears made pancakes.",
                Page(Place.Forest,
                    Pic("🏠", 400, 10, 440),
                    Asleep(670, .55f, -400),
                    C8_L17.Goldilocks(260, Pose.Run, .8f, -380).FacingRight().Moves(250, -190, 1.2f, 2).Grows(.5f, 1.2f, 2),
                    C8_L17.Daddy(-750, Pose.Hold, 1.2f, -430, "pancake"),
                    C8_L17.Mummy(-390, Pose.Hold, 1.1f, -430, "pancake"),
                    C8_L17.Baby(-70, Pose.Hold, 1.15f, -430, "pancake"))),
            ("Four friends stood on each other and shouted.", "the town musicians", "The robber heard them and ran away.",
                Page(Place.Forest, Mood.Night,
                    Pic(Musicians.Tower, -500, 30, 1020),
                    Text("Hee-haw!", 110, 30, 330, 500, color: "#FFC93C", weight: 800).Turned(8).Wobbles(6, .2f),
                    Asleep(20, .55f, -400),
                    Pic("💰", 360, -350, 190),
                    Friend(Musicians.Robber, 640, Pose.Run, 1.1f, -430).Feels(Feeling.Scared).FacingRight().Moves(1400, -430, 2.4f, 1.6f))),
            ("One worked all summer, and one sang.", "the ant and the cricket", "In winter they had hot soup and loud music.",
                Page(Place.Snow, Mood.Snow,
                    Friend("🐜", -670, Pose.Cheer, 1.35f, -430),
                    Table(-290, -430, 330, 170),
                    Pic("soup", -290, -150, 300),
                    Pic("cricket with a violin", 180, -140, 640),
                    Pic("🎵", 130, 160, 180).Moves(-60, 400, .3f, 1.8f),
                    Asleep(730, .44f, -300))))
        .Opens(("owl happy", "On Saturday I told fairy tales. One bear didn't listen!", Page(Place.Forest, Mood.Evening, [Friend("owl", -710, Pose.Read, 1.3f, -430), .. Week(5, "🐓", Pose.Cheer)])));

    /// <summary>
    /// The name is also the key: it must equal an Answer in the rounds letter for letter, or that
    /// round has no right photo. Photos are made at x 0, and Tells spreads them from -612 in steps
    /// of 612. At 570 wide that leaves 42 between neighbours, and the book covers in Tales, 604
    /// wide on the same step, still show around them. The pegs in InTheGarden are 306 apart, half a
    /// step, so that two hold each photo. A new width or step has to suit these, too.
    /// </summary>
    static Node Photo(string name, Node page) => Pictured(name, page, 0, 10, 570, 650);

    // The right picture opens, and fills the stage while somebody tells how it went on.
    // Each round has another turn, so none has its answers where the one before had them.
    static Node Tells(
        int turn,
        IEnumerable<Node> scenery,
        IReadOnlyList<Node> cards,
        params IReadOnlyList<(string Line, string Answer, string Then, Node Scene)> asked)
    {
        // Four lists come from the same rows in the same order: round i finds its answer, its
        // closing sentence, the sound of that sentence and its scene at place i. Text and sound
        // are both taken from Then, so they can't drift apart. The controller has to exist before
        // the stage below, which uses its OnCardClick, its answers and its scenes. There must be
        // at least one row: _Answers[0] is read below even when turn is 0, and an empty list would
        // throw there.
        var part = new C8_L25_V1
        {
            _Answers = [.. asked.Select(a => a.Answer)],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = Spoken(asked.Select(a => a.Then)),
            scenes = Group("scenes", 0, 0, World.Width, World.Height, asked.Select(a => Later(a.Scene))),
        };
        // The turn is made by padding. WithOthers gets turn copies of the first answer in front of
        // the real ones, and the slice then drops as many entries from the start. In InTheGarden
        // turn is 2: seven answers go in, entries 0 and 1 are cut off, and "Fox swam" gets the
        // choice worked out for place 2 and not for place 0. With 0, as in WhereWasIt, nothing is
        // added or cut. Both must use the same number, or choices and questions slip apart. The
        // scenes stand last so that they open over the photos.
        return Asked(part, [.. asked.Select(a => a.Line)],
            [
                .. scenery,
                AsOne(new AFewAtATime { things = [.. cards], now = AFewAtATime.WithOthers(cards, [.. Enumerable.Repeat(part._Answers[0], turn), .. part._Answers])[turn..], from = -612, step = 612 }),
                .. cards.Select(card => card.Calls(part.OnCardClick)),
                part.scenes,
            ]);
    }
}
