/*
 * Tells the popcorn story twice for lesson C5_L23: in V1 with Pip, who has no lid on the pot, and
 * in V2 with a lid and an elephant on it. Both hand PictureForEachLine groups of lines, and every
 * line brings its speaker, its text and its picture. The pot, lid, snow and heap are built by
 * shared helpers that place things in the coordinates of the whole scene. Pot, lid and contents
 * therefore have to be moved together.
 */
namespace Kestova.Camps;

// The lid is on Pip's head.
public sealed partial class C5_L23
{
    /// <summary>The cooker from close by, and the pot on it; friends stand behind. The pot's rim is at y 40.</summary>
    static Node BigPot(float x, float size = 1, params IEnumerable<IPiece?> inIt) =>
        AsOne([TableEdge(-320, "#DCE5F3"), Oval(x, -352, 760 * size, 84, "#4C5878", "#2F3956"),
            .. SideBySide(5, 105 * size).Select(side => Pic("🔥", x + side, -325, 130)), .. inIt, Pic("pot", x, -100, 640 * size).Floating()]);

    /// <summary>
    /// The width must match the pot, which is 640 at size 1. V2 holds the lid at y 85 before it
    /// goes on, and at 60 when it is on.
    /// </summary>
    static Node Lid(float x, float y, float size) => Pic(LidOfPot, x, y, size);

    /// <summary>
    /// Column, start height, size and delay all come from i, so nothing changes between two
    /// showings. With 18 flakes the columns are 100 apart and are filled in the order -900, -200,
    /// 500, -600. A count divisible by 7 would put several flakes into one column.
    /// </summary>
    static Node Snow(int flakes) => AsOne(Enumerable.Range(0, flakes).Select(i => Pic("pop", -900 + i * 7 % flakes * (1800f / flakes), 430 - i * 5 % 7 * 60, 90 + i * 3 % 4 * 22)
        .Moves(-900 + i * 7 % flakes * (1800f / flakes) + 60, -250 - i * 3 % 5 * 30, i * 5 % 9 * .12f, 1.8f)));

    /// <summary>
    /// Columns are filled in jumps of seven, so neighbours get different heights and the heap looks
    /// thrown together. For Heap(-380, 1700, 30) the first pop lies at x -850, y -460, and the one
    /// with i 15 at x 0, y -278.
    /// </summary>
    static Node Heap(float y, float wide, int count) =>
        AsOne(Enumerable.Range(0, count).Select(i => Pic("pop", -wide / 2 + i * 7 % count * wide / count, y + i * 5 % 4 * 34 - Math.Abs(i * 7 % count - count / 2f) * 160 / count, 130)));

    /// <summary>
    /// Bear asks for the lid in the fourth group, and the second line of that group answers by
    /// showing it on Pip's head. The scenes before it must not show a lid.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("pip", "Look, Bear! This is corn.", AsTallAsCorn()), ("bear", "Yum! Can we make popcorn?", BearInCorn())],
        [("pip", "We need the little yellow seeds. Plop, plop, plop!", PlopPlop())],
        [("pip", "Then the seeds go into the pot. It's very hot!", IntoThePot())],
        [("bear", "Pip, where is the lid?", NoLid()), ("pip", "The lid? Oh no, I forgot it!", OnHerHead())],
        [("pip", "Pop, pop, pop! It's snowing popcorn!", SheSkis())],
        [("pip", "First it was corn. Now it's popcorn! But where is it all?", AllGone()), ("bear", "Aaah! Mmm! More, please!", RoundBear())]);

    /// <summary>
    /// The stalk is sized from the cob: at size 560 it is about 50 wide and 616 high, and its top
    /// is hidden behind the cob.
    /// </summary>
    static Node Corn(float x, float y, float size) => AsOne(Box(x, y - size * .7f, size * .09f, size * 1.1f, 12, "#69BE5D", "#3F8F45"), Pic("🌽", x, y, size).Floating().Turned(20));

    static Node AsTallAsCorn() => View(Place.Farm, 1.4f, 200, 40,
        [.. new[] { -860f, -560, 330, 640, 900 }.Select((x, i) => Corn(x, 60 - i % 2 * 90, 560)), Friend("pip", -100, Pose.PointUp, 1.25f, Feet).Feels(Feeling.Happy)]);

    static Node BearInCorn() => View(Place.Farm, 1.8f, -200, 60,
        [Corn(-720, 100, 640), Corn(740, 60, 640), Friend("bear", 0, Pose.Eat, 1.75f, -660, "🌽").Feels(Feeling.Yummy)]);

    // The seeds jump off the corn into a bowl.
    static Node PlopPlop() => View(Place.Kitchen, 1.7f, 0, 60,
        Friend("pip", -330, Pose.Hold, 1.7f, -560, "🌽").FacingRight().Looks(8, -6), TableEdge(-290, "#E9A66B"),
        Pic("corn seeds", 330, -20, 330).Grows(.3f, 0, .02f).Grows(1, .3f, 2), Pic("plain-bowl", 330, -160, 560),
        AsOne(Enumerable.Range(0, 5).Select(i => Pic("seed", -150, 0, 100).Appears(.3f + i * .4f).Moves(120, 330 - i % 2 * 70, .3f + i * .4f, .35f).Moves(330, 40, .65f + i * .4f, .35f).Leaves(1.1f + i * .4f))));

    /// <summary>
    /// Twelve seeds leave the tipped bowl .2 apart. i % 3 sends them along three paths that end at
    /// x 230, 280 and 330, around the pot's middle at 300. They end at y 20, below the rim at 40,
    /// and the pot is drawn over them, so they vanish inside before they leave at .7.
    /// </summary>
    static Node IntoThePot() => View(Place.Kitchen, 1.6f, 100, 60,
        Friend("pip", -480, Pose.Point, 1.5f, -430).FacingRight().Feels(Feeling.Effort),
        Pic("plain-bowl", -80, 200, 380).Turned(-70),
        BigPot(300, 1,
            AsOne(Enumerable.Range(0, 12).Select(i => Pic("seed", 0, 190, 80).Appears(.1f + i * .2f).Moves(130 + i % 3 * 50, 240, .1f + i * .2f, .2f).Moves(230 + i % 3 * 50, 20, .3f + i * .2f, .3f).Leaves(.7f + i * .2f)))),
        Pic("💨", 740, 190, 200).Moves(780, 360, .4f, 2));

    /// <summary>
    /// The pop starts at the pot's own x, hidden behind it. Its fall begins at 1.2, exactly when
    /// the rise that started at .8 is over.
    /// </summary>
    static Node NoLid() => View(Place.Kitchen, 1.7f, -200, 60, Friend("bear", 430, Pose.Shrug, 1.6f, -560).Feels(Feeling.Surprised).Looks(-8, -8),
        BigPot(-330, .9f, Pic("pop", -330, 0, 150).Moves(-280, 330, .8f, .4f).Moves(-90, -100, 1.2f, .6f)));

    static Node OnHerHead() => View(Place.Kitchen, 1.9f, 200, 60, Friend("pip", 0, Pose.Eyes, 1.75f, -640, wears: LidOfPot).Feels(Feeling.Scared),
        Pic("pop", -560, 330, 170).Moves(-430, -200, .1f, 1.4f), Pic("pop", 600, 400, 190).Moves(480, -230, .3f, 1.4f));

    /// <summary>
    /// The heap comes last, so that Pip sinks into it a little while she slides from .2 to 2.2.
    /// </summary>
    static Node SheSkis() => View(Place.Kitchen, 1.3f, 0, 40, Snow(24), Friend("pip", -430, Pose.Ski, 1.2f, -260).FacingRight().Moves(330, -330, .2f, 2).Feels(Feeling.Laughs), Heap(-400, 1900, 34));

    static Node AllGone() => View(Place.Kitchen, 1.4f, 0, 40, Friend("pip", -560, Pose.Shrug, 1.4f, -430).Feels(Feeling.Surprised), Pic("crumbs", -60, -270, 330),
        // They lead to somebody.
        AsOne(new[] { 190f, 330, 470, 610, 750, 890 }.Select((x, i) => Pic("pop", x, -320 + i % 2 * 40, 110).Comes(.4f + i * .3f))));

    /// <summary>
    /// Leaves(1.1f) is the end of the flight, .4 + .7. Earlier, the pop would vanish in the air;
    /// later, it would hang in front of Bear.
    /// </summary>
    static Node RoundBear() => View(Place.Kitchen, 1.5f, -100, 60, Friend("bear", 60, Pose.SitOnTheGround, 1.75f, -430).Round(.45f).Feels(Feeling.Yummy),
        Pic("pop", -560, 330, 170).Moves(0, 100, .4f, .7f).Leaves(1.1f), Friend("pip", 760, Pose.Mouth, .95f, Feet).Feels(Feeling.Surprised));

    // Other cooks have a lid, and it doesn't help.
    public Node V2() => PictureForEachLine.Story(
        [("pip", "First it's corn.", View(Place.Farm, 1.5f, 0, 60, Friend("mouse", 230, Pose.Push, 1.05f, Feet).AtIt(), Pic("🌽", -160, -170, 560).Wobbles(6, .3f)))],
        [("pip", "Then we take the little seeds.",
            View(Place.Farm, 1.7f, 200, 60, Friend("🐔", -330, Pose.Bow, 1.4f, -400), Pic("corn seeds", 200, -280, 430).Grows(.7f, .3f, 2), Friend("pip", 690, Pose.Refuse, 1.1f, Feet).Feels(Feeling.Angry)))],
        [
            ("pip", "We put them in the pot, and the lid goes on!", View(Place.Kitchen, 1.5f, 0, 60, Friend("mum", -400, Pose.Point, 1.6f, -600).FacingRight(), BigPot(300), Lid(300, 85, 640))),
            ("pip", "Pop, pop, pop!", View(Place.Kitchen, 1.4f, 100, 20, Friend("mum", -640, Pose.Ears, 1.4f, -560), BigPot(60), Lid(60, 60, 640).Bobs(0, 60, .1f, .2f).Bobs(0, 90, .6f, .2f).Bobs(0, 60, 1.2f, .2f),
                Friend("🐘", 60, Pose.Sit, .8f, 130).Bobs(0, 60, .1f, .2f).Bobs(0, 90, .6f, .2f).Bobs(0, 60, 1.2f, .2f).Feels(Feeling.Surprised).Meant())),
        ],
        [("pip", "Now it's popcorn!", View(Place.Kitchen, 1.2f, 0, 20, Snow(18), Friend("🐘", 0, Pose.Cheer, 1.5f, -380), Heap(-380, 1700, 30), Friend("pip", -680, Pose.Cheer, 1, -330).Feels(Feeling.Laughs)))]);
}
