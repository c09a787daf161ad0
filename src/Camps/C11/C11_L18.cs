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

    // Whose letter has come gets in.
    public Node V7()
    {
        var train = Asking.Coloured(SpellThem(
        (Taught("push", "Push! And it moves.", "Your hands are on the box. What do you do?"), "ae"),
        (Taught("ramp", "Ramp! No stairs for me.", "It's a road for things that hate stairs."), "oe"),
        (Taught("load", "Load! Careful, it's heavy.", "The lorry carries it."), "ei")), "#C9D3E6", "#24406B");
        string[] passengers = ["bear", "mouse", "pip", "owl"];
        foreach (var word in train.Children)
            foreach (var (gap, who) in word["places"].Children.Skip(1).Zip(passengers))
                gap.Add(new Occupied { Full = gap.Add(Later(Friend(who, 0, Pose.Cheer, who is "mouse" or "pip" ? .64f : .5f, -20)), 0) });
        return train;
    }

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
        ])));
    }
}
