namespace Kestova.Camps;

// The roller coaster and the bowling alley, from so near that friends are in them.
public sealed partial class C10_L18
{
    static float Up(float x) => -60 + x * .3f;
    static float Down(float x) => -20 - x * .55f;
    static float Top(float x) => -60 - Math.Max(0, x + 10) * 1.9f;
    static float Away(float x) => -20 + x * .14f;
    static float Crest(float x) => -210 - x * x * .0004f;
    static float Hump(float x) => -100 - Math.Max(0, 180 - x) * .4f - Math.Max(0, x - 260);
    static float Level(float x) => -250;
    static float Hill(float x) => -130 - (x - 120) * (x - 120) * .0008f;
    static float Peak(float x) => 110 - Math.Max(0, 130 - x) * .3f - Math.Max(0, x - 200) * .8f;
    static float Swoop(float x) => -250 - x * .36f;

    /// <summary>Where the posts of rails stand that run past behind everybody.</summary>
    const float Lawn = -190;

    static Node Rails(Func<float, float> height, float foot = -600, int ties = 53, int posts = 8)
    {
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
        var width = riders.Count == 1 ? 440 : 700;
        return Group("car", x, rails(x), 0, 0,
        [
            .. riders,
            Scenic.Box(0, 115, width, 210, 70, "#FFD54A", "#F2A72E").Edged(10, "#D98B1F"),
            Scenic.Box(0, 110, width - 20, 40, 18, Color.Red),
            .. SideBySide(2, width - 190).SelectMany(wheel => new[] { Scenic.Oval(wheel, 42, 100, 100, "#4A4560"), Scenic.Oval(wheel, 42, 46, 46, "#E4EAF5") }),
        ]).Turned(MathF.Atan((rails(x + 5) - rails(x - 5)) / 10) * 180 / MathF.PI);
    }

    /// <summary>It drives on along its rails.</summary>
    static Node Drives(Func<float, float> rails, float from, float to, float seconds, params IReadOnlyList<Node> riders) =>
        Car(rails, from, riders).Moves(to, rails(to), .2f, seconds);

    static Node Rider(string who, Pose pose, float x = 0, Sprite? wears = null) => Friend(who, x, pose, .82f, 15, wears: wears).Floating();

    /// <summary>A car that rushes at whoever looks, with its way down behind it.</summary>
    static Node FromTheFront(string shouts, string cheers) => AsOne(
    [
        .. Enumerable.Range(0, 14).Select(i => 1 + i * .5f).Reverse().Select(far => Scenic.Box(0, 370 - 860 / far, 1160 / far, 64 / far, 12 / far, "#7A5BB5")),
        Scenic.Cut("M -540 560 L -430 560 L -12 -350 L -30 -350 Z", 0, TrueRed), Scenic.Cut("M 540 560 L 430 560 L 12 -350 L 30 -350 Z", 0, TrueRed),
        Friend(shouts, -170, Pose.Shout, 1, -330).Floating(), Friend(cheers, 190, Pose.Cheer, 1, -330).Floating(),
        Scenic.Box(0, -235, 820, 290, 110, "#FFD54A", "#F2A72E").Edged(10, "#D98B1F"),
        Scenic.Box(0, -225, 800, 50, 20, TrueRed),
        .. new[] { -300f, 300 }.SelectMany(x => new[] { Scenic.Oval(x, -220, 130, 130, "#FFF6C9", "#FFE27A").Edged(10, "#D98B1F") }),
        Pic("⭐", 0, -225, 150).Floating(),
    ]);

    /// <summary>Snail was at the top before them, and sits on the car from there on.</summary>
    static Node Bonnet(float x = 290) => Friend("snail", x, size: .5f, y: 195).Floating();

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

    static Node Bowl(float x, float size) => AsOne(
        Scenic.Box(x, 235 * size - 285, 420 * size, 470 * size, 40, "#FFC93C"),
        Scenic.Box(x, 220 * size - 280, 384 * size, 440 * size, 26, "#2B2548", "#453B70"),
        Scenic.Box(x, 72 * size - 422, 384 * size, 144 * size + 276, 0, "#F3C78F", "#E8AF6C"));

    public Node V4() => TalkInPictures(
        Page(new Backdrop(Place.Hills, Mood.Night), Rails(Top), Car(Top, -10, Rider("panda", Pose.Stand, -160).Feels(Feeling.Asleep), Rider("jun", Pose.Stand, 120).Feels(Feeling.Asleep), Bonnet()), Pic("💤", -430, 330, 230)),
        ("panda scared", "Is the roller coaster very fast?", Page(Place.Park, Rails(Away, Lawn), Car(Away, 600), Friend("panda", -420, Pose.Mouth, 1.2f), Friend("jun", 0, Pose.Stand, 1.15f))),
        ("jun happy", "No! It's like a bus.", Page(Place.Street, Rails(Level), Car(Level, 0, Rider("panda", Pose.Stand, 160, wears: "🧢"), Rider("jun", Pose.Explain, -160)),
            Scenic.Plank(620, -120, 34, 500), Scenic.Box(620, 160, 260, 170, 30, Color.Blue), Text("BUS", 100, 620, 160, 250, color: Color.White, weight: 800))),
        ("panda", "A slow bus?", Page(Place.Hills, Rails(Up), Drives(Up, -260, -160, 3, Rider("panda", Pose.Ask, -160), Rider("jun", Pose.Stand, 160)),
            Friend("snail", 420, size: .9f, y: Up(420) + 10).Floating().Turned(17).Moves(620, Up(620) + 10, .2f, 3))),
        ("jun surprised", "A bus that falls off a mountain.", Page(Place.Mountains, Rails(Top), Car(Top, -10, Rider("panda", Pose.Head, -160).Feels(Feeling.Scared), Rider("jun", Pose.Point, 160)).Wobbles(5, .3f))),
        ("panda worried", "Then I'll hold your hand.", Page(Place.Mountains, Rails(Crest), Car(Crest, 0, Together("panda", Pose.ShakeHands, "jun", 0, .82f, 100).Floating(), Bonnet()))),
        ("panda shouts", "AAAAAAAH!", Page(Place.Hills, Rails(Down), Drives(Down, -420, 60, 1.4f, Rider("panda", Pose.Shout, -160), Rider("jun", Pose.Cheer, 120), Bonnet()))),
        ("jun worried", "I want to go home.", Page(Place.Park, Rails(Away, Lawn), Car(Away, -560, Bonnet(0)), Dizzy(60), Friend("panda", 600, Pose.Beckon, 1.2f))),
        ("panda happy", "I'll try again! And again!", Page(new Backdrop(Place.Park, Mood.Evening), Rails(Away, Lawn), Friend("jun", -640, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Tired),
            Drives(Away, 60, 220, 2, Friend("panda", 0, Pose.Wave, .85f, 60).Floating()).Sized(1.25f), Pic("💨", -230, 60, 230).Floating().Moves(-90, 80, .2f, 2))));

    /// <summary>Jun after the ride, with stars round his head.</summary>
    static Node Dizzy(float x)
    {
        var stars = Enumerable.Range(0, 7).Select(i => MathF.Tau * i / 7).ToLookup(turn => MathF.Sin(turn) > 0, turn => Pic("⭐", x + 300 * MathF.Cos(turn), 310 + 60 * MathF.Sin(turn), 95).Floating());
        return AsOne([.. stars[true], Friend("jun", x, Pose.SitOnTheGround, 1.35f), .. stars[false]]);
    }
}
