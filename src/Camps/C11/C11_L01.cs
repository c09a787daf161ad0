using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Grandpa opens his old box of questions, and Fox can't stop looking into it.</summary>
public sealed partial class C11_L01 : Lesson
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

    public override Phrase[] Phrases => [("Why do we need a telescope?", "🔭"), ("Because the stars are far away.", "⭐"), "What is this for?"];

    public override Phrase[] Tale => ["Grandpa opens his old box of tools.",  ("Pip looks at one of her own feathers and sees a forest.", "microscope")];

    const string Curious = "Pip peeps into a box", LookClosely = "Fox's nose on a leaf", Laboratory = "door of a laboratory";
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
                        Friend("fox", 740, Pose.Stand, 1.2f).Does(Pose.Sneeze, 1.6f),
                        Friend("pip", 430, Pose.Stand, 1.2f, -380).Does(Pose.Sneeze, 1),
                        Friend("grandpa", -560, Pose.Point, 1.4f, -400),
                        Chest(-30, -150, 640),
                        Pic("smoke", -30, 220, 420).Grows(1.5f, .2f, 2).Leaves(2.4f),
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
                        Friend("grandpa", 760, Pose.Laugh, 1.05f),
                        Friend("pip", 330, Pose.Shoulders, 1.55f, -380).Feels(Feeling.Surprised),
                    ]),
                ],
            }).Speaks("🐜", with: "mouse");
        (part.contentList, part.clipList) = ([.. part.contentList, ""], [.. part.clipList, null]);
        return scene;
    }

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
        var part = new C11_L01_V5
        {
            introContentCount = 1,
            problems = [Ask("Welcome to my laboratory! Take what you need."), .. wishes.Select(w => Ask(w.Line, w.Answer))],
            cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. things.Select((thing, i) => CardNode(thing.Name, 286, 286, (i % 5 - 2) * 345, -224))],
        };
        part.PanelTrans = Later(Group("shelf", 0, 0, 0, 0, [Flat("counter", 0, -280, 1960, 440, "#5C82D8", 20), Box(0, -64, 1960, 36, 12, "#F4F8FF", "#CBD6EA"), FewAtOnce.Of(part.cardTransList, atOnce: 5), .. part.cardTransList]));
        return On(Place.Laboratory, Scene(part,
        [
            Group("door", 0, 0, 0, 0, AsOne(), Friend("grandpa", -60, Pose.OpenADoor, 1.4f), Friend("fox", 620, Pose.Cheer, 1.15f)),
            .. wishes.Zip([new Backdrop(Place.Garden), new(Place.Laboratory), new(Place.Hills, Mood.Night), new(Place.Laboratory, Mood.Evening), new(Place.Bathroom)], (w, there) => Later(Tray(w.Answer.Split(','), there))),
            part.PanelTrans,
        ]));

        // Owl has it on, or sees with it.
        Node Tray(string[] wanted, Backdrop there)
        {
            var owl = Friend("owl", -160, wanted is ["telescope"] ? Pose.PointUp : wanted.Contains("gloves") ? Pose.Cheer : Pose.Promise, 1.5f, -330);
            return Group("tray", 0, 0, 0, 0, [View(there, 1.3f, 0, 130), owl, .. wanted.Select((name, i) => Later($"answer{i}", On(name, owl)))]);

            static Node On(string name, Node owl) => name switch
            {
                "goggles" or "gloves" or "white coat" => AsOne(new PutOn { who = owl, thing = name }),
                "telescope" => AsOne(Pic("🔭", 180, 30, 420), Through(620, 190, 500, "#1B2350", Pic("🌕", 0, 0, 450))),
                "magnifying glass" => Lens(270, 200, 360, Pic("🐜", 0, 0, 310)),
                "microscope" => AsOne(Pic("🔬", -620, 130, 380), Through(720, 200, 380, "#DFF5C8", Pic("🐜", 0, 0, 360))),
                _ => AsOne(new Instead { of = owl }, Friend("owl", -160, Pose.Hold, 1.5f, -330, holds: "🧪"), Pic("💧", 440, 470, 110).Floating()),
            };
        }
    }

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
        const float width = 330, height = 322, size = 196;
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
        var cards = CardsToDrag(part, [.. lying.Select(i => things[i])], size, i => new(200 + SideBySide(7, size + 14).ElementAt(i), -264));
        // One drawer more than there are things.
        var places = InRows(8, 4, width + 14, height + 12, 240, 184).ToArray();
        PlacesFor(part, [.. things.Zip(places, (t, at) => Group(t.Name, at.X, at.Y + 54, size, size, new Shape { Color = "#FFF3D6", Radius = 40 }))]);
        static Node Sleepy(Pose pose, Feeling feeling) => Friend("fox", 0, pose, 1.05f, -400).Feels(feeling);
        return On(Place.LivingRoom, Scene(part,
        [
            Box(240, 184, 1400, 684, 50, "#C98E5C", "#9C6539").Shaded(14),
            .. things.Zip(places,
                (t, at) => Group("place",
                    at.X, at.Y, width, height, new Shape { Color = "#7D4F2C", Radius = 44, Touchable = false },
                    Text(t.Name, t.Name.Length > 12 ? 42 : 52, 0, -102, width - 10, 118, Color.White, weight: 800))),
            Group("secret", places[^1].X, places[^1].Y, width, height, new Shape { Color = "#4A2C18", Radius = 44, Touchable = false }, new Mask { Radius = 44 },
                Shots.ByLine(0,
                    [Pic("👀", 0, 0, 220)],
                    [Text("Hee hee!", 74, 0, 0, 300, color: Color.Yellow, weight: 800)],
                    [Pic("fox-tail #FF8A3D", 0, 0, 310)],
                    [Pic("🥪", 0, 0, 280)],
                    [Sleepy(Pose.Stand, Feeling.Asleep)],
                    [Sleepy(Pose.Wave, Feeling.Happy)],
                    [Sleepy(Pose.Sneeze, Feeling.Shy)])),
            .. part.slotItemList,
            Host(),
            cards,
        ]));
    }
}
