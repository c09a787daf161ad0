/*
 * Asks five questions and puts something more into a boat after each right answer. V6 keeps
 * question, word, reply and load together in one table, and its order is the order of boarding.
 * Boat draws the boat with the first few loads, so a question shows Boat(i) and its answer Boat(i
 * + 1).
 */
namespace Kestova.Camps;

// Whatever is read gets into the boat, until the water reaches its rim.
public sealed partial class C2_L18
{
    public Node V6()
    {
        const float x = -230;
        // In the order in which they get in.
        (string Asks, string Word, string Line, Node Comes)[] load =
        [
            ("Trees, flowers and a bench! What is it?", "park", "We have a nice park.", AsOne(Pic("🌳", x - 380, 70, 460),
                Near("street lamp", x + 420, 60, 520), Pic("bench", x + 20, -110, 420), Pic("🌷", x + 300, -110, 200), Pic("🌷", x - 220, -110, 200))),
            ("The sun is so hot! What can Grandma open?", "fan", "Open the fan! It's so hot!", AsOne(Friend("grandma", x - 290, Pose.Hold, 1, -300).Feels(Feeling.Content), Pic(TheFan, x - 290, -30, 300))),
            ("What does the little bird play?", "chess", "The bird is good at chess.", AsOne(Pic(Chess, x + 30, -20, 300), Friend("🐦", x + 30, Pose.Cheer, .55f, 120).Floating())),
            ("It's hot, and it's in a cup.", "tea", "Here you are! Hot tea for you.", Friend("jun", x + 350, Pose.Drink, 1, -300, Tea)),
            ("It can pull our boat, and it has white wings.", "swan", "The swan has a long white neck.", AsOne()),
        ];
        // Loads are copied, as the same one is in several boats. They lie between the boat and its
        // front, which hides their lower parts. The water's height grows from 260 with none aboard
        // to 430 with five. The swan's own load is empty, and she is added in front instead.
        Node Boat(int aboard) => AsOne(
        [
            Near("rowing boat", x, -280, 1400),
            .. load[..aboard].Select(l => l.Comes.Copy()),
            Near("rowing boat front", x, -280, 1400),
            Flat("water", 0, -560, 2000, 260 + aboard * 34, "#3D6FC4D0"),
            // There is no room for her, so she pulls.
            aboard == load.Length ? Pic(Swims, x - 500, -230, 430).Bobs(0, 30, .2f) : null,
        ]);
        // First and last that aren't the answer: chess and tea for "park", but chess and fan for
        // "tea".
        string[] others = ["chess", "swan", "park", "fan", "tea"];
        return AskOnPages(Place.River, "owl", [.. load.Select((l, i) =>
        {
            // Kept in a variable, because Instead must name the very node that is on the page.
            var boat = Boat(i);
            return new QuestionPage(l.Asks, l.Word, View(new(Place.Hills, i < 2 ? Mood.Day : Mood.Evening), 1.2f + i % 3 * .1f, 0, 160,
            [
                Flat("water", 0, -300, 2000, 560, "#3D6FC4"),
                boat,
                .. Boards(l.Word, [.. Among(l.Word, i + 1, others.First(o => o != l.Word), others.Last(o => o != l.Word))],
                    new Instead { of = boat }, Boat(i + 1).Wobbles(3, .1f, .3f), i == 4 ? Pic("💦", x - 230, -260, 190).Sounds("fx:splash", .1f) : null),
            ]), l.Line);
        })]);
    }
}
