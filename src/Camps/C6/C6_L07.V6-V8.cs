/*
 * Builds three exercises about prices: V6 has price cards dragged onto things, V7 asks for the
 * right toy on each page, and V8 asks questions of several lines with four offers each. Each
 * method starts from a table of its content, then turns the rows into questions, buttons and
 * pictures by their index, so the lists made from one table must keep the same order. Answers are
 * matched by name, which is why the names in the tables and on the nodes have to agree. The small
 * local functions only draw, and what appears after a right answer waits hidden in the scene from
 * the beginning.
 */
using static Kestova.Camps.CloseUps;

namespace Kestova.Camps;

// A stall with riddles, prices that have blown away, toys that talk at night, and sums for the hat.
public sealed partial class C6_L07
{
    // The wind has taken the prices. Whoever wants a thing gets it, and does with it what one does.
    public Node V6()
    {
        // Everyone stands at the left edge unless x is given, since the thing takes the middle and
        // the price cards hang on the right.
        static Node Who(string who, Pose pose, Sprite? holds = null, float x = -640, float size = 1.3f) => Friend(who, x, pose, size, -450, holds);
        // It hangs on its string beside the thing.
        static Node Hanging() => AsOne(Cord("#8A5A3C", 7, [new(360, 600), new(360, 330)]), PriceTag("?", 420, 290, 150));
        (string Line, string Price, string Thing, string Reply, Backdrop Where, Node[] Now, Backdrop There, Node[] Then)[] goods =
        [
            ("Is the drum three dollars? No, it's thirteen.", "$13", "drum", "Thirteen dollars, and a lot of noise!",
                new(Place.Market), [Who("bear", Pose.Think), Pic("🥁", 10, -110, 640)],
                new(Place.Market, Mood.Night), [Who("owl", Pose.Ears), Who("bear", Pose.Drum, x: 30, size: 1.7f)]),
            ("The rocking horse is forty dollars, not fourteen!", "$40", "rocking horse", "Forty! It even goes \"neigh\".",
                new(Place.Room, Mood.Evening), [Who("pip", Pose.Ask), RockingHorse(Pic(Dyed("🐎", "#D9A56F"), 0, 46, 520).Floating())],
                new(Place.Hills, Mood.Evening), [RockingHorse(Friend("pip", 0, Pose.RideAHorse, 1.3f, -230)).Wobbles(7, .2f).Wobbles(7, 1), Pic("speech Neigh!", -560, 220, 620).Comes(.3f)]),
            ("Fifty for a chocolate cake? No, fifteen!", "$15", "cake", "Fifteen dollars, and two spoons, please.",
                new(Place.Party), [Who("bear", Pose.Beg), NearTable(-250, "#FFB3C7"), Pic(Dyed("🎂", "#8A5A3C"), 20, -10, 640).Floating()],
                new(Place.Party), [Who("bear", Pose.Eat, "🥄", -440, 1.5f).Feels(Feeling.Yummy), Who("panda", Pose.Eat, "🥄", 130, 1.4f).Feels(Feeling.Yummy), NearTable(-250, "#FFB3C7"), Pic(Dyed("🍰", "#8A5A3C"), -150, -210, 300)]),
            ("The guitar is thirty with all its strings, not thirteen.", "$30", "guitar", "Thirty! Play us a song.",
                new(Place.CampSite, Mood.Evening), [Who("fox", Pose.Think), Pic("🎸", 10, -90, 680)],
                new(Place.CampSite, Mood.Night), [Pic("soft light", -360, -230, 1100), Who("fox", Pose.PlayTheGuitar, x: 60, size: 1.6f), Pic("campfire", -420, -270, 340), Who("mouse", Pose.Dance, x: -740, size: 1)]),
            ("Grandpa's old clock isn't fifteen. It's fifty dollars.", "$50", "clock", "Fifty dollars, and it's half past ten all day.",
                new(Place.LivingRoom), [Who("grandpa", Pose.Explain), Pic("clock 10:30", 10, 30, 620)],
                new(Place.LivingRoom, Mood.Night), [Pic("clock 10:30", 10, 130, 460), Who("grandpa", Pose.WakeUp, x: -520, size: 1.45f).Wears(Clothes.Pyjamas), Pic("🐓", 30, -290, 300)]),
            ("The teddy is only fourteen, not forty.", "$14", "teddy", "Fourteen dollars for a friend.",
                new(Place.Shop), [Who("mei", Pose.Beg), Pic("🧸", 10, -80, 700)],
                new(Place.Bedroom, Mood.Night), [Who("mei", Pose.Hold, "🧸", -140, 1.8f).Wears(Clothes.Pyjamas).Feels(Feeling.Content), Pic("❤️", -560, 230, 230).Comes(.3f)]),
            ("Twelve for the skates? No, they're twenty.", "$20", "skates", "Twenty dollars! Look at me!",
                new(Place.Street, Mood.Snow), [Who("rabbit", Pose.Ask), Pic(Dyed("⛸️", "#F2647A"), -170, -210, 440), Pic(Dyed("⛸️", "#F2647A"), 180, -210, 440)],
                new(Place.Mountains, Mood.Snow | Mood.Evening), [Oval(-100, -430, 1500, 260, "#DDF3FF", "#A9D8F5"), Who("rabbit", Pose.Skate, x: 300, size: 1.6f).Moves(-260, -430, .1f, 1.6f)]),
            ("And the kite? It's twelve dollars, not twenty.", "$12", "kite", "Twelve! Pip, come down!",
                new(Place.Hills), [Who("pip", Pose.PointUp), Pic("🪁", 10, 60, 680)],
                new(Place.Hills, Mood.Evening),
                [Who("zarir", Pose.PointUp).Feels(Feeling.Surprised),
                    AsOne(Cord("#FFFFFF", 8, new(-50, 60), new(90, 200)), Pic("🪁", 110, 250, 460),
                        Friend("pip", -200, Pose.PointUp, 1.1f, -360).FacingRight()).Moves(40, 120, .1f, 1.8f)]),
        ];
        // The order below matters: the cards need their homes, and each thing needs the finished
        // group of cards, because its second picture takes them away.
        var part = new C6_L07_V6 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        // The answer joins card and place with a comma, as "$13,drum". The first half must be the
        // name of a drag card and the second the name of a thing, so neither may contain a comma.
        part.problems = [.. goods.Select(g => Ask(g.Line, $"{g.Price},{g.Thing}"))];
        // Each question's card tells more, whichever place it has among the others.
        part.dragItems = [.. goods.Select(g => new Card { _identifier = g.Price, _rightdescription = g.Reply, _rightaudio = Spoken(g.Reply) })];
        // The index of a card is that of its row in goods, and the pairs given to FewAtOnce below
        // count on it. The first pair, "3,7", belongs to the drum: beside $13 lie card 3, $30, and
        // card 7, $12. The clock has "1,2", so $50 lies beside $40 and $15. If a row is added or
        // moved, the pairs have to be counted again.
        part.dragItemList = [.. goods.Select(g => DragCard(g.Price, 300, 190, longest: 4))];
        // i % 3 leaves three heights, 240, 15 and -210. Eight cards therefore share them, 0, 3 and
        // 6 all having 240, and can't be laid out all at once.
        Node[] homes = [.. part.dragItemList.Select((card, i) => Home(card, 780, 240 - i % 3 * 225))];
        // Thirteen lies beside thirty.
        var cards = Group("cards", 0, 0, 0, 0, [FewAtOnce.Of(part.dragItemList, homes, 3, ["3,7", "4,5", "0,4", "0,6", "1,2", "1,7", "3,7", "0,6"]), .. homes]);
        // A price may be let go anywhere on the thing.
        PlacesFor(part, part.img = [.. goods.Select((g, i) =>
        {
            // The clear shape of 800 by 760 gives the whole thing an area to drop on, though
            // nothing of it is seen. "now" and "then" are moved by 60, -20, which undoes the place
            // of the group at -60, 20, so their contents can use the coordinates of the page.
            // "then" begins with Gone(cards) and ends with the true price in place of the question
            // mark. The landscape is shifted by -150 for even rows and 150 for odd ones, and the
            // other way round afterwards, so that the view changes even where the place stays the
            // same.
            var thing = Group(g.Thing, -60, 20, 800, 760, new Shape { Color = Color.Clear }, Group("name", 0, 0, 0, 0),
                Group("now", 60, -20, 0, 0, [Landscape(g.Where, 1.4f, i % 2 * 300 - 150, 60), .. g.Now, Hanging()]),
                Later("right", Group("", 0, 0, 800, 760, Group("then", 60, -20, 0, 0, [Gone(cards), Landscape(g.There, 1.4f, 150 - i % 2 * 300, 60), .. g.Then, PriceTag(g.Price, 680, 180, 230)]))));
            // Only the first thing is visible at the beginning; the others wait for their
            // question.
            return i == 0 ? thing : Later(thing);
        })]);
        // The cards come after the things, so a card stays in front of the thing it is dragged
        // over.
        return On(Place.Market, Scene(part, [.. part.img, cards]));

        // The rockers are drawn after the horse and in one piece with it. The same frame serves
        // for the toy and for Pip riding on it, so both stand and rock alike.
        static Node RockingHorse(Node horse) => AsOne(horse, Stroke("M -330 90 Q 0 300 330 90", 46, "#E5484D", "#B93238")).Sized(1.2f).At(0, -110);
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
        // They stand on the floor in the moonlight.
        Node Toy(string name, float x, float size)
        {
            // The name must be spelled as in toys. Array.Find gives an empty tuple for an unknown
            // one, and there would be neither picture nor price to draw.
            var toy = Array.Find(toys, t => t.Name == name);
            // y is the middle of the toy, so a larger one has to be set higher to stand on the
            // same floor near -370. A size of 500 gives 240 - 370 = -130, and one of 560 gives
            // about -101.
            var y = size * .48f - 370;
            // The robot is a figure and is placed by its feet, so it takes -370 itself and not y,
            // and its size becomes a scale: 560 / 480 is about 1.17. The others are pictures
            // placed by their middle. The price follows the look: on the belly for robot and doll
            // and low on the car, but at the upper right of the rest.
            var look = name == "robot" ? Friend("robot", x, Pose.Stand, size / 480, -370) : Pic(toy.Look, x, y, size);
            // Nobody's face is behind it.
            return Spot(name, x, y, size, size, AsOne(look.Shining(), name is "robot" or "doll" or "car" ? PriceTag(toy.Price, x, y - size * .16f, 105) : PriceTag(toy.Price, x + size * .28f, y + size * .36f, 125)));
        }
        // The light is listed first, so it lies behind whatever is passed in.
        static Node Night(Place place, float x, params IEnumerable<IPiece?> there) => View(place, Mood.Night, 1.5f, x, 40, [Pic("soft light", 0, -60, 1500), .. there]);
        // A page is given its question, the name of the right toy, the picture to choose from and
        // the reply; Then adds the picture that follows. The name has to be one of the three toys
        // in that picture. The other two are chosen to make the question fair: with ten dollars
        // Pip can pay for the car at $9, but not for the train at $25 or the castle at $60, and
        // the reply gives her the one dollar back.
        var scene = By(new C6_L07_V7(), () => AskOnPages(Place.Room, "mei",
            new QuestionPage("Touch the toys! They can talk. Which one is eighteen dollars?", "robot", Night(Place.Room, 0, Toy("robot", -600, 560), Toy("doll", 0, 500), Toy("yo-yo", 600, 460)), "<by=robot>Beep, beep! Take me home!")
                .Then(Night(Place.Room, 300, Friend("robot", 0, Pose.Dance, 1.75f, -450).Shining(), Pic("🪆", -600, -170, 420).Wobbles(12, .2f).Wobbles(12, .9f),
                    Pic("🧸", 600, -150, 450).Wobbles(-12, .2f).Wobbles(-12, .9f), Pic("🎶", -360, 300, 220))),
            new QuestionPage("Who can jump to the moon for six dollars?", "ball", Night(Place.Bedroom, 300, Toy("drum", -600, 480), Toy("car", 0, 500), Toy("ball", 600, 480)), "Good night, moon! Boing!")
                .Then(View(Place.Hills, Mood.Night, 1.3f, 0, 0, Pic("🌕", 240, 110, 800), AsOne(Pic("⚽", 0, -130, 360).Shining(), Friend("mouse", 0, Pose.Cheer, .95f, 30).Floating()).At(-400, -160).Moves(190, 0, .1f, 1.3f))),
            new QuestionPage("Pip has ten dollars, and she wants to drive.", "car", Night(Place.LivingRoom, 0, Toy("castle", -620, 560), Toy("car", -30, 540), Toy("train", 610, 520)), "One dollar back. Get in!")
                .Then(View(Place.Street, Mood.Night, 1.6f, -200, 60, Friend("pip", 300, Pose.Drive, 1.9f, -440).Moves(-60, -440, .1f, 1.5f), Friend("zarir", 680, Pose.Hold, 1.3f, -440, "🪙"))),
            new QuestionPage("It's very expensive, and a princess lives in it.", "castle", Night(Place.Room, -300, Toy("train", -600, 540), Toy("doll", 0, 500), Toy("castle", 600, 580)), "Come in! Take off your shoes.")
                .Then(View(Place.Castle, Mood.Night, 1.5f, 0, 100, Friend("👸", 60, Pose.Beckon, 1.2f, -450), Pic("👟", -420, -300, 250).Comes(.3f), Pic("👢", 480, -270, 280).Comes(.6f), Pic("🩴", 760, -310, 200).Comes(.9f))),
            new QuestionPage("Thirteen dollars, and so loud! Who is it?", "drum", Night(Place.Bedroom, -200, Toy("drum", -600, 520), Toy("doll", 0, 500), Toy("robot", 620, 520)), "Boom! Now everybody is awake.")
                .Then(Night(Place.Bedroom, 200, Friend("grandpa", -600, Pose.Ears, 1.3f, -440).Wears(Clothes.Pyjamas), Friend("mei", 620, Pose.Ears, 1.25f, -440).Wears(Clothes.Pyjamas), Friend("bear", 0, Pose.Drum, 1.6f, -440))),
            new QuestionPage("So cheap! Two dollars, and it goes up and down.", "yo-yo", Night(Place.LivingRoom, 300, Toy("castle", -600, 560), Toy("yo-yo", 0, 480), Toy("ball", 600, 460)), "Up, down, up. Are you dizzy?")
                .Then(Night(Place.LivingRoom, 0, AsOne(Cord("#8A5A3C", 9, new(110, 900), new(110, 60)), Pic("🪀", 0, -90, 420).Shining(), Friend("mouse", -10, Pose.Cheer, 1.05f, 40)).Moves(0, 120, .1f, .5f).Moves(0, -130, .6f, .6f).Moves(0, 60, 1.2f, .6f),
                    Friend("fox", -590, Pose.PointUp, 1.3f, -440).Feels(Feeling.Laughs)))));
        // Who is touched by mistake tells its price.
        foreach (var card in scene.Get<C6_L07_V7>()!.cards)
        {
            // The cards exist only once the pages are built, so this comes last. A toy appears on
            // several pages and each time has a card of its own, which is found by name and given
            // the same words. C6_L07_V7 reads both fields when the wrong toy is touched, and the
            // clip is spoken in the toy's own voice.
            var toy = Array.Find(toys, t => t.Name == card._identifier);
            (card._wrongdescription, card._wrongaudio) = (toy.Says, Spoken(toy.Says, toy.Voice));
        }
        return scene;
    }

    /// <summary>
    /// x and y are the middle of the face. Horns, ears and eyes are drawn once for each side, with
    /// side -1 or 1 turning the distance and the tilt around. The mouth is a path, and paths count
    /// downwards, hence 72 - y instead of y - 72. For a head at 0, 50 it runs from -50, 22 through
    /// the pull of 0, 58 to 50, 22, which bends it into a smile.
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
        // The y is fixed, so that buyers and sellers stand on one line on every page, whatever
        // their size.
        static Node Who(string who, float x, Pose pose, float size = 1.35f, Sprite? holds = null) => Friend(who, x, pose, size, -450, holds);
        // Each place has its own way to show what is for sale: on the ground below a rope, beside a post, on a plinth, in a bucket.
        static (string, Func<float, Node>) OnARope(string name, Sprite thing, string price) => (name, x => AsOne(Hung(price, x), Pic(thing, x, -210, 330)));
        // The cord starts at 390, about where the rope hangs, and is 50 to the left of the middle,
        // at the end of the tag.
        static Node Hung(string price, float x) => AsOne(Cord("#8A5A3C", 6, new(x - 50, 390), new(x - 50, 240)), PriceTag(price, x, 215, 104));
        // Like its neighbours it returns a name and a function of x, not a finished node, because
        // the place of an offer is known only when the four are mixed. The name becomes that of
        // the button and decides whether the answer is right.
        static (string, Func<float, Node>) AtAPost(string name, Sprite thing, string price) => (name, x => AsOne(Plank(x + 50, -90, 26, 560), PriceTag(price, x + 16, 160, 104), Pic(thing, x - 10, -215, 320)));
        // The second boot is 80 to the left and 45 lower, and drawn later, so the two read as a
        // pair standing one before the other.
        static (string, Func<float, Node>) Boots(string name, Sprite boot, string price) => (name, x => AsOne(Plank(x + 50, -90, 26, 560), PriceTag(price, x + 16, 160, 104), Pic(boot, x + 35, -205, 230), Pic(boot, x - 45, -250, 230)));
        // The thing is itself a function of x, so that single things and heaps of three fit on the
        // same plinth. Without a price no tag is hung on it: on the theatre page the price is what
        // is looked for.
        static (string, Func<float, Node>) OnAPlinth(string name, Func<float, Node> thing, string? price = null) => (name, x => AsOne(Near("plinth", x, -355, 300), thing(x), price is null ? null : PriceTag(price, x, -345, 92)));
        // Flower, bucket, tag, from back to front. The flower reaches down to about -191 and the
        // bucket up to about -149, so the stem ends inside it.
        static (string, Func<float, Node>) InABucket(string name, Sprite flower, string price) => (name, x => AsOne(Pic(flower, x, -20, 343), Pic("🪣", x, -262, 226), PriceTag(price, x, -293, 94)));
        static (string, Func<float, Node>) OnTheGround(string name, Sprite thing) => (name, x => Pic(thing, x, -210, 330));
        // Small and low enough for the top of a plinth; it gives only the look, and OnAPlinth adds
        // the name.
        static Func<float, Node> Low(Sprite thing) => x => Pic(thing, x, -180, 225).Floating();
        // One for each of Dragon's heads.
        static Func<float, Node> Three(Sprite thing) => x => AsOne(Pic(thing, x, -105, 152), Pic(thing, x - 72, -222, 152), Pic(thing, x + 72, -222, 152));
        // Here the price is both the name and the thing, so the answer is the text on the tag.
        static (string, Func<float, Node>) Tag(string price) => (price, x => AsOne(Cord("#8A5A3C", 8, new(x - 86, 600), new(x - 86, 70)), PriceTag(price, x, 40, 130)));
        // The sum is written on a white box in front of the purse, so it can be read whatever the
        // figure behind looks like. The name of the payer is the answer.
        static (string, Func<float, Node>) Payer(string who, float size, int dollars) => (who, x => AsOne(Friend(who, x, Pose.Hold, size, -440), Pic(ThePurse, x, -215, 230), Box(x, -235, 130, 72, 24, Color.White), Text($"${dollars}", 56, x, -235, 124, weight: 800)));
        static Node Rope() => Cord("#8A5A3C", 12, new(-1000, 370), new(0, 395), new(1000, 380));
        // What he puts in above falls out below.
        static Node HatWithAHole(float x, float y) => AsOne(Pic("💵", x, y + 120, 230).Turned(60), Pic("🎩", x, y, 350).Turned(180), Oval(x, y - 85, 84, 44, "#FFF3D6"));

        // These are kept in variables because their page needs them twice: they stand in its
        // picture, and Gone takes away that very node when the answer is right, before the same
        // figure appears in another pose. Each belongs to one page only.
        Node zarir = Who("zarir", -540, Pose.Think), bear = Who("bear", 690, Pose.Beg), monkey = Who("🐵", -540, Pose.Beg),
            poor = Who("zarir", 600, Pose.Shrug, 1.6f).Feels(Feeling.Worried),
            fox = Who("fox", -540, Pose.Think),
            rabbit = Who("rabbit", 690, Pose.Beg), panda = Who("panda", -540, Pose.Beg).Feels(Feeling.Shy), pip = Pip(700, Pose.Think, 1.35f, -440);
        // The first thing is the right one.
        (string[] Lines, (string Name, Func<float, Node> Look)[] Offers, Backdrop Where, Node[] There, Node[] Then)[] asked =
        [
            (["I have a shop in the park.", "I sell old things, and I can't read my prices. Help me!"], [], new(Place.Park),
                [Rope(), Who("zarir", -480, Pose.Head, 1.7f).Feels(Feeling.Worried), Pic("old-boot", 60, -170, 440), Pic("⚽", 430, -190, 360), Pic("👑", 760, -190, 380), .. new[] { 60, 430, 760 }.Select(x => Hung("?", x))], []),
            (["I'm selling a ball, a kite, a crown and an old boot.", "Which one is very expensive?"], [OnARope("crown", "👑", "$90"), OnARope("boot", "old-boot", "$1"), OnARope("ball", "⚽", "$30"), OnARope("kite", "🪁", "$40")], new(Place.Park),
                [Rope(), zarir], [Gone(zarir), Friend("zarir", -520, Pose.Cheer, 1.4f, -450, wears: "king's crown").Feels(Feeling.Proud)]),
            (["Bear is paying four dollars.", "What is he buying?"], [AtAPost("ice cream", "🍦", "$4"), AtAPost("guitar", "🎸", "$14"), AtAPost("boat", "⛵", "$40"), AtAPost("ball", "⚽", "$2")], new(Place.Beach, Mood.Evening),
                [bear], [Gone(bear), Who("bear", 660, Pose.Hold, 1.5f, "🍦").Feels(Feeling.Yummy), Pic("💧", 780, -120, 120).Moves(780, -330, .4f, .7f)]),
            (["Monkey is looking for something cheap.", "Which one is it?"], [OnARope("coconut", "🥥", "$1"), OnARope("banana", "🍌", "$90"), OnARope("pineapple", "🍍", "$40"), OnARope("mango", "🥭", "$30")], new(Place.Jungle),
                [Cord("#5E8F3E", 18, new(-1000, 390), new(0, 370), new(1000, 400)), monkey], [Gone(monkey), Who("🐵", -540, Pose.Drink, 1.35f, "🥥").Feels(Feeling.Yummy)]),
            (["The doll is fifteen dollars. Not fifty!", "Which price is hers?"], [Tag("$15"), Tag("$50"), Tag("$5"), Tag("$55")], new(Place.Room, Mood.Night),
                [Pic("soft light", 640, -60, 1300), Pic("🪆", 660, -60, 740).Shining()], [PriceTag("$15", 660, -220, 190), .. new[] { 330, 100, -80 }.Select((x, i) => Pic("🪆", x, -190 - i * 40, 380 - i * 90).Shining().Comes(.2f + i * .3f))]),
            (["Dragon is paying thirty dollars.", "What is he buying?"], [OnAPlinth("hats", Three("🎩"), "$30"), OnAPlinth("crowns", Three("👑"), "$3"), OnAPlinth("scarves", Three("🧣"), "$13"), OnAPlinth("caps", Three("🧢"), "$33")], new(Place.Castle, Mood.Evening),
                [Dragon()], [.. SideBySide(3, 230).Select((x, i) => Pic("🎩", x - 584, 560, 170).Moves(x - 584, 60, .1f + i * .25f, .4f))]),
            (["My hat is full of money now.", "But look, there is a hole!"], [], new(Place.Park, Mood.Evening),
                [Who("zarir", -330, Pose.Hold, 1.7f).Feels(Feeling.Happy), HatWithAHole(-330, -215), .. Enumerable.Range(0, 5).Select(i => Coin(100, -330, -300, 150).Moves(-60 + i * 190, -320, .4f + i * .4f, .8f))], []),
            (["Money goes in, and money falls out.", "I need a purse! Which one is it?"], [OnTheGround("purse", ThePurse), OnTheGround("schoolbag", "🎒"), OnTheGround("box", "📦"), OnTheGround("piggy bank", "piggy-bank")], new(Place.Street, Mood.Evening),
                [poor],
                [Gone(poor), Who("zarir", 600, Pose.Hold, 1.6f, ThePurse).Feels(Feeling.Happy), Coin(100, 600, 560, 130).Moves(600, -60, .2f, .5f).Leaves(.7f), Coin(100, 600, 560, 130).Moves(600, -60, .6f, .5f).Leaves(1.1f)]),
            (["Fox wants to go to the theatre.", "Where can he read the price?"], [OnAPlinth("price", x => PriceTag("$7", x, -230, 120)), OnAPlinth("clock", Low("clock 7:30")), OnAPlinth("calendar", Low("📅")), OnAPlinth("notes", Low("📝"))], new(Place.Theatre, Mood.Night),
                [fox], [Gone(fox), Who("fox", -500, Pose.Hold, 1.5f, "🎫").Feels(Feeling.Happy)]),
            (["Rabbit wants the boots for thirteen dollars.", "Not for thirty! Which ones?"], [Boots("red boots", "👢", "$13"), Boots("blue boots", Dyed("👢", "#4A8DF0"), "$30"), Boots("green boots", Dyed("👢", "#4CC070"), "$40"), Boots("yellow boots", Dyed("👢", "#FFC93C"), "$33")], new(Place.Market, Mood.Rain),
                [rabbit], [Gone(rabbit), Who("rabbit", 660, Pose.Jump, 1.15f).PutsOn("👢")]),
            (["Panda's cake is eleven dollars, and he has no money.", "Who has eleven dollars?"], [Payer("grandpa", 1, 11), Payer("jun", .95f, 20), Payer("mouse", 1, 7), Payer("pip", 1, 12)], new(Place.Restaurant, Mood.Evening),
                [panda], [Gone(panda), Who("grandpa", 280, Pose.Laugh, 1), Who("panda", -520, Pose.Eat, 1.4f, "🍰").Feels(Feeling.Yummy)]),
            (["Pip is paying two dollars.", "Which flower is she buying for Mum?"], [InABucket("tulip", "🌷", "$2"), InABucket("sunflower", "🌻", "$12"), InABucket("bunch", "💐", "$20"), InABucket("rose", "🌹", "$1")], new(Place.Market),
                [pip], [Gone(pip), Who("mum", 640, Pose.Hold, 1.4f, "🌷").Feels(Feeling.Happy), AsOne(Enumerable.Range(0, 11).Select(i => Pic("🌷", i * 40 + 440, -170 - MathF.Abs(i - 5) * 12, 290).Turned(35 - i * 7)))]),
        ];
        // A row without offers only tells something and gets an empty answer. These are rows 0 and
        // 6, and C6_L07_V8 leads on by itself at just these two numbers, if lines and clips are
        // equally many. Moving a telling row therefore means changing the class as well. Otherwise
        // the first offer is the right one, and its name is the answer.
        var part = new C6_L07_V8
        {
            Problem = [.. asked.Select(a => new BigQuestion { _questionText = a.Lines, _questionAudio = Spoken(a.Lines), _answer = a.Offers.Length == 0 ? "" : a.Offers[0].Name })],
        };
        // Who buys stands now on the left, now on the right of the stall.
        static float Middle(int i) => i % 2 == 1 == i < 6 ? 300 : -190;
        // Middle gives 300 for odd rows below 6 and even ones from 6 on, otherwise -190, which
        // keeps the offers away from whoever stands on the page. The sides swap at 6 because that
        // row has no offers. Four places follow, 300 apart from -450 to 450 around the middle. If
        // the right one gets place 2, PlaceOf sends offers 0, 1, 2, 3 to 2, 0, 1, 3, so no place
        // is used twice. With the middle at 300 the right one then stands at 300 + 600 - 450 =
        // 450.
        Node[][] offers = [.. asked.Select((a, i) => a.Offers.Select((offer, n) => Offer(offer.Name, offer.Look, Middle(i) + PlaceOf(n, FewAtOnce.PlaceFor(i + 1, 4)) * 300 - 450)).ToArray())];
        // The others fill the places beside the right one.
        static int PlaceOf(int offer, int right) => offer == 0 ? right : offer <= right ? offer - 1 : offer;
        // The pages have the order of the questions, because UpdateQuestion shows the child with
        // the number of the question. ClickedRight looks for "right" directly in the page, so it
        // has to keep that name and level. It takes away the look of the first offer, which has
        // moved into somebody's hands by then. Take(1) lets a telling row, which has no offers,
        // pass without failing.
        var pictures = Group("QuizPanel", 0, 0, World.Width, World.Height, asked.Select((a, i) =>
        {
            var page = View(a.Where, 1.4f, i % 2 * 400 - 200, 40, a.There).With(Later("right", AsOne([new Sparkling(), .. offers[i].Take(1).Select(taken => Gone(taken["look"])), .. a.Then])));
            // The first page is visible at once, before any question has been told.
            return i == 0 ? page : Later(page);
        }));
        // Telling rows get an empty group too. Without it the groups would move up, and from the
        // second row on the buttons would belong to another question than the picture.
        var buttons = Group("ButtonPanel", 0, 0, World.Width, World.Height, offers.Select(of => Later(Group("offers", 0, 0, World.Width, World.Height, of))));
        // With each answer the hat of the first page comes nearer.
        Node[] saved = [AsOne(Plank(-860, 92, 200, 28), Pic("garden hat", -860, 190, 190)).With(0), .. Enumerable.Range(1, 10).Select(i => Named($"saved {i}", Pic(i % 2 == 0 ? "🌼" : "🌸", -860, -460 + i * 50, 100)).With(i))];
        // Ten flowers lead up to the hat on its shelf, from -410 to 40 in steps of 50, one for
        // each of the ten rows that ask something. With more or fewer questions the count and the
        // steps have to change. The last view is the end of the story, with the hat placed above
        // Mum's head.
        return WithCounter(On(Place.Market, Scene(part, [pictures, buttons, .. saved])), part, View(Place.Garden, 1.4f, 0, 40,
                Friend("mum", -60, Pose.Promise, .9f, -440).Feels(Feeling.Happy), Pic("garden hat", -60, 294, 480),
                Pip(-620, Pose.Clap), Friend("fox", 560, Pose.Laugh, 1.15f, -440)))
            .Ends("mum", "A garden on my head! Thank you, Pip!");

        // The clear shape makes the whole 296 by 520 a button, and with 300 between the offers,
        // neighbours don't overlap. "look" is moved by -x and 140 to undo the place of the button,
        // so the drawing functions can work in the coordinates of the page. The group's name is
        // compared with the answer in OnButtonClick, and the picture page finds "look" by its name
        // to take it away.
        Node Offer(string name, Func<float, Node> look, float x) => Group(name, x, -140, 296, 520,
            new Shape { Color = Color.Clear }, RightMark(296, 520), Group("look", -x, 140, 0, 0, look(x)), WrongSign(150)).Calls(part.OnButtonClick);

        // The necks are paths and count downwards, so their ends at -20 lie at height 20, hidden
        // behind the heads at 50. Everything is then scaled by .72 and moved by -310, -110. The
        // falling hats depend on that: the middle head comes to -380 * .72 - 310, about -584, and
        // the distance of 320 shrinks to about 230. Whoever changes the scale or the place must
        // work out these two numbers again, or the hats miss the heads.
        static Node Dragon() => AsOne(
            AsOne(new[] { "M -380 330 Q -700 200 -690 -20", "M -380 330 L -380 -60", "M -380 330 Q -60 200 -70 -20" }.Select(neck => Stroke(neck, 120, "#5FC77B", "#3F9E5C"))),
            Oval(-380, -360, 760, 420, "#5FC77B", "#3F9E5C"), Oval(-380, -400, 420, 330, "#FFF1B8", "#F2DB8A"), AsOne(SideBySide(3, 320).Select(x => DragonHead(x - 380, 50)))).Sized(.72f).At(-310, -110);
    }
}
