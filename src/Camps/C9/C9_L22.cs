using System.Runtime.CompilerServices;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Bear visits all records of the Earth, and finds one more at home: the longest queue for ice cream.</summary>
public sealed class C9_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Records of the Earth", "🏔️");

    public override Place[] Places =>
    [
        Place.Library,
        Place.Mountains,
        Place.Classroom,
        Place.Space,
        Place.Theatre,
        Place.ShipDeck,
        Place.Kitchen,
        Place.Hills,
        Place.Mountains,
    ];

    public override string[] Hosts => ["bear", "owl", "rabbit", "robot", "zarir", "bear", "rabbit", "bear", "fox"];

    public override Word[] Words =>
    [
        new("the highest", Highest, "My ears are the highest in this class.", "Three mountains, and only this one is above the clouds."),
        new("the longest", Longest, "This river is the longest, and my boat is tired.", "Three rivers, and this one needs the biggest map."),
        new("the deepest", Deepest, "My sock fell into the deepest one.", "Three divers, and this one sees no light."),
        new("the coldest", Coldest, "In the coldest winter carrots go crack.", "Three thermometers, and this one wears a scarf."),
        new("the driest", Driest, "The driest garden has no mud. How sad!", "Three fields, and this one dreams of rain."),
        new("the Earth", Earth, "The Earth is round, and nobody falls off.", "From here it looks like a blue ball, and your bed is on it."),
    ];

    public override Phrase[] Phrases => ["Which mountain is the highest?", "The Pacific is the biggest ocean."];

    public override Phrase[] Tale =>
    [
        "Bear looks for the highest mountain, the deepest ocean and the longest river.",
        "He finds the longest queue, at the ice-cream shop.",
    ];

    const string
        Highest = "highest of three mountains",
        Longest = "longest of three rivers",
        Deepest = "deepest of three holes",
        Coldest = "coldest of three thermometers",
        Driest = "driest of three fields",
        Earth = "🌏";

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint(Highest, 512, () => Group("", 0, 0, 600, 600,
            Flat("sky", 0, 0, 590, 590, "#CBEBFF", 60),
            Mountain(-190, 200, "#9CB6C9"),
            Mountain(200, 280, "#8AA4BA"),
            Mountain(10, 440, "#6F8CA6"),
            Pic("🚩", 30, 215, 130)));
        Sprite.Paint(Longest, 512, () => Group("", 0, 0, 600, 600,
            Flat("grass", 0, 0, 590, 590, "#A6DC86", 60),
            River(160, 150),
            River(0, 280),
            River(-170, 520),
            Pic("🚩", 235, -110, 140)));
        Sprite.Paint(Deepest, 512, () => Group("", 0, 0, 600, 600,
            Flat("ground", 0, 0, 590, 590, "#C9996B", 60),
            Flat("sea", 0, 205, 590, 180, "#5CC4F0", 60),
            Hole(-190, 130),
            Hole(0, 240),
            Hole(190, 400),
            Pic("🚩", 205, -185, 130)));
        Sprite.Paint(Coldest, 512, () => Group("", 0, 0, 600, 600,
            Flat("wall", 0, 0, 590, 590, "#E8F4FF", 60),
            Thermometer(30, -190, 0, 480),
            Thermometer(12, 0, 0, 480),
            Thermometer(-20, 190, 0, 480),
            Pic("❄️", 120, -200, 130),
            Pic("🚩", 235, 200, 140)));
        Sprite.Paint(Driest, 512, () => Group("", 0, 0, 600, 600,
            Flat("wet", 0, 200, 590, 180, "#7CCB6A", 50),
            Flat("green", 0, 0, 590, 180, "#C6D36A", 50),
            Flat("dry", 0, -200, 590, 180, "#E9C48C", 50),
            Pic("🌳", -170, 220, 190),
            Pic("🌷", 20, 200, 130),
            Pic("💧", 190, 210, 110),
            Pic("🌱", -120, 10, 130),
            Pic("🌾", 110, 10, 140),
            Crack(-170),
            Crack(10),
            Pic("🚩", 205, -170, 140)));
    }

    static Node Mountain(float x, float height, Color colour) => Group("mountain", x, -250 + height / 2, height * 1.05f, height,
        new Form("M 0 100 L 46 6 Q 52 0 58 6 L 105 100 Z", colour),
        Group("snow", 0, height * .34f, height * .36f, height * .3f, new Form("M 0 100 L 50 0 L 100 100 L 74 74 L 50 100 L 28 74 Z", Color.White)));

    static Node River(float y, float length) => Group("river", -270 + length / 2, y, length, 70, new Line
    {
        Points = [.. Enumerable.Range(0, (int)(length / 12) + 1).Select(i => new Vector2(-length / 2 + i * 12, MathF.Sin(i * .42f) * 26))],
        Thickness = 40,
        Color = "#3F9FE8",
        Touchable = false,
    });

    static Node Hole(float x, float deep) => Flat("hole", x, 150 - deep / 2, 120, deep, "#2F7FC4", 50);

    static Node Crack(float x) => Group("crack", x, -200, 140, 150, new Line
    {
        Points = [new(-50, 60), new(-10, 20), new(-40, -20), new(10, -60), new(-10, 20), new(50, 40)],
        Thickness = 9,
        Color = "#A9784A",
        Touchable = false,
    });

    static Node Diver(string who, float x, float y, float size) => Friend(who, x, Pose.Fly, size, y).Behind(Pic("🤿", 0, 0, 0), .02f, .8f);

    static readonly Sprite Crocodile = Doing("crocodile", Pose.Wave);

    public Node V1() => Story(
        ([("bear", "A book of records! I want to see them all.")],
            Page(Place.Library,
                Friend("bear", -200, Pose.Read, 1.25f),
                Pic("🏆", 360, 250, 200),
                Friend("owl", 560, Pose.Clap, 1.15f))),
        ([("bear", "Which mountain is the highest?"), ("owl", "Everest, in Asia. Take a scarf!")],
            Page(Place.Library,
                Friend("bear", -480, Pose.Point, 1.15f),
                Pic(Highest, 60, 60, 560),
                Friend("owl", 620, Pose.Hold, 1.15f, holds: "🧣"))),
        ([("bear tired", "I'm on the highest mountain on Earth! Can anybody hear me?")],
            Page(new Backdrop(Place.Mountains, Mood.Snow),
                Mountain(0, 620, "#6F8CA6").At(0, -330),
                Friend("bear", 0, Pose.Shout, .85f, -40),
                Pic("🐦", 560, -60, 170).Moves(330, 150, .4f, 2.6f),
                Pic("☁️", -560, 60, 380))),
        ([("bear surprised", "The Pacific is the biggest ocean. It's the deepest one, too!")],
            Page(Place.UnderSea,
                Flat("dark", 0, 0, 2000, 1100, "#0B2A55A0", 0),
                Diver("bear", -260, -320, .95f),
                Pic("🐡", 760, -120, 330).Moves(330, -60, .3f, 2),
                Pill("light", 760, 120, 130, 130, "#FFF1A8").Moves(330, 170, .3f, 2))),
        ([("bear tired", "The Nile is the longest river. Are we there yet?")],
            Page(Place.River,
                Friend("bear", -60, Pose.Row, 1.2f, -230).OnFace(Pic("false-beard", 0, 0, 0), .3f, .8f).Walks(160, .3f),
                Pic(Crocodile, 640, -250, 300))),
        ([("bear worried", "Antarctica is the coldest place. My honey is a stone!")],
            Page(new Backdrop(Place.Snow, Mood.Snow),
                Friend("bear", -80, Pose.Skate, 1.2f),
                Pic("🧊", 330, -190, 380),
                Pic("🍯", 330, -170, 220),
                Pic("🐧", 700, -220, 260))),
        ([("bear tired", "And this desert is one of the driest. Even my umbrella is thirsty!")],
            Page(Place.Desert,
                Friend("bear", -60, Pose.Hold, 1.2f, holds: "☂️").Feels(Feeling.Tired),
                Pic("🌵", 520, -120, 460),
                Pic("☀️", 330, 330, 300))),
        ([("bear happy", "Home again! I went round the Earth, and now I want an ice cream.")],
            Page(Place.Street,
                Pic(Earth, 420, 120, 460).Turns(30, .2f, 3),
                Friend("bear", -240, Pose.Cheer, 1.2f),
                Pic("🧳", -560, -240, 250))),
        ([("bear surprised", "What's this line of people?"), ("fox", "It's the queue for ice cream!")],
            Queue(Place.Street, "bear", "fox", "👩🏻‍🍳", "mouse", "👮🏻")),
        ([("bear worried", "Round the corner, over the bridge, up the hill …")],
            View(new(Place.Hills), 1.4f, 0, 180,
            [
                .. Enumerable.Range(0, 11).Select(i => Friend(Waiting[i % Waiting.Length],
                    840 - i * 160, size: .34f + i * .02f,
                    y: -85 - i * 9 - MathF.Sin(i * .6f) * 26)),
                Friend("bear", -900, Pose.Run, 1.05f).Walks(420, .2f),
            ])),
        ([("owl proud", "The longest queue on Earth! That's a new record.")],
            View(new(Place.Park), 1.4f, 0, 180,
            [
                .. new[] { -840, -700, -140, 0, 520, 665, 810 }.Select((x, i) => Friend(Waiting[(i + 2) % Waiting.Length], x, size: .5f, y: -90)),
                Friend("owl", 300, Pose.Write, 1.25f),
                Friend("bear", -420, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Tired),
            ])),
        ([("👨🏻‍🍳", "You're customer number one thousand. Here's the tallest ice cream on Earth!")],
            Page(Place.Park,
            [
                Friend("👨🏻‍🍳", -560, Pose.Cheer, 1.1f),
                Friend("bear", 60, Pose.Cheer, 1.05f).Gets("🍨", 4.8f),
                .. Enumerable.Range(0, 7).Select(i => Pill("ball", -330, -120 + i * 85, 130, 120, Balls[i % Balls.Length])
                    .Turns(0, 2, .1f).Moves(-260 + i * 170,
                        i % 2 == 0 ? 300 : 120, 3.2f + i * .08f, .7f).Moves(-260 + i * 170, -60, 4 + i * .08f, .7f).Leaves(4.9f)),
                Friend("fox", 440, Pose.Cheer, .95f).Gets("🍨", 4.9f),
                Friend("mouse", 740, Pose.Cheer, 1.1f).Gets("🍨", 5),
            ])));

    static readonly string[] Waiting = ["fox", "mouse", "👮🏻", "panda", "grandma", "🐶", "rabbit", "👩🏻‍🍳", "jun"];
    static readonly Color[] Balls = ["#FFB7C9", "#FFF3D6", "#A9744B", "#B6E8A0", "#FFD23F"];

    static Node Queue(Place place, params string[] who) => Page(place, who.Select((w, i) =>
        Friend(w, -620 + i * 320, w == "bear" ? Pose.Think : Pose.Stand, 1.05f).FacingRight()));

    public Node V2()
    {
        string[] lines =
        [
            "The Earth is full of records. Let's ask who lives there!",
            "This is the highest mountain on Earth.", "I fly over it every spring.", "No, I don't stop for photos!",
            "Down there is the deepest place in the sea.", "The sun never visits us.", "So I bring my own light.",
            "I live in the longest river on Earth.", "I wanted to see the other end.", "But then it was lunchtime.",
            "We have the coldest winter.", "Antarctica is the driest continent, too!", "All our water is ice.",
        ];
        string[] who = ["🪿", "🐡", "crocodile", "🐧"];
        Node[] pages =
        [
            Page(Place.Library, Friend("owl", -260, Pose.Wave, 1.3f), Pic("globe", 380, -60, 620).Turns(14, .3f, 1.4f)),
            Page(Place.Mountains,
                Mountain(-260, 560, "#6F8CA6").At(-260, -70),
                Pic("☁️", -420, 120, 360),
                Friend("🪿", 900, size: 1.05f, y: 60).Moves(330, 90, .2f, 1.2f),
                Pic("☁️", 900, 40, 420).Moves(330, 70, .2f, 1.2f),
                Pic("📸", 760, -230, 200)),
            Page(Place.UnderSea,
                Flat("dark", 0, 0, 2000, 1100, "#0B2A55B0", 0),
                Pill("light", 60, 220, 190, 190, "#FFF1A8"),
                Friend("🐡", 60, size: 1.3f, y: -280)),
            Page(Place.River, Friend("crocodile", -60, Pose.Shoulders, 1.3f), Pic("🍽️", 640, -220, 260).Comes(4)),
            Page(
                new Backdrop(Place.Snow, Mood.Snow),
                Friend("🐧", 0, size: 1.3f),
                Pic("tap", -520, -40, 320),
                Pic("🧊", -560, -230, 170).Comes(2),
                Pic("igloo", 620, -140, 420)),
        ];
        var part = new C9_L22_V2
        {
            contentList = lines,
            clipList =
            [
                Spoken(lines[0], "owl"),
                .. who.SelectMany((w, i) => new[] { Spoken(lines[1 + 3 * i], w), Spoken($"{lines[2 + 3 * i]} {lines[3 + 3 * i]}", w) }),
            ],
        };
        return Scene(part, pages);
    }

    public Node V3() => NameThem(Words, tells: true, housed: false).OnceNamed(Podiums(6),
        Up("rabbit", Pose.PointUp, size: .5f),
        AsOne(Pill("river", 0, -100, 270, 40, "#3F9FE8"), Pic("⛵", -70, -20, 190).Moves(70, -20, .2f, 2.5f)),
        AsOne(Pill("hole", -60, -98, 150, 44, "#4A5A78"), Up("fox", Pose.Kneel, 70, .46f), Pic("🧦", -60, 130, 100).Moves(-60, -90, .4f, .7f).Leaves(1.2f)),
        AsOne(Pic("⛄", 0, -5, 230), Pic("❄️", -100, 110, 80), Pic("💥", 10, 40, 90).Comes(.5f).Leaves(1)),
        AsOne(Pic("🌵", -80, -10, 190), Pic("🐖", 60, -40, 170), Pic("💧", 90, 80, 60).Comes(.6f)),
        Pic(Earth, 0, 20, 270).Turns(360, .1f, 3));

    /// <summary>Of three things one is a record, and it does something when it is found.</summary>
    public Node V4()
    {
        Node[][] threes =
        [
            [
                Spot("small planet", "Mars", -340, 210, 260, mars => mars),
                Spot("the Earth", PictureOf("the Earth"), 130, 130, 430, earth => earth.Turns(360, .1f, 3), Pic("🛏️", 130, 130, 190).Comes(.5f)),
                Spot("yellow planet", "🪐", 640, 130, 340, planet => planet),
            ],
            [
                Peak("low mountain", -360, 340, "#8AA4BA"),
                Peak("the highest", 110, 600, "#6F8CA6", Friend("mouse", 110, Pose.Cheer, .55f, 280)),
                Peak("other mountain", 660, 430, "#9CB6C9"),
            ],
            [
                Water("short river", 300, 520),
                Water("other river", 70, 860),
                Water("the longest", -190, 1400, Pic("⛵", -450, -130, 220).Moves(800, -130, .1f, 3)),
            ],
            [
                Under("upper diver", "mouse", -350, 130, .75f),
                Under("the deepest", "fox", 150, -330, .62f,
                    Pill("light", 380, -170, 360, 300, "#FFF1A8A0"), Pic("🐙", 430, -190, 240)),
                Under("middle diver", "panda", 640, -80, .62f),
            ],
            [
                Degrees("warm thermometer", 28, -330),
                Degrees("the coldest", -20, 170, Pic("🧣", 90, 150, 180), Pic("🐧", 400, -230, 260).Comes(.4f)),
                Degrees("mild thermometer", 12, 670),
            ],
            [
                Field("wet field", -270, "#7CCB6A", "🌷", "💧"),
                Field("green field", 195, "#C6D36A", "🌾", "🌱"),
                Field("the driest", 660, "#E9C48C", null, null,
                    Pic("🌧️", 660, 250, 330).Comes(.1f), Flat("wet", 660, -110, 440, 420, "#C6D36A", 50).Comes(.9f),
                    Pic("🌷", 580, -40, 170).Comes(1), Pic("🌷", 750, -130, 170).Comes(1.4f)),
            ],
        ];
        var part = new CardQuizPart
        {
            cards = [.. threes.SelectMany(t => t).Select(t => new Card { _identifier = t.Name })],
            cardTransList = [.. threes.SelectMany(t => t)],
            problems = [.. Words.TakeLast(1).Concat(Words.SkipLast(1)).Select(w => Ask(w.Question, w.Text))],
        };
        Node[] places =
        [
            Page(Place.Space, threes[0]),
            Page(Place.Mountains, [.. threes[1], Pic("☁️", -190, 130, 330), Pic("☁️", 120, 110, 420), Pic("☁️", 470, 150, 350)]),
            Page(Place.Meadow, [Flat("grass", 0, 0, 2000, 1100, "#A6DC86", 0), Pic("🌳", 260, 330, 210), Pic("🏡", 620, 210, 250), .. threes[2]]),
            Page(Place.UnderSea, [Flat("deep", 0, -240, 2000, 640, "#0B2A5566", 0), Flat("dark", 0, -400, 2000, 400, "#0B2A5590", 0), .. threes[3]]),
            Page(new Backdrop(Place.Snow, Mood.Snow), threes[4]),
            Page(Place.Farm, threes[5]),
        ];
        return On(Place.Space, Scene(part, new Node("places") { With = { new TurnsWithQuestions(), places.Select(Later) } }.Fill(), Host()));

        static Node Peak(string name, float x, float height, Color colour, params IEnumerable<Node> found)
        {
            Node Rock() => Mountain(x, height, colour).At(x, -310 + height / 2);
            return Spot(name, x, -310 + height / 2, height * .7f, height, Rock(), [Rock(), .. found]);
        }

        static Node Water(string name, float y, float length, params IEnumerable<Node> found)
        {
            Node Bends()
            {
                var river = River(y, length / 1.8f).At(length / 2 - 520, y);
                river.Scale = new(1.8f);
                return river;
            }
            return Spot(name, length / 2 - 520, y, length, 190, Bends(), [Bends(), .. found]);
        }

        static Node Under(string name, string who, float x, float y, float size, params IEnumerable<Node> found) =>
            Spot(name, x, y + 190, 330, 380, Diver(who, x, y, size), [.. found, Diver(who, x, y, size)]);

        static Node Degrees(string name, int degrees, float x, params IEnumerable<Node> found)
        {
            Node Stands() => AsOne(Pill("snow", x, -320, 330, 90, Color.White), Thermometer(degrees, x, 30, 680));
            return Spot(name, x, 30, 260, 700, Stands(), [Stands(), .. found]);
        }

        static Node Field(string name, float x, Color colour, Sprite? plant, Sprite? other, params IEnumerable<Node> found)
        {
            Node Ground() => AsOne(Flat("field", x, -110, 440, 420, colour, 50), plant is null
                ? AsOne(Crack(0).At(x - 100, -60), Crack(0).At(x + 90, -130))
                : AsOne(Pic(plant, x - 110, 0, 170), Pic(plant, x + 100, -40, 170), Pic(plant, x - 70, -190, 170), Pic(other, x + 110, -210, 130)));
            return Spot(name, x, -110, 440, 420, Ground(), [Ground(), .. found]);
        }
    }

    public Node V5()
    {
        string[] choice = ["coldest", "highest", "biggest", "longest", "driest", "deepest"];
        (string One, string Other, string Answer, Node Seen, Node Then)[] shows =
        [
            ("You can't climb any further up.", "Everest is the … mountain.", "highest",
                Page(Place.Mountains, Mountain(0, 640, "#6F8CA6").At(0, -70), Pic("☁️", -300, -220, 420), Pic("☁️", 320, -200, 420)),
                Friend("mouse", 0, Pose.Cheer, .65f, 240)),
            ("A paper boat needs weeks and weeks to reach the sea.", "The Nile is the … river.", "longest",
                Page(Place.River, Pic("⛵", -200, -120, 420), Pic(Crocodile, 460, -240, 420)),
                Pic("⛵", -200, -120, 420).Moves(700, -120, .1f, 3)),
            ("Your soup is ice before you find the spoon.", "It's the … place on Earth.", "coldest",
                Page(new Backdrop(Place.Snow, Mood.Snow), Pic("soup", -160, -180, 460), Pic("🥄", 330, -200, 260), Pic("🧊", -160, -130, 260)),
                Pic("🐧", 620, -140, 460)),
            ("The umbrella shop closed long ago.", "It's the … desert.", "driest",
                Page(Place.Desert, Pic("shop-door-closed", 60, -40, 640), Pic("☂️", 560, -230, 260)),
                Pic("🐫", -520, -100, 560)),
            ("You can sail for a month and see no land.", "It's the … ocean.", "biggest",
                Page(Place.Sea, Flat("water", 0, -120, 1920, 840, "#4FB3E8", 0), Pic("⛵", 0, 0, 360), Pic("🐋", 560, -260, 420)),
                Pic("🐬", -560, -160, 420).Moves(-420, 120, .1f, .6f).Moves(-280, -200, .7f, .6f)),
            ("You drop a coin, and it falls for an hour.", "It's the … place in the sea.", "deepest",
                Page(Place.UnderSea, Flat("dark", 0, 0, 2000, 1100, "#0B2A5590", 0), Pic("🪙", 0, 60, 220), Pic("🐙", 420, -200, 420)),
                Pic("🪙", 0, 60, 220).Moves(330, -200, .1f, 1.5f)),
        ];
        const string hello = "Good evening! One word is missing every time.";
        var part = new C9_L22_V5
        {
            s_parent = Group("show", 190, 0, 1920, 1080),
            m_words = choice,
            right_sound = Spoken("Ding!"),
            wrong_sound = Spoken("Oh no!"),
            m_Btn = Later(WordChoice("txt")),
        };
        part.data =
        [
            new() { s_obj = Later(Opening()), txt = [hello], sound = [Spoken(hello, "zarir")] },
            .. shows.Select(s => new C9_L22_V5_data
            {
                s_obj = Later(Framed(s.Seen, s.Other, s.Then)),
                txt = [s.One, s.Other],
                sound = [Spoken(s.One), Spoken(s.Other)],
                num = Array.IndexOf(choice, s.Answer),
            }),
        ];
        return On(Place.Theatre, Scene(part, [Friend("zarir", -730, Pose.Point, .8f), part.s_parent, part.m_Btn, .. part.data.Select(d => d.s_obj)]));
    }

    static Node Opening() => Group("opening", 0, 0, 0, 0,
        Pill("light", 0, 60, 620, 560, "#FFF1B8A0"),
        Pic("🏆", 0, 120, 360, new Springy()),
        Flat("paper", 0, -150, 700, 130, Color.White, 40),
        Text("It's the … !", 76, 0, -150, 660, weight: 800));

    /// <summary>A picture with its sentence below it. The right word steps into the gap, and something more happens in the picture.</summary>
    internal static Node Framed(Node page, string sentence, Node then) => Group("framed", 0, 0, 0, 0,
        Panel("picture", 0, 230, 900, 516, Color.White, new Springy(), Photo(page.With(Later(AsOne(new WaitsForWord(), then))), 0, 0, 872)),
        Flat("paper", 0, -92, 1240, 106, Color.White.Fade(.92f), 40),
        Text(sentence, 60, 0, -92, 1200, weight: 800).With(new WaitsForWord()));

    /// <summary>A button with a written word, as scripts copy it.</summary>
    internal static Node WordChoice(string text)
    {
        var (right, wrong) = (Later(new Node("right")
        {
            With = { new Shape { Color = Color.Clear, Radius = 34, Border = 10, BorderColor = Color.Yellow, Touchable = false }, new GivesWord() },
        }.Fill()), WrongSign(70));
        return Group("word", 0, 0, 230, 100,
            Flat("card", 0, 0, 0, 0, Color.White, 34).Fill(6),
            new Button(),
            new C_Btn_Sel { r_Obj = right, x_Obj = wrong },
            Named(text, new Node { With = { new Label("", 50) { Weight = 800, Touchable = false } } }.Fill(10)),
            new Shape { Color = Color.Clear },
            right,
            wrong);
    }

    public Node V6() => Song("bear",
        ("The highest mountain touches the sky!",
            Page(Place.Mountains,
                Friend("bear", 0, Pose.Climb, 1, -200),
                Pic("☁️", 330, 330, 360),
                Friend("owl", -560, Pose.PointUp, 1.1f),
                Friend("fox", 560, Pose.Dance, 1.05f))),
        ("The longest river says bye-bye!",
            Page(Place.River,
                Friend("bear", -420, Pose.Wave, 1.15f),
                Pic("⛵", -100, -190, 240).Moves(860, -160, .2f, 5),
                Friend("mouse", 560, Pose.Wave, 1.6f))),
        ("The deepest ocean is dark and blue,",
            Page(Place.UnderSea,
                Flat("dark", 0, 0, 2000, 1100, "#0B2A5590", 0),
                Diver("bear", -260, -320, .95f),
                Pill("light", 430, 190, 150, 150, "#FFF1A8"),
                Pic("🐡", 430, -20, 360))),
        ("But the best place on Earth is here with you!",
            Page(Place.ShipDeck,
                Together("bear", Pose.Hug, "panda", 60, 1.1f),
                Friend("fox", -520, Pose.Cheer, 1),
                Friend("mouse", -800, Pose.Cheer, 1.1f),
                Friend("owl", 640, Pose.Clap, 1.05f))));

    public Node V7() => Dialogue(
        ("rabbit proud holds 🥕", "My carrot is the longest!"),
        ("fox happy holds 🥪", "And my sandwich is the tallest!"),
        ("panda sick", "My feet are the coldest.", "🧊 at -130 -290"),
        ("bear surprised holds ☕", "My cup is the deepest. I can't see the tea!"),
        ("mouse angry holds 🍞", "And my slice is the driest. Who took the jam?", "rabbit surprised, fox surprised"),
        ("snail shy", "Me. I wanted to be the sweetest, just once.", "🍓 at 620 -30, rabbit laughs, fox laughs, bear laughs"));

    public Node V8()
    {
        (string Line, string Then, Place Place, (string Name, Node Look)[] Spots, int Right, Node Comes)[] asked =
        [
            ("Three mountains: which one is the highest?", "You can see the sea from here.", Place.Hills,
                [
                    ("hill", Mountain(0, 190, "#8AA4BA").At(0, -80)),
                    ("peak", Mountain(0, 360, "#6F8CA6").At(0, 5)),
                    ("rock", Mountain(0, 260, "#9CB6C9").At(0, -45)),
                ],
                1, Friend("mouse", -60, Pose.UseATelescope, .3f, 95)),
            ("Three rivers: which one is the longest?", "Even the fish use a map.", Place.Meadow,
                [("stream", River(0, 330).At(0, 0)), ("brook", River(0, 200).At(0, 0)), ("bends", Bends())], 2, Pic("⛵", -90, 40, 150).Moves(90, 40, .1f, 2)),
            ("Three wells: which one is the deepest?", "Hello! … hello … lo …", Place.Farm,
                [("long rope", Well(330)), ("short rope", Well(120)), ("rope", Well(200))], 0, Pic("🐸", 0, -165, 120)),
            ("Three beds: which one is the coldest?", "The penguin sleeps like a baby.", Place.Snow,
                [("wool", Bed("🧶")), ("ice", Bed("🧊")), ("straw", Bed("🌾"))], 1, Pic("🐧", -20, 60, 200)),
            ("Three gardens: which one is the driest?", "Don't water him. He likes it.", Place.Desert,
                [("tulips", Garden("🌷", "💧")), ("lettuce", Garden("🥬", "🌧️")), ("cactus", Garden("🌵", "☀️"))], 2, AsOne(Pic("🕶️", -90, -50, 110), Pic("🌸", 80, 10, 90))),
        ];
        const float width = 1380, height = 540;
        var texts = asked.Select(a => Later(Panel("says", 190, 395, 900, 110,
            Color.White,
            new Springy(),
            Text(a.Then, 54, 0, 0, 860, weight: 800)))).ToArray();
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
        Node[][] spots = [.. asked.Select((a, q) => a.Spots.Select((spot, i) => Group(spot.Name, (i - 1) * 440, -20, 410, 480,
            new Shape { Color = Color.Clear },
            spot.Look,
            Later("right", AsOne(new Follows { then = texts[q] }, a.Comes.Copy(), Pic("🚩", 60, 190, 150, new PopUp()))),
            Later("right1", AsOne()))).ToArray())];
        PlacesFor(part, [.. spots.SelectMany(s => s)]);
        part.img = [.. asked.Select((a, q) => Panel("picture", 190, 75, width, height, Color.White,
            Group("land", 0, 0, width - 24, height - 24, new Mask { Radius = 34 },
                // Rivers are seen from above.
                q == 1 ? Flat("grass", 0, 0, width, height, "#A6DC86", 0) : new Node("place")
                {
                    Size = new(width, width * .5625f),
                    With = { new Backdrop(a.Place) },
                }),
            Group("spots", 0, 0, 0, 0, spots[q])))];
        foreach (var later in part.img.Skip(1)) later.Hide();
        return On(Place.Hills, Scene(part,
        [
            Group("pictures", 0, 0, 0, 0,
            [
                Flat("frame", 190, 75, width + 30, height + 30, "#C08552", 60),
                Group("first", 0, 0, 0, 0, part.img[0]),
                .. part.img.Skip(1),
            ]),
            Friend("bear", -770, Pose.Point, .8f),
            Group("opening", 190, 60, 0, 0, Pill("light", 0, 0, 460, 460, Color.White.Fade(.85f)), Pic("🚩", 20, 0, 360, new PopUp())),
            Named("panel", AsOne(Group("textPanel", 0, 0, 0, 0, texts))),
            .. part.dragItemList.Select((card, i) => Home(card, 190 + (i - 2) * 210, -272)),
        ]));

        static Node Bends() => Group("bends", 0, 0, 0, 0, River(130, 330).At(0, 130), River(0, 330).At(0, 0), River(-130, 330).At(0, -130),
            Flat("right", 160, 65, 40, 160, "#3F9FE8", 20), Flat("left", -160, -65, 40, 160, "#3F9FE8", 20));

        static Node Well(float rope) => Group("well", 0, 0, 0, 0,
            Flat("shaft", 0, 120 - rope / 2, 130, rope + 60, "#4A5A78", 30),
            Flat("rope", 0, 130 - rope / 2, 14, rope, "#E3B27F", 6),
            Pic("🪣", 0, 120 - rope, 100),
            Flat("wall", 0, 165, 210, 70, "#A9B4C4", 20));

        static Node Bed(Sprite of) => Group("bed", 0, 0, 0, 0, Pic("🛏️", 0, -20, 350), Pic(of, -30, -30, 150), Pic(of, 70, -30, 150));

        static Node Garden(Sprite plant, Sprite sky) => Group("garden", 0, 0, 0, 0,
            Pic(plant, -90, -70, 190),
            Pic(plant, 80, -90, 190),
            Pic(sky, 0, 130, 160));
    }

    public Node V9() => BuiltSentenceScenes.Of(new C9_L22_V9(), Place.Mountains, Grows.Snowman, first: 0,
        ("Which sea is the deepest?",
            Page(Place.Sea,
                Flat("water", 0, -260, 1920, 560, "#2F7FC4", 0),
                Friend("bear", 0, Pose.Row, 1, -170),
                Flat("rope", 260, -330, 14, 420, "#E3B27F", 6))),
        ("Whales love the biggest ocean.",
            Page(Place.UnderSea, Pic("🐋", 0, 0, 980))),
        ("The longest river is in Africa.",
            Page(Place.River, Pic(Crocodile, -260, -140, 640), Pic("🗺️", 420, 20, 460))),
        ("Antarctica is the coldest continent.",
            Page(new Backdrop(Place.Snow, Mood.Snow), Pic("🐧", -60, -80, 720), Pic("🌡️", 460, 0, 420))),
        ("It's the driest one, too.",
            Page(Place.Snow, Pic("tap", -200, 60, 620), Pic("🧊", -300, -260, 260), Pic("🐧", 460, -160, 480))),
        ("Everest is the highest mountain.",
            Page(Place.Mountains, Mountain(0, 780, "#6F8CA6").At(0, -60), Pic("☁️", -330, 40, 420), Pic("☁️", 350, -40, 380))),
        ("We live on the Earth.",
            Page(Place.Space, Pic(Earth, 420, 60, 620), Friend("robot", -420, Pose.Wave, 1.5f))),
        ("This cactus needs no rain.",
            Page(Place.Desert, Pic("🌵", -380, -60, 820), Pic("☂️", 60, 60, 360), Friend("fox", 480, Pose.Hold, 1.4f, holds: "🥤"))),
        ("Bear found the longest queue.",
            Page(Place.Park,
            [
                .. Enumerable.Range(0, 7).Select(i => Friend(Waiting[i], -780 + i * 250, size: .75f, y: -40)),
                Friend("bear", 300, Pose.Shoulders, 1.25f),
            ])),
        ("Who has the tallest ice cream?",
            Page(Place.Street,
            [
                Friend("mouse", 0, Pose.Cheer, 1.5f, -450),
                .. Enumerable.Range(0, 5).Select(i => Pill("ball", i % 2 * 24 - 12, 60 + i * 100, 190, 150, Balls[i])),
            ])));
}
