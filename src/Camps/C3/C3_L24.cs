/*
 * Gives the lesson its cover, places, hosts, words, phrases and tale through properties that build
 * a new value at each read. Paint stands apart from them: it registers three drawings under names,
 * so that they can be used like any other sprite.
 */
namespace Kestova.Camps;

/// <summary>A farewell party, at which Fox feeds his friends with closed eyes.</summary>
public sealed partial class C3_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Ice cream for everyone!", "🍦");

    public override Place[] Places => [Place.Party, Place.Park, Place.Garden, Place.Beach, Place.Party, Place.Meadow, Place.Playground, Place.Party];

    public override string[] Hosts => ["fox", "zarir", "fox", "bear", "owl", "panda", "mei", "pip"];

    public override Word[] Words =>
    [
        new("lick", "👅"),
        new("funny", "🤪"),
        new("together", Doing("mei", Pose.Hug, with: "jun")),
        new("enough", "✋"),
    ];

    public override Phrase[] Phrases => [("Dog doesn't want a carrot!", "🥕"), "Where is my ice cream?", ("I can read!", "📖")];

    public override Phrase[] Tale => ["A farewell party.", "Fox feeds the friends with his eyes closed.", "Cat gets a banana, Dog a fish.", "How funny!"];

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the three names are
    /// known by the time a picture asks for them. It has to stay static and without parameters.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Its ice cream is gone.
        static Node Cone() => Group("", 0, 0, 500, 500,
            Cut("M -90 60 L 0 -230 L 90 60 Z", 16, "#F3B868", "#D08A3C").Turned(180),
            Scenic.Box(0, 75, 220, 60, 20, "#F8CB85", "#E0A050"));
        Sprite.Paint("empty cone", 512, Cone);
        // Only the cone inside is turned; the group around it stays upright.
        Sprite.Paint("cone upside down", 512, () => Group("", 0, 0, 500, 500, Cone().Turned(180)));
        Sprite.Paint("pink drop", 512, () => Group("", 0, 0, 500, 500,
            Scenic.Oval(0, -150, 480, 130, "#FFC3D9", "#F59AB9"),
            Scenic.Oval(0, 0, 340, 320, "#FFD3E4", "#F9A3C3"),
            Scenic.Oval(-70, 70, 80, 60, "#FFF0F6")));
    }
}
