/*
 * Draws two stories and a talk for lesson C5_L23 as lists of spoken lines, each with its own
 * picture. V1 takes its nine scenes from helper methods, while V2 and V4 build most of theirs in
 * place out of the same pieces. In the scenes y grows upwards, and a piece named later is drawn
 * over the earlier ones. Timed steps end with a start and a length, so the steps of a chain must
 * be kept in line by hand.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The lid is on Pip's head, and an elephant isn't heavy enough for popcorn.
public sealed partial class C5_L23
{
    /// <summary>
    /// Ground line for friends of about normal size. Close-ups go lower, such as -660 for Bear at
    /// scale 1.75.
    /// </summary>
    const float Foot = -410;

    static Node At(Place place, float zoom, float x, float y, params IEnumerable<IPiece?> with) => View(new(place), zoom, x, y, with);

    /// <summary>The pot from close by. Its rim is at y 40.</summary>
    static Node BigPot(float x, float size = 1, params IEnumerable<IPiece?> inIt) =>
        AsOne([Box(x, -500, 1060 * size, 290, 34, "#FBFCFF", "#C9D4E4"), Box(x, -345, 1120 * size, 44, 20, "#5D6A88", "#3F4A6B"),
            .. new[] { -430f, -330, 330, 430 }.Select(side => Oval(x + side * size, -412, 62 * size, 62 * size, "#FF8A7A", "#D9524A")),
            Pic("🔥", x - 190 * size, -320, 170 * size), Pic("🔥", x + 190 * size, -320, 170 * size), .. inIt, Pic("pot", x, -130, 640 * size).Floating()]);

    /// <summary>
    /// Needs the pot's own x and width to fit: BigPot(300) draws its pot 640 wide, so V2 closes it
    /// with Lid(300, 55, 640), just over the rim. When the lid bobs, the elephant on top has the
    /// same three Bobs, or the two would come apart.
    /// </summary>
    static Node Lid(float x, float y, float size) => Pic(LidOfPot, x, y, size).Floating();

    /// <summary>
    /// Spreads the flakes by arithmetic, not by chance, so the snow looks the same each time.
    /// Taking i * 7 modulo the count gives every flake its own column as long as the count is no
    /// multiple of 7; 21 flakes would share three columns. With 24 the columns are 75 apart, and
    /// the first flakes start at x -900, -375 and 150. They start between y 430 and 70 and set off
    /// at different times, up to .96.
    /// </summary>
    static Node Snow(int flakes) => AsOne(Enumerable.Range(0, flakes).Select(i => Pic("pop", -900 + i * 7 % flakes * (1800f / flakes), 430 - i * 5 % 7 * 60, 90 + i * 3 % 4 * 22).Floating()
        .Moves(-900 + i * 7 % flakes * (1800f / flakes) + 60, -250 - i * 3 % 5 * 30, i * 5 % 9 * .12f, 1.8f)));

    /// <summary>
    /// Piles the pops higher in the middle: the subtracted part is 0 at the centre column and 80 at
    /// the left edge, while i * 5 % 4 lifts a pop by up to 102. For Heap(-400, 1900, 34) the first
    /// pop lies at x -950, y -480, and the one with i 17 at x 0, y -366. As in Snow, a count that
    /// is a multiple of 7 would make columns coincide.
    /// </summary>
    static Node Heap(float y, float wide, int count) =>
        AsOne(Enumerable.Range(0, count).Select(i => Pic("pop", -wide / 2 + i * 7 % count * wide / count, y + i * 5 % 4 * 34 - Math.Abs(i * 7 % count - count / 2f) * 160 / count, 130).Floating()));

    public Node V1() => PictureForEachLine.Story(
        [("pip", "Look, Bear! First it is corn.", AsTallAsCorn()), ("bear", "Yum! Can we make popcorn?", BearInCorn())],
        [("pip", "We need the little yellow seeds. Plop, plop, plop!", PlopPlop())],
        [("pip", "Then the seeds go into the pot. It's very hot!", IntoThePot())],
        [("bear", "Pip, where is the lid?", NoLid()), ("pip", "The lid? Oh no, I forgot it!", OnHerHead())],
        [("pip", "Pop, pop, pop! It's snowing popcorn!", SheSkis())],
        [("pip", "Now it is popcorn! But where is it all?", AllGone()), ("bear", "Aaah! Mmm! More, please!", RoundBear())]);

    /// <summary>
    /// The stalk reaches from .15 to 1.25 sizes below the middle of the cob. It comes first, so the
    /// cob hides its upper end.
    /// </summary>
    static Node Corn(float x, float y, float size) => AsOne(Box(x, y - size * .7f, size * .09f, size * 1.1f, 12, "#69BE5D", "#3F8F45"), Pic("🌽", x, y, size).Floating().Turned(20));

    /// <summary>
    /// The plants stand at y 60 and -30 by turns, and the gap between x -560 and 330 is where Pip
    /// stands.
    /// </summary>
    static Node AsTallAsCorn() => At(Place.Farm, 1.4f, 200, 40,
        [.. new[] { -860f, -560, 330, 640, 900 }.Select((x, i) => Corn(x, 60 - i % 2 * 90, 560)), Friend("pip", -100, Pose.PointUp, 1.25f, Foot).Feels(Feeling.Happy)]);

    static Node BearInCorn() => At(Place.Farm, 1.8f, -200, 60,
        [Corn(-720, 100, 640), Corn(740, 60, 640), Friend("bear", 0, Pose.Eat, 1.75f, -660, "🌽").Feels(Feeling.Yummy)]);

    /// <summary>
    /// Each seed lands .5 after it appears and is gone .1 later, as if it had joined the heap. The
    /// heap is first shrunk to .3 in almost no time, then grows until 2.3, just after the last seed
    /// lands at 2.2.
    /// </summary>
    static Node PlopPlop() => At(Place.Kitchen, 1.7f, 0, 60,
        Friend("pip", -330, Pose.Hold, 1.5f, -480, "🌽").FacingRight(), Box(0, -470, 1960, 340, 0, "#A9DE84", "#7DBB60"),
        Pic("corn seeds", 330, -190, 330).Grows(.3f, 0, .02f).Grows(1.3f, .3f, 2),
        AsOne(Enumerable.Range(0, 3).Select(i => Pic("corn seeds", -100, -60, 110).Floating().Appears(.3f + i * .7f).Moves(300, -170, .3f + i * .7f, .5f).Leaves(.9f + i * .7f))));

    /// <summary>
    /// The seeds are handed to BigPot so that the front of the pot covers them as they drop. Seed 0
    /// rises from .1 to .45, falls until .75 and leaves at .8; the next one starts at .55, so two
    /// are in the air at once.
    /// </summary>
    static Node IntoThePot() => At(Place.Kitchen, 1.6f, 100, 60,
        Friend("pip", -620, Pose.Point, 1.35f, -430).FacingRight().Feels(Feeling.Effort),
        BigPot(240, 1, AsOne(Enumerable.Range(0, 8).Select(i => Pic("corn seeds", -420, 60, 190).Floating().Appears(.1f + i * .45f).Moves(-60, 360, .1f + i * .45f, .35f).Moves(240, 60, .45f + i * .45f, .3f).Leaves(.8f + i * .45f)))), Pic("💨", 640, 260, 230).Floating().Moves(700, 400, .4f, 2));

    /// <summary>
    /// What goes into BigPot isn't moved along with it, so -330 stands here twice and both must
    /// change together. The pop waits behind the pot until .8 and then jumps over the rim.
    /// </summary>
    static Node NoLid() => At(Place.Kitchen, 1.7f, -200, 60, Friend("bear", 430, Pose.Shrug, 1.6f, -560).Feels(Feeling.Surprised).Looks(-8, -8),
        BigPot(-330, .9f, Pic("pop", -330, 0, 150).Floating().Moves(-280, 330, .8f, .4f).Moves(-90, -100, 1.2f, .6f)));

    static Node OnHerHead() => At(Place.Kitchen, 1.9f, 200, 60, Friend("pip", 0, Pose.Eyes, 1.75f, -640, wears: LidOfPot).Feels(Feeling.Scared),
        Pic("pop", -560, 330, 170).Floating().Moves(-430, -200, .1f, 1.4f), Pic("pop", 600, 400, 190).Floating().Moves(480, -230, .3f, 1.4f));

    /// <summary>
    /// Snow, Pip, heap: in this order she skis in front of the flakes, and the popcorn covers her
    /// feet.
    /// </summary>
    static Node SheSkis() => At(Place.Kitchen, 1.3f, 0, 40, Snow(24), Friend("pip", -430, Pose.Ski, 1.2f, -260).FacingRight().Moves(330, -330, .2f, 2).Feels(Feeling.Laughs), Heap(-400, 1900, 34));

    /// <summary>
    /// The pops appear from left to right, .3 apart and the last at 1.9, so the eye follows them to
    /// the right.
    /// </summary>
    static Node AllGone() => At(Place.Kitchen, 1.4f, 0, 40,         Friend("pip", -560, Pose.Shrug, 1.4f, -430).Feels(Feeling.Surprised), Pic("crumbs", -60, -270, 330),
        // They lead to somebody.
        AsOne(new[] { 190f, 330, 470, 610, 750, 890 }.Select((x, i) => Pic("pop", x, -320 + i % 2 * 40, 110).Comes(.4f + i * .3f))));

    /// <summary>
    /// The flying pop reaches Bear at .4 + .7 = 1.1 and leaves at that same moment, so it seems to
    /// be eaten. Change these times together.
    /// </summary>
    static Node RoundBear() => At(Place.Kitchen, 1.5f, -100, 60, Friend("bear", 60, Pose.SitOnTheGround, 1.75f, -430).Round(1).Feels(Feeling.Yummy),
        Pic("pop", -560, 330, 170).Floating().Moves(0, 100, .4f, .7f).Leaves(1.1f), Friend("pip", 760, Pose.Mouth, .95f, Foot).Feels(Feeling.Surprised));

    // Other cooks have a lid, and it doesn't help.
    public Node V2() => PictureForEachLine.Story(
        [("pip", "First it is corn.", At(Place.Farm, 1.5f, 0, 60, Friend("mouse", 230, Pose.Push, 1.05f, Foot).AtIt(), Pic("🌽", -160, -170, 560).Wobbles(6, .3f)))],
        [("pip", "Then we take the little seeds.",
            At(Place.Farm, 1.7f, 200, 60, Friend("🐔", -330, Pose.Bow, 1.4f, -400), Pic("corn seeds", 200, -280, 430).Grows(.7f, .3f, 2), Friend("pip", 690, Pose.Refuse, 1.1f, Foot).Feels(Feeling.Angry)))],
        [
            ("pip", "We put them in the hot pot, with a lid!", At(Place.Kitchen, 1.5f, 0, 60, Friend("mum", -560, Pose.Cook, 1.3f, -430).FacingRight(), BigPot(300), Lid(300, 55, 640))),
            ("pip", "Pop, pop, pop!", At(Place.Kitchen, 1.4f, 100, 20, BigPot(60), Lid(60, 60, 640).Bobs(0, 60, .1f, .2f).Bobs(0, 90, .6f, .2f).Bobs(0, 60, 1.2f, .2f),
                Friend("🐘", 60, Pose.Sit, .8f, 130).Bobs(0, 60, .1f, .2f).Bobs(0, 90, .6f, .2f).Bobs(0, 60, 1.2f, .2f).Feels(Feeling.Surprised).Meant(), Friend("mum", -700, Pose.Ears, 1.1f, Foot))),
        ],
        [("pip", "Now it is popcorn!", At(Place.Kitchen, 1.2f, 0, 20, Snow(18), Friend("🐘", 0, Pose.Cheer, 1.5f, -380), Heap(-380, 1700, 30), Friend("pip", -680, Pose.Cheer, 1, -330).Feels(Feeling.Laughs)))]);

    /// <summary>
    /// The plate of broccoli is the opening picture, before anybody speaks; then Panda and Fox take
    /// turns. Lines about the table go through Eating, while shop, farm and garden set their own
    /// view.
    /// </summary>
    public Node V4() => TalkInPictures(Plateful(),
        ("panda", "Fox, do you like vegetables?", Eating(1.5f, 0, Friend("panda", -430, Pose.Eat, 1.45f, -480, "🥦").FacingRight().Feels(Feeling.Yummy), Friend("fox", 430, Pose.Refuse, 1.4f, -480).Feels(Feeling.Yucky))),
        ("fox", "No, I don't. I like chips with ketchup.", Eating(1.8f, 200, Friend("fox", 0, Pose.Eat, 1.7f, -640, "🍟").Feels(Feeling.Yummy), Pic("ketchup", -520, -110, 560))),
        ("panda", "And where do chips come from?", Eating(1.7f, -200, Friend("panda", 0, Pose.Ask, 1.65f, -620), Pic("🍟", 600, -180, 430))),
        ("fox", "From the shop!", View(new(Place.Shop), 1.4f, 0, 40, Friend("fox", 0, Pose.PointUp, 1.45f, -440).Feels(Feeling.Proud))),
        ("panda", "No, Fox! They come from potatoes.", View(new(Place.Farm), 1.5f, 0, 60, Friend("panda", -400, Pose.Dig, 1.4f, -430).FacingRight(),
            Pic("🥔", 230, -230, 400), Pic("🥔", 600, -260, 330), Friend("fox", 800, Pose.Mouth, .9f, -330).Feels(Feeling.Surprised))),
        ("fox", "Oh! And ketchup?", Eating(1.9f, 100, Friend("fox", 0, Pose.Hold, 1.75f, -680, "ketchup").Feels(Feeling.Surprised))),
        ("panda", "It comes from tomatoes.",
            View(new(Place.Garden), 1.5f, 0, 60, AsOne(new[] { -700f, -380, 360, 700 }.Select((x, i) => Pic("🍅", x, -250 + i % 2 * 30, 330))), Friend("panda", 0, Pose.Hold, 1.35f, -430, "🍅").Feels(Feeling.Happy))),
        ("fox", "Then I eat vegetables every day!", Eating(1.7f, 0, Friend("fox", 0, Pose.Cheer, 1.6f, -600).Feels(Feeling.Proud), Pic("🍟", -560, -180, 400), Pic("ketchup", 560, -140, 480))));

    static Node Eating(float zoom, float x, params IEnumerable<IPiece?> with) => At(Place.Restaurant, zoom, x, 60, with);

    static Node Plateful() => Eating(1.3f, 0, Friend("panda", -520, Pose.Laugh, 1.25f, -430), Pic("🥦", 0, -190, 460), Friend("fox", 520, Pose.Mouth, 1.25f, -430).Feels(Feeling.Worried));
}
