/*
 * Builds two tasks of the lesson: customers who ask for food at labelled stands (V2), and riddles
 * that lead to a word (V3). V2 keeps its data in two tables, places and customers, joined by the
 * Card text, and its lists of backdrops, stand positions and shown stands follow the order of the
 * customers. V3 only prepares question pages and leaves the scene to Kit.AskOnPages. The static
 * helpers hold no state, and other tasks of the lesson use some of them: Milk serves V1 and V9
 * too, Full and Counter(Color) serve V9.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// The milk is in every picture. Only Pip doesn't see it.
public sealed partial class C10_L20
{
    /// <summary>
    /// Draws what Paint registered under the Follower key, so a new look for the milk is made there
    /// and not here. V1 passes 270 where the milk stands in the rooms, and V9 passes 420 where it
    /// is the reward.
    /// </summary>
    static Node Milk(float x, float y, float size = 230) => Pic(Follower, x, y, size);

    /// <summary>A shelf as high as the people before it, with one thing on each of its three boards.</summary>
    static Node Full(float x, Color colour, int columns, params IReadOnlyList<Sprite> goods) => AsOne(
    [
        Box(x, 40, columns * 220 + 40, 760, 20, "#B97B4B", "#94572B"),
        .. Enumerable.Range(0, 3).Select(row => Box(x, 275 - row * 235, columns * 220, 215, 10, colour, colour.Darker(.08f))),
        .. InRows(columns * 3, columns, 215, 235, x, 35).Select((at, i) => Pic(goods[i / columns % goods.Count], at.X, at.Y, 195)),
    ]);

    /// <summary>
    /// The Card text of a customer must equal that of a place letter for letter. A text without a
    /// partner makes the building of the task throw, because Array.Find then returns an empty tuple
    /// whose Sells is null. Eight customers share six places, so dairy (customers 3 and 6, counted
    /// from 0) and frozen food (4 and 7) are asked for twice.
    /// </summary>
    public Node V2()
    {
        // Each sells from something else, and only a few large things.
        (string Place, string Card, string Then, Node[] Sells)[] places =
        [
            ("fish", "fish", "It's fresh from the sea.",
                [Pic("🐟", -40, 90, 300), Pic("🐟", 45, -35, 320), Cut("M -205 100 L 205 100 Q 180 300 100 330 L -100 330 Q -180 300 -205 100 Z", 20, "#F2647A", "#B93E55"), Box(0, -110, 425, 36, 16, Color.White, "#DDE6F3"), Near("swell", 0, -345, 440)]),
            ("meat", "meat", "Chicken is meat. Mmm, it smells good!",
                [AsOne(new[] { -1, 1 }.Select(side => Cord("#5B6B8C", 22, new(side * 90, -250), new(side * 140, -365)))), Pic("🥩", -95, 10, 240), Pic("🍗", 85, 20, 280),
                    Cut("M -195 115 L 195 115 Q 180 290 0 300 Q -180 290 -195 115 Z", 20, "#4A5470", "#2A3042"), Box(0, -112, 420, 26, 12, "#C3CEDF", "#97A6BF")]),
            ("vegetable", "vegetables", "Crunch! These vegetables are fresh.",
                [Pic("🥦", 90, 20, 290), Pic("🥕", -90, 30, 290), Box(110, -310, 26, 120, 8, "#A9704A"),
                    Cut("M -205 95 L 205 95 L 140 280 L -140 280 Z", 20, "#7CC653", "#4C9A34"), Oval(-105, -310, 130, 130, "#3A4662", "#252F47"), Oval(-105, -310, 56, 56, "#DDE6F3", "#AEBBD0")]),
            ("dairy", "dairy", "All the dairy products are next to the milk.",
                [Pic("🥛", -125, 0, 240), Pic("🧀", 65, 25, 230), Pic("🧈", 20, -68, 190), Pic(Yoghurt, 145, -48, 150), Box(0, -245, 390, 260, 50, Color.White, "#DDE6F3"),
                    Oval(-110, -200, 130, 100, "#3A4662"), Oval(70, -290, 150, 90, "#3A4662"), Oval(140, -180, 70, 60, "#3A4662")]),
            ("ice", "frozen food", "It's frozen food, so put on your gloves!",
                [Pic(Frozen, 100, 5, 250), Enumerable.Range(0, 12).Aggregate(Pic("frozen peas", -85, 20, 290), (peas, i) => peas.Wobbles(8, .3f + i * .9f)),
                    Box(0, -235, 390, 270, 30, "#BFE6FF", "#5DB8F2"), AsOne(SideBySide(4, 112).Select((x, i) => Oval(x, -108 - i % 2 * 12, 150, 80, Color.White, "#DCEFFC"))), Pic("❄️", 0, -250, 150)]),
            ("free", "free to try", "Try some, it's free! But one each, Fox!",
                [Cut("M -190 120 L 190 120 L 205 360 L -205 360 Z", 16, "#FFD966", "#F0A92C"), Box(0, -115, 420, 36, 16, Color.White, "#DDE6F3"), Pic(Cubes, 0, 0, 380), PriceTag("$0", 0, -240, 190)]),
        ];
        // Who asks, and what the answer makes of them.
        static Node Customer(string who, Pose pose, float size, Sprite? holds = null) => Friend(who, -690, pose, size, -400, holds);
        (Question Asked, string Card, Node Before, Node After)[] customers =
        [
            (Ask("<by=rabbit>Where can I find dinner for a penguin?", "fish", "That never swam in its life."), "fish",
                Customer("rabbit", Pose.Ask, 1.15f), Customer("rabbit", Pose.Hold, 1.15f, "🐟")),
            (Ask("Jun would like some chicken.", "meat", "Jun is shaking his head."), "meat", Customer("jun", Pose.Think, 1.15f), Customer("jun", Pose.Hold, 1.15f, "🍗")),
            (Ask("Penguin wants something green.", "vegetables", "Green, please! And crunchy!"), "vegetables", Customer(Penguin, Pose.Wave, 1.5f), Customer(Penguin, Pose.Hold, 1.5f, "🥬")),
            (Ask("Where can I find cheese for the dog?", "dairy", "Cheese comes from milk."), "dairy", Customer("🐕", Pose.Beg, 1.7f), Customer("🐕", Pose.Hold, 1.7f, "🧀")),
            (Ask("<by=panda>I need peas that go clack-clack.", "frozen food", "Those don't go clack."), "frozen food",
                Customer("panda", Pose.Listen, 1.15f), AsOne(Customer("panda", Pose.Hold, 1.15f, "frozen peas").Trembles(), Pic("❄️", -900, 220, 170).Comes(.1f), Pic("❄️", -470, 220, 150).Comes(.3f))),
            (Ask("<by=fox>I've got a fork but no money.", "free to try", "You'd have to pay for that."), "free to try", AsOne(Customer("fox", Pose.PointUp, 1.25f).Feels(Feeling.Hungry), Pic("fork", -840, 300, 230)), Customer("fox", Pose.Eat, 1.25f, Cubes).Round(1).FacingRight()),
            (Ask("Mum needs butter and a yoghurt.", "dairy", "Think of milk!"), "dairy", Customer("mum", Pose.Think, 1.1f), AsOne(Customer("mum", Pose.Hold, 1.1f, "empty hands"), Pic(Yoghurt, -690, -170, 230))),
            (Ask("It was soup. Now it's a stone.", "frozen food", "Colder, colder!"), "frozen food", Customer("bear", Pose.Shrug, 1.15f),
                AsOne(Customer("bear", Pose.Mouth, 1.15f).Feels(Feeling.Surprised), Pic("frozen soup", -440, -260, 330), Pic("💥", -440, -80, 220).Comes(.2f))),
        ];
        // Every other one comes from the other side.
        foreach (var (_, _, before, after) in customers.Where((_, i) => i % 2 == 1))
            foreach (var customer in new[] { before, after })
            {
                // Customers 1, 3, 5 and 7 come here. The actors are turned and not the whole
                // customer, because a customer can be a group: the fox brings a fork, which stays
                // as it was drawn.
                foreach (var friend in customer.AllBelow<Actor>()) friend.FacesRight = false;
                // Adding to Position works for a single friend and for a group alike: jun goes
                // from -690 to 680, and the fox's group takes the fork along. Nodes are objects
                // held by reference, so the table itself now holds the moved customers, and the
                // served pictures and views built from it below get them moved.
                customer.Position += new Vector2(1370, 0);
            }
        // problems follows the customers, while cards and cardTransList both follow places, so an
        // index means the same food in those two: dairy is 3 in both. The text that names the
        // right answer in a question is also the card's _identifier and the name of the stand.
        // Strong is read with a remainder, so with more places than colours the colours would
        // begin again.
        var part = new C10_L20_V2
        {
            problems = [.. customers.Select(c => c.Asked)],
            cards = [.. places.Select(p => new Card { _identifier = p.Card, _rightdescription = p.Then, _rightaudio = Spoken(p.Then) })],
            cardTransList = [.. places.Select((p, i) => Stand(p.Card, Strong[i % Strong.Length], p.Sells))],
        };
        // One position per question, 0 for even ones and -540 for odd ones, keeps the stands
        // opposite the customer. Places counted from -170 in steps of 440 lie at -170, 270 and 710
        // while the customer is at -690, and at -710, -270 and 170 while he is at 680.
        var stands = Group("stands", 0, 0, 0, 0, [new MovesWithQuestions { At = [.. customers.Select((_, i) => new Vector2(i % 2 * -540, 0))] }, .. part.cardTransList]);
        // Who has found the right one stands there alone with it, and one sees it from near by.
        Node[] served = [.. customers.Select((c, i) =>
        {
            // 1 for a customer on the left, -1 for one on the right. This uses the same parity
            // that moved the odd customers above, so the two must change together. The walk by 250
            // * side then leads towards the middle: from -690 to -440, or from 680 to 430.
            var side = i % 2 == 0 ? 1 : -1;
            // There is an Instead for the look of each stand and not only for the right one, so
            // that the enlarged food stands alone. It is made of copies, because the pieces
            // themselves already belong to the stand, which is shown again with later questions.
            // The name "look" comes from Stand and must stay the same in both.
            return Later(AsOne([.. part.cardTransList.Select(stand => new Instead { of = stand["look"] }), AsOne(Array.Find(places, p => p.Card == c.Card).Sells.Select(piece => piece.Copy())).Sized(1.4f).At(250 * side, 103), AsOne(c.After).Moves(250 * side, 0, .1f, .6f)]));
        })];
        // Puts a ComesAlive under the right mark of the stand that this customer needs. The dairy
        // and the frozen food stand get two of them, told apart by their Waits node. The index is
        // found in places but used on cardTransList, which works because both have the same order.
        foreach (var (customer, then) in customers.Zip(served))
            part.cardTransList[Array.FindIndex(places, p => p.Card == customer.Card)]["right"].Add(new ComesAlive { Waits = customer.Before, Does = then, Stays = false });
        // Zip stops at the shorter side, so eight customers need eight backdrops, and a ninth
        // customer alone would get no view. The now strings go by question too and hold indexes
        // into cardTransList. Each has to contain the right stand: the fourth customer wants
        // dairy, index 3, and has "3,2,1"; the fifth wants frozen food, index 4, and has "5,0,4".
        return On(Place.Shop, Scene(part,
        [
            Group("places", 0, 0, 0, 0, places.Select(p => Group(p.Place, 0, 0, 0, 0, Later(Group("light", 0, 0, 0, 0))))),
            // No place tells where the food comes from.
            WithEachQuestion(customers.Zip(served).Zip<((Question Asked, string Card, Node Before, Node After) Customer, Node Then), Backdrop, Node>(
                [new(Place.Street), new(Place.Shop), new(Place.Park), new(Place.Market), new(Place.Shop, Mood.Evening), new(Place.Street, Mood.Evening), new(Place.Market, Mood.Evening), new(Place.Shop, Mood.Night)],
                (c, world) => View(world, 1.2f, 0, 60, c.Customer.Before, c.Then))),
            AsOne(SideBySide(16, 122).Select((x, i) => Flat("stripe", x, 485, 123, 160, i % 2 == 0 ? "#EF7C80" : "#FFF6EE", 0))),
            Box(0, 396, 1960, 26, 0, "#C98E5C"),
            // Up there nobody drives them away.
            Pic("🐈", 400, 455, 130).Strolls(-100, new C10_L20_V2_Move(), 6),
            Friend("snail", -250, size: .45f, y: 412).Floating().Strolls(-130, new C10_L20_V2_Move_1()),
            stands,
            AsOne(new AFewAtATime { things = part.cardTransList, from = -170, step = 440, now = ["0,1,2", "3,1,5", "1,0,2", "3,2,1", "5,0,4", "1,5,3", "4,2,3", "1,4,0"] }),
        ]));
    }

    /// <summary>A sign on a post, and before it whatever sells what it says.</summary>
    static Node Stand(string word, Color colour, Node[] sells) => Group(word, 0, -45, 410, 760,
        new Shape { Color = Color.Clear },
        Group("look", 0, 0, 0, 0, Box(0, 20, 30, 640, 8, "#E0A86C", "#A9704A"),
        Box(0, 325, 410, 130, 26, "#FFF8E8", "#F3DFBC").Edged(8, colour), Text(word, 60, 0, 325, 385, weight: 800), AsOne(sells)),
        RightMark(410, 760), WrongSign(220));

    /// <summary>
    /// Both boxes have their middle at x = 60. The board is 60 wider than the front, so it juts out
    /// 30 on each side, and it reaches from -147 to -103, over the front's upper edge at -120. The
    /// Counter with a sign takes four arguments, so a single colour picks this one.
    /// </summary>
    static Node Counter(Color color) => AsOne(Box(60, -250, 820, 260, 24, color, color.Darker(.16f)), Box(60, -125, 880, 44, 14, Color.White, "#DDE6F3"));

    /// <summary>
    /// An answer must be spelled exactly like one of the four choices beside it. The seven answers
    /// are the seven texts of Words, each asked once. What follows the Page in a Reads call is the
    /// reward. Full gets 2 columns and 3 goods there, so i / columns gives each board its own kind:
    /// pictures 0 and 1 are milk, 2 and 3 butter, 4 and 5 cheese.
    /// </summary>
    public Node V3()
    {
        // These three have names because their rewards replace them: Instead needs the very node
        // that stands on the page, not a second one drawn alike. Friends who stay, such as the
        // rabbit, are written in place.
        Node pip = Friend("pip", -560, Pose.Think, 1.3f), bear = Friend("bear", -560, Pose.Hold, 1.05f, holds: Frozen), fox = Friend("fox", -560, Pose.Beg, 1.05f);
        // A replaced friend comes back in a new pose. Bear and fox return at the same -560, so
        // they seem to change on the spot, while Pip starts again at -640 and runs to -330.
        QuestionPage[] asked =
        [
            Reads("It has a hundred shelves and a car park.", "supermarket", ["checkout", "dairy", "supermarket", "aisle"],
                Page(Place.Street, Pic("🚶🏻‍♂️", 300, -180, 300).Strolls(-300, new C10_L20_V3_Move(), 9), pip),
                new Instead { of = pip }, Front(-300), Friend("pip", -640, Pose.Run, 1.3f).FacingRight().Walks(-330, .1f), Milk(-720, -290)),
            Reads("We push the trolley through it, with shelves left and right.", "aisle", ["aisle", "checkout", "dairy", "car park"],
                Page(Place.Shop, Friend("panda", -300, Pose.Hold, .5f, -215, "🛍️").Strolls(100, new C10_L20_V3_Move_1()), AsOne(Trolley(-430))),
                Pic(EmptyAisle, 60, 20, 560)),
            Reads("Milk, butter, cheese: what's the shelf called?", "dairy", ["frozen food", "aisle", "checkout", "dairy"],
                Page(Place.Farm, Friend(Cow, -690, Pose.Point, 1.05f)),
                Full(90, "#FFF1C9", 2, "🥛", "🧈", "🧀"), Friend("mouse", -320, Pose.Cheer, 1.05f)),
            Reads("A pizza as hard as a plate!", "frozen food", ["aisle", "frozen food", "dairy", "checkout"],
                Page(Place.Snow, Mood.Snow, bear, Milk(-300, -290, 200)),
                new Instead { of = bear }, Friend("bear", -560, Pose.Mouth, 1.05f).Feels(Feeling.Surprised), Pic("🦷", -330, 60, 150).Moves(-160, -300, .2f, .7f), Pic(Frozen, 60, -60, 540)),
            Reads("They picked it this morning, and it's still wet.", "fresh", ["fresh", "frozen", "cooked", "dry"],
                Page(Place.Garden, Friend("rabbit", -580, Pose.Carry, 1.3f, holds: "🥬")),
                Pic(Fresh, 60, -80, 560), Friend("snail", 80, size: .7f, y: 155).Meant()),
            Reads("You can eat it, and you don't have to pay.", "free of charge", ["frozen", "expensive", "free of charge", "empty"],
                Page(Place.Party, fox, AsOne(Counter("#F2C77E"), Pic(Cubes, 60, 50, 560)).At(-90, -70).Sized(.8f)),
                new Instead { of = fox }, Friend("fox", -560, Pose.Eat, 1.05f, holds: Cubes).Round(.9f).Feels(Feeling.Yummy)),
            Reads("Beep, beep, beep! Here we pay.", "checkout", ["frozen food", "checkout", "dairy", "aisle"],
                Page(Place.Shop, Mood.Evening, Friend("pip", -620, Pose.Stand, 1.3f)),
                Friend(Hen, -90, Pose.Wave, 1.2f, -190).Floating().Meant(), Pic(Checkout, 10, -80, 620)),
        ];
        // The pages already hold question, choices and reward, so nothing is done to the scene
        // afterwards, unlike in V5. The street and mum are also the third entries of Places and
        // Hosts.
        return Kit.AskOnPages(Place.Street, "mum", asked);
    }
}
