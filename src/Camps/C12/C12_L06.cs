using System.Runtime.CompilerServices;
using static Kestova.Camps.PhotoCards;

namespace Kestova.Camps;

/// <summary>Seven explorers look for an unknown animal, and the sloth needs a whole night to say where it is: "Behind you!"</summary>
public sealed class C12_L06 : Lesson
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

    public override Phrase[] Phrases => ["Have you packed the compass?", "We've discovered a new frog!", "Nobody has ever seen it before."];

    public override Phrase[] Tale => ["The friends look for an unknown animal all day.", ("In the photo it stands behind them and smiles.", "binoculars")];

    const string Expedition = "three rucksacks", Explorer = "pip the explorer", Discover = "frog under a leaf", Unknown = "unknown shadow", Furball = "purple furball", Hat = "👒";

    static readonly Color purple = "#9B6BE0";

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
        Sprite.Paint(Furball, () =>
        [
            .. Enumerable.Range(0, 5).Select(i => Flat("tail", 150 + i * 14, -130 + i * 75, 90, 80, i % 2 == 0 ? "#FFD166" : purple, 40)),
            Pill("ear", -150, 150, 110, 150, purple.Darker(.1f)),
            Pill("ear", 70, 150, 110, 150, purple.Darker(.1f)),
            Pill("body", -40, -50, 440, 420, purple),
            Pill("belly", -40, -130, 260, 200, "#C9A8F5"),
            Pill("eye", -120, 20, 90, 110, Color.White, Pill("pupil", 8, -6, 44, 56, Color.Ink)),
            Pill("eye", 40, 20, 90, 110, Color.White, Pill("pupil", -8, -6, 44, 56, Color.Ink)),
            Pill("smile", -40, -85, 120, 46, "#7A2E55"),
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
                Wood(Friend("bear", -420, Pose.Wave, 1.25f), Flat("branch", 420, 330, 900, 50, "#8A5A3C", 25), Pic("🦥", 400, 130, 480))),
            ("pip", "It's going to answer.",
                Page(
                    new Backdrop(Place.Jungle, Mood.Evening),
                    Friend("pip", -460, Pose.SitOnTheGround, 1.2f),
                    Flat("branch", 420, 330, 900, 50, "#8A5A3C", 25),
                    Pic("🦥", 400, 130, 480),
                    Pic("☀️", -700, 330, 200).Moves(100, 60, .2f, 3).Leaves(3))),
            ("snail", "Yes. It's … beh…", Page(new Backdrop(Place.Jungle, Mood.Night),
                [
                    Flat("branch", 420, 350, 900, 50, "#8A5A3C", 25),
                    Pic("🦥", 400, 150, 480),
                    .. new[] { "pip", "fox", "bear" }.Zip(SideBySide(3, 570), (who, x) => Friend(who, x - 60, Pose.Lie, .75f).Feels(Feeling.Asleep)),
                ])),
            ("owl",
                "We have to go home. Let's take one last photo!",
                Wood([.. team.Zip(SideBySide(7, 240), (who, x) => Friend(who, x, who == "owl" ? Pose.Point : Pose.Wave, .78f))])),
            ("mouse", "One, two, three … eight. Weren't there seven of us?", Wood(Friend("mouse", -620, Pose.Hold, 1.1f), Snapshot(200, 60, 1050))),
            ("fox scared", "Who's that behind us?", Wood(Friend("fox", -560, Pose.Point, 1.2f), Pic(Furball, 260, 20, 760))),
            ("snail", "…hind you!",
                Wood(Flat("branch", 0, 370, 1300, 60, "#8A5A3C", 30), Pic("🦥", -60, 110, 620), Pic(Furball, 620, -160, 420).Comes(1))));
        return Scene(part, pages);
    }

    static Node Snapshot(float x, float y, float width) => Framed(Wood(
    [
        Pic(Furball, 330, 190, 480),
        .. team.Zip(SideBySide(7, 245), (who, at) => Friend(who, at, Pose.Wave, .75f)),
    ]), x, y, width);

    static readonly (string Name, Sprite? Picture)[] gear =
    [
        ("boots", "🥾"), ("water", "💧"), ("compass", "🧭"), ("map", "🗺️"), ("blanket", "🛌"), ("fire", "🔥"),
        ("hat", Hat), ("torch", "🔦"), ("rope", "🪢"), ("binoculars", PictureOf("binoculars")), ("tent", "⛺"), ("frog", "🐸"),
    ];

    public Node V2()
    {
        const string good = "Good! You're a real explorer.", stop = "Stop! Listen to the order again.";
        (string Line, string One, string Two)[] asked =
        [
            ("First the boots, then the hat!", "boots", "hat"),
            ("We need light after we've found water.", "water", "torch"),
            ("Have you packed the compass? It comes before the rope.", "compass", "rope"),
            ("Pack the binoculars, but pack the map first.", "map", "binoculars"),
            ("The tent goes in last, and the blanket goes under it.", "blanket", "tent"),
            ("Put out the fire! And then say goodbye to the frog.", "fire", "frog"),
        ];
        Node Case(string name, Sprite picture, int number) => Later(name, Group("", -720, 0, 0, 0,
            Pic(picture, 0, -190, 390),
            Pill("turn", 0, 130, 170, 170, Color.Yellow, Text($"{number}", 120, 0, 0, 160, weight: 800))));
        var quiz = new C12_L06_V2_CardQuiz
        {
            problems = [.. asked.Select(a => Ask(a.Line))],
            ansList = [.. asked.Select(a => new Answers { _answer = [a.One, a.Two] })],
            rightString = good,
            rightClip = Spoken(good),
            wrongString = stop,
            wrongClip = Spoken(stop),
            cards = [.. gear.Select(g => new Card { _identifier = g.Name, _sprite = g.Picture })],
            cardTransList = [.. gear.Zip(InRows(12, 4, 345, 238, 225, 85), (g, at) => CardNode(g.Name, 315, 220, at.X, at.Y))],
        };
        quiz.backgroundTrans = Later(Group("cards", 0, 0, 0, 0, quiz.cardTransList));
        var first = new C12_L06_V2();
        (string Who, string Line, Node Page)[] told =
        [
            ("owl",
                "Before an expedition an explorer packs in the right order.",
                Page(Place.Airport, Friend("owl", -400, Pose.Point, 1.25f, wears: Hat), Pic("open-suitcase", 300, -130, 640))),
            ("fox proud", "Have you packed the compass? I've packed nine sandwiches.",
                Page(Place.Airport,
                [
                    Friend("fox", -420, Pose.Cheer, 1.3f),
                    Pic("🧳", 260, -170, 460),
                    .. InRows(9, 5, 180, 170, 300, 220).Select(at => Pic("🥪", at.X, at.Y, 160)),
                ])),
        ];
        first.frames = [.. told.Select(t => new FrameModel { contentList = [t.Line], clipList = [Spoken(t.Line, t.Who)] })];
        // Its pages are its first children.
        var scene = Scene(quiz,
        [
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            Case("down", "open-suitcase", 1),
            Case("up", "open-suitcase", 2),
            quiz.backgroundTrans,
        ]);
        return On(Place.Airport, scene.Follows(first));
    }

    public Node V3()
    {
        (string Name, Color Color, string Grows)[] floors =
            [("ground floor", "#D9B58A", "🍄"), ("bushes", "#A8DC98", "🌿"), ("leafy roof", "#8FD08C", "🌳"), ("treetops", "#C6EDB4", "🌴")];
        Node Floor(int i, bool isBright) => Flat(floors[i].Name, 330, -270 + i * 200, 1050, 180, isBright ? "#FFE48A" : floors[i].Color, 30).With(
            [Text(floors[i].Name, 46, -370, 0, 260, weight: 800), .. InRows(4, 4, 185, 0, 150).Select(at => Pic(floors[i].Grows, at.X, 0, 165))]);
        Node Floors(int bright, params IEnumerable<IPiece?> with) => Wood([.. floors.Select((_, i) => Floor(i, i == bright)), .. with]);
        const string all = "Ground floor, bushes, leafy roof, and treetops.";
        var each = Spoken(all, "owl").Length / floors.Length;
        var units = new C12_L06_V3();
        var pages = Units(units,
            ("owl", "The rainforest is like a house with four floors.", Floors(-1, Friend("owl", -560, Pose.Point, 1.2f))),
            ("pip effort",
                "It has no stairs, so every guest climbs or flies.",
                Floors(-1, Friend("pip", 470, Pose.Climb, .8f, -230), Pic("🦅", 720, 370, 200))),
            // Each lights up as it is named.
            ("owl", all, Floors(-1, [Friend("owl", -560, Pose.PointUp, 1.2f), .. floors.Select((_, i) => Floor(i, true).Appears(i * each).Leaves((i + 1) * each))])),
            ("jun",
                "On the ground floor a jaguar walks without a sound.",
                Floors(0, Friend("jun", -620, Pose.Listen, 1.1f), Pic("🐆", 300, -260, 250).Moves(640, -260, .3f, 3))),
            ("mei", "The frog lives among the big wet leaves.", Floors(1, Friend("mei", -620, Pose.Point, 1.1f), Pic("🐸", 420, -65, 190))),
            ("bear tired",
                "In the leafy roof the sloth hangs upside down.",
                Floors(2, Friend("bear", -600, Pose.Head, 1.1f), Pic("🦥", 420, 130, 220))),
            ("owl",
                "Above all the trees the eagle looks for lunch.",
                Floors(3, Friend("owl", -600, Pose.PointUp, 1.1f), Pic("🦅", 300, 340, 240).Moves(660, 370, .3f, 3))));
        (string Line, string Hint, string Answer, Node Seen)[] asked =
        [
            ("Someone passed here at night.", "It has spots.", "jaguar",
                Page(new Backdrop(Place.Jungle, Mood.Night), Pill("mud", 0, -210, 1500, 480, "#C9A27A"), Pic("🐾", -400, -260, 330), Pic("🐾", 0, -160, 330), Pic("🐾", 400, -260, 330))),
            ("This guest hasn't moved since Monday.", "It's smiling.", "sloth",
                Wood(Flat("branch", 0, 60, 1500, 130, "#8A5A3C", 60), Pic("🌿", -300, 170, 330), Pic("🌿", 260, 180, 330))),
            ("Who has the best view?", "It has wings.", "eagle",
                Page(Place.Mountains, Pic("🪺", 0, 20, 640), Pic("☁️", -560, -260, 560), Pic("☁️", 520, -280, 560))),
            ("Somebody swims past the front door.", "It holds a fish.", "otter",
                Page(Place.River, Pic("🐟", 60, -60, 620), Pic("💦", 560, 60, 330))),
            ("Something tiny has jumped into the pool.", "It's green.", "frog",
                Wood(Pill("pool", 0, -270, 1100, 300, "#5DB5F2"), Pic("💦", 0, -60, 420))),
        ];
        var quiz = new C12_L06_V3_Quiz { showTransList = Photos(asked.Select(a => a.Seen)) };
        var cards = quiz.Row([("jaguar", PictureOf("jaguar")), ("sloth", PictureOf("sloth")), ("otter", PictureOf("otter")), ("eagle", "🦅"), ("frog", "🐸")],
        [
            .. asked.Select(a => (a.Line, a.Answer, "")),
        ]);
        foreach (var (problem, a) in quiz.problems.Zip(asked)) (problem._questionAudio, problem._extraQuestion) = (Spoken($"{a.Line} {a.Hint}"), a.Hint);
        return On(Place.Jungle, Scene(quiz, [Host(), .. quiz.showTransList, .. cards])).Follows(units, pages);
    }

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
                Home(Friend("pip", -360, Pose.Cheer, 1.25f), Pic("🎒", 260, -120, 520), Pic("🎹", 280, 190, 420))),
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
            dragItems = [.. all.Select(a => new Card { _identifier = a.Name, _sprite = a.Picture })],
            dragItemList = [.. all.Select(a => DragCard(a.Name, 240, 220, a.Picture))],
        };
        PlacesFor(list, Panel("list", 560, 70, 620, 760, "#FFFDF5",
        [
            .. needed.Select((_, i) => Flat("line", 0, 245 - i * 120, 540, 8, "#E3DDCB", 4)),
            .. needed.Select((n, i) => Later(Named(n.Name,
                Group("", 0, 300 - i * 120, 560, 110, Pic(n.Picture, -190, 0, 105), Text($"- {n.Name}", 60, 70, 0, 380, weight: 800))))),
        ]));
        var first = Later("dragTerm",
            Scene(list,
            [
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
            dragItems = [.. needed.Select(n => new Card { _identifier = n.Name, _sprite = n.Picture })],
            dragItemList = [.. needed.Select(n => DragCard(n.Name, 260, 230, n.Picture))],
        };
        PlacesFor(dress,
            Group("pip", 500, 40, 640, 780,
            [
                new Shape { Color = Color.Clear },
                .. worn.Select(w => Later(Named(w.Name, Pic(needed.First(n => n.Name == w.Name).Picture, w.X, w.Y, w.Size)))),
            ]));
        list.next = Later("dragTerm2", Scene(dress,
            [
                Friend("pip", 500, Pose.Stand, 1.35f),
                dress.slotItemList[0],
                .. dress.dragItemList.Zip(InRows(6, 3, 300, 280, -440, 90), (card, at) => Kit.Home(card, at.X, at.Y)),
            ]));
        return On(Place.Bedroom, Scene(part, [.. pages.Select((page, i) => i == 0 ? page : Later(page)), first, list.next]));
    }

    public Node V5()
    {
        static Node River(params IEnumerable<IPiece?> with) => Page(Place.River, with);
        var units = new C12_L06_V5();
        var pages = Units(units,
            ("jun", "I'm a giant otter. With my tail I'm as long as your dad!", River(Pic("🦦", -160, -110, 640), Friend("dad", 480, Pose.Lie, 1.1f))),
            ("snail",
                "I'm a sloth. It takes me a week to digest my lunch.",
                River(Flat("branch", 0, 330, 1300, 60, "#8A5A3C", 30), Pic("🦥", -60, 90, 600), Pic("🍃", 500, -60, 260))),
            ("zarir",
                "I'm a jaguar. I'm a cat, but I love to swim.",
                River(Pic("🐆", 0, 30, 700), Flat("water", 0, -400, 2000, 480, "#4FB2F2", 0), Flat("shine", -420, -215, 330, 12, "#FFFFFF99", 6), Flat("shine", 620, -250, 260, 12, "#FFFFFF99", 6), Pic("💦", 420, -90, 260), Pic("🦅", 640, 350, 230))));
        return new C12_L06_V5_Quiz().Finds(Place.River, [Host(), Flat("branch", 560, 400, 900, 44, "#8A5A3C", 22)],
            [
                Spot("eagle", "🦅", -230, 330, 260, eagle => eagle.Moves(120, 440, .1f, .9f).Moves(-230, 330, 1.1f, .9f)),
                Spot("sloth", 460, 240, 320, 320,
                    Pic("🦥", 460, 235, 340),
                    Pic("🦥", 460, 235, 340), Pic("🍃", 800, 60, 160).Moves(470, 130, .2f, 1.4f).Leaves(1.8f)),
                Spot("otter", -190, -50, 400, 300,
                    Pic("🦦", -190, -50, 370),
                    Pic("🦦", -190, -50, 370),
                    Friend("dad", 130, Pose.Lie, .6f, -330).Comes(.1f),
                    Pic("💤", 330, -130, 130).Comes(.5f).Grows(1.4f, .7f)),
                Spot("jaguar", 560, -190, 380, 330,
                    Pic("🐆", 560, -190, 370),
                    Pic("🐆", 560, -190, 370).Moves(480, 60, .1f, .4f).Moves(360, -40, .5f, .3f),
                    Pic("💦", 250, 60, 190).Comes(.8f),
                    Pic("🐟", 180, -30, 130).Comes(.8f).Bobs(0, 60, 1)),
            ],
            ("Whose lunch from Monday is still in its tummy?", "sloth", "Yes, and there's still room for a leaf."),
            ("Which cat isn't afraid of water?", "jaguar", "Right, a jaguar even catches fish."),
            ("Who's as long as Dad when Dad lies down?", "otter", "Yes, the otter! But Dad snores louder."),
            ("Who watched us all from above?", "eagle", "It has already seen everything.")).Follows(units, pages);
    }

    public Node V6()
    {
        static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Jungle, Mood.Night), with);
        var units = new C12_L06_V6();
        var pages = Units(units,
            ("mouse", "I've just got up. Good evening!",
                Night(Flat("branch", 0, 380, 1200, 50, "#8A5A3C", 25), Pic("🦇", 0, 130, 560).Turned(-180), Pic("🌕", 660, 300, 230))),
            ("jun tired", "I'm going to bed. Please don't shout.", Night(Pic("🐒", -220, -30, 600), Pic("🛏️", 420, -120, 480))),
            ("zarir proud", "I've finished my net. Do come in!", Night(Pic("🕸️", 160, 40, 860), Pic("🕷️", 160, 0, 330))),
            ("mei", "No, thank you. I can see it.",
                Night(Pic("🕸️", 520, 80, 560), Pic("🕷️", 520, 80, 200), Pic("🌿", -340, -160, 460), Pic("🦋", -300, 100, 380))));
        const string praise = "Well spotted! You don't need binoculars.";
        var quiz = new C12_L06_V6_Quiz { rightString = praise, rightAudio = Spoken(praise) };
        return quiz.Finds(Place.Jungle, [Host(), Flat("branch", 0, 430, 1000, 44, "#8A5A3C", 22)],
            [
                Spot("bat", -180, 270, 280, 280,
                    Pic("🦇", -180, 270, 290).Turned(-180),
                    Pic("🍌", 130, 240, 130), Pic("🦇", -180, 230, 290).Moves(60, 300, .2f, 1)),
                Spot("spider", 560, 190, 420, 420,
                    AsOne(Pic("🕸️", 560, 190, 440), Pic("🕷️", 560, 190, 170)),
                    Pic("🕸️", 560, 190, 440).Grows(1.2f, .2f, .8f),
                    Pic("🧶", 760, -20, 150).Comes(.2f),
                    Pic("🕷️", 560, 190, 170).Moves(640, 70, .2f, .8f)),
                Spot("butterfly", 160, -60, 240, 230,
                    Pic("🦋", 160, -60, 230),
                    Pic("🦋", 160, -60, 230).Moves(40, 60, .1f, .6f).Moves(-60, -40, .7f, .6f)),
                Spot("monkey", -260, -210, 400, 300,
                    AsOne(Pic("🛏️", -260, -230, 400), Pic("🐒", -300, -110, 210)),
                    Pic("🛏️", -260, -230, 400), Pic("🐒", -300, -130, 210).Turns(80, .2f, .5f), Pic("💤", -70, -130, 140).Comes(.7f)),
            ],
            ("Who has breakfast when the moon comes up?", "bat", ""),
            ("Who knits without needles?", "spider", ""),
            ("Who is clever enough to stay outside the net?", "butterfly", ""),
            ("Somebody asks us to be quiet. He has a long tail.", "monkey", "")).In(Mood.Night).Follows(units, pages);
    }

    public Node V7()
    {
        static Node Cave(params IEnumerable<IPiece?> with) => Page(Place.Cave, with);
        var units = new C12_L06_V7();
        var pages = Units(units,
            ("owl",
                "Explorers before us have painted animals here.",
                Cave(Friend("owl", -460, Pose.Hold, 1.25f, holds: "🏮"), Pic("🦌", 160, 120, 380), Pic("🐂", 560, 60, 400))),
            ("fox worried", "But water has washed them away!",
                Cave(
                    Friend("fox", -400, Pose.Point, 1.25f),
                    Pic("💧", 160, 300, 170).Moves(160, -250, .2f, 1.5f),
                    Pic("💧", 460, 330, 170).Moves(460, -250, .6f, 1.5f),
                    Pic(Unknown, 330, 40, 330))),
            ("mei",
                "Nobody has ever read it all. Only a few words are left.",
                Cave(
                    Friend("mei", -360, Pose.Kneel, 1.3f),
                    Text("… has …", 130, 320, 120, 700, color: "#FFE9C2", weight: 800),
                    Text("… house …", 100, 380, -60, 700, color: "#FFE9C2", weight: 800))),
            ("pip", "\"It has …\" The rest is gone.",
                Cave(Friend("pip", -360, Pose.Read, 1.3f), Text("It has …", 190, 330, 80, 800, color: "#FFE9C2", weight: 800))),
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
            unknownTransList = [.. riddles.Select(_ => Later(Pic(Unknown, 215, 165, 420)))],
            knownTransList = [.. riddles.Select(r => Later(Group("known", 215, 165, 420, 420, new PopUp(), Pic(r.Picture, 0, 0, 430))))],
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
        return On(Place.Cave,
            Scene(quiz,
            [
                Host(holds: "🏮"),
                Flat("stone", 215, 165, 900, 480, "#A996B5", 90),
                .. quiz.unknownTransList,
                .. quiz.knownTransList,
                .. cards,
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
        // Eight letters need all the room there is.
        foreach (var row in new[] { "AnsButtons", "ProButtons" }) scene[row].Position -= new Vector2(50, 0);
        return On(Place.River, scene);
    }

    public Node V9()
    {
        (string First, string Second, string Answer, Node Seen)[] asked =
        [
            ("Are you sure that north is that way?", "Have you packed the ___?", "compass",
                Wood(Friend("pip", -300, Pose.Point, 1.5f), Pic("❔", 420, 100, 360))),
            ("The bird is a green dot up there.", "Who has the ___?", "binoculars",
                Wood(Friend("fox", -200, Pose.PointUp, 1.5f), Pill("bird", 560, 380, 40, 34, Color.Green))),
            ("We'll start at five and come back in a month.", "It's a long ___!", "expedition", Wood(Pic(Expedition, 0, 0, 950))),
            ("It hangs there with a sleepy smile.", "It's a ___!", "sloth",
                Wood(Flat("branch", 0, 360, 1400, 70, "#8A5A3C", 30), Pic("🦥", 0, 60, 680))),
            ("She has found a way through the mountains.", "She's a great ___!", "explorer", Page(Place.Mountains, Pic(Explorer, 0, 0, 950))),
            ("It has spots, and it has just swum across the river.", "It must be a ___!", "jaguar", Page(Place.River, Pic("🐆", 0, -60, 800))),
            ("Nobody has ever seen it before.", "It's still ___!", "unknown", Wood(Pic(Unknown, 0, 0, 850))),
            ("It has eaten its fish, and now it slides into the water.", "What a happy ___!", "otter", Page(Place.River, Pic("🦦", 0, -40, 800))),
            ("Look under every leaf!", "What will we ___ today?", "discover",
                Wood(Pic("🌿", -420, -60, 560), Pic("🌿", 0, -60, 560), Pic("🌿", 420, -60, 560))),
            ("It's small and green, and it has no label.", "We've discovered a new ___!", "frog", Wood(Pic("🐸", 0, -60, 720))),
        ];
        string[] words = [.. asked.Select(a => a.Answer).Order()];
        var part = new C12_L06_V9
        {
            onlyRightAudio = true,
            bigProblems = [.. asked.Select(a =>
            {
                var whole = a.Second.Replace("___", a.Answer, StringComparison.Ordinal);
                return new BigQuestion
                {
                    _questionText = [a.First, a.Second],
                    _questionAudio = [Spoken(a.First), Spoken(a.Second.Replace("___", "…", StringComparison.Ordinal))],
                    _replayText = [whole],
                    _replayAudio = [Spoken(whole)],
                };
            })],
        };
        return WithCounter(On(Place.Jungle, Scene(part,
            Host(),
            Named("QuizPanel", Group("", 215, 170, 0, 0, asked.Select(a => Later(Group("question", 0, 0, 0, 0,
                Framed(a.Seen, 0, 0, 760),
                Later("right",
                    Group("", 0, -160, 460, 110,
                        Pill("", 0, 0, 460, 110, Color.White),
                        Named("text", Text(a.Answer, 70, 0, 0, 440, color: Color.Green.Darker(.3f), weight: 800))))))))),
            Named("ButtonPanel", Group("", 215, -215, 0, 0, words.Zip(InRows(10, 5, 288, 112), (word, at) =>
                Panel(word,
                    at.X, at.Y, 272, 98, "#FFF6E0",
                    RightMark(272, 98),
                    Named("text", Text(word, 44, 0, 0, 262, weight: 800)),
                    WrongSign(70))))))), part, Grows.Tree).Ends("mouse", "Smile! I've discovered some unknown animals!");
    }
}
