namespace Kestova.Camps;

/// <summary>P, Q, R, S, T: the queen's room is full of things. Robot picks them up, and under the last sock sits Pig.</summary>
public sealed partial class C1_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("P, Q, R, S, T", "🤖");

    public override Place[] Places =>
    [
        Place.Castle,
        Place.Castle,
        Place.Museum,
        Place.Garden,
        Place.Mountains,
        Place.Garden,
        Place.Castle,
        Place.Castle,
    ];

    public override string[] Hosts => ["mei", "mei", "pip", "zarir", "mei", "pip", "mei", queen];

    public override Word[] Words =>
    [
        new("pig", pig, "A pig! He's asleep in a sock.", "Who says oink?"),
        new("queen", queen, "The queen says hello. Bow!", "Q, q! Who has a crown?"),
        new("robot", "🤖", "Beep! Robot, pick it up!", "Who picks up our things?"),
        new("sock", sock, "One sock! Where is the other?", "I put it on my foot."),
        new("train", "🚂", "Choo, choo! All aboard!", "We can all ride in it."),
    ];

    public override Phrase[] Phrases => ["Pick up the sock.", ("Put it in the box.", "📦"), "Q is for queen."];

    const string queen = "👸🏻", pig = "🐷";
}
