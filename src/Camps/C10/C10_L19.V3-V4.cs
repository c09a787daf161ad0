/*
 * Builds two quizzes about money and sweets as node trees. V3 pairs twelve riddle pages with
 * twelve follow-up pictures by position, passes them to Kit.AskOnPages under a C10_L19_V3 script,
 * and then sorts the pages into three place nodes, which that script switches as the questions go
 * on. V4 needs no script from here: it is one chain of Reads calls, in which a word is picked out
 * of four. Both use pictures such as Gum and Bubble by names that Paint registers when the module
 * loads, so a renamed picture has to change there as well.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// Everybody in the queue wants something else, and nobody knows what the queue is for.
public sealed partial class C10_L19
{
    /// <summary>
    /// The twelve questions fall into three runs of four: 0 to 3 for the shop, 4 to 7 for the
    /// market, 8 to 11 for the station. The four is written here as place * 4 and in C10_L19_V3 as
    /// Each, where (12 + 3) / 4 = 3 gives the number of places. Question 5, for instance, gives 5 /
    /// 4 = 1 and shows the market node. One question put in the middle pushes the later ones over a
    /// border, so add whole runs of four and raise the 3 in the loop too.
    /// </summary>
    public Node V3()
    {
        const Place shop = Place.Shop, market = Place.Market, station = Place.Station;
        // Shared by the kiosk's stripes and its worktop in the last question, so that the two
        // match.
        Color blue = "#8FB4DC";
        // The second argument is the answer, spelt exactly like the name of one Lies thing in the
        // same view; change them together. Six pages lay out three such things, and the other six
        // have two and name a further look through Or. Those six write out new QuestionPage,
        // because a bare new(...) has no type yet on which Or could be called. The kiosk's stripes
        // are 222 wide at steps of 220, so they overlap by 2 and leave no gaps.
        QuestionPage[] pages =
        [
            new("It's paper, and it has two fives on it.", "banknote",
                View(shop, Mood.Day, 1.3f, Friend("fox", -600, Pose.Think, 1.3f, Feet), Table(330, Feet, 1080, 250), Lies("banknote", Banknote, 0, -45, 340), Lies("lollipop", Lollipop, 340, 37, 340), Lies("chewing gum", Gum, 680, 2, 320)),
                "A banknote likes to fly. Hold it!"),
            new("They're round, and they jingle in Bear's bag.", "coins",
                View(shop, Mood.Day, 1.4f, Friend("bear", -580, Pose.Listen, 1.35f, Feet), Table(330, Feet, 1080, 220), Lies("coins", Coins, 0, -15, 360), Lies("sweet potato", Potato, 345, -92, 340), Lies("chewing gum", Gum, 690, -28, 320)),
                "Jingle, jingle, all the way home."),
            new("One of these is hot. Blow on it!", "sweet potato",
                View(shop, Mood.Snow, 1.5f, Friend("panda", 0, Pose.Beg, 1.3f, Feet), Table(-580, Feet, 560, 200), Table(590, Feet, 620, 200), Lies("chewing gum", Gum, -580, 0),
                    Lies("sweet potato", Potato, 460, -78, 380), Lies("lollipop", Lollipop, 760, -35, 300)),
                "<by=panda>Ouch! My tongue!"),
            new("Rabbit has waited all day for it, and it goes pop.", "chewing gum",
                View(shop, Mood.Night, 1.3f, Friend("rabbit", 600, Pose.Beg, 1.3f, Feet), Table(-300, Feet, 1120, 200), Lies("chewing gum", Gum, 40, -28, 360), Lies("lollipop", Lollipop, -310, -18, 330), Lies("till", PlainTill, -680, -28, 360)),
                "At last!"),
            new QuestionPage("Farmers pull it out of the earth.", "sweet potato",
                View(Place.Farm, Mood.Day, 1.4f, Friend("grandpa", -640, Pose.Think, 1.25f, Feet), Lies("sweet potato", Potato, 0, -180), Lies("till", PlainTill, 520, -170)),
                "It's the shape of Grandpa's slipper.").Or(Lollipop),
            new QuestionPage("It has a stick, but it isn't a tree.", "lollipop",
                View(market, Mood.Day, 1.3f, Friend("pip", -680, Pose.Think, 1.5f, Feet), Lies("tree", "🌳", -150, 0, 800), Lies("lollipop", Lollipop, 590, -60, 660)),
                "A very sweet tree. The bird thinks so, too!").Or(Gum),
            new QuestionPage("Hold it tight, or the wind will take it!", "banknote",
                View(market, Mood.Evening, 1.4f, Friend("fox", -600, Pose.Think, 1.25f, Feet), Lies("banknote", Banknote, 0, -150, 480), Lies("till", PlainTill, 560, -150, 500)),
                "<by=fox>Got you! Now I can't see.").Or(Potato),
            new QuestionPage("Ping! Who said that?", "till", View(market, Mood.Day, 1.5f, Friend("mouse", -680, Pose.Listen, 1.7f, Feet), Lies("till", PlainTill, -100, -140, 520), Lies("coins", Coins, 580, -150, 500)), "It's always hungry for money.").Or(Lollipop),
            new QuestionPage("The machine only eats round money.", "coins", View(station, Mood.Day, 1.3f, TicketMachine(0).Sized(.85f).At(430, -40), Friend("jun", 790, Pose.Shrug, 1.15f, Feet), Lies("banknote", Banknote, -700, -190, 440), Lies("coins", Coins, -240, -170, 460)), "Clack, clack, ticket!").Or(Gum),
            new("It's stuck under the seat. Who did that?", "chewing gum",
                View(station, Mood.Day, 1.6f, Seat(), Friend("owl", -720, Pose.Head, 1.2f, Feet), Lies("chewing gum", Chewed, 90, -170, 330), Lies("sweet potato", Potato, 580, 130, 330), Lies("coins", Coins, 490, -250, 290)),
                "Not me! It was … the wind."),
            new QuestionPage("It has all the colours, and it turns like a wheel.", "lollipop",
                View(station, Mood.Evening, 1.4f, Friend("mei", -600, Pose.Ask, 1.35f, Feet), Lies("lollipop", Lollipop, 20, -70, 640), Lies("coins", Coins, 610, -180)),
                "Lick it before the sun does.").Or(Banknote),
            new("The lady opens it and gives you your change.", "till", View(station, Mood.Night, 1.3f,
                // Her kiosk.
                Box(0, 60, 1860, 900, 0, "#FFE3B0", "#F2C27E"), AsOne(SideBySide(9, 220).Select((x, i) => Box(x, 440, 222, 220, 60, i % 2 == 0 ? blue : Color.White))),
                Friend("mum", 0, Pose.Beckon, 1.25f, Worktops.Behind), Worktops.Worktop(blue), Lies("till", PlainTill, 570, 0, 440), Lies("chewing gum", Gum, -700, -20, 380), Lies("lollipop", Lollipop, -330, -12, 360)), "Count it first!"),
        ];
        // One picture for each entry of pages, in the same order. Movements are chained by time,
        // start and then length: the ticket coin starts at .1, takes .5, and leaves at .6, just as
        // it arrives. Its target (-130, -65) is the machine's slot, x + 130 with x = -260, and the
        // ticket starts at the outlet (-260, -250); if the machine moves, these numbers must move
        // with it.
        Node[] then =
        [
            View(shop, Mood.Day, 1.3f, Friend("fox", 0, Pose.Jump, 1.3f, Feet).Moves(120, -280, .1f, .5f).Moves(120, Feet, .7f, .5f), Pic(Banknote, -560, 60, 420).Moves(-120, 340, .1f, .7f).Moves(560, 250, .9f, .8f)),
            View(Place.Street, Mood.Day, 1.4f, Friend("bear", -420, Pose.Carry, 1.4f, Feet, Coins).FacingRight().Moves(-20, Feet, .1f, 2.2f),
                AsOne(Enumerable.Range(0, 3).Select(i => Coin(25, -840 + i * 200, 560, 150).Moves(-840 + i * 200, -300, .2f + i * .4f, .4f)))),
            View(shop, Mood.Snow, 1.5f, Friend("panda", -180, Pose.Mouth, 1.5f, Feet).Feels(Feeling.Surprised), Table(520, Feet, 660, 200), Pic(Potato, 520, -30, 520),
                Pic("smoke", -480, 330, 260).Turned(60).Comes(.1f), Pic("smoke", 130, 330, 260).Turned(-60).Comes(.1f)),
            View(shop, Mood.Night, 1.3f, Friend("rabbit", 0, Pose.Cheer, 1.4f, Feet), Pic(Bubble, 70, -10, 120).Grows(4, .1f, 1.6f)),
            View(Place.Bedroom, Mood.Evening, 1.4f, Friend("grandpa", -200, Pose.Shoulders, 1.35f, Feet), Pic(Raw, -110, -330, 360), Pic("slippers", 480, -260, 460)),
            View(market, Mood.Day, 1.3f, Pic(Lollipop, 260, -20, 800), Friend("pip", -380, Pose.Point, 1.5f, Feet), Pic("🐦", 900, 480, 260).Moves(330, 400, .1f, .8f)),
            View(market, Mood.Evening, 1.4f, Friend("fox", 0, Pose.Head, 1.5f, Feet).OnFace(Pic(Banknote, 0, 0, 0), 0, .9f)),
            View(market, Mood.Day, 1.5f, Pic(PlainTill, 260, -40, 760), Friend("mouse", -480, Pose.Throw, 1.7f, Feet),
                Coin(25, -330, 120, 150).Moves(260, 60, .1f, .6f).Leaves(.7f), Coin(10, -330, 120, 150).Moves(260, 60, .9f, .6f).Leaves(1.5f)),
            View(station, Mood.Day, 1.3f, TicketMachine(-260), Coin(25, 120, 130, 130).Moves(-130, -65, .1f, .5f).Leaves(.6f), Pic("🎫", -260, -250, 240).Moves(40, -150, .8f, .5f), Friend("jun", 420, Pose.Cheer, 1.4f, Feet)),
            // The culprit sticks to it.
            View(station, Mood.Day, 1.6f, Friend("mouse", 200, Pose.Shrug, 1.9f, Feet).Feels(Feeling.Shy), Friend("owl", -420, Pose.Point, 1.3f, Feet), Pic(Chewed, 200, 250, 230)),
            View(station, Mood.Evening, 1.4f, Pic("🌞", 520, 240, 460).Moves(330, 180, .2f, 1), Friend("mei", -60, Pose.Hold, 1.5f, Feet, Lollipop).Feels(Feeling.Surprised)),
            View(station, Mood.Night, 1.3f, Friend("mum", -380, Pose.Explain, 1.3f, Feet), Pic(PlainTill, 200, -130, 540),
                AsOne(Enumerable.Range(0, 2).Select(i => Coin(10, 200, -120, 170).Moves(400 + i * 200, 250, .1f + i * .3f, .4f).Moves(600 + i * 200, -300, .5f + i * .3f, .5f)))),
        ];
        // Zip goes by position and stops at the end of the shorter list without complaint, so a
        // riddle that has no follow-up picture would drop out of the quiz, while the loop below
        // would still take its page.
        var quiz = By(new C10_L19_V3(), () => Kit.AskOnPages(Place.Shop, "mouse", [.. pages.Zip(then, (page, next) => page.Then(next))]));
        // Its first children are the shop, the market and the station.
        for (var place = 0; place < 3; place++)
        {
            // Inserted at index place, so that the three stand before whatever AskOnPages has
            // already added. The script switches the first three children, and would switch the
            // wrong ones if anything came ahead of them. First is the number of the place's first
            // question: 0, 4 or 8.
            var its = quiz.Add(new Node("place") { With = { new TurnsWithQuestions { First = place * 4 } } }.Fill(), place);
            // The upper end is not included: place 1 takes pages[4..8], which is pages 4, 5, 6 and
            // 7. With fewer than twelve pages the last range would throw.
            foreach (var page in pages[(place * 4)..(place * 4 + 4)]) its.Add(page.Page);
        }
        return quiz;

        // A thing to choose, drawn 420 large unless the page is crowded and asks for less.
        static Node Lies(string name, Sprite look, float x, float y, float size = 420) => Other(name, look, x, y, size);

        // A train, six buttons, a slot for coins, and where the ticket comes out.
        static Node TicketMachine(float x) => AsOne(
        [
            Box(x, -80, 460, 660, 50, "#5B9BEA", "#3A6FC0"),
            Box(x, 125, 380, 190, 24, "#E9F7FF", "#BFE6FA"), Pic("🚆", x, 125, 190),
            .. InRows(6, 3, 74, 64, x - 75, -65).Select(at => Box(at.X, at.Y, 56, 48, 14, "#FFD66B", "#F2B33D")),
            Box(x + 130, -65, 110, 120, 22, "#E4E8F0", "#AEB6C6"), Box(x + 130, -65, 18, 84, 8, "#22335C"),
            Box(x, -250, 330, 110, 24, "#22335C"),
        ]);

        // So near that one looks under it.
        static Node Seat() => AsOne(
            Box(-250, -260, 70, 400, 16, "#7A8798", "#5A6676"), Box(720, -260, 70, 400, 16, "#7A8798", "#5A6676"),
            Box(240, -20, 1260, 110, 40, "#F2A65A", "#C9763A"));
    }

    // On the beach words are read, and what they name washes up.
    public Node V4()
    {
        // Both are kept in variables because the first question uses them twice: they stand on its
        // page, and the two Instead entries must point at these very nodes. The coins that fly
        // start at -150 + x, just where the lying ones were, so the change isn't seen, and end
        // round Mouse at 180: with x = 110 a coin goes from -40 to 257.
        Node seller = Friend("mouse", 180, Pose.Beg, 1.4f), coins = AsOne(SideBySide(3, 110).Select(x => Coin(25, -150 + x, 20, 100)));
        // The second argument of Reads must be among the four words that follow it, letter for
        // letter. What comes after the page is what washes up once the word is found.
        return Kit.AskOnPages(Place.Beach, "rabbit",
            Reads("Mouse wants her money. What must Bear do?", "pay", ["play", "say", "pay", "stay"], Page(Place.Market, Friend("bear", -560, Pose.Point, 1.1f), seller, coins),
                new Instead { of = seller }, new Instead { of = coins }, Friend("mouse", 180, Pose.Hold, 1.4f, holds: "empty hands").Feels(Feeling.Happy), AsOne(SideBySide(3, 110).Select(x => Coin(25, -150 + x, 20, 100).Moves(180 + x * .7f, -170, .1f, .6f)))),
            Reads("Dollars on paper!", "banknote", ["banknote", "lollipop", "till", "coin"], Page(Place.Street, Mood.Evening, Friend("fox", -480, Pose.Beg, 1.15f)), Pic(Banknote, 60, 500, 380).Moves(0, 60, .1f, 1).Turns(20, .1f, 1)),
            Reads("It has buttons, and it can add.", "till", ["lollipop", "potato", "banknote", "till"], Page(Place.Shop, Friend("mouse", -560, Pose.Count, 1.5f)), Pic(PlainTill, 60, -170, 430), Friend("🐦", 60, Pose.Cheer, .8f, 20)),
            Reads("Round, sweet, on a stick!", "lollipop", ["banknote", "lollipop", "coin", "till"], Page(Place.Playground, Friend("pip", -480, Pose.Cheer, 1.3f)), Pic(Lollipop, 120, -60, 560).Turns(360, .1f, 2)),
            Reads("Pink, soft and full of air!", "chewing gum", ["chewing gum", "lollipop", "potato", "till"], Page(Place.Park, Mood.Evening, Friend("jun", -330, Pose.Cheer, 1.1f, -250)), Pic(Bubble, -330, 330, 190).Grows(1.8f, .1f, 1)),
            Reads("It sleeps in the earth, and it's good with butter.", "sweet potato", ["banknote", "lollipop", "sweet potato", "till"], Page(Place.Farm, Friend("grandpa", -520, Pose.Dig, 1.05f)), Pic(Potato, 120, -190, 360).Wobbles(10, .2f)),
            Reads("He's lifting his hat to you. How do you greet him?", "sir", ["madam", "sir", "miss", "baby"], Page(Place.Castle, Mood.Night, Pic(Sir, -560, -40, 880)), Friend("bear", 160, Pose.Bow, 1.05f)));
    }
}
