using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>On the flea market Fox sells his old skates to Zarir, who cleans them and sells them back to him. Fox is very happy with them.</summary>
public sealed partial class C9_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The flea market", "⛸️");

    public override Place[] Places =>
    [
        Place.Street,
        Place.SchoolYard,
        Place.Market,
        Place.LivingRoom,
        Place.Shop,
        Place.Market,
        Place.Park,
        Place.Street,
        Place.Street,
    ];

    public override string ShopGoods => "🪀📻🕰️📚🫖🎩";

    public override string[] Hosts => ["fox", "zarir", "mei", "mum", "zarir", "fox", "fox", "owl", "jun"];

    public override Word[] Words =>
    [
        new("second-hand", SecondHand),
        new("necklace", "📿"),
        new("piggy bank", Piggy),
        new("cheaper", Cheaper),
        new("better", Better),
        new("bargain", Bargain),
    ];

    public override Phrase[] Phrases => ["This one is cheaper than that one.", "Have you got a better one?"];

    public override Phrase[] Tale =>
    [
        ("Fox sells his old skates.", "🧸"),
        ("An hour later he sees wonderful skates on another table, and buys them.", "🧸"),
        ("They fit perfectly!", "🧸"),
    ];

    const string
        SecondHand = "teddy with a patch",
        Cheaper = "the cheaper hat",
        Better = "the better kite",
        Bargain = "a full box for a dollar",
        Piggy = "piggy-bank",
        Leaky = "umbrella with holes",
        BlueSkate = "blue skate",
        BlueSkates = "two blue skates",
        Bike = "bike without its front wheel",
        Sock = "one sock",
        NoodleNecklace = "necklace of noodles";

    [ModuleInitializer]
    internal static void Paint()
    {
        // They were Fox's for three winters.
        Sprite.Paint(BlueSkate, 512, () => Group("", 0, 0, 512, 512, Blue(0, 0, 500), Pic("⭐", 10, -10, 130)));
        Sprite.Paint(BlueSkates, 512, () => Group("", 0, 0, 512, 512, Blue(70, 60, 400), Pic("⭐", 78, 52, 100), Blue(-60, -50, 400), Pic("⭐", -52, -58, 100)));
        Sprite.Paint(Bike, 512, canvas =>
        {
            ((Sprite)"🚲").Paint(canvas, new(0, 0, 512, 512));
            using (var nothing = new SkiaSharp.SKPaint { IsAntialias = true, BlendMode = SkiaSharp.SKBlendMode.Clear }) canvas.DrawCircle(104, 358, 92, nothing);
            Drawn.Line(canvas, "M 152 236 L 108 352", "#8796B5", 20);
        });
        Sprite.Paint(SecondHand, () => [Pic("🧸", -50, 40, 500), Pic("patch", -50, -40, 150), Pic("price $1", 110, -210, 340)]);
        // What the word means is the larger one.
        Sprite.Paint(Cheaper, () =>
        [
            Pic("top-hat #3D7BFF", 180, 160, 200),
            PriceTag("$5", 180, 0, 120),
            Pic("top-hat #E0455A", -90, 60, 420),
            PriceTag("$2", -80, -190, 210),
        ]);
        Sprite.Paint(Better, () =>
        [
            Pic("🪁", -80, 70, 470),
            Pic("🪁", 190, -190, 230).Turned(100),
            Pill("hole", 182, -182, 76, 68, Color.Ink),
        ]);
        Sprite.Paint(Bargain, () =>
        [
            Pic("🎸", -130, 140, 260),
            Pic("⚽", 20, 150, 200),
            Pic("📚", 150, 130, 220),
            Pic("open-box", 0, -70, 500),
            Pic("price $1", 60, -190, 330),
        ]);
        Sprite.Paint(Leaky, () =>
        [
            Pic("☂️", 0, 0, 590),
            .. new Vector2[] { new(-180, 60), new(-110, 130), new(-60, 50), new(-10, 170), new(30, 90), new(90, 150), new(130, 50), new(190, 80) }
                .Select(at => Pill("hole", at.X, at.Y, 40, 40, "#FFFDF5")),
        ]);
        Sprite.Paint(Sock, () => [Group("left one", 0, 0, 520, 600, new Mask(), Pic("🧦", 245, -110, 1050))]);
        Sprite.Paint(NoodleNecklace, () =>
        [
            Scenic.Cord("#8A5A3C", 12, Enumerable.Range(0, 61).Select(i => new Vector2(230 * MathF.Sin(i * MathF.Tau / 60), 20 - 230 * MathF.Cos(i * MathF.Tau / 60)))),
            .. Enumerable.Range(0, 15).Select(i => i * 24 - 168f).Select(angle =>
                Flat("noodle",
                    230 * MathF.Sin(angle * MathF.PI / 180),
                    -230 * MathF.Cos(angle * MathF.PI / 180) + 20,
                    angle == 72 ? 36 : 78, 58, ((angle + 168) / 24 % 5) switch { 0 => "#F0453A", 1 => "#FFB81F", 2 => "#35AE58", 3 => "#3D7BFF", _ => "#B04FE0" }, 24).Turned(angle)),
        ]);
    }

    static Node Blue(float x, float y, float size) => Group("skate", x, y, size, size, new Picture("⛸️") { Color = "#7FB4FF", Touchable = false });

    // A thing on a table; a light behind it shows that it is spoken about.
    static Node Thing(string name, Sprite picture, float x, float y, float size, params IEnumerable<Node> joke) => Later(Group(name, x, y, size, size,
        new PopUp(),
        Later(Group("right", 0, 0, size, size, [Pic("soft light", 0, 0, size * 1.7f).Floating(), Pic("✨", size * .52f, size * .42f, size * .3f).Floating(), .. joke])),
        Pic(picture, 0, 0, size)));

    // It hangs down before those who stand at the table.
    static Node Cloth(Color color) => AsOne([Scenic.Box(0, -380, 2100, 420, 0, color, color.Darker(.16f)), .. SideBySide(12, 176).Select((x, i) => Scenic.Oval(x, -200, 176, 110, i % 2 == 0 ? "#FFF6E0" : color.Lighter(.25f), i % 2 == 0 ? "#F0DDB8" : color)), Scenic.Box(0, -182, 2100, 40, 12, color.Lighter(.2f), color),
        // Some of what is for sale hangs there.
        .. new (Sprite Thing, float X)[] { ("👜", -840), ("🧣", -560), ("🪀", -290), ("👒", 0), ("🧤", 290), ("👛", 560), ("🪁", 840) }.SelectMany(hung => new[] { Scenic.Cord("#8A5A3C", 7, new(hung.X, -190), new(hung.X, -240)), Pic(hung.Thing, hung.X, -295, 130).Floating() })]);

    static Node Before(params IEnumerable<Node> who) => Group("section", 0, 0, World.Width, World.Height, who);

    // What is spoken about stands large at the edge of its table, where its small one was.
    static Node Close((Sprite Thing, float X, float Y, float Size) thing)
    {
        const float zoom = 1.9f, larger = 1.35f, middle = World.Width / 2 * (1 - 1 / zoom);
        var size = thing.Size * zoom;
        return Pic(thing.Thing, (thing.X - Math.Clamp(thing.X, -middle, middle)) * zoom, thing.Y * zoom + size * (larger - 1) / 2, size * larger);
    }

    public Node V1()
    {
        const string welcome = "Welcome to the flea market!", none = "No fleas, I promise.", used = "Everything is second-hand!";
        (Sprite Thing, float X, float Y, float Size)[] things =
        [
            (BlueSkates, -800, 0, 200),
            ("🎩", -630, -5, 180),
            (NoodleNecklace, -460, -5, 180),
            (Piggy, -290, -5, 180),
            ("🕰️", -130, -5, 190),
            ("📻", 190, -5, 190),
            ("broken-chair", 30, -240, 260),
            ("☂️", 370, 0, 190),
            (Bike, 480, -240, 300),
            ("🫖", 550, -5, 180),
            (BlueSkates, 770, 0, 200),
        ];
        (string Who, string Line, Node[] Seen)[] told =
        [
            ("fox happy", "My old skates? Two dollars, and they're yours, Zarir!", [Together("fox", Pose.ShakeHands, "zarir", 180, 1.1f)]),
            ("mei surprised", "There's still a rabbit in this hat.", [Pic("🐰", -333, 290, 230).Comes(1), Friend("mei", 380, Pose.Cheer, 1.15f)]),
            ("grandma proud",
                "What a necklace! It was mine once.",
                [Friend("grandma", 460, Pose.Clap, 1.15f)]),
            ("jun happy", "This piggy bank rattles!",
                [Friend("jun", -460, Pose.Listen, 1.15f), Coin(10, 300, 140, 110).Comes(1.2f), Coin(50, 410, 20, 110).Comes(1.6f)]),
            ("bear", "This clock is right. Twice a day!", [Friend("bear", -500, Pose.Point, 1.15f), Friend("snail", 480, size: 1.3f)]),
            ("mouse happy",
                "The radio only knows Grandpa's songs.",
                [Friend("mouse", -430, Pose.Dance, 1.3f), Friend("grandpa", 500, Pose.Dance, 1.1f)]),
            ("panda surprised",
                "Three legs are cheaper than four. Now I know why.",
                [Friend("panda", 440, Pose.SitOnTheGround, 1.2f), Pic("💥", 240, -240, 190).Comes(.2f).Leaves(1)]),
            ("rabbit happy",
                "This umbrella is better. It has only one hole.",
                [
                    Friend("rabbit", -460, Pose.PointUp, 1.2f),
                    Pic("💧", 20, 100, 90).Moves(20, -290, .8f, .8f),
                    Pic("💧", 20, 100, 90).Moves(20, -290, 2, .8f),
                ]),
            ("dad proud",
                "What a bargain! Where's the front wheel?",
                [Friend("dad", -520, Pose.Clap, 1.1f).Does(Pose.Think, 1.8f), Pic("🛞", 340, -260, 170).Moves(1150, -260, 1, 2).Turns(-700, 1, 2)]),
            ("mum", "I'd like the teapot, but a bird lives in it.", [Friend("mum", -480, Pose.Mouth, 1.1f), Pic("🐦", 130, 330, 170).Comes(1.8f)]),
            ("fox happy", "Zarir, your skates are wonderful! Three dollars? They fit perfectly!",
                [
                    Friend("fox", -420, Pose.Cheer, 1.2f),
                    Friend("zarir", 160, Pose.Hold, 1.15f, holds: "🧽").Feels(Feeling.Shy),
                    Pic("✨", 560, 150, 170),
                    Pic("✨", 760, 40, 120),
                ]),
        ];
        var part = new C9_L16_V1 { introList = [welcome, none, used], introClip = Spoken($"{welcome} {none} {used}", "fox") };
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        part.sectionNo = -1;
        // Later others stand before the tables.
        var sellers = Group("sellers", 0, 0, 0, 0,
            Friend("fox", -470, Pose.Wave, 1.1f, Ground + 110),
            Friend("zarir", 480, Pose.Bow, 1.1f, Ground + 110).Does(Pose.Cheer, 3));
        var scene = Tours.Of(part, new Backdrop(Place.Park),
            [
                sellers,
                Table(-470, Ground, 850, 250, "#F0833A"),
                Table(480, Ground, 800, 250, "#7D55E0"),
                Group("things", 0, 0, 0, 0, things.Select((t, i) => Thing($"thing {i + 1}", t.Thing, t.X, t.Y, t.Size))),
            ],
            things.Select(t => ViewOf(t.X, t.Y, 1.9f)),
            told.Select((t, i) => Before([things[i].Y < -100 ? AsOne() : Close(things[i]), .. t.Seen, things[i].Y < -100 ? AsOne() : Cloth(things[i].X < 0 ? "#F0833A" : "#7D55E0")]).With(new Instead { of = sellers })));
        scene.Add(Group("Intro", 0, 0, 0, 0));
        return scene;
    }

    public Node V2()
    {
        // What happens around a thing while Zarir praises it.
        (Sprite Thing, string Line, Node[] Joke)[] things =
        [
            ("🧩", "A thousand pieces! Well, nine hundred and ninety-nine.",
                [Pic("🐕", 150, -60, 230).Moves(560, -60, .8f, 1.6f), Pic("🧩", 60, -60, 80).Moves(470, -60, .8f, 1.6f)]),
            ("🎸", "It has three strings. That's cheaper than six.", [Friend("mouse", 0, Pose.PlayTheGuitar, .7f, -150), Pic("🎵", -190, 130, 110).Comes(.8f)]),
            ("📷", "Smile! It's full of old smiles.",
                [.. new Sprite[] { "😁", "😄", "😆" }.Select((smile, i) => Pic(smile, i * 130 - 130, 160 - i % 2 * 40, 130).Comes(.4f + i * .5f))]),
            ("📕", "The last page is gone. That's more exciting!", [Pic("🐐", -130, -40, 260), Pic("📄", -230, -20, 90).Wobbles(14, .4f).Wobbles(14, 1.2f)]),
            ("🪔", "Rub it, please. It's just dusty.", [Pic("🧽", -40, -20, 110).Bobs(90, 0, .2f).Bobs(90, 0, 1), Pic("🧞", -10, 90, 240).Comes(1.2f)]),
            ("🥾", "These second-hand boots know the way to school.",
                [Pic("🏫", 410, 10, 260), Pic("🥾", -130, -50, 160).Moves(50, -50, .4f, 2), Pic("🥾", 10, -50, 160).Moves(200, -50, .6f, 2)]),
            ("☎️", "You can't carry it, so you can't lose it.", [Friend("bear", 60, Pose.Pull, .56f, -170, "☎️").Feels(Feeling.Effort)]),
            ("🏺", "It's from Egypt. Or from my aunt.", [Pic("🐪", -140, 10, 250), Friend("grandma", 150, Pose.Wave, .5f, -150).Comes(1.4f)]),
            ("🪁", "It's better than the one in that tree.", [Pic("🌳", -200, 60, 320), Pic("🪁", -190, 110, 130).Turned(120)]),
            ("🧸", "Shh! He isn't for sale. He only fell asleep here.", [Pic("💤", -90, 130, 170).Bobs(0, 30, .3f, .8f)]),
        ];
        const string closer = "Come closer, dear customers!", works = "I have everything, and some of it works.";
        var part = new C9_L16_V2
        {
            introList = [closer, works],
            introClip = Spoken($"{closer} {works}", "zarir"),
            contentList = [.. things.Select(t => t.Line)],
            clipList = Spoken(things.Select(t => t.Line), "zarir"),
        };
        Vector2[] at = [.. InRows(10, 5, 268, 330, 215, 30)];
        // What he praises is seen from near, where it belongs. Whoever goes far has room to the right.
        Backdrop[] dreams =
        [
            new(Place.LivingRoom), new(Place.Theatre), new(Place.Party), new(Place.Farm), new(Place.Desert, Mood.Evening),
            new(Place.Street), new(Place.Hills), new(Place.Desert), new(Place.Park), new(Place.Bedroom, Mood.Night),
        ];
        Node[] jokes = [.. things.Select((t, i) => Later(AsOne(
            Photo(View(dreams[i], 1.2f, 0, 0), 215, 20, 1360),
            Group("near", i is 0 or 5 ? -130 : 215, -40, 0, 0, Near(i, Pic(t.Thing, 0, 0, 235), t.Joke)).Sized(i is 0 or 5 ? 1.7f : 2))))];
        foreach (var joke in jokes) joke.Touchable = false;
        // Somebody has the guitar and the telephone, and the boots are on their way. The genie comes from behind his lamp.
        static Node[] Near(int which, Node thing, Node[] joke) => which switch { 1 or 5 or 6 => joke, 4 => [.. joke, thing], _ => [thing, .. joke] };
        return On(Place.SchoolYard, Scene(part,
        [
            Named("Owner", AsOne(Friend("zarir", -750, Pose.Point, 1.1f))),
            Flat("back", 215, 80, 1380, 740, "#E9DFFB", 0),
            .. SideBySide(2, 1380).Select(x => Flat("post", 215 + x, 60, 34, 830, "#A9704A", 14)),
            .. SideBySide(10, 144).Select((x, i) => Flat("awning", 215 + x, 425, 144, 130, i % 2 == 0 ? "#7D55E0" : Color.White, 30)),
            .. new[] { 60f, -270 }.Select(y => Flat("board", 215, y, 1420, 44, "#C98E5C", 16)),
            Named("Main", AsOne(things.Select((t, i) =>
            {
                var thing = Thing($"thing {i + 1}", t.Thing, at[i].X, at[i].Y, 235);
                thing["right"].Add(new ComesAlive { Does = jokes[i], Stays = false });
                return thing.With(Named("button", Group("", 0, 0, 250, 290, new Shape { Color = Color.Clear }).Calls(part.OnClickItem, i)));
            }))),
            .. jokes,
        ]));
    }

    public Node V3()
    {
        (string First, string Second, Node[] Seen)[] told =
        [
            ("Two necklaces! This one is cheaper than that one.", "It's made of noodles.",
                [
                    Friend("mei", -560, Pose.Point, 1.15f),
                    Pic("📿", 330, 40, 330),
                    PriceTag("$9", 330, -180, 110),
                    PriceTag("$1", -60, -180, 110),
                    Pic("🍜", 640, -250, 210).Comes(3.4f),
                ]),
            ("Have you got a better one?", "This hat has a bite in it.",
                [Friend("mei", -520, Pose.Think, 1.15f), Pill("bite", 104, -136, 132, 121, Scenic.Pastels[1]), Pic("🐐", 620, -180, 400)]),
            ("This violin is older than Grandpa.", "It sounds like him, too.",
                [Friend("mei", -560, Pose.Ears, 1.15f), Friend("grandpa", 520, Pose.PlayTheViolin, 1.1f)]),
            ("The piggy bank is so heavy!", "Oh! Somebody lives in it.",
                [Friend("mei", -560, Pose.Knees, 1.15f).Feels(Feeling.Effort).Feels(Feeling.Surprised, 2.2f)]),
            ("A second-hand sock for ten cents!", "The other foot costs more.",
                [Friend("mei", -560, Pose.Clap, 1.15f), PriceTag("10¢", 60, -210, 120), Friend("fox", 560, Pose.Jump, 1.1f).Feels(Feeling.Worried)]),
            ("A box, and nobody knows what's in it.", "That's a bargain, or a frog.",
                [Friend("mei", -560, Pose.Listen, 1.15f).Feels(Feeling.Surprised, 3.2f), Pic("🐸", 0, 60, 200).Comes(3).Moves(420, -250, 3.8f, .6f)]),
        ];
        Sprite[] things = [NoodleNecklace, "👒", "🎻", Piggy, Sock, "🎁"];
        var part = new C9_L16_V3();
        Tell(part, [.. told.SelectMany(t => new[] { t.First, t.Second })]);
        Vector2[] at = [.. InRows(6, 3, 560, 420, 0, 60)];
        return Tours.Of(part, new Backdrop(Place.Market),
            [
                // One stall beside the other.
                .. at.Select((p, i) => AsOne(
                [
                    Scenic.Box(p.X, p.Y, 556, 350, 0, Scenic.Pastels[i % 5].Lighter(.3f), Scenic.Pastels[i % 5]),
                    .. SideBySide(2, 544).Select(x => Scenic.Box(p.X + x, p.Y - 10, 18, 350, 6, "#C98E5C", "#A9704A")),
                    .. SideBySide(8, 70).Select((x, stripe) => Scenic.Box(p.X + x, p.Y + 150, 72, 62, 22, stripe % 2 == 0 ? Scenic.Strong[i % 5].Lighter(.2f) : "#FFFDF5", stripe % 2 == 0 ? Scenic.Strong[i % 5] : "#E9E2D2")),
                    Scenic.Box(p.X, p.Y - 138, 560, 84, 8, Scenic.Strong[i % 5].Lighter(.35f), Scenic.Strong[i % 5].Lighter(.1f)), Scenic.Box(p.X, p.Y - 100, 572, 18, 6, "#E0B58C", "#B97B4B"),
                ])),
                Group("things", 0, 0, 0, 0, things.Select((thing, i) =>
                {
                    var node = Thing($"thing {i + 1}", thing, at[i].X, at[i].Y - (i == 1 ? 42 : i == 2 ? 10 : 0), 220);
                    node.Show();
                    if (i == 3) node.Add(Later(Named("image", Group("", 0, 0, 220, 220,
                        Pill("window", 0, 0, 130, 110, "#6B3B4F"),
                        Pic("coin 50", -25, -30, 50),
                        Pic("coin 10", 25, -32, 50),
                        Pic("🐭", 0, 10, 84)))));
                    return node;
                })),
            ],
            at.Select(p => ViewOf(p.X, p.Y, 2.2f)),
            told.Select(t => Before(t.Seen)));
    }

    public Node V4() => NameThem([Place.Bedroom, Place.LivingRoom, Place.Room, Place.Market, Place.Hills, Place.Street],
    [
        new("second-hand", SecondHand, "He was loved by somebody before me.", ""),
        new("necklace", "📿", "I counted the pearls twice. One is a pea.", ""),
        new("piggy bank", Piggy, "He eats coins, and he never says thank you.", ""),
        new("cheaper", Cheaper, "This hat is cheaper, so I can buy two.", ""),
        new("better", Better, "My kite is better when there is some wind.", ""),
        new("bargain", Bargain, "All this for a dollar? And I get the box, too?", ""),
    ],
        AsOne(Stands.Up("mei", Pose.Wave, -60, .46f), Stands.Up("mouse", Pose.Cheer, 74, .3f), AsOne(Pic("🧸", -50, -60, 130), Pic("patch", -50, -82, 42)).Moves(60, -10, .3f, .8f)),
        AsOne(Stands.Up("grandma", Pose.Clap, -50, .44f), Pic("📿", 80, -40, 120).Wobbles(10, .3f)),
        AsOne(Pic(Piggy, 0, -30, 210).Grows(1.2f, .8f, .3f), Coin(50, 0, 260, 80).Moves(0, 60, .1f, .6f).Leaves(.8f)),
        AsOne(Friend("mouse", 0, Pose.Cheer, .5f, -112, wears: "top-hat #E0455A"), Pic("top-hat #E0455A", 100, -70, 90).Comes(.5f)),
        AsOne(Pic("🪁", 0, 20, 240).Bobs(0, 70, .2f, .7f), Pic("🍃", -260, 0, 80).Moves(140, 30, .1f, 1.4f)),
        AsOne(Stands.Up("bear", Pose.Clap, 50, .46f), Pic(Bargain, -70, -50, 150)));

    public Node V8()
    {
        // Behind the table stand those who wait; beside them is what they do with their thing.
        (string Name, Sprite Picture, string Owner, Node Waits, Node[] Has, string Line)[] pairs =
        [
            ("piggy bank", Piggy, "jun",
                Friend("jun", 0, Pose.Hold, 1, -400, holds: "🪙"),
                [Friend("jun", -30, Pose.Cheer, 1, -400), Pic(Piggy, 60, -170, 170).Grows(1.2f, 1, .3f), Coin(50, 60, 150, 80).Moves(60, -90, .3f, .6f).Leaves(1)],
                "The piggy bank wants a child who saves."),
            ("necklace", "📿", "giraffe",
                Pic("🦒", 0, -70, 520),
                [Pic("🦒", 0, -70, 520).Wobbles(5, .4f), Pic("📿", -82, -30, 190)],
                "The necklace looks for a long neck."),
            ("book", "📕", "mei",
                Friend("mei", 0, Pose.Hold, 1, -400, holds: "✏️"),
                [Friend("mei", 0, Pose.Hold, 1, -400, holds: "📕").Feels(Feeling.Happy), Pic("✏️", 60, -100, 120).Bobs(-70, -20, .4f).Bobs(-70, -20, 1.1f)],
                "Who reads a book without an end and writes one?"),
            ("chair", "broken-chair", "mouse",
                Friend("mouse", 0, Pose.Cheer, 1.15f, -400),
                [Pic("broken-chair", 0, -170, 300), Friend("mouse", 0, Pose.Sit, .9f, -190)],
                "The chair with three legs needs somebody very light."),
            ("drum", "🥁", "bear",
                AsOne(Pic("cave", 0, -60, 470), Friend("bear", 0, Pose.Stand, .72f, -300)),
                [Pic("cave", 0, -60, 470), Friend("bear", 0, Pose.Drum, .72f, -290), Pic("🎵", -100, 150, 110).Bobs(0, 40, .4f).Bobs(0, 40, 1.1f)],
                "This drum wants a house with no neighbours."),
        ];
        const string over = "The market is nearly over.", looking = "Every old thing is looking for a new friend.";
        var part = new C9_L16_V8
        {
            contentList = [over, looking],
            clipList = Spoken([over, looking]),
            problems = [.. pairs.Select(p => Ask(p.Line, $"{p.Name},{p.Owner}"))],
        };
        float[] places = [.. SideBySide(5, 290)];
        Node[] owners = [.. pairs.Zip(places, (p, x) => LooseThings.PlaceFor(p.Owner, 215 + x, 165, 280, 380,
            [p.Waits], Named(p.Name, AsOne([new Instead { of = p.Waits }, .. p.Has]))))];
        return On(Place.Street, Scene(part,
        [
            Host(),
            Flat("cable", 215, 462, 1560, 6, "#5B4A7A", 3),
            .. SideBySide(9, 180).Select((x, i) => Pill("lamp", 215 + x, 428, 52, 66, Scenic.Strong[i % 5].Lighter(.3f))),
            .. owners,
            Flat("table", 215, -215, 1480, 290, "#7D55E0", 30),
            Flat("top", 215, -90, 1500, 50, "#9B7BE8", 20),
            // Each lies below somebody else.
            .. part.Lays([.. pairs.Select(p => (p.Name, p.Picture))], 210, pairs.Select((_, i) => new Vector2(215 + places[(i * 2 + 3) % 5], -228)), owners),
        ])).In(Mood.Evening);
    }
}
