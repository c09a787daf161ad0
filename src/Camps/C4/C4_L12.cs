using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Mum has a lot to do, and everybody helps. The cat helps, too: she sleeps on the clean towels.</summary>
public sealed class C4_L12 : Lesson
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

    public override Phrase[] Phrases => ["Please water the plants.", ("Okay!", "👍")];

    public override Phrase[] Tale => ["Mum has a lot to do.",  "Pip sweeps, Fox washes the dishes, and the cat helps by sleeping on the clean towels."];

    const string washing = "wet washing";

    public Node V1() => Story(
        ([("mum worried", "Oh dear! The floor, the dishes, the plants! Can you help me?"), ("pip", "Yes! We can help.")],
            Page(Place.LivingRoom,
                Table(-760, Ground, 320, 130),
                Pic("tower of plates", -760, -20, 390),
                Pic("thirsty plant", -90, -210, 320),
                Crumbs(0, 9),
                Friend("mum", -430, Pose.Head).Feels(Feeling.Worried),
                Friend("pip", 1100).Walks(300, 2.4f).Does(Pose.Jump, 5),
                Friend("fox", 1300).Walks(700, 2.6f).Does(Pose.Wave, 5))),
        ([("pip", "I'm sweeping the floor. Swish, swish, swish!")],
            Page(Place.LivingRoom,
                Crumbs(-180, 3).Leaves(2.2f),
                Crumbs(260, 4),
                Friend("pip", -560, Pose.Sweep, 1.2f).FacingRight().Moves(120, Ground, .6f, 3.4f),
                Big("✨", -600, -270, 150).Comes(1.4f),
                Big("✨", -330, -290, 150).Comes(2.2f))),
        ([("fox", "I'm washing the dishes. Look, a soap hat!"), ("mum", "Fox, the dishes, please, not your ears!")],
            Page(Place.Kitchen,
                Friend("fox", -260, Pose.Wash, 1.2f).Feels(Feeling.Happy),
                Big("🫧", -320, 300, 210).Comes(1.4f),
                Big("🫧", -200, 310, 230).Comes(1.7f),
                Big("🫧", -260, 400, 190).Comes(2),
                Friend("mum", 1200).Walks(560, 2.4f).Does(Pose.Laugh, 4.4f))),
        ([("pip", "And the cat? Where is the cat?"), ("fox", "She's helping, too. She's keeping the towels warm!")],
            Page(Place.Bathroom,
                Flat("towel", 280, -290, 620, 66, "#FFB8D2", 28),
                Flat("towel", 280, -230, 580, 66, "#A5E0FF", 28),
                Figure("sleeping-cat", 280, -70, 420),
                // Her nose is under a corner.
                Flat("corner", 130, -130, 190, 90, "#FFE9A8", 30).Turned(12),
                Big("💤", 500, 200, 170).Comes(3.2f),
                Friend("pip", -650, Pose.Think).Does(Pose.Kneel, 2.4f),
                Friend("fox", -290, Pose.Point))),
        ([("mum", "Thank you! You are a big help."), ("pip", "And now the cat has to wash the towels!")],
            Page(Place.LivingRoom,
                new Confetti(),
                Together("mum", Pose.Hug, "pip", -300),
                Friend("fox", 300, Pose.Dance),
                Friend("🐈", 720, Pose.Cheer, .95f))));

    // What lies on the floor.
    static Node Crumbs(float x, int count) => Group("crumbs", x, -300, 0, 0,
        Enumerable.Range(0, count).Select(i => Pic(i % 3 == 0 ? "🍪" : "biscuit crumbs",
            (i - count / 2) * 130,
            i * 47 % 70 - 30, i % 3 == 0 ? 90 : 140)));

    public Node V2() => Dialogue(
        ("mum happy points", "Can you help me, Fox? Please wash the dishes.", "tower of plates at 60 -120 size 1.2, 🍰 at 60 85 size .45"),
        ("fox hungry", "Okay! But there is cake on this plate."),
        ("mum laughs", "You can't wash a cake!"),
        ("fox yummy eats 🍰", "No. But I can make it go away!", "🍰 goes"),
        ("mum sweeps left", "And now the plate, please."),
        ("fox yummy holds clean plate at 420", "Okay! Slurp, slurp, slurp!",
            "long tongue at 420 -70 size .62, tower of plates goes, clean plates at 60 -120 size 1.2, mum sweeps left"),
        ("mum surprised holds clean plate", "How clean! But the soap is dry.", "long tongue goes, 🧼 at -270 -290 size .4, fox shy at 580"),
        ("fox shy", "I don't need soap. I have a long tongue.", "long tongue comes at 580 -70 size .8, mum laughs"));

    // Whoever is asked walks in and does it.
    public Node V3()
    {
        (Place Place, Node Thing, string Who, Pose Does, Sprite? Tool, string Line)[] jobs =
        [
            (Place.Garden, Big("thirsty plant", -60, -190, 300), "fox", Pose.Water, null, "Please water the plants."),
            (Place.Kitchen, Big("tower of plates", -60, -130, 400), "panda", Pose.Wash, null, "Can you wash the dishes, please?"),
            (Place.LivingRoom, Crumbs(20, 5), "pip", Pose.Sweep, null, "There are biscuits on the floor. Please sweep the floor!"),
            (Place.Garden, Big(washing, -60, -130, 440), "rabbit", Pose.Carry, "🧺", "The washing is dry. Can you bring it in?"),
            (Place.Bedroom, Big("🧸", -60, -190, 300), "bear", Pose.Carry, "📦", "Please put the toys in the box."),
        ];
        var part = new C4_L12_V3 { man_audio = Spoken("Okay", "fox") };
        Tell(part, [.. jobs.Select(j => ("mum", j.Line))]);
        return Scene(part, jobs.Select(j =>
        {
            var target = Group("target", 420, Ground, 0, 0);
            var man = Later("man", Friend(j.Who, 1250, size: 1.05f));
            man.Add(new C4_L12_V3_man { target = target, interval = 1.3f, c_sprite = j.Tool, does = j.Does });
            return Page(j.Place, Friend("mum", -560, Pose.Point), j.Thing, target, man);
        }));
    }

    // In the book somebody uses each thing.
    static readonly Dictionary<string, Sprite> busy = new()
    {
        ["broom"] = Doing("pip", Pose.Sweep),
        ["plant"] = Doing("fox", Pose.Water),
        ["dishes"] = Doing("panda", Pose.Wash),
    };

    public Node V4() => TellAndAsk([.. Words.Asking(
        ("broom", "There are crumbs all over the floor. What do I need?"),
        ("plant", "Its leaves are hanging down. It's so thirsty!"),
        ("dishes", "They are dirty after lunch. What are they?"),
        ("washing", "Shirts and socks dance in the wind. What is it?"),
        ("help", "This box is too big for me. What do I need?")).Select(w => w with { Picture = busy.GetValueOrDefault(w.Text, w.Picture) })], Telling.Book);

    // Each cupboard gets its name, and a friend comes for what is on it.
    public Node V5() => NameThem(Words[..4], housed: false).OnceNamed(Cupboards(4, 425, "#7FB2D6"),
        Pic(Doing("pip", Pose.Sweep), 0, 20, 300),
        AsOne(Pic("🪴", 0, 0, 280), Pic("🌸", 10, 110, 110).Comes(.2f)),
        Pic(Doing("fox", Pose.Wash), 0, 20, 300),
        Pic(Doing("rabbit", Pose.Carry, "🧺"), 0, 20, 300));

    public Node V6()
    {
        var said = Words.Saying(
            ("plant", "The plant has a new leaf. It says thank you!"),
            ("help", "Help! Who can hold the ladder?"),
            ("dishes", "Careful! The pile of dishes is as tall as Mum."),
            ("broom", "The broom is dancing with Pip."),
            ("washing", "The washing is waving to the birds."));
        Node[] come =
        [
            Pic("🪴", -440, -230, 220),
            Friend("fox", -170, Pose.Climb, .55f),
            Group("as high as Mum", 130, -140, 330, 400, Pic("tower of plates", -80, 0, 400), Friend("mum", 90, Pose.Ears, .58f, -205)),
            Friend("pip", 470, Pose.Sweep, .75f),
            Pic(washing, 780, -130, 320),
        ];
        return ReadTheCard([.. said.Zip(come)]);
    }

    // The shelf is falling down!
    public Node V7() => WithFox(Catch(
    [
        Taught("broom", "", "Oh no, the cupboard is open! Catch the broom!"),
        Taught("plant", "", "Catch the plant! It's Grandma's."),
        new("plate", "🍽️", "", "Quick, catch the plate!"),
        new("basket", "🧺", "", "Where do we put the washing? Catch the basket!"), new("sponge", "🧽", "", "We wash the dishes with it. Catch it!"),
    ], new C4_L12_V7 { cursorTexture = "🧤", hotSpot = new(75, 75) }));

    // He opened the cupboard, and stands behind all that falls out.
    static Node WithFox(Node scene)
    {
        scene.Add(Friend("fox", -745, Pose.Cheer, .8f), 0);
        return scene;
    }

    // Everything in the garden waits for somebody. When the child finds it, a friend comes and helps, and goes again.
    public Node V8()
    {
        const string line = "Mum needs help again. Find the things!";
        static Node Plates() => Pic("tower of plates", 130, 25, 250);
        static Node Towels() => Group("towels", 440, -300, 0, 0,
            Flat("towel", 0, 0, 330, 40, "#FFB8D2", 18),
            Flat("towel", 0, 38, 310, 40, "#A5E0FF", 18));
        static Node Cloud() => Pic("☁️", -150, 330, 260);
        return Closing(new C4_L12_V8 { init_str = line, init_audio = Spoken(line) }.LooksFor(Place.Garden,
            [
                new Backdrop(Place.Garden) { IsCalm = true },
                Host(),
                Table(190, Ground, 420, 245),
            ],
            [
                Playing("water", -150, 330, 280, 200,
                    AsOne(Cloud(), Pic("💧", -150, 240, 80)),
                    [
                        Pic("🌈", 60, 250, 260).Comes(.5f),
                        .. SideBySide(4, 60).Select((x, i) => Pic("💧", x - 150, 250, 70).Moves(x - 150, -170, .1f + i * .12f, .6f)),
                        Cloud(),
                    ]),
                Playing("washing", 690, 20, 480, 300, Pic(washing, 690, -50, 500),
                [
                    Pic(washing, 690, -50, 500).Wobbles(5, .1f),
                    Friend("rabbit", 650, Pose.Carry, .7f, -290, "🧺"),
                ]),
                Playing("plant", -330, -210, 220, 260,
                    Pic("thirsty plant", -330, -220, 240),
                    [
                        Pic("🪴", -330, -215, 260),
                        Pic("🌸", -310, -90, 100).Comes(.4f),
                        Pic("watering-can #3D9BFF", -190, -40, 150).Turned(24).Comes(.1f),
                    ]),
                Playing("broom", -120, -170, 180, 320, Pic("🧹", -120, -180, 300),
                [
                    Friend("pip", -130, Pose.Sweep, .8f),
                    Pic("🍃", 30, -300, 100).Bobs(90, 60, .3f),
                ]),
                Playing("dishes", 130, 30, 220, 250, Plates(), [Plates(), Friend("fox", 110, Pose.Wash, .62f, -190)]),
                Playing("sponge", 320, -50, 170, 130, Pic("🧽", 320, -45, 130),
                [
                    Pic("🧽", 320, -45, 150).Bobs(-130, 0, .1f).Bobs(70, 0, .8f),
                    Pic("✨", 260, 50, 110).Comes(.5f),
                ]),
                Playing("cat", 440, -215, 320, 180,
                    AsOne(Towels(), Pic("sleeping-cat", 440, -205, 210)),
                    [Towels(), Friend("🐈", 440, Pose.Cheer, .72f, -262).Bobs(0, 50, .1f), Pic("❤️", 570, -60, 90).Comes(.4f)]),
                Playing("soap", 770, -250, 210, 190,
                    Pic("🧼", 770, -260, 170),
                    [Pic("🧼", 770, -260, 190).Wobbles(14, .1f), Pic("🫧", 700, -130, 120).Comes(.2f), Pic("🫧", 830, -90, 150).Comes(.5f)]),
            ],
            ("It has one long leg and a lot of hair.", "broom"),
            ("It lives in a pot, and it's so thirsty!", "plant"),
            ("Cups, plates and spoons are waiting for Fox.", "dishes"),
            ("Trousers, shirts and socks on one long line!", "washing"),
            ("It falls from the clouds, and the flowers drink it.", "water"),
            ("It's yellow, and it has holes. But it isn't cheese!", "sponge"),
            ("I'm busy. I'm keeping the towels warm!", "cat"),
            ("It's pink, and it makes bubbles.", "soap"),
            ("The leaves fly away. What is Pip holding?", "broom"),
            ("Give me some water, and you'll get a flower.", "plant")), Grows.Tree)
            .Farewell(([("mum content", "You are all a big help. Now I can sit down!")],
                Page(Place.Garden,
                [
                    Pic("🌳", 240, 90, 860),
                    .. new[]
                    {
                        (-180, 210),
                        (-60, 350),
                        (90, 250),
                        (190, 390),
                        (260, 190),
                        (60, 460),
                    }.Select(at => Pic("🌸", 180 + at.Item1, at.Item2, 90)),
                    Friend("mum", -150, Pose.SitOnTheGround).Feels(Feeling.Content),
                    Friend("pip", -700, Pose.Water).FacingRight(),
                    Friend("fox", 740, Pose.Clap),
                    Pic("sleeping-cat", 400, -265, 200),
                ])));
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
        Sprite.Paint("clean plates", 512,
            () => Group("", 0, 0, 512, 512,
                Pic("tower of plates", 0, 0, 512),
                Pic("✨", -150, 130, 190),
                Pic("✨", 160, -60, 170),
                Pic("✨", -110, -170, 130)));
        Sprite.Paint("long tongue", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 196 10 H 316 V 400 Q 316 500 256 500 Q 196 500 196 400 Z", "#FF7F9C", "#F0527A");
            Drawn.Line(canvas, "M 256 20 V 420", "#D93F68", 10);
        });
    }
}
