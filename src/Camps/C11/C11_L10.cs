using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Owl writes a letter on the computer, takes the wrong mouse, and the printer doesn't stop.</summary>
public sealed class C11_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My computer friend", "🖥️");

    public override Place[] Places =>
    [
        Place.Room,
        Place.Classroom,
        Place.Room,
        Place.LivingRoom,
        Place.Classroom,
        Place.Library,
        Place.Bedroom,
        Place.Room,
        Place.Station,
    ];

    public override string[] Hosts => ["owl", "owl", "pip", "pip", "owl", "mouse", "mum", "zarir", "snail"];

    public override Word[] Words =>
    [
        new("screen", Screen),
        new("keyboard", "⌨️"),
        new("printer", "🖨️"),
        new("click", Click),
        new("type", Type),
        new("save", Save),
        new("folder", "📁"),
        new("delete", Delete),
    ];

    public override Phrase[] Phrases => ["How do I save my picture?", "First click here, then type a name.", "If the screen is black, press this button."];

    public override Phrase[] Tale => ["\"Take the mouse,\" says Owl, and Fox takes Mouse by the hand.", "Together they write a very long letter."];

    const string
        Robot = "🤖", Gerald = "Pip's dragon", Click = "finger on a mouse", Type = "Zarir at the keys", Save = "drawing in a chest",
        Delete = "drawing in the bin", Screen = "dragon on a screen";

    static readonly Color paper = "#FFFDF5";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Gerald, () =>
        [
            Flat("paper", 0, 0, 500, 580, paper, 16),
            Flat("edge", 0, -275, 500, 30, "#DCE3EE", 10),
            Pic("🐉", 0, 20, 430),
        ]);
        Sprite.Paint(Screen, () => [Computer(0, 40, 530, lit, Pic("🐉", 0, 0, 300))]);
        Sprite.Paint(Click, () =>
        [
            Pic("🖱️", 0, -110, 400),
            Pic("👇🏻", -60, 170, 270),
            Flat("ray", -230, 70, 90, 20, Color.Orange, 10).Turned(-20),
            Flat("ray", 150, 120, 90, 20, Color.Orange, 10).Turned(20),
            Flat("ray", 110, 210, 90, 20, Color.Orange, 10).Turned(50),
        ]);
        Sprite.Paint(Type, () =>
        [
            Friend("zarir", 0, Pose.Point, .95f, -120),
            Pic("⌨️", 0, -170, 520),
            Text("A", 100, -230, 130, 120, weight: 800),
            Text("b", 100, 230, 60, 120, weight: 800),
            Text("C", 90, 240, 220, 120, weight: 800),
        ]);
        Sprite.Paint(Save, () => [Pic(Gerald, 0, 110, 330).Turned(-8), Pic("open chest", 0, -120, 500)]);
        Sprite.Paint(Delete, () =>
        [
            Flat("screen", 0, 20, 590, 470, "#2E3350", 40),
            Flat("glass", 0, 20, 530, 410, "#9CC8F5", 20),
            Pic(Gerald, 20, 130, 170).Turned(-24),
            Pic("recycling-bin", 0, -80, 230),
            Flat("foot", 0, -255, 220, 60, "#2E3350", 20),
        ]);
    }

    // A large computer, whose screen shows what you like.
    static Node Computer(float x, float y, float size, Color glass, params IEnumerable<Node> shows) => Group("computer", x, y, 0, 0,
        Flat("neck", 0, -.42f * size, .16f * size, .2f * size, "#8E97AE", 10),
        Flat("foot", 0, -.5f * size, .46f * size, .07f * size, "#8E97AE", 20),
        Flat("frame", 0, 0, 1.1f * size, .72f * size, "#2E3350", 40),
        Flat("glass", 0, 0, 1.02f * size, .64f * size, glass, 20),
        Group("shows", 0, 0, 0, 0, shows));

    static readonly Color black = "#11152B", lit = "#BFE3FF";

    static Node Room(params IEnumerable<IPiece?> with) => Page(Place.Room, with);

    public Node V1() => Story(
        ([("owl", "Let's write a letter and invite Snail. It's Fox's birthday!")],
            Room(Friend("owl", 120, Pose.Type, 1.3f), Friend("fox", 620, Pose.Jump, 1.1f), Pic("🎈", 780, 330, 190))),
        ([("fox", "It's dark in there. Is it asleep?")],
            Room(
                Computer(320, 40, 800, black, Text("Zzz", 90, 0, 0, 300, color: "#3A4270", weight: 800)),
                Friend("fox", -260, Pose.Listen, 1.4f).FacingRight())),
        ([("owl", "If the screen is black, press this button.")],
            Room(
                Computer(360, 40, 760, black),
                Computer(360, 40, 760, lit, Pic("☀️", 0, 0, 230)).Comes(1.6f),
                Oval(360, -210, 46, 46, "#57C568"),
                Friend("fox", -160, Pose.Point, 1.25f).OnFace(Oval(0, 0, 0, 0, "#8FD0FF60"), 0, .95f),
                Friend("owl", -640, Pose.Read, 1.1f))),
        ([("owl", "Very good. Now take the mouse.")],
            Room(Friend("owl", -220, Pose.Read, 1.45f), Friend("fox", 420, Pose.Think, 1.25f))),
        ([("fox happy", "Come, Mouse! Owl needs you.")],
            Room(Together("fox", Pose.ShakeHands, "mouse", 60, 1.35f), Pic("🧀", -560, -230, 260), Pic("🖱️", 640, -270, 190))),
        ([("owl", "And now click.")],
            Room(Friend("owl", 260, Pose.Type, 1.3f), Friend("mouse", 680, Pose.Listen, 1.35f))),
        ([("mouse friendly", "Click!")],
            Room(Friend("mouse", 0, Pose.Bow, 1.8f), Friend("owl", 560, Pose.Eyes, 1.2f), Friend("fox", -600, Pose.Clap, 1.1f))),
        ([("owl laughs", "I meant the other mouse. But you may type!")],
            Room(Friend("owl", -360, Pose.Hold, 1.35f, holds: "🖱️"), Friend("mouse", 300, Pose.Laugh, 1.6f))),
        ([("mouse happy", "D, E, A, R … I'm typing with my feet!")],
            Room(
                Pic("⌨️", 0, -230, 1200),
                Friend("mouse", -400, Pose.Jump, 1.15f, -190).Moves(400, -190, .3f, 3),
                Text("D", 130, -420, 330, 160, weight: 800).Comes(.6f),
                Text("E", 130, -140, 370, 160, weight: 800).Comes(1.2f),
                Text("A", 130, 140, 370, 160, weight: 800).Comes(1.8f),
                Text("R", 130, 420, 330, 160, weight: 800).Comes(2.4f))),
        ([("fox", "\"Dear Snail, come to my partyyyyyyyy …\"")],
            Room(
                Computer(230, 120, 960, Color.White,
                    Text("Dear Snail,", 80, -60, 190, 760, weight: 800),
                    Text("come to my", 80, -60, 70, 760, weight: 800),
                    Text("partyyyyyyyyyyyyyy", 80, 0, -60, 900, weight: 800),
                    Text("yyyyyyyyyyyyyyyyyy", 80, 0, -180, 900, weight: 800)),
                Friend("mouse", 520, Pose.Lie, 1.1f).Feels(Feeling.Asleep),
                Friend("fox", -640, Pose.Head, 1.15f))),
        ([("rabbit shouts", "Stop the printer! Please!")],
            Room(
            [
                Pic("🖨️", 560, -40, 460),
                Friend("rabbit", -60, Pose.Cheer, 1.4f).Feels(Feeling.Scared),
                .. InRows(14, 7, 250, 130, -60, -290).Select((at, i) => Flat("paper",
                    at.X, at.Y, 290, 200, i % 2 == 0 ? paper : "#E8EDF6", 14).Turned(-(i * 37 % 40 - 20))),
                Flat("paper", 420, 330, 260, 190, paper, 14).Moves(60, 60, .3f, 1.2f).Turns(200, .3f, 1.2f),
                Flat("paper", 560, 330, 260, 190, paper, 14).Moves(-360, 0, .9f, 1.4f).Turns(-160, .9f, 1.4f),
            ])),
        ([("snail", "I'm reading as fast as I can!")],
            Page(Place.Hills,
                Stroke("M -960 250 C -300 120 200 420 960 180", 170, paper),
                Stroke("M -960 250 C -300 120 200 420 960 180", 8, "#C9D3EA"),
                Friend("snail", 420, Pose.Read, 1.35f).Moves(60, Ground, .3f, 4),
                Pic("✉️", -560, -220, 260))));

    public Node V2()
    {
        (string One,
            string Other, Sprite First, Sprite Second, Sprite Whole, string Line, string Right,
            (string Answer, string Line)[] Wrong)[] asked =
        [
            ("key", "board", "🔑", "blackboard ABC", "⌨️",
                "You open a door with the first, and you write on the second.", "Keyboard! It opens no door.", [("bord", "It needs an A.")]),
            ("head", "phones", "👦🏻", "📱", "🎧",
                "The first one has a nose. The second ones ring.", "Headphones! Only you hear them.",
                [("phone", "You've got two ears!")]),
            ("lap", "top", "sleeping-cat", "🔝", "💻",
                "Sit down: the cat lies on it. The second is the opposite of \"bottom\".", "Laptop! Sorry, cat.",
                []),
            ("note", "book", "📝", "📖", "📓", "First a short letter, then many pages.", "A notebook can be a computer, too.", []),
            ("pass", "word", "🏃🏻", "💬", "🔐", "First you walk past, then you say it.", "Password! Don't tell anyone.", []),
        ];
        const string empty = "Both boxes want a word.", whole = "That's too much for one box!";
        var part = new C11_L10_V2
        {
            Questionproblems = [.. asked.Select(a => new QuestionWrong
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line),
                _answer = a.One + a.Other,
                _extraQuestion = a.Right,
                _extraAudio = Spoken(a.Right),
                _errorAudio = Spoken("Almost! Say both words slowly."),
                _wrongs =
                [
                    .. a.Wrong.Select(w => new Wrong { answer = w.Answer, wrongText = w.Line, wrongClip = Spoken(w.Line) }),
                    new() { answer = "", wrongText = empty, wrongClip = Spoken(empty) },
                    .. asked.Select(other => new Wrong { answer = other.One + other.Other, wrongText = whole, wrongClip = Spoken(whole) }),
                ],
            })],
        };
        Tell(part, "Small words like to hold hands.", "\"Snow\" and \"man\" make \"snowman\". Brr!");
        var (one, other) = (TypingLine(out var first, -170, -190, 520, 12), TypingLine(out var second, 400, -190, 520, 12));
        var send = RoundButton("send", "check", 790, -190, 170, Color.Green).Calls(part.CheckResult);
        send.Add(WrongSign(130));
        first.Changed.Add(part.OnChangeInputValue);
        second.Changed.Add(part.OnChangeInputValue_1);
        first.Submitted.Add(part.CheckResult, send);
        second.Submitted.Add(part.CheckResult, send);
        (part._inputData, part._inputData2) = (first, second);
        first.FontSize = second.FontSize = 78;
        part.inputpane = Later(Group("writing", 0, 0, 0, 0, one, other, send));
        return On(Place.Classroom, Scene(part,
        [
            Page(Place.Classroom, Friend("owl", -360, Pose.Point, 1.3f), Sign("snow", 140, 120, 130), Sign("man", 640, 120, 130)),
            Page(Place.Classroom,
                Friend("owl", -480, Pose.Clap, 1.2f),
                Sign("snow", 180, 330, 120).Moves(205, 330, .4f, .6f),
                Sign("man", 620, 330, 120).Moves(520, 330, .4f, .6f),
                Pic("⛄", 330, -90, 500).Comes(1.2f)),
            Later(Group("between", 0, 0, 0, 0)),
            .. asked.Select(a => Later(Group("question", 0, 0, World.Width, World.Height,
                Friend("owl", -740, Pose.Point, 1.05f),
                Panel("first", -170, 130, 430, 400, Color.White, Pic(a.First, 0, 0, 320)),
                Panel("second", 400, 130, 430, 400, Color.White, Pic(a.Second, 0, 0, 320)),
                Text("+", 170, 115, 130, 120, color: Color.Orange, weight: 800),
                Later("right", Panel("", 115, 130, 560, 470, "#FFF3C4", new PopUp(), Pic(a.Whole, 0, 0, 390)))))),
            part.inputpane,
        ]));
    }

    public Node V3()
    {
        string[] said =
        [
            "Please don't lick the screen, Fox.",
            "There are crumbs in my keyboard.",
            "The printer has no more blue.",
            "Click once, not a hundred times.",
            "Snail types one letter an hour.", "Save it before you go!", "The folder is called \"Dragons\".", "Delete the photo with my eyes shut!",
        ];
        return ReadTheCard([.. Words.Zip(said, (w, line) => new Word(w.Text, w.Picture, line, ""))], Staging.Bubbles).Replies(said);
    }

    public Node V4() => Dialogue(
        ("pip proud at -640", "Look, a dragon! How do I save my picture?", $"{Robot} at 360, {Screen} at -160 -110 size 2"),
        (Robot, "First click here, then type a name.", $"{Screen}, 🖱️ at 90 -290 size .6"),
        ("pip", "A, B, C …", "🖱️ goes, ⌨️ at -380 -285 size .9"),
        ($"{Robot} surprised", "That isn't a name. That's the alphabet!", "pip shy"),
        ("pip happy", "You're right. I'll call him Gerald.", "⌨️ goes"),
        ($"{Robot} happy", "Gerald is coming!", $"{Screen} goes, 🖨️ at -160 -190 size 1.5, {Gerald} at -160 120 size 1.1, pip jump happy"),
        ("🐲 friendly comes at -120", "Could I have a friend, please?", $"🖨️ goes, {Gerald} goes, pip draws, {Robot} laughs"));

    public Node V5() => new C11_L10_V5().Asks(
        [
            ("owl", "A folder is a drawer for pictures.",
                Page(Place.Classroom,
                    Friend("owl", -420, Pose.Pull, 1.2f).AtIt().FacingRight(),
                    Pic("chest-of-drawers", 60, -120, 460),
                    Pic("📁", 560, 60, 420).Comes(1.2f))),
            ("owl", "If you save him, he's still here tomorrow.",
                Page(Place.Classroom,
                    Friend("owl", -420, Pose.Hold, 1.25f, holds: Gerald),
                    Pic("open chest", 320, -140, 520),
                    Pic(Gerald, 320, 330, 260).Moves(320, 10, .5f, 1))),
            ("owl", "If you delete him, he's gone.",
                Page(Place.Classroom,
                    Friend("owl", -420, Pose.Point, 1.25f),
                    Pic(Gerald, 320, 300, 260).Moves(320, -60, .5f, .8f).Grows(.2f, .9f, .6f).Leaves(1.5f),
                    Pic("recycling-bin", 320, -150, 420))),
            ("owl happy", "If you print him, he can hang on the wall.",
                Page(Place.Classroom,
                    Friend("owl", -480, Pose.Wave, 1.25f),
                    Pic("🖨️", 60, -170, 400),
                    Pic(Gerald, 60, 0, 260).Moves(540, 190, .8f, 1.4f).Grows(1.4f, .8f, 1.4f))),
        ],
        [
            Friend("owl", -780, Pose.Point),
            Computer(20, 180, 680, lit),
        ],
        [
            Spot("save", -460, -240, 280, 280,
                AsOne(Pic("open chest", -460, -240, 280), Pic(Gerald, -210, 290, 150)),
                Pic("open chest", -460, -240, 280), Pic(Gerald, -210, 290, 150).Moves(-460, -130, .1f, .9f).Sounds("fx:whoosh", .1f)),
            Spot("delete", -130, -250, 260, 260,
                AsOne(Pic("recycling-bin", -130, -250, 260), Pic("🦶", -20, 290, 130)),
                Pic("recycling-bin", -130, -250, 260), Pic("🦶", -20, 290, 130).Moves(-130, -130, .1f, .8f).Leaves(.9f)),
            Spot("printer", 260, -240, 290, 280,
                AsOne(Pic("🖨️", 260, -240, 290), Friend("grandma", 720, Pose.Stand)),
                Pic("🖨️", 260, -240, 290),
                Friend("grandma", 720, Pose.Hold).Gets(Gerald, 1.1f).Feels(Feeling.Happy, 1.1f),
                Pic(Gerald, 260, -110, 170).Moves(720, -140, .2f, .9f).Leaves(1.1f)),
            Spot("folder", 240, 200, 220, 220,
                AsOne([Pic("📁", 240, 200, 210), .. Scattered(_ => { })]),
                [Pic("📁", 240, 200, 240), .. Scattered(picture => picture.Moves(240, 200, .1f, .8f).Leaves(.9f))]),
        ],
        ("Pip must go to bed, but her picture isn't ready.", "save", "Good. It'll wait for you.", "She wants to go on tomorrow!"),
        ("Fox has drawn his foot by mistake. Away with it!", "delete", "Delete! Goodbye, foot.", "He never wants to see it again."),
        ("Grandma has no computer, but she wants to see Gerald.", "printer", "Now he lives in her kitchen.", "She needs him on paper."),
        ("There are a hundred pictures lying about! How do I tidy my screen?", "folder", "One folder, and it's tidy.",
            "Where would you put socks? And pictures?"));

    // They lie about on the computer's screen.
    static IEnumerable<Node> Scattered(Action<Node> then)
    {
        foreach (var (i, picture) in new Sprite[] { "🌻", "🚀", "🐠", "🍓", "🏰" }.Index())
        {
            var node = Pic(picture, -255 + i * 88, 40 + i % 2 * 100, 120).Turned(-(i * 23 % 40 - 20));
            then(node);
            yield return node;
        }
    }

    public Node V6() => LookFirst.ThenTap(Place.Library, [],
        [
            Friend("mouse", -790, Pose.UseATelescope, 1.15f),
            Group("table", 0, 0, 0, 0, LongTable(-500, 400, -60)),
        ],
        [
            Spot("screen", -290, 150, 390, 380,
                Pic(Screen, -290, 150, 390),
                Computer(-290, 176, 345, lit), Pic("🐉", -290, 176, 200).Moves(-60, 330, .2f, .9f).Grows(1.5f, .2f, .9f)),
            Spot("printer", 170, 100, 330, 320,
                Pic("🖨️", 170, 100, 330),
                Pic("🖨️", 170, 100, 330), Pic(Gerald, 170, 40, 130).Moves(170, -230, .2f, .9f).Grows(2, .2f, .9f)),
            Spot("keyboard", -240, -240, 400, 220,
                Pic("⌨️", -240, -240, 380),
                Pic("⌨️", -240, -240, 380), Pic("sleeping-cat", -240, -150, 260).Comes(.1f)),
            Spot("click", 450, -220, 240, 330,
                AsOne(Pic("🖱️", 450, -270, 210), Pic("👇🏻", 430, -90, 140)),
                Pic("🖱️", 450, -270, 210), Pic("👇🏻", 430, -90, 140).Moves(430, -150, .1f, .2f).Sounds("fx:pop", .3f).Moves(430, -60, .5f, .3f)),
            Spot("type", 760, -60, 330, 560,
                Friend("zarir", 760, Pose.Type),
                Friend("zarir", 760, Pose.Type).Feels(Feeling.Happy),
                Flat("paper", 680, 330, 500, 150, paper, 16),
                Text("Dear", 90, 570, 330, 240, weight: 800).Comes(.2f),
                Text("Snail", 90, 790, 330, 260, weight: 800).Comes(.7f)),
        ],
        ("The dragon looks out of it, but it isn't a window.", "screen", "And he needs no curtains."),
        ("It has more than a hundred buttons, and no shirt.", "keyboard", "The cat has a nap on the keyboard."),
        ("One finger goes down and up again. What does it do?", "click", "First click, then wait, Fox!"),
        ("All ten fingers dance, and words come out.", "type", "Dear Snail …"),
        ("It eats white paper and gives you coloured paper.", "printer", "Our printer is always hungry."));

    public Node V7()
    {
        static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Bedroom, Mood.Night), with);
        static Node Sleepy(float x, float y, float size) => Computer(x, y, size, lit,
            Oval(-.2f * size, .06f * size, .16f * size, .05f * size, Color.Ink),
            Oval(.2f * size, .06f * size, .16f * size, .05f * size, Color.Ink),
            Oval(0, -.14f * size, .17f * size, .2f * size, "#B8323A"));
        return LookFirst.ThenTap(Place.Bedroom,
            [
                ("🖥️ tired", "I'm so tired. If you press this button, I can sleep.",
                    Night(Sleepy(120, 60, 900), Oval(120, -240, 50, 50, "#57C568"), Friend("jun", -620, Pose.Hold, 1.15f, holds: "🎮"))),
                ("jun tired", "My eyes are square.",
                    Night(
                        Friend("jun", -60, Pose.Stand, 1.7f, -460).OnFace(SquareEyes(), .02f, .1f),
                        Pic("🎮", 560, -230, 300))),
                ("mum", "Save your game and turn it off.",
                    Night(
                        Pic("🚪", -560, -50, 620),
                        Friend("mum", -330, Pose.Point, 1.15f),
                        Friend("jun", 240, Pose.Hold, 1.15f, holds: "🎮"),
                        Sleepy(660, -60, 420))),
                ("dad", "Look at something far away. Your eyes like that.",
                    Night(
                        Pic("🪟", 330, 60, 620),
                        Pic("🌙", 330, 90, 230),
                        Friend("dad", -200, Pose.Point, 1.15f),
                        Friend("jun", -620, Pose.UseATelescope, 1.1f))),
            ],
            [Friend("mum", -780, Pose.Stand, .9f), Pic("open chest", 90, -250, 250)],
            [
                Spot("eyes", -380, -20, 300, 560,
                    Friend("jun", -400, Pose.Stand, 1.05f).OnFace(SquareEyes(), .02f, .1f),
                    Friend("jun", -400, Pose.UseATelescope, 1.05f).FacingRight()),
                Spot("game", -120, -280, 210, 180,
                    Pic("🎮", -120, -280, 200),
                    Pic("🎮", -120, -280, 200).Moves(90, -140, .1f, .8f).Grows(.7f, .1f, .8f)),
                Spot("computer", 420, -110, 480, 360,
                    Sleepy(420, -110, 400),
                    Computer(420, -110, 400, black, Text("Zzz", 90, 0, 0, 300, color: "#7F8AC0", weight: 800))),
                Spot("window", 330, 300, 330, 330,
                    AsOne(Pic("🪟", 330, 300, 330), Friend("dad", 800, Pose.Stand, .85f)),
                    Box(330, 300, 300, 300, 20, "#1E2A5A", "#4656A8").Edged(14, "#F4F9FF"),
                    Pic("🌙", 340, 310, 150),
                    Friend("dad", 800, Pose.Cheer, .85f),
                    Pic("🍃", 330, 280, 90).Moves(-20, 120, .3f, 1.6f)),
            ],
            ("What looks square after three hours of games?", "eyes", "Yes. Let them look at the moon."),
            ("Who worked all day and wants to sleep?", "computer", "Good night, friend."),
            ("What must Jun save before he stops?", "game", "Right, or he'll have to begin again."),
            ("What does Dad open?", "window", "Fresh air for everyone!")).In(Mood.Night);

        static Node SquareEyes() => Group("square eyes", 0, 0, 0, 0,
            Flat("left", -62, 0, 96, 84, "#2E3350", 14).With(Flat("glass", 0, 0, 74, 62, lit, 8)),
            Flat("right", 62, 0, 96, 84, "#2E3350", 14).With(Flat("glass", 0, 0, 74, 62, lit, 8)));
    }

    public Node V8() => SpellThem(
        (Taught("save", "Saved! Now you can go and play.", "Keep my picture for tomorrow!"), "eo"),
        (Taught("type", "Tap, tap, tap, and it's written.", "Write it with ten fingers."), "ai"),
        (Taught("click", "Click! And the door opens.", "Press the mouse once."), "eh")).Coloured("#2E3350", Color.White);

    public Node V9() => ClosingWords(Staging.Signs, Grows.Train, Words.Pictured(),
        ("If it's black, press this button! What is it?", "screen"),
        ("How do I write a name? With your fingers you …", "type"),
        ("It's a drawer, but you can't put socks in.", "folder"),
        ("What did Mouse say when Owl said it?", "click"),
        ("Rabbit sat in paper, and it didn't stop. Who did that?", "printer"),
        ("Q, W, E, R, T, Y! Where do you find us?", "keyboard"),
        ("Tomorrow Pip wants to go on drawing. What must she do today?", "save"),
        ("Fox doesn't want this photo any more.", "delete"),
        ("All my dragons live together in one place on the computer.", "folder"),
        ("Mouse hopped from A to Y. Where was she?", "keyboard"))
        .Ends("mouse", "I've finished the letter! Am I late?");
}
