/*
 * Builds the shopping scenes: paying with the right note (V3), choosing by price (V4), filling a
 * shared till (V8) and completing sentences (V9). V3 and V4 have a local function that adds
 * people, furniture and Spots to a place handed in and wraps it as a question page. V8 and V9
 * write their pages out and finish the scene afterwards, so their last statements depend on the
 * pages being built already. Prices, amounts and names occur both in data and in spoken lines, and
 * nothing in the code compares the two.
 */
using static Kestova.Lessons.Scenic;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// What money buys in four countries, in Dad's shop and for Grandpa.
public sealed partial class C12_L09
{
    /// <summary>
    /// The order counts. V3 lays the notes on the counter in this order and picks the line of a
    /// wrong note by its position, so homes must follow the same order. The names are also the
    /// answers that Pays compares with.
    /// </summary>
    static readonly (string Name, Sprite Note)[] notes = [("yuan", Yuan), ("pounds", Pound), ("dollars", Dollar), ("euros", Euro)];

    /// <summary>
    /// Four pages, each with the same four notes; only the wanted note, the people and the place
    /// change. Pays adds to the place it is given, so every call needs a newly made one.
    /// </summary>
    public Node V3()
    {
        // Notes lie on the counter. Who has the right one enjoys what is sold.
        static QuestionPage Pays(string line, string note, string reply, Node place, string buyer, string seller, Sprite ware, Node then)
        {
            // low is the middle of the notes, feet the ground of the two people. The counter's
            // middle is at -255 and it is 330 high, so it reaches up to -90, and feet at -130 are
            // hidden behind it.
            const float low = -215, feet = -130;
            // Buyer and seller go in before the counter, and the counter before the notes, because
            // what is added later lies in front.
            place.Add(AsOne(Friend(buyer, -600, Pose.Beg, 1.1f, feet).FacingRight(), Friend(seller, 620, Pose.Hold, 1.1f, feet, ware)));
            place.Add(Flat("counter", 0, low - 40, 1960, 330, "#B97B4B", 20));
            // Zip stops at the shorter list, so a fifth note would be left out unless the 4 grows
            // too. Only the note whose name equals the asked one gets the closing scene; a
            // misspelt name would leave the page without a right answer.
            foreach (var (n, x) in notes.Zip(SideBySide(4, 420)))
                place.Add(n.Name == note
                    ? Spot(n.Name, x, low, 380, 270, Pic(n.Note, x, low, 370).Floating(), then)
                    : Spot(n.Name, n.Note, x, low, 370, it => it.Floating()));
            // The closing scene is a whole place of its own, so it is meant to cover the page and
            // not to stand among the notes.
            return new QuestionPage(line, note, place, reply).CoveredByItsAnswer();
        }
        // Each note says where it lives, on all four pages.
        string[] homes = ["I live in China.", "I live in Britain, under an umbrella.", "I live in New York.", "I live in Paris and in Rome."];
        // The part counts cards through all pages, not from 0 on each, so the four lines are
        // repeated to make 16. The third card of the second page has index 4 + 2 = 6, and all[6]
        // is again the line about New York. Another page needs another repeat.
        string[] all = [.. Enumerable.Repeat(homes, 4).SelectMany(home => home)];
        // In the first three questions the note's name fills the gap at the end of the line. On
        // the last page five burgers of size 330 are stacked only 155 apart, from -290 to 330, so
        // they overlap into a tower.
        return AskOnPages(new C12_L09_V3 { wrongDescriptions = all, wrongAudios = Spoken(all) }, Place.Airport, "owl",
            Pays("We're at the Great Wall. The tea costs ten …", "yuan", "Right, ten yuan. Drink it on the Wall!",
                At(Place.Hills, 1.5f, Mood.Day, Pic("great-wall", 20, 200, 800)), "👧🏼", "grandma", "tea", At(Place.Mountains, 1.5f, Mood.Day, Pic("great-wall", 380, -30, 1050), Friend("👧🏼", -460, Pose.Drink, 1.35f, -400, "tea"))),
            Pays("It's raining in London! An umbrella is twelve …", "pounds", "Twelve pounds! Fox, where's your trumpet?",
                At(Place.Street, 1.2f, Mood.Rain, Pic("clock-tower", 80, 210, 700)), "fox", "rabbit", "☂️", At(Place.Street, 1.6f, Mood.Rain, Pic("clock-tower", 560, 20, 960), Pic("☂️", -240, 190, 860).Floating(), Friend("fox", -420, Pose.Cheer, .95f, -400), Friend("rabbit", -40, Pose.Clap, .9f, -400))),
            Pays("I want an ice cream in Rome. It costs two …", "euros", "Two euros, and it's lemon.",
                At(Place.Hills, 1.2f, Mood.Evening, Pic(Colosseum, 20, 210, 760)), "pip", "panda", "🍦", At(Place.Hills, 1.5f, Mood.Evening, Pic(Colosseum, 360, 60, 1050).Floating(), Friend("pip", -430, Pose.Eat, 1.45f, -400, "🍦"))),
            Pays("We're in New York. What's in the burger man's till?", "dollars", "Dollars, and a little ketchup.",
                At(Place.FutureCity, 1.3f, Mood.Day, Pic("🗽", 0, 190, 760)), "bear", "👦🏽", "🍔",
                At(Place.FutureCity, 1.5f, Mood.Day, [Pic("🗽", 600, 0, 900).Floating(), Friend("bear", -480, Pose.Eat, 1.4f, -400, "🍔"), .. Enumerable.Range(0, 5).Select(i => Pic("🍔", 60, -290 + i * 155, 330).Floating())])))
            .LooksFirst(
                ([("owl", "In China we pay with yuan. That's this red one.")],
                    At(Place.Hills, 1.3f, Mood.Day, Pic("great-wall", 420, -120, 700), Pic(Yuan, 240, 240, 560).Floating(), Friend("owl", -460, Pose.Point, 1.45f, -440).FacingRight())),
                ([("fox happy", "In Britain they pay in pounds. The purple one is mine!")],
                    At(Place.Street, 1.5f, Mood.Rain, Pic("clock-tower", 480, 20, 960), Friend("fox", -300, Pose.Hold, 1.6f, -480, Pound).FacingRight(), Pic("☂️", 40, 260, 560).Floating())),
                ([("mei", "In Paris and Rome people pay in euros.")],
                    At(Place.Restaurant, 1.2f, Mood.Day, Friend("mei", -500, Pose.Point, 1.4f, -430).FacingRight(), Pic(Euro, 320, 240, 600).Floating(), Table(320, -420, 760, 260), Pic("🥐", 150, -20, 280), Pic("🍕", 480, -20, 280))),
                ([("jun", "Before a journey we exchange our money.")],
                    At(Place.Airport, 1.4f, Mood.Day, Friend("jun", -460, Pose.Hold, 1.5f, -460, Yuan), Friend("mouse", 460, Pose.Hold, 1.5f, -460, Euro), Pic("🔄", 0, 240, 280).Floating().Turns(180, .3f, 1.5f))));
    }

    /// <summary>
    /// The price tags of the story views and of the questions both come from goods. The spoken
    /// lines repeat the prices in words, so a new price also needs new sentences, and the ball has
    /// to stay the cheapest.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, int Price)[] goods = [("kite", "🪁", 40), ("torch", "🔦", 25), ("pig", Pig, 15), ("book", "📘", 30), ("ball", FlatBall, 10)];
        // Three things with their prices on a table, and who wants one of them.
        QuestionPage Buys(string line, string bought, string[] others, string reply, Node place, Node buyer, Node then)
        {
            // Everything on the table is measured from top. The table's middle is at -320, so it
            // ends at -155, and a thing with its middle at -5 and size 330 reaches down to -170
            // and seems to stand on it.
            const float top = -130;
            place.Add(buyer);
            place.Add(Flat("table", 330, top - 190, 1200, 330, "#C98E5C", 20));
            // The reply's length is only used as a number that stays the same while the text does,
            // such as 24 for the ball. The offsets x are added to 330, the middle of the table.
            foreach (var (name, x) in Among(bought, reply.Length, others).Zip(SideBySide(3, 390)))
            {
                // First throws if no such thing is in goods, so a misspelt name stops the building
                // of the scene.
                var good = goods.First(g => g.Name == name);
                Node Tag() => PriceTag($"¥{good.Price}", 330 + x, top - 120, 110);
                Node Thing() => Pic(good.Picture, 330 + x, top + 125, 330);
                // The area of 360 by 520 takes in both the thing and its tag, so a tap on the
                // price counts too. The areas are 30 narrower than the step of 390 and don't
                // touch.
                place.Add(name == bought
                    ? Spot(name, 330 + x, top + 100, 360, 520, AsOne(Thing(), Tag()), then)
                    : Spot(name, 330 + x, top + 100, 360, 520, AsOne(Thing(), Tag())));
            }
            return new QuestionPage(line, bought, place, reply).CoveredByItsAnswer();
        }
        // poses and told are read with the index of goods. A sixth thing needs an entry in both,
        // or the story views fail with an index out of range.
        Pose[] poses = [Pose.Wave, Pose.PointUp, Pose.Point, Pose.Clap, Pose.Shoulders];
        string[] told = ["Good afternoon! The kite is forty yuan.", "The torch is twenty-five, with light.", "This pig costs fifteen, and it only eats coins.", "The book is thirty, and you can use it twice.", "And the ball is ten, because it's a little flat."];
        // The story views are made from goods, one for each thing. Their zoom goes 1.1, 1.35, 1.6
        // and then starts again at 1.1, so neighbouring views differ.
        return AskOnPages(new C12_L09_V4(), Place.Shop, "dad",
            Buys("I've saved forty yuan exactly. What flies home with me?", "kite", ["ball", "book"], "Hold it tight. It's windy!",
                At(Place.Market, 1.2f, Mood.Day), Friend("jun", -640, Pose.Hold, 1.35f, -420, "👛"), At(Place.Hills, 1.4f, Mood.Day, AsOne(Cord(Color.White, 10, new Vector2(-160, 60), new Vector2(230, 230)), Friend("jun", -240, Pose.PointUp, 1.1f, -240).FacingRight().Floating(), Pic("🪁", 400, 230, 560).Floating()).Bobs(30, 50, .2f, .9f))),
            Buys("Mouse has fifteen, and she wants to save up more.", "pig", ["torch", "kite"], "Now the pig is hungry, and the purse is empty.",
                At(Place.Shop, 1.5f, Mood.Day), Friend("mouse", -640, Pose.Think, 1.35f, -420), At(Place.Shop, 1.8f, Mood.Day, Pic(Pig, 240, -70, 820), Friend("mouse", -500, Pose.Shrug, 1.7f, -400), Pic("👛", -800, -310, 230))),
            Buys("It's the cheapest, but it doesn't bounce.", "ball", ["pig", "torch"], "Pfff! You can sit on it.",
                At(Place.Park, 1.3f, Mood.Day), Friend("panda", -640, Pose.Ask, 1.35f, -420), At(Place.Park, 1.7f, Mood.Evening, Pic(FlatBall, 0, -170, 860), Friend("panda", 0, Pose.SitOnTheGround, 1.3f, -150).Floating().Feels(Feeling.Content))),
            Buys("I'll spend thirty and read all night.", "book", ["torch", "ball"], "Two hundred pages about carrots.",
                At(Place.Library, 1.2f, Mood.Evening), Friend("rabbit", -640, Pose.Beg, 1.3f, -420).FacingRight(), At(Place.Library, 1.6f, Mood.Night, Friend("rabbit", -360, Pose.Read, 1.35f, -400), Pic("🥕", 400, 20, 800).Floating())),
            Buys("My lamp is broken! What else do I need?", "torch", ["kite", "pig"], "Good night! I mean: good morning!",
                At(Place.Bedroom, 1.6f, Mood.Night), Friend("rabbit", -640, Pose.Read, 1.3f, -420).Feels(Feeling.Worried), At(Place.Bedroom, 1.9f, Mood.Night, Pic("soft light", -200, 60, 1500).Floating(), Friend("rabbit", -260, Pose.Read, 1.35f, -400).Feels(Feeling.Happy), Pic("🔦", 520, 130, 560).Floating())))
            .LooksFirst([.. goods.Select((g, i) => (new[] { ("dad", told[i]) }, At(Place.Shop, 1.1f + i % 3 * .25f, Mood.Day,
                Friend("dad", -460, poses[i], 1.45f, -430),
                Flat("table", 400, -330, 900, 330, "#C98E5C", 20),
                Pic(g.Picture, 400, 60, 560).Wobbles(6, .4f),
                PriceTag($"¥{g.Price}", 640, -240, 150))))]);
    }

    /// <summary>
    /// The sums run through the whole scene: Pip's 200 and Fox's 9 make 209, and the slippers for
    /// 100 leave 109. amounts has one entry for each question, also where nothing changes, because
    /// the till reads it by question number.
    /// </summary>
    public Node V8()
    {
        static Node Kitchen(float zoom, params IEnumerable<IPiece?> with) => At(Place.Kitchen, zoom, Mood.Day, with);
        // The till stands at the side of every page, and says how much there is now.
        var part = new C12_L09_V8 { till = Till("¥0", -660, -110, 520), amounts = ["¥200", "¥209", "¥209", "¥109", "¥109"] };
        // Money flies to x -660, where the till stands, and leaves at the moment it arrives:
        // started at .2, it is gone at .8. If the till moves, this target must move with it.
        static Node Paid(Sprite money, float x, float at) => Pic(money, x, 0, 190).Floating().Moves(-660, 60, at, .6f).Leaves(at + .6f);
        // The prices in the shop make the answer clear: with ¥209, neither the guitar for 500 nor
        // the bike for 900 can be paid. Fox's nine coins start .1 apart, so the last one leaves at
        // 1.4.
        var scene = AskOnPages(part, Place.Kitchen, "mum",
            new("Whose pig is the heaviest?", "Pip",
                Kitchen(1.3f,
                    Other("Jun", -130, Friend("jun", -180, Pose.Stand, 1.05f, -400), Pic(Pig, 40, -300, 190)),
                    Spot("Pip", 500, -40, 640, 740, AsOne(Friend("pip", 350, Pose.Push, 1.2f, -400).AtIt().FacingRight(), Pic(Pig, 690, -170, 520)),
                        Friend("pip", 350, Pose.Cheer, 1.2f, -400), Pic(Pig, 690, -250, 330), Paid(Yuan, 640, .2f), Paid(Yuan, 640, .6f))), "Two hundred! The pig is thin now."),
            new("Who paid with his shoes?", "Fox",
                Kitchen(1.6f,
                    Spot("Fox", 60, -40, 560, 740, AsOne(Friend("fox", 60, Pose.Hold, 1.35f, -420, "👟")),
                        [Friend("fox", 60, Pose.Nose, 1.35f, -420), .. Enumerable.Range(0, 9).Select(i => Paid(Coin, 120, i * .1f))]),
                    Other("Bear", 620, Friend("bear", 620, Pose.Hold, 1.3f, -420, Bun))), "Nine yuan, and they smell a little."),
            new("Pip and Fox put it together. Which thing is full now?", "purse",
                Kitchen(2, Flat("table", 0, -330, 1900, 330, "#C98E5C", 20),
                    Spot("pig", Pig, -200, 0, 380, it => it.Turned(40)),
                    Spot("purse", 250, 60, 500, 520, Pic(Purse, 250, 60, 540), Pic(Purse, 250, 60, 540).Bobs(0, 50, .1f), Text("¥209", 150, 250, 420, 600, color: "#A86412", weight: 800).Comes(.3f)),
                    Spot("shoe", "👟", 710, -40, 380, it => it)), "Two hundred and nine. Count again!"),
            new("Something soft costs a hundred. What can we buy for Grandpa?", "slippers",
                At(Place.Shop, 1.2f, Mood.Day,
                    Spot("guitar", -230, -20, 340, 640, AsOne(Pic("🎸", -230, 20, 500), PriceTag("¥500", -210, -290, 120))),
                    Spot("slippers", 220, -20, 480, 640, AsOne(Pic(Slippers, 220, -40, 450), PriceTag("¥100", 240, -290, 120)),
                        Friend("grandpa", 220, Pose.Dance, 1.3f, -330), Pic(Slippers, 220, -310, 250).Floating()),
                    Spot("bike", 720, -20, 460, 640, AsOne(Pic("🚲", 720, -40, 470), PriceTag("¥900", 740, -290, 120)))), "And a hundred and nine are left for a party."),
            new("And who brings the cake? It's only one bite smaller.", "Bear",
                At(Place.Party, 1.4f, Mood.Day,
                    Other("Fox", -110, Friend("fox", -110, Pose.Hold, 1.3f, -420, "🎈")),
                    Spot("Bear", 420, -40, 560, 740, Friend("bear", 420, Pose.Hold, 1.4f, -430, "🎂"), Friend("bear", 420, Pose.Eat, 1.4f, -430, "🍰"), Friend("grandpa", 820, Pose.Clap, 1.15f, -400).Comes(.3f))), "That costs nothing. Thank you, Bear!"))
            .LooksFirst(
                ([("mum", "Let's count what we've all saved for Grandpa's present.")],
                    Kitchen(1.4f, Friend("mum", -380, Pose.Explain, 1.35f, -440), Till("¥0", 430, -80, 640))),
                ([("pip effort", "I've saved two hundred yuan.")],
                    Kitchen(1.7f, Friend("pip", -420, Pose.Cheer, 1.5f, -460), Pic(Pig, 380, 230, 560).Turned(-150).Floating().Wobbles(8, .3f), Pic(Yuan, 230, -200, 400).Comes(.8f), Pic(Yuan, 640, -200, 400).Comes(1.2f))),
                ([("fox proud", "I've saved nine! And a button.")],
                    Kitchen(1.2f, [Friend("fox", -520, Pose.Cheer, 1.45f, -430), Pic("👟", 260, 270, 460).Turned(-112).Floating(), .. InRows(9, 5, 180, 160, 260, -220).Select((at, i) => Pic(Coin, at.X, at.Y, 170).Comes(.2f + i * .12f)), Pic("🔘", 800, -220, 150).Comes(1.5f)])),
                ([("bear worried", "I've saved a honey bun. Does that count?")],
                    Kitchen(2, Friend("bear", -260, Pose.Hold, 1.7f, -560, Bun), Friend("mum", 520, Pose.Laugh, 1.45f, -520))));
        // The till goes on the panel once instead of on every page, so it keeps its amount when
        // the page changes. This has to follow AskOnPages, since the code counts on quizPanel
        // being set by then.
        part.quizPanel!.Add(part.till);
        return scene;
    }

    /// <summary>
    /// Every entry has a sentence with its missing word in brackets, the wrong words parted by
    /// commas, and two pictures: before and after the word is found.
    /// </summary>
    public Node V9()
    {
        // One ground for all figures, so that nobody jumps up or down when the second picture
        // takes the place of the first.
        const float feet = -270;
        Node Town(Mood hour, params IEnumerable<IPiece?> with) => AboveWords(new(Place.Street, hour), with);
        // Things that stay, like the pig or the clock tower, have the same position and size in
        // both pictures, so only what the word brings about seems to change. For "exchange", Jun
        // and Mouse simply swap their notes. For the six pounds, six coins come .1 apart, the last
        // at .6.
        var scene = new C12_L09_V9().OnPages(Place.Street,
            ("My pig is full! How much have you [saved]?", "eaten, washed",
                AboveWords(new(Place.Room), Friend("pip", -130, Pose.Ask, 1.1f, feet), Pic(Pig, 480, -50, 520)),
                AboveWords(new(Place.Room), Friend("pip", -130, Pose.Cheer, 1.1f, feet), Pic(Pig, 480, -50, 520).Wobbles(8, .1f), Pic(Coin, 330, 300, 150).Floating().Comes(.2f), Pic(Coin, 620, 330, 150).Floating().Comes(.4f))),
            ("I haven't [spent] my pocket money yet.", "drunk, painted",
                AboveWords(new(Place.Shop), Friend("rabbit", 0, Pose.Hold, 1.1f, feet, "👛"), Pic("🍭", 500, -20, 430)),
                AboveWords(new(Place.Shop), Friend("rabbit", 0, Pose.Refuse, 1.1f, feet), Pic("🍭", 500, -20, 430), Pic(Purse, -330, 230, 260).Floating().Comes(.2f))),
            ("Every Friday Jun gets his [pocket] money.", "kitchen, umbrella",
                AboveWords(new(Place.LivingRoom), Friend("grandpa", -60, Pose.Hold, 1.1f, feet, Coin), Friend("jun", 480, Pose.Beg, 1.05f, feet)),
                AboveWords(new(Place.LivingRoom), Friend("grandpa", -60, Pose.Wave, 1.1f, feet), Friend("jun", 480, Pose.Hold, 1.05f, feet, Coin))),
            ("In Beijing a bus ride costs two [yuan].", "pounds, euros",
                Town(Mood.Day, Pic("🚏", 640, -50, 430), Friend("mei", 130, Pose.Hold, 1.1f, feet, Coin)),
                Town(Mood.Day, Pic("🚌", 1300, 30, 720).Moves(420, 30, .1f, .9f), Friend("mei", 60, Pose.Cheer, .9f, feet))),
            ("In London tea for two is six [pounds].", "yuan, euros",
                Town(Mood.Rain, Pic("clock-tower", 640, 60, 700), Friend("fox", -60, Pose.Hold, 1.05f, feet, "tea"), Friend("rabbit", 310, Pose.Hold, 1.05f, feet, "tea")),
                Town(Mood.Rain, [Pic("clock-tower", 640, 60, 700), Friend("fox", -60, Pose.Drink, 1.05f, feet, "tea"), Friend("rabbit", 310, Pose.Drink, 1.05f, feet, "tea"), .. SideBySide(6, 150).Select((x, i) => Pic(Pence, x + 150, -250, 120).Floating().Comes(.1f + i * .1f))])),
            ("In Rome my ice cream was one [euro].", "yuan, pound",
                AboveWords(new(Place.Hills, Mood.Evening), Pic(Colosseum, 560, 40, 620), Friend("panda", 40, Pose.Hold, 1.1f, feet, "🍦")),
                AboveWords(new(Place.Hills, Mood.Evening), Pic(Colosseum, 560, 40, 620), Friend("panda", 40, Pose.Eat, 1.1f, feet, "🍦"), Pic(Cents, 330, 330, 210).Floating().Comes(.2f))),
            ("We [exchange] our yuan for euros first.", "eat, wash",
                AboveWords(new(Place.Airport), Friend("jun", -60, Pose.Hold, 1.1f, feet, Yuan), Friend("mouse", 480, Pose.Hold, 1.1f, feet, Euro)),
                AboveWords(new(Place.Airport), Friend("jun", -60, Pose.Hold, 1.1f, feet, Euro), Friend("mouse", 480, Pose.Hold, 1.1f, feet, Yuan), Pic("🔄", 215, 330, 190).Floating().Turns(180, .1f, 1))),
            ("If you want a bike, [save] up for it.", "wake, eat",
                AboveWords(new(Place.Park), Friend("pip", -130, Pose.Hold, 1.1f, feet, Coin), Pic(Pig, 430, -70, 460)),
                AboveWords(new(Place.Park), Friend("pip", 215, Pose.RideABike, 1.15f, feet))),
            ("Don't [spend] it all in one day!", "save, sleep",
                Town(Mood.Evening, Friend("fox", 60, Pose.Hold, 1.1f, feet, "👛"), Pic("🛍️", 520, -100, 380)),
                Town(Mood.Evening, Friend("fox", 215, Pose.Carry, 1.1f, feet), Pic("🛍️", -130, -120, 330), Pic("🛍️", 560, -120, 330), Pic("🎺", 215, 390, 230).Floating())),
            ("It's raining, and Pip has an [umbrella].", "envelope, elephant",
                Town(Mood.Rain, Friend("pip", 60, Pose.Hold, 1.05f, feet, "🌂"), Friend("fox", 430, Pose.Shoulders, 1.05f, feet)),
                Town(Mood.Rain, Pic("☂️", 215, 280, 620).Floating(), Together("fox", Pose.Hug, "pip", 215, 1.05f, feet))));
        // Closing comes before the next statement, which looks up "growing" in the same scene and
        // needs it to be there.
        Closing(scene, Grows.House);
        // At is called on the node here and isn't the helper that builds a place. Its result is
        // the node again, so the zoom can be set in the same statement.
        scene["growing"].At(-720, -400).Zoom = 1.15f;
        // The last line and the farewell view are chained on, and the result of the chain is
        // returned. The farewell has the same shape as a story view: spoken lines, then a picture.
        return scene
            .Ends("fox", "One coin for the wall, and one for the next rainy day!")
            .Farewell(([("pip happy", "Look, Fox has bought a pig! And a hat for it.")],
                At(Place.Room, 1.5f, Mood.Day, Friend("fox", -460, Pose.Cheer, 1.4f, -440), Pic(Pig, 260, -120, 620), Pic("🎩", 300, 215, 300).Floating(), Friend("pip", 760, Pose.Laugh, 1.1f, -420))));
    }
}
