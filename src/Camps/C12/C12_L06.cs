using System.Runtime.CompilerServices;
using static Kestova.Camps.PhotoCards;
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

    const string Expedition = "three rucksacks", Explorer = "pip the explorer", Discover = "frog under a leaf", Unknown = "unknown shadow", Furball = "monster", Hat = "👒";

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
        Sprite.Paint(Unknown, () =>
        [
            Pill("body", 0, -50, 470, 430, "#3B4468"), Pill("ear", -150, 170, 120, 150, "#3B4468"), Pill("ear", 150, 170, 120, 150, "#3B4468"),
            Text("?", 330, 0, -50, 300, 400, Color.White, weight: 800),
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
            ("owl",
                "Our expedition has one goal: an unknown animal!",
                Wood(
                    Friend("owl", -440, Pose.Point, 1.25f, wears: Hat),
                    Panel("map", 300, 60, 800, 600, "#F3E3B5",
                        Pic("🌴", -220, 100, 230),
                        Pic("🌊", 220, 130, 210),
                        Pic("⛰️", -180, -150, 230),
                        Pill("white", 170, -110, 260, 210, Color.White, Text("?", 150, 0, 0, 200, weight: 800))))),
            ("pip happy",
                "Nobody has ever seen it before. We'll be famous explorers!",
                Wood(Friend("pip", -200, Pose.Cheer, 1.35f, wears: Hat), Friend("mei", 240, Pose.Clap, 1.15f), Friend("jun", 600, Pose.Jump, 1.15f))),
            ("fox surprised",
                "I can see something! Two big brown eyes!",
                Wood(Friend("fox", -420, Pose.UseATelescope, 1.25f), Friend("bear", 260, Pose.Stand, 1.6f, -460))),
            ("mei happy",
                "Look, we've discovered a new frog!",
                Wood(
                    Friend("mei", -380, Pose.Point, 1.25f),
                    Pic("🐸", 280, -140, 420),
                    Pic("🌿", 320, 230, 430).Moves(520, 330, .3f, .8f),
                    Panel("label", 470, -60, 170, 90, Color.White, Text("Zoo", 54, 0, 0, 150, weight: 800)))),
            ("jun",
                "It isn't new. It has only run away.",
                Wood(
                    Friend("jun", -380, Pose.Read, 1.25f),
                    Panel("label", 300, 60, 620, 360, Color.White, Text("Zoo", 230, 0, 0, 600, weight: 800)),
                    Pic("🐸", 700, -260, 200))),
            ("bear friendly",
                "Good morning, sloth! Have you seen an unknown animal?",
                Woods(1.3f, Mood.Day, Friend("bear", -420, Pose.Wave, 1.4f, -420), Bough(370, right: true), Pic("🦥", 330, 110, 560).Floating())),
            ("pip", "It's going to answer.",
                Woods(1.7f, Mood.Evening, Bough(400, right: true), Pic("🦥", 360, 90, 680).Floating(), Friend("pip", -480, Pose.SitOnTheGround, 1.5f, -440))),
            ("snail", "Yes. It's … beh…", Woods(1.4f, Mood.Night,
                [
                    Bough(400, right: false),
                    Pic("🦥", 100, 180, 520).Floating(),
                    .. new[] { "pip", "fox", "bear" }.Zip(SideBySide(3, 560), (who, x) => Friend(who, x, Pose.Lie, .9f, -420).Feels(Feeling.Asleep)),
                ])),
            ("owl", "We have to go home. Let's take one last photo!",
                Wood([.. team.Zip(SideBySide(7, 240), (who, x) => Friend(who, x, who == "owl" ? Pose.Point : Pose.Wave, .78f))])),
            ("mouse", "One, two, three … eight. Weren't there seven of us?", Wood(Snapshot(0, 60, 1560))),
            ("fox scared", "Who's that behind us?", Woods(1.6f, Mood.Day, Pic(Furball, 330, 60, 900), Friend("fox", -440, Pose.Mouth, 1.6f, -500).Feels(Feeling.Scared).Looks(8, 4))),
            ("snail", "…hind you!",
                Woods(1.3f, Mood.Day, Bough(390, right: false), Pic("🦥", -120, 110, 620).Floating(), Pic(Furball, 520, -90, 620).Comes(.4f))));
        return Scene(part, pages);
    }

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
        static Node Home(params IEnumerable<IPiece?> with) => Page(Place.Bedroom, with);
        (string Name, Sprite Picture)[] needed =
        [
            ("compass", "🧭"),
            ("map", "🗺️"),
            ("torch", "🔦"),
            ("boots", "🥾"),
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
            ("mum worried",
                "Your expedition starts at five o'clock in the morning!",
                Home(Friend("mum", -360, Pose.Head, 1.2f), Clock(5, 0, 360, 90, 480))),
            ("pip proud",
                "I'm ready. I've packed my piano.",
                Home(Friend("pip", -360, Pose.Cheer, 1.25f), Pic("🎹", 280, 130, 560).Floating(), Pic("🎒", 280, -140, 560))),
            ("mum laughs", "Then who will carry you?",
                Home(Friend("mum", -300, Pose.Laugh, 1.25f), Friend("pip", 330, Pose.Pull, 1.15f).AtIt(), Pic("🎒", 660, -190, 380))),
            ("owl", packed,
                Home([
                    Friend("owl", -560, Pose.Write, 1.15f),
                    Panel("list", 260, 60, 900, 720, "#FFFDF5"),
                    .. needed.Zip(InRows(6, 3, 280, 330, 260, 60)).Select((n, i) => Pic(n.First.Picture, n.Second.X, n.Second.Y, 260).Comes(i * each)),
                ])),
            ("fox happy", "And food for one afternoon!",
                Home(Friend("fox", -160, Pose.Carry, 1.35f, holds: "🎂"), Pic("🥪", 420, -200, 260), Pic("🍎", 660, -250, 200))),
            ("pip", "That's where we're going.",
                Home(Friend("pip", -520, Pose.Point, 1.2f), Framed(Wood(Pic("🌴", -300, 0, 560), Pic("🦜", 360, 100, 420)), 260, 70, 860))),
            ("pip worried", "And this is what we must cross.",
                Home(Friend("pip", -520, Pose.Shoulders, 1.2f), Framed(Page(Place.River, Pic("🐊", 200, -200, 640)), 260, 70, 860))));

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
            ("What does an explorer put on his feet?", "boots", 0, -290, 230),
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
                    ? AsOne(Pic(needed[3].Picture, -84, -322, 150), Pic(needed[3].Picture, 84, -322, 150).Mirrored())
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

    public Node V7()
    {
        static Node Cave(params IEnumerable<IPiece?> with) => Page(Place.Cave, with);
        static Node Rock() => Flat("stone", 380, 60, 1000, 620, "#D9C2A3", 200);
        static Node Painted(Sprite animal, float x, float y, float size) => Pic(animal, x, y, size).Lit("#E08A4A").Floating();
        var units = new C12_L06_V7();
        var pages = Units(units,
            ("owl",
                "Explorers before us have painted animals here.",
                Cave(Friend("owl", -460, Pose.Hold, 1.25f, holds: "🏮"), Rock(), Painted("🦌", 160, 120, 380), Painted("🐂", 580, 40, 420))),
            ("fox worried", "But water has washed them away!",
                Cave(
                    Friend("fox", -400, Pose.Point, 1.25f),
                    Rock(),
                    Painted("🦌", 160, 120, 380).Leaves(.8f),
                    Painted("🐂", 580, 40, 420).Leaves(1.3f),
                    // Their colour runs down the stone.
                    AsOne(SideBySide(9, 72).Select((x, i) => Pill("colour", 370 + x, 60 - i * 53 % 90, 34, 260 + i * 71 % 170, "#E08A4A"))).Comes(.8f),
                    Pic("💦", 160, 120, 330).Floating().Comes(.8f),
                    Pic("💦", 580, 40, 360).Floating().Comes(1.3f))),
            ("mei",
                "Nobody has ever read it all. Only a few words are left.",
                Cave(
                    Friend("mei", -360, Pose.Kneel, 1.3f),
                    Rock(),
                    Text("… has …", 130, 380, 170, 700, color: "#A5562B", weight: 800),
                    Text("… house …", 110, 420, -20, 700, color: "#A5562B", weight: 800))),
            ("pip", "\"It has …\" The rest is gone.",
                Cave(Friend("pip", -360, Pose.Read, 1.3f), Rock(), Text("It has …", 190, 380, 70, 800, color: "#A5562B", weight: 800))),
            ("bear happy", "I know some of them!", Cave(Friend("bear", 0, Pose.PointUp, 1.4f), Pic("💡", 330, 330, 200))),
            ("owl friendly",
                "We've discovered a new riddle. Help us!",
                Cave(Friend("owl", -160, Pose.Hold, 1.4f, holds: "🏮"), Pic(Unknown, 460, 40, 460))));
        (string Line, string Answer, Sprite Picture)[] riddles =
        [
            ("It carries its house, and it can live for a hundred years.", "turtle", "🐢"),
            ("It's smaller than a pea, and it carries a leaf like a sail.", "ant", "🐜"),
            ("Its mouth is longer than its legs, and it looks like a log.", "crocodile", "🐊"),
            ("It can say your name, but it doesn't know who you are.", "parrot", "🦜"),
            ("When a bird takes its tail, it grows a new one.", "lizard", "🦎"),
            ("It has no legs and no ears, and it can swallow an egg.", "snake", "🐍"),
        ];
        int[] lying = [3, 5, 0, 4, 1, 2];
        var quiz = new C12_L06_V7_Quiz
        {
            // The water has left only a piece of each painting. What is known fills the page.
            unknownTransList = [.. riddles.Select((r, i) => Later(Group("piece", 215, 265, 700, 380, new Mask { Radius = 150 }, Pic(r.Picture, i % 2 * 160 - 80, r.Answer == "ant" ? 190 : -60, r.Answer == "ant" ? 800 : 1150).Lit("#B8683A"))))],
            knownTransList = [.. new[]
            {
                View(Place.Beach, 1.6f, Mood.Day, Pic("🐢", 260, -90, 900), Friend("mouse", -560, Pose.Shrug, 1.6f, -400)),
                View(Place.Jungle, 2, Mood.Day, Pic("🐜", 60, -130, 700), Pic("🍃", 130, 290, 560).Floating().Wobbles(6, .2f)),
                View(Place.River, 1.6f, Mood.Day, Pic("🐊", 130, -130, 900), Friend("fox", 60, Pose.Sit, .85f, 30).Floating().Feels(Feeling.Scared)),
                View(Place.Jungle, 1.5f, Mood.Evening, Friend("🦜", 160, Pose.Cheer, 1.7f, -390), Friend("owl", -560, Pose.Ears, 1.2f, -400)),
                View(Place.Desert, 1.7f, Mood.Day, Pic("🦎", -200, -60, 800), Friend("🐦", 560, Pose.Cheer, 1.2f, -400).Feels(Feeling.Surprised)),
                View(Place.Jungle, 1.3f, Mood.Day, Friend("🐍", 60, Pose.Cheer, 1.8f, -390), Pic("🥚", 560, -270, 260), Friend("bear", -640, Pose.Mouth, 1.1f, -400)),
            }.Select(Later)],
        };
        var cards = quiz.Row([.. lying.Select(i => (riddles[i].Answer, (Sprite?)riddles[i].Picture))],
            [.. riddles.Zip(
                [
                    "Its house has no door.",
                    "And it never asks for help.",
                    "Don't sit on that log!",
                    "Hello! Hello!",
                    "What a clever tail!",
                    "And it never chews.",
                ],
                (r, right) => (r.Line, r.Answer, right))]);
        foreach (var card in cards)
        {
            card.Size = new(370, 310);
            card["face"]["Image"].Zoom = 1.8f;
        }
        return On(Place.Cave,
            Scene(quiz,
            [
                Host(holds: "🏮"),
                new FewCards { others = [0, 2, 5], first = new(-185, -150), next = new(400, 0) },
                Flat("stone", 215, 265, 1180, 450, "#D9C2A3", 90),
                .. quiz.unknownTransList,
                .. cards,
                .. quiz.knownTransList,
            ])).Follows(units, pages);
    }

    public Node V8()
    {
        var scene = By(new C12_L06_V8(), () => SaveTheShip(
        [
            Taught("otter", "", "It slides down the river bank again and again, just for fun."),
            Taught("sloth", "", "It's never late, because it never promised a time."),
            Taught("jaguar", "", "It has spots, and it loves a bath."),
            Taught("unknown", "", "Nobody has a name for it yet."),
            Taught("discover", "", "Find something first! What do you do then?"),
            Taught("explorer", "", "She goes where no map shows the way."),
        ], mistakes: 10));
        // Each word has a picture of its own, and the letters swim before it.
        Node[] pages =
        [
            RiverBank(1.2f, Oval(480, -120, 1000, 700, "#8ADB72", "#4FA862"), Friend("🦦", 330, Pose.Cheer, 1.15f, 60)),
            Woods(1.5f, Mood.Evening, Bough(440, right: true), Pic("🦥", 330, 200, 440).Floating()),
            RiverBank(1.6f, Friend("🐆", 330, Pose.Cheer, 1.2f, -130)),
            Woods(1.3f, Mood.Night, Pic(Furball, 330, 150, 560).Floating()),
            Woods(1.7f, Mood.Day, Friend("mei", 0, Pose.Mouth, 1, -130).Feels(Feeling.Surprised), Pic("🐸", 460, 110, 330).Floating(), Pic("🍃", 480, 360, 330).Floating()),
            View(new(Place.Mountains), 1.3f, 0, 60, Friend("pip", 330, Pose.UseATelescope, 1, -130, wears: Hat)),
        ];
        var main = scene["Main"];
        foreach (var picture in main.Children.ToArray()) picture.Destroy();
        main.Position = default;
        foreach (var page in pages) main.Add(Later(page.With(Water(-60))));
        scene.Add(main, 0);
        // Eight letters need all the room there is.
        scene["AnsButtons"].Position = new(220, -120);
        scene["ProButtons"].Position = new(220, -295);
        return On(Place.River, scene);
    }
}
