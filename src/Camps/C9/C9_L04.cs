using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>How tall, how long, how fast? Snail measures the garden, and loses nothing but her pencil.</summary>
public sealed partial class C9_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How long is a whale?", "📏");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Zoo,
        Place.Museum,
        Place.Street,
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

    const string Metre = "one metre", Centimetre = "one centimetre", Kilometre = "one kilometre", Secret = "whispered secret", AnimalCard = "Snail's card", LitSheet = "sheet before a lamp";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Metre, () =>
        [
            Flat("stick", 0, -235, 340, 90, "#FFD54A", 12),
            Text("1 m", 90, 0, -235, 300, 70, weight: 800),
            Friend("dad", 0, Pose.Walk, .82f, -190),
        ]);
        Sprite.Paint(Centimetre, () =>
        [
            Flat("ruler", 0, -130, 590, 260, "#FFE08A", 20),
            .. new[] { 0, 1 }.SelectMany(i => new[] { Flat("mark", -190 + i * 380, -50, 16, 100, Color.Ink, 4), Text($"{i}", 110, -190 + i * 380, -170, 120, weight: 800) }),
            Text("cm", 90, 0, -170, 200, weight: 800),
            Ladybird(0, 0, 380),
        ]);
        Sprite.Paint(Kilometre, () =>
        [
            Pic("🛣️", 0, -50, 560),
            Flat("post", 150, 30, 26, 260, "#8796B5", 8),
            Flat("board", 150, 170, 280, 150, Color.Blue, 30).With(Text("1 km", 96, 0, 0, 260, 130, Color.White, weight: 800)),
        ]);
        Sprite.Paint(Secret, () => [Together("fox", Pose.Whisper, "mouse", 40, .95f, -270)]);
        Sprite.Paint(AnimalCard, () => [Card("🐌", "Snail", 0, 0, 430)]);
        Sprite.Paint(LitSheet, 512, canvas =>
        {
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(256, 300), 360, [(Color)"#FFFBE6", (Color)"#FFE08A", (Color)"#E8903C"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(light);
            using var fold = new SKPaint { Color = (Color)"#B85A2A38", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14) };
            foreach (var x in new[] { 40, 150, 290, 430 }) canvas.DrawRect(x, -20, 22, 560, fold);
        });
    }

    // An animal's card, with its photo and its name.
    static Node Card(Sprite picture, string name, float x, float y, float width) => Panel("card", x, y, width, width * 1.34f, "#FFFBEA",
        Flat("edge", 0, 0, width * .92f, width * 1.26f, "#FFD98A", 30),
        Flat("sheet", 0, 0, width * .86f, width * 1.2f, "#FFFBEA", 24),
        Flat("photo", 0, width * .12f, width * .74f, width * .74f, "#BDE8FF", 20),
        Pic(picture, 0, width * .12f, width * .66f),
        Text(name, width * .17f, 0, -width * .43f, width * .8f, weight: 800));

    // Each metre has its number.
    static Node Tape(float x, float y, float width, int metres = 5) => AsOne(
    [
        Flat("tape", x, y, width, 90, "#FFD54A", 10),
        .. SideBySide(metres, width / metres).SelectMany((at, i) => new[] { Text($"{i + 1} m", metres > 5 ? 48 : 62, x + at, y, width / metres, weight: 800), Flat("mark", x + at + width / metres / 2 - 8, y, 8, 90, Color.Ink, 0) }),
    ]);

    // Whoever is measured stands on its upper edge and begins at 0.
    static Node Ruler(float zero, float edge, float centimetre, int from, int to) => AsOne(
    [
        Flat("ruler", zero + centimetre * (from + to) / 2, edge - 62, centimetre * (to - from) + 90, 124, "#FFE08A", 14),
        .. Enumerable.Range(from, to - from + 1).SelectMany(i => new[] { Flat("mark", zero + i * centimetre, edge - 24, 8, 46, Color.Ink, 2), Text($"{i}", 52, zero + i * centimetre, edge - 84, 110, weight: 800) }),
    ]);

    static Node Pole(float x, float foot, float metre, int metres) => AsOne(
    [
        Flat("tape", x, foot + metre * metres / 2, 150, metre * metres, "#FFD54A", 10),
        .. Enumerable.Range(1, metres).SelectMany(i => new[] { Flat("mark", x, foot + i * metre - 5, 150, 10, Color.Ink, 0), Text($"{i} m", 62, x, foot + i * metre - 54, 150, weight: 800) }),
    ]);

    // From one mark to another, with her feet on the edge.
    static Node Ladybird(float x, float edge, float length) => Pic("🐞", x, edge + length * .39f, length * 1.1f).Floating();

    static Node Garden(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Garden, zoom, hour, with);

    /// <summary>So small that one needs a lens to see it.</summary>
    static Node Enlarged(Sprite what, float x, float y, float size) => AsOne(Pic("🔍", x, y, size).Floating(), Pic(what, x - .119f * size, y + .106f * size, size * .42f).Floating().Shining());

    // On her way through the grass, with the ruler on her house.
    static Node Snail(float x, float size, float y = -420, bool looksRight = false) => AsOne(
        looksRight ? Friend("snail", x, Pose.Stand, size, y).FacingRight() : Friend("snail", x, Pose.Stand, size, y),
        Group("ruler", x + (looksRight ? -62 : 62) * size, y + 236 * size, 0, 0,
            [Box(0, 0, 210 * size, 48 * size, 6, "#FFD54A", "#F2B632"), .. SideBySide(9, 22 * size).Select((at, i) => Flat("mark", at, 12 * size, 5 * size, size * (i % 2 == 0 ? 26 : 14), Color.Ink, 1))]).Turned(-4));

    // So near that flowers are trees.
    static Node InTheGrass(Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Garden, hour), 2.2f, -300, 80, with);

    public Node V1() => Story(
        ([("mei", "Let's make animal cards! Who are you, and how tall?")],
            Garden(1.5f, Mood.Day,
                Friend("mei", -430, Pose.Write, 1.6f, -460),
                Friend("bear", 560, Pose.Eyes, 1.35f, -430),
                Card("🐻", "Bear", 190, -130, 380).Turned(-5))),
        ([("bear proud", "I'm two metres tall.")],
            Garden(1.2f, Mood.Day,
                Flat("tape", 250, 0, 150, 850, "#FFD54A", 10), Text("2 m", 66, 250, 360, 150, weight: 800), Text("1 m", 66, 250, -50, 150, weight: 800), AsOne(new[] { 410, 0 }.Select(up => Flat("mark", 250, up, 150, 10, Color.Ink, 0))),
                Friend("bear", -110, Pose.Stand, 1.5f, -425).Feels(Feeling.Happy),
                Near("ladder", 590, -60, 780), Friend("mei", 590, Pose.PointUp, .85f, 0).Floating().Feels(Feeling.Surprised))),
        ([("mouse", "I'm nine centimetres tall. Ten, when I'm brave!")],
            Garden(2, Mood.Day,
                // On the table, beside an apple.
                Friend("mei", -640, Pose.Ask, 2.4f, -900).Feels(Feeling.Surprised).Meant(),
                Plank(0, -470, 2000, 300),
                Pic("🍎", 60, -130, 430).Floating(),
                Friend("mouse", 430, Pose.Stand, 1.33f, -330).Floating().Does(Pose.Jump, 2.2f),
                Flat("ruler", 760, 0, 190, 680, "#FFD54A", 10),
                AsOne(Enumerable.Range(1, 10).Select(cm => Flat("mark", 690, -330 + cm * 60, 50, 8, Color.Ink, 0))),
                Text("9", 62, 790, 210, 90, weight: 800), Text("10", 62, 790, 272, 90, weight: 800))),
        ([("fox", "My speed is fifty kilometres an hour!")],
            Garden(1.3f, Mood.Evening,
                Friend("grandma", 690, Pose.Shout, 1.2f, -430),
                // Straight through the washing line.
                Stroke("M -1000 0 Q 0 -90 1000 20", 10, "#8796B5").At(0, 400),
                Pic("👕", -680, 270, 300).Floating().Wobbles(14, 1), Pic("👗", 60, 270, 280).Floating().Moves(360, 310, 1, .6f).Turns(40, 1, .6f),
                Friend("fox", 1350, Pose.Run, 1.25f, -400).Moves(-170, -400, .2f, 1.1f),
                Pic("🧦", 260, 290, 200).Floating().Moves(-230, 400, 1, .4f),
                Pic("💨", 330, -260, 460).Floating().Comes(1))),
        ([("snail", "And how long is our garden? Nobody knows. I can measure it!")],
            Garden(1.6f, Mood.Evening,
                Friend("fox", -640, Pose.Laugh, 1.3f, -400),
                Friend("mei", 690, Pose.Clap, 1.3f, -400),
                Pic("🔍", 60, 0, 980).Floating(), Snail(-60, 1.6f, -120, looksRight: true).Floating().Meant())),
        ([("snail", "Monday. One centimetre, two centimetres …")],
            Garden(1.7f, Mood.Day,
                CalendarPage("Monday", "1", 790, 250, 270),
                Pic("🌷", 330, 60, 900),
                Friend("snail", -400, Pose.Stand, 2, -290).FacingRight().Moves(-224, -290, .2f, 1.6f),
                Ruler(-90, -235, 88, 0, 10))),
        ([("snail happy", "Wednesday. Three metres. Good morning, strawberry!")],
            InTheGrass(Mood.Rain,
                CalendarPage("Wednesday", "3", -720, 130, 300),
                Sign("3 m", 780, -420, width: 300),
                Pic("☂️", -260, 190, 620).Floating(),
                Pic("🍓", 400, -170, 520),
                Friend("snail", -170, Pose.Stand, 1.8f, -420).FacingRight())),
        ([("snail proud", "Friday. I'm at the gate! The garden is ten metres long.")],
            // All of it, with her trail from the house to the gate.
            Garden(1, Mood.Evening,
                CalendarPage("Friday", "5", -150, 290, 270),
                Pic("gate", 770, -112, 330),
                Friend("mei", -420, Pose.Clap, .34f, -240),
                Stroke("M -870 0 Q -500 20 -200 0 Q 200 -20 620 0", 24, "#FFFFFFB0").At(0, -252),
                Tape(-130, -312, 1480, 10),
                // She is so small that one needs a lens to see her.
                Friend("snail", 580, Pose.Stand, .09f, -256).FacingRight().Floating().Meant(),
                Enlarged(Doing("snail", Pose.Cheer), 440, 60, 600))),
        ([("mei", "Wonderful! Now write it on your animal card.")],
            InTheGrass(Mood.Night,
                // She looks down at her.
                Friend("mei", -560, Pose.Ask, 2.6f, -1010).Meant(),
                Card("🐌", "… m", 60, 10, 480).Turned(-3),
                Snail(590, 1.7f, -430))),
        ([("snail worried", "Oh no! My pencil is ten metres away!")],
            Garden(1, Mood.Night,
                // There, where she began.
                Tape(-130, -312, 1480, 10),
                Enlarged("✏️", -490, 90, 620),
                Pic("✏️", -850, -235, 44).Floating().Shining(),
                Pic("gate", 830, -112, 330),
                Friend("mei", 720, Pose.Point, .34f, -240),
                Friend("snail", 580, Pose.Stand, .09f, -256).Floating().Meant(),
                Enlarged(Doing("snail", Pose.Head), 360, 90, 620))),
        ([("fox", "Here's your pencil! That took me two seconds.")],
            InTheGrass(Mood.Night,
                Friend("fox", -1500, Pose.Run, 2, -740).Moves(-370, -740, .1f, .8f).Gets("✏️", 1).Meant(),
                Snail(520, 1.5f, -440))),
        ([("snail laughs", "Thank you. And did you see the strawberry?")],
            Garden(1.7f, Mood.Night,
                // She has had time to pick it.
                Friend("fox", -420, Pose.Think, 2, -740).Feels(Feeling.Surprised, 1).Meant(),
                Pic("🍓", 590, -70, 380).Floating().Turned(20),
                Friend("snail", 430, Pose.Cheer, 1.7f, -440))));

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
        // At night lamps throw shadows on sheets, windows and lanterns.
        const string dark = "#24163A";
        (Place Where, Func<string, float, float, Node> On, string[] Behind)[] nights =
        [
            (Place.Beach, Sheet, ["snail", "blue whale", "mouse"]), (Place.Garden, Window, ["ant", "giraffe", "cheetah"]), (Place.Meadow, Lantern, ["snail", "cheetah", "giraffe"]),
            (Place.Farm, Sheet, ["cheetah", "mouse", "giraffe"]), (Place.Street, Window, ["mouse", "giraffe", "snail"]), (Place.Forest, Lantern, ["ant", "mouse", "cheetah"]),
        ];
        static Node Shadow(Sprite of, float x, float y, float size) => Pic(Silhouette(of, dark), x, y, size).Floating();
        // How long a metre is there.
        static Node Metre(float x, float length) => AsOne(Flat("mark", x, -282, length, 16, dark, 6), Text("1 m", 58, x, -236, 160, color: dark, weight: 800));
        // Who is small is seen through a lens.
        static Node Small(Sprite of, float size) => AsOne(
            Box(136, -131, 52, 170, 24, dark).Turned(45), Oval(-35, 40, 340, 340, "#FFF8DC", "#FFE9A8").Edged(24, dark),
            Shadow(of, -35, 40, size), Shadow(of, -150, -285, 40));
        static Node Behind(string name) => name switch
        {
            "blue whale" => AsOne(Stretched(Silhouette("🐋", dark), 0, 10, 860, 516), Metre(0, 34)),
            "giraffe" => AsOne(Shadow("giraffe stands", 10, 10, 590), Metre(-180, 118)),
            "cheetah" => AsOne(Shadow(Doing("🐆", Pose.Run), 30, -150, 250), Metre(-180, 118)),
            "ant" => Small("🐜", 230),
            "snail" => Small("🐌", 210),
            _ => Small("🐁", 250),
        };
        Node Lit(string name, float width, float x, params IEnumerable<Node> pieces) =>
            Group(name, x, 10, width, 680, [new Shape { Color = Color.Clear }, .. pieces, ClickedAnswers.Pressed(width, 680)]).Calls(part.buttonCallBack);
        Node Sheet(string name, float width, float x) => Lit(name, width, x,
            Group("", 0, 0, width - 20, 640, new Mask { Radius = 16 }, Stretched(LitSheet, 0, 0, width - 20, 640).Shining(), Behind(name)),
            AsOne(new[] { -.37f, .37f }.Select(peg => Plank(peg * width, 322, 26, 70))));
        Node Window(string name, float width, float x) => Lit(name, width, x,
            Box(0, 0, width - 10, 650, 24, "#F6EBDD", "#CDB9AE"),
            Group("", 0, 0, width - 60, 600, new Mask { Radius = 10 }, Stretched(LitSheet, 0, 0, width - 60, 600).Shining(), Behind(name)),
            Box(0, -330, width + 10, 44, 14, "#FFFFFF", "#D9C9C0"));
        Node Lantern(string name, float width, float x) => Lit(name, width, x,
            Stroke("M 0 -345 L 0 -280 M 0 290 L 0 350 M -26 290 L -34 340 M 26 290 L 34 340", 12, "#E5483F"),
            AsOne(Oval(0, 0, width, 590, "#FFF0B4", "#F59A4E"), AsOne(new[] { 1, .66f, .3f }.Select(rib => Oval(0, 0, width * rib, 586, Color.Clear).Edged(5, "#E5705A50")))).Shining(),
            AsOne(new[] { 285, -285 }.Select(y => Box(0, y, 210, 44, 16, "#E5483F", "#B42F2B"))).Shining(),
            Behind(name).At(0, 8).Sized(.76f));
        // The whale needs the widest of them.
        static IEnumerable<Node> Row(Func<string, float, float, Node> on, string[] names)
        {
            var widths = names.Select(name => name == "blue whale" ? 880f : names.Contains("blue whale") ? 450 : 540).ToArray();
            return names.Select((name, i) => on(name, widths[i], widths[..i].Sum() + i * 40 + widths[i] / 2 - (widths.Sum() + 80) / 2));
        }
        static Node Night(Place place, float zoom, params IEnumerable<IPiece?> with) => View(place, zoom, Mood.Night, with);
        Node[] seen =
        [
            Night(Place.Beach, 1.3f, Whale(300, 0, 1240), Near("swell", 200, -330, 1900), Pic("💦", -560, 120, 380).Floating().Comes(.3f),
                Friend("panda", -700, Pose.Shrug, .4f, -400).Feels(Feeling.Surprised)),
            Night(Place.Garden, 1.6f, AsOne(Pic("🐜", -440, -345, 44), Pic("huge leaf", -436, -300, 150).Floating()).Moves(-160, 0, .2f, 3), Friend("jun", 640, Pose.Stand, 1.5f, -430).Feels(Feeling.Surprised), Enlarged("🐜", 110, 0, 800), Pic("huge leaf", 20, 205, 300).Floating()),
            Night(Place.Farm, 1.8f, Pic("giraffe laughs", 230, -330, 1900).Floating(), Friend("jun", -540, Pose.Wave, 1.8f, -940).Meant()),
            Night(Place.Hills, 1.4f, Friend("bear", 440, Pose.Fall, 1.1f).Feels(Feeling.Surprised), Pic("💨", 260, -230, 330).Floating().Comes(.5f), Friend("🐆", 1000, Pose.Run, 1, -430).Moves(-330, -430, .1f, 1.6f).Does(Pose.Lie, 2)),
            InTheGrass(Mood.Night, Clock(10, 0, 620, 280, 330), Pic("🍓", -560, -170, 480), Friend("snail", 330, Pose.Stand, 1.9f, -420).Moves(200, -420, .1f, 4)),
            Night(Place.Kitchen, 1.9f, Friend("🐈", -430, Pose.Sleep, 2.2f, -400), Pic("💤", -330, 330, 230).Floating(), Pic("🧀", 650, -250, 380), Friend("mouse", 380, Pose.Hush, .6f, -430)),
        ];
        return On(Place.Garden, Scene(part,
            // In the end they all take a bow.
            Night(Place.Garden, 1.2f, Pic("giraffe laughs", -620, 60, 960), Pic("🐆", -200, -270, 330), Friend("mei", 60, Pose.Clap, .38f, -410), Enlarged("🐌", 290, 80, 520), Enlarged("🐁", 690, 80, 520)),
            Group("Content", 0, 0, World.Width, World.Height, Night(Place.Garden, 1.5f, Friend("mei", 0, Pose.Hush, 1.5f, -430))),
            Later("Question", Group("", 0, 0, World.Width, World.Height, asked.Select((_, i) => Later(Group("question", 0, 0, World.Width, World.Height,
            [
                Night(nights[i].Where, 1.2f, nights[i].On != Window ? Stroke("M -1000 0 Q 0 30 1000 0", 12, "#C9B79A").At(0, 350) : null,
                    nights[i].On == Window ? AsOne(Box(0, 30, 1840, 980, 30, i == 1 ? "#8C6FA6" : "#A86A6A", "#5B4479"), Near("roses", -870, -330, 330), Near("roses", 870, -330, 330)) : null),
                .. Row(nights[i].On, nights[i].Behind),
                Later("right", seen[i]),
            ])))))));
    }

    public Node V3()
    {
        static Node Buses(float x, float y, float from = 0) => AsOne(Pic("🚌", x - 300 + from, y, 580).Moves(x - 300, y, .2f, 1.1f), Pic("🚌", x + 300 + from, y, 580).Moves(x + 300, y, .2f, 1.1f));
        (string Line, Node Page)[] told =
        [
            ("How long is a blue whale? It's about twenty-five metres long!",
                View(new(Place.Museum), 1.2f, 0, 40,
                    // It hangs from the ceiling.
                    AsOne(new[] { -300, 130 }.Select(x => Box(x, 420, 20, 360, 8, "#C08A55", "#8C5A3C"))),
                    Whale(0, 20, 1500),
                    Friend("jun", -560, Pose.PointUp, .25f, -400), Friend("mei", 480, Pose.Cheer, .25f, -400))),
            ("That's two buses, one behind the other.",
                View(new(Place.Street, Mood.Evening), 1.2f, 0, 40, Whale(0, 200, 1250), Buses(0, -180, 1500))),
            ("An elephant is three metres tall. I need this ladder to say hello.",
                View(Place.Zoo, 1.3f, Mood.Evening,
                    Pic("🐘", 330, 20, 1050),
                    Near("ladder", -420, -130, 700), Friend("jun", -420, Pose.Wave, .56f, -50).Floating().FacingRight())),
            ("This crocodile is five metres long. I measured it very quickly.",
                View(Place.River, 1.2f, Mood.Day,
                    Scenic.Stretched("🐊", 190, 60, 1350, 860),
                    Tape(190, -330, 1250),
                    Friend("jun", -560, Pose.Run, .56f, -400).FacingRight().Feels(Feeling.Scared).Moves(-740, -400, .4f, 1.2f))),
            ("And I'm one metre twenty. Today!",
                View(Place.Bedroom, 1.5f, Mood.Evening,
                    Flat("tape", 330, -20, 130, 850, "#FFD54A", 10),
                    Flat("mark", 330, 270, 200, 14, Color.Red, 6),
                    Text("1.20 m", 100, 630, 270, 380, weight: 800),
                    Friend("jun", 0, Pose.Stand, 1.4f, -430).Feels(Feeling.Proud),
                    // Whoever has a snail on his head is taller.
                    Friend("snail", 0, Pose.Cheer, .55f, 330).Floating())),
        ];
        // A metre is as long for one animal as for the next.
        var quiz = By(new C9_L04_V3_2(), () => AskOnPages(Place.Museum, "jun",
            new QuestionPage("Which animal is too long for the car park?", "blue whale", View(new(Place.Street), 1.2f, 0, 108,
                // It lies across all the places.
                AsOne(SideBySide(6, 330).Select(x => Flat("line", x, -350, 14, 120, Color.White, 4).Floating())),
                Spot("blue whale", 230, -40, 1400, 640, AsOne(Oval(230, -335, 900, 60, "#3A2F5A60"), Whale(230, -70, 1250)),
                    Whale(200, 200, 1250).Wobbles(2, .8f), Buses(200, -180, 1500)),
                Spot("crocodile", -720, -260, 330, 300, Pic("🐊", -720, -260, 330))),
                "Yes, we need two buses for it.") { Wrong = "No, there's room for that one." },
            new QuestionPage("Who is three metres tall and has a long nose?", "elephant", View(Place.Zoo, 1.4f, Mood.Evening,
                Spot("crocodile", -560, -230, 700, 330, Friend("🐊", -560, Pose.Lie, 1.2f, -400)),
                Spot("elephant", 430, 40, 860, 880, Pic("🐘", 430, 50, 1000),
                    Pic("🐘", 480, 50, 1000), Near("ladder", -130, -40, 800), Friend("mei", -130, Pose.Climb, .56f, -20).Floating())),
                "Right, and the ladder fits.") { Wrong = "No. Look for a long nose!" },
            new QuestionPage("Who is five metres long and has a big smile?", "crocodile", View(Place.River, 1.3f, Mood.Evening,
                Spot("Jun", -700, -270, 300, 340, Friend("jun", -700, Pose.Stand, .56f, -430)),
                Spot("crocodile", 240, -20, 1300, 760, Scenic.Stretched("🐊", 240, -10, 1350, 860),
                    Scenic.Stretched("🐊", 240, -10, 1350, 860).Turns(-4, .1f, .2f).Turns(0, .4f, .2f), Pic("💬", -380, 400, 280).Floating().Comes(.3f), Pic("🦷", -380, 415, 120).Floating().Comes(.5f))),
                "Yes. Let's walk away now.") { Wrong = "Me? I'm not that long!" },
            new QuestionPage("Who is one metre twenty today?", "Jun", View(new(Place.Garden), 1.3f, 0, 40,
                // Three metres are too much for this picture.
                Spot("elephant", 470, 40, 900, 940, Pic("🐘", 690, 248, 1475)),
                Flat("tape", -230, -215, 140, 430, "#FFD54A", 10), Text("1.20 m", 42, -230, -40, 140, weight: 800),
                Spot("Jun", -500, -210, 380, 480, Friend("jun", -500, Pose.Stand, .76f, -430),
                    Friend("jun", -500, Pose.Cheer, .84f, -430), Pic("watering-can", -780, 210, 330).Floating().Turns(30, .2f, .5f), Pic("💦", -640, 130, 190).Floating().Comes(.5f))),
                "That's me, and I'm still growing.") { Wrong = "No, three metres is too tall." }));
        const string last = "Now you! Who is how long?";
        var part = new C9_L04_V3
        {
            frames = [.. told.Select(t => t.Line).Append(last).Select(l => new FrameModel { contentList = [l], clipList = [Spoken(l)] })],
        };
        return Scene(part, [.. told.Select(t => t.Page), Later(quiz)]);
    }

    // How far, how long, how fast?
    public Node V4()
    {
        const float foot = -400;
        static Node Stick(string length, float x, float wide) => AsOne(Flat("stick", x, -345, wide, 90, "#FFD54A", 8), Text(length, 64, x, -345, 300, weight: 800));
        static Node Milestone(float x) => AsOne(Flat("post", x, -160, 46, 560, "#8796B5", 8), Flat("board", x, 150, 520, 250, Color.Blue, 40).With(Text("1 km", 170, 0, 0, 500, 220, Color.White, weight: 800)));
        return AskOnPages(Place.Zoo, "bear",
            ToRead("How far is one of Dad's big steps? It's one [metre].", "secret, speed", "Don't jump, Dad! That doesn't count.", new(Place.Park), 1.4f,
                AsOne(Stick("1 m", -206, 420), Pic(Doing("dad", Pose.Walk), -200, 80, 840).Floating()),
                Stick("1 m", -420, 420), Stick("2 m", 10, 420), Friend("dad", -420, Pose.Jump, 1.05f, -300).FacingRight().Moves(10, -300, .2f, .7f)),
            ToRead("A ladybird is tiny! How long is she? Just one [centimetre].", "kilometre, animal card", "And with her baby? One and a half!", new(Place.Garden), 2,
                AsOne(Ruler(-640, -150, 480, 0, 2), Ladybird(-400, -150, 480)),
                Ruler(-640, -150, 480, 0, 2), Ladybird(-400, -150, 480), Ladybird(300, -150, 240).Moves(-400 + 360, -150 + 240 * .39f, .2f, .8f)),
            ToRead("Fox has taken a thousand big steps. That's one [kilometre].", "centimetre, secret", "And who's there already? Snail!", new(Place.Hills, Mood.Evening), 1.4f,
                AsOne(Milestone(110), Friend("fox", -500, Pose.SitOnTheGround, 1.5f, foot).Feels(Feeling.Tired)),
                Milestone(110), Friend("snail", 110, Pose.Wave, .8f, 268).Floating(), Friend("fox", -500, Pose.Fall, 1.3f, foot).Feels(Feeling.Surprised)),
            ToRead("Slow down, Fox! What's your [speed]?", "metre, secret", "Slow down! Your speed is too high.", new(Place.Street), 1.4f,
                AsOne(Friend("fox", -560, Pose.Drive, 1.3f, foot).FacingRight(), Pic("speedometer", 170, 220, 420).Floating()),
                Pic("speedometer", 170, 220, 420).Floating().Wobbles(12, .2f).Wobbles(12, .8f), Friend("fox", -700, Pose.Drive, 1.35f, foot).FacingRight().Feels(Feeling.Shouts).Moves(-240, foot, .1f, .8f), Pic("💨", -760, -270, 380).Floating().Comes(.5f)),
            ToRead("Psst! Don't tell anybody. It's a [secret].", "animal card, speed", "It isn't a secret if all of you know it.", new(Place.Forest, Mood.Night), 1.6f,
                Together("owl", Pose.Whisper, "mouse", -230, 1.7f, -430),
                Friend("bear", -760, Pose.Ears, 1.1f, -330), Friend("rabbit", 300, Pose.Ears, 1.1f, -330), Together("owl", Pose.Whisper, "mouse", -230, 1.4f, -430)),
            ToRead("How old is Snail, and what does she eat? Read her [animal card]!", "centimetre, kilometre", "There's a photo on my animal card.", new(Place.Zoo), 1.5f,
                AsOne(Friend("snail", -600, Pose.Wave, 1.7f, foot), Facts()),
                Friend("snail", -600, Pose.Cheer, 1.7f, foot), Facts().Grows(1.08f, .1f, .3f)));

        // How old she is, and what she eats.
        static Node Facts() => Panel("card", 60, 40, 540, 740, "#FFFBEA",
            Flat("edge", 0, 0, 500, 700, "#FFD98A", 30),
            Flat("sheet", 0, 0, 470, 670, "#FFFBEA", 24),
            Flat("photo", 0, 150, 330, 310, "#BDE8FF", 20),
            Pic("🐌", 0, 150, 280),
            Text("Snail", 80, 0, -60, 440, weight: 800),
            Text("3 years old", 66, 0, -160, 440, weight: 800),
            Text("I eat", 66, -70, -255, 200, weight: 800), Pic("🍓", 90, -250, 120).Floating());
    }

    public Node V5()
    {
        static Node Seen(string sign, Backdrop place, params IEnumerable<IPiece?> with) => Later(Group("seen", 0, 0, 0, 0,
            [Landscape(place), .. with, sign == "" ? null : Panel("sign", 690, 445, 440, 130, Color.Blue, Text(sign, 90, 0, 0, 420, 120, Color.White, weight: 800))]));
        // Wherever the others go, Snail is there already.
        static Node There(float x, float y, float size) => Friend("snail", x, Pose.Wave, size, y).Floating().Meant();
        static Node Sole(float x, float y) => Group("foot", x, y, 210, 300,
            [Oval(0, 0, 210, 300, "#A9714F", "#7F523A"), Oval(0, -50, 130, 130, "#E8C6A6", "#CFA07F"), .. SideBySide(3, 58).Select(toe => Oval(toe, 70 - MathF.Abs(toe) * .3f, 50, 60, "#E8C6A6", "#CFA07F"))]);
        static Node Worktop() => Scenic.Plank(0, -440, 2000, 330);
        // From -600 on, with 60 for each centimetre.
        static Node Ruler() => Group("ruler", 0, -270, 1270, 130,
            [
                Flat("wood", 0, 0, 1270, 130, "#FFE08A", 14),
                .. Enumerable.Range(0, 21).Select(i => Flat("mark", -600 + i * 60, 32, 7, i % 5 == 0 ? 62 : 36, Color.Ink, 2)),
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
                Seen("0.5 cm", new(Place.Kitchen),
                    Worktop(), Ruler(),
                    Oval(-580, -185, 60, 32, "#F6E3B4", "#C79B4E"),
                    Pic("🔍", 30, 20, 560).Floating(),
                    Oval(-38, 88, 300, 140, "#F6E3B4", "#C79B4E").Turned(-20)),
                Seen("18 cm", new(Place.Kitchen),
                    Worktop(), Ruler(),
                    Cut("M -540 -190 C -400 130 400 130 540 -190 L 480 -230 C 330 -70 -330 -70 -480 -230 Z", 16, "#FFE066", "#EDBB2C").At(-60, -155),
                    Oval(-565, 55, 90, 50, "#7A5438").Turned(35),
                    Oval(445, 55, 90, 50, "#7A5438").Turned(-35)),
                Seen("2 m", new(Place.Bedroom, Mood.Evening), Pic("🛏️", -60, 20, 900), Tape(-54, -310, 790, 2), There(-250, 50, .25f)),
                Seen("", new(Place.Bedroom, Mood.Night),
                    Friend("bear", 5, Pose.SleepInBed, 1.2f, -400), Sole(560, -110).Turned(-8).Sized(.8f), Sole(680, -80).Turned(8).Sized(.8f)),
            ]),
            ([
                "It's five metres to the door.",
                "It's one kilometre to school.",
                "It's a hundred kilometres to the sea.",
                "And to the moon? Bring a sandwich!",
            ],
            [
                Seen("5 m", new(Place.LivingRoom), Near("open door", 780, -60, 660), Tape(-40, -345, 1400), Friend("fox", -880, Pose.Walk, .75f, -295).FacingRight().Moves(-600, -295, .2f, 2), There(740, -370, .3f)).Bare(),
                Seen("1 km", new(Place.Hills), Pic("🏫", 420, 40, 250), There(420, 130, .16f), Friend("fox", -640, Pose.RideABike, 1.25f, -420).FacingRight().Moves(-360, -420, .3f, 2)),
                Seen("100 km", new(Place.Beach, Mood.Evening), Friend("fox", -600, Pose.Drive, 1.3f, -420).Moves(-200, -420, .3f, 2), Pic("⛱️", 640, -60, 620), There(560, -400, .9f)),
                Seen("", new(Place.Hills, Mood.Night),
                    Pic("🌕", 400, 130, 620).Floating(), There(400, 380, .55f),
                    Friend("fox", -430, Pose.Hold, 1.4f, -430, "🥪"),
                    Pic("🧳", -30, -260, 300)),
            ]),
            ([
                "Panda walks at four kilometres an hour.",
                "A bus has a speed of fifty.",
                "A plane flies at nine hundred.",
                "And who smells a cake? Panda is already there!",
            ],
            [
                Seen("4 km/h", new(Place.Park), Friend("panda", -700, Pose.Walk, 1.3f, -420).FacingRight().Moves(260, -420, .1f, 6), There(600, -410, .9f)),
                Seen("50 km/h", new(Place.Street), AsOne(There(0, 115, .6f), Pic("🚌", 0, -80, 800)).At(600, 0).Moves(-200, 0, .2f, 2.2f)),
                Seen("900 km/h", new(Place.Sea, Mood.Evening), AsOne(Near("plane", 0, 0, 1500), Oval(60, 20, 190, 190, "#BFE6FF", "#7FC1EE").Edged(14, Color.White), There(60, -55, .62f), Near("long cloud", 60, -350, 1300), Near("cloud", 400, -170, 480)).At(-900, 60).Moves(-60, 130, .2f, 1.5f)),
                Seen("", new(Place.Party),
                    Pic("🎂", 500, -130, 520), There(700, -45, .5f),
                    Friend("panda", -1300, Pose.Run, 1.4f, -430).Moves(60, -430, .6f, .5f),
                    Pic("💨", -480, -200, 400).Comes(1)),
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
        return On(Place.Kitchen, Scene(part, [Worktop(), Ruler(), Friend("snail", 0, Pose.Stand, 1.3f, -205).Floating(), part.s_parent, .. part.s_obj]));
    }

    public Node V7()
    {
        // What is written is seen in the picture, round whoever is drawn there.
        (string Asked, string Before, string After, string Example, Node Seen)[] lines =
        [
            ("What's your name?", "My name is", "", "Jun", Drawn("🧒🏻", 475, 60, 280)),
            ("Where do you live?", "I live in", "", "Beijing", Drawn("🏠", 250, 100, 200)),
            ("What do you eat?", "I eat", "", "noodles", Drawn("🍜", 705, 180, 130)),
            ("How tall are you?", "I'm", "centimetres tall.", "118", Drawn("📏", 705, -10, 120)),
        ];
        static Node Drawn(Sprite what, float x, float y, float size) =>
            Later(Group("seen", x, y, size, size, new PopUp(), Pic(what, 0, 0, size).Floating(), Text("", 48, 0, -size / 2 - 26, 220, weight: 800)));
        const string hungry = "Your card is still hungry. Fill every gap!";
        const float left = -820;
        var fields = lines.Select((line, i) =>
        {
            var isNumber = line.After != "";
            var field = new InputField { Hint = "…", FontSize = 66, Limit = isNumber ? 3 : 14 };
            var wide = isNumber ? 190 : 470f;
            var before = new Label(line.Before, 62) { Weight = 800 }.Measure().X;
            return (field, Row: Group("line", 0, 190 - i * 125, 0, 0,
                Text(line.Before, 62, left + before / 2, 0, before + 10, weight: 800),
                Panel("gap", left + before + 30 + wide / 2, 0, wide, 106, "#FFF3C9", new Node("word") { With = { field, WrongSign(100) } }.Fill(16)),
                isNumber ? Text(line.After, 62, left + before + wide + 300, 0, 500, weight: 800) : null));
        }).ToArray();
        var part = new C9_L04_V7
        {
            wrongClip = Spoken(hungry),
            asked = [.. lines.Select(line => line.Asked)],
            examples = [.. lines.Select(line => line.Example)],
            inputs = [.. fields.Select(f => f.field)],
            rows = [.. fields.Select(f => f.Row)],
            seen = [.. lines.Select(line => line.Seen)],
        };
        return On(Place.Garden, Scene(part,
            // They have their cards, and look at how this one is written.
            View(Place.Garden, 1.4f, Mood.Evening, new[] { "fox", "bear", "mei", "rabbit" }.Zip(SideBySide(4, 400), (who, x) => Friend(who, x + 100, Pose.Stand, .74f, 85).Looks(0, 8).Meant())),
            Panel("card", 0, -80, 1800, 740, "#FFFBEA"),
            AsOne(part.rows),
            PaintBoard(480, 40, 680, 450),
            AsOne(part.seen),
            Friend("snail", -130, Pose.Wave, .75f, -440).Floating(),
            TextButton("button", "Ready!", -560, -340, 420, 120, Color.Green, part.OnButtonClick)));
    }
}
