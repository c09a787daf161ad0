using static Kestova.Camps.Houses;
using static Kestova.Camps.Snapshots;
using static Kestova.Camps.Traffic;

namespace Kestova.Camps;

/// <summary>Fox takes a taxi and a tram to the cinema, and Turtle goes on foot. Guess who sees the film.</summary>
public sealed class C6_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("By bus or on foot?", "🚇");

    public override Place[] Places =>
        [Place.Street, Place.Station, Place.SchoolYard, Place.Street, Place.River, Place.Bus, Place.Classroom, Place.Street];

    public override string[] Hosts => ["fox", "mei", "panda", "owl", "jun", "pip", "rabbit", "bear"];

    public override Word[] Words =>
    [
        new("underground", Underground),
        new("on foot", OnFoot),
        new("tram", Tram),
        new("ferry", Ferry),
    ];

    public override Phrase[] Phrases => ["How do you get to school?", ("I go by bus.", "🚌")];

    public override Phrase[] Tale => ["Fox takes a taxi, and Turtle goes on foot.", ("There is a traffic jam, and Turtle waves as she walks by.", "underground")];

    const string Driver = "🐶", Reporter = "👩🏻‍🦱", Mole = "🐹", Penguin = "🐧";

    static Node Film(Sprite picture) => Panel("screen", 0, 190, 1120, 560, "#FDFDFF", picture.Name == "" ? null : Big(picture, 0, 0, 470));

    static Node[] Seats => [.. SideBySide(7, 270).Select(x => Flat("seat", x, -400, 230, 210, "#B3405A", 50))];

    // The road is full from here to the river.
    static Node[] Stuck(float x = 0) =>
    [
        .. SideBySide(6, 330).Select((at, i) => Car(new Sprite[] { "🚙", "🚗", "🚚", "🚗", Bus, "🚙" }[i], at, 250, Ground + 110)),
        .. SideBySide(5, 400).Where(at => MathF.Abs(at - x) > 250).Select((at, i) => Car(new Sprite[] { "🚗", "🚙", Bus, "🚗", "🚚" }[i], at, 390)),
    ];

    public Node V1() => PagesWithCards.Of(
        new C6_L23_V1(),
        Page(new Backdrop(Place.Theatre, Mood.Night), Film("🎬"), Friend("fox", -260, Pose.Clap, .95f), TurtleAt(300, 380), new Confetti()),
        [("taxi", Taxi), ("tram", PictureOf("tram")), ("shoes", Shoes)],
        new([("fox", "The film begins at three!"), ("fox", "How do you get to the cinema, Turtle?")],
            Street([House(Cinema, 620, 560), Friend("fox", -420, Pose.Hold, 1.15f, holds: "⌚").FacingRight(), TurtleAt(120, 430)])),
        new(
            [(Turtle, "I go on foot.")],
            Street([
                TurtleAt(60, 560),
                .. SideBySide(4, 130).Select((x, i) => Pic(Shoes, 60 + x, Ground + 10, 120).Comes(.4f + i * .3f)),
                Friend("fox", -620, Pose.Stand).Feels(Feeling.Surprised),
            ])),
        new(
            [("fox", "On foot? That takes a week!"), ("fox", "I need something yellow.")],
            Street([TurtleAt(560, 360)]),
            "taxi",
            Friend("fox", -240, Pose.Laugh),
            [
                Car(Taxi, -200, 560).Moves(-1500, Ground + 190, .5f, 2.6f),
                Pic("🦊", -160, -60, 150).Moves(-1460, -60, .5f, 2.6f),
                Pic("💨", 160, -260, 150).Comes(.6f),
            ],
            ("fox", "Brmm! See you tomorrow, Turtle!")),
        new(
            [(Turtle, "Left foot … right foot …")],
            Page(Place.Hills,
            [
                .. Road(),
                Group("turtle",
                    460, Ground + 200, 0, 0,
                    Pic(Turtle, 0, 0, 560),
                    Pic("🐦", -20, 190, 130),
                    Pic("🐦", 110, 190, 130),
                    Pic("🎵", 230, 250, 90)).Moves(-160, Ground + 200, .2f, 7),
            ])),
        new([(Driver, "Oh no, a traffic jam!")],
            Street([.. Stuck(), Car(Taxi, 0, 520), Pic(Driver, -40, -70, 130), Pic("🦊", 90, -70, 120)])),
        new(
            [("fox", "Can you fly?"), (Driver, "No, but I can sing.")],
            Page(Place.Street,
                Panel("taxi", 0, -60, 1500, 900, "#FFC93C"),
                Panel("window", 0, 40, 1340, 620, "#CFEFFF"),
                Friend(Driver, -330, Pose.Drive, 1.1f, -300),
                Friend("fox", 330, Pose.Stand, 1.1f, -300).Feels(Feeling.Worried),
                Pic("🎶", -620, 220, 150).Comes(2),
                Flat("door", 0, -420, 1500, 260, "#F2A93B", 0))),
        new(
            [(Turtle, "Hello, Fox! Nice song.")],
            Street([
                .. Stuck(),
                Car(Taxi, 0, 520),
                Pic("🦊", 60, -70, 130),
                TurtleAt(700, 430, Ground - 40).Moves(-620, Ground + 120, .2f, 6),
                Pic("🎶", -180, 60, 130),
            ])),
        new(
            [("fox", "I want something on rails!")],
            Street([Car(Taxi, 620, 440)]),
            "tram",
            Friend("fox", -240, Pose.Jump),
            [
                Flat("rails", 0, Ground - 20, 1960, 16, "#5B6E91", 0),
                Pic(Tram, -160, -110, 560).Moves(130, -110, .6f, 1.6f),
                Pic("🦊", -160, -40, 120).Moves(130, -40, .6f, 1.6f),
            ],
            ("fox", "Ding, ding! And now it's stuck behind the taxi.")),
        new(
            [(Turtle, "One ticket and a big popcorn, please.")],
            Page(Place.Theatre,
                Flat("counter", 420, -210, 620, 300, "#B3405A", 30),
                Friend("👩🏻", 420, Pose.Hold, 1, -240, "🎫"),
                Flat("front", 420, -250, 660, 220, "#D9566F", 30),
                TurtleAt(-330, 520),
                Big("🍿", 140, -120, 240))),
        new(
            [("fox", "No bus moves, no car moves, no tram moves! What's left?")],
            Street([.. SideBySide(2, 1240).Select((x, i) => Car(i == 0 ? Tram : Bus, x, 440)), Pic("💦", 160, 130, 110)]),
            "shoes",
            Friend("fox", -180, Pose.Stand).Feels(Feeling.Tired),
            [Friend("fox", -180, Pose.Run).Moves(-860, Ground, .4f, 2), Pic("💨", 190, -250, 150).Comes(.5f), Pic("💨", 380, -200, 110).Comes(.8f)],
            ("fox", "On foot! Why not?")),
        new(
            [("fox", "Phew! Is it starting now?")],
            Page(new Backdrop(Place.Theatre, Mood.Night),
            [
                Panel("screen", 0, 190, 1120, 560, "#FDFDFF", Text("The End", 190, 0, 0, 1000, weight: 800)),
                .. Seats,
                Friend("fox", -1000, Pose.Run).Moves(-740, -330, .2f, 1).Does(Pose.Sit, 1.3f).Feels(Feeling.Surprised),
                TurtleAt(600, 330, -330),
            ])),
        new(
            [(Turtle, "It's a lovely film. It's about a slow fox!")],
            Page(new Backdrop(Place.Theatre, Mood.Night),
            [
                Film("🦊"),
                .. Seats,
                TurtleAt(660, 400, -330),
                Pic("💧", 510, -110, 70),
                Pic("🍿", 380, -250, 200),
                Friend("fox", -740, Pose.Sit, 1, -330).Feels(Feeling.Shy),
            ])))
        .Speaks(Turtle, with: "grandpa").Speaks(Driver, with: "jun");

    public Node V2() => TellAndAsk(
    [
        Taught("underground", "I go by underground, like a mole.", "Down the stairs, into the dark, next stop: the zoo!"),
        Taught("on foot", "On foot we can smell the bakery.", "I need no ticket. I need two shoes."),
        Taught("tram", "I go by tram. It says \"ding\", and the cars wait.", "It goes through the street on rails."),
        Taught("ferry", "The ferry carries cars over the water.", "My car sits in the middle of the sea, and it's dry!"),
        new("traffic jam", Jam, "In a traffic jam, every car is a snail.", "Nobody moves, and everybody hoots."),
    ], Telling.Photos).ToldOn(
        Page(Place.Cave, Friend(Mole, -150, Pose.Wave, .7f, wears: "builders-helmet"), Pic(Underground, 190, -130, 420)),
        Page(Place.Street, Friend("jun", -130, Pose.Walk, .8f), Pic(Turtle, 210, -230, 300), Pic("🥐", 250, 40, 150)),
        Page(Place.Street,
            Flat("rails", 0, Ground - 10, 1960, 16, "#5B6E91", 0), Pic(Tram, -70, -120, 430), Car("🚗", 270, 230),
            Pic("🔔", 190, 50, 130).Turns(20, .3f, .3f).Turns(-20, .7f, .3f)),
        Page(Place.Sea, Pic(Ferry, 400, -110, 520).Moves(60, -110, .1f, 1.6f)),
        Page(Place.Street, Car("🚙", -150, 240, Ground + 110), Car(Bus, 120, 260, Ground + 110), Car(Taxi, -80, 290), Car("🚗", 230, 290), Pic("🐌", -200, -300, 120)));

    static Node Asks(float x, Pose pose = Pose.Hold) => Friend(Reporter, x, pose, .88f, holds: "🎤");

    static Node Hops(Node who, int times)
    {
        var x = who.Position.X;
        for (var i = 0; i < times; i++) who.Moves(x -= 240, i % 2 == 0 ? Ground + 160 : Ground, .2f + i * .4f, .4f);
        return who;
    }

    public Node V3() => PagesWithCards.Of(
        new C6_L23_V3(),
        Page(Place.SchoolYard,
            Friend("bear", -600, Pose.Cheer),
            Friend("rabbit", -240, Pose.Cheer),
            Friend("mei", 120, Pose.Cheer),
            Asks(480, Pose.Wave),
            Friend("snail", 760, size: 1.3f),
            new Confetti()),
        [("bus", Bus), ("underground", PictureOf("underground")), ("ferry", PictureOf("ferry")), ("shoes", Shoes)],
        new(
            [("mei", "The reporter is here!"), (Reporter, "How do you get to school?")],
            Page(Place.SchoolYard,
                Friend("mei", -620, Pose.Wave),
                Asks(0).Feels(Feeling.Happy),
                Friend("bear", 460, Pose.Stand),
                Friend("rabbit", 760, Pose.Jump))),
        new(
            [("bear", "I go by bus. It stops for my breakfast.")],
            Page(Place.Street, Asks(640), Pic("🍯", 250, -270, 170)),
            "bus",
            Friend("bear", -240, Pose.Eat, .9f, holds: "🍞"),
            [Group("bus", -240, -90, 0, 0, Pic(Bus, 0, 0, 640), Pic("🐻", 40, 60, 150)).Turns(-9, .6f, .5f), Pic("💨", 260, -260, 130).Comes(.6f)],
            ("panda", "It goes down on one side. Bear is in!")),
        new(
            [("rabbit", "I hop. Ten hops, and I'm in my seat.")],
            Page(Place.SchoolYard,
                Asks(-640),
                Hops(Friend("rabbit", 760, Pose.Jump, 1.1f), 4))),
        new([(Mole, "Me? Down there, of course!")],
            Page(Place.Park, Asks(640), Pic("🕳️", -240, -340, 420)), "underground", Friend(Mole, -240, Pose.Point, .95f, wears: "builders-helmet"),
            [Big(Underground, -240, -60, 560), Pic(Mole, -60, -120, 130).Moves(-400, -120, .6f, 2)], (Mole, "Goodbye, sun!")),
        new(
            [(Penguin, "I live on the other side of the bay.")],
            Page(Place.Beach, Asks(640), Pic("🏠", -760, 80, 130)),
            "ferry",
            Friend(Penguin, -240, size: 1.25f),
            [Group("ferry", -60, -40, 0, 0, Pic(Ferry, 0, 0, 620), Pic(Penguin, -170, 100, 190)).Moves(-420, -40, .6f, 3)],
            ("panda", "He stands in front and feels like a captain.")),
        new(
            [("mei", "It isn't far, and my dog comes with me.")],
            Page(Place.Street, Asks(640)),
            "shoes",
            Group("mei", -280, 0, 0, 0, Friend("mei", 0, Pose.Stand), Pic("🐕", 230, -250, 230)),
            [Friend("mei", -280, Pose.Run).Walks(-700, .4f), Pic("🐕", -40, -250, 230).Moves(-460, -250, .4f, 1.6f)],
            ("mei", "Woof! We go on foot, six feet together.")),
        new(
            [("snail", "I'm on my way. Is it Monday?"), (Reporter, "It's Friday, Snail.")],
            Page(new Backdrop(Place.SchoolYard, Mood.Evening),
                Friend("snail", 330, size: 2.2f).Walks(230, .3f),
                Asks(-360, Pose.Kneel).Feels(Feeling.Friendly))))
        .Speaks(Reporter, with: "mum").Speaks(Mole, with: "mouse").Speaks(Penguin, with: "jun");

    static Node Ducks(float x) =>
        Group("ducks", x, -260, 0, 0, [Pic("🦆", -110, 40, 250), .. Enumerable.Range(0, 4).Select(i => Pic("🐤", 60 + i * 95, -20, 110))]);

    public Node V4()
    {
        (string Name, Sprite Picture, string Asked, string Reply, Sprite With)[] jam =
        [
            ("fire engine", "🚒", "\"Nee-naw!\" Let the red one through!", "Thank you! Ladder coming!", "🪜"),
            ("bus", Bus, "Thirty children look out of its windows.", "They sing, and the driver sings, too.", "🎶"),
            ("tram", PictureOf("tram"), "It can't go round the ducks. It has rails!", "Ding! One duckling rides on the roof.", "🐤"),
            ("taxi", Taxi, "It's yellow, and Fox sleeps in it.", "Wake up, Fox! That's forty dollars.", "🦊"),
            ("post van", PostVan, "It brings letters, and one is for the ducks.", "\"Dear ducks, please use the bridge.\"", "✉️"),
        ];
        int[] places = [3, 0, 4, 1, 2];
        var quiz = new C6_L23_V4_quiz
        {
            identi = [.. jam.Select(_ => "green")],
            identi2 = [.. jam.Select(_ => "red")],
            problems = [.. jam.Select(c => Ask(c.Asked, c.Name))],
        };
        quiz.cards = [.. jam.Select(c => new Card { _identifier = c.Name, _rightdescription = c.Reply, _rightaudio = Spoken(c.Reply) })];
        quiz.cardTransList = [.. jam.Select((c, i) =>
        {
            var (x, y) = places[i] < 3 ? (places[i] * 560 - 560f, 90f) : (places[i] * 640 - 2240f, -200f);
            return Group(c.Name,
                x, y, 420, 330,
                new Shape { Color = Color.Clear },
                Later("select", Pill("", 0, -100, 420, 110, "#FFF1A8")),
                Named("red", AsOne(Pic(c.Picture, 0, 0, 340), Lamp(Color.Red))),
                Later("green",
                    Group("",
                        0, 0, 0, 0,
                        Group("drives", 0, 0, 0, 0, Pic(c.Picture, 0, 0, 340), Pic(c.With, 60, 130, 110)).Moves(-1500 - x, 0, .5f, 2.4f),
                        Lamp(Color.Green),
                        Pic("💨", 190, -90, 110).Comes(.5f))),
                WrongSign(200));
        })];
        return SteppedTale.Then(new Intro_C6_L23(),
            Scene(quiz,
            [
                Page(Place.Hills,
                [
                    .. SideBySide(7, 280).Select((x, i) => House(new Sprite[] { "🏠", Shop, "🏡", Cinema, "🏠", Bank, "🏡" }[i], x, 270, 250)),
                    Flat("pavement", 0, 255, 1960, 40, "#DCE3EC", 0),
                    Flat("road", 0, -150, 1960, 780, "#8D97AB", 0),
                    .. SideBySide(9, 230).Select(x => Flat("line", x, -75, 120, 14, "#FFFFFFB0", 6)),
                    Friend("owl", 850, Pose.PointUp, .58f, -40, wears: "peaked-cap"),
                    Ducks(640).Grows(.82f, 0, .1f),
                ]),
                .. quiz.cardTransList,
            ]),
            ("owl",
                "Nothing moves in our town.",
                Street([House("🏠", 0, 500, -180), .. Stuck(2000), Friend("owl", 20, Pose.UseATelescope, .45f, 215)])),
            ("owl",
                "A duck family sits on the crossing.",
                Page(Place.Street, Pic("crossing", 0, -160, 900), Ducks(0), Car(Bus, 800, 440), Car("🚗", -820, 380))),
            ("🦆",
                "We're not in a hurry.",
                Page(Place.Street, [Pic("🦆", -60, -60, 620), .. Enumerable.Range(0, 3).Select(i => Pic("🐤", 360 + i * 180, -240, 200))])),
            ("owl",
                "At last she stands up. Who can go first?",
                Page(Place.Street,
                    Pic("crossing", 0, -160, 900),
                    Ducks(100).Moves(-700, -260, .3f, 5),
                    Car(Taxi, 780, 440),
                    Friend("owl", -780, Pose.Point, .9f))))
            .Speaks("🦆", with: "grandma");

        static Node Lamp(Color color) => Panel("light", -165, 110, 76, 76, Color.Ink, Pill("lamp", 0, 0, 54, 54, color));
    }

    public Node V5()
    {
        (string Name, Sprite Picture, string Nearly)[] cards =
        [
            ("underground", PictureOf("underground"), "taxi"),
            ("ferry", PictureOf("ferry"), "tram"),
            ("on foot", PictureOf("on foot"), "ferry"),
            ("taxi", Taxi, "underground"),
            ("tram", PictureOf("tram"), "bus"),
            ("bus", Bus, "on foot"),
        ];
        (string Line, string Answer, string Reply, string Nearly, Node Asked, Node Then, Node But)[] trips =
        [
            ("The streets are full of cars, and school begins in ten minutes!",
                "underground", "Whoosh, under all the cars!", "A taxi? Yes, but look at the traffic jam!",
                Street([.. Stuck(), Friend("jun", 0, Pose.Hold, 1.1f, holds: "⏰").Feels(Feeling.Worried)]),
                Page(Place.Cave, Big(Underground, 0, 0, 900)),
                Street([.. Stuck(), Car(Taxi, 0, 560), Pic("🦥", 60, -40, 150)])),
            ("Grandpa lives on an island with his goats.",
                "ferry", "Toot! The goats wait at the harbour.", "On foot? Yes, but you need very long legs!",
                Page(Place.Island, Friend("grandpa", -200, Pose.Wave), Pic("🐐", 200, -220, 280), Pic("🐐", 520, -230, 250)),
                Page(Place.Sea, Big(Ferry, -200, 0, 700), Pic("🐐", 460, -60, 280), Pic("🐐", 740, -60, 260)),
                Page(Place.Snow, Friend("jun", -200, Pose.Skate, 1.2f), Pic("🐐", 400, -220, 300))),
            ("The bakery is next door. Mmm!",
                "on foot", "Twelve steps there, and twelve crumbs back.",
                "By bus? Yes, but you wait ten minutes for ten metres!",
                Street([House("🏠", -420, 620), House(Shop, 230, 620), Pic("🥐", 230, 330, 200)]),
                Street([Friend("jun", -500, Pose.Eat, 1.2f, holds: "🥐"), .. Enumerable.Range(0, 8).Select(i => Pic("crumbs", -220 + i * 120, -300, 90))]),
                Street([Pic("🚏", -200, -100, 460), Friend("jun", 160, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Bored), House(Shop, 640, 520)])),
            ("It's midnight. You have four suitcases and a parrot.",
                "taxi", "Good evening! The parrot sits in front.", "The underground? Yes, but there are a hundred stairs!",
                Street(
                    [
                        Pic("🕛", -620, 200, 300),
                        Friend("jun", -260, Pose.Stand, 1.1f).Feels(Feeling.Tired),
                        .. SideBySide(4, 190).Select(x => Pic("🧳", 340 + x, -230, 230)),
                        Pic("🦜", 340, -40, 190),
                    ],
                    Mood.Night),
                Street([Car(Taxi, 0, 760), Pic("🦜", -100, 40, 190), Pic("🧳", 60, 260, 170), Pic("🧳", 210, 260, 170)], Mood.Night),
                Page(new Backdrop(Place.Station, Mood.Night),
                    Pic("stairs", 0, 0, 760),
                    Friend("jun", 300, Pose.Carry, 1, holds: "🧳").Feels(Feeling.Tired))),
            ("We want rails, and we want to look into the shops.",
                "tram", "Left: hats. Right: cakes!", "The ferry? Yes, you can see shops, but they are tiny.",
                Page(Place.Street,
                    Friend("jun", -260, Pose.Point, 1.1f),
                    Friend("mei", 120, Pose.Eyes, 1.1f),
                    Flat("rails", 0, Ground - 30, 1960, 20, "#5B6E91", 0)),
                Street([Pic("👒", -620, 60, 330), Big(Tram, 0, -60, 700), Pic("🍰", 640, 60, 330)]),
                Page(Place.Sea, Big(Ferry, -200, -80, 700), Pic(Shop, 500, 70, 90), Pic("🏬", 640, 70, 90))),
            ("The number five stops right at our door.",
                "bus", "I go by bus, and Bear has the seat beside me.", "The tram? Yes, but it stops three streets away.",
                Street([House("🏠", 330, 700), Pic("🚏", -320, -100, 480), Pic("5️⃣", -60, 240, 170)]),
                Street([Big(Bus, 0, -40, 820), Pic("👦🏻", -160, 80, 170), Pic("🐻", 70, 80, 180)]),
                Street([Pic(Tram, 720, 40, 190), Friend("jun", -300, Pose.Run, 1.2f), .. SideBySide(3, 330).Select(x => House("🏠", x + 160, 260, -60))])),
        ];
        var part = new C6_L23_V5
        {
            problems = [.. trips.Select(t => Ask(t.Line, t.Answer))],
            rightText = [.. trips.Select(t => t.Reply)],
            rightText_audio = Spoken(trips.Select(t => t.Reply)),
            wrongText = [.. trips.Select(t => t.Nearly)],
            wrongText_audio = Spoken(trips.Select(t => t.Nearly)),
            question_sprite = [.. trips.Select(_ => (Sprite?)null)],
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture, _description = c.Nearly })],
            cardTransList = [.. cards.Select((c, i) => CardNode(c.Name, 200, 214, 195 + SideBySide(6, 222).ElementAt(i), -225))],
        };
        part.question_obj = Views(trips.Select(t => t.Asked));
        part.right_obj = Later(Views(trips.Select(t => t.Then)));
        part.wrong_obj = Later(Views(trips.Select(t => t.But)));
        return On(Place.River,
            Scene(part,
            [
                Host(Pose.Think),
                Panel("frame", 195, 205, 912, 527, Color.White),
                part.question_obj,
                part.right_obj,
                part.wrong_obj,
                .. part.cardTransList,
            ]));

        static Node Views(IEnumerable<Node> pages) =>
            Group("views", 195, 205, 880, 495, [new TurnsWithQuestions(), .. pages.Select(p => Later(Photo(p, 0, 0, 880)))]);
    }

    public Node V6() => FillTheGaps(new C6_L23_V6(),
            ("Listen! Here comes our town.",
            Page(Place.Street, Friend("pip", -560, Pose.Listen, 1.2f), Pic(Tram, 60, -130, 460), Pic("🎶", 330, 150, 150), Pic(Bus, 620, -130, 460))),
        "The road sign is broken. Put the words back!",
        ("The [underground] hums below our feet.",
            Page(Place.Street,
                Flat("earth", 0, -330, 1960, 460, "#B98458", 0),
                Pic(Underground, 0, -300, 440),
                Friend("mei", -260, Pose.Listen, .9f, -110),
                Friend("pip", 260, Pose.Jump, .9f, -110),
                Pic("🎵", 330, -220, 110))),
        ("I go [on foot], and my dog chooses the way.",
            Page(Place.Park, Friend("mei", 330, Pose.Pull, 1.15f).AtIt().Walks(180, .3f), Pic("🐕", -260, -220, 330).Moves(-410, -220, .3f, 1))),
        ("A [tram] has rails, and it must wait for ducks in the street.",
            Street([Flat("rails", 0, Ground - 20, 1960, 16, "#5B6E91", 0), Pic(Tram, 480, -90, 600), Ducks(-300)])),
        ("Gulls ride over the water on the [ferry] for free.",
            Page(Place.Sea, [Big(Ferry, 0, -80, 820), .. SideBySide(3, 210).Select((x, i) => Pic("🕊️", x, 260 + i % 2 * 50, 150))])),
        ("Nobody moves in a [traffic jam], so Dad knits a sock.",
            Street([.. Stuck(), Friend("dad", 0, Pose.Hold, .95f, holds: "🧶"), Pic("🧦", 260, 130, 200)])),
        ("The yellow [taxi] waits at the airport for tired feet.",
            Page(Place.Airport, Car(Taxi, 330, 620), Friend("grandpa", -420, Pose.SitOnTheGround).Feels(Feeling.Tired), Pic("🧳", -720, -250, 220))));

    public Node V7()
    {
        (string Word, Sprite Picture, Sprite With, string Line, string Reply)[] words =
        [
            ("BUS", Bus, "🐻", "It's long, and it has a number and a bell.", "B, U, S! Get on, please!"),
            ("TRAM", Tram, "🔔", "Ding, ding! It needs rails.", "Tram! Four letters, a hundred seats."),
            ("TAXI", Taxi, "🦊", "You wave, and it stops.", "Taxi! To the zoo, please."),
            ("FERRY", Ferry, "🕊️", "It's a ship for cars.", "Ferry! Mind the gulls."),
            ("FOOT", "🦶🏻", "👟", "You have two, and they cost nothing.", "Foot! Shoe on, and off we go."),
        ];
        var input = Text("", 170, 470, 210, 760, 230, Color.White, weight: 800);
        var part = new C6_L23_V7
        {
            talks = [new()],
            input = input.Get<Label>(),
            problems =
            [
                .. words.Select(w => AskAndReply(w.Line, w.Word, w.Reply)),
            ],
        };
        char[] letters = [.. words.SelectMany(w => w.Word).Distinct().Order()];
        const float size = 150;
        return On(Place.Classroom, Scene(part, Host(), Blackboard("", 195, 210, 1400, 480),
            // The road goes on behind the letters.
            Named("QuizPanel",
                Group("",
                    195, 210, 0, 0,
                    words.Select(w => Later(Group(w.Word,
                        0, 0, 0, 0,
                        [
                            Big(w.Picture, -420, 0, 360),
                            Pill("line", 275, -120, w.Word.Length * 120, 14, "#FFFFFF90"),
                            Later("right", AsOne(new Confetti(), Pic(w.With, -420, 400, 170).Moves(-420, 130, .1f, .5f))),
                        ]))))),
            input,
            Later("ButtonPanel",
                Group("",
                    195, -190, 0, 0,
                    InRows(letters.Length, 7, size + 18, size + 14).Select((at, i) => Panel(
                        $"{letters[i]}", at.X, at.Y, size, size - 14, "#FFE08A",
                        Text($"{letters[i]}", 96, 0, 0, size, size, weight: 800),
                        WrongSign(110)).Calls(part.OnButtonClick))))));
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("underground", PictureOf("underground")),
            ("on foot", PictureOf("on foot")),
            ("tram", PictureOf("tram")),
            ("ferry", PictureOf("ferry")),
            ("traffic jam", Jam),
            ("taxi", Taxi),
        ];
        var part = new C6_L23_V8();
        var answers = StageFor(cards, Staging.Bus);
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        part.cardTransList = answers.Cards;
        part.problems =
        [
            Ask("Red lights, red lights, and one angry goose!", "traffic jam"),
            Ask("My bell rings, and sparks dance on my wire.", "tram"),
            Ask("You hear the city above your head.", "underground"),
            Ask("No wheels, no motor, no ticket!", "on foot"),
            Ask("Cars sleep in my tummy while I sail.", "ferry"),
        ];

        (string Name, Node Seen, Node[] Then, string Line, string Card, string Reply)[] ways =
        [
            ("tunnel", Page(Place.Hills, Pic("tunnel", 0, 0, 1000)),
                [Pic(Underground, 0, -120, 620).Comes(.1f), Pic(Mole, 0, -250, 200).Comes(.4f)],
                "Mole goes to work in the dark.", "underground", "Next stop: Worm Street!"),
            ("river", Page(Place.Sea, Pic("🕊️", -500, 300, 260), Pic("🕊️", 0, 380, 260), Pic("🕊️", 480, 270, 260)),
                [Pic(Ferry, 1300, -80, 900).Moves(0, -80, .1f, 1.2f)],
                "The gulls are hungry and want a ship.", "ferry", "Toot! Hide your sandwich."),
            ("footpath", Page(Place.Meadow, Pic("path", 0, -20, 1000), TurtleAt(420, 560, -400)),
                [Pic(Shoes, 260, -420, 240).Comes(.1f), Pic("🌷", -300, -200, 330).Comes(.3f), Pic("🌻", -620, -150, 400).Comes(.6f)],
                "Turtle has all day, and the flowers smell good.", "shoes", "One flower, two flowers …"),
            ("taxi stand", Page(new Backdrop(Place.Street, Mood.Rain),
                Pic("sign TAXI", -560, 0, 800), Friend("grandma", 60, Pose.Stand, 1.4f, -480, wears: "👒").Feels(Feeling.Worried)),
                [Car(Taxi, 1400, 1000, -480).Moves(260, -140, .1f, 1)],
                "Grandma has a new hat, and it mustn't get wet.", "taxi", "\"To the opera, and slowly!\""),
            ("rails", Page(Place.Street, Pic("rails", 0, -100, 1000)),
                [Pic(Tram, 0, 40, 820).Comes(.1f), Pic("🦊", 0, 110, 260).Comes(.4f)],
                "\"Ding, ding!\" Where does that come from?", "tram", "Bye-bye! Turtle is there already."),
        ];
        (string Name, Sprite Picture)[] goers = [("ferry", PictureOf("ferry")), ("taxi", Taxi), ("underground", PictureOf("underground")), ("shoes", Shoes), ("tram", PictureOf("tram"))];
        int[] order = [1, 4, 0, 2, 3];
        var drags = new C6_L23_V8_1 { partType = Part.Type.quiz, dragMode = ITemDragDropMode.SlotMultiItem };
        drags.bigProblems =
        [
            .. ways.Select(w => AskAndReply(w.Line, $"{w.Card},{w.Name}", w.Reply)),
        ];
        drags.dragItems = [.. goers.Select(g => new Card { _identifier = g.Name, _sprite = g.Picture })];
        drags.dragItemList = [.. goers.Select(g => DragCard(g.Name, 190, 190, g.Picture))];
        PlacesFor(drags,
        [
            .. order.Select((way, i) => Group(
                ways[way].Name, i < 3 ? -215 + i * 430 : 0 + (i - 3) * 430, i < 3 ? 280 : 17, 414, 250,
                new Shape { Color = Color.White, Radius = 40, Shadow = 10 },
                Cropped(ways[way].Seen, 390, 226),
                Later(ways[way].Card, Cropped(Group("then", 0, 0, World.Width, World.Height, ways[way].Then), 390, 226)))),
        ]);
        var second = Later(Scene(drags, [
            Named("QuizPanel", AsOne(ways.Select(w => Later(Group(w.Name, 0, 0, 0, 0))))),
            .. drags.slotItemList,
            Later("ButtonPanel", Group("", 215, -235, 0, 0, drags.dragItemList.Select((card, i) => Home(card, SideBySide(5, 222).ElementAt(i)))))]));
        // Who is found looks out of its window.
        var bus = Scene(part, Group("cards", 0, 0, World.Width, World.Height, [answers.Scenery, .. answers.Cards]), second)
            .WhenFound(("traffic jam", Pic("🪿", 60, 40, 110)), ("tram", Pic("⚡", 60, 60, 90)), ("underground", Pic(Mole, 60, -30, 100)),
                ("on foot", Pic("🐌", -80, -50, 90)), ("ferry", Pic("🐐", 70, 50, 90)));
        var scene = WithCounter(On(Place.Street, bus), part, Grows.House);
        (drags.countStartPos, drags.counterTargetPos) = (part.countStartPos, part.counterTargetPos);
        return scene;
    }
}
