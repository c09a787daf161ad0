/*
 * Asks six riddles about how animals move, each answered by choosing a pet in a picture. V5 gives
 * AskOnPages one page per riddle: the question, the name of the right answer, and a view with
 * three named Spots. A wrong pet just stands in its Spot, while the right one brings more pieces
 * after its first picture, and these carry the snail along. Other, Rider and InAPool build the
 * parts that come back on several pages.
 */
namespace Kestova.Camps;

// Everybody goes in their own way. Snail goes along.
public sealed partial class C2_L09
{
    /// <summary>
    /// Spot gets a single picture here, so nothing more is handed over to play for this pet. Area
    /// and pet share x and therefore stay together when x changes.
    /// </summary>
    static Node Other(string name, string who, float x, float size = 1.1f) => Spot(name, x, -180, 400, 480, Friend(who, x, Pose.Stand, size, NearFeet));

    /// <summary>
    /// The height has to fit the back of whoever carries the snail: 10 on the sitting monkey, 205
    /// on the flying bird. Put it into the same AsOne as its carrier, or it stays behind when that
    /// one moves.
    /// </summary>
    static Node Rider(float x, float y, float size = .5f) => Friend("🐌", x, Pose.Cheer, size, y).Floating();

    // An island with a pool, where everybody has wet feet.
    static Node InAPool(float x, Node who) => AsOne(Oval(x, -260, 600, 120, "#A6E27F", "#6DBB4C"), Oval(x, -258, 540, 100, "#8FD6FF", "#3D9BE0"), who, Oval(x, -276, 490, 62, "#5FB4ECD0", "#3D9BE0D0"));

    /// <summary>
    /// The second string of a page must equal the name of a Spot in its view, as "monkey" does on
    /// the first page.
    /// </summary>
    public Node V5() => AskOnPages(Place.River, "mouse",
        new("Who climbs up the tree?", "monkey", View(Place.Jungle, 1.3f, 0, 60, Near("palm", 340, 60, 1150), Other("bird", "🐦", -620),
            Spot("monkey", 60, -140, 460, 560, Friend("🐒", 60, Pose.Sit, 1.1f, NearFeet), AsOne(Friend("🐒", 340, Pose.Laugh, 1.2f, NearFeet), Rider(340, 10)).Moves(0, 270, .1f, 1)), Other("dog", "🐕", 660))),
        new("Who swims in the river?", "fish", View(Place.River, 1.5f, 0, 60, Water(-60, "#3D9BE0C0"), Spot("rabbit", -640, -70, 380, 420, InAPool(-640, Friend("🐇", -640, Pose.Stand, 1.1f, -285))),
            Spot("fish", 30, -70, 380, 420, InAPool(30, Friend("🐠", 30, Pose.Stand, .85f, -320)), AsOne(Friend("🐠", 30, Pose.Stand, 1.4f, -400), Rider(30, -30)).Moves(-200, 0, .1f, .5f).Moves(120, 0, .6f, .9f)),
            Spot("bird", 660, -70, 380, 420, InAPool(660, Friend("🐦", 660, Pose.Stand, 1.1f, -285))))),
        new("Who hops in the grass?", "rabbit", View(Place.Meadow, 1.4f, 200, 60, Other("monkey", "🐒", -640),
            Spot("rabbit", 30, -140, 460, 560, Friend("🐇", 30, Pose.Stand, 1.5f, NearFeet), Hops(AsOne(Friend("🐇", 30, Pose.Jump, 1.4f, NearFeet), Rider(30, 40)), 3, 130)), Other("dog", "🐕", 660))),
        new("Who runs and says woof?", "dog", View(Place.Park, 1.3f, -200, 60, Other("bird", "🐦", -640),
            Spot("dog", 30, -140, 520, 560, Friend("🐕", 30, Pose.Stand, 1.5f, NearFeet),
                AsOne(Friend("🐕", 30, Pose.Run, 1.5f, NearFeet).AtIt(), Rider(60, 60), Pic("💨", 430, -300, 260)).Moves(-160, 0, .1f, .5f).Moves(60, 0, .8f, .6f)), Other("monkey", "🐒", 670))),
        new("Who is very, very slow?", "snail", View(Place.Hills, 1.4f, 0, 60, Other("rabbit", "🐇", -640),
            Spot("snail", 30, -200, 480, 460, Friend("🐌", 30, Pose.Stand, 1, NearFeet), Pic("🏆", 30, -190, 520), Rider(30, 50, 1), Pic("💛", 330, 230, 170).Comes(.3f)), Other("dog", "🐕", 660))),
        new("Who flies in the sky?", "bird", View(Place.Mountains, 1.2f, 100, 60, Other("monkey", "🐒", -640),
            Spot("bird", 30, -100, 480, 600, Friend("🐦", 30, Pose.Stand, 1.5f, NearFeet), AsOne(Friend("🐦", 30, Pose.Fly, 1.05f, -230), Rider(40, 205, .42f)).Moves(0, 60, .1f, 1)),
            Other("penguin", "🐧", 660))));
}
