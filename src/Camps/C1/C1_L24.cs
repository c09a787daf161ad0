namespace Kestova.Camps;

/// <summary>The ABC train: all letters go on a trip to the sea.</summary>
public sealed partial class C1_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The ABC train", "🚂");

    public override Place[] Places =>
    [
        Place.Station,
        Place.Mountains,
        Place.Theatre,
        Place.River,
        Place.Sea,
        Place.Beach,
        Place.Beach,
        Place.Hills,
    ];

    public override string[] Hosts => ["fox", "mei", "mei", "fox", "mei", "fox", "mei", "fox"];

    public override Word[] Words =>
    [
        new("letter", "walking letter A", "I see a letter.", "Find all the letters."),
        new("wagon", "wagon", "The train has a wagon.", "Find all the wagons."),
        new("station", "station", "This is the station.", "Find all the stations."),
        new("song", Doing("pip", Pose.Sing), "I like the ABC song.", "Find all the songs."),
        new("train", "🚂", "I like the train.", "Find all the trains."),
    ];

    public override Phrase[] Phrases => ["What letter is it?", "I like the ABC song.", ("Bye-bye!", "👋")];

    // One word for each letter, from the lessons before.
    static readonly (string Word, Sprite Picture)[] alphabet =
    [
        ("Apple", "🍎"),
        ("Ball", "⚽"),
        ("Cat", "🐱"),
        ("Dog", "🐶"),
        ("Egg", "🥚"),
        ("Fish", "🐟"),
        ("Grapes", "🍇"),
        ("Horse", "🐎"),
        ("Ice cream", "🍦"),
        ("Juice", "🧃"),
        ("Kite", "🪁"),
        ("Light", "💡"),
        ("Milk", "🥛"),
        ("Nose", "👃"),
        ("Orange", "🍊"),
        ("Pig", "🐷"),
        ("Queen", "👸🏻"),
        ("Robot", "🤖"),
        ("Sock", "one sock"),
        ("Train", "🚂"),
        ("Umbrella", "☂️"),
        ("Van", "🚐"),
        ("Water", "🫗"),
        ("Fox", "🦊"),
        ("Yo-yo", "🪀"),
        ("Zebra", "🦓"),
    ];

    static Color Paint(int i) => Balloons.Colours[i % 6];

    /// <summary>A letter on its two legs; y is its middle.</summary>
    static Node Walker(char letter, float x, float size = 250, float y = -190, bool asleep = false) => LetterFriends.Letter(
        $"{letter}", x,
        Paint(letter - 'A'),
        size / 260, y: y - size * .73f, asleep: asleep);
}
