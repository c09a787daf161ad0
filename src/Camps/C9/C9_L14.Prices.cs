/*
 * Builds three parts of a lesson on weights and prices. V4 makes pages on which the thing named by
 * a word is to be found among two spots, with something happening afterwards. V6 turns a table of
 * questions into data for C9_L14_V6, where an answer is put together from three columns of words,
 * and V7 tells a story in seven pages. ShowsItsWord sits on the button model of V6 and lays out
 * the buttons once they stand in their column.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// What it weighs, what it costs, and what Panda has eaten of it.
public sealed partial class C9_L14
{
    /// <summary>
    /// The last number grows with the zoom and stops at 60: a zoom of 1 gives 0, 1.1 gives 40, and
    /// 1.2 would give 80 but is held at 60.
    /// </summary>
    static Node Market(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Market), zoom, 0, Math.Min(60, (zoom - 1) * 400), with);

    // Each time another stall, and both are there to be looked at.
    public Node V4() => AskOnPages(Place.Street, "rabbit",
        new("She has a basket and a list, and she pays.", "customer", Market(1.2f,
            Spot("seller", -330, -60, 460, 700, Friend(Seller, -330, Pose.Stand, 1.1f)),
            Spot("customer", 420, -60, 480, 700, Friend("mum", 420, Pose.Hold, 1.15f, holds: "🧺"),
                Friend("mum", 420, Pose.Hold, 1.15f, holds: "🧺").Feels(Feeling.Happy), Coin(100, 230, 0, 120).Moves(-170, -60, .2f, .7f), Coin(100, 230, 0, 120).Moves(-220, 20, .6f, .7f))), "And her list says: cake, cake, cake!"),
        new("What do scales do with apples?", "weigh", View(new(Place.Shop), 1.4f, 0, 60, OnTable().At(0, -60),
            Spot("cost", -380, -80, 520, 560, AsOne(Sign("$2", -250, 190, 170), Pic("basket-of-apples", -420, -110, 460).Floating())),
            Spot("weigh", 330, -80, 580, 560, Apples("500 g", 330, -220, 540),
                [Apples("1 kg", 330, -220, 540), .. new[] { 250, 410, 330 }.Select((x, i) => Pic("🍎", x, 600, 190).Floating().Moves(x, i < 2 ? 130 : 260, .1f + i * .3f, .4f))])), "Six apples are a kilo!"),
        new("A paper clip weighs exactly one.", "gram", View(new(Place.Kitchen), 1.3f, 0, 40,
            Spot("bear", -360, -40, 560, 700, AsOne(Scales("150 kg", -360, -220, 520), Friend("bear", -360, Pose.SitOnTheGround, 1.05f, -85))),
            Spot("gram", 380, -80, 560, 560, AsOne(Pic(clip, 380, 50, 330).Floating(), Scales("1 g", 380, -220, 520)),
                Scales("0 g", 380, -220, 520), Friend("pip", 30, Pose.Mouth, .9f),
                Pic(clip, 380, 50, 330).Floating().Moves(130, 430, .1f, .4f).Moves(-340, 400, .5f, .4f).Turns(110, .1f, .8f))), "Achoo! Where is it?"),
        new("The cake isn't free. Six dollars is what it …", "cost", View(new(Place.Street, Mood.Evening), 1.3f, 0, 40, OnTable().At(0, -60),
            Spot("weigh", -360, -80, 560, 560, InPan("1 kg", -360, -220, 520, "🎂", 400, .45f)),
            Spot("cost", 380, -80, 560, 560, AsOne(Sign("$6", 520, 170, 180), Pic("🎂", 350, -100, 460).Floating()),
                [Friend("panda", 400, Pose.Eat, 1.4f, holds: "🍰").Feels(Feeling.Yummy), OnTable().At(0, -60), InPan("1 kg", -360, -220, 520, "🎂", 400, .45f),
                    .. Enumerable.Range(0, 6).Select(i => Coin(100, 60, 500, 130).Moves(60, -300 + i * 30, i * .15f, .4f))])), "Panda has paid. Now it's his cake!"),
        new("Cut a kilo of bread in the middle! What is each piece?", "half a kilo", View(new(Place.Farm), 1.2f, 0, 40,
            Spot("half a kilo", -380, -80, 560, 560, InPan("500 g", -380, -220, 540, HalfLoaf, 405, .46f),
                InPan("500 g", -380, -220, 540, HalfLoaf, 405, .46f), Friend("mouse", 10, Pose.Eat, .95f, holds: HalfLoaf).Feels(Feeling.Yummy)),
            Spot("loaf", 400, -80, 560, 560, InPan("1 kg", 400, -220, 540, "🍞", 405, .46f))), "Mouse has the other half."),
        new("A hundred of them make a dollar.", "cent", View(new(Place.Market, Mood.Evening), 1.2f, 0, 40, Friend("mei", 20, Pose.Count, 1.25f), OnTable(),
            Spot("dollar", -470, -215, 620, 340, Note(1, -470, -215, 580)),
            Spot("cent", 470, -190, 620, 360, AsOne(Coin(1, 330, -235, 250), Coin(1, 610, -235, 250), Coin(1, 470, -140, 250)),
                [.. InRows(10, 5, 130, 150, 470, -150).Select((at, i) => Pic(Ten, at.X, at.Y, 190).Comes(i * .1f).Leaves(1.7f)),
                    Note(1, 470, -215, 580).Comes(1.7f)])), "Ninety-nine, a hundred. Here's your dollar!"),
        new("You can't carry thirty oranges in your hands.", "a bag of", View(new(Place.Park), 1.2f, 0, 40,
            Spot("orange", -400, -200, 340, 340, Pic("🍊", -400, -220, 300)),
            Spot("a bag of", 380, -90, 560, 600, AsOne([.. new[] { (4, 130), (3, 215), (2, 300), (1, 380) }.SelectMany(row => SideBySide(row.Item1, 105).Select(x => Pic("🍊", 380 + x, row.Item2, 150).Floating())), Pic(BagOf, 380, -90, 540)]),
                Friend("bear", 380, Pose.Carry, 1.2f, holds: BagOf).Feels(Feeling.Happy))), "Bear can carry the whole bag!"));

    /// <summary>
    /// Each row of the table holds the question, the three parts of its answer, the choices for the
    /// last part, the sentence said at the end, and the stage before and after the answer. The
    /// reading and the price are on both stages, so a change of either must be made twice, and in
    /// the words of the answer too.
    /// </summary>
    public Node V6()
    {
        // Buyers on the left go with 470 as the last argument of Both, which moves the scales out
        // of their way. Without it the scales stay at -45, and the buyer stands on the right.
        const float left = -480;
        // It lies on the scales, and its price hangs there, so that only the question tells what is wanted. Whoever buys it stands on the right or on the left.
        static Node Both(Backdrop place, string reading, string price, Node thing, Node buys, float scales = -45) =>
            Sentences.BesideWords(place, [AsOne(thing, Scales(reading, -330, -190, 760), PriceTag(price, -15, -115, 120)).At(scales, 0), buys]);
        // Size and height are fixed here, so that a buyer only changes pose when the answer comes.
        // Whoever holds something is made with Friend directly.
        static Node Who(string who, Pose pose, Feeling feeling = Feeling.None, float x = 325) => Friend(who, x, pose, 1.45f, -430).Feels(feeling);
        // The lower edge of a square picture is at -15 whatever its width: 540 puts the middle at
        // 255, and 330 puts it at 150. The plate is at -190 + 760 * .3, which is 38, so things
        // reach a little behind it.
        static Node Lies(Sprite thing, float width) => Pic(thing, -330, width / 2 - 15, width).Floating();
        // Once taken, the last two places stay empty, the right one of the middle row and the top
        // one. They are the two cherries that Mei then wears.
        static Node Cherries(bool taken) => AsOne(new[] { (-530, 90), (-130, 90), (-330, 90), (-430, 230), (-230, 230), (-330, 350) }
            .Select((at, i) => taken && i > 3 ? null : Pic("🍒", at.Item1, at.Item2, 230).Floating()));
        // Rows of 4, 3, 2 and 1 make the ten eggs of the question. The chick replaces the second
        // egg in the row of two, so the count stays the same.
        static Node Eggs(bool peeps) => AsOne(new[] { (4, 80), (3, 195), (2, 310), (1, 425) }.SelectMany(row => SideBySide(row.Item1, 130).Select((x, i) =>
            Pic(peeps && row.Item1 == 2 && i == 1 ? "🐣" : "🥚", x - 330, row.Item2, 190).Floating())));
        // The script spells prices by their place among the answers, so the eggs' price needs eight others before it.
        (string Question, string First, string Second, string Last, string[] Among, string Said, Node Page, Node Then)[] asked =
        [
            ("How much do the cherries cost?", "They", "cost", "$5.50", ["$5.50", "one kilo", "half a kilo"], "They cost five dollars and fifty cents.",
                Both(new(Place.Market), "500 g", "$5.50", Cherries(false), Who("mei", Pose.Stand)),
                Both(new(Place.Market), "500 g", "$5.50", Cherries(true), AsOne(Who("mei", Pose.Head), Pic("🍒", 160, 0, 170).Floating(), Pic("🍒", 540, 0, 170).Floating()))),
            ("How much does the melon weigh?", "It", "weighs", "two kilos", ["$2.75", "two kilos", "a hundred grams"], "It weighs two kilos.",
                Both(new(Place.Beach, Mood.Evening), "2 kg", "$1", Lies("🍈", 540), Who("pip", Pose.Stand, x: left), 470),
                Both(new(Place.Beach, Mood.Evening), "2 kg", "$1", AsOne(Lies("🍈", 540), Pic("🕶️", -330, 250, 330).Floating().Comes(.3f)), Who("pip", Pose.Cheer, x: left), 470)),
            ("How much do ten eggs cost?", "They", "cost", "$2.60", ["$5.50", "one kilo", "half a kilo", "$2.75", "ninety cents", "a hundred grams", "two kilos", "ten dollars", "$2.60"], "They cost two dollars and sixty cents.",
                Both(new(Place.Farm), "600 g", "$2.60", Eggs(false), Who("🐔", Pose.Stand)),
                Both(new(Place.Farm), "600 g", "$2.60", Eggs(true), Who("🐔", Pose.Cheer))),
            ("How much does the bread weigh?", "It", "weighs", "half a kilo", ["ten dollars", "two kilos", "half a kilo"], "It weighs half a kilo.",
                Both(new(Place.Shop, Mood.Evening), "500 g", "$2", Lies(HalfLoaf, 520), Who("mouse", Pose.Stand, Feeling.Hungry, left), 470),
                Both(new(Place.Shop, Mood.Evening), "500 g", "$2", Lies(HalfLoaf, 520), Friend("mouse", left, Pose.Eat, 1.45f, -430, HalfLoaf), 470)),
            ("What's the price of the nuts? How much does the bag cost?", "It", "costs", "$2.75", ["ninety cents", "one kilo", "ten dollars", "$2.75"], "It costs two dollars and seventy-five cents.",
                Both(new(Place.Park, Mood.Snow), "1 kg", "$2.75", Lies("sack", 500), Friend("🐿️", 420, Pose.Stand, 1.3f, -430)),
                Both(new(Place.Park, Mood.Snow), "1 kg", "$2.75", AsOne(Lies("sack", 500), Pic(Heap("🌰"), 760, -300, 330).Floating().Comes(.2f)), Who("🐿️", Pose.Cheer))),
            ("And how much does one small lemon weigh?", "It", "weighs", "a hundred grams", ["$5.50", "a hundred grams", "one kilo"], "It weighs a hundred grams.",
                Both(new(Place.Street, Mood.Night), "100 g", "20¢", Lies("🍋", 330), Who("fox", Pose.Stand, Feeling.Hungry, left), 470),
                Both(new(Place.Street, Mood.Night), "100 g", "20¢", Lies("🍋", 330), Who("fox", Pose.Nose, Feeling.Sour, left), 470)),
        ];
        // Answers are kept as places in these lists and in the row's own choices, so a word has to
        // be spelled alike in both. "They cost $5.50" becomes 1, 0, 0 and "It weighs two kilos"
        // becomes 0, 3, 1. C9_L14_V6 spells out the last places 0, 3 and 8 as fixed prices, so no
        // other answer may stand there.
        string[] first = ["It", "They"], second = ["cost", "costs", "weigh", "weighs"];
        // The stages and the group of the sentence share this middle, and so stay on top of each
        // other when it is moved.
        const float x = 330, y = -10;
        // One button serves as the model for the words of all three columns. It therefore carries
        // all four pictures, under the names by which ShowsItsWord looks for them.
        var part = new C9_L14_V6
        {
            m_btn = Sentences.WordModel(50).With(new ShowsItsWord(), Later("one", Pic("🍎", 0, 0, 100)), Later("several", Pic(Heap("🍎"), 0, 0, 100)), Later("scales", Pic(Weighing, 0, 0, 125)), Later("price", PriceTag("$", 0, 0, 60))),
            s_parent = Group("sentence", x, y, 1450, 960),
            data =
            [
                .. asked.Select(a => new C9_L14_V6_Data
                {
                    s_obj = Sentences.OnStage(a.Page, a.Then, x, y),
                    question = a.Question,
                    text = first,
                    text1 = second,
                    text2 = a.Among,
                    answer = [Array.IndexOf(first, a.First), Array.IndexOf(second, a.Second), Array.IndexOf(a.Among, a.Last)],
                    sound = Spoken(a.Question),
                    audio = Spoken(a.Said),
                }),
            ],
        };
        return On(Place.Shop, Scene(part, part.s_parent, Pages.Models([part.m_btn, .. part.data.Select(d => d.s_obj)])));
    }

    /// <summary>
    /// The pages must agree with each other: the cake is whole, with 1 kg and $6, until Panda eats
    /// on the fifth page. From then on it is HalfCake, with 500 g and $3.
    /// </summary>
    public Node V7()
    {
        // From near, everybody stands behind the counter.
        static Node Near(params IEnumerable<IPiece?> with) => View(new(Place.Shop), 1.5f, 0, 60, with);
        // Both pages that use it pass 190, so the cake seems to have stayed where it was while
        // half of it went.
        static Node Cake(Sprite cake, float x) => Pic(cake, x, 40, 560).Floating();
        return Story(
            ([("grandma", "How much does that cake weigh?")], Page(Place.Shop, [Friend("grandma", -600, Pose.Point, 1.1f), .. Stall(250, Pose.Stand, Feeling.Happy, ("🎂", -335, 400))])),
            ([($"{Seller} friendly", "One kilo, madam.")], Near(Friend(Seller, -430, Pose.Point, 1.1f), OnTable(), InPan("1 kg", 300, -160, 660, "🎂", 520, .45f))),
            ([("grandma", "And how much does it cost?")], Near(Friend("grandma", -440, Pose.Think, 1.25f), Friend("panda", 1100, Pose.Stand, 1.3f).Moves(720, Ground, .5f, .8f),
                OnTable(), Cake("🎂", 190))),
            ([(Seller, "Six dollars.")], Page(Place.Shop, [Sign("$6", 280, 350, 190), .. Stall(-200, Pose.Count, Feeling.None, ("🎂", 335, 400)),
                Friend("panda", 640, Pose.Mouth, 1.15f).Feels(Feeling.Hungry)])),
            ([("panda chews", "Now it weighs half a kilo.")], Near(Friend("panda", 330, Pose.Eat, 1.6f, holds: "🍰").Feels(Feeling.Yummy), OnTable(),
                InPan("500 g", -380, -160, 660, HalfCake, 520, .45f))),
            ([($"{Seller} surprised", "Then it costs half, too! Three dollars.")], Page(Place.Shop, [Sign("$3", 200, 100, 190), .. Stall(-120, Pose.Cheer, Feeling.Surprised, (HalfCake, -270, 400)),
                Friend("grandma", 660, Pose.Laugh, 1.1f)])),
            ([("fox hungry", "Wait a minute. I can help with that price!")], Near(Friend("fox", -1200, Pose.Run, 1.3f).Moves(-420, Ground, .1f, .7f),
                Friend("panda", 640, Pose.Laugh, 1.4f), OnTable(), Cake(HalfCake, 190))));
    }
}

/// <summary>A word on a large button with a picture of what it is about. Many words are smaller, and have none.</summary>
public sealed class ShowsItsWord : Component
{
    bool isLaidOut;

    /// <summary>
    /// This waits for a frame because the place of a button depends on how many others stand beside
    /// it. They must all be there by then, with their names and idx set, since nothing is laid out
    /// a second time.
    /// </summary>
    protected override void OnFrame()
    {
        if (isLaidOut) return;
        isLaidOut = true;
        var (words, word) = (Node.Parent!.Children.Count(c => c.Get<ShowsItsWord>() is not null), Node.Name);
        // Two or three words get the full 235, four get 185, and nine about 82, of which 14 are
        // the gap. The column is centred on 45: with four words, idx 0 is at -232.5 and idx 3 at
        // 322.5.
        var high = Math.Min(235, 740f / words);
        (Node.AnchorMin, Node.AnchorMax) = (new(.5f), new(.5f));
        (Node.Position, Node.Size) = (new(362, 45 + (Node.Get<C_Btn_Sel>()!.idx - (words - 1) / 2f) * high), new(500, high - 14));
        // The nine prices and weights for the eggs end here, with their pictures still hidden.
        // C9_L14_V6 changes the shape of its column at the same number.
        if (words > 4) return;
        // "weighs", "one kilo" and "a hundred grams" get the scales. Whatever fits no case gets
        // the price tag, as "cost" and "ten dollars" do, so a new unit of weight needs a case of
        // its own.
        var picture = Node[word is "It" ? "one" : word is "They" ? "several" : word.StartsWith("weigh", StringComparison.Ordinal) || word.Contains("kilo") || word.Contains("gram") ? "scales" : "price"];
        picture.Show();
        (picture.Scale, picture.Position) = (new(1.5f), new(-165, 0));
        // The text starts at .34 of the button's 500, which leaves 170 on the left. The picture's
        // middle, at -165, is 85 from the left edge and so halfway across that space.
        var text = Node["Txt"];
        (text.AnchorMin, text.Position, text.Size) = (new(.34f, 0), default, new(-20, 0));
        (text.Get<Label>()!.FontSize, text.Get<Label>()!.Wrap) = (66, true);
    }
}
