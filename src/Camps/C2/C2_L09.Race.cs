/*
 * Draws a race told as a picture story and a naming game played on platforms. V1 pairs the spoken
 * lines of each page with a picture, and every picture comes from its own static method without
 * arguments. Those methods share no state, so the course of the race lives only in the list inside
 * V1. V2 builds its platforms from the lesson's Words and hands them, with one acting friend after
 * another, to NameThem.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// It begins in the morning. Whoever never stops arrives by moonlight.
public sealed partial class C2_L09
{
    /// <summary>
    /// The time of day is set inside the picture methods, not here. InTheCarrots and OverTheDog are
    /// evening, ThroughTheRibbon and InTheCup are night, so a page that changes its place in this
    /// list may need another Mood as well.
    /// </summary>
    public Node V1() => Story(
        ([("fox happy", "A race! Dog, Rabbit and Snail.")], BehindTheLine()),
        ([("fox", "Ready? One, two, three!")], UnderTheFlag()),
        ([("fox", "Run, dog, run!")], OverTheBridge()),
        ([("fox", "Hop, rabbit, hop!")], OverTheCow()),
        ([("🐶 hungry", "Oh, a snack! I'm stopping here.")], AtTheStall()),
        ([("rabbit yummy", "A carrot! I stop, too!")], InTheCarrots()),
        ([("snail proud", "I never stop. I walk, and I walk, and I walk.")], OverTheDog()),
        ([("fox surprised", "Here comes Snail! Snail wins!")], ThroughTheRibbon()),
        ([("snail", "Thank you! Now I'm tired, too.")], InTheCup()));

    static Node BehindTheLine() => View(new(Place.Park), 1.4f, 0, 60,
        Friend("🐶", -560, Pose.Cheer, 1.55f, -500).Feels(Feeling.Happy),
        Friend("rabbit", 560, Pose.Wave, 1.5f, -500).Feels(Feeling.Happy),
        Friend("snail", 0, Pose.Stand, .95f, -330).Feels(Feeling.Proud),
        Near("wildflowers", -880, -430, 480), Near("flowers", 900, -440, 420));

    // They wait far below.
    static Node UnderTheFlag() => View(new(Place.Park), 1.2f, -100, 40,
        Friend("🐶", 160, Pose.Knees, .6f, -290), Friend("rabbit", 440, Pose.Knees, .6f, -290), Friend("snail", 700, Pose.Stand, .5f, -290).Wobbles(5, 1).Wobbles(5, 2),
        Friend("fox", -420, Pose.PointUp, 2, -800).FacingRight().Feels(Feeling.Shouts),
        Pic("🚩", 60, 250, 520).Wobbles(20, .4f, .3f).Wobbles(20, 1.4f, .3f).Turns(-70, 2.4f, .3f));

    // Ducks have to jump aside.
    static Node OverTheBridge() => View(new(Place.River), 1.4f, -200, 40,
        Near("stone bridge", 0, -400, 1900),
        Friend("🐶", -420, Pose.Run, .85f, -70).FacingRight().AtIt().Moves(60, -30, .1f, 1.6f),
        Pic("💨", -500, 60, 260).Mirrored().Floating(),
        Friend("🦆", 730, Pose.Fly, .85f, -60).Feels(Feeling.Surprised));

    /// <summary>
    /// The rabbit moves from (-260, 60) to (120, 120) and has no landing, so the picture ends with
    /// it still in the air above the cow at x 60.
    /// </summary>
    static Node OverTheCow() => View(new(Place.Farm), 1.2f, 100, 0,
        Friend("🐄", 60, Pose.Bow, 1.05f, -400).Looks(0, -8),
        Friend("rabbit", -260, Pose.Jump, .62f, 60).FacingRight().Feels(Feeling.Laughs).Moves(120, 120, .1f, 1.2f),
        Near("wildflowers", 780, -390, 640));

    /// <summary>
    /// Snail keeps its y of -400 and slides only from x 740 to 600, between .1 and 2.6, so it
    /// passes behind the dog's meal without a stop.
    /// </summary>
    static Node AtTheStall() => View(new(Place.Market), 1.5f, 300, 60,
        Friend("🐶", -260, Pose.Eat, 1.8f, -700, "🌭").FacingRight().Feels(Feeling.Yummy),
        Table(440, Ground, 460, 220),
        Pic("🌭", 340, -50, 170).Floating(),
        Pic("🌭", 530, -50, 170).Floating(),
        Friend("snail", 740, Pose.Stand, .55f, -400).Moves(600, -400, .1f, 2.5f));

    // It is larger than she is.
    static Node InTheCarrots() => View(new(Place.Garden, Mood.Evening), 1.4f, -200, 0,
        Friend("rabbit", -300, Pose.Hug, 1.5f, -520).FacingRight().Feels(Feeling.Yummy),
        Pic("🥕", 90, -60, 980).Turned(40).Floating(),
        Friend("snail", 760, Pose.Stand, .55f, -400));

    // Over hill and dale. The hill is a dog.
    static Node OverTheDog() => View(new(Place.Hills, Mood.Evening), 1.3f, 0, 60,
        Friend("🐕", 0, Pose.Sleep, 2.3f, -420),
        Friend("snail", -620, Pose.Stand, .75f, -150).FacingRight().Moves(-230, -90, .2f, 4.5f),
        Pic("💤", 620, 220, 260).Bobs(0, 50, .3f, .8f));

    /// <summary>
    /// The ribbon's path starts at x -640 and ends at 420, which are the centres of the two posts.
    /// Move a post and that end of the path must move with it.
    /// </summary>
    static Node ThroughTheRibbon() => View(new(Place.Park, Mood.Night), 1.3f, 200, 40,
        Friend("fox", 620, Pose.Head, 1.3f, -430).Feels(Feeling.Surprised).Looks(-8, 4),
        Friend("snail", -170, Pose.Stand, 1.9f, -470).FacingRight().Feels(Feeling.Proud),
        Box(-640, -180, 34, 560, 12, "#FFF6E6", "#D9C3A8"), Box(420, -180, 34, 560, 12, "#FFF6E6", "#D9C3A8"),
        Stroke("M -640 -40 Q -200 -20 120 70 Q 260 10 420 -40", 46, "#FF6B7A", "#D93A52").At(0, -90),
        new Confetti());

    // She has a bed now.
    static Node InTheCup() => View(new(Place.Hills, Mood.Night), 1.4f, -100, 0,
        Pic("🌙", -640, 250, 300),
        Friend("snail", 0, Pose.Stand, 1, 180).Feels(Feeling.Asleep),
        Pic("🏆", 0, -100, 820).Floating(),
        Pic("💤", 330, 400, 180).Bobs(0, 40, .3f, .8f),
        Friend("🐕", 680, Pose.Sleep, .8f, -420), Friend("🐇", -560, Pose.Sleep, .8f, -420));

    /// <summary>By the sea everybody has a platform. Who is called by the right word does it there.</summary>
    public Node V2()
    {
        // Distance between platform centres. Each box is step - 16 = 281 wide, which leaves a gap
        // of 16, and six words take 6 * 297 = 1782 across.
        const float step = 297;
        // A box is placed by its centre, so -15 + 230 / 2 = 100 is its upper edge, where the
        // lighter oval lies as the top. The colours repeat after five: the sixth platform has the
        // first one's colour.
        var platforms = AsOne(SideBySide(Words.Length, step).Select((x, i) => AsOne(
            Oval(x, -128, step, 60, "#8A5A3640"),
            Box(x, -15, step - 16, 230, 26, Strong[i % 5].Lighter(.12f), Strong[i % 5].Darker(.1f)),
            Oval(x, 100, step - 16, 44, Strong[i % 5].Lighter(.4f)))));
        // Each friend is built at x 0 and carries no platform position of its own. The pool under
        // jun is at x 0 too, so the two stay together when grouped.
        static Node On(string who, Pose does, float size) => Friend(who, 0, does, size, -135).AtIt().Feels(Feeling.Laughs);
        // The friends stand in the order run, hop, swim, fly, climb, walk and carry no word with
        // them. The platforms follow Words.Length by themselves, but this list is written by hand
        // and has to be changed along with the words.
        return NameThem(Words, housed: false).OnceNamed(platforms,
            On("🐶", Pose.Run, .52f).Bobs(0, 12, .2f), Hops(On("rabbit", Pose.Jump, .5f), 3, 60),
            AsOne(On("jun", Pose.Swim, .46f), Oval(0, -110, 250, 60, "#9BDFFF", "#3D9BE0")),
            On("owl", Pose.Fly, .5f).Moves(0, -60, .2f, .5f), On("panda", Pose.Climb, .48f), On("mei", Pose.Walk, .52f));
    }
}
