/*
 * Declares how the lesson presents itself: its cover, its words and phrases, and a place and a
 * host for each part.
 */
namespace Kestova.Camps;

/// <summary>How are you? A map leads to a new friend.</summary>
public sealed partial class C1_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How are you?", "😀");

    /// <summary>
    /// Places and Hosts run in step, eight entries each, in the order of the parts: the seventh,
    /// Meadow and owl, are the two that V7 passes to AskOnPages.
    /// </summary>
    public override Place[] Places =>
        [Place.Park, Place.Meadow, Place.LivingRoom, Place.Forest, Place.Theatre, Place.Forest, Place.Meadow, Place.Forest];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "pip", "fox", "owl", "pip"];

    public override Word[] Words =>
    [
        new("happy", "😀"),
        new("sad", "😢"),
        new("angry", "😠"),
        new("tired", "🥱"),
        new("hungry", "😋"),
        new("scared", "😱"),
        new("friend", Doing("pip", Pose.ShakeHands, with: "panda")),
        new("map", Map),
    ];

    public override Phrase[] Phrases => [("How are you?", "👋"), "I'm tired.", "Are you sad?", ("Nice to meet you!", "friend")];
}
