/*
 * Makes the eight pictures seen between the stops of the train, and runs them. Rides lists them in
 * the order of the stops, and OnTheWay shows its node's child at the stop's number less one, so
 * the pictures have to be its children in just that order. In every frame it reads countNum from
 * the CardDragTrainPart above it, changes the picture when the stop changes, and hides it when its
 * time is up or another letter is in. EndsTheRide lets a touch hide it sooner.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// What happens to the train between its stops, while the next letter waits for it.
public sealed partial class C1_L24
{
    static IEnumerable<Node> Rides() =>
    [
        OverTheGap(), ThroughTheTunnel(), InASnowball(), BeforeTheMoon(), UnderBalloons(), PastTheDinosaur(), UnderTheWaves(), IntoTheWater(),
    ];

    /// <summary>
    /// letter - 'A' is the index of its thing, so only capitals fit. Both jump at .3 and 1.1, the
    /// letter by 50 and the thing by 70, and so the thing rises 20 off the head and lands on it
    /// again.
    /// </summary>
    static Node Waits(char letter, float x, float size = 560) => AsOne(
        Walker(letter, x, size, -150).Bobs(0, 50, .3f).Bobs(0, 50, 1.1f),
        Thing(letter - 'A', x, size * .42f - 40, size * .42f).Floating().Bobs(0, 70, .3f).Bobs(0, 70, 1.1f));

    /// <summary>x and y are the middle of its wagon.</summary>
    static Node Seat(char letter, float x, float y, float turn = 0, float size = 240) => Group("seat", x, y, 0, 0,
        Walker(letter, 0, size, size * .5f),
        Wagon(Paint(letter - 'A'), size * 1.05f, size * .55f)).Turned(turn);

    // The bridge has a hole.
    static Node OverTheGap() => View(new(Place.River), 1.3f, 0, 130,
        Plank(-880, -230, 420, 70), Box(-760, -340, 50, 200, 8, "#A8734A", "#7A4E30"),
        Plank(260, -230, 220, 70), Box(260, -340, 50, 200, 8, "#A8734A", "#7A4E30"),
        AsOne(Engine(-660, 100, 500).Turned(-12), Seat('A', -300, 20, -3), Seat('B', -30, -10, 8), Seat('C', 230, -90, 18)).Moves(-30, 60, 0, .7f),
        Waits('D', 640));

    // One sees only eyes.
    static Node ThroughTheTunnel() => Page(Place.Hills,
        Cut("M -1000 -600 H 1000 V 600 H 900 V -60 A 380 380 0 0 0 140 -60 V 600 H -1000 Z", 0, "#3A3358", "#17142A"),
        Waits('G', 520, 430),
        AsOne(new[] { (-760f, -60f), (-460, 70), (-150, -40) }.Select((at, i) => AsOne(new[] { -66f, 66 }.Select(x => AsOne(
            Oval(at.Item1 + x, at.Item2, 118, 130, Color.White), Oval(at.Item1 + x + 22, at.Item2, 60, 70, Color.Ink)))).Bobs(0, 30, .2f + i * .3f))));

    /// <summary>
    /// Each letter is in an empty group at the ball's middle, so turning the group by 0, 90, 180 or
    /// 270 carries it round the rim. Its feet are 325 - 220 * .73 = 164 from the middle, inside the
    /// radius of 260, which makes it stick in the snow.
    /// </summary>
    static Node InASnowball() => View(new(Place.Snow), 1.3f, 0, 60,
        Group("snowball", -330, 30, 0, 0,
            AsOne("GHIJ".Select((letter, i) => Group("", 0, 0, 0, 0, Walker(letter, 0, 220, 325)).Turned(i * 90))),
            Oval(0, 0, 520, 520, "#FFFFFF", "#C5DDF2")).Turns(-40, .1f, 2),
        Waits('K', 620));

    static Node BeforeTheMoon() => View(new(Place.Hills, Mood.Night), 1.2f, 0, 60,
        Glowing("🌕", -240, 60, 850),
        AsOne(Engine(-680, 0, 460).Turned(12), Seat('K', -350, -10, 6), Seat('L', -80, 10, 0), Seat('M', 190, -10, -6)).Moves(-20, 60, 0, 2),
        Waits('N', 650, 520));

    /// <summary>
    /// The cord ends 330 above the seat, and the balloon, 280 high with its middle at 400, reaches
    /// down to about 260, so no gap shows between them.
    /// </summary>
    static Node UnderBalloons() => View(new(Place.Castle), 1.2f, 0, 60,
        AsOne(new[] { ('N', -700f, -150f), ('O', -370, -60), ('P', -40, -170) }.Select((seat, i) => AsOne(
            Cord(Color.White, 8, new(seat.Item2, seat.Item3), new(seat.Item2, seat.Item3 + 330)),
            Pic("🎈", seat.Item2, seat.Item3 + 400, 280).Floating(),
            Seat(seat.Item1, seat.Item2, seat.Item3, i * 6 - 6)))).Moves(0, 30, 0, 2),
        Waits('Q', 600));

    // It looks who drives through its wood.
    static Node PastTheDinosaur() => View(new(Place.Jungle), 1.3f, 0, 60,
        Friend("🦕", -60, Pose.Wave, 1.2f, -270),
        AsOne(Engine(-700, -130, 460), Seat('Q', -370, -260), Seat('R', -100, -260), Seat('S', 170, -260)).Moves(-30, 0, 0, 2),
        Waits('T', 620));

    static Node UnderTheWaves() => Page(Place.OpenSea,
        Pic("🐳", 60, 330, 460).Floating(),
        AsOne(Engine(-660, -100, 480), Seat('T', -310, -230), Seat('U', -40, -230), Seat('V', 230, -230)).Moves(-30, 0, 0, 2),
        Waits('W', 660, 500));

    // All of them swim, and one is tired again.
    static Node IntoTheWater() => View(new(Place.Beach, Mood.Evening), 1.3f, 0, 130,
        Walker('X', -660, 400, 0).Bobs(0, 110, .2f).Bobs(0, 110, 1.1f),
        Walker('Y', -180, 400, 0).Bobs(0, 110, .5f).Bobs(0, 110, 1.4f),
        Walker('Z', 460, 620, 40, asleep: true),
        Pic("💤", 800, 370, 220).Floating().Comes(.6f),
        Stretched("scenery/sea", 0, -490, 2000, 620),
        Pic("💦", -420, -110, 300).Floating().Comes(.4f));
}

/// <summary>The train's rides: each shows for a moment when all letters of a stop are in.</summary>
public sealed class OnTheWay : Component
{
    const float Seconds = 3;

    // Choo, choo!
    const string Song = "tune@marimba:C4+G4:0.2 C5:0.2 C4+G4:0.2 C5:0.2 E4+B4:0.2 E5:0.2 E4+B4:0.2 E5:0.2 G4+D5:0.2 G5:0.2 C5+G5:0.4";

    int stop, found;
    double until;
    Speaker? music;

    protected override void OnFrame()
    {
        // The old count is kept because the last branch hides the ride as soon as another letter
        // is in, even before its time is up.
        var before = found;
        // This node has to be somewhere below a CardDragTrainPart; without one the line throws.
        found = Node.Above<CardDragTrainPart>()!.countNum;
        var now = found == 25 ? 8 : C1_L24.StopOf(found + 1);
        if (now != stop)
        {
            stop = now;
            // The eighth ride ends the trip, and so it may stay for 60 instead of 3.
            until = World.Time + (now == 8 ? 60 : Seconds);
            Node.Children.ShowOnly(now - 1);
            // After M the whole train drives on, with music of its own.
            if (found is not (12 or 25)) (music ??= Node.Add(new Speaker())).PlayOnce(Song);
        }
        else if (stop > 0 && (found != before || World.Time > until)) Node.Children[stop - 1].Hide();
    }
}

/// <summary>Who can't wait touches it, and is at the next stop.</summary>
public sealed class EndsTheRide : Component, IAside
{
    /// <summary>
    /// The parent has to be the ride itself. OnTheWay still has the same stop, so it doesn't show
    /// the ride again.
    /// </summary>
    public void OnTouched() => Node.Parent!.Hide();
}
