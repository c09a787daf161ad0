using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox saves electricity, also that of the fridge, and a river of ice cream runs through the house.</summary>
public sealed class C11_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Light on, light off", "💡");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Room,
        Place.Bathroom,
        Place.Shop,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Street,
        Place.Cave,
        Place.Garden,
    ];

    public override string[] Hosts => ["fox", "owl", "zarir", "mouse", "grandma", "fox", "owl", "panda", Robot];

    public override Word[] Words =>
    [
        new("electricity", "⚡"),
        new("plug", "🔌"),
        new("switch", "switch"),
        new("socket", "socket"),
        new("wire", "wire"),
        new("light bulb", "💡"),
        new("turn on", On),
        new("turn off", Off),
    ];

    public override Phrase[] Phrases => ["If you press the switch, the light comes on.", "You should turn off the light.", "Never touch a plug with wet hands!"];

    public override Phrase[] Tale => ["Fox wants to save electricity and turns everything off, the fridge too.", "Soon a river of ice cream runs through the kitchen."];

    const string
        Robot = "🤖", On = "Fox in the light", Off = "eyes in the dark", Poles = "birds on a wire", Outside = "wire outside",
        Sad = "sad fridge", Glad = "humming fridge";

    static readonly Color pink = "#FF9EC4";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(On, () =>
        [
            Flat("wall", 0, 0, 580, 580, "#FFE98F", 50),
            Pic("💡", -70, 190, 170),
            Pic("switch", 205, 20, 140),
            Friend("fox", 10, Pose.Point, .93f, -280).Feels(Feeling.Happy).FacingRight(),
        ]);
        Sprite.Paint(Off, () =>
        [
            Flat("wall", 0, 0, 580, 580, "#1B2150", 50),
            Pic("switch", 205, 20, 140),
            Flat("night", 0, 0, 580, 580, "#1B2150B0", 50),
            Oval(-70, 40, 96, 116, "#FFF6C9"),
            Oval(60, 40, 96, 116, "#FFF6C9"),
            Oval(-70, 34, 40, 56, "#1B2150"),
            Oval(60, 34, 40, 56, "#1B2150"),
        ]);
        Sprite.Paint(Poles, () =>
        [
            Flat("pole", -250, -40, 34, 470, "#A9704A", 10),
            Flat("pole", 250, -40, 34, 470, "#A9704A", 10),
            Stroke("M -250 -150 Q 0 -40 250 -150", 14, "#3A3F55"),
            Pic("🐦", -110, 165, 150),
            Pic("🐦", 70, 150, 150),
        ]);
        Sprite.Paint(Outside, () =>
        [
            Flat("frame", 0, 0, 590, 590, Color.White, 30),
            Flat("sky", 0, 0, 530, 530, "#9BD8F8", 14),
            Flat("grass", 0, -215, 530, 100, "#7FD368", 14),
            Pic(Poles, 0, 0, 500),
        ]);
        foreach (var isSad in new[] { true, false }) Sprite.Paint(isSad ? Sad : Glad, () => [.. Fridge(isSad)]);
    }

    // Without electricity it is dark.
    static Node Unlit(Sprite thing, float x, float y, float size) => Group(thing.Name, x, y, size, size, new Picture(thing) { Color = "#9AA0C6", Touchable = false });

    static Node[] Fridge(bool isSad) =>
    [
        Box(0, 0, 370, 580, 40, isSad ? "#B9CBE0" : "#E3F1FF", isSad ? "#8FA6C4" : "#B7D3EE"),
        Flat("line", 0, 110, 370, 12, "#7D93B3", 0),
        Flat("handle", 140, 190, 22, 100, "#7D93B3", 11),
        Flat("handle", 140, -20, 22, 150, "#7D93B3", 11),
        Oval(-90, -20, 64, 76, Color.White),
        Oval(40, -20, 64, 76, Color.White),
        Oval(-90, isSad ? -34 : -18, 32, 40, Color.Ink),
        Oval(40, isSad ? -34 : -18, 32, 40, Color.Ink),
        Stroke(isSad ? "M -80 150 Q -25 90 30 150" : "M -80 110 Q -25 170 30 110", 14, Color.Ink),
        isSad ? Oval(-90, -250, 70, 100, pink) : Flat("light", 0, 250, 60, 20, "#57C568", 10),
    ];

    // Strawberry ice cream, up to the knees.
    static Node River(float high = 0) => Group("river", 0, high, 0, 0,
    [
        Flat("river", 0, -470, 1960, 330, pink, 0),
        .. SideBySide(9, 230).Select((x, i) => Oval(x, -310 + i % 2 * 12, 260, 60, i % 2 == 0 ? "#FFB9D5" : pink)),
    ]);

    static Node Dark(Place place, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, Mood.Night),
    [
        Flat("dark", 0, 0, 1960, 1100, "#141A4599", 0),
        .. with,
    ]);

    public Node V1()
    {
        (string Who, string Line, Node Page)[] pages =
        [
            ("mum worried", "We use so much electricity! You should turn off the light.",
                Page(Place.LivingRoom,
                [
                    .. SideBySide(4, 440).Select(x => Lamp(x, true)),
                    Friend("fox", 560, Pose.Listen, 1.05f, -300),
                    Friend("mum", -330, Pose.Hold, 1.65f, -640, holds: "✉️"),
                ])),
            ("fox proud", "I'll turn off everything! Click, click, click!",
                Page(new Backdrop(Place.LivingRoom, Mood.Evening),
                [
                    .. SideBySide(4, 440).Select(x => Lamp(x, false)),
                    .. SideBySide(4, 440).Select((x, i) => Lamp(x, true).Leaves(.7f + i * .5f)),
                    Friend("fox", -700, Pose.Run, 1.45f, -420).Moves(330, -420, .2f, 2.4f),
                    Pic("switch", 760, 40, 240),
                ])),
            ($"{Robot} happy", "One, two, three …",
                Page(new Backdrop(Place.LivingRoom, Mood.Night),
                    Friend("fox", -600, Pose.Point, .95f, -260),
                    Friend(Robot, 180, Pose.Dance, 1.7f, -560),
                    Pic("🎶", 660, 260, 220).Leaves(2))),
            ("fox", "Something is still humming. Click!",
                Dark(Place.Kitchen, Pic(Glad, 420, 0, 800), Friend("fox", -330, Pose.Listen, 1.75f, -660), Pic("🎵", 80, 300, 150))),
            // Seen from close by.
            ("🧊 sad", "Hm … hm … m …",
                Dark(Place.Kitchen,
                    Pic(Sad, 60, 0, 500),
                    Oval(-15, -235, 26, 36, pink).Moves(-15, -262, .8f, 1),
                    Friend("mouse", -230, Pose.Stand, .62f, -230).Feels(Feeling.Worried))),
            ("bear surprised", "Who spilled strawberry on the floor?",
                Page(Place.Kitchen,
                    Pic(Sad, 700, 60, 640),
                    Oval(200, -330, 1500, 190, pink, "#F27FAE"),
                    Friend("bear", -600, Pose.Fall, 1.35f).Moves(40, -300, .3f, 1.6f))),
            ("rabbit", "It's a river of ice cream!",
                Page(Place.Kitchen,
                    River(120),
                    Friend("rabbit", -60, Pose.Row, 1.35f, -250),
                    Pic("🍓", 620, -160, 190),
                    River(-60),
                    Pic("🍒", -700, -290, 170))),
            ("mum angry", "Fox! Did you turn this off, too?",
                Page(Place.Kitchen,
                    Pic(Sad, 480, 60, 820),
                    Friend("fox", -60, Pose.Shoulders, .9f, -330).Feels(Feeling.Shy),
                    Friend("mum", -520, Pose.Point, 1.6f, -640).Feels(Feeling.Angry),
                    River(-40))),
            ("fox shy", "It's the biggest thing. I saved a lot!",
                Page(Place.Kitchen, Friend("fox", -100, Pose.Shoulders, 1.9f, -660), Pic("🍨", 580, -190, 380), River(20), Pic("🍨", -690, -260, 240))),
            ("owl", "Turn it on again! A fridge never sleeps.",
                Page(Place.Kitchen,
                    Pic(Sad, 380, 60, 740),
                    Friend("owl", -360, Pose.Point, 1.2f, -90),
                    River(20),
                    Pic("rubber-duck", -360, -130, 420))),
            ("panda yummy", "Not yet, please!",
                Page(Place.Kitchen,
                    Friend("panda", 0, Pose.Stand, 1.9f, -700).Feels(Feeling.Yummy),
                    Pic("🥄", 400, 0, 480).Turned(-30),
                    River(40),
                    Pic("🍒", -520, -200, 210))),
            (Robot, "… four, five, six. Why are my feet pink?",
                Page(Place.LivingRoom,
                    Oval(120, -330, 1000, 130, pink, "#F27FAE"),
                    Friend("fox", -620, Pose.Laugh, 1.05f, -300),
                    Friend(Robot, 120, Pose.Dance, 1.45f).Dressed(shoes: pink),
                    Lamp(640, true))),
        ];
        var part = new C11_L09_V1();
        Tell(part, [.. pages.Select(p => (p.Who, p.Line))]);
        return Scene(part, pages.Select(p => p.Page));

        static Node Lamp(float x, bool isOn) => AsOne(
            Pic("scenery/hanging lamp", x, 370, 340),
            isOn ? Pic("scenery/hanging lamp lights", x, 370, 340) : null);
    }

    public Node V2()
    {
        var part = new C11_L09_V2();
        // It is night until the last answer.
        var dark = Flat("dark", 0, 0, 1960, 1100, "#141A4570", 0);
        var bulb = Spot("light bulb", 190, 290, 240, 330,
            AsOne(Cable(190, 480), Unlit("💡", 190, 300, 250)),
            Cable(190, 480), Pic("💡", 190, 300, 250), Pic("✨", 330, 390, 130).Comes(.2f), Pic("🦋", 20, 240, 110).Comes(.6f));
        bulb["right"].Add(new ComesAlive { Waits = dark });
        var scene = part.Asks(
            [
                ("owl", "The wind turns its long arms, and it makes electricity.",
                    Page(Place.Hills, Pic("windmill", 380, 60, 920), Pic("blowing-cloud", -120, 330, 320), Friend("owl", -520, Pose.PointUp, 1.65f, -620))),
                ("owl effort", "It flies through a long wire. I can't catch it!",
                    Page(Place.Street,
                        Pic(Poles, -480, 40, 900),
                        Pic(Poles, 280, 40, 900),
                        Pic("⚡", -700, 120, 180).Moves(900, 110, .3f, 2),
                        Friend("owl", -640, Pose.Run, 1.1f).Moves(320, Ground, .4f, 2.4f))),
                ("owl", "In your room it waits behind this socket.",
                    Page(Place.Room, Pic("socket", 330, 40, 760), Friend("owl", -420, Pose.Listen, 1.6f, -560).FacingRight(), Pic("⚡", 330, 120, 190).Wobbles(14, .3f))),
                ("owl", "Dad puts the plug in. Never touch it with wet hands!",
                    Page(Place.Room,
                        Pic("socket", 0, 80, 420),
                        Pic("🔌", 0, -190, 360).Moves(0, -10, .5f, 1),
                        Friend("dad", 560, Pose.Point, 1.45f, -560),
                        Friend("owl", -560, Pose.Wash, 1.1f))),
                ("owl happy", "If you press the switch, the light comes on.",
                    Page(new Backdrop(Place.Room, Mood.Night),
                        Flat("dark", 0, 0, 1960, 1100, "#141A4599", 0).Leaves(1.3f),
                        Pic("switch", 100, 60, 420),
                        Friend("owl", -430, Pose.Point, 1.6f, -560).FacingRight(),
                        Unlit("lamp", 640, -80, 560).Leaves(1.3f),
                        Pic("lamp", 640, -80, 560).Appears(1.3f))),
            ],
            [
                Pic("🚪", 820, -30, 720),
                dark,
                Friend("owl", -745, Pose.Point, 1.05f),
            ],
            [
                bulb,
                Spot("wire", -270, 220, 420, 420, Pic(Outside, -270, 220, 420), Pic(Outside, -270, 220, 420), Pic("⚡", -430, 190, 120).Moves(-110, 190, .1f, 1)),
                Spot("switch", PictureOf("switch"), 510, 70, 230, pressed => pressed.Wobbles(9, .1f), Pic("✨", 630, 190, 110).Comes(.2f)),
                Spot("socket", PictureOf("socket"), -60, -140, 250, hungry => hungry.Grows(1.15f, .1f, .3f)),
                Spot("plug", PictureOf("plug"), 270, -190, 250, plug => plug.Turns(-90, .1f, .3f).Moves(70, -140, .4f, .5f)),
            ],
            ("It's long and thin, and birds sit on it.", "wire", "A wire can be longer than a river.", "The electricity travels through it."),
            ("Its small holes are in the wall. Nothing of yours goes in!", "socket", "Only plugs visit the socket.", "It's where the plug goes in."),
            ("It has metal legs and goes where the holes are.", "plug", "Good evening, lamp!", "Look at the end of the lamp's tail."),
            ("You press it, and it says \"click\".", "switch", "If you press the switch, the lamp obeys.", "It's on the wall next to the door."),
            ("It's made of glass, and it's a little sun.", "light bulb", "Hello, light bulb! Not too bright, please.", "Look up at the ceiling!"));
        // The wind is outside, and the questions are at home.
        On(Place.Room, part.testPanel!).In(Mood.Night);
        return On(Place.Room, scene);

        static Node Cable(float x, float y) => Flat("cord", x, y, 12, 190, "#3A3F55", 4);
    }

    public Node V3() => Dialogue(
        ("zarir happy dances at -380", "I need music! Where's the radio?", "📻 at 400 -130 size 1.7"),
        ("zarir", "Here's the plug …", "🔌 at 40 -190 size 1.5, zarir point at -330, 💦 at -640 190"),
        ("owl angry comes at 720", "Stop! Never touch a plug with wet hands!", "zarir jump scared at -420"),
        ("zarir sad", "But I can't dance without music."),
        ("owl", "Dry yourself. And the radio stays out of the bathroom.", "💦 goes, 🔌 goes, 📻 goes, zarir towel, owl 📻 at 330"),
        ("bear happy sings comes at 60", "Then I'll be the radio! La-la-laaa!", "owl ears size 1.3 at 660, zarir surprised size 1.4 at -560"),
        ("zarir ears", "Can we turn him off?", "bear sings happy size 1.3, owl laughs"));

    public Node V4()
    {
        Word Said(string word, string line) => new(word, Words.First(w => w.Text == word).Picture, line, "");
        Node Thing(float x, float y, float width, float height, params IEnumerable<Node> with) => Group("thing", x, y, width, height, with);
        return ReadTheCard(
            [
                (Said("plug", "The plug has two legs."), Thing(-380, -190, 240, 300, Pic("🔌", 0, 20, 290).Turned(180), Pic("👟", -45, -130, 110), Pic("👟", 50, -130, 110))),
                (Said("wire", "The wire runs behind the wall."), Thing(-130, -245, 250, 220, Pic("wire", 0, 0, 230))),
                (Said("turn off", "Turn off your torch, Jun!"), Friend("jun", 130, Pose.Hold, .7f, -330, holds: "🔦").Feels(Feeling.Shy)),
                (Said("switch", "The switch is too high for Mouse."), Thing(-215, 5, 180, 180, Pic("switch", 0, 0, 170))),
                (Said("light bulb", "This light bulb is hot!"), Friend("panda", 345, Pose.Hold, .7f, -330, holds: "💡").Feels(Feeling.Surprised)),
                (Said("electricity", "You can't see electricity."), Friend("owl", 550, Pose.UseATelescope, .7f, -330)),
                (Said("socket", "Nothing but a plug goes into a socket."), Thing(-15, 5, 180, 180, Pic("socket", 0, 0, 170))),
                (Said("turn on", "Turn on the radio, please."), Thing(810, -170, 320, 350, Friend("bear", 0, Pose.Dance, .72f, -170), Pic("📻", -90, -110, 170))),
            ]);
    }

    public Node V5()
    {
        static Node Candle(params IEnumerable<IPiece?> with) => Dark(Place.LivingRoom,
        [
            .. Enumerable.Range(4, 16).Select(i => Oval(0, -60, i * 100, i * 66, "#FFD98A0A")),
            .. with,
        ]);
        (string Who, string Line, Node Page)[] tale =
        [
            ("grandma", "The light has gone out? Then I'll tell you a story.",
                Candle(
                    Friend("grandma", 0, Pose.Hold, 1.25f, holds: "🕯️"),
                    Friend("mei", -440, Pose.SitOnTheGround, 1.1f),
                    Friend("jun", 460, Pose.SitOnTheGround, 1.1f))),
            ("grandma", "My grandma had no light bulb. She had the moon.",
                Page(new Backdrop(Place.Hills, Mood.Night), Pic("🌙", 430, 230, 520), Friend("👵🏻", -300, Pose.Read, 1.5f, -480))),
            ("grandma", "She had no fridge. She had a cold, dark cellar.",
                Page(new Backdrop(Place.Cave),
                    Plank(330, 60, 900, 40),
                    Plank(330, -230, 900, 40),
                    Pic("🧀", 30, 190, 250),
                    Pic("🍎", 330, 175, 210),
                    Pic("🥛", 620, 190, 240),
                    Pic("🥚", 150, -120, 190),
                    Pic("🥕", 530, -105, 260),
                    Friend("👵🏻", -480, Pose.Hold, 1.5f, -480, holds: "🕯️"))),
            ("jun worried", "And no television?",
                Candle(Unlit("📺", 480, -60, 620), Friend("jun", -260, Pose.Head, 1.75f, -620))),
            ("grandma", "She had a window. There was always something on.",
                Page(Place.Farm,
                    Friend("🐄", -200, Pose.Walk, 1.2f, -230).FacingRight().Moves(420, -230, .4f, 3),
                    Friend("🐔", 620, Pose.Bow, .8f, -330),
                    Box(0, 0, 1960, 1120, 0, Color.Clear).Edged(80, "#C98E5C"),
                    Box(0, 40, 34, 1000, 0, "#C98E5C"),
                    Friend("👵🏻", -560, Pose.Laugh, 1.5f, -640))),
            ("mei", "Who washed the clothes?",
                Candle(Pic("👕", 420, -180, 330), Pic("👖", 650, -230, 300), Pic("👗", 560, -40, 300), Friend("mei", -260, Pose.Hold, 1.75f, -620, holds: "🧦"))),
            ("grandma", "She did, in the river. The fish helped.",
                Page(Place.River,
                    Friend("👵🏻", -300, Pose.Kneel, 1.7f, -400),
                    Pic("🐟", 420, -230, 220).Moves(340, -60, .6f, .5f).Moves(260, -250, 1.1f, .5f),
                    Pic("👕", 560, -260, 200),
                    Pic("🐠", 720, -250, 170))),
            ("jun", "What woke her up?",
                Candle(Unlit("⏰", 440, -60, 560), Friend("jun", -300, Pose.Think, 1.75f, -620))),
            ("grandma shouts", "A cockerel! And you couldn't turn him off.",
                Page(
                    new Backdrop(Place.Farm, Mood.Evening),
                    Friend("👵🏻", -520, Pose.Ears, 1.05f, -300),
                    Friend("🐓", 330, Pose.Cheer, 2.1f, -520))),
            ("grandma content", "In the evening they told each other stories.",
                Page(new Backdrop(Place.CampSite, Mood.Night),
                    Friend("👴🏻", 560, Pose.SitOnTheGround, 1.15f, -260),
                    Pic("campfire", 120, -170, 480),
                    Friend("👵🏻", -440, Pose.SitOnTheGround, 1.5f, -420),
                    Friend("🐈", 760, Pose.Sleep, .7f, -350))),
            ("mei happy", "The light's back? Off again! Go on, Grandma!",
                Page(Place.LivingRoom,
                    Friend("mei", 360, Pose.Point, 1.25f).FacingRight(),
                    Pic("switch", 700, 40, 200),
                    Friend("grandma", -380, Pose.Laugh, 1.2f),
                    Flat("dark", 0, 0, 1960, 1100, "#141A4566", 0).Appears(2.2f))),
        ];
        (string Word, Sprite Picture, string Ask, string One, string Other)[] spelled =
        [
            ("plug", PictureOf("plug"), "The lamp is hungry. What does she give it?", "Are your hands dry?", "Then the lamp may eat."),
            ("wire", PictureOf("wire"), "It's thin and red, and you can roll it up.", "Here comes the electricity!", "Don't cut it, and don't pull it."),
            ("switch", PictureOf("switch"), "One finger is enough for it.", "Click!", "It's day in the kitchen."),
            ("socket", PictureOf("socket"), "Who looks out of the wall?", "Two eyes and no mouth.", "Don't put your finger in!"),
            ("lamp", "lamp", "It wears a hat and reads with you.", "Good evening, book!", "Now we can read."),
        ];
        (string Word, Place Here, Node Dark, Node Light)[] rooms =
        [
            ("plug", Place.LivingRoom, Unlit("lamp", -300, 200, 430), AsOne(Pic("lamp", -300, 200, 430), Pic("🔌", -110, 90, 170).Turned(40))),
            ("wire", Place.Room, Unlit("wire", -300, 200, 380), AsOne(Pic("wire", -300, 200, 380), Pic("⚡", -520, 330, 170).Moves(-130, 330, .1f, 1))),
            ("switch", Place.Kitchen, Unlit("switch", -300, 210, 360), AsOne(Pic("switch", -300, 210, 360), Pic("☀️", -120, 380, 170).Comes(.2f))),
            ("socket", Place.Bedroom, Unlit("socket", -300, 210, 370), Pic("socket", -300, 210, 370).Wobbles(8, .1f)),
            ("lamp", Place.Library, AsOne(Unlit("lamp", -300, 230, 400), Unlit("📖", -190, 50, 190)), AsOne(Pic("lamp", -300, 230, 400), Pic("📖", -190, 50, 190))),
        ];
        var quiz = new C11_L09_V5_2 { resultTexts = [.. spelled.SelectMany(s => new[] { s.One, s.Other })] };
        quiz.m_ResultSoundList = Spoken(quiz.resultTexts);
        var spelling = Later(By(quiz, () => TapTheLetter([.. spelled.Select(s => new Word(s.Word, s.Picture, "", ""))], wholeWord: true)));
        quiz.problems = [.. spelled.Select(s => Ask(s.Ask, string.Join(',', s.Word.ToCharArray())))];
        var look = new IntroPartNext { NextObject = spelling };
        Tell(look, [.. tale.Select(t => (t.Who, t.Line))]);
        foreach (var (panel, (word, here, dark, light)) in spelling.Children.ToArray().Zip(rooms)) LightUp(panel, word.Length, here, dark, light);
        return Scene(new C11_L09_V5(), Scene(look, tale.Select(t => t.Page)), spelling);

        // Each word brings the light back to another room.
        static void LightUp(Node panel, int letters, Place here, Node dark, Node light)
        {
            Node Room(Mood mood, Node with) => Group("room", -panel.Position.X, -panel.Position.Y, World.Width, World.Height, new Backdrop(here, mood) { IsCalm = true }, with);
            var (night, day) = (Room(Mood.Night, dark), Later(Room(Mood.Day, light)));
            panel[1].Destroy();
            panel[0].Destroy();
            foreach (var gap in panel.Children.Where(c => c.Name == "gap")) gap.Get<Shape>()!.Color = "#FFEFB8";
            panel.Add(night, 0);
            panel.Add(day, 1);
            panel[$"answer{letters - 1}"].Add(new ComesAlive { Waits = night, Does = day, Stays = false });
        }
    }

    public Node V6()
    {
        var (awake, dark, bright) = (
            Friend("fox", -620, Pose.Hold, 1.5f, -540, holds: "pillow").Feels(Feeling.Tired),
            Later(AsOne(
                Flat("dark", 0, 0, 1960, 1100, "#141A4599", 0),
                Friend("fox", -640, Pose.SleepInBed, 1.1f),
                Friend("pip", -120, Pose.Crawl, .9f, -340).Feels(Feeling.Worried))),
            Later(AsOne(
                Friend("fox", -640, Pose.SleepInBed, 1.1f),
                Friend("pip", -120, Pose.Cheer, .82f, -345).Dressed(shoes: pink))));
        Node off = Cord("turn off", -200), on = Cord("turn on", 170);
        off["right"].Add(new ComesAlive { Waits = awake, Does = dark });
        on["right"].Add(new ComesAlive { Waits = dark, Does = bright });
        return LookFirst.ThenTap(Place.Bedroom, [],
            [awake, dark, bright],
            [
                off,
                on,
                Spot("light bulb", 520, 270, 230, 300,
                    AsOne(Flat("cord", 520, 460, 12, 190, "#3A3F55", 4), Pic("💡", 520, 280, 250)),
                    Flat("cord", 520, 460, 12, 190, "#3A3F55", 4),
                    Pic("💡", 520, 280, 250).Grows(1.3f, .4f, .4f),
                    Pic("📦", 570, -285, 180).Comes(.1f)),
                Spot("socket", PictureOf("socket"), 420, -90, 230, socket => socket.Wobbles(8, .6f), Pic("🥪", 180, -130, 170).Moves(330, -110, .1f, .5f).Moves(150, -300, .8f, .5f)),
                Spot("electricity", 790, -120, 300, 470,
                    AsOne(Friend(Robot, 790, Pose.Stand, .9f), Pic("plain-bowl", 790, -190, 210), Pic("⚡", 790, -100, 170)),
                    Friend(Robot, 790, Pose.Eat, .9f, holds: "⚡").Feels(Feeling.Yummy)),
                Spot("plug", PictureOf("plug"), 220, -250, 200, plug => plug.Wobbles(12, .1f)),
            ],
            ("It's bright, and Fox wants to sleep. What should he do?", "turn off", "Good night, Fox!"),
            ("It's dark, and Pip is looking for her slippers. What must she do?", "turn on", "Turn on the lamp … There they are, on her feet!"),
            ("It's in the wall, and it looks like a face.", "socket", "But don't feed it!"),
            ("It went \"pling\", and now it's dark. Dad changes it.", "light bulb", "A new one is in the box."),
            ("Robot eats it for breakfast.", "electricity", "Mmm, crisp!")).In(Mood.Night);

        // Pull it, and the lamp obeys.
        static Node Cord(string word, float x) => Spot(word, x, 290, 330, 300, Pulled(word, x, 0), Pulled(word, x, -50));

        static Node Pulled(string word, float x, float down) => AsOne(
            Flat("cord", x, 460 + down, 10, 360, "#FFF3D6", 4),
            Panel("sign", x, 310 + down, 320, 130, Color.White, Text(word, 70, 0, 0, 300, weight: 800)),
            Oval(x, 212 + down, 60, 80, "#FFC93C", "#F0A020"));
    }

    // Owl looks in from outside.
    static Node Window(Place room, Mood mood, params IEnumerable<Node> inside) => Page(new Backdrop(room, mood),
    [
        .. inside,
        Box(0, 0, 1960, 1120, 0, Color.Clear).Edged(110, "#5B4A7E"),
        Box(0, 0, 1750, 910, 30, Color.Clear).Edged(34, "#FFF3D6"),
        Box(0, 0, 30, 860, 0, "#FFF3D6"),
        Friend("owl", -620, Pose.UseATelescope, 1.5f, -720),
    ]);

    // What the house shows of a room at night.
    static Node Pane(float x, float y, float width, float height, Color light) =>
        Box(x, y, width, height, 22, light, light.Darker(.12f)).Edged(16, "#FFF3D6");

    public Node V7()
    {
        const string yellow = "#FFE27A", night = "#2B3262", blue = "#A9C8FF";
        var round = Later(LookFirst.ThenTap(Place.Street,
            [
                ("owl", "The bathroom is bright, and only a spider is in there.",
                    Window(Place.Bathroom, Mood.Evening, Pic("🕷️", 330, 250, 330).Moves(330, 40, .4f, 2))),
                ("owl", "The television talks to an empty sofa.", Window(Place.LivingRoom, Mood.Night, Pic("📺", 380, -130, 560), Pic("💬", 640, 240, 230).Comes(.5f))),
                ("owl happy", "The fridge is humming. Good!", Window(Place.Kitchen, Mood.Night, Pic(Glad, 330, -40, 760), Pic("🎵", 640, 250, 170))),
                ("owl", "And the alarm clock is awake, too.", Window(Place.Bedroom, Mood.Night, Friend("jun", 520, Pose.SleepInBed, 1.15f), Pic("⏰", 80, -160, 400))),
            ],
            [
                Unlit("house front", 240, 40, 1480),
                Pane(-40, -180, 640, 300, blue),
                Pane(600, -180, 330, 300, night),
                Friend("owl", -740, Pose.UseATelescope, 1.1f),
            ],
            [
                Spot("spider", -140, 180, 420, 290,
                    AsOne(Pane(-140, 180, 430, 300, yellow), Pic("🛁", -60, 120, 220), Pic("🕷️", -260, 210, 130)),
                    Pane(-140, 180, 430, 300, night), Unlit("🛁", -60, 120, 220), Pic("🕷️", -260, 210, 130).Moves(-260, 120, .2f, .8f), Pic("💤", -170, 260, 80).Comes(.9f)),
                Spot("alarm clock", 510, 180, 480, 290,
                    AsOne(Pane(510, 180, 500, 300, night), Pic("⏰", 360, 170, 190), Friend("jun", 570, Pose.SleepInBed, .42f, 60)),
                    Pane(510, 180, 500, 300, yellow), Pic("⏰", 360, 170, 190).Wobbles(14, .1f), Friend("jun", 570, Pose.WakeUp, .42f, 60)),
                Spot("television", -210, -180, 270, 280,
                    Pic("📺", -210, -185, 250),
                    Unlit("📺", -210, -185, 250), Pic("💤", -100, -70, 90).Comes(.2f)),
                Spot("sofa", "🛋️", 110, -205, 260, sofa => sofa),
                Spot("fridge", 600, -180, 300, 290, Pic(Glad, 600, -185, 270), Pic(Glad, 600, -185, 270).Wobbles(5, .1f), Pic("🎵", 710, -80, 90).Comes(.1f)),
            ],
            ("Who needs no light in the bathroom?", "spider", "Right. You should turn it off."),
            ("It talks, but nobody listens.", "television", "Click! Good night, news."),
            ("If you turn it off, the milk gets warm.", "fridge", "Yes, leave it on."),
            ("Without electricity it can't wake Jun.", "alarm clock", "Right. School begins at eight.")).In(Mood.Night));
        var look = new IntroPartNext { NextObject = round };
        Tell(look, "It's midnight. Who forgot something?");
        return Scene(new C11_L09_V7(),
            Scene(look,
                Page(
                    new Backdrop(Place.Street, Mood.Night),
                    Pic("🏠", 260, -20, 860),
                    Pic("🌙", -560, 340, 220),
                    Friend("owl", -700, Pose.Cheer, .7f, 90).Turned(14).Moves(700, 90, .3f, 3))),
            round);
    }

    // By torchlight the cave's wall is a shadow theatre.
    public Node V8()
    {
        Word[] shown =
        [
            Taught("light bulb", "I'm hot, so look, but don't touch!"),
            Taught("plug", "Hold me here, and never pull my tail."),
            new("torch", "🔦", "I carry my own electricity.", ""),
            new("battery", "🔋", "I'm a small box full of power.", ""),
            new("television", "📺", "I'm best when somebody watches me.", ""),
            new("radio", "📻", "I have no screen, but a good voice.", ""),
        ];
        Node[] friends =
        [
            Friend("panda", -420, Pose.Head, 1.3f).Feels(Feeling.Surprised),
            Friend("fox", -480, Pose.Point, 1.6f, -560),
            Friend("mouse", -420, Pose.Cheer, 1.5f),
            Friend(Robot, -440, Pose.Clap, 1.45f, -440).Feels(Feeling.Yummy),
            Friend("rabbit", -480, Pose.SitOnTheGround, 1.5f),
            Friend("bear", -460, Pose.Dance, 1.3f),
        ];
        var scene = Shadows(shown)
            .ToldOn([.. shown.Zip(friends, (word, friend) => Page(Place.Cave,
                Pic(word.Picture, 330, -80, 560),
                friend,
                Panel("sign", 330, 350, 600, 150, Color.White, Text(word.Text, 96, 0, 0, 580, weight: 800))))])
            .WithoutCards([.. Enumerable.Range(1, 18).Select(i => Oval(0, 170, 2200 - i * 70, 820 - i * 24, "#FFE2A010"))])
            .ThenUsed(
                AsOne(Pic("💡", 0, 0, 290), Pic("🦋", 130, 110, 100)),
                Pic("lamp", 0, 0, 330),
                Friend("mouse", 0, Pose.Hold, .75f, -170, holds: "🔦"),
                Friend(Robot, 0, Pose.Cheer, .62f, -170),
                AsOne(Pic("📺", 0, 20, 290), Pic("🍿", 110, -90, 120)),
                AsOne(Friend("bear", 0, Pose.Dance, .58f, -170), Pic("📻", 80, -100, 140)));
        var shadows = scene["excercise"]["shadows"];
        scene.In(Mood.Night);
        shadows.Remove(shadows.Get<Row>()!);
        foreach (var (shadow, at) in shadows.Children.Zip<Node, Vector2>([new(-700, -110), new(-420, 20), new(-130, -70), new(150, 30), new(440, -70), new(730, 10)])) shadow.Position = at;
        return scene;
    }

    // A garden house at night, and all that brings light to it.
    public Node V9() => Closing(new CardQuizPart().LooksFor(Place.Garden,
        [
            Host(),
            Box(690, -110, 540, 470, 16, "#D98F6C", "#B36A54"),
            Cut("M -340 0 L 340 0 L 0 -190 Z", 30, "#7A4B8C", "#5E3A78").At(690, 115),
            Flat("cord", 330, 450, 12, 220, "#3A3F55", 4),
        ],
        [
            Spot("wire", PictureOf("wire"), 60, 30, 240, wire => wire.Turns(360, .1f, 1.2f),
                Pic("scenery/fairy lights", -130, 330, 760).Comes(.3f),
                Pic("scenery/fairy lights lights", -130, 330, 760).Appears(.8f)),
            Spot("light bulb", PictureOf("light bulb"), 330, 260, 220, bulb => bulb.Grows(1.3f, .1f, .3f), Pic("🦋", 120, 350, 110).Moves(230, 290, .1f, .8f)),
            Spot("electricity", -160, -210, 230, 280,
                AsOne(Pic("⚡", -160, -140, 210), Pic("plain-bowl", -160, -250, 230)),
                Pic("⚡", -160, -140, 210).Moves(-690, -130, .1f, .8f).Leaves(1), Pic("plain-bowl", -160, -250, 230), Pic("✨", -160, -170, 130).Comes(1)),
            Spot("plug", PictureOf("plug"), 150, -220, 240, plug => plug.Wobbles(14, .1f), Pic("lamp", 290, -190, 300).Comes(.4f)),
            Spot("turn on", PictureOf("turn on"), 570, 20, 210, on => on.Wobbles(6, .1f), Pic("✨", 690, 120, 110).Comes(.1f)),
            Playing("turn off", PictureOf("turn off"), 810, 20, 210, off => off.Wobbles(6, .1f), Pic("💤", 900, 130, 110).Comes(.1f)),
            Playing("switch", PictureOf("switch"), 570, -220, 200, pressed => pressed.Wobbles(9, .1f)),
            Spot("socket", PictureOf("socket"), 810, -220, 200, socket => socket.Wobbles(9, .1f)),
        ],
        ("It has two metal legs, and wet hands must never touch it.", "plug"),
        ("If you press it, the light comes on.", "switch"),
        ("The room is empty, but the lamp is on. What should you do?", "turn off"),
        ("I can't see my book! What should I do?", "turn on"),
        ("It's round and made of glass, and moths love it.", "light bulb"),
        ("The wind makes it, and Robot eats it.", "electricity"),
        ("It's red outside and metal inside, and you can roll it up.", "wire"),
        ("The plug's home is in the wall. What's it called?", "socket"),
        ("Nobody is watching television. What do we do with it?", "turn off"),
        ("It's next to the door, and it clicks.", "switch")).In(Mood.Night), Grows.House)
        .Ends("robot", "… nine, ten! All the lights are on!");
}
