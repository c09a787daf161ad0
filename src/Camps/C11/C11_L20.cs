using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Rabbit has won a million carrots in a game that she never played. Pip writes back and asks one small question.</summary>
public sealed class C11_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Clever on the internet", "🌐");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Library,
        Place.Bedroom,
        Place.Street,
        Place.Beach,
        Place.Space,
        Place.Bathroom,
        Place.Snow,
        Place.Night,
    ];

    public override string[] Hosts => ["pip", "owl", "pip", "mum", "mei", "mouse", "jun", "pip", "fox"];

    public override Word[] Words =>
    [
        new("internet", Internet),
        new("website", Website),
        new("password", Password),
        new("search", Search),
        new("link", Link),
        new("stranger", Stranger),
        new("private", Private),
    ];

    public override Phrase[] Phrases => ["You shouldn't tell anyone your password.", "If a stranger writes to you, tell your parents.", "Is it true? Let's check."];

    public override Phrase[] Tale => ["A stranger writes that Rabbit has won a million carrots.", ("Pip asks one clever question.", "internet")];

    const string Internet = "Earth in a net",
        Website = "page about whales",
        Password = "six stars",
        Search = "🔎",
        Link = "finger on blue words",
        Stranger = "man without a face", Faceless = "no face",
        Private = "diary with a lock", Parents = "👨‍👩‍👧", WingedCat = "cat with wings";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Internet, () =>
        [
            Pic("🌍", 0, 0, 400),
            .. new[] { 0, 60, 120 }.Select(turn => AsOne(Oval(0, 0, 580, 210, Color.Clear).Edged(12, "#37B8F0")).Turned(turn)),
            .. Enumerable.Range(0, 6).Select(i => Pic("💻", 245 * MathF.Cos(i * MathF.PI / 3), 245 * MathF.Sin(i * MathF.PI / 3), 120)),
        ]);
        Sprite.Paint(Website, () =>
        [
            Box(0, 0, 540, 580, 40, Color.White, "#E9F4FF").Edged(12, "#5C8FD8"),
            Text("Whales", 96, 0, 205, 480, color: "#2B63B8", weight: 800),
            Pic("🐋", 0, 20, 290),
            .. Enumerable.Range(0, 3).Select(i => Box(i * -30, -150 - i * 44, 420 - i * 60, 20, 10, "#B7C9DF")),
        ]);
        Sprite.Paint(Password, () =>
        [
            Pic("🔑", 0, 130, 330),
            Box(0, -140, 570, 190, 50, Color.White, "#E9F4FF").Edged(14, "#5C8FD8"),
            Text("******", 170, 0, -170, 540, 190, weight: 800),
        ]);
        Sprite.Paint(Link, () =>
        [
            Box(0, 90, 570, 330, 40, Color.White, "#E9F4FF").Edged(12, "#C3D4E8"),
            Text("penguins", 112, 0, 110, 520, color: "#1C62F2", weight: 800),
            Box(0, 42, 440, 12, 6, "#1C62F2"),
            Pic("👆🏻", 70, -130, 320),
        ]);
        Sprite.Paint(Faceless, () => [Oval(0, 0, 520, 560, "#C9CFDD", "#8F98AE"), Text("?", 420, 0, 10, 400, 480, Color.White, weight: 800)]);
        Sprite.Paint(Stranger, () => [Pic(Doing("🕵️", Pose.Stand), 0, 0, 600), Pic(Faceless, 0, 90, 210)]);
        Sprite.Paint(Private, () => [Pic("📔", 0, 20, 560), Pic("🔒", 90, -110, 290)]);
        Sprite.Paint(WingedCat, () => [Pic("🪽", -190, 50, 290), Pic("🪽", 190, 50, 290).Mirrored(), Pic("🐈", 0, -40, 420)]);
    }

    /// <summary>A computer whose screen is large enough for a child to read.</summary>
    static Node Laptop(float x, float y, float width, params IEnumerable<Node> seen) => Group("laptop", x, y, width, width * .62f,
    [
        Box(0, width * -.36f, width * 1.16f, width * .08f, 20, "#C3CEDF", "#97A6BF"),
        Box(0, 0, width, width * .64f, 36, "#3D4457", "#2A3042"),
        Box(0, 0, width * .94f, width * .57f, 18, "#F6FAFF", "#E1EEFC"),
        .. seen,
    ]);

    /// <summary>Nobody has ever seen his face.</summary>
    static Node Carl(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground) =>
        Friend("🕵️", x, pose, size, y).OnFace(Pic(Faceless, 0, 0, 100), .1f, .72f);

    static Node At(Place place, Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, mood), with);

    public Node V1() => Story(
        ([("rabbit happy", "I've won! I've won a million carrots!")],
            Page(Place.LivingRoom,
                Laptop(440, 20, 760, Pic("🏆", 0, 10, 330), Pic("🥕", -230, 0, 200), Pic("🥕", 230, 0, 200)),
                Friend("rabbit", -330, Pose.Cheer, 1.6f, -530))),
        ([("fox surprised", "A million? Where will you sleep?")],
            Page(Place.Bedroom,
            [
                Friend("rabbit", 380, Pose.Cheer, .8f, 100).Comes(1.8f),
                .. Enumerable.Range(0, 5).SelectMany(row => SideBySide(8 - row, 150).Select(x =>
                    Pic("🥕", 380 + x, 700, 270).Moves(380 + x, -330 + row * 105, .1f + row * .3f, .4f))),
                Friend("fox", -520, Pose.Shoulders, 1.7f, -540),
            ])),
        ([("rabbit", "\"Click this link and type your password.\"")],
            At(Place.LivingRoom, Mood.Evening,
                Laptop(160, 70, 1240, Pic(Link, -270, 20, 470), Pic(Password, 280, 20, 470)),
                Friend("rabbit", -640, Pose.Point, 1.6f, -640))),
        ([("pip worried", "Is it true? Let's check."), ("pip", "Who wrote that?")],
            At(Place.LivingRoom, Mood.Evening,
                Friend("rabbit", -640, Pose.Head, 1.1f).Feels(Feeling.Surprised),
                Pic("⌨️", 200, -480, 1250),
                Friend("pip", 200, Pose.Hold, 1.7f, -330, holds: Search))),
        ([("rabbit", "\"Your dear friend Carl.\" I don't know a Carl.")],
            At(Place.LivingRoom, Mood.Night,
                Laptop(260, 60, 1100, Group("", 0, 0, 1030, 620, new Mask { Radius = 18 }, Carl(0, Pose.Wave, 1.2f, -440))),
                Friend("rabbit", -560, Pose.Think, 1.7f, -640))),
        ([("owl", "Then he's a stranger. Never tell him your password!")],
            At(Place.Street, Mood.Night,
                Carl(560, Pose.Wave, 1.1f, -290),
                Friend("rabbit", -640, Pose.Mouth, 1.1f).Feels(Feeling.Scared),
                Friend("owl", -180, Pose.PointUp, 1.9f, -660))),
        ([("pip", "Dear Carl, what game did Rabbit play?")],
            At(Place.Library, Mood.Evening,
                Friend("rabbit", 600, Pose.Laugh, 1.05f),
                Friend("pip", -160, Pose.Type, 1.75f, -470))),
        ([("robot", "… … … Oops.")],
            Page(Place.Cave,
            [
                Carl(0, Pose.Shoulders, 1.5f, -480),
                .. SideBySide(3, 150).Select((x, i) => Oval(560 + x, 200, 110, 110, Color.White).Comes(.2f + i * .5f).Leaves(1.9f)),
                Pic("💦", 330, 330, 230).Comes(1.9f),
                Text("Oops!", 210, 590, 180, 700, 260, Color.White, weight: 800).Comes(1.9f),
            ])),
        ([("pip proud", "You can't win a game that you never played!")],
            At(Place.Hills, Mood.Evening,
                Carl(360, Pose.Stand, .85f, -230).Walks(1250, 1),
                Pic("🥕", 320, 30, 170).Moves(420, -170, .9f, .6f).Turned(60),
                Friend("pip", -300, Pose.PointUp, 2.3f, -620))),
        ([("mum happy", "If a stranger writes to you, tell your parents. Well done!")],
            At(Place.Kitchen, Mood.Evening, Friend("pip", 660, Pose.Cheer, 1.1f), Together("mum", Pose.Hug, "rabbit", -140, 1.75f, -560))),
        ([("rabbit sad", "So … no carrots at all?")],
            At(Place.Garden, Mood.Rain, Friend("rabbit", -60, Pose.SitOnTheGround, 1.45f, -330), Pic("plain-bowl", 520, -250, 330))),
        ([("fox happy", "You've won one. And this one is real!")],
            Page(Place.Garden,
                Friend("fox", -560, Pose.Point, 1.15f),
                Pic("🥕", 60, 10, 860).Wobbles(4, .4f),
                Pic("🎀", 120, 60, 300),
                Friend("rabbit", 650, Pose.Jump, 1.05f).Feels(Feeling.Happy))));

    public Node V2()
    {
        (string Word, Sprite Picture, string Line, Node Page)[] tabs =
        [
            ("internet", "🌍", "The internet joins millions of computers, all over the world.",
                Page(Place.Space,
                [
                    Pic("🌍", 160, -10, 640),
                    .. Enumerable.Range(0, 7).Select(i => i * MathF.Tau / 7).Select((turn, i) =>
                        Pic("💻", 160 + 400 * MathF.Cos(turn), -20 + 270 * MathF.Sin(turn), 190).Comes(.3f + i * .25f)),
                    Friend("owl", -600, Pose.Wave, 1.3f, -380),
                ])),
            ("search", PictureOf("search"), "You can search for anything. Even for Grandpa's glasses!",
                Page(Place.LivingRoom,
                    Friend("owl", -560, Pose.Hold, 1.25f, -380, Search),
                    Friend("grandpa", 240, Pose.Shoulders, 1.4f, -620).OnFace(Pic("👓", 0, 0, 0), -.44f, .8f))),
            ("website", "🐋", "This is a website about whales. Hello, whale!",
                Page(Place.OpenSea, Pic("🐋", 1300, -20, 760).Moves(230, -20, .1f, 1.4f), Friend("owl", -560, Pose.Swim, 1.1f, -240))),
            ("link", "🔗", "A link is a door to the next page.",
                Page(Place.Snow,
                    Friend("owl", -560, Pose.Point, 1.25f, -380),
                    Pic("🚪", 180, -20, 720),
                    Friend("🐧", 180, Pose.Wave, 1.1f, -370).Comes(1.1f).Walks(560, 1.6f))),
            ("private", "🔒", "My name, my street, my photos: that's private.",
                At(Place.Bedroom, Mood.Evening,
                    Friend("fox", 700, Pose.Eyes, 1.1f, -380),
                    Friend("owl", -60, Pose.Hold, 1.75f, -640, Private))),
        ];
        (string Line, string Answer)[] asked =
        [
            ("Pip wants to know how old turtles get. What does she do?", "search"),
            ("It opens the next page like a door.", "link"),
            ("Owl doesn't show it to everybody.", "private"),
            ("Millions of computers hold hands.", "internet"),
            ("A whole page about the biggest animal!", "website"),
        ];
        var part = new C11_L20_V2
        {
            introSectionCount = tabs.Length - 2,
            isButtonGroup = true,
            answerList = [.. asked.Select(a => a.Answer)],
            rightAudio = "fx:right",
            pos = Group("middle", 0, 0, 0, 0),
        };
        Tell(part, [.. tabs.Select(t => ("owl", t.Line)), .. asked.Select(a => ("owl", a.Line))]);
        part.m_TabList =
        [
            .. tabs.Select((tab, i) => Group(tab.Word, 0, 0, 0, 0,
                Tab(i, "#C9DCF2"),
                Later("right",
                    AsOne(
                    [
                        Tab(i, Color.White),
                        Screen(tab.Page),
                    ])))),
            Later(Group("answers", 0, 0, 0, 0,
                Screen(At(Place.Beach, Mood.Evening)),
                Friend("owl", -470, Pose.Think, .6f, -235),
                Found("internet", -255, 85, 230, Pic(Internet, -255, 85, 230), Pic(Internet, -255, 85, 230).Turns(360, .1f, 2)),
                Found("search", -240, -135, 190, Pic(Search, -240, -135, 190), Friend("🐢", -240, Pose.Cheer, .42f, -225), Pic("🎂", -130, -170, 90).Comes(.3f)),
                Found("website", 80, 60, 240, Pic(Website, 80, 60, 240), Pic(Website, 80, 60, 240), Pic("🐋", 80, 60, 110).Grows(2.8f, .1f, .7f)),
                Found("private", 190, -145, 180, Pic(Private, 190, -145, 180), Friend("fox", 130, Pose.Eyes, .42f, -225), Pic(Private, 230, -165, 140)),
                Found("link", 430, -30, 300, AsOne(Pic("🚪", 430, -20, 300), Pic(Link, 430, -90, 170)),
                    Pic("🚪", 430, -20, 300), Friend("🐧", 430, Pose.Wave, .5f, -165)))),
        ];
        // After the stage has come near, so much of it is left: 1280 by 720.
        return On(Place.Library, Scene(part,
        [
            part.pos,
            Box(0, 10, 1250, 690, 50, "#3D4457", "#2A3042"),
            Box(0, 10, 1190, 630, 24, "#AFC8E6", "#9DB9DB"),
            .. part.m_TabList,
        ]));

        Node Tab(int i, Color colour) => Group("tab", -465 + i * 232, 242, 220, 66,
            Box(0, 0, 220, 74, 22, colour), Pic(tabs[i].Picture, -78, 2, 46), Text(tabs[i].Word, 36, 26, 2, 150, weight: 800));

        Node Found(string word, float x, float y, float size, Node waits, params IEnumerable<IPiece?> found) =>
            Spot(word, x, y, size, size, waits, found).Calls(part.buttonCallBack);

        // The open page shows a whole landscape.
        static Node Screen(Node page)
        {
            var view = Group("view", 0, 14, World.Width, World.Height, page);
            view.Scale = new(1170 / World.Width);
            return Group("screen", 0, -15, 1170, 460, new Mask { Radius = 24 }, view);
        }
    }

    public Node V3() => Dialogue(
        ("fox whispers at -330 -500 size 1.5", "Pip, my password is \"chicken soup\".", "pip listens at 400 -480 size 2"),
        ("pip surprised ears", "Don't tell me! It's a secret!", "fox shoulders"),
        ("fox surprised", "But you're my best friend.", "pip thinks"),
        ("pip friendly", "Friends don't need it. Only your parents may know it.", "fox listens"),
        ("fox types at -330 -480", "All right. I've got a new one. Nobody will guess it!", "pip eyes"),
        ("fox sings at -330 -500", "My password is \"tomato soup\", la-la-la!", "pip surprised falls at 620 -420 size 1.4, bear comes listens at 180 -290")).In(Mood.Night);

    public Node V4() => LookFirst.ThenTap(Place.Street,
        [
            ("zarir", "Jun, a letter! \"Hi! Where do you live?\"",
                Page(Place.Street,
                    Carl(120, Pose.Wave, .7f, -170),
                    Friend("jun", 600, Pose.Think, 1.2f),
                    Friend("zarir", -340, Pose.Hold, 1.9f, -620, holds: "📱"))),
            ("jun", "I don't know you. I'm going to ask Mum.",
                Page(Place.Kitchen, Friend("mum", 360, Pose.Cook, 1.45f, -400), Friend("jun", -900, Pose.Run, 1.35f).Walks(-260, .2f))),
            ("mum", "You were right not to answer. Our address is private.",
                At(Place.Garden, Mood.Evening,
                    Pic("scenery/cottage", 330, 60, 900),
                    Pic("🔒", 330, -150, 330).Comes(1),
                    Together("mum", Pose.Hug, "jun", -420, 1.4f, -440))),
            ("zarir happy", "Look at my photo! A cat with wings!",
                Page(Place.Park,
                    Friend("zarir", -480, Pose.Cheer, 1.6f, -500),
                    Panel("photo", 330, 40, 960, 590, Color.White, Photo(Page(Place.Hills, Pic(WingedCat, 0, 0, 1500)), 0, 0, 910)).Turned(4))),
            ("mei", "Can that be true? I'll check … No, they're glued on.",
                Page(Place.Park,
                    Pic("🪽", 100, 130, 400).Moves(-60, -280, 1.4f, .6f),
                    Pic("🪽", 640, 130, 400).Mirrored().Moves(800, -280, 1.8f, .6f),
                    Friend("🐈", 370, Pose.Sit, 1.7f, -360),
                    Friend("mei", -440, Pose.Hold, 1.7f, -560, holds: Search))),
        ],
        [Host()],
        [
            Spot("stranger", -280, 20, 300, 500,
                Carl(-280, Pose.Wave, .95f, -230),
                Carl(-280, Pose.Stand, .95f, -230).Walks(-1300, .5f), Pic("🚓", 1200, -130, 420).Moves(-1500, -130, .6f, 2.4f)),
            Spot("private", 290, 60, 480, 460,
                AsOne(Pic("scenery/cottage", 290, 70, 560), Friend("jun", 290, Pose.Wave, .5f, -185)),
                Pic("scenery/cottage", 290, 70, 560), Pic("🔒", 290, -60, 270).Comes(.2f)),
            Spot("search", 660, -120, 460, 480,
                AsOne(Pic(WingedCat, 800, -190, 420), Friend("mei", 560, Pose.Hold, .95f, -360, Search)),
                Friend("🐈", 790, Pose.Sit, .75f, -310), Pic("🪽", 700, -90, 170).Moves(680, -320, .2f, .5f), Pic("🪽", 880, -90, 170).Moves(890, -320, .4f, .5f),
                Friend("mei", 560, Pose.Laugh, .95f, -360)),
            Spot("password", -30, -220, 260, 300, Friend("fox", -30, Pose.Hold, .7f, -370, Password), Friend("fox", -30, Pose.Mouth, .7f, -370)),
        ],
        ("Jun has never met him, and he asks about his house.", "stranger", "Right. Jun told his mum at once."),
        ("Your street and your school aren't for everybody. They're …", "private", "Yes. Keep the door closed."),
        ("How did Mei find out about the cat?", "search", "She looked in three places.")).In(Mood.Evening);

    // The words are nailed to a fence by the sea, and the bay behind it fills.
    public Node V5()
    {
        var scene = ReadTheCard(
        [
            (Taught("website", "This website is all about whales."), Pic("🐋", 560, 60, 440).Bobs(0, 60, .2f, .5f)),
            (Taught("link", "Touch the link, and you're on the moon."), AsOne(Pill("moon", 190, 350, 330, 330, "#FFF3C4"), Friend("mouse", 190, Pose.Cheer, .7f, 215))),
            (Taught("internet", "Not everything on the internet is true."), Pic(WingedCat, -190, 360, 360).Bobs(60, 50, .2f, .7f)),
            (Taught("search", "Can penguins fly? I'll search and check."), Friend("🐧", -10, Pose.Jump, .75f, -210)),
            (Taught("private", "My street is private."), AsOne(Friend("🐌", 800, Pose.Stand, .7f, -250), Pic("🔒", 825, -150, 90))),
            (Taught("password", "My password has twelve letters. That's all I'll say!"), Friend("fox", -340, Pose.Mouth, .9f, -270)),
            (Taught("stranger", "He's friendly, but he's a stranger."), Carl(290, Pose.Wave, .65f, -220)),
        ]).In(Mood.Night);
        scene["ropes"].Destroy();
        Node[] signs = [.. scene.Children.Where(c => c.Name.StartsWith("card ", StringComparison.Ordinal))];
        foreach (var (i, sign) in signs.Index())
        {
            (sign.Position, sign.Angle, sign.Zoom) = (new((i - 3) * 262, i % 2 == 0 ? -285 : -303), i % 2 == 0 ? 2 : -2, .92f);
            sign["right"].Position *= -1;
        }
        scene.Add(AsOne(SideBySide(2, 990).Select(x => Pic("scenery/fence", x, -330, 1000).Floating()))).Index = signs[0].Index;
        return scene;
    }

    // Each word has a planet of its own.
    public Node V6()
    {
        static float Height(int i) => i % 2 == 0 ? -20 : 95;
        var planets = SideBySide(7, 263).SelectMany((x, i) => new[]
        {
            Oval(x, Height(i) - 110, 256, 256, Strong[i % Strong.Length].Lighter(.3f), Strong[i % Strong.Length]),
            Oval(x - 60, Height(i) - 50, 50, 34, "#FFFFFF55"),
        });
        var named = NameThem(
        [
            Taught("internet", "The internet never sleeps."),
            Taught("website", "Our school has a website."),
            Taught("password", "A good password is long."),
            Taught("search", "Let's search for a pancake recipe."),
            Taught("link", "This link leads to a quiz."),
            Taught("stranger", "A stranger needn't know my name."),
            Taught("private", "Diaries are private, Jun!"),
        ], tells: true, housed: false).OnceNamed(AsOne(planets),
            AsOne(Pic(Internet, 0, 20, 270).Turns(360, .1f, 2.5f), Pic("☕", 90, -60, 100).Comes(.5f)),
            AsOne(Pic("🏫", 0, -10, 230), Pic("🐋", 0, 140, 190).Bobs(0, 60, .2f, .4f)),
            AsOne(Friend("🦒", 0, Pose.Stand, .8f, -112), Pic("🔑", 80, -60, 110)),
            Stands.Up("bear", Pose.Hold, holds: "🥞"),
            AsOne(Pic("🚪", -20, 20, 270), Friend("mouse", 50, Pose.Cheer, .6f, -112).Comes(.3f)),
            Carl(0, Pose.Shoulders, .52f, -112),
            AsOne(Stands.Up("jun", Pose.Eyes, -20), Pic(Private, 80, -50, 120)));
        var places = named["places"];
        places.Remove(places.Get<Row>()!);
        places.Position = default;
        foreach (var (i, place) in places.Children.Index()) place.Position = new((i - 3) * 263, Height(i) + 20);
        named["cards"].Position = new(0, -300);
        return named;
    }

    // Fox sings in the bath, and whatever Jun asks for gets wet.
    public Node V7() => LookFirst.ThenTap(Place.Bathroom, [],
        [Friend("jun", -780, Pose.Point, 1.05f), Pic("scenery/long bath", 380, -190, 960)],
        [
            Spot("internet", -330, 270, 330, 330,
                Pic(Internet, -330, 270, 330),
                Pic(Internet, -330, 270, 330).Turns(360, .1f, 2.5f), Pic("🐢", -480, 190, 130).Comes(.3f), Pic("🌙", -170, 390, 130).Comes(.6f)),
            Spot("stranger", 820, 120, 250, 460,
                Carl(820, Pose.Wave, .85f, -240),
                Carl(820, Pose.Shoulders, .85f, -240), Pic("💦", 700, 330, 230).Comes(.3f)),
            Spot("website", 570, 60, 290, 280,
                Pic(Website, 570, 40, 290),
                Pic("🐋", 570, 60, 440).Bobs(0, 70, .1f, .4f), Pic("💦", 570, 330, 230).Comes(.3f)),
            Spot("password", 190, 60, 330, 460,
                AsOne(Friend("fox", 190, Pose.Sing, 1.15f, -330), Pic(Password, 390, 330, 230), BathFront()),
                Friend("fox", 190, Pose.Mouth, 1.15f, -330), Pic("🫧", 390, 330, 230).Comes(.1f), BathFront()),
            Spot("search", -330, -220, 280, 280,
                Pic(Search, -330, -220, 270),
                Friend("mouse", -330, Pose.Cheer, 1.05f, -370), Pic("🧦", -180, -250, 190).Comes(.2f)),
        ],
        ("Ask a million computers: the moon, turtles, soup.", "internet", "But ask Owl, too."),
        ("Fox sang it in the bath. Now he needs a new one.", "password", "You shouldn't sing it, Fox!"),
        ("Who was Carl?", "stranger", "With a very big hat."),
        ("Its first words are: \"Welcome to the world of whales!\"", "website", "And no whale can type."),
        ("You lose a sock, or you want to find a word. What do you do?", "search", "Look under the sofa first."));

    static Node BathFront() => Pic("scenery/long bath front", 380, -190, 960);

    public Node V8()
    {
        var trains = SpellThem(
            (Taught("link", "Click! The link works.", "Touch the blue words. What are they?"), "ea"),
            (Taught("search", "Search! I've found it.", "Where's my answer? Let's …"), "o"),
            (new("true", "✅", "True! I've checked it twice.", "It isn't wrong. It's …"), "oa")).Coloured("#4A5470", Color.White);
        // Each train goes through another country, and whoever lives there gets on with the letters.
        (Place Place, Mood Mood, string Who, float Size)[] ways =
        [
            (Place.Snow, Mood.Day, "🐧", .62f),
            (Place.Forest, Mood.Evening, "mouse", .6f),
            (Place.Mountains, Mood.Night, "🐈", .62f),
        ];
        foreach (var (train, way) in trains.Children.Zip(ways))
        {
            On(way.Place, train).In(way.Mood);
            foreach (var gap in train["places"].Children.Skip(1))
                gap.Add(new Occupied { Full = gap.Add(Later(Friend(way.Who, 0, Pose.Cheer, way.Size, 40)), 0) });
        }
        return trains;
    }

    // At night everybody comes to Fox's new house, but only who belongs to it gets in.
    public Node V9() => Closing(new CardQuizPart().LooksFor(Place.Night,
        [Host()],
        [
            Spot("internet", -190, 320, 290, 290,
                Pic(Internet, -190, 320, 290),
                Pill("light", -190, 320, 380, 380, "#8FE3FF55"), Pic(Internet, -190, 320, 290).Turns(360, .1f, 2.5f)),
            Spot("website", 130, 150, 290, 300,
                Pic(Website, 130, 150, 290),
                Pic("🐋", 130, 150, 380).Bobs(0, 70, .1f, .4f), Pic("💦", 130, 350, 190).Comes(.3f)),
            Spot("link", 470, 120, 270, 380,
                AsOne(Pic("🚪", 470, 110, 380), Pic(Link, 470, 50, 220)),
                Pic("🚪", 470, 110, 380), Friend("🐧", 490, Pose.Wave, .55f, -70)),
            Spot("stranger", 800, 110, 240, 380,
                Carl(800, Pose.Wave, .62f, -105),
                Carl(800, Pose.Stand, .62f, -105).Walks(1300, .4f)),
            Playing("parents", -230, -150, 360, 400,
                AsOne(Friend("dad", -115, Pose.Stand, .6f, -330), Friend("mum", -330, Pose.Wave, .6f, -350)),
                Together("mum", Pose.Hug, "jun", -280, .66f, -350), Friend("dad", -90, Pose.Cheer, .62f, -330)),
            Playing("password", 110, -220, 280, 280,
                Pic(Password, 110, -220, 290),
                Friend("fox", 110, Pose.Mouth, .7f, -360), Pic("🔑", 230, -90, 150).Wobbles(14, .2f)),
            Spot("search", 450, -210, 340, 300,
                AsOne(Pic(WingedCat, 430, -220, 350), Pic(Search, 580, -230, 180)),
                Friend("🐈", 450, Pose.Sit, .6f, -350), Pic("🪽", 350, -190, 150).Moves(310, -320, .1f, .5f), Pic("🪽", 550, -190, 150).Moves(590, -320, .3f, .5f)),
            Spot("private", 800, -220, 260, 280,
                Pic(Private, 800, -220, 270),
                Friend("owl", 800, Pose.Hold, .68f, -360, Private)),
        ],
        ("You shouldn't tell anyone. It opens your computer.", "password"),
        ("If a stranger writes to you, who should know?", "parents"),
        ("A million computers, one big net!", "internet"),
        ("One touch, and you're on another page.", "link"),
        ("Carl says he's your friend, but you've never met.", "stranger"),
        ("A cat with wings? Before you believe it, you …", "search"),
        ("Your address isn't for everyone. It's …", "private"),
        ("The page has a title, a picture and a whale.", "website"),
        ("\"Chicken soup\", \"tomato soup\": what did Fox tell everybody?", "password"),
        ("They help you when something on the screen feels wrong.", "parents")), Grows.House)
        .Ends("fox", "Knock, knock! The password is … I won't say it!");
}
