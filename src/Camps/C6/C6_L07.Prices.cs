using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A stall with riddles, prices that have blown away, toys that talk at night, and sums for the hat.
public sealed partial class C6_L07
{
    static Node Priced(Sprite thing, string price, float x, float y, float size) => AsOne(Pic(thing, x, y, size).Floating(), PriceTag(price, x + size * .1f, y - size * .42f, Math.Max(120, size * .28f)));

    static Node OnATable(Sprite thing, string price, float x, float size) => AsOne(Table(x, -440, size + 110, 260, "#FFE9B8"), Priced(thing, price, x, size * .46f - 185, size));

    static Node Coins(int count, float x, float y) => AsOne(SideBySide(count, 144).Select((side, i) => Coin(100, x + side, y, 130).Comes(.2f + i * .2f)));

    public Node V2() => By(new C6_L07_V2_Quiz(), () => AskOnPages(Place.Street, "zarir",
        new("It's small and soft, and coins sleep in it.", "purse", View(new(Place.Bedroom), 1.6f, 200, 40,
            Table(150, -430, 1500, 300, "#C9B4F2"),
            Spot("price", -420, 40, 300, 300, Pic("🏷️", -420, 30, 290).Floating()),
            Spot("purse", 160, 80, 480, 440, Pic("👛", 160, 80, 460).Floating(), Pic("👛", 160, 80, 460).Floating().Wobbles(14, .1f).Wobbles(14, .7f), Pic("💤", 400, 330, 190).Floating(), Coins(3, 160, -150)),
            Spot("ball", 690, 20, 300, 300, Pic("⚽", 690, 20, 290).Floating())), "Mum's purse says \"Clink, clink!\""),
        new("You can buy a hundred of these for a hundred dollars.", "cheap", View(new(Place.Hills), 1.5f, 0, -130,
            Cord("#8A5A3C", 7, [new(-560, -100), new(-268, -20)]), Cord("#8A5A3C", 7, [new(450, -100), new(215, -20)]),
            Friend("zarir", -60, Pose.Cheer, 1.1f, -450),
            Spot("expensive", -560, 60, 560, 740, Priced(Kites.Golden, "$100", -560, 90, 640)),
            Spot("cheap", 450, 60, 560, 740, Priced(Kites.Paper, "$1", 450, 90, 640),
                AsOne(InRows(9, 3, 300, 260, 480, 170).Select((at, i) => Pic(Kites.Paper, at.X, at.Y, 230).Floating().Comes(.1f + i * .07f))), Friend("jun", 450, Pose.Cheer, 1, -430))), "One dollar! That's a cheap kite."),
        new("It hangs on a string and tells you a number.", "price", View(new(Place.Shop), 1.5f, 200, 40,
            Spot("purse", -450, -150, 330, 330, Pic("👛", -450, -170, 320)),
            Spot("price", 260, 40, 620, 760, Priced("🧸", "$12", 240, 80, 660),
                Pic("🧸", 240, 80, 660).Floating(), PriceTag("$12", 290, -190, 290).Wobbles(10, .2f).Wobbles(10, .9f))), "Read the price first!"),
        new("Oh! For that kite I need Grandpa's gold!", "expensive", View(new(Place.Street, Mood.Evening), 1.4f, 300, 40,
            Spot("cheap", -560, 50, 540, 720, Priced(Kites.Paper, "$1", -560, 90, 600)),
            Spot("expensive", 60, 50, 560, 740, Priced(Kites.Golden, "$100", 60, 90, 640),
                Priced(Kites.Golden, "$100", 60, 90, 640), Friend("grandpa", 640, Pose.Hold, 1.2f, -440, "💰").Feels(Feeling.Surprised))), "A hundred dollars! It's very expensive."),
        new("Some is paper, and some is round and hard.", "money", View(new(Place.Garden), 1.4f, -200, 40,
            Spot("ball", -520, -180, 330, 330, Pic("⚽", -520, -210, 320)),
            Spot("money", 130, 0, 560, 560, AsOne(Table(130, -430, 660, 200, "#FFE9B8"), Pic("notes and coins", 130, -40, 520).Floating()),
                Cord("#8A5A3C", 10, [new(-260, 330), new(240, 290), new(800, 330)]),
                Note(20, -60, 185, 380).Wobbles(6, .2f), Note(10, 420, 185, 380).Wobbles(6, .5f),
                Pic("💧", -40, 40, 110).Floating().Moves(-40, -260, .3f, .7f), Pic("💧", 400, 40, 110).Floating().Moves(400, -260, .7f, .7f),
                Friend("mouse", 170, Pose.Wash, 1.35f, -430)),
            Spot("purse", 790, -190, 260, 300, Pic("👛", 790, -210, 280))), "Please don't wash your money."),
        new("Its door says \"ding\", and its roof has stripes.", "shop", View(new(Place.Hills), 1.3f, 0, 40,
            Spot("cottage", -450, -80, 480, 560, Near("cottage", -450, -90, 560)),
            Spot("shop", 300, -10, 760, 700, Near("shop front", 300, 0, 860),
                Near("shop front", 300, 0, 860), Pic("🔔", 505, 150, 130).Floating().Wobbles(25, .1f, .2f).Wobbles(25, .7f, .2f), Friend("rabbit", 100, Pose.Point, .95f, -430), Friend("mouse", 480, Pose.Cheer, .85f, -430))), "Looking is free!")));

    // The wind has taken the prices.
    public Node V6()
    {
        static Node Who(string who, Pose pose, Sprite? holds = null) => Friend(who, -680, pose, 1.2f, -440, holds).FacingRight();
        // It stands on the stall.
        static Node Stands(Sprite thing, float size) => Pic(thing, 0, size * .47f - 210, size).Floating();
        (string Line, string Price, string Thing, string Reply, Node Looks, Node Then, Backdrop Where)[] goods =
        [
            ("Is the drum three dollars? No, it's thirteen.", "$13", "drum", "Thirteen dollars, and a lot of noise!", Stands("🥁", 560),
                AsOne(Who("owl", Pose.Ears), Pic("💥", -330, 300, 260).Floating().Comes(.2f), Pic("💥", 300, 300, 260).Floating().Comes(.5f)), new(Place.Market)),
            ("The rocking horse isn't fourteen. It's forty dollars!", "$40", "rocking horse", "Forty! It even says \"neigh\".", AsOne(Pic(Dyed("🐎", "#D9A56F"), 0, 46, 520).Floating(), Stroke("M -290 90 Q 0 280 290 90", 44, "#E5484D", "#B93238")),
                AsOne(Who("pip", Pose.Jump), Pic("speech Neigh!", -330, 400, 420).Floating().Comes(.3f)), new(Place.Playground)),
            ("Fifty for a chocolate cake? No, fifteen!", "$15", "cake", "Fifteen dollars, and two spoons, please.", Stands(Dyed("🎂", "#8A5A3C"), 560),
                AsOne(Who("bear", Pose.Hold, "🥄"), Friend("panda", -370, Pose.Hold, .95f, -440, "🥄")), new(Place.Party)),
            ("The guitar isn't thirteen. It's thirty, with all its strings.", "$30", "guitar", "Thirty! Play us a song.", Stands("🎸", 600),
                AsOne(Who("fox", Pose.Dance), Pic("🎶", -330, 330, 260).Floating().Comes(.2f)), new(Place.CampSite, Mood.Evening)),
            ("Grandpa's old clock isn't fifteen. It's fifty dollars.", "$50", "clock", "Fifty dollars, and it's half past ten all day.", Stands("clock 10:30", 560),
                Who("grandpa", Pose.Laugh), new(Place.LivingRoom)),
            ("Forty for the teddy? No, he's only fourteen.", "$14", "teddy", "Fourteen dollars for a friend.", Stands("🧸", 600),
                AsOne(Who("mei", Pose.Cheer), Pic("❤️", -330, 330, 200).Floating().Comes(.3f)), new(Place.Shop)),
            ("Twelve for the skates? No, they're twenty.", "$20", "skates", "Twenty dollars! Now we need some ice.", AsOne(Stands(Dyed("⛸️", "#F2647A"), 400).At(-190, -60), Stands(Dyed("⛸️", "#F2647A"), 400).At(160, -60)),
                Who("rabbit", Pose.Skate), new(Place.Street)),
            ("And the kite? It's twelve dollars, as you know.", "$12", "kite", "Twelve! That's the last price for today.", Stands("🪁", 600),
                AsOne(Who("pip", Pose.Cheer), Pic("🎉", -380, 330, 260).Floating().Comes(.2f)), new(Place.Hills)),
        ];
        string[] buyers = ["owl", "pip", "bear", "fox", "grandpa", "mei", "rabbit", "pip"];
        var part = new C6_L07_V6 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        part.problems = [.. goods.Select(g => Ask(g.Line, $"{g.Price},{g.Thing}"))];
        // A price may be let go anywhere on the thing.
        PlacesFor(part, part.img = [.. goods.Select((g, i) =>
        {
            // Who wants it stands there from the beginning.
            var buyer = Who(buyers[i], i % 2 == 0 ? Pose.Ask : Pose.Think);
            var thing = Group(g.Thing, -60, 20, 800, 760, new Shape { Color = Color.Clear }, Group("name", 0, 0, 0, 0),
                Group("far", 60, -20, 0, 0, Landscape(g.Where, 1.4f, i % 2 * 300 - 150, 60), buyer), Table(0, -460, 860, 260, Strong[i % 5].Lighter(.5f)), g.Looks,
                PriceTag("?", 230, -240, 170),
                Later("right", Group("", 0, 0, 800, 760, PriceTag(g.Price, 230, -240, 230).Add(new Springy()).Node, Group("then", 60, -20, 0, 0, Gone(buyer), g.Then))));
            return i == 0 ? thing : Later(thing);
        })]);
        // Each question's card tells more, whichever place it has among the others.
        part.dragItems = [.. goods.Select(g => new Card { _identifier = g.Price, _rightdescription = g.Reply, _rightaudio = Spoken(g.Reply) })];
        part.dragItemList = [.. goods.Select(g => DragCard(g.Price, 350, 210, longest: 4))];
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, 755, 260 - i % 3 * 240))];
        return On(Place.Market, Scene(part, [.. part.img, Group("cards", 0, 0, 0, 0, [FewAtOnce.Of(part.dragItemList, homes, 3), .. homes])]));
    }

    // At night the toys come to life. Each wears its price, and says it.
    public Node V7()
    {
        (string Name, Sprite Look, string Price, string Voice, string Says)[] toys =
        [
            ("doll", "🪆", "$11", "mei", "Me? I'm eleven dollars."), ("robot", "🤖", "$18", "robot", "Beep! Eighteen dollars!"), ("yo-yo", "🪀", "$2", "mouse", "Up and down, two dollars!"),
            ("castle", "🏰", "$60", "grandpa", "A king's house is sixty dollars."), ("train", "🚂", "$25", "dad", "Choo-choo! Twenty-five!"), ("ball", "⚽", "$6", "pip", "I'm only six dollars!"),
            ("drum", "🥁", "$13", "bear", "Boom! Thirteen, please."), ("car", "🚗", "$9", "jun", "Brmm! I'm nine dollars."),
        ];
        Node Toy(string name, float x, float y, float size, params IEnumerable<IPiece?> found)
        {
            var toy = Array.Find(toys, t => t.Name == name);
            var look = name == "robot" ? Friend("robot", x, Pose.Stand, size / 520, y - size * .6f) : Pic(toy.Look, x, y, size).Floating();
            // A lamp shines on each, and its price lies at its feet.
            var light = Oval(x, y - size * .46f, size * 1.25f, size * .3f, "#FFEFB880");
            return Spot(name, x, y, size, size * 1.15f, AsOne(light, look.Shining(), PriceTag(toy.Price, x + size * .3f, y - size * .52f, 130)), found);
        }
        static Backdrop Night(Place place) => new(place, Mood.Night);
        static Node Moving(Sprite toy, float x, float y, float size) => Pic(toy, x, y, size).Floating().Shining();
        var scene = By(new C6_L07_V7(), () => AskOnPages(Place.Room, "mei",
            new("Touch the toys! They can talk. Who is eighteen dollars?", "robot", View(Night(Place.Room), 1.5f, 0, 40,
                Toy("doll", -560, -60, 420),
                Toy("robot", 60, -20, 540, Friend("robot", 60, Pose.Dance, 1.5f, -430), Pic("🎶", 430, 300, 200).Floating()),
                Toy("yo-yo", 680, -60, 360)), "Beep, beep! Take me home!"),
            new("Which toy is as expensive as three yo-yos?", "ball", View(Night(Place.Bedroom), 1.6f, 300, 40,
                Plank(-330, 150, 860, 36), AsOne(SideBySide(3, 250).Select(x => Priced("🪀", "$2", x - 330, 270, 210))),
                Toy("drum", -560, -190, 320),
                Toy("ball", 90, -130, 400, Moving("⚽", 90, -130, 400).Moves(90, 160, .1f, .4f).Moves(90, -130, .5f, .4f).Moves(90, 160, .9f, .4f).Moves(90, -130, 1.3f, .4f)),
                Toy("car", 690, -170, 380)), "Three times two is six. Clever!"),
            new("Pip has ten dollars, and she wants to drive.", "car", View(Night(Place.LivingRoom), 1.4f, 0, 40,
                Toy("castle", -660, 20, 400),
                Toy("car", -60, -110, 500, Friend("pip", -60, Pose.Drive, 1.3f, -430).Moves(160, -430, .2f, 1.4f), Coin(100, -380, -280, 180).Comes(.2f)),
                Toy("train", 620, -60, 520)), "One dollar back. Get in!"),
            new("It's very expensive, and a princess lives in it.", "castle", View(Night(Place.Room), 1.9f, -300, 100,
                Toy("doll", -600, -120, 380),
                Toy("castle", 180, 20, 760, Moving("🏰", 180, 20, 760), Friend("👸", 180, Pose.Wave, .8f, -430), Pic("👟", -210, -300, 200).Floating().Comes(.4f), Pic("👢", 560, -290, 210).Floating().Comes(.7f))), "Come in! Take off your shoes."),
            new("Two balls and one dollar more. Who is it?", "drum", View(Night(Place.Bedroom), 1.4f, -200, 40,
                Plank(-190, 160, 900, 36), Priced("⚽", "$6", -470, 290, 230), Priced("⚽", "$6", -170, 290, 230), Coin(100, 110, 270, 180),
                Toy("train", -520, -150, 400),
                Toy("drum", 110, -150, 380, Friend("bear", 110, Pose.Drum, .85f, -430), Pic("💥", -190, -60, 210).Floating().Comes(.2f), Pic("💥", 400, -60, 210).Floating().Comes(.5f)),
                Toy("robot", 680, -110, 360)), "Six and six and one is thirteen. Boom!"),
            new("So cheap! Two dollars, and it goes up and down.", "yo-yo", View(Night(Place.LivingRoom), 1.8f, 300, 60,
                Toy("ball", -580, -140, 380),
                Toy("yo-yo", 60, 60, 460, Friend("mouse", 390, Pose.PointUp, .95f, -430).Feels(Feeling.Laughs), Moving("🪀", 60, 60, 400).Moves(60, -210, .1f, .5f).Moves(60, 270, .6f, .5f).Moves(60, -210, 1.1f, .5f).Moves(60, 60, 1.6f, .5f)),
                Toy("castle", 740, -60, 360)), "Up, down, up. Are you dizzy?")));
        // Who is touched by mistake tells its price.
        foreach (var card in scene.Get<C6_L07_V7>()!.cards)
        {
            var toy = Array.Find(toys, t => t.Name == card._identifier);
            (card._wrongdescription, card._wrongaudio) = (toy.Says, Spoken(toy.Says, toy.Voice));
        }
        return scene;
    }

    static Node DragonHead(float x, float y) => AsOne(
    [
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Oval(x + side * 84, y + 104, 46, 84, "#FFE08A", "#F2B84B").Turned(side * -18), Oval(x + side * 128, y + 20, 70, 50, "#F28FA9"),
        }),
        Oval(x, y, 250, 230, "#6FD68B", "#4DB56C"), Oval(x, y - 56, 196, 120, "#A9ECB8", "#86D99A"),
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Oval(x + side * 52, y + 40, 66, 78, Color.White), Oval(x + side * 46, y + 36, 38, 48, "#2B2F45"), Oval(x + side * 38, y + 46, 14, 16, Color.White), Oval(x + side * 26, y - 34, 16, 12, "#3F9E5C"),
        }),
        Stroke($"M {Point(x - 50, 72 - y)} Q {Point(x, 108 - y)} {Point(x + 50, 72 - y)}", 10, "#2F7A48"),
    ]);

    public Node V8()
    {
        static Node Sum(Backdrop place, int i, params IEnumerable<IPiece?> things) => View(place, 1.4f, i % 2 * 400 - 200, 40, things);
        static Node Zarir(float x, Pose pose, float size = 1.25f) => Friend("zarir", x, pose, size, -440);
        Node pair = AsOne(Priced("⚽", "$10", -400, -110, 430), Text("+", 220, -110, -60, 200, weight: 800), Priced("🪁", "$12", 200, 60, 460)), roses = AsOne(new[] { "owl", "mei", "jun", "grandma", "grandpa", "zarir", "pip", "bear", "fox", "panda", "rabbit", "mouse" }.Select((who, i) => Friend(who, i % 6 * 200 - (i < 6 ? 590 : 660), Pose.Hold, i < 6 ? .52f : .6f, i < 6 ? -170 : -450, "🌹")));
        Node bear = Friend("bear", -430, Pose.Beg, 1.3f, -450), monkey = Friend("🐵", -480, Pose.Beg, 1.2f, -440), fox = Friend("fox", -330, Pose.Stand, 1.3f, -450), panda = Friend("panda", -390, Pose.Knees, 1.4f, -450).Feels(Feeling.Shy), rabbit = Friend("rabbit", -560, Pose.Stand, 1.2f, -440);
        // His trousers, from near.
        Node Pocket(params IEnumerable<IPiece?> money) => AsOne([Landscape(new(Place.Park), 2, 0, 40), Box(-120, -40, 1160, 1200, 90, "#7E57C8", "#6440AC"), Cut("M -160 560 L -120 300 L -80 560 Z", 0, "#4A2F8F"), Box(-120, 450, 1200, 130, 20, "#8A5A3C", "#6E4630"), Box(-120, 450, 190, 160, 24, "#FFE08A", "#F2B84B"), .. money, Box(-120, -60, 760, 470, 70, "#9A74E0", "#7E57C8").Edged(14, "#FFE08A")]);
        (string[] Lines, string Prices, Node Page, Node[] Then)[] sums =
        [
            (["Zarir has a shop in the park.", "He sells old things, and he can't count. Help him!"], "", Sum(new(Place.Park), 0,
                Zarir(-330, Pose.Head, 1.45f).Feels(Feeling.Worried),
                Table(410, -440, 860, 260, "#FFB3C7"),
                Pic("old-boot", 130, -20, 330).Floating(), Pic("🪆", 420, 10, 340).Floating(), Pic("📻", 700, -20, 300).Floating()), []),
            (["A ball is ten dollars.", "A kite is twelve.", "How much are the two together?"], "$22 $12 $20", Sum(new(Place.Hills), 1,
                pair),
                [Gone(pair), AsOne(Pic("🪁", 0, 100, 560).Floating(), Pic("⚽", 190, -160, 300).Floating()).Moves(-160, 60, .1f, 1.4f)]),
            (["An ice cream is four dollars.", "Bear wants two."], "$8 $4 $6", Sum(new(Place.Beach), 0, bear, OnATable("🍦", "$4", 180, 480)),
                [Gone(bear), Friend("bear", -430, Pose.Hold, 1.3f, -450, "🍦").Feels(Feeling.Yummy), Pic("🍦", -430, 320, 230).Floating().Turned(180).Comes(.4f)]),
            (["Three bananas, a dollar each.", "How much is that for Monkey?"], "$3 $1 $13", Sum(new(Place.Jungle), 1,
                monkey, Table(130, -440, 860, 260, "#FFE9B8"), AsOne(SideBySide(3, 250).Select(x => Priced("🍌", "$1", x + 130, -75, 240)))),
                [Gone(monkey), Friend("🐵", -480, Pose.Fall, 1.2f, -440), Pic("banana-skin", -200, -330, 260).Floating()]),
            (["The doll is fifteen.", "Today you pay five dollars less.", "What is her new price?"], "$10 $15 $20", Sum(new(Place.Room), 0,
                Priced("🪆", "$15", -160, 50, 640), Panel("less", -620, 170, 330, 190, Color.Red, Text("- $5", 110, 0, 0, 300, color: Color.White, weight: 800))),
                [PriceTag("$10", -96, -219, 220), Pic("🪆", 300, -190, 330).Floating().Comes(.3f)]),
            (["A hat is six dollars.", "Dragon has three heads!"], "$18 $6 $9", Sum(new(Place.Castle), 1,
                AsOne(new[] { "M -380 330 Q -700 200 -690 -20", "M -380 330 L -380 -60", "M -380 330 Q -60 200 -70 -20" }.Select(neck => Stroke(neck, 120, "#5FC77B", "#3F9E5C"))), Oval(-380, -360, 760, 420, "#5FC77B", "#3F9E5C"), Oval(-380, -400, 420, 330, "#FFF1B8", "#F2DB8A"), AsOne(SideBySide(3, 320).Select(x => DragonHead(x - 380, 50))),
                OnATable("🎩", "$6", 350, 290)),
                [.. SideBySide(3, 330).Select((x, i) => Pic("🎩", x - 390, 560, 200).Floating().Moves(x - 390, 270, .1f + i * .25f, .4f))]),
            (["Zarir's pockets are full of money now.", "But look, there is a hole!"], "", Sum(new(Place.Park), 0,
                [Zarir(-260, Pose.Run, 1.7f).Feels(Feeling.Happy), Cut("M -80 0 L 80 0 L 56 130 L -56 130 Z", 20, "#FFF3D6", "#E3CFA8").At(-150, -90), Oval(-150, -190, 64, 44, "#3A2560"), .. Enumerable.Range(0, 5).Select(i => Coin(100, -130, -190, 150).Moves(160 + i * 160, -330, .4f + i * .4f, .8f))]), []),
            (["Twenty dollars go into his pocket.", "Ten fall out.", "How much is in there now?"], "$10 $20 $30",
                AsOne(Pocket(Note(20, -120, 310, 400).Moves(-120, 236, .3f, 1.2f)), Oval(-120, -190, 330, 90, "#3A2560"), Note(10, -120, -200, 300).Turned(12).Moves(-120, -290, 1.6f, .8f)),
                [Friend("mouse", 330, Pose.Cheer, .8f, -330).Feels(Feeling.Laughs).Meant()]),
            (["A ticket is seven dollars.", "Fox and his tail need two seats!"], "$14 $7 $17", Sum(new(Place.Theatre), 0, fox, OnATable("🎫", "$7", 230, 420)),
                [Pic("🎫", 230, 300, 420).Floating().Comes(.1f), Pic("🍿", -60, -290, 260).Floating().Comes(.4f)]),
            (["Rabbit has thirty dollars.", "Her boots are twenty-nine.", "What is left?"], "$1 $9 $59", Sum(new(Place.Shop), 1,
                rabbit, Note(20, -250, -10, 330).Turned(-62), Note(10, -20, -10, 330).Turned(-118), Pic("👛", -130, -250, 330).Floating(), OnATable("👢", "$29", 300, 440)),
                [Gone(rabbit), Friend("rabbit", -560, Pose.Jump, 1.2f, -440).PutsOn("👢"), Coin(100, -130, -250, 190).Comes(.3f)]),
            (["One cake is eleven dollars.", "Panda says, \"Two, please!\"", "\"No, one. My trousers are tight.\""], "$11 $22 $2", Sum(new(Place.Restaurant), 0, panda, OnATable("🍰", "$11", 230, 440)),
                [Gone(panda), Friend("panda", -390, Pose.Eat, 1.4f, -450, "🍰").Feels(Feeling.Yummy), Oval(-390, -160, 80, 80, "#FFD65C", "#F2A53A").Moves(240, 420, .5f, .6f).Sounds("fx:pop", .5f)]),
            (["The flower is two dollars.", "Twelve friends buy one each.", "How much is Mum's bunch?"], "$24 $12 $14", Sum(new(Place.Park), 1,
                roses),
                [Gone(roses), Friend("mum", -130, Pose.Hold, 1.1f, -440, "🌹").Feels(Feeling.Happy), AsOne(Enumerable.Range(0, 11).Select(i => Pic("🌹", i * 44 - 350, -170 - MathF.Abs(i - 5) * 12, 280).Turned(35 - i * 7).Floating()))]),
        ];
        var part = new C6_L07_V8
        {
            Problem = [.. sums.Select(s => new BigQuestion { _questionText = s.Lines, _questionAudio = Spoken(s.Lines), _answer = s.Prices.Split(' ')[0] })],
        };
        var pictures = Group("QuizPanel", 0, 0, World.Width, World.Height, sums.Select((s, i) =>
        {
            var page = s.Page.With(Later("right", AsOne([new Sparkling(), .. s.Then])));
            return i == 0 ? page : Later(page);
        }));
        var buttons = Group("ButtonPanel", 740, 0, 400, 800, sums.Select((s, i) =>
            Later(Group("prices", 0, 0, 400, 800, s.Prices.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select((price, n) => Price(price, (n + i) % 3))))));
        // With each sum the hat of the first page comes nearer.
        Node[] saved = [Pic("garden hat", -860, 190, 190).Floating().With(0), .. Enumerable.Range(1, 10).Select(i => Named($"saved {i}", Oval(-860, -460 + i * 50, 150, 70, "#FFD65C", "#E59A2A")).With(i))];
        return WithCounter(On(Place.Market, Scene(part, [pictures, buttons, .. saved])), part, View(new(Place.Garden), 1.4f, 0, 40,
                Friend("mum", -60, Pose.Promise, .9f, -440).Feels(Feeling.Happy), Pic("garden hat", -60, 294, 480).Floating(),
                Pip(-620, Pose.Clap), Friend("fox", 560, Pose.Laugh, 1.15f, -440)))
            .Ends("mum", "A garden on my head! Thank you, Pip!");

        // The right price has another place each time.
        Node Price(string price, int place) => Panel(price, 0, 190 - place * 220, 370, 180, Color.White,
            RightMark(370, 180),
            Text(price, 110, 0, 0, 330, weight: 800),
            WrongSign(120)).Calls(part.OnButtonClick);
    }
}
