/*
 * Tells a short story about one ball and one soup, with a picture for each spoken line. V1 pairs
 * every line with a call that draws its scene, and the scenes hand View a place and a list of
 * things. In that list later things lie over earlier ones, so the order is part of the drawing.
 * Nothing is stored between scenes; they fit together because the same people, ball and pot come
 * back. Green and TennisBall are pieces that the games from V3 on draw with.
 */
namespace Kestova.Camps;

// Four games at once, and one soup.
public sealed partial class C5_L04
{
    /// <summary>
    /// Every call here runs while the arguments are put together, so all the pictures exist before
    /// the story starts.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("bear", "Let's play basketball!", BearWithHoop()), ("rabbit", "No, let's play badminton!", RabbitJumps())],
        [("panda", "Let's play volleyball!", PandaAtTheNet()), ("mouse", "I want to play table tennis.", MouseOnTheTable())],
        [("jun", "Then let's play everything! One, two, three, go!", Everything())],
        [("bear", "Who has the ball?", OnHisHead()), ("panda", "Rabbit has the ball. No, Mouse has the ball!", NowMouse())],
        [("grandpa", "Mmm, my soup is ready.", HotSoup()), ("mouse", "Look out, Grandpa!", LookOut())],
        [("grandpa", "Oh! There is a ball in my soup!", BallInTheSoup()), ("jun", "Goal! One point for Mouse!", OnePoint())]);

    static Node BearWithHoop() => View(Place.Park, 1.4f, 200, 40,
        Friend("bear", -330, Pose.Hold, 1.6f, -500, "🏀").FacingRight().Feels(Feeling.Happy),
        Hoop(560, 190, 1.5f, -480));

    static Node RabbitJumps() => View(Place.Park, 1.5f, -200, 60,
        Friend("rabbit", 160, Pose.Jump, 1.25f, -360, Racket).Feels(Feeling.Happy),
        Pic("shuttlecock", -330, 330, 260).Turned(140).Moves(-560, 60, .3f, 1.4f));

    static Node PandaAtTheNet() => View(Place.Playground, 1.3f, 0, 40,
        Friend("panda", -260, Pose.Cheer, 1.15f, -430),
        Pic("🏐", -260, 340, 230).Bobs(0, 60, .3f).Bobs(0, 60, 1),
        Mesh(430, -400, 640));

    // She needs a box to look over the table.
    static Node MouseOnTheTable() => View(Place.Garden, 1.8f, 100, 60,
        Box(-200, -470, 380, 230, 20, "#D9A068", "#B97B4B"),
        Friend("mouse", -200, Pose.Hold, 1.45f, -360, Bat).FacingRight().Feels(Feeling.Happy),
        Table(0, -560, 1300, 250, "#57C568"),
        Flat("net", 330, -245, 26, 130, Color.White, 8),
        Oval(120, -265, 80, 80, Color.White, "#C9D6E6"));

    /// <summary>
    /// Friends stand 360 apart from -720 to 720, and ball i hangs at i * 360 - 720, so the order of
    /// the balls must follow the order of the friends. The start also grows with i: .2, .35, .5 and
    /// so on, which makes a wave.
    /// </summary>
    static Node Everything() => View(Place.Park, 1.1f, 0, 0,
        Friend("bear", -720, Pose.Cheer, .85f, -390), Friend("rabbit", -360, Pose.Cheer, .85f, -390), Friend("jun", 0, Pose.Cheer, .9f, -390).Feels(Feeling.Laughs),
        Friend("mouse", 360, Pose.Cheer, 1, -390), Friend("panda", 720, Pose.Cheer, .85f, -390),
        // Each ball is in the air over whoever threw it.
        AsOne(new[] { ("🏀", 170f), ("shuttlecock", 150), ("⚽", 160), ("little white ball", 90), ("🏐", 170) }.Select((ball, i) =>
            Pic(ball.Item1, i * 360 - 720, 230, ball.Item2).Bobs(0, 70, .2f + i * .15f, .6f).Bobs(0, 70, 1.4f + i * .15f, .6f))));

    static Node OnHisHead() => View(Place.Park, 1.8f, 0, 60,
        Friend("bear", 0, Pose.Shrug, 1.75f, -760).Feels(Feeling.Surprised).Looks(8, 2),
        Pic("🏀", 0, 320, 250).Wobbles(10, .4f).Wobbles(10, 1.2f));

    /// <summary>
    /// In the path y counts downwards, for the ball upwards. The middle of the curve is at 0, -292,
    /// so the ball goes by 0, 285, and its second move starts at 1.6, when the first (.6 + 1) is
    /// over.
    /// </summary>
    static Node NowMouse() => View(Place.Park, 1.3f, 200, 40,
        Friend("rabbit", -560, Pose.Shrug, 1.2f, -420).Feels(Feeling.Surprised),
        Friend("mouse", 560, Pose.Cheer, 1.3f, -420).Feels(Feeling.Happy),
        Stroke("M -400 -90 Q 0 -480 400 -120", 12, "#FFFFFFB0"),
        Pic("🏐", -400, 60, 210).Moves(0, 285, .6f, 1).Moves(390, 120, 1.6f, .8f));

    /// <summary>Grandpa at his table, from so near that one sees what is in the soup.</summary>
    static IEnumerable<Node> AtTheTable(Pose pose, Feeling feeling, Node? inIt = null) =>
    [
        Friend("grandpa", 120, pose, 1.6f, -540).Feels(feeling),
        Table(120, -640, 1500, 360, "#FF9F7A"),
        Near("open pot", 120, -170, 480),
        .. inIt is null ? [] : new[] { inIt },
        Near("open pot front", 120, -170, 480),
    ];

    static Node HotSoup() => View(Place.Garden, 1.6f, 0, 40, [.. AtTheTable(Pose.Clap, Feeling.Yummy), Steam(-190, 60), Steam(420, 90)]);

    /// <summary>
    /// Drawn around 0, 0 and then put in place, so one path serves for any pot.
    /// </summary>
    static Node Steam(float x, float y) => Stroke("M 0 60 C -40 20 40 -20 0 -60 S 20 -120 0 -130", 16, "#FFFFFFB0").At(x, y).Bobs(0, 50, .2f, 1).Bobs(0, 50, 2.2f, 1);

    /// <summary>
    /// The ball follows the stroke: it starts at -330, 60, passes -160, 260 and ends near 60, 330.
    /// Change the path and both moves together.
    /// </summary>
    static Node LookOut() => View(Place.Garden, 1.2f, 100, 20,
        Friend("mouse", -620, Pose.Shout, 1.35f, -420).FacingRight().Feels(Feeling.Scared),
        Friend("grandpa", 480, Pose.Sit, 1.1f, -290).Feels(Feeling.Happy),
        Table(480, -420, 620, 190, "#FF9F7A"),
        Near("open pot", 480, -150, 280),
        Stroke("M -330 -60 Q -160 -330 60 -330", 14, "#FFFFFFB0"),
        Pic("🏐", -330, 60, 200).Moves(-160, 260, .2f, .5f).Moves(80, 330, .7f, .6f));

    /// <summary>
    /// AtTheTable puts the ball between the pot and the pot's front, so its lower part is hidden
    /// and it seems to swim. The splashes come after the table and lie over everything.
    /// </summary>
    static Node BallInTheSoup() => View(Place.Garden, 1.6f, 0, 40,
    [
        .. AtTheTable(Pose.Mouth, Feeling.Surprised, Pic("🏐", 120, -30, 250).Wobbles(8, .4f)),
        Pic("💦", -230, 90, 300).Comes(.1f), Pic("💦", 470, 90, 300).Mirrored().Comes(.2f),
        Pic("💧", 40, 330, 80), Pic("💧", 260, 230, 70),
    ]);

    static Node OnePoint() => View(Place.Garden, 1.4f, 200, 40,
        Friend("jun", -430, Pose.Cheer, 1.45f, -440).Feels(Feeling.Laughs),
        Friend("mouse", 130, Pose.Bow, 1.3f, -420).Feels(Feeling.Shy),
        Friend("grandpa", 640, Pose.Hold, 1.3f, -440, "🏐").Feels(Feeling.Laughs));

    /// <summary>
    /// The net's middle is wide * .03 above the table top and half its height is wide * .045, so it
    /// reaches a little into the table and no gap shows at any size.
    /// </summary>
    static Node Green(float x, float y, float wide, float high) => AsOne(Table(x, y, wide, high, "#57C568"), Flat("net", x, y + high + wide * .03f, wide * .02f, wide * .09f, Color.White, 8));

    static Node TennisBall(float x, float y, float size = 70) => Oval(x, y, size, size, Color.White, "#C9D6E6");
}
