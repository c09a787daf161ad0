/*
 * Builds a game of ten questions in which Bear's bath becomes a boat. Each page, made by the local
 * Asked, lets friends or animals carry shapes, and the right shape brings a new scene of the boat.
 * BathBoat draws the boat for the count of things it has got, with Bear from Captain in it, and
 * Waves puts water behind and before it. The pages share a running turn, so they must be made in
 * the order in which they are played.
 */
namespace Kestova.Camps;

// Bear has a boat at last: the bath itself. It sails out of the house and over the sea, and somebody wants to come in, too.
public sealed partial class C4_L18
{
    /// <summary>
    /// The strip is placed by its middle and is 600 high, so a top of -60 gives a middle of -360.
    /// </summary>
    static Node Waves(float top, string color = "#3D9BFF") => Flat("wave", 0, top - 300, 1990, 600, color, 0);

    /// <summary>The bath with all that it has got by then: a sail, a window, a box for lunch, a flag, and lamps at the sail's corners.</summary>
    static Node BathBoat(int has, Node captain) => AsOne(
        Kit.Bath(0, 0, 1100,
            has > 0 ? AsOne(Box(220, 300, 28, 620, 14, "#A9704A"), Pic("paper triangle", 230, 350, 440)) : null,
            has > 3 ? Pic(PaperDiamond, 220, 640, 170) : null,
            has > 4 ? AsOne([.. PaperBoat.Corners("triangle", 440).Select(c => Pic("soft light", 230 + c.X, 350 + c.Y, 420)), PaperBoat.Counted("triangle", 230, 350, 440, .2f)]) : null,
            // Nothing of him is seen below the bath.
            Group("in the bath", 0, 440, 1200, 1000, new Mask(), captain.At(captain.Position.X, captain.Position.Y - 440).Floating().Meant()),
            has > 2 ? Pic(PaperCube, 440, 100, 190) : null),
        has > 1 ? Pic(PaperOval, -60, -90, 200) : null);

    /// <summary>
    /// With up at 130 Bear stands at -100 instead of -230. BathBoat takes 440 off this height,
    /// because his masked group is itself placed 440 up.
    /// </summary>
    static Node Captain(Pose pose, Feeling feels = Feeling.Happy, float up = 0) => Friend("bare bear", -180, pose, 1, -230 + up).Feels(feels);

    public Node V8()
    {
        const string line = "The bath is my boat now! Come on, let's go!";
        string[] friends = ["pip", "fox", "rabbit", "panda", "owl"];
        // And how high their heads are.
        (string Who, float Top)[] swimmers = [("🦭", -110), ("🐧", -135), ("🐬", -75), ("🐙", -155), ("🐧", -135), ("🦭", -110)];
        // Asked reads this and then raises it, so the first question sees 0 and the last 9. Turns
        // 0 to 3 must be on land, where the table of first friends has four entries, and 4 to 9 at
        // sea, where there are six swimmers.
        var turn = 0;
        // Side by side they don't touch.
        const float large = 222;
        // Friends bring the shapes on land, and animals at sea.
        QuestionPage Asked(string asked, string right, string[] others, Place place, Mood hour, int has, Node waits, Func<float, Node[]> then)
        {
            // On even turns the boat is on the left and the shapes on the right, on odd turns the
            // other way round.
            var (isAtSea, side) = (place == Place.Sea, turn % 2 == 0 ? -1 : 1);
            var swimmer = swimmers[Math.Max(0, turn - 4)];
            // Nobody holds a shape in the colour of their own jumper.
            var first = isAtSea ? 0 : new[] { 0, 0, 4, 3 }[turn];
            string[] shapes = [.. Among(right, turn++, others)];
            // The waiting boat and the one after the answer both go through here, so they have the
            // same place and size. What then returns is measured from the boat, and -side * 600 in
            // it lies towards the shapes.
            Node Boat(params IEnumerable<Node> pieces) => AsOne(pieces).Sized(.88f).At(side * 480, -230);
            var boat = Boat(BathBoat(has, waits));
            return new(asked, right, View(new(place, hour) { Without = Furnishing.Bath }, 1.3f, side * -200, isAtSea ? 100 : 40,
            [
                isAtSea ? Waves(-60) : null, boat,
                .. shapes.Select((shape, n) =>
                {
                    // With side at -1 the shapes stand at 90, 322, 554 and 786, which leaves 10
                    // between pictures 222 wide.
                    var x = -side * (90 + n * 232);
                    // This has hides the one of Asked: it tells whether the shape is still
                    // carried, not how much the boat has got.
                    Node Brings(Pose pose, bool has)
                    {
                        // From the middle of the picture down to the edge of the shape, so that it
                        // rests on the head: an oval is lifted by 66.6, a line by 88.8, the others
                        // by about 104.
                        var half = shape switch { "oval" => .3f, "line" => .4f, _ => .47f } * large;
                        // On their heads one sees them well.
                        var friend = isAtSea ? Friend(swimmer.Who, x, pose, .8f, -420) : Friend(friends[(first + n) % friends.Length], x, pose, .7f, NearFeet);
                        return AsOne(friend, has ? Pic(Cut(shape), x, (isAtSea ? swimmer.Top : NearFeet + friend.Height) + half, large) : null);
                    }
                    // Only the right shape gets pieces for afterwards: they replace the old boat,
                    // show the friend cheering without the shape, and call then for the new boat.
                    return Spot(shape, x, isAtSea ? -130 : -80, 230, isAtSea ? 560 : 660, Brings(isAtSea ? Pose.Sit : Pose.Head, true), shape == right ? [new Instead { of = boat }, Brings(Pose.Cheer, false), Boat(then(side))] : []);
                }),
                isAtSea ? Waves(-340) : null,
            ]));
        }
        // The count of a waiting boat must be what the answer before it left: 0, 1, 2, 3, then 4
        // for four questions, as fish, corner and ball add nothing to the boat, and 5 once the
        // lamps are lit.
        return WithCounter(By(new C4_L18_V8 { init_str = line, init_clip = Spoken(line) }, () => AskOnPages(Place.Bathroom, "bear",
            Asked("My boat needs a sail. It has three corners.", "triangle", ["oval", "diamond", "cube"], Place.Bathroom, Mood.Day, 0, Captain(Pose.Stand), _ =>
                [BathBoat(1, Captain(Pose.Cheer)).Wobbles(4, .2f)]),
            Asked("I want a window. It has no corners!", "oval", ["triangle", "cube", "diamond"], Place.Street, Mood.Day, 1, Captain(Pose.Stand), _ =>
                [BathBoat(2, Captain(Pose.Wave)).Bobs(0, 60, .2f)]),
            Asked("My lunch is in it. It looks like a box.", "cube", ["oval", "diamond", "triangle"], Place.Park, Mood.Day, 2, Captain(Pose.Stand, Feeling.Hungry), _ =>
                [BathBoat(3, Captain(Pose.Cheer, Feeling.Yummy)), Pic("🥪", 440, 200, 210).Moves(-180, 190, .3f, .6f)]),
            Asked("Now a flag! It looks like a kite.", "diamond", ["cube", "line", "corner"], Place.Beach, Mood.Evening, 3, Captain(Pose.Stand), _ =>
                [BathBoat(4, Captain(Pose.Cheer)).Bobs(0, 70, .2f)]),
            Asked("I want to fish. I need something long and thin!", "line", ["corner", "cube", "ball"], Place.Sea, Mood.Day, 4, Captain(Pose.Stand, Feeling.Hungry), side =>
                [BathBoat(4, Captain(Pose.Cheer, Feeling.Surprised)), Pic("🐟", -side * 600, -200, 330).Moves(-180, 470, .2f, .6f).Turns(-200, .2f, .6f)]),
            Asked("A square has four of them. Ouch, they're sharp!", "corner", ["oval", "ball", "line"], Place.Sea, Mood.Snow, 4, Captain(Pose.Shout, Feeling.Cries), _ =>
                [BathBoat(4, Captain(Pose.Cheer, Feeling.Surprised, 130)), Pic("💥", -180, 60, 260).Leaves(1.6f)]),
            Asked("It isn't an oval. It's round, and it bounces!", "ball", ["egg", "kite", "ice"], Place.Sea, Mood.Evening, 4, Captain(Pose.Stand), side =>
                [BathBoat(4, Captain(Pose.Cheer)), Pic("🏀", -side * 600, 200, 260).Moves(-180, 420, .1f, .5f).Moves(-side * 500, 300, .7f, .5f).Moves(-180, 420, 1.2f, .5f)]),
            Asked("A triangle has three of them. Light them up!", "corner", ["oval", "ball", "cube"], Place.Sea, Mood.Night, 4, Captain(Pose.Stand, Feeling.Scared), _ =>
                [BathBoat(5, Captain(Pose.Cheer))]),
            Asked("It has eight corners. It's a lamp for my boat!", "cube", ["diamond", "triangle", "ball"], Place.Sea, Mood.Night, 5, Captain(Pose.Stand), _ =>
                [Pic("soft light", 440, 100, 1500), BathBoat(5, Captain(Pose.Cheer)), Pic("soft light", 440, 100, 700)]),
            Asked("Look! It has two sails, and Mouse is the captain.", "boat", ["kite", "egg", "ice"], Place.Sea, Mood.Night, 5, Captain(Pose.Stand), side =>
                [BathBoat(5, Captain(Pose.Wave)), AsOne(Pic("paper boat", 0, 0, 480), Friend("mouse", 130, Pose.Wave, .5f, -95).Meant()).At(-side * 700, 60).Wobbles(8, .3f)]))),
            View(Place.Sea, Mood.Evening, 1.3f, 0, 100,
                Waves(-60),
                AsOne(BathBoat(4, Captain(Pose.Cheer)), Friend("mouse", -180, Pose.SitOnTheGround, .52f, 425).Feels(Feeling.Laughs).Meant()).Sized(1.05f).At(0, -240),
                Waves(-400)))
            .Ends("bear", "Come in, Mouse! Look, I have a new hat!");
    }
}
