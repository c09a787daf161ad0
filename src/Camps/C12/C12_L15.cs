/*
 * Builds the opening story of a lesson about things invented in China, with the words, phrases and
 * pictures that belong to it. Paint runs when the module is loaded and registers a drawing under
 * each picture name; from then on the constants stand for those pictures in Words, Pic and Friend.
 * V1 sets twelve panels in a row, each a pair of spoken lines and the scene behind them. Lane and
 * Carrier give it two ready-made pieces, a street with lanterns and Panda with his bowl. Nothing
 * is remembered between calls, so the order that matters is that Paint comes before a picture is
 * drawn.
 */
namespace Kestova.Camps;

/// <summary>Pip wants to live one day without anything that was invented in China. She lasts an hour. And Panda walks about with a porcelain bowl.</summary>
public sealed partial class C12_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Invented in China", "📜");

    /// <summary>
    /// Nine places for the nine names in Hosts. The first is the bedroom in which V1 opens, with
    /// Pip as its host. Keep both lists equally long when one of them changes.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Classroom,
        Place.Garden,
        Place.Museum,
        Place.LivingRoom,
        Place.Shop,
        Place.Market,
        Place.Sea,
        Place.Night,
    ];

    public override string ShopGoods => "📜📚🖌️🏮🫖🪁";

    /// <summary>
    /// Position counts here, not the set of names: owl stands twice in a row for the fourth and
    /// fifth place.
    /// </summary>
    public override string[] Hosts => ["pip", "mei", "grandma", "owl", "owl", "zarir", "jun", "bear", "pip"];

    /// <summary>
    /// A word finds its picture through the text of the constant, so the two stay together as long
    /// as the constant is used and not a retyped string.
    /// </summary>
    public override Word[] Words =>
    [
        new("printing", Printing),
        new("porcelain", Bowl),
        new("silkworm", Silkworm),
        new("century", Century),
        new("thousand", Thousand),
        new("all over the world", World),
    ];

    /// <summary>
    /// Plain strings and a pair of text and picture stand side by side, since both convert to
    /// Phrase. Of the three, the middle one brings a picture.
    /// </summary>
    public override Phrase[] Phrases => ["When was paper invented?", ("It was invented about two thousand years ago.", "📜"), "What was it used for?"];

    public override Phrase[] Tale => ["Pip tries one day without anything from old China: no paper, no kite, no tea.", "By ten o'clock she gives up."];

    /// <summary>
    /// These texts are keys. A drawing is registered under one and looked up under the same one, so
    /// a changed text is harmless as long as both sides use the constant.
    /// </summary>
    const string Printing = "printing-block", Block = "carved block",
        Bowl = "porcelain-bowl",
        Silkworm = "silkworm on a leaf",
        Century = "cake with a hundred candles",
        Thousand = "one thousand",
        World = "kites round the globe",
        Compass = "compass-face",
        Spoon = "spoon that points south",
        Ink = "ink pot",
        Paper = "sheet of paper",
        Free = "free tea, backwards", Printed = "printed page",
        PaperBoat = "paper boat", Fireworks = "burst of colours", Rocket = "paper rocket",
        SpoonsShadow = "shadow of a spoon on its plate", PrintsShadow = "shadow of a block and its print", Way = "way over the sea";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used. It has to stay static,
    /// without parameters and without a result, or it won't compile as a module initializer.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Block, () =>
        [
            Box(0, -20, 560, 440, 40, "#D79A5B", "#8E5A2C"),
            Box(0, 10, 490, 350, 26, "#B97A40", "#A5682F"),
            Text("FREE", 170, 0, 85, 470, color: "#5B3515", weight: 800),
            Text("TEA", 170, 0, -75, 470, color: "#5B3515", weight: 800),
        ]);
        Sprite.Paint(Silkworm, () => [Cut("M -290 90 Q -40 -130 290 60 Q 40 300 -290 90 Z", 10, "#7FD06A", "#4FA25C"), Stroke("M -280 90 Q 0 60 280 62", 9, "#4FA25C"), Pic(Worm, -10, 70, 400)]);
        // Three rows of 12, 11 and 10 candles make 33; the number itself is told by the text. The
        // back row, at y 150, comes first, so that nearer rows cover it. The cake comes after them
        // all: its upper edge is at -110 + 130 = 20, and it hides the feet of the front row, which
        // reaches down to 40 - 55 = -15.
        Sprite.Paint(Century, () =>
        [
            .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(12 - row, 42).Select(x => Pic("🕯️", x, 150 - row * 55, 110))),
            Box(0, -110, 560, 260, 40, "#FFC9DC", "#F79ABB"),
            Text("100", 190, 0, -110, 500, color: Color.White, weight: 800),
        ]);
        Sprite.Paint(Thousand, () => [Flat("card", 0, 0, 580, 360, "#FFE9A8", 60), Text("1,000", 185, 0, 0, 560, weight: 800)]);
        Sprite.Paint(World, () =>
        [
            Pic("🌍", 0, 0, 420),
            Pic("🪁", -190, 190, 190),
            Pic("🪁", 200, 170, 180),
            Pic("🪁", -210, -170, 170),
            Pic("🪁", 200, -190, 190),
        ]);
        // SouthPlate writes its S below the middle, at y -220. The turn of the spoon belongs to
        // that spot, so whoever moves the letter has to turn the spoon as well.
        Sprite.Paint(Spoon, () =>
        [
            SouthPlate(0, 0, 1),
            Pic("🥄", 0, 50, 290).Turned(-45),
        ]);
        // Handle, ring and hair are joined first and turned afterwards, so that they lean as one
        // brush. Turned one by one, each would spin round its own middle and they would come
        // apart.
        Sprite.Paint(InkBrush, () => [AsOne(Box(0, -90, 62, 380, 30, "#F0B56E", "#B97B45"), Box(0, 115, 84, 70, 10, "#E3E8F2", "#9AA6C4"), Cut("M -44 0 Q -70 -80 0 -160 Q 70 -80 44 0 Z", 10, "#2B3140", "#141821").At(0, 148)).Turned(24)]);
        // The dark oval lies at y 60, just on the pot's upper edge (-90 + 150), and so looks like
        // its opening. The brush comes last and stands in front.
        Sprite.Paint(Ink, () => [Flat("pot", 0, -90, 360, 300, "#2B3140", 60), Oval(0, 60, 300, 90, "#141821"), Pic(Brush, 90, 120, 380)]);
        // The lines of writing go down in steps of 85, from y 170 to -170. In i / 4 * 150 the
        // division is one of whole numbers: it gives 0 for the first four lines, which stay 330
        // wide, and 1 for the last, which ends at 180 like the end of a paragraph.
        Sprite.Paint(Paper, () =>
        [
            Flat("edge", 14, -14, 430, 570, "#A9B8CF", 16),
            Flat("sheet", 0, 0, 430, 570, "#FFFBEA", 16),
            .. Enumerable.Range(0, 5).Select(i => Flat("line", 0, 170 - i * 85, 330 - i / 4 * 150, 14, "#B9CBE0", 7)),
        ]);
        Color[] sparks = [Color.Red, Color.Yellow, Color.Green, Color.Blue, "#E87FA6", Color.Orange];
        // Twelve bars, each 15 degrees further, cross in the middle and make 24 rays. The dots lie
        // 30 degrees apart at a distance of 270, so they sit near the end of every second ray.
        // Their colour is two steps ahead of the bar's. Append stands outside SelectMany, so the
        // pale middle is drawn once, over all the crossings.
        Sprite.Paint(Fireworks, () =>
        [
            .. Enumerable.Range(0, 12).SelectMany(i => new[]
            {
                Box(0, 0, 22, 560, 11, sparks[i % 6].Fade(.75f)).Turned(i * 15),
                Oval(MathF.Cos(i * MathF.PI / 6) * 270, MathF.Sin(i * MathF.PI / 6) * 270, 48, 48, sparks[(i + 2) % 6]),
            }).Append(Oval(0, 0, 110, 110, "#FFF6C9")),
        ]);
        // Path data counts y downwards, as SVG does, while At and Box count it upwards. The fuse
        // starts at (-30, -150) and its path runs to (-20, 90), so it ends at (-50, -240), where
        // the spark waits. The stick comes before the body, which hides its upper part.
        Sprite.Paint(Rocket, () =>
        [
            Box(60, -110, 22, 380, 8, "#C99A5B", "#98602F"), Stroke("M 0 0 Q -50 40 -20 90", 10, "#5B4636").At(-30, -150), Pic("✨", -60, -245, 130),
            Box(0, 20, 170, 330, 24, "#F2554F", "#C8342F"), Box(0, 90, 170, 40, 0, "#FFD25E"), Box(0, -50, 170, 40, 0, "#FFD25E"), Cut("M 0 -110 L 120 60 H -120 Z", 14, "#FFD25E", "#EFA63A").At(0, 235),
        ]);
        Sprite.Paint(SpoonsShadow, () => [Oval(-40, -130, 480, 150, Color.Black), Pic("🥄", 60, 40, 430)]);
        // One sees the light through the trees that were cut out.
        Sprite.Paint(PrintsShadow, () => [.. new[] { -150f, 150 }.Select(x => Cut("M -130 -190 H 130 V 190 H -130 Z M -20 150 H 20 V 50 C 120 70 130 -50 75 -65 C 65 -150 -65 -150 -75 -65 C -130 -50 -120 70 -20 50 Z", 0, Color.Black).At(x, 0))]);
        Sprite.Paint(Way, () =>
        [
            Cut("M -280 -200 Q 0 -230 280 -200 Q 260 0 280 200 Q 0 180 -280 200 Q -260 0 -280 -200 Z", 10, "#F6DDA6", "#E5BD78"),
            .. new[] { (-190, -110), (-130, -60), (-70, -30), (-10, -50), (50, -60), (105, -20), (135, 40) }.Select(at => Oval(at.Item1, at.Item2, 34, 34, "#B5743C")),
            Pic("⛵", -180, 60, 190), Pic("❌", 160, 110, 120),
        ]);
        Sprite.Paint(Printed, () => [Flat("sheet", 0, 0, 560, 420, Color.White, 20), Text("FREE", 170, 0, 80, 540, weight: 800), Text("TEA", 170, 0, -90, 540, weight: 800)]);
        // The same sheet and words as Printed, but each word is mirrored. Both stand at x 0, so
        // mirroring turns the letters round without moving the words off the middle. Change the
        // layout in both pictures, or they no longer match.
        Sprite.Paint(Free, () =>
        [
            Flat("sheet", 0, 0, 560, 420, Color.White, 20),
            Text("FREE", 170, 0, 80, 540, weight: 800).Mirrored(),
            Text("TEA", 170, 0, -90, 540, weight: 800).Mirrored(),
        ]);
    }

    // On it the spoon turns to the south.
    static Node SouthPlate(float x, float y, float size) => AsOne(Flat("plate", 0, 0, 540, 540, "#D9A06B", 40), Oval(0, 20, 390, 390, "#F6E3B8"), Text("S", 110, 0, -220, 120, weight: 800)).Sized(size).At(x, y);

    const string InkBrush = "brush full of ink";

    /// <summary>
    /// Dyed is called while the program runs, so this can't be a const like the other names. The
    /// ink pot shows this dyed brush; InkBrush is another picture, put together from shapes.
    /// </summary>
    static readonly string Brush = Dyed("🖌️", "#2B3140");

    // They are nearly white.
    static readonly string Worm = Dyed("🐛", "#FBF3DF");

    // Red walls under curved roofs, and lanterns from house to house.
    static Node Lane(Mood hour, float zoom, params IEnumerable<IPiece?> with) => View(Place.Meadow, hour, zoom,
    [
        .. new[] { -1.35f, -.45f, .45f, 1.35f }.Select(x => Pic("red palace", x * 520 * zoom, -215 + 180 * zoom, 450 * zoom).Floating()),
        Stretched("scenery/cobbles", 0, -390, 1980, 400),
        .. Feasts.Lanterns(zoom * 60),
        .. with,
    ]);

    /// <summary>Panda with the bowl that he hasn't broken yet.</summary>
    static Node Carrier(float x, Pose pose = Pose.Carry, float size = 1.1f, float y = Ground) => pose == Pose.Carry ? Friend("panda", x, pose, size, y, Bowl)
        : AsOne(Friend("panda", x, pose, size, y), Pic(Bowl, x, y + 630 * size, 200 * size));

    /// <summary>
    /// The clock shows nine in the first panel and ten in the last but one, and Owl's words there
    /// depend on both. Carrier draws the bowl by itself when Panda isn't in the Carry pose: walking
    /// at size 1.05 on y -420, he has it at -420 + 630 * 1.05 = 241.5, over his head. The rainy
    /// street joins two moods with a bar, because evening and rain hold at once. In the last panel
    /// the fireworks get 0, .5 and 1 as their start, so they go off one after another.
    /// </summary>
    public Node V1() => Story(
        ([("owl happy", "So many of our things were invented in China!")],
            View(Place.Bedroom, Mood.Day, 1.5f, Clock(9, 0, 60, 320, 300), Friend("owl", -560, Pose.Read, 1.6f, -450), Friend("pip", 400, Pose.SleepInBed, 1.7f, -330))),
        ([("pip proud", "I can live without them. One whole day!")],
            View(Place.Bedroom, Mood.Day, 1.9f, Friend("pip", -60, Pose.Refuse, 2, -600).Feels(Feeling.Proud), Friend("owl", 620, Pose.Mouth, 1.2f, -400).Feels(Feeling.Surprised))),
        ([("owl", "Kites are more than two thousand years old. Goodbye, kite!")],
            View(Place.Hills, Mood.Day, 1.3f,
                Friend("owl", -560, Pose.Wave, 1.6f, -460).FacingRight(), Pic("🪁", -60, 130, 560).Moves(160, 280, .4f, 1.6f),
                Friend("pip", 560, Pose.Shoulders, 1.4f, -440).Feels(Feeling.Surprised))),
        ([("mum friendly", "Tea? From China!")],
            View(Place.Kitchen, Mood.Day, 1.5f, Friend("mum", -500, Pose.Explain, 1.35f, -480), Friend("pip", 640, Pose.Refuse, 1.6f, -480).Feels(Feeling.Surprised), TableEdge(-230), Pic("tea", 90, -10, 580).Floating())),
        ([("pip hungry", "Then I'll have noodles."), ("mei", "Sorry!")],
            View(Place.Kitchen, Mood.Day, 1.9f, Friend("pip", -560, Pose.Beg, 1.75f, -500).FacingRight().Feels(Feeling.Hungry), Friend("mei", 790, Pose.Point, 1.35f, -470), TableEdge(-230), Pic("🍜", -60, -10, 560).Floating().Moves(230, -10, 1.6f, .8f))),
        ([("pip", "I'm not sad. I'm writing a letter without paper.")],
            View(Place.LivingRoom, Mood.Day, 1.6f, Friend("white cat", 280, Pose.Stand, 2.5f, -400), Text("Dear Mum", 110, 300, -90, 480, weight: 800).Comes(.6f), Friend("pip", -500, Pose.Hold, 1.7f, -500, "🖊️").FacingRight())),
        ([("jun", "This folds because somebody in China was clever.")],
            Lane(Mood.Evening | Mood.Rain, 1.2f,
                Friend("jun", -400, Pose.Shelter, 1.25f, -440), Near("cloud", 430, 400, 620),
                AsOne(InRows(9, 3, 150, 150, 430, 130).Select(at => Pic("💧", at.X, at.Y, 100))),
                Friend("pip", 430, Pose.Head, 1.35f, -460).Feels(Feeling.Sad), Oval(430, -440, 620, 90, "#8FE0FF", "#3FA9F5"))),
        ([("pip worried", "Where's north?"), ("fox", "Ask a compass! Oh …")],
            View(Place.Forest, Mood.Evening, 1.5f, Pic("bamboo", -820, 60, 1000), Pic("bamboo", 880, 60, 1000), Friend("pip", -360, Pose.Head, 1.7f, -490), Friend("fox", 430, Pose.Hold, 1.55f, -480, Compass))),
        ([("zarir", "Tonight there'll be fireworks. Shall I tell them to stop?")],
            Lane(Mood.Evening, 1.5f, Friend("zarir", -330, Pose.Carry, 1.7f, -520, Rocket), Friend("pip", 480, Pose.Head, 1.5f, -470).Feels(Feeling.Scared))),
        ([("pip shouts", "No! I give up! What time is it?")],
            View(Place.Street, Mood.Day, 1.7f, Friend("pip", -330, Pose.Hold, 1.9f, -560, "🏳️"), Carrier(480, Pose.Walk, 1.05f, -420))),
        ([("owl laughs", "Ten o'clock. You got up at nine.")],
            View(Place.LivingRoom, Mood.Day, 1.8f, Clock(10, 0, 230, 100, 760), Friend("owl", -480, Pose.Point, 1.7f, -510).FacingRight(), Friend("pip", 760, Pose.SitOnTheGround, 1.4f, -330))),
        ([("pip happy", "Thank you, China!")],
            Lane(Mood.Night, 1.2f,
                Firework(-420, 300, 520, "#FF7A9C"), Firework(60, 330, 640, "#FFD25E", .5f), Firework(560, 290, 520, "#7FD8FF", 1),
                Friend("owl", -700, Pose.Hold, 1.25f, -430, "🪁"), Friend("pip", -260, Pose.Hold, 1.5f, -470, "🍜"), Friend("jun", 230, Pose.Shelter, 1.2f, -430), Carrier(680, Pose.Stand, 1, -420))));
}
