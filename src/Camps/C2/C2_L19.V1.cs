/*
 * Builds V1, a story told in eleven pictures: each spoken line is paired with a page of its own,
 * in five groups of two lines and a last group of one. The page methods are static, share no state
 * and make new nodes at each call. A page lists its nodes from back to front, so moving an entry
 * changes what covers what. Positions have y going up, while the path strings of Cut and Stroke
 * have y going down. Things that belong together get the same move: in UnderTheLeaf the
 * caterpillar and its leaf both go 60 to the left, from .2 and for 2.
 */
namespace Kestova.Camps;

// Breakfast in the high grass.
public sealed partial class C2_L19
{
    /// <summary>
    /// The first word of a key says who speaks and the second, where there is one, with what
    /// feeling: "pip hungry", but just "pip" for the second line. Caterpillar, Bee and TheSpider
    /// get their voices through Speaks, so a line for another friend of this kind needs a Speaks
    /// call under the same key. The pages are arguments, so all eleven are built before Story
    /// begins.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip hungry", "Good morning! I'm hungry.", AwakeInTheGrass()), ("pip", "Is my breakfast in the grass?", WhoLooksDown())],
        [("pip hungry", "It's a caterpillar! Are you my breakfast?", NoseToNose()), (Caterpillar, "No! I'm your friend!", AFlowerForPip())],
        [("pip surprised", "And you? You are yellow, like me.", InTheSunflower()), (Bee, "I'm a bee. Hello, my friend! Bzz!", AboveTheFlowers())],
        [(TheSpider, "Do you like spiders?", FromAbove()), ("pip shy", "Well … yes, I do! You have a nice face.", OneOfEightLegs())],
        [("pip hungry", "So many friends! But what can I eat?", OnTheMushroom()), (Caterpillar, "I have a leaf for you!", UnderTheLeaf())],
        [("pip yummy", "Leaves for breakfast! Yum, yum!", BreakfastForEverybody())])
        .Speaks(Caterpillar, with: "mouse").Speaks(Bee, with: "jun").Speaks(TheSpider, with: "zarir");

    /// <summary>
    /// Two clumps of grass come before pip in the list and three after her, so she sits in the
    /// middle of it and not in front. The pink of the blades goes with Mood.Evening; change both
    /// together.
    /// </summary>
    static Node AwakeInTheGrass() => View(Place.Meadow, Mood.Evening, 1.5f, 0, -60,
        Pic("🌞", 560, 240, 420),
        Blades(1, -620, -60, 1100, Pink),
        Blades(2, 560, -180, 960, Pink),
        Friend("pip", -40, Pose.Shoulders, 1.6f, -560).Feels(Feeling.Hungry),
        Blades(3, -120, -560, 800, Pink),
        Blades(1, 820, -330, 1000, Pink),
        Blades(2, -860, -420, 900, Pink));

    // They see her from below, and hope that she doesn't see them.
    static Node WhoLooksDown() => View(Place.Meadow, Mood.Evening, 2, 0, -420,
        Friend("pip", 0, Pose.Eyes, 2.7f, -880).Looks(0, -9),
        Blades(2, -560, -150, 1050, Pink),
        Blades(3, 560, -150, 1050, Pink),
        Blades(1, 0, -520, 760, Pink),
        Friend(Caterpillar, -330, Pose.Eyes, .75f, -330).FacingRight().Feels(Feeling.Surprised),
        Friend("🐞", 60, Pose.Eyes, .5f, -340).Feels(Feeling.Surprised),
        Friend("🐌", 420, Pose.Eyes, .7f, -340).Feels(Feeling.Surprised));

    /// <summary>
    /// The two meet by position: pip, at x -430, is turned with FacingRight and looks that way too,
    /// while the caterpillar, at 360, is left as it is. The mushroom comes before the caterpillar,
    /// or it would cover it.
    /// </summary>
    static Node NoseToNose() => View(Place.Meadow, 1.9f, 200, -60,
        Blades(1, 700, 0, 1150),
        Friend("pip", -430, Pose.Hold, 1.9f, -800).FacingRight().Feels(Feeling.Hungry).Looks(8, 1),
        Pic("🍄", 380, -340, 700),
        Friend(Caterpillar, 360, Pose.Eyes, 1.25f, -60).Feels(Feeling.Surprised).Floating(),
        Blades(3, -820, -480, 800));

    /// <summary>
    /// The flower comes at .6, between the waves at .2 and .8, so that the waving seems to hand it
    /// over. It is listed after both friends, and neither of them hides it.
    /// </summary>
    static Node AFlowerForPip() => View(Place.Meadow, 2.2f, -260, -40,
        Friend("pip", -640, Pose.Shoulders, 1.2f, -460).FacingRight().Feels(Feeling.Shy).Looks(8, 2),
        Blades(2, -820, -400, 900),
        Friend(Caterpillar, 280, Pose.Wave, 2.1f, -420).Wobbles(5, .2f).Wobbles(5, .8f),
        Pic("🌼", -330, -130, 270).Comes(.6f),
        Blades(1, 860, -460, 800));

    /// <summary>
    /// The sunflower has to come before the bee: both are near x 380, and at size 1150 the flower
    /// would hide its guest.
    /// </summary>
    static Node InTheSunflower() => View(Place.Garden, 1.6f, -200, -40,
        Pic("🌻", 380, -130, 1150),
        Friend(Bee, 390, Pose.Sit, 1.05f, 60).Feels(Feeling.Surprised),
        Friend("pip", -420, Pose.Point, 1.5f, -560).FacingRight().Looks(8, 4),
        Blades(3, -760, -470, 800));

    /// <summary>
    /// The bee starts at .3 and 1.2, pip at .4 and 1.3, so she answers each of its moves a tenth
    /// later. The wildflowers come last and close the lower edge in front of both.
    /// </summary>
    static Node AboveTheFlowers() => View(Place.Garden, 1.7f, 0, -360,
        Near("small cloud", -700, 240, 520),
        Friend(Bee, 330, Pose.Wave, 1.7f, -190).Bobs(0, 40, .3f).Bobs(0, 40, 1.2f),
        Friend("pip", -380, Pose.Fly, 1, -170).FacingRight().Feels(Feeling.Laughs).Wobbles(8, .4f).Wobbles(8, 1.3f),
        Near("wildflowers", -600, -460, 900),
        Near("wildflowers", 640, -480, 900));

    // What stands on end when somebody is frightened.
    static Node Feathers() => Group("feathers", 0, 0, 200, 200,
        Enumerable.Range(0, 7).Select(i => Cut("M -13 0 L 0 -92 L 13 0 Z", 6, "#FFD84A", "#FFB52E").At((i - 3) * 25, -MathF.Abs(i - 3) * 9)
            .Turned((3 - i) * 13)));

    /// <summary>
    /// The spider starts at y 620, over the upper edge, and comes down by 810 to -190, from .1 to
    /// 1.1. The feathers are given to OnFace, so they stay on pip's head and need no place on the
    /// page. They make a fan: for i = 0 the feather is at x -75, 27 lower than the middle one and
    /// turned by 39; for i = 3 it stands upright at 0.
    /// </summary>
    static Node FromAbove() => View(Place.Forest, 1.5f, 260, 40,
        Friend("pip", -480, Pose.Shoulders, 1.15f, -400).FacingRight().Feels(Feeling.Scared).Looks(8, 7).OnFace(Feathers(), -.42f, .6f).Trembles(.2f),
        Blades(1, -620, -480, 760),
        Spider(300, 620, 1.7f, Pose.Wave).Moves(300, -190, .1f, 1),
        Blades(2, 820, -420, 860));

    // It holds one of them out to her.
    static Node OneOfEightLegs() => View(Place.Forest, 2, -200, 0,
        Friend("pip", -400, Pose.ShakeHands, 1.7f, -640).FacingRight().Feels(Feeling.Happy),
        Spider(400, -330, 1.9f, Pose.Laugh),
        Stroke("M 0 0 Q -150 -90 -330 46", 30, "#4E3F66", "#3A2E50").At(200, -200).Wobbles(7, .3f).Wobbles(7, .9f).Wobbles(7, 1.5f),
        Pic("💛", -20, 330, 150).Comes(1));

    /// <summary>
    /// The butterfly is in the picture but has no line in this story, so V1 gives it no voice. Pip
    /// comes after the mushroom, so that she sits on it.
    /// </summary>
    static Node OnTheMushroom() => View(Place.Meadow, 1.4f, 100, 40,
        Blades(1, -640, -60, 980),
        Blades(2, 700, -100, 900),
        Friend(Butterfly, -540, Pose.Fly, .8f, 40).FacingRight(),
        Friend(Bee, 430, Pose.Stand, .75f, 230),
        Spider(800, 0, .7f),
        Pic("🍄", 20, -330, 760),
        Friend("pip", 20, Pose.SitOnTheGround, 1.05f, -50).Feels(Feeling.Hungry),
        Friend(Caterpillar, -480, Pose.Stand, 1, -420).FacingRight(),
        Blades(3, 700, -560, 760));

    // One sees more leaf than caterpillar.
    static Node UnderTheLeaf() => View(Place.Meadow, 1.7f, 300, 0,
        Friend("pip", -560, Pose.Clap, 1.35f, -500).FacingRight().Feels(Feeling.Surprised).Looks(8, 3),
        Friend(Caterpillar, 260, Pose.Stand, 1.3f, -380).Feels(Feeling.Effort).Moves(200, -380, .2f, 2),
        Pic(Leaf, 330, 130, 900).Turned(-38).Moves(270, 130, .2f, 2),
        Blades(2, 860, -480, 820));

    /// <summary>
    /// The bee bobs by -50 and the butterfly by 50, both from .4, and the spider begins at .6, so
    /// the party moves without keeping step. The Leaf at the end of pip's Friend call is what she
    /// holds.
    /// </summary>
    static Node BreakfastForEverybody() => View(Place.Meadow, 1.35f, 0, 60,
        Blades(2, -760, 0, 1000),
        Blades(1, 780, 0, 1000),
        Friend(Butterfly, -250, Pose.Fly, .7f, 230).FacingRight().Bobs(0, 50, .4f).Bobs(0, 50, 1.4f),
        Spider(640, 60, .75f, Pose.Laugh).Bobs(0, 60, .6f).Bobs(0, 60, 1.6f),
        Friend(Bee, 290, Pose.Cheer, .75f, 200).Bobs(0, -50, .4f).Bobs(0, -50, 1.2f),
        Friend("pip", 0, Pose.Eat, 1.35f, -390, Leaf).Feels(Feeling.Yummy),
        Friend(Caterpillar, 520, Pose.Laugh, 1.1f, -360),
        Pic(Bitten, 320, -190, 230).Turned(40),
        Friend("🐞", -500, Pose.Laugh, .8f, -350).FacingRight(),
        Pic(Bitten, -290, -220, 200).Turned(-20));
}
