using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Wind in the castle! The dragon catches what flies out of the window.</summary>
public sealed partial class C3_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The princess and the dragon", "🐉");

    public override Place[] Places =>
    [
        Place.Castle,
        Place.Castle,
        Place.Circus,
        Place.Castle,
        Place.Castle,
        Place.Castle,
        Place.Castle,
        Place.Theatre,
    ];

    public override string[] Hosts => ["pip", "pip", "zarir", "mouse", "owl", "fox", "rabbit", "pip"];

    public override Word[] Words =>
    [
        new("princess", picture, "The princess lives in the castle.", "Who lives in the castle?"),
        new("dragon", "🐉", "The dragon is green, and it can fly.", "Who is green, and can fly?"),
        new("crown", "👑", "The crown is for her head.", "What is for her head?"),
        new("ring", "💍", "The ring is for her finger.", "What is for her finger?"),
        new("wand", "🪄", "One, two, three! The wand can do magic.", "What can do magic?"),
        new("castle", "🏰"),
    ];

    public override Phrase[] Phrases => ["Where is my crown?", ("Here it is.", "crown"), ("I can catch it!", "doing/mei/Catch/👑")];

    public override Phrase[] Tale => ["Wind in the castle!", "The princess's things fly out of the window, and the dragon catches them for her."];

    const string girl = "👧🏻", picture = "princess of the castle", queen = "queen of the castle";

    static Node Princess(float x,
        Pose pose = Pose.Stand, float size = 1, Sprite? holds = null,
        bool crowned = true, float y = Ground) => Friend(girl, x, pose, size, y, holds, crowned ? "👑" : null).Dressed("#9B7BE0");

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(picture, () => [Friend(girl, 0, Pose.Wave, 1.02f, -290, wears: "👑").Dressed("#9B7BE0")]);
        Sprite.Paint(queen, () => [Friend("mum", 0, Pose.Stand, .78f, -290, wears: "👑").Dressed("#E5484D")]);
        Sprite.Paint("pig with a crown", 512, () => Group("", 0, 0, 500, 500, Pic("🐖", 0, -60, 400), Pic("👑", -105, 130, 170).Turned(8)));
        Sprite.Paint("cream", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(0, -10, 400, 300, "#FFFFFF", "#FFF1DC"),
            Scenic.Oval(-130, -110, 110, 170, "#FFFFFF", "#FFF1DC"),
            Scenic.Oval(90, -150, 90, 190, "#FFFFFF", "#FFF1DC"),
            Pic("🍓", 120, 60, 100)));
    }
}
