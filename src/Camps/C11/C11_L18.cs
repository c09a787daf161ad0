using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Bear can't push Owl's piano up to her tree house. A mouse and a snail can, with a board, a wheel and a rope.</summary>
public sealed class C11_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Simple machines", "⚙️");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.Laboratory,
        Place.Playground,
        Place.Street,
        Place.Beach,
        Place.Kitchen,
        Place.Laboratory,
        Place.Forest,
        Place.Park,
    ];

    public override string[] Hosts => ["bear", "mouse", "mouse", "dad", "bear", "zarir", "mouse", "mouse", "owl"];

    public override Word[] Words =>
    [
        new("gear", "⚙️", "One gear turns the next.", ""),
        new("ramp", "ramp", "The ramp is Snail's favourite road.", ""),
        new("lever", "lever", "Give me a lever, and I'll lift Bear!", ""),
        new("pulley", "pulley", "The pulley squeaks like a mouse.", ""),
        new("push", Push, "Don't push, there's cake for everyone.", ""),
        new("load", Load, "That's a big load for a small cart.", ""),
        new("handle", Handle, "The handle of my bag is broken.", ""),
    ];

    public override Phrase[] Phrases => ["How does it work?", "If you push here, it goes up.", "A ramp makes it easier."];

    public override Phrase[] Tale => ["The piano must go up to the tree house.",  "With a rope, a wheel and a ramp the smallest friends can do it."];

    const string
        Piano = "owls-piano",
        Load = "load",
        Handle = "handle",
        Push = "push",
        Roof = "roof of a tree house",
        Well = "well",
        Lorry = "lorry with a piano",
        Splash = "splash of an egg";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Piano, () =>
        [
            Flat("body", 0, 60, 560, 400, "#8A5A3C", 30),
            Flat("top", 0, 250, 590, 50, "#A9704A", 20),
            Flat("music", 0, 140, 300, 130, "#FFF3D6", 14),
            Pic("🎵", -60, 140, 90),
            Pic("🎶", 60, 140, 90),
            Flat("shelf", 0, -70, 590, 110, "#7A4A30", 20),
            .. Enumerable.Range(0, 11).Select(i => Flat("key", i * 50 - 250, -62, 44, 84, Color.White, 8)),
            .. new[] { -225, -175, -75, -25, 25, 125, 175 }.Select(x => Flat("black", x, -42, 26, 50, "#24304A", 6)),
            Flat("leg", -230, -200, 50, 170, "#7A4A30", 14),
            Flat("leg", 230, -200, 50, 170, "#7A4A30", 14),
        ]);
        Sprite.Paint(Load, () =>
        [
            .. InRows(6, 3, 140, 140, 40, 150).Select(at => Pic("🧱", at.X, at.Y, 150)),
            Pic("wooden-cart", 0, -100, 590),
        ]);
        Sprite.Paint(Handle, () =>
        [
            Flat("cup", -90, -20, 360, 430, "#FFD84A", 60),
            Pill("inside", -90, 180, 350, 90, "#F0B429"),
            Group("handle", 170, -10, 230, 300, new Shape { Color = Color.Clear, Radius = 110, Border = 50, BorderColor = Color.Red }),
            Pic("✨", 240, 190, 150),
        ]);
        Sprite.Paint(Splash, () =>
        [
            Pill("white", 0, 0, 470, 400, "#FFFDF5"),
            Pill("drop", -170, -150, 180, 190, "#FFFDF5"),
            Pill("drop", 180, 130, 170, 170, "#FFFDF5"),
            Pill("drop", 130, -210, 120, 200, "#FFFDF5"),
            Pill("yolk", -20, 20, 220, 210, "#FFB02E"),
            Pill("gleam", -60, 60, 60, 44, "#FFE9A8"),
        ]);
        Sprite.Paint(Push, () => [Pic(Doing("bear", Pose.Push), 0, 0, 590)]);
        Sprite.Paint(Roof, () => [new Form("M50 26 L97 74 H3 Z", "#E5484D") { Touchable = false }]);
        Sprite.Paint(Well, () => [.. WellWith(Pic("🪣", 0, -120, 170))]);
        Sprite.Paint(Lorry, () => [Mirrored(Pic("🚚", 110, 60, 420)), Pic(Piano, -180, -110, 260)]);
    }

    static IPiece[] WellWith(Node bucket) =>
    [
        new Form("M50 4 L92 30 H8 Z", "#E5705A") { Touchable = false },
        Flat("post", -200, 20, 36, 330, "#A9704A", 10),
        Flat("post", 200, 20, 36, 330, "#A9704A", 10),
        Flat("rope", 0, 0, 14, 240, "#D9B98C", 6),
        bucket,
        Flat("wall", 0, -200, 520, 190, "#9FB2CC", 40),
        Flat("stone", -130, -170, 150, 50, "#B9C9DD", 18),
        Flat("stone", 90, -220, 170, 50, "#B9C9DD", 18),
    ];

    static Node Mirrored(Node piece)
    {
        piece.Rotation = new(0, 180, 0);
        return piece;
    }

    // High in the tree, with a door that is too narrow. Its roof comes off like a lid.
    static Node[] TreeHouse(float x, float roof = 0, float turned = 0) =>
    [
        Flat("trunk", x, -160, 110, 620, "#8A5A3C", 30),
        Pill("leaves", x - 190, 150, 380, 300, "#6CC45A"),
        Pill("leaves", x + 190, 150, 380, 300, "#6CC45A"),
        Pill("leaves", x, 290, 430, 320, "#7FD368"),
        Flat("floor", x, 70, 560, 34, "#A9704A", 12),
        Flat("wall", x, 200, 400, 240, "#E3B27F", 16),
        Flat("door", x - 90, 170, 120, 180, "#8A5A3C", 14),
        Flat("window", x + 90, 215, 110, 90, "#CDEBFF", 14),
        Pic(Roof, x + roof * .4f, 370 + roof, 480).Turned(-turned),
    ];

    public Node V1()
    {
        var part = new C11_L18_V1();
        (string Who, string Line, Node Page)[] told =
        [
            ("owl sad", "I'd love to play, but my piano is down there.",
                Page(Place.Forest, [.. TreeHouse(380), Friend("owl", 560, Pose.Point, .62f, 86), Pic(Piano, -400, -190, 380)])),
            ("bear proud", "No problem! I'm strong.", Page(Place.Forest, Pic(Piano, 330, -140, 480), Friend("bear", -280, Pose.Clap, 1.35f))),
            ("bear effort", "One … two … three!", Page(Place.Forest, Pic(Piano, -320, -130, 500), Friend("bear", 160, Pose.Push, 1.3f).AtIt())),
            ("bear effort", "Hnnngh!",
                Page(Place.Forest,
                    Pic(Piano, -320, -130, 500),
                    Friend("bear", 160, Pose.Push, 1.3f).AtIt(),
                    Pic("💦", 330, 200, 190),
                    Pic("💨", 420, -280, 150).Comes(.3f))),
            ("bear tired", "It won.", Page(Place.Forest, Pic(Piano, -420, -130, 500), Friend("bear", 260, Pose.Lie, 1.3f))),
            ("mouse", "May we try?",
                Page(Place.Forest,
                    Pic(Piano, -480, -130, 480),
                    Friend("mouse", 60, Pose.Hold, 1.4f, holds: "skipping-rope"),
                    Friend("snail", 480, size: 1.7f))),
            ("bear laughs", "You? The piano is a hundred times bigger!",
                Page(Place.Forest, Pic(Piano, -460, -70, 620), Friend("mouse", -20, Pose.Stand, .95f), Friend("bear", 480, Pose.Laugh, 1.3f))),
            ("snail", "First we need a ramp. I live on slopes.",
                Page(Place.Forest, Friend("snail", -380, size: 2.2f), Panel("sand", 330, -60, 760, 470, "#FFE29A", Pic("ramp", 0, 0, 460)))),
            ("mouse effort", "And … push!",
                Page(Place.Forest,
                    Pic("wooden-cart", 480, -190, 460),
                    Flat("board", -10, -235, 620, 34, "#C98E5C", 10).Turned(18),
                    Group("rolling", -270, -130, 330, 330, Pic(Piano, 0, 0, 330)).Turned(16).Moves(330, 60, .4f, 2.6f),
                    Friend("mouse", -560, Pose.Push, 1.2f).AtIt().FacingRight().Moves(-90, -230, .4f, 2.6f))),
            ("snail", "A ramp makes it easier. I told you.",
                Page(Place.Forest,
                    Pic("wooden-cart", 420, -190, 520),
                    Pic(Piano, 440, 40, 400),
                    Friend("snail", -280, size: 2.2f),
                    Friend("bear", 800, Pose.Mouth, 1).Feels(Feeling.Surprised))),
            ("mouse proud", "Now a wheel and a rope. That's a pulley!",
                Page(Place.Forest,
                [
                    .. TreeHouse(420),
                    Friend("mouse", 620, Pose.Cheer, .9f, 86),
                    Panel("close", -400, 40, 560, 560, "#FFFDF5", Pic("pulley", 0, 0, 460)),
                ])),
            ("rabbit effort", "Pull!",
                Page(Place.Forest,
                [
                    .. TreeHouse(420),
                    Flat("rope", -250, 110, 12, 620, "#D9B98C", 6),
                    Flat("rope", 20, 190, 12, 380, "#D9B98C", 6),
                    Flat("branch", -110, 505, 420, 40, "#8A5A3C", 16),
                    Pill("wheel", -115, 380, 282, 282, "#E5484D"),
                    Pill("rim", -115, 380, 190, 190, "#F2804F"),
                    Pill("middle", -115, 380, 70, 70, "#FFD84A"),
                    Group("hanging", 20, -100, 300, 300, Pic(Piano, 0, 0, 300)).Moves(20, 40, .3f, 2),
                    Friend("rabbit", -250, Pose.Cheer, 1, -200).Moves(-250, -330, .3f, 2),
                ])),
            ("bear surprised", "How does it work?", Page(Place.Forest, Friend("bear", -260, Pose.Head, 1.2f), Pic("pulley", 380, 20, 640))),
            ("snail", "If you pull down here, it goes up there.",
                Page(Place.Forest, Friend("snail", -420, size: 2), Pic("pulley", 280, 20, 660), Pic("⬇️", 20, -80, 170), Pic("⬆️", 620, -80, 170))),
            ("mouse happy", "Good morning, piano!",
                Page(Place.Forest,
                [
                    .. TreeHouse(460),
                    Flat("rope", -180, 330, 12, 420, "#D9B98C", 6),
                    Group("flying", -180, -140, 380, 380, Pic(Piano, 0, 0, 380)).Moves(-180, 40, .3f, 2.4f),
                    Flat("rope", -560, 200, 12, 700, "#D9B98C", 6),
                    Friend("mouse", -560, Pose.Wave, 1.1f, 60).Moves(-560, -200, .3f, 2.4f),
                ])),
            ("owl worried", "Oh dear. It's wider than my door.",
                Page(Place.Forest,
                    Flat("wall", 480, 60, 1100, 960, "#E3B27F", 0),
                    Flat("board", 480, 330, 1100, 16, "#C98E5C", 0),
                    Flat("board", 480, 60, 1100, 16, "#C98E5C", 0),
                    Flat("door", 640, -60, 260, 560, "#8A5A3C", 20),
                    Pill("knob", 560, -70, 40, 40, "#FFD84A"),
                    Pic(Piano, 130, -110, 500),
                    Friend("owl", -420, Pose.Hold, 1.3f, holds: "tape-measure"))),
            ("bear effort", "Then it goes in from above!",
                Page(Place.Forest,
                [
                    .. TreeHouse(200, 60, -24),
                    Friend("bear", 520, Pose.Cheer, .7f, 70),
                    Pic(Piano, -260, 200, 260).Moves(140, 330, .6f, 1.2f).Moves(200, 200, 1.9f, .7f),
                ])),
            ("bear", "A short song, please!",
                Page(new Backdrop(Place.Forest, Mood.Evening),
                    Flat("wall", 0, -60, 1300, 640, "#E3B27F", 24),
                    Friend("owl", -220, Pose.PlayThePiano, 1.35f).Feels(Feeling.Content),
                    Friend("bear", 380, Pose.Cheer, .95f),
                    Pic(Roof, 380, 350, 560),
                    Friend("mouse", 740, Pose.Dance, .95f))),
        ];
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        return Scene(part, told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)));
    }

    public Node V2() => ReadTheCard(Words);

    public Node V3() => Dialogue(
        ("bear surprised sit at -330 -270", "Why don't I go up?", "seesaw at 0 -210 size 2.3 turns -9, mouse sit at 225 30"),
        ("mouse laughs", "Because you're heavier than I am!", "bear worried"),
        ("mouse point", "Move to the middle, Bear. Nearer … nearer …", "bear at -130 -220, mouse at 265 -70, seesaw turns 0"),
        ("bear surprised cheer", "I'm going up! How does this work?", "bear at -130 -160, mouse at 245 -165, seesaw turns 9"),
        ("mouse proud", "It's a lever. A long arm makes me strong.", "bear happy"),
        ("bear happy at -620 -345", "That was fun.", "seesaw turns -9, mouse scared jump at 300 230"),
        ("bear shy catch at 250 -345", "Sorry!", "mouse surprised size .6 at 250 190, seesaw turns 0"));

    public Node V4() => LookFirst.ThenTap(Place.Street,
        [
            ("dad", "A ramp makes it easier to get in.",
                Page(Place.Street,
                    Flat("ramp", 500, -285, 700, 34, "#C98E5C", 8).Turned(13),
                    Mirrored(Pic("👩🏻‍🦽", 200, -160, 380)).Moves(620, -65, .4f, 2.2f),
                    Friend("dad", -440, Pose.Point, 1.05f))),
            ("grandpa", "A small gear turns a big one. Tick, tock!",
                Page(Place.Street,
                    Friend("grandpa", -480, Pose.Hold, 1.25f, holds: "⌚"),
                    Pic("⚙️", 180, 90, 470).Turns(-180, .2f, 4),
                    Pic("⚙️", 520, -140, 260).Turns(330, .2f, 4))),
            ("grandma effort", "If you turn the handle, the bucket comes up.",
                Page(Place.Garden,
                    Friend("grandma", -360, Pose.Push, 1.25f).AtIt().FacingRight(),
                    Pic(Well, 300, -40, 640),
                    Flat("axle", 40, 60, 130, 24, "#7C8DA8", 10),
                    Flat("arm", -14, 10, 24, 120, "#7C8DA8", 10),
                    Flat("grip", -60, -40, 110, 34, Color.Red, 16))),
            ("panda surprised", "A spoon can be a lever.",
                Page(Place.Street,
                    Friend("panda", -260, Pose.Head, 1.35f).Dressed(shirt: "#3D9BFF"),
                    Pic("pot", 320, -180, 360),
                    Pic("🥄", 210, 20, 240).Turned(-60),
                    Pic("💦", 360, 120, 300))),
        ],
        [],
        [
            Spot("gear", 90, 250, 400, 380,
                Clockwork(0),
                Clockwork(1)),
            Spot("ramp", 610, -190, 600, 330,
                AsOne(Slope(), Mirrored(Pic("👩🏻‍🦽", 370, -190, 270))),
                Slope(), Mirrored(Pic("👩🏻‍🦽", 370, -190, 270)).Moves(770, -60, .1f, 1.4f)),
            Spot("handle", -560, -130, 620, 460,
                AsOne(Friend("grandma", -800, Pose.Stand, .8f), TheWell(Pic("🪣", 0, -190, 170)), Crank(0)),
                Friend("grandma", -800, Pose.Push, .8f).AtIt().FacingRight(),
                TheWell(Pic("🪣", 0, -190, 170).Moves(0, 30, .2f, 1.3f)),
                Crank(-360)),
            Spot("lever", 40, -190, 380, 340,
                AsOne(Friend("panda", -70, Pose.Think, .7f), PaintPot(Lid())),
                Friend("panda", -70, Pose.Head, .7f).Dressed(shirt: "#3D9BFF").Feels(Feeling.Surprised),
                PaintPot(Lid().Moves(250, 60, .1f, .5f).Turns(200, .1f, .5f)),
                Oval(-70, 100, 150, 50, "#3D9BFF"),
                Oval(-15, 75, 30, 70, "#3D9BFF"),
                Oval(140, -160, 120, 120, "#3D9BFF").Comes(.1f)),
        ],
        ("The wheels roll up, and nobody counts steps.", "ramp", "Good for wheelchairs, prams and Snail."),
        ("It has teeth, but it never bites.", "gear", "It works in Grandpa's watch, day and night."),
        ("Grandma turns it at the well, and up comes the bucket.", "handle", "Cups and doors have one, too."),
        ("A long spoon under a lid: plop! What is it now?", "lever", "Panda is blue all over."));

    // A clock on a house, with its back open.
    static Node Clockwork(int turns) => AsOne(
        Oval(90, 250, 400, 400, "#FFF3D6", "#F5D99A").Edged(20, "#A9704A"),
        Pic("⚙️", 35, 285, 230).Turns(-180 * turns, .1f, 3),
        Pic("⚙️", 185, 180, 140).Turns(330 * turns, .1f, 3));

    static Node Slope() => AsOne(
        Flat("step", 790, -245, 260, 80, "#B9C9DD", 10),
        Flat("step", 820, -185, 200, 60, "#CBD8E8", 10),
        Flat("ramp", 520, -250, 500, 30, "#C98E5C", 8).Turned(18));

    static Node TheWell(Node bucket) => Group("well", -430, -130, 600, 600, WellWith(bucket)).Sized(.72f);

    // What Grandma turns the rope with.
    static Node Crank(float turns) => Group("crank", -595, -180, 130, 130,
        Flat("arm", 0, 30, 20, 80, "#7C8DA8", 8),
        Flat("grip", -30, 66, 80, 28, Color.Red, 14)).Turns(turns, .1f, 1.4f);

    static Node PaintPot(Node lid) => AsOne(Pic("pot", 140, -240, 230), Oval(140, -212, 150, 40, "#3D9BFF"), lid, Pic("🥄", 60, -110, 150).Turned(-60));

    static Node Lid() => Flat("lid", 140, -190, 190, 26, "#7C8DA8", 13);

    public Node V5() => LookFirst.ThenTap(Place.Beach, [],
        [Pic("sailing-ship", -560, 150, 520)],
        [
            Spot("pulley", 640, 250, 280, 420,
                AsOne(Mast(), Pic("🚩", 700, -20, 160)),
                Mast(), Pic("🚩", 700, -20, 160).Moves(700, 190, .1f, 1.3f)),
            Spot("ramp", -170, -90, 400, 280,
                AsOne([Gangway(), .. Barrels()]),
                [Gangway(), .. Barrels().Select((barrel, i) => barrel
                .Moves(10, -190, .1f + i * .4f, .2f)
                .Moves(-340, 10, .3f + i * .4f, .7f)
                .Turns(400, .3f + i * .4f, .7f)
                .Moves(-460 - i * 90, 100, 1 + i * .4f, .3f))]),
            Spot("load", -730, -220, 330, 300,
                Pic(Load, -730, -210, 320),
                Pic(Load, -730, -210, 320).Moves(-690, -210, .1f, 1), Friend("bear", -430, Pose.Pull, .6f).AtIt()),
            Spot("push", 330, -210, 620, 300,
                Car(0),
                Car(1)),
            Spot("handle", 800, -190, 230, 300,
                AsOne(Flat("box", 800, -300, 220, 130, "#C98E5C", 16), Pic(Handle, 800, -150, 190), Pic("smoke", 780, 0, 110)),
                Flat("box", 800, -300, 220, 130, "#C98E5C", 16), Friend("mouse", 800, Pose.Hold, .75f, -240, holds: Handle).Feels(Feeling.Happy)),
        ],
        ("Twenty bricks, a sofa and a fridge! What's on the cart?", "load", "What a load! Bear is pulling it now."),
        ("The flag goes up when you pull down. What's at the top?", "pulley", "The pulley says good morning to the flag."),
        ("The car won't start. What can four friends do?", "push", "One, two, three … vroom!"),
        ("Your cup is hot. Where do you hold it?", "handle", "Right. The handle stays cool."),
        ("How do the barrels get onto the ship? They roll!", "ramp", "Up they go!"));

    static Node Mast() => AsOne(Flat("mast", 640, 130, 26, 620, "#A9704A", 12), Flat("rope", 690, 200, 8, 460, "#D9B98C", 4), Pic("pulley", 640, 360, 220));

    static Node Gangway() => Flat("gangway", -170, -130, 430, 28, "#C98E5C", 8).Turned(-28);

    static IEnumerable<Node> Barrels() => SideBySide(3, 90).Select(x => Pic("🛢️", x - 130, -280, 95));

    // It won't start, until four friends push.
    static Node Car(int pushed) => AsOne(
    [
        pushed == 0 ? Pic("🚗", 210, -250, 250) : Pic("🚗", 210, -250, 250).Moves(110, -250, .5f, .5f).Sounds("fx:whoosh", .5f),
        .. new[] { "rabbit", "panda", "fox", "mei" }.Select((who, i) => pushed == 0
            ? Friend(who, 345 + i * 125, Pose.Push, .46f).AtIt()
            : Friend(who, 345 + i * 125, Pose.Cheer, .46f)),
    ]);

    public Node V6()
    {
        static Node Machine(float x = 60) => Pic("funny-machine", x, -60, 640);
        return By(new C11_L18_V6(), () => Story(
            ([("zarir proud", "My machine opens eggs!"), ("fox surprised", "And how does that work?")],
                Page(Place.Kitchen, Machine(), Friend("zarir", -560, Pose.Cheer, 1.25f), Friend("fox", 640, Pose.Think, 1.2f))),
            ([("zarir", "If you push here, the ball rolls down the ramp."), ("fox", "And then?")],
                Page(Place.Kitchen,
                    Flat("board", 160, 60, 620, 30, "#C98E5C", 8).Turned(-14),
                    Flat("leg", -110, -130, 30, 500, "#A9704A", 8),
                    Flat("leg", 430, -190, 30, 360, "#A9704A", 8),
                    Pic("🎱", -110, 200, 110).Moves(440, 60, .8f, 1.6f).Turns(-500, .8f, 1.6f),
                    Friend("zarir", -560, Pose.Push, 1.2f).AtIt().FacingRight(),
                    Friend("fox", 760, Pose.Stand, 1.1f))),
            ([("zarir happy", "It hits the lever, and the spoon flies up!")],
                Page(Place.Kitchen,
                    Pic("lever", 120, -150, 560),
                    Pic("🎱", 330, 330, 110).Moves(330, 40, .3f, .4f),
                    Pic("🥄", -110, 0, 220).Moves(-60, 390, .7f, .7f).Turns(400, .7f, .9f),
                    Friend("zarir", -620, Pose.PointUp, 1.2f))),
            ([("zarir proud", "The gears turn, the rope pulls, the hammer falls …")],
                Page(Place.Kitchen,
                    Friend("zarir", -640, Pose.Clap, 1.15f),
                    Pic("⚙️", -180, 160, 330).Turns(-240, .2f, 4),
                    Pic("⚙️", 90, -10, 230).Turns(340, .2f, 4),
                    Pic("pulley", 380, 60, 460),
                    Pic("🔨", 720, 220, 280).Turns(70, 2.2f, .4f),
                    Pic("🥚", 680, -230, 180))),
            ([("zarir surprised", "Crack!"), ("fox laughs", "Hooray! Egg for everybody!")],
                Page(Place.Kitchen,
                    Machine(20),
                    Friend("zarir", -520, Pose.Head, 1.2f),
                    Friend("fox", 600, Pose.Cheer, 1.2f),
                    Pic(Splash, -520, 270, 230).Comes(.4f),
                    Pic(Splash, 60, 40, 260).Comes(.5f),
                    Pic(Splash, 610, 250, 210).Comes(.6f),
                    Pic(Splash, 290, 330, 220).Comes(.7f))),
            ([("owl", "Tap, tap. Breakfast!")],
                Page(Place.Kitchen,
                    Friend("owl", -380, Pose.Eat, 1.3f, holds: "🥄"),
                    Pic("boiled-egg", -90, -190, 290),
                    Friend("zarir", 330, Pose.Mouth, 1.15f).Feels(Feeling.Shy),
                    Friend("fox", 690, Pose.Mouth, 1.15f).Feels(Feeling.Hungry)))));
    }

    public Node V7() => Asking.Coloured(SpellThem(
        (Taught("push", "Push! And it moves.", "Your hands are on the box. What do you do?"), "ae"),
        (Taught("ramp", "Ramp! No stairs for me.", "It's a road for things that hate stairs."), "oe"),
        (Taught("load", "Load! Careful, it's heavy.", "The lorry carries it."), "ei")), "#C9D3E6", "#24406B");

    public Node V8()
    {
        (string Machine, Sprite Picture, Sprite Job)[] jobs =
        [
            ("ramp", PictureOf("ramp"), Lorry),
            ("pulley", PictureOf("pulley"), Well),
            ("lever", PictureOf("lever"), "🪨"),
            ("gear", PictureOf("gear"), "⌚"),
            ("handle", PictureOf("handle"), "🚪"),
        ];
        string[] lines =
        [
            "Five jobs before lunch? I've got the right machines!",
            "That works! Four jobs are left.",
            "Three more, and I'm hungry.",
            "Two more!",
            "And the last one!",
        ];
        var part = new C11_L18_V8 { rightAudio = "fx:right", problems = [.. lines.Select(line => Ask(line))] };
        float[] at = [.. SideBySide(5, 285)];
        return On(Place.Forest, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
        [
            Friend("mouse", -770, Pose.Hold, 1.05f, holds: "builders-helmet"),
            .. jobs.Select((job, i) => Panel($"job for the {job.Machine}", 195 + at[i], 160, 265, 380, Color.White,
                new Slot { acceptedItemType = (Item.ItemType)(i + 1) },
                Pic(job.Job, 0, 50, 225),
                job.Machine == "lever" ? Pic("🧸", 30, -70, 100) : null,
                Later("text", Group("", 0, 0, 265, 380,
                    new PopUp(),
                    new Served(),
                    Pic(job.Picture, 70, -30, 130),
                    Flat("sign", 0, -130, 245, 90, "#FFE9A8", 30),
                    Text(job.Machine, 60, 0, -130, 235, weight: 800))))),
            .. jobs.Select((job, i) => PlacedItems.Card<C11_L18_V8_Item>(job.Machine, job.Picture, i, 195 + at[(i * 2 + 3) % 5], -200, 220)),
        ])));
    }

    public Node V9()
    {
        const string before = "Ten questions, and my house is ready. Listen carefully!";
        var segment = new C11_L19_V9 { isRepeat = true }.Asks(
            [("owl", "Here are all our machines. They've worked hard.",
                Page(Place.Park,
                [
                    Friend("owl", -620, Pose.Point, 1.1f),
                    .. InRows(6, 3, 400, 320, 230, 60).Zip(Words.Where(w => w.Text != "push"), (at, w) => Pic(w.Picture, at.X, at.Y, 290)),
                ]))],
            Staging.Balloons,
            [.. Words.Select(w => (w.Text, w.Picture)), ("wheel", "🛞")],
            ("It makes it easier, because nobody climbs.", "ramp", "", ""),
            ("Its teeth turn other teeth.", "gear", "", ""),
            ("Mouse lifts Bear with a long board. What is it?", "lever", "", ""),
            ("The piano flew up to Owl. What was above it?", "pulley", "", ""),
            ("You hold the bucket by it.", "handle", "", ""),
            ("It's on the lorry, and it's very heavy.", "load", "", ""),
            ("If you do it here, the box moves there.", "push", "", ""),
            ("It's round, and without it a car sleeps.", "wheel", "", ""),
            ("Pull down, and it goes up! What turns at the top?", "pulley", "", ""),
            ("Bear did it till he was red, and the piano didn't move.", "push", "", ""));
        segment.Remove(segment.Get<Backdrop>()!);
        segment.Children[0].Name = "scenery";
        var piano = Group("before", 0, 0,
            World.Width, World.Height,
            Friend("owl", -60, Pose.PlayThePiano, 1.45f),
            Friend("mouse", 560, Pose.Dance, 1.2f));
        segment.Add(new Follows { before = piano });
        segment.Hide();
        var quiz = new C11_L18_V9 { _descText = before, _descAudio = Spoken(before, "owl") };
        var scene = WithCounter(On(Place.Park, Scene(quiz, segment, piano)), quiz, Grows.House).Ends("bear", "May I let go now?");
        // The quiz begins with its first child.
        segment.Index = 0;
        return scene;
    }
}
