using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>A small frog writes one word to the sea, and a whale answers. As a letter takes a year, he sends himself.</summary>
public sealed class C8_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A message in a bottle", "🍾");

    public override Place[] Places =>
    [
        Place.Beach,
        Place.Beach,
        Place.UnderSea,
        Place.Sea,
        Place.Island,
        Place.Night,
        Place.Sea,
        Place.UnderSea,
    ];

    public override string[] Hosts => ["jun", "zarir", "pip", "rabbit", "snail", "mouse", "zarir", "mei"];

    public override Word[] Words =>
    [
        new("shore", "🏖️"),
        new("cork", Cork),
        new("opened", "📭"),
        new("got", Got),
        new("answered", "💌"),
        new("waited", Waited),
    ];

    public override Phrase[] Phrases => ["He threw the bottle into the sea.", "She got his message."];

    public override Phrase[] Tale =>
    [
        "Frog wrote \"Hello!\" and threw it into the sea in a bottle.",
        "A year later a whale brought him the answer: \"Hello!",
        "Who are you?\"",
    ];

    const string
        Green = "🐸",
        Whale = "🐋",
        Crab = "🦀",
        Squid = "🦑",
        Turtle = "🐢",
        Gull = "seagull",
        Bottle = "bottle-with-letter",
        Cork = "cork with a face",
        Glass = "glass bottle",
        Tie = "small bow tie",
        Hat = "hat with a nest",
        Flown = "cork in the air",
        Answer = "two letters",
        Threw = "frog threw",
        Waited = "frog waited",
        Got = "mei got a letter";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Tie, 512, () => Group("", 0, 0, 512, 512, Pic("bow-tie", 0, 110, 240)));
        Sprite.Paint(Cork,
            512,
            () => Group("", 0, 0, 512, 512, Pic("cork", 0, 0, 500), Eye(-60, 40), Eye(60, 40), Pill("mouth", 0, -50, 70, 34, "#7A3F2C")));
        Sprite.Paint(Hat, 512, () => Group("", 0, 0, 512, 512, Pic("🎩", 0, -80, 380), Pic("🪺", 0, 120, 280)));
        Sprite.Paint(Flown, () => [Pic(Glass, -40, -70, 460), Pic("cork", 180, 220, 130), Pic("💨", 80, 180, 120)]);
        Sprite.Paint(Answer, () => [Pic("✉️", -120, 150, 330), Pic("↩️", 170, 20, 170), Pic("💌", 90, -160, 330)]);
        Sprite.Paint(Threw, () => [Frog(-90, Pose.Throw, .95f, -290).FacingRight(), Pic(Bottle, 210, 170, 190)]);
        Sprite.Paint(Waited, () => [Pic("🪨", 0, -230, 300), Frog(0, Pose.Sit, .8f, -240, wears: Hat), Pic("🕸️", 210, 190, 170)]);
        Sprite.Paint(Got, () => [Pic("🚪", 130, 20, 560), Friend("mei", -120, Pose.Hold, 1.05f, -290, "✉️")]);
        // Who sits in it can be seen when it is drawn over them.
        Sprite.Paint(Glass, () =>
        [
            Flat("body", 0, -80, 270, 420, "#8FDCC078", 70),
            Flat("neck", 0, 190, 100, 170, "#8FDCC078", 24),
            Flat("rim", 0, 270, 130, 36, "#6FC4A4", 16),
            Flat("light", -90, -70, 26, 260, "#FFFFFFB0", 13),
        ]);
        Sprite.Paint("sail", () =>
        [
            Cut.Wedge("cloth", 0, 0, 520, 540, "#FFF0CC", 60),
            Flat("patch", -40, -60, 120, 110, "#F2A65A", 16),
            Flat("patch", 90, -150, 90, 90, "#5CB8E8", 16),
        ]);
        Sprite.Paint("lamp fish", () =>
        [
            new Line { Points = [new(40, 40), new(40, 230), new(-130, 230)], Thickness = 16, Color = "#C98E5C" },
            Pill("glow", -150, 190, 240, 240, "#FFE58A80"),
            Pic("🐡", 50, -90, 440),
            Pic("💡", -150, 180, 170),
        ]);
        static Node Eye(float x, float y) => Pill("eye", x, y, 66, 76, Color.White, Pill("pupil", 0, -6, 34, 42, Color.Ink));
    }

    static Node Frog(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null, Sprite? wears = null) =>
        Friend(Green, x, pose, size, y, holds, wears).Dressed("#F4F6FB", "#4A6696", Tie);

    static Node Voiced(Node scene) => scene
        .Speaks(Green, with: "jun")
        .Speaks(Whale, with: "mum")
        .Speaks(Crab, with: "zarir")
        .Speaks(Squid, with: "pip")
        .Speaks(Turtle, with: "snail")
        .Speaks(Gull, with: "rabbit");

    // Her head is larger than most pictures.
    static Node Lady(float x, float size = 2.6f, float y = -420) => Friend(Whale, x, size: size, y: y);

    static Node Written(string text, float x, float y, float width = 420, float letters = 90) => Panel(
        "letter", x, y, width, width * .7f, "#FFFBF0",
        Text(text, letters, 0, 0, width - 40, weight: 800));

    public Node V1() => Voiced(Story(
        ([(Green, "\"Hello!\" What a good letter!")],
            Page(Place.Beach, Frog(-330, Pose.Write, 1.2f), Written("Hello!", 380, 60, 680, 150), Pic("🐚", 700, -330, 110))),
        ([(Crab, "He threw the bottle into the sea.")],
            Page(Place.Beach,
                Frog(-560, Pose.Throw, 1.1f, holds: Bottle).FacingRight(),
                Pic(Bottle, -330, 160, 190).Moves(560, 60, .3f, .9f).Turns(320, .3f, .9f).Moves(-80, -300, 2, 1.4f).Turns(450, 2, 1.4f),
                Pic("🪨", 620, -290, 300),
                Friend(Crab, 620, size: .6f, y: -190))),
        ([(Green, "Go, go! Please go!")],
            Page(Place.Beach,
                Frog(-480, Pose.Push, 1.1f).AtIt().FacingRight().Feels(Feeling.Effort),
                Pic(Bottle, -150, -230, 250).Moves(380, -230, 1.4f, 2).Turns(-20, 1.4f, .4f),
                Friend(Crab, 230, size: .7f).Moves(620, Ground, 1.4f, 2))),
        ([(Green, "And then I waited.")],
            Page(Place.Beach,
                Pic("🪨", 0, -290, 360),
                Frog(0, Pose.Sit, .92f, -270, wears: Hat).Feels(Feeling.Bored),
                Pic("☀️", -600, 330, 210).Leaves(1),
                Pic("🌧️", -600, 330, 230).Comes(1),
                Pic("🌨️", 600, 330, 230).Comes(1.8f),
                Pic("🕸️", 330, 60, 190))),
        ([(Squid, "She got his message!")],
            Page(Place.UnderSea,
                Lady(-260, 2.3f, -300),
                Pic("✉️", -620, -20, 90),
                Friend(Squid, 560, size: .9f, y: -230))),
        ([(Whale, "I must answer. Dear … who?")],
            Page(Place.UnderSea,
                Lady(-260, 2.3f, -300),
                Written("Dear …", 480, 130, 520, 120),
                Friend(Squid, 600, size: .7f, y: -330),
                Pill("ink", 330, -120, 260, 150, "#1A1F3D90").Comes(1),
                Pill("ink", 760, 20, 190, 130, "#1A1F3D90").Comes(1.5f))),
        ([(Green, "An answer! After one year!")],
            Page(Place.Beach,
                Frog(-330, Pose.Jump, 1.2f).Feels(Feeling.Happy),
                Pic("🪺", -330, 300, 190).Moves(-620, -290, .3f, .8f).Turns(-80, .3f, .8f),
                Pic("🛢️", 420, 600, 460).Moves(420, -160, .1f, .5f))),
        ([(Green, "\"Hello! Who are you?\"")],
            Page(Place.Beach,
                Panel("letter", 240, 70, 1180, 620, "#FFFBF0", Text("Hello! Who are you?", 200, 0, 0, 1080, 560, weight: 800)),
                Frog(-640, Pose.PointUp, .95f).Feels(Feeling.Surprised))),
        ([(Green, "I'm Frog, small and green. And you?")],
            Page(Place.Beach, Frog(-200, Pose.Write, 1.25f).Looks(8, -4, 2), CalendarPage("May", "1", 420, 120, 340))),
        ([(Green, "Another year? I have a better idea.")],
            Page(Place.Beach, Frog(-260, Pose.Think, 1.3f).Looks(8, 2, 1), Pic(Glass, 380, -90, 540).Turns(12, .6f, .5f))),
        ([(Whale, "Oh! This time it's a long letter!")],
            Page(Place.UnderSea,
                Lady(-420, 2.3f, -300),
                Group("in the bottle", 430, 0, 0, 0,
                    Frog(0, Pose.Wave, .62f, -340, wears: "🎩"),
                    Pic(Glass, 0, 0, 960))))));

    public Node V2() => Voiced(LookFirst.ThenBring(new Collider_Drag9(), Place.Beach,
        [
            ("zarir", "I'm Crab, and I was there when it began.",
                Page(Place.Beach, Friend(Crab, -80, size: 1.4f).Moves(220, Ground, .6f, 1.2f).Moves(-80, Ground, 2, 1.2f), Pic("🐚", 620, -300, 170))),
            ("zarir", "Frog had a pond, but nobody to talk to.",
                Page(Place.River,
                    Pic("pond", 320, -250, 620),
                    Pic("🪨", 330, -170, 230),
                    Frog(-240, Pose.Wave, 1.2f).FacingRight().Feels(Feeling.Sad))),
            ("zarir", "So he wrote to the sea. Do you remember how?",
                Page(Place.Beach, Frog(-200, Pose.Write, 1.2f), Friend(Crab, 480, size: .9f))),
        ],
        LackingSentences.Words("wrote", "word", "closed", "cork", "threw", "waited", "snow", "opened",
            "barrel", "answered", "ate", "spoon", "sofa", "sang"),
        LackingSentences.Of(Page(Place.Beach, Frog(-300, Pose.Write, 1.5f, -420), Written("H", 420, 60, 500, 240)),
            "Frog [wrote] one [word].", "sofa, spoon", ("zarir", "It took him all evening."), ("zarir", "He was very proud of the H.")),
        LackingSentences.Of(Page(Place.Beach, Pic(Bottle, 260, -60, 820), Frog(-480, Pose.Hold, 1.4f, -420, Cork)),
            "He [closed] it with a [cork].", "sang, sofa", ("zarir", "The cork was his best friend."), ("zarir", "\"Write to me!\" he told it.")),
        LackingSentences.Of(Page(Place.Sea,
            Frog(-520, Pose.Throw, 1.3f, -480, Bottle).FacingRight(),
            Pic(Bottle, 260, 260, 330),
            Pic("🪨", 720, -270, 380)),
            "He [threw] the bottle.", "ate, answered", ("zarir", "It flew past the big stone."), ("zarir", "And then it found my head.")),
        LackingSentences.Of(Page(
            new Backdrop(Place.Beach, Mood.Snow),
            Frog(0, Pose.SitOnTheGround, 1.6f, -420, wears: "woolly-hat"),
            Pic("❄️", -600, 200, 260),
            Pic("❄️", 600, 260, 220)),
            "He [waited] in the [snow].", "spoon, sofa", ("zarir", "He had three scarves and one nose."), ("zarir", "Winter asked him to go home.")),
        LackingSentences.Of(Page(Place.Beach, Pic("🛢️", 330, -80, 800), Frog(-460, Pose.Pull, 1.4f, -420).AtIt().FacingRight()),
            "He [opened] a [barrel].",
            "sofa, sang",
            ("zarir", "It smelled of fish and friendship."),
            ("zarir", "The letter was bigger than his house.")),
        LackingSentences.Of(Page(Place.Beach, Frog(0, Pose.Write, 1.7f, -440), Pic("💨", 420, 120, 260), Pic("💌", -620, 120, 300)),
            "And he [answered].", "snow, cork", ("zarir",
                "He was so quick that his pen smoked. Then he had no stamps left."), ("zarir", "I carried every single letter. You're welcome!"))));

    public Node V3()
    {
        (string Name, Sprite? Picture)[] cards =
        [
            ("old sail", "sail"),
            ("squid", Squid),
            ("lamp fish", "lamp fish"),
            ("feather", "🪶"),
            ("letter", "✉️"),
            ("cork", "cork"),
            ("wind", "🌬️"),
            ("wave", "🌊"),
            ("crab", Crab),
            ("turtle", Turtle),
            ("bell", "🔔"),
            ("glasses", "👓"),
        ];
        string[] Others(params int[] others) => [.. others.Select(i => cards[i].Name)];
        static Node Spot(string name, float x, float y, float size, Node right)
        {
            var gap = Gap("gap", size * .8f, size * .8f);
            return LookFirst.Goal(name, x, y, size, size, gap, AsOne(new Instead { of = gap }, right));
        }
        static Node Sad(float x = -430) => Friend(Whale, x, size: 1.5f, y: -130);
        static Node Sea() => new Node("sea") { With = { new Backdrop(Place.Sea) } }.Fill();
        static Node Shore() => new Node("shore") { With = { new Backdrop(Place.Beach) } }.Fill();

        return Voiced(LookFirst.ThenBring(new Collider_Drag10(), Place.UnderSea,
            [
                ("pip", "A whale can't go to a shop, so she asked her friends.",
                    Page(Place.UnderSea, Lady(-360, 2.2f, -300), Shelf(3, 520, -330, 560, 210), Friend(Squid, 130, size: .6f, y: -330))),
            ],
            cards,
            new Lacking(Sad())
            {
                Asks = ("mum", "I have no paper and no ink!"),
                Answers =
                [
                    new("old sail", Spot("paper", 180, 140, 330, Pic("sail", 0, 0, 400)), ("mum", "That's paper for a whale!")),
                    new("squid",
                        Spot("ink", 600, 140, 330, Friend(Squid, 0, size: .75f, y: -165)),
                        ("pip", "I'm the ink, and it tickles. Who turned off the light?")),
                ],
                Others = Others(5, 6),
            },
            new Lacking(Flat("dark", 0, 0, 1960, 1120, "#0B1230C8", 0), Sad(), Pic("sail", 180, 140, 330))
            {
                Answers =
                [
                    new("lamp fish",
                        Spot("light", 640, 290, 290, AsOne(Pill("glow", 0, 0, 620, 560, "#FFE58A50"), Pic("lamp fish", 0, 0, 290))),
                        ("panda", "I can hold the light for you.")),
                    new("feather", Spot("pen", 420, 0, 270, Pic("🪶", 0, 0, 270)), ("rabbit", "Bring it back, please! Now, how does it travel?")),
                ],
                Others = Others(10, 11),
            },
            new Lacking(Sad(), Pic("🛢️", 330, 70, 420))
            {
                Answers =
                [
                    new("letter", Spot("in the barrel", 330, 110, 250, Pic("✉️", 0, 0, 230)), ("mum", "She folded it ninety times.")),
                    new("cork", Spot("on the barrel", 330, 350, 210, Pic(Cork, 0, 0, 230)), ("mouse", "Pop! I'm a big cork. But why aren't we moving?")),
                ],
                Others = Others(0, 8),
            },
            new Lacking(Sea(), Pic("🛢️", 0, 60, 330), Pic(Cork, 0, 270, 150))
            {
                Answers =
                [
                    new("wind", Spot("sky", -560, 270, 300, Pic("🌬️", 0, 0, 330)), ("owl", "I blew, and my cheeks hurt.")),
                    new("wave", Spot("water", -430, -20, 300, Pic("🌊", 0, 0, 380)), ("bear", "Hold on! To the shore! Oh no, a net!")),
                ],
                Others = Others(3, 4),
            },
            new Lacking(Sea(), Pic("🛢️", 0, 80, 330), Pic("net", 0, 90, 520))
            {
                Answers =
                [
                    new("crab", Spot("net", 330, 190, 270, Friend(Crab, 0, size: .6f, y: -130)), ("zarir", "Snip, snap!")),
                    new("turtle",
                        Spot("behind", -420, 60, 300, Friend(Turtle, 0, size: .7f, y: -140)),
                        ("snail", "I can push. Slowly, but I can! Is Frog asleep?")),
                ],
                Others = Others(6, 11),
            },
            new Lacking(Shore(), Pic("🛢️", 560, 60, 360), Frog(-130, Pose.Sleep, .95f, -130))
            {
                Answers =
                [
                    new("bell", Spot("ear", -560, 220, 270, Pic("🔔", 0, 0, 280)), ("zarir", "Ding! Post!")),
                    new("glasses", Spot("eyes", 50, 50, 220, Pic("👓", 0, 0, 250)), ("jun", "Now I can see the first letter. It's an H!")),
                ],
                Others = Others(1, 7),
            }));
    }

    public Node V4() => Voiced(SteppedTale.Then(new Intro_C8_L23_V4(), ChangingPhotos.Of(new C8_L23_V4_quiz(), Place.Sea,
            ("bottle",
                Page(Place.Beach, Pic(Bottle, 0, -20, 900)),
                Page(Place.Beach, Pic(Glass, -260, -60, 860), Written("Hello!", 380, 160, 620, 150), Pic("cork", 120, 410, 150)),
                "The cork flew, and out came \"Hello!\"", "Hello, hello! It was so dark in there.", "pip"),
            ("shore",
                Page(Place.Beach, Pic("🐚", -300, -330, 170), Pic("🪨", 300, -260, 330)),
                Page(Place.Beach, Pic("🪨", 300, -260, 420), Frog(280, Pose.UseATelescope, 1.15f, -230)),
                "Who waited in all weathers?", "Is that a ship? No, it's my thumb.", "jun"),
            ("penguin",
                Page(Place.Sea, Pic(Bottle, 0, -260, 620), Pic("🐧", 0, 120, 560)),
                Page(Place.Sea,
                    Pic("🐧", -120, -180, 520).Turns(-40, 0, .01f),
                    Pic("💦", 260, 60, 360),
                    Flat("water", 0, -400, 1960, 330, "#3D9BFFC0", 0)),
                "It wasn't a bus. It rolled!", "This bus is very wet.", "panda"),
            ("eye",
                Page(Place.UnderSea, Flat("skin", 0, 0, 1960, 1120, "#4FA6E8", 0), Pill("lid", 0, 0, 900, 70, "#2F6FB5")),
                Page(Place.UnderSea,
                    Flat("skin", 0, 0, 1960, 1120, "#4FA6E8", 0),
                    Pill("white", 0, 0, 900, 780,
                        Color.White,
                        Pill("iris", 0, -30, 500, 520, "#2F5D8C"),
                        Pill("pupil", 0, -30, 260, 290, Color.Ink),
                        Pill("shine", -90, 90, 110, 110, Color.White))),
                "It's bigger than an orange, and it was asleep.", "Good morning. Is there any post?", "mum"),
            ("barrel",
                Page(Place.Sea, Pic("🛢️", 0, -20, 860)),
                Page(Place.Sea,
                [
                    Pic("🛢️", 0, -20, 860),
                    .. Enumerable.Range(0, 14).Select(i => Pic("🐚", -300 + i % 4 * 200, 310 - i / 4 * 210, 180)),
                ]),
                "It travelled back, and passengers got on.", "Next stop: the shore!", "bear")),
        ("rabbit", "I saw a bottle, and I thought it was a fish.",
            Page(Place.Sea, Friend(Gull, 160, size: 1.5f, y: -60), Pic(Bottle, -560, -230, 260), Pic("💥", -390, -60, 190).Comes(1.4f))),
        ("rabbit", "It went south with the warm water.",
            Page(Place.Island, Pic("🌴", -640, 20, 560), Pic("🌴", 620, 40, 520), Pic(Bottle, -300, -280, 240).Moves(430, -290, .2f, 3.4f))),
        ("rabbit", "A penguin sat on it and waited for a bus.",
            Page(Place.Snow, Pic("iceberg", 560, 60, 620), Pic(Bottle, -180, -270, 330), Pic("🐧", -180, -50, 380), Pic("🚏", -600, -110, 430))),
        ("rabbit", "Then it sank a little, because a snail got on.",
            Page(Place.UnderSea,
                Group("bottle", 0, 260, 0, 0, Pic(Bottle, 0, 0, 430), Friend("snail", 0, size: 1.2f, y: 120)).Moves(0, -130, .5f, 2.4f),
                Pic("🫧", -260, 60, 170),
                Pic("🫧", 300, 190, 130))),
        ("rabbit", "Down there, a big eye opened.",
            Page(Place.UnderSea,
                Flat("skin", 0, 0, 1960, 1120, "#4FA6E8", 0),
                Pill("lid", 0, 40, 1000, 70, "#2F6FB5"),
                Pill("white", 0, 40, 1000, 700,
                    Color.White,
                    Pill("iris", 0, 0, 500, 500, "#2F5D8C"),
                    Pill("pupil", 0, 0, 250, 270, Color.Ink)).Comes(1),
                Pic(Bottle, -760, -60, 200))),
        ("rabbit", "And that, my friends, was the right address.",
            Page(Place.Sea, Friend(Gull, 0, size: 1.8f, y: -250).Turns(-22, .9f, .5f).Turns(0, 2.2f, .5f)))));

    public Node V5() => Voiced(LookFirst.ThenBring(new Collider_Drag_C8_L23_V5(), Place.Island,
        [
            ("snail", "I yawn in the middle of every sentence. Please help me!",
                Page(Place.Island, Friend(Turtle, 0, size: 1.8f), Pic("🌴", -700, 30, 560))),
        ],
        LackingSentences.Words("threw", "sea", "got", "message", "opened", "tooth", "answered", "ink",
            "waited", "shore", "sat", "bottle", "cheese", "painted", "bus", "knitted"),
        LackingSentences.Of(Page(Place.Sea, Pic("💦", 160, -60, 760), Frog(-660, Pose.Throw, 1.2f, -480, Bottle).FacingRight()),
            "He [threw] the bottle into the [sea].",
            "cheese, painted",
            ("snail", "Look at it go!"),
            ("snail", "He threw the bottle into the sea, and the sea said thanks.")),
        LackingSentences.Of(Page(Place.UnderSea, Lady(-240, 2.4f, -420), Pic("✉️", 560, 60, 420)),
            "Whale [got] the [message].", "bus, knitted", ("mum", "It's for me!"), ("mum", "Whale got the message between breakfast and lunch.")),
        LackingSentences.Of(Page(Place.UnderSea, Pic(Glass, 160, -80, 760), Pic("cork", 430, 380, 200), Pic("🦷", -520, -60, 380)),
            "She [opened] it with one [tooth].", "cheese, sea", ("snail", "Pop!"), ("snail", "She opened it with one tooth, very gently.")),
        LackingSentences.Of(Page(Place.UnderSea, Pic("sail", 280, 0, 820), Friend(Squid, -420, size: 1.5f, y: -360)),
            "She [answered] with black [ink].",
            "bus, sea",
            ("mum", "Hold still, my dear!"),
            ("mum", "She answered with black ink and a blue heart.")),
        LackingSentences.Of(Page(Place.Beach, Pic("🪨", 0, -330, 460), Frog(0, Pose.Sit, 1.05f, -300, wears: Hat)),
            "He [waited] on the [shore].", "ink, tooth", ("jun", "Still nothing."), ("jun", "He waited on the shore until his hat had eggs.")),
        LackingSentences.Of(Page(Place.Sea, Frog(0, Pose.Sit, .72f, -380), Pic(Glass, 0, -20, 1080)),
            "He [sat] in the [bottle].", "cheese, ink", ("snail", "Mind your head!"), ("snail", "He sat in the bottle and sang all the way."))));

    public Node V6()
    {
        static Node Shelf(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Room, Mood.Night),
            [Flat("shelf", 0, -280, 1960, 60, "#A9704A", 0), Flat("wood", 0, -420, 1960, 230, "#8A5A3C", 0), .. with]);
        static Node Me(float x, float size = 420) => Pic(Cork, x, -250 + size / 2, size, new Springy());
        return Voiced(GapTales.Of(new C8_L23_V6(), Place.Night,
            ("I'm only a cork, but I saw the whole world.", Shelf(Me(0, 520), Pic("🌍", 560, 30, 330), Pic("📚", -620, -110, 300))),
            "I float, but my words sink. Drag them back!",
            new("I was born on a tree. Then I lived in a [bottle].",
                "moustache, bus",
                Page(Place.Forest, Pic("🌳", -440, 60, 800), Pic(Glass, 380, -60, 620), Pic(Cork, 380, 290, 150))),
            new("Somebody [threw] us, and I held on.", "ironed, read",
                Page(Place.Beach,
                    Frog(-640, Pose.Wave, 1.1f).FacingRight(),
                    Group("we", -330, 180, 0, 0, Pic(Glass, 0, 0, 330), Pic(Cork, 0, 190, 110)).Moves(520, 120, .3f, 1.5f).Turns(300, .3f, 1.5f))),
            new("We were at sea, and I was never wet. I [waited].",
                "barked, drove",
                Page(
                    new Backdrop(Place.Sea, Mood.Rain),
                    Pic(Cork, 0, 10, 560),
                    Pic("💧", -240, -40, 130),
                    Pic("💧", 260, 60, 130),
                    Pic("💧", 190, -210, 110))),
            new("A whale [opened] the door. I flew like a bird!", "drank, combed",
                Page(Place.UnderSea,
                    Lady(-460, 1.9f, -300),
                    Pic(Glass, 230, -120, 470),
                    Pic(Cork, 230, 140, 190).Moves(680, 380, .4f, 1).Turns(300, .4f, 1))),
            new("Frog [got] his letter, and I got a medal.",
                "sank, broke",
                Page(Place.Beach, Frog(-360, Pose.Hold, 1.2f, holds: "✉️"), Pic(Cork, 360, -60, 470), Pic("🥇", 360, -190, 190))),
            new("Now I sit on the [shore] and tell stories.",
                "stove, moon",
                Page(Place.Beach, [Pic(Cork, 0, -90, 480), .. SideBySide(6, 280).Select(x => Pic("🐚", x, -320, 130))]))));
    }

    // One letter is missing in each word, and wrong ones sink the ship.
    public Node V7()
    {
        (string Word, int Missing, Sprite Picture, string Line, string Others)[] words =
        [
            ("shore", 2, "🏖️", "Sand on one side, sea on the other.", "aeu"),
            ("cork", 1, "cork", "It keeps the letter dry.", "aiu"),
            ("bottle", 1, Glass, "It's made of glass, and it travels.", "aei"),
            ("waited", 2, Waited, "He did it for a year.", "aou"),
            ("opened", 2, Flown, "She did it with a tooth.", "aiu"),
            ("got", 1, Got, "The letter came, and she … it!", "eiu"),
            ("answered", 3, Answer, "A question came, and she did this. You can't hear the letter!", "cfv"),
            ("whale", 3, Whale, "She's the biggest friend on earth.", "nrt"),
        ];
        const float middle = 250, size = 150;
        const string cargo = Crab, lost = "It's nice down here. Once more?";
        var picture = Pic(words[0].Picture, 0, 0, 270);
        var part = new C8_L23_V7
        {
            problems = [.. words.Select(w => Ask(w.Line, $"{w.Word[w.Missing]},{w.Word}"))],
            top_sprite = [.. words.Select(w => w.Picture)],
            topImg = picture.Get<Picture>(),
        };
        var ship = ShipFor(part, cargo, lost, 5);
        // The right letters come first, in the order of the questions.
        Node[] right = [.. words.Select(w => DragCard($"{w.Word[w.Missing]}", size, size))];
        Node[][] wrong = [.. words.Select(w => w.Others.Select(letter => DragCard($"{letter}", size, size)).ToArray())];
        part.dragItemList = [.. right, .. wrong.SelectMany(cards => cards)];
        part.dragItems = [.. part.dragItemList.Select((card, i) => i < words.Length
            ? new Card { _identifier = card.Name, _rightaudio = Spoken("Snip! That fits."), _wrongaudio = Spoken("Glug! Not that one.") }
            : new Card { _identifier = card.Name })];
        var rows = words.Select(w =>
        {
            var step = Math.Min(size + 14, 1180f / w.Word.Length);
            var across = step - 14;
            return w.Word.Select((letter, i) =>
            {
                var x = SideBySide(w.Word.Length, step).ElementAt(i);
                return i != w.Missing
                    ? Panel("letter", x, 0, across, size, Color.White, Text($"{letter}", 104, 0, 0, across, size, weight: 800))
                    : Group(w.Word, x, 0, across, size,
                        new Shape { Color = Color.White.Fade(.75f), Radius = 40, Border = 8, BorderColor = Color.Yellow },
                        Later("right",
                            Panel("", 0, 0, across, size, "#FFE9A8", new Springy(), new JumpsFor { Whom = [picture] }, Text($"{letter}", 104, 0, 0, across, size, weight: 800))));
            }).ToArray();
        }).ToArray();
        part.slotItemList = [.. rows.Zip(words, (row, w) => row[w.Missing])];
        part.slotItems = [.. words.Select(w => new Card { _identifier = w.Word })];
        return On(Place.Sea, Scene(part,
            ship,
            Panel("picture", middle, 255, 400, 300, Color.White, picture),
            Group("slot", middle, 5, 0, 0, rows.Zip(words, (row, w) => Later(Group(w.Word, 0, 0, 0, 0, row)))),
            Group("card", middle, -215, 0, 0, words.Select((w, i) => Later(Group(w.Word, 0, 0, 0, 0,
                wrong[i].Append(right[i])
                    .OrderBy(card => card.Name, StringComparer.Ordinal)
                    .Select((card, at) => Home(card, SideBySide(4, size + 40).ElementAt(at))))))),
            LostShip(cargo, lost, 5, part.EndOnClick)));
    }

    public Node V8() => SentenceBoards.Closing(new C8_L23_V8(), Place.Sea, Grows.Ship, WordsLie.AsBubbles, ["threw", "opened", "got", "answered", "waited", "wrote"],
        ([Threw, "🌊"], "It had to go to sea, so he [threw] it.", "He threw it, and it waved."),
        ([Whale, Flown, "🐟"], "The cork flew, because she [opened] the bottle.", "She opened it and said sorry to the fish."),
        ([Doing("mei", Pose.Cheer), "🚪", "📦"], "The postman said \"For you!\", and she [got] a parcel.", "She got a parcel, and it croaked."),
        ([Waited], "Three eggs lay on his hat. So he [waited].", "He waited until they could fly."),
        ([Whale, "✉️"], "\"Who are you?\" asked Frog, and she [answered].", "She answered: I'm the island you sat on."),
        ([Doing("grandpa", Pose.Phone), "☎️"], "It rang eleven times. Then he [answered].", "He answered, and it was the oven."),
        ([Doing("pip", Pose.Write), "💌"], "\"Dear Frog, …\" She [wrote] him two pages.", "She wrote about a worm."),
        ([Doing("jun", Pose.Cheer), "🎁"], "There was paper all over the floor. He [opened] his present.", "He opened it, and it was three socks."),
        ([Doing("snail", Pose.Stand), "🚏", "🌙"], "The last bus was at six. She [waited] all night.", "She waited for the first one."),
        ([Crab, "🥇"], "Who carried all the post? He [got] a medal.", "He got it, and he danced sideways."));
}
