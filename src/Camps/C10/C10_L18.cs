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
    Ghost = "ghost house",
    Ticket = "gold ticket",
    Fan = "six tickets",
    TenPoints = "ten points",
    SweetBall = "ball in candy floss",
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
        Sprite.Paint(Coaster, () => [Rails(Hill, -290, 15, 3), Car(Hill, -60, Pic(Doing("panda", Pose.Shout), 0, 300, 470)).Sized(.9f)]);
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
        Sprite.Paint(Fan, () => Enumerable.Range(0, 6).Select(i => 62f - i * 25).Select(turn => Pic(Ticket, -190 * MathF.Sin(turn * MathF.PI / 180), -90 + 190 * MathF.Cos(turn * MathF.PI / 180), 330).Turned(turn + 90)));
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
            Pic("👻", 0, -160, 260),
        ]);
        Sprite.Paint("one pin", () => [OnePin(0, 0, .9f)]);
        Sprite.Paint(SweetBall, () => [Pic("🎱", 0, -60, 470), Pic(Floss, 20, 110, 400).Turned(125)]);
        Sprite.Paint(ScaredGhost, () =>
        [
            Scenic.Cut("M -210 250 L -210 -60 C -210 -340 210 -340 210 -60 L 210 250 Q 158 180 105 240 Q 52 300 0 240 Q -52 180 -105 240 Q -158 300 -210 250 Z", 0, Color.White, "#C9D5F2"),
            .. new[] { -200f, 200 }.Select(x => Scenic.Oval(x, -40, 90, 130, "#F4F7FF", "#CBD6F1")),
            .. new[] { -80f, 80 }.SelectMany(x => new[] { Scenic.Oval(x, 100, 104, 130, "#2B2548"), Scenic.Oval(x + 12, 122, 36, 42, Color.White) }),
            Scenic.Oval(0, -40, 90, 120, "#2B2548"),
            Pic("💦", 215, 200, 150),
        ]);
        Sprite.Paint(ShutEye, () => [Scenic.Oval(155, 0, 220, 270, "#FA9040"), Scenic.Stroke("M -85 15 Q 0 -50 85 15", 26, "#3A2740").At(155, 0)]);
    }

    static readonly (string Name, Color Color)[] targets =
    [
        ("red target", TrueRed),
        ("blue target", Color.Blue),
        ("yellow target", Color.Yellow),
    ];

    static Node Crown => AsOne(
        Scenic.Cut("M -178 -190 L -200 210 Q -195 270 -130 280 L 130 280 Q 195 270 200 210 L 178 -190 Z", 0, "#4F4870", "#2B2740"),
        Scenic.Cut("M -182 -110 L -187 -10 L 187 -10 L 182 -110 Z", 0, "#F0525A", "#C23B45"));

    /// <summary>The prize on Snail's shell.</summary>
    static Node OnShell(float x, float size) => Pic(Prize, x + (x < 0 ? -38 : 38) * size, 100 * size, 250 * size);

    /// <summary>The end of an alley.</summary>
    static Node NearLane => AsOne(
        Scenic.Box(0, 0, 596, 590, 60, "#FFC93C"), Scenic.Box(0, 0, 540, 534, 36, "#2B2548", "#453B70"), Scenic.Box(0, -170, 540, 196, 36, "#F3C78F", "#E8AF6C"));

    static Node Pins(float x, float y = -140, float size = .75f) => Group("pins", x, y, 0, 0, Standing(10)).Sized(size);

    /// <summary>They lie side by side, so that each can be counted.</summary>
    static Node Fallen(int count, float x, float y, float size) => Group("fallen", x, y, 0, 0, SideBySide(count, 174).Select((pin, i) => AsOne(
        Pill("shadow", -10, -34, 270, 90, "#C68A4E").Turned(Lean(i) + 90),
        OnePin(0, 0, .5f).Turned(Lean(i))).At(pin, 0))).Sized(size);

    static float Lean(int pin) => pin % 2 == 0 ? -43 : -47;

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
        Pill("head", 0, 190 * size, 150 * size, 150 * size, Color.White),
        Flat("neck", 0, 90 * size, 100 * size, 160 * size, Color.White, 40 * size),
        Flat("stripe", 0, 100 * size, 106 * size, 30 * size, Color.Red, 6 * size),
        Flat("body", 0, -110 * size, 220 * size, 340 * size, Color.White, 105 * size),
        Flat("shade", 62 * size, -110 * size, 50 * size, 260 * size, "#D5DDEB", 25 * size));

    // From the back row on, where they are smaller.
    static IEnumerable<Node> Standing(int count)
    {
        var rows = count switch { 10 => 4, 6 => 3, _ => 2 };
        for (var row = rows - 1; row >= 0; row--)
            foreach (var x in SideBySide(row + 1, 172 - row * 10)) yield return OnePin(x, 84 - rows * 47.5f + row * 62, .54f - row * .035f);
    }

    /// <summary>A polished lane on the grass.</summary>
    static Node Lane(float x) => Scenic.Oval(x, -330, 1000, 170, "#F3C78F", "#D99C5E");

    /// <summary>A ring that hangs round somebody's neck: half of it is behind.</summary>
    static Node Round(float x, float y, float wide, float high, Node who) => AsOne(
        Scenic.Stroke($"M {-wide} 0 A {wide} {high} 0 0 1 {wide} 0", 26, "#C22F45").At(x, y),
        who,
        Scenic.Stroke($"M {-wide} 0 A {wide} {high} 0 0 0 {wide} 0", 30, "#FF5C72", "#E5364F").At(x, y));

    /// <summary>The post and the foot of a target.</summary>
    static Node Stands(float x, float y) => AsOne(Scenic.Plank(x, (y - 370) / 2, 60, y + 370), Scenic.Plank(x, -370, 300, 44));

    /// <summary>Its bed is 165 above the ground.</summary>
    static Node Lorry(params IEnumerable<Node?> carries) => AsOne(
    [
        .. carries,
        Scenic.Box(-170, 125, 1070, 80, 20, "#FFD54A", "#F2A72E"),
        Scenic.Box(525, 220, 320, 330, 60, "#4AA6F7", "#2F7DD1"),
        Scenic.Box(575, 285, 180, 140, 30, "#E4F5FF", "#BFE6FB"), Pic("🐭", 575, 282, 128).Floating(),
        .. new[] { -560f, -330, 500 }.SelectMany(x => new[] { Scenic.Oval(x, 70, 140, 140, "#4A4560"), Scenic.Oval(x, 70, 62, 62, "#E4EAF5") }),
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

    /// <summary>A tent, stalls and a big wheel.</summary>
    static Node[] Around =>
    [
        .. Lamps(),
        Booth(0, Color.Red, "🦆").Sized(.46f).At(-380, 0),
        Booth(0, Color.Blue, Floss).Sized(.46f).At(340, 0),
        Pic("🎡", 690, 150, 560),
        Pic("🎪", -700, 20, 470),
        Pic("🐦", 260, 400, 100).Strolls(-420, new C10_L18_V1_Move(), 5),
        Pic("🎈", 860, 420, 130).Strolls(380, new C10_L18_V1_Move_1()),
    ];

    static Node Fair(params IEnumerable<IPiece?> with) => Page(Place.Park, [.. Around, .. with]);
    /// <summary>The same from nearer: only the wheel, or only the tent, stands behind.</summary>
    static Node Stand(bool atTheTent, params IEnumerable<IPiece?> with) => View(new(Place.Park), 1.5f, atTheTent ? 300 : -300, 70,
        [atTheTent ? Pic("🎪", 420, 110, 900) : Pic("🎡", -480, 190, 1000), .. with]);

    static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Park, Mood.Night),
    [
        Pic("soft light", 0, -60, 1900).Floating(),
        .. Lamps(),
        Pic("🎡", 690, 150, 560),
        Pic("🎪", -700, 20, 470),
        .. with,
    ]);

    public Node V1() => Story(
        ([("pip happy", "The funfair is here!")], Fair(Friend("pip", -60, Pose.Jump, 1.35f))),
        ([("fox surprised", "What a prize! Who will win the big teddy?")], Stand(true, Pic(Prize, 330, -30, 640), Friend("fox", -400, Pose.Head, 1.3f))),
        ([("zarir friendly", "Ten pins, ten points, and Teddy is yours! Who's first?")],
            Stand(false, Lane(480), Pins(480, -60, 1.15f), Pic(Prize, -680, -110, 520), Friend("zarir", -210, Pose.Hold, 1.3f, holds: "🎱"))),
        ([("fox proud", "I'll hit them all!")],
            Stand(false,
                Lane(330), Pins(230, -60, .95f),
                Friend("fox", -430, Pose.Hold, 1.25f, holds: "🎱"),
                Friend("jun", 720, Pose.Hold, 1.08f, holds: Floss))),
        ([("jun surprised", "Hey! My candy floss!")],
            View(new(Place.Park), 1.9f, 300, 110,
            [
                Lane(-190), Pins(-170, -130, .72f),
                Friend("fox", -690, Pose.Throw, 1.25f, holds: "empty hands").FacingRight(),
                Flight(new(-500, 130), new(-130, 480), new(260, 160)),
                Friend("jun", 290, Pose.Hold, 1.08f, holds: Floss).Feels(Feeling.Surprised).Looks(8),
                .. new[] { 0, 26, -26 }.Select(up => Scenic.Stroke($"M 300 {80 + up} Q 460 {-70 + up * 2} 700 {-130 + up}", 13, "#FF8FC4")),
                Pic(SweetBall, 740, 140, 300).Floating(),
            ])),
        ([("bear worried", "Oops! Too strong!")],
            Page(Place.Park,
                Rails(Away, Lawn),
                Car(Away, 590),
                Lane(0), Pins(10, -150, .8f),
                Friend("bear", -600, Pose.Throw, 1.25f, holds: "empty hands").FacingRight(),
                Flight(new(-400, 100), new(60, 640), new(590, 400)),
                Pic("🎱", 510, 400, 230).Floating().Moves(590, 365, .1f, .5f))),
        ([("mei worried", "How many points have I got?"), ("zarir", "Nine. Nearly!")],
            Stand(true, Scenic.Oval(-20, -220, 1130, 330, "#F3C78F", "#D99C5E"), Fallen(5, -60, -130, .78f), Fallen(4, -130, -265, .88f), OnePin(330, -200, .5f).Wobbles(6, .4f),
                Friend("mei", -730, Pose.Point, 1.08f), Friend("zarir", 690, Pose.Promise, 1.05f))),
        ([("fox yummy", "I'll try again! My ball tastes good now.")],
            View(new(Place.Park), 2.4f, -400, 150, Friend("fox", -240, Pose.Hold, 1.35f, holds: SweetBall), Friend("jun", 480, Pose.Shrug, 1.17f).Feels(Feeling.Surprised))),
        ([("snail shy", "May I push one, too?")],
            View(new(Place.Park), 1.9f, 100, 110, Lane(280), Friend("fox", -640, Pose.Laugh, 1.25f), Pins(660, -60, 1.1f), Friend("snail", -250, size: 1.05f), Pic("🎱", 140, -150, 470).Moves(175, -150, 1, 5).Turns(-12, 1, 5))),
        ([("pip tired", "It's still rolling. Is it Tuesday?")],
            View(new(Place.Park, Mood.Evening), 1.5f, 0, 70, Friend("pip", -690, Pose.SitOnTheGround, 1.4f),
                Scenic.Plank(-90, -120, 40, 420), Leaf("Tuesday", -90, 170, 0),
                Scenic.Oval(260, -300, 1300, 150, "#F3C78F", "#D99C5E"), Scenic.Box(-60, -305, 620, 40, 20, "#D99C5E"),
                Friend("snail", -100, size: .9f, y: -320), Pic("🎱", 260, -150, 330).Moves(290, -150, 0, 5).Turns(-12, 0, 5), Pins(700, -110, .85f))),
        ([("owl", "Shh! The pins are falling asleep!")],
            Evening(
            [
                Friend("owl", -640, Pose.Hush, 1.25f),
                Scenic.Oval(220, -290, 1330, 260, "#F3C78F", "#D99C5E"),
                Pic("💤", 700, 330, 230),
                .. SideBySide(5, 215).Select((x, i) => Asleep(270 + x, 10, .72f, i % 2 == 0 ? -9 : 9)),
                .. SideBySide(5, 225).Select((x, i) => Asleep(170 + x, -110, .82f, i % 2 == 0 ? 9 : -9)),
            ])),
        ([("zarir happy", "Ten pins! Ten points for Snail!")],
            Evening(
            [
                Scenic.Oval(40, -300, 1500, 200, "#F3C78F", "#D99C5E"),
                .. SideBySide(10, 100).Select((x, i) => Asleep(x + 30, -205 + i * 3, .56f, -56 + i * 3)).Reverse(),
                Pic("🎱", -545, -225, 220).Turns(-30, 0, 2),
                Friend("snail", -805, size: 1.05f),
                Friend("zarir", 770, Pose.Hold, 1.1f, holds: TenPoints),
            ])),
        ([("snail proud", "Thank you! Now I've got a teddy on my house.")],
            Evening(
                Friend("snail", -40, size: 1.7f),
                OnShell(-40, 1.7f),
                Friend("pip", -640, Pose.Clap, 1.1f),
                Friend("fox", 660, Pose.Cheer, 1.05f))));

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
                Lorry(Pic("🎡", -400, 455, 620).Floating(), Pic("🎪", 125, 395, 500).Floating()).Sized(.61f).At(-160, -370).Moves(-20, -370, 0, 1.4f)),
            Page(Place.Park,
                Rails(Hump), Drives(Hump, -110, 30, 3, Rider("panda", Pose.Mouth, -160), Rider("jun", Pose.Cheer, 160)).Sized(.7f)),
            Page(Place.Room,
                Alley([]), Scenic.Box(80, -310, 1100, 130, 50, "#F3C78F", "#E8AF6C"),
                Friend("jun", -290, Pose.Push, .9f).AtIt().FacingRight().Feels(Feeling.Happy),
                Pins(275, -130, .7f),
                Pic("🎱", -70, -280, 150).Moves(60, -280, .4f, 1.4f).Turns(-200, .4f, 1.4f)).Bare(),
            Page(Place.Park,
                Friend("mei", -250, Pose.Point, .8f),
                Stands(170, -20),
                Big(Target, 170, -20, 430)),
            Page(Place.Street,
                Friend("rabbit", -120, Pose.Hold, .95f, holds: Prize).Moves(70, -370, .2f, 1.8f)),
            Page(Place.Hills,
                Pic("☁️", -230, 130, 300).Floating(), Pic("☁️", 350, 60, 260).Floating(),
                Pic(Floss, 100, 30, 400).Floating().Moves(100, 60, 0, 2),
                Friend("pip", -150, Pose.PointUp, .8f)),
        ],
        [
            // One more round.
            Evening(Pic("firework #FF8FB8", 0, 290, 420).Floating().Comes(.4f), Pic("firework #FFC93C", -660, 330, 300).Floating().Comes(.8f), Friend("pip", -400, Pose.Cheer, 1.3f), Friend("bear", 190, Pose.Dance, 1.1f)),
            View(Place.Hills, 1.3f, Mood.Day, FromTheFront("bear", "rabbit"), Pic("🎩", -330, 330, 230).Floating().Turned(25).Moves(-480, 370, .3f, 1)),
            View(Place.Beach, 1.3f, Mood.Day, Pins(390, -110, 1.05f), Friend("mouse", -10, Pose.Run, 1.05f, -370).FacingRight().Feels(Feeling.Scared), Pic("🎱", -480, -190, 360).Moves(-370, -190, .2f, 1.4f).Turns(-90, .2f, 1.4f)),
            View(Place.Park, 1.3f, Mood.Evening, Friend("fox", 300, Pose.Beckon, 1.25f), Stands(300, -130), Pic(Target, 300, -130, 470).Floating(), Friend("bear", -400, Pose.Throw, 1.2f, holds: "empty hands").FacingRight(), Pic("🥧", -130, 270, 230).Floating().Moves(30, 310, .2f, 1.2f)),
            View(Place.Market, 1.3f, Mood.Evening, Friend("fox", -480, Pose.Hold, 1.15f, holds: "💰").Feels(Feeling.Sad), Pic(Prize, 0, -90, 560), Friend("zarir", 480, Pose.Refuse, 1.15f)),
            View(Place.Park, 1.3f, Mood.Evening, Friend("bear", -60, Pose.Hold, 1.2f, -400, "empty hands").Behind(Pic(Floss, 0, 0, 0), .26f, .6f)),
        ]);
        scene.Add(Pic("🐦", 760, 470, 90).Strolls(-380, new C10_L18_V2_Move(), 7)).Lowered = true;
        return scene;
    }

    public Node V7()
    {
        // Whatever was hit, caught or knocked over can be counted where it happened.
        (string Who, string Line, Node Seen, string Sum, string Right, string Wrong, Backdrop At, Node Won)[] asked =
        [
            ("pip", "Four balls here, and three there. How many hits?", AsOne(Stuck(Target, -60, 4), Stuck("yellow target", 590, 3)),
                "7", "Seven! The targets want to go home.", "Count the balls with me!", new(Place.Market),
                AsOne([.. new[] { 30f, 560 }.Zip(new[] { Target, "yellow target" }, (x, look) => AsOne(
                    Scenic.Cord("#4A4560", 30, new(x - 90, -180), new(x - 130, -355), new(x - 70, -355)), Scenic.Cord("#4A4560", 30, new(x + 90, -180), new(x + 160, -320), new(x + 210, -300)),
                    Pic(look, x, 20, 440).Floating(), Pic("🩹", x + 90, 120, 190).Floating())), Friend("pip", -560, Pose.Laugh, 1.5f)])),
            ("bear", "How many ducks? I caught four, and one caught me!", AsOne(
                [
                    Scenic.Oval(320, -270, 1260, 290, "#E8B98A", "#C98E5C"), Scenic.Oval(320, -260, 1180, 240, "#9BDDF8", "#57BFF5"),
                    .. SideBySide(4, 285).Select(x => AsOne(Pic("🦆", 320 + x, -130, 290).Floating(), Ripple(320 + x, -262))),
                    Pic("🦆", -690, 280, 230).Floating(),
                ]),
                "5", "Five! And they all want to live with me.", "Don't forget the one on my head!", new(Place.Room),
                AsOne([Friend("bear", -620, Pose.Shrug, 1.25f), .. SideBySide(5, 246).Select((x, i) => Friend("🦆", 300 + x, size: .58f).Bobs(0, 50, .1f * i))])),
            ("rabbit", "Three rings here, and three there. How many rings?", AsOne(Ringed(0, "#8B6BD6"), Ringed(560, "#8B6BD6")),
                "6", "Six! Look, I'm a ring tree.", "Slower than me, please.", new(Place.Park),
                Hung([.. new[] { -215f, -145, -75, 245, 305, 365 }.Select((y, i) => (ringColors[i % 3], y))], Friend("rabbit", 0, Pose.Cheer, 1.2f))),
            ("snail", "Five pins fell on Monday, and three on Tuesday. How many pins?", AsOne(Day("Monday", 5, -40), Day("Tuesday", 3, -290)),
                "8", "Eight. And my ball is still rolling.", "Five, and then three more.", new(Place.Hills, Mood.Evening),
                AsOne(Scenic.Oval(-100, -352, 1200, 40, "#D9C08A"), Friend("snail", -180, size: 1.5f), Pic("🎱", 420, -205, 330).Moves(760, -205, 0, 3).Turns(-140, 0, 3), Pic("💨", 190, -270, 190).Floating().Moves(500, -270, 0, 3))),
            ("pip", "I've got 7, and Rabbit has got 6. How many points?", AsOne(
                [
                    .. SideBySide(3, 140).Select((x, i) => Pic("🥎", x - 70, 62, 142).Floating().Comes(1 + i * .2f)), .. SideBySide(4, 140).Select((x, i) => Pic("🥎", x - 70, -60, 142).Floating().Comes(i * .2f)),
                    Scenic.Plank(-70, -235, 620, 260), Text("7", 210, -70, -235, 300, color: Color.Ink, weight: 800),
                    Hung([.. Enumerable.Range(0, 6).Select(i => (ringColors[i % 3], -225f + i * 76))], Scenic.Box(0, 10, 100, 560, 50, "#8B6BD6", "#6A4DB0")).At(570, 0),
                    Scenic.Plank(570, -325, 420, 130), Text("6", 120, 570, -325, 300, color: Color.Ink, weight: 800),
                ]),
                "13", "Thirteen! We can share a big lollipop.", "Begin with seven, and count on!", new(Place.Beach),
                AsOne(Pic("🍭", 0, 0, 640), Friend("pip", -400, Pose.Eat, 1.35f, holds: "🍭"), Friend("rabbit", 420, Pose.Mouth, 1.1f))),
            ("bear", "Snail has got 8, and I've got 5. How many points?", AsOne(
                [
                    Sign("8", -80), Scenic.Oval(-80, -215, 690, 360, "#F3C78F", "#D99C5E"), Fallen(4, -80, -130, .78f), Fallen(4, -80, -270, .78f),
                    Sign("5", 600), Scenic.Oval(600, -225, 640, 330, "#E8B98A", "#C98E5C"), Scenic.Oval(600, -215, 580, 280, "#9BDDF8", "#57BFF5"),
                    .. SideBySide(2, 220).Select(x => Pic("🦆", 600 + x, -85, 190).Floating()), .. SideBySide(3, 190).Select(x => Pic("🦆", 600 + x, -215, 200).Floating()),
                ]),
                "13", "Thirteen, too! Both teams are the same.", "Begin with eight, and count on!", new(Place.Playground),
                AsOne(
                [
                    Scenic.Cut("M -130 370 L 0 190 L 130 370 Z", 0, "#8B6BD6", "#6A4DB0"),
                    Friend("pip", -690, Pose.Cheer, .98f, -165).Floating(), Friend("rabbit", -370, Pose.Clap, .78f, -165).Floating(),
                    Friend("bear", 370, Pose.Cheer, .9f, -165).Floating(), Friend("snail", 700, size: .9f, y: -165).Floating(),
                    Scenic.Box(0, -190, 1760, 54, 26, TrueRed),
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
                var seen = View(a.At, 1.3f, i % 3 * 150 - 150, 60,
                [
                    a.Who == "snail" ? Friend("snail", -730, size: 1.45f) : Friend(a.Who, -690, Pose.Count, a.Who switch { "pip" => 1.42f, "rabbit" => 1.06f, "bear" when i == 1 => .95f, _ => 1.2f }),
                    a.Seen,
                ]);
                return i == 0 ? seen : Later(seen);
            })],
            won = [.. asked.Select(a => Later(View(new(a.At.Place, a.At.Mood), 1.3f, 0, 60, a.Won, new Confetti())))],
        };
        var board = TypingBoard(out var field, out var send, 420, 3);
        field.DigitsOnly = true;
        field.Submitted.Add(part.OnEnter);
        send.Get<Button>()!.Clicked.Add(part.BtnSubmitClicked);
        part.value = field;
        return On(Place.Playground, Scene(part, [.. part.obj, board, .. part.won]));
    }

    static Node Stuck(Sprite target, float x, int balls) => AsOne(
    [
        Stands(x, 20),
        Pic(target, x, 20, 590).Floating(),
        .. Enumerable.Range(0, balls).Select(i => (Turn: MathF.Tau * i / balls + .5f, At: i * .25f))
            .Select(ball => Pic("🥎", x + 150 * MathF.Cos(ball.Turn), 20 + 150 * MathF.Sin(ball.Turn), 180).Floating().Comes(ball.At)),
    ]);

    static readonly Color[] ringColors = [TrueRed, "#FFC93C", "#3D8BFF"];

    /// <summary>Three rings that were thrown over a post.</summary>
    static Node Ringed(float x, Color post) => AsOne(
        Scenic.Oval(x, -340, 460, 110, "#E8B98A", "#C98E5C"),
        Hung([(ringColors[0], -285), (ringColors[1], -165), (ringColors[2], -45)], Scenic.Box(0, -45, 100, 570, 50, post, post.Darker(.15f))).At(x, 0));

    /// <summary>Rings round somebody or something, each half behind it.</summary>
    static Node Hung(IReadOnlyList<(Color Color, float Y)> rings, Node who) => AsOne(
    [
        .. rings.Select(ring => Scenic.Stroke("M -180 0 A 180 44 0 0 1 180 0", 30, ring.Color.Darker(.2f)).At(0, ring.Y)),
        who,
        .. rings.Select(ring => Scenic.Stroke("M -180 0 A 180 44 0 0 0 180 0", 36, ring.Color).At(0, ring.Y)),
    ]);

    static Node Day(string name, int pins, float y) => AsOne(
        Scenic.Oval(470, y - 45, 940, 230, "#F3C78F", "#D99C5E"),
        Fallen(pins, 470, y - 20, .76f),
        Scenic.Plank(-170, y - 65, 40, 130),
        Flat("day", -170, y, 330, 120, Color.White, 30),
        Text(name, 66, -170, y, 320, color: Color.Ink, weight: 800));

    static Node Sign(string points, float x) => AsOne(
        Scenic.Plank(x, 0, 40, 240), Scenic.Box(x, 170, 250, 190, 34, "#FFF6E2", "#F3E2BC"), Text(points, 150, x, 170, 240, color: Color.Ink, weight: 800));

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
        Page(Place.Park, Pic("🎡", 60, 40, 780), Friend("pip", -310, Pose.Point, 1.3f)),
        Page(Place.Park,
            Pic("🎡", 560, 120, 620),
            Friend("bear", -660, Pose.Eat, 1.15f, holds: Floss),
            Friend("fox", -200, Pose.Eat, 1.15f, holds: Floss),
            Friend("snail", 250, size: 1.2f), Pic(Floss, 170, 80, 280).Floating(),
            Friend("pip", 700, Pose.Eat, 1.25f, holds: Floss)),
        new("win", "🏆", "You're first, and you get the prize. You …!", Page(Place.Playground, Then(
            AsOne(Scenic.Plank(370, -80, 34, 580), Pic("🏁", 290, 170, 220).Floating(), Friend("fox", -350, Pose.Run, .62f).FacingRight(), Friend("bear", 90, Pose.Run, 1.1f).FacingRight(),
                Scenic.Cord(TrueRed, 34, new(-190, -30), new(-60, -100), new(60, -125), new(180, -120), new(290, -60), new(365, -80))),
            Friend("bear", 0, Pose.Hold, 1.18f, holds: "🏆"), new Confetti()))),
        new("hit", Hit, "The ball touches the target. It's a …", Page(Place.Market, Then(
            AsOne(Friend("mei", -280, Pose.Throw, 1.15f, holds: "empty hands").FacingRight(), Stands(240, 40), Pic(Target, 240, 40, 470).Floating(), Flight(new(-100, 150), new(60, 260), new(240, 40)), Pic("🥎", 240, 40, 150).Floating()),
            Friend("mei", -280, Pose.Cheer, 1.15f), Scenic.Plank(240, -370, 300, 44), Pic("💥", 240, -120, 560).Floating(), Pic(Target, 240, -170, 400).Floating().Turned(-70), Pic("🥎", 240, 150, 150).Floating().Bobs(0, 90, .1f)))),
        new("aim", Doing("fox", Pose.Hold, "🥎"), "One eye shut! First you do this, then you throw.", Page(Place.Hills, Then(
            AsOne(Stands(330, 60), Pic(Target, 330, 60, 340).Floating(), Flight(new(0, 60), new(100, 60), new(230, 60)), Friend("fox", -240, Pose.Point, 1.15f).FacingRight().Behind(Pic(ShutEye, 0, 0, 0), 0, .7f), Pic("🥎", -50, 60, 120).Floating()),
            Stands(330, 60), Pic(Target, 330, 60, 340).Floating(), Pic("🥎", 0, 60, 120).Floating().Moves(330, 60, .2f, .4f), Friend("fox", -240, Pose.Cheer, 1.15f)))),
        new("pin", "one pin", "It's white, it stands with nine friends, and it falls.", Page(Place.Beach, Scenic.Oval(240, -225, 560, 330, "#E8B98A", "#D99C5E"), Then(
            AsOne(Group("friends", 230, -110, 0, 0, Standing(10).Take(9)).Sized(.72f), Scenic.Oval(-180, -350, 360, 70, "#8A5F3C"), OnePin(-190, 0, 1.25f)),
            Fallen(4, 230, -90, .5f), Fallen(5, 230, -230, .5f), OnePin(-190, -200, 1.1f).Turned(-80)))),
        new("fun", Doing("fox", Pose.Laugh), "You laugh, and you don't want to go home. It's …", Page(Place.Garden,
            AsOne(new[] { -330, -110, 110, 330 }.Select(x => Scenic.Cord("#4A4560", 24, new(x, -270), new(x, -385)))), Scenic.Oval(0, -265, 880, 170, "#FF9E57", "#E07A33"), Scenic.Oval(0, -258, 760, 120, "#4A4560", "#2B2548"), Then(
            AsOne(Friend("panda", -200, Pose.Stand, .95f, -250).Feels(Feeling.Laughs).Floating(), Friend("fox", 200, Pose.Jump, .95f, -130).Feels(Feeling.Laughs).Floating()),
            Friend("panda", -200, Pose.Jump, .8f, -180).Floating(), Friend("fox", 270, Pose.Cheer, .85f, -250).Floating(), Friend("snail", 50, size: .55f, y: -40).Floating()))),
        new("run", Doing("rabbit", Pose.Run), "Walk, but faster!", Page(Place.Meadow, Then(
            AsOne(Friend("rabbit", 60, Pose.Run, 1.12f).FacingRight(), Pic("💨", -330, -130, 300).Floating()),
            Friend("rabbit", 180, Pose.Run, 1.12f).FacingRight().Feels(Feeling.Scared), Friend("🐝", -330, Pose.Fly, .75f, 0).Floating()))),
        new("toy", "🧸", "Teddy, car, ball: they live in the … box.", Page(Place.Bedroom, Then(
            AsOne(Pic("⚽", 230, -30, 230).Floating(), Pic("🧸", -200, 0, 460).Floating(), Pic("🚗", 60, -50, 330).Floating()),
            Pic("⚽", 230, -30, 230).Floating(), Pic("🧸", -200, 0, 460).Floating(), Friend("mouse", 60, Pose.Cheer, .9f, -330).Floating()),
            Scenic.Box(0, -260, 760, 280, 30, "#F2C14E", "#D99C2B"), AsOne(SideBySide(3, 210).Select(x => Pic("⭐", x, -260, 130).Floating())))),
        new("ring", "⭕", "You can wear it, or throw it over a duck.", Page(Place.Park, Scenic.Oval(230, -290, 640, 210, "#9BDDF8", "#57BFF5"), Then(
            AsOne(Friend("pip", -330, Pose.Wave, 1.25f), Pic("💍", -112, 222, 150).Floating(), Pic("🦆", 230, -110, 400).Floating(), Pic("⭕", 250, 240, 230).Floating()),
            Friend("pip", -330, Pose.Clap, 1.25f), Round(157, -90, 93, 32, Pic("🦆", 230, -110, 400).Floating())), Ripple(230, -295))));
}
