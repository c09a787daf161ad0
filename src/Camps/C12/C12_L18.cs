using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>From below the diving board is easy. From above the pool is a teacup, and Fox has forgotten his towel.</summary>
public sealed class C12_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The high diving board", "😬");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Kitchen,
        Place.Beach,
        Place.Playground,
        Place.Mountains,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Sea,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "bear", "pip", "jun", "fox", "owl", "fox", "panda", "fox"];

    public override Word[] Words =>
    [
        new("dive", Dive),
        new("tremble", Tremble),
        new("disappointed", Disappointed),
        new("embarrassed", Embarrassed),
        new("jealous", Jealous),
        new("relieved", Relieved),
        new("amazed", Amazed),
    ];

    public override Phrase[] Phrases => ["How did you feel?", "I was so nervous that I trembled.", "Don't worry. You can do it!"];

    public override Phrase[] Tale => ["Fox climbs up, looks down and turns round.", "Pip counts to three with him, and they dive together."];

    const string Board = "diving-board",
    Dive = "panda dives",
    Tremble = "trembling knees",
    Disappointed = "bear and no cake",
    Embarrassed = "trousers with hearts",
    Jealous = "rabbit and the big ice cream",
        Relieved = "mum has teddy back", Amazed = "pip and the whale", Nervous = "jun before his song",
        Proud = "panda with a medal", Brave = "fox on the board", FiveBalls = "ice cream with five balls", OwlBack = "owl from behind";

    static readonly Color water = "#5BB8F0", deep = "#2F8FD6";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Dive, () => [Friend("panda", 0, Pose.Dive, .72f, -190), Oval(0, -240, 560, 110, water, deep)]);
        Sprite.Paint(Tremble, () =>
        [
            Friend("fox", 0, Pose.Knees, 1.05f, -290).Feels(Feeling.Scared),
            Stroke("M -30 -70 Q 10 -35 -30 0 T -30 70", 14, Color.Blue).At(-190, -180),
            Stroke("M 30 -70 Q -10 -35 30 0 T 30 70", 14, Color.Blue).At(190, -180),
        ]);
        Sprite.Paint(Disappointed, () => [Friend("bear", -50, Pose.Shoulders, 1, -290).Feels(Feeling.Sad), Pic("crumbs", 170, -190, 260)]);
        Sprite.Paint(Embarrassed, () =>
        [
            Friend("fox", 0, Pose.Mouth, 1.1f, -290).Feels(Feeling.Shy).Dressed(trousers: Color.White),
            Pic("❤️", -45, -205, 56),
            Pic("❤️", 45, -205, 56),
            Pic("❤️", -45, -140, 50),
            Pic("❤️", 45, -140, 50),
        ]);
        Sprite.Paint(FiveBalls, () =>
        [
            Cut("M -110 0 L 110 0 L 0 260 Z", 20, "#E3A85A").At(0, -20),
            Oval(-80, 30, 170, 170, "#FF9EC4"),
            Oval(80, 30, 170, 170, "#B8E6A0"),
            Oval(-70, 140, 160, 160, "#FFE08A"),
            Oval(70, 140, 160, 160, "#C9A0F0"),
            Oval(0, 235, 150, 150, "#9A6A4B"),
        ]);
        Sprite.Paint(Jealous, () =>
        [
            Friend("rabbit", -130, Pose.Stand, .95f, -290).Feels(Feeling.Angry).FacingRight(),
            Pic(FiveBalls, 150, 40, 420),
        ]);
        Sprite.Paint(Relieved, () => [Friend("mum", 0, Pose.Hold, .95f, -290, holds: "🧸").Feels(Feeling.Content), Pic("💗", 190, 190, 130)]);
        Sprite.Paint(Amazed, () => [Friend("pip", -150, Pose.Head, .95f, -290).Feels(Feeling.Surprised), Pic("🐋", 140, 20, 390)]);
        Sprite.Paint(Nervous, () => [Friend("jun", -60, Pose.Stand, 1.05f, -290).Feels(Feeling.Worried), Pic("🎤", 180, -60, 230)]);
        Sprite.Paint(Proud, () => [Friend("panda", 0, Pose.Cheer, .95f, -290).Feels(Feeling.Proud), Pic("🥇", 0, -100, 130)]);
        Sprite.Paint(Brave, () =>
        [
            Flat("board", 0, -200, 560, 40, "#3D9BFF", 12),
            Flat("leg", -220, -260, 50, 120, "#8CA0C4", 8),
            Friend("fox", 60, Pose.Cheer, .95f, -185),
        ]);
        Sprite.Paint(OwlBack, () =>
        [
            Cut("M -190 0 L -150 -170 L -40 -60 Z", 20, "#6B4632").At(0, 130),
            Cut("M 190 0 L 150 -170 L 40 -60 Z", 20, "#6B4632").At(0, 130),
            Flat("body", 0, -210, 440, 300, "#2FB5A8", 150),
            Oval(0, 70, 440, 380, "#8A5A3C", "#6B4632"),
            Stroke("M -80 0 Q -60 24 -40 0 Q -20 24 0 0 Q 20 24 40 0 Q 60 24 80 0", 8, "#5A3826").At(0, 110),
            Stroke("M -80 0 Q -60 24 -40 0 Q -20 24 0 0 Q 20 24 40 0 Q 60 24 80 0", 8, "#5A3826").At(0, 30),
        ]);
    }

    // The board is high up, and the pool below it is small.
    static Node Pool(params IEnumerable<IPiece?> with) => Page(Place.Park,
    [
        Oval(330, -330, 900, 190, "#DDF4FF"),
        Oval(330, -330, 840, 150, water, deep),
        Flat("tower", -560, -200, 60, 360, "#8CA0C4", 10),
        .. Enumerable.Range(0, 5).Select(i => Flat("step", -560, -350 + i * 72, 130, 16, "#C9D3E6", 6)),
        Flat("board", -400, -20, 460, 34, "#3D9BFF", 10),
        .. with,
    ]);

    static Node High(params IEnumerable<IPiece?> with) => Page(Place.Park,
    [
        Flat("sky", 0, 0, 1960, 1100, "#9BD8F8", 0),
        Pic("☁️", -640, -120, 330),
        Pic("☁️", 700, 120, 300),
        Flat("board", -260, -360, 1480, 60, "#3D9BFF", 16),
        Flat("rail", -860, -170, 34, 360, "#8CA0C4", 10),
        .. with,
    ]);

    static Data[] Told(params IReadOnlyList<(string Who, string[] Lines, Node Page)> pages) => ToldScenes.Sections(pages);

    public Node V1()
    {
        var part = new C12_L18_V1
        {
            data = Told(
                ("panda happy", ["Good morning, sun!"],
                    Pool(Friend("panda", -400, Pose.Cheer, .72f, -3), Pic("☀️", -780, 360, 230))),
                ("panda", ["Good morning, water!", "Is it deep enough? Yes.", "Then here I come!"],
                    Pool(
                        Named("till 3", Friend("panda", -300, Pose.Wave, .72f, -3)),
                        Later("3", Friend("panda", -160, Pose.Dive, .85f, 20).Moves(330, -270, .2f, 1)))),
                ("mei surprised", ["We're amazed!"],
                    Page(Place.Park,
                        Oval(0, -350, 1000, 130, "#DDF4FF"),
                        Oval(0, -360, 400, 60, water, deep),
                        Pic("💦", -300, 160, 420),
                        Pic("💦", 320, 180, 440),
                        Friend("panda", 0, Pose.Cheer, 1).InAHole(80),
                        Friend("mei", -620, Pose.Clap, 1.1f),
                        Friend("bear", 640, Pose.Clap, 1.05f))),
                ("fox proud", ["My turn! That's easy!"],
                    Page(Place.Park,
                        [
                            Flat("pole", 60, 40, 40, 1000, "#8CA0C4", 8),
                            Flat("pole", 300, 40, 40, 1000, "#8CA0C4", 8),
                            .. Enumerable.Range(0, 11).Select(i => Flat("step", 180, -400 + i * 90, 240, 26, "#C9D3E6", 10)),
                            Friend("fox", 180, Pose.Climb, .95f).Moves(180, -60, .2f, 2.4f),
                            Friend("panda", -560, Pose.Clap, 1.05f),
                        ])),
                ("fox scared", ["The pool looks like a teacup …"],
                    High(
                        Friend("fox", -60, Pose.Knees, 1.25f, -330).Feels(Feeling.Scared).Trembles(),
                        Pic("plain-bowl", 640, -190, 170),
                        Pic("🎵", 420, -120, 130))),
                ("fox worried", ["I'm not afraid. I've only forgotten my towel."],
                    High(Friend("fox", -700, Pose.Hold, 1.25f, -330), Pic("towel", 560, 120, 260), Pic("💭", 330, -40, 150))),
                ("pip friendly", ["Don't worry. You can do it!", "We'll go together. One, two …"],
                    High(Friend("fox", -420, Pose.Knees, 1.15f, -330).Feels(Feeling.Worried), Friend("pip", 60, Pose.Wave, 1.25f, -330))),
                ("pip shouts", ["… threeee!"],
                    Page(Place.Park,
                        Flat("sky", 0, 0, 1960, 1100, "#9BD8F8", 0),
                        Flat("board", -820, 330, 420, 50, "#3D9BFF", 12),
                        Oval(0, -470, 1300, 260, water, deep),
                        Friend("fox", -420, Pose.Dive, 1, 0).Moves(-330, -290, .1f, 1.2f),
                        Friend("pip", 300, Pose.Dive, 1.05f, 60).Moves(330, -290, .1f, 1.2f))),
                ("fox happy", ["I did it! How did I look?"],
                    Page(Place.Park,
                        Oval(0, -350, 1300, 220, water, deep),
                        Friend("fox", -140, Pose.Cheer, 1.35f).InAHole(130),
                        Pic("💦", 280, 60, 220),
                        Friend("pip", 500, Pose.Laugh, 1.2f).InAHole(110))),
                ("pip laughs", ["Like a star with a tail."],
                    Page(Place.Park,
                        Oval(0, -350, 1300, 220, water, deep),
                        Friend("pip", -280, Pose.Laugh, 1.4f).InAHole(110),
                        Pic("☄️", 320, 190, 420))),
                ("fox happy", ["Again!"],
                    Page(
                        new Backdrop(Place.Park, Mood.Night),
                        Friend("fox", -500, Pose.Run, 1.2f).Moves(440, Ground, .2f, 2),
                        Friend("panda", 20, Pose.Sleep, .8f),
                        Friend("mei", 560, Pose.Sleep, .8f),
                        Pic("🌙", 640, 330, 190))),
                ("fox happy", ["One last time!"],
                    Page(
                        new Backdrop(Place.Park, Mood.Night),
                        Oval(240, -340, 1000, 190, "#3F7FC0", "#264F8F"),
                        Friend("fox", 200, Pose.Dive, 1, 60).Moves(260, -290, .2f, 1.2f),
                        Friend("pip", -560, Pose.SitOnTheGround, 1.15f))),
                ("pip tired", ["You've said that nineteen times."],
                    Page(
                        new Backdrop(Place.Park, Mood.Night),
                        Friend("pip", 0, Pose.SitOnTheGround, 1.5f),
                        Pic("towel", 460, -230, 330),
                        Pic("🌙", -560, 280, 260)))),
        };
        part.data[6].isAutoLoad = true;
        return Scene(part, part.data.Select(d => d.obj));
    }

    // What happens in a place that stays.
    static Node Act(params IEnumerable<IPiece?> with) => new Node("act") { With = { with } }.Fill();

    public Node V2()
    {
        var part = new C12_L18_V2
        {
            data = Told(
                ("bear happy",
                    ["Today there's honey cake!"],
                    Act(Friend("bear", -260, Pose.Hold, 1.3f, holds: "🍽️"), Pic("🍯", 330, -220, 260), Pic("🎂", 520, -150, 400))),
                ("bear happy",
                    ["I'll eat it slowly."],
                    Act(Friend("bear", -700, Pose.Run, 1.25f).Moves(300, Ground, .2f, 2.2f), Pic("🎂", 560, 230, 260), Pic("💭", 400, 130, 120))),
                ("bear surprised", ["Where is it?"], Act(Friend("bear", -260, Pose.Head, 1.3f), Pic("crumbs", 420, -200, 440))),
                ("bear sad", ["I'm so disappointed."], Act(Friend("bear", 0, Pose.SitOnTheGround, 1.4f), Pic("crumbs", 520, -250, 280))),
                ("mouse friendly",
                    ["I only moved it. It needed candles!"],
                    Act(Friend("mouse", 60, Pose.Carry, 1.6f, holds: "🎂"), Friend("bear", -520, Pose.Cheer, 1.1f))),

                ("fox proud",
                    ["Ladies and gentlemen!"],
                    Act(Friend("fox", 0, Pose.Bow, 1.35f, wears: "🎩"), Friend("mei", -600, Pose.Clap, 1), Friend("jun", 600, Pose.Clap, 1))),
                ("fox surprised", ["Krrrk!"], Act(Friend("fox", 0, Pose.Bow, 1.35f), Pic("💥", 260, -170, 330))),
                ("fox shy",
                    ["My trousers! I'm so embarrassed."],
                    Act(Friend("fox", 0, Pose.Mouth, 1.4f), Pic("🙈", 420, 120, 260), Friend("jun", -620, Pose.Mouth, 1))),
                ("mum friendly",
                    ["Don't worry. It happens to kings, too."],
                    Act(
                        Friend("mum", -260, Pose.Hold, 1.2f, holds: "🧵"),
                        Friend("fox", 380, Pose.Shoulders, 1.15f).Feels(Feeling.Shy),
                        Pic("👑", 680, 220, 170))),
                ("fox proud", ["Now they've got hearts on them!"], Act(Pic(Embarrassed, -60, -30, 820), Pic("🎉", 560, 160, 300))),

                ("rabbit",
                    ["Mei's ice cream has five scoops."],
                    Act(Friend("mei", -320, Pose.Hold, 1.25f, holds: FiveBalls), Friend("rabbit", 400, Pose.Point, 1.2f))),
                ("rabbit sad", ["Mine has one."], Act(Friend("rabbit", 0, Pose.Hold, 1.45f, holds: "🍦"))),
                ("rabbit angry",
                    ["I'm not jealous."],
                    Act(Friend("rabbit", 260, Pose.Stand, 1.3f).FacingRight(), Friend("mei", -420, Pose.Eat, 1.1f, holds: FiveBalls))),
                ("rabbit angry",
                    ["I'm just very, very jealous."],
                    Act(Friend("rabbit", 0, Pose.Shout, 1.5f), Pic("💢", 360, 240, 190), Pic("💢", -360, 240, 190))),
                ("mei friendly",
                    ["Good. I can't finish it alone."],
                    Act(
                        Pic(FiveBalls, 20, -60, 620),
                        Friend("mei", -460, Pose.Hold, 1.15f, holds: "🥄"),
                        Friend("rabbit", 480, Pose.Hold, 1.2f, holds: "🥄").Feels(Feeling.Happy))),

                ("mum worried", ["Where's Teddy?"], Act(Pic("🚃", 420, -90, 560), Friend("mum", -280, Pose.Head, 1.2f))),
                ("mum shouts",
                    ["Stop the train!"],
                    Act(Pic("🚂", 200, -90, 560).Moves(560, -90, .2f, 2), Friend("mum", -700, Pose.Run, 1.2f).Moves(-160, Ground, .2f, 2))),
                ("👮🏻‍♀️",
                    ["Is this gentleman yours?"],
                    Act(Friend("👮🏻‍♀️", -200, Pose.Hold, 1.25f, holds: "🧸"), Friend("mum", 460, Pose.Clap, 1.1f))),
                ("mum content", ["Oh! I'm so relieved!"], Act(Friend("mum", 0, Pose.Hold, 1.35f, holds: "🧸"), Pic("💗", 360, 240, 220))),
                ("pip surprised",
                    ["The whole train has waited for a teddy!"],
                    Act([.. SideBySide(3, 420).Select(x => Pic("🚃", x + 260, -90, 460)), Friend("pip", -560, Pose.Head, 1.25f)]))),
        };
        return Scene(part,
        [
            Named("heads", new Node { With =
            {
                new[] { Place.Kitchen, Place.Street, Place.Park, Place.Station }.Select((place, i) => i == 0 ? Page(place) : Later(Page(place))),
            } }.Fill()),
            .. part.data.Select(d => d.obj),
        ]);
    }

    public Node V3()
    {
        (string Name, Sprite Picture)[] feelings =
        [
            ("nervous", Nervous),
            ("relieved", PictureOf("relieved")),
            ("disappointed", PictureOf("disappointed")),
            ("jealous", PictureOf("jealous")),
            ("embarrassed", PictureOf("embarrassed")),
            ("amazed", PictureOf("amazed")),
        ];
        (string Who, string First, string Then, string Before, string After)[] asked =
        [
            ("fox", "What if I fall?", "Phew!", "nervous", "relieved"),
            ("bear", "The plate is empty!", "A cake with wings? Wow!", "disappointed", "amazed"),
            ("rabbit", "Yours is much bigger!", "Phew, there's a spoon for me.", "jealous", "relieved"),
            ("fox", "Everybody has seen my hearts!", "Phew, it was only Mum.", "embarrassed", "relieved"),
            ("jun", "My song is next …", "They're all standing up? Wow!", "nervous", "amazed"),
            ("mouse", "No letter again.", "A whale has brought it? Wow!", "disappointed", "amazed"),
            ("bear", "I'd like that bike, too!", "It can fly? Wow!", "jealous", "amazed"),
            ("panda", "I've called our teacher Mum!", "Phew, she laughed, too.", "embarrassed", "relieved"),
        ];
        var feels = new Dictionary<string, Feeling>
        {
            ["nervous"] = Feeling.Worried,
            ["relieved"] = Feeling.Content,
            ["disappointed"] = Feeling.Sad,
            ["jealous"] = Feeling.Angry,
            ["embarrassed"] = Feeling.Shy,
            ["amazed"] = Feeling.Surprised,
        };
        (string Name, Node Slot)[] slots = [.. asked.SelectMany(a => new[] { (a.Before, Slot(a.Before, -430)), (a.After, Slot(a.After, 430)) })];
        var part = new C12_L18_V3_CardDrag
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask("", $"{a.Before},{a.After}"))],
            dragItems = [.. feelings.Select(f => new Card { _identifier = f.Name })],
            dragItemList = [.. feelings.Select(f => DragCard(f.Name, 420, 112, longest: 12))],
            slotItems = [.. slots.Select(s => new Card { _identifier = s.Name })],
            slotItemList = [.. slots.Select(s => s.Slot)],
        };
        return On(Place.Beach, Scene(part,
        [
            Named("question", new Node { With =
            {
                asked.Select((a, i) => Later(Group("pair", 0, 0, 0, 0,
                    Half(a.Who, a.First, feels[a.Before], -430, "first"),
                    Half(a.Who, a.Then, feels[a.After], 430, "then"),
                    slots[2 * i].Slot,
                    slots[2 * i + 1].Slot))),
            } }.Fill()),
            .. part.dragItemList.Zip(InRows(6, 3, 450, 132, 0, -290), (card, at) => Home(card, at.X, at.Y)),
        ])).After(new C12_L18_V3(),
            ([("pip happy", "Feelings come in pairs, like socks.")],
                Page(Place.Beach, Friend("pip", -260, Pose.Draw, 1.35f), Pic("🧦", 440, -60, 480))),
            ([("fox proud", "First I trembled, and then I couldn't stop.")],
                Page(Place.Beach, Pic(Tremble, -360, -40, 720), Pic("➡️", 40, 40, 170), Friend("fox", 430, Pose.Dive, 1.2f, -240))));

        Node Half(string who, string says, Feeling feeling, float x, string when) => Group(when, x, 0, 0, 0,
            Panel("half", 0, 165, 820, 620, "#FFFFFFB0"),
            Friend(who, -190, feeling is Feeling.Content or Feeling.Surprised ? Pose.Cheer : Pose.Stand, .78f, -110).Feels(feeling),
            Panel("bubble", 190, 240, 400, 250, Color.White, Text(says, 50, 0, 0, 360, 230, weight: 800)),
            Text(when, 60, 190, 415, 200, color: "#A3421F", weight: 800));

        static Node Slot(string feeling, float x) => Group(feeling, x + 190, -40, 360, 118,
            new Shape { Color = "#FFE9A8", Radius = 30, Border = 6, BorderColor = Color.Yellow },
            Later("right", Panel("", 0, 0, 360, 118, Color.Green, new PopUp(), Text(feeling, 54, 0, 0, 340, color: Color.White, weight: 800))));
    }

    public Node V4()
    {
        (string Line, string Answer, string Right, string Wrong, Node Seen)[] asked =
        [
            ("Snail trembles at the top of the slide.", "Don't worry!", "I was so nervous that I trembled. Now I'll slide!", "That won't help her down.",
                Page(Place.Park, Pic("🛝", 0, -40, 900), Pic("🐌", -150, 350, 230))),
            ("Mouse has dived for the first time.", "Well done!", "Mouse is amazed at herself.", "She's wet and proud. What would you like to hear?",
                Page(Place.River, Friend("mouse", 0, Pose.Cheer, 1.8f).InAHole(100), Pic("💦", 480, 60, 330))),
            ("You've stepped on Fox's tail.", "I'm sorry.", "His tail feels better already.", "Ouch! Try again, and quickly.",
                Page(Place.Garden, Friend("fox", 0, Pose.Jump, 1.2f).Feels(Feeling.Cries), Pic("👟", 460, -240, 330))),
            ("You have a big ice cream, and Rabbit looks jealous.", "Shall we share?", "Now two tongues are cold.", "Look at her eyes!",
                Page(Place.Beach, Pic(Jealous, 0, 0, 1000))),
        ];
        string[] sentences = ["Don't worry!", "Well done!", "I'm sorry.", "Shall we share?"];
        var part = new C12_L18_V4_Quiz();
        part.Knows([.. sentences.Select(s => (s, (Sprite?)null))], [.. asked.Select(a => (a.Line, a.Answer, a.Right, a.Wrong))]);
        part.rightText_audio[0] = Spoken(asked[0].Right, "mouse");
        part.cardTransList = [.. sentences.Zip(InRows(4, 2, 620, 134, 215, -195), (s, at) =>
        {
            var card = CardNode(s, 590, 118, at.X, at.Y);
            card["face"]["text"].Get<Label>()!.FontSize = 60;
            return card;
        })];
        static Node Ground(params IEnumerable<IPiece?> with) => Page(Place.Playground, with);
        return On(Place.Playground, Scene(part,
        [
            Host(),
            Group("album", 0, 0, 0, 0, [new TurnsWithQuestions(), .. asked.Select((a, i) => i == 0 ? Photo(a.Seen) : Later(Photo(a.Seen)))]),
            .. part.cardTransList,
        ])).After(new C12_L18_V4(),
            ([("jun happy", "\"You can do it!\" is like a plaster: it works at once.")],
                Ground(Friend("jun", -240, Pose.Hold, 1.35f, holds: "🩹"), Pic("swing", 440, -20, 620))),
            ([("mei cries", "Ouch!")],
                Ground(
                    Friend("mei", -160, Pose.SitOnTheGround, 1.35f),
                    Friend("rabbit", 360, Pose.Hold, 1.25f, holds: "🩹").Appears(1),
                    Pic("⭐", 560, 60, 110).Appears(1))),
            ([("🐌 worried", "That slide is so high that I'm trembling.")],
                Ground(
                    Pic("🛝", 320, 0, 900),
                    Pic("🐌", -480, -220, 330).Trembles())),
            ([("bear yummy", "Mmm!")],
                Ground(
                    Friend("bear", 0, Pose.Eat, 1.35f, holds: "🍔"),
                    Friend("fox", -560, Pose.Stand, 1.1f).Feels(Feeling.Hungry).FacingRight(),
                    Friend("mouse", 420, Pose.Stand, 1.2f).Feels(Feeling.Hungry),
                    Friend("pip", 700, Pose.Stand, 1.05f).Feels(Feeling.Hungry))));

        static Node Photo(Node page) => Panel("photo", 215, 195, 800, 456, Color.White, Kestova.Lessons.Kit.Photo(page, 0, 0, 776));
    }

    // A wooden bridge between two rocks.
    static Node Bridge(params IEnumerable<IPiece?> with) => Page(Place.Mountains,
    [
        Box(0, -350, 1960, 460, 0, "#BFE0F2", "#6FA6CC"),
        Box(-860, -340, 460, 520, 40, "#B9A07F", "#7E6750"),
        Box(860, -340, 460, 520, 40, "#B9A07F", "#7E6750"),
        .. SideBySide(11, 120).Select(x => Flat("plank", x, -110 - (600 - MathF.Abs(x)) * .04f, 106, 30, "#B98552", 8)),
        Stroke("M -640 0 Q 0 70 640 0", 10, "#8A5A3C").At(0, 40),
        .. with,
    ]);

    public Node V5()
    {
        var part = new C12_L18_V5
        {
            data = Told(
                ("owl",
                    ["Who'll carry this across?"],
                    Bridge(Friend("owl", -800, Pose.Hold, .85f, -85, holds: "✉️").FacingRight(), Friend("fox", -420, Pose.Think, .85f, -100))),
                ("fox proud",
                    ["I dived from the high board. I'm not afraid of a bridge!"],
                    Bridge(Friend("fox", -560, Pose.Run, .9f, -95).Moves(-260, -108, .3f, 1.5f), Friend("owl", -820, Pose.Wave, .85f, -75))),
                ("fox worried",
                    ["It's … moving."],
                    Bridge(
                        Friend("fox", 0, Pose.Stand, .92f, -118).Does(Pose.Knees, 2).Feels(Feeling.Scared, 2).Trembles(at: 2),
                        Pic("✉️", 250, 60, 110))),
                ("pip",
                    ["How did you feel on the board?"],
                    Bridge(
                        Friend("pip", -760, Pose.Shout, .9f, -85).FacingRight(),
                        Friend("fox", 60, Pose.Knees, .95f, -118).Feels(Feeling.Worried))),
                ("fox content",
                    ["I was so nervous that I trembled. And then I did it!"],
                    Bridge(Friend("fox", 0, Pose.Stand, .92f, -118), Pic(Brave, 520, 270, 330), Pic("💭", 260, 150, 130))),
                ("fox effort",
                    ["One, two, three …"],
                    Bridge(Friend("fox", 60, Pose.Run, .9f, -118).Moves(740, -85, .2f, 2.4f), Friend("pip", -820, Pose.Cheer, .85f, -75))),
                ("fox laughs",
                    ["\"Dear Fox, I knew you could do it. Now please come back!\""],
                    Bridge(
                        Friend("fox", 730, Pose.Hold, .9f, -85, holds: "📄"),
                        Panel("letter", -40, 190, 760, 400, "#FFFBEA",
                            Text("Dear Fox,\nI knew you could do it.\nNow please come back!", 58, 0, 0, 700, 360, weight: 700))))),
        };
        return Scene(part, part.data.Select(d => d.obj));
    }

    public Node V6()
    {
        (string Name, Sprite Picture)[] friends =
        [
            ("Panda", Doing("panda", Pose.Sit)),
            ("Mei", Doing("mei", Pose.Sit)),
            ("Jun", Doing("jun", Pose.Sit)),
            ("Mum", Doing("mum", Pose.Sit)),
        ];
        static Node Room(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Evening), with);
        // Who answers looks at Owl, whom we see from behind.
        static Node Answers(params IEnumerable<IPiece?> with) => Room([.. with, Pic(OwlBack, -690, -230, 520)]);
        var part = new C12_L18_V6_Quiz();
        return On(Place.LivingRoom, Scene(part,
        [
            Host(Pose.Hold, "tea"),
            .. part.Lays(Staging.Gallery, friends,
                ("Who needs a ladder and a biscuit?", "Mei", "Jun's getting the ladder, and Bear has eaten the biscuit."),
                ("Who's embarrassed behind a cushion?", "Jun", "We can still see your ears, Jun!"),
                ("Who counted all of us and then put up her feet?", "Mum", "Shh! She's asleep already."),
                ("Who made the fish open their mouths?", "Panda", "One of them is still clapping.")),
        ])).WhenFound(
            ("Mei", AsOne(Pic("🪜", 75, -20, 140), Pic("🪁", 75, 90, 80).Moves(90, -20, .3f, .8f))),
            ("Jun", Pic("cushion", 0, -40, 190).Bobs(0, 40, .3f)),
            ("Mum", Pic("💤", 80, 80, 100).Comes(.2f).Grows(1.3f, .5f)),
            ("Panda", AsOne(Pic("🐠", -90, 70, 90).Bobs(0, 30, .2f), Pic("🐟", 90, 70, 90).Bobs(0, 30, .5f)))).After(new C12_L18_V6(),
            ([("owl friendly", "How did you feel today?")],
                Room(Friend("owl", -60, Pose.Hold, 1.4f, holds: "🫖"), Pic("tea", 420, -230, 240), Pic("tea", 640, -230, 240))),
            ([("panda happy", "I dived, and the fish were amazed.")],
                Answers(Friend("panda", 180, Pose.Cheer, 1.25f), Pic("🐠", 620, 120, 230), Pic("🐟", 740, -90, 200))),
            ([("owl", "And you, Mei?")],
                Room(Friend("owl", 0, Pose.Point, 1.5f).FacingRight(), Pic("tea", -520, -230, 260))),
            ([("mei sad", "Disappointed. My kite is in a tree.")],
                Answers(Friend("mei", 80, Pose.SitOnTheGround, 1.3f), Pic("🌳", 600, 40, 620), Pic("🪁", 600, 180, 230))),
            ([("owl", "And Jun?")],
                Room(Friend("owl", -160, Pose.Hold, 1.45f, holds: "🍪"), Pic("cushion", 480, -190, 380))),
            ([("jun shy", "I was so nervous that I said \"good night\" at noon.")],
                Answers(Friend("jun", 200, Pose.Mouth, 1.35f), Pic("cushion", 200, -190, 380), Clock(12, 0, 680, 220, 260))),
            ([("owl laughs", "And you, Mum?")],
                Room(Friend("owl", 0, Pose.Laugh, 1.45f), Pic("armchair", 600, -140, 460))),
            ([("mum content", "Relieved. You're all at home.")],
                Answers(Pic("armchair", 260, -90, 700), Friend("mum", 260, Pose.Sit, 1.05f), Pic("💗", 620, 220, 170))));
    }

    public Node V7()
    {
        (string Sentence, Sprite Seen)[] pages =
        [
            ("I was so [nervous] that I [trembled].", Tremble),
            ("Pip said: \"Don't [worry]. You can [do] it!\"", "🐥"),
            ("We [dived] together. I was so [relieved]!", Dive),
            ("Tomorrow I'll [dive] again, and [again], and again.", Board),
        ];
        var part = new SubmitSample();
        var send = RoundButton("send", "check", 830, -250, 140, Color.Green).Calls(part.OnButtonClick);
        send.Add(RightMark(140, 140));
        send.Add(WrongSign(120));
        part.submitBtn = send;
        part.submitGroupList = [.. pages.Select(p =>
        {
            var line = TalksThenQuestions.Gaps(p.Sentence, out var fields);
            foreach (var field in fields) field.Submitted.Add(part.OnEnter, send);
            return new SubmitGroup
            {
                showTrans = Later(Group("diary", 0, 0, 0, 0,
                    Panel("book", 0, 140, 1180, 580, "#8A4B6E", Flat("page", 0, 0, 1120, 530, "#FFFBEA", 16)),
                    Flat("fold", 0, 140, 8, 520, "#E3D4B0", 4),
                    Pic(p.Seen, -290, 140, 430),
                    Pic("💧", 160, 270, 120),
                    Pic("💧", 420, 80, 150),
                    Text("Dear diary …", 66, 290, 180, 460, color: "#8A4B6E", weight: 700),
                    line)),
                inputTrans = [.. fields.Select(f => f.Node)],
                answer = SentenceScenes.Missing(p.Sentence),
                rightText = SentenceScenes.Whole(p.Sentence),
                rightClip = Spoken(SentenceScenes.Whole(p.Sentence), "fox"),
            };
        })];
        static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Bedroom, Mood.Night), with);
        return On(Place.Bedroom, Scene(part, [.. part.submitGroupList.Select(g => g.showTrans), send])).In(Mood.Night).After(new C12_L18_V7(),
            ([("fox content", "Dear diary, today I was a bird, and then a fish.")],
                Night(Friend("fox", -180, Pose.Write, 1.35f), Pic("🐦", 380, 240, 230), Pic("🐟", 640, 100, 230))),
            ([("fox", "First I was so small, and the board was so high.")],
                Night(
                    Panel("drawing", 300, 40, 800, 680, "#FFFBEA", Pic(Board, 60, 20, 600), Pic("🦊", -300, -260, 90)),
                    Friend("fox", -480, Pose.Draw, 1.15f))),
            ([("pip friendly", "Don't worry, I can read it. But some words are wet.")],
                Night(
                    Friend("fox", -280, Pose.Write, 1.25f),
                    Friend("pip", 160, Pose.Point, 1.25f),
                    Pic("💧", 480, 120, 170),
                    Pic("💧", 660, 240, 120))));
    }

    public Node V8()
    {
        const string opening = "Turn two cards. Do they belong together?", lost = "All cards overboard! Let's dry them and play again.";
        Word[] words =
        [
            Taught("dive", "Panda dives like an arrow."),
            Taught("tremble", "Even his tail trembles."),
            Taught("disappointed", "No cake, and no candles!"),
            Taught("embarrassed", "Who has seen his hearts?"),
            Taught("jealous", "Five scoops, and she has one."),
            Taught("relieved", "Teddy is back!"),
            Taught("amazed", "Hello, whale!"),
            new("nervous", Nervous, "Where's the first word of my song?", ""),
            new("proud", Proud, "That medal isn't chocolate.", ""),
            new("brave", Brave, "He's up there again!", ""),
        ];
        var part = new C12_L18_V8_CardQuiz
        {
            wrongMaxCount = 27,
            startText = opening,
            startAudio = Spoken(opening, "🦦"),
            shipDownText = lost,
            shipDownAudio = Spoken(lost, "🦦"),
        };
        var scene = Memory(words, part: part);
        // The ship needs room at the left.
        var table = scene["cards"];
        var grid = table.Get<Grid>()!;
        (grid.Columns, grid.Cell, grid.Spacing, table.Position) = (5, new(256, 178), new(14, 14), new(275, 90));
        foreach (var word in table.AllBelow<Label>()) word.FontSize = 40;
        foreach (var piece in Ships.Ship("🃏", each: 3)) scene.Add(piece);
        scene["Ship"].Position = new(-700, 90);
        return scene.After(new C12_L18_V8(),
            ([("🦦 sad", "My cards fell into the water. Every feeling has lost its picture!")],
                Page(Place.River,
                    Pic("🦦", -200, -60, 620),
                    Pic("🃏", 260, -250, 200),
                    Pic("🃏", 480, -180, 200).Turned(-30),
                    Pic("🃏", 680, -270, 190).Turned(20),
                    Pic("💦", 240, 120, 200))));
    }

    public Node V9()
    {
        (string Name, string One, string Other, Node Seen)[] asked =
        [
            ("disappointed",
                "The cinema is closed, and I've bought popcorn.",
                "What a pity! I'm really [disappointed].",
                Page(Place.Street, Pic("cinema", 260, 40, 820), Friend("bear", -440, Pose.Hold, 1.15f, holds: "🍿").Feels(Feeling.Sad))),
            ("embarrassed", "My phone rang in the library.", "I was so [embarrassed]!",
                Page(Place.Library, Friend("jun", -100, Pose.Phone, 1.3f).Feels(Feeling.Shy), Pic("🎶", 420, 200, 300))),
            ("relieved",
                "The keys were in my other pocket!",
                "I'm so [relieved]!",
                Page(Place.Street, Friend("dad", -160, Pose.Cheer, 1.15f), Pic("🔑", 460, 60, 380))),
            ("amazed",
                "A rabbit came out of the hat, and then Zarir did.",
                "We were [amazed]!",
                Page(Place.Theatre, Pic("🎩", 0, -190, 560), Friend("zarir", 0, Pose.Cheer, 1, -60), Pic("🐇", 560, -200, 280))),
            ("jealous",
                "Her balloon is bigger than mine.",
                "I'm a little [jealous].",
                Page(Place.Party, Pic("🎈", 420, 80, 760), Friend("rabbit", -360, Pose.Hold, 1.25f, holds: "🎈").Feels(Feeling.Angry))),
            ("nervous", "My song is next, and I've forgotten how it begins.", "I'm [nervous]!", Page(Place.Theatre, Pic(Nervous, 0, -10, 960))),
            ("tremble", "It's cold, and my knees make music.", "I [tremble].", Page(Place.Snow, Pic(Tremble, 0, -10, 960), Pic("🎵", 560, 200, 230))),
            ("feel", "You were on the high board!", "How did you [feel]?", Page(Place.Park, Pic(Brave, 0, -10, 980))),
            ("worry", "It looks higher than it is.", "So please don't [worry].", Page(Place.Park, Pic(Board, 0, 0, 960))),
            ("dive", "Hold your arms over your head, and go!", "That's how you [dive].", Page(Place.River, Pic(Dive, 0, 0, 980))),
        ];
        string[] buttons = ["dive", "tremble", "disappointed", "embarrassed", "jealous", "relieved", "amazed", "nervous", "worry", "feel"];
        const string again = "Listen to the first sentence again.";
        var part = new C12_L18_V9
        {
            commonAnswer = true,
            bigProblems = [.. asked.Select(a =>
            {
                string[] lines =
                [
                    a.One,
                    SentenceScenes.Heard(a.Other).Replace("….", "…", StringComparison.Ordinal),
                ], replies = [SentenceScenes.Whole(a.Other), again];
                return new BigQuestion
                {
                    _questionText = lines,
                    _questionAudio = Spoken(lines),
                    _answer = a.Name,
                    _replayText = replies,
                    _replayAudio = Spoken(replies),
                };
            })],
        };
        // The words hang on a line, like towels after the swim.
        Color[] towels = ["#F2647A", Color.Blue, Color.Orange, Color.Green, "#9B6BD6"];
        return WithCounter(On(Place.Beach, Scene(part,
            Host(),
            Later("QuizPanel", Group("", 215, 185, 0, 0, asked.Select(a => Later(Group("question", 0, 0, 0, 0,
                Panel("photo", -290, 0, 724, 416, Color.White, Photo(a.Seen, 0, 0, 700)),
                Panel("paper", 395, 0, 620, 416, "#FFFDF5",
                    Text(
                        $"{a.One}\n{SentenceScenes.Heard(a.Other).Replace("…", "___", StringComparison.Ordinal)}",
                        46, 0, 50, 560, 300, weight: 700)),
                Later("right", Text(a.Name, 76, 395, -150, 580, color: Color.Green.Darker(.3f), weight: 800))))))),
            Later("ButtonPanel", AsOne(
            [
                Stroke("M -700 0 Q 0 -16 700 0", 8, Color.White).At(215, -78),
                Stroke("M -700 0 Q 0 -16 700 0", 8, Color.White).At(215, -208),
                .. buttons.Zip(InRows(10, 5, 284, 130, 215, -208), (word, at) => (word, at))
                    .Select((b, i) => AnswerButton(b.word, b.at.X, b.at.Y, 268, 106, towels[(i + i / 5) % 5]).Calls(part.OnButtonClick)),
            ])))), part, Grows.Sandcastle).Ends("fox", "Twenty-one … twenty-two …");
    }
}
