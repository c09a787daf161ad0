using System.Runtime.CompilerServices;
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

    const string Metre = "one metre", Centimetre = "one centimetre", Kilometre = "one kilometre", Secret = "whispered secret", AnimalCard = "Snail's card";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Metre, () =>
        [
            Friend("dad", 0, Pose.Run, .82f, -210),
            Flat("stick", 0, -235, 560, 56, "#FFD54A", 12),
            Text("1 m", 90, 0, -235, 300, 70, weight: 800),
        ]);
        Sprite.Paint(Centimetre, () =>
        [
            Flat("ruler", 0, -130, 590, 260, "#FFE08A", 20),
            .. Enumerable.Range(0, 4).Select(i => Flat("mark", -240 + i * 160, -50, 12, 90, Color.Ink, 4)),
            Text("1 cm", 96, -160, -180, 300, 110, weight: 800),
            Pic("🐞", -160, 110, 240),
        ]);
        Sprite.Paint(Kilometre, () =>
        [
            Pic("🛣️", 0, -50, 560),
            Flat("post", 150, 30, 26, 260, "#8796B5", 8),
            Flat("board", 150, 170, 280, 150, Color.Blue, 30).With(Text("1 km", 96, 0, 0, 260, 130, Color.White, weight: 800)),
        ]);
        Sprite.Paint(Secret, () => [Together("fox", Pose.Whisper, "mouse", 40, .95f, -270)]);
        Sprite.Paint(AnimalCard, () => [Card("🐌", "Snail", 0, 0, 430)]);
    }

    // An animal's card, with its photo and its name.
    static Node Card(Sprite picture, string name, float x, float y, float width) => Panel("card", x, y, width, width * 1.34f, "#FFFBEA",
        Flat("edge", 0, 0, width * .92f, width * 1.26f, "#FFD98A", 30),
        Flat("sheet", 0, 0, width * .86f, width * 1.2f, "#FFFBEA", 24),
        Flat("photo", 0, width * .12f, width * .74f, width * .74f, "#BDE8FF", 20),
        Pic(picture, 0, width * .12f, width * .66f),
        Text(name, width * .17f, 0, -width * .43f, width * .8f, weight: 800));

    // Five metres, and each has its number.
    static Node Tape(float x, float y, float width) => AsOne(
    [
        Flat("tape", x, y, width, 90, "#FFD54A", 10),
        .. SideBySide(5, width / 5).SelectMany((at, i) => new[] { Text($"{i + 1} m", 62, x + at, y, width / 5, weight: 800), Flat("mark", x + at + width / 10 - 8, y, 8, 90, Color.Ink, 0) }),
    ]);

    static Node Garden(params IEnumerable<IPiece?> with) => Page(Place.Garden, with);

    // Snail's way through the grass, and the ruler on her house.
    static Node Snail(float x, float y, float size) => Group("snail",
        x, y, size, size,
        Friend("snail", 0, Pose.Stand, size / 290, -size / 2),
        Group("ruler", 40, size * .42f, 0, 0, [Box(0, 0, size * .62f, size * .17f, size * .02f, "#FFD54A", "#F2B632"), .. SideBySide(9, size * .065f).Select((at, i) => Flat("mark", at, size * .04f, size * .014f, size * (i % 2 == 0 ? .09f : .05f), Color.Ink, 1))]).Turned(-6));

    public Node V1() => Story(
        ([("mei", "Let's make animal cards! Who are you, and how tall?")],
            Garden(
                Friend("mei", -420, Pose.Write, 1.2f),
                Table(420, Kit.Ground, 700, 220),
                Pic("📏", 200, -60, 190),
                Pic("✂️", 400, -70, 150),
                Pic("🖍️", 560, -70, 150),
                Card("🐻", "Bear", 680, 75, 220))),
        ([("bear proud", "I'm two metres tall.")],
            Garden(
                Flat("tape", 330, -20, 130, 790, "#FFD54A", 10), Text("2 m", 60, 330, 340, 130, weight: 800), Text("1 m", 60, 330, -20, 130, weight: 800), AsOne(SideBySide(2, 395).Select(up => Flat("mark", 330, 177 + up, 130, 8, Color.Ink, 0))),
                Friend("bear", 0, Pose.Stand, 1.4f, -415).Feels(Feeling.Happy),
                Friend("mei", 600, Pose.PointUp, .95f, -415).Feels(Feeling.Surprised))),
        ([("mouse", "I'm nine centimetres tall. Ten, when I'm brave!")],
            Garden(
                // On the table, beside a cup.
                Friend("mei", -620, Pose.Ask, 1.4f, -470),
                Table(330, -520, 1150, 330),
                Pic("☕", 110, -50, 330).Floating(),
                Friend("mouse", 430, Pose.Stand, .95f, -200).Floating().Does(Pose.Jump, 2.2f),
                Flat("ruler", 700, 20, 150, 440, "#FFD54A", 10),
                AsOne(Enumerable.Range(1, 10).Select(cm => Flat("mark", 645, -200 + cm * 38, 40, 6, Color.Ink, 0))),
                Text("9", 52, 720, 136, 90, weight: 800), Text("10", 52, 720, 186, 90, weight: 800))),
        ([("fox", "My speed is fifty kilometres an hour!")],
            Garden(
                Friend("grandma", 650, Pose.Shout, 1),
                Friend("fox", 1250, Pose.Run, 1.15f).Moves(-140, Kit.Ground, .2f, 1.1f),
                // Straight through the washing line.
                Stroke("M -900 0 Q 0 -90 900 20", 10, "#8796B5").At(0, 330),
                Pic("👕", -640, 230, 230).Floating().Wobbles(14, 1), Pic("👗", 60, 230, 260).Floating().Moves(330, 400, 1, .6f).Turns(70, 1, .6f), Pic("🧦", 260, 250, 170).Floating().Moves(520, 330, 1.1f, .6f).Turns(-60, 1.1f, .6f),
                Pic("💨", 330, -230, 420).Floating().Comes(1))),
        ([("snail", "And how long is our garden? Nobody knows. I can measure it!")],
            Garden(
                Snail(-60, -160, 380),
                Friend("fox", -620, Pose.Think, 1),
                Friend("mei", 620, Pose.Clap, 1))),
        ([("snail", "Monday. One centimetre, two centimetres …")],
            View(new(Place.Garden), 2, 0, 60,
                CalendarPage("Monday", "1", -600, 190, 300),
                Snail(-60, -40, 560).Moves(80, -40, .3f, 4),
                Flat("ruler", 0, -330, 1900, 110, "#FFE08A", 14), AsOne([.. SideBySide(10, 190).Select((x, i) => Text($"{i + 1}", 70, x, -335, 120, weight: 800))]))),
        ([("snail", "Wednesday. Three metres. Good morning, strawberry!")],
            Page(new Backdrop(Place.Garden, Mood.Rain),
                CalendarPage("Wednesday", "3", -600, 190, 260),
                Snail(-60, -170, 360),
                Pic("☂️", -50, 60, 260),
                Pic("🍓", 420, -190, 330))),
        ([("snail proud", "Friday. I'm at the gate! The garden is ten metres long.")],
            Garden(
                CalendarPage("Friday", "5", 20, 230, 240),
                Pic("gate", 560, -90, 560),
                Snail(130, -170, 360),
                Friend("mei", -290, Pose.Clap, 1),
                Friend("bear", -680, Pose.Cheer, .95f))),
        ([("mei", "Wonderful! Now write it on your animal card.")],
            Garden(
                Friend("mei", -560, Pose.Clap, 1.1f),
                Card("🐌", "… m", 420, 40, 330),
                Snail(0, -180, 340),
                Pic("✏️", 880, -300, 70))),
        ([("fox", "Here's your pencil! That took me two seconds.")],
            Garden(
                Snail(330, -170, 360),
                Friend("fox", -1200, Pose.Run, 1.15f).Moves(-200, Kit.Ground, .1f, .8f).Gets("✏️", 1))),
        ([("snail laughs", "Thank you. And did you see the strawberry?")],
            Garden(
                // There was one.
                Pic("🍃", 560, -270, 170), Oval(470, -320, 60, 30, Color.Red), Oval(640, -330, 44, 24, Color.Red),
                Snail(250, -180, 360),
                Friend("fox", -330, Pose.Think, 1.1f).Does(Pose.Run, 2.2f).Moves(-1300, Kit.Ground, 2.3f, 1.2f),
                Pic("💨", -300, -230, 200).Comes(2.8f))));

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
        // Above and below the curtains one sees a little of those who stand behind them.
        string[][] behind =
        [
            ["snail", "blue whale", "mouse"], ["ant", "giraffe", "cheetah"], ["snail", "cheetah", "giraffe"],
            ["cheetah", "blue whale", "snail"], ["mouse", "giraffe", "snail"], ["blue whale", "mouse", "cheetah"],
        ];
        Node Peeping(string name) => name switch
        {
            // His tail is too long for any curtain.
            "blue whale" => AsOne(Group("", 0, 150, 500, 560, new Mask(), Pic("🐋", -400, -190, 1350)), Pic("💦", 0, -250, 260).Floating()),
            "giraffe" => Pic("giraffe stands", 60, 130, 1150),
            "ant" => Pic("🍃", -150, -250, 290).Moves(130, -250, .3f, 5),
            "cheetah" => Pic("🐆", 20, -60, 640),
            "snail" => Pic("🐌", 60, -190, 400).Moves(-40, -190, .3f, 8),
            _ => AsOne(Pic("🧀", 130, -250, 270), Pic("🐁", -90, -220, 330)),
        };
        string[] cloths = ["#E5484D", "#3FA66B", "#F2B233"];
        Node Behind((string Name, string Cloth) it, float x) => Group(it.Name, x, 0, 500, 860,
            new Shape { Color = Color.Clear },
            Group("", 0, 0, 500, 860, new Mask { Radius = 20 }, Peeping(it.Name)),
            AsOne(SideBySide(4, 122).Select((at, fold) => Flat("curtain", at, 10, 128, 290, fold % 2 == 0 ? it.Cloth : ((Color)it.Cloth).Darker(.1f), 30))),
            Plank(0, 160, 540, 30),
            ClickedAnswers.Pressed(500, 760)).Calls(part.buttonCallBack);
        static Node Stage(params IEnumerable<IPiece?> with) => Page(Place.Theatre, with);
        Node[] seen =
        [
            Stage(Pic("🐋", 230, 110, 1500).Floating(), Pic("💦", -420, 330, 330).Floating().Comes(.3f), Friend("panda", -640, Pose.Shrug, 1).Feels(Feeling.Surprised), Pic("💧", -760, 60, 130).Floating().Bobs(0, -60, .4f)),
            Stage(Pic("🍃", -480, -190, 430).Moves(-640, -190, .2f, 3), Pic("🐜", -330, -320, 60).Moves(-490, -320, .2f, 3), Friend("jun", 640, Pose.Stand, 1.1f).Feels(Feeling.Surprised), Pic("🔍", 130, 0, 700), Pic("🐜", 50, 75, 290)),
            Stage(Pic("giraffe stands", 160, 60, 1050), Pic("🧣", 200, 30, 260), Friend("mouse", -420, Pose.Wave, .5f)),
            Stage(Friend("bear", 640, Pose.Fall, .9f).Feels(Feeling.Surprised), Pic("💨", 300, -130, 420).Floating().Comes(.5f), Friend("🐆", 900, Pose.Run, 1.6f).Moves(-330, Kit.Ground, .1f, 1.6f).Does(Pose.Lie, 2)),
            Stage(Friend("snail", 330, Pose.Stand, 1.7f).Moves(230, Kit.Ground, .1f, 4), Clock(10, 0, -420, 160, 330), Friend("owl", -640, Pose.Sleep, .8f)),
            Stage(Friend("🐈", -480, Pose.Sleep, 1.3f), Pic("💤", -640, 100, 230).Floating(), Pic("🧀", 460, -60, 700), Friend("mouse", 60, Pose.Hush, .8f)),
        ];
        return On(Place.Theatre, Scene(part,
            // In the end they all take a bow.
            Pic("giraffe laughs", -560, 60, 900), Pic("🐆", -130, -130, 520), Pic("🐌", 230, -210, 350), Friend("mouse", 480, Pose.Bow, .7f), Friend("mei", 760, Pose.Clap, 1),
            Group("Content", 0, 0, World.Width, World.Height, Page(Place.Theatre, Friend("mei", 0, Pose.Hush, 1.2f))),
            Later("Question", Group("", 0, 0, World.Width, World.Height, asked.Select((_, i) => Later(Group("question", 0, 0, World.Width, World.Height,
            [
                Page(Place.Theatre),
                .. behind[i].Zip(cloths).Zip(SideBySide(3, 570), Behind),
                Later("right", seen[i]),
            ])))))));
    }

    public Node V3()
    {
        static Node Museum(params IEnumerable<IPiece?> with) => Page(Place.Museum, with);
        (string Line, Node Page)[] told =
        [
            ("How long is a blue whale? It's about twenty-five metres long!",
                Museum(
                    // It hangs from the ceiling.
                    Box(130, 380, 24, 460, 8, "#C08A55", "#8C5A3C"), Box(400, 380, 24, 460, 8, "#C08A55", "#8C5A3C"),
                    Pic("🐋", 320, 0, 1120).Floating(),
                    Friend("jun", -700, Pose.PointUp, .75f, -420))),
            ("That's two buses, one behind the other.",
                Museum(
                    Pic("🐋", -60, 120, 1250),
                    Pic("🚌", -260, -190, 600).Moves(-370, -190, .3f, 1.2f),
                    Pic("🚌", 350, -190, 600).Moves(240, -190, .3f, 1.2f),
                    Friend("jun", 800, Pose.Push, .36f, -340).AtIt().Moves(620, -340, .3f, 1.2f))),
            ("An elephant is three metres tall. I need this ladder to say hello.",
                Museum(
                    Pic("🐘", 330, 40, 1000),
                    Pic("🪜", -330, -90, 820), Friend("jun", -330, Pose.Wave, .6f, 90).Floating().FacingRight())),
            ("This crocodile is five metres long. I measured it very quickly.",
                Museum(
                    Pic("🐊", 150, 60, 1100).Floating(),
                    Tape(150, -310, 1150),
                    Friend("jun", -430, Pose.Run, .6f).FacingRight().Feels(Feeling.Scared).Moves(-800, Kit.Ground, .4f, 1.2f))),
            ("And I'm one metre twenty. Today!",
                Museum(
                    Flat("tape", 290, 0, 70, 690, "#FFD54A", 10),
                    Flat("mark", 290, 165, 130, 12, Color.Red, 6),
                    Text("1.20 m", 84, 500, 165, 330, weight: 800),
                    Friend("jun", 60, Pose.Stand, 1.2f).Feels(Feeling.Proud),
                    // Whoever has a snail on his head is taller.
                    Friend("snail", 60, Pose.Cheer, .5f, 230).Floating())),
        ];
        static Node Bus(float x) => Pic("🚌", x - 1900, -230, 560).Moves(x, -230, .1f, .9f);
        // A metre is as long for one animal as for the next.
        var quiz = By(new C9_L04_V3_2(), () => AskOnPages(Place.Museum, "jun",
            new QuestionPage("Which animal is too long for the car park?", "blue whale", View(new(Place.Street), 1.2f, 0, 20,
                AsOne(SideBySide(6, 330).Select(x => Flat("line", x, -390, 16, 170, Color.White, 4))),
                Spot("blue whale", 240, 60, 1300, 700, Pic("🐋", 240, 60, 1400).Floating(),
                    Pic("🐋", 240, 170, 1400).Floating().Wobbles(3, .8f), Bus(-60), Bus(520)),
                Spot("crocodile", -720, -270, 330, 280, Pic("🐊", -720, -270, 320))),
                "Yes, we need two buses for it.") { Wrong = "No, there's room for that one." },
            new QuestionPage("Who is three metres tall and has a long nose?", "elephant", View(new(Place.Museum), 1.4f, 0, 50,
                Spot("crocodile", -500, -210, 800, 330, Friend("🐊", -500, Pose.Lie, 1.3f)),
                Spot("elephant", 470, 40, 800, 820, Pic("🐘", 470, 50, 960),
                    Pic("🐘", 470, 50, 960), Near("ladder", -40, 20, 900), Friend("mei", -40, Pose.Climb, .62f, 100).Floating())),
                "Right, and the ladder fits.") { Wrong = "No. Look for a long nose!" },
            new QuestionPage("Who is five metres long and has a big smile?", "crocodile", View(new(Place.Museum, Mood.Evening), 1.3f, 0, 40,
                Spot("Jun", -700, -250, 300, 380, Friend("jun", -700, Pose.Stand, .66f, -430)),
                Spot("crocodile", 240, -60, 1200, 640, Pic("🐊", 240, -20, 1200),
                    Pic("🐊", 240, -20, 1200).Turns(-4, .1f, .2f).Turns(0, .4f, .2f), Pic("💬", -420, 330, 260).Floating().Comes(.3f), Pic("🦷", -420, 345, 110).Floating().Comes(.5f))),
                "Yes. Let's walk away now.") { Wrong = "Me? I'm not that long!" },
            new QuestionPage("Who is one metre twenty today?", "Jun", View(new(Place.Garden), 1.3f, 0, 40,
                Flat("tape", -110, -210, 50, 440, "#FFD54A", 10),
                Spot("elephant", 420, 40, 860, 860, Pic("🐘", 420, 40, 980)),
                Spot("Jun", -420, -230, 400, 460, Friend("jun", -420, Pose.Stand, .82f, -430),
                    Friend("jun", -420, Pose.Cheer, 1, -430), Pic("watering-can", -760, 230, 330).Floating().Turns(30, .2f, .5f), Pic("💦", -600, 150, 190).Floating().Comes(.5f))),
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
        return AskOnPages(Place.Zoo, "bear",
            ToRead("How far is one of Dad's big steps? It's one [metre].", "secret, speed", "Don't jump, Dad! That doesn't count.", new(Place.Park), 1.3f,
                Friend("dad", -230, Pose.Stand, 1.1f, foot), Flat("tape", -200, -345, 900, 44, "#FFD54A", 8), Friend("dad", -200, Pose.Run, 1.05f, -330).FacingRight()),
            ToRead("A ladybird is tiny! How long is she? Just one [centimetre].", "kilometre, animal card", "She says it's one and a half.", new(Place.Garden), 1.6f,
                Pic("🐞", -200, -250, 230), Pic(Centimetre, -200, -20, 840).Floating()),
            ToRead("Fox has taken a thousand big steps. That's one [kilometre].", "centimetre, secret", "And where is Snail? She has done one metre!", new(Place.Hills), 1.2f,
                Friend("fox", -230, Pose.SitOnTheGround, 1.35f, foot).Feels(Feeling.Tired),
                Flat("post", 130, -160, 46, 560, "#8796B5", 8), Flat("board", 130, 150, 560, 270, Color.Blue, 40).With(Text("1 km", 190, 0, 0, 540, 240, Color.White, weight: 800)), Friend("fox", -400, Pose.Cheer, 1.05f, foot).FacingRight(), Friend("snail", -780, Pose.Wave, .6f, foot).FacingRight()),
            ToRead("Slow down, Fox! What's your [speed]?", "metre, secret", "Slow down! Your speed is too high.", new(Place.Street), 1.4f,
                Friend("fox", -500, Pose.Drive, 1.1f, foot).FacingRight(), Friend("fox", -700, Pose.Drive, 1.25f, foot).FacingRight().Feels(Feeling.Shouts).Moves(100, foot, .1f, .8f), Pic("💨", -560, -270, 420).Floating().Comes(.5f)),
            ToRead("Psst! Don't tell anybody. It's a [secret].", "animal card, speed", "It isn't a secret if all of you know it.", new(Place.Forest), 1.5f,
                Friend("owl", -230, Pose.Hush, 1.4f, foot), Together("owl", Pose.Whisper, "mouse", -230, 1.35f, foot)),
            ToRead("How old is Snail, and what does she eat? Read her [animal card]!", "centimetre, kilometre", "There's a photo on my animal card.", new(Place.Zoo), 1.3f,
                Friend("snail", -230, Pose.Wave, 1.6f, foot), Friend("snail", -640, Pose.Cheer, 1.2f, foot), Card("🐌", "", 60, 0, 560)));
    }

    public Node V5()
    {
        static Node Seen(string sign, Backdrop place, params IEnumerable<IPiece?> with) => Later(Group("seen", 0, 0, 0, 0,
            [Landscape(place), .. with, sign == "" ? null : Panel("sign", 690, 445, 440, 130, Color.Blue, Text(sign, 90, 0, 0, 420, 120, Color.White, weight: 800))]));
        // Wherever the others go, Snail is there already.
        static Node There(float x, float y, float size) => Friend("snail", x, Pose.Wave, size, y).Floating().Meant();
        static Node Sole(float x, float y) => Group("foot", x, y, 210, 300,
            [Oval(0, 0, 210, 300, "#A9714F", "#7F523A"), Oval(0, -50, 130, 130, "#E8C6A6", "#CFA07F"), .. SideBySide(3, 58).Select(toe => Oval(toe, 70 - MathF.Abs(toe) * .3f, 50, 60, "#E8C6A6", "#CFA07F"))]);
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
                    Ruler(),
                    Oval(-580, -185, 60, 32, "#F6E3B4", "#C79B4E"),
                    Pic("🔍", 30, 20, 560).Floating(),
                    Oval(-38, 88, 300, 140, "#F6E3B4", "#C79B4E").Turned(-20)),
                Seen("18 cm", new(Place.Kitchen),
                    Ruler(),
                    Cut("M -540 -190 C -400 130 400 130 540 -190 L 480 -230 C 330 -70 -330 -70 -480 -230 Z", 16, "#FFE066", "#EDBB2C").At(-60, -155),
                    Oval(-565, 55, 90, 50, "#7A5438").Turned(35),
                    Oval(445, 55, 90, 50, "#7A5438").Turned(-35)),
                Seen("2 m", new(Place.Bedroom), Pic("🛏️", -60, -90, 900), Pic("tape-measure", 640, -200, 330), There(-250, -60, .6f)),
                Seen("", new(Place.Bedroom),
                    Friend("bear", 5, Pose.SleepInBed, 1.2f, -400), Sole(560, -110).Turned(-8).Sized(.8f), Sole(680, -80).Turned(8).Sized(.8f)),
            ]),
            ([
                "It's five metres to the door.",
                "It's one kilometre to school.",
                "It's a hundred kilometres to the sea.",
                "And to the moon? Bring a sandwich!",
            ],
            [
                Seen("5 m", new(Place.LivingRoom), Near("open door", 600, -20, 800), Tape(30, -300, 960), Friend("fox", -900, Pose.Stand, 1.2f, -400).FacingRight().Walks(-650, .4f), There(640, -380, .8f)),
                Seen("1 km", new(Place.Hills), Pic("🏫", 420, 40, 250), There(420, 130, .16f), Friend("fox", -640, Pose.RideABike, 1.25f, -420).FacingRight().Moves(-360, -420, .3f, 2)),
                Seen("100 km", new(Place.Beach), Friend("fox", -600, Pose.Drive, 1.3f, -420).Moves(-200, -420, .3f, 2), Pic("⛱️", 640, -60, 620), There(560, -400, .9f)),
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
                Seen("4 km/h", new(Place.Park), Friend("panda", -560, Pose.Stand, 1.3f, -420).Walks(130, .2f), There(600, -410, .9f)),
                Seen("50 km/h", new(Place.Street), AsOne(There(0, 115, .6f), Pic("🚌", 0, -80, 800)).At(600, 0).Moves(-200, 0, .2f, 2.2f)),
                Seen("900 km/h", new(Place.Hills), AsOne(Pic("✈️", 0, 0, 860).Floating().Turned(-42), There(60, 60, .5f)).At(-700, 60).Moves(60, 130, .2f, 1.5f)),
                Seen("", new(Place.Party),
                    Pic("🎂", 500, -130, 520), There(500, 60, .55f),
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
        return On(Place.Kitchen, Scene(part, [Ruler(), Friend("snail", 0, Pose.Stand, 1.3f, -205).Floating(), part.s_parent, .. part.s_obj]));
    }

    public Node V7()
    {
        (string Before, string After, string Hint)[] lines =
        [
            ("My name is", "", "…"),
            ("I live in", "", "…"),
            ("I eat", "", "…"),
            ("I'm", "centimetres tall.", "…"),
        ];
        const string hungry = "Your card is still hungry. Fill every gap!";
        var part = new C9_L04_V7 { wrongClip = Spoken(hungry) };
        var fields = lines.Select((line, i) =>
        {
            var field = new InputField { Hint = line.Hint, FontSize = 66, Limit = line.After == "" ? 14 : 3 };
            var y = 285 - i * 150;
            var wide = line.After == "" ? 470f : 190;
            var before = new Label(line.Before, 62) { Weight = 800 }.Measure().X;
            var left = -820f;
            return (field, Row: Group("line", 0, y, 0, 0,
                Text(line.Before, 62, left + before / 2, 0, before + 10, weight: 800),
                Panel("gap", left + before + 30 + wide / 2, 0, wide, 118, "#FFF3C9", new Node("word") { With = { field, WrongSign(100) } }.Fill(16)),
                line.After == "" ? null : Text(line.After, 62, left + before + wide + 300, 0, 500, weight: 800)));
        }).ToArray();
        part.inputs = [.. fields.Select(f => f.field)];
        return On(Place.Paper, Scene(part,
            Panel("card", 0, 40, 1780, 800, "#FFFBEA"),
            Group("lines", 0, 0, 0, 0, fields.Select(f => f.Row)),
            PaintBoard(480, 100, 700, 540),
            // Snail waits for it.
            Friend("snail", -200, Pose.Wave, .75f, -480).Floating(),
            TextButton("button", "Ready!", -560, -300, 420, 120, Color.Green, part.OnButtonClick)));
    }
}
