using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Who will win the big teddy? Snail's ball rolls until the pins fall asleep.</summary>
public sealed partial class C10_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the funfair", "🎡");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Park,
        Place.Market,
        Place.Park,
        Place.Market,
        Place.Party,
        Place.Playground,
        Place.Hills,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "zarir", "jun", "jun", "zarir", "fox", "zarir", "pip", "pip"];

    public override Word[] Words =>
    [
        new("funfair", "funfair"),
        new("roller coaster", Coaster),
        new("bowling", Bowling),
        new("target", Target),
        new("hit", Hit),
        new("points", "points"),
        new("prize", "prize"),
        new("candy floss", Floss),
    ];

    public override Phrase[] Phrases => [("Will you win the big teddy?", "🧸"), ("I'll try again.", "doing/mei/Throw/⚽"), "How many points have I got?"];

    public override Phrase[] Tale => ["Everybody wants the big teddy.", "Snail's ball rolls so slowly that the pins fall asleep, and fall over."];

    const string Gate = "funfair",
    Hit = "hit",
    Points = "points",
    Prize = "prize",
    Floss = "candy-floss",
    CreamPie = "cream pie",
    Ghost = "ghost house",
    Ticket = "gold ticket",
    Fan = "six tickets",
    TenPoints = "ten points",
    SweetBall = "ball in candy floss",
    BareStick = "bare stick",
    ScaredGhost = "scared ghost",
    ShutEye = "shut eye",
    OpenHat = "open hat",
    HatFront = "front of the hat",
    Coaster = "car on its rails",
    Bowling = "bowling lane",
    Target = "target with rings";

    static readonly Color TrueRed = "#DB1A24", Dark = "#2B2548";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Gate, () =>
        [
            Pic("🎡", 75, 5, 580),
            Pic("🎪", -130, -115, 350),
            Scenic.Cord("#5B4A8C", 9, SideBySide(15, 42).Select(x => new Vector2(x, 205 + x * x * .001f))),
            .. SideBySide(6, 105).Select((x, i) => Scenic.Oval(x, 185 + x * x * .001f, 48, 54, Scenic.Strong[i % 5])),
        ]);
        Sprite.Paint(Coaster, () => [Rails(Hill, -290, 15, 3), Car(Hill, 20, Pic(Doing("panda", Pose.Shout), 0, 300, 470)).Sized(.75f)]);
        Sprite.Paint(Bowling, () => [NearLane, Pins(0, 30, .88f), Pic("🎱", 175, -185, 200)]);
        foreach (var (name, color) in targets)
            Sprite.Paint(name, () =>
            [
                Pill("ring", 0, 0, 580, 580, color),
                Pill("ring", 0, 0, 430, 430, Color.White),
                Pill("ring", 0, 0, 280, 280, color),
                ]);
        Sprite.Paint(Target, () => new (float Size, Color Color)[] { (580, Color.Blue), (440, Color.White), (310, "#FFD54A"), (190, TrueRed) }.Select(ring => Pill("ring", 0, 0, ring.Size, ring.Size, ring.Color)));
        Sprite.Paint(Hit, () => [Pic(Target, 0, 0, 580), Pic("💥", 0, 0, 400), Pic("🥎", 0, 0, 230)]);
        Sprite.Paint(Ticket, () =>
        [
            Scenic.Cut("M -280 -170 L 280 -170 L 280 -55 A 55 55 0 0 0 280 55 L 280 170 L -280 170 L -280 55 A 55 55 0 0 0 -280 -55 Z", 0, "#FFD54A", "#F2A72E"),
            Pic("🎡", -70, 0, 280), Pic("⭐", 145, 0, 130),
        ]);
        Sprite.Paint(Fan, () => SideBySide(3, 200).SelectMany(x => new[] { Pic(Ticket, x, 68, 215), Pic(Ticket, x, -68, 215) }));
        Sprite.Paint(TenPoints, () => [Flat("board", 0, 0, 560, 420, "#2F7D5C", 40), Text("10", 320, 0, 0, 520, color: Color.White, weight: 800)]);
        Sprite.Paint(OpenHat, () => [Crown, Scenic.Oval(0, 190, 560, 140, "#6A6289", "#3D3757"), Scenic.Oval(0, 194, 350, 74, "#1E1A30")]);
        Sprite.Paint(HatFront, () => [Crown, Scenic.Cut("M -280 -190 A 280 70 0 0 0 280 -190 L 175 -194 A 175 37 0 0 1 -175 -194 Z", 0, "#5A5378", "#3D3757")]);
        Sprite.Paint(Points, () =>
        [
            Flat("board", 0, 0, 560, 590, "#2F7D5C", 40),
            .. new (Sprite Who, string Has)[] { ("🐌", "10"), (Doing("mei", Pose.Cheer), "9"), ("🦊", "6") }.Zip([180f, 0, -180], (player, y) =>
                AsOne(Pic(player.Who, -140, y, 165), Text(player.Has, 160, 110, y, 320, color: Color.White, weight: 800))),
        ]);
        Sprite.Paint(Prize, () => [Pic("🧸", 0, -10, 570), Pic("🎀", 0, -40, 210)]);
        Sprite.Paint(Ghost, () =>
        [
            Scenic.Box(0, -110, 420, 370, 16, "#7A5BB5", "#4B3A80"),
            Scenic.Cut("M -270 -60 L 0 -295 L 270 -60 Z", 0, "#3D3168", "#2B2548"),
            .. new[] { -130f, 130 }.SelectMany(x => new[] { Scenic.Oval(x, 0, 90, 100, "#FFE27A"), Scenic.Oval(x, -8, 34, 50, Dark) }),
            Scenic.Box(0, -180, 230, 230, 90, "#1E1A30"),
            Spook(scared: false).Sized(.42f).At(0, -165),
        ]);
        Sprite.Paint("one pin", () => [OnePin(0, 0, .9f)]);
        Sprite.Paint(SweetBall, () => [Pic("🎱", 0, -60, 470), Pic(Floss, 20, 110, 400).Turned(125)]);
        Sprite.Paint(ShutEye, () => [Scenic.Oval(0, 0, 430, 560, "#FF9B49", "#FFAC60"), Scenic.Stroke("M -190 0 Q 0 120 190 0", 62, "#3A2740").At(0, -60)]);
        Sprite.Paint(CreamPie, () =>
        [
            Scenic.Cut("M -280 20 L 280 20 L 200 190 L -200 190 Z", 0, "#F0B565", "#C9853D"),
            .. SideBySide(5, 115).Select(x => Scenic.Oval(x, 20, 170, 150, "#FFFDF6", "#F1DFC8")), .. SideBySide(3, 120).Select(x => Scenic.Oval(x, 95, 170, 140, Color.White, "#F6E7D3")),
            Scenic.Oval(0, 190, 110, 110, "#FF5C72", "#C22F45"),
        ]);
        Sprite.Paint(BareStick, () => [Scenic.Cut("M -42 -290 L 42 -290 L 14 290 L -14 290 Z", 0, "#FFD9EA", "#F08CB8")]);
        Sprite.Paint(ScaredGhost, () => [Spook(scared: true), Pic("💦", 215, 200, 150)]);
    }

    static readonly (string Name, Color Color)[] targets =
    [
        ("red target", TrueRed),
        ("blue target", Color.Blue),
        ("yellow target", Color.Yellow),
    ];

    /// <summary>Whoever lives in the ghost house.</summary>
    static Node Spook(bool scared) => AsOne(
    [
        Scenic.Cut("M -210 250 L -210 -60 C -210 -340 210 -340 210 -60 L 210 250 Q 158 180 105 240 Q 52 300 0 240 Q -52 180 -105 240 Q -158 300 -210 250 Z", 0, Color.White, "#D9E4FF"),
        .. new[] { -200f, 200 }.Select(x => Scenic.Oval(x, scared ? 30 : -40, 90, 130, Color.White, "#DDE7FF")),
        .. new[] { -125f, 125 }.Select(x => Scenic.Oval(x, 15, 80, 50, "#FFC4DE")),
        .. new[] { -80f, 80 }.SelectMany(x => new[] { Scenic.Oval(x, 100, 104, 130, Dark), Scenic.Oval(x + 12, 122, 36, 42, Color.White) }),
        Scenic.Oval(0, -40, scared ? 90 : 130, scared ? 120 : 60, "#7A1F33"),
    ]);

    static Node Crown => AsOne(
        Scenic.Cut("M -178 -190 L -200 210 Q -195 270 -130 280 L 130 280 Q 195 270 200 210 L 178 -190 Z", 0, "#4F4870", "#2B2740"),
        Scenic.Cut("M -182 -110 L -187 -10 L 187 -10 L 182 -110 Z", 0, "#F0525A", "#C23B45"));

    /// <summary>The prize on Snail's shell.</summary>
    static Node OnShell(float x, float size) => Pic(Prize, x + (x < 0 ? -38 : 38) * size, 100 * size, 250 * size);

    /// <summary>The end of an alley.</summary>
    static Node NearLane => AsOne(
        Scenic.Box(0, 0, 596, 590, 60, "#FFC93C"), Scenic.Box(0, 0, 540, 534, 36, "#2B2548", "#453B70"), Scenic.Box(0, -170, 540, 196, 36, "#F3C78F", "#E8AF6C"));

    static Node Pins(float x, float y = -140, float size = .75f) => Group("pins", x, y, 0, 0, Standing(10)).Sized(size);

    /// <summary>They lie flat in rows, so that each can be counted.</summary>
    static Node Fallen(int count, float x, float y, float size, bool asleep = false, int most = 4)
    {
        var rows = (count + most - 1) / most;
        var wide = (count + rows - 1) / rows;
        return Group("fallen", x, y, 0, 0, Enumerable.Range(0, rows).Reverse().SelectMany(row => SideBySide(Math.Min(wide, count - row * wide), 300).Select((along, i) => AsOne(
            Scenic.Oval(0, -52, 290, 50, "#A9764699"),
            (asleep ? Asleep(0, 0, .5f, 0) : OnePin(0, 0, .5f)).Turned((i + row) % 2 == 0 ? 84 : 97)).At(along + row % 2 * 30, row * 118)))).Sized(size);
    }

    /// <summary>The way that a ball takes.</summary>
    static Node Flight(Vector2 from, Vector2 over, Vector2 to) => AsOne(Enumerable.Range(0, 10).Select(i => i / 10f)
        .Select(t => Vector2.Lerp(Vector2.Lerp(from, over, t), Vector2.Lerp(over, to, t), t)).Select(dot => Scenic.Oval(dot.X, dot.Y, 24, 24, "#5B4A8C")));

    /// <summary>A calendar's page.</summary>
    static Node Leaf(string day, float x, float y, float turned) => AsOne(
        Flat("leaf", 0, 0, 370, 270, Color.White, 20), Flat("band", 0, 100, 370, 70, Color.Red, 20), Text(day, 70, 0, -30, 360, color: Color.Ink, weight: 800)).At(x, y).Turned(turned);

    static Node Asleep(float x, float y, float size, float leans) => AsOne(
        OnePin(0, 0, size),
        AsOne(new[] { -34, 34 }.Select(eye => Scenic.Cord("#4A4560", 9 * size, SideBySide(5, 11).Select(along => new Vector2((eye + along) * size, (186 + along * along * .04f) * size)))))).At(x, y).Turned(leans);

    /// <summary>It sees the ball come.</summary>
    static Node Scared(float x, float y, float size) => AsOne(
    [
        OnePin(0, 0, size),
        .. new[] { -34, 34 }.SelectMany(eye => new[] { Scenic.Oval(eye * size, 205 * size, 50 * size, 60 * size, "#C9E6FB"), Scenic.Oval((eye - 6) * size, 203 * size, 28 * size, 36 * size, Dark) }),
        Scenic.Oval(0, 146 * size, 42 * size, 38 * size, Dark),
    ]).At(x, y);

    static Node OnePin(float x, float y, float size) => Group("pin", x, y, 0, 0,
        Scenic.Box(0, -110 * size, 220 * size, 340 * size, 105 * size, Color.White, "#CBD5E8"),
        Scenic.Box(0, 90 * size, 100 * size, 160 * size, 40 * size, Color.White, "#E6ECF6"),
        Scenic.Oval(0, 190 * size, 150 * size, 150 * size, Color.White, "#DCE4F2"),
        Scenic.Box(0, 100 * size, 108 * size, 34 * size, 14 * size, "#FF6B78", TrueRed));

    // From the back row on, where they are smaller.
    static IEnumerable<Node> Standing(int count, Func<float, float, float, Node>? pin = null)
    {
        var rows = count switch { 10 => 4, 6 => 3, _ => 2 };
        for (var row = rows - 1; row >= 0; row--)
            foreach (var x in SideBySide(row + 1, 172 - row * 10)) yield return (pin ?? OnePin)(x, 84 - rows * 47.5f + row * 38, .54f - row * .035f);
    }

    /// <summary>A polished lane on the grass, that reaches under all ten pins.</summary>
    static Node Lane(float x, float wide = 900) => AsOne(
        Scenic.Cut(Board(x, wide, 452), 0, "#B97B45"), Scenic.Cut(Board(x, wide, 430), 0, "#E8B678", "#F7D3A0"));

    static string Board(float x, float wide, float front) => $"M {x - wide * .42f} 205 L {x + wide * .42f} 205 L {x + wide / 2} {front} L {x - wide / 2} {front} Z";

    /// <summary>A ring that hangs round somebody's neck: half of it is behind.</summary>
    static Node Round(float x, float y, float wide, float high, Node who) => AsOne(
        Scenic.Stroke($"M {-wide} 0 A {wide} {high} 0 0 1 {wide} 0", 26, "#C22F45").At(x, y),
        who,
        Scenic.Stroke($"M {-wide} 0 A {wide} {high} 0 0 0 {wide} 0", 30, "#FF5C72", "#E5364F").At(x, y));

    /// <summary>The post and the foot of a target.</summary>
    static Node Stands(float x, float y) => AsOne(Scenic.Plank(x, (y - 370) / 2, 60, y + 370), Scenic.Plank(x, -370, 300, 44));

    /// <summary>Its bed is 165 above the ground.</summary>
    static Node Lorry(params IEnumerable<Node?> carries) => Truck("🐭", carries);

    static Node Truck(Sprite driver, params IEnumerable<Node?> carries) => AsOne(
    [
        Scenic.Oval(0, 8, 1150, 60, "#2B254855"),
        .. carries,
        Scenic.Box(-110, 118, 860, 94, 40, "#FFD54A", "#E0912A"), Scenic.Box(-110, 144, 800, 18, 9, "#FFF0B0"),
        Scenic.Box(430, 222, 330, 340, 100, "#62B6FF", "#2467BD"), Scenic.Box(420, 366, 210, 20, 10, "#BFE2FF"),
        Scenic.Box(455, 280, 220, 170, 50, "#F4FBFF", "#A9DAF8"), Pic(driver, 455, 276, 158).Floating(),
        Scenic.Oval(580, 140, 50, 70, "#FFF6C9", "#FFC93C"),
        .. new[] { -400f, -190, 410 }.SelectMany(x => new[] { Scenic.Oval(x, 72, 156, 156, "#5F5A78", "#2B2740"), Scenic.Oval(x, 72, 78, 78, "#F4F7FF", "#A9B4CC") }),
    ]);

    /// <summary>Coloured lamps on a cord.</summary>
    static Node[] Lamps()
    {
        static float Hangs(float x) => 478 - 74 * MathF.Sin(MathF.PI * ((x + 960) % 640) / 640);
        return
        [
            Scenic.Cord("#5B4A8C", 7, SideBySide(49, 40).Select(x => new Vector2(x, Hangs(x)))),
            .. SideBySide(15, 128).Select((x, i) => Scenic.Oval(x, Hangs(x) - 22, 44, 50, Scenic.Strong[i % 5])),
        ];
    }

    /// <summary>Something large that stands behind everybody, in the haze.</summary>
    static Node Far(Sprite what, float x, float y, float size) => Pic(what, x, y, size).Floating().Lit("#FFFFFFB8");

    /// <summary>The funfair from its lawn: the wheel and the tent stand behind, and lamps hang above.</summary>
    static Node Fair(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Meadow, 1.3f, hour, [Far("🎡", 610, 160, 860), Far("🎪", -640, 50, 600), .. Lamps(), .. with]);

    /// <summary>The same right under the wheel.</summary>
    static Node UnderTheWheel(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Meadow, 1.5f, hour, [Far("🎡", -240, 390, 1400), .. with]);

    /// <summary>And before the tent.</summary>
    static Node AtTheTent(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Meadow, 1.5f, hour, [Far("🎪", 300, 220, 1080), .. with]);

    /// <summary>From inside a stall: whoever stands at its counter is near.</summary>
    static Node AtTheCounter(Mood hour, Color? roof, IEnumerable<IPiece?> behind, params IEnumerable<IPiece?> on) => View(Place.Meadow, 1.9f, hour,
    [
        Far("🎡", 60, 160, 1300), .. behind,
        Counter, .. on,
        .. roof is { } colour ? Scenic.Awning(0, 562, 1980, 15, colour) : [],
    ]);

    static Node Counter => AsOne(Scenic.Box(0, -450, 2000, 300, 0, "#E8B98A", "#A9704A"), Scenic.Box(0, -300, 2000, 70, 20, "#FBDDB0", "#D9A56B"));

    /// <summary>The warm light of a lamp in the dark.</summary>
    static Node Lamplight(float x, float y, float size) => Glow(x, y, size).Lit("#FFB95E");

    public Node V1() => Story(
        ([("pip happy", "The funfair is here!")], Fair(Mood.Day, Booth(-390, Color.Red, "🦆", .75f), Booth(390, Color.Blue, Floss, .75f), Friend("pip", 0, Pose.Cheer, 1.6f))),
        ([("fox surprised", "What a prize! Who will win the big teddy?")], AtTheCounter(Mood.Day, Color.Red, [Friend("fox", -380, Pose.Head, 1.9f, -845).Floating()], Pic(Prize, 400, 30, 660).Floating())),
        ([("zarir friendly", "Ten pins, ten points, and Teddy is yours! Who's first?")],
            UnderTheWheel(Mood.Day, Lane(460, 960), Pins(460, -70, 1.25f), Pic(Prize, -690, -110, 560), Friend("zarir", -220, Pose.Hold, 1.35f, holds: "🎱"))),
        ([("fox proud", "I'll hit them all!")],
            AtTheTent(Mood.Day, Lane(170, 800), Pins(170, -90, 1.05f), Friend("fox", -480, Pose.Hold, 1.4f, holds: "🎱"), Friend("jun", 770, Pose.Hold, 1.1f, holds: Floss))),
        ([("jun surprised", "Hey! My candy floss!")],
            UnderTheWheel(Mood.Day,
            [
                Friend("fox", -680, Pose.Throw, 1.3f, holds: "empty hands").FacingRight(),
                Flight(new(-270, 170), new(60, 620), new(560, 330)),
                .. new[] { 0, 26, -26 }.Select(up => Scenic.Stroke($"M 230 {-110 + up} Q 520 {-60 + up * 2} 700 {-230 + up}", 13, "#FF8FC4")),
                Friend("jun", 230, Pose.Hold, 1.35f, holds: BareStick).Feels(Feeling.Surprised).Looks(8),
                Pic(SweetBall, 740, 240, 360).Floating(),
            ])),
        ([("bear worried", "Oops! Too strong!")],
            View(Place.Meadow, 1.3f, Mood.Day,
                Rails(Away, Lawn),
                Car(Away, 520, Rider("panda", Pose.Head).Feels(Feeling.Surprised)).Sized(.85f),
                Friend("bear", -560, Pose.Throw, 1.45f, holds: "empty hands").FacingRight(),
                Flight(new(-130, 180), new(100, 560), new(290, 370)),
                Pic("🎱", 210, 400, 230).Floating().Moves(320, 340, .1f, .5f))),
        ([("mei worried", "How many points have I got?"), ("zarir", "Nine. Nearly!")],
            AtTheTent(Mood.Day, Lane(20, 1260), Pic("🎱", 210, -70, 220), Fallen(9, -80, -345, .9f, most: 3), OnePin(430, -170, .68f).Wobbles(6, .4f),
                Friend("mei", -700, Pose.Point, 1.15f), Friend("zarir", 730, Pose.Promise, 1.05f))),
        ([("fox yummy", "I'll try again! My ball tastes good now.")],
            View(Place.Meadow, 2.2f, Mood.Day, Friend("fox", -260, Pose.Hold, 1.55f, holds: "empty hands").Feels(Feeling.Hungry), Pic(SweetBall, -250, -80, 470).Floating(), Friend("jun", 520, Pose.Shrug, 1.3f).Feels(Feeling.Surprised))),
        ([("snail shy", "May I push one, too?")],
            UnderTheWheel(Mood.Day, Lane(330, 1340), Calendar(330, "Monday"), Friend("fox", -700, Pose.Laugh, 1.25f), Pins(660, -130, .92f), Friend("snail", -270, size: 1.25f), Pic("🎱", 140, -150, 470).Moves(175, -150, 1, 5).Turns(-12, 1, 5))),
        ([("pip tired", "It's still rolling. Is it Tuesday?")],
            UnderTheWheel(Mood.Evening, Lane(330, 1340), Calendar(330, "Tuesday"), Leaf("Monday", 690, 290, -24).Moves(760, 190, 0, 3), Friend("pip", -690, Pose.SitOnTheGround, 1.5f),
                Pins(660, -130, .92f), Friend("snail", -230, size: 1.25f), Pic("🎱", 180, -150, 470).Moves(215, -150, 0, 5).Turns(-12, 0, 5))),
        ([("owl", "Shh! The pins are falling asleep!")],
            AtTheTent(Mood.Night,
            [
                Lamplight(230, -60, 1500),
                Lane(230, 1420),
                .. SideBySide(5, 215).Select((x, i) => Asleep(270 + x, -30, .72f, i % 2 == 0 ? -9 : 9)),
                .. SideBySide(5, 225).Select((x, i) => Asleep(170 + x, -150, .86f, i % 2 == 0 ? 9 : -9)),
                Pic("💤", 760, 330, 230),
                Friend("owl", -690, Pose.Hush, 1.4f),
            ])),
        ([("zarir happy", "Ten pins! Ten points for Snail!")],
            View(Place.Meadow, 1.5f, Mood.Night, Lamplight(60, -60, 1500), Lane(180, 1260), Fallen(10, 130, -345, .72f, asleep: true), Pic("🎱", -375, -250, 240).Turns(-30, 0, 2),
                Friend("zarir", 800, Pose.Hold, 1.1f, holds: TenPoints), Friend("snail", -700, size: 1.8f))),
        ([("snail proud", "Thank you! Now I've got a teddy on my house.")],
            UnderTheWheel(Mood.Night, Lamplight(60, -60, 1500), Friend("snail", 60, size: 1.9f), OnShell(60, 1.9f), Friend("pip", -640, Pose.Clap, 1.35f))));

    static Node Calendar(float x, string day) => AsOne(Scenic.Plank(x, -70, 40, 560), Leaf(day, x, 215, 0).Sized(1.1f));

    public Node V2()
    {
        var scene = TellAndAsk(
        [
            new(Gate, Gate, "The funfair comes to town once a year.", "It's loud, it's bright, and it leaves on Sunday."),
            Taught("roller coaster", "The roller coaster goes up slowly and down … aaah!", "Hold on to your hat! What are we on?"),
            Taught("bowling", "At bowling you roll a ball at ten pins.", "One heavy ball, ten pins, and a very fast mouse!"),
            Taught("target", "The middle of the target is red.", "Throw here! It's round and has rings."),
            new(Prize, Prize, "The best player takes the prize home.", "You can't buy it. You must win it."),
            Taught("candy floss", "Candy floss is sugar that wants to be a cloud.", "It's pink, and it sticks to your nose."),
        ],
        [
            Page(Place.Street,
                Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 110, 335, 390).Floating()).Sized(.72f).At(-210, -315).Moves(-90, -315, 0, 1.4f)),
            View(Place.Meadow, 1.3f, Mood.Day,
                Rails(Hump), Drives(Hump, -330, -230, 1.3f, Rider("panda", Pose.Mouth, -160), Rider("jun", Pose.Stand, 160)).Sized(.7f).Leaves(1.3f),
                Drives(Hump, 150, 230, 2, Rider("panda", Pose.Shout, -160), Rider("jun", Pose.Cheer, 160)).Sized(.7f).Appears(1.3f)),
            Page(Place.Room,
                Alley([250]), Friend("jun", -330, Pose.Push, .95f).AtIt().FacingRight().Feels(Feeling.Happy),
                Pins(250, -130, .66f),
                Pic("🎱", -90, -320, 150).Moves(60, -320, .4f, 1.4f).Turns(-200, .4f, 1.4f)).Bare(),
            View(Place.Meadow, 1.3f, Mood.Day,
                Friend("mei", -280, Pose.Point, .95f),
                Stands(170, -20),
                Big(Target, 170, -20, 470)),
            Page(Place.Garden,
                Scenic.Box(330, 120, 860, 960, 10, "#FFE9C9", "#F2C795"), Scenic.Box(330, -350, 880, 50, 10, "#B9A3B8", "#8D7E9E"), Near("cottage door", 150, -90, 540), Near("window", 500, 110, 300), Friend("rabbit", -230, Pose.Hold, .95f, holds: Prize).Moves(-100, -370, .2f, 1.8f)),
            Page(Place.Hills,
                Pic("☁️", -230, 130, 300).Floating(), Pic("☁️", 350, 60, 260).Floating(),
                Pic(Floss, 100, 30, 460).Floating().Moves(100, 60, 0, 2),
                Friend("pip", -180, Pose.PointUp, .95f)),
        ],
        [
            // One more round.
            View(Place.Meadow, 1.3f, Mood.Night, Pic("firework #FF8FB8", -130, 330, 380).Floating().Comes(.4f), Lamplight(60, -60, 1500), Calendar(-735, "Sunday"),
                Lorry(Pic("🎡", -300, 430, 600).Floating(), Pic("🎪", 110, 335, 390).Floating()).At(360, -370), Friend("pip", -390, Pose.Wave, 1.25f)),
            View(Place.Hills, 1.3f, Mood.Day, FromTheFront("bear", "rabbit"), Pic("🎩", -330, 330, 230).Floating().Turned(25).Moves(-480, 370, .3f, 1)),
            View(Place.Circus, 1.3f, Mood.Day, Lane(330, 1200), Pins(450, -100, 1.1f), Friend("mouse", -30, Pose.Run, 1.15f, -390).FacingRight().Feels(Feeling.Scared), Pic("🎱", -530, -190, 400).Moves(-420, -190, .2f, 1.4f).Turns(-90, .2f, 1.4f)),
            AtTheTent(Mood.Evening, Friend("fox", 330, Pose.Beckon, 1.25f, -300).Floating(), Stands(330, -170), Pic(Target, 330, -170, 470).Floating(), Friend("bear", -560, Pose.Throw, 1.35f, holds: "empty hands").FacingRight(), Pic(CreamPie, -130, 260, 300).Floating().Moves(-20, 290, .2f, 1.2f)),
            View(Place.Market, 1.3f, Mood.Evening, Friend("fox", -520, Pose.Hold, 1.3f, holds: "💰").Feels(Feeling.Sad), Pic(Prize, 0, -50, 660), Friend("zarir", 460, Pose.Refuse, 1.15f)),
            AtTheCounter(Mood.Evening, Color.Purple, [Friend("bear", -200, Pose.Shrug, 1.9f, -830).Floating().Feels(Feeling.Surprised).Behind(Pic(Floss, 0, 0, 0), .2f, .5f)], Pic(BareStick, 480, -150, 260).Floating().Turned(70)),
        ]);
        scene.Add(Pic("🐦", 760, 470, 90).Strolls(-380, new C10_L18_V2_Move(), 7)).Lowered = true;
        return scene;
    }

    public Node V7()
    {
        // Whatever was hit, caught or knocked over can be counted where it happened.
        (string Who, string Line, Node Seen, string Sum, string Right, string Wrong, Node Won)[] asked =
        [
            ("pip", "Four balls here, and three there. How many hits?", AsOne(Stuck(Target, -60, 4), Stuck("yellow target", 590, 3)),
                "7", "Seven! The targets want to go home.", "Count the balls with me!",
                AsOne([.. new[] { 30f, 560 }.Zip(new[] { Target, "yellow target" }, (x, look) => AsOne(
                    Scenic.Cord("#4A4560", 30, new(x - 80, -110), new(x - 130, -355), new(x - 70, -355)), Scenic.Cord("#4A4560", 30, new(x + 80, -110), new(x + 160, -320), new(x + 210, -300)),
                    Pic(look, x, 20, 440).Floating(), Pic("🩹", x + 90, 120, 190).Floating())), Friend("pip", -560, Pose.Laugh, 1.5f)])),
            ("bear", "How many ducks? I caught four, and one caught me!", AsOne(
                [
                    Scenic.Oval(320, -270, 1260, 290, "#E8B98A", "#C98E5C"), Scenic.Oval(320, -260, 1180, 240, "#9BDDF8", "#57BFF5"),
                    .. SideBySide(4, 285).Select(x => AsOne(Pic("🦆", 320 + x, -130, 290).Floating(), Ripple(320 + x, -262))),
                    Pic("🦆", -690, 280, 230).Floating(),
                ]),
                "5", "Five! And they all want to live with me.", "Don't forget the one on my head!",
                AsOne([Friend("bear", -620, Pose.Shrug, 1.25f), .. SideBySide(5, 246).Select((x, i) => Friend("🦆", 300 + x, size: .58f).Bobs(0, 50, .1f * i))])),
            ("rabbit", "Three rings here, and three there. How many rings?", AsOne(Ringed(0, "#8B6BD6"), Ringed(560, "#8B6BD6")),
                "6", "Six! Look, I'm a ring tree.", "Slower than me, please.",
                Hung([.. new[] { -215f, -145, -75, 245, 305, 365 }.Select((y, i) => (ringColors[i % 3], y))], Friend("rabbit", 0, Pose.Cheer, 1.2f))),
            ("snail", "Five pins fell on Monday, and three on Tuesday. How many pins?", AsOne(Day("Monday", 5, -10), Day("Tuesday", 3, -255)),
                "8", "Eight. And my ball is still rolling.", "Five, and then three more.",
                AsOne(Friend("snail", -230, size: 1.9f), Pic("🎱", 420, -205, 330).Moves(760, -205, 0, 3).Turns(-140, 0, 3), Pic("💨", 190, -270, 190).Floating().Moves(500, -270, 0, 3))),
            ("pip", "I've got 7, and Rabbit has got 6. How many points?", AsOne(
                [
                    .. SideBySide(3, 140).Select((x, i) => Pic("🥎", x - 70, 62, 142).Floating().Comes(1 + i * .2f)), .. SideBySide(4, 140).Select((x, i) => Pic("🥎", x - 70, -60, 142).Floating().Comes(i * .2f)),
                    Scenic.Plank(-70, -235, 620, 260), Pic("🐥", -190, -235, 210).Floating(), Text("7", 210, 50, -235, 300, color: Color.Ink, weight: 800),
                    Hung([.. Enumerable.Range(0, 6).Select(i => (ringColors[i % 3], -185f + i * 44))], Scenic.Box(0, 10, 100, 560, 50, "#8B6BD6", "#6A4DB0")).At(570, 0),
                    Scenic.Plank(570, -305, 460, 170), Pic("🐰", 490, -300, 150).Floating(), Text("6", 150, 650, -305, 300, color: Color.Ink, weight: 800),
                ]),
                "13", "Thirteen! We can share a big lollipop.", "Begin with seven, and count on!",
                AsOne(Friend("pip", -400, Pose.Stand, 1.6f).Feels(Feeling.Hungry).Looks(8), Friend("rabbit", 420, Pose.Stand, 1.25f).Feels(Feeling.Hungry).Looks(-8), Pic("🍭", 20, -30, 700).Turned(-38))),
            ("bear", "Snail has got 8, and I've got 5. How many points?", AsOne(
                [
                    Sign("8", "🐌", -80), Scenic.Oval(-80, -225, 760, 330, "#F3C78F", "#D99C5E"), Fallen(8, -90, -335, .74f, most: 3),
                    Sign("5", "🐻", 600), Scenic.Oval(600, -225, 640, 330, "#E8B98A", "#C98E5C"), Scenic.Oval(600, -215, 580, 280, "#9BDDF8", "#57BFF5"),
                    .. SideBySide(2, 220).Select(x => Pic("🦆", 600 + x, -85, 190).Floating()), .. SideBySide(3, 190).Select(x => Pic("🦆", 600 + x, -215, 200).Floating()),
                ]),
                "13", "Thirteen, too! Both teams are the same.", "Begin with eight, and count on!",
                AsOne(
                [
                    Scenic.Cut("M -130 370 L 0 190 L 130 370 Z", 0, "#8B6BD6", "#6A4DB0"),
                    Friend("pip", -690, Pose.Cheer, .98f, -165).Floating(), Friend("rabbit", -370, Pose.Clap, .78f, -165).Floating(),
                    Friend("bear", 370, Pose.Cheer, .9f, -165).Floating(), Friend("snail", 700, size: .9f, y: -165).Floating(),
                    Scenic.Box(0, -190, 1760, 60, 30, "#FF7F8A", TrueRed),
                    .. new[] { -530f, 530 }.SelectMany(x => new[] { Scenic.Box(x, -285, 260, 150, 30, "#FFF6E2", "#F3E2BC"), Text("13", 120, x, -285, 240, color: Color.Ink, weight: 800) }),
                ])),
        ];
        var part = new C10_L18_V7
        {
            problems = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line, a.Who),
                _answer = a.Sum,
                _wrongDescription = a.Wrong,
                _wrongAudio = Spoken(a.Wrong, a.Who),
            })],
            ansText = [.. asked.Select(a => a.Right)],
            ansAudio = [.. asked.Select(a => Spoken(a.Right, a.Who))],
            obj = [.. asked.Select((a, i) =>
            {
                var seen = View(new(Place.Meadow), 1.3f, i % 3 * 150 - 150, 38,
                [
                    i % 2 == 0 ? Far("🎪", 560, 180, 900) : Far("🎡", -420, 300, 1200),
                    i switch
                    {
                        0 => Friend("pip", -750, Pose.Throw, 1.42f, holds: "empty hands").FacingRight(),
                        1 => Friend("bear", -690, Pose.Shrug, .95f).Feels(Feeling.Surprised),
                        2 => Friend("rabbit", -690, Pose.Count, 1.06f),
                        3 => Friend("snail", -730, size: 1.45f),
                        4 => Friend("pip", -690, Pose.Count, 1.42f),
                        _ => Friend("bear", -690, Pose.Explain, 1.2f),
                    },
                    a.Seen,
                ]);
                return i == 0 ? seen : Later(seen);
            })],
            won = [.. asked.Select(a => Later(View(Place.Meadow, 1.3f, Mood.Day, Far("🎡", 500, 300, 1200), a.Won, new Confetti())))],
        };
        var board = TypingBoard(out var field, out var send, 420, 3);
        field.DigitsOnly = true;
        field.Submitted.Add(part.OnEnter);
        send.Get<Button>()!.Clicked.Add(part.BtnSubmitClicked);
        part.value = field;
        return On(Place.Meadow, Scene(part, [.. part.obj, board, .. part.won]));
    }

    static Node Stuck(Sprite target, float x, int balls) => AsOne(
    [
        Stands(x, 20),
        Pic(target, x, 20, 590).Floating(),
        .. Enumerable.Range(0, balls).Select(i => (Turn: MathF.Tau * i / balls + .5f, At: i * .25f))
            .Select(ball => Pic("🥎", -400, 180, 180).Floating().Appears(ball.At).Moves(x + 150 * MathF.Cos(ball.Turn), 20 + 150 * MathF.Sin(ball.Turn), ball.At, .4f)),
    ]);

    static readonly Color[] ringColors = [TrueRed, "#FFC93C", "#3D8BFF"];

    /// <summary>Three rings that were thrown over a post.</summary>
    static Node Ringed(float x, Color post) => AsOne(
        Scenic.Oval(x, -340, 460, 110, "#E8B98A", "#C98E5C"),
        Hung([(ringColors[0], -315), (ringColors[1], -262), (ringColors[2], -209)], Scenic.Box(0, -130, 100, 400, 50, post, post.Darker(.15f))).At(x, 0));

    /// <summary>Rings round somebody or something, each half behind it.</summary>
    static Node Hung(IReadOnlyList<(Color Color, float Y)> rings, Node who) => AsOne(
    [
        .. rings.Select(ring => Scenic.Stroke("M -180 0 A 180 44 0 0 1 180 0", 30, ring.Color.Darker(.2f)).At(0, ring.Y)),
        who,
        .. rings.Select(ring => Scenic.Stroke("M -180 0 A 180 44 0 0 0 180 0", 36, ring.Color).At(0, ring.Y)),
    ]);

    static Node Day(string name, int pins, float y) => AsOne(
        Scenic.Oval(470, y - 35, 940, 236, "#F3C78F", "#D99C5E"),
        Fallen(pins, 470, y - 80, .92f, most: 3),
        Scenic.Plank(-170, y - 65, 40, 130),
        Flat("day", -170, y, 330, 120, Color.White, 30),
        Text(name, 66, -170, y, 320, color: Color.Ink, weight: 800));

    static Node Sign(string points, Sprite who, float x) => AsOne(
        Scenic.Plank(x, 0, 40, 240), Scenic.Box(x, 170, 390, 200, 34, "#FFF6E2", "#F3E2BC"), Pic(who, x - 90, 170, 170).Floating(), Text(points, 150, x + 95, 170, 240, color: Color.Ink, weight: 800));

    /// <summary>Water before whoever swims there.</summary>
    static Node Ripple(float x, float y) => Scenic.Oval(x, y, 290, 84, "#93DAF9", "#5FC3F6");

    public Node V8()
    {
        var part = new C10_L18_V8
        {
            Replies =
            [
                "Win! Now Bear can't see his feet.", "Hit! Sorry, target!", "Aim! And open your eye again, Fox.", "Pin! Its friends fall, too.",
                "Fun! Once more, please!", "Run! The bee only wants to play.", "Toy! But that one is Mouse.", "Ring! Now the duck is beautiful.",
            ],
        };
        var scene = Puzzle(part);
        // Few letters need a small stall, and leave the friends room to be large.
        foreach (var there in scene.Tree().Where(n => n.Name == "there")) (there.Position, there.Zoom) = (new(-370, 25), 1.1f);
        foreach (var light in part.highlightTrans)
        {
            foreach (var piece in light.Children.Skip(1)) piece.Position += new Vector2(DealsLetters.Stall - 270, 0);
            light.Add(Scenic.Box(DealsLetters.Stall, -255, 690, 300, 20, "#E8B98A", "#C98E5C"));
        }
        scene.Add(new DealsLetters { Of = part });
        return scene;
    }

    /// <summary>What a word does when it is spelled.</summary>
    static Node Then(Node before, params IEnumerable<IPiece> spelled) => AsOne(before, Later("spelled", AsOne([new Instead { of = before }, .. spelled])));

    static Node Puzzle(WordPuzzle1 part) => PuzzleScenes.Of(part, Place.Hills, "What's the word? Bring the letters!",
        View(Place.Meadow, 1.3f, Mood.Day, Pic("🎡", 60, 40, 780), Friend("pip", -310, Pose.Point, 1.3f)),
        UnderTheWheel(Mood.Evening,
            Friend("bear", -640, Pose.Eat, 1.35f, holds: Floss),
            Friend("snail", 60, size: 1.6f), Pic(Floss, 125, 115, 320).Floating(),
            Friend("pip", 660, Pose.Eat, 1.45f, holds: Floss)),
        new("win", "🏆", "You're first, and you get the prize. You …!", Page(Place.Playground, Then(
            AsOne(Scenic.Plank(370, -80, 34, 580), Pic("🏁", 290, 170, 220).Floating(), Friend("fox", -350, Pose.Run, .62f).FacingRight(), Friend("bear", 90, Pose.Run, 1.1f).FacingRight(),
                Scenic.Stroke("M -230 -20 C -120 130 -40 130 60 125 S 240 130 365 20", 30, "#FF5C72", TrueRed)),
            Friend("bear", 0, Pose.Cheer, 1.2f), Pic("🏆", 0, -150, 500), new Confetti()))),
        new("hit", Hit, "The ball touches the target. It's a …", Page(Place.Market, Then(
            AsOne(Friend("mei", -280, Pose.Throw, 1.15f, holds: "empty hands").FacingRight(), Stands(240, 40), Pic(Target, 240, 40, 470).Floating(), Flight(new(-40, 170), new(40, 230), new(130, 120)), Pic("💥", 160, 90, 260).Floating(), Pic("🥎", 150, 90, 150).Floating()),
            Friend("mei", -280, Pose.Cheer, 1.15f), Scenic.Plank(240, -370, 300, 44), Pic("💥", 240, -120, 560).Floating(), Pic(Target, 240, -170, 400).Floating().Turned(-70), Pic("🥎", 240, 150, 150).Floating().Bobs(0, 90, .1f)))),
        new("aim", Doing("fox", Pose.Hold, "🥎"), "One eye shut! First you do this, then you throw.", Page(Place.Hills, Then(
            AsOne(Stands(330, 60), Pic(Target, 330, 60, 340).Floating(), Flight(new(80, 50), new(150, 80), new(230, 60)), Pic(Doing("fox", Pose.Throw, "empty hands"), -240, -20, 760).Mirrored(), Pic(ShutEye, -265, 125, 100).Floating(), Pic("🥎", 0, 40, 130).Floating()),
            Stands(330, 60), Pic(Target, 330, 60, 340).Floating(), Pic("🥎", 0, 60, 120).Floating().Moves(250, 60, .2f, .4f).Moves(110, -310, .6f, .4f), Friend("fox", -240, Pose.Cheer, 1.15f)))),
        new("pin", "one pin", "It's white, it stands with nine friends, and it falls.", Page(Place.Beach, Scenic.Oval(220, -270, 640, 240, "#E8B98A", "#D99C5E"), Then(
            AsOne(Group("friends", 230, -110, 0, 0, Standing(10).Take(9)).Sized(.72f), Scenic.Oval(-180, -350, 360, 70, "#8A5F3C"), OnePin(-190, 0, 1.25f)),
            Group("friends", 230, -110, 0, 0, Standing(10, Scared).Take(9)).Sized(.72f), Asleep(-30, -150, .95f, -52)))),
        new("fun", Doing("panda", Pose.Jump), "You laugh, and you don't want to go home. It's …", Page(Place.Garden,
            AsOne(new[] { -330, -110, 110, 330 }.Select(x => Scenic.Cord("#4A4560", 24, new(x, -270), new(x, -385)))), Scenic.Oval(0, -265, 880, 170, "#FF9E57", "#E07A33"), Scenic.Oval(0, -258, 760, 120, "#4A4560", "#2B2548"), Then(
            AsOne(Friend("panda", -200, Pose.Stand, .95f, -250).Feels(Feeling.Laughs).Floating(), Friend("fox", 200, Pose.Jump, .95f, -130).Feels(Feeling.Laughs).Floating()),
            Friend("panda", -200, Pose.Jump, .8f, -180).Floating(), Friend("fox", 270, Pose.Cheer, .85f, -250).Floating(), Friend("snail", 50, size: .55f, y: -40).Floating()))),
        new("run", Doing("rabbit", Pose.Run), "Walk, but faster!", Page(Place.Meadow, Then(
            AsOne(Friend("rabbit", 60, Pose.Run, 1.12f).FacingRight(), Pic("💨", -330, -130, 300).Floating()),
            Friend("rabbit", 180, Pose.Run, 1.12f).FacingRight().Feels(Feeling.Scared), Friend("🐝", -330, Pose.Fly, .75f, 0).Floating()))),
        new("toy", "🧸", "Teddy, car, ball: they live in the … box.", Page(Place.Bedroom, Then(
            AsOne(Pic("⚽", 230, -30, 230).Floating(), Pic(Prize, -200, 0, 460).Floating(), Pic("🚗", 60, -50, 330).Floating()),
            Pic("⚽", 230, -30, 230).Floating(), Pic(Prize, -200, 0, 460).Floating(), Friend("mouse", 60, Pose.Cheer, .9f, -330).Floating()),
            Scenic.Box(0, -250, 790, 280, 60, "#FFD977", "#CF8B2A"), Scenic.Box(0, -118, 830, 44, 22, "#FFE9A8", "#E0A23C"), AsOne(SideBySide(3, 210).Select(x => Pic("⭐", x, -260, 130).Floating())))),
        new("ring", "⭕", "You can wear it, or throw it over a duck.", Page(Place.Park, Scenic.Oval(230, -290, 640, 210, "#9BDDF8", "#57BFF5"), Then(
            AsOne(Friend("pip", -330, Pose.Wave, 1.25f), Pic("💍", -112, 222, 150).Floating(), Pic("🦆", 230, -110, 400).Floating(), Flight(new(-170, 60), new(0, 330), new(180, 240)), Pic("⭕", 250, 240, 230).Floating()),
            Friend("pip", -330, Pose.Clap, 1.25f), Round(157, -90, 93, 32, Pic("🦆", 230, -110, 400).Floating())), Ripple(230, -295))));
}
