/*
 * Builds V3, where eight school things are named one after another, each with a night scene of its
 * own, and can then be touched. The table in V3 makes a thing and its page side by side; the
 * thing's "right" child holds a ComesAlive that points to the page. C1_L18_V3 shows that child by
 * index, both when it tells a line and when ClickItem reports a touch. The pages themselves lie in
 * the scene over the things, hidden and closed to touches by Untouched.
 */
namespace Kestova.Camps;

// At night the mice have school, with all that Fox has left there.
public sealed partial class C1_L18
{
    public Node V3()
    {
        // The hand will go to thing 3, the pen. This is an index into the table below, so moving
        // rows there changes what it touches.
        var part = new C1_L18_V3 { tutorialTargetIdx = 3 };
        // Two drawings hang on the wall, and the rest looks out of the bag.
        (string Line, float X, float Y, Node Thing, Node Page)[] things =
        [
            ("This is our school.", -680, 170, Pinned(School), MiceGoToSchool()),
            ("Here is our teacher.", 690, 170, Pinned(PictureOf("teacher")), SheSleeps()),
            ("This is a pencil.", -265, 150, Pic(Pencil, 0, 0, 340).Turned(86), CheeseOnPaper()),
            ("This is a pen.", -105, 235, Pic(Pen, 0, 0, 350).Turned(60), SeaOfInk()),
            ("I see a ruler.", 70, 250, Pic(TheRuler, 0, 0, 400).Turned(-52), DownTheRuler()),
            ("I see a crayon.", 225, 185, Pic(TheCrayon, 0, 0, 330).Turned(12), GreenDoor()),
            ("These are scissors.", 305, 65, Pic(Scissors, 0, 0, 290).Turned(-34), OnTwoLegs()),
            ("This is my bag.", 0, -170, Pic("🎒", 0, 0, 640), InTheMorning()),
        ];
        // Line k names thing k, and the part moves on to the hand when the lines have run out. So
        // the rows must stay in the order in which they are told.
        Tell(part, [.. things.Select(t => t.Line)]);
        // Index 7 is the bag, which gets a larger field than the others; that number must follow
        // if the bag's row moves. Being last, it also covers the lower ends of the things that
        // look out of it. The clear shape gives each thing a field to touch, and Calls hands its
        // index to ClickItem. The part looks for the child by the name "right", so the name must
        // stay.
        part.itemsList = [.. things.Select((t, i) => Group($"thing {i}", t.X, t.Y, i == 7 ? 440 : 230, i == 7 ? 520 : 300,
            new Shape { Color = Color.Clear },
            t.Thing,
            Later(Group("right", 0, 0, 230, 300, new ComesAlive { Does = t.Page, Stays = false }))).Calls(part.ClickItem, i))];
        // The group starts at x = 2000, off the stage, and must stay the first child, because Init
        // brings in Node[0]. The hand is last, above the pages. Init notes where it lies, and
        // StartTutorial sends it off from there.
        return On(Place.Classroom, Scene(part,
            Group("at night", 2000, 0, 1800, 780,
                [Pic("soft light", 0, 60, 1700), .. part.itemsList, Friend("🐁", -470, Pose.PointUp, 1.5f, -430), Friend("🐁", 480, Pose.Cheer, 1.2f, -420)]),
            AsOne(things.Select(t => t.Page)),
            part.arrowObj = Later(Finger()))).In(Mood.Night).Bare(Furnishing.Blackboard | Furnishing.Shelf);
    }

    /// <summary>
    /// The pin comes last, over paper and picture. All three are joined before they are turned, so
    /// it stays at the upper edge.
    /// </summary>
    static Node Pinned(Sprite what) => AsOne(Box(0, 0, 330, 340, 16, "#FFFFFF", "#EFF3FA").Shaded(10), Pic(what, 0, 0, 290), Oval(0, 150, 34, 34, "#FF7A6B", "#D8323F")).Turned(-5);

    /// <summary>
    /// Makes a page ready to lie over the things until ComesAlive needs it, and returns the same
    /// node. Once all may be touched, a page goes 3.5 seconds after the last touch, so its
    /// movements should be over by then; the ink, for one, ends at 2.6.
    /// </summary>
    static Node Untouched(Node page)
    {
        // A page covers the things while it is shown. If it took touches, ClickItem would not hear
        // of the next one.
        page.Touchable = false;
        return Later(page);
    }

    static Node InTheDark(float zoom, float x, float y, params IEnumerable<IPiece?> there) =>
        View(Place.Classroom, Mood.Night, zoom, x, y, there).Bare(Furnishing.Blackboard | Furnishing.Shelf);

    // Each of them has a bag.
    static Node MiceGoToSchool() => Untouched(View(Place.SchoolYard, Mood.Night, 1.25f, 0, 60,
        Pic("soft light", -640, 310, 620), Pic("🌕", -640, 300, 230),
        Friend("🐁", -560, Pose.Hold, 1, -330, "🎒").Moves(-330, -290, .2f, 2),
        Friend("🐁", -160, Pose.Hold, 1.2f, -370, "🎒").Moves(60, -300, .2f, 2),
        Friend("🐁", 500, Pose.Hold, 2.6f, -460, "🎒").Feels(Feeling.Happy)));

    /// <summary>
    /// The mouse sits at y = 235, on top of the sleeping teacher, and reads on in her place.
    /// </summary>
    static Node SheSleeps() => Untouched(InTheDark(1.4f, 200, 40,
        Pic("soft light", 0, 60, 1500),
        Teacher(0, Pose.Read, 1.5f, y: -660).Feels(Feeling.Asleep),
        Friend("🐁", 10, Pose.Read, 1, 235),
        Pic("💤", 330, 230, 230).Comes(.5f)));

    /// <summary>
    /// The pencil moves at .2 and again at .8, and the cheese appears at .7, as if it had just been
    /// drawn.
    /// </summary>
    static Node CheeseOnPaper() => Untouched(InTheDark(1.5f, -300, 40,
        Pic("soft light", -100, 60, 1700),
        Box(-220, 60, 900, 720, 18, "#FFFFFF", "#F3EFE4").Shaded(14).Turned(3),
        Pic("🧀", -240, 60, 560).Comes(.7f),
        Pic(Pencil, 260, 140, 620).Bobs(-60, -40, .2f).Bobs(-60, -40, .8f),
        Friend("🐁", 560, Pose.Cheer, 1.9f, -450).Feels(Feeling.Yummy)));

    /// <summary>
    /// The order makes the depth: one wave behind the mouse and its pen, two darker ones before
    /// them. Pen and mouse are joined, so one move carries both.
    /// </summary>
    static Node SeaOfInk() => Untouched(View(Place.Paper, 1, 0, 0,
        InkWave(-30, "#7DB6FF"),
        AsOne(Friend("🐁", 0, Pose.Cheer, 2, 20).Floating(), Pic(Pen, 0, 0, 760).Turned(-38)).At(-200, -40).Moves(160, 30, .2f, 2.4f),
        InkWave(-180, "#3D8BFF"), InkWave(-330, "#1F63E0")));

    /// <summary>
    /// Each T mirrors the control point before it, so a single one is enough for seven bends, up
    /// and down in turn. After the first they are 320 wide.
    /// </summary>
    static Node InkWave(float y, Color colour) => Stroke("M -1000 0 Q -900 -150 -760 0 T -440 0 T -120 0 T 200 0 T 520 0 T 840 0 T 1160 0", 34, colour).At(0, y);

    /// <summary>
    /// The second mouse sets off at .9, while the first is still sliding until 1.6, and comes to a
    /// stop halfway down.
    /// </summary>
    static Node DownTheRuler() => Untouched(View(Place.Playground, Mood.Night, 1.3f, 300, 60,
        Pic("soft light", 640, 300, 700), Pic("🌕", 640, 290, 240),
        Pic("📚", -560, -160, 560),
        Pic(TheRuler, 20, -20, 1150).Floating(),
        Friend("🐁", -330, Pose.Cheer, 1.3f, 260).Moves(420, -400, .3f, 1.3f),
        Friend("🐁", -500, Pose.Sit, 1.3f, 330).Floating().Moves(60, -110, .9f, 1.1f)));

    // He has drawn it himself.
    static Node GreenDoor() => Untouched(InTheDark(1.8f, 300, 60,
        Pic("soft light", 0, 60, 1700),
        Cut("M -210 0 V -330 A 210 210 0 0 1 210 -330 V 0 Z", 4, "#2B2350", "#15112E").At(-160, -330).Comes(.6f),
        Friend("🐁", -160, Pose.Wave, 2, -330).Comes(1.1f),
        Stroke("M -220 0 V -330 A 220 220 0 0 1 220 -330 V 0", 40, "#A4DE2F", "#5FB81E").At(-160, -330),
        Pic(TheCrayon, 400, 60, 620).Floating().Bobs(-40, -60, .1f)));

    // They cut the stars out of the sky.
    static Node OnTwoLegs() => Untouched(View(Place.Hills, Mood.Night, 1.4f, -200, 40,
        Pic("soft light", 0, 60, 1500),
        Pic("⭐", -660, 170, 260), Pic("⭐", 680, 230, 300).Moves(620, -250, .8f, .6f), Pic("⭐", -520, -270, 230),
        AsOne(Friend("🐁", 0, Pose.Cheer, 1.5f, 80).Floating(), Pic(Scissors, 0, -100, 720).Floating()).At(-230, 0).Wobbles(9, .2f).Wobbles(9, 1).Moves(60, 0, .2f, 2)));

    /// <summary>
    /// This one is not made with InTheDark, since it is day again. The two sleepers are listed
    /// before the bag, so that they look out of it.
    /// </summary>
    static Node InTheMorning() => Untouched(View(Place.Classroom, Mood.Evening, 1.4f, 300, 60,
        Friend("fox", 480, Pose.Head, 1.7f, -660).Feels(Feeling.Surprised).Looks(-8, -3),
        Friend("🐁", -420, Pose.Sleep, 1.3f, 150).Floating(), Friend("🐁", -130, Pose.Sleep, 1.3f, 170).Floating(),
        Pic("🎒", -270, -130, 760),
        Friend("🐁", -640, Pose.Sleep, 1.2f, -440),
        Pic("💤", -20, 350, 190)).Bare(Furnishing.Blackboard | Furnishing.Shelf));
}
