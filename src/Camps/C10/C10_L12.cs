using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Friends lie on a hill, and clouds show what they're going to be. The last cloud is a mirror.</summary>
public sealed class C10_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("When I grow up", "🧑‍🚀");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.SchoolYard,
        Place.Kitchen,
        Place.Street,
        Place.Museum,
        Place.Theatre,
        Place.Circus,
        Place.Station,
        Place.Street,
    ];

    public override string[] Hosts => ["fox", "rabbit", "grandma", "pip", "dad", "zarir", "zarir", "mouse", "jun"];

    public override Word[] Words =>
    [
        new("astronaut", Astronaut, "An astronaut floats and eats soup from a bag.", "Where I work, there's no up and no down."),
        new("programmer", Programmer, "A programmer tells computers what to do.", "I write, but no person reads it. A robot does!"),
        new("judge", Judge, "A judge listens first and speaks last.", "Two people say \"He did it!\" Who decides?"),
        new("chef", Chef, "A chef tastes everything with a long spoon.", "My hat is tall and white, and I love hot pots."),
        new("dancer", Dancer, "A dancer tells a story with her feet.", "I turn, I jump, and I never say a word."),
        new("famous", Famous, "Everybody knows a famous singer.", "People take my photo in the street. What am I?"),
        new("travel", Travel, "I travel with one bag and two ears.", "A plane today, a ship tomorrow. What do I do?"),
        new("grow up", GrowUp, "When kittens grow up, they're cats.", "Last year's trousers are too short. What do I do?"),
    ];

    public override Phrase[] Phrases => ["What are you going to be?", "I'm going to be a chef because I love cooking.", "I don't know yet."];

    public override Phrase[] Tale => ["Seven friends talk about their dreams.",  "Snail is going to be an astronaut: she always has her house with her."];

    const string Astronaut = "🧑🏻‍🚀", Programmer = "🧑🏻‍💻", Judge = "🧑🏻‍⚖️", Chef = "🧑🏻‍🍳", Dancer = "💃🏻",
        Pilot = "🧑🏻‍✈️", Teacher = "🧑🏻‍🏫", Farmer = "🧑🏻‍🌾",
        GrowUp = "small, bigger, tall", Famous = "Pip among cameras", Travel = "plane round the world";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(GrowUp, () =>
        [
            Friend("jun", -205, Pose.Stand, .42f, -280),
            Friend("jun", -50, Pose.Stand, .68f, -280),
            Friend("jun", 165, Pose.Cheer, 1, -280),
        ]);
        Sprite.Paint(Famous, () =>
        [
            Friend("pip", 0, Pose.Wave, .9f, -250),
            .. new[]
            {
                new Vector2(-225, 190),
                new(-245, -10),
                new(-215, -210),
                new(225, 190),
                new(245, -10),
                new(215, -210),
            }.Select(at => Pic("📸", at.X, at.Y, 150)),
        ]);
        Sprite.Paint(Travel, () => [Pic("🌏", 0, -40, 470), Pic("✈️", 150, 190, 270), Pic("🧳", -210, -200, 170)]);
    }

    /// <summary>A cloud with a dream in it.</summary>
    static Node Dream(float x, params IEnumerable<IPiece?> with) => Group("dream", x, 225, 0, 0,
    [
        Pill("puff", -210, -30, 330, 230, Color.White),
        Pill("puff", 210, -30, 330, 230, Color.White),
        Pill("puff", 0, 20, 460, 330, Color.White),
        Pill("puff", 40, -190, 70, 54, Color.White),
        Pill("puff", 60, -245, 40, 32, Color.White),
        new PopUp(),
        .. with,
    ]);

    public Node V1() => MovingTales.Of(new C10_L12_V1(), new Backdrop(Place.Hills),
        [
            Later(Named("me", Group("", 80, 60, 0, 0,
                Pill("frame", 0, 0, 560, 720, "#FFC93C"),
                Pill("edge", 0, 0, 500, 660, "#E5A52F"),
                Pill("glass", 0, 0, 470, 630, "#DDF4FF"),
                Flat("gleam", -90, 90, 40, 260, "#FFFFFFB0", 20).Turned(-24),
                Flat("gleam", -20, 120, 20, 200, "#FFFFFFB0", 10).Turned(-24)))),
        ],
        new([("fox proud", "I'm going to be a chef because I love cooking."), ("pip laughs", "And eating!")], 0, 1,
            Dream(60, Pic(Chef, 0, 0, 260)),
            Friend("fox", -260, Pose.Cook, .85f, wears: "cooks-hat"),
            Friend("pip", 330, Pose.Laugh, .9f),
            Pic("plain-bowl", 80, -290, 170).Comes(2.6f)),
        new([("mei", "I'm going to be a programmer. My robot can nearly dance.")], -520, 1.04f,
            Dream(-560, Pic(Programmer, 0, 0, 260)),
            Friend("mei", -760, Pose.Type, .8f),
            Pic("🌷", -330, -300, 140),
            Pic("🌼", -180, -300, 140),
            Friend("robot", -390, Pose.Dance, .72f).Does(Pose.Fall, 2.2f)),
        new([("bear happy", "I'm going to be a dancer!"), ("mouse worried", "Then I'm going to be far away.")], 520, 1.04f,
            Dream(540, Pic(Dancer, 0, 0, 260)),
            Friend("bear", 420, Pose.Dance, .74f).Moves(420, -310, .4f, .2f).Moves(420, Ground, .7f, .2f)
                .Moves(420, -310, 1.2f, .2f).Moves(420, Ground, 1.5f, .2f),
            Friend("mouse", 730, Pose.Run, 1.1f).FacingRight().Moves(860, Ground, 2, 2)),
        new([("owl", "I'm going to be a judge because I hear both sides.")], -120, 1.04f,
            Dream(-120, Pic(Judge, 0, 0, 260)),
            Friend("fox", -470, Pose.Point, .8f),
            Friend("owl", -120, Pose.Listen, .8f),
            Friend("zarir", 240, Pose.Point, .8f),
            Pic("🥧", 50, -300, 130)),
        new([("pip proud", "I'm going to be famous!"), ("jun", "What for?"), ("pip shy", "I don't know yet.")], 420, 1.04f,
            Dream(420, Pic(Famous, 0, 0, 300)),
            Friend("pip", 250, Pose.Cheer, .8f),
            Friend("jun", 620, Pose.Think, .8f)),
        new([("panda happy", "I'm going to travel round the world. In my bed!")], -420, 1.04f,
            Dream(-400, Pic(Travel, 0, 0, 280)),
            Friend("panda", -560, Pose.SleepInBed, .85f, -290).Feels(Feeling.Happy).Moves(-250, -290, .4f, 3),
            Pill("wheel", -700, -310, 80, 80, "#24406B").Moves(-390, -310, .4f, 3),
            Pill("wheel", -430, -310, 80, 80, "#24406B").Moves(-120, -310, .4f, 3)),
        new([("snail happy", "I'm going to be an astronaut. I've always got my house with me!")], 460, 1.04f,
            Dream(460, Pic("🌕", 0, -50, 230), Friend("snail", -50, size: .3f, y: 48).Moves(50, 48, .5f, 5)),
            Friend("snail", 460, size: 1.2f)),
        new([("snail friendly", "And you? What are you going to be when you grow up?")], 0, 1,
            Friend("snail", -560, size: 1.7f),
            Friend("fox", 560, Pose.Point, 1),
            Friend("mouse", 800, Pose.Point, 1.1f)));

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Space,
            Friend(Astronaut, 20, Pose.Eat, .9f, -300, holds: "🥣").Moves(60, -240, .1f, .9f).Moves(20, -290, 1, .8f),
            Big("🍅", 290, 40, 110).Moves(250, 90, .1f, 1.8f),
            Big("🥕", 300, -220, 120).Moves(330, -170, .1f, 1.8f)),
        Page(Place.Room,
            Friend(Programmer, 190, Pose.Type, .85f),
            Friend("robot", -130, Pose.Stand, .8f).Does(Pose.Bow, 1)),
        Page(Place.Library,
            Friend("fox", -170, Pose.Shout, .6f),
            Friend("zarir", 310, Pose.Shout, .6f),
            Friend(Judge, 70, Pose.Ears, .85f).Does(Pose.PointUp, 1.6f)),
        Page(Place.Kitchen,
            Big("boiling-pot", 220, -180, 400),
            Friend(Chef, -90, Pose.Eat, .9f, holds: "🥄")),
        Page(Place.Theatre,
            Big("🎶", -130, 20, 190),
            Big(Dancer, 130, -110, 480).Bobs(0, 60, .2f).Bobs(0, 60, 1)),
        Page(Place.Street,
            Friend("mouse", -190, Pose.TakeAPhoto, .7f),
            Friend("jun", 320, Pose.TakeAPhoto, .7f),
            Friend("pip", 70, Pose.Sing, .9f, -290).Wears("🎀", 0),
            Pill("stage", 70, -310, 330, 60, "#E0527A")),
        Page(Place.Airport,
            Big("✈️", 240, 40, 260).Moves(330, 100, .1f, 1.8f),
            Friend("rabbit", -420, Pose.Carry, .95f, holds: "🧳").Walks(50, .1f)),
        Page(Place.Garden,
            Big("🐈", -130, -235, 190),
            Big("🐈", 170, -110, 430).Comes(1.1f)));

    public Node V3() => Dialogue(
        ("grandma friendly cooks", "Jun, what are you going to be?", "jun"),
        ("jun eats 🥐", "I don't know yet. Perhaps a pilot, or a baker.", "✈️ at 0 250 size 1"),
        ("grandma laughs", "You could bake on the plane!", "🍞 at 0 90 size .8"),
        ("jun happy", "Flying bread! And you, Grandma? What are you going to be?", "✈️ up 60, 🍞 up 60"),
        ("grandma surprised", "Me? I'm seventy-two!", "✈️ goes, 🍞 goes"),
        ("jun hugs at grandma", "So you've still got time."),
        ("grandma happy drums", "Then I'm going to be a drummer.", "jun dances"));

    /// <summary>Cards anywhere, and what each of them says when it is right.</summary>
    static Node Jobs(CardQuizPart part, Place place, Staging at, bool written,
        IReadOnlyList<(string Name, Sprite Picture)> cards,
        params (string Line, string Answer, string Reply)[] asked)
    {
        var answers = StageFor(cards, at, written);
        part.Knows([.. cards.Select(c => (c.Name, written ? null : (Sprite?)c.Picture))], [.. asked.Select(a => (a.Line, a.Answer, a.Reply, ""))]);
        part.cardTransList = answers.Cards;
        return On(place, Scene(part, [answers.Scenery, Host(), .. answers.Cards]));
    }

    static readonly (string Name, Sprite Picture)[] jobs =
    [
        ("astronaut", PictureOf("astronaut")),
        ("programmer", PictureOf("programmer")),
        ("judge", PictureOf("judge")),
        ("chef", PictureOf("chef")),
        ("dancer", PictureOf("dancer")),
    ];

    // Whoever wishes for a job has it at once.
    public Node V4()
    {
        static Node Job(string name, float x, float y, float size, Node waits, params IEnumerable<IPiece?> found) =>
            Spot(name, x, y + 220 * size, 330 * size, 460 * size, waits, found);
        return new C10_L12_V4().LooksFor(Place.Hills,
            [
                Scenic.Oval(220, -500, 2400, 1190, "#BFE58E", "#8CCB62"),
                Pic("🌕", 800, 360, 230),
                Host(),
            ],
            [
                Job("pilot", -370, 30, .62f,
                    AsOne(Pic("✈️", -230, 180, 250), Friend(Pilot, -370, Pose.Wave, .52f, 30)),
                    Group("flies", -230, 180, 0, 0, Pic(Doing("jun", Pose.Cheer), 0, 75, 210), Pic("✈️", 0, 0, 290))
                        .Moves(-430, 350, .2f, .9f).Moves(-150, 350, 1.1f, 1.3f).Sounds("fx:whoosh", .2f)),
                Job("judge", 100, 40, .62f,
                    Friend(Judge, 100, Pose.Stand, .52f, 40, holds: "🔨"),
                    Friend("owl", -10, Pose.PointUp, .58f, 40),
                    Friend("fox", 210, Pose.Wash, .48f, 20)),
                Job("programmer", 530, 30, .62f,
                    Friend(Programmer, 530, Pose.Type, .52f, 30),
                    Friend("mei", 590, Pose.Type, .56f, 30),
                    Friend("robot", 390, Pose.Bow, .52f, 20)),
                Job("astronaut", -390, -345, .72f,
                    AsOne(Pic("🚀", -220, -220, 260), Friend(Astronaut, -390, Pose.Wave, .6f)),
                    Group("flies", -220, -220, 0, 0, Pic("🚀", 0, 0, 260), Pic("🐌", -10, 90, 130))
                        .Moves(700, 370, .2f, 1.3f).Sounds("fx:whoosh", .2f).Leaves(1.5f),
                    Pic("🐌", 800, 475, 140).Comes(1.5f),
                    Pic("🚩", 890, 470, 100).Comes(2.2f)),
                Job("chef", 110, -345, .72f,
                    Friend(Chef, 110, Pose.Hold, .6f, holds: "🥄"),
                    Friend("fox", 140, Pose.Cook, .66f, wears: "cooks-hat").Does(Pose.Eat, 1.8f).Gets("🍲", 1.8f)),
                Job("dancer", 620, -345, .72f,
                    AsOne(Floor(), Pic(Dancer, 620, -180, 310)),
                    Floor().Trembles(),
                    Friend("bear", 620, Pose.Dance, .68f, -330).Bobs(0, 70, .2f).Bobs(0, 70, 1.1f)),
            ],
            ("Snail wants to see the moon from close up.", "astronaut"),
            ("Fox wants to wear a tall white hat.", "chef"),
            ("Bear has new shoes and strong legs.", "dancer"),
            ("Mei's robot must learn to say please.", "programmer"),
            ("Who was first at the pie? Owl wants to find out.", "judge"),
            ("Jun wants to drive above the clouds.", "pilot"))
            .Answering("pip",
                ("astronaut", "The first astronaut who never runs."),
                ("chef", "The chef ate the soup of the day."),
                ("dancer", "A big dancer needs a big floor."),
                ("programmer", "Now it says: please, beep, dear programmer!"),
                ("judge", "The judge says: you'll both wash up!"),
                ("pilot", "Bread or cake, madam?"));

        static Node Floor() => AsOne(
            Scenic.Oval(620, -335, 400, 100, "#E0527A", "#B93A60"),
            Scenic.Oval(620, -322, 370, 80, "#FFD98A", "#F2B95A"));
    }

    // What the child can read comes to life in the museum.
    public Node V5() => ReadTheCard(
    [
        (Taught("astronaut", "Astronaut! On the moon she can jump over you."), Friend(Astronaut, -455, Pose.Jump, .5f)),
        (Taught("programmer", "Programmer! Somebody should warm his tea."), Friend(Programmer, -255, Pose.Drink, .5f)),
        (Taught("judge", "Judge! Knock, knock, and it's quiet."), Friend(Judge, -65, Pose.PointUp, .5f, holds: "🔨")),
        (Taught("chef", "Chef! And what's for dinner?"), Friend(Chef, 125, Pose.Eat, .5f, holds: "🥄")),
        (Taught("dancer", "Dancer! My toe says no."), Pic(Dancer, 320, -210, 260)),
        (Taught("grow up", "Grow up! His shoes can't wait."),
            Group("", 520, -215, 190, 260, Friend("jun", -45, Pose.Stand, .3f, -130), Friend("jun", 35, Pose.Cheer, .56f, -130))),
        (Taught("famous", "Famous! Even her socks have fans."), Friend("pip", 700, Pose.Wave, .6f)),
        (Taught("travel", "Travel! Send me a card."), Friend("rabbit", 870, Pose.Walk, .56f, holds: "🧳")),
    ]).Asks(
        ("Her suit is white, and her boots are heavy.", "astronaut"),
        ("He has five screens and cold tea.", "programmer"),
        ("Silence in court!", "judge"),
        ("She chops, boils and tastes.", "chef"),
        ("She stands on one toe and smiles.", "dancer"),
        ("Small, bigger, tall! What is Jun going to do?", "grow up"),
        ("Who's that? Quick, a photo!", "famous"),
        ("One suitcase and the whole world! What do I do?", "travel"));

    // Only their shadows fall on the curtain, until somebody is named and steps out.
    public Node V6()
    {
        (string Name, Sprite Who, Sprite Thing)[] behind =
        [
            ("programmer", Doing(Programmer, Pose.Cheer), "💻"),
            ("judge", Doing(Judge, Pose.Cheer), "⚖️"),
            ("dancer", PictureOf("dancer"), "🎶"),
            ("astronaut", Doing(Astronaut, Pose.Cheer), "🌙"),
            ("teacher", Doing(Teacher, Pose.Cheer), "📖"),
            ("chef", Doing(Chef, Pose.Cheer), "🍲"),
        ];
        return new C10_L12_V6().LooksFor(Place.Theatre,
            [
                Scenic.Box(215, 70, 1480, 800, 30, "#FFF3CF", "#FFDF9A").Edged(20, "#C0392B"),
                Host(),
            ],
            [
                .. behind.Zip(SideBySide(6, 236), (b, x) => Spot(b.Name,
                    215 + x, -60, 230, 520,
                    AsOne(Shadow(b.Who, 215 + x, -95, 500), Shadow(b.Thing, 215 + x, 235, 165)),
                    [
                    Scenic.Oval(215 + x, -325, 260, 70, "#FFFFFFC0"),
                    .. Acts(b.Name, 215 + x),
                ])),
            ],
            ("I'm going to be this because I love numbers and robots.", "programmer"),
            ("I'm going to work at night, with the whole Earth under my feet.", "astronaut"),
            ("Everybody must be fair. That's why I want this job.", "judge"),
            ("I never sit still when there's music.", "dancer"),
            ("I know what you had for lunch, because I made it.", "chef"),
            ("I'm going to help children to read.", "teacher"))
            .Answering("zarir",
                ("programmer", "My first words were zero and one."),
                ("astronaut", "Goodnight, China! Goodnight, Africa!"),
                ("judge", "I've even got the right voice."),
                ("dancer", "My chair is always empty."),
                ("chef", "Was it good? Say yes!"),
                ("teacher", "A, B, C … and that's only Monday."));

        static Node Shadow(Sprite of, float x, float y, float size) =>
            Group("shadow", x, y, size, size, new Picture(of) { Color = "#3D2F57", Touchable = false });

        static Node[] Acts(string name, float x) => name switch
        {
            "judge" => [Friend(Judge, x, Pose.PointUp, .85f), Pic("⚖️", x, 250, 170).Comes(.4f)],
            "chef" => [Friend(Chef, x, Pose.Eat, .85f, holds: "🥄"), Pic("🍜", x, 250, 170).Comes(.4f)],
            "dancer" => [Pic(Dancer, x, -120, 430).Bobs(0, 80, .1f).Bobs(0, 80, 1), Pic("🎶", x, 250, 150).Comes(.4f)],
            "astronaut" => [Friend(Astronaut, x, Pose.Wave, .8f).Moves(x, -220, .2f, 1.6f), Pic("🌏", x, -290, 190).Comes(.4f)],
            "teacher" => [Friend(Teacher, x, Pose.Point, .85f), Text("ABC", 92, x, 250, 230, weight: 800).Comes(.4f)],
            _ => [Friend(Programmer, x, Pose.Type, .8f), Text("0110", 92, x, 250, 230, weight: 800).Comes(.4f)],
        };
    }

    public Node V7()
    {
        (string Line, string[] Cards)[] show =
        [
            ("Here comes somebody with a spoon!", ["chef"]),
            ("First the moon, then the milk!", ["astronaut", "farmer"]),
            ("First somebody jumps and turns. Then he needs help for his toe!", ["dancer", "doctor"]),
            ("The plane lands, the computer says hello, and then: order, please!", ["pilot", "programmer", "judge"]),
        ];
        (string Name, Sprite Picture)[] cards = [.. jobs, ("pilot", Pilot), ("doctor", "🧑🏻‍⚕️"), ("farmer", Farmer)];
        var part = new C10_L12_V7
        {
            firstSound = Spoken("A famous show needs famous people. Call them onto the stage!"),
            hitCrowd = "fx:win",
            problems = [.. show.SelectMany(s => s.Cards.Select((card, i) => new Question
            {
                _questionAudio = Spoken(s.Line),
                _answer = card,
                _questionText = i == s.Cards.Length - 1 ? "1" : "",
            }))],
        };
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Name })];
        part.cardTransList = [.. cards.Zip(SideBySide(8, 182), (c, x) => Artist(c.Name, c.Picture.Name, 215 + x))];
        return On(Place.Circus, Scene(part,
        [
            Scenic.Box(215, 60, 1500, 130, 40, "#5B8DEF", "#3D6BD0"),
            Ring(),
            Friend("zarir", -730, Pose.Point, 1, wears: "🎩"),
            .. part.cardTransList,
            Later(Named("cheer", AsOne(new Confetti()))),
        ]));

        // They sit above the ring, and jump into it when they are called.
        static Node Artist(string name, string who, float x)
        {
            var (to, pose) = name switch
            {
                "astronaut" => (-60f, Pose.Jump),
                "farmer" => (430, Pose.Dig),
                "dancer" => (-60, Pose.Dance),
                "doctor" => (430, Pose.Kneel),
                "pilot" => (590, Pose.Wave),
                "programmer" => (200, Pose.Type),
                "judge" => (-190, Pose.PointUp),
                _ => (200, Pose.Cook),
            };
            Node Artist(float at, Pose pose, float size, float y) => who == Dancer ? Pic(Dancer, at, y + 250 * size, 520 * size) : Friend(who, at, pose, size, y);
            return Playing(name, x, 225, 176, 310, Artist(x, Pose.Stand, .5f, 90),
                Artist(x, pose, .5f, 90).Moves(to, 250, .05f, .35f).Grows(1.55f, .05f, .7f)
                    .Moves(to, who == Dancer ? -125 : -325, .4f, .35f).Sounds("fx:bounce", .7f));
        }
    }

    public Node V8()
    {
        (string Line, Sprite[] Packed, string Answer, string Reply)[] asked =
        [
            ("Whose bag is this?", ["space-helmet", "rubber-boots", "🥫"], "astronaut", "Don't forget your teddy. He floats!"),
            ("Somebody will be awake all night.", ["⌨️", "☕", "☕"], "programmer", "One more line, and then bed."),
            ("These shoes never walk.", ["🩰", "🎀", "🎶"], "dancer", "They only fly."),
            ("I can smell dinner in this suitcase.", ["🥄", "🍋", "cooks-hat"], "chef", "Soup in the side pocket!"),
            ("Knock, knock! And nobody opens.", ["🔨", "📕", "⚖️"], "judge", "Silence! The judge is packing."),
            ("Somebody is going to get up at five.", ["👒", "🌱", "🥚"], "farmer", "The hen is in the other bag."),
        ];
        (string Name, string Who)[] people =
            [("farmer", Farmer), ("judge", Judge), ("astronaut", Astronaut), ("chef", Chef), ("programmer", Programmer), ("dancer", Dancer)];
        const float middle = 215;
        var part = new C10_L12_V8();
        part.Knows([.. people.Select(p => (p.Name, (Sprite?)null))], [.. asked.Select(a => (a.Line, a.Answer, a.Reply, ""))]);
        part.cardTransList = [.. people.Select((p, i) => Traveller(p.Name,
            p.Who,
            middle + (i < 3 ? i * 172 - 645 : i * 165 - 230),
            middle - 600 + i * 240))];
        var train = Group("train", middle, 140, 1560, 650,
        [
            new Shape { Color = "#4F8FE8", Bottom = "#2F69C4", Radius = 60, Touchable = false },
            Flat("stripe", 0, -10, 1560, 36, Color.Yellow, 0),
            .. SideBySide(6, 240).Select(x => Flat("window", x, 160, 200, 210, "#DDF4FF", 34).Edged(12, Color.White)),
            .. SideBySide(6, 240).Select(x => Flat("window", x, -140, 200, 150, "#A9CBF4", 34)),
        ]);
        train.Lowered = true;
        return On(Place.Station, Scene(part,
        [
            .. asked.Select((a, i) =>
            {
                var bag = Group("bag", middle, -190, 0, 0,
                [
                    Pic("open-suitcase", 0, -10, 400),
                    .. a.Packed.Zip(SideBySide(3, 130), (thing, x) => Pic(thing, x, x == 0 ? 130 : 80, 150).Comes(.2f + (x + 230) / 700)),
                ]);
                return i == 0 ? bag : Later(bag);
            }),
            train,
            Host(),
            .. part.cardTransList,
        ]));

        // With their bags they get into the train, and look out of it.
        static Node Traveller(string name, string who, float x, float window)
        {
            Node Person(Pose pose) => who == Dancer ? Pic(Dancer, x, -200, 290) : Friend(who, x, pose, .56f);
            return Spot(name, x, -190, 168, 320, Person(Pose.Stand), Person(Pose.Cheer).Leaves(1.3f),
            Pic("🧳", 215, -200, 160).Moves(x, -285, 0, .5f).Moves(x, 200, 1, .4f).Leaves(1.4f).Sounds("fx:whoosh", 0),
            Pic(who, window, 290, 200).Comes(1.4f));
        }
    }

    public Node V9()
    {
        var part = new CardQuizPart();
        return WithCounter(Jobs(part, Place.Street, Staging.Bus, true,
            [.. Words.Select(w => (w.Text, w.Picture)), ("because", "☁️"), ("yet", "⏳")],
            ("Who's going to float above us?", "astronaut", "She waves from the moon."),
            ("Whose friend is a computer?", "programmer", "It never forgets her birthday."),
            ("Who says who's right?", "judge", "She heard both sides."),
            ("Whose hat is the tallest in the kitchen?", "chef", "A mouse could live in it."),
            ("Who speaks with her feet?", "dancer", "Her left foot tells the jokes."),
            ("Everybody knows your name. What are you?", "famous", "May I have your photo, please?"),
            ("New towns, new food, new friends! What do you do?", "travel", "Travel safely, and send us a card!"),
            ("One day you'll be as tall as Dad. What do you do?", "grow up", "Grow up slowly, please! We like you small."),
            ("I'll be a pilot … I love clouds. Which word is missing?", "because", "And because the seats are small."),
            ("I don't know … Which word is missing?", "yet", "There's still a lot of time.")), part, Grows.House);
    }
}
