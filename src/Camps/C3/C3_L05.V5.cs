/*
 * Asks who can do something, with three friends on each page, and lets the one who is found do it
 * again with more to see. Does turns a deed such as "run" or "run owl" into a spot with a waiting
 * figure and a better one. V5 puts three such spots on a page, and the question finds its answer
 * by the name of the spot. Swimming has a page of its own in InTheLake, because it needs water in
 * a fixed place.
 */
namespace Kestova.Camps;

// Whoever is found does it again, and better.
public sealed partial class C3_L05
{
    /// <summary>What they are good at, at first and when they were found. "run owl" is somebody else who runs.</summary>
    static Node Does(string deed, float x)
    {
        // "run owl" splits into two parts and gives "owl", while "run" alone gives the usual
        // friend. The name only matters for the waiting figure: a deed with somebody else's name
        // is there as a wrong choice, so the better figures are always the usual ones.
        string Who(string usually) => deed.Split(' ') is [_, var other] ? other : usually;
        // A function, since the waiting picture and the better one each need a stone of their own.
        Node Stone() => Pic("🪨", x, 135, 360);
        // Made anew for both pictures, like the stone, and at the x of Panda who climbs it.
        Node Tree() => Pic("🌳", x, 20, 740);
        (Node Waits, Node[] Better) = deed.Split(' ')[0] switch
        {
            // The ducks like it.
            "ride" => (Friend(Who("jun"), x, Pose.RideABike, .95f, NearFeet).AtIt(),
                new[] { Friend("jun", x, Pose.RideABike, .95f, NearFeet).AtIt().Bobs(0, 60, .1f).Bobs(0, 60, .9f), Friend("🐥", x, Pose.Cheer, .5f, 195).Bobs(0, 60, .1f).Bobs(0, 60, .9f) }),
            "run" => (AsOne(Friend(Who("mei"), x, Pose.Run, 1.05f, NearFeet).AtIt(), Pic("💨", x + 210, -330, 170)),
                [Friend("mei", x, Pose.Run, 1.05f, NearFeet).AtIt().Moves(x - 130, NearFeet, .1f, .5f).Moves(x, NearFeet, .8f, .5f), Pic("💨", x + 270, -280, 230).Comes(.1f)]),
            "strong" => (AsOne(Carrying("mouse", .95f, NearFeet, x), Stone()),
                [Carrying("mouse", .95f, NearFeet, x), Stone(), Friend("bear", x, Pose.Sit, .38f, 560).Floating().Moves(x, 225, .1f, .5f)]),
            "clap" => (Friend(Who("bear"), x, Pose.Clap, .95f, NearFeet), []),
            "kick" => (AsOne(Friend("fox", x + 40, Pose.Kick, .95f, NearFeet).AtIt(), Pic("⚽", x - 190, -330, 150)), []),
            "climb" => (AsOne(Tree(), Friend("panda", x, Pose.Climb, .9f, -390)),
                [Tree(), Friend("panda", x, Pose.Climb, .9f, -390).Bobs(0, 110, .1f, .5f), Pic("🍎", x + 230, 330, 150).Moves(x + 230, -360, .7f, .5f)]),
            _ => (AsOne(Pic("🍄", x, -270, 350), Friend(Who("rabbit"), x, Pose.Jump, .74f, -100).Floating().AtIt()),
                [Pic("🍄", x, -270, 350), Friend("rabbit", x, Pose.Jump, .74f, -100).Floating().AtIt().Bobs(0, 70, .1f, .4f).Bobs(0, 70, 1, .4f), Friend("🐾🐸", x + 250, Pose.Cheer, .6f, NearFeet)]),
        };
        // The whole deed becomes the name, so "run owl" is not taken for the answer "run". Clap
        // and kick come with nothing better, as they are never asked for. A deed that the switch
        // doesn't know is drawn as jumping, so a misspelt one gives no error.
        return Spot(deed, x, -110, 500, 640, Waits, Better);
    }

    public Node V5()
    {
        // Among puts the right deed between the two others, and its index sets the place: (i - 1)
        // * 620 gives -620, 0 and 620. Spots are 500 wide, so 120 stays free between them. The
        // sorting comes after the places are set and moves nobody: false sorts before true, so the
        // right spot is just listed last, after its neighbours.
        static QuestionPage Who(string line, string deed, string one, string other, Backdrop place, float zoom, float x) =>
            new(line, deed, View(place, zoom, x, 60, Among(deed, NextQuestion(), one, other).Select((d, i) => Does(d, (i - 1) * 620)).OrderBy(spot => spot.Name == deed)).Bare());
        // The second text of each page must be the name of one of its spots. The two deeds after
        // it are the wrong choices and mustn't show what is asked, which is why they are other
        // deeds, some with other friends.
        return AskOnPages(Place.River, "jun",
            Who("Who can ride a bike?", "ride", "clap", "jump", new(Place.Street), 1.3f, 0),
            Who("Who can run in a race?", "run", "climb", "kick", new(Place.Beach), 1.4f, 200),
            Who("Who is very strong?", "strong", "run zarir", "ride pip", new(Place.Mountains), 1.5f, -200),
            new("Who can swim?", "swim", InTheLake()),
            Who("Who can climb?", "climb", "jump fox", "run owl", new(Place.Forest, Mood.Evening), 1.4f, 100),
            Who("Who can jump?", "jump", "ride zarir", "strong", new(Place.Meadow, Mood.Night), 1.5f, 0));
    }

    // The others would rather play beside the water.
    static Node InTheLake()
    {
        // Built twice, once to wait and once to swim, as one node can't be both.
        static Node Fox() => Friend("fox", 620, Pose.Swim, 1, -330).AtIt();
        // Here the places are fixed, because the lake is painted around x 620 and only Fox may be
        // in it. The duck moves by the same -60 and +90 as Fox, at the same times, so she seems to
        // ride on him; change both together.
        return View(Place.River, Mood.Evening, 1.4f, 0, 60,
            Oval(620, -330, 680, 230, "#6CC9FF", "#3FA6EE"),
            Does("clap rabbit", -620),
            Does("ride mei", 0),
            Spot("swim", 620, -150, 560, 420, Fox(),
                Fox().Moves(560, -330, 0, .8f).Moves(650, -330, .9f, .8f), Friend("🦆", 770, Pose.Cheer, .5f, -40).Floating().Moves(710, -40, 0, .8f).Moves(800, -40, .9f, .8f), Pic("💦", 400, 20, 260).Comes(.1f)));
    }
}
