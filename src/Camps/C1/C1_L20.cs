using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox goes shopping, and his list has only first letters: F, G, I, J. Horse has to guess.</summary>
public sealed partial class C1_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("F, G, H, I, J", "🐟");

    public override Place[] Places =>
    [
        Place.Shop,
        Place.Market,
        Place.Classroom,
        Place.Street,
        Place.Shop,
        Place.Beach,
        Place.Beach,
        Place.Market,
    ];

    public override string[] Hosts => ["fox", "fox", "pip", "fox", "fox", "pip", "fox", "fox"];

    public override Word[] Words =>
    [
        new("fish", "🐟", "F, f, fish! Fox likes fish.", "It swims in the river."),
        new("grapes", "🍇", "G, g, grapes! Small and purple.", "They are round and purple."),
        new("horse", horse, "H, h, horse! He carries my bag.", "He has four legs."),
        new("ice cream", "🍦", "I like ice cream. Brr!", "Brr! It's so cold!"),
        new("juice", "🧃", "J, j, juice! One for you.", "You drink it."),
    ];

    public override Phrase[] Phrases => [("What letter is it?", "❓"), ("It's a G.", "blackboard G"), "J is for juice.", "I like ice cream."];

    const string horse = "🐎";

    static string LetterOf(Word word) => $"{char.ToUpperInvariant(word.Text[0])}";

    static string Is(Word word) => $"{LetterOf(word)} is for {word.Text}.";

    static readonly Color[] colours = [Color.Blue, Color.Purple, "#B9744A", Color.Orange, Color.Green];

    /// <summary>Water, or what has melted, lies on the ground.</summary>
    static Node Pool(float x, float y, float width, Color color) => AsOne(Oval(x, y, width, width * .2f, color, color.Darker(.18f)), Oval(x - width * .2f, y + width * .035f, width * .28f, width * .04f, "#FFFFFFA0"));

    static readonly Color water = "#8FD6F8", cream = "#FFEBC4";

    public Node V2() => TellAndAsk(Words.Retold(
        ("F, f, fish! Bear likes fish.", "It swims in the river."),
        ("G, g, grapes! Small and purple.", "They are round and purple."),
        ("H, h, horse! He carries my bag.", "He has four legs."),
        ("I like ice cream. Brr!", "Brr! It's so cold!"),
        ("J, j, juice! One for you.", "You drink it.")),
    [
        // It is as long as he is.
        View(new(Place.River), 1.4f, 0, 40,
            Friend("bear", -70, Pose.Cheer, .92f, -400).Feels(Feeling.Happy),
            Pool(230, -370, 560, water),
            Pic("🐟", 230, -180, 430).Turned(12).Turns(22, .2f, .3f).Turns(2, .5f, .3f).Turns(14, .8f, .3f).Floating()),
        View(new(Place.Garden), 1.8f, -400, 0,
            Friend("mouse", -130, Pose.Eat, .95f, -420, "🍇"),
            Near("bough", 250, 200, 800),
            Pic("🍇", 190, -40, 500).Floating()),
        // There is always room for one more.
        View(new(Place.Mountains), 1.3f, 0, 60,
            AsOne(
                Pic(horse, 0, -120, 640),
                Pic("🎒", 70, -35, 230),
                Pic("🎩", -165, 210, 190).Comes(.9f)).At(900, -20).Moves(50, -20, .1f, .7f)),
        View(new(Place.Snow), 1.5f, 0, 60,
            Pic("🍦", 160, -130, 580).Floating(),
            Friend("rabbit", -150, Pose.Hug, 1.05f, -420).Trembles(.3f)),
        View(new(Place.Beach, Mood.Evening), 1.4f, 0, 40,
            Pic("🧃", 230, -140, 580).Floating(),
            Friend("pip", -120, Pose.Drink, 1.05f, -410, "🧃"))
    ],
    [
        // He rides it, and the grapes are her bed.
        View(Place.River, 1.3f, Mood.Day, Group("ride", 0, -120, 0, 0, Friend("bear", 20, Pose.Sit, .95f, 60).Feels(Feeling.Laughs), Pic("🐟", 0, -30, 760)).Bobs(0, 70, .3f).Bobs(0, 70, 1), Near("swell", 0, -370, 1200)),
        View(Place.Garden, 1.5f, Mood.Evening, Pic("🍇", 0, -110, 720).Floating().Wobbles(4, .8f), Friend("mouse", -30, Pose.Sleep, 1, 110).Floating(), Pic("💤", 230, 330, 160).Floating().Comes(.5f)),
        View(Place.Street, 1.3f, Mood.Day, AsOne([Pic(horse, 0, -40, 800), .. new[] { (-190f, -368f), (-88, -376), (62, -338), (155, -344) }.Select((hoof, i) => Pic("👟", hoof.Item1, hoof.Item2, 170).Floating().Comes(.2f + i * .3f))]).Bobs(0, 50, 1.5f)),
        View(Place.Snow, 1.4f, Mood.Snow, Pic("🍦", 130, -80, 760).Floating().Wobbles(3, .2f, .1f).Wobbles(3, .7f, .1f),
            Pic("woolly-hat", 130, 800, 330).Floating().Moves(130, 270, 1, .5f), Friend("penguin", -230, Pose.Cheer, 1.1f, -400).Trembles()),
        View(Place.Beach, 1.4f, Mood.Night, Pic("🧃", 160, -90, 740).Floating().Moves(160, -270, .3f, 1.6f).Grows(.45f, .3f, 1.6f), Friend("pip", -200, Pose.Drink, 1.5f, -410, "🧃").Feels(Feeling.Yummy)),
    ]);
}
