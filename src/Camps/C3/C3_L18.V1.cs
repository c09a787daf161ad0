/*
 * Tells the story of the giant cabbage in fourteen pictures. V1 hands Story seven rows of two
 * moments, each with a speaker, a line and a picture, and every picture comes from its own static
 * method that builds a new tree of pieces. Within a tree, later pieces lie over earlier ones, so
 * the order of the arguments decides who stands in front. Positions grow upwards, and timed calls
 * such as Moves and Turns take a start and then a length. Pulling and Window are small builders
 * that other activities of the class use, too.
 */
namespace Kestova.Camps;

// Nobody can pull it out: not the farmer, not the horse, not the fox. The worm needn't pull.
public sealed partial class C3_L18
{
    /// <summary>
    /// A speaker's name can carry a feeling after a space, as in Farmer + " tired". The picture
    /// sets its feelings separately with Feels, so a change of mood has to be made in both.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [(Farmer, "Look at my cabbage! It's as big as a car!", BesideTheCar()), ("fox surprised", "Wow! Let's make soup!", TheSmallestPot())],
        [(Farmer, "I'm pulling, and pulling, and pulling!", HePulls()), (Farmer + " tired", "I can't pull it out!", OneLeaf())],
        [(Horse, "I'm strong! I can pull, too!", AStrongHorse()), ("fox", "And I can help! One, two, three, pull!", AllPull())],
        [("fox surprised", "Oh! We are all on the ground.", LegsInTheAir()), (Horse + " surprised", "It won't move!", LadybirdSleeps())],
        [("🪱", "Let me help!", AsLargeAsAll()), ("fox laughs", "You, little worm? You are so small!", UnderHisNose())],
        [("🪱", "I can dig! Yum, yum, the ground is soft now.", BelowIt()), ("fox surprised", "Look! The cabbage can fly!", AmongBirds())],
        [(Farmer, "Soup for everyone!", ABathOfSoup()), ("🪱", "And a cabbage house for me!", ALightInTheCabbage())])
        .Speaks(Horse, with: "bear");

    static Node BesideTheCar() => View(Place.Farm, 1.4f, 200,
        Cabbage(-20, -60, 640),
        Friend("fox", 620, Pose.Drive, 1.15f, -370).Feels(Feeling.Surprised),
        Friend(Farmer, -620, Pose.Explain, 1.05f, -410).Feels(Feeling.Proud));

    /// <summary>
    /// The cabbage is 1150 wide here against 640 beside the car, which makes the pot in the fox's
    /// hands look tiny.
    /// </summary>
    static Node TheSmallestPot() => View(Place.Farm, 1.8f, -300, 0,
        Cabbage(420, 60, 1150),
        Friend("fox", -400, Pose.Hold, 1.6f, -560, "🍲").Feels(Feeling.Hungry).Looks(8, -4));

    // Leans back with each pull.
    static Node Pulling(string who, float x, float y = Ground, float size = 1) =>
        Friend(who, x, Pose.Pull, size, y).AtIt().Feels(Feeling.Effort).Turns(8, .8f, .5f).Turns(0, 1.5f, .4f).Turns(10, 2.2f, .5f).Turns(0, 3, .4f);

    /// <summary>
    /// The first lean of Pulling runs from .8 to 1.3, so the sweat at 1.2 comes just before it
    /// ends. Change the times there and this one has to follow.
    /// </summary>
    static Node HePulls() => View(Place.Farm, 1.5f, 300,
        Cabbage(470, 20, 860),
        Pulling(Farmer, -300, -420, 1.1f),
        Pic("💦", -480, 330, 170).Comes(1.2f));

    /// <summary>
    /// Ladybird shares the cabbage's x of 400 and is drawn after it, so she sits on it. Move one
    /// and the other must move along.
    /// </summary>
    static Node OneLeaf() => View(Place.Farm, 1.7f, -200, 40,
        Cabbage(400, -10, 860),
        Friend(Farmer, -330, Pose.SitOnTheGround, 1.35f, -440).Feels(Feeling.Tired),
        Pic("🍃", -20, -180, 260).Turned(-20).Wobbles(20, .4f).Wobbles(20, 1.2f).Wobbles(20, 2),
        Friend("🐞", 400, Pose.Stand, .8f, 250).Feels(Feeling.Laughs));

    /// <summary>
    /// Looks counts downwards, unlike positions: -8, -6 turns the farmer's eyes left and up, to the
    /// horse above him.
    /// </summary>
    static Node AStrongHorse() => View(Place.Farm, 1.6f, 200, 20,
        Friend(Farmer, 640, Pose.SitOnTheGround, 1, -390).Feels(Feeling.Surprised).Looks(-8, -6),
        Friend(Horse, -200, Pose.Hold, 1.3f, -430, "🪨").Feels(Feeling.Proud));

    /// <summary>
    /// All three get their times from Pulling, so they lean back together like one team. Their x
    /// values run from -710 to 70, with the cabbage at 600 to their right.
    /// </summary>
    static Node AllPull() => View(Place.Farm, 1.25f, -100, 60,
        Cabbage(600, -20, 680),
        Pulling("fox", -710, -380, .85f),
        Pulling(Horse, -400, -370, .9f),
        Pulling(Farmer, 70, -370, .95f));

    // One lies on the other.
    static Node LegsInTheAir() => View(Place.Farm, 1.5f, 100,
        Cabbage(690, 20, 640),
        Friend(Farmer, -230, Pose.SitOnTheGround, 1.15f, -430).Feels(Feeling.Surprised),
        Friend(Horse, -640, Pose.SitOnTheGround, 1.15f, -430).Feels(Feeling.Surprised).Turned(-12),
        Friend("fox", 240, Pose.Run, 1, 210).Turned(180).Floating().Feels(Feeling.Surprised).Turns(188, .3f, .2f).Turns(172, .7f, .3f).Turns(180, 1.2f, .3f),
        Pic("💫", 0, 330, 170).Wobbles(20, .4f).Wobbles(20, 1.2f));

    /// <summary>
    /// Horse looks right and up (8, -6), to where Ladybird sleeps on the cabbage. Both she and the
    /// cabbage are at x 340.
    /// </summary>
    static Node LadybirdSleeps() => View(Place.Farm, 2, 300, 0,
        Cabbage(340, -80, 880),
        Friend("🐞", 340, Pose.Sleep, 1, 195),
        Pic("💤", 540, 400, 130).Comes(.4f),
        Friend(Horse, -480, Pose.Stand, 1.25f, -420).FacingRight().Feels(Feeling.Surprised).Looks(8, -6));

    // As long as nobody stands beside it.
    static Node AsLargeAsAll() => View(Place.Farm, 2, 0, 260,
        Cabbage(560, 60, 420),
        Friend("fox", 250, Pose.SitOnTheGround, .5f, -90).Feels(Feeling.Surprised),
        Friend(Farmer, 820, Pose.SitOnTheGround, .5f, -100).Feels(Feeling.Surprised),
        Friend("🪱", -330, Pose.Wave, 2.5f, -400).FacingRight().Feels(Feeling.Happy),
        Near("wildflowers", 780, -420, 700));

    /// <summary>
    /// The fox has size 2 and the worm .6, and the fox looks left and down at him. The tufts come
    /// last, so that the grass covers the worm's foot.
    /// </summary>
    static Node UnderHisNose() => View(Place.Farm, 1.9f, -300,
        Friend("fox", 230, Pose.Kneel, 2, -640).Feels(Feeling.Laughs).Looks(-8, 8),
        Friend("🪱", -560, Pose.Stand, .6f, -360).FacingRight().Feels(Feeling.Angry),
        Pic("tufts", -560, -400, 700));

    /// <summary>
    /// The 190 is the height of the grass, and the roots start at it. Inside a path y grows
    /// downwards, so the tunnel's end at -60 230 lies at height -230. The worm's two moves, to -420
    /// and then -110, follow this tunnel, and the second starts at 1.4, after the first has ended
    /// at 1.2. The cabbage shakes harder each time: 4, 6, 8.
    /// </summary>
    static Node BelowIt() => Underground(new(Place.Farm), 190,
        Roots(60, 190),
        Pic(Giant, 60, 370, 520).Wobbles(4, 1).Wobbles(6, 2).Wobbles(8, 3),
        Pic("tufts", 60, 185, 620),
        Stroke("M -1000 300 C -800 400 -660 190 -480 260 S -200 330 -60 230", 150, "#5C3826", "#4A2C1E"),
        Friend("🪱", -700, Pose.Stand, 1.1f, -330).FacingRight().Feels(Feeling.Yummy).Moves(-420, -330, .2f, 1).Moves(-110, -290, 1.4f, 1),
        Friend("🐁", 620, Pose.Ears, .9f, -330).Feels(Feeling.Surprised).Looks(-8, -6));

    /// <summary>
    /// Worm and cabbage rise with the same start and length, or he would lose his seat. He climbs
    /// 580 and it climbs 900, since it starts far below him. The tilting begins at 1.3, just after
    /// they arrive at 1.2.
    /// </summary>
    static Node AmongBirds() => View(Place.Farm, 1.8f, 0, -400,
        Pic("scenery/cloud", -560, 60, 620),
        Friend("🪱", 90, Pose.Cheer, .8f, -400).Moves(90, 180, .3f, .9f),
        Pic(Giant, 90, -900, 700).Moves(90, 0, .3f, .9f).Sounds("fx:whoosh", .3f).Turns(8, 1.3f, .7f).Turns(-8, 2, 1),
        Friend("🐦", 660, Pose.Fly, .8f, 130).Feels(Feeling.Surprised),
        Friend("fox", -560, Pose.PointUp, 1.1f, -760).FacingRight().Feels(Feeling.Surprised).Looks(8, -8),
        Friend(Farmer, 640, Pose.Cheer, .95f, -780).Looks(-8, -8));

    /// <summary>
    /// Horse comes before the pot in the list, so the pot hides his legs and he seems to sit in it.
    /// The green oval then covers the pot's own soup, and the little cabbages and the leaf have to
    /// come after it to swim on top.
    /// </summary>
    static Node ABathOfSoup() => Close(Place.Farm, Mood.Evening, -200,
        Friend(Farmer, -620, Pose.Hold, 1.05f, -400, Dyed("soup", "#8CC84B")).Feels(Feeling.Happy),
        Friend(Horse, 90, Pose.Cheer, 1, -210).Floating().Feels(Feeling.Yummy),
        Pic("🍲", 70, -170, 760),
        Oval(68, -108, 370, 390, "#CDEF94", "#82C450"), Pic(Giant, 0, -40, 170).Floating(), Pic(Giant, 140, -150, 150).Floating().Turned(40), Pic("🍃", -10, -200, 120),
        Friend("fox", 700, Pose.Eat, 1.1f, -400, Dyed("soup", "#8CC84B")).Feels(Feeling.Yummy));

    // Its door stands between the leaves, and a path leads there.
    static Node ALightInTheCabbage() => View(Place.Farm, Mood.Night, 1.6f, 200, 40,
        Glow(0, 0),
        Box(150, 350, 90, 220, 14, "#C8553D", "#8F3A2E"),
        Pic("💨", 190, 480, 150).Comes(.5f),
        Pic(Giant, 0, 60, 960).Floating(),
        Near("path", -110, -425, 640),
        Window(170, 90, 230),
        Friend("🪱", 172, Pose.Wave, .68f, -10).Floating().Feels(Feeling.Happy),
        Near("cottage door", -110, -100, 380).Shining(),
        Box(-110, -292, 260, 40, 18, "#D9C19A", "#A98A62"),
        Pic("tufts", -560, -300, 620), Pic("tufts", 560, -300, 620),
        Friend("🐞", -640, Pose.Wave, .9f, -370));

    /// <summary>
    /// A little taller than wide: a size of 230 gives a height of about 248. Whoever looks out is a
    /// piece of its own and has to be added after the window.
    /// </summary>
    static Node Window(float x, float y, float size) => Oval(x, y, size, size * 1.08f, "#FFF0A8", "#FFC94F").Edged(18, "#B97F48").Shining();
}
