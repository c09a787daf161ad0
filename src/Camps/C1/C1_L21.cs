using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>K, L, M, N, O: the wind takes Pip's kite, and it lands on the nose of a sleeping cow.</summary>
public sealed partial class C1_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("K, L, M, N, O", "🪁");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Sea,
        Place.Beach,
        Place.Farm,
        Place.Farm,
        Place.Farm,
        Place.Kitchen,
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "pip", "fox", "fox", "pip"];

    public override Word[] Words =>
    [
        new("kite", "🪁", "There is my kite!", "It has a tail, and it flies. K, k!"),
        new("light", "💡", "Click! Now we can see.", "It's so dark! L, l, l!"),
        new("milk", "🥛", "Slurp! Thank you, Cow!", "Cow gives it to us. M, m!"),
        new("nose", ShowsHerNose, "Moo! That's my nose!", "It's wet, and it sniffs. N, n!"),
        new("orange", "🍊", "Fox, don't eat it now!", "It's round. O, o, o!"),
    ];

    const string ShowsHerNose = "Cow shows her nose";

    [ModuleInitializer]
    internal static void PaintHerNose() => Sprite.Paint(ShowsHerNose, 768, () => Group("", 0, 0, 500, 500,
        Pic("🐮", 20, 20, 440),
        Pic("💧", -30, -90, 70),
        Pic("💨", -185, -95, 120)));

    public override Phrase[] Phrases => [("Is this an M?", "blackboard M"), ("Yes, it is.", "👍"), "K is for kite.", ("I see an N.", "blackboard N")];

    static string Letter(Word word) => word.Text[..1].ToUpperInvariant();

    static Node Cow(float x, float y, float size, Pose pose = Pose.Stand) => Friend("🐮", x, pose, size, y);

    /// <summary>Whatever the wind brings lands there.</summary>
    static Node OnHerNose(Node cow, Sprite thing, float size = .5f) => cow.Behind(Pic(thing, 0, 0, 0), .14f, size);

    static Node Rail(float y) => AsOne(SideBySide(3, 790).Select(x => Near("fence", x, y, 800)));
}
