using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.SoftShapes;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Seven explorers look for an unknown animal, and the sloth needs a whole night to say where it is: "Behind you!"</summary>
public sealed partial class C12_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Into the rainforest", "🌴");

    public override Place[] Places =>
    [
        Place.Jungle,
        Place.Airport,
        Place.Jungle,
        Place.Bedroom,
        Place.River,
        Place.Jungle,
        Place.Cave,
        Place.River,
        Place.Jungle,
    ];

    public override string[] Hosts => ["owl", "owl", "owl", "mum", "pip", "owl", "owl", "otter", "pip"];

    public override Word[] Words =>
    [
        new("expedition", Expedition),
        new("explorer", Explorer),
        new("discover", Discover),
        new("unknown", Unknown),
        new("jaguar", "🐆"),
        new("sloth", "🦥"),
        new("otter", "🦦"),
        new("binoculars", "binoculars"),
    ];

    public override Phrase[] Phrases => [("Have you packed the compass?", "🧭"), "We've discovered a new frog!", ("Nobody has ever seen it before.", "🔍")];

    public override Phrase[] Tale => ["The friends look for an unknown animal all day.", ("In the photo it stands behind them and smiles.", "binoculars")];

    const string Expedition = "three rucksacks", Explorer = "pip the explorer", Discover = "frog under a leaf", Unknown = "unknown shadow", Furball = "monster", Hat = "👒", Tail = "lizard's tail", NoTail = "lizard without a tail", Leaf = "broad leaf", Thief = "bird with a tail in its beak", Pair = "explorer's boots";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Explorer, () => [Friend("pip", -60, Pose.Hold, .95f, -290, holds: "🗺️", wears: Hat)]);
        Sprite.Paint(Expedition, () =>
        [
            Friend("owl", -190, Pose.Run, .55f, -200), Friend("pip", 10, Pose.Run, .55f, -200), Friend("fox", 200, Pose.Run, .55f, -200),
            Pic("🎒", -250, -80, 110), Pic("🎒", -50, -80, 110), Pic("🎒", 140, -80, 110),
        ]);
        Sprite.Paint(Discover, () =>
        [
            Friend("mei", -160, Pose.Point, .85f, -280).FacingRight(),
            Pic("🐸", 160, -170, 230),
            Pic("🌿", 190, 60, 270),
        ]);
        Sprite.Paint("light rock", 1024, canvas => Solid(canvas, "M 60 180 Q 200 20 420 50 T 800 40 Q 1000 90 985 400 T 960 820 Q 860 1000 600 965 T 170 950 Q 20 880 50 600 T 60 180 Z", "#E6CDA6", 40));
        // In red earth: "painted/🐢", or "painted/🐢/washed" with only half of it left.
        Sprite.Paint("painted", 768, (canvas, about) =>
        {
            using var earth = SKColorFilter.CreateColorMatrix([.2f, .3f, .1f, 0, .3f, .12f, .2f, .06f, 0, .1f, .06f, .12f, .04f, 0, .04f, 0, 0, 0, 1, 0]);
            using var red = new SKPaint { ColorFilter = earth };
            canvas.SaveLayer(red);
            ((Sprite)about[0]).Paint(canvas, new(0, 0, 768, 768));
            if (about.Length > 1)
            {
                using var gone = SKPath.ParseSvgPathData("M 500 -20 Q 570 90 480 180 T 510 380 T 470 560 T 520 800 H 800 V -20 Z");
                using var water = new SKPaint { BlendMode = SKBlendMode.DstOut, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
                canvas.DrawPath(gone, water);
            }
            canvas.Restore();
        });
        Sprite.Paint(Pair, () => [Pic("🥾", 90, 50, 400).Floating(), Pic("🥾", -70, -50, 400).Floating()]);
        Sprite.Paint(Thief, () => [Pic("🐦", 60, 0, 560).Floating(), Pic(Tail, -130, 40, 460).Mirrored().Floating()]);
        Sprite.Paint(Unknown, () =>
        [
            Pic(Silhouette(Furball, "#3B4468"), 0, 0, 620).Floating(), Text("?", 330, 0, -20, 300, 400, Color.White, weight: 800),
        ]);
    }

    static readonly string[] team = ["owl", "pip", "fox", "bear", "mei", "jun", "mouse"];

    /// <summary>Pages for a script that tells units.</summary>
    static Node[] Units(ContentModel_12_06 part, params IReadOnlyList<(string Who, string Line, Node Page)> told)
    {
        part.contentUnits = [.. told.Select(t => new ContentUnit
        {
            sentenceList = [t.Line],
            clipList = [Spoken(t.Line, t.Who)],
            showTrans = [t.Page],
        })];
        return [.. told.Select(t => t.Page)];
    }

    static Node Wood(params IEnumerable<IPiece?> with) => Page(Place.Jungle, with);

    public Node V1()
    {
        var part = new C12_L06_V1();
        var pages = Units(part,
            ("owl", "Our expedition has one goal: an unknown animal!",
                Woods(1.5f, Mood.Evening,
                    Peeping(700, -130, 520), Near("bush", 720, -330, 620),
                    Friend("owl", -480, Pose.Point, 1.5f, -440, wears: Hat),
                    Panel("poster", 170, 60, 560, 640, "#F3E3B5", Pic(Unknown, 0, 0, 520)))),
            ("pip happy", "Nobody has ever seen it before. We'll be famous explorers!",
                RiverBank(1.3f,
                [
                    Peeping(720, -60, 480),
                    Pic("scenery/rowing boat", -130, -170, 1150).Floating(),
                    .. new[] { ("jun", Pose.Clap), ("mei", Pose.Wave), ("pip", Pose.Cheer) }.Select((who, i) => Friend(who.Item1, 130 - i * 290, who.Item2, 1.15f, -230).Floating()),
                    Pic("scenery/rowing boat front", -130, -170, 1150).Floating(),
                    Water(-250),
                ])),
            ("fox surprised", "I can see something! Two big eyes!",
                Woods(1.8f, Mood.Day,
                    ThroughBinoculars(-560, 1.5f, -440),
                    Oval(340, 60, 880, 880, "#5A3A2A", "#3A241C"),
                    Group("seen from near", 340, 60, 800, 800, new Mask { Radius = 400 }, Landscape(new(Place.Jungle), .9f), Friend("bear", 240, Pose.Stand, 3.1f, -1420)))),
            ("mei happy", "Look, we've discovered a new frog!",
                Woods(2, Mood.Rain,
                    Friend("mei", -500, Pose.Cheer, 1.5f, -440),
                    Pic("🐸", 300, -110, 620), ZooTag(330, -230, 200),
                    Pic(Leaf, 320, 235, 430).Turned(8).Floating())),
            ("jun", "It isn't new. It has only run away.",
                View(new(Place.Zoo, Mood.Evening), 1.3f, 0, 60,
                    Friend("🐾🐸", -190, Pose.Jump, 1.5f, -330), Pic("🧳", 400, -250, 300),
                    Friend("👮", 760, Pose.Shout, 1.1f, -330))),
            ("bear friendly", "Good morning, sloth! Have you seen an unknown animal?",
                Woods(1.3f, Mood.Day, Bough(370, right: true), Sloth(360, 390, 700), Friend("bear", -500, Pose.Wave, 1.4f, -420))),
            ("pip", "It's going to answer.",
                Woods(1.7f, Mood.Evening, Bough(400, right: true), Sloth(330, 420, 800, "waves"), Friend("pip", -520, Pose.SitOnTheGround, 1.5f, -440))),
            ("snail", "Yes. It's … beh…",
                Woods(1.4f, Mood.Night,
                [
                    Bough(420, right: false),
                    Sloth(-260, 440, 640, "smiles"),
                    Peeping(640, 60, 560), Near("bush", 640, -260, 800),
                    .. new[] { "pip", "fox", "bear" }.Zip(SideBySide(3, 370), (who, x) => Friend(who, x + 220, Pose.SitOnTheGround, 1.05f, -430).Feels(Feeling.Asleep)),
                ])),
            ("owl", "We have to go home. Let's take one last photo!",
                Woods(1.2f, Mood.Evening,
                [
                    Peeping(420, 190, 480),
                    .. team.Zip(SideBySide(7, 205), (who, x) => Friend(who, x + 260, Pose.Wave, .8f, -330)),
                    // It takes the photo by itself.
                    Pic("🪵", -750, -330, 330), Pic("📷", -750, -70, 330).Floating(),
                ])),
            ("mouse", "One, two, three … eight. Weren't there seven of us?", Woods(2, Mood.Evening, Snapshot(0, 60, 1500))),
            ("fox scared", "Who's that behind us?",
                Woods(1.8f, Mood.Evening, Pic(Furball, 260, 90, 1000), Friend("fox", -480, Pose.Mouth, 1.7f, -560).Feels(Feeling.Scared).Looks(8, 4))),
            ("snail", "…hind you!",
                Woods(1.3f, Mood.Night, Bough(410, right: false), Sloth(-240, 430, 800, "waves"), Pic(Furball, 520, -70, 700))));
        return Scene(part, pages);
    }

    /// <summary>Nobody turns round, so only the child sees who follows them.</summary>
    static Node Peeping(float x, float y, float size) => Pic(Furball, x, y, size).Floating();

    static Node ThroughBinoculars(float x, float size, float feet) => Friend("fox", x, Pose.Eyes, size, feet).Behind(Pic("binoculars", 0, 0, 0), 0, .8f);

    /// <summary>On the feet of Pip, who stands there.</summary>
    static Node Boots(float x, float feet, float size) => AsOne(new[] { 27, -70 }.Select(side => Pic("🥾", x + side * size, feet + 43 * size, 140 * size).Mirrored().Floating()));

    static Node ZooTag(float x, float y, float width) => Panel("label", x, y, width, width * .5f, Color.White, Text("Zoo", width * .34f, 0, 0, width, weight: 800));

    static Node Snapshot(float x, float y, float width) => Framed(Wood(
    [
        Pic(Furball, 330, 190, 480),
        .. team.Zip(SideBySide(7, 245), (who, at) => Friend(who, at, Pose.Wave, .75f)),
    ]), x, y, width);

    static Node Shelves(float x, float y, float width, float height, int boards) => AsOne(
    [
        Scenic.Box(x, y, width, height, 20, "#C98E5C", "#A9704A"), Scenic.Box(x, y, width - 50, height - 50, 10, "#F3DDBE", "#DDBE93"),
        .. Enumerable.Range(0, boards).Select(i => Scenic.Plank(x, y - height / 2 + 22 + i * (height - 20) / boards, width, 30)),
    ]);

    public Node V4()
    {
        static Node Home(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Bedroom, zoom, hour, with);
        (string Name, Sprite Picture)[] needed =
        [
            ("compass", "🧭"),
            ("map", "🗺️"),
            ("torch", "🔦"),
            ("boots", Pair),
            ("hat", Hat),
            ("binoculars", PictureOf("binoculars")),
        ];
        (string Name, Sprite Picture)[] all =
        [
            needed[3],
            ("piano", "🎹"),
            needed[0],
            needed[5],
            ("snowman", "⛄"),
            needed[1],
            needed[4],
            ("sofa", "🛋️"),
            needed[2],
        ];
        const string packed = "Compass, map, torch, boots, hat, binoculars.";
        var each = Spoken(packed, "owl").Length / needed.Length;
        var part = new C12_L06_V4();
        var pages = Units(part,
            ("mum worried", "Your expedition starts at five o'clock in the morning!",
                Home(1.5f, Mood.Night, Friend("mum", -430, Pose.Head, 1.45f, -520), Clock(5, 0, 360, 60, 760))),
            ("pip proud", "I'm ready. I've packed my piano.",
                Home(1.3f, Mood.Evening, Friend("pip", -480, Pose.Cheer, 1.5f, -440), Pic("🎹", 330, 180, 720).Floating(), Pic("🎒", 330, -150, 700))),
            ("mum laughs", "Then who will carry you?",
                Home(1.7f, Mood.Evening, Friend("pip", -160, Pose.Crawl, 1.5f, -440).Feels(Feeling.Effort), Pic("🎒", 0, 200, 620).Floating(), Friend("mum", 640, Pose.Laugh, 1.4f, -560))),
            ("owl", packed,
                Home(1.2f, Mood.Day,
                [
                    Friend("owl", -640, Pose.Write, 1.25f, -420),
                    Panel("list", 230, 60, 1100, 760, "#FFFDF5"),
                    .. needed.Zip(InRows(6, 3, 345, 360, 230, 60)).Select((n, i) => Pic(n.First.Picture, n.Second.X, n.Second.Y, 310).Comes(i * each)),
                ])),
            ("fox happy", "And food for one afternoon!",
                View(Place.Kitchen, 1.4f, Mood.Day,
                    Friend("fox", -60, Pose.Juggle, 1.35f, -440, "🥪"), Pic("🎂", 620, -190, 480), Pic("🍉", -640, -220, 420))),
            ("pip", "That's where we're going.",
                Woods(1.1f, Mood.Evening, Peeping(470, -90, 330), Near("bush", 480, -230, 460), Near("palm leaves", 840, 220, 800), Friend("🦜", 300, Pose.Fly, .8f, 130).Floating(), Friend("pip", -480, Pose.PointUp, 1.4f, -440).FacingRight())),
            ("pip worried", "And this is what we must cross.",
                RiverBank(1.4f, Friend("pip", -640, Pose.Head, 1.2f, -230), Friend("🐊", 270, Pose.Cheer, 2.3f, -420), Water(-190), Near("bush", -760, -330, 700))));

        var list = new C12_L06_V4_CardDrag
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragNameList = [.. needed.Select(n => n.Name)],
            problems = [Ask("Six things go on the list, and the rest stays at home.")],
            dragItems = [.. all.Select(a => new Card { _identifier = a.Name })],
            dragItemList = [.. all.Select(a => Views.Loose(a.Name, a.Picture, 225))],
        };
        PlacesFor(list, Panel("list", 560, 70, 620, 760, "#FFFDF5",
        [
            .. needed.Select((_, i) => Flat("line", 0, 245 - i * 120, 540, 8, "#E3DDCB", 4)),
            .. needed.Select((n, i) => Later(Named(n.Name,
                Group("", 0, 300 - i * 120, 560, 110, Pic("✅", -235, 0, 70), Pic(n.Picture, -130, 0, 112), Text(n.Name, 60, 100, 0, 320, weight: 800))))),
        ]));
        var first = Later("dragTerm",
            Scene(list,
            [
                Shelves(-420, 60, 900, 780, 3),
                list.slotItemList[0],
                .. list.dragItemList.Zip(InRows(9, 3, 275, 238, -420, 60), (card, at) => Kit.Home(card, at.X, at.Y)),
            ]));

        (string Line, string Name, float X, float Y, float Size)[] worn =
        [
            ("What does an explorer put on her feet?", "boots", 0, -290, 230),
            ("What keeps the sun off?", "hat", 0, 290, 300),
            ("What hangs round her neck and makes far things near?", "binoculars", 0, -60, 170),
            ("What shows her where north is?", "compass", 190, -110, 150),
        ];
        const string order = "Now put them on, in this order!";
        var dress = new C12_L06_V4_CardDrag1
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            introText = order,
            introAudio = Spoken(order),
            problems = [.. worn.Select(w => Ask(w.Line, $"{w.Name},pip"))],
            dragItems = [.. needed.Select(n => new Card { _identifier = n.Name })],
            dragItemList = [.. needed.Select(n => Views.Loose(n.Name, n.Picture, 250))],
        };
        PlacesFor(dress,
            Group("pip", 500, 40, 640, 780,
            [
                new Shape { Color = Color.Clear },
                .. worn.Select(w => Later(Named(w.Name, w.Name == "boots"
                    ? Boots(0, Ground - 40, 1.35f)
                    : Pic(needed.First(n => n.Name == w.Name).Picture, w.X, w.Y, w.Size)))),
            ]));
        list.next = Later("dragTerm2", Scene(dress,
            [
                Shelves(-440, 80, 940, 620, 2),
                Friend("pip", 500, Pose.Stand, 1.35f),
                dress.slotItemList[0],
                .. dress.dragItemList.Zip(InRows(6, 3, 300, 300, -440, 90), (card, at) => Kit.Home(card, at.X, at.Y)),
            ]));
        return On(Place.Bedroom, Scene(part, [.. pages.Select((page, i) => i == 0 ? page : Later(page)), first, list.next]));
    }

    /// <summary>A light wall in the cave, uneven as the water has left it.</summary>
    static Node Rock(float x, float y, float width, float height) => Stretched("light rock", x, y, width, height);

    public Node V7()
    {
        static Node Cave(float zoom, params IEnumerable<IPiece?> with) => View(Place.Cave, zoom, Mood.Day, with);
        static Node Painted(Sprite animal, float x, float y, float size) => Pic($"painted/{animal}", x, y, size).Floating();
        static Node Washed(Sprite animal, float x, float y, float size) => Pic($"painted/{animal}/washed", x, y, size).Floating();
        var units = new C12_L06_V7();
        var pages = Units(units,
            ("owl", "Explorers before us have painted animals here.",
                Cave(1.6f, Rock(260, 80, 1300, 800), Painted("🦌", 20, 130, 560), Painted("brown cow", 560, 60, 560), Friend("owl", -620, Pose.Hold, 1.4f, -440, "🏮"))),
            ("fox worried", "But water has washed them away!",
                Cave(1.3f, Rock(260, 80, 1300, 800), Washed("🦌", 20, 130, 560), Washed("brown cow", 560, 60, 560),
                    AsOne(new[] { (150, 330), (360, 200), (760, 260) }.Select((drop, i) => Pic("💧", drop.Item1, drop.Item2, 150).Floating().Moves(drop.Item1, drop.Item2 - 460, .2f + i * .3f, .8f))),
                    Friend("fox", -600, Pose.Head, 1.4f, -440))),
            ("mei", "Nobody has ever read it all. Only a few words are left.",
                Cave(2, Rock(0, 120, 1700, 780), Text("… has …", 150, 0, 340, 700, color: "#A5562B", weight: 800), Text("… house …", 130, 10, 120, 700, color: "#A5562B", weight: 800),
                    Washed("🐢", 560, 110, 560),
                    Friend("mei", -560, Pose.Kneel, 1.4f, -460).FacingRight())),
            ("pip", "\"It has …\" The rest is gone.",
                Cave(1.4f, Rock(-260, 100, 1200, 760), Text("It has …", 170, -450, 230, 700, color: "#A5562B", weight: 800), Washed("🦜", 60, 100, 560), Friend("pip", 560, Pose.Point, 1.4f, -440))),
            ("bear happy", "I know some of them!",
                Cave(1.9f, Rock(330, 100, 1200, 800), Painted("🏠", 130, 130, 460), Painted("🥚", 600, 90, 400), Friend("bear", -460, Pose.PointUp, 1.6f, -520))),
            ("owl friendly", "We've discovered a new riddle. Help us!",
                Cave(1.2f, Rock(260, 80, 1300, 800), Pic(Unknown, 300, 80, 560), Friend("owl", -600, Pose.Point, 1.4f, -440), Peeping(800, -230, 300))));
        // Only what the riddle speaks of is left on the wall. Who it is, one must hear, and then the page is full of it.
        (string Line, string Answer, string Right, Sprite Clue, string[] Here, string Reader, Node Found)[] riddles =
        [
            ("It carries its house, and it can live for a hundred years.", "turtle", "Its house has no door.", "🏠", ["snake", "turtle", "ant"], "owl",
                View(Place.Beach, 1.6f, Mood.Day, Pic("🐢", 260, -90, 900), Friend("mouse", -560, Pose.Shrug, 1.6f, -400))),
            ("It's as black as the night, and it carries a leaf like a sail.", "ant", "And it never asks for help.", Leaf, ["ant", "parrot", "lizard"], "mei",
                View(Place.Jungle, 2, Mood.Day, Pic("🐜", 60, -130, 700), Pic(Leaf, 110, 290, 620).Turned(-12).Floating().Wobbles(6, .2f))),
            ("Its mouth is longer than its legs, and it looks like a log.", "crocodile", "Don't sit on that log!", "🪵", ["parrot", "ant", "crocodile"], "fox",
                View(Place.River, 1.6f, Mood.Day, Friend("fox", 250, Pose.Sit, 1.05f, -330).Floating().Feels(Feeling.Scared), Pic("🐊", 130, -130, 900))),
            ("It can say your name, but it doesn't know who you are.", "parrot", "Hello! Hello!", "💬", ["turtle", "parrot", "crocodile"], "pip",
                View(Place.Jungle, 1.5f, Mood.Evening, Friend("🦜", 160, Pose.Cheer, 1.7f, -390), Friend("owl", -560, Pose.Ears, 1.2f, -400))),
            ("When a bird takes its tail, it grows a new one.", "lizard", "What a clever tail!", Thief, ["lizard", "turtle", "ant"], "jun",
                View(Place.Desert, 1.7f, Mood.Day, Pic(Tail, -126, -74, 260).Floating().Grows(2, .4f, 3), Pic(NoTail, -250, 0, 860).Floating(), Friend("🐦", 560, Pose.Stand, 1.4f, -400).Feels(Feeling.Surprised), Pic(Tail, 571, -115, 500).Turned(-100).Floating())),
            ("It has no legs and no ears, and it can swallow an egg.", "snake", "And it never chews.", "🥚", ["parrot", "lizard", "snake"], "bear",
                View(Place.Jungle, 1.3f, Mood.Day, Friend("🐍", 60, Pose.Cheer, 1.8f, -390), Oval(0, 46, 100, 128, "#FFFDF5", "#E9DCC2"), Oval(150, -285, 290, 215, "#5FDD85", "#3E9A6A"), Oval(120, -225, 60, 30, "#F4E25A"), Friend("bear", -640, Pose.Mouth, 1.1f, -400))),
        ];
        Dictionary<string, Sprite> animals = new() { ["turtle"] = "🐢", ["ant"] = "🐜", ["crocodile"] = "🐊", ["parrot"] = "🦜", ["lizard"] = Lizard, ["snake"] = "🐍" };
        Node[][] here = [.. riddles.Select(r => r.Here.Zip(SideBySide(3, 450), (name, x) => Other(name, animals[name], x + 250, -165, 450)).ToArray())];
        Node[] spots = [.. here.SelectMany(three => three)];
        var quiz = new C12_L06_V7_Quiz
        {
            problems = [.. riddles.Select(r => Ask(r.Line, r.Answer))],
            unknownTransList = [.. riddles.Select((r, i) => View(new(Place.Cave, i % 2 == 0 ? Mood.Day : Mood.Evening), 1.2f + i % 3 * .3f, i % 2 * 300 - 150, 60,
            [
                Rock(250, 265, 1150 - i % 3 * 130, 500), Painted(r.Clue, 250, 275, 400), Friend(r.Reader, -720, Pose.Hold, 1.25f, -430, "🏮"), .. here[i],
            ]))],
            knownTransList = [.. riddles.Select(r => Later(r.Found))],
            cardTransList = spots,
            cards = [.. spots.Select(spot => Says(spot.Name, riddles.First(r => r.Answer == spot.Name).Right))],
        };
        return On(Place.Cave, Scene(quiz, [quiz.unknownTransList[0], .. quiz.unknownTransList[1..].Select(Later), .. quiz.knownTransList])).Follows(units, pages);

        static Card Says(string animal, string line) => new() { _identifier = animal, _rightdescription = line, _rightaudio = Spoken(line) };
    }

    public Node V8()
    {
        var scene = By(new C12_L06_V8(), () => SaveTheShip(
        [
            Taught("otter", "", "It slides down the river bank again and again, just for fun."),
            Taught("sloth", "", "It's never late, because it never promised a time."),
            Taught("jaguar", "", "It has spots, and it loves a bath."),
            Taught("unknown", "", "It has no name yet, because nobody has ever met it."),
            Taught("discover", "", "Look under the leaf! To find something new is to …"),
            Taught("explorer", "", "She goes where no map shows the way."),
        ], mistakes: 10));
        // Each word has a bank of its own, and with every letter Mouse sails nearer.
        static Node Island() => Oval(560, -130, 900, 420, "#8ADB72", "#4FA862");
        Node[] pages =
        [
            RiverBank(1.2f, Oval(760, -155, 1400, 810, "#7CCB5E", "#3F8F4E"),
                Friend("🦦", 790, Pose.Lie, 1.2f, 190).Turned(22).Moves(480, 90, .3f, .9f).Moves(790, 190, 3.2f, .6f).Moves(480, 90, 4, .9f), Pic("💦", 40, 0, 190).Floating().Comes(1.2f)),
            Woods(1.5f, Mood.Evening, Bough(460, right: true), Sloth(480, 480, 600, "smiles")),
            RiverBank(1.6f, Friend("🐆", 580, Pose.Cheer, 1.55f, -170)),
            Woods(1.3f, Mood.Night, Glowing("🌕", 560, 230, 560), Pic(Furball, 560, 170, 640).Floating()),
            Woods(1.7f, Mood.Day, Island(), Friend("mei", 370, Pose.Cheer, 1.05f, -30), Pic("🐸", 750, 130, 420).Floating(), Pic(Leaf, 760, 350, 400).Turned(12).Floating()),
            View(new(Place.Mountains), 1.3f, 0, 60, Island(), Friend("pip", 560, Pose.UseATelescope, 1.05f, -20, wears: Hat)),
        ];
        var ship = scene["Ship"];
        ship.Zoom = 1.35f;
        ship.Add(new SailsOn());
        // With each word Mouse sails in something else: what is behind her, and what she sits in.
        (Sprite? Behind, Sprite? Before, float Y)[] boats = [("⛵", null, 0), (Basket, Front(Basket, 37), -60), (null, "🛁", -60), ("open-box", "front of the open box", -40), (Leaf, null, -85), ("open-suitcase", caseFront, 0)];
        foreach (var look in ship["images"].Children)
        {
            look[0].Destroy();
            look.Add(WithEachQuestion(boats.Select(boat => boat.Behind is null ? AsOne() : Pic(boat.Behind, boat.Behind == boats[0].Behind ? 0 : -60, boat.Y, 400))), 0);
            look.Add(WithEachQuestion(boats.Select(boat => boat.Before is null ? AsOne() : Pic(boat.Before, -60, boat.Y, 400))), 2);
        }
        scene.Get<C12_L06_V8>()!.counterTargetPos!.Position = new(-600, 110);
        var main = scene["Main"];
        foreach (var picture in main.Children.ToArray()) picture.Destroy();
        main.Position = default;
        foreach (var page in pages) main.Add(Later(page.With(Water(-50))));
        scene.Add(main, 0);
        // Eight letters need all the room there is.
        scene["AnsButtons"].Position = new(0, -120);
        scene["ProButtons"].Position = new(0, -295);
        return On(Place.River, scene);
    }
}
