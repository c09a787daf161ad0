using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// What it weighs, what it costs, and what Panda has eaten of it.
public sealed partial class C9_L14
{
    static Node Market(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Market), zoom, 0, Math.Min(60, (zoom - 1) * 400), with);

    public Node V6() => new C9_L14_V6().OnPages(Place.Market,
        ("The cherries [cost] five dollars.", "weigh",
            AboveWords(new(Place.Market), Pic("🍒", -130, -20, 600), PriceTag("$5", 420, 60, 260)),
            AboveWords(new(Place.Market), Pic("🍒", -130, -20, 600), PriceTag("$5", 420, 60, 260), Friend("mei", 720, Pose.Head, .9f).Feels(Feeling.Surprised).Comes(.1f))),
        ("The melon [weighs] two kilos.", "costs",
            AboveWords(new(Place.Market), Scales("2 kg", 130, -150, 560), Pic("🍉", 130, 190, 360)),
            AboveWords(new(Place.Market), Scales("2 kg", 130, -150, 560).Wobbles(4, .1f), Pic("🍉", 130, 190, 360).Bobs(0, 90, .1f), Friend("pip", -560, Pose.Cheer, .9f).Comes(.2f))),
        ("Ten eggs [cost] two dollars.", "weigh",
            AboveWords(new(Place.Farm), Flat("box", -60, -280, 1060, 150, "#B9A58C", 40), Row(false), PriceTag("$2", 700, 130, 260)),
            AboveWords(new(Place.Farm), Flat("box", -60, -280, 1060, 150, "#B9A58C", 40), Row(true), PriceTag("$2", 700, 130, 260))),
        ("The bread [weighs] half a kilo.", "costs",
            AboveWords(new(Place.Shop), Scales("500 g", 130, -150, 560), Pic("🍞", 130, 180, 340)),
            AboveWords(new(Place.Shop), Scales("400 g", 130, -150, 560), Pic("🍞", 130, 160, 270), Friend("mouse", 620, Pose.Eat, .9f, holds: "🍞").Feels(Feeling.Yummy))),
        ("A bag of nuts [costs] three dollars.", "weighs",
            AboveWords(new(Place.Park), Pic("sack", -100, -80, 520), Pic("🌰", -100, 190, 190).Floating(), PriceTag("$3", 420, 60, 260)),
            AboveWords(new(Place.Park), Pic("sack", -100, -80, 520), Pic("🐿️", -100, 230, 360).Floating().Comes(.1f), PriceTag("$3", 420, 60, 260).Wobbles(12, .3f))),
        ("This lemon [weighs] a hundred grams.", "costs",
            AboveWords(new(Place.Kitchen), Scales("100 g", 130, -150, 560), Pic("🍋", 130, 170, 280)).Bare(),
            AboveWords(new(Place.Kitchen), Scales("0 g", 130, -150, 560), Friend("fox", 640, Pose.Eat, .95f, holds: "🍋").Feels(Feeling.Sour)).Bare()));

    static Node Row(bool peeps) => AsOne(Enumerable.Range(0, 10).Select(i => Pic(peeps && i == 6 ? "🐣" : "🥚", -480 + i % 5 * 210 + i / 5 * 60, i < 5 ? -90 : -190, 220).Floating()));

    public Node V7()
    {
        static Node Shop(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Shop), zoom, 0, Math.Min(60, (zoom - 1) * 400), with);
        // The cake stands between them on a counter.
        static Node Counter(float x, float cake) => AsOne(Scenic.Box(x, -340, 860, 300, 16, "#E5705A", "#C9574A"), Scenic.Box(x, -180, 920, 40, 16, "#F7E3C4"), cake > 0 ? Pic("🎂", x, -160 + cake / 2, cake).Floating() : null);
        return Story(
            ([("grandma", "How much does that cake weigh?")], Shop(1.2f, Friend(Seller, 560, Pose.Stand, .95f), Friend("grandma", -560, Pose.Point, 1.05f, -420), Counter(130, 430))),
            ([($"{Seller} friendly", "Half a kilo, madam.")], Shop(1.5f, Friend(Seller, -430, Pose.Point, .95f), Scenic.Box(300, -430, 960, 200, 16, "#E5705A", "#C9574A"), Scales("500 g", 300, -190, 560), Pic("🎂", 300, 160, 400).Floating())),
            ([("grandma", "And how much does it cost?")], Shop(1.3f, Friend("grandma", -440, Pose.Think, 1.15f, -420), Counter(330, 430), Friend("panda", 900, Pose.Stand, .85f, -330).Moves(760, -330, .5f, .8f))),
            ([(Seller, "Six dollars.")], Shop(1.4f, Friend("panda", 640, Pose.Mouth, 1, -330).Feels(Feeling.Hungry), Counter(230, 460), PriceTag("$6", 230, 400, 200), Friend(Seller, -520, Pose.Count, .95f))),
            ([("panda chews", "Now it weighs less.")], Shop(1.8f, Friend("panda", 330, Pose.Eat, 1.35f, -430, "🍰").Feels(Feeling.Yummy), Counter(-320, 250))),
            ([($"{Seller} surprised", "Then it costs less, too! Three dollars.")], Shop(1.3f, Friend(Seller, -500, Pose.Cheer, .95f), Counter(260, 250), PriceTag("$3", 260, 260, 220), Friend("grandma", 800, Pose.Laugh, .9f, -350))),
            ([("fox hungry", "Wait a minute. I can help with that price!")], Shop(1.4f, Friend("fox", -1200, Pose.Run, 1.1f, -420).Moves(-420, -420, .1f, .7f), Counter(260, 250), Friend("panda", 780, Pose.Laugh, .95f, -330))));
    }

    public Node V9()
    {
        // So much of it lies on the scales, and the tag tells what a kilo costs. The right price makes a customer happy.
        static QuestionPage Sold(string line, Place place, Sprite thing, string weight, string kilo, string right, string[] prices, params IReadOnlyList<IPiece?> then) => new(line, right, View(new(place), 1.2f, 0, 40,
            [Scales(weight, -130, -200, 600), Pic(thing, -130, 160, 400), kilo == "" ? null : PriceTag(kilo, 250, 90, 150), .. Boards(right, prices, then)]));
        return Closing(By(new C9_L14_V9(), () => AskOnPages(Place.Market, Seller,
            Sold("A kilo of apples costs two dollars. And two kilos?", Place.Market, "basket-of-apples", "2 kg", "$2", "$4", ["$2", "$4", "$9"], Friend("mum", -510, Pose.Cheer, .9f)),
            Sold("A kilo of cheese costs ten dollars. And half a kilo?", Place.Shop, "🧀", "500 g", "$10", "$5", ["$5", "$10", "$20"], Friend("mouse", -510, Pose.Cheer, 1).Feels(Feeling.Yummy)),
            Sold("One kilo of potatoes is one dollar. And three kilos?", Place.Farm, "🥔", "3 kg", "$1", "$3", ["$1", "$8", "$3"], Friend("grandpa", -510, Pose.Dance, .95f)),
            Sold("The grapes cost six dollars a kilo. What does Panda pay?", Place.Park, "🍇", "1 kg", "$6", "$6", ["$3", "$6", "$12"], Friend("panda", -510, Pose.Eat, .95f, holds: "🍇")),
            Sold("Nuts are four dollars a kilo. How much is half a kilo?", Place.Forest, "🌰", "500 g", "$4", "$2", ["$2", "$4", "$8"], Pic("🐿️", -500, -130, 420)),
            Sold("A kilo of melon costs fifty cents. And two kilos?", Place.Beach, "🍉", "2 kg", "50¢", "$1", ["50¢", "$5", "$1"], Friend("jun", -510, Pose.Eat, 1, holds: "🍉").Feels(Feeling.Yummy)),
            Sold("Two bags of cherries cost eight dollars. And one bag?", Place.Street, "🍒", "500 g", "", "$4", ["$8", "$4", "$16"], Friend("mei", -510, Pose.Cheer, 1)),
            Sold("How much does Bear cost? Panda knows it!", Place.Market, Doing("bear", Pose.Sit), "150 kg", "", "$2.60", ["$2.60", "$100", "$150"], Friend("panda", -510, Pose.Clap, .95f), Pic("💛", -360, 330, 200).Floating().Comes(.3f)))), Grows.Cake).AtTheEdge();
    }
}
