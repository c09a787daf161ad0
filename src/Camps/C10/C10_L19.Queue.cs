/*
 * Builds two picture quizzes about money and shopping, each returned as a node tree whose
 * questions are run by Kit.AskOnPages. V3 asks twelve riddles at a worktop, four in each of three
 * places, and the child taps the named thing among three pictures. It makes the question pages
 * first, gives them to the quiz, and then hangs their page nodes under one parent for each place.
 * V4 asks seven riddles with written words for choices and passes its scenes straight in, with no
 * regrouping afterwards. In both, the right answer is a string that must match one of that
 * question's three choices letter for letter.
 */
using static Kestova.Camps.AskedCards;
using static Kestova.Camps.Worktops;

namespace Kestova.Camps;

// Everybody in the queue wants something else, and nobody knows what the queue is for.
public sealed partial class C10_L19
{
    /// <summary>
    /// Pairs each thing's name with its picture once, so that the pages below can offer the same
    /// six things in changing threes. The name doubles as the answer key: renaming "coins" here
    /// means changing the answer on the second and ninth pages too.
    /// </summary>
    public Node V3()
    {
        (string, Sprite) note = ("banknote", Banknote), coins = ("coins", Coins), till = ("till", PictureOf("till")), lollipop = ("lollipop", Lollipop), gum = ("chewing gum", Gum), potato = ("sweet potato", Potato);
        // The places stand in the order in which the pages below use them, four pages each.
        const Place shop = Place.Shop, market = Place.Market, station = Place.Station;
        // Each colour belongs to one place: pink goes with the shop, wood with the market, blue
        // with the station. The type is written out because the strings turn into Color on
        // assignment; with var they would stay strings.
        Color pink = "#F27D9E", wood = "#D9A06B", blue = "#8FB4DC";
        // The order of this array matters, because the loop at the end finds a page's place by
        // position only: 0 to 3 are the shop, 4 to 7 the market, 8 to 11 the station. A page moved
        // across one of those borders would land under the wrong parent. Each entry gives the
        // riddle, the answer, a closing line, two pictures and three choices. The first picture
        // keeps the answer out of sight, as when Fox only thinks; the second may show it, as when
        // Fox catches the banknote.
        QuestionPage[] pages =
        [
            AtWorktop(shop, Mood.Day, pink, "It's paper, and it has a number in every corner.", "banknote", "A banknote likes to fly. Hold it!",
                Customer("fox", Pose.Think), AsOne(Customer("fox", Pose.Catch), Pic(Banknote, -100, 200, 260).Moves(-560, 420, .1f, 1)), lollipop, note, coins),
            AtWorktop(shop, Mood.Day, pink, "They're round, and they jingle in Bear's bag.", "coins", "Jingle, jingle, all the way home.",
                Customer("bear", Pose.Listen), AsOne(Customer("bear", Pose.Carry, "sack"), Coin(10, -430, 120, 110).Moves(-380, 330, .1f, .4f).Moves(-330, 90, .5f, .4f), Coin(25, -800, 120, 120).Moves(-840, 330, .3f, .4f).Moves(-860, 90, .7f, .4f)), coins, note, potato),
            AtWorktop(shop, Mood.Day, pink, "One of these is hot. Blow on it!", "sweet potato", "Phew! That was my tongue.",
                AsOne(Customer("panda", Pose.Hold), Pic("smoke", 760, 290, 240)), AsOne(Customer("panda", Pose.Mouth).Feels(Feeling.Spicy), There(Potato, 760), Pic("smoke", 760, 290, 260)), gum, till, potato),
            AtWorktop(shop, Mood.Day, pink, "Rabbit waited all day for it, and it goes pop.", "chewing gum", "At last!",
                Customer("rabbit", Pose.Beg), AsOne(Customer("rabbit", Pose.Stand), There(Gum, 330), Pic(Bubble, -600, -70, 110).Grows(3, .1f, 1.4f)), coins, gum, lollipop),
            AtWorktop(market, Mood.Day, wood, "The farmer pulls it out of the earth.", "sweet potato", "It's the shape of Grandpa's slipper.",
                Customer("grandpa", Pose.Think), Customer("grandpa", Pose.Hold, Potato), potato, lollipop, till),
            AtWorktop(market, Mood.Day, wood, "It has a stick, but it isn't a tree.", "lollipop", "A very sweet tree. The bird thinks so, too!",
                Customer("pip", Pose.Point), AsOne(Customer("pip", Pose.Eat, Lollipop), Pic("🐦", 60, 480, 190).Moves(-260, 230, .2f, .8f)), note, lollipop, gum),
            AtWorktop(market, Mood.Day, wood, "The wind takes it, and Fox runs after it.", "banknote", "Got you! Now I can't see.",
                Customer("fox", Pose.Point), Customer("fox", Pose.Head).OnFace(Pic(Banknote, 0, 0, 0), 0, .8f), till, potato, note),
            AtWorktop(market, Mood.Day, wood, "Ping! Who said that?", "till", "It's always hungry for money.",
                Customer("mouse", Pose.Listen), AsOne(Customer("mouse", Pose.Cheer), There(till.Item2, -100), Coin(25, -560, 330, 130).Moves(-100, 300, .1f, .6f).Leaves(.8f)), till, coins, lollipop),
            AtWorktop(station, Mood.Evening, blue, "The machine only eats round money.", "coins", "Clack, clack, ticket!",
                Customer("jun", Pose.Shrug), Customer("jun", Pose.Hold, "🎫"), note, gum, coins),
            AtWorktop(station, Mood.Evening, blue, "It sticks under the seat. Who did that?", "chewing gum", "Not me! It was … the wind.",
                Customer("owl", Pose.Head), AsOne(Customer("mouse", Pose.Shrug).Feels(Feeling.Shy), Pic(Bubble, -620, 60, 130).Grows(1.6f, .1f, 1)), till, gum, potato),
            AtWorktop(station, Mood.Evening, blue, "It has all the colours, and it turns like a wheel.", "lollipop", "Lick it before the sun does.",
                Customer("mei", Pose.Ask), AsOne(Customer("mei", Pose.Cheer), Pic(Lollipop, -100, 60, 540).Turns(720, 0, 3)), lollipop, coins, note),
            AtWorktop(station, Mood.Evening, blue, "The lady opens it and gives you money back.", "till", "Count it first!",
                Customer("mum", Pose.Stand), AsOne(Customer("mum", Pose.Beckon), There(till.Item2, -100), Coin(25, -100, 100, 170).Moves(330, 330, .1f, .6f), Coin(10, -100, 100, 150).Moves(120, 400, .3f, .6f)), till, gum, potato),
        ];
        // The quiz gets the same array that the loop below cuts up, so question 5 and the page
        // node at index 5 come from one entry.
        var quiz = By(new C10_L19_V3(), () => Kit.AskOnPages(Place.Shop, "mouse", pages));
        // Its first children are the shop, the market and the station.
        for (var place = 0; place < 3; place++)
        {
            // First is the index of the place's opening question: 0, 4 and 8. The second argument
            // of Add puts the three parents at 0, 1 and 2, ahead of whatever the quiz already
            // holds.
            var its = quiz.Add(new Node("place") { With = { new TurnsWithQuestions { First = place * 4 } } }.Fill(), place);
            // The end of the range is left out, so the market takes 4..8, which is pages 4, 5, 6
            // and 7. With fewer than twelve pages the last slice throws; a thirteenth would be
            // asked about but get no parent here.
            foreach (var page in pages[(place * 4)..(place * 4 + 4)]) its.Add(page.Page);
        }
        // By now all twelve page nodes hang under their places, so the caller gets the finished
        // tree.
        return quiz;
    }

    // On the beach words are read, and what they name washes up.
    public Node V4() => Kit.AskOnPages(Place.Beach, "rabbit",
        Reads("Coins go from paw to hand. What's Bear doing?", "pay", ["pay", "sleep", "swim"], Page(Place.Market, Friend("bear", -560, Pose.Point, 1.1f)), Coin(25, -200, 60, 170).Moves(-100, 210, .1f, .5f), Friend("mouse", 180, Pose.Cheer, 1.4f)),
        Reads("Dollars on paper!", "banknote", ["till", "banknote", "sir"], Page(new Backdrop(Place.Street, Mood.Evening), Friend("fox", -480, Pose.Beg, 1.15f)), Pic(Banknote, 60, 500, 380).Moves(0, 60, .1f, 1).Turns(20, .1f, 1)),
        Reads("It has buttons, and it can add.", "till", ["lollipop", "potato", "till"], Page(Place.Shop, Friend("mouse", -560, Pose.Count, 1.5f)), Pic(PlainTill, 60, -170, 430), Friend("🐦", 60, Pose.Cheer, .8f, 20)),
        Reads("Round, sweet, on a stick!", "lollipop", ["lollipop", "coin", "till"], Page(Place.Playground, Friend("pip", -480, Pose.Cheer, 1.3f)), Pic(Lollipop, 120, -60, 560).Turns(360, .1f, 2)),
        Reads("Pink, soft and full of air!", "chewing gum", ["banknote", "chewing gum", "sir"], Page(new Backdrop(Place.Park, Mood.Evening), Friend("jun", -330, Pose.Cheer, 1.1f, -250)), Pic(Bubble, -330, 330, 190).Grows(1.8f, .1f, 1)),
        Reads("It sleeps in the earth, and it's good with butter.", "sweet potato", ["sweet potato", "lollipop", "till"], Page(Place.Farm, Friend("grandpa", -520, Pose.Dig, 1.05f)), Pic(Potato, 120, -190, 360).Wobbles(10, .2f)),
        Reads("He lifts his hat to you. How do you greet him?", "sir", ["pay", "sweet", "sir"], Page(new Backdrop(Place.Castle, Mood.Night), Friend("grandpa", -520, Pose.Bow, 1.05f)), Pic("🎩", -360, 150, 190), Friend("bear", 120, Pose.Bow, 1.05f)));
}
