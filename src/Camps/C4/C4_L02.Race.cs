/*
 * Builds the pictures and games of a lesson on the numbers up to fifty. Small builders such as
 * Numbered, Track, Bench and Runner make the pieces, scene methods lay them out from back to
 * front, and the V methods join the scenes with spoken lines or a quiz. Boxes are placed by their
 * centre and friends by their feet, with y growing upwards. The three lists in V3 belong together
 * by position. In V4 and V6 a question finds its card by name, and the cards run in the same order
 * as their nodes.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everybody has a number, and somebody sits on his.
public sealed partial class C4_L02
{
    // One sees it from far away.
    static Node Numbered(Node friend, int number)
    {
        // Wearing comes first, since it brings the child called "number" that is made larger here.
        // The result of the chain is dropped and the friend itself goes back, so this counts on
        // both calls changing the node in place.
        friend.Wearing(number)["number"].Sized(1.45f);
        return friend;
    }

    /// <summary>
    /// The pieces go on in the order given, and that order matters: a later one stands in front of
    /// an earlier one.
    /// </summary>
    static Node InThePark(float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(Place.Park), zoom, x, y, with);

    /// <summary>Where the race begins and ends.</summary>
    static Node Arch(string word, float x, float y, float wide) => AsOne(
        Box(x - wide / 2, y + wide * .3f, 44, wide * .62f, 16, "#FF7C7F", "#D9404B"),
        Box(x + wide / 2, y + wide * .3f, 44, wide * .62f, 16, "#FF7C7F", "#D9404B"),
        Box(x, y + wide * .62f, wide + 90, 130, 30, "#FF7C7F", "#D9404B"),
        Text(word, 92, x, y + wide * .62f + 4, wide, 130, Color.White, weight: 800));

    /// <summary>
    /// The strip is 230 high around y - 60, so it reaches from y - 175 to y + 55. A friend whose
    /// feet are near y therefore stands on it. Put it before the runners, or it covers their feet.
    /// </summary>
    static Node Track(float y = -345) => AsOne(
        Box(0, y - 60, 2000, 230, 0, "#E8845C", "#C9603E"),
        Box(0, y + 10, 2000, 9, 0, "#FFFFFF"), Box(0, y - 90, 2000, 12, 0, "#FFFFFF"));

    /// <summary>
    /// Every line has its own picture, and the two must be changed together. The tale hangs on the
    /// order: the sign without a runner comes before the search, and 30 is seen under Bear before
    /// he wears it.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("owl", "Today is the big race! Everybody has a number.", TheBigRace()), ("fox", "I am number twenty-one!", AFastFox())],
        [("rabbit", "I am number thirty-five.", AHighJump()), ("mouse", "And I am number forty!", BiggerThanMouse())],
        [("owl", "Wait! Where is number thirty?", OneIsMissing()), ("fox", "It isn't in the box. It isn't under the tree.", InTheBox())],
        [("mouse", "Bear! Can you stand up, please?", OnTheBench()), ("bear", "Oh! I'm sitting on it!", UnderBear())],
        [("bear", "Now I am number thirty!", NumberThirty()), ("owl", "Ready, steady, go!", Go())],
        [("owl", "Number thirty is the winner!", TheWinner()), ("bear", "There is a cake at the end. I can run fast for a cake!", TheCake())]);

    /// <summary>
    /// Track and arch come first, so the runners stand in front of both. Their feet at -330 are a
    /// little above the track's own -345, well inside the strip.
    /// </summary>
    static Node TheBigRace() => InThePark(1, 0, 0,
        Track(),
        Arch("START", 200, -345, 1150),
        Numbered(Friend("fox", -180, size: .85f, y: -330), 21), Numbered(Friend("rabbit", 150, size: .85f, y: -330), 35), Numbered(Friend("mouse", 450, Pose.Cheer, 1, -330), 40),
        Friend("owl", -720, Pose.Shout, 1.35f, -500).FacingRight());

    /// <summary>
    /// Plain Wearing does here, without the enlarged number: the fox is 1.6 in size and the view is
    /// 1.7 near.
    /// </summary>
    static Node AFastFox() => InThePark(1.7f, 200, 80,
        Friend("fox", 0, Pose.Cheer, 1.6f, -480).Feels(Feeling.Proud).Wearing(21),
        Box(-800, -60, 26, 760, 12, "#D9A06B", "#A9704A"), Pic("🏁", -600, 130, 400).Wobbles(4, .3f), Pic("💨", 500, -280, 260).Floating().Mirrored(), Pic("👟", 740, -300, 260).Turned(-30));

    /// <summary>
    /// Moves takes the place to arrive at, not a distance. The rabbit goes from (-330, -330) to (0,
    /// -140), which is above the middle of the bar, whose upper edge is at -250 + 17 = -233.
    /// </summary>
    static Node AHighJump() => InThePark(1.3f, -200, -20,
        Friend("panda", 700, Pose.Mouth, 1, -400).Feels(Feeling.Surprised).Looks(-8, -8),
        Box(0, -250, 560, 34, 10, "#FFFFFF", "#DDE6F2"), Box(-270, -330, 34, 190, 10, "#FF7C7F", "#D9404B"), Box(270, -330, 34, 190, 10, "#FF7C7F", "#D9404B"),
        Friend("rabbit", -330, Pose.Cheer, 1.05f, -330).Wearing(35).Moves(0, -140, .1f, .5f));

    // She can hardly look over it.
    static Node BiggerThanMouse() => InThePark(1.8f, 100, 60,
        Friend("mouse", 0, Pose.Cheer, 1.7f, -330).Feels(Feeling.Laughs),
        Pic("number 40", 0, -270, 420).Floating().Wobbles(4, .4f),
        Friend("snail", 660, Pose.Stand, 1.2f, -400).Feels(Feeling.Surprised));

    /// <summary>
    /// Fox at -350 and Rabbit at 260 leave a gap around -45, and the sign with 30 stands in it at
    /// -40. Move one of them and the gap has to move too.
    /// </summary>
    static Node OneIsMissing() => InThePark(1.15f, 0, 0,
        Track(-370),
        Numbered(Friend("fox", -350, size: .95f, y: -350), 21), Numbered(Friend("rabbit", 260, size: .95f, y: -350), 35), Numbered(Friend("mouse", 590, Pose.Stand, 1.05f, -350), 40),
        // His lane is empty.
        Box(-40, -300, 20, 190, 8, "#D9A06B", "#A9704A"), Panel("sign", -40, -150, 210, 150, Color.White, Text("30", 110, 0, 0, 200, 140, weight: 800)).Turned(-5),
        Friend("owl", -740, Pose.Head, 1.3f, -480).FacingRight().Feels(Feeling.Worried));

    /// <summary>
    /// The fox is in the box because he comes between its back and its front. Both box pictures
    /// need the same place and size, here (-360, -170) and 720, or the halves come apart.
    /// </summary>
    static Node InTheBox() => InThePark(1.35f, -100, 20,
        Pic("🌳", 620, 130, 1050),
        Friend("rabbit", 480, Pose.Kneel, 1, -400).Wearing(35).Looks(0, 8),
        Pic("open-box", -360, -170, 720).Floating(),
        Friend("fox", -350, Pose.Shrug, 1.15f, -230).Feels(Feeling.Surprised),
        Pic("front of the open box", -360, -170, 720).Floating(),
        Pic("⚽", -720, -270, 190));

    /// <summary>
    /// x and y are the middle of the seat. The legs stand .4 of the width to either side, so 360
    /// for a bench of 900, and reach up to y + 5. The seat comes last and hides their upper ends.
    /// </summary>
    static Node Bench(float x, float y, float wide) => AsOne(
        Box(x - wide * .4f, y - 90, 44, 190, 10, "#A9704A", "#855233"), Box(x + wide * .4f, y - 90, 44, 190, 10, "#A9704A", "#855233"),
        Box(x, y, wide, 56, 20, "#D9A06B", "#B57A49"));

    // A corner of it is blue.
    static Node OnTheBench() => InThePark(1.5f, 100, 60,
        Bench(260, -190, 900),
        Pic("number 30", 480, -90, 330).Turned(-35).Floating(),
        Friend("bear", 240, Pose.Sit, 1.75f, -400).Feels(Feeling.Content),
        Friend("mouse", -480, Pose.Beg, .85f, -400).FacingRight().Wearing(40));

    // It sticks to his trousers.
    static Node UnderBear() => InThePark(1.5f, 100, 60,
        Bench(560, -250, 700),
        Friend("bear", 60, Pose.Head, 1.5f, -480).Feels(Feeling.Surprised).Looks(8, 8),
        Pic("number 30", 250, -240, 330).Floating().Turned(12).Wobbles(9, .4f).Wobbles(9, 1.2f),
        Friend("mouse", -560, Pose.Laugh, .95f, -400).Wearing(40));

    /// <summary>
    /// Fox and Rabbit clap without their numbers, so 30 is the one number to be seen.
    /// </summary>
    static Node NumberThirty() => InThePark(1.4f, -100, 40,
        Friend("bear", 80, Pose.Cheer, 1.75f, -560).Feels(Feeling.Proud).Wearing(30),
        Friend("fox", -640, Pose.Clap, 1, -400).FacingRight(), Friend("rabbit", 740, Pose.Clap, 1, -400));

    /// <summary>
    /// All four set off at .3 and run for 2, so the distance alone decides who is fast. Bear covers
    /// 290, Rabbit and Mouse 230, Fox 200, and Bear's lead over Rabbit grows from 330 to 390. Each
    /// target repeats the runner's own y, which keeps him in his lane.
    /// </summary>
    static Node Go() => InThePark(1, 0, 0,
        Track(),
        Friend("owl", -790, Pose.Shout, 1, -200).FacingRight(),
        Pic("🏁", -560, 190, 300).Wobbles(14, .3f),
        Numbered(Friend("fox", -350, Pose.Run, 1, -290).FacingRight(), 21).Moves(-150, -290, .3f, 2),
        Numbered(Friend("rabbit", 0, Pose.Run, 1, -320).FacingRight(), 35).Moves(230, -320, .3f, 2),
        Numbered(Friend("bear", 330, Pose.Run, 1.05f, -350).FacingRight(), 30).Moves(620, -350, .3f, 2),
        Numbered(Friend("mouse", -560, Pose.Run, .7f, -400).FacingRight(), 40).Moves(-330, -400, .3f, 2));

    /// <summary>
    /// Bear and the arch share x = 130, so he stands in the middle of the finish. Fox and Rabbit
    /// are smaller and further left, which puts them behind him.
    /// </summary>
    static Node TheWinner() => View(new(Place.Park), 1.2f, 0, 20,
        Track(-370),
        new Confetti(),
        Arch("FINISH", 130, -370, 1150),
        Numbered(Friend("fox", -560, Pose.Run, .6f, -290).FacingRight(), 21), Friend("rabbit", -790, Pose.Run, .6f, -290).FacingRight(),
        Numbered(Friend("bear", 130, Pose.Cheer, 1.1f, -400).Feels(Feeling.Laughs), 30),
        Pic("🏆", 590, -170, 330));

    static Node TheCake() => View(new(Place.Park), 1.5f, 100, 60,
        Table(270, -400, 900, 190, "#FF9DB5"),
        Pic("🎂", 330, 80, 620).Floating(),
        Friend("bear", -290, Pose.Eat, 1.65f, -580, "🍰").FacingRight().Feels(Feeling.Yummy),
        Friend("mouse", 760, Pose.Beg, .75f, -170).Feels(Feeling.Hungry));

    // The numbers run, fly and climb along.
    public Node V2() => Song("mei", "gallop",
        ("Ten, twenty, thirty, run, run, run!", OverTheHurdles()),
        ("Forty and fifty, that is fun!", OnTheSwings()),
        ("Fifty, forty, thirty, slow, slow, slow!", OnTheSnail()),
        ("Twenty and ten, and off we go!", DownTheHill()),
        ("Ten, twenty, thirty, forty, fifty!", UpTheStairs()));

    /// <summary>
    /// The number becomes part of the picture's name: 30 asks for "runner/30".
    /// </summary>
    static Node Runner(int number, float x, float y, float size) => Pic($"runner/{number}", x, y, size);

    /// <summary>
    /// The three stand at -360, 60 and 480 and each starts .3 after the one before. The first hops
    /// come at .2, .5 and .8, the second ones 1.1 later, so the hopping runs through the row in the
    /// order they are sung.
    /// </summary>
    static Node OverTheHurdles() => View(new(Place.Playground), 1.2f, 0, 20,
        Track(-370),
        AsOne(new[] { 10, 20, 30 }.Select((n, i) => Runner(n, -360 + i * 420, -190, 360).Bobs(0, 50, .2f + i * .3f).Bobs(0, 50, 1.3f + i * .3f))),
        Friend("mei", -800, Pose.Run, 1, -390).FacingRight(),
        Friend("fox", 60, Pose.Jump, .75f, -20).Feels(Feeling.Laughs));

    /// <summary>
    /// Each swing is a group hung at y = 390, just by the bar at 400, with ropes, seat and runner
    /// measured from there. So turning the group swings them all together from the top. The two get
    /// opposite angles, 9 against -9, and each turn starts .1 after the last has ended: .1 + .6 =
    /// .7, then .8.
    /// </summary>
    static Node OnTheSwings() => View(new(Place.Park), 1.3f, 0, 60,
        Cord("#FF7C7F", 40, new(-760, 400), new(-890, -390)), Cord("#FF7C7F", 40, new(760, 400), new(890, -390)), Box(0, 400, 1600, 48, 24, "#FF7C7F", "#D9404B"),
        AsOne(new[] { (40, -440f), (50, 440) }.Select((s, i) => Group("swing", s.Item2, 390, 0, 0,
            Cord("#FFF3D6", 16, new(-200, 0), new(-200, -610)), Cord("#FFF3D6", 16, new(200, 0), new(200, -610)),
            Box(0, -610, 460, 40, 16, "#D9A06B", "#A9704A"),
            Runner(s.Item1, 0, -355, 480).Floating()).Turns(i == 0 ? 9 : -9, .1f, .6f).Turns(i == 0 ? -9 : 9, .8f, 1.2f).Turns(i == 0 ? 9 : -9, 2.1f, 1.2f))),
        Friend("mei", 0, Pose.Cheer, .85f, -400).Feels(Feeling.Laughs));

    /// <summary>
    /// The tower goes up in the order of the song, with 50 at the bottom and 30 on top. The sizes
    /// shrink from 210 to 170, and the steps between them with it, from 180 to 165, so the numbers
    /// keep touching.
    /// </summary>
    static Node OnTheSnail() => View(new(Place.Playground), 1.4f, 100, 60,
        Friend("snail", 120, Pose.Stand, 2.1f, -400).Feels(Feeling.Tired),
        Pic("number 50", 230, 20, 210).Floating().Turned(-4), Pic("number 40", 215, 200, 190).Floating().Turned(5), Pic("number 30", 235, 365, 170).Floating().Turned(-6),
        Friend("mei", -640, Pose.Crawl, 1.05f, -400).Feels(Feeling.Tired));

    /// <summary>
    /// All parts are measured from the wagon's own middle, so one Moves takes riders, body and
    /// wheels along. The riders come first and the body hides their feet; the wheels come last and
    /// stand in front. It rolls to the left, from 60 to 0.
    /// </summary>
    static Node DownTheHill() => View(new(Place.Hills), 1.3f, 0, 40,
        Group("wagon", 60, -200, 0, 0,
            Runner(20, -190, 200, 380), Runner(10, 160, 200, 380),
            Box(0, 10, 860, 110, 36, "#FF7C7F", "#D9404B"),
            AsOne(new[] { -280f, 280 }.Select(x => AsOne(Oval(x, -70, 170, 170, "#43557A", "#2B3A5C"), Oval(x, -70, 70, 70, "#FFD65C", "#F2A53A"))))).Moves(0, -200, .1f, 2).Wobbles(3, .3f).Wobbles(3, 1.3f),
        Friend("bear", 700, Pose.Push, 1.25f, -400).AtIt().Feels(Feeling.Laughs),
        Friend("mei", -760, Pose.Run, 1, -400));

    static Node UpTheStairs()
    {
        // The place in this list decides step, number and entrance: the first gets 10 and the
        // fifth 50.
        string[] singers = ["mouse", "pip", "mei", "rabbit", "bear"];
        // Each step is 60 higher than the last, and its centre rises by half of that, so all have
        // their foot at -560. For i = 2 the centre is -315 and the height 490, which puts the top
        // at -70, just where the singer's feet are: -190 + 2 * 60. Change one of these and the
        // other two must follow, or the singers hover or sink.
        return View(new(Place.Playground), 1.1f, 0, 40,
            AsOne(singers.Select((who, i) => AsOne(
                Box(-680 + i * 340, -375 + i * 30, 330, 370 + i * 60, 24, i % 2 == 0 ? "#FFD65C" : "#8FD3F5", i % 2 == 0 ? "#F2A53A" : "#5AA9DC"),
                Friend(who, -680 + i * 340, Pose.Cheer, who == "mouse" ? .75f : .68f, -190 + i * 60).Comes(.1f + i * .35f),
                Pic($"number {(i + 1) * 10}", -680 + i * 340, -285 + i * 60, 170).Floating()))));
    }

    // Always ten in a box, and something comes of them.
    public Node V3() => TellAndAsk(
    [
        new("21", "crates/🥕/21", "Two tens and one little carrot: twenty-one!", "Twenty, and one more. What number is it?"),
        new("30", "crates/🥚/30", "Three tens. Thirty eggs! Listen, what's that?", "Ten, twenty … What number comes next?"),
        new("40", "crates/🍎/40", "Forty apples! Bear wants to bake.", "It's ten more than thirty."),
        new("50", "crates/🍓/50", "Fifty strawberries! Can you see Mouse?", "It's the biggest number. Five tens!"),
    ],
    [
        Page(Place.Farm, Friend("rabbit", -375, Pose.Point, .74f, -400).FacingRight(), Pic("crates/🥕/21", 160, -35, 700)).Calm(),
        Page(Place.Farm, Friend("🐔", -360, Pose.Listen, .95f, -400).FacingRight(), Pic("crates/🥚/30", 160, -35, 700).Wobbles(2, .8f).Wobbles(2, 1.8f)).Calm(),
        Page(Place.Kitchen, Friend("bear", -390, Pose.Cheer, .7f, -400, wears: "cooks-hat"), Pic("crates/🍎/40", 160, -35, 700)).Calm(),
        Page(Place.Garden, Friend("rabbit", -375, Pose.Shrug, .74f, -400).FacingRight(), Friend("mouse", 160, Pose.Eat, .7f, -45, "🍓").Floating().Feels(Feeling.Yummy), Pic("crates/🍓/50", 160, -35, 700)).Calm(),
    ],
    [
        View(Place.Farm, 1.3f, Mood.Evening, Pic("crates/🥕/20", 130, 30, 860), Friend("🫏", -500, Pose.Stand, 1, -400).FacingRight(), Pic("🥕", 130, -90, 200).Floating().Moves(-330, -60, .4f, .6f)).Calm(),
        View(Place.Farm, 1.3f, Mood.Day, Friend("🐔", -620, Pose.Cheer, 1.1f, -400).FacingRight(), Pic("crates/🥚/30", 130, 30, 860).Leaves(.7f), Pic("crates/🐥/30", 130, 30, 860).Appears(.7f)).Calm(),
        View(Place.Kitchen, 1.3f, Mood.Day, Friend("bear", -600, Pose.Eat, 1.1f, -430, "🥧", wears: "cooks-hat").Feels(Feeling.Yummy), Pic("crates/🍎/40", 130, 30, 860).Leaves(.7f), Pic("crates/🥧/40", 130, 30, 860).Appears(.7f)).Calm(),
        View(Place.Garden, 1.3f, Mood.Day, Friend("mouse", -560, Pose.Dance, 1.2f, -400).Round(1).Feels(Feeling.Yummy), Pic("crates/🍓/50", 130, 30, 860).Leaves(.7f), Pic("crates/🍰/50", 130, 30, 860).Appears(.7f)).Calm(),
    ]);

    // They sound nearly alike, and one sees why they aren't: each number stands on all that it has.
    public Node V4()
    {
        // Height of the full rows of ten. The division drops the ones before it multiplies: 13
        // gives -395 + 94 = -301, and 30 gives -395 + 282 = -113.
        static float Top(int number) => -395 + number / 10 * 94;
        // Loose ones make one more row, 95 high, whatever their count. The 180 is about half the
        // picture's 370, as a picture is placed by its centre and not by its feet. So 13 stands at
        // -301 + 95 + 180 = -26, and 30 at 67.
        static Node Stands(int number) => Runner(number, 0, Top(number) + (number % 10 > 0 ? 95 : 0) + 180, 370).Floating();
        // Makes one number with its load, named after the number. Spot gets it twice: first
        // standing still, with the load in front, then for the answer, with the runner in front so
        // that he can hop, fall or slide off. What comes in "with" belongs to the second one and
        // is measured from the same middle.
        static Node Loaded(int number, string thing, float x, Func<Node, Node> acts, params IEnumerable<IPiece?> with)
        {
            // A function and not a variable, so each of the two groups has a load of its own.
            // Stands is called twice as well, and what acts does to its runner leaves the quiet
            // one alone.
            Node Load() => Pic($"crates/{thing}/{number}", 0, 15, 860).Floating();
            return Spot($"{number}", x, 0, 860, 800, Group("load", x, 0, 0, 0, Stands(number), Load()), [Group("load", x, 0, 0, 0, [Load(), acts(Stands(number)), .. with])]);
        }
        // The other number of a pair, which isn't asked for in this scene. It hands its runner
        // back unchanged.
        static Node Waits(int number, string thing, float x) => Loaded(number, thing, x, runner => runner);
        const float left = -465, right = 465;

        // What it does has to do with what it stands on.
        (int Number, string Line, string Reply, Node Where, Node[] Loads)[] asked =
        [
            (30, "I am number thirty. Thirty! Tap it!", "Thirty! Three tens.", View(new(Place.Farm), 1.1f, 0, 40),
                [Waits(13, "🥕", left), Loaded(30, "🥕", right, runner => runner.Bobs(0, 110, .6f).Bobs(0, 70, 1.3f), Pic("crates/🐰/30", 0, 15, 860).Floating().Appears(.5f))]),
            (13, "I am thirteen! One ten and three.", "Thirteen! One ten and three.", View(new(Place.Hills), 1.1f, 0, 40),
                [Waits(30, "🍎", left), Loaded(13, "🍎", right, runner => runner.Turns(-100, .2f, .5f).Moves(275, -178, .2f, .5f), Pic("💫", 275, 50, 230).Floating().Comes(.8f))]),
            (40, "Four tens! Where is forty?", "Forty! Four tens.", View(new(Place.Beach), 1.1f, 0, 40),
                [Loaded(40, "🦀", left, runner => runner.Bobs(0, 130, .5f).Bobs(0, 90, 1.2f), Friend("🦀", 270, Pose.Cheer, .55f, Top(40)).Floating().Comes(.1f)), Waits(14, "🦀", right)]),
            (14, "And where is fourteen?", "Fourteen! One ten and four.", View(new(Place.Snow), 1.1f, 0, 40),
                [Loaded(14, "snowball", left, runner => runner.Wobbles(9, .6f).Wobbles(9, 1.3f), Pic("snowball", 0, 700, 230).Floating().Moves(0, 165, .1f, .5f)), Waits(40, "snowball", right)]),
            (50, "Now fifty! That's a lot of bananas!", "Fifty! Five tens.", View(new(Place.Zoo), 1.1f, 0, 40),
                [Waits(15, "🍌", left), Loaded(50, "🍌", right, runner => runner.Moves(-250, Top(50) + 180, .1f, .4f), Friend("🐒", 170, Pose.Eat, .75f, Top(50), "🍌").Floating().Comes(.3f))]),
            (15, "I have fifteen strawberries. Fifteen!", "Fifteen! One ten and five.", View(new(Place.Garden, Mood.Evening), 1.1f, 0, 40),
                [Waits(50, "🍓", left), Loaded(15, "🍓", right, runner => runner.Bobs(0, 130, .3f).Bobs(0, 90, 1), Friend("mouse", 300, Pose.Eat, .62f, Top(15), "🍓").Floating().Feels(Feeling.Yummy).Comes(.2f))]),
        ];
        // Two for each question, twelve in all, and every number comes twice: once asked for and
        // once waiting. These are the same nodes that go into the scenes below, so they must not
        // be built again.
        Node[] spots = [.. asked.SelectMany(a => a.Loads)];
        var part = new CardQuizPart
        {
            cards = [.. spots.Select(s => new Card { _identifier = s.Name })],
            cardTransList = spots,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Number}"))],
        };
        // Both cards of a number get its reply. If no question had the number, Find would give an
        // empty tuple whose Reply is null, and the card would be passed over.
        foreach (var card in part.cards)
            if (Array.Find(asked, a => $"{a.Number}" == card._identifier).Reply is { } reply) (card._rightdescription, card._rightaudio) = (reply, Spoken(reply, "rabbit"));
        // One scene for each question, with its own two spots. The scenes follow the order of
        // asked, as the problems do, so question and picture stay together.
        return Scene(part, WithEachQuestion(asked.Select(a => a.Where.With(a.Loads))).Fill());
    }

    // They are getting ready all over the place. Whoever is called runs to the line.
    public Node V6()
    {
        (string Who, int Number, float Size, Pose Does, string Reply)[] runners =
        [
            ("fox", 21, .85f, Pose.Wave, "Yes! I am number twenty-one."),
            ("rabbit", 35, .9f, Pose.Stand, "That's me! I am thirty-five."),
            ("panda", 48, .85f, Pose.Stand, "Forty-eight! Hello!"),
            ("mouse", 40, .8f, Pose.PointUp, "I am small, but I am number forty!"),
            ("bear", 30, 1, Pose.Stand, "Thirty! And I can run fast."),
            ("pip", 50, .85f, Pose.Wave, "Fifty! I am the last one."),
        ];
        // What each of them can do is seen from near by.
        Dictionary<string, Node> acts = new()
        {
            ["mouse"] = InThePark(1.5f, 0, 40, Friend("bear", 0, Pose.SitOnTheGround, .75f, 40).Floating().Feels(Feeling.Surprised).Wobbles(5, .4f).Wobbles(5, 1.2f), Numbered(Friend("mouse", 0, Pose.Cheer, 1.3f, -440), 40)),
            ["fox"] = View(new(Place.Meadow), 1.3f, 0, 40, Track(-370), Numbered(Friend("fox", -200, Pose.Run, 1.35f, -440).FacingRight(), 21), Pic("👟", 160, -250, 260).Floating().Moves(640, 260, .3f, .6f).Turns(-200, .3f, .6f)),
            ["pip"] = View(new(Place.Hills), 1.3f, 0, 40, Track(-370), Friend("snail", 480, size: 1.7f, y: -400).FacingRight().Feels(Feeling.Proud).Moves(560, -400, .1f, 2), Numbered(Friend("pip", -420, Pose.Run, 1.2f, -440).FacingRight(), 50), Pic("💦", -160, 260, 200).Floating()),
            ["rabbit"] = View(new(Place.Playground), 1.3f, 0, 40, Friend("🐘", 120, size: 1, y: -420), Numbered(Friend("rabbit", -560, Pose.Jump, .85f, -330).FacingRight(), 35).Floating().Moves(120, -60, .2f, .6f)),
            ["bear"] = View(new(Place.Street), 1.3f, 0, 40, Track(-370), Numbered(Friend("bear", -330, Pose.Run, 1.35f, -440).FacingRight(), 30).Moves(-120, -440, .1f, 1.5f), Pic("🎂", 420, -60, 420).Floating().Moves(620, -60, .1f, 1.5f), Pic("💨", -780, -220, 280).Floating()),
            ["panda"] = View(new(Place.Beach), 1.3f, 0, 40, Friend("panda", 0, Pose.SitOnTheGround, 1.5f, -400).Wearing(48).Turns(-25, .2f, .4f).Turns(25, .7f, .6f).Turns(0, 1.4f, .4f)),
        };
        // This only puts new values under keys that are there already, which modern .NET allows
        // while walking through the keys. Adding a key here would throw. It has to happen before
        // the part is built, because the cards and the scene below must both get the wrapped node.
        foreach (var who in acts.Keys) acts[who] = Later(acts[who]);
        // Cards and groups are both made from runners, in the same order, while the questions have
        // an order of their own and find their card by Who. A new runner needs an entry in acts
        // too, or the lookup throws.
        var part = new C4_L02_V6
        {
            cards = [.. runners.Select(r => new Card { _identifier = r.Who, _rightdescription = r.Reply, _rightaudio = Spoken(r.Reply, r.Who) })],
            cardTransList = [.. runners.Zip(SideBySide(runners.Length, 304), (r, x) => Group(r.Who, x, 60, 290, 560,
                new Shape { Color = Color.Clear },
                Later("right", AsOne()).With(new ComesAlive { Does = acts[r.Who], Stays = false }),
                Group("runner", 0, -270, 0, 0, Numbered(Friend(r.Who, 0, r.Does, r.Size, 0), r.Number)),
                WrongSign(150)))],
            problems =
            [
                Ask("Who is number forty?", "mouse"),
                Ask("Who is number twenty-one?", "fox"),
                Ask("Number fifty, where are you?", "pip"),
                Ask("Who is number thirty-five?", "rabbit"),
                Ask("Thirty! Who is it?", "bear"),
                Ask("And who is number forty-eight?", "panda"),
            ],
        };
        // The frame hangs together by its numbers. The posts at -608 and 912 have their middle at
        // 152, where beam and word are, and the beam's 1564 reaches to their outer edges, -630 and
        // 934. The acts come last and lie over street and runners.
        return Scene(part, View(new(Place.Street), 1.1f, 0, 40, Track(-330), Box(-608, 80, 44, 800, 16, "#FF7C7F", "#D9404B"), Box(912, 80, 44, 800, 16, "#FF7C7F", "#D9404B"), Box(152, 480, 1564, 92, 30, "#FF7C7F", "#D9404B"), Text("START", 76, 152, 483, 1300, 92, Color.White, weight: 800)), AsOne(part.cardTransList), AsOne(acts.Values));
    }

    // Ten in each row. Then they are behind whoever wears their number.
    public Node V7()
    {
        // Makes one question. The wrong words are one string with commas between, and "then" holds
        // what joins the rows once the word is found.
        static MissingWord Count(int number, string others, string thing, Place place, params IEnumerable<IPiece?> then)
        {
            // Keeps the line that is 12/512 above the picture's lower edge at -350, whatever the
            // size. At 900 the centre is 450 - 21 - 350 = 79, at 1440 it is 336, and the rows
            // stand on the same ground.
            Node Rows(int count, float x, float size) => Pic($"crates/{thing}/{count}", x, size * (.5f - 12 / 512f) - 350, size).Floating();
            // The last arm takes every number not named before it, so a further number needs an
            // arm of its own or it is called five tens.
            var tens = number switch { 21 => "Two tens and one", 30 => "Three tens", 40 => "Four tens", _ => "Five tens" };
            // The same words about tens serve the question and the reply. Until the word is found
            // the rows are large and near the middle; then they shrink to 900 and go left to -480,
            // which leaves room for the friend at 290. For 21 just the 20 stay, as the last ball
            // is the one Fox kicks.
            return new($"{tens}. What number is it?", Numbers.Word(number), others, $"{Numbers.Capital(number)}. {tens}.", new(place), found => found ? [Rows(number is 21 ? 20 : number, -480, 900), .. then] : [Rows(number, -200, number is 50 ? 1360 : 1440)]);
        }
        // The wrong words are written by hand and must not hold the number asked for, or it would
        // be offered twice.
        return MissingWords.Ask(new NamedHere(), Place.Hills,
            Count(21, "thirty, forty", "⚽", Place.SchoolYard, Numbered(Friend("fox", 290, Pose.Kick, 1.1f, -370), 21)),
            Count(30, "forty, fifty", "🥚", Place.Park, Numbered(Friend("bear", 290, Pose.Head, 1.05f, -370).Feels(Feeling.Surprised), 30), Pic("🐣", 290, 350, 200).Floating().Comes(.3f)),
            Count(40, "fifty, twenty-one", "🍎", Place.Hills, Numbered(Friend("mouse", 290, Pose.Eat, 1.4f, -370, "🍎").Feels(Feeling.Yummy), 40)),
            Count(50, "twenty-one, thirty", "🧁", Place.Street, Numbered(Friend("pip", 290, Pose.Eat, 1.1f, -370, "🧁").Feels(Feeling.Yummy), 50).Bobs(0, 60, .2f).Bobs(0, 60, 1)));
    }
}
