/*
 * Supplies one lesson with its data, from cover and hosts to words, phrases and tale, and
 * registers composite pictures for it. Paint puts each picture together from sprites that are
 * asked for by name, and as a module initializer it runs before other code of the module needs
 * them. A word refers to its picture by name alone, so a constant such as SittingLion has to match
 * a registered name exactly.
 */
namespace Kestova.Camps;

/// <summary>Monkey swings from tree to tree. The last bridge has teeth!</summary>
public sealed partial class C3_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Through the jungle", "🌴");

    public override Place[] Places => [Place.Jungle, Place.River, Place.Jungle, Place.River, Place.Jungle, Place.Jungle, Place.Jungle, Place.Jungle];

    public override string[] Hosts => ["pip", "fox", "owl", "pip", "rabbit", "bear", "mouse", "🐵"];

    const string SittingLion = "lion sits", TheParrot = "🦜", Jungle = "place Jungle";

    public override Word[] Words =>
    [
        new("lion", SittingLion),
        new("giraffe", "🦒"),
        new("hippo", "🦛"),
        new("crocodile", "🐊"),
        new("parrot", TheParrot),
        new("jungle", Jungle),
    ];

    public override Phrase[] Phrases => ["I can see a giraffe.", "Where is the crocodile?", ("In the river.", "🏞️"), "Can a hippo run?"];

    public override Phrase[] Tale => ["Monkey swings from tree to tree to visit Parrot.", "There is only the river now, and a bridge.", "The bridge has teeth!"];

    static Node Pond(float x, float y, float width, float height) => Oval(x, y, width, height, "#58BFFF", "#3FA6EE");

    [ModuleInitializer]
    internal static void Paint()
    {
        // Pieces are placed in a 500 by 500 frame with its middle at 0, 0, so y runs from -250 to
        // 250, upwards.
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));

        Picture("lion holds a plate", Pic("lion holds", 0, 0, 500), Pic("plain-bowl", -10, -145, 200), Pic("🍖", -12, -92, 125));
        Picture("giraffe eats leaves", Pic("giraffe stands talking", 30, 0, 500), Pic("🌿", -120, 90, 130));
        Picture("hippo splashes", Pic("splash", 0, -90, 500), Pic("hippo jumps", 0, 30, 400));
        Picture("crocodile snaps", Pic("crocodile stands talking", 0, 0, 500));
        Picture("parrot sings", Pic("parrot laughs", 30, -30, 430), Pic("🎶", -170, 160, 170));
    }
}
