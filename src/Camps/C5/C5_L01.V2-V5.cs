/*
 * Holds four scenes about Pip's day, V2 to V5, with the tables they are built from. The arrays
 * day, habits and when belong together by index (0 gets up at 7, 1 school at 8, 2 lunch at 12, 3
 * home at 3), and V2 and V3 use these indices to say which answer is right. V5 has a table of its
 * own, film, with eight entries and other indices. Paint hands over the photos when the module
 * loads, so their names are known before a scene asks for them.
 */
namespace Kestova.Camps;

// What Pip does every day, and when.
public sealed partial class C5_L01
{
    /// <summary>
    /// The first three names tie a painted photo to its word in day, so both sides must use the
    /// same string. Home is used for painting only, as the fourth word comes from Taught without a
    /// picture name.
    /// </summary>
    const string GetsUp = "pip gets up", GoesToSchool = "pip goes to school", Lunch = "pip eats her lunch", Home = "pip comes home";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used. For that it must
    /// stay static, without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The pieces come as functions and are called inside the painting one, so each painting
        // gets new nodes and not some that already belong to another picture.
        static void Photo(string name, Backdrop place, float x, params Func<Node?>[] pieces) => Sprite.Paint(name, 768, () => Group("", 0, 0, 600, 600,
            Group("view", 0, 0, 590, 590, [new Mask { Radius = 60 }, Landscape(new(place.Place, place.Mood), .8f, x), .. pieces.Select(piece => piece())])));
        Photo(GetsUp, new(Place.Bedroom), 300,
            () => Friend("pip", -70, Pose.WakeUp, .86f, -285).Wears(Clothes.Pyjamas),
            () => Clocks.Big(7, 165, -110, 260));
        Photo(GoesToSchool, new(Place.SchoolYard), 0, () => ToSchool("pip", 30, .9f, -270));
        Photo(Lunch, new(Place.Restaurant), 250,
            () => Friend("pip", -20, Pose.Eat, 1.15f, -400, "🍜").Feels(Feeling.Yummy));
        Photo(Home, new(Place.Garden), -200,
            () => Near("open cottage", 30, 290, 1250),
            () => Together("mum", Pose.Hug, "pip", 30, .74f, -275));
    }

    /// <summary>
    /// The order counts: pages in V2 and the strips in V3 follow it. V3 has four places for clocks,
    /// so a fifth hour in when would run past the end of at.
    /// </summary>
    static readonly Word[] day =
    [
        new("get up", GetsUp, "Every day my clock rings, and I get up.", "<by=pip>My clock is ringing. What do I do?"),
        new("go to school", GoesToSchool, "I take my bag and go to school.", "<by=pip>School begins soon! What do I do?"),
        new("eat lunch", Lunch, "I'm hungry! It's time to eat lunch.", "<by=pip>My noodles are ready. What do I do?"),
        Taught("come home", "I come home, and Mum opens the door.", "<by=pip>School is over. What do I do?"),
    ];

    // What she says about them beside a clock.
    static readonly string[] habits = ["I get up", "I go to school", "I eat my lunch", "I come home"];

    /// <summary>
    /// These are hours on a clock face, so coming home is 3 and not 15. They are read as hours[hour
    /// - 1], and a 0 would reach index -1.
    /// </summary>
    static readonly int[] when = [7, 8, 12, 3];

    // The big clock is always there in time. Then she asks what comes now.
    public Node V2()
    {
        static Node Told(string word, Backdrop place, float x, params IEnumerable<IPiece?> with) => View(place, 1.3f, x, 40, [.. with, Sign(word, 700, 430, 84)]);
        // One page for each word, in the order of day, because the two are zipped below. On the
        // last page Mum and Pip leave at 1.2 and the hugging pair appears at the same 1.2; if one
        // of these times changes alone, Pip is there twice or not at all.
        Node[] pages =
        [
            Told("get up", new(Place.Bedroom), 200,
                Friend("pip", -300, Pose.WakeUp, 1.35f, -430).Wears(Clothes.Pyjamas),
                Clocks.Big(7, 360, -20, 560).Wobbles(14, .1f).Wobbles(14, .8f).Wobbles(14, 1.5f)),
            Told("go to school", new(Place.SchoolYard), -100,
                ToSchool("pip", -1100, 1.35f, -430).Moves(-260, -430, .1f, 1.2f),
                Clocks.Big(8, 420, -20, 560)),
            Told("eat lunch", new(Place.Restaurant), 100,
                Friend("pip", -420, Pose.Eat, 1.5f, -500, "🍜").Feels(Feeling.Yummy),
                Clocks.Big(12, 230, -20, 560), Pic("🍜", 220, 300, 210).Turned(180)),
            Told("come home", new(Place.Garden), -200,
                Near("open cottage", -100, 400, 1900),
                Friend("mum", -100, Pose.Wave, 1, -430).Leaves(1.2f),
                Friend("pip", -1100, Pose.Run, 1, -430).FacingRight().Moves(-280, -430, .1f, 1.1f).Leaves(1.2f),
                Together("mum", Pose.Hug, "pip", -90, 1.05f, -430).Appears(1.2f),
                Clocks.Big(3, 640, -130, 400)),
        ];
        // Photos of her day, as large as the wall.
        static Node Framed(int i, float x) => AsOne(Panel("card", x, 40, 610, 610, Color.White), Pic(day[i].Picture, x, 40, 560));
        // Framed builds a new node on each call, so the wobble is put on the second copy and the
        // first one hangs still. A wrong photo gets a plain second copy, without hearts.
        static Node Photo(int i, float x, bool isRight) =>
            Spot(day[i].Text, x, 40, 570, 570, Framed(i, x), isRight ? [Framed(i, x).Wobbles(4, .05f), Pic("❤️", x + 230, 330, 170).Comes(.3f), Pic("❤️", x - 240, 290, 120).Comes(.5f)] : [Framed(i, x)]);
        // Here right and all hold indices into day, and right must be among all, or no photo
        // counts as the answer. The places -620, 0 and 620 are centred for three photos: with 1,
        // 2, 1, 3 lunch hangs on the left, school in the middle and home on the right, and school
        // is the answer.
        static QuestionPage Asks(Place place, int right, params int[] all) => new(day[right].Question, day[right].Text, View(place, 1.2f, right * 120 - 200, 0, all.Select((i, n) => Photo(i, n * 620 - 620, i == right))));
        // The questions leave the order of the day, so nobody can answer by going on to the next
        // word. Zip stops at the shorter list: a sentence without a page would drop out silently.
        return AskOnPages(Place.LivingRoom, "pip",
            Asks(Place.LivingRoom, 1, 2, 1, 3).Then(View(Place.Street, 1.3f, 100, 40, ToSchool("pip", -500, 1.5f, -430).Moves(330, -430, .1f, 2), Friend("🐈", -800, Pose.Run, 1.1f, -400).FacingRight().Moves(-260, -400, .3f, 2))),
            // One noodle has two ends.
            Asks(Place.Kitchen, 2, 2, 0, 1).Then(View(Place.Restaurant, 1.5f, 100, 40, Friend("pip", -420, Pose.Eyes, 1.5f, -430).FacingRight().Feels(Feeling.Surprised),
                Friend("mouse", 430, Pose.Eat, 1.6f, -430, "🍜"), Stroke("M -290 -10 Q -60 190 150 40 T 350 30", 20, "#FFF3C4", "#F0C878"))),
            Asks(Place.Bedroom, 0, 3, 2, 0).Then(View(Place.Bedroom, 1.4f, 200, 40, Friend("pip", -200, Pose.Jump, 1.4f, -380).Wears(Clothes.Pyjamas), Pic("⏰", 440, -170, 460).Wobbles(16, .1f).Wobbles(16, .7f).Wobbles(16, 1.3f))),
            Asks(Place.LivingRoom, 3, 0, 3, 2).Then(View(Place.Garden, Mood.Evening, 1.6f, 0, 40, Together("mum", Pose.Hug, "pip", 0, 1.35f, -430),
                Pic("❤️", 420, 260, 300).Comes(.3f)))).After([.. day.Zip(pages, (told, page) => (new[] { ("pip", told.Sentence) }, page))]);
    }

    // The clock does everything with her. Then four clocks want to know which of them is meant.
    public Node V3()
    {
        var part = new C5_L01_V3 { intersectionNo = day.Length, wrongSign = WrongSign(160), hasRightAfterRightAnswerInQuizItem = true };
        Clip?[] Wrong(string habit) => Spoken(when.Select(hour => $"{habit} at {hours[hour - 1]} o'clock."));
        (part.clipEatList, part.clipGetList, part.clipComeList, part.clipGoList) = (
            Wrong("I don't eat my lunch"),
            Wrong("I don't get up"),
            Wrong("I don't come home"),
            Wrong("I don't go to school"));
        // Her day in four strips. When its time comes, the clock joins in.
        static Node Strip(int i, Backdrop where, Node waits, params IEnumerable<IPiece?> now)
        {
            // The centres are -720, -240, 240 and 720. A strip is 472 wide in a step of 480, which
            // leaves 8 free between two of them.
            var x = -720 + i * 480;
            // The node waits is a child here and is also named by Instead inside the clock group.
            // It has to be the same object in both, so that the new picture replaces it and
            // doesn't stand on top of it.
            return Group(day[i].Text, x, 0, 472, World.Height, new Mask { Radius = 1 },
                Group("land", 0, 60, World.Width * 1.3f, World.Height * 1.3f, where),
                waits,
                Later("clock", AsOne([new Instead { of = waits }, .. now])),
                Named("cover", Box(0, 0, 480, World.Height, 0, "#1B2A5C70", "#1B2A5CA0")),
                Named("hover", Text("?", 300, 0, 250, 300, 320, Color.White.Fade(.25f), weight: 800)));
        }
        // The number i gives a strip both its place and its name from day. The last strip has the
        // cottage in both states, since the second state replaces the first one as a whole, house
        // and all.
        part.introItemsList =
        [
            // It rings until she falls out of her bed.
            Strip(0, new(Place.Bedroom) { Without = Furnishing.Bed }, Friend("pip", 0, Pose.SleepInBed, .66f, -350),
                Friend("pip", -15, Pose.Fall, .85f, -340).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised), Clock(7, 0, 0, 330, 230).Wobbles(12, .2f)),
            // It carries her.
            Strip(1, new(Place.SchoolYard), AsOne(Pic("🎒", 130, -270, 200), Friend("pip", -50, Pose.Think, .8f, -350)),
                Group("both", -480, 0, 0, 0, Pic("🎒", -90, 260, 190), Friend("pip", 0, Pose.Cheer, .7f, 110), Clocks.Big(8, 0, -90, 350)).Moves(0, 0, .1f, 1.2f)),
            // It stands beside her, and gets some, too.
            Strip(2, new(Place.Restaurant), Friend("pip", 0, Pose.Hold, .85f, -350, "🍽️").Feels(Feeling.Hungry),
                Friend("pip", -70, Pose.Eat, .75f, -350, "🍜").Feels(Feeling.Yummy), Clocks.Big(12, 145, -235, 165), Pic("🍜", 145, -115, 110).Turned(180)),
            Strip(3, new(Place.Garden), AsOne(Near("open cottage", 0, 460, 1300), Friend("mum", 0, Pose.Listen, .8f, -345)),
                Near("open cottage", 0, 460, 1300), Together("mum", Pose.Hug, "pip", -40, .72f, -345), Clock(3, 0, 0, 330, 230).Wobbles(8, .3f)),
        ];
        part.introPanel = Group("day", 0, 1100, World.Width, World.Height, part.introItemsList);
        // Three o'clock stands beside seven: nobody taps by the order of the day.
        Vector2[] at = [new(-690, 175), new(690, 175), new(690, -190), new(-690, -190)];
        // The entries of asked are day indices: lunch, getting up, coming home, school. The
        // entries of turned tell by how many places the clocks move on in each question. All four
        // move by the same number, so no two share a place.
        int[] asked = [2, 0, 3, 1], turned = [0, 3, 1, 2];
        // With each question they hang elsewhere.
        Vector2 Hangs(int i, int question) => at[(i + turned[question]) % at.Length];
        // A clock gets eight places, one for each problem: at[i] four times while the day is told,
        // then one for each question. Twelve o'clock (i = 2) hangs at at[2], at[1], at[3] and
        // at[0], since (2 + 3) % 4 is 1, and so on. A tap hands over the index i and not the hour,
        // as the answers are indices, too.
        part.btnItemsList = [.. when.Select((hour, i) => Group($"at {hour}",
            at[i].X, at[i].Y, 350, 350, new Shape { Color = Color.Clear },
            RightMark(335, 335),
            Clock(hour, size: 345)).Calls(part.ClickItems, i).With(new MovesWithQuestions { At = [.. day.Select(_ => (Vector2?)at[i]), .. asked.Select((_, question) => (Vector2?)Hangs(i, question))] }))];
        // Each time she stands in the same room. When the clock is found, she is where it calls her, and it runs to her.
        Node Waits(int i, Backdrop where, float zoom, params Node[] now)
        {
            // The clock in the answer picture starts where its button hung, so its question is
            // looked up first. Home (i = 3) is question 2, (3 + 1) % 4 is 0, and it starts at
            // (-690, 175). An index missing from asked would give -1 here, and Hangs would throw.
            var (waits, hangs) = (Friend("pip", 0, Pose.Stand, 1.2f, -350), Hangs(i, Array.IndexOf(asked, i)));
            // Math.Sign keeps the clock on its own side: from -690 it goes to -340, from 690 to
            // 340, and it ends beside Pip, who is in the middle.
            return View(Place.Room, 1.3f, 0, 40, waits, Later("right", AsOne(
                [new Instead { of = waits }, Landscape(where, zoom, 0, 40), .. now, Clocks.Big(when[i], hangs.X, hangs.Y, 250).Moves(Math.Sign(hangs.X) * 340, -190, .1f, .7f).Wobbles(12, .9f)])));
        }
        Node[] doing =
        [
            Waits(0, new(Place.Bedroom), 1.3f,
                Friend("pip", 0, Pose.WakeUp, 1.2f, -350).Wears(Clothes.Pyjamas)),
            Waits(1, new(Place.SchoolYard), 1.3f,
                ToSchool("pip", 20, 1.2f, -350)),
            Waits(2, new(Place.Restaurant), 1.5f,
                Friend("pip", 0, Pose.Eat, 1.25f, -350, "🍜").Feels(Feeling.Yummy)),
            Waits(3, new(Place.Garden), 1.3f,
                Near("open cottage", 0, 460, 1800), Together("mum", Pose.Hug, "pip", 0, .95f, -345), Pic("❤️", 0, 330, 150).Comes(.3f)),
        ];
        // The pictures in doing run by day index, and asked brings them into question order: 2, 0,
        // 3, 1.
        part.quizItemsList = [.. asked.Select(i => Later(doing[i]))];
        // These lines are already in question order and are read by n, while told is read by day
        // index. Whoever changes asked must reorder them as well.
        string[] lines = ["When do I eat my lunch?", "When do I get up?", "When do I come home?", "When do I go to school?"];
        string[] told = [.. habits.Zip(when, (habit, hour) => $"{habit} at {hours[hour - 1]} o'clock.")];
        part.problems = [.. told.Select(line => Ask(line)), .. asked.Select((i, n) => Ask(lines[n], $"{i}").Reply($"Yes! {told[i]}"))];
        // The ropes hang at -690 and 690, the two x values found in at, so a clock has a rope
        // behind it wherever a question puts it.
        part.quizPanel = Later(Group("clocks", 0, 0, World.Width, World.Height, [.. part.quizItemsList, Rope(-690), Rope(690), .. part.btnItemsList, part.wrongSign]));
        return On(Place.Paper, Scene(part, part.introPanel, part.quizPanel));

        // They hang from one rope.
        static Node Rope(float x) => Box(x, 300, 22, 860, 10, "#C98E5C", "#8A5630");
    }

    // In the film of her day everything goes wrong.
    static readonly (string Name, string Does, string Line, Place Where, Mood Hour, float X, Func<Node[]> Seen)[] film =
    [
        ("get up", "gets up", "At seven o'clock Pip gets up.", Place.Bedroom, Mood.Day, 300, () =>
            [Friend("pip", -60, Pose.Fall, .9f, -270).Wears(Clothes.Pyjamas), Clocks.Big(7, 190, -100, 260)]),
        ("brush", "brushes her teeth", "She brushes her teeth.", Place.Bathroom, Mood.Day, -250, () =>
            [Friend("pip", 0, Pose.BrushTeeth, 1.05f, -370).Wears(Clothes.Pyjamas), .. new[] { (-270f, -230f), (-210, 10), (230, -250), (290, -60), (200, 130) }.Select(at => Pic("🫧", at.Item1, at.Item2, 190))]),
        ("breakfast", "eats her breakfast", "She eats her breakfast.", Place.Kitchen, Mood.Day, 100, () =>
            [Friend("pip", -150, Pose.Eat, .85f, -280, "🥞").Feels(Feeling.Surprised), Friend("mouse", 160, Pose.Eat, .95f, -280, "🥞")]),
        ("school", "goes to school", "At eight o'clock she goes to school.", Place.SchoolYard, Mood.Rain, 0, () =>
            [Friend("pip", -30, Pose.Run, .85f, -280).FacingRight(), Pic("🎒", -40, 175, 250).Turned(160)]),
        ("lunch", "eats her lunch", "At twelve o'clock she eats her lunch.", Place.Restaurant, Mood.Day, 250, () =>
            [Friend("pip", 0, Pose.Explain, .95f, -330).Feels(Feeling.Surprised),
                AsOne(SideBySide(5, 46).Select((x, i) => Stroke($"M 0 0 Q 26 50 0 100 T 0 {170 + i % 2 * 40}", 14, "#FFF8DC", "#F2D995").At(x, 150))), Pic("🍜", 0, 215, 230).Turned(180)]),
        ("home", "comes home", "At three o'clock she comes home.", Place.Garden, Mood.Day, -200, () =>
            [Near("open cottage", 60, 290, 1250), Friend("mum", 130, Pose.Head, .72f, -275).Feels(Feeling.Surprised),
                Friend("pip", -150, Pose.Cheer, .72f, -275), Pic("mud that drips", -150, -150, 190), Pic("mud that drips", -110, 10, 120)]),
        ("play", "plays with Fox", "Every day she plays with Fox.", Place.Playground, Mood.Day, 0, () =>
            [Friend("pip", -170, Pose.Laugh, .78f, -270), Friend("fox", 150, Pose.Stand, .78f, -270).Feels(Feeling.Surprised), Pic("⚽", 150, -10, 170)]),
        ("bed", "goes to bed", "And at eight o'clock she goes to bed.", Place.Bedroom, Mood.Night, 100, () =>
            [Friend("pip", 0, Pose.SleepInBed, .92f, -260), Friend("🐈", 130, Pose.Sleep, .6f, -20), Friend("snail", -180, size: .35f, y: 40), Pic("🌙", 220, 210, 110)]),
    ];

    // One of its pictures: so much of it is seen.
    static Node Seen(int i, float width, float height = 590) => Group("picture", 0, 0, width, height, [new Mask { Radius = 40 }, Landscape(new(film[i].Where, film[i].Hour), 1, film[i].X / 3, 60), .. film[i].Seen()]);

    /// <summary>
    /// In later, Waits is a number, the x at which a friend stands, and not the local function of
    /// that name in V3. InTime takes the waiting picture as one node, so Fox with his table and Pip
    /// with her kite are wrapped in AsOne.
    /// </summary>
    public Node V4()
    {
        (string Does, int Hour, Backdrop Where, Node[] Seen)[] early =
        [
            ("Rabbit is getting up.", 6, new(Place.Bedroom, Mood.Evening),
                [Friend("rabbit", -420, Pose.WakeUp, 1.25f, NearFeet).Wears(Clothes.Pyjamas), Friend("🐓", -30, Pose.Cheer, .8f, NearFeet)]),
            ("Bear is eating his breakfast.", 10, new(Place.Kitchen),
                [Friend("bear", -420, Pose.Eat, 1.3f, NearFeet, "🍯").Feels(Feeling.Yummy), Pic("🍯", -90, -330, 220), Pic("🍯", 60, -350, 200)]),
            ("Mouse is coming home.", 4, new(Place.Garden),
                [Near("open cottage", -380, 400, 1900), Friend("mouse", -1200, Pose.Run, 1.15f, NearFeet).FacingRight().Moves(-380, NearFeet, .1f, 1.3f)]),
        ];
        (string Does, int Hour, string Reply, Node Page)[] later =
        [
            ("Owl is going to bed.", 6, "Sleep well, Owl!", Clocks.InTime(new(Place.Bedroom, Mood.Evening),
                Friend("owl", Waits, Pose.Hold, 1.2f, NearFeet, "pillow").Feels(Feeling.Tired),
                Friend("owl", -480, Pose.SleepInBed, 1.1f, NearFeet))),
            ("Fox is baking a cake.", 11, "Mmm! It smells good.", Clocks.InTime(new(Place.Kitchen),
                AsOne(Friend("fox", Waits, Pose.Hold, 1.15f, NearFeet, "🥣", "cook's cap"), Table(-215, NearFeet, 280, 210, "#FFB5A3"), Pic("🥚", -285, NearFeet + 265, 120), Pic("🥛", -165, NearFeet + 280, 150)),
                Friend("fox", Waits, Pose.Cheer, 1.15f, NearFeet, wears: "cook's cap"), Table(-215, NearFeet, 280, 210, "#FFB5A3"), Pic("🎂", -215, NearFeet + 340, 300).Comes(.1f))),
            ("Pip is flying her kite.", 4, "Up it goes, and Pip, too!", Clocks.InTime(new(Place.Hills),
                AsOne(Friend("pip", Waits, Pose.PointUp, 1, NearFeet), Cord(Color.White, 7, new(-490, 5), new(-445, 130)), Pic("🪁", -430, 190, 300)),
                Group("up", 0, 0, 0, 0, Friend("pip", Waits, Pose.PointUp, 1, NearFeet), Cord(Color.White, 7, new(-490, 5), new(-480, 150)), Pic("🪁", -470, 230, 340)).Moves(0, 110, .1f, 1.2f))),
        ];
        // Each early picture brings three lines (what happens, the question, the time), so nine
        // lines go with three pages. The hour stands once in each tuple and feeds the sentence,
        // the answer and the line for a wrong try. For Owl the answer is "6,0".
        return Clocks.LookThenSet(new C5_L01_V4 { hasRightAfterRightAnswerInQuizItem = true }, Place.Bedroom,
            [.. early.Select(e => View(e.Where, 1.3f, 160, 50, AsOne(e.Seen), Group("more", 500, 70, 0, 0, Clocks.Big(e.Hour, 0, 0, 600).Add(new Springy()).Node)))],
            [.. early.SelectMany(e => new[] { e.Does, "What time is it?", $"It's {hours[e.Hour - 1]} o'clock." })],
            [.. later.Select(e => e.Page)],
            [.. later.Select(e => Ask($"{e.Does} It's {hours[e.Hour - 1]} o'clock.",
                $"{e.Hour},0",
                $"No, it's {hours[e.Hour - 1]} o'clock. Try again!").Reply($"That's right! {e.Reply}"))]);
    }

    // Each picture fills the stage. One of them comes back for a moment: what was it?
    public Node V5()
    {
        var part = new C5_L01_V5 { wrongSign = WrongSign(130), clipRight = "fx:right" };
        Tell(part, [.. film.Select(t => t.Line)]);
        // Seen builds its nodes anew on each call, so these pictures and the wider ones of the
        // quiz are separate and can be shown and hidden on their own.
        Node[] screen = [.. film.Select((_, i) => Later(Seen(i, 1300, 730).Sized(1.5f)))];
        static Node Four(IEnumerable<Node> pictures) => Group("page", 0, 0, 0, 0, pictures.Chunk(2).Select(two => Group("box", 0, 0, 0, 0, two)));
        // Eight pictures become two pages of two boxes of two, so picture i is at [i / 4][i % 4 /
        // 2][i % 2]: lunch (4) at [1][0][0], bed (7) at [1][1][1]. These groups hold no drawing;
        // each right only points at its large picture in screen.
        part.introPanel = Group("day", 0, 1100, 0, 0, film.Select((t, i) => Group(t.Name, 0, 0, 0, 0, Later(Named("right", AsOne(new ComesAlive { Does = screen[i], Stays = false }))))).Chunk(4).Select(Four));
        part.introPanel[0][0][0]["right"].Show();
        part.introPanel[1].Hide();
        // The motions have names but no tracks, so they move nothing themselves.
        part.redBoarderAnimator = new Animator { Motions = [new() { Name = "0" }, new() { Name = "1" }] };
        part.introPanel.Add(Group("frame", 0, 0, 0, 0, part.redBoarderAnimator));
        // The frame and the screen are added behind the two pages, which therefore keep the
        // indices 0 and 1.
        var stage = part.introPanel.Add(Group("screen", 0, 0, 0, 0, screen));
        stage.Lowered = true;
        // Indices into film: home, brush, play, school, get up. The quiz pictures, the answers and
        // the texts in ThreeWords follow this order.
        int[] asked = [5, 1, 6, 3, 0];
        part.itemsList = [.. asked.Select(i => Later(Seen(i, 1800, 730).Sized(1.5f).At(-280, 0)))];
        // The words stay in film order, so i is the index in this list and also the answer. They
        // are built on one spot, and ThreeWords spreads out the three that are needed.
        part.btnsList = [.. film.Select((t, i) => Panel(t.Name,
            640, 0, 560, 170, Color.White,
            Text(t.Does, 62, 0, 0, 520, 160, weight: 800),
            RightMark(560, 170)).Calls(part.ClickItem, i))];
        part.problems = [.. asked.Select((i, n) => Ask(n == 0 ? "Look at this picture! What does Pip do every day?" : "And this picture? What does she do every day?", $"{i}"))];
        // Entry n of now must contain asked[n], or the right word isn't there to tap. Question 0
        // asks for 5 and offers 2, 5 and 7, from top to bottom.
        part.quizPanel = Later(Group("answers", 0, 0, 0, 0,
        [
            // The curtain falls.
            Group("what was it", 0, 0, 0, 0,
                [.. SideBySide(17, 120).Select((x, i) => Box(x, 0, 122, 1100, 0, i % 2 == 0 ? "#E2505A" : "#C93A48", i % 2 == 0 ? "#B42E3F" : "#9C2335")), Text("?", 420, -280, 40, 400, 480, Color.Yellow, weight: 800)]),
            .. part.itemsList,
            .. part.btnsList,
            AsOne(new ThreeWords { now = ["2,5,7", "1,4,6", "3,7,6", "2,1,3", "4,0,6"] }),
            part.wrongSign,
        ]));
        return On(Place.Theatre, Scene(part,
            part.introPanel, part.quizPanel));
    }

    /// <summary>Only three of the words are there, one below the other: "2,5,7" for the first picture …</summary>
    public sealed class ThreeWords : Component
    {
        /// <summary>
        /// Must be filled before the first frame: with an empty array the upper bound for
        /// Math.Clamp is -1, and it throws.
        /// </summary>
        public string[] now = [];

        /// <summary>
        /// The question number is read again on each frame, so the words change with it and nobody
        /// has to call this.
        /// </summary>
        protected override void OnFrame()
        {
            if (Node.Above<C5_L01_V5>() is not { } part) return;
            // Clamping keeps the first three words for a number below 0 and the last three for one
            // past the end.
            int[] there = [.. now[Math.Clamp(part.questionNum, 0, now.Length - 1)].Split(',').Select(int.Parse)];
            foreach (var (i, word) in part.btnsList.Index())
            {
                // The row from the top, 0 to 2, or -1 for a word that isn't offered now.
                var place = Array.IndexOf(there, i);
                // The comparison >= binds before !=, so Active is written only when it has to
                // change.
                if (word.Active != place >= 0) word.Active = place >= 0;
                // The rows lie at 250, 40 and -170. A word is 170 high, which leaves 40 between
                // two of them.
                if (place >= 0) word.Position = new(640, 250 - place * 210);
            }
        }
    }
}
