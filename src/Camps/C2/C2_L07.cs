namespace Kestova.Camps;

/// <summary>Bedtime at the zoo: w to z.</summary>
public sealed partial class C2_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Zzz at the zoo", "💤");

    public override Place[] Places =>
    [
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Bedroom,
        Place.Night,
        Place.Zoo,
    ];

    public override string[] Hosts => ["owl", "owl", "owl", "mei", "owl", "mei", "owl", "owl"];

    public override Word[] Words =>
    [
        new("zoo", "zoo"),
        new("wolf", Doing(Wolf, Pose.Sit)),
        new("worm", "🪱"),
        new("watch", "⌚"),
        new("yawn", "mei yawns"),
    ];

    public override Phrase[] Phrases => ["It's a wolf.", ("Good night, zebra!", "🦓"), ("Small w, small x.", "blackboard w x")];
}
