/*
 * Builds the pictures of the stall's meals and two whole pages of the lesson, one about sums and
 * change, the other about riddles and sentences with gaps. Eaten picks a picture by a food's name,
 * and a name without a case of its own, such as spaghetti, gets the restaurant. V8 and V9 each
 * start from local tables with one row for each task, and derive the questions, the cards and the
 * pictures from these rows. The lists are matched by position or by identifier, so a row can't be
 * added or moved without a look at the lists beside it.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// A duck adds up, and at the party there are ten legs.
public sealed partial class C10_L24
{
    // Whoever has bought something eats it at once.
    static Node Eaten(string food) => food switch
    {
        // It has a head start.
        "chicken" => View(Place.Park, 1.5f, 0, 60,
            AsOne(Stroke("M 20 60 L -50 200 l 60 10 M 90 60 L 150 180 l 50 -30", 26, "#E9B27A"), Pic("🍗", 0, 0, 420).Floating()).At(160, -170).Moves(560, -170, .2f, 1.6f).Wobbles(14, .2f, .2f),
            Friend("rabbit", -560, Pose.Run, 1.25f).FacingRight().Moves(-120, Ground, .2f, 1.6f)),
        "hotdog" => View(Place.Playground, 1.5f, 0, 60, Friend("fox", -400, Pose.Eat, 1.45f, holds: HotDog), Friend("🐕", 420, Pose.Sit, 1.7f).Feels(Feeling.Hungry)),
        "pizza" => View(Place.Snow, 1.5f, 0, 60, Friend("pip", -420, Pose.Eat, 1.7f, holds: "🍕"), Friend("🐧", 420, Pose.Hold, 1.6f, holds: "whole-pizza")),
        "hamburger" => View(Place.Street, 1.5f, 0, 60, Friend("jun", -330, Pose.Hold, 1.35f, holds: "🍔").Feels(Feeling.Shouts), Friend("zarir", 480, Pose.Shout, 1.35f)),
        "corndog" => View(Place.Garden, 1.5f, 0, 60, Friend("bear", -320, Pose.Eat, 1.45f, -390, Stick), Friend("fox", 420, Pose.Hold, 1.35f, -390, CornDog).Feels(Feeling.Surprised)),
        _ => View(Place.Restaurant, 1.5f, 0, 60,
            Friend("panda", -430, Pose.Stand, 1.4f).Feels(Feeling.Sings), Friend("mei", 430, Pose.Stand, 1.9f).Feels(Feeling.Sings), Stroke("M -342 -140 Q 0 280 356 -110", 20, "#FFD873", "#E9A93A").Floating()),
    };

    /// <summary>
    /// Each row of bills is one customer and gives two questions, first the total and then the
    /// change. Nothing works out the sums, so Change must be typed in as the note minus Total: ten
    /// less 7 is 3, ten less 4 is 6, twenty less 12 is 8, twenty less 15 is 5. The eight numbers
    /// must all differ, because a number is both the identifier of its card and the key under which
    /// its picture changes.
    /// </summary>
    public Node V8()
    {
        // Things stand on the counter, and the seller behind it.
        const float shelf = -190;
        // At -300 the duck reaches down below the shelf at -190, and the counter, which is painted
        // later, hides that lower part.
        static Node Sells(Pose pose) => Friend(Duck, 540, pose, 1.3f, -300).Meant();
        // Half the size is added so that the thing's lower edge, and not its middle, comes to the
        // shelf. A sprite that Laid hands back unchanged goes 12 lower, and one that it swaps for
        // another goes 12 higher: with a size of 440 the middle lies at 18 or at 42.
        static Node Stands(Sprite thing, float x, float size = 500) => Pic(Laid(thing), x, shelf + size / 2 - (thing == Laid(thing) ? 12 : -12), size);
        // What it costs is heard, and written there only when it has been added up.
        static Node Things(params IReadOnlyList<(Sprite Thing, string Price)> goods) => AsOne(goods.Zip([-710f, -85], (g, x) => AsOne(Stands(g.Thing, x, 440), g.Price == "" ? null : PriceTag(g.Price, x + 290, shelf + 75, 120))));
        // Customers come from the left and face the duck. Their y of -320 is below the shelf too,
        // so the counter covers their lower part as well.
        static Node Buys(string who, Pose pose = Pose.Cheer, Sprite? holds = null, float x = -520) => Friend(who, x, pose, who is "mei" or "jun" ? 1.45f : 1.25f, -320, holds).FacingRight().Meant();
        // The step of 1.06 times the size leaves a small gap between the coins, so that they can
        // be counted. Each one starts .1 after the one before: eight coins in rows of four make
        // two rows, and the last one starts at .7.
        static Node Dollars(int count, int row, float x, float y, float size = 150) => AsOne(InRows(count, row, size * 1.06f, size * 1.06f, x, y).Select((at, i) => Coin(100, at.X, at.Y, size).Comes(.1f * i)));
        // He holds them all, and they hold him.
        static Node Balloons(Pose pose) => AsOne(Bunch(new(-70, 120), [.. InRows(6, 6, 150, 145, -160, 350)]), Friend("jun", -160, pose, 1, -410).Meant());
        (string Line, string Ask, int Total, string Reply, Node Bought, Node Then,
            string Who, string Pays, string AskChange, int Change, string ChangeReply, Node Back)[] bills =
        [
            ("Cereal is five dollars, and sugar is two.", "What's the total?", 7, "The total is seven dollars. Ping!",
                AsOne(Things((Cereal, ""), (Sugar, "")), Sells(Pose.Wave)),
                AsOne(Things((Cereal, "$5"), (Sugar, "$2")), Sells(Pose.Bow), Pic("🛎️", 400, shelf + 75, 170).Wobbles(12, .1f)),
                "mei", "Here's ten dollars.", "How much change will I get?", 3, "Three for your money box.",
                AsOne(Buys("mei"), AsOne(Enumerable.Range(0, 3).Select(i => Coin(100, 40, 300 + i * 100, 150).Moves(40, 0, .4f + i * .5f, 1.2f))), Stands("piggy-bank", 40), Sells(Pose.Cheer))),
            ("A hot dog is three dollars, and a corn dog is one.", "How much does Fox have to pay?", 4, "Four, and he's eaten both already.",
                AsOne(Things((HotDog, ""), (CornDog, "")), Sells(Pose.Wave)),
                AsOne(Buys("fox", Pose.Hold, Stick, -400).Feels(Feeling.Chews), Stands("crumbs", 100, 330), Sells(Pose.Shout)),
                "fox", "He's paying with a ten-dollar note.", "What does he get back?", 6, "Six! That's two more hot dogs.",
                AsOne(Buys("fox", x: -620), Sells(Pose.Cheer), AsOne(new[] { -190, 160 }.Select(x => AsOne(Dollars(3, 3, x, shelf + 60, 105), Pic(Laid(HotDog), x, shelf + 270, 330).Comes(.6f)))))),
            ("Six balloons, and they're two dollars each!", "What will they cost?", 12, "Twelve! Hold on to the shop!",
                AsOne(Balloons(Pose.PointUp), Sells(Pose.Wave)),
                AsOne(Balloons(Pose.PointUp).Moves(0, 50, .1f, 1.2f), Sells(Pose.Jump).Moves(540, -220, .1f, 1.2f)),
                "jun", "Here's twenty dollars.", "How much change will I get?", 8, "Eight dollars, and both feet on the ground.",
                AsOne(Friend("jun", -560, Pose.Stand, 1.15f, shelf + 10).Meant(), Sells(Pose.Cheer), Dollars(8, 4, -20, shelf + 175, 160))),
            ("Candles for nine dollars and lemonade for six!", "Add them up!", 15, "Fifteen. Grandpa is very old.",
                AsOne(Things((Candles, ""), ("lemonade", "")), Sells(Pose.Wave)),
                // Three are on the cake already.
                AsOne(Buys("grandpa", Pose.Laugh), AsOne(SideBySide(12, 40).Select((x, i) => Pic("🕯️", 40 + x, 250 + i % 2 * 40, 210))), Stands("🎂", 40, 560), Sells(Pose.Cheer)),
                "grandma", "Grandma is paying with a twenty-dollar note.", "How much change will she get?", 5, "Five, and she's buying one more candle.",
                AsOne(Buys("grandma", Pose.Hold, "🕯️", -620), Sells(Pose.Cheer), Dollars(5, 5, 20, shelf + 70, 130))),
        ];
        // Both numbers of each bill go into one row, sorted: 3, 4, 5, 6, 7, 8, 12, 15. The cards,
        // their nodes and the position numbers given to AFewAtATime all follow this order, so a
        // changed sum can shift the positions of the others.
        var answers = bills.SelectMany(b => new[] { (b.Total, b.Reply), (Total: b.Change, Reply: b.ChangeReply) }).OrderBy(a => a.Total).ToArray();
        // Bill i owns the questions 2i and 2i + 1, and the scene below counts on that order. In
        // bills 0 and 2 the customer speaks in the first person, so the question and the reply get
        // that voice. The other two speak about the customer, so they name no speaker.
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
            // The number moves to the left end of the card and gets a narrow box, which leaves the
            // rest of the width for the coins.
            var card = WordCard($"{dollars}", 600, 150, 0, -284);
            (card["face"]["text"].Position, card["face"]["text"].Size) = (new(-215, 0), new(-450, -12));
            // Eight coins at most go in a row, so 12 becomes 8 and 4, and 15 becomes 8 and 7. They
            // are 58 wide but only 52 apart, so neighbours overlap a little and a full row still
            // fits on the card.
            card["face"].Add(AsOne(InRows(dollars, 8, 52, 56, 65, 0).Select(at => Pic("🪙", at.X, at.Y, 58))));
            return card;
        }

        // The till with the question mark and the one with the total are both made here, so they
        // lie on exactly the same spot and the later one covers the question mark.
        static Node Shows(string amount) => Till(amount, 790, shelf + 150, 330);
        // Each of them buys at another stall.
        (Place Place, Color Color)[] stalls = [(Place.Shop, "#F2A0B5"), (Place.Market, "#E8B98A"), (Place.Street, "#8CC4EE"), (Place.Party, "#B9A2EC")];
        // Children further down the list are painted over earlier ones, so the people come before
        // the counter and the till and the cards after it. The four stalls give eight landscapes,
        // day for the total and evening for the change, and eight counters to match, one for each
        // question. In the now strings the digits are positions in the sorted answers, and each
        // string must hold the right one: the first total, 7, is at position 4 and is found in
        // "2,4,7", and its change, 3, is at position 0 and is found in "0,4,5".
        var scene = On(Place.Shop, Scene(part,
        [
            new Approach { Enough = 0 },
            WithEachQuestion(stalls.SelectMany(s => new[] { Landscape(new(s.Place), 1.3f, 0, 60), Landscape(new(s.Place, Mood.Evening), 1.3f, 0, 60) })),
            Group("0", 0, 0, 0, 0, bills.Select(b => Later(AsOne(b.Bought)))),
            Group("1", 0, 0, 0, 0, bills.Select(b => Later(AsOne(AsOne(Buys(b.Who, Pose.Hold, Banknote, -330), Sells(Pose.Stand)))))),
            WithEachQuestion(stalls.SelectMany(s => Enumerable.Range(0, 2).Select(_ => AsOne(Box(0, shelf - 180, 1960, 340, 0, s.Color, s.Color.Darker(.12f)), Plank(0, shelf, 1960, 50, s.Color.Lighter(.2f)))))),
            Shows("?"),
            Group("input", 0, 0, 0, 0, bills.Select(b => Later(Shows($"${b.Total}")))),
            // Three of the eight numbers lie there each time.
            new AFewAtATime { things = part.cardTransList, now = ["2,4,7", "0,4,5", "1,3,6", "0,3,5", "5,6,7", "2,5,6", "3,6,7", "1,2,4"], from = -625, step = 625 },
            .. part.cardTransList,
        ]));
        // What the money was for.
        foreach (var (i, bill) in bills.Index())
            foreach (var (answer, name, then) in new[] { (bill.Total, "0", bill.Then), (bill.Change, "1", bill.Back) })
            {
                // The groups "0" and "1" hold one child for each bill, in the order of bills, so
                // name and i lead to the right one. Its first child is the picture that waits, and
                // the new one is added beside it, which leaves that index as it was. For the
                // answer 7, Bought of the first bill gives way to Then; for 3, the customer with
                // the banknote gives way to Back.
                var seen = scene[name][i];
                part.Changes($"{answer}", new() { Waits = seen[0], Does = seen.Add(Later(AsOne(then))) });
            }
        return scene;
    }

    /// <summary>
    /// The first half has five pages where the right thing is tapped, the second five sentences
    /// with two gaps and four word cards each. The riddles must come first in every list, because
    /// the word cards start their turns at question asked.Length. The spots of a page are found
    /// among its direct children, so one that is wrapped in another node would not become a card.
    /// </summary>
    public Node V9()
    {
        // Whoever speaks stands behind a counter with three large things.
        static Node Counter(Place place, Node who, params IEnumerable<IPiece?> with) => View(place, 1.5f, 0, 60, [who.Meant(), Box(0, -480, 1980, 400, 0, "#E8B98A", "#C98E5C"), Plank(0, -290, 1980, 60), .. with]);
        // A thing that looks the same before and after it is found. Its name is compared with the
        // Answer of the page, so it must be spelt just like that.
        static Node Served(string name, Sprite look, float x)
        {
            // This is a function and not a variable because each of the two states needs a node of
            // its own.
            Node There() => Pic(Laid(look), x, -80, 370).Floating();
            return Spot(name, x, -50, 370, 460, There(), There());
        }
        // Somebody who holds up the food. Without found, the second state is the same picture made
        // once more; corn dog passes Bear with the bare stick, so that zarir is replaced when the
        // answer is right.
        static Node Held(string name, Sprite food, string who, float x, float size, Node? found = null)
        {
            Node Holds() => Friend(who, x, Pose.Hold, size, holds: food);
            return Spot(name, x, -60, 480, 700, Holds(), found ?? Holds());
        }
        (string Line, string Ask, string Answer, string Reply, Node Page)[] asked =
        [
            ("He rang the bell, and he's got a present.", "Who's that?", "guest", "Come in, come in!",
                View(Place.Party, 1.2f, 0, 60, Spot("cook", -590, -60, 570, 680, Friend("👨🏻‍🍳", -690, Pose.Cook, .95f)),
                    Spot("guest", 30, -60, 420, 680, Friend("panda", 30, Pose.Hold, 1.1f, holds: "🎁"), Friend("panda", 30, Pose.Cheer, 1.2f), Pic("🎁", 250, -270, 240)),
                    Spot("singer", 610, -60, 420, 680, Friend("pip", 610, Pose.Sing, 1.25f)))),
            ("I've paid too much.", "What does the till give me back?", "change", "Jingle!",
                Counter(Place.Shop, Friend("mouse", -760, Pose.Shrug, 1.7f, -560), Till("$1", -420, -80, 360),
                    Spot("change", -20, -100, 400, 400, Coin(100, -20, -120, 290), Pic("piggy-bank", -20, -130, 340).Floating(), Coin(100, -20, 390, 200).Moves(-20, 140, .2f, .8f)), Served("purse", "👛", 370), Spot("price", 730, -100, 370, 400, PriceTag("$4", 730, -150, 200)))),
            ("It's long, and you turn it round your fork.", "What does Bear want?", "spaghetti", "Sluuurp! Spaghetti never ends.",
                Counter(Place.Kitchen, Friend("bear", -640, Pose.Stand, 1.5f, -560).Feels(Feeling.Yummy),
                    Spot("spaghetti", -170, -50, 370, 460, Pic(Spaghetti, -170, -80, 370).Floating(),
                        Pic(Spaghetti, 150, 230, 470).Turned(-20), Strands("M 0 0 C 260 120 420 -20 560 -190").At(-545, 25), Oval(-550, 130, 60, 44, "#E8443A")),
                    Served("corn dog", CornDog, 270), Served("sugar", Sugar, 690))),
            ("It's golden, and it has a sausage inside.", "It comes on a stick!", "corn dog", "And Bear is eating the stick, too.",
                View(Place.Market, 1.5f, 0, 60, Held("spaghetti", Spaghetti, "jun", -620, 1.25f), Held("corn dog", CornDog, "zarir", 0, 1.3f, Friend("bear", 0, Pose.Eat, 1.4f, holds: Stick)).Stays(), Held("cereal", Cereal, "mei", 620, 1.5f))),
            ("It goes crunch, and then it's soft.", "What's in the bowl with milk?", "cereal", "Good morning, Snail!",
                View(Place.Bedroom, 1.5f, 0, 60, Held("hot dog", HotDog, "fox", -620, 1.25f), Held("spaghetti", Spaghetti, "owl", 0, 1.4f),
                    Held("cereal", Cereal, "panda", 620, 1.3f, AsOne(Friend("panda", 620, Pose.Hold, 1.3f, holds: Cereal).Feels(Feeling.Surprised), Friend("snail", 620, size: .75f, y: -170).Meant())))),
        ];
        (string Sentence, string First, string Second, string Others, Node Waits, Node Then)[] sentences =
        [
            ("Pip wrote ten [eggs], but Fox read ten [legs].", "eggs", "legs", "socks, cups",
                AboveWords(new(Place.Party), EggBox(hasLabel: false).Sized(.5f).At(90, -190), Pic("🪑", 630, -115, 480), Friend("fox", -460, Pose.Think, 1.2f)),
                AboveWords(new(Place.Party), Friend("fox", -660, Pose.Shrug, 1.1f), Pic("🪑", -260, -120, 430), Pic("🪑", 80, -120, 430), Madam(560, 1.1f, Pose.Cheer))),
            ("The chairs cost nine, so his [change] is one [dollar].", "change", "dollar", "price, cent",
                AboveWords(new(Place.Shop), Friend("fox", -330, Pose.Hold, 1.25f, holds: Ten), Till("$9", 330, -90, 520)),
                AboveWords(new(Place.Shop), Friend("fox", -330, Pose.Hold, 1.25f, holds: Dollar).Feels(Feeling.Happy), Till("$9", 330, -90, 520))),
            ("Four [guests] are bringing four [presents].", "guests", "presents", "cooks, balloons",
                AboveWords(new(Place.Street), new[] { "panda", "owl", "rabbit", "jun" }.Select((who, i) => Friend(who, i * 420 - 630, Pose.Carry, 1, holds: "🎁"))),
                AboveWords(new(Place.Party), new[] { "panda", "owl", "rabbit", "jun" }.SelectMany((who, i) => new[] { Friend(who, i * 420 - 630, Pose.Cheer, 1), Pic("🎁", i * 420 - 480, -260, 200) }))),
            ("Bear is putting [sugar] into his [tea].", "sugar", "tea", "salt, soup",
                AboveWords(new(Place.Kitchen), Pic("☕", 40, -100, 430), Pic(Sugar, 580, -90, 430), Friend("bear", -460, Pose.Hold, 1.2f, holds: "🥄").FacingRight(),
                    AsOne(Enumerable.Range(0, 3).Select(i => Box(40, 380 - i * 110, 64, 64, 14, Color.White, "#CFD8E8").Turned(i * 25)))),
                AboveWords(new(Place.Kitchen), Pic(Sugar, 460, -90, 430), Friend("bear", -160, Pose.Drink, 1.25f, holds: "☕").Feels(Feeling.Yummy))),
            ("We eat [hot dogs] with yellow [mustard].", "hot dogs", "mustard", "cereal, jam",
                AboveWords(new(Place.Party), Plated(HotDog, 0, 560), Friend("fox", -640, Pose.Beg, 1.15f).FacingRight(), Friend("pip", 640, Pose.Cheer, 1.4f)),
                AboveWords(new(Place.Party), Friend("fox", -560, Pose.Eat, 1.15f, holds: HotDog), Friend("pip", 0, Pose.Eat, 1.4f, holds: HotDog), Friend("zarir", 560, Pose.Eat, 1.15f, holds: HotDog))),
        ];
        // The riddles take the numbers 0 to 4 and the sentences 5 to 9. A riddle has one name as
        // its answer, a sentence both words with a comma between them and the first gap first,
        // such as "eggs,legs".
        var part = new C10_L24_V9
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Ask)), .. sentences.Select(s => new Question { _answer = $"{s.First},{s.Second}" })],
        };
        // The right ones come first: a thing may be the answer on one page and something else on another.
        var things = asked.SelectMany(a => a.Page.Children.Where(piece => piece.Child("right") is not null).Select(spot => (Spot: spot, Reply: spot.Name == a.Answer ? a.Reply : null))).OrderBy(t => t.Reply is null).ToArray();
        // The two that are right lie somewhere else each time.
        string[] places = ["2301", "0123", "3012", "1203", "0312"];
        // The arrays are needed here and not just handy: the same card nodes are used for the
        // part, for the scene and for the change of picture. A lazy query would make new cards
        // each time, and the changes would end up on cards that are never shown.
        var words = sentences.Select((s, i) =>
        {
            // Others must hold exactly two words, since each string in places has four digits. A
            // digit from 0 to 3 becomes an x of -675, -225, 225 or 675. With "2301" eggs stands at
            // 225, socks at 675, cups at -675 and legs at -225.
            string[] four = [s.First, .. s.Others.Split(", "), s.Second];
            // Only the second right word gets Whole, the sound of the full sentence, and this also
            // marks its card for the search further down. Its identifier has a 1 after it, as in
            // "legs1", while the description keeps the plain word. The four words of a set must
            // differ, or another card would be taken for the second one.
            return four.Select((word, n) => (Word: word, Id: word == s.Second ? word + "1" : word, Card: WordCard(word, 420, 130, (places[i][n] - '0' - 1.5f) * 450, -448), Whole: word == s.Second ? Spoken(SentenceScenes.Whole(s.Sentence)) : null)).ToArray();
        }).ToArray();
        // Nodes here and cards below are built from the same two sources in the same order, things
        // and then words, so that entry n of one list belongs to entry n of the other.
        part.cardTransList = [.. things.Select(t => t.Spot), .. words.SelectMany(set => set.Select(w => w.Card))];
        // Several entries can share an identifier: spaghetti is right on the third page and wrong
        // on the two after it. As the right ones are at the front, a search for the first match
        // finds the entry with the reply. The wrong ones have neither text nor sound.
        part.cards =
        [
            .. things.Select(t => new Card { _identifier = t.Spot.Name, _rightdescription = t.Reply, _rightaudio = t.Reply is null ? null : Spoken(t.Reply) }),
            .. words.SelectMany(set => set.Select(w => new Card { _identifier = w.Id, _description = w.Word, _rightaudio = w.Whole })),
        ];
        // This query is lazy and changes the word cards while it runs, so it must be gone through
        // just once. A second pass would add another ComesAlive to the same cards.
        var lines = sentences.Select((s, i) =>
        {
            // The words in square brackets become children named gap, two in each sentence. They
            // must be the same words as First and Second of the row, in that order.
            var sentence = Gapped(s.Sentence, 58, 270, 1840).At(0, -305);
            foreach (var gap in sentence.Children.Where(c => c.Name == "gap")) gap.Add(Text("", 56, 0, 0, 260, color: Color.Green.Darker(.3f), weight: 800));
            // One node is used twice, as the picture that ComesAlive brings and as a child of the
            // page, so it is kept in a variable.
            var then = Later(s.Then);
            // The change hangs on the "right" child of the second word's card, so the picture goes
            // from Waits to then with the word that completes the sentence.
            words[i].First(w => w.Whole is not null).Card["right"].Add(new ComesAlive { Waits = s.Waits, Does = then });
            return Later(Group("sentence", 0, 0, 0, 0, new Node("page") { With = { s.Waits, then } }.Fill(), Panel("paper", 0, -305, 1860, 116, "#FFFDF5"), sentence));
        });
        // Sentence 0 is question 5, and TurnsWithQuestions starts at asked.Length, so that the
        // first set of words comes with the first sentence. WithCounter also gets the part and the
        // party picture for the close, and Ends gives Fox the last word.
        return WithCounter(On(Place.Party, Scene(part,
            new Approach { Enough = 0 },
            Named("select", WithEachQuestion(asked.Select(a => a.Page))),
            Group("txt", 0, 0, 0, 0, lines),
            Later("select1", AsOne([new TurnsWithQuestions { First = asked.Length }, .. words.Select(set => Later(AsOne(set.Select(w => w.Card))))])))), part,
            View(Place.Party, 1.2f, 0, 60, Pic("🪑", -330, -130, 430), Pic("🪑", 340, -130, 430), Pic("🎂", 0, -60, 520), Friend("fox", -720, Pose.Cheer, 1.1f), Madam(700, 1.1f, Pose.Cheer)))
            .Ends("fox", "Ten eggs in the cake, and ten legs at the party. I was right!");
    }
}
