using System.Runtime.CompilerServices;
using static Kestova.Camps.PhotoCards;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A balloon brings a greeting from Kenya. The friends answer, and the whole world writes back.</summary>
public sealed class C12_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello, world!", "🌍");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Hills,
        Place.SchoolYard,
        Place.Classroom,
        Place.Airport,
        Place.Classroom,
        Place.Room,
        Place.Desert,
        Place.Sea,
    ];

    public override string[] Hosts => ["pip", "pip", "mei", "owl", "pip", "owl", "mei", "fox", "pip"];

    public override Word[] Words =>
    [
        new("country", Country),
        new("language", Language),
        new("Brazil", "🇧🇷"),
        new("Canada", "🇨🇦"),
        new("Egypt", "🇪🇬"),
        new("India", "🇮🇳"),
        new("Kenya", "🇰🇪"),
        new("Mexico", "🇲🇽"),
        new("greeting", Doing("mei", Pose.Wave)),
    ];

    public override Phrase[] Phrases => ["Where are you from?", "I'm from Kenya.", "What language do they speak in Brazil?", "They speak Portuguese."];

    public override Phrase[] Tale => ["A balloon with a greeting lands in the garden.", "Pip and Mei send one back, and soon answers come from everywhere."];

    const string Country = "bright country",
    Language = "speaking letters",
    Greeting = "greeting card",
    Kenya = "Kenya on its map",
    Blue = "blue balloon",
        Cacti = "many cactuses", Sombrero = "big straw hat";

    static readonly (string Name, Sprite Flag)[] countries =
    [
        ("Brazil", PictureOf("Brazil")),
        ("Canada", PictureOf("Canada")),
        ("Egypt", PictureOf("Egypt")),
        ("India", PictureOf("India")),
        ("Kenya", PictureOf("Kenya")),
        ("Mexico", PictureOf("Mexico")),
    ];

    static readonly Color[] colours = [Color.Red, Color.Blue, Color.Green, Color.Orange, Color.Purple, Color.Yellow];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Country, () =>
        [
            Pill("sea", 0, 0, 590, 590, "#8FCDF5"),
            MapOf(0, 0, 330, "South America", "Brazil"),
        ]);
        Sprite.Paint(Kenya, () =>
        [
            Flat("sea", 0, 0, 590, 590, "#8FCDF5", 60),
            MapOf(0, 0, 500, "Africa", "Kenya"),
            Pic("📍", 158, 48, 110),
        ]);
        Sprite.Paint(Language, () =>
        [
            Pic("🗣️", -90, -40, 430),
            Text("A", 170, 190, 170, 200, color: Color.Red, weight: 800),
            Text("你", 150, 240, -10, 200, color: Color.Blue, weight: 800),
            Text("B", 170, 180, -180, 200, color: Color.Green.Darker(.2f), weight: 800),
        ]);
        Sprite.Paint(Greeting, () =>
        [
            Flat("card", 0, 0, 590, 400, "#FFFDF5", 30).With(new Shape { Color = Color.Clear, Radius = 30, Border = 12, BorderColor = Color.Orange }),
            Pic("🇰🇪", -150, 20, 230),
            Text("Amina", 96, 130, 30, 300, weight: 800),
        ]);
        Sprite.Paint(Sombrero, () =>
        [
            Oval(0, -110, 590, 190, "#FFD56A", "#E0A030"),
            Flat("crown", 0, 20, 250, 300, "#FFDF85", 120),
            Flat("band", 0, -80, 262, 60, Color.Red, 24),
        ]);
        Sprite.Paint(Blue, 512, () => Balloons.Full(Color.Blue, 0, 30, 440));
        Sprite.Paint(Cacti, () =>
        [
            Pic("🌵", -190, 100, 260),
            Pic("🌵", 190, 110, 250),
            Pic("🌵", 0, 40, 330),
            Pic("🌮", 0, -190, 280),
        ]);
        // It grows from the left to the right in the pictures, and from the foot to the nose.
        for (var parts = 0; parts <= 8; parts++)
        {
            var done = parts;
            Sprite.Paint($"greeting rocket {done}", 700, () => Rocket(done));
        }
    }

    /// <summary>A flag on its balloon, with the country's name.</summary>
    static Node Answer(int i, float x, float y, float size = 230) => Group("answer", x, y, 0, 0,
        Balloons.Full(colours[i % 6], 0, 0, size),
        Pic(countries[i % 6].Flag, 0, size * .1f, size * .55f),
        Pill("name", 0, -size * .72f, size * 1.05f, size * .28f, Color.White, Text(countries[i % 6].Name, size * .2f, 0, 0, size, weight: 800)));

    public Node V1() => Story(
        ([("pip surprised", "Look! A balloon is coming down!")],
            Page(Place.Garden,
                Pic("🎈", 330, 480, 330).Moves(330, 90, .2f, 2.4f),
                Pic(Greeting, 330, 260, 190).Moves(330, -130, .2f, 2.4f),
                Friend("pip", -280, Pose.PointUp, 1.35f).Looks(8, 8))),
        ([("bear surprised", "It has landed on my head!")],
            Page(Place.Garden,
                Friend("bear", 60, Pose.Head, 1, wears: "🎈").Looks(0, 8),
                Pic(Greeting, 430, -20, 240),
                Friend("pip", -560, Pose.Laugh, 1.1f))),
        ([("mei happy", "\"Hello from Kenya!\" It's a greeting!")],
            Page(Place.Garden,
                Friend("mei", -420, Pose.SitOnTheGround, 1.35f).FacingRight(),
                Pic(Greeting, 260, 30, 760).Grows(1.06f, .4f, .4f).Grows(1, .9f, .4f))),
        ([("fox hungry", "Kenya? Is that a kind of cake?")],
            Page(Place.Garden,
                Friend("fox", -160, Pose.Eat, 1.45f, holds: Greeting),
                Pic("🍰", 330, 330, 240).Comes(.8f),
                Friend("mei", 600, Pose.Shoulders, 1.15f).Feels(Feeling.Surprised))),
        ([("owl", "No, Fox. Kenya is a country in Africa.")],
            Page(Place.Garden,
                Friend("owl", -480, Pose.Point, 1.3f),
                Pic(Kenya, 300, 40, 760).Comes(.3f))),
        ([("pip", "Let's send a greeting back!")],
            Page(Place.Garden,
                Friend("pip", -260, Pose.Write, 1.4f),
                Pic(Blue, 420, 130, 480),
                Pic("✉️", 420, -210, 230))),
        ([("jun effort", "Fly, balloon, all over the world!")],
            Page(Place.Garden,
                Friend("jun", -480, Pose.PointUp, 1.25f),
                Pic(Blue, -200, 60, 330).Moves(60, 260, .4f, 2),
                Pic("✉️", -200, -130, 150).Moves(60, 70, .4f, 2),
                Friend("fox", 560, Pose.Clap, 1.2f))),
        ([("fox scared", "Help! I'm not a letter!")],
            Page(Place.Garden,
                Pic(Blue, 330, 300, 360).Moves(350, 330, .3f, 1).Moves(330, 300, 1.4f, 1),
                Friend("fox", 120, Pose.Cheer, .85f, -90).Moves(140, -60, .3f, 1).Moves(120, -90, 1.4f, 1),
                Friend("bear", 60, Pose.PointUp, .9f, -470).Feels(Feeling.Effort),
                Friend("jun", -520, Pose.Head, 1.15f).Feels(Feeling.Surprised))),
        ([("mouse surprised", "Good morning! Who has painted the sky?")],
            Page(Place.Garden,
            [
                .. InRows(12, 6, 300, 210, 20, 330).Select((at, i) => Balloons.Full(
                    colours[(i + i / 6) % 6],
                    at.X + i / 6 * 70, at.Y + i % 2 * 40, 130)
                    .Moves(at.X + i / 6 * 70 - 40, at.Y - 30, i % 4 * .2f, 3)),
                Friend("mouse", -60, Pose.WakeUp, 1.7f).Looks(0, 8),
            ])),
        ([("mei proud", "Brazil, Canada, Egypt, India, Mexico!")],
            Page(Place.Garden,
            [
                .. new[] { 0, 1, 2, 3, 5 }.Zip(SideBySide(5, 290), (i, x) => Answer(i, x + 210, 220, 240).Comes(.2f + (x + 580) / 900)),
                Friend("mei", -720, Pose.PointUp, 1.1f),
            ])),
        ([("pip happy", "The whole world has answered us!")],
            Page(Place.Garden,
            [
                Answer(4, -700, 290, 200),
                Answer(1, 770, 300, 190),
                Friend("pip", -60, Pose.Cheer, 1.4f),
                Friend("jun", -420, Pose.Jump, 1.1f),
                Friend("fox", 330, Pose.Dance, 1.15f),
            ])),
        ([("bear worried", "Then we must write fifty letters."), ("parrot", "Olá! Where's my room?")],
            Page(Place.Garden,
                Friend("bear", -420, Pose.Write, 1.3f),
                Pic("✉️", -60, -290, 190),
                Pic("✉️", 40, -230, 190),
                Pic("✉️", -20, -170, 190),
                Answer(0, 420, -20, 330),
                Friend("🦜", 420, Pose.Stand, .8f, 130).Comes(1.6f))));

    /// <summary>So many pieces of it are ready.</summary>
    static Node Rocket(int done)
    {
        Node[] pieces =
        [
            Cut("M -105 0 Q -90 -190 0 -260 Q 90 -190 105 0 Z", 14, Color.Red).At(0, 160),
            Pill("window", 0, 80, 130, 130, "#BFE6FF", Pic("🇪🇬", 0, 0, 90)),
            Cut("M 0 0 L -140 190 L 0 150 Z", 14, Color.Green).At(-100, -40),
            Flat("door", 0, -110, 110, 170, Color.Orange, 50).With(Pic("🇮🇳", 0, 10, 80)),
            Group("seat", -150, 80, 0, 0, Pic("🪑", 0, 0, 190), Pic("🌮", 10, 10, 100)),
            Pic("🦜", 130, 120, 190),
            Pic("📦", 150, -190, 170),
            Flat("sign", 0, 10, 250, 70, Color.White, 20).With(Text("Welcome", 50, 0, 0, 240, color: Color.Red, weight: 800)),
        ];
        return Group("", 0, 0, 700, 900,
        [
            Flat("body", 0, -40, 210, 400, "#F4F8FF", 50),
            Flat("foot", 0, -250, 150, 40, "#96A5C6", 12),
            .. pieces.Take(done),
        ]);
    }

    public Node V2()
    {
        Sprite[] things = ["🦜", "🍁", "🐪", "🐅", "🦒", "🌮"];
        // A high sheet, so that small hands hit the lines.
        Node Sheet(params IEnumerable<IPiece?> with) => Group("sheet", 0, -50, 2200, 1500, with);
        var wrong = WrongSign(90);
        var part = new C12_L01_V2
        {
            row = 2,
            column = 3,
            problems = [.. countries.Select(c => c.Name)],
            obj = [.. countries.Zip(things, (c, thing) => Later(Group(c.Name, 0, 0, 0, 0, Pic(c.Flag, -95, 0, 200), Pic(thing, 105, 0, 180))))],
            m_inputField = Later(new Node("line")
            {
                With =
                {
                    new Node("paper") { With = { new Shape { Radius = 34, Shadow = 8 } } }.Fill(8),
                    new Node("word") { With = { new InputField { FontSize = 74, Limit = 10 } } }.Fill(26),
                },
            }),
            m_btn = Later(new Node("send")
            {
                With =
                {
                    new Button(),
                    new C_Btn_Submit { x_Obj = wrong },
                    Pill("back", 0, 0, 190, 84, Color.Green, Pic("✔️", 0, 0, 54)),
                    wrong,
                },
            }),
        };
        part.s_parent = Sheet();
        return On(Place.Hills, Scene(part, Sheet(part.obj), part.s_parent, part.m_inputField, part.m_btn));
    }

    static (string, Sprite?)[] Flags => [.. countries.Select(c => (c.Name, (Sprite?)c.Flag))];

    public Node V3()
    {
        (Node Seen, string Line, string Answer, string More)[] letters =
        [
            (Page(Place.Kitchen, Pic("🪟", 160, 60, 800), Pic("🦒", 160, 20, 560), Pic("🌷", 160, -260, 260)),
                "A giraffe eats our flowers at breakfast.", "Kenya", "We live in East Africa."),
            (Page(Place.Jungle, Pic("🦜", 0, 20, 640)),
                "The biggest rainforest begins behind our town.", "Brazil", "It's the biggest country in South America."),
            (Page(Place.Snow, Friend("rabbit", -120, Pose.Skate, 1.5f), Pic("🍁", 520, 200, 330)),
                "In winter I skate to school on the river.", "Canada", "There's a red leaf on our flag."),
            (Page(Place.Desert, Pic("pyramid", -420, 0, 640), Pic("🐪", 360, -120, 620)),
                "My uncle gives camel rides at the pyramids.", "Egypt", "Our river is called the Nile."),
            (Page(Place.Jungle, Pic("🐅", 0, -120, 720), Pic("🌾", -560, -220, 400), Pic("🌾", 520, -220, 400)),
                "Tigers live here, and they like mangoes less than I do.", "India", "Our flag has a wheel in the middle."),
            (Page(Place.Desert, Pic(Cacti, 0, 0, 900)),
                "We eat tacos, and we have more cactuses than chairs.", "Mexico", "An eagle sits on a cactus on our flag."),
        ];
        var part = new C12_L01_V3 { obj = Photos(letters.Select(l => l.Seen), width: 780) };
        var cards = part.Row(Flags, [.. letters.Select(l => (l.Line, l.Answer, "That's where it comes from!"))]);
        foreach (var (problem, letter) in part.problems.Zip(letters)) (problem._extraQuestion, problem._extraAudio) = (letter.More, Spoken(letter.More));
        foreach (var card in part.cards) card._rightaudio = null;
        return On(Place.SchoolYard, Scene(part, [Host(Pose.Read), .. part.obj, .. cards]));
    }

    public Node V4()
    {
        (string Who, string Line, string Answer, string More)[] asked =
        [
            ("owl", "Fox has learnt the whole map in one night. Let's see!", "", ""),
            ("fox", "Canada is the hottest country in the world.", "no", "Brrr! Take three scarves with you, Fox."),
            ("fox", "Egypt is a country in Africa.", "yes", "Very good! Kenya is there, too."),
            ("fox", "I can walk from India to Mexico before lunch.", "no", "There's an ocean in the way. Can you swim that far?"),
            ("owl", "And what do you know about languages?", "", ""),
            ("fox", "What language do they speak in Brazil? They speak Portuguese.", "yes", "Bom dia, Fox! That means \"good morning\"."),
            ("fox", "In Egypt they speak Egg.", "no", "Ha, ha! They speak Arabic."),
            ("fox", "Children in Kenya learn Swahili and English.", "yes", "Many of them speak a third language at home."),
            ("fox", "In Mexico you can say hello in Spanish.", "yes", "Hola, amigo!"),
            ("fox", "Everybody in Canada speaks Fox.", "no", "They speak English and French, and some speak Rabbit."),
        ];
        Sprite[] seen = ["world map", PictureOf("Canada"), PictureOf("Egypt"), "🚶", PictureOf("language"), PictureOf("Brazil"), "🥚", PictureOf("Kenya"), PictureOf("Mexico"), "🦊"];
        var part = new C12_L01_V4
        {
            problems = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line, a.Who),
                _answer = a.Answer,
                _extraQuestion = a.More,
                _extraAudio = a.More == "" ? null : Spoken(a.More),
            })],
            cards = [new() { _identifier = "yes", _sprite = "👍" }, new() { _identifier = "no", _sprite = "👎" }],
            cardTransList = [CardNode("yes", 250, 230, 20, -225), CardNode("no", 250, 230, 320, -225)],
            obj = [Friend("fox", 760, Pose.Point, 1.05f), Later(Friend("fox", 760, Pose.Shout, 1.05f))],
        };
        return On(Place.Classroom, Scene(part,
        [
            Friend("owl", -640, Pose.Stand, 1.1f),
            Panel("board", 170, 180, 720, 430, "#FFFDF5",
                Group("seen", 0, 0, 0, 0,
                [
                    new TurnsWithQuestions(),
                    .. seen.Select((s, i) => i == 0 ? Pic(s, 0, 0, 400) : Later(Pic(s, 0, 0, 340))),
                ])),
            .. part.obj,
            .. part.cardTransList,
        ]));
    }

    static readonly (string Name, string Face, string Voice, string Hello, int Country, string Language)[] visitors =
    [
        ("Ana", "👧🏼", "mei", "Olá!", 0, "Portuguese"),
        ("Omar", "👦🏾", "jun", "Salam!", 2, "Arabic"),
        ("Priya", "👧🏾", "pip", "Namaste!", 3, "Hindi"),
        ("Juma", "👦🏿", "jun", "Jambo!", 4, "Swahili"),
        ("Emma", "👧🏽", "rabbit", "Bonjour!", 1, "French"),
        ("Luis", "👦🏽", "jun", "¡Hola!", 5, "Spanish"),
    ];

    static Node Visitor(int who, float x, Pose pose, float size) =>
        Friend(visitors[who].Face, x, pose, size, wears: visitors[who].Name == "Luis" ? (Sprite)Sombrero : null);

    public Node V5()
    {
        (int Who, string Line, string Right)[] arrivals =
        [
            (3, "Jambo! I'm from Kenya. Which flag is mine?", "Thank you! Now I feel at home."),
            (0, "Olá! I'm from Brazil, and I've lost my flag.", "There it is, green and yellow!"),
            (2, "Namaste! Where am I from? From India!", "You know my country!"),
            (4, "Bonjour! I'm from Canada. Look for the leaf!", "Merci! That's French."),
            (5, "Hola! I've come from Mexico with a big hat.", "My hat is bigger than my bag."),
            (1, "Hello! I'm from Egypt, and my camel is still on the plane.", "Now please help me with the camel."),
        ];
        var part = new CardQuizPart();
        var cards = part.Lays(Staging.Balloons, countries,
        [
            .. arrivals.Select(a => (a.Line, countries[visitors[a.Who].Country].Name, a.Right)),
        ]).ToArray();
        foreach (var (i, (who, line, right)) in arrivals.Index())
        {
            part.problems[i]._questionAudio = Spoken(line, visitors[who].Voice);
            part.cards.First(c => c._identifier == part.problems[i]._answer)._rightaudio = Spoken(right, visitors[who].Voice);
        }
        var arrival = On(Place.Airport, Scene(part,
        [
            Group("arrivals", 0, 0, 0, 0, [new TurnsWithQuestions(), .. arrivals.Select((a, i) =>
            {
                var guest = Group("guest", 0, 0, 0, 0, Visitor(a.Who, -730, Pose.Wave, 1.05f), Pic("🧳", -560, -290, 150));
                return i == 0 ? guest : Later(guest);
            })]),
            .. cards,
        ]));
        // Whoever has found a flag waves it.
        foreach (var (name, flag) in countries)
            part.Changes(name, new() { Does = arrival.Add(Later(Pic(flag, -525, 160, 190).Wobbles(12, .2f))), Stays = false });
        return arrival.After(([("pip", "Welcome, everybody! Where are you from?")],
            Page(Place.Airport,
            [
                Friend("pip", -700, Pose.Wave, 1.1f),
                .. SideBySide(6, 240).Select((x, i) => Visitor(i, x + 200, Pose.Wave, .85f)),
            ])));
    }

    public Node V6() => NameThem(
    [
        Taught("language", "I speak one and a half languages.", "Spanish is one, and Chinese is one, too."),
        Taught("country", "My country has a long river.", "Mexico is one. It has a flag and borders."),
        Taught("greeting", "A greeting costs nothing.", "You say it first, and you wave."),
        Taught("Brazil", "Brazil has the loudest parrots.", "Its flag is green with a blue ball full of stars."),
        Taught("Canada", "In Canada the lakes freeze.", "Its flag has a red leaf."),
        Taught("Kenya", "In Kenya the sun goes to bed early.", "Its flag is black, red and green, with white lines."),
    ], tells: true);

    public Node V7()
    {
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
        Node Blank(float x) => Group("blank", x, 0, 330, 100,
            Flat("empty", 0, 0, 320, 96, "#FFE9A8", 30),
            Later(Flat("filled", 0, 0, 320, 96, "#DFF5D3", 30)),
            Later("light", Group("", 0, 0, 340, 116, new Shape { Color = Color.Clear, Radius = 36, Border = 12, BorderColor = Color.Yellow })),
            Named("txt", Text("", 58, 0, 0, 310, weight: 800)));
        Node Group6(string[] words, float x) => Group("cards", x, -215, 0, 0,
        [
            .. words.Zip(InRows(6, 3, 232, 112), (word, at) =>
            {
                var card = CardNode(word, 222, 100, at.X, at.Y);
                card["face"]["text"].Get<Label>()!.FontSize = 40;
                return card;
            }),
            Later("mask", Group("", 0, 0, 712, 236, new Shape { Color = "#5B6CB8B0", Radius = 44 })),
        ]);
        Node[] both = [Group6(groups[0], -150), Group6(groups[1], 575)];
        var part = new C12_L01_V7
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            cards = [.. groups.SelectMany(g => g).Select(word => new Card { _identifier = word, _description = word })],
            cardTransList = [.. both.SelectMany(group => group.Children.Take(6))],
            obj = [.. visitors.Select((v, i) =>
            {
                var seen = Group(v.Name, 0, 0, 0, 0,
                    Visitor(i, -730, Pose.Wave, 1.1f),
                    Pic(countries[v.Country].Flag, 330, 330, 230),
                    Says(v.Hello, -180, 330, 480));
                return i == 0 ? seen : Later(seen);
            })],
        };
        return On(Place.Room, Scene(part,
        [
            .. part.obj,
            Panel("paper", 215, 75, 1440, 170, "#FFFDF5"),
            Named("txt",
                Group("", 215, 75, 0, 0,
                    Text("I'm from", 58, -585, 0, 260, weight: 800),
                    Blank(-295),
                    Text("I speak", 58, 20, 0, 260, weight: 800),
                    Blank(310))),
            Named("btn", AsOne(both)),
        ]));
    }

    public Node V8()
    {
        var part = new C12_L01_V8();
        (string Name, Sprite? Picture)[] cards = [.. Flags, ("greeting", PictureOf("greeting")), ("language", PictureOf("language"))];
        var row = part.Row(cards,
            ("Balloons are slow. Let's send our greeting by rocket!", "", ""),
            ("The nose is red like a maple leaf. Which country is it for?", "Canada", "Red as a maple leaf!"),
            ("This window is for the country of the pyramids and the Nile.", "Egypt", "Now the pyramids can look in."),
            ("Paint this wing for the runners who win the longest races.", "Kenya", "With this wing it's faster."),
            ("More people live there than anywhere else. They get a big door.", "India", "Come in, one after the other!"),
            ("The seats smell of tacos. Who are they for?", "Mexico", "Please don't eat the seats."),
            ("Where are you from, parrot? It says: \"From the Amazon!\"", "Brazil", "The parrot is our pilot."),
            ("\"Hello!\", \"Jambo!\" and \"Namaste!\" go into this box.", "greeting", "What a loud box!"),
            ("Now write \"Welcome\" on it. What must we choose first?", "language", "We've written it in all of them. Three, two, one, go!"));
        part.obj = [.. Enumerable.Range(0, 9).Select(done =>
        {
            var rocket = Pic($"greeting rocket {done}", 215, 165, 860);
            if (done == 8) rocket.With(Pic("🔥", 0, -330, 190)).Moves(215, 900, .8f, 2);
            return done == 0 ? rocket : Later(rocket);
        })];
        return Scene(part,
        [
            new Backdrop(Place.Desert, Mood.Evening),
            Friend("fox", -730, Pose.Hold, 1.1f, holds: "🛞"),
            .. part.obj,
            Named("rocket", AsOne(Flat("tower", 480, 150, 60, 560, "#96A5C6", 10), Flat("arm", 400, 250, 200, 36, "#96A5C6", 10))),
            .. row,
        ]);
    }

    public Node V9()
    {
        var part = new C12_L01_V9();
        return WithCounter(SentenceScenes.Gaps(part, Place.Sea, isLarge: false,
        [
            ("The most famous pyramids stand in [Egypt].", Page(Place.Desert, Pic("pyramid", -300, 40, 800), Pic("🐪", 500, -160, 480))),
            ("\"Good morning!\" is a friendly [greeting].", Page(Place.Garden, Friend("pip", -330, Pose.Wave, 1.6f), Pic("🦜", 420, 0, 520))),
            ("I'm [from] Kenya, and you?", Page(Place.Hills, Friend("👧🏿", -260, Pose.Wave, 1.6f), Pic("🇰🇪", 420, 60, 560))),
            ("The red leaf is the sign of [Canada].", Page(Place.Snow, Pic("🍁", 0, 0, 860))),
            ("Which [language] do they speak in Mexico?", Page(Place.Desert, Pic(Language, -260, 0, 800), Pic("🇲🇽", 540, 0, 440))),
            ("Most of the Amazon rainforest is in [Brazil].", Page(Place.Jungle, Pic("🦜", 0, 0, 760))),
            ("China is a very big [country].", Page(Place.Sea, MapOf(0, 0, 1050, "Asia", "China"))),
            ("\"Namaste\" is how we say hello in [India].", Page(Place.Garden, Friend("👧🏾", -400, Pose.Bow, 1.35f), Pic("🇮🇳", 540, 100, 480))),
            ("Tacos were first made in [Mexico].", Page(Place.Kitchen, Pic("🌮", 0, -40, 860))),
            ("On the way to school in [Kenya] we see zebras.", Page(Place.Hills, Pic("🚌", -420, -100, 700), Pic("🦓", 420, -140, 600))),
        ]), part, Grows.Ship).Ends("pip", "Ahoy, world! Here we come!");
    }
}
