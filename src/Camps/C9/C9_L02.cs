using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Animals show what they wear. The chameleon wins, if only somebody could find him.</summary>
public sealed partial class C9_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The peacock's tail", "🦚");

    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Jungle,
        Place.Zoo,
        Place.Museum,
        Place.Garden,
        Place.Beach,
        Place.Circus,
        Place.Classroom,
        Place.Circus,
    ];

    public override string ShopGoods => "👗🧣👒🧥👔🧦";

    public override string[] Hosts => ["owl", "mei", "owl", "owl", "rabbit", "fox", "pip", "mei", "zarir"];

    public override Word[] Words =>
    [
        new("peacock", Peacock),
        new("chameleon", "chameleon"),
        new("fur", Fur),
        new("fish scales", "fish-scales"),
        new("golden", Golden),
        new("silver", Silver),
        new("pattern", Pattern),
    ];

    public override Phrase[] Phrases => [("What does its skin look like?", "🐍"), ("It has golden scales and a red tail.", "🐠")];

    public override Phrase[] Tale => ["Peacock opens his tail, and everybody claps.", "\"I can do better,\" says Chameleon, and nobody can see him any more."];

    // What the chameleon wears, one after the other.
    static readonly string[] Skins = ["#57C568", "#3DBE9B", "#6FD25A", "#B5D93A", "#FFC93C", "#FF7FA8"];

    const string SilverFish = "silver fish", Peacock = "🐾🦚";

    const string Eye = "peacock's eye", Golden = "golden things", Silver = "silver things", Pattern = "patterned-cloth", Fur = "a cat and her comb";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Eye, () => [Oval(0, 0, 560, 580, "#FFE27A", "#EFA82E"), Oval(0, -20, 360, 380, "#3FA9E8", "#2474C4"), Oval(0, -40, 190, 210, "#173A6B")]);
        Sprite.Paint(Golden, () => [Box(0, -210, 590, 180, 26, "#D9506B", "#9C2A45"), Pic("🏆", -185, 10, 300), Pic("🔔", 185, 10, 280), Pic("👑", 0, -20, 230)]);
        Sprite.Paint(Fur, () => [Pic("cat laughs", -40, -20, 560), Pic("scenery/comb", 190, 130, 230).Floating().Turned(30)]);
        Sprite.Paint(Silver, () => [.. new[] { -220, 220 }.Select(leg => Box(leg, -220, 44, 160, 10, "#A9704A", "#8A5A3C")), Box(0, -125, 596, 70, 26, "#C98E5C", "#A9704A"), Pic("🍴", -150, 90, 380), Pic("🥄", 160, 90, 370), Pic(Dyed("🪙", "#B9C6DA"), 0, -10, 170)]);
    }

    static Node Shown(string name, params IEnumerable<IPiece?> with) => Named(name, Group("", 0, 0, World.Width, World.Height, with));

    public Node V1()
    {
        (string Who, string[] Lines)[] frames =
        [
            ("owl", ["Welcome to the colour show!", "Tonight nobody needs a costume!"]),
            ("🐟", ["My fish scales are silver.", "They shine like a hundred little spoons."]),
            ("🐅", ["My fur has a black pattern.", "No other tiger wears the same one!"]),
            ("🐸", ["My skin is green and wet.", "Don't hold me, or I … oops!"]),
            ("🐞", ["Red wings with black spots.", "Small, but very smart!"]),
            ("🦚", ["Wait until you see my tail!", "It has more than a hundred golden eyes."]),
            ("chameleon", ["I can do better.", "One, two, three …", "Where am I?"]),
        ];
        var part = new C9_L02_V1
        {
            frames = [.. frames.Select(f => new FrameModel { contentList = f.Lines, clipList = [Spoken(string.Join(' ', f.Lines), f.Who)] })],
        };
        Node[] pages =
        [
            Shown("0", Friend("owl", 0, Pose.Bow, 1.3f).Does(Pose.Cheer, 2), Pic("🌳", -880, -60, 620), Pic("🌳", 880, -60, 620)),
            // Out of his glass box and back again.
            Shown("1", Landscape(new(Place.Theatre), 1.4f, 0, 60),
                Pic(SilverFish, 180, 130, 820).Bobs(0, 90, .3f, .5f).Bobs(0, 90, 2.6f, .6f),
                Flat("glass", 180, -340, 1060, 200, "#9FDCF5", 30), Flat("rim", 180, -235, 1100, 26, Color.White, 13),
                Pic("✨", 560, 250, 200).Comes(.7f), Pic("✨", -190, 130, 150).Comes(1),
                Friend("pip", -640, Pose.Hold, 1.2f, -430, "🥄").Feels(Feeling.Surprised)),
            Shown("2", Landscape(new(Place.Theatre), 1.8f, -200, 60),
                Pic("🐅", 250, -20, 1000).Floating().Wobbles(2, .4f),
                Friend("mei", -620, Pose.TakeAPhoto, 1.2f, -430)),
            Shown("3", Landscape(new(Place.Theatre), 1.6f, 200, 60),
                Friend("owl", 100, Pose.Hold, 1.45f, -450, "🐸").Leaves(2.6f),
                Friend("owl", 100, Pose.Cheer, 1.45f, -450).Feels(Feeling.Surprised).Appears(2.6f),
                Pic("🐸", 60, -60, 300).Comes(2.6f).Moves(-250, 300, 2.6f, .5f).Moves(-600, -200, 3.1f, .6f)),
            // She chooses the best seat.
            Shown("4", Landscape(new(Place.Theatre), 2, 0, 60),
                Friend("fox", 0, Pose.Stand, 2.1f, -880).Feels(Feeling.Surprised).Meant(),
                Pic("🐞", 1100, 400, 360).Floating().Moves(0, 330, .2f, 1.1f)),
            Shown("5",
                Landscape(new(Place.Theatre), 1.4f, 0, 60),
                Pic(Peacock, 60, -190, 420).Moves(60, 10, .9f, 1).Grows(2.35f, .9f, 1),
                Pic("✨", -330, 330, 190).Floating().Comes(2), Pic("✨", 470, 360, 230).Floating().Comes(2.3f),
                Friend("bear", -660, Pose.Clap),
                Friend("pip", 760, Pose.Clap).Feels(Feeling.Surprised)),
            Shown("6", Landscape(new(Place.Theatre), 1.5f, 100, 60), Pic("chameleon laughs", 60, -60, 900).Floating(), Friend("fox", -700, Pose.Think, 1.05f, -430), Friend("owl", 780, Pose.Eyes, .95f, -430)),
        ];
        (Color, float, float)[] hiding = [("#69B04E", -790, 60), ("#9FDCF5", 560, -130), ("#F0902F", 330, 190), ("#8A5A3C", 100, 350), ("#4C8FD0", 260, -250), ("#FFD23F", 770, 230)];
        Hide(pages, hiding);
        return On(Place.Theatre, Scene(part,
        [
            .. pages.Select((page, i) => i == 0 ? page : Later(page)),
            Later("closing", Page(Place.Theatre,
                Blinking(-570, 190),
                Friend("fox", -330, Pose.UseATelescope, 1.05f),
                Friend("owl", 230, Pose.Crawl, 1),
                Friend("pip", 640, Pose.Think))),
            new Animator
            {
                First = "-",
                Motions =
                [
                    new()
                    {
                        Name = "spread",
                        Length = 1.6f,
                        Tracks =
                        [
                            .. from feather in Enumerable.Range(0, 7)
                               select Track.Of($"5/fan/{feather}", Moves.Turn, (0, 0), (1.3f, (feather - 3) * 27)),
                        ],
                    },
                ],
            },
        ]));
    }

    // On every page the chameleon has the colour of what is behind him, and waits to be found.
    static void Hide(IEnumerable<Node> pages, (Color Skin, float X, float Y)[] places)
    {
        foreach (var (page, at) in pages.Zip(places)) page.Add(Pic(Dyed("chameleon", at.Skin), at.X, at.Y, 290).Floating().Wobbles(5, 1.9f));
    }

    // Two eyes, and nobody around them.
    static Node Blinking(float x, float y)
    {
        var eyes = Group("eyes", 0, 0, 0, 0, new[] { -55, 55 }.SelectMany(side => new[]
        {
            Oval(side, 0, 84, 92, "#FFF6C9"),
            Oval(side, 0, 34, 44, Color.Ink),
        }));
        return Group("eyes", x, y, 0, 0, eyes, new Animator
        {
            Motions = [new() { Length = 2.4f, Loop = true, Tracks = [Track.Of("eyes", Moves.ScaleY, (0, 1), (1.8f, 1), (1.95f, .06f), (2.1f, 1))] }],
        });
    }

    public Node V2()
    {
        (string Line, Node Page)[] pages =
        [
            ("This leaf has legs. It's an insect!",
                Page(Place.Jungle, Friend("mei", -480, Pose.Kneel, 1.2f), Group("insect", 250, -230, 300, 200,
                    [
                        .. SideBySide(6, 42).Select((x, i) => Flat("leg", x, -60, 12, 90, "#4F8A3B", 6).Turned(i < 3 ? -14 : 14)),
                        Pic("🍃", 0, 30, 270),
                    ]).Moves(820,
                    -230,
                    1.6f,
                    3))),
            ("White fur on white snow. I can only see a nose!",
                Page(Place.Snow,
                    AsOne(Oval(130, 10, 150, 150, "#FBFDFF", "#E3ECF7"), Oval(530, 10, 150, 150, "#FBFDFF", "#E3ECF7"), Oval(330, -190, 620, 460, "#FBFDFF", "#DCE8F5"), Oval(330, -90, 110, 80, Color.Ink)).Leaves(2.4f),
                    Pic("🐻‍❄️", 330, -40, 660).Floating().Comes(2.4f),
                    Pic("snowdrift", 330, -330, 1100).Floating(),
                    Friend("mei", -500, Pose.TakeAPhoto, 1.2f))),
            ("What does this snake look like? Like sand with eyes!",
                Page(Place.Desert,
                    Pic(Dyed("🐍", "#EBC07A"), 330, -260, 760).Moves(330, -40, 1.2f, 1.2f),
                    Oval(330, -430, 900, 300, "#F2CF8E", "#E0B068"),
                    Friend("mei", -480, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Surprised))),
            ("Is it a piece of wood? No, it's Owl!",
                Page(Place.Forest,
                    Pic("🪵", 330, -250, 460),
                    Friend("owl", 330, Pose.Stand, 1, -190).Dressed("#8F6B4A", "#7A583B", shoes: "#7A583B").Feels(Feeling.Asleep).Feels(Feeling.Surprised, 2),
                    Friend("mei", -460, Pose.PointUp, 1.2f))),
            ("The octopus was brown. Now it's red!",
                Page(Place.UnderSea,
                    Friend("mei", -430, Pose.Swim, 1.15f, -60),
                    Pic("🪨", 640, -230, 330),
                    Pic(Dyed("🐙", "#F0364F"), 380, -60, 560),
                    Pic(Dyed("🐙", "#9A6A4B"), 380, -60, 520).Leaves(1.6f))),
            ("Fox, get up! Your log has teeth!",
                Page(Place.River,
                    Pic("🐊", 330, -230, 640),
                    Friend("fox", 380, Pose.Sit, 1.05f, -170).Does(Pose.Run, 1.8f).Feels(Feeling.Scared, 1.8f).Moves(1200, -260, 1.9f, 1.5f),
                    Friend("mei", -560, Pose.Shout, 1.15f))),
            ("And who is sitting on my head?",
                View(new(Place.Forest), 1.6f, 0, 60, Friend("mei", 0, Pose.Shrug, 1.35f, -520).Looks(0, 10), Pic(Dyed("chameleon", "#FF8FB8"), 0, 330, 420).Floating().Wobbles(4, .8f))),
        ];
        Hide(pages.Select(p => p.Page), [("#74B868", 770, 240), ("#E4EDF7", -110, -280), ("#E3B36C", -170, -300), ("#6FBF55", 740, -290), ("#A3ADBB", 740, -40), ("#86BF5E", -190, -270)]);
        var part = new C9_L02_V2();
        Tell(part, [.. pages.Select(p => p.Line)]);
        var leaves = Group("", 0, 0, World.Width, World.Height,
        [
            new Backdrop(Place.Jungle),
            Friend("mei", 0, Pose.TakeAPhoto, 1.2f),
            .. from row in Enumerable.Range(0, 4)
               from column in Enumerable.Range(0, 7)
               let x = (column - 3) * 310 + row % 2 * 90
               select Pic("🌿", x, 420 - row * 270, 470).Turned(row * 40 + column * 25).Moves(x < 0 ? x - 1300 : x + 1300, 420 - row * 270, .5f, 1),
        ]);
        return Scene(part, [.. pages.Select(p => Later(p.Page)), Named("BG", leaves)]);
    }

    // Everybody is where he likes to be. In the green tree the green chameleon is hard to see.
    public Node V3()
    {
        (string Name, Sprite Picture, float X, float Y, float Size, Func<Node, Node> Does, string Right, string Wrong)[] animals =
        [
            ("peacock", PictureOf("peacock"), -370, -110, 380, him => him.Grows(1.25f, .2f, .5f).Wobbles(6, .9f),
                "Yes, and now you may clap.", "I never hide. Everybody must see me!"),
            ("chameleon", PictureOf("chameleon"), 560, 195, 290, him => him.Moves(560, 700, .8f, .8f),
                "Oh no! How did you find me?", "You can see me? Then it's not my turn."),
            ("tiger", "🐅", 80, 190, 300, him => him.Grows(1.4f, .1f, .4f).Wobbles(6, .6f),
                "Roar! Nice to meet you.", "Not me. I was washing my fur."),
            ("fish", "🐟", -50, -230, 300, him => him.Bobs(0, 190, .2f, .4f).Bobs(0, 190, 1.4f, .4f),
                "Blub! I have silver scales and a grey tail.", "I can't come. I have no legs!"),
            ("frog", "🐸", 290, -190, 294, him => him.Bobs(60, 190, .2f).Bobs(-60, 190, 1),
                "Ribbit! Thank you.", "Not me, but I like your finger."),
            ("ladybird", "🐞", 795, 30, 290, him => him.Moves(700, 300, .2f, .7f).Moves(800, 15, 1.4f, .7f),
                "You have good eyes!", "I'm too small for that."),
        ];
        var name = Panel("word", 200, 420, 470, 130, Color.White, new Label("", 84) { Weight = 800, Touchable = false }, new OnlyWithText());
        var part = new C9_L02_V3
        {
            answerText = name.Get<Label>(),
            cards =
            [
                .. animals.Select(a => new Card
                {
                    _identifier = a.Name,
                    _rightdescription = a.Right,
                    _rightaudio = Spoken(a.Right, a.Picture.Name),
                    _wrongdescription = a.Wrong,
                    _wrongaudio = Spoken(a.Wrong, a.Picture.Name),
                }),
            ],
            cardTransList = [.. animals.Select(a =>
            {
                Sprite look = a.Name switch { "chameleon" => Dyed("chameleon", Skins[^1]), "fish" => SilverFish, _ => a.Picture };
                var waits = Named("normal", a.Name == "chameleon" ? Changing(a.Size) : AsOne(Pic(look, 0, 0, a.Size)));
                var does = a.Does(Pic(look, a.X, a.Y, a.Size));
                return Group(a.Name, a.X, a.Y, a.Size, a.Size,
                    new Shape { Color = Color.Clear },
                    Later("highlight", AsOne(Oval(0, -a.Size * .4f, a.Size, 50, "#FFE27A99"))),
                    waits,
                    Later("init", AsOne(ShadowOf(a.Picture, a.Size))),
                    Later(Group("right", -a.X, -a.Y, 0, 0, new Instead { of = waits }, does)),
                    WrongSign(a.Size * .6f));
            })],
            problems =
            [
                Ask("Who opens his tail like a fan?", "peacock"),
                Ask("Who never closes his eyes, even in bed?", "fish"),
                Ask("Whose fur has orange and black stripes?", "tiger"),
                Ask("Whose skin must never get dry?", "frog"),
                Ask("Whose wings are red with black spots?", "ladybird"),
                Ask("First his skin was green, then yellow. Where is he now?", "chameleon"),
            ],
        };
        // Whoever is found comes near, and Owl has to live with it.
        var near = new Dictionary<string, Node>
        {
            ["peacock"] = View(new(Place.Park), 1.3f, 0, 40, Pic(Peacock, 130, -10, 840).Wobbles(6, .2f).Wobbles(6, .9f), Friend("owl", -740, Pose.Clap, 1.05f, -410)),
            ["chameleon"] = View(new(Place.Jungle), 1.3f, 0, 40, Friend("owl", -560, Pose.Eyes, 1.2f, -410), Pic(Dyed("chameleon", Skins[^1]), 300, -40, 900).Floating().Moves(420, -40, .1f, 1)),
            ["tiger"] = View(new(Place.Zoo), 1.4f, 0, 40, Friend("owl", -600, Pose.Ears, 1.1f, -410).Trembles(.1f), Pic("tiger laughs", 260, 0, 1000).Wobbles(3, .1f)),
            ["fish"] = View(new(Place.River), 1.3f, 0, 40, Pic(SilverFish, 520, -400, 660).Moves(520, 60, .1f, .5f), Pic("💦", 790, -200, 300).Floating().Comes(.3f), Pic("💦", 250, -200, 330).Floating().Mirrored().Comes(.3f), Friend("owl", -640, Pose.Shelter, 1.1f, -410)),
            ["frog"] = View(new(Place.Garden, Mood.Rain), 1.4f, 0, 40, Friend("owl", -330, Pose.Shrug, 1.2f, -430).Feels(Feeling.Surprised), Pic("🐸", 100, -200, 400).Floating().Moves(-330, 310, .1f, .5f)),
            ["ladybird"] = View(new(Place.Meadow), 1.8f, 0, 60, Friend("owl", 0, Pose.Stand, 1.9f, -760).Feels(Feeling.Surprised).Meant(), Pic("🐞", 800, 430, 330).Floating().Moves(0, 60, .1f, .8f)),
        };
        Hide(near.Where(n => n.Key != "chameleon").Select(n => n.Value), [("#86C765", -400, -310), ("#86C765", -270, -270), ("#86C765", -150, -280), ("#F1F4F2", 700, -200), ("#8CCB62", 700, -290)]);
        foreach (var card in part.cardTransList) card["right"].Add(new ComesAlive { Does = Later(near[card.Name]), Stays = false });
        return On(Place.Zoo, Scene(part,
        [
            Pic("🌳", 560, 90, 660),
            Pic("🪨", 80, -10, 400),
            Oval(130, -300, 620, 190, "#8FDCFF", "#3D9BFF"),
            Oval(270, -300, 220, 70, "#6CCB7D", "#3FA45B"),
            Pic("🌻", 800, -150, 380),
            Host(),
            .. part.cardTransList,
            AsOne(near.Values),
            name,
        ]));

        // With every question he has another colour.
        static Node Changing(float size) => AsOne([new TurnsWithQuestions(), .. Skins.Select((c, i) => Pic(Dyed("chameleon", c), 0, 0, size)).Select((him, i) => i == 0 ? him : Later(him))]);
    }

    public Node V4() => TellAndAsk(
    [
        Taught("peacock", "The peacock opens his long tail behind him.", "Who needs a lot of room when he turns round?"),
        Taught("chameleon", "The chameleon looks up and down at the same time.", "Whose two eyes look two ways?"),
        Taught("fur", "Bear's fur keeps him warm in winter.", "What does Bear wear, even in bed?"),
        Taught("fish scales", "Fish scales lie like tiles on a roof.", "What covers a fish from head to tail?"),
        Taught("golden", "The king's bell is golden.", "What colour shines like the sun?"),
        Taught("silver", "This spoon is silver.", "What colour shines like the moon?"),
        Taught("pattern", "Dots and stripes make a pattern.", "Stripes, dots, squares: what does Grandma knit into a scarf?"),
    ],
    [
        Page(Place.Park,
            Pic(Peacock, 40, -220, 300).Moves(40, -60, .2f, .9f).Grows(2, .2f, .9f)),
        Page(Place.Jungle,
            Pic("chameleon", 65, -100, 470),
            ChameleonsEye(-10, 30, 16),
            ChameleonsEye(140, 30, -16),
            Pic("🪰", -190, 480, 90).Moves(-60, 125, .2f, 1),
            Pic("🐜", 600, -300, 100).Moves(230, -250, .2f, 1)),
        Page(new Backdrop(Place.Snow, Mood.Snow),
            // Today he wears only his fur.
            Friend("bear", -60, Pose.Cheer, .74f).Feels(Feeling.Content).Dressed("#A9745A", "#A9745A", shoes: "#8E5F47"),
            Friend("fox", 240, Pose.Shoulders, .62f).Feels(Feeling.Worried).Wobbles(4, .3f, .1f).Wobbles(4, .9f, .1f)),
        Page(Place.UnderSea, Pic(SilverFish, 20, -20, 560).Bobs(0, 30, .4f)),
        Page(Place.Castle,
            Friend("dad", -80, Pose.Wave, .7f, wears: "👑"),
            Pic("🔔", 190, -20, 270).Wobbles(16, .2f, .25f).Wobbles(16, 1.3f, .2f),
            Pic("✨", 330, 90, 100).Comes(.6f)),
        Page(Place.Kitchen,
            Friend("mouse", -60, Pose.Cheer, 1),
            Pic("🥄", 200, -100, 430).Turned(-20),
            Pic("✨", 290, 70, 110).Comes(.5f)),
        Page(Place.LivingRoom,
            Friend("grandma", -80, Pose.Hold, .74f, holds: "🧶"),
            Pic(Pattern, 900, -100, 330).Moves(210, -100, .2f, 1.1f))
    ],
    [
        // Each of them shows it off somewhere else.
        View(Place.Castle, 1.3f, Mood.Day, Pic(Peacock, 0, 0, 860).Wobbles(6, .3f).Wobbles(6, .9f)),
        View(Place.Jungle, 1.3f, Mood.Evening, Pic("chameleon", 0, -40, 760), Pic("🦋", -330, 300, 200).Floating().Moves(-160, 380, .3f, .8f), Pic("🐞", 640, -300, 160).Moves(270, -330, .3f, 1)),
        View(Place.Bedroom, 1.3f, Mood.Night, Friend("bear", 0, Pose.Sleep, 1.2f, -310).Dressed("#A9745A", "#A9745A", shoes: "#8E5F47"), Friend("mouse", 640, Pose.Run, 1, -400).Feels(Feeling.Tired).Moves(250, -400, .3f, .9f)).Bare(),
        View(Place.River, 1.3f, Mood.Day, Pic(SilverFish, 0, -500, 760).Moves(0, 60, .1f, .5f), Pic("💦", -330, -260, 300).Floating().Comes(.3f), Pic("💦", 330, -260, 300).Floating().Mirrored().Comes(.3f)),
        View(Place.Theatre, 1.3f, Mood.Day, Pic("🔔", 0, 60, 560).Floating().Wobbles(16, .2f, .25f).Wobbles(16, 1.2f, .2f), Friend("dad", 640, Pose.Ears, 1, -400, wears: "👑").Moves(430, -400, .2f, .5f)),
        View(Place.Garden, 1.3f, Mood.Night, Pic("🥄", 0, 0, 760).Floating().Turned(-10), Pic("🌕", 330, 360, 230).Floating(), Friend("mouse", -250, Pose.Comb, 1, -400), Pic("✨", 130, 260, 200).Floating().Comes(.5f)),
        View(Place.Snow, 1.3f, Mood.Day, Friend("🦒", 0, Pose.Stand, 1.05f, -430), Pic(Pattern, 0, 900, 330).Floating().Moves(0, -20, .3f, .7f), Friend("grandma", -300, Pose.Hold, .85f, -400, "🧶")),
    ]);

    // Each of them turns as it likes.
    static Node ChameleonsEye(float x, float y, float up) => Group("eye", x, y, 0, 0,
        Oval(0, 0, 84, 84, "#FFF6C9", "#F0D878"),
        Oval(0, 0, 36, 40, Color.Ink).Moves(0, up, .6f, .3f));

    public Node V5()
    {
        var scene = ShadowsAndQuestions(
        [
            new("butterfly", "🦋", "The butterfly has a pattern on its wings.", "Who was a caterpillar in spring?"),
            new("swan", "🦢", "This swan was once a grey baby.", "Who has the longest white neck?"),
            new("parrot", "🦜", "The parrot wears all his colours at once.", "Who says hello, hello, hello?"),
            new("crab", "🦀", "The crab has a hard red coat.", "Who never walks forward?"),
            new("bee", "🐝", "The bee's yellow coat is made of fur.", "Who makes our honey?"),
        ]);
        scene[0].WithoutCards(
            Flat("wall", 0, 225, 1800, 430, "#F2C9A0", 16),
            AsOne(Bricks().Select(at => Box(at.X, at.Y, 150, 54, 12, "#F7D8B5", "#EDBE92"))),
            Flat("roof", 0, 455, 1900, 60, "#C9674A", 16));
        scene[0]["excercise"].Add(new InThrees());
        scene[0].Get<IntroDragPart>()!.isNear = scene[0].Get<IntroDragPart>()!.isGlad = true;
        // Only the question says who is meant. The chameleon knows it, too, and wears the answer's colour.
        foreach (var (i, piece) in scene[1].Children.Select(page => page.Child("shadow")).OfType<Node>().ToArray().Index())
        {
            piece.DestroyChildren();
            if (piece.Get<Shape>() is { } card) (card.Color, card.Shadow) = (Color.Clear, 0);
            piece.With(Near("bough", 0, 190, 900), Pic(Dyed("chameleon", Skins[i]), 0, 60, 330).Floating());
        }
        // Three large cards at a time, and whoever is found shows himself.
        var quiz = scene[1].Get<IntroTestPart>()!;
        Node[] cards = [.. quiz.testPanel!.Children];
        foreach (var card in cards)
        {
            card.Zoom = 1.9f;
            // They have come themselves.
            if (card.Get<Shape>() is { } sheet) (sheet.Color, sheet.Border, sheet.Shadow) = (Color.Clear, 0, 0);
        }
        foreach (var (i, page) in scene[1].Children.Where(page => page.Name == "question").Index())
            page.Add(new LaysThreeCards { cards = cards, first = Array.FindIndex(cards, card => card.Name == quiz.problems[i]._answer), turn = i });
        var shows = new Dictionary<string, Node>
        {
            ["butterfly"] = View(new(Place.Garden), 1.4f, 0, 40, Pic("🦋", 130, 60, 860).Floating().Wobbles(12, .1f).Wobbles(12, 1), Friend("rabbit", -620, Pose.Cheer, 1.1f, -420)),
            ["swan"] = View(new(Place.River), 1.5f, 0, 60, Pic("🦢", 160, -40, 860).Floating(), Pic("🧣", 20, 700, 300).Floating().Moves(20, 60, .1f, .5f), Friend("rabbit", -600, Pose.Laugh, 1.1f, -420)),
            ["parrot"] = View(new(Place.Jungle), 1.4f, 0, 40, Pic("🦜", 330, 30, 860).Floating().Wobbles(6, .1f), Friend("fox", -420, Pose.Ears, 1.2f, -420)),
            ["crab"] = View(new(Place.Beach), 1.5f, 0, 60, Pic("🦀", -330, -120, 700).Moves(330, -120, .1f, 1.6f), Friend("rabbit", -660, Pose.Walk, 1, -420)),
            ["bee"] = View(new(Place.Meadow), 1.4f, 0, 40, Pic("🐝", 330, 60, 760).Floating().Bobs(0, 50, .1f), Friend("bear", -400, Pose.Eat, 1.2f, -420, "🍯")),
        };
        foreach (var card in cards) card["right"].Add(new ComesAlive { Does = Later(shows[card.Name]), Stays = false });
        scene[1].Add(AsOne(shows.Values));
        scene[1].ToldOn(
            Page(Place.Garden,
                Pic("🌻", 480, -110, 520),
                Pic("🦋", -100, 230, 430).Moves(200, 60, .2f, 1.4f).Wobbles(10, 1.8f),
                Friend("rabbit", -560, Pose.Eyes, 1.1f)),
            Page(Place.River,
                Pic(Dyed("🐥", "#9AA3AF"), 160, -190, 260).Leaves(1.5f),
                Pic("🦢", 160, -110, 520).Comes(1.5f),
                Friend("rabbit", -560, Pose.Point, 1.1f).Feels(Feeling.Surprised, 1.5f)),
            Page(Place.Jungle,
                Pic("🦜", 220, -40, 560).Wobbles(5, .6f),
                Friend("fox", -500, Pose.Paint, 1.1f).Feels(Feeling.Surprised, 1)),
            Page(Place.Beach,
                Pic("🦀", 240, -190, 430).Bobs(0, -20, 1, .1f),
                Pic("🥥", 240, 640, 200).Moves(240, 60, .2f, .8f).Moves(640, 260, 1, .4f).Moves(760, -280, 1.4f, .5f),
                Friend("rabbit", -560, Pose.Head, 1.1f)),
            Page(Place.Meadow,
                Pic("🌷", 620, -210, 380),
                Pic("🐝", 640, 120, 430).Moves(140, -10, .2f, 1.2f),
                Friend("mouse", -260, Pose.Point, 1.2f).Does(Pose.Cheer, 1.8f)));
        return scene;
    }

    static IEnumerable<Vector2> Bricks() =>
        from row in Enumerable.Range(0, 6)
        from column in Enumerable.Range(0, 11)
        select new Vector2(-830 + column * 162 + row % 2 * 40, 50 + row * 68);

    // The sheet on Fox's easel, which is large enough for all to see.
    static Node Easel(params IEnumerable<IPiece?> painted) => Group("easel", 360, 60, 0, 0,
        Flat("leg", -170, -280, 26, 300, "#A9704A", 10).Turned(-9),
        Flat("leg", 170, -280, 26, 300, "#A9704A", 10).Turned(9),
        Flat("board", 0, 0, 660, 520, "#C98E5C", 20),
        Flat("sheet", 0, 0, 610, 470, Color.White, 10),
        Group("painted", 0, 0, 0, 0, painted),
        Pic("🖌️", -310, -60, 130));

    static Node[] GoldenFish() =>
    [
        Group("scales", 0, 0, 0, 0,
        [
            Oval(-40, 0, 360, 210, "#FFD54A", "#F0A52A"),
            .. InRows(12, 4, 62, 56, -20, 0).Select(at => Oval(at.X, at.Y, 58, 50, "#FFE98A", "#F3B93A")),
        ]),
        Group("tail", 190, 0, 0, 0, Oval(20, 50, 130, 80, Color.Red).Turned(35), Oval(20, -50, 130, 80, Color.Red).Turned(-35)),
        Group("eye", -160, 35, 0, 0, Oval(0, 0, 56, 60, Color.White), Oval(-6, 0, 28, 34, Color.Ink)),
    ];

    public Node V6()
    {
        var fish = GoldenFish();
        Node[] colours = [Pic("chameleon", 0, 0, 400), Pic(Dyed("chameleon", "#FFC93C"), 0, 0, 380), Pic(Dyed("chameleon", "#E5484D"), 0, 0, 380)];
        return Story(
            ([("pip", "I can see a strange fish!")],
                Page(Place.Beach,
                    Friend("pip", -60, Pose.UseATelescope, 1.2f).FacingRight(),
                    // Out of the wave, and into it again.
                    Group("fish", 620, -330, 0, 0, AsOne(GoldenFish()).Sized(.8f).Turned(-30)).Moves(560, 60, .4f, .7f).Moves(500, -330, 2.8f, .7f),
                    Near("swell", 560, -330, 900),
                    Friend("fox", -700, Pose.Paint, 1.05f))),
            ([("fox", "What does its skin look like?")],
                Page(Place.Beach,
                    Easel(),
                    Friend("fox", -200, Pose.Point, 1.2f).FacingRight(),
                    Friend("pip", -680, Pose.UseATelescope, 1))),
            ([("pip happy", "It has golden scales and a red tail.")],
                Page(Place.Beach,
                    Easel([.. fish.Select(Later), new C9_L02_V6_S1 { obj = fish, intervals = [1, 1, .5f] }]),
                    Friend("fox", -200, Pose.Point, 1.2f).FacingRight(),
                    Friend("pip", -680, Pose.PointUp, 1))),
            ([("fox", "And what's that on its nose?")],
                Page(Place.Beach,
                    Easel([.. GoldenFish(), Pic(Dyed("chameleon", "#3D9BFF"), -235, 0, 170).Comes(.7f)]),
                    Friend("fox", -200, Pose.Point, 1.2f).FacingRight(),
                    Friend("pip", -680, Pose.UseATelescope, 1))),
            ([("pip surprised", "That's a chameleon! Paint him, quick!")],
                Page(Place.Beach,
                    Easel([.. colours.Select(Later), new C9_L02_V6_S2 { obj = colours, intervals = [1, 1, 1] }]),
                    Friend("fox", -200, Pose.Point, 1.2f).FacingRight().Feels(Feeling.Surprised, 3),
                    Friend("pip", -680, Pose.Jump, 1))),
            ([("fox proud", "Finished! This is the chameleon.")],
                Page(Place.Beach,
                    Easel(Blinking(60, 40)),
                    Friend("fox", -240, Pose.Point, 1.2f).FacingRight(),
                    Friend("pip", -680, Pose.Clap, 1),
                    Friend("bear", 830, Pose.Clap, .9f))));
    }

    public Node V7() => Song("pip",
        ("Golden, silver, green and blue!",
            Page(Place.Circus,
            [
                .. new (string Who, Color Colour)[] { ("fox", "#FFC93C"), ("bear", "#C3D0DE"), ("panda", "#57C568"), ("zarir", "#3D9BFF") }
                    .Select((f, i) => Friend(f.Who, -290 + i * 340, Pose.Dance, 1, -410).Dressed(f.Colour).Comes(.1f + i * .4f)),
                Friend("pip", -720, Pose.Sing, 1.1f, -420),
            ])),
        ("Fur and fish scales, feathers, too!",
            Page(Place.Circus, Friend("bear", -460, Pose.Dance, 1.1f), Pic("goldfish-bowl", 60, -190, 360), Friend("pip", 520, Pose.Dance, 1.2f))),
        ("Open your tail and turn around!",
            Page(Place.Circus, Pic(Peacock, 120, -20, 760).Leaves(1.3f), Pic(Peacock, 120, -20, 760).Mirrored().Appears(1.3f).Leaves(1.8f), Pic(Peacock, 120, -20, 760).Appears(1.8f), Friend("pip", -600, Pose.Dance, 1.1f))),
        ("Where's the chameleon? Not a sound!",
            Page(Place.Circus,
                Blinking(330, 250),
                Pic("🪑", -420, -230, 280),
                Pic("🪑", 100, -230, 280),
                Friend("fox", -640, Pose.Crawl, 1.1f),
                Friend("pip", 330, Pose.Mouth, 1.05f),
                Friend("bear", 700, Pose.Kneel, 1))));

    public Node V8() => SpellThem(
        (Taught("fur", "Fur is warm and soft.", "A cat wears it, and you stroke it."), "ao"),
        (Taught("silver", "Silver looks like moonlight.", "It's the colour of forks and coins."), "ao"),
        (Taught("golden", "Golden things are for kings.", "It's the colour of a crown."), "ai"),
        (Taught("pattern", "What a wild pattern, Grandma!", "Dot, stripe, dot, stripe. What's that?"), "oi")).AndThere(
        View(new(Place.LivingRoom), 1.7f, 0, 60,
            Pic("cat sleeps", 120, 60, 1150).Floating().Wobbles(2, .4f),
            Friend("mouse", 300, Pose.Sleep, 1, -150).Comes(.4f), Pic("💤", 600, 290, 200).Comes(.8f)),
        View(new(Place.Garden, Mood.Night), 1.3f, 0, 60,
            Oval(620, 290, 300, 300, "#F4F7FC", "#B9C6DA"), Friend("mouse", 330, Pose.Hold, 1.4f, -430, "🥄"), Pic("✨", 160, 60, 200).Comes(.9f),
            Friend("fox", -420, Pose.PointUp, 1.2f, -430).FacingRight()),
        View(new(Place.Castle), 1.4f, 0, 60,
            Friend("dad", -330, Pose.Cheer, 1, -430, wears: "king's crown").Feels(Feeling.Proud), Pic("🏆", 330, -110, 620).Wobbles(4, .4f), Pic("✨", 620, 230, 260).Comes(.5f),
            Friend("mouse", 330, Pose.Cheer, .6f, 160).Comes(.6f)),
        View(new(Place.Bedroom), 1.5f, 0, 60,
            Pic(Pattern, 330, 20, 700).Floating().Wobbles(3, .3f), Friend("grandma", -360, Pose.Clap, 1.25f, -430).Feels(Feeling.Happy),
            Friend("panda", 330, Pose.Cheer, .8f, -430).Comes(.6f)));
}

/// <summary>A sign that isn't there while nothing is written on it.</summary>
public sealed class OnlyWithText : Component
{
    protected override void OnShown() => OnFrame();

    protected override void OnFrame() => Node.Opacity = Node.Get<Label>()!.Text == "" ? 0 : 1;
}

/// <summary>With this question only its answer and two other cards are there.</summary>
public sealed class LaysThreeCards : Component
{
    public Node[] cards = [];

    /// <summary>The number of the right one, and how far it lies from the left.</summary>
    public int first, turn;

    protected override void OnShown()
    {
        foreach (var (i, card) in cards.Index())
        {
            var place = (i - first + cards.Length) % cards.Length;
            card.Active = place < 3;
            card.Position = new(((place + turn) % 3 - 1) * 470, 0);
        }
    }
}
