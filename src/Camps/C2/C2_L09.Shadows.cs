using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Each of them is shown where it is done; in the evening only their shadows are left.
public sealed partial class C2_L09
{
    public Node V4() => Shadows(Words, riddles: ["Who wants the ball? Run, Pip! Which shadow is it?", "Hop, hop! Who has long ears?", "Swim, swim! Who is wet?", "Who can fly?", "Up and up! Who climbs?", "Who walks to school?"]).ToldOn(AfterTheBall(), OverTheFrogs(), OverTheWhale(), AboveTheClouds(), ToTheMoon(), WithDucklings())
        .In(Mood.Evening).WithoutCards(
        [
            // A sheet hangs between the trees, as in a cinema.
            Box(0, 400, World.Width, 8, 4, "#FFFFFFB0"),
            Box(0, 235, 1790, 320, 30, "#FFFDF2", "#FFE9B0"),
            .. SideBySide(7, 285).Select(x => Box(x, 395, 22, 62, 8, "#E0A36B", "#B5754A")),
        ]);

    static Node AfterTheBall() => View(new(Place.Park), 1.4f, 200, 60,
        Friend("🐶", -260, Pose.Run, 1.7f, -470).FacingRight().AtIt().Moves(-60, -470, .1f, 1.9f),
        Pic("⚽", 480, -300, 230).Turns(900, 0, 1.9f),
        Near("wildflowers", -820, -400, 620));

    static Node OverTheFrogs() => View(new(Place.River), 1.4f, 0, 40,
    [
        .. SideBySide(3, 330).Select(x => Friend("🐾🐸", x + 60, Pose.Sit, .6f, -420).Looks(0, -8)),
        Hops(Friend("rabbit", -330, Pose.Jump, 1.15f, -170).FacingRight().Feels(Feeling.Laughs).Moves(300, -170, .1f, 2.2f), 0),
    ]);

    // She carries him a little.
    static Node OverTheWhale() => View(new(Place.Sea), 1.2f, 0, 60,
        Friend("jun", -60, Pose.Swim, 1.5f, -120).AtIt().Feels(Feeling.Happy),
        Water(-130, "#2E86D6D0"),
        Friend("🐳", 60, Pose.Laugh, 1.2f, -640));

    static Node AboveTheClouds() => View(new(Place.Mountains), 1.5f, 0, -260,
        Friend("owl", 0, Pose.Fly, 1, -190).AtIt().Bobs(0, 40, .2f, .8f),
        Friend("🐦", -620, Pose.Fly, .9f, 80).FacingRight(), Friend("red bird", 620, Pose.Fly, .9f, 60),
        Near("cloud", -560, -330, 900), Near("long cloud", 430, -380, 1000));

    static Node ToTheMoon() => View(new(Place.Hills, Mood.Night), 1.4f, 0, -200,
        Pic("🌙", 480, 270, 420),
        Friend("panda", 0, Pose.Climb, 1.4f, -580).Feels(Feeling.Happy).Looks(4, -8),
        Near("cloud", -640, -250, 700), Near("small cloud", 560, -290, 560));

    // They want to learn something, too.
    static Node WithDucklings() => View(new(Place.SchoolYard), 1.3f, -200, 40,
    [
        Friend("mei", 230, Pose.Walk, 1.6f, -520).FacingRight().AtIt().Feels(Feeling.Happy),
        .. Enumerable.Range(0, 3).Select(i => Friend("🐥", -230 - i * 230, Pose.Walk, .75f - i * .06f, -400).FacingRight().Bobs(0, 30, i * .2f).Bobs(0, 30, .8f + i * .2f)),
    ]);
}
