/*
 * Sets up four playable scenes: two tables to lay, a quiz of yes and no, and a hunt for things
 * that go together. V5 and V7 give their guests, things and questions to Dinner, which fills the
 * part's lists and stacks the nodes from back to front; V6 and V8 put their own scenes together.
 * In Dinner and V8 the lists belong together by position, so a question, its reply and its closing
 * picture share one index. Answers are comma-separated texts, and their words must match the names
 * of the things and guests exactly.
 */
namespace Kestova.Camps;

// Tables to lay for guests who need different things, and what is put away after dinner.
public sealed partial class C12_L08
{
    // The king's hall by candlelight.
    static Node Hall(float zoom, float x, params IEnumerable<IPiece?> with) => Views.AsPage(
    [
        Group("hall", x, 30, World.Width, World.Height,
            new Picture("scenery/castle hall") { Touchable = false },
            AsOne(SideBySide(3, 620).Select(at => Pic("scenery/castle window", at, 170, 620))),
            Box(0, 0, 1960, 1120, 0, "#2E1258A0"),
            AsOne(SideBySide(4, 620).SelectMany(at => new[] { Pic("soft light", at, 230, 560), Pic("scenery/candles", at, 190, 330) }))).Sized(zoom),
        .. with,
    ]);

    // A white cloth, seen from above.
    static Node Linen() => AsOne(Box(0, -300, 1980, 530, 0, "#FFF6E8", "#F3DCC6"), AsOne(SideBySide(10, 200).Select(x => Box(x, -310, 100, 480, 0, "#F8CDB855"))), Box(0, -72, 1980, 12, 0, "#E8604F"), Box(0, -34, 1980, 18, 0, "#D9A06B"));

    /// <summary>Guests behind a table, and things on it that they need. Each of them does something with what they got.</summary>
    static Node Dinner(LaidTable part, Place place, string praise, IEnumerable<Node> rooms, Node dishes, IReadOnlyList<(string Name, string Who)> guests, IReadOnlyList<(string Name, Sprite Picture)> things,
        params IReadOnlyList<(string Line, string Answer, string Speaker, string Reply, Node Then)> asked)
    {
        // The width of 1700 is shared out evenly: five guests get 340 each, four get 425. Places
        // and friends both use these seats, so they line up.
        float[] seats = [.. SideBySide(guests.Count, 1700f / guests.Count)];
        // One guest may need several things at once, as Luis does with three, so a place has to
        // take more than one.
        part.dragMode = ITemDragDropMode.SlotMultiItem;
        (part.contentList, part.clipList) = ([praise], [Spoken(praise)]);
        (part.replies, part.replyClips) = ([.. asked.Select(a => a.Reply)], [.. asked.Select(a => Spoken(a.Reply, a.Speaker))]);
        // Replies, clips, problems and closing pictures come from the same list in the same order,
        // so one index means the same round in all of them.
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        // The identifier is the word that stands in the answers. Two things with one name could
        // not be told apart by it.
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name })];
        // Same list and order as the cards above. The homes further down wrap these very nodes.
        part.dragItemList = [.. things.Select(t => Loose(t.Name, t.Picture, 190))];
        // What somebody may get lies in a row before them.
        PlacesFor(part, [.. guests.Zip(seats, (guest, x) =>
        {
            // Collects what this guest gets in the whole game. "2,bowl,Yuki,chopsticks,Yuki" loses
            // its leading 2 and falls into two pairs, a thing and its guest. Distinct keeps one
            // spot for a thing that comes back: Bear's cheese is in three castle answers. Nothing
            // is trimmed and case counts, so a space after a comma breaks the match, and a thing
            // without a guest behind it fails at pair[1].
            string[] gets = [.. asked.SelectMany(a => a.Answer.Split(',').Skip(1).Chunk(2)).Where(pair => pair[1] == guest.Name).Select(pair => pair[0]).Distinct()];
            // The row has to fit into 420. One or two things keep the full 150, Luis's three get
            // 140 and Grandma's four get 105. With no things the division gives infinity, and Min
            // still returns 150.
            var size = Math.Min(150, 420f / gets.Length);
            // Twenty less than the seat leaves a gap between neighbours. Things show the picture
            // of their card, doubled when the name starts with "big", so Bear's spoon is 300. The
            // big napkin is drawn as Bib at a fixed spot instead, though it still takes up a slot
            // in the row. First throws if an answer names a thing that isn't in the list.
            return Group(guest.Name, x, 60, 1700f / guests.Count - 20, 460,
                [
                    new Shape { Color = Color.Clear },
                    .. gets.Zip(
                        SideBySide(gets.Length, size),
                        (thing, at) => Later(thing, thing == "big napkin" ? Pic(Bib, -352, -112, 170) : Pic(things.First(t => t.Name == thing).Picture, at, -130, size * (thing.StartsWith("big") ? 2 : thing.StartsWith("tiny") ? .95f : 1)))),
                ]);
        })]);
        // Who picks the figure, while Name serves the answers, so "Yuki" can be an emoji here.
        // Guest i stands at the same x as place i.
        Node[] seated = [.. guests.Zip(seats, (guest, x) => Group("guest", x, -10, 0, 0, Friend(guest.Who, 0, Pose.Stand, guest.Who == "mouse" ? 1.2f : .85f, -169)))];
        // One home for each card, in the order of the cards, and they start at the same point.
        // NeededThings and the scene must share these nodes, so they are made once.
        Node[] homes = [.. part.dragItemList.Select(card => Group("place", 0, -280, 0, 0, card))];
        // Everybody has a mat of another colour.
        Node[] mats = [.. guests.Select((_, i) => Group("mat", 0, 0, 0, 0, Oval(0, 0, 400, 96, Strong[i % Strong.Length].Lighter(.35f), Strong[i % Strong.Length]), Oval(0, 4, 340, 74, Strong[i % Strong.Length].Lighter(.55f))))];
        // Kept in the part and spread into the scene below: both have to hold the same nodes, or
        // the part would steer pictures that nobody sees.
        part.then = [.. asked.Select(a => Later(a.Then))];
        // The order is from back to front. The linen follows the guests and hides their lower
        // halves, mats and dishes lie on it, the cards come after the places they go to, and the
        // closing pictures cover the table.
        return Kit.On(place, Scene(part,
        [
            Group("needed", 0, 0, 0, 0, new NeededThings { homes = homes, guests = seated, mats = mats }),
            WithEachQuestion(rooms).Fill(),
            .. seated,
            Linen(),
            .. mats,
            dishes,
            .. part.slotItemList,
            .. homes,
            .. part.then,
        ]));
    }

    /// <summary>
    /// Five guests and one question for each. The gardens and the dishes follow the order of the
    /// questions, so a sixth question needs one more of both. The napkin is listed under two names,
    /// because Dinner keeps distinct names and a second "napkin,Luis" would vanish into the first.
    /// The number before an answer equals its pairs, three for Luis. In Jun's pile the shift grows
    /// with i * i, so the ninth plate is 140.8 aside and 500 high.
    /// </summary>
    public Node V5() => Dinner(new C12_L08_V5(), Place.Garden, "That's perfect!",
        [Feast(Mood.Evening, 1.3f, 0), Feast(Mood.Evening, 1.6f, 300), Feast(Mood.Evening, 1.4f, -300), Feast(Mood.Night, 1.7f, 500), Feast(Mood.Night, 1.3f, 100)],
        WithEachQuestion(new Sprite[] { Curry, "🍜", Taco, "🍝", "🍯" }.Select(dish => Pic(dish, -700, 80, 400))),
        [("Priya", Priya), ("Yuki", Yuki), ("Luis", Luis), ("Grandma", "grandma"), ("Bear", "bear")],
        [
            ("fork", "fork"),
            ("chopsticks", "🥢"),
            ("plate", "plate"),
            ("napkin", "napkin"),
            ("big spoon", "🥄"),
            ("glass", "glass"),
            ("bowl", "plain-bowl"),
            ("knife", Knife),
            ("big napkin", "napkin"),
        ],
        ("Priya only needs a plate for her curry.", "1,plate,Priya", "mei", "Thank you! Fox, would you like some, too?",
            Feast(Mood.Evening, 1.8f, 0, Friend(Priya, -330, Pose.Hold, 1.7f, -540, Curry), Friend("fox", 560, Pose.Refuse, 1.3f, -450).Feels(Feeling.Scared), Cloth())),
        ("Yuki would like a bowl and chopsticks.", "2,bowl,Yuki,chopsticks,Yuki", "pip", "Two chopsticks, one bowl, and still one noodle!",
            Feast(Mood.Evening, 1.5f, 400, Noodle("M 0 0 C 100 -260 -330 -300 -330 -80 S 160 100 330 -130 S 700 -260 900 -60").At(100, -130), Slurping(Yuki, 60, 1.7f, -540), Cloth(), Dish("plain-bowl", 60, 330), Dish("🥢", 480, 260))),
        ("Luis is asking for a plate, a napkin, and one more napkin.", "3,plate,Luis,napkin,Luis,big napkin,Luis", "jun", "One napkin for me, and one for my taco!",
            Feast(Mood.Evening, 1.7f, -300, Friend(Luis, -440, Pose.Point, 1.7f, -540).FacingRight(), Pic(Bib, -440, -120, 290), Cloth(), Dish(Taco, 330, 620), Pic(Bib, 330, -130, 330))),
        ("Grandma uses a knife and a fork, a glass and a plate.", "4,knife,Grandma,fork,Grandma,glass,Grandma,plate,Grandma", "grandma", "A knife and a fork, Yuki! And no noise.",
            Feast(Mood.Night, 1.9f, 300, Friend("grandma", -200, Pose.Eat, 1.5f, -530, "fork"), Friend(Yuki, 560, Pose.Ears, 1.3f, -450), Cloth(), Dish("🍝", -330, 380), Dish("🍴", 60, 270))),
        ("Bear says that a spoon is enough. It's a very big spoon.", "1,big spoon,Bear", "bear", "It isn't only a spoon. It's my boat!",
            View(Place.Sea, Mood.Night, 1.2f, Pic("🌕", 560, 330, 260), AsOne(Pic("🥄", 130, -110, 1400).Turned(62).Shining().Floating(), Friend("bear", -290, Pose.SitOnTheGround, 1, -225).Feels(Feeling.Laughs), Pic("🚩", 640, 210, 300)).Bobs(0, 30, .2f, 1).Bobs(0, 30, 2.4f, 1), Flat("wave", 0, -430, 1980, 260, "#2F6FB0")))).After(
            ([("mum", "Five guests, and everybody eats with something different!")],
                Feast(Mood.Evening, 1.6f, -200, Friend("mum", -460, Pose.Count, 1.5f, -560), Cloth(), Dish(Curry, 0, 380), Dish(Sushi, 390, 400), Dish(Taco, 760, 360))),
            ([("jun happy", "I'll lay the table. How hard can it be?")],
                Feast(Mood.Evening, 1.4f, 400,
                [
                    // All on his head.
                    Friend("jun", 0, Pose.Head, 1.3f, -500),
                    .. Enumerable.Range(0, 9).Select(i => AsOne(Oval(0, 0, 420, 62, "#FFFFFF", "#BCCBE0"), Oval(0, 8, 300, 34, "#DCE9FA")).At(i * i * 2.2f, 252 + i * 31).Turned(-i * 1.6f).Wobbles(3, .3f + i * .05f).Wobbles(3, 1.2f + i * .05f)),
                ])));

    // Yes and no, and what comes of it.
    public Node V6()
    {
        // The choices on all five pages. The first argument of ToRead is the right one, spelled as
        // it is here.
        string[] both = ["yes", "no"];
        // These nodes are named because a page needs them twice: in its view, and in Instead,
        // which has to point to the very node that leaves. Calling Friend again would make another
        // figure, and the old one would stay.
        Node begs = Friend("panda", 30, Pose.Beg, 1.6f, -480), whole = AsOne(Enumerable.Range(0, 7).Select(i => Pic("plate", -480 + i % 2 * 16, -330 + i * 46, 360).Floating())),
            kicker = Friend("fox", 60, Pose.Think, 1.55f, -480), waits = Friend(Yuki, 30, Pose.Think, 1.5f, -480);
        // After the view come the pieces that appear with the answer. They lie in front of it, so
        // Cloth and Dish are repeated wherever a new figure sits at the table; otherwise its legs
        // would cover the cloth. Some hints in Wrong lean on earlier pages: the shy tacos come
        // from the last page of LooksFirst, so those two texts change together.
        return AskOnPages(new C12_L08_V6(), Place.Restaurant, "panda",
            ToRead("yes", both, "<by=mei>May Panda slurp his noodles in Japan?", "Sluuurp! They're smiling at me.",
                View(Place.Restaurant, Mood.Night, 1.5f, Pic("🏮", -700, 330, 260), Pic("🏮", 330, 380, 260), Friend("👨🏻‍🍳", -640, Pose.Clap, 1.1f, -430), begs, Cloth(), Dish("🍜", 30, 330)),
                new Instead { of = begs }, Slurping("panda", 30, 1.6f, -480), Cloth(), Dish("🍜", 30, 330), Pic("💛", -330, 230, 230).Comes(.4f)) with
            { Wrong = "Think of Yuki and the smiling cook." },
            ToRead("no", both, "Does Luis want a fork for his taco?", "Right, hands are the best forks.",
                View(Place.Desert, Mood.Evening, 1.6f, Trail(-120), Friend("bear", -560, Pose.Hold, 1.6f, -480, "fork")), Friend(Luis, 130, Pose.Eat, 1.6f, -480, Taco).Comes(.1f)) with
            { Wrong = "He said that tacos are shy." },
            ToRead("no", both, "Are table manners the same everywhere?", "That's why we ask first.",
                View(Place.LivingRoom, Mood.Evening, 1.7f, 400, 62, Friend("grandma", -560, Pose.Refuse, 1.45f, -500), Cloth()), Slurping("bear", 90, 1.5f, -480).Comes(.1f), Cloth(), Dish("🍜", 90, 330)) with
            { Wrong = "Grandma and Yuki don't agree about noodles!" },
            ToRead("yes", both, "May Yuki eat sushi with his fingers?", "One bite, and it's gone.",
                View(Place.ShipDeck, Mood.Day, 1.4f, waits, Cloth(), Dish(Sushi, -540, 520)), new Instead { of = waits }, Friend(Yuki, 30, Pose.Eat, 1.6f, -480, Sushi), Cloth()) with
            { Wrong = "Many people in Japan do it." },
            ToRead("no", both, "Is it polite to pass a plate with your foot?", "Fox has tried it. We've bought new plates.",
                View(Place.Garden, Mood.Day, 1.4f, whole, kicker), new Instead { of = kicker }, new Instead { of = whole },
                Friend("fox", 60, Pose.Stand, 1.55f, -480).Feels(Feeling.Surprised),
                Pic("broken-plate", -470, -270, 560).Floating().Wobbles(8, .1f)) with
            { Wrong = "Not if you like the plate." })
            .LooksFirst(
                ([("panda", "Yuki, may I slurp here? My soup is very hot.")],
                    View(Place.LivingRoom, Mood.Evening, 1.4f, -200, 44, Friend("panda", -360, Pose.Stand, 1.6f, -480), Friend(Yuki, 480, Pose.Think, 1.5f, -470), Cloth(), Dish("soup", -360, 380), Dish("soup", 480, 300))),
                ([("pip", "In Japan you may, but we're at Grandma's.")],
                    View(Place.LivingRoom, Mood.Evening, 2, 500, 80, Friend("grandma", 560, Pose.Read, 1.1f, -330), Friend(Yuki, -330, Pose.Hush, 1.9f, -650))),
                ([("panda shy", "And may I eat sushi with my fingers?")],
                    View(Place.Restaurant, Mood.Evening, 1.5f, Friend("panda", -430, Pose.Ask, 1.6f, -480), Cloth(), Dish(Sushi, 330, 700))),
                ([("pip", "Yes, you may. Many people do.")],
                    View(Place.Restaurant, Mood.Evening, 1.9f, Friend("panda", -400, Pose.Eat, 1.7f, -560, Sushi), Friend(Yuki, 440, Pose.Eat, 1.7f, -560, Sushi), Cloth())),
                ([("jun worried", "Please don't eat tacos with a fork. They're shy.")],
                    View(Place.Desert, Mood.Day, 1.3f, Friend(Luis, -480, Pose.Refuse, 1.7f, -520), Friend("bear", 720, Pose.Hold, 1.3f, -430, "fork"), Pic(Taco, 170, -170, 600).Trembles(), Pic("😳", 170, -195, 210))));
    }

    /// <summary>
    /// The rounds build on each other and ask for 1, 2, 4, 6 and 8 things. The fourth repeats the
    /// second and third, and the fifth adds cup and cake, so a change in an early answer has to be
    /// carried into the later ones. The king's name is in lower case in the list and in the
    /// answers. Two things for each guest keep the rows at full size, and the cake has its spot
    /// from the first round on.
    /// </summary>
    public Node V7() => Dinner(new C12_L08_V7(), Place.Castle, "What a beautiful table!",
        new[] { (1.2f, 0f), (1.5f, 300), (1.3f, -200), (1.1f, 90), (1.2f, 0) }.Select(view => Hall(view.Item1, view.Item2)), AsOne(),
        [("king", King), ("Panda", "panda"), ("Bear", "bear"), ("Mouse", "mouse")],
        [
            ("cheese", "🧀"),
            ("cup", Cup),
            ("chopsticks", "🥢"),
            ("honey", "🍯"),
            ("tiny fork", "fork"),
            ("cake", "🍰"),
            ("big spoon", "🥄"),
            ("noodles", "🍜"),
        ],
        ("The king only wants his crown-shaped cup.", "1,cup,king", "dad", "Good evening, dear cup. You're a king, too!",
            Hall(1.7f, 200, Friend(King, -430, Pose.Bow, 1.5f, -500), Cloth(), Dish(Cup, 330, 600))),
        ("Could you pass Panda his noodles and the chopsticks, please?", "2,noodles,Panda,chopsticks,Panda", "panda", "Sluuurp! Oh, excuse me, Your Majesty.",
            Hall(1.9f, -300, Friend(King, 600, Pose.Ears, 1.15f, -440).Feels(Feeling.Surprised), Slurping("panda", -200, 1.8f, -560, 360), Cloth(), Dish("🍜", -200, 330))),
        ("Cheese and the big spoon for Bear, honey and the tiny fork for me!", "4,cheese,Bear,big spoon,Bear,honey,Mouse,tiny fork,Mouse", "mouse", "My honey pot is bigger than I am!",
            Hall(1.6f, 300, Friend("bear", -560, Pose.Eat, 1.5f, -480, "🧀"), Cloth(), Dish("🍯", 330, 560), Friend("mouse", 330, Pose.SitOnTheGround, .9f, 130).Feels(Feeling.Yummy))),
        ("The cat has walked across the table! Lay it again for Panda, Bear and me.", "6,noodles,Panda,chopsticks,Panda,cheese,Bear,big spoon,Bear,honey,Mouse,tiny fork,Mouse", "mouse", "Sit down, Cat. You're a guest, too!",
            Hall(1.4f, 0, Friend("🐱", -160, Pose.Eat, 1.6f, -480, "🐟"), Cloth(), Friend("mouse", 520, Pose.Point, 1.2f, -350))),
        ("The king wants his cup and some cake. Everybody else gets the same as before!", "8,cup,king,cake,king,noodles,Panda,chopsticks,Panda,cheese,Bear,big spoon,Bear,honey,Mouse,tiny fork,Mouse", "dad", "And now, my friends: sluuurp!",
            Hall(1.3f, 0, Slurping("panda", -660, 1.3f, -450), Friend("bear", 640, Pose.Clap, 1.25f, -450), Slurping(King, 0, 1.15f, -450), Cloth(), Dish("🍜", -660, 300), Dish("🍜", 0, 300), Friend("mouse", 340, Pose.Eat, .8f, -350, "🍯"))));

    /// <summary>
    /// Twelve things make six pairs, and each thing is in exactly one answer, so none is left over.
    /// Questions, replies and closing pictures keep one order: the third question is about butter
    /// and bread, its reply wishes the butter good night, and its picture is the bedroom.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("egg", "🥚"),
            ("candle", "🕯️"),
            ("bread", "🍞"),
            ("teapot", "🫖"),
            ("spoon", "🥄"),
            ("chopsticks", "🥢"),
            ("butter", "🧈"),
            ("salt", "🧂"),
            ("cup", EmptyCup),
            ("candlestick", Candlestick),
            ("sushi", PictureOf("sushi")),
            ("bowl", "plain-bowl"),
        ];
        // Text and voice share this constant, so they can't drift apart.
        const string opening = "Let's put away what goes together!";
        // Cards and nodes come from the same list and keep its order. The names in the answers
        // must be spelled as in that list.
        var part = new C12_L08_V8
        {
            intro_txt = opening,
            intro_audio = Spoken(opening),
            rightClip = "fx:right",
            replies = ["Mmm! It's still hot.", "One, two, and it's gone!", "Good night, dear butter!", "You can swim in this bowl.", "Achoo! Good morning, chick!", "Now we can see what we're eating!"],
            cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. things.Select(t => Findable(t.Name, t.Picture, 0, 0, t.Name switch { "candlestick" or "egg" => 372, _ => 308 }))],
            problems =
            [
                Ask("One is full of tea, and the other one wants some.", "teapot,cup"),
                Ask("Yuki held two of these and took one of those.", "chopsticks,sushi"),
                Ask("One is yellow and soft, and it lies down on the other.", "butter,bread"),
                Ask("They're for soup: something deep, and something with a long neck.", "bowl,spoon"),
                Ask("One came from a hen, and we shake the other one over it.", "egg,salt"),
                Ask("This one cries when it's hot, and that one carries it.", "candle,candlestick"),
            ],
        };
        // One row of six places, 302 apart, for twelve things. Thing 6 comes back to place 0, so
        // the butter shares a spot with the egg.
        var places = InRows(6, 6, 302, 0, 0, -195).ToArray();
        // The order of the things matters here. The first six hold one half of each pair and the
        // last six the other, and no pair falls on one place: the egg is at 0, and its salt, thing
        // 7, at 1. Another order could lay two halves on top of each other.
        Node[] homes = [.. part.cardTransList.Select((thing, i) => Group("place", places[i % places.Length].X, places[i % places.Length].Y, 0, 0, thing))];
        // Each pair is seen together, and in the end all sit round the candle.
        var together = new Node("together")
        {
            With = { new[]
        {
            View(Place.Kitchen, Mood.Night, 1.8f, Friend("mouse", 380, Pose.Hold, 1.9f, -480, "☕"), Friend("bear", -360, Pose.Hold, 1.65f, -500, "🫖"), Cloth()),
            Feast(Mood.Night, 1.6f, 300, Friend(Yuki, -200, Pose.Eat, 1.7f, -540, Sushi), Cloth(), Dish("🥢", 430, 460)),
            View(Place.Bedroom, Mood.Night, 1.5f, Pic("🍞", 0, -150, 900), Pic("🧈", 0, 430, 430).Moves(0, 230, .1f, .4f), Pic("💤", 430, 360, 260).Comes(.6f)),
            View(Place.Kitchen, Mood.Evening, 1.5f, Friend("bear", -560, Pose.Hold, 1.5f, -480, "🥄").Feels(Feeling.Surprised), Pic("soup", 300, -130, 900), Pic("🦆", 300, 150, 460).Bobs(0, 20, .3f, .8f)),
            View(Place.Farm, Mood.Day, 1.6f, Pic("🥚", -60, -100, 700).Trembles().Leaves(1.2f), Friend("🐥", -60, Pose.Sneeze, 2.2f, -400).Comes(1.2f), Friend("bear", 560, Pose.Hold, 1.3f, -400, "🧂")),
            Feast(Mood.Night, 1.2f, 0, Pic("soft light", -130, 100, 900), Friend("panda", -620, Pose.Eat, 1.3f, -450, Taco),
                Friend(Yuki, 330, Pose.Eat, 1.3f, -450, Sushi), Friend("bear", 740, Pose.Eat, 1.2f, -450, "🍞"), Cloth(), Dish(Candlestick, -130, 400),
                Pic("🕯️", -130, 70, 300)),
        }.Select(Later) }
        }.Fill();
        // It fills the scene in front of the things, so it must not take the touches meant for
        // them.
        together.Touchable = false;
        // From back to front: the sleepers, the things, the pictures of the pairs. FewAtOnce is
        // given the number of places, six, since a seventh thing would need a spot that is already
        // taken.
        return Scene(part,
        [
            // All are asleep but Mouse, who stands on Bear's head.
            Feast(Mood.Night, 1.3f, 200,
                Friend("panda", -600, Pose.Stand, 1.35f, -430).Feels(Feeling.Asleep).Turned(-7), Slurping(Yuki, 0, 1.4f, -440, 200).Feels(Feeling.Asleep), Friend("bear", 600, Pose.Stand, 1.3f, -430).Feels(Feeling.Asleep),
                Pic("💤", -330, 330, 170).Wobbles(8, .5f), Pic("💤", 290, 330, 170).Wobbles(-8, .9f), Friend("mouse", 600, Pose.Hush, .5f, 290), Cloth()),
            FewAtOnce.Of(part.cardTransList, homes, places.Length),
            .. homes,
            together,
        ]);
    }
}
