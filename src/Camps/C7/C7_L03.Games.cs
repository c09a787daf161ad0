/*
 * Builds games about Fox's week, each as a tree of nodes: V2 and V8 ask for a word and have one
 * picture before the answer and one after it, V3 wants the right picture touched on a page, and V7
 * has a word tapped and a thing dragged to its place. The small static methods draw pictures for
 * these pages; later pieces lie over earlier ones. In V7 the C7_L03_V7 part keeps the index of the
 * word touched last: the buttons set it, PageOfTheWord reads it in each frame, and the check of a
 * drop depends on it.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Habits;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox's week: a horse that wants a carrot, a shark who teaches swimming, and a clock that sleeps.
public sealed partial class C7_L03
{
    // Two friends and their board on a table.
    static Node Chess(float x, string one = "zarir", string other = "owl", Pose pose = Pose.Think) => AsOne(
        Friend(one, x - 210, pose, .95f), Friend(other, x + 210, pose, .95f), Table(x, Ground, 330, 200), Pic("chessboard", x, -60, 260).Floating());

    // From the front, as wide as three things.
    static Node SportsBag() => AsOne(
        Cut("M -560 -130 Q 0 -70 560 -130 L 520 130 Q 510 180 450 180 L -450 180 Q -510 180 -520 130 Z", 30, "#FF6B6B", "#C2303C"),
        Cut("M -546 -30 Q 0 20 546 -30 L 538 20 Q 0 70 -538 20 Z", 4, "#FFFFFF", "#E6EEF8"),
        Stroke("M -556 -126 Q 0 -66 556 -126", 14, "#FFD166"),
        Stroke("M -300 -98 Q -290 110 0 110 Q 290 110 300 -98", 30, "#7A2432"));

    /// <summary>
    /// Two legs that lean by 8 degrees, then the sheet, then what is painted, so that the paint
    /// lies on top. x moves only the wood: painted pieces keep their own stage coordinates, so a
    /// caller who moves the easel must move them too. The sheet is 500 wide, so Easel(-60, …) has
    /// room for paint from -310 to 190. A null among the pieces is allowed; V8 passes one until its
    /// purple mouse is due.
    /// </summary>
    static Node Easel(float x, params IEnumerable<IPiece?> painted) => AsOne(
    [
        Box(x - 130, -150, 26, 400, 10, "#B97B4B").Turned(-8), Box(x + 130, -150, 26, 400, 10, "#B97B4B").Turned(8),
        Box(x, 90, 500, 470, 20, "#FFFFFF", "#EEF3FA").Edged(18, "#C98E5C"),
        .. painted,
    ]);

    /// <summary>
    /// Each question gives its line, the right word, two wrong ones in one string with a comma, the
    /// reply, the backdrop, and a function that builds the picture for done false or true. The
    /// wrong words are taken from the answers of the other four questions, so a changed answer has
    /// to be changed there as well. Between the two pictures things make room: the table goes from
    /// -120 to 100 and the owl from 270 to 420, which frees the left for the horse at -360.
    /// </summary>
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.Library,
        new("Shh! Kings, horses, and two friends who are thinking. It's the …", "chess club", "homework, weekend", "The chess club! And the horse wants a carrot.", new(Place.Library), done =>
        [
            done ? Friend("fox", -780, Pose.Hold, 1.05f, holds: "🥕").FacingRight() : Friend("fox", -520, Pose.Think, 1.05f).FacingRight(),
            Friend("owl", done ? 420 : 270, Pose.Think, 1.05f), Table(done ? 100 : -120, Ground, 400, 250), Pic("chessboard", done ? 100 : -120, 70, 390),
            done ? Pic(Horse, -360, -110, 540).Floating().Wobbles(6, .3f) : null,
        ]),
        new("Fox has his goggles and his towel. Where is he going?", "swimming lesson", "chess club, weekend", "To his swimming lesson. Is that the teacher?", new(Place.Beach), done =>
        [
            done ? AsOne(Friend("fox", -480, Pose.Shrug, 1.05f).Feels(Feeling.Surprised), Oval(150, -250, 760, 230, "#F0555A", "#C2303C"), Friend("🦈", 150, Pose.Wave, 1.15f, -270).Floating(), Oval(150, -290, 700, 150, "#6FD0F5", "#2F9BE8"), Pic("whistle", 330, 60, 170).Floating())
                : AsOne(Friend("fox", -300, Pose.Hold, 1.05f, holds: "towel"), Pic("🥽", 160, -260, 260)),
        ]),
        new("Fox must write it before dinner. What is it?", "homework", "calendar, swimming lesson", "His homework! Stop, dog, that isn't a biscuit!", new(Place.Room), done =>
        [
            Friend("fox", -420, done ? Pose.Shrug : Pose.Write, 1.05f).Feels(done ? Feeling.Surprised : Feeling.None),
            Friend("🐕", 240, done ? Pose.Hold : Pose.Sit, 1.1f, holds: done ? "📄" : null),
        ]),
        new("What day is it today? Look at the …", "calendar", "homework, chess club", "The calendar says: it's Pip's birthday!", new(Place.Kitchen), done =>
        [
            Friend("pip", -500, done ? Pose.Cheer : Pose.Think, 1.2f),
            Pic("📆", 60, 30, 520).Floating(),
            done ? Pic("🎂", 400, -230, 300).Comes(.2f) : null,
        ]),
        new("It's Friday evening. Hooray! What begins now?", "weekend", "homework, swimming lesson", "The weekend! The alarm clock is asleep, too.", new(Place.Bedroom, Mood.Evening), done =>
        [
            done ? Friend("fox", -330, Pose.SleepInBed, 1.05f) : Friend("fox", -330, Pose.Jump, 1.05f),
            Pic("⏰", 350, -200, 330),
            done ? Pic("💤", 440, 60, 190).Floating().Comes(.2f) : null,
        ]));

    /// <summary>
    /// Five questions with two spots on each page, one of them right. The local functions build the
    /// spots around a given x, and the word a spot carries is what ties it to the answer of a
    /// question, so both strings must be spelt alike. Pieces and spot get the same x, because a
    /// spot doesn't shift what is drawn in it.
    /// </summary>
    public Node V3()
    {
        // The spot is 700 wide, as Chess seats its friends 210 to the left and right of x. At 320
        // it reaches from -30 to 670 and stays clear of the lesson at -620, which ends at -390.
        static Node Club(float x) => Spot("chess club", x, -80, 700, 560, Chess(x), []);
        // Right on the first page, and the wrong choice on the pages for the swimming lesson and
        // the weekend, so a change here shows in three questions.
        static Node Homework(float x) => Spot("homework", x, -80, 460, 600, Friend("mei", x, Pose.Write, 1.2f), []);
        // AsOne makes one picture of the three, since a spot takes a single node. Ring and goggles
        // come after the mouse and so lie over him.
        static Node Lesson(float x) => Spot("swimming lesson", x, -60, 460, 600, AsOne(Friend("mouse", x, Pose.Cheer, 1.35f), Pic("🛟", x, -160, 350).Floating(), Pic("🥽", x, 130, 200).Floating()), []);
        // The order hides the joints: the nail covers the bend of the cord at 500, and the
        // calendar comes last. It is 600 high around 120 and reaches up to 420, so it covers the
        // ends of the cord at 400. A smaller calendar would hang loose.
        static Node Sheet(float x) => Spot("calendar", x, 130, 560, 620, AsOne(Cord("#8A5A3C", 9, new(x - 130, 400), new(x, 500), new(x + 130, 400)), Oval(x, 500, 26, 26, "#8796B5"), Pic("📆", x, 120, 600).Floating()), []);
        // The wrong choice beside the calendar. It carries the same word as Thrown, which is the
        // right one on the last page, so the two mustn't meet on one page.
        static Node Rest(float x) => Spot("weekend", x, -120, 700, 500, Friend("pip", x, Pose.SleepInBed, 1.05f), []);
        // Thrown into the corner, with all that is in it.
        static Node Thrown(float x) => Spot("weekend", x, -160, 760, 560, AsOne(
            Pic("📖", x + 330, -330, 250).Floating().Turned(24), Pic("✏️", x + 250, -70, 190).Floating().Turned(-50), Pic("📏", x + 60, 120, 230).Floating().Turned(35),
            Pic("🎒", x - 60, -160, 520).Floating().Turned(62), Pic("💨", x - 300, 60, 210).Floating()), []);
        // A QuestionPage takes the question, the right word, the page with its spots and the
        // reply; Then adds the picture that goes with the reply. What stands between two spots
        // must leave both free: on the first page the calendar ends at -340, the homework begins
        // at 310, and the dog sits at -60. The five sentences in After follow the order of the
        // answers, from homework to weekend, so questions and sentences should be moved together.
        return AskOnPages(Place.Street, "mei",
            new QuestionPage("The dog has eaten it! What must Mei write again?", "homework", Page(Place.Room, Friend("🐕", -60, Pose.Laugh, 1), Sheet(-620), Homework(540)),
                "The dog is hungry again!")
                .Then(Close(Place.Room, Friend("🐕", 330, Pose.Cheer, 1.7f), Pic("📄", 330, -20, 330).Floating().Wobbles(12, .2f).Wobbles(12, .9f), Friend("mei", -430, Pose.Run, 1.2f).FacingRight().Feels(Feeling.Worried))),
            new QuestionPage("Where do kings and horses stand on a board?", "chess club", Page(Place.Library, Lesson(-620), Club(320)),
                "Checkmate! The horse has won.")
                .Then(Close(Place.Library, Pic(Horse, 230, -20, 760), Pic("👑", 190, 390, 260).Floating().Comes(.2f), Friend("zarir", -480, Pose.Head, 1.25f).Feels(Feeling.Surprised))),
            new QuestionPage("Where do you get wet and learn something?", "swimming lesson", Page(Place.Beach, Group("school", -490, 0, 940, 1100, new Mask(), Landscape(new(Place.Classroom), 1.1f)), Box(-20, 0, 30, 1120, 0, "#FFFFFF"), Homework(-480), Lesson(430)),
                "The fish has learnt it already.")
                .Then(AtSea(Pic("🐠", 330, 60, 800).Floating().Bobs(0, 70, .2f), Pic("🛟", 430, 20, 430).Floating().Bobs(0, 70, .2f), Friend("mouse", -480, Pose.Cheer, 1.2f, -330).Feels(Feeling.Surprised))),
            new QuestionPage("What day is it today? What can you look at?", "calendar", Page(Place.Bedroom, Rest(-430), Sheet(480)),
                "It's the sixth. And Mouse lives in it!")
                .Then(Close(Place.Room, Pic("📆", -100, 20, 860).Floating(), Pic("🐭", 170, -230, 300).Floating().Comes(.2f), Friend("pip", 640, Pose.Mouth, 1.1f).Feels(Feeling.Surprised))),
            new QuestionPage("Hooray, it's Friday evening! What begins now?", "weekend", Page(new Backdrop(Place.Room, Mood.Evening), Thrown(-470), Homework(540)),
                "The weekend! Good night, alarm clock.")
                .Then(View(new(Place.Bedroom, Mood.Night), 1.5f, 0, 60, Pic("🛏️", -200, -90, 980), Pic("⏰", -350, 70, 330).Floating().Turned(-70), Duvet(-20, -50, 620, 200, Color.Blue, Side.Left), Pic("💤", 60, 330, 260).Floating().Bobs(0, 40, .2f), Friend("fox", 620, Pose.Hush, 1.1f)).Bare(Furnishing.Bed)))
            .After(
                ([("", "Mei does her homework before dinner.")], Page(Place.Kitchen, Friend("mei", -300, Pose.Write, 1.15f), Friend("mum", 430, Pose.Cook, 1))),
                ([("", "The chess club meets in the library.")], View(new(Place.Library), 1.4f, 0, 60, Chess(0, "bear", "mouse"))),
                ([("", "My swimming lesson is on Wednesdays.")], AtSea(Friend("fox", -60, Pose.Swim, 1.3f, -260), Pic("🛟", 600, -130, 330).Floating())),
                ([("", "Grandma hangs a new calendar on the wall in January.")], Page(new Backdrop(Place.LivingRoom, Mood.Snow), Friend("grandma", -360, Pose.PointUp, 1.1f).FacingRight(), CalendarPage("January", "1", 230, 130, 480))),
                ([("", "Five days of school, then two free days.")], Page(Place.SchoolYard, Box(-500, -180, 34, 380, 10, "#C98E5C", "#A9704A"), Box(100, -180, 34, 380, 10, "#C98E5C", "#A9704A"), Pic(Weekend, -200, 100, 900).Floating(), Friend("fox", 560, Pose.Jump, 1.15f))));
    }

    // Deep water from side to side.
    static Node AtSea(params IEnumerable<IPiece?> there) => View(new(Place.Sea), 1.5f, 0, 230, [Flat("water", 0, -330, 2000, 460, "#3D9BFF", 0), .. there, Flat("wave", 0, -420, 2000, 330, "#3D9BFF", 60)]);

    /// <summary>What Fox does with all that he has packed.</summary>
    static Node Uses(Pose does) => does switch
    {
        Pose.Paint => View(new(Place.Classroom), 1, 0, 0,
            Friend("fox", -620, Pose.Hold, 1.15f, holds: "🖌️"),
            Easel(-60, Pic("giraffe laughs", -60, 90, 420).Floating()),
            Pic("giraffe stands", 560, 40, 860)),
        Pose.Swim => AtSea(
            Friend("fox", -300, Pose.Swim, 1.2f, -270).Feels(Feeling.Laughs),
            Pic("💦", 60, 330, 400).Floating().Comes(.2f),
            AsOne(Friend("jun", 430, Pose.Shoulders, .95f, -300), Friend("mei", 760, Pose.Shoulders, .95f, -300), Pic("💧", 430, 390, 130), Pic("💧", 770, 370, 130))),
        Pose.Think => View(new(Place.Library), 1.2f, 0, 40,
            Friend("owl", -220, Pose.Shrug, .85f).Feels(Feeling.Surprised), Friend("fox", 250, Pose.SitOnTheGround, .9f).Feels(Feeling.Surprised),
            Pic(Horse, -640, -100, 430).Floating().Moves(20, 250, .2f, .8f).Moves(640, -140, 3.2f, .8f)),
        _ => View(new(Place.Theatre), 1, 0, 0,
            Friend("fox", -330, Pose.Drum, 1.2f), Pic("🎵", -20, 330, 190).Floating().Comes(.3f),
            Friend("bear", 440, Pose.Sleep, 1).Feels(Feeling.Content), Pic("🎧", 200, -190, 330).Floating()),
    };

    /// <summary>
    /// Ten questions to tap, and then a quiet end. The words go beyond those of V2: lessons and
    /// days of the week come in too, both as answers and as wrong choices.
    /// </summary>
    public Node V8()
    {
        // As in V2, done picks the picture, and null or an empty list leaves a piece out. Some
        // pictures hang on order and numbers. The five leaves in the wind fly to 150 + i * 80 and
        // 330 - i * 130, each .15 later than the one before, so the last goes to (470, -190) and
        // starts at .7. Monday's leaf lies exactly over Tuesday's, with the same place and size,
        // and therefore must come after it; when done, it moves, turns and shrinks in the same
        // half second and uncovers Tuesday.
        var quiz = MissingWords.Tap(Place.SchoolYard, "owl",
            new("Checkmate! Where are we?", "chess club", "football, music", "Shh! In the chess club.", new(Place.Library), done =>
                [Chess(-200, "owl", "fox", done ? Pose.Cheer : Pose.Think), done ? Pic("👑", 60, 370, 190).Floating().Comes(.2f) : null]),
            new("Red and blue make purple. Which lesson is it?", "art", "Monday, music", "It's art. Look, a purple mouse!", new(Place.Classroom), done =>
                [Friend("fox", -480, done ? Pose.Laugh : Pose.Hold, 1.05f, holds: done ? null : "🖌️"), Easel(130, Oval(20, 130, 200, 200, "#E5484D"), Oval(230, 130, 200, 200, "#3D9BFF"), done ? AsOne(Oval(35, 165, 130, 130, "#9B5BD9"), Oval(215, 165, 130, 130, "#9B5BD9"), Oval(125, 60, 240, 220, "#9B5BD9"), Oval(85, 85, 26, 34, "#2F2530"), Oval(165, 85, 26, 34, "#2F2530"), Oval(125, 30, 40, 30, "#FF8FB1")) : null)]),
            new("It hangs on the wall and has twelve pages.", "calendar", "homework, football", "The calendar! The wind is reading it.", new(Place.LivingRoom), done =>
                [Stroke("M -130 0 L 0 -120 L 130 0", 9, "#8A5A3C").At(-220, 330), Oval(-220, 392, 30, 30, "#6C7A94"), Pic("📆", -220, 30, 560).Floating(), Friend("fox", -720, done ? Pose.Head : Pose.Think, 1.05f), .. done ? Enumerable.Range(0, 5).Select(i => Pic("📄", -60, 60, 190).Floating().Moves(150 + i * 80, 330 - i * 130, .1f + i * .15f, .7f)) : []]),
            new("Put your head under the water and blow!", "swimming lesson", "art, chess club", "A good swimming lesson has a lot of bubbles.", new(Place.Sea), done =>
                [Flat("water", 0, -330, 2000, 460, "#3D9BFF", 0), Friend("fox", -330, Pose.Dive, 1.15f, -190).Meant(), Pic("🫧", 60, 60, done ? 460 : 170).Floating(), done ? Friend("🐠", 330, Pose.Cheer, .9f, -200).Floating() : null, Flat("wave", 0, -420, 2000, 330, "#3D9BFF", 60)]),
            new("The week begins with it.", "Monday", "weekend, music", "Monday! Get up, Fox.", new(Place.Bedroom), done =>
                [done ? Friend("fox", -260, Pose.WakeUp, 1.1f) : Friend("fox", -260, Pose.SleepInBed, 1.1f), Pic("⏰", 350, -200, 320)]),
            new("Do it at home and bring it back tomorrow.", "homework", "calendar, weekend", "Homework! Fox has written his on a banana.", new(Place.Room), done =>
                [Friend("fox", -330, done ? Pose.Hold : Pose.Write, 1.1f, holds: done ? "🍌" : null), done ? null : Pic("🎒", 300, -180, 360)]),
            new("Four friends run after one ball.", "football", "chess club, art", "Football! And the ball runs after Fox.", new(Place.Hills), done =>
                [
                    .. done ? [] : new[] { "panda", "fox", "mouse", "bear" }.Zip(SideBySide(4, 270), (who, x) => Friend(who, x - 330, Pose.Run, .85f)),
                    done ? Friend("fox", 60, Pose.Run, 1.05f).FacingRight() : null,
                    done ? Pic("⚽", -800, -130, 460).Moves(-360, -130, .1f, 1) : Pic("⚽", 400, -250, 190),
                ]),
            new("No school for two days!", "weekend", "Monday, homework", "It's the weekend, and school is asleep.", new(Place.SchoolYard, Mood.Evening), done =>
                [Friend("mei", -520, Pose.Jump, 1), Friend("fox", -60, Pose.Cheer, 1), done ? Pic("💤", 300, 330, 260).Floating().Comes(.1f) : null]),
            new("Today is Monday. And tomorrow?", "Tuesday", "Friday, weekend", "Tuesday! Fox has art.", new(Place.Street), done =>
                [Friend("fox", -560, done ? Pose.Hold : Pose.Think, 1.05f), CalendarPage("Tuesday", "7", 0, 60, 560), done ? CalendarPage("Monday", "6", 0, 60, 560).Moves(-560, -190, .1f, .5f).Turns(-12, .1f, .5f).Grows(.55f, .1f, .5f) : CalendarPage("Monday", "6", 0, 60, 560)]),
            new("Do, re, mi! Sing with me.", "music", "art, swimming lesson", "That's music! The dog knows the song.", new(Place.Theatre), done =>
                [Friend("fox", -560, Pose.Drum, 1), Friend("mouse", 0, Pose.Sing, 1.2f), done ? Friend("🐕", 350, Pose.Sing, .9f) : null]));
        // The finished quiz is wrapped, not changed: the counter gets it together with a page of
        // its own. Pip speaks the last line, so he has to be on that page, and his pose and the
        // sleeping Fox fit what he says.
        return WithCounter(quiz, Page(Place.Bedroom,
                Friend("fox", -330, Pose.SleepInBed, 1.2f), Friend("pip", 480, Pose.Hush, 1.2f)))
            .Ends("pip", "Shh! It's Sunday, and Fox is free.");
    }

    // Fox comes to every club with empty hands. A word takes one there, and he thinks of what he needs.
    public Node V7()
    {
        // The page for a word. Fox stands at -660 and the one who waits for him at 660, so the
        // middle stays free for the place to fill. The weekend has nobody at 660, because its
        // second place, 430 wide around 520, reaches to 735. Fox is built once and copied for each
        // page, since the five pages exist side by side.
        static Node Here(Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.3f, 0, 60, with);
        Node empty = Friend("fox", -660, Pose.Shrug, 1.1f, -400).Feels(Feeling.Surprised);
        (string Word, string Line, int[] Places, Node Page)[] told =
        [
            ("Monday", "On Mondays Fox has chess club.", [0], Here(Place.Library, empty.Copy(), Friend("zarir", 660, Pose.Shrug, 1, -400))),
            ("Wednesday", "On Wednesdays he has a swimming lesson.", [1], Here(Place.Beach, empty.Copy(), Friend("🦈", 660, Pose.Wave, 1, -400))),
            ("Friday", "On Fridays he plays the drum.", [2], Here(Place.Theatre, empty.Copy(), Friend("bear", 660, Pose.Shrug, .95f, -400))),
            ("weekend", "At the weekend he rides his bike.", [3, 4], Here(Place.Hills, empty.Copy())),
            ("every day", "He brushes his teeth every day!", [5], Here(Place.Bathroom, empty.Copy(), Friend("mouse", 660, Pose.Laugh, 1.2f, -400))),
        ];
        // The order matters here: the part comes first because the buttons call its ClickWordItem,
        // and its words are filled in last because each of them holds its button.
        var part = new C7_L03_V7 { needStayFirstPosForDragItem = true };
        // The place of a word in told is its number everywhere: the button hands i to
        // ClickWordItem, which looks it up in words, and PageOfTheWord uses it for Pages. The days
        // are blue, the weekend and every day are orange. Position and zoom given here are
        // starting values, for PageOfTheWord sets both anew in each frame.
        Node[] buttons = [.. told.Select((t, i) => Named(t.Word, AnswerButton(t.Word, (i - 2) * 290 + 130, 455, 276, 116, i < 3 ? Color.Blue : Color.Orange).Calls(part.ClickWordItem, i)))];
        // wordSlots are indices into the places built from wanted below, not into the words. Five
        // words share six places: the weekend has 3 and 4, and every day has 5. A drop counts only
        // in a place of the chosen word, so if a row is put into wanted, these numbers must
        // follow.
        part.words = [.. told.Select((t, i) => new WordInfo { wordItem = buttons[i], wordContent = t.Line, wordClip = Spoken(t.Line), wordSlots = t.Places })];
        // As soon as Fox has his thing, one sees what he does with it.
        static Node Close(Place place, params IEnumerable<IPiece?> with) => Glimpse(View(new(place), 1.45f, 0, 60, with));
        // Covers the whole stage for three seconds. ForAMoment sits on the outer node and hides
        // it, page and all, and it counts from zero whenever it is shown. Wednesday calls this
        // directly, since AtSea already brings its own view.
        static Node Glimpse(Node page) => Later(AsOne(new ForAMoment(), Group("near", 0, 0, World.Width, World.Height, page)));
        (string Name, Sprite Thing, float X, Node Near)[] wanted =
        [
            ("Monday", "chessboard", 60, Close(Place.Library, Chess(-60, "fox", "zarir"), Pic(Horse, 620, -90, 480))),
            ("Wednesday", "🥽", 60, Glimpse(AtSea(Friend("fox", -100, Pose.Swim, 1.4f, -270), Friend("🦈", 600, Pose.Wave, .9f, -300)))),
            ("Friday", "🥁", 60, Close(Place.Theatre, Friend("fox", -200, Pose.Drum, 1.4f), Friend("mouse", 480, Pose.Ears, 1.2f))),
            ("Saturday", "🚲", -40, Close(Place.Hills, Friend("fox", -60, Pose.RideABike, 1.35f))),
            ("Sunday", "🚲", 520, Close(Place.Park, Friend("fox", 130, Pose.RideABike, 1.2f), Friend("🐕", -560, Pose.Run, 1.1f))),
            ("every day", "🪥", 60, Close(Place.Bathroom, Friend("fox", -230, Pose.BrushTeeth, 1.45f), Pic("🫧", 400, 130, 430).Floating(), Pic("🫧", -700, 200, 300).Floating())),
        ];
        // He thinks of it, but he doesn't know what it is.
        static Node Thought(params Node[] of) => AsOne([Oval(-300, -60, 50, 50, "#FFFFFF", "#E6EEF8"), Oval(-235, -30, 76, 76, "#FFFFFF", "#E6EEF8"), Oval(0, 0, 430, 400, "#FFFFFF", "#E6EEF8"), .. of]);
        // A place shows a question mark in a thought until the right thing comes, then the thing
        // itself, with Follows pointing at the near picture. Only names that begin with S are
        // written out: Saturday and Sunday share a page and both want the bike, so nothing else
        // would tell them apart. A new name with an S would get its text as well. The light has
        // the size of the goal and is the child "hi" that the part switches.
        Node[] places = [.. wanted.Select(w => LookFirst.Goal(w.Name, w.X, 130, 430, 400,
            Thought([Pic("❓", 0, 0, 270).Floating(), .. w.Name[0] == 'S' ? new[] { Text(w.Name, 54, 0, 150, 400, weight: 800) } : []]),
            AsOne(new Follows { then = w.Near }, Thought(Pic(w.Thing, 0, 0, 290, new Springy()).Floating()))).With(Light(430, 400)))];
        // Kept in a variable because it is needed twice: as a page in the scene and as Start,
        // which PageOfTheWord shows as long as no word is chosen.
        var start = Page(Place.SchoolYard, Loaded(0));
        // The things stand in the order of the words, so that thing 3, the bike, has the number of
        // the weekend; PageOfTheWord finds the right thing by that number. Each Ask pairs a thing
        // with the name of a place, and the bike comes twice, for Saturday and for Sunday. The
        // page and the start page fill one node, and the buttons come after it so that they lie on
        // top.
        var scene = LookFirst.ThenDrag(part, Place.Classroom, [],
            [("chess", "chessboard"), ("goggles", "🥽"), ("drum", "🥁"), ("bike", "🚲"), ("toothbrush", "🪥")],
            [AsOne([new PageOfTheWord { Start = start, Pages = [.. told.Select(t => t.Page)], Places = places, Part = part }, start, .. told.Select(t => Later(t.Page))]).Fill(), .. buttons],
            places,
            Ask("Where must Fox go? Tap a word. Then bring the right thing.", "chess,Monday", "Listen again. Tap the word."),
            Ask("", "goggles,Wednesday"), Ask("", "drum,Friday"), Ask("", "bike,Saturday"), Ask("", "bike,Sunday"), Ask("", "toothbrush,every day"));
        // The near pictures are added last, so they cover buttons, things and places while they
        // show. They are the same nodes that Follows holds, not copies.
        foreach (var (_, _, _, near) in wanted) scene.Add(near);
        return scene;

        // A ring without a filling, 8 larger than its place each way, so 438 by 408 here. It can't
        // be touched, or it would lie in the way of the place. The name "hi" is fixed:
        // ClickWordItem looks for it in each place, and Lacks reports a place without it.
        static Node Light(float width, float height) => Later(Group("hi", 0, 0, width + 8, height + 8, new Shape { Color = Color.Clear, Radius = 200, Border = 14, BorderColor = Color.Orange, Touchable = false }));
    }
}
