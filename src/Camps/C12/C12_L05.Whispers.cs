/*
 * Builds picture scenes about wishes that get misheard on their way from friend to friend, with a
 * snake turning up in nearly all of the exercises. Each public method returns one finished
 * exercise as a Node: it prepares its pictures, sets them into pages or sentences, and hands these
 * with a behaviour object to a shared scene builder. The static helpers make new nodes on each
 * call and keep nothing, so the exercises share no state and can be built in any order. Within V5,
 * V8 and V9 order does matter, because their last steps work on what the builder has already made
 * or filled.
 */
using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Whatever was asked for, the snake comes with it.
public sealed partial class C12_L05
{
    /// <summary>
    /// With nothing to wear this is a plain Friend; with a sprite, snake and hat are joined so that
    /// they move as one. The hat's offsets grow with size, which keeps it on her head: at x 470, y
    /// -400 and size 1.4 it lands at 456, 153 and is 266 large.
    /// </summary>
    static Node Snake(float x, Pose pose = Pose.Stand, float size = 1, float y = -330, Sprite? wears = null) => wears is null ? Friend("🐍", x, pose, size, y)
        : AsOne(Friend("🐍", x, pose, size, y), Pic(wears, x - 10 * size, y + 395 * size, 190 * size).Floating());

    /// <summary>
    /// The angle comes from the index and not from chance, so the heap looks the same each time. It
    /// stays between 0 and -59 degrees: sticks 0 to 4 are turned by 0, -37, -14, -51 and -28.
    /// </summary>
    static Node Sticks(float x, float y, int count = 10) => AsOne(InRows(count, 5, 70, 60, x, y).Select((at, i) => Pic(Stick, at.X, at.Y, 300).Turned(-(i * 37 % 60)).Floating()));

    // She holds on by her tail.
    static Node Flying(float x, float y) => Group("snake", x, y, 0, 0,
        Pic("🎈", 281, 263, 440).Floating(), Friend("🐍", 0, Pose.Cheer, 1.2f, -200).Turned(50), Oval(154, 84, 76, 44, "#6FB4FF", "#2F7FDD").Turned(-30));

    /// <summary>
    /// Six questions, each with a picture to search. A page's second argument is the name of the
    /// Spot that answers it, so the two strings must be changed together; things that are merely in
    /// the way are mostly made with Other. A Spot can carry a further view, which shows what comes
    /// of the answer.
    /// </summary>
    public Node V2()
    {
        // These stand in the opening pictures, each in a single view. The views that follow an
        // answer make a new Friend in another pose and leave these nodes alone.
        Node pip = Friend("pip", -620, Pose.Ask, 1.3f, -400), mouse = Friend("mouse", 620, Pose.Beg, 1.8f, -400), snail = Friend("snail", -720, Pose.Stand, 1.6f, -380).Feels(Feeling.Tired),
            panda = Friend("panda", -560, Pose.Think, 1.35f, -400), jun = Friend("jun", -560, Pose.PointUp, 1.3f, -400), snake = Snake(60, size: .9f, y: -390);
        // The array is typed so that the short new(...) entries have a type before Select runs
        // over them; a bare collection expression could not be the source of Select. Every page
        // then passes through CoveredByItsAnswer. In Panda's heap, i % 3 gives the column and i /
        // 3 the row, so 18 sticks make six rows of three, each row 95 higher and 12 further right:
        // the last one lies at 630, 165.
        return By(new FindQuizJS(), () => AskOnPages(Place.Party, "mei", [.. new QuestionPage[]
        {
            new("What did Pip really ask for?", "cake",
                View(Place.Garden, 1.3f, Mood.Day, pip,
                    Spot("cake", "🍰", -110, -190, 380, _ => View(Place.Party, 1.6f, Mood.Day, Friend("pip", -440, Pose.Eat, 1.45f, -400, "🍰"), Pic("🍰", 360, -60, 760))),
                    Spot("snake", 290, -130, 400, 460, Snake(290, size: 1.1f)), Other("stick", Stick, 780, -180, 320)),
                "She asked for cake.") { Wrong = "Her own words had something sweet in them." },
            new("What did Bear tell Fox to bring?", "snake",
                View(Place.Meadow, 1.5f, Mood.Evening, Together("bear", Pose.Whisper, "fox", 560, 1.2f, -400), Bee(300, 330, 200),
                    Other("cake", "🍰", -720, -190, 360),
                    Spot("snake", -330, -130, 400, 460, Snake(-330, size: 1.1f), View(Place.Garden, 1.7f, Mood.Day, Snake(-60, Pose.Cheer, 1.9f, -390), Says("Me?", 480, 300, 430))),
                    Other("balloon", "🎈", 30, -170, 360)),
                "He heard \"snake\".") { Wrong = "It goes \"ssss\"!" },
            new("Fox told Panda to bring a snake and something else. What?", "stick",
                View(Place.Forest, 1.2f, Mood.Day, panda, Snake(-250, size: .8f, y: -380), Table(470, -410, 980, 190),
                    Other("juice", "🧃", 130, -85, 300),
                    Spot("stick", Stick, 460, -90, 330,
                        _ => View(Place.Forest, 1.6f, Mood.Day, Friend("panda", -360, Pose.Cheer, 1.4f, -400),
                            AsOne(Enumerable.Range(0, 18).Select(i => Pic(Stick, 380 + (i % 3 - 1) * 190 + i / 3 * 12, -310 + i / 3 * 95, 430).Turned(i * 37 % 50 - 25).Floating())))),
                    Other("cake", "🍰", 780, -100, 280)),
                "He passed on sticks, too.") { Wrong = "Dogs love to carry it." },
            new("Mouse said that she was thirsty. What does she need?", "juice",
                View(Place.Kitchen, 1.8f, Mood.Day, mouse, Table(-330, -410, 1120, 190),
                    Other("cheese", "🧀", -700, -75, 340),
                    Other("candle", "🕯️", 40, -60, 340),
                    Spot("juice", "🧃", -330, -60, 350, _ => View(Place.Kitchen, 1.6f, Mood.Day, Friend("mouse", -360, Pose.Drink, 2, -400, "🥤").Round(.7f), Pic("🧃", 400, -60, 760)))),
                "She drank it in one go.") { Wrong = "She can't eat that." },
            new("Snail said that she was tired after the long walk. What does she need?", "bed",
                View(Place.Bedroom, 1.5f, Mood.Night, snail,
                    Spot("bed", "🛏️", -170, -110, 560, _ => View(Place.Bedroom, 1.5f, Mood.Night, Friend("snail", -40, Pose.Stand, 2, -250).Feels(Feeling.Asleep).Floating(), Duvet(0, -230, 1100, 360, Color.Blue), Pic("💤", 520, 300, 300).Floating())),
                    Other("drum", "🥁", 350, -190, 360),
                    Other("shoes", "👟", 740, -220, 340)).Bare(Furnishing.Bed),
                "She's asleep already.") { Wrong = "Where do you go when you yawn?" },
            new("Jun said that it was round, and now it's gone with the wind.", "balloon",
                View(Place.Hills, 1.4f, Mood.Day, jun, snake,
                    Other("ball", "🏀", 390, -230, 300),
                    Spot("balloon", "🎈", 300, 260, 380,
                        _ => View(Place.Hills, 1.3f, Mood.Evening, Friend("jun", -560, Pose.Wave, 1.2f, -400),
                            Flying(200, 0).Bobs(40, 40, .1f, 1))),
                    Other("kite", "🪁", 770, -230, 300)),
                "Goodbye, balloon! Goodbye, snake!") { Wrong = "Look up, not down!" },
        }.Select(asked => asked.CoveredByItsAnswer())]));
    }

    /// <summary>
    /// Six riddles, answered with a word on the board. What comes after the page view in each Clue
    /// is what happens once the riddle is solved, and the numbers in Comes, Moves and Leaves set
    /// its timing.
    /// </summary>
    public Node V5()
    {
        // Puts the hint right after the riddle, where it is easy to compare with it, and hands the
        // rest to Riddle in that method's own order. The with expression copies the page and
        // changes only Wrong. Mind the order of the strings: all five have the same type, so the
        // compiler won't notice a swap.
        static QuestionPage Clue(string line, string hint, string word, string others, string told, Node page, params IReadOnlyList<IPiece?> happens) =>
            AnswerOnBoard.Riddle(line, word, others, told, page, happens) with { Wrong = hint };
        // Jun, dog and panda have names because each is needed twice: in the page's view, and in
        // the Instead that puts other pieces in its place. Both must get the same node; a second
        // Friend with equal values would not be the one in the picture. The dog is joined with his
        // thought, so the two are replaced together.
        Node jun = Friend("jun", -200, Pose.Hold, 1.4f, -420, "plain-bowl"), dog = AsOne(Friend("🐕", -60, Pose.Beg, 1.4f, -390), Thinks(Stick, 270, 270, 460)), panda = Friend("panda", -60, Pose.Hold, 1.35f, -410, "🍐"),
            last = Friend("fox", 290, Pose.Listen, 1.05f, -390);
        // The six answers also serve as each other's wrong choices, and each word does so exactly
        // twice; "reply", for one, stands beside "pass it on" and "mishear". A changed answer must
        // therefore be changed in two other riddles as well. In the whispering riddle the cake's
        // Leaves and the snake's Comes share the time 1.4, so that one turns into the other.
        var scene = By(new C12_L05_V5_quiz(), () => AskOnPages(Place.Zoo, "🦜",
            Clue("I say \"hello\", and it says \"hello\". What does it do?", "It never says anything new.", "repeat", "ask for, mishear", "Hello! Hello!",
                View(Place.Zoo, 1.3f, Mood.Day, Friend("pip", -620, Pose.Wave, 1.2f, -400), Friend("🦜", 60, Pose.Stand, 1.4f, -390)),
                Says("Hello!", -130, 390, 400).Comes(.1f), Says("Hello!", 290, 330, 400).Comes(.6f)),
            Clue("Whisper it to your neighbour, who whispers it to his.", "One ear after the other!", "pass it on", "stick, reply", "Psst! Psst! Cake! … Snake!",
                View(Place.Garden, 1.5f, Mood.Evening, Together("pip", Pose.Whisper, "rabbit", -560, 1.05f, -390), Friend("bear", -100, Pose.Listen, 1.05f, -390), last),
                Pic("🍰", -560, 400, 200).Floating().Moves(200, 400, .2f, 1.2f).Leaves(1.4f), Pic("🐍", 200, 380, 260).Floating().Comes(1.4f)),
            Clue("You write to me, and I write back. What's that?", "It comes in an envelope, too.", "reply", "stick, repeat", "Thank you for your letter.",
                View(Place.Street, 1.3f, Mood.Day, Friend("mei", -560, Pose.Write, 1.25f, -400), Pic("📮", 230, -130, 500)),
                Pic("💌", 230, 60, 260).Floating().Moves(-330, 200, .2f, 1), Pic("❤️", -130, 330, 170).Floating().Comes(1)),
            Clue("I said \"bear\", and he brought a pear!", "Even good ears do it sometimes.", "mishear", "reply, pass it on", "What a juicy bear!",
                View(Place.Market, 1.4f, Mood.Day, Friend("fox", -640, Pose.Shrug, 1.25f, -410), panda),
                new Instead { of = panda }, Friend("bear", 340, Pose.Eat, 1.1f, -410, "🍐").Comes(.1f), Friend("panda", -120, Pose.Laugh, 1.25f, -410)),
            Clue("Jun's bowl is empty, and he says \"please\".", "Look at his hands!", "ask for", "pass it on, mishear", "More soup, please!",
                View(Place.Kitchen, 1.6f, Mood.Day, jun), new Instead { of = jun }, Pic("🍲", 130, -120, 720).Comes(.1f), Friend("jun", -500, Pose.Cheer, 1.3f, -420)),
            Clue("He told me to bring one for the dog.", "You find it under a tree.", "stick", "repeat, ask for", "Good dog! And here comes the snake, too!",
                View(Place.Park, 1.3f, Mood.Day, Friend("pip", -680, Pose.Think, 1.2f, -400).FacingRight(), dog),
                new Instead { of = dog }, Friend("🐕", 0, Pose.Hold, 1.4f, -390, Stick), Pic("🐍", -60, 160, 290).Floating().Comes(.4f))));
        // This has to wait until the scene is built, because it searches the finished tree. It
        // goes from each label to its parent and keeps only parents named "sign", so other text on
        // the pages gets no picture. A sign under another name would be passed over without an
        // error.
        scene.AllBelow<Label>().Select(word => word.Node.Parent!).Where(sign => sign.Name == "sign").Pictured(Seen);
        return scene;
    }

    // Snail is the waiter. Whatever was asked for, she hears something that sounds like it, and it comes on the tray on her back.
    static Node Waiter(float x, float y, float size, Sprite brings, float large = 300)
    {
        // The sign of x says on which half of the picture Snail stands, and so which way the tray
        // is shifted: outwards, away from the middle. At x 0 the sign is 0 and the tray stays
        // centred on her.
        var (side, top) = (MathF.Sign(x), y + 238 * size);
        // All offsets scale with Snail, while large sets only what she carries. At x 620, y -150,
        // size 1.3 and large 340 the tray lies at 659, 159.4, and the picture is raised by .46 of
        // its size to 315.8. At x -600 and size 1.2 the tray moves the other way, to -636.
        return AsOne(Friend("snail", x, Pose.Stand, size, y), Oval(x + side * 30 * size, top, 190 * size, 34 * size, "#F3F6FB", "#A9B4C8"), Pic(brings, x + side * 30 * size, top + large * .46f, large).Floating());
    }

    /// <summary>
    /// Runs in two rounds over the same list of wishes: first all of them are told, then each is
    /// met again with Snail's mistake, and the two right things have to be brought. Every name in a
    /// wish, right or wrong, must also be in things, which is the stock for the whole exercise.
    /// </summary>
    public Node V7()
    {
        (string Name, Sprite? Picture)[] things =
        [
            ("carrot", "🥕"), ("spoon", "🥄"), ("honey", "🍯"), ("cheese", "🧀"), ("candle", "🕯️"), ("stick", Stick), ("bun", Bun), ("hat", "👒"), ("leaf", "🌿"),
        ];
        // First throws if the name isn't in things, so a misspelt first wish shows up as soon as
        // the scene is built, not during play.
        Sprite Look(string name) => things.First(t => t.Name == name).Picture!;
        // Sets two pictures side by side around x. The centres are 1.16 sizes apart, which leaves
        // a gap of .16 between pictures of equal width: around 200 at size 300 they stand at 26
        // and 374.
        static Node Both(float x, float y, Sprite one, Sprite other, float size = 300) => AsOne(Pic(one, x - size * .58f, y, size).Floating(), Pic(other, x + size * .58f, y, size).Floating());
        // One looks down a little, since things lie in front of everybody's feet.
        static Node Low(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.45f, 0, 210, with);
        // Each has a place of its own: what is wished for there, who waits, what Snail brings, and what comes of it.
        Wish[] wishes =
        [
            new("Rabbit asked for a carrot and a spoon.", "A parrot? No! Rabbit asked for a carrot and a spoon.", "Rabbit said that it was the best carrot ever.", "carrot", "spoon", ["honey", "hat"],
                View(Place.Garden, 1.4f, Mood.Day, Friend("rabbit", -560, Pose.Explain, 1.25f, -410), Pic("💭", 200, 130, 900).Floating(), Both(200, 170, "🥕", "🥄")),
                View(Place.Garden, 1.2f, Mood.Day, Friend("rabbit", -560, Pose.Shrug, 1.15f, -330), Waiter(620, -150, 1.3f, "🦜", 340), TableEdge(-140, "#FFF3D6")),
                new(-150, -20), new(180, -20),
                View(Place.Garden, 1.5f, Mood.Day, Pic("🥕", 330, 0, 860).Floating(), Friend("rabbit", -400, Pose.Hold, 1.25f, -410, "🥄").Feels(Feeling.Yummy))),
            new("Bear asked for honey and a spoon.", "Money? No! Bear asked for honey and a spoon.", "The bee said that it was her honey!", "honey", "spoon", ["cheese", "leaf"],
                View(Place.Forest, 1.6f, Mood.Evening, Box(-330, -170, 60, 480, 20, "#9A6844"), Panel("menu", -330, 150, 820, 440, "#C98E5C", Box(0, 0, 760, 380, 24, "#FFF6DF")), Both(-330, 150, "🍯", "🥄"), Friend("bear", 480, Pose.Point, 1.5f, -420)),
                View(Place.Forest, 1.4f, Mood.Evening, Friend("bear", 580, Pose.Head, 1.3f, -330), Waiter(-600, -150, 1.2f, "💰", 270), TableEdge(-140, "#B97B4B")),
                new(-190, -20), new(140, -20),
                View(Place.Forest, 1.6f, Mood.Evening, Pic("🍯", 330, -90, 660), Friend("bear", -330, Pose.Eat, 1.4f, -410, "🥄"), Bee(700, 330, 260))),
            new("Mouse asked for cheese and a candle.", "Bees? No! Mouse asked for cheese and a candle.", "Mouse said that it was her birthday, too!", "cheese", "candle", ["carrot", "bun"],
                View(Place.Kitchen, 1.4f, Mood.Evening, Furniture("open fridge", 300, -272, 1.35f), Pic("🧀", 300, 128, 250).Floating(), Pic("🕯️", 300, -110, 250).Floating(), Friend("mouse", -420, Pose.Point, 1.9f, -410).FacingRight()),
                View(Place.Kitchen, 1.3f, Mood.Day, TableEdge(-140, "#BFE3F5"), Friend("mouse", 0, Pose.Shelter, 1.2f, -160), Waiter(-620, -160, 1.1f, "🐝", 240), Bee(-300, 330, 200), Bee(330, 360, 170)),
                new(320, -20), new(640, -20),
                View(Place.Kitchen, 1.4f, Mood.Evening, Friend("mouse", -440, Pose.Clap, 1.9f, -410), Pic("🧀", 330, -130, 620), Pic("🕯️", 260, 260, 400).Floating())),
            new("Panda asked for a stick and a bun.", "A brick? No! Panda asked for a stick and a bun.", "Panda said that hot buns were the best.", "stick", "bun", ["candle", "honey"],
                View(Place.CampSite, 1.5f, Mood.Night, Pic("campfire", 300, -250, 380), Pic("💭", 300, 190, 780).Floating(), Both(300, 225, Stick, Bun, 260), Friend("panda", -420, Pose.SitOnTheGround, 1.4f, -410)),
                Low(Place.CampSite, Mood.Night, Friend("panda", -620, Pose.SitOnTheGround, 1.2f, -190), Pic("campfire", 40, -60, 300), Waiter(660, -170, 1.2f, "🧱", 260)),
                new(-220, 60), new(60, 250),
                View(Place.CampSite, 1.5f, Mood.Night, Pic("campfire", 400, -190, 480), Friend("panda", -360, Pose.Point, 1.35f, -410).FacingRight(), Pic(Stick, 110, 70, 560).Floating(), Pic(Bun, 340, 170, 330).Floating().Bobs(0, 20, .2f))),
            new("The snake asked for a hat and a candle.", "A cat? No! The snake asked for a hat and a candle.", "The snake said that she felt like a star.", "hat", "candle", ["spoon", "cheese"],
                View(Place.Street, 1.4f, Mood.Night, Pic("soft light", 330, 0, 1300).Floating(), Box(330, -40, 920, 640, 30, "#7A4E9E"), Box(330, -20, 840, 540, 20, "#FFE9A8", "#FFC96B"), Both(330, -90, "👒", "🕯️", 350), Snake(-480, Pose.Cheer, 1.4f, -410)),
                Low(Place.Street, Mood.Night, Snake(-420, Pose.Stand, 1.2f, -170), Waiter(620, -170, 1.3f, "🐈", 320)),
                new(-430, 390), new(100, 0),
                View(Place.Street, 1.4f, Mood.Night, Pic("soft light", 430, 0, 900).Floating(), Snake(-200, Pose.Cheer, 1.6f, -390, "👒"), Pic("🕯️", 480, -130, 560))),
            new("Snail asked for a leaf and a bun.", "The sun? No! Snail asked for a leaf and a bun.", "Snail said that waiters get hungry, too.", "leaf", "bun", ["stick", "carrot"],
                View(Place.Garden, 1.5f, Mood.Rain, Oval(-300, -230, 1200, 300, "#8FD0F5", "#4FA6E0"), Both(-300, -130, "🌿", Bun, 310), Friend("snail", 520, Pose.Cheer, 2, -410)),
                Low(Place.Garden, Mood.Rain, Friend("snail", -480, Pose.Stand, 1.4f, -170), Snake(600, Pose.Cheer, 1.1f, -170), Pic("🌞", 590, 380, 300).Floating()),
                new(-480, 330), new(0, 0),
                View(Place.Garden, 1.5f, Mood.Rain, Friend("snail", -260, Pose.Cheer, 2, -400), Pic("🌿", -200, 330, 620).Floating().Turned(-60), Pic(Bun, 430, -190, 460))),
        ];
        // Both lists are made from wishes in the same order, so the scene told at one position
        // belongs to the tray at that position. The closing view and the last line hang on the
        // second answer only. Waits is handed over twice, to Lacking and to the second place, and
        // both get the same node because the wishes were built beforehand in an array.
        return LookFirst.ThenBring(new Collider_Drag(), Place.Party, [.. wishes.Select(w => ("mei", w.Line, w.Told))], things,
            [.. wishes.Select(w => new Lacking(w.Waits)
            {
                Answers =
                [
                    new(w.One, LookFirst.PlaceFor(w.One, Look(w.One), w.First.X, w.First.Y, 270)),
                    new(w.Other, LookFirst.PlaceFor(w.Other, w.Second.X, w.Second.Y, 270, w.Waits, w.Ends), ("mei", w.Then)),
                ],
                Others = w.Others,
                Asks = ("mei", w.Asks),
            })]);
    }

    /// <summary>
    /// One belongs to First and Other to Second: the carrot goes to -150, -20 and the spoon to 180,
    /// -20. Line is said when the wish is told, Asks when Snail has brought the wrong thing, and
    /// Then once the second thing is given. Others must name neither of the two right things, or a
    /// right one would be offered twice.
    /// </summary>
    sealed record Wish(string Line, string Asks, string Then, string One, string Other, string[] Others, Node Told, Node Waits, Vector2 First, Vector2 Second, Node Ends);

    // On deck the wind takes half of each sentence, and what is wished for swings on the line.
    public Node V8()
    {
        // These are constants so that the static local function below can use feet without
        // capturing anything. Left and right are where the two waiting friends stand; the cards
        // hang between them.
        const float feet = -400, left = -530, right = 740;
        (string Name, Sprite Picture)[] things = [("map", "🗺️"), ("boots", "rubber-boots"), ("tea", "🫖"), ("lemon", "🍋"), ("stick", Stick), ("hat", "👒")];
        // Heard adds to both lists as a side effect while the pages are being made. They are
        // complete only after the pages array, with 12 places and 18 cards from six calls, so the
        // part must not be set up any earlier.
        List<Node> places = [], cards = [];
        // Every view on deck shares one zoom, so the backdrop doesn't jump in size between a page
        // and the view that follows its answer.
        static Node OnDeck(Mood hour, params IEnumerable<IPiece?> with) => View(Place.ShipDeck, 1.3f, hour, with);
        // The friend is placed for the group that Heard wraps around it, hence x 0. That group
        // sits at y -130, so feet + 130, which is -270, brings the friend back to -400 on the
        // deck. Whoever moves the group must change the 130 too.
        static Node Waits(string who, Pose pose = Pose.Stand, Sprite? wears = null) => Friend(who, 0, pose, 1.08f, feet + 130, wears: wears);
        // Two friends at the rail, and between them what somebody brings: each time somebody else. Then one sees from close by what was wished for.
        OnBoard Heard(Mood hour, string line, string answer, string others, (Node Left, Node Right) two, Vector2[] at, IEnumerable<Node> by, string told, Node then)
        {
            // The answer reads "thing,friend"; the part before the comma joins the two wrong
            // things. Sorting by last letter mixes them in a fixed way: tea, hat and map become
            // tea, map, hat, so the map hangs in the middle. The six last letters all differ, and
            // over the six pages the right card is twice in each position. An answer without a
            // comma would throw here, and Zip drops a card if fewer than three positions are
            // given.
            Node[] three = [.. others.Split(", ").Append(answer[..answer.IndexOf(',')]).OrderBy(name => name[^1]).Zip(at, (name, at) =>
                Home(DragCard(name, 350, 330, things.First(t => t.Name == name).Picture), at.X, at.Y).AsThing())];
            // Fetches the card back out of its home by cutting "home of " from the home's name, so
            // "home of map" leads to the child "map". The list thus holds the very nodes that are
            // on the page. If either naming changes, First throws.
            cards.AddRange(three.Select(home => home.Children.First(c => c.Name == home.Name["home of ".Length..])));
            // The left friend is turned towards the middle, then each is wrapped in a group that
            // bears the friend's name. That name must equal the part of the answer after the
            // comma, as with "map,zarir". The clear shape gives the group its 420 by 640 area
            // without showing.
            Node[] friends = [.. new[] { two.Left.FacingRight(), two.Right }.Zip([left, right], (who, x) => Group(who.Name, x, -130, 420, 640, new Shape { Color = Color.Clear }, who))];
            places.AddRange(friends);
            // The deck, the friends, the bringers and the cards make up one picture, and the
            // closing view is kept back by Later under "right".
            return new("owl", line, answer, AsOne([OnDeck(hour), .. friends, .. by, .. three, Later("right", then)]), told);
        }
        // High and low in turn: so they are large, and far apart.
        Vector2[] arch = [new(-170, -170), new(110, 130), new(390, -170)], valley = [new(-170, 150), new(110, -170), new(390, 150)];
        // The owl's first and last pages have an empty answer and skip Heard, so they add no cards
        // or places. Where the bringers are computed from the card positions, the offsets keep
        // them together: a gull flies 225 above its card, so the lone gull in the dog's page is at
        // 355 over the card at 130.
        OnBoard[] pages =
        [
            new("owl", "The wind is loud today. Listen carefully!", "", OnDeck(Mood.Day, Friend("owl", 60, Pose.Listen, 1.4f, feet), Pic("blowing-cloud", 640, 200, 560).Floating().Mirrored())),
            Heard(Mood.Day, "The captain said that he needed the map.", "map,zarir", "tea, hat", (Waits("zarir", Pose.Think, "peaked-cap"), Waits("pip")),
                arch, arch.Select(at => Pic("flying-gull", at.X, at.Y + 225, 320)), "He's got it. But it's upside down!",
                OnDeck(Mood.Day, Friend("zarir", -420, Pose.Head, 1.45f, feet, wears: "peaked-cap"), Pic("🗺️", 330, -60, 760).Turned(180))),
            Heard(Mood.Rain, "Mei told me that her feet were wet. She asked for these.", "boots,mei", "lemon, map", (Waits("jun"), Waits("mei", Pose.Refuse).Wears(Clothes.Barefoot).Feels(Feeling.Sad)),
                [new(-190, -190), new(110, 230), new(400, -190)], [Pic("🌊", 90, -130, 640).Floating(), Flat("wave", 0, -480, 2000, 330, "#4FB2F2")], "Now the rain can come!",
                OnDeck(Mood.Rain, Pic("puddle", 400, feet + 30, 620).Floating(), Friend("mei", -100, Pose.Hold, 1.4f, feet, "rubber-boots").Wears(Clothes.Barefoot).Feels(Feeling.Laughs), Friend("🦆", 420, Pose.Cheer, 1, feet + 40))),
            Heard(Mood.Snow, "Bear said that he was cold. He asked for a hot drink.", "tea,bear", "boots, stick", (Waits("bear", Pose.Shoulders).Feels(Feeling.Sad), Waits("rabbit")),
                valley, valley.Select(at => Cord("#C98E5C", 16, new(at.X, 560), new(at.X, at.Y + 110))), "Now he's warm down to his toes.",
                OnDeck(Mood.Snow, Friend("bear", -360, Pose.Drink, 1.5f, feet, "☕"), Pic("🫖", 380, -110, 640))),
            Heard(Mood.Evening, "Pip told the cook to bring something yellow and sour.", "lemon,pip", "hat, tea", (Waits("zarir", wears: "peaked-cap"), Waits("pip", Pose.Beg)),
                [new(-190, -90), new(120, 270), new(430, -90)], [Friend("🐙", 120, Pose.Cheer, 1.6f, feet)], "Ooh! That's what she asked for.",
                OnDeck(Mood.Evening, Friend("pip", -360, Pose.Eat, 1.5f, feet, "🍋").Feels(Feeling.Sour), Pic("🍋", 380, -110, 640))),
            Heard(Mood.Day, "Jun said that the dog wanted to play.", "stick,jun", "map, boots", (Waits("jun"), Waits("bear")),
                arch, [Pic("flying-gull", 110, 355, 320), Friend("🐕", 110, Pose.Beg, .9f, feet)], "Good dog! But who's that on the stick?",
                OnDeck(Mood.Day, Friend("🐕", -430, Pose.Cheer, 1.5f, feet), Pic(Stick, 360, -250, 800).Turned(-30), Snake(360, Pose.Cheer, .9f, -230))),
            Heard(Mood.Day, "Rabbit asked for something to keep the sun off.", "hat,rabbit", "stick, lemon", (Waits("mei"), Waits("rabbit", Pose.Eyes)),
                arch, arch.Select(at => Pic("🎈", at.X + 40, at.Y + 230, 300).Floating()), "The sun wants one, too!",
                OnDeck(Mood.Day, Friend("rabbit", -330, Pose.Cheer, 1.25f, feet, wears: "👒"), Pic("🌞", 420, 90, 500).Floating(), Pic("👒", 420, 330, 380).Floating().Comes(.8f))),
            new("owl", "We've heard every word. What good ears!", "", OnDeck(Mood.Evening, Friend("owl", -60, Pose.Clap, 1.3f, feet), Snake(470, Pose.Cheer, 1.4f, feet, "peaked-cap"))),
        ];
        // Both lists are made from cards in the same order, so entry and node match by index. Each
        // thing occurs on three pages, once as the answer and twice as a wrong choice, and its
        // three entries share one identifier and one picture.
        var part = new C12_L05_V8 { dragMode = ITemDragDropMode.SlotMultiItem, dragItems = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = things.First(t => t.Name == c.Name).Picture })], dragItemList = [.. cards] };
        // Hands over the friends' groups from all pages at once, before the pages themselves are
        // put into the scene.
        PlacesFor(part, [.. places]);
        // The pages go in only now, when the part already knows its cards and places. The lines
        // below reach into the part after this call, and the counter's target is used there
        // without a null check, so they must stay behind it.
        var scene = part.Sails(Place.ShipDeck, "💌", [], pages);
        // It is far out.
        part.counterTargetPos!.Position = new(-820, 90);
        // The node is found by its names, "Ship" and then "images", so renaming either one breaks
        // this line.
        part.Node["Ship"]["images"].Zoom = .42f;
        return scene;
    }

    /// <summary>
    /// Ten sentences with a gap each. The word in square brackets is the one to fill in, and each
    /// sentence has two sets of pieces: what is seen while the gap is open, and what happens when
    /// it is filled.
    /// </summary>
    public Node V9()
    {
        // Everybody who stands on the ground uses this one height, so that friends in one picture
        // don't float above each other. As a constant it can be used in the static function At.
        const float feet = -265;
        // Takes a place without a mood. The sentence about the sun needs rain and therefore calls
        // Stop itself.
        static Node There(Place place, float zoom, IEnumerable<IPiece?> waits, params IEnumerable<IPiece?> happens) => Stop(new(place), zoom, waits, happens);
        // Without holds the friend is empty-handed; the height is fixed here, so only side, pose
        // and size differ from call to call.
        static Node At(string who, float x, Pose pose, float size = 1.1f, Sprite? holds = null) => Friend(who, x, pose, size, feet, holds);
        var part = new C12_L05_V9();
        // The second set stands on its own: whatever should still be there is listed again, like
        // the letter box and the cake. With the thrown stick, the flying one leaves at .8, just
        // when the dog who holds it comes, so there seems to be only one stick. Moving one of
        // these times means moving the other.
        var scene = SentenceScenes.Gaps(part, Place.Park,
        [
            ("I heard a secret. Please pass it [on]!", There(Place.Garden, 1.2f,
                [Together("pip", Pose.Whisper, "rabbit", -460, 1, feet), At("bear", 160, Pose.Stand)],
                At("pip", -560, Pose.Laugh, 1), Together("rabbit", Pose.Whisper, "bear", -60, 1, feet))),
            ("She said that she was [hungry], and I was, too.", There(Place.Kitchen, 1.4f,
                [At("mei", -300, Pose.Hold, 1.15f, "🍽️"), At("fox", 260, Pose.Hold, 1.15f, "🍽️")],
                At("mei", -300, Pose.Eat, 1.15f, Bun), At("fox", 260, Pose.Eat, 1.15f, Bun))),
            ("Fox told me to bring sticks and a [snake].", There(Place.Party, 1.2f,
                [Snake(390, Pose.Stand, 1.2f, feet), At("panda", -160, Pose.Explain, 1.2f)], At("panda", -60, Pose.Hold, 1.2f), Sticks(-60, 0, 15), Snake(480, Pose.Cheer, 1, feet))),
            ("It's too loud! Can you [repeat] that?", There(Place.Room, 1.3f,
                [At("mouse", -380, Pose.Drum, 1.7f), At("fox", 360, Pose.Whisper)], At("mouse", -380, Pose.Listen, 1.7f), At("fox", 360, Pose.Shout, 1.15f))),
            ("I'm sorry, I heard it [wrong].", There(Place.Market, 1.3f,
                [At("pip", -420, Pose.Head, 1), At("bear", 340, Pose.Hold, 1.15f, "🐈"), Says("A hat, please!", -130, 400, 600)],
                At("pip", -420, Pose.Cheer, 1.1f), Pic("cat sits", -420, 310, 280).Floating(), At("bear", 340, Pose.Shrug, 1.15f))),
            ("Jun [asked] for more soup.", There(Place.Kitchen, 1.7f,
                [At("jun", 0, Pose.Hold, 1.25f, "plain-bowl")], Pic("🍲", 150, 60, 740).Floating(), At("jun", -560, Pose.Cheer, 1.2f))),
            ("I wrote on Monday. Her [reply] came on Friday.", There(Place.Street, 1.3f,
                [At("pip", -420, Pose.Think, 1.2f), Pic("📮", 120, -20, 460)], At("pip", -420, Pose.Cheer, 1.2f), Pic("📮", 120, -20, 460), Pic("🐌", 900, -130, 330).Moves(500, -130, .1f, 1.5f), Pic("💌", 900, 60, 230).Floating().Moves(500, 60, .1f, 1.5f))),
            ("She said that the [sun] was out.", Stop(new(Place.Meadow, Mood.Rain), 1.3f,
                [At("rabbit", -60, Pose.Shrug, 1.05f).Feels(Feeling.Angry), Pic("❓", 360, 160, 330).Floating()],
                At("rabbit", -260, Pose.Shelter, 1), Pic("🌞", 20, 360, 230).Floating().Comes(.5f), Friend("🦆", 380, Pose.Cheer, 1.3f, feet))),
            ("Throw the [stick], and he'll bring it back.", There(Place.Park, 1.3f,
                [At("mei", -460, Pose.Point, 1.15f).FacingRight(), Friend("🐕", 300, Pose.Sit, 1.2f, feet)],
                At("mei", -460, Pose.Laugh, 1.15f), Pic(Stick, -180, 60, 300).Floating().Moves(430, 330, .1f, .7f).Leaves(.8f), Friend("🐕", 600, Pose.Hold, 1.2f, feet, Stick).Comes(.8f).Moves(160, feet, .9f, 1))),
            ("Pip said that it was her best [party].", There(Place.Party, 1.2f,
                [Pic(SnakeCake, 60, 60, 640), At("pip", -460, Pose.Explain, 1.15f)],
                Pic(SnakeCake, 60, 60, 640), Together("pip", Pose.Hug, "panda", -480, 1, feet), Pic("🎉", 560, 160, 330).Floating().Comes(.2f))),
        ]);
        // The cards are read from the part that was given to Gaps, so this has to follow that
        // call.
        part.cardTransList.Pictured(Seen);
        // The counter is added around the finished scene and needs the same part that runs it;
        // Pip's closing words are put on last.
        return WithCounter(scene, part, Grows.Cake).Ends("pip", "Happy birthday! Pass it on!");
    }
}
