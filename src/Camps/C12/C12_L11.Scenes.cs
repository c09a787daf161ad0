/*
 * Builds the nine scenes of an English lesson about television, sports and opinions; V1 to V9 each
 * put together and return the Node of one scene. Paint registers the lesson's own drawings under
 * constant names before any scene can be built, and the scenes then fetch them by those names as
 * if they were ordinary pictures. Small page helpers fix the place and the time of day, so a scene
 * method mostly lists who stands where and what is said. Each scene pairs its pages with a
 * component object such as C12_L11_V2, which carries the exercise. Questions, answers, replies and
 * cards are matched by position or by exact text, so lists that belong together have to be edited
 * together.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Six friends want four channels, and then the power goes off.</summary>
public sealed class C12_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's on TV tonight?", "📺");

    /// <summary>
    /// One place per scene, in the order V1 to V9; Garden stands here three times because V3, V5
    /// and V9 all play there. The scene methods name their place again themselves, so moving a
    /// scene means changing both, for example Place.Park here and in Green for V4.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Kitchen,
        Place.Garden,
        Place.Park,
        Place.Garden,
        Place.Circus,
        Place.Hills,
        Place.Theatre,
        Place.Garden,
    ];

    /// <summary>
    /// Runs parallel to Places: entry i belongs to the same scene as Places[i], so both arrays need
    /// the same length and order. The fifth entry, zarir, is also the one who speaks on every page
    /// of V5, and the last, rabbit, closes V9.
    /// </summary>
    public override string[] Hosts => ["owl", "owl", "jun", "mei", "zarir", "mei", "owl", "zarir", "rabbit"];

    /// <summary>
    /// These strings are lookup keys, not text for the learner. Paint registers a drawing under
    /// each one, and the scenes pass the same constant to Pic or use it as a Sprite, so the two
    /// sides cannot drift apart as long as the constant is used. Two equal values would make two
    /// drawings share one key.
    /// </summary>
    const string Channel = "television with a 1",
    Programme = "Panda cooks on TV",
    Tonight = "moon over a house",
    Likely = "dice of gold",
    Winner = "Rabbit and the cup",
        Loser = "Fox shakes her hand", Opinion = "two different bubbles", Ball = "yellow ball", Dark = "television that is off";

    /// <summary>
    /// The runtime calls this once, before other code in the module runs, so the names are
    /// registered by the time a scene method asks for them. The attribute requires a static,
    /// parameterless method returning void that the module can reach, which is why it is internal
    /// and not private. Each drawing is handed over as a function that returns its nodes.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The digit is the whole message of this picture: V1 shows it for channel one, and V8 and
        // V9 use it for the word channel.
        Set(Channel, "#CFE8FF", Text("1", 330, 0, 10, 300, color: Color.Red, weight: 800));
        Set(Programme, "#FFF1C9", Friend("panda", 0, Pose.Cook, .55f, -190), Text("7–8", 100, 120, 130, 240, color: Color.Blue, weight: 800));
        // With no further nodes, seen is empty and only the dark glass is left, which is how the
        // set looks when it is off.
        Set(Dark, "#2A3042");
        // The two white seams are mirror images: the second path is the first with every x
        // negated. Change both together to keep the ball even.
        Sprite.Paint(Ball, () =>
        [
            Oval(0, 0, 570, 570, "#E4F552", "#A9CB22"),
            Stroke("M -215 -175 Q -40 0 -215 175", 30, Color.White),
            Stroke("M 215 -175 Q 40 0 215 175", 30, Color.White),
        ]);
        Sprite.Paint(Tonight, () => [Flat("sky", 0, 0, 590, 590, "#25305A", 60), Pic("🌙", 120, 130, 270), Pic("🏠", -60, -130, 330)]);
        // Five stars on the dice go with the clue in V9, "five times out of six", so their number
        // carries meaning. Only the square is turned; the stars have fixed offsets of their own,
        // with the right one of each outer pair 20 higher than the left, and do not follow if the
        // angle changes.
        Sprite.Paint(Likely, () =>
        [
            Flat("dice", 0, 0, 470, 470, "#FFC93C", 90).Turned(-10),
            Pic("⭐", -100, 100, 130),
            Pic("⭐", 100, 120, 130),
            Pic("⭐", 0, 0, 130),
            Pic("⭐", -110, -110, 130),
            Pic("⭐", 110, -90, 130),
        ]);
        // V9 asks for this picture twice, once by the cup in her hands and once by her ears above
        // it, so both have to stay visible.
        Sprite.Paint(Winner, () => [Friend("rabbit", 0, Pose.Hold, 1.05f, -290, holds: "🏆")]);
        // The cup belongs to the rabbit's side of the handshake; without it the picture would not
        // tell who lost.
        Sprite.Paint(Loser, () => [Together("fox", Pose.ShakeHands, "rabbit", 0, .85f, -280), Pic("🏆", 220, 190, 150)]);
        // Order matters, because later pieces lie over earlier ones: friends first, then the white
        // bubbles, then the animals inside them. Cat and dog must differ, since V9 describes the
        // picture as one saying "cats" and the other "dogs".
        Sprite.Paint(Opinion, () =>
        [
            Friend("panda", -160, Pose.Point, .6f, -290),
            Friend("fox", 160, Pose.Point, .6f, -290),
            Oval(-150, 190, 270, 200, Color.White, "#DCE6F2"),
            Oval(150, 190, 270, 200, Color.White, "#DCE6F2"),
            Pic("🐱", -150, 190, 140),
            Pic("🐶", 150, 190, 140),
        ]);

        // Draws a television around the given content and registers it under name. Positions are
        // centres and y grows upwards: the body reaches from -250 to 230, and the foot, from -285
        // to -245, overlaps it by 5 so that no gap shows. The mask comes first in the screen
        // group, then the glass, then seen, so the content lies on the glass and is cut at the
        // rounded 520 by 410 edge.
        static void Set(string name, Color screen, params IEnumerable<Node> seen) => Sprite.Paint(name, () =>
        [
            Flat("set", 0, -10, 590, 480, "#5B6CB8", 60),
            Flat("foot", 0, -265, 330, 40, "#3D4457", 16),
            Group("screen", 0, -10, 520, 410, [new Mask { Radius = 36 }, Flat("glass", 0, 0, 520, 410, screen, 0), .. seen]),
        ]);
    }

    /// <summary>
    /// Living room pages while the power is still on; V1 leaves this helper for a night backdrop as
    /// soon as the lights go out.
    /// </summary>
    static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Evening), with);

    /// <summary>
    /// The garden after dark, shared by V1, V3 and V5. A change to this backdrop therefore shows in
    /// all three scenes, and also behind the cardboard television that Box builds.
    /// </summary>
    static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Garden, Mood.Night), with);

    /// <summary>
    /// Tells the story page by page; each page is a list of spoken lines, with speaker and mood in
    /// one string, and the picture that goes with them. Delays follow the talk: the dark set
    /// arrives only at 6, after the quarrel has had time to play. On the last page a small evening
    /// living room is framed as a photo and comes at 4.5, so the announcer talks to an empty room
    /// while everybody is outside.
    /// </summary>
    public Node V1() => By(new C12_L11_V1(), () => Story(
        ([("owl happy", "There's sport on TV tonight, on four channels!")],
            Evening(Friend("owl", -460, Pose.Read, 1.25f), Pic(Channel, 360, -40, 660))),
        ([("rabbit happy", "Gymnastics on channel one! Please!")],
            Evening(Friend("rabbit", -200, Pose.Cheer, 1.1f, 250).Turned(-180), Pic(Channel, 480, -80, 560))),
        ([("fox", "No, tennis on two! In my opinion, it's the best sport.")],
            Evening(
                Friend("fox", -260, Pose.Hold, 1.35f, holds: "remote-control"),
                Pic(Ball, 360, 160, 260).Bobs(0, -160, .4f, .6f),
                Friend("rabbit", 680, Pose.Shoulders, 1.1f))),
        ([("panda effort", "Badminton, on three!")],
            Evening(
                Friend("panda", -560, Pose.Point, 1.15f),
                Friend("fox", 560, Pose.Point, 1.15f),
                Pic("remote-control", 0, -20, 300).Turns(90, .1f, .1f).Grows(1.9f, .4f, 2))),
        ([
            ("bear", "Basketball!"),
            ("mouse", "I can't breathe!"),
            ("zarir", "In my opinion, we need six televisions."),
            ("fox", "Who sat on the button?"),
        ],
            Evening(
                Friend("fox", -400, Pose.Shout, 1),
                Friend("zarir", 400, Pose.PointUp, 1),
                Friend("mouse", 0, Pose.Cheer, 1),
                Friend("bear", 0, Pose.Sit, .8f, -40),
                Pic(Dark, 780, 190, 280).Comes(6))),
        ([("mouse scared", "Who has turned off the world?"), ("owl", "The power is off in the whole street.")],
            Page(
                new Backdrop(Place.LivingRoom, Mood.Night),
                Pic(Dark, 480, -60, 560),
                Friend("mouse", -520, Pose.Eyes, 1.5f),
                Friend("owl", -60, Pose.Hold, 1.2f, holds: "🕯️").Comes(2))),
        ([("jun", "The moon is very bright tonight …"), ("pip happy", "Bring the rackets!"), ("mum", "Good evening! … Hello? Is anybody there?")],
            Night(
                Pic("🌕", 560, 320, 260),
                Friend("jun", -500, Pose.Hold, 1.15f, holds: "🎾"),
                Friend("pip", -60, Pose.Run, 1.15f),
                Pic("🏸", 260, 90, 230).Moves(420, 260, 1, 1.6f),
                PhotoCards.Framed(Evening(Pic(Channel, 0, -40, 760)), 610, -130, 560).Comes(4.5f)))));

    /// <summary>
    /// The owl first reads the TV guide row by row, then the learner taps a channel and a time for
    /// each question. Picture, spoken lines and answers all come from the same 4 by 4 grid, but the
    /// spoken lines are written out by hand, so a change to guide also needs new sentences and new
    /// positions in asked.
    /// </summary>
    public Node V2()
    {
        (string Name, Sprite Picture)[] sports = [("gymnastics", "🤸"), ("tennis", Ball), ("badminton", "🏸"), ("basketball", "🏀")];
        // Rows are channels, columns are hours, and each number is an index into sports. Every row
        // is the one above shifted by one, so a sport stands once in each row and once in each
        // column. Sport and hour together thus lead to one channel: basketball at eight is
        // guide[1][2] = 3, so channel two.
        int[][] guide = [[0, 1, 2, 3], [1, 2, 3, 0], [2, 3, 0, 1], [3, 0, 1, 2]];
        // These are the names used for tapping, not the labels on show, which read "TV 2" or
        // "7:00". Answers are put together from the same strings.
        string[] rows = ["channel one", "channel two", "channel three", "channel four"], hours = ["6 o'clock", "7 o'clock", "8 o'clock", "9 o'clock"];
        // Centre of a field, with row 0 at the top. Row 1, column 2 gives x = -75 + 524 = 449 and
        // y = 170 - 136 = 34. Steps of 262 and 136 leave gaps of 16 and 14 between fields of 246
        // by 122. A fifth column would be centred at 973, beyond the paper, whose right edge is at
        // 935.
        static Vector2 Cell(int row, int column) => new(-75 + column * 262, 170 - row * 136);
        // Counts i from 0 to 15 and splits it into row i / 4 and column i % 4, so i = 6 is row 1,
        // column 2. Row colours alternate to help the eye along a line. Each call builds new
        // nodes, because every reading page and the exercise need a guide of their own.
        Node Guide() => Group("guide", 0, 0, 0, 0,
        [
            Flat("paper", 215, 40, 1440, 740, "#FFFDF5", 30),
            .. Enumerable.Range(0, 16).Select(i => Group("field", Cell(i / 4, i % 4).X, Cell(i / 4, i % 4).Y, 0, 0,
                Flat("", 0, 0, 246, 122, i / 4 % 2 == 0 ? "#DDF1FF" : "#FFF1C9", 20), Pic(sports[guide[i / 4][i % 4]].Picture, 0, 0, 114))),
        ]);
        // An outline 10 units larger than a field, so it surrounds the picture without covering
        // it, and not touchable. Read uses four per row: frame i appears at 1.5 + 1.1 * i and
        // leaves 1 later, so the second runs from 2.6 to 3.6, after the first has gone. A negative
        // row gives a page without any light.
        static Node Frame(int row, int column) => Group("light", Cell(row, column).X, Cell(row, column).Y, 256, 132,
            new Shape { Color = Color.Clear, Radius = 26, Border = 14, BorderColor = Color.Orange, Touchable = false });
        // One tappable panel that carries its own marks for right and wrong. The name identifies
        // it in the answers, while text is what the learner reads, so the two may differ.
        static Node Label(string name, string text, float x, float y, float width, Color color) => Panel(name, x, y, width, 112, color,
            RightMark(width, 112), Text(text, 62, 0, 0, width - 20, color: Color.White, weight: 800), WrongSign(90));
        // Takes y from Cell, so each button stays level with its row if the grid moves; x is fixed
        // at -350, left of the first column.
        Node[] channels = [.. rows.Select((name, i) => Label(name, $"TV {i + 1}", -350, Cell(i, 0).Y, 230, Color.Blue))];
        // Takes x from Cell to stand above its column. The hour shown is i + 6, which has to agree
        // with the names in hours. The reading pages get copies of these nodes, while the
        // originals go to the exercise.
        Node[] times = [.. hours.Select((name, i) => Label(name, $"{i + 6}:00", Cell(0, i).X, 318, 240, Color.Green))];
        // The light walks along the line that is read.
        Node Read(int row) => Page(Place.Kitchen, [Guide(), Host(), .. channels.Concat(times).Select(l => l.Copy()),
            .. row < 0 ? [] : Enumerable.Range(0, 4).Select(i => Frame(row, i).Appears(1.5f + i * 1.1f).Leaves(2.5f + i * 1.1f))]);
        (string Line, int Row, int Column)[] asked =
        [
            ("It's six o'clock, and Rabbit wants gymnastics now!", 0, 0),
            ("Panda's soup is ready at seven. He'd like badminton with it.", 1, 1),
            ("Mouse goes to bed at seven. Is there any basketball before that?", 3, 0),
            ("Bear sleeps until eight, and then he needs basketball.", 1, 2),
            ("Fox comes home at nine. Can he still see some tennis?", 2, 3),
            ("At seven Zarir's mum does gymnastics with the television.", 3, 1),
        ];
        // Matched to asked by index: reply i belongs to question i. Fewer replies than questions
        // would throw an index error while the scene is being built.
        string[] replies =
        [
            "Jump, Rabbit!",
            "One ball fell into his soup.",
            "Good night, Mouse!",
            "He's awake! It's a miracle.",
            "Run, Fox, run!",
            "The lamp does it, too.",
        ];
        // Holds one frame per question, in the order of asked, each around the field that solves
        // it. The same nodes are also placed in the scene below, so the part and the page refer to
        // the same frames.
        var part = new C12_L11_V2 { cells = [.. asked.Select(a => Later(Frame(a.Row, a.Column)))] };
        // The first list is shown and read, the second is the scenery for the exercise, and the
        // third holds what can be tapped. Each question asks for two things, so its answer joins
        // channel and hour with a comma and no space: Panda's badminton at (1, 1) becomes "channel
        // two,7 o'clock". The channel comes first, as the owl's last line tells the learner.
        return LookFirst.ThenTap(part, Place.Kitchen,
            [
                ("owl", "Here's the TV guide. Every line is a channel.", Read(-1)),
                ("owl",
                    "Channel one is for people who never sit still. / It is going to show gymnastics, tennis, badminton, and basketball tonight.",
                    Read(0)),
                ("owl", "Channel two is going to show tennis, badminton, basketball, and gymnastics.", Read(1)),
                ("owl", "And channel three? It's going to show badminton first and tennis last.", Read(2)),
                ("owl", "Channel four begins with basketball. The same four sports again!", Read(3)),
                ("owl", "Find the channel, and then the time!", Read(-1)),
            ],
            [Guide(), Host(), .. part.cells],
            [.. channels, .. times],
            [.. asked.Select((a, i) => Ask($"{a.Line} / Which channel is it on? / And when does it start?",
                $"{rows[a.Row]},{hours[a.Column]}").Reply(replies[i]))]).InTurn();
    }

    /// <summary>A television that was a box this morning.</summary>
    static Node Box(params IEnumerable<Node> seen) => Night(
        Flat("box", 60, -40, 1150, 760, "#C99763", 30),
        Group("screen", 60, 0, 900, 560, [new Mask { Radius = 40 }, Flat("air", 0, 0, 900, 560, "#CFE8FF", 0), .. seen]));

    /// <summary>
    /// The friends play television in a cardboard box, and then the learner completes the guide for
    /// it. Box cuts everything at a 900 by 560 screen whose lower edge is at -280; most figures
    /// stand at -290, just past it, so they seem to rise from the frame. Square brackets mark the
    /// answer words inside a sentence, and one sentence may hold two of them.
    /// </summary>
    public Node V3()
    {
        // These four pictures are functions and not variables because each is used twice, on a
        // story page and beside its question, and every use gets nodes of its own. The rabbit's
        // handstand is Pose.Cheer turned by half a circle and hung from a high y.
        Node Feet() => Box(Friend("rabbit", 0, Pose.Cheer, 1.1f, 330).Turned(-180));
        Node Wet() => Box(Friend("fox", 0, Pose.Shoulders, 1, -290).Feels(Feeling.Surprised), Pic("🌧️", 0, 190, 330));
        Node Cook() => Box(Friend("panda", 0, Pose.Eat, 1, -290, holds: "🍜"));
        Node News() => Box(Friend("mouse", 0, Pose.Wave, 1.4f, -290), Text("News", 80, -300, 200, 300, color: Color.Red, weight: 800));
        // The first four questions follow the order of the channels on the story pages. The fifth
        // asks for the time, which the owl gives on the last page, and its clock is set to the
        // same eight o'clock.
        return WrittenSheets.Of(new C12_L11_V3(), new C_Btn_Sel_C12_L11_V3(), Place.Garden, hints: true,
            ("Whose feet are these, and what's the programme?", ["Channel [one]: [gymnastics]"], Feet(), "Rabbit waves with her toes."),
            ("Somebody knows now that it's raining.", ["Channel [two]: [weather]"], Wet(), "Bear has an empty bucket."),
            ("The programme ends when the plate is empty.", ["Channel [three]: [cooking]"], Cook(), "It was a very short programme."),
            ("She has waited for this all her life.", ["Channel [four]: [news]"], News(), "Good evening, this is Mouse!"),
            ("When do we have to be there?", ["It's all [tonight] at [eight]!"], Night(Clock(8, 0, 0, 20, 760)), "Bring your own cushion.")).After(
                ([("jun happy", "No power? Then we'll make our own television!")],
                    Night(Friend("jun", -460, Pose.Hold, 1.25f, holds: "✂️"), Pic("open-box", 300, -60, 660))),
                ([("rabbit happy", "Channel one: gymnastics!")], Feet()),
                ([("fox surprised", "Channel two: weather! It's going to … hey!")], Wet()),
                ([("panda content", "Channel three: cooking! I eat, and you watch.")], Cook()),
                ([("mouse proud", "Channel four: news! I'm on television!")], News()),
                ([("owl happy", "All that tonight at eight! Who writes our guide?")],
                    Night(
                        Friend("owl", -420, Pose.Clap, 1.25f),
                        Friend("bear", 20, Pose.Clap, 1.05f),
                        Friend("mei", 400, Pose.Write, 1.05f),
                        Pic("🌙", 740, 330, 220))));
    }

    /// <summary>
    /// Shared by the story pages and the exercise pictures of V4, so both keep the same backdrop.
    /// </summary>
    static Node Green(params IEnumerable<IPiece?> with) => Page(Place.Park, with);

    /// <summary>
    /// Six sentences and six story pages run in the same order, from tennis to loser, and each page
    /// brings in the word that its sentence asks for. A new word needs an entry in both lists. The
    /// sentences for winner and loser differ in the prize, cup or hug, which is what the pictures
    /// show.
    /// </summary>
    public Node V4() => WrittenSheets.Of(new C12_L11_V4(), new C_Btn_Sel_C12_L11_V4(), Place.Park, hints: true,
        ("", ["Over the net and over the fence: [tennis]!"], Green(Pic(Ball, 0, 0, 760)), ""),
        ("", ["A ball with feathers: [badminton]!"], Green(Pic("🏸", 0, 0, 760)), ""),
        ("", ["A basket that's too high: [basketball]!"], Green(Pic("🏀", 0, 0, 760)), ""),
        ("", ["On your hands, please: [gymnastics]!"], Green(Pic("🤸", 0, 0, 760)), ""),
        ("", ["She has got the cup. She's the [winner]."], Green(Pic(Winner, 0, 0, 960)), ""),
        ("", ["He has got a hug. He's the [loser]."], Green(Together("mei", Pose.Hug, "fox", 0, 1.3f)), "")).After(
            ([("jun", "In tennis the ball flies over the net."), ("jun surprised", "And now over the fence.")],
                Green(Friend("jun", -420, Pose.Throw, 1.3f), Pic("🥅", 160, -190, 330), Pic(Ball, -200, 60, 150).Moves(900, 480, .5f, 3))),
            ([("panda", "In badminton the ball has feathers."), ("panda worried", "The birds want it back.")],
                Green(
                    Friend("panda", -360, Pose.PointUp, 1.3f),
                    Pic("🏸", 160, 60, 330),
                    Pic("🐦", 480, 330, 230).Moves(240, 190, 2, 1.2f),
                    Pic("🐦", 740, 360, 200).Moves(420, 230, 2, 1.2f))),
            ([("bear effort", "In basketball you need a high basket."), ("bear surprised", "Now I'm wearing it.")],
                Green(Friend("bear", -60, Pose.Jump, 1.15f), Pic("🧺", -60, 460, 230).Moves(-60, 330, 2, .6f), Pic("🏀", 420, -230, 220))),
            ([("rabbit happy", "In gymnastics you stand on your hands."), ("rabbit laughs", "Fox stands on his ears.")],
                Green(Friend("rabbit", -330, Pose.Cheer, 1.05f, 230).Turned(-180), Friend("fox", 380, Pose.Shoulders, 1.05f, 250).Turned(-180))),
            ([("owl", "The winner gets this cup."), ("owl friendly", "There's tea in it.")],
                Green(Friend("owl", -360, Pose.Hold, 1.3f, holds: "🏆"), Pic("🏆", 360, -60, 560), Pic("🫖", 640, 260, 260).Comes(2))),
            ([("mei happy", "The loser gets a hug."), ("mei laughs", "Now everybody wants to lose!")],
                Green(Together("mei", Pose.Hug, "fox", -240, 1.2f), Friend("bear", 360, Pose.Run, 1.05f), Friend("panda", 720, Pose.Run, 1))));

    /// <summary>
    /// Zarir reports a tennis match, and the questions ask what the learner remembers of it. The
    /// details on the pages are therefore needed later: Grandma's pan, the ball in the soup, the
    /// late Snail and the winning dumpling are the four answers. Each answer must equal the name of
    /// a tap target letter for letter, capitals included, and each target is right exactly once.
    /// The third text of a question is its hint, and Reply holds what is said about the answer.
    /// </summary>
    public Node V5() => LookFirst.ThenTap(new C12_L11_V5 { needRepeatQuizQuestion = true }, Place.Garden, Staging.Lanterns,
        [
            ("zarir proud", "Good evening from the garden channel!", Night(Friend("zarir", 0, Pose.Hold, 1.4f, holds: "🍌"))),
            ("zarir", "Tonight Bear plays tennis against Fox.", Night(Friend("bear", -420, Pose.Wave, 1.2f), Friend("fox", 420, Pose.Wave, 1.2f))),
            ("zarir", "Bear has one racket. / Fox has three, because he's nervous.",
                Night(
                    Friend("bear", -460, Pose.Hold, 1.2f, holds: "🎾"),
                    Friend("fox", 330, Pose.Shoulders, 1.2f),
                    Pic("🏸", 120, 60, 200),
                    Pic("🏸", 560, 60, 200),
                    Pic("🏸", 720, -150, 200))),
            ("zarir surprised",
                "Bear hits the ball over the house.",
                Night(Friend("bear", -560, Pose.Throw, 1.15f), Pic("🏠", 320, -70, 620), Pic(Ball, -360, 130, 120).Moves(900, 420, .4f, 1.6f))),
            ("zarir", "Fox runs round the house.", Night(Pic("🏠", 120, -70, 620), Friend("fox", 700, Pose.Run, 1.1f).Walks(-600, .3f))),
            ("zarir surprised",
                "The ball comes back! / But who has hit it?",
                Night(Pic("🏠", 420, -70, 620), Pic(Ball, 800, 420, 130).Moves(-260, -60, .3f, 1.8f), Friend("bear", -620, Pose.Head, 1.1f))),
            ("zarir happy",
                "It's Grandma, with a frying pan!",
                Night(Friend("grandma", 0, Pose.Hold, 1.25f, holds: "frying-pan"), Pic("🏠", 620, -70, 460))),
            ("zarir", "Fox hits it with his tail.",
                Night(Friend("fox", -160, Pose.Dance, 1.35f), Pic(Ball, 130, -60, 130).Moves(820, 300, .6f, 1.2f))),
            ("zarir", "It lands in Panda's soup.",
                Night(
                    Friend("panda", -330, Pose.Head, 1.2f),
                    Pic("soup", 260, -170, 460),
                    Pic(Ball, 260, 430, 150).Moves(260, -60, .2f, .8f),
                    Pic("💦", 260, 90, 260).Comes(1))),
            ("zarir", "Panda throws a dumpling back.",
                Night(Friend("panda", -420, Pose.Throw, 1.25f), Pic("🥟", -160, 60, 220).Moves(700, 300, .4f, 1.5f))),
            ("zarir", "Bear hits the dumpling.",
                Night(Friend("bear", -300, Pose.Kick, 1.25f), Pic("🥟", 40, 60, 260).Moves(760, 230, .5f, 1), Pic("💥", 20, 90, 200).Comes(.4f))),
            ("zarir",
                "Fox opens his mouth. / The dumpling is gone.",
                Night(Friend("fox", -60, Pose.Eat, 1.45f, holds: "🥟"), Pic(Ball, 620, -250, 160))),
            ("zarir",
                "The referee is Snail. She's still on her way.",
                Night(Friend("snail", -560, Pose.Stand, 1.1f).Moves(-420, Ground, .3f, 3), Pic("🚩", 620, -60, 460))),
            ("zarir tired",
                "It's midnight, and it's nine all.",
                Night(Clock(0, 0, -260, 60, 560), Text("9 : 9", 260, 420, 60, 700, color: Color.White, weight: 800))),
            ("zarir",
                "Both players lie on the grass. / They count the stars.",
                Night(
                    Friend("bear", -360, Pose.Lie, 1.1f),
                    Friend("fox", 420, Pose.Lie, 1.1f),
                    Pic("⭐", -200, 330, 130),
                    Pic("⭐", 160, 390, 110),
                    Pic("⭐", 520, 310, 130))),
            ("zarir happy",
                "Here comes Snail! She lifts her flag.",
                Night(Friend("snail", -200, Pose.Cheer, 1.35f), Pic("🚩", 260, -40, 460).Wobbles(16, .4f))),
            ("zarir happy", "The winner is … the dumpling!", Night(Pic("podium", 0, -190, 700), Pic("🥟", 0, 130, 330), Pic("👑", 0, 320, 200))),
            ("zarir friendly",
                "Good night from the garden channel!",
                Night(Friend("zarir", -300, Pose.Eat, 1.3f, holds: "🍌"), Pic("💤", 480, 200, 260), Friend("bear", 480, Pose.Lie, 1))),
        ],
        [("Grandma", Doing("grandma", Pose.Hold, "frying-pan")), ("soup", "soup"), ("dumpling", "🥟"), ("Snail", Doing("snail", Pose.Read))],
        [
            Ask("Who plays better with a pan than others with a racket?",
                "Grandma", "The ball flew over the house. Who lives there?").Reply("Yes! She's in the kitchen team."),
            Ask("Where did the ball have a bath?", "soup", "It was warm there, with noodles.").Reply("Panda found it with his spoon."),
            Ask("Who came when everything was over?", "Snail", "The slowest referee in the world!").Reply("She had left on Sunday."),
            Ask("Nobody hit it twice, but it won.", "dumpling", "It never landed on the grass.").Reply("Fox says that it was delicious."),
        ]).InTurn().In(Mood.Night);

    /// <summary>
    /// Shows six unequal contests and has the learner choose the likely winner or the likely loser
    /// by turns. Each entry holds speaker, line, picture, answer, reply, hint and two choices, and
    /// the answer must match one choice name exactly, as "Bear" and "fish" do. The side of the
    /// right choice varies, so position gives nothing away.
    /// </summary>
    public Node V6()
    {
        const string winner = "Click on the likely winner in your opinion.", loser = "Click on the likely loser in your opinion.";
        // Daytime circus only; the contest about staying awake builds its page directly because it
        // needs a night backdrop.
        static Node Ring(params IEnumerable<IPiece?> with) => Page(Place.Circus, with);
        // Order decides what is asked, because the loop below goes by index: entries 0, 2 and 4
        // name a winner (Panda, giraffe, horse), entries 1, 3 and 5 a loser (fish, Bear,
        // elephant). Inserting one entry in the middle would turn the question round for all that
        // follow.
        Own[] asked =
        [
            new("mei", "Panda and Mouse race with a bowl of noodles.", Ring(
                Friend("panda", -420, Pose.Eat, 1.25f, holds: "🍜"),
                Friend("mouse", 420, Pose.Eat, 1.4f, holds: "🍜")),
                "Panda", "In my opinion, it's Panda, too. He never breathes.", "Look at the two mouths!", ("Panda", "🐼"), ("Mouse", "🐭")),
            new("mei", "A cat and a fish climb a tree.", Ring(Pic("🌳", 0, 0, 900), Pic("🐈", -260, 160, 330), Pic("🐟", 420, -260, 330)),
                "fish", "Yes, trees are too dry for him.", "Who has no paws?", ("cat", "🐱"), ("fish", "🐟")),
            new("mei", "A giraffe plays basketball against a penguin.", Ring(
                Pic("🦒", -300, 0, 860),
                Pic("🐧", 360, -200, 380),
                Pic("🏀", 60, 330, 200)),
                "giraffe", "She only has to look into the basket.", "Who's closer to the basket?", ("penguin", "🐧"), ("giraffe", "🦒")),
            new("mei", "Owl and Bear stay awake all night.", Page(
                new Backdrop(Place.Circus, Mood.Night),
                Friend("owl", -400, Pose.Read, 1.25f),
                Friend("bear", 400, Pose.WakeUp, 1.2f)),
                "Bear", "He was asleep before you clicked.", "For one of them the night is the day.", ("Owl", "🦉"), ("Bear", "🐻")),
            new("mei", "A horse and a duck run to the pond.", Ring(Pic("🐎", -300, -60, 700), Pic("🦆", 480, -200, 380)),
                "horse", "But the duck gets wet first.", "Count the long legs!", ("duck", "🦆"), ("horse", "🐴")),
            new("mei", "An elephant and a mouse play hide and seek.", Ring(
                Pic("🐘", -240, -20, 800),
                Pic("🌷", 60, -230, 300),
                Friend("mouse", 640, Pose.Eyes, 1.2f)),
                "elephant", "Somebody's ears looked out behind the flower.", "Who fits behind a flower?", ("elephant", "🐘"), ("mouse", "🐭")),
        ];
        var scene = OwnAnswersScenes.Of(new C12_L11_V6(), Place.Circus, asked);
        // Gives each problem its instruction in mei's voice, the winner line on even indexes and
        // the loser line on odd ones. It works on the part inside the finished scene and relies on
        // problems having the order of asked. The exclamation mark only silences the compiler; a
        // scene without this part would throw here.
        foreach (var (i, problem) in scene.Get<C12_L11_V6>()!.problems.Index()) problem.Reply(i % 2 == 0 ? winner : loser, "mei");
        return scene;
    }

    /// <summary>
    /// Has no mood setting, so the evening page of the race goes to Page directly.
    /// </summary>
    static Node Race(params IEnumerable<IPiece?> with) => Page(Place.Hills, with);

    /// <summary>
    /// The old race of the hare and the tortoise, with Rabbit and Snail. The sentences look back on
    /// the story: likely winner, likely loser, opinion and sure are all spoken on its pages. The
    /// word lie is not; it can only be seen, on the page where Rabbit rests under the tree, so that
    /// picture has to keep Pose.Lie.
    /// </summary>
    public Node V7() => WrittenSheets.Of(new C12_L11_V7(), new C_Btn_Sel_C12_L11_V7(), Place.Hills, hints: true,
        ("", ["Before the race Rabbit was the likely [winner]."], Race(Friend("rabbit", 0, Pose.Run, 1.45f), Pic("🏆", 560, 60, 330)), ""),
        ("", ["Nobody believed in Snail, the likely [loser]."], Race(Friend("snail", 0, Pose.Stand, 1.3f)), ""),
        ("", ["The carrot made Rabbit [lie] down."], Race(Friend("rabbit", 0, Pose.Lie, 1.4f), Pic("🥕", 500, -250, 300)), ""),
        ("", ["\"It's Rabbit!\" That was Fox's [opinion]."], Race(Friend("fox", 0, Pose.Shout, 1.4f)), ""),
        ("", ["Likely things aren't always [sure]."], Race(Pic(Likely, 0, 0, 800)), "")).After(
            ([("owl", "Rabbit and Snail are going to race today.")],
                Race(Friend("owl", -520, Pose.Hold, 1.2f, holds: "🚩"), Friend("rabbit", 60, Pose.Wave, 1.15f), Friend("snail", 560, Pose.Stand, 1))),
            ([("rabbit proud", "I run every day.")], Race(Friend("rabbit", 0, Pose.Run, 1.45f))),
            ([("snail friendly", "I run every year.")], Race(Friend("snail", 0, Pose.WakeUp, 1.35f))),
            ([("owl", "Who is the likely winner?")],
                Race(
                    Friend("owl", -420, Pose.Think, 1.3f),
                    Friend("bear", 160, Pose.Think, 1),
                    Friend("fox", 480, Pose.Think, 1),
                    Friend("mouse", 780, Pose.Think, 1.1f))),
            ([("fox shouts", "In my opinion, it's Rabbit!")], Race(Friend("fox", -260, Pose.Shout, 1.35f), Friend("rabbit", 420, Pose.Bow, 1.2f))),
            ([("owl happy", "Ready, steady, go!")],
                Race(
                    Friend("owl", -620, Pose.PointUp, 1.2f),
                    Friend("rabbit", -160, Pose.Run, 1.1f).Walks(1100, 1),
                    Friend("snail", 160, Pose.Stand, 1))),
            ([("rabbit hungry", "I'm so fast that I have time for a carrot.")], Race(Friend("rabbit", 0, Pose.Eat, 1.4f, holds: "🥕"))),
            ([("rabbit content", "And for one more.")], Race(Pic("🌳", 480, 0, 760), Friend("rabbit", 0, Pose.Lie, 1.35f), Pic("🥕", -420, -280, 230))),
            ([("snail friendly", "Good morning, Rabbit.")],
                Race(Friend("rabbit", -420, Pose.Sleep, 1.15f), Friend("snail", 240, Pose.Wave, 1.1f).Moves(420, Ground, .3f, 3))),
            ([("snail", "Good evening, Rabbit.")],
                Page(
                    new Backdrop(Place.Hills, Mood.Evening),
                    Friend("rabbit", -480, Pose.Sleep, 1.1f),
                    Friend("snail", 560, Pose.Stand, .5f, -120).Grows(.5f, .3f, 3))),
            ([("snail surprised", "Is anybody here?")], Race(Pic("🏁", 0, 120, 700), Friend("snail", 0, Pose.Head, 1.2f))),
            ([("bear surprised", "The likely loser is the winner!")],
                Race(Friend("bear", -360, Pose.Head, 1.25f), Friend("snail", 420, Pose.Hold, 1.15f, holds: "🏆"))),
            ([("owl", "\"Likely\" isn't the same as \"sure\".")], Race(Friend("owl", -360, Pose.Point, 1.35f), Pic(Likely, 400, 0, 560))),
            ([("rabbit tired", "Is it my turn?")], Race(Friend("rabbit", 0, Pose.WakeUp, 1.4f))),
            ([("snail friendly", "You can win tomorrow.")],
                Race(Friend("snail", -260, Pose.Point, 1.2f), Friend("rabbit", 330, Pose.Clap, 1.2f), Pic("🥕", 40, -230, 260))));

    /// <summary>
    /// Six sentences with one gap each repeat words from the earlier scenes. The picture has to
    /// support the missing word without spelling it out, as with the moon for tonight or the two
    /// bubbles for opinion.
    /// </summary>
    public Node V8()
    {
        const string opening = "Our programme is over. Do you remember it?";
        static Node Stage(params IEnumerable<IPiece?> with) => Page(Place.Theatre, with);
        return SentenceScenes.Gaps(new C12_L11_V8(), Place.Theatre, isLarge: true,
        [
            ("Quick! The match begins [tonight]!", Stage(Pic(Tonight, 0, 0, 860))),
            ("The bears are my favourite [programme]!", Stage(Friend("bear", -300, Pose.Dance, 1.25f), Friend("bear", 360, Pose.Sing, 1.2f))),
            ("The cartoon is on another [channel].", Stage(Pic(Channel, 0, 0, 860))),
            ("Nobody is sure, but Rabbit's the [likely] winner.", Stage(Friend("rabbit", 0, Pose.Run, 1.4f))),
            ("You like tennis. I don't: that's my [opinion].", Stage(Pic(Opinion, 0, 0, 900))),
            ("She walks on her hands. She loves [gymnastics].", Stage(Friend("rabbit", 0, Pose.Cheer, 1.2f, 190).Turned(-180))),
        ]).After(([("zarir friendly", opening)], Stage(Friend("zarir", 0, Pose.Bow, 1.4f))));
    }

    /// <summary>
    /// Ten clues are answered with nine picture cards, so winner is asked for twice and every other
    /// word once. A clue's answer must equal a name in words exactly; "The yellow ball has flown
    /// over the net again." leads to tennis, whose card shows the drawn ball.
    /// </summary>
    public Node V9()
    {
        (string Name, Sprite Picture)[] words =
        [
            ("channel", Channel),
            ("programme", Programme),
            ("tonight", Tonight),
            ("gymnastics", "🤸"),
            ("tennis", Ball),
            ("likely", Likely),
            ("winner", Winner),
            ("loser", Loser),
            ("opinion", Opinion),
        ];
        (string Line, string Answer)[] asked =
        [
            ("It has a number, and you change it with a button.", "channel"),
            ("It begins at seven, and at eight Panda has eaten it all.", "programme"),
            ("Not tomorrow, not now: when the moon is up!", "tonight"),
            ("The yellow ball has flown over the net again.", "tennis"),
            ("Rabbit walks on her hands along a beam.", "gymnastics"),
            ("It'll happen five times out of six.", "likely"),
            ("She's holding the cup. Who is she?", "winner"),
            ("He shakes her hand and says, \"Well played!\"", "loser"),
            ("You say \"cats\", and I say \"dogs\".", "opinion"),
            ("Everybody claps, and her ears look out over the golden cup.", "winner"),
        ];
        // Text and sound of a question are both made from the same line, so they cannot differ.
        // One set of cards serves all the questions.
        var part = new C12_L11_V9
        {
            commonAnswer = true,
            showReply = false,
            bigProblems = [.. asked.Select(a => new BigQuestion { _questionText = [a.Line], _questionAudio = Spoken([a.Line]), _answer = a.Answer })],
        };
        var line = StageFor(words, Staging.WashingLine);
        // Zip pairs cards and words by position, so the cards must come in the order of words, and
        // it stops at the shorter list without an error. Each card gets its word as a name and
        // reports clicks to the part. The results are not kept, so this relies on the card itself
        // being changed, the same one that goes into the scene below.
        foreach (var (card, word) in line.Cards.Zip(words)) Named(word.Name, card).Calls(part.OnButtonClick);
        // The cards are added after the scenery and the host, so the line lies behind them. The
        // counter gets the same part that receives the clicks.
        return WithCounter(
            On(Place.Garden, Scene(part, [line.Scenery, Host(), .. line.Cards])),
            part, Grows.Tree).Ends("rabbit", "What's on TV? Who cares!");
    }
}
