using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip wants to live one day without anything that was invented in China. She lasts an hour.</summary>
public sealed class C12_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Invented in China", "📜");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Classroom,
        Place.Garden,
        Place.Museum,
        Place.LivingRoom,
        Place.Shop,
        Place.Market,
        Place.Sea,
        Place.Night,
    ];

    public override string[] Hosts => ["pip", "mei", "grandma", "owl", "owl", "zarir", "jun", "bear", "pip"];

    public override Word[] Words =>
    [
        new("printing", Printing),
        new("porcelain", Bowl),
        new("silkworm", Silkworm),
        new("century", Century),
        new("thousand", Thousand),
        new("all over the world", World),
    ];

    public override Phrase[] Phrases => ["When was paper invented?", "It was invented about two thousand years ago.", "What was it used for?"];

    public override Phrase[] Tale => ["Pip tries one day without anything from old China: no paper, no kite, no tea.", "By ten o'clock she gives up."];

    const string Printing = "printing-block", Block = "carved block",
    Bowl = "porcelain-bowl",
    Silkworm = "silkworm on a leaf",
    Century = "cake with a hundred candles",
    Thousand = "one thousand",
        World = "kites round the globe",
        Compass = "compass-face",
        Spoon = "spoon that points south",
        Ink = "ink pot",
        Paper = "sheet of paper",
        Way = "way for a ship",
        Free = "free tea, backwards",
        PaperBoat = "paper boat", Fireworks = "burst of colours";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Block, () =>
        [
            Box(0, -20, 560, 440, 40, "#D79A5B", "#8E5A2C"),
            Box(0, 10, 490, 350, 26, "#B97A40", "#A5682F"),
            Text("FREE", 170, 0, 85, 470, color: "#5B3515", weight: 800),
            Text("TEA", 170, 0, -75, 470, color: "#5B3515", weight: 800),
        ]);
        Sprite.Paint(Silkworm, () => [Pic("🍃", 0, -60, 580), Pic("🐛", 0, 60, 340)]);
        Sprite.Paint(Century, () =>
        [
            .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(12 - row, 42).Select(x => Pic("🕯️", x, 150 - row * 55, 110))),
            Box(0, -110, 560, 260, 40, "#FFC9DC", "#F79ABB"),
            Text("100", 190, 0, -110, 500, color: Color.White, weight: 800),
        ]);
        Sprite.Paint(Thousand, () => [Flat("card", 0, 0, 580, 360, "#FFE9A8", 60), Text("1,000", 230, 0, 0, 600, weight: 800)]);
        Sprite.Paint(World, () =>
        [
            Pic("🌍", 0, 0, 420),
            Pic("🪁", -190, 190, 190),
            Pic("🪁", 200, 170, 180),
            Pic("🪁", -210, -170, 170),
            Pic("🪁", 200, -190, 190),
        ]);
        Sprite.Paint(Spoon, () =>
        [
            Flat("plate", 0, 0, 540, 540, "#D9A06B", 40),
            Oval(0, 0, 380, 380, "#F6E3B8"),
            Pic("🥄", 0, 0, 400),
            Text("S", 110, 0, -225, 120, weight: 800),
        ]);
        Sprite.Paint(Ink, () => [Flat("pot", 0, -90, 360, 300, "#2B3140", 60), Oval(0, 60, 300, 90, "#141821"), Pic("🖌️", 90, 120, 380)]);
        Sprite.Paint(Paper, () =>
        [
            Flat("edge", 14, -14, 430, 570, "#A9B8CF", 16),
            Flat("sheet", 0, 0, 430, 570, "#FFFBEA", 16),
            .. Enumerable.Range(0, 5).Select(i => Flat("line", 0, 170 - i * 85, 330 - i / 4 * 150, 14, "#B9CBE0", 7)),
        ]);
        Color[] sparks = [Color.Red, Color.Yellow, Color.Green, Color.Blue, "#E87FA6", Color.Orange];
        Sprite.Paint(Fireworks, () =>
        [
            .. Enumerable.Range(0, 12).SelectMany(i => new[]
            {
                Box(0, 0, 22, 560, 11, sparks[i % 6].Fade(.75f)).Turned(i * 15),
                Oval(MathF.Cos(i * MathF.PI / 6) * 270, MathF.Sin(i * MathF.PI / 6) * 270, 48, 48, sparks[(i + 2) % 6]),
            }).Append(Oval(0, 0, 110, 110, "#FFF6C9")),
        ]);
        Sprite.Paint(Way, () =>
        [
            Flat("sea", 0, 0, 580, 580, "#7CC7F5", 60),
            Pic("⛵", -130, -110, 260),
            Pic("🏝️", 150, 160, 250),
            Stroke("M -60 40 Q 60 20 80 -90", 18, Color.White),
        ]);
        Sprite.Paint(Free, () =>
        [
            Flat("sheet", 0, 0, 560, 420, Color.White, 20),
            Text("AET", 170, 0, 80, 540, weight: 800),
            Text("EERF", 170, 0, -90, 540, weight: 800),
        ]);
    }

    static Node Kitchen(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, with);

    static Node Rain(float x) => Group("cloud",
        x, 330, 0, 0,
        Pic("☁️", 0, 40, 480),
        Pic("💧", -120, -110, 80),
        Pic("💧", 0, -160, 80),
        Pic("💧", 120, -100, 80));

    public Node V1() => Story(
        ([("owl happy", "So many of our things were invented in China!")],
            Page(Place.Bedroom, Friend("owl", -300, Pose.Read, 1.35f), Friend("pip", 340, Pose.WakeUp, 1.2f))),
        ([("pip proud", "I can live without them. One whole day!")],
            Page(Place.Bedroom,
                Friend("pip", 0, Pose.Cheer, 1.5f),
                Pic("🪁", -480, 160, 300),
                Pic("tea", 480, -180, 260),
                Friend("owl", -720, Pose.Think, 1))),
        ([("owl", "Kites are more than two thousand years old. Goodbye, kite!")],
            Page(Place.Garden,
                Friend("owl", -420, Pose.PointUp, 1.3f).FacingRight(), Pic("🪁", -60, 250, 380),
                Friend("pip", 400, Pose.Shoulders, 1.25f).Feels(Feeling.Surprised))),
        ([("mum friendly", "Tea? From China!")],
            Kitchen(Friend("mum", -360, Pose.Hold, 1.2f, holds: "tea"), Friend("pip", 360, Pose.Drink, 1.3f).Feels(Feeling.Surprised))),
        ([("pip hungry", "Then I'll have noodles."), ("mei", "Sorry!")],
            Kitchen(Friend("pip", -300, Pose.Shoulders, 1.3f).Feels(Feeling.Hungry), Friend("mei", 360, Pose.Hold, 1.25f, holds: "🍜"))),
        ([("pip", "I'm not sad. I'm writing a letter without paper.")],
            Page(Place.LivingRoom, Friend("pip", -160, Pose.Write, 1.45f), Pic("💨", 300, 120, 260), Pic("💌", 560, 240, 170).Leaves(1.4f))),
        ([("jun", "This folds because somebody in China was clever.")],
            Page(Place.Street,
                Friend("jun", -460, Pose.Hold, 1.2f, holds: "☂️"),
                Rain(320),
                Friend("pip", 320, Pose.Head, 1.25f).Feels(Feeling.Sad),
                Pill("wet", 320, -370, 500, 60, "#9FD4F5"))),
        ([("pip worried", "Where's north?"), ("fox", "Ask a compass! Oh …")],
            Page(Place.Forest, Friend("pip", -200, Pose.Head, 1.35f), Pic("❔", -200, 330, 160), Friend("fox", 430, Pose.Hold, 1.2f, holds: Compass))),
        ([("zarir", "Tonight there'll be fireworks. Shall I tell them to stop?")],
            Page(
                new Backdrop(Place.Street, Mood.Evening),
                Friend("zarir", -260, Pose.Carry, 1.35f, holds: "🚀"),
                Friend("pip", 420, Pose.Head, 1.2f).Feels(Feeling.Scared))),
        ([("pip shouts", "No! I give up! What time is it?")],
            Page(new Backdrop(Place.Street, Mood.Evening), Friend("pip", 0, Pose.Jump, 1.55f), Pic("🏳️", 420, 60, 330))),
        ([("owl laughs", "Ten o'clock. You got up at nine.")],
            Page(Place.LivingRoom,
                Clock(10, 0, 300, 130, 560),
                Friend("owl", -340, Pose.Point, 1.4f).FacingRight(),
                Friend("pip", 780, Pose.SitOnTheGround, 1))),
        ([("pip happy", "Thank you, China!")],
            Page(
                new Backdrop(Place.Street, Mood.Night),
                Pic(Fireworks, -560, 240, 460),
                Pic(Fireworks, 560, 240, 480).Comes(.8f),
                Friend("pip", 0, Pose.Hold, 1.25f, holds: "🍜"),
                Pic("☂️", 0, 340, 360),
                Pic("tea", -330, -240, 230),
                Pic("🪁", 380, 20, 260))));

    public Node V2()
    {
        var part = new C12_L15_V2();
        static Node School(params IEnumerable<IPiece?> with) => Page(Place.Classroom, with);
        return On(Place.Classroom, Scene(part,
        [
            .. part.Tells(
                ("mei", "When was paper invented, Owl?",
                    School(Friend("mei", -300, Pose.Hold, 1.4f, holds: PaperBoat), Friend("owl", 420, Pose.Listen, 1.15f))),
                ("owl", "It was invented about two thousand years ago.",
                    School(Friend("owl", -260, Pose.PointUp, 1.35f), Pic("boiling-pot", 180, -200, 400), Friend("mei", 620, Pose.Listen, 1.05f))),
                ("mei surprised", "What did they make it from?",
                    School(Friend("mei", -360, Pose.Think, 1.35f), Pic("boiling-pot", 260, -140, 560))),
                ("owl", "From bark, old cloth and fishing nets. Stir well, and dry it in the sun.",
                    School(
                        Friend("owl", -420, Pose.Hold, 1.3f, holds: "🥄").FacingRight(),
                        Pic("boiling-pot", 60, -170, 500),
                        Pic("🪵", 260, 190, 220).Moves(60, -40, .4f, 1),
                        Pic("👕", -60, 300, 200).Moves(60, -40, 1.2f, 1),
                        Pic("net", 520, 140, 280).Moves(60, -40, 2, 1))),
                ("bear proud", "I've made some!",
                    School(
                        Friend("bear", -200, Pose.Hold, 1.25f, holds: "pancake"),
                        Pic("🪝", 110, -60, 150),
                        Friend("mei", 480, Pose.Laugh, 1.1f),
                        Friend("owl", 780, Pose.Head, .95f)))),
            .. part.Asks(
                ("How old is paper?", "2,000 years", ["20 years", "200 years", "2,000 years"],
                    "Yes, about two thousand years.", "Older than Grandpa's grandpa!",
                    Page(Place.Library, Pic(Paper, -220, 0, 800), Pic("🎂", 420, -140, 460))),
                ("What was in the pot?", "bark and cloth", ["milk and eggs", "bark and cloth", "sand"],
                    "And a net that had caught its last fish.", "That's Bear's pancake.",
                    Page(Place.Kitchen, Pic("boiling-pot", 0, -20, 900))),
                ("What was it used for?", "writing", ["writing", "swimming", "frying"],
                    "And for wrapping medicine and presents.", "Wet paper isn't much good.",
                    Page(Place.Bedroom, Friend("mei", -160, Pose.Write, 1.35f), Pic("🎁", 520, -160, 380)))),
        ]));
    }

    public Node V3()
    {
        var part = new C12_L15_V3();
        static Node Lawn(params IEnumerable<IPiece?> with) => Page(Place.Garden, with);
        return On(Place.Garden, Scene(part,
        [
            .. part.Tells(
                ("grandma friendly", "Listen! Can you hear them eat?",
                    Lawn(Friend("grandma", -260, Pose.Hold, 1.3f, holds: "🧺"), Friend("jun", 360, Pose.Listen, 1.3f))),
                ("jun", "It sounds like rain. Who is it?",
                    Lawn(Friend("jun", -120, Pose.Listen, 1.5f), Pic("🧺", 420, -180, 480), Pic("🎵", 420, 130, 130))),
                ("grandma happy", "A thousand silkworms at lunch.",
                    Lawn(
                        Friend("grandma", -560, Pose.Point, 1.2f).FacingRight(),
                        Pic("🍃", 240, 20, 900),
                        Pic("🐛", 80, 80, 210),
                        Pic("🐛", 380, 120, 210),
                        Pic("🐛", 240, -90, 220),
                        Pic("🐛", 520, -60, 190)))),
            .. part.Writes(
                ("grandma", "Each one spins a thread that's almost a kilometre long.", "",
                    Lawn(Pic(Silkworm, -360, 0, 620), Stroke("M 0 40 Q 200 -160 360 40 T 860 0", 10, Color.White))),
                ("", "Finish my sentence, please!", "A [silkworm] eats green [leaves].", Page(Place.Paper, Pic(Silkworm, 0, 0, 980))),
                ("jun surprised", "It goes round the house! And round Fox!", "",
                    Lawn(
                        Pic("🏠", -360, 20, 760),
                        Friend("fox", 420, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                        Stroke("M -760 0 Q -360 160 40 0 Q 420 -160 700 -20", 10, Color.White),
                        Stroke("M -760 90 Q -360 250 40 90 Q 420 -60 700 70", 10, Color.White))),
                ("", "What's Grandma wearing?", "The [scarf] is made of [silk].",
                    Page(Place.LivingRoom, Friend("grandma", 0, Pose.Cheer, 1.35f).Dressed(shirt: "#FFF3D6"), Pic("silk-scarf", 0, -30, 430))),
                ("", "Now count, and look at Fox!",
                    "A [thousand] silkworms, and only one [hat]!",
                    Page(Place.Paper, Pic(Thousand, -430, 40, 620), Friend("fox", 380, Pose.Stand, 1.2f, wears: "👒")))),
        ]));
    }

    public Node V4()
    {
        (string Name, Sprite Picture)[] things = [("compass", Compass), ("kite", "🪁"), ("tea", "tea"), ("umbrella", "☂️")];
        (string Line, string Answer, string What, string When, string Where, string For)[] asked =
        [
            ("Which thing never loses north?", "compass", "It shows the way.", "more than 2,000 years old",
                "China", "first for building, later for ships"),
            ("What was used for messages in the sky?", "kite", "It needs wind.", "more than 2,000 years old", "China", "for messages and for fun"),
            ("What does Mum need before she can speak?", "tea", "It's hot.", "thousands of years old", "China", "first as medicine"),
            ("Who has eight thin arms and no legs?", "umbrella", "It opens and closes.", "about 2,000 years old", "China", "for sun and rain"),
        ];
        Node[] lines = [.. Enumerable.Range(0, 4).Select(i => Text(
            new[] { asked[0].What, asked[0].When, asked[0].Where, asked[0].For }[i],
            50, 40, 108 - i * 72, 1080, align: Align.Left))];
        string[] signs = ["❔", "⏳", "📍", "🛠️"];
        var quiz = new C12_L15_V4_quiz
        {
            txt1 = [.. asked.Select(a => a.What)],
            txt2 = [.. asked.Select(a => a.When)],
            txt3 = [.. asked.Select(a => a.Where)],
            txt4 = [.. asked.Select(a => a.For)],
            static_txt_1 = lines[0].Get<Label>(),
            static_txt_2 = lines[1].Get<Label>(),
            static_txt_3 = lines[2].Get<Label>(),
            static_txt_4 = lines[3].Get<Label>(),
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. things.Zip(SideBySide(4, 350), (t, x) => CardNode(t.Name, 326, 270, 210 + x, -190))],
        };
        static Node Hall(params IEnumerable<IPiece?> with) => Page(Place.Museum, with);
        var sheet = Scene(quiz,
        [
            new Backdrop(Place.Museum),
            Host(),
            Panel("label", 210, 170, 1260, 350, "#FFF6E0", [.. lines, .. signs.Select((sign, i) => Pic(sign, -565, 108 - i * 72, 60))]),
            .. quiz.cardTransList,
        ]);
        return SteppedTale.Then(new C12_L15_V4(), sheet,
            ("owl", "When was it invented, and what for? Look at the labels!",
                Hall(Pic("chest-of-drawers", 300, -70, 640), Friend("owl", -260, Pose.Pull, 1.3f).AtIt(), Pic(Compass, 300, 330, 170))),
            ("fox happy", "Now they're more interesting.",
                Hall(
                    Friend("fox", 0, Pose.Throw, 1.4f),
                    Pic("🏷️", -460, 200, 230).Moves(460, 260, .2f, 1),
                    Pic("🏷️", 460, 60, 230).Moves(-460, 100, .5f, 1),
                    Pic("🪁", -620, -190, 250),
                    Pic("tea", 620, -220, 240))),
            ("owl tired", "Help us, please!",
                Hall(
                    Friend("owl", -200, Pose.Head, 1.4f),
                    Pic("🏷️", 220, -240, 190),
                    Pic("🏷️", 400, -200, 210),
                    Pic("🏷️", 330, -290, 200),
                    Friend("fox", 740, Pose.Whisper, 1))));
    }

    public Node V5()
    {
        (string Word, Sprite Picture, string Told, string Line, string Said)[] six =
        [
            ("paper",
                Paper, "Paper was invented about two thousand years ago.", "You're holding a letter. What's it made of?",
                "And it weighs less than a kiss."),
            ("compass",
                Spoon, "The first compass was a spoon on a plate, and it pointed south.", "It was a spoon, but nobody ate with it.",
                "It always pointed south, even at lunch."),
            ("printing",
                Printing, "Printing is thirteen centuries old. One block, a hundred pages!",
                "Nobody wanted to write the same page a hundred times.", "One block did it before dinner."),
            ("fireworks",
                Fireworks, "Fireworks were first made to say \"boo\" to bad luck.", "They paint the night sky and say \"bang\".",
                "Happy New Year! Bear is under the table."),
            ("silk", "silk-scarf",
                "For a long time only China knew how to make silk.", "A worm made it, and a queen wore it.",
                "The worm has never asked for it back."),
            ("porcelain",
                Bowl, "In English porcelain has a second name: china!", "You can nearly see the light through this cup.",
                "Please, Panda, put it down. Slowly!"),
        ];
        const string wrong = "Look at the picture. What does it show?";
        Color[] colours = [Color.Red, Color.Orange, Color.Green, Color.Blue, "#9B6BD6", "#E87FA6"];
        Node[] buttons = [.. six.OrderBy(s => s.Word[^1]).Zip(InRows(6, 3, 440, 150, 215, -190), colours)
            .Select(b => AnswerButton(b.First.Word, b.Second.X, b.Second.Y, 410, 126, b.Third))];
        var part = new C12_L15_V5
        {
            sectionText = [.. six.Select(s => s.Told)],
            sectionClip = Spoken(six.Select(s => s.Told), "owl"),
            problems = [.. six.Select(s => Ask(s.Line, s.Word))],
            ansText = [.. six.Select(s => s.Said)],
            ansAudio = Spoken(six.Select(s => s.Said)),
            wrongtxt = wrong,
            wrong_answer = Spoken(wrong),
            itemObjs = buttons,
            items = [.. buttons.Select(b => new TapItem { _identifier = b.Name })],
        };
        return On(Place.LivingRoom, Scene(part,
        [
            .. six.Select((s, i) =>
            {
                var page = Page(Place.LivingRoom,
                    Pic("🏮", -480, 390, 190),
                    Pic("🏮", 860, 390, 190),
                    Panel("card", 190, 30, 640, 720, Color.White, new PopUp(), Pic(s.Picture, 0, 0, 580)),
                    Friend("owl", -460, i % 2 == 0 ? Pose.Point : Pose.PointUp, 1.25f).FacingRight());
                return i == 0 ? page : Later(page);
            }),
            Later(Group("panel", 0, 0, 0, 0,
            [
                Host(),
                // The picture is seen through a keyhole first.
                Group("cards", 215, 205, 0, 0, six.Select((s, i) => Later(Group(s.Word, 0, 0, 470, 410,
                    Panel("back", 0, 0, 470, 410, "#D8433F", Pic("🏮", 0, 30, 300), Text("?", 130, 0, 20, 200, color: "#FFE9A8", weight: 800)),
                    Later(Panel("face", 0, 0, 470, 410, Color.White, Pic(s.Picture, 0, 0, 360))))))),
                .. buttons,
            ])),
        ]));
    }

    public Node V6()
    {
        static Node Workshop(params IEnumerable<IPiece?> with) => Page(Place.Shop, with);
        (string Name, Sprite Picture)[] answers = [("block", Block), ("ink", Ink), ("paper", Paper), ("mirror", "🪞")];
        return new IntroBtnQuiz_C12_L15().Asks(
            [
                ("zarir proud", "I've invented printing!",
                    Workshop(Friend("zarir", -100, Pose.Carry, 1.45f, holds: Printing), Friend("owl", 540, Pose.Listen, 1.1f))),
                ("owl", "You're thirteen centuries late.",
                    Workshop(
                        Friend("owl", -200, Pose.Shoulders, 1.45f),
                        Friend("zarir", 420, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                        Pic("⏳", -640, 100, 330))),
                ("zarir effort", "First you cut the word into wood.",
                    Workshop(
                        Pic("🪵", 260, -180, 560),
                        Pic("🔪", 160, 60, 260).Turns(20, .3f, .4f).Turns(-10, .8f, .4f),
                        Friend("zarir", -240, Pose.Push, 1.3f).AtIt())),
                ("bear happy", "Then you put ink on it, and on nothing else.",
                    Workshop(
                        Pic(Printing, 330, -150, 440),
                        Friend("bear", -240, Pose.Hold, 1.25f, holds: "🖌️"),
                        Oval(-330, 60, 70, 60, "#141821"),
                        Oval(-150, -60, 90, 70, "#141821"),
                        Oval(-250, -130, 60, 50, "#141821"))),
                ("panda effort", "Then comes the paper. Push!",
                    Workshop(
                        Pic(Printing, 240, -210, 420),
                        Pic(Paper, 240, 160, 330).Turned(-90).Moves(240, -60, .3f, 1),
                        Friend("panda", -220, Pose.Push, 1.25f).AtIt())),
                ("zarir surprised", "What language is this?",
                    Workshop(Pic(Free, 260, 60, 700), Friend("zarir", -420, Pose.Head, 1.35f))),
            ],
            Staging.Photos, answers,
            ("What did Zarir cut the letters into?", "block", "", ""),
            ("What's black and loves Bear's fur?", "ink", "", ""),
            ("What lay on top when Panda pushed?", "paper", "", ""),
            ("How can you read \"FREE TEA\" on his page?", "mirror", "", ""));
    }

    static Node Sands(params IEnumerable<IPiece?> with) => Page(Place.Desert, with);

    public Node V7()
    {
        var part = new C12_L15_V7
        {
            data = ToldScenes.Sections(
                ("mei", ["Long ago a very long road began here."],
                    Sands(
                        Pic("🐪", 60, -130, 600).Moves(160, -130, .3f, 2),
                        Friend("mei", 130, Pose.Sit, .8f, 20).Moves(230, 20, .3f, 2),
                        Pic("🏯", -680, 0, 420))),
                ("mei", ["Silk travelled west on it, over mountains and through deserts,", "for months and months."],
                    Page(new Backdrop(Place.Desert, Mood.Evening),
                        Pic("🐪", -520, -150, 420).Moves(-240, -150, .3f, 4),
                        Pic("🐪", -60, -150, 420).Moves(220, -150, .3f, 4),
                        Pic("🐪", 400, -150, 420).Moves(680, -150, .3f, 4),
                        Pic("silk-scarf", -60, 120, 240).Moves(220, 120, .3f, 4),
                        Pic("🌙", -620, 330, 170))),
                ("jun", ["Porcelain travelled, too, in boxes full of rice."],
                    Page(Place.Market, Friend("jun", -300, Pose.Carry, 1.4f, holds: Bowl), Pic("open-box", 360, -150, 520), Pic("🍚", 360, 120, 260))),
                ("jun", ["Spices, glass and stories came back on them from all over the world,", "and nobody asked the camels."],
                    Page(Place.Market,
                        Pic("🐪", 320, -70, 720),
                        Pic("spices", 260, 230, 260),
                        Pic("📖", 500, 260, 200),
                        Friend("jun", -420, Pose.Clap, 1.3f)))),
        };
        var market = On(Place.Market, Scene(part,
        [
            .. part.data.Select(d => d.obj),
            part.Questions(Place.Market, Staging.Market, [("camel", "🐪"), ("silk", "silk-scarf"), ("bowl", Bowl), ("spice", "spices")],
                ("Who carried everything and never said thank you?", "camel", ""),
                ("What was so light that a whole dress fitted into a fist?", "silk", ""),
                ("What lay in rice, so that it didn't break?", "bowl", ""),
                ("What made the soup at home more exciting?", "spice", "")),
        ]));
        // The camel carries whatever is found.
        var back = part.cardTransList[0]["face"];
        foreach (var (i, (goods, picture)) in new (string, Sprite)[] { ("silk", "silk-scarf"), ("bowl", Bowl), ("spice", "spices") }.Index())
            part.Changes(goods, new() { Does = back.Add(Later(Pic(picture, -40 + i * 50, 70 + i % 2 * 30, 90).Bobs(0, 40, .2f))) });
        return market;
    }

    public Node V8()
    {
        var part = new C12_L15_V8
        {
            wrongMaxCount = 6,
            shipDownAudio = Spoken(Ships.Sunk),
            data = ToldScenes.Sections(
                ("owl", ["There are a thousand bowls on this ship.", "If you're right, they'll reach the other side."],
                    Page(Place.ShipDeck,
                        Pic("📦", 0, -240, 330),
                        Friend("owl", 0, Pose.Stand, 1.15f, -110),
                        Pic(Bowl, -420, -250, 230),
                        Pic(Bowl, -620, -250, 230),
                        Pic(Bowl, -520, -90, 230),
                        Pic(Bowl, 420, -250, 230),
                        Pic(Bowl, 620, -250, 230),
                        Pic(Bowl, 520, -90, 230))),
                ("bear worried", ["I'm not even breathing."],
                    Page(Place.ShipDeck, Friend("bear", 0, Pose.Carry, 1.45f, holds: Bowl), Pic(Bowl, -500, -240, 260), Pic(Bowl, 500, -240, 260)))),
        };
        var deck = part.Deck([
            ("century", PictureOf("century")),
            ("finding the way", Way),
            ("silkworm", PictureOf("silkworm")),
            ("all over the world", PictureOf("all over the world")),
            ("thousand", PictureOf("thousand")),
        ],
            ("It's a hundred years long. Paper was invented twenty of them ago.", "century", ""),
            ("What was the compass used for on ships?", "finding the way", ""),
            ("Who made the thread for our sail? She was hungry.", "silkworm", "A silkworm never says no to lunch."),
            ("The bowls are going to Africa, Europe, everywhere!", "all over the world", ""),
            ("Count the bowls: ten times a hundred!", "thousand", "All of them are whole. You can breathe, Bear!"));
        return On(Place.Sea, Scene(part,
        [
            .. part.data.Select(d => d.obj),
            Later("Question", new Node { With = { deck, Ships.Ship(Bowl), Friend("bear", -790, Pose.Head, .55f) } }.Fill()),
        ]));
    }

    public Node V9() => ClosingWords(Staging.Lanterns, Grows.Rocket,
        [
            ("printing", PictureOf("printing")),
            ("porcelain", PictureOf("porcelain")),
            ("silkworm", PictureOf("silkworm")),
            ("century", PictureOf("century")),
            ("thousand", PictureOf("thousand")),
            ("all over the world", PictureOf("all over the world")),
            ("paper", Paper),
            ("compass", Compass),
            ("fireworks", Fireworks),
            ("silk", "silk-scarf"),
        ],
        ("One block of wood, a hundred pages.", "printing"),
        ("White, blue and very afraid of Panda.", "porcelain"),
        ("She eats leaves and spins a kilometre.", "silkworm"),
        ("A cake with a hundred candles!", "century"),
        ("Three zeros and a one.", "thousand"),
        ("Kites fly in Kenya, Brazil and Canada now.", "all over the world"),
        ("When was this invented? About two thousand years ago, and you can fold it.", "paper"),
        ("It was used for finding north, or south.", "compass"),
        ("First you hear a hiss, and then the sky is full of flowers.", "fireworks"),
        ("A queen's dress, as light as air.", "silk"))
        .Replies(
            "Printing brought stories into every village.",
            "We drink from porcelain when Grandma visits.",
            "One silkworm can't make a scarf, but two hundred can.",
            "A century is a long time to wait for cake.",
            "There are a thousand kites in the sky today.",
            "Children all over the world fold paper boats.",
            "Without paper we couldn't read this card.",
            "My compass still knows the way home.",
            "Fireworks are best with a hand to hold.",
            "Silk feels like cool water.")
        .Ends("pip", "Three, two, one … Happy New Year, all over the world!");
}
