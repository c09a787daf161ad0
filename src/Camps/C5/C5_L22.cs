/*
 * Describes one lesson to the Lesson base class through overrides: cover, places, hosts, words,
 * phrases and a short tale. The word list points to its pictures by name, and Paint registers
 * names such as the waiting abacus when the module loads. The constants tie both sides together,
 * so a changed name reaches the words and the painting alike.
 */
namespace Kestova.Camps;

/// <summary>An old box stands under Grandma's bed, and since it is open she is a pirate again.</summary>
public sealed partial class C5_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Grandma's old box", "🗝️");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.LivingRoom,
        Place.Garden,
        Place.Paper,
        Place.Library,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Market,
    ];

    public override string[] Hosts => ["grandma", "grandma", "jun", "grandpa", "mei", "jun", "mei", "grandma"];

    const string WaitingAbacus = "waiting abacus", Teapot = "🫖", Vase = "vase", Lantern = "red lantern", Fan = "🪭";

    public override Word[] Words =>
    [
        new("abacus", WaitingAbacus, "Grandma counts with her abacus."),
        new("teapot", Teapot, "There is hot tea in the teapot."),
        new("vase", Vase, "We put flowers in the vase."),
        new("lantern", Lantern, "The lantern gives a red light."),
        new("fan", Fan, "Grandma is hot, and she has a fan."),
    ];

    public override Phrase[] Phrases => [("Let's open the box!", "chest"), "Grandma has an old teapot."];

    public override Phrase[] Tale => ["There is an old box under Grandma's bed.", "In it are a fan, an abacus and a photo of Grandma as a pirate."];

    [ModuleInitializer]
    internal static void Paint()
    {
        // Counts go from the top wire down and run from 0 to 5. Four wires fit: a fifth would sit
        // at y -240, below the panel, which ends at -195. With 2 on the top wire, balls 0 to 2
        // stand at x -217, -156 and -95, and balls 3 and 4 at 156 and 217. The wire comes before
        // its balls in the list, so they cover it.
        Abacus(WaitingAbacus, 0, 0, 0, 0);
        Abacus("abacus with five", 2, 3, 0, 0);
        Abacus("abacus with twenty", 5, 5, 5, 5);

        Coats.Dye(Lantern, "🏮", new(1.25f, .3f, .25f), .08f);
        Sprite.Paint("key in a shoe", 512, () => Group("", 0, 0, 512, 512, Pic("🗝️", -90, 120, 260), Pic("👟", 0, -70, 440)));
        Sprite.Paint("hair bun", 512, () => Group("", 0, 0, 512, 512, Oval(0, 90, 260, 230, "#5A3A2E", "#3B2520"), Box(0, -20, 200, 50, 25, "#FF8FBC")));

        // So many balls of each wire are pushed to the right.
        static void Abacus(string name, params IReadOnlyList<int> pushed) => Sprite.Paint(name, () =>
        [
            Box(0, 0, 590, 480, 40, "#E5763F", "#B9502A"),
            Box(0, 0, 500, 390, 20, "#FFF6DC", "#FFE6B0"),
            .. pushed.SelectMany((count, row) => Enumerable.Range(0, 5).Select(i =>
                Oval(
                    (i < 5 - count ? -217 : -27) + i * 61,
                    144 - row * 96, 58, 84,
                    Strong[row],
                    Strong[row].Darker(.2f))).Prepend(Box(0, 144 - row * 96, 500, 10, 0, "#8A5A3C"))),
        ]);
    }
}
