using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Grandpa opens his old box of questions, and Fox can't stop looking into it.</summary>
public sealed class C11_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The box of questions", "🔬");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.LivingRoom,
        Place.Laboratory,
        Place.Garden,
        Place.Laboratory,
        Place.Forest,
        Place.Library,
        Place.LivingRoom,
        Place.Museum,
    ];

    public override string[] Hosts => ["grandpa", "grandpa", "owl", "owl", "grandpa", "mei", "mouse", "grandpa", "pip"];

    public override Word[] Words =>
    [
        new("microscope", "🔬"),
        new("magnifying glass", "🔍"),
        new("test tube", "🧪"),
        new("goggles", "🥽"),
        new("laboratory", Laboratory),
        new("curious", Curious),
        new("look closely", LookClosely),
    ];

    public override Phrase[] Phrases => ["Why do we need a telescope?", "Because the stars are far away.", "What is this for?"];

    public override Phrase[] Tale => ["Grandpa opens his old box of tools.",  ("Pip looks at one of her own feathers and sees a forest.", "microscope")];

    const string Curious = "Pip peeps into a box", LookClosely = "Fox's nose on a leaf", Laboratory = "door of a laboratory", Roof = "roof of a laboratory";
    const string YellowTree = "pine-tree #F2B32E", Feather = "feather #F7C52E";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Curious, () =>
        [
            Pic("open-box", 60, -90, 460),
            Friend("pip", -70, Pose.Kneel, 1.05f, -110).Turned(-24).Feels(Feeling.Surprised),
            Pic("✨", 150, 150, 170),
        ]);
        Sprite.Paint(Laboratory, () =>
        [
            Box(0, 0, 540, 590, 36, "#C98E5C", "#9C6539"),
            Group("room", 0, -14, 460, 520, new Mask { Radius = 24 }, Box(0, 0, 460, 520, 0, "#E4F0FF", "#BFD6F7"), Box(0, -215, 460, 100, 0, "#5C82D8")),
            Pic("🥼", -120, 110, 230),
            Box(115, 60, 210, 18, 8, "#5C82D8"),
            Pic("bottle", 70, 130, 130),
            Pic("bottle", 160, 130, 130),
            Pic("⚗️", -90, -90, 190),
            Pic("foaming-glass", 100, -80, 220),
        ]);
        Sprite.Paint(Roof, () => [new Form("M50 34 L98 66 H2 Z", "#5C82D8") { Touchable = false }]);
        Sprite.Paint(LookClosely, () =>
        [
            Pic("branch", 170, -130, 380),
            Friend("fox", -70, Pose.Kneel, 1.3f, -280).FacingRight(),
            Pic("🐜", 190, -60, 120),
        ]);
    }

    /// <summary>What is seen through a magnifying glass.</summary>
    static Node Lens(float x, float y, float size, params IEnumerable<Node> seen) => Group("lens", x, y, size, size,
        Box(size * .52f, size * -.52f, size * .6f, size * .14f, size * .07f, "#8A5A3C", "#6B4428").Turned(-45),
        Oval(0, 0, size * 1.12f, size * 1.12f, "#FFD56A", "#D99A2B"),
        Group("glass", 0, 0, size, size, [new Mask { Radius = size / 2 }, Oval(0, 0, size, size, "#F2FBFF", "#CBEBFA"), .. seen]),
        Gleam(new(size, size), .86f, size * .04f));

    static Node Eye(float size) => Group("eye", 0, 0, size, size,
        Oval(0, 0, size * 2, size * 2, "#FF9A3D", "#F27F1E"),
        Oval(0, 0, size, size * .96f, Color.White),
        Oval(0, 0, size * .62f, size * .62f, "#8A5A3C", "#5E3A22"),
        Oval(0, 0, size * .34f, size * .34f, Color.Ink),
        Oval(size * .12f, size * .14f, size * .14f, size * .14f, Color.White));

    static Node Trees(float size) => Group("trees", 0, 0, size, size,
        [
            Oval(0, -size * .5f, size * 1.3f, size * .7f, "#FFF0B8", "#F9DC7C"),
            .. InRows(9, 3, size * .29f, size * .26f, 0, size * .04f).Select(at => Pic(YellowTree, at.X, at.Y, size * .36f)),
        ]);

    static Node Chest(float x = 120, float y = -190, float size = 560) => Pic("open-box", x, y, size);

    public Node V1()
    {
        var (above, below) = (Group("above", 430, 420, 0, 0), Group("below", 620, -290, 0, 0));
        var part = new C11_L01_V1();
        var scene = part.Tells(
            new Shot(Place.LivingRoom)
            {
                Lines =
                [
                    ("grandpa", "This is my old box of questions.",
                    [
                        Friend("grandpa", -420, Pose.Point, 1.15f),
                        Chest(),
                        Pic("smoke", 120, 150, 420).Grows(1.6f, .2f, 2).Leaves(2.4f),
                        Friend("pip", 560, Pose.Stand, 1.05f).Does(Pose.Sneeze, 1),
                        Friend("fox", 800, Pose.Stand, 1.05f).Does(Pose.Sneeze, 1.6f),
                    ]),
                    ("pip", "I'm so curious! Where are the questions?",
                    [
                        Friend("grandpa", -420, Pose.Laugh, 1.15f),
                        Friend("pip", 130, Pose.Run, 1.1f, 190).Turned(180),
                        Chest(),
                        Friend("fox", 660, Pose.Point, 1.1f).Feels(Feeling.Surprised),
                    ]),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Lines =
                [
                    ("grandpa", "Each thing asks a question. What is this for?",
                    [
                        Friend("fox", 330, Pose.Stand, 1.3f),
                        Lens(310, 70, 400, Eye(300)),
                        Friend("grandpa", -330, Pose.Point, 1.2f),
                        Chest(-730, -230, 380),
                        Friend("pip", 760, Pose.Laugh, 1.05f),
                    ]),
                ],
            },
            new Shot(Place.Garden)
            {
                Lines =
                [
                    ("fox", "Look closely, Pip! A monster with six legs!",
                    [
                        Friend("fox", -520, Pose.Kneel, 1.35f),
                        Lens(130, 30, 560, Pic("🐜", 0, 0, 470)),
                        Friend("pip", 700, Pose.Cheer, 1.1f).Feels(Feeling.Scared),
                    ]),
                    ("🐜", "Help! A monster with one eye!",
                    [
                        Lens(280, 60, 660, Eye(540)),
                        Friend("🐜", -480, Pose.Cheer, 1.3f).Feels(Feeling.Scared),
                        Pic("🌿", -800, -250, 330),
                    ]),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Lines =
                [
                    ("pip", "A microscope! Now I need something very small.",
                    [
                        Chest(-260, -200, 520),
                        Friend("pip", 170, Pose.Hold, 1.3f, holds: "🔬").Feels(Feeling.Happy),
                        above,
                        below,
                        Pic(Feather,
                            430, 420, 150,
                            new AnimateMove11 { m_StartTransform = above, m_EndTransform = below, m_DelayTime = 1, m_PeriodTime = 3 }),
                        Friend("fox", -680, Pose.Think, 1.1f),
                    ]),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Lines =
                [
                    ("pip", "Fox, come quickly! I can see a yellow forest!",
                    [
                        Pic("🔬", -330, -170, 420),
                        Friend("pip", -610, Pose.Cheer, 1.2f).Feels(Feeling.Surprised),
                        Oval(270, 70, 690, 690, "#3B4253", "#262C3A"),
                        Group("seen", 270, 70, 620, 620, new Mask { Radius = 310 }, Oval(0, 0, 620, 620, "#DDF3FF", "#FFF6D8"), Trees(620)),
                        Friend("fox", 1150, Pose.Run, 1.1f).Walks(770, .5f),
                    ]),
                ],
            },
            new Shot(Place.LivingRoom)
            {
                Lines =
                [
                    ("fox", "That's your own feather! You're a forest, Pip!",
                    [
                        Friend("fox", -560, Pose.Hold, 1.25f, holds: Feather).Feels(Feeling.Laughs),
                        Group("seen", -130, 200, 300, 300, new Mask { Radius = 150 }, Oval(0, 0, 300, 300, "#DDF3FF", "#FFF6D8"), Trees(300)),
                        Oval(70, 60, 34, 34, Color.White).Comes(1),
                        Oval(120, 10, 50, 50, Color.White).Comes(1.3f),
                        Friend("pip", 420, Pose.Shoulders, 1.5f).Feels(Feeling.Surprised),
                        Friend("grandpa", 800, Pose.Laugh, 1.1f),
                    ]),
                ],
            }).Speaks("🐜", with: "mouse");
        (part.contentList, part.clipList) = ([.. part.contentList, ""], [.. part.clipList, null]);
        return scene;
    }

    public Node V2()
    {
        (string Riddle, string Word, Sprite Picture, string Tag)[] parcels =
        [
            ("It shows us the life in one drop of water.", "microscope", "🔬", "one drop of water"),
            ("You hold it in your hand, and a stamp gets big.", "magnifying glass", "🔍", "a big stamp"),
            ("What's this long one for? It brings the moon nearer.", "telescope", "🔭", "the moon"),
            ("It's as thin as a finger, and ten drops fit in.", "test tube", "🧪", "thin as a finger"),
            ("They sit on your face when something splashes.", "goggles", "🥽", "for your face"),
            ("The last parcel is a photo of a room. Owl works there.", "laboratory", Laboratory, "Owl's room"),
        ];
        const string opening = "I packed my things too well. What is in which parcel?";
        var part = new C11_L01_V2
        {
            introContentCount = 1,
            problems = [Ask(opening), .. parcels.Select(p => Ask(p.Riddle, p.Word))],
            cards = [.. parcels.Select(p => new Card
            {
                _identifier = p.Word,
                _rightaudio = Spoken($"Yes, {(p.Word == "goggles" ? "" : "the ")}{p.Word}!"),
            }).OrderBy(c => c._identifier)],
        };
        part.cardTransList = [.. part.cards.Zip(InRows(6, 3, 470, 140, 195, -220), (c, at) => WordCard(c._identifier, 440, 120, at.X, at.Y))];
        part.PanelTrans = Later(Group("words", 0, 0, 0, 0, part.cardTransList));
        return On(Place.LivingRoom, Scene(part,
        [
            Group("told", 0, 0, 0, 0,
                [
                    Friend("grandpa", -560, Pose.Head, 1.2f),
                    Friend("pip", 800, Pose.Think, 1.05f),
                    .. parcels.Index().Select(p => Pic("📦", -130 + p.Index % 3 * 290 + p.Index / 3 * 60, p.Index < 3 ? -210 : 30, 300)),
                ]),
            .. parcels.Select((p, i) => Later(Parcel(p.Word, p.Picture, p.Tag, i))),
            part.PanelTrans,
        ]));

        static Node Parcel(string word, Sprite picture, string tag, int i) => Group("parcel", 0, 0, 0, 0,
        [
            .. LongTable(-330, 940, -62),
            Host(Pose.Think),
            Friend("pip", 850, Pose.Point, .72f, -62),
            Group("bounces", 0, 0, 0, 0, Pic("📦", -70, 165, 430 - i % 2 * 40)),
            Named("problem", Group("", 480, 165, 0, 0,
                Box(0, 0, 560, 250, 40, "#FFF6DC", "#FFE7B4").Shaded(10),
                Text(tag, 56, 0, 56, 520, weight: 700),
                Box(0, -50, 420, 92, 30, "#FFE08A").Edged(6, Color.Yellow),
                Group("empty", 0, -50, 0, 0, SideBySide(6, 66).Select(x => Later(Pic("✨", x, 0, 70)))))),
            Later("answer", AsOne(
                Box(195, 165, 1240, 480, 60, "#FFF6DC", "#FFE7B4"),
                Pic("open-box", -70, 95, 400),
                Big(picture, -70, 260, 270),
                Text(word, 96, 490, 165, 600, 240, weight: 800))),
        ]);
    }

    public Node V3()
    {
        (string Needs, Node Before, Node After)[] needy =
        [
            ("telescope",
                Friend("pip", -780, Pose.Point, .7f),
                Friend("pip", -780, Pose.UseATelescope, .7f)),
            ("goggles",
                AsOne(Friend("fox", -500, Pose.Wash, .7f), Pic("🐶", -290, -220, 190), Pic("🫧", -390, -30, 130)),
                AsOne(
                    Friend("fox", -500, Pose.Wash, .7f).OnFace(Pic("🥽", 0, 0, 0), -.14f, .9f).Feels(Feeling.Happy),
                    Pic("🐶", -290, -220, 190),
                    Pic("🥽", -290, 60, 130).Moves(-290, -175, .5f, .9f))),
            ("test tube",
                AsOne([Friend("mouse", -20, Pose.Head, .8f).Feels(Feeling.Worried), .. Drops(false)]),
                AsOne([Friend("mouse", -20, Pose.Hold, .8f, holds: "🧪").Feels(Feeling.Happy), .. Drops(true)])),
            ("microscope",
                AsOne(Friend("owl", 270, Pose.Think, .7f), Pic("💧", 430, -230, 100)),
                AsOne(Friend("owl", 270, Pose.Cheer, .7f), Pic("🔬", 440, -230, 200))),
            ("magnifying glass",
                AsOne(Friend("snail", 800, size: .9f), Pic("🐜", 620, -310, 60)),
                AsOne(
                    Friend("snail", 800, size: .9f).Feels(Feeling.Surprised),
                    Pic("🐜", 620, -290, 110),
                    Pic("🔍", 180, 210, 220).Moves(645, -270, .1f, .9f))),
        ];
        var scene = new C11_L01_V3().Asks(
            [
                ("owl", "Why do we need a telescope? Because the stars are far away.",
                    Page(new Backdrop(Place.Laboratory, Mood.Night),
                        Friend("owl", -330, Pose.UseATelescope, 1.35f),
                        Group("window", 420, 120, 620, 540, new Mask { Radius = 50 }, new Backdrop(Place.Night),
                            Pic("🪐", 60, 60, 260),
                            Pic("⭐", -200, 150, 90)))),
                ("owl", "Why do we need goggles? Because soap hurts our eyes.",
                    Page(Place.Laboratory,
                        Friend("owl", -220, Pose.Stand, 1.45f).OnFace(Pic("🥽", 0, 0, 0), -.14f, .9f).Feels(Feeling.Happy),
                        Pic("foaming-glass", 360, -90, 480),
                        Pic("🫧", 120, 180, 230).Moves(-190, 120, .8f, .6f),
                        Friend("fox", 790, Pose.Cheer, 1).Feels(Feeling.Surprised))),
                ("owl", "Why do we need a test tube? Because a cup is too big.",
                    Page(Place.Laboratory,
                        Friend("owl", -430, Pose.Hold, 1.25f, holds: "🧪"),
                        Pic("plain-bowl", 330, -130, 680),
                        Pic("💧", 330, -10, 70),
                        Friend("mouse", 800, Pose.Point, 1.1f).Feels(Feeling.Surprised))),
                ("owl", "Why do we need a microscope? Because some animals are tiny.",
                    Page(Place.Laboratory,
                        Friend("owl", -640, Pose.Point, 1.2f),
                        Pic("🔬", -290, -150, 400),
                        Oval(380, 60, 660, 660, "#3B4253", "#262C3A"),
                        Oval(380, 60, 590, 590, "#DDF8FF", "#8FDDEB"),
                        Pic("🦠", 380, 60, 380).Turns(14, .4f, .6f).Turns(-14, 1.1f, .6f).Turns(0, 1.8f, .6f),
                        Pic("🫧", 560, 210, 100))),
                ("owl", "Why a magnifying glass? No ant comes to my laboratory!",
                    Page(Place.Laboratory,
                        Friend("owl", -400, Pose.Hold, 1.3f, holds: "🔍").Feels(Feeling.Bored),
                        Pic("branch", 230, -90, 520),
                        Pic("🐜", 860, -290, 150).Moves(500, -300, .5f, 3))),
            ],
            [Box(180, 90, 1480, 34, 12, "#DDA874", "#B9804E").Shaded(8), .. needy.SelectMany(n => new[] { n.Before, Later(n.After) })],
            [
                Shelved("microscope", PictureOf("microscope"), -420, Seen(-420, "#8FDDEB", Pic("🦠", -30, 30, 130).Turns(20, .6f, .6f), Pic("🦠", 55, -50, 80).Turns(-30, .9f, .6f))),
                Shelved("goggles", PictureOf("goggles"), -120),
                Shelved("magnifying glass", PictureOf("magnifying glass"), 180, Seen(180, "#DFF5C8", Pic("🐜", 0, 0, 190))),
                Shelved("telescope", "🔭", 480, Seen(480, "#26306B", Pic("🪐", 0, 0, 190).Turns(12, .5f, 1))),
                Shelved("test tube", PictureOf("test tube"), 780),
            ],
            ("Saturn has rings. What shows them to Pip?", "telescope", "Yes! Saturn is very, very far away.", ""),
            ("Fox washes the dog, and the soap flies. What does he wear?", "goggles", "Right. Now the dog wants goggles, too!", ""),
            ("Mouse has six drops of rain. Where does she keep them?", "test tube", "Yes, a test tube. Now nobody drinks them.", ""),
            ("Does anybody live in this drop of water? What shows us?", "microscope", "Oh yes! A hundred tiny animals.", ""),
            ("Snail walks in the garden and looks at ants. What does she carry?", "magnifying glass",
                "Right! A magnifying glass fits into any bag.", ""));
        scene["answers"].Calm();
        return scene;

        // Whoever needs it has it then, and in its place one sees what it shows.
        Node Shelved(string name, Sprite picture, float x, Node? seen = null)
        {
            var thing = Spot(name, x, 220, 250, 250, Pic(picture, x, 210, 220), seen ?? AsOne());
            var (_, before, after) = needy.First(n => n.Needs == name);
            thing["right"].Add(new ComesAlive { Waits = before, Does = after });
            return thing;
        }
    }

    // What an instrument shows.
    static Node Seen(float x, Color behind, params IEnumerable<Node> seen) => Group("seen", x, 240, 250, 250,
        Oval(0, 0, 270, 270, "#3B4253", "#262C3A"),
        Group("glass", 0, 0, 240, 240, [new Mask { Radius = 120 }, Oval(0, 0, 240, 240, behind), .. seen])).Comes(.3f);

    // Rain over Mouse's head, until it falls into her test tube.
    static IEnumerable<Node> Drops(bool caught) => SideBySide(6, 50).Select((x, i) =>
    {
        var drop = Pic("💧", x - 20, i % 2 * 50 - 10, 56);
        return caught ? drop.Moves(-20, -190, i * .15f, .4f).Leaves(i * .15f + .4f) : drop;
    });

    public Node V4() => Dialogue(
        ("owl kneels", "Look closely, Fox. Who lives here?", "fox stands, branch at 60 -230 size 1.4"),
        ("fox kneels at 330 left", "Somebody green. It's looking at me!", "🐛 comes at 40 -170 size 0.9"),
        ("owl whispers", "It's curious, too.", "fox kneels"),
        ("fox happy", "May I ask it a question?", "owl kneels"),
        ("owl content", "Curious people ask all day long.", "fox kneels"),
        ("fox shy", "Caterpillar, do I look clever?", "owl kneels"),
        ("🐛 laughs", "You look delicious! There's jam on your nose.", "fox surprised, owl laughs")).Speaks("🐛", with: "mouse");

    public Node V5()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("microscope", PictureOf("microscope")),
            ("gloves", "🧤"),
            ("telescope", "🔭"),
            ("white coat", "🥼"),
            ("test tube", PictureOf("test tube")),
            ("goggles", PictureOf("goggles")),
            ("magnifying glass", PictureOf("magnifying glass")),
        ];
        (string Line, string Answer)[] wishes =
        [
            ("Two of them make an ant big. Which two?", "magnifying glass,microscope"),
            ("What do I put on? I need three things.", "goggles,gloves,white coat"),
            ("Tonight we'll look at the moon. What do we need?", "telescope"),
            ("Glass, but no window! Liquid goes in at the top.", "test tube"),
            ("My hands and my eyes must be safe. Find two.", "gloves,goggles"),
        ];
        const float size = 190;
        var part = new C11_L01_V5
        {
            introContentCount = 1,
            problems = [Ask("Welcome to my laboratory! Take what you need."), .. wishes.Select(w => Ask(w.Line, w.Answer))],
            cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. SideBySide(things.Length, size + 14).Select((x, i) => CardNode(things[i].Name, size, size, 200 + x, -215))],
        };
        part.PanelTrans = Later(Group("shelf", 0, 0, 0, 0, [Box(200, -328, 1460, 34, 12, "#DDA874", "#B9804E"), .. part.cardTransList]));
        return On(Place.Laboratory, Scene(part,
        [
            Group("door", 0, 0, 0, 0, AsOne(), Friend("grandpa", -60, Pose.OpenADoor, 1.4f), Friend("fox", 620, Pose.Cheer, 1.15f)),
            .. wishes.Select(w => Later(Tray(w.Answer.Split(',')))),
            part.PanelTrans,
        ]));

        // Found things lie on it.
        Node Tray(string[] wanted)
        {
            float[] places = [.. SideBySide(wanted.Length, 340)];
            return Group("tray", 0, 0, 0, 0,
            [
                Host(),
                Group("plate", 200, 150, 0, 0,
                [
                    Box(0, 0, 1180, 370, 90, "#E8F4FB", "#BBD9EA").Shaded(12),
                    .. places.Select(x => Oval(x, 0, 300, 300, "#FFFFFFB3").Edged(8, "#8FBFD8")),
                ]),
                .. wanted.Select((name, i) => Later($"answer{i}", Big(things.First(t => t.Name == name).Picture, 200 + places[i], 150, 250))),
            ]);
        }
    }

    public Node V6()
    {
        var part = new C11_L01_V6
        {
            introSectionCount = -1,
            rightAudio = "fx:right",
            answerList = ["curious", "look closely", "laboratory", "goggles", "microscope"],
        };
        Tell(part,
            "Pip opens every box in the house. What is she?",
            "Fox's nose touches the leaf. What is he doing?",
            "Where does Owl do her experiments?",
            "They look like glasses, but Fox swims with them.",
            "Pip put a feather under it.");
        Node[] spots =
        [
            Spot("laboratory", -330, 70, 320, 340,
                Hut(-330, 70),
                Hut(-330, 70), Pic("smoke", -250, 310, 170).Grows(1.5f, .1f, .8f), Pic("🫧", -490, 260, 130).Comes(.2f)),
            Spot("curious", 130, -130, 360, 380,
                AsOne(Pic("open-box", 130, -220, 300), Friend("pip", 30, Pose.Kneel, .75f).Turned(-16).Feels(Feeling.Surprised)),
                Friend("pip", 130, Pose.Run, .75f, 70).Turned(180),
                Pic("open-box", 130, -220, 300),
                Pic("🧦", 170, 0, 110).Moves(270, 150, .1f, .4f).Moves(310, -310, .5f, .4f)),
            Spot("look closely", 740, -130, 380, 400,
                AsOne(Friend("fox", 660, Pose.Kneel, .85f).FacingRight(), Pic("branch", 800, -210, 250), Pic("🐜", 840, -150, 70)),
                Friend("fox", 660, Pose.Kneel, .85f).FacingRight().Feels(Feeling.Surprised),
                Pic("branch", 800, -210, 250),
                Pic("🐜", 840, -150, 70).Moves(685, -85, .1f, .5f)),
            Spot("goggles", -330, -230, 330, 210,
                AsOne(Pond(), Pic("🥽", -330, -200, 200)),
                Pond(), Pic("🐸", -330, -185, 230), Pic("🥽", -330, -140, 190), Pic("💦", -190, -120, 130)),
            Spot("microscope", 440, 0, 240, 300,
                AsOne(Stump(), Pic("🔬", 440, 10, 240)),
                Stump(), Pic("🔬", 440, 10, 240), Group("seen", 600, 270, 260, 260,
                new Mask { Radius = 130 }, Oval(0, 0, 260, 260, "#DDF3FF", "#FFF6D8"), Trees(260)).Comes(.1f)),
        ];
        return On(Place.Forest, Scene(part, [Host(), .. spots.Select(spot => spot.Calls(part.buttonCallBack))]));

        static Node Hut(float x, float y) => AsOne(Pic(Laboratory, x, y, 340), Pic(Roof, x, y + 190, 400));

        static Node Pond() => Oval(-330, -265, 420, 150, "#8FDDF5", "#4FA9E0");

        static Node Stump() => AsOne(Box(440, -185, 250, 170, 24, "#A9704A", "#7A4A30"), Oval(440, -105, 260, 60, "#E8BE8B"));
    }

    public Node V7() => ReadTheCard(
    [
        Taught("microscope", "Under a microscope a hair is a tree."),
        Taught("magnifying glass", "No detective without a magnifying glass!"),
        Taught("test tube", "A test tube can't stand alone."),
        Taught("goggles", "In goggles we all look like frogs."),
        Taught("laboratory", "The laboratory smells of soap."),
        Taught("curious", "Pip is so curious: why, why, why?"),
        Taught("look closely", "Look closely! The spider has eight eyes."),
    ]);

    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("microscope", PictureOf("microscope")),
            ("magnifying glass", PictureOf("magnifying glass")),
            ("test tube", PictureOf("test tube")),
            ("goggles", PictureOf("goggles")),
            ("laboratory", PictureOf("laboratory")),
            ("curious", PictureOf("curious")),
            ("look closely", PictureOf("look closely")),
        ];
        const float width = 270, size = 178;
        var part = new C11_L01_V8
        {
            dragMode = ITemDragDropMode.Disable,
            problems =
            [
                "grandpa tired".Asks("It's late. Everything goes back into the box.", "microscope"),
                "grandpa surprised".Asks("One is home. And why is the box laughing?", "magnifying glass"),
                "grandpa surprised".Asks("Two! There's a tail in here, and it isn't mine.", "test tube"),
                "grandpa worried".Asks("Three. Half of my sandwich is gone!", "goggles"),
                "grandpa".Asks("Four. Shh! Somebody is breathing.", "laboratory"),
                "grandpa happy".Asks("Five. Good night, box!", "look closely"),
                "fox shy".Asks("Achoo! Sorry, I was curious.", "curious"),
            ],
        };
        int[] lying = [4, 0, 6, 2, 5, 1, 3];
        var cards = CardsToDrag(part, [.. lying.Select(i => things[i])], size, i => new(195 + SideBySide(7, size + 18).ElementAt(i), -258));
        var places = InRows(7, 4, width + 26, 236, 195, 95).ToArray();
        PlacesFor(part, [.. things.Zip(places, (t, at) => Group(t.Name, at.X, at.Y + 22, size, size, new Shape { Color = "#FFF3D6", Radius = 40 }))]);
        return On(Place.LivingRoom, Scene(part,
        [
            Shots.ByLine(0,
                [],
                [Says("Hee hee!", 610, 425, 330)],
                [Pic("fox-tail #FF8A3D", 790, 400, 200)],
                [Pic("🥪", 790, 385, 130)],
                [Friend("fox", 790, Pose.Stand, .8f, 0).Feels(Feeling.Asleep)],
                [Friend("fox", 790, Pose.Stand, .8f, 20), Says("Good night, Grandpa!", 470, 430, 560)],
                [Friend("fox", 770, Pose.Sneeze, .85f, 0)]),
            Box(195, 85, 1260, 530, 50, "#C98E5C", "#9C6539").Shaded(14),
            .. things.Zip(places,
                (t, at) => Group("place",
                    at.X, at.Y, width, 226, new Shape { Color = "#7D4F2C", Radius = 44, Touchable = false },
                    Text(t.Name, OneSize([t.Name], width - 16, 50), 0, -88, width, 50, Color.White, weight: 800))),
            .. part.slotItemList,
            Host(),
            cards,
        ]));
    }

    public Node V9() => ClosingCards(Staging.Gallery, Grows.Rocket,
        [
            ("microscope", PictureOf("microscope")),
            ("magnifying glass", PictureOf("magnifying glass")),
            ("test tube", PictureOf("test tube")),
            ("goggles", PictureOf("goggles")),
            ("laboratory", PictureOf("laboratory")),
            ("curious", PictureOf("curious")),
            ("look closely", PictureOf("look closely")),
            ("telescope", "🔭"),
        ],
        ("Why do we need it? Because the moon won't come down.", "telescope"),
        ("What's it for? It turns a feather into a forest.", "microscope"),
        ("The detective holds it over a footprint.", "magnifying glass"),
        ("Owl shakes it, and the liquid turns blue.", "test tube"),
        ("What are these for? Your eyes stay dry behind them.", "goggles"),
        ("Pip asks a hundred questions before breakfast.", "curious"),
        ("Don't run past the flower! Go down on your knees.", "look closely"),
        ("It's a room with white coats and lots of bottles.", "laboratory"),
        ("An ant looked through it and saw a huge eye.", "magnifying glass"),
        ("With it we count the craters on the moon.", "telescope"))
        .Ends("pip", "Goodbye! I'm going to ask the moon!");
}
