/*
 * Builds three playable scenes of a shop lesson, one node tree per call: V2 asks which stand sells
 * a thing, V3 which word fits a line, V9 which of three pictures is meant. Each method writes its
 * questions as a table, joins the rows to cards, pictures and backdrops by text or by position,
 * and hands the result to a part or to Kit.AskOnPages. The small static helpers only make scenery
 * and keep no state. Because the joins go by spelling and order, a changed word or an added row
 * has to be followed through every list of its method.
 */
using static Kestova.Camps.AskedCards;
using static Kestova.Camps.Worktops;

namespace Kestova.Camps;

// The milk is in every picture. Only Pip doesn't see it.
public sealed partial class C10_L20
{
    /// <summary>
    /// Each call makes a new node, so several pages can have a milk of their own. It is 150 big
    /// unless the caller says otherwise; the last page of V9 asks for 420, because there it is
    /// found at last.
    /// </summary>
    static Node Milk(float x, float y, float size = 150) => Pic("🥛", x, y, size).Floating();

    /// <summary>A shelf as high as the people before it, full of one thing. Something else may lie in its middle.</summary>
    static Node Full(Sprite goods, float x, Color colour, int columns = 3, Sprite? middle = null) => AsOne(
    [
        Scenic.Box(x, 40, columns * 220 + 40, 760, 20, "#B97B4B", "#94572B"),
        .. Enumerable.Range(0, 3).Select(row => Scenic.Box(x, 275 - row * 235, columns * 220, 215, 10, colour, colour.Darker(.08f))),
        .. InRows(columns * 3, columns, 215, 235, x, 35).Select((at, i) => Pic(middle is not null && i / columns == 1 ? middle : goods, at.X, at.Y, 195).Floating()),
    ]);

    /// <summary>
    /// Eight customers come to six stands, so dairy and frozen food are asked for twice. The first
    /// six customers follow the order of the places, and this must stay so: C10_L20_V2 lights the
    /// place with the number of the question, and its own list of names has the same order. The
    /// Place names must match that list, while Card is the word on the stand and may differ, as
    /// "ice" and "frozen food" do.
    /// </summary>
    public Node V2()
    {
        (string Place, string Card, Sprite[] Goods, string Then)[] places =
        [
            ("fish", "fish", ["🐟", "🦐", "🐟"], "It's fresh from the sea."),
            ("meat", "meat", ["🥩", "🍗", "🥩"], "Woof! That means thank you."),
            ("vegetable", "vegetables", ["🥦", "🥕", "🌽"], "Crunch! These vegetables are fresh."),
            ("dairy", "dairy", ["🧀", "🥛", "🧈"], "It's with the dairy food, next to the milk."),
            ("ice", "frozen food", [Frozen, "frozen peas", FishFingers], "It's frozen food, so put on your gloves!"),
            ("free", "free to taste", [Cubes, Cubes, Cubes], "Try some, it's free! But one each, Fox!"),
        ];
        // Who asks, and what the answer makes of them.
        static Node Customer(string who, Pose pose, float size, Sprite? holds = null) => Friend(who, -690, pose, size, -400, holds);
        // The ice is 330 big and the soup 250 at the same point, so the block surrounds the bowl.
        // What comes after the answer puts its ice at this very point too, without the soup, so
        // the picture doesn't jump when one replaces the other.
        Node frozen = AsOne(Customer("bear", Pose.Think, 1.25f), Pic("soup", -440, -250, 250).Floating(), Pic("🧊", -440, -250, 330).Lit((Color)"#FFFFFFB0").Floating());
        (Question Asked, string Card, Node Before, Node After)[] customers =
        [
            (Ask("Good morning! Where can I find something that swam?", "fish", "That never swam in its life."), "fish",
                Customer("🐧", Pose.Wave, 1.5f), AsOne(Customer("🐧", Pose.Cheer, 1.5f), Pic("🐟", -300, 100, 260).Floating().Moves(-690, 330, .1f, .6f))),
            (Ask("The dog would like some chicken.", "meat", "The dog shakes his head."), "meat", Customer("🐕", Pose.Beg, 1.7f).FacingRight(), Customer("🐕", Pose.Hold, 1.7f, "🍗")),
            (Ask("Rabbit wants something green.", "vegetables", "Green, please! And crunchy!"), "vegetables", Customer("rabbit", Pose.Beg, 1.35f), Customer("rabbit", Pose.Eat, 1.35f, "🥬").Round(1).FacingRight()),
            (Ask("Where can I find the cheese?", "dairy", "Cheese comes from milk. Look for the cow!"), "dairy", Customer("mouse", Pose.Ask, 1.7f), Customer("mouse", Pose.Hold, 1.7f, "🧀").Feels(Feeling.Happy)),
            (Ask("I need peas that go clack-clack.", "frozen food", "Those don't go clack."), "frozen food",
                Customer("panda", Pose.Listen, 1.3f), AsOne(Customer("panda", Pose.Hold, 1.3f, "frozen peas").Trembles(), Pic("❄️", -860, 330, 170).Floating().Comes(.1f), Pic("❄️", -480, 300, 150).Floating().Comes(.3f))),
            (Ask("I've got a fork but no money.", "free to taste", "You'd have to pay for that."), "free to taste", Customer("fox", Pose.Hold, 1.25f, "🍴").Feels(Feeling.Hungry), Customer("fox", Pose.Eat, 1.25f, Cubes).Round(1).FacingRight()),
            (Ask("Mum needs butter and a yoghurt.", "dairy", "Think of milk!"), "dairy", Customer("mum", Pose.Think, 1.2f), Customer("mum", Pose.Hold, 1.2f, Yoghurt)),
            (Ask("It was soup. Now it's a stone.", "frozen food", "Colder, colder!"), "frozen food", frozen,
                AsOne(Customer("bear", Pose.Mouth, 1.25f).Feels(Feeling.Surprised), Pic("🧊", -440, -250, 330).Floating(), Pic("💥", -440, -80, 260).Floating().Comes(.2f))),
        ];
        // Every other one comes from the other side.
        foreach (var (_, _, before, after) in customers.Where((_, i) => i % 2 == 1))
            foreach (var customer in new[] { before, after })
            {
                // A customer may be several pieces put together, so the actors are looked for
                // below it. This is the last word on where they look, also for the dog and the
                // fox, whose rows call FacingRight.
                foreach (var friend in customer.AllBelow<Actor>()) friend.FacesRight = false;
                // Added and not set, so that whatever belongs to the customer moves along: a bear
                // at -690 ends at 680, and the ice beside him goes from -440 to 930. Before and
                // after must move by the same amount, or the customer would leap at the right
                // answer.
                customer.Position += new System.Numerics.Vector2(1370, 0);
            }
        // Cards and stands both come from the places and so share their index, which the code
        // below relies on. The problems follow the customers instead, so a question finds its card
        // only by the word: the answer given to Ask must be spelled like a Card. Colours start
        // again from the first when there are more stands than colours.
        var part = new C10_L20_V2
        {
            problems = [.. customers.Select(c => c.Asked)],
            cards = [.. places.Select(p => new Card { _identifier = p.Card, _rightdescription = p.Then, _rightaudio = Spoken(p.Then) })],
            cardTransList = [.. places.Select((p, i) => Stand(p.Card, p.Goods, Scenic.Strong[i % Scenic.Strong.Length]))],
        };
        // These are the very nodes that the part holds, not copies, so the part has to be filled
        // before this line. What is later added to a stand or done to it is seen in the scene as
        // well.
        var stands = Group("stands", 0, 0, 0, 0, [new StandsAcross(), .. part.cardTransList]);
        // Each customer's happy end is hung on the right mark of the stand that serves them. A
        // stand asked for twice gets two, and Waits names the customer each belongs to. A Card
        // that no place has would give the index -1 and fail here, while the scene is built.
        foreach (var (_, card, before, after) in customers)
            part.cardTransList[Array.FindIndex(places, p => p.Card == card)]["right"].Add(new ComesAlive { Waits = before, Does = Later(after), Stays = false });
        // The group of places must come first, since C10_L20_V2 looks for its lights in the first
        // child. The eight backdrops go with the eight customers by position, and Zip silently
        // drops a customer without one. Each entry of now lists three stands by their index, and
        // the right one has to be among them: question 3 wants dairy, index 3, and gets "3,2,1";
        // question 7 wants frozen food, index 4, and gets "1,4,0".
        return On(Place.Shop, Scene(part,
        [
            Group("places", 0, 0, 0, 0, places.Select(p => Group(p.Place, 0, 0, 0, 0, Later(Group("light", 0, 0, 0, 0))))),
            // They stand where their food comes from.
            WithEachQuestion(customers.Zip<(Question Asked, string Card, Node Before, Node After), Backdrop, Node>(
                [new(Place.Beach), new(Place.Shop), new(Place.Garden), new(Place.Farm), new(Place.Snow, Mood.Snow), new(Place.Party), new(Place.Farm, Mood.Evening), new(Place.Snow, Mood.Night)],
                (c, world) => View(world, world.Place is Place.Farm or Place.Snow ? 1.6f : 1.2f, 0, 60, c.Before, c.After))),
            AsOne(SideBySide(16, 122).Select((x, i) => Flat("stripe", x, 485, 123, 160, i % 2 == 0 ? "#EF7C80" : "#FFF6EE", 0))),
            Scenic.Box(0, 396, 1960, 26, 0, "#C98E5C"),
            // Up there nobody drives them away.
            Pic("🐈", 400, 455, 130).Floating().Strolls(-100, new C10_L20_V2_Move(), 6),
            Friend("snail", -250, size: .45f, y: 412).Floating().Strolls(-130, new C10_L20_V2_Move_1()),
            stands,
            AsOne(new AFewAtATime { things = part.cardTransList, from = -170, step = 440, now = ["0,1,2", "3,1,5", "4,0,2", "3,2,1", "5,0,4", "1,5,3", "4,2,3", "1,4,0"] }),
        ]));
    }

    /// <summary>A stand with its sign, heaped with all that it sells.</summary>
    static Node Stand(string word, Sprite[] goods, Color colour) => Group(word, 0, -45, 410, 760,
        new Shape { Color = Color.Clear },
        AsOne(new[] { -180, 180 }.Select(post => Scenic.Box(post, 40, 26, 560, 8, "#E0A86C", "#A9704A"))),
        AsOne(SideBySide(5, 82).Select((x, i) => Scenic.Cut("M -40 0 H 40 Q 40 62 0 68 Q -40 62 -40 0 Z", 4, i % 2 == 0 ? colour.Lighter(.25f) : Color.White).At(x, 200))),
        Scenic.Box(0, 265, 410, 130, 26, "#FFF8E8", "#F3DFBC").Edged(8, colour), Text(word, 60, 0, 265, 385, weight: 800),
        // Three of them, two on top of those, and one more.
        AsOne(new[] { (0f, 120f), (-62, 28), (62, 28), (-122, -68), (0, -68), (122, -68) }.Select((at, i) => Pic(goods[i % 3], at.Item1, at.Item2, 165).Floating())),
        Scenic.Box(0, -265, 390, 230, 22, colour.Lighter(.15f), colour.Darker(.12f)), AsOne(new[] { -130, 0, 130 }.Select(x => Scenic.Box(x, -265, 62, 228, 4, "#FFFFFFB0"))), Scenic.Box(0, -148, 424, 40, 14, Color.White, "#DDE6F3"),
        RightMark(410, 760), WrongSign(220));

    /// <summary>
    /// The top is 880 wide and the body 820, so it juts out by 30 on either side. Both sit right of
    /// the middle, at 60, and what lies on the counter or hangs from it uses the same x.
    /// </summary>
    static Node Counter(Color color) => AsOne(Scenic.Box(60, -250, 820, 260, 24, color, color.Darker(.16f)), Scenic.Box(60, -125, 880, 44, 14, Color.White, "#DDE6F3"));

    // A small picture at the edge of a word.
    static Node Badge(Sprite picture, float x) => AsOne(Scenic.Oval(x, 0, 180, 180, "#FFFFFF", "#F3E6D0"), Pic(picture, x, 0, 150).Floating());

    /// <summary>
    /// Seven lines, each with three words to choose from. Unlike V2 and V9 it needs no part of its
    /// own: the pages say everything, and Kit.AskOnPages turns them into the scene.
    /// </summary>
    public Node V3()
    {
        // These three change once the answer is found. They are made ahead because the page and
        // the Instead must name the same node; a second Friend with the same values would be
        // another one, and the first would not be replaced.
        Node pip = Friend("pip", -560, Pose.Think, 1.3f), bear = Friend("bear", -560, Pose.Hold, 1.05f, holds: Frozen), fox = Friend("fox", -560, Pose.Beg, 1.05f);
        // Each row has the line, the right word, the three words on offer, the page seen while
        // asking, and then what joins it after the answer. The right word must be among the three,
        // letter for letter, and its position changes from row to row so that it can't be guessed
        // by place.
        QuestionPage[] asked =
        [
            Reads("It has a hundred shelves and a car park.", "supermarket", ["checkout", "supermarket", "dairy"],
                Page(Place.Street, Pic("🚶🏻‍♂️", 300, -180, 300).Strolls(-300, new C10_L20_V3_Move(), 9), pip, Milk(400, -290)),
                new Instead { of = pip }, Front(-300), Friend("pip", -640, Pose.Run, 1.3f).FacingRight().Walks(-330, .1f)),
            Reads("We push the trolley through it, shelves left and right.", "aisle", ["fresh", "frozen food", "aisle"],
                Page(Place.Shop, Friend("panda", -300, Pose.Hold, .5f, -215, "🛍️").Strolls(100, new C10_L20_V3_Move_1()), AsOne(Trolley(-430))),
                Pic(Aisle, 30, 0, 620), Friend("snail", 30, size: .8f)),
            Reads("Milk, butter, cheese: what's the shelf called?", "dairy", ["dairy", "fresh", "aisle"],
                Page(Place.Farm, Friend(Cow, -690, Pose.Point, 1.05f)),
                Full("🧀", 90, "#FFF1C9", columns: 2), Friend("mouse", -320, Pose.Cheer, 1.05f)),
            Reads("A pizza as hard as a plate!", "frozen food", ["free of charge", "checkout", "frozen food"],
                Page(new Backdrop(Place.Snow, Mood.Snow), bear, Milk(330, -290)),
                new Instead { of = bear }, Friend("bear", -560, Pose.Mouth, 1.05f).Feels(Feeling.Surprised), Pic("🦷", -330, 60, 150).Moves(-160, -300, .2f, .7f), Pic(Frozen, 60, -60, 540)),
            Reads("They picked it this morning, and it's still wet.", "fresh", ["fresh", "frozen food", "dairy"],
                Page(Place.Garden, Friend("rabbit", -580, Pose.Carry, 1.3f, holds: "🥬"), Milk(380, -290)),
                Pic(Fresh, 60, -80, 560), Friend("snail", 80, size: .7f, y: 155).Meant()),
            Reads("You may eat it, and you don't pay.", "free of charge", ["checkout", "free of charge", "aisle"],
                Page(Place.Party, fox, AsOne(Counter("#F2C77E"), Pic(Cubes, 60, 50, 560), PriceTag("$0", 60, -255, 250)).At(-90, -70).Sized(.8f)),
                new Instead { of = fox }, Friend("fox", -560, Pose.Eat, 1.05f, holds: Cubes).Round(.9f).Feels(Feeling.Yummy)),
            Reads("Beep, beep, beep! Here we pay.", "checkout", ["supermarket", "dairy", "checkout"],
                Page(new Backdrop(Place.Shop, Mood.Evening), Friend("pip", -620, Pose.Stand, 1.3f)),
                Friend(Hen, -90, Pose.Wave, 1.2f, -190).Floating().Meant(), Pic(Checkout, 10, -80, 620)),
        ];
        // Who can't read yet sees what the words mean.
        foreach (var word in asked.SelectMany(a => a.Spots).Where(board => Array.Exists(Words, w => w.Text == board.Name))) word.Add(Badge(PictureOf(word.Name), -word.Width / 2 - 74));
        // By now every offered word found in Words has its picture; others stay plain. The badge
        // is centred 74 beyond the word's left edge and is 180 wide, so it overlaps the word by
        // 16: on a word 400 wide, the edge is at -200, the centre at -274 and the badge's right
        // rim at -184.
        return Kit.AskOnPages(Place.Street, "mum", asked);
    }

    /// <summary>
    /// Ten words, and each is the answer once. Every word and its picture are named here a single
    /// time, and the pages and the first display both draw on them.
    /// </summary>
    public Node V9()
    {
        (string, Sprite) trolley = ("trolley", "🛒"), list = ("list", "📝"), market = ("supermarket", Market), dairy = ("dairy", Dairy), aisle = ("aisle", Aisle), free = ("free of charge", Cubes),
            frozen = ("frozen food", Frozen), checkout = ("checkout", Checkout), fresh = ("fresh", Fresh), bag = ("bag", "🛍️");
        // Made before everything else because the quiz, the pictures shown at the start and the
        // closing page must all get this same object.
        var part = new C10_L20_V9();
        // Three things stand where somebody asks, and the right one leads to the real place.
        static QuestionPage Leads(Backdrop place, string line, string answer, string reply, Node customer, (string Name, Sprite Look)[] things, Node real)
        {
            // Indoors they lie side by side on a long table, and outside on the ground.
            var isOutside = place.Place is Place.Street or Place.Farm or Place.Garden or Place.Snow;
            // Outdoors things stand lower and larger. Indoors they rest on the table: -45 less
            // half of 390 is -240, just below the table's top at -262 + 32 = -230. A place missing
            // from the list above counts as indoors and gets a table, so a new outdoor place has
            // to be added there.
            var (y, size) = isOutside ? (-150f, 480f) : (-45, 390);
            // The three positions go with the three things, and a fourth thing would be dropped by
            // Zip. Only the thing whose name equals the answer becomes the Spot; if none does, the
            // page has no right choice. The table reaches from -350 to 890, so it carries all
            // three, and outdoors its place in the list is null.
            return new QuestionPage(line, answer, View(place, isOutside ? 1.7f : 1.35f, 0, 50,
            [
                customer,
                isOutside ? null : AsOne(AsOne(new[] { -250, 790 }.Select(leg => Scenic.Box(leg, -360, 60, 170, 12, "#C98E5C", "#94572B"))), Scenic.Box(270, -262, 1240, 64, 20, "#F0BE84", "#C98E5C")),
                .. things.Zip([-140f, 270, 680], (thing, x) => thing.Name == answer ? Spot(thing.Name, thing.Look, x, y, size) : Other(thing.Name, thing.Look, x, y, size)),
            ]), reply).Then(real);
        }
        // The small ones are drawn at 1.6 and the rest at 1.25. Hen and Penguin can stand in this
        // pattern only as long as they are constants.
        static Node Asks(string who, Pose pose, Sprite? holds = null) => Friend(who, -620, pose, who is "pip" or Hen or Penguin ? 1.6f : 1.25f, -410, holds);
        // The same framing for most of the real places. Pieces may be given one by one or as a
        // list, which the first page needs, because a trolley is several pieces and has to be
        // spread.
        static Node Real(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.3f, 0, 40, there);
        // The answer must be the text of the pair and not the name of its variable: market is
        // "supermarket", free is "free of charge", frozen is "frozen food". Each page then gives
        // the reply, who asks, the three things in their order from left to right, and the place
        // that is shown afterwards.
        QuestionPage[] pages =
        [
            Leads(new(Place.Street), "It has four wheels, and one always goes left.", "trolley", "Eek, eek, eek!", Asks("pip", Pose.Think), [list, trolley, bag],
                Real(new(Place.Shop), [ShelfWall(560, "🥫", "🍯"), .. Trolley(60, Pose.Push, Feeling.Effort)])),
            Leads(new(Place.Kitchen), "I only wrote one word on it: milk.", "list", "The shortest one in the world.", Asks("mum", Pose.Write), [list, fresh, checkout],
                Real(new(Place.Kitchen), Friend("mum", -560, Pose.Point, 1.2f, -400).FacingRight(), Scenic.Box(60, -20, 250, 190, 12, "#FFF6C4", "#FFE07A").Turned(-5),
                    Text("milk", 92, 60, -20, 240, weight: 800).Turned(-5), Friend("pip", 520, Pose.UseATelescope, 1.4f, -400))),
            Leads(new(Place.Street, Mood.Evening), "Bread, shoes, fish and lamps under one roof!", "supermarket", "A supermarket has everything. Where's the bed?", Asks("bear", Pose.Carry, "🛍️"), [frozen, dairy, market],
                Page(Place.Street, Front(-420), Friend("bear", -480, Pose.Shrug, 1.2f, -400).Feels(Feeling.Tired), Pic("🛏️", 420, -170, 560))),
            Leads(new(Place.Farm), "Where can I find butter? On which shelf?", "dairy", "Butter lives between the cheeses.", Asks(Cow, Pose.Stand), [fresh, dairy, frozen],
                Real(new(Place.Shop), Full("🧀", 300, "#FFF1C9", columns: 4, middle: "🧈"), Friend(Cow, -520, Pose.Point, 1.25f, -400).FacingRight())),
            Leads(new(Place.Shop, Mood.Evening), "It runs between the shelves, and Snail sleeps in it.", "aisle", "Now there's a traffic jam.", Asks("panda", Pose.Shrug), [aisle, market, free],
                Real(new(Place.Shop, Mood.Evening), ShelfWall(-640, "🥫", "🍯"), ShelfWall(640, "🍪", "🧃"), Friend("snail", 0, size: 1.5f), Pic("💤", 230, 260, 230).Floating(), Friend("panda", -600, Pose.Head, 1.05f, -400), Pic("🛒", 560, -190, 460))),
            Leads(new(Place.Party), "Try some! You don't need a cent.", "free of charge", "Free of charge, but not a free lunch, Fox!", Asks("fox", Pose.Beg), [checkout, bag, free],
                Department(new(Place.Party), Counter("#F2C77E"), Pic(Cubes, 60, 40, 600), PriceTag("$0", 60, -255, 230), Friend("fox", -560, Pose.Eat, 1.2f, -400, Cubes).Round(1).FacingRight().Feels(Feeling.Yummy))),
            Leads(new(Place.Snow, Mood.Night), "Put on a scarf before you open this door.", "frozen food", "The frozen food says: shut the door!", Asks(Penguin, Pose.Wave), [fresh, frozen, dairy],
                Department(new(Place.Snow, Mood.Night), Full(Frozen, 300, "#CFE8FF", columns: 4), Friend(Penguin, -520, Pose.Cheer, 1.4f, -400), Pic("❄️", -130, 330, 190).Floating().Turns(180, 0, 3))),
            Leads(new(Place.Shop), "Everything goes beep here, even Pip.", "checkout", "The checkout lady says: one chick, please.", Asks(Hen, Pose.Wave), [checkout, aisle, list],
                Real(new(Place.Shop), Friend(Hen, 560, Pose.Wave, 1.4f, -330), Scenic.Box(60, -300, 1100, 260, 24, "#8FA3BC", "#6F84A3"),
                    Scenic.Box(60, -160, 1140, 50, 16, "#3A4662", "#252F47"), Friend("🐥", -200, Pose.Cheer, 1.2f, -135).Floating().Moves(130, -135, .2f, 1.6f),
                    Says("Beep!", -200, 380))),
            Leads(new(Place.Garden), "The lettuce was in the garden an hour ago.", "fresh", "It still has a snail on it. Sorry, Snail!", Asks("rabbit", Pose.Beg), [free, frozen, fresh],
                Real(new(Place.Garden), Pic(Fresh, 260, -40, 820), Friend("snail", 300, size: .9f, y: 230).Meant(), Friend("rabbit", -520, Pose.Cheer, 1.2f, -400))),
            Leads(new(Place.Street, Mood.Night), "It carries everything home and has two handles.", "bag", "And look what's in it: the milk!", Asks("pip", Pose.Shrug), [trolley, bag, market],
                Real(new(Place.Kitchen, Mood.Evening), Milk(250, 40, 420).Moves(250, 130, .2f, .5f), Pic("🛍️", 260, -130, 720), Friend("pip", -460, Pose.Cheer, 1.4f, -400))),
        ];
        // The pages are complete at this point; only putting them together as a quiz happens on
        // behalf of the part.
        var quiz = By(part, () => Kit.AskOnPages(Place.Shop, "mum", pages));
        // Before it begins, everything is laid out once.
        part.images = [.. new[] { trolley, list, market, dairy, aisle, free, frozen, checkout, fresh, bag }.Zip(InRows(10, 5, 350, 360, 0, 60), (thing, at) => Later(Pic(thing.Item2, at.X, at.Y, 300)))];
        // The pictures start out hidden, in two rows of five, and the part only calls Show on
        // them, so they must hang in the scene too. With .05 seconds for each of the ten, the
        // questions begin after about half a second. If images were left empty, they would begin
        // at once.
        quiz.Add(AsOne(part.images)).Lowered = true;
        // The quiz and its part go in together, followed by the closing page. There Pip holds the
        // milk that everybody has been looking for, and the last line depends on that picture.
        return WithCounter(quiz, part, Page(Place.Kitchen,
                Friend("mum", -420, Pose.Hug, 1.05f),
                Friend("pip", 0, Pose.Hold, 1.3f, holds: "🥛").Feels(Feeling.Proud),
                Friend(Cow, 520, Pose.Cheer, 1)))
            .Ends("pip", "Here's the milk! It was behind me all day.");
    }
}
