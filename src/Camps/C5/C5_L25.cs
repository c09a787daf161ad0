namespace Kestova.Camps;

/// <summary>The test of camp 5: a day from half past seven until the last page of a good book.</summary>
public sealed class C5_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 5 test", "🏆");

    public override string[] Hosts => ["owl", "pip"];

    public Node V0() => Test(
        Morning(),
        Strikes(),
        Seasons(),
        InThePark(),
        Opposites(),
        On(Place.Desert, OnTheGround(TestYesNo(
            ("🐫", "The camel has two humps. Is that right?", true, "Yes, it has two humps."),
            ("🐙", "The octopus has six arms. Is that right?", false, "No, it has eight arms."),
            ("🐘", "The elephant has a trunk. Is that right?", true, "Yes, it has a long trunk."),
            ("🦈", "The shark has feathers. Is that right?", false, "No, the duck has feathers."),
            ("🦌", "The deer has long legs. Is that right?", true, "Yes, it has long legs.")))),
        TestTap(Place.Museum, Staging.Gallery, "These are photos from the wedding. Who is who?",
            [
                ("curly hair", "👩🏻‍🦱"),
                ("a man", "👨🏻"),
                ("blond hair", "👱🏻‍♀️"),
                ("white hair", "👩🏻‍🦳"),
                ("red hair", "👩🏻‍🦰"),
                ("beard", "🧔🏻‍♂️"),
            ],
            ("She has curly hair. Who is it?", "curly hair"),
            ("He has a beard.", "beard"),
            ("She has red hair.", "red hair"),
            ("She has white hair.", "white hair"),
            ("She has blond hair.", "blond hair")),
        On(Place.Meadow, WithIntro(TestDrag(
            ("Take the popcorn back to where it comes from.", "popcorn", "🍿", "corn", "🌽"),
            ("And where do chips come from?", "chips", "🍟", "potato", "🥔"),
            ("Take the ketchup back to where it comes from.", "ketchup", "ketchup", "tomato", "🍅"),
            ("Bread comes from …", "bread", "🍞", "wheat", "wheat")), "Lunch! But where does it all come from?")),
        Clothes(),
        Drive(),
        Read());

    // Card k answers question k; those behind the last question are there to choose from. What they set off takes its time.
    static Node Pick(float pause, string intro, IReadOnlyList<string> questions, IReadOnlyList<Node> cards, params IEnumerable<IPiece?> scenery)
    {
        var part = new TestOneTapPart { tapDelay = pause, correctDelay = pause };
        part.CardList = [.. cards.Select((card, i) => card.Calls(part.OnCardClick, i))];
        return WithIntro(Asked(part, questions, [.. scenery, .. part.CardList]), intro);
    }

    static Node Card(string name, float x, float y, float width, float height, params IEnumerable<Node> look) => Panel(
        name, x, y, width, height, Color.White,
        [RightMark(width, height), .. look, WrongSign(height * .6f)]);

    // Pip does what the clock says.
    static Node Morning()
    {
        var pip = Friend("pip", -700, Pose.Cheer, 1.1f);
        (int Hour, int Minute, string Line, Node[] Happens)[] times =
        [
            (7, 30, "It's half past seven. Pip gets up. Tap the clock.", [Friend("pip", -700, Pose.WakeUp, 1.1f)]),
            (8, 0, "It's eight o'clock. School begins.", [Friend("pip", -700, Pose.Run, 1.1f), Pic("🎒", -840, -70, 150)]),
            (12, 0, "It's noon! Let's eat lunch.", [Friend("pip", -700, Pose.Eat, 1.1f, holds: "🍜").Feels(Feeling.Yummy)]),
            (3, 30, "It's half past three. Zarir has his football.", [Friend("zarir", -640, Pose.Kick, 1.1f)]),
            (6, 30,
                "It's half past six. The sun comes up.",
                [Friend("pip", -700, Pose.PointUp, 1.1f), Pic("🌞", -560, 60, 200).Moves(-560, 330, 0, .8f)]),
            (9, 0, "", []),
        ];
        return Pick(1.6f, "Good morning! What time is it?", [.. times[..5].Select(t => t.Line)],
            [.. times.Select((t, i) => (t, At: i * 5 % 6)).Select(c => Card($"{c.t.Hour}:{c.t.Minute:00}",
                -190 + c.At % 3 * 400, c.At < 3 ? 240 : -120, 350, 340,
                Clock(c.t.Hour, c.t.Minute, size: 310)).WhenRight(pip, c.t.Happens))],
            new Backdrop(Place.Bedroom), pip);
    }

    // The clock on the tower has lost its hands. Each right answer shows them for a moment.
    static Node Strikes()
    {
        int[] hours = [3, 5, 2, 7];
        var part = new TestOneTapPart2 { _Answers = [.. hours.Select(h => $"{h}")], tapDelay = 1.2f, correctDelay = 1.3f };
        var clock = Clock(12, 0, -520, 60, 660);
        foreach (var hand in new[] { "hour", "minute" }) clock[hand].Hide();
        Node[] numbers = [.. Enumerable.Range(1, 12).Select(n => Card($"{n}",
            100 + (n - 1) % 4 * 215,
            310 - (n - 1) / 4 * 215,
            195, 195,
            Text($"{n}", 120, 0, 0, 180, 180, weight: 800)).WhenRight(clock, Clock(n, 0, -520, 60, 660)).Calls(part.OnCardClick))];
        var group = Asked(part, [.. hours.Select(_ => "Listen! How many times does it strike?")], [new Backdrop(Place.Street), clock, .. numbers]);
        part.clipList = [.. hours.Select(h => (Clip)$"tune@bell:{string.Join(' ', Enumerable.Repeat("G5:0.9", h))}")];
        return WithIntro(group, "The big clock has no hands! Count, and tap the hour.");
    }

    // Panda has a birthday in every month, and in every season something to hold.
    static Node Seasons()
    {
        (string Month, string Season, Sprite Looks, Sprite Holds)[] year =
        [
            ("January", "winter", "tree in winter", "⛄"),
            ("April", "spring", "tree in spring", "🌷"),
            ("July", "summer", "tree in summer", "🍉"),
            ("October", "autumn", "tree in autumn", "🍂"),
        ];
        int[] order = [2, 0, 3, 1];
        var part = new TestTwoTapPart2
        {
            m_Answer = [.. order.Select(i => $"{year[i].Month},{year[i].Season}")],
            tapDelay = 1.2f,
            correctDelay = 1.3f,
        };
        var panda = Friend("panda", -765, Pose.Eat, .85f, holds: "🎂", wears: "paper-crown").Feels(Feeling.Yummy);
        part.CardList =
        [
            .. year.Select((y, i) => Group(y.Month, -390 + i * 350, 215, 330, 330,
                new Shape { Color = Color.Clear },
                RightMark(330, 330),
                Months.Leaf(y.Month, 0, 0, 330),
                WrongSign(180)).Calls(part.OnCardClick)),
            .. year.Select((y, i) => Card(y.Season, -390 + (i + 1) % 4 * 350, -150, 300, 300, Pic(y.Looks, 0, 0, 240))
                .WhenRight(panda, Friend("panda", -765, Pose.Hold, .85f, holds: y.Holds, wears: "paper-crown").Feels(Feeling.Happy))
                .Calls(part.OnCardClick)),
        ];
        return WithIntro(
            Asked(part, [.. order.Select(i => $"Tap {year[i].Month}, and then its season.")],
            [
                new Backdrop(Place.Hills),
                panda,
                .. part.CardList,
            ]),
            "Panda likes every month. He has cake!");
    }

    // Everybody from the camp's lessons has come, and does what they do best.
    static Node InThePark()
    {
        (string Line, string Answer)[] questions =
        [
            ("The ball has feathers. Let's play badminton!", "badminton"),
            ("Let's smell the red rose.", "rose"),
            ("It jumps out of the water. Who is it?", "dolphin"),
            ("Careful! Hedgehog has a cactus. Find it.", "cactus"),
            ("We are on the ice. Let's go skating!", "skating"),
            ("Who can't find her acorns?", "squirrel"),
        ];
        var part = new TestOneTapPart2 { _Answers = [.. questions.Select(q => q.Answer)], tapDelay = 1.4f, correctDelay = 1.5f };
        static Node Skater(Pose pose) => Friend("mei", 620, pose, .6f, -90);
        Node[] found =
        [
            Playing("badminton", -250, 130, 260, 320, Pic("playing badminton", -250, 130, 290),
                Pic("playing badminton", -250, 130, 290).Bobs(0, 60, .1f),
                Pic("🏸", -120, 230, 90).Moves(160, 370, .1f, .5f).Moves(330, 130, .6f, .5f)),
            Playing("squirrel", 170, 180, 220, 220, Pic("🐿️", 170, 180, 200),
                Pic("🐿️", 170, 180, 200).Wobbles(8, .1f),
                Pic("acorn", 280, 330, 80).Moves(280, 20, .1f, .4f).Bobs(new(280, 20), 20, 50, .5f, .2f)),
            Playing("skating", 620, 70, 260, 340, Skater(Pose.Skate), Skater(Pose.Skate).Moves(480, -90, .1f, .5f).Moves(760, -90, .6f, .8f)),
            Playing("dolphin", -200, -190, 300, 220, Pic("🐬", -200, -190, 240),
                Pic("🐬", -200, -190, 240).Turns(-40, .1f, .3f).Bobs(0, 180, .1f, .4f).Turns(0, .6f, .3f),
                Pic("💦", -200, -170, 150).Comes(.9f).Sounds("fx:splash", .9f)),
            Playing("rose", 210, -210, 200, 240, Pic("🌹", 210, -210, 230),
                Pic("🌹", 210, -210, 230).Wobbles(8, .1f),
                Pic("🐝", 420, 0, 90).Moves(230, -110, .1f, .6f)),
            Playing("cactus", 560, -240, 210, 210, Pic("🌵", 560, -240, 210),
                Pic("🌵", 560, -240, 210),
                Pic("🦔", 900, -280, 170).Moves(690, -280, .1f, .6f),
                Pic("❤️", 660, -150, 80).Comes(.7f)),
        ];
        foreach (var who in found) who.Calls(part.OnCardClick);
        return WithIntro(
            Asked(part, [.. questions.Select(q => q.Line)],
            [
                new Backdrop(Place.Park),
                HighGround.Grass(30),
                Pic("🌳", 170, 190, 470),
                Scenic.Oval(640, -90, 560, 130, "#FFFFFF", "#BBD6EE"),
                Scenic.Oval(640, -90, 520, 106, "#D8F5FF", "#8FD3F5"),
                HighGround.Pond(-200, -270, 480, 150),
                Host(),
                .. found,
            ]),
            "Everybody is in the park: sports, flowers and animals!");
    }

    // Boats bring them, and no two that belong together sail side by side.
    static Node Opposites()
    {
        (string Name, Sprite Picture)[] boats =
        [
            ("wet", "fox in the rain"),
            ("hard", "🪨"),
            ("late", "panda runs after the bus"),
            ("low", "blue bird in the grass"),
            ("soft", "🪶"),
            ("early", "panda waits for the bus"),
            ("high", "red bird on a tree"),
            ("dry", "fox in the sun"),
        ];
        string Places(params string[] names) => string.Join(',', names.Select(name => Array.FindIndex(boats, b => b.Name == name)));
        var part = new TestTwoTapPart { m_Answer = [Places("wet", "dry"), Places("hard", "soft"), Places("high", "low"), Places("early", "late")] };
        var answers = StageFor(boats, Staging.Pond).Calls(part.OnCardClick);
        part.CardList = answers.Cards;
        return On(Place.River, WithIntro(
            Asked(part,
            [
                "Tap two opposites: wet and dry.",
                "Now hard and soft.",
                "Find high and low.",
                "Panda comes too early, and then too late. Find both!",
            ], [answers.Scenery, Host(), .. answers.Cards]),
            "First Fox is wet, and then he is dry. Find the opposites!"));
    }

    // Large animals in the sand instead of small ones on a board.
    static Node OnTheGround(Node asked)
    {
        asked["board"].Hide();
        foreach (var animal in asked["questions"].Children.SelectMany(c => c.Get<Picture>() is null ? c.Children : [c]))
            (animal.Position, animal.Size) = (new(195, 95), new(560, 560));
        foreach (var (button, x) in new[] { ("yes", -45), ("no", 435) }) asked[button].Position = new(x, -275);
        return asked;
    }

    static Node Clothes()
    {
        (string Name, Sprite Picture, string Colour)[] clothes =
        [
            ("tie", "tie brown", "brown"),
            ("trousers", "👖", "blue"),
            ("hat", "top hat red", "red"),
            ("socks", "socks pink", "pink"),
        ];
        var group = On(Place.Party, TestPaint(clothes));
        // He stands there himself and waits.
        group.AllBelow<Actor>().First().Who = Uncle.Name;
        var part = group.Get<TestPart>()!;
        part.contentList = [.. clothes.Select(c => c.Name is "tie" or "hat" ? $"Uncle wants a {c.Colour} {c.Name}. First the colour, then the {c.Name}!" : $"Now he wants {c.Colour} {c.Name}.")];
        part.clipList = Spoken(part.contentList);
        return WithIntro(group, "Uncle has new clothes, but they have no colours!");
    }

    // Fox drives where the arrow points, and a cow stands in his way.
    static Node Drive()
    {
        (string Line, Sprite Arrow, float Turn, float X, float Y)[] ways =
        [
            ("Turn left.", "⬅️", 90, -330, -40),
            ("Go straight ahead.", "⬆️", 0, 0, 270),
            ("Turn right.", "➡️", -90, 330, -40),
            ("Oh no, this is the wrong way! Turn round.", "↩️", 180, 0, -270),
        ];
        var town = new Town();
        return Pick(2.3f, "Fox is driving home. Tap the arrow for him!", [.. ways.Select(w => w.Line)],
            [.. ways.Select(w => Card(w.Arrow.Name, w.X, w.Y, 190, 190, Pic(w.Arrow, 0, 0, 160))
                .WhenRight(null, Group("drives", 0, 0, 0, 0, new Drives { Town = town, Turn = w.Turn })))],
            [.. C5_L19.FromAbove(town, new Animator(),
                ("🏫", 0, 0, -1, 1),
                ("🎡", -1, 0, 1, 1),
                ("🏰", -2, 0, -1, 1),
                ("🐄", -2, 1, 0, 0))]);
    }

    static Node Read()
    {
        (string Sentence, Sprite Who, Sprite What, float Size)[] pages =
        [
            ("The fox has a red car.", "🦊", "🚗", 190),
            ("The bear has a red balloon.", "🐻", "🎈", 190),
            ("The mouse has a big cake.", "🐭", "🎂", 220),
            ("The bear has a red car.", "🐻", "🚗", 190),
            ("The mouse has a small cake.", "🐭", "🎂", 90),
            ("The fox has a red balloon.", "🦊", "🎈", 190),
        ];
        var part = new TestOneTapPart { isRelated = true };
        part.CardList = [.. pages.Select((p, i) => (p, At: i * 5 % 6, i)).Select(c => Card($"picture {c.i}",
            -300 + c.At % 3 * 470, c.At < 3 ? 130 : -160, 440, 260,
            Pic(c.p.Who, -105, 0, 190),
            Pic(c.p.What, 105, 0, c.p.Size)).Calls(part.OnCardClick, c.i))];
        part._relatedParent = Group("sentences", 170, 340, 0, 0,
            pages.Select(p => Later(Panel("paper", 0, 0, 1300, 130, "#FFFBF0",
                Text(p.Sentence, 88, 0, 0, 1250, 125, "#35507F", weight: 800),
                new Springy()))));
        return WithIntro(
            Asked(part, [.. pages[..5].Select(_ => "Read the sentence, and tap its picture.")],
            [
                new Backdrop(Place.Library),
                Friend("grandpa", -760, holds: "📕"),
                part._relatedParent,
                .. part.CardList,
            ]),
            "It's evening. Grandpa has Pip's book again. Read it, too!");
    }
}
