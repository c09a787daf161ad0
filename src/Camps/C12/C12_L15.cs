using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip wants to live one day without anything that was invented in China. She lasts an hour. And Panda walks about with a porcelain bowl.</summary>
public sealed partial class C12_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Invented in China", "📜");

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

    public override string[] Hosts => ["pip", "mei", "grandma", "owl", "owl", "zarir", "jun", "bear", "pip"];

    public override Word[] Words =>
    [
        new("printing", Printing),
        new("porcelain", Bowl),
        new("silkworm", Silkworm),
        new("century", Century),
        new("thousand", Thousand),
        new("all over the world", World),
    ];

    public override Phrase[] Phrases => ["When was paper invented?", ("It was invented about two thousand years ago.", "📜"), "What was it used for?"];

    public override Phrase[] Tale => ["Pip tries one day without anything from old China: no paper, no kite, no tea.", "By ten o'clock she gives up."];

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
        Free = "free tea, backwards",
        PaperBoat = "paper boat", Fireworks = "burst of colours";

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
        Sprite.Paint(Spoon, () =>
        [
            Flat("plate", 0, 0, 540, 540, "#D9A06B", 40),
            Oval(0, 0, 380, 380, "#F6E3B8"),
            Pic("🥄", 0, 0, 400),
            Text("S", 110, 0, -225, 120, weight: 800),
        ]);
        Sprite.Paint(Ink, () => [Flat("pot", 0, -90, 360, 300, "#2B3140", 60), Oval(0, 60, 300, 90, "#141821"), Pic("🖌️", 90, 120, 380)]);
        Sprite.Paint(Paper, () =>
        [
            Flat("edge", 14, -14, 430, 570, "#A9B8CF", 16),
            Flat("sheet", 0, 0, 430, 570, "#FFFBEA", 16),
            .. Enumerable.Range(0, 5).Select(i => Flat("line", 0, 170 - i * 85, 330 - i / 4 * 150, 14, "#B9CBE0", 7)),
        ]);
        Color[] sparks = [Color.Red, Color.Yellow, Color.Green, Color.Blue, "#E87FA6", Color.Orange];
        Sprite.Paint(Fireworks, () =>
        [
            .. Enumerable.Range(0, 12).SelectMany(i => new[]
            {
                Box(0, 0, 22, 560, 11, sparks[i % 6].Fade(.75f)).Turned(i * 15),
                Oval(MathF.Cos(i * MathF.PI / 6) * 270, MathF.Sin(i * MathF.PI / 6) * 270, 48, 48, sparks[(i + 2) % 6]),
            }).Append(Oval(0, 0, 110, 110, "#FFF6C9")),
        ]);
        Sprite.Paint(Free, () =>
        [
            Flat("sheet", 0, 0, 560, 420, Color.White, 20),
            Text("AET", 170, 0, 80, 540, weight: 800),
            Text("EERF", 170, 0, -90, 540, weight: 800),
        ]);
    }

    // They are nearly white.
    static readonly string Worm = Dyed("🐛", "#FBF3DF");

    static Node Kitchen(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, with);

    // Red walls under curved roofs, and lanterns from house to house.
    static Node Lane(Mood hour, float zoom, params IEnumerable<IPiece?> with) => View(Place.Meadow, zoom, hour,
    [
        Pic("red palace", -760, 70, 560).Floating(), Pic("red palace", 760, 70, 560).Floating(), Pic("red palace", -270, 90, 600).Floating(), Pic("red palace", 290, 90, 600).Floating(),
        Box(0, -420, 2000, 360, 0, "#D9CDBB", "#B9AB95"),
        Stroke("M -960 0 Q -480 90 0 0 Q 480 90 960 0", 8, "#7A4E2C").At(0, 470), .. new[] { -720, -240, 240, 720 }.Select(x => Pic("🏮", x, 370, 170).Floating().Wobbles(6, .3f)),
        .. with,
    ]);

    /// <summary>Panda with the bowl that he hasn't broken yet.</summary>
    static Node Carrier(float x, Pose pose = Pose.Carry, float size = 1.1f, float y = Ground) => pose == Pose.Carry ? Friend("panda", x, pose, size, y, Bowl)
        : AsOne(Friend("panda", x, pose, size, y), Pic(Bowl, x, y + 630 * size, 200 * size).Floating());

    static Node Rain(float x) => Group("cloud",
        x, 330, 0, 0,
        Pic("☁️", 0, 40, 480),
        Pic("💧", -120, -110, 80),
        Pic("💧", 0, -160, 80),
        Pic("💧", 120, -100, 80));

    public Node V1() => Story(
        ([("owl happy", "So many of our things were invented in China!")],
            Page(Place.Bedroom, Friend("owl", -300, Pose.Read, 1.35f), Friend("pip", 340, Pose.WakeUp, 1.2f))),
        ([("pip proud", "I can live without them. One whole day!")],
            Page(Place.Bedroom,
                Friend("pip", 0, Pose.Refuse, 1.45f).Feels(Feeling.Proud),
                Friend("mum", 560, Pose.Hold, 1, holds: "tea"),
                Friend("owl", -560, Pose.Hold, 1.1f, holds: "🪁"))),
        ([("owl", "Kites are more than two thousand years old. Goodbye, kite!")],
            Page(Place.Garden,
                Friend("owl", -420, Pose.PointUp, 1.3f).FacingRight(), Pic("🪁", -60, 250, 380),
                Friend("pip", 400, Pose.Shoulders, 1.25f).Feels(Feeling.Surprised))),
        ([("mum friendly", "Tea? From China!")],
            Kitchen(Friend("mum", -560, Pose.Explain, 1.15f), Pic("tea", 40, -130, 640), Friend("pip", 620, Pose.Refuse, 1.3f).Feels(Feeling.Surprised))),
        ([("pip hungry", "Then I'll have noodles."), ("mei", "Sorry!")],
            Kitchen(Friend("pip", -560, Pose.Beg, 1.35f).FacingRight().Feels(Feeling.Hungry), Friend("mei", 660, Pose.Pull, 1.2f).AtIt(), Pic("🍜", -60, -150, 620).Moves(160, -150, 1.6f, .8f))),
        ([("pip", "I'm not sad. I'm writing a letter without paper.")],
            Page(Place.LivingRoom, Friend("white cat", 300, Pose.Stand, 1.9f), Text("Dear Mum", 92, 300, -170, 420, weight: 800).Comes(.6f), Friend("pip", -420, Pose.Hold, 1.4f, holds: "🖊️").FacingRight())),
        ([("jun", "This folds because somebody in China was clever.")],
            Lane(Mood.Day, 1.2f,
                Friend("jun", -460, Pose.Shelter, 1.2f),
                Rain(320),
                Friend("pip", 320, Pose.Head, 1.25f).Feels(Feeling.Sad),
                Pill("wet", 320, -370, 500, 60, "#9FD4F5"))),
        ([("pip worried", "Where's north?"), ("fox", "Ask a compass! Oh …")],
            Page(Place.Forest, Pic("bamboo", -800, 60, 800).Floating(), Pic("bamboo", 860, 60, 800).Floating(), Friend("pip", -260, Pose.Head, 1.35f), Friend("fox", 430, Pose.Hold, 1.2f, holds: Compass))),
        ([("zarir", "Tonight there'll be fireworks. Shall I tell them to stop?")],
            Lane(Mood.Day, 1.4f,
                Friend("zarir", -260, Pose.Carry, 1.35f, holds: "🚀"),
                Friend("pip", 420, Pose.Head, 1.2f).Feels(Feeling.Scared))),
        ([("pip shouts", "No! I give up! What time is it?")],
            Lane(Mood.Day, 1.1f, Friend("pip", -100, Pose.Hold, 1.5f, holds: "🏳️"), Carrier(560, Pose.Walk))),
        ([("owl laughs", "Ten o'clock. You got up at nine.")],
            Page(Place.LivingRoom,
                Clock(10, 0, 300, 130, 560),
                Friend("owl", -340, Pose.Point, 1.4f).FacingRight(),
                Friend("pip", 780, Pose.SitOnTheGround, 1))),
        ([("pip happy", "Thank you, China!")],
            Lane(Mood.Night, 1.2f,
                Pic(Fireworks, -560, 240, 460),
                Pic(Fireworks, 560, 240, 480).Comes(.8f),
                Friend("owl", -660, Pose.Hold, 1, holds: "🪁"),
                Friend("pip", -260, Pose.Hold, 1.2f, holds: "🍜"),
                Friend("jun", 200, Pose.Shelter, 1.05f),
                Carrier(640, Pose.Stand))));
}
