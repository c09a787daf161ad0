using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Letters from a to g and their sounds, and things that fly through the air.</summary>
public sealed partial class C2_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Catch the ball, bear!", "🥎");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.Playground,
        Place.Park,
        Place.LivingRoom,
        Place.Meadow,
        Place.Beach,
        Place.ShipDeck,
        Place.Playground,
    ];

    public override string[] Hosts => ["owl", "fox", "mouse"];

    public override Word[] Words =>
    [
        new("big letter", "🔠"),
        new("small letter", "🔡"),
        new("throw", Doing("jun", Pose.Throw)),
        new("catch", Doing("mei", Pose.Catch)),
        new("mouse", "🐭"),
    ];

    public override Phrase[] Phrases => [("Catch the ball, bear!", "doing/bear/Catch/⚽"), ("Big A, small a.", "blackboard A a")];

    static readonly Color[] inks = [Color.Red, Color.Blue, Color.Orange, Color.Green, Color.Purple, "#1FA3B8", "#E0559A"];

    // As thick as a toy of wood: "toy letter A".
    [ModuleInitializer]
    internal static void PaintTheLetters() => Sprite.Paint("toy letter", 768, letter =>
    {
        const int layers = 9;
        var ink = inks[(char.ToLowerInvariant(letter[0]) - 'a') % inks.Length];
        return Group("", 0, 0, 500, 500, Enumerable.Range(0, layers + 1).Select(i =>
            Layer((layers - i) * 4 - 14, (i - layers) * 4, i == layers ? ink.Lighter(.12f) : ink.Darker(.28f))));

        // Two of them are written in another way than they are printed.
        Node Layer(float x, float y, Color color) => letter switch
        {
            "a" => Scenic.Stroke("M -12 -70 A 78 78 0 1 0 -11 -70 Z M 72 -68 V 84", 78, color).At(x, y),
            "f" => Scenic.Stroke("M 78 -142 C 60 -200 -38 -196 -38 -96 V 84 M -96 -50 H 56", 72, color).At(x, y),
            _ => Text(letter, 440, x, y + 34, 700, 760, color, weight: 800),
        };
    });

    /// <summary>A letter so large that one can sit on it.</summary>
    static Node Giant(string letter, float x, float y, float size) => Pic($"toy letter {letter}", x, y, size).Floating();
}
