/*
 * Runs two birthday quizzes, V4 and V8. Queue, Asked and Race each make a question page with three
 * choices side by side, each choice a Spot that carries the word it stands for. Asked draws them
 * with Step when it is given podium and with Look otherwise, then adds the scene that follows the
 * answer. In V8 these scenes carry a second story: Egg comes back with more cracks each time,
 * until the last page shows who was inside.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The egg from Owl's book: with each answer it cracks a little more.
public sealed partial class C7_L12
{
    /// <summary>
    /// Place and turn of each crack, counted from near the middle of the egg. The order matters:
    /// Egg takes them from the front, so a later egg keeps the cracks it had before. Asking for
    /// more than ten adds none.
    /// </summary>
    static readonly (float X, float Y, float Turn)[] cracks =
        [(20, 150, 0), (-90, 60, 30), (90, 30, -20), (-10, -30, 10), (-110, -80, -30), (100, -110, 40), (10, -150, 0), (-60, 180, 50), (70, 110, -50), (-50, -10, 70)];

    /// <summary>
    /// Shadow, shell, dots and cracks lie over each other in that order. Offsets are scaled down
    /// towards the middle: the first crack, (20, 150), on an egg at -700 goes to x -700 + 15 = -685
    /// and y -120 + 127.5 = 7.5.
    /// </summary>
    static Node Egg(int cracked, float x = -700) => AsOne(
    [
        Oval(x, -335, 330, 70, "#6B8F4E40"),
        Oval(x, -110, 370, 480, "#FFFDF4", "#F4DDB0"),
        .. new[] { (-100, 130, "#FF8FB8"), (90, -30, "#58BFFF"), (-70, -200, "#7FC79A"), (60, 190, "#FFC93C") }.Select(dot => Oval(x + dot.Item1 * .8f, -110 + dot.Item2 * .8f, 66, 66, dot.Item3, ((Color)dot.Item3).Darker(.06f))),
        .. cracks.Take(cracked).Select(at => Stroke("M 0 0 L 26 34 L 4 58 L 34 92", 11, "#8A6A45", "#6B4E30").Turned(at.Turn).At(x + at.X * .75f, -120 + at.Y * .85f)),
    ]);

    /// <summary>
    /// One row for each team, in the order first, second, third, which Step relies on. Replies in
    /// V8 name the winners, so a swap here needs new text there: mouse is third in team 1 and jun
    /// second in team 2.
    /// </summary>
    static readonly string[][] teams = [["rabbit", "fox", "panda"], ["pip", "bear", "mouse"], ["owl", "jun", "mei"]];

    static Node Step(string place, float x, int team, Pose pose = Pose.Stand)
    {
        var (who, medal, high, color) = place switch { "first" => (0, First, 250f, "#FFC93C"), "second" => (1, Second, 170f, "#B9C4D6"), _ => (2, Third, 110f, "#D98E5C") };
        Color colour = color;
        // The box is placed by its middle, the friend by the feet on top of it. The medal is never
        // higher than its box: 190, 170 and 110 from first to third.
        return AsOne(Box(x, Ground + high / 2, 500, high, 14, colour.Lighter(.2f), colour.Darker(.1f)), Friend(teams[team][who], x, pose, .9f, Ground + high), Pic(medal, x, Ground + high / 2, Math.Min(high, 190)).Floating());
    }

    // A card looks out of it.
    static Node LetterBox(float x) => AsOne(
        Box(x, -260, 64, 290, 12, "#A9704A", "#7F4E30"), Box(x, 10, 430, 330, 46, "#3D9BFF", "#2467B8"), Box(x, 84, 350, 44, 16, "#15315E"),
        Pic(Invitation, x, 190, 290).Floating().Turned(9), Box(x, -42, 430, 226, 46, "#3D9BFF", "#2467B8"), Pic("🎈", x, -42, 130).Floating());

    // What there is to choose from is in use, and each calendar has a day of its own.
    static Node Look(string what, float x, string line)
    {
        string[] days = ["July 12", "October 2", "June 1", "January 3"];
        // The day follows from the length of the question, so the same question shows the same day
        // each time. "Blow, and make a wish!" has 22 characters, and 22 % 4 = 2 gives June 1. A
        // question about May has to show its own date.
        var day = line.Contains("May") ? "May 3" : days[line.Length % days.Length];
        // Whatever has no case of its own becomes a calendar, "date" included. Month and day are
        // cut at the space, so entries in days need that form.
        return what switch
        {
            "birthday cake" => AsOne(Table(x, -400, 460, 190), Pic("🎂", x, -30, 420).Floating()),
            "present" => Pic("🎁", x, -180, 470).Turns(5, .3f, .2f).Turns(-5, .6f, .2f).Turns(5, .9f, .2f).Turns(0, 1.2f, .2f),
            "candle" => AsOne(Pic("🧁", x, -210, 400), Pic("🕯️", x, 90, 300).Floating()),
            "invitation" => LetterBox(x),
            _ => OnAPost(day.Split(' ')[0], day.Split(' ')[1], x, 400),
        };
    }

    // It's so heavy that only a head and two feet stick out.
    static Node LyingMedal(float x, float y) => AsOne(
        Oval(0, -34, 520, 270, "#A9643C", "#8A4E2C"), Oval(0, 0, 520, 270, "#E3A06C", "#C77E4C"), Oval(0, 0, 430, 210, "#C77E4C", "#DB9662"),
        Text("3", 190, 0, 0, 300, color: "#7F4526", weight: 800)).At(x, y);

    /// <summary>
    /// The order from left to right, with the winner in the middle. Asked compares the array itself
    /// and not its contents, so pass podium: a new array with the same words would go to Look and
    /// show three calendars.
    /// </summary>
    static readonly string[] podium = ["second", "first", "third"];

    /// <summary>
    /// The answer must be one of the names in three, and team counts only for podium. Steps are 500
    /// wide, so 520 leaves a gap of 20. The length of the question varies the view between 1.2,
    /// 1.34 and 1.48.
    /// </summary>
    static QuestionPage Asked(int team, Place place, string line, string answer, string reply, string[] three, Node then) => new QuestionPage(line, answer, View(new(place), 1.2f + line.Length % 3 * .14f, 0, 40,
        three.Zip(SideBySide(3, three == podium ? 520 : 610), (what, x) => Spot(what, x, -40, 500, 620, three == podium ? Step(what, x, team) : Look(what, x, line), []))), reply).Then(then);

    // They are still running.
    static QuestionPage Race(string line, string answer, string reply, Node then) => new QuestionPage(line, answer, View(new(Place.Meadow), 1.4f, 0, 60,
    [
        Box(900, 0, 18, 700, 9, "#A9704A"), Pic("🏁", 810, 250, 260).Floating(),
        .. new[] { ("third", "🦆", -640f, 1f), ("second", "🐈", -80, 1.15f), ("first", "🐕", 520, 1.2f) }.Select(r => Spot(r.Item1, r.Item3, -100, 540, 520, Friend(r.Item2, r.Item3, Pose.Run, r.Item4).FacingRight(), [])),
    ]), reply).Then(then);

    // Everybody waits for Bear's cake. Whoever has got a piece eats it behind the table, and the cake gets smaller.
    static QuestionPage Queue(int served, string line, string answer, string reply)
    {
        (string Place, string Who, float Eats)[] all = [("first", "rabbit", -800), ("second", "fox", -470), ("third", "panda", 120)];
        // The last one gets what is left.
        var left = served < 2 ? Pic("🎂", -290 + served * 120, -235 + (440 - served * 130) * .45f, 440 - served * 130).Floating() : Pic("🕯️", -130, -120, 240).Floating();
        // Friends, then table, then cake, so whoever eats is behind the table. The cake is 440 in
        // size at first and 310 after one piece; after two, only a candle is left.
        return new(line, answer, View(new(Place.Party), 1.3f, 0, 40,
        [
            .. all.Select((one, i) =>
            {
                // Whoever has been served is at a fixed place by the table, and the others close
                // up from 120 on, 330 apart. With one served, fox stands at 120 and panda at 450.
                var x = i < served ? one.Eats : 120 + (i - served) * 330;
                // A function, so that each use gets new nodes. Instead must point at the very node
                // left that is shown on the table, not at a copy.
                Node Served() => i < 2 ? Friend(one.Who, one.Eats, Pose.Eat, 1, -400, "🍰").Feels(Feeling.Yummy)
                    : AsOne(new Instead { of = left }, Friend(one.Who, x, Pose.Eat, 1, -400, "🕯️").Feels(Feeling.Surprised));
                // Only the friend asked for also carries the eating picture as an extra. V4 asks
                // each time for the place whose index is served, which is the friend at the head
                // of the queue.
                return Spot(one.Place, x, -80, 300, 620, i < served ? Served() : Friend(one.Who, x, Pose.Stand, 1, -400).Looks(-8, 0), one.Place == answer ? [Served()] : []);
            }),
            Table(-490, -540, 960, 300),
            left,
        ]), reply);
    }

    public Node V4() => AskOnPages(Place.Party, "bear",
        Queue(0, "Nobody is in front of her. Who is first?", "first", "The first piece is for Rabbit!"),
        Queue(1, "Only Rabbit is in front of him. Who is second?", "second", "The second piece is for Fox."),
        Queue(2, "Two friends are in front of him. Who is third?", "third", "Panda is third. Is there any cake left?"),
        Asked(0, Place.Street, "\"Come to my party!\" What do we get from Bear?", "invitation", "Write the day and the place on the invitation.", ["date", "invitation", "candle"],
            Close(Place.LivingRoom, Friend("bear", -430, Pose.Write, 1.3f), Pic(Invitation, 400, -50, 780))),
        Asked(0, Place.SchoolYard, "\"The third of May\": what is that?", "date", "That's the date of Pip's birthday!", ["present", "invitation", "date"],
            Close(Place.Garden, OnAPost("May", "3", -380, 560), Friend("pip", 380, Pose.Dance, 1.7f, -430, wears: "paper-crown"), Pic("🎈", 790, 210, 260).Floating(), Pic("🎈", 60, 330, 230).Floating())));

    // The egg is at the party before anybody knows who is in it.
    public Node V8()
    {
        // An egg has as many cracks as the number of its question, 1 to 5 and then 7, so moving a
        // question means changing its egg. Each podium question uses another team, and its reply
        // must fit that team.
        var quiz = AskOnPages(Place.Garden, "owl",
            Asked(0, Place.Kitchen, "Blow, and make a wish!", "candle", "What does an egg wish for? A hat!", ["present", "candle", "date"],
                Close(Place.Kitchen, Egg(1, -230).Sized(1.3f), Pic("🎩", -300, 330, 400).Floating().Moves(-300, 260, .1f, .4f), Pic("🕯️", 480, -60, 560))),
            Asked(0, Place.Garden, "\"Dear Fox, please come at three.\" What is that?", "invitation", "Fox is here already. It's two!", ["invitation", "present", "candle"],
                Close(Place.Garden, Egg(2, -640), Friend("fox", -130, Pose.Cheer, 1.3f), Clock(2, 0, 530, 90, 600))),
            Asked(0, Place.SchoolYard, "Nobody is faster. Here's the gold!", "first", "Rabbit is first. But look who's rolling in!", podium,
                Close(Place.SchoolYard, Friend("rabbit", 420, Pose.Cheer, 1.25f), Pic(First, 420, -130, 260).Floating(), AsOne(Egg(3, 0).At(0, 110)).At(-900, -110).Moves(-330, -110, .1f, 1.2f).Turns(-330, .1f, 1.2f))),
            Asked(0, Place.Party, "Pull the ribbon. What's inside?", "present", "A mouse! She was cold outside.", ["candle", "date", "present"],
                Close(Place.Party, Friend("mouse", -60, Pose.Cheer, 1.5f, -300).InAHole(),
                    Box(-60, -260, 620, 360, 26, "#FFC93C", "#F0A020"), Box(-60, -260, 110, 360, 0, "#F2504B", "#C9302E"),
                    AsOne(Box(0, 0, 680, 110, 26, "#FFD768", "#F2B02C"), Box(0, 0, 110, 110, 0, "#F2504B", "#D13A36"), Pic("🎀", 0, 120, 230).Floating())
                        .Sized(.8f).At(-60, 100).Moves(-560, 230, .1f, .5f).Turns(24, .1f, .5f), Egg(4, 620))),
            Asked(0, Place.Classroom, "A day and a month: write it at the top of your letter.", "date", "The third of May. That's today!", ["date", "birthday cake", "present"],
                Close(Place.Classroom, OnANail("May", "3", 300, -60, 560), Egg(5, -430).Bobs(0, 80, .1f).Bobs(0, 80, .9f))),
            Asked(1, Place.Park, "The bronze medal hangs round this friend's neck.", "third", "Mouse is third. The medal is bigger than her!", podium,
                Close(Place.Park, Friend("mouse", 130, Pose.Sleep, 2.1f).Feels(Feeling.Surprised).Meant(), LyingMedal(200, -170))),
            Asked(0, Place.Kitchen, "It's sweet, it's round, and candles stand on it.", "birthday cake", "Oh no! The egg has sat down on it.", ["present", "birthday cake", "date"],
                Close(Place.Kitchen, Pic("🎂", -60, -110, 700), Egg(7, -60).At(0, 310), Friend("bear", 620, Pose.Head, 1.1f).Feels(Feeling.Surprised))),
            Asked(2, Place.Playground, "Silver is nice, too!", "second", "Jun likes his medal. It's a mirror!", podium,
                Close(Place.Playground, Friend("jun", -430, Pose.Wave, 1.35f), Oval(330, -20, 760, 760, "#E9EFF7", "#A9B6C9"), Oval(330, -20, 660, 660, "#F7FAFF", "#C9D5E4"), Pic("👦🏻", 330, -20, 460).Floating())),
            Asked(0, Place.Street, "It flies through the letter box and says: Come!", "invitation", "Stop, Bear! One is enough.", ["candle", "date", "invitation"],
                Close(Place.Garden, Box(-500, 165, 1400, 1100, 0, "#FBE0BC", "#E9BE8E"), Box(185, 165, 50, 1100, 0, "#FFFFFF", "#E8D2AE"),
                    Box(-460, 475, 1460, 130, 30, "#E07A62", "#C45F4A"), Box(-330, -30, 560, 800, 20, "#8A5A3C"), Box(-330, -30, 490, 740, 16, "#3D9BFF", "#2467B8"),
                    Box(-330, 40, 360, 90, 14, "#FFE07A", "#F2B33C"), Box(-330, 40, 300, 40, 10, "#15315E"), Oval(-135, -70, 46, 46, "#FFE07A", "#E0A52F"),
                    AsOne(new Vector2[] { new(20, 130), new(260, 300), new(560, 330), new(830, 190) }
                        .Select((to, i) => Pic(Invitation, -330, 40, 260).Floating().Moves(to.X, to.Y, .1f, .9f).Turns(30 - i * 25, .1f, .9f))), Friend("bear", 560, Pose.Head, 1.05f, -430).Feels(Feeling.Surprised))),
            Race("One step behind the winner: which place is that?", "second", "The cat is second. Now she needs a sofa.",
                View(new(Place.LivingRoom), 1.3f, 0, 40, Furniture("sofa", -160, -270, 2.3f), Friend("🐈", -160, Pose.Sleep, 2, -170), Pic(Second, -60, -230, 280).Floating())));
        // The closing page repeats the dot colours of Egg on the shell, so it is seen to be the
        // same egg. The shell comes after pip to lie in front.
        return WithCounter(quiz, Page(Place.Garden,
            new Confetti(),
            Friend("pip", 0, Pose.Cheer, 1.1f, -200).Meant(), Shell(0, 560), AsOne(new[] { (-170, -130, "#FF8FB8"), (20, -190, "#58BFFF"), (180, -120, "#FFC93C"), (-60, -60, "#7FC79A") }.Select(dot => Oval(dot.Item1, dot.Item2, 66, 66, dot.Item3, ((Color)dot.Item3).Darker(.06f)))),
            Pic("🎂", -330, -220, 260),
            Friend("owl", -620, Pose.Clap, 1), Friend("bear", 620, Pose.Clap, 1)))
            .Ends("pip", "Crack! Here I am! Where's my cake?");
    }
}
