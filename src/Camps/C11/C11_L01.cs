using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Who ate Grandpa's cake? Fox looks for somebody with cream on his face, with everything that is in the old box of questions.</summary>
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

    public Node V1()
    {
        var (above, below) = (Group("above", 330, 700, 0, 0), Group("below", 330, -30, 0, 0));
        (string Who, string Line, Node Page)[] told =
        [
            ("grandpa", "Oh no! Who ate my cake?",
                View(Place.Kitchen, 1.3f, Mood.Evening, Friend("grandpa", -300, Pose.Head, 1.5f, -470).Feels(Feeling.Surprised), Table(-60, -440, 1250, 260), Crumbs(160, -165, 520), Fox(720, Pose.Shrug, 1.3f))),
            ("pip", "I'm so curious! Who was it?",
                View(Place.Kitchen, 1.8f, Mood.Evening, Fox(620, Pose.Stand, 1.3f, -330), Friend("pip", -280, Pose.Ask, 2, -640).Feels(Feeling.Surprised), Table(0, -560, 2000, 260), Crumbs(330, -285, 620))),
            ("grandpa", "Here's a magnifying glass. What is it for?",
                View(Place.LivingRoom, 1.3f, Mood.Night, Pic("soft light", 200, 100, 1500).Floating(), Friend("grandpa", -420, Pose.Point, 1.45f),
                    Friend("pip", 330, Pose.Stand, 1.2f), Lens(320, 60, 470, Friend("pip", 0, Pose.Stand, 1.9f, -690)).Mirrored(), Pic("open-box", 790, -240, 460))),
            ("fox", "Look closely, Pip! A monster with six legs!",
                View(Place.Garden, 1.4f, Mood.Evening, Friend("pip", 720, Pose.Cheer, 1.1f).Feels(Feeling.Scared), Fox(-520, Pose.Kneel, 1.7f), Lens(160, -10, 600, Pic("🐜", 0, 0, 500)).Mirrored())),
            ("🐜", "Help! A monster with one eye!",
                View(Place.Garden, 2.6f, Mood.Evening, Eye(330, 80, 780), Friend("🐜", -520, Pose.Cheer, 1.7f).Feels(Feeling.Scared))),
            ("owl", "In my laboratory we wear goggles. What's in the test tube?",
                View(Place.Laboratory, 1.4f, Mood.Evening, Fox(660, Pose.Shrug, 1.25f), WithGoggles(InWhite(Friend("owl", -260, Pose.Hold, 1.65f, -430, holds: Dyed("🧪", "#FF8FC4")))))),
            ("pip", "Under the microscope it's a pink lake. Cream!",
                Through(Place.Snow, Mood.Day, 1.4f, Oval(0, -290, 1500, 330, "#FFC4E1", "#F274B4"), Oval(-330, -200, 330, 34, Color.White), Oval(-60, -230, 110, 22, Color.White),
                    above, below, Pic("🍓", 330, 700, 480, new AnimateMove11 { m_StartTransform = above, m_EndTransform = below, m_DelayTime = .3f }),
                    Friend("🐜", -190, Pose.Cheer, 1.1f, -320))),
            ("fox", "Who has cream on his face? I'll find him!",
                View(Place.LivingRoom, 1.5f, Mood.Night, Pic("soft light", -200, 100, 1700).Floating(), Friend("grandpa", 380, Pose.Stand, 1.25f).Feels(Feeling.Surprised), Friend("pip", 740, Pose.Mouth, 1.1f), Fox(-330, Pose.PointUp, 2, -700, Feeling.Proud))),
        ];
        // Two pairs of lines have a picture in common, in which the second one comes nearer.
        Node[] pages = [.. told.Select(t => t.Page)];
        var part = new C11_L01_V1();
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        (part.contentList, part.clipList) = ([.. part.contentList, ""], [.. part.clipList, null]);
        return Scene(part, [Shots.ByLine(0, [pages[0]], [pages[1]]), Later(pages[2]), Later(Shots.ByLine(3, [pages[3]], [pages[4]])), .. pages[5..].Select(Later)]).Speaks("🐜", with: "mouse");
    }

    public Node V4() => TalkInPictures(
        View(Place.Garden, 1.3f, Mood.Night, Lantern(330, 330), Friend("🐛", 30, Pose.Cheer, 1.7f), Fox(700, Pose.Run, 1.3f).FacingRight(), Friend("owl", -560, Pose.Laugh, 1.5f)),
        ("owl", "Look closely, Fox. Who lives here?",
            View(Place.Garden, 1.4f, Mood.Evening, Fox(-600, Pose.Stand, 1.45f), Friend("🐛", 40, Pose.Stand, 1.1f, -250), Near("bush", 20, -220, 700), Friend("owl", 610, Pose.Kneel, 1.6f))),
        ("fox", "Good evening! I'm curious. Who ate the cake?",
            View(Place.Garden, 2, Mood.Evening, Friend("🐛", 480, Pose.Stand, 1.9f), Fox(-400, Pose.Ask, 2.2f, -900))),
        ("🐛", "Somebody orange, with a long tail.",
            View(Place.Garden, 2.4f, Mood.Evening, Fox(640, Pose.Write, 1.4f, -420), Friend("🐛", -260, Pose.Cheer, 2.6f, -460))),
        ("fox", "Orange? With a long tail? Was he beautiful?",
            View(Place.Garden, 1.6f, Mood.Evening, Friend("🐛", -560, Pose.Stand, 1.3f), Fox(260, Pose.Shoulders, 2, -760, Feeling.Proud))),
        ("🐛", "He had a blue jumper. Look closely!",
            View(Place.Garden, 1.8f, Mood.Night, Lantern(60, 330), Friend("🐛", 430, Pose.Wave, 2), Fox(-420, Pose.Think, 1.7f, -440))),
        ("fox", "I know him! It was the tiger!",
            View(Place.Garden, 1.3f, Mood.Night, Lantern(-660, 260), Fox(-60, Pose.PointUp, 2.1f, -760, Feeling.Happy), Friend("🐅", 620, Pose.Sit, 1.3f).Feels(Feeling.Surprised).Comes(.6f))),
        ("owl", "Oh, Fox! Tigers have no jumpers.",
            View(Place.Garden, 1.7f, Mood.Night, Lantern(130, 330), Friend("owl", -330, Pose.Head, 2, -680), Friend("🐛", 480, Pose.Cheer, 1.7f)))).Speaks("🐛", with: "mouse");

    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("microscope", PictureOf("microscope")),
            ("magnifying glass", PictureOf("magnifying glass")),
            ("test tube", PictureOf("test tube")),
            ("goggles", PictureOf("goggles")),
            ("laboratory", PictureOf("laboratory")),
            ("look closely", PictureOf("look closely")),
            ("curious", PictureOf("curious")),
        ];
        const float size = 270, between = 450;
        var part = new C11_L01_V8
        {
            dragMode = ITemDragDropMode.Disable,
            problems =
            [
                "grandpa tired".Asks("It's late. Everything goes back into the box.", "microscope"),
                "grandpa surprised".Asks("One is home. And why is the box laughing?", "magnifying glass"),
                "grandpa surprised".Asks("Two! There's a tail in here, and it isn't mine.", "test tube"),
                "grandpa worried".Asks("Three. There's a crumb of my cake in here!", "goggles"),
                "grandpa".Asks("Four. Shh! Somebody is breathing.", "laboratory"),
                "grandpa happy".Asks("Five. Good night, box!", "look closely"),
                "fox shy".Asks("Achoo! Sorry, I was curious.", "curious"),
            ],
        };
        // Fox is asleep in the last box.
        var cards = CardsToDrag(part, things, size, i => new(i < 4 ? i % 2 == 0 ? 170 : -230 : new[] { 260, -370, -60 }[i - 4], 310));
        foreach (var home in cards.Children)
        {
            foreach (var shape in new[] { home.Get<Shape>()!, home.Children[0]["back"].Get<Shape>()! }) (shape.Color, shape.Border, shape.Shadow) = (Color.Clear, 0, 0);
            home.Children[0]["face"]["Image"].Scale = new(1.25f);
        }
        PlacesFor(part, [.. things.Select((t, i) => Group(t.Name, At(i), i == 6 ? -130 : -70, size, size, new Shape { Color = Color.Clear }))]);
        static Node Behind(float x) => AsOne(Box(x, -190, 390, 210, 20, "#6B4226", "#3E2413"));
        static Node Before(float x, string name = "") => AsOne(Box(x, -270, 410, 230, 26, "#C98E5C", "#9C6539"), name == "" ? null : AsOne(Plank(x, -265, 390, 100), Text(name, name.Length > 12 ? 46 : 60, x, -263, 370, 100, weight: 800)));
        static Node Sleepy(Pose pose, Feeling feeling) => Fox(580, pose, 1.1f, -310, feeling);
        Node[] boxes = [.. things.Select((t, i) => AsOne(At(i) == 570 ? null : Behind(At(i)), part.slotItemList[i], Before(At(i), t.Name)))];
        return On(Place.LivingRoom, Scene(part,
        [
            AsOne(Landscape(new(Place.LivingRoom, Mood.Night), 1.3f, 0, 40), Pic("soft light", 100, 200, 1700).Floating()),
            Host(),
            Plank(-50, 160, 900, 44),
            Behind(570),
            Shots.ByLine(0,
                [Pic("👀", 570, -60, 230).Floating()],
                [Says("Hee hee!", 600, 120, 380)],
                [Pic(Tail, 570, 20, 420).Floating()],
                [Pic(Crumb, 570, -60, 300).Floating()],
                [Sleepy(Pose.Stand, Feeling.Asleep)],
                [Sleepy(Pose.Wave, Feeling.Happy)],
                [Sleepy(Pose.Sneeze, Feeling.Shy)]),
            Before(570),
            .. boxes,
            cards,
            new Node("turns") { With = { new BoxByBox { boxes = boxes, things = [.. cards.Children] } } },
        ]));

        static float At(int i) => (i < 4 ? i % 2 : i - 4) * between - 330;
    }
}
