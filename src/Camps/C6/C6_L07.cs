/*
 * Builds a picture lesson about prices for young learners: its word list, its painted sprites and
 * four activities, V2 to V5, each of which returns a finished Node tree. Paint runs when the
 * module loads, so the names it registers are there before Words, Phrases or a scene ask for them.
 * V3 tells and asks the five Words in their order, V2 asks for them again as riddles, V4 is a shop
 * game with a shrinking purse, and V5 is a dialogue in pictures. The helpers Priced, OnAString,
 * Hanging and OnSale keep goods, cords and price tags together. Sums of money are written out by
 * hand in pictures and sentences alike, so a price has to be changed everywhere it is said or
 * shown.
 */
using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

/// <summary>Pip has twenty dollars for Mum's present. That's enough for one flower, and she has eleven friends.</summary>
public sealed partial class C6_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How much is it?", "🪙");

    /// <summary>
    /// There are eight places and eight hosts, so lengthen or shorten both lists together. V4 and
    /// V5 name the Shop and the Beach in their own code, so a change here does not move those
    /// scenes.
    /// </summary>
    public override Place[] Places => [Place.Market, Place.Shop, Place.Playground, Place.Shop, Place.Beach, Place.Market, Place.Room, Place.Market];

    public override string[] Hosts => ["pip", "zarir", "jun", "pip", "fox", "rabbit", "mei", "zarir"];

    /// <summary>
    /// Money, Cheap and Expensive are names of sprites registered in Paint, while Price and
    /// ThePurse are plain emoji. Paint spells "notes and coins" out instead of using Money, so
    /// rename the two together or the picture is no longer found by its name.
    /// </summary>
    const string Money = "notes and coins", Price = "🏷️", ThePurse = "👛", Cheap = "cheap kite", Expensive = "expensive kite";

    /// <summary>
    /// In each entry the third text says the word itself, and the fourth only leads up to it and
    /// must not give it away. The order matters: the pages and the later views in V3 follow it one
    /// by one, from money to expensive.
    /// </summary>
    public override Word[] Words =>
    [
        new("money", Money, "Five friends are putting their money together.", "Notes and coins, all together!"),
        new("price", Price, "Look at the price. It's twelve dollars!", "We want to know how much it is. What do we look at?"),
        new("purse", ThePurse, "There is a hole in my purse!", "I'm losing all my coins! What has a hole in it?"),
        new("cheap", Cheap, "Two pencils for one dollar? That's cheap!", "Wow, we can buy ten! It's so …"),
        new("expensive", Expensive, "Forty dollars for socks? That's expensive!", "Put it back, quickly! It's much too …"),
    ];

    /// <summary>
    /// Both phrases use one sprite, whose tag reads $12. The spoken "twelve dollars", that tag and
    /// the kite's price in V4 have to agree.
    /// </summary>
    public override Phrase[] Phrases => [("How much is the kite?", "kite with its price"), ("It's twelve dollars.", "kite with its price")];

    public override Phrase[] Tale => ["Pip has twenty dollars for Mum's present.", "The flowers are too expensive, so she buys one, and Mum loves it."];

    const string Seller = "👩🏻‍🌾";

    /// <summary>
    /// The runtime calls a module initializer by itself, once, before other code of the module
    /// runs. For that it must stay static, without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The numbers 2, 3, 4, 5 are coins in a row, and y grows upwards. Row 0 puts two coins at
        // y 10, and row 3 puts five at 10 - 156 = -146. Coins are 62 high but rows only 52 apart,
        // so each row overlaps its neighbour by 10, and odd rows are pushed 8 to the side so the
        // heap looks less regular.
        Sprite.Paint("notes and coins", 512, () => Group("", 0, 0, 500, 500,
        [
            Note(20, -90, 70, 320).Turned(24),
            Note(5, 100, 60, 320).Turned(-18),
            // A heap of coins, wide below and narrow above.
            .. new[] { 2, 3, 4, 5 }.SelectMany((many, row) => SideBySide(many, 100).Select(x => Oval(x + row % 2 * 8, 10 - row * 52, 124, 62, "#FFE07A", "#E59A2A"))),
            Coin(100, -130, -165, 150),
            Coin(25, 120, -175, 130),
        ]));
        // The same kite is painted three times and only the tag differs. Each turn of a foreach
        // has its own price variable, so each drawing function keeps its own tag even if it is
        // called after the loop has ended.
        foreach (var (name, price) in new[] { (Cheap, "$1"), (Expensive, "$100"), ("kite with its price", "$12") })
            Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, Pic("🪁", 0, 60, 390), PriceTag(price, 0, -170, 150)));
        Sprite.Paint("garden hat", 512, () => Group("", 0, 0, 500, 500,
            Pic("👒", 0, -60, 420),
            Pic("🌻", -100, 60, 170),
            Pic("🌷", 0, 95, 170),
            Pic("🌹", 100, 60, 170),
            Pic("🦋", 190, 150, 100)));
    }

    /// <summary>
    /// The tag's place and size follow from the thing's size. A kite of 600 at (0, 90) gets a tag
    /// of 168 at (60, -162). The lower limit of 120 keeps the number readable and takes over for
    /// things smaller than about 429.
    /// </summary>
    static Node Priced(Sprite thing, string price, float x, float y, float size) => AsOne(Pic(thing, x, y, size), PriceTag(price, x + size * .1f, y - size * .42f, Math.Max(120, size * .28f)));

    /// <summary>
    /// Each page holds a riddle, the name of the right answer, a view with three Spots and a
    /// closing line. The answer must be spelled exactly like one of that view's Spots. The first
    /// five pages ask for each of the Words once, and the last asks for "shop", which is not among
    /// them. A Spot and the picture in it both use the view's coordinates, so move them together.
    /// The two kite pages hang the same three kites in a different order, so that remembering a
    /// place does not help.
    /// </summary>
    public Node V2() => By(new C6_L07_V2_Quiz(), () => AskOnPages(Place.Street, "zarir",
        new QuestionPage("It's small and soft, and coins sleep in it.", "purse", View(Place.Bedroom, Mood.Evening, 1.6f, 200, 40,
            Friend("zarir", -250, Pose.Think, 1.35f, -380), NearTable(-170, "#C9B4F2"),
            Spot("price", -610, -60, 400, 400, Pic(Price, -610, -80, 400).Floating()),
            Spot("purse", 100, -80, 400, 400, Pic(ThePurse, 100, -80, 400).Floating()),
            Spot("ball", 680, -80, 400, 400, Pic("⚽", 680, -80, 400).Floating())), "Hush! The coins are asleep.")
            .Then(View(Place.Bedroom, Mood.Night, 1.8f, -300, 40,
                Pic("pillow", 0, -60, 900).Floating(), Pic(ThePurse, 0, 30, 560).Wobbles(5, .2f).Wobbles(5, 1.1f), Duvet(0, -350, 1100, 420, Color.Blue),
                Friend("zarir", -680, Pose.Hush, 1.2f, -440), Pic("💤", 430, 310, 230))),
        new QuestionPage("You can buy a hundred of these for a hundred dollars.", "cheap", View(Place.Shop, 1.4f, 0, 40,
            [.. Hanging("expensive", Kites.Golden, "$100", -600), .. Hanging("kite", "🪁", "$12", 0), .. Hanging("cheap", Kites.Paper, "$1", 600)]).Stays(), "One dollar! Everybody can have one.")
            .Then(View(Place.Hills, Mood.Evening, 1.3f, 200, 0, new[] { "jun", "mouse", "zarir", "mei", "rabbit" }.Select((who, i) => AsOne(
                Cord("#FFFFFF", 7, new(118, -20), new(150, 190 - i % 2 * 60)), Pic(Kites.Paper, 150, 300 - i % 2 * 60, 330), Friend(who, 0, Pose.PointUp, 1, -430).FacingRight()).At(i * 370 - 820, 0)))),
        new QuestionPage("It hangs on a string and tells you a number.", "price", View(Place.Shop, 1.5f, 200, 40,
            OnAString("purse", Pic(ThePurse, -560, 0, 500)),
            OnAString("teddy", Pic("🧸", 0, 0, 500)),
            OnAString("price", PriceTag("$12", 560, 0, 250))), "Read the price first!")
            .Then(View(Place.Shop, 1.9f, -200, 0,
                Friend("zarir", 420, Pose.UseATelescope, 1.6f, -560), PriceTag("$12", -430, 90, 320).Wobbles(7, .2f).Wobbles(7, .9f))),
        new QuestionPage("Oh! For that kite I need Grandpa's gold!", "expensive", View(Place.Shop, Mood.Evening, 1.4f, 300, 40,
            [.. Hanging("cheap", Kites.Paper, "$1", -600), .. Hanging("expensive", Kites.Golden, "$100", 0), .. Hanging("kite", "🪁", "$12", 600)]).Stays(), "A hundred dollars! It's very expensive.")
            .Then(View(Place.Castle, Mood.Evening, 1.5f, 200, 40,
                Friend("grandpa", -420, Pose.Hold, 1.7f, -450, "💰").Feels(Feeling.Surprised), Cord("#8A5A3C", 8, new(420, 600), new(420, 400)), Priced(Kites.Golden, "$100", 420, 90, 760))),
        new QuestionPage("Some is paper, and some is round and hard.", "money", View(Place.Garden, 1.4f, -200, 40,
            Spot("ball", -640, -170, 420, 420, Pic("⚽", -640, -170, 420)),
            Spot("money", 0, -60, 700, 640, Pic(Money, 0, -60, 700)),
            Spot("purse", 640, -170, 420, 420, Pic(ThePurse, 640, -170, 420))), "Please don't wash your money.")
            .Then(View(Place.Garden, Mood.Evening, 1.5f, 200, 40,
                Cord("#8A5A3C", 10, new(-1000, 330), new(-200, 290), new(1000, 340)),
                Note(20, -680, 170, 440).Wobbles(6, .2f), Note(10, 540, 170, 440).Wobbles(6, .5f),
                Friend("mouse", -200, Pose.Wash, 1.7f, -440), Pic("💧", -680, 10, 120).Moves(-680, -330, .3f, .7f), Pic("💧", 540, 30, 120).Moves(540, -330, .7f, .7f))),
        new("Its door goes \"ding\", and its roof has stripes.", "shop", View(Place.Hills, 1.3f, 0, 40,
            Spot("shop", -580, -60, 540, 640, Near("shop front", -580, -70, 620),
                Near("shop front", -580, -60, 680), Pic("🔔", -420, 60, 110).Wobbles(25, .1f, .2f).Wobbles(25, .7f, .2f), Friend("rabbit", -750, Pose.Point, .8f, -430), Friend("mouse", -420, Pose.Cheer, .72f, -430)),
            Spot("cottage", 0, -60, 480, 600, Near("cottage", 0, -90, 540)),
            Spot("barn", 580, -60, 480, 600, Pic("barn", 580, -90, 520))), "Looking is free!")));

    /// <summary>
    /// Takes x from the thing itself, so the thing must already be placed when it is passed in. A
    /// tag made at x 560 gets its Spot and its cord at 560 too. The cord starts at 1400, far above
    /// the Spot, so that its upper end stays out of sight, and it comes before the thing so that
    /// the thing covers its lower end.
    /// </summary>
    static Node OnAString(string name, Node thing) => Spot(name, thing.Position.X, 0, 520, 520, AsOne(Cord("#8A5A3C", 8, new(thing.Position.X, 1400), new(thing.Position.X, 100)), thing));

    /// <summary>
    /// Gives back two nodes, which callers spread into their list; the cord stays outside the Spot.
    /// A kite of 600 centred at y 90 reaches up to 390, so a cord ending at 330 runs 60 into its
    /// frame and leaves no gap. The Spot is taller than the kite is wide, so the tag hanging low on
    /// the kite lies inside it as well.
    /// </summary>
    static Node[] Hanging(string name, Sprite kite, string price, float x) => [Cord("#8A5A3C", 7, new(x, 600), new(x, 330)), Spot(name, x, 50, 540, 720, Priced(kite, price, x, 90, 600))];

    /// <summary>
    /// The first two lists have five entries each, in the order of Words, so a new or moved word
    /// needs its page and its view at the same index. On the first page friends and coins share the
    /// x values -335, -135, 65, 265 and 465. The coins then draw together to 5, 35, 65, 95 and 125,
    /// around the table's middle at 65, where the heap of money appears.
    /// </summary>
    public Node V3() => TellAndAsk(Words,
    [
        Page(Place.Park,
            [
                .. new[] { "pip", "fox", "bear", "mei", "rabbit" }.Select((who, i) => Friend(who, -335 + i * 200, Pose.Cheer, .62f, -290)),
                Table(65, -345, 900, 170, "#FFB3C7"),
                .. Enumerable.Range(0, 5).Select(i => Pic("🪙", -335 + i * 200, 0, 110).Moves(5 + i * 30, -130, .2f + i * .2f, .6f)),
                Pic(Money, 65, -185, 270).Comes(1.4f),
            ]),
        Page(Place.Shop,
            Friend("fox", -120, Pose.Point, .72f),
            Pic("⚽", 190, -190, 310), Cord("#8A5A3C", 7, new(110, 600), new(110, 90)), PriceTag("$12", 190, 60, 130)),
        Page(Place.Street,
            [
                Friend("jun", 20, Pose.Hold, .95f, holds: ThePurse).Feels(Feeling.Surprised),
                Oval(20, -222, 60, 34, "#5A2038"),
                .. new[] { 150, -110, 260, -220, 350 }.Select((x, i) => Coin(100, 20, -230, 84).Moves(x, -320, .2f + i * .3f, .5f)),
            ]),
        Page(Place.Shop,
            Friend("mei", -120, Pose.Cheer, .72f).Feels(Feeling.Happy),
            OnSale("$1", Pic("✏️", 140, 0, 230), Pic("✏️", 290, 0, 230))),
        Page(Place.Market,
            Friend("bear", -120, Pose.Stand, .72f).Feels(Feeling.Surprised),
            Cord("#8A5A3C", 9, new(-1000, 190), new(200, 140), new(1000, 190)), Pic("🧦", 200, 10, 320), PriceTag("$40", 210, -230, 130))
    ],
    [
        // What it is good for.
        View(Place.Party, Mood.Evening, 1.3f, Friend("mouse", 0, Pose.Cheer, 1.3f, -120).Floating(), Pic(Money, 0, -90, 800), Coin(100, -560, 700, 170).Moves(-560, -320, .4f, .5f), Coin(100, 570, 800, 170).Moves(570, -320, .6f, .5f)),
        View(Place.Shop, Mood.Day, 1.3f, Friend("fox", -700, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised), Pic("⚽", 40, -200, 420), Cord("#8A5A3C", 9, new(-150, 600), new(-150, 250)), PriceTag("$12", 40, 190, 250)),
        View(Place.Street, Mood.Evening, 1.4f, [Friend("jun", -60, Pose.Hold, 1.55f, -420, ThePurse).Feels(Feeling.Surprised), Oval(8, -262, 70, 40, "#5A2038"),
            .. Enumerable.Range(0, 3).Select(i => Coin(100, 8, -285, 130).Moves(240 + i * 130, -340, .1f + i * .2f, .5f)), Friend("mouse", 800, Pose.Run, 1, -400).Moves(680, -400, .2f, 1)]),
        View(Place.Room, Mood.Evening, 1.3f,
            [Friend("mei", -60, Pose.Hug, 1.2f, -400).Feels(Feeling.Proud),
                .. Enumerable.Range(0, 5).Select(i => Pic("✏️", -330 + i * 165, 900, 280).Moves(-330 + i * 165, -270, .2f + i * .2f, .4f)), Pic("✏️", 200, 340, 200), Pic("✏️", 330, 340, 200), PriceTag("$1", 270, 130, 190)]),
        View(Place.Street, Mood.Day, 1.3f, Friend("bear", -60, Pose.Run, 1.15f, -400).Feels(Feeling.Scared).Moves(-500, -400, .7f, .9f), Pic("🧦", 250, -10, 360), PriceTag("$40", 250, -250, 230)),
    ],
    [
        View(Place.Theatre, Mood.Evening, 1.3f, Friend("panda", -60, Pose.Hold, 1.3f, -400, "🎫")),
        View(Place.Room, Mood.Evening, 1.3f, Friend("rabbit", -60, Pose.Shrug, 1.2f, -400), Pic("⌚", 270, 340, 200), PriceTag("$12", 270, 130, 190)),
    ]);

    // On a shop's table, where its price hangs.
    static Node OnSale(string price, params IEnumerable<Node> things) => AsOne([Table(210, Ground, 400, 240, "#FFE9B8"), .. things, PriceTag(price, 210, -215, 130)]);

    /// <summary>
    /// The sums must come out: 20 - 12 = 8, 8 - 3 = 5, 5 - 4 = 1 and 1 - 1 = 0. Nothing here
    /// calculates them. If a price changes, change the Left numbers, the spoken lines, the
    /// questions and the Bought amounts too. Cake and ball are only there to be wrong choices, so
    /// their replies are empty.
    /// </summary>
    public Node V4()
    {
        (string Name, Sprite Picture, int Dollars, string Reply)[] goods =
        [
            ("kite", "🪁", 12, "It's twelve dollars. Hold on to the string!"),
            ("notebook", "📓", 3, "Here you are. It smells of new paper."),
            ("cake", "🎂", 15, ""),
            ("balloon", "🎈", 1, "Thank you! Hold tight! Don't fly away."),
            ("ice cream", "🍦", 4, "Lick it fast! It's running down your arm."),
            ("ball", "⚽", 6, ""),
        ];
        (int Left, string[] Lines)[] pages =
        [
            (20, ["Welcome to my shop!", "You have twenty dollars. Be clever!"]),
            (8, ["You have eight dollars left.", "What else would you like?"]),
            (5, ["Now you have five dollars.", "It's a hot day, isn't it?"]),
            (1, ["You have one dollar left.", "Look around. What is cheap?"]),
        ];
        var answers = StageFor([.. goods.Select(g => (g.Name, g.Picture))], Staging.Market);
        // The quiz gets the very card nodes that are put on the stage below, so what it does to
        // them is seen there.
        var part = new C6_L07_V4_Quiz { cardTransList = answers.Cards };
        // An empty reply gets no sound at all, instead of asking Spoken for an empty text.
        part.cards = [.. goods.Select(g => new Card
        {
            _identifier = g.Name, _sprite = g.Picture, _rightdescription = g.Reply, _rightaudio = g.Reply == "" ? null : Spoken(g.Reply, "zarir"),
        })];
        // One question for each entry of pages, in the same order, since each purchase leads to
        // the next amount. The second text must be a Name from goods.
        part.problems =
        [
            Ask("How much is the kite? I want it first.", "kite"),
            Ask("I want to write a story. What can I buy for three dollars?", "notebook"),
            Ask("Something cold for four dollars!", "ice cream"),
            Ask("What can I buy with my last coin?", "balloon"),
        ];
        // Zip pairs by position, so the cards must stand in the order of goods. That holds because
        // StageFor was given the goods in that order.
        foreach (var (card, thing) in answers.Cards.Zip(goods))
        {
            // Six have room to be large.
            (card.Zoom, card.Position) = (1.17f, card.Position + new Vector2(0, 20));
            // Its price stands beside it.
            card["face"].Position += new Vector2(-55, 0);
            // The first dollar sign starts the interpolated string and the second is printed, so
            // 12 becomes "$12". The tag is read from Dollars and follows a changed price by
            // itself.
            var price = Named(thing.Name, card).Add(PriceTag($"${thing.Dollars}", 105, -78, 74));
            // What is bought leaves the shelf.
            foreach (var gone in new[] { card["face"], price }) part.Changes(thing.Name, new() { Waits = gone });
        }
        // With isWritten false a single coin stands in place of the number. Only the last page
        // does this: index 3 is not below 4 - 1, so the purse does not say $1 and the learner has
        // to remember it.
        static Node Purse(int left, bool isWritten = true) => Group("purse", -735, 265, 300, 190, new Springy(), Pic(ThePurse, -70, 0, 170), isWritten ? Text($"${left}", 76, 82, 0, 150, weight: 800) : Pic("🪙", 82, 0, 110));
        // The purse on its white panel, for the views where a bought thing is tried. The panel
        // repeats the place and size of the one in the scene below, so change both together.
        static Node Bought(int left) => AsOne(Panel("left", -735, 265, 330, 200, Color.White), Purse(left));
        // Who has listened knows what is left in the end.
        Node[] purses = [.. pages.Select((p, i) => Snapshots.Waits(i, Purse(p.Left, i < pages.Length - 1)))];
        // Purses are kept in an array because the quiz data and the scene must hold the same
        // nodes. Building them a second time for the scene would leave the data pointing at purses
        // that are not on the stage.
        part.data = [.. pages.Select((p, i) => new Data { obj = purses[i], isAutoLoad = true, txt = p.Lines, sound = Spoken(p.Lines, "zarir") })];
        // The panel is listed before the purses so that they lie on top of it. The four views
        // under "tried" follow the questions, not goods: kite, notebook, ice cream, balloon, with
        // 8, 5, 1 and 0 dollars left.
        return On(Place.Shop,
            Scene(part,
                [
                    answers.Scenery, Host(),
                    Panel("left", -735, 265, 330, 200, Color.White),
                    .. purses, .. answers.Cards,
                    Later("Arrow", Pic("👆", 0, 0, 110)),
                    // What is bought is tried at once.
                    Named("tried", HappensNow(answers.Cards,
                        View(Place.Hills, 1.4f, 0, -60, Bought(8),
                            AsOne(Cord("#FFFFFF", 8, new(110, 10), new(330, 190)), Pic("🪁", 400, 240, 420),
                                Friend("pip", 0, Pose.PointUp, 1.2f, -400).FacingRight().Feels(Feeling.Surprised)).Moves(60, 90, .2f, 1.6f),
                            Friend("zarir", -420, Pose.Wave, .95f, -430)),
                        View(Place.LivingRoom, Mood.Evening, 1.5f, 200, 40, Bought(5), Pip(-40, Pose.Write, 1.75f, -450, "📓").Feels(Feeling.Happy), Panel("photo", 560, 170, 400, 400, Color.White, Pic("👵🏻", 0, 0, 300)).Comes(.4f)),
                        View(Place.Beach, 1.5f, -200, 40, Bought(1), Pip(-40, Pose.Eat, 1.85f, -450, "🍦").Feels(Feeling.Yummy), Pic("💧", 150, -60, 120).Moves(150, -330, .2f, .7f), Pic("💧", 220, -30, 120).Moves(220, -330, .7f, .7f)),
                        View(Place.Street, Mood.Evening, 1.4f, 200, -60, Bought(0),
                            AsOne(Cord("#FFFFFF", 8, new(70, 0), new(190, 200)), Pic("🎈", 200, 290, 330),
                                Friend("pip", -40, Pose.PointUp, 1.1f, -400).FacingRight()).Moves(-60, 70, .3f, 1.8f),
                            Friend("zarir", 520, Pose.PointUp, 1.25f, -440).Feels(Feeling.Surprised)))),
                ]));
    }

    // Somebody small has listened, too.
    public Node V5()
    {
        static Node Stone(float x, float y, float size) => Pic("🪨", x, y, size).Floating();
        // The default height is the ground. A higher y lifts the snail onto or behind the stone.
        static Node Snail(float x, float size, float y = -430) => Friend("snail", x, size: size, y: y);
        // Big close-ups pass a lower y of their own, such as -620 at size 1.6, so that the face
        // stays in the picture.
        static Node Zarir(float x, Pose pose, float size, float y = -450) => Friend("zarir", x, pose, size, y);
        // The opening view has no words; after it come eight turns, each with a speaker, sometimes
        // with a mood after the name, a line and a view. The order of nodes carries the joke. When
        // the fox thinks the stone can talk, the snail is listed before the stone and so is partly
        // hidden behind it. In the last view it comes after the stone and sits in plain sight. The
        // tags must match the spoken prices: fifty, one and a thousand dollars.
        return TalkInPictures(
            View(Place.Beach, Mood.Evening, 1.3f, 200, 40,
                Stone(100, -200, 420),
                Snail(110, .9f, -50).Feels(Feeling.Proud),
                Zarir(-520, Pose.Clap, 1.2f),
                Friend("fox", 640, Pose.Cheer, 1.2f, -440)),
            ("zarir proud", "Buy my stone! It's only fifty dollars.", View(Place.Beach, 1.3f, -200, 40,
                Zarir(-470, Pose.Point, 1.4f).FacingRight().Feels(Feeling.Proud),
                Stone(240, -160, 600), PriceTag("$50", 280, 260, 190).Comes(.4f),
                Snail(740, .5f))),
            ("fox surprised", "That's expensive! What can it do?", View(Place.Beach, 2.1f, 260, 0,
                Friend("fox", -330, Pose.Shrug, 1.8f, -690).Feels(Feeling.Surprised),
                Stone(450, -170, 560), Pic("❓", 460, 270, 220).Comes(.8f))),
            ("zarir proud", "It can't talk, but it's a very good listener!", View(Place.Beach, 2, -200, -20,
                Zarir(420, Pose.Explain, 1.6f, -620).Feels(Feeling.Proud),
                Stone(-300, -140, 760), Pic("👂", -590, 40, 230).Comes(.8f), Pic("👂", -20, 40, 230).Mirrored().Comes(.8f))),
            ("fox", "And how much is the little brown one?", View(Place.Beach, 2.6f, 200, 160,
                Snail(220, 1.5f, -380).Feels(Feeling.Asleep),
                Friend("fox", -560, Pose.Kneel, 1.3f, -440).FacingRight())),
            ("zarir", "That one is cheap. One dollar!", View(Place.Beach, 1.6f, -300, 60,
                Zarir(-330, Pose.Shrug, 1.5f, -560),
                Snail(420, 1.1f), PriceTag("$1", 430, 160, 210).Comes(.5f))),
            ("snail angry", "Good morning! I'm not for sale.", View(Place.Beach, 3, 260, 200,
                Snail(60, 2.6f, -440).Feels(Feeling.Angry),
                PriceTag("$1", 200, 330, 180).Moves(820, -160, .5f, .6f).Turns(240, .5f, .6f))),
            ("fox surprised", "The stone can talk!", View(Place.Beach, 1.5f, 200, 40,
                Snail(370, .9f, 20), Stone(300, -160, 640),
                Friend("fox", -450, Pose.SitOnTheGround, 1.5f, -440).Feels(Feeling.Surprised))),
            ("zarir happy", "A stone that talks? It's a thousand dollars!", View(Place.Beach, 1.4f, -100, 40,
                Zarir(-450, Pose.Jump, 1.3f).Feels(Feeling.Happy),
                Stone(300, -190, 500), Snail(300, .9f, -10).Feels(Feeling.Laughs),
                PriceTag("$1000", 440, 330, 190).Comes(.3f).Wobbles(8, .8f))));
    }
}
