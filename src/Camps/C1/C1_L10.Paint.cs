/*
 * Builds the painting exercise: ten things to colour, with a sentence and a place for each, and a
 * fox for each stage of the work. V6 hands both lists to the part's Picture, which makes the
 * scene.
 */
namespace Kestova.Camps;

// Whatever gets its colour looks so good that Fox eats it.
public sealed partial class C1_L10
{
    public Node V6()
    {
        (Sprite Thing, string Line, Place Place)[] wares =
        [
            ("🍅", "Paint the tomato red.", Place.Garden), ("🥒", "Paint the cucumber green.", Place.Farm), ("🍇", "Paint the grapes purple.", Place.Hills),
            ("🐟", "Paint the fish blue.", Place.Beach), ("🍎", "Paint the apple red.", Place.Forest), ("🧀", "Paint the cheese yellow.", Place.Kitchen),
            ("🍓", "Paint the strawberry red.", Place.Park), ("🥕", "Paint the carrot orange.", Place.Farm), ("🍆", "Paint the aubergine purple.", Place.Market), ("🍊", "Paint the orange orange.", Place.Garden),
        ];
        // Eleven foxes for ten wares: number 0 begs, and number n eats wares[n - 1], so number 10
        // has the orange.
        return On(Place.Garden, new C1_L10_V6().Picture(
            WithEachQuestion(Enumerable.Range(0, 11).Select(eaten =>
                eaten == 0 ? Friend("fox", -690, Pose.Beg, 1.25f, -430).FacingRight().Feels(Feeling.Hungry)
                : Friend("fox", -690, Pose.Eat, 1.25f, -430, wares[eaten - 1].Thing).Round(eaten * .07f).Feels(Feeling.Yummy))),
            wares));
    }
}
