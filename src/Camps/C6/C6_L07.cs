using System.Runtime.CompilerServices;
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

/// <summary>Pip has twenty dollars for Mum's present. That's enough for one flower, and she has eleven friends.</summary>
public sealed class C6_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How much is it?", "🪙");

    public override Place[] Places => [Place.Market, Place.Shop, Place.Playground, Place.Shop, Place.Beach, Place.Market, Place.Room, Place.Market];

    public override string[] Hosts => ["pip", "zarir", "jun", "pip", "fox", "rabbit", "mei", "zarir"];

    public override Word[] Words =>
    [
        new("money", "notes and coins", "Five friends put their money together.", "Notes and coins, all together!"),
        new("price", "🏷️", "Look at the price. It's twelve dollars!", "We want to know how much the ball is. What do we look at?"),
        new("purse", "👛", "There is a hole in my purse!", "Coins fall on the road behind me. What is broken?"),
        new("cheap", "cheap kite", "Two pencils for one dollar? That's cheap!", "Wow, we can buy ten! It's so …"),
        new("expensive", "expensive kite", "Forty dollars for a sock? That's expensive!", "Put it back, quickly! It's much too …"),
    ];

    public override Phrase[] Phrases => ["How much is the kite?", "It's twelve dollars."];

    public override Phrase[] Tale => ["Pip has twenty dollars for Mum's present.", "The flowers are too expensive, so she buys one, and Mum loves it."];

    const string Seller = "👩🏻‍🌾";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("notes and coins", 512, () => Group("", 0, 0, 500, 500,
            Note(20, -30, 120, 400),
            Note(5, 40, 10, 400),
            Coin(100, -130, -130, 170),
            Coin(50, 40, -150, 170),
            Coin(25, 180, -110, 150)));
        foreach (var (name, price) in new[] { ("cheap kite", "$1"), ("expensive kite", "$100") })
            Sprite.Paint(name, 512, () => Group("", 0, 0, 500, 500, Pic("🪁", 0, 60, 390), PriceTag(price, 0, -170, 150)));
        Sprite.Paint("garden hat", 512, () => Group("", 0, 0, 500, 500,
            Pic("👒", 0, -60, 420),
            Pic("🌻", -100, 110, 170),
            Pic("🌷", 0, 140, 170),
            Pic("🌹", 100, 110, 170),
            Pic("🦋", 170, 200, 100)));
    }

    static readonly string[] friends = ["bear", "panda", "rabbit", "mouse", "owl", "zarir"];

    public Node V1() => Story(
        ([("pip", "One, two … twenty dollars! It's for Mum's present.")],
            Page(Place.Street,
                [
                    Friend("pip", -330, Pose.Hold, 1.2f, holds: "👛").Feels(Feeling.Happy),
                    .. Enumerable.Range(0, 5).Select(i => Coin(100, -220, -190, 130).Moves(-60 + i * 200, -275, .4f + i * .5f, 1).Turns(360, .4f + i * .5f, 1)),
                ])),
        ([("pip", "How much is the hat, please?")],
            Page(Place.Market, Friend("pip", -430, Pose.PointUp, 1.2f), Big("garden hat", 150, 40, 560), Friend(Seller, 690))),
        ([(Seller, "It's ninety dollars."), ("pip", "That's expensive!")],
            Page(Place.Market,
                Friend("pip", -430, Pose.Stand, 1.2f).Feels(Feeling.Surprised, 1.8f),
                Pic("garden hat", 150, 110, 480),
                PriceTag("$90", 150, -190, 190).Comes(.6f),
                Friend(Seller, 690, Pose.Bow))),
        ([("pip", "And how much are these?")],
            Page(Place.Market,
                Friend("pip", -330, Pose.Point, 1.2f).Feels(Feeling.Content),
                Big("💐", 120, -50, 560),
                Pic("🐝", -60, 300, 120).Moves(330, 330, 0, 3),
                Pic("🐝", 420, 190, 120).Moves(60, 330, .5f, 3),
                Friend(Seller, 700))),
        ([(Seller, "They are twenty-four dollars."), ("pip", "Oh no! Four more!")],
            Page(Place.Market,
                Friend("pip", -430, Pose.Hold, 1.2f, holds: "👛").Feels(Feeling.Worried, 2),
                Pic("💐", 120, 60, 460),
                PriceTag("$24", 120, -230, 180).Comes(.6f),
                Friend(Seller, 690, Pose.Point))),
        ([("fox", "I have two dollars, but not four.")],
            Page(Place.Market,
                Friend("fox", 80, Pose.Stand, 1.1f).Feels(Feeling.Shy),
                Coin(100, -110, -90, 120).Moves(-230, -280, .8f, .8f),
                Coin(100, -110, -90, 120).Moves(-90, -285, 1.2f, .8f),
                Pic("🍪", 250, -90, 130).Moves(340, -280, 1.6f, .8f),
                Friend("pip", -560, Pose.Stand, 1.1f).Feels(Feeling.Sad),
                Friend(Seller, 700))),
        ([("pip", "Is there anything cheaper?"), (Seller, "One flower is two dollars.")],
            Page(Place.Market,
                Friend("pip", -380, Pose.Stand, 1.2f).Feels(Feeling.Sad),
                Friend(Seller, 330, Pose.Hold, 1.1f, holds: "🌹"),
                PriceTag("$2", 0, 80, 170).Comes(2.4f))),
        ([("pip", "One rose, please! Then I can save for the hat.")],
            Page(Place.Market,
                Friend("fox", 330, Pose.Think).Looks(-8, 4),
                Coin(100, 60, -280, 120),
                Coin(100, 180, -285, 120),
                Friend(Seller, 720, Pose.Wave),
                Friend("pip", 130, Pose.Hold, 1.2f, holds: "🌹").Feels(Feeling.Happy).Walks(-560, .6f))),
        ([("pip", "It's only one, Mum."), ("mum", "It's the best flower in the world!")],
            Page(Place.Kitchen,
                Friend("pip", -230, Pose.Hold, 1.2f, holds: "🌹").Feels(Feeling.Shy),
                Friend("mum", 230, Pose.Kneel, 1.1f).Feels(Feeling.Happy))),
        ([("fox", "Hello! This one is from me.")],
            Page(Place.Kitchen,
                Friend("mum", -330, Pose.Stand).Feels(Feeling.Surprised),
                Friend("pip", -700, Pose.Clap),
                Friend("fox", 1100, Pose.Hold, 1.1f, holds: "🌷").Walks(260))),
        ([("bear", "And this one is from me.")],
            Page(Place.Kitchen,
                [
                    Friend("mum", -760, Pose.Stand).Feels(Feeling.Surprised),
                    .. friends.Reverse().Select((who, i) => Friend(who, 1300 + i * 10, Pose.Hold, .95f, holds: i % 2 == 0 ? "🌻" : "🌹").Walks(790 - i * 245)),
                ])),
        ([("mum", "What a big bunch! Into the bath with it!")],
            Page(Place.Kitchen,
                [
                    Pic("🛁", 0, -170, 520),
                    .. InRows(12, 6, 84, 110, 0, 40).Select((at, i) => Pic(i % 3 == 0 ? "🌹" : i % 3 == 1 ? "🌻" : "🌷", at.X, at.Y, 190)),
                    Friend("mum", -420, Pose.Laugh),
                    Friend("pip", 420, Pose.Cheer, 1.1f),
                    Friend("fox", -770, Pose.Clap, .9f),
                    Friend("bear", 760, Pose.Clap, .9f),
                ])));

    // A stall in the street: what is found shows what its line says.
    public Node V2() => new C6_L07_V2_Quiz().Finds(Place.Street,
        [
            Host(),
            Flat("rope", -150, 345, 860, 12, "#8A5A3C", 6),
            Flat("post", -575, 15, 22, 680, "#C98E5C", 10),
            Flat("post", 275, 15, 22, 680, "#C98E5C", 10),
            Table(-150, -320, 740, 200, "#FFE9B8"),
        ],
        [
            Spot("shop", 625, 15, 540, 500, AsOne(), Pic("🔔", 820, 60, 120).Wobbles(20, .2f).Wobbles(20, .8f),
            Friend("rabbit", 510, Pose.Point, .62f).Feels(Feeling.Happy),
            Friend("mouse", 700, Pose.Cheer, .6f)),
            Spot("cheap", -420, 180, 250, 310, Kite("$1", -420), Friend("jun", -420, Pose.Cheer, .62f, -120),
            Pic("🪁", -420, 220, 230).Moves(-330, 400, .3f, 1.5f),
            Coin(100, -270, -60, 110).Comes(.3f)),
            Spot("price", -145, 210, 220, 270, Hanging(Pic("🏷️", -145, 190, 210)), Hanging(PriceTag("$12", -145, 200, 105).Wobbles(12, .2f).Wobbles(12, .8f))),
            Playing("expensive", 130, 180, 250, 310, Kite("$100", 130), Kite("$100", 130),
            Friend("grandpa", 345, Pose.Hold, .8f, holds: "💰").Feels(Feeling.Surprised)),
            Spot("purse", -350, -55, 220, 180, Pic("👛", -350, -55, 185), [
                Pic("👛", -350, -55, 185).Wobbles(12, .1f).Wobbles(12, .7f),
                .. Enumerable.Range(0, 3).Select(i => Coin(100, -350, -20, 90).Moves(-260 + i * 75, -85, .2f + i * .4f, .6f)),
            ]),
            Spot("money", 60, -55, 240, 170, Pic("notes and coins", 60, -55, 180), Pic("notes and coins", 60, -35, 125).Wobbles(10, .2f).Wobbles(10, .8f),
            Pic("🪣", 60, -85, 140),
            Pic("🫧", -40, -40, 90).Comes(.4f),
            Pic("🫧", 165, -30, 90).Comes(.8f)),
        ],
        ("It's small and soft, and coins sleep in it.", "purse", "Mum's purse says \"Clink, clink!\""),
        ("You can buy a hundred of these for a hundred dollars.", "cheap", "One dollar! That's a cheap kite."),
        ("It hangs on a string and tells you a number.", "price", "Read the price first!"),
        ("Oh! For that kite I need Grandpa's gold!", "expensive", "A hundred dollars! It's very expensive."),
        ("Some is paper, and some is round and hard.", "money", "Please don't wash your money."),
        ("Its door says \"ding\", and its roof has stripes.", "shop", "Looking is free!"));

    static Node Kite(string price, float x) => AsOne(
        Pic("🪁", x, 220, 230),
        Panel("number", x, 75, 170, 84, Color.White, Text(price, 64, 0, 0, 160, weight: 800)));

    static Node Hanging(Node tag) => AsOne(Flat("string", -145, 305, 8, 90, "#8A5A3C", 4), tag);

    public Node V3() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Park,
            [
                .. new[] { "pip", "fox", "bear", "mei", "rabbit" }.Select((who, i) => Friend(who, -185 + i * 125, Pose.Cheer, .42f, -150)),
                .. Enumerable.Range(0, 5).Select(i => Pic("🪙", -185 + i * 125, -120, 80).Moves(5 + i * 30, -250, .2f + i * .2f, .6f)),
                Pic("notes and coins", 65, -235, 190).Comes(1.4f),
            ]),
        Page(Place.Shop,
            Friend("fox", -120, Pose.Point, .72f),
            Pic("⚽", 210, -20, 270),
            PriceTag("$12", 210, -210, 150)),
        Page(Place.Street,
            [
                Pic("👛", 65, 0, 330),
                Flat("hole", 65, -95, 90, 40, "#5A2038", 20),
                .. Enumerable.Range(0, 4).Select(i => Coin(100, 65, -100, 90).Moves(-110 + i * 115, -285, .2f + i * .4f, .6f)),
            ]),
        Page(Place.Shop,
            Friend("mei", -120, Pose.Cheer, .72f).Feels(Feeling.Happy),
            Pic("✏️", 130, 10, 220),
            Pic("✏️", 280, 10, 220),
            PriceTag("$1", 210, -210, 150)),
        Page(Place.Shop,
            Friend("bear", -120, Pose.Stand, .72f).Feels(Feeling.Surprised),
            Pic("🧦", 210, -10, 270),
            PriceTag("$40", 210, -210, 150)));

    public Node V4()
    {
        (string Name, Sprite Picture, int Dollars, string Reply)[] goods =
        [
            ("kite", "🪁", 12, "It's twelve dollars. Hold on to the string!"),
            ("guitar", "🎸", 30, ""),
            ("notebook", "📓", 3, "Here you are. It smells of new paper."),
            ("cake", "🎂", 15, ""),
            ("balloon", "🎈", 1, "Thank you! Hold tight! Don't fly away."),
            ("book", "📚", 8, ""),
            ("ice cream", "🍦", 4, "Lick it fast! It runs down your arm."),
            ("ball", "⚽", 6, ""),
        ];
        (int Left, string[] Lines)[] pages =
        [
            (20, ["Welcome to my shop!", "You have twenty dollars. Be clever!"]),
            (8, ["Eight dollars are left.", "What else would you like?"]),
            (5, ["Now you have five dollars.", "It's a hot day, isn't it?"]),
            (1, ["One dollar is left in your purse.", "Look around. What is cheap?"]),
        ];
        var answers = StageFor([.. goods.Select(g => (g.Name, g.Picture))], Staging.Market);
        var part = new C6_L07_V4_Quiz { cardTransList = answers.Cards };
        part.cards = [.. goods.Select(g => new Card
        {
            _identifier = g.Name, _sprite = g.Picture, _rightdescription = g.Reply, _rightaudio = g.Reply == "" ? null : Spoken(g.Reply, "zarir"),
        })];
        part.problems =
        [
            Ask("How much is the kite? Pip wants it first.", "kite"),
            Ask("She wants to write to Grandma. That's three dollars.", "notebook"),
            Ask("Something cold for four dollars!", "ice cream"),
            Ask("What can Pip buy with her last coin?", "balloon"),
        ];
        foreach (var (card, thing) in answers.Cards.Zip(goods))
        {
            var price = Named(thing.Name, card).Add(PriceTag($"${thing.Dollars}", 30, -70, 78));
            // What is bought leaves the shelf.
            foreach (var gone in new[] { card["face"], price }) part.Changes(thing.Name, new() { Waits = gone });
        }
        Node[] purses = [.. pages.Select((p, i) =>
        {
            var purse = Group("purse", -735, 265, 300, 190, new Springy(), Pic("👛", -70, 0, 170), Text($"${p.Left}", 76, 82, 0, 150, weight: 800));
            return i == 0 ? purse : Later(purse);
        })];
        part.data = [.. pages.Select((p, i) => new Data { obj = purses[i], isAutoLoad = true, txt = p.Lines, sound = Spoken(p.Lines, "zarir") })];
        return On(Place.Shop,
            Scene(part,
                [
                    answers.Scenery, Host(),
                    Panel("left", -735, 265, 330, 200, Color.White),
                    .. purses, .. answers.Cards,
                    Later("Arrow", Pic("👆", 0, 0, 110)),
                ]));
    }

    public Node V5() => Dialogue(
        ("zarir proud point", "Buy my stone! It's only fifty dollars.", "fox at 560, 🪨 at -200 -255 size 1.1, 🐌 at 130 -290 size .55"),
        ("fox surprised", "That's expensive! What can it do?"),
        ("zarir proud", "It can't talk, but it's a very good listener!", "fox listen"),
        ("fox point", "And how much is the little brown one?"),
        ("zarir", "That one is cheap. One dollar!", "fox happy"),
        ("snail comes at 130", "Good morning! I'm not for sale.", "🐌 goes, fox surprised"),
        ("fox surprised sitontheground", "The stone can talk!", "snail"),
        ("zarir happy jump", "A stone that talks? It's a thousand dollars!", "snail angry, fox laugh"));

    public Node V6()
    {
        (string Line, string Price, string Thing, string Reply, Node[] Looks, Node[] Then)[] goods =
        [
            ("How much is the drum? It's thirteen dollars.", "$13", "drum", "Thirteen dollars, and a lot of noise!", [Pic("🥁", 0, 20, 560)],
                [Pic("💥", -450, 160, 260), Pic("💥", 450, 160, 260)]),
            ("The rocking horse is forty dollars.", "$40", "rocking horse", "Forty! It even says \"neigh\".", [Pic("🎠", 0, 10, 640)],
                [Pic("speech Neigh!", -440, 230, 420)]),
            ("Fifteen dollars for a chocolate cake!", "$15", "cake", "Fifteen dollars, and two spoons, please.", [Pic("🎂", 0, 0, 560)],
                [Friend("bear", -480, Pose.Hold, .9f, holds: "🥄"), Friend("panda", 480, Pose.Hold, .9f, holds: "🥄")]),
            ("The guitar? Thirty dollars, with all its strings.", "$30", "guitar", "Thirty! Play us a song.", [Pic("🎸", 0, 10, 600)],
                [Friend("fox", -450, Pose.Dance), Pic("🎶", 430, 230, 260)]),
            ("Grandpa's old clock is fifty dollars.", "$50", "clock", "Fifty dollars, and it's half past ten all day.", [Pic("clock 10:30", 0, 10, 560)],
                [Friend("grandpa", -480, Pose.Laugh, .9f)]),
            ("The teddy is fourteen. He's looking at you!", "$14", "teddy", "Fourteen dollars for a friend.", [Pic("🧸", 0, 0, 580)],
                [Friend("mei", -430, Pose.Cheer), Pic("❤️", 330, 260, 170)]),
            ("The skates are twenty dollars.", "$20", "skates", "Twenty dollars! Now we need some ice.", [Pic("⛸️", 0, 10, 560)],
                [Friend("rabbit", -430, Pose.Skate, 1.1f)]),
            ("And the kite? It's twelve dollars, as you know.", "$12", "kite", "Twelve! That's the last price for today.", [Pic("🪁", 0, 20, 560)],
                [Friend("pip", -440, Pose.Cheer, 1.1f), Pic("🎉", 420, 200, 260)]),
        ];
        string[] prices = ["$12", "$13", "$14", "$15", "$20", "$30", "$40", "$50"];
        var part = new C6_L07_V6 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        part.problems = [.. goods.Select(g => Ask(g.Line, $"{g.Price},{g.Thing}"))];
        // A price may be let go anywhere on the thing.
        PlacesFor(part, part.img = [.. goods.Select((g, i) =>
        {
            var stall = Snapshot(860, Page(Place.Market, g.Looks), g.Then);
            var thing = Group(g.Thing, 215, 125, 888, 512, new Shape { Color = Color.White, Radius = 44, Shadow = 12 }, stall, Group("name", 0, 0, 0, 0),
                PriceTag("?", 270, -165, 120),
                Later("right", Group("", 0, 0, 860, 484, new Follows { then = stall["then"] }, PriceTag(g.Price, 270, -165, 150).Add(new Springy()).Node)));
            return i == 0 ? thing : Later(thing);
        })]);
        // Each question's card tells more, whichever place it has among the others.
        part.dragItems = [.. goods.Select(g => new Card { _identifier = g.Price, _rightdescription = g.Reply, _rightaudio = Spoken(g.Reply) })];
        part.dragItemList = [.. goods.Select(g => DragCard(g.Price, 196, 118, longest: 4))];
        return On(Place.Market,
            Scene(part,
                [
                    Host(), .. part.img,
                    Group("cards", 0, -262, 1800, 120,
                        part.dragItemList.Select(card => Home(card, SideBySide(8, 216).ElementAt(Array.IndexOf(prices, card.Name))))),
                ]));
    }

    // At night the toys come to life.
    public Node V7()
    {
        (string Name, string Voice, string Price, string Reply, Node Waits)[] toys =
        [
            ("doll", "mei", "Me? I'm eleven dollars.", "", Playing("doll", -330, 150, 200, 230, Pic("🪆", -330, 150, 230))),
            ("robot", "robot", "Beep! Eighteen dollars!", "Beep, beep! Take me home!", Playing("robot", -30, 150, 230, 230,
                Pic("🤖", -30, 150, 230),
                Pic("🤖", -30, 150, 230).Moves(-30, 280, .1f, .3f).Moves(-560, -180, .4f, .8f).Wobbles(12, 1.3f).Wobbles(12, 1.8f))),
            ("yo-yo", "mouse", "Up and down, two dollars!", "Up, down, up. Are you dizzy?", Playing("yo-yo", 270, 145, 190, 220,
                Pic("🪀", 270, 145, 210),
                Pic("🪀", 270, 145, 210).Moves(270, -200, .1f, .6f).Moves(270, 300, .8f, .6f).Moves(270, -200, 1.5f, .6f).Moves(270, 145, 2.2f, .6f))),
            ("castle", "grandpa", "A king's house is sixty dollars.", "Come in! Take off your shoes.", Playing("castle", 720, -70, 380, 440,
                Pic("🏰", 720, -70, 440),
                Pic("👸", 720, 230, 200).Comes(.2f),
                Pic("🏰", 720, -70, 440),
                Pic("👟", 610, -290, 120).Comes(.8f),
                Pic("👢", 820, -285, 130).Comes(1.2f))),
            ("train", "dad", "Choo-choo! Twenty-five!", "", Playing("train", -380, -190, 260, 250, Pic("🚂", -380, -190, 260))),
            ("ball", "pip", "I'm only six dollars!", "Three times two is six. Clever!", Playing("ball", -100, -210, 200, 200, Pic("⚽", -100, -210, 200),
                [
                    Pic("⚽", -100, -210, 200).Moves(-100, -60, .1f, .4f).Moves(-100, -210, .5f, .4f),
                    .. Enumerable.Range(0, 3).Select(i => Pic("🪀", -260 + i * 160, -30, 140).Comes(.3f + i * .4f)),
                ])),
            ("drum", "bear", "Boom! Thirteen, please.", "Six and six and one is thirteen. Boom!", Playing("drum", 420, -205, 220, 220,
                Pic("🥁", 420, -205, 230),
                Friend("bear", 420, Pose.Cheer, .75f).Feels(Feeling.Happy),
                Pic("💥", 270, 10, 170).Comes(.3f),
                Pic("💥", 570, 10, 170).Comes(.7f),
                Pic("🥁", 420, -215, 230).Wobbles(8, .3f).Wobbles(8, .8f))),
            ("car", "jun", "Brmm! I'm nine dollars.", "One dollar back. Get in!", Playing("car", 170, -215, 230, 200,
                Pic("🚗", 170, -215, 240),
                Coin(100, 170, -240, 120).Comes(.2f),
                Group("drive", 170, -215, 0, 0, Friend("pip", 10, Pose.Cheer, .5f, -20), Pic("🚗", 0, 0, 300)).Moves(-420, -215, .8f, 2))),
        ];
        var part = new C6_L07_V7 { cardTransList = [.. toys.Select(t => t.Waits)] };
        part.cards = [.. toys.Select(t => new Card
        {
            _identifier = t.Name, _wrongdescription = t.Price, _wrongaudio = Spoken(t.Price, t.Voice),
            _rightdescription = t.Reply, _rightaudio = t.Reply == "" ? null : Spoken(t.Reply, t.Voice),
        })];
        part.problems =
        [
            Ask("Touch the toys! They can talk. Who is eighteen dollars?", "robot"),
            Ask("Which toy is as expensive as three yo-yos?", "ball"),
            Ask("Pip has ten dollars, and she wants to drive.", "car"),
            Ask("It's very expensive, and a princess lives in it.", "castle"),
            Ask("Two balls and one dollar more. Who is it?", "drum"),
            Ask("So cheap! Two dollars, and it goes up and down.", "yo-yo"),
        ];
        return Scene(part, [new Backdrop(Place.Room, Mood.Night), Flat("board", -30, 45, 860, 26, "#C98E5C", 10), Host(), .. part.cardTransList]);
    }

    public Node V8()
    {
        Node Priced(Sprite thing, string price, float x, float size = 420) => Group("priced", x, 0, size, size,
            Pic(thing, 0, 60, size),
            PriceTag(price, 0, -230, 150));
        Node Sum(params Node[] things) => Page(Place.Market, things);
        (string[] Lines, string Prices, Node Page, Node[] Then)[] sums =
        [
            (["Zarir has a shop in the park.", "He sells old things, and he can't count. Help him!"], "",
                Page(Place.Park,
                    Friend("zarir", -260, Pose.Think, 1.2f),
                    Pic("old-boot", 150, -190, 280),
                    Pic("🪆", 380, -170, 280),
                    Pic("📻", 580, -190, 240)),
                []),
            (["A ball is ten dollars.", "A kite is twelve.", "How much are the two together?"], "$22 $12 $20",
                Sum(Priced("⚽", "$10", -320), Text("+", 220, 0, 40, 200, weight: 800), Priced("🪁", "$12", 320)), []),
            (["An ice cream is four dollars.", "Bear wants two."], "$8 $4 $6", Sum(Friend("bear", -430, Pose.Cheer), Priced("🍦", "$4", 120)),
                [Pic("🍦", 480, 60, 420)]),
            (["Three bananas, a dollar each.", "How much is that for Monkey?"], "$3 $1 $13",
                Sum(Friend("🐵", -480, Pose.Cheer, 1.1f), Priced("🍌", "$1", -120, 300), Priced("🍌", "$1", 190, 300), Priced("🍌", "$1", 500, 300)),
                []),
            (["The doll is fifteen.", "Today you pay five dollars less.", "What is her new price?"], "$10 $15 $20",
                Sum(Priced("🪆", "$15", -120, 500), Text("- $5", 150, 430, 80, 400, weight: 800)), []),
            (["A hat is six dollars.", "Dragon has three heads!"], "$18 $6 $9",
                Sum(Pic("🐲", -480, -80, 330), Pic("🐲", -200, -20, 330), Pic("🐲", 80, -80, 330), Priced("🎩", "$6", 480, 330)),
                [Pic("🎩", -470, 170, 230), Pic("🎩", -190, 230, 230), Pic("🎩", 90, 170, 230)]),
            (["Zarir's pockets are full of money now.", "But look, there is a hole!"], "",
                Page(Place.Park,
                    [
                        Friend("zarir", 0, Pose.Run, 1.2f),
                        .. Enumerable.Range(0, 5).Select(i => Coin(100, 130, -190, 130).Moves(230 + i * 110, -300, 1 + i * .5f, .8f)),
                    ]),
                []),
            (["Twenty dollars go into his pocket.", "Ten fall out.", "How much is in there now?"], "$10 $20 $30",
                Sum(Friend("zarir", -330, Pose.Stand, 1.1f).Feels(Feeling.Surprised), Note(20, 180, 190, 400), Note(10, 330, -230, 330)),
                []),
            (["A ticket is seven dollars.", "Fox and his tail need two seats!"], "$14 $7 $17",
                Sum(Friend("fox", -380, Pose.Cheer, 1.1f), Priced("🎫", "$7", 180, 360)), [Pic("🎫", 520, 60, 360)]),
            (["Rabbit has thirty dollars.", "Her boots are twenty-nine.", "What is left?"], "$1 $9 $59",
                Sum(Friend("rabbit", -400, Pose.Hold, 1.1f, holds: "👛"), Text("$30", 120, -100, 260, 300, weight: 800), Priced("👢", "$29", 260)),
                []),
            (["One cake is eleven dollars.", "Panda says, \"Two, please!\"", "\"No, one. My trousers are tight.\""], "$11 $22 $2",
                Sum(Friend("panda", -380, Pose.Stand, 1.1f).Feels(Feeling.Shy), Priced("🍰", "$11", 230)), []),
            (["The flower is two dollars.", "Twelve friends buy one each.", "How much is Mum's bunch?"], "$24 $12 $14",
                Sum([.. InRows(12, 6, 180, 280, -170, 60).Select(at => Pic("🌹", at.X, at.Y, 230)), PriceTag("$2", 530, 280, 150)]),
                [Friend("mum", 530, Pose.Clap, .72f)]),
        ];
        var part = new C6_L07_V8
        {
            Problem = [.. sums.Select(s => new BigQuestion { _questionText = s.Lines, _questionAudio = Spoken(s.Lines), _answer = s.Prices.Split(' ')[0] })],
        };
        var pictures = Framed("QuizPanel", 215, 150, [.. sums.Select(s =>
        {
            var picture = Snapshot(840, s.Page, s.Then);
            return picture.With(Later("right", Group("", 0, 0, 840, 472, new Follows { then = picture["then"] }, new Sparkling())));
        })]);
        var buttons = Group("ButtonPanel", 215, -235, 1300, 150, sums.Select((s, i) =>
            Later(Group("prices", 0, 0, 1300, 150, s.Prices.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select((price, n) => Price(price, (n + i) % 3))))));
        return WithCounter(On(Place.Market, Scene(part, Host(), pictures, buttons)), part, Grows.Tree);

        // The right price has another place each time.
        Node Price(string price, int place) => Panel(price, (place - 1) * 400, 0, 340, 150, Color.White,
            RightMark(340, 150),
            Text(price, 96, 0, 0, 300, weight: 800),
            WrongSign(110)).Calls(part.OnButtonClick);
    }
}
