/*
 * Builds one sample scene each for gap-filling, spelling and naming; the methods share no state,
 * so their order doesn't matter.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

public sealed partial class Demo
{
    /// <summary>
    /// The opening line borrows a copy of the first page. With three sentences the gaps are asked
    /// in the order 2, 1, 3: cinema, town, shop. Each sentence needs its word in brackets, since
    /// that is cut out as the card.
    /// </summary>
    public Node postcard() => On(Place.Bedroom, FillTheGaps("Mouse writes a card to Grandma.", "Oh no, it rains on the card! Put the words back.",
        ("I am in a big [town].", Page(Place.Street, Friend("mouse", 0, Pose.Write, 1.6f))),
        ("I can see cats at the [cinema].", Page(Place.Theatre, Friend("mouse", -300, Pose.Stand, 1.4f).Feels(Feeling.Scared), Big("🐈", 300, 0, 620))),
        ("There is a lot of cheese in the [shop].", Page(Place.Shop, Friend("mouse", -400, Pose.Cheer, 1.4f), Big("🧀", 200, -100, 460)))));

    /// <summary>
    /// The letters after each word don't occur in it: "melt" has neither a nor o.
    /// </summary>
    public Node warmwords() => On(Place.Snow, SpellThem(
        (new("melt", "🍫", "Oh! It's all over my trousers.", "What does chocolate do in your pocket?"), "ao"),
        (new("heat", "🔥", "Ah, that's nice!", "Put your hands over the fire. What do you feel?"), "i")));

    public Node barn() => On(Place.Farm, NameThem(
        [new("cow", "🐄", "The cow gives us milk.", ""), new("hen", "🐔", "The hen gives us eggs.", ""), new("sheep", "🐑", "The sheep gives us wool.", "")]));
}
