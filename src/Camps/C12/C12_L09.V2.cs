/*
 * Builds the picture quiz about who keeps money where, and gives the class two helpers. V2 asks
 * four questions, and each names its right Spot by a string, so question and scene must share one
 * spelling. Has adds another figure to choose and turns "zarir" into "Zarir" for the Spot, so it
 * needs a name of at least one letter. Coins drops coins from height 640 and scatters them by i *
 * 5 % count, which uses each column once only while count isn't a multiple of five: with 12 the
 * columns run 0, 5, 10, 3 and so on.
 */
namespace Kestova.Camps;

// Who keeps money in a purse, in a sock, in a shoe or in a tomato.
public sealed partial class C12_L09
{
    // Coins that come down like rain.
    static Node Coins(int count, float x, float y, float wide) => AsOne(Enumerable.Range(0, count).Select(i => Pic(Coin, x + (i * 5 % count - count / 2f) * wide / count, 640, 130).Moves(x + (i * 5 % count - count / 2f) * wide / count, y + i % 3 * 70, .1f + i * .06f, .5f)));

    /// <summary>Somebody else to choose.</summary>
    static Node Has(string who, Sprite thing) => Spot($"{char.ToUpperInvariant(who[0])}{who[1..]}", 0, Friend(who, 0, Pose.Hold, 1.2f, -420, thing));

    /// <summary>
    /// The shelf is kept in a variable because the second page needs the same node twice: once in
    /// the kitchen, and once in the Instead piece of Zarir's Spot. An equal shelf built anew would
    /// be another object, one that isn't in the kitchen.
    /// </summary>
    public Node V2()
    {
        // Above everybody's head.
        Node shelf = AsOne(Plank(60, 190, 820, 36), Pic("🕰️", -160, 330, 250), Pic("🍲", 270, 300, 220));
        // The pictures in LooksFirst hold the clues. The rabbit saves all her money, Zarir can't
        // find his, and the bear eats his up, which answers the first three questions in that
        // order. The fourth goes back to the rabbit: five yuan a week, all saved, makes twenty in
        // four weeks. If a clue changes, its question has to change too.
        return AskOnPages(new C12_L09_V2(), Place.Market, "rabbit",
        new QuestionPage("Whose purse is full?", "Rabbit",
            At(Place.Market, 1.5f, Mood.Evening,
                Spot("Bear", -500, Friend("bear", -500, Pose.Hold, 1.3f, -480, Bun)),
                Spot("Rabbit", 420, -40, 620, 740, AsOne(Friend("rabbit", 420, Pose.Hold, 1.45f, -480, "👛")),
                    Coins(12, 440, -340, 900), Friend("rabbit", 260, Pose.Cheer, 1.45f, -480), Pic(Purse, 660, -170, 520).Bobs(0, 50, .2f))), "Listen! It sounds like rain.").Or(Has("zarir", "👛"), Has("owl", "📕")),
        new QuestionPage("Who has looked behind the clock and in the soup?", "Zarir",
            At(Place.Kitchen, 1.7f, Mood.Night, shelf,
                Spot("Zarir", -330, -40, 700, 740, Friend("zarir", -480, Pose.Think, 1.6f, -480),
                    new Instead { of = shelf }, Pic("🍲", 340, -300, 300), Pic("🕰️", 20, -170, 520).Turned(30), Friend("zarir", -480, Pose.Head, 1.45f, -480, wears: "frying-pan"), Pic(Coin, 150, -340, 190).Comes(.5f)),
                Spot("Rabbit", 660, Friend("rabbit", 660, Pose.Hold, 1.35f, -450, "👛"))), "Ha! It was under the clock.").Or(Has("bear", Bun), Has("panda", "🪁")),
        new QuestionPage("His pocket money was sweet, and now it's gone.", "Bear",
            At(Place.Park, 1.4f, Mood.Evening,
                Spot("Zarir", -560, Friend("zarir", -560, Pose.Hold, 1.4f, -450, Pig)),
                Spot("Bear", 330, -40, 700, 740, AsOne(Friend("bear", 330, Pose.Hold, 1.65f, -480, Bun)),
                    Friend("bear", 330, Pose.SitOnTheGround, 1.7f, -420).Feels(Feeling.Content), Pic("crumbs", 800, -270, 280).Comes(.3f))), "It was worth every bite.").Or(Has("rabbit", "👛"), Has("fox", "👟")),
        new QuestionPage("Who can buy a kite at the end of the month?", "Rabbit",
            At(Place.Hills, 1.4f, Mood.Day,
                Spot("Bear", 740, Friend("bear", 740, Pose.Hold, 1.35f, -420, "👛")),
                Spot("Rabbit", -420, -40, 620, 740, Friend("rabbit", -420, Pose.Hold, 1.5f, -470, "👛"),
                    // It carries her away.
                    AsOne(Friend("rabbit", -420, Pose.PointUp, 1.1f, -320).FacingRight(), Pic("🪁", -140, 250, 500)).Moves(30, 40, .1f, 1.2f)),
                Spot("Zarir", 270, Friend("zarir", 270, Pose.Hold, 1.2f, -400, "👛"))), "Wheee! It's as colourful as my salad.").Or(Has("fox", "👛")))
        .LooksFirst(
            ([("rabbit proud", "I get five yuan pocket money every week."), ("rabbit happy", "I've saved it all.")],
                At(Place.Farm, 1.6f, Mood.Evening, Friend("rabbit", -420, Pose.Count, 1.6f, -510), Pic(Purse, 360, -60, 780))),
            ([("bear content", "I spend mine on honey buns."), ("bear shy", "They don't last long.")],
                View(Place.Street, Mood.Night, 1.6f, -560, 40, Friend("bear", -400, Pose.Eat, 1.75f, -540, Bun), Counter(440, -280, 900), Pic(Bun, 200, -170, 330), Pic(Bun, 660, -170, 330), Pic(Bun, 430, 0, 330).Leaves(1.6f))),
            ([("zarir worried", "I've hidden my money so well that I can't find it.")],
                At(Place.LivingRoom, 1.7f, Mood.Night, Friend("zarir", -360, Pose.Head, 1.65f, -530), Pic("🕰️", 430, -100, 760), Pic(Coin, 760, -330, 150), Pic("soft light", 740, -310, 420))));
    }
}
