using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The egg from Owl's book: with each answer it cracks a little more.
public sealed partial class C7_L12
{
    static readonly (float X, float Y, float Turn)[] cracks =
        [(20, 150, 0), (-90, 60, 30), (90, 30, -20), (-10, -30, 10), (-110, -80, -30), (100, -110, 40), (10, -150, 0), (-60, 180, 50), (70, 110, -50), (-50, -10, 70)];

    static Node Egg(int cracked, float x = -700) => AsOne(
    [
        Oval(x, -335, 330, 70, "#6B8F4E40"),
        Oval(x, -110, 370, 480, "#FFFDF4", "#F4DDB0"),
        .. new[] { (-100, 130, "#FF8FB8"), (90, -30, "#58BFFF"), (-70, -200, "#7FC79A"), (60, 190, "#FFC93C") }.Select(dot => Oval(x + dot.Item1 * .8f, -110 + dot.Item2 * .8f, 66, 66, dot.Item3, ((Color)dot.Item3).Darker(.06f))),
        .. cracks.Take(cracked).Select(at => Stroke("M 0 0 L 26 34 L 4 58 L 34 92", 11, "#8A6A45", "#6B4E30").Turned(at.Turn).At(x + at.X * .75f, -120 + at.Y * .85f)),
    ]);

    static readonly string[][] teams = [["rabbit", "fox", "panda"], ["pip", "bear", "mouse"], ["owl", "jun", "mei"]];

    static Node Step(string place, float x, int team, Pose pose = Pose.Stand)
    {
        var (who, medal, high, color) = place switch { "first" => (0, First, 250f, "#FFC93C"), "second" => (1, Second, 170f, "#B9C4D6"), _ => (2, Third, 110f, "#D98E5C") };
        Color colour = color;
        return AsOne(Box(x, Ground + high / 2, 360, high, 14, colour.Lighter(.2f), colour.Darker(.1f)), Friend(teams[team][who], x, pose, .8f, Ground + high), Pic(medal, x, Ground + high / 2, Math.Min(high, 190)).Floating());
    }

    // On the party's table.
    static Node Look(string what, float x) => what switch
    {
        "birthday cake" => Pic("🎂", x, 10, 420),
        "present" => Pic("🎁", x, -10, 390),
        "candle" => Pic("🕯️", x, 10, 400),
        "invitation" => Pic(Invitation, x, 20, 400),
        _ => CalendarPage("May", "3", x, 10, 370),
    };

    static IEnumerable<Node> Plays(string what, float x) => what switch
    {
        "birthday cake" => [Pic("🎂", x, 10, 420), Friend("mouse", x, Pose.Cheer, .55f, 170).Meant().Bobs(0, 40, .1f)],
        "present" => [Pic("🧸", x, 100, 290).Floating().Moves(x, 300, .1f, .4f).Wobbles(10, .6f), Pic("🎁", x, -10, 390)],
        "candle" => [Pic("🕯️", x + 70, 10, 400), Friend("bear", x - 170, Pose.Sing, .8f, -190).Meant(), Pic("💨", x - 20, 160, 190).Floating().Moves(x + 50, 160, .1f, .6f)],
        "invitation" => [Pic(Invitation, x, 20, 400).Bobs(0, 90, .1f), Pic("🎈", x - 170, 200, 200).Floating().Moves(x - 200, 330, .2f, 1), Pic("🎈", x + 170, 200, 200).Floating().Moves(x + 200, 350, .3f, 1)],
        _ => [CalendarPage("May", "3", x, 10, 370).Wobbles(6, .1f), Pic("🐣", x, 300, 240).Floating().Comes(.1f).Bobs(0, 40, .3f)],
    };

    static readonly string[] podium = ["second", "first", "third"];

    static QuestionPage Asked(int cracked, Place place, string line, string answer, params string[] three)
    {
        var egg = Egg(cracked);
        var medals = three == podium;
        return new(line, answer, View(new(place), 1.2f + cracked % 3 * .14f, cracked % 2 * 120, 40,
        [
            egg,
            medals ? null : Table(250, Ground, 1380, 170, Strong[cracked % Strong.Length].Lighter(.3f)),
            .. three.Zip(medals ? new float[] { -190, 190, 570 } : [-200, 250, 700], (what, x) => Spot(what, x, medals ? -40 : 10, medals ? 360 : 430, medals ? 600 : 440,
                medals ? Step(what, x, cracked / 3 % 3) : Look(what, x),
                what == answer ? [new Instead { of = egg }, .. medals ? [Step(what, x, cracked / 3 % 3, Pose.Cheer), Pic("💐", x - 130, 480, 190).Floating().Moves(x + 120, 90, 0, .5f)] : Plays(what, x), Egg(cracked + 1).Wobbles(7, .2f)] : [])),
        ]), null);
    }

    // They are still running.
    static QuestionPage Race(int cracked, string line, string answer)
    {
        var egg = Egg(cracked);
        return new(line, answer, View(new(Place.Meadow), 1.4f, 0, 60,
        [
            egg, Box(880, 0, 18, 700, 9, "#A9704A"), Pic("🏁", 800, 250, 260).Floating(),
            .. new[] { ("third", "🦆", -230f, .75f), ("second", "🐈", 180, .85f), ("first", "🐕", 600, .95f) }.Select(r => Spot(r.Item1, r.Item3, -130, 380, 460, Friend(r.Item2, r.Item3, Pose.Run, r.Item4).FacingRight(),
                r.Item1 == answer ? [new Instead { of = egg }, Friend(r.Item2, r.Item3, Pose.Cheer, r.Item4).FacingRight().Bobs(0, 70, .1f), Pic(Second, r.Item3, 230, 230).Floating().Comes(.1f), Egg(cracked + 1).Wobbles(7, .2f)] : [])),
        ]));
    }

    // Everybody waits for Bear's cake, and whoever is found gets a piece.
    static QuestionPage Queue(string line, string answer, string reply) => new(line, answer, View(new(Place.Party), 1.2f, 0, 40,
    [
        Table(-690, Ground, 360, 210), Pic("🎂", -690, -10, 300).Floating(),
        .. new[] { ("first", "rabbit", -290f), ("second", "fox", 180), ("third", "panda", 640) }.Select(w => Spot(w.Item1, w.Item3, -60, 400, 600,
            Friend(w.Item2, w.Item3, Pose.Stand, 1).Looks(-8, 0),
            w.Item1 == answer ? [Friend(w.Item2, w.Item3, Pose.Eat, 1, holds: "🍰").Feels(Feeling.Yummy), Pic("🍰", -690, 60, 170).Floating().Moves(w.Item3, 330, 0, .4f).Moves(w.Item3, 60, .4f, .3f).Leaves(.7f)] : [])),
    ]), reply);

    public Node V4() => AskOnPages(Place.Party, "bear",
        Queue("Nobody is in front of her. Who is first?", "first", "The first piece is for Rabbit!"),
        Queue("Two friends are in front of him. Who is third?", "third", "Panda is third. Is there any cake left?"),
        Queue("Only Rabbit is in front of him. Who is second?", "second", "The second piece is for Fox."),
        Asked(2, Place.LivingRoom, "\"Come to my party!\" What do we get from Bear?", "invitation", "date", "invitation", "candle") with { Reply = "Write the day and the place on the invitation." },
        Asked(3, Place.Classroom, "\"The third of May\": what is that?", "date", "present", "invitation", "date") with { Reply = "That's the date of Pip's birthday!" });

    public Node V8()
    {
        (string Line, string Answer, Place Place, string[] Three)[] asked =
        [
            ("Blow, and make a wish!", "candle", Place.Kitchen, ["present", "candle", "date"]),
            ("\"Dear Fox, please come at three.\" What is that?", "invitation", Place.LivingRoom, ["invitation", "present", "candle"]),
            ("Nobody is faster. Here's the gold!", "first", Place.SchoolYard, podium),
            ("Pull the ribbon. What's inside?", "present", Place.Party, ["candle", "date", "present"]),
            ("A day and a month: write it at the top of your letter.", "date", Place.Classroom, ["date", "birthday cake", "present"]),
            ("The bronze medal hangs round this friend's neck.", "third", Place.Park, podium),
            ("It's sweet, it's round, and candles stand on it.", "birthday cake", Place.Kitchen, ["present", "birthday cake", "date"]),
            ("Silver is nice, too!", "second", Place.Playground, podium),
            ("It flies through the letter box and says: Come!", "invitation", Place.Street, ["candle", "date", "invitation"]),
            ("One step behind the winner: which place is that?", "second", Place.Meadow, podium),
        ];
        var quiz = AskOnPages(Place.Garden, "owl", [.. asked.Select((a, i) => i == 9 ? Race(i, a.Line, a.Answer) : Asked(i, a.Place, a.Line, a.Answer, a.Three))]);
        return WithCounter(quiz, Page(Place.Garden,
            new Confetti(),
            Friend("pip", 0, Pose.Cheer, 1.1f, -200).Meant(), Shell(0, 560), AsOne(new[] { (-170, -130, "#FF8FB8"), (20, -190, "#58BFFF"), (180, -120, "#FFC93C"), (-60, -60, "#7FC79A") }.Select(dot => Oval(dot.Item1, dot.Item2, 66, 66, dot.Item3, ((Color)dot.Item3).Darker(.06f)))),
            Pic("🎂", -330, -220, 260),
            Friend("owl", -620, Pose.Clap, 1), Friend("bear", 620, Pose.Clap, 1)))
            .Ends("pip", "Crack! Here I am! Where's my cake?");
    }
}
