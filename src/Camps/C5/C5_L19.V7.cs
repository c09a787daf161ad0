/*
 * Builds a game in which one looks out of the toy car and taps the sign for the way that is asked
 * for. The car's Animator has a motion for each way, whose cue calls OutOfTheCar.Turn with the
 * number of that way. Go then brings the scene round the corner into view, waits until the road is
 * hidden and puts everything back. Motions, signs, closed-road pictures and Turn share the order
 * left, right, straight, turn, so a change to one means a change to all.
 */
namespace Kestova.Camps;

/// <summary>What is seen through a windscreen: the road slides past in a bend, and then comes what is round the corner.</summary>
public sealed class OutOfTheCar : Component
{
    /// <summary>
    /// Seen names the hidden scene with this, and Go looks it up by the same name.
    /// </summary>
    public const string Corner = "round the corner";

    /// <summary>Left, right, straight ahead and round. Only the one that was taken stays while there is something to see.</summary>
    public Node[] signs = [];

    /// <summary>
    /// The second number is the direction in which the road slides: 1 to the right for a left turn,
    /// 0 not at all for straight ahead, -1 to the left for a right turn and for turning round.
    /// </summary>
    public void Turn(int way) => Run(Go(way, way switch { 0 => 1, 2 => 0, _ => -1 }));

    Steps Go(int way, float side)
    {
        // The first child that is shown counts as the road. Without one nothing moves and the
        // signs stay as they are.
        if (Node.Children.FirstOrDefault(page => page.Shown) is not { } road) yield break;
        var corner = road[Corner];
        // The corner belongs to the road and moves with it. For a left turn it starts at -1980,
        // and when the road has reached 1980 the two add up to 0, the middle of the stage.
        // Straight ahead it is there at once and only grows.
        corner.Position = new(-side * 1980, 0);
        corner.Show();
        // The number of the way is an index into signs, so 2 leaves only straight ahead.
        foreach (var sign in signs) sign.Active = sign == signs[way];
        // The slide ends when the ticks add up to .9.
        for (var t = 0f; t < 1; t += (float)World.Tick / .9f)
        {
            // Eases both ends: t = .25 gives about .16, .5 gives .5 and .75 about .84. Halfway
            // through straight ahead the zoom is .6. The last t is below 1, so the exact end
            // values are set after the loop.
            var soft = t * t * (3 - 2 * t);
            (road.Position, corner.Zoom) = (new(side * 1980 * soft, 0), side == 0 ? .2f + .8f * soft : 1);
            yield return Wait.Frame;
        }
        (road.Position, corner.Zoom) = (new(side * 1980, 0), 1);
        while (road.Shown) yield return Wait.Frame;
        // This waits until the road is out of sight, or one would see it jump back. The road is
        // then ready to be driven again.
        road.Position = default;
        corner.Hide();
        foreach (var sign in signs) sign.Show();
    }
}

// Out of the car one sees all that isn't a zoo.
public sealed partial class C5_L19
{
    public Node V7()
    {
        var road = new OutOfTheCar();
        (string Way, float Lean)[] ways = [("Left", 5), ("Right", -5), ("Straight", 0), ("Turn", -8)];
        var car = new Animator
        {
            Motions =
            [
                new() { Name = "Normal", Length = .3f, Loop = true, Tracks = [Track.Of("body", Moves.Y, (0, 0), (.15f, 2.5f), (.3f, 0))] },
                .. ways.Select((way, i) =>
                {
                    var cue = new Cue();
                    // The cue passes i on, so the place of a way in ways must be the place of its
                    // sign in road.signs.
                    cue.Call.Add(road.Turn, i);
                    // The body is upright again at .9, just when the slide in Go ends. The wheel
                    // turns eight times as far, 40 for left and -64 for turning round, stays there
                    // until 1.7 and is back at 2.1, the end of the motion.
                    return new Motion { Name = way.Way, Length = 2.1f, Cues = [cue], Tracks = [Track.Of("body", Moves.Turn, (0, 0), (.35f, way.Lean), (.9f, 0)), Track.Of("body/wheel", Moves.Turn, (0, 0), (.4f, way.Lean * 8), (1.7f, way.Lean * 8), (2.1f, 0))] };
                }),
            ],
        };
        // Keep the order of ways. The names are the answers that the questions below ask for.
        road.signs = [Findable("left", Left, -710, 0, 280), Findable("right", Right, 710, 0, 280), Findable("straight", StraightAhead, -30, 350, 230), Findable("turn", TurnRound, 330, 390, 230)];
        static Node Closed(float x, float y) => Later(Group("closed", x, y, 240, 240, new PopUp(), Pic("🚧", 0, 0, 240)));
        // The closed pictures have the same points and order as the signs. The stage below gets
        // these same nodes, so part holds the ones that are seen.
        var part = new C5_L19_V7
        {
            carAnim = car,
            needRepeatQuizQuestion = true,
            wrongItems = [Closed(-710, 0), Closed(710, 0), Closed(-30, 350), Closed(330, 390)],
        };
        // The scene round the corner goes in last, so it lies over the other pieces of its road
        // when it grows or slides in.
        static Node Seen(Place place, Mood mood, string ways, Node there, params IEnumerable<IPiece?> with) => Ahead(place, mood, ways, [.. with, Later(OutOfTheCar.Corner, there)]);
        // The nine roads stand in the order of the nine questions; add or remove them in pairs.
        // Home() is the ninth, number 8 when counted from 0, and First = 8 on the cover added at
        // the end has to move with it.
        var drive = LookFirst.ThenTap(part, Place.Street, [],
            [
                Group("road", 0, 0, 1920, 1080,
                [
                    road, new TurnsWithQuestions(),
                    .. new[]
                    {
                        Seen(Place.Street, Mood.Day, "lar", Ahead(Place.Farm, Mood.Day, "a", Friend("🐄", -260, Pose.Stand, 1.6f, -400).Feels(Feeling.Surprised)), Pic("🐘", 740, 220, 420), Pic("🏪", -740, 210, 430)),
                        Seen(Place.Farm, Mood.Day, "lar", Ahead(Place.Park, Mood.Day, "ar", Pic("🎪", 130, 250, 660), Friend("🤡", -250, Pose.Wave, 1.4f, -380)), Pic("🎪", -740, 220, 480), Friend("🐄", 700, Pose.Wave, .85f, -30)),
                        Seen(Place.Hills, Mood.Evening, "lar", Ahead(Place.Forest, Mood.Evening, "a", Friend("🐾🦁", -150, Pose.Sit, .9f, -260)), Pic("🌳", -700, 220, 500), Pic("🌲", 760, 220, 500)),
                        Seen(Place.Hills, Mood.Evening, "lar", Ahead(Place.Forest, Mood.Evening, "lr", Friend("🐄", -330, Pose.Cheer, 1.4f, -400)), Friend("🦁", -280, Pose.Cheer, 2f, -830)),
                        Seen(Place.Street, Mood.Day, "lar", Ahead(Place.Street, Mood.Day, "a", Pic("🏫", 560, 260, 760), Friend("jun", -400, Pose.Walk, 1.15f, -380), Friend("mei", -60, Pose.Wave, 1.15f, -380)),
                            Pic("🏫", 720, 230, 540), Pic("🌳", -760, 210, 430)),
                        Seen(Place.Park, Mood.Day, "lar",
                            Ahead(Place.Park, Mood.Day, "a",
                                AsOne(SideBySide(4, 230).Select((x, i) => Pic(i == 0 ? "🦆" : "🐥", x - 70, i == 0 ? 90 : 20, i == 0 ? 360 : 220).Moves(x - 200, i == 0 ? 110 : 20, 1, 2)))),
                                Pic("🌳", -700, 220, 500), Pic("🌸", 740, 120, 260)),
                        Seen(Place.Park, Mood.Day, "lar", Ahead(Place.Park, Mood.Day, "l", Pic("⛲", -560, 180, 700), Friend("🐸", -60, Pose.Sit, 1.3f, -400).Feels(Feeling.Laughs), Pic("💦", -200, 300, 260)),
                            Pic("⛲", -720, 220, 540), Pic("🏰", 760, 230, 460)),
                        Seen(Place.Street, Mood.Evening, "lar", Ahead(Place.Garden, Mood.Evening, "a", Pic("🏠", -60, 260, 760)), Pic("🏠", -730, 230, 500), Pic("🏢", 760, 230, 480)),
                        Home(),
                    }.Select(Later),
                ]),
                Group("car", 0, 0, 0, 0, car, Group("body", 0, 0, 1920, 1080, Cockpit())),
                .. part.wrongItems,
            ],
            road.signs,
            Ask("To the zoo! Turn right, please.", "right"),
            Ask("Now turn left.", "left"),
            Ask("Go straight ahead.", "straight"),
            Ask("A lion! Turn round!", "turn"),
            Ask("Turn right at the school.", "right"),
            Ask("Go straight ahead.", "straight"),
            Ask("Turn left at the fountain.", "left"), Ask("And turn left again.", "left"), Ask("Here we are! Oh, Fox! This is our house again!", "left"));
        // At home nobody needs the signs any more.
        drive.Add(AsOne([new TurnsWithQuestions { First = 8 }, Later(Home())]));
        return drive;
    }

    /// <summary>
    /// V7 needs this twice, as the last road and as the cover over the signs, and each call builds
    /// nodes of its own.
    /// </summary>
    static Node Home() => View(Place.Garden, Mood.Evening, 1.4f, 0, 60, Pic("🏠", 500, 90, 880), Friend("mum", 60, Pose.Laugh, 1.3f, -430), Car(-560, -430, .95f, false, "fox", "pip"));

    /// <summary>Pip sits on the dashboard with her map, and what is behind them is seen in the mirror.</summary>
    static IEnumerable<Node> Cockpit() =>
    [
        Box(-990, 0, 110, 1300, 40, "#D63B4E").Turned(-8), Box(990, 0, 110, 1300, 40, "#D63B4E").Turned(8),
        Box(0, 560, 2100, 90, 0, "#D63B4E"), Box(330, 510, 30, 60, 0, Color.Ink), Box(330, 390, 420, 210, 70, "#CFEFFF", "#9FD3F0").Edged(16, Color.Ink),
        Box(0, -520, 2200, 400, 90, "#F2647A", "#B92B42"), Box(0, -345, 2100, 24, 10, "#FFD9DE"),
        Group("mirror", 330, 390, 390, 180, new Mask { Radius = 56 }, Friend("fox", 0, Pose.Stand, .66f, -245).Meant()),
        Group("wheel", -390, -330, 0, 0, Stroke("M 0 -200 A 200 200 0 1 1 -1 -200 Z", 46, Color.Ink), Box(0, 0, 380, 54, 20, Color.Ink), Box(0, -90, 54, 180, 20, Color.Ink), Oval(0, 0, 130, 130, "#F2647A", "#C9304A"), Pic("🐾", 0, 0, 80),
            AsOne(new[] { -1, 1 }.Select(side => Oval(side * 174, 100, 104, 92, "#FFA050", "#E87A26")))),
        Friend("pip", 340, Pose.Hold, 1, -400), Upside(Map(340, -250, 270)),
    ];
}
