using System.Runtime.CompilerServices;
using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox sells ice cream, and his price climbs with the sun. In the end everything melts, and everybody drinks it with a straw.</summary>
public sealed class C12_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Up and down", "📈");

    public override Place[] Places =>
    [
        Place.Beach,
        Place.Classroom,
        Place.Park,
        Place.Kitchen,
        Place.Laboratory,
        Place.Station,
        Place.Street,
        Place.Desert,
        Place.Market,
    ];

    public override string[] Hosts => ["fox", "owl", "jun", "owl", "robot", "rabbit", "snail", "fox", "bear"];

    public override Word[] Words =>
    [
        new("increase", "📈"),
        new("decrease", "📉"),
        new("rise", Rise),
        new("fall", Fall),
        new("degree", "🌡️"),
        new("chart", "📊"),
        new("debt", Debt),
    ];

    public override Phrase[] Phrases => ["The temperature is rising.", "The price has fallen.", "If you borrow more, your debt increases."];

    public override Phrase[] Tale => ["Fox sells ice cream.", "The sun comes out, and his prices rise and rise.", "Then Bear opens a stand next to him."];

    const string Rise = "balloon goes up", Fall = "leaf comes down", Debt = "I owe Owl", Empty = "empty purse", Six = "six degrees";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Rise, () => [Pic("🎈", -80, 20, 500), Pic("⬆️", 200, 60, 210)]);
        Sprite.Paint(Fall, () => [Pic("🍂", -80, -60, 440), Pic("⬇️", 200, 60, 210)]);
        Sprite.Paint(Debt, 512, () => Note("$10"));
        foreach (var amount in Amounts) Sprite.Paint($"debt {amount}", 512, () => Note(amount));
        // Upside down it says 90.
        Sprite.Paint(Six, 512, () => Group("", 0, 0, 600, 600,
            Flat("paper", 0, 0, 590, 400, "#FFFDF5", 30),
            Text("06", 330, 0, 0, 560, 400, color: Color.Blue, weight: 800)));
        Sprite.Paint(Empty, () => [Pic("👛", 0, -60, 460), Pic("🪰", 150, 190, 130)]);
    }

    static readonly string[] Amounts = ["$5", "$10", "$15", "$20"];

    static Node Note(string amount) => Group("", 0, 0, 600, 600,
        Flat("paper", 0, 0, 520, 560, "#FFF3D6", 26).Turned(4),
        Text("I owe", 92, 0, 170, 460, weight: 800),
        Pic("🦉", 0, 30, 210),
        Text(amount, 160, 0, -165, 460, color: Color.Red, weight: 800));

    static readonly Color pink = "#FFB5D8";

    /// <summary>A stand for ice cream, with its seller behind the counter and a price on it.</summary>
    static Node Stand(float x, float size, Color color, Node? price, Node? seller, float y = Ground) => Group("stand", x, y + 300 * size, 0, 0,
    [
        .. new[] { -290, 290 }.Select(side => Plank(side, 70, 30, 740)),
        seller,
        .. new Color[] { pink, "#FFF3D6", "#A8E6C8", "#B98058" }.Zip(SideBySide(4, 135)).SelectMany(scoop => new[]
        {
            Oval(scoop.Second, -45, 116, 116, scoop.First, scoop.First.Darker(.12f)),
            Oval(scoop.Second + 24, -5, 76, 76, scoop.First, scoop.First.Darker(.08f)),
        }),
        .. SideBySide(8, 82).Select((side, i) => Box(side, -190, 84, 220, 4, i % 2 == 0 ? color : Color.White)),
        Plank(0, -70, 700, 46),
        price?.At(0, -190),
        .. Awning(0, 445, 700, 7, color),
    ]).Sized(size);

    static Node FoxsStand(float x, float size, string price, Node? seller = null, float y = Ground) =>
        Stand(x, size, Color.Red, PriceTag(price, 0, 0, 150), seller, y);

    static Node BearsStand(float x, float size, string price, Node? seller = null, float y = Ground) =>
        Stand(x, size, Color.Blue, PriceTag(price, 0, 0, 150), seller, y);

    static Node Behind(string who, Pose pose, float y = -225) => Friend(who, 0, pose, 1, y);

    /// <summary>The beach from so near, with light on whoever speaks at that place.</summary>
    static Node Beach(Mood hour, float zoom, float speaker, params IEnumerable<IPiece?> with) =>
        View(new(Place.Beach, hour), zoom, 0, 130 * (zoom - 1), [Later("speaking", Pill("", speaker, Ground, 460, 90, "#FFF1A8C0")), .. with]);

    /// <summary>Who waits for ice cream turns to whoever is cheaper.</summary>
    static IEnumerable<Node> Customers(float x, float eyes) =>
        new[] { "panda", "jun", "rabbit" }.Zip(
            SideBySide(3, 330),
            (who, side) => Friend(who, x + side, Pose.Stand, 1.1f, -690).Looks(eyes).Feels(Feeling.Surprised));

    /// <summary>Melted ice cream runs down to the eye, broader and broader.</summary>
    static Node PinkRiver(float x, float y) => AsOne(
        Cut("M -90 0 C 20 50 -260 60 -420 130 S -820 260 -860 420 L 760 420 C 700 280 420 220 330 140 S 200 50 90 0 Z", 26, pink, "#FF9CCB").At(x, y),
        Cut("M -30 30 C 40 70 -160 80 -240 140 S -420 200 -430 240 C -330 200 -160 190 -110 140 S 70 70 -30 30 Z", 20, "#FFE3F0").At(x, y));

    static Node Straw(float x, float y) => Stroke("M 0 0 L 70 300", 20, Color.Red, Color.White).At(x, y);

    public Node V1() => By(new C12_L03_V1(), () => Story(
        ([("fox happy", "Ice cream! Only one dollar!")],
            Beach(Mood.Rain, 1.25f, 160,
                FoxsStand(160, 1.12f, "$1", Behind("fox", Pose.Shout)),
                Friend("🦀", -460, Pose.Hold, .95f, -400, holds: "☂️"))),
        ([("owl", "It's fifteen degrees, Fox. Who wants ice cream?")],
            Beach(Mood.Rain, 1, -520,
                FoxsStand(90, .62f, "$1", Behind("fox", Pose.Mouth).Feels(Feeling.Sad), -260),
                Friend("owl", -520, Pose.Shoulders, 1.75f, -740, wears: "woolly-hat").Wears(Clothes.Scarf | Clothes.Gloves),
                Thermometer(15, 640, -20, 860))),
        ([("mei happy", "Here comes the sun! The temperature is rising!")],
            Beach(Mood.Day, 1.5f, 420,
                Pic("☀️", -120, 60, 460).Moves(-120, 250, .2f, 2),
                Pic("scenery/long cloud", -230, 150, 860).Moves(-1300, 180, .2f, 3),
                Pic("scenery/long cloud", 80, 60, 800).Moves(1400, 90, .2f, 3),
                Thermometer(20, -660, -40, 780).Leaves(1),
                Thermometer(25, -660, -40, 780).Comes(1).Leaves(2),
                Thermometer(30, -660, -40, 780).Comes(2),
                Friend("mei", 480, Pose.PointUp, 1.75f, -760))),
        ([("fox proud", "The queue is growing, so my price is increasing. Two dollars!")],
            Beach(Mood.Day, 1, -560,
                Friend("🐢", 820, Pose.Stand, .4f, -225),
                Friend("pip", 690, Pose.Jump, .58f, -240),
                Friend("mouse", 545, Pose.PointUp, .68f, -262),
                Friend("rabbit", 370, Pose.Jump, .82f, -290),
                Friend("jun", 150, Pose.Stand, 1, -330).Looks(-8),
                FoxsStand(-560, 1.08f, "$2", Behind("fox", Pose.Cheer)),
                Friend("panda", -130, Pose.Hold, 1.25f, -420, holds: "👛"))),
        ([("panda worried", "Five dollars? A minute ago it was two!")],
            Beach(Mood.Day, 1.7f, -420,
                FoxsStand(420, 1.5f, "$5", Behind("fox", Pose.Eyes, -370).Feels(Feeling.Shy), -500),
                Friend("panda", -470, Pose.Point, 1.8f, -760).Feels(Feeling.Worried))),
        ([("fox proud", "The sun has risen, and my prices have risen, too!")],
            Beach(Mood.Day, 1, -300,
                Pic("☀️", 720, 270, 360),
                Stand(-300, .95f, Color.Red, null, null, -610),
                Friend("fox", -300, Pose.Cheer, .72f, 96),
                Group("flying", 270, -160, 0, 0, [.. SideBySide(3, 130).Select((x, i) => Pic("🎈", x, i == 1 ? 250 : 200, 230)), PriceTag("$9", 0, 0, 250)])
                    .Moves(270, 130, .2f, 2.4f),
                Friend("🦀", 640, Pose.Cheer, .6f, -400))),
        ([("bear happy", "Then I'll sell ice cream, too. Three dollars!")],
            Beach(Mood.Day, 1.3f, -300,
                FoxsStand(720, .5f, "$9", Behind("fox", Pose.Mouth).Feels(Feeling.Surprised), -215),
                Group("pushed", -260, 0, 0, 0,
                    BearsStand(170, 1.05f, "$3"),
                    Friend("bear", -360, Pose.Push, 1.3f, -390).AtIt().FacingRight()).Moves(-190, 0, .2f, 2),
                Friend("panda", 800, Pose.Run, .6f, -260).Moves(720, -400, .3f, 2),
                Friend("jun", 640, Pose.Run, .55f, -230).Moves(480, -360, .3f, 2))),
        ([("fox scared", "Two dollars! One dollar!")],
            Beach(Mood.Day, 1.3f, -480,
            [
                Stand(-470, 1.12f, Color.Red,
                    AsOne(PriceTag("$2", 0, 0, 150).Turns(-60, 1, .3f).Moves(-120, -330, 1, .6f), PriceTag("$1", 0, 0, 170).Comes(1.2f)),
                    Behind("fox", Pose.Shout).Feels(Feeling.Scared)),
                .. Customers(500, -8),
            ])),
        ([("bear effort", "Fifty cents!")],
            Beach(Mood.Day, 1.3f, 480, [BearsStand(470, 1.12f, "50¢", Behind("bear", Pose.Shout)), .. Customers(-500, 8)])),
        ([("owl", "Look at my chart. Both prices have fallen into the sand.")],
            Beach(Mood.Day, 1.5f, -620,
            [
                Friend("owl", -620, Pose.Point, 1.45f, -470),
                .. new (string Price, float Height)[] { ("$9", 620), ("$5", 440), ("$3", 300), ("$1", 190), ("50¢", 90) }.SelectMany((bar, i) => new[]
                {
                    Box(-180 + i * 225, -300 + bar.Height / 2, 180, bar.Height, 24, "#F3D596", "#D9AE68").Comes(.2f + i * .35f),
                    PriceTag(bar.Price, -180 + i * 225, -240 + bar.Height, 90).Comes(.3f + i * .35f),
                }),
                Friend("🦀", 810, Pose.Hold, .62f, -420, holds: "🐚"),
            ])),
        ([("fox sad", "And I still owe you ten dollars for the ice, Owl. What a debt!")],
            Beach(Mood.Evening, 1.4f, -320,
                Friend("owl", 520, Pose.Hold, 1.5f, -560, holds: Debt),
                Friend("fox", -380, Pose.SitOnTheGround, 1.7f, -420),
                Pic(Empty, 80, -190, 300))),
        ([("pip laughs", "Hurry up! Your ice cream is running away!")],
            Beach(Mood.Evening, 1, -560,
                FoxsStand(-60, .62f, "$1", y: -190),
                BearsStand(460, .62f, "50¢", y: -190),
                PinkRiver(190, -130),
                Group("boat", 150, -150, 0, 0, Pic("🍨", 0, 0, 240), Friend("🦀", 0, Pose.Cheer, .42f, 40)).Moves(330, -250, .2f, 3),
                Friend("pip", -640, Pose.Point, 1.5f, -480))),
        ([("fox happy", "Ice cream soup!"), ("bear happy", "Ten cents a straw!")],
            Beach(Mood.Evening, 1.4f, -480,
                Friend("panda", 640, Pose.Stand, 1, -290).Feels(Feeling.Drinks),
                Friend("pip", 330, Pose.Stand, 1, -330).Feels(Feeling.Drinks),
                Friend("fox", -560, Pose.Stand, 1.3f, -440).Feels(Feeling.Drinks),
                Friend("bear", -110, Pose.Hold, 1.35f, -440, holds: "🥤"),
                Oval(0, -420, 2000, 560, pink, "#FF9CCB"),
                Oval(-420, -260, 460, 70, "#FFE3F0"),
                Straw(-540, -10),
                Straw(340, -30),
                Straw(668, 80),
                Pic("🍓", 800, -260, 170),
                Friend("🦀", 130, Pose.Lie, .5f, -310)))));

    public Node V2()
    {
        static Node Number(string number, float x = -80) => Text(number, 210, x, 190, 360, color: Color.White, weight: 800);
        // Whoever stands on a pile of books rises with every new one.
        static IEnumerable<Node> Books(float x, int count, float at = 0) => Enumerable.Range(0, count).Select(i =>
            Box(x + i % 3 * 14 - 14, -310 + i * 58, 300, 56, 14, Strong[i % 5], Strong[i % 5].Darker(.14f)).Comes(i * at));
        static Node Climbs(float seconds) => Page(Place.Classroom,
        [
            Number("3").Leaves(seconds),
            Number("9").Comes(seconds),
            Friend("mouse", -640, Pose.Carry, 1.2f, -400),
            .. Books(740, 3),
            .. Books(740, 9, seconds / 8).Skip(3),
            Friend("pip", 740, Pose.Cheer, .6f, -165).Moves(740, 182, .2f, seconds + .1f),
        ]);
        static Node Eaten() => Page(Place.Restaurant,
        [
            Friend("fox", -420, Pose.Eat, 1.7f, -640, holds: "🥞"),
            Table(430, -300, 860, 260),
            .. Enumerable.Range(0, 7).Select(i => Oval(400, -158 + i * 52, 460, 110, "#F2B860", "#D18B3C").Leaves(i == 0 ? 99 : 4.2f - i * .55f)),
            Friend("mouse", 790, Pose.Mouth, .8f, -160).Feels(Feeling.Hungry),
        ]);
        static Node Autumn(params IEnumerable<IPiece?> with) => View(new(Place.Forest, Mood.Evening), 1.4f, 0, 60,
        [
            Pic("🍂", -60, 430, 230).Moves(-120, -190, .2f, 3),
            Pic("🍁", 720, 400, 210).Moves(760, -230, .5f, 3),
            PriceTag("$9", 330, 380, 170).Turned(-14).Moves(390, -120, .3f, 3),
            PriceTag("$3", 120, 420, 130).Turned(12).Moves(90, -260, 1, 2.4f),
            .. with,
        ]);
        static Node Morning(float from) => Page(new Backdrop(Place.Hills, Mood.Evening),
            Pic("☀️", 470, from - 120, 470).Moves(470, 170, .2f, 3),
            Pic("scenery/roses", 560, -290, 900),
            Group("flight", -330, from, 0, 0, Pic("🎈", 64, 360, 400), Friend("jun", 0, Pose.PointUp, .85f, -330)).Sized(.8f).Moves(-330, 90, .2f, 3));
        (string Who, string Line, Node Page)[][] told =
        [
            [
                ("owl", "A chart is a picture of numbers.", Page(Place.Classroom,
                [
                    .. new[] { 2, 4, 6 }.SelectMany((count, i) => Books(-350 + i * 320, count, .15f).Append(Number($"{count}", -350 + i * 320))),
                    Friend("owl", 760, Pose.Point, 1.45f, -520),
                ])),
                ("pip", "When a number gets bigger, we say it increases.", Climbs(2.4f)),
            ],
            [
                ("fox", "When it gets smaller, we say it decreases.", Eaten()),
                ("rabbit", "Leaves fall, and so do prices.", Autumn(Friend("rabbit", -560, Pose.Cheer, 1.5f, -540))),
            ],
            [("jun", "A balloon rises, and so does the sun.", Morning(-260))],
            [("owl happy", "Now you can read every chart in the world.",
                View(new(Place.Classroom), 1.3f, 0, -40,
                [
                    .. SideBySide(3, 250).SelectMany((x, i) => Enumerable.Range(0, i + 1).Select(row => Pic("🧀", 400 + x, -210 + row * 165, 220))),
                    Friend("mouse", 400, Pose.Hold, .75f, -20, holds: "🧀"),
                    Friend("owl", -440, Pose.Clap, 1.8f, -700),
                ]))],
        ];
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("The number gets bigger. What does it do?", "increases", Climbs(1.4f)),
            ("What do leaves and prices do?", "fall", Autumn(Friend("🦔", -560, Pose.Sit, 1.1f, -330))),
            ("It goes up without stairs. What does it do?", "rises", Morning(-60)),
        ];
        var part = new C12_L03_V2_inputQuiz { answerList = [.. asked.Select(a => a.Answer)] };
        List<Node> sections = [];
        foreach (var (i, section) in told.Index())
        {
            part.frames =
            [
                .. part.frames,
                new() { contentList = [.. section.Select(s => s.Line)], clipList = [.. section.Select(s => Spoken(s.Line, s.Who))] },
            ];
            sections.Add(Group("told", 0, 0, World.Width, World.Height, section.Select(s => s.Page)));
            if (i >= asked.Length) continue;
            part.frames = [.. part.frames, new() { clipList = [Spoken(asked[i].Line)] }];
            sections.Add(Typing(asked[i].Answer, asked[i].Seen));
        }
        return On(Place.Classroom, Scene(part, sections.Select((s, i) => i == 0 ? s : Later(s))));

        static Node Typing(string answer, Node seen)
        {
            var line = TypingLine(out var field, 20, -225, 720, 12);
            field.Hint = answer[..1];
            var button = new C_Btn_Sel_C12_L03_V2 { s_parent = line };
            line.Add(WrongSign(130));
            field.Changed.Add(button.OnChangeInputValue);
            field.Submitted.Add(button.OnSubmitted);
            return Group("typing", 0, 0, World.Width, World.Height,
                seen,
                line,
                RoundButton("send", "check", 500, -225, 160, Color.Green).With(button));
        }
    }

    public Node V3()
    {
        (string Name, Sprite Picture, string Where, string First, string Second)[] things =
        [
            ("balloon", "🎈", "up", "Mum has left a balloon outside.", "There it goes!"),
            ("leaf", "🍂", "down", "It's autumn in the garden.", "Where do the leaves go?"),
            ("thermometer", "thermometer 35", "up", "It's noon, and the sun is hot.", "The temperature is rising."),
            ("price tag", "price $3", "down", "The umbrella was nine dollars, and now it's three.", "The price has fallen!"),
            ("kite", "🪁", "up", "Jun runs against the wind with his kite.", "Where does it go?"),
            ("cold night", "thermometer 5", "down", "The night is clear and cold.", "It's twenty degrees, then ten, then five."),
        ];
        var part = new C12_L03_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            bigProblems = [.. things.Select(t => LinedDragScenes.Asked("jun", [t.First, t.Second], $"{t.Name},{t.Where}"))],
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => Loose(t.Name, t.Picture, 210))],
        };
        // Everything hangs on a line between heaven and earth.
        Node Where(string where, float y, float height, params IReadOnlyList<Node> comes) => Group(where, 130, y, 1560, height,
        [
            new Shape { Color = Color.Clear },
            .. things.Where(t => t.Where == where).Zip(comes, (t, node) => Later(t.Name, Group("", -130, -y, 0, 0, node))),
        ]);
        PlacesFor(part,
            Where("up", 315, 450,
                Group("", -380, 120, 0, 0, Pic("🎈", 20, 210, 230), Friend("mouse", 0, Pose.PointUp, .42f, -60)).Moves(-380, 230, .1f, 1.4f),
                AsOne(Pic("☀️", 800, 330, 250).Comes(.1f), Thermometer(35, 560, 270, 490).Comes(.3f)),
                AsOne(Cord(Color.White, 6, new(-700, -60), new(-330, 100), new(130, 330)), Pic("🪁", 130, 350, 300).Bobs(30, 20, .2f, .8f))),
            Where("down", -260, 290,
                AsOne(Friend("🦔", -330, Pose.Sit, .62f, -330), Pic("🍂", -310, 160, 190).Moves(-310, 45, .1f, .7f)),
                AsOne(Friend("🐸", 60, Pose.Hold, .58f, -340, holds: "☂️"), PriceTag("$3", 210, -30, 110).Moves(210, -270, .1f, .7f)),
                AsOne(
                    Flat("dark", 0, 0, 1920, 1080, "#18205A90", 0),
                    Pic("🌙", 330, 400, 190).Comes(.3f),
                    Thermometer(5, 690, -100, 490).Comes(.1f),
                    Friend("🐧", 470, Pose.Cheer, .62f, -340))));
        return On(Place.Park,
            Scene(part,
            [
                Cord(Color.White, 9, new(-520, 70), new(200, 10), new(980, 90)),
                .. part.slotItemList,
                Friend("jun", -740, Pose.Point, 1.35f, -470),
                .. part.dragItemList.Zip(
                    SideBySide(6, 235),
                    (thing, x) => Group("hanging", 245 + x, x * x / 6000 - 85, 0, 0, thing, Flat("peg", 0, 95, 16, 56, Color.Red, 6))),
            ]));
    }

    /// <summary>Owl's bill is as long as what Fox owes her.</summary>
    static Node Bill(int dollars)
    {
        var length = 250 + dollars * 20f;
        return Flat("bill", 790, 520 - length / 2, 240, length, "#FFF3D6", 18).With(
            Text("I owe", 66, 0, length / 2 - 60, 230, weight: 800),
            Pic("🦉", 0, length / 2 - 150, 100),
            Text($"${dollars}", 100, 0, 70 - length / 2, 230, color: Color.Red, weight: 800));
    }

    static Node Supper(params IEnumerable<IPiece?> with) => View(new(Place.Kitchen, Mood.Evening), 1.25f, -60, 40, with);

    static IEnumerable<Node> Straws(float x, float y) => SideBySide(9, 20).Select(angle =>
        Flat("straw", x - angle * 2.6f, y, 22, 520, angle % 40 == 0 ? Color.Red : Color.Blue, 10).Turned(angle));

    public Node V4()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "Fox borrowed ten dollars from me to buy ice. That's his debt.",
                Supper(Friend("owl", -470, Pose.Write, 1.5f, -480), Pic("🧊", 330, -120, 520), Friend("fox", 330, Pose.Cheer, .75f, 80), Bill(10))),
            ("fox", "Then I borrowed five more for straws.",
                Supper(
                [
                    .. Straws(-160, 240),
                    Friend("fox", -160, Pose.Shoulders, 1.75f, -700).Feels(Feeling.Shy),
                    Pic(Empty, 420, -150, 330),
                    Bill(10).Leaves(1.2f),
                    Bill(15).Comes(1.2f),
                ])),
            ("owl worried", "If you borrow more, your debt increases.",
                Supper(
                    Friend("owl", -330, Pose.Head, 1.8f, -700),
                    Friend("mouse", 420, Pose.UseATelescope, 1, -360).Looks(8, -8),
                    Bill(15).Leaves(.5f),
                    Bill(20).Comes(.5f))),
        ];
        // Whoever acts stands behind the piggy banks.
        const float back = -90;
        (string Line, int Answer, string Right, int Before, Backdrop There, Node Seen, Node Done)[] asked =
        [
            ("How big was Fox's debt on the first day?", 10, "Yes, ten dollars for the ice.", 0, new(Place.Snow),
                AsOne(Pic("🧊", 330, 110, 390), Friend("fox", -30, Pose.Push, .9f, back).AtIt().FacingRight()),
                AsOne(Pic("🧊", 330, 110, 390), Friend("🐧", 330, Pose.Cheer, .4f, 255), Friend("fox", -30, Pose.Clap, .9f, back))),
            ("And after the straws?", 15, "Right! His debt has increased by five.", 10, new(Place.Market),
                AsOne([.. Straws(120, 220), Friend("fox", 120, Pose.Carry, .9f, back, holds: "🥤")]),
                AsOne([.. Straws(120, 330), Friend("fox", 120, Pose.Laugh, .9f, back)])),
            ("He sells soup for ten dollars and gives them to Owl. What's left?", 5, "His debt has decreased. Good fox!", 15, new(Place.Restaurant, Mood.Evening),
                AsOne(Friend("fox", -60, Pose.Cook, .85f, back, wears: "cook's cap"), Friend("panda", 420, Pose.Hold, .9f, back, holds: "💵")),
                AsOne(
                    Friend("fox", -60, Pose.Cheer, .85f, back, wears: "cook's cap"),
                    Friend("panda", 420, Pose.Eat, .9f, back, holds: "🍜"),
                    Pic("💵", 180, 200, 190).Moves(-520, 60, .1f, 1))),
            ("Then he borrows fifteen for a bigger spoon. Oh dear!", 20, "If you borrow more for spoons, your debt increases.", 5, new(Place.Street),
                AsOne(Pic("🥄", 300, 210, 600), Friend("fox", 0, Pose.Carry, .9f, back, holds: "🥄")),
                AsOne(
                    Friend("fox", 0, Pose.Head, .9f, back).Feels(Feeling.Scared),
                    Pic("🥄", 300, 210, 600).Moves(240, 150, .1f, .4f).Turns(-40, .1f, .4f))),
            ("He sells the spoon for five dollars and pays Owl. How much now?", 15, "Slowly it's getting better.", 20, new(Place.Forest, Mood.Evening),
                AsOne(Pic("🥄", 560, 210, 560), Friend("bear", 340, Pose.Cheer, .9f, back), Friend("fox", -90, Pose.Hold, .9f, back, holds: "💵")),
                AsOne(
                    Pic("🥄", 560, 210, 560),
                    Friend("bear", 340, Pose.Dance, .9f, back),
                    Friend("fox", -90, Pose.Wave, .9f, back),
                    Pic("💵", -90, 100, 190).Moves(-520, 60, .1f, 1))),
        ];
        var part = new C12_L03_V4
        {
            introSectionCount = told.Length,
            isRepeat = true,
            problems = [.. asked.Select(a => Ask(a.Line, $"${a.Answer}"))],
            rightStringList = [.. asked.Select(a => a.Right)],
            rightAudioList = Spoken(asked.Select(a => a.Right)),
            testPanel = Later(AsOne(Friend("owl", -730, Pose.Write, 1.2f, -390))),
        };
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        foreach (var (amount, x) in Amounts.Zip(SideBySide(4, 300)))
            part.testPanel.Add(Group(amount, 130 + x, -235, 280, 260,
                new Shape { Color = Color.Clear },
                Pic("piggy-bank", 0, 0, 290),
                Text(amount, 84, -14, -22, 220, color: Color.White, weight: 800),
                Later(Group("right", 0, 0, 280, 260, new Sparkling(), Pic("🪙", 0, 330, 100).Moves(-10, 90, 0, .5f))),
                WrongSign(120)).Calls(part.buttonCallBack));
        return Scene(part,
        [
            new Backdrop(Place.Kitchen),
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            .. asked.Select(a =>
            {
                var (before, after) = (AsOne(a.Seen, a.Before == 0 ? null : Bill(a.Before)), Later(AsOne(a.Done, Bill(a.Answer))));
                return Later(View(a.There, 1.5f, 0, 240, before, after, Later(Group("answer", 0, 0, 0, 0, new ComesAlive { Waits = before, Does = after }))));
            }),
            part.testPanel,
        ]);
    }

    /// <summary>A machine with five windows, or with a number alone.</summary>
    static Node Machine(bool isWhole, bool isShown)
    {
        Node Digit(float x) => Text("0", 150, x, 0, 110, weight: 800);
        Node[] digits = [Digit(-95), Digit(0), Digit(95)];
        var (needle, bar) = (
            Group("needle", 0, -40, 14, 110, new Shape { Color = Color.Red, Radius = 7 }),
            Group("bar", 0, -60, 34, 90, new Shape { Color = Color.Red, Radius = 10 }));
        needle.Pivot = bar.Pivot = new(.5f, 0);
        var (price, debt) = (Pic("price $3", 0, 0, 190), Pic("debt $5", 0, 0, 190));
        Node Window(float x, float y, float width, params Node[] with) => Flat("window", x, y, width, 220, "#FFFDF5", 40).With(with);
        Node[] windows = isWhole
            ?
            [
                Window(-330, 120, 330, digits),
                Window(30, 120, 330, Pic("speedometer", 0, 0, 210), needle),
                Window(360, 120, 270, Flat("glass", 0, 5, 54, 190, "#DDE6F5", 27), bar),
                Window(-150, -130, 330, price),
                Window(210, -130, 330, debt),
            ]
            : [Window(0, -20, 420, digits)];
        var machine = Group("machine", 440, 90, 0, 0,
        [
            Friend("robot", 0, Pose.Stand, 1.25f, -180),
            Flat("body", 0, 0, isWhole ? 1080 : 700, isWhole ? 530 : 420, "#7FA8E8", 70),
            Flat("top", 0, isWhole ? 250 : 170, isWhole ? 900 : 560, 26, "#5B82C4", 13),
            .. windows,
        ]);
        var moves = machine.Add(new C12_L03_V5_tutorial
        {
            _hundred = digits[0].Get<Label>(),
            _pro = digits[1].Get<Label>(),
            _sub = digits[2].Get<Label>(),
            showNumberValue = 4,
        });
        if (isWhole)
        {
            (moves.pin, moves.tempBar, moves.priceCard, moves.debt) = (needle, bar, price.Get<Picture>(), debt.Get<Picture>());
            moves.priceImg = [.. Enumerable.Range(1, 5).Select(i => (Sprite)$"price ${i * 2 - 1}")];
            moves.debtImg = ["debt $5", "debt $5", "debt $10", "debt $15", "debt $20"];
        }
        machine.Sized(.76f);
        return isShown ? machine : Later(machine);
    }

    public Node V5()
    {
        const ANIM_Sub_MODE up = ANIM_Sub_MODE.increase, down = ANIM_Sub_MODE.decrease;
        (string Line, ANIM_Sub_MODE Answer, ANIM_MODE Window)[] asked =
        [
            ("Four flies sit on the cake, and another one lands.", up, ANIM_MODE.NumberPanel_first),
            ("Bear blows, and one fly leaves.", down, ANIM_MODE.NumberPanel_first),
            ("Well done! Now the whole machine is yours.", ANIM_Sub_MODE.stop, ANIM_MODE.NumberPanel),
            ("Fox races down the hill on his bike.", up, ANIM_MODE.speedPanel),
            ("A snail crosses the road! He must brake.", down, ANIM_MODE.speedPanel),
            ("Mum puts the soup on the cooker.", up, ANIM_MODE.therometer),
            ("It's too hot! Dad carries the pot out into the snow.", down, ANIM_MODE.therometer),
            ("Everybody wants the last umbrella in the rain.", up, ANIM_MODE.priceCardPanel),
            ("Nobody wants old bread. Look, the price has fallen!", down, ANIM_MODE.priceCardPanel),
            ("Fox borrows three dollars for a new sign.", up, ANIM_MODE.debtCardPanel),
            ("He washes Owl's windows, and she takes three dollars off.", down, ANIM_MODE.debtCardPanel),
            ("The sun comes up over the desert.", up, ANIM_MODE.therometer),
        ];
        static Node Cake(int flies, params IEnumerable<IPiece?> with) => View(new(Place.Party), 1, 0, 0,
        [
            Pic("🎂", -560, -80, 640),
            .. InRows(flies, 2, 210, 130, -560, 120).Select(at => Pic("🪰", at.X, at.Y, 130).Wobbles(12, .3f)),
            .. with,
        ]);
        static Node Bread(float x) => AsOne(Pic("🍞", x, -190, 330), Oval(x - 50, -170, 60, 44, "#7FB069"), Oval(x + 60, -210, 44, 36, "#7FB069"));
        Node[] seen =
        [
            Cake(4, Pic("🪰", -60, 460, 150).Moves(-330, 260, .3f, 2)),
            Cake(4, Friend("bear", -120, Pose.Shout, 1.1f), Pic("🪰", -640, 330, 140).Moves(-900, 480, .8f, 1)),
            View(new(Place.Laboratory), 1, 0, 0, Friend("fox", -680, Pose.Clap, 1.2f), Friend("mouse", -300, Pose.Clap, 1.1f)),
            View(new(Place.Hills), 1.3f, 0, 60,
                Friend("fox", -760, Pose.RideABike, 1.15f, -260).Turned(-12).Moves(-440, -400, .2f, 1.6f),
                Pic("💨", -860, -160, 240)),
            View(new(Place.Street), 1, 0, 0,
                Friend("fox", -640, Pose.RideABike, 1, -360).Feels(Feeling.Scared),
                Friend("snail", -190, Pose.Stand, .8f, -400)),
            View(new(Place.Kitchen), 1, 0, 0, Friend("mum", -650, Pose.Cook, 1.3f, -420)),
            View(new(Place.Snow), 1, 0, 0, Friend("dad", -560, Pose.Carry, 1.5f, -480, holds: "🍲"), Pic("💨", -220, 120, 230)),
            View(new(Place.Street, Mood.Rain), 1, 0, 0,
                Pic("☂️", -500, 190, 520).Wobbles(9, .3f),
                Friend("panda", -760, Pose.PointUp, 1.05f),
                Friend("rabbit", -500, Pose.Jump, .95f, -300),
                Friend("mouse", -240, Pose.PointUp, 1)),
            View(new(Place.Market), 1, 0, 0, Friend("panda", -600, Pose.Nose, 1.45f, -470).Feels(Feeling.Yucky), Bread(-240)),
            View(new(Place.Beach), 1, 0, 0, Friend("owl", -800, Pose.Hold, 1.2f, holds: "💵"), Friend("fox", -390, Pose.Hold, 1.35f, -420, holds: "🪧")),
            View(new(Place.Garden), 1, 0, 0,
                Box(-480, 60, 980, 760, 0, "#FFDCA8", "#F5BF80"),
                Window(-380, 110, Friend("owl", 0, Pose.Wave, .5f, -190)).Sized(1.75f),
                Pic("🫧", -240, 260, 260),
                Friend("fox", -740, Pose.Hold, 1.25f, -390, holds: "🧽")),
            View(new(Place.Desert, Mood.Evening), 1.2f, 0, 40,
                Pic("☀️", -560, -60, 470).Moves(-560, 230, .3f, 3),
                Friend("🐪", -420, Pose.Stand, 1.2f, -360)),
        ];
        string[] tutorial =
        [
            "Watch! I press \"increase\", and the number rises.",
            "I let go, and it stops.",
            "Now I press \"decrease\". The number falls.",
            "Stop! Now it's your turn.",
        ];
        var part = new C12_L03_V5
        {
            tutorText = tutorial,
            tutorAudio = Spoken(tutorial),
            tutorTrans = Machine(isWhole: false, isShown: true),
            questionTrans = Machine(isWhole: false, isShown: false),
            questionTrans1 = Machine(isWhole: true, isShown: false),
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer == ANIM_Sub_MODE.stop ? "" : $"{a.Answer}"))],
            questionIdentifier = [.. asked.Select(a => new ButtonIdentifier { animType = a.Answer, panelType = a.Window })],
            cards = [new() { _identifier = $"{up}" }, new() { _identifier = $"{down}" }],
            cardTransList = [CardNode($"{up}", 440, 160, 185, -235), CardNode($"{down}", 440, 160, 660, -235)],
        };
        foreach (var (card, arrow) in part.cardTransList.Zip(["⬆️", "⬇️"])) card.With(Pic(arrow, -180, 0, 90))["face"]["text"].Get<Label>()!.FontSize = 62;
        var (finger, rest) = (Finger(), Group("rest", -170, -60, 0, 0));
        var demonstration = part.tutorTrans.Get<C12_L03_V5_tutorial>()!;
        (demonstration.firstObj,
            demonstration.secondObj, demonstration.offPosition,
            demonstration.cursorObj) = (part.cardTransList[0], part.cardTransList[1], rest, finger);
        return On(Place.Laboratory, Scene(part,
        [
            Friend("mouse", -560, Pose.Point, 1.5f, -470),
            WithEachQuestion(seen),
            part.tutorTrans,
            part.questionTrans,
            part.questionTrans1,
            .. part.cardTransList,
            rest,
            finger,
        ]));
    }

    public Node V6()
    {
        static Node Platform(Mood weather, float zoom, params IEnumerable<IPiece?> with) =>
            View(new(Place.Station, weather), zoom, 0, 80 * (zoom - 1), with);
        static Node Sheep(float x, float size = 1, float y = Ground) => Friend("🐑", x, Pose.Stand, size, y);
        static Node Flakes(float x) => AsOne(SideBySide(4, 130).Select((side, i) =>
            Pic("❄️", x + side, 330, 90).Moves(x + side, i is 0 or 3 ? -60 : 215, .2f + i * .2f, 1.4f)));
        const Mood rain = Mood.Evening | Mood.Rain;
        return TalksWithQuestions.Of(new C12_L03_V6(), Place.Station,
            [
                ([("rabbit friendly", "Good evening! Here's the weather for tomorrow.")],
                    Platform(rain, 1.5f,
                        Friend("rabbit", -260, Pose.Hold, 1.75f, -720, holds: "🎤"),
                        Friend("🐸", 480, Pose.Hold, 1.2f, -460, holds: "☂️"))),
                ([("fox surprised", "It'll be 90 degrees! Take off your fur!")],
                    Platform(rain, 1.2f,
                        Friend("fox", -360, Pose.Stand, 1.55f, -560),
                        Pic(Six, -360, -265, 460).Turned(180),
                        Sheep(500, 1.1f).Feels(Feeling.Surprised))),
                ([("rabbit", "Fox! It'll be six degrees.")],
                    Platform(rain, 1.7f,
                        Friend("fox", 330, Pose.Stand, 1.6f, -600),
                        Pic(Six, 330, -285, 500).Turned(180).Turns(0, .8f, .8f),
                        Friend("rabbit", -520, Pose.Point, 1.4f, -600))),
                ([("fox worried", "Then put your fur back on, please.")],
                    Platform(rain, 1.2f,
                        Sheep(330, 1.35f, -400).Trembles(),
                        Pic("☁️", 700, -230, 430).Moves(360, 60, 1.2f, .8f),
                        Friend("fox", -480, Pose.Beg, 1.4f, -480))),
                ([("rabbit", "In the morning the temperature will rise a little.")],
                    Platform(Mood.Day, 1.3f,
                        Pic("bench", 60, -200, 760),
                        Friend("bear", 60, Pose.WakeUp, 1.1f, -250),
                        Friend("rabbit", -660, Pose.PointUp, 1.4f, -520),
                        Thermometer(6, 720, 0, 780).Leaves(1.2f),
                        Thermometer(10, 720, 0, 780).Comes(1.2f))),
                ([("fox tired", "And at night snow will fall. On me, of course.")],
                    Platform(Mood.Night, 1.2f,
                        Friend("rabbit", 640, Pose.Laugh, 1.1f),
                        Pic("☁️", -120, 400, 560),
                        Friend("fox", -120, Pose.Refuse, 1.1f, -400),
                        Flakes(-120),
                        Pic("⛄", -620, -160, 460))),
            ],
            [Platform(Mood.Evening, 1.1f, Friend("rabbit", -740, Pose.Point, 1.2f, -420))],
            [
                Spot("chart", -220, -90, 390, 480,
                    AsOne(Friend("fox", -220, Pose.Stand, 1.1f), Pic(Six, -220, -185, 340).Turned(180)),
                    Friend("fox", -220, Pose.Stand, 1.1f).Feels(Feeling.Shy), Pic(Six, -220, -185, 340).Turned(180).Turns(0, .1f, .8f)),
                Spot("fall", -220, 390, 420, 240,
                    AsOne(Pic("☁️", -220, 420, 420), Pic("❄️", -360, 320, 100), Pic("❄️", -80, 320, 100)),
                    Pic("☁️", -220, 420, 420), Flakes(-220)),
                Spot("rise", 230, 20, 300, 620,
                    AsOne(Pic("🎈", 245, 120, 300), Friend("mouse", 220, Pose.PointUp, .8f)),
                    Group("flying", 0, 0, 0, 0, Pic("🎈", 245, 120, 300), Friend("mouse", 220, Pose.PointUp, .8f)).Moves(0, 190, .1f, 2)),
                Spot("degrees", 690, 0, 260, 700,
                    Thermometer(20, 690, 0, 700),
                    Thermometer(6, 690, 0, 700).Wobbles(5, .1f)),
            ],
            ("What did Fox hold upside down?", "chart", ["Upside down, every small number looks big!"]),
            ("Six what? The number alone isn't enough.", "degrees", ["Six degrees: that's cold."]),
            ("What will the temperature do in the morning?", "rise", ["A little, like a sleepy bear."]),
            ("What will snow do at night?", "fall", ["On Fox's nose first."]));
    }

    static Node Window(float x, float y, Node? inside = null) => Group("window", x, y, 0, 0,
        Group("glass", 0, 8, 250, 240, [new Mask { Radius = 10 }, Box(0, 0, 250, 240, 0, "#BFE6FF"), inside]),
        Pic("scenery/window", 0, 0, 330));

    /// <summary>Snail's house from so near that one sees a few floors, and something before it.</summary>
    static Node Floors(params IEnumerable<IPiece?> with) => View(new(Place.Street), 1.3f, 0, 40,
    [
        Box(-720, 0, 760, 1300, 0, "#FFDCA8", "#F5BF80"),
        .. InRows(6, 2, 340, 370, -720, 130).Select(at => Window(at.X, at.Y)),
        .. with,
    ]);

    /// <summary>The same far above the town.</summary>
    static Node NinthFloor(Node? inside, params IEnumerable<IPiece?> with) => AsOne(
    [
        Box(0, 0, 1920, 1080, 0, "#58B8FF", "#DDF3FF"),
        Stretched("scenery/town", 240, -350, 1500, 330),
        Pic("scenery/long cloud", 560, -150, 720).Moves(640, -150, 0, 9),
        Box(-560, -160, 760, 1000, 0, "#FFDCA8", "#F5BF80"),
        Box(-560, 360, 860, 90, 20, "#E5705A", "#C9503F"),
        Window(-540, 90, inside).Sized(1.7f),
        Flat("plate", -280, 250, 120, 110, Color.Blue, 20).With(Text("9", 90, 0, 0, 140, color: Color.White, weight: 800)),
        .. with,
    ]);

    /// <summary>Somebody in a basket that hangs on a rope.</summary>
    static Node Lift(string who, float y, float deep = 120) => Group("lift", -130, y, 0, 0,
        Flat("rope", 0, 640, 12, 1100, "#8A5A3C", 5),
        Friend(who, 0, Pose.Cheer, .85f, -deep),
        Pic("🧺", 0, -60, 380));

    static Node Pulling(string who, float x, float size = 1.2f, float y = Ground) => Friend(who, x, Pose.Pull, size, y).AtIt();

    static Node Flies(string who, float x) => Group("flies", x, 0, 0, 0, Flat("rope", 0, 560, 12, 900, "#8A5A3C", 5), Friend(who, 0, Pose.PointUp, 1.05f));

    public Node V7()
    {
        static Node Dawn(Node sun) => AsOne(Box(0, 0, 1920, 1080, 0, "#FF9F9F", "#FFF1C9"), sun, Stretched("scenery/town", 0, -300, 1920, 480));
        static Node Sun() => Pic("☀️", -160, -210, 620);
        static Node Hat(Node hat) => NinthFloor(Friend("snail", 0, Pose.Stand, .45f, -110), Flies("bear", 240).At(240, -170), hat);
        static Node[] Team() => [Pulling("bear", 190, 1.15f, -290), Pulling("fox", 340, 1, -350), Pulling("pip", 490, .95f, -410)];
        (string Line, string Answer, Node Seen, Node Done)[] asked =
        [
            ("Panda is heavier than Bear. What does the basket do?", "fall",
                Floors(Lift("panda", 150), Pulling("bear", 310)),
                Floors(Lift("panda", 150).Moves(-130, -170, .1f, .7f), Flies("bear", 320).Moves(320, 230, .1f, .7f))),
            ("Now three of us pull together.", "rise",
                Floors([Lift("panda", -170), .. Team()]),
                Floors([Lift("panda", -170).Moves(-130, 190, .1f, 1.4f), .. Team()])),
            ("Good morning! What does the sun do?", "rise", Dawn(Sun()), Dawn(Sun().Moves(-160, 170, .1f, 1.4f))),
            ("Oops! What does her hat do?", "fall",
                Hat(Pic("👒", -130, 190, 260).Wobbles(14, .2f)),
                Hat(Pic("👒", -130, 190, 260).Moves(240, 60, .1f, 1.3f))),
        ];
        // What happens then covers the question's picture, and lies behind both answers.
        Node Outcome(string answer) => WithEachQuestion(asked.Select(a => a.Answer == answer ? a.Done : AsOne()));
        var quiz = new C12_L03_V7_quiz { display = Group("display", 0, 0, 0, 0), sence = [.. asked.Select(a => a.Seen)] };
        quiz.Knows([("rise", null), ("fall", null)], [.. asked.Select(a => (a.Line, a.Answer, "", ""))]);
        quiz.cardTransList =
        [
            Playing("rise", 790, 190, 290, 290, Pic(Rise, 790, 190, 290), Outcome("rise"), Pic(Rise, 790, 190, 290).Moves(790, 330, .1f, 1)),
            Playing("fall", 790, -130, 290, 290, Pic(Fall, 790, -130, 290), Outcome("fall"), Pic(Fall, 790, -130, 290).Moves(790, -260, .1f, 1)),
        ];
        var scene = On(Place.Street, Scene(quiz,
        [
            quiz.display,
            Later("scenes", AsOne(quiz.sence)),
            .. new[] { 190, -130 }.Select(y => Oval(790, y, 310, 310, "#FFFFFFD0")),
            .. quiz.cardTransList,
        ]));
        return PagesThenQuiz.Of(new C12_L03_V7(), scene,
            ([("snail happy", "I live on the ninth floor, so I take the lift.")],
                Page(Place.Street,
                [
                    Box(260, 90, 400, 880, 10, "#FFDCA8", "#F5BF80"),
                    Box(260, 525, 460, 50, 14, "#E5705A"),
                    .. InRows(27, 3, 118, 92, 260, 90).Select(at => Box(at.X, at.Y, 78, 64, 8, "#8FCDF5", "#D6F1FF")),
                    Flat("rope", 560, 160, 8, 800, "#8A5A3C", 3),
                    Pic("🧺", 560, -250, 210),
                    Friend("snail", -480, Pose.Wave, 1.9f, -520),
                ])),
            ([("bear effort", "You're rising, Snail!")], Floors(Lift("snail", -170, 10).Moves(-130, 260, .3f, 3), Pulling("bear", 560, 1.5f, -480))),
            ([("panda happy", "Me too!")], Floors(Lift("panda", 260).Moves(-130, -170, .8f, .8f), Flies("bear", 560).Moves(560, 230, .8f, .8f))),
            ([("bear surprised", "Now I live here, too!")],
                NinthFloor(
                    Friend("snail", 0, Pose.Cheer, .45f, -110),
                    Group("hanging", 130, 0, 0, 0, Flies("bear", 0)).Turns(7, .2f, .8f).Turns(-7, 1, 1.4f).Turns(0, 2.4f))));
    }

    public Node V8()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("umbrella", "☂️", "We need shade. Which thing opens like a flower?"),
            ("ice", "🧊", "The temperature must fall. What's cold and square?"),
            ("thermometer", "🌡️", "How warm is it now? Bring what counts degrees."),
            ("chart", PictureOf("chart"), "I want to see my money grow. Bring the picture with bars."),
            ("note", Debt, "My debt is paid! Owl's note can go into the bin."),
            ("balloon", "🎈", "And now something that rises, because we're happy!"),
        ];
        var part = new C12_L03_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [Ask("It's thirty-five degrees, and my ice cream is melting!"), .. things.Select(t => Ask(t.Line, $"{t.Name},stand"))],
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => Loose(t.Name, t.Picture, 215))],
        };
        // In the desert they lie where the wind has left them, and help at the stand.
        Vector2[] lying = [new(330, -215), new(-840, -240), new(535, -285), new(-610, -275), new(715, -215), new(875, -290)];
        Node[] helping =
        [
            AsOne(Pill("shade", -680, Ground, 440, 60, "#7A4A3050"), Pic("☂️", -560, 90, 720).Comes(.1f)),
            AsOne(Pic("🧊", -360, 5, 200), Friend("🐧", -360, Pose.Cheer, .42f, 85)),
            Thermometer(35, 250, 90, 490).Comes(.1f),
            Pic("📊", 800, -60, 230).Comes(.1f),
            AsOne(Pic("🗑️", -700, -200, 260), Pic(Debt, -700, 200, 190).Moves(-700, -40, .1f, .6f)),
            AsOne(SideBySide(5, 150).Select((x, i) => Pic("🎈", x - 130, 330 + i % 2 * 60, 230).Comes(.1f + i * .2f))),
        ];
        PlacesFor(part,
            Group("stand", -130, 60, 900, 820,
                [new Shape { Color = Color.Clear }, .. things.Zip(helping, (t, helps) => Later(t.Name, Group("", 130, -60, 0, 0, helps)))]));
        return On(Place.Desert, Scene(part,
        [
            Friend("🐪", 700, Pose.Stand, 1.05f, -250),
            FoxsStand(-130, .95f, "$1", Behind("fox", Pose.Shout)),
            .. part.slotItemList,
            .. part.dragItemList.Zip(lying, (thing, at) => Group("lying", at.X, at.Y, 0, 0, thing)),
        ]));
    }

    /// <summary>A painter's board with a line that goes up or down.</summary>
    static Node Board(Sprite line, float x) => AsOne(Pic("scenery/easel", x, -110, 520), Pic(line, x, -20, 230));

    static Node Sold(float x, params IReadOnlyList<float> bars) => AsOne(bars.Zip(SideBySide(3, 92), Strong).Select(bar =>
        Box(x + bar.Second, -330 + bar.First / 2, 84, bar.First, 18, bar.Third, bar.Third.Darker(.14f))));

    public Node V9() => Closing(new CardQuizPart().LooksFor(Place.Market,
        [Host(), Pic("scenery/oak", 790, 190, 700)],
        [
            Playing("increase", -350, -60, 250, 400, Board("📈", -350), Board("📈", -350), Friend("mouse", -350, Pose.Cheer, .38f, 140).Comes(.1f)),
            Playing("decrease", -70, -60, 250, 400, Board("📉", -70), Board("📉", -70), Friend("bear", -70, Pose.Eat, .42f, 125, holds: "🍪").Comes(.1f)),
            Playing("rise", -190, 340, 260, 280, Pic("🎈", -190, 340, 270), Pic("🎈", -190, 340, 270).Moves(-190, 900, .1f, 1.6f)),
            Playing("chart", 220, -180, 290, 330, Sold(220, 130, 320, 210), Sold(220, 130, 320, 210), Pic("🍦", 220, 70, 150).Comes(.1f)),
            Playing("debt", 510, -110, 280, 480,
                Friend("owl", 510, Pose.Hold, .9f, holds: Debt),
                Friend("owl", 510, Pose.Cheer, .9f),
                Pic("💵", 510, 300, 170).Comes(.1f)),
            Playing("fall", 640, 260, 240, 220, Pic("🍂", 640, 260, 220), Pic("🍂", 640, 260, 220).Moves(700, -270, .1f, 1.6f).Turns(200, .1f, 1.6f)),
            Playing("degree", 830, -120, 190, 500, Thermometer(15, 830, -110, 490), Thermometer(30, 830, -110, 490), Pic("🩳", 690, -270, 150).Comes(.2f)),
        ],
        ("Tom had two teeth, and now he has ten. Which line shows that?", "increase"),
        ("There were ten biscuits. Then came Bear. Which line is it?", "decrease"),
        ("It leaves the tree without a ladder.", "fall"),
        ("Let it go, and it's higher than the house.", "rise"),
        ("At thirty of them we all go swimming. What counts them?", "degree"),
        ("Tall bars, short bars: who has sold the most?", "chart"),
        ("Fox must give ten dollars back to Owl.", "debt"),
        ("The price has fallen from nine to one. Which line is right?", "decrease"),
        ("If you borrow more, your debt increases. Which note is it on?", "debt"),
        ("The bread in the oven does it, and the sun does it every day.", "rise")), Grows.Sandcastle)
        .Ends("bear", "Our castle has increased. Now I'm its king!");
}
