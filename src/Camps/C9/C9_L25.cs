using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The test of camp 9: who and what it is, which of two, where on the map, and whole sentences.</summary>
public sealed class C9_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 9 test", "🏆");

    public override Place[] Places => [Place.Zoo];

    public override string[] Hosts => ["owl", "zarir"];

    const string
        Burrow = "badger in the ground",
        TreeKitten = "kitten in a tree", BoxKitten = "kitten in a box", BedKitten = "kitten on a bed", BoatKitten = "kitten in a boat",
        Wheelchair = "woman in a wheelchair",
        Pram = "woman with a pushchair",
        Headphones = "woman with headphones",
        Sunglasses = "woman in sunglasses",
        OldTeddy = "teddy with a patch";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Burrow, () =>
        [
            Flat("ground", 0, -60, 590, 460, "#B9845A", 60),
            Flat("grass", 0, 190, 590, 70, "#8BD46A", 30),
            Pill("room", 0, -80, 420, 270, "#5E3F2B"),
            Flat("way", 150, 70, 90, 220, "#5E3F2B", 40),
            Pic("🦡", -20, -90, 250),
        ]);
        Kitten(TreeKitten, Pic("🌳", 0, 0, 580), 0, 40);
        Kitten(BoxKitten, Pic("open-box", 0, -110, 420), 0, 60);
        Kitten(BedKitten, Pic("🛏️", 0, -80, 520), 40, 90);
        Kitten(BoatKitten, Pic("⛵", 0, 0, 540), 40, -90);
        Sprite.Paint(Wheelchair, () => [Pic("👩🏻‍🦽", 0, 0, 560)]);
        Woman(Pram, Pic("pushchair", 170, -130, 330));
        Woman(Headphones, Pic("🎧", -100, 110, 330));
        Woman(Sunglasses, Pic("🕶️", -100, 70, 230));
        Sprite.Paint(OldTeddy, () => [Pic("🧸", 0, 0, 560), Pic("patch", -30, -120, 170)]);

        static void Woman(string name, Node with) =>
            Sprite.Paint(name, () => [Pic(Doing("👩🏻", Pose.Stand), -100, 0, 560), with.Copy()]);

        static void Kitten(string name, Node where, float x, float y) =>
            Sprite.Paint(name, () => [where.Copy(), Pic("🐱", x, y, 190)]);
    }

    public Node V0() => Test(
        WhoOrWhat(),
        WhichOfTwo(),
        OnTheMap(),
        RightWord(),
        Halves(),
        Sentence(new C9_L25_V11_5(), Place.Museum, "Five words make a sentence. Tap them in the right order!",
            ("Look at the map: one is bigger.", "Asia is bigger than Europe.", "world map",
                Page(Place.Paper, Pic("land Asia", -330, 0, 900).Comes(.2f), Pic("land Europe", 520, -160, 480).Comes(.9f))),
            ("All the hats fly off. Ask about it!", "Who is the fastest animal?", "🐆",
                Page(Place.Desert,
                    Friend("fox", -430, Pose.Head, 1.2f),
                    Friend("mouse", 430, Pose.Head, 1.2f),
                    Pic("🎩", -430, 260, 240).Moves(-60, 620, .7f, .6f),
                    Pic("👒", 430, 200, 240).Moves(760, 620, 1, .6f),
                    Pic("🐆", -1300, -170, 620).Moves(1500, -170, .3f, 1))),
            ("She crosses the stage until next week.", "The snail moves very slowly.", "🐌",
                Page(Place.Theatre,
                    Pic("🐌", -260, -90, 620).Moves(-160, -90, .2f, 3),
                    Friend("bear", 620, Pose.Stand, 1.1f).Feels(Feeling.Asleep)))),
        Sentence(new C9_L25_V11_6(), Place.Theatre, "And now six words!",
            ("They lie on the scales. Ask!", "How much do the apples weigh?", "🍎",
                Page(Place.Market,
                    Pic("scales 1 kg", 160, -160, 640),
                    Pic("🍎", 60, 620, 230).Moves(60, 170, .2f, .5f),
                    Pic("🍎", 270, 620, 230).Moves(270, 170, .7f, .5f),
                    Friend("panda", -520, Pose.Mouth, 1.3f).Feels(Feeling.Hungry))),
            ("Dad stands on his toes, and it doesn't help.", "A giraffe is taller than Dad.", "🦒",
                Page(Place.Zoo, Pic("🦒", 260, 20, 1000), Friend("dad", -420, Pose.Stand, 1).Does(Pose.Jump, .8f))),
            ("Look up at the sky, and ask!", "What does the cloud look like?", "☁️",
                Page(Place.Meadow,
                    Pic("☁️", 260, 200, 620).Leaves(1.4f),
                    Pic("🐑", 260, 200, 560).Comes(1.4f),
                    Friend("pip", -420, Pose.PointUp, 1.4f)))));

    /// <summary>Each question has cards of its own, side by side.</summary>
    static Node[] Questions(TestOneTapPart2 part, float size, IEnumerable<((string Name, Sprite Picture)[] Cards, IPiece? More)> questions) =>
        [.. questions.Select((question, q) => Later(Group($"question {q + 1}", 0, 0, 0, 0,
        [
            .. question.Cards.Zip(SideBySide(question.Cards.Length, size + 36), (card, x) =>
            {
                var node = CardNode(card.Name, size, size * 1.1f, 200 + x, 40);
                node["face"].ShowFace(card.Picture, "");
                return node.Calls(part.OnCardClick);
            }),
            question.More,
        ])))];

    static Node WhoOrWhat()
    {
        (string Line, string Answer, (string Name, Sprite Picture)[] Cards)[] asked =
        [
            ("It has fur and wings, and it isn't a bird.", "bat", [("hen", "🐔"), ("bat", "🦇"), ("owl", "🦉"), ("butterfly", "🦋")]),
            ("It opens a tail full of golden eyes.", "peacock", [("parrot", "🦜"), ("swan", "🦢"), ("peacock", "🦚"), ("cockerel", "🐓")]),
            ("It's under the ground, and Badger sleeps in it.", "burrow", [("burrow", Burrow), ("nest", "🪺"), ("hive", "beehive"), ("tent", "⛺")]),
            ("He is stuck in a tree.", "in a tree",
                [("in a box", BoxKitten), ("on a bed", BedKitten), ("in a boat", BoatKitten), ("in a tree", TreeKitten)]),
            ("It had a long neck, and it lived millions of years ago.", "dinosaur",
                [("giraffe", "🦒"), ("dinosaur", "🦕"), ("flamingo", "🦩"), ("snake", "🐍")]),
            ("Who is the woman in the wheelchair?", "wheelchair",
                [("pushchair", Pram), ("headphones", Headphones), ("wheelchair", Wheelchair), ("sunglasses", Sunglasses)]),
            ("You can buy it, but somebody had it before you. It's second-hand.", "old teddy",
                [("old teddy", OldTeddy), ("new ball", "⚽"), ("new doll", "🪆"), ("new car", "🚗")]),
            ("What is a raincoat?", "raincoat", [("umbrella", "☂️"), ("boots", "rubber-boots"), ("raincoat", "raincoat"), ("handbag", "👜")]),
        ];
        var part = new C9_L25_V10 { _Answers = [.. asked.Select(a => a.Answer)], isRelated = true };
        part._relatedParent = Group("questions", 0, 0, 0, 0, Questions(part, 310, asked.Select(a =>
            (a.Cards,
                (IPiece?)Later("answer", Panel("", 200, -240, 560, 110, Color.White, new PopUp(), Text(a.Answer, 66, 0, 0, 530, weight: 800)))))));
        return On(Place.Zoo,
            WithIntro(Asked(part, [.. asked.Select(a => a.Line)], Host(), part._relatedParent), "Who or what is it? Find the right picture!"));
    }

    static Node WhichOfTwo()
    {
        (string Line, string Then, string Answer, (string Name, Sprite Picture)[] Cards)[] asked =
        [
            ("Which is taller?", "The giraffe is taller.", "giraffe", [("giraffe", "🦒"), ("horse", "🐎")]),
            ("Which costs less?", "This one is cheaper.", "$2", [("$5", "price $5"), ("$2", "price $2")]),
            ("Which is more dangerous?", "Thin ice is more dangerous.", "ice", [("ice", "🧊"), ("sofa", "🛋️")]),
            ("Who is slower?", "The snail is slower.", "snail", [("hare", "🐇"), ("snail", "🐌")]),
            ("Where are there fewer cars?", "There are fewer cars here.", "two cars", [("two cars", Cars(2)), ("twelve cars", Cars(12))]),
        ];
        var part = new TestOneTapPart3
        {
            _Answers = [.. asked.Select(a => a.Answer)],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = Spoken(asked.Select(a => a.Then)),
            isRelated = true,
        };
        part._relatedParent = Group("questions", 0, 0, 0, 0, Questions(part, 520, asked.Select(a => (a.Cards, (IPiece?)null))));
        return On(Place.Market,
            WithIntro(Asked(part, [.. asked.Select(a => a.Line)], Host(), part._relatedParent), "Look at both of them. Only one is right!"));
    }

    static Sprite Cars(int count) => $"street with cars {count}";

    [ModuleInitializer]
    internal static void PaintStreets()
    {
        foreach (var count in new[] { 2, 12 })
            Sprite.Paint(Cars(count).Name, () =>
            [
                Flat("road", 0, 0, 590, 590, "#8C97A8", 60),
                Flat("line", 0, 0, 560, 10, Color.White, 5),
                .. InRows(count, 3, 190, 138, 0, 0).Select((at, i) => Pic(i % 2 == 0 ? "🚗" : "🚕", at.X, at.Y, 170)),
            ]);
    }

    static Node OnTheMap()
    {
        (string Line, string Answer)[] asked =
        [
            ("Where do kangaroos hop home?", "Australia"),
            ("Where do lions sleep in the shade?", "Africa"),
            ("Panda's bamboo grows here.", "Asia"),
            ("It's the coldest one, and penguins like it.", "Antarctica"),
        ];
        var part = new TestOneTapPart2 { _Answers = [.. asked.Select(a => a.Answer)] };
        var map = WorldMap(200, 25, 1380);
        foreach (var land in map.Children.ToArray())
        {
            land.With(Later("right", Pic("⭐", 0, 0, 190, new PopUp())), WrongSign(100));
            land.Calls(part.OnCardClick);
        }
        return On(Place.Classroom,
            WithIntro(Asked(part, [.. asked.Select(a => a.Line)], Host(), map), "Which continent is it? Touch it on the map!"));
    }

    static Node RightWord()
    {
        (string Line, string Answer, string[] Words, Sprite Picture)[] asked =
        [
            ("Bear lost his honey. He's …", "unhappy", ["happy", "unhappy"], Doing("bear", Pose.Cry)),
            ("One mouse, ten …", "mice", ["mice", "mouses"], "🐁"),
            ("The lion roars …", "loudly", ["quietly", "loudly"], Doing("🦁", Pose.Shout)),
            ("Nobody is stronger than the elephant. He's the …", "strongest", ["strongest", "stronger"], "🐘"),
        ];
        var part = new TestOneTapPart2 { _Answers = [.. asked.Select(a => a.Answer)], isRelated = true };
        part._relatedParent = Group("questions", 0, 0, 0, 0, asked.Select((a, q) => Later(Group($"question {q + 1}", 0, 0, 0, 0,
        [
            Panel("picture", 200, 190, 440, 400, Color.White, new Springy(), Pic(a.Picture, 0, 0, 350)),
            .. a.Words.Select((word, i) => WordCard(word, 520, 170, 200 + (i * 2 - 1) * 290, -160).Calls(part.OnCardClick)),
        ]))));
        return On(Place.Farm,
            WithIntro(Asked(part, [.. asked.Select(a => a.Line)], Host(), part._relatedParent), "One word is right. Read them both!"));
    }

    // The first half, and then the second.
    static Node Halves()
    {
        (string Line, string Answer)[] asked =
        [
            ("He stands in the garden, and in spring he's gone.", "snow,man"),
            ("It swims in a round bowl.", "gold,fish"),
            ("Once it was a caterpillar.", "butter,fly"),
        ];
        string[] first = ["gold", "butter", "snow"], second = ["fly", "cake", "man", "fish"];
        var part = new C9_L25_V11_2 { m_Answer = [.. asked.Select(a => a.Answer)] };
        part.CardList =
        [
            .. first.Select((word, i) => WordCard(word, 360, 170, 200 + (i - 1) * 400, 170)),
            .. second.Select((word, i) => WordCard(word, 300, 170, 200 + (i - 1.5f) * 335, -110)),
        ];
        foreach (var card in part.CardList) card.Calls(part.OnCardClick);
        return On(Place.Garden,
            WithIntro(Asked(part, [.. asked.Select(a => a.Line)], [Host(), .. part.CardList, Named("joined", Group("", 200, 30, 0, 0,
                Joined("snowman", "⛄"),
                Joined("goldfish", "goldfish-bowl"),
                Joined("butterfly", "🦋")))]), "Two halves make one word. Tap both!"));

        static Node Joined(string word, Sprite picture) => Later(Panel(word, 0, 0, 620, 640, Color.White,
            new PopUp(),
            Pic(picture, 0, 50, 460),
            Text(word, 84, 0, -245, 580, weight: 800)));
    }

    static Node Sentence(SentenceInALine part, Place place, string intro, params IReadOnlyList<(string Line, string Sentence, Sprite Picture, Node Then)> asked)
    {
        string[][] words = [.. asked.Select(a => a.Sentence.Split(' '))];
        var line = Text("", 62, 100, 235, 1120, weight: 800);
        part._Input = line.Get<Label>();
        part.contentList2 = [.. asked.Select(a => a.Sentence)];
        part.clipList2 = Spoken(part.contentList2);
        part.m_Answer = [.. words.Select(w => string.Join(',', w))];
        part.isRelated = true;
        part._relatedParent = Group("questions", 0, 0, 0, 0, words.Select((w, q) => Later(Group($"question {q + 1}", 0, 0, 0, 0,
            w.OrderBy(
                word => word.TrimStart('A', 'T', 'W', 'H'),
                StringComparer.OrdinalIgnoreCase).Zip(InRows(w.Length, 3, 450, 190, 200, -60), (word, at) => Card(word, at))))));
        part.CardList = [.. part._relatedParent.Children.SelectMany(question => question.Children)];
        foreach (var (question, a) in part._relatedParent.Children.Zip(asked))
        {
            question.Add(Pic(a.Picture, 790, 235, 170, new Springy()));
            question.Add(Later("then", Panel("", 200, -108, 850, 484, Color.White, new PopUp(), Photo(a.Then, 0, 0, 820))));
        }
        return On(place, WithIntro(
            Asked(part, [.. asked.Select(a => a.Line)], Host(), Panel("line", 200, 235, 1400, 170, Color.White), line, part._relatedParent),
            intro));

        Node Card(string word, Vector2 at) => Panel(word, at.X, at.Y, 420, 160, "#FFF3D6",
            Text(word, 70, 0, 0, 400, weight: 800),
            WrongSign(110)).Calls(part.OnCardClick);
    }
}
