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
        TornKite = "kite with a torn hole",
        BittenHat = "hat with a bite",
        NoodleNecklace = "necklace of noodles";

    [ModuleInitializer]
    internal static void Paint()
    {
        // They were Fox's for three winters.
        Sprite.Paint(BlueSkate, 512, () => Group("", 0, 0, 512, 512, Blue(0, 0, 500), Pic("⭐", 10, -10, 130)));
        Sprite.Paint(BlueSkates, 512, () => Group("", 0, 0, 512, 512, Blue(70, 60, 400), Pic("⭐", 78, 52, 100), Blue(-60, -50, 400), Pic("⭐", -52, -58, 100)));
        Sprite.Paint(Bike, 512, canvas =>
        {
            Drawn.Torn(canvas, "🚲", "M 12 358 a 92 92 0 1 0 184 0 a 92 92 0 1 0 -184 0 Z");
            Drawn.Line(canvas, "M 152 236 L 108 352", "#8796B5", 20);
        });
        // One looks through what is missing.
        Sprite.Paint(TornKite, 512, canvas => Drawn.Torn(canvas, "🪁", "M 132 168 L 190 164 L 206 108 L 236 170 L 292 196 L 250 222 L 262 300 L 214 256 L 156 284 L 170 220 Z"));
        Sprite.Paint(BittenHat, 512, canvas => Drawn.Torn(canvas, "👒", "M -10 350 a 56 56 0 1 0 112 0 a 56 56 0 1 0 -112 0 Z M 66 322 a 36 36 0 1 0 72 0 a 36 36 0 1 0 -72 0 Z M 62 388 a 36 36 0 1 0 72 0 a 36 36 0 1 0 -72 0 Z"));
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
            Pic(TornKite, 190, -190, 230).Turned(100),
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
        Sprite.Paint(Sock, () =>
        [
            Scenic.Cut("M -40 -270 H 160 V 40 Q 160 110 100 160 L -20 250 Q -130 310 -200 236 Q -250 160 -170 100 L -76 30 Q -40 0 -40 -60 Z", 20, "#5EE39A", "#2FB873"),
            Scenic.Box(60, 210, 230, 56, 24, "#FFE36B", "#F2B93A"), Scenic.Box(60, 120, 206, 34, 10, "#FFE36B", "#F2B93A"),
            Scenic.Oval(-140, -190, 150, 130, "#4F8DF5", "#2F62D0"), Scenic.Oval(104, -64, 110, 130, "#4F8DF5", "#2F62D0"),
        ]);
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

    // It hangs down before those who stand at the table, and other things for sale hang there each time.
    static Node Cloth(Color color, int which) => AsOne(
    [
        Scenic.Box(0, -380, 2100, 420, 0, color, color.Darker(.16f)),
        .. SideBySide(12, 176).Select((x, i) => Scenic.Oval(x, -200, 176, 110, i % 2 == 0 ? "#FFF6E0" : color.Lighter(.25f), i % 2 == 0 ? "#F0DDB8" : color)), Scenic.Box(0, -182, 2100, 40, 12, color.Lighter(.2f), color),
        .. new Sprite[] { "👜", "🧣", "🪀", "👒", "🧤", "👛", "🪁" }.Where((_, i) => (i + which) % 7 < 3).Zip(SideBySide(3, 620), (hung, x) => AsOne(Scenic.Cord("#8A5A3C", 7, new(x, -190), new(x, -230)), Pic(hung, x, -290, 160).Floating())),
    ]);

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
                [Pic("broken-chair", -160, -130, 660), Friend("panda", 440, Pose.SitOnTheGround, 1.5f, -420), Pic("💥", 200, -240, 190).Comes(.2f).Leaves(1)]),
            ("rabbit happy",
                "This umbrella is better. It has only one hole.",
                [
                    Friend("rabbit", -460, Pose.PointUp, 1.2f),
                    Pic("💧", 20, 100, 90).Moves(20, -290, .8f, .8f),
                    Pic("💧", 20, 100, 90).Moves(20, -290, 2, .8f),
                ]),
            ("dad proud",
                "What a bargain! Where's the front wheel?",
                [Friend("dad", -560, Pose.Clap, 1.3f, -430).Does(Pose.Think, 1.8f), Pic(Bike, 130, -90, 740), Pic("🛞", 700, -240, 260).Moves(1150, -240, 1.4f, 2).Turns(-700, 1.4f, 2)]),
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
        // They sell from morning to night.
        Backdrop[] days =
        [
            new(Place.Park), new(Place.Theatre), new(Place.Garden), new(Place.Street), new(Place.SchoolYard), new(Place.Party),
            new(Place.Park), new(Place.River, Mood.Rain), new(Place.Street, Mood.Evening), new(Place.Garden, Mood.Evening), new(Place.Market, Mood.Night),
        ];
        var scene = Tours.Of(part, new Backdrop(Place.Park),
            [Group("things", 0, 0, 0, 0, things.Select((t, i) => Thing($"thing {i + 1}", t.Thing, t.X, t.Y, t.Size)))],
            things.Select(t => ViewOf(t.X, t.Y, 1.9f)),
            told.Select((t, i) => things[i].Y < -100
                ? Before([Landscape(days[i], 1.5f, 0, 60), .. t.Seen])
                : Before([Landscape(days[i], 1.7f, 0, 260), Close(things[i]), .. t.Seen, Cloth(Scenic.Strong[i * 3 % 5], i)])));
        scene.Add(Named("Intro", Heap()));
        return scene;
    }

    // Between the two who sell lies all that they have.
    static Node Heap()
    {
        (Sprite Thing, float X, float Y, float Size)[] heap =
        [
            ("☂️", 190, 190, 380), ("🕰️", -150, 120, 320), ("🎩", 20, 250, 260),
            (Bike, -300, -70, 470), ("broken-chair", 310, -60, 400), ("📻", 20, -50, 360),
            (BlueSkates, -380, -260, 360), (NoodleNecklace, 420, -260, 300), ("🫖", 180, -260, 330), (Piggy, -110, -250, 350),
        ];
        return View(new(Place.Park), 1.4f, 0, 60,
        [
            Friend("fox", -700, Pose.Wave, 1.45f, -430),
            Friend("zarir", 740, Pose.Stand, 1.45f, -430).Does(Pose.Cheer, 3),
            Scenic.Oval(0, -370, 1150, 170, "#7D55E0", "#5B39B8"),
            .. heap.Select((t, i) => Pic(t.Thing, t.X, t.Y, t.Size).Floating().Comes((heap.Length - i) * .18f)),
        ]);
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
        static Node At(Backdrop where, float zoom, params IEnumerable<IPiece?> there) => View(where, zoom, 0, 60, there);
        (string First, string Second, Node Seen)[] told =
        [
            ("Two necklaces! This one is cheaper than that one.", "It's made of noodles.",
                At(new(Place.Market), 1.4f,
                    Friend("mei", -640, Pose.Point, 1.4f, -430),
                    Table(260, -430, 1080, 240, "#7D55E0"),
                    Pic(NoodleNecklace, 0, 40, 460).Floating(), PriceTag("$1", 0, -250, 140),
                    Pic("📿", 530, 20, 420).Floating(), PriceTag("$9", 530, -250, 140),
                    Friend("mouse", 0, Pose.Eat, .72f, -170, "🍜").Floating().Comes(4.4f))),
            ("Have you got a better one?", "This hat has a bite in it.",
                At(new(Place.Market, Mood.Evening), 1.7f,
                    Friend("mei", -620, Pose.Think, 1.4f, -430),
                    Table(-60, -430, 560, 230, "#57C568"), Pic(BittenHat, -60, -40, 560).Floating().Mirrored(),
                    Friend("🐐", 560, Pose.Eat, 1.5f, -420), Scenic.Oval(264, -345, 110, 50, "#FFD9A0", "#E0A060").Turned(20))),
            ("This violin is older than Grandpa.", "It sounds like him, too.",
                At(new(Place.Street, Mood.Evening), 1.3f,
                    Friend("mei", -620, Pose.Ears, 1.2f, -420),
                    Friend("grandpa", 0, Pose.PlayTheViolin, 1.5f, -430),
                    Friend("black cat", 600, Pose.Cheer, 1.3f, -410), Pic("🎵", 330, 250, 170).Turned(30).Comes(3), Pic("🎶", 760, 330, 190).Turned(-20).Comes(3.5f))),
            ("The piggy bank is so heavy!", "Oh! Somebody lives in it.",
                At(new(Place.Market), 1.6f,
                    Friend("mei", -520, Pose.Knees, 1.4f, -430).Feels(Feeling.Effort).Feels(Feeling.Surprised, 2.2f),
                    Friend("mouse", 210, Pose.Cheer, .9f, 60).Floating().Comes(2.4f),
                    Pic(Piggy, 230, -90, 760))),
            ("A second-hand sock for ten cents!", "The other foot costs more.",
                At(new(Place.SchoolYard), 1.4f,
                    Friend("mei", -600, Pose.Clap, 1.3f, -430),
                    Pic(Sock, -130, -20, 480).Floating(), PriceTag("10¢", -130, -300, 130),
                    Friend("fox", 480, Pose.Hold, 1.4f, -430, holds: Sock).Feels(Feeling.Proud), PriceTag("$99", 480, -300, 150).Comes(2.8f))),
            ("A box, and nobody knows what's in it.", "That's a bargain, or a frog.",
                At(new(Place.Market, Mood.Night), 1.5f,
                    Friend("mei", -430, Pose.Listen, 1.4f, -430).Feels(Feeling.Surprised, 3.2f),
                    Friend("🐾🐸", 260, Pose.Cheer, .8f, -160).Floating().Comes(3.6f).Moves(260, 80, 3.6f, .4f),
                    Pic("🎁", 260, -160, 560))),
        ];
        Sprite[] things = [NoodleNecklace, "👒", "🎻", Piggy, Sock, "🎁"];
        var part = new C9_L16_V3();
        Tell(part, [.. told.SelectMany(t => new[] { t.First, t.Second })]);
        Vector2[] at = [.. InRows(6, 3, 560, 420, 0, 60)];
        return Tours.Of(part, new Backdrop(Place.Market),
            [Group("things", 0, 0, 0, 0, things.Select((thing, i) => Shown(Thing($"thing {i + 1}", thing, at[i].X, at[i].Y, 300))))],
            at.Select(p => ViewOf(p.X, p.Y, 1)),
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
                Pic("🦒", 0, -175, 560),
                [Pic("🦒", 0, -175, 560).Wobbles(5, .4f), Pic("📿", -88, -130, 200)],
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
                AsOne(Pic("cave", 0, -185, 520), Friend("bear", 0, Pose.Stand, .8f, -400)),
                [Pic("cave", 0, -185, 520), Friend("bear", 0, Pose.Drum, .8f, -400), Pic("🎵", -100, 150, 110).Bobs(0, 40, .4f).Bobs(0, 40, 1.1f)],
                "This drum wants a house with no neighbours."),
        ];
        const string over = "The market is nearly over.", looking = "Every old thing is looking for a new friend.";
        var part = new C9_L16_V8
        {
            contentList = [over, looking],
            clipList = Spoken([over, looking]),
            problems = [.. pairs.Select(p => Ask(p.Line, $"{p.Name},{p.Owner}"))],
        };
        float[] places = [.. SideBySide(5, 365)];
        Node[] owners = [.. pairs.Zip(places, (p, x) => LooseThings.PlaceFor(p.Owner, x, 190, 350, 560,
            [p.Waits], Named(p.Name, AsOne([new Instead { of = p.Waits }, .. p.Has]))))];
        Vector2[] lie = [.. pairs.Select((_, i) => new Vector2(places[(i * 2 + 3) % 5] * .92f, -262))];
        // Each lies below somebody else, and leaves a coin there.
        var homes = part.Lays([.. pairs.Select(p => (p.Name, p.Picture))], 230, lie, owners).ToArray();
        var paid = lie.Select(at => Later(Pic("🪙", at.X, at.Y - 40, 130))).ToArray();
        foreach (var (thing, coin) in part.dragItemList.Zip(paid)) thing.Add(new Instead { of = coin });
        return On(Place.Street, Scene(part,
        [
            Landscape(new(Place.Street, Mood.Evening), 1.2f, 0, 50),
            Pic("scenery/fairy lights", -560, 410, 900).Floating(), Pic("scenery/fairy lights", 560, 410, 900).Floating(),
            .. owners,
            // What nobody has bought lies on a rug.
            Scenic.Oval(0, -335, 1800, 210, "#A98BF0", "#6A45C8"), Scenic.Oval(0, -333, 1700, 170, "#8A64E0", "#7D55E0"),
            .. paid,
            .. homes,
        ])).In(Mood.Evening);
    }
}
