/*
 * Draws the race of a snail, a tortoise and a sloth as a film in ten frames, each with one spoken
 * line and one view. V4 hands the frames to C12_L23_V4, which plays them by index and times its
 * end from the ninth, "Here's the finish!", known there as Finish = 8. Frames put in or taken out
 * before that one therefore need a new number in the model. The small helpers below V4 draw what
 * the ready-made pictures don't give: the ruler, the sloth's bar and the crossing.
 */
namespace Kestova.Camps;

// The slowest race in the world.
public sealed partial class C12_L23
{
    /// <summary>
    /// These serve as picture names for Pic and Friend alike. The tortoise goes through both: Pic
    /// for most frames, and Friend at midnight, where it has a pose and a feeling.
    /// </summary>
    const string Sloth = "🦥", Tortoise = "🐢", Snail = "snail";

    /// <summary>
    /// The runners hardly move, and that is the joke. After the horn the snail goes from x = 330 to
    /// 390 and the tortoise from 720 to 760 in the same time, so the snail gains 20 units. The
    /// height given to Moves repeats the starting height, which keeps them on the ground.
    /// </summary>
    public Node V4() => By(new C12_L23_V4(), () => Film(
        ([("zarir happy", "Good afternoon! Three runners are on the starting line.")],
            View(Place.Park, Mood.Day, 1.5f, StartingLine(), Finish(240, -320, 790, "Start"), Friend("zarir", -690, Pose.Hold, 1.15f, -400, "🍌"), Hangs(-200, 580), Pic(Tortoise, 240, -200, 480).Mirrored(), Friend(Snail, 680, Pose.Stand, 1.3f, -400).FacingRight())),
        ([("zarir", "The snail is breathing in, and the sloth is … asleep.")],
            View(Place.Park, Mood.Day, 2.2f, StartingLine(), Friend(Snail, -450, Pose.Stand, 2.1f, -400).FacingRight().Grows(1.12f, .2f, 1.4f), Hangs(430, 800), Pic("💤", 800, 400, 200))),
        ([("zarir shouts", "Go! The horn sounds, and they're off!")],
            View(Place.Park, Mood.Day, 1.8f, Track(-100), Friend("zarir", -480, Pose.PlayTheTrumpet, 1.4f, -400).FacingRight().Sounds("fx:win", .1f),
                Friend(Snail, 330, Pose.Run, 1.5f, -400).FacingRight().Moves(390, -400, .1f, 5), Pic(Tortoise, 720, -170, 420).Mirrored().Moves(760, -170, .1f, 5))),
        ([("zarir surprised", "The snail is in front, by two centimetres!")],
            View(Place.Park, Mood.Day, 2.6f, Track(-700), Pic(Tortoise, -256, -10, 620).Mirrored().Floating(), Friend(Snail, 283, Pose.Run, 2, -260).FacingRight().Floating(), Ruler())),
        ([("zarir", "The tortoise stops. Somebody has lost a strawberry!")],
            View(Place.Garden, Mood.Evening, 2, Pic(Tortoise, -300, -80, 820).Mirrored(), Pic("🍓", 430, -230, 340), Near("ferns", -880, -400, 520))),
        ([("zarir surprised", "The sloth smiles. In his dream he's winning!")],
            View(Place.Park, Mood.Evening, 1.9f, Hangs(-330, 800), Thinks("🏆", 480, 170, 700))),
        ([("zarir", "Most people are cheering, but Fox is booing!")],
            View(Place.Street, Mood.Evening, 1.8f, Friend("mei", -690, Pose.Cheer, 1.2f, -410), Friend("panda", -290, Pose.Jump, 1.2f, -400), Friend("bear", 110, Pose.Cheer, 1.3f, -410),
                Friend("fox", 600, Pose.Stand, 1.3f, -410, "👎").Feels(Feeling.Angry))),
        ([("zarir", "It's midnight, and they're side by side. Shh!")],
            View(Place.Park, Mood.Night, 1.7f, Pic("soft light", 150, 0, 1500), Friend("zarir", -720, Pose.Hush, 1.1f, -400).Wears(Clothes.Pyjamas), Hangs(-220, 620), Friend(Tortoise, 250, Pose.Stand, 1, -400).FacingRight().Feels(Feeling.Content), Friend(Snail, 690, Pose.Sleep, 1.4f, -400), Pic("💤", 450, 180, 260))),
        ([("zarir surprised", "Here's the finish! And the first one is …")],
            View(Place.Street, Mood.Day, 2, Friend("zarir", -480, Pose.Head, 1.4f, -410).Wears(Clothes.Pyjamas), Finish(380, -400, 790))),
        ([("zarir laughs", "… a duck! She only wanted to cross the road.")],
            View(Place.Street, Mood.Day, 1.5f, new Confetti(), Crossing(220), Finish(220, -400, 860), Friend(Dyed("🦆", "#C08A55"), 200, Pose.Walk, 1.1f, -400).FacingRight(),
                Pic(Tortoise, -800, -250, 280).Mirrored(), Friend(Snail, -480, Pose.Cheer, 1.5f, -410).FacingRight()))));

    /// <summary>
    /// Seven marks, 300 units apart, carry the numbers 0 to 6 from x = -900 to 900. The red bar
    /// covers x = 0 to 600, from mark 3 to mark 5, and so shows the lead of two centimetres.
    /// Spacing and bar have to change together.
    /// </summary>
    static Node Ruler() => AsOne([Box(0, -336, 1980, 160, 0, "#FFD65C", "#F2B33B"), Box(300, -268, 600, 24, 8, "#E5484D"),
        .. Enumerable.Range(0, 7).SelectMany(i => new[] { Flat("mark", -900 + i * 300, -280, 10, 50, "#2B3350", 0), Text($"{i}", 84, -900 + i * 300, -350, 120, weight: 800) })]);

    // A sloth starts from a bar, and he stays there.
    static Node Hangs(float x, float size) => AsOne(
        AsOne(new[] { -.42f, .42f }.Select(side => Box(x + side * size, -400 + size * .44f, 26, size * .88f, 12, "#E8E3F2", "#A9A3C4"))), Pic(Sloth, x, -400 + size * .48f, size).Floating());

    // White stripes lead over the road.
    static Node Crossing(float x) => AsOne(Flat("road", 0, -420, 1980, 260, "#6B7088", 0), AsOne(Enumerable.Range(0, 7).Select(i => Cut("M 0 0 H 80 L 50 210 H -40 Z", 4, Color.White).At(x - 400 + i * 135, -310))));
}
