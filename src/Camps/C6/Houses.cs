/*
 * Puts buildings on the ground, lays a road before them and draws a cheese in stages. House, Road
 * and Street return nodes for a scene, while Dark changes the node it gets. The cheeses are
 * registered by Paint, which the runtime calls as a module initializer, and are then found by
 * their names.
 */
namespace Kestova.Camps;

/// <summary>The houses of the town, and a cheese that gets smaller on its way through it: "cheese with 3 bites", "cheese wheel".</summary>
static class Houses
{
    public const string
        Bank = "🏦", Hospital = "🏥", Cinema = "cinema", PostOffice = "post-office", Shop = "🏪", Town = "🏙️", Station = "station", School = "🏫";

    /// <summary>A house that stands on the ground.</summary>
    public static Node House(Sprite picture, float x, float size = 620, float y = Ground) => Pic(picture, x, y + size * .47f, size);

    /// <summary>A quiet street, in which only these houses stand.</summary>
    public static Node Street(IEnumerable<IPiece?> with, Mood mood = Mood.Day) => Page(Place.Hills, mood, [.. Road(mood), .. with]);

    /// <summary>
    /// The pavement reaches down to -385 and the road up to -380, so they overlap by 5 and no
    /// background shows through. Street puts these strips before its houses, which therefore stand
    /// in front.
    /// </summary>
    public static Node[] Road(Mood mood = Mood.Day)
    {
        Color pavement = mood == Mood.Night ? "#4A5584" : "#DCE3EC", tar = mood == Mood.Night ? "#343E66" : "#8D97AB";
        return
        [
            Flat("pavement", 0, -330, 1960, 110, pavement, 0),
            Flat("road", 0, -465, 1960, 170, tar, 0),
            .. SideBySide(9, 230).Select(x => Flat("line", x, -465, 110, 12, Color.White.Fade(.7f), 6)),
        ];
    }

    /// <summary>At night nobody is in it.</summary>
    public static Node Dark(this Node house)
    {
        // The node itself must carry a Picture, as those from House do. It is tinted in place and
        // returned for chaining, not copied.
        house.Get<Picture>()!.Color = "#56608F";
        return house;
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        (float X, float Y, float Size)[] bites =
            [(480, 250, 50), (40, 330, 50), (440, 400, 46), (330, 110, 50), (120, 440, 50), (420, 300, 56), (220, 150, 50), (300, 450, 54), (90, 350, 60)];
        // Each leaves the marks of teeth.
        (float X, float Y)[] teeth = [(-.5f, -.3f), (.4f, -.4f), (0, .4f)];
        // The end is included: nine bites make ten pictures, from the whole cheese with 0 to the
        // one with 9.
        for (var i = 0; i <= bites.Length; i++)
        {
            // Taken outside the function, because the function would share the loop's one i and,
            // if run after the loop, find 10 in it, which is past the end of the list. As the
            // first i bites are taken, a picture keeps the bites of the one before and adds one.
            var eaten = bites[..i];
            // Three smaller circles make a bite: for (480, 250, 50) the first tooth lies at (455,
            // 235) with size 37.5.
            Sprite.Paint($"cheese with {i} bites", 512, canvas => Drawn.Bitten(canvas, "🧀",
                eaten.SelectMany(bite => teeth.Select(tooth => (bite.X + tooth.X * bite.Size, bite.Y + tooth.Y * bite.Size, bite.Size * .75f)))));
        }
        Sprite.Paint("cheese wheel", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 6 256 A 250 250 0 0 1 506 256 A 250 250 0 0 1 6 256 Z", "#FFB93B", "#F08F1E");
            Drawn.Fill(canvas, "M 40 256 A 216 216 0 0 1 472 256 A 216 216 0 0 1 40 256 Z", "#FFE27A", "#FFC73F");
            foreach (var (x, y, size) in new[] { (170f, 160f, 40f), (330, 130, 26), (370, 270, 48), (210, 330, 30), (120, 270, 22), (300, 400, 34) })
            {
                // Two half circles, since one arc cannot end where it began. The invariant culture
                // keeps a decimal comma out of the path.
                var hole = FormattableString.Invariant($"M {x - size} {y} A {size} {size} 0 0 1 {x + size} {y} A {size} {size} 0 0 1 {x - size} {y} Z");
                Drawn.Fill(canvas, hole, "#E99A24", "#F7B53A");
            }
        });
    }
}
