/*
 * Supplies what Lesson asks for through its overrides: cover, places, hosts, words and phrases.
 * The emoji constants and Vet are shared with the scenes in the rest of the class.
 */
namespace Kestova.Camps;

/// <summary>The vet comes to see the pets: q to v.</summary>
public sealed partial class C2_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Quiet, the vet is here!", "🐢");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Park,
        Place.Garden,
        Place.Street,
        Place.Laboratory,
        Place.Playground,
        Place.Hospital,
        Place.Bathroom,
    ];

    public override string[] Hosts => ["rabbit", "jun"];

    const string Rabbit = "🐰", TheSnake = "🐍", Snail = "🐌", Turtle = "🐢", TheVet = "👩🏻‍⚕️";

    public override Word[] Words =>
    [
        new("pet", "🐾"),
        new("rabbit", Rabbit),
        new("snake", TheSnake),
        new("snail", Snail),
        new("turtle", Turtle),
        new("vet", TheVet),
    ];

    public override Phrase[] Phrases => ["I have a turtle.", "Do you have a pet?", "It's a snake."];

    /// <summary>
    /// Scenes should make her here, as this is where she gets her voice. Friend has to return a
    /// node with an Actor, or setting the voice throws.
    /// </summary>
    static Node Vet(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null)
    {
        var vet = Friend(TheVet, x, pose, size, y, holds);
        vet.Get<Actor>()!.Voice = "mum";
        return vet;
    }
}
