/*
 * Builds the scenes of six exercises about cooking dumplings, one for each public method, as trees
 * of nodes made when the method is called. Four of them, V2, V3, V6 and V8, are made of question
 * pages, where the spot whose name equals the page's answer is the one that gets extra pieces for
 * when it is found. V5 and V7 work from sentences whose wanted word stands in square brackets. The
 * static helpers at the top set up a close view of a worktop for V3 and V8, and Lies also puts
 * things on the market stall and the restaurant table. Answer words, spot names and list positions
 * are tied together by plain text and index, so they have to be changed together.
 */
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

// Whatever Fox makes of dough, somebody can wear it.
public sealed partial class C10_L04
{
    /// <summary>
    /// Height of the middle of a spot on the worktop. Lies starts from it for its pictures too, so
    /// changing it moves the things and their spots together.
    /// </summary>
    const float OnTable = 45;

    /// <summary>The kitchen's worktop from so near that nobody's feet are seen.</summary>
    static Node Board(Color color) => Worktops.Worktop(color).At(0, 95);

    /// <summary>Whoever stands behind the worktop, from near. The worktop's edge cuts them, wherever they are drawn.</summary>
    static Node Near(Node who) => Group("behind", -512, 215, 780, 650, new Mask(), AsOne(who).Sized(1.15f).At(736, -178));

    /// <summary>All of it from so near that little of the worktop's front is seen.</summary>
    static IEnumerable<Node> Closer(params IEnumerable<Node> pieces) => pieces.Select(piece => piece.At(piece.Position.X * 1.1f - 62, piece.Position.Y * 1.1f - 112).Sized(1.1f));

    /// <summary>
    /// Makes a named spot with one picture on the table. Without found pieces it is a wrong choice,
    /// and with them it is the right one. The pieces use the same coordinates as the spot, so a
    /// piece that belongs to a thing at x 700 is given about 700 too.
    /// </summary>
    static Node Lies(string name, Sprite look, float x, params IReadOnlyList<IPiece?> found)
    {
        // These four are swapped for what Kit.Lies returns before size and height are chosen, so
        // the tests below see the name of the swapped sprite. The switch below compares with
        // Folding as a pattern, which compiles only while Folding is a constant. Heights start at
        // 45 + 22 = 67, so a roller ends at -73, a plate at -23, Folding at -9 and the rest at 67.
        if (look.Name is "🔪" or "🥄" or "🥖" or "🐟") look = Kit.Lies(look);
        // Eggs are small.
        var size = look.Name == "🥚" ? 380 : 364;
        // These are flat, and lie deeper.
        var y = OnTable + 22 - (look.Name switch { "roller" => 140, "🍽️" => 90, Folding => 76, _ => 0 });
        // The spot stays 320 by 320 around x and OnTable, even when the picture is larger or has
        // been lowered.
        return found.Count == 0 ? Spot(name, x, OnTable, 320, 320, Pic(look, x, y, size)) : Spot(name, x, OnTable, 320, 320, Pic(look, x, y, size), found);
    }

    // Fox pushes the shopping home, and the cart gets fuller with everything that is found.
    public Node V2()
    {
        // The index is the number of the stall that sells the thing, and the same index in heap is
        // its place in the cart. A seventh thing needs a seventh place in heap, since Take would
        // leave it out without an error, and a seventh call of Stall.
        Sprite[] bought = ["cabbage", "🥕", "🥚", Mushroom, "flour", "🧂"];
        (float X, float Y)[] heap = [(-510, -90), (-400, -90), (-290, -90), (-455, 0), (-345, 0), (-400, 90)];
        // Fox, the goods and the cart are joined into one node, so that a single Instead can
        // exchange them all. Each call makes a new one. A pushing Fox stands 15 further left than
        // a standing one.
        Node Cart(int full, Pose pose = Pose.Stand, Feeling feeling = Feeling.Friendly) => AsOne(
        [
            Friend("fox", pose == Pose.Push ? -825 : -810, pose, .95f).Feels(feeling),
            .. Loaded(full),
        ]);
        // Takes the first goods in the order of buying, so the pile grows from the bottom: three
        // places, then two, then one on top. With 0 only the cart itself is left.
        IEnumerable<Node> Loaded(int full) => [.. heap.Take(full).Select((at, i) => Pic(bought[i], at.X, at.Y, 155).Floating()), Pic("wooden-cart", -450, -240, 470)];

        // The number counts from 0 and does three jobs: it picks the thing on sale, says how many
        // goods are in the cart already, and decides where the right thing lies. The two places
        // left over take their pictures from others, so that needs at least two entries; a third
        // would not be used.
        QuestionPage Stall(int number, Backdrop place, string line, string answer, string reply, Sprite[] others, params IReadOnlyList<IPiece?> does)
        {
            // Kept in a variable because the page shows this node and Instead has to name the very
            // same one. Calling Cart again would give a different node.
            var before = Cart(number);
            var row = new[] { 0f, 370, 740 };
            // Moves the right thing from stall to stall without a random choice: numbers 0 to 5
            // give the places 1, 0, 2, 1, 0, 2, so it is never in the same place twice running.
            // The extra friends in the calls below rely on this: Rabbit begs at x 0 for number 1,
            // and the hen cheers at 740 for number 2.
            var right = (number * 2 + 1) % 3;
            // Counts the wrong things while the row is being built. The name is made before the
            // counter goes up, so the first is "other 0" with others[0] and the next "other 1"
            // with others[1]. This holds because the row is run through once, in order; a second
            // run would reach past the end of others.
            var wrong = 0;
            // What is found begins with an Instead for the old cart, then brings the fuller one
            // with number + 1 goods. At number 5, the last of bought, Fox sits among all six goods
            // instead of pushing. The extra pieces of the call come after that.
            return new(line, answer, Page(place,
            [
                before,
                // The whole stall, on its two posts.
                Scenic.Box(-205, 60, 30, 800, 10, "#C98E5C", "#8F5E33"), Scenic.Box(905, 60, 30, 800, 10, "#C98E5C", "#8F5E33"),
                .. SideBySide(10, 116).Select((x, i) => Scenic.Box(350 + x, 385, 118, 150, 40, i % 2 == 0 ? "#F2647A" : Color.White, i % 2 == 0 ? "#D9475F" : "#E2E6EF")), Scenic.Box(350, 455, 1190, 40, 10, "#D9475F"),
                Table(370, Ground, 1200, 250, "#E9A36B"),
                .. row.Select((x, i) => i == right ? Lies(answer, bought[number], x, [new Instead { of = before }, number == bought.Length - 1 ? AsOne([Friend("fox", -400, Pose.SitOnTheGround, .95f, -20).Feels(Feeling.Happy).Meant(), .. Loaded(number + 1)]) : Cart(number + 1, Pose.Push, Feeling.Effort), .. does]) : Lies($"other {wrong}", others[wrong++], x)),
            ]).Bare(Furnishing.Stall), reply);
        }

        // The stalls must stay in the order 0 to 5, because each cart starts with what the stalls
        // before it sold. The spoken "number one" is therefore stall 0. The name given as answer
        // is also the name of the right spot, as Stall passes it on to Lies.
        return By(new C10_L04_V2(), () => AskOnPages(Place.Market, "fox",
            Stall(0, new(Place.Market, Mood.Snow), "Number one is a big green ball of leaves.", "cabbage", "I'm strong! What else?", ["🍌", "🐟"]),
            Stall(1, new(Place.Market, Mood.Snow), "Number two is long and orange.", "carrots", "One carrot for the pot, none for Rabbit.", ["🍎", "cabbage"],
                Friend("rabbit", 0, Pose.Beg, .8f, -95).Comes(.2f)),
            Stall(2, new(Place.Market, Mood.Snow), "Number three comes from a hen.", "eggs", "Please don't run now!", ["🧀", "🥛"], Friend("🐔", 740, Pose.Cheer, .8f, -95)),
            Stall(3, new(Place.Market, Mood.Evening | Mood.Snow), "Number four has a hat and one leg.", "mushrooms", "Hop in, Mister Mushroom!", ["🥕", "🍋"]),
            Stall(4, new(Place.Market, Mood.Evening | Mood.Snow), "Number five is white, and it makes a cloud.", "flour", "Help! I can't see anything!", ["🥚", "🍇"],
                Pic("☁️", -800, 160, 430).Comes(.2f), Pic("☁️", -620, 280, 330).Comes(.4f)),
            Stall(5, new(Place.Market, Mood.Night | Mood.Snow), "The last one is white, too. One spoonful is enough!", "salt", "Finished! Who's pushing me home?", ["cabbage", "🥖"])));
    }

    // Everybody cooks, and some of it lands on Fox.
    public Node V3()
    {
        // One cook for each page, made once and held here, since a page shows the cook and its
        // right spot names the same node in an Instead. Mei's brown hands are only on this first
        // version; the Mei who takes her place after washing has none, and that is how she becomes
        // clean.
        Node mei = Near(Friend("mei", -620, Pose.Shrug, 1.1f).Dressed(hands: "#7A5236")), grandpa = Near(Friend("grandpa", -610, Pose.Think, .9f, wears: "cooks-hat")), jun = Near(Friend("jun", -620, Pose.Shrug, 1.1f)),
            pip = Near(Friend("pip", -620, Pose.Hold, 1.2f, holds: "pancake")), bear = Near(Friend("bear", -640, Pose.Listen, 1)), fox = Near(Friend("fox", -620, Pose.Think, 1.05f));
        // On each page one spot bears the answer's name, and only that one has found pieces: first
        // the Instead for the cook, then the same cook in a new pose, then what happens to Fox or
        // the pot. The nine cabbage slices are tilted by i * 31 % 60 - 30, which stays between -30
        // and 29: the first four get -30, 1, -28 and 3, so they look scattered but are the same on
        // each run.
        return By(new C10_L04_V3(), () => AskOnPages(Place.Kitchen, "grandpa",
            new("Your hands were in the garden. What comes first?", "wash", Cooks(Place.Garden, mei,
                Does("chop", 0, Place.Kitchen, Friend("mei", 0, Pose.Hold, 1.7f, -520, "🔪")),
                Does("wash", 350, Place.Bathroom, Friend("mei", -110, Pose.Wash, 1.5f, -470), new Instead { of = mei }, Near(Friend("mei", -620, Pose.Cheer, 1.1f)),
                    Pic("🫧", -700, 200, 210).Moves(-670, 420, .2f, 2), Pic("🫧", -240, 160, 190).Moves(-200, 380, .5f, 2), Friend("fox", 350, Pose.Cheer, .85f, -60), Pic("🫧", 350, 190, 190), Pic("washbasin", 350, OnTable - 10, 340)),
                Does("boil", 700, Place.Kitchen, Friend("mei", 110, Pose.Cook, 1.45f, -470))),
                "Mei has clean hands. Fox has a clean beard!"),
            new("The cabbage is too big for a dumpling. What does Grandpa do?", "chop", Cooks(Place.Kitchen, grandpa,
                Lies("chop", "🔪", 0, [new Instead { of = grandpa }, Near(Friend("grandpa", -610, Pose.Hold, .9f, holds: "🔪", wears: "cooks-hat")), Friend("fox", 0, Pose.Stand, .85f, -95).Feels(Feeling.Surprised),
                    .. InRows(9, 5, 52, 46, 0, 345).Select((at, i) => Flat("slice", at.X - 500, 60, 120, 34, i % 2 == 0 ? "#8FD468" : "#6FBF52", 16).Turned(i * 31 % 60 - 30).Moves(at.X, at.Y, .1f + i * .08f, .5f))]),
                Lies("cabbage", "cabbage", 350),
                Lies("taste", "🧂", 700)),
                "Chop, chop! And Fox has green hair."),
            new("It's flour and water, and it sticks to Jun's fingers.", "dough", Cooks(Place.Kitchen, jun,
                Lies("snow", "⛄", 0),
                Lies("salt", "🧂", 350),
                Lies("dough", Dough, 700, new Instead { of = jun }, Near(Friend("jun", -620, Pose.Ears, 1.1f).Feels(Feeling.Surprised)),
                    Pill("dough", -700, 160, 110, 170, "#F2DDB4").Moves(-703, 130, .3f, 1.4f), Pill("dough", -250, 160, 110, 170, "#F2DDB4").Moves(-247, 130, .3f, 1.4f),
                    Friend("fox", 700, Pose.Cheer, .85f, -95, wears: Cap))),
                "And to his ears! Fox has made a hat."),
            new("Put this side on that side and press.", "fold", Cooks(Place.Kitchen, pip,
                Lies("carrot", "🥕", 0),
                Lies("fold", "🥟", 350, new Instead { of = pip }, Near(Friend("pip", -620, Pose.Hold, 1.2f, holds: "🥟").Feels(Feeling.Proud)), Friend("fox", 350, Pose.Hold, .9f, -95, holds: Sock).Feels(Feeling.Shy)),
                Lies("egg", "boiled-egg", 700)),
                "Pip folded a moon. Fox folded a sock."),
            new("Big bubbles! What is the water doing?", "boil", Cooks(Place.Kitchen, bear,
                Lies("boil", Hob, 0, new Instead { of = bear }, Near(Friend("bear", -640, Pose.Head, 1).Feels(Feeling.Surprised)), Pic(Hob, 0, 60, 330).Trembles(),
                    Pic(Sock, -70, 150, 150).Moves(-160, 420, .1f, .5f).Moves(-70, 150, .7f, .5f), Pic(Trousers, 70, 150, 150).Moves(170, 430, .4f, .5f).Moves(70, 150, 1, .5f)),
                Lies("ice", "🧊", 350),
                Lies("glass", "🥛", 700)),
                "It's boiling! And who's washing trousers in my soup?"),
            new("Is there enough salt? How does Fox find out?", "taste", Cooks(Place.Restaurant, fox,
                Lies("look", "🔍", 0),
                Lies("wait", "⏰", 350),
                Spot("taste", 700, OnTable, 330, 420, Ladle(), new Instead { of = fox }, Near(Friend("fox", -620, Pose.Eat, 1.05f, holds: "🥄").Round(.8f).Feels(Feeling.Yummy)), Pic("plain-bowl", 700, OnTable, 300))),
                "He tastes it ten times. Now the bowl is empty.")));

        // A large spoon stands in the soup.
        static Node Ladle() => AsOne(Pic("🥄", 760, 210, 400).Floating(), Pic("soup", 700, 50, 400));

        // A picture of it stands there.
        static Node Does(string name, float x, Place place, Node who, params IReadOnlyList<IPiece?> found)
        {
            // Draws the person in a small page of their own, so the x and height given for them
            // belong to that page and not to the worktop. The frame and the spot below share the
            // same place and size, 310 by 460 at height 130, and have to be changed together. A
            // copy goes into the picture, which leaves the node that was handed in outside it.
            Node Picture() => Framed(Page(place, who.Copy()), x, 130, 310, 460);
            return found.Count == 0 ? Spot(name, x, 130, 310, 460, Picture()) : Spot(name, x, 130, 310, 460, Picture(), found);
        }

        // Sets up one page of V3. The cook handed in must be the node that the right spot's
        // Instead names, or the old cook isn't the one exchanged.
        static Node Cooks(Place place, Node who, params IReadOnlyList<Node> things)
        {
            // The order matters: the cook first, then the worktop, then the things that lie on it.
            // Closer enlarges by 1.1 and shifts the whole, so spots given at x 0, 350 and 700 end
            // up at -62, 323 and 708, and their height of 45 becomes -62.5.
            var there = Closer([who, Board("#D9A06B"), .. things]);
            // Kitchen pages go through Kitchen, while Mei's garden and the last page's restaurant
            // are plain pages. In both cases Bare is told about the table, as the worktop is
            // already among the pieces.
            return (place == Place.Kitchen ? Kitchen(there) : Page(place, there)).Bare(Furnishing.Table);
        }
    }

    // An egg, a dough, a cabbage and a soup: what each of them is, what it does then, and what becomes of it.
    public Node V5()
    {
        // Middle of the egg and dough scenes, from which their counters and other pieces are
        // measured. The cabbage and soup scenes have their own numbers and don't follow it.
        const float x = -420;
        // Joins a scene into one node and shifts it by 300, so all positions below are 300 further
        // left than they appear on the page: x at -420 lands at -120.
        static Node Seen(Place place, params IEnumerable<IPiece?> with) => Page(place, AsOne(with).At(300, 0));
        (Node Before, Node Then, Node After, string First, string Second)[] pairs =
        [
            (Seen(Place.Farm, Friend("🐔", -940, Pose.Listen, 1.1f).FacingRight(), Counter(x, 640), Pic("🥚", x, 120, 420)),
                // It can still run away.
                Seen(Place.Farm, Friend("🐔", -940, Pose.Head, 1.1f).FacingRight().Feels(Feeling.Surprised), Counter(x, 640), AsOne(Pic("👟", x - 80, -40, 190).Floating(), Pic("👟", x + 90, -40, 190).Floating(), Pic("🥚", x, 130, 380).Floating()).Bobs(-90, 90, .1f).Bobs(90, 90, .8f)),
                Seen(Place.Farm, Friend("🐔", -940, Pose.Clap, 1.1f).FacingRight(), Counter(x, 640), Pic("🥚", x - 60, 290, 230).Floating().Bobs(0, 50, .2f, .4f).Bobs(0, 50, 1.1f, .4f), Pic("rubber-duck", x + 90, 290, 170).Floating().Bobs(0, 40, .5f, .4f), Pic(Hob, x, 80, 440)),
                "Nobody cooked this egg. It's [raw].", "Let's [boil] it for ten minutes!"),
            (Seen(Place.Kitchen, Counter(x + 100, 620), Pic(Dough, x + 60, 80, 420), Friend("fox", -800, Pose.Push, 1.1f).FacingRight().AtIt().Feels(Feeling.Happy)),
                Seen(Place.Kitchen, Friend("fox", -800, Pose.Cheer, 1.1f).Feels(Feeling.Laughs), Counter(x + 100, 620), Pic(Dough, x + 100, 60, 400).Grows(.85f, .3f, .2f).Grows(1, .5f, .3f).Grows(.85f, 1.2f, .2f).Grows(1, 1.4f, .3f), Friend("mouse", x + 100, Pose.Jump, .7f, 190).Floating().Meant().Bobs(0, 130, .5f, .35f).Bobs(0, 130, 1.4f, .35f)),
                Seen(Place.Kitchen, Friend("fox", -740, Pose.Hold, 1.2f, holds: Sock).Feels(Feeling.Proud), Counter(x + 160, 620), Pic(Folding, x + 160, 30, 430).Floating()),
                "Touch the dough! It's warm and [soft].", "Now we [fold] it in the middle."),
            (Seen(Place.Playground, Friend("bear", -740, Pose.Kick, 1.05f), Pic("cabbage", -400, -220, 330), Friend("grandpa", -40, Pose.Hold, 1, holds: "🔪", wears: "cooks-hat")),
                Seen(Place.Playground, Friend("bear", -740, Pose.Mouth, 1.05f).Feels(Feeling.Surprised), Friend("grandpa", -40, Pose.Shrug, 1).Feels(Feeling.Surprised), Pic("cabbage", -400, -220, 330).Floating().Moves(-40, 290, .1f, .6f)),
                Seen(Place.Kitchen, Friend("grandpa", -700, Pose.Hold, 1, holds: "🔪", wears: "cooks-hat"), Counter(-230, 620), Pic(Chopped, -230, 120, 520)),
                "A green football? No, it's a [cabbage].", "Grandpa takes his knife and [chops] it."),
            (Seen(Place.Restaurant, Friend("panda", -740, Pose.Hold, 1.2f, holds: "🥄").Feels(Feeling.Hungry), Counter(-200, 620), Pic("soup", -200, 110, 520)),
                // It comes out of both ears.
                Seen(Place.Restaurant, Friend("panda", -740, Pose.Shoulders, 1.2f).Feels(Feeling.Spicy), Pic("☁️", -900, 290, 170).Floating().Moves(-1010, 420, .1f, 1.2f), Pic("☁️", -580, 290, 170).Floating().Moves(-470, 420, .1f, 1.2f), Counter(-200, 620), Pic("soup", -200, 110, 520)),
                Seen(Place.Restaurant, Friend("panda", -740, Pose.Eat, 1.2f, holds: "🥄").Round(.7f).Feels(Feeling.Yummy), Counter(-200, 620), Pic("plain-bowl", -200, 60, 460)),
                "Be careful! The soup is [hot].", "Blow on it! Now we can [taste] it."),
        ];
        // The bracketed words in the order of the sentences, the first and second of each pair in
        // turn. The position is the only link between the two lists, so a new pair needs two words
        // in the right place here. No word may occur twice, since the cards look for their
        // sentence by the first match.
        string[] words = ["raw", "boil", "soft", "fold", "cabbage", "chops", "hot", "taste"];
        // Pair n gives the sentences 2n and 2n + 1. "Chops" is in the second sentence of pair 2,
        // so both it and its sentence have index 5.
        string[] sentences = [.. pairs.SelectMany(p => new[] { p.First, p.Second })];
        // Sorting by letter separates the order of the cards from that of the questions: boil,
        // cabbage, chops, fold, hot, raw, soft, taste. Ordinal comparison keeps this order the
        // same whatever language the device is set to.
        string[] mixed = [.. words.Order(StringComparer.Ordinal)];
        // The pictures, the cards, the height of the lines and the paper under them all come from
        // this one book, so they fit together.
        var book = SentenceBook.Subtitled;
        // Filled completely before the scene is built, because the scene takes obj and
        // cardTransList from it and shows those same nodes. There are eight questions but four
        // entries in obj: each entry holds the three pictures of a pair, so entry n belongs to
        // questions 2n and 2n + 1. Both cards and cardTransList are made from mixed and so run in
        // the same order.
        var part = new C10_L04_V5
        {
            problems = [.. sentences.Select((s, i) => new Question
            {
                _questionText = "",
                _questionAudio = Spoken(SentenceScenes.Heard(s)),
                _answer = words[i],
            })],
            cards = [.. mixed.Select(word =>
            {
                // Looks the word up in words, not in mixed, since only words runs parallel to the
                // sentences. "Boil" is the first card but has index 1 in words, which leads to the
                // second sentence. A word missing from words would give -1 and throw here.
                var whole = SentenceScenes.Whole(sentences[Array.IndexOf(words, word)]);
                // The identifier is the same text as the _answer of the question the card belongs
                // to, so both have to be spelled alike, down to the ending in "chops".
                return new Card { _identifier = word, _description = word, _rightdescription = whole, _rightaudio = Spoken(whole) };
            })],
            obj = [.. pairs.Select(p => new Node("picture") { With = { book.Picture(p.Before), Later(book.Picture(p.Then)), Later(book.Picture(p.After)) } }.Fill())],
            cardTransList = book.Cards(mixed),
        };
        return On(Place.Kitchen, Scene(part,
            new Node("pictures") { With = { part.obj } }.Fill(),
            FewAtOnce.Of(part.cardTransList),
            // The second sentence lies on the first one.
            Group("txt", 0, 0, 0, 0, new[] { pairs.Select(p => p.First), pairs.Select(p => p.Second) }.Select(both => Group("line", 0, book.Line, 0, 0, both.Select(Written)))),
            Group("cards", 0, 0, 0, 0, part.cardTransList)));

        // The number is the position within one line group, so it counts pairs from 0 to 3 and not
        // sentences from 0 to 7. Both groups start again at 0.
        Node Written(string sentence, int number)
        {
            var line = Gapped(sentence, SentenceBook.Letters, 330, SentenceBook.Widest);
            // The width of 330 is the one passed to Gapped just above, so the text fills the gap
            // exactly. Change both together.
            line["gap"].Add(Text("", SentenceBook.Letters, 0, 0, 330, color: Color.Green.Darker(.3f), weight: 800));
            var paper = book.Paper();
            // The line's group already stands at the height book.Line, and the paper would be
            // moved by that a second time. Taking it off here cancels the shift and leaves the
            // paper where the book put it.
            paper.Position -= new Vector2(0, book.Line);
            // Goes in at position 0, before the words, so that the paper lies under them and
            // doesn't cover them.
            line.Add(paper, 0);
            // Both sentences of the first pair are there from the start, and those of the other
            // three pairs are marked as Later.
            return number == 0 ? line : Later(line);
        }
    }

    // In the restaurant Fox is the waiter. What he brings isn't always food.
    public Node V6()
    {
        // Four pages use Served, with a guest at a laid table; chop, fold and taste use a View
        // with three pictures to choose from. On each page the answer must be the name of one of
        // the spots, and that is the only one with found pieces. Where a found picture replaces
        // the waiting one, it is given the same frame, so it covers it exactly.
        return AskOnPages(Place.Restaurant, "mum",
            Served(Place.Library, "Grandpa can't read it without his glasses.", "recipe", "The old recipe has flour on every line.", "grandpa", "#F2A0A0",
                Lies("bread", "🥖", -20), Spot("recipe", 350, 90, 380, 440, Pic(Recipe, 350, 90, 440).Floating(), Pic(Recipe, 350, 90, 460).Floating(), Pic("round glasses", -545, 165, 240).Floating().Comes(.1f)), Lies("fish", "🐟", 700)),
            Served(Place.Garden, "Cabbage, carrot, egg and salt: what are they?", "ingredients", "Four ingredients! Who's going to cook them?", "panda", "#8FD3F5",
                Lies("ingredients", Ingredients, 0, Pic("cabbage", -110, OnTable, 190).Moves(-560, 285, .1f, .7f), Pic("🥕", 0, OnTable, 180).Moves(-380, 290, .3f, .7f), Pic("🥚", 110, OnTable, 150).Moves(120, 330, .5f, .4f).Moves(120, 0, 1, .3f)),
                Lies("flowers", "💐", 350), Lies("sock", "🧦", 700)),
            Served(Place.Restaurant, "Jun pushes it, and it comes back slowly.", "dough", "It's as soft as a bed. Fox is asleep again!", "jun", "#FFD98A",
                Lies("plate", "🍽️", -40), Lies("ice", "🧊", 290),
                Lies("dough", Dough, 660, Pic(Dough, 660, 20, 400), Friend("fox", 640, Pose.Sleep, .7f, 130).Meant(), Pic("💤", 780, 330, 150).Comes(.3f))),
            new("Knock, knock, knock! What is the knife doing?", "chop", View(Place.Kitchen, 1.3f, Mood.Day,
                Friend("owl", -790, Pose.Listen, 1.1f, -400),
                Spot("taste", -380, 50, 380, 560, Framed(Page(Place.Restaurant, Friend("fox", 0, Pose.Eat, 1.7f, -480, "🥄")), -380, 50, 380, 560)),
                Spot("chop", 160, 50, 600, 700, Framed(Page(Place.Kitchen, Chops(Pic("cabbage", -190, -130, 360))), 160, 50, 600, 700),
                    Framed(Page(Place.Kitchen, Chops(Pic(Chopped, -110, -90, 560))), 160, 50, 600, 700)),
                Spot("pot", 700, 50, 380, 560, Framed(Page(Place.CampSite, Pic("soup", 0, -60, 700)), 700, 50, 380, 560))), "Small, smaller, smallest!"),
            new("Two sides come together. What is Pip doing?", "fold", View(Place.Beach, 1.25f, Mood.Day,
                Pip("photo", -540, Friend("pip", -540, Pose.TakeAPhoto, 1.4f, -400)),
                Pip("fold", 0, Friend("pip", 0, Pose.Hold, 1.5f, -400, Folding), Friend("pip", 0, Pose.Hold, 1.5f, -400, "🥟").Feels(Feeling.Proud)),
                Pip("drink", 580, Friend("pip", 580, Pose.Drink, 1.4f, -400))), "A dumpling on the beach! No sand in it, please."),
            Served(Place.CampSite, "Look at the pot! Big bubbles!", "boil", "A frog! That isn't on the menu.", "bear", "#F7B98F",
                Lies("ice cream", "🍨", 0), Lies("bread", "🥖", 350), Lies("boil", Hob, 700, Friend("🐸", 700, Pose.Cheer, .8f, 30), Pic(Hob, 700, 70, 380))),
            new("The spoon goes into Fox's mouth. What's he doing?", "taste", View(Place.Restaurant, 1.3f, Mood.Evening,
                Friend("mouse", -780, Pose.Think, 1.1f, -400),
                Spot("sleep", -330, 50, 440, 640, OfFox(-330, Place.Bedroom, Friend("fox", 0, Pose.Sleep, .95f, -330))),
                Spot("taste", 160, 50, 440, 640, OfFox(160, Place.Kitchen, Friend("fox", 0, Pose.Eat, 1.2f, -300, "🥄")), OfFox(160, Place.Kitchen, Friend("fox", 0, Pose.Eat, 1.2f, -300, "🥄").Round(.7f).Feels(Feeling.Yummy)), Pic("plain-bowl", -780, -60, 230).Floating().Comes(.3f)),
                Spot("dance", 650, 50, 440, 640, OfFox(650, Place.Playground, Friend("fox", 0, Pose.Dance, 1.2f, -300)))), "That was your soup, Mouse. Sorry!"));

        // Up and down, up and down.
        static Node Chops(Node cabbage) => AsOne(Friend("grandpa", 90, Pose.Hold, 1.45f, -480, "🔪", "cooks-hat").Floating().Bobs(0, -50, .2f, .2f).Bobs(0, -50, .8f, .2f).Bobs(0, -50, 1.4f, .2f), Scenic.Box(0, -370, 1000, 220, 40, "#D9A06B", "#A8703F"), cabbage.Floating());

        // The pictures of Pip share one height and size, so only x changes. Found pieces are
        // passed on only when there are some, as in Lies; here just "fold" has one, the same Pip
        // with a finished dumpling.
        static Node Pip(string name, float x, Node waits, params IReadOnlyList<IPiece?> found) => found.Count == 0 ? Spot(name, x, -60, 440, 660, waits) : Spot(name, x, -60, 440, 660, waits, found);

        // The frame has the measures of the spots it is used in, 440 by 640 at height 50, and x
        // must be the x of that spot. Fox himself is placed in the small page, so he stays at 0 in
        // all of them.
        static Node OfFox(float x, Place place, Node fox) => Framed(Page(place, fox), x, 50, 440, 640);

        // Fits things placed for the worktop to the restaurant table by spreading and shifting
        // them. A thing from Lies at x 700 and height 45 comes to 678 and 34, and the recipe at
        // 350 and 90 comes to 314 and 88. The guest and the table share the base line -414, so
        // both have to move if one does.
        static QuestionPage Served(Place place, string line, string answer, string reply, string guest, Color table, params IReadOnlyList<Node> things) => new(line, answer, View(place, 1.25f, Mood.Day,
            [Friend(guest, -680, Pose.Stand, guest is "mouse" or "pip" ? 1.4f : 1.2f, -414), Table(340, -414, 1180, 290, table), .. things.Select(thing => thing.At(thing.Position.X * 1.04f - 50, thing.Position.Y * 1.2f - 20).Sized(1.08f))]).Bare(Furnishing.Table), reply);
    }

    /// <summary>
    /// Each entry has the sentence with its answer in brackets, two other words parted by a comma,
    /// and the scenes before and after. The other words have the same form as the answer, such as
    /// "reading, folding" beside "boiling", so the ending doesn't give it away. What stays between
    /// two scenes keeps its numbers in both, like the pot at -160. The snowman's nose is hidden by
    /// a pale pill at -264, 77, which fits only that snowman's place and size.
    /// </summary>
    public Node V7() => new C10_L04_V7().OnPages(Place.Snow,
        ("The water is [boiling], so the snow runs away.", "reading, folding",
            SentenceStages.AboveWords(new(Place.Snow, Mood.Snow), Pic("boiling-pot", -160, -110, 500), Friend("panda", 420, Pose.Point, 1.15f), Pic("⛄", -560, -90, 480)),
            SentenceStages.AboveWords(new(Place.Snow), Pic("boiling-pot", -160, -110, 500).Trembles(), Pill("puddle", -560, -320, 400, 110, "#9FD4F5"), Pill("scarf", -590, -310, 250, 44, "#4C8DEB"), Pic("🥕", -420, -300, 110).Floating(), Pic(Dyed("🎩", "#4C8DEB"), -580, -220, 220), Friend("panda", 420, Pose.Head, 1.15f).Feels(Feeling.Surprised))),
        ("Somebody [chopped] the snowman's nose!", "read, boiled",
            SentenceStages.AboveWords(new(Place.Snow), [Pic("⛄", -300, -20, 720), Pill("no nose", -264, 77, 130, 54, "#EFEDF4"), .. SideBySide(3, 240).Select(x => Pic(Slice, 330 + x, -280, 230))]),
            SentenceStages.AboveWords(new(Place.Snow), Pic("⛄", -300, -20, 720), Pill("no nose", -264, 77, 130, 54, "#EFEDF4"), Friend("rabbit", 400, Pose.Eat, 1.15f, holds: Slice).Feels(Feeling.Yummy))),
        ("Bear reads the [recipe] twice.", "pot, dough",
            SentenceStages.AboveWords(new(Place.Snow), Friend("bear", -330, Pose.Read, 1.15f), Pic(Recipe, 380, 60, 560)),
            SentenceStages.AboveWords(new(Place.Snow, Mood.Night), Friend("bear", -100, Pose.Read, 1.15f).Feels(Feeling.Tired), Pic("💡", -100, 420, 150), Pic("⛄", 520, -60, 560), Pic("round glasses", 508, 92, 180))),
        ("This isn't a snowball. It's [dough]!", "soup, salt",
            SentenceStages.AboveWords(new(Place.Snow), Friend("jun", -420, Pose.Throw, 1.15f), Pic(Dough, -20, -140, 380), Friend("fox", 500, Pose.Stand, 1.1f)),
            SentenceStages.AboveWords(new(Place.Snow), Friend("jun", -420, Pose.Laugh, 1.15f), Friend("fox", 400, Pose.Stand, 1.1f, wears: Cap).Feels(Feeling.Surprised))),
        ("With two tiny paws Mouse [folds] her dumpling.", "boils, reads",
            SentenceStages.AboveWords(new(Place.Snow, Mood.Snow), Friend("mouse", -60, Pose.Hold, 1.9f), Pic(Folding, -40, -70, 380).Floating()),
            SentenceStages.AboveWords(new(Place.Snow, Mood.Snow), Friend("mouse", -330, Pose.Cheer, 1.7f), Pic("🥟", 360, -170, 470), Pic("⭐", 590, 90, 170).Comes(.3f))),
        ("It [tastes] like winter and soup.", "sounds, folds",
            SentenceStages.AboveWords(new(Place.Snow, Mood.Snow), Friend("fox", -330, Pose.Hold, 1.15f, holds: "soup").Feels(Feeling.Hungry), Pic("⛄", 430, -40, 640)),
            SentenceStages.AboveWords(new(Place.Snow, Mood.Snow), Friend("fox", -330, Pose.Eat, 1.15f, holds: "🥄").Feels(Feeling.Yummy), Pic("⛄", 430, -40, 640), Pic("plain-bowl", 415, 240, 300).Floating().Turned(180).Comes(.3f))));

    // Seven steps to one very big dumpling.
    public Node V8()
    {
        // Made first because AskOnPages takes it as an argument. There must be as many lamps as
        // there are steps below, which is seven.
        var part = new C10_L04_V8();
        // A lamp for each step: white before, yellow now, and green when it is done.
        var lamps = Group("lamps", 150, 478, 0, 0, SideBySide(7, 104).Select((x, i) => Pill("lamp", x, 0, 78, 78, "#FFFFFFB0",
            Named("grey", Pill("", 0, 0, 78, 78, "#57C568", Pic("✔️", 0, 0, 40))),
            Named("active", Pill("", 0, 0, 92, 92, Color.Yellow, Text($"{i + 1}", 50, 0, 0, 90, weight: 800))))));
        // Hides both signs of each lamp, 14 in all, so only the white pills are left at the start.
        // Go by the pictures and not by the names here: "grey" is the green sign with the tick,
        // and "active" is the yellow one with the number.
        foreach (var sign in lamps.Children.SelectMany(l => l.Children)) sign.Hide();

        // Middle of the place where the cooking happens; the tools lie to the right of it. It has
        // to be a constant, since the static functions below may not capture a variable. After
        // Closer it appears at -450 * 1.1 - 62 = -557.
        const float left = -450;
        // The picture sits 110 above the height asked for, but a later Moves gives the picture's
        // own height without that. In step two the slices start at 610 and fall to 60, which is
        // just where Slices(-50) puts them in step three.
        static Node Slices(float y) => Pic(Chopped, left, y + 110, 460).Floating();
        // He stands on a stool behind the worktop.
        static Node Cook(Pose pose, Feeling feeling = Feeling.Friendly, Sprite? holds = null) => Near(Friend("fox", -620, pose, 1.05f, Ground + 170, holds, "cooks-hat").Feels(feeling));
        // The thin dough of step five. Step four draws its own oval with the same height and
        // colours, growing from 400 to 520 wide, so a change to one should be made to the other.
        static Node Sheet(float width) => Scenic.Oval(left, -76, width, 84, "#FBEBCB", "#E6CD9B");
        // The finished dumpling, at 70 as the start of step seven and at 90 when it closes over
        // Fox in step five.
        static Node Big(float y = 70) => Pic("🥟", left, y, 560).Floating();
        // Builds both ears from one drawing: side -1 stands at -550 and is turned by 10, side 1 at
        // -350 and turned by -10. Step five lists them before the dumpling, so that it covers
        // their lower ends.
        static Node Ears() => AsOne(new[] { -1, 1 }.Select(side => AsOne(
            Scenic.Cut("M -70 0 Q -30 -150 0 -170 Q 40 -140 70 0 Z", 20, "#FF9A3D", "#E8752A"), Scenic.Cut("M -34 0 Q -14 -90 2 -110 Q 24 -90 34 0 Z", 12, "#FFE3C4")).At(left + side * 100, 250).Turned(side * -10)));
        // Tail and tip sit in a group of their own, so they turn as one around the group's place.
        // It starts at -30 and step five swings it to 30, back to -30 and to 30 again.
        static Node Tail() => Group("tail", left + 230, 60, 0, 0, Pill("tail", 0, 0, 240, 110, Color.Orange, Pill("tip", 90, 0, 90, 90, Color.White))).Turned(-30);

        // Each step passes its answer, the two replies for right and wrong, the scene before, the
        // scene after and three tools. One tool must have the answer as its name, or the scene
        // after has no spot to belong to. The right tool goes through the places first, second,
        // third and round again, so a reordered list should keep it moving.
        var quiz = AskOnPages(part, Place.Kitchen, "grandpa",
            Step("Step one: hands!", "wash", "Ten clean fingers.", "Not with those hands!", Friend("fox", left, Pose.Shrug, 1, -95).Dressed(hands: "#7A5236"),
                [Friend("fox", left, Pose.Wash, 1, -95), Pic("🫧", left - 230, 200, 190).Comes(.2f), Pic("🫧", left + 230, 120, 190).Comes(.4f)],
                ("wash", "washbasin"), ("boil", Hob), ("eat", "🍽️")),
            Step("Step two: the cabbage has to be small.", "chop", "It's raining cabbage!", "That doesn't make it small.", AsOne(Cook(Pose.Think), Pic("cabbage", left + 60, 30, 300)),
                [Cook(Pose.Cheer, Feeling.Laughs), Slices(500).Moves(left, 60, .1f, .7f)],
                ("roll", "roller"), ("chop", "🔪"), ("wash", "washbasin")),
            Step("Step three: cabbage, egg and salt go round and round.", "mix", "Now they're friends.", "They aren't together yet.", AsOne(Cook(Pose.Cheer), Slices(-50), Pic("🥚", left - 250, -20, 170), Pic("🧂", left + 250, 0, 190)),
                [Cook(Pose.Push, Feeling.Effort), Pic("🥣", left + 60, 60, 400).Wobbles(14, .1f)],
                ("eat", "🍽️"), ("fold", Folding), ("mix", "🥣")),
            Step("Step four: the dough is thick, but we want it thin.", "roll", "As thin as a leaf.", "It's still as thick as a book.", AsOne(Cook(Pose.Shrug), Pic(Dough, left + 40, 20, 330)),
                [Friend("fox", left - 210, Pose.Push, .95f, -95).FacingRight().AtIt().Dressed(hands: Color.White), Scenic.Oval(left + 130, -76, 400, 84, "#FBEBCB", "#E6CD9B").Grows(1.3f, .2f, 1.2f), Pic("roller", left + 60, -30, 330).Floating().Moves(left + 260, -30, .2f, .6f).Moves(left + 100, -30, .9f, .6f), Pic("☁️", left - 330, 330, 190).Comes(.4f)],
                ("roll", "roller"), ("chop", "🔪"), ("boil", Hob)),
            Step("Step five: the cabbage goes in. Close the door!", "fold", "Wait! Fox is in there, too!", "The door is still open!", AsOne(Cook(Pose.Explain, Feeling.Happy), Sheet(700), Slices(-40)),
                [Tail().Turns(30, .3f, .3f).Turns(-30, .7f, .3f).Turns(30, 1.1f, .3f), Ears(), Big(90).Grows(1.12f, .2f, .4f).Wobbles(4, .7f)],
                ("wash", "washbasin"), ("fold", Folding), ("eat", "🍽️")),
            Step("Step six: Fox is out. The dumpling has a hot bath.", "boil", "It boils, and then it floats!", "The bath is still cold.", AsOne(Friend("fox", left - 270, Pose.Stand, .8f, -95).Feels(Feeling.Shy), Pic("🥟", left + 110, 30, 400)),
                [Pic("🥟", left, 290, 360).Floating().Moves(left, 380, .2f, .6f).Moves(left, 290, .9f, .6f), Pic(Hob, left, 120, 480)],
                ("chop", "🔪"), ("mix", "🥣"), ("boil", Hob)),
            Step("Step seven: that's the best one!", "eat", "Finished? Then we begin again.", "No, no! Listen to your tummy.", Big(),
                [Friend("bear", left + 220, Pose.Eat, .85f, -95, holds: "🥟").Feels(Feeling.Yummy), Friend("fox", left - 170, Pose.Eat, .9f, -95, holds: Sock).Round(.6f).Feels(Feeling.Yummy)],
                ("eat", "🍽️"), ("wash", "washbasin"), ("roll", "roller")));
        // The lamps are its first child, and shine above the pages.
        foreach (var pages in quiz.Children) pages.Lowered = true;
        // Added only after the loop above, which would otherwise lower the lamps along with the
        // pages.
        quiz.Add(lamps, 0);
        return quiz;

        // Lays the tools at 100, 395 and 690, which Closer turns into 48, 372.5 and 697. The tool
        // named like the answer gets an Instead for the scene before, followed by the scene after,
        // so the same node has to be on the page and in the Instead. Here the worktop comes before
        // the scene, unlike in Cooks, because the scene also holds things that lie on top of it; a
        // cook in it is cut off by the mask in Near.
        static QuestionPage Step(string line, string answer, string reply, string wrong, Node before, IReadOnlyList<IPiece?> after, params IReadOnlyList<(string Name, Sprite Tool)> tools) => new(line, answer, Kitchen(
            Closer([Board("#8FB4DC"), before, .. tools.Select((tool, i) => tool.Name == answer ? Lies(answer, tool.Tool, 100 + i * 295, [new Instead { of = before }, .. after]) : Lies(tool.Name, tool.Tool, 100 + i * 295))])).Bare(Furnishing.Table), reply) { Wrong = wrong };
    }
}
