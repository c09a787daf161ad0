/*
 * Describes the lesson about Fox's week, draws the pictures it needs and builds V5 and V6. Paint
 * registers the pictures under names when the assembly loads, and the scenes fetch them by the
 * same names, so a name must agree at both ends. V5 is a packing game of four days with three
 * things each; one running number ties a thing to its page, its slot and its answer, and the lists
 * must be filled in the order pages, slots, things. Its bag, rack and closing scenes come from
 * Bag, Inside, Rack and Uses. V6 is a picture story that needs no such wiring.
 */
namespace Kestova.Camps;

/// <summary>Fox joins five clubs, and all of them meet on Monday at four. Pip gives each a day of its own, and Zarir looks for his horse all week.</summary>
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

    /// <summary>
    /// Eight entries, as in Places, with "fox" and "mei" twice, so the position counts and not just
    /// the name. The mouse is sixth and the owl eighth, and they are the ones who open V6 and lead
    /// the quiz in V8.
    /// </summary>
    public override string[] Hosts => ["fox", "zarir", "mei", "fox", "pip", "mouse", "mei", "owl"];

    /// <summary>
    /// Paint draws its own picture for this emoji and spells the key out there, so both spots must
    /// change together. Otherwise the word and the quiz in V8 would lose the page with Monday on
    /// it.
    /// </summary>
    const string Calendar = "📆";

    /// <summary>
    /// The second value is either the name of a picture or, for homework, a figure in a pose. The
    /// named ones must be registered in Paint under exactly that name.
    /// </summary>
    public override Word[] Words =>
    [
        new("chess club", ChessClub),
        new("swimming lesson", SwimmingLesson),
        new("homework", Doing("mei", Pose.Write)),
        new("calendar", Calendar),
        new("weekend", FreeDays),
    ];

    public override Phrase[] Phrases => [("I have art on Tuesdays.", "🎨"), "What do you do at the weekend?"];

    public override Phrase[] Tale => ["Fox joins five clubs, and all of them meet on Monday at four.", "Pip makes him a plan for the week."];

    /// <summary>
    /// Keys under which Paint registers a picture and the scenes ask for it; as constants, they
    /// can't drift apart. "drumsticks", "swimming cap" and "chess man" are written out at both ends
    /// instead and have to be kept equal by hand.
    /// </summary>
    const string ChessClub = "chess club", SwimmingLesson = "swimming lesson", Horse = "chess horse", FreeDays = "Saturday and Sunday", Toothbrush = "toothbrush with paste", OpenTowel = "open towel", OnEars = "headphones on ears", Banana = "homework on a banana";

    /// <summary>
    /// Day counts from 0 for Monday: chess is 0 and music 4, which is the Friday on which Fox drums
    /// in V7. Here it also equals the row's position, so a club put in between needs the numbers
    /// after it looked at.
    /// </summary>
    static readonly (string Club, Sprite Badge, int Day)[] clubs =
    [
        ("chess", Horse, 0),
        ("art", "🎨", 1),
        ("swimming", "🥽", 2),
        ("football", "⚽", 3),
        ("music", "🥁", 4),
    ];

    /// <summary>
    /// The runtime calls this by itself before other code in the assembly runs, so no scene has to
    /// ask for its pictures first. For that the method must stay static, without parameters or
    /// result, and at least internal; making it private won't compile.
    /// </summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Paint()
    {
        // Pictures made of nodes have their origin in the middle of the 512 square and count
        // upwards, so -220 is close to the bottom edge at -256. Those drawn on a canvas count from
        // the upper left corner downwards. Numbers can't be carried over from one kind to the
        // other.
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
        // A wooden horse with a mane.
        Sprite.Paint(Horse, 512, canvas =>
        {
            // The mane comes first, because the head is filled over its left part; the base comes
            // after the neck and covers its lower end in the same way.
            Drawn.Fill(canvas, "M 236 84 Q 300 20 352 76 Q 432 92 424 176 Q 470 236 430 304 Q 440 376 372 424 H 300 Z", "#9A5430", "#6E3520");
            Drawn.Fill(canvas, "M 160 430 Q 168 336 236 286 Q 190 312 132 308 Q 70 296 82 238 Q 118 146 186 112 L 196 40 L 254 92 Q 370 116 372 262 Q 374 350 348 430 Z", "#FFDD9C", "#E79B48");
            Drawn.Fill(canvas, "M 104 490 Q 96 424 150 418 H 362 Q 416 424 408 490 Z", "#B4653A", "#7C3F26");
            Drawn.Line(canvas, "M 136 440 H 376", "#FFC980", 12);
            // A line of a tenth of a unit shows as a dot as wide as its pen. The eye is three of
            // them, white 74, dark 50 and a glint of 18, and each must come after the larger one
            // or it would be covered.
            Drawn.Line(canvas, "M 214 196 v .1", "#FFFFFF", 74);
            Drawn.Line(canvas, "M 206 198 v .1", "#3A2430", 50);
            Drawn.Line(canvas, "M 198 186 v .1", "#FFFFFF", 18);
            Drawn.Line(canvas, "M 196 262 v .1", "#FF9D8A", 40);
            Drawn.Line(canvas, "M 108 238 v .1", "#8A4B2A", 14);
            Drawn.Line(canvas, "M 98 272 Q 126 288 158 272", "#8A4B2A", 9);
        });
        Sprite.Paint("chess man", 512, canvas =>
        {
            Drawn.Fill(canvas,
                "M 130 470 H 382 Q 390 420 340 400 Q 290 330 300 230 H 212 Q 222 330 172 400 Q 122 420 130 470 Z", "#FFF6E0", "#E0C79A");
            // The head is a dark dot of 176 under a pale one of 160 that sits 2 further left and 4
            // higher. The dark rim is therefore 4 wide above and 12 below, which gives the head
            // its shadow.
            Drawn.Line(canvas, "M 256 150 l .1 0", "#E0C79A", 176);
            Drawn.Line(canvas, "M 254 146 l .1 0", "#FFF6E0", 160);
            Drawn.Line(canvas, "M 196 236 H 316", "#D0B27E", 24);
            Drawn.Line(canvas, "M 224 134 v .1 M 288 134 v .1", "#3A2430", 30);
            Drawn.Line(canvas, "M 226 178 Q 256 206 286 178", "#8A4B2A", 11);
            Drawn.Line(canvas, "M 176 482 H 226 M 286 482 H 336", "#8A5A3C", 46);
        });
        // The two sheets stand at x -128 and 128 and are 244 wide, so they leave a gap of 12 and
        // end at 250, just inside the square.
        Sprite.Paint(FreeDays, 512, () => Group("", 0, 0, 512, 512, new[] { "Sat", "Sun" }.Select((day, i) => Group("", i * 256 - 128, 0, 244, 400,
            Flat("sheet", 0, 0, 244, 400, "#FFC93C", 36), Flat("sheet", 0, -56, 220, 264, "#FFF8DC", 26), Text(day, 104, 0, 136, 230, weight: 800), Pic("🌞", 0, -56, 200)))));
        Sprite.Paint(Toothbrush, 512, canvas =>
        {
            // The dark handle spans 327 to 393 and the lighter one over it 329 to 379, so 2 of
            // dark remain above and 14 below as a shadow.
            Drawn.Line(canvas, "M 50 360 H 460", "#1F6FD0", 66);
            Drawn.Line(canvas, "M 50 354 H 460", "#3D9BFF", 50);
            Drawn.Fill(canvas, "M 290 230 H 470 V 326 H 290 Z", "#FFFFFF", "#D5E3F2");
            Drawn.Line(canvas, "M 326 240 V 320 M 362 240 V 320 M 398 240 V 320 M 434 240 V 320", "#B5C8DE", 8);
            Drawn.Line(canvas, "M 306 208 Q 340 160 374 200 T 454 196", "#FF6B8A", 50);
            Drawn.Line(canvas, "M 306 200 Q 340 152 374 192 T 454 188", "#FFFFFF", 14);
        });
        Sprite.Paint("drumsticks", 512, canvas =>
        {
            Drawn.Line(canvas, "M 90 420 L 420 110 M 420 420 L 90 110", "#C98E5C", 30);
            Drawn.Line(canvas, "M 420 110 l .1 0 M 90 110 l .1 0", "#E3B27F", 64);
        });
        // Makes "leaf Mon", "leaf Tue" and "leaf Fri"; another day has to be added to this list
        // before a scene can use its leaf. Each turn of the loop has its own `day`, so each
        // function writes the right one even if it runs later.
        foreach (var day in new[] { "Mon", "Tue", "Fri" })
            Sprite.Paint($"leaf {day}", 512, () => Group("", 0, 0, 512, 512,
                Flat("sheet", 0, -6, 440, 440, "#DCE6F2", 50), Flat("sheet", 0, 0, 430, 430, Color.White, 46), Flat("top", 0, 150, 430, 130, "#E5484D", 46), Text(day, 200, 0, -50, 420, weight: 800)));
        Sprite.Paint(OpenTowel, 512, () => Group("", 0, 0, 512, 512,
        [
            Flat("cloth", 0, 0, 380, 490, "#4FA8F0", 14), .. new[] { -190, -140, 140, 190 }.Select(y => Flat("stripe", 0, y, 380, 26, Color.White, 0)),
        ]));
        // The cups are 130 wide around x 92 and 420, which leaves 157 to 355 open for the face of
        // the one who wears them. They are drawn after the band and cover its ends.
        Sprite.Paint(OnEars, 512, canvas =>
        {
            Drawn.Line(canvas, "M 96 260 C 100 40 412 40 416 260", "#7B8296", 40);
            Drawn.Line(canvas, "M 96 256 C 100 34 412 34 416 256", "#C9CEDB", 18);
            Drawn.Line(canvas, "M 92 250 V 320 M 420 250 V 320", "#5B6278", 130);
            Drawn.Line(canvas, "M 92 250 V 316 M 420 250 V 316", "#9AA1B5", 92);
        });
        // Path numbers grow downwards, but the numbers of Oval and Text grow upwards. That is why
        // the tips of the fruit are at y -96 in the path, while the brown ends that sit on them
        // are at 106.
        Sprite.Paint(Banana, 512, () => Group("", 0, 0, 512, 512,
            Cut("M -236 -96 Q 0 370 236 -96 L 196 -112 Q 0 70 -196 -112 Z", 0, "#FFE15A", "#F5B921"),
            Oval(-216, 106, 52, 46, "#7A4B2A"), Oval(216, 106, 52, 46, "#7A4B2A"),
            Text("1+1=2", 84, 0, -62, 360, color: Color.Ink, weight: 800)));
        Sprite.Paint("swimming cap", 512, canvas =>
        {
            // The lower edge bows upwards: it ends at 350, and its middle is at (350 + 2 * 300 +
            // 350) / 4 = 325. The white band repeats that bow, so the two have to be changed
            // together.
            Drawn.Fill(canvas, "M 50 350 Q 60 110 256 104 Q 452 110 462 350 Q 256 300 50 350 Z", "#FF7C9C", "#D94E72");
            Drawn.Line(canvas, "M 54 352 Q 256 300 458 352", "#FFFFFF", 26);
            Drawn.Line(canvas, "M 130 240 Q 160 176 220 160", "#FFC3D2", 20);
        });
    }

    // A line asks for each thing, and something else lies there, too. Fox uses it all when the last thing has come.
    public Node V5()
    {
        (string Guide, string Told, Place Where, Pose Does, string Then, Sprite[] Others, (string Name, Sprite Picture, string Line)[] Things)[] days =
        [
            ("mei",
                "On Tuesdays Fox has art. He needs a brush, paint and paper.", Place.Classroom, Pose.Paint, "Look, it's a giraffe!", ["✂️", "📏", "📌"],
                [
                    ("brush", "🖌️", "What does Fox paint with?"),
                    ("paint", "🎨", "A long brush! And where are all his colours?"),
                    ("paper", "📄", "Good! And what can he paint on?"),
                ]),
            ("jun",
                "For his swimming lesson he needs goggles, a cap and a towel.", Place.Beach, Pose.Swim, "Splash! Now everybody is wet!", ["🛟", "🪣", "🐚"],
                [
                    ("goggles", "🥽", "What does he need to see under water?"),
                    ("cap", "swimming cap", "He looks like a frog! What does he put on his head?"),
                    ("towel", "towel", "It's too small for his ears! What makes him dry again?"),
                ]),
            ("owl",
                "For chess you need a board, a pawn and a horse.", Place.Library, Pose.Think, "Stop, horse! Come down!", ["🎲", "🃏", "🧩"],
                [
                    ("board", "chessboard", "It's black and white, and has sixty-four squares."),
                    ("pawn", "chess man", "Right! Who is small and goes one step at a time?"),
                    ("horse", Horse, "And who jumps over everybody?"),
                ]),
            ("bear",
                "For music he takes his drum, two sticks and … headphones for me!", Place.Theatre, Pose.Drum, "Thank you! Now play, Fox.", ["🎺", "🎻", "🎤"],
                [
                    ("drum", "🥁", "It's round, and it goes boom!"),
                    ("sticks", "drumsticks", "Boom! And what does Fox hit it with?"),
                    ("headphones", "🎧", "Too loud! What does Bear want on his ears?"),
                ]),
        ];
        // The order in which the needed things lie on the rack: the third, the first, the second.
        // In plain order one could pack them without listening.
        int[] mixed = [2, 0, 1];
        // One closing line and one clip for each day, in the order of `days`, so the same index
        // fits the pages in quizItemsList.
        var part = new C7_L03_V5 { uses = [.. days.Select(day => day.Then)], usesClips = [.. days.Select(day => Spoken(day.Then))] }.Then("Listen, and pack the right thing!");
        part.quizItemsList = [.. days.Select((day, d) =>
        {
            // Fox stands idle until the third thing is packed, and then `plays` takes over. Both
            // are locals because the third goal's Follows must point at the very nodes that the
            // page contains.
            var (waits, plays) = (Friend("fox", -680, Pose.Stand, 1.25f, -420), Later(Uses(day.Does)));
            // Each thing that can be dragged has a number of its own in the whole game. With four
            // days, the needed ones get d * 3 + s (0 to 11), the odd one among them 12 + d (12 to
            // 15) and the spares 16 + 2 * d + s (16 to 23). Spare searches this list by number to
            // lie where the taken thing was; First throws if that number isn't there.
            var there = Among((Picture: day.Others[0], Number: 3 * days.Length + d), d, [.. mixed.Select(s => (day.Things[s].Picture, Number: d * 3 + s))]);
            // Two things to a board: `i` from 0 to 3 gives x 420, 760, 420, 760 and y 135, 135,
            // -228, -228. This fits the boards of Rack(590), so move them together.
            static Node Lies(Sprite thing, int number, int i) => DropQuiz.Lying(thing, number, 420 + i % 2 * 340, i < 2 ? 135 : -228, 310);
            // Where something was taken something else lies: the last one isn't left alone.
            Node Spare(int s) => Lies(day.Others[s + 1], 4 * days.Length + 2 * d + s, there.Index().First(thing => thing.Item.Number == d * 3 + s).Index).With(new OnceTaken { Thing = day.Things[s].Name });
            // The order makes the bag work: first its dark inside, then the goals, then its front,
            // which hides the lower ends of what was packed. Each light waits for the thing before
            // it, and the first has null and waits for none. Goggles and cap go on Fox instead:
            // `-665 - X(s)` takes the goal's own x away again. For the cap, X(1) is -110, so it is
            // -555 from the goal and -665 on the page.
            return Group("day", 0, 0, 0, 0,
            [
                Landscape(new(day.Where, Hour(day.Where)), 1.4f, 0, 60),
                waits,
                Rack(590),
                // It is open, and the things stick out of it.
                Inside(day.Where).At(X(1), -114).Sized(.55f),
                .. day.Things.Select((t, s) => LookFirst.Goal(t.Name,
                    X(s),
                    -120, 185, 560,
                    LookFirst.Light(170).At(0, 70).With(new ShinesWhenDue { after = s == 0 ? null : day.Things[s - 1].Name }),
                    AsOne(s == 2 ? new Follows { before = waits, then = plays } : null, Worn(t.Name)?.At(-665 - X(s), 120) ?? Pic(t.Picture, 0, 230, 215).Moves(0, 100, 0, .3f)))),
                Bag(day.Where).At(X(1), -180).Sized(.55f),
                .. there.Select((thing, i) => Lies(thing.Picture, thing.Number, i)), Spare(0), Spare(1),
                plays,
            ]);
        })];
        // One flat list over all days, in step with slotIdx: thing 1 of day 2 is slot 2 * 3 + 1 =
        // 7. The goals are looked up by name in the finished pages, so quizItemsList must be
        // filled before this, and two things of one day can't share a name.
        part.slotItemsList = [.. days.SelectMany((day, d) => day.Things.Select((t, s) =>
        {
            var place = part.quizItemsList[d][t.Name];
            place.Add(new InventorySlot { slotIdx = d * 3 + s });
            return place;
        }))];
        // Position `i` must hold the thing numbered `i`, because the answers use these numbers.
        // The condition finds its page: i / 3 for the needed things, i - 12 for the odd ones, i /
        // 2 - 8 for the spares, so 17 is on page 0 and 23 on page 3. It mirrors the numbering
        // above; change one and the other must follow.
        part.dragItemsList = [.. Enumerable.Range(0, 6 * days.Length).Select(i => part.quizItemsList[i < 3 * days.Length ? i / 3 : i < 4 * days.Length ? i - 3 * days.Length : i / 2 - 2 * days.Length][$"home of item {i}"][$"item {i}"])];
        // The same node is handed to the scene below. If it were only set here, the part would
        // steer a sign that is nowhere to be seen.
        part.wrongSign = WrongSign(150);
        // Each day has a scene for listening, where the things come at .3, 1 and 1.7 as they are
        // named, and a page for packing. The answers are pairs of thing and slot, and both have
        // the same number: day 1 gives "3,3,4,4,5,5". Mind the lines: the first opens the
        // question, but the third is passed before the second, which goes to Reply.
        var scene = LookFirst.InHalves(part, Place.Room, [.. days.Select(d => (d.Guide, d.Told, Close(d.Where, Hour(d.Where), Needed(d.Where, (s, x, y, size) => Pic(d.Things[s].Picture, x, y, size).Floating().Comes(.3f + s * .7f)))))],
            [.. days.Select((day, d) => Ask(day.Things[0].Line,
                string.Join(',', Enumerable.Range(d * 3, 3).Select(i => $"{i},{i}")),
                day.Things[2].Line).Reply(day.Things[1].Line))],
            [.. part.quizItemsList, part.wrongSign]);
        scene.Add(new DragDropPart { needStayFirstPosAfterRightDrop = true });
        return scene;

        // The slots stand at -290, -110 and 70. The bag is centred on the middle one and, at .55
        // of its size, ends near x 200, so a fourth slot at 250 would lie outside it.
        static float X(int i) => -290 + i * 180;

        // What Fox needs comes as it is named.
        static IEnumerable<IPiece?> Needed(Place club, Func<int, float, float, float, Node> thing) => club switch
        {
            Place.Classroom => [Friend("mei", -640, Pose.Point, 1.4f, -560), Friend("fox", 690, Pose.Clap, 1.3f, -560), TableEdge(-270, "#F4A968"), thing(0, -300, -110, 340), thing(1, 10, -110, 340), thing(2, 320, -110, 340)],
            Place.Beach => [Scenic.Cord("#FFFFFF", 12, new(-960, 400), new(0, 330), new(960, 400)), Friend("jun", -690, Pose.PointUp, 1.15f, -410),
                Friend("fox", 700, Pose.Cheer, 1.15f, -410), thing(0, -320, 200, 330), thing(1, -20, 220, 330), Pic(OpenTowel, 310, 165, 400).Comes(1.7f),
                .. new (float X, float Y)[] { (-320, 352), (-20, 326), (200, 340), (420, 356) }.Select(peg => Scenic.Box(peg.X, peg.Y, 26, 84, 8, "#FFB84D", "#E08A1E"))],
            Place.Library => [Friend("fox", -700, Pose.Think, 1.4f, -600), Friend("owl", 740, Pose.Explain, 1.5f, -600), TableEdge(-290, "#A8683C"), thing(0, -250, -60, 480), thing(1, 60, -110, 380), thing(2, 310, -110, 380)],
            _ => [Friend("fox", -420, Pose.Drum, 1.5f, -420), WithHeadphones(Friend("bear", 430, Pose.Shoulders, 1.45f, -480))],
        };

        // Gives the listening scene and the packing page of a day the same light. Uses sets its
        // own moods, so the beach is in daylight here and in the evening when Fox shakes himself
        // dry.
        static Mood Hour(Place place) => place == Place.Beach ? Mood.Day : Mood.Evening;

        // Fox keeps on what he wears in the water.
        static Node? Worn(string thing) => thing switch
        {
            "goggles" => AsOne(Pic("🥽", 0, 190, 270)),
            "cap" => AsOne(Pic("swimming cap", 0, 260, 270)),
            _ => null,
        };
    }

    // Grandma lives one flower away.
    public Node V6()
    {
        // A page is a list of spoken lines with the picture behind them, and a speaker's name may
        // carry a feeling, as in "snail proud". In the second picture the white ovals shrink from
        // 820 to 80 to 50 towards the snail and make a thought bubble. In the fourth, the running
        // pose and the walk both start at 2.4, so the mouse doesn't slide along while standing.
        // Grandma goes by the emoji and the snail by its name, which keeps their voices apart.
        return Story(
            ([("mouse", "What do you do at the weekend, Snail?"), ("snail proud", "On Saturday I visit my grandma.")],
                Close(Place.Garden, Mood.Day, Friend("mouse", -520, Pose.Ask, 2, -460), Post("Saturday", 800, 240, 290), Friend("snail", 200, size: 1.2f, y: -430))),
            ([("mouse", "And on Sunday?"), ("snail", "On Sunday I'm nearly there.")],
                Close(Place.Garden, Mood.Day,
                    Friend("snail", 190, size: 1.2f, y: -430), Friend("mouse", 650, Pose.Think, 2, -460),
                    Oval(-500, 150, 820, 580, Color.White, "#DDF1FF"), Oval(-80, 10, 80, 80, Color.White, "#DDF1FF"), Oval(0, -50, 50, 50, Color.White, "#DDF1FF"),
                    Page("Sunday", -690, 150, 260), Pic("🌻", -250, 150, 360), Friend("snail", -400, size: .8f, y: 0).Floating())),
            ([("mouse surprised", "Where does she live?"), ("snail", "There, behind that flower.")],
                Close(Place.Garden, Mood.Day,
                    Pic("🌻", -480, -30, 860).Floating(), Friend("snail", 190, size: 1.2f, y: -430), Friend("mouse", 650, Pose.Eyes, 2, -460))),
            ([("mouse", "Come, I'll take you."), ("snail scared", "Not so fast! I feel sick!")],
                Close(Place.Hills, Mood.Day,
                    Pic("🌻", -760, -60, 700).Floating(), Friend("mouse", 600, Pose.Carry, 2.3f, -460, "🐌").Does(Pose.Run, 2.4f).Walks(-60, 2.4f), Pic("💨", 720, -100, 330).Comes(2.8f))),
            ([("🐌", "You're early! It's only Saturday!")],
                Close(Place.Garden, Mood.Day,
                    Pic("🌻", 20, 60, 900).Floating(), Post("Saturday", -830, 280, 230), Friend("🐌", -560, size: 1.4f, y: -420), Pic("round glasses", -400, -16, 267),
                    Friend("snail", 230, size: 1.2f, y: -420), Friend("mouse", 680, Pose.Laugh, 2, -460), Lost(-130, -290, 260)))).Speaks("🐌", with: "grandma");
    }
}
