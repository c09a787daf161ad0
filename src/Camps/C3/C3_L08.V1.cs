/*
 * Tells a ten-picture story of a crown that the wind carries off and a dragon brings back. V1
 * gives PictureForEachLine.Story six rows, in which each entry joins a speaker, a line and the
 * page built for it, and then gives both speakers a voice. The pages are static methods that build
 * new nodes and share no state. What ties them together is the crown: from TheWindComes until the
 * swap in OnHerHead the princess is drawn with crowned: false, and the crown is a picture of its
 * own.
 */
namespace Kestova.Camps;

// Mouse brings the ring, and the wind takes them both.
public sealed partial class C3_L08
{
    /// <summary>
    /// The rows hold 2, 1, 2, 1, 2 and 2 lines, and their order is the tale's: BehindHer asks for
    /// the crown, and OnHerHead answers it in the same row.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [(girl, "I'm a princess. This is my castle.", BeforeHerCastle()), (girl, "I have a crown, a ring and a wand.", AtHerCastle())],
        [(girl, "Oh no! The wind! My crown!", TheWindComes())],
        [(girl, "Help! Who can catch my crown?", OnTheWall()), (TheDragon, "I can catch it! I can fly.", AfterTheCrown())],
        [(TheDragon, "One, two, three! I have the crown, the ring and the wand.", AmongTheClouds())],
        [(girl, "Where is my crown?", BehindHer()), (TheDragon, "Here it is. Here you are, princess!", OnHerHead())],
        [(girl, "Thank you, dragon! Do you like cake?", MouseWasFirst()), (TheDragon, "I love cake!", AllOfIt())])
        .Speaks(girl, with: "mei").Speaks(TheDragon, with: "bear");

    // It is larger than she is.
    static Node MouseWithTheRing(float x, float y, float size) => Group("mouse with the ring", x, y, 0, 0,
        Friend("mouse", 0, Pose.Head, size, 0).Feels(Feeling.Surprised, 2),
        Pic(Ring, 0, 480 * size, 280 * size));

    static Node BeforeHerCastle() => Page(Place.Castle,
        Landscape(Place.Hills),
        Near("path", 0, -400, 900),
        Near("castle", 0, 260, 2200),
        Near("open gate", 0, -55, 450),
        Princess(0, Pose.Cheer, .6f, y: -270).Moves(-330, -400, .3f, 1.2f).Grows(1.8f, .3f, 1.2f),
        Near("roses", -800, -330, 560),
        Near("roses", 800, -330, 560));

    /// <summary>
    /// The ring is not held by her but laid at her fingertip by hand. For Pose.PointUp that is
    /// about 132 * size left of her x and 464 * size above her y: 60 - 211 = -151 and -660 + 743 =
    /// 83. Whoever moves or resizes her must work out the ring again.
    /// </summary>
    static Node AtHerCastle() => View(Place.Castle, 1.25f, 200, 60,
        Princess(60, Pose.PointUp, 1.6f, y: -660),
        Pic(Ring, -151, 83, 245),
        Pic(Wand, 420, -150, 460).Floating().Wobbles(8, .6f).Wobbles(8, 1.8f),
        Friend("mouse", -640, Pose.Beg, .9f, -400).FacingRight(),
        Near("roses", 840, -430, 560));

    /// <summary>
    /// The crown is torn off in two goes, from .4 to 1.4 and again from 2.6 to 3.6, and hangs in
    /// the air between them.
    /// </summary>
    static Node TheWindComes() => View(Place.Castle, 1.4f, -200, 60,
        Pic("blowing-cloud", -560, 170, 820).Wobbles(4, .2f, .4f),
        Princess(80, Pose.Head, 1.25f, crowned: false, y: -400).Turned(-9).Feels(Feeling.Surprised),
        Pic(Crown, 90, 260, 210).Moves(420, 400, .4f, 1).Moves(1200, 460, 2.6f, 1).Turns(-50, .4f, 1),
        MouseWithTheRing(560, -330, .7f).Moves(650, -90, .5f, 1).Turns(14, .5f, 1));

    /// <summary>
    /// The castle is listed after the princess, so that its wall covers her from below and she
    /// seems to stand upon it.
    /// </summary>
    static Node OnTheWall() => View(Place.Mountains, 1.5f, 0, 200,
        Pic(Crown, -270, 390, 190).Turns(30, 0, 3),
        Princess(0, Pose.PointUp, 1, crowned: false, y: -420).Feels(Feeling.Surprised).Looks(-6, 8),
        Near("castle", 0, -210, 2600),
        MouseWithTheRing(-494, 10, .5f));

    static Node AfterTheCrown() => View(Place.Mountains, 2, 0, -300,
        Pic(Crown, -560, 330, 230).Turned(-20).Moves(-700, 380, .2f, 3),
        Princess(-480, Pose.PointUp, .5f, crowned: false, y: -290).Feels(Feeling.Surprised),
        Near("castle", -480, -200, 1300),
        Friend(TheDragon, 1300, Pose.Fly, 1.7f, -420).Moves(330, -330, .1f, 1).Floating());

    // He carries the wand as a dog does.
    static Node AmongTheClouds() => View(Place.Mountains, 2, 0, -480,
        Near("small cloud", -700, 260, 420),
        Friend(TheDragon, 100, Pose.Fly, 1.7f, -420).Floating(),
        Pic(Crown, -1100, 420, 230).Moves(-125, 365, .1f, .7f).Sounds("fx:pop", .8f),
        MouseWithTheRing(-1100, 200, .5f).Moves(250, 170, .6f, .7f).Sounds("fx:pop", 1.3f),
        Pic(Wand, -1100, 0, 300).Turned(140).Moves(-150, 60, 1.1f, .7f).Sounds("fx:pop", 1.8f),
        Near("cloud", -640, -420, 900),
        Near("long cloud", 620, -460, 1100));

    static Node BehindHer() => Page(Place.Castle,
        Hall("#FFEBD2"),
        Near("castle window", -60, 170, 700),
        Near("throne", -640, -20, 860),
        Friend(TheDragon, 430, Pose.Stand, 1.6f, -520),
        Princess(-420, Pose.Kneel, 1.15f, crowned: false),
        Pic(Crown, 400, 290, 230));

    /// <summary>
    /// Two princesses stand on the same spot in the same size. The crown lands at .4 + .8 = 1.2; at
    /// 1.3 it leaves with the bare-headed one, and the crowned one appears. Change x, y, size or
    /// the 1.3 in one of them only, and the swap is seen.
    /// </summary>
    static Node OnHerHead() => View(Place.Castle, 1.4f, 0, 0,
        Hall("#FFEBD2"),
        Near("castle window", -560, 220, 1000),
        Friend(TheDragon, 480, Pose.Wave, 1.8f, -640),
        Princess(-260, crowned: false, size: 1.6f, y: -660).Looks(0, 8).Leaves(1.3f),
        Princess(-260, Pose.Cheer, 1.6f, y: -660).Appears(1.3f),
        Pic(Crown, 200, 380, 330).Moves(-260, 210, .4f, .8f).Leaves(1.3f));

    /// <summary>
    /// The mouse comes before the cake in the list, so it eats from behind it.
    /// </summary>
    static Node MouseWasFirst() => View(Place.Party, 1.3f, 0, 60,
        new Confetti(),
        Princess(-520, Pose.Clap, 1.3f, y: -480),
        Friend(TheDragon, 500, Pose.Sit, 1.5f, -480),
        Friend("mouse", -30, Pose.Eat, .7f, 5, "🍓").Feels(Feeling.Yummy),
        Pic("🎂", -30, -110, 560).Floating());

    static Node AllOfIt() => View(Place.Party, 1.9f, 200, 0,
        Friend(TheDragon, 160, Pose.Hold, 2.1f, -640, "🎂").Feels(Feeling.Happy),
        Princess(-640, Pose.Hold, .95f, y: -350, holds: "🍽️").Feels(Feeling.Surprised),
        Friend("mouse", 90, Pose.Eat, .45f, 235, "🍓").Feels(Feeling.Yummy));
}
