/*
 * Tells the picture story of a fox who wants to fly, with one drawn scene for each spoken line. V1
 * pairs speaker, words and scene, and the methods below it build those scenes from a place, some
 * friends and some things. Movements inside a scene start at set times, so what belongs together
 * shares a number. Branch and Upright are small helpers that other scenes of the lesson draw with
 * as well.
 */
namespace Kestova.Camps;

// Fox tries everything that flies, and what the children sing about.
public sealed partial class C3_L01
{
    /// <summary>
    /// Ten lines in six groups of one or two, told from top to bottom. The bear's twelve dollars
    /// are the prices of the shop in V6: kite 1, plane 5 and rocket 6. OverTheCounter lays the same
    /// sum down as notes, 10 + 1 + 1, so a new price has to be changed in all three places.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("fox happy", "Look, Pip! The birds can fly. I want to fly, too!", AmongBirds()),
            ("pip", "Let's go to the toy shop.", InTheBush()),
        ],
        [
            ("fox", "A kite, a plane and a rocket! I want to buy them.", AtTheShopWindow()),
            ("bear", "Twelve dollars, please.", OverTheCounter()),
        ],
        [("fox surprised", "Fly, kite, fly! Oh! It can fly, and I can't.", HighAboveTheBeach())],
        [("fox worried", "The plane is too small for me!", OnTheSmallPlane())],
        [
            ("pip", "Three, two, one … go!", BehindTheRock()),
            ("fox scared", "Stop, rocket! Wait for me!", TooLate()),
        ],
        [
            ("pip", "Here you are, Fox. A balloon for you.", TheLargestBalloon()),
            ("fox happy", "Oh! I can fly! I can see the moon!", BesideTheMoon()),
        ]);

    /// <summary>
    /// Runs from x -1000 to 1000 around its own middle, and At sets the height. AmongBirds gives
    /// the branch and those who sit on it the same y, -190, so that their feet meet it; move them
    /// together. NotInTheBucket pushes the branch to x 1260, where just its left end, from 260 on,
    /// reaches into the picture.
    /// </summary>
    static Node Branch(float y) => Stroke("M -1000 20 C -500 -60 300 50 1000 -20", 64, "#9A6A4C", "#6E4434").At(0, y);

    /// <summary>A rocket that stands, or flies straight up.</summary>
    static Node Upright(float x, float y, float size) => Pic(Rocket, x, y, size).Turned(45);

    // He sits in their row, and flaps as they do.
    static Node AmongBirds() => View(Place.Hills, 1.6f, 200, -280,
        Branch(-190),
        Friend("🐦", -560, Pose.Sit, .8f, -190).Looks(8),
        Friend("fox", 0, Pose.Fly, 1, -190).Bobs(0, 40, .4f).Bobs(0, 40, 1.2f).Bobs(0, 40, 2),
        Friend("🐦", 490, Pose.Sit, .8f, -190).Looks(-8),
        Friend("🐦", 780, Pose.Sit, .65f, -200).Moves(1200, 400, 2, 1.5f),
        Near("bough", -640, 400, 900),
        Near("bough", 780, -470, 700).Mirrored());

    // And one of them has followed him.
    static Node InTheBush() => View(Place.Hills, 1.5f, -260, 160,
        Friend("fox", 330, Pose.Shoulders, 1.45f, -350).Feels(Feeling.Surprised).Wobbles(5, .5f).Wobbles(5, 1.2f),
        Near("bush", 330, -215, 1150),
        Friend("🐦", 330, Pose.Sit, .4f, 290).Meant(),
        Friend("pip", -480, Pose.Ask, 1.5f, -560).Looks(8));

    // We are inside, with the toys.
    static Node AtTheShopWindow() => View(Place.Street, 1.5f, 300, 60,
        Friend("fox", 0, Pose.Shoulders, 1.75f, -840).Feels(Feeling.Surprised).Looks(-8, 0).Looks(8, -4, 1.2f).Looks(8, 6, 2.2f),
        Box(0, 60, 1840, 900, 60, "#FFFFFF18").Edged(60, "#C97B4A"),
        Cord("#FFF6E6", 7, new(-610, 540), new(-610, 250)),
        Pic("🪁", -600, 130, 460).Wobbles(6, .4f, .5f),
        Cord("#FFF6E6", 7, new(600, 540), new(600, 330)),
        Pic(Plane, 600, 270, 420).Wobbles(6, 1.3f, .5f),
        Plank(0, -420, 2000, 170),
        Upright(600, -130, 470));

    // Bear sells, and Fox stands before it with his money.
    static Node OverTheCounter() => View(Place.Shop, 1.4f, 200, 60,
        Friend("bear", 560, Pose.Explain, 1.35f, -560).Looks(-8, 4),
        Plank(0, -400, 2000, 330),
        Upright(850, -70, 360),
        Pic(Plane, -160, -90, 320),
        Pic("🪁", 150, -70, 320),
        Note(10, -170, -290, 300).Turned(6),
        Note(1, 120, -270, 245).Turned(-8),
        Note(1, 250, -310, 245).Turned(5),
        Friend("fox", -650, Pose.Ask, 1.6f, -760).FacingRight().Feels(Feeling.Surprised).Looks(8, -4)).Bare();

    /// <summary>
    /// Everything turns at 1.8: the fox jumps, the cord goes, and the kite tips and drifts from
    /// (290, 170) to (360, 210). At 3 he sits down, sad. The cord is a node of its own and doesn't
    /// follow the kite, so it has to leave at the moment the kite moves off, or it would hang loose
    /// in the air.
    /// </summary>
    static Node HighAboveTheBeach() => View(Place.Beach, 1.3f, -100, 120,
        Friend("fox", -600, Pose.PointUp, .8f, -330).Does(Pose.Jump, 1.8f).Feels(Feeling.Sad, 3).Does(Pose.SitOnTheGround, 3),
        Friend("🦀", 620, Pose.Cheer, .45f, -320),
        Cord("#FFFFFF", 7, new(-470, 120), new(-180, 70), new(150, 90)).Leaves(1.8f),
        Pic("🪁", 290, 170, 720).Turns(-12, 1.8f, .5f).Moves(360, 210, 1.8f, .5f),
        Friend("🐦", 800, Pose.Fly, .5f, 240));

    // It was for the mouse with the suitcase.
    static Node OnTheSmallPlane() => View(Place.Meadow, 1.4f, 260, 100,
        Near("plane", -80, -210, 1040),
        Friend("fox", -110, Pose.Sit, 1.45f, -390).Feels(Feeling.Worried).Wobbles(4, .8f).Wobbles(4, 2),
        Friend("mouse", 690, Pose.Shrug, .9f, -360).Looks(-8, -6),
        Pic("🧳", 850, -300, 170),
        Near("wildflowers", -800, -420, 700));

    // He hasn't packed yet.
    static Node BehindTheRock() => View(Place.Mountains, Mood.Evening, 1.4f, -200, 60,
        Upright(260, 0, 720),
        Friend("fox", 760, Pose.Carry, .85f, -340, "🧺"),
        Friend("pip", -500, Pose.Ears, 1.35f, -500).Looks(8, -3),
        Pic("🪨", -530, -430, 620));

    /// <summary>
    /// The rocket and its sound both start at .1, and the rocket climbs until 2.6, from y 60 to
    /// 240. The clouds are drawn before it and so stay behind it. The apple and the sandwich hop,
    /// each at its own time, out of the picnic the fox carried in BehindTheRock.
    /// </summary>
    static Node TooLate() => View(Place.Mountains, Mood.Evening, 1.5f, 100, 0,
        Pic("scenery/cloud", 330, -330, 900),
        Pic("scenery/small cloud", 40, -240, 560),
        Upright(330, 60, 560).Moves(330, 240, .1f, 2.5f).Sounds("fx:whoosh", .1f),
        Friend("fox", -420, Pose.Jump, 1.15f, -400).Feels(Feeling.Scared).Looks(8, -8).Bobs(0, 110, .3f).Bobs(0, 110, 1.2f),
        Pic("🍎", -160, -130, 110).Bobs(60, 130, .4f),
        Pic("🥪", -690, 60, 130).Bobs(-40, 110, .6f));

    /// <summary>
    /// The fox's new face and his look towards the balloon share the time 1.4; change both or he is
    /// glad before he has seen it. In BesideTheMoon balloon, fox and bird are children of one
    /// group, so a single move lifts them together. Their places count from the group: the balloon
    /// at (195, 690) starts on the stage at (-135, 210) and rises 150 with it.
    /// </summary>
    static Node TheLargestBalloon() => View(Place.Hills, Mood.Evening, 1.5f, -300, 120,
        Friend("fox", -560, Pose.SitOnTheGround, 1.5f, -440).Feels(Feeling.Sad).Feels(Feeling.Surprised, 1.4f).Looks(8, -6, 1.4f),
        Pic("🎈", 520, 150, 780).Wobbles(3, .6f, .6f),
        Friend("pip", 210, Pose.Hold, .9f, -350).Looks(-8),
        Near("wildflowers", 790, -420, 620));

    // The world is small down there.
    static Node BesideTheMoon() => View(Place.Hills, Mood.Evening, 2, 0, -500,
        Pic("soft light", 560, 60, 1500),
        Pic("🌝", 560, 60, 840),
        Group("flight", -330, -480, 0, 0,
            Pic("🎈", 195, 690, 400),
            Friend("fox", 0, Pose.PointUp, .95f, 0).FacingRight().Feels(Feeling.Happy).Looks(8, -2),
            Friend("🐦", -180, Pose.Sit, .35f, 170)).Moves(-330, -330, .1f, 2.5f),
        Near("cloud", -760, -420, 760),
        Near("long cloud", 700, -470, 1000));
}
