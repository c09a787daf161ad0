/*
 * Builds four small games about prices, each returned as a finished Node. V2 and V7 hand
 * AskOnPages a list of questions, each with its own picture; V6 has price cards to drag onto
 * things, and V8 has offers to press over a run of twelve pages. In V6 and V8 a local table of
 * tuples comes first, and the questions, pictures and cards or buttons are all made from it in the
 * same order, so an entry's index ties them together. An answer is tied to its piece by name, so
 * both must use the same string. Each call makes a new part, and these methods keep no state
 * between calls.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// A stall with riddles, prices that have blown away, toys that talk at night, and sums for the hat.
public sealed partial class C6_L07
{
    /// <summary>
    /// The tag's place is a share of the thing's size, so it sits at the same spot on a big thing
    /// and a small one. Its own size is .28 of the thing's but never under 120: a thing of 640 gets
    /// a tag of about 179, and one of 210 gets 120 instead of 59.
    /// </summary>
    static Node Priced(Sprite thing, string price, float x, float y, float size) => AsOne(Pic(thing, x, y, size).Floating(), PriceTag(price, x + size * .1f, y - size * .42f, Math.Max(120, size * .28f)));

    /// <summary>
    /// The centre rises with the size, so that the lower edge hardly moves and the thing stays on
    /// the table: at size 300 the centre is at -47 and the edge at -197, at size 600 they are at 91
    /// and -209.
    /// </summary>
    static Node OnATable(Sprite thing, string price, float x, float size) => AsOne(Table(x, -440, size + 110, 260, "#FFE9B8"), Priced(thing, price, x, size * .46f - 185, size));

    /// <summary>
    /// Coins are 130 wide and 144 apart, which leaves a gap of 14. The delay grows with the index,
    /// so three coins come at .2, .4 and .6, one after another.
    /// </summary>
    static Node Coins(int count, float x, float y) => AsOne(SideBySide(count, 144).Select((side, i) => Coin(100, x + side, y, 130).Comes(.2f + i * .2f)));

    /// <summary>
    /// In each question the second string must be the name of one Spot in its View. Only that Spot
    /// gets more pieces after its look; they are what finding it brings, and the other Spots have a
    /// look alone. Several of these lists draw the thing again, as with the purse, the teddy and
    /// the shop front, so keep that copy at the same place and size as the look, or the thing will
    /// seem to jump.
    /// </summary>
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
        // The place is fixed at -680, so the buyer who waits and the same buyer in the Then pieces
        // stand on one spot, and the second can take over when the first is Gone.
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
        // Goes by index with goods: buyers[i] waits beside goods[i], and must be the friend that
        // the Then of that entry shows. Both lists have eight entries; with a shorter one here,
        // the indexing below would throw.
        string[] buyers = ["owl", "pip", "bear", "fox", "grandpa", "mei", "rabbit", "pip"];
        var part = new C6_L07_V6 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        // The answer is the price and the thing with a comma between, such as "$13,drum". The
        // first half is also the card's _identifier and the second the name of the thing's Group,
        // so neither may hold a comma, and no two goods may share a price, or two cards would have
        // one name.
        part.problems = [.. goods.Select(g => Ask(g.Line, $"{g.Price},{g.Thing}"))];
        // A price may be let go anywhere on the thing.
        PlacesFor(part, part.img = [.. goods.Select((g, i) =>
        {
            // Who wants it stands there from the beginning.
            var buyer = Who(buyers[i], i % 2 == 0 ? Pose.Ask : Pose.Think);
            // Pieces inside count from the Group's own middle at -60, 20. The "far" and "then"
            // groups stand at 60, -20, which cancels that, so the landscape and the friends keep
            // the places they would have in the whole scene. The real price comes at the same
            // point as the "?" tag but at size 230 against 170, and so covers it.
            var thing = Group(g.Thing, -60, 20, 800, 760, new Shape { Color = Color.Clear }, Group("name", 0, 0, 0, 0),
                Group("far", 60, -20, 0, 0, Landscape(g.Where, 1.4f, i % 2 * 300 - 150, 60), buyer), Table(0, -460, 860, 260, Strong[i % 5].Lighter(.5f)), g.Looks,
                PriceTag("?", 230, -240, 170),
                Later("right", Group("", 0, 0, 800, 760, PriceTag(g.Price, 230, -240, 230).Add(new Springy()).Node, Group("then", 60, -20, 0, 0, Gone(buyer), g.Then))));
            // Only the first thing is there at the start. The others wait their turn, or all eight
            // would lie on top of each other at the same place.
            return i == 0 ? thing : Later(thing);
        })]);
        // Each question's card tells more, whichever place it has among the others.
        part.dragItems = [.. goods.Select(g => new Card { _identifier = g.Price, _rightdescription = g.Reply, _rightaudio = Spoken(g.Reply) })];
        // Made from goods in the same order as dragItems, so the card on the screen and its record
        // have the same index as well as the same price.
        part.dragItemList = [.. goods.Select(g => DragCard(g.Price, 350, 210, longest: 4))];
        // The eight cards share three places, at 260, 20 and -220, so card 3 has the home of card
        // 0. That works because FewAtOnce is given 3 as its limit; change the 3 here and the 3
        // there together. The step of 240 leaves 30 between cards that are 210 high.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, 755, 260 - i % 3 * 240))];
        // The cards come after the things in the list, so a card is drawn over the picture it is
        // dragged across.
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
        // Look, price and block come from the toy's name, so a toy is the same on each page it
        // visits. What is passed as found is for the toy that answers the question; the wrong ones
        // are given nothing.
        Node Toy(string name, float x, float y, float size, params IEnumerable<IPiece?> found)
        {
            // The name must be spelled as in toys. Array.Find does not throw when nothing matches;
            // it gives a tuple of default values, and the toy would have no price.
            var toy = Array.Find(toys, t => t.Name == name);
            // The robot is a Friend, who is placed by a low standing point and a scale, while the
            // other toys are pictures placed by their middle. At size 540 and y -20 that makes a
            // scale of about 1.04 and a standing point of -344.
            var look = name == "robot" ? Friend("robot", x, Pose.Stand, size / 520, y - size * .6f) : Pic(toy.Look, x, y, size).Floating();
            // The block is built a second time for the found pieces, so the toy still has
            // something to stand on there. The price tag belongs to the look only.
            return Spot(name, x, y, size, size * 1.15f, AsOne(Block(), look.Shining(), PriceTag(toy.Price, x + size * .3f, y - size * .5f, 130)), [Block(), .. found]);

            // Each stands on a building block.
            Node Block()
            {
                // The colour hangs on the length of the name, so a toy keeps its block's colour
                // from page to page: "castle" has 6 letters and takes colour 1. Names of equal
                // length share one, as "doll" and "ball" do.
                var (top, colour) = (y - size * .44f, Strong[name.Length % 5]);
                // The first box reaches from -520 up to top, so its middle is half the sum of the
                // two and its height is their difference. For the robot at y -20 and size 540, top
                // is about -258, the middle -389 and the height 262. A toy must be high enough to
                // keep top above -520. The second box is a lighter lid, from 34 below top to 10
                // above it.
                return AsOne(Box(x, (top - 520) / 2, size * .95f, top + 520, 26, colour.Lighter(.15f), colour.Darker(.1f)), Box(x, top - 12, size * .95f, 44, 20, colour.Lighter(.5f), colour.Lighter(.3f)));
            }
        }
        static Backdrop Night(Place place) => new(place, Mood.Night);
        static Node Moving(Sprite toy, float x, float y, float size) => Pic(toy, x, y, size).Floating().Shining();
        // The questions do sums with the prices in toys: three yo-yos at 2 make the ball's 6, ten
        // less the car's 9 leaves one coin, and 6 and 6 and 1 make the drum's 13. These numbers,
        // and the extra tags given to Priced, are written by hand, so a new price in toys must be
        // changed here too. In a chain of Moves, each start is the last start plus its length, as
        // .1, .6, 1.1 and 1.6 with steps of .5 for the yo-yo. The scene is kept in a variable
        // because its cards are changed below.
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
            // This can run only once the scene is built, since the cards are read from its part. A
            // card's _identifier is the name given to the Spot in Toy, and through it the card
            // gets the toy's own line in the toy's own voice, such as the yo-yo's in the mouse's.
            var toy = Array.Find(toys, t => t.Name == card._identifier);
            (card._wrongdescription, card._wrongaudio) = (toy.Says, Spoken(toy.Says, toy.Voice));
        }
        return scene;
    }

    /// <summary>
    /// Pieces are listed from back to front: what sticks out behind the head, the head, the muzzle,
    /// the eyes and the mouth. Each pair is drawn once and mirrored by side, -1 or 1. Ovals count y
    /// upwards but a path counts it downwards, which is why the mouth has 72 - y where an oval
    /// would have y - 72. With the head at y 50 the ends are at 22 and the bend at 58, which is
    /// lower, so the dragon smiles.
    /// </summary>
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

    // Zarir's shop goes round the world, and everybody needs the right price.
    public Node V8()
    {
        static Node Who(string who, float x, Pose pose, float size = 1.25f, Sprite? holds = null) => Friend(who, x, pose, size, -440, holds);
        // Gives back a function and not a Node, because the place of an offer is known only when
        // the offers are laid out from the page's index.
        static (string, Func<float, Node>) Sold(string name, Sprite thing, string price) => (name, x => AsOne(Stands(thing, x), PriceTag(price, x, -285, 115)));
        static Node Stands(Sprite thing, float x) => Pic(thing, x, -50, 350).Floating();
        // The price is both the name of the offer and the text on its tag, so the prices on one
        // page must differ.
        static (string, Func<float, Node>) Tag(string price) => (price, x => PriceTag(price, x, -120, 165));
        // The money is made around 0, 0, so that At can put it in the payer's hands wherever the
        // payer stands.
        static (string, Func<float, Node>) Payer(string who, float size, Node money) => (who, x => AsOne(Friend(who, x, Pose.Hold, size, -440), money.At(x, -200)));

        // These friends are held in variables because each is needed twice: once in There, to wait
        // on the page, and once in Gone, to leave it when the answer is right. Gone must get the
        // very Node that is on the page, not a new one that looks the same.
        Node zarir = Who("zarir", -540, Pose.Think), bear = Who("bear", 630, Pose.Beg, 1.2f), monkey = Who("🐵", -540, Pose.Beg, 1.2f), pocket = Who("zarir", 600, Pose.Head, 1.35f).Feels(Feeling.Worried), fox = Who("fox", -540, Pose.Think),
            rabbit = Who("rabbit", 640, Pose.Beg), panda = Who("panda", -540, Pose.Shrug).Feels(Feeling.Shy), pip = Pip(630, Pose.Think, 1.35f, -440);
        // The first thing is the right one.
        (string[] Lines, (string Name, Func<float, Node> Look)[] Offers, Backdrop Where, Node[] There, Node[] Then)[] asked =
        [
            (["Zarir has a shop in the park.", "He sells old things, and he can't read his prices. Help him!"], [], new(Place.Park),
                [
                    Who("zarir", -330, Pose.Head, 1.45f).Feels(Feeling.Worried),
                    Table(410, -440, 860, 260, "#FFB3C7"),
                    Pic("old-boot", 130, -20, 330).Floating(), Pic("🪆", 420, 10, 340).Floating(), Pic("📻", 700, -20, 300).Floating(),
                ], []),
            (["Zarir sells a ball, a crown and an old boot.", "Which one is very expensive?"], [Sold("crown", "👑", "$90"), Sold("boot", "old-boot", "$2"), Sold("ball", "⚽", "$6")], new(Place.Park),
                [zarir], [Gone(zarir), Friend("zarir", -540, Pose.Cheer, 1.25f, -440, wears: "king's crown").Feels(Feeling.Proud)]),
            (["Bear has four dollars. Not fourteen, and not forty!", "What can he buy?"], [Sold("ice cream", "🍦", "$4"), Sold("guitar", "🎸", "$14"), Sold("boat", "⛵", "$40")], new(Place.Beach),
                [bear], [Gone(bear), Who("bear", 630, Pose.Hold, 1.2f, "🍦").Feels(Feeling.Yummy), Pic("💧", 780, -120, 120).Floating().Moves(780, -330, .4f, .7f)]),
            (["Monkey looks for something cheap.", "Which one is it?"], [Sold("banana", "🍌", "$1"), Sold("drum", "🥁", "$30"), Sold("telescope", "🔭", "$50")], new(Place.Jungle),
                [monkey], [Gone(monkey), Who("🐵", -540, Pose.Fall, 1.2f), Pic("banana-skin", -260, -330, 260).Floating()]),
            (["The doll is fifteen dollars. Not fifty!", "Which price is hers?"], [Tag("$15"), Tag("$50"), Tag("$5")], new(Place.Room),
                [Pic("🪆", 680, -60, 680)], [PriceTag("$15", 660, -250, 170), Pic("🪆", 360, -290, 290).Comes(.3f)]),
            (["Dragon has three heads and thirty dollars.", "What can he buy?"], [("hats", x => AsOne(AsOne(SideBySide(3, 115).Select(side => Pic("🎩", x + side, -105, 230).Floating())), PriceTag("$30", x, -285, 115))), Sold("crown", "👑", "$300"), Sold("car", "🚗", "$900")], new(Place.Castle),
                [Dragon()], [.. SideBySide(3, 230).Select((x, i) => Pic("🎩", x - 524, 560, 170).Floating().Moves(x - 524, 60, .1f + i * .25f, .4f))]),
            (["Zarir's pockets are full of money now.", "But look, there is a hole!"], [], new(Place.Park),
                [Friend("zarir", -260, Pose.Run, 1.5f, -440).Feels(Feeling.Happy), Pocket(-165, -130), .. Enumerable.Range(0, 5).Select(i => Coin(100, -130, -190, 150).Moves(160 + i * 160, -330, .4f + i * .4f, .8f))], []),
            (["Money goes in, and money falls out.", "Where can he put it?"], [("purse", x => Stands("👛", x)), ("net", x => Stands("net", x)), ("boot", x => Stands("old-boot", x))], new(Place.Street),
                [pocket, Pocket(600, -230), Note(20, 600, 40, 250).Moves(600, -170, .3f, 1), Coin(100, 600, -290, 120).Moves(470, -400, 1, .6f), Coin(100, 600, -290, 120).Moves(740, -400, 1.4f, .6f)],
                [Gone(pocket), Who("zarir", 600, Pose.Hold, 1.35f, "👛").Feels(Feeling.Happy), Coin(100, 600, 560, 130).Moves(600, -120, .2f, .5f).Leaves(.7f), Coin(100, 600, 560, 130).Moves(600, -120, .6f, .5f).Leaves(1.1f)]),
            (["Fox wants to go to the theatre.", "Where can he read the price?"], [("price", x => PriceTag("$7", x, -90, 220)), ("popcorn", x => Stands("🍿", x)), ("mask", x => Stands("🎭", x))], new(Place.Theatre),
                [fox], [Gone(fox), Who("fox", -540, Pose.Hold, 1.25f, "🎫").Feels(Feeling.Happy), Pic("🎫", -260, -160, 220).Floating().Turned(20).Comes(.5f)]),
            (["Rabbit wants the boots for thirteen dollars.", "Not for thirty! Which ones?"], [Sold("red boots", "👢", "$13"), Sold("blue boots", Dyed("👢", "#4A8DF0"), "$30"), Sold("green boots", Dyed("👢", "#4CC070"), "$40")], new(Place.Shop),
                [rabbit], [Gone(rabbit), Who("rabbit", 640, Pose.Jump).PutsOn("👢")]),
            (["Panda's cake was eleven dollars, and he has no money.", "Who can pay?"], [Payer("grandpa", 1.05f, Note(20, 0, 0, 270)), Payer("jun", 1, Note(5, 0, 0, 250)), Payer("mouse", 1.2f, Coin(100, 0, 0, 150))], new(Place.Restaurant),
                [panda], [Gone(panda), Who("grandpa", 280, Pose.Laugh, 1.05f), Who("panda", -540, Pose.Eat, 1.25f, "🍰").Feels(Feeling.Yummy), Oval(-540, -160, 80, 80, "#FFD65C", "#F2A53A").Moves(-200, 420, .5f, .6f).Sounds("fx:pop", .5f)]),
            (["Every friend has two dollars for Mum.", "Which flower can they buy?"], [Sold("rose", "🌹", "$2"), Sold("sunflower", "🌻", "$12"), Sold("bunch", "💐", "$24")], new(Place.Market),
                [pip], [Gone(pip), Who("mum", 600, Pose.Hold, 1.1f, "🌹").Feels(Feeling.Happy), AsOne(Enumerable.Range(0, 11).Select(i => Pic("🌹", i * 40 + 400, -170 - MathF.Abs(i - 5) * 12, 260).Turned(35 - i * 7).Floating()))]),
        ];
        // The answer is the name of the first offer. Pages 0 and 6 only tell the story and have no
        // offers, so they get an empty answer and Offers[0] is not touched. That leaves ten pages
        // to answer, as many as the steps in saved below; a new question needs a new step.
        var part = new C6_L07_V8
        {
            Problem = [.. asked.Select(a => new BigQuestion { _questionText = a.Lines, _questionAudio = Spoken(a.Lines), _answer = a.Offers.Length == 0 ? "" : a.Offers[0].Name })],
        };
        // Who buys stands now on the left, now on the right of the stall.
        static float Middle(int i) => i % 2 == 1 == i < 6 ? 280 : -170;
        // Middle puts the offers on the side away from the buyer: odd pages before 6 get 280 and
        // even ones -170, and from page 6 on it is the other way round. Moving an entry in asked
        // can therefore set the offers on top of its buyer. Adding i to n shifts the right offer
        // too: it is in the middle on page 1, on the right on page 2 and on the left on page 3.
        // The step of 410 leaves 20 between offers 390 wide, and a fourth offer would land on the
        // first.
        Node[][] offers = [.. asked.Select((a, i) => a.Offers.Select((offer, n) => Offer(offer.Name, offer.Look, Middle(i) + (n + i) % 3 * 410 - 410)).ToArray())];
        var pictures = Group("QuizPanel", 0, 0, World.Width, World.Height, asked.Select((a, i) =>
        {
            // There is no table on a page without offers, nor in the restaurant, where the offers
            // are friends standing on the floor. A right answer takes away the look of the right
            // offer, so that Then can show it with its buyer. Take(1) gives nothing on pages
            // without offers, where an index of 0 would throw. In the restaurant, Then puts
            // Grandpa at 280, just where page 10 had offered him.
            var page = View(a.Where, 1.4f, i % 2 * 400 - 200, 40, [a.Offers.Length == 0 || a.Where.Place == Place.Restaurant ? null : Table(Middle(i), -460, 1240, 250, Strong[i % 5].Lighter(.5f)), .. a.There]).With(Later("right", AsOne([new Sparkling(), .. offers[i].Take(1).Select(taken => Gone(taken["look"])), .. a.Then])));
            return i == 0 ? page : Later(page);
        }));
        // There is one group for each page, even an empty one for pages without offers, so that
        // this panel and the pictures keep the same indexes. Here the first group waits as well.
        var buttons = Group("ButtonPanel", 0, 0, World.Width, World.Height, offers.Select(of => Later(Group("offers", 0, 0, World.Width, World.Height, of))));
        // With each answer the hat of the first page comes nearer.
        Node[] saved = [Pic("garden hat", -860, 190, 190).Floating().With(0), .. Enumerable.Range(1, 10).Select(i => Named($"saved {i}", Oval(-860, -460 + i * 50, 150, 70, "#FFD65C", "#E59A2A")).With(i))];
        // The saved pieces come last, so they lie over both panels. The hat has number 0 and its
        // ten steps 1 to 10, rising from -410 to 40 below it at 190.
        return WithCounter(On(Place.Market, Scene(part, [pictures, buttons, .. saved])), part, View(new(Place.Garden), 1.4f, 0, 40,
                Friend("mum", -60, Pose.Promise, .9f, -440).Feels(Feeling.Happy), Pic("garden hat", -60, 294, 480).Floating(),
                Pip(-620, Pose.Clap), Friend("fox", 560, Pose.Laugh, 1.15f, -440)))
            .Ends("mum", "A garden on my head! Thank you, Pip!");

        // The looks reckon with places in the whole scene, so the "look" group goes back by -x,
        // 140 to undo the place of its parent; without that an offer at 280 would be drawn at 560.
        // The name "look" is the one the page asks for when it takes the offer away. Part must
        // exist before this is called, as the press goes to it.
        Node Offer(string name, Func<float, Node> look, float x) => Group(name, x, -140, 390, 520,
            new Shape { Color = Color.Clear }, RightMark(390, 520), Group("look", -x, 140, 0, 0, look(x)), WrongSign(150)).Calls(part.OnButtonClick);

        // The cloth hangs down from y to 130 below it, and the dark hole lies 100 below, near the
        // lower edge. Coins that fall out should start close to there.
        static Node Pocket(float x, float y) => AsOne(Cut("M -80 0 L 80 0 L 56 130 L -56 130 Z", 20, "#FFF3D6", "#E3CFA8").At(x, y), Oval(x, y - 100, 64, 44, "#3A2560"));

        // The necks end where the heads are set, at about -700, -380 and -60, and are drawn first
        // so that body and heads cover their ends. The hats in asked rely on the last two calls:
        // 320 between heads times .72 is about 230, and -380 times .72 less 250 is about -524.
        // Change the size or place here, and the hats will miss the heads.
        static Node Dragon() => AsOne(
            AsOne(new[] { "M -380 330 Q -700 200 -690 -20", "M -380 330 L -380 -60", "M -380 330 Q -60 200 -70 -20" }.Select(neck => Stroke(neck, 120, "#5FC77B", "#3F9E5C"))),
            Oval(-380, -360, 760, 420, "#5FC77B", "#3F9E5C"), Oval(-380, -400, 420, 330, "#FFF1B8", "#F2DB8A"), AsOne(SideBySide(3, 320).Select(x => DragonHead(x - 380, 50)))).Sized(.72f).At(-250, -110);
    }
}
