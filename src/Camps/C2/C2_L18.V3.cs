/*
 * Asks four questions, each with its own picture of the park after sunset. V3 gives AskOnPages the
 * question, the name of the right spot, the page and the reply. That name must be the name of a
 * spot on the same page, and the pieces listed after the spot's own look come with the right
 * answer. Local helpers keep heights, tables and Jun's light alike on the pages.
 */
namespace Kestova.Camps;

// In the evening everybody has forgotten something in the park, and somebody has found it already.
public sealed partial class C2_L18
{
    // Jun looks for it with a lantern, and the little bird is there before him.
    public Node V3()
    {
        // Low tables stand under the trees; only the swan is on the grass.
        const float table = 110;
        // The middle of a picture lies .46 of its size above its foot. Tea of size 360 gets 110 +
        // 165.6 above NearFeet, while a swan of 460 gets 211.6, without the table.
        static Node Thing(string name, Sprite look, float x, float size, params IEnumerable<IPiece?> then) => Spot(name, look, x, NearFeet + (name is "swan" or "duck" ? 0 : table) + size * .46f, size, then);
        // It is 20 higher than the things are lifted, so their feet come a little below its far
        // edge.
        static Node Low(float x, float width) => Table(x, NearFeet, width, table + 20, "#F2A65A");
        // Light and Jun come first and are therefore behind whatever a page adds.
        static Node Evening(Mood hour, float x, params IEnumerable<IPiece?> with) => View(Place.Park, hour, 1.4f, x, 60,
            [Pic("soft light", -640, -100, 900), Friend("jun", -740, Pose.Hold, 1.05f, NearFeet, "🏮").FacingRight(), .. with]);
        // A table must reach under its things but not under the swan: the second is 900 wide
        // around 480, so it begins at 30, and the swan at -230 is on the grass.
        return AskOnPages(Place.Park, "grandpa",
            new("Grandma opens and closes it. Where is it?", "fan", Evening(Mood.Evening, 200, Low(240, 1400),
                Thing("tea", Tea, -260, 360),
                Thing("fan", TheFan, 240, 500, Friend("grandma", 280, Pose.Hold, 1.3f, NearFeet).Feels(Feeling.Content),
                    Pic(TheFan, 250, -100, 430).Wobbles(16, .1f).Wobbles(16, .8f), Friend("🐦", 560, Pose.Fly, .7f, 60).Moves(700, 200, .1f, .8f)),
                Thing("chess", Chess, 740, 400)), "<by=grandma>That's my fan! Thank you."),
            new("I'm thirsty. Where is my tea?", "tea", Evening(Mood.Evening, -200, Low(480, 900),
                Thing("swan", TheSwan, -230, 430),
                Thing("fan", TheFan, 250, 380),
                Thing("tea", Tea, 710, 370, Friend("grandpa", 710, Pose.Drink, 1.1f, NearFeet, Tea).Feels(Feeling.Yummy))), "Mmm, hot tea! Good evening!"),
            new("It's white, and it has a long neck.", "swan", Evening(Mood.Night, 100,
                Thing("swan", TheSwan, -200, 460, Pic(TheSwan, -200, -170, 560).Turned(-8), Pic("💤", 30, 180, 200).Comes(.1f), Friend("🐦", -130, Pose.Sleep, .5f, -110).Floating().Meant()),
                Thing("duck", "🦆", 290, 430),
                Spot("rabbit", 740, NearFeet + 200, 360, 420, Friend("🐇", 740, Pose.Stand, 1.05f, NearFeet))), "Shh! Our little bird is asleep."),
            new("Where is Grandpa's chess set?", "chess", Evening(Mood.Night, -100, Low(270, 1400),
                Thing("fan", TheFan, -240, 380),
                Thing("chess", Chess, 270, 560, Friend("grandpa", 570, Pose.Head, 1.1f, NearFeet).Feels(Feeling.Surprised),
                    Pic(Chess, 150, -172 + table, 560), Friend("🐦", 130, Pose.Cheer, .6f, 20 + table).Floating(), Pic("👑", 130, 225 + table, 120)),
                Thing("tea", Tea, 800, 290)), "The bird plays chess at night, too."));
    }
}
