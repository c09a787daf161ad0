using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The big clock strikes, and Pip is still in her pyjamas.</summary>
public sealed class C5_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The clock strikes eight", "🕗");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Garden,
        Place.Paper,
        Place.Bedroom,
        Place.Park,
        Place.Classroom,
        Place.Street,
        Place.Hills,
    ];

    public override string[] Hosts => ["owl", "pip", "fox", "owl"];

    public override Word[] Words =>
    [
        new("o'clock", "🕐"),
        new("time", "⏰"),
        new("come home", Home),
        new("every day", "🔁"),
    ];

    public override Phrase[] Phrases => ["What time is it?", "I get up at seven o'clock."];

    public override Phrase[] Tale => ["The big clock strikes eight, and Pip is still in her pyjamas.", "Fox runs to school with her breakfast."];

    static readonly string[] hours = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve"];

    public Node V1()
    {
        var part = new C5_L01_V1 { clipRing = "tune@bell:G5" };
        part.clipRightList = [.. new[] { 3, 1, 5, 2, 8 }.Select(hour => Spoken($"You are right. It's {hours[hour - 1]} o'clock."))];
        part.clipWrongList = Spoken(hours.Select(hour => $"You are wrong. It's not {hour} o'clock. Listen again."));
        (string Who, string Line, Node Page)[] day =
        [
            ("owl", "This is our big clock. Listen!", Page(Place.Street, Friend("owl", -700, Pose.Point), Friend("pip", 700, Pose.Wave))),
            ("owl", "One! It's one o'clock. It's dark.",
                Page(new Backdrop(Place.Street, Mood.Night), Friend("owl", -700, Pose.Cheer), Pic("sleeping-cat", 650, -260, 330))),
            ("owl",
                "One, two, three! It's three o'clock. Pip is asleep.",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("owl", -700, Pose.Point), Friend("pip", 650, Pose.SleepInBed, .9f))),
            ("owl",
                "It's six o'clock. Good morning, Rabbit!",
                Page(
                    Place.Bedroom,
                    Friend("owl", -700, Pose.Wave),
                    Friend("rabbit", 650, Pose.SleepInBed, .9f).Does(Pose.WakeUp, 3))),
            ("owl",
                "It's nine o'clock! Pip, you are late for school!",
                Page(Place.Street, Friend("owl", -700, Pose.Point), Schoolgirl(1200).Moves(-1300, 0, 2.6f, 3))),
            ("fox",
                "It's twelve o'clock. Where is my lunch?",
                Page(Place.Street,
                    Friend("owl", -700, Pose.Think),
                    Friend("fox", 1150).Feels(Feeling.Hungry).Walks(680).Gets("🍜", 4.6f).Does(Pose.Eat, 4.6f))),
        ];
        part.intersectionNo = day.Length;
        part.introItemsList = [.. day.Select(d => d.Page)];
        part.introItemsList.ShowOnly(0);
        part.problems = [.. day.Select(d => d.Who.Asks(d.Line, "")),
            .. new[]
            {
                ("Oh no! The clock has no hands. Listen and count!", 3),
                ("Listen again!", 1),
                ("How many times does it strike?", 5),
                ("Listen and count!", 2),
                ("And now a long one!", 8),
            }
                .Select(q => Ask(q.Item1, $"{q.Item2}").Reply("What time is it? Tap the number."))];
        // Each number is a window, and somebody looks out of the right one.
        Sprite[] neighbours = ["🐭", "🐱", "🐰", "🐶", "🐔", "head of a frog", "🐷", "🐻", "🐹", "🐼", "🦊", "🐵"];
        part.itemsList = [.. hours.Select((hour, i) =>
        {
            var mark = RightMark(190, 190);
            mark.Add(Pic(neighbours[i], 52, -48, 130));
            return Panel($"{i + 1}",
                -35 + i % 4 * 222, 262 - i / 4 * 208, 190, 190, "#FFF8DC",
                Text($"{i + 1}", 125, 0, 0, 185, 185, weight: 800),
                mark).Calls(part.ClickItem, i + 1);
        })];
        part.quizPanel = Later(Group("numbers", 0, 0, 0, 0,
        [
            new PopUp(),
            Cut($"M {Point(-490, 0)} L {Point(-390, -120)} L {Point(390, -120)} L {Point(490, 0)} Z", 14, "#D9574C", "#B8433A").At(298, 375),
            Box(298, 20, 920, 730, 20, "#7FC8E8", "#4E9CCB"),
            Box(298, -282, 130, 130, 30, "#8A5A3C"),
            Friend("owl", 855, Pose.Listen, .5f),
            .. part.itemsList,
        ]));
        part.wrongSign = WrongSign(150);
        part.clockAnimator = new Animator
        {
            First = "New State",
            Motions =
            [
                Strike("New State", 0, 0, .1f),
                Strike("Clock 1", 0, 1, 1),
                Strike("Clock 3", 1, 3, 2),
                Strike("Clock 6", 3, 6, 2.5f),
                Strike("Clock 9", 6, 9, 2.5f),
                Strike("Clock 12", 9, 12, 2.5f),
                new() { Name = "Clock Left", Length = .5f, Tracks = [Track.Of("clock", Moves.X, (0, 0), (.5f, -520))] },
            ],
        };
        return On(Place.Street,
            Scene(part,
            [
                .. part.introItemsList,
                Group("tower", 0, 75, 0, 0, part.clockAnimator, Clock(12, size: 700)),
                part.quizPanel,
                part.wrongSign,
            ]));

        // The hands go round, and every hour that they show is heard.
        Motion Strike(string name, int from, int to, float seconds) => new()
        {
            Name = name,
            Length = seconds,
            Tracks =
            [
                Track.Of("clock", Moves.X, (0, 0)),
                Track.Of("clock/hour", Moves.Turn, (0, from * -30), (seconds * .9f, to * -30)),
                Track.Of("clock/minute", Moves.Turn, (0, 0), (seconds * .9f, (to - from) * -360)),
            ],
            Cues = [.. Enumerable.Range(0, to).Select(i => new Cue { Time = seconds * i / Math.Max(to, 3), Call = [part.Ring] })],
        };
    }

    // She runs, with her bag on her back.
    static Node Schoolgirl(float x, float size = 1, float y = 0) => Group("pip runs", x, y, 0, 0,
        Pic("🎒", 120 * size, -75 * size, 250 * size),
        Friend("pip", 0, Pose.Run, size, Ground * size));

    const string ToSchool = "pip runs to school", Breakfast = "pip has breakfast", Home = "pip comes home";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(ToSchool, () => [Schoolgirl(0, 1.08f, 85)]);
        Sprite.Paint("tower at eight", () =>
        [
            Box(0, -60, 250, 480, 16, "#E9A36B", "#C97F4C"),
            Cut($"M {Point(-165, 0)} L {Point(0, -120)} L {Point(165, 0)} Z", 14, "#D9574C").At(0, 175),
            Box(0, -230, 90, 140, 40, "#7A4A2C"),
            Clock(8, 0, 0, 55, 230),
        ]);
        Sprite.Paint(Breakfast, () =>
        [
            Friend("pip", 0, Pose.Cheer, .95f, -250).Feels(Feeling.Yummy),
            Table(0, -300, 590, 230, "#FF9F7A"),
            Pic("🍳", -150, -15, 210),
            Pic("🥛", 170, 20, 190),
        ]);
        Sprite.Paint(Home, () =>
        [
            Box(110, -10, 370, 570, 40, "#8A5A3C"),
            Box(110, -20, 310, 530, 24, "#FFE9A8", "#FFD27A"),
            Friend("mum", 130, Pose.Wave, .78f, -280),
            Friend("pip", -165, Pose.Cheer, .74f, -295),
        ]);
    }

    static readonly Word[] day =
    [
        new("get up", Doing("pip", Pose.WakeUp), "Every day my clock rings, and I get up.", "My clock rings. What do I do?"),
        new("go to school", ToSchool, "I take my bag and go to school.", "School begins soon! What do I do?"),
        new("eat lunch", Doing("pip", Pose.Eat, "🍜"), "I'm hungry! It's time to eat lunch.", "My noodles are hot. What do I do?"),
        Taught("come home", "Mum opens the door, and I come home.", "School is over. What do I do?"),
    ];

    // What she says about them beside a clock.
    static readonly string[] habits = ["I get up", "I go to school", "I eat my lunch", "I come home"];

    static readonly int[] when = [7, 8, 12, 3];

    public Node V2() => TellAndAsk(day, Telling.Photos).ToldOn(
        Page(Place.Bedroom,
            Friend("pip", 0, Pose.WakeUp, .95f),
            Pic("⏰", 250, -120, 210).Wobbles(14, .1f).Wobbles(14, 1)),
        Page(Place.SchoolYard,
            Schoolgirl(-300, .85f, -45).Moves(40, -45, .1f, 1.5f)),
        Page(Place.Kitchen,
            Friend("pip", -40, Pose.Eat, .95f, holds: "🍜").Feels(Feeling.Yummy),
            Table(240, Ground, 320, 170, "#FF9F7A"),
            Pic("🥛", 200, -60, 130),
            Pic("🍎", 310, -70, 110)),
        Page(Place.Street, Big(Home, 70, -90, 470)));

    public Node V3()
    {
        var part = new C5_L01_V3 { intersectionNo = day.Length, wrongSign = WrongSign(160) };
        Clip?[] Wrong(string habit) => Spoken(when.Select(hour => $"{habit} at {hours[hour - 1]} o'clock."));
        (part.clipEatList, part.clipGetList, part.clipComeList, part.clipGoList) = (
            Wrong("I don't eat my lunch"),
            Wrong("I don't get up"),
            Wrong("I don't come home"),
            Wrong("I don't go to school"));
        part.introItemsList = [.. day.Select((d, i) => Panel(d.Text, -660 + i * 440, 50, 410, 720, Color.White,
            Pic(d.Picture, 0, 165, 310),
            Named("cover", Group("", 0, 0, 410, 720, new Shape { Color = Color.White.Fade(.72f), Radius = 44 })),
            Named("hover", Text("?", 260, 0, -170, 300, 320, Color.Blue.Lighter(.4f), weight: 800)),
            Later("clock", Clock(when[i], 0, 0, -165, 330).Add(new Springy()).Node)))];
        part.introPanel = Group("day", 0, 1100, 0, 0, part.introItemsList);
        // Three o'clock stands beside seven: nobody taps by the order of the day.
        part.btnItemsList = [.. when.Select((hour, i) => Group($"at {hour}",
            -630 + i * 420, 240, 350, 350, new Shape { Color = Color.Clear },
            RightMark(335, 335),
            Clock(hour, size: 330)).Calls(part.ClickItems, i))];
        int[] asked = [2, 0, 3, 1];
        Node[] doing =
        [
            Page(Place.Bedroom, Friend("pip", 0, Pose.WakeUp, .8f)),
            Page(Place.SchoolYard, Schoolgirl(0, .8f, Ground * .2f)),
            Page(Place.Kitchen, Friend("pip", 0, Pose.Eat, .8f, holds: "🍜").Feels(Feeling.Yummy)),
            Page(Place.Street, Pic(Home, 0, -135, 420)),
        ];
        part.quizItemsList = [.. asked.Select(i => Later(doing[i]))];
        string[] lines = ["When do I eat my lunch?", "When do I get up?", "When do I come home?", "When do I go to school?"];
        string[] told = [.. habits.Zip(when, (habit, hour) => $"{habit} at {hours[hour - 1]} o'clock.")];
        part.problems = [.. told.Select(line => Ask(line)), .. asked.Select((i, n) => Ask(lines[n], $"{i}").Reply($"Yes! {told[i]}"))];
        part.quizPanel = Later(Group("clocks", 0, 0, World.Width, World.Height,
        [
            .. part.quizItemsList,
            Cord("#8A5A3C", 10, new(-960, 418), new(960, 418)),
            .. part.btnItemsList,
            part.wrongSign,
        ]));
        return On(Place.LivingRoom, Scene(part, part.introPanel, part.quizPanel));
    }

    public Node V4()
    {
        (string Who, string Does, int Hour, string Reply, Backdrop Where, Pose Pose, Sprite? Thing)[] early =
        [
            ("rabbit", "Rabbit gets up.", 6, "Good morning, Rabbit!", new(Place.Bedroom), Pose.WakeUp, null),
            ("bear", "Bear eats his breakfast.", 10, "Bear likes honey.", new(Place.Kitchen), Pose.Eat, "🍯"),
            ("mouse", "Mouse comes home.", 4, "Here is your cheese, Mouse!", new(Place.LivingRoom), Pose.OpenADoor, null),
        ];
        return Clocks.LookThenSet(new C5_L01_V4(), Place.Bedroom,
            [.. early.Select(e => Page(e.Where,
                Friend(e.Who, -480, e.Pose, 1.2f, holds: e.Thing),
                Group("more", 420, 60, 0, 0, Clock(e.Hour, size: 620).Add(new Springy()).Node)))],
            [.. early.SelectMany(e => new[] { e.Does, "What time is it?", $"It's {hours[e.Hour - 1]} o'clock." })],
            [.. early.Select(e => Clocks.Doer(e.Where.Place, e.Who, e.Pose, e.Thing))],
            [.. early.Select(e => Ask($"{e.Does} It's {hours[e.Hour - 1]} o'clock.",
                $"{e.Hour},0",
                $"No, it's {hours[e.Hour - 1]} o'clock. Try again!").Reply($"That's right! {e.Reply}"))]);
    }

    public Node V5()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("get up", Doing("pip", Pose.WakeUp), "At seven o'clock Pip gets up."),
            ("brush", Doing("pip", Pose.BrushTeeth), "She brushes her teeth."),
            ("breakfast", Breakfast, "She eats her breakfast."), ("school", ToSchool, "At eight o'clock she goes to school."),
            ("lunch", Doing("pip", Pose.Eat, "🍜"), "At twelve o'clock she eats her lunch."), ("home", Home, "At three o'clock she comes home."),
            ("play", Doing("pip", Pose.Kick), "Every day she plays with Fox."),
            ("bed", Doing("pip", Pose.SleepInBed), "And at eight o'clock she goes to bed."),
        ];
        var part = new C5_L01_V5 { wrongSign = WrongSign(150), clipRight = "fx:right" };
        Tell(part, [.. things.Select(t => t.Line)]);
        Node Picture(int i) => Panel(things[i].Name,
            i % 2 * 420 - 210, 0, 370, 460, Color.White,
            Pic(things[i].Picture, 0, 0, 300),
            RightMark(370, 460));
        part.introPanel = Group("day", 0, 1100, 0, 0,
            Enumerable.Range(0, 2).Select(page => Group($"page {page}",
                0, 90, 0, 0,
                Enumerable.Range(0, 2).Select(box => Group($"box {box}",
                    box * 900 - 450, 0, 0, 0,
                    Picture(page * 4 + box * 2),
                    Picture(page * 4 + box * 2 + 1))))));
        part.introPanel[0][0][0]["right"].Show();
        part.introPanel[1].Hide();
        Motion To(int box) => new() { Name = $"{box}", Length = .4f, Tracks = [Track.Of("border", Moves.X, (0, -450), (.4f, box * 900 - 450))] };
        part.redBoarderAnimator = new Animator { Motions = [To(0), To(1)] };
        part.introPanel.Add(Group("frame", 0, 90, 0, 0,
            part.redBoarderAnimator,
            Group("border", -450, 0, 880, 560,
                new Shape { Color = Color.Clear, Radius = 70, Border = 18, BorderColor = Color.Red, Touchable = false })));
        int[] asked = [5, 1, 6, 3, 0];
        part.itemsList = [.. asked.Select(i => Later(Panel("flash", -600, 60, 560, 580,
            Color.White,
            new Springy(),
            Pic(things[i].Picture, 0, 0, 470))))];
        part.btnsList = [.. things.Select((t, i) => Panel(t.Name,
            -130 + i % 4 * 285, 210 - i / 4 * 300, 260, 280, Color.White,
            RightMark(260, 280),
            Pic(t.Picture, 0, 0, 230)).Calls(part.ClickItem, i))];
        part.problems = [.. asked.Select((i, n) => Ask(n == 0 ? "Look! What was it?" : "And this one? What was it?", $"{i}"))];
        part.quizPanel = Later(Group("answers", 0, 0, 0, 0,
        [
            Panel("what was it", -600, 60, 560, 580, Color.White.Fade(.85f), Text("?", 260, 0, 0, 300, 320, Color.Blue.Lighter(.4f), weight: 800)),
            .. part.itemsList,
            .. part.btnsList,
            part.wrongSign,
        ]));
        return On(Place.Park, Scene(part, part.introPanel, part.quizPanel));
    }

    public Node V6()
    {
        (string Begins, Sprite Picture, string Time, int Hour)[] sentences =
        [
            ("Bear gets up", Doing("bear", Pose.WakeUp), "at nine o'clock", 9),
            ("He has breakfast", Doing("bear", Pose.Eat, "🥞"), "at ten o'clock", 10),
            ("He has breakfast again", Doing("bear", Pose.Eat, "🍯"), "at eleven o'clock", 11),
            ("He has lunch", Doing("bear", Pose.Eat, "🍜"), "at twelve o'clock", 12),
        ];
        int[] order = [3, 1, 4, 2];
        var part = new C5_L01_V6 { correctAnswerList = order };
        Tell(part, ["What does Bear do on Sunday?", .. sentences.Select(s => s.Time), "Read the sentence. Drag the right time to it!"]);
        // The page begins the sentence, and the voice ends it.
        part.introPanel = Group("look", 0, 0, World.Width, World.Height,
        [
            Page(Place.Bedroom, Friend("pip", -520, Pose.Point, 1.1f), Friend("bear", 260, Pose.SleepInBed, 1.1f)),
            .. sentences.Select(s => Later(Page(s.Hour == 9 ? Place.Bedroom : Place.Kitchen,
                Big(s.Picture, -430, -130, 620),
                Says($"{s.Begins} …", -330, 330, 760),
                Clock(s.Hour, 0, 480, 60, 560).Add(new Springy()).Node))),
        ]);
        // He sleeps until his time has come.
        Node Does(int k)
        {
            var sleeps = Friend("bear", -680, Pose.Stand, .62f).Feels(Feeling.Asleep);
            var (pose, food) = k switch { 1 => (Pose.WakeUp, (Sprite?)null), 2 => (Pose.Eat, "🥞"), 3 => (Pose.Eat, "🍯"), _ => (Pose.Eat, "🍜") };
            return Group("does", 0, 0, 0, 0,
                sleeps,
                Later("right",
                    AsOne(
                        new Instead { of = sleeps },
                        Friend("bear", -680, pose, .62f, holds: food))));
        }

        part.quizItemsList = [.. order.Select(k => Does(k).With(
            Pic($"clock {sentences[k - 1].Hour}:00", -60, 440, 180),
            Pic(sentences[k - 1].Picture, -795, 200, 270),
            Text(sentences[k - 1].Begins, 80, -365, 200, 600, 200, weight: 800)))];
        part.quizItemsList.ShowOnly(0);
        var gap = Group("gap", 430, 200, 900, 190,
            new Shape { Color = Color.White.Fade(.8f), Radius = 50, Border = 8, BorderColor = Color.Blue },
            new InventorySlot(),
            Text("DRAG ANSWER HERE", 72, 0, 0, 870, 170, Color.SoftInk.Fade(.7f), weight: 800),
            Named("answer", Text("", 80, 0, 0, 870, 170, weight: 800)));
        (part.placeholderText, part.answerText) = (gap["text"].Get<Label>(), gap["answer"].Get<Label>());
        Node Card(int k, Vector2 at) => Group($"card {k}",
            at.X, at.Y, 620, 150, new Shape { Radius = 44, Shadow = 10 }, new DraggableItem { itemIdx = k },
            Text(sentences[k - 1].Time, 80, 0, 0, 610, 140, weight: 800));
        part.quizPanel = Later(Group("sentences", 0, 0, World.Width, World.Height,
            Group("beginnings", 0, 0, 0, 0,
            [
                Group("paper", 0, 200, 1860, 300, new Shape { Color = Color.White, Radius = 60, Shadow = 10, Touchable = false }),
                .. part.quizItemsList,
            ]),
            Later(Group("cards", 0, 0,
                World.Width, World.Height,
                Group("times", 0, 0, 0, 0, new[] { 2, 4, 1, 3 }.Zip(InRows(4, 2, 650, 180, 250, -150), Card)),
                gap))));
        return On(Place.Classroom, Scene(part, part.introPanel, part.quizPanel, new DragDropPart { needStayFirstPosAfterRightDrop = true }));
    }

    public Node V7()
    {
        var talk = Dialogue(
            ("fox knocks right at 90", "Pip! What time is it?", "tower at eight at -430 0 size 2.1"),
            ("pip tired comes", "It's eight o'clock. Why?", "fox at -40"),
            ("fox shouts", "School begins at eight o'clock!", "pip surprised"),
            ("pip scared", "Oh no! I'm still in my pyjamas!", "fox worried, 🏡 at 1500 -70 size 1.6"),
            ("fox runs right toast", "Run! I have your breakfast.",
                "pip worried runs right, 🏡 at -1500 -70 size 1.6, tower at eight at -1700 0 size 2.1"),
            ("pip hungry sitontheground", "We're here! Where is my breakfast?", "🏫 at 60 40 size 1.7, fox shy at -580"),
            ("fox shy holds crumbs", "It was time for my breakfast, too.", "pip angry"));
        // She has no time to dress.
        talk["pip"].Dressed("#C9B6F2", "#C9B6F2").Get<Actor>()!.Wears = "nightcap";
        return talk;
    }

    public Node V8()
    {
        (string Who, string Line, int Hour, Place Where, Pose Pose, Sprite? Thing)[] times =
        [
            ("rabbit", "Rabbit picks apples at six o'clock.", 6, Place.Hills, Pose.Pick, null),
            ("pip", "Pip brushes her teeth at seven o'clock.", 7, Place.Bathroom, Pose.BrushTeeth, null),
            ("fox", "Fox runs to school at eight o'clock.", 8, Place.Street, Pose.Run, null),
            ("bear", "Bear eats honey at ten o'clock.", 10, Place.Forest, Pose.Eat, "🍯"),
            ("panda", "Panda eats noodles at twelve o'clock.", 12, Place.Restaurant, Pose.Eat, "🍜"),
            ("mouse", "Mouse plays the drum at two o'clock.", 2, Place.Theatre, Pose.Drum, null),
            ("pip", "Pip comes home at three o'clock.", 3, Place.LivingRoom, Pose.OpenADoor, null),
            ("fox", "Every day Fox plays football at five o'clock.", 5, Place.Playground, Pose.Kick, null),
            ("bear", "Bear is in bed at nine o'clock.", 9, Place.Bedroom, Pose.SleepInBed, null),
            ("owl", "Owl says good morning at eleven o'clock!", 11, Place.Night, Pose.Wave, null),
        ];
        var part = new C5_L01_V8
        {
            itemsList = [.. times.Select(t => Clocks.Doer(t.Where, t.Who, t.Pose, t.Thing))],
            problems = [.. times.Select(t => Ask(t.Line, $"{t.Hour},0"))],
        };
        return On(Place.Hills, WithCounter(Scene(part, [.. part.itemsList, .. Clocks.ToSet(part, 0, 15, 30, 45)]), part, Grows.House));
    }
}
