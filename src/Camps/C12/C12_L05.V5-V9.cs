/*
 * Builds the trees of nodes for V5 to V9: a quiz with signs, a song, wishes to be served, things
 * to be handed out on a ship, and sentences with gaps. Except for the song, a method writes its
 * texts and pictures as data, makes pages of them and gives these to a new part, which runs the
 * play. Plain names tie it together: a word in a text, a card and a place must be spelled alike.
 * Cards, homes and the counter are adjusted after the scene is built, as they are found in it.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// Whatever was asked for, the snake comes with it.
public sealed partial class C12_L05
{
    /// <summary>
    /// What she wears is a picture of its own, so its place and width grow with her size. At x 20,
    /// y -390 and size 1.5 the hat comes to 5 and 202.5, 285 large. With nothing to wear the friend
    /// comes back bare, without a group around it.
    /// </summary>
    static Node Snake(float x, Pose pose = Pose.Stand, float size = 1, float y = -330, Sprite? wears = null) => wears is null ? Friend("🐍", x, pose, size, y)
        : AsOne(Friend("🐍", x, pose, size, y), Pic(wears, x - 10 * size, y + 395 * size, 190 * size));

    /// <summary>
    /// The turn comes from the index and not from chance, so the heap looks the same at each start:
    /// 0, -37, -14, -51 and -28 degrees for the first five, and no stick is turned by 60 or more.
    /// </summary>
    static Node Sticks(float x, float y, int count = 10) => AsOne(InRows(count, 5, 70, 60, x, y).Select((at, i) => Pic(Stick, at.X, at.Y, 300).Turned(-(i * 37 % 60))));

    /// <summary>
    /// Six riddles about words for speaking and hearing. The quiz class is a FindQuizJS, so a wrong
    /// sign brings the hint and then the question once more, while the right one brings what was
    /// given as happens.
    /// </summary>
    public Node V5()
    {
        // Three large signs on a post, to be read.
        static Node Sign(string word, int i) => Panel("sign", 735, 266 - i * 250, 410, 230, Pastels[i], Text(word, 84, 0, 0, 390, weight: 800));
        // One of the names in signs must equal word letter for letter, as only that sign gets the
        // pieces in happens. The names are parted by a comma and a blank, so no name can hold
        // these itself. The page handed in is changed, so a riddle needs a page of its own.
        static QuestionPage Clue(string line, string hint, string word, string signs, string told, Node page, params IReadOnlyList<IPiece?> happens)
        {
            // The post shares its x of 735 with the signs and goes in before them, so that it
            // comes first among the children and they follow it.
            page.Add(Plank(735, -150, 44, 900));
            // Heights are worked out before the sorting: 266, 16 and -234, with 20 left between
            // signs 230 high. So the right sign becomes the first one added, yet keeps its place
            // on the post: "repeat" in the first riddle still hangs in the middle. The right spot
            // also gets its sign a second time, after the pieces that happen.
            foreach (var sign in signs.Split(", ").Select((name, i) =>
                Spot(name, 735, 266 - i * 250, 410, 230, Sign(name, i), name == word ? [.. happens, Sign(name, i)] : [])).OrderByDescending(sign => sign.Name == word)) page.Add(sign);
            // The hint travels apart from the told line: told belongs to the right answer, Wrong
            // to a mistake.
            return new(line, word, page, told) { Wrong = hint };
        }
        // These three are made beforehand because they are needed twice: once on the page, and
        // once in an Instead, which must point at that very node and not at one that looks like
        // it. The other friends are not referred to again and are written where they stand.
        Node hungry = Friend("panda", -200, Pose.Hold, 1.45f, -410, "🍽️"), dog = Friend("🐕", -460, Pose.Beg, 1.4f, -390), panda = Friend("panda", -60, Pose.Hold, 1.35f, -410, "🍐");
        // Times within a riddle fit together. In the second the cake sets out at .2 and travels
        // for 1.2, so it leaves at 1.4, just when the snake comes. In the third, gull and letter
        // cover the same way, 630 to the left and 200 down, in the same time, so the letter seems
        // to be carried. Whoever changes one number must change its partner.
        return By(new C12_L05_V5_quiz(), () => AskOnPages(Place.Zoo, "🦜",
            Clue("<by=pip>I say \"hello\", and the mountain says \"hello\". What does it do?", "It never says anything new.", "repeat", "ask for, repeat, mishear", "Hello! Hello! It was me!",
                View(Place.Mountains, Mood.Day, 1.3f, Friend("pip", -520, Pose.Shout, 1.45f, -400).FacingRight()),
                Friend("🦜", 180, Pose.Cheer, 1.35f, -390).Comes(.1f), Says("Hello!", 60, 420, 380).Comes(.3f)),
            Clue("Whisper it to your neighbour, who whispers it to his.", "One ear after the other!", "pass it on", "pass it on, stick, reply", "Psst! Psst! Cake! … Snake!",
                View(Place.Garden, Mood.Evening, 1.5f, Together("mouse", Pose.Whisper, "panda", -590, 1.05f, -390), Friend("bear", -70, Pose.Listen, 1.05f, -390), Friend("jun", 320, Pose.Listen, 1.05f, -390)),
                Pic("🍰", -560, 420, 200).Moves(100, 420, .2f, 1.2f).Leaves(1.4f), Pic("🐍", 320, 330, 260).Comes(1.4f)),
            Clue("<by=mei>You write to me, and I write back. What's that?", "It comes in an envelope, too.", "reply", "stick, repeat, reply", "Thank you for your letter.",
                View(Place.Street, Mood.Day, 1.3f, Friend("mei", -560, Pose.Write, 1.25f, -400), Pic("📮", 260, -130, 500)),
                Pic("flying-gull", 500, 460, 480).Moves(-130, 260, .1f, 1.2f), Pic("💌", 500, 260, 280).Moves(-130, 60, .1f, 1.2f)),
            Clue("<by=fox>I said \"bear\", and he brought a pear!", "Even good ears do it sometimes.", "mishear", "reply, pass it on, mishear", "What a juicy bear!",
                View(Place.Market, Mood.Day, 1.4f, Friend("fox", -640, Pose.Shrug, 1.25f, -410), panda),
                new Instead { of = panda }, Friend("bear", 310, Pose.Eat, 1.1f, -410, "🍐").Comes(.1f), Friend("panda", -140, Pose.Laugh, 1.25f, -410)),
            Clue("Panda's plate is empty, and he says \"please\".", "Look at his hands!", "ask for", "ask for, mishear, pass it on", "More pizza, please!",
                View(Place.Restaurant, Mood.Evening, 1.6f, hungry),
                new Instead { of = hungry }, Friend("panda", -430, Pose.Eat, 1.45f, -410, "🍕").Round(.8f), Friend("fox", 200, Pose.Hold, 1.2f, -410, "🍕", "cooks-hat")),
            Clue("He told me to bring one for the dog. It grew on a tree.", "It's made of wood.", "stick", "ball, stick, bone", "Good dog! And here comes the snake, too!",
                View(Place.Park, Mood.Evening, 1.3f, Pic("🌳", 170, -20, 820), dog),
                new Instead { of = dog }, Friend("🐕", -460, Pose.Hold, 1.4f, -390, Stick), Snake(170, Pose.Cheer, 1, -400).Comes(.4f))));
    }

    // Snail is the waiter. Whatever was asked for, she hears something that sounds like it, and it comes on the tray on her back.
    static Node Waiter(float x, float y, float size, Sprite brings, float large = 300)
    {
        // The sign of x pushes the tray towards the nearer edge of the stage: with x -650, y -60
        // and size 1.15 it lies at -684.5 and 213.7. At x 0 the sign is 0, and the tray is right
        // above her.
        var (side, top) = (MathF.Sign(x), y + 238 * size);
        // The thing is lifted by .46 of its size and not by half, so its lower edge dips a little
        // into the tray. Its size doesn't follow that of Snail; a larger waiter needs a larger
        // number in large as well.
        return AsOne(Friend("snail", x, Pose.Stand, size, y), Oval(x + side * 30 * size, top, 190 * size, 34 * size, "#F3F6FB", "#A9B4C8"), Pic(brings, x + side * 30 * size, top + large * .46f, large));
    }

    /// <summary>
    /// A song needs no answers, so there is no part to set up here: pairs of a line and its picture
    /// go straight to Song, in the order in which they are sung.
    /// </summary>
    public Node V6()
    {
        // The fourth and fifth lines mirror the first two, with one word misheard: the sun that
        // was out becomes a bun that ran away. A change to one pair needs a look at the other. The
        // bun moves and turns with the same start and length, .1 and 2, so that it rolls and stops
        // as one.
        return Song("pip",
            ("What did she say? What did she say?", View(Place.Meadow, Mood.Day, 1.4f, Together("pip", Pose.Whisper, "rabbit", -420, 1.2f, -400), Friend("bear", 380, Pose.Listen, 1.3f, -400))),
            ("She said that the sun was out today.", View(Place.Meadow, Mood.Rain, 1.2f, Friend("rabbit", -260, Pose.PointUp, 1.3f, -400), Friend("🦆", 330, Pose.Cheer, 1.4f, -390))),
            ("Pass it on, pass it on!", View(Place.Garden, Mood.Day, 1.3f, Together("rabbit", Pose.Whisper, "bear", -480, 1.05f, -400), Together("fox", Pose.Whisper, "mouse", 400, 1.1f, -400))),
            ("What did he say? What did he say?", View(Place.Forest, Mood.Day, 1.4f, Friend("fox", -200, Pose.Ears, 1.35f, -410), Bee(180, 190, 300))),
            ("He said that the bun had run away.", View(Place.Hills, Mood.Day, 1.5f, Pic(Bun, 260, -170, 460).Moves(560, -200, .1f, 2).Turns(-300, .1f, 2), Friend("mouse", -420, Pose.Run, 1.7f, -400).FacingRight())),
            ("Please repeat, and pass it on!", View(Place.Zoo, Mood.Day, 1.4f, Friend("🦜", 60, Pose.Cheer, 1.6f, -400), Friend("pip", -560, Pose.Sing, 1.2f, -400))),
            ("Nobody knows who heard it wrong,",
                View(Place.Meadow, Mood.Evening, 1.2f, Friend("bear", -640, Pose.Shrug, 1.1f, -400), Friend("fox", -210, Pose.Shrug, 1.1f, -400),
                    Friend("panda", 220, Pose.Shrug, 1.1f, -400), Snake(660, Pose.Cheer, 1.1f, -390))),
            ("But everyone loves the whisper song!",
                View(Place.Party, Mood.Day, 1.1f, Friend("rabbit", -700, Pose.Dance, 1, -390), Friend("pip", -350, Pose.Dance, 1.1f, -390), Snake(20, Pose.Cheer, 1.5f, -390, "👒"),
                    Friend("fox", 430, Pose.Dance, 1.05f, -390), Friend("mouse", 760, Pose.Dance, 1.3f, -390))));
    }

    /// <summary>
    /// Six wishes are written once and used twice: first as story pages, then as tables to be
    /// served. Collider_Drag lights up the thing whose turn it is, following the order of the
    /// answers, so in a wish One must be what the sentence names first.
    /// </summary>
    public Node V7()
    {
        (string Name, Sprite? Picture)[] things =
        [
            ("carrot", "🥕"), ("spoon", "🥄"), ("honey", "🍯"), ("cheese", "🧀"), ("candle", "🕯️"), ("stick", Stick), ("bun", Bun), ("hat", "👒"), ("leaf", "broad leaf"),
        ];
        // A name that is not among the things makes First throw, so a slip in spelling shows as
        // soon as the scene is built. Names must also differ from one another, for the first match
        // wins.
        Sprite Look(string name) => things.First(t => t.Name == name).Picture!;
        // Both centres stand .58 of the size from x, which leaves .16 of it between the pictures:
        // at 300 they are 348 apart, with a gap of 48.
        static Node Both(float x, float y, Sprite one, Sprite other, float size = 300) => AsOne(Pic(one, x - size * .58f, y, size), Pic(other, x + size * .58f, y, size));
        // Guests sit behind a cloth with lace, and Snail stands on it.
        static Node Cloth(Color color) => AsOne(Box(0, -270, 2000, 620, 0, color, color.Darker(.12f)), AsOne(SideBySide(13, 170).Select(x => Cord(Color.White.Fade(.3f), 56, new(x, 30), new(x * 1.5f, -600)))), AsOne(new[] { -90, -230, -410 }.Select(y => Box(0, y, 2000, 46, 0, Color.White.Fade(.3f)))),
            AsOne(SideBySide(21, 96).Select(x => Oval(x, 22, 100, 60, Color.White))), Box(0, 44, 2000, 40, 0, Color.White));
        // Each has a place of its own: what is wished for there, who waits, what Snail brings, and what comes of it.
        Wish[] wishes =
        [
            new("Bear asked for a carrot and a spoon.", "A parrot? No! Bear asked for a carrot and a spoon.", "Bear said that it was the best carrot ever.", "carrot", "spoon", ["honey", "hat"],
                View(Place.Garden, Mood.Day, 1.4f, Friend("bear", -560, Pose.Explain, 1.25f, -410), Pic("💭", 200, 130, 900), Both(200, 170, "🥕", "🥄")),
                View(Place.Garden, Mood.Day, 1.2f, Friend("bear", -560, Pose.Shrug, 1.1f, -200), Cloth("#F7A8B8"), Waiter(650, -60, 1.15f, "🦜", 310)),
                -190, 200,
                View(Place.River, Mood.Day, 1.3f, Friend("bear", 40, Pose.Hold, 1.25f, -250, "🥄").Feels(Feeling.Happy), Pic("🥕", 20, -170, 720).Turned(-45), Flat("wave", 0, -400, 2000, 330, "#4FB2F2"))),
            new("Rabbit asked for honey and a spoon.", "Money? No! Rabbit asked for honey and a spoon.", "The bee said that it was her honey!", "honey", "spoon", ["cheese", "leaf"],
                View(Place.Forest, Mood.Evening, 1.6f, Box(-330, -170, 60, 480, 20, "#9A6844"), Panel("menu", -330, 150, 820, 440, "#C98E5C", Box(0, 0, 760, 380, 24, "#FFF6DF")).Wooden(), Both(-330, 150, "🍯", "🥄"), Friend("rabbit", 480, Pose.Point, 1.5f, -420)),
                View(Place.Forest, Mood.Evening, 1.4f, Friend("rabbit", 560, Pose.Head, 1.3f, -230), Cloth("#8CC9A1"), Waiter(-650, -60, 1.15f, "💰", 270)),
                -230, 160,
                View(Place.Forest, Mood.Evening, 1.6f, Friend("rabbit", -330, Pose.Carry, 1.5f, -410, "🍯").Feels(Feeling.Scared), Bee(250, 130, 330), Bee(600, 230, 280), Bee(560, -130, 300))),
            new("Panda asked for cheese and a candle.", "Bees? No! Panda asked for cheese and a candle.", "Panda said that it was his birthday, too!", "cheese", "candle", ["carrot", "bun"],
                View(Place.Kitchen, Mood.Evening, 1.4f, Furniture("open fridge", 300, -272, 1.35f), Pic("🧀", 300, 128, 250), Pic("🕯️", 300, -110, 250), Friend("panda", -420, Pose.Point, 1.35f, -410).FacingRight()),
                View(Place.Kitchen, Mood.Day, 1.3f, Friend("panda", -40, Pose.Ears, 1.15f, -230), Cloth("#8FC4F0"), Waiter(-660, -60, 1.1f, "🐝", 250), Bee(-330, 330, 230), Bee(330, 360, 200)),
                330, 700,
                View(Place.Kitchen, Mood.Evening, 1.4f, Pic("🧀", 60, -180, 700), Friend("panda", 150, Pose.Hold, .9f, -10, "🕯️").Feels(Feeling.Happy), Friend("snail", -660, Pose.Cheer, 1.4f, -400))),
            new("Mouse asked for a stick and a bun.", "A brick? No! Mouse asked for a stick and a bun.", "Mouse said that hot buns were the best.", "stick", "bun", ["candle", "honey"],
                View(Place.CampSite, Mood.Night, 1.5f, Pic("campfire", 300, -250, 380), Pic("💭", 300, 190, 780), Both(300, 225, Stick, Bun, 260), Friend("mouse", -420, Pose.SitOnTheGround, 1.8f, -410)),
                View(Place.CampSite, Mood.Night, 1.8f, 0, 430, Friend("mouse", -620, Pose.SitOnTheGround, 1.5f, -120), Pic("campfire", 360, 20, 300), Oval(-110, -50, 820, 200, "#E8626E", "#B9404E"), Waiter(690, -110, 1.2f, "🧱", 260)),
                -290, 70,
                View(Place.CampSite, Mood.Night, 1.5f, Pic("campfire", 400, -190, 480), Friend("mouse", -360, Pose.Point, 1.75f, -410).FacingRight(), Pic(Stick, 110, 70, 560), Pic(Bun, 340, 170, 330).Bobs(0, 20, .2f))),
            new("The snake asked for a hat and a candle.", "A cat? No! The snake asked for a hat and a candle.", "The snake said that she felt like a star.", "hat", "candle", ["spoon", "cheese"],
                View(Place.Street, Mood.Night, 1.4f, Pic("soft light", 330, 0, 1300), Box(330, -40, 920, 640, 30, "#7A4E9E"), Box(330, -20, 840, 540, 20, "#FFE9A8", "#FFC96B"), Both(330, -90, "👒", "🕯️", 350), Snake(-480, Pose.Cheer, 1.4f, -410)),
                View(Place.Street, Mood.Night, 1.8f, 0, 430, Snake(-600, Pose.Stand, 1.15f, -110), Table(80, -220, 820, 180), Waiter(650, -110, 1.25f, "🐈", 320)),
                -100, 260,
                View(Place.Theatre, Mood.Evening, 1.4f, Pic("soft light", -160, 60, 1300), Snake(-160, Pose.Cheer, 1.7f, -390, "👒"), Pic("🕯️", -720, -230, 340), Friend("mouse", 640, Pose.TakeAPhoto, 1.6f, -400))),
            new("Snail asked for a leaf and a bun.", "The sun? No! Snail asked for a leaf and a bun.", "Snail said that waiters get hungry, too.", "leaf", "bun", ["hat", "carrot"],
                View(Place.Garden, Mood.Rain, 1.5f, Oval(-300, -230, 1200, 300, "#8FD0F5", "#4FA6E0"), Both(-300, -130, "broad leaf", Bun, 310), Friend("snail", 520, Pose.Cheer, 2, -410)),
                View(Place.Garden, Mood.Rain, 1.8f, 0, 430, Friend("snail", -640, Pose.Stand, 1.35f, -110), Table(-20, -220, 820, 180, "#7FC4EE"), Snake(600, Pose.Cheer, 1.05f, -110), Pic("🌞", 590, 400, 270)),
                -200, 160,
                View(Place.Garden, Mood.Rain, 1.5f, Friend("snail", -260, Pose.Cheer, 2, -400), Pic("broad leaf", -200, 258, 620), Pic(Bun, 430, -190, 460))),
        ];
        // Each wish gives a story page and a table. Its first place is made with the picture of
        // the thing; the second is made with the waiting scene and the end instead, and its answer
        // bears the line Then, so that the outcome belongs to the second thing. Waits goes to the
        // table and to the second place as the same node, not as a copy made here.
        var scene = LookFirst.ThenBring(new Collider_Drag(), Place.Party, [.. wishes.Select(w => ("mei", w.Line, w.Told))], things,
            [.. wishes.Select(w => new Lacking(w.Waits)
            {
                Answers =
                [
                    new(w.One, OnAPlate(LookFirst.PlaceFor(w.One, Look(w.One), w.First, Served, 270))),
                    new(w.Other, OnAPlate(LookFirst.PlaceFor(w.Other, w.Second, Served, 270, w.Waits, w.Ends)), ("mei", w.Then)),
                ],
                Others = w.Others,
                Asks = ("mei", w.Asks),
            })]);
        // What one chooses from lies near.
        foreach (var home in scene.Children.Where(c => c.Name.StartsWith("picture ", StringComparison.Ordinal)).SelectMany(c => c["cards"].Children)) (home.Position, home.Scale) = (new(home.Position.X * 1.4f, -268), new(1.25f));
        // The homes were moved above and not earlier, because ThenBring has to make them first.
        // Their distance grows by 1.4 and their size is set to 1.25, so the cards get larger and
        // still have more room: homes 200 apart are now 280 apart.
        return scene;
    }

    // So high is what lies on a plate.
    const float Served = 50;

    /// <summary>
    /// Takes a place fresh from PlaceFor and may be used on it just once. The mark to be removed is
    /// found by its position, second child of the first child, and after the plate is put in front
    /// that same position means the inner oval of the plate. For the same reason the removal has to
    /// come before the adding.
    /// </summary>
    static Node OnAPlate(Node place)
    {
        // The plate itself shows what is missing.
        place[0][1].Destroy();
        // Index 0 puts the plate before what the place already holds. It reaches from -150 to -40,
        // and a thing 270 large around the middle of the place ends at -135, so it stands on the
        // plate and doesn't float above it.
        place.Add(AsOne(Oval(0, -95, 350, 110, "#FFFFFF", "#C9D6EA"), Oval(0, -90, 240, 66, "#EEF3FB")), 0);
        // It is the same node that came in, which lets the call be wrapped around PlaceFor within
        // an answer.
        return place;
    }

    /// <summary>
    /// One and Other must be names from the list of things, and Others holds two more names,
    /// neither of them wanted here. First and Second are the x of the two plates, from left to
    /// right. A plate is 350 wide, and the closest pairs, such as -290 and 70, are 360 apart; with
    /// less than 350 the plates would overlap.
    /// </summary>
    sealed record Wish(string Line, string Asks, string Then, string One, string Other, string[] Others, Node Told, Node Waits, float First, float Second, Node Ends);

    // The wind takes half of each sentence, wherever one is on board.
    public Node V8()
    {
        // Two friends, and the middle of the things: between them, to their right, to their left.
        (float Left, float Right, float Things) apart = (-545, 752, 128), first = (-560, -170, 485), last = (395, 785, -235);
        (string Name, Sprite Picture)[] things = [("map", "🗺️"), ("boots", "rubber-boots"), ("tea", "🫖"), ("lemon", "🍋"), ("stick", Stick), ("hat", "👒"), ("telescope", "🔭"), ("ball", "⚽"), ("sunglasses", "🕶️"), ("juice", "🧃"), ("water", "glass of water"), ("cheese", "🧀")];
        // Heard fills both lists as a side effect while the pages are made: two places and three
        // cards for each page with a question. They may be read only after the array of pages is
        // complete.
        List<Node> places = [], cards = [];
        // Through it one sees the other ship.
        static Node Porthole() => AsOne(Oval(-820, 90, 350, 350, "#F6CF6B", "#B9822C"), Oval(-820, 90, 270, 270, "#D5F0FF", "#4FA6E0"));
        // Boards 138 wide at steps of 142 leave a thin seam. The first three are brown for the
        // floor, the other five light for the wall. What is handed in comes last, after all the
        // furnishings.
        static Node InTheCabin(params IEnumerable<IPiece?> with) => AsPage([.. SideBySide(8, 142).Select((y, i) => Plank(0, y, 2000, 138, i < 3 ? "#A9714A" : "#CFE6DC")),
            Porthole(), Pic("soft light", 128, 260, 1000), Cord("#7A4E2E", 14, new(128, 560), new(128, 380)), Pic("🏮", 128, 290, 300), Pic("⚓", 790, 270, 230), Pic("🛟", 480, 270, 250), .. with]);
        // Porthole is called anew for each picture, so the place with the question and the scene
        // that follows it have a window each.
        static Node InTheGalley(params IEnumerable<IPiece?> with) => View(Place.Kitchen, Mood.Evening, 1.4f, [Porthole(), .. with]);
        // High up there's a fence all around.
        static Node InTheCrowsNest(params IEnumerable<IPiece?> with) => View(Place.Sea, Mood.Snow, 2, -500, 0,
        [
            Box(118, 200, 100, 900, 0, "#C98E5C", "#A56B3D"), Box(0, -190, 2000, 330, 0, "#A56B3D"), .. SideBySide(13, 152).Select(x => Plank(x, -190, 144, 330)), Box(0, -40, 2000, 46, 20, "#A56B3D"),
            .. SideBySide(2, 112).Select(y => Plank(0, y - 430, 2000, 108, "#B97B4B")), .. with,
        ]);
        // The friend stands at x 0 because Heard puts it into a group that has the real x. That
        // group lies at y -130, so 130 is added here: together they cancel out, and the soles are
        // at Feet on the stage. Change one of the two numbers only with the other.
        static Node Waits(string who, Pose pose = Pose.Stand, Sprite? wears = null) => Friend(who, 0, pose, 1.08f, Feet + 130, wears: wears);
        // Then one sees what comes of it.
        OnBoard Heard(Node place, (float Left, float Right, float Things) at, string line, string answer, string others, (Node Left, Node Right) two, string told, Node then)
        {
            // The answer is a thing, a comma and a friend, as in "tea,bear"; without the comma the
            // cut would fail. Sorting by the last letter mixes the right thing among the others,
            // the same way at each start: "map" with "telescope, hat" becomes telescope, map, hat.
            // Equal letters keep their order, with the right thing behind the others.
            Node[] three = [.. others.Split(", ").Append(answer[..answer.IndexOf(',')]).OrderBy(name => name[^1]).Zip(SideBySide(3, at.Things == apart.Things ? 335 : 310), (name, x) =>
                Home(DragCard(name, 300, 300, things.First(t => t.Name == name).Picture), x + at.Things, -225).AsThing())];
            // The part needs the cards and not their homes. A home is called "home of " and the
            // name of its card, so what is left after that beginning finds the card among its
            // children. A change to this way of naming makes First fail.
            cards.AddRange(three.Select(home => home.Children.First(c => c.Name == home.Name["home of ".Length..])));
            // The left friend is turned to the right, and the pair is joined with its two x in
            // that order. The group takes over the name of the friend, the one that stands after
            // the comma in the answer. A clear shape of 345 by 640 lies in it, so it holds more
            // than the figure alone.
            Node[] friends = [.. new[] { two.Left.FacingRight(), two.Right }.Zip([at.Left, at.Right], (who, x) => Group(who.Name, x, -130, 345, 640, new Shape { Color = Color.Clear }, who))];
            places.AddRange(friends);
            // What comes of it is put on the page at once, but wrapped by Later under the name
            // "right", behind the place, the friends and the cards.
            return new("owl", line, answer, AsOne([place, .. friends, .. three, Later("right", then)]), told);
        }
        // Six questions lie between a greeting and a farewell, whose answer is empty and which add
        // neither places nor cards. The three arrangements take turns, so the friends aren't found
        // in the same spot on two pages running.
        OnBoard[] pages =
        [
            new("owl", "The wind is loud today. Listen carefully!", "", View(Place.ShipDeck, Mood.Day, 1.3f, Friend("owl", 60, Pose.Listen, 1.4f, Feet), Pic("blowing-cloud", 640, 200, 560).Mirrored())),
            Heard(View(Place.ShipDeck, Mood.Day, 1.3f), apart, "The captain said that he needed something made of paper.", "map,zarir", "telescope, hat", (Waits("zarir", Pose.Think, "peaked-cap"), Waits("pip")), "He's got it. But it's upside down!",
                View(Place.ShipDeck, Mood.Day, 1.3f, Friend("zarir", -250, Pose.WakeUp, 1.35f, 365).Feels(Feeling.Happy).Turned(-180), Pic("peaked-cap", 740, -310, 260), Pic("🗺️", 280, -150, 600).Turned(180))),
            Heard(InTheCabin(), first, "Mei told me that her feet were wet. She asked for these.", "boots,mei", "sunglasses, hat",
                (Waits("jun"), Waits("mei", Pose.Beg)), "Now the rain can come!",
                View(Place.ShipDeck, Mood.Rain, 1.3f, Oval(420, Feet + 40, 640, 100, "#A9DDF8", "#5FB2E8"), Friend("mei", -100, Pose.Hold, 1.4f, Feet, "rubber-boots").Wears(Clothes.Barefoot).Feels(Feeling.Laughs), Friend("🦆", 420, Pose.Cheer, 1, Feet + 40))),
            Heard(InTheCrowsNest(), last, "Bear said that he was cold. He asked for a hot drink.", "tea,bear", "juice, water", (Waits("bear", Pose.Beg), Waits("rabbit")), "Now he's warm down to his toes.",
                InTheCrowsNest(Pic("smoke", -330, 330, 300), Pic("smoke", 230, 360, 260), Friend("bear", -60, Pose.Drink, 1.5f, -290, "☕"),
                    Oval(-60, -130, 760, 150, "#C9773A"), Cut("M -380 0 Q 0 120 380 0 L 320 260 Q 0 340 -320 260 Z", 20, "#E8B98A", "#B97B4B").At(-60, -130),
                    Stroke("M -372 50 Q 0 170 372 50", 26, "#8E98B0").At(-60, -130), Stroke("M -334 210 Q 0 310 334 210", 26, "#8E98B0").At(-60, -130), Friend("rabbit", 640, Pose.Hold, 1.15f, Feet, "🫖"))),
            Heard(InTheGalley(), apart, "Pip told the cook to bring something yellow and sour.", "lemon,pip", "cheese, tea", (Waits("fox", wears: "cooks-hat"), Waits("pip", Pose.Beg)), "Ooh! That's what she asked for.",
                InTheGalley(Friend("fox", -500, Pose.Shrug, 1.15f, Feet, wears: "cooks-hat").Feels(Feeling.Sour), Friend("pip", 90, Pose.Eat, 1.65f, Feet, "🍋").Feels(Feeling.Sour), Friend("rabbit", 680, Pose.Shrug, 1.05f, Feet).Feels(Feeling.Sour))),
            Heard(View(Place.ShipDeck, Mood.Evening, 1.3f), first, "Jun said that the dog wanted his stick.", "stick,🐕", "ball, boots", (Waits("jun"), Waits("🐕", Pose.Beg)), "Good dog! But who's that on the stick?",
                View(Place.ShipDeck, Mood.Evening, 1.3f, Friend("🐕", -430, Pose.Cheer, 1.5f, Feet), Pic(Stick, 360, -250, 800).Turned(-30), Snake(360, Pose.Cheer, .9f, -230))),
            Heard(View(Place.Beach, Mood.Day, 1.2f), last, "Rabbit asked for something to keep the sun off her ears.", "hat,rabbit", "sunglasses, lemon", (Waits("mei"), Waits("rabbit", Pose.Beg)), "The sun wants one, too!",
                View(Place.Beach, Mood.Day, 1.3f, Friend("rabbit", -330, Pose.Cheer, 1.25f, Feet, wears: "👒"), Pic("🌞", 420, 90, 500), Pic("👒", 420, 330, 380).Comes(.8f))),
            new("owl", "We've heard every word. What good ears!", "", View(Place.Beach, Mood.Evening, 1.3f, Friend("owl", -60, Pose.Clap, 1.3f, Feet), Snake(470, Pose.Cheer, 1.4f, Feet, "peaked-cap"))),
        ];
        // Built only now, when the lists hold 18 cards. Both card lists keep the same order, so a
        // number means the same card in either. A name may come up more than once: there is a hat
        // on three pages, each time with its own node and its own entry.
        var part = new C12_L05_V8 { dragMode = ITemDragDropMode.SlotMultiItem, dragItems = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = things.First(t => t.Name == c.Name).Picture })], dragItemList = [.. cards] };
        // All twelve places go in together, two for each question, in the order of the pages.
        PlacesFor(part, [.. places]);
        var scene = part.Sails(Place.ShipDeck, "💌", [], pages);
        // It is far out.
        part.counterTargetPos!.Position = new(-820, 90);
        // The target set above is the middle of Porthole, -820 and 90, so the two must move
        // together. The pictures of the ship are shrunk to .42 to go with that distance. Both
        // steps follow Sails and use what the part holds by then.
        part.Node["Ship"]["images"].Zoom = .42f;
        return scene;
    }

    /// <summary>
    /// Ten sentences, each with its answer in square brackets and three wrong words beside it.
    /// Those wrong words are answers to other sentences, so a new sentence should draw on words
    /// that are asked for somewhere, and must not list its own answer among them.
    /// </summary>
    public Node V9()
    {
        // A const, because the static function At below can use it, while an ordinary local would
        // be out of its reach.
        const float feet = -265;
        // The bracketed list is what is seen while the gap is open; everything after it belongs to
        // the time when it is filled. What should still be there then is written twice, like the
        // snake cake in the last sentence.
        static Node There(Place place, Mood hour, float zoom, IEnumerable<IPiece?> waits, params IEnumerable<IPiece?> happens) => Stop(new(place, hour), zoom, waits, happens);
        // Keeps friends on one ground line whatever their size. Friends made without it, such as
        // the dog or those in Together, are given feet by hand and must go on getting it.
        static Node At(string who, float x, Pose pose, float size = 1.1f, Sprite? holds = null, Sprite? wears = null) => Friend(who, x, pose, size, feet, holds, wears);
        (string Sentence, string Others, Node Page)[] asked =
        [
            ("<by=rabbit>I heard a secret. Please pass it [on]!", "wrong, hungry, asked", There(Place.Garden, Mood.Day, 1.3f,
                [At("rabbit", -420, Pose.Hush, 1.05f), At("bear", 180, Pose.Listen, 1.15f)],
                Together("rabbit", Pose.Whisper, "bear", -260, 1.1f, feet))),
            ("<by=fox>She said that she was [hungry], and I was, too.", "asked, party, on", There(Place.Kitchen, Mood.Evening, 1.5f,
                [At("mouse", -380, Pose.Shoulders, 1.6f).Feels(Feeling.Sad), At("fox", 180, Pose.Hold, 1.15f, "🍽️").Feels(Feeling.Sad)],
                At("mouse", -380, Pose.Eat, 1.6f, Bun), At("fox", 180, Pose.Eat, 1.15f, Bun))),
            ("<by=panda>Fox told me to bring sticks and a [snake].", "party, sun, reply", There(Place.Party, Mood.Day, 1.2f,
                [At("panda", -440, Pose.Hold, 1.15f), Sticks(-440, 0, 10), Pic("🎁", 180, -60, 480).Wobbles(6, .3f), Says("Ssss!", 190, 300, 420)],
                At("panda", -440, Pose.Cheer, 1.15f), Snake(200, Pose.Cheer, 1.5f, feet, "👒"))),
            ("It's too loud! Can you [repeat] that?", "reply, stick, asked", There(Place.Room, Mood.Day, 1.3f,
                [At("mouse", -420, Pose.Drum, 1.7f), At("fox", 230, Pose.Whisper, 1.15f)], At("mouse", -420, Pose.Listen, 1.7f), At("fox", 230, Pose.Shout, 1.15f))),
            ("<by=bear>I'm sorry, I heard it [wrong].", "hungry, on, asked", There(Place.Market, Mood.Day, 1.3f,
                [At("pip", -460, Pose.Head, 1.1f), At("bear", 200, Pose.Hold, 1.15f, "🐈"), Says("A hat, please!", -175, 410, 400)],
                At("pip", -460, Pose.Cheer, 1.1f), Pic("cat sits", -460, 330, 280), At("bear", 200, Pose.Shrug, 1.15f))),
            ("Bear [asked] for more soup.", "reply, stick, sun", There(Place.Kitchen, Mood.Day, 1.7f,
                [At("bear", -400, Pose.Beg, 1.25f), At("mum", 220, Pose.Cook, 1.1f)], At("bear", -400, Pose.Hold, 1.25f, "🍲").Feels(Feeling.Yummy), AsOne(SideBySide(3, 190).Select(y => Pic("🍲", 160 + y * .1f, y + 40, 330).Floating())))),
            ("I wrote on Monday. Her [reply] came on Friday.", "sun, stick, snake", There(Place.Street, Mood.Evening, 1.3f,
                [At("pip", -420, Pose.Think, 1.3f), Pic("📮", 130, -20, 480)],
                At("pip", -420, Pose.Cheer, 1.3f), Pic("🐌", 620, -130, 400).Moves(150, -80, .1f, 1.5f), Pic("💌", 620, 130, 300).Moves(170, 190, .1f, 1.5f))),
            ("She said that the [sun] was out.", "stick, reply, party", There(Place.Meadow, Mood.Rain, 1.3f,
                [At("rabbit", -360, Pose.Shrug, 1.1f, wears: "👒").Feels(Feeling.Angry), Pic("⛱️", 170, 0, 560)],
                At("rabbit", -360, Pose.Cheer, 1.1f, wears: "👒"), Pic("🌞", -40, 330, 270).Comes(.3f), Friend("🦆", 200, Pose.Cheer, 1.1f, feet))),
            ("Throw the [stick], and he'll bring it back.", "sun, party, reply", There(Place.Park, Mood.Evening, 1.3f,
                [At("mei", -460, Pose.Point, 1.15f).FacingRight(), Friend("🐕", 200, Pose.Beg, 1.3f, feet)],
                At("mei", -460, Pose.Laugh, 1.15f), Pic(Stick, -180, 60, 300).Moves(430, 330, .1f, .7f).Leaves(.8f), Friend("🐕", 560, Pose.Hold, 1.3f, feet, Stick).Comes(.8f).Moves(160, feet, .9f, 1))),
            ("<by=rabbit>Pip said that it was her best [party].", "stick, sun, reply", There(Place.Party, Mood.Evening, 1.4f,
                [Pic(SnakeCake, 150, 60, 680), At("pip", -420, Pose.Explain, 1.25f)],
                Pic(SnakeCake, 150, 60, 680), Together("pip", Pose.Hug, "panda", -470, 1.05f, feet))),
        ];
        var part = new C12_L05_V9();
        // The part is kept in a variable of its own, since its cards are there to be reached only
        // once the gaps have been made.
        var scene = part.GapsAmong(Place.Park, asked);
        // One place for the right word and three for the wrong ones, in a column at x 745: 324,
        // 117, -90 and -297. The step of 207 belongs to the card height of 194 below and leaves 13
        // between two cards.
        scene.Below<FewAtOnce>()!.places = [.. Enumerable.Range(0, 4).Select(i => new Vector2(745, 324 - i * 207))];
        foreach (var card in part.cardTransList)
        {
            // Card and face get the same size in one go; were they to differ, what is seen would
            // no longer match the card itself.
            card.Size = card["face"].Size = new(390, 194);
            // The sign for a right answer is 24 larger both ways, so it shows 12 around the card.
            // That just fits into the gap of 13 between neighbours; taller cards would need a
            // larger step above.
            card["right"].Size = new(414, 218);
        }
        return WithCounter(scene, part, Grows.Cake).Ends("pip", "Happy birthday! Pass it on!");
    }
}
