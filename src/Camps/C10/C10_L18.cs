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
    Ghost = "ghost train",
    SweetBall = "ball in candy floss",
    ScaredGhost = "scared ghost",
    ShutEye = "shut eye",
    OpenHat = "open hat",
    Lunch = "lunch basket",
    HatFront = "front of the hat",
    Coaster = "car on its rails",
    Bowling = "bowling lane",
    Target = "🎯";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Gate, () =>
        [
            Pic("🎡", 90, 80, 440),
            Pic("🎪", -140, 35, 360),
            Flat("post", -265, -160, 50, 280, "#F0525A", 14),
            Flat("post", 265, -160, 50, 280, "#F0525A", 14),
            Flat("gate", 0, -110, 590, 90, "#FFC93C", 30),
            .. SideBySide(6, 90).Select((x, i) => Pill("lamp", x, -110, 44, 44, i % 2 == 0 ? Color.White : Color.Red)),
        ]);
        Sprite.Paint(Coaster, () => [Rails(Hill, -290, 15, 3), Car(Hill, -70, Pic("🐼", 0, 290, 290)).Sized(.78f)]);
        Sprite.Paint(Bowling, () => [NearLane, Pins(0, 30, .88f), Pic("🎱", 175, -185, 200)]);
        foreach (var (name, color) in targets)
            Sprite.Paint(name, () =>
            [
                Pill("ring", 0, 0, 580, 580, color),
                Pill("ring", 0, 0, 430, 430, Color.White),
                Pill("ring", 0, 0, 280, 280, color),
                ]);
        Sprite.Paint(Lunch, () => [Pic("🍞", -110, 140, 300), Pic("🍎", 115, 150, 230), Pic("🧺", 0, 0, 580)]);
        Sprite.Paint(Hit, () => [Pic("red target", 0, 0, 580), Pic("💥", 0, 0, 400), Pic("🥎", 0, 0, 230)]);
        Sprite.Paint("ball above", () => [Pic("red target", -45, -50, 500), Pic("🥎", 205, 205, 190)]);
        Sprite.Paint("ball below", () => [Pic("red target", 45, -50, 500), Pic("🥎", -205, -205, 190)]);
        Sprite.Paint(OpenHat, () => [Crown, Scenic.Oval(0, 190, 560, 140, "#6A6289", "#3D3757"), Scenic.Oval(0, 194, 350, 74, "#1E1A30")]);
        Sprite.Paint(HatFront, () => [Crown, Scenic.Cut("M -280 -190 A 280 70 0 0 0 280 -190 L 175 -194 A 175 37 0 0 1 -175 -194 Z", 0, "#5A5378", "#3D3757")]);
        Sprite.Paint(Points, () =>
        [
            Flat("board", 0, 0, 560, 590, "#2F7D5C", 40),
            .. new (Sprite Who, string Has)[] { ("🐌", "10"), (Doing("mei", Pose.Cheer), "9"), ("🦊", "6") }.Zip([180f, 0, -180], (player, y) =>
                AsOne(Pic(player.Who, -140, y, 165), Text(player.Has, 160, 110, y, 320, color: Color.White, weight: 800))),
        ]);
        Sprite.Paint(Prize, () => [Pic("🧸", 0, -10, 570), Pic("🎀", 0, -40, 210)]);
        Sprite.Paint(Ghost, () => [Pic("🚂", -60, -100, 460), Pic("👻", 130, 150, 320)]);
        foreach (var count in new[] { 10, 6, 3 })
            Sprite.Paint($"{count} pins", () => [Disc, .. Standing(count)]);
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
        ("red target", Color.Red),
        ("blue target", Color.Blue),
        ("green target", Color.Green),
        ("yellow target", Color.Yellow),
    ];

    static Node Crown => AsOne(
        Scenic.Cut("M -178 -190 L -200 210 Q -195 270 -130 280 L 130 280 Q 195 270 200 210 L 178 -190 Z", 0, "#4F4870", "#2B2740"),
        Scenic.Cut("M -182 -110 L -187 -10 L 187 -10 L 182 -110 Z", 0, "#F0525A", "#C23B45"));

    /// <summary>The prize on Snail's shell.</summary>
    static Node OnShell(float x, float size) => Pic(Prize, x + (x < 0 ? -38 : 38) * size, 100 * size, 250 * size);

    // White pins want something behind them.
    static Node Disc => Pill("disc", 0, 0, 600, 600, "#8FC7F2");

    /// <summary>The end of an alley.</summary>
    static Node NearLane => AsOne(
        Scenic.Box(0, 0, 596, 590, 60, "#FFC93C"), Scenic.Box(0, 0, 540, 534, 36, "#2B2548", "#453B70"), Scenic.Box(0, -170, 540, 196, 36, "#F3C78F", "#E8AF6C"));

    static Node Pins(float x, float y = -140, float size = .75f) => Group("pins", x, y, 0, 0, Standing(10)).Sized(size);

    /// <summary>They lie side by side, so that each can be counted.</summary>
    static Node Fallen(int count, float x, float y, float size) => Group("fallen", x, y, 0, 0, SideBySide(count, 174).Select((pin, i) => AsOne(
        Pill("shadow", -10, -34, 270, 90, "#C68A4E").Turned(Lean(i) + 90),
        OnePin(0, 0, .5f).Turned(Lean(i))).At(pin, 0))).Sized(size);

    static float Lean(int pin) => pin % 2 == 0 ? -43 : -47;

    /// <summary>Mei's or Snail's pins on the sand, those behind a little smaller.</summary>
    static Node Heap(int behind, int before, float x) => AsOne(Scenic.Oval(x, -240, 1190, 410, "#F3C78F", "#D99C5E"), Fallen(behind, x, -140, .62f), Fallen(before, x, -302, .76f));

    /// <summary>A calendar's page.</summary>
    static Node Leaf(string day, float x, float y, float turned) => AsOne(
        Flat("leaf", 0, 0, 370, 270, Color.White, 20), Flat("band", 0, 100, 370, 70, Color.Red, 20), Text(day, 70, 0, -30, 360, color: Color.Ink, weight: 800)).At(x, y).Turned(turned);

    static Node Asleep(float x, float y, float size, float leans) => AsOne(
        OnePin(0, 0, size),
        AsOne(new[] { -34, 34 }.Select(eye => Scenic.Cord("#4A4560", 9 * size, SideBySide(5, 11).Select(along => new Vector2((eye + along) * size, (186 + along * along * .04f) * size)))))).At(x, y).Turned(leans);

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
                Lane(330), Pins(250, -60, .9f),
                Friend("fox", -430, Pose.Hold, 1.36f, holds: "🎱"),
                Friend("jun", 720, Pose.Hold, 1.05f, holds: Floss))),
        ([("jun surprised", "Hey! My candy floss!")],
            View(new(Place.Park), 2.2f, 500, 150,
                Lane(-380), Pins(-250, -60, .85f),
                Friend("fox", -690, Pose.Shrug, 1),
                Friend("jun", 290, Pose.Hold, 1.45f, holds: SweetBall).Feels(Feeling.Surprised))),
        ([("bear worried", "Oops! Too strong!")],
            Page(Place.Park,
                Rails(Away, Lawn),
                Drives(Away, 160, 400, 2.4f, Pic("🎱", 0, 300, 330).Floating()),
                Friend("bear", -520, Pose.Throw, 1.25f, holds: "empty hands"))),
        ([("mei worried", "I hit nine pins. How many points have I got?"), ("zarir", "Nine. Nearly!")],
            Stand(true, Heap(5, 4, -90), Friend("mei", -730, Pose.Point, 1.1f), OnePin(385, -90, .5f).Wobbles(5, .4f), Friend("zarir", 680, Pose.Promise, 1.1f))),
        ([("fox yummy", "I'll try again! My ball tastes good now.")],
            View(new(Place.Park), 2.4f, -400, 150, Friend("fox", -240, Pose.Hold, 1.4f, holds: SweetBall), Friend("jun", 480, Pose.Shrug, 1.3f).Feels(Feeling.Surprised))),
        ([("snail shy", "May I push one, too?")],
            View(new(Place.Park), 1.9f, 100, 110, Lane(360), Friend("snail", -500, size: 2.1f), Pic("🎱", 20, -210, 330).Moves(110, -210, 1, 5).Turns(-120, 1, 5), Pins(620, -40, 1.2f))),
        ([("pip tired", "It's still rolling. Is it Tuesday?")],
            Evening(Lane(400), Friend("pip", -560, Pose.SitOnTheGround, 1.6f), Pic("🎱", -20, -230, 250).Moves(100, -230, 0, 5).Turns(-90, 0, 5), Pins(620, -60, 1.15f),
                Scenic.Plank(160, -40, 40, 420), Leaf("Tuesday", 160, 170, 0).Sized(.9f), Leaf("Monday", 160, 170, 0).Sized(.8f).Moves(-210, 300, .2f, 1.2f).Turns(25, .2f, 1.2f), Leaf("Sunday", -245, -310, -12).Sized(.6f))),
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
                Heap(5, 5, -20),
                Friend("zarir", -760, Pose.Clap, 1.15f),
                Friend("snail", 780, size: 1.1f),
                Text("10", 360, 0, 250, 900, color: Color.Yellow, weight: 800))),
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
            Page(Place.Park,
                Pic("🎡", 240, -30, 580),
                Pic("🎪", -280, -90, 440),
                Friend("pip", -10, Pose.Cheer, .8f)),
            Page(Place.Park,
                Rails(Hump), Drives(Hump, -110, 30, 3, Rider("panda", Pose.Mouth, -160), Rider("jun", Pose.Cheer, 160)).Sized(.7f)),
            Page(Place.Room,
                Alley([230]),
                Friend("jun", -190, Pose.Kneel, .8f),
                Pins(230, -110),
                Pic("🎱", -60, -290, 130).Moves(200, -300, .4f, 1.2f)).Bare(),
            Page(Place.Park,
                Friend("mei", -250, Pose.Point, .8f),
                Stands(170, -20),
                Big("red target", 170, -20, 430)),
            Page(Place.Circus,
                Pic("soft light", 200, 0, 900).Floating(),
                Friend("rabbit", -110, Pose.Cheer, .85f),
                Pic("scenery/plinth", 210, -310, 420).Floating(), Pic(Prize, 210, -95, 390).Floating()),
            Page(Place.Park,
                Friend("bear", 0, Pose.Hold, .85f),
                Big(Floss, 32, -130, 330))
        ],
        [
            // One more round.
            Evening(Pic("firework #FF8FB8", 0, 290, 420).Floating().Comes(.4f), Pic("firework #FFC93C", -660, 330, 300).Floating().Comes(.8f), Friend("pip", -400, Pose.Cheer, 1.3f), Friend("bear", 190, Pose.Dance, 1.1f)),
            View(Place.Park, 1.3f, Mood.Evening, Rails(Slope), Car(Slope, -30, Rider("bear", Pose.Shout, -160), Rider("mouse", Pose.Cheer, 160)).Bobs(-60, 40, .3f), Pic("🎩", -200, 330, 210).Floating().Turned(25).Moves(-430, 350, .3f, .8f)),
            View(Place.Room, 1.3f, Mood.Day, Alley([0], 1.2f), Pins(0, -102, .9f), Friend("mouse", -290, Pose.Run, 1.1f, -400).Feels(Feeling.Scared).Moves(900, -400, .5f, 1.6f), Pic("🎱", -700, -260, 330).Moves(-60, -260, .4f, 1.3f)).Bare(),
            View(Place.Park, 1.3f, Mood.Evening, Stands(0, 0), Pic("red target", 0, 0, 720).Floating(), Pic("🥧", -700, 300, 330).Floating().Moves(0, 0, .3f, .6f)),
            View(Place.Market, 1.3f, Mood.Evening, Stands(-560, 20), Pic("red target", -560, 20, 560).Floating(), Pic("💥", -560, 20, 330).Floating(), Pic("🥎", -560, 20, 170).Floating(),
                Friend("rabbit", -60, Pose.Cheer, 1.1f), Pic(Prize, 300, -150, 500), Friend("zarir", 680, Pose.Clap, 1.05f)),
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
            ("pip", "Four balls here, and three there. How many hits?", AsOne(Stuck("red target", -60, 4), Stuck("yellow target", 590, 3)),
                "7", "Seven! That's a small teddy.", "Count the balls with me!", new(Place.Market), Friend("pip", 0, Pose.Hold, 1.7f, holds: "🧸")),
            ("bear", "How many ducks? I caught four, and one caught me!", AsOne(
                [
                    Scenic.Oval(320, -270, 1260, 290, "#E8B98A", "#C98E5C"), Scenic.Oval(320, -260, 1180, 240, "#9BDDF8", "#57BFF5"),
                    .. SideBySide(4, 285).Select(x => AsOne(Pic("🦆", 320 + x, -130, 290).Floating(), Ripple(320 + x, -262))),
                    Pic("🦆", -690, 280, 230).Floating(),
                ]),
                "5", "Five! And they all want to live with me.", "Don't forget the one on my head!", new(Place.Circus),
                AsOne([Friend("bear", -560, Pose.Shrug, 1.25f), .. SideBySide(5, 235).Select(x => Friend("🦆", 340 + x, size: .58f))])),
            ("rabbit", "Three rings here, and three there. Quick!", AsOne(Ringed(0, Color.Blue), Ringed(560, Color.Yellow)),
                "6", "Six! That's a balloon.", "Slower than me, please.", new(Place.Park), AsOne(Friend("rabbit", 0, Pose.PointUp, 1.15f), Pic("🎈", -239, 328, 300).Mirrored())),
            ("snail", "Five pins fell on Monday, and three on Tuesday.", AsOne(Day("Monday", 5, -40), Day("Tuesday", 3, -290)),
                "8", "Eight. And my ball is still rolling.", "Five, and then three more.", new(Place.Hills, Mood.Evening),
                AsOne(Friend("snail", -330, size: 1.7f), Pic("🎱", 160, -240, 210).Moves(330, -240, 0, 5).Turns(-120, 0, 5))),
            ("pip", "Rabbit and I are a team now. What have we got, 7 and 6?", AsOne(Has("🐥", 7, "🥎", -70), Has("🐰", 6, "⭕", 570)),
                "13", "Thirteen! We can share a big lollipop.", "Begin with seven, and count on!", new(Place.Beach),
                AsOne(Pic("🍭", 0, 0, 640), Friend("pip", -400, Pose.Eat, 1.35f, holds: "🍭"), Friend("rabbit", 420, Pose.Mouth, 1.1f))),
            ("bear", "Snail and I are a team, too: 8 and 5!", AsOne(Has("🐌", 8, "one pin", -70), Has("🐻", 5, "🦆", 570)),
                "13", "The same! Then it's a party for four.", "Begin with eight, and count on!", new(Place.Party),
                AsOne(Friend("bear", -560, Pose.Clap, 1.1f), Friend("rabbit", -240, Pose.Cheer, 1), Friend("pip", 480, Pose.Cheer, 1.2f), Friend("snail", 760, size: .8f), Pic("🎂", 120, -170, 380))),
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
        .. Enumerable.Range(0, balls).Select(i => MathF.Tau * i / balls + .5f).Select(turn => Pic("🥎", x + 150 * MathF.Cos(turn), 20 + 150 * MathF.Sin(turn), 180).Floating()),
    ]);

    /// <summary>Three rings that were thrown over a post.</summary>
    static Node Ringed(float x, Color post)
    {
        float[] heights = [-325, -268, -211];
        return AsOne(
        [
            Scenic.Oval(x, -350, 460, 110, "#E8B98A", "#C98E5C"),
            .. heights.Select(y => Scenic.Stroke("M -180 0 A 180 50 0 0 1 180 0", 34, "#C22F45").At(x, y)),
            Scenic.Box(x, -70, 110, 560, 55, post, post.Darker(.15f)),
            .. heights.Select(y => Scenic.Stroke("M -180 0 A 180 50 0 0 0 180 0", 38, "#FF5C72", "#E5364F").At(x, y)),
        ]);
    }

    static Node Day(string name, int pins, float y) => AsOne(
        Scenic.Oval(470, y - 45, 940, 230, "#F3C78F", "#D99C5E"),
        Fallen(pins, 470, y - 20, .76f),
        Scenic.Plank(-170, y - 65, 40, 130),
        Flat("day", -170, y, 330, 120, Color.White, 30),
        Text(name, 66, -170, y, 320, color: Color.Ink, weight: 800));

    /// <summary>A board with somebody's points, and what they were for.</summary>
    static Node Has(Sprite who, int points, Sprite hit, float x) => AsOne(
    [
        .. new[] { -200, 200 }.Select(leg => Scenic.Plank(x + leg, -330, 44, 140)),
        Flat("board", x, 10, 600, 620, "#C3AFEA", 40),
        Pic(who, x - 130, 200, 210).Floating(),
        Text($"{points}", 190, x + 120, 200, 300, color: Color.Ink, weight: 800),
        .. Enumerable.Range(0, points).Select(i => Pic(hit, x + (i % 4 - 1.5f) * 138, 20 - i / 4 * 160, hit.Name == "one pin" ? 175 : 140).Floating()),
    ]);

    /// <summary>Water before whoever swims there.</summary>
    static Node Ripple(float x, float y) => Scenic.Oval(x, y, 290, 84, "#93DAF9", "#5FC3F6");

    public Node V8()
    {
        var part = new WordPuzzle1();
        var scene = Puzzle(part);
        // Few letters need a small stall, and leave the friends room to be large.
        foreach (var there in scene.Tree().Where(n => n.Name == "there")) (there.Position, there.Zoom) = (new(-370, 25), 1.1f);
        foreach (var light in part.highlightTrans)
        {
            foreach (var piece in light.Children.Skip(1).SkipLast(1)) piece.Position += new Vector2(DealsLetters.Stall - 270, 0);
            light.Children[^1].Position = new(70, 370);
            light.Add(Scenic.Box(DealsLetters.Stall, -255, 690, 300, 20, "#E8B98A", "#C98E5C"));
        }
        scene.Add(new DealsLetters { Of = part });
        return scene;
    }

    static Node Puzzle(WordPuzzle1 part) => PuzzleScenes.Of(part, Place.Hills, "What's the word? Bring the letters!",
        Page(Place.Park, Pic("🎡", 60, 40, 780), Friend("pip", -310, Pose.Point, 1.3f)),
        Group("feast", 0, 0, 0, 0,
            Pic("🎡", 560, 120, 620),
            Friend("fox", -160, Pose.Cheer, 1.1f),
            Friend("snail", 240, size: .9f),
            Pic(Prize, 290, 20, 260)),
        new("win", "🏆", "You get the prize. You … it!", Page(Place.Circus, new Confetti(), Friend("bear", 0, Pose.Hold, 1.18f, holds: "🏆")), "🎉"),
        new("hit", Hit, "The ball touches the target. It's a …", Page(Place.Market, Stands(170, 60), Pic("red target", 170, 60, 430).Floating(), Pic("💥", 170, 60, 290), Pic("🥎", 170, 60, 170), Friend("mei", -240, Pose.Cheer, 1.15f)), "💥"),
        new("aim", Doing("fox", Pose.Hold, "🥎"), "One eye shut! First you do this, then you throw.", Page(Place.Hills, Friend("fox", -240, Pose.Hold, 1.12f, holds: "🥎").FacingRight().Behind(Pic(ShutEye, 0, 0, 0), 0, .7f), Stands(270, 60), Pic("red target", 270, 60, 330).Floating()), "🥎"),
        new("pin", "one pin", "It's white, it stands with nine friends, and it falls.", Page(Place.Room, Alley([230]), Group("friends", 230, -110, 0, 0, Standing(10).Take(9)).Sized(.72f), Scenic.Oval(-180, -350, 360, 70, "#8A5F3C"), OnePin(-190, 0, 1.25f)).Bare(), "💤"),
        new("fun", Doing("fox", Pose.Laugh), "You laugh, and you don't want to go home. It's …", Page(Place.Mountains, Rails(Crest), Car(Crest, 0, Rider("panda", Pose.Cheer, -160), Rider("fox", Pose.Laugh, 160))), "😄"),
        new("run", Doing("rabbit", Pose.Run), "Walk, but faster!", Page(Place.Meadow, Friend("rabbit", 90, Pose.Run, 1.12f), Pic("💨", -330, -130, 300)), "💨"),
        new("toy", "🧸", "Teddy, car, ball: they live in the … box.", Page(Place.Bedroom,
        [
            Pic("🪁", 190, 90, 330).Floating(), Pic("🧸", -200, 0, 460).Floating(), Pic("🚗", 110, -50, 350).Floating(),
            Scenic.Box(-30, -270, 740, 270, 30, "#F2C14E", "#D99C2B"), .. SideBySide(3, 210).Select(x => Pic("⭐", x - 30, -270, 130).Floating()), Pic("⚽", 330, -330, 190),
        ]), "❤️"),
        new("ring", "⭕", "You can wear it, or throw it over a duck.", Page(Place.River, Round(50, -65, 190, 60, Friend("🦆", -50, Pose.Stand, 1.7f))), "🎶"));
}
