namespace Kestova.Camps;

/// <summary>The test of camp 10: plans and clues, planets and instruments, and what a sweet potato costs.</summary>
public sealed class C10_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 10 test", "🏆");

    public override Place[] Places => [Place.Classroom];

    public override string[] Hosts => ["owl"];

    public Node V0() => Test(
        TestTap(Place.Museum, Staging.Gallery, "Clues, tools and costumes! Tap the right picture.",
            [("cape", "cape"), ("footprint", "👣"), ("toolbox", "🧰"), ("fingerprint", "fingerprint"), ("wig", "wig-curly"), ("hand saw", "🪚")],
            ("Whose wet foot was here?", "footprint"),
            ("Look at the glass! Somebody touched it.", "fingerprint"),
            ("The board is too long.", "hand saw"),
            ("The king runs, and it flies behind him.", "cape"),
            ("Pip has hair today, but only until tonight.", "wig")),
        TestTap(Place.Hills, Staging.Photos, "What are they going to do?",
            [("go hiking", "🥾"), ("visit a cousin", "🚆"), ("make dumplings", "🥟"), ("fly to the sea", "✈️"), ("have a sleepover", "sleeping-bag")],
            ("Boots, a map and a long way up!", "go hiking"),
            ("He's packing his snorkel and his passport.", "fly to the sea"),
            ("The dough is ready, and the water is boiling.", "make dumplings"),
            ("She's bringing a pillow and a torch.", "have a sleepover"),
            ("His mum is my aunt, and I'm on the train.", "visit a cousin")),
        WillAndWont(),
        InFourSteps(),
        Typed(Place.Garden, "Type the opposite!",
            new("poor", "poor", "", "Her purse is full: rich! His is empty: …"),
            new("shallow", "puddle", "", "The whale's sea is deep. Mouse's puddle is …"),
            new("blunt", "table-knife", "", "This knife cuts. It's sharp. That one doesn't. It's …"),
            new("dark", "🌃", "", "The lamp is on: bright! The lamp is off: …"),
            new("rude", "rude", "", "Jun says please. He's polite. The monkey sticks its tongue out. It's …")),
        Planets(),
        On(Place.Theatre, WithIntro(TestYesNo(
            ("cello", "A cello is bigger than a violin.", true, "Carry it upstairs!"),
            ("cymbals", "You blow the cymbals.", false, "Crash! You don't need your mouth."),
            ("piccolo", "The piccolo is a very small flute.", true, "It even fits into a sleeve."),
            ("trombone", "A trombone has strings.", false, "It's made of brass, and it slides."),
            ("🎻", "\"Pretty well\" is better than \"a little\".", true, "Ask Fox's neighbours!")), "Yes or no? Listen to the orchestra!")),
        Typed(Place.LivingRoom, "What am I? Type the answer!",
            new("clock", "🕰️", "", "It hangs on the wall. It has hands but can't clap."),
            new("comb", "🪮", "", "It's in the bathroom. It has teeth but can't bite."),
            new("needle", "🪡", "", "It's in Grandma's sewing box. It has an eye but can't see."),
            new("table", "table", "", "It carries plates. It has four legs but can't walk."),
            new("candle", "🕯️", "", "It's tall when it's young and short when it's old.")),
        TestTap(Place.Shop, Staging.Market, "How many dollars? Add and take away!",
            [("2", "price $2"), ("4", "price $4"), ("6", "price $6"), ("9", "price $9"), ("11", "price $11")],
            ("A lollipop is one dollar, and a potato is three. What do you pay?", "4"),
            ("You give ten dollars for those two. What's your change?", "6"),
            ("Five dollars for cereal, four for sugar! What's the total?", "9"),
            ("The blouse is eighteen dollars, and Mei gives twenty. Her change?", "2"),
            ("Two banknotes: a ten and a one. How much is that?", "11")),
        OfOneKind());

    /// <summary>Cards of a question, which are away while the others are asked.</summary>
    static Node Own(Action<Node> tapped, int columns, IReadOnlyList<(string Name, Sprite Picture)> cards)
    {
        var (width, height) = (columns > 3 ? 300f : 340f, cards.Count > columns ? 265f : 340f);
        return Later(Group("question", 0, 0, 0, 0, cards.Zip(InRows(cards.Count, columns, width + 36, height + 30, 200, 60), (card, at) =>
        {
            var node = CardNode(card.Name, width, height, at.X, at.Y);
            node["face"].ShowFace(card.Picture, "");
            return node.Calls(tapped);
        })));
    }

    static Node WillAndWont()
    {
        (string Sentence, Sprite Picture)[] asked =
        [
            ("The scarf [will] turn into a [dove].", "🕊️"),
            ("Flying cars [won't] need [drivers].", "🚗"),
            ("Mum can rest. Robots [will] [cook].", "🤖"),
            ("Hurry! The door [will] [close] in three seconds.", "🚪"),
            ("I'm holding my cake. It [won't] [disappear]!", "🎂"),
        ];
        string[] first = ["will", "won't"], second = ["close", "cook", "disappear", "dove", "drivers"];
        string[][] missing = [.. asked.Select(a => SentenceScenes.Missing(a.Sentence))];
        string[] whole = [.. asked.Select(a => SentenceScenes.Whole(a.Sentence))];
        var part = new C10_L25_V4
        {
            m_Answer = [.. missing.Select(words => string.Join(',', words))],
            contentList2 = whole,
            clipList2 = Spoken(whole),
            isRelated = true,
        };
        Node Words(string[] words, float width) => Group("words", 0, 0, 0, 0, words.Zip(SideBySide(words.Length, width + 24),
            (word, x) => WordCard(word, width, 130, 205 + x, -235).Calls(part.OnCardClick)));
        part._buttonGroup = [Words(first, 380), Later(Words(second, 262))];
        part.CardList = [.. part._buttonGroup.SelectMany(group => group.Children)];
        part._relatedParent = Group("sentences", 0, 0, 0, 0, asked.Zip(missing, (a, words) =>
        {
            var sentence = Gapped(a.Sentence, 66, 300, 860).At(400, 130);
            Node[] gaps = [.. sentence.Children.Where(c => c.Name == "gap")];
            foreach (var (gap, word) in gaps.Zip(words))
                gap.With(
                    Later("rect",
                        Group("", 0, 0,
                            gap.Width + 14, gap.Height + 14,
                            new Shape { Color = Color.Clear, Radius = 34, Border = 10, BorderColor = Color.Orange, Touchable = false })),
                    Later("right", Text(word, 62, 0, 0, gap.Width, color: Color.Green.Darker(.3f), weight: 800)));
            (part._firstInput, part._secondInput) = ([.. part._firstInput, gaps[0]], [.. part._secondInput, gaps[1]]);
            return Later(Group("sentence", 0, 0, 0, 0, Panel("paper", 205, 130, 1440, 520, "#FFFDF5"), Pic(a.Picture, -280, 130, 360), sentence));
        }));
        // The sentence stands on its paper: here it is heard with short silences.
        string[] heard = [.. asked.Zip(missing,
            (a, words) => words.Aggregate(a.Sentence,
                (text, word) => text.Replace($"[{word}]", "…", StringComparison.Ordinal)).Replace("….", "…", StringComparison.Ordinal))];
        return On(Place.Laboratory,
            WithIntro(Asked(part, heard, [Host(), part._relatedParent, .. part._buttonGroup]), "Will it or won't it? Two words are missing!"));
    }

    static Node InFourSteps()
    {
        (string Line, (string Name, Sprite Picture)[] Steps)[] asked =
        [
            ("Grandpa's dumplings, from the board to the mouth!",
                [("chop", "chopping-board"), ("fold", "🥟"), ("boil", "boiling-pot"), ("taste", "😋")]),
            ("Brush, rinse, dry your mouth, and off to bed!", [("toothbrush", "🪥"), ("water", "🥛"), ("towel", "towel"), ("pillow", "pillow")]),
            ("Bear's new door, and this time he's clever!", [("measure", "tape-measure"), ("saw", "🪚"), ("nail", "🔨"), ("paint", "🖌️")]),
            ("Pip's duck, all the way home!", [("factory", "🏭"), ("container", "container"), ("ship", "🚢"), ("parcel", "📦")]),
            ("A rocket! Four cards, please, and then zero!", [("four", "4️⃣"), ("three", "3️⃣"), ("two", "2️⃣"), ("one", "1️⃣")]),
        ];
        var part = new TestFourTapPart { m_Answer = [.. asked.Select(a => string.Join(',', a.Steps.Select(s => s.Name)))], isRelated = true };
        part._relatedParent = Group("questions", 0, 0, 0, 0,
            asked.Select(a => Own(part.OnCardClick, 4, [a.Steps[2], a.Steps[0], a.Steps[3], a.Steps[1]])));
        part.CardList = [.. part._relatedParent.Children.SelectMany(question => question.Children)];
        return On(Place.Kitchen,
            WithIntro(Asked(part, [.. asked.Select(a => a.Line)], Host(), part._relatedParent), "Put it in order: tap all four!"));
    }

    static Node Typed(Place place, string intro, params Word[] words)
    {
        var group = By(new C10_L25_V14(), () => TestType(words));
        foreach (var picture in group.Get<C10_L25_V14>()!._relatedParent!.Children) picture.Add(RightMark(picture.Width, picture.Height));
        return On(place, WithIntro(group, intro));
    }

    static Node Planets()
    {
        string[] all = ["Mercury", "Venus", "Earth", "Mars", "Jupiter", "Saturn", "Uranus", "Neptune"];
        (string Line, string Planet)[] asked =
        [
            ("The smallest one runs beside the sun.", "Mercury"),
            ("The red one is next to the Earth.", "Mars"),
            ("The biggest one is in the middle, and he has a red spot.", "Jupiter"),
            ("The one with the beautiful rings comes after him.", "Saturn"),
            ("The last one is blue and very cold.", "Neptune"),
        ];
        Item[] planets = [.. asked.Select((a, i) => DragCard(a.Planet, 190, 190, a.Planet).Add(new TestDragItem { itemType = (Item.ItemType)(i + 1) }))];
        var part = new TestDropPart
        {
            cards = planets,
            answerTypeList = [.. planets.Select(p => p.itemType)],
            itemTranforms = [.. planets.Select(p => Home(p.Node))],
        };
        int[] mixed = [2, 4, 0, 3, 1];
        return On(Place.Space, WithIntro(Asked(part, [.. asked.Select(a => a.Line)],
        [
            Pic("☀️", -880, 180, 330),
            .. all.SelectMany((planet, i) =>
            {
                var x = -640 + i * 208;
                var which = Array.FindIndex(asked, a => a.Planet == planet);
                return new[]
                {
                    Pill("ring", x, 180, 200, 200, "#FFFFFF30"),
                    which < 0 ? Pic(planet, x, 180, 160) : Group($"place {i + 1}",
                        x, 180, 190, 190, new Shape { Color = "#FFFFFF40", Radius = 95, Border = 8, BorderColor = Color.Yellow },
                        new Slot { acceptedItemType = planets[which].itemType }),
                };
            }),
            .. mixed.Zip(SideBySide(5, 230), (i, x) => part.itemTranforms[i].At(x, -190)),
        ]), "Five planets have lost their places. Drag them home!"));
    }

    static Node OfOneKind()
    {
        (string Line, (string Name, Sprite Picture)[] Right, (string Name, Sprite Picture)[] Others)[] asked =
        [
            ("What can you find with the dairy food?",
                [("milk", "🥛"), ("cheese", "🧀"), ("butter", "🧈")],
                [("apple", "🍎"), ("fish", "🐟"), ("bread", "🍞")]),
            ("Which three are furniture?",
                [("sofa", "🛋️"), ("armchair", "armchair"), ("table", "table")],
                [("cow", "🐄"), ("car", "🚗"), ("lollipop", "🍭")]),
            ("What's stationery?", [("pencil", "✏️"), ("ruler", "📏"), ("rubber", "rubber")], [("spoon", "🥄"), ("sock", "🧦"), ("drum", "🥁")]),
            ("What does an orchestra need?",
                [("violin", "🎻"), ("trumpet", "🎺"), ("drum", "🥁")],
                [("snorkel", "🤿"), ("saw", "🪚"), ("pillow", "pillow")]),
            ("Which three are jobs?",
                [("chef", "👨🏻‍🍳"), ("judge", "👩🏻‍⚖️"), ("astronaut", "👩🏻‍🚀")],
                [("dove", "🕊️"), ("planet", "Saturn"), ("cushion", "cushion")]),
        ];
        var part = new ThreeOfAKind { m_Answer = [.. asked.Select(a => string.Join(',', a.Right.Select(r => r.Name)))], isRelated = true };
        part._relatedParent = Group("questions", 0, 0, 0, 0,
            asked.Select(a => Own(part.OnCardClick, 3, [a.Others[0], a.Right[0], a.Right[1], a.Others[1], a.Others[2], a.Right[2]])));
        part.CardList = [.. part._relatedParent.Children.SelectMany(question => question.Children)];
        return On(Place.Room,
            WithIntro(Asked(part, [.. asked.Select(a => a.Line)], Host(), part._relatedParent), "Three of them belong together. Find them all!"));
    }
}
