/*
 * Asks for the lesson's five words in five reading tasks, in the order of Words. Each ToRead has a
 * text with the answer in brackets, two other words, a closing sentence and a backdrop, then the
 * picture for the question and the nodes that follow it. V7 first makes the helpers and the roses,
 * then hands everything to AskOnPages.
 */
namespace Kestova.Camps;

// Around the castle somebody comes with every word.
public sealed partial class C1_L22
{
    /// <summary>
    /// Leaves reckons each place from the index, so a heap looks the same every time. Height falls
    /// towards the sides and with each later leaf: leaf 0 of Mei's heap lies 375 to her left and
    /// only about 72 above the base.
    /// </summary>
    public Node V7()
    {
        static Backdrop Castle(Mood hour = Mood.Day) => new(Place.Castle, hour);
        var roses = AsOne(Near("roses", -480, -250, 760), Near("roses", 40, -280, 760));
        // Up to her neck.
        Node Leaves(float x, float high, int count) => AsOne(Enumerable.Range(0, count).Select(i =>
            Pic(i % 3 == 0 ? "🍂" : "🍁", x + (i * 137 % 100 - 50) * 7.5f, -430 + high * (1 - MathF.Abs(i * 137 % 100 - 50) / 60) * (count - i) / count, 260).Turned(i * 77 % 360)));
        // The roses go into one picture and a copy into the next, so each has its own node. The
        // train jumps out to 1400 within .01, then rides back to 0.
        return AskOnPages(Place.Castle, "mei",
            ToRead("Hello? Who lives in this castle? The [queen]!", "sock, train", "The queen is waving to you.", Castle(), 1.7f,
                Friend("mei", -420, Pose.Shout, 1.25f, Feet).FacingRight(),
                Friend("mei", -640, Pose.Wave, 1.05f, Feet).FacingRight(), Friend(queen, 80, Pose.Wave, 1.05f, Feet).Comes(.1f)),
            ToRead("Choo, choo! Who's coming? It's the [train]!", "queen, pig", "I'm on the train!", new(Place.Hills, Mood.Evening), 1.3f,
                AsOne(Near("tracks", -60, -390, 1900), Friend("mei", -330, Pose.Listen, 1.35f, Feet + 40), Pic("💨", -820, 130, 330).Mirrored()),
                Near("tracks", -60, -390, 1900), AsOne(Friend("mei", -60, Pose.Cheer, .85f, -130).Floating(), Pic(Train, -120, -90, 760)).Moves(1400, 0, 0, .01f).Moves(0, 0, .1f, 1.3f)),
            ToRead("Beep, beep! Here comes the [robot]!", "sock, queen", "Robot is sweeping up the leaves.", new(Place.Garden, Mood.Evening), 1.4f,
                AsOne(Friend("mei", -230, Pose.Shout, 1.35f, -400), Leaves(-230, 430, 46)),
                Leaves(330, 200, 14), Friend("robot", -200, Pose.Sweep, 1.5f, Feet).Feels(Feeling.Happy)),
            ToRead("Oink! Zzz! Who's in the roses? It's a [pig]!", "robot, train", "Shh! Don't wake the pig up.", new(Place.Garden, Mood.Night), 1.5f,
                AsOne(roses, Pic("💤", 80, 180, 260)),
                InASock(pig, -200, -640, 1.05f), roses.Copy(), Pic("💤", 130, 330, 260)),
            ToRead("The queen's feet are cold. Where's her [sock]?", "pig, robot", "Now she's warm all over!", new(Place.Snow, Mood.Snow), 1.4f,
                Friend(queen, -230, Pose.SitOnTheGround, 1.1f, Feet + 70).Wears(Clothes.Barefoot).Feels(Feeling.Sad).Trembles(),
                InASock(queen, -200, Feet, .82f, Pose.Clap, Feeling.Happy)));
    }
}
