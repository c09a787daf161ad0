/*
 * Builds five question games about old and new things: word boards, picture pages, matching pairs,
 * packing a trunk, and sentences with a gap. V5, V7 and V8 follow one path: tables of tuples hold
 * the content, LINQ turns the rows into nodes, and the same node objects go both to a part that
 * holds the questions and into the scene that is returned. V6 and V9 hand their tables to a
 * question builder and then change what it built. Rows are tied together by position and cards by
 * name, so order and spelling in the tables matter. The methods keep nothing in fields.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// The goose finds her feather again when the trunk is packed.
public sealed partial class C12_L07
{
    /// <summary>
    /// Each row holds a line, the words to choose from, the right one, the reply, the page and what
    /// happens on that page. Answer repeats one of Words letter for letter, because it goes both to
    /// the boards and to the question.
    /// </summary>
    public Node V5()
    {
        // These four are made ahead of the table because each is used twice: as a piece of its
        // page and as the target of an Instead, which points at the node object itself. An equal
        // figure made on the spot would be another object, one that isn't on the page. The
        // milkman, for example, stands at -190 with milk, and the Friend that comes for him stands
        // at -190 with a bell.
        Node old = Friend("👴🏻", -500, Pose.Think, 1.25f, -400), goose = Goose(120, Pose.Stand, 1.5f, -390).Feels(Feeling.Worried), grandma = Friend("grandma", -480, Pose.Hold, 1.35f, -420, "✉️"), milkman = Friend("👨🏻", -190, Pose.Hold, 1.1f, -420, Milk);
        // The two turns join up: the first goes to 360 with .1 and 2, and the second goes on to
        // 720 from 2.1, which is .1 + 2. Change one and the other must follow. A static local
        // function can't capture locals, but tape is a static field and can be used.
        static Node Wheel(float x) => AsOne(Oval(x, 0, 330, 330, Color.White, "#C9D3E6"), Oval(x, 0, 250, 250, tape), Pic("⚙️", x, 0, 200).Turns(360, .1f, 2).Turns(720, 2.1f, 2));
        (string Line, string[] Words, string Answer, string Reply, Node Page, IPiece[] Happens)[] asked =
        [
            ("There's no cable anywhere in this kitchen.", ["ancient", "modern", "electric", "new"], "ancient", "It's an ancient kitchen with a fire in the middle.",
                View(Place.Cave, Mood.Night, 1.4f, Glow(-60, -60, 1700), Pic("🔥", -60, -320, 400), Pic("smoke", -60, 290, 380),
                    Oval(-60, -60, 560, 400, "#E08A58", "#A04F2B"), Box(-60, 124, 400, 64, 30, "#F0A274", "#C06A3E"),
                    Friend("bear", -640, Pose.Beg, 1.4f, -420).Feels(Feeling.Hungry)),
                [Goose(340, Pose.Cheer, 1.1f, -390).Comes(.1f)]),
            ("He needs a new pen, and the goose is worried.", ["ink", "a feather", "an egg", "a key"], "a feather", "He made his pen out of her feather. Poor goose!",
                View(Place.Farm, Mood.Evening, 1.6f, old, goose),
                [new Instead { of = old }, new Instead { of = goose }, Friend("👴🏻", -500, Pose.Hold, 1.25f, -400, "🪶"), Goose(120, Pose.Jump, 1.5f, -390).Feels(Feeling.Angry), Pic("🪶", -160, 330, 170).Moves(-200, -300, .1f, 1.5f)]),
            ("Their fingers are flying over the keys.", ["sing", "type", "draw", "knit"], "type", "Nowadays they type, and the geese are happy.",
                View(Place.Classroom, Mood.Day, 1.3f, Friend("mei", -560, Pose.Type, 1.2f, -400), Friend("jun", 130, Pose.Type, 1.2f, -400)),
                [Goose(-230, Pose.Cheer, 1, -400).Comes(.1f)]),
            ("Two little wheels, and a song begins.", ["cassette", "bicycle", "clock", "scooter"], "cassette", "Grandma has danced to this cassette a thousand times.",
                Attic(Mood.Evening, Box(-200, 0, 1160, 620, 50, "#3D4457"), Box(-200, -40, 980, 400, 200, "#5C4634"), Wheel(-460), Wheel(60), Box(-200, 242, 1060, 96, 20, "#FFF6DC", "#F1E2BC"), Text("Songs", 76, -200, 242, 900, color: Color.Red, weight: 800)),
                [Friend("grandma", -200, Pose.Dance, 1.2f, -400).Comes(.1f), Pic("🎶", -640, 330, 230).Comes(.1f)]),
            ("The letter goes in here, and it comes out in Paris.", ["fridge", "fax machine", "oven", "lamp"], "fax machine", "The fax machine was faster than any postman.",
                View(Place.Room, Mood.Day, 1.4f, grandma, Table(130, -400, 620, 260)),
                [new Instead { of = grandma }, Pic(FaxMachine, 130, 50, 480),
                    Framed(Page(Place.Street, Pic("🇫🇷", -560, 200, 380), Postman(60, Pose.Cheer, 1.1f, Ground), Pic("✉️", 500, 60, 330)), -500, 60, 800, 450).Comes(.3f)]),
            ("Nowadays we go to the shop for milk, but long ago …", ["he used to come", "he wants to come", "he will come"], "he used to come", "Yes, before sunrise, with a bell.",
                View(Place.Street, Mood.Evening, 1.4f, Friend("grandma", -690, Pose.Hold, 1.15f, -420, "🫙").Wears(Clothes.Pyjamas), AsOne(SideBySide(3, 115).Select(x => Pic(Milk, x + 280, 10, 230))), Pic("wooden-cart", 200, -220, 520), milkman),
                [new Instead { of = milkman }, Friend("👨🏻", -190, Pose.Hold, 1.1f, -420, "🔔")]),
        ];
        // The boards are made once and kept in arrays, because three places below read them. A
        // lazy query would call QuestionBoards again for each reader, and the cards the part knows
        // would not be the ones on the screen.
        Node[][] boards = [.. asked.Select(a => QuestionBoards(a.Answer, a.Words, a.Happens))];
        // cards and cardTransList flatten the same rows in the same order, so one index means the
        // same board in both. The pages and the button rows are not flattened: they stay one for
        // each question, in the order of problems.
        var part = new C12_L07_V5
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))],
            cards = [.. boards.SelectMany(row => row).Select(board => new Card { _identifier = board.Name })],
            cardTransList = [.. boards.SelectMany(row => row)],
            IntroPanel = new Node("pictures") { With = { asked.Select(a => Later(a.Page)) } }.Fill(),
            ButtonPanel = Group("words", 0, 0, 0, 0, boards.Select(row => Later(AsOne(row)))),
        };
        return On(Place.Library, Scene(part, new Approach { Enough = 0 }, part.IntroPanel, part.ButtonPanel));

        // The spread copies whatever sequence Boards gives into an array, which lets the rows
        // above form a Node[][].
        static Node[] QuestionBoards(string right, string[] words, IPiece[] happens) => [.. Boards(right, words, happens)];
    }

    /// <summary>
    /// The things to choose from stand in the picture itself: Other for the wrong ones and Spot for
    /// the right one, whose name repeats the page's answer, such as "tablet". Three Spots get a
    /// function that builds the closing picture, so nothing of it exists until that function is
    /// called. The robot's Spot gets a finished figure and view instead, and its own box of 420 by
    /// 640.
    /// </summary>
    public Node V6()
    {
        // All four stand at -600, to the left of the things to choose from, which lie between -200
        // and 760 on their pages.
        Node grandma = Friend("grandma", -600, Pose.Think, 1.2f, -420), fox = Friend("fox", -600, Pose.Listen, 1.25f, -400),
            rider = Friend("grandma", -600, Pose.Explain, 1.2f, -400),
            grandpa = Friend("grandpa", -600, Pose.Think, 1.2f, -400);
        var part = new C12_L07_V6();
        // By gets the part together with the function that builds the pages, so the part must
        // exist first. The array is typed because a bare collection expression has no type to call
        // Select on. That Select passes each page through CoveredByItsAnswer before AskOnPages
        // sees it.
        var quiz = By(part, () => AskOnPages(Place.Shop, "jun", [.. new QuestionPage[]
        {
            new("What's new, and as thin as a biscuit? A thousand books live in it.", "tablet",
                View(Place.Shop, Mood.Day, 1.2f, grandma, Other("books", "📚", -130, -170, 400),
                    Spot("tablet", Books, 300, -170, 400, _ => View(Place.Library, Mood.Day, 1.4f, Friend("grandma", -430, Pose.Hold, 1.4f, -460, Books), Pic("🍪", -60, -250, 240), Pic("📚", 430, -60, 760))),
                    Other("biscuit", "🍪", 720, -190, 340)),
                "Grandma used to need a whole wall for them."),
            new("They sing for you, and nobody else can hear them.", "headphones",
                View(Place.Shop, Mood.Day, 1.6f, fox, Other("radio", "📻", -130, -190, 360), Other("trumpet", "🎺", 290, -180, 360),
                    Spot("headphones", "🎧", 710, -170, 380, _ => View(Place.Shop, Mood.Evening, 1.8f, Friend("fox", -400, Pose.Dance, 1.3f, -400).Behind(Pic("🎧", 0, 0, 0), -.1f, 1.25f), Pic("🎶", -60, 330, 260), Pic("🎧", 480, -60, 700)))),
                "We used to sing so that everybody could hear."),
            new("It hums, and it doesn't need petrol. Hold on tight!", "scooter",
                View(Place.Street, Mood.Day, 1.2f, rider,
                    Other("motorbike", "🏍️", -200, -190, 400), Other("car", "🚗", 210, -190, 400),
                    Spot("scooter", "🛴", 620, -150, 460, _ => View(Place.Street, Mood.Evening, 1.7f, Friend("jun", -580, Pose.Run, 1.2f, -400).FacingRight(),
                        AsOne(Pic("🛴", 260, -110, 600).Floating(), Friend("grandma", 240, Pose.Cheer, 1.1f, -290).Meant()).Moves(120, 0, .2f, 2)))),
                "<by=mei>Grandma has just borrowed it. Jun is next!"),
            new("It sweeps the floor, and it never needs a biscuit.", "robot",
                View(Place.Shop, Mood.Evening, 1.4f, grandpa, Other("washing machine", "washing-machine", -120, -170, 380),
                    Spot("robot", 330, -80, 420, 640, Friend("robot", 330, Pose.Stand, 1.1f, -400), View(Place.Shop, Mood.Day, 1.7f, Friend("grandpa", -480, Pose.Sweep, 1.3f, -400), Friend("robot", 230, Pose.Sweep, 1.35f, -400))),
                    Other("dog", "🐕", 760, -200, 400)),
                "Did Grandma use to have one? Yes: Grandpa!"),
        }.Select(asked => asked.CoveredByItsAnswer())]));
        // This has to come after By: V6 never fills cardTransList itself, so the loop counts on
        // the quiz having been built. It takes each card without asking whether it is right, so
        // the badge gives no answer away.
        foreach (var card in part.cardTransList) card.Add(Later("new", Pill("", -165, 20, 210, 100, Color.Red, new PopUp(), Text("new", 74, 0, 0, 200, color: Color.White, weight: 800)).Turned(-12)));
        return quiz;
    }

    /// <summary>
    /// V5 and V7 share him for their fax pages. The milkman in V5 has the same face, and only the
    /// cap and the blue clothes tell them apart.
    /// </summary>
    static Node Postman(float x, Pose pose, float size, float y) => Friend("👨🏻", x, pose, size, y, wears: "peaked-cap").Dressed("#3D9BFF");

    /// <summary>Flat things have air below them, and stand on their shelf without it.</summary>
    static Node Stands(Node card)
    {
        // Moves the picture inside the card and leaves the card where it was laid. The drop goes
        // by card.Name: a picture at 0 ends at -65 on the cassette card, at -90 on the keyboard
        // and at -5 under a name that isn't listed, so a renamed card loses its own drop silently.
        // The position changes by a difference, so a second call on the same card would lower it
        // again, while the scale is simply set.
        foreach (var picture in card.Children.Where(piece => piece.Get<Picture>() is not null)) (picture.Scale, picture.Position) = (new(card.Name == "cart" ? 1.5f : 1), picture.Position - new Vector2(0, card.Name switch { "cassette" => 65, "keyboard" => 90, "e-mail" or "car" or "cart" or "umbrella" => 40, _ => 5 }));
        return card;
    }

    /// <summary>
    /// Six pairs and four lone things make sixteen cards in two sets of eight. The order of pairs
    /// decides both the order of the riddles and the set a pair lies in: the first three riddles
    /// belong to the first half and the last three to the second. A pair's two cards therefore
    /// always lie in the same half.
    /// </summary>
    public Node V7()
    {
        // Letters stand 170 apart and each second one is 60 higher. "2+2=4" from (-270, 290) puts
        // its signs at x = -270, -100, 70, 240 and 410, with y going 290, 350, 290, 350, 290. The
        // remainder lets the colours start again when Strong runs out, and first picks the colour
        // of the first letter.
        static Node Letters(string text, float x, float y, int first = 0) => AsOne(text.Select((letter, i) => Text($"{letter}", 190, x + i * 170, y + i % 2 * 60, 200, color: Strong[(first + i) % Strong.Length], weight: 800).Bobs(0, 50, i * .15f, .5f)));
        (string One, Sprite Old, string Other, Sprite New, string Riddle, string Reply, Node Happens)[] pairs =
        [
            ("oil lamp", Lamp, "light bulb", "💡", "It chases the dark away. What else does?", "Both chase the dark away.",
                Attic(Mood.Night, Glow(-300, -60, 1900), Pic(Lamp, -560, -130, 640), Pic("💡", 0, -110, 620),
                    AsOne(new[] { -360f, -110, 140 }.Select((y, i) => Friend("🦇", 400 + i % 2 * 200, Pose.Fly, .9f, y).Feels(Feeling.Scared).Moves(520 + i % 2 * 200, y + 20, .2f, 2))))),
            ("feather pen", FeatherPen, "keyboard", "⌨️", "It knows every letter. What else does?", "Both know every letter.",
                View(Place.Classroom, Mood.Evening, 1.4f, Letters("ABCDEFG", -400, 340), Friend("👴🏻", -440, Pose.Write, 1.15f, NearFeet, "🪶"), Pic("🪶", -280, -30, 360).Wobbles(8, .2f).Wobbles(8, .8f), Friend("mei", 330, Pose.Type, 1.25f, NearFeet))),
            ("cassette", Cassette, "headphones", "🎧", "It makes Fox dance. What else does?", "Fox dances to both of them.",
                View(Place.Theatre, Mood.Evening, 1.4f, Glow(0, 0, 1800), Pic(Cassette, 560, -180, 600), Friend("fox", -160, Pose.Dance, 1.45f, NearFeet).Behind(Pic("🎧", 0, 0, 0), -.1f, 1.25f), Tangle(-160, -60), Pic("🎶", 330, 300, 280))),
            ("fax machine", FaxMachine, "e-mail", "📧", "It doesn't need a postman for a letter. What else doesn't?", "Both bring letters without a postman.",
                View(Place.Room, Mood.Evening, 1.5f, Pic("armchair", -100, -90, 900), Postman(-100, Pose.Sit, 1.05f, NearFeet).Feels(Feeling.Asleep), Pic("💤", 200, 330, 230), Pic(FaxMachine, -700, -170, 480), Pic("📧", 640, -150, 480))),
            ("cart", Cart, "car", "🚗", "It takes you to town. What else does?", "One eats hay, and the other one drinks petrol.",
                View(Place.Farm, Mood.Evening, 1.5f, Friend("🐎", -560, Pose.Bow, 1.2f, NearFeet).FacingRight(), Pic("🌾", -160, -260, 360), Pic("🚗", 350, -160, 640), Pic("⛽", 800, -160, 430))),
            ("abacus", "🧮", "calculator", "calculator", "It knows what two and two make. What else does?", "Both say that two and two are four.",
                View(Place.Kitchen, Mood.Evening, 1.5f, Box(70, 320, 1060, 270, 30, "#2F6B57", "#234F42"), Letters("2+2=4", -270, 290, 2), Friend("mouse", -560, Pose.Count, 1.6f, NearFeet), AsOne(SideBySide(4, 280).Select(x => Pic("🧀", x + 260, -260, 290))))),
        ];
        // Some things have no partner. Nothing lies above its own.
        (string Name, Sprite Picture)[] alone = [("saw", "🪚"), ("comb", "🪮"), ("umbrella", "☂️"), ("broom", "🧹")];
        // Place n gets entry mixed[n] of a set, where 0 and 1 are its first pair, 2 and 3 the
        // second, 4 and 5 the third, and 6 and 7 the lone things. The first set thus reads
        // keyboard, headphones, saw, light bulb, and in the next row oil lamp, feather pen, comb,
        // cassette. It must stay a permutation of 0 to 7: a repeated number would lay out one
        // thing twice and leave another out.
        int[] mixed = [3, 5, 6, 1, 0, 2, 7, 4];
        // Three pairs lie over a picture, and then the others over the next one.
        var sets = pairs.Chunk(3).Zip(alone.Chunk(2), (three, two) =>
        {
            (string Name, Sprite Picture)[] eight = [.. three.SelectMany(p => new[] { (p.One, p.Old), (p.Other, p.New) }), .. two];
            // Three pairs and two lone things give exactly eight entries. With only five pairs the
            // second set would have six, and index 6 would throw; a seventh pair would be dropped
            // by Zip unless alone grew too. The ToArray calls make each card once. Without them,
            // the part and the halves would run the query separately and hold different cards.
            return mixed.Zip(InRows(8, 4, 325, 390, 290, 40), (i, at) => (eight[i].Picture, Card: Stands(Findable(eight[i].Name, eight[i].Picture, at.X, at.Y, 300)))).ToArray();
        }).ToArray();
        // One picture for each set, matched by position when the halves are made. Zip stops at the
        // shorter list, so a further set without a picture here would vanish without an error.
        Node[] behind =
        [
            View(Place.LivingRoom, Mood.Evening, 1.4f, Friend("fox", -650, Pose.Dance, 1.15f, -420), Tangle(-650, -100)),
            View(Place.Museum, Mood.Evening, 1.4f, Friend("grandma", -770, Pose.Point, 1.1f, -400), Goose(-460, Pose.Hold, 1, -390, "🪶")),
        ];
        var all = sets.SelectMany(set => set).ToArray();
        // cards and cardTransList both come from all, so an index means the same card in each. A
        // riddle's answer is both names with a comma between, such as "oil lamp,light bulb", and
        // obj keeps one closing picture for each riddle in the same order.
        var part = new XTwoTapPart
        {
            opening = "Who used to do the same work? Bring old and new friends together!",
            problems = [.. pairs.Select(p => Ask(p.Riddle, $"{p.One},{p.Other}").Reply(p.Reply))],
            cards = [.. all.Select(a => new Card { _identifier = a.Card.Name, _sprite = a.Picture })],
            cardTransList = [.. all.Select(a => a.Card)],
            obj = [.. pairs.Select(p => Later(p.Happens))],
        };
        // The planks at 60 and -330 are 390 apart, the same number that InRows gets for the cards.
        // Change both together, or a row no longer stands on its plank.
        var halves = new HalfAfterHalf { Halves = [.. behind.Zip(sets, (page, set) => new Node("half") { With = { page, Plank(290, 60, 1320, 36), Plank(290, -330, 1320, 36), set.Select(s => s.Card) } }.Fill())] };
        // The first half goes into the scene as it is and the second through Later, so the two
        // sets, which use the same places, don't start out on top of each other.
        return On(Place.Museum, Scene(part, [halves, halves.Halves[0], Later(halves.Halves[1]), .. part.obj]));
    }

    /// <summary>
    /// Six things are packed, one for each question, and three stay behind as wrong choices.
    /// Packing the first five brings a short goodnight page, and the phone, asked for last, brings
    /// the closing bedroom instead. The order of the questions returns in sleepy, in the names
    /// zipped with it and in the strings for FewAtOnce, so all four must change together.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] things = [("fax machine", FaxMachine), ("ancient vase", Vase), ("cassette", Cassette), ("oil lamp", Lamp), ("feather pen", FeatherPen), ("phone", "📱")];
        // They stay in the attic, and are there when the others are packed.
        (string Name, Sprite Picture)[] stay = [("hat", "🎩"), ("broom", "🧹"), ("umbrella", "☂️")];
        // x and y are the middle of the open trunk, and the shelf, the basket and the closing
        // scene are placed from them. The constants are floats, so size / 2 is 177.5 and not 177.
        const float shelf = 110, x = 240, y = -150, size = 355;
        var part = new ColliderCardpart { top = Group("top", x, 370, 0, 0) };
        // All nine things are made known, but the questions name only the first six. Each
        // question's second text must match a name in things, since the cards are named from
        // there.
        part.Knows([.. things.Concat(stay).Select(t => (t.Name, (Sprite?)t.Picture))],
            ("Good night, little wheels! You've sung enough.", "cassette", "Sleep well, all twenty songs.", ""),
            ("Careful! This one still drips on my carpet.", "feather pen", "One more blue spot. Panda knows how that feels.", ""),
            ("Blow it out first, then pack it.", "oil lamp", "Phoo! Who has turned off the stars?", ""),
            ("It went \"beep\" one last time.", "fax machine", "Beep, beep. That means \"good night\".", ""),
            ("Wrap this one in a jumper. It's ancient!", "ancient vase", "It looks ready for a holiday now.", ""),
            ("Nowadays nobody sleeps without this. Tonight we will!", "phone", "<by=mei>Lid down, eyes closed. Good night, Grandma!", ""));
        // Three at a time stand on a shelf, and the trunk is open below.
        part.cardTransList = [.. things.Concat(stay).Select(t => Stands(Findable(t.Name, t.Picture, 0, 0, size)))];
        // i % 3 - 1 gives -1, 0 and 1, so the places stand at x = -190, 240 and 670, and all at
        // the height 110 + 20 + 177.5 = 307.5. Nine cards share three spots, which is why
        // FewAtOnce has to limit how many are seen.
        Node[] places = [.. part.cardTransList.Select((card, i) => Group("place", x + (i % 3 - 1) * 430, shelf + 20 + size / 2, 0, 0, card))];
        // In the end all sleep, and the goose has her feather.
        var front = Group("front", 0, -165, 560, 290, new Mask { Radius = 0 }, Pic("open chest", 0, 145, 540));
        // The Instead points at front, so front is made first, and the basket below must hold that
        // same object. When the night comes, the open trunk's front gives way to the closed chest.
        var night = View(Place.Bedroom, Mood.Night, 1.2f, new Instead { of = front }, Friend("grandma", -330, Pose.SleepInBed, 1.1f, -400), Pic("chest", 580, -190, 500),
            Goose(580, Pose.Sleep, 1, -20), Pic("🪶", 760, 70, 200), Pic("💤", 800, 280, 200).Comes(.4f));
        // Before it sleeps, each thing says good night in its own way.
        Node[] sleepy =
        [
            Attic(Mood.Night, Glow(60, 100), Pic(Cassette, 60, 60, 860), Duvet(60, -250, 1100, 340, Color.Blue), Pic("🎶", -560, 260, 260), Pic("💤", 640, 300, 260)),
            Attic(Mood.Evening, Friend("panda", -260, Pose.Head, 1.4f, -400).Feels(Feeling.Surprised),
                AsOne(new[] { (-350f, -60f, 110f), (-190, -140, 90), (-330, 250, 70) }.Select(spot => Oval(spot.Item1, spot.Item2, spot.Item3, spot.Item3 * .8f, "#2B78C9"))),
                Pic(FeatherPen, 420, -100, 620)),
            Attic(Mood.Night, Glow(520, -60), Friend("grandma", -420, Pose.Shout, 1.35f, -420).FacingRight(), Pic("💨", 90, 60, 330), Pic(Unlit, 520, -140, 620), Goose(-790, Pose.Cheer, .7f, -400)),
            Attic(Mood.Evening, Pic(FaxMachine, 160, -80, 780), Pic("nightcap", 160, 330, 380), Goose(-560, Pose.Cheer, 1.3f, -400)),
            Attic(Mood.Evening, Pic(Vase, 330, -20, 860), Pic("jumper", 330, -90, 640).Floating(), Pic("🧣", 330, 170, 330), Pic("👓", 330, 330, 300), Friend("grandma", -400, Pose.Laugh, 1.2f, -400)),
        ];
        // The phone's page hangs inside the basket at (240, -130), and its group at (-240, 130)
        // cancels that, so the bedroom keeps scene coordinates. The others get a place from their
        // index: 0 lies at (-190, 40), 1 at (-114, 70) and 5 at (190, 70). Things from stay aren't
        // in things, so IndexOf gives -1 and they land at (-266, 10). The oil lamp is packed
        // without its flame, as its question asks to blow it out.
        var packed = things.Concat(stay).ToDictionary(t => t.Name,
            t => Later(t.Name,
                t.Name == "phone" ? Group("", -x, -y - 20, 0, 0, night) : Pic(t.Name == "oil lamp" ? Unlit : t.Picture, (Array.IndexOf(things, t) - 2.5f) * 76,
                    40 + Array.IndexOf(things, t) % 2 * 30, 190)));
        // Names and pages are matched by position only, so this list must follow the order of
        // sleepy. A name that isn't in packed would throw. The phone is left out because its
        // packed node already holds the closing scene.
        foreach (var (name, page) in new[] { "cassette", "feather pen", "oil lamp", "fax machine", "ancient vase" }.Zip(sleepy)) packed[name].Add(new ComesAlive { Does = page, Stays = false });
        // The trunk is there twice. Inside front its picture lies at -130 - 165 + 145 = -150,
        // exactly over the whole one at y, and front follows the packed things in the basket, so
        // they look as if they lie inside. The strings for FewAtOnce hold card indexes, one string
        // for each question: none names its own question's answer or a thing already packed. For
        // the cassette, index 2, it is "0,7", the fax machine and the broom. The empty AsOne keeps
        // the pages at six, since the phone has none in sleepy.
        return On(Place.Bedroom, Scene(part,
        [
            Attic(Mood.Night, Glow(-560, 60, 1700)),
            Friend("grandma", -790, Pose.Hold, 1.2f, -420, "🕯️"),
            Goose(-270, Pose.Stand, 1, -410),
            part.top,
            Plank(x, shelf, 1270, 40),
            Pic("open chest", x, y, 540),
            // None of them is seen so often that it tells which one is still missing.
            FewAtOnce.Of(part.cardTransList, places, 3, "0,7", "1,6", "5,8", "1,6", "5,7", "6,8"),
            .. places,
            Group("basket", x, y + 20, 620, 480,
                Group("in it", 0, 0, 0, 0, packed.Values),
                front),
            WithEachQuestion(sleepy.Select(page => AsOne(Later(page))).Append(AsOne())),
        ]));
    }

    /// <summary>
    /// The square brackets in a sentence mark the word to find, and Others lists the wrong words
    /// with commas between. In each Stop, the list in brackets is the picture before the answer and
    /// the pieces after it are the picture that follows. Whatever stays in view is written in both,
    /// like the vase and its glow.
    /// </summary>
    public Node V9()
    {
        // Both pictures of a page share this height, so a figure that only changes its pose, like
        // zarir at -440, stays on the same ground.
        const float feet = -270;
        (string Sentence, string Others, Node Page)[] asked =
        [
            ("<by=mei>Grandma [used] to ride to school on a goat.", "uses, using, use",
                Stop(new(Place.Farm, Mood.Evening), 1.5f,
                    [Friend("🐐", 100, Pose.Stand, 1.6f, feet), Friend("👧🏻", -480, Pose.Wave, 1.4f, feet)],
                    Friend("👧🏻", -300, Pose.RideAHorse, 1.35f, feet, "🐐").Moves(-60, feet, .1f, 1.5f), Pic("💨", -620, -190, 230))),
            ("People used to write with feathers, but [nowadays] they have keyboards.", "yesterday, long ago, tomorrow",
                Stop(new(Place.Classroom), 1.5f,
                    [Friend("👴🏻", -440, Pose.Write, 1.4f, feet, "🪶"), Pic("🪶", -250, 170, 400).Wobbles(8, .2f), Goose(140, Pose.Stand, 1.6f, feet).Feels(Feeling.Angry)],
                    Friend("mei", -440, Pose.Type, 1.4f, feet), Goose(140, Pose.Cheer, 1.5f, feet))),
            ("This vase is [ancient]: it's two thousand years old.", "modern, new, hungry",
                Stop(new(Place.Museum, Mood.Night), 1.5f,
                    [Glow(60, 60), Pic(Vase, 60, 40, 800), Friend("owl", -520, Pose.Think, 1.3f, feet)],
                    Glow(60, 60), Pic(Vase, 60, 40, 800), Friend("owl", -520, Pose.Hold, 1.4f, feet, "🎂"))),
            ("It got dark, so I lit the oil [lamp].", "pen, vase, cassette",
                Stop(Attic(Mood.Night),
                    [Friend("grandma", -300, Pose.Eyes, 1.3f, feet), Pic("👀", 160, -60, 230)],
                    Glow(120, 40, 1700), Friend("grandma", -460, Pose.Read, 1.25f, feet), Table(60, feet, 420, 200), Pic(Lamp, 60, 35, 340), Friend("mouse", 420, Pose.Wave, .9f, feet))),
            ("The goose gave him a [feather] for his pen.", "lamp, cassette, biscuit",
                Stop(new(Place.Farm, Mood.Evening), 1.6f,
                    [Goose(-440, Pose.Stand, 1.7f, feet), Friend("👴🏻", 160, Pose.Beg, 1.35f, feet)],
                    Goose(-480, Pose.Cheer, 1.6f, feet), Friend("👴🏻", 160, Pose.Hold, 1.35f, feet, "🪶"))),
            ("My son still has this song on [cassette].", "feather, lamp, fax",
                Stop(new(Place.Room, Mood.Evening), 1.5f,
                    [Friend("👨🏻", -240, Pose.Sing, 1.08f, feet)],
                    Pic(Cassette, 130, 0, 760), Friend("👨🏻", -480, Pose.Dance, 1.15f, feet), Pic("🎶", 130, 350, 230))),
            ("A letter is coming out of the [fax] machine.", "washing, coffee, sewing",
                Stop(new(Place.Room, Mood.Rain), 1.7f,
                    [Pic(FaxMachine, -100, 60, 800)],
                    Goose(-100, Pose.Cheer, .95f, 150).Floating(), Pic(FaxMachine, -100, -20, 640), Pic("✉️", 300, 150, 330).Turned(12))),
            ("Nobody needs ink here. Nowadays they [type].", "sing, sweep, cook",
                Stop(new(Place.Library), 1.4f,
                    [Friend("zarir", -440, Pose.Shrug, 1.3f, feet), Friend("rabbit", 140, Pose.Shrug, 1.2f, feet)],
                    Friend("zarir", -440, Pose.Type, 1.3f, feet), Friend("rabbit", 180, Pose.Type, 1.2f, feet))),
            ("<by=mei>[Did] Grandma use to have a phone?", "Does, Is, Has",
                Stop(new(Place.LivingRoom, Mood.Evening), 1.5f,
                    [Friend("jun", -440, Pose.Think, 1.4f, feet), Pic(Phone, 140, -20, 560)],
                    Friend("jun", -560, Pose.Laugh, 1.2f, feet), Friend("grandma", -60, Pose.Phone, 1.25f, feet, "📞"), Pic(Phone, 380, -100, 400))),
            ("Everybody loved the old things. So we opened a [museum].", "bakery, zoo, pool",
                Stop(new(Place.Museum, Mood.Evening), 1.4f,
                    [Friend("grandma", -460, Pose.Think, 1.25f, feet), Pic("open chest", 120, 20, 680)],
                    Glow(-60, 60), Friend("fox", -540, Pose.Clap, 1.25f, feet), Friend("mei", 340, Pose.Clap, 1.25f, feet), Pic("open chest", -90, -90, 460), Goose(-90, Pose.Hold, 1.1f, 70, "🪶").Floating())),
        ];
        // The quiz must be built first, because the node named "growing" is looked up in it and
        // taken out before the cart scene is put in.
        var quiz = new C12_L07_V9().ClosesAmong(Place.Station, Grows.Train, asked);
        // They all go by cart instead.
        quiz["growing"].Destroy();
        // The riders and the cart are the picture given with the counter. The horse is made at x =
        // 1 and its wrapper moved by -361, so it stands at -360, in front of the cart, though
        // Friend itself is given a place right of the middle.
        return WithCounter(quiz, View(Place.Street, Mood.Evening, 1.5f, 0, 30,
            Friend("fox", 270, Pose.Cheer, .9f, -120).Floating(),
            Friend("grandma", 500, Pose.Wave, .85f, -120).Floating(),
            Friend("mei", 740, Pose.Cheer, .9f, -120).Floating(),
            Pic("wooden-cart", 440, -160, 1040),
            // It looks where they are going.
            AsOne(Friend("🐎", 1, Pose.Stand, 1.35f, -430)).At(-361, 0),
            Goose(-130, Pose.Hold, .8f, 40, "🪶").Floating())).Ends("grandma", "All aboard! Next stop: yesterday!");
    }
}
