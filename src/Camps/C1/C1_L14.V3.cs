/*
 * Shows eight neighbours at their windows, one for each line. V3 keeps every line beside its house
 * in one list and builds from it both the lines and the group of windows, from which the part
 * picks the present one. The houses share a few pieces: Window, Sill and Shutters for square
 * openings, and masked groups for round ones.
 */
namespace Kestova.Camps;

// Each neighbour lives in another house, and looks out of its window.
public sealed partial class C1_L14
{
    public Node V3()
    {
        var part = new C1_L14_V3();
        (string Line, Node House)[] neighbours =
        [
            ("Open the window! It's Bear!", InTheLogCabin()),
            ("Who is at this window? It's Mouse!", InTheCheese()),
            ("Open the window! Good morning, Owl!", InTheTree()),
            ("Look! Hello, Panda!", BehindBamboo()),
            ("It's Rabbit! She's waving her hand.", UnderTheCarrots()),
            ("Oh no, Zarir! Close the window!", AboveFox()),
            ("Hello, Grandma!", InTheSnow()),
            ("A robot? Beep, beep!", InTheRocket()),
        ];
        // Lines and houses come from the same list in the same order, so a new neighbour needs
        // only one new entry.
        Tell(part, [.. neighbours.Select(n => n.Line)]);
        // The part looks for Node[0].Child(sectionNo)?.Child(0). Section 2 thus leads to "window
        // 2" and in it to "friend", the tree. Later therefore stands on the friend, the node that
        // is shown, and not on the window around it; without that extra group the part would take
        // a piece of the house.
        return Scene(part, new Backdrop(Place.Street),
            Group("houses", 0, 0, World.Width, World.Height, neighbours.Select((n, i) => Group($"window {i}", 0, 0, World.Width, World.Height, Later(Named("friend", n.House))))));
    }

    /// <summary>
    /// The mask cuts off whatever reaches beyond the opening, so a friend may stand far below it
    /// and show only his upper half. What is inside counts from the window's middle. The frame is a
    /// clear box with an edge, kept outside the group so that the mask does not cut it.
    /// </summary>
    static Node Window(float x, float y, float width, float height, Color frame, Color room, params IEnumerable<Node> inside) => AsOne(
        Group("window", x, y, width, height, [new Mask { Radius = 30 }, Box(0, 0, width, height, 0, room.Lighter(.2f), room.Darker(.15f)), .. inside]),
        Box(x, y, width + 40, height + 40, 44, Color.Clear).Edged(40, frame));

    /// <summary>
    /// The y is that of its middle. To touch the opening from below it lies half the window's
    /// height and another 30 under the window's y: in the log cabin 60 - 320 - 30 = -290.
    /// </summary>
    static Node Sill(float x, float y, float width) => Plank(x, y, width, 60);

    // Closed at first.
    static Node Shutters(float x, float y, float width, float height, Color colour)
    {
        // A slat's place is counted from the shutter's middle, and both its spacing and its width
        // follow the shutter, so the narrower open ones keep the pattern.
        Node Shutter(float at, float wide) => AsOne(
            Box(at, y, wide, height, 20, colour.Lighter(.1f), colour.Darker(.12f)),
            AsOne(SideBySide(5, height / 6).Select(up => Box(at, y + up, wide * .7f, 18, 9, colour.Darker(.18f)))));
        // The closed pair leaves at the very moment when the open pair and the sound come; the
        // three times must stay equal. Open ones reach from .52 to .92 of the width on either
        // side: with 760 that is about 395 to 699, beside the window and not over it.
        return AsOne(
            AsOne(Shutter(x - width / 4, width / 2), Shutter(x + width / 4, width / 2)).Leaves(.7f),
            AsOne(Shutter(x - width * .72f, width * .4f), Shutter(x + width * .72f, width * .4f)).Appears(.7f).Sounds("fx:pop", .7f));
    }

    /// <summary>
    /// The shutters follow the window, to hide Bear until .7, and are 40 wider than it to cover the
    /// frame too. The bee sets out at .9, when he can be seen.
    /// </summary>
    static Node InTheLogCabin() => View(Place.Forest, 1.3f, -200, 40,
    [
        .. Enumerable.Range(0, 8).Select(i => Plank(220, 500 - i * 140, 1560, 136, i % 2 == 0 ? "#C68A56" : "#B97B48")),
        Window(240, 60, 720, 640, "#7A4A2C", "#FFD98A", Friend("bear", 0, Pose.Hold, 1.4f, -540, "🍯").Feels(Feeling.Yummy)),
        Shutters(240, 60, 760, 640, "#4FA88C"),
        Sill(240, -290, 900),
        Friend("🐝", -640, Pose.Fly, .7f, 60).FacingRight().Moves(-330, 200, .9f),
    ]);

    /// <summary>
    /// A radius of half the side, 260 of 520, makes the square group a round hole. The tree, the
    /// burrow and the porthole do the same, so size and radius must change together.
    /// </summary>
    static Node InTheCheese() => View(Place.Kitchen, Mood.Evening, 1.5f, 100, 60,
        Pic("🧀", 0, -80, 1300),
        Group("hole", 130, -110, 520, 520, new Mask { Radius = 260 }, Oval(0, 0, 520, 520, "#8A4E1C", "#C47A22"), Friend("mouse", 0, Pose.Mouth, 1.15f, -420).Feels(Feeling.Shy)),
        Pic("🌼", -320, 250, 150));

    /// <summary>
    /// In the paths y grows downwards, unlike the y of the nodes: 640 is the foot of the trunk,
    /// while the hole at 70 lies above the middle.
    /// </summary>
    static Node InTheTree() => View(Place.Forest, 1.2f, 180, 0,
        Cut("M -560 640 C -420 300 -440 -100 -520 -640 H 520 C 430 -200 440 260 620 640 Z", 20, "#B98257", "#7E5236"),
        Stroke("M -380 -560 C -300 -200 -330 200 -400 560 M 400 -560 C 340 -220 360 300 440 560 M -180 330 C -170 420 -190 480 -200 600 M 190 340 C 180 430 210 500 220 600", 14, "#6E4630"),
        Group("hole", 0, 70, 640, 640, new Mask { Radius = 320 }, Oval(0, 0, 640, 640, "#4A2C20", "#7A4A2E"), Friend("owl", 0, Pose.Stand, 1.5f, -540, wears: "nightcap").Feels(Feeling.Tired)),
        Oval(0, 70, 680, 680, Color.Clear).Edged(36, "#D9A574"),
        Pic("🌞", 760, 300, 300),
        Pic("scenery/bough", -640, 400, 900));

    // One of the bars tasted good.
    static Node BehindBamboo() => View(Place.Jungle, 1.3f, 0, 0,
    [
        Box(0, -40, 1180, 1300, 40, "#F3E2A8", "#D9BE74"),
        Window(0, 40, 900, 640, "#6FA63A", "#FFE9B0", Friend("panda", 0, Pose.Eat, 1.6f, -620, "🎋").Feels(Feeling.Yummy)),
        .. new[] { -380, -270, 270, 380 }.Select(x => Bamboo(x, 40, 640)),
        Bamboo(-160, 310, 100), Bamboo(150, -230, 100),
        Sill(0, -300, 1100),
    ]);

    /// <summary>
    /// A joint every 160 from the top, rounded down: a bar of 640 gets four, the last at its lower
    /// end. The two stumps of 100 get none. They end where the window does, at 360 and -280, and so
    /// look like one bar with its middle missing.
    /// </summary>
    static Node Bamboo(float x, float y, float height) => AsOne(
    [
        Pill("bar", x, y, 54, height, "#7DBB48"),
        .. Enumerable.Range(1, (int)(height / 160)).Select(i => Box(x, y + height / 2 - i * 160, 62, 14, 7, "#4F8A2E")),
    ]);

    /// <summary>
    /// The remainder lets the carrots hang by turns at 120 and 70. The earth comes first, or it
    /// would cover them and the burrow.
    /// </summary>
    static Node UnderTheCarrots() => View(Place.Garden, 1.2f, 0, 300,
    [
        Cut("M -1000 -190 Q -500 -250 0 -200 T 1000 -210 V 600 H -1000 Z", 10, "#A06A42", "#5E3A26"),
        .. new[] { -800, -560, 560, 800 }.Select((x, i) => Pic("🥕", x, 120 - i % 2 * 50, 330).Turned(45)),
        Group("burrow", 0, -80, 660, 660, new Mask { Radius = 330 }, Oval(0, 0, 660, 660, "#FFD98A", "#D98A4A"), Friend("rabbit", 0, Pose.Wave, 1.25f, -480).Feels(Feeling.Happy)),
        Oval(0, -80, 700, 700, Color.Clear).Edged(34, "#7A4A2E"),
        Friend("🪱", 560, Pose.Wave, .7f, -330),
    ]);

    // He has more water.
    static Node AboveFox() => View(Place.Street, Mood.Evening, 1.2f, 100, 0,
        Box(-160, 0, 1100, 1300, 0, "#F7A88A", "#D9745E"),
        Window(-160, 180, 640, 480, "#FFF6E6", "#8A6FD0", Friend("zarir", 0, Pose.Cheer, 1.25f, -480).Feels(Feeling.Laughs)),
        Sill(-160, -90, 800),
        Pic("🪣", 150, 20, 300).Turned(-80),
        AsOne(Enumerable.Range(0, 7).Select(i => Pic("💧", 330 + i % 3 * 90, -20 - i * 40, 110).Moves(430 + i % 3 * 90, -500, i * .15f, .7f))),
        Friend("fox", 560, Pose.Head, 1.2f, -700).Feels(Feeling.Scared));

    // Her window is warm.
    static Node InTheSnow() => View(Place.Garden, Mood.Night | Mood.Snow, 1.3f, 270, 0,
        Box(60, 0, 1300, 1300, 0, "#8FA6E0", "#5E74BE"),
        Pic("soft light", 60, 60, 1500),
        Window(60, 70, 760, 620, "#FFF6E6", "#FFC36A", Friend("grandma", -90, Pose.Drink, 1.35f, -520, "☕").Feels(Feeling.Happy), Friend("🐈", 230, Pose.Sleep, .9f, -230)),
        Sill(60, -270, 940),
        Pic("snowdrift", 60, -210, 960),
        Friend("🐦", 760, Pose.Sit, .9f, -300).Feels(Feeling.Surprised));

    /// <summary>
    /// The ring is 690 wide and the porthole 640, so it stands outside the group, whose mask would
    /// cut it away.
    /// </summary>
    static Node InTheRocket() => View(Place.Space, Mood.Day, 1.2f, 0, 0,
        Cut("M -620 640 C -700 100 -420 -500 0 -760 C 420 -500 700 100 620 640 Z", 20, "#F4F7FF", "#A9B8DA"),
        Box(0, -470, 1300, 120, 0, Color.Red, "#B83A50"),
        Group("porthole", 0, 50, 640, 640, new Mask { Radius = 320 }, Oval(0, 0, 640, 640, "#8FE3FF", "#3B78CC"), Friend("robot", 0, Pose.Dance, 1.35f, -520).AtIt().Feels(Feeling.Happy)),
        Oval(0, 50, 690, 690, Color.Clear).Edged(44, "#FFC93C"),
        Pic("🪐", -760, 250, 330));
}
