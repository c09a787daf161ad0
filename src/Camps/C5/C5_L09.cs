using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A big sandcastle, a bigger wave, and what it leaves behind.</summary>
public sealed partial class C5_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A day at the beach", "🏖️");

    public override Place[] Places =>
    [
        Place.Beach,
        Place.Sea,
        Place.ShipDeck,
        Place.Island,
        Place.Beach,
        Place.Sea,
        Place.Beach,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "mouse", "fox", "panda"];

    public override Word[] Words =>
    [
        new("beach", "🏖️", "The beach has warm sand.", "Where can you walk without shoes?"),
        new("wave", Wave, "The wave comes out of the sea.", "It runs to your feet and runs away."),
        new("sandcastle", "sandcastle", "We build a sandcastle.", "Two friends, one bucket and a lot of sand!"),
        new("sun cream", "sun cream", "Sun cream is good for your skin.", "Fox's nose is red. What did he forget?"),
        new("swimsuit", Swimsuit, "Pip swims in her swimsuit.", "Pip can't swim in her dress. What does she need?"),
    ];

    public override Phrase[] Phrases => ["Let's build a sandcastle!", ("Pip has a shell.", "🐚")];

    public override Phrase[] Tale => ["The friends build a big sandcastle.", "A wave takes it away and leaves a beautiful shell at their feet."];

    const string Wave = "curling wave";

    // Pip's dress is pink.
    static readonly string Swimsuit = Dyed("🩱", "#4FB8F5");

    [ModuleInitializer]
    internal static void Paint()
    {
        // It comes from the right, and its crest falls over to the left.
        Sprite.Paint(Wave, () => [AsOne(
            Oval(-10, -195, 600, 110, "#8FE3EA", "#35A9C0"),
            Cut(
                "M -290 240 C -250 40 -190 -220 50 -240 C 200 -250 280 -140 236 -10 C 210 -76 130 -100 84 -50 C 30 10 110 170 295 240 Z",
                14, "#7FDDE8", "#1F8FB4"),
            Stroke("M -196 190 C -160 40 -120 -90 20 -120", 20, "#B9F1F4"),
            Stroke("M -110 210 C -90 110 -70 40 0 -10", 18, "#A2E6EE"),
            Stroke("M -226 60 C -170 -120 -80 -226 50 -232 C 190 -240 262 -140 236 -24", 20, Color.White),
            Oval(236, -10, 76, 76, Color.White, "#DDF4FF"),
            Oval(196, -40, 56, 56, Color.White, "#DDF4FF"),
            Oval(252, 50, 40, 40, Color.White, "#DDF4FF"),
            Oval(-200, -236, 120, 64, Color.White, "#DDF4FF"),
            Oval(-90, -246, 130, 70, Color.White, "#DDF4FF"),
            Oval(60, -246, 150, 76, Color.White, "#DDF4FF"),
            Oval(210, -236, 130, 64, Color.White, "#DDF4FF"),
            AsOne(Enumerable.Range(0, 9).Select(i => Oval(-280 + i * 66, -226 - i % 3 * 12, 90 + i % 2 * 34, 54, Color.White, "#DDF4FF")))).Mirrored()]);
        Sprite.Paint("starfish", () =>
        [
            .. Enumerable.Range(0, 5).Select(i => Box(0, 115, 130, 280, 65, "#FF9A5C", "#F0703A")).Select(Arm),
            Oval(0, 0, 190, 190, "#FF9A5C", "#F88448"),
            .. Enumerable.Range(0, 5).Select(i => Oval(0, 130, 34, 34, "#FFD2B0")).Select(Arm),
            Oval(-34, 12, 30, 38, Color.Ink),
            Oval(34, 12, 30, 38, Color.Ink),
            Stroke("M -28 28 Q 0 56 28 28", 10, "#7A2B22"),
        ]);

        static Node Arm(Node piece, int i) => Group("arm", 0, 0, 0, 0, piece).Turned(i * 72);
    }
}
