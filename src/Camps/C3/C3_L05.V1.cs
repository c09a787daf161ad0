/*
 * Tells the story of the sports day in twelve small pictures, one for each spoken line. V1 pairs
 * the lines with methods that each build one view, all of them as soon as V1 is called. Movement
 * is chained by hand: each step starts where the last one ends, as when Rabbit leaps over Bear in
 * steps at .1, .6, 1.2 and 1.7 and cheers on landing at 2.1. If one length changes, all later
 * starts must change with it. Pyramid is shared by the last two pictures, so Fox carries the same
 * friends home and onto the plinth.
 */
namespace Kestova.Camps;

// Fox loses everywhere, until all the others are tired.
public sealed partial class C3_L05
{
    /// <summary>
    /// Each row is one page with two lines: first the question or the call, then what comes of it.
    /// Fox fails at jumping, kicking and clapping, and the tired friends in the fifth row give him
    /// the one thing he can do in the sixth.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("owl", "Welcome to sports day! Can you jump, Rabbit?", Welcome()), ("rabbit", "Yes, I can! I can jump far.", OverBear())],
        [("owl", "Can you jump, Fox?", FoxIsReady()), ("fox effort", "One, two, three … Oh! I can't jump far.", SnailWasFarther())],
        [("bear", "Can you kick the ball?", BearHasTheBall()), ("fox surprised", "No, I can't! Where is the ball?", PastTheBall())],
        [("panda", "Let's clap! One, two, three!", AllClap()), ("fox shy", "Clap … Oh! I'm too slow.", AllAreGone())],
        [("rabbit tired", "I'm so tired. I can't walk home.", FarFromHome()), ("panda tired", "I'm tired, too. Who can carry us?", BehindTheBush())],
        [("fox proud", "I can! I'm strong!", CarriesThemAll()), ("owl", "Hooray! Fox is number one!", TheWinner())]);

    /// <summary>
    /// Depth is made by size and height together: the owl, who speaks, is 1.6 at -700, and those
    /// who listen are .7 and .85 near -300.
    /// </summary>
    static Node Welcome() => View(Place.SchoolYard, 1.2f, 0, 0,
        new Confetti(),
        Friend("rabbit", 330, Pose.Cheer, .85f, -300),
        Friend("fox", 720, Pose.Clap, .7f, -250),
        Friend("owl", -420, Pose.Wave, 1.6f, -700).FacingRight());

    // From one side of the yard to the other.
    static Node OverBear() => View(Place.SchoolYard, 1.1f, 0, 20,
    [
        .. new Vector2[] { new(-740, -250), new(-580, -90), new(-370, 50), new(-150, 130) }.Select((at, i) => Pic("💨", at.X, at.Y, 190 - i * 25).Comes(.2f + i * .25f)),
        Friend("bear", 60, Pose.Cheer, .5f, -260).Feels(Feeling.Surprised).Looks(8, 8),
        Friend("rabbit", -740, Pose.Jump, .68f, -350).AtIt().FacingRight().Feels(Feeling.Laughs)
            .Moves(-400, -60, .1f, .5f).Moves(60, 70, .6f, .6f).Moves(430, -60, 1.2f, .5f).Moves(640, -350, 1.7f, .4f).Does(Pose.Cheer, 2.1f),
    ]);

    /// <summary>
    /// Fox touches his toes to warm up, large and proud between two smaller friends, so that his
    /// tiny jump in the next picture is a surprise.
    /// </summary>
    static Node FoxIsReady() => View(Place.SchoolYard, 1.8f, -300, 120,
        Friend("owl", -660, Pose.Point, .7f, -280),
        Friend("rabbit", 690, Pose.Clap, .7f, -280),
        Friend("fox", 20, Pose.Toes, 1.3f, -360).Feels(Feeling.Proud));

    /// <summary>
    /// Fox makes one hop of 220, from -620 to -400. It starts at .3 and lands at 1.1, and he begins
    /// to think at 1.3, after he is down. The snail at 60 and Rabbit at 640 stand where they
    /// landed, so both must stay well to the right of -400.
    /// </summary>
    static Node SnailWasFarther() => View(Place.SchoolYard, 2.2f, 500, 200,
        // The line from which they jump, and how far the others came.
        Cut("M -590 290 H -520 L -620 400 H -690 Z", 0, "#FFFFFF"),
        Jumping("fox", -620, -400, 130, .3f, size: 1.3f).Does(Pose.Think, 1.3f),
        Friend("🐌", 60, Pose.Laugh, .8f, -330),
        Friend("rabbit", 640, Pose.Cheer, 1.05f, -330));

    /// <summary>
    /// The ball is given to Bear as the thing he holds, so it needs no place of its own here. In
    /// the next picture it is a separate figure, because there it has to roll.
    /// </summary>
    static Node BearHasTheBall() => View(Place.Playground, 1.4f, -200, 0,
        Friend("fox", 600, Pose.Think, .8f, -370),
        Friend("bear", -280, Pose.Hold, 1.7f, -740, "⚽").FacingRight().Feels(Feeling.Happy));

    /// <summary>
    /// Fox kicks at .2 and falls at .9 in a puff of dust, and only at 1.2 does the ball roll off by
    /// itself. The gap shows that he never touched it. Its move and its turn share start and
    /// length, so it rolls and doesn't slide.
    /// </summary>
    static Node PastTheBall() => View(Place.Playground, 1.4f, 300, 40,
        Friend("fox", -60, size: 1.25f, y: -430).AtIt().Does(Pose.Kick, .2f).Does(Pose.Fall, .9f),
        Pic("💨", 130, -330, 230).Comes(.9f),
        Figure("⚽", 420, -270, 240).Moves(560, -270, 1.2f, 2).Turns(-90, 1.2f, 2),
        Friend("🐞", 760, Pose.Laugh, .7f, -330));

    /// <summary>
    /// All three start at .2, so their taps fall together. Bear and Rabbit stop after 5 claps and
    /// cheer at 3.2, while Panda goes on to 7 and cheers at 4.4.
    /// </summary>
    static Node AllClap() => View(Place.Garden, 1.3f, 0, 0,
        Clapping("bear", -610, .2f, .8f, y: -270),
        Clapping("rabbit", 610, .2f, .8f, y: -270),
        Clapping("panda", 0, .2f, 1.6f, 7, -700));

    // They have gone on to the next game.
    static Node AllAreGone() => View(Place.Garden, Mood.Evening, 1.5f, 200, 60,
        Friend("panda", -430, Pose.Walk, .45f, -220).Moves(-760, -210, .2f, 5),
        Friend("bear", -640, Pose.Walk, .45f, -220).Moves(-970, -210, .2f, 5),
        Friend("fox", 180, Pose.Clap, 1.6f, -640).Feels(Feeling.Shy),
        Friend("🐌", -220, Pose.Cheer, .6f, -350).FacingRight());

    /// <summary>
    /// The house is drawn at only 150 to seem far away. Rabbit crawls just 100 units in 3 seconds
    /// and is still 680 short of it.
    /// </summary>
    static Node FarFromHome() => View(Place.Hills, Mood.Evening, 1.2f, 0, 60,
        Pic("🏠", 620, 10, 150),
        Oval(-180, -370, 1150, 90, Color.Ink.Fade(.16f)),
        Friend("rabbit", -160, Pose.Crawl, 1.4f, -350).AtIt().FacingRight().Feels(Feeling.Tired).Moves(-60, -350, .3f, 3));

    /// <summary>
    /// Fox is at the same x as the bush and comes before it in the list, so he is hidden by it
    /// while the others ask who can carry them.
    /// </summary>
    static Node BehindTheBush() => View(Place.Hills, Mood.Evening, 1.4f, -300, 0,
        Friend("fox", 640, Pose.Think, .8f, -330),
        Near("bush", 640, -240, 560),
        Friend("mouse", -700, Pose.SitOnTheGround, .85f).Feels(Feeling.Tired),
        Friend("rabbit", -400, Pose.SitOnTheGround).Feels(Feeling.Asleep),
        Friend("panda", 60, Pose.SitOnTheGround, 1.35f, -370).Feels(Feeling.Tired));

    /// <summary>
    /// Each offset and size inside is multiplied by size, so the friends stay on top of Fox at any
    /// scale: at .85 Panda sits at 403.75 and Rabbit at -110.5. As they are all in one group,
    /// moving the group takes everyone along. A new friend must be scaled in the same way.
    /// </summary>
    static Node Pyramid(float x, float y, float size) => Group("home", x, y, 0, 0,
        Friend("panda", 0, Pose.Sit, .55f * size, 475 * size).Feels(Feeling.Asleep),
        Carrying("fox", size, 0),
        Friend("rabbit", -130 * size, Pose.Sit, .45f * size, 455 * size).Feels(Feeling.Asleep),
        Friend("mouse", 130 * size, Pose.Sit, .5f * size, 455 * size).Feels(Feeling.Asleep));

    /// <summary>
    /// The move repeats the height -390 from the line's own start, so that Fox walks level. If one
    /// changes, the other must too, or he would climb or sink on the way.
    /// </summary>
    static Node CarriesThemAll() => View(Place.Street, Mood.Evening, 1.3f, 0, 0,
        Pyramid(-360, -390, 1.05f).Moves(60, -390, .2f, 4));

    /// <summary>
    /// The pyramid has the x of the plinth and stands 75 above its position. The two have to be
    /// moved together, or Fox would stand in the air.
    /// </summary>
    static Node TheWinner() => View(Place.SchoolYard, Mood.Night, 1.2f, 0, -60,
        new Confetti(),
        Near("plinth", 180, -290, 460),
        Pyramid(180, -215, .85f),
        Friend("owl", -470, Pose.Hold, 1.2f, -420, "🏆").FacingRight().Feels(Feeling.Happy));
}
