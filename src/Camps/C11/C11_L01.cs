/*
 * Builds three parts of a lesson as trees of nodes: V1 tells how the cake was lost, V8 has words
 * put into boxes, and V9 asks ten questions and ends with Fox at a mirror. The tables at the top
 * hold the words, phrases, places and hosts, and the picture constants among them are used again
 * on the pages of V9. Each of the three methods first makes its lines and pictures, then hands
 * them to a part or a quiz, and returns the finished node. Much is matched by position in a list
 * or by the spelling of a word, so such entries must be moved or renamed together.
 */
namespace Kestova.Camps;

/// <summary>Who ate Grandpa's cake? Fox looks for somebody with cream on his face, with everything that is in the old box of questions.</summary>
public sealed partial class C11_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The box of questions", "🔬");

    /// <summary>
    /// Nine entries, in step with Hosts: the last two, the living room with Grandpa and the museum
    /// with Pip, are the place and host that V8 and V9 belong to.
    /// </summary>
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

    /// <summary>
    /// One host for each entry of Places, matched by position, so a host added or taken out here
    /// needs the same change there.
    /// </summary>
    public override string[] Hosts => ["grandpa", "grandpa", "owl", "owl", "grandpa", "mei", "mouse", "grandpa", "pip"];

    /// <summary>
    /// Shared by Words and the pages of V9, so that a tool looks the same where it is learnt and
    /// where it is asked for.
    /// </summary>
    const string Microscope = "🔬", MagnifyingGlass = "🔍", TestTube = "🧪", TheGoggles = "🥽";

    /// <summary>
    /// V8 spells out these seven words again, and V9 asks for each of them at least once. A word
    /// that is renamed here has to be renamed in both.
    /// </summary>
    public override Word[] Words =>
    [
        new("microscope", Microscope),
        new("magnifying glass", MagnifyingGlass),
        new("test tube", TestTube),
        new("goggles", TheGoggles),
        new("laboratory", Laboratory),
        new("curious", Curious),
        new("look closely", LookClosely),
    ];

    /// <summary>
    /// The telescope comes from here and not from Words, yet V8 offers it as a box and V9 asks for
    /// it twice. The third phrase is a plain string and so brings no picture.
    /// </summary>
    public override Phrase[] Phrases => [("Why do we need a telescope?", "🔭"), ("Because the stars are far away.", "⭐"), "What is this for?"];

    public override Phrase[] Tale => ["Grandpa opens his old box of tools.", ("Pip looks at one of her own feathers and sees a forest.", "microscope")];

    /// <summary>
    /// Keeps speaker, line and picture together in one row, and splits the rows only at the end, so
    /// a line can't slip away from its picture while rows are edited.
    /// </summary>
    public Node V1()
    {
        // These two empty groups mark where the strawberry starts and lands: it drops from 700 to
        // -30 at x 330. They are made beforehand because the page must contain the very nodes that
        // the move points to.
        var (above, below) = (Group("above", 330, 700, 0, 0), Group("below", 330, -30, 0, 0));
        (string Who, string Line, Node Page)[] told =
        [
            ("grandpa", "Oh no! Who ate my cake?",
                View(Place.Kitchen, Mood.Evening, 1.3f, Friend("grandpa", -300, Pose.Head, 1.5f, -470).Feels(Feeling.Surprised), Table(-60, -440, 1250, 260), Crumbs(160, -165, 520), Fox(720, Pose.Shrug, 1.3f))),
            ("pip", "I'm so curious! Who was it?",
                View(Place.Kitchen, Mood.Evening, 1.8f, Fox(620, Pose.Stand, 1.3f, -330), Friend("pip", -280, Pose.Ask, 2, -640).Feels(Feeling.Surprised), Table(0, -560, 2000, 260), Crumbs(330, -285, 620))),
            ("grandpa", "Here's a magnifying glass. What is it for?",
                View(Place.LivingRoom, Mood.Night, 1.3f, Pic("soft light", 200, 100, 1500), Friend("grandpa", -420, Pose.Point, 1.45f),
                    Friend("pip", 330, Pose.Stand, 1.2f), Lens(320, 60, 470, Friend("pip", 0, Pose.Stand, 1.9f, -690)).Mirrored(), Pic("open-box", 790, -240, 460))),
            ("fox", "Look closely, Pip! A monster with six legs!",
                View(Place.Garden, Mood.Evening, 1.4f, Friend("pip", 720, Pose.Cheer, 1.1f).Feels(Feeling.Scared), Fox(-520, Pose.Kneel, 1.7f), Lens(160, -10, 600, Pic("🐜", 0, 0, 500)).Mirrored())),
            ("🐜", "Help! A monster with one eye!",
                View(Place.Garden, Mood.Evening, 2.6f, Eye(330, 80, 780), Friend("🐜", -520, Pose.Cheer, 1.7f).Feels(Feeling.Scared))),
            ("owl", "In my laboratory we wear goggles. What's in the test tube?",
                View(Place.Laboratory, Mood.Evening, 1.4f, Fox(660, Pose.Shrug, 1.25f), WithGoggles(InWhite(Friend("owl", -260, Pose.Hold, 1.65f, -430, holds: Dyed(TestTube, "#FF8FC4")))))),
            ("pip", "Under the microscope it's a pink lake. Cream!",
                Through(Place.Snow, Mood.Day, 1.4f, Oval(0, -290, 1500, 330, "#FFC4E1", "#F274B4"), Oval(-330, -200, 330, 34, Color.White), Oval(-60, -230, 110, 22, Color.White),
                    above, below, Pic("🍓", 330, 700, 480, new AnimateMove11 { m_StartTransform = above, m_EndTransform = below, m_DelayTime = .3f }),
                    Friend("🐜", -190, Pose.Cheer, 1.1f, -320))),
            ("fox", "Who has cream on his face? I'll find him!",
                View(Place.LivingRoom, Mood.Night, 1.5f, Pic("soft light", -200, 100, 1700), Friend("grandpa", 380, Pose.Stand, 1.25f).Feels(Feeling.Surprised), Friend("pip", 740, Pose.Mouth, 1.1f), Fox(-330, Pose.PointUp, 2, -700, Feeling.Proud))),
        ];
        // Two pairs of lines have a picture in common, in which the second one comes nearer.
        Node[] pages = [.. told.Select(t => t.Page)];
        var part = new C11_L01_V1();
        // Next, an empty line without a clip is added behind the eight that are told. Both lists
        // grow by one, so that an index still means the same line in each.
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        (part.contentList, part.clipList) = ([.. part.contentList, ""], [.. part.clipList, null]);
        return Scene(part, [Shots.ByLine(0, [pages[0]], [pages[1]]), Later(pages[2]), Later(Shots.ByLine(3, [pages[3]], [pages[4]])), .. pages[5..].Select(Later)]).Speaks("🐜", with: "mouse");
    }

    /// <summary>
    /// Things, problems and the pictures in ByLine all have seven entries in the same order. Entry
    /// 2, for example, is the test tube, Grandpa's line about a tail, and the tail itself looking
    /// out of the box.
    /// </summary>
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
        // Cards and their places share one size. The boxes are 410 wide in front, so centres 450
        // apart leave a gap of 40 between neighbours.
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
        // CardsToDrag has already dressed the cards, so they are changed afterwards. This relies
        // on the first child of each home having children named "back" and "face", and on both
        // shapes being there.
        foreach (var home in cards.Children)
        {
            // Without colour, border and shadow only the picture itself is left, standing on the
            // shelf and later in the box.
            foreach (var shape in new[] { home.Get<Shape>()!, home.Children[0]["back"].Get<Shape>()! }) (shape.Color, shape.Border, shape.Shadow) = (Color.Clear, 0, 0);
            // Only the picture grows by a quarter; the card keeps its size and still matches its
            // place.
            home.Children[0]["face"]["Image"].Scale = new(1.25f);
        }
        // Must run before the boxes are put together, because they take their places from
        // part.slotItemList by the same index. The last place lies 60 lower than the others.
        PlacesFor(part, [.. things.Select((t, i) => Group(t.Name, At(i), i == 6 ? -130 : -70, size, size, new Shape { Color = Color.Clear }))]);
        // The inner wall of a box, drawn before whatever is inside it. It is a little narrower
        // than the front and stands 80 higher, so it shows above the rim.
        static Node Behind(float x) => AsOne(Box(x, -190, 390, 210, 20, "#6B4226", "#3E2413"));
        // The front hides the lower part of what is in the box. Names of more than 12 letters get
        // smaller print: "magnifying glass" has 16 and takes 46, while "look closely" has exactly
        // 12 and keeps 60.
        static Node Before(float x, string name = "") => AsOne(Box(x, -270, 410, 230, 26, "#C98E5C", "#9C6539"), name == "" ? null : AsOne(Plank(x, -265, 390, 100), Text(name, name.Length > 12 ? 46 : 60, x, -263, 370, 100, weight: 800)));
        // Stands 10 to the right of the middle of the last box, at x 570, and low enough for its
        // front to cover him.
        static Node Sleepy(Pose pose, Feeling feeling) => Fox(580, pose, 1.1f, -310, feeling);
        // Wall, place and front are stacked in this order, so a card sinks in between. The last
        // box gets no wall of its own: the scene has already drawn that one behind Fox, and a
        // second would cover him.
        Node[] boxes = [.. things.Select((t, i) => AsOne(At(i) == 570 ? null : Behind(At(i)), part.slotItemList[i], Before(At(i), t.Name)))];
        // The order of the pieces is their order from back to front. At x 570 come the wall, then
        // Fox or his traces, then the telescope box, and then the last box, which covers the
        // telescope. BoxByBox gets boxes and cards in the same order, so one index means a box and
        // its card.
        return On(Place.LivingRoom, Scene(part,
        [
            AsOne(Landscape(new(Place.LivingRoom, Mood.Night), 1.3f, 0, 40), Pic("soft light", 100, 200, 1700)),
            Host(),
            Plank(-50, 160, 900, 44),
            Behind(570),
            Shots.ByLine(0,
                [Pic("👀", 570, -60, 230)],
                [Says("Hee hee!", 600, 120, 380)],
                [Pic(Tail, 570, 20, 420)],
                [Pic(Crumb, 570, -60, 300)],
                [Sleepy(Pose.Stand, Feeling.Asleep)],
                [Sleepy(Pose.Wave, Feeling.Happy)],
                [Sleepy(Pose.Sneeze, Feeling.Shy)]),
            // One more word to choose from.
            Before(570, "telescope"),
            .. boxes,
            cards,
            new Node("turns") { With = { new BoxByBox { boxes = boxes, things = [.. cards.Children] } } },
        ]));

        // Gives the middle of box i. The first four take turns at -330 and 120, and the last three
        // stand at -330, 120 and 570. Boxes 0, 2 and 4 therefore share one spot, as do 1, 3 and 5.
        static float At(int i) => (i < 4 ? i % 2 : i - 4) * between - 330;
    }

    /// <summary>
    /// In the closing picture the mirror shows a second, smaller Fox, cut off by a mask. Its radius
    /// of 135 is half the width of 270, which makes the glass round at both ends.
    /// </summary>
    public Node V9()
    {
        // The second text of a page is its answer and must be spelled like the name of the right
        // spot in the picture. Each page has four things to choose from, some in the picture and
        // the rest from Or. Then adds a view for afterwards, such as the rabbit waving in space
        // for the telescope; pages without it give their spot extra pieces instead.
        var quiz = AskOnPages(Place.Museum, "pip",
            new QuestionPage("Why do we need it? Because the moon won't come down.", "telescope",
                View(Place.LivingRoom, Mood.Evening, 1.2f, Friend("pip", -560, Pose.Beckon, 1.6f),
                    Spot("telescope", 60, -130, 440, 500, Pic("🔭", 60, -150, 520)), Other("microscope", Microscope, 620, -180, 420))).Or(MagnifyingGlass, TheGoggles)
                .Then(Through(Place.Space, Mood.Night, 1.4f, Friend("rabbit", 0, Pose.Wave, 1.3f, -330))),
            new QuestionPage("What's it for? It turns a crumb into a mountain.", "microscope",
                View(Place.Kitchen, Mood.Evening, 1.5f, Fox(-560, Pose.Hold, 1.6f, -430, holds: "crumbs"),
                    Other("goggles", TheGoggles, 640, -230, 420), Spot("microscope", 90, -90, 460, 540, Pic(Microscope, 90, -110, 580)))).Or(TestTube, "🔦")
                .Then(Through(Place.Snow, Mood.Day, 1.3f, Pic(Crumb, 0, -60, 900).Floating(), Friend("🐜", 20, Pose.Cheer, 1, 110))),
            new QuestionPage("The letters on Fox's ticket are tiny. What can he hold over them?", "magnifying glass",
                View(Place.Street, Mood.Night, 1.5f, Fox(-520, Pose.Hold, 1.5f, -420, holds: "🎫"),
                    Spot("magnifying glass", 280, -180, 400, 420, Pic(MagnifyingGlass, 280, -190, 440), Lens(160, 60, 640, Pic("🎫", 0, 0, 500)).Mirrored()),
                    Other("telescope", "🔭", 740, -160, 420))).Or(TestTube, TheGoggles),
            new QuestionPage("If Owl shakes it, the liquid turns blue.", "test tube",
                View(Place.Laboratory, Mood.Evening, 1.4f, InWhite(Friend("owl", -520, Pose.Beg, 1.7f, -440)),
                    Spot("test tube", 90, -90, 380, 560, Pic(TestTube, 90, -110, 560)), Other("goggles", TheGoggles, 640, -190, 420))).Or(MagnifyingGlass, "📖")
                .Then(View(Place.Laboratory, Mood.Evening, 1.8f, Pic("🫧", -560, 230, 330), Pic("🫧", 560, 100, 400), InWhite(Friend("owl", 0, Pose.Hold, 1.75f, -420, holds: Dyed(TestTube, "#2F8CFF"))).Feels(Feeling.Surprised).Wobbles(6, .1f))),
            new QuestionPage("What are these for? Your eyes stay dry behind them.", "goggles",
                View(Place.Bedroom, Mood.Day, 1.3f, Friend("mouse", -560, Pose.Think, 1.7f, -420),
                    Spot("goggles", 60, -210, 440, 360, Pic(TheGoggles, 60, -250, 340)), Other("hat", "👒", 640, -220, 420))).Or("🕶️", "round glasses")
                .Then(InTheSea(Mood.Day, Friend("🐙", -520, Pose.Cheer, 1.7f, -400), WithGoggles(Friend("mouse", 230, Pose.Cheer, 2.3f, -840)))),
            new QuestionPage("What's in here? I want to know everything!", "curious",
                View(Place.Kitchen, Mood.Day, 1.5f,
                    Spot("hungry", -520, -40, 520, 760, Friend("bear", -520, Pose.Eat, 1.6f, -440, holds: "🍞")),
                    Spot("curious", 260, -40, 520, 760, Pic(Curious, 260, -130, 620),
                        [Friend("pip", 260, Pose.Jump, 1.6f, -430), .. Enumerable.Range(0, 7).Select(i => Pic("❓", -160 + i * 150, 210 + i % 3 * 80, 200).Comes(.1f + i * .1f))]))).Or(Doing("pip", Pose.SleepInBed), Doing("pip", Pose.Run)),
            new QuestionPage("Don't run past the flower! Get down on your knees.", "look closely",
                View(Place.Meadow, Mood.Evening, 1.5f,
                    Spot("look closely", -300, -80, 760, 680, AsOne(Fox(-480, Pose.Kneel, 1.7f).FacingRight(), Pic("🌷", -50, -130, 480))))).Or(AtATulip("rabbit", Pose.Run), AtATulip("bear", Pose.Jump), AtATulip("panda", Pose.SitOnTheGround, Feeling.Asleep))
                .Then(View(Place.Meadow, Mood.Evening, 2.4f, Fox(-480, Pose.Stand, 2.2f, -900, Feeling.Surprised).FacingRight(), Pic("🌷", 360, -170, 800), Friend("🐝", 350, Pose.Sleep, 1.4f, 110))),
            new QuestionPage("It's a room with white coats and lots of bottles.", "laboratory",
                Page(Place.Street, Mood.Night,
                    Kitchen(),
                    Spotted(false, "laboratory", Place.Laboratory, AsOne(Plank(15, 262, 800, 40), Pic("🥼", -170, 60, 430), Pic("🥼", 200, 60, 430), Friend("rabbit", 15, Pose.Read, .9f)), InWhite(Friend("owl", -160, Pose.Cheer, 1.5f)), Pic("foaming-glass", 260, -60, 620)))).Or(Bedroom(true), Library()),
            new QuestionPage("It has a handle. An ant looked through it and saw a huge eye.", "magnifying glass",
                View(Place.Garden, Mood.Evening, 1.8f, Friend("🐜", -640, Pose.Stand, 1.5f),
                    Spot("magnifying glass", 160, -130, 440, 460, Pic(MagnifyingGlass, 160, -140, 500)), Other("test tube", TestTube, 680, -150, 440))).Or(TheGoggles, Microscope)
                .Then(View(Place.Garden, Mood.Evening, 2.6f, Eye(300, 70, 780), Friend("🐜", -520, Pose.Jump, 1.8f).Feels(Feeling.Scared))),
            new QuestionPage("We count the craters on the moon with it.", "telescope",
                View(Place.Library, Mood.Evening, 1.3f, Friend("grandpa", -560, Pose.Count, 1.6f, -440),
                    Other("magnifying glass", MagnifyingGlass, 650, -200, 420), Spot("telescope", 90, -110, 460, 500, Pic("🔭", 90, -130, 540)))).Or(Microscope, TestTube)
                .Then(Through(Place.Night, Mood.Night, 1, Friend("rabbit", 0, Pose.Wave, .9f, -20), Pic("🌕", 0, -190, 760))));
        // It has been there all the time.
        return WithCounter(quiz, View(Place.LivingRoom, Mood.Night, 1.5f, Pic("soft light", 0, 100, 1700), Friend("grandpa", 520, Pose.Point, 1.55f, -430), Fox(-480, Pose.Cheer, 1.7f, -480, Feeling.Surprised),
            Pic("🪞", 100, 60, 680).Floating(), Group("glass", 100, 80, 270, 390, new Mask { Radius = 135 }, Fox(20, Pose.Cheer, .8f, -345, Feeling.Surprised)))).Ends("fox", "There's cream on my face! I ate the cake!");
    }
}
