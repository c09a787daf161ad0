namespace Kestova.Camps;

/// <summary>Knock, knock! A, B, C, D and E stand at the door, and each has brought a present.</summary>
public sealed partial class C1_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A, B, C, D, E", "🍎");

    public override Place[] Places =>
        [Place.LivingRoom, Place.Playground, Place.Room, Place.Park, Place.Classroom, Place.Garden, Place.Street, Place.Party];

    public override string[] Hosts => ["pip", "fox", "pip", "fox", "fox", "pip", "fox", "pip"];

    public override Word[] Words =>
    [
        new("apple", "🍎"),
        new("ball", "⚽"),
        new("cat", "🐱"),
        new("dog", "🐶"),
        new("egg", "🥚"),
    ];

    public override Phrase[] Phrases => ["A is for apple.", ("Is it a B?", "blackboard B"), ("You are right.", "👍"), ("No, it isn't!", "👎")];

    static readonly (string Letter, string Word, Sprite Picture, Color Colour, string Voice)[] letters =
    [
        ("A", "apple", "🍎", Color.Red, "panda"), ("B", "ball", "⚽", Color.Blue, "bear"), ("C", "cat", "🐱", Color.Orange, "rabbit"),
        ("D", "dog", "🐶", Color.Green, "fox"), ("E", "egg", "🥚", Color.Purple, "mei"),
    ];

    /// <summary>On the ground stands more than a head.</summary>
    static Sprite Whole(Sprite picture) => picture.Name switch { "🐱" => "🐈", "🐶" => "🐕", _ => picture };
}
