/*
 * Builds a camp's test as a row of scenes, which V0 lists in playing order. Short scenes are made
 * on the spot from ready helpers. The longer ones have their own methods, which usually lay out
 * cards, tie the clicks to a test part's OnCardClick and wrap the group in an introduction. Pick
 * does this where card and question share an index, and Card gives the cards their frame and
 * marks. A part is created before its cards, because their clicks call it. Answers depend on a
 * card's index or name, so the lists of cards, answers and questions have to change together.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 5: a day from half past seven until the last page of a good book.</summary>
public sealed class C5_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 5 test", "🏆");

    public override string[] Hosts => ["owl", "pip"];

    static Word Find(string text, Sprite picture, string question) => new(text, picture, "", question);

    /// <summary>
    /// In the opposites round, strings such as "wet,dry" name two cards from the list above them,
    /// so a renamed card needs its answer renamed too. In the yes-or-no round the bool is the right
    /// reply and the last text gives the reason: the octopus has false, and then "No, it has eight
    /// arms."
    /// </summary>
    public Node V0() => Test(
        Morning(),
        Strikes(),
        Months(),
        On(Place.Garden, TestCards(
        [
            Find("badminton", "playing badminton", "The ball has feathers. Let's play badminton!"),
            Find("rose", "🌹", "Let's smell the red rose."),
            Find("dolphin", "🐬", "It jumps out of the water. Who is it?"),
            Find("cactus", "🌵", "Careful! Hedgehog has a cactus. Find it."),
            Find("skating", "playing skating", "We are on the ice. Let's go skating!"),
            Find("squirrel", "🐿️", "Who can't find her acorns?"),
        ], "Now look at the pictures: sports, flowers and animals!")),
        On(Place.River, WithIntro(TestOrder(
            [
                ("wet", "fox in the rain"),
                ("dry", "fox in the sun"),
                ("hard", "🪨"),
                ("soft", "🪶"),
                ("high", "red bird on a tree"),
                ("low", "blue bird in the grass"),
                ("early", "panda waits for the bus"),
                ("late", "panda runs after the bus"),
            ], anyOrder: true,
            ("Tap two opposites: wet and dry.", "wet,dry"),
            ("Now hard and soft.", "hard,soft"),
            ("Find high and low.", "high,low"),
            ("Panda comes too early, and then too late. Find both!", "early,late")), "Fox is wet. Soon he is dry. Find the opposites!")),
        On(Place.Desert, TestYesNo(
            ("🐫", "The camel has two humps. Is that right?", true, "Yes, it has two humps."),
            ("🐙", "The octopus has six arms. Is that right?", false, "No, it has eight arms."),
            ("🐘", "The elephant has a trunk. Is that right?", true, "Yes, it has a long trunk."),
            ("🦈", "The shark has feathers. Is that right?", false, "No, the duck has feathers."),
            ("🦌", "The deer has long legs. Is that right?", true, "Yes, it has long legs."))),
        People(),
        On(Place.Farm, WithIntro(TestDrag(
            ("Bring the popcorn to what it comes from.", "popcorn", "🍿", "corn", "🌽"),
            ("And where do chips come from?", "chips", "🍟", "potato", "🥔"),
            ("Bring the ketchup to what it comes from.", "ketchup", "ketchup", "tomato", "🍅"),
            ("Bread comes from …", "bread", "🍞", "wheat", "wheat")), "Lunch! But where does it all come from?")),
        Clothes(),
        Drive(),
        Read());

    // Card k answers question k; those behind the last question are there to choose from.
    static Node Pick(string intro, IReadOnlyList<string> questions, IReadOnlyList<Node> cards, params IEnumerable<IPiece?> scenery)
    {
        var part = new TestOneTapPart();
        // The index passed to OnCardClick is the card's place in this list, not its place on the
        // stage. Callers may spread the cards as they like, as long as they hand them over in the
        // order of the questions.
        part.CardList = [.. cards.Select((card, i) => card.Calls(part.OnCardClick, i))];
        return WithIntro(Asked(part, questions, [.. scenery, .. part.CardList]), intro);
    }

    /// <summary>
    /// The sign for a wrong tap grows with the card: 204 on a clock of height 340, 117 on a number
    /// of height 195.
    /// </summary>
    static Node Card(string name, float x, float y, float width, float height, params IEnumerable<Node> look) => Panel(
        name, x, y, width, height, Color.White,
        [RightMark(width, height), .. look, WrongSign(height * .6f)]);

    static Node Morning()
    {
        (int Hour, int Minute, string Line)[] times =
            [
                (7, 30, "It's half past seven. Pip gets up. Tap the clock."),
                (8, 0, "It's eight o'clock. School begins."),
                (12, 0, "It's noon! Let's eat lunch."),
                (3, 30, "It's half past three. Zarir has his football."),
                (6, 30, "It's half past six. The sun comes up."),
                (9, 0, ""),
            ];
        // The formula i * 5 % 6 sends 0 to 5 to the places 0, 5, 4, 3, 2, 1, so no two cards share
        // a place and the answers don't hang in reading order. Places 0 to 2 are the upper row.
        // 8:00 has i = 1 and place 5, so x = -190 + 2 * 400 = 610 and y = -120. The last time has
        // no line; it is cut from the questions but stays as a card.
        return Pick("Good morning! What time is it?", [.. times[..5].Select(t => t.Line)],
            [.. times.Select((t, i) => (t, At: i * 5 % 6)).Select(c => Card($"{c.t.Hour}:{c.t.Minute:00}",
                -190 + c.At % 3 * 400, c.At < 3 ? 240 : -120, 350, 340,
                Clock(c.t.Hour, c.t.Minute, size: 310)))],
            new Backdrop(Place.Bedroom), Friend("pip", -700, Pose.Cheer, 1.1f));
    }

    // The clock on the tower has lost its hands.
    static Node Strikes()
    {
        int[] hours = [3, 5, 2, 7];
        // The number cards are clicked without an index, so each answer is text that equals a
        // card's name, such as "3".
        var part = new TestOneTapPart2 { _Answers = [.. hours.Select(h => $"{h}")] };
        var clock = Clock(12, 0, -520, 60, 660);
        foreach (var hand in new[] { "hour", "minute" }) clock[hand].Hide();
        // Three rows of four, filled from the top left. For 7, (7 - 1) % 4 = 2 gives x = 530, and
        // the whole-number division (7 - 1) / 4 = 1 gives y = 95. Steps of 215 leave a gap of 20
        // between the cards.
        Node[] numbers = [.. Enumerable.Range(1, 12).Select(n => Card($"{n}",
            100 + (n - 1) % 4 * 215,
            310 - (n - 1) / 4 * 215,
            195, 195,
            Text($"{n}", 120, 0, 0, 180, 180, weight: 800)).Calls(part.OnCardClick))];
        var group = Asked(part, [.. hours.Select(_ => "Listen! How many times does it strike?")], [new Backdrop(Place.Street), clock, .. numbers]);
        // The question's text is the same each time and the clock shows nothing, so only the sound
        // tells the hour. 3 becomes "tune@bell:G5:0.9 G5:0.9 G5:0.9". The clips must keep the
        // order of the answers.
        part.clipList = [.. hours.Select(h => (Clip)$"tune@bell:{string.Join(' ', Enumerable.Repeat("G5:0.9", h))}")];
        return WithIntro(group, "The big clock has no hands! Count, and tap the hour.");
    }

    static Node Months()
    {
        (string Month, Sprite Picture, string Season, Sprite Looks)[] year =
        [
            ("January", "❄️", "winter", "tree in winter"),
            ("April", "☔", "spring", "tree in spring"),
            ("July", "🍉", "summer", "tree in summer"),
            ("October", "🍂", "autumn", "tree in autumn"),
        ];
        // The numbers are places in year and set the order: July, January, October, April. The
        // first answer is "July,summer", the month's card name before the season's. The questions
        // below repeat the same four numbers and must change with them.
        var part = new TestTwoTapPart2 { m_Answer = [.. new[] { 2, 0, 3, 1 }.Select(i => $"{year[i].Month},{year[i].Season}")] };
        // The months stand above in the order of year, and the seasons below are moved on by one
        // column, so no season is right under its month: winter goes to x = -40 under April, and
        // autumn wraps round to -390.
        part.CardList =
        [
            .. year.Select((y, i) =>
            {
                var page = CalendarPage(y.Month, "", -390 + i * 350, 215, 300);
                // This is the first half of an answer, so it has to be exactly the month's name.
                page.Name = y.Month;
                // Goes in at index 0, before what the page already holds, just as Card puts its
                // mark before the look.
                page.Add(RightMark(300, 318), 0);
                page.Add(Pic(y.Picture, 0, -45, 170));
                page.Add(WrongSign(180));
                return page.Calls(part.OnCardClick);
            }),
            .. year.Select((y, i) => Card(y.Season, -390 + (i + 1) % 4 * 350, -150, 300, 300, Pic(y.Looks, 0, 0, 240)).Calls(part.OnCardClick)),
        ];
        return WithIntro(
            Asked(part, [.. new[] { 2, 0, 3, 1 }.Select(i => $"Tap {year[i].Month}, and then its season.")],
            [
                new Backdrop(Place.Hills),
                Friend("panda", -765, Pose.Cheer, .85f),
                .. part.CardList,
            ]),
            "Panda likes every month. He has cake!");
    }

    static Node People()
    {
        (string Line, Sprite Face)[] guests =
        [
            ("She has curly hair. Who is it?", "👩🏻‍🦱"),
            ("He has a beard.", "🧔🏻‍♂️"),
            ("She has red hair.", "👩🏻‍🦰"),
            ("She has white hair.", "👩🏻‍🦳"),
            ("She has blond hair.", "👱🏻‍♀️"),
            ("", "👨🏻"),
        ];
        // The photos are spread like the clocks, but the list keeps the guests' order. The man
        // with the beard has index 1 and answers question 1, though he hangs at place 5, lower
        // right. The sixth face has no question and is only there to choose from.
        return Pick("These are photos from the wedding. Who is who?", [.. guests[..5].Select(g => g.Line)],
            [.. guests.Select((g, i) => (g, At: i * 5 % 6)).Select(c => Card(c.g.Face.Name,
                -190 + c.At % 3 * 400, c.At < 3 ? 240 : -110, 330, 330,
                Pic(c.g.Face, 0, 0, 280)))],
            new Backdrop(Place.Museum), Friend("fox", -700, Pose.Point));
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
        // TestPaint has already made the part, so it is fetched from the finished group to get new
        // texts.
        var part = group.Get<TestPart>()!;
        // Only the tie and the hat take "a", and they also name the two steps; trousers and socks
        // are plural. Another singular garment has to join this pattern, or its sentence loses the
        // "a".
        part.contentList = [.. clothes.Select(c => c.Name is "tie" or "hat" ? $"Uncle wants a {c.Colour} {c.Name}. First the colour, then the {c.Name}!" : $"Now he wants {c.Colour} {c.Name}.")];
        // Made from the new texts, so it has to follow them if voice and writing are to agree.
        part.clipList = Spoken(part.contentList);
        return WithIntro(group, "Uncle has new clothes, but they have no colours!");
    }

    // The arrows point away from Fox's car.
    static Node Drive()
    {
        (string Line, Sprite Arrow, float X, float Y)[] ways =
        [
            ("Turn left.", "⬅️", -480, 60),
            ("Go straight ahead.", "⬆️", 0, 300),
            ("Turn right.", "➡️", 480, 60),
            ("Oh no, this is the wrong way! Turn round.", "↩️", 0, -235),
        ];
        var car = Town.Car(new Animator());
        // This is where the two roads cross, level with the left and right arrows, which lie 480
        // to either side.
        car.Position = new(0, 60);
        return Pick("Fox drives home. Tap the arrow for him!", [.. ways.Select(w => w.Line)], [.. ways.Select(w => Card(w.Arrow.Name, w.X, w.Y, 220, 220, Pic(w.Arrow, 0, 0, 180)))],
            new Backdrop(Place.Hills), Flat("grass", 0, 0, 2600, 1300, "#A9DE86", 0), Pic("🏡", 780, -190, 260), Pic("🌳", -760, -190, 260), Pic("🌳", -480, 310, 190), Pic("🌲", 560, 310, 190), Flat("road", 0, 60, 2600, 190, "#8796B5", 0), Flat("road", 0, 60, 250, 1400, "#8796B5", 0), car);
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
        // Each animal and each thing is on two cards, so one word of the sentence is not enough to
        // choose. The two cake cards differ only in the cake's size, 220 or 90, so these numbers
        // carry the answer.
        part.CardList = [.. pages.Select((p, i) => (p, At: i * 5 % 6, i)).Select(c => Card($"picture {c.i}",
            -300 + c.At % 3 * 470, c.At < 3 ? 130 : -160, 440, 260,
            Pic(c.p.Who, -105, 0, 190),
            Pic(c.p.What, 105, 0, c.p.Size)).Calls(part.OnCardClick, c.i))];
        // The papers keep the order of the pages, so paper k belongs to question k. Their lower
        // edge is at 275 and the upper cards end at 260, so a higher paper or card would make them
        // touch.
        part._relatedParent = Group("sentences", 170, 340, 0, 0,
            pages.Select(p => Later(Panel("paper", 0, 0, 1300, 130, "#FFFBF0",
                Text(p.Sentence, 88, 0, 0, 1250, 125, "#35507F", weight: 800),
                new Springy()))));
        // The request never changes; the paper alone says which picture is meant. The sixth page
        // gets a paper and a card, but no question.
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
