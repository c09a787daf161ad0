/*
 * Builds the cash register game in which Bear buys a hat, a boat, an oar and an engine. V5 lets
 * RegisterScenes.Of fill a C10_L19_V5 part, then adds a picture of the trouble for each purchase
 * and one of how it helps. Four lists run side by side by index: the offers, the two sets of
 * pictures, and Prices in C10_L19_V5.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Whatever Bear buys helps at once, and brings the next trouble; and Mouse is always there with something to sell.
public sealed partial class C10_L19
{
    const string Stern = "back of the rubber boat", Bow = "front of the rubber boat";

    /// <summary>
    /// The back and the front are separate, so that somebody can sit between them; Paint registers
    /// each half, and both together as Boat.
    /// </summary>
    static IEnumerable<Node> RubberBoat(bool isFront) => isFront
        ?
        [
            Stroke("M -235 -10 C -235 130 235 130 235 -10", 120, "#FFE45C", "#F5B21A"),
            Cord("#FFFFFFB0", 16, new(-215, -20), new(-150, -62), new(-60, -78)),
            Box(0, -86, 130, 60, 24, "#F2647A", "#C9405A"),
        ]
        : [Oval(0, 10, 590, 200, "#F7C52E", "#E59A12"), Oval(0, 0, 400, 110, "#C46A2A", "#E08A3C")];

    /// <summary>Out on the waves.</summary>
    static Node AtSea(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Sea, hour, 1.3f, 0, -60,
    [
        Stretched("scenery/sea", 0, -270, 1960, 540), .. with, AsOne(SideBySide(3, 660).Select(x => Near("swell", x, -420, 760))),
    ]);

    /// <summary>
    /// The order matters: the bear comes after the back and before the front, which hides his legs.
    /// Places in with count from the boat's middle, not from the view's.
    /// </summary>
    static Node InTheBoat(float x, Pose pose, Feeling feels, Sprite? holds, Sprite? wears, params IEnumerable<IPiece?> with) => Group("boat", x, -180, 0, 0,
    [
        Pic(Stern, 0, 0, 980), Friend("bear", 0, pose, 1.05f, -70, holds, wears).Feels(feels), Pic(Bow, 0, 0, 980), .. with,
    ]);

    // Her shop swims.
    static Node Turtle(float x, Sprite sells, Sprite? wears = null) => Group("turtle", x, 0, 0, 0, Friend("🐢", 0, Pose.Swim, 1.7f, -370).Floating(), Friend("mouse", 30, Pose.Hold, 1.35f, -160, sells, wears).Floating());

    public Node V5()
    {
        var part = new C10_L19_V5();
        // Prices holds cents, so \"Sixty-six dollars\" is 6600 there. The hint must add up to it
        // as well: three twenties, a five and a one.
        var shop = RegisterScenes.Of(part, Place.Beach, "#E5B07A", "mouse", "bear",
            new("👒", "", "Phew! The sun is hot on my head.", "A sun hat, sir! Fifteen dollars, please.", "A ten and a five. Here you are!", Worktops.Customer("bear", Pose.Point), AsOne()),
            new(Boat, "", "Oh no! My hat is floating away!", "A rubber boat, sir! Sixty-six dollars.", "Three twenties, a five and a one.", Worktops.Customer("bear", Pose.Head), AsOne()),
            new(Oar, "", "I've got my hat. But how do I row?", "With an oar, sir! Eighteen dollars.", "A ten, a five and three ones.", Worktops.Customer("bear", Pose.Shrug, wears: "👒"), AsOne()),
            new(Engine, "", "Help! With one oar I only go in circles.", "An engine, sir! Ninety-seven dollars.", "Four twenties, a ten, a five and two ones!", Worktops.Customer("bear", Pose.Beg, wears: "👒"), AsOne()));
        part.display_objects[0].Add(WithEachQuestion(
            View(Place.Beach, Mood.Day, 1.4f, Pic("🌞", 60, 300, 380).Wobbles(8, .1f), Friend("bear", -430, Pose.Head, 1.2f, Feet).Feels(Feeling.Tired), Friend("mouse", 450, Pose.Hold, 1.7f, Feet, "👒")),
            View(Place.Beach, Mood.Day, 1.4f, Pic("👒", 40, 20, 300).Bobs(0, 30, .2f).Bobs(0, 30, 1.2f), Friend("bear", -480, Pose.Shout, 1.45f, Feet), Friend("mouse", 520, Pose.Hold, 1.7f, Feet, Boat)),
            AtSea(Mood.Day, InTheBoat(-330, Pose.Shrug, Feeling.Worried, null, "👒"), Turtle(560, Oar)),
            AtSea(Mood.Evening, InTheBoat(-330, Pose.Hold, Feeling.Worried, Oar, "👒", Pic("💫", 260, 400, 260)).Wobbles(14, .2f, .8f), Turtle(560, Engine))));
        // Keeps what the register already had and appends one group with the four happy endings.
        // The last boat moves to y -180, its own height, and so stays on the water.
        part.sold =
        [
            .. part.sold,
            AskedCards.Seen(new[]
            {
                View(Place.Beach, Mood.Day, 1.4f, Friend("bear", -330, Pose.Catch, 1.45f, Feet), Pic("👒", -290, 270, 330).Moves(330, 300, .6f, 1).Wobbles(20, .6f), Pic("blowing-cloud", -770, 130, 330)),
                AtSea(Mood.Day, InTheBoat(0, Pose.Cheer, Feeling.Happy, null, "👒").Bobs(0, 50, .2f, .7f)),
                AtSea(Mood.Evening, InTheBoat(0, Pose.Hold, Feeling.Effort, Oar, "👒").Wobbles(16, .1f, .6f).Wobbles(16, .8f, .6f)),
                AtSea(Mood.Evening, Turtle(-600, Coins, "👒"), InTheBoat(-60, Pose.Cheer, Feeling.Surprised, null, null, Pic(Engine, -390, 60, 330), Pic("💦", -520, -60, 230)).Moves(480, -180, .1f, 1.6f)),
            }.Select(page => Then(page))),
        ];
        // The group just appended isn't in the tree yet. It is found as the last entry, so append
        // nothing between these two steps.
        part.Node.Add(part.sold[^1]);
        return shop;
    }
}
