/*
 * Builds seven exercises about money, V3 to V9, and each of these methods returns its finished
 * scene as one Node. Small local functions make the pictures that repeat, and then a builder such
 * as AskOnPages, FindsPairs, TalkInPictures or OnPages gets the pages with their right answers.
 * Answers are tied to pictures by plain strings, and some lists by position, so spelling and order
 * have to agree. The order of calls matters in V4, where pages take turn numbers while they are
 * built, and in V8, where the till is added once the pages exist.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// What money buys in four countries, at Dad's stall and for Grandpa. And Pip's pig eats and eats.
public sealed partial class C12_L09
{
    /// <summary>
    /// The name is both the Spot's name and the answer that Pays compares with, so it must be
    /// spelled the same in the calls. The order counts as well: the sentences in homes follow it,
    /// with China first for yuan and Paris and Rome last for euros.
    /// </summary>
    static readonly (string Name, Sprite Note)[] notes = [("yuan", Yuan), ("pounds", Pound), ("dollars", Dollar), ("euros", Euro)];

    /// <summary>
    /// Four shopping scenes share one counter with the same four notes, and only the right note
    /// changes. Pays builds such a page, and the spoken hints are laid out beside the pages in the
    /// order of the notes.
    /// </summary>
    public Node V3()
    {
        // Notes lie on the counter, and each has a picture of its home, which is seen when it is found. Who has the right one enjoys what is sold.
        static QuestionPage Pays(string line, string note, string reply, Node place, string buyer, string seller, Sprite ware, Color cloth, Node then)
        {
            // Both heights are used more than once: low keeps a note, its Spot and its second
            // picture on one line, and feet keeps buyer and seller on the same ground.
            const float low = -270, feet = -300;
            // Pays adds its pieces to the place it is given and doesn't make its own, so each call
            // needs a fresh one. The two people go in first, then the table with its cloth, then
            // the notes.
            place.Add(AsOne(Friend(buyer, -440, Pose.Beg, 1.35f, feet).FacingRight(), Friend(seller, 450, Pose.Hold, 1.35f, feet, ware)));
            // What is sold stands on the counter, under a striped cloth the notes.
            place.Add(AsOne([NearTable(-93), .. Awning(0, -150, 1990, 15, cloth), .. SideBySide(4, 190).Select(x => Pic(ware, x, -20, 190))]));
            // Zip gives each note its own x. The right note gets the scene in then as its second
            // picture, while a wrong one gets itself again and so reveals nothing. If note matched
            // no name, then would appear nowhere. Zip also stops at the shorter list, so a fifth
            // note would need a fifth place, or it would be left out without an error.
            foreach (var (n, x) in notes.Zip(SideBySide(4, 440)))
                place.Add(Spot(n.Name, x, low, 400, 290, Pic(n.Note, x, low, 390).Floating(), n.Name == note ? then : Pic(n.Note, x, low, 390).Floating()));
            // The name of the note completes the line: "The tea costs ten …" wants "yuan". The
            // place passed on here already holds the people, the table and the four Spots.
            return new QuestionPage(line, note, place, reply).CoveredByItsAnswer();
        }
        // Owl says where each note lives, on all four pages.
        string[] homes = ["That one lives in China.", "That one lives in Britain, under an umbrella.", "That one lives in New York.", "That one lives in Paris and in Rome."];
        // Four sentences for four pages make sixteen, in the order page * 4 + note. On the second
        // page, pounds is at 1 * 4 + 1 = 5, which is the sentence about Britain again. The right
        // note keeps its sentence too, so that the count stays at four a page.
        string[] all = [.. Enumerable.Repeat(homes, 4).SelectMany(home => home)];
        // Text and sound come from the same list, so they can't get out of step. A fifth page
        // would need the 4 in Repeat to grow with it. The first pictures show yuan, pounds and
        // euros but not dollars, which are asked for last, when the other three notes have had
        // their turn.
        return AskOnPages(new C12_L09_V3 { wrongDescriptions = all, wrongAudios = Spoken(all) }, Place.Airport, "owl",
            Pays("We're at the Great Wall. / The tea costs ten …", "yuan", "Right, ten yuan. Drink it on the Wall!",
                At(Place.Mountains, 1.5f, Mood.Evening), "👧🏼", "grandma", "tea", Color.Red,
                At(Place.Mountains, 1.3f, Mood.Evening, Friend("👧🏼", -320, Pose.Drink, 1.45f, -240, "tea"), Pic("great-wall", 160, -330, 1600))),
            Pays("It's raining in London! / An umbrella is twelve …", "pounds", "Twelve pounds! Fox, where's your trumpet?",
                View(Place.Street, Mood.Night | Mood.Rain, 1.2f), "fox", "rabbit", "☂️", Color.Blue,
                View(Place.Street, Mood.Night | Mood.Rain, 1.7f, 300, Pic("clock-tower", 600, 20, 1100).Floating(), Umbrella(-300, 190, 1000), Friend("fox", -500, Pose.Cheer, 1.25f, -450), Friend("rabbit", -60, Pose.Clap, 1.15f, -430))),
            Pays("I want an ice cream in Rome. / It costs two …", "euros", "Two euros, and it's lemon.",
                At(Place.Hills, 1.2f, Mood.Evening), "pip", "panda", "🍦", Color.Green, At(Place.Hills, 1.7f, Mood.Evening, Pic(Colosseum, 430, 60, 1250).Floating(), Friend("pip", -400, Pose.Eat, 1.9f, -560, "🍦"))),
            Pays("We're in New York. / Four burgers cost twenty …", "dollars", "Dollars, and a little ketchup.",
                At(Place.FutureCity, 1.3f, Mood.Night), "bear", "👦🏽", "🍔", Color.Orange,
                At(Place.FutureCity, 1.5f, Mood.Night, [Pic("🗽", 640, 0, 1050).Floating(), Friend("bear", -480, Pose.Eat, 1.7f, -490, "🍔"), .. Enumerable.Range(0, 5).Select(i => Pic("🍔", 90, -290 + i * 165, 360).Wobbles(4, .2f + i * .1f))])))
            .LooksFirst(
                ([("owl", "In China we pay in yuan, with red notes like this one.")],
                    At(Place.Mountains, 1.5f, Mood.Evening, Pic("great-wall", 500, -130, 1100), Friend("owl", -400, Pose.Hold, 1.8f, -540, Yuan).FacingRight())),
                ([("fox happy", "In Britain they pay in pounds. The purple one is mine!")],
                    View(Place.Street, Mood.Night | Mood.Rain, 1.8f, 300, Pic("clock-tower", 560, 0, 1150).Floating(), Friend("fox", -300, Pose.Hold, 1.75f, -540, Pound).FacingRight())),
                ([("mei", "In Paris and Rome people pay in euros.")],
                    At(Place.Restaurant, 1.4f, Mood.Evening, Friend("mei", -440, Pose.Hold, 1.55f, -380, Euro).FacingRight(), NearTable(-273), Pic("🥐", 130, -120, 380), Pic("🍕", 620, -120, 380))),
                ([("jun", "Before a journey we exchange our money.")],
                    At(Place.Airport, 1.6f, Mood.Night, Friend("jun", -420, Pose.Hold, 1.6f, -480, Yuan), Friend("mouse", 440, Pose.Hold, 1.85f, -480, Euro), Pic("🔄", 0, 290, 280).Turns(180, .3f, 1.5f)))).InTurn();
    }

    // Dad's stall at the market, by day and by lantern light.
    static Node Stall(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Market, hour, zoom, x, 60 * zoom - 60,
        [.. hour == Mood.Day ? [] : Feasts.Lanterns(x * .2f), .. with]);

    /// <summary>
    /// The board's middle lies 230 below top and it is 460 high, so top is its upper edge, and
    /// goods can be placed from that number. With top at -110 the board reaches from -110 down to
    /// -570. The awning is 30 wider, so it sticks out 15 on each side.
    /// </summary>
    static Node Counter(float x, float top, float width) => AsOne([Flat("stall", x, top - 230, width, 460, "#B97B4B", 20), .. Awning(x, top - 50, width + 30, 9, Color.Red)]);

    /// <summary>
    /// The goods list is the one source for pictures and price tags, but the prices are also spoken
    /// as words in lines and in the questions. To make the kite cost 45, change the 40 here and
    /// also each "forty" in the text.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, int Price)[] goods = [("kite", "🪁", 40), ("torch", "🔦", 25), ("pig", Pig, 15), ("book", "📘", 30), ("ball", FlatBall, 10)];
        // Three things with their prices on the stall, and who wants one of them.
        QuestionPage Buys(string line, string bought, string[] others, string reply, Mood hour, Node buyer, Node then)
        {
            // The counter's upper edge, from which tags, things and Spots are measured. Move it,
            // and they move along.
            const float top = -110;
            // Taken once for the page and kept, so that zoom, shift and the order of the goods all
            // come from the same number.
            var turn = NextQuestion();
            // The zoom goes round in four steps from 1.2 to 1.65, the shift in three from -200 to
            // 200. Turn 5 gives 1.2 + 1 * .15 = 1.35 and 2 * 200 - 200 = 200. As 4 and 3 have no
            // common factor, a pair comes back only after twelve turns. The buyer is in the place
            // before the goods are added.
            var place = Stall(hour, 1.2f + turn % 4 * .15f, turn % 3 * 200 - 200, Counter(350, top, 1240), buyer);
            // Here x is only an offset, and 350, the middle of the counter, is added to it below.
            // There are three places for the bought thing and two others, so a third name in
            // others would be cut off by Zip.
            foreach (var (name, x) in Among(bought, turn, others).Zip(SideBySide(3, 400)))
            {
                // First throws if no good has this name, so a misspelled name in a Buys call stops
                // V4 while it is being built.
                var good = goods.First(g => g.Name == name);
                // The price is read from goods, so the tag follows the list: the kite shows ¥40.
                // At -110 - 190 = -300 the tag hangs on the front of the counter.
                Node Tag() => PriceTag($"¥{good.Price}", 350 + x, top - 190, 120);
                // The middle is at -110 + 165 = 55 and half the size is 195, so the thing reaches
                // down to -140, just under the counter's edge, and looks as if it stands on it.
                Node Thing() => Pic(good.Picture, 350 + x, top + 165, 390);
                // Both cases build the same picture with its tag, so nothing gives the answer away
                // beforehand. Only the bought thing has then as a further picture. A Spot is 380
                // wide and the places are 400 apart, which leaves a gap of 20 between neighbours.
                place.Add(name == bought
                    ? Spot(name, 350 + x, top + 100, 380, 580, AsOne(Thing(), Tag()), then)
                    : Spot(name, 350 + x, top + 100, 380, 580, AsOne(Thing(), Tag())));
            }
            // The answer is the same string that named the Spot above, so the two can't differ.
            return new QuestionPage(line, bought, place, reply).CoveredByItsAnswer();
        }
        // One picture for each of the goods, in their order, because told[i] is shown beside
        // goods[i]. The pig's coin starts at .3, falls for .6 and leaves at .9, so it is gone the
        // moment it lands.
        Node[] told =
        [
            AsOne(Pic("🪁", 360, 190, 720).Wobbles(8, .2f).Bobs(30, 40, .6f, .8f)),
            AsOne(Pic("soft light", -60, 230, 900), Pic("🔦", 420, 90, 620)),
            AsOne(Pic(Pig, 400, 100, 620), Pic(Coin, 380, 560, 160).Moves(380, 380, .3f, .6f).Leaves(.9f)),
            AsOne(Pic("📘", 400, 100, 600), Pic("🥕", 400, 90, 260)),
            AsOne(Pic(FlatBall, 400, 70, 640)),
        ];
        // Also in the order of goods, with the prices written out. Nothing compares these words
        // with the numbers, so they have to be kept equal by hand.
        string[] lines = ["Good afternoon! The kite is forty yuan.", "The torch is twenty-five, with light.", "This pig costs fifteen, and it only eats coins.",
            "The book is thirty, and you can use it twice.", "And the ball is ten, because it's a little flat."];
        // Dad's pose for each of the goods. A sixth good without a sixth pose, line and picture
        // would run past the end of these arrays and throw.
        Pose[] poses = [Pose.Wave, Pose.PointUp, Pose.Point, Pose.Clap, Pose.Shoulders];
        // Each of the five goods is bought once. Jun's forty, Mouse's fifteen and Rabbit's thirty
        // point to a price, "the cheapest" means the ball at ten, and the broken lamp asks for the
        // torch without a price. C# evaluates the Buys calls from left to right, so turn numbers
        // are taken in page order. In the first pictures the hour, zoom and shift come from i: the
        // pig, at 2, gets evening, 1.7 and 0.
        return AskOnPages(new C12_L09_V4(), Place.Shop, "dad",
            Buys("<by=jun>I've saved exactly forty yuan. What's going to fly home with me?", "kite", ["ball", "book"], "Hold it tight. It's windy!", Mood.Day, Friend("jun", -620, Pose.Hold, 1.55f, -470, "👛"),
                At(Place.Hills, 1.4f, Mood.Day, AsOne(Cord(Color.White, 10, new Vector2(-160, 60), new Vector2(230, 230)), Friend("jun", -260, Pose.PointUp, 1.3f, -290).FacingRight(), Pic("🪁", 430, 230, 700)).Bobs(30, 50, .2f, .9f))),
            Buys("Mouse has fifteen, and she wants to save up more.", "pig", ["torch", "kite"], "Now the pig is hungry, and the purse is empty.", Mood.Evening, Friend("mouse", -620, Pose.Think, 1.75f, -470),
                At(Place.Bedroom, 1.8f, Mood.Night, Pic(Pig, 300, -40, 920), Friend("mouse", -480, Pose.Shrug, 1.9f, -470), Pic("👛", -830, -320, 240))),
            Buys("It's the cheapest, but it doesn't bounce.", "ball", ["pig", "torch"], "Pfff! You can sit on it.", Mood.Day, Friend("panda", -620, Pose.Ask, 1.55f, -470),
                At(Place.Park, 1.7f, Mood.Evening, Pic(FlatBall, 0, 50, 900), Friend("panda", 0, Pose.SitOnTheGround, 1.25f, -90).Floating().Feels(Feeling.Content))),
            Buys("<by=rabbit>I'll spend thirty and read all night.", "book", ["torch", "ball"], "Two hundred pages about carrots.", Mood.Evening, Friend("rabbit", -620, Pose.Beg, 1.4f, -470).FacingRight(),
                At(Place.Library, 1.6f, Mood.Night, Pic("soft light", -200, 60, 1300), Friend("rabbit", -400, Pose.Beg, 1.5f, -450).FacingRight().Feels(Feeling.Happy),
                    Pic("🥕", 400, 130, 620).Bobs(0, 60, .2f, .8f), Pic("📖", 400, -230, 720))),
            Buys("<by=rabbit>My lamp is broken! What else do I need?", "torch", ["kite", "pig"], "Good night! I mean: good morning!", Mood.Day, Friend("rabbit", -620, Pose.Hold, 1.4f, -470, "📘"),
                At(Place.Bedroom, 1.9f, Mood.Night, Pic("soft light", -160, 60, 1700), Friend("rabbit", -300, Pose.Hold, 1.6f, -460, "🔦").Feels(Feeling.Happy), Pic("📖", 450, -190, 760))))
            .LooksFirst([.. goods.Select((g, i) => (new[] { ("dad", lines[i]) },
                Stall(i switch { 0 or 3 => Mood.Day, 1 => Mood.Night, _ => Mood.Evening }, 1.3f + i % 3 * .2f, i * 200 - 400, Friend("dad", -460, poses[i], 1.5f, -510), Counter(400, -180, 1060), told[i], PriceTag($"¥{g.Price}", 660, -290, 170))))]);
    }

    /// <summary>
    /// The eight story pictures belong to four savers, and InFrames groups them as 3, 2, 2 and 1:
    /// Panda, Snail, Jun and Mouse. A new picture needs its group's number raised. The drum's price
    /// fits the story: two yuan a week for 52 weeks is ¥104. The questions come in another order
    /// than the story, and their wrong choices from Has carry things which don't fit the question.
    /// </summary>
    public Node V5() => AskOnPages(new C12_L09_V5(), Place.Library, "owl",
        new QuestionPage("Who has turned money into vegetables and back?", "Jun",
            At(Place.Garden, 1.5f, Mood.Day,
                Plant(-790, -140, 460),
                Spot("Jun", -130, -40, 560, 720, Friend("jun", -190, Pose.Hold, 1.5f, -460, "🍪"), Coins(9, 150, -340, 1100), Friend("jun", -190, Pose.Hold, 1.5f, -460, "🍅"), Pic(Tomatoes, 250, -190, 460).Comes(.2f)),
                Spot("Snail", 680, Friend("snail", 680, Pose.Stand, 1.8f, -390))), "And on Sundays there's soup.").Or(Has("panda", "🧸"), Has("mouse", "🧀")),
        new QuestionPage("Who keeps money where others keep a foot?", "Panda",
            At(Place.Bedroom, 1.7f, Mood.Night,
                Spot("Mouse", -600, Friend("mouse", -600, Pose.Hold, 1.6f, -430, Coin)),
                Spot("Panda", 130, -40, 560, 740, Friend("panda", 130, Pose.Hold, 1.55f, -470, "🍎"),
                    Friend("panda", 130, Pose.Drum, 1.55f, -470), Pic(Sock, 660, -170, 480).Bobs(0, 50, .2f).Bobs(0, 50, .8f))), "His other foot is cold.").Or(Has("jun", "🍅"), Has("owl", "📕")),
        new QuestionPage("Who came a little late?", "Snail",
            At(Place.Museum, 1.3f, Mood.Evening,
                Spot("Snail", -560, Friend("snail", -560, Pose.Stand, 1.2f, -410), Pic("🏎️", 230, -30, 1050), Pic("🕸️", 620, 130, 330), Friend("snail", 200, Pose.Cheer, 1.4f, -190).Comes(.1f), Pic("🎩", 290, 330, 230).Comes(.5f)),
                Spot("Owl", 810, Friend("owl", 810, Pose.Read, 1, -420))), "Forty years, to be exact.").Or(Has("panda", "🍦"), Has("mouse", "🧀")),
        new QuestionPage("Who eats breakfast off a coin?", "Mouse",
            At(Place.Kitchen, 2, Mood.Day,
                Spot("Panda", -640, Friend("panda", -640, Pose.Eat, 1.2f, -440, "🥣")),
                Spot("Mouse", 280, -40, 560, 700, Friend("mouse", 280, Pose.Hold, 1.65f, -440, "🍎"),
                    Friend("mouse", -20, Pose.Eat, 1.65f, -440, "fork"), Pic(Coin, 520, -90, 680), Pic("🧀", 520, -90, 420).Comes(.1f))), "The richest cheese in town.").Or(Has("jun", "🍅"), Has("owl", "📕")))
        .After(
            ([("owl", "Panda wanted a drum.")],
                View(Place.Street, Mood.Night, 1.5f, -480, 30, Pic("🥁", 380, -90, 720), PriceTag("¥104", 620, -290, 150), Friend("panda", -460, Pose.PointUp, 1.65f, -510).FacingRight())),
            ([("owl", "Every week he put two yuan into a sock.")],
                At(Place.Bedroom, 1.7f, Mood.Evening, Friend("panda", -460, Pose.Clap, 1.6f, -500), Box(620, 330, 1100, 14, 7, "#D9B27A"),
                    Pic(Sock, 380, -30, 780).Turns(8, 1.4f, .2f).Turns(-8, 1.8f, .3f), Pic(Coin, 280, 600, 170).Moves(280, 330, .2f, .5f).Leaves(.7f))),
            ([("owl", "After a year the sock could drum.")],
                At(Place.Bedroom, 1.4f, Mood.Day, Friend("panda", -540, Pose.Ears, 1.6f, -480), Pic("🥁", 330, -150, 640), Pic(Sock, 330, 270, 440).Bobs(0, 90, .2f).Bobs(0, 90, .9f), Pic("🎵", 760, 200, 260).Bobs(0, 50, .4f))),
            ([("owl", "Snail saved up for a fast car.")],
                View(Place.Street, Mood.Day, 1.6f, 300, 40,
                    Box(340, -20, 1160, 600, 24, "#FFF3C9", "#FFD98A"), Plank(340, -300, 1220, 60), AsOne(Awning(340, 300, 1240, 9, Color.Blue)), Pic("🏎️", 340, 110, 960).Floating(), PriceTag("¥9999", 640, 130, 160),
                    Friend("snail", -600, Pose.Stand, 1.9f, -420).FacingRight().Feels(Feeling.Happy))),
            ([("owl", "When she reached the shop, it was a museum.")],
                At(Place.Museum, 1.5f, Mood.Evening, Pic("🏎️", 330, -10, 1150), Pic("🕸️", 760, 160, 380), Friend("snail", -600, Pose.Stand, 1.9f, -420).Feels(Feeling.Surprised))),
            ([("owl", "Jun spent his pocket money on seeds.")],
                At(Place.Garden, 1.7f, Mood.Day, [Friend("jun", -420, Pose.Hold, 1.6f, -480, Seed), Pic(Pot, 400, -110, 640), .. SideBySide(3, 190).Select((x, i) => Pic(Seed, 400 + x, 460, 210).Moves(400 + x * .7f, 140, .2f + i * .3f, .6f))])),
            ([("owl", "Now he sells tomatoes and has more money than before.")],
                At(Place.Market, 1.5f, Mood.Day, Friend("jun", -420, Pose.Hold, 1.6f, -480, "🍅"), Counter(440, -250, 1000), Pic(Tomatoes, 230, -50, 500),
                    Pic(Coin, 580, -165, 190), Pic(Coin, 780, -165, 190), Pic(Coin, 680, 0, 190).Comes(1))),
            ([("owl", "Mouse found a coin as big as a plate."), ("owl", "She didn't spend it. She eats off it every day.")],
                At(Place.Kitchen, 2, Mood.Night, Pic("soft light", 380, -30, 1300), Friend("mouse", -420, Pose.Eat, 1.9f, -500, "fork"), Pic(Coin, 400, -50, 860), Pic("🧀", 400, -50, 480)))).InFrames(3, 2, 2, 1).InOneBreath("owl");

    /// <summary>
    /// Everything is a share of size and placed inside the group, so the plant can grow or move as
    /// a whole. Five tomatoes hang in rows of up to three. At size 460 they are about 110 big and
    /// 124 apart, so they don't touch in a row.
    /// </summary>
    static Node Plant(float x, float y, float size) => Group("plant", x, y, size, size,
        [Pic("🪴", 0, 0, size), .. InRows(5, 3, size * .27f, size * .2f, 0, size * .2f).Select(at => Pic("🍅", at.X, at.Y, size * .24f))]);

    /// <summary>
    /// Three journeys make a chain, from China to Britain, on to Italy and on to New York, and a
    /// round about purse and pig stands before the last one. The board gives the places but never
    /// names the money.
    /// </summary>
    public Node V6()
    {
        // Only the board says where one has been, and where one flies to.
        static Node Flight(string written, Node traveller) => At(Place.Airport, 1.3f, Mood.Evening, Pic("✈️", 190, 130, 300).Moves(280, 190, .3f, 2), traveller, Board(written));
        // Each round offers four names from the eight cards and then gives the right two, so the
        // names must be spelled like the cards' own. The pair follows the sentence: from yuan to
        // pounds, and the purse for spending before the pig for saving. After a flight the
        // traveller holds the new money and Mouse the old, so when a pair changes, both notes in
        // its last picture change too.
        return new C12_L09_V6().FindsPairs("Read the board, and find the two right cards.", Place.Airport,
            [
                ("mouse", "Welcome to the exchange! You give me one kind, and I give you another.",
                    View(Place.Airport, Mood.Night, 1.5f, -300, 30, Friend("mouse", 430, Pose.Wave, 2, -480), Counter(430, -170, 980), Pic(C12_L09.Exchange, -420, 60, 760))),
                ("fox", "I'd like to exchange my trumpet.",
                    View(Place.Airport, Mood.Night, 1.7f, 300, 42, Friend("mouse", 560, Pose.Ears, 1.7f, -420).Feels(Feeling.Surprised), Counter(560, -170, 760), Friend("fox", -330, Pose.Hold, 1.65f, -510, "🎺").FacingRight())),
                ("mouse friendly", "Only money, sir. But you play beautifully.",
                    View(Place.Airport, Mood.Night, 1.4f, Friend("mouse", 480, Pose.Clap, 2, -480), Counter(480, -170, 900), Friend("fox", -480, Pose.Wave, 1.6f, -500), Pic("🎵", -60, 330, 260))),
            ],
            325, [("yuan", Yuan), ("purse", "👛"), ("euros", Euro), ("pounds", Pound), ("pig", Pig), ("dollars", Dollar), ("umbrella", "☂️"), ("trumpet", "🎺")],
            (Flight("From China to Britain", Friend("fox", -770, Pose.Hold, 1.3f, -400, "🧳")), "yuan, euros, pounds, dollars", "yuan,pounds", "You exchange yuan for pounds.",
                View(Place.Street, Mood.Night | Mood.Rain, 1.7f, 300, Pic("clock-tower", 60, 60, 1100).Floating(), Friend("fox", -500, Pose.Hold, 1.6f, -480, Pound), Friend("mouse", 560, Pose.Hold, 1.75f, -470, Yuan))),
            (Flight("From Britain to Italy", Friend("rabbit", -770, Pose.Hold, 1.2f, -400, "🧳")), "dollars, yuan, euros, pounds", "pounds,euros", "You exchange pounds for euros.",
                At(Place.Hills, 1.5f, Mood.Evening, Pic(Colosseum, 40, 110, 960).Floating(), Friend("rabbit", -500, Pose.Hold, 1.45f, -480, Euro), Friend("mouse", 560, Pose.Hold, 1.75f, -470, Pound))),
            (At(Place.LivingRoom, 1.5f, Mood.Night | Mood.Rain, [Board("Two homes for coins"), Plank(170, -22, 1100, 34), .. SideBySide(3, 330).Select((x, i) => Pic(Coin, x + 170, 140, 290).Trembles()), Friend("pip", -740, Pose.Ask, 1.3f, -400).FacingRight()]), "umbrella, pig, trumpet, purse", "purse,pig", "One is for spending, and one is for saving.",
                At(Place.Bedroom, 1.7f, Mood.Night, Pic("👛", -580, -110, 620), Pic(Pig, 560, -90, 680), Friend("pip", -20, Pose.Cheer, 1.4f, -440),
                    Pic(Coin, -580, 400, 190).Moves(-580, 60, .2f, .6f).Leaves(.8f), Pic(Coin, 530, 480, 190).Moves(530, 200, .6f, .6f).Leaves(1.2f))),
            (Flight("From Italy to New York", Friend("panda", -780, Pose.Hold, 1.25f, -400, "🧳")), "yuan, euros, pounds, dollars", "euros,dollars", "You exchange euros for dollars.",
                At(Place.FutureCity, 1.5f, Mood.Night, Pic("🗽", 60, 60, 1050).Floating(), Friend("panda", -500, Pose.Hold, 1.5f, -480, Dollar), Friend("mouse", 560, Pose.Hold, 1.75f, -470, Euro))));

        // Used by Flight and by the round about coins, so the board hangs at the same place in all
        // rounds. The text may be 1060 wide on a board of 1100, which leaves 20 on each side. A
        // local function can stand after the return, as it is known in the whole method.
        static Node Board(string written) => Panel("board", 130, 455, 1100, 130, "#25305A",
            Text(written, 80, 0, 0, 1060, color: Color.Yellow, weight: 800));
    }

    /// <summary>
    /// A talk of six lines in which Pip and Fox take turns. It begins and ends with Fox asleep
    /// beside a shoe, so those two pictures should change together.
    /// </summary>
    public Node V7()
    {
        // Fixes the rainy night, so that the pages differ only in zoom and in who is there. The
        // street picture sets the same night and rain itself and has to be changed separately.
        static Node Bedroom(float zoom, params IEnumerable<IPiece?> with) => At(Place.Bedroom, zoom, Mood.Night | Mood.Rain, with);
        // Three coins in one row, as many as the yuan Fox says he has saved. They are listed
        // before the shoe and sit higher, so they peep out at the top. At size 420 they are 126
        // big but only 84 apart, so they overlap.
        static Node Shoe(float x, float y, float size) => AsOne([.. InRows(3, 3, size * .2f, 0, x - size * .16f, y + size * .26f).Select(at => Pic(Coin, at.X, at.Y, size * .3f)), Pic("👟", x, y, size)]);
        // The first picture has no words, and after it each line brings its own. The speaker's
        // name is followed by a mood, as in "pip friendly". The purse is shown with a butterfly
        // flying off, because Pip asks whether the money is spent.
        return TalkInPictures(
            Bedroom(1.3f, Friend("fox", -200, Pose.SleepInBed, 1.6f, -300), Shoe(540, -260, 420)),
            ("pip friendly", "How much have you saved this week, Fox?",
                Bedroom(1.6f, SleepingPig(-60, -190, 480), Friend("pip", -640, Pose.Ask, 1.6f, -480), Friend("fox", 620, Pose.Think, 1.5f, -480))),
            ("fox proud", "I've saved three yuan! They're in my shoe.",
                Bedroom(2, Friend("fox", -480, Pose.Point, 1.7f, -540).FacingRight(), Shoe(420, -80, 980))),
            ("pip surprised", "And your pocket money? Have you spent it?",
                Bedroom(1.7f, Friend("pip", -360, Pose.Mouth, 1.9f, -560), Pic("👛", 440, -90, 700), Pic("🦋", 440, 180, 180).Moves(660, 400, .5f, 1.8f))),
            ("fox happy", "I haven't spent it yet. It's in the other shoe!",
                Bedroom(1.4f, Shoe(-620, -200, 580), Shoe(640, -200, 580), Friend("fox", 0, Pose.Cheer, 1.55f, -480))),
            ("pip laughs", "Now the whole town can hear how rich you are.",
                View(Place.Street, Mood.Night | Mood.Rain, 1.5f, -300, Pic("🎵", 640, 240, 330).Bobs(0, 60, .2f), Pic("🎵", -160, 360, 250).Bobs(0, 60, .5f), Friend("fox", 230, Pose.Dance, 1.6f, -470), Coins(7, 240, -330, 760), Friend("pip", -560, Pose.Ears, 1.5f, -470))),
            ("fox tired", "Then I'll save in bed. Good night, shoes!",
                Bedroom(1.8f, Friend("fox", -160, Pose.SleepInBed, 1.9f, -330), Shoe(740, -230, 460))));
    }

    /// <summary>
    /// The till and the amounts are put into part before the pages are built, and the till joins
    /// the panel only at the end. There is one amount for each of the five questions, so a new
    /// question needs a new amount at the same position.
    /// </summary>
    public Node V8()
    {
        // Keeps the kitchen and the evening the same for the first three questions and for all the
        // pictures before them. The shop and the party set their own place and hour.
        static Node Kitchen(float zoom, params IEnumerable<IPiece?> with) => At(Place.Kitchen, zoom, Mood.Evening, with);
        // The till stands at the side of every page, and says how much there is now.
        var part = new C12_L09_V8 { till = Till("¥0", -660, -110, 520), amounts = ["¥200", "¥209", "¥209", "¥109", "¥109"] };
        // The money flies to -660, the x at which the till stands, and a little above its middle.
        // It leaves at at + .6, just when the flight ends, so it seems to drop in. If the till
        // moves, this target must move too.
        static Node Paid(Sprite money, float x, float at) => Pic(money, x, 0, 190).Moves(-660, 60, at, .6f).Leaves(at + .6f);
        // Kept in a variable because the last page uses the same node twice: as a figure to
        // choose, and in the Instead piece of Bear's Spot.
        var owl = Spot("Owl", 810, Friend("owl", 810, Pose.Hold, 1.15f, -440, "🎁"));
        // The amounts follow the answers. Pip's two hundreds make ¥200, and Fox's nine coins make
        // ¥209. The full purse only counts it again, the slippers take ¥100 and leave ¥109, and
        // Bear's bite costs nothing. The first question is solved by order: Mouse has less than
        // Jun, and Jun less than Pip. The replies say these sums as well, so a changed price has
        // to be changed there too.
        var scene = AskOnPages(part, Place.Kitchen, "mum",
            new QuestionPage("Jun has more than Mouse, but less than Pip. Whose pig is the heaviest?", "Pip",
                Kitchen(1.5f,
                    Spot("Jun", -170, Friend("jun", -170, Pose.Hold, 1.25f, -440, Pig)), Spot("Mouse", 210, Friend("mouse", 210, Pose.Hold, 1.55f, -440, Pig)),
                    Spot("Pip", 640, Friend("pip", 640, Pose.Hold, 1.25f, -440, Pig),
                        Friend("pip", 570, Pose.Cheer, 1.3f, -430), Pic(Pig, 820, -290, 230), Paid(Hundred, 640, .2f), Paid(Hundred, 640, .6f))), "Two hundred! The pig is thin now."),
            new QuestionPage("Who has been walking on his money?", "Fox",
                Kitchen(1.8f,
                    Spot("Fox", -40, -40, 460, 740, AsOne(Friend("fox", -60, Pose.Hold, 1.3f, -450, "👟")),
                        [Friend("fox", -60, Pose.Nose, 1.5f, -480), .. Enumerable.Range(0, 9).Select(i => Paid(Coin, 0, i * .1f))]),
                    Spot("Jun", 360, Friend("jun", 360, Pose.Hold, 1.25f, -450, "🍅")),
                    Spot("Bear", 740, Friend("bear", 740, Pose.Hold, 1.25f, -450, Bun))), "Nine yuan, and they smell a little."),
            new QuestionPage("Pip and Fox put their money together. What's full now?", "purse",
                Kitchen(2, NearTable(-153),
                    Spot("sock", "🧦", -190, 0, 430),
                    Spot("purse", 260, 40, 460, 460, Pic("👛", 260, 20, 440), Pic(Purse, 260, 80, 600).Bobs(0, 50, .1f), Coins(9, 260, -300, 900)),
                    Spot("shoe", "👟", 730, -20, 430)), "Two hundred and nine. Count again!"),
            new QuestionPage("Something soft costs a hundred. What can we buy for Grandpa?", "slippers",
                At(Place.Shop, 1.4f, Mood.Evening,
                    Spot("guitar", -230, -20, 340, 640, AsOne(Pic("🎸", -230, 40, 560), PriceTag("¥500", -210, -290, 130))),
                    Spot("slippers", 240, -20, 480, 640, AsOne(Pic(Slippers, 240, -20, 520), PriceTag("¥100", 260, -290, 130)),
                        Friend("grandpa", 240, Pose.Dance, 1.4f, -350), Pic(Slippers, 240, -320, 280)),
                    Spot("bike", 730, -20, 460, 640, AsOne(Pic("🚲", 730, -20, 520), PriceTag("¥900", 750, -290, 130)))), "And there's a hundred and nine left for a party."),
            new QuestionPage("Who has already tasted Grandpa's present?", "Bear",
                At(Place.Party, 1.6f, Mood.Night, owl,
                    Spot("Fox", -110, Friend("fox", -130, Pose.Hold, 1.5f, -480, "🎩")),
                    Spot("Bear", 420, -40, 560, 740, Friend("bear", 420, Pose.Hold, 1.6f, -480, Bitten), Friend("bear", 350, Pose.Eat, 1.6f, -480, "🍰"), new Instead { of = owl }, Friend("grandpa", 800, Pose.Clap, 1.3f, -460).Comes(.3f))), "That costs nothing. Thank you, Bear!"))
            .LooksFirst(
                ([("mum", "Let's count what we've all saved for Grandpa's present.")],
                    Kitchen(1.6f, Friend("mum", -420, Pose.Explain, 1.5f, -510), Till("¥0", 430, -60, 760))),
                ([("pip effort", "I've saved two hundred yuan.")],
                    Kitchen(1.8f, Friend("pip", -430, Pose.Carry, 1.8f, -540, Pig), Pic(Hundred, 200, -230, 460).Comes(.5f), Pic(Hundred, 680, -230, 460).Comes(.9f))),
                ([("fox proud", "I've saved nine! And a button.")],
                    Kitchen(1.4f,
                        [Friend("fox", -520, Pose.Carry, 1.6f, -480, "👟"),
                            .. InRows(9, 5, 200, 180, 290, -210).Select((at, i) => Pic(Coin, at.X, at.Y, 190).Comes(.2f + i * .12f)), Pic("🔘", 860, -310, 170).Comes(1.5f)])),
                ([("bear worried", "I've saved a honey bun. Does that count?")],
                    Kitchen(2, Friend("bear", -300, Pose.Hold, 1.85f, -580, Bun), Friend("mum", 560, Pose.Laugh, 1.45f, -530))));
        // This has to come after AskOnPages, which was given part to work with. The ! only quiets
        // the compiler and checks nothing, so a missing panel would throw here. The node added is
        // the very one held in part.till, not a second till.
        part.quizPanel!.Add(part.till);
        return scene;
    }

    /// <summary>
    /// Ten sentences with a gap, each with a picture before and one after the answer. The loop
    /// below makes eleven pigs, for 0 to 10 answers, so its end must grow with the sentences. A pig
    /// is 110 + i * 23 big, from 110 up to 340, and is lifted by .42 of that, so it grows upwards
    /// while its feet stay nearly in place.
    /// </summary>
    public Node V9()
    {
        // It has to stay a const, because Counting is static and a static local function can't use
        // a variable of the method around it.
        const float feet = -270;
        // Sends each picture before and after an answer through AboveWords, so they are all laid
        // out in the same way over their sentence.
        static Node In(Place place, Mood hour, params IEnumerable<IPiece?> with) => AboveWords(new(place, hour), with);
        // Pip stands beside his pig in the evening, and what is passed in with comes after them.
        // The bike sentence starts with this picture and then changes to day, when he rides.
        static Node Counting(Place place, Pose pose, params IEnumerable<IPiece?> with) => In(place, Mood.Evening, [Friend("pip", -200, pose, 1.4f, feet), Pic(Pig, 330, -30, 620), .. with]);
        // The word in brackets is the right one, and the string after it holds two wrong ones,
        // parted by a comma. The second picture shows what the word does: after "exchange" Jun and
        // Mouse have swapped notes. Where a number is said, the coins agree with it: six for the
        // six pounds, and one for the one euro.
        var scene = new C12_L09_V9().OnPages(Place.Street,
            ("Your piggy bank is heavy! How much have you [saved]?", "spent, exchanged",
                Counting(Place.Bedroom, Pose.Ask),
                Counting(Place.Bedroom, Pose.Cheer, Coins(9, 300, -250, 700))),
            ("<by=rabbit>My purse is still full. I haven't [spent] one yuan!", "saved, got",
                In(Place.Shop, Mood.Day, Friend("rabbit", -160, Pose.Hold, 1.12f, feet, "👛"), Pic("🍭", 380, 10, 560)),
                In(Place.Shop, Mood.Day, Friend("rabbit", -160, Pose.Refuse, 1.12f, feet), Pic("🍭", 380, 10, 560).Moves(420, 10), Pic(Purse, 160, -190, 330).Comes(.2f))),
            ("Every Friday Jun gets his [pocket] money.", "purse, piggy",
                In(Place.LivingRoom, Mood.Evening, Friend("grandpa", -230, Pose.Hold, 1.2f, feet, Coin), Friend("jun", 330, Pose.Beg, 1.1f, feet)),
                In(Place.LivingRoom, Mood.Evening, Friend("grandpa", -230, Pose.Wave, 1.2f, feet), Friend("jun", 330, Pose.Hold, 1.1f, feet, Coin))),
            ("In Beijing a bus ride costs two [yuan].", "pounds, euros",
                In(Place.Street, Mood.Day, Pic("🚏", 420, -20, 500), Friend("mei", -90, Pose.Hold, 1.35f, feet, Coin)),
                In(Place.Street, Mood.Day, Pic("🚌", 1500, 60, 940).Moves(330, 60, .1f, .9f), Friend("mei", -300, Pose.Cheer, 1.2f, feet))),
            ("In London tea for two is six [pounds].", "yuan, euros",
                In(Place.Street, Mood.Night | Mood.Rain, Pic("clock-tower", 60, 150, 900).Floating(), Friend("fox", -330, Pose.Hold, 1.2f, feet, "tea"), Friend("rabbit", 410, Pose.Hold, 1.15f, feet, "tea")),
                In(Place.Street, Mood.Night | Mood.Rain,
                    [Pic("clock-tower", 60, 150, 900).Floating(), Friend("fox", -330, Pose.Drink, 1.2f, feet, "tea"), Friend("rabbit", 410, Pose.Drink, 1.15f, feet, "tea"),
                        .. SideBySide(6, 160).Select((x, i) => Pic(Pence, x + 40, -250, 150).Comes(.1f + i * .1f))])),
            ("<by=panda>In Rome my ice cream was one [euro].", "yuan, pound",
                In(Place.Hills, Mood.Evening, Pic(Colosseum, 330, 60, 820).Floating(), Friend("panda", -190, Pose.Hold, 1.35f, feet, "🍦")),
                In(Place.Hills, Mood.Evening, Pic(Colosseum, 330, 60, 820).Floating(), Friend("panda", -190, Pose.Eat, 1.35f, feet, "🍦"), Pic(Cents, 330, 60, 300).Comes(.2f))),
            ("We [exchange] our yuan for euros first.", "save, spend",
                In(Place.Airport, Mood.Night, Friend("jun", -220, Pose.Hold, 1.35f, feet, Yuan), Friend("mouse", 330, Pose.Hold, 1.5f, feet, Euro)),
                In(Place.Airport, Mood.Night, Friend("jun", -220, Pose.Hold, 1.35f, feet, Euro), Friend("mouse", 330, Pose.Hold, 1.5f, feet, Yuan), Pic("🔄", 60, 360, 220).Turns(180, .1f, 1))),
            ("If you want a bike, [save] up for it.", "spend, exchange",
                Counting(Place.Park, Pose.Think),
                In(Place.Park, Mood.Day, Friend("pip", 60, Pose.RideABike, 1.2f, feet))),
            ("Don't [spend] it all in one day!", "save, sleep",
                In(Place.Market, Mood.Evening, Friend("fox", -130, Pose.Hold, 1.35f, feet, "👛"), Pic("🛍️", 380, -90, 460)),
                In(Place.Market, Mood.Evening, Friend("fox", 60, Pose.Hold, 1.2f, feet, "🎺", "🎩"), Pic("🛍️", -360, -90, 440).Comes(.1f), Pic("🛍️", 470, -90, 440).Comes(.2f))),
            ("It's raining, and Pip has an [umbrella].", "envelope, elephant",
                In(Place.Street, Mood.Night | Mood.Rain, Friend("pip", -190, Pose.Hold, 1.35f, feet, "🌂"), Friend("fox", 330, Pose.Shoulders, 1.3f, feet)),
                In(Place.Street, Mood.Night | Mood.Rain, Umbrella(60, 260, 900), Together("fox", Pose.Hug, "pip", 60, 1.25f, feet))));
        // Pip's pig gets a coin for each answer, and grows. In the end it rains so much that it must swim.
        for (var i = 0; i <= 10; i++) scene.Add(Group("pig", -800, -350, 0, 0, Pic(Pig, 0, (110 + i * 23) * .42f, 110 + i * 23)).With(answer: i));
        // The pigs have to be in the scene by now, since it is handed over here together with the
        // last picture. Umbrella, pig, Pip and Fox are one group, so they rise and sink together,
        // first at .3 and again at 2.6. The wave is listed after them and reaches up to -255, over
        // the lower part of the pig, which makes it swim.
        return WithCounter(scene, View(Place.Street, Mood.Night | Mood.Rain, 1.3f,
                AsOne(Umbrella(-90, 300, 860), Pic(Pig, 0, -250, 1100), Friend("pip", -330, Pose.SitOnTheGround, 1.05f, -10).Feels(Feeling.Happy), Friend("fox", 130, Pose.Hold, 1, 10, "🎺").FacingRight()).Bobs(0, 40, .3f, 1).Bobs(0, 40, 2.6f, 1),
                Flat("wave", 0, -420, 1980, 330, "#3FA9F5"), Pic("🦆", -700, -200, 300).Bobs(0, 30, .6f, .8f), Pic("🎩", 660, -220, 260).Bobs(0, 30, .2f, .9f)))
            .Ends("pip", "We've saved our money, and now the pig is saving us!");
    }
}
