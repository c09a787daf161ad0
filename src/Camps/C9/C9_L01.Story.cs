/*
 * Tells the story of the small cloud as twelve pictures in a row, each with a speaker and one
 * line. V1 hands them to C9_L01_V1, and their order is the order of the story. Rain is made of
 * sixty drops: i * 37 % 60 visits each of sixty places exactly once, because 37 and 60 share no
 * factor, so neighbours in time fall far apart. From -700 to 800, drop 0 starts at -700, drop 1 at
 * 225 and drop 2 at -350. A drop starts .05 after the one before it.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Puff wants to look like somebody, then like everybody at once; and that is too much for a small cloud.
public sealed partial class C9_L01
{
    /// <summary>
    /// Each cloud in the lesson's scenes is made here, so it floats wherever it is used. The shape
    /// and the feeling are plain strings that go straight to Puff.Like, which has to know them;
    /// nothing is checked on the way.
    /// </summary>
    static Node Cloud(string like, float x, float y, float size, string feels = "happy", bool isGrey = false) => Pic(Puff.Like(like, feels, isGrey), x, y, size).Floating();

    /// <summary>It rains on everybody there.</summary>
    static IEnumerable<Node> Drops(float from, float to, float top) => Enumerable.Range(0, 60).Select(i =>
        Pic("💧", from + i * 37 % 60 * (to - from) / 60, top, 70).Moves(from + i * 37 % 60 * (to - from) / 60 - 60, -560, i * .05f, .8f));

    /// <summary>
    /// The speaker can carry a mood after the name, as in "mei scared". Each view is complete in
    /// itself, so a friend who stays for the next line is made anew there, often bigger and in
    /// another pose. The rainy page needs a list in brackets, because it spreads the drops between
    /// single nodes.
    /// </summary>
    public Node V1() => new C9_L01_V1().Tells(
        ("pip happy", "Look, Mei! A small, fluffy cloud!", View(Place.Hills, 1.25f, Mood.Day,
            Cloud("cloud", 130, 270, 300, "proud").Bobs(0, 40, .4f).Bobs(0, 40, 1.2f),
            Friend("pip", -330, Pose.PointUp, 1.5f, -440).FacingRight(), Friend("mei", 600, Pose.Wave, 1.3f, -440), Near("tulips", -830, -420, 460))),
        ("mei", "What does it look like?", View(new(Place.Hills), 1.9f, 260, 120,
            Friend("mei", -470, Pose.UseATelescope, 2.1f, -760).FacingRight(), Cloud("cloud", 360, 130, 620, "surprised"))),
        ("pip", "It looks like … a cloud.", View(new(Place.Hills), 1.5f, -300, 60,
            Cloud("cloud", 420, 210, 480, "sad"), Friend("pip", -360, Pose.Shrug, 2, -700).FacingRight())),
        ("puff", "Only a cloud? I'm Puff! I can do more!", View(new(Place.Hills), 2.2f, 0, -160, Cloud("cloud", 0, 40, 1150, "effort").Wobbles(4, .2f).Wobbles(4, .9f))),
        ("puff", "Look! Now I have a fluffy tail!", View(Place.Meadow, 1.5f, Mood.Day,
            Cloud("rabbit", 230, 90, 820, "proud"), Pic("🐇", -460, -240, 420), Near("wildflowers", -780, -480, 420))),
        ("puff", "I look like a rabbit!", View(new(Place.Meadow), 1.7f, 200, 90,
            Cloud("rabbit", 370, 50, 860), Friend("rabbit", -400, Pose.SitOnTheGround, 1.7f, -380).Feels(Feeling.Surprised).FacingRight())),
        ("pip happy", "Can you be pointed, like a ship?", View(Place.River, 1.35f, Mood.Evening,
            Cloud("cloud", 480, 240, 420, "surprised"), Friend("pip", -330, Pose.Hold, 1.6f, -460, "sailing-ship"))),
        ("puff", "Yes! Look at my pointed sails!", View(new(Place.Sea, Mood.Evening), 1.2f, 0, 90,
            Cloud("ship", 60, 100, 900, "proud"), Friend("mouse", -270, Pose.UseATelescope, .85f, 0).Meant(), Flat("wave", 0, -440, 1990, 440, "#3D9BFF", 0))),
        ("mei surprised", "And now? Ears, a sail and three legs?", View(Place.Street, 1.3f, Mood.Evening,
            Cloud("strange", 260, 60, 900).Wobbles(6, .2f).Wobbles(6, 1), Friend("mei", -520, Pose.Head, 1.5f, -440).FacingRight())),
        ("pip", "How strange! What is it?", View(new(Place.Street, Mood.Evening), 1.9f, -200, 120,
            Cloud("strange", 420, 80, 940, "surprised"), Friend("pip", -420, Pose.Think, 2, -700).FacingRight())),
        ("mei scared", "Now it's huge, and it's grey. Run!", View(Place.Hills, 1.2f, Mood.Rain,
        [
            .. Drops(-700, 800, 300),
            Cloud("cloud", 60, 400, 1350, "effort", isGrey: true).Grows(1.12f, .2f, 1.5f),
            Friend("mei", -420, Pose.Run, 1, -440), Friend("pip", 60, Pose.Run, 1, -440), Friend("rabbit", 520, Pose.Run, 1, -440),
        ])),
        ("pip laughs", "It's small again. It looks like my hat!", View(new(Place.Hills, Mood.Evening), 1.5f, 200, 60,
            Pic("🌈", 330, -60, 1900).Floating(), Friend("pip", -240, Pose.Head, 2, -760), Cloud("cloud", -240, 300, 470, "proud"), Friend("mei", 560, Pose.Laugh, 1.5f, -560))));
}
