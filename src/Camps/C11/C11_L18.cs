using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Bear can't push Owl's piano up to her tree house. A mouse and a snail can, with a board, a wheel and a rope.</summary>
public sealed partial class C11_L18 : Lesson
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
        Piano = "🎹",
        Load = "load",
        Handle = "handle",
        Push = "push",
        Well = "well",
        Lorry = "lorry with a piano",
        Splash = "splash of an egg";

    [ModuleInitializer]
    internal static void Paint()
    {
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
        Sprite.Paint(Well, () => [.. WellWith(Pic("🪣", 0, -120, 170))]);
        Sprite.Paint(Lorry, () => [Pic("🚚", 110, 60, 420).Mirrored(), Pic(Piano, -180, -110, 260)]);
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

    public Node V6()
    {
        static Node Machine(float x = 60) => Pic("funny-machine", x, -60, 640);
        return By(new C11_L18_V6(), () => Story(
            ([("zarir proud", "My machine opens eggs!"), ("fox surprised", "And how does that work?")],
                Page(Place.Kitchen, Machine(), Friend("zarir", -560, Pose.Cheer, 1.25f), Friend("fox", 640, Pose.Think, 1.2f))),
            ([("zarir", "If you push here, the ball rolls down the ramp."), ("fox", "And then?")],
                Page(Place.Kitchen, EggMachine(130, -20, .95f, 0), Friend("zarir", -700, Pose.Push, 1.2f).AtIt().FacingRight())),
            ([("zarir happy", "It hits the lever, and the spoon flies up!")],
                View(new(Place.Kitchen), 1.5f, 0, 60, EggMachine(230, 160, 1.7f, 1), Friend("zarir", -700, Pose.PointUp, 1.3f, -440))),
            ([("zarir proud", "The gears turn, the rope pulls, the hammer falls …")],
                View(new(Place.Kitchen), 1.8f, -200, 60, EggMachine(-560, 40, 1.6f, 2), Friend("fox", -740, Pose.Cheer, 1.2f, -440))),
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

    /// <summary>All on one board: a ramp ends above a lever, its spoon flies against a gear, and a rope leads on to the hammer over an egg. So far has the ball come.</summary>
    static Node EggMachine(float x, float y, float size, int step) => Group("egg machine", x, y, 0, 0,
        Flat("leg", -480, -330, 60, 260, "#8A5A3C", 10), Flat("leg", 480, -330, 60, 260, "#8A5A3C", 10),
        Box(0, 40, 1240, 620, 30, "#FFE9C4", "#F3CF97"),
        Board(-420, 150, 360, -16),
        step == 0 ? Pic("🎱", -530, 275, 150).Floating().Moves(-290, 195, .8f, 1.2f).Turns(-500, .8f, 1.2f) : Pic("🎱", -270, 170, 150).Floating().Moves(-225, -30, .3f, .4f),
        Cut("M 0 -60 L 60 60 L -60 60 Z", 8, "#F2605B", "#B93C40").At(-110, -190),
        step == 1 ? Board(-110, -120, 370, -14).Turns(14, .7f, .2f) : Board(-110, -120, 370, step == 0 ? -14 : 14),
        step == 1 ? Pic("🥄", 20, -90, 260).Floating().Moves(20, 90, .7f, .4f) : Pic("🥄", 20, step == 0 ? -90 : 70, 260).Floating(),
        Cord("#8A5A3C", 16, new(360, 60), new(360, 300), new(560, 300), new(560, 210)),
        Gears(240, 110, 330, step == 2 ? 1.4f : 0),
        Pic("🔨", 500, 150, 300).Floating().Turns(step == 2 ? 60 : 0, 1.4f, .4f),
        Flat("shelf", 480, -190, 230, 26, "#8A5A3C", 8),
        Pic("🥚", 470, -80, 210).Floating()).Sized(size);

    // Each letter opens the curtain before the work that the word does.
    public Node V7() => SpellThem(
        (Taught("push", "Push! And it moves.", "Your hands are on the box. What do you do?"), "ae"),
        (Taught("ramp", "Ramp! No stairs for me.", "It's a road for things that hate stairs."), "oe"),
        (Taught("load", "Load! Careful, it's heavy.", "The cart carries it, and it's heavy."), "ei")).AndThere(
        View(new(Place.Laboratory), 1.3f, 0, 40, Pic("📦", 230, -120, 520).Moves(420, -120, .3f, 1.4f), Friend("bear", -330, Pose.Push, 1.5f, -400).AtIt().FacingRight().Moves(-140, -400, .3f, 1.4f), Friend("mouse", 230, Pose.Cheer, .7f, 110).Moves(420, 110, .3f, 1.4f).Meant()),
        View(new(Place.Street), 1.5f, 0, 60, Flat("step", 560, -260, 700, 300, "#B9C9DD", 14), Board(-160, -250, 860, 20), Friend("snail", -560, Pose.Cheer, 1.5f, -390).Moves(480, -110, .3f, 2), Pic("🎹", 720, 60, 380)),
        View(new(Place.Hills, Mood.Evening), 1.2f, 0, 40, Pic(Load, 60, -30, 800).Floating(), Friend("🐘", 60, Pose.Sit, .5f, 270).Meant(), Friend("bear", -600, Pose.Pull, 1.4f, -400).AtIt()));

    public Node V8()
    {
        // Before and after the machine has come.
        (string Machine, Sprite Picture, Node Waits, Node Done)[] jobs =
        [
            ("ramp", PictureOf("ramp"), Pic(Lorry, 0, 40, 330), AsOne(Pic("🚚", 0, 10, 320).Mirrored(), Pic(Piano, 60, 130, 170).Floating())),
            ("pulley", PictureOf("pulley"), Pic(Well, 0, 40, 330), AsOne(Pic(Well, 0, 40, 330), Pic("🪣", 0, 60, 150).Floating(), Pic("💦", 0, 160, 120).Floating())),
            ("lever", PictureOf("lever"), AsOne(Pic("🧸", 40, -60, 190), Pic("🪨", 0, 90, 290).Floating()), AsOne(Friend("teddy", -30, Pose.Cheer, .55f, -120), Pic("🪨", 120, -60, 130))),
            ("gear", PictureOf("gear"), Pic("⌚", 0, 40, 300), AsOne(Pic("⌚", 0, 40, 300).Wobbles(12, .1f).Wobbles(12, .6f), Pic("⚙️", 0, 40, 110).Floating().Turns(360, .1f, 2))),
            ("handle", PictureOf("handle"), Pic("🚪", 0, 50, 330), AsOne(Pic("🚪", -90, 50, 330), Friend("mouse", 70, Pose.Wave, .6f, -110))),
        ];
        // How each machine works, on the whole stage.
        Dictionary<string, Node> atWork = new()
        {
            ["ramp"] = View(Place.Street, 1.3f, Mood.Day, Pic("🚚", 420, 0, 860).Mirrored().Floating(), Board(-330, -240, 900, 17), Pic(Piano, -330, -60, 400).Turned(17).Floating().Moves(60, 80, .1f, 1.4f), Friend("mouse", -720, Pose.Push, 1, -390).AtIt().FacingRight().Moves(-330, -290, .1f, 1.4f)),
            ["pulley"] = View(Place.Garden, 1.6f, Mood.Day, Group("well", 60, 20, 600, 600, WellWith(Rope(0, 130, 0))).Sized(1.4f), Friend("snail", 60, Pose.Cheer, .8f, -60).Moves(60, 90, .1f, 1), Pic("🪣", 60, -80, 330).Floating().Moves(60, 70, .1f, 1), Friend("mouse", -600, Pose.Cheer, 1.3f, -400)),
            ["lever"] = View(Place.Forest, 1.4f, Mood.Day, Friend("mouse", -640, Pose.Cheer, 1.2f, -400), Board(-230, -200, 800, -16).Turns(12, .1f, .3f), Pic("🪨", 60, -100, 560).Floating().Moves(560, -130, .2f, .8f).Turns(-200, .2f, .8f), Friend("teddy", 100, Pose.Cheer, 1.2f, -400).Comes(.5f)),
            ["gear"] = View(Place.LivingRoom, 1.5f, Mood.Day, Friend("grandpa", -560, Pose.Cheer, 1.35f, -430), OpenWatch(300, 30, 780, 1)),
            ["handle"] = View(Place.Street, 1.8f, Mood.Day, Flat("dark", 60, -40, 440, 760, "#5E3A24", 20), Friend("mouse", 100, Pose.Wave, 1.5f, -400), Pic("🚪", -330, -40, 800).Floating(), Oval(-190, -60, 90, 90, "#FFD84A", "#E0A21B")),
        };
        string[] lines =
        [
            "Five jobs before lunch? I've got the right machines!",
            "That works! Four jobs are left.",
            "Three more, and I'm hungry.",
            "Two more!",
            "And the last one!",
        ];
        var part = new C11_L18_V8 { rightAudio = "fx:right", problems = [.. lines.Select(line => Ask(line))] };
        float[] at = [.. SideBySide(5, 370)];
        return On(Place.Forest, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
        [
            .. jobs.Select((job, i) =>
            {
                var waits = job.Waits;
                return Panel($"job for the {job.Machine}", at[i], 160, 350, 470, Scenic.Pastels[i],
                    new Slot { acceptedItemType = (Item.ItemType)(i + 1) },
                    waits,
                    Later("text", Group("", 0, 0, 350, 470, new PopUp(), new Served(), new Instead { of = waits }, job.Done, Text(job.Machine, 74, 0, -180, 330, weight: 800))));
            }),
            .. jobs.Select((job, i) => PlacedItems.Card<C11_L18_V8_Item>(job.Machine, job.Picture, i, at[(i * 2 + 3) % 5], -235, 250)),
            new Node("at work") { With = { jobs.Select((job, i) => Later($"{i + 1}", atWork[job.Machine])) } }.Fill(),
        ])));
    }
}
