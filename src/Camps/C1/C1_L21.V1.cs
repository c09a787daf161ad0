/*
 * Builds the story V1, in which the wind takes a kite and two friends look for it until it turns
 * up on the cow's nose. V1 pairs each spoken line with a page made by one of the static scene
 * methods, and the order of its rows is the order of the tale. The scene methods keep no state:
 * each call composes new nodes. Positions count from the middle of a page 1960 wide and 1120 high,
 * with y growing upwards, and what is listed later lies over what is listed earlier. Eyes and the
 * barn helpers also serve other scenes, so a change to them shows there too.
 */
namespace Kestova.Camps;

// The wind takes Pip's kite. They look for it in a tree and in a dark barn, and find it on a nose.
public sealed partial class C1_L21
{
    /// <summary>
    /// Each entry holds the speaker with an optional feeling, the line and its picture, two entries
    /// to a row. A picture must fit the line beside it, since nothing else ties them together.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip", "Look, Fox! My kite can fly!", ItFlies()), ("fox happy", "Wow! It's going up, up, up!", HighAbove())],
        [("fox surprised", "Whoosh! What a wind!", LikeFlags()), ("pip sad", "My kite! Come back!", FarAway())],
        [("pip", "Is it in the tree?", InTheTree()), ("fox yummy", "No. I see oranges! Yum!", FullOfOranges())],
        [("fox scared", "It's dark. Turn on the light!", OnlyEyes()), ("pip", "I see milk. But no kite!", WhoseEyesTheyWere())],
        [("pip", "Shh! There is my kite!", OverTheFence()), ("fox", "It's on her nose! Quiet, now!", Hushed())],
        [("🐮", "Moo! What is on my nose?", SheSquints()), ("pip happy", "It's my kite! Thank you, Cow!", Hugged())])
        .Speaks("🐮", with: "bear");

    /// <summary>
    /// The cord is drawn apart from what it joins: it starts at (330, -60) beside Pip at 440 and
    /// ends at (-130, 200) under the kite at (-190, 230). Move Pip or the kite and the cord's ends
    /// must move too.
    /// </summary>
    static Node ItFlies() => View(Place.Hills, 1.3f, 0, -130,
        Friend("fox", -600, Pose.PointUp, .7f, -320).Feels(Feeling.Surprised).Looks(6, -8),
        Pic("tufts", -600, -310, 700),
        Cord(Color.White, 6, new(330, -60), new(120, 60), new(-130, 200)),
        Pic(Kite, -190, 230, 560).Wobbles(7, .3f, .5f),
        Friend("pip", 440, Pose.Hold, 1.7f, -600).Looks(-6, -8),
        Near("wildflowers", 860, -420, 600));

    // A bird sees it from above.
    static Node HighAbove() => Page(Place.Hills,
        Stretched("scenery/lawn from above", 0, 0, 1960, 1120),
        Near("crown", -800, -250, 300),
        Near("crown", -620, -420, 240),
        Near("crown", 780, 350, 320),
        Pic("pond", 680, -300, 420),
        Friend("pip", -250, Pose.Cheer, .38f, -330).Looks(4, -8),
        Friend("fox", -110, Pose.PointUp, .38f, -330).Looks(4, -8),
        Cord(Color.White, 5, new(-225, -170), new(-60, 20), new(150, 120)),
        Near("cloud", -640, 170, 760),
        Pic(Kite, 210, 100, 760).Moves(260, 160, 0, 2),
        Near("small cloud", 780, -30, 520),
        Friend("🐦", -330, Pose.Stand, .8f, 190).FacingRight().Feels(Feeling.Surprised));

    // Fox holds on to a tree, and Pip to Fox.
    static Node LikeFlags() => View(Place.Hills, 1.4f, 200, 60,
        Pic(Kite, 560, 330, 330).Moves(1200, 480, .2f, 2.4f).Turns(-60, .2f, 2.4f),
        Near("oak", -590, 660, 2400),
        Friend("pip", 530, Pose.Cheer, .95f, 30).Turned(84).Feels(Feeling.Shouts),
        Friend("fox", 80, Pose.Cheer, 1.05f, 30).Turned(88).Feels(Feeling.Surprised),
        Pic("🍃", -200, -180, 150).Moves(1100, -60, 0, 1.5f),
        Pic("🍂", -100, 330, 130).Moves(1100, 200, .4f, 1.4f),
        Near("wildflowers", 700, -430, 700).Turned(-14));

    /// <summary>
    /// Distance is made by size alone: the kite shrinks to 170 from 560 in ItFlies, and Fox at .6
    /// runs far ahead of Pip at 1.8.
    /// </summary>
    static Node FarAway() => View(Place.Mountains, 1.25f, -100, -60,
        Pic(Kite, 420, 290, 170).Moves(560, 350, 0, 3),
        Friend("🐦", 690, Pose.Stand, .5f, 170).Feels(Feeling.Surprised),
        Friend("fox", 180, Pose.Run, .6f, -270).FacingRight(),
        Friend("pip", -480, Pose.Beg, 1.8f, -680).FacingRight().Feels(Feeling.Sad).Looks(8, -6));

    // Only his ears and eyes look out.
    static Node InTheTree() => Page(Place.Garden,
        Near("crown", -100, 60, 2300),
        Big(Orange, -560, 170, 250),
        Big(Orange, 470, 300, 230),
        Friend("fox", -30, Pose.Mouth, 1.25f, -310).InAHole(170).Feels(Feeling.Surprised).Looks(6, 6),
        Near("bough", -420, -250, 900),
        Near("bough", 330, -280, 800).Mirrored(),
        Big(Orange, 300, -60, 210),
        Friend("pip", 760, Pose.Mouth, 1.1f, -640).Looks(-7, -8));

    /// <summary>
    /// The thick stroke laid at -250 is the branch they are on, so Fox at -260 and the mouse at
    /// -235 depend on it. Move all three together.
    /// </summary>
    static Node FullOfOranges() => View(Place.Garden, Mood.Evening, 1.3f, 160, -60,
        Near("bough", -640, 380, 1000),
        Stroke("M -1000 0 Q -300 -60 1000 40", 90, "#9A6A4C", "#6E4434").At(0, -250),
        Friend("fox", 120, Pose.Eat, 1.15f, -260, Orange).Round(.9f).Feels(Feeling.Chews),
        Friend("🐁", -420, Pose.Hold, 1.5f, -235, Orange).FacingRight(),
        Near("bough", 820, 330, 760).Mirrored(),
        Big(Orange, 720, 130, 200));

    /// <summary>
    /// The box is as large as the page and makes the dark, so it has to come first or it would
    /// cover the cord, the knob and the eyes.
    /// </summary>
    static Node OnlyEyes() => Page(Place.Paper,
        Box(0, 0, 1960, 1120, 0, "#141A38", "#2A2148"),
        Cord("#FFF6D8", 7, new(40, 540), new(40, 130)),
        Pill("knob", 40, 110, 44, 44, "#FFF6D8"),
        Eyes(-430, 40, 1.2f),
        Eyes(330, -150, .9f),
        // And who is that?
        Eyes(690, 270, .7f).Comes(1.2f));

    /// <summary>
    /// One pair of eyes: two whites 150 apart, each with a pupil and a glint shifted to the right,
    /// so both look the same way. The parts are measured at size 1 and scaled together; at .7 the
    /// eyes stand 105 apart.
    /// </summary>
    static Node Eyes(float x, float y, float size) => Group("eyes", x, y, 0, 0, SideBySide(2, 150).Select(side => AsOne(
        Oval(side, 0, 112, 130, Color.White), Oval(side + 8, -6, 62, 76, "#1B1E33"), Oval(side + 18, 14, 22, 24, Color.White)))).Sized(size);

    /// <summary>
    /// The same dark place with the lamp on. The plank is 40 high around -20, so its top is at 0,
    /// the height at which the cat is set.
    /// </summary>
    static Node WhoseEyesTheyWere() => InTheBarn("#F2B56E",
        Window(-30, 210, 330, Mood.Day, Pic(Kite, -130, 0, 190).Moves(160, 60, .6f, 2.5f)),
        Hanging(420, 400, 210),
        Friend("fox", -700, Pose.Hug, 1.25f, -520).Feels(Feeling.Shy),
        Plank(690, -20, 420, 40),
        Friend("🐈", 690, Pose.Laugh, .8f, 0),
        Friend("pip", -240, Pose.Point, 1.25f, -560).Looks(6, 4),
        Near("stool", 330, -330, 460),
        Pic(Milk, 330, 0, 420));

    /// <summary>
    /// The rail comes after the cow and before Pip and Fox, which puts her behind the fence and
    /// them in front of it.
    /// </summary>
    static Node OverTheFence() => View(Place.Farm, Mood.Evening, 1.25f, -160, 60,
        OnHerNose(Cow(400, -480, 1.25f).Feels(Feeling.Asleep), Kite),
        Pic("💤", 720, 290, 170).Comes(.5f),
        Rail(-260),
        // Who is small stands on his back.
        Friend("pip", -530, Pose.Hush, .85f, -190).FacingRight().Looks(8, 0),
        Friend("fox", -600, Pose.Crawl, 1.4f, -520).FacingRight(),
        Near("wildflowers", -880, -420, 560));

    /// <summary>
    /// The cow and the fence of OverTheFence from nearer: she grows from 1.25 to 2.2, and is set
    /// lower so that her head still meets the rail.
    /// </summary>
    static Node Hushed() => View(Place.Farm, Mood.Evening, 1.8f, -500, 160,
        OnHerNose(Cow(280, -1010, 2.2f).Feels(Feeling.Asleep), Kite),
        Rail(-330),
        Friend("fox", -620, Pose.Hush, 1.5f, -690).FacingRight().Looks(8, 0));

    /// <summary>
    /// Pip and Fox mirror each other at -740 and 740 and come before the cow, so that her big head
    /// lies over them. The kite is given a factor of .44 to sit on a nose this large.
    /// </summary>
    static Node SheSquints() => View(Place.Farm, Mood.Evening, 1.5f, 300, 100,
        Friend("pip", -740, Pose.Jump, .7f, -280).Feels(Feeling.Surprised),
        Friend("fox", 740, Pose.Jump, .7f, -280).Feels(Feeling.Surprised),
        OnHerNose(Cow(0, -1300, 2.8f).Feels(Feeling.Surprised).Looks(0, 8), Kite, .44f).Wobbles(3, .8f));

    // Fox has tidied up the string.
    static Node Hugged() => View(Place.Farm, Mood.Evening, 1.2f, 100, 80,
        Pic("soft light", -160, 40, 1500),
        Pic("🌞", -560, 250, 300),
        Together("pip", Pose.Hug, "🐮", -160, 1.25f, -440),
        Pic(Kite, 300, 330, 320).Wobbles(8, .2f, .4f),
        Friend("fox", 640, Pose.SitOnTheGround, 1.2f, -390).Feels(Feeling.Laughs),
        Cord(Color.White, 9, new(330, 240), new(560, 40), new(500, -170), new(790, -120), new(500, -230), new(780, -200), new(510, -290), new(770, -270)));
}
