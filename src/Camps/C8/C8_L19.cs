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
        new("lightning", Flash),
        new("thunder", Thunder),
        new("tornado", Tornado),
        new("blew", Wind),
        new("landed", Landed),
    ];

    public override Phrase[] Phrases => ["It was foggy in the north.", "The wind blew us to the sea."];

    public override Phrase[] Tale => ["The friends flew to Grandma in a balloon.", "The wind blew them over the sea, round a tower, and back into their own garden."];

    const string Balloon = "hot-air-balloon", Goat = "🐐", Wind = "blowing-cloud", Foggy = "foggy", Mist = "bank of mist",
        Tornado = "tornado with leaves", Thunder = "cloud with a drum", Landed = "landed balloon", Cloud = "☁️", Flash = "lightning with a face", FogHimself = "fog with a face", Wicker = "balloon basket";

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
                // Only a lamp is still seen.
                Pill("glow", 40, 60, 330, 330, "#FFD97A90"), Pic("🏮", 40, 60, 230),
            ]);
        // The same house in other weathers.
        void House(string weather, Color air, Color ground, float lean, params Func<Node>[] with) => Show(AtHome(weather),
            () => [Flat("air", 0, 0, 600, 600, air, 0), Flat("ground", 0, -260, 600, 120, ground, 0), Pic("🏠", -110, -40, 400), Pic("🌳", 180, -50, 400).Turned(lean), .. with.Select(w => w())]);
        House("lightning", "#2B3566", "#3F7A4A", 0, () => Pic("⚡", 50, 60, 460));
        House("thunder", "#7484A3", "#6FAF5C", 0, () => Pic("🌩️", 0, 190, 460), () => Pic("🥁", 0, 60, 300), () => Pic("💥", 200, 180, 190));
        House("tornado", "#F3BE86", "#8BD46A", 20, () => Pic(Tornado, 40, 20, 520));
        House("blew", "#BDE8FF", "#8BD46A", 28, () => Pic(Wind, -120, 150, 330), () => Pic("🍃", 130, 230, 90), () => Pic("🍃", 230, 120, 90));
        House("snow", "#C6D8EC", Color.White, 0, () => Pic("⛄", 30, -130, 300), () => Pic("❄️", -190, 220, 110), () => Pic("❄️", 20, 190, 130), () => Pic("❄️", 210, 230, 110));
        // Each weather has a face, as the wind has.
        static Node[] Face(float x, float y, float size) =>
        [
            .. new[] { -1, 1 }.SelectMany(side => new[]
            {
                Pill("cheek", x + side * size * .42f, y - size * .16f, size * .24f, size * .16f, "#FF9DB0C0"),
                Pill("eye", x + side * size * .24f, y, size * .17f, size * .24f, "#2B2F45"),
                Pill("glint", x + side * size * .24f + size * .03f, y + size * .06f, size * .06f, size * .07f, Color.White),
            }),
            Group("mouth", x, y - size * .2f, size * .26f, size * .16f, new Form("M0 0 C12 110 88 110 100 0 C70 16 30 16 0 0 Z", "#A8324A")),
        ];
        Sprite.Paint(Flash, () => [Pic("⚡", 0, 0, 580), .. Face(10, 70, 190)]);
        Sprite.Paint(FogHimself, () => [Pic("☁️", -120, -70, 400).Lit("#B9C4D2"), Pic("☁️", 130, -80, 380).Lit("#AEBBCB"), Pic("☁️", 0, 20, 520).Lit("#D5DDE7"), .. Face(0, 0, 230)]);
        // Soft rings of wind, and what they have picked up.
        Sprite.Paint(Tornado, () =>
        [
            .. Enumerable.Range(0, 12).Select(i => Scenic.Oval(MathF.Sin(i * .9f) * 22, -255 + i * 44, 80 + i * 40, 66 + i * 5, i % 2 == 0 ? "#F2F7FCE8" : "#C9D8E8E8", i % 2 == 0 ? "#B5C6DAE8" : "#92A8C2E8")),
            Pic("🍃", -190, 60, 110), Pic("🍂", 150, -60, 100), Pic("👒", 60, 150, 150).Turned(-18), Pic("🍃", 210, 200, 100), Pic("🧦", -90, -110, 90),
            .. Face(0, 60, 210),
        ]);
        Sprite.Paint(Thunder, () => [Pic("☁️", 0, 90, 560).Lit("#8C98BC"), .. Face(0, 90, 230), Pic("🥁", 0, -170, 270), Pic("💥", 210, -90, 170)]);
        Sprite.Paint(Wicker, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 22 180 H 490 L 462 340 Q 456 366 430 366 H 82 Q 56 366 50 340 Z", "#E9B878", "#B9793F");
            for (var y = 222; y < 350; y += 36) Drawn.Line(canvas, $"M {34 + (y - 180) / 6} {y} H {478 - (y - 180) / 6}", "#8F582C", 7);
            for (var x = 70; x < 460; x += 42) Drawn.Line(canvas, $"M {x} 194 L {256 + (x - 256) * .88f:0} 358", "#F6D39A", 7);
            Drawn.Line(canvas, "M 22 180 H 490", "#FFE0AE", 30);
        });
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
        // So near that one sees their faces; the balloon goes on above the picture.
        var balloon = Group(name, -430, -50, 0, 0, AsOne(
        Pic(Balloon, 0, 250, 1180),
        Friend("mei", -135, pose, .66f, -330),
        Friend("fox", 10, pose, .66f, -330),
        Friend("bear", 155, pose, .6f, -330),
        guest,
        Pic(Wicker, guest is null ? 0 : 75, -300, guest is null ? 560 : 720)).At(0, 110)).Turned(-lean);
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
                Above(Place.Garden, Mood.Day, Friend("dad", 560, Pose.Wave, 1, -430), InTheBasket("balloon", 0, Pose.Wave).At(-430, -160).Moves(-430, -50, .2f, 3))),
            ([("mei", "It was foggy in the north."), ("bear", "I ate a cloud, and it was wet.")],
                Above(Place.Snow, Mood.Day, [Friend("🐧", 520, Pose.Wave, 1.2f, -430), .. Fog(2100, 1000).Take(3).Select(Faint), InTheBasket("balloon", 0, Pose.Eyes).At(-260, -50), .. Fog(2100, 1000).Skip(3).Select(Faint)])),
            ([("fox", "It snowed over the mountains."), ("mei", "A goat got on.")],
                Above(Place.Mountains, Mood.Snow, Pic("🏔️", 560, -170, 900).Floating(), InTheBasket("balloon", 0, Pose.Stand, Pic(Goat, 850, 230, 330).Moves(330, -60, 1.2f, .8f)).At(-260, -50))),
            ([("bear", "Lightning!"), ("fox", "Thunder!"), ("mei", "And the goat wanted to get off.")],
                Above(Place.Forest, Mood.Night | Mood.Rain, Pic(Flash, 470, 60, 760).Floating().Comes(.1f).Leaves(1.4f), Pic(Thunder, 480, 100, 680).Floating().Comes(1.4f).Wobbles(8, 1.8f).Wobbles(8, 2.4f),
                    InTheBasket("balloon", -8, Pose.Ears, Pic(Goat, 330, -60, 330).Wobbles(14, 1).Wobbles(14, 2).Wobbles(14, 2.6f)).At(-260, -50))),
            ([("mei", "Then the wind blew us to the sea.")],
                Above(Place.Sea, Mood.Day, Pic(Wind, -640, 130, 560), InTheBasket("balloon", 16, Pose.Cheer).Moves(430, 0, .2f, 2.4f))),
            ([("fox", "A little tornado turned us round a tower."), ("bear", "I saw the clock nine times.")],
                Above(Place.Hills, Mood.Day, Pic("clock-tower", 200, -60, 860), Square(225, -400), Pic(Tornado, -560, -60, 1000).Floating().Moves(-430, -50, .2f, 1).Wobbles(7, 1.2f).Wobbles(7, 1.9f),
                    InTheBasket("balloon", 10, Pose.Head).Moves(-560, -60, .2f, 1).Moves(-430, -50, 1.4f, 1))),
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

    static Node[] IceCreamMan(float x) =>
    [
        Pic("☂️", x - 230, 110, 620).Floating(),
        Friend("👨🏻‍🍳", x, Pose.Hold, 1, holds: "🍦"),
        Flat("cart", x - 60, -270, 580, 200, "#FF8FB8", 30),
        Pic("🍨", x, -260, 150),
    ];

    // The paving that a tower stands on.
    static Node Square(float x, float y) => Scenic.Oval(x, y, 640, 130, "#DDD5C8", "#B9AE9D");

    // So high up that the town is tiny.
    static Node OverTown(params IEnumerable<IPiece?> with) => Page(Place.Hills,
    [
        Flat("sky", 0, 0, 1960, 1120, "#BDE8FF", 0),
        Pic(Cloud, -250, 380, 330).Floating(),
        Scenic.Oval(-500, -560, 1900, 560, "#93D873", "#6DBB52"), Scenic.Oval(600, -580, 1700, 520, "#A5E086", "#7CC765"),
        .. SideBySide(8, 230).Select((x, i) => Pic(i % 3 == 1 ? "🌳" : "🏠", x, -290 + i % 2 * 30, 150).Floating()),
        .. with,
    ]);

    static Node InTown(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Street, mood), with);

    public Node V4() => SteppedTale.Then(new Intro_C8_L19_V4(), AboutTheWeek(),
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
            InTown(Mood.Day, [LampPost(260), Friend("owl", -160, Pose.Hold, 1.2f, holds: "coin 25"), .. Fog(2000, 900).Take(2).Select(Faint)])),
        ("owl",
            "On Wednesday it rained, and the cones were full of water.",
            InTown(Mood.Rain, Friend("owl", -420, Pose.Hold, 1.2f, holds: "🍦"), // More lake than ice cream.
                Scenic.Cut("M -230 -190 L 230 -190 L 20 350 Q 0 380 -20 350 Z", 20, "#F0BE7C", "#CF8F48").At(360, -70), Scenic.Oval(360, 120, 480, 130, "#9ADFFB", "#3F9FE2"),
                Pic("🦆", 360, 220, 330).Floating().Bobs(0, 40, .4f).Bobs(0, 40, 1.4f), Pic("💧", 100, -20, 150).Floating().Moves(100, -300, .3f, .7f), Pic("💧", 620, 0, 170).Floating().Moves(620, -300, .8f, .7f))),
        ("owl",
            "On Thursday there was thunder. The ice cream man hid.",
            InTown(Mood.Rain,
                Pic("⛈️", -480, 260, 480),
                Flat("cart", 330, -250, 560, 260, "#FF8FB8", 30),
                Pic("cooks-hat", 330, -60, 260),
                Friend("owl", -420, Pose.Ears, 1.1f))),
        ("owl",
            "On Friday the wind blew his umbrella to the next town.",
            OverTown(
                Pic(Wind, -640, 130, 620).Floating(),
                AsOne(Pic("☂️", 170, 160, 520).Floating(), Friend("👨🏻‍🍳", 0, Pose.Jump, .85f, -440)).Moves(430, 140, .3f, 2.6f))),
        ("owl",
            "On Saturday it snowed. Now everybody made their own!",
            InTown(Mood.Snow,
            [
                .. new[] { "owl", "fox", "pip", "bear" }.Select((who, i) => Friend(who, -600 + i * 400, Pose.Hold, .95f, holds: "🍦")),
            ])),
        ("owl",
            "On Sunday the sun came back, and so did he.",
            InTown(Mood.Day, [Pic("☀️", 640, 300, 280), .. IceCreamMan(60), Pic("🧣", 60, -20, 170), Friend("owl", -560, Pose.Cheer, 1.1f)])));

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
        ("It was foggy and grey, and we lost our way.", InTheClouds(0, Pose.Sing, null, [Flat("fog", 0, 0, 1960, 1120, "#9FABB9D8", 0), .. Fog(2200, 900).Select(Faint), Pic(FogHimself, -600, 60, 620).Floating(), Pic(FogHimself, 640, -80, 500).Floating()])),
        ("The wind blew us over the hills and the bay.",
            InTheClouds(14,
                Pose.Cheer, null,
                Landscape(new(Place.Sea), 1.5f, 0, -200), Scenic.Oval(-760, -500, 1300, 560, "#93D873", "#6DBB52"), Scenic.Oval(760, -540, 1100, 460, "#A5E086", "#7CC765"),
                Pic(Wind, -700, 200, 480),
                Pic("👒", 560, 200, 170).Moves(860, 330, .3f, 2),
                Pic("🎩", 480, 0, 170).Moves(840, 60, .3f, 2))),
        ("Lightning, lightning, one, two, three!",
            InTheClouds(0, Pose.PointUp, null, Landscape(new(Place.Forest, Mood.Night), 1.5f, 0, -200), Pic(Flash, -660, 100, 560).Floating().Comes(.3f), Pic(Flash, 660, 140, 560).Floating().Comes(1))),
        ("Thunder, thunder, wait for me!",
            InTheClouds(0,
                Pose.Sing,
                Pic(Goat, 330, -60, 330).Turns(12, .4f, .3f).Turns(-12, .9f, .4f).Turns(12, 1.5f, .4f),
                Landscape(new(Place.Mountains, Mood.Rain), 1.5f, 0, -200),
                Pic(Thunder, -620, 100, 620).Floating().Wobbles(9, .4f).Wobbles(9, 1.2f))),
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
}
