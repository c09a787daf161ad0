using System.Runtime.CompilerServices;
using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The plane is late, and Fox uses the time to make ten friends.</summary>
public sealed class C12_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the airport", "✈️");

    public override Place[] Places =>
    [
        Place.Airport,
        Place.Meadow,
        Place.Airport,
        Place.Station,
        Place.Airport,
        Place.Island,
        Place.Airport,
        Place.Space,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "jun", "mei", "bear", "pip", "pip", "mouse", "robot", "fox"];

    public override Word[] Words =>
    [
        new("departure", "🛫"),
        new("luggage", Luggage),
        new("gate", Gate),
        new("delayed", Delayed),
        new("boarding pass", Ticket),
        new("arrival", "🛬"),
        new("security", Security),
    ];

    public override Phrase[] Phrases => ["What time does it leave?", "At a quarter to three.", "It has been delayed by ten minutes."];

    public override Phrase[] Tale => ["The plane is late, then later.", "When it comes, Fox has made so many friends that he nearly misses it."];

    const string
        Gate = "gate seven",
        Security = "Fox in the frame",
        Delayed = "board with a red clock",
        Ticket = "pass with a plane",
        Luggage = "luggage-trolley";

    static readonly Color board = "#25305A";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Gate, () =>
        [
            Flat("frame", 0, -60, 460, 460, "#96A5C6", 20),
            Flat("door", -105, -70, 195, 430, "#CFEBFF", 10),
            Flat("door", 105, -70, 195, 430, "#CFEBFF", 10),
            Flat("sign", 0, 215, 260, 160, board, 30).With(Text("7", 150, 0, 0, 240, color: Color.Yellow, weight: 800)),
        ]);
        Sprite.Paint(Security, () =>
        [
            Pic("security-gate", 0, 0, 600),
            Friend("fox", 0, Pose.Cheer, .6f, -250, wears: "frying-pan").Feels(Feeling.Surprised),
        ]);
        Sprite.Paint(Delayed, () =>
        [
            Flat("board", 0, 0, 590, 440, board, 40),
            Pic("✈️", -170, 110, 150),
            Text("9", 130, 20, 110, 160, color: Color.Yellow, weight: 800),
            Oval(110, -80, 220, 220, Color.Red),
            Oval(110, -80, 170, 170, Color.White),
            Stroke("M 0 0 L 0 -60", 16, Color.Red).At(110, -80),
            Stroke("M 0 0 L 46 20", 16, Color.Red).At(110, -80),
        ]);
        Sprite.Paint(Ticket, () =>
        [
            Flat("card", 0, 0, 590, 330, "#FFFDF5", 34),
            Flat("edge", 0, 125, 590, 80, Color.Blue, 30),
            Pic("✈️", -170, -30, 190),
            Text("Seat 7A", 80, 100, -10, 340, weight: 800),
            Text("2:45", 80, 100, -100, 340, color: Color.Orange, weight: 800),
        ]);
    }

    static Node Hall(Mood hour, float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Airport, hour), zoom, 0, 80 * zoom - 80, with);

    /// <summary>What stands on the large board.</summary>
    static Node Written(float x, float y, string line, string more, Color? color = null) => Group("departures", x, y, 0, 0,
        Box(0, 0, 900, 380, 40, "#3B4D8C", board),
        Text(line, 120, 0, 80, 860, color: Color.White, weight: 800),
        Text(more, 130, 0, -80, 860, color: color ?? Color.Yellow, weight: 800));

    static Node Belt(float y) => AsOne(Box(0, y, 2000, 150, 30, "#6B7488", "#454D60"), Box(0, y + 62, 2000, 34, 12, "#8D97AD"));

    /// <summary>A plane from so near that one knows everybody in its windows.</summary>
    static Node Plane(float y, params IReadOnlyList<string> faces) => AsOne(
    [
        Box(300, y, 2300, 640, 320, "#FFFFFF", "#DCE6F5"),
        Box(300, y - 170, 2300, 60, 0, Color.Blue),
        .. faces.Zip(SideBySide(faces.Count, 330), (face, x) => Group("window", x + 160, y + 60, 240, 290,
            new Mask { Radius = 110 },
            Box(0, 0, 240, 290, 0, "#8FCDF5", "#D6F1FF"),
            Friend(face, 0, Pose.Wave, .62f, face == "mouse" ? -220 : -320))),
    ]);

    public Node V1()
    {
        string[] others = ["👩🏽", "👨🏿", "👦🏻", "👵🏼", "👧🏽"];
        return Story(
            ([("dad surprised", "Who's sitting on our luggage?")],
                Hall(Mood.Day, 1.3f,
                    Pic(Luggage, 320, -150, 720),
                    Friend("fox", 320, Pose.Sit, .55f, 105, wears: "king's crown"),
                    Friend("dad", -420, Pose.Push, 1.4f, -450).AtIt().FacingRight())),
            ([("pip", "What time does it leave?"), ("dad", "At a quarter to three!")],
                Hall(Mood.Day, 1.6f,
                    Written(360, 210, "Flight 7", "2:45"),
                    Friend("dad", -640, Pose.PointUp, 1.5f, -560),
                    Friend("pip", -130, Pose.Ask, 1.3f, -560))),
            ([("grandma", "No metal, please, sir!")],
                Hall(Mood.Day, 1.2f,
                    Pic(Security, 330, 20, 960).Wobbles(2, .5f),
                    Text("Ring!", 130, 720, 390, 330, color: Color.Red, weight: 800).Comes(.6f),
                    Friend("grandma", -480, Pose.Refuse, 1.3f, -480, wears: "police cap"))),
            ([("fox shy", "A spoon, a bell, a trumpet …")],
                Hall(Mood.Day, 1.4f,
                    Friend("grandma", 640, Pose.Head, 1.1f, -260, wears: "police cap"),
                    Friend("fox", -420, Pose.Shoulders, 1.6f, -600, wears: "frying-pan"),
                    Belt(-330),
                    Pic("🥄", 700, -170, 300).Comes(.2f),
                    Pic("🔔", 330, -150, 300).Comes(.9f),
                    Pic("🎺", -60, -150, 330).Comes(1.6f))),
            ([("owl", "Flight seven has been delayed by ten minutes.")],
                Hall(Mood.Day, 1.3f,
                    Written(380, 200, "Flight 7", "+ 10 minutes", Color.Red),
                    Friend("owl", -560, Pose.Hold, 1.65f, -640, holds: "📢"),
                    Friend("mouse", 640, Pose.Ears, 1, -420))),
            ([("fox happy", "Ten minutes? Then I'll say hello to that family.")],
                Hall(Mood.Day, 1.5f,
                    Pic("scenery/waiting seats", 330, -130, 1250),
                    Friend("👩🏽", 0, Pose.Sit, .95f, -400),
                    Friend("👦🏽", 330, Pose.Sit, .85f, -360),
                    Friend("👧🏽", 650, Pose.Sit, .85f, -360),
                    Friend("fox", -680, Pose.Bow, 1.35f, -440, wears: "🎩"))),
            ([("owl worried", "Flight seven has been delayed by two hours.")],
                Hall(Mood.Evening, 1.3f,
                    Written(300, 230, "Flight 7", "+ 2 hours", Color.Red),
                    Friend("panda", 480, Pose.Sleep, 1.1f, -310),
                    Friend("owl", -560, Pose.Hold, 1.65f, -640, holds: "📢").Feels(Feeling.Tired))),
            ([("fox happy", "Two hours? Then we'll sing!")],
                Hall(Mood.Evening, 1.2f,
                    Friend("👵🏼", 430, Pose.Dance, .85f, -240),
                    Friend("👨🏿", 120, Pose.Sing, .95f, -240),
                    Pic(Luggage, -200, -130, 520),
                    Friend("fox", -200, Pose.PlayTheGuitar, .6f, 60),
                    Friend("👦🏻", 740, Pose.Drum, 1, -430),
                    Friend("👩🏽", -640, Pose.Clap, 1.35f, -480),
                    Pic("🎶", 300, 390, 190).Bobs(0, 40, .4f))),
            ([("pip worried", "Fox! Our plane is here! Everybody is on board!")],
                Hall(Mood.Night, 1.4f, Pic(Gate, 420, 30, 960), Friend("pip", -380, Pose.Shout, 1.9f, -740))),
            ([("fox friendly", "One moment! I must say goodbye to Maria, Ken, Omar …")],
                Hall(Mood.Night, 1.2f,
                [
                    // The last ones stand far behind.
                    .. others.Skip(1).Select((who, i) => Friend(who, 190 + i * 225, Pose.Wave, .9f - i * .12f, -330 + i * 34)).Reverse(),
                    Together("fox", Pose.Hug, "👩🏽", -420, 1.5f, -520),
                ])),
            ([("mei surprised", "Now we're delayed by one fox.")],
                View(new(Place.Hills, Mood.Night), 1.2f, 0, 60,
                    Plane(40, "bear", "panda", "rabbit", "mouse"),
                    Friend("mei", -750, Pose.Head, 1.3f, -480, wears: "peaked-cap"))),
            ([("fox happy", "I've made so many friends! May they come, too?")],
                View(new(Place.Hills, Mood.Night), 1.2f, 0, 60,
                [
                    .. others.Select((who, i) => Friend(who, 0 + i * 212, Pose.Run, .72f - i * .07f, -350 + i * 40)).Reverse(),
                    Friend("fox", -420, Pose.Carry, 1.7f, -600, holds: "🎁"),
                    .. SideBySide(3, 30).Select((x, i) => Pic("🎁", x - 640, -230 + i * 180, 200)),
                ])));
    }

    public Node V2()
    {
        Node Flying(float x, float y, float turned) => Pic("scenery/plane", x, y, 560).Turned(turned);
        // The first questions have a picture.
        var album = WithEachQuestion(new[]
        {
            View(new(Place.Hills, Mood.Evening), 1, 0, 0, Flying(0, 60, 20).Sized(2)),
            View(new(Place.Airport), 1.5f, 0, 60, Flying(0, -60, 0).Sized(2), Pic("💨", -760, -260, 430)),
            Hall(Mood.Day, 1.3f, Written(260, 100, "Flight 9", "+ 10 minutes", Color.Red), Friend("bear", -560, Pose.Shoulders, 1.5f, -560)),
            Hall(Mood.Day, 1.3f, Friend("pip", -480, Pose.UseATelescope, 1.7f, -600), Text("5  6  ?", 330, 380, 100, 1000, color: board, weight: 800)),
        }.Select(page => PhotoCards.Framed(page, 60, 330, 480)).Append(AsOne()));
        return new C12_L12_V2().Finds(Place.Meadow,
            [Stretched("scenery/road", 0, 50, 1920, 130), album],
            [
                Spot("departure", -470, 300, 480, 240,
                    Flying(-470, 300, 18),
                    Flying(-470, 300, 18).Moves(30, 800, .1f, 1.6f), Pic("💨", -710, 170, 200).Comes(.2f)),
                Spot("arrival", 650, 170, 480, 260,
                    Flying(650, 170, -14).Mirrored(),
                    Flying(650, 170, 0).Mirrored().Moves(610, 100, .1f, .5f), Pic("💨", 880, 40, 200).Comes(.6f)),
                Spot("boarding pass", -770, -150, 330, 440,
                    Friend("panda", -770, Pose.Hold, .95f, -370, holds: Ticket),
                    Friend("panda", -770, Pose.Eat, .95f, -370, holds: Ticket)),
                Spot("luggage", -390, -150, 350, 420,
                    AsOne(Pic(Luggage, -390, -150, 440), Pic("🥕", -410, -200, 100)),
                    Group("rolling", 0, 0, 0, 0,
                        Pic(Luggage, -390, -150, 440),
                        Pic("🥕", -410, -200, 100),
                        Friend("rabbit", -400, Pose.Cheer, .38f, 20)).Moves(60, 0, .1f, 1).Moves(0, 0, 1.2f)),
                Spot("security", 20, -140, 380, 460,
                    Pic(Security, 20, -140, 470),
                    Pic(Security, 20, -140, 470).Wobbles(4, .1f), Pic("🥞", 20, 130, 150).Comes(.3f)),
                Spot("gate", 420, -140, 330, 420,
                    Pic(Gate, 420, -130, 430),
                    Pic(Gate, 420, -130, 430), Friend("snail", 420, Pose.Cheer, .55f, -330).Comes(.1f)),
                Spot("delayed", 790, -170, 320, 380,
                    Pic(Delayed, 790, -140, 340),
                    Pic(Delayed, 790, -140, 340), Friend("bear", 700, Pose.Eat, .55f, -390, holds: "🍰").Comes(.1f)),
            ],
            ("It's leaving the ground. Which card is on the board?", "departure", "Have a nice flight!"),
            ("Bump! We're back on the ground.", "arrival", "A soft arrival! Everybody claps."),
            ("Ten minutes late! What stands beside flight nine?", "delayed", "It has been delayed. Bear waits in the cake shop."),
            ("Ours is number seven. What do we look for?", "gate", "It's next to gate six. What a surprise!"),
            ("It shows your name, your seat and the time.", "boarding pass", "Please don't eat it, Panda."),
            ("It's heavy, and it has wheels, but no engine.", "luggage", "That one's mine, with the carrot on it."),
            ("They look into your bag and ask about the pan.", "security", "\"It's for pancakes,\" said Fox at security."));
    }

    public Node V3()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("scarf", "🧣"),
            ("boarding pass", PictureOf("boarding pass")),
            ("teddy", "🧸"),
            ("suitcase", "🧳"),
            ("spoon", "🥄"),
            ("cake", "🍰"),
            ("newspaper", "📰"),
            ("sunglasses", "🕶️"),
        ];
        (string Name, float X, Node Look)[] places =
        [
            ("counter", -810, Pic("help-desk", 0, -60, 310)),
            ("belt", -520, AsOne(
                Box(0, -10, 280, 330, 60, "#8FA8E8", "#5B78C4"),
                Box(0, -40, 200, 210, 30, "#2A3042"),
                Box(0, -175, 290, 130, 40, "#6B7488", "#454D60"),
                Box(0, -117, 290, 30, 12, "#8D97AD"))),
            ("gate", -270, Pic(Gate, 0, -20, 380)),
            ("pilot", 10, Friend("👩🏻‍✈️", 0, Pose.Stand, .88f, -300)),
            ("cook", 300, Friend("👨🏻‍🍳", 0, Pose.Stand, .84f, -290)),
            ("baby", 560, Friend("👶🏻", 0, Pose.SitOnTheGround, .95f, -300)),
            ("Grandpa", 810, Friend("grandpa", 0, Pose.Stand, .9f, -300)),
        ];
        (string Who, string Line, string Answer, string Reply)[] asked =
        [
            ("mei", "Today we help at the airport.", "0", ""),
            ("mei",
                "Snail shows her boarding pass and her luggage. / This goes to the counter, and that goes onto the belt.",
                "2,boarding pass,counter,suitcase,belt", "Snail may go. It takes her two hours to get to the gate."),
            ("mei",
                "These two are lost! / The pilot is looking for her sunglasses, and the cook is looking for his spoon.",
                "2,sunglasses,pilot,spoon,cook", "Now the sun may come."),
            ("jun", "A loudspeaker! Flight four has been delayed by half an hour.", "0", ""),
            ("mei",
                "Half an hour is a long time. / Bring the baby a bear and Grandpa a newspaper.", "2,teddy,baby,newspaper,Grandpa",
                "Now it's quiet. Even Grandpa."),
            ("mei",
                "Security, please! / The spoon goes onto the belt, and the boarding pass goes to the gate.",
                "2,spoon,belt,boarding pass,gate", "The spoon is clean, says the machine."),
            ("mei happy", "Very good! Now everybody is in a hurry.", "0", ""),
            ("mei",
                "The cook's neck is cold, and Grandpa is hungry. / Who gets the scarf, and who gets the cake?", "2,scarf,cook,cake,Grandpa",
                "Don't mix them up, Grandpa!"),
            ("mei",
                "Two things are missing! / Grandpa can't find his luggage, and the pilot can't find her bear.",
                "2,suitcase,Grandpa,teddy,pilot", "Pilots have bears, too."),
            ("mei",
                "The cook wants to fly with us, and the pilot wants to read. / But not while she's flying, please!",
                "2,boarding pass,cook,newspaper,pilot", "First she reads, and then she flies."),
            ("mei",
                "Arrival of the cake! / It's waiting at the gate, and Grandpa is already asking for a spoon.", "2,cake,gate,spoon,Grandpa",
                "He was faster than the plane."),
            ("mei proud", "Ready for departure. Thank you, crew!", "0", ""),
        ];
        var part = new C12_L12_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line.Replace(" / ", " ", StringComparison.Ordinal), a.Who),
                _answer = a.Answer,
                _extraQuestion = a.Reply,
                _extraAudio = a.Reply == "" ? null : Spoken(a.Reply),
            })],
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => Loose(t.Name, t.Picture, 185))],
        };
        Queue<Node> heard = new(
        [
            Hall(Mood.Day, 1.5f, Pic(Luggage, 400, -60, 860), Friend("mei", -360, Pose.Beckon, 1.8f, -720, wears: "peaked-cap")),
            Hall(Mood.Day, 1.3f,
                Written(330, 220, "Flight 4", "+ 30 minutes", Color.Red),
                Friend("👶🏻", 380, Pose.Cry, 1.2f, -400),
                Friend("jun", -520, Pose.Ears, 1.65f, -640)),
            Hall(Mood.Evening, 1.2f,
                Friend("👨🏻‍🍳", 640, Pose.Run, .8f, -240),
                Friend("👩🏻‍✈️", 260, Pose.Run, 1.05f, -300),
                Friend("grandpa", -330, Pose.Run, 1.55f, -480)),
            View(new(Place.Hills, Mood.Evening), 1.2f, 0, 60,
                Plane(60, "👩🏻‍✈️", "👨🏻‍🍳", "grandpa"),
                Friend("mei", -680, Pose.Wave, 1.5f, -560, wears: "peaked-cap")),
        ]);
        PlacesFor(part, [.. places.Select(place => Group(place.Name, place.X, 60, 250, 560,
            [new Shape { Color = Color.Clear }, .. things.Select(t => Later(t.Name, Pic(t.Picture, 0, t.Name == "sunglasses" ? 85 : -70, 165)))]))]);
        return On(Place.Airport, Scene(part,
        [
            .. places.Select(place => Group("there", place.X, 80, 0, 0, place.Look)),
            .. part.slotItemList,
            // What is lost lies on a bench.
            Plank(0, -325, 1880, 96),
            .. part.dragItemList.Zip(SideBySide(8, 225), (thing, x) => Group("lying", x, -200, 0, 0, thing)),
            // What is only heard has a picture of its own.
            WithEachQuestion(asked.Select(a => a.Answer == "0" ? heard.Dequeue() : AsOne())),
        ]));
    }

    public Node V4()
    {
        var first = new C12_L12_V4_1();
        var cards = first.Row([("early", null), ("on time", null), ("late", null)],
            ("The train left at five, and Bear came at ten past.", "late", "Bye-bye, train! Bye-bye, Bear!"),
            ("Her train goes on Friday, and today is Tuesday.", "early", "Snail has packed breakfast for four days."),
            ("\"I'll be there at nine,\" it said. And here it is!", "on time", "Good morning, dear bus!"));
        var pictures = Scene(first,
            WithEachQuestion(
                View(new(Place.Station, Mood.Evening), 1.2f, 0, 30,
                    Pic("🚂", 690, -40, 560).Moves(1400, -40, .4f, 2),
                    Pic("💨", 560, 130, 360),
                    Friend("bear", -330, Pose.Run, 1.2f, -330)),
                View(new(Place.Station), 1.4f, 0, 30,
                    Pic("bench", 130, -60, 900),
                    Friend("snail", 130, Pose.Read, 1.2f, -90),
                    Pic("🧳", -560, -190, 430),
                    Pic("🥐", -640, 80, 170),
                    Pic("🥛", -490, 80, 170)),
                View(new(Place.Street), 1.3f, 0, 60, Pic("🚌", -230, 30, 1000), Clock(9, 0, 620, 230, 480))),
            Group("cards", 0, 0, 0, 0, cards));
        (string Line, (int Hour, int Minute) From, (int Hour, int Minute) To, string[] Times, string Reply)[] asked =
        [
            ("The train to the sea leaves at two o'clock. It's ten minutes late.",
                (2, 0),
                (2, 10),
                ["1:50", "2:10", "2:30"],
                "Ten past two. Time for an ice cream!"),
            ("\"What time does it leave?\" \"At a quarter to three.\"", (3, 0), (2, 45), ["2:45", "2:15", "3:15"], "A quarter to three. Run!"),
            ("The bus was due at five. It has been delayed by a sheep: five minutes!",
                (5, 0),
                (5, 5),
                ["4:55", "5:50", "5:05"],
                "The sheep says sorry."),
            ("This one was due at four, and it's ten minutes early!",
                (4, 0),
                (3, 50),
                ["4:10", "3:50", "4:50"],
                "Somebody had the wind behind them."),
            ("Half past six, and the driver needs another quarter of an hour.",
                (6, 30),
                (6, 45),
                ["6:45", "6:15", "7:15"],
                "He's looking for his cap. It's on his head."),
            ("It was due at eight, but it's twenty minutes late.",
                (8, 0),
                (8, 20),
                ["7:40", "8:40", "8:20"],
                "Twenty past eight, and Bear is asleep."),
        ];
        Node[] waiting =
        [
            View(new(Place.Station), 1.3f, 0, 40, Friend("bear", -640, Pose.Hold, 1.5f, -560, holds: "🍦")),
            View(new(Place.Station, Mood.Evening), 1.5f, 0, 40, Friend("dad", -640, Pose.Run, 1.35f, -480)),
            View(new(Place.Street), 1.4f, 0, 60, Pic("🚌", -700, 60, 760), Friend("🐑", -560, Pose.Sit, 1.1f, -400)),
            View(new(Place.Sea), 1.3f, 0, 160, Pic("blowing-cloud", -700, 230, 430), Pic("⛵", -590, -150, 430).Wobbles(8, .3f)),
            View(new(Place.Street, Mood.Evening), 1.7f, 0, 60, Friend("panda", -640, Pose.Head, 1.5f, -540, wears: "peaked-cap")),
            View(new(Place.Station, Mood.Night), 1.4f, 0, 40, Friend("bear", -600, Pose.Sleep, 1.15f, -260), Pic("💤", -520, 190, 260)),
        ];
        var rows = asked.Select(a => a.Times.Zip(SideBySide(3, 215), (time, y) => CardNode(time, 400, 180, 700, 70 - y)).ToArray()).ToArray();
        var part = new C12_L12_V4
        {
            firstTime = [.. asked.Select(a => new CustomTimer { __hour = a.From.Hour, __minute = a.From.Minute })],
            secondTime = [.. asked.Select(a => new CustomTimer { __hour = a.To.Hour, __minute = a.To.Minute })],
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.To.Hour}:{a.To.Minute:00}"))],
            cards = [.. asked.SelectMany(a => a.Times.Select(time => new Card
            {
                _identifier = time,
                _rightdescription = a.Reply,
                _rightaudio = Spoken(a.Reply),
            }))],
            cardTransList = [.. rows.SelectMany(r => r)],
        };
        foreach (var card in part.cardTransList) card["face"]["text"].Get<Label>()!.FontSize = 110;
        first.next = Later(Scene(part,
            WithEachQuestion(waiting),
            Group("clocks", 0, 0, 0, 0,
                asked.Zip(rows, (a, times) => Group("question", 0, 0, 0, 0, [Clock(a.From.Hour, a.From.Minute, 120, 70, 700), .. times])))));
        return Scene(new Stages(), new Backdrop(Place.Station, Mood.Evening), pictures, first.next);
    }

    public Node V5()
    {
        (string Name, Sprite Inside)[] luggage =
        [
            ("suitcase with gloves", "🧤"),
            ("box with a dog", "🐕"),
            ("suitcase with a map", "🗺️"),
            ("suitcase with a swimsuit", "🩱"),
            ("suitcase with binoculars", "binoculars"),
        ];
        // Each belt ends in another part of the world.
        (string Name, Backdrop There, Node Waits)[] belts =
        [
            ("sea", new(Place.Beach), Friend("🦀", 65, Pose.Wave, .5f, -200)),
            ("snow", new(Place.Snow), Friend("🐧", 65, Pose.Wave, .5f, -200)),
            ("jungle", new(Place.Jungle), Friend("🐒", 65, Pose.Wave, .5f, -200)),
            ("city", new(Place.Street), Friend("🐦", 65, Pose.Wave, .5f, -200)),
        ];
        static Node Open(Sprite inside, float x, float y, float size) => Group("open", x, y, 0, 0,
            Pic(inside.Name == "🐕" ? "open-box" : "open-suitcase", 0, 0, size), Pic(inside,
                0,
                size * (inside.Name == "🐕" ? .22f : -.08f),
                size * .52f));
        (string Who, string Line, string Answer, string Right, string Wrong)[] asked =
        [
            ("pip", "I've packed my swimsuit and a bucket.", "suitcase with a swimsuit,sea", "Departure for the beach!", "There's no sand there."),
            ("mum", "There are four pairs of gloves in mine.", "suitcase with gloves,snow", "Brrr! Have fun!", "Who needs gloves in that place?"),
            ("dad",
                "Mine has binoculars and a mosquito net in it.", "suitcase with binoculars,jungle", "Say hello to the sloth.",
                "Mosquitoes wouldn't like it there."),
            ("mei",
                "I only need a map of the museums.", "suitcase with a map,city", "Look left before you cross!",
                "Have you ever seen a museum on a tree?"),
            ("jun",
                "My luggage barks. It wants to dig holes and chase waves.", "box with a dog,sea", "The dog has a better seat than I have.",
                "Waves, remember?"),
        ];
        var part = new C12_L12_V5
        {
            problems = [.. asked.Select(a =>
            {
                var question = a.Who.Asks(a.Line, a.Answer);
                (question._wrongDescription, question._wrongAudio) = (a.Wrong, Spoken(a.Wrong));
                return question;
            })],
            dragItems = [.. luggage.Select(l =>
            {
                var reply = asked.First(a => a.Answer.StartsWith(l.Name, StringComparison.Ordinal)).Right;
                return new Card { _identifier = l.Name, _rightdescription = reply, _rightaudio = Spoken(reply) };
            })],
            dragItemList = [.. luggage.Select(l => Loose(l.Name, Open(l.Inside, 0, 0, 260), 250))],
        };
        PlacesFor(part, [.. belts.Zip(SideBySide(4, 370), (belt, x) => Group(belt.Name, x + 200, 110, 350, 480,
            [
                new Shape { Color = Color.Clear },
                Box(0, 30, 372, 432, 165, "#FFFFFF", "#B9C6DF"),
                Group("window", 0, 30, 340, 400, new Mask { Radius = 150 }, Group("there", 0, 60, 1152, 648, belt.There), belt.Waits),
                Box(0, -190, 350, 110, 30, "#6B7488", "#454D60"),
                Box(0, -142, 350, 26, 10, "#8D97AD"),
                .. luggage.Select(l => Later(l.Name, Open(l.Inside, 0, -50, 230).Moves(-70, -15, .5f, .8f).Grows(.6f, .5f, .8f).With(WrongSign(120)))),
            ]))]);
        return On(Place.Airport, Scene(part,
        [
            .. part.slotItemList,
            WithEachQuestion(asked.Select(a => Friend(a.Who, -790, Pose.Explain, a.Who is "mum" or "dad" ? 1.15f : 1.35f, -410))),
            Box(200, 455, 1000, 140, 30, "#3B4D8C", board),
            Group("list", 200, 452, 0, 0,
                asked.Zip(
                    SideBySide(5, 190),
                    (a, x) => Later(Pic(luggage.First(l => a.Answer.StartsWith(l.Name, StringComparison.Ordinal)).Inside, x, 0, 110)))),
            .. part.dragItemList.Zip(SideBySide(5, 280), (thing, x) => Group("lying", x + 200, -250, 0, 0, thing)),
        ]));
    }

    public Node V6() => WrittenSheets.Of(new C12_L12_V6(), new C_Btn_Submit1(), Place.Island, hints: true,
        ("",
            ["Flight 7 to the island:", "[departure] at 2:45 from [gate] number 7."],
            View(new(Place.Island), 1.4f, 0, 0, Pic("scenery/plane", -60, 130, 1200).Turned(12).Bobs(40, 30, .3f, 1)),
            ""),
        ("",
            ["The plane has been [delayed]", "by ten [minutes]. Bear is happy."],
            Hall(Mood.Day, 1.5f, Pic(Delayed, 380, 130, 640), Friend("bear", -430, Pose.Eat, 1.45f, -560, holds: "🍰")),
            ""),
        ("",
            ["The woman at [security]", "found a [pan] under my hat."],
            Hall(Mood.Evening, 1.5f, Friend("👮🏽‍♀️", 380, Pose.Head, 1.2f, -540), Friend("fox", -330, Pose.Shoulders, 1.3f, -560, wears: "frying-pan")),
            ""),
        ("",
            ["Our [luggage] is seven suitcases", "and one [fox] on top."],
            View(new(Place.Street), 1.4f, 0, 40, Pic(Luggage, 0, -220, 760), Friend("fox", 0, Pose.Sit, .5f, 45)),
            ""),
        ("",
            ["I've lost my boarding [pass].", "I think I've [eaten] it."],
            Hall(Mood.Night, 1.8f, Friend("panda", -60, Pose.Eat, 1.7f, -660, holds: Ticket)),
            ""),
        ("",
            ["After our [arrival] we ran", "to the [sea]. Love, Pip"],
            View(new(Place.Beach, Mood.Evening), 1.5f, 0, 40,
                Friend("pip", -330, Pose.Run, 1.5f, -420),
                Friend("fox", 300, Pose.Jump, 1.5f, -420),
                Pic("💦", 700, 60, 330)),
            "")).OverPictures(up: 100);

    static Node Porthole(float x, float y, float size, params IEnumerable<Node> seen) => Group("porthole", x, y, 0, 0,
        Box(0, 0, 300, 370, 140, "#FFFFFF", "#C9D3E6"),
        Group("outside", 0, 0, 250, 320, [new Mask { Radius = 115 }, Group("meadow", 0, 60, 1000, 562, new Backdrop(Place.Meadow)), .. seen])).Sized(size);

    static Node Seat(float x, float size) => Group("seat", x, -260, 0, 0,
        Box(0, 140, 400, 560, 110, "#5B9BE0", "#3570B0"),
        Box(0, 330, 280, 130, 60, "#FFFFFF", "#DCE6F5"),
        Box(0, -90, 470, 170, 60, "#6FABEA", "#3F7DC0"),
        Box(-220, 0, 80, 260, 40, "#3570B0"),
        Box(220, 0, 80, 260, 40, "#3570B0")).Sized(size);

    /// <summary>Inside the plane.</summary>
    static Node Cabin(params IEnumerable<IPiece?> with) => Named("page", AsOne(
    [
        Box(0, 0, 1920, 1080, 0, "#FFFFFF", "#D5DEEE"),
        Box(0, 470, 1920, 150, 0, "#C3CFE4", "#E8EEF8"),
        Box(0, -480, 1920, 240, 0, "#8FA3BC", "#6F839F"),
        .. with,
    ]));

    public Node V7()
    {
        static IEnumerable<Node> Portholes() => SideBySide(4, 480).Select(x => Porthole(x, 180, .9f));
        static Node Ants(float y) => AsOne(Pic("🐜", -60, y, 90), Pic("🐜", 60, y - 30, 90));
        return Story(
            ([("mouse friendly", "Excuse me, my boarding pass says that this is my seat.")],
                Cabin(
                [
                    .. Portholes(),
                    Seat(300, 1.15f),
                    Friend("bear", 300, Pose.Sit, 1.25f, -430),
                    Friend("mouse", -430, Pose.Hold, 1.6f, -470, holds: Ticket),
                ])),
            ([("bear shy", "I'm sorry, I can't get up. The seat is coming with me.")],
                Cabin(
                [
                    .. Portholes(),
                    Seat(230, 1).Turned(-12).At(200, -60),
                    Friend("bear", 250, Pose.Shoulders, 1.45f, -500),
                    Friend("mouse", -560, Pose.Head, 1.3f, -420),
                ])),
            ([("mouse happy", "Then I'll sit on your head. Now I have a window!")],
                // From outside.
                View(new(Place.Meadow), 1.2f, 0, 60,
                    Box(0, 90, 2300, 860, 360, "#FFFFFF", "#DCE6F5"),
                    Box(0, -230, 2300, 70, 0, Color.Blue),
                    Group("window", 0, 150, 820, 640, new Mask { Radius = 260 },
                        Box(0, 0, 820, 640, 0, "#BFD8F2"),
                        Friend("bear", 0, Pose.Stand, 1.35f, -780).Looks(0, -8),
                        Friend("mouse", 0, Pose.Cheer, .62f, -30)))),
            ([("bear worried", "Is it far down?")],
                Cabin(
                    Porthole(560, 120, 1.8f, Ants(-60)),
                    Friend("bear", -200, Pose.Eyes, 1.8f, -880),
                    Friend("mouse", -200, Pose.UseATelescope, .48f, 190).FacingRight())),
            ([("mouse surprised", "The cars are as small as ants.")],
                Cabin(Porthole(330, 40, 2.7f, Ants(-40)), Friend("mouse", -520, Pose.Point, 1.8f, -560))),
            ([("bear laughs", "Oh, those are ants. We haven't left yet.")],
                View(new(Place.Meadow), 1.3f, 0, 60,
                    Plane(250, "mouse", "bear", "rabbit"),
                    Group("picnic", 0, 0, 0, 0,
                        [.. SideBySide(4, 210).Select(x => Pic("🐜", x, -290, 190)), Pic("🍞", 0, -130, 330)]).Moves(-230, 0, .3f, 4))));
    }

    public Node V8()
    {
        var cards = new[] { 3, 4, 0, 6, 5, 1, 2 }.Select(i => Words[i]).Pictured();
        const string opening = "Rocket airport, good morning! Answer well, and you'll fly.";
        var part = new C12_L12_V8
        {
            obj = [.. Enumerable.Range(0, 8).Select(i => i == 0 ? Rocket(0) : Later(Rocket(i)))],
        };
        part.Knows([.. cards.Select(c => (c.Name, (Sprite?)c.Picture))],
            ("This says which seat is yours.", "boarding pass", "Seat one. There's only one.", ""),
            ("Walk through the frame, please. No pans!", "security", "Silence! Well done.", ""),
            ("Put it on the belt. It's too heavy for your arms.", "luggage", "On the moon it'll be light.", ""),
            ("Look for the door with a number.", "gate", "Mind the stars, please.", ""),
            ("Wait! The moon isn't ready. We're ten minutes late.", "delayed", "The moon is brushing its teeth.", ""),
            ("All engines on! We're leaving the Earth.", "departure", "Three, two, one, whoosh!", ""),
            ("Soft, softer, bump! Welcome to the moon!", "arrival", "It smells of cheese.", ""));
        Vector2[] floating = [new(-420, 330), new(-110, 250), new(220, 360), new(430, 130), new(-360, 50), new(110, -30), new(-130, -190)];
        // Everything floats in a bubble of its own.
        part.cardTransList = [.. cards.Zip(floating, (c, at) => Group(c.Name, at.X, at.Y, 270, 270,
            new Shape { Color = Color.Clear },
            Oval(0, 0, 270, 270, "#BFD8FF50", "#8FA8FF70"),
            Pic(c.Picture, 0, 0, 200),
            Gleam(new(270, 270), .84f, 12),
            Later(Group("right", 0, 0, 270, 270, new Sparkling())),
            WrongSign(130)))];
        return On(Place.Space, Scene(part,
        [
            Friend("robot", -760, Pose.Point, 1.25f, -400),
            Pic("🌕", 830, 430, 260),
            Friend("mouse", 480, Pose.Wave, .55f, -340, wears: "space-helmet"),
            Group("rocket", 0, 0, 0, 0, part.obj),
            Later("fall", AsOne(Pic("🚀", 740, 260, 260).Turned(-135).Moves(740, -240, .1f, 1.2f))),
            .. part.cardTransList,
        ])).After(([("robot friendly", opening)],
            View(new(Place.Space), 1.4f, 0, 60, Pic("🚀", 400, 60, 860).Turned(45), Friend("robot", -400, Pose.Wave, 1.8f, -700))));

        // It rises with every answer.
        static Node Rocket(int done) => Group("stage", 740,
            -230 + done * 78, 0, 0,
            done == 0 ? null : Pic("🔥", 0, -170, 150).Turned(-180),
            Pic("🚀", 0, 0, 380).Turned(45));
    }

    static Node There(Backdrop there, params IEnumerable<Node> acting) => View(there, 1.3f, 0, 60, Group("acting", 225, -298, 0, 0, acting).Sized(1.55f));

    static Node Rider(string who, float x, Pose pose, float size = .85f, Sprite? holds = null) => Friend(who, x, pose, size, -66, holds);

    public Node V9() => new C12_L12_V9().Closes(Place.Beach, Grows.Sandcastle,
    [
        ("What time does the boat [leave]? At a quarter to nine.", There(new(Place.Sea), Pic("⛴️", -230, 150, 400), Clock(8, 45, 60, 230, 270))),
        ("It has been [delayed] by ten minutes, so we can buy sandwiches.",
            There(new(Place.Airport), Pic(Delayed, 40, 170, 300), Rider("bear", -290, Pose.Eat, holds: "🥪"))),
        ("The board with the rising plane shows all [departures].",
            There(new(Place.Hills, Mood.Evening), Pic("scenery/plane", -145, 200, 720).Turned(16))),
        ("Grandma is waiting for us at [arrivals]. She has balloons.",
            There(new(Place.Airport), Pic("🎈", 0, 270, 250), Pic("🎈", 120, 180, 230), Rider("grandma", -260, Pose.Wave, .78f))),
        ("Our plane is at [gate] seven.", There(new(Place.Airport, Mood.Evening), Pic(Gate, -20, 130, 420), Rider("snail", -330, Pose.Wave, .8f))),
        ("My [luggage] is the green suitcase with the sticker.",
            There(new(Place.Street), Pic(Luggage, -30, 130, 430), Pic("⭐", -60, 215, 70), Rider("mouse", -350, Pose.Cheer))),
        ("At [security] they looked into my lunch box.",
            There(new(Place.Airport, Mood.Night), Pic("lunch-box", 50, 50, 290), Rider("👮🏻", -270, Pose.Eyes, .72f))),
        ("Show your boarding [pass], please!", There(new(Place.Airport), Rider("panda", -145, Pose.Hold, .95f, Ticket))),
        ("It's 2:45: it's a [quarter] to three.", There(new(Place.Station), Clock(2, 45, -60, 165, 400), Rider("pip", -380, Pose.PointUp, .8f))),
        ("Please fasten your seat [belt]. We're landing now.",
            There(new(Place.Hills), Seat(-145, .62f).At(-145, 40), Friend("mouse", -145, Pose.Sit, .75f, -20), Pic("seat-belt", -145, 90, 210))),
    ]).Ends("fox", "Look, my ten friends have come, too!");
}
