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
        Sprite.Paint("light rock", 1024, (canvas, about) => Solid(canvas, "M 60 180 Q 200 20 420 50 T 800 40 Q 1000 90 985 400 T 960 820 Q 860 1000 600 965 T 170 950 Q 20 880 50 600 T 60 180 Z", about[0], 40));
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
                    Peeping(700, -110, 480),
                    Pic("scenery/rowing boat", -130, -170, 1150).Floating(),
                    .. new[] { ("jun", Pose.Clap), ("mei", Pose.Wave), ("pip", Pose.Cheer) }.Select((who, i) => Friend(who.Item1, 130 - i * 290, who.Item2, 1.15f, -230).Floating()),
                    Pic("scenery/rowing boat front", -130, -170, 1150).Floating(),
                    Water(-250), Near("swell", -130, -255, 1100),
                    Oval(700, -265, 480, 100, "#FF6F7D", "#D8414F"), AsOne(SideBySide(3, 160).Select(x => Box(700 + x, -265, 70, 92, 24, Color.White))),
                ])),
            ("fox surprised", "I can see something! Two big eyes!",
                Woods(1.8f, Mood.Day,
                    ThroughBinoculars(-640, 1.3f, -440),
                    // One eye for each glass, and then the whole of him.
                    AsOne([Box(330, 60, 300, 200, 40, "#3A2A24"), .. new[] { (30, 500f), (630, -60f) }.Select(glass => AsOne(
                        Oval(glass.Item1, 60, 600, 600, "#5A3A2A", "#3A241C"),
                        Group("seen from near", glass.Item1, 60, 540, 540, new Mask { Radius = 270 }, Landscape(new(Place.Jungle), .9f), Friend("bear", glass.Item2, Pose.Stand, 5, -2430))))]).Leaves(3),
                    Friend("bear", 300, Pose.Wave, 1.5f, -440).Appears(3))),
            ("mei happy", "Look, we've discovered a new frog!",
                Woods(2, Mood.Rain,
                    Friend("mei", -500, Pose.Cheer, 1.5f, -440),
                    Pic("🐸", 300, -110, 620), ZooTag(330, -230, 200),
                    Pic(Leaf, 320, 235, 430).Turned(8).Floating())),
            ("jun", "It isn't new. It has only run away.",
                View(new(Place.Zoo, Mood.Evening), 1.3f, 0, 60,
                    Friend("👮", 560, Pose.Run, 1.15f, -290), Near("fence", 480, -290, 1300),
                    Friend("🐾🐸", -430, Pose.Jump, 1.4f, -330).Floating(), Pic("🧳", -150, -30, 260).Turned(-18).Floating())),
            ("bear friendly", "Good morning, sloth! Have you seen an unknown animal?",
                Woods(1.3f, Mood.Day, Bough(370, right: true), Sloth(360, 390, 700), Friend("bear", -500, Pose.Wave, 1.4f, -420))),
            ("pip", "It's going to answer.",
                Woods(1.7f, Mood.Evening, Pic("🌳", 880, 560, 2500).Floating(), Sloth(420, 690, 1250, "waves"), Friend("pip", -600, Pose.SitOnTheGround, 1.4f, -440).Looks(8, 6))),
            ("snail", "Yes. It's … beh…",
                Woods(1.4f, Mood.Night,
                [
                    Peeping(-640, 130, 560), Near("bush", -640, -180, 900),
                    Pic("🌳", 920, 560, 2500).Floating(), Sloth(470, 660, 1150, "smiles"), Pic("💤", -80, 350, 260).Floating(),
                ])),
            ("owl", "We have to go home. Let's take one last photo!",
                Woods(1.2f, Mood.Evening,
                [
                    Pic("🪨", 260, -60, 760), Peeping(260, 285, 500),
                    .. team.Zip(SideBySide(7, 205), (who, x) => Friend(who, x + 260, Pose.Wave, .72f, -350)),
                    // It takes the photo by itself.
                    Pic("🪵", -750, -330, 330), Pic("📷", -750, -70, 330).Floating(),
                ])),
            ("mouse", "One, two, three … eight. Weren't there seven of us?", Woods(2, Mood.Evening, Snapshot(0, 20, 1840))),
            ("fox scared", "Who's that behind us?",
                Woods(1.8f, Mood.Evening, Pic(Furball, 240, 60, 1080), Friend("fox", -330, Pose.Mouth, 1.35f, -470).Feels(Feeling.Scared).Looks(8, 4))),
            ("snail", "…hind you!",
                Woods(1.3f, Mood.Night,
                [
                    Bough(430, right: false), Sloth(-480, 440, 620, "waves"),
                    Pic(Furball, 640, 40, 640).Floating().Bobs(0, 16, .4f),
                    .. new[] { "pip", "fox", "bear" }.Select((who, i) => Friend(who, -60 + i * 235, Pose.SitOnTheGround, .85f, i == 0 ? -330 : -390).Feels(Feeling.Asleep)),
                    Duvet(370, -330, 1180, 250, Color.Blue),
                ])));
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
        Pic("🪨", 0, -60, 760), Pic(Furball, 0, 280, 470),
        .. team.Zip(SideBySide(7, 250), (who, at) => Friend(who, at, Pose.Wave, .72f, -350)),
        Numbers([.. SideBySide(7, 250).Select(at => new Vector2(at, -190)), new(0, 470)]),
    ]), x, y, width);

    /// <summary>They pop up one after the other, as the friends are counted.</summary>
    static Node Numbers(params IReadOnlyList<Vector2> heads) => AsOne(heads.Select((at, i) =>
        Group("", at.X, at.Y, 0, 0, Oval(0, 0, 96, 96, i == 7 ? Color.Red : Color.Yellow), Text($"{i + 1}", 80, 0, 3, 100, color: i == 7 ? Color.White : Color.Ink, weight: 800)).Comes(.1f + i * .22f)));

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
                Home(1.3f, Mood.Evening, Friend("pip", -480, Pose.Cheer, 1.5f, -440), Pic("🎒", 330, -110, 860), Oval(330, 130, 500, 130, "#7E1F45"), Pic("🎹", 330, 220, 560).Floating().Bobs(0, 24, .3f), Pic(Front("🎒", 27), 330, -110, 860).Floating(), Pic("🎵", 700, 330, 150).Floating())),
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
                    Friend("fox", -420, Pose.Cheer, 1.15f, -420), Pic("🍉", 420, -250, 420),
                    // Higher than he is.
                    AsOne(Enumerable.Range(0, 5).Select(i => Pic("🥪", 420 + i % 2 * 30, -60 + i * 84, 280).Floating())), Pic("🍓", 430, 390, 170).Floating(),
                    Pic("🎂", 800, -250, 330), Pic("🍌", 60, -290, 260))),
            ("pip", "That's where we're going.",
                Home(1.5f, Mood.Day,
                    // The forest is seen from her window, far behind the hills.
                    Box(330, 110, 1080, 740, 30, "#FFFFFF", "#E4D9CC"),
                    Group("view", 330, 110, 1000, 660, new Mask { Radius = 16 }, Landscape(new(Place.Hills), .75f), Near("wood", 0, 0, 1100), Near("palm", -180, 60, 320), Near("palm", 60, 80, 380), Near("palm", 290, 60, 320), Peeping(170, -40, 130)),
                    Box(330, 110, 24, 670, 8, "#FFFFFF"), Friend("pip", -560, Pose.Point, 1.45f, -440).FacingRight())),
            ("pip worried", "And this is what we must cross.",
                RiverBank(1.3f, Water(-20), Pic(Crocodile, 330, 10, 1150).Floating(), Water(-110), Near("swell", 380, -110, 1000),
                    Oval(-760, -430, 1100, 480, "#8ADB72", "#4FA862"), Friend("pip", -640, Pose.Head, 1.3f, -260))));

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

        (string Line, string Name, float X, float Y, float Size, Vector3 Copied)[] worn =
        [
            ("What does an explorer put on her feet?", "boots", 0, -290, 230, new(0, -262, 0)),
            ("What keeps the sun off?", "hat", 0, 290, 300, new(0, 250, 300)),
            ("What hangs round her neck and makes far things near?", "binoculars", 0, -115, 180, new(-165, -60, 140)),
            ("What shows her where north is?", "compass", 160, -150, 150, new(190, -60, 160)),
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
            Group("pip", 60, 40, 480, 780,
            [
                new Shape { Color = Color.Clear },
                // The monster in the mirror wears it, too.
                .. worn.Select(w => Later(Named(w.Name, w.Name == "boots"
                    ? AsOne(Boots(0, Ground - 40, 1.35f), Pic("🥾", 480, -262, 130).Floating(), Pic("🥾", 620, -262, 130).Floating())
                    : AsOne([
                        .. w.Name == "binoculars" ? new[] { -1, 1 }.Select(side => Cord("#3A2A24", 12, new Vector2(side * 70, -15), new Vector2(side * 48, -90))) : [],
                        Pic(needed.First(n => n.Name == w.Name).Picture, w.X, w.Y, w.Size), Pic(needed.First(n => n.Name == w.Name).Picture, 550 + w.Copied.X, w.Copied.Y, w.Copied.Z).Floating()])))),
            ]));
        list.next = Later("dragTerm2", Scene(dress,
            [
                Shelves(-570, 20, 620, 820, 3),
                Box(610, 50, 600, 860, 60, "#C98E5C", "#A9704A"), Box(610, 50, 540, 800, 44, "#DCEFFA", "#B9D8EC"), Pic(Furball, 610, 0, 500).Floating(),
                Friend("pip", 60, Pose.Stand, 1.35f),
                dress.slotItemList[0],
                .. dress.dragItemList.Zip(InRows(6, 2, 290, 265, -570, 30), (card, at) => Kit.Home(card, at.X, at.Y)),
            ]));
        return On(Place.Bedroom, Scene(part, [.. pages.Select((page, i) => i == 0 ? page : Later(page)), first, list.next]));
    }

    /// <summary>A light wall in the cave, uneven as the water has left it.</summary>
    static Node Rock(float x, float y, float width, float height, string color = "#CDBDE3") => Stretched($"light rock/{color}", x, y, width, height);

    public Node V7()
    {
        // Its mouth is beside the wall on which they painted.
        static Node Cave(int mouth, params IEnumerable<IPiece?> with) => View(new(Place.Cave), 2, mouth * 900, 80, with);
        static Node Painted(Sprite animal, float x, float y, float size) => Pic($"painted/{animal}", x, y, size).Floating();
        static Node Washed(Sprite animal, float x, float y, float size) => Pic($"painted/{animal}/washed", x, y, size).Floating();
        var units = new C12_L06_V7();
        var pages = Units(units,
            ("owl", "Explorers before us have painted animals here.",
                Cave(-1, Rock(260, 80, 1300, 800), Painted("🦌", 20, 130, 560), Painted("brown cow", 560, 60, 560), Friend("owl", -620, Pose.Hold, 1.4f, -440, "🏮"))),
            ("fox worried", "But water has washed them away!",
                Cave(-1, Rock(260, 80, 1300, 800), Washed("🦌", 20, 130, 560), Washed("brown cow", 560, 60, 560),
                    AsOne(new[] { (150, 330), (360, 200), (760, 260) }.Select((drop, i) => Pic("💧", drop.Item1, drop.Item2, 150).Floating().Moves(drop.Item1, drop.Item2 - 460, .2f + i * .3f, .8f))),
                    Friend("fox", -600, Pose.Head, 1.4f, -440))),
            ("mei", "Nobody has ever read it all. Only a few words are left.",
                Cave(-1, Rock(230, 90, 1300, 800), Text("… has …", 150, 130, 300, 700, color: "#A5562B", weight: 800), Text("… house …", 130, 130, 100, 700, color: "#A5562B", weight: 800),
                    Washed("🐢", 330, -70, 400),
                    Friend("mei", -700, Pose.PointUp, 1.35f, -440).FacingRight())),
            ("pip", "\"It has …\" The rest is gone.",
                Cave(1, Rock(-260, 100, 1200, 760), Text("It has …", 170, -450, 230, 700, color: "#A5562B", weight: 800), Washed("🦜", 60, 100, 560), Friend("pip", 560, Pose.Point, 1.4f, -440))),
            ("bear happy", "I know some of them!",
                Cave(-1, Rock(330, 100, 1200, 800), Painted("🏠", 130, 130, 460), Painted("🥚", 600, 90, 400), Friend("bear", -460, Pose.PointUp, 1.6f, -520))),
            ("owl friendly", "We've discovered a new riddle. Help us!",
                Cave(-1, Rock(260, 80, 1300, 800), Pic(Unknown, 300, 80, 560), Friend("owl", -600, Pose.Point, 1.4f, -440), Peeping(770, -230, 340), Near("crystals", 770, -330, 460))));
        // Each riddle is painted on something else, and only what it speaks of is left. Who it is, one must hear, and then the page is full of it.
        (string Line, string Answer, string Right, string[] Here, float X, Node Painting, Node Found)[] riddles =
        [
            ("It carries its house, and it can live for a hundred years.", "turtle", "Its house has no door.", ["snake", "turtle", "ant"], 250,
                Cave(-1, Rock(250, 265, 1100, 500), Painted("🏠", 250, 275, 400), Friend("owl", -720, Pose.Hold, 1.25f, -430, "🏮")),
                View(Place.Beach, 1.6f, Mood.Day, Pic("🐢", 260, -90, 900), Friend("mouse", -560, Pose.Shrug, 1.6f, -400))),
            ("It's as black as the night, and it carries a leaf like a sail.", "ant", "And it never asks for help.", ["ant", "parrot", "lizard"], -250,
                View(Place.Jungle, 1.9f, Mood.Rain, Stroke("M 0 0 Q 70 110 20 230", 22, "#6DB54A", "#3F8A35").At(350, 560), Stretched(Leaf, -200, 270, 1250, 620), Painted(Leaf, -190, 270, 330), Friend("mei", 720, Pose.PointUp, 1.25f, -430)),
                View(Place.Jungle, 2, Mood.Day, Pic("🐜", 60, -130, 700), Pic(Leaf, 110, 290, 620).Turned(-12).Floating().Wobbles(6, .2f))),
            ("Its mouth is longer than its legs, and it looks like a log.", "crocodile", "Don't sit on that log!", ["parrot", "ant", "crocodile"], 250,
                View(Place.River, 1.4f, Mood.Day, Pic("🪨", 250, 110, 880).Floating(), Painted("🪵", 150, 260, 330), Friend("fox", -720, Pose.Think, 1.25f, -430)),
                RiverBank(1.5f, Pic(Crocodile, 120, -90, 1350).Floating(), Friend("fox", 330, Pose.SitOnTheGround, 1, -40).Floating().Feels(Feeling.Scared), Water(-250), Near("swell", 120, -255, 1250))),
            ("It can say your name, but it doesn't know who you are.", "parrot", "Hello! Hello!", ["turtle", "parrot", "crocodile"], -250,
                View(Place.Jungle, 1.3f, Mood.Evening, Near("jungle giant", -240, 260, 2700), Rock(-240, 260, 460, 420, "#E6CDA6"), Painted("💬", -240, 260, 320), Friend("pip", 720, Pose.PointUp, 1.25f, -430)),
                View(Place.Jungle, 1.5f, Mood.Evening, Friend("🦜", 160, Pose.Cheer, 1.7f, -390), Friend("owl", -560, Pose.Ears, 1.2f, -400))),
            ("When a bird takes its tail, it grows a new one.", "lizard", "What a clever tail!", ["lizard", "turtle", "ant"], 250,
                View(Place.Jungle, 1.6f, Mood.Evening,
                    // An old wall of stones stands in the forest.
                    Box(250, 130, 1050, 690, 34, "#BBA677"), AsOne(InRows(16, 4, 262, 172, 250, 130).Select((at, i) => Box(at.X, at.Y, 256, 166, 34, i % 3 == 0 ? "#E3D2AC" : "#EEDFBE", "#C9B58B"))), Painted(Thief, 250, 250, 420), Friend("jun", -720, Pose.Think, 1.25f, -430)),
                View(Place.Jungle, 1.7f, Mood.Evening, Pic(Dyed(Tail, "#FFC93C"), -126, -74, 200).Floating().Grows(2, .6f, .5f), Pic(NoTail, -250, 0, 860).Floating(), Pic("✨", 130, 60, 200).Floating().Comes(.9f),
                    Friend("🐦", 620, Pose.Stand, 1.4f, -400).Feels(Feeling.Surprised), Pic(Tail, 631, -115, 500).Turned(-100).Floating())),
            ("It has no legs and no ears, and it can swallow an egg.", "snake", "And it never chews.", ["parrot", "lizard", "snake"], -250,
                // Somebody with three eyes sits in the dark.
                View(new(Place.Cave, Mood.Night), 1.6f, 480, 60, Glow(-250, 200, 1500), Rock(-250, 265, 1000, 480), Painted("🥚", -250, 275, 400), AsOne(SideBySide(3, 84).Select((x, i) => AsOne(Oval(400 + x, 150 + i % 2 * 40, 74, 74, Color.White), Oval(400 + x, 150 + i % 2 * 40, 36, 40, "#2B1A20")))).Shining(),
                    Friend("bear", 720, Pose.Hold, 1.2f, -430, "🏮")),
                View(Place.Jungle, 1.3f, Mood.Day, Pic(Snake, 130, -60, 1150).Floating(), Pic("🥚", -238, -190, 250).Floating().Grows(.2f, .3f, .4f).Leaves(.7f),
                    Pic(Bulge, 60, -244, 260).Floating().Appears(.7f).Moves(430, -244, .7f, 2), Friend("bear", -740, Pose.Mouth, 1.1f, -400))),
        ];
        Dictionary<string, Sprite> animals = new() { ["turtle"] = "🐢", ["ant"] = "🐜", ["crocodile"] = Crocodile, ["parrot"] = "🦜", ["lizard"] = Lizard, ["snake"] = "🐍" };
        Node[][] here = [.. riddles.Select(r => r.Here.Zip(SideBySide(3, 450), (name, x) => Other(name, animals[name], x + r.X, -165, name == "crocodile" ? 510 : 450)).ToArray())];
        Node[] spots = [.. here.SelectMany(three => three)];
        var quiz = new C12_L06_V7_Quiz
        {
            problems = [.. riddles.Select(r => Ask(r.Line, r.Answer))],
            unknownTransList = [.. riddles.Select((r, i) => r.Painting.With(AsOne(here[i])))],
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
            Taught("sloth", "", "It's the slowest guest of all."),
            Taught("jaguar", "", "It has spots, and it loves a bath."),
            Taught("unknown", "", "It has no name yet, because nobody has ever met it."),
            Taught("discover", "", "Look under the leaf! To find something new is to …"),
            Taught("explorer", "", "She goes where no map shows the way."),
        ], mistakes: 10));
        // Each word has a bank of its own. With every letter Mouse sails nearer, and with the last one somebody helps her on.
        static Node Island() => Oval(600, -170, 1000, 420, "#8ADB72", "#4FA862");
        static IPiece?[] Trip(Node now, params IEnumerable<IPiece?> then) => [now, Later("then", AsOne([new Instead { of = now }, .. then]))];
        Node[] pages =
        [
            RiverBank(1.2f, [Oval(1000, -330, 1700, 1440, "#8ADB72", "#4FA862"), Stroke("M 0 0 Q -420 60 -740 500", 130, "#B98556", "#8A5C38").At(1030, 370),
                .. Trip(Pic("🦦", 600, 330, 560).Turned(28).Floating().Moves(460, 225, .2f, .8f).Turns(38, .2f, .8f), Pic("🦦", -800, -20, 500).Mirrored().Floating().Moves(-640, -20, .1f, 1))]),
            Woods(1.5f, Mood.Evening, [Bough(370, right: true), .. Trip(AsOne(Sloth(460, 390, 520, "smiles"), Pic("🐌", 260, 450, 170).Floating().Moves(-220, 450, .2f, 6)),
                Sloth(460, 390, 520, "waves"), Pic("🐌", -280, 450, 170).Floating(), Stroke("M 0 0 Q 30 160 0 270", 20, "#6DB54A", "#3F8A35").At(-200, 370))]),
            RiverBank(1.6f, [Island(), .. Trip(AsOne(Bath(560, 110, 800, Friend("🐆", 560, Pose.Sit, 1.05f, 55)), Pic("🫧", 800, 350, 200).Floating()),
                Bath(560, 110, 800, Friend("🐆", 560, Pose.Cheer, .95f, 60)), Pic("💦", 130, 160, 380).Floating(), Pic("🫧", -200, 330, 260).Floating())]),
            Woods(1.3f, Mood.Night, [Glowing("🌕", 560, 230, 600), .. Trip(Pic(Furball, 560, 150, 740).Floating(), Pic(Furball, 560, 150, 740).Floating().Wobbles(6, .1f), Pic("💨", 80, 130, 360).Mirrored().Floating())]),
            Woods(1.7f, Mood.Day, [Island(), Friend("mei", 280, Pose.Cheer, 1.05f, -10), Pic("🐸", 700, 120, 420).Floating(), .. Trip(Pic(Leaf, 710, 390, 430).Turned(12).Floating(), Pic(Leaf, 710, 390, 430).Floating().Moves(-200, 390, .1f, .7f))]),
            View(new(Place.Mountains), 1.3f, 0, 60, [Island(), .. Trip(Friend("pip", 560, Pose.UseATelescope, 1.05f, -20, wears: Hat), Peeping(760, 170, 420), Friend("pip", 440, Pose.Cheer, 1.05f, -20, wears: Hat))]),
        ];
        var ship = scene["Ship"];
        ship.Zoom = 1.6f;
        ship.Add(new SailsOn());
        // With each word Mouse sails in something else: what is behind her, and what she sits in.
        (Sprite? Behind, Sprite? Before, float Y)[] boats = [("⛵", null, 0), (Basket, Front(Basket, 37), -60), ("rubber-duck", null, 20), ("open-box", "front of the open box", -40), (Leaf, null, -85), ("open-suitcase", caseFront, 0)];
        foreach (var look in ship["images"].Children)
        {
            look[0].Destroy();
            look.Add(WithEachQuestion(boats.Select(boat => boat.Behind is null ? AsOne() : Pic(boat.Behind, boat.Before is null && boat.Y >= 0 ? 0 : -60, boat.Y, 400))), 0);
            look.Add(WithEachQuestion(boats.Select(boat => boat.Before is null ? AsOne() : Pic(boat.Before, -60, boat.Y, 400))), 2);
        }
        scene.Get<C12_L06_V8>()!.counterTargetPos!.Position = new(-600, 100);
        var main = scene["Main"];
        foreach (var picture in main.Children.ToArray()) picture.Destroy();
        main.Position = default;
        foreach (var page in pages) main.Add(Later(page.With(Water(-80))));
        scene.Add(main, 0);
        // Eight letters need all the room there is.
        (scene["AnsButtons"].Position, scene["ProButtons"].Position) = (new(0, -165), new(0, -305));
        scene["AnsButtons"].Zoom = scene["ProButtons"].Zoom = .84f;
        return On(Place.River, scene);
    }
}
