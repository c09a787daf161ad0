namespace Kestova.Camps;

/// <summary>Grandma's big doll opens, and there is a small doll in it, and another, and another. In the last one there is a tiny sweet.</summary>
public sealed partial class C4_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The doll in the doll", "🪆");

    public override Place[] Places => [Place.LivingRoom, Place.Room, Place.Garden, Place.Street, Place.Zoo, Place.Snow, Place.Night, Place.Snow];

    public override string[] Hosts => ["grandma", "mei", "fox", "jun", "mei", "grandma", "owl", "mouse"];

    public override Word[] Words =>
    [
        new("big", "big elephant", "The elephant is big.", "He has large ears and a long nose. Who is so big?"),
        new("tiny", "tiny ant", "The ant is tiny.", "I can hardly see it. Who is so tiny?"),
        new("long", "long snake", "The snake is long.", "It has no legs. Who is so long?"),
        new("short", "short caterpillar", "The caterpillar is short.", "It's green, and it has a lot of feet. Who is so short?"),
        new("tall", "tall giraffe", "The giraffe is tall.", "She can look over the house. Who is so tall?"),
    ];

    public override Phrase[] Phrases => ["The giraffe is tall.", ("How many tiny stars are there?", "✨")];

    public override Phrase[] Tale => ["Grandma's big doll opens.", "There is a small doll in it, and another, and another.", "In the last one there is a tiny sweet."];
}
