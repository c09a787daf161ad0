/*
 * Sets up the tracing of n, N and n, each with a word and two pictures, one in which the thing is
 * needed and one in which all is well. The local functions draw what both pictures of a pair have
 * in common.
 */
namespace Kestova.Camps;

// What begins with the letter is what somebody in the forest needs.
public sealed partial class C3_L03
{
    public Node V5()
    {
        // The twig starts at x = 400, so it stays in the right part of the view, where the birds
        // are.
        static Node Twig() => Stroke("M 400 0 C 560 -30 760 30 1000 -10", 50, "#9A6A4C", "#6E4434").At(0, -60);
        static Node Stump() => AsOne(
            Box(660, -250, 330, 290, 30, "#A9774F", "#6E4434"),
            Oval(660, -110, 330, 90, "#F3D3A0", "#D9AE74"),
            Oval(660, -110, 190, 48, "#DDB079", "#C9975C"),
            Grass(660, -385, 560));
        // Somebody has eaten his nose.
        static Node Snowman(string mouth, params IEnumerable<IPiece?> with) => View(Place.Forest, Mood.Snow, 1.3f, -200, 60,
        [
            Oval(650, -330, 660, 520, "#FFFFFF", "#C9D8F2"),
            Oval(650, 120, 560, 540, "#FFFFFF", "#C9D8F2"),
            Oval(555, 250, 54, 64, "#39405E"),
            Oval(745, 250, 54, 64, "#39405E"),
            Stroke(mouth, 18, "#39405E").At(650, -70),
            .. with,
        ]);
        // Letters and pairs of pictures are matched by their order, three of each. The mouth is a
        // path whose y grows downwards: the middle point at -40 bends it into a frown, the one at
        // 70 into a smile.
        return Tracing(
            ("n", Taught("nest", "n, n, nest!")),
            ("N", new("nose", "👃", "n, n, nose!", "")),
            ("n", new("nut", "walnut", "n, n, nut!", ""))).In(
                (View(Place.Forest, Mood.Rain, 1.3f, -200, 60, Twig(), Friend("🐦", 600, Pose.Stand, .9f, -45).Floating().Feels(Feeling.Sad), Pic("🥚", 800, 20, 150)),
                    View(Place.Forest, 1.3f, -200, 60, Friend("🐦", 660, Pose.Cheer, .7f, 170).Floating())),
                (Snowman("M -90 20 Q 0 -40 90 20", Friend("🐇", 740, Pose.Eat, .9f, -400, "🥕")),
                    Snowman("M -110 -10 Q 0 70 110 -10", Friend("🐇", 830, Pose.Cheer, .7f, -400))),
                (View(Place.Forest, Mood.Evening, 1.3f, -200, 60, Stump(), Friend("🐿️", 660, Pose.Sit, .9f, -110).Floating().Feels(Feeling.Hungry)),
                    View(Place.Forest, Mood.Evening, 1.3f, -200, 60, Stump(), Friend("🐿️", 660, Pose.Cheer, .6f, 250).Floating())));
    }
}
