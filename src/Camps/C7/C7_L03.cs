using static Kestova.Camps.Habits;

namespace Kestova.Camps;

/// <summary>Fox joins five clubs, and all of them meet on Monday at four. Pip gives each a day of its own.</summary>
public sealed partial class C7_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My week", "📅");

    public override Place[] Places =>
    [
        Place.SchoolYard,
        Place.Library,
        Place.Street,
        Place.River,
        Place.Room,
        Place.Playground,
        Place.Paper,
        Place.Garden,
    ];

    public override string[] Hosts => ["fox", "zarir", "mei", "fox", "pip", "mouse", "mei", "owl"];

    public override Word[] Words =>
    [
        new("chess club", ChessClub, "Shh! Two friends are thinking.", ""),
        new("swimming lesson", SwimmingLesson, "Bring your towel and your goggles.", ""),
        new("homework", Doing("mei", Pose.Write), "The homework is done when the last word is written.", ""),
        new("calendar", "📆", "It knows every day of the year.", ""),
        new("weekend", Weekend, "Saturday, Sunday, and no alarm clock!", ""),
    ];

    public override Phrase[] Phrases => [("I have art on Tuesdays.", "🎨"), "What do you do at the weekend?"];

    public override Phrase[] Tale => ["Fox joins five clubs, and all of them meet on Monday at four.", "Pip makes him a plan for the week."];

    const string ChessClub = "chess club", SwimmingLesson = "swimming lesson", Horse = "chess horse";

    static readonly (string Club, Sprite Badge, int Day)[] clubs =
    [
        ("chess", Horse, 0),
        ("art", "🎨", 1),
        ("swimming", "🥽", 2),
        ("football", "⚽", 3),
        ("music", "🥁", 4),
    ];

    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(ChessClub,
            512,
            () => Group("", 0, 0, 512, 512,
                Friend("zarir", -135, Pose.Think, .78f, -220),
                Friend("owl", 140, Pose.Think, .8f, -220),
                Pic("chessboard", 0, -130, 250)));
        Sprite.Paint(SwimmingLesson,
            512,
            () => Group("", 0, 0, 512, 512,
                Pill("water", 0, -130, 500, 240, "#7CCBF8"),
                Friend("fox", -20, Pose.Swim, .78f, -190),
                Pic("🛟", 150, -150, 170)));
        // The day and its date are on it.
        Sprite.Paint("📆", 512, () => Group("", 0, 0, 512, 512,
            Flat("sheet", 0, -10, 470, 470, "#DCE6F2", 40), Flat("sheet", 0, -4, 456, 456, Color.White, 36), Flat("top", 0, 152, 456, 144, "#E5484D", 36), Flat("top", 0, 110, 456, 60, "#E5484D", 0),
            Flat("ring", -120, 232, 28, 80, "#8FA3BC", 14), Flat("ring", 120, 232, 28, 80, "#8FA3BC", 14),
            Text("Monday", 100, 0, 138, 440, weight: 800, color: Color.White), Text("6", 300, 0, -76, 400, weight: 800)));
        Sprite.Paint(Horse, 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 120 470 H 400 Q 410 420 360 400 Q 420 250 330 130 V 60 L 270 96 Q 150 110 96 260 Q 84 310 130 320 Q 180 316 240 262 Q 250 330 170 400 Q 110 420 120 470 Z",
                "#5B6B8C", "#333F5C");
            Drawn.Line(canvas, "M 232 184 l .1 0", "#FFFFFF", 30);
            Drawn.Line(canvas, "M 360 180 Q 400 270 366 370", "#8FA3BC", 14);
        });
        Sprite.Paint("chess man", 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 130 470 H 382 Q 390 420 340 400 Q 290 330 300 230 H 212 Q 222 330 172 400 Q 122 420 130 470 Z", "#FFF6E0", "#E0C79A");
            Drawn.Line(canvas, "M 256 150 l .1 0", "#E0C79A", 176);
            Drawn.Line(canvas, "M 254 146 l .1 0", "#FFF6E0", 160);
            Drawn.Line(canvas, "M 196 236 H 316", "#D0B27E", 24);
        });
        Sprite.Paint("drumsticks", 512, canvas =>
        {
            Drawn.Line(canvas, "M 90 420 L 420 110 M 420 420 L 90 110", "#C98E5C", 30);
            Drawn.Line(canvas, "M 420 110 l .1 0 M 90 110 l .1 0", "#E3B27F", 64);
        });
        Sprite.Paint("swimming cap", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 50 350 Q 60 110 256 104 Q 452 110 462 350 Q 256 300 50 350 Z", "#FF7C9C", "#D94E72");
            Drawn.Line(canvas, "M 54 352 Q 256 300 458 352", "#FFFFFF", 26);
            Drawn.Line(canvas, "M 130 240 Q 160 176 220 160", "#FFC3D2", 20);
        });
    }

    // A club at its table.
    static Node[] Club(float x, string who, Sprite about, Pose pose = Pose.Wave) =>
    [
        Friend(who, x, pose, .85f, -230),
        Table(x, Ground, 300, 190, "#FFE3B0"),
        Pic(about, x, -65, 220),
    ];

    static Node[] Clubs() =>
    [
        .. Club(-740, "rabbit", "🎨"),
        .. Club(-360, "zarir", "chessboard"),
        .. Club(760, "bear", "🥁"),
    ];

    // Everything at once.
    static Node[] Loaded(float x, Pose pose = Pose.Stand) =>
    [
        Friend("fox", x, pose, 1.3f).Feels(Feeling.Worried),
        Pic("🛟", x, -130, 430),
        Pic("🖌️", x - 250, 40, 230),
        Pic(Horse, x + 250, 40, 230),
        Pic("🥽", x, 300, 230),
        Pic("🥁", x - 380, -230, 260),
        Pic("⚽", x + 380, -250, 220),
    ];

    /// <summary>A week on the wall, with the clubs on their days.</summary>
    static Node[] Plan(float y, float at = 0) =>
    [
        .. new[] { "Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun" }.Select((day, i) => Panel("day",
            (i - 3) * 252,
            y, 240, 500, i > 4 ? "#FFE58A" : Color.White,
            Text(day, 84, 0, 180, 236, weight: 800))),
        .. clubs.Select(c => at > 0
            ? Pic(c.Badge, 400, -150, 215).Floating().Moves((c.Day - 3) * 252, y - 40, at + c.Day * .4f, .6f)
            : Pic(c.Badge, (c.Day - 3) * 252, y - 40, 215).Floating()),
    ];

    public Node V1() => Story(
        ([("fox", "Clubs! I love clubs! Can I join the chess club?")],
            Page(Place.SchoolYard, [.. Clubs(), Friend("fox", 700, Pose.Run, 1.35f, -430).Walks(200)])),
        ([("zarir", "Of course. We play on Mondays at four.")],
            Page(Place.SchoolYard,
                Together("zarir", Pose.ShakeHands, "fox", -60, 1.2f),
                Table(600, Ground, 400, 220, "#FFE3B0"),
                Pic("chessboard", 600, -60, 260))),
        ([("rabbit", "We have art. Come on Monday at four!"), ("fox", "Yes, please!")],
            Page(Place.SchoolYard, Friend("rabbit", -260, Pose.Paint, 1.25f), Friend("fox", 420, Pose.Clap, 1.2f).Does(Pose.Jump, 3))),
        ([("fox happy", "Football? Yes! A swimming lesson? Yes! Music? Yes!")],
            Page(Place.SchoolYard,
            [
                Friend("panda", -720, Pose.Hold, .95f, holds: "⚽"),
                Friend("mouse", -430, Pose.Hold, 1.1f, holds: "🥽"),
                Friend("fox", 90, Pose.Stand, 1.35f),
                // One on top of another, on both arms, and the last on the head.
                .. new[] { ("🥁", -110f, -175f, 290f), (Horse, 230, -175, 270), ("⚽", -120, 45, 215), ("🎨", 225, 45, 230), ("🥽", 75, 350, 300) }
                    .Select((t, i) => Pic(t.Item1, t.Item2, t.Item3, t.Item4).Floating().Comes(.3f + i * .5f)),
                Friend("bear", 660, Pose.Drum),
            ])),
        ([("pip worried", "When do they all meet, Fox?"), ("fox proud", "On Monday at four. All of them!")],
            Page(Place.SchoolYard, Friend("pip", -420, Pose.Think, 1.25f), Friend("fox", 330, Pose.Cheer, 1.2f), Clock(4, 0, 740, 230, 300))),
        ([("fox", "It's Monday, it's four o'clock. Who is first?")],
            Page(Place.SchoolYard, [Clock(4, 0, -640, 160, 360), .. Loaded(60)])),
        ([("fox scared", "I'm coming! Wait! I'm …")],
            Page(Place.SchoolYard,
            [
                Friend("fox", 0, Pose.Fall, 1.3f),
                .. new (Sprite What, float X, float Y)[]
                {
                    ("🛟", -640, 250),
                    ("🥁", 620, 260),
                    ("🖌️", -330, 400),
                    (Horse, 340, 410),
                    ("🥽", -720, -60),
                    ("football-boots", 720, -40),
                    ("🎨", 30, 430),
                }
                    .Select((t, i) => Pic(t.What, 0, 0, 190).Moves(t.X, t.Y, .2f, .6f).Turns(i * 50 - 150, .2f, .8f)),
            ])),
        ([("zarir surprised", "Fox, my horse has a green nose!"), ("rabbit", "And my picture has a football in it!")],
            Page(Place.SchoolYard,
                Friend("zarir", -620, Pose.Shoulders, 1.1f),
                Pic(Horse, -260, -60, 420), Scenic.Oval(-372, -88, 130, 110, "#57C568"),
                Panel("picture", 260, 40, 470, 400, Color.White, Pic("🏡", 0, 0, 320), Pic("⚽", 90, 60, 170)),
                Friend("rabbit", 710, Pose.Laugh, 1.1f))),
        ([("fox sad", "A week has seven days. Why is everything on Monday?")],
            Page(Place.SchoolYard,
            [
                Friend("fox", 0, Pose.SitOnTheGround, 1.3f),
                .. new[] { -700f, -420, 420, 700 }.Select((x, i) => Pic(clubs[i].Badge, x, -240, 190)),
            ])),
        ([("pip", "Look, a calendar! Chess on Monday, art on Tuesday …")],
            Page(Place.Classroom, [.. Plan(170, .5f), Friend("pip", 420, Pose.Point, .8f), Friend("fox", 725, Pose.Clap, .8f)])),
        ([("fox happy", "I have art on Tuesdays and music on Fridays!"), ("fox", "What do you do at the weekend, Pip?")],
            Page(Place.Classroom, [.. Plan(170), Friend("fox", 420, Pose.Dance, .8f), Friend("pip", 755, Pose.Stand, .8f).Feels(Feeling.Tired)])),
        ([("pip tired", "At the weekend I sleep. Your plan was hard homework!")],
            Page(Place.Bedroom,
                Friend("pip", -160, Pose.SleepInBed, 1.4f),
                Panel("Sunday", -60, 370, 400, 170, "#FFE58A", Text("Sunday", 100, 0, 0, 380, weight: 800)).Moves(-330, -110, .3f, .8f),
                Friend("fox", 680, Pose.Bow, 1.1f)).Bare(Furnishing.Bed)));


    public Node V4() => Song("fox", "hopscotch",
        ("I have art on Tuesdays: a picture of a whale!",
            Page(Place.Classroom, Panel("picture", 500, 90, 640, 500, Color.White, Pic("🐳", 0, 0, 400)), Friend("fox", -420, Pose.Paint, 1.2f))),
        ("On Wednesdays I learn to swim, and I hold on to its tail!",
            AtSea(Friend("fox", 900, Pose.Swim, 1.1f, -230).Moves(390, -230, 0, 3), Pic("🐳", 200, -60, 860).Floating().Moves(-250, -60, 0, 3))),
        ("On Thursdays I play football, I kick it to the moon!",
            Page(
                new Backdrop(Place.Hills, Mood.Night),
                Pic("🌕", 560, 260, 380).Floating().Turns(25, 1.3f, .3f),
                Friend("fox", -420, Pose.Kick, 1.25f).Does(Pose.PointUp, .5f),
                Pic("⚽", -260, -250, 160).Comes(.5f).Moves(400, 200, .5f, .8f).Moves(300, -260, 2.6f, .8f),
                Pic("🩹", 500, 240, 120).Floating().Comes(1.4f))),
        ("On Fridays I have music, I drum upon a spoon!",
            Page(Place.Theatre,
            [
                Friend("fox", 0, Pose.Drum, 1.3f),
                Scenic.Box(0, -290, 760, 300, 40, "#7A4FC0", "#553193"),
                Pic(Lies("🥄"), 0, 235, 1150).Floating().Wobbles(3, .2f).Wobbles(3, 1),
                Pic("🎶", 520, 330, 260).Floating().Comes(.4f),
            ])),
        ("What do you do at the weekend? I do what I like best:",
            Page(Place.Bedroom, Friend("fox", 0, Pose.Think, 1.35f).Looks(-8, 0, .5f).Looks(8, 0, 1.6f), Pic(Weekend, 560, 160, 340))),
        ("I put away my calendar and take a little rest!",
            View(new(Place.Bedroom, Mood.Evening), 1.2f, 0, 40,
                Friend("fox", 60, Pose.SleepInBed, 1.3f),
                Shelf(1, -640, Ground, 360, 330),
                Pic("📆", -640, -150, 230).Floating())));

    // What is due shines, and Fox uses it all when the last thing has come.
    public Node V5()
    {
        (string Guide, string Told, Pose Does, (string Name, Sprite Picture, string Line)[] Things)[] days =
        [
            ("mei",
                "On Tuesdays Fox has art. He needs a brush, paint and paper.", Pose.Paint,
                [
                    ("brush", "🖌️", "A long brush for a long neck."),
                    ("paint", "🎨", "Yellow, with brown spots."),
                    ("paper", "📄", "Look, it's a giraffe!"),
                ]),
            ("jun",
                "For his swimming lesson he needs goggles, a cap and a towel.", Pose.Swim,
                [
                    ("goggles", "🥽", "Now he looks like a frog."),
                    ("cap", "swimming cap", "It's a bit small for his ears."),
                    ("towel", "towel", "Splash! Now everybody is wet!"),
                ]),
            ("owl",
                "For chess you need a board, a little man and a horse.", Pose.Think,
                [
                    ("board", "chessboard", "Black and white, sixty-four squares."),
                    ("little man", "chess man", "He goes one step at a time."),
                    ("horse", Horse, "It jumps over everybody!"),
                ]),
            ("bear",
                "For music he takes his drum, two sticks and … headphones for me!", Pose.Drum,
                [
                    ("drum", "🥁", "It's round and loud."),
                    ("sticks", "drumsticks", "One for each hand."),
                    ("headphones", "🎧", "Thank you! Now play, Fox."),
                ]),
        ];
        int[] mixed = [2, 0, 1];
        var part = new C7_L03_V5().Then("Pack his things! The shining one comes first.");
        part.quizItemsList = [.. days.Select((day, d) => Group("day", 0, 0, 0, 0,
        [
            new Animator { First = "-", Motions = [.. Enumerable.Range(0, 3).Select(s => Shines($"{days.Length + d}-{s}", s))] },
            Named("waits", Friend("fox", -640, Pose.Stand, 1.15f)),
            // An open bag, and the things stick out of it.
            Scenic.Box(X(1), 90, 1060, 190, 90, "#6B2130", "#3F111B"),
            .. Enumerable.Range(0, 3).Select(s => Named($"light {s}",
                Pill("", X(s), 250, 310, 310, Color.Yellow.Fade(.55f)))).Select((light, s) => s == 0 ? light : Later(light)),
            .. day.Things.Select((t, s) => LookFirst.Goal(t.Name,
                X(s),
                240, 310, 330,
                ShadowOf(t.Picture, 270),
                AsOne(Pic(t.Picture, 0, 90, 290).Floating().Moves(0, -40, 0, .3f), AsOne(Tried(t.Name)).At(-665 - X(s), -240)))),
            SportsBag().At(X(1), -30),
            .. mixed.Select((s, at) => DropQuiz.Lying(day.Things[s].Picture, d * 3 + s, X(at), -285, 225)),
            Later("plays", Uses(day.Does)),
        ]))];
        part.slotItemsList = [.. days.SelectMany((day, d) => day.Things.Select((t, s) =>
        {
            var place = part.quizItemsList[d][t.Name];
            place.Add(new InventorySlot { slotIdx = d * 3 + s });
            return place;
        }))];
        part.dragItemsList = [.. Enumerable.Range(0, 12).Select(i => part.quizItemsList[i / 3][$"home of item {i}"][$"item {i}"])];
        part.wrongSign = WrongSign(150);
        var scene = LookFirst.InHalves(part, Place.Room, [.. days.Select(d => (d.Guide, d.Told, Page(Place.Room,
            [
                Friend(d.Guide, -640, Pose.Point, 1.1f),
                Friend("fox", 700, Pose.Clap, 1.1f),
                Table(30, Ground, 900, 230),
                .. d.Things.Select((t, s) => Pic(t.Name == "brush" ? Lies(t.Picture) : t.Picture, -250 + s * 280, 0, 280).Floating().Comes(1 + s * .8f)),
            ])))],
            [.. days.Select((day, d) => Ask(day.Things[0].Line,
                string.Join(',', Enumerable.Range(d * 3, 3).Select(i => $"{i},{i}")),
                day.Things[2].Line).Reply(day.Things[1].Line))],
            [.. part.quizItemsList, part.wrongSign]);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return scene;

        static float X(int i) => -90 + i * 330;

        // What is packed Fox has tried on first.
        static Node Tried(string thing) => thing switch
        {
            "brush" => Pic("🖌️", 150, -40, 260).Floating(),
            "paint" => Pic("🎨", -120, -110, 230).Floating(),
            "goggles" => Pic("🥽", 0, 190, 270).Floating(),
            "cap" => Pic("swimming cap", 0, 260, 270).Floating(),
            "board" => Pic("chessboard", 0, -110, 270).Floating(),
            "little man" => Pic("chess man", 0, 340, 200).Floating(),
            "drum" => Pic("🥁", 0, -130, 270).Floating(),
            "sticks" => Pic("drumsticks", 0, 20, 230).Floating(),
            _ => AsOne(),
        };

        static Motion Shines(string name, int step) => new()
        {
            Name = name,
            Length = .1f,
            Tracks =
            [
                Track.Of($"light {step}", Moves.Shown, (0, 0)),
                step < 2 ? Track.Of($"light {step + 1}", Moves.Shown, (0, 1)) : Track.Of("plays", Moves.Shown, (0, 1)),
                Track.Of("waits", Moves.Shown, (0, step < 2 ? 1 : 0)),
            ],
        };
    }

    public Node V6() => Story(
        ([("mouse", "What do you do at the weekend, Snail?"), ("snail proud", "On Saturday I visit my grandma.")],
            Page(Place.Playground, Friend("mouse", -420, Pose.Jump, 1.8f), Friend("snail", 380, size: 2.2f))),
        ([("mouse", "And on Sunday?"), ("snail", "On Sunday I'm nearly there.")],
            Page(Place.Playground,
                Pill("track", 620, -322, 330, 26, "#D6E9F5"),
                Friend("snail", 480, size: 2.2f).Walks(400, .5f),
                Friend("mouse", -480, Pose.Think, 1.8f))),
        ([("mouse surprised", "Where does she live?"), ("snail", "There, behind that flower.")],
            Page(Place.Playground, Friend("mouse", 640, Pose.Shoulders, 1.8f), Friend("snail", 180, size: 2.2f), Pic("🌻", -330, -110, 460).Comes(2))),
        ([("mouse", "Come, I'll take you."), ("snail scared", "Not so fast! I feel sick!")],
            Page(Place.Playground,
                Pic("🌻", -640, -110, 460),
                Friend("mouse", 640, Pose.Carry, 1.9f, holds: "🐌").Does(Pose.Run, 2.4f).Walks(-120, 2.4f),
                Pic("💨", 760, -180, 200).Comes(2.8f))),
        ([("🐌", "You are early! It's only Saturday!")],
            Page(Place.Playground,
                Pic("🌻", -330, -110, 460),
                Friend("🐌", -640, size: 1.6f),
                Pic("round glasses", -368, 212, 330),
                Friend("snail", 120, size: 2),
                Friend("mouse", 640, Pose.Clap, 1.8f)))).Speaks("🐌", with: "grandma");
}
