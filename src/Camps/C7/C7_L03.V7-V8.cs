/*
 * Builds V7 and V8 of Fox's week, out of small scenery helpers that keep no state and return a
 * node tree. V8 is a tap quiz whose pictures depend on whether the question is answered, and it
 * ends with Zarir's horse found in bed. V7 ties two tables by index: each row of `told` is a word
 * button, and its Places numbers point to rows of `wanted`, where a wrong thing waits for the
 * right one. Bag, Inside, Rack and Uses serve V5, the packing game. Pieces listed later lie over
 * earlier ones, so the order inside a list matters.
 */
namespace Kestova.Camps;

// Fox's week: a horse that wants a carrot, a shark who teaches swimming, and a clock that sleeps.
public sealed partial class C7_L03
{
    // Two friends and their board on a table.
    static Node Chess(float x, string one = "zarir", string other = "owl", Pose pose = Pose.Think) => Group("chess", x, 40, 0, 0,
        Friend(one, -210, pose, .95f), Friend(other, 210, pose, .95f), Table(0, Ground, 330, 200), Pic("chessboard", 0, -60, 260)).Sized(1.3f);

    // Seen from its foot.
    static Node InBed(float x, params IEnumerable<IPiece?> there) => AsOne([Box(0, -30, 1060, 640, 120, "#C98A55", "#8F5A36"), .. there, Duvet(0, -390, 1180, 400, "#7C8CF0")]).At(x, 0);

    /// <summary>Behind the things that are packed: a dark opening, and what stands up from it.</summary>
    static Node Inside(Place club) => AsOne(
        club switch
        {
            Place.Classroom => Stroke("M -230 0 C -220 -300 220 -300 230 0", 36, "#D98B4A"),
            Place.Beach => Stroke("M -500 0 C -440 -420 440 -420 500 0", 54, "#B97243"),
            Place.Library => AsOne(Box(0, 160, 1130, 440, 26, "#B97243", "#7F4829"), Box(0, 150, 1050, 360, 14, "#B8434F", "#8E2F3F")),
            _ => null,
        },
        Box(0, 0, 1060, 190, 90, "#6B2130", "#3F111B"));

    /// <summary>On the floor, and as wide as three things: a bag with paint on it, a basket, a chess case and a cart.</summary>
    static Node Bag(Place club)
    {
        // The pieces in `on` go between the cloth and the pale rim, so the rim stays visible over
        // paint spots that reach up to it. Numbers in a path grow downwards: -130 is the upper
        // edge of the bag and 250 its bottom.
        static Node Soft(Color color, Color below, params IEnumerable<IPiece?> on) => AsOne(
        [
            Cut("M -560 -130 Q 0 -70 560 -130 L 530 190 Q 520 250 450 250 L -450 250 Q -520 250 -530 190 Z", 30, color, below), .. on,
            Stroke("M -556 -126 Q 0 -66 556 -126", 16, "#FFF3D6"),
        ]);
        // A place that isn't named gets the cart of the last arm, which the theatre relies on. The
        // decorations are counted out by index. The basket has 4 rows of 8 pieces, and `i / 8 % 2
        // * 30` shifts every second row: pieces 0 and 8 stand at x -456 and -426. The chess case
        // has 2 rows of 10, and adding `i / 10` to the colour test swaps the colours in the
        // second: square 0 is pale and square 10 below it is dark. Without it both rows would look
        // alike, because 10 is even.
        return AsOne(Oval(0, -250, 1240, 110, Color.Black.Fade(.25f)), club switch
        {
            Place.Classroom => Soft("#FFF1D6", "#E9CFA0",
                new[] { "#FF6B6B", "#3D9BFF", "#57C568", "#FFB020", "#B57BEA" }.Select((color, i) => AsOne(Oval((i - 2) * 200, i % 2 * -90 - 10, 130, 110, color),
                    Oval((i - 2) * 200 + 80, i % 2 * -90 + 50, 46, 42, color)))),
            Place.Beach => Soft("#C98A4E", "#9C6230", Enumerable.Range(0, 32).Select(i => Box(i % 8 * 126 - 441 + i / 8 % 2 * 30 - 15, 40 - i / 8 * 74, 108, 56, 24, "#F2C27A", "#DDA055"))),
            Place.Library => AsOne([Box(0, -70, 1130, 370, 26, "#B97243", "#7F4829"), .. Enumerable.Range(0, 20).Select(i => Box(i % 10 * 104 - 468, -20 - i / 10 * 104, 104, 104, 0, (i + i / 10) % 2 == 0 ? "#FFF0D0" : "#4A2F2A"))]),
            _ => AsOne(
            [
                Stroke("M 540 40 L 600 -190", 30, "#5B6278"), Oval(600, 190, 64, 64, "#F0525A"),
                Box(0, 0, 1130, 270, 36, "#8C62E6", "#5B36AE"), .. new[] { -380, 0, 380 }.Select(x => Pic("🎵", x, 10, 190)),
                .. new[] { -400, 400 }.SelectMany(x => new[] { Oval(x, -160, 200, 200, "#3A3350"), Oval(x, -160, 110, 110, "#FFC93C", "#F2A72E") }),
            ]),
        });
    }

    // Two boards, and room for two things on each.
    static Node Rack(float x) => AsOne(
        Box(x, -40, 720, 760, 30, "#C98A55", "#8F5A36"), Box(x, 147, 670, 330, 14, "#FFF1D6", "#F3DDB4"), Box(x, -215, 670, 330, 14, "#FFF1D6", "#F3DDB4"));

    /// <summary>
    /// Shared by the scene in which Bear asks for his headphones and the one in which he sleeps
    /// with them on, so a change to these numbers shows in both.
    /// </summary>
    static Node WithHeadphones(Node bear) => bear.Behind(Pic(OnEars, 0, 0, 0), -.3f, 1.2f);

    /// <summary>
    /// What is painted comes last, over the white board, and keeps page coordinates: it doesn't
    /// move along with `x`. Uses therefore gives the giraffe the same -10 as its easel, and V8 sets
    /// its purple mouse around 130 after Easel(130). Whoever moves an easel must move the painting,
    /// too.
    /// </summary>
    static Node Easel(float x, params IEnumerable<IPiece?> painted) => AsOne(
    [
        Box(x - 130, -150, 26, 400, 10, "#B97B4B").Turned(-8), Box(x + 130, -150, 26, 400, 10, "#B97B4B").Turned(8),
        Box(x, 90, 500, 470, 20, "#FFFFFF", "#EEF3FA").Edged(18, "#C98E5C"),
        .. painted,
    ]);

    // Deep water from side to side.
    static Node AtSea(params IEnumerable<IPiece?> there) => AtSea(Mood.Day, there);

    /// <summary>
    /// Whatever is `there` lies between two sheets of water. The back one reaches up to -330 + 460
    /// / 2 = -100, the front wave only to -420 + 330 / 2 = -255. So a swimmer is seen against the
    /// first and hidden below the top of the second.
    /// </summary>
    static Node AtSea(Mood hour, params IEnumerable<IPiece?> there) => View(Place.Sea, hour, 1.5f, 0, 230, [Flat("water", 0, -330, 2000, 460, "#3D9BFF", 0), .. there, Flat("wave", 0, -420, 2000, 330, "#3D9BFF", 60)]);

    /// <summary>What Fox does with all that he has packed.</summary>
    static Node Uses(Pose does) => does switch
    {
        Pose.Paint => Close(Place.Classroom, Mood.Day,
            Friend("fox", -700, Pose.Hold, 1.4f, -520, "🖌️"), Easel(-10, Pic("giraffe laughs", -10, 90, 420)), Pic("giraffe stands", 600, 40, 1050)),
        // He shakes himself in his towel.
        Pose.Swim => Close(Place.Beach, Mood.Evening,
            Friend("fox", -430, Pose.Hold, 1.5f, -430, OpenTowel).Wears(Clothes.Bathing).Feels(Feeling.Laughs).Turns(9, .1f, .1f).Turns(-9, .3f, .2f).Turns(9, .6f, .2f).Turns(0, .9f, .1f),
            Pic("💦", -30, 230, 380).Comes(.2f), Friend("jun", 330, Pose.Shoulders, 1.2f, -430), Friend("mei", 720, Pose.Shoulders, 1.2f, -430), Pic("💧", 330, 330, 150).Comes(.4f), Pic("💧", 680, 350, 150).Comes(.5f)),
        Pose.Think => Close(Place.Library, Mood.Evening,
            Friend("owl", -330, Pose.Shoulders, 1.3f, -480).Feels(Feeling.Surprised), Friend("fox", 330, Pose.SitOnTheGround, 1.3f, -420).Feels(Feeling.Surprised),
            Lost(-760, -60, 520).Moves(0, 250, .2f, .8f).Moves(740, -120, 3.2f, .8f)),
        _ => Close(Place.Theatre, Mood.Night,
            Friend("fox", -400, Pose.Drum, 1.5f, -420), Pic("🎵", -20, 330, 260).Comes(.3f),
            WithHeadphones(Friend("bear", 430, Pose.SitOnTheGround, 1.5f, -420).Feels(Feeling.Asleep))),
    };

    // Zarir looks for his horse all week, and it is where nobody looks.
    public Node V8()
    {
        // Each question has its text, the right word, the wrong ones in one string with commas,
        // the reply, and a function that draws the picture for `done` false and true. The calendar
        // is a blank sheet at first, so that the picture doesn't give the word away. Then its
        // pages fly off by index: 0 to 3 go to x -270, -50, 170 and 390, start .15 apart and tilt
        // by -8 or 8 in turn. For Tuesday, the Monday page covers the Tuesday page from the start,
        // and `done` slides it away.
        var quiz = MissingWords.Tap(Place.SchoolYard, "owl",
            new("Checkmate! Where are we?", "chess club", "football, music, art", "Shh! In the chess club.", new(Place.Library, Mood.Evening), done =>
                done ? [Chess(-230, "owl", "fox", Pose.Clap).At(-230, -60).Sized(1.35f), Pic("👑", 53, 300, 190).Comes(.2f), Lost(-830, -350, 230)]
                    : [Friend("owl", -500, Pose.Think, 1.35f, -460), Friend("fox", 110, Pose.Think, 1.35f, -460)]),
            new("Red and blue make purple. Which lesson is it?", "art", "football, music, chess club", "It's art. Look, a purple mouse!", new(Place.Classroom), done =>
            [
                Friend("fox", done ? -620 : -500, done ? Pose.Laugh : Pose.Think, 1.4f, -500),
                done ? AsOne(Easel(130), Oval(35, 175, 150, 150, "#B57BEA", "#8A48CC"), Oval(225, 175, 150, 150, "#B57BEA", "#8A48CC"), Oval(130, 60, 270, 250, "#B57BEA", "#8A48CC"),
                    Oval(85, 90, 30, 40, "#2F2530"), Oval(175, 90, 30, 40, "#2F2530"), Oval(130, 25, 50, 36, "#FF8FB1"))
                    : Friend("rabbit", 130, Pose.Explain, 1.3f, -480),
            ]),
            new("It hangs on the wall and has twelve pages.", "calendar", "homework, clock, weekend", "The calendar! The wind is reading it.", new(Place.LivingRoom, Mood.Evening), done =>
            [
                Stroke("M -130 0 L 0 -90 L 130 0", 9, "#8A5A3C").At(60, 245), done ? Pic(Calendar, 60, -60, 600) : Box(60, -40, 460, 560, 20, "#FFFFFF", "#EEF3FA"), Friend("fox", -640, done ? Pose.Head : Pose.Think, 1.4f, -500),
                .. done ? new[] { "March", "May", "June", "July" }.Select((month, i) => CalendarPage(month, "1", 60, 60, 190).Moves(-270 + i * 220, -425, .1f + i * .15f, .7f).Turns(i % 2 * 16 - 8, .1f, .9f)) : [],
            ]),
            new("Put your head under the water and blow!", "swimming lesson", "art, chess club, football", "A good swimming lesson has a lot of bubbles.", new(Place.SchoolYard), done => !done ? [Friend("owl", -500, Pose.Explain, 1.35f, -460), Friend("fox", 110, Pose.Ask, 1.35f, -460)] :
            [
                Landscape(Place.Sea, 1.4f, 0, 60), Flat("water", 0, -330, 2300, 460, "#3D9BFF", 0), Friend("fox", -400, Pose.Dive, 1.2f, -280).Meant(), Pic("🫧", 60, 90, 560),
                Friend("🐠", 330, Pose.Cheer, 1.3f, -200), Flat("wave", 0, -440, 2300, 330, "#3D9BFF", 60), Lost(-830, -130, 230),
            ]),
            new("The week begins with it.", "Monday", "weekend, music, Friday", "Monday! Get up, Fox.", new(Place.Bedroom, Mood.Evening), done =>
                done ? [Friend("fox", -480, Pose.WakeUp, 1.1f, -420), CalendarPage("Monday", "6", 110, -30, 480), Pic("⏰", 480, -290, 260).Wobbles(9, .2f, .2f).Wobbles(9, .8f, .2f)]
                    : [Days(-190, 190, "🎒", "Mon").Sized(.84f), Friend("fox", -330, Pose.SleepInBed, 1.15f, -480), Pic("⏰", 370, -290, 320)]),
            new("Do it at home and bring it back tomorrow.", "homework", "calendar, weekend, chess club", "Homework! Fox has written his on a banana.", new(Place.Room, Mood.Night), done =>
                [Friend("fox", -390, done ? Pose.Shrug : Pose.Think, 1.35f, -460), done ? AsOne(Oval(230, -440, 480, 60, Color.Black.Fade(.25f)), Pic(Banana, 230, -250, 760)).Comes(.1f) : Pic("🎒", 230, -190, 440), Lost(-850, -270, 180)]),
            new("Four friends are running after one ball.", "football", "chess club, art, swimming lesson", "Football! And the ball is running after Fox.", new(Place.Hills, Mood.Evening), done => done
                ? [Friend("fox", 130, Pose.Run, 1.3f, -430).FacingRight().Feels(Feeling.Scared), Pic("⚽", -960, -60, 660).Moves(-480, -60, .1f, 1).Turns(-200, .1f, 1)]
                : [.. new[] { "panda", "fox", "bear", "mouse" }.Zip(SideBySide(4, 305), (who, x) => Friend(who, x - 335, Pose.Run, who == "mouse" ? .92f : .7f, -400))]),
            new("No school for two days!", "weekend", "Monday, homework, Friday", "It's the weekend, and school is asleep.", new(Place.SchoolYard, Mood.Evening), done =>
                [Friend("mei", -560, Pose.Jump, 1.05f, -430), Friend("fox", -60, Pose.Cheer, 1.25f, -430), done ? AsOne(Pic(FreeDays, 370, 130, 380), Pic("💤", 690, 250, 230).Comes(.1f)) : null]),
            new("Today is Monday. And tomorrow?", "Tuesday", "Friday, weekend, Monday", "Tuesday! Fox has art.", new(Place.Street), done =>
                [Friend("fox", -600, done ? Pose.Cheer : Pose.Think, 1.4f, -500), CalendarPage("Tuesday", "7", 110, -40, 540),
                    done ? CalendarPage("Monday", "6", 110, -40, 540).Moves(-260, -330, .1f, .5f).Turns(-22, .1f, .5f).Grows(.5f, .1f, .5f) : CalendarPage("Monday", "6", 110, -40, 540)]),
            new("<by=fox>Do, re, mi! Sing with me.", "music", "art, football, homework", "That's music! The dog knows the song.", new(Place.Theatre, Mood.Night), done =>
                [Friend("fox", -560, done ? Pose.Sing : Pose.Clap, 1.35f, -420), Friend("mouse", -40, done ? Pose.Sing : Pose.Stand, 1.5f, -430), done ? AsOne(Friend("🐕", 420, Pose.Cheer, 1.15f, -420), Pic("🎶", 470, 190, 260).Comes(.2f)) : null]));
        // InBed puts the horse between the mattress and the duvet, at 620 instead of the 180 to
        // 230 at which it peeps out of the quiz pictures. InBed brings its own bed, so the bedroom
        // has to be bare of the usual one, or there would be two.
        return WithCounter(quiz, Close(Place.Bedroom, Mood.Evening,
                InBed(0, Lost(0, 10, 620)), Pic("pillow", 0, 300, 520).Turned(-14).Bobs(0, 40, .2f),
                Friend("fox", 620, Pose.Shrug, 1.4f, -560).Feels(Feeling.Surprised), Friend("zarir", -620, Pose.Cheer, 1.4f, -560)).Bare(Furnishing.Bed))
            .Ends("zarir", "My horse! It was with Fox all week!");
    }

    // Fox has the wrong thing with him every day. A word takes one there, and the right thing takes its place.
    public Node V7()
    {
        (string Word, string Line, int[] Places, Sprite[] Others, Node Page)[] told =
        [
            ("Monday", "On Mondays Fox has chess club.", [0], ["🎲", "🃏"], Close(Place.Library, Mood.Evening,
                Friend("fox", -600, Pose.Clap, 1.4f, -560), Friend("zarir", 400, Pose.Shoulders, 1.35f, -540), TableEdge(-190, "#C98A4E"))),
            ("Wednesday", "On Wednesdays he has a swimming lesson.", [1], ["🎣", "🪁"], AtSea(Friend("🦈", 330, Pose.Wave, 1.4f, -430))),
            ("Friday", "On Fridays he plays the drum.", [2], ["🎺", "🎻"], Close(Place.Theatre, Mood.Night, Friend("bear", -560, Pose.Shrug, 1.3f, -480))),
            ("weekend", "At the weekend he rides his bike.", [3, 4], ["🛴", "🛹"], new Node("page") { With = { Half(-485, Place.Hills), Half(485, Place.Park), Box(0, 0, 22, 1100, 0, "#FFFFFF"), Sign("Saturday", -730, 310, 80), Sign("Sunday", 440, 320, 80) } }.Fill()),
            ("every day", "He brushes his teeth every day!", [5], ["🪮", "🧼"], Close(Place.Bathroom, Mood.Day, Friend("mouse", -620, Pose.Laugh, 1.8f, -460))),
        ];
        // The part and the buttons need each other: a button calls ClickWordItem on this part, and
        // the part's `words` hold the buttons. So the part is made first, and its lists are filled
        // once the buttons exist.
        var part = new C7_L03_V7 { needStayFirstPosForDragItem = true };
        // `i` goes to ClickWordItem, so the buttons must keep the order of `told`, as `words`
        // does. They are 262 wide and 275 apart, which gives x -460, -185, 90, 365 and 640 with a
        // gap of 13. Single days are blue; the two words for more than one day are orange.
        Node[] buttons = [.. told.Select((t, i) => Named(t.Word, AnswerButton(t.Word, (i - 2) * 275 + 90, 455, 262, 116, i < 3 ? Color.Blue : Color.Orange).Calls(part.ClickWordItem, i)))];
        // Six lines for five words: they follow the rows of `wanted`, not of `told`, because the
        // weekend has one place for Saturday (3) and one for Sunday (4). A row put into the middle
        // of `wanted` needs its line at the same position here.
        part.jokes = ["Checkmate! Zarir's horse is the winner.", "Fox is swimming, and the shark says: well done!", "Boom, boom! Mouse can hear it, too.", "On Saturday Fox rides over the hills.", "On Sunday the dog is faster than his bike!", "Clean teeth, and a room full of bubbles!"];
        part.jokesClips = [.. part.jokes.Select(line => Spoken(line))];
        // `wordSlots` are positions in `wanted`, counted from 0. Together the words name 0 to 5
        // once each, and the weekend takes 3 and 4. A new row in `wanted` that no word names would
        // have no button leading to it.
        part.words = [.. told.Select((t, i) => new WordInfo { wordItem = buttons[i], wordContent = t.Line, wordClip = Spoken(t.Line), wordSlots = t.Places })];
        // As soon as Fox has his thing, one sees what he does with it.
        static Node Near(Place place, params IEnumerable<IPiece?> with) => Glimpse(Close(place, Mood.Day, with));
        // The page is as large as the world, so it covers the game while it shows, and Later holds
        // it back until the goal's Follows brings it. Wednesday calls this directly, because AtSea
        // already returns a whole page, while Near builds one from a place.
        static Node Glimpse(Node page) => Later(AsOne(new ForAMoment(), Group("near", 0, 0, World.Width, World.Height, page)));
        // The same front wave as in AtSea, without the deep water behind. Both the wrong and the
        // right picture for Wednesday use it, so the water stays put when one replaces the other.
        static Node InWater(params IEnumerable<IPiece?> there) => AsOne([.. there, Flat("wave", 0, -420, 2000, 330, "#3D9BFF", 60)]);
        // He sits on top, where both faces are seen.
        static Node Rides(float x, float back, Node what) => AsOne(what, Friend("fox", x, Pose.SitOnTheGround, .62f, back).Floating());
        (string Name, float X, float Y, Vector2 Cross, Node Wrong, Node Right, Node Near)[] wanted =
        [
            ("Monday", -70, 10, new(170, 130), Pic("🥁", -70, -40, 400).Floating(), Pic("chessboard", -70, -50, 430, new Springy()),
                Near(Place.Library, Chess(-60, "fox", "zarir"), Pic(Horse, 620, -90, 480))),
            ("Wednesday", -520, -100, new(230, -60), InWater(Friend("fox", -520, Pose.RideABike, 1, -345)), InWater(Friend("fox", -520, Pose.Swim, 1.4f, -270), Pic("🥽", -390, 150, 270)),
                Glimpse(AtSea(Friend("fox", -100, Pose.Swim, 1.4f, -270), Friend("🦈", 620, Pose.Wave, 1.1f, -380)))),
            ("Friday", 230, -210, new(200, 60), AsOne(Friend("fox", 230, Pose.Hold, 1.25f, -400, "drumsticks"), Pic("🎂", 230, -210, 440).Floating()), Friend("fox", 230, Pose.Drum, 1.3f, -420),
                Near(Place.Theatre, Friend("fox", -200, Pose.Drum, 1.4f), Friend("mouse", 480, Pose.Ears, 1.2f))),
            ("Saturday", -500, -170, new(-330, -190), Rides(-470, -60, Lost(-500, -200, 430)), Friend("fox", -500, Pose.RideABike, 1, -430), Near(Place.Hills, Friend("fox", -60, Pose.RideABike, 1.2f))),
            ("Sunday", 370, -170, new(-290, -190), Rides(420, -100, Friend("snail", 340, size: 1.6f, y: -430)), Friend("fox", 370, Pose.RideABike, 1, -430), Near(Place.Park, Friend("fox", -400, Pose.RideABike, 1.15f), Friend("🐕", 500, Pose.Run, 1.3f).FacingRight())),
            ("every day", 330, -110, new(140, 60), AsOne(Friend("fox", 200, Pose.Stand, 1.8f, -760), Pic("🍌", 330, -150, 360).Turned(30)), Friend("fox", 200, Pose.BrushTeeth, 1.8f, -760),
                Near(Place.Bathroom, Friend("fox", -230, Pose.BrushTeeth, 1.35f), Pic("🫧", 400, 130, 430), Pic("🫧", -700, 200, 300))),
        ];
        // One goal for each row of `wanted` and in the same order, since `wordSlots` counts on it.
        Node[] places = [.. wanted.Select(w =>
        {
            // The pictures in `wanted` are written in page coordinates, but a goal counts from its
            // own middle. Moving them by -X and -Y makes up for that: Monday's drum at (-70, -40),
            // in a goal at (-70, 10), becomes (0, -50) and so appears at (-70, -40) again. `Cross`
            // is counted from the goal already and needs no such shift. Both nodes are kept in
            // locals because the goal refers to each of them twice.
            var (wrong, cross) = (AsOne(w.Wrong).At(-w.X, -w.Y), AsOne(Oval(0, 0, 96, 96, "#FF6B80", "#E0304E"), Stroke("M -20 -20 L 20 20 M 20 -20 L -20 20", 15, "#FFFFFF")).At(w.Cross.X, w.Cross.Y));
            // The last argument is what a filled goal shows: the right picture, with Instead
            // pointing at the cross it replaces and Follows linking `wrong` to the glimpse that
            // comes next. Both compare with nodes that are really in the goal, so copies wouldn't
            // do.
            return LookFirst.Goal(w.Name, w.X, w.Y, 430, 400, wrong, AsOne(new Follows { before = wrong, then = w.Near }, new Instead { of = cross }, AsOne(w.Right).At(-w.X, -w.Y))).With(Later("hi", cross));
        })];
        // Kept in a local because PageOfTheWord gets it as Start and the scene gets it as a child.
        // Built twice, the one it steers wouldn't be the one on show.
        var start = Close(Place.SchoolYard, Mood.Day, Loaded().Sized(.9f));
        // An answer reads "thing,place": the first half must match a name in the list of things,
        // the second a Name in `wanted`, letter for letter. The bike is listed once but answers
        // both Saturday and Sunday, so it must still be there to drag after its first use. Only
        // the first question has words of its own; for the others the text is empty, and the line
        // of the tapped word says what the day is about.
        var scene = LookFirst.ThenDrag(part, Place.Classroom, [],
            [("chess", "chessboard"), ("goggles", "🥽"), ("drum", "🥁"), ("bike", "🚲"), ("toothbrush", Toothbrush)],
            [AsOne([new PageOfTheWord { Start = start, Pages = [.. told.Select(t => t.Page)], Places = places, Part = part, Others = [.. told.Select(t => t.Others)] }, start, .. told.Select(t => Later(t.Page))]).Fill(), .. buttons],
            places,
            Ask("What does Fox need? Tap a word. Then bring the right thing.", "chess,Monday", "Listen again. Tap the word."),
            Ask("", "goggles,Wednesday"), Ask("", "drum,Friday"), Ask("", "bike,Saturday"), Ask("", "bike,Sunday"), Ask("", "toothbrush,every day"));
        // The goals only refer to these pages through Follows and don't contain them, so without
        // this loop they would be in no scene. Added last, they lie over the page, the buttons and
        // the things.
        foreach (var place in wanted) scene.Add(place.Near);
        return scene;
    }
}
