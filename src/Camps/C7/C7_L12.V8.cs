/*
 * Builds V8, a quiz of ten picture questions, and the party page that closes it. Small helpers
 * each return a triple of word, x and picture; Asked and Among turn such triples into spots on a
 * backdrop and add the answer, the reply and the picture that follows it. The egg runs through
 * those following pictures: its crack count rises from 1 to 7 over the first seven questions, and
 * the last three show no egg. The counts are written out in the calls, so only the order of the
 * questions keeps the cracking in step.
 */
namespace Kestova.Camps;

// The egg from Owl's book: with each answer it cracks a little more.
public sealed partial class C7_L12
{
    /// <summary>
    /// Offsets from the middle of the egg, and a turn for each crack. Egg takes them from the
    /// front, so their order is the order in which they appear: changing it changes an egg that has
    /// already been seen, while adding one at the end does not.
    /// </summary>
    static readonly (float X, float Y, float Turn)[] cracks =
        [(20, 150, 0), (-90, 60, 30), (90, 30, -20), (-10, -30, 10), (-110, -80, -30), (100, -110, 40), (10, -150, 0), (-60, 180, 50), (70, 110, -50), (-50, -10, 70)];

    /// <summary>
    /// Takes the first so many cracks: 0 gives a whole egg, and a number above the ten entries
    /// simply gives all ten. The offsets are squeezed by .75 across and .85 upwards to stay on the
    /// shell. At x = -60 the first crack (20, 150) lands at -60 + 15 = -45 and -120 + 127.5 = 7.5.
    /// The cracks come last in the list so that the shell and its dots don't cover them.
    /// </summary>
    static Node Egg(int cracked, float x = -700) => AsOne(
    [
        Oval(x, -335, 330, 70, "#6B8F4E40"),
        Oval(x, -110, 370, 480, "#FFFDF4", "#F4DDB0"),
        Dots(66, (-80, 104, "#FF8FB8"), (72, -24, "#58BFFF"), (-56, -160, "#7FC79A"), (48, 152, "#FFC93C")).At(x, -110),
        .. cracks.Take(cracked).Select(at => Stroke("M 0 0 L 26 34 L 4 58 L 34 92", 11, "#8A6A45", "#6B4E30").Turned(at.Turn).At(x + at.X * .75f, -120 + at.Y * .85f)),
    ]);

    /// <summary>
    /// Heights are fixed and only x can be chosen. The post comes first, so the box covers its top
    /// end; the balloon is painted on the front.
    /// </summary>
    static Node LetterBox(float x) => AsOne(
        Box(x, -260, 64, 290, 12, "#A9704A", "#7F4E30"), Box(x, 10, 430, 330, 46, "#3D9BFF", "#2467B8"), Box(x, 84, 350, 44, 16, "#15315E"),
        Box(x, -42, 430, 226, 46, "#3D9BFF", "#2467B8"), Pic("🎈", x, -42, 130));

    /// <summary>
    /// The x is used twice, for the friend and for the spot that Among lays round it, so that the
    /// two can't drift apart. The same holds for the helpers below.
    /// </summary>
    static (string, float, Node) Held(string what, float x, string who, Sprite thing, float size = 1.3f) => (what, x, Friend(who, x, Pose.Carry, size, -410, thing));

    /// <summary>
    /// The table comes before the thing, which therefore stands in front of it.
    /// </summary>
    static (string, float, Node) OnTable(string what, float x, Sprite thing) => (what, x, AsOne(Table(x, -430, 500, 250), Pic(thing, x, -20, 380)));

    /// <summary>
    /// Its word is fixed, so a question can use it once among its choices. The candle reaches down
    /// to 180 - 130 = 50 and the cupcake up to -50 + 160 = 110, so one sticks in the other. Shining
    /// is put on these two and not on the table.
    /// </summary>
    static (string, float, Node) Burning(float x) => ("candle", x, AsOne(Table(x, -430, 500, 250), Pic("soft light", x, 120, 1100),
        AsOne(Pic("🧁", x, -50, 320), Pic("🕯️", x, 180, 260)).Shining()));

    /// <summary>
    /// Not turned to the right, unlike Runner: the flag in the cycling question is on the left, at
    /// -880, and the first rider is the one nearest to it, at -520.
    /// </summary>
    static (string, float, Node) Cyclist(string place, float x, string who) => (place, x, Friend(who, x, Pose.RideABike, .95f, -400));

    /// <summary>
    /// Turned to the right, where the flag of the last question stands at 900. The x has to fit the
    /// place: the first, at 560, is closest to it.
    /// </summary>
    static (string, float, Node) Runner(string place, float x, string who) => (place, x, Friend(who, x, Pose.Run, 1.15f).FacingRight());

    /// <summary>
    /// The queue in V8 starts at the ice cream on the left, so a smaller x means an earlier place.
    /// Mouse gets a size of 1.4 instead of the usual 1.1.
    /// </summary>
    static (string, float, Node) Waiting(string place, float x, string who, float size = 1.1f) => (place, x, Friend(who, x, Pose.Walk, size, -410));

    // The winner stands in the middle, and higher than the others.
    static (string, float, Node) OnStep(string place, string who, int step)
    {
        // The step counts from the lowest, not from the winner: 0 is third place on the right and
        // 50 high, 1 is second on the left and 130 high, 2 is first in the middle and 210 high.
        // Any other number would land in the middle, too.
        var (x, high) = (step switch { 0 => 540, 1 => -540, _ => 0 }, 50 + step * 80);
        // The block is 40 taller than the step and set 20 lower, so its top is exactly at Ground +
        // high, where the friend stands, and its foot is 40 below the ground. Steps are 540 wide
        // and 540 apart, so they touch.
        return (place, x, AsOne(Box(x, Ground + high / 2 - 20, 540, high + 40, 6, "#D9A873", "#A87443"), Box(x, Ground + high - 8, 540, 26, 6, "#F0C895"), Friend(who, x, Pose.Stand, 1.05f, Ground + high).Shining()));
    }

    /// <summary>
    /// The word is "date" whatever the calendar shows, so the page may be the answer or merely one
    /// of the wrong choices.
    /// </summary>
    static (string, float, Node) OnTheWall(float x, string month, string day) => ("date", x, OnANail(month, day, x, 60, 360));

    /// <summary>
    /// Among with nothing extra in the scene.
    /// </summary>
    static QuestionPage Asked(Backdrop place, string line, string answer, string reply, Node then, params (string What, float X, Node Shown)[] three) =>
        Among([], place, line, answer, reply, then, three);

    /// <summary>
    /// What is there already comes before the spots and so lies behind them. Each triple becomes a
    /// spot of 460 by 620 round its own x, named by its word; the answer has to be the word of one
    /// of them. Despite its name, the last parameter takes any number, and the final question
    /// passes four.
    /// </summary>
    static QuestionPage Among(IEnumerable<Node> there, Backdrop place, string line, string answer, string reply, Node then, params (string What, float X, Node Shown)[] three) =>
        new QuestionPage(line, answer, View(place, 1.3f, 0, 40, [.. there, .. three.Select(one => Spot(one.What, one.X, -40, 460, 620, one.Shown, []))]), reply).Then(then);

    // It flies towards the middle.
    static Node[] FinishFlag(float x) => [Box(x, 0, 18, 700, 9, "#A9704A"), x < 0 ? Pic("🏁", x + 90, 250, 260).Mirrored() : Pic("🏁", x - 90, 250, 260)];

    // Bear's, with its door.
    static Node[] House(float door) =>
    [
        Box(-500, 165, 1400, 1100, 0, "#FBE0BC", "#E9BE8E"), Box(185, 165, 50, 1100, 0, "#FFFFFF", "#E8D2AE"),
        Box(-460, 475, 1460, 130, 30, "#E07A62", "#C45F4A"), Box(door, -30, 560, 800, 20, "#8A5A3C"), Box(door, -30, 490, 740, 16, "#3D9BFF", "#2467B8"),
    ];

    // The egg is at the party before anybody knows who is in it.
    public Node V8()
    {
        // Each question's last picture carries the next crack count. Whoever moves, adds or drops
        // one of the first seven has to renumber the Egg calls, or the egg would heal between two
        // questions.
        var quiz = AskOnPages(Place.Garden, "owl",
            Asked(new(Place.Kitchen, Mood.Night), "Blow, and make a wish!", "candle", "The egg has wished for a hat!",
                Close(Place.Kitchen, Mood.Night, Pic("soft light", 430, 130, 1500).Leaves(.5f), Egg(1, -230).Sized(1.3f), Pic("🎩", -300, 700, 400).Moves(-300, 260, .8f, .4f),
                    Pic("🧁", 430, -170, 520), Box(430, 130, 74, 190, 20, "#FFF6E4", "#F2CFA0"), Box(430, 235, 10, 36, 5, Color.Ink),
                    Pic("🔥", 430, 295, 130).Leaves(.5f), Pic("smoke", 440, 340, 190).Comes(.5f)),
                Held("present", -610, "fox", "🎁"), Burning(0), OnTheWall(610, "June", "1")).Or("🎩"),
            Asked(new(Place.Garden), "\"Dear Fox, please come at three.\" What is that?", "invitation", "Fox is here already. It's two!",
                Close(Place.Garden, [.. House(-1300), Box(-680, 80, 420, 350, 10, "#8FCDF5", "#CDEBFF"), Near("window", -680, 60, 520),
                    Clock(2, 0, -160, 90, 500), Egg(2, 760), Friend("fox", 380, Pose.Cheer, 1.4f, -430)]),
                Held("present", -610, "fox", "🎁"), Held("invitation", 0, "mouse", Invitation, 1.7f), Burning(610)).Or("🎂"),
            Among(FinishFlag(-880), new(Place.SchoolYard), "Nobody is faster. Here's the gold!", "first", "Rabbit is first. But look who's rolling in!",
                Close(Place.SchoolYard, Friend("rabbit", 470, Pose.Cheer, 1.25f, -430), Pic(First, 470, -200, 260),
                    AsOne(Egg(3, 0).At(0, 110)).Sized(1.3f).At(-900, -90).Moves(-280, -90, .1f, 1.2f).Turns(-330, .1f, 1.2f)),
                Cyclist("first", -520, "rabbit"), Cyclist("second", 50, "panda"), Cyclist("third", 620, "fox")),
            Asked(new(Place.Party, Mood.Evening), "Pull the ribbon. What's inside?", "present", "A mouse! She was cold outside.",
                Close(Place.Party, Mood.Evening, Friend("mouse", -60, Pose.Cheer, 1.6f, -220, wears: "woolly-hat").InAHole(),
                    Box(-60, -260, 620, 360, 26, "#FFC93C", "#F0A020"), Box(-60, -260, 110, 360, 0, "#F2504B", "#C9302E"),
                    AsOne(Box(0, 0, 680, 110, 26, "#FFD768", "#F2B02C"), Box(0, 0, 110, 110, 0, "#F2504B", "#D13A36"), Pic("🎀", 0, 120, 230))
                        .Sized(.8f).At(-60, 100).Moves(-560, 230, .1f, .5f).Turns(24, .1f, .5f), Egg(4, 620)),
                Burning(-620), ("present", 20, Pic("🎁", 20, -110, 620).Turns(5, .3f, .2f).Turns(-5, .6f, .2f).Turns(5, .9f, .2f).Turns(0, 1.2f, .2f)), Held("invitation", 640, "fox", Invitation)).Or("🎂"),
            Asked(new(Place.Classroom), "A day and a month: write it at the top of your letter.", "date", "The third of May. That's today!",
                Close(Place.Classroom, OnANail("May", "3", 380, 20, 500),
                    // It wants to learn, too.
                    AsOne(Egg(5, -400), Pic("👓", -400, 10, 330)).At(0, 130).Bobs(0, 60, .1f).Bobs(0, 60, .9f), Table(-400, -440, 800, 260), Pic("📖", -160, -150, 200)),
                OnTable("birthday cake", -610, "🎂"), OnTheWall(0, "May", "3"), Held("present", 610, "mouse", "🎁", 1.7f)).Or("🕯️"),
            Among([Table(-760, -430, 360, 250), Pic("🍦", -760, 40, 480)], new(Place.Park, Mood.Evening),
                "Bear and I are in front of her. Who is third?", "third", "Mouse is third. Her ice cream is bigger than her!",
                Close(Place.Park, Mood.Evening, Friend("mouse", -380, Pose.Cheer, 1.7f, -430).Feels(Feeling.Yummy), Pic("🍦", 200, 10, 980), Egg(6, 730)),
                Waiting("first", -330, "bear"), Waiting("second", 150, "pip"), Waiting("third", 630, "mouse", 1.4f)),
            Asked(new(Place.Kitchen), "It's sweet, it's round, and it has candles on it.", "birthday cake", "Oh no! The egg has sat down on it.",
                Close(Place.Kitchen, Pic("🎂", -60, -110, 700), Egg(7, -60).At(0, 310), Friend("bear", 620, Pose.Head, 1.1f).Feels(Feeling.Surprised)),
                Held("present", -610, "mouse", "🎁", 1.7f), Held("birthday cake", 0, "bear", "🎂", 1.5f), OnTheWall(610, "July", "12")).Or("🎈"),
            Asked(new(Place.Playground, Mood.Evening), "Owl is first. Who gets the silver medal?", "second", "Jun is second, and his medal is a mirror!",
                Close(Place.Playground, Mood.Evening, Pic("soft light", 330, 0, 1700), Friend("jun", -430, Pose.Wave, 1.35f).Shining(),
                    AsOne(Oval(330, -20, 760, 760, "#E9EFF7", "#A9B6C9"), Oval(330, -20, 660, 660, "#F7FAFF", "#C9D5E4"), Pic("👦🏻", 330, -20, 460)).Shining()),
                OnStep("third", "mei", 0), OnStep("second", "jun", 1), OnStep("first", "owl", 2)),
            Asked(new(Place.Street, Mood.Evening), "It flies through the letter box and says: Come!", "invitation", "Stop, Bear! One is enough.",
                Close(Place.Garden, Mood.Evening, [.. House(-330), Box(-330, 40, 360, 90, 14, "#FFE07A", "#F2B33C"), Box(-330, 40, 300, 40, 10, "#15315E"),
                    Pic(Invitation, -330, 120, 250).Turned(-12), Box(-330, 5, 360, 44, 12, "#FFE07A", "#F2B33C"), Box(-330, -60, 330, 90, 0, "#3282DE"), Oval(-135, -70, 46, 46, "#FFE07A", "#E0A52F"),
                    AsOne(new Vector2[] { new(20, 130), new(260, 300), new(560, 330), new(830, 190) }
                        .Select((to, i) => Pic(Invitation, -330, 40, 260).Moves(to.X, to.Y, .1f, .9f).Turns(30 - i * 25, .1f, .9f))),
                    Friend("bear", 560, Pose.Head, 1.05f, -430).Feels(Feeling.Surprised)]),
                Burning(-610), Held("date", 0, "owl", "calendar January 3"), OnTable("invitation", 610, Invitation)).Or("🎂"),
            Among(FinishFlag(900), new(Place.Meadow, Mood.Evening), "One step behind the winner! Who is second?", "second", "The cat is second. Now she needs a sofa.",
                View(Place.LivingRoom, Mood.Night, 1.3f, 0, 40, Furniture("sofa", -160, -270, 2.3f), Friend("🐈", -160, Pose.Sleep, 2, -170), Pic(Second, -60, -230, 280)),
                Runner("fourth", -690, "🐖"), Runner("third", -265, "🦆"), Runner("second", 145, "🐈"), Runner("first", 560, "🐕")));
        // Pip comes before Shell in the list, so the shell hides her lower half and she seems to
        // sit in it; the dots follow, since they belong on the shell.
        return WithCounter(quiz, Page(Place.Garden,
            new Confetti(),
            Friend("pip", 0, Pose.Cheer, 1.45f, -230).Meant(), Shell(0, 700), Dots(80, (-200, -140, "#FF8FB8"), (20, -190, "#58BFFF"), (220, -130, "#FFC93C"), (-90, -280, "#7FC79A"), (140, -290, "#FF8FB8")),
            Pic("🎂", -380, -235, 260),
            Friend("owl", -690, Pose.Clap, 1.1f), Friend("bear", 640, Pose.Clap, 1.1f)))
            .Ends("pip", "Crack! Here I am! Where's my cake?");
    }
}
