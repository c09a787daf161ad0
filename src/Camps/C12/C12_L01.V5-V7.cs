/*
 * Keeps the six visiting children and builds three quizzes around them. The table visitors says
 * who they are, and small helpers draw them from it; the other quizzes of the class use both. In
 * V5 a child names the colours of a flag, and its balloon has to be found among three. In V6 a
 * word is put into the gap of a sentence. V7 asks twice for each child, first for the country and
 * then for the language. Children and countries are numbered in two different orders, and many
 * scenes need both.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// Six children come to visit, and tell where they live and what they speak.
public sealed partial class C12_L01
{
    /// <summary>
    /// Visitor, Greets, shirts and the questions of V7 go by the place in this table, so a change
    /// of order breaks them. Country is another number, the index into countries: Juma is visitor 3
    /// from country 4, and Emma is visitor 4 from country 1. Voice isn't a key, as jun speaks for
    /// three of them.
    /// </summary>
    static readonly (string Name, string Face, string Voice, string Hello, int Country, string Language)[] visitors =
    [
        ("Ana", "👧🏼", "mei", "Olá!", 0, "Portuguese"),
        ("Omar", "🧒🏽", "jun", "Salam!", 2, "Arabic"),
        ("Priya", "👧🏾", "pip", "Namaste!", 3, "Hindi"),
        ("Juma", "👦🏿", "jun", "Jambo!", 4, "Swahili"),
        ("Emma", "👧🏻‍🦰", "rabbit", "Bonjour!", 1, "French"),
        ("Luis", "👦🏽", "jun", "¡Hola!", 5, "Spanish"),
    ];

    /// <summary>
    /// One shirt for each row of visitors, in the same order; a child without one would fail with
    /// an index out of range.
    /// </summary>
    static readonly Color[] shirts = ["#B98CF0", "#F2F5FA", "#4FC3C0", "#FFD23F", "#5AB0FF", "#FF9A4D"];

    /// <summary>
    /// The hat goes by the name Luis, not by his number, so another name in the table would take it
    /// off. Where the country is still to be guessed, Traveller is the one to call, as the hat
    /// tells it at once.
    /// </summary>
    static Node Visitor(int who, float x, Pose pose, float size, float y = Ground, Sprite? holds = null) =>
        visitors[who].Name == "Luis" ? WithHat(Traveller(who, x, pose, size, y, holds)) : Traveller(who, x, pose, size, y, holds);

    /// <summary>Nobody sees yet where this child comes from.</summary>
    static Node Traveller(int who, float x, Pose pose, float size, float y = Ground, Sprite? holds = null) =>
        Friend(visitors[who].Face, x, pose, size, y, holds).Dressed(shirt: shirts[who]);

    /// <summary>It is wider than whoever wears it.</summary>
    static Node WithHat(Node who) => who.Behind(Pic(Sombrero, 0, 0, 0), -.62f, 1.6f);

    /// <summary>
    /// Together draws the visitor without going through Traveller, so the shirt has to be put on
    /// here, on the node found by its face. Luis would come without his hat, which Visitor adds.
    /// </summary>
    static Node Greets(int who, string friend)
    {
        var both = Together(visitors[who].Face, Pose.ShakeHands, friend, -130, 1.35f);
        both[visitors[who].Face].Dressed(shirt: shirts[who]);
        return both;
    }

    /// <summary>On a balloon.</summary>
    static Node Flag(int country, float x, float y) => Group("balloon", x, y, 0, 0, Balloons.Full(colours[country], 0, 0, 285), Pic(countries[country].Flag, 0, 30, 230));

    /// <summary>
    /// Each arrival becomes a page with the child, three cords, whoever holds them, and three
    /// balloons. Holds and Hand belong together: the cords end at Hand, so it has to move when the
    /// holder does.
    /// </summary>
    public Node V5()
    {
        // Somebody from another country holds on to the balloons. With the right flag something from home is there.
        (int Who, string Line, string Right, Node Comes, Node Holds, Vector2 Hand, Node Happens)[] arrivals =
        [
            (3, "Jambo! I'm from Kenya. My flag is black, red and green.", "Thank you! Now I feel at home.",
                View(Place.Airport, Mood.Evening, 1.3f, 0, 20, Visitor(3, -640, Pose.Wave, 1.4f, NearFeet)),
                AsOne(Oval(220, -425, 260, 36, "#3B5A7A40"), Posted(220, Pose.PointUp, 1, -365).Feels(Feeling.Scared).Bobs(0, 15, .3f, 1)), new(150, 70),
                View(Place.Street, 1.3f, 0, 20, Friend("🦒", 330, Pose.Cheer, 1.3f, -290).Floating(), Pic("🚌", 330, -130, 900), Visitor(3, -520, Pose.Cheer, 1.6f, NearFeet), Flag(4, -60, 280))),
            (0, "Olá! I'm from Brazil. Where's my green and yellow flag?", "There it is! Thank you, octopus!",
                View(Place.ShipDeck, 1.4f, 0, 20, Visitor(0, -660, Pose.Head, 1.4f, NearFeet).Feels(Feeling.Worried)),
                Friend("🐙", 220, Pose.Cheer, 1.4f, NearFeet), new(220, 20),
                View(Place.ShipDeck, Mood.Evening, 1.5f, 0, 20, Visitor(0, -420, Pose.Clap, 1.6f, NearFeet), Flag(0, 300, 320), Friend("🦜", 300, Pose.Cheer, 1.3f, -330).Floating())),
            (2, "Namaste! I'm from India. My flag is orange, white and green.", "You know my country!",
                View(Place.Park, 1.4f, 0, 20, Visitor(2, -660, Pose.Wave, 1.35f, NearFeet)),
                Pic("⛄", 220, -140, 570).Floating().Bobs(0, 40, .3f, 1), new(220, 90),
                View(Place.Park, Mood.Evening, 1.6f, 200, 20, Flag(3, 560, 330), Pic("elephant sprays", 300, -40, 900), Pic("💦", 20, 330, 300).Bobs(-40, 20, .2f), Visitor(2, -480, Pose.Laugh, 1.6f, NearFeet))),
            (4, "Bonjour! I'm from Canada. Look for the leaf!", "Merci! That's French.",
                View(Place.Station, Mood.Evening, 1.4f, 0, 20, Visitor(4, -660, Pose.Wave, 1.35f, NearFeet)),
                Friend("🐪", 220, Pose.Stand, 1.2f, -380).Feels(Feeling.Surprised).Bobs(0, 30, .3f, 1), new(220, 30),
                View(Place.Beach, 1.4f, 0, 20, Pic("☀️", 700, 330, 380), Visitor(4, -460, Pose.Ski, 1.5f, NearFeet), Pic("💦", 360, -330, 420), Pic("⛄", 380, -60, 760).Grows(.75f, .5f, 2), Flag(1, 60, 280))),
            (5, "Hola! I'm from Mexico. My flag is green, white and red.", "My hat is bigger than my bag.",
                View(Place.Street, Mood.Evening, 1.3f, 0, 20, Traveller(5, -660, Pose.Wave, 1.35f, NearFeet)),
                Friend("🐘", 220, Pose.Cheer, 1.45f, NearFeet), new(200, 90),
                View(Place.Street, Mood.Rain, 1.5f, 200, 20, Flag(5, 560, 200), Friend("mouse", -260, Pose.Clap, 1.1f, NearFeet), Friend("rabbit", 270, Pose.Clap, .9f, NearFeet), Visitor(5, 0, Pose.Cheer, 1.3f, NearFeet))),
            (1, "I'm from Egypt. My flag is red, white and black.", "Now please help me with the camel.",
                View(Place.Airport, Mood.Night, 1.5f, 0, 20, Visitor(1, -640, Pose.PointUp, 1.4f, NearFeet).FacingRight()),
                Pic("🚌", 220, -180, 740).Floating().Bobs(0, 40, .3f, 1), new(220, 30),
                View(Place.Station, Mood.Evening, 1.3f, 0, 20, Flag(2, 0, 300), Friend("🐪", 400, Pose.Sit, 1.6f, -240), Pic("luggage-trolley", 420, -200, 560), Visitor(1, -480, Pose.Beg, 1.6f, NearFeet))),
        ];
        Vector2[] places = [new(-140, 350), new(220, 385), new(580, 350)];
        var quiz = AskOnPages(Place.Airport, "mei", [.. arrivals.Select((a, turn) =>
        {
            var home = visitors[a.Who].Country;
            var page = a.Comes;
            // Each cord runs from 165 below the middle of a balloon to the hand, so for the left
            // place it starts at (-140, 185).
            page.Add(AsOne(places.Select(at => Cord(Color.White, 6, new(at.X, at.Y - 165), a.Hand))));
            page.Add(a.Holds);
            // The steps 0, 1 and 3 are all different and below 6, so no country comes twice on a
            // page. Egypt, number 2, gets India and Mexico beside it (3 and 5). Mexico, number 5,
            // wraps round to Brazil and Egypt (0 and 2). The 6 stands for the number of countries
            // and has to grow with them.
            foreach (var (i, country) in new[] { home, (home + 1) % 6, (home + 3) % 6 }.Index())
            {
                // The right country has i = 0, so it hangs at turn % 3 and moves on by one place
                // with each page. For Luis, turn 4, Mexico is in the middle, Brazil on the right
                // (5 % 3 = 2) and Egypt on the left (6 % 3 = 0).
                var at = places[(i + turn) % 3];
                var flag = Flag(country, at.X, at.Y);
                // The balloon brings a string of its own, which would hang there beside the cord
                // to the hand.
                flag["full"]["string"].Hide();
                page.Add(country == home ? Spot(countries[country].Name, at.X, at.Y, 320, 400, flag, a.Happens) : Spot(countries[country].Name, at.X, at.Y, 320, 400, flag));
            }
            return new QuestionPage(a.Line, countries[home].Name, page, a.Right).CoveredByItsAnswer();
        })]);
        var part = quiz.Get<CardQuizPart>()!;
        foreach (var (problem, a) in part.problems.Zip(arrivals))
        {
            problem._questionAudio = Spoken(a.Line, visitors[a.Who].Voice);
            // The cards are found by the text of the right answer. That works as long as the six
            // texts differ: if two children said the same, the later one's voice would end up on
            // the cards of both.
            foreach (var card in part.cards.Where(c => c._rightdescription == a.Right)) card._rightaudio = Spoken(a.Right, visitors[a.Who].Voice);
        }
        return quiz.After(([("pip", "Welcome, everybody! Where are you from?")],
            View(Place.Airport, 1.2f, 0, 20,
            [
                .. new[] { 1, 3, 5 }.Zip(SideBySide(3, 420), (who, x) => Visitor(who, x + 60, Pose.Wave, 1, -210)),
                .. new[] { 0, 2, 4 }.Zip(SideBySide(3, 430), (who, x) => Visitor(who, x + 290, Pose.Cheer, 1.15f, -420)),
                Friend("pip", -620, Pose.Beckon, 1.5f, -430),
            ])));
    }

    // The visitors show how they live, and Fox tries it.
    public Node V6()
    {
        var part = new NamedHere();
        // A row has the sentence, the missing word, the wrong words in one string with commas, the
        // line for afterwards, the place and the picture. The picture is a function of done: false
        // gives it while the word is missing, true when it has been found. The part is made
        // beforehand because its word cards are needed again below.
        var quiz = MissingWords.Ask(part, Place.Classroom,
        new("Portuguese is one, and Hindi is another. Each of them is a …", "language", "country, greeting", "And Fox speaks two and a half languages!", new(Place.CampSite, Mood.Night), done => done
            ? [Friend("fox", -560, Pose.Shout, 1.2f).FacingRight(), Says("Hola! Hello! 你", 40, 290, 680), Visitor(0, -40, Pose.Laugh, 1), Visitor(2, 350, Pose.Laugh, 1)]
            : [Visitor(0, -600, Pose.Wave, 1.15f), Visitor(2, 240, Pose.Bow, 1.15f), Says("Olá!", -330, 330, 330), Says("Namaste!", 380, 270, 440)]),
        new("Luis comes from Mexico. That's the flag of his …", "country", "language, greeting", "Now the crab thinks that it's her country.", new(Place.Beach, Mood.Evening), done =>
        [
            Pic("🏰", -60, -50, 640), Pic(MexicoFlag, done ? 130 : -60, 260, 220),
            done ? AsOne(Friend("🦀", -60, Pose.Cheer, .95f, 60), Visitor(5, -640, Pose.Head, 1.05f).Feels(Feeling.Surprised)) : AsOne(Visitor(5, -640, Pose.Cheer, 1.05f), Pic("🦀", 420, -230, 300)),
        ]),
        new("You say it when you meet a friend. \"Jambo!\" is a friendly …", "greeting", "language, letter", "A greeting costs nothing, and Mei has a new friend.", new(Place.SchoolYard, Mood.Snow), done => done
            ? [Greets(3, "mei"), Pic("❤️", -130, 370, 190).Comes(.3f)]
            : [Visitor(3, -480, Pose.Wave, 1.35f), Says("Jambo!", -60, 270, 400), Friend("mei", 330, Pose.Stand, 1.3f)]),
        // These three have packed, and are at home when the child knows where that is.
        new("Parrots wake her every morning. Ana is flying home to …", "Brazil", "Canada, Egypt", "Brazil has the loudest parrots. Poor Fox!", new(Place.Airport), done => done
            ? [Landscape(Place.Jungle, 1.3f, 0, 60), Friend("fox", -130, Pose.Ears, 1.25f).Feels(Feeling.Worried), .. new[] { (-720f, 20f), (-440, -330), (190, -330), (380, 0) }.Select((at, i) => Friend("🦜", at.Item1, Pose.Sing, .75f, at.Item2).Floating().Bobs(0, 30, .1f + i * .15f)), Flagpole(0, 560, Ground, 360, 690)]
            : Packed(Pose.Wave, Visitor(0, 60, Pose.Wave, 1.3f))),
        new("Her lake is frozen until April. Emma is flying home to …", "Canada", "Mexico, Brazil", "In Canada the lakes freeze. Get up, Fox!", new(Place.Airport, Mood.Night), done => done
            ? [Landscape(new(Place.Snow, Mood.Night | Mood.Snow), 1.3f, 0, 60), Oval(-130, -370, 1500, 150, "#E6F8FF", "#A6DBF5"), Posted(-420, Pose.Fall, 1.3f, Ground), Visitor(4, 260, Pose.Skate, 1.3f), Flagpole(1, 600, Ground, 360, 690)]
            : Packed(Pose.Beg, Visitor(4, 60, Pose.Wave, 1.3f))),
        new("At night she can hear the lions. Amina lives in …", "Kenya", "Mexico, Brazil", "In Kenya the sun goes to bed early.", new(Place.Classroom), done => done
            ? [Camps.Kenya.Land(1.4f, 0, 60, isEvening: true), Pic("sleeping sun", 784, 130, 660), Amina.Friend(-520, Pose.SitOnTheGround, 1.35f, -345).Feels(Feeling.Asleep), Pic("giraffe sleeps", 300, -110, 700), Flagpole(4, -260, Ground, 360, 690)]
            : Packed(Pose.Ask, Amina.Friend(60, Pose.Wave, 1.3f))));
        static Node[] Packed(Pose fox, Node child) => [Friend("fox", -540, fox, 1.2f).FacingRight(), child, Pic("🧳", 380, -220, 300)];
        foreach (var (i, card) in part.dragItemList.Index())
        {
            // The place is set on the card's parent, and both get the same size. i % 3 gives the
            // heights 250, -20 and -290 and then starts again at the top, which fits the three
            // words of a question, one right and two wrong.
            var home = card.Parent!;
            (home.Position, home.Size, card.Size) = (new(750, 250 - i % 3 * 270), new(360, 250), new(360, 250));
            // The card's name is its word, and PictureOf finds the picture by it. The word letter
            // is the exception and gets its envelope here.
            Pictured(card, Pic(card.Name == "letter" ? "✉️" : PictureOf(card.Name), 0, 36, 170), -82);
        }
        return quiz.WithAmina();
    }

    /// <summary>
    /// Asks two questions for each child over one scene, so there are twelve problems but six
    /// scenes. The rows of asked have to follow the order of visitors, because Zip takes the
    /// answers from there: the third row, with the tiger, belongs to Priya and so to India and
    /// Hindi.
    /// </summary>
    public Node V7()
    {
        // A constant and not a variable, because the static Lands uses it, and a static local
        // function can't capture a variable.
        const float feet = -360;
        // They wait where planes, trains and ships leave. When the child knows where they live and what they speak, they are at home, and the flag goes up.
        // Somebody sees them off, with something for the journey.
        static Node Lands(Place from, Mood hour, string friend, Sprite gift, Node child, Node home, params IEnumerable<IPiece?> there) =>
            Led(View(from, hour, 1.5f, 0, 20), [Pic("🧳", -250, -240, 240), Friend(friend, 190, Pose.Hold, friend is "mouse" or "pip" ? 1.2f : .95f, feet, gift), child], [home, .. there]);
        Node Child(int who, Pose pose, float size = 1.3f, float x = -660) => Visitor(who, x, pose, size, feet);
        (string From, string Speaks, Node Home)[] asked =
        [
            ("I play football with the parrots by the Amazon.", "People in Portugal speak my language, too. What is it?",
                Lands(Place.Airport, Mood.Day, "bear", "⚽", Child(0, Pose.Wave), View(Place.Jungle, Mood.Evening, 1.5f, 0, 20),
                    GoesUp(0, -350, feet), Friend("🦜", 250, Pose.Fall, 1.5f, feet), Pic("⚽", 10, -290, 150), Child(0, Pose.Mouth))),
            ("My camel and I live by the Nile.", "I write my language from right to left. What is it?",
                Lands(Place.ShipDeck, Mood.Day, "zarir", "✏️", Child(1, Pose.Write, 1.25f), View(Place.Desert, Mood.Evening, 1.4f, 0, 20, Oval(420, -180, 1400, 240, "#7CCBF8", "#3F9FE2")),
                    GoesUp(2, -400, feet), AsOne(Pic("⛵", 250, -30, 560), Friend("🐪", 140, Pose.Stand, .62f, -125).Floating()).Moves(40, 0, .2f, 2), Child(1, Pose.Wave, 1.25f))),
            ("I eat mangoes with a tiger.", "They speak my language in Delhi. My tiger only listens.",
                Lands(Place.Station, Mood.Day, "panda", "🥭", Child(2, Pose.Beckon), View(Place.River, 1.6f, 0, 20),
                    GoesUp(3, -380, feet), Friend("🐅", 240, Pose.Bow, 1.1f, feet), Child(2, Pose.Laugh))),
            ("I ride to school on a zebra.", "My language comes from East Africa. My zebra speaks it, too.",
                Lands(Place.Airport, Mood.Evening, "rabbit", "🥕", Child(3, Pose.Wave), Camps.Kenya.InTheEvening(1.5f, 0, 60),
                    GoesUp(4, 190, feet), Friend("🦓", -640, Pose.Cheer, 1.3f, feet), Visitor(3, -130, Pose.SitOnTheGround, 1.15f, feet))),
            ("It often snows on my birthday, and that's in April!", "My snowman speaks my language, and so do people in Paris.",
                Lands(Place.ShipDeck, Mood.Evening, "pip", "🎂", Child(4, Pose.Cheer), View(Place.Snow, Mood.Night | Mood.Snow, 1.4f, 0, 20),
                    GoesUp(1, -340, feet), Child(4, Pose.Mouth).Feels(Feeling.Surprised), Pic("⛄", 290, -110, 520).Moves(180, -110, .2f, 1.4f))),
            ("I've brought tacos for everybody.", "I sing in my language. People in Spain understand every word.",
                Lands(Place.Station, Mood.Evening, "mouse", "🌮", Traveller(5, -660, Pose.Wave, 1.3f, feet), View(Place.Market, Mood.Night, 1.4f, 0, 20, Table(240, feet, 620, 240, "#F2545E")),
                    GoesUp(5, -330, feet), Friend("mouse", 240, Pose.Dance, .9f, -120), Child(5, Pose.Sing, .95f, -690))),
        ];
        // Both gaps have the same names inside, so their order and height tell them apart: the
        // country at 56, the language at -56.
        Node Blank(float y) => Group("blank", 240, y, 330, 96,
            Flat("empty", 0, 0, 330, 96, "#FFE9A8", 30),
            Later(Flat("filled", 0, 0, 330, 96, "#DFF5D3", 30)),
            Later("light", Group("", 0, 0, 350, 116, new Shape { Color = Color.Clear, Radius = 36, Border = 12, BorderColor = Color.Yellow })),
            Named("txt", Text("", 56, 0, 0, 320, weight: 800)));
        // A flag above its country, a greeting above its language.
        static Node[] Six(IEnumerable<(string Word, Node Above)> words) => [.. words.Select(w => Pictured(WordCard(w.Word, 340, 262), w.Above, -84))];
        // The countries keep the order of their table, and the languages are sorted from Arabic to
        // Swahili. A country and its language needn't have the same place: Brazil is first,
        // Portuguese fourth. What joins them is visitors.
        Node[][] groups =
        [
            Six(countries.Select(c => (c.Name, Pic(c.Flag, 0, 32, 190)))),
            Six(visitors.OrderBy(v => v.Language).Select(v => (v.Language, AsOne(Flat("bubble", 0, 42, 310, 140, "#FFD56A", 50), Text(v.Hello, 68, 0, 42, 300, weight: 800))))),
        ];
        // SelectMany lays the questions out in pairs, country before language, so Ana has 0 and 1
        // and Luis 10 and 11. cards and cardTransList both run through groups in the same order
        // and so agree by index: countries from 0 to 5, languages from 6 to 11.
        var part = new C12_L01_V7
        {
            problems = [.. asked.Zip(visitors).SelectMany(a => new[] { Ask(a.First.From, countries[a.Second.Country].Name), Ask(a.First.Speaks, a.Second.Language) })],
            cards = [.. groups.SelectMany(g => g).Select(card => new Card { _identifier = card.Name, _description = card.Name, _wrongdescription = $"That's {card.Name}.", _wrongaudio = Spoken($"That's {card.Name}.") })],
            cardTransList = [.. groups.SelectMany(g => g)],
            obj = [.. asked.Select((a, i) => i == 0 ? a.Home : Later(a.Home))],
        };
        // Whole-number division takes both questions of a pair to the same child: 6 / 2 and 7 / 2
        // are 3, so Juma speaks both.
        foreach (var (i, problem) in part.problems.Index()) problem._questionAudio = Spoken(problem._questionText!, visitors[i / 2].Voice);
        foreach (var child in visitors)
        {
            var card = part.cards.First(c => c._identifier == child.Language);
            card._rightdescription = $"{child.Hello} I'm from {countries[child.Country].Name}, and I speak {child.Language}.";
            card._rightaudio = Spoken(card._rightdescription, child.Voice);
        }
        // group = 6 is the size of both card groups, countries and languages, and has to change
        // with them. The card nodes under btn are the same ones that cardTransList holds.
        return On(Place.Room, Scene(part,
        [
            new FewCards { others = [0, 2, 4], group = 6, first = new(765, 275), next = new(0, -268) },
            .. part.obj,
            Panel("card", 60, 385, 840, 240, Color.White),
            Named("txt",
                Group("", 30, 385, 0, 0,
                    Text("I'm from", 60, -100, 56, 300, weight: 800),
                    Blank(56),
                    Text("I speak", 60, -100, -56, 300, weight: 800),
                    Blank(-56))),
            Named("btn", AsOne(groups.Select(group => Group("cards", 0, 0, 0, 0, group)))),
        ]));
    }
}
