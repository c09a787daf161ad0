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

    const string Sandcastle = "sandcastle", SunCream = "sun cream";

    public override Word[] Words =>
    [
        new("beach", "🏖️"),
        new("wave", Wave),
        new("sandcastle", Sandcastle),
        new("sun cream", SunCream),
        new("swimsuit", Swimsuit),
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
        Sprite.Paint(Wave, 1024, () => Group("", 0, 0, 600, 600, Pic("🌊", 0, 10, 600).Mirrored(), Foam(20, -230, 560)));
        // Thick cream. Eyes, nose and mouth look out of it.
        Sprite.Paint("creamy face", 512, () => Group("", 0, 0, 600, 600, Dab(30, 165, 300), Dab(-175, -100, 130), Dab(235, -125, 160), Dab(10, -245, 150)));
        Sprite.Paint("creamy ears", 512, () => Group("", 0, 0, 600, 600, Dab(-165, 220, 190), Dab(250, 215, 200)));
        Sprite.Paint("dab of cream", 256, () => Group("", 0, 0, 220, 220, Dab(0, 0, 200)));
        Sprite.Paint("starfish", () =>
        [
            .. Enumerable.Range(0, 5).Select(i => Box(0, 115, 130, 280, 65, "#FF9A5C", "#F0703A")).Select(Arm),
            Oval(0, 0, 190, 190, "#FF9A5C", "#F88448"),
            .. Enumerable.Range(0, 5).Select(i => Oval(0, 130, 34, 34, "#FFD2B0")).Select(Arm),
            Oval(-34, 12, 30, 38, Color.Ink),
            Oval(34, 12, 30, 38, Color.Ink),
            Stroke("M -28 28 Q 0 56 28 28", 10, "#7A2B22"),
        ]);

        // It is round and stands in a peak, as it comes out of a tube.
        static Node Dab(float x, float y, float size) => Group("dab", x, y, 0, 0,
            Cut("M -96 24 C -104 -22 -66 -44 -42 -42 C -34 -76 -2 -66 10 -98 C 44 -80 44 -54 50 -42 C 88 -44 104 -8 94 26 C 84 62 44 64 22 54 C -8 78 -40 62 -50 56 C -80 60 -94 46 -96 24 Z", 16, Color.White, "#D5E3F5"),
            Stroke("M -50 2 Q 0 26 56 -4", 8, "#DCE8F7")).Sized(size / 200);

        static Node Arm(Node piece, int i) => Group("arm", 0, 0, 0, 0, piece).Turned(i * 72);
    }
}
