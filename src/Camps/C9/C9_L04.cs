using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>How tall, how long, how fast? Snail measures the garden, and loses nothing but her pencil.</summary>
public sealed class C9_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How long is a whale?", "📏");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Zoo,
        Place.Museum,
        Place.Classroom,
        Place.Room,
        Place.Sea,
        Place.Paper,
        Place.Park,
        Place.Sea,
    ];

    public override string[] Hosts => ["mei", "owl", "jun", "bear", "owl", "snail", "mei", "mei", "snail"];

    public override Word[] Words =>
    [
        new("metre", Metre),
        new("centimetre", Centimetre),
        new("kilometre", Kilometre),
        new("speed", "speedometer"),
        new("secret", Secret),
        new("animal card", AnimalCard),
    ];

    public override Phrase[] Phrases => [("How long is a blue whale?", "🐋"), "It's about twenty-five metres long."];

    public override Phrase[] Tale =>
    [
        "The friends make cards about themselves.",
        "Snail wants to measure her garden.",
        "She starts on Monday, and on Friday she is at the gate.",
    ];

    const string Metre = "one metre", Centimetre = "one centimetre", Kilometre = "one kilometre", Secret = "whispered secret", AnimalCard = "Snail's card";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Metre, () =>
        [
            Friend("dad", 0, Pose.Run, .82f, -210),
            Flat("stick", 0, -235, 560, 56, "#FFD54A", 12),
            Text("1 m", 90, 0, -235, 300, 70, weight: 800),
        ]);
        Sprite.Paint(Centimetre, () =>
        [
            Flat("ruler", 0, -130, 590, 260, "#FFE08A", 20),
            .. Enumerable.Range(0, 4).Select(i => Flat("mark", -240 + i * 160, -50, 12, 90, Color.Ink, 4)),
            Text("1 cm", 96, -160, -180, 300, 110, weight: 800),
            Pic("🐞", -160, 110, 240),
        ]);
        Sprite.Paint(Kilometre, () =>
        [
            Pic("🛣️", 0, -50, 560),
            Flat("post", 150, 30, 26, 260, "#8796B5", 8),
            Flat("board", 150, 170, 280, 150, Color.Blue, 30).With(Text("1 km", 96, 0, 0, 260, 130, Color.White, weight: 800)),
        ]);
        Sprite.Paint(Secret, () => [Together("fox", Pose.Whisper, "mouse", 40, .95f, -270)]);
        Sprite.Paint(AnimalCard, () => [Card("🐌", "Snail", 0, 0, 430)]);
    }

    // An animal's card, with its photo and its name.
    static Node Card(Sprite picture, string name, float x, float y, float width) => Panel("card", x, y, width, width * 1.34f, "#FFFBEA",
        Flat("edge", 0, 0, width * .92f, width * 1.26f, "#FFD98A", 30),
        Flat("sheet", 0, 0, width * .86f, width * 1.2f, "#FFFBEA", 24),
        Flat("photo", 0, width * .12f, width * .74f, width * .74f, "#BDE8FF", 20),
        Pic(picture, 0, width * .12f, width * .66f),
        Text(name, width * .17f, 0, -width * .43f, width * .8f, weight: 800));

    static Node Garden(params IEnumerable<IPiece?> with) => Page(Place.Garden, with);

    // Snail's way through the grass, and the ruler on her house.
    static Node Snail(float x, float y, float size) => Group("snail",
        x, y, size, size,
        Friend("snail", 0, Pose.Stand, size / 290, -size / 2),
        Pic("📏", 30, size * .42f, size * .5f));

    public Node V1() => Story(
        ([("mei", "Let's make animal cards! Who are you, and how tall?")],
            Garden(
                Friend("mei", -420, Pose.Write, 1.2f),
                Table(420, Kit.Ground, 700, 220),
                Pic("📏", 200, -60, 190),
                Pic("✂️", 400, -70, 150),
                Pic("🖍️", 560, -70, 150),
                Card("🐻", "Bear", 680, 60, 190))),
        ([("bear proud", "I'm two metres tall.")],
            Garden(
                Flat("tape", 330, 30, 50, 760, "#FFD54A", 10),
                Flat("tin", 80, -310, 260, 80, "#C9D3E3", 16),
                Friend("bear", 80, Pose.Stand, 1.15f, -270).Feels(Feeling.Proud),
                Friend("mei", 560, Pose.PointUp, 1.1f).Feels(Feeling.Surprised))),
        ([("mouse", "I'm nine centimetres tall. Ten, when I'm brave!")],
            Garden(
                Flat("tape", 330, -110, 60, 470, "#FFD54A", 10),
                Friend("mouse", 90, Pose.Stand, 1.2f).Does(Pose.Jump, 2.2f),
                Friend("mei", -520, Pose.Write, 1.05f))),
        ([("fox", "My speed is fifty kilometres an hour!")],
            Garden(
                Friend("grandma", 650, Pose.Shout, 1),
                Friend("fox", 1250, Pose.Run, 1.15f).Moves(-140, Kit.Ground, .2f, 1.1f),
                Pic("👗", 1250, -90, 330).Moves(-140, -90, .2f, 1.1f),
                Pic("🧦", 1360, 130, 150).Moves(20, 160, .2f, 1.1f))),
        ([("snail", "And how long is our garden? Nobody knows. I can measure it!")],
            Garden(
                Snail(-60, -160, 380),
                Friend("fox", -620, Pose.Think, 1),
                Friend("mei", 620, Pose.Clap, 1))),
        ([("snail", "Monday. One centimetre, two centimetres …")],
            Garden(
                CalendarPage("Monday", "1", -600, 190, 260),
                Snail(-120, -170, 360).Moves(60, -170, .3f, 4))),
        ([("snail", "Wednesday. Three metres. Good morning, strawberry!")],
            Page(new Backdrop(Place.Garden, Mood.Rain),
                CalendarPage("Wednesday", "3", -600, 190, 260),
                Snail(-60, -170, 360),
                Pic("☂️", -50, 60, 260),
                Pic("🍓", 420, -190, 330))),
        ([("snail proud", "Friday. I'm at the gate! The garden is ten metres long.")],
            Garden(
                CalendarPage("Friday", "5", 20, 230, 240),
                Pic("gate", 560, -90, 560),
                Snail(130, -170, 360),
                Friend("mei", -290, Pose.Clap, 1),
                Friend("bear", -680, Pose.Cheer, .95f))),
        ([("mei", "Wonderful! Now write it on your animal card.")],
            Garden(
                Friend("mei", -560, Pose.Clap, 1.1f),
                Card("🐌", "… m", 420, 40, 330),
                Snail(0, -180, 340),
                Pic("✏️", 880, -300, 70))),
        ([("fox", "Here's your pencil! That took me two seconds.")],
            Garden(
                Snail(330, -170, 360),
                Friend("fox", -1200, Pose.Run, 1.15f).Moves(-200, Kit.Ground, .1f, .8f).Gets("✏️", 1))),
        ([("snail laughs", "Thank you. And did you see the strawberry?")],
            Garden(
                Pic("🍓", 520, -180, 330),
                Snail(250, -180, 360),
                Friend("fox", -330, Pose.Think, 1.1f).Does(Pose.Run, 2.2f).Moves(-1300, Kit.Ground, 2.3f, 1.2f),
                Pic("💨", -300, -230, 200).Comes(2.8f))));

    public Node V2()
    {
        (string Name, Sprite Picture)[] animals =
        [
            ("blue whale", "🐋"),
            ("giraffe", "🦒"),
            ("ant", "🐜"),
            ("snail", "🐌"),
            ("cheetah", "🐆"),
            ("mouse", "🐁"),
        ];
        (string Answer, string[] Lines, string Reply)[] asked =
        [
            ("blue whale", ["I'm about twenty-five metres long.", "I eat very small animals."], "That's me! Sorry, you're wet now."),
            ("ant", ["I'm half a centimetre long.", "But I can carry a big leaf."], "Left, left, left! I have no time."),
            ("giraffe", ["My neck is two metres long.", "I need a very long scarf."], "Hello down there!"),
            ("cheetah", ["My speed is a hundred kilometres an hour.", "After one minute I need a rest."], "Puff! Yes, it's me."),
            ("snail", ["It takes me an hour to go a few metres.", "But I'm always at home."], "I'm coming … I'm coming …"),
            ("mouse", ["I'm nine centimetres long without my tail.", "My secret is in the cheese."], "Shh! Don't tell the cat."),
        ];
        Sprite Of(string name) => animals.First(a => a.Name == name).Picture;
        var part = new C9_L04_V2
        {
            contentGroupList =
            [
                .. asked.Select(a => new C9_L04_V2_ContentGroup
                {
                    Content = a.Lines,
                    Delay = [.. a.Lines.Select(l => (float)l.Length / a.Lines.Sum(x => x.Length))],
                    ContentClip = Spoken(string.Join(' ', a.Lines), Of(a.Answer).Name),
                    rightAnswer = a.Answer,
                    rightString = a.Reply,
                    rightClip = Spoken(a.Reply, Of(a.Answer).Name),
                }),
            ],
        };
        Sprite[] with = ["💦", "🍃", "🧣", "💨", "🏠", "🧀"];
        return On(Place.Zoo, Scene(part,
            Host(Pose.Listen),
            Group("Content", 0, 0, 0, 0,
                Flat("rail", 190, 405, 900, 26, "#A9704A", 13),
                Flat("stage", 190, -105, 900, 40, "#C98E5C", 16)),
            Later("Question", Group("", 190, 150, 0, 0, asked.Select((a, i) => Later(Group("question", 0, 0, 0, 0,
            [
                .. SideBySide(6, 146).Select((x, fold) => Flat("curtain", x, 0, 150, 500, fold % 2 == 0 ? "#E5484D" : "#D03A45", 30)),
                Pic("👀", 0, 60, 150).Turns(12, .5f, .4f).Turns(-12, 1.2f, .4f).Turns(0, 2, .4f),
                Later("right", AsOne(
                    Flat("light", 0, 0, 880, 490, "#FFF3C9", 30),
                    Flat("curtain", -400, 0, 90, 500, "#E5484D", 30),
                    Flat("curtain", 400, 0, 90, 500, "#E5484D", 30),
                    Big(Of(a.Answer), -30, -10, a.Answer is "ant" or "mouse" ? 300 : 460),
                    Pic(with[i], 240, a.Answer == "giraffe" ? -20 : 110, 170))),
            ]))))),
            Group("animals", 0, 0, 0, 0, animals.Zip(SideBySide(6, 218), (a, x) => Panel(a.Name, 190 + x, -238, 202, 202, Color.White,
                Pressed(202, 202),
                Pic(a.Picture, 0, 0, 168)).Calls(part.buttonCallBack)))));
    }

    static Node Pressed(float width, float height) => Later("clicked", Group("", 0, 0, width + 16, height + 16,
        new Shape { Color = Color.Clear, Radius = 50, Border = 12, BorderColor = Color.Blue, Touchable = false }));

    public Node V3()
    {
        static Node Museum(params IEnumerable<IPiece?> with) => Page(Place.Museum, with);
        (string Line, Node Page)[] told =
        [
            ("How long is a blue whale? It's about twenty-five metres long!",
                Museum(
                    Flat("rope", 20, 480, 8, 240, "#A9704A", 0),
                    Flat("rope", 560, 480, 8, 240, "#A9704A", 0),
                    Pic("🐋", 290, 140, 760).Turns(4, 0, 1.5f).Turns(-4, 1.5f, 2),
                    Friend("jun", -480, Pose.PointUp, 1))),
            ("That's two buses, one behind the other.",
                Museum(
                    Pic("🐋", 290, 260, 460),
                    Pic("🚌", 290, -220, 330).Moves(210, -220, .3f, 1.2f),
                    Pic("🚌", 620, -220, 330).Moves(540, -220, .3f, 1.2f),
                    Friend("jun", 900, Pose.Push, 1).AtIt().Moves(810, Kit.Ground, .3f, 1.2f))),
            ("An elephant is three metres tall. I need this ladder to say hello.",
                Museum(
                    Pic("🐘", 380, -10, 740),
                    Friend("jun", -160, Pose.Climb, 1, -200))),
            ("This crocodile is five metres long. I measured it very quickly.",
                Museum(
                    Pic("🐊", 430, -90, 620),
                    Pic("tape-measure", 90, -290, 170),
                    Friend("jun", -120, Pose.Crawl, 1.1f).Feels(Feeling.Scared).Moves(-560, Kit.Ground, .4f, 2))),
            ("And I'm one metre twenty. Today!",
                Museum(
                    Flat("tape", 290, 0, 70, 690, "#FFD54A", 10),
                    Flat("mark", 290, 165, 130, 12, Color.Red, 6),
                    Text("1.20 m", 84, 500, 165, 330, weight: 800),
                    Friend("jun", 60, Pose.Stand, 1.2f).Feels(Feeling.Proud))),
        ];
        var quiz = new C9_L04_V3_2
        {
            problems =
            [
                Ask("Which animal is too long for the car park?", "blue whale"),
                Ask("Who is three metres tall and has a long nose?", "elephant"),
                Ask("Who is five metres long and has a big smile?", "crocodile"),
                Ask("Who is one metre twenty today?", "Jun"),
            ],
        };
        var exhibits = quiz.Standing(
            (Answering.Card("blue whale", "🐋", "Yes, we need two buses for it.", "The whale says no. He says it very loudly.", "jun"),
                Spot("blue whale", -90, 230, 520, 380, Pic("🐋", -90, 250, 430),
                    Pic("🐋", -90, 250, 430).Turns(4, .1f, .5f).Turns(0, 1, .5f),
                    Pic("🚌", -1200, 10, 230).Moves(40, 10, .1f, .9f),
                    Pic("🚌", -1450, 10, 230).Moves(-210, 10, .1f, .9f))),
            (Answering.Card("elephant", "🐘", "Right, and the ladder fits.", "No, that's an elephant.", "jun"),
                Spot("elephant", 600, 20, 560, 600, Pic("🐘", 600, 20, 620),
                    Pic("🐘", 600, 20, 620), Friend("mei", 290, Pose.Climb, .8f, -190))),
            (Answering.Card("crocodile", "🐊", "Yes. Let's walk away now.", "Oh! Don't wake that one.", "jun"),
                Spot("crocodile", -60, -230, 480, 230, Pic("🐊", -60, -220, 470),
                    Pic("🐊", -60, -220, 470).Turns(8, .1f, .15f).Turns(0, .3f, .15f).Moves(1400, -220, .6f, 1.8f))),
            (Answering.Card("Jun", "👦🏻", "That's me, and I'm still growing.", "Me? No, but thank you!", "jun"),
                Spot("Jun", -690, -40, 330, 620, Friend("jun", -690, Pose.Point, 1.05f),
                    Friend("jun", -690, Pose.Cheer, 1.18f))));
        const string last = "Here they all are. Now you!";
        var part = new C9_L04_V3
        {
            frames = [.. told.Select(t => t.Line).Append(last).Select(l => new FrameModel { contentList = [l], clipList = [Spoken(l)] })],
        };
        return Scene(part, [.. told.Select(t => t.Page), Later(On(Place.Museum, Scene(quiz,
        [
            Flat("tape", -500, 0, 50, 690, "#FFD54A", 10),
            Flat("rope", -190, 480, 8, 240, "#A9704A", 0),
            Flat("rope", 10, 480, 8, 240, "#A9704A", 0),
            .. exhibits,
        ])))]);
    }

    public Node V4() => ReadTheCard(
    [
        Taught("metre", "One big step of Dad's is a metre."),
        Taught("centimetre", "The ladybird is one centimetre long."),
        Taught("kilometre", "A kilometre is a thousand metres."),
        Taught("speed", "Slow down! Your speed is too high."),
        Taught("secret", "It isn't a secret if all of you know it."),
        Taught("animal card", "There's a photo on my animal card."),
    ]);

    public Node V5()
    {
        static Node Seen(string sign, params IEnumerable<IPiece?> with) => Later(Group("seen", 230, 0, 0, 0,
            [.. with, sign == "" ? null : Panel("sign", 0, 335, 460, 140, Color.Blue, Text(sign, 92, 0, 0, 440, 130, Color.White, weight: 800))]));
        static Node Ruler(float y) => Group("ruler", 0, y, 1100, 110,
            [
                Flat("wood", 0, 0, 1100, 110, "#FFE08A", 14),
                .. Enumerable.Range(0, 21).Select(i => Flat("mark", -520 + i * 52, 26, 6, i % 5 == 0 ? 54 : 32, Color.Ink, 2)),
            ]);
        (string[] Lines, Node[] Pictures)[] pages =
        [
            ([
                "A grain of rice is half a centimetre long.",
                "A banana is about eighteen centimetres.",
                "Your bed is about two metres long.",
                "And Bear's feet still stick out!",
            ],
            [
                Seen("0.5 cm",
                    Ruler(-190),
                    Oval(-495, -105, 54, 30, Color.White, "#E3D7BD"),
                    Pic("🔍", 20, 40, 460),
                    Oval(-36, 96, 190, 96, Color.White, "#E3D7BD").Turned(-20)),
                Seen("18 cm", Ruler(-190), Pic("🍌", -50, 40, 480)),
                Seen("2 m", Pic("🛏️", 0, -110, 640), Pic("tape-measure", 430, -230, 200)),
                Seen("",
                    Oval(560, -110, 120, 160, "#8B5E4A", "#6B4636"),
                    Oval(640, -140, 120, 160, "#8B5E4A", "#6B4636"),
                    Friend("bear", 20, Pose.SleepInBed, 1.1f)),
            ]),
            ([
                "It's five metres to the door.",
                "It's one kilometre to school.",
                "It's a hundred kilometres to the sea.",
                "And to the moon? Bring a sandwich!",
            ],
            [
                Seen("5 m", Pic("🚪", 330, -60, 540), Friend("fox", -300, Pose.Stand, 1).Walks(120, .4f)),
                Seen("1 km", Pic("🏫", 300, -70, 560), Friend("fox", -400, Pose.RideABike, .8f).Moves(-100, Kit.Ground, .3f, 2)),
                Seen("100 km", Pic("place Sea", 270, -40, 480), Friend("fox", -330, Pose.Drive, .95f).Moves(-160, Kit.Ground, .3f, 2)),
                Seen("",
                    Pill("night", 230, 90, 640, 640, "#2B3A6B"),
                    Pic("🌕", 230, 110, 420),
                    Friend("fox", -330, Pose.Hold, 1.05f, holds: "🥪"),
                    Pic("🧳", -80, -250, 220)),
            ]),
            ([
                "Panda walks at four kilometres an hour.",
                "A bus has a speed of fifty.",
                "A plane flies at nine hundred.",
                "And who smells a cake? Panda is already there!",
            ],
            [
                Seen("4 km/h", Friend("panda", -400, Pose.Stand, 1).Walks(260, .2f)),
                Seen("50 km/h", Pic("🚌", 420, -120, 540).Moves(-200, -120, .2f, 2.2f)),
                Seen("900 km/h", Pic("✈️", -420, -180, 520).Moves(420, 130, .3f, 1.2f)),
                Seen("",
                    Pic("🎂", 420, -190, 330),
                    Friend("panda", -1000, Pose.Run, 1.15f).Moves(140, Kit.Ground, .6f, .5f),
                    Pic("💨", -180, -200, 260).Comes(1)),
            ]),
        ];
        var part = new C9_L04_V5
        {
            s_parent = Group("page", 0, 0, 0, 0),
            s_obj =
            [
                .. pages.Select(p => Later(Group("told", 0, 0, 0, 0,
                [
                    .. p.Pictures,
                    new C9_L04_V5_part { s_objs = p.Pictures, txt = p.Lines, sound = Spoken(string.Join(' ', p.Lines)) },
                ]))),
            ],
        };
        return On(Place.Room, Scene(part, [Host(), part.s_parent, .. part.s_obj]));
    }

    public Node V6()
    {
        string[] titles = ["name", "home", "size", "food", "colour", "speed", "secret"];
        (string Who, Place Place, string[] Lines, (string Text, Sprite Picture)[] Facts)[] cards =
        [
            ("🐋", Place.Sea,
                [
                    "My name is Blue.",
                    "I live in the ocean.",
                    "I'm twenty-five metres long.",
                    "I eat tiny red krill.",
                    "My skin is blue and grey.",
                    "My speed is thirty kilometres an hour.",
                    "My secret? I sing, and friends hear me far away.",
                ],
                [("Blue", "🏷️"), ("ocean", "🌊"), ("25 m", "📏"), ("krill", "🦐"), ("blue", "🔵"), ("30 km/h", "speedometer"), ("I sing.", "🎵")]),
            ("🦒", Place.Hills,
                [
                    "I'm Gina.",
                    "Africa is my home.",
                    "I'm five metres tall.",
                    "I like leaves from the treetops.",
                    "I'm yellow with brown patches.",
                    "I run at fifty kilometres an hour.",
                    "My secret is my dark blue tongue!",
                ],
                [("Gina", "🏷️"), ("Africa", "🌍"), ("5 m", "📏"), ("leaves", "🌿"), ("yellow", "🟡"), ("50 km/h", "speedometer"), ("tongue", "👅")]),
            ("🐆", Place.Desert,
                [
                    "They call me Whoosh.",
                    "I sleep under a tree in Africa.",
                    "I'm more than one metre long.",
                    "I eat meat.",
                    "My fur is golden with black spots.",
                    "I reach a hundred kilometres an hour.",
                    "My secret? I can't roar. Meow!",
                ],
                [("Whoosh", "🏷️"), ("Africa", "🌳"), ("1 m", "📏"), ("meat", "🍖"), ("golden", "🟠"), ("100 km/h", "speedometer"), ("Meow!", "🐱")]),
            ("🐧", Place.Snow,
                [
                    "Good day, I'm Percy.",
                    "My home is the ice.",
                    "I'm one metre tall.",
                    "Fish for breakfast, fish for lunch!",
                    "I'm black and white.",
                    "I swim at ten kilometres an hour.",
                    "My secret: I slide on my tummy.",
                ],
                [("Percy", "🏷️"), ("ice", "🧊"), ("1 m", "📏"), ("fish", "🐟"), ("black", "⚫"), ("10 km/h", "speedometer"), ("I slide.", "🛷")]),
            ("snail", Place.Garden,
                [
                    "Everybody calls me Snail.",
                    "I carry my home on my back.",
                    "I'm six centimetres long.",
                    "I love lettuce. Sorry, Grandpa!",
                    "I'm brown and a bit shiny.",
                    "My speed is a few metres an hour.",
                    "My secret? I have thousands of teeth!",
                ],
                [("Snail", "🏷️"), ("my house", "🏠"), ("6 cm", "📏"), ("lettuce", "🥬"), ("brown", "🟤"), ("4 m/h", "speedometer"), ("teeth", "🦷")]),
        ];
        static Sprite Photo(string who) => who == "snail" ? "🐌" : who;
        // Two in a line, and the secret below them all.
        Node Fact(int i, string text, Sprite picture) => Later(Panel(titles[i], i < 6 ? 180 + i % 2 * 440 : 400, 300 - i / 2 * 170, 420, 152, Color.White,
            new PopUp(),
            Pic(picture, -140, 0, 116),
            Text(titles[i], 34, 62, 46, 250, color: "#7A8AA8"),
            Text(text, 58, 62, -20, 260, 90, weight: 800)));
        var part = new C9_L04_V6
        {
            contentList = [.. cards.SelectMany(c => c.Lines)],
            clipList = [.. cards.Select(c => Spoken(string.Join(' ', c.Lines), c.Who))],
        };
        return Scene(part, Group("Main", 0, 0, World.Width, World.Height,
        [
            .. cards.Select(c =>
            {
                var place = Page(c.Place,
                    Panel("photo", -440, 60, 640, 680, "#FFFBEA", Flat("sky", 0, 0, 580, 620, "#BDE8FF", 30)),
                    c.Who == "snail" ? Friend("snail", -440, Pose.Wave, 2, -200) : Big(c.Who, -440, 60, 540));
                place.Lowered = true;
                return Later(Group("card", 0, 0, World.Width, World.Height, [.. c.Facts.Select((f, i) => Fact(i, f.Text, f.Picture)), place]));
            }),
            Later(Page(Place.Room,
                [
                    Table(0, Kit.Ground, 1760, 330),
                    .. cards.Zip(SideBySide(5, 345), (c, x) => Card(Photo(c.Who), c.Facts[0].Text, x, 130, 310).Turned(x / 90)),
                ])),
        ]));
    }

    public Node V7()
    {
        (string Before, string After, string Hint)[] lines =
        [
            ("My name is", "", "…"),
            ("I live in", "", "…"),
            ("I eat", "", "…"),
            ("I'm", "centimetres tall.", "…"),
        ];
        const string hungry = "Your card is still hungry. Fill every gap!";
        var part = new C9_L04_V7 { wrongClip = Spoken(hungry) };
        var fields = lines.Select((line, i) =>
        {
            var field = new InputField { Hint = line.Hint, FontSize = 66, Limit = line.After == "" ? 14 : 3 };
            var y = 285 - i * 150;
            var wide = line.After == "" ? 470f : 190;
            var before = new Label(line.Before, 62) { Weight = 800 }.Measure().X;
            var left = -820f;
            return (field, Row: Group("line", 0, y, 0, 0,
                Text(line.Before, 62, left + before / 2, 0, before + 10, weight: 800),
                Panel("gap", left + before + 30 + wide / 2, 0, wide, 118, "#FFF3C9", new Node("word") { With = { field, WrongSign(100) } }.Fill(16)),
                line.After == "" ? null : Text(line.After, 62, left + before + wide + 300, 0, 500, weight: 800)));
        }).ToArray();
        part.inputs = [.. fields.Select(f => f.field)];
        return On(Place.Paper, Scene(part,
            Panel("card", 0, 40, 1780, 800, "#FFFBEA"),
            Group("lines", 0, 0, 0, 0, fields.Select(f => f.Row)),
            PaintBoard(480, 100, 700, 540),
            TextButton("button", "Ready!", -560, -300, 420, 120, Color.Green, part.OnButtonClick)));
    }

    public Node V8()
    {
        (string Name, Sprite Picture, float X, float Y, float Size, string Right, string Wrong)[] animals =
        [
            ("blue whale", "🐋", 60, 180, 430, "Yes! I'm waving with my tail.", "No, I'm busy. I'm breathing."),
            ("giraffe", "🦒", -330, 60, 500, "Right! I saw you coming.", "Not me. I have a leaf in my mouth."),
            ("cheetah", "🐆", 470, 20, 330, "Correct, and now I'm gone!", "No. Catch somebody else!"),
            ("penguin", "🐧", 780, -150, 310, "Yes! Shake my wing.", "No, no. I'm only here for the fish."),
            ("snail", "🐌", 130, -220, 230, "Yes … it … is.", "Wait, I'm thinking. No!"),
            ("mouse", "🐁", 460, -250, 190, "Here I am, behind the leaf.", "No, and please don't step on me."),
        ];
        (string Line, string Answer)[] asked =
        [
            ("How long is this animal? Twenty-five metres!", "blue whale"),
            ("Who looks over every wall?", "giraffe"),
            ("Who has four legs and overtakes a bus?", "cheetah"),
            ("Whose home is cold and white?", "penguin"),
            ("Whose home is never far away?", "snail"),
            ("Who fits into your shoe and runs away?", "mouse"),
        ];
        // Who is found does what it says.
        Node[][] does =
        [
            [Pic("🐋", 60, 180, 430).Turns(-12, .1f, .3f).Turns(10, .5f, .3f).Turns(0, .9f, .3f), Pic("💦", 60, 430, 200).Comes(.3f)],
            [Pic("🦒", -330, 60, 500).Turns(-8, .1f, .4f).Turns(0, 1, .4f), Pic("🌿", -120, 400, 160).Moves(-300, 260, .2f, .6f).Leaves(1)],
            [Pic("🐆", 470, 20, 330).Moves(1300, 20, .5f, .6f), Pic("💨", 560, 0, 210).Comes(.7f).Leaves(1.8f)],
            [Pic("🐧", 780, -150, 310).Turns(12, .1f, .2f).Turns(-12, .4f, .2f).Turns(0, .7f, .2f), Pic("🐟", 640, 200, 130).Moves(650, -170, .2f, .6f)],
            [Pic("🐌", 130, -220, 230).Moves(0, -220, .1f, 5)],
            [Pic("🐁", 460, -250, 190).Moves(460, -120, .1f, .25f).Moves(460, -250, .4f, .25f), Pic("🧀", 330, -270, 110).Comes(.5f)],
        ];
        var part = new C9_L04_V8
        {
            contentGroupList = [.. asked.Select(a => new C9_L04_V8_ContentGroup
            {
                Content = a.Line,
                ContentClip = Spoken(a.Line),
                rightAnswer = a.Answer,
            })],
            rightWrongGroupList =
            [
                .. animals.Select(a => new C9_L04_V8_RightWrongGroup
                {
                    rightString = a.Right,
                    rightClip = Spoken(a.Right, a.Picture.Name),
                    wrongString = a.Wrong,
                    wrongClip = Spoken(a.Wrong, a.Picture.Name),
                }),
            ],
        };
        return On(Place.Park, Scene(part,
            Host(),
            Group("Content", 0, 0, 0, 0,
                Oval(130, -110, 1300, 400, "#A5DB7C", "#86C866"),
                Oval(60, 0, 620, 150, "#7CCBF8", "#3F9FE2"),
                Pic("🌿", 560, -290, 170)),
            Later("Question", AsOne(animals.Select((a, i) =>
            {
                var spot = Spot(a.Name, a.X, a.Y, a.Size, a.Size, Pic(a.Picture, a.X, a.Y, a.Size), does[i]);
                spot.Add(new CharacterNum { characterNum = i });
                spot.Add(Later("clicked", Pic("✨", 0, a.Size * .4f, a.Size * .4f)));
                return spot.Calls(part.buttonCallBack);
            })))));
    }

    public Node V9()
    {
        var part = new C9_L04_V9 { rightClip1 = "fx:splash", rightClip2 = "tune:F2 F2" };
        return SentenceGrids.Of(part, Place.Sea, Grows.Ship,
            ("How long is a whale?",
                Page(Place.Sea, Pic("🐋", 100, -210, 800), Friend("jun", -60, Pose.Run, .85f, 60), Pic("tape-measure", 250, 130, 190))),
            ("A giraffe is about five metres tall.",
                Page(Place.Zoo, Pic("🦒", 330, 20, 1000), Table(-330, -520, 520, 330), Friend("mei", -330, Pose.PointUp, 1.2f, -200))),
            ("One metre has a hundred centimetres.",
                Page(Place.Garden, [Flat("stick", 0, -260, 1800, 130, "#FFD54A", 14), .. SideBySide(12, 145).Select(x => Pic("🐞", x, -110, 165))])),
            ("My school is one kilometre away.",
                Page(Place.Street, Sign("1 km", 420, -500, width: 560), Friend("jun", -330, Pose.Run, 1.5f, -520), Pic("👞", 60, -60, 200))),
            ("What is your top speed?",
                Page(Place.Street, Friend("owl", -480, Pose.Hold, 1.5f, -520, "whistle"), Pic("🐌", 420, -230, 560), Pic("💨", 820, -230, 240))),
            ("Snail has a secret.",
                Page(Place.Garden, Pic("🐌", -280, -160, 640), Pic("🍓", 430, -150, 620))),
            ("This ant is tiny.",
                Page(Place.Meadow, Friend("bear", -330, Pose.Lie, 1.5f, -470), Pic("🔍", 400, -40, 720), Pic("🐜", 320, 30, 230))),
            ("Please show me your animal card.",
                Page(Place.Snow, Pic("🐧", -200, -80, 820), Pic("🐟", 260, -60, 420), Friend("mei", 720, Pose.Think, 1.3f, -520))));
    }
}
