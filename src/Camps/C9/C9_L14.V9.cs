/*
 * Runs a stall with eight sales, in which a thing is first put on the scales and then its price is
 * found. V9 makes nearly everything from the table goods: question i takes its line, its customer,
 * what lies there and the page after the sale from row i. The part C9_L14_V9 holds the state, and
 * WhenPaid looks at its questionNum and isPriceState on each frame to show that page at the right
 * moment. The order of the rows matters, since the sides change from one question to the next.
 */
namespace Kestova.Camps;

// Eight customers, and what each of them does with it. Bear puts their coins into his jar: he needs two dollars and sixty cents.
public sealed partial class C9_L14
{
    /// <summary>
    /// Counted from 0, customers in even rows stand at 300 and those in odd rows at -300, because
    /// Crosses moves the scales and the goods from side to side. A row that is added or moved has
    /// to keep to this. Name is also the key which joins the thing, its picture in the pan and the
    /// answer.
    /// </summary>
    public Node V9()
    {
        (string Name, Sprite Picture, string Line, string Weight, string Price, Node There, Node Then)[] goods =
        [
            ("apples", "basket-of-apples", "Jun wants two kilos of apples. They cost four dollars.", "2 kg", "$4.00",
                AtTheStall(new(Place.Market), Friend("jun", 300, Pose.Beckon, 1.5f, -390)),
                View(Place.Market, 1.4f, 0, 60, Friend("jun", 0, Pose.Cheer, 1.1f, -440), Pic("basket-of-apples", 0, 300, 380).Trembles(), PriceTag("$4", 210, 240, 130),
                    Friend("rabbit", 640, Pose.Head, 1.1f, -440).Feels(Feeling.Scared))),
            ("cheese", "🧀", "Rabbit wants half a kilo of cheese for Mouse. Five dollars, please!", "500 g", "$5.00",
                AtTheStall(new(Place.Shop), Friend("rabbit", -300, Pose.Beckon, 1.5f, -390)),
                View(Place.Garden, Mood.Night, 1.4f, 0, 40, Friend("mouse", 60, Pose.Cheer, 1.5f, -60).Feels(Feeling.Yummy).Floating(), Pic("🧀", 0, -130, 900).Floating(),
                    Pic("🐭", 100, -72, 135).Comes(.3f), Pic("🐭", -80, -197, 100).Comes(.6f), PriceTag("$5", 350, -60, 150))),
            ("potatoes", Heap("🥔"), "Grandpa needs three kilos of potatoes. Three dollars, please!", "3 kg", "$3.00",
                OnTheGround(new(Place.Farm), Friend("grandpa", 300, Pose.Wave, 1.5f, -260)),
                View(Place.Bedroom, Mood.Night, 1.4f, 0, 40, Friend("grandpa", -500, Pose.Read, 1.3f, -440),
                    AsOne(SideBySide(3, 330).Select(x => AsOne(Pic("pillow", x + 330, -20, 400), Pic("🥔", x + 330, 0, 290), Pic("nightcap", x + 310, 140, 190)))),
                    Duvet(330, -310, 1100, 440, Color.Blue), PriceTag("$3", 760, -130, 140)).Bare()),
            ("grapes", "🍇", "One kilo of grapes for Panda! It costs six dollars.", "1 kg", "$6.00",
                OnTheGround(new(Place.Park, Mood.Evening), Friend("panda", -300, Pose.Beg, 1.5f, -260).Feels(Feeling.Hungry)),
                View(Place.Park, Mood.Evening, 1.5f, 0, 60, AsOne(new[] { -220, 230, 10 }.Select(x => Pic("🍇", x, x == 10 ? 330 : 170, 430))), Friend("panda", 0, Pose.Shoulders, 1.7f, -700).Feels(Feeling.Proud), PriceTag("$6", 480, 200, 140))),
            ("nuts", BagOfNuts, "Fox needs nuts for Squirrel. A bag costs two seventy-five.", "1 kg", "$2.75",
                OnTheGround(new(Place.Forest), Friend("fox", 300, Pose.Wave, 1.5f, -260)),
                View(Place.Bathroom, Mood.Evening, 1.3f, 0, 40, Pic("🐿️", 0, 130, 560), AsOne(SideBySide(6, 150).Select((x, i) => Pic("🌰", x, -60 + i % 2 * 40, 220))), Pic("🛁", 0, -200, 1100), Pic(BagOfNuts, 700, -250, 420), PriceTag("$2.75", 690, -330, 110)).Bare()),
            ("melon", "🍈", "Hen wants the big melon. It costs only one dollar.", "2 kg", "$1.00",
                OnTheGround(new(Place.Beach), Friend("🐔", -300, Pose.Wave, 1.6f, -260)),
                View(Place.Farm, Mood.Evening, 1.5f, 0, 60, Pic("🍈", 0, -180, 620), Friend("🐔", -20, Pose.SitOnTheGround, 1.2f, 25).Feels(Feeling.Proud), PriceTag("$1", 120, -230, 150), Friend("pip", 620, Pose.Shrug, 1.2f, -450).Feels(Feeling.Surprised))),
            ("cherries", Heap("🍒"), "Half a kilo of cherries for the clown! Five fifty, please.", "500 g", "$5.50",
                AtTheStall(new(Place.Street, Mood.Evening), Friend("🤡", 300, Pose.Wave, 1.25f, -390)),
                View(Place.Circus, 1.4f, 0, 40, Sign("$5.50", 620, -120, 150), Friend("🤡", 0, Pose.Juggle, 1.2f, -470, "🍒"))),
            ("carrots", BagOfCarrots, "Penguin's snowman needs carrots. The last bag costs two dollars.", "1 kg", "$2.00",
                OnTheGround(new(Place.Snow, Mood.Evening), Friend("🐧", -300, Pose.Wave, 1.5f, -260)),
                View(Place.Snow, Mood.Evening, 1.4f, 0, 40, AsOne(Enumerable.Range(-3, 7).Select(i => Pic("🥕", -205 + 280 * MathF.Sin(i * .45f), 110 + 280 * MathF.Cos(i * .45f), 210).Turned(135 + i * 26))), Pic("⛄", -200, -20, 880), Friend("rabbit", 620, Pose.Beg, 1.3f, -440).Feels(Feeling.Hungry), Pic(BagOfCarrots, 270, -260, 400), PriceTag("$2", 270, -330, 120))),
        ];
        // An answer has four fields, as in "apples,slot,2 kg,$4.00": the thing, where it goes, the
        // reading and the price. Commas part them, so a name or price with a comma in it would
        // shift the fields.
        var part = new C9_L14_V9 { problems = [.. goods.Select(g => Ask(g.Line, $"{g.Name},slot,{g.Weight},{g.Price}"))] };
        const float large = 1.15f;
        var scales = Dial(-470, 0, goods.Select(g => (g.Name, g.Picture))).Sized(large);
        const float left = -70, step = 325;
        // offered counts in this list, so a price in goods has to be here in the same spelling:
        // "$4.00", not the "$4" of a tag in a picture. Otherwise Array.IndexOf gives -1.
        string[] prices = ["$1.00", "$2.00", "$2.75", "$3.00", "$4.00", "$5.00", "$5.50", "$6.00"];
        // The last things to be sold aren't alone.
        (string Name, Sprite Picture)[] things = [.. goods.Select(g => (g.Name, g.Picture)), ("eggs", "🥚"), ("bread", "🍞")];
        // The ten start at one spot, and AFewAtATime refers to them by their position here.
        // Question i takes the numbers i, i + 1 and i + 2, so question 7 needs 8 and 9 too, which
        // are the eggs and the bread. The sorting key mixes them: for question 0 the keys of 0, 1
        // and 2 are 0, 5 and 3, which gives "0,2,1".
        Node[] homes = [.. part.Lays(things, 310, things.Select(_ => new Vector2(left, -195)), scales["slot"])];
        // A button hands over the same text that is the last field of an answer, so the two can be
        // compared.
        Node[] tags = [.. prices.Select(price => Panel(price, left, -215, 305, 190, Color.Yellow, Pill("hole", 0, 68, 26, 26, Color.White), Text(price, 104, 0, -14, 290, weight: 800)).Calls(part.OnPriceButtonClick, price))];
        // Three things and three prices lie there at a time, and whoever wants to buy something waits behind them.
        string[] lying = [.. goods.Select((_, i) => string.Join(',', Enumerable.Range(i, 3).OrderBy(k => (k * 5 + i) % 7)))];
        // Going 2 and 5 further round the eight prices can hit neither the right one nor the same
        // one twice. For the apples right is 4, "$4.00", and the others are 6 and 1, "$5.50" and
        // "$2.00". The 8 is the length of prices and has to change with it.
        string[] offered = [.. goods.Select((g, i) => Array.IndexOf(prices, g.Price)).Select((right, i) => string.Join(',', Among(right, i, [(right + 2) % 8, (right + 5) % 8])))];
        // "Buttons" waits hidden while the things are weighed. It has the same Crosses as "Items",
        // so the prices come to the side where the things lay. The coins are numbered from 1, one
        // for each of the eight sales.
        return WithCounter(On(Place.Market, Scene(part,
            WithEachQuestion(goods.Select(g => g.There)),
            new AFewAtATime { things = homes, now = lying, from = left, step = step },
            new AFewAtATime { things = tags, now = offered, from = left, step = step },
            scales.With(Crosses(-470, 560, large)),
            Named("Items", AsOne([Crosses(0, -490), .. homes.Select(home => Later(AsOne(home)))])),
            Later(Named("Buttons", AsOne([Crosses(0, -490), .. tags]))),
            AsOne([new WhenPaid(), .. goods.Select(g => Later(g.Then))]),
            AsOne(Coins().Select((coin, i) => coin.With(answer: i + 1))),
            Jar())), part,
            View(Place.Market, Mood.Evening, 1.4f, 0, 60,
                Scales("99 kg", 260, -260, 640), Friend("panda", 260, Pose.SitOnTheGround, 1.15f, -85).Feels(Feeling.Surprised), PriceTag("$2.60", 590, -100, 130),
                Friend("bear", -400, Pose.Cheer, 1.4f, -440), AsOne(Coins()), Jar())).Ends("bear", "Two dollars and sixty cents! Now I can buy Panda.");

        // Even questions use here and odd ones across. The scales go from -470 to 560 while the
        // goods go from 0 to -490; if only the goods moved, they would lie across the scales.
        MovesWithQuestions Crosses(float here, float across, float size = 1) => new() { At = [.. goods.Select((_, i) => new Vector2(i % 2 == 0 ? here : across, 0))], Sizes = [.. goods.Select(_ => size)] };
        // Four times 50, twice 20 and twice 10 make 260, the $2.60 of the ending. i / 2 drops the
        // rest, so two coins share a row: coin 7 lies at -808, -105. V9 calls this twice, for the
        // game and for the ending, and gets new nodes each time.
        static Node[] Coins() => [.. new[] { 50, 50, 50, 50, 20, 20, 10, 10 }.Select((cents, i) => Named($"coin {i}", Coin(cents, -890 + i % 2 * 82, -345 + i / 2 * 80, 84)))];
        static Node Jar() => AsOne(
            Group("jar", -849, -225, 200, 350, new Shape { Color = Color.White.Fade(.3f), Radius = 44, Border = 12, BorderColor = Color.White.Fade(.85f) }),
            Pic("🐻", -849, 0, 190));
        static Node AtTheStall(Backdrop place, Node customer) => AsOne(Landscape(place, 1.3f, 0, 60), customer, OnTable().At(0, -60));
        static Node OnTheGround(Backdrop place, Node customer) => AsOne(Landscape(place, 1.3f, 0, 60), customer);
    }
}

/// <summary>Its children belong to the questions, and each shows as soon as its price is found.</summary>
public sealed class WhenPaid : Component
{
    /// <summary>
    /// No question has this number, so the first frame counts as a new question and hides the
    /// pages.
    /// </summary>
    int asked = -1;
    bool wasPriced;

    /// <summary>
    /// Compares the part with what the frame before left in the two fields. They have to be written
    /// last, or no change would ever be seen.
    /// </summary>
    protected override void OnFrame()
    {
        var stall = Node.Above<C9_L14_V9>()!;
        // A new question goes first: if the price state ends in the same frame, there are no stars
        // and no page. Position -1 fits no child, so none is shown.
        if (stall.questionNum != asked) Node.Children.ShowOnly(-1);
        else if (wasPriced && !stall.isPriceState)
        {
            // The price state has just ended and the question is still the same, so the price was
            // found. The children are in the order of goods, which makes the question's number the
            // child's position.
            Node.ThrowStars();
            Node.Children.ShowOnly(asked);
        }
        (asked, wasPriced) = (stall.questionNum, stall.isPriceState);
    }
}
