/*
 * Holds the plain data of the lesson and paints its pictures. Lesson declares cover, places,
 * hosts, words, phrases and tale, which are filled in here, while countries and colours are tables
 * that the activities read by number. Paint gives each picture a name, and scenes fetch it by that
 * name later, so both sides use the same constants. Pictured and Coloured change a node that is
 * already made and hand it back.
 */
namespace Kestova.Camps;

/// <summary>A balloon brings a greeting from Kenya. The friends answer, and the whole world writes back.</summary>
public sealed partial class C12_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello, world!", "🌍");

    /// <summary>
    /// Nine entries, as in Hosts. The fifth, sixth, seventh and ninth are the places that V5, V6,
    /// V7 and V9 name themselves, so a change belongs in both.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Hills,
        Place.SchoolYard,
        Place.Classroom,
        Place.Airport,
        Place.Classroom,
        Place.Room,
        Place.Desert,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "pip", "mei", "owl", "pip", "owl", "mei", "fox", "pip"];

    const string BrazilFlag = "🇧🇷", CanadaFlag = "🇨🇦", KenyaFlag = "🇰🇪", MexicoFlag = "🇲🇽";

    /// <summary>
    /// The spelling counts: countries and the answers in the activities repeat these names.
    /// </summary>
    public override Word[] Words =>
    [
        new("country", Country),
        new("language", Language),
        new("Brazil", BrazilFlag),
        new("Canada", CanadaFlag),
        new("Egypt", "🇪🇬"),
        new("India", "🇮🇳"),
        new("Kenya", KenyaFlag),
        new("Mexico", MexicoFlag),
        new("greeting", Wave),
    ];

    public override Phrase[] Phrases => ["Where are you from?", "I'm from Kenya.", "What language do they speak in Brazil?", ("They speak Portuguese.", BrazilFlag)];

    public override Phrase[] Tale => ["A balloon with a greeting lands in the garden.", "Fox flies round the world with the answer."];

    /// <summary>
    /// Within this class Kenya means the name of a sprite, which is why the scenes write
    /// Camps.Kenya for the type that draws the land.
    /// </summary>
    const string Country = "bright country",
        Language = "speaking letters",
        Greeting = "greeting card",
        Wave = "hello and a wave",
        Kenya = "Kenya on its map",
        Blue = "blue balloon",
        Stamp = "stamp with the world",
        Sombrero = "big straw hat";

    static readonly Sprite MapleLeaf = Dyed("🍁", "#E5303F");

    /// <summary>
    /// The position is the country's number, used by visitors, by Flag and for colours. A new
    /// country needs a colour at the same position, and V5 counts round with % 6.
    /// </summary>
    static readonly (string Name, Sprite Flag)[] countries =
    [
        ("Brazil", PictureOf("Brazil")),
        ("Canada", PictureOf("Canada")),
        ("Egypt", PictureOf("Egypt")),
        ("India", PictureOf("India")),
        ("Kenya", PictureOf("Kenya")),
        ("Mexico", PictureOf("Mexico")),
    ];

    /// <summary>Of the balloons. No flag is asked for by these.</summary>
    static readonly Color[] colours = ["#FF7FB8", "#4AA8FF", "#A46BFF", "#3FC4E8", "#D77BF2", "#7A86FF"];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Country, () =>
        [
            Pill("sea", 0, 0, 590, 590, "#8FCDF5"),
            Coloured(MapOf(0, 0, 330, "South America", "Brazil"), "Brazil", "#E5303F"),
        ]);
        Sprite.Paint(Kenya, () =>
        [
            Flat("sea", 0, 0, 590, 590, "#8FCDF5", 60),
            Coloured(MapOf(0, 0, 405, "Africa", "Kenya"), "Kenya", "#E5303F"),
        ]);
        Sprite.Paint(Language, () =>
        [
            Friend("jun", -110, Pose.Shout, .95f, -285),
            Text("A", 170, 190, 170, 200, color: Color.Red, weight: 800),
            Text("你", 150, 240, -10, 200, color: Color.Blue, weight: 800),
            Text("B", 170, 180, -180, 200, color: Color.Green.Darker(.2f), weight: 800),
        ]);
        Sprite.Paint(Greeting, () =>
        [
            Flat("card", 0, 0, 590, 500, "#FFFDF5", 30).With(new Shape { Color = Color.Clear, Radius = 30, Border = 12, BorderColor = Color.Orange }),
            Text("Hello!", 170, 0, 150, 560, color: Color.Red, weight: 800),
            Pic(KenyaFlag, -140, -80, 270),
            Amina.Friend(140, Pose.Wave, .56f, -240),
        ]);
        Sprite.Paint(Wave, () => [Friend("mei", -110, Pose.Wave, .68f, -295), Flat("bubble", 0, 170, 590, 250, "#FFD56A", 70), Text("Hello!", 190, 0, 170, 580, weight: 800)]);
        // The band is 262 wide and the crown 250, so it stands out 6 on each side. It comes last
        // to lie over the crown.
        Sprite.Paint(Sombrero, () =>
        [
            Oval(0, -110, 590, 190, "#FFD56A", "#E0A030"),
            Flat("crown", 0, 20, 250, 300, "#FFDF85", 120),
            Flat("band", 0, -80, 262, 60, Color.Red, 24),
        ]);
        Sprite.Paint(Blue, 512, () => Balloons.Full(Color.Blue, 0, 30, 440));
        Sprite.Paint(Stamp, () => [Pill("edge", 0, 0, 590, 590, Color.White), Flat("stamp", 0, 0, 500, 500, "#F2545E", 20), Pic("🌍", 0, 0, 430)]);
    }

    /// <summary>Who can't read yet finds the word by its picture.</summary>
    static Node Pictured(Node card, Node picture, float y)
    {
        var text = card["face"]["text"];
        text.Get<Label>()!.FontSize = 56;
        text.Position += new Vector2(0, y);
        // Goes in right after the face, so the picture lies over it but under whatever follows in
        // the card.
        card.Add(picture, card["face"].Index + 1);
        return card;
    }

    /// <summary>
    /// The land must be in the map under this very name, as Brazil is when MapOf is given it, or
    /// there is no form to colour.
    /// </summary>
    static Node Coloured(Node map, string land, Color color)
    {
        map[land].Get<Form>()!.Color = color;
        return map;
    }
}
