using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Owl writes a letter on the computer, takes the wrong mouse, and the printer doesn't stop.</summary>
public sealed partial class C11_L10 : Lesson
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

    public override Phrase[] Phrases => ["How do I save my picture?", "First click here, then type a name.", ("If the screen is black, press this button.", "🖥️")];

    public override Phrase[] Tale => ["\"Take the mouse,\" says Owl, and Fox takes Mouse by the hand.", "Together they write a very long letter."];

    const string
        Robot = "🤖", Gerald = "Pip's dragon", Click = "finger on a mouse", Type = "Zarir at the keys", Keys = "snail on the keys", Save = "drawing in a chest",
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
        Sprite.Paint("photo with eyes shut", () => [Flat("paper", 0, 0, 500, 580, Color.White, 16), Flat("sky", 0, 40, 440, 420, "#A8DCFF", 10), Friend("mei", 0, Pose.Stand, 1, -330).Feels(Feeling.Asleep)]);
        Sprite.Paint(Screen, () => [Computer(0, 40, 530, lit, Pic("🐉", 0, 0, 300))]);
        Sprite.Paint(Click, () =>
        [
            Friend("mei", -150, Pose.Point, .95f, -300).FacingRight(),
            Pic("🖱️", 175, -40, 270),
            .. new[] { 70f, 35, 0 }.Select((turn, i) => Flat("ray", 70 + i * 105, 150 - i * i * 12, 80, 20, Color.Orange, 10).Turned(turn + 60 - i * 25)),
        ]);
        Sprite.Paint(Type, () =>
        [
            Friend("zarir", 0, Pose.Point, .95f, -120),
            Pic("⌨️", 0, -170, 520),
            Text("A", 100, -230, 130, 120, weight: 800),
            Text("b", 100, 230, 60, 120, weight: 800),
            Text("C", 90, 240, 220, 120, weight: 800),
        ]);
        Sprite.Paint(Keys, () => [Pic("⌨️", 0, -140, 600), Friend("snail", 0, Pose.Stand, 1, -150)]);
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

    // It stands on a desk, and friends sit behind that.
    static Node AtDesk(Place place, Mood hour, IEnumerable<Node> behind, params IEnumerable<Node> on) => View(place, 1.6f, hour, [.. behind, TableEdge(-190), .. on]);

    static Node Room(params IEnumerable<IPiece?> with) => Page(Place.Room, with);

    public Node V1() => Story(
        ([("owl", "Let's write a letter and invite Snail. It's Fox's birthday!")],
            Room(Friend("owl", 120, Pose.Type, 1.3f), Friend("fox", 620, Pose.Jump, 1.1f), Pic("🎈", 780, 330, 190))),
        ([("fox", "It's dark in there. Is it asleep?")],
            AtDesk(Place.Room, Mood.Day, [Friend("fox", -330, Pose.Listen, 1.5f, -480).FacingRight()],
                Computer(330, 130, 720, black, Text("Zzz", 110, 0, 0, 400, color: "#7F8AC0", weight: 800)))),
        ([("owl", "If the screen is black, press this button.")],
            AtDesk(Place.Room, Mood.Day, [Friend("owl", -640, Pose.Explain, 1.3f, -480), Friend("fox", -190, Pose.Point, 1.4f, -480).FacingRight()],
                Computer(400, 130, 720, black),
                Computer(400, 130, 720, lit, Pic("☀️", 0, 0, 230)).Comes(1.6f),
                Oval(400, -112, 46, 46, "#57C568"))),
        ([("owl", "Very good. Now take the mouse.")],
            View(Place.Room, 1.5f, Mood.Day, Friend("owl", -560, Pose.Explain, 1.4f, -460), Friend("fox", 60, Pose.Think, 1.4f, -460), TableEdge(-190), Pic("🖱️", 560, -130, 400))),
        ([("fox happy", "Come, Mouse! Owl needs you.")],
            Room(Together("fox", Pose.ShakeHands, "mouse", 60, 1.35f), Pic("🧀", -560, -230, 260))),
        ([("owl", "And now click.")],
            View(Place.Room, 1.8f, Mood.Day, Friend("owl", -480, Pose.PointUp, 1.4f, -460), TableEdge(-190), Pic("🖱️", 130, -90, 360), Friend("mouse", 520, Pose.Listen, 1.5f, -230))),
        ([("mouse friendly", "Click!")],
            Room(Friend("mouse", 0, Pose.Bow, 1.8f), Friend("owl", 560, Pose.Eyes, 1.2f), Friend("fox", -600, Pose.Clap, 1.1f))),
        ([("owl laughs", "I meant the other mouse. But you may type!")],
            Room(Friend("owl", -360, Pose.Hold, 1.35f, holds: "🖱️"), Friend("mouse", 300, Pose.Laugh, 1.6f))),
        ([("mouse happy", "D, E, A, R … I'm typing with my feet!")],
            Room(
                Pic("⌨️", 0, -230, 1200),
                Friend("mouse", 250, Pose.Jump, 1.15f, -190).Moves(420, -190, .3f, 3),
                Text("D", 170, -540, 200, 160, weight: 800).Comes(.6f),
                Text("E", 170, -320, 250, 160, weight: 800).Comes(1.2f),
                Text("A", 170, -100, 200, 160, weight: 800).Comes(1.8f),
                Text("R", 170, 120, 250, 160, weight: 800).Comes(2.4f))),
        ([("fox", "\"Dear Snail, come to my partyyyyyyyy …\"")],
            AtDesk(Place.Room, Mood.Day, [Friend("fox", -600, Pose.Head, 1.45f, -480)],
                Computer(200, 150, 960, Color.White,
                    Text("Dear Snail,", 80, -60, 190, 760, weight: 800),
                    Text("come to my", 80, -60, 70, 760, weight: 800),
                    Text("partyyyyyyyyyyyyyy", 80, 0, -60, 900, weight: 800),
                    Text("yyyyyyyyyyyyyyyyyy", 80, 0, -180, 900, weight: 800)).Sized(.74f),
                Friend("mouse", 700, Pose.Lie, 1.1f, -290).Feels(Feeling.Asleep))),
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
                Text("partyyyyyyyyyyy", 110, -420, -222, 900, weight: 800), Text("yyyyyyyyyyyyyy", 110, 480, -262, 900, weight: 800),
                Friend("snail", 420, Pose.Read, 1.35f, -160).Moves(60, -150, .3f, 4))));

    // Two words on a table, and what they make together.
    static Node Pair(Place place, Node first, Node second, params IEnumerable<IPiece?> whole) => Group("question", 0, 0, World.Width, World.Height,
        View(place, 1.5f, Mood.Day, AsOne(TableEdge(-150), first, second, Text("+", 190, 0, 90, 150, color: Color.Orange, weight: 800)).Sized(1).At(0, -130)),
        Later("right", View(place, 1.9f, Mood.Day, AsOne([TableEdge(-150), .. whole]).Sized(1).At(0, -140))));

    public Node V2()
    {
        (string One, string Other, Node Seen, string Line, string Right, (string Answer, string Line)[] Wrong)[] asked =
        [
            ("key", "board", Pair(Place.Classroom, Pic("🔑", -330, 80, 480), Pic("blackboard ABC", 330, 80, 540),
                    Pic("⌨️", 0, 10, 640).Floating(), Friend("mouse", 0, Pose.Dance, .8f, 120)),
                "You open a door with the first, and you write on the second.", "Keyboard! It opens no door.", [("bord", "It needs an A.")]),
            ("head", "phones", Pair(Place.Party, Pic("👦🏻", -330, 90, 480), AsOne(Pic("☎️", 210, 30, 330).Trembles(), Pic("☎️", 510, 30, 330).Trembles(), Stroke("M 0 0 Q 60 50 0 100 M 50 -30 Q 130 50 50 130", 16, Color.Orange).At(610, 330), Stroke("M 0 0 Q -60 50 0 100 M -50 -30 Q -130 50 -50 130", 16, Color.Orange).At(110, 330)),
                    Pic("🎧", 0, 100, 620).Floating(), Friend("mouse", -10, Pose.Dance, 1.1f, -170)),
                "The first one has a nose. The second ones ring.", "Headphones! Only you hear them.", [("phone", "You've got two ears!")]),
            ("lap", "top", Pair(Place.LivingRoom, AsOne(Pic("armchair", -360, 20, 560), Friend("owl", -360, Pose.Sit, 1.05f, -110).Floating(), Pic("sleeping-cat", -360, 20, 260).Floating()), AsOne(Pic("🏔️", 330, 40, 560), Friend("mouse", 330, Pose.Cheer, .6f, 250).Meant()),
                    Pic("💻", 0, 110, 640), Pic("sleeping-cat", 0, 0, 400).Floating()),
                "Sit down: the cat lies on it. The second is the opposite of \"bottom\".", "Laptop! Sorry, cat.", []),
            ("note", "book", Pair(Place.Library, Pic("📝", -330, 80, 480), Pic("📖", 330, 60, 540),
                    Pic("📓", 0, 110, 640), Friend("mouse", 520, Pose.Write, 1.2f, -190)),
                "First a short letter, then many pages.", "A notebook can be a computer, too.", []),
            ("pass", "word", Pair(Place.Street, AsOne(Near("door", -430, 90, 600), Friend("fox", -560, Pose.Walk, .95f, -190).AtIt().FacingRight().Moves(-300, -190, .3f, 2.5f)), Pill("bubble", 400, 140, 560, 300, Color.White, Text("Hello!", 130, 0, 0, 520, weight: 800)),
                    Pic("🔐", -200, 80, 620), Friend("mouse", 360, Pose.Hush, 1.5f, -190)),
                "First you walk past, then you say it.", "Password! Don't tell anyone.", []),
        ];
        const string empty = "Both boxes want a word.", whole = "That's too much for one box!";
        var part = new C11_L10_V2
        {
            firstHalves = [.. asked.Select(a => a.One)],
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
        var boards = TypingBoards(["[headphone] + [headphone]"], out var fields, out var send);
        var (first, second) = (fields[0][0], fields[0][1]);
        first.Hint = second.Hint = "…";
        send.Calls(part.CheckResult);
        first.Changed.Add(part.OnChangeInputValue);
        second.Changed.Add(part.OnChangeInputValue_1);
        first.Submitted.Add(part.CheckResult, send);
        second.Submitted.Add(part.CheckResult, send);
        (part._inputData, part._inputData2) = (first, second);
        part.inputpane = Later(AsOne(boards[0], send).At(0, -46));
        return On(Place.Classroom, Scene(part,
        [
            Page(Place.Classroom, Friend("owl", -360, Pose.Point, 1.3f), Sign("snow", 140, 120, 130), Sign("man", 640, 120, 130)),
            Page(Place.Classroom,
                Friend("owl", -480, Pose.Clap, 1.2f),
                Sign("snow", 180, 330, 120).Moves(205, 330, .4f, .6f),
                Sign("man", 620, 330, 120).Moves(520, 330, .4f, .6f),
                Pic("⛄", 330, -90, 500).Comes(1.2f)),
            Later(Group("between", 0, 0, 0, 0)),
            .. asked.Select(a => Later(a.Seen)),
            part.inputpane,
        ]));
    }
}
