/*
 * Draws a cinema and plays two lessons in it: a story about a fox who comes hours too early, and a
 * quiz about the words film, cartoon, start, end and poster. Small helpers return single nodes,
 * and room helpers such as Rows, Beside and GoingHome set them in a View, with the caller's own
 * pieces among them. Order in those lists is depth: a later piece covers an earlier one, so
 * Balcony puts its rail after the guests and Shown puts the dark heads after the film. V1 and V2
 * string these rooms together. Null pieces are allowed, which lets a room leave out its beam or
 * projector.
 */
namespace Kestova.Camps;

// Fox in the cinema, from the front and from behind. He is in the film, too.
public sealed partial class C7_L08
{
    /// <summary>
    /// Width, height and corner all grow with size, so a row must be spaced to match. At size 1 a
    /// seat is 300 wide and rows put them 350 apart, leaving a gap of 50; at .7 it is 210 wide and
    /// 250 apart, leaving 40. A bigger size without wider spacing makes neighbours overlap.
    /// </summary>
    static Node Seat(float x, float y, float size) => Box(x, y, 300 * size, 400 * size, 70 * size, "#D0506A", "#8E2F45");

    /// <summary>On a wall, or beside the aisle.</summary>
    static Node Lamp(float x, float y, float size = 74) => AsOne(Glow(x, y, size * 7), Oval(x, y, size, size * 1.5f, "#FFF6C9", "#FFC93C"));

    /// <summary>
    /// Counts minutes since midnight, so the hour and the minute need no separate tests. The limit
    /// is 465: 7:40 gives 460 and the lamps stay on, 7:45 gives 465 and the film runs. Rows asks
    /// this both for the hall's colours and for the beam, so the two change together. Hours are on
    /// the 24-hour clock, and a time just after midnight counts as before the film.
    /// </summary>
    static bool Runs(int hour, int minute) => 60 * hour + minute >= 7 * 60 + 45;

    /// <summary>The hall behind the audience: lamps on its walls until the film starts, and then the projector over the balcony.</summary>
    static Node Hall(bool runs) => AsOne(
        Box(0, 60, 1980, 1000, 0, runs ? "#3B2C68" : "#9A5C8E", runs ? "#1D1540" : "#5E3468"),
        AsOne(SideBySide(5, 440).Select(x => AsOne(Box(x, 40, 300, 520, 40, runs ? "#49377C" : "#B2709F", runs ? "#281D52" : "#74437B"), runs ? Oval(x, 215, 60, 90, "#7A5F9E", "#4A3A70") : Lamp(x, 215, 60)))),
        AsOne(SideBySide(11, 190).Select(x => Seat(x, 420, .42f))),
        Box(0, 345, 1980, 130, 0, runs ? "#7A2A4A" : "#C94B62", runs ? "#48183A" : "#8E2F45"), Box(0, 412, 1980, 20, 0, "#FFD84F", "#C98A2B"), Box(0, 282, 1980, 14, 0, "#FFD84F", "#C98A2B"),
        runs ? AsOne(Box(130, 478, 190, 90, 20, "#1B1430"), Oval(130, 474, 96, 60, "#FFFFFF", "#DDEBFF")) : null);

    /// <summary>From the projector over everybody's head.</summary>
    static Node Beam() => Cut("M 100 -474 H 160 L 1300 600 H -1000 Z", 0, "#E6F0FF60", "#BFD8FF08");

    /// <summary>The audience, as the screen sees it, and a clock that tells how long it still has to wait.</summary>
    static Node Rows(int hour, int minute, params IEnumerable<IPiece?> with) => View(Place.Theatre, Mood.Night, 1.8f, 0, 60,
    [
        Hall(Runs(hour, minute)), Box(0, -450, 1980, 190, 0, "#7A3550", "#4A1E38"),
        AsOne(SideBySide(8, 250).Select(x => Seat(x, -10, .7f))),
        AsOne(SideBySide(6, 350).Select(x => Seat(x, -190, 1))),
        AsOne(SideBySide(6, 350).Select(x => AsOne(Glow(x + 175, -372, 190), Oval(x + 175, -376, 44, 26, "#FFF6C9", "#FFC93C")))),
        Runs(hour, minute) ? Beam() : null,
        DigitalClock(hour, minute, 710, 312, 360),
        .. with,
    ]);

    /// <summary>The hall from the side. When the film runs, its beam flies over the seats.</summary>
    static Node Beside(bool runs, params IEnumerable<IPiece?> with) => View(Place.Theatre, Mood.Night, 1.8f, 0, 60,
    [
        Box(0, 60, 1980, 1000, 0, runs ? "#33265E" : "#7A5CA8", runs ? "#1D1540" : "#4A3274"),
        AsOne(Enumerable.Range(0, 4).Select(i => Lamp(-730 + i * 330, 330 - i * 30, 60 - i * 6))),
        Cut("M -1000 250 L 420 210 L 1000 380 V 700 H -1000 Z", 0, "#7A3550", "#3E1830"),
        Cut("M 410 -340 L 1000 -560 V 400 L 410 230 Z", 20, "#2B2340"), Cut("M 440 -310 L 1000 -510 V 350 L 440 205 Z", 10, "#FFFFFF", "#DCE9FF"),
        runs ? Cut("M -1000 -470 V -430 L 440 205 V -310 Z", 0, "#F4F8FF70", "#F4F8FF28") : null,
        AsOne(new[] { -730f, -210 }.Select(x => AsOne(Box(x - 190, -70, 110, 560, 50, "#D0506A", "#8E2F45").Turned(-6), Box(x, -225, 400, 110, 50, "#E0647C", "#A03A52"), Box(x, -335, 70, 120, 10, "#4A2238")))),
        .. with,
    ]);

    /// <summary>Up on the balcony, behind its rail.</summary>
    static Node Balcony(int hour, int minute, params IEnumerable<IPiece?> with) => View(Place.Theatre, Mood.Night, 1.8f, 0, 60,
    [
        Box(0, 60, 1980, 1000, 0, "#8A5CA8", "#4F3274"),
        AsOne(SideBySide(4, 560).Select(x => AsOne(Box(x, 100, 330, 900, 160, "#9E70BC", "#5E3F86"), Lamp(x, 230)))),
        DigitalClock(hour, minute, 690, 330, 400),
        .. with,
        Box(0, -400, 1980, 330, 0, "#D0506A", "#7E2B45"), AsOne(SideBySide(7, 290).Select(x => Oval(x, -400, 190, 190, "#E0647C", "#A03A52"))), Box(0, -235, 1980, 50, 20, "#FFD84F", "#C98A2B"),
    ]);

    /// <summary>The screen, as whoever sits in the last row sees it: over the heads of the others.</summary>
    static Node Shown(IReadOnlyList<Sprite> heads, params IEnumerable<IPiece?> film) => new Node("page")
    {
        With =
    {
        new Backdrop(Place.Theatre),
        Box(0, 0, 1960, 1120, 0, "#241C3D", "#15102A"),
        AsOne(new[] { -1, 1 }.Select(side => AsOne(new[] { 880, 935 }.Select(x => Box(side * x, 130, 60, 1000, 26, "#B23A55", "#4A1830"))))),
        Group("screen", 0, 95, 1700, 830, [new Shape { Color = "#F2F7FF", Radius = 26, Touchable = false }, new Mask { Radius = 26 }, .. film]),
        Heads(heads, 330, -345, 330),
        AsOne(SideBySide(6, 330).Select(x => Box(x, -530, 285, 340, 66, "#6E2A3E", "#3E1826"))),
        AsOne(SideBySide(7, 330).Select(x => Lamp(x, -450, 26))),
    }
    }.Fill();

    /// <summary>Dark against the light of the film.</summary>
    static Node Heads(IReadOnlyList<Sprite> heads, float apart, float y, float size) =>
        AsOne(heads.Zip(SideBySide(heads.Count, apart), (head, x) => Named("head", Pic(head, x, y, size).Lit("#0E0920"))));

    /// <summary>The lamps are on again.</summary>
    static Node GoingHome(params IEnumerable<IPiece?> with) => View(Place.Theatre, 1.8f, 0, 60,
    [
        Box(0, 110, 1960, 900, 0, "#9A7FD0", "#6A4FA0"),
        AsOne(SideBySide(4, 480).Select(x => AsOne(Oval(x, 440, 420, 300, "#FFF3B830"), Oval(x, 470, 210, 130, "#FFF6C9", "#FFC93C")))),
        AsOne(SideBySide(6, 350).Select(x => Seat(x, -170, 1))),
        .. with,
    ]);

    /// <summary>
    /// The middle is lifted by a little less than half the size, so a bag of any size stands on the
    /// floor and sinks in only slightly. At 760 the middle is 349.6 above Feet and half the picture
    /// is 380, so about 30 reaches below; at 220 it is about 9.
    /// </summary>
    static Node Popcorn(float x, float size) => Pic("🍿", x, Feet + size * .46f, size);

    /// <summary>
    /// The film in the story is the fox himself, asleep beside his full bag, and the bear's last
    /// line in V1 depends on that. The yellow ground is 1800 by 900, larger than the 1700 by 830
    /// screen in Shown, so no bare edge shows. Asleep gets its own height here because the fox sits
    /// in the picture and not on the stage floor.
    /// </summary>
    static Node DrawnFox() => AsOne(Box(0, 0, 1800, 900, 0, "#FFE58A"), AsOne(SideBySide(5, 380).Select(x => Seat(x, -260, 1.1f))), Asleep(0, 1.35f, -440).Meant(), Pic("💤", 230, 250, 230), Pic("🍿", 480, -130, 560));

    // In his seat, wherever he is.
    static Node Asleep(float x, float size, float y = Feet) => Friend("fox", x, Pose.Sit, size, y).Feels(Feeling.Asleep);

    /// <summary>
    /// The heads in front of the screen, shared by V1 and V2. Heads takes the number of places from
    /// this list, so another head moves the others along and needs no other change. The fox is not
    /// among them, because in V1 he is asleep on the screen while they watch.
    /// </summary>
    static readonly Sprite[] all = ["🐻", "🐼", "🐰", "🐥"];

    /// <summary>
    /// Each page pairs its spoken lines with one picture, and the pages follow the clock: 4:15,
    /// 6:50, 7:00, 7:40 and 7:45. Only the last of these passes Runs, so the hall turns dark just
    /// when Pip says that it starts. Beside is told false by hand, and Balcony is bright at
    /// whatever time it shows. To move the start of the film, change Runs, the clocks and the
    /// spoken times together.
    /// </summary>
    public Node V1() => Story(
        ([("pip", "Look at the poster! A new cartoon!")],
            View(Place.Street, 1.3f, 0, 60, CinemaFront(-490), Sheet(230, 0, 1.4f), Friend("pip", 720, Pose.Point, 1.4f, Feet))),
        ([("bear", "The film starts at seven forty-five."), ("pip", "When does it end?")],
            View(Place.Street, Mood.Day, 1.7f, Friend("bear", -540, Pose.Point, 1.35f, Feet).FacingRight(), Sheet(0, 50, 1.35f), Friend("pip", 540, Pose.Think, 1.5f, Feet))),
        ([("bear", "At nine. Then we're having cake.")],
            View(Place.LivingRoom, Mood.Night, 1.5f, 0, 60, DigitalClock(9, 0, 640, 350, 460), Friend("bear", -500, Pose.Cheer, 1.3f, Feet), Table(170, -300, 900, 260), Pic("🎂", 130, 190, 440))),
        ([("fox", "A quarter past four! I must hurry!")],
            View(Place.Street, Mood.Day, 1.7f, Flat("door", -330, 30, 860, 980, "#C98E5C", 30), Flat("glass", -330, 30, 760, 880, "#CFEFFF", 20), FromBehind(Sheet(-330, 30, 1.6f)),
                Oval(-330, -63, 370, 370, Color.Clear).Edged(16, Color.Red).Comes(.8f), Friend("fox", 330, Pose.Point, 1.4f, -410).Feels(Feeling.Surprised),
                Pic("🍿", 780, -240, 330))),
        ([("fox", "I'm first!")], Rows(4, 15, Friend("fox", -420, Pose.Sit, 1.35f, Feet).Feels(Feeling.Proud), Popcorn(230, 760))),
        ([("fox", "A white wall. What a slow film!")], Beside(false, Friend("fox", -200, Pose.Sit, 1.35f, Feet).FacingRight().Feels(Feeling.Bored), Pic("🍿", -720, 20, 400))),
        ([("fox", "Nothing's happening. But the picture is very clean.")], Balcony(6, 50, Friend("fox", -230, Pose.Eat, 1.6f, -560, "🍿").Feels(Feeling.Bored).Meant(), Pic("🍿", 330, -50, 360))),
        ([("mouse", "Fox? The film starts at seven forty-five!"), ("fox", "So this isn't the film?")],
            Rows(7, 0, Friend("fox", -460, Pose.Sit, 1.3f, Feet).Feels(Feeling.Surprised), Popcorn(-60, 220), Friend("mouse", 300, Pose.Sweep, 1.6f, Feet).Does(Pose.Stand, 3))),
        ([("fox", "Good. I can shut my eyes for one minute.")],
            Rows(7, 40, Asleep(-60, 1.35f), Pic("💤", 230, 300, 230).Comes(1), Popcorn(560, 300))),
        ([("pip", "Shh! It's starting!")],
            Rows(7, 45, Friend("bear", -750, Pose.Sit, 1.1f, Feet), Friend("rabbit", 430, Pose.Sit, 1.1f, Feet),
                Friend("pip", 760, Pose.Hush, 1.15f, Feet), Asleep(-160, 1.15f))),
        ([("bear", "Look, he hasn't eaten his popcorn!")], Shown(all, DrawnFox())),
        ([("fox", "I'm ready! When does it start?"), ("pip", "Fox, this is the end!")],
            View(Place.Theatre, Mood.Night, 1.6f, 0, 60, Panel("screen", 0, 150, 1560, 860, "#5B6FD6", Text("The End", 230, 0, 265, 1100, color: Color.White, weight: 800)),
                Friend("fox", -400, Pose.WakeUp, 1.17f, Feet), Friend("pip", 440, Pose.Laugh, 1.35f, Feet), Pic("🍿", 20, -290, 280).Turned(76))),
        ([("fox", "What is the cartoon about?"), ("bear", "A fox who sleeps in the cinema!")],
            View(Place.Street, Mood.Evening, 1.6f, Friend("fox", -480, Pose.Ask, 1.4f, Feet).Feels(Feeling.Surprised, 3.6f), Friend("bear", 300, Pose.Laugh, 1.35f, Feet), Friend("pip", 760, Pose.Laugh, 1.1f, Feet))));

    /// <summary>Lamps around its name, and a door for bears.</summary>
    static Node CinemaFront(float x) => AsOne(
        Box(x, 70, 880, 1000, 16, "#D8465C", "#A92F47"),
        AsOne(new[] { -105f, 105 }.Select(side => AsOne(Box(x + side, -80, 204, 640, 14, "#FFD84F", "#E79B34"), Box(x + side, -60, 150, 540, 10, "#5A3F86", "#2E2050"), Oval(x + side * .35f, -100, 26, 90, "#FFF3C4")))),
        AsOne(new[] { -325f, 325 }.Select(side => AsOne(Box(x + side, -40, 190, 300, 14, "#FFF7DC"), Pic(side < 0 ? "🐴" : "🐳", x + side, -40, 150)))),
        Box(x, 350, 930, 230, 40, "#3B2F55", "#241C3D"), Text("CINEMA", 150, x, 350, 800, color: "#FFE08A", weight: 800),
        AsOne(SideBySide(10, 92).SelectMany(at => new[] { 455f, 245 }.Select(y => Oval(x + at, y, 34, 34, "#FFF6C9", "#FFC93C")))));

    /// <summary>
    /// A clock face seen from behind tells another time, and the fox falls for it in V1. The hour
    /// hand of 7:45 stands at 7.75 and its mirror image at 12 - 7.75 = 4.25, while minute 45
    /// becomes 15, so he reads a quarter past four. The node passed in is itself changed and
    /// returned, not copied, so hand over a freshly made one; a second call would turn it back.
    /// </summary>
    static Node FromBehind(Node sheet)
    {
        // Only the sign of X changes, so the size the sheet already has is kept: a scale of 1.6
        // becomes -1.6 across and stays 1.6 upwards. Setting it to -1 would lose that size.
        sheet.Scale = new(-sheet.Scale.X, sheet.Scale.Y);
        return sheet;
    }

    // What is on, as large as any screen wants it.
    static Node Rider() => AsOne(Landscape(Place.Desert, 1.1f, 0, 30), Pic("🌵", 560, -60, 430).Moves(-560, -60, .2f, 2), Friend("zarir", -60, Pose.RideAHorse, 1.15f, -330).Meant());

    /// <summary>
    /// The mouse and the bus share one group, so a single move carries both and they stay 480
    /// apart, as if one pushed the other. The town is outside the group and stands still behind
    /// them. At .92 of its size it is still about 1820 wide, more than the 1700 of the screen in
    /// Shown, so its sides stay hidden.
    /// </summary>
    static Node Drawing(float from, float to) => AsOne(DrawnTown("#BDE8F7").Sized(.92f).At(0, -140),
        Group("pushes", from, 0, 0, 0, Pic(DrawnMouse, -330, -60, 430), Pic(DrawnBus, 150, -40, 620)).Moves(to, 0, .2f, 2.5f));

    /// <summary>Of lines and colours, as wide as the stage.</summary>
    static Node DrawnTown(Color sky) => AsOne(Box(0, 130, 1980, 900, 0, sky, "#FFF7DC"),
        AsOne(SideBySide(7, 300).Select((x, i) => AsOne(
            Flat("house", x, 70 + i % 3 * 40, 270, 500 + i % 3 * 80, new Color[] { "#FFC2D4", "#FFE08A", "#C9EBC0", "#D6C8F5" }[i % 4], 8).Edged(12, Ink),
            Flat("window", x - 60, 180, 64, 80, "#FFFFFF", 4).Edged(10, Ink), Flat("window", x + 60, 180, 64, 80, "#FFFFFF", 4).Edged(10, Ink)))),
        Flat("road", 0, -340, 1980, 420, "#AEB6C6", 0).Edged(12, Ink));

    /// <summary>
    /// The halves come last and so hide the numbers until they part. Each is 870 wide with its
    /// middle 430 from the centre, so they overlap by 10 and no slit shows, and together they reach
    /// 865 to each side, past the screen's 850. Opened to 1120, their inner edges stand at 685,
    /// which leaves a strip of curtain on both sides.
    /// </summary>
    static Node Curtain() => AsOne(Box(0, 0, 1800, 900, 0, "#FFF1B8"), Text("3 2 1", 330, 0, 0, 1000, weight: 800), AsOne(new[] { -1, 1 }.Select(side => Pic(Folds, side * 430, 0, 870).Lit("#E5484D").Moves(side * 1120, 0, .5f, 1.2f))));

    /// <summary>
    /// Like the other drawn films it is laid out around its own middle. The lower edge is at -450,
    /// so the two who bow stand 60 above it at -390, whatever Feet is on the stage.
    /// </summary>
    static Node TheEnd() => AsOne(Box(0, 0, 1800, 900, 0, "#5B6FD6", "#3A4CB0"), Text("The End", 220, 0, 310, 1400, color: Color.White, weight: 800).Meant(), Friend("fox", -360, Pose.Bow, .95f, -390).Meant(), Friend("bear", 360, Pose.Bow, .92f, -390).Meant());

    /// <summary>The wall beside the cinema's door.</summary>
    static Node Front(Color wall) => AsOne(Box(0, 130, 1980, 900, 0, wall, wall.Darker(.25f)),
        AsOne(SideBySide(4, 610).Select(x => AsOne(Box(x, 90, 66, 820, 12, wall.Lighter(.25f), wall.Darker(.1f)), Lamp(x, 330)))),
        AsOne(SideBySide(15, 130).Select(x => Oval(x, 440, 40, 40, "#FFF6C9", "#FFC93C"))), Box(0, -285, 1980, 84, 12, wall.Lighter(.25f), wall.Darker(.3f)));

    /// <summary>The hall, just before it starts.</summary>
    static Node InTheDark() => AsOne(Box(0, 0, 1980, 1100, 0, "#5A4490", "#2A1E52"),
        AsOne(SideBySide(4, 610).Select(x => AsOne(Box(x, 60, 130, 1000, 30, "#6D55A6", "#35276A"), Lamp(x, 330)))), AsOne(SideBySide(7, 290).Select(x => Seat(x, -470, .85f))));

    /// <summary>
    /// Five questions for five words, each word the answer once. First come five pictures that
    /// explain the same words, handed to LooksFirst at the end of the chain. A new word needs a
    /// sprite in Thing, a question and a picture there.
    /// </summary>
    public Node V2()
    {
        // The name does two jobs: it picks the sprite, and it is what a page's answer refers to.
        // On the first page the answer is "cartoon", so one Thing in that view must have exactly
        // this name. The three places -610, 0 and 610 suit pictures of 610, which then just touch.
        static Node Thing(string name, float x, params IReadOnlyList<IPiece?> found)
        {
            // The poster is the fallback and has no case of its own, so a name that is not listed
            // here is drawn as a poster too.
            var look = name switch { "film" => Film, "cartoon" => Cartoon, "start" => Start, "end" => End, _ => Poster };
            // Without pieces to find, found is an empty list and the picture becomes a plain
            // Other. With pieces it becomes a Spot, which gets the same sprite as its picture and
            // the pieces as well.
            return found.Count == 0 ? Other(name, look, x, 0, 610) : Spot(name, x, 0, 610, 650, Pic(look, x, 0, 610), found);
        }

        // In each page the text comes first, then the name of the right picture, then the view
        // with three to choose from, then the reply. Then adds the scene that belongs to the
        // answer. The right place changes from page to page, middle, left, right, middle, left, so
        // it can't be learned instead of the word.
        return AskOnPages(new LookThenTap(), Place.Theatre, "owl",
            new QuestionPage("Somebody drew it, and now it moves!", "cartoon", View(Place.LivingRoom, 1.5f, 0, 60, Box(0, -325, 1980, 150, 16, "#D9A066", "#A86E3C"), Thing("film", -610), Thing("cartoon", 0), Thing("end", 610)), "You can draw one, too.")
                .Then(View(Place.Classroom, 1.5f, 0, 60, Panel("paper", 300, 60, 860, 800, "#FFFBEF"), Pic(DrawnMouse, 300, 60, 700).Wobbles(6, .2f).Wobbles(6, 1), Friend("mei", -480, Pose.Hold, 1.4f, Feet, "🖍️").FacingRight())),
            new QuestionPage("It's big and made of paper. Where can you read the time?", "poster", View(Place.Street, Mood.Evening, 1.5f, Front("#D8465C"), Thing("poster", -610), Thing("end", 0), Thing("film", 610)), "Seven forty-five! Read it from the front.")
                .Then(View(Place.Street, Mood.Evening, 1.8f, Sheet(-250, 30, 1.65f), Friend("fox", 400, Pose.Shrug, 1.35f, Feet))),
            new QuestionPage("The curtain is going up. Which picture is the start?", "start", View(Place.Theatre, Mood.Night, 1.3f, 0, 60, InTheDark(), Thing("end", -610), Thing("poster", 0), Thing("start", 610)), "And up goes the curtain!")
                .Then(View(Place.Theatre, 1.5f, 0, 60, Box(0, 140, 1980, 900, 0, "#FFF1B8", "#FFD98A"), Text("3 2 1", 400, 260, 0, 1000, weight: 800), Velvet("#E5484D").Moves(0, 600, .3f, 1.4f), Box(-211, 160, 12, 790, 4, "#C9A46A"), Friend("mouse", -560, Pose.Pull, 1.3f, Feet).AtIt().FacingRight().Feels(Feeling.Effort))),
            new QuestionPage("There are real actors in it, and a real horse. What is it?", "film", View(Place.Street, Mood.Evening, 1.4f, Front("#5E6FC8"), Thing("cartoon", -610), Thing("film", 0), Thing("start", 610)), "Hold on tight, cowboy!")
                .Then(View(Place.Desert, 1.5f, 0, 60, Friend("zarir", -700, Pose.RideAHorse, 1.4f, Feet).Walks(-160, .1f), Pic("🎥", 580, -120, 560))),
            new QuestionPage("The music stops, and the last picture says goodbye.", "end", View(Place.Theatre, Mood.Night, 1.7f, 0, 60, InTheDark(), Thing("end", -610), Thing("film", 0), Thing("start", 610)), "Wake up, Fox!")
                .Then(GoingHome(Friend("fox", -60, Pose.Sit, 1.4f, Feet).Feels(Feeling.Asleep), Pic("💤", 200, 330, 230), Friend("pip", 560, Pose.Shout, 1.4f, Feet))))
            .LooksFirst(
                ([("owl", "It's dark, and everybody is looking at the big screen. It's a film!")], Shown(all, Rider())),
                ([("owl", "Somebody draws every little picture. That's a cartoon.")], Shown(all, Drawing(-300, 330))),
                ([("owl", "Three, two, one … and here we go! That's the start.")], Shown(all, Curtain())),
                ([("owl", "The lights come on, and we go home. That's the end.")],
                    GoingHome(Friend("bear", -560, Pose.Walk, 1.25f, Feet), Friend("panda", -130, Pose.Walk, 1.2f, Feet), Friend("rabbit", 290, Pose.Walk, 1.2f, Feet),
                        Friend("pip", 680, Pose.WakeUp, 1.2f, Feet))),
                ([("owl", "The poster says what is on tonight.")], View(Place.Street, Mood.Evening, 1.6f, Friend("owl", -560, Pose.Point, 1.3f, Feet).FacingRight(), Sheet(60, 40, 1.55f), Friend("fox", 640, Pose.Wave, 1.35f, Feet).Feels(Feeling.Laughs))));
    }
}
