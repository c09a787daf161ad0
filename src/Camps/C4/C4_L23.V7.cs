/*
 * Builds the part in which Doctor Owl travels and the child finds, among three ill animals, the
 * one that has what is asked for. V7 lists the pages; its local Asks lays out the three spots, and
 * Ill draws each animal with its sign. Only the sought spot gets pieces for afterwards, which show
 * how it was helped. The builders above V7 do the same for figures with a face, and PaintFaces
 * uses them through Sick to register pictures of Panda when the module loads.
 */
namespace Kestova.Camps;

// What somebody has is seen from afar: flashes, clouds, a red nose, or an egg that fries on a hot head.
public sealed partial class C4_L23
{
    /// <summary>
    /// Holds only for nodes whose position is at their feet; the factor .93 keeps the result just
    /// below the upper edge.
    /// </summary>
    static float Top(Node who) => who.Position.Y + who.Height * .93f;

    /// <summary>
    /// Zero, the default, means a nose that is red from the start; only a positive value lets it
    /// appear later.
    /// </summary>
    static Node RedNosed(Node who, float at = 0) => who.OnFace(at > 0 ? Pic("🔴", 0, 0, 0).Appears(at) : Pic("🔴", 0, 0, 0), .1f, .2f);

    static Node Fevered(Node who) => who.OnFace(Pic("🌡️", 0, 0, 0), .3f, .5f).Trembles(.4f).Trembles(1.8f);

    static Node Headache(string who, float x, float size) => Aching(Friend(who, x, Pose.Head, size, NearFeet).Feels(Feeling.Worried), size);

    /// <summary>
    /// The caller gives the size, as it isn't read from who. Size 1 puts the outer flashes 190 to
    /// each side, raises the middle one by 70 and makes each 150 wide.
    /// </summary>
    static Node Aching(Node who, float size) =>
        AsOne([who, .. new[] { -1, 0, 1 }.Select(side => Pic("⚡", who.Position.X + side * 190 * size, Top(who) + (side == 0 ? 70 : 0) * size, 150 * size).Turned(side * -24).Wobbles(9, .3f + side * .1f))]);

    static Node Cough(string who, float x, float size) => AsOne(Friend(who, x, Pose.Shout, size, NearFeet).Feels(Feeling.Sneezes), Pic("💨", x + 235 * size, NearFeet + 300 * size, 300 * size).Mirrored());

    static Node Cold(string who, float x, float size) => RedNosed(Friend(who, x, Pose.Hold, size, NearFeet, "tissue").Feels(Feeling.Sad));

    static Node Fever(string who, float x, float size) => Fevered(Friend(who, x, Pose.Stand, size, NearFeet).Feels(Feeling.Tired));

    /// <summary>
    /// A word that isn't known ends as a fever, while Ill below ends with a headache. Keep this in
    /// mind when adding an illness to both.
    /// </summary>
    static Node Sick(string what, string who, float x, float size) => what switch { "headache" => Headache(who, x, size), "cough" => Cough(who, x, size), "cold" => Cold(who, x, size), _ => Fever(who, x, size) };

    [ModuleInitializer]
    internal static void PaintFaces()
    {
        // Cough alone is drawn further left, at -90, since its cloud reaches far to the right.
        foreach (var what in new[] { "headache", "cough", "cold", "fever" })
            Sprite.Paint($"panda has a {what}", 512, () => Group("", 0, 0, 512, 512, AsOne(Sick(what, "panda", what == "cough" ? -90 : 0, 1.2f)).At(0, -135)));
    }

    // Doctor Owl travels all over the world: everywhere somebody is ill, and gets what helps.
    public Node V7()
    {
        const string line = "So many animals are ill today. Come with me!";
        // The sought animal is on the left on every page; the others follow at -20 and 550. With
        // spots 560 wide this leaves gaps of 20 and 10, so wider spots would overlap.
        const float at = -600;
        // Each of the three has something else.
        static QuestionPage Asks(string asked, string who, Place place, Mood hour, float zoom, float x, Node waits, (string Name, string Has, string Animal)[] others, params IEnumerable<IPiece?> helped) =>
            new(asked, who, View(place, hour, zoom, x, 40, [.. others.Select((other, i) => Spot(other.Name, -20 + i * 570, -130, 560, 640, Ill(other.Has, other.Animal, -20 + i * 570))), Spot(who, at, -130, 560, 640, waits, helped)]));
        // Places the signs by the animal's measured height and not on a face, so that one rule
        // serves animals of very different shape.
        static Node Ill(string what, string who, float x)
        {
            // The elephant stands while the others sit, and the lion is drawn smaller, at 1.15
            // instead of 1.4.
            var animal = Friend(who, x, who == "🐘" ? Pose.Stand : Pose.Sit, who == "🐾🦁" ? 1.15f : 1.4f, NearFeet);
            // Measured before the sign is added, because the sign is reckoned from it. For a
            // height of 600 the cough cloud lies 252 to the right and 300 above the feet, and is
            // 270 wide.
            var tall = animal.Height;
            // The last case is the headache. Aching wants a scale and not a height, so 600 counts
            // as size 1 and a height of 480 gives .8.
            return what switch
            {
                "cough" => AsOne(animal.Feels(Feeling.Worried), Pic("💨", x + tall * .42f, NearFeet + tall * .5f, tall * .45f).Mirrored()),
                "cold" => AsOne(animal.Feels(Feeling.Sad), Pic("tissue", x + tall * .3f, NearFeet + tall * .36f, 230)),
                "fever" => AsOne(animal.Feels(Feeling.Sick), Pic("🌡️", x + tall * .12f, NearFeet + tall * .5f, 170).Trembles(.4f).Trembles(1.8f)),
                _ => Aching(animal.Feels(Feeling.Worried), tall / 600),
            };
        }
        static Node Lion(Pose pose) => Friend("🐾🦁", at, pose, 1.3f, NearFeet);
        // Hangs at -420 and not at the spot's middle. The light and the sunglasses on the last
        // cave picture are placed by these numbers, so move them together.
        static Node Bat() => Pic("🦇", -420, 230, 560).Turned(180);
        static Node Octopus() => Pic("🐙", at, -60, 760);
        // The word after each question must be the name of the sought spot, which Asks ensures by
        // using it for both. The helped pieces replace the waiting animal, so they have to contain
        // the animal again. The spoons reach 318.6 to either side of the octopus.
        return By(new C4_L23_V7 { initStr = line, initClip = Spoken(line) }, () => AskOnPages(Place.Jungle, "owl",
            Asks("Achoo! Who has a cold?", "elephant", Place.Jungle, Mood.Day, 1.4f, 0, Ill("cold", "🐘", at),
                [("monkey", "cough", "🐒"), ("frog", "fever", "🐾🐸")],
                Friend("🐘", at, Pose.Water, 1.7f, NearFeet), Pic("💨", -170, 330, 360).Mirrored().Moves(60, 230, .2f, .7f).Sounds("fx:whoosh", .2f),
                Pic("tissue", -140, 330, 260).Moves(260, 260, .3f, .8f).Turns(380, .3f, .8f)),
            Asks("Who has a fever?", "penguin", Place.Beach, Mood.Day, 1.5f, 200, Ill("fever", "🐧", at),
                [("owl", "cough", "🦉"), ("duck", "headache", "🦆")],
                Pic("🧊", at, -240, 460), Friend("🐧", at, Pose.Cheer, 1.15f, -70).Feels(Feeling.Happy).Meant(), Pic("❄️", at + 320, 260, 200).Comes(.4f)),
            Asks("Who has a cough?", "lion", Place.Desert, Mood.Day, 1.4f, -200, Ill("cough", "🐾🦁", at),
                [("zebra", "cold", "🦓"), ("camel", "headache", "🐪")],
                Lion(Pose.Sit), Pic("🍵", at + 370, -270, 330), Pic("💛", at + 330, 330, 210).Comes(.4f)),
            Asks("Who has a cold? She needs a scarf!", "giraffe", Place.Mountains, Mood.Snow, 1.4f, 100, Ill("cold", "🦒", at),
                [("sheep", "fever", "🐑"), ("penguin", "cough", "🐧")],
                Pic("giraffe in her scarf", at, 40, 980), Pic("💛", at + 300, 330, 210).Comes(.4f)),
            Asks("Who has a headache?", "bat", Place.Cave, Mood.Night, 1.4f, 0, Ill("headache", "🦇", at),
                [("hedgehog", "fever", "🦔"), ("owl", "cough", "🦉")],
                Pic("soft light", -420, 230, 760), Bat(), Pic("🕶️", -392, 286, 264).Turned(180).Comes(.1f), Pic("💤", -80, 400, 200).Comes(.5f)),
            Asks("Who has a fever? He needs his medicine!", "octopus", Place.UnderSea, Mood.Day, 1.3f, 200, Ill("fever", "🐙", at),
                [("turtle", "headache", "🐢"), ("crab", "cough", "🦀")],
            [
                Octopus(),
                // One in each arm.
                .. new Vector3[] { new(-270, -60, 50), new(-235, -190, 40), new(-140, -250, 20), new(-48, -270, 6), new(48, -270, -6), new(140, -250, -20), new(235, -190, -40), new(270, -60, -50) }
                    .Select((arm, i) => Pic("🥄", at + arm.X * 1.18f, arm.Y * 1.18f, 210).Turned(arm.Z).Comes(.1f + i * .09f)),
            ])));
    }

    /// <summary>
    /// Runs at module load, so the glass is known by its name before a figure is given it to hold.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintWater() => Sprite.Paint("glass with water", 512, canvas =>
    {
        Drawn.Fill(canvas, "M 134 66 H 378 L 352 466 H 160 Z", "#F2FBFF", "#D6EEFF");
        Drawn.Fill(canvas, "M 150 176 H 362 L 344 456 H 168 Z", "#A9DFFB", "#5DB4EE");
        // Painted last, so that the shine lies over both glass and water.
        Drawn.Line(canvas, "M 188 110 L 202 400", "#FFFFFF", 16);
    });
}
