/*
 * Builds three scenes about a goat's shopping list, a duck's sums and a party, plus the small
 * pictures of bought food being eaten. V6, V8 and V9 each return a finished scene and don't call
 * one another. Each starts from tables of tuples, where one row holds the spoken lines, the
 * answers and the pictures of one step. The same table feeds the part object with questions and
 * cards, and the scene with pages, so the two sides are joined mostly by row order. A row added,
 * dropped or moved therefore has to fit every list built from that table.
 */
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// A goat reads the list with her teeth, a duck adds up, and at the party there are ten legs, too.
public sealed partial class C10_L24
{
    /// <summary>
    /// Size comes before pose here, the other way round from Friend, and the height is fixed at
    /// -390. Pages that need Greta behind or on a counter call Friend directly with a height of
    /// their own.
    /// </summary>
    static Node Goat(float x, float size, Pose pose = Pose.Stand) => Friend(Greta, x, pose, size, -390);

    /// <summary>
    /// Three stages run in turn: six told pages, five statements to accept or refuse, and four
    /// riddles whose answers are typed. The first two come out of YesOrNo as one scene, and the
    /// typing stage is added to that scene afterwards as "commit".
    /// </summary>
    public Node V6()
    {
        var part = new C10_L24_V6 { isTutorial = true };
        static Node Kitchen(params IEnumerable<IPiece?> with) => At(Place.Kitchen, 1.3f, with);
        // The boards lie at 165 and -165, the same 330 apart as the two rows of goods, so changing
        // one distance means changing the other. Zip stops when the goods run out: with six things
        // the last two of the eight places stay empty, and a ninth thing would not be shown.
        static Node Shelves(params IReadOnlyList<Sprite> goods) => Group("shelves", 330, 90, 0, 0,
        [
            Flat("wall", 0, 0, 1180, 700, "#C98E5C", 24),
            .. Enumerable.Range(0, 2).Select(row => Flat("board", 0, 165 - row * 330, 1120, 300, "#E8BE8E", 12)),
            .. goods.Zip(InRows(8, 4, 275, 330, 0, 0), (thing, at) => Pic(thing, at.X, at.Y, 265).Floating()),
        ]);
        // Cheese and jam have to stay the first two, because the page on which Greta has eaten
        // them shows the shelf with Skip(2).
        Sprite[] all = ["🧀", "jam", Spaghetti, "soup", Sugar, "🍌", Cereal, "🥛"];
        (string Line, Node Page)[] told =
        [
            ("I'm Greta, and this is my shelf.", Kitchen(Shelves(all), Goat(-640, 1.3f, Pose.Cheer))),
            ("Cheese and jam are mine. I'm a goat.", Kitchen(Goat(-330, 2), Pic("🧀", 260, -130, 520), Pic("jam", 690, -120, 520))),
            ("The rest is for your party.", Kitchen(Shelves([.. all.Skip(2)]), Goat(-640, 1.3f), Pic("crumbs", -330, -330, 230))),
            ("Here's the list!", Kitchen(Goat(-420, 2), Pic(ListOf, 420, 30, 820).Turned(6))),
            ("I only ate one corner of it.", Kitchen(Pic(BittenList, 420, 30, 820), Goat(-420, 2, Pose.Cheer), Flat("corner", -90, 60, 110, 90, "#FFFDF5", 12).Turned(30))),
            ("Can you still read it? There's \"sugar\", and there's \"soup\".", View(new(Place.Kitchen), 1.8f, 0, 60, Pic(BittenList, 0, 20, 1080), Friend("fox", -700, Pose.Eyes, 1.2f, -390))),
        ];
        // The lines go to the part and the pages go into "Main" below, both from the same table,
        // so line n and page n belong together.
        Tell(part, [.. told.Select(t => t.Line)]);
        // The counter stands first in the list and the guests and food follow, so they are drawn
        // over it. Whatever should be hidden behind the counter can't be passed in here.
        static Node Asked(Place place, params IEnumerable<IPiece?> with) => View(new(place), 1.5f, 0, 130, [Box(0, -390, 1960, 340, 0, "#E8B98A", "#C98E5C"), Plank(0, -215, 1960, 50), .. with]);
        // In each question the first reply belongs to "yes" and the second to "no", whichever is
        // correct. For the true sentence about sugar and milk, "Right" opens the first reply; for
        // the false one about jam, it opens the second. The riddles further down are ordered
        // differently, with the praise first and the hint after it.
        var scene = YesOrNo(part, Place.Kitchen,
            [Group("Main", 0, 0, World.Width, World.Height, told.Select(t => Later(t.Page)))],
            ("Sugar and milk are both white.",
                true, "Right. Like my beard!", "Look again, with your glasses on.",
                Asked(Place.Farm, Pic(Sugar, -460, 60, 640), Pic("🥛", 460, 60, 640), Friend(Greta, 0, Pose.Stand, 1.2f, -190).Meant())),
            ("Jam is longer than spaghetti.",
                false, "Then I'd need a very long jar!", "Right. This one reaches up to my ears.",
                Asked(Place.Garden, Pic("jam", -560, 30, 440).Floating(), Until(AsOne(), Friend(Greta, 60, Pose.Cheer, 1.3f, -200).Meant()), Pic("fork", 640, 390, 330).Turned(180).Floating(), Strands("M 640 -270 Q 600 -100 640 60 Q 660 190 520 196 L 260 190 Q 100 180 -20 200 L -330 194"))),
            ("We eat cereal with cheese on top.",
                false, "You eat like a goat!", "Right. It likes milk.",
                Asked(Place.Kitchen, Friend("fox", -560, Pose.Mouth, 1.05f, -200).Meant(), Pic(Cereal, 60, 10, 640), Until(AsOne(Pic("🧀", 60, 60, 330).Floating(), AsOne(new[] { -60, 40, 120 }.Select((x, i) => Pill("drop", 60 + x, -50 - i % 2 * 30, 46, 130, "#FFC93C")))), Friend(Greta, 640, Pose.Hold, 1.3f, -200, "🧀").Meant()))),
            ("An egg and a bowl of cereal make a good breakfast.",
                true, "Right. Good morning!", "Ask the guests who stayed all night.",
                Asked(Place.Bedroom, Pic("boiled-egg", -560, 50, 560), Friend("panda", 0, Pose.WakeUp, 1.05f, -200).Meant(), Pic(Cereal, 560, 50, 580))),
            ("You eat soup with your fingers, and a banana with a spoon.",
                false, "Your sleeves are dripping!", "Right, it's the other way round.",
                Asked(Place.Beach, Pic("soup", -480, 10, 640).Floating(), Friend("fox", 40, Pose.Point, .9f, -200).Feels(Feeling.Yummy).Meant(), Pic("💦", -440, 230, 170).Floating(), Pic("🍌", 500, 30, 560).Floating(), Pic("🥄", 640, 240, 380).Floating())));
        (string Line, string Answer, string Right, string Wrong, Node Waits, Node Then)[] typed =
        [
            ("It's white, and it makes your tea sweet.", "sugar", "Sweet!", "It begins with an s.",
                AsOne(Friend("bear", -330, Pose.Think, 1.2f, -200).Meant(), Pic("☕", 280, 60, 560)), AsOne(Friend("bear", -120, Pose.Drink, 1.25f, -200, "☕").Feels(Feeling.Yummy).Meant(), Pic(Sugar, 560, 60, 480))),
            ("It's red and sweet, and it lives in a jar.", "jam", "Mine!", "Three letters, and it sticks.",
                AsOne(Friend(Greta, -330, Pose.Stand, 1.4f, -200).Meant(), Pic("🍓", 330, 60, 500)), AsOne(Friend(Greta, -120, Pose.Cheer, 1.5f, -200).Meant(), Pic("jam", 480, 60, 560).Turns(-100, .2f, .5f))),
            ("The hen can tell you. What's this round thing?", "egg", "Plop!", "It isn't a leg, Fox!",
                AsOne(Friend(Hen, -330, Pose.Stand, 1.4f, -200).Meant(), Pic("🥚", 330, 60, 480)), AsOne([Friend(Hen, -480, Pose.Cheer, 1.4f, -200).Meant(), .. Enumerable.Range(0, 4).Select(i => Pic("🥚", 60 + i * 230, 330, 300).Floating().Moves(60 + i * 230, -30, .1f + i * .2f, .4f))])),
            ("It's hot, and you need a spoon.", "soup", "Slurp!", "It rhymes with \"hoop\".",
                AsOne(Friend("fox", -330, Pose.Hold, 1.2f, -200, "🥄").Meant(), Pic("plain-bowl", 330, 20, 520), Pic("lid of a pot", 330, 170, 400).Floating(), Pic("☁️", 210, 390, 130).Floating(), Pic("☁️", 440, 420, 160).Floating()), AsOne(Friend("fox", -330, Pose.Eat, 1.2f, -200, "🥄").Feels(Feeling.Yummy).Meant(), Pic("soup", 330, 40, 620))),
        ];
        // Each riddle keeps its expected word, the hint for a wrong try and the praise for a right
        // one. Their order has to match the pictures in "seen", which are made from the same rows.
        part.submits = [.. typed.Select(t => Ask(t.Line, t.Answer, t.Wrong).Reply(t.Right))];
        var board = TypingBoard(out var field, out var send);
        // The button and the field's own Submitted event lead to the same handler, so an answer
        // sent either way is judged alike. The part has to hold the field before the first of them
        // fires, which is why all the wiring is done before the scene is returned.
        send.Get<Button>()!.Clicked.Add(part.SubmitButtonClick);
        part.input = field;
        field.Submitted.Add(part.SubmitButtonClick);
        // Each riddle holds its waiting picture and, nested as a Later, the solved one. Both use
        // the same place, zoom and offset, so the background stays still when the second covers
        // the first. Zip pairs riddles with four places, so a fifth riddle would get no picture
        // until a fifth place is added. The board comes last and lies over the pictures.
        scene.Add(Later("commit", Group("", 0, 0, World.Width, World.Height,
            Group("seen", 0, 0, 0, 0, typed.Zip([Place.LivingRoom, Place.Garden, Place.Farm, Place.Snow], (t, at) =>
                Later(AsOne(View(new(at), 1.5f, 0, 50, t.Waits.Sized(.95f).At(0, -165)), Later(View(new(at), 1.5f, 0, 50, t.Then.Sized(.95f).At(0, -165))))))),
            board)));
        return scene;
    }

    // Whoever has bought something eats it at once.
    static Node Eaten(string food) => food switch
    {
        "chicken" => At(Place.Park, 1.5f, Pic("🍗", 330, -170, 420).Moves(740, -170, .2f, 1.6f).Wobbles(14, .2f, .2f), Friend("rabbit", -330, Pose.Run, 1.4f, -390).FacingRight().Moves(230, -390, .2f, 1.6f)),
        "hotdog" => At(Place.Playground, 1.5f, Friend("fox", -360, Pose.Eat, 1.45f, -390, HotDog), Plated(HotDog, 420, 560)),
        "pizza" => At(Place.Beach, 1.5f, Friend("pip", -420, Pose.Eat, 1.7f, -390, "🍕"), Pic("whole-pizza", 400, 0, 780)),
        "hamburger" => At(Place.Street, 1.5f, Friend("jun", -460, Pose.Shout, 1.5f, -390), Pic("🍔", 340, 0, 860).Moves(220, 0, .4f, 1.4f)),
        "corndog" => At(Place.Garden, 1.5f, Friend("bear", -320, Pose.Eat, 1.45f, -390, Stick), Friend("fox", 420, Pose.Hold, 1.35f, -390, CornDog).Feels(Feeling.Surprised)),
        _ => At(Place.Restaurant, 1.5f, Strands("M 0 0 q 240 170 480 0 t 480 0").At(-480, 120), Friend("panda", -640, Pose.Beg, 1.35f, -390), Friend("mei", 640, Pose.Beg, 1.35f, -390)),
    };

    /// <summary>
    /// Every bill asks two questions, first the total and then the change, so four bills make eight
    /// questions: even ones are totals, odd ones change. The sums are written out by hand, not
    /// calculated. A new price must also be carried into the total, the change, the price tags and
    /// the spoken replies. For the first bill that is 5 + 2 = 7 and 10 - 7 = 3.
    /// </summary>
    public Node V8()
    {
        // These have to remain constants, since the static local function Amount uses screen and
        // could not capture an ordinary local.
        const float shelf = -222, screen = 720;
        // Only two places are given, so a third thing would be dropped by Zip without any error.
        // Each price tag hangs 310 to the right of its thing.
        static Node Things(params IReadOnlyList<(Sprite Thing, string Price)> goods) => AsOne(goods.Zip([-700f, -60], (g, x) => AsOne(Pic(Laid(g.Thing), x, 60, 420).Floating(), PriceTag(g.Price, x + 310, -60, 140))));
        static Node Pays(string who, int note) => AsOne(Friend(who, -620, Pose.Point, 1.15f, -390).FacingRight(), Note(note, 0, 60, 560));
        // All twelve cords start 70 below their balloon's middle and meet at one point, where the
        // oval covers the knot. The whole bunch moves as one: 0 leaves it hanging while the
        // question waits, and 90 lifts it for the answer.
        static Node Balloons(float up) => AsOne(AsOne(InRows(12, 6, 170, 200, -270, 210).Select(at => Cord("#FFFFFF", 5, new(at.X, at.Y - 70), new(-270, -150)))), AsOne(InRows(12, 6, 170, 200, -270, 210).Select(at => Pic("🎈", at.X, at.Y, 200).Floating())), Oval(-270, -135, 70, 46, "#F25C7A", "#C93A5A")).Moves(0, up, .1f, 1.2f);
        (string Line, string Ask, int Total, string Reply, Node Bought, Node Then,
            string Who, string Pays, int Note, string AskChange, int Change, string ChangeReply, Node Back)[] bills =
        [
            ("Cereal is five dollars, and sugar is two.", "What's the total?", 7, "The total is seven dollars. Ping!", Things((Cereal, "$5"), (Sugar, "$2")), AsOne(Things((Cereal, "$5"), (Sugar, "$2")), Pic("🔔", 370, 260, 260).Floating().Wobbles(20, .1f)),
                "mei", "Here's ten dollars.", 10, "How much change will I get this time?", 3, "Three for your money box.", AsOne(Friend("mei", -620, Pose.Cheer, 1.15f, -390), Pic("piggy-bank", 0, 60, 480).Floating(), Coin(100, -100, 330, 130).Moves(0, 190, .1f, .4f), Coin(100, 20, 370, 130).Moves(0, 190, .4f, .4f), Coin(100, 140, 330, 130).Moves(0, 190, .7f, .4f))),
            ("A hot dog is three dollars, and a corn dog is one.", "How much must Fox pay?", 4, "Four, and he's eaten both already.", Things((HotDog, "$3"), (CornDog, "$1")), AsOne(Friend("fox", -280, Pose.Eat, 1.25f, -390, HotDog), Pic("crumbs", 160, -40, 240).Floating()),
                "fox", "He gives the seller a ten-dollar note.", 10, "What does he get back?", 6, "Six! That's two more hot dogs.", AsOne(Friend("fox", -620, Pose.Beg, 1.15f, -390).FacingRight(), Pic(Laid(HotDog), -190, 50, 400).Floating().Comes(.1f), Pic(Laid(HotDog), 230, 50, 400).Floating().Comes(.4f))),
            ("Twelve guests, twelve balloons, one dollar each!", "What will it cost?", 12, "Twelve! Hold on to the shop!", AsOne(Balloons(0), PriceTag("$1", 330, -60, 150)), AsOne(Balloons(90), Friend("jun", -270, Pose.Jump, .85f, -230).Moves(-270, -130, .1f, 1.2f)),
                "jun", "Here's twenty dollars.", 20, "How much change will there be?", 8, "Eight dollars, and both feet on the ground.", AsOne(Friend("jun", -620, Pose.Stand, 1.15f, -390), Pic("👟", -130, -10, 330).Floating().Bobs(0, 60, .1f), Pic("👟", 210, -10, 330).Floating().Bobs(0, 60, .4f))),
            ("Candles for nine dollars and lemonade for six!", "Add them up!", 15, "Fifteen. Grandpa is very old.", Things(("🕯️", "$9"), ("lemonade", "$6")), AsOne(Friend("grandpa", -600, Pose.Laugh, 1.15f, -390), Pic("🎂", 0, 90, 520).Floating()),
                "grandma", "Grandma pays with a twenty.", 20, "How many dollars come back?", 5, "Five, and she buys one more candle.", AsOne(Friend("grandma", -620, Pose.Cheer, 1.15f, -390), Pic("🕯️", 40, 80, 480).Floating().Wobbles(5, .2f))),
        ];
        // Sorting gives 3, 4, 5, 6, 7, 8, 12, 15, and the number groups in AFewAtATime are
        // positions in this row. The first question wants 7, which is at position 4, and its group
        // "2,4,7" offers 5, 7 and 15. A changed sum can shift these positions, so each group must
        // be checked again to see that it still holds its question's answer.
        var answers = bills.SelectMany(b => new[] { (b.Total, b.Reply), (Total: b.Change, Reply: b.ChangeReply) }).OrderBy(a => a.Total).ToArray();
        // Cards and their nodes come from the same sorted array, so entry n in one list belongs to
        // entry n in the other. A question finds its card by the number written as text, so all
        // eight amounts should differ. In bills 0 and 2 the payer speaks in the first person and
        // is named as the speaker; the other two are told from outside.
        var part = new C10_L24_V8
        {
            problems = [.. bills.SelectMany((b, i) => new[]
            {
                Ask(b.Line, $"{b.Total}").Reply(b.Ask),
                (i is 0 or 2 ? b.Who.Asks(b.Pays, $"{b.Change}") : Ask(b.Pays, $"{b.Change}")).Reply(b.AskChange, i is 0 or 2 ? b.Who : null),
            })],
            cards = [.. answers.Select(a => new Card { _identifier = $"{a.Total}", _rightdescription = a.Reply, _rightaudio = Spoken(a.Reply) })],
            cardTransList = [.. answers.Select(a => Counted(a.Total))],
        };
        // As many coins lie on the card as it says.
        static Node Counted(int dollars)
        {
            // The number moves to the left half of the face to leave room for the coins, which are
            // centred at 66.
            var card = WordCard($"{dollars}", 510, 126, 0, -316);
            (card["face"]["text"].Position, card["face"]["text"].Size) = (new(-180, 0), new(-370, -12));
            // A row holds at most eight coins and has 344 to fill. Fifteen dollars give 344 / 8 =
            // 43 between coins, in rows of eight and seven. Four dollars would give 86 and are
            // held at 66, so that small sums don't get huge coins.
            var step = Math.Min(66, 344f / Math.Min(dollars, 8));
            // Each coin is 7 wider than the step, so neighbours in a row overlap a little.
            card["face"].Add(AsOne(InRows(dollars, 8, step, 50, 66, 0).Select(at => Pic("🪙", at.X, at.Y, step + 7).Floating())));
            return card;
        }

        // One amount for each bill, in the order of the bills: "input" holds the totals and
        // "input1" the change.
        static Node Amounts(string name, IEnumerable<int> amounts) => Group(name, 0, 0, 0, 0, amounts.Select(a => Later(Amount(a))));
        // Stands at height 290. Group "1" shows the total again at 358, because that group itself
        // sits at -68, and 358 - 68 = 290 puts it on the very same spot.
        static Node Amount(int dollars) => Panel("amount", screen, 290, 330, 150, Color.Ink, Text($"${dollars}", 110, 0, 0, 300, color: "#8CF0B8", weight: 800));
        // Each of the four places comes twice, by day for the total and in the evening for the
        // change, which makes eight backgrounds for eight questions. Groups "0" and "1" hold one
        // child for each bill, and the loop below finds them by name and position, so neither may
        // be renamed or reordered alone.
        var scene = On(Place.Shop, Scene(part,
        [
            new Approach { Enough = 0 },
            // Each of them buys at another stall.
            WithEachQuestion(new[] { Place.Shop, Place.Market, Place.Street, Place.Party }.SelectMany(place => new[] { Landscape(new(place), 1.3f, 0, 60), Landscape(new(place, Mood.Evening), 1.3f, 0, 60) })),
            Group("0", 0, -68, 0, 0, bills.Select(b => Later(AsOne(b.Bought)))),
            Group("1", 0, -68, 0, 0, bills.Select(b => Later(AsOne(Pays(b.Who, b.Note), Amount(b.Total).At(screen, 358))))),
            Pic(Duck, screen, -45, 430).Floating(),
            Box(0, shelf - 210, 1960, 400, 0, "#E8B98A", "#C98E5C"), Plank(0, shelf, 1960, 50),
            Amounts("input", bills.Select(b => b.Total)),
            Amounts("input1", bills.Select(b => b.Change)),
            // Three of the eight numbers lie there each time.
            new AFewAtATime { things = part.cardTransList, now = ["2,4,7", "0,4,5", "1,3,6", "0,3,5", "5,6,7", "2,5,6", "3,6,7", "1,2,4"], from = -540, step = 540 },
            .. part.cardTransList,
        ]));
        // What the money was for.
        foreach (var (i, bill) in bills.Index())
            foreach (var (answer, name, then) in new[] { (bill.Total, "0", bill.Then), (bill.Change, "1", bill.Back) })
            {
                // The first child is the picture that waits while the question is open. It is
                // wrapped in AsOne, so one index reaches the whole of it, however many pieces it
                // has.
                var seen = scene[name][i];
                // The change is keyed by the answer as text, such as "7" for the first total. The
                // result picture is added under the same child as the waiting one, and can only be
                // added now that the scene exists.
                part.Changes($"{answer}", new() { Waits = seen[0], Does = seen.Add(Later(AsOne(then))), Stays = false });
            }
        return scene;
    }

    /// <summary>
    /// Five pages on which something in the picture must be found are followed by five sentences
    /// with two gaps each. The questions, the pictures and the word cards all keep this order, so a
    /// sentence's question number is its own place plus the number of pages.
    /// </summary>
    public Node V9()
    {
        static Node Party(float zoom, params IEnumerable<IPiece?> with) => At(Place.Party, zoom, with);
        // With nothing in found, this is just another thing on the page; otherwise touching it
        // reveals what was found. The guest is drawn larger and higher than other things, while
        // the area to touch stays the same.
        static Node Thing(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found) => found.Count == 0 ? Other(name, look, x, -60, 480) : Spot(name, x, -60, 480, 540, Pic(look, x, name == "guest" ? 10 : -60, name == "guest" ? 700 : 500), found);
        // Three large things stand on a counter.
        static Node Counter(Place place, float zoom, params IEnumerable<IPiece?> with) => View(new(place), zoom, 0, 60, [Friend("mouse", 310, Pose.Beg, .85f, -440).Feels(Feeling.Hungry).Meant(), Front(), .. with]);
        // Kept apart because it is needed more than once on a page. Where Bear turns up behind the
        // counter, it is laid over him again so that only his upper part shows.
        static Node Front() => AsOne(Box(0, -480, 1980, 400, 0, "#E8B98A", "#C98E5C"), Plank(0, -290, 1980, 60));
        static Node Served(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found)
        {
            // A function and not a variable, because the picture may be needed twice and each call
            // makes a new node.
            Node There() => Pic(Laid(look), x, -30, 520).Floating();
            // A thing that isn't the answer gets the same picture before and after, so it looks
            // unchanged. On the spaghetti page the corn dog and the sugar work like this, and only
            // the spaghetti brings out Bear.
            return found.Count == 0 ? Spot(name, x, 30, 500, 540, There(), There()) : Spot(name, x, 30, 500, 540, There(), found);
        }
        (string Line, string Ask, string Answer, string Reply, Node Page)[] asked =
        [
            ("He rings the bell and brings a present.", "Who's that?", "guest", "Come in, come in!", Party(1.2f, Spot("cook", -560, -60, 420, 680, Friend("👨🏻‍🍳", -560, Pose.Cook, 1, -390)), Thing("guest", Guest, 60, Friend("panda", 60, Pose.Cheer, 1.3f, -390), Pic("🎁", 360, -230, 330).Comes(.2f)), Spot("singer", 660, -60, 420, 680, Friend("pip", 660, Pose.Sing, 1.3f, -390)))),
            ("I gave too much money.", "What does the till give me back?", "change", "Jingle!", Counter(Place.Shop, 1.4f, Spot("change", -620, -10, 520, 540, Till("$1", -620, 0, 540), Till("$1", -620, 0, 560), Coin(25, -580, 0, 190).Moves(-300, 330, .1f, .5f), Coin(10, -580, 0, 170).Moves(-840, 250, .2f, .5f), Coin(5, -580, 0, 170).Moves(-560, 400, .3f, .5f)), Served("hot dog", HotDog, 20), Served("sugar", Sugar, 600))),
            ("It's long, and one end is still on Bear's plate.", "What's he eating?", "spaghetti", "Sluuurp! Spaghetti never ends.", Counter(Place.Kitchen, 1.4f, Served("corn dog", CornDog, -600), Served("sugar", Sugar, 0), Served("spaghetti", Spaghetti, 600, Friend("bear", 620, Pose.Eat, 1.3f, -440, Spaghetti).Meant(), Front(), Strands("M 0 0 q 120 90 240 0 t 240 0").At(60, 0)))),
            ("It's golden, and it has a sausage inside.", "It comes on a stick!", "corn dog", "And Bear eats the stick, too.", Counter(Place.Market, 1.4f, Served("spaghetti", Spaghetti, -600), Served("corn dog", CornDog, 0, Friend("bear", 0, Pose.Eat, 1.3f, -440, Stick).Meant(), Front()), Served("cereal", Cereal, 600))),
            ("It says crunch, and then it's soft.", "What's in the bowl with milk?", "cereal", "Good morning, Snail!", Counter(Place.Restaurant, 1.6f, Served("cereal", Cereal, -600, Friend("snail", -600, size: 1.1f, y: 130).Meant(), Pic(Cereal, -600, 20, 520).Floating()), Served("spaghetti", Spaghetti, 0), Served("hot dog", HotDog, 600))),
        ];
        (string Sentence, string First, string Second, string Others, Node Waits, Node Then)[] sentences =
        [
            ("Pip wrote ten [eggs], but Fox read ten [legs].", "eggs", "legs", "socks, cups",
                AboveWords(new(Place.Party), Pic("🥚", 120, -150, 400), Pic("🪑", 560, -115, 480), Friend("fox", -460, Pose.Think, 1.2f)),
                AboveWords(new(Place.Party), Friend("fox", -660, Pose.Shrug, 1.1f), Pic("🪑", -260, -120, 430), Pic("🪑", 80, -120, 430), Madam(560, 1.1f, Pose.Cheer))),
            ("He gave ten for nine. His [change] is one [dollar].", "change", "dollar", "cheese, candle",
                AboveWords(new(Place.Shop), Friend("fox", -600, Pose.Point, 1.15f), Note(10, -80, 40, 480), Till("$9", 530, -90, 520)),
                AboveWords(new(Place.Shop), Friend("fox", -600, Pose.Cheer, 1.15f), Coin(100, 60, 0, 440), Till("$9", 600, -110, 470))),
            ("Four [guests] are bringing four [presents].", "guests", "presents", "sausages, doors",
                AboveWords(new(Place.Street), new[] { "panda", "owl", "rabbit", "jun" }.Select((who, i) => Friend(who, i * 420 - 630, Pose.Carry, 1, holds: "🎁"))),
                AboveWords(new(Place.Party), new[] { "panda", "owl", "rabbit", "jun" }.SelectMany((who, i) => new[] { Friend(who, i * 420 - 630, Pose.Cheer, 1), Pic("🎁", i * 420 - 480, -260, 200) }))),
            ("Bear puts [sugar] into his [tea].", "sugar", "tea", "soap, shoe",
                AboveWords(new(Place.Kitchen), Pic(Sugar, 120, -90, 430), Pic("☕", 580, -100, 430), Friend("bear", -460, Pose.Beg, 1.2f)),
                AboveWords(new(Place.Kitchen), Pic(Sugar, 460, -90, 430), Friend("bear", -160, Pose.Drink, 1.25f, holds: "☕").Feels(Feeling.Yummy))),
            ("We eat [hot dogs] with yellow [mustard].", "hot dogs", "mustard", "candles, milk",
                AboveWords(new(Place.Party), Plated(HotDog, 0, 560), Friend("fox", -640, Pose.Beg, 1.15f).FacingRight(), Friend("pip", 640, Pose.Cheer, 1.4f)),
                AboveWords(new(Place.Party), Friend("fox", -560, Pose.Eat, 1.15f, holds: HotDog), Friend("pip", 0, Pose.Eat, 1.4f, holds: HotDog), Friend("zarir", 560, Pose.Eat, 1.15f, holds: HotDog))),
        ];
        // The sentence questions carry only their two words, joined as in "eggs,legs", since the
        // sentence itself is drawn in "txt".
        var part = new C10_L24_V9
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Ask)), .. sentences.Select(s => new Question { _answer = $"{s.First},{s.Second}" })],
        };
        // The right ones come first: a thing may be the answer on one page and something else on another.
        var things = asked.SelectMany(a => a.Page.Children.Where(piece => piece.Child("right") is not null).Select(spot => (Spot: spot, Reply: spot.Name == a.Answer ? a.Reply : null))).OrderBy(t => t.Reply is null).ToArray();
        // ToArray matters here: the cards are used for the part's lists, for the sentences and for
        // the scene, and all three must get the same nodes. Left lazy, each use would build new
        // ones.
        var words = sentences.Select((s, i) =>
        {
            // Others has to hold exactly two words split by a comma and a space, because the
            // layout below counts on four cards.
            string[] four = [s.First, .. s.Others.Split(", "), s.Second];
            // The row is shifted by one place with each sentence, so the right words don't keep
            // the same spots: "eggs" lies at -675, but "change" in the next sentence at -225 and
            // "dollar" at -675. The second word's identifier gets a 1, as in "legs1", while its
            // face and description stay "legs". That card alone carries the sound of the whole
            // sentence.
            return four.Select((word, n) => (Word: word, Id: word == s.Second ? word + "1" : word, Card: WordCard(word, 420, 130, ((n + i) % 4 - 1.5f) * 450, -448), Whole: word == s.Second ? Spoken(SentenceScenes.Whole(s.Sentence)) : null)).ToArray();
        }).ToArray();
        // This list and the cards below must be filled in the same order, things first and then
        // words, since they are matched by position.
        part.cardTransList = [.. things.Select(t => t.Spot), .. words.SelectMany(set => set.Select(w => w.Card))];
        part.cards =
        [
            .. things.Select(t => new Card { _identifier = t.Spot.Name, _rightdescription = t.Reply, _rightaudio = t.Reply is null ? null : Spoken(t.Reply) }),
            .. words.SelectMany(set => set.Select(w => new Card { _identifier = w.Id, _description = w.Word, _rightaudio = w.Whole })),
        ];
        // Lazy, and it changes the word cards while it runs, so it should be walked through just
        // once. A second pass would hang another ComesAlive on the same card, tied to a different
        // picture.
        var lines = sentences.Select((s, i) =>
        {
            var sentence = Gapped(s.Sentence, 58, 270, 1840).At(0, -305);
            foreach (var gap in sentence.Children.Where(c => c.Name == "gap")) gap.Add(Text("", 56, 0, 0, 260, color: Color.Green.Darker(.3f), weight: 800));
            // Kept in a variable because the very same node goes both into the page and to the
            // ComesAlive that brings it up.
            var then = Later(s.Then);
            // The only card with a Whole is the second word's, so the picture comes alive with
            // that card and not with the first.
            words[i].First(w => w.Whole is not null).Card["right"].Add(new ComesAlive { Waits = s.Waits, Does = then });
            return Later(Group("sentence", 0, 0, 0, 0, new Node("page") { With = { s.Waits, then } }.Fill(), Panel("paper", 0, -305, 1860, 116, "#FFFDF5"), sentence));
        });
        // The word cards join in only after the five picture pages, through First, and their sets
        // follow the same order as the sentences in "txt". The last party picture is handed to
        // WithCounter as the closing page, and Fox has the final word.
        return WithCounter(On(Place.Party, Scene(part,
            new Approach { Enough = 0 },
            Named("select", WithEachQuestion(asked.Select(a => a.Page))),
            Group("txt", 0, 0, 0, 0, lines),
            Later("select1", AsOne([new TurnsWithQuestions { First = asked.Length }, .. words.Select(set => Later(AsOne(set.Select(w => w.Card))))])))), part,
            Party(1.2f, Pic("🪑", -330, -130, 430), Pic("🪑", 340, -130, 430), Pic("🎂", 0, -60, 520), Friend("fox", -720, Pose.Cheer, 1.1f), Madam(700, 1.1f, Pose.Cheer)))
            .Ends("fox", "Ten eggs in the cake, and ten legs at the party. I was right!");
    }
}
