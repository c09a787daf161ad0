/*
 * Makes a quiz about who can do what, with three busy friends on each page. V5 calls Who for each
 * question, and Who asks Does for one spot per deed, holding a waiting picture and a better one
 * for when it is found. The deed's name ties it together: it picks the friend, names the spot and
 * is the answer.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whoever is found does it again, and better.
public sealed partial class C3_L05
{
    const float Foot = -430;

    /// <summary>
    /// The swell comes after the swimmer and so covers his lower half, which puts him in the water
    /// and not on it.
    /// </summary>
    static Node InAPond(float x, Node who) => AsOne(Oval(x, -320, 640, 210, "#8FD3FF", "#4C9BEA"), who, Pic("scenery/swell", x, -345, 560).Floating());

    /// <summary>What they are good at, at first and when they were found.</summary>
    static Node Does(string deed, float x)
    {
        // A function and not a variable, because the waiting and the found picture each need a
        // stone of their own.
        Node Stone() => Pic("🪨", x, 135, 360).Floating();
        (Node Waits, Node[] Better) = deed switch
        {
            // The ducks like it.
            "ride" => (Friend("jun", x, Pose.RideABike, .95f, Foot).AtIt(),
                new[] { Friend("jun", x, Pose.RideABike, .95f, Foot).AtIt().Bobs(0, 60, .1f).Bobs(0, 60, .9f), Friend("🐥", x, Pose.Cheer, .5f, 195).Floating().Bobs(0, 60, .1f).Bobs(0, 60, .9f) }),
            "run" => (Friend("mei", x, Pose.Run, 1.05f, Foot).AtIt(),
                [Friend("mei", x, Pose.Run, 1.05f, Foot).AtIt().Moves(x - 130, Foot, .1f, .5f).Moves(x, Foot, .8f, .5f), Pic("💨", x + 270, -280, 230).Floating().Comes(.1f)]),
            "strong" => (AsOne(Carrying("mouse", .95f, Foot, x), Stone()),
                [Carrying("mouse", .95f, Foot, x), Stone(), Friend("bear", x, Pose.Sit, .42f, 560).Floating().Moves(x, 225, .1f, .5f)]),
            "swim" => (InAPond(x, Friend("fox", x, Pose.Swim, .9f, -330).AtIt()),
                [InAPond(x, Friend("fox", x, Pose.Swim, .9f, -330).AtIt().Bobs(-60, 0, .1f).Bobs(60, 0, .9f)), Pic("💦", x - 200, 60, 230).Floating().Comes(.2f), Friend("🦆", x + 130, Pose.Cheer, .5f, 0).Floating()]),
            "climb" => (Friend("panda", x, Pose.Climb, .9f, -390),
                [Friend("panda", x, Pose.Climb, .9f, -390).Bobs(0, 110, .1f, .5f), Pic("🍎", x + 230, 330, 150).Floating().Moves(x + 230, -360, .7f, .5f)]),
            _ => (AsOne(Pic("🍄", x, -310, 400), Friend("rabbit", x, Pose.Jump, .74f, -100).Floating().AtIt()),
                [Pic("🍄", x, -310, 400), Friend("rabbit", x, Pose.Jump, .74f, -100).Floating().AtIt().Bobs(0, 70, .1f, .4f).Bobs(0, 70, 1, .4f), Friend("🐾🐸", x + 250, Pose.Cheer, .6f, Foot)]),
        };
        // The area reaches from -110 - 320 = -430, which is Foot, up to 210. It is 500 wide, so
        // spots 620 apart leave 120 between them.
        return Spot(deed, x, -110, 500, 640, Waits, Better);
    }

    public Node V5()
    {
        // The length of the question decides the order of the three, so new wording may move the
        // answer. They stand at -620, 0 and 620; the right one is then sorted to the end, to be
        // drawn over its neighbours, and keeps its place.
        static QuestionPage Who(string line, string deed, string one, string other, Backdrop place, float zoom, float x) =>
            new(line, deed, View(place, zoom, x, 60, Among(deed, line.Length, one, other).Select((d, i) => Does(d, (i - 1) * 620)).OrderBy(spot => spot.Name == deed)).Bare());
        // "jump" has no arm in Does and gets the rabbit from the last one, as a misspelt deed
        // would.
        return AskOnPages(Place.River, "jun",
            Who("Who can ride a bike?", "ride", "swim", "jump", new(Place.River), 1.3f, 0),
            Who("Who can run in a race?", "run", "climb", "ride", new(Place.Beach), 1.4f, 200),
            Who("Who is very strong?", "strong", "run", "swim", new(Place.Mountains), 1.5f, -200),
            Who("Who can swim?", "swim", "strong", "climb", new(Place.Garden, Mood.Evening), 1.3f, 0),
            Who("Who can climb?", "climb", "jump", "run", new(Place.Forest, Mood.Evening), 1.4f, 100),
            Who("Who can jump?", "jump", "ride", "strong", new(Place.Meadow, Mood.Night), 1.5f, 0));
    }
}
