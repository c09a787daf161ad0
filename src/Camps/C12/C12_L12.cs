using System.Runtime.CompilerServices;
using static Kestova.Camps.Views;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The plane is late, and Fox uses the time to make ten friends.</summary>
public sealed class C12_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the airport", "✈️");

    public override Place[] Places =>
    [
        Place.Airport,
        Place.Meadow,
        Place.Airport,
        Place.Station,
        Place.Airport,
        Place.Island,
        Place.Airport,
        Place.Space,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "jun", "mei", "bear", "pip", "pip", "mouse", "robot", "fox"];

    public override Word[] Words =>
    [
        new("departure", Leaves),
        new("luggage", Luggage),
        new("gate", Gate),
        new("delayed", Delayed),
        new("boarding pass", Ticket),
        new("arrival", Lands),
        new("security", Security),
    ];

    public override Phrase[] Phrases => ["What time does it leave?", ("At a quarter to three.", "clock 2:45"), "It has been delayed by ten minutes."];

    public override Phrase[] Tale => ["The plane is late, then later.", "When it comes, Fox has made so many friends that he nearly misses it."];

    const string
        Gate = "gate seven",
        Security = "Fox in the frame",
        Delayed = "board with a red clock",
        Ticket = "pass with a plane",
        RocketTicket = "pass with a rocket",
        NightGate = "gate seven at night",
        Luggage = "luggage-trolley",
        Leaves = "plane above a palm",
        Spoon = "spoon in a cup",
        Nets = "binoculars and a net",
        Gloves = "two gloves",
        Beach = "swimsuit and bucket",
        Museums = "map of two museums",
        Rising = "board with a rising plane",
        Landing = "board with a landing plane",
        Scanner = "lunch box in a machine",
        Lands = "plane on its wheels";

    static readonly Color board = "#25305A";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Leaves, () => [Box(0, 0, 590, 590, 70, "#6CC3F5", "#C6EBFF"), Pic("🌴", -170, -150, 280), Pic("🏖️", 130, -210, 170), Flying(30, 110, 540, 24)]);
        Sprite.Paint(Lands,
            () => [Box(0, 0, 590, 590, 70, "#FFB98A", "#FFE3B0"), Box(0, -205, 590, 180, 50, "#7E88A0", "#5C667E"), Box(0, -205, 120, 16, 6, Color.White),
                Box(-200, -205, 120, 16, 6, Color.White), Box(200, -205, 120, 16, 6, Color.White), Pic("scenery/plane", 20, -50, 540), Pic("💨", -190, -170, 150),
                Pic("💨", 110, -190, 130)]);
        foreach (var (name, sky, below, light) in new[] { (Gate, "#8FD6FA", "#E3F6FF", "#FFFFFF"), (NightGate, "#232A63", "#5A62A8", "#A9B4F0") })
            Sprite.Paint(name, () =>
            [
                // Its doors stand open, and the plane waits behind them.
                Box(0, -60, 590, 470, 46, "#FF8A4A", "#E5522E"),
                Box(0, -85, 480, 420, 16, sky, below), Box(0, -255, 480, 80, 8, "#7E88A0", "#5C667E"), Pic("scenery/plane", 0, -120, 400).Floating().Lit(light),
                Box(-205, -85, 90, 420, 10, "#FFC93C", "#F2A93B"), Box(205, -85, 90, 420, 10, "#FFC93C", "#F2A93B"), Box(-176, -90, 12, 90, 6, "#A5602A"), Box(176, -90, 12, 90, 6, "#A5602A"),
                Box(0, 195, 280, 190, 40, "#3B4D8C", board).With(Text("7", 170, 0, 0, 240, color: Color.Yellow, weight: 800)),
            ]);
        Sprite.Paint(Security, () =>
        [
            Pic("security-gate", 0, 0, 600),
            Friend("fox", 0, Pose.Cheer, .6f, -250, wears: "frying-pan").Feels(Feeling.Surprised),
        ]);
        Sprite.Paint(Delayed, () =>
        [
            Flat("board", 0, 0, 590, 440, board, 40),
            Pic("✈️", -170, 110, 150),
            Text("9", 130, 20, 110, 160, color: Color.Yellow, weight: 800),
            Text("+ 10 min", 116, 0, -80, 560, color: "#FF6B6B", weight: 800),
        ]);
        Sprite.Paint(Gloves, () => [Pic("🧤", -125, 0, 400).Turned(-12), Pic("🧤", 125, 0, 400).Mirrored().Turned(12)]);
        Sprite.Paint(Beach, () => [Pic("🩱", -130, 30, 440), Pic("🪣", 150, -40, 330)]);
        foreach (var (name, plane) in new[] { (Rising, "🛫"), (Landing, "🛬") })
            Sprite.Paint(name, () => [Box(0, 0, 590, 500, 50, "#3B4D8C", board), Box(0, 0, 530, 440, 34, "#FFE27A", "#FFC93C"), Pic(plane, 0, 0, 430).Floating()]);
        Sprite.Paint(Scanner, () =>
        [
            Box(0, 60, 540, 470, 90, "#8FA8E8", "#5B78C4"), Box(0, 20, 400, 360, 50, "#1E3A5C", "#14283F"), Pic("lunch-box", 0, -20, 330).Floating(),
            Box(0, -220, 590, 130, 40, "#6B7488", "#454D60"), Box(0, -168, 590, 30, 12, "#8D97AD"), Oval(0, 250, 90, 90, Color.Red),
        ]);
        // No bus is there yet, it is there, or it drives away.
        Sprite.Paint("bear who is early", () => [Road("#FFF0B8", "#FFE08A"), Pic("bench", 0, -60, 470).Floating(), Friend("bear", 0, Pose.Sit, .54f, -140).Feels(Feeling.Tired)]);
        Sprite.Paint("bear who is on time", () => [Road("#C9F0B4", "#E9FBDD"), Pic("🚌", 70, 10, 440).Floating(), Friend("bear", -170, Pose.Cheer, .62f, -175)]);
        Sprite.Paint("bear who is late", () => [Road("#FFB9AE", "#FFDCD3"), Pic("🚌", -190, -40, 230).Floating(), Pic("💨", -30, -90, 90).Floating(), Friend("bear", 150, Pose.Cry, .66f, -175)]);
        Sprite.Paint(Museums, () =>
        [
            Box(0, 0, 590, 480, 30, "#E9F3D2", "#CFE5B0"), Box(0, -20, 590, 56, 0, Color.White), Box(20, 0, 56, 480, 0, Color.White), Box(-160, -150, 200, 120, 40, "#8FCDF5"),
            Pic("🏛️", -150, 115, 220).Floating(), Pic("🏛️", 170, -130, 220).Floating(), Pic("🌳", 170, 115, 130).Floating(),
        ]);
        Sprite.Paint(Nets, () => [Pic("net", 130, 90, 430), Pic("binoculars", -90, -70, 380)]);
        foreach (var (name, flies, seat, time) in new[] { (Ticket, "✈️", "Seat 7A", "2:45"), (RocketTicket, "🚀", "Seat 1", "9:00") })
            Sprite.Paint(name, () =>
            [
                Flat("card", 0, 0, 590, 330, "#FFFDF5", 34),
                Flat("edge", 0, 125, 590, 80, Color.Blue, 30),
                Pic(flies, -170, -30, 190),
                Text(seat, 80, 100, -10, 340, weight: 800),
                Text(time, 80, 100, -100, 340, color: Color.Orange, weight: 800),
            ]);
        Sprite.Paint(Spoon, () => [Pic("🥄", 0, 20, 480).Floating().Turned(-45), Box(0, -170, 230, 250, 44, "#FFC93C", "#F2A93B")]);
    }

    static Node Road(Color sky, Color below) => AsOne(Box(0, 0, 590, 400, 50, sky, below), Box(0, -150, 590, 100, 40, "#8F9AB5"));

    /// <summary>Behind the glass something else comes or goes each time.</summary>
    static Node Hall(Place land, Mood hour, Node? outside, params IEnumerable<IPiece?> with)
    {
        var floor = land switch { Place.Beach => "#BFE0D6", Place.Snow => "#D3C9EC", Place.Desert => "#EED6B8", _ => "#C5D6EC" };
        Color light = hour switch { Mood.Night => "#8E93D6", Mood.Evening => "#FFE3D0", _ => Color.White };
        Color Seen(string color) => ((Color)color).Mix(light, hour == Mood.Day ? 0 : .45f);
        return AsPage(
        [
            AsOne(
                Landscape(new(land, hour) { Without = Furnishing.All }, 1.3f, 0, 150),
                Box(0, -150, 2000, 260, 0, Seen("#A9B3C9"), Seen("#8F9AB5")), AsOne(SideBySide(6, 330).Select(x => Box(x, -160, 170, 16, 6, Seen("#FFFFFF")))),
                outside,
                AsOne(new[] { -640, 0, 640 }.Select(x => Box(x, 150, 26, 800, 8, Seen("#FFFFFF"), Seen("#C9D3E6")))),
                Pic("scenery/floor tiles", 0, -400, 1980).Floating().Lit(Seen(floor)), Box(0, -222, 2000, 44, 0, Seen("#FFFFFF"), Seen("#D5DEEE"))),
            .. with,
        ]);
    }

    static Node Jet(float x, float y, float size = 1100) => Pic("scenery/plane", x, y, size).Floating();

    /// <summary>In the air it needs neither its wheels nor its shadow.</summary>
    static Node Flying(float x, float y, float size, float turned = 12)
    {
        return Group("flying", x, y, 0, 0, Part(-.43f, -.2f, 0, .2f, 0), Part(-.3f, .405f, -.058f, .07f, .06f), Part(-.15f, .093f, -.127f, -.055f, .03f)).Turned(turned);

        Node Part(float left, float right, float bottom, float top, float round)
        {
            var middle = new Vector2(left + right, bottom + top) * size / 2;
            return Group("part", middle.X, middle.Y, (right - left) * size, (top - bottom) * size, new Mask { Radius = round * size }, Jet(-middle.X, -middle.Y, size));
        }
    }

    /// <summary>On these a board hangs from the ceiling.</summary>
    static Node Hangs(float x) => AsOne(Box(-x, 300, 18, 600, 6, "#8D97AD"), Box(x, 300, 18, 600, 6, "#8D97AD"));

    /// <summary>What stands on the large board.</summary>
    static Node Written(float x, float y, string line, string more, Color? color = null) => Group("departures", x, y, 0, 0,
        Hangs(300),
        Box(0, 0, 900, 380, 40, "#3B4D8C", board),
        Text(line, 120, 0, 80, 860, color: Color.White, weight: 800),
        Text(more, 130, 0, -80, 860, color: color ?? Color.Yellow, weight: 800));

    static Node Belt(float y) => AsOne(Box(0, y, 2000, 150, 30, "#6B7488", "#454D60"), Box(0, y + 62, 2000, 34, 12, "#8D97AD"));

    static Node Runway(bool night = false) => AsOne([Box(0, -420, 2000, 300, 0, night ? "#4C5684" : "#7E88A0", night ? "#363F6B" : "#5C667E"), .. SideBySide(6, 330).Select(x => Box(x, -400, 170, 22, 8, Color.White))]);

    /// <summary>Nothing but water, which lies before whatever swims in it.</summary>
    static Node Sea(params IEnumerable<IPiece?> swims) => View(new(Place.Sea) { Without = Furnishing.All }, 1.9f, 0, 260, [.. swims, Flat("water", 0, -310, 2000, 460, "#2F9BE8", 0)]);

    static Node Jetty(float x, float width) => AsOne(
        [.. SideBySide(4, width / 4).Select(post => Box(x + post, -440, 44, 240, 12, "#94622F", "#7A4E2E")), Box(x, -305, width, 130, 14, "#E0A365", "#B97A42")]);

    /// <summary>It hangs from the ceiling and is heard on both sides.</summary>
    static Node Loudspeaker(float x, float y) => Group("loudspeaker", x, y, 0, 0,
        Box(0, 300, 18, 500, 6, "#8D97AD"), Box(0, 0, 220, 320, 40, "#5C667E", "#3A4258"),
        Oval(0, 80, 90, 90, "#AEB9CF"), Oval(0, 80, 44, 44, "#2A3042"), Oval(0, -60, 170, 170, "#AEB9CF"), Oval(0, -60, 90, 90, "#2A3042"),
        AsOne(new[] { -1, 1 }.SelectMany(side => new[] { 150, 200 }.Select(far => Stroke($"M 0 {-far * .5f} Q {side * far * .36f} 0 0 {far * .5f}", 16, Color.Orange).At(side * far, 0)))).Wobbles(3, .3f));

    static Node Table(float x = 0, float width = 960) =>
        Box(x, -300, width, 60, 20, "#E0A365", "#B97A42").With(Box(80 - width / 2, -70, 40, 110, 8, "#94622F"), Box(width / 2 - 80, -70, 40, 110, 8, "#94622F"));

    static Node Fence() => AsOne([Box(0, -250, 2000, 26, 8, "#FFFFFF", "#D5DEEE"), Box(0, -350, 2000, 26, 8, "#FFFFFF", "#D5DEEE"), .. SideBySide(12, 170).Select(x => Box(x, -310, 34, 230, 12, "#FFFFFF", "#C9D3E6"))]);

    /// <summary>A plane from so near that one knows everybody in its windows. Behind one without a name nobody sits.</summary>
    static Node Plane(float y, params IReadOnlyList<string> faces) => AsOne(
    [
        // Its tail, its round nose with the pilot's window, and a white stair to the door.
        Cut("M 0 0 L 250 -470 Q 270 -500 320 -500 H 470 L 400 40 Z", 40, "#FF9A4A", "#E5622A").At(540, y + 190),
        Cut("M -1000 60 Q -990 -120 -700 -240 Q -560 -300 -300 -300 H 700 Q 900 -300 1100 -250 V 140 Q 800 260 500 290 H -500 Q -960 270 -1000 60 Z", 40, "#FFFFFF", "#C9D8EE").At(60, y),
        Cut("M -965 150 Q -600 230 0 226 T 1100 60 V 150 Q 800 262 500 290 H -500 Q -880 276 -965 150 Z", 20, "#FF9A4A", "#E5622A").At(60, y),
        Cut("M 0 0 Q 60 -100 200 -130 L 226 -10 Z", 26, "#3A4A78", "#25305A").At(-850, y + 80),
        Box(-480, y - 10, 200, 400, 60, "#B4C6E2", "#90A6CB"), Box(-480, y - 14, 170, 370, 50, "#F4F8FF", "#D5E1F2"), Oval(-480, y + 80, 90, 110, "#8FCDF5"),
        AsOne(Enumerable.Range(0, 5).Select(i => Box(-500 - i * 34, y - 225 - i * 42, 190, 30, 10, "#F4F8FF", "#B9C8DF"))),
        // A wing with its engine comes towards us.
        Cut("M 0 0 Q 160 -40 330 -10 L 760 230 Q 780 280 700 280 L 560 270 Z", 30, "#EEF3FB", "#A9B9D4").At(40, y - 130),
        Oval(470, y - 330, 190, 180, "#F4F8FF", "#B9C8DF"), Oval(450, y - 330, 130, 130, "#3A4A78", "#25305A"), Oval(450, y - 330, 44, 44, "#FF9A4A"),
        .. faces.Zip(SideBySide(faces.Count, 262), (face, x) => Group("window", x + 200, y + 70, 215, 260,
            new Mask { Radius = 100 },
            Box(0, 0, 215, 260, 0, "#8FCDF5", "#D6F1FF"),
            face == "" ? null : Friend(face, 0, Pose.Wave, .56f, face is "mouse" or "pip" ? -200 : -290))),
    ]);

    public Node V1()
    {
        string[] others = ["👩🏽", "👨🏿", "👦🏻", "👵🏼", "👧🏽"];
        return Story(
            ([("dad surprised", "Who's sitting on our luggage?")],
                Hall(Place.Hills, Mood.Day, Flying(650, 330, 460, 16).Moves(760, 400, .1f, 4),
                    Pic(Luggage, 235, -150, 720).Mirrored(),
                    Friend("fox", 235, Pose.Sit, .55f, 105, wears: "king's crown"),
                    Friend("dad", -420, Pose.Push, 1.25f, -450).AtIt().FacingRight())),
            ([("pip", "What time does it leave?"), ("dad", "At a quarter to three!")],
                Hall(Place.Hills, Mood.Day, Jet(420, -90, 860),
                    Written(360, 290, "Flight 7", "2:45"),
                    Friend("dad", -640, Pose.PointUp, 1.25f, -410),
                    Friend("pip", -190, Pose.Ask, 1.15f, -410))),
            ([("grandma", "No metal, please, sir!")],
                Hall(Place.Hills, Mood.Day, null,
                    Pic(Security, 330, 40, 1040).Wobbles(2, .5f),
                    Text("Ring!", 130, 720, 390, 330, color: Color.Red, weight: 800).Comes(.6f),
                    Friend("grandma", -480, Pose.Refuse, 1.3f, -480, wears: "police cap"))),
            ([("fox shy", "A spoon, a bell, a trumpet …")],
                Hall(Place.Hills, Mood.Day, null,
                    Friend("grandma", 700, Pose.Head, 1.1f, -470, wears: "police cap"),
                    Friend("fox", -420, Pose.Shoulders, 1.6f, -600, wears: "frying-pan"),
                    Belt(-330), Box(0, -480, 2000, 170, 0, "#9AA5BC", "#7E88A0"),
                    Pic("🥄", -110, -130, 320).Comes(.1f),
                    Pic("🔔", 150, -140, 280).Comes(.6f),
                    Pic("🎺", 400, -140, 300).Comes(1.1f))),
            ([("owl", "Flight seven has been delayed by ten minutes.")],
                Hall(Place.Hills, Mood.Day, null,
                    Written(380, 260, "Flight 7", "+ 10 minutes", Color.Red),
                    Friend("owl", -560, Pose.Hold, 1.4f, -430, holds: "📢"),
                    AsOne(SideBySide(3, 250).Select(x => Pic("🦆", x + 130, -270, 270))).Moves(-60, 0, .1f, 4),
                    Friend("mouse", 740, Pose.Ears, 1, -420))),
            ([("fox happy", "Ten minutes? Then I'll say hello to that family.")],
                Hall(Place.Hills, Mood.Day, null,
                    Pic("scenery/waiting seats", 330, -130, 1250),
                    Friend("👩🏽", 0, Pose.Sit, .95f, -400),
                    Friend("👦🏽", 330, Pose.Sit, .85f, -360),
                    Friend("👧🏽", 650, Pose.Sit, .85f, -360),
                    Friend("fox", -720, Pose.Bow, 1.15f, -440, wears: "🎩"))),
            ([("owl worried", "Flight seven has been delayed by two hours.")],
                Hall(Place.Hills, Mood.Evening, null,
                    Written(440, 310, "Flight 7", "+ 2 hours", Color.Red),
                    Pic("scenery/waiting seats", 580, -220, 760), Friend("panda", 580, Pose.Sleep, .7f, -305),
                    Pic("🐘", -60, -170, 520).Bobs(0, 20, .2f, .6f),
                    Friend("owl", -560, Pose.Hold, 1.4f, -430, holds: "📢").Feels(Feeling.Tired))),
            ([("fox happy", "Two hours? Then we'll sing!")],
                Hall(Place.Hills, Mood.Evening, null,
                    Friend("👵🏼", 430, Pose.Dance, .85f, -240),
                    Friend("👨🏿", 120, Pose.Sing, .95f, -240),
                    Pic(Luggage, -200, -130, 520),
                    Friend("fox", -200, Pose.PlayTheGuitar, .6f, 60),
                    Friend("👦🏻", 740, Pose.Drum, 1, -430),
                    Friend("👩🏽", -640, Pose.Clap, 1.35f, -480),
                    Pic("🎶", 300, 390, 190).Bobs(0, 40, .4f))),
            ([("pip worried", "Fox! Our plane is here! Everybody is on board!")],
                Hall(Place.Hills, Mood.Night, null, Pic(NightGate, 420, 30, 960), Friend("pip", -380, Pose.Shout, 1.9f, -740))),
            ([("fox friendly", "One moment! I must say goodbye to Maria, Ken, Omar …")],
                Hall(Place.Hills, Mood.Night, null,
                [
                    // The last ones stand far behind.
                    .. others.Skip(1).Select((who, i) => Friend(who, 190 + i * 225, Pose.Wave, .9f - i * .12f, -330 + i * 34)).Reverse(),
                    Together("fox", Pose.Hug, "👩🏽", -420, 1.5f, -520),
                ])),
            ([("mei surprised", "Now we're delayed by one fox.")],
                View(new(Place.Hills, Mood.Night), 1.2f, 0, 60,
                    Runway(true), Plane(40, "bear", "panda", "", "mouse"),
                    Friend("mei", -640, Pose.Head, 1.1f, -440, wears: "peaked-cap"), Together("fox", Pose.Hug, "👩🏽", 740, .58f, -440))),
            ([("fox happy", "I've made so many friends! May they come, too?")],
                View(new(Place.Hills, Mood.Night), 1.2f, 0, 60,
                [
                    .. others.Select((who, i) => Friend(who, 0 + i * 212, Pose.Run, .72f - i * .07f, -350 + i * 40)).Reverse(),
                    Friend("fox", -420, Pose.Carry, 1.7f, -600, holds: "🎁"),
                    .. SideBySide(3, 30).Select((x, i) => Pic("🎁", x - 640, -230 + i * 180, 200)),
                ])));
    }

    public Node V2()
    {
        var waits = Friend("bear", -620, Pose.Shoulders, 1.15f, -400);
        return By(new C12_L12_V2(), () => AskOnPages(Place.Airport, "jun", [.. new QuestionPage[]
        {
            new("It's leaving the ground. What's that called?", "departure", View(Place.Hills, 1.2f, Mood.Day,
                Runway(),
                Spot("arrival", -480, -200, 760, 300, Jet(-480, -190, 760), Jet(-480, -190, 760)),
                Spot("departure", 310, 190, 900, 460, Flying(310, 180, 820, 12),
                    View(Place.Sea, 1.2f, Mood.Day, Near("long cloud", -620, 330, 700), Near("long cloud", 640, 40, 620), Flying(0, 150, 1250, 14).Bobs(30, 40, .1f, 1),
                        Friend("snail", -60, Pose.Wave, 1.1f, -400))),
                Other("tractor", "🚜", 640, -230, 340)), "Have a nice flight!"),
            new("Bump! We're back on the ground.", "arrival", View(Place.Hills, 1.3f, Mood.Evening,
                Runway(),
                Spot("arrival", -60, -60, 1100, 460, AsOne(Jet(-60, -160, 1000), Pic("💨", -330, -330, 230).Floating(), Pic("💨", 160, -340, 200).Floating()),
                    FromOutside(Mood.Evening, [.. new[] { ("mouse", 1.4f), ("rabbit", 1.1f), ("bear", 1.1f) }.Zip(SideBySide(3, 590), (who, x) => Pane(x, 500, Friend(who.Item1, 0, Pose.Clap, who.Item2, -400).Feels(Feeling.Happy)))])),
                Spot("departure", 640, 330, 560, 240, Flying(640, 320, 540), Flying(640, 320, 540))), "A soft arrival! Everybody claps."),
            new("Ten minutes late! What has happened to flight nine?", "delayed", Hall(Place.Beach, Mood.Day, null,
                waits, Hangs(200).At(60, 190),
                Spot("delayed", 60, 10, 640, 500, Pic(Delayed, 60, 10, 660), Pic(Delayed, 60, 10, 660),
                    View(Place.Restaurant, 1.6f, Mood.Day, Friend("bear", -400, Pose.Eat, 1.4f, -400, "🍰").Feels(Feeling.Yummy), Table(380, 760), Pic("🎂", 380, -20, 540))),
                Other("luggage", Luggage, 720, -190, 440)), "It has been delayed. Bear waits in the cake shop."),
            new("Ours is number seven. What do we look for?", "gate", Hall(Place.Beach, Mood.Day, null,
                Other("security", "security-gate", -260, -130, 540), Friend("rabbit", -720, Pose.Think, 1.2f, -400),
                Spot("gate", 280, -30, 600, 760, Pic(Gate, 280, -60, 680),
                    View(Place.Hills, 1.4f, Mood.Day, Runway(), Plane(60, "pip", "bear", "panda"), Friend("rabbit", -480, Pose.Run, 1, -400).FacingRight())),
                Other("luggage", Luggage, 775, -210, 400)), "There's our plane! Everybody is waiting for Rabbit."),
            new("It shows your seat and the time.", "boarding pass", Hall(Place.Beach, Mood.Evening, Flying(560, 300, 560).Moves(700, 360, .1f, 5),
                Other("map", "🗺️", -600, -200, 380),
                Spot("boarding pass", 60, -40, 620, 700, AsOne(Friend("panda", -60, Pose.Hold, 1.25f, -410), Pic(Ticket, -60, -130, 460)),
                    Friend("panda", -60, Pose.Eat, 1.25f, -410, Ticket).Feels(Feeling.Yummy)),
                Other("book", "📕", 700, -220, 340)), "Please don't eat it, Panda."),
            new("It's heavy, and it has wheels, but no engine.", "luggage", Hall(Place.Beach, Mood.Day, null,
                Other("bus", "🚌", -560, -90, 520),
                Spot("luggage", 200, -90, 620, 640, AsOne(Pic(Luggage, 200, -110, 660), Pic("🥕", 170, -190, 150)),
                    Group("rolling", 0, 0, 0, 0, Pic(Luggage, 200, -110, 660), Pic("🥕", 170, -190, 150), Friend("rabbit", 170, Pose.Cheer, .54f, 140)).Moves(90, 0, .1f, 1).Moves(0, 0, 1.2f)),
                Other("tractor", "🚜", 780, -230, 330)), "That one's mine, with the carrot on it."),
            new("They look into your bag and ask about the pan.", "security", Hall(Place.Beach, Mood.Day, null,
                Spot("departure", -600, 320, 560, 240, Flying(-600, 320, 540), Flying(-600, 320, 540)),
                Pic("scenery/waiting seats", -650, -250, 600),
                Spot("sleep", -650, -200, 520, 330, Friend("panda", -650, Pose.Sleep, .58f, -318), Friend("panda", -650, Pose.Sleep, .58f, -318)),
                Spot("security", 270, -30, 1240, 800, AsOne(Pic("security-gate", -50, -20, 780), Friend("fox", -50, Pose.Shoulders, .8f, -345).Feels(Feeling.Shy),
                    Box(400, -340, 400, 130, 30, "#6B7488", "#454D60"), Box(400, -282, 400, 34, 12, "#8D97AD"), Pic("open-suitcase", 400, -130, 380).Floating(),
                    Friend("👮🏽‍♀️", 750, Pose.Hold, 1, -400, "frying-pan")),
                    View(Place.Kitchen, 1.6f, Mood.Evening, Friend("fox", -380, Pose.Hold, 1.4f, -400, "frying-pan").Feels(Feeling.Proud), Table(400, 800), Pic("🥞", 400, -30, 560)))), "\"It's for pancakes,\" said Fox at security. And it was!"),
        }.Select(asked => asked.CoveredByItsAnswer())]));
    }

    public Node V3()
    {
        const string pilot = "👩🏻‍✈️", cook = "👨🏻‍🍳", baby = "👶🏻";
        const float ground = -400, left = -700, right = 700;
        Node Stands(string who, float x, Pose pose = Pose.Stand, Sprite? holds = null) =>
            Friend(who, x, pose, who switch { baby => 1.3f, "snail" => 1.7f, cook => 1, pilot => 1.05f, _ => 1.15f }, ground, holds);
        // The rollers carry everything into the machine, as the arrow says.
        static Node Rolls(Node? luggage = null) => AsOne(
        [
            Box(640, -365, 320, 90, 20, "#8D97AD", "#6B7488"), .. SideBySide(3, 92).Select(x => Oval(x + 610, -322, 84, 84, "#FFFFFF", "#B4C0D6")), Box(640, -262, 330, 40, 18, "#454D60", "#2A3042"),
            luggage, Box(845, -100, 200, 620, 50, "#8FA8E8", "#5B78C4"), Box(845, 70, 170, 150, 24, Color.Yellow), Cut("M -70 -18 H 4 V -54 L 74 0 L 4 54 V 18 H -70 Z", 8, "#3B4D8C").At(845, 70),
        ]);
        Node belt = Rolls(),
            gate = Pic(Gate, left + 90, -56, 700), nightGate = Pic(NightGate, left + 90, -56, 700);
        // How large each picture is so that all things are equally wide, and how far up its middle lies.
        Dictionary<string, (Sprite Picture, float Size, float Up)> things = new()
        {
            ["sunglasses"] = ("🕶️", 320, .2f), ["spoon"] = (Spoon, 430, .49f), ["bear"] = ("🧸", 380, .45f), ["newspaper"] = ("📰", 360, .42f), ["scarf"] = ("🧣", 340, .42f), ["cake"] = ("🍰", 380, .42f),
            ["suitcase"] = ("🧳", 490, .46f), ["boarding pass"] = (Ticket, 320, .27f),
        };
        // Whatever is lost waits where people wait.
        static Node Carousel() => AsOne(Box(0, -330, 960, 190, 95, "#6B7488", "#454D60"), Box(0, -262, 930, 60, 30, "#9AA5BC", "#7E88A0"));
        static Node CafeTable() => AsOne(Box(0, -350, 90, 180, 20, "#B98552", "#8A5A3C"), Oval(0, -410, 420, 60, "#B98552", "#8A5A3C"), Oval(0, -280, 1120, 130, "#FFFFFF", "#F5C6CF"));
        static Node Seats() => Pic("scenery/waiting seats", 0, -133, 1212);
        static Node Sledge() => AsOne(Box(-330, -345, 36, 90, 8, "#94622F"), Box(330, -345, 36, 90, 8, "#94622F"), Box(0, -398, 1010, 28, 14, "#8793AE", "#5C667E"), Box(0, -300, 960, 56, 20, "#F2545E", "#C9323F"));
        static Node Crates() => AsOne(SideBySide(3, 320).Select(x => AsOne(Box(x, -335, 310, 130, 12, "#D98B4C", "#A9652F"), Box(x, -335, 290, 14, 4, "#8A4F22"))));
        List<(Node Page, Node Then)> come = [];
        Errand[] errands =
        [
            Told("mei", "Today we help at the airport.", Hall(Place.Snow, Mood.Day, Jet(-20, 60, 900), Pic(Luggage, 400, -90, 720), Friend("mei", -360, Pose.Beckon, 1.3f, -410, wears: "peaked-cap"))),
            Task(Hall(Place.Snow, Mood.Day, Flying(-310, 330, 520)), Table(), ["Give Snail her boarding pass, and put her suitcase on the belt!"], "Snail may go. It takes her two hours to get to the gate.", "bear",
                Hall(Place.Snow, Mood.Day, null, Pic(Gate, 560, 0, 800), Friend("snail", -420, Pose.Stand, 2, -400).FacingRight().Moves(-360, -400, .1f, 4)),
                ("boarding pass", "Snail", Stands("snail", left, Pose.Wave), AsOne(Stands("snail", left, Pose.Cheer), Pic(Ticket, left, -330, 300))), ("suitcase", "belt", belt, Rolls(Pic("🧳", 590, -90, 330).Moves(845, -90, .3f, 1.2f)))),
            Task(View(Place.Restaurant, 1.4f, Mood.Day), CafeTable(), ["Look what people have lost!", "Sunglasses for the pilot, and a spoon for the cook!"], "Now the sun may come.", "cake",
                View(Place.Beach, 1.5f, Mood.Day, Pic("🌞", 560, 290, 420).Floating(), Stands(pilot, -440, Pose.Cheer).OnFace(Pic("🕶️", 0, 0, 0), 0, .75f), Friend(cook, 160, Pose.Eat, 1, ground, "🥄").Feels(Feeling.Yummy), Pic("🍨", 600, -240, 400)),
                ("sunglasses", "pilot", Stands(pilot, left, Pose.Eyes), Stands(pilot, left, Pose.Cheer).OnFace(Pic("🕶️", 0, 0, 0), .1f, .75f)), ("spoon", "cook", Stands(cook, right, Pose.Shoulders), Stands(cook, right, Pose.Hold, "🥄"))),
            Told("jun", "A loudspeaker! Flight four has been delayed by half an hour.", Hall(Place.Snow, Mood.Day, null, Written(500, 260, "Flight 4", "+ 30 minutes", Color.Red).Sized(.92f), Loudspeaker(-150, 250), Friend(baby, 380, Pose.Cry, 1, -400), Friend("jun", -620, Pose.Ears, 1.3f, -410))),
            Task(Hall(Place.Snow, Mood.Day, null), Seats(), ["Bring the baby a bear and Grandpa a newspaper!"], "Now it's quiet. Even Grandpa.", "spoon",
                Hall(Place.Snow, Mood.Night, null, Pic("scenery/waiting seats", 60, -100, 1500), Friend("grandpa", -430, Pose.Sit, 1.15f, -400, "📰").Feels(Feeling.Asleep), Friend(baby, 380, Pose.Sit, 1.15f, -250, "🧸").Feels(Feeling.Asleep), Pic("💤", -140, 400, 190).Floating()),
                ("bear", "baby", Stands(baby, left, Pose.Cry), Stands(baby, left, Pose.Hold, "🧸").Feels(Feeling.Laughs)), ("newspaper", "Grandpa", Stands("grandpa", right, Pose.Shoulders), Stands("grandpa", right, Pose.Hold, "📰").Feels(Feeling.Asleep))),
            Task(Hall(Place.Snow, Mood.Day, Pic("🚁", 320, 330, 330).Floating().Bobs(0, 30, .2f, 1)), Table(85, 790), ["The spoon goes onto the belt, and the pass to the gate."], "The spoon is clean, says the machine.", "scarf",
                Hall(Place.Snow, Mood.Day, null, Box(0, 60, 1300, 800, 90, "#8FA8E8", "#5B78C4"), Box(0, 60, 1140, 640, 50, "#1E3A5C", "#14283F"), Pic("🥄", 0, 60, 620).Floating(), Pic("✨", 300, 220, 220).Floating().Comes(.3f), Pic("✨", -300, -60, 180).Floating().Comes(.6f)),
                ("boarding pass", "gate", gate, AsOne(gate.Copy(), Pic(Ticket, left + 90, -150, 330).Floating())), ("spoon", "belt", belt.Copy(), Rolls(Pic("🥄", 590, -120, 270).Moves(845, -120, .3f, 1.2f)))),
            Told("mei happy", "Very good! Now everybody is in a hurry.", Hall(Place.Snow, Mood.Day, null, Friend(cook, 640, Pose.Run, .9f, -400), Friend(pilot, 60, Pose.Run, 1.05f, -400), Friend("grandpa", -560, Pose.Run, 1.2f, -400))),
            Task(View(Place.Snow, 1.4f, Mood.Snow), Sledge(), ["Jun's neck is cold, and Grandpa is hungry."], "Don't mix them up, Grandpa!", "newspaper",
                View(Place.Snow, 1.9f, Mood.Snow, Friend("jun", -400, Pose.Shrug, 1.4f, -440).Wears(Clothes.Scarf).Feels(Feeling.Surprised), Friend("grandpa", 360, Pose.Eat, 1.3f, -440, "empty hands").Feels(Feeling.Yummy),
                    Scarf()),
                ("scarf", "Jun", Stands("jun", left, Pose.Shoulders).Feels(Feeling.Sad), Stands("jun", left, Pose.Cheer).Wears(Clothes.Scarf)), ("cake", "Grandpa", Stands("grandpa", right, Pose.Beg), Stands("grandpa", right, Pose.Eat, "🍰").Feels(Feeling.Yummy))),
            Task(Hall(Place.Snow, Mood.Day, Flying(60, 370, 600)), Carousel(), ["Grandpa needs his suitcase, and the pilot needs her bear."], "Pilots have bears, too.", "sunglasses",
                Cabin(Porthole(560, 120, 1.7f), Seat(-260, 1.3f), Friend(pilot, -260, Pose.Sit, 1.1f, -400, "🧸").Feels(Feeling.Happy)),
                ("bear", "pilot", Stands(pilot, left, Pose.Cry), Stands(pilot, left, Pose.Hold, "🧸").Feels(Feeling.Laughs)),
                ("suitcase", "Grandpa", Stands("grandpa", right, Pose.Shoulders), AsOne(Stands("grandpa", right, Pose.Cheer), Pic("🧳", right - 280, -270, 330)))),
            Task(View(Place.Hills, 1.3f, Mood.Evening, Flying(60, 290, 860, 8)), Crates(), ["The cook needs a boarding pass, and the pilot wants to read."], "First she reads, and then she flies.", "suitcase",
                View(Place.Hills, 1.4f, Mood.Evening, Runway(), Plane(60, cook, "grandpa", "fox"), Friend(pilot, -560, Pose.Hold, 1, ground, "📰")),
                ("boarding pass", "cook", Stands(cook, left, Pose.Beg), Stands(cook, left, Pose.Hold, Ticket)), ("newspaper", "pilot", Stands(pilot, right, Pose.Think), Stands(pilot, right, Pose.Hold, "📰"))),
            Task(Hall(Place.Snow, Mood.Night, null), Table(85, 790), ["Bring the cake to the gate, and a spoon to Grandpa!"], "He was faster than the plane.", "bear",
                Hall(Place.Snow, Mood.Night, null, Pic(NightGate, -480, 0, 900), Friend("grandpa", 380, Pose.Eat, 1.4f, -440, "🍰").Feels(Feeling.Yummy)),
                ("cake", "gate", nightGate, AsOne(nightGate.Copy(), Pic("🍰", left + 90, -200, 300))), ("spoon", "Grandpa", Stands("grandpa", right, Pose.Beg), Stands("grandpa", right, Pose.Hold, "🥄").Feels(Feeling.Yummy))),
            Told("mei proud", "Ready for departure. Thank you, crew!", FromOutside(Mood.Evening, [.. new[] { (pilot, .9f), (cook, .85f), ("grandpa", 1f) }.Zip(SideBySide(3, 410), (who, x) => Pane(x + 325, 340, Friend(who.Item1, 0, Pose.Wave, who.Item2, -400))),
                Friend("mei", -650, Pose.Wave, 1.25f, -420, wears: "peaked-cap")])),
        ];
        var part = new C12_L12_V3 { dragMode = ITemDragDropMode.ReturnDragDropTrans, bigProblems = [.. errands.Select(e => e.Asked)] }.Runs(Place.Airport, errands);
        foreach (var (page, then) in come) page.Add(Later("right", then));
        return part;

        // It is knitted from Jun's neck to Grandpa's mouth, and its fringe hangs out there.
        static Node Scarf()
        {
            static Vector2 Along(float t) => Vector2.Lerp(Vector2.Lerp(Vector2.Lerp(new(-350, -105), new(-200, -270), t), Vector2.Lerp(new(-200, -270), new(140, -260), t), t),
                Vector2.Lerp(Vector2.Lerp(new(-200, -270), new(140, -260), t), Vector2.Lerp(new(140, -260), new(376, 44), t), t), t);
            return AsOne(
            [
                .. SideBySide(5, 20).Select(x => Box(392 + x, 4, 13, 110, 6, "#E0243F", "#B81832")),
                Stroke("M -350 105 C -200 270 140 260 376 -44", 92, "#E0243F", "#C51C38"),
                .. Enumerable.Range(1, 33).Select(i =>
                {
                    var (at, on) = (Along(i / 34f), Along((i + 1) / 34f));
                    var turned = MathF.Atan2(on.Y - at.Y, on.X - at.X) * 180 / MathF.PI;
                    return Group("stitch", at.X, at.Y, 0, 0, SideBySide(3, 29).Select(y => Box(0, y, 13, 24, 6, "#FF5A70", "#EE3B55").Turned(y == 0 ? 24 : -24))).Turned(turned);
                }),
            ]);
        }

        Node Lies(string name, float x, float smaller)
        {
            var (picture, size, up) = things[name];
            size *= smaller;
            var home = Home(Loose(name, picture, size), x, -270 + size * up);
            home.Get<Shape>()!.Color = Color.Clear;
            home.Get<Surface>()?.Enabled = false;
            return home;
        }

        static Errand Told(string who, string line, Node page) => new(LinedDragScenes.Asked(who, [line], ""), page);

        // When both have got theirs, one sees what has come of it.
        Errand Task(Node place, Node stand, string[] lines, string reply, string other, Node then, params (string Thing, string Place, Node Before, Node After)[] needs)
        {
            // The right things lie elsewhere each time.
            // Beside a gate all of them are small.
            var (apart, aside, smaller) = needs.Any(n => n.Place == "gate") ? (262, 85, .8f) : (320, 0, 1);
            string[] names = [.. needs.Select(n => n.Thing).Append(other).OrderBy(name => (name.Length * 7 + lines[0].Length * 5 + name[^1]) % 11)];
            come.Add((place, then));
            return new(LinedDragScenes.Asked("mei", lines, string.Join(',', needs.Select(n => $"{n.Thing},{n.Place}")), ("mei", reply)), place.With([stand, .. needs.Select(n => n.Before)]))
            {
                Places = [.. needs.Select((n, i) => Errands.Lacking(n.Place, n.Thing, i == 0 ? left : right, -60, 520, AsOne(), [new Instead { of = n.Before }, n.After]))],
                Lying = [.. names.Zip(SideBySide(names.Length, apart), (name, x) => Lies(name, x + aside, smaller))],
            };
        }
    }

    /// <summary>A platform in the open country, without a train.</summary>
    static Node Platform(Mood hour, Node? train, params IEnumerable<IPiece?> with)
    {
        Color Seen(Color color) => hour == Mood.Night ? color.Mix("#2B3A7A", .62f) : color;
        return AsPage(
        [
            Landscape(new(Place.Meadow, hour), 1.5f, 0, 200),
            AsOne(SideBySide(14, 145).Select(x => Box(x, -105, 34, 90, 6, Seen("#9A6B45"), Seen("#7A4E2E")))), Box(0, -80, 2000, 16, 0, Seen("#DCE4F0"), Seen("#8793AE")), train,
            Box(0, -350, 2000, 400, 0, Seen("#D9C7B0"), Seen("#B9A286")), Box(0, -160, 2000, 24, 0, Seen("#FFE27A")), .. with,
        ]);
    }

    /// <summary>Five days hang beside the rails: Snail is here today, and her train comes at the end.</summary>
    static Node Week() => AsOne(
    [
        Box(-860, -40, 26, 500, 8, "#6B7488", "#454D60"), Box(-230, -40, 26, 500, 8, "#6B7488", "#454D60"), Box(-545, 210, 720, 250, 30, "#3B4D8C", board),
        .. new (string Name, Sprite? Seen)[] { ("Tue", "🐌"), ("Wed", null), ("Thu", null), ("Fri", "🚆") }.Zip(SideBySide(4, 172), (day, x) => AsOne(
            Box(x - 545, 210, 160, 215, 20, day.Seen is null ? "#DCE4F0" : "#FFE27A"), Text(day.Name, 62, x - 545, 272, 158, weight: 800), day.Seen is null ? null : Pic(day.Seen, x - 545, 170, 125).Floating())),
    ]);

    public Node V4()
    {
        var first = new C12_L12_V4_1();
        var cards = first.Row([("early", null), ("on time", null), ("late", null)],
            ("The train left at five, and Bear came at ten past.", "late", "Bye-bye, train! Bye-bye, Bear!"),
            ("Her train goes on Friday, and today is Tuesday.", "early", "Snail has packed breakfast for four days."),
            ("\"I'll be there at nine,\" it said. And here it is!", "on time", "Good morning, dear bus!"));
        foreach (var (i, card) in cards.Index())
        {
            (card.Position, card.Scale) = (new(385 + (i - 1) * 372, -222), new(1.55f));
            card["face"]["text"].Position = new(0, -66);
            card.Add(Pic($"bear who is {card.Name}", 0, 26, 186).Floating());
        }
        var pictures = Scene(first,
            WithEachQuestion(
                Platform(Mood.Evening, AsOne(Pic("scenery/train", 1250, 60, 1500).Floating().Moves(1500, 60, .4f, 3), Pic("💨", 480, -30, 200).Floating()), Friend("bear", -600, Pose.Run, 1.3f, -390).FacingRight(),
                    Box(60, -150, 34, 480, 12, "#6B7488", "#454D60"), Clock(5, 10, 60, 5, 370), Box(60, -270, 400, 150, 30, "#3B4D8C", board), Pic("🚆", -60, -270, 110).Floating(), Text("5:00", 90, 80, -270, 240, color: Color.Yellow, weight: 800)),
                Platform(Mood.Day, null, Week(), Pic("bench", 260, -150, 900), Friend("snail", 260, Pose.Read, 1.3f, -222),
                    Pic("open-suitcase", -480, -190, 540), AsOne(SideBySide(4, 80).Select(x => Pic("🥐", x - 480, -172, 160).Floating()))),
                View(new(Place.Street), 1.3f, 0, 60, Pic("🚌", -380, -60, 900), Friend("bear", 290, Pose.Wave, .9f, -400), Box(720, -200, 34, 420, 12, "#6B7488", "#454D60"), Clock(9, 0, 720, 0, 380))),
            Group("cards", 0, 590, 0, 0, cards),
            HappensNow(cards,
                Platform(Mood.Evening, AsOne(Pic("scenery/train", 1000, 70, 1700).Floating(), Friend("mouse", 420, Pose.Wave, .75f, 215)).Moves(400, 0, .6f, 3), Friend("bear", -480, Pose.Wave, 1.4f, -400)),
                Platform(Mood.Night, null, Pic("🌙", -640, 330, 230).Floating(), Pic("bench", 260, -150, 900), Friend("snail", 260, Pose.Eat, 1.3f, -222, "🥐"),
                    Pic("open-suitcase", -480, -170, 620), AsOne(SideBySide(3, 92).Select(x => Pic("🥐", x - 480, -150, 180).Floating()))),
                View(new(Place.Street), 1.5f, 0, 60, Pic("🚌", -330, 0, 1050), Friend("bear", 520, Pose.Cheer, 1.3f, -400), Pic("❤️", 210, 330, 170).Floating().Comes(.4f))));
        // The hands bring it: with every tap it is a little nearer.
        (string Line, (int Hour, int Minute) From, (int Hour, int Minute) To, string[] Times, string Reply, float Post, int Arm, Node There, Node Comes, Vector2 Arrives, Node Waits, Node Then)[] asked =
        [
            ("The train is late. It comes at ten past two.", (2, 0), (2, 10), ["1:50", "2:10", "2:30"], "Ten past two. Time for an ice cream!", 20, 1,
                Platform(Mood.Day, null), Pic("scenery/train", 2000, 80, 1900).Mirrored().Floating(), new(620, 80),
                Friend("bear", -620, Pose.Hold, 1.3f, -400, "🍦"), Friend("bear", -620, Pose.Eat, 1.3f, -400, "🍦").Feels(Feeling.Yummy)),
            ("It left at a quarter to three. Turn back the clock!", (3, 0), (2, 45), ["2:45", "2:15", "3:15"], "The train comes back, too. Run, Dad!", 100, -1,
                Platform(Mood.Evening, null), Pic("scenery/train", -1900, 80, 1900).Mirrored().Floating(), new(-500, 80),
                Friend("dad", 660, Pose.Cry, 1.2f, -400).Feels(Feeling.Sad), Friend("dad", 640, Pose.Run, 1.2f, -400)),
            ("A sheep! The bus can't go until five past five.", (5, 0), (5, 5), ["4:55", "5:50", "5:05"], "The sheep says sorry.", -440, 1,
                View(Place.Street, 1.4f, Mood.Day), Pic("🚌", 640, -110, 900), new(250, -110),
                Friend("🐑", -40, Pose.Sit, 1.2f, -400), Friend("🐑", -720, Pose.Bow, 1.1f, -400)),
            ("The wind helps! The boat comes at ten to four.", (4, 0), (3, 50), ["4:10", "3:50", "4:50"], "Ten minutes early! Thank you, wind!", 660, -1,
                Sea(Pic("blowing-cloud", -700, 190, 460).Floating().Bobs(20, 0, .1f, .5f)), AsOne(Pic("⛵", 0, 0, 620).Floating(), Flat("water", 0, -330, 3000, 240, "#2F9BE8", 0)).At(-420, 110), new(-165, 110),
                AsOne(Jetty(620, 760), Friend("mouse", 315, Pose.Eyes, 1, -290)), AsOne(Jetty(620, 760), Friend("mouse", 315, Pose.Cheer, 1, -290))),
            ("Where's Panda's cap? We fly at a quarter to seven.", (6, 30), (6, 45), ["6:45", "6:15", "7:15"], "His cap is on his head!", 700, -1,
                View(Place.Hills, 1.2f, Mood.Evening, Runway(), Jet(-130, 30, 1250)), Friend("jun", 330, Pose.Carry, 1, -420, "🧳"), new(0, -420),
                Friend("panda", -560, Pose.Eyes, 1.25f, -420, wears: "peaked-cap"), Friend("panda", -560, Pose.Head, 1.25f, -420, wears: "peaked-cap").Feels(Feeling.Surprised)),
            ("The night train comes at twenty past eight.", (8, 0), (8, 20), ["7:40", "8:40", "8:20"], "Twenty past eight, and Bear is asleep.", -200, 1,
                Platform(Mood.Night, null), Pic("scenery/train", -2000, 80, 1900).Floating().Lit("#A9B4F0"), new(-700, 80),
                AsOne(Pic("bench", 520, -200, 820), Friend("bear", 520, Pose.Sleep, 1.05f, -220)), AsOne(Pic("bench", 520, -200, 820), Friend("bear", 520, Pose.Sleep, 1.05f, -220), Friend("owl", -690, Pose.Shout, 1.2f, -400))),
        ];
        var boards = asked.Select(a => a.Times.Select((time, i) => CardNode(time, 262, 150, a.Post + a.Arm * 290 + (i - 1) * 280, 420)).ToArray()).ToArray();
        var part = new C12_L12_V4
        {
            firstTime = [.. asked.Select(a => new CustomTimer { __hour = a.From.Hour, __minute = a.From.Minute })],
            secondTime = [.. asked.Select(a => new CustomTimer { __hour = a.To.Hour, __minute = a.To.Minute })],
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.To.Hour}:{a.To.Minute:00}"))],
            cards = [.. asked.SelectMany(a => a.Times.Select(time => new Card
            {
                _identifier = time,
                _rightdescription = a.Reply,
                _rightaudio = Spoken(a.Reply),
            }))],
            cardTransList = [.. boards.SelectMany(times => times)],
        };
        foreach (var card in part.cardTransList) card["face"]["text"].Get<Label>()!.FontSize = 100;
        first.next = Later(Scene(part, Group("clocks", 0, 0, 0, 0, asked.Zip(boards, (a, times) =>
        {
            var clock = Clock(a.From.Hour, a.From.Minute, a.Post, 110, 420).Meant();
            a.Comes.Add(new ComesWithTheHands { clock = clock, from = a.From.Hour * 60 + a.From.Minute, to = a.To.Hour * 60 + a.To.Minute, starts = a.Comes.Position, arrives = a.Arrives, waits = a.Waits, then = Later(a.Then) });
            return Group("question", 0, 0, 0, 0,
                [a.There, a.Comes, Box(a.Post, 30, 34, 800, 12, "#6B7488", "#454D60"), Box(a.Post + a.Arm * 290, 420, 870, 180, 40, "#3B4D8C", board), clock, a.Waits, a.Then, .. times]);
        }).Select((page, i) => i == 0 ? page : Later(page)))));
        return Scene(new Stages(), new Backdrop(Place.Station, Mood.Evening), pictures, first.next);
    }

    public Node V5()
    {
        (string Name, Sprite Inside)[] luggage =
        [
            ("suitcase with gloves", Gloves),
            ("box with a dog", "🐕"),
            ("suitcase with a map", Museums),
            ("suitcase with a swimsuit", Beach),
            ("suitcase with binoculars", Nets),
        ];
        // Each belt ends in another part of the world.
        (string Name, Backdrop There, Node Waits)[] belts =
        [
            ("sea", new(Place.Beach), Friend("🦀", 45, Pose.Wave, .6f, -230)),
            ("snow", new(Place.Snow), Friend("🐧", 45, Pose.Wave, .6f, -230)),
            ("jungle", new(Place.Jungle), Friend("🐒", 45, Pose.Wave, .6f, -230)),
            ("city", new(Place.Street), AsOne(Pic("🏛️", 0, 10, 310).Floating(), Friend("🐦", 75, Pose.Wave, .5f, -230))),
        ];
        static Node Open(Sprite inside, float x, float y, float size) => Group("open", x, y, 0, 0,
            Pic(inside.Name == "🐕" ? "open-box" : "open-suitcase", 0, 0, size), Pic(inside,
                0,
                size * (inside.Name == "🐕" ? .3f : .2f),
                size * .78f));
        (string Who, string Line, string Answer, string Right, string Wrong)[] asked =
        [
            ("mei", "I've packed my swimsuit and a bucket.", "suitcase with a swimsuit,sea", "Departure for the beach!", "There's no sand there."),
            ("mum", "I've packed my warm purple gloves.", "suitcase with gloves,snow", "Brrr! Have fun!", "Who needs gloves in that place?"),
            ("dad",
                "Mine has binoculars and a butterfly net in it.", "suitcase with binoculars,jungle", "Say hello to the monkey.",
                "Butterflies wouldn't like it there."),
            ("pip",
                "I only need a map of the museums.", "suitcase with a map,city", "Wait, Pip! The bus goes first.",
                "Have you ever seen a museum on a tree?"),
            ("jun",
                "My luggage barks. It wants to dig holes and chase waves.", "box with a dog,sea", "The dog has a better seat than I have.",
                "Waves, remember?"),
        ];
        var part = new C12_L12_V5
        {
            problems = [.. asked.Select(a =>
            {
                var question = a.Who.Asks(a.Line, a.Answer);
                (question._wrongDescription, question._wrongAudio) = (a.Wrong, Spoken(a.Wrong));
                return question;
            })],
            dragItems = [.. luggage.Select(l =>
            {
                var reply = asked.First(a => a.Answer.StartsWith(l.Name, StringComparison.Ordinal)).Right;
                return new Card { _identifier = l.Name, _rightdescription = reply, _rightaudio = Spoken(reply) };
            })],
            dragItemList = [.. luggage.Select(l => Loose(l.Name, Open(l.Inside, 0, 0, 370), 360))],
        };
        PlacesFor(part, [.. belts.Zip(SideBySide(4, 370), (belt, x) => Group(belt.Name, x + 200, 110, 350, 480,
            [
                new Shape { Color = Color.Clear },
                Box(0, 80, 372, 532, 165, "#FFFFFF", "#B9C6DF"),
                Group("window", 0, 80, 340, 500, new Mask { Radius = 150 }, Group("there", 0, 60, 1320, 742, belt.There), belt.Waits),
                Box(0, -190, 350, 110, 30, "#6B7488", "#454D60"),
                Box(0, -142, 350, 26, 10, "#8D97AD"),
                .. luggage.Select(l => Later(l.Name, Open(l.Inside, 0, -50, 230).Moves(-70, -15, .5f, .8f).Grows(.6f, .5f, .8f).With(WrongSign(120)))),
            ]))]);
        Node[] lying = [.. part.dragItemList.Select((thing, i) => Group("lying", i % 2 * 335 - 350, -265, 0, 0, thing))];
        // What has been packed is used where it arrives.
        Node[] there =
        [
            View(Place.Beach, 1.5f, Mood.Day, Friend("mei", -420, Pose.Cheer, 1.35f, -400).Wears(Clothes.Bathing), Friend("🦀", 400, Pose.Cheer, 1.1f, -130), Pic("🪣", 400, -210, 480)),
            View(Place.Snow, 1.4f, Mood.Snow, Friend("mum", -480, Pose.Clap, 1.15f, -400).Dressed(hands: "#8E5BD0"), Friend("🐧", 160, Pose.Jump, 1.2f, -400), Friend("🐧", 620, Pose.Cheer, 1.2f, -400)),
            View(Place.Jungle, 1.6f, Mood.Day, Friend("dad", -460, Pose.Wave, 1.15f, -400), Friend("🐒", 330, Pose.Hold, 1.6f, -400, "binoculars")),
            View(Place.Street, 1.5f, Mood.Day, Pic("🏛️", 540, 70, 720).Floating(), Pic("🚌", 900, -150, 620).Moves(-90, -150, .1f, 1.2f), Friend("pip", -680, Pose.Hold, 1.35f, -420, Museums)),
            View(Place.Beach, 1.8f, Mood.Evening, Pic("⛱️", -300, 60, 900), Friend("🐕", -260, Pose.Sit, 1.4f, -400),
                Box(520, -190, 440, 170, 10, "#A8703C", "#8A5A2E"), Friend("jun", 520, Pose.Cheer, 1.2f, -400).Feels(Feeling.Surprised), Box(520, -290, 470, 250, 14, "#E3AE74", "#C98F52"), Box(520, -290, 60, 250, 0, "#F2D09C"),
                Box(270, -150, 130, 40, 8, "#D9A066").Turned(24), Box(770, -150, 130, 40, 8, "#D9A066").Turned(-24)),
        ];
        foreach (var (page, a) in there.Zip(asked)) part.slotItemList.First(place => a.Answer.EndsWith("," + place.Name, StringComparison.Ordinal))[a.Answer.Split(',')[0]].Add(new ComesAlive { Does = page, Stays = false });
        return On(Place.Airport, Scene(part,
        [
            Hall(Place.Hills, Mood.Day, Flying(-300, 300, 640)),
            Group("belts", 0, 0, 0, 0, new TwoBelts { belts = part.slotItemList }),
            .. part.slotItemList,
            WithEachQuestion(asked.Select(a => Friend(a.Who, -735, Pose.Explain, a.Who is "mum" or "dad" ? .86f : 1.02f, -410))),
            Later(Group("list", 0, 0, 0, 0, asked.Select(_ => Later(AsOne())))),
            FewAtOnce.Of(part.dragItemList, lying, 2),
            .. lying,
            WithEachQuestion(there.Select(page => AsOne(Later(page)))),
        ]));
    }

    // Signs show what each postcard lacks. Their words are only seen by whoever thinks for long or was wrong.
    public Node V6()
    {
        static Node Turning(float x, float y, Node face, Node back) => Group("sign", x, y, 0, 0, new TurnsRound(), Later(back), face);
        static Node Board(float x, float y, float width, Node[] back, string line, string more = "", Color? color = null)
        {
            var height = more == "" ? 220 : 380;
            Node Empty() => AsOne(Box(0, 0, width, height, 40, "#3B4D8C", board));
            return AsOne(Hangs(width / 3).At(x, y), Turning(x, y,
                Empty().With(Text(line, 116, 0, more == "" ? 0 : 80, width - 40, color: more == "" ? Color.Yellow : Color.White, weight: 800), Text(more, 126, 0, -80, width - 40, color: color ?? Color.Yellow, weight: 800)),
                Empty().With(back)));
        }
        static Node[] Shows(params Sprite[] pictures) => [.. pictures.Zip(SideBySide(pictures.Length, 390), (picture, x) => Pic(picture, x, 0, 320).Floating())];
        Node pile = AsOne(Pic(Luggage, 200, -110, 660).Mirrored(), Friend("fox", 200, Pose.Sit, .58f, 120));
        Node Pass(params Node[] written) => AsOne([Box(0, 0, 900, 520, 50, "#FFFDF5", "#E6ECF6"), Box(0, 200, 900, 120, 40, Color.Blue), .. written]);
        var part = WrittenSheets.Of(new C12_L12_V6(), new C_Btn_Submit1(), Place.Island, hints: true,
            ("", ["The [departure] is at 2:45 from [gate] seven."], Led(Hall(Place.Desert, Mood.Day, null), [Board(330, 190, 900, Shows(Leaves, Gate), "departure 2:45", "gate 7"), Friend("pip", -520, Pose.Ask, 1.5f, -440)],
                View(new(Place.Hills), 1.2f, 0, 60, Runway(), Clock(2, 45, -700, 260, 320), Flying(200, 60, 1200, 14).Moves(260, 140, .1f, 1.6f), Friend("pip", -700, Pose.Wave, 1, -420))), ""),
            ("", ["It has been [delayed] by ten minutes."], Led(Hall(Place.Desert, Mood.Evening, null), [Board(-380, 190, 900, [Text("Flight 7", 116, 0, 80, 860, color: Color.White, weight: 800), Text("+ 10 min", 126, 0, -80, 860, color: Color.Red, weight: 800)], "delayed", "10 minutes", Color.Red), Friend("bear", 480, Pose.Shoulders, 1.45f, -440)],
                View(Place.Restaurant, 1.5f, Mood.Evening, Friend("bear", 380, Pose.Juggle, 1.25f, -400, "🍩"), Friend("mouse", -420, Pose.Clap, 1.1f, -400))), ""),
            ("", ["At [security] they found a [pan]."], Led(Hall(Place.Desert, Mood.Day, null),
                [Board(420, 190, 900, Shows("security-gate", "frying-pan"), "security", "pan"), Friend("👮🏽‍♀️", -640, Pose.Point, 1.1f, -420).FacingRight(), Friend("fox", -180, Pose.Shoulders, 1.1f, -420, wears: "frying-pan").Feels(Feeling.Shy)],
                View(Place.Kitchen, 1.5f, Mood.Evening, Friend("fox", 380, Pose.Hold, 1.4f, -420, "frying-pan").Feels(Feeling.Proud), Friend("👮🏽‍♀️", -440, Pose.Eat, 1.25f, -420, "🥞").Feels(Feeling.Yummy))), ""),
            ("", ["Our [luggage] has a [fox] on top."], Led(Hall(Place.Desert, Mood.Evening, null), [Board(450, 190, 860, Shows("🧳", "🦊"), "luggage", "fox"), pile.Copy().At(-430, 0), Friend("mei", -740, Pose.PointUp, 1, -420)],
                View(Place.Street, 1.4f, Mood.Evening, pile.Copy().Moves(190, 0, .1f, 1.2f), Pic("💨", -40, -280, 260).Floating().Comes(.3f), Friend("mei", -480, Pose.Run, 1.15f, -420).FacingRight())), ""),
            ("", ["Panda has eaten his boarding [pass]."], Led(Hall(Place.Desert, Mood.Night, null),
                [Friend("panda", -480, Pose.Eat, 1.5f, -440, Ticket), Turning(400, 90, Pass(Text("boarding pass", 110, 0, 70, 840, weight: 800), Text("Not to be eaten!", 96, 0, -110, 840, color: Color.Red, weight: 800)), Pic(Ticket, 0, 0, 900).Floating())],
                Pic(NightGate, 480, -40, 800), Friend("panda", -300, Pose.Shrug, 1.4f, -420), XRay(-300, -150), Text("Beep!", 120, 90, 330, 360, color: Color.Yellow, weight: 800).Comes(.6f)), ""),
            ("", ["After our [arrival] we ran to the [sea]."], Led(Hall(Place.Beach, Mood.Evening, Jet(-290, 10, 1050)),
                [Door(640), Board(-300, 400, 420, [Pic(Lands, 0, 0, 200).Floating()], "arrival"), Board(640, 400, 420, [Pic("🌊", 0, 0, 200).Floating()], "sea"), Friend("pip", -700, Pose.Run, 1.2f, -420).FacingRight(), Friend("fox", 170, Pose.Run, 1, -420).FacingRight()],
                View(new(Place.Sea) { Without = Furnishing.All }, 1.9f, -260, 260, Friend("fox", -400, Pose.Cheer, 1.3f, -400).Wears(Clothes.Bathing), Friend("pip", 420, Pose.Cheer, 1.6f, -370).Wears(Clothes.Bathing), Stretched("scenery/sea", 0, -310, 1980, 470)), Pic("💦", 20, 60, 300).Floating().Comes(.2f)), ""));
        foreach (var letters in part.AllBelow<ReadsAlong>()) letters.Begins = true;
        // The line of the longest word is long.
        foreach (var field in part.Below<C12_L12_V6>()!.Node["sheets"][0].AllBelow<InputField>()) field.FontSize = 46;
        return part;

        static Node XRay(float x, float y) => AsOne(
            Oval(x, y, 350, 350, "#FFFFFF", "#A9B4C8"), Oval(x, y, 310, 310, "#1E3A5C"), Pic(Ticket, x, y, 260).Floating(),
            AsOne(new Vector2[] { new(125, 60), new(75, 75), new(130, 10) }.Select(bite => Oval(x + bite.X, y + bite.Y, 76, 76, "#1E3A5C")))).Comes(.2f);

        static Node Door(float x) => AsOne(Box(x, -100, 520, 680, 40, "#FFFFFF", "#C9D3E6"),
            Group("outside", x, -110, 450, 620, new Mask { Radius = 24 }, Group("beach", 0, 230, 1960, 1102, new Backdrop(Place.Beach, Mood.Evening))));
    }

    static Node Porthole(float x, float y, float size, params IEnumerable<Node> seen) => Group("porthole", x, y, 0, 0,
        Box(0, 0, 300, 370, 140, "#FFFFFF", "#C9D3E6"),
        Group("outside", 0, 0, 250, 320, [new Mask { Radius = 115 }, Group("meadow", 0, 60, 1000, 562, new Backdrop(Place.Meadow)), .. seen])).Sized(size);

    /// <summary>So near to a plane that only its windows are seen.</summary>
    static Node FromOutside(Mood hour, params IEnumerable<Node> panes) =>
        View(new(Place.Hills, hour), 1.2f, 0, 60, [Box(0, 130, 2300, 1000, 0, "#FFFFFF", "#D5E1F2"), Box(0, -350, 2300, 60, 0, "#FF9A4A", "#E5622A"), .. panes]);

    static Node Pane(float x, float width, params IEnumerable<Node> inside) => AsOne(
        Box(x, 80, width + 50, 770, Math.Min(width, 700) * .42f, "#E3EAF6", "#A9B9D4"),
        Group("window", x, 80, width, 720, [new Mask { Radius = Math.Min(width, 700) * .4f }, Box(0, 0, width, 720, 0, "#8FCDF5", "#D6F1FF"), .. inside]));

    static Node Seat(float x, float size) => Group("seat", x, -260, 0, 0,
        Box(0, 140, 400, 560, 110, "#5B9BE0", "#3570B0"),
        Box(0, 330, 280, 130, 60, "#FFFFFF", "#DCE6F5"),
        Box(0, -90, 470, 170, 60, "#6FABEA", "#3F7DC0"),
        Box(-220, 0, 80, 260, 40, "#3570B0"),
        Box(220, 0, 80, 260, 40, "#3570B0")).Sized(size);

    /// <summary>Inside the plane.</summary>
    static Node Cabin(params IEnumerable<IPiece?> with) => Named("page", AsOne(
    [
        Box(0, 0, 1920, 1080, 0, "#FFFFFF", "#D5DEEE"),
        Box(0, 545, 1980, 300, 0, "#C3CFE4", "#E8EEF8"),
        Box(0, -480, 1980, 240, 0, "#8FA3BC", "#6F839F"),
        .. with,
    ]));

    public Node V7()
    {
        static IEnumerable<Node> Portholes() => SideBySide(4, 480).Select(x => Porthole(x, 180, .9f));
        static Node Dots() => AsOne(SideBySide(6, 34).Select((x, i) => Oval(x, -104 + i % 3 * 9, 9, 6, "#2A2438"))).Moves(-16, 0, .2f, 4);
        return Story(
            ([("mouse friendly", "Excuse me, my boarding pass says that this is my seat.")],
                Cabin(
                [
                    .. Portholes(),
                    Seat(300, 1.15f), Box(300, 450, 230, 120, 30, "#3B4D8C", board), Text("7A", 100, 300, 450, 220, color: Color.Yellow, weight: 800),
                    Friend("bear", 300, Pose.Sit, 1.25f, -430),
                    Friend("mouse", -430, Pose.Hold, 1.6f, -470, holds: Ticket),
                ])),
            ([("bear shy", "I'm sorry, I can't get up. The seat is coming with me.")],
                Cabin(
                [
                    .. Portholes(),
                    Seat(0, 1).At(430, -110).Turned(-28),
                    Friend("bear", 230, Pose.Bow, 1.35f, -440),
                    Friend("mouse", -600, Pose.Head, 1.3f, -420),
                ])),
            ([("mouse happy", "Then I'll sit on your head. Now I have a window!")],
                FromOutside(Mood.Day, Box(0, -460, 2300, 170, 0, "#D5E1F2", "#B9C8DF"), Pane(0, 900, Friend("bear", 0, Pose.Stand, 1.35f, -800).Looks(0, -8), Friend("mouse", 0, Pose.Sit, .75f, -64).Feels(Feeling.Proud)).Sized(1.15f))),
            ([("bear worried", "Is it far down?")],
                Cabin(
                    Porthole(560, 120, 1.8f, Dots()),
                    Friend("bear", -200, Pose.Eyes, 1.8f, -880),
                    Friend("mouse", -200, Pose.UseATelescope, .48f, 190).FacingRight())),
            ([("mouse surprised", "The cars are as small as ants.")],
                Cabin(Porthole(330, 40, 2.7f, Dots()), Friend("mouse", -520, Pose.Point, 1.8f, -560))),
            ([("bear laughs", "Oh, those are ants. We haven't left yet.")],
                View(new(Place.Meadow), 1.3f, 0, 60,
                    Plane(250, "mouse", "bear", "rabbit"),
                    Group("picnic", 0, 0, 0, 0,
                        [.. SideBySide(4, 210).Select(x => Pic("🐜", x, -290, 190)), Pic("🍞", 0, -130, 330)]).Moves(-230, 0, .3f, 4))));
    }

    public Node V8()
    {
        var cards = new[] { 3, 4, 0, 6, 5, 1, 2 }.Select(i => Words[i]).Pictured();
        const string opening = "Rocket airport, good morning! Answer well, and you'll fly.";
        // With every answer the rocket is higher, and until the next question one sees what that has caused.
        (Node Height, Node? Then, (string Name, float X, Node Looks)[] Answers)[] flight =
        [
            (View(Place.Hills, 1.2f, Mood.Day, Ship(null), Pad(0)), null,
                [("boarding pass", -600, AsOne(Friend("robot", 0, Pose.Hold, 1.3f, -330), Pic(RocketTicket, 0, -110, 440).Floating())), ("luggage", 600, Pic(Luggage, 0, -20, 640))]),
            (View(Place.Hills, 1.5f, Mood.Day, Flies(-620, Pose.Ears)),
                Cabin(Porthole(-640, 150, 1.4f), Seat(-80, 1.2f), Friend("mouse", -80, Pose.Sit, 1.5f, -330).Feels(Feeling.Proud), Box(590, 130, 560, 330, 40, "#FFFDF5", "#E6ECF6"), Text("Seat 1", 170, 590, 130, 540, weight: 800)),
                [("security", -20, Pic(Security, 0, 0, 680)), ("gate", 600, Pic(Gate, 0, 0, 660))]),
            // The suitcases hang on ropes.
            (Above(Mood.Day, 1.8f, -432, Ship(Pose.Shoulders).Sized(.85f).At(380, 120)),
                Above(Mood.Day, 1.5f, -250, Ship(Pose.Hush).Turned(14).At(520, 0), Pic("☂️", -480, 250, 520).Floating(), Pic("frying-pan", -480, -90, 520).Floating(), Friend("🐦", 20, Pose.Cheer, 1.1f, -330)),
                [("boarding pass", -560, AsOne(Friend("🐦", 0, Pose.Cheer, 1.6f, -270), Pic(RocketTicket, 0, -150, 380).Floating())),
                    ("luggage", 380, AsOne([.. new[] { -1, 1 }.Select(side => AsOne(Stroke($"M {side * 150} -40 L {side * 330} 60", 14, "#C98F52"), Pic(side < 0 ? Dyed("🧳", "#3DA66B") : "🧳", side * 340, -170, 350).Floating().Wobbles(7, .2f)))]))]),
            (Above(Mood.Evening, 2, -540, Flies(0, Pose.Eyes)),
                Above(Mood.Evening, 1.6f, -300, Ship(Pose.Cheer).Turned(-72).At(0, 180), Near("long cloud", 0, -270, 1500), Pic(Dyed("🧳", "#3DA66B"), -760, 20, 330).Floating().Turned(-20).Moves(-760, -160, .1f, 4), Pic("🧳", 760, 60, 330).Floating().Turned(14).Moves(760, -120, .1f, 4)),
                [("gate", -580, OnCloud(Pic(NightGate, 0, 20, 620).Floating())), ("security", 580, OnCloud(Pic(Security, 0, 20, 620).Floating()))]),
            (Above(Mood.Evening, 2.4f, -756, Flies(-620, Pose.Think)),
                Above(Mood.Evening, 2.4f, -756, [Ship(Pose.Eyes).Sized(2.8f).At(0, -330), .. new Vector2[] { new(-720, 260), new(-640, -200), new(690, 270), new(740, -190) }.Select((star, i) => Pic("⭐", star.X, star.Y, 330 + i % 2 * 60).Floating().Wobbles(14, .3f + i * .2f))]),
                [("delayed", 0, OnCloud(Box(0, -120, 34, 400, 12, "#6B7488", "#454D60"), Box(0, 100, 600, 430, 40, "#3B4D8C", board), Pic("🌝", 0, 190, 200).Floating(), Text("+ 10 min", 116, 0, 0, 560, color: "#FF6B6B", weight: 800))),
                    ("luggage", 620, AsOne(Pic("☂️", 0, 190, 420).Floating(), Pic("🧳", 0, -110, 380).Floating()).Bobs(0, 40, .2f, 1))]),
            // One rocket leaves the Earth, the other one has come to the moon.
            (View(new(Place.Space), 1.6f, 0, -300),
                View(new(Place.Space), 1.6f, 0, -300, Pic("🌝", -330, 10, 960).Floating(), Pic("🪥", -130, -170, 460).Floating().Wobbles(12, .3f).Wobbles(12, 1), Pic("🫧", -380, -230, 300).Floating(), Ship(Pose.Shoulders).Sized(.85f).At(600, 0)),
                [("arrival", 500, AsOne(Pic("🌕", 0, -60, 600).Floating(), AsOne(Ship(null), Pad(0)).Sized(.5f).At(0, 330))), ("departure", -480, AsOne(Pic("🌍", -60, -60, 600).Floating(), Ship(Pose.Cheer).Sized(.55f).Turned(-28).At(150, 310)))]),
            (View(Place.Space, 1.2f, Mood.Day, Pic("🌍", -40, 370, 250).Floating()),
                View(new(Place.Space), 1.6f, 0, -300, Pic("🌍", -700, -330, 760).Floating(), Pic("🪐", -560, 300, 330).Floating(), Ship(Pose.Cheer).Turned(-52).At(-300, -160).Moves(260, 100, .1f, 1.4f)),
                [("luggage", -500, AsOne(Pic(Luggage, 0, -40, 600), Friend("robot", -20, Pose.Sit, .5f, 170))), ("arrival", 460, AsOne(AsOne(Ship(Pose.Cheer), Pad(0)).At(0, 70), Pic("💨", -390, -250, 230).Floating().Mirrored(), Pic("💨", 390, -250, 230).Floating()))]),
        ];
        var part = new C12_L12_V8
        {
            obj =
            [
                .. flight.Select((at, i) => i == 0 ? at.Height : Later(at.Height.With(Named("then", AsOne(new UntilNextQuestion(), at.Then))))),
                Later(View(Place.Space, 1.2f, Mood.Day, AsOne(Ship(null), Pad(0)).Sized(.75f).At(600, -60), AsOne(Friend("mouse", 90, Pose.Wave, 1.4f, -380), Oval(90, -100, 650, 670, "#DDF1FF14", "#A9D8FF2C").Edged(12, "#F4F8FFD0")).Bobs(0, 70, .2f, 1.2f), Pic("🧀", -520, -200, 480).Floating())),
            ],
        };
        part.Knows([.. cards.Select(c => (c.Name, (Sprite?)c.Picture))],
            ("This says which seat is yours.", "boarding pass", "Seat one. There's only one.", ""),
            ("Beep, beep! Who looks for pans?", "security", "Out goes the pan! Silence.", ""),
            ("We're too heavy! Throw out the suitcases!", "luggage", "Now we're as light as a cloud.", ""),
            ("Look for the door with a number.", "gate", "Mind the stars, please.", ""),
            ("Wait! The moon isn't ready. We're ten minutes late.", "delayed", "The moon is brushing its teeth.", ""),
            ("All engines on! We're leaving the Earth.", "departure", "Three, two, one, whoosh!", ""),
            ("Soft, softer, bump! Welcome to the moon!", "arrival", "It smells of cheese.", ""));
        part.cardTransList = [.. cards.Select(c => Group(c.Name, 0, 0, 640, 640,
            new CardIdentifier { _identifier = c.Name },
            new Shape { Color = Color.Clear },
            Later(Group("right", 0, 0, 640, 640, new Sparkling())),
            WrongSign(230)))];
        return On(Place.Hills, Scene(part,
        [
            Group("rocket", 0, 0, World.Width, World.Height, part.obj.SkipLast(1)),
            part.obj[^1],
            Later("fall", AsOne(Pic("🚀", 0, 300, 560).Turned(-135).Moves(0, -160, .1f, 1.2f))),
            Group("room", 0, 0, 0, 0, new ClearsTheSky()),
            Group("scenes", 0, 0, 0, 0, StandsInScenes.With(part.cardTransList, flight.SelectMany((at, i) => at.Answers.Select(one => (i, one.Name, new Vector2(one.X, -70), 1f, one.Looks))))),
            .. part.cardTransList,
        ])).In(Mood.Evening).After(([("robot friendly", opening)],
            View(Place.Hills, 1.3f, Mood.Day, Ship(Pose.Wave).At(260, 0), Pad(260), Friend("robot", -460, Pose.Wave, 1.25f, -400))));

        static Node Above(Mood hour, float zoom, float down, params IEnumerable<IPiece?> with) =>
            View(new(Place.Hills, hour) { Without = Furnishing.All }, zoom, 0, down, [.. SideBySide(3, 620).Select(x => Near("long cloud", x, -420, 760)), .. with]);

        static Node Flies(float x, Pose pilot) => Ship(pilot).Sized(.88f).At(x, -30);

        static Node OnCloud(params IEnumerable<Node> stands) => AsOne([.. stands, Near("long cloud", 0, -290, 660)]);

        static Node Pad(float x) => AsOne(Box(x, -390, 620, 170, 40, "#A9B3C9", "#7E88A0"), Box(x, -312, 640, 34, 16, Color.Yellow));

        static Node Ship(Pose? pilot) => Group("ship", 0, 0, 0, 0, Pic("🚀", 0, 20, 800).Turned(45).Floating(), Window(0, 130, 280, pilot));

        static Node Window(float x, float y, float size, Pose? pilot) => Group("window", x, y, 0, 0,
            Oval(0, 0, size, size, "#FFFFFF", "#A9B4C8"),
            Group("pane", 0, 0, size * .84f, size * .84f, new Mask { Radius = size * .42f }, Box(0, 0, size, size, 0, "#6CC3F5", "#D6F1FF"), pilot is { } does ? Friend("mouse", 0, does, size / 430, -size * .75f) : null));
    }

    /// <summary>Three things stand or hang in each scene, and the one that the sentence lacks is touched itself.</summary>
    public Node V9()
    {
        const float ground = -400;
        static Node Hung(Sprite board) => AsOne(Hangs(150).At(0, 480), Pic(board, 0, 290, 470).Floating());
        // Each stands behind the sign with its word.
        static Node Look(string word) => word switch
        {
            "leave" => AsOne(Pic("🚢", -20, 255, 530).Floating(), Oval(-20, 76, 490, 24, "#E3F6FF")),
            "delayed" => Hung(Delayed),
            "departures" => Hung(Rising),
            "arrivals" => Hung(Landing),
            "gate" => Pic(Gate, 0, 290, 480),
            "luggage" => AsOne(Pic(Dyed("🧳", "#3DA66B"), -60, 270, 450), Pic("⭐", -60, 240, 130).Floating(), Friend("🐥", 150, Pose.Wave, .5f, 60)),
            "security" => AsOne(Friend("👮🏻", 145, Pose.Stand, .46f, 60).Looks(-8), Pic(Scanner, -65, 245, 380)),
            "pass" => AsOne(Friend("mei", 0, Pose.Hold, .8f, 60, wears: "peaked-cap"), Pic(Ticket, 0, 175, 360).Floating()),
            "quarter" => AsOne(Box(0, 130, 34, 130, 12, "#6B7488", "#454D60"), Clock(2, 45, 0, 330, 400)),
            _ => Pic("seat-belt", 0, 270, 460),
        };
        (string Line, string Choices, Node Land, Node Waits, Node[] Then)[] asked =
        [
            ("What time does the boat [leave]? At a quarter to nine.", "luggage, pass, leave", Sea(), AsOne(Jetty(-300, 1460), Friend("rabbit", -760, Pose.Ask, .95f, -290)),
                [Sea(Pic("🚢", 300, 70, 640).Floating().Moves(240, 70, .1f, 3)), Oval(280, -84, 700, 26, "#E3F6FF"), Pic("💨", 700, -10, 210).Floating(), Jetty(-660, 760), Box(-400, -100, 30, 320, 12, "#6B7488", "#454D60"), Clock(8, 45, -400, 150, 330), Friend("rabbit", -790, Pose.Wave, .9f, -290)]),
            ("It has been [delayed] by ten minutes, so we can buy sandwiches.", "security, gate, delayed", Hall(Place.Beach, Mood.Day, null), AsOne(Friend("bear", -750, Pose.Think, 1, ground), Thinks("🥪", -570, 330, 330)),
                [View(Place.Restaurant, 1.5f, Mood.Day, Friend("bear", -400, Pose.Eat, 1.35f, ground, "🥪"), Table(440, 840), Pic("🥪", 250, -130, 330).Comes(.2f), Pic("🥪", 630, -130, 330).Comes(.5f))]),
            ("The board with the rising plane shows all [departures].", "departures, security, arrivals", Hall(Place.Hills, Mood.Evening, Flying(-640, 300, 520)), Friend("pip", -750, Pose.PointUp, 1.1f, ground),
                [View(Place.Hills, 1.4f, Mood.Evening, Runway(), Flying(60, 20, 1150, 12).Moves(130, 60, .1f, 1.6f), Fence(), Friend("pip", -640, Pose.Wave, 1.2f, ground))]),
            ("Grandma is waiting for us at [arrivals]. She has balloons.", "luggage, arrivals, pass", Hall(Place.Snow, Mood.Day, null), AsOne(Pic("🎈", -840, 260, 230).Floating(), Pic("🎈", -600, 270, 230).Floating(), Friend("grandma", -730, Pose.Wave, .9f, ground)),
                [Pic("🎈", -480, 60, 320).Floating().Moves(-440, 200, .1f, 2), Pic("🎈", 460, 20, 320).Floating().Moves(500, 160, .1f, 2), Together("pip", Pose.Hug, "grandma", -10, 1.25f, ground), Pic("❤️", -10, 330, 150).Floating().Comes(.2f)]),
            ("Our plane is at [gate] seven.", "gate, departures, security", Hall(Place.Desert, Mood.Day, null), Friend("snail", 790, Pose.Ask, 1.05f, ground),
                [Pic(Gate, -300, 10, 860).Floating(), Friend("snail", 470, Pose.Cheer, 1.7f, ground)]),
            ("My [luggage] is the green suitcase with the sticker.", "gate, luggage, delayed", Hall(Place.Beach, Mood.Day, null), Friend("mouse", 750, Pose.Think, 1.2f, ground),
                [View(Place.Street, 1.4f, Mood.Evening, Pic(Dyed("🧳", "#3DA66B"), 250, -60, 720), Pic("⭐", 250, -100, 200).Floating(), Friend("mouse", -380, Pose.Cheer, 1.5f, ground))]),
            ("At [security] they looked into my lunch box.", "security, pass, delayed", Hall(Place.Hills, Mood.Night, null), Friend("jun", 750, Pose.Shoulders, 1, ground).Feels(Feeling.Worried),
                [Pic("lunch-box", 310, -190, 480), Friend("👮🏻", -180, Pose.Eat, 1.15f, ground, "🥪").Feels(Feeling.Yummy), Pic("❤️", 120, 230, 140).Floating().Comes(.3f)]),
            ("Show your boarding [pass], please!", "security, departures, pass", Hall(Place.Snow, Mood.Day, null), Friend("panda", -750, Pose.Head, 1.05f, ground),
                [Cabin(Porthole(-640, 150, 1.5f), Seat(-60, 1.2f), Friend("panda", -60, Pose.Sit, 1.2f, ground, Ticket))]),
            ("It's 2:45: it's a [quarter] to three.", "pass, quarter, luggage", View(new(Place.Station), 1.3f, 0, 60), Friend("pip", -750, Pose.Ask, 1.2f, ground),
                [Clock(2, 45, 270, -40, 600), Friend("pip", -330, Pose.Run, 1.35f, ground), Pic("💨", -30, -300, 180).Floating().Comes(.2f)]),
            ("Please fasten your seat [belt]. We're landing now.", "luggage, belt, pass", Cabin(Box(0, -380, 1980, 360, 0, "#A3B5CC", "#6F839F")),
                AsOne([.. SideBySide(4, 480).Select(x => Porthole(x, 130, .9f)), Seat(-725, .8f), Friend("mouse", -725, Pose.Sit, 1, -330).Feels(Feeling.Surprised)]).At(0, 50),
                [
                    // The ground is near.
                    Porthole(450, -20, 1.65f, AsOne(SideBySide(3, 76).Select(x => Pic("🏠", x, -60, 80).Floating()))),
                    Seat(-200, 1.1f), Friend("mouse", -200, Pose.Sit, 1.3f, -340),
                    AsOne(Stroke("M 0 0 L 140 150", 36, "#F4F8FF", "#A9B4C8").At(-265, -60), Box(-130, -215, 76, 62, 16, Color.Red)).Comes(.1f),
                ]),
        ];
        var part = new C12_L12_V9();
        // These scenes fill the stage, so that the sandcastle grows above them.
        var quiz = part.Closes(Place.Beach, Grows.Sandcastle, [.. asked.Select(a => (a.Line, AsPage(Box(0, 0, 1900, 1060, 0, Color.White))))]);
        foreach (var (picture, a) in part.Node["pictures"].Children.Zip(asked)) picture.Add(a.Land.With(Until(a.Waits, a.Then)));
        var few = quiz.Below<FewAtOnce>()!.Node;
        few.Remove(few.Get<FewAtOnce>()!);
        few.Add(StandsInScenes.With(part.cardTransList, asked.SelectMany((a, i) =>
        {
            var aside = a.Waits.Below<Actor>()!.Node.Position.X < 0 ? 190 : -190;
            return a.Choices.Split(", ").Select((word, n) => (i, word, new Vector2((n - 1) * 495 + aside, -310), 1.04f, Look(word)));
        })));
        foreach (var then in quiz.AllBelow<Consequence>().ToArray()) then.Node.Add(new GivesWay { answers = part.cardTransList });
        return quiz.Ends("fox", "We've landed, and all my friends are here!");
    }
}
