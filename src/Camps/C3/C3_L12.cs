/*
 * Holds what the lesson's activities share: its cover, places, hosts and words, and the helpers
 * that turn scenes to night. The activities read the word table by position and use the two
 * pictures painted here by name.
 */
namespace Kestova.Camps;

/// <summary>Pip can't sleep, and finds out who has breakfast at night.</summary>
public sealed partial class C3_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who is awake?", "🦉");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Forest,
        Place.Bedroom,
        Place.Hills,
        Place.Forest,
        Place.CampSite,
        Place.Garden,
        Place.Forest,
    ];

    /// <summary>
    /// Runs in step with Places, one entry for each activity: the seventh pair is Garden and mouse,
    /// as in V7.
    /// </summary>
    public override string[] Hosts => ["pip", "owl", "fox", "owl", "pip", "rabbit", "mouse", "owl"];

    const string Owl = "🦉", Bat = "🦇", Hedgehog = "🦔";

    public override Word[] Words =>
    [
        new("owl", Owl),
        new("bat", Bat),
        new("hedgehog", Hedgehog),
        new("dark", "place Night"),
        new("awake", "👀"),
        new("dream", "dream of a cake"),
    ];

    public override Phrase[] Phrases => ["The owl can see at night.", "Where is the bat?", ("In the tree.", "🌳"), ("I can't sleep.", "doing/bear/WakeUp")];

    public override Phrase[] Tale => ["Pip can't sleep and looks out.", "Owl, Bat and Hedgehog are having breakfast!", ("They sing her a song.", "owl")];

    /// <summary>
    /// V6 picks from this by index, so keep the order. The moon isn't among Words and brings its
    /// own picture.
    /// </summary>
    static readonly Word[] words =
    [
        Taught("owl", "The owl can see at night.", "Who says: Tu-whit, tu-whoo?"),
        Taught("bat", "It's the bat! It can fly in the dark.", "Who sleeps upside down?"),
        Taught("hedgehog", "It's the hedgehog! It's awake, too.", "Ouch! Don't touch it! Who has four little legs?"),
        new("moon", "🌕", "It's the moon, up in the dark sky.", "What is round and bright at night?"),
        Taught("dream", "Fox is asleep, and he's having a dream.", "What do you have when you're asleep?"),
    ];

    static Backdrop Night(Place place) => new(place, Mood.Night);

    /// <summary>
    /// Changes the backdrops in place and returns the same scene for chaining. Backdrops added
    /// later aren't touched.
    /// </summary>
    static Node AtNight(Node scene)
    {
        foreach (var landscape in scene.AllBelow<Backdrop>()) landscape.Mood = Mood.Night;
        return scene;
    }

    static Node Speaking(Node scene) => scene.Speaks(Bat, with: "mouse").Speaks(Hedgehog, with: "bear");

    /// <summary>
    /// Tints the node itself, not a copy. It needs a Picture; without one this throws.
    /// </summary>
    static Node Dark(Node thing)
    {
        thing.Get<Picture>()!.Color = "#6C7CB4";
        return thing;
    }

    /// <summary>
    /// A module initializer runs before other code of the assembly, so both names are known before
    /// a scene asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        static void Picture(string name, params Node[] pieces) => Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, pieces));

        Picture("cake in a cloud", Thinks("🎂", 0, 0, 490));
        Picture("dream of a cake", Friend("fox", 0, Pose.SleepInBed, .6f, -240), Thinks("🎂", 70, 120, 330));
    }
}
