/*
 * Builds a story about a race and a song about the tens, each as spoken lines paired with a scene.
 * V1 and V2 only set the order, and each scene method makes its own picture anew, so nothing
 * carries over from one to the next. What has to stay the same is therefore repeated by hand: the
 * fox wears 21, the rabbit 35, the mouse 40, and the bear 30 once it is found. Within a scene the
 * order of the pieces matters, as later ones lie in front of earlier ones.
 */
namespace Kestova.Camps;

// Everybody has a number, and somebody sits on his.
public sealed partial class C4_L02
{
    // One sees it from far away.
    static Node Numbered(Node friend, int number)
    {
        // The number can only be looked up once Wearing has put it on. What comes back is the
        // friend and not the number, so a call that follows, such as Moves in Go, moves the whole
        // runner.
        friend.Wearing(number)["number"].Sized(1.45f);
        return friend;
    }

    /// <summary>Where the race begins and ends.</summary>
    static Node Arch(string word, float x, float y, float wide) => AsOne(
        Box(x - wide / 2, y + wide * .3f, 44, wide * .62f, 16, "#FF7C7F", "#D9404B"),
        Box(x + wide / 2, y + wide * .3f, 44, wide * .62f, 16, "#FF7C7F", "#D9404B"),
        Box(x, y + wide * .62f, wide + 90, 130, 30, "#FF7C7F", "#D9404B"),
        Text(word, 92, x, y + wide * .62f + 4, wide, 130, Color.White, weight: 800));

    /// <summary>
    /// The lane reaches from y - 175 to y + 55, with its white lines at y + 10 and y - 90. Runners
    /// stand 15 to 20 above y, so a scene that lowers the track lowers them as well.
    /// </summary>
    static Node Track(float y = -345) => AsOne(
        Box(0, y - 60, 2000, 230, 0, "#E8845C", "#C9603E"),
        Box(0, y + 10, 2000, 9, 0, "#FFFFFF"), Box(0, y - 90, 2000, 12, 0, "#FFFFFF"));

    // They look for it until the evening.
    public Node V1() => PictureForEachLine.Story(
        [("owl", "Today is the big race! Everybody has a number.", TheBigRace()), ("fox", "I am number twenty-one!", AFastFox())],
        [("rabbit", "I am number thirty-five.", AHighJump()), ("mouse", "And I am number forty!", BiggerThanMouse())],
        [("owl", "Wait! Where is number thirty?", OneIsMissing()), ("fox", "It isn't in the box. It isn't under the tree.", InTheBox())],
        [("mouse", "Bear! Can you stand up, please?", OnTheBench()), ("bear", "Oh! Here it is! It's a good chair.", UnderBear())],
        [("bear", "Now I am number thirty!", NumberThirty()), ("owl", "Ready, steady, go!", Go())],
        [("owl", "Number thirty is the winner!", TheWinner()), ("bear", "Mmm, a cake! I can run fast for cake!", TheCake())]);

    /// <summary>
    /// The posts of the arch stand at -375 and 775. The three runners, from -180 to 450, fit
    /// between them, and the owl at -720 stays outside.
    /// </summary>
    static Node TheBigRace() => View(Place.Park, Mood.Day, 1,
        Track(),
        Arch("START", 200, -345, 1150),
        Numbered(Friend("fox", -180, size: .85f, y: -330), 21), Numbered(Friend("rabbit", 150, size: .85f, y: -330), 35), Numbered(Friend("mouse", 450, Pose.Cheer, 1, -330), 40),
        Friend("owl", -720, Pose.Explain, 1.35f, -500).FacingRight().Feels(Feeling.Laughs));

    /// <summary>
    /// The puff trails to the right of the fox, so it is mirrored. In OverTheHurdles it is on the
    /// left of each runner and stays as it is.
    /// </summary>
    static Node AFastFox() => View(Place.Park, 1.7f, 200,
        Friend("fox", 0, Pose.Cheer, 1.6f, -480).Feels(Feeling.Proud).Wearing(21),
        Box(-800, -60, 26, 760, 12, "#D9A06B", "#A9704A"), Pic("🏁", -600, 130, 400).Wobbles(4, .3f), Pic("💨", 500, -280, 260).Mirrored(), Pic("👟", 740, -300, 260).Turned(-30));

    /// <summary>
    /// Moves names the place to reach, not a distance. The rabbit goes from -330, -330 to 0, -140,
    /// which is over the middle of the bar, whose upper edge is at -233.
    /// </summary>
    static Node AHighJump() => View(Place.Park, 1.3f, -200, -20,
        Friend("panda", 700, Pose.Mouth, 1, -400).Feels(Feeling.Surprised).Looks(-8, -8),
        Box(0, -250, 560, 34, 10, "#FFFFFF", "#DDE6F2"), Box(-270, -330, 34, 190, 10, "#FF7C7F", "#D9404B"), Box(270, -330, 34, 190, 10, "#FF7C7F", "#D9404B"),
        Friend("rabbit", -330, Pose.Cheer, 1.05f, -330).Wearing(35).Moves(0, -140, .1f, .5f));

    // It is as large as she is.
    static Node BiggerThanMouse() => View(Place.Park, 1.6f, 100,
        AsOne(Pic("number 40", 0, 232, 380), Friend("mouse", 0, Pose.Cheer, 1.25f, -440).Feels(Feeling.Effort)).Wobbles(4, .4f).Wobbles(4, 1.2f),
        Friend("snail", 660, Pose.Stand, 1.2f, -400).Feels(Feeling.Surprised));

    /// <summary>
    /// The question mark at -45 is halfway between the fox at -350 and the rabbit at 260, where the
    /// fourth runner is missing. If either of them moves, it has to move too.
    /// </summary>
    static Node OneIsMissing() => View(Place.Park, 1.15f, 0, 0,
        Track(-370),
        Numbered(Friend("fox", -350, size: .95f, y: -350), 21), Numbered(Friend("rabbit", 260, size: .95f, y: -350), 35), Numbered(Friend("mouse", 590, Pose.Stand, 1.05f, -350), 40),
        // His lane is empty.
        Pic("❓", -45, -130, 270).Wobbles(9, .4f).Wobbles(9, 1.2f),
        Friend("owl", -740, Pose.Head, 1.3f, -480).FacingRight().Feels(Feeling.Worried));

    /// <summary>
    /// The box comes in two pictures with the fox between them, so that he stands inside it. Both
    /// need the same place and size, or the front comes off the back.
    /// </summary>
    static Node InTheBox() => View(Place.Park, Mood.Evening, 1.35f, -100, 20,
        Pic("🌳", 620, 130, 1050),
        Friend("rabbit", 480, Pose.Kneel, 1, -400).Wearing(35).Looks(0, 8),
        Pic("open-box", -360, -170, 720).Floating(),
        Friend("fox", -350, Pose.Shrug, 1.15f, -230).Feels(Feeling.Surprised).Wearing(21),
        Pic("front of the open box", -360, -170, 720).Floating(),
        Pic("⚽", -720, -270, 190));

    /// <summary>
    /// Here y is the middle of the seat. The legs go up to y + 5 and end within it, so no gap
    /// shows. In OnTheBench the number is listed between the bench and the bear, who covers most of
    /// it, and in UnderBear after him, so that it is seen.
    /// </summary>
    static Node Bench(float x, float y, float wide) => AsOne(
        Box(x - wide * .4f, y - 90, 44, 190, 10, "#A9704A", "#855233"), Box(x + wide * .4f, y - 90, 44, 190, 10, "#A9704A", "#855233"),
        Box(x, y, wide, 56, 20, "#D9A06B", "#B57A49"));

    // A corner of it is blue.
    static Node OnTheBench() => View(Place.Park, Mood.Evening, 1.5f, 100,
        Bench(260, -190, 900),
        Pic("number 30", 45, -70, 330).Turned(14).Floating(),
        Friend("bear", 240, Pose.Sit, 1.75f, -400).Feels(Feeling.Content),
        Friend("mouse", -480, Pose.Beg, .85f, -400).FacingRight().Wearing(40));

    // It sticks to his trousers.
    static Node UnderBear() => View(Place.Park, Mood.Evening, 1.5f, 100,
        Bench(560, -250, 700),
        Friend("bear", 60, Pose.Head, 1.5f, -480).Feels(Feeling.Surprised).Looks(8, 8),
        Pic("number 30", 250, -240, 330).Floating().Turned(12).Wobbles(9, .4f).Wobbles(9, 1.2f),
        Friend("mouse", -560, Pose.Laugh, .95f, -400).Wearing(40));

    /// <summary>
    /// From here on the bear wears his number, which was a loose picture in the two scenes before.
    /// The fox is turned to the right to look at him, while the rabbit on the other side needs no
    /// turn.
    /// </summary>
    static Node NumberThirty() => View(Place.Park, Mood.Evening, 1.4f, -100,
        Friend("bear", 80, Pose.Cheer, 1.75f, -560).Feels(Feeling.Proud).Wearing(30),
        Friend("fox", -640, Pose.Clap, 1, -400).FacingRight().Wearing(21), Friend("rabbit", 740, Pose.Clap, 1, -400).Wearing(35));

    /// <summary>
    /// All four run for the same time, but not equally far: the mouse 50, the fox 100, the rabbit
    /// 150 and the bear 240. So the bear pulls away, and his lead over the rabbit grows from 340 to
    /// 430. Each keeps y at -350 and stays on the track.
    /// </summary>
    static Node Go() => View(Place.Park, Mood.Evening, 1,
        Track(),
        Friend("owl", -780, Pose.PointUp, 1.1f, -330).FacingRight().Feels(Feeling.Laughs),
        AsOne(Box(-640, 230, 14, 260, 6, "#D9A06B", "#A9704A"), Pic("🏁", -530, 290, 210)).Wobbles(4, .3f),
        Friend("mouse", -500, Pose.Run, .95f, -350).FacingRight().Wearing(40).Moves(-450, -350, .3f, 2),
        Numbered(Friend("fox", -220, Pose.Run, .82f, -350).FacingRight(), 21).Moves(-120, -350, .3f, 2),
        Numbered(Friend("rabbit", 90, Pose.Run, .85f, -350).FacingRight(), 35).Moves(240, -350, .3f, 2),
        Numbered(Friend("bear", 430, Pose.Run, 1, -350).FacingRight(), 30).Moves(670, -350, .3f, 2));

    /// <summary>
    /// The fireworks are painted by the "fireworks" painter of PaintTens, here with ten stars. The
    /// arch has its posts at -360 and 740, so the bear at 170 is through it while the rabbit and
    /// the fox are still to the left of it.
    /// </summary>
    static Node TheWinner() => View(Place.Park, Mood.Night, 1.2f, 0, 20,
        Pic("fireworks/⭐/10", -600, 290, 420).Shining().Comes(.3f), Pic("fireworks/⭐/10", 800, 40, 300).Shining().Comes(.9f),
        Track(-370),
        new Confetti(),
        Arch("FINISH", 190, -370, 1100),
        Numbered(Friend("rabbit", -690, Pose.Run, .7f, -330).FacingRight(), 35), Numbered(Friend("fox", -460, Pose.Run, .7f, -330).FacingRight(), 21),
        Friend("mouse", -180, Pose.Run, .85f, -340).FacingRight().Wearing(40),
        Numbered(Friend("bear", 170, Pose.Cheer, 1.03f, -400).Feels(Feeling.Laughs), 30),
        Pic("🏆", 540, -170, 300));

    /// <summary>
    /// The light comes first, to shine from behind everything, and the table before the cake that
    /// stands on it.
    /// </summary>
    static Node TheCake() => View(Place.Park, Mood.Night, 1.5f, 100, 60,
        Pic("soft light", 240, 230, 1300),
        Table(270, -400, 900, 190, "#FF9DB5"),
        Pic("🎂", 240, 80, 620).Floating(),
        Friend("bear", -350, Pose.Eat, 1.65f, -580, "🍰").FacingRight().Feels(Feeling.Yummy).Wearing(30),
        Friend("mouse", 625, Pose.Beg, .75f, -215).Feels(Feeling.Hungry).Wearing(40));

    // The numbers run, fly and climb along.
    public Node V2() => Song("mei", "gallop",
        ("Ten, twenty, thirty, run, run, run!", OverTheHurdles()),
        ("Forty and fifty, that is fun!", OnTheSwings()),
        ("Fifty, forty, thirty, slow, slow, slow!", OnTheSnail()),
        ("Twenty and ten, and off we go!", DownTheHill()),
        ("Ten, twenty, thirty, forty, fifty!", UpTheStairs()));

    /// <summary>
    /// What it does is added to the name as it is, so it has to bring its own slash: "/runs" gives
    /// "runner/10/runs", and nothing gives "runner/10".
    /// </summary>
    static Node Runner(int number, float x, float y, float size, string does = "") => Pic($"runner/{number}{does}", x, y, size);

    /// <summary>
    /// Each runner is 450 to the right of the one before, with a puff 205 behind it. They hop one
    /// after the other, at .2, .5 and .8, and once more from 1.3 on.
    /// </summary>
    static Node OverTheHurdles() => View(Place.Playground, 1.2f, 0, 20,
        Track(-370),
        AsOne(new[] { 10, 20, 30 }.Select((n, i) => AsOne(
            Pic("💨", -455 + i * 450, -290, 150), Runner(n, -250 + i * 450, -170, 420, "/runs").Turned(-12).Bobs(0, 50, .2f + i * .3f).Bobs(0, 50, 1.3f + i * .3f)))),
        Friend("mei", -740, Pose.Run, 1.1f, -400).FacingRight());

    /// <summary>
    /// Each swing has its origin at 390, close to the bar, so turning the group swings the seat 610
    /// below it. The two always turn opposite ways. The first turn, from 0 to 9 degrees, takes .6,
    /// and the later ones, twice as wide, take 1.2. Each starts only after the one before has
    /// ended, at .7 and 2.0.
    /// </summary>
    static Node OnTheSwings() => View(Place.Park, Mood.Evening, 1.3f, 0, 60,
        Cord("#FF7C7F", 40, new(-760, 400), new(-890, -390)), Cord("#FF7C7F", 40, new(760, 400), new(890, -390)), Box(0, 400, 1600, 48, 24, "#FF7C7F", "#D9404B"),
        AsOne(new[] { (40, -440f), (50, 440) }.Select((s, i) => Group("swing", s.Item2, 390, 0, 0,
            Cord("#FFF3D6", 16, new(-200, 0), new(-200, -610)), Cord("#FFF3D6", 16, new(200, 0), new(200, -610)),
            Box(0, -610, 460, 40, 16, "#D9A06B", "#A9704A"),
            Runner(s.Item1, 0, -355, 480).Floating()).Turns(i == 0 ? 9 : -9, .1f, .6f).Turns(i == 0 ? -9 : 9, .8f, 1.2f).Turns(i == 0 ? 9 : -9, 2.1f, 1.2f))),
        Friend("mei", 0, Pose.Cheer, .85f, -400).Feels(Feeling.Laughs));

    /// <summary>
    /// The numbers are piled on the snail in the order in which they are sung, with fifty at the
    /// bottom. They get smaller and tilt by turns, so the pile looks shaky.
    /// </summary>
    static Node OnTheSnail() => View(Place.Playground, Mood.Night, 1.4f, 100, 60,
        Pic("🌝", -330, 330, 230),
        Friend("snail", 120, Pose.Stand, 2.1f, -400).Feels(Feeling.Tired),
        Pic("number 50", 230, 20, 210).Turned(-4), Pic("number 40", 215, 200, 190).Turned(5), Pic("number 30", 235, 365, 170).Turned(-6),
        Friend("mei", -640, Pose.Crawl, 1.05f, -400).Feels(Feeling.Tired));

    /// <summary>
    /// Places inside the wagon count from its own origin, so a single move takes riders, box and
    /// wheels along. The riders come before the box, which hides their feet. It rolls 60 to the
    /// left, away from the bear who pushes.
    /// </summary>
    static Node DownTheHill() => View(Place.Hills, 1.3f, 0, 40,
        Group("wagon", 60, -200, 0, 0,
            Runner(20, -190, 200, 380), Runner(10, 160, 200, 380),
            Box(0, 10, 860, 110, 36, "#FF7C7F", "#D9404B"),
            AsOne(new[] { -280f, 280 }.Select(x => AsOne(Oval(x, -70, 170, 170, "#43557A", "#2B3A5C"), Oval(x, -70, 70, 70, "#FFD65C", "#F2A53A"))))).Moves(0, -200, .1f, 2).Wobbles(3, .3f).Wobbles(3, 1.3f),
        Friend("bear", 700, Pose.Push, 1.25f, -400).AtIt().Feels(Feeling.Laughs),
        Friend("mei", -760, Pose.Run, 1, -400));

    static Node UpTheStairs()
    {
        // The place in this list decides the number, (i + 1) * 10, so the mouse gets 10 and the
        // bear 50. It also sets the stair and the moment to appear, from .1 to 1.5.
        string[] singers = ["mouse", "pip", "mei", "rabbit", "bear"];
        // Each stair is 60 taller and its middle 30 higher than the one before, so all of them end
        // at -560 and only the tops rise. The top is at -190 + i * 60, just where the singer
        // stands: -190 for the mouse, 50 for the bear. The number hangs 95 below it, on the front
        // of the stair.
        return View(Place.Playground, 1.1f, 0, 40,
            AsOne(singers.Select((who, i) => AsOne(
                Box(-680 + i * 340, -375 + i * 30, 330, 370 + i * 60, 24, i % 2 == 0 ? "#FFD65C" : "#8FD3F5", i % 2 == 0 ? "#F2A53A" : "#5AA9DC"),
                Friend(who, -680 + i * 340, Pose.Cheer, who == "mouse" ? .75f : .68f, -190 + i * 60).Comes(.1f + i * .35f),
                Pic($"number {(i + 1) * 10}", -680 + i * 340, -285 + i * 60, 170)))));
    }
}
