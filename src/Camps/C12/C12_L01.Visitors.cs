using static Kestova.Engine.Make;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Six children come to visit, and tell where they live and what they speak.
public sealed partial class C12_L01
{
    static readonly (string Name, string Face, string Voice, string Hello, int Country, string Language)[] visitors =
    [
        ("Ana", "👧🏼", "mei", "Olá!", 0, "Portuguese"),
        ("Omar", "🧒🏽", "jun", "Salam!", 2, "Arabic"),
        ("Priya", "👧🏾", "pip", "Namaste!", 3, "Hindi"),
        ("Juma", "👦🏿", "jun", "Jambo!", 4, "Swahili"),
        ("Emma", "👧🏻‍🦰", "rabbit", "Bonjour!", 1, "French"),
        ("Luis", "👦🏽", "jun", "¡Hola!", 5, "Spanish"),
    ];

    static readonly Color[] shirts = ["#FFD23F", "#F2F5FA", "#FF7A2F", "#E5484D", "#5AB0FF", "#57C568"];

    static Node Visitor(int who, float x, Pose pose, float size, float y = Ground, Sprite? holds = null)
    {
        var child = Friend(visitors[who].Face, x, pose, size, y, holds).Dressed(shirt: shirts[who]);
        return visitors[who].Name == "Luis" ? WithHat(child) : child;
    }

    /// <summary>It is wider than whoever wears it.</summary>
    static Node WithHat(Node who) => who.Behind(Pic(Sombrero, 0, 0, 0), -.5f, 1.75f);

    public Node V5()
    {
        // Whoever has the right flag leaves the airport with it, and with somebody from home.
        (int Who, string Line, string Right, Place Place, Node Comes)[] arrivals =
        [
            (3, "Jambo! I'm from Kenya. Which flag is mine?", "Thank you! Now I feel at home.", Place.Street, Friend("🦒", 430, Pose.Cheer, 1.5f, -400)),
            (0, "Olá! I'm from Brazil, and I've lost my flag.", "There it is, green and yellow!", Place.Park, Friend("🦜", 430, Pose.Cheer, 1.5f, -390)),
            (2, "Namaste! Where am I from? From India!", "You know my country!", Place.Garden, Friend("🐘", 430, Pose.Cheer, 1.5f, -400)),
            (4, "Bonjour! I'm from Canada. Look for the leaf!", "Merci! That's French.", Place.Beach, AsOne(Oval(430, -370, 760, 110, "#9AD2F2"), Pic("⛄", 430, -60, 720).Grows(.8f, .6f, 2), Pic("☀️", 740, 360, 260).Floating())),
            (5, "Hola! I've come from Mexico with a big hat.", "My hat is bigger than my bag.", Place.Market, Pic("🧳", 400, -290, 230)),
            (1, "Hello! I'm from Egypt, and my camel is still on the plane.", "Now please help me with the camel.", Place.Station, Friend("🐪", 430, Pose.Sit, 1.6f, -400)),
        ];
        Vector2[] places = [new(170, 190), new(490, 20), new(800, 170)];
        var quiz = AskOnPages(Place.Airport, "mei", [.. arrivals.Select((a, turn) =>
        {
            var home = visitors[a.Who].Country;
            int[] flags = [home, (home + 2) % 6, (home + 3) % 6];
            return new QuestionPage(a.Line, countries[home].Name, View(new(Place.Airport, turn % 3 == 2 ? Mood.Evening : Mood.Day), 1.1f + turn % 3 * .2f, 0, 30,
            [
                Pic("🧳", -130, -230, 280),
                .. flags.Select((country, i) =>
                {
                    var at = places[(i + turn) % 3];
                    Node Balloon() => Group("balloon", at.X, at.Y, 0, 0, Balloons.Full(colours[country], 0, 0, 370), Pic(countries[country].Flag, 0, 40, 215).Floating());
                    Node Child(Pose pose) => Visitor(a.Who, -450, pose, a.Who == 5 ? 1.1f : 1.3f, -440);
                    // It lifts its child a little.
                    return country == home
                        ? Spot(countries[country].Name, at.X, at.Y, 320, 400, AsOne(Balloon(), Child(Pose.Wave)), View(a.Place, 1.5f, Mood.Day, a.Comes, Visitor(a.Who, -420, a.Who == 1 ? Pose.Beg : Pose.PointUp, a.Who == 5 ? 1.25f : 1.35f, -420),
                            Group("balloon", a.Who == 5 ? 40 : -60, 250, 0, 0, Balloons.Full(colours[country], 0, 0, 430), Pic(countries[country].Flag, 0, 46, 250).Floating()).Bobs(0, 30, .3f)))
                        : Spot(countries[country].Name, at.X, at.Y, 320, 400, Balloon());
                }),
            ]), a.Right).CoveredByItsAnswer();
        })]);
        var part = quiz.Get<CardQuizPart>()!;
        foreach (var (problem, a) in part.problems.Zip(arrivals))
        {
            problem._questionAudio = Spoken(a.Line, visitors[a.Who].Voice);
            foreach (var card in part.cards.Where(c => c._rightdescription == a.Right)) card._rightaudio = Spoken(a.Right, visitors[a.Who].Voice);
        }
        return quiz.After(([("pip", "Welcome, everybody! Where are you from?")],
            View(new(Place.Airport), 1.2f, 0, 20,
            [
                .. SideBySide(6, 262).Select((x, i) => Visitor(i, x + 120, Pose.Wave, i == 5 ? .7f : .82f, -330)),
                Friend("pip", -800, Pose.Cheer, .95f, -400),
            ])));
    }

    // The visitors show how they live, and Fox tries it.
    public Node V6() => MissingWords.Ask(new NamedHere(), Place.Classroom,
        new("\"Olá!\" \"Namaste!\" Everybody speaks another …", "language", "country, greeting", "And Fox speaks one and a half languages!", new(Place.Classroom), done => done
            ? [Friend("fox", -560, Pose.Shout, 1.2f).FacingRight(), Says("Hola! Hello! 你", 40, 290, 680), Visitor(0, -40, Pose.Laugh, 1), Visitor(2, 350, Pose.Laugh, 1)]
            : [Visitor(0, -600, Pose.Wave, 1.15f), Visitor(2, 240, Pose.Bow, 1.15f), Says("Olá!", -330, 330, 330), Says("Namaste!", 380, 270, 440)]),
        new("Luis has built a castle, and there's the flag of his …", "country", "language, greeting", "Now the crab thinks that it's her country.", new(Place.Beach), done =>
        [
            Pic("🏰", -60, -90, 520), Pic("🇲🇽", -60, 210, 200).Floating(),
            done ? AsOne(Friend("🦀", -60, Pose.Cheer, .75f, 60).Floating(), Visitor(5, -680, Pose.Head, .95f).Feels(Feeling.Surprised)) : AsOne(Visitor(5, -680, Pose.Cheer, .95f), Pic("🦀", 400, -260, 220)),
        ]),
        new("\"Jambo!\" says Juma, and he waves. What a friendly …", "greeting", "language, country", "A greeting costs nothing, and Mei has a new friend.", new(Place.SchoolYard), done => done
            ? [Together(visitors[3].Face, Pose.ShakeHands, "mei", -130, 1.25f), Pic("❤️", -130, 370, 190).Floating().Comes(.3f)]
            : [Visitor(3, -520, Pose.Wave, 1.2f), Says("Jambo!", -170, 330, 400), Friend("mei", 320, Pose.Stand, 1.15f)]),
        new("Green, with a blue ball full of stars! The parrot flies home to …", "Brazil", "Canada, Kenya", "Brazil has the loudest parrots. Poor Fox!", new(Place.Jungle), done => done
            ? [Friend("fox", -130, Pose.Ears, 1.25f).Feels(Feeling.Worried), .. new[] { (-720f, 20f), (-440, -330), (190, -330), (380, 0) }.Select((at, i) => Friend("🦜", at.Item1, Pose.Sing, .75f, at.Item2).Floating().Bobs(0, 30, .1f + i * .15f))]
            : [Pic("🇧🇷", -330, 60, 700).Floating(), Friend("🦜", 320, Pose.Stand, 1.4f)]),
        new("There's a red leaf on it! Emma skates home to …", "Canada", "Kenya, Brazil", "In Canada the lakes freeze. Get up, Fox!", new(Place.Snow), done =>
        [
            Oval(-130, -370, 1500, 150, "#E6F8FF", "#A6DBF5"),
            done ? AsOne(Friend("fox", -420, Pose.Fall, 1.15f), Visitor(4, 220, Pose.Skate, 1.15f)) : AsOne(Pic("🇨🇦", -380, 60, 680).Floating(), Visitor(4, 280, Pose.Skate, 1.15f)),
        ]),
        new("Black, red and green! Amina and the giraffe are from …", "Kenya", "Canada, Brazil", "In Kenya the sun goes to bed early.", new(Place.Meadow), done =>
        [
            Camps.Kenya.Land(1.3f, 0, 30),
            done ? AsOne(Box(0, -115, 2000, 1200, 0, "#3A2A7A60"), Pic("sleeping sun", -130, 140, 360).Floating(), Amina.Friend(-560, Pose.Sleep, 1.05f).At(-560, -345), Pic("giraffe sleeps", 280, -130, 560))
                : AsOne(Pic("🇰🇪", -220, 130, 560).Floating(), Amina.Friend(-640, Pose.Point, 1.15f).At(-640, -345), Friend("🦒", 330, Pose.Stand, 1.2f)),
        ])).WithAmina();

    public Node V7()
    {
        const float feet = -90;
        (string Line, string Answer)[] asked =
        [
            ("Where are you from, Ana?", "Brazil"), ("What language do you speak, Ana?", "Portuguese"),
            ("Omar can see the Nile from his bed.", "Egypt"), ("Omar writes from right to left.", "Arabic"),
            ("Priya, where's your home?", "India"), ("What language do they speak at your school, Priya?", "Hindi"),
            ("Juma can see zebras from the bus.", "Kenya"), ("He teaches us to say \"jambo\".", "Swahili"),
            ("Emma's mittens have a leaf on them.", "Canada"), ("Emma says \"merci\" for \"thank you\".", "French"),
            ("Luis has brought tacos for everybody.", "Mexico"), ("His song begins with \"Hola, hola!\"", "Spanish"),
        ];
        string[][] groups = [[.. countries.Select(c => c.Name)], [.. visitors.Select(v => v.Language).Order()]];
        static Node Home(Place place, float zoom, Mood hour = Mood.Day) => View(place, zoom, hour);
        // Each at home, with something that the lines tell.
        (Node Page, Pose Pose, Node[] With)[] homes =
        [
            (Home(Place.Jungle, 1.4f), Pose.Kick, [Friend("🦜", 560, Pose.Stand, .9f, feet)]),
            (Home(Place.Desert, 1.3f), Pose.Write, [Oval(500, 0, 900, 150, "#7CCBF8", "#3F9FE2"), Pic("⛵", 560, 110, 300), Pic("pyramid", 860, 190, 380)]),
            (Home(Place.Garden, 1.5f), Pose.Bow, [Friend("🐘", 560, Pose.Stand, .95f, feet)]),
            (Camps.Kenya.View(1.3f, 0, 60), Pose.Wave, [Pic("🚌", 250, 130, 460), Friend("🦓", 690, Pose.Stand, .8f, feet)]),
            (Home(Place.Snow, 1.3f, Mood.Snow), Pose.Cheer, [Pic("🧤", 560, 130, 400).Floating(), Pic("🍁", 560, 110, 170).Floating()]),
            (Home(Place.Market, 1.2f), Pose.PlayTheGuitar, [Table(560, feet, 620, 180), Pic("🌮", 400, 160, 180), Pic("🌮", 560, 160, 180), Pic("🌮", 720, 160, 180)]),
        ];
        Node Blank(float x) => Group("blank", x, 0, 360, 104,
            Flat("empty", 0, 0, 350, 100, "#FFE9A8", 30),
            Later(Flat("filled", 0, 0, 350, 100, "#DFF5D3", 30)),
            Later("light", Group("", 0, 0, 370, 120, new Shape { Color = Color.Clear, Radius = 36, Border = 12, BorderColor = Color.Yellow })),
            Named("txt", Text("", 60, 0, 0, 340, weight: 800)));
        Node Six(string[] words) => Group("cards", 0, 0, 0, 0, words.Select(word =>
        {
            var card = WordCard(word, 360, 140);
            card["face"]["text"].Get<Label>()!.FontSize = 58;
            return card;
        }));
        Node[] both = [.. groups.Select(Six)];
        var part = new C12_L01_V7
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            cards = [.. groups.SelectMany(g => g).Select(word => new Card { _identifier = word, _description = word })],
            cardTransList = [.. both.SelectMany(group => group.Children)],
            obj = [.. visitors.Zip(homes, (v, home) => (v, home)).Select((at, i) =>
            {
                var page = at.home.Page;
                page.Add(AsOne(at.home.With).At(-260, -120));
                page.Add(Visitor(i, -560, at.home.Pose, i == 5 ? 1.1f : 1.25f, feet - 130));
                page.Add(Says(at.v.Hello, -60, 370, 420));
                return i == 0 ? page : Later(page);
            })],
        };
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
