/*
 * Brings on six children and builds three activities around them: finding a flag in V5, completing
 * a line in V6, and filling in country and language in V7. A child is a number from 0 to 5, which
 * picks the row in visitors, the shirt and the home in V7, and through Country the flag and the
 * colour of its balloon. Visitor turns the number into a figure, and the activities put these
 * figures into scenes for the question and for the right answer. In V6 one function for each line
 * gives both scenes, chosen by done.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Six children come to visit, and tell where they live and what they speak.
public sealed partial class C12_L01
{
    /// <summary>
    /// Country is a position in countries, not in this table: Omar is number 1 here and has Country
    /// 2, which is Egypt. Scenes call the children by number, such as 3 for Juma, so a changed
    /// order changes who appears. The shirts and the homes in V7 need an entry at the same
    /// position. Language has to be spelled like the answers in V7.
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
    /// One for each visitor at the same position, so Juma, number 3, wears "#E5484D". With fewer
    /// colours than visitors, Visitor would throw for the last ones.
    /// </summary>
    static readonly Color[] shirts = ["#FFD23F", "#F2F5FA", "#FF7A2F", "#E5484D", "#5AB0FF", "#57C568"];

    /// <summary>
    /// Keeps face, shirt and hat the same from scene to scene. A number outside 0 to 5 throws.
    /// Without y the child stands on Ground.
    /// </summary>
    static Node Visitor(int who, float x, Pose pose, float size, float y = Ground, Sprite? holds = null)
    {
        var child = Friend(visitors[who].Face, x, pose, size, y, holds).Dressed(shirt: shirts[who]);
        // The hat goes by the name and not by the number: it stays with Luis if the table is
        // reordered, and is lost if he gets another name.
        return visitors[who].Name == "Luis" ? WithHat(child) : child;
    }

    /// <summary>It is wider than whoever wears it.</summary>
    static Node WithHat(Node who) => who.Behind(Pic(Sombrero, 0, 0, 0), -.62f, 1.6f);

    /// <summary>
    /// For two who touch, Together makes both figures at once, so Visitor can't be used here, and
    /// the shirt has to be put on afterwards.
    /// </summary>
    static Node Greets(int who, string friend)
    {
        var both = Together(visitors[who].Face, Pose.ShakeHands, friend, -130, 1.35f);
        // The face is the name that Together was given, so the child is found by it. Only the
        // shirt is added, not the hat that Visitor would give.
        both[visitors[who].Face].Dressed(shirt: shirts[who]);
        return both;
    }

    /// <summary>On a balloon.</summary>
    static Node Flag(int country, float x, float y) => Group("balloon", x, y, 0, 0, Balloons.Full(colours[country], 0, 0, 360), Pic(countries[country].Flag, 0, 40, 230).Floating());

    public Node V5()
    {
        const float feet = -430;
        // Each comes in another way. With the right flag something from home is there, too.
        (int Who, string Line, string Right, Node Comes, Node Happens)[] arrivals =
        [
            (3, "Jambo! I'm from Kenya. Which flag is mine?", "Thank you! Now I feel at home.",
                View(new(Place.Airport, Mood.Evening), 1.3f, 0, 20, Visitor(3, -520, Pose.Wave, 1.55f, feet), Pic("🧳", -180, -290, 330)),
                View(new(Place.Street), 1.3f, 0, 20, Friend("🦒", 330, Pose.Cheer, 1.3f, -290).Floating(), Pic("🚌", 330, -130, 900), Visitor(3, -520, Pose.Cheer, 1.6f, feet), Flag(4, -60, 280))),
            (0, "Olá! I'm from Brazil, and I've lost my flag.", "There it is, green and yellow!",
                View(new(Place.ShipDeck), 1.4f, 0, 20, Visitor(0, -480, Pose.UseATelescope, 1.6f, feet)),
                View(new(Place.ShipDeck, Mood.Evening), 1.5f, 0, 20, Visitor(0, -420, Pose.Clap, 1.6f, feet), Flag(0, 300, 320), Friend("🦜", 300, Pose.Cheer, 1.3f, -330).Floating())),
            (2, "Namaste! Where am I from? From India!", "You know my country!",
                View(new(Place.Park), 1.4f, 0, 20, Visitor(2, -480, Pose.RideAHorse, 1.5f, feet, "🐘")),
                View(new(Place.Park, Mood.Evening), 1.6f, 200, 20, Flag(3, 560, 330), Pic("elephant sprays", 300, -40, 900), Pic("💦", 20, 330, 300).Floating().Bobs(-40, 20, .2f), Visitor(2, -480, Pose.Laugh, 1.6f, feet))),
            (4, "Bonjour! I'm from Canada. Look for the leaf!", "Merci! That's French.",
                View(new(Place.Snow, Mood.Night | Mood.Snow), 1.4f, 0, 20, Visitor(4, -460, Pose.Ski, 1.6f, feet)),
                View(new(Place.Beach), 1.4f, 0, 20, Pic("☀️", 700, 330, 380).Floating(), Visitor(4, -460, Pose.Ski, 1.5f, feet), Pic("💦", 360, -330, 420).Floating(), Pic("⛄", 380, -60, 760).Grows(.75f, .5f, 2), Flag(1, 60, 280))),
            (5, "Hola! I've come from Mexico with a big hat.", "My hat is bigger than my bag.",
                View(new(Place.Bus), 1.3f, 0, 20, Visitor(5, -480, Pose.Wave, 1.25f, feet)),
                View(new(Place.Street, Mood.Rain), 1.5f, 200, 20, Flag(5, 560, 200), Friend("mouse", -260, Pose.Clap, 1.1f, feet), Friend("rabbit", 270, Pose.Clap, .9f, feet), Visitor(5, 0, Pose.Cheer, 1.3f, feet))),
            (1, "Hello! I'm from Egypt, and my camel is still on the plane.", "Now please help me with the camel.",
                View(new(Place.Airport, Mood.Night), 1.5f, 0, 20, Visitor(1, -480, Pose.Shrug, 1.6f, feet)),
                View(new(Place.Station, Mood.Evening), 1.3f, 0, 20, Flag(2, 0, 300), Friend("🐪", 400, Pose.Sit, 1.6f, -240), Pic("luggage-trolley", 420, -200, 560), Visitor(1, -480, Pose.Beg, 1.6f, feet))),
        ];
        // Fox holds them, or they hold him.
        Vector2[] places = [new(150, 250), new(480, 320), new(810, 190)];
        // Makes one page for each arrival, in the order of the table. turn is the position in it
        // and decides where the right flag hangs.
        var quiz = AskOnPages(Place.Airport, "mei", [.. arrivals.Select((a, turn) =>
        {
            var home = visitors[a.Who].Country;
            // This is the node from arrivals itself, and what is added below stays in it. So each
            // arrival can serve for one page only.
            var page = a.Comes;
            // Each cord begins 200 below the middle of its flag, and all three end at (384, 24),
            // near Fox: for the place (150, 250) it begins at (150, 50). They are added before Fox
            // and the flags and so lie behind them.
            page.Add(AsOne(places.Select(at => Cord(Color.White, 6, new(at.X, at.Y - 200), new(384, 24)))));
            page.Add(Posted(520, Pose.PointUp, .9f, -440).Feels(Feeling.Effort).Floating());
            // Home comes first, then two wrong countries. The offsets 0, 2 and 3 are different, so
            // no flag comes twice: for Kenya, 4, they give 4, 0 and 1, which are Kenya, Brazil and
            // Canada. The 6 is the length of countries and has to grow with it.
            foreach (var (i, country) in new[] { home, (home + 2) % 6, (home + 3) % 6 }.Index())
            {
                // The right flag has i = 0 and moves on by one place with each turn: (150, 250),
                // (480, 320), (810, 190), and then from the start. In six turns each place has it
                // twice, so the place gives nothing away.
                var at = places[(i + turn) % 3];
                var flag = Flag(country, at.X, at.Y);
                // Only the right spot gets the scene that follows. It carries the name of the
                // country, and the page below gives the same name as its answer.
                page.Add(country == home ? Spot(countries[country].Name, at.X, at.Y, 320, 400, flag, a.Happens) : Spot(countries[country].Name, at.X, at.Y, 320, 400, flag));
            }
            // The reply in a.Right is more than text: the loop below finds the card by it.
            return new QuestionPage(a.Line, countries[home].Name, page, a.Right).CoveredByItsAnswer();
        })]);
        // The questions and cards are already made here, and what follows only changes their
        // recordings.
        var part = quiz.Get<CardQuizPart>()!;
        // Goes by position, which fits because the pages were made from arrivals in the same
        // order. Each child then speaks with the voice from visitors and not with that of the host
        // given above.
        foreach (var (problem, a) in part.problems.Zip(arrivals))
        {
            problem._questionAudio = Spoken(a.Line, visitors[a.Who].Voice);
            // Cards are found by the text of the reply, so each Right in arrivals has to be
            // different. With two alike, both cards would end up with the voice of the later
            // visitor.
            foreach (var card in part.cards.Where(c => c._rightdescription == a.Right)) card._rightaudio = Spoken(a.Right, visitors[a.Who].Voice);
        }
        // The opening scene has two rows: 1, 3 and 5 behind at -210, then 0, 2 and 4 in front at
        // -420, larger and added later, so they cover the others. The offsets 60 and 290 move the
        // front row to the side, so that those behind can be seen between them.
        return quiz.After(([("pip", "Welcome, everybody! Where are you from?")],
            View(new(Place.Airport), 1.2f, 0, 20,
            [
                .. new[] { 1, 3, 5 }.Zip(SideBySide(3, 420), (who, x) => Visitor(who, x + 60, Pose.Wave, 1, -210)),
                .. new[] { 0, 2, 4 }.Zip(SideBySide(3, 430), (who, x) => Visitor(who, x + 290, Pose.Cheer, 1.15f, -420)),
                Friend("pip", -620, Pose.Beckon, 1.5f, -430),
            ])));
    }

    // The visitors show how they live, and Fox tries it.
    public Node V6() => MissingWords.Ask(new NamedHere(), Place.Classroom,
        new("\"Olá!\" \"Namaste!\" Everybody speaks another …", "language", "country, greeting", "And Fox speaks one and a half languages!", new(Place.CampSite, Mood.Night), done => done
            ? [Friend("fox", -560, Pose.Shout, 1.2f).FacingRight(), Says("Hola! Hello! 你", 40, 290, 680), Visitor(0, -40, Pose.Laugh, 1), Visitor(2, 350, Pose.Laugh, 1)]
            : [Visitor(0, -600, Pose.Wave, 1.15f), Visitor(2, 240, Pose.Bow, 1.15f), Says("Olá!", -330, 330, 330), Says("Namaste!", 380, 270, 440)]),
        new("Luis has built a castle, and there's the flag of his …", "country", "language, greeting", "Now the crab thinks that it's her country.", new(Place.Beach, Mood.Evening), done =>
        [
            Pic("🏰", -60, -50, 640), Pic("🇲🇽", -60, 260, 220).Floating(),
            done ? AsOne(Friend("🦀", -60, Pose.Cheer, .95f, 60).Floating(), Visitor(5, -640, Pose.Head, 1.05f).Feels(Feeling.Surprised)) : AsOne(Visitor(5, -640, Pose.Cheer, 1.05f), Pic("🦀", 420, -230, 300)),
        ]),
        new("\"Jambo!\" says Juma, and he waves. What a friendly …", "greeting", "language, country", "A greeting costs nothing, and Mei has a new friend.", new(Place.SchoolYard, Mood.Snow), done => done
            ? [Greets(3, "mei"), Pic("❤️", -130, 370, 190).Floating().Comes(.3f)]
            : [Visitor(3, -480, Pose.Wave, 1.35f), Says("Jambo!", -60, 270, 400), Friend("mei", 330, Pose.Stand, 1.3f)]),
        new("Green, with a blue ball full of stars! The parrot flies home to …", "Brazil", "Canada, Kenya", "Brazil has the loudest parrots. Poor Fox!", new(Place.Jungle), done => done
            ? [Friend("fox", -130, Pose.Ears, 1.25f).Feels(Feeling.Worried), .. new[] { (-720f, 20f), (-440, -330), (190, -330), (380, 0) }.Select((at, i) => Friend("🦜", at.Item1, Pose.Sing, .75f, at.Item2).Floating().Bobs(0, 30, .1f + i * .15f))]
            : [Flagpole(0, -760, Ground, 640, 690), Friend("🦜", 320, Pose.Fly, 1.4f)]),
        new("There's a red leaf on it! Emma skates home to …", "Canada", "Kenya, Brazil", "In Canada the lakes freeze. Get up, Fox!", new(Place.Snow, Mood.Night | Mood.Snow), done =>
        [
            Oval(-130, -370, 1500, 150, "#E6F8FF", "#A6DBF5"),
            done ? AsOne(Posted(-420, Pose.Fall, 1.3f, Ground), Visitor(4, 260, Pose.Skate, 1.3f)) : AsOne(Flagpole(1, -760, Ground, 640, 690), Visitor(4, 280, Pose.Skate, 1.35f)),
        ]),
        new("Black, red and green! Amina and the giraffe are from …", "Kenya", "Canada, Brazil", "In Kenya the sun goes to bed early.", new(Place.Meadow), done =>
        [
            Camps.Kenya.Land(1.4f, 0, 60, isEvening: true),
            done ? AsOne(Pic("sleeping sun", 784, 130, 660).Floating(), Amina.Friend(-560, Pose.Sleep, 1.2f).At(-560, -345), Pic("giraffe sleeps", 300, -110, 700))
                : AsOne(Flagpole(4, -340, Ground, 560, 660), Amina.Friend(-600, Pose.Point, 1.3f).At(-600, -345), Friend("🦒", 420, Pose.Stand, 1.25f)),
        ])).WithAmina();

    public Node V7()
    {
        // Has to be a const, because it is the default of y in Child.
        const float feet = -230;
        (string Line, string Answer)[] asked =
        [
            ("Where are you from, Ana?", "Brazil"), ("What language do you speak, Ana?", "Portuguese"),
            ("Omar can see the Nile from his bed.", "Egypt"), ("Omar writes from right to left.", "Arabic"),
            ("Priya, where's your home?", "India"), ("What language do they speak at your school, Priya?", "Hindi"),
            ("Juma can see zebras from the bus.", "Kenya"), ("He teaches us to say \"jambo\".", "Swahili"),
            ("Emma's mittens have a leaf on them.", "Canada"), ("Emma says \"merci\" for \"thank you\".", "French"),
            ("Luis has brought tacos for everybody.", "Mexico"), ("His song begins with \"Hola, hola!\"", "Spanish"),
        ];
        // Countries first, then languages, six of each, which is also the group = 6 for FewCards.
        // Without Order the languages would stand as the questions ask for them, Portuguese,
        // Arabic, Hindi, and the next answer would be easy to guess. The answers above must match
        // these words letter for letter.
        string[][] groups = [[.. countries.Select(c => c.Name)], [.. visitors.Select(v => v.Language).Order()]];
        // Each at home, with something that the lines tell.
        Node Child(int who, Pose pose, float x = -500, float size = 1.35f, float y = feet) => Visitor(who, x, pose, size, y);
        // Home n belongs to visitor n, because the two are joined by position below. The number
        // given to Child has to be that position as well: the river is at index 2 and has
        // Child(2), Priya. The lines above go through the children in the same order, two for
        // each.
        Node[] homes =
        [
            View(new(Place.Jungle, Mood.Evening), 1.5f, 0, 60, Friend("🦜", 250, Pose.Stand, 1.5f, feet), Child(0, Pose.Kick)),
            View(new(Place.Desert, Mood.Evening), 1.4f, 0, 60, Oval(330, -150, 1500, 330, "#7CCBF8", "#3F9FE2"), Pic("⛵", 260, 60, 520), Child(1, Pose.Write)),
            View(new(Place.River), 1.6f, 0, 100, Friend("🐘", 230, Pose.Stand, 1.4f, feet), Child(2, Pose.Bow)),
            Camps.Kenya.InTheEvening(1.5f, 0, 130, Child(3, Pose.Wave, -420, 1.1f, -90), Pic("🚌", -420, -60, 820), Friend("🦓", 260, Pose.Stand, 1.3f, feet)),
            View(new(Place.Snow, Mood.Night | Mood.Snow), 1.4f, 0, 60, Cord("#FFF3D6", 9, new(-1000, 250), new(1000, 290)), Pic("🧤", 230, 70, 520).Floating(), Pic("🍁", 230, 40, 220).Floating(), Child(4, Pose.Cheer)),
            View(new(Place.Market, Mood.Night), 1.4f, 0, 60, Table(200, feet, 620, 250, "#F2545E"), Pic("🌮", 60, 50, 280), Pic("🌮", 340, 50, 280), Child(5, Pose.PlayTheGuitar, -500, 1.05f)),
        ];
        Node Blank(float x) => Group("blank", x, 0, 360, 104,
            Flat("empty", 0, 0, 350, 100, "#FFE9A8", 30),
            Later(Flat("filled", 0, 0, 350, 100, "#DFF5D3", 30)),
            Later("light", Group("", 0, 0, 370, 120, new Shape { Color = Color.Clear, Radius = 36, Border = 12, BorderColor = Color.Yellow })),
            Named("txt", Text("", 60, 0, 0, 340, weight: 800)));
        // Gives one card for each word in the order of the list and places none of them, so they
        // all start from the same point.
        Node Six(string[] words) => Group("cards", 0, 0, 0, 0, words.Select(word =>
        {
            var card = WordCard(word, 360, 140);
            // The label lies two levels down in the card. A smaller letter has to do for the
            // longest word, and it is set here for these cards alone.
            card["face"]["text"].Get<Label>()!.FontSize = 58;
            return card;
        }));
        // Built once and kept, because the same nodes are used twice: one by one in cardTransList,
        // and as two groups under btn. If they were built again, the part would hold cards that
        // aren't in the scene.
        Node[] both = [.. groups.Select(Six)];
        // cards and cardTransList come from the same lists in the same order, so an index means
        // the same word in both: Kenya is 4, and Swahili, last of the sorted languages, is 11.
        var part = new C12_L01_V7
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            cards = [.. groups.SelectMany(g => g).Select(word => new Card { _identifier = word, _description = word })],
            cardTransList = [.. both.SelectMany(group => group.Children)],
            obj = [.. visitors.Zip(homes, (child, home) =>
            {
                // The greeting is taken from visitors, so it fits the child as long as the homes
                // keep their order.
                home.Add(Says(child.Hello, -60, 370, 420));
                // Ana's home is seen at the start, the others wait in Later. The == compares the
                // tuples field by field, so a row equal to the first would count as the first,
                // too.
                return child == visitors[0] ? home : Later(home);
            })],
        };
        // Paper, sentence and cards come after the homes and so stay visible over them. The gap
        // for the country stands before the one for the language, as in each pair of questions.
        return On(Place.Room, Scene(part,
        [
            new FewCards { others = [0, 1, 3], group = 6, first = new(730, 250), next = new(0, -175) },
            .. part.obj,
            Panel("paper", 0, -296, 1500, 126, "#FFFDF5"),
            Named("txt",
                Group("", 0, -296, 0, 0,
                    Text("I'm from", 60, -600, 0, 280, weight: 800),
                    Blank(-280),
                    Text("I speak", 60, 80, 0, 260, weight: 800),
                    Blank(390))),
            Named("btn", AsOne(both)),
        ]));
    }
}
