/*
 * Shows a branch on which one animal after another lands, until it breaks and everybody lies on
 * the ground. V1 gives the spoken lines to Tell and passes its part with eight views to Scene.
 * Each view comes from a static method and shares no state with the others. Within a view, heavy
 * holds things together: Branch draws its curve with it and High finds a guest's height on that
 * curve, so both must get the same number. Lands lets a guest drop in.
 */
namespace Kestova.Camps;

// Zarir's branch gets full.
public sealed partial class C2_L02
{
    public Node V1()
    {
        var part = new C2_L02_V1();
        // SkipLast(1) leaves out the whale, which has its own line below. The views handed to
        // Scene follow these lines: the greeting, one for each other animal, the whale, the fall.
        // A change to one list needs the same change in the other.
        Tell(part,
        [
            "Hello! I'm Zarir. I call out letters from my tree!",
            .. animals.SkipLast(1).Select(a => $"{a.Letter} is for {a.Name}."),
            "W is for whale. A whale? On my branch?",
            "Crack! Boom! Oh no! We're all on the ground!",
        ]);
        return Scene(part, UpInTheTree(), AntLands(), BearLands(), ElephantLands(), GoatLands(), TigerLands(), WhaleLands(), AllOnTheGround());
    }

    /// <summary>It hangs lower, the heavier its guests are; that is how high it is there.</summary>
    static float High(float x, float heavy) => -150 - heavy * (x + 1000) * (x + 1000) / 40000;

    /// <summary>
    /// Joins eleven points, 200 apart from -1000 to 1000, with straight pieces. High is negated
    /// because y grows downwards in the path but upwards in the scene. With heavy 1, the path's y
    /// is 150 at the left end, 175 in the middle and 250 at the right. The pieces stray from High
    /// by at most heavy / 4, less than one unit even at 3.1.
    /// </summary>
    static Node Bough(float heavy, float thick) =>
        Stroke($"M {string.Join(" L ", Enumerable.Range(0, 11).Select(i => i * 200f - 1000).Select(x => Point(x, -High(x, heavy))))}", thick, "#A87350", "#7A4F36");

    /// <summary>
    /// The two twigs take their heights from High with the same heavy, so they stay on the bough
    /// however far it sags.
    /// </summary>
    static Node Branch(float heavy, float thick = 70) => AsOne(
        Bough(heavy, thick),
        Near("bough", -560, High(-560, heavy) - 60, 420),
        Near("bough", 700, High(700, heavy) - 50, 360).Mirrored());

    static Node Lands(Node guest)
    {
        // Home must be read before the guest is lifted by 700: the fall and the bounce both need
        // the resting place, which Position no longer holds then.
        var home = guest.Position;
        guest.Position = home + new Vector2(0, 700);
        // The fall starts at .1 and takes .4, so the sound and the bounce both come at .5. Change
        // one of these numbers and the others must follow.
        return guest.Moves(home.X, home.Y, .1f, .4f).Sounds("fx:bounce", .5f).Bobs(home, 0, 34, .5f, .15f);
    }

    // Letters grow up here.
    static Node UpInTheTree() => View(Place.Forest, 1.6f, 200, -324,
        Near("oak", -760, 420, 2300),
        Branch(.6f, 90),
        Friend("zarir", -140, Pose.Shout, 1.25f, High(-140, .6f) + 20).Does(Pose.Wave, 2.6f).Looks(6),
        Standing("A", 320, High(320, .6f) + 30, 330).Wobbles(6, .5f),
        Standing("B", 640, High(640, .6f) + 30, 330).Wobbles(6, .9f),
        Near("bough", 760, 480, 900));

    // She is stronger than she looks.
    static Node AntLands() => View(Place.Forest, 2.6f, -300, -400,
        Branch(.3f, 130),
        AsOne(Standing("A", 165, 175, 330), Friend("🐜", 0, Pose.Stand, 1.45f, High(0, .3f) + 50)).Moves(-80, 0, .2f, 2.4f).Bobs(0, 24, .4f).Bobs(0, 24, 1.1f));

    // Bees live in it, and there is honey.
    static Node BearLands() => View(Place.Forest, 1.9f, 400, -400,
        Branch(1, 100),
        Standing("B", 330, High(330, 1) + 30, 640),
        Pic("🐝", 300, 230, 150).Bobs(0, 20, .4f),
        Pic("🐝", 640, 300, 130).Bobs(0, 40, .2f),
        Lands(Friend("bear", -240, Pose.Eat, 1.05f, High(-240, 1) + 30, "🍯")).Feels(Feeling.Yummy));

    static Node ElephantLands() => View(Place.Forest, 1.4f, -100, -216,
        Branch(1.7f, 100),
        Friend("bear", -700, Pose.Jump, .7f, High(-700, 1.7f) + 60).Feels(Feeling.Surprised),
        Friend("🐜", -430, Pose.Cheer, .6f, High(-430, 1.7f) + 230).Floating(),
        Lands(Friend("🐘", 130, Pose.Cheer, 1.5f, High(170, 1.7f) + 30)),
        Standing("E", 640, High(640, 1.7f) + 30, 420).Turned(9));

    // Letters taste good, too.
    static Node GoatLands() => View(Place.Forest, Mood.Evening, 2.3f, 300, -400,
        Branch(1, 110),
        Standing("G", 250, High(250, 1) + 40, 640).Trembles(.8f).Trembles(1.7f),
        Lands(Friend("🐐", -330, Pose.Stand, 1.7f, High(-330, 1) + 30).FacingRight()).Does(Pose.Eat, 1));

    // It's a good place to look around.
    static Node TigerLands() => View(Place.Forest, Mood.Evening, 1.5f, -300, -270,
        Branch(1.2f, 100),
        Standing("T", 60, High(60, 1.2f) + 20, 400),
        Lands(Friend("🐯", 40, Pose.Sit, .68f, High(60, 1.2f) + 255)).Feels(Feeling.Proud),
        Friend("🐐", -560, Pose.Stand, 1.05f, High(-560, 1.2f) + 30).FacingRight().Looks(4, -6),
        Friend("🐘", 640, Pose.Stand, 1.25f, High(640, 1.2f) + 30).Looks(-4, -6));

    // It brings its sea along.
    static Node WhaleLands()
    {
        // This is the heaviest load of all the views: On(-780) is about -154 but On(640) about
        // -358. On can be static and still use heavy, since a constant isn't captured.
        const float heavy = 3.1f;
        static float On(float x) => High(x, heavy);
        return View(Place.Forest, Mood.Evening, 1.2f, 0, 60,
            Near("oak", -1060, 330, 1700),
            Branch(heavy),
            Friend("zarir", -780, Pose.Eyes, .85f, On(-780) + 20).Feels(Feeling.Surprised),
            Friend("🐜", -590, Pose.Stand, .6f, On(-590) + 20).Feels(Feeling.Surprised),
            Friend("bear", -410, Pose.Sit, .66f, On(-410) - 64).Feels(Feeling.Surprised).Looks(8, 4),
            Friend("🐘", -170, Pose.Stand, .8f, On(-170) + 14),
            Friend("🐐", 50, Pose.Stand, .6f, On(50) + 10),
            Friend("🐯", 215, Pose.Sit, .62f, On(215) - 64).Feels(Feeling.Surprised).Looks(8, 4),
            Lands(Friend(Whale, 672, Pose.Stand, 1.3f, On(640) - 90).Turned(12)),
            Lands(Standing("W", 690, On(640) + 370, 330).Turned(12)),
            Pic("💦", 420, 140, 220).Comes(.6f));
    }

    static Node AllOnTheGround()
    {
        // Everyone passed through here falls at the same time. The ant isn't: she appears at .9,
        // when the whale below her has landed at .5.
        static Node Down(Node who) => Lands(who).Feels(Feeling.Surprised);
        return View(Place.Forest, Mood.Night, 1.5f, 0, 60,
            Stroke("M -1000 -160 L -620 -60 L -560 -120 L -540 -20", 70, "#A87350", "#7A4F36"),
            Stroke("M 330 240 L 900 140", 70, "#A87350", "#7A4F36"),
            Down(Friend("🐘", -380, Pose.Sit, 1.15f, -230)),
            Down(Friend("🐯", 560, Pose.SitOnTheGround, .95f, -230)),
            Down(Friend(Whale, 130, Pose.Stand, 1.5f, -330)),
            Friend("🐜", 130, Pose.Cheer, .6f, 250).Appears(.9f),
            Down(Friend("bear", -110, Pose.SitOnTheGround, .85f, -370)),
            Down(Friend("🐐", 800, Pose.Eat, .95f, -360)),
            Down(Friend("zarir", -730, Pose.SitOnTheGround, 1.1f, -370)),
            Pic("tufts", -300, -390, 1300),
            Pic("tufts", 620, -400, 1300));
    }
}
