/*
 * Holds what the exercises about January to June have in common: the words and phrases, the
 * painted calendar leaves, and the helpers that set a month's scene. Paint runs by itself when the
 * program's module is loaded, and later Month, Where and Grown find leaf, place and decoration by
 * the English name of the month. That name must be spelled alike in all of them. V5, where May and
 * June are traced, is built here from the same helpers.
 */
namespace Kestova.Camps;

/// <summary>Pip makes a birthday calendar. Whoever has a birthday has a cake, and Panda is hiding nearby, in every month.</summary>
public sealed partial class C5_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("January to June", "🧧");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Party,
        Place.Kitchen,
        Place.Classroom,
        Place.Paper,
        Place.River,
        Place.Hills,
        Place.Party,
    ];

    public override string[] Hosts => ["pip", "mei", "panda", "rabbit"];

    /// <summary>
    /// V5 takes May and June by their places, 4 and 5. A word put in before them would make it
    /// trace the wrong months, so add new ones at the end.
    /// </summary>
    public override Word[] Words =>
    [
        Month("January", "January is cold, and it snows.", "Which month is white and cold?"),
        Month("February", "In February we get red envelopes.", "There's a red envelope under my pillow. Which month is it?"),
        Month("March", "In March the first plants come up.", "Something green is coming out of the ground. Which month is it?"),
        Month("April", "In April we need an umbrella.", "My umbrella is wet again. Which month is it?"),
        Month("May", "In May there are tulips in the garden.", "Every bee has its own tulip. Which month is it?"),
        Month("June", "In June we row the dragon boats.", "The drums say: Row, row, row! Which month is it?"),
        new("month", "📅"),
    ];

    public override Phrase[] Phrases => ["My birthday is in February.", ("When is your birthday?", "🎂")];

    public override Phrase[] Tale => ["Pip makes a birthday calendar.", "Panda hides at every party.", "His birthday is in every month, because he likes cake."];

    /// <summary>
    /// The key under which Paint stores May's leaf with a label on it; asking for the picture takes
    /// exactly this text.
    /// </summary>
    const string BearsMay = "May with Bear's name";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so nobody calls it by
    /// hand. For that it must stay static, without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Months.Paint("January", "#7FA6DA", "#DCEBFB", () =>
        [
            Oval(0, -250, 700, 260, Color.White, "#DDE9F8"),
            Pic("❄️", 0, 30, 270),
            Pic("❄️", -190, 110, 80),
            Pic("❄️", 195, 80, 90),
        ]);
        // The envelope comes last because it overlaps the lanterns: they reach in to 180 - 75 =
        // 105, and it reaches out to 160.
        Months.Paint("February", "#FFD98A", "#FFB35C", () =>
        [
            Pic("🏮", -180, 70, 150),
            Pic("🏮", 180, 70, 150),
            Pic("🧧", 0, -10, 320),
        ]);
        Months.Paint("March", "#BFE6FF", "#F3FBFF", () =>
        [
            Oval(0, -230, 760, 300, "#A9744B", "#7A4E2E"),
            Pic("🌱", 0, 20, 300),
        ]);
        Months.Paint("April", "#8195B0", "#C3D0E0", () =>
        [
            Box(0, -180, 520, 90, 0, "#6F9FC4"),
            Pic("☔", 0, -5, 350),
        ]);
        Months.Paint("May", "#6CC3F7", "#E4F5FF", Tulips);
        Months.Paint("June", "#FFE6A3", "#FFF6DC", () =>
        [
            Box(0, -130, 520, 170, 0, "#4DB0EE", "#2C86D0"),
            Pic("dragon-boat", 0, 0, 440),
        ]);
        // The leaf itself is fetched with Months.Picture, so a change to May's picture shows here
        // too. Label and letters are both turned by 6; turn one alone and the writing leaves its
        // label.
        Sprite.Paint(BearsMay, () =>
        [
            Pic(Months.Picture("May"), 0, 0, 600),
            Box(0, 40, 380, 140, 40, Color.White).Turned(6),
            Text("BEAR", 130, 0, 40, 500, 150, Color.Red, weight: 800).Turned(6),
        ]);

        // The biggest tulip is last and stands in front of the two beside it.
        static IEnumerable<Node> Tulips() =>
        [
            Box(0, -170, 520, 110, 0, Views.Grass),
            Pic("🌷", -140, -30, 230),
            Pic("🌷", 140, -30, 230),
            Pic("🌷", 0, -10, 290),
        ];
    }

    /// <summary>
    /// The name is also the key of the picture, so a month needs its leaf in Paint as well as its
    /// line in Words.
    /// </summary>
    static Word Month(string name, string sentence, string question) => new(name, Months.Picture(name), sentence, question);

    /// <summary>A month as one lives in it: its place, its weather, and its leaf of the calendar in a corner.</summary>
    static Node In(string month, float zoom, float x, params IEnumerable<IPiece?> with) => View(Where(month), zoom, x, 50, [.. Grown(month), .. with]);

    /// <summary>
    /// June has no line of its own: it falls through to the river, and so does a misspelled or new
    /// month, without any error. Grown answers such a name with nothing, so the river would then
    /// lack its water.
    /// </summary>
    static Backdrop Where(string month) => month switch
    {
        "January" => new(Place.Snow, Mood.Snow),
        "February" => new(Place.Street, Mood.Evening),
        "March" => new(Place.Farm),
        "April" => new(Place.Park, Mood.Rain),
        "May" => new(Place.Garden),
        _ => new(Place.River),
    };

    // What stands at the back.
    static IEnumerable<Node> Grown(string month) => month switch
    {
        "February" => [Cord("#8A5A3C", 10, new(-1000, 520), new(-500, 440), new(0, 425), new(500, 440), new(1000, 520)), .. new[] { -640f, -215, 215, 640 }.Select(x => Pic("🏮", x, 335, 230))],
        "June" => [Flat("water", 0, -380, 1960, 420, "#5CC4F0", 0)],
        _ => [],
    };

    /// <summary>Whoever sits in it is seen above its side.</summary>
    static Node Boat(float x, float y, float size, params IEnumerable<Node> crew) => AsOne([.. crew, Pic("dragon-boat", x, y, size).Floating()]);

    /// <summary>
    /// The size is cut to nine tenths for this pose: 1.1 becomes .99.
    /// </summary>
    static Node UnderUmbrella(string who, float x, float size, float y = -430, Feeling feels = Feeling.Happy) => Friend(who, x, Pose.Shelter, size * .9f, y).Feels(feels);

    // What is written happens beside the sheet.
    public Node V5()
    {
        // The view is shifted by -100, and the figures stand at 600 and beyond, clear of the
        // sheet.
        static Node Side(string month, params IEnumerable<IPiece?> with) => View(Where(month), 1.25f, -100, 60, [.. Grown(month), .. with]);
        // The pairs of scenes follow the order of the words, May and then June. The tulip shrinks
        // to .2 at once, then grows from .1 until .8, and Panda comes at .7, when it is nearly
        // full. Using with makes a changed copy of the word, so Words keeps its own sentence.
        var scene = Tracing(
            ("May", Words[4] with { Sentence = "Hello, tulips! It's May." }),
            ("June", Words[5] with { Sentence = "Row, Panda, row! It's June." })).In(
                (Side("May", Friend("panda", 600, Pose.Water, 1, -400).FacingRight()), Side("May", Pic("🌷", 690, -130, 760).Grows(.2f, 0, .02f).Grows(1, .1f, .7f), Friend("panda", 690, Pose.Cheer, .75f, 80).Meant().Comes(.7f))),
                (Side("June", Friend("panda", 700, Pose.Swim, .9f, -300)), Side("June", Boat(690, -80, 620, Friend("panda", 710, Pose.Sweep, .8f, -190, "scenery/paddle")).Bobs(0, 30, .3f))));
        // Goes by position: it hides whichever child is first in the reward.
        scene["reward"].Children[0].Hide();
        // The exclamation mark only quiets the compiler; a scene without a WritePen would fail
        // here.
        scene.Below<WritePen>()!.penRadius = 12;
        return scene;
    }
}
