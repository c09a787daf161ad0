/*
 * Retells the six words as a shadow game after the rain, with one page for each sentence. V7 puts
 * sentences, riddles and pages together, and the static methods below it build the pages. All
 * three lists run in the order of Words, so a page is found by its place and not by its name. The
 * pages are built anew whenever V7 is called, and what happens on them is told by start times.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The sun is back, and so are the shadows.
public sealed partial class C1_L23
{
    /// <summary>
    /// Six sentences, six riddles and six pages: add or move one and the other two must follow. On
    /// the first page the times make a small chain: the umbrella tilts at 1.6, the drops come at
    /// 1.8, and the bear is surprised at 2.
    /// </summary>
    public Node V7() => Shadows(Words.Retold(
        "The sun is here! Close the umbrella.",
        "Zebra washes her van.",
        "The water goes back to the river.",
        "Fox has an X and a dry tail.",
        "Now Jun can play with his yo-yo.",
        "Zebra sleeps in the sun. Z, z, z!"), riddles: ["It's hot and sunny. Close it! Which shadow is it?", "It has four wheels.", "You can drink it.", "He has an orange tail.", "It goes up and down.", "She's black and white."]).ToldOn(
            BearGetsWet(),
            SoapOnTheVan(),
            DownToTheRiver(),
            TheDryTail(),
            FromTheSlide(),
            OnTheVansRoof())
        // They fall on a sheet that dries in the evening sun.
        .In(Mood.Evening).WithoutCards(
            Cord("#B98A5E", 12, new(-1000, 500), new(0, 484), new(1000, 500)),
            Cut("M -930 0 Q 0 -20 930 0 L 905 430 H -905 Z", 14, "#FFFDF2", "#FFE3BC").At(0, 485),
            Plank(0, 50, 1960, 56));

    // All its water was in it still.
    static Node BearGetsWet() => View(new(Place.Meadow), 1.4f, 0, -60,
        Big("☀️", 600, 300, 420),
        Friend("bear", -120, Pose.Cheer, 1.5f, -760).Feels(Feeling.Happy).Feels(Feeling.Surprised, 2).Does(Pose.Head, 2),
        Pic("☂️", -120, 230, 800).Floating().Turns(-20, 1.6f, .3f),
        Drops(-420, 160, 330, 1.8f));

    /// <summary>
    /// The foam is given as x, y and size, and its index sets the time: .3 + i * .3 brings the five
    /// at .3, .6, .9, 1.2 and 1.5. It follows the van in the list, so it lies on it.
    /// </summary>
    static Node SoapOnTheVan() => View(new(Place.Farm), 1.3f, 200, 30,
    [
        Pic("🚐", 440, 20, 1050),
        Friend(zebra, -420, Pose.Hold, 1.6f, -420, "🧽").FacingRight().Feels(Feeling.Happy),
        .. new[] { (-30, 90, 330), (250, -130, 400), (560, 110, 300), (700, -190, 360), (130, 250, 240) }.Select((foam, i) => Pic("🫧", foam.Item1, foam.Item2, foam.Item3).Comes(.3f + i * .3f).Floating()),
        Friend("mouse", 340, Pose.Dance, .55f, 215),
    ]);

    // Out of the can comes somebody who has been in it.
    static Node DownToTheRiver() => View(new(Place.River), 1.5f, 200, 60,
        Friend("pip", -420, Pose.Water, 1.5f, -260).AtIt().FacingRight(),
        Stretched("scenery/sea", 0, -520, 2000, 560),
        Near("swell", 260, -265, 900),
        Pic("rubber-duck", 130, -60, 300).Moves(420, -160, .3f, .7f).Moves(620, -170, 1.1f, 1.5f).Wobbles(10, .4f).Wobbles(8, 1.3f).Floating(),
        Drops(330, -90, 260, .9f),
        Near("reeds", 860, -260, 560));

    /// <summary>
    /// The puff of air and the letter's first move share the start .6, so the X seems to be blown
    /// about; change them together.
    /// </summary>
    static Node TheDryTail() => View(new(Place.LivingRoom), 1.5f, 200, 0,
        Friend("fox", -200, Pose.Hold, 1.7f, -720, "hair-dryer").Feels(Feeling.Happy),
        Pic("💨", -640, -130, 330).Comes(.6f).Floating(),
        Pic("walking letter X", 520, -90, 620).Bobs(0, 60, .6f)).Bare();

    // It nearly bumps our nose.
    static Node FromTheSlide() => View(new(Place.Playground), 1.2f, 0, 0,
        Friend("jun", -230, Pose.Point, 1.25f, -300).Feels(Feeling.Laughs),
        Cord(Color.White, 10, new(20, 60), new(330, -40)),
        Pic("🪀", 330, -90, 560).Floating().Grows(.4f, 0, .01f).Grows(1, .3f, .6f).Grows(.4f, 1.2f, .5f).Grows(1, 1.9f, .6f));

    /// <summary>
    /// A plain picture and not Van, which without riders would put a second Zebra at the wheel. The
    /// sleepers come after it, so they lie in front of the roof.
    /// </summary>
    static Node OnTheVansRoof() => View(new(Place.Beach, Mood.Evening), 1.2f, 0, 0,
        Pic("🚐", 60, -190, 1200),
        Friend(zebra, 120, Pose.Sleep, 1.7f, -30),
        Friend("🐌", 260, Pose.Sleep, .5f, 225),
        Pic("💤", -220, 330, 260).Comes(.8f));
}
