/*
 * Builds the first three games of the lesson, V1 to V3, each as one finished scene node. The story
 * pages are made with Unit and go to Told together with a second stage. In V1 and V3 that stage is
 * a card quiz: Hungry or Lids turns a line and three dishes into a QuestionPage, and Asking fills
 * the quiz from those pages. V2 has a drag game instead, with dishes to be carried to three
 * tables. A dish travels as a plain word such as "fried rice", which names its spot or card and is
 * the answer too.
 */
namespace Kestova.Camps;

// It begins in Panda's bowl, and nobody knows where it ends.
public sealed partial class C6_L10
{
    /// <summary>
    /// A module initializer runs before the module's ordinary code, so the picture is known by the
    /// time a scene asks for Dumplings. V3 speaks of six little moons and V5 of six little white
    /// ones, so the six positions here belong to the text.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintDumplings() => Sprite.Paint(Dumplings, () =>
    [
        Box(0, -120, 560, 200, 60, "#E3B778", "#B9854A"),
        .. SideBySide(8, 66).Select(x => Box(x, -120, 10, 190, 4, "#B9854A")),
        Oval(0, -20, 570, 250, "#F0CB92", "#D9A868"),
        Oval(0, -16, 500, 200, "#8A5A33", "#6B4327"),
        .. new[] { (-130f, 70f), (20, 90), (150, 66), (-170, 0), (-20, 10), (140, -4) }.Select(at => Pic("🥟", at.Item1, at.Item2, 190)),
    ]);

    /// <summary>
    /// The quiz table in Hungry is measured from here. The cloth ends at Top - 20 = -290, and a
    /// dish has its middle at Top + 140 = -130, so with a size of 350 its foot dips 15 below that
    /// edge.
    /// </summary>
    const float Top = -270;

    /// <summary>Who is hungry sits beside three dishes. The right one is eaten.</summary>
    static QuestionPage Hungry(string line, string dish, string others, Mood hour, Node guest, int at, params IReadOnlyList<IPiece?> eats)
    {
        // The wrong dishes are parted by a comma and a space; "salad,fish" would stay one name,
        // and Served would throw. With two of them, at may be 0, 1 or 2, and Insert throws for any
        // other number.
        List<string> dishes = [.. others.Split(", ")];
        dishes.Insert(at, dish);
        return new(line, dish, View(Place.Restaurant, hour, 1.5f, at * 150 - 150, 60, [guest, .. dishes.Select((name, i) =>
        {
            // Dishes stand at -130, 270 and 670. The pieces in eats aren't moved to the dish but
            // carry these numbers themselves: the fish has at 1 and its picture at 270. Whoever
            // changes at in a call must change the x of its pictures too.
            var x = i * 400 - 130;
            Node Dish() => Pic(Served(name), x, Top + 140, 350).Floating();
            // The right dish is found by its name, so it mustn't stand among the others as well:
            // two spots would then be right on one page.
            return name == dish ? Spot(name, x, Top + 140, 370, 370, Dish(), [new Instead { of = guest }, .. eats]) : Spot(name, x, Top + 140, 370, 370, Dish());
        }), Cloth(Top - 20)]));
    }

    /// <summary>
    /// Turns the word for a dish into its picture, for Hungry and Lids. A dish new to those pages
    /// needs a line here first. A word without one, such as "tea", throws while the page is being
    /// built, not when a child reaches it.
    /// </summary>
    static Sprite Served(string dish) => dish switch
    {
        "soup" => Soup,
        "noodles" => Noodles,
        "fried rice" => FriedRice,
        "dumplings" => Dumplings,
        "fish" => Fish,
        "dessert" => Dessert,
        "salad" => Salad,
        "bill" => Bill,
        _ => throw new SceneException($"nobody serves \"{dish}\""),
    };

    /// <summary>
    /// Place and ground are fixed, so Hungry's callers can make the hungry guest and the fed one
    /// with two calls and both stand on the same spot. A size must be given in both: Pip has 1.5
    /// twice.
    /// </summary>
    static Node Guest(string who, Pose pose = Pose.Beg, float size = 1.3f, Sprite? holds = null) => Friend(who, -640, pose, size, -450, holds).FacingRight();

    /// <summary>
    /// The noodle ties the pages together: it runs out at 1000, -330 by the street lamp, comes in
    /// at -1000, -330 beside the bus and reaches Bear's park at -1000, -300. On the last page the
    /// two friends leave at 2.2, just when the hugging pair appears.
    /// </summary>
    public Node V1()
    {
        // One quiz object goes to two places: Asking fills it, and Told adds it to the scene. C#
        // works out the arguments before it calls Told, so the quiz is full by then. With a second
        // new, the scene would hold an empty one.
        var quiz = new C6_L10_V1_CardQuiz();
        return Told(new C6_L10_V1(),
        [
            Unit([("panda", "My tummy is as empty as a drum.")], View(Place.Restaurant, 1.7f, 100, Friend("panda", 0, Pose.Drum, 1.5f, -440).Feels(Feeling.Hungry))),
            Unit([(Waiter, "Welcome to our restaurant! Would you like some soup?")], View(Place.Restaurant, 1.4f, -200, Friend(Waiter, 330, Pose.Explain, 1.4f, -470, Soup), Friend("fox", -430, Pose.Beg, 1.3f, -440).FacingRight())),
            Unit([("fox", "Yes, please.")], View(Place.Restaurant, 1.8f, 200, Friend("fox", 0, Pose.Eat, 1.6f, -560, Soup).Feels(Feeling.Yummy))),
            Unit([(Waiter, "And you? Can I take your order?")], View(Place.Restaurant, Mood.Day, 1.6f, Friend(Waiter, 0, Pose.Hold, 1.6f, -600, "📝"))),
            Unit([("panda", "One bowl of noodles, please!")], View(Place.Restaurant, 1.5f, -100, Friend("panda", -330, Pose.PointUp, 1.5f, -480).FacingRight(), Thinks(Noodles, 400, 130, 640))),
            Unit([("panda", "It's only one noodle!")], View(Place.Restaurant, 1.6f, 100,
                Friend("panda", -430, Pose.PointUp, 1.5f, -500, "🥢").FacingRight().Feels(Feeling.Surprised), Cloth(-300), Noodle((330, -100), (240, 160), (400, 330), (160, 440), (-60, 380), (-170, 230)).Comes(.4f), Pic(Noodles, 330, -130, 430).Floating())),
            Unit([("panda", "It's very long. Where does it end?")], View(Place.Restaurant, 1.3f, -200, 60, Friend("panda", -640, Pose.Eat, 1.3f, -430, "🥢").FacingRight(), Pic("scenery/open door", 640, -60, 760).Floating(),
                Noodle((-560, 10), (-330, -160), (0, -60), (240, -260), (460, -330), (640, -300), (760, -200)), Friend("fox", 130, Pose.Run, 1, -430).Walks(420, .4f))),
            Unit([("fox", "It goes round the lamp … and down the road!")], View(Place.Street, 1.4f, 200, 60, Pic("scenery/street lamp", -560, 60, 950),
                Noodle((-1000, -330), (-700, -230), (-440, -130), (-640, -30), (-680, 60), (-440, 130), (-400, 30), (-200, -200), (200, -330), (600, -260), (1000, -330)), Friend("fox", 200, Pose.Run, 1.3f, -400).Walks(430, .5f))),
            Unit([("pip", "Quick, Panda, eat! The bus is waiting!")], View(Place.Street, 1.3f, -100, 60, Pic("🚌", 430, -40, 900), Friend("pip", -560, Pose.Shout, 1.5f, -430).FacingRight().Feels(Feeling.Worried),
                Noodle((-1000, -330), (-500, -410), (0, -350), (500, -390), (1000, -330)))),
            Unit([("bear", "Mmm! What a long noodle!")], View(Place.Park, 1.6f, 0, 60, Friend("bear", 260, Pose.Eat, 1.5f, -470, Noodles).Feels(Feeling.Yummy), Noodle((-1000, -300), (-600, -200), (-300, -300), (-60, -100), (110, 0)))),
            Unit([("panda", "Bear?"), ("bear", "Panda?")], View(Place.Street, 1.5f, 100, 60,
                Friend("panda", -360, Pose.Mouth, 1.4f, -460).FacingRight().Feels(Feeling.Surprised).Leaves(2.2f), Friend("bear", 360, Pose.Mouth, 1.4f, -460).Feels(Feeling.Surprised).Leaves(2.2f), Noodle((-260, 50), (0, -40), (260, 50)).Leaves(2.2f),
                Together("panda", Pose.Hug, "bear", 0, 1.4f, -460).Appears(2.2f), Pic("❤️", 0, 420, 190).Comes(2.5f))),
        ], quiz, Asking(quiz,
            Hungry("Fox wants something hot, and he needs a spoon.", "soup", "salad, fish", Mood.Day, Guest("fox"), 1, Guest("fox", Pose.Mouth).Feels(Feeling.Spicy), Pic("💨", -330, 60, 230).Comes(.3f), Pic(Soup, 270, Top + 140, 350).Floating()),
            Hungry("Pip would like little white pillows, full of meat.", "dumplings", "noodles, soup", Mood.Day, Guest("pip", size: 1.5f), 0,
                Guest("pip", Pose.Eat, 1.5f, "🥟").Feels(Feeling.Yummy), Pic(Dumplings, -130, Top + 140, 350), Pic("💤", -400, 330, 170).Comes(.5f)),
            Hungry("Mum says, \"Rice, please, but yellow, and with peas.\"", "fried rice", "dessert, dumplings", Mood.Day, Guest("mum", size: 1.2f), 2,
                Guest("mum", Pose.Eat, 1.2f, FriedRice).Feels(Feeling.Yummy), Oval(430, 100, 60, 60, Color.Green).Bobs(60, 200, .1f, .4f),
                Pic(FriedRice, 670, Top + 140, 350).Floating()),
            Hungry("Cat wants everything green in one bowl.", "salad", "fish, fried rice", Mood.Evening, Guest(Kitten), 2, Guest(Kitten, Pose.Hold).Round(1).Feels(Feeling.Content), Pic("plain-bowl", 670, Top + 110, 330).Floating()),
            Hungry("I still like them long. Again, please!", "noodles", "soup, salad", Mood.Evening, Guest("panda"), 0, Guest("panda", Pose.Eat, holds: "🥢"), Noodle((-560, 30), (-300, 160), (-60, 0), (300, 230), (560, 90), (700, 170)),
                Pic(Noodles, -130, Top + 140, 350).Floating(), Friend("bear", 840, Pose.Mouth, 1.2f, -450).Feels(Feeling.Laughs).Comes(.2f)),
            Hungry("Rabbit would like something that can swim.", "fish", "dessert, dumplings", Mood.Night, Guest("rabbit"), 1, Guest("rabbit", Pose.Shrug).Feels(Feeling.Surprised),
                Pic(Fish, 270, Top + 140, 350).Moves(270, 260, .1f, .4f).Moves(270, Top + 140, .5f, .4f), Pic("💦", 270, 60, 230).Comes(.1f)),
            Hungry("And everybody wants something sweet at the end!", "dessert", "fish, soup", Mood.Night, Guest("bear"), 2,
                Guest("bear", Pose.Eat, holds: Dessert).Feels(Feeling.Yummy), Friend("mouse", 670, Pose.Cheer, .8f, Top + 170).Meant(),
                Pic(Dessert, 670, Top + 110, 370))));
    }

    const string ForTwo = "lemonade with two straws";

    [ModuleInitializer]
    internal static void PaintTheLemonade() => Sprite.Paint(ForTwo, 512, () => Group("", 0, 0, 512, 512, Pic("straw", 50, 160, 240), Pic("lemonade", 0, 0, 500)));

    public Node V2()
    {
        // The table's edge is drawn in a group at height 140, so on the page it lies at 140 + top
        // - 160 = -130. The cloth is outside that group and has its upper side at top - 330 + 310
        // = -130 too. Guests and plates get -140, which takes the group's height off again.
        const float top = -110;
        static Node Zarir(float x, float y, Pose pose = Pose.Stand, float size = 1.3f) => AsOne(Friend("zarir", x + 60, pose, size, y).Feels(Feeling.Shy), Pic("🪴", x - 60, y + 330, 720).Floating());
        var drag = new C6_L10_V2_CardDrag { dragMode = ITemDragDropMode.SlotItemShow };
        (string Name, Sprite Picture)[] dishes = [("dumplings", Dumplings), ("soup", Soup), ("dessert", Dessert), ("fried rice", FriedRice), ("lemonade", ForTwo), ("fish", Fish), ("salad", Salad)];
        // A table at a time, and two orders at most.
        Node Table(int number, Node guests, IPiece?[] first, IPiece?[] second) => Group($"table {number}", 0, 140, 1700, 620, new Shape { Color = Color.Clear }, AsOne(guests).At(0, -140),
            Flat("edge", 0, top - 160, 1960, 44, "#F2647A", 0), Later("right", Group("", 0, -140, 0, 0, first)), Later("right1", Group("", 0, -140, 0, 0, second)));
        Node Plate(Sprite dish, float x) => Pic(dish, x, top + 110, 300, new Springy());
        // Kept in variables because the orders below name these nodes again in Instead. Grandpa
        // and Grandma change one at a time, so they are two nodes; the children change together
        // and are one, like Zarir and his plant.
        Node grandpa = Friend("grandpa", -480, Pose.Beg, 1.2f, Feet).FacingRight(), grandma = Friend("grandma", 480, Pose.Stand, 1.2f, Feet), children = AsOne(Friend("mei", -430, Pose.Beg, 1.35f, Feet).FacingRight(), Friend("jun", 430, Pose.Beg, 1.35f, Feet)),
            plant = Zarir(-200, Feet, Pose.Wave);
        // The two lists are what a table gains by its first and its second order, in the sequence
        // in which problems asks: rice before soup, dumplings before lemonade. If two questions at
        // a table are swapped, their lists must be swapped too. Table three has one order, so its
        // second list is empty.
        Node[] tables =
        [
            Table(1, AsOne(grandpa, grandma), [new Instead { of = grandpa }, Friend("grandpa", -480, Pose.Eat, 1.2f, Feet, FriedRice).FacingRight(), Plate(FriedRice, -160)],
                [new Instead { of = grandma }, Friend("grandma", 480, Pose.Eat, 1.2f, Feet, Soup), Plate(Soup, 160)]),
            Table(2, children, [Plate(Dumplings, -110)], [new Instead { of = children }, Friend("mei", -300, Pose.Laugh, 1.35f, Feet).FacingRight(), Friend("jun", 430, Pose.Laugh, 1.35f, Feet), Plate(ForTwo, 150)]),
            Table(3, plant, [new Instead { of = plant }, Zarir(-200, Feet, Pose.Cheer), Plate(Dessert, 260), Pic("❤️", 480, 250, 200).Comes(.3f)], []),
        ];
        // Cards and their pictures go by index, so both lists are made from dishes in the same
        // sequence: number 3, counted from zero, is fried rice in each.
        drag.dragItems = [.. dishes.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })];
        drag.dragItemList = [.. dishes.Select(d => DragCard(d.Name, 230, 230, d.Picture))];
        PlacesFor(drag, tables);
        // An answer is the card's name, a comma and the name of the table's group, spelt exactly
        // alike. The five lines also go with now at the end of this method: 0, 0, 1, 1, 2 is the
        // table for each, so a new order needs its number there.
        drag.problems =
        [
            Ask("Grandpa wants the yellow rice with peas.", "fried rice,table 1"), Ask("And Grandma would like some soup.", "soup,table 1"),
            Ask("Jun and I want one big plate of dumplings.", "dumplings,table 2"),
            Ask("And two straws in one lemonade for us.", "lemonade,table 2"), Ask("A paw is coming out of the plant. It wants ice cream!", "dessert,table 3"),
        ];
        // The first three homes lie at -340, 0 and 340, evenly about the middle, and 3 is also the
        // number given to FewAtOnce. The seventh is far out at 1700.
        Node[] homes = [.. drag.dragItemList.Select((card, i) => Home(card, i * 340 - 340, -250))];
        // The last page shows the five plates with dishes.Take(5). So fish and salad, which nobody
        // orders, must stay at the end of that list.
        return Told(new C6_L10_V2(),
        [
            Unit([(Waiter, "Good evening! Would you like some fried rice?")], View(Place.Restaurant, Mood.Evening, 1.6f, 100, Friend(Waiter, 0, Pose.Hold, 1.5f, -540, FriedRice))),
            Unit([("grandpa", "Yes, please! This is table one, and we're hungry.")],
                View(Place.Restaurant, Mood.Evening, 1.4f, -200, Friend("grandpa", -330, Pose.Wave, 1.3f, -430), Friend("grandma", 330, Pose.Beg, 1.3f, -430), Cloth(-230),
                    Panel("number", 0, -170, 170, 190, Color.White, Text("1", 150, 0, 0, 160, 180, Color.Orange, weight: 800)))),
            Unit([("mei", "No, thank you. Table two likes dumplings!")],
                View(Place.Restaurant, Mood.Evening, 1.5f, 200, Friend("mei", -430, Pose.Refuse, 1.5f, -480).FacingRight(), Friend("jun", 430, Pose.Cheer, 1.5f, -480), Cloth(-230),
                    Panel("number", 0, -170, 170, 190, Color.White, Text("2", 150, 0, 0, 160, 180, Color.Orange, weight: 800)), Thinks(Dumplings, -20, 330, 420).Comes(1.2f))),
            Unit([("zarir", "Table three is a secret. Shh!")], View(Place.Restaurant, Mood.Evening, 1.5f, -100, Zarir(0, -450, Pose.Hush, 1.4f))),
            Unit([(Waiter, "Help me, please! Five plates and three tables!")], View(Place.Restaurant, Mood.Evening, 1.4f,
                [Friend(Waiter, 0, Pose.Shrug, 1.3f, -470).Feels(Feeling.Worried).Turns(8, .5f, .5f).Turns(-8, 1.2f, .5f).Turns(0, 2, .5f), Cloth(-190),
                    .. dishes.Take(5).Select((d, i) => Pic(d.Picture, i * 370 - 740, i == 2 ? 420 : -70, i == 2 ? 240 : 340).Floating().Wobbles(8, .2f + i * .1f))])),
        ], drag, Named("question", View(Place.Restaurant, Mood.Evening, 1.4f,
            AsOne(new AFewAtATime { things = tables, now = ["0", "0", "1", "1", "2"] }), AsOne(tables), Flat("cloth", 0, top - 330, 1960, 620, "#FFF3D6", 0), AsOne(homes), FewAtOnce.Of(drag.dragItemList, homes, 3))));
    }

    // On each lid stands what is under it: who reads it needn't lift all of them.
    public Node V3()
    {
        // Unlike in Hungry, the jumps are written as seen from the dish, with 0 for its middle,
        // and moved to the right lid here; so at can change without touching them. Pieces that
        // aren't nodes, null among them, go through as they are.
        static QuestionPage Lids(string line, string dish, string others, int at, Mood hour, params IReadOnlyList<IPiece?> jumps)
        {
            List<string> dishes = [.. others.Split(", ")];
            dishes.Insert(at, dish);
            // The cloth comes first here and not last as in Hungry, because the signs at -275 lie
            // below its edge at -160 and it would cover them.
            return new(line, dish, View(Place.Kitchen, hour, 1.4f, at * 200 - 200, 60, [Cloth(-160), .. dishes.Select((name, i) =>
            {
                var x = i * 590 - 590;
                // A function and not a variable, because the right dish needs two lids: one at
                // rest and one that rises once it is chosen. Both start at 30, or the lid would
                // jump before it flies.
                Node Lid(float y) => Pic("silver lid", x, y, 520);
                // The sign shows the same word that is name and answer, so the words in a call to
                // Lids are read by the children and aren't mere keys.
                Node Name() => Sign(name, x, -275, 90);
                var spot = name == dish
                    ? Spot(name, x, -20, 540, 640, AsOne(Lid(30), Name()),
                        [Pic("🍽️", x, -130, 480).Floating(), Pic(Served(name), x, 0, 380), Lid(30).Moves(x, 620, .05f, .5f), Name(),
                            .. jumps.Select(piece => piece is Node node ? AsOne(node).At(x, 0) : piece)])
                    : Spot(name, x, -20, 540, 640, AsOne(Lid(30), Name()));
                // It stays open.
                spot.Add(Later("next", AsOne()));
                return spot;
            })]));
        }

        var quiz = new C6_L10_V3_CardQuiz();
        return Told(new C6_L10_V3(),
        [
            Unit([("mouse", "What is under all these lids?")], View(Place.Kitchen, 1.4f, 0, 60, [Friend("mouse", -640, Pose.Ask, 1.6f, -430).FacingRight(), Cloth(-230), .. new[] { -130f, 310, 750 }.Select(x => Pic("silver lid", x, -60, 420).Floating())])),
            Unit([(Cook, "No, no! First guess, and then eat!")], View(Place.Kitchen, 1.7f, 200, 60, Friend(Cook, 0, Pose.Refuse, 1.3f, -560))),
            Unit([("fox", "My nose knows everything.")],
                View(Place.Kitchen, 1.6f, -200, 60, Friend("fox", -330, Pose.Nose, 1.5f, -470).FacingRight().Feels(Feeling.Proud), Cloth(-270),
                    Pic("silver lid", 400, -70, 520).Floating(), Pic("🌶️", 130, 130, 190).Comes(1))),
            Unit([("fox", "Achoo! … Nearly everything.")],
                View(Place.Kitchen, 1.8f, 0, 60, Friend("fox", -330, Pose.Sneeze, 1.6f, -500).FacingRight(), Cloth(-270),
                    Pic("silver lid", 400, -70, 520).Floating().Moves(560, 330, .4f, .4f).Turns(40, .4f, .4f), Friend("mouse", 430, Pose.Laugh, .9f, -270))),
        ], quiz, Asking(quiz,
            Lids("I can hear \"Blub, blub!\" It's hot and wet.", "soup", "bill, fried rice", 2, Mood.Day, Pic("🫧", -130, 230, 190).Comes(.3f), Pic("🫧", 150, 290, 150).Comes(.5f)),
            Lids("There are six little white moons in a bamboo box.", "dumplings", "soup, noodles", 0, Mood.Day, Friend("mouse", 0, Pose.Eat, .7f, 80, "🥟").Meant().Comes(.3f)),
            Lids("It's as cold as winter, and it has a cherry on top.", "dessert", "fish, soup", 0, Mood.Evening, Pic("❄️", -170, 270, 170).Comes(.3f), Pic("❄️", 150, 330, 130).Comes(.5f)),
            Lids("They're as long as a street, and Panda loves them.", "noodles", "dumplings, bill", 2, Mood.Evening, Noodle((0, 20), (-200, 260), (60, 400), (330, 250), (560, 400), (1000, 300))),
            Lids("Its eyes are looking at me! It comes from the river.", "fish", "dessert, fried rice", 1, Mood.Night, Pic("💦", 200, 200, 200).Comes(.3f), Friend(Kitten, 320, Pose.Beg, .9f, -190).Comes(.5f)),
            Lids("Yellow rice! I can see peas and egg in it.", "fried rice", "noodles, dessert", 0, Mood.Day, Oval(-150, 200, 60, 60, Color.Green).Bobs(-60, 130, .3f, .3f), Oval(120, 220, 60, 60, Color.Green).Bobs(60, 100, .4f, .3f)),
            Lids("Paper? I can't eat that! It says \"twenty dollars\".", "bill", "fish, dumplings", 2, Mood.Night, Pic("💸", 190, 260, 230).Comes(.3f))));
    }
}
