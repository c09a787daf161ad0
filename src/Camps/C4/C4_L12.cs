using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Mum has a lot to do, and everybody helps. The cat helps, too: she sleeps on the clean towels.</summary>
public sealed partial class C4_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Can you help me?", "🧹");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Kitchen,
        Place.Garden,
        Place.Room,
        Place.Bathroom,
        Place.Garden,
        Place.Kitchen,
        Place.Garden,
    ];

    public override string[] Hosts => ["mum", "pip", "mum", "pip", "panda", "owl", "mum", "mum"];

    public override Word[] Words =>
    [
        new("broom", "🧹", "I sweep the floor with a broom.", "The floor is not clean. What do I need?"),
        new("plant", "🪴", "The plant wants water.", "It's green, and it wants water. What is it?"),
        new("dishes", "🍽️", "I wash the dishes after lunch.", "We eat from them. What does Fox wash?"),
        new("washing", washing, "The washing is wet. It hangs in the sun.", "Wet clothes hang in the sun. What is it?"),
        new("help", "fox and pip help", "Can you help me? Yes, I can!", "I can't do it alone. What do I need from my friends?"),
    ];

    public override Phrase[] Phrases => [("Please water the plants.", "doing/mei/Water"), ("Okay!", "👍")];

    public override Phrase[] Tale => ["Mum has a lot to do.",  "Pip sweeps, Fox washes the dishes, and the cat helps by sleeping on the clean towels."];

    const string washing = "wet washing";

    public Node V1() => Story(
        ([("mum worried", "Oh dear! The floor, the dishes, the plants! Can you help me?"), ("pip", "Yes! We can help.")],
            Page(Place.LivingRoom,
                Pic("tower of plates", -740, Ground + 330, 700).Wobbles(3, 1).Wobbles(3, 2.5f),
                Pic("thirsty plant", 60, -130, 460),
                Crumbs(60, 9),
                Friend("mum", -350, Pose.Head, 1.3f).Feels(Feeling.Worried),
                Friend("pip", 1100, size: 1.2f).Walks(360, 2.4f).Does(Pose.Jump, 5),
                Friend("fox", 1300, size: 1.25f).Walks(690, 2.6f).Does(Pose.Wave, 5))),
        ([("pip", "I'm sweeping the floor. Swish, swish, swish!")],
            Page(Place.LivingRoom,
                Crumbs(-180, 3).Leaves(2.2f),
                Crumbs(260, 4),
                Friend("pip", -560, Pose.Sweep, 1.5f).FacingRight().Moves(120, Ground, .6f, 3.4f),
                Big("✨", -600, -270, 150).Comes(1.4f),
                Big("✨", -330, -290, 150).Comes(2.2f))),
        ([("fox", "I'm washing the dishes. Look, a soap hat!"), ("mum", "Fox, the dishes, please, not your ears!")],
            Page(Place.Kitchen,
                Friend("fox", -300, Pose.Wash, 1.3f).Feels(Feeling.Happy),
                Big("🫧", -390, 380, 220).Comes(1.4f),
                Big("🫧", -250, 400, 240).Comes(1.7f),
                Big("🫧", -320, 470, 200).Comes(2),
                Friend("mum", 1200, size: 1.22f).Walks(580, 2.4f).Does(Pose.Laugh, 4.4f))),
        ([("pip", "And the cat? Where is the cat?"), ("fox", "She's helping, too. She's keeping the towels warm!")],
            Page(Place.Bathroom,
                AsOne(
                    Flat("towel", 280, -290, 620, 66, "#FFB8D2", 28),
                    Flat("towel", 280, -230, 580, 66, "#A5E0FF", 28),
                    Figure("sleeping-cat", 280, -70, 420),
                    // Her nose is under a corner.
                    Flat("corner", 130, -130, 190, 90, "#FFE9A8", 30).Turned(12)).Sized(1.5f).At(20, 110),
                Big("💤", 760, 330, 230).Comes(3.2f),
                Friend("pip", -730, Pose.Think, 1.2f).Does(Pose.Kneel, 2.4f),
                Friend("fox", -300, Pose.Point, 1.25f))),
        ([("mum", "Thank you! You are a big help."), ("pip", "And now the cat has to wash the towels!")],
            Page(Place.LivingRoom,
                new Confetti(),
                Together("mum", Pose.Hug, "pip", -400).Sized(1.2f),
                Friend("fox", 250, Pose.Dance, 1.25f),
                Friend("🐈", 720, Pose.Cheer, 1.2f))));

    // What lies on the floor.
    static Node Crumbs(float x, int count) => Group("crumbs", x, -300, 0, 0,
        Enumerable.Range(0, count).Select(i => Pic(i % 3 == 0 ? "🍪" : "biscuit crumbs",
            (i - count / 2) * 130,
            i * 47 % 70 - 30, i % 3 == 0 ? 90 : 140)));

    // Whoever is asked walks in and does it.
    public Node V3()
    {
        (Place Place, Node Mum, Node Before, Node After, string Who, Pose Does, Sprite? Tool, float X, string Line)[] jobs =
        [
            (Place.Garden, Friend("mum", -620, Pose.Point, 1.2f, Foot), Pic("thirsty plant", 0, -120, 640),
                AsOne(Pic("🪴", -20, -90, 700), Pic("🌸", -20, 270, 240).Floating().Comes(.3f), Pic("🐝", 900, 400, 170).Floating().Moves(180, 360, .3f, 1)), "fox", Pose.Water, null, 470, "Please water the plants."),
            (Place.Kitchen, Friend("mum", -560, Pose.Head, 1.25f, Foot).Feels(Feeling.Worried), Pic("tower of plates", 60, -50, 800).Wobbles(3, .3f).Wobbles(3, 1.2f),
                AsOne(
                    Pic("clean plate", -90, -20, 380).Floating().Turned(12), Pic("clean plate", 130, 20, 380).Floating().Turned(-9),
                    Flat("sink", 20, -270, 560, 320, "#B9D3EE", 34), Flat("rim", 20, -130, 620, 56, "#E8F3FF", 28),
                    Pic("🫧", -150, 0, 260).Floating().Comes(.2f), Pic("🫧", 190, -30, 290).Floating().Comes(.4f), Pic("🫧", 20, 300, 270).Floating().Comes(.7f)), "panda", Pose.Clap, null, 520, "Can you wash the dishes, please?"),
            (Place.LivingRoom, Friend("mum", -640, Pose.Mouth, 1.2f, Foot).Feels(Feeling.Surprised), Crumbs(0, 5).Sized(1.4f).At(40, -350),
                // Somebody is faster than the broom.
                AsOne(Friend("mouse", -130, Pose.Eat, 1.1f, Foot, "🍪").Feels(Feeling.Yummy), Pic("✨", 150, 130, 230).Floating().Comes(.3f)), "pip", Pose.Sweep, null, 400, "There are biscuits on the floor. Please sweep the floor!"),
            (Place.Hills, Friend("mum", -590, Pose.PointUp, 1.1f, Foot), Pic(washing, 120, -20, 900).Wobbles(4, .2f).Wobbles(4, 1.1f),
                AsOne(Pic("👕", -90, 60, 330).Floating().Turned(14), Pic("🧦", 130, 80, 260).Floating().Turned(-12), Pic("🧺", 20, -190, 560)), "rabbit", Pose.Cheer, null, 520, "The washing is dry. Can you bring it in?"),
            (Place.Bedroom, Friend("mum", -640, Pose.Ask, 1.2f, Foot), AsOne(Pic("🧸", -40, -150, 540), Pic("🚗", -330, -310, 330), Pic("⚽", 250, -310, 290)),
                // He has put himself in, too.
                AsOne(Pic("🧸", -300, 40, 400).Floating().Turned(12), Pic("⚽", 160, 20, 260).Floating(), Friend("🐁", -70, Pose.Wave, .8f, 0).Floating(), Pic("📦", -70, -190, 620)),
                "bear", Pose.Clap, null, 560, "Please put the toys in the box."),
        ];
        var part = new C4_L12_V3 { man_audio = Spoken("Okay", "fox") };
        Tell(part, [.. jobs.Select(j => ("mum", j.Line))]);
        return Scene(part, jobs.Select((j, i) =>
        {
            var target = Group("target", j.X, Foot, 0, 0);
            var man = Later("man", Friend(j.Who, 1050, size: 1.3f, y: Foot));
            Node before = Group("before", 0, 0, 0, 0, j.Before), after = Later("after", j.After);
            man.Add(new C4_L12_V3_man { target = target, interval = .35f, c_sprite = j.Tool, does = j.Does, before = before, after = after });
            return View(new(j.Place), 1.2f + i % 3 * .15f, i % 2 * 300 - 100, 40, j.Mum, before, after, target, man);
        }));
    }

    public Node V5() => NameThem([Place.Kitchen, Place.LivingRoom, Place.Kitchen, Place.Garden], Words[..4],
        Pic(Doing("pip", Pose.Sweep), 0, 20, 300),
        AsOne(Pic("🪴", 0, 0, 280), Pic("🌸", 10, 110, 110).Comes(.2f)),
        Pic(Doing("fox", Pose.Wash), 0, 20, 300),
        AsOne(Pic(PictureOf("washing"), 0, 0, 330).Floating().Wobbles(4, .2f).Wobbles(4, 1), Friend("🐦", -20, Pose.Sing, .34f, 72).Floating().Meant().Comes(.3f)));

    // The cupboard is open. What was caught is piled up beside Fox.
    public Node V7()
    {
        var scene = Catch(
        [
            Taught("broom", "", "Oh no, the cupboard is open! Catch the broom!"),
            Taught("plant", "", "Catch the plant! It's Grandma's."),
            new("plate", "🍽️", "", "Quick, catch the plate!"),
            new("basket", "🧺", "", "Where do we put the washing? Catch the basket!"), new("sponge", yellowSponge, "", "We wash the dishes with it. Catch it!"),
        ], new C4_L12_V7 { cursorTexture = "🧤", hotSpot = new(75, 75) });
        var game = scene.Get<DropGame>()!;
        game.obj!.Zoom = 1.35f;
        Node[] behind =
        [
            // Something is still in it, and shakes.
            Scenic.Box(170, 390, 1360, 400, 20, "#D9A06B", "#B97B4B"), Scenic.Box(170, 395, 1290, 340, 12, "#FFE9C4", "#F0CB94"), .. SideBySide(3, 430).Select(x => Scenic.Box(170 + x - 215, 395, 26, 340, 4, "#D9A06B")),
            .. new Sprite[] { "🫖", "tower of plates", "🏺" }.Select((thing, i) => Pic(thing, -260 + i * 430, 362, 270).Floating().Wobbles(9, .2f + i * .3f, .3f).Wobbles(9, 2 + i * .3f, .3f).Wobbles(9, 4 + i * .3f, .3f)),
            .. new[] { -1, 1 }.Select(side => Scenic.Box(170 + side * 800, 350, 230, 480, 16, "#D9A06B", "#B97B4B").Turned(side * -4)),
            Group("caught", 0, 0, 0, 0, [new Caught(), .. game.problems.Select((problem, i) => Later(Pic(game.initdata.First(thing => thing.str == problem._answer).sprite, -260 + i * 260, -270, 290)))]),
            Group("fox", 0, 0, 0, 0, [new Catcher(), Friend("fox", -590, Pose.Head, 1.4f, Foot).Feels(Feeling.Scared).Trembles(.2f), .. game.problems.Select(problem => Later(Lands(problem._answer)))]),
        ];
        foreach (var (i, piece) in behind.Index()) scene.Add(piece).Index = i;
        return scene;
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        // One long box, carried by two.
        Sprite.Paint("fox and pip help", 512, () => Group("", 0, 0, 512, 512,
            Friend("fox", -130, Pose.Hold, .72f, -230).FacingRight(),
            Friend("pip", 140, Pose.Hold, .84f, -230),
            Flat("box", 5, -95, 500, 120, "#D9A06B", 14),
            Flat("tape", 5, -95, 500, 22, "#F3D3A2", 0)));
        // A line between two posts, in the wind.
        Sprite.Paint(washing, 512, canvas =>
        {
            foreach (var x in new[] { 20f, 492 }) Drawn.Line(canvas, FormattableString.Invariant($"M {x} 70 V 490"), "#A9704A", 24);
            Drawn.Line(canvas, "M 20 96 Q 256 150 492 96", "#5C6A85", 9);
            foreach (var (thing, x, y, size, angle) in new[] { ("👕", 36f, 100f, 190f, 8f), ("👖", 190, 122, 190, 6), ("🧦", 350, 106, 140, 10) })
            {
                canvas.Save();
                canvas.RotateDegrees(-angle, x + size / 2, y);
                ((Sprite)thing).Paint(canvas, SKRect.Create(x, y, size, size));
                canvas.Restore();
            }
        });
        Sprite.Paint("biscuit crumbs", 512, canvas =>
        {
            foreach (var (x, y, size) in new[]
            {
                (90f, 330f, 34f),
                (180, 270, 52),
                (270, 350, 40),
                (350, 260, 30),
                (420, 340, 48),
                (230, 420, 26),
                (130, 420, 24),
                (340, 430, 34),
            })
            {
                canvas.Save();
                canvas.Translate(x, y);
                canvas.Scale(size);
                Drawn.Fill(canvas, "M -1 0 L -.3 -1 L 1 -.4 L .6 .7 L -.5 .6 Z", "#E0A25C", "#A8672E");
                canvas.Restore();
            }
        });
        Sprite.Paint("thirsty plant", 512, canvas =>
        {
            foreach (var (x, bend) in new[] { (196f, 90f), (236, 40), (276, 476), (316, 424) })
            {
                Drawn.Line(canvas, FormattableString.Invariant($"M 256 330 Q {x} 90 {bend} 250"), "#8FA04C", 18);
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {bend} 236 Q {bend - 56} 300 {bend} 380 Q {bend + 56} 300 {bend} 236 Z"),
                    "#B9BE5A", "#8C8F3B");
            }
            Drawn.Fill(canvas, "M 146 320 H 366 L 336 500 H 176 Z", "#E8875B", "#C05F38");
            Drawn.Fill(canvas, "M 130 300 H 382 V 350 H 130 Z", "#F2A27A", "#D9744A");
        });
        Sprite.Paint("clean plate", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 16 256 A 240 240 0 0 1 496 256 A 240 240 0 0 1 16 256 Z", "#FFFFFF", "#C9D8EE");
            Drawn.Fill(canvas, "M 96 256 A 160 160 0 0 1 416 256 A 160 160 0 0 1 96 256 Z", "#E9F2FF", "#FFFFFF");
            ((Sprite)"✨").Paint(canvas, new(150, 150, 362, 362));
        });
        Sprite.Paint("long tongue", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 196 10 H 316 V 400 Q 316 500 256 500 Q 196 500 196 400 Z", "#FF7F9C", "#F0527A");
            Drawn.Line(canvas, "M 256 20 V 420", "#D93F68", 10);
        });
    }
}
