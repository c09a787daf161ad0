using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox drives his toy car to the zoo, and Pip holds the map upside down. So they arrive everywhere else.</summary>
public sealed partial class C5_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Turn left, turn right", "🚗");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Playground,
        Place.Street,
        Place.Market,
        Place.SchoolYard,
        Place.Street,
        Place.Meadow,
        Place.Park,
    ];

    public override string[] Hosts => ["pip", "mei", "fox", "panda", "jun", "owl", "pip", "fox"];

    public override Word[] Words =>
    [
        new("left", "⬅️", "Turn left at the tree.", "Not right! Where do we turn?"),
        new("right", "➡️", "Turn right at the red door.", "Not left! Where do we turn?"),
        new("straight ahead", "⬆️", "Go straight ahead. Don't turn!", "We don't turn. Where do we go?"),
        new("turn round", "↩️", "Turn round! We must go back.", "We must go back. What do we do?"),
        new("drive", Doing("fox", Pose.Drive), "Fox drives his red car.", "What does Fox do with his car?"),
    ];

    public override Phrase[] Phrases => ["Turn left.", "Go straight ahead."];

    public override Phrase[] Tale => ["Fox drives his toy car, and Pip has the map.", "The map is upside down.", "They find a pond, a party and a baker, and then they are at home again."];

    /// <summary>The toy car from the side. It looks to the right, or back to the left.</summary>
    static Node Car(float x, bool back, params IEnumerable<string> riders)
    {
        var side = back ? -1 : 1;
        Node Rider(string who, int i)
        {
            var rider = Friend(who, side * (80 - i * 190), Pose.Stand, .74f, Kit.Ground + 45);
            (rider.Get<Actor>()!.FacesRight, rider.Get<Actor>()!.IsCarried) = (!back, true);
            return rider;
        }
        Node Wheel(float at) => Group("wheel", at, Kit.Ground + 62, 132, 132, new Shape { Oval = true, Color = Color.Ink, Touchable = false },
            Pic("🛞", 0, 0, 104, new Animator
        {
            Motions = [new()
            {
                Name = "roll",
                Length = 1,
                Loop = true,
                Tracks = [new() { Smooth = false, Moves = Moves.Turn, Keys = [new(), new() { Time = 1, Value = -360 * side }] }],
            }],
        }));
        return Group("toy car", x, 0, 0, 0,
        [
            .. riders.Select(Rider),
            Flat("glass", side * 175, Kit.Ground + 235, 22, 130, "#BFE6FF", 10),
            Group("metal", 0, Kit.Ground + 125, 600, 150, new Shape { Color = "#F2647A", Bottom = "#D63B4E", Radius = 62, Touchable = false }),
            Flat("stripe", 0, Kit.Ground + 125, 600, 22, "#FFD9DE", 4), Flat("lamp", side * 278, Kit.Ground + 155, 36, 48, Color.Yellow, 16),
            Wheel(-180), Wheel(180),
        ]);
    }

    /// <summary>The same car on any road, as large as one likes.</summary>
    static Node Car(float x, float floor, float size, bool back, params IEnumerable<string> riders) => AsOne(Car(0, back, riders)).At(x, floor - Kit.Ground * size).Sized(size);

    /// <summary>Pip's map with the way to the zoo.</summary>
    static Node Map(float x, float y, float size) => Group("map", x, y, size * 1.4f, size, new Shape
    {
        Color = "#FFF6DC",
        Bottom = "#F6E3B4",
        Radius = 20,
        Shadow = 10,
        Touchable = false,
    },
        new Node("way") { With = { new Form("M 30 72 H 70 V 30 H 108", "#E5675A") { Edge = 5, Open = true, Touchable = false } } }.Fill(),
        Pic("🏠", -size * .5f, -size * .2f, size * .28f),
        Pic("🐘", size * .5f, size * .2f, size * .3f),
        Text("ZOO", size * .15f, size * .5f, -size * .04f, size * .4f, weight: 800),
        Text(
            "HOME", size * .13f, -size * .45f, -size * .41f, size * .45f, weight: 800), Pic("🌳", -size * .35f, size * .25f, size * .25f));

    static Node Street(float y = -400) => AsOne([Box(0, y, 1980, 230, 0, "#A3ACBF", "#7F899E"), .. SideBySide(9, 230).Select(x => Box(x, y + 10, 120, 16, 6, Color.White))]);

    /// <summary>An arrow on the road, from the car on.</summary>
    static Node Arrow(string way, float headX, float headY, float turn) => AsOne(Stroke(way, 54, "#FFE36B"), Cut("M -80 0 L 80 0 L 0 -120 Z", 14, "#FFE36B").At(headX, headY).Turned(turn));

    // Each way is a road of its own, and Fox takes it.
    static Node GoesLeft() => Ahead(Place.Hills, Mood.Day, "l", Pic("🌳", -130, 240, 560), Arrow("M 130 220 V 100 Q 130 80 100 80 H -260", -260, -80, 90), FromBehind(130, -350, .8f));

    static Node GoesRight() => Ahead(Place.Street, Mood.Day, "r", RedDoor(130, 160), Arrow("M -130 220 V 100 Q -130 80 -100 80 H 260", 260, -80, -90), FromBehind(-130, -350, .8f));

    static Node GoesAhead(params IEnumerable<IPiece?> with) => Ahead(Place.Forest, Mood.Day, "a", [.. new[] { -1, 1 }.Select(side => Pic("🌲", side * 330, 200, 520)), Arrow("M 0 140 V -10", 0, 10, 0), FromBehind(0, -350, .8f), .. with]);

    static Node GoesRound() => Ahead(Place.River, Mood.Evening, "", Pic("🦆", 560, -30, 400),
        Arrow("M 40 230 V 160 Q 40 100 -80 100 Q -230 100 -230 180 V 250", -230, -250, 180), FromBehind(170, -350, .8f));

    static Node RedDoor(float x, float y) => AsOne(Box(x, y - 60, 440, 250, 16, "#FFE3A8", "#F0C071"), Cut("M -280 0 L 0 -170 L 280 0 Z", 16, "#6C8FD6", "#4A69AE").At(x, y + 56),
        AsOne(new[] { -148, 148 }.Select(side => Box(x + side, y - 30, 84, 90, 10, "#CFEFFF", "#8CC4EC"))), Box(x, y - 80, 130, 208, 16, "#F2574B", "#C22A33"), Oval(x + 40, y - 90, 24, 24, "#FFE08A"));

    // The baker is nearer than Fox thinks.
    public Node V4() => TalkInPictures(View(Place.Market, Mood.Day, 1.5f, 0, 50, Friend("fox", -430, Pose.Eat, 1.4f, -430, "🥖").FacingRight().Feels(Feeling.Yummy),
        Friend("👨🏻‍🍳", 120, Pose.Laugh, 1.02f, -430), Friend("👮🏻", 620, Pose.Eat, 1.18f, -430, "🥖")),
        ("fox", "Hello! Where is the baker, please?", View(Place.Market, Mood.Day, 1.4f, 0, 50, Friend("fox", -480, Pose.Ask, 1.35f, -430).FacingRight().Feels(Feeling.Hungry),
            Friend("👨🏻‍🍳", 720, Pose.Hold, 1f, -430, "🥖"), Friend("👮🏻", 330, Pose.Stand, 1.18f, -430))),
        ("👮🏻", "Go straight ahead, and then turn left.", View(Place.Market, Mood.Day, 1.8f, 200, 50, Friend("👮🏻", 60, Pose.Point, 1.18f, -430), Pic("⬆️", -640, 230, 260).Floating(), Pic("⬅️", -640, -60, 260).Floating())),
        ("fox", "Straight ahead, and left. And then?", View(Place.Street, Mood.Day, 1.4f, 0, 50, Street(), Friend("fox", -60, Pose.Run, 1.32f, -400).Feels(Feeling.Effort), Pic("💨", 480, -200, 330).Floating())),
        ("👮🏻", "Turn left again. And then left again!", View(Place.Market, Mood.Day, 1.6f, -200, 50, Friend("👮🏻", 130, Pose.Shout, 1.18f, -430),
            AsOne(new[] { -760f, -480 }.Select((x, i) => Pic("⬅️", x, 230 - i * 260, 250).Floating())), Friend("👨🏻‍🍳", 660, Pose.Laugh, 1f, -430))),
        ("fox", "But now I'm here again!",
            View(Place.Market, Mood.Evening, 1.4f, 100, 50, Friend("fox", 560, Pose.Knees, 1.35f, -430).Feels(Feeling.Tired), Friend("👮🏻", -60, Pose.Shrug, 1.18f, -430), Friend("👨🏻‍🍳", -480, Pose.Hush, 1f, -430))),
        ("👮🏻", "That's right! The baker is behind me.", View(Place.Market, Mood.Evening, 1.5f, 0, 50, Friend("👮🏻", -500, Pose.Laugh, 1.18f, -430),
            Friend("👨🏻‍🍳", 60, Pose.Hold, 1.02f, -430, "🥖").Feels(Feeling.Happy), Friend("fox", 620, Pose.Mouth, 1.25f, -430).Feels(Feeling.Surprised))),
        ("👨🏻‍🍳", "Hello, Fox! The bread is still hot.", View(Place.Market, Mood.Evening, 1.8f, 0, 50, Friend("👨🏻‍🍳", -330, Pose.Hold, 1.02f, -430, "🥖").Feels(Feeling.Happy),
            Pic("🥖", 400, -60, 640).Floating(), Pic("💨", 480, 330, 260).Floating().Moves(520, 430, .2f, 2))))
        .Speaks("👮🏻", with: "dad").Speaks("👨🏻‍🍳", with: "grandpa");
}
