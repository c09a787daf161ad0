using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The friends sail round the world and buy something in every harbour, until only their flag looks out of the water.</summary>
public sealed class C8_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Round the world by ship", "🚢");

    public override Place[] Places =>
    [
        Place.Sea,
        Place.Sea,
        Place.Sea,
        Place.Market,
        Place.Museum,
        Place.Sea,
        Place.Park,
        Place.ShipDeck,
    ];

    public override string[] Hosts => ["mei", "bear", "mei", "panda", "owl", "mouse", "jun", "mouse"];

    public override Word[] Words =>
    [
        new("flag", DuckFlag),
        new("sailed", Sailed),
        new("harbour", Harbour),
        new("Japan", Japan),
        new("France", France),
        new("Italy", Italy),
        new("Germany", Germany),
    ];

    public override Phrase[] Phrases => ["We sailed to Italy.", "What did you buy in Japan?"];

    public override Phrase[] Tale => ["The friends sailed round the world and bought a present in every harbour.", "At the end there was no room for the friends."];

    const string DuckFlag = "duck flag", Sailed = "mei and bear sailed", Harbour = "harbour", Tower = "tower in Paris", PizzaPan = "pizza in its pan", Bitten = "bitten flag", Sun = "red sun",
        Japan = "🇯🇵", France = "🇫🇷", Italy = "🇮🇹", Germany = "🇩🇪";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(DuckFlag, () =>
        [
            Flat("pole", -220, 0, 36, 590, "#A9704A", 12),
            Flat("cloth", 50, 110, 500, 330, "#FF8A3D", 24),
            Pic("🦆", 50, 110, 270),
        ]);
        Sprite.Paint(Sun, () => [Oval(0, 40, 300, 300, "#DD2438")]);
        Sprite.Paint(PizzaPan, () => [Box(190, 0, 230, 56, 28, "#5A6180", "#2B2F45"), Oval(-70, 0, 450, 450, "#5A6180", "#2B2F45"), Oval(-70, 0, 390, 390, "#3A3F5A", "#4A506B"),
            Pic("whole-pizza", -70, 0, 370)]);
        Sprite.Paint(Bitten, 600, canvas =>
        {
            ((Sprite)DuckFlag).Paint(canvas, new(0, 0, 600, 600));
            using var bite = new SkiaSharp.SKPaint { IsAntialias = true, BlendMode = SkiaSharp.SKBlendMode.Clear };
            foreach (var (x, y) in new[] { (600, 60), (560, 135), (575, 215), (530, 290), (590, 300), (500, 360), (570, 370) }) canvas.DrawCircle(x, y, 52, bite);
        });
        Sprite.Paint(Sailed, () =>
        [
            Pic("⛵", 0, 20, 590),
            Pic("👧🏻", -120, -110, 190),
            Pic("🐻", 70, -110, 200),
            Cut("M -290 0 Q -240 -44 -190 0 Q -140 -44 -90 0 Q -45 -44 0 0 Q 45 -44 90 0 Q 140 -44 190 0 Q 240 -44 290 0 Q 250 76 0 80 Q -250 76 -290 0 Z", 8, "#7DD3F7", "#3FA9E8").At(0, -215),
        ]);
        Sprite.Paint(Harbour, () =>
        [
            Flat("sky", 0, 0, 590, 560, "#CFEBFF", 50),
            Pic("🏠", -170, 130, 210),
            Pic("🏡", 20, 135, 200),
            Pic("lighthouse", 205, 130, 260),
            Flat("wall", 0, -10, 590, 70, "#C9B08A", 0),
            Flat("water", 0, -160, 590, 240, "#5CC4F0", 50),
            Pic("⛵", -190, -90, 190),
            Pic("⛵", 0, -130, 190),
            Pic("⛵", 190, -90, 190),
            Pic("⚓", 0, -10, 110),
        ]);
        Sprite.Paint(Tower, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 246 12 H 266 L 288 230 Q 322 400 424 500 H 334 Q 312 410 256 410 Q 200 410 178 500 H 88 Q 190 400 224 230 Z",
                "#B5A99B", "#7C7268");
            Drawn.Line(canvas, "M 204 232 H 308 M 152 372 H 360", "#5C554E", 20);
            Drawn.Line(canvas, "M 232 250 L 300 352 M 280 250 L 212 352 M 240 130 L 276 210 M 272 130 L 236 210", "#5C554E", 9);
        });
    }

    // The ship with whoever and whatever is on it, behind a railing. The lower it is, the more they have bought.
    static Node Ship(float low, params IEnumerable<Node> aboard) => Group("ship", 0, -low, 0, 0,
    [
        Flat("mast", 0, 150, 34, 760, "#A9704A", 10),
        Flat("cloth", 130, 380, 230, 140, "#FF8A3D", 14),
        Pic("🦆", 130, 380, 116),
        .. aboard,
        .. Enumerable.Range(0, 10).Select(i => Box(-700 + i * 152, -150, 20, 110, 8, "#FFF9EA", "#E3CFA6")),
        Box(-20, -96, 1400, 24, 12, "#FFF9EA", "#E3CFA6"),
        // Its bow is high, and cuts through the waves.
        Cut("M -790 -50 Q -740 0 -600 0 L 560 0 Q 760 -20 900 -160 Q 850 120 640 330 L -620 330 Q -770 180 -790 -50 Z", 14, "#E2574C", "#A8323A").At(0, -185),
        Cut("M -788 -50 Q -740 0 -600 0 L 560 0 Q 760 -20 900 -160 L 890 -90 Q 770 40 560 54 L -600 54 Q -770 50 -788 -50 Z", 10, "#FFF9EA", "#EBD8B0").At(0, -185),
    ]);

    static Node AtSea(Mood hour, IEnumerable<IPiece?> behind, Node ship, params IEnumerable<IPiece?> before) => At(new(Place.Sea, hour), behind, ship, before);

    // The sea reaches to the middle of each country that they visit.
    static Node At(Backdrop country, IEnumerable<IPiece?> behind, Node ship, params IEnumerable<IPiece?> before) => Page(country,
    [
        Flat("sea", 0, -360, 1920, 380, "#4DB4EE", 0),
        .. behind,
        ship,
        Flat("wave", 0, -490, 1920, 340, "#3FA9E8", 0),
        .. SideBySide(13, 160).Select(x => Pill("foam", x, -322, 190, 34, "#3FA9E8")),
        .. before,
    ]);

    const float Deck = -205;

    /// <summary>On its pole, which stands in the ground.</summary>
    static Node OnPole(Sprite flag, float x, float y, float size) =>
        AsOne(Scenic.Box(x - size * .46f, (y + size * .42f - 380) / 2, size * .05f + 8, y + size * .42f + 380, 8, "#C98E5C", "#A9704A"), Pic(flag, x, y, size).Floating());

    // What they have bought so far sticks out of a crate.
    static Node[] Bought(int count) =>
    [
        .. new[]
        {
            Pic("🌂", -660, 60, 330),
            Pic("🥖", -470, 70, 300),
            Pic("frying-pan", -590, 130, 340),
            Pic("cuckoo-clock", -390, 80, 330),
        }.Take(count).Select(thing => thing.Floating()),
        Plank(-550, -60, 360, 70), Plank(-550, -130, 360, 70),
    ];

    public Node V1() => Story(
        ([("mei happy", "Flag up! We're off round the world.")],
            AtSea(Mood.Day, [Pic("lighthouse", -640, 60, 420)],
                Ship(0,
                    Friend("mei", -150, Pose.PointUp, .85f, Deck),
                    Friend("fox", -450, Pose.Cheer, .85f, Deck),
                    Friend("bear", 250, Pose.Wave, .75f, Deck),
                    Friend("panda", 540, Pose.Wave, .75f, Deck))).FillsStage(1.1f, new(0, 32))),
        // The flag of each country flies on its shore.
        ([("panda proud", "We sailed to Japan. I bought this!")],
            At(new(Place.Mountains, Mood.Rain), [Pic("🏔️", -420, 120, 820), OnPole(Japan, 720, 150, 280)],
                Ship(10, Pic("☂️", 330, 245, 560), Friend("panda", 330, Pose.Cheer, .95f, Deck), Friend("mei", -160, Pose.Clap, 1, Deck)))),
        ([("fox happy", "In France I bought breakfast.")],
            At(new(Place.Street), [Pic(Tower, 640, 180, 780), OnPole(France, -650, 200, 300)],
                Ship(35,
                [
                    .. Bought(1),
                    .. SideBySide(5, 56).Select((x, i) => Pic("🥖", 70 + x * .4f, 40 + i * 62, 270)),
                    Friend("fox", -150, Pose.Carry, .9f, Deck, "🥖"),
                    Friend("bear", 400, Pose.Stand, .85f, Deck).Feels(Feeling.Hungry),
                ])).FillsStage(1.15f, new(0, 48))),
        ([("bear proud", "In Italy I bought a pizza pan. The pizza is still in it.")],
            At(new(Place.Market, Mood.Evening), [Pic("🏛️", -520, 150, 720), OnPole(Italy, 670, 270, 290)],
                Ship(65,
                [
                    .. Bought(2),
                    Friend("bear", 0, Pose.Push, .95f, Deck).FacingRight().AtIt(),
                    Pic(PizzaPan, 400, 60, 540).Floating().Turns(-30, .3f, 1.6f),
                ])).FillsStage(1.15f, new(0, 48))),
        ([("rabbit", "And this is from Germany. It's so quiet!")],
            At(new(Place.Forest, Mood.Night), [Pic("🏰", 560, 190, 700), OnPole(Germany, -590, 260, 300)],
                Ship(95,
                [
                    .. Bought(3),
                    Pic("cuckoo-clock", 100, 90, 560),
                    Friend("rabbit", -190, Pose.Hold, .9f, Deck).Feels(Feeling.Proud).Does(Pose.Ears, 2.4f).Feels(Feeling.Scared, 2.4f),
                    Friend("fox", 480, Pose.Stand, .9f, Deck).Does(Pose.Jump, 2.4f).Feels(Feeling.Scared, 2.4f),
                    Pic("🐦", 100, 250, 130).Comes(2.2f),
                ])).FillsStage(1.1f, new(0, 32))),
        ([("mouse", "Captain? Our flag is wet!")],
            AtSea(Mood.Evening, [],
                Ship(560, Friend("mouse", -70, Pose.Shout, 1.1f, 330)),
                Friend("mei", -440, Pose.Head, 1.05f, -330).InAHole(230).Feels(Feeling.Surprised),
                Friend("fox", 430, Pose.Ears, 1.05f, -330).InAHole(230).Feels(Feeling.Scared)).FillsStage(1.3f, new(0, 60))),
        ([("owl", "We're too heavy. Somebody must get off!")],
            AtSea(Mood.Evening, [],
                Ship(140,
                [
                    .. Bought(4),
                    Friend("owl", 90, Pose.PointUp, .95f, Deck),
                    Friend("bear", -180, Pose.Stand, .85f, Deck).Feels(Feeling.Worried).Looks(-8),
                    Friend("mei", 390, Pose.Stand, .95f, Deck).Feels(Feeling.Worried).Looks(8),
                ])).FillsStage(1.25f, new(60, 110))),
        ([("mei", "One, two, three!")],
            AtSea(Mood.Evening, [],
                Ship(120, Bought(4)).Moves(0, 30, 1.7f, 1.2f),
                Friend("mei", -120, Pose.Jump, .9f, 0).Moves(-420, -470, 1.4f, .9f).Leaves(2.2f),
                Friend("bear", 100, Pose.Jump, .85f, 30).Moves(60, -470, 1.6f, .9f).Leaves(2.4f),
                Friend("fox", 300, Pose.Jump, .9f, 0).Moves(560, -470, 1.8f, .9f).Leaves(2.6f),
                Pic("💦", -420, -190, 460).Floating().Comes(2.1f),
                Pic("💦", 60, -190, 460).Floating().Comes(2.3f),
                Pic("💦", 560, -190, 460).Floating().Comes(2.5f))),
        ([("fox", "Wait for us!")],
            AtSea(Mood.Evening, [Ship(-20, Bought(4)).Grows(.4f, 0, .01f).Moves(560, 10, 0, .01f)],
                Group("nobody", 0, 0, 0, 0),
                Oval(-220, -250, 660, 90, "#2B2F45"),
                Friend("fox", -240, Pose.SitOnTheGround, 1.15f, -330).Feels(Feeling.Effort),
                Pic("🥖", -440, -150, 330).Turns(40, .3f, .6f).Turns(0, 1, .6f).Turns(40, 1.7f, .6f),
                Pic("🥖", 0, -150, 330).Turns(-80, .3f, .6f).Turns(-40, 1, .6f).Turns(-80, 1.7f, .6f),
                Cut("M -330 0 L 330 0 Q 300 110 200 120 L -200 120 Q -300 110 -330 0 Z", 0, "#4A506B", "#2B2F45").At(-220, -250),
                Flat("handle", 220, -262, 300, 36, "#2B2F45", 18))),
        ([("grandma", "The presents are here. But where are the children?")],
            View(new(Place.Beach, Mood.Night), 1.2f, 0, 40,
                Friend("grandma", -400, Pose.Eyes, 1.2f, -420).Does(Pose.Think, 2),
                Pic("cuckoo-clock", 690, -70, 520),
                Pic("🌂", 70, -230, 420),
                Pic("frying-pan", 480, -240, 420),
                Pic("🥖", 280, -290, 360))),
        ([("panda happy", "What did you buy in the harbour, Grandma?")],
            AtSea(Mood.Night, [Flat("wall", 760, -190, 420, 120, "#C9B08A", 14), Friend("grandma", 760, Pose.Wave, .85f, -140)],
                Group("nobody", 0, 0, 0, 0),
                Friend("panda", -620, Pose.Wave, 1.15f, -420),
                Cut("M -230 0 L 230 0 Q 180 150 0 170 Q -180 150 -230 0 Z", 0, "#F2647A", "#B3405A").Sized(1.2f).At(-620, -230),
                Friend("fox", -110, Pose.Row, 1.1f, -390),
                Friend("rabbit", 370, Pose.Cheer, 1.05f, -420),
                Cut("M -200 0 L 200 0 L 170 150 L -170 150 Z", 0, "#A9704A", "#7A4E33").Sized(1.2f).At(370, -230))),
        // Three have theirs round them already.
        ([("grandma laughs", "Nine of these!")],
            Page(new Backdrop(Place.Beach, Mood.Night),
            [
                Friend("grandma", -700, Pose.Explain, 1.15f),
                .. Enumerable.Range(0, 6).Select(i => Towel(-270 + i % 2 * 16, -280 + i * 88, 440, 92, i)),
                .. new[] { "fox", "mei", "bear" }.Select((who, i) => AsOne(Friend(who, 135 + i * 285, Pose.Stand, 1.1f).Feels(Feeling.Happy), Wrap(135 + i * 285, i),
                    Pic("💧", 50 + i * 285, 330, 80).Floating())),
            ])));

    static readonly Color[] fluffy = ["#FFD45C", "#FF9CC0", "#74BBF7"];

    // Folded, with a stripe near its hem.
    static Node Towel(float x, float y, float width, float height, int i) => AsOne(
        Box(x, y, width, height, 40, fluffy[i % 3], fluffy[i % 3].Darker(.15f)), Box(x, y - height * .22f, width - 8, height * .14f, 4, "#FFFFFF"));

    // Round somebody, up to the chin.
    static Node Wrap(float x, int i) => AsOne(
        Cut("M -120 -150 Q 0 -90 120 -150 Q 185 -20 175 130 Q 0 165 -175 130 Q -185 -20 -120 -150 Z", 24, fluffy[i], fluffy[i].Darker(.15f)),
        Stroke("M -172 88 Q 0 122 172 88", 18, "#FFFFFF"), Stroke("M 108 -140 Q 10 -40 -50 128", 9, fluffy[i].Darker(.25f))).At(x, -160);

    // Bear sees, smells and hears the countries that they sail past. Their flags tell which they are.
    public Node V2()
    {
        const float foot = -400;
        static Node Land(Backdrop country, Sprite flag, params Node[] on) => AsOne([Landscape(country, 1.2f, 0, 40), OnPole(flag, -620, 130, 420), .. on]);
        static QuestionPage There(string line, string others, string told, Mood hour, float zoom, Node waits, params Node[] then) =>
            ToRead(line, others, told, new(Place.Sea, hour), zoom, waits, then);
        static Node Afloat(params IEnumerable<Node> there) => AsOne([Water(), .. there, Wave()]);
        // What he notices lies on a strip of land behind the water.
        static Node Bear(Pose pose, Sprite flag, params IEnumerable<Node> far) =>
            AsOne([Oval(190, -110, 740, 190, "#BFE08F", "#7DB85C"), Flat("pole", 110, 80, 18, 400, "#A9704A", 8), Pic(flag, 250, 220, 310).Floating(), .. far,
                Friend("bear", -520, pose, 1.3f, foot).FacingRight()]);
        return AskOnPages(Place.Beach, "bear",
            There("The sun is going down. Two ships come home to the [harbour].", "flag, sailed", "The ships sleep in the harbour.", Mood.Evening, 1.2f,
                Afloat(AsOne(Quay(0, 0)).Sized(1.3f).At(190, 0), Pic("⛵", -640, -150, 420).Moves(-480, -150, 0, 4), Pic("⛵", -270, -210, 330).Moves(-150, -210, 0, 4)),
                Landscape(new(Place.Sea, Mood.Night), 1.2f, 0, 40),
                Afloat(AsOne(Quay(0, 0)).Sized(1.9f).At(-90, 0), Pic("⛵", -420, -170, 480).Turned(-12), Pic("⛵", 230, -170, 480).Turned(12), Pic("💤", -560, 130, 200).Floating(),
                    Pic("💤", 400, 130, 200).Floating())),
            There("The wind was good, and the sea was blue. So we [sailed].", "Japan, harbour", "We sailed over a whale. Good morning!", Mood.Day, 1.3f,
                Afloat(Pic("💨", -680, 130, 330).Floating(), Pic(Sailed, -130, 0, 760).Floating()),
                Afloat(Pic("🐳", -200, -180, 860).Floating(), Pic("💦", -330, 130, 330).Floating(), Pic(Sailed, -230, 0, 560).Floating().Turned(-8).Moves(-230, 260, .1f, .6f))),
            There("Every ship needs one. But who has eaten our [flag]?", "France, sailed", "The goat ate our flag.", Mood.Day, 1.5f,
                AsOne(Friend("🐐", 270, Pose.Stand, 1, -400), Pic(Bitten, -200, 30, 760).Floating()), Oval(-200, -320, 1300, 220, "#FFE29A", "#E3AE55"),
                Box(-640, -20, 30, 600, 12, "#A9714F"), Friend("🐐", 60, Pose.Eat, 1.5f, -350), Pic(Bitten, -400, 60, 620).Floating().Moves(-260, -230, .1f, 1).Grows(.45f, .1f, 1).Leaves(2.4f)),
            There("I can see pizza and a green, white and red flag! That's [Italy].", "Germany, Japan", "Italy looks like a boot on the map.", Mood.Day, 1.2f,
                Bear(Pose.UseATelescope, Italy, Pic("🍕", 360, -40, 270).Floating()),
                Land(new(Place.Market), Italy, Friend("bear", -120, Pose.Cheer, 1.1f, -215, "🍕").Floating(), Pic("🥾", 0, -150, 720))),
            There("I can see a fast train and a red sun on a flag! That's [Japan].", "Italy, France", "In Japan the trains are on time.", Mood.Evening, 1.4f,
                Bear(Pose.Eyes, Japan, Pic("🚄", -60, -30, 330).Floating().Moves(330, -30, .3f, 1.6f)), Land(new(Place.Mountains, Mood.Evening), Japan,
                    AsOne([Box(-60, -372, 2400, 34, 6, "#8E9AAF", "#6B7690"), .. SideBySide(8, 260).Select(x => Box(x - 60, -460, 60, 170, 8, "#C9D3E6", "#9AA8C4"))]),
                    Box(130, -40, 24, 600, 8, "#8E9AAF", "#6B7690"), Clock(9, 0, 130, 230, 280), Pic("🚄", -700, -130, 760).Floating().Moves(-60, -130, .1f, 1))),
            There("I can smell bread under a black, red and gold flag! That's [Germany].", "Japan, harbour", "There are three hundred kinds of bread in Germany.", Mood.Snow, 1.3f,
                Bear(Pose.Nose, Germany, Pic("🥨", 340, -40, 280).Floating()), Land(new(Place.Forest, Mood.Snow), Germany,
                    Friend("bear", 40, Pose.Cheer, 1.3f, foot),
                    AsOne(Enumerable.Range(0, 11).Select(i => Pic(new[] { "🍞", "🥨", "🥖" }[i % 3], -330 + i % 6 * 150 + i / 6 * 75, -330 + i / 6 * 150, 230))))),
            There("I can hear a cow! Her flag is blue, white and red. That's [France].", "Italy, flag", "In France we said \"Bonjour\" to a cow.", Mood.Night, 1.2f,
                Bear(Pose.Listen, France, Pic("🐄", 340, -30, 330).Floating()), Land(new(Place.Farm, Mood.Night), France, Friend("🐄", 0, Pose.Stand, 1.35f, -330))));
    }

    static Node Water() => Flat("sea", 0, -300, 1960, 560, "#5DB5F2", 0);

    // Rolls before whatever floats.
    static Node Wave() => Flat("wave", 0, -500, 1960, 330, "#3FA9E8", 0);

    // A ship under its flag, with somebody aboard.
    static IPiece?[] Boat(Sprite flag, Node? aboard = null) =>
    [
        Flat("mast", -110, 40, 22, 420, "#A9704A", 8),
        Pic(flag, 15, 130, 240),
        aboard,
        Cut("M -168 -8 Q 0 16 172 -26 Q 150 120 84 130 L -84 130 Q -140 120 -168 -8 Z", 0, "#E2574C", "#A8323A").At(0, -110), Stroke("M -162 6 Q 0 30 166 -10", 14, "#FFF3DA").At(0, -110),
    ];

    static Node[] Quay(float x, float y) =>
    [
        Pic("🏡", x - 130, y + 90, 230),
        Pic("lighthouse", x + 60, y + 130, 300),
        Flat("wall", x, y - 30, 460, 60, "#C9B08A", 14),
    ];

    // The ships of four countries lie before the harbour, and each of them has somebody aboard who comes up when it's found.
    public Node V3()
    {
        (string Name, Sprite Flag, string Who, Sprite Bought)[] ships =
        [
            ("Japan", PictureOf("Japan"), "panda", "☂️"),
            ("France", PictureOf("France"), "fox", "🥖"),
            ("Italy", PictureOf("Italy"), "bear", "🍕"),
            ("Germany", PictureOf("Germany"), "rabbit", "cuckoo-clock"),
        ];
        IEnumerable<Node> Ships(string answer, params string[] names) => names.Zip(SideBySide(names.Length, 590), (name, x) =>
        {
            var s = ships.First(ship => ship.Name == name);
            return Spot(name, x, 30, 540, 780,
                Group("waits", x, -20, 0, 0, Boat(s.Flag)).Sized(1.65f),
                Group("sails", x, -20, 0, 0, Boat(s.Flag, name == answer ? Friend(s.Who, 60, Pose.Cheer, .5f, -260, holds: s.Bought).Moves(70, -165, .1f, .4f) : null)).Sized(1.65f)
                    .Moves(x, 30, .1f, .4f).Moves(x, -20, .5f, .4f));
        });
        static Node Waves() => AsOne(Flat("wave", 0, -560, 1960, 420, "#3FA9E8", 0));
        QuestionPage WhoseShip(string line, string answer, Mood hour, params string[] names) =>
            new(line, answer, View(new(Place.Sea, hour), 1.2f, 0, 40, [Water(), .. Ships(answer, names), Waves()]));
        return AskOnPages(new LookThenTap(), Place.Sea, "mei",
            new("The boats are safe here, and they sleep.", "harbour", View(new(Place.Sea, Mood.Evening), 1.2f, 0, 40,
                Water(),
                Spot("storm", -470, 20, 620, 700, AsOne(Pic("🌩️", -470, 330, 330).Floating(), Pic("⛵", -470, -90, 500).Floating().Turned(18))),
                Spot("harbour", 330, 0, 900, 720,
                    Group("quay", 330, 0, 0, 0, [.. Quay(0, -40), Pic("⛵", -150, -120, 150).Floating()]).Sized(1.9f),
                    Group("quay", 330, 0, 0, 0, [.. Quay(0, -40), Pic("⛵", -150, -120, 150).Floating(), Pic("⛵", 300, -125, 170).Floating().Moves(60, -125, .1f, 1),
                        Pic("💤", 120, -20, 90).Floating().Comes(1.1f)]).Sized(1.9f)))),
            WhoseShip("Japan's flag has a red sun.", "Japan", Mood.Day, "Italy", "Japan", "Germany"),
            WhoseShip("Italy's flag is green, white and red.", "Italy", Mood.Evening, "France", "Japan", "Italy"),
            new("We didn't sleep. We sailed!", "sailed", View(new(Place.Sea), 1.4f, 200, 40,
                Water(),
                Spot("sailed", 420, 0, 760, 760, Pic(Sailed, 420, 10, 720).Floating(), Pic(Sailed, 420, 10, 720).Floating().Turns(6, .1f, .5f).Moves(250, 30, .1f, 1.4f).Turns(-5, .8f, .5f),
                    Pic("🐳", 770, -250, 380).Floating().Comes(.8f)),
                Flat("wave", 0, -440, 1960, 330, "#3FA9E8", 0),
                Spot("slept", -470, -60, 700, 600, AsOne(Oval(-470, -330, 760, 240, "#FFE29A", "#E3AE55"), Friend("mei", -640, Pose.SitOnTheGround, .9f, -330).Feels(Feeling.Asleep),
                    Friend("bear", -330, Pose.SitOnTheGround, .9f, -330).Feels(Feeling.Asleep), Pic("💤", -480, 230, 170).Floating())))),
            new("Our flag can say quack!", "flag", View(new(Place.ShipDeck), 1.2f, 0, 40,
                Spot("fish", -420, 20, 680, 720, AsOne(Flat("pole", -690, 20, 44, 720, "#A9704A", 12), Flat("cloth", -370, 150, 610, 400, "#5DB5F2", 24), Pic("🐠", -370, 150, 320).Floating())),
                Spot("flag", 430, 20, 720, 720, Pic(DuckFlag, 430, 20, 740), Pic(DuckFlag, 430, 20, 740), Friend("🦆", 470, Pose.Cheer, 1.1f, -60).Floating().Moves(130, -400, .3f, .7f)))),
            WhoseShip("Germany's flag is black, red and gold.", "Germany", Mood.Night, "Germany", "Italy", "France"),
            WhoseShip("France has a blue, white and red flag.", "France", Mood.Rain, "Japan", "France", "Germany"))
            .LooksFirst(
            [
                .. new (string Who, string Line, Node Page)[]
                {
                ("", "Our flag has a duck on it.",
                    Page(Place.ShipDeck, Pic(DuckFlag, 240, 50, 780), Friend("pip", -460, Pose.PointUp, 1.3f).Feels(Feeling.Proud))),
                ("", "Bear and I sailed without a map.",
                    Page(Place.Beach,
                        Pic(Sailed, 60, 90, 580).Moves(480, 100, .2f, 3),
                        Friend("mouse", -560, Pose.Hold, 1.6f, holds: "🗺️").Does(Pose.Shout, 1.6f))),
                ("", "There were three boats in the harbour.",
                    AtSea(Mood.Day, [AsOne(Quay(0, 0)).Sized(1.8f).At(0, -30)],
                        AsOne(SideBySide(3, 560).Select((x, i) => Pic("⛵", x, -130, 520).Moves(x, -150, i * .3f, .8f).Moves(x, -130, i * .3f + .9f, .8f))))),
                ("", "There's a red sun on Japan's flag.", Land(new(Place.Mountains, Mood.Evening), Japan, "🏔️", Friend("panda", -600, Pose.Point, 1.35f, -430))),
                ("", "France's flag is blue, white and red.", Land(new(Place.Street, Mood.Night), France, Tower, Friend("fox", 600, Pose.Hold, 1.35f, -430, "🥖"))),
                ("", "Italy has green on its flag.", Land(new(Place.Market), Italy, "🏛️", Friend("bear", -600, Pose.Eat, 1.35f, -430, "🍕"))),
                ("", "Germany's flag begins with black.", Land(new(Place.Forest, Mood.Snow), Germany, "🏰", Friend("rabbit", 620, Pose.PointUp, 1.25f, -430))),
                }.Select(p => (new[] { ("mei", p.Line) }, p.Page)),
            ]);

        static Node Land(Backdrop place, Sprite flag, Sprite sight, Node who) => View(place, 1.2f, 0, 40, Pic(sight, who.Position.X < 0 ? 630 : -630, 20, 760), OnPole(flag, 20, 120, 700), who);
    }

    static Node Stands(string who, float x, Pose pose, Sprite? holds = null) => Friend(who, x, pose, 1.2f, -430, holds);

    // In each harbour one sees who bought what.
    public Node V4() => AskedPages.Of(new C8_L13_V4(), Place.LivingRoom,
        ("We bought a present in every harbour. What did you buy?", AtSea(Mood.Day, [], Ship(60, [.. Bought(4), Friend("panda", -80, Pose.Wave, 1, Deck)])).FillsStage(1.15f, new(100, 48))),
        [
            ("fan", "In Japan I bought a fan.", Page(Place.Mountains, OnPole(Japan, 620, 240, 330), Friend("panda", -80, Pose.Wave, 1.4f, -430).FacingRight().Feels(Feeling.Happy),
                Pic("🪭", 190, 60, 380).Floating().Wobbles(20, .3f).Wobbles(20, .9f)),
                Page(Place.Mountains, Friend("panda", -330, Pose.Wave, 1.4f, -430).FacingRight().Feels(Feeling.Surprised), Pic("🪭", -60, 60, 400).Floating().Wobbles(20, .2f).Wobbles(20, .8f),
                    Pic("👒", -330, 380, 300).Floating().Moves(-1200, 480, .5f, .8f), Friend("mouse", 330, Pose.Fly, 1.3f, -230).Feels(Feeling.Scared).Moves(640, -60, .2f, .9f))),
            ("fish flag", "In Japan fish fly in the wind.",
                Page(Place.Hills, Flat("pole", 18, -300, 34, 340, "#A9704A", 10), Pic("🎏", 260, 120, 700).Floating().Wobbles(8, .3f), Stands("mei", -500, Pose.PointUp)), null),
            ("bread", "In France Fox bought bread.", Page(new Backdrop(Place.Street, Mood.Night), Pic(Tower, 560, 110, 860), Friend("fox", -300, Pose.Carry, 1.4f, -430, "🥖"),
                Pic("🥖", 180, -180, 480)), null),
            ("perfume", "Zarir bought perfume. It's very strong!",
                Page(Place.ShipDeck, Stands("zarir", -160, Pose.Hold, "🧴"), Pic("💨", 260, 180, 330).Floating(), Stands("bear", 560, Pose.Nose)), null),
            ("pan", "In Italy Bear bought a pan.", Page(new Backdrop(Place.Market, Mood.Evening), Friend("bear", -100, Pose.Hold, 1.4f, -430).Feels(Feeling.Proud),
                Pic(PizzaPan, 60, -130, 480).Floating().Wobbles(10, .3f).Wobbles(10, 1.2f), OnPole(Italy, 680, 260, 300)), null),
            ("ice cream", "We bought ice cream for Grandma.",
                Page(new Backdrop(Place.Sea, Mood.Evening), Water(), Pic("🍨", 130, -90, 620).Floating().Moves(560, -60, .3f, 4), Friend("fox", -480, Pose.Row, 1.3f, -330),
                Wave()),
                Page(Place.Beach, Stands("grandma", -260, Pose.Shrug), Pill("puddle", 330, -330, 620, 110, "#FFE3EE"), Pic("plain-bowl", 330, -190, 460), Pic("💧", 560, -330, 130))),
            ("clock", "Rabbit's clock has a bird in it.",
                Page(Place.Forest, Stands("rabbit", -420, Pose.Ears), Pic("cuckoo-clock", 220, 40, 760).Floating(), Pic("🐦", 460, 260, 230).Floating().Comes(.6f)), null),
            ("pretzel", "This pretzel comes from Germany.",
                Page(new Backdrop(Place.Market, Mood.Snow), Friend("fox", -200, Pose.Eat, 1.4f, -430, "🥨"), Pic("🥨", 270, -210, 440), OnPole(Germany, 680, 260, 300)),
                Page(Place.Bedroom, Pic("🥨", 60, 0, 900).Floating().Wobbles(5, .4f), Friend("🐁", 60, Pose.SitOnTheGround, 1, -90).Floating().Feels(Feeling.Yummy)).Bare()),
            ("cactus", "In Italy we bought a cactus. Ouch, thank you!",
                Page(Place.Garden, Stands("mei", -380, Pose.Jump).Feels(Feeling.Surprised), Pic("🌵", 200, -60, 760), OnPole(Italy, 700, 240, 300)), null),
            ("drum", "In Germany we bought a drum.", Page(new Backdrop(Place.Forest, Mood.Evening), OnPole(Germany, 620, 240, 330), Stands("bear", -60, Pose.Drum),
                Friend("🐐", -620, Pose.Dance, 1, -400), Pic("🎵", -380, 260, 230).Floating()),
                Page(new Backdrop(Place.ShipDeck, Mood.Night), Stands("bear", 0, Pose.Drum), Friend("🦀", -560, Pose.Dance, 1.1f, -400), Friend("🐧", 560, Pose.Dance, 1.1f, -400))),
            ("cow bell", "This bell is from France. The cow hears it!",
                Page(Place.Farm, OnPole(France, 720, 240, 300), Stands("fox", -560, Pose.PointUp), Pic("🔔", -330, 230, 300).Floating().Wobbles(22, .1f).Wobbles(22, .8f),
                Friend("🐄", 1100, Pose.Run, 1.2f, -400).Moves(200, -400, .3f, 1.2f)), null),
            ("carpet", "The carpet can't fly. We tried!",
                Page(new Backdrop(Place.Desert, Mood.Evening), Pic("🕌", 500, 130, 760).Floating(),
                Flat("carpet", 0, -320, 1200, 190, "#D93A52", 20).With(Flat("edge", 0, 0, 1120, 130, "#FFC93C", 14), Flat("middle", 0, 0, 1040, 90, "#B3263F", 10)),
                Friend("fox", 0, Pose.SitOnTheGround, 1.2f, -320).Feels(Feeling.Sad)),
                Page(Place.LivingRoom, Flat("carpet", 0, -360, 1400, 210, "#D93A52", 20).With(Flat("edge", 0, 0, 1310, 150, "#FFC93C", 14), Flat("middle", 0, 0, 1220, 106, "#B3263F", 10)),
                    Friend("fox", -260, Pose.Sleep, 1.2f, -330), Friend("🐈", 360, Pose.Sleep, 1.1f, -330))),
            ("tea", "In Japan we bought green tea.", Page(new Backdrop(Place.Mountains, Mood.Snow), Friend("owl", -300, Pose.Drink, 1.4f, -430), Pic("🫖", 230, -210, 440),
                OnPole(Japan, 700, 240, 300)), null),
            ("boomerang", "This boomerang always comes back.",
                Page(Place.Meadow, Stands("fox", -360, Pose.Cheer), Pic("🪃", -100, 60, 300).Floating().Moves(760, 330, .2f, .8f).Turns(500, .2f, 2).Moves(-60, 160, 1.1f, .9f)),
                Page(Place.Garden, Stands("fox", -60, Pose.Fall).Feels(Feeling.Surprised), Pic("🪃", 330, 160, 460).Floating().Turns(360, .2f, .8f).Moves(60, 290, .2f, .8f),
                    Pic("💫", 60, 420, 230).Floating().Comes(1))),
            ("doll", "There's a doll in the doll in the doll.", Page(Place.Room, Pic("🪆", -360, 0, 860), Pic("🪆", 180, -120, 600), Pic("🪆", 560, -200, 380), Pic("🪆", 800, -270, 210)),
                Page(Place.Kitchen, Pic("🪆", -280, 0, 900), Pic("🪆", 330, -210, 400), Friend("🐁", 660, Pose.Cheer, .9f, -400).Wears("🧣", .1f))),
            ("shell", "This was free. It has the sea in it.",
                Page(new Backdrop(Place.Beach, Mood.Evening), Friend("mei", -100, Pose.Listen, 1.4f, -430).FacingRight(), Pic("🐚", 185, 110, 250).Floating(), Pic("🎵", 460, 260, 230).Floating()),
                Page(Place.Bathroom, Pic("🐚", 100, 0, 860).Floating(), Friend("🦀", 100, Pose.Cheer, .8f, -400), Stands("mei", -560, Pose.Head).Feels(Feeling.Surprised))),
        ],
        ("Grandma was too late for it. Now it's only water.", "ice cream", "Look for Grandma."),
        ("Fox and Cat are asleep on it.", "carpet", "It's red, and it lies on the floor."),
        ("Mouse sat down in it, and now she's eating it.", "pretzel", "Look for Mouse."),
        ("Fox threw it away. Oh no, here it comes again!", "boomerang", "Fox is falling down."),
        ("I made wind with it. Where's my hat?", "fan", "It's red, and I have it in my hand."),
        ("Open the big one, and a small one comes out.", "doll", "Both have red clothes."),
        ("Bear played it, and Crab danced.", "drum", "Look for Bear."),
        ("Mei heard the sea in it. But who lives there?", "shell", "Crab lives in it."));

    // Their album: four photos of it lie open with each question.
    public Node V5()
    {
        // What is found in it goes on.
        static Node Then(params IEnumerable<IPiece?> happens) => AsOne(new OnlyWhenAsked(), Later(AsOne([.. happens])));
        var shoe = Pic(Dyed("👟", "#C9503F"), 450, -200, 430);
        (string Name, string Line, Node Page)[] things =
        [
            ("mountain", "In Japan we saw a white mountain.",
                Page(Place.Mountains, Pic("🏔️", 260, 10, 900), Then(Pic("woolly-hat", 199, 800, 330).Floating().Moves(199, 330, .1f, .7f)), Stands("panda", -500, Pose.PointUp))),
            ("sushi", "We ate fish with chopsticks.",
                Page(Place.Restaurant, Friend("mei", -300, Pose.Eat, 1.4f, -430, "🍣"), Near("table", 420, -250, 620), Pic("🍣", 330, 30, 260).Floating(), Pic("🥢", 560, 30, 240).Floating())),
            ("umbrella", "And Panda bought an umbrella.",
                Page(new Backdrop(Place.Street, Mood.Rain), Friend("panda", 0, Pose.Cheer, 1, -430), Pic("☂️", 60, 250, 640).Floating(), Friend("fox", 380, Pose.Cheer, 1, -430))),
            ("tower", "We climbed the tower in Paris.",
                Page(new Backdrop(Place.Street, Mood.Evening), Pic(Tower, 200, 60, 1180), Friend("fox", 200, Pose.Climb, .5f, 20).Meant(), Stands("mei", -560, Pose.PointUp))),
            ("croissant", "I ate a croissant for breakfast.",
                Page(Place.Kitchen, Friend("owl", -160, Pose.Eat, 1.5f, -430, "🥐"), Near("table", 480, -250, 620), Pic("🥐", 480, 40, 380).Floating(),
                Then(Friend("🐄", 1100, Pose.Run, .55f, 60).Floating().Moves(480, 190, .1f, .8f)))),
            ("picture", "Mei bought a picture of a tree.",
                Page(Place.Museum, Pic("🖼️", 240, 60, 820).Floating(), Pic("🌳", 240, 60, 500).Floating().Wobbles(4, .4f, .5f).Wobbles(4, 1.4f, .5f), Stands("mei", -460, Pose.Listen),
                Then(Pic("🍎", 200, 130, 90).Floating().Grows(3, .1f, .8f).Moves(-60, -300, .1f, .8f)))),
            ("boat", "In Venice the streets are full of water.",
                Page(Place.Street, Flat("water", 0, -360, 1960, 480, "#5CB8EA", 0), Friend("bear", 0, Pose.Row, 1.25f, -330),
                Then(Pic("🐟", -560, -120, 430).Floating().Hops(), Pic("🛍️", -700, -250, 230).Floating().Hops(), Pic("🐠", 590, -120, 430).Floating().Hops(),
                Pic("🛍️", 750, -250, 230).Floating().Hops()))),
            ("pizza", "We ate pizza in a boat.", Page(new Backdrop(Place.Sea, Mood.Evening), Water(), Friend("bear", -330, Pose.Eat, 1.1f, -330, "🍕"),
                Cut("M -360 0 L 360 0 Q 300 190 160 200 L -160 200 Q -300 190 -360 0 Z", 0, "#D98F5A", "#A56B3D").At(-330, -200), Friend("fox", 420, Pose.Row, 1.15f, -330),
                Pic("🍕", 430, -70, 230).Floating(), Wave())),
            ("shoes", "Snail bought shoes. Don't ask!",
                Page(Place.Shop, Friend("snail", 0, size: 1.6f), Pic(Dyed("👟", "#C9503F"), -450, -200, 430), shoe,
                Then(new Instead { of = shoe }, Pic(Dyed("👟", "#C9503F"), 450, 300, 430).Floating().Moves(-150, 190, .1f, .7f)))),
            ("castle", "In Germany we saw a castle on a hill.",
                Page(new Backdrop(Place.Hills, Mood.Evening), Oval(260, -420, 1400, 760, "#8BD46A", "#6BB650"), Pic("🏰", 260, 190, 640).Floating(), Stands("rabbit", -600, Pose.PointUp))),
            ("sausage", "Fox and Bear ate a long sausage.",
                Page(new Backdrop(Place.Market, Mood.Night), Friend("fox", -600, Pose.Explain, 1.3f, -430).FacingRight().Feels(Feeling.Yummy),
                Friend("bear", 600, Pose.Explain, 1.3f, -430).Feels(Feeling.Yummy), Pic("🌭", 0, -60, 900).Turned(-45).Floating())),
            ("clock", "Rabbit's clock said cuckoo at night.",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Pic("cuckoo-clock", 260, 80, 760).Floating(), Friend("rabbit", -420, Pose.Ears, 1.2f, -430).Feels(Feeling.Tired),
                Then(new Vector2[] { new(-760, 130), new(-130, -250), new(740, 230), new(560, -260) }.Select((at, i) => Pic("🐦", at.X, at.Y, 280).Floating().Comes(.1f + i * .25f))))),
        ];
        (string Line, string Answer, string Found)[] asked =
        [
            ("Panda saw it in Japan. It was high and white.", "mountain", "It was cold, so it got a hat."),
            ("Snail bought two, but she has only one foot.", "shoes", "One is a hat now!"),
            ("I ate this for breakfast in France.", "croissant", "It looked like the moon, and a cow jumped over it!"),
            ("There was water in the street, so Bear rowed to the shops.", "boat", "The fish went shopping, too."),
            ("It was night, and Rabbit couldn't sleep.", "clock", "It was four o'clock. Four birds said cuckoo!"),
            ("Mei bought this green tree for the wall.", "picture", "And then an apple fell out of it!"),
        ];
        var part = new C8_L13_V5
        {
            contentList = [.. things.Select(t => t.Line)],
            clipList = Spoken(things.Select(t => t.Line)),
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = [.. things.Select(t => AskedPages.Print(t.Name, t.Page, "face"))],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Line))],
            nextquiz = Later(Asleep()),
        };
        foreach (var (_, answer, found) in asked)
        {
            var card = Array.Find(part.cards, c => c._identifier == answer)!;
            (card._rightdescription, card._rightaudio) = (found, Spoken(found));
        }
        var album = AskedPages.Album(part, things.Select(t => t.Page));
        return On(Place.Museum, Scene(part, album, part.nextquiz));
    }

    // The ship is home, and nobody unpacks.
    static Node Asleep()
    {
        var part = new TalkPart { talks = [Turn(("owl", "That was the world. Who wants to unpack?"))] };
        part.talks[0].keepPlaying = true;
        return Scene(part, Page(Place.LivingRoom,
            Pic("🖼️", 420, 190, 260),
            Pic("cuckoo-clock", 110, 180, 300),
            Friend("owl", -680, Pose.PointUp, 1.1f).Does(Pose.Think, 2.2f),
            Friend("bear", -230, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Asleep).Turned(-7),
            Pic("🧳", 20, -250, 300),
            Friend("fox", 270, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Asleep).Turned(7),
            Friend("mei", 580, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Asleep).Turned(-7),
            Pic("🎒", 830, -260, 270),
            Pic("💤", -160, 230, 150).Comes(1.2f),
            Pic("💤", 640, 230, 150).Comes(1.6f)),
            Later("EndFrame", Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("owl", -60, Pose.SleepInBed, 1.15f), Pic("🧳", 560, -230, 400), Pic("cuckoo-clock", 480, 260, 330).Floating())));
    }

    public Node V6() => Song("mouse,bear",
        ("We sailed to France for bread and cheese.",
            At(new(Place.Street, Mood.Evening), [Pic(Tower, -640, 190, 780), OnPole(France, 690, 220, 290)],
                Ship(0,
                    Friend("mouse", -330, Pose.Sing, 1.2f, Deck),
                    Friend("bear", -20, Pose.Carry, .9f, Deck, "🥖"),
                    Friend("fox", 360, Pose.Eat, .9f, Deck, "🧀"))).FillsStage(1.1f, new(0, 32))),
        ("We sailed to Japan with one small sneeze.",
            At(new(Place.Mountains, Mood.Snow), [Pic("🏔️", 600, 150, 820), OnPole(Japan, -690, 160, 290)],
                Ship(20, Pic("🎏", -330, 150, 430), Friend("bear", 40, Pose.Sneeze, .95f, Deck), Friend("mouse", 420, Pose.Dance, 1.2f, Deck))).FillsStage(1.1f, new(0, 32))),
        ("We sailed to Italy, round the boot.",
            At(new(Place.Market), [Pic("🏛️", -560, 170, 720), OnPole(Italy, 690, 220, 290)],
                Ship(40, Friend("bear", -230, Pose.Jump, .9f, Deck), Friend("mouse", 170, Pose.Sing, 1.1f, -140).Floating(), Pic("🥾", 260, -20, 520))).FillsStage(1.1f, new(0, 32))),
        ("A clock from Germany said … hoot?",
            At(new(Place.Forest, Mood.Night), [Pic("🏰", 600, 190, 740), OnPole(Germany, -690, 190, 290)],
                Ship(80,
                    Pic("cuckoo-clock", 0, 130, 700),
                    Pic(Doing("owl", Pose.Wave), 0, 290, 330),
                    Friend("mouse", -430, Pose.Dance, 1.2f, Deck),
                    Friend("rabbit", 430, Pose.Dance, .9f, Deck))).FillsStage(1.1f, new(0, 32))),
        ("Our flag was wet, our ship was low.",
            AtSea(Mood.Rain, [Pic("🐳", 480, -150, 520)], Ship(560, Friend("mouse", -70, Pose.Cheer, 1.1f, 330))).FillsStage(1.3f, new(0, 60))),
        ("Home, sweet harbour! Hello, hello!",
            Page(new Backdrop(Place.Beach, Mood.Evening),
                Friend("grandma", 0, Pose.Dance, 1.1f),
                Friend("mouse", -360, Pose.Dance, 1.3f),
                Friend("bear", -700, Pose.Dance),
                Friend("fox", 360, Pose.Dance, 1.05f),
                Friend("panda", 710, Pose.Dance))));

    static Node Hull(float x) => Cut("M -460 0 L 460 0 Q 390 220 210 230 L -210 230 Q -390 220 -460 0 Z", 0, "#D98F5A", "#A56B3D").At(x, -250);

    // It is only the pond in the park.
    public Node V7() => TalkInPictures(
        Page(new Backdrop(Place.Park, Mood.Evening), Friend("pip", -480, Pose.Eat, 1.35f, holds: "🥪"), Friend("jun", 0, Pose.Eat, 1.2f, holds: "🥪"), Friend("🦆", 500, Pose.Cheer, 1.1f)),
        ("pip", "Did we sail to Japan?", Page(Place.Sea, Pic("🌴", 700, 60, 760), Friend("pip", -300, Pose.Think, 1.25f, -330).Floating(),
            Friend("jun", 90, Pose.Stand, 1.1f, -330).Floating(), Hull(-100), Flat("wave", 0, -490, 1920, 230, "#3FA9E8", 0)).FillsStage(1.2f, new(60, 50))),
        ("jun", "No. I see a duck and our bench.",
            View(new(Place.Park), 1.4f, 0, 60, Friend("jun", -560, Pose.UseATelescope, 1.35f, -460).FacingRight(), Pic("bench", 460, -110, 720), Pic("🦆", 400, 55, 430).Floating())),
        ("pip surprised", "That's our pond!", View(new(Place.Park), 1.2f, 200, 40, Oval(0, -330, 1860, 340, "#8AD4F8", "#3F9FE8"),
            Friend("pip", -100, Pose.Shoulders, 1.6f, -330).InAHole(150).Feels(Feeling.Surprised), Friend("jun", -620, Pose.Row, 1.2f, -330), Pic("🦆", 430, -170, 430))),
        ("jun sad", "But we sailed for three hours!",
            View(new(Place.Park, Mood.Evening), 1.6f, -200, 60, Friend("jun", -260, Pose.Shrug, 1.6f, -560).Feels(Feeling.Sad), Flat("pole", 430, -300, 44, 600, "#5A6180", 12),
            Clock(3, 0, 430, 60, 620))),
        ("pip", "We did. In a circle.", Page(new Backdrop(Place.Park, Mood.Evening),
        [
            Oval(160, -30, 1400, 760, "#8AD4F8", "#3F9FE8"),
            // Its foam shows where it has been.
            Stroke("M 480 60 A 500 230 0 1 1 500 -20", 60, "#FFFFFF60").At(160, -30), Stroke("M 480 60 A 500 230 0 1 1 500 -20", 24, "#FFFFFFD0").At(160, -30),
            Pic("⛵", 650, 60, 400).Floating().Bobs(0, 20, .3f).Bobs(0, 20, 1),
            Friend("pip", -760, Pose.Point, 1.1f).FacingRight(),
        ])),
        ("mum", "Welcome home! What did you buy in Japan?",
            View(new(Place.Park, Mood.Evening), 1.3f, 100, 60, Friend("mum", 480, Pose.Hold, 1.2f, -440, "🥪"), Friend("pip", -560, Pose.Laugh, 1.35f, -420),
            Friend("jun", -100, Pose.Laugh, 1.25f, -420))));

    public Node V8()
    {
        Color red = "#DD2438", gold = "#FFB81C";
        const float x = 205, y = 165, width = 840, height = 500;
        string[] paints = ["red", "blue", "green", "black", "gold"];
        (string Name, Question[] Questions, Func<C8_L13_V8, Node[]> Parts, Node Done)[] flags =
        [
            ("Japan", [Ask("Japan: Dip the brush in red and paint the sun.", "red,circle", "The sun is red here.").Reply("Oh, Panda! Now you have a red sun, too.")],
                part => [Piece(part, "circle", 0, 0, 300, 300, red, 150)],
                Flies(new(Place.Mountains, Mood.Evening), Japan, Friend("panda", 430, Pose.Shrug, 1.5f, -430).Dressed("#FFFFFF", front: Sun).Feels(Feeling.Surprised))),
            ("France",
            [
                Ask("France: The left stripe is blue.", "blue,left", "Left is where the mast is."),
                Ask("And the right one is red.", "red,right", "The middle stays white.").Reply("Fox painted his bread, too. Yuck!"),
            ], part => Stripes(part, false, Color.Blue, Color.White, red),
                Flies(new(Place.Street), France, Friend("fox", 230, Pose.Mouth, 1.4f, -430).Feels(Feeling.Yucky),
                    AsOne(new[] { "#3D7BFF", "#FFFFFF", "#E5484D" }.Select((c, i) => Pic(Dyed("🥖", c), 560 + i * 120, -200, 420))))),
            ("Italy", [Ask("Italy: Green on the left, red on the right!", "green,left,red,right", "The middle stays white.").Reply("Bear's lunch is green, white and red, too.")],
                part => Stripes(part, false, Color.Green, Color.White, red),
                Flies(new(Place.Market, Mood.Evening), Italy, Friend("bear", 430, Pose.Cheer, 1.4f, -400), Near("table", 430, -400, 1000),
                    AsOne(new[] { "🥦", "🥛", "🍅" }.Select((food, i) => Pic(food, 170 + i * 260, -70, 250))))),
            ("Germany",
            [
                Ask("Germany: First black, at the top.", "black,top", "Begin at the top."),
                Ask("Red in the middle, gold at the bottom!", "red,middle,gold,bottom", "Two stripes are still white.").Reply("Black, red and gold! Rabbit is a flag, too."),
            ], part => Stripes(part, true, "#2E3445", red, gold),
                Flies(new(Place.Forest, Mood.Snow), Germany, Friend("rabbit", 430, Pose.Cheer, 1.4f, -430, wears: "🎩").Dressed(red, gold, shoes: gold))),
        ];
        var part = new C8_L13_V8 { bigProblems = [.. flags.Select(f => new C8_L13_V8_Problem { questions = f.Questions })], brush = Brush(paints) };
        var scene = WithCounter(On(Place.ShipDeck, Scene(part,
            Host(),
            Group("pots", 0, -24, 0, 0, Pots(paints).Select(pot => pot.Calls(part.OnColorTapped))),
            Group("firstquiz", 0, 0, 0, 0, flags.Select((f, i) =>
            {
                var flag = Group(f.Name, 0, 0, 0, 0,
                    Group("cloth", x, y, 0, 0,
                    [
                        Flat("mast", -width / 2 - 32, -40, 36, height + 150, "#A9704A", 12),
                        Flat("cloth", 0, 0, width + 16, height + 16, Color.SoftInk.Fade(.35f), 20),
                        Flat("white", 0, 0, width, height, Color.White, 14),
                        .. f.Parts(part),
                    ]),
                    Later(Named("done", f.Done)));
                return i == 0 ? flag : Later(flag);
            })),
            part.brush)), part, AtSea(Mood.Night, [Pic("lighthouse", -800, 60, 620)],
                Ship(20,
                [
                    Cord(Color.White, 8, [new(-680, 400), new(-340, 345), new(0, 400), new(340, 345), new(680, 400)]),
                    .. new[] { Japan, France, Italy, Germany }.Select((flag, i) => Pic(flag, new[] { -510, -200, 300, 560 }[i], 310, 230).Bobs(0, 12, i * .3f)),
                    .. new[] { "fox", "mei", "bear", "panda", "rabbit" }.Select((who, i) => Friend(who, -540 + i * 270, i % 2 == 0 ? Pose.Cheer : Pose.Wave, .85f, Deck)),
                ])))
            .Ends("mouse", "We sailed round the world, and now we're home!");
        part.wrongMaxCount = 2;
        scene.Add(part.nextquiz = Later(Presents(part)), scene["growing"].Index);
        return scene;

        // The finished flag flies in its country, and somebody there has got some of the paint.
        static Node Flies(Backdrop country, Sprite flag, params Node[] there) => View(country, 1.3f, 0, 60, [OnPole(flag, -380, 90, 820), .. there]);

        static Node[] Stripes(C8_L13_V8 part, bool lie, params Color[] colours)
        {
            string[] names = lie ? ["top", "middle", "bottom"] : ["left", "middle", "right"];
            return [.. names.Select((name, i) => lie
                ? Piece(part, name, 0, (1 - i) * height / 3, width, height / 3, colours[i], 0)
                : Piece(part, name, (i - 1) * width / 3, 0, width / 3, height, colours[i], 0))];
        }

        static Node Piece(C8_L13_V8 part, string name, float x, float y, float width, float height, Color colour, float radius) => Group(name,
            x, y, width, height,
            new Shape { Color = Color.White, Radius = radius, Border = 4, BorderColor = Color.SoftInk.Fade(.4f) },
            Later("right", Group("", 0, 0, width, height, new Shape { Color = colour, Radius = radius, Touchable = false })),
            WrongSign(140)).Calls(part.OnFlagPartTapped);
    }

    // Two ships lie there with each question, and one of them takes what was bought in its country. Then one sees what became of it.
    static Node Presents(C8_L13_V8 flags)
    {
        (string Name, Sprite Picture, string Country, string Line, string Told, Node Page)[] things =
        [
            ("umbrella", "🌂", "Japan", "Panda bought an umbrella in Japan.", "There's room for all of us!",
                View(new(Place.Street, Mood.Rain), 1.3f, 0, 60,
                    [Pic("☂️", 0, 130, 1150).Floating(), .. new[] { "mouse", "fox", "panda", "pip",
                    "rabbit" }.Select((who, i) => Friend(who, -460 + i * 230, Pose.Stand, .95f, -430).Feels(Feeling.Happy))])),
            ("bread", "🥖", "France", "Fox bought bread in France.", "Breakfast for Fox? The birds were first!",
                View(new(Place.Beach), 1.3f, 0, 60, Friend("fox", 420, Pose.Head, 1.4f, -430).Feels(Feeling.Surprised), Pic("🥖", -300, -230, 860).Turned(-45),
                    AsOne(SideBySide(3, 240).Select((x, i) => Pic("🐦", x - 300, 50, 320).Floating().Bobs(0, 30, i * .3f))))),
            ("pan", "frying-pan", "Italy", "Bear bought a pan in Italy.", "The pizza flew up, and down it came!",
                View(new(Place.Kitchen, Mood.Evening), 1.3f, 0, 60, Friend("bear", 0, Pose.Hold, 1.4f, -430, "frying-pan").Feels(Feeling.Surprised),
                    Pic("whole-pizza", 0, 700, 420).Floating().Moves(0, 250, .1f, .6f))),
            ("clock", "cuckoo-clock", "Germany", "Rabbit bought a clock in Germany.", "Cuckoo! It woke everybody up.",
                View(new(Place.Bedroom, Mood.Night), 1.2f, 0, 40, Pic("cuckoo-clock", -380, 90, 800).Floating().Wobbles(6, .1f).Wobbles(6, .9f),
                    Friend("rabbit", 380, Pose.Ears, 1.4f, -430).Feels(Feeling.Scared)).Bare()),
            ("croissant", "🥐", "France", "Owl bought a croissant in France.", "It looked like the moon, so she flew to it.",
                View(new(Place.Street, Mood.Night), 1.2f, 0, 40, Pic("🥐", 250, 150, 620).Floating().Shining(), Friend("owl", -700, Pose.Fly, 1.2f, -330).Moves(-330, -150, .1f, 1))),
            ("shoes", Dyed("👟", "#C9503F"), "Italy", "Snail bought shoes in Italy.", "She can't wear them, so she sleeps in one.",
                View(new(Place.Garden, Mood.Evening), 1.3f, 0, 60, Friend("snail", -60, size: 1.3f, y: 20).Feels(Feeling.Asleep).Floating(), Pic(Dyed("👟", "#C9503F"), 0, -130, 900),
                    Pic("💤", 330, 300, 220).Floating())),
        ];
        string[] countries = ["Japan", "France", "Italy", "Germany"];
        var part = new C8_L13_V8_dragquiz
        {
            partType = Part.Type.quiz,
            wrongMaxCount = 1,
            countStartPos = flags.countStartPos,
            counterTargetPos = flags.counterTargetPos,
            problems = [.. things.Select(t => Ask(t.Line, $"{t.Name},{t.Country}").Reply(t.Told))],
        };
        var cards = CardsToDrag(part, [.. things.Select(t => (t.Name, t.Picture))], 236, i => new(-790, 270 - i * 255), atOnce: 3);
        Node[] ships =
        [
            .. countries.Select((country, i) => Group(country, C8_L13_V8_dragquiz.Berths[i % 2].X, C8_L13_V8_dragquiz.Berths[i % 2].Y, 720, 760,
                new Shape { Color = Color.Clear },
                Group("ship", 0, 0, 0, 0, [.. Boat(PictureOf(country)), Text(country, 48, 0, -172, 260, color: Color.White, weight: 800)]).Sized(1.65f),
                RightMark(720, 760))),
        ];
        // The first two lie there before anything is asked.
        foreach (var ship in ships.Skip(2)) Later(ship);
        PlacesFor(part, ships);
        return Scene(part,
            Landscape(new(Place.Sea, Mood.Evening), 1.2f, 0, 40), Water(),
            Group("ships", 0, 0, 0, 0, part.slotItemList),
            Flat("wave", 0, -560, 1960, 360, "#3FA9E8", 0),
            cards,
            Group("pages", 0, 0, 0, 0, things.Select(t => Later(Named(t.Name, t.Page)))));
    }
}
