/*
 * Sets up a search game on the beach, with six things to find and a question for each. V5 returns
 * what LooksFor makes of a new CardQuizPart, a background, a list of Spots and the questions. A
 * question is tied to its Spot by name alone, so the names must agree in both lists.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// On holiday everything has gone its own way.
public sealed partial class C3_L21
{
    /// <summary>
    /// A Spot takes a name, the middle and size of its field, the picture at rest, and then what
    /// plays once it is found. The playing picture begins where the resting one lay, so nothing
    /// jumps. Times are a start and a length: the plane falls from .1 for .9 and is down at 1, just
    /// when the splash appears and its sound begins. Crab and suitcase share .5 and 1.6 and go 240
    /// to the right together; change one and they part.
    /// </summary>
    public Node V5() => new CardQuizPart().LooksFor(Place.Beach,
        [
            Landscape(new(Place.Beach, Mood.Day), 1.2f, 0, 40),
            Near("palm", 800, 60, 900),
            Friend("bear", -780, Pose.Think, .85f, -330),
        ],
        [
            Spot("plane", 60, 350, 400, 180, Pic("scenery/plane", 60, 350, 400).Floating(),
                Pic("big splash", 60, 40, 420).Appears(1).Leaves(1.8f),
                Pic("scenery/plane", 60, 350, 400).Floating().Turns(16, 0, .3f).Moves(40, 40, .1f, .9f).Turns(0, .9f, .3f).Sounds("fx:splash", 1)),
            // A crab has found it before us.
            Spot("suitcase", 90, -290, 230, 200,
                AsOne(Pic("🧳", 90, -270, 230).Turned(-14).Floating(), Pic("sand", 90, -350, 330).Floating()),
                Friend("🦀", 90, Pose.Carry, .6f, -390).Moves(330, -390, .5f, 1.6f),
                Pic("🧳", 90, -270, 230).Floating().Moves(90, -150, 0, .4f).Moves(330, -150, .5f, 1.6f)).Nearer(1.4f),
            Spot("bird", -330, 200, 270, 280, Pic("blue bird flies", -330, 200, 340).Floating(),
                Pic("blue bird flies", -330, 200, 340).Floating().Moves(-180, 330, 0, .5f).Moves(-60, 170, .5f, .5f).Moves(-330, 230, 1.1f, .6f)),
            Spot("pilot", -230, -220, 320, 330,
                AsOne(Pic("⛱️", -400, -70, 560).Floating(), Friend(Pilot, -230, Pose.SitOnTheGround, .66f, -390).Feels(Feeling.Content)),
                Pic("⛱️", -400, -70, 560).Floating(),
                Friend(Pilot, -230, Pose.SitOnTheGround, .66f, -390).Gets("🍦", .1f).Feels(Feeling.Yummy)).Nearer(1.5f),
            Spot("passport", 770, 190, 220, 250, Pic("passport", 770, 190, 230).Turned(24).Floating(),
                Pic("passport", 770, 190, 230).Floating().Turns(380, 0, 1).Moves(650, 20, 0, .5f).Moves(700, -250, .5f, .5f),
                Pic("🥥", 800, 250, 120).Floating().Moves(830, -330, .4f, .6f)),
            Spot("ticket", 440, 60, 260, 280,
                AsOne(Pic("dolphin leaps", 460, 40, 380).Floating(), Pic("🎫", 330, 130, 150).Turned(-20).Floating()),
                Pic("dolphin leaps", 460, 40, 380).Floating().Bobs(0, 60, .1f),
                Pic("🎫", 330, 130, 150).Floating().Turns(340, .2f, 1.4f).Moves(260, 230, .2f, .6f).Moves(480, -290, .8f, .8f).Grows(1.5f, .8f, .8f)),
        ],
        ("We can land here! Look up. Where is the plane?", "plane"),
        ("Oh! My suitcase is in the sand. Where is it?", "suitcase"),
        ("It has wings, but it isn't a plane. Who is it?", "bird"),
        ("The pilot is on holiday, too. Find her!", "pilot"),
        ("Where is my passport? The wind has it!", "passport"),
        ("Oh no! My ticket can fly! Can you see it?", "ticket"));
}
