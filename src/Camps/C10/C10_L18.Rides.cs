/*
 * Builds scenes of a roller coaster and a bowling alley out of drawing nodes, and strings the
 * coaster scenes into an illustrated conversation. The course of the rails is a plain function
 * from x to height, and the same function has to go to the rails and to the car in a picture, or
 * the car leaves its track. Parts are listed from back to front, so what comes later covers what
 * comes before. Nothing is stored between calls: each picture is put together from its arguments
 * and fixed numbers.
 */
namespace Kestova.Camps;

// The roller coaster and the bowling alley, from so near that friends are in them.
public sealed partial class C10_L18
{
    /// <summary>
    /// Heights grow upwards, and the factor of x is the slope: here 30 up for every 100 to the
    /// right, so x = 420 lies at 66.
    /// </summary>
    static float Up(float x) => -60 + x * .3f;
    static float Down(float x) => -20 - x * .55f;
    /// <summary>
    /// Flat at 300 as far as x = -500, then down by .9 per unit: x = -40 gives 300 - 414 = -114.
    /// The slanted edge of Cliff runs about 110 below this line, so change the two together.
    /// </summary>
    static float Top(float x) => 300 - Math.Max(0, x + 500) * .9f;
    static float Away(float x) => -20 + x * .14f;
    /// <summary>
    /// Runs parallel to Away, 75 lower, and follows any change made there.
    /// </summary>
    static float Low(float x) => Away(x) - 75;
    static float Crest(float x) => -210 - x * x * .0004f;
    /// <summary>
    /// Flat at 70 from x = -110 to -60. Each Math.Max is zero until x passes its own edge, so only
    /// one of the two slopes counts at a time: .4 on the left, .7 on the right.
    /// </summary>
    static float Hump(float x) => 70 - Math.Max(0, -110 - x) * .4f - Math.Max(0, x + 60) * .7f;
    /// <summary>
    /// Takes x without using it, so that level track fits wherever a height function is asked for.
    /// </summary>
    static float Level(float x) => -250;
    static float Hill(float x) => -40 - x * x * .0028f;
    static float Peak(float x) => -40 - Math.Max(0, -150 - x) * .3f - Math.Max(0, x + 80) * .8f;
    static float Swoop(float x) => -250 - x * .36f;

    /// <summary>Where the posts of rails stand that run past behind everybody.</summary>
    const float Lawn = -190;

    /// <summary>
    /// Posts reach from foot up to 40 below the rail. On Level with the usual foot that makes 310
    /// high, centred at -445. Where the rail comes close to the ground, Math.Max keeps a post at
    /// least 40 high instead of letting it shrink to nothing or below. With posts at 0 there are
    /// none, as on the cliff, where rock is underneath.
    /// </summary>
    static Node Rails(Func<float, float> height, float foot = -600, int ties = 53, int posts = 8)
    {
        // Ties and both rails share these points, so every tie meets the rails. A bend is drawn as
        // straight pieces 40 wide; the usual 53 points span 2080.
        float[] along = [.. SideBySide(ties, 40)];
        return AsOne(
        [
            .. SideBySide(posts, 260).Select(x => Scenic.Box(x, (height(x) - 40 + foot) / 2, 30, Math.Max(40, height(x) - 40 - foot), 12, "#E4EAF5", "#B4C0D8")),
            .. along.Select(x => Scenic.Cord("#7A5BB5", 16, new(x, height(x) - 8), new(x, height(x) - 52))),
            Scenic.Cord("#C23B45", 20, along.Select(x => new Vector2(x, height(x) - 56))),
            Scenic.Cord(Color.Red, 28, along.Select(x => new Vector2(x, height(x)))),
        ]);
    }

    /// <summary>A car on its rails, and whoever is in it.</summary>
    static Node Car(Func<float, float> rails, float x, params IReadOnlyList<Node> riders)
    {
        // Only a count of exactly one gives the short car. An empty AsOne() passed as a second
        // rider therefore keeps the long one, which a pair joined in a single node needs.
        var width = riders.Count == 1 ? 440 : 700;
        // Riders come first so that the body hides their lower half, and their x counts from the
        // middle of the car. The tilt is the slope between 5 left and 5 right of x, turned into
        // degrees: .3 on Up gives about 16.7. It is worked out once, at x, so Drives suits rails
        // that keep one slope from start to end.
        return Group("car", x, rails(x), 0, 0,
        [
            .. riders,
            Scenic.Box(0, 115, width, 210, 90, "#FFDC62", "#E0912A"), Scenic.Box(0, 196, width - 120, 20, 10, "#FFF3C2"),
            Scenic.Box(0, 110, width, 44, 18, "#FF6B78", TrueRed),
            .. SideBySide(2, width - 190).SelectMany(wheel => new[] { Scenic.Oval(wheel, 42, 110, 110, "#5F5A78", "#2B2740"), Scenic.Oval(wheel, 42, 52, 52, "#F4F7FF", "#A9B4CC") }),
        ]).Turned(MathF.Atan((rails(x + 5) - rails(x - 5)) / 10) * 180 / MathF.PI);
    }

    /// <summary>It drives on along its rails.</summary>
    static Node Drives(Func<float, float> rails, float from, float to, float seconds, params IReadOnlyList<Node> riders) =>
        Car(rails, from, riders).Moves(to, rails(to), .2f, seconds);

    /// <summary>
    /// Here x is measured inside the car: about 160 to either side seats two, and 205 leaves room
    /// for Snail in the middle.
    /// </summary>
    static Node Rider(string who, Pose pose, float x = 0, Sprite? wears = null) => Friend(who, x, pose, .82f, 15, wears: wears).Floating();

    /// <summary>A car that rushes at whoever looks, with its way down behind it.</summary>
    static Node FromTheFront(string shouts, string cheers) => AsOne(
    [
        .. Enumerable.Range(0, 14).Select(i => 1 + i * .5f).Reverse().Select(far => Scenic.Box(0, 370 - 860 / far, 1160 / far, 64 / far, 12 / far, "#7A5BB5")),
        Scenic.Cut("M -540 560 L -430 560 L -12 -350 L -30 -350 Z", 0, TrueRed), Scenic.Cut("M 540 560 L 430 560 L 12 -350 L 30 -350 Z", 0, TrueRed),
        Friend(shouts, -225, Pose.Shout, 1, -330).Floating(), Friend(cheers, 235, Pose.Cheer, 1, -330).Floating(),
        Scenic.Box(0, -235, 960, 290, 130, "#FFDC62", "#E0912A"), Scenic.Box(0, -122, 760, 24, 12, "#FFF3C2"),
        Scenic.Box(0, -225, 950, 54, 20, "#FF6B78", TrueRed),
        .. new[] { -350f, 350 }.SelectMany(x => new[] { Scenic.Oval(x, -220, 130, 130, "#FFF6C9", "#FFE27A").Edged(10, "#D98B1F") }),
        Pic("⭐", 0, -225, 150).Floating(),
    ]);

    /// <summary>Snail was at the top before them, and looks over the rim of the car from there on.</summary>
    static Node Along(float x) => Friend("snail", x, size: .62f, y: 175).Floating();

    /// <summary>The rocks that the steep rails run down.</summary>
    static Node Cliff => AsOne(
    [
        Scenic.Cut("M -1000 -190 L -560 -190 L 420 640 L -1000 640 Z", 0, "#9A94A6", "#5F5A70"),
        .. new[] { (-860f, 20f, 620f), (-480, -60, 620), (-250, -240, 560), (-740, -300, 700), (0, -430, 520), (-330, -480, 620) }.Select(rock => Pic("🪨", rock.Item1, rock.Item2, rock.Item3).Floating()),
        .. new[] { (-900f, 250f, 210f), (-770, 262, 190), (-640, 250, 180) }.Select(snow => Scenic.Oval(snow.Item1, snow.Item2, snow.Item3, 90, Color.White, "#D9E4FF")),
    ]);

    /// <summary>A bright hall with a dark pit for each rack of pins, and polished lanes that lead there.</summary>
    static Node Alley(IReadOnlyList<float> lanes, float size = 1) => AsOne(
    [
        Flat("wall", 0, 140, 3400, 860, "#6B5BB0", 0),
        .. SideBySide(9, 380).Select(x => Scenic.Box(x, 0, 300, 500, 40, "#8877CE", "#7464BC")),
        Flat("floor", 0, -500, 3400, 460, "#C98F5A", 0),
        Scenic.Box(0, -272, 3400, 34, 0, "#FFC93C"),
        Scenic.Box(0, 300, 3400, 96, 0, "#FF7FA8", "#E8557F"),
        .. SideBySide(17, 130).Select(x => Scenic.Oval(x, 300, 56, 56, "#FFF6C9", "#FFD54A")),
        .. lanes.Select(x => Bowl(x, size)),
    ]);

    /// <summary>
    /// The lower edges stay put whatever the size: frame at -285, pit at -280, lane at -560. Only
    /// widths and upper edges grow with it. The lane ends at 144 * size - 284, so at size 1 it
    /// reaches -140, a little way into the pit.
    /// </summary>
    static Node Bowl(float x, float size) => AsOne(
        Scenic.Box(x, 235 * size - 285, 420 * size, 470 * size, 40, "#FFC93C"),
        Scenic.Box(x, 220 * size - 280, 384 * size, 440 * size, 26, "#2B2548", "#453B70"),
        Scenic.Box(x, 72 * size - 422, 384 * size, 144 * size + 276, 0, "#F3C78F", "#E8AF6C"));

    /// <summary>
    /// The first view stands alone; each later entry joins a speaker and mood, the spoken line and
    /// its picture. For the slow bus, Snail climbs the same Up rails 10 above them, turned 17 to
    /// match their slope, and covers 140 in the 3 seconds in which the car covers 100.
    /// </summary>
    public Node V4() => TalkInPictures(
        View(Place.Hills, 1.3f, Mood.Night, Cliff, Rails(Top, posts: 0), Car(Top, -40, Rider("panda", Pose.Stand, -205).Feels(Feeling.Asleep), Rider("jun", Pose.Stand, 205).Feels(Feeling.Asleep), Along(0)), Pic("💤", 560, 330, 230)),
        ("panda scared", "Is the roller coaster very fast?", View(Place.Hills, 1.3f, Mood.Day, Rails(Away, Lawn), Car(Away, 610), Friend("panda", -430, Pose.Mouth, 1.5f), Friend("jun", 110, Pose.Stand, 1.4f))),
        ("jun happy", "No! It's like a bus.", View(Place.Street, 1.3f, Mood.Day, Rails(Level), Car(Level, -130, Rider("panda", Pose.Stand, 160, wears: "🧢"), Rider("jun", Pose.Explain, -160)).Sized(1.2f),
            Scenic.Plank(620, -120, 34, 500), Scenic.Box(620, 160, 290, 190, 50, "#62B6FF", "#2467BD"), Text("BUS", 110, 620, 160, 270, color: Color.White, weight: 800))),
        ("panda", "A slow bus?", View(Place.Hills, 1.3f, Mood.Day, Rails(Up), Drives(Up, -330, -230, 3, Rider("panda", Pose.Ask, -160), Rider("jun", Pose.Stand, 160)).Sized(1.15f),
            Friend("snail", 420, size: 1.15f, y: Up(420) + 10).Floating().Turned(17).Moves(560, Up(560) + 10, .2f, 3))),
        ("jun surprised", "A bus that falls off a mountain.", View(Place.Mountains, 1.3f, Mood.Day, Cliff, Rails(Top, posts: 0), Car(Top, -40, Rider("panda", Pose.Head, -160).Feels(Feeling.Scared), Rider("jun", Pose.Point, 160)))),
        ("panda worried", "Then I'll hold your hand.", View(Place.Mountains, 1.3f, Mood.Day, Rails(Crest), Car(Crest, 0, Together("panda", Pose.ShakeHands, "jun", 0, .82f, 100).Floating(), AsOne()).Sized(1.05f), Car(Crest, 620, Along(0)).Sized(.75f))),
        ("panda happy", "AAAAAAAH!", View(Place.Hills, 1.3f, Mood.Day, Rails(Down), Drives(Down, -360, 80, 1.4f, Rider("panda", Pose.Cheer, -205).Feels(Feeling.Laughs), Rider("jun", Pose.Shout, 205), Along(0)))),
        ("jun worried", "I want to go home.", View(Place.Hills, 1.3f, Mood.Day, Rails(Away, Lawn), Car(Away, -600, Along(0)), Dizzy(10), Friend("panda", 620, Pose.Beckon, 1.4f))),
        ("panda happy", "I'll try again! And again!", View(Place.Hills, 1.3f, Mood.Evening, Rails(Level), Friend("jun", -700, Pose.SitOnTheGround, .95f).Feels(Feeling.Sad),
            Drives(Level, 60, 220, 2, Friend("panda", 0, Pose.Cheer, .85f, 40).Floating()).Sized(1.35f), Pic("💨", -360, -130, 260).Floating().Moves(-200, -130, .2f, 2))));

    /// <summary>Jun after the ride, with stars round his head.</summary>
    static Node Dizzy(float x)
    {
        // Five stars stand evenly on a flat ellipse, 300 to each side and 60 up and down. A
        // positive sine means the upper, far half: with the .3 offset three stars land there and
        // two in the near half.
        var stars = Enumerable.Range(0, 5).Select(i => MathF.Tau * i / 5 + .3f).ToLookup(turn => MathF.Sin(turn) > 0, turn => Pic("⭐", x + 300 * MathF.Cos(turn), 310 + 60 * MathF.Sin(turn), 95).Floating());
        // Far stars, then Jun, then near stars: this order makes the ring pass behind and in front
        // of the head. A lookup gives an empty group for a missing key, so other star counts work
        // too.
        return AsOne([.. stars[true], Friend("jun", x, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Tired), .. stars[false]]);
    }
}
