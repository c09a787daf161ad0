using System.Runtime.CompilerServices;
using static Kestova.Camps.Swallows;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A cloud wants to be in every photo. Then the storm comes, and forty frogs have a dry place.</summary>
public sealed class C11_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A storm is coming", "⛈️");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Theatre,
        Place.LivingRoom,
        Place.Street,
        Place.Classroom,
        Place.Park,
        Place.LivingRoom,
        Place.Sea,
        Place.Garden,
    ];

    public override string[] Hosts => ["pip", "zarir", "mum", "owl", "owl", "pip", "owl", "fox", "fox"];

    public override Word[] Words =>
    [
        new("weather forecast", Forecast),
        new("breeze", "blowing-cloud"),
        new("hail", Hail),
        new("flash", "⚡"),
        new("shelter", Shelter),
        new("puddle", Puddle),
        new("soaked", Soaked),
    ];

    public override Phrase[] Phrases => ["If you hear thunder, go inside.", "You shouldn't stand under a tree.", "What's the weather going to be like?"];

    public override Phrase[] Tale => ["Pip and Fox take photos of the clouds.", "One cloud comes nearer and gets bigger and bigger."];

    const string Forecast = "weather on television", Hail = "hail", Shelter = "Mouse under a mushroom", Puddle = "puddle";
    const string Soaked = "Fox drips", Boots = "rubber-boots";
    const string Ears = "Rabbit in the breeze", Splash = "Fox in the puddle", WetBear = "Bear drips", Fog = "house in the fog";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Fog, () =>
        [
            Pic("🏠", 0, 20, 520),
            Oval(-60, 170, 560, 130, "#EEF2F8E0", "#C9D3E2E0"),
            Oval(70, 30, 560, 140, "#EEF2F8E0", "#C9D3E2E0"),
            Oval(-40, -120, 580, 140, "#EEF2F8E0", "#C9D3E2E0"),
        ]);
        Sprite.Paint(Forecast, () =>
        [
            Stroke("M -110 -130 L 0 0 L 120 -120", 16, "#4A5570").At(0, 190),
            Box(0, -30, 580, 430, 70, "#5B6CB8", "#3F4D90"),
            Box(0, -30, 480, 330, 40, "#BFE7FF", "#EAF8FF"),
            Pic("☀️", -110, 20, 200),
            Pic("🌧️", 110, -50, 230),
        ]);
        Sprite.Paint(Shelter, () => [Pic("🌧️", 0, 230, 210), Pic("🍄", 0, 20, 540), Friend("mouse", 0, Pose.SitOnTheGround, .9f, -290)]);
        Sprite.Paint(Soaked, 512, () => Wet("fox"));
        Sprite.Paint(WetBear, 512, () => Wet("bear"));
        Sprite.Paint(Ears, () =>
        [
            Friend("rabbit", 50, Pose.Cheer, 1.15f, -280).Feels(Feeling.Laughs),
            Pic("blowing-cloud", -170, 120, 270),
            Pic("🍃", 190, 200, 130),
        ]);
        Sprite.Paint(Splash, () =>
        [
            Pic(Puddle, 0, -190, 430),
            Friend("fox", 0, Pose.Jump, 1.05f, -210),
            Pic("💦", -190, -90, 200),
            Pic("💦", 200, -90, 200),
        ]);

        static Node Wet(string who) => Group("", 0, 0, 600, 600,
            Oval(0, -260, 480, 90, "#8FD9F7", "#4FB2F2"),
            Friend(who, 0, Pose.Shoulders, 1.15f, -270).Feels(Feeling.Sad),
            Pic("💧", -210, 110, 130),
            Pic("💧", 220, 130, 130),
            Pic("💧", -200, -110, 100),
            Pic("💧", 210, -90, 100));
    }

    // It has a face, and it likes cameras.
    static Node Cloud(float x, float y) => Group("cloud", x, y, 300, 300,
        Pic("☁️", 0, 0, 330),
        Oval(-38, 0, 26, 34, Color.Ink),
        Oval(38, 0, 26, 34, Color.Ink),
        Oval(-72, -26, 38, 22, "#FFB3C4"),
        Oval(72, -26, 38, 22, "#FFB3C4"),
        Stroke("M -26 0 Q 0 26 26 0", 9, Color.Ink).At(0, -24));

    static Node Window(float x, float y, float width, float height, params Node[][] lines) => Group("window", x, y, width + 28, height + 28,
        new Shape { Color = "#FFF3D6", Radius = 36, Touchable = false },
        Group("inside", 0, 0, width, height, new Mask { Radius = 26 }, Box(0, 0, width, height, 0, "#FFE9A8", "#FFCF7A"), Shots.ByLine(0, lines)));

    public Node V1()
    {
        static Node In(string who,
            float x, Pose pose = Pose.Stand, Sprite? holds = null,
            Feeling feeling = Feeling.None) => Friend(who, x * 1.15f, pose, .78f, -290, holds).Feels(feeling);
        var hut = Group("hut", -520, 0, 0, 0,
            Oval(0, -350, 860, 60, "#3C7A3A55"),
            Box(0, -110, 740, 480, 30, "#D29A66", "#A56B3D"),
            Cut("M -450 0 L 0 -230 L 450 0 Z", 40, "#F0625A", "#C23B44").At(0, 130),
            Window(-70, -90, 500, 330,
                [],
                [In("fox", 110, feeling: Feeling.Surprised), In("pip", -110, Pose.TakeAPhoto)],
                [In("pip", -110, Pose.TakeAPhoto, feeling: Feeling.Surprised), In("fox", 110, Pose.Head)],
                [In("fox", 110, Pose.Think, feeling: Feeling.Worried), In("pip", -110, Pose.Listen)],
                [In("pip", -110, Pose.Hold, "📻"), In("fox", 110, Pose.Listen)],
                [
                    Pic("📻", 0, -60, 230).Turns(6, .2f, .2f).Turns(-6, .5f, .2f).Turns(0, .8f, .2f),
                    In("pip", -170, Pose.Listen),
                    In("fox", 170, Pose.Listen),
                ],
                [In("fox", 110, Pose.Eyes), In("pip", -110, Pose.Head)],
                [In("pip", -110, Pose.Cheer, feeling: Feeling.Scared), In("fox", 110, Pose.Head, feeling: Feeling.Scared)],
                [In("pip", -110, Pose.Ears), In("fox", 110, Pose.Ears)],
                []),
            Window(285, -90, 130, 330, [], [], [], [], [], [], [], [], [Friend("owl", 0, Pose.Shout, .7f, -240)], []));
        hut.Lowered = true;
        var part = new C11_L03_V1
        {
            StartPos = Group("home", -430, Ground - 20, 0, 0),
            EndPos = Group("out", 720, Ground - 20, 0, 0),
            PosList =
            [
                Group("nearer", 420, 190, 0, 0),
                Group("very near", 230, 110, 0, 0),
                Group("over the hut", 90, 250, 0, 0),
                Group("at the window", 260, 40, 0, 0),
                Group("before it", 330, 20, 0, 0),
                Group("over a shoulder", 560, 350, 0, 0),
            ],
        };
        (string Who, string Line)[] lines =
        [
            ("pip", "What a soft breeze! Smile, little cloud!"),
            ("fox surprised", "It's coming nearer. It wants a better photo!"),
            ("pip", "Stop! Now you don't fit into my picture!"),
            ("fox worried", "What's the weather going to be like?"),
            ("pip", "Listen, here's the weather forecast!"),
            ("dad", "Rain, hail, and a very big cloud. Say hello to it!"),
            ("fox", "What a flash! Was that your camera?"),
            ("pip scared", "No! The cloud is taking photos of us!"),
            ("owl", "If you hear thunder, go inside, you two!"),
            ("fox happy", "It's going home, and it's small again!"),
            ("pip scared", "Oh no! It's turning round!"),
            ("fox laughs", "It only wants to see its photo!"),
        ];
        part.contentList = [.. lines.Chunk(3).Select(scene => new StringArray { _subText = [.. scene.Select(l => l.Line)] })];
        part.clipList = [.. lines.Select(l => Spoken(l.Line, l.Who))];
        Node[] flash = [Box(0, 0, 1960, 1120, 0, "#FFFFFFE6").Leaves(.35f), Pic("⚡", 560, 130, 420).Comes(.3f)];
        return On(Place.Hills, Scene(part,
        [
            Later(Friend("fox", -430, Pose.Stand, 1.05f, Ground)),
            Later(Friend("pip", -430, Pose.TakeAPhoto, .82f, Ground - 30)),
            Cloud(690, 330),
            hut,
            part.StartPos,
            part.EndPos,
            .. part.PosList,
            Shots.ByLine(4, [], [Pic("🌧️", 700, 380, 200)], flash, [Pic("⚡", 600, -150, 260)], [Pic("🌧️", 640, 380, 200)], []),
        ]));
    }

    public Node V2()
    {
        (string Name, Sprite Picture, string Line, Node[] Zarir)[] days =
        [
            ("sun", "☀️", "My weather forecast! On Monday you'll need sunglasses.", [Zarir(Pose.Bow)]),
            ("breeze", PictureOf("breeze"),
                "A breeze plays with the leaves on Tuesday.",
                [Zarir(Pose.Head), Pic("🍃", -480, 260, 130).Moves(-900, 330, .3f, 2)]),
            ("clouds", "☁️", "Wednesday brings sheep. Sorry, clouds!", [Zarir(Pose.PointUp)]),
            ("fog", Fog, "Thursday is foggy. Where's my hand?", [Zarir(Pose.Eyes), Oval(-830, 130, 420, 190, "#FFFFFFD9"), Oval(-650, 0, 440, 210, "#FFFFFFD9"), Oval(-800, -130, 460, 210, "#FFFFFFD9")]),
            ("rain", "🌧️", "It's going to rain all Friday.", [Zarir(Pose.Hold, "☂️")]),
            ("flash", PictureOf("flash"), "On Friday night there'll be a flash or two.", [Zarir(Pose.Jump)]),
            ("hail",
                Hail, "Saturday: hail! Ice balls for everybody!",
                [Zarir(Pose.Shoulders, wears: "bike-helmet"), Pic("⚪", -740, 500, 60).Moves(-740, 140, .3f, .4f).Moves(-560, -250, .8f, .4f)]),
            ("rainbow", "🌈", "Sunday comes with seven colours.", [Zarir(Pose.Point)]),
            ("snow", "❄️", "And next week you can build a snowman.", [Zarir(Pose.Shoulders, wears: "woolly-hat")]),
        ];
        var part = new C11_L03_V2 { introSectionCount = days.Length, rightAudio = "fx:right" };
        (string Line, string Answer)[] questions =
        [
            ("Something hard bounces off Zarir's helmet.", "hail"),
            ("The leaves dance, but nobody loses a hat.", "breeze"),
            ("We can't see the house across the street.", "fog"),
            ("It's bright, it's quick, and then comes the thunder.", "flash"),
            ("Sun and rain meet. What do we see?", "rainbow"),
            ("Which day is good for the beach?", "sun"),
        ];
        part.answerList = [.. questions.Select(q => q.Answer)];
        part.problems =
        [
            .. days.Select(d => Ask(d.Line)),
            new() { _questionText = "Now it's your turn!" },
            .. questions.Select(q => Ask(q.Line, q.Answer)),
        ];
        var places = InRows(9, 3, 420, 228, 205, 85).ToArray();
        Node[] windows = new Node[9];
        foreach (var (i, day) in days.Index())
            windows[part.m_indexList[i]] = Group(day.Name, places[i].X, places[i].Y, 390, 204,
                new Shape { Color = i % 2 == 0 ? "#CDEBFF" : "#E4F5FF", Bottom = "#F4FBFF", Radius = 34 },
                RightMark(390, 204),
                Pic(day.Picture, 0, 0, 180),
                WrongSign(140)).Calls(part.buttonCallBack);
        var television = Group("television", 205, 85, 1370, 770,
            Stroke("M -200 -130 L 0 0 L 220 -120", 16, "#4A5570").At(0, 440),
            Box(0, 0, 1370, 760, 90, "#5B6CB8", "#3F4D90").Shaded(14),
            Box(0, 0, 1300, 700, 60, "#2F3A66"));
        television.Lowered = true;
        return On(Place.Theatre, Scene(part, [.. windows, television, Shots.ByLine(0, [.. days.Select(d => d.Zarir), [Zarir(Pose.Point)]])]));

        static Node Zarir(Pose pose, Sprite? holds = null, Sprite? wears = null) => Friend("zarir", -745, pose, 1.05f, Ground, holds, wears);
    }

    public Node V3()
    {
        static Node Room(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Evening), with);
        static Node ByTorch(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Night),
            [Oval(60, -60, 1500, 950, "#FFE9A038"), Oval(60, -60, 1050, 720, "#FFE9A038"), .. with]);
        var scene = new C11_L03_V3().Asks(
            [
                ("mum", "It's raining cats and dogs. How nice to be inside!",
                    Room(
                        Pic("armchair", 220, -110, 680),
                        Friend("mum", 220, Pose.Read, 1.15f, -250),
                        Friend("mei", -360, Pose.SitOnTheGround, 1.2f),
                        Pic("🌧️", -610, 250, 170))),
                ("mei", "Flash … one, two, three … boom! One kilometre.",
                    Room(
                        Pic("⚡", -600, 220, 230).Leaves(.8f),
                        Friend("mei", -240, Pose.PointUp, 1.35f),
                        Friend("jun", 260, Pose.Ears, 1.3f),
                        Friend("mum", 690, Pose.Listen, 1.15f))),
                ("jun", "Help! Who turned off the world?", Room()),
                ("mum", "The storm did. Here's a little sun.",
                    ByTorch(
                        Friend("mum", 60, Pose.Hold, 1.3f, holds: "🔦"),
                        Friend("jun", 560, Pose.Cheer, 1.2f),
                        Friend("mei", -420, Pose.Clap, 1.2f))),
                ("dad", "I'm soaked! Even my socks are swimming.",
                    ByTorch(
                        Oval(-40, -340, 560, 80, "#8FD9F7", "#4FB2F2"),
                        Friend("dad", -40, Pose.OpenADoor, 1.3f).Feels(Feeling.Sad),
                        Pic("💧", -230, 160, 90),
                        Pic("💧", 170, 60, 90),
                        Friend("jun", 620, Pose.Laugh, 1.2f))),
                ("jun", "There's hail in it! May I put it into my juice?",
                    ByTorch(
                        Friend("jun", 280, Pose.Hold, 1.35f, holds: "🎩"),
                        Pic("⚪", 250, 20, 60),
                        Pic("⚪", 320, 40, 60),
                        Pic("🧃", 640, -230, 210),
                        Friend("dad", -360, Pose.Shoulders, 1.25f).Feels(Feeling.Sad))),
                ("dad", "And this puddle is … me.",
                    ByTorch(
                        Oval(0, -340, 420, 70, "#8FD9F7", "#4FB2F2").Grows(2.4f, .3f, 2.5f),
                        Friend("dad", 0, Pose.Knees, 1.3f).Feels(Feeling.Shy),
                        Friend("mum", 640, Pose.Hold, 1.15f, holds: "towel"),
                        Friend("mei", -600, Pose.Laugh, 1.15f))),
            ],
            [Page(new Backdrop(Place.LivingRoom, Mood.Night)), Friend("mum", -770, Pose.Point), Pic("armchair", -400, -130, 430), Pic("🧃", 550, -290, 150)],
            [
                Spot("torch", -400, -90, 260, 260,
                    Pic("🔦", -400, -100, 210),
                    Pill("light", -400, -100, 390, 390, "#FFF3A0A0"), Pic("🔦", -400, -100, 230)),
                Spot("hail", 770, -80, 280, 420,
                    AsOne(Friend("jun", 770, Pose.Hold, holds: "🎩"), Pic("⚪", 740, -70, 45), Pic("⚪", 795, -60, 45)),
                    Friend("jun", 770, Pose.Laugh),
                    Pic("⚪", 740, 0, 45).Moves(550, -200, .1f, .5f).Sounds("fx:pop", .6f),
                    Pic("⚪", 795, 0, 45).Moves(560, -170, .5f, .5f)),
                Spot("soaked", 280, -30, 330, 560,
                    AsOne(
                        Friend("dad", 280, Pose.Shoulders, 1.05f).Feels(Feeling.Sad),
                        Pic("💧", 120, 130, 90),
                        Pic("💧", 450, 80, 90)),
                    Friend("dad", 280, Pose.Hold, 1.05f, holds: "towel").Feels(Feeling.Happy)),
                Spot("puddle", -50, -310, 320, 190,
                    AsOne(Oval(-50, -340, 330, 90, "#8FD9F7", "#4FB2F2"), Pic("👞", -50, -285, 140)),
                    Oval(-50, -340, 380, 100, "#8FD9F7", "#4FB2F2"), Pic("🐠", -50, -240, 190).Comes(.2f), Pic("💦", 60, -180, 110).Comes(.5f)),
            ],
            ("What did Mum need in the dark?", "torch", "Yes, her little sun.", ""),
            ("Jun found ice in a hat. What was it?", "hail", "Right. It fell from the sky.", ""),
            ("Dad had no umbrella. How did he come home?", "soaked", "Soaked from head to toe!", ""),
            ("What did his shoes make on the floor?", "puddle", "Yes. The goldfish liked it.", "")).In(Mood.Night);
        // Nothing is seen in it while the lights are out.
        scene.Add(new Shape { Color = "#0A1026E8", Touchable = false });
        return scene;
    }

    public Node V4()
    {
        var part = new C11_L03_V4 { sence_count = 3 };
        return On(Place.Street, Scene(part,
            Later(Walk(new(Place.Street), -560, 250,
                [
                    ("fox", "What's the weather going to be like, Owl?"),
                    ("owl", "The swallows are flying low. Take your coat!"),
                    ("fox", "I don't need one. I'm faster than the rain!"),
                ],
                at =>
                [
                    Friend("owl", -190, Pose.Stand, 1.2f).Does(Pose.PointUp, at[1]),
                    Friend("fox", 200, Pose.Stand, 1.25f).Does(Pose.Run, at[2]),
                    Pic("🌧️", 200, 360, 280).Comes(at[2] + 1.2f),
                ],
                at => [.. new[] { -330f, 120, 560 }.Select((x, i) => Pic(Swallow, x - 500, 230 + i * 60, 170).Moves(x + 400, 150 + i * 50, at[1] * .8f, 4))])),
            Later(Walk(new(Place.Park, Mood.Rain), -330, 330,
                [
                    ("fox", "Here I'm dry. I'll wait."),
                    ("owl", "You shouldn't stand under a tree in a storm!"),
                    ("fox", "And next to that tall pole?"),
                    ("owl", "No! Lightning likes tall things."),
                ],
                at =>
                [
                    Friend("fox", -170, Pose.Stand, 1.2f).Does(Pose.Shoulders, at[0]).Does(Pose.Point, at[2]),
                    Friend("owl", 190, Pose.Shout, 1.15f).Does(Pose.Pull, at[1]).AtIt().Does(Pose.Shout, at[3]),
                ],
                at => [Pic("🌳", -480, 90, 900), Box(760, 10, 24, 720, 12, "#C9D6E6", "#93A6BF"),
                    Cut("M 0 0 L 190 60 L 0 120 Z", 10, Color.Red).At(772, 360), Pic("⚡", 700, 330, 260).Comes(at[3] + .6f)])),
            Later(Walk(new(Place.Hills, Mood.Rain), -640, -240,
                [("owl", "There's a shelter! Quick!"), ("fox", "Hello? Is there room for two?"), ("🐸", "Of course. There are only forty of us!")],
                at =>
                [
                    Friend("owl", -190, Pose.Point, 1.15f),
                    Friend("fox", 170, Pose.Stand, 1.2f).Does(Pose.Knock, at[1]).Feels(Feeling.Surprised, at[2]),
                ],
                at =>
                [
                    Pic("mountain-hut", 480, 10, 860),
                    Friend("🐸", 540, Pose.Wave, .95f).Comes(at[2]),
                    .. InRows(12, 4, 105, 100, 775, -215).Select((p, i) => Pic("🐸", p.X, p.Y, 120).Comes(at[2] + .8f + i * .12f)),
                    Pic("🃏", 775, -20, 150).Comes(at[2] + 2),
                ]))).Speaks("🐸", with: "zarir"));

        // They go on while they talk. What happens knows when each line begins.
        static Node Walk(Backdrop where,
            float from, float to,
            (string Who, string Line)[] lines,
            Func<float[],
            Node[]> walkers,
            Func<float[],
            Node[]> around)
        {
            var clips = lines.Select(l => Spoken(l.Line, l.Who == "🐸" ? "zarir" : l.Who)).ToArray();
            float[] at = [.. clips.Select((_, i) => clips.Take(i).Sum(c => c.Length) + .05f)];
            var (start, end) = (Group("start", from, 0, 0, 0), Group("end", to, 0, 0, 0));
            var seconds = clips.Sum(c => c.Length);
            var friends = walkers(at);
            foreach (var friend in friends)
                if (friend.Get<Actor>() is { } actor) (actor.IsCarried, actor.FacesRight) = (true, true);
            var roll = Group("walkers", from, 0, 0, 0, friends);
            var way = new IntroWay
            {
                contentList = [.. lines.Select(l => l.Line)],
                audioList = clips,
                roll = roll,
                rollPos = [new() { _pos = start }, new() { _pos = end, _time = seconds }],
            };
            return Scene(way, [where, .. around(at), roll, start, end]);
        }
    }

    public Node V5() => new C11_L03_V5().Asks(
        [
            ("owl", "Welcome to my storm school!",
                Page(Place.Classroom,
                    Friend("owl", 60, Pose.Clap, 1.35f),
                    Friend("fox", -560, Pose.SitOnTheGround, 1.1f),
                    Friend("bear", 620, Pose.SitOnTheGround, 1.15f))),
            ("owl",
                "If you hear thunder, get out of the water.",
                Page(
                    new Backdrop(Place.River, Mood.Rain),
                    Friend("fox", 210, Pose.Swim, 1.3f, -330).Moves(560, -330, .8f, 2),
                    Pic("⚡", 560, 300, 260),
                    Friend("owl", -520, Pose.Shout, 1.2f))),
            ("owl",
                "If you're in a car, stay there. It's a good shelter.",
                Page(new Backdrop(Place.Street, Mood.Rain), Friend("owl", 130, Pose.Drive, 1.5f), Pic("⚡", -560, 260, 260))),
            ("owl", "If hail falls, protect your head.",
                Page(new Backdrop(Place.Playground),
                [
                    Friend("owl", -100, Pose.Head, 1.35f, wears: "bike-helmet"),
                    .. SideBySide(7, 230).Select((x, i) => Pic("⚪", x, 480, 60).Moves(x, -320, .2f + i * .25f, .5f).Moves(x + 60, -210, .7f + i * .25f, .2f)),
                ])),
            ("owl",
                "You shouldn't fly a kite in a storm.",
                Page(
                    new Backdrop(Place.Hills, Mood.Rain),
                    Friend("owl", -430, Pose.Pull, 1.25f).AtIt(),
                    Pic("🪁", 380, 240, 330),
                    Pic("⚡", 690, 210, 260))),
            ("owl",
                "After the last thunder, wait for half an hour.",
                Page(Place.Classroom,
                    Friend("owl", -360, Pose.Point, 1.3f),
                    Clock(12, 30, 300, 80, 540),
                    Friend("fox", 790, Pose.Stand, 1.05f).Feels(Feeling.Bored))),
        ],
        [Page(new Backdrop(Place.River, Mood.Rain)), Friend("owl", -770, Pose.Point), Box(-180, 0, 22, 620, 10, "#7C8AA5")],
        [
            Spot("clock", -180, 310, 280, 280,
                Clock(12, 0, -180, 310, 270),
                Pic("🌈", 620, 300, 460).Comes(.3f), Clock(12, 30, -180, 310, 270)),
            Spot("car", -430, -190, 330, 260,
                Pic("🚗", -430, -190, 330),
                Friend("rabbit", -430, Pose.Drive, .85f).Feels(Feeling.Laughs)),
            Spot("helmet", 370, -290, 200, 170,
                AsOne(Friend("bear", 150, Pose.Head, .95f).Feels(Feeling.Scared), Hailstones(150), Pic("bike-helmet", 370, -290, 190)),
                Friend("bear", 150, Pose.Cheer, .95f, wears: "bike-helmet"), Hailstones(150)),
            Spot("kite", 690, 310, 300, 300,
                AsOne(Pic("🪁", 690, 310, 280), Pic("⚡", 880, 400, 130)),
                Pic("🪁", 690, 310, 280).Moves(-610, -270, .1f, 1.2f).Grows(.7f, .1f, 1.2f)),
            Spot("lake", 700, -240, 400, 280,
                Friend("fox", 700, Pose.Swim, .9f, -330),
                Friend("fox", 600, Pose.Hold, .9f, holds: "towel").Feels(Feeling.Happy)),
        ],
        ("Fox is swimming, and there's thunder. What must he leave?", "lake", "Yes. Out, Fox!", ""),
        ("It has four wheels, and you're safe inside.", "car", "Right, and the radio plays.", ""),
        ("Ice balls are flying! What does Bear need?", "helmet", "Plop, plop, plop! Nothing happened.", ""),
        ("It's so high, and its string is wet. Leave it at home!", "kite", "Right. Tomorrow it can fly.", ""),
        ("It's quiet now. What does Owl look at?", "clock", "Yes, thirty minutes. Then we play.", ""));

    // It falls on somebody's head and jumps off.
    static Node Hailstones(float x) => AsOne(Enumerable.Range(0, 3).Select(i =>
        Pic("⚪", x - 70 + i * 70, 480, 45).Moves(x - 70 + i * 70, 150, .1f + i * .3f, .4f).Moves(x - 210 + i * 210, -330, .5f + i * .3f, .4f)));

    public Node V6()
    {
        // A camera's light, and the page on which it flashes.
        static Node Shot(params IEnumerable<IPiece?> with)
        {
            var flash = Later(Box(0, 0, 1960, 1120, 0, "#FFFFFFE6"));
            flash.Raised = true;
            return Page(Place.Park, [flash, .. with]);
        }
        return new C11_L03_V6 { camerasound = "fx:pop" }.Asks(
            [
                ("pip",
                    "My camera can catch the weather!",
                    Page(Place.Park,
                        Friend("pip", 0, Pose.Hold, 1.45f, holds: "📷").Feels(Feeling.Proud),
                        Friend("rabbit", -560, Pose.Wave, 1.1f),
                        Friend("bear", 620, Pose.Wave, 1.1f))),
                ("pip", "Don't move, Rabbit! The breeze is lifting your ears.",
                    Shot(
                        Pic("blowing-cloud", 760, 190, 330),
                        Friend("rabbit", 270, Pose.Head, 1.4f).Feels(Feeling.Laughs),
                        Friend("pip", -420, Pose.TakeAPhoto, 1.25f),
                        Pic("🍃", 500, 160, 110).Moves(-60, 260, .3f, 2))),
                ("pip", "Fox, not into the puddle! … Too late.",
                    Shot(
                        Pic(Puddle, 320, -270, 520),
                        Friend("fox", 720, Pose.Jump, 1.25f).Moves(320, -270, .4f, .6f),
                        Pic("💦", 130, -130, 230).Comes(1.1f),
                        Pic("💦", 530, -130, 230).Comes(1.1f),
                        Friend("pip", -420, Pose.Shout, 1.25f))),
                ("pip",
                    "Mouse has a shelter with red dots.",
                    Shot(
                        Pic("🌧️", 330, 400, 260),
                        Pic("🍄", 330, -30, 640),
                        Friend("mouse", 330, Pose.SitOnTheGround, 1),
                        Friend("pip", -420, Pose.TakeAPhoto, 1.25f))),
                ("pip", "Hold still. You're soaked, but you're beautiful.",
                    Shot(
                        Oval(300, -340, 560, 80, "#8FD9F7", "#4FB2F2"),
                        Friend("bear", 300, Pose.Stand, 1.4f).Feels(Feeling.Shy),
                        Pic("💧", 90, 120, 100),
                        Pic("💧", 520, 160, 100),
                        Friend("pip", -200, Pose.Hold, 1.25f, holds: "towel"))),
            ],
            [Friend("pip", -760, Pose.TakeAPhoto)],
            [
                Snapped("breeze", -390,
                    AsOne(Pic("blowing-cloud", -210, 290, 220), Friend("rabbit", -390, Pose.Head, .95f)),
                    AsOne(
                        Pic("blowing-cloud", -210, 290, 260),
                        Friend("rabbit", -390, Pose.Cheer, .95f).Feels(Feeling.Laughs),
                        Pic("🍃", -260, 200, 100).Moves(-620, 330, .3f, 1.5f))),
                Snapped("puddle", 10,
                    AsOne(Oval(10, -335, 380, 90, "#8FD9F7", "#4FB2F2"), Friend("fox", 10, Pose.Stand, .95f)),
                    AsOne(
                        Oval(10, -335, 380, 90, "#8FD9F7", "#4FB2F2"),
                        Friend("fox", 10, Pose.Jump, .95f).Feels(Feeling.Laughs),
                        Pic("💦", -130, -190, 150).Comes(.3f),
                        Pic("💦", 150, -190, 150).Comes(.3f))),
                Snapped("shelter", 400,
                    AsOne(Pic("🌧️", 400, 330, 190), Pic("🍄", 400, -80, 440), Friend("mouse", 400, Pose.SitOnTheGround, .7f)),
                    AsOne(Pic("🌧️", 400, 330, 250), Pic("🍄", 400, -60, 490), Friend("mouse", 400, Pose.Wave, .7f))),
                Snapped("soaked", 750,
                    AsOne(
                        Oval(750, -340, 360, 70, "#8FD9F7", "#4FB2F2"),
                        Friend("bear", 750, Pose.Shoulders, .85f).Feels(Feeling.Sad),
                        Pic("💧", 620, 120, 90),
                        Pic("💧", 890, 60, 90)),
                    Friend("bear", 750, Pose.Hold, .85f, holds: "towel").Feels(Feeling.Happy)),
            ],
            ("Who needs no comb today?", "breeze", "Whoosh! Ears up!", ""),
            ("Who loves water, and keeps his shoes on?", "puddle", "That was Fox, of course.", ""),
            ("Who is dry and has a very small roof?", "shelter", "Yes, Mouse and her mushroom.", ""),
            ("Who needs three towels?", "soaked", "Poor Bear! Four towels.", ""));

        // Pip's camera flashes at whoever is found.
        static Node Snapped(string name, float x, Node waits, Node found) => Spot(name, x, -50, 340, 600,
            waits,
            found, Pill("flash", x, 0, 560, 560, "#FFFFFFD9").Leaves(.25f));
    }

    public Node V7()
    {
        Node[] walks =
        [
            Later(Outside("#A9B8CE", Pic("🌧️", 420, 270, 210), Walker(Pose.Wave), Pic("☂️", 720, 140, 330))),
            Later(Outside("#BFE7FF",
                Oval(590, -220, 460, 90, "#8FD9F7", "#4FB2F2"),
                Walker(Pose.Stand),
                Pic(Boots, 590, -200, 190),
                Pic("💦", 430, -110, 130),
                Pic("💦", 750, -110, 130))),
            Later(Outside("#8FDBFF", Pic("☀️", 780, 270, 170), Walker(Pose.Cheer).OnFace(Pic("🕶️", 0, 0, 0), 0, .8f))),
            Later(Outside("#D5E3F2", Pic("blowing-cloud", 780, 250, 190), Walker(Pose.Wave), Pic("🧣", 590, -45, 180))),
        ];
        return new C11_L03_V7().Asks(
            [
                ("rabbit", "I'm going for a walk. Must I take all this?",
                    Page(Place.LivingRoom,
                        Friend("rabbit", -300, Pose.Shoulders, 1.35f),
                        Pic("open-suitcase", 240, -170, 560),
                        Pic("☂️", 90, 20, 210),
                        Pic(Boots, 270, 20, 210),
                        Pic("🧣", 430, 10, 190),
                        Friend("owl", 790, Pose.Stand, 1.1f))),
                ("owl",
                    "First ask: what's the weather going to be like?",
                    Page(Place.LivingRoom, Friend("owl", -380, Pose.Point, 1.3f), Friend("rabbit", 270, Pose.Think, 1.3f))),
                ("rabbit", "The weather forecast knows!",
                    Page(Place.LivingRoom,
                        Pic(Forecast, 330, -20, 720),
                        Friend("rabbit", -300, Pose.Point, 1.3f),
                        Friend("owl", -700, Pose.Clap, 1.1f))),
            ],
            [
                Host(),
                Box(-170, 230, 760, 30, 14, "#C98E5C", "#9C6539"),
                Outside("#BFE7FF", Pic("☁️", 590, 250, 230)),
                .. walks,
            ],
            [
                Takes("umbrella", "☂️", -430, 90, walks[0]),
                Takes("rubber boots", Boots, -170, -220, walks[1]),
                Takes("sunglasses", "🕶️", -170, 90, walks[2]),
                Takes("scarf", "🧣", 90, 90, walks[3]),
            ],
            ("\"A grey day. It's going to rain.\"", "umbrella", "Good. Now you stay dry.", "Think of your wet ears!"),
            ("\"The rain is over, but there are puddles everywhere.\"", "rubber boots", "Splash!", "Nothing is falling now. But look at the ground!"),
            ("\"Not one cloud! The sun shines all day.\"", "sunglasses", "You look like a film star.", "It's warm, and it's very bright."),
            ("\"A cold wind is coming from the north.\"", "scarf", "A warm neck is a happy neck.", "Brr! What's good for your neck?"));

        // Rabbit takes it from the hall, and is seen through the window.
        static Node Takes(string name, Sprite picture, float x, float y, Node walk)
        {
            var thing = Spot(name, x, y, 250, 260, Pic(picture, x, y, 240), AsOne());
            thing["right"].Add(new ComesAlive { Does = walk });
            return thing;
        }

        static Node Outside(Color sky, params IEnumerable<Node> seen) => AsOne(
        [
            Box(590, 40, 660, 720, 36, "#C98E5C", "#9C6539"),
            Box(590, 40, 600, 660, 20, sky, "#F4FBFF"),
            Box(590, -210, 600, 160, 20, "#9BD86B", "#6DB84B"),
            .. seen,
        ]);

        static Node Walker(Pose pose) => Friend("rabbit", 590, pose, .9f, -230);
    }

    public Node V8()
    {
        (string Sentence, Node[] Picture)[] sentences =
        [
            ("If you see lightning, go inside.", [Pic("🏠", 40, -20, 200), Pic("⚡", -80, 50, 120)]),
            ("You shouldn't play under a tree.", [Pic("🌳", 0, 10, 250), Pic("🚫", 70, -70, 110)]),
            ("What's the weather going to be like?", [Pic(Forecast, 0, 0, 240)]),
            ("If it rains, take your umbrella.", [Pic("🌧️", 0, 70, 140), Pic("☂️", 0, -50, 170)]),
            ("The hail is as big as eggs!", [Pic(Hail, -40, 20, 200), Pic("🥚", 85, -65, 110)]),
        ];
        var part = new C11_L03_V8
        {
            ProblemCount = sentences.Length,
            countStartPos = Group("from", -1400, 60, 0, 0),
            counterTargetPos = Group("to", -650, 60, 0, 0),
        };
        return On(Place.Sea, Scene(part,
        [
            .. sentences.Select(s => Later(Sentence(s.Sentence.Split(' '), s.Sentence, s.Picture))),
            Later(Named("Ship", Group("", 0, 0, 520, 520,
                Group("images", 0, 0, 520, 520,
                    Enumerable.Range(0, part.wrongMaxCount + 1).Select(hits => hits == 0 ? Look(hits) : Later(Look(hits)))),
                Later(Group("buttons", 0, 0, 0, 0,
                    TextButton("again", "Once more", -170, -200, 320, 100, Color.Green).Calls(part.OnRetryClick, 1),
                    TextButton("lesson", "Whole lesson", 170, -200, 320, 100, Color.Blue).Calls(part.OnRetryClick, 0)))))),
            part.countStartPos,
            part.counterTargetPos,
        ]));

        static Node Look(int hits) => Pic($"sinking ship {hits} ☂️", 0, 0, 600);

        static Node Sentence(string[] words, string sentence, Node[] picture)
        {
            const float middle = 240;
            // The longest words need the most room.
            var letters = Math.Min(58, 1180f / (words.Sum(w => Math.Max(3, w.Length)) + words.Length) / .6f);
            float Wide(string word) => Math.Max(3, word.Length) * letters * .6f + 26;
            var x = middle - (words.Sum(Wide) + 10 * (words.Length - 1)) / 2;
            var gaps = words.Select((word, i) =>
            {
                var gap = Group($"gap {i + 1}", x + Wide(word) / 2, 30, Wide(word), 112,
                    new Shape { Color = Color.White.Fade(.85f), Radius = 30, Border = 6, BorderColor = "#8FBFD8" },
                    Later(Text(word, letters, 0, 0, Wide(word) + 20, 100, weight: 800)),
                    i == 0 ? Question() : Later(Question()));
                x += Wide(word) + 10;
                return gap;
            }).ToArray();
            var columns = (words.Length + 1) / 2;
            var widest = Math.Min(330, 1280f / columns - 20);
            var part = new C11_L03_V8_SUB
            {
                problems = [.. words.Select(word => new Question { _answer = word, _questionAudio = Spoken(sentence) })],
                cards = [.. words.Select(word => new Card { _identifier = word })],
                cardAnswerList = gaps,
                cardTransList = [.. InRows(words.Length, columns, widest + 20, 134, middle, -210).Select((at, i) =>
                    Group($"word {i + 1}", at.X, at.Y, widest, 116,
                    Named("mask", Box(0, 0, widest, 116, 36, Color.White, "#FFF3DC").Shaded(8)),
                    Text("", 60, 0, 0, widest - 20, 110, weight: 800),
                    WrongSign(100)))],
            };
            foreach (var card in part.cardTransList) card.With(new Shape { Color = Color.Clear });
            return Scene(part,
            [
                Panel("picture", middle, 260, 300, 280, Color.White, [new Springy(), .. picture]),
                .. gaps,
                .. part.cardTransList,
            ]);
        }

        static Node Question() => Named("?", Text("?", 70, 0, 0, 80, 100, Color.Orange, weight: 800));
    }

    public Node V9() => ClosingCards(Staging.WashingLine, Grows.Ship,
        [
            ("weather forecast", PictureOf("weather forecast")),
            ("breeze", PictureOf("breeze")),
            ("hail", PictureOf("hail")),
            ("flash", PictureOf("flash")),
            ("shelter", PictureOf("shelter")),
            ("puddle", PictureOf("puddle")),
            ("soaked", PictureOf("soaked")),
            ("rainbow", "🌈"),
        ],
        ("Will it be sunny tomorrow? What can tell Fox?", "weather forecast"),
        ("It's a small wind. It dries our shirts.", "breeze"),
        ("It's ice, but you can't skate on it. It falls on your head!", "hail"),
        ("The cloud took a photo of Pip. What did she see?", "flash"),
        ("The frogs were dry. What did they have?", "shelter"),
        ("You can jump into it, and a duck can swim on it.", "puddle"),
        ("Fox was faster than the rain. Really? Look at him!", "soaked"),
        ("It's a bridge, but nobody can walk on it.", "rainbow"),
        ("You're on a hill and hear thunder. What do you look for?", "shelter"),
        ("The rain has gone, but it left something behind in the street.", "puddle"))
        .Ends("fox", "What's the weather going to be like at sea?");
}
