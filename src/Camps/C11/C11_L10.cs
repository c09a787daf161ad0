/*
 * Builds one picture lesson about computers: its word and phrase lists, a twelve-scene story and a
 * puzzle on joined words. Paint registers named drawings when the module loads, and the word list
 * and other drawings then refer to them by those names. V1 composes the story from scenes that
 * each pair spoken lines with a view, sharing the helpers for the computer, the desk and the lying
 * mouse. V2 keeps its questions in one local table and derives from it the question data, the
 * views and the answers. It then ties two typing boxes and a send control to a fresh C11_L10_V2,
 * which does the checking.
 */
namespace Kestova.Camps;

/// <summary>Owl writes a letter on the computer, takes the wrong mouse, and the printer doesn't stop.</summary>
public sealed partial class C11_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("My computer friend", "🖥️");

    /// <summary>
    /// Nine entries, as many as Hosts has. V1 opens in Place.Room and V2 plays in Place.Classroom,
    /// the same as the first two entries here, so a change of setting in either method should be
    /// compared with this list.
    /// </summary>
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

    /// <summary>
    /// Has the same length as Places; when an entry is added or taken out in one, do the same at
    /// that position in the other.
    /// </summary>
    public override string[] Hosts => ["owl", "owl", "pip", "pip", "owl", "mouse", "mum", "zarir", "snail"];

    const string Keyboard = "⌨️", ThePrinter = "🖨️", Folder = "📁";

    /// <summary>
    /// Each word goes with the name of a picture. Keyboard, printer and folder use plain emoji,
    /// while the other five use names that Paint registers, so those depend on its Sprite.Paint
    /// calls.
    /// </summary>
    public override Word[] Words =>
    [
        new("screen", Screen),
        new("keyboard", Keyboard),
        new("printer", ThePrinter),
        new("click", Click),
        new("type", Type),
        new("save", Save),
        new("folder", Folder),
        new("delete", Delete),
    ];

    /// <summary>
    /// Plain strings and a tuple with a picture both convert to Phrase. Owl says the third phrase
    /// word for word in V1, so change both together.
    /// </summary>
    public override Phrase[] Phrases => ["How do I save my picture?", "First click here, then type a name.", ("If the screen is black, press this button.", "🖥️")];

    public override Phrase[] Tale => ["\"Take the mouse,\" says Owl, and Fox takes Mouse by the hand.", "Together they write a very long letter."];

    /// <summary>
    /// Apart from Robot, which is an emoji, these strings are the keys under which Paint registers
    /// drawings. Refer to a drawing through its constant, so that registering it and using it can't
    /// drift apart.
    /// </summary>
    const string
        Robot = "🤖", Gerald = "Pip's dragon", Click = "finger on a mouse", Type = "Zarir at the keys", Keys = "snail on the keys", Save = "drawing in a chest",
        Delete = "drawing in the bin", Screen = "dragon on a screen", Print = "paw print on paper";

    /// <summary>
    /// Static because the static Paint needs it. V1 uses the same shade for the flying sheets and
    /// for the long strip that Snail reads, which keeps them looking like one kind of paper.
    /// </summary>
    static readonly Color paper = "#FFFDF5";

    /// <summary>
    /// The runtime calls a module initializer by itself before other code in the module gets to
    /// run, so nothing here has to call Paint. For that it must stay static, without parameters,
    /// returning void and reachable from the whole module. The drawings are handed over as lambdas,
    /// not as finished nodes.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The sheet is 580 high around 0, so it ends at -290. The edge, 30 high around -275,
        // covers -290 to -260 and closes flush with it; change the two heights together. Save and
        // Delete draw this picture again by its name.
        Sprite.Paint(Gerald, () =>
        [
            Flat("paper", 0, 0, 500, 580, paper, 16),
            Flat("edge", 0, -275, 500, 30, "#DCE3EE", 10),
            Pic("🐉", 0, 20, 430),
        ]);
        Sprite.Paint(Print, () => [Flat("paper", 0, 0, 500, 580, paper, 16), Flat("edge", 0, -275, 500, 30, "#DCE3EE", 10), Pic("🐾", 0, 20, 380)]);
        // The sky is smaller than the white sheet and sits 40 higher, which gives a photo's uneven
        // border: 30 at the sides, 40 above and 120 below.
        Sprite.Paint("photo with eyes shut", () => [Flat("paper", 0, 0, 500, 580, Color.White, 16), Flat("sky", 0, 40, 440, 420, "#A8DCFF", 10), Friend("mei", 0, Pose.Stand, .82f, -200).Feels(Feeling.Asleep)]);
        // Computer works out its parts from one size. With 530 the frame is 583 wide and the glass
        // about 541, and what it shows is placed from the middle of the glass, so the dragon at 0,
        // 0 is centred.
        Sprite.Paint(Screen, () => [Computer(0, 40, 530, lit, Pic("🐉", 0, 0, 300))]);
        // The three rays fan out above the mouse. For i = 0, 1, 2 they stand at x 70, 175, 280 and
        // y 150, 138, 102, turned by 130, 70 and 10. The square of i makes the last one drop
        // faster, which bends the row into an arc.
        Sprite.Paint(Click, () =>
        [
            Friend("mei", -150, Pose.Point, .95f, -300).FacingRight(),
            // It stands on a small table.
            Box(95, -250, 28, 100, 8, "#B57A48"), Box(265, -250, 28, 100, 8, "#B57A48"), Box(180, -190, 250, 38, 14, "#E8B27A", "#B57A48"),
            Pic("🖱️", 175, -40, 270),
            .. new[] { 70f, 35, 0 }.Select((turn, i) => Flat("ray", 70 + i * 105, 150 - i * i * 12, 80, 20, Color.Orange, 10).Turned(turn + 60 - i * 25)),
        ]);
        Sprite.Paint(Type, () =>
        [
            Friend("zarir", 0, Pose.Point, .95f, -120),
            Pic(Keyboard, 0, -170, 520),
            Text("A", 100, -230, 130, 120, weight: 800),
            Text("b", 100, 230, 60, 120, weight: 800),
            Text("C", 90, 240, 220, 120, weight: 800),
        ]);
        Sprite.Paint(Keys, () => [Pic(Keyboard, 0, -140, 600), Friend("snail", 0, Pose.Stand, 1, -150)]);
        Sprite.Paint(Save, () => [Pic(Gerald, 0, 110, 330).Turned(-8), Pic("open chest", 0, -120, 500)]);
        // The glass is 60 smaller than the screen both ways, leaving a rim of 30 all round. The
        // bin comes after the dragon in the list so that it lies in front of it.
        Sprite.Paint(Delete, () =>
        [
            Flat("screen", 0, 20, 590, 470, "#2E3350", 40),
            Flat("glass", 0, 20, 530, 410, "#9CC8F5", 20),
            Pic(Gerald, 20, 130, 170).Turned(-24),
            Bin(0, -80, 230),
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

    /// <summary>
    /// Both are passed to Computer as the colour of its glass: black for a screen that is off, lit
    /// for one that is on.
    /// </summary>
    static readonly Color black = "#11152B", lit = "#BFE3FF";

    // It stands on a desk behind its keyboard and its mouse, and friends sit behind that.
    static Node AtDesk(Mood hour, IEnumerable<Node> behind, params IEnumerable<Node> on) =>
        View(Place.Room, hour, 1.6f, [.. behind, TableEdge(-190), .. on, Stretched(Keyboard, 240, -296, 620, 150), LyingMouse(720, -296, 250)]);

    // On its mat, seen by who sits at the desk.
    static Node LyingMouse(float x, float y, float size) => AsOne(
        Oval(0, -20, 1200, 560, "#6FA8F5", "#4B83D6"),
        Stroke("M 0 -200 C 40 -330 300 -300 420 -420", 26, "#8E97AE"),
        Oval(0, 0, 560, 400, "#C3CBDA", "#98A2B8"), Oval(0, 30, 540, 360, Color.White, "#DDE3EE"),
        Stroke("M 0 -205 V -40", 12, "#98A2B8"), Stroke("M -262 -40 Q 0 10 262 -40", 12, "#98A2B8"), Oval(0, 130, 56, 90, "#5B6480")).Sized(size / 1000).At(x, y);

    /// <summary>
    /// To switch the screen on, a lit computer comes after 1.6 over a black one; both need the same
    /// position and size, or the black one would show. AtDesk lists its keyboard and mouse last, so
    /// they lie in front of what a scene adds. Comes delays of .6, 1.2, 1.8 and 2.4 make D, E, A, R
    /// appear in order. The fallen sheets are scattered by arithmetic, not by chance: i * 37 % 40 -
    /// 20, negated, turns the first three by 20, -17 and -14, and looks the same each time.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "It's your birthday, Fox! Let's write a letter and invite Snail.")],
            View(Place.Room, Mood.Evening, 1.7f, Friend("owl", -160, Pose.Type, 1.55f, -400), Friend("fox", 560, Pose.Jump, 1.4f, -400), Pic("🎈", 860, 260, 330), Pic(Dyed("🎈", "#FFC93C"), 240, 330, 280))),
        ([("fox", "It's dark in there. Is it asleep?")],
            AtDesk(Mood.Day, [Friend("fox", -460, Pose.Listen, 1.5f, -480).FacingRight()],
                Computer(330, 130, 720, black, Text("Zzz", 110, 0, 0, 400, color: "#7F8AC0", weight: 800)))),
        ([("owl", "If the screen is black, press this button.")],
            AtDesk(Mood.Day, [Friend("owl", -720, Pose.Explain, 1.25f, -480), Friend("fox", -270, Pose.Point, 1.3f, -480).FacingRight()],
                Computer(400, 130, 720, black),
                Computer(400, 130, 720, lit, Pic("☀️", 0, 0, 230)).Comes(1.6f),
                Oval(400, -112, 46, 46, "#57C568"))),
        ([("owl", "Very good. Now take the mouse.")],
            View(Place.Room, Mood.Day, 1.7f, Friend("owl", -600, Pose.Explain, 1.4f, -460), Friend("fox", -60, Pose.Think, 1.5f, -480), TableEdge(-150), LyingMouse(470, -230, 560), Pic("crumbs", -130, -270, 260))),
        ([("fox happy", "Come, Mouse! Owl needs you.")],
            View(Place.Garden, Mood.Evening, 1.5f, Together("fox", Pose.ShakeHands, "mouse", 40, 1.45f), Pic("🧀", -600, -260, 330), Near("roses", 800, -330, 460))),
        ([("owl", "And now click.")],
            View(Place.Room, Mood.Evening, 1.8f, Friend("owl", -480, Pose.PointUp, 1.5f, -460), TableEdge(-150), LyingMouse(-40, -260, 400), Friend("mouse", 470, Pose.Listen, 1.7f, -290))),
        ([("mouse friendly", "Click!")],
            View(Place.Room, Mood.Evening, 2, Friend("fox", -740, Pose.Clap, 1.2f, -400), Friend("owl", 680, Pose.Eyes, 1.35f, -400), Friend("mouse", 90, Pose.Bow, 2.1f, -400))),
        ([("owl laughs", "I meant the other mouse. But you may type!")],
            View(Place.Room, Mood.Evening, 1.5f, Friend("owl", -360, Pose.Hold, 1.6f, -430, "🖱️"), Friend("mouse", 380, Pose.Laugh, 2.1f, -430))),
        ([("mouse happy", "D, E, A, R … I'm typing with my feet!")],
            Page(Place.Room,
                Pic(Keyboard, 0, -230, 1200),
                Friend("mouse", 250, Pose.Jump, 1.15f, -190).Moves(420, -190, .3f, 3),
                Text("D", 170, -540, 200, 160, weight: 800).Comes(.6f),
                Text("E", 170, -320, 250, 160, weight: 800).Comes(1.2f),
                Text("A", 170, -100, 200, 160, weight: 800).Comes(1.8f),
                Text("R", 170, 120, 250, 160, weight: 800).Comes(2.4f))),
        ([("fox", "\"Dear Snail, come to my partyyyyyyyy …\"")],
            AtDesk(Mood.Day, [Friend("fox", -600, Pose.Head, 1.45f, -480)],
                Computer(200, 150, 960, Color.White,
                    Text("Dear Snail,", 80, -60, 190, 760, weight: 800),
                    Text("come to my", 80, -60, 70, 760, weight: 800),
                    Text("partyyyyyyyyyyyyyy", 80, 0, -60, 900, weight: 800),
                    Text("yyyyyyyyyyyyyyyyyy", 80, 0, -180, 900, weight: 800)).Sized(.74f),
                Friend("mouse", 650, Pose.Lie, 1.1f, -290).Feels(Feeling.Asleep))),
        ([("rabbit shouts", "Stop the printer! Please!")],
            Page(Place.Room,
            [
                Pic(ThePrinter, 560, -40, 460),
                Friend("rabbit", -60, Pose.Cheer, 1.4f).Feels(Feeling.Scared),
                .. InRows(14, 7, 250, 130, -60, -290).Select((at, i) => Flat("paper",
                    at.X, at.Y, 290, 200, i % 2 == 0 ? paper : "#E8EDF6", 14).Turned(-(i * 37 % 40 - 20))),
                Flat("paper", 420, 330, 260, 190, paper, 14).Moves(330, 130, .3f, 1.2f).Turns(200, .3f, 1.2f),
                Flat("paper", 560, 330, 260, 190, paper, 14).Moves(-480, 20, .9f, 1.4f).Turns(-160, .9f, 1.4f),
            ])),
        ([("snail", "I'm reading as fast as I can!")],
            Page(Place.Hills,
                Stroke("M -960 250 C -300 120 200 420 960 180", 170, paper),
                Text("partyyyyyyyyyyy", 110, -420, -222, 900, weight: 800), Text("yyyyyyyyyyyyyy", 110, 480, -262, 900, weight: 800),
                Friend("snail", 420, Pose.Read, 1.35f, -160).Moves(60, -150, .3f, 4))));

    // Two things side by side, the first with its word, and what they make together.
    static Node Pair(string word, Place place, Mood hour, Node first, Node second, params IEnumerable<IPiece?> whole) => Group("question", 0, 0, World.Width, World.Height,
        View(place, hour, 1.3f, first, second, Sign(word, -770, -290, 110), Text("+", 230, 20, -90, 190, color: Color.Orange, weight: 800)),
        Later("right", View(place, hour, 1.8f, whole)));

    /// <summary>
    /// Each row holds two halves, the view, the clue, the praise and any special wrong answers.
    /// Pair writes just the first half on a sign and keeps the joined picture apart under "right".
    /// In the last row, the rainbow's radii shrink by 62 from 560 to 250, while the strokes are 66
    /// wide, so neighbouring bands overlap by 4 and leave no gap.
    /// </summary>
    public Node V2()
    {
        (string One, string Other, Node Seen, string Line, string Right, (string Answer, string Line)[] Wrong)[] asked =
        [
            ("key", "board", Pair("key", Place.Classroom, Mood.Day, Pic("🔑", -400, -120, 540), Pic("blackboard ABC", 450, -110, 580),
                    Pic(Keyboard, 0, -210, 900), Friend("mouse", 0, Pose.Dance, 1.25f, -130)),
                "You open a door with the first, and you write on the second.", "Keyboard! It doesn't open any doors.", [("bord", "It needs an A.")]),
            ("head", "phones", Pair("head", Place.Theatre, Mood.Day, Friend("jun", -420, Pose.Head, 1.3f, -400), AsOne(Pic("☎️", 290, -220, 340).Trembles(), Pic("☎️", 660, -220, 340).Trembles(), Pic("🎶", 480, 60, 260)),
                    Pic("🎧", 0, -30, 760), Friend("mouse", 0, Pose.Dance, 1.35f, -400), Pic("🎵", -560, 60, 240), Pic("🎶", 560, 120, 260)),
                "Your hat goes on the first. You can ring with the second.", "Headphones! Only Mouse can hear them now.", [("phone", "You've got two ears!")]),
            ("lap", "top", Pair("lap", Place.Mountains, Mood.Evening, AsOne(Pic("armchair", -420, -130, 600), Friend("owl", -420, Pose.Sit, 1.05f, -270), Pic("sleeping-cat", -420, -130, 280)), AsOne(Pic("🏔️", 470, -120, 640), Friend("mouse", 470, Pose.Cheer, .7f, 120).Meant()),
                    Pic("💻", 0, -90, 860), Pic("sleeping-cat", 0, -210, 520), Friend("owl", -660, Pose.Shrug, 1.2f, -400)),
                "The first is gone when you stand up. You climb to the second.", "Laptop! Sorry, cat.", []),
            ("note", "book", Pair("note", Place.Library, Mood.Night, Pic("📝", -400, -130, 540), Pic("📖", 450, -140, 580),
                    Pic("📓", -220, -90, 720).Leaves(.9f), Pic("💻", -220, -110, 820).Appears(.9f), Friend("mouse", 480, Pose.Cheer, 1.5f, -400)),
                "The first is a short letter, and the second a long story.", "A notebook can be a computer, too.", []),
            ("rain", "bow", Pair("rain", Place.Hills, Mood.Rain, AsOne(Pic("🌧️", -720, 130, 360), Friend("pip", -360, Pose.Shelter, 1.15f, -400)), Pic("🎀", 450, -150, 560),
                    AsOne(new[] { "#F2506A", "#FF9B45", "#FFD84A", "#58C777", "#4C8DF5", "#9A6BE0" }.Select((color, i) => Stroke($"M {i * 62 - 560} 420 A {560 - i * 62} {560 - i * 62} 0 0 1 {560 - i * 62} 420", 66, color))),
                    Friend("mouse", 60, Pose.SitOnTheGround, .9f, 130).Moves(660, -330, .7f, 1.2f).Meant(), Friend("pip", -740, Pose.Clap, 1.1f, -400)),
                "The first makes Pip wet. The second is tied on a present.", "Rainbow! Slide down, Mouse!", []),
        ];
        // Each line is used both as the text shown and as the text spoken, so one constant keeps
        // the two alike.
        const string empty = "Both boxes want a word.", whole = "That's too much for one box!";
        // Both lists come from asked in its own order, so the same index means the same question
        // in each. The `whole` line is attached to the joined words of all five questions, the
        // question's own included, because it is about a full word put into one box. "key" thus
        // gets seven wrongs: its "bord", the `empty` one and five joined words; "lap", with none
        // of its own, gets six.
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
        // Two lines, for the two snow views that open the scene below. "Snowman" is not among the
        // questions, so the example gives no answer away.
        Tell(part, "Small words like to hold hands.", "\"Snow\" and \"man\" make \"snowman\". Brr!");
        // One string makes one board, and its two bracketed slots become the two boxes. The fields
        // are indexed by board, then by box, so the next line needs both slots to be there.
        var boards = TypingBoards(["[headphone] + [headphone]"], out var fields, out var send);
        var (first, second) = (fields[0][0], fields[0][1]);
        first.Hint = second.Hint = "…";
        send.Calls(part.CheckResult);
        // Each box reports to its own handler, the first to OnChangeInputValue and the second to
        // OnChangeInputValue_1. Don't swap them: the order of the halves matters, since _answer is
        // One followed by Other.
        first.Changed.Add(part.OnChangeInputValue);
        second.Changed.Add(part.OnChangeInputValue_1);
        // Submitting from either box goes to the same OnSubmit, with the send control passed
        // along, so both boxes behave alike.
        first.Submitted.Add(part.OnSubmit, send);
        second.Submitted.Add(part.OnSubmit, send);
        (part._inputData, part._inputData2) = (first, second);
        // Board and send control are joined so that they move as one. This has to be set before
        // the scene is built, because the list below takes part.inputpane as its last view.
        part.inputpane = Later(AsOne(boards[0], send).At(0, -46));
        // The order is two introductory views, the empty "between", the question views as in
        // asked, then the typing pane. Counted from 0, the questions fill places 3 to 7 and the
        // pane is 8; a new row in asked adds its view here by itself and moves the pane along.
        return On(Place.Classroom, Scene(part,
        [
            View(Place.Snow, Mood.Day, 1.3f, Friend("owl", -620, Pose.Explain, 1.3f, -400), Pic("❄️", 0, -210, 380), Sign("snow", 0, 220, 130), Friend("dad", 560, Pose.Wave, .85f, -400), Sign("man", 560, 300, 130)),
            View(Place.Snow, Mood.Evening, 1.6f, Friend("owl", -560, Pose.Clap, 1.45f, -400), Pic("⛄", 260, -130, 640).Comes(.3f), Sign("snowman", 260, 320, 130).Comes(1.2f)),
            Later(Group("between", 0, 0, 0, 0)),
            .. asked.Select(a => Later(a.Seen)),
            part.inputpane,
        ]));
    }
}
