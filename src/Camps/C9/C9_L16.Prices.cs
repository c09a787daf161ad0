
namespace Kestova.Camps;

// Fox sells half things at a stall of his own. Five prices hang there, and whoever buys knows what the thing is good for.
public sealed partial class C9_L16
{
    public Node V6()
    {
        const string opening = "I don't know my prices. Can you guess them?";
        const float x = -60, y = -20;
        (string Line, string Price, string[] Tags, Node Thing, Node Buyer, Node[] Bought)[] asked =
        [
            ("Half a comic! It costs half a dollar.", "$0.50", ["$0.10", "$0.45", "$0.50", "$2.00", "$5.00"],
                Group("half", x, y + 20, 230, 460, new Mask(), Pic("comic", 115, 0, 460)),
                Friend("mouse", 560, Pose.Think, 1.1f, -300),
                [Friend("mouse", 560, Pose.Read, 1.1f, -300).Feels(Feeling.Laughs)]),
            ("A noodle necklace for a little more than a dollar!", "$1.25", ["$0.25", "$0.75", "$1.25", "$3.00", "$4.50"],
                Pic(NoodleNecklace, x, y, 430),
                Friend("panda", 560, Pose.Think, 1, -300),
                [Friend("panda", 560, Pose.Eat, 1, -300, "🍜").Feels(Feeling.Yummy)]),
            ("This ball was once round. It's a little cheaper than a dollar.", "$0.75", ["$0.10", "$0.75", "$1.50", "$2.50", "$4.00"],
                Group("flat ball", x, y - 50, 460, 190, new Mask { Radius = 90 }, Pic("⚽", 0, 30, 460)),
                Friend("pip", 560, Pose.Think, 1, -300),
                [Friend("pip", 560, Pose.Cheer, 1, -300), Group("ball as a hat", 560, 235, 250, 100, new Mask { Radius = 48 }, Pic("⚽", 0, 16, 250))]),
            ("The bike has one wheel, and it's nearly five dollars.", "$4.50", ["$0.50", "$1.25", "$2.00", "$3.00", "$4.50"],
                Pic(Bike, x, y + 35, 470),
                Friend("dad", 560, Pose.Think, .95f, -300),
                [Friend("dad", 560, Pose.Cheer, .95f, -300), Pic("🛞", 260, 600, 230).Moves(260, -90, .1f, .6f)]),
            ("My photo is cheaper than everything else!", "$0.10", ["$0.10", "$0.50", "$1.25", "$3.50", "$5.00"],
                Pic("photo of Fox dancing", x, y, 420),
                Friend("zarir", 560, Pose.Think, 1, -300),
                [Friend("zarir", 560, Pose.Laugh, 1, -300), Pic("photo of Fox dancing", 300, 0, 330).Wobbles(6, .3f)]),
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
            Coin(50, x, 330, 150).Moves(x - 260, -60, 0, .7f).Leaves(.9f),
        ]))));
        return On(Place.Market, Scene(part,
            Friend("fox", -560, Pose.Point, 1.1f, -300),
            Named("Main", AsOne(asked.Select(a => Later(AsOne(a.Buyer, a.Thing))))),
            sold,
            Flat("counter", 0, -370, 2000, 380, "#F0833A", 0),
            Flat("edge", 0, -186, 2000, 36, "#FFD9A8", 0),
            Named("Buttons", Group("", 0, -280, 0, 0,
                new FewPrices { part = part, tags = [.. asked.Select(a => a.Tags)] },
                Later(Panel("price", 0, 0, 310, 150, Color.Yellow,
                    Text("", 96, 0, 0, 300, weight: 800),
                    Later("right", AsOne(new ComesAlive { Does = sold, Stays = false }))))))));
    }
}

/// <summary>Of all the prices that there are, only some hang at a stall.</summary>
public sealed class FewPrices : Component
{
    public C9_L16_V6? part;

    /// <summary>For each question.</summary>
    public string[][] tags = [];

    protected override void OnFrame()
    {
        var now = tags[Math.Clamp(part!.questionNum, 0, tags.Length - 1)];
        foreach (var price in Node.Children.Skip(1))
        {
            var place = Array.IndexOf(now, price.Name);
            if (place < 0) price.Hide();
            else price.Position = new((place - 2) * 335, 0);
        }
    }
}
