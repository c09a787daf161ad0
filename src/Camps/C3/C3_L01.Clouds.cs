/*
 * Builds a quiz in which each question asks for two things in the sky, and the farewell scene
 * after it. V8 lays AboveTheClouds and a waving fox under ten things to tap, and a question names
 * its two answers by the names those things were given, joined by a comma. A thing has a resting
 * picture first and then one or more that move or appear. OnTheMoon closes the part, and brings
 * back the rocket, the fox and the bird.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The morning above the clouds, when the moon hasn't gone home yet.
public sealed partial class C3_L01
{
    /// <summary>
    /// Both halves of an answer must match the first argument of a Playing call letter for letter,
    /// without a space after the comma: "dollars,rocket" needs a thing called "dollars" and one
    /// called "rocket". Movements are chained by start and length. The plane is past the right edge
    /// at x 1250 by .7, jumps unseen to -1250 in .02, and flies from .8 to 1.6 back to (-30, 320),
    /// its own place.
    /// </summary>
    public Node V8() => Closing(WithTutorial(new C3_L01_V8().LooksFor(Place.Mountains, [AboveTheClouds(), Friend("fox", -860, Pose.Wave, .58f)],
        [
            Playing("sun", 60, -20, 380, 380,
                Pic("☀️", 60, -20, 380),
                Pic("🌞", 60, -20, 380).Moves(60, 40, 0, .5f).Turns(20, .5f, .4f).Turns(-20, .9f, .5f)),
            Playing("moon", 810, 270, 240, 240,
                Pic("🌕", 810, 270, 240),
                Pic("🌝", 810, 270, 240).Grows(1.2f, 0, .4f)),
            Playing("star", "⭐",
                290, 310, 180,
                star => star.Turns(360, 0, .8f).Grows(1.3f, 0, .4f)),
            Playing("plane", PictureOf("plane"),
                -30, 320, 290,
                plane => plane.Moves(1250, 560, 0, .7f).Moves(-1250, 200, .7f, .02f).Moves(-30, 320, .8f, .8f)),
            Playing("helicopter", PictureOf("helicopter"),
                -380, 290, 270,
                helicopter => helicopter.Moves(-380, 380, 0, .5f).Moves(-380, 290, 1, .5f)),
            // He has slept in a cloud.
            Playing("bird", -270, -230, 220, 220,
                Friend("🐦", -270, Pose.Sit, .55f, -320).Floating(),
                Friend("🐦", -270, Pose.Sing, .55f, -320).Floating().Bobs(0, 60, .1f),
                Pic("🎶", -130, -130, 130).Comes(.1f)),
            Playing("balloon", "🎈",
                420, 90, 250,
                balloon => balloon.Moves(450, 230, 0, .7f).Moves(420, 90, 1, .6f)),
            Playing("kite", "🪁",
                -310, 30, 240,
                kite => kite.Turns(-30, 0, .4f).Turns(30, .4f, .5f).Turns(0, .9f, .4f)),
            Playing("dollars", "💵",
                370, -220, 220,
                dollars => dollars.Bobs(0, 90, 0),
                Pic("🪙", 480, -170, 90).Comes(.2f).Moves(540, -90, .2f, .4f)),
            Playing("rocket", 760, -150, 250, 370,
                Upright(760, -150, 370),
                Upright(760, -150, 370).Moves(760, 10, .2f, .5f).Moves(760, -150, 1.1f, .5f),
                Pic("💨", 760, -270, 200).Comes(.1f)),
        ],
        ("Find the plane. And what flies to the moon?", "plane,rocket"),
        ("Find the helicopter. And what needs the wind?", "helicopter,kite"),
        ("Two things shine at night.", "moon,star"),
        ("Where is the moon, and what can land on it?", "rocket,moon"),
        ("Fox wants the kite. Find it, and find his money.", "dollars,kite"),
        ("They have two wings.", "bird,plane"),
        ("It's red and round. Find it, and the helicopter.", "balloon,helicopter"),
        ("Pay six dollars, and take the rocket!", "dollars,rocket"),
        ("Good morning! What shines, and who sings?", "sun,bird"),
        ("Find the yellow star and the red balloon.", "star,balloon"))
        .With(
            Near("cloud", -820, -460, 620),
            Near("cloud", -270, -390, 520),
            Near("long cloud", 130, -440, 900),
            Near("cloud", 720, -410, 760)),
        "Find the sun and the moon.", "sun,moon"), Grows.Rocket).Ends("pip", "Three, two, one! Bye-bye, Fox!")
        .Farewell(([("fox happy", "Hello, moon! I can fly!")], OnTheMoon()));

    // Mouse has come along.
    static Node OnTheMoon() => View(new(Place.Space), 1.3f, 0, 60,
        Pic("🌍", -600, 270, 300).Floating(),
        Grown(Grows.Rocket, "mouse", 480, -340, 1.2f),
        Friend("fox", -130, Pose.Jump, 1, -360).Feels(Feeling.Happy).Bobs(0, 120, .3f, .8f).Bobs(0, 120, 2, .8f),
        Friend("🐦", -600, Pose.Cheer, .55f, -370));

    /// <summary>
    /// The soft light is centred on (60, -20), where V8 puts the sun, so the glow seems to come
    /// from it; move one and the other must follow. The box comes first because it fills the stage
    /// and would cover what was drawn before it.
    /// </summary>
    static Node AboveTheClouds() => AsOne(
        Box(0, 0, 2000, 1200, 0, "#7FB4FF", "#FFD3B8"),
        Pic("soft light", 60, -20, 1500).Floating(),
        Near("far mountains", 0, -230, 2000),
        Near("cloud bank", 0, -330, 2000));
}
