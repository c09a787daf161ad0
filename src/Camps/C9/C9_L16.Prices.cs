
/*
 * Builds a price guessing scene from one table, where a row holds a question's line, its answer,
 * five price tags, the thing, the buyer and what appears after the sale. The part `C9_L16_V6`
 * copies a price button for each five cents from $0.10 to $5.00, and `FewPrices` then keeps only
 * the current row's tags in view and lines them up. Row order ties it all together: problems, tags
 * and the children of "Main" are all looked up by `questionNum`.
 */
namespace Kestova.Camps;

// Fox sells half things at a stall of his own. Five prices hang there, and whoever buys knows what the thing is good for.
public sealed partial class C9_L16
{
    /// <summary>
    /// A row's answer must also be among its tags, or `FewPrices` hides the right button. Prices
    /// are compared as text with the buttons' names, so they need the form "$0.50" and a multiple
    /// of five cents within the range.
    /// </summary>
    public Node V6()
    {
        const string opening = "I don't know my prices. Can you guess them?";
        const float x = -60, y = -20;
        (string Line, string Price, string[] Tags, Node Thing, Node Buyer, Node[] Bought)[] asked =
        [
            ("Half a comic! It costs half a dollar.", "$0.50", ["$0.10", "$0.45", "$0.50", "$2.00", "$5.00"],
                Group("half", x, y + 20, 230, 460, new Mask(), Pic("comic", 115, 0, 460)),
                Friend("mouse", 600, Pose.Think, 1.3f, -300),
                [Friend("mouse", 600, Pose.Read, 1.3f, -300).Feels(Feeling.Laughs)]),
            ("A noodle necklace for a little more than a dollar!", "$1.25", ["$0.25", "$0.75", "$1.25", "$3.00", "$4.50"],
                Pic(NoodleNecklace, x, y, 430),
                Friend("panda", 600, Pose.Think, 1.2f, -300),
                [Friend("panda", 600, Pose.Eat, 1.2f, -300, "🍜").Feels(Feeling.Yummy)]),
            ("This ball was once round. It's a little cheaper than a dollar.", "$0.75", ["$0.10", "$0.75", "$1.50", "$2.50", "$4.00"],
                Group("flat ball", x, y - 50, 460, 190, new Mask { Radius = 90 }, Pic("⚽", 0, 30, 460)),
                Friend("pip", 600, Pose.Think, 1.2f, -300),
                [Friend("pip", 600, Pose.Cheer, 1.2f, -300), Group("ball as a hat", 560, 235, 250, 100, new Mask { Radius = 48 }, Pic("⚽", 0, 16, 250))]),
            ("The bike has one wheel, and it's nearly five dollars.", "$4.50", ["$0.50", "$1.25", "$2.00", "$3.00", "$4.50"],
                Pic(Bike, x, y + 35, 470),
                Friend("dad", 600, Pose.Think, 1.1f, -300),
                [Friend("dad", 600, Pose.Cheer, 1.1f, -300), Pic("🛞", 260, 600, 230).Moves(260, -90, .1f, .6f)]),
            ("My photo is cheaper than everything else!", "$0.10", ["$0.10", "$0.50", "$1.25", "$3.50", "$5.00"],
                Pic("photo of Fox dancing", x, y, 420),
                Friend("zarir", 600, Pose.Think, 1.2f, -300),
                [Friend("zarir", 600, Pose.Laugh, 1.2f, -300), Pic("photo of Fox dancing", 300, 0, 330).Wobbles(6, .3f)]),
        ];
        var part = new C9_L16_V6
        {
            introList = opening,
            introClip = Spoken(opening, "fox shy"),
            rightClip = Spoken("You got it!"),
            higherClip = Spoken("Higher!"),
            lowerClip = Spoken("Lower!"),
            problems = [.. asked.Select(a => Ask(a.Line, a.Price))],
        };
        // Who has paid takes the thing along.
        var sold = Later(WithEachQuestion(asked.Select(a => AsOne(
        [
            new Instead { of = a.Thing },
            new Instead { of = a.Buyer },
            .. a.Bought,
            Pic("💵", x, 330, 190).Floating().Moves(x - 260, 0, 0, .7f).Leaves(.9f),
        ]))));
        // In "Main" the thing comes after the buyer because `ClickWrong` moves the last child of
        // the question's node. The "$0.00" tag must be the first child of "Buttons": it is the
        // pattern for the copies, and its "right" child is what `ClickRight` shows.
        return On(Place.Market, Scene(part,
            Landscape(new(Place.Market), 1.4f, 0, 140),
            WithEachQuestion(new Backdrop[] { new(Place.Market), new(Place.SchoolYard), new(Place.Park, Mood.Evening), new(Place.Street, Mood.Evening), new(Place.Market, Mood.Night) }.Select(where => Landscape(where, 1.4f, 0, 140))),
            AsOne(Friend("fox", -600, Pose.Point, 1.3f, -300)),
            Named("Main", AsOne(asked.Select(a => Later(AsOne(a.Buyer, a.Thing))))),
            sold,
            Scenic.Box(0, -400, 1990, 380, 0, "#8A5A3C"),
            AsOne(Enumerable.Range(0, 3).Select(i => Scenic.Plank(0, -265 - i * 124, 1990, 122, i % 2 == 0 ? "#C98E5C" : "#BC7F50"))),
            Scenic.Plank(0, -190, 2000, 50),
            Named("Buttons", Group("", 0, -290, 0, 0,
                new FewPrices { part = part, tags = [.. asked.Select(a => a.Tags)] },
                Later(PriceTag("$0.00", 0, 0, 112).With(Later("right", AsOne(new ComesAlive { Does = sold, Stays = false }))))))));
    }
}

/// <summary>Of all the prices that there are, only some hang at a stall.</summary>
public sealed class FewPrices : Component
{
    public C9_L16_V6? part;

    /// <summary>For each question.</summary>
    public string[][] tags = [];

    /// <summary>
    /// Runs again and again because `TellQuestion` shows all prices anew. It only hides or moves,
    /// so prices ruled out by a wrong guess stay hidden.
    /// </summary>
    protected override void OnFrame()
    {
        // The clamp keeps the first or last row in use while `questionNum` lies outside the table.
        // `tags` must not be empty, since the upper bound would then be -1 and `Math.Clamp` would
        // throw.
        var now = tags[Math.Clamp(part!.questionNum, 0, tags.Length - 1)];
        // Child 0 is the pattern, not a price for sale.
        foreach (var price in Node.Children.Skip(1))
        {
            var place = Array.IndexOf(now, price.Name);
            // Index 2 is the middle of five, so the places run from -670 through 0 to 670. Another
            // number of tags would hang off centre.
            if (place < 0) price.Hide();
            else price.Position = new((place - 2) * 335, 0);
        }
    }
}
