/*
 * Builds the story, two games and the song about a Fox who has put all his clubs on Monday at
 * four. V1 tells it page by page, V2 asks for missing words, V3 has the right picture touched, and
 * V4 goes through the week line by line. They draw on the same helpers: Leaf and Post hang up a
 * day by way of Page, Days and Week show seven days in a row, and Lost puts in the horse. Pieces
 * are placed in stage coordinates and drawn in the order of the list, so what should hide
 * something has to come after it.
 */
namespace Kestova.Camps;

// Five clubs on one Monday, a week on a line, and a horse that is lost all the time.
public sealed partial class C7_L03
{
    /// <summary>Zarir looks for it, and it is in every picture.</summary>
    static Node Lost(float x, float y, float size = 260) => Pic(Horse, x, y, size).Floating();

    /// <summary>A leaf of the calendar hangs down from above and tells which day it is.</summary>
    static Node Leaf(string day, float x, float y, float size = 240) => AsOne(
    [
        .. new[] { -.25f, .25f }.Select(side => Cord("#8A5A3C", 8, new(x + side * size, y + size * .5f), new(x + side * size, 600))),
        Page(day, x, y, size),
    ]);

    /// <summary>Under the sky it is nailed to a post.</summary>
    static Node Post(string day, float x, float y, float size = 280) => AsOne(Box(x, (y - 430) / 2, 44, y + 430, 10, "#C98A55", "#8F5A36"), Page(day, x, y, size));

    /// <summary>
    /// Works out the date from the name, with Monday as the sixth: Wednesday has index 2 and
    /// becomes 8, Sunday becomes 12. The name must be written in full, with a capital. IndexOf
    /// gives -1 for anything else, so "Wed" would get a leaf with a 5 and no error. A leaf that
    /// isn't a day of this week, such as the one for January, goes to CalendarPage directly with
    /// its own number.
    /// </summary>
    static Node Page(string day, float x, float y, float size) =>
        CalendarPage(day, $"{6 + Array.IndexOf(["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday", "Sunday"], day)}", x, y, size);

    // Everything at once.
    static Node Loaded() => Group("loaded", 0, 0, 0, 0,
        Friend("fox", 0, Pose.Shrug, 1.5f, -480).Feels(Feeling.Worried).OnFace(Pic("🥽", 0, 0, 0), -.4f, .7f),
        Pic("🛟", 0, -250, 480), Pic("🎨", -800, -270, 290), Lost(770, -250, 330), Pic("🥁", -490, -240, 360), Pic("⚽", 460, -250, 310));

    /// <summary>
    /// The step from one day to the next, shared by Days and Week so that the badges meet their
    /// days. Day i stands at (i - 3) * 200: Monday at -600, Thursday at 0, Sunday at 600, and
    /// panels of 190 leave a gap of 10. The height is tied as well: Days hangs at 275 with its
    /// pictures 46 lower, and the badges therefore fly to 229. If one of these numbers changes, the
    /// other must follow.
    /// </summary>
    const float DayWide = 200;

    // Seven days side by side. One may lack its name.
    static Node Days(float x, float y, Sprite? school = null, string? missing = null) => AsOne(new[] { "Mon", "Tue", "Wed", "Thu", "Fri", "Sat", "Sun" }.Select((day, i) =>
        Panel("day", (i - 3) * DayWide, 0, DayWide - 10, 280, i > 4 ? "#FFE58A" : Color.White,
            Text(day == missing ? "?" : day, 76, 0, 76, DayWide - 20, weight: 800), (i > 4 ? "🌞" : school) is { } picture ? Pic(picture, 0, -46, 150) : null))).At(x, y);

    // They hang on a line, and each club comes to its own.
    static Node[] Week() =>
    [
        Cord("#C98E5C", 10, new(-960, 440), new(0, 415), new(960, 440)), Days(0, 275),
        .. clubs.Select(c => Pic(c.Badge, 0, -200, 150).Moves((c.Day - 3) * DayWide, 229, .2f + c.Day * .2f, .4f)),
    ];

    // Half of the stage is elsewhere.
    static Node Half(float x, Place place, params IEnumerable<IPiece?> there) => Group("half", x, 0, 950, 1100, [new Mask(), Landscape(new(place), 1.2f, 0, 60), .. there]);

    /// <summary>
    /// Each page pairs what is said, as one or more speakers with their lines, with a picture. A
    /// speaker may carry a feeling after the name, as in "fox happy". Some pictures only hold
    /// together by their numbers. The green nose is a loose oval over the horse and must move with
    /// it. The things that fly from Fox's fall start in the middle and turn by i * 20 - 50, so from
    /// -50 to 50. The two halves are 950 wide around -485 and 485, which leaves a gap from -10 to
    /// 10, and the white bar of 22 covers it.
    /// </summary>
    public Node V1() => Story(
        ([("fox", "Clubs! I love clubs! Can I join the chess club?")],
            Close(Place.SchoolYard, Mood.Evening,
                Friend("fox", -430, Pose.Cheer, 1.7f, -720), Friend("zarir", 430, Pose.Wave, 1.3f, -420), TableEdge(-290, "#7FB2E8"), Pic("chessboard", 330, -120, 330), Lost(680, -150, 320), Near("bough", 800, 440, 900))),
        ([("zarir", "Of course. We play on Mondays at four.")],
            Close(Place.Library, Mood.Evening,
                Clock(4, 0, -90, 370, 300), Leaf("Monday", 185, 360, 230), Friend("zarir", -560, Pose.Explain, 1.4f, -500), Friend("fox", 600, Pose.Clap, 1.4f, -500), TableEdge(-270, "#C98A4E"), Pic("chessboard", -80, -80, 380).Floating(), Lost(210, -140, 260))),
        ([("rabbit", "We have art. Come on Monday at four!"), ("fox", "Yes, please!")],
            Close(Place.Classroom, Mood.Day, Friend("rabbit", -330, Pose.Paint, 1.5f, -480), Friend("fox", 520, Pose.Clap, 1.5f, -560), Lost(160, -240, 260), Leaf("Monday", 80, 385, 220))),
        ([("fox happy", "Football? Yes! A swimming lesson? Yes! Music? Yes!")],
            Close(Place.Playground, Mood.Evening,
                Friend("panda", -720, Pose.Hold, 1.15f, -430, "⚽"), Friend("bear", 790, Pose.Drum, 1.1f, -420),
                Friend("fox", 0, Pose.Cheer, 1.6f, -620), Pic("🛟", 0, -290, 520).Comes(1.2f), Friend("mouse", 400, Pose.Hold, 1.3f, -430, "🥽"), Lost(-420, -250, 260))),
        ([("pip worried", "When do they all meet, Fox?")],
            Close(Place.Street, Mood.Evening, Friend("pip", -400, Pose.Ask, 1.8f, -560), Friend("fox", 400, Pose.Think, 1.6f, -560))),
        ([("fox proud", "On Monday at four. All of them!")],
            Close(Place.Street, Mood.Evening,
                Box(0, 80, 500, 1020, 0, "#C98A55", "#8F5A36"), Box(0, 80, 430, 1020, 0, "#FFE3B8", "#E0AE72"), Clock(4, 0, 0, 310, 400), Page("Monday", 0, -80, 330),
                Friend("fox", -740, Pose.Clap, 1.2f, -430), Friend("panda", -350, Pose.Hold, .95f, -430, "⚽"), Friend("mouse", 380, Pose.Hold, 1.3f, -430, "🥽"), Friend("bear", 750, Pose.Drum, 1.1f, -430))),
        ([("fox", "It's Monday, it's four o'clock. Where do I go first?")], Close(Place.SchoolYard, Mood.Day, Box(-760, -80, 44, 700, 10, "#C98A55", "#8F5A36"), Clock(4, 0, -760, 200, 310), Post("Monday", 790, 220, 290), Loaded())),
        ([("fox scared", "I'm coming! Wait! I'm …")],
            Close(Place.SchoolYard, Mood.Rain,
            [
                Oval(0, -400, 1300, 220, "#8FB4D8", "#5F88B8"),
                Friend("fox", 0, Pose.Fall, 1.5f, -420),
                .. new (Sprite What, float X, float Y)[] { ("🛟", -680, 230), ("🥁", 690, 230), ("🖌️", -330, 360), (Horse, 330, 370), ("🥽", -760, -130), ("⚽", 760, -130) }
                    .Select((t, i) => Pic(t.What, 0, 0, 290).Moves(t.X, t.Y, .2f, .6f).Turns(i * 20 - 50, .2f, .8f)),
            ])),
        ([("zarir surprised", "Fox, my horse has a green nose!"), ("rabbit", "And my picture has a football in it!")],
            Close(Place.Classroom, Mood.Evening,
                Friend("zarir", -720, Pose.Shoulders, 1.3f, -480), Lost(-290, -60, 620), Oval(-478, -50, 100, 90, "#57C568", "#2F9A48"),
                Easel(300, Pic("🏡", 300, 80, 380), Pic("⚽", 370, 130, 240)), Friend("rabbit", 760, Pose.Laugh, 1.3f, -480))),
        ([("fox sad", "A week has seven days. Why is everything on Monday?")],
            Close(Place.Park, Mood.Night,
                Pic("🌕", 560, 300, 330), Pic("soft light", -40, -160, 1300), Friend("fox", -40, Pose.SitOnTheGround, 1.7f, -400),
                Pic("⚽", -640, -270, 300), Pic("🥁", -860, -230, 330), Lost(560, -240, 330), Pic("🎨", 820, -270, 290))),
        ([("pip", "Look, a calendar! Chess on Monday, art on Tuesday …")],
            Close(Place.LivingRoom, Mood.Evening, [.. Week(), Friend("pip", -430, Pose.PointUp, 1.2f, -480), Friend("fox", 400, Pose.Think, 1.02f, -480).Looks(0, -8)])),
        ([("fox happy", "I have art on Tuesdays and music on Fridays!")],
            new Node("page")
            {
                With = { Half(-485, Place.Classroom, Friend("fox", 60, Pose.Paint, 1.15f, -420)), Half(485, Place.Theatre, Friend("fox", 0, Pose.Drum, 1.2f, -430)),
                Box(0, 0, 22, 1100, 0, "#FFFFFF"), Sign("Tuesday", -330, 400, 100), Sign("Friday", 560, 400, 100) }
            }.Fill()),
        ([("fox", "What do you do at the weekend, Pip?"), ("pip tired", "At the weekend I sleep. Your plan was harder than my homework!")],
            Close(Place.Bedroom, Mood.Evening, Pic(FreeDays, 205, 350, 360), Friend("pip", -230, Pose.SleepInBed, 1.9f, -420), Friend("fox", 660, Pose.Hush, 1.4f, -520)).Bare(Furnishing.Bed)),
        ([("zarir worried", "And where is my horse?")],
            Close(Place.Garden, Mood.Night, Friend("zarir", -130, Pose.UseATelescope, 1.5f, -480).FacingRight(), Lost(-640, -100, 460), Near("wildflowers", -640, -400, 700), Pic("🌙", 600, 330, 250))));

    /// <summary>
    /// The function in each question builds the picture twice, before the answer and with the
    /// reply. Where the two share little, done chooses between whole lists; otherwise it changes
    /// single pieces. The sea is drawn over the street, then the water, then Fox and the shark, and
    /// the wave last, so that they stand in it. Before the calendar is found, three things lie at
    /// -190, 110 and 410; with a size of 290 they just don't touch. The sleeping clock gets its
    /// closed eyes after its face, and the duvet after both.
    /// </summary>
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.Library,
        new("Shh! Kings, horses, and two friends who are thinking. It's the …", "chess club", "art club, music club", "The chess club! And the horse wants a carrot.", new(Place.Library, Mood.Evening), done =>
        [
            Friend("zarir", -690, done ? Pose.Shoulders : Pose.Think, 1.4f, -500), Friend("owl", 310, done ? Pose.Laugh : Pose.Think, 1.4f, -500), TableEdge(-270, "#C98A4E"),
            done ? AsOne(Lost(-130, 30, 600), Pic("🥕", -400, -90, 330)).Bobs(0, 40, .2f) : Pic("📦", -190, -90, 380).Floating(),
        ]),
        new("Fox has goggles and a towel in his bag. Where is he going?", "swimming lesson", "chess club, library", "To his swimming lesson. Is that the teacher?", new(Place.Street), done => done
            ?
            [
                Landscape(Place.Sea, 1.8f, 0, 260), Flat("water", 0, -330, 2300, 460, "#3D9BFF", 0),
                Friend("fox", -560, Pose.Shoulders, 1.3f, -560).Feels(Feeling.Surprised), Friend("🦈", 230, Pose.Wave, 1.7f, -540), Pic("whistle", 270, -50, 200), Lost(235, 265, 190),
                Flat("wave", 0, -460, 2300, 330, "#3D9BFF", 60),
            ]
            : [Friend("fox", -400, Pose.Wave, 1.5f, -500), Pic("🎒", 160, -210, 460)]),
        new("Fox must write it before dinner. What is it?", "homework", "football, chess", "His homework! Stop, dog, that isn't a biscuit!", new(Place.Room, Mood.Evening), done =>
        [
            Friend("fox", -520, done ? Pose.Shoulders : Pose.Think, 1.4f, -460).Feels(done ? Feeling.Surprised : Feeling.None),
            Friend("🐕", 230, done ? Pose.Hold : Pose.Sit, done ? 1.9f : 1.5f, -430, done ? "📄" : null),
        ]),
        new("What day is it today? Look at the …", "calendar", "clock, book", "The calendar says: it's Pip's birthday!", new(Place.Kitchen), done =>
        [
            .. done ? [Pic(Calendar, 160, 20, 640)] : new[] { "📖", Calendar, "⏰" }.Select((thing, i) => Pic(thing, -190 + i * 300, -260, 290)),
            Friend("pip", -560, done ? Pose.Cheer : Pose.Think, 1.6f, -520),
            done ? AsOne(Pic("🎂", -130, -240, 440).Floating(), Lost(-130, 20, 170)).Comes(.2f) : null,
        ]),
        new("It's Friday evening. Hooray! What begins now?", "weekend", "homework, school", "The weekend! The alarm clock is asleep, too.", new(Place.Bedroom, Mood.Night), done => done
            ? [Friend("fox", -260, Pose.SleepInBed, 1.5f, -420), Box(560, -200, 420, 440, 60, "#C98A55", "#8F5A36"), Pic("⏰", 560, -60, 320), Stroke("M -62 0 Q -40 24 -18 0 M 18 0 Q 40 24 62 0", 11, "#3A2430").At(560, -30), Duvet(560, -310, 470, 260, "#FF8FB1"), Pic("💤", 690, 200, 190).Comes(.2f)]
            : [Friend("fox", -330, Pose.Jump, 1.2f, -420), Pic("⏰", 330, -200, 400)]));

    /// <summary>
    /// Five questions about the same words as in V2. The local functions build the spots that can
    /// be touched, and a spot is right when its word is the answer of the question. They capture
    /// nothing, so one of them can serve several pages, once as the answer and once as the wrong
    /// choice.
    /// </summary>
    public Node V3()
    {
        // The table comes after Zarir and the board after the table, so he sits behind both. With
        // 540 the table stays inside the spot of 560. At 230 the spot reaches from -50 to 510, and
        // the lesson beside it ends at -390.
        static Node Club(float x) => Spot("chess club", x, -60, 560, 720, AsOne(Friend("zarir", x, Pose.Think, 1.4f, -400), Table(x, -430, 540, 210), Pic("chessboard", x, -70, 400)), []);
        // Here it is only the wrong choice, opposite the swimming lesson. At -480 and 480 the two
        // spots of 520 mirror each other, with 440 free between them.
        static Node Homework(float x) => Spot("homework", x, -60, 520, 720, Friend("mei", x, Pose.Write, 1.5f, -430), []);
        // Right on the third page and wrong on the second, beside the chess club. The ring lies
        // over the mouse's lower half and the goggles above it, so both must come after him, and
        // all three take their x from the spot.
        static Node Lesson(float x) => Spot("swimming lesson", x, -60, 520, 720, AsOne(Friend("mouse", x, Pose.Cheer, 1.8f, -430), Pic("🛟", x, -180, 450), Pic("🥽", x, 210, 260)), []);
        // The calendar is 660 high around 80 and so reaches up to 410, just enough to hide the
        // ends of the cord at 400; it is drawn last for that reason. The nail at 500 stays in
        // sight but lies above the spot, which ends at 440.
        static Node Sheet(float x) => Spot("calendar", x, 100, 600, 680, AsOne(Cord("#8A5A3C", 9, new(x - 130, 400), new(x, 500), new(x + 130, 400)), Oval(x, 500, 26, 26, "#8796B5"), Pic(Calendar, x, 80, 660)), []);
        // A second picture for homework, without a child at it. On the first page it is the
        // answer, and Mei stands next to it at 660, outside the spot, which ends at 300. On the
        // calendar's page it is the wrong choice.
        static Node Book(float x) => Spot("homework", x, -60, 520, 640, AsOne(Table(x, -430, 480, 210), Pic("📒", x, -30, 400)), []);
        // The spot is 780 wide for a picture of 760, so 10 are left on each side. At -430 it ends
        // at -40, before the school bag at 60, which belongs to no spot.
        static Node Free(float x) => Spot("weekend", x, 90, 780, 620, Pic(FreeDays, x, 90, 760), []);
        // The second argument of a QuestionPage must be the word of a spot on its page, or no
        // touch could be right. What Or brings in belongs to a word other than the answer: a
        // calendar for the chess club, goggles for the calendar, music for homework. In the
        // picture with the calendar the order makes the little house: first the dark opening, then
        // the mouse in it, then the open door, whose edge at 284 meets the opening's at 285. The
        // sentences in After keep the order of the questions.
        return AskOnPages(Place.Street, "mei",
            new QuestionPage("The dog has eaten it! What must I write again?", "homework", Close(Place.Room, Mood.Evening, Sheet(-590), Book(40), Friend("mei", 660, Pose.Stand, 1.4f, -430)),
                "The dog is hungry again!")
                .Then(Close(Place.Room, Mood.Evening, Friend("mei", -520, Pose.Run, 1.5f, -430).FacingRight().Feels(Feeling.Worried), Friend("🐕", 360, Pose.Hold, 2.2f, -420, "📄"))).Or(Spot("music", 0, -60, 520, 720, Friend("rabbit", 0, Pose.Sing, 1.2f, -430), [])),
            new QuestionPage("Where do kings and horses stand on a board?", "chess club", Close(Place.Library, Mood.Evening, Lesson(-650), Club(230)),
                "Checkmate! The horse has won.")
                .Then(Close(Place.Library, Mood.Night, Pic("soft light", 230, 0, 1500), Lost(260, -60, 800), Pic("👑", 330, 370, 290).Turned(12).Comes(.2f), Friend("zarir", -480, Pose.Head, 1.5f, -520).Feels(Feeling.Surprised))).Or(Calendar),
            new QuestionPage("Where do you get wet and learn something?", "swimming lesson", Close(Place.SchoolYard, Mood.Day, Homework(-480), Lesson(480)),
                "The fish has learnt it already.")
                .Then(AtSea(Mood.Evening, Pic("🐠", 330, 60, 860).Bobs(0, 70, .2f), Pic("🛟", 450, 20, 460).Bobs(0, 70, .2f), Friend("mouse", -480, Pose.Cheer, 1.8f, -430).Feels(Feeling.Surprised))).Or("♟️"),
            new QuestionPage("Is today the fifth or the sixth? What can tell you?", "calendar", Close(Place.Bedroom, Mood.Day, Book(-330), Sheet(610)).Bare(Furnishing.Bed),
                "It's the sixth. And Mouse lives in it!")
                .Then(Close(Place.Room, Mood.Day, Pic(Calendar, -200, 20, 920), Box(150, -215, 270, 330, 60, "#4A2A18"), Pic("🐭", 150, -235, 300).Comes(.2f), Box(322, -215, 76, 350, 16, "#E5AE75", "#B97B4B"), Oval(338, -215, 22, 22, "#7A4728"), Friend("pip", 620, Pose.Mouth, 1.6f, -520).Feels(Feeling.Surprised))).Or("🥽"),
            new QuestionPage("No alarm clock tomorrow or on Sunday! What begins now?", "weekend", Close(Place.Room, Mood.Night, Free(-430), Pic("🎒", 60, -290, 300), Spot("football", 610, -60, 520, 720, Friend("panda", 610, Pose.Hold, 1.3f, -430, "⚽"), [])),
                "The weekend! My school bag is on holiday, too.")
                .Then(Close(Place.Beach, Mood.Day, Pic("⛱️", -560, 30, 820), Pic("🎒", -130, -70, 640), Pic("🕶️", -130, 10, 380), Pic("🥤", 220, -240, 260), Friend("mei", 600, Pose.Jump, 1.25f, -430))).Or(Spot("music", 0, -60, 520, 720, Friend("bear", 0, Pose.Drum, 1.2f, -430), [])))
            .After(
                ([("", "I do my homework before dinner.")], Close(Place.Kitchen, Mood.Evening, Friend("mum", 460, Pose.Cook, 1.25f, -420), Friend("mei", -400, Pose.Write, 1.6f, -460))),
                ([("", "The chess club meets in the library.")], Close(Place.Library, Mood.Day, Chess(0, "bear", "mouse"), Lost(680, -240, 330))),
                ([("", "Fox has his swimming lesson on Wednesdays.")], AtSea(Friend("fox", -60, Pose.Swim, 1.6f, -280), Pic("🛟", 660, -130, 400), Lost(660, 60, 260), Post("Wednesday", -690, 230, 330))),
                ([("", "Grandma hangs a new calendar on the wall in January.")], Close(Place.LivingRoom, Mood.Snow, Oval(120, 490, 30, 30, "#8796B5"), Cord("#8A5A3C", 9, new(-30, 350), new(120, 490), new(270, 350)), CalendarPage("January", "1", 120, 60, 540), Friend("grandma", -430, Pose.PointUp, 1.5f, -560).FacingRight()).Bare(Furnishing.Shelf | Furnishing.Sofa)),
                ([("", "Five days of school, then two days off.")], Close(Place.SchoolYard, Mood.Evening, Days(-270, 90, "🎒").Sized(.95f), Friend("fox", 690, Pose.Cheer, 1.2f, -420))));
    }

    /// <summary>
    /// Six lines in pairs that rhyme: whale and tail, moon and spoon, best and rest. A new last
    /// word needs its partner changed too. Things that belong together move by the same numbers: on
    /// Wednesday Fox, the whale and the horse all go 180 to the left from 0 to 2, so he keeps hold
    /// of the tail. The ball starts at .4, flies for .8 and lands at 1.2; the larger oval appears
    /// at 1.1 in the same place and, coming before the ball in the list, shows as a rim of 20
    /// around it.
    /// </summary>
    public Node V4() => Song("fox", "hopscotch",
        ("I have art on Tuesdays: a picture of a whale!",
            Close(Place.Classroom, Mood.Day,
                Box(130, 40, 1000, 760, 30, "#C98E5C", "#9A6844"), Box(130, 40, 940, 700, 10, "#BFE8FF", "#5FB4F0"), Pic("🐳", 150, 20, 760), Lost(210, 275, 190), Leaf("Tuesday", 790, 250, 280),
                Friend("fox", -660, Pose.Hold, 1.5f, -560, "🖌️"))),
        ("On Wednesdays I learn to swim, and I hold on to its tail!",
            AtSea(Mood.Evening, Post("Wednesday", -800, 180, 290), Friend("fox", 680, Pose.Pull, 1.35f, -344).AtIt().Mirrored().Moves(500, -344, 0, 2), Pic("🐳", -15, -30, 1000).Turned(-28).Moves(-195, -30, 0, 2), Lost(35, 285).Moves(-145, 285, 0, 2))),
        ("On Thursdays I play football, I kick it to the moon!",
            Close(Place.Hills, Mood.Night,
                Pic("soft light", 520, 60, 1300), Pic("🌕", 560, 60, 700), Oval(590, 220, 56, 80, "#5A3A1E"), Oval(740, 220, 56, 80, "#5A3A1E"), Oval(710, 70, 80, 100, "#8A4B2A"), Post("Thursday", -800, 200, 270),
                Friend("fox", -330, Pose.Kick, 1.4f, -420).AtIt().FacingRight(),
                Oval(475, -30, 340, 340, "#E0A63C").Comes(1.1f), Pic("⚽", -60, -250, 300).Moves(475, -30, .4f, .8f))),
        ("On Fridays I have music, I play it with a spoon!",
            Close(Place.Theatre, Mood.Evening, Friend("fox", -330, Pose.Hold, 1.5f, -430, "🥄").Bobs(0, 40, .2f, .3f).Bobs(0, 40, 1, .3f), Pic("scenery/drum", -360, -255, 380),
                Lost(530, -130, 560).Bobs(0, 130, .2f, .3f).Bobs(0, 130, 1, .3f), Pic("🎶", 130, 300, 300).Comes(.4f), Leaf("Friday", 780, 230, 260))),
        ("What do you do at the weekend? I do what I like best:",
            Close(Place.SchoolYard, Mood.Evening, Friend("fox", -330, Pose.Jump, 1.2f, -430).Feels(Feeling.Laughs).Bobs(0, 40, .2f, .4f), Pic(FreeDays, 460, 190, 560), Pic("🎒", 330, -250, 330), Lost(660, -280, 260))),
        ("I put away my calendar and take a little rest!",
            Close(Place.Bedroom, Mood.Night, Friend("fox", 160, Pose.SleepInBed, 1.75f, -420), Drawer(-700, Pic(Calendar, 0, 0, 330)), Lost(540, 235, 200)).Bare(Furnishing.Bed)));

    // Open, and something looks out of it.
    static Node Drawer(float x, Node half) => AsOne(
        Box(0, -80, 440, 500, 20, "#C98A55", "#8F5A36"), Box(0, 65, 390, 90, 10, "#4A2A18"), half.At(0, 100),
        Box(0, -55, 450, 190, 16, "#E5AE75", "#B97B4B"), Oval(0, -55, 60, 40, "#7A4728"),
        Box(0, -240, 400, 150, 12, "#D79A63", "#A66B3E"), Oval(0, -240, 60, 40, "#7A4728")).At(x, -100);
}
