using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Mei, Fox and Bear fly to Grandma through all weathers, and land in their own garden. Grandma is there already: she came by bus.</summary>
public sealed partial class C8_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The balloon trip", "🎈");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Hills,
        Place.Sea,
        Place.Street,
        Place.Island,
        Place.Night,
        Place.Park,
        Place.Garden,
    ];

    public override string[] Hosts => ["mei", "fox", "mei", "owl", "bear", "mei", "bear", "mei"];

    public override Word[] Words =>
    [
        new("foggy", Foggy),
        new("lightning", "⚡"),
        new("thunder", Thunder),
        new("tornado", Tornado),
        new("blew", Wind),
        new("landed", Landed),
    ];

    public override Phrase[] Phrases => ["It was foggy in the north.", "The wind blew us to the sea."];

    public override Phrase[] Tale => ["The friends flew to Grandma in a balloon.", "The wind blew them over the sea, round a tower, and back into their own garden."];

    const string Balloon = "hot-air-balloon", Goat = "🐐", Wind = "blowing-cloud", Foggy = "foggy", Mist = "bank of mist",
        Tornado = "tornado with leaves", Thunder = "cloud with a drum", Landed = "landed balloon", Cloud = "☁️";

    [ModuleInitializer]
    internal static void Paint()
    {
        void Show(string name, Func<IEnumerable<Node>> things) => Sprite.Paint(name, () => [new Mask { Radius = 60 }, .. things()]);
        Sprite.Paint(Mist, 256, canvas =>
        {
            using var white = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [(Color)"#F4F8FCF0", (Color)"#F4F8FCC0", (Color)"#F4F8FC00"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, 256, 256, white);
        });
        Show(Foggy,
            () =>
            [
                Flat("air", 0, 0, 600, 600, "#8FA6BF", 0),
                Pic("🏠", -110, -40, 440), Pic("🌳", 180, -70, 460),
                .. Fog(600, 420).Skip(2).Select(Faint),
            ]);
        // The same house in other weathers.
        void House(string weather, Color air, Color ground, float lean, params Func<Node>[] with) => Show(AtHome(weather),
            () => [Flat("air", 0, 0, 600, 600, air, 0), Flat("ground", 0, -260, 600, 120, ground, 0), Pic("🏠", -110, -40, 400), Pic("🌳", 180, -50, 400).Turned(lean), .. with.Select(w => w())]);
        House("lightning", "#2B3566", "#3F7A4A", 0, () => Pic("⚡", 50, 60, 460));
        House("thunder", "#7484A3", "#6FAF5C", 0, () => Pic("🌩️", 0, 190, 460), () => Pic("🥁", 0, 60, 300), () => Pic("💥", 200, 180, 190));
        House("tornado", "#BFD3E2", "#8BD46A", 20, () => Pic(Tornado, 40, 20, 520));
        House("blew", "#BDE8FF", "#8BD46A", 28, () => Pic(Wind, -120, 150, 330), () => Pic("🍃", 130, 230, 90), () => Pic("🍃", 230, 120, 90));
        House("snow", "#C6D8EC", Color.White, 0, () => Pic("⛄", 30, -130, 300), () => Pic("❄️", -190, 220, 110), () => Pic("❄️", 20, 190, 130), () => Pic("❄️", 210, 230, 110));
        // Soft rings of wind, and what they have picked up.
        Sprite.Paint(Tornado, () =>
        [
            .. Enumerable.Range(0, 12).Select(i => Scenic.Oval(MathF.Sin(i * .9f) * 22, -255 + i * 44, 80 + i * 40, 66 + i * 5, i % 2 == 0 ? "#F2F7FCE8" : "#C9D8E8E8", i % 2 == 0 ? "#B5C6DAE8" : "#92A8C2E8")),
            Pic("🍃", -190, 60, 110), Pic("🍂", 150, -60, 100), Pic("👒", 60, 150, 150).Turned(-18), Pic("🍃", 210, 200, 100), Pic("🧦", -90, -110, 90),
        ]);
        Show(Thunder, () => [Pic("🌩️", 0, 110, 430), Pic("🥁", 0, -160, 290), Pic("💥", 200, -40, 170)]);
        Show(Landed,
            () =>
            [
                Flat("sky", 0, 0, 600, 600, "#BDE8FF", 0),
                Flat("grass", 0, -230, 600, 200, "#8BD46A", 0),
                Pic(Balloon, -80, 20, 560),
                Friend("mei", 190, Pose.Cheer, .5f, -260),
            ]);
    }

    static string AtHome(string weather) => weather == "foggy" ? Foggy : $"{weather} at home";

    static IEnumerable<Node> Fog(float width, float height) => Enumerable.Range(0, 5).Select(i =>
    {
        var bank = Pic(Mist, (i % 2 * 2 - 1) * width * .14f, height * .3f - i * height * .2f, width * 1.5f).Floating();
        bank.Scale = new(1, height * .75f / (width * 1.5f));
        return bank;
    });

    // Three friends look over the edge of their basket, which is larger when somebody gets on.
    static Node InTheBasket(string name, float lean, Pose pose, Node? guest = null)
    {
        var balloon = Group(name, -430, -50, 0, 0,
        Pic(Balloon, 0, 190, 820),
        Flat("rope", -205, -30, 12, 330, "#8A5A3C", 4).Turned(-14),
        Flat("rope", 205, -30, 12, 330, "#8A5A3C", 4).Turned(14),
        Friend("mei", -150, pose, .72f, -310),
        Friend("fox", 10, pose, .72f, -310),
        Friend("bear", 175, pose, .66f, -310),
        guest,
        Flat("basket", guest is null ? 0 : 95, -260, guest is null ? 520 : 710, 190, "#C08552", 40),
        Flat("rim", guest is null ? 0 : 95, -170, guest is null ? 560 : 750, 44, "#8A5A3C", 22)).Turned(-lean);
        // All of it is seen.
        balloon.Scale = new(.84f);
        return balloon.Floating();
    }

    static IEnumerable<Node> Table4(float x) => [Table(x, Ground, 560, 220), Pic("🎂", x, -40, 230)];

    public Node V1()
    {
        // Between the pages the balloon flies from cloud to cloud.
        (string Name, float X, float Y)[] places =
            [("garden", -640, -250), ("north", -380, 330), ("mountains", 110, 270), ("forest", 610, 250), ("sea", 640, -110), ("tower", 180, -200), ("home", -640, -250), ("table", -640, -250)];
        ((string Who, string Line)[] Lines, Node Effect)[] told =
        [
            ([("mei", "We wanted to visit Grandma by balloon."), ("fox", "It's only ten minutes!")],
                Above(Place.Garden, Mood.Day, Friend("dad", 560, Pose.Wave, 1, -430), InTheBasket("balloon", 0, Pose.Wave).Moves(-430, 60, .2f, 3))),
            ([("mei", "It was foggy in the north."), ("bear", "I ate a cloud, and it was wet.")],
                Above(Place.Snow, Mood.Day, [Friend("🐧", 520, Pose.Wave, 1.2f, -430), .. Fog(2100, 1000).Take(3).Select(Faint), InTheBasket("balloon", 0, Pose.Eyes).At(-260, -50), .. Fog(2100, 1000).Skip(3).Select(Faint)])),
            ([("fox", "It snowed over the mountains."), ("mei", "A goat got on.")],
                Above(Place.Mountains, Mood.Snow, Pic("🏔️", 560, -170, 900).Floating(), InTheBasket("balloon", 0, Pose.Stand, Pic(Goat, 850, 230, 330).Moves(330, -60, 1.2f, .8f)).At(-260, -50))),
            ([("bear", "Lightning!"), ("fox", "Thunder!"), ("mei", "And the goat wanted to get off.")],
                Above(Place.Forest, Mood.Night | Mood.Rain, Pic("⛈️", 480, 270, 640), Pic("⚡", 440, -80, 430).Floating().Comes(.2f),
                    InTheBasket("balloon", -8, Pose.Ears, Pic(Goat, 330, -60, 330).Wobbles(14, 1).Wobbles(14, 2).Wobbles(14, 2.6f)).At(-260, -50))),
            ([("mei", "Then the wind blew us to the sea.")],
                Above(Place.Sea, Mood.Day, Pic(Wind, -640, 130, 560), InTheBasket("balloon", 16, Pose.Cheer).Moves(430, 0, .2f, 2.4f))),
            ([("fox", "A little tornado turned us round a tower."), ("bear", "I saw the clock nine times.")],
                Above(Place.Hills, Mood.Day, Pic("clock-tower", 200, -60, 860), Pic(Tornado, 640, -190, 480).Moves(-130, -190, .2f, 1.6f).Moves(640, -190, 1.9f, 1.6f),
                    InTheBasket("balloon", 10, Pose.Head).Moves(-560, 40, .2f, 1).Moves(-430, -50, 1.4f, 1))),
            ([("mei", "At last we landed. Bump!"), ("fox", "But … this is our garden!")],
                Effect([
                    new Backdrop(Place.Garden),
                    Pic(Balloon, -420, 120, 860),
                    Friend("mei", -60, Pose.Cheer, 1),
                    Friend("fox", 210, Pose.Shoulders, 1).Feels(Feeling.Surprised),
                    .. Table4(640),
                ])),
            ([("bear", "And who was there? Grandma!"), ("mei", "She came by bus.")],
                Effect([
                    new Backdrop(Place.Garden),
                    Pic("🚌", -620, 0, 520),
                    Friend("bear", -330, Pose.Hug, .95f),
                    Friend("mei", 20, Pose.Clap, 1),
                    Friend("grandma", 320, Pose.Hold, 1, holds: "🍽️"),
                    .. Table4(680),
                ])),
        ];
        const float near = 2;
        var part = new C8_L19_V1
        {
            count = [.. told.Select(t => t.Lines.Length)],
            // Lightning doesn't wait until they are there.
            delayTime = [.. told.Select((_, i) => i == 0 ? .8f : i == 3 ? 0 : .4f)],
            state = [.. places.Select((p, i) => new NextState
            {
                scale = near,
                time = i == 3 ? .3f : 1.2f,
                target = Group($"view of {p.Name}", 430 - p.X * near, 40 - p.Y * near, 0, 0),
            })],
        };
        Tell(part, [.. told.SelectMany(t => t.Lines)]);
        return On(Place.Garden, Scene(part,
            // When the map has shrunk away, they are behind it with their cake.
            Group("sections", 0, 0, 0, 0,
                [.. told.Select(_ => AsOne()), AsOne([.. new[] { "bear", "mei", "fox" }.Select((who, i) => Friend(who, -620 + i * 380, Pose.Eat, 1.05f, holds: "🍰")), .. Table4(620)])]),
            Group("BG", 0, 0, World.Width, World.Height,
            [
                Flat("air", 0, 0, 4600, 3400, "#BDE8FF", 0),
                .. places.Take(6).Select(p => Pic(Cloud, p.X, p.Y, 330)),
            ]),
            Group("Intro", 0, 0, 0, 0, part.state.Select(s => s.target)),
            InTheBasket("windy", 9, Pose.Stand),
            Later(InTheBasket("windy1", 0, Pose.Stand)),
            Group("effect", 0, 0, World.Width, World.Height, told.Select((t, i) => Later($"{i}", t.Effect)))));

        // The land lies low, and most of the picture is sky.
        static Node Above(Place place, Mood hour, params IEnumerable<IPiece?> with) => Effect([Landscape(new(place, hour), 1.5f, 0, -200), .. with]);

        static Node Effect(params IEnumerable<IPiece?> with) => new Node("effect") { With = { with } }.Fill();
    }

    static readonly (string Name, Sprite Picture)[] weathers =
        [("foggy", PictureOf("foggy")), ("lightning", PictureOf("lightning")), ("thunder", PictureOf("thunder")), ("tornado", PictureOf("tornado")), ("blew", PictureOf("blew")), ("snow", "🌨️")];

    // The weather is gone, but one can see what it did.
    public Node V3()
    {
        Node[] Trees() => [Pic("🌳", -10, 130, 480).Turned(-24), Pic("🌳", 400, 130, 480).Turned(24)];
        Node[] Bed() => [Flat("bed", 260, 60, 860, 130, "#7FB8FF", 40), .. new[] { -130f, 650 }.Select(x => Flat("leg", x, -60, 44, 200, "#A9704A", 8))];
        Node[] Flag() => [Flat("pole", 60, 110, 30, 620, "#8A5A3C", 10), Group("flag", 295, 310, 460, 270, new Form("M0 12 C22 -8 40 36 64 16 C78 4 90 4 100 12 L96 84 C80 76 70 84 58 92 C38 104 20 68 0 88 Z", "#F2524E"))];
        (Sprite Picture, float X, float Y)[] dancing = [("🧦", -220, 90), ("🍂", -60, 360), ("👒", 190, 440), ("🧦", 480, 350), ("🍃", 640, 100), ("🐄", 210, 40)];
        var part = new C8_L19_V3();
        return PicturesWithReplies.OnPages(part, Place.Sea, [.. weathers.SkipLast(1), ("landed", PictureOf("landed"))],
            (Page(Place.Sea, [Pic("lighthouse", 260, 160, 660), .. Fog(2000, 900).Select(Faint)]),
                Page(Place.Sea,
                [
                    Pic("lighthouse", 260, 160, 660),
                    Pill("glow", 260, 380, 330, 330, "#FFE58A99"),
                    Pic("🚢", 1200, 60, 430).Moves(720, 60, 0, 1.6f),
                    .. Fog(2000, 900).Select(Faint),
                ]),
                "What was the weather like?", "foggy", "Yes, a ship said hello to it: toot!", "You can't see the sea. What is it like?"),
            (Page(Place.Hills, [.. Flag(), Pic("🍃", 640, 200, 130), Pic("🍃", 560, 60, 110)]),
                Page(Place.Hills,
                [
                    .. Flag(), Pic(Wind, -280, 250, 430).Comes(0), Pic("🍃", 640, 200, 130).Moves(1100, 330, .2f), Pic("🍃", 560, 60, 110).Moves(1100, 120, .4f),
                ]),
                "What did the wind do?", "blew", "It blew from the west.", "Look at the flag!"),
            (Page(new Backdrop(Place.Hills, Mood.Rain), [.. Trees(), Pic("🐦", 195, 60, 230)]),
                Page(new Backdrop(Place.Hills, Mood.Rain), [.. Trees(), Pic("🐦", 195, 60, 230), Pic("wig-curly", 180, 150, 150).Comes(.5f), Pic("⚡", 195, 350, 330).Comes(0)]),
                "What was here?", "lightning", "The bird is fine. He likes his new hair.", "It came from a cloud, very fast."),
            (Page(Place.Bedroom, [.. Bed(), Pic("🐶", 260, -50, 230)]).Bare(Furnishing.Bed),
                Page(Place.Bedroom, [.. Bed(), Pic(Thunder, 640, 310, 380).Wobbles(9, 0).Wobbles(9, .6f), Pic("🐶", 260, -50, 230), Pic("🧸", 900, -30, 210).Moves(440, -40, .5f, .7f)])
                    .Bare(Furnishing.Bed),
                "What did he hear?", "thunder", "Boom! It's all right, little one.", "It's loud, and he can't see it."),
            (Page(Place.Garden, Pic(Balloon, 160, 170, 700), Pic("🍅", -40, -60, 120), Pic("🍅", 350, -60, 120)),
                Page(Place.Garden,
                    Pic(Balloon, 160, 170, 700),
                    Pic("🍅", -40, -60, 120).Moves(-330, -60, 0, .8f).Turns(-360, 0, .8f),
                    Pic("🍅", 350, -60, 120).Moves(520, -60, 0, .8f).Turns(360, 0, .8f),
                    Friend("dad", 740, Pose.Head, .8f, -130).Feels(Feeling.Surprised)),
                "What did they do?", "landed", "They landed on Dad's tomatoes.", "They aren't in the air now."),
            (Page(Place.Farm, dancing.Select(d => Pic(d.Picture, d.X, d.Y, 210))),
                Page(Place.Farm,
                [
                    Pic(Tornado, 210, 200, 640).Comes(0),
                    .. dancing.Select((d, i) => dancing[(i + 1) % 5]).Take(5).Zip(dancing, (to, from) => Pic(from.Picture, from.X, from.Y, 210).Moves(to.X, to.Y, .2f, 1.5f)),
                    Pic("🐄", 210, 40, 260).Turns(360, .2f, 1.6f),
                ]),
                "Who dances there?", "tornado", "The cow wants it back.", "It's a wind that turns.")).Beside(part.cardTransList, 1.2f, new(-400, -140));
    }

    static Node[] IceCreamMan(float x) =>
    [
        Pic("☂️", x - 230, 110, 620).Floating(),
        Friend("👨🏻‍🍳", x, Pose.Hold, 1, holds: "🍦"),
        Flat("cart", x - 60, -270, 580, 200, "#FF8FB8", 30),
        Pic("🍨", x, -260, 150),
    ];

    static Node InTown(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Street, mood), with);

    public Node V4() => SteppedTale.Then(new Intro_C8_L19_V4(),
        ChangingPhotos.Of(new C8_L19_V4_quiz(), Place.Street,
            ("sun", InTown(Mood.Rain, Pic(Cloud, 0, 80, 800)), InTown(Mood.Day, Pic("🌞", 0, 60, 720)),
                "Sunday morning! Who came back?", "Good morning! Did you miss me?", "fox"),
            ("lamp post", InTown(Mood.Day, [LampPost(0), .. Fog(2000, 900).Select(Faint)]), InTown(Mood.Day, LampPost(0), Pic("bow-tie", 0, 80, 300)),
                "Who got Owl's money on Tuesday?", "One moment, madam. I have only light.", "dad"),
            ("duck", InTown(Mood.Day, Pic("🦆", 0, -60, 660)), InTown(Mood.Rain, Pic("🍦", 0, -160, 760), Pic("🦆", 0, 170, 520)),
                "Somebody liked Wednesday best.", "One scoop of me, please!", "pip"),
            ("shop", InTown(Mood.Day, Pic("shop-door-open", 0, -20, 800)), InTown(Mood.Rain,
                Pic("shop-door-closed", 0, -20, 800),
                Pic("cooks-hat", 460, -120, 300)),
                "Boom! Where did he go?", "I'm not here. Come back tomorrow!", "dad"),
            ("umbrella", InTown(Mood.Day, Pic("☂️", 0, -60, 760)), InTown(Mood.Day,
                Pic("☂️", 120, 240, 560),
                Friend("👨🏻‍🍳", 60, Pose.Jump, .95f, -420),
                Pic(Wind, -640, 120, 520)),
                "It didn't want to stay at home on Friday.", "The next town has nice people.", "dad"),
            ("cone", InTown(Mood.Day, Cone(0)), InTown(Mood.Snow, Cone(-120), Pill("snow", 0, 230, 520, 360, Color.White)),
                "It was free on Saturday, and there was a lot of it.", "It tastes of winter.", "owl")),
        ("owl",
            "On Monday it was sunny. The ice cream man sang.",
            InTown(Mood.Day,
            [
                Pic("☀️", 560, 330, 260),
                .. IceCreamMan(-330),
                Friend("owl", 160, Pose.Stand, .95f),
                Friend("pip", 420, Pose.Stand),
                Friend("bear", 700, Pose.Stand, .85f),
            ])),
        ("owl",
            "On Tuesday it was foggy. I bought ice cream from a lamp post.",
            InTown(Mood.Day, [LampPost(260), Friend("owl", -160, Pose.Hold, 1.2f, holds: "coin 25"), .. Fog(2000, 900).Select(Faint)])),
        ("owl",
            "On Wednesday it rained, and the cones were full of water.",
            InTown(Mood.Rain, Friend("owl", -420, Pose.Hold, 1.2f, holds: "🍦"), Pic("🍦", 360, -110, 620), Pic("🦆", 360, 230, 300).Comes(1.2f))),
        ("owl",
            "On Thursday there was thunder. The ice cream man hid.",
            InTown(Mood.Rain,
                Pic("⛈️", -480, 260, 480),
                Flat("cart", 330, -250, 560, 260, "#FF8FB8", 30),
                Pic("cooks-hat", 330, -60, 260),
                Friend("owl", -420, Pose.Ears, 1.1f))),
        ("owl",
            "On Friday the wind blew his umbrella to the next town.",
            InTown(Mood.Day,
                Pic(Wind, -680, 200, 520),
                Pic("☂️", 100, 260, 480).Moves(770, 320, .4f, 2.6f),
                Friend("👨🏻‍🍳", -60, Pose.Jump, .75f).Moves(610, -200, .4f, 2.6f),
                Friend("owl", -330, Pose.PointUp, 1))),
        ("owl",
            "On Saturday it snowed. Now everybody made their own!",
            InTown(Mood.Snow,
            [
                .. new[] { "owl", "fox", "pip", "bear" }.Select((who, i) => Friend(who, -600 + i * 400, Pose.Hold, .95f, holds: "🍦")),
            ])),
        ("owl",
            "On Sunday the sun came back, and so did he.",
            InTown(Mood.Day, [Pic("☀️", 640, 300, 280), .. IceCreamMan(60), Pic("🧣", 60, -20, 170), Friend("owl", -560, Pose.Cheer, 1.1f)])));

    static Node Cone(float y) => Group("cone", 0, y, 520, 640, new Form("M6 4 L75 4 L41 98 Z", "#E8B06A") { Bottom = "#C98440" });

    static Node Faint(Node thing)
    {
        thing.Opacity = .7f;
        return thing;
    }

    static Node LampPost(float x) => Group("lamp post",
        x, 0, 0, 0,
        Flat("post", 0, -70, 40, 600, "#3B4A66", 12),
        Pill("light", 0, 260, 260, 260, "#FFF1A8"),
        Pill("lamp", 0, 260, 150, 150, "#FFD34D"));

    static Node InTheClouds(float lean, Pose pose, Node? guest, params IEnumerable<IPiece?> with) => Page(Place.Hills,
    [
        Flat("sky", 0, 0, 1960, 1120, "#BDE8FF", 0),
        .. SideBySide(5, 460).Select((x, i) => Pic(Cloud, x, -330 + i % 2 * 80, 560)),
        .. with,
        InTheBasket("balloon", lean, pose, guest).At(0, -50),
    ]);

    public Node V6() => Song("mei,fox",
        ("It was foggy and grey, and we lost our way.", InTheClouds(0, Pose.Sing, null, [Flat("fog", 0, 0, 1960, 1120, "#9FABB9D8", 0), .. Fog(2200, 900).Select(Faint)])),
        ("The wind blew us over the hills and the bay.",
            InTheClouds(14,
                Pose.Cheer, null,
                Landscape(new(Place.Sea), 1.5f, 0, -200), Scenic.Oval(-760, -500, 1300, 560, "#93D873", "#6DBB52"), Scenic.Oval(760, -540, 1100, 460, "#A5E086", "#7CC765"),
                Pic(Wind, -700, 200, 480),
                Pic("👒", 560, 200, 170).Moves(860, 330, .3f, 2),
                Pic("🎩", 480, 0, 170).Moves(840, 60, .3f, 2))),
        ("Lightning, lightning, one, two, three!",
            InTheClouds(0, Pose.PointUp, null, Pic("⚡", -680, 120, 420).Comes(.3f), Pic("⚡", 680, 160, 420).Comes(1))),
        ("Thunder, thunder, wait for me!",
            InTheClouds(0,
                Pose.Sing,
                Pic(Goat, 330, -60, 330).Turns(12, .4f, .3f).Turns(-12, .9f, .4f).Turns(12, 1.5f, .4f),
                Pic(Thunder, 680, 100, 460))),
        ("And then we landed, as soft as a sock.",
            Page(Place.Garden,
                Pic(Balloon, -460, 130, 860),
                Friend("mei", 0, Pose.Jump, 1.1f),
                Friend("fox", 330, Pose.SitOnTheGround, 1.05f),
                Friend("bear", 680, Pose.SitOnTheGround, .95f),
                Pic("🧦", 160, -340, 230))),
        ("Hello, our garden! Hello, our clock!",
            Page(Place.Garden,
                Clock(10, 10, -640, 200, 330),
                Friend("mei", -200, Pose.Wave, 1.1f),
                Friend("fox", 160, Pose.Wave, 1.05f),
                Friend("bear", 540, Pose.Wave, 1))));

    public Node V8() => PicturedButtons.Closing(new C8_L19_V8(), Place.Garden, Grows.Cake,
        [
            ("foggy", PictureOf("foggy")), ("lightning", PictureOf("lightning")), ("thunder", PictureOf("thunder")), ("tornado", PictureOf("tornado")), ("wind", Wind),
            ("snow", "🌨️"), ("balloon", Balloon), ("goat", Goat), ("Grandma", "👵🏻"), ("tower", "clock-tower"),
        ],
        [
            Page(Place.Hills, [Friend("owl", -260, Pose.Shrug, 1.2f, -430), Friend("pip", 230, Pose.Eyes, 1.4f, -430), .. Fog(2200, 1000).Select(Faint)]),
            Page(new Backdrop(Place.Street, Mood.Night), Flat("flash", 0, 0, 1960, 1120, "#FFFFFFC8", 0), Pic(Dyed("⚡", "#FFFFFF"), 120, 120, 760).Floating(), Friend("mei", -560, Pose.Eyes, 1.1f, -430)),
            Page(new Backdrop(Place.Kitchen, Mood.Night), [Friend("mei", -480, Pose.Ears, 1.2f, -430), Table(300, Ground, 900, 240), .. SideBySide(3, 260).Select((x, i) => Pic("☕", 300 + x, -20, 220).Bobs(0, 120, .1f + i * .1f).Bobs(0, 80, .6f + i * .1f))]),
            Page(Place.Sea, Pic(Wind, -620, 160, 620).Floating(), InTheBasket("balloon", 12, Pose.Cheer).At(360, 0)),
            Page(Place.Garden, Pic(Balloon, -330, 90, 900), Friend("mei", 220, Pose.Cheer, 1.15f, -430), Friend("fox", 560, Pose.SitOnTheGround, 1.1f, -430)),
            Page(Place.Mountains, Pic(Goat, 60, -80, 760), Pic("🗺️", -330, 60, 330).Floating().Grows(.3f, .1f, 1.2f)),
            Page(Place.Garden, [Friend("grandma", -260, Pose.Carry, 1.25f, -430, "🍽️"), .. Table4(420)]),
            Page(Place.Hills, Pic("clock-tower", 330, 0, 900), InTheBasket("balloon", -8, Pose.PointUp).At(-420, 0)),
            Page(Place.Farm, [Pic(Tornado, 60, 60, 860).Wobbles(8, .1f).Wobbles(8, .7f), .. new[] { -420f, -160, 330, 560 }.Select((x, i) => Pic("🧦", x, 180 - i % 2 * 260, 210).Floating().Turns(360, 0, 2))]),
            Page(Place.Snow, Pic("⛄", 60, -40, 820), Friend("mei", -560, Pose.Wave, 1.1f, -430)),
        ],
        (["I couldn't see my own beak.", "It was like milk."], "foggy", Doing("pip", Pose.Eyes), "Was that you, Owl?"),
        (["It was white, and it was there for one second."], "lightning", "1️⃣", "Count: one, two, three …"),
        (["… four! And there it was.", "The cups jumped."], "thunder", "☕", "It was about a mile away."),
        (["It blew us to the sea.", "We didn't want to go there!"], "wind", "🌊", "But it was a nice sea."),
        (["It has no wheels and no wings,", "and we landed in it."], "balloon", "🧺", "A bit hard, but we landed."),
        (["She got on without a ticket", "and ate the map."], "goat", "🎫", "She said it was dry."),
        (["\"You're late,\" said somebody with four plates."], "Grandma", "🍽️", "The bus was on time."),
        (["We went round it, and round it, and round it.", "What time was it?"], "tower", "🔄", "It was ten past. Always."),
        (["It danced across the field", "and took the farmer's socks."], "tornado", "🧦", "All of them were left ones."),
        (["It was warm in the valley,", "but up there a carrot had a hat."], "snow", "🥕", "Hello, snowman!"))
        .Lying(WithEachQuestion(new Backdrop[]
        {
            new(Place.Hills), new(Place.Street, Mood.Night), new(Place.Kitchen, Mood.Night), new(Place.Beach), new(Place.Meadow), new(Place.Mountains), new(Place.LivingRoom), new(Place.River), new(Place.Farm), new(Place.Garden),
        }.Select(place =>
        {
            place.IsCalm = true;
            return Landscape(place, 1.1f);
        })))
        .Ends("grandma", "At last! Who wants cake?");
}
