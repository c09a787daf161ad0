using static Kestova.Camps.Drinks;
using static Kestova.Camps.Houses;

namespace Kestova.Camps;

/// <summary>Panda orders one noodle. It runs through the whole town, and at its other end sits Bear.</summary>
public sealed class C6_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("One long noodle", "🥢");

    public override Place[] Places =>
    [
        Place.Restaurant, Place.Restaurant, Place.Kitchen, Place.Restaurant, Place.Restaurant, Place.LivingRoom, Place.Party, Place.Restaurant,
    ];

    public override string[] Hosts => ["panda", "mei", "mouse", "fox", "rabbit", "jun", "pip", "bear"];

    public override Word[] Words =>
    [
        new("restaurant", "restaurant"),
        new("order", "✍️"),
        new("fried rice", FriedRice),
        new("dessert", Dessert),
        new("bill", Bill),
    ];

    public override Phrase[] Phrases => ["Would you like some soup?", "Yes, please.", "No, thank you."];

    public override Phrase[] Tale => ["Panda orders one bowl of noodles.", "It is one single noodle, and it is as long as the street."];

    const string Waiter = "🤵🏻", Cook = "👨🏻‍🍳", Kitten = "🐱";
    const string Soup = "🍲", Noodles = "🍜", FriedRice = "fried-rice", Dumplings = "🥟", Fish = "🐟", Dessert = "🍨", Bill = "🧾", Salad = "🥗";

    /// <summary>A noodle through these points, without corners.</summary>
    static Node Noodle(params IReadOnlyList<(float X, float Y)> way)
    {
        Vector2 At(int i) => new(way[Math.Clamp(i, 0, way.Count - 1)].X, way[Math.Clamp(i, 0, way.Count - 1)].Y);
        List<Vector2> points = [.. Enumerable.Range(0, way.Count - 1).SelectMany(i => Enumerable.Range(0, 12).Select(part =>
        {
            var (t, a, b, c, d) = (part / 12f, At(i - 1), At(i), At(i + 1), At(i + 2));
            return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
        })), At(way.Count - 1)];
        return Group("noodle", 0, 0, 0, 0,
            new Line { Points = points, Thickness = 30, Color = "#E0A83C", Touchable = false },
            new Line { Points = points, Thickness = 20, Color = "#FFE08A", Touchable = false });
    }

    static ContentUnit Unit((string Who, string Line)[] lines, Node page) => new()
    {
        sentenceList = [.. lines.Select(l => l.Line)],
        clipList = [.. lines.Select(l => Spoken(l.Line, l.Who))],
        showTrans = [Later(page)],
    };

    // Pages first, and then the second stage beside the script.
    static Node Told(UnitsThenMore part, ContentUnit[] units, QuizPart then, Node stage)
    {
        part.contentUnits = units;
        var scene = Scene(part, Group("content", 0, 0, World.Width, World.Height, units.Select(u => u.showTrans[0])), Later("question", stage));
        scene.Add(then);
        return scene;
    }

    // Who orders stands beside the cards, and what is found comes to them.
    static Node Ordering(CardsAfterUnits quiz, Place place,
        IReadOnlyList<(string Name, Sprite Picture)> cards, params IReadOnlyList<(Node Who, string Line, string Answer)> asked)
    {
        var answers = StageFor(cards);
        var page = Ordering(quiz, new Backdrop(place), [answers.Scenery], [.. answers.Cards.Zip(cards, (card, c) => Named(c.Name, card))], asked);
        foreach (var (card, (name, picture)) in quiz.cards.Zip(cards))
        {
            card._sprite = picture;
            var found = answers.Cards.First(a => a.Name == name);
            var served = page.Add(Later(Pic(picture, found.Position.X, found.Position.Y, 210).Moves(-520, -130, 0, .4f)));
            quiz.Changes(name, new() { Waits = found["face"], Does = served, Stays = false });
        }
        return page;
    }

    // The same with things that stand where they belong.
    static Node Ordering(CardsAfterUnits quiz, Backdrop landscape,
        IReadOnlyList<IPiece?> scenery, IReadOnlyList<Node> things, params IReadOnlyList<(Node Who, string Line, string Answer)> asked)
    {
        quiz._rightaudio = "fx:right";
        quiz.cards = [.. things.Select(t => new Card { _identifier = t.Name })];
        quiz.cardTransList = [.. things];
        quiz.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        return Page(landscape,
            [.. scenery, Group("who", -730, 0, 0, 0, [new TurnsWithQuestions(), .. asked.Select((a, i) => i == 0 ? a.Who : Later(a.Who))]), .. things]);
    }

    static Node Orders(string who, Pose pose = Pose.Stand, Feeling feeling = Feeling.Hungry, float size = 1) => Friend(who, 0, pose, size).Feels(feeling).FacingRight();

    public Node V1()
    {
        Node[] AtTable(Pose panda, Feeling feels, Sprite? holds = null) =>
        [
            .. Seated("fox", -640),
            .. Seated("pip", 330),
            Flat("stool", -150, Ground + 62, 190, 124, "#E0A878", 24),
            Friend("panda", -150, panda, holds: holds).Feels(feels),
            Table(-150, Ground - 10, 620, 190, "#FFF3D6"),
        ];
        var quiz = new C6_L10_V1_CardQuiz();
        return Told(new C6_L10_V1(),
        [
            Unit([("panda", "My tummy is as empty as a drum.")], Page(Place.Restaurant, AtTable(Pose.Drum, Feeling.Hungry))),
            Unit([(Waiter, "Welcome to our restaurant! Would you like some soup?"), ("fox", "Yes, please.")],
                Page(Place.Restaurant,
                    [.. AtTable(Pose.Sit, Feeling.Hungry), Friend(Waiter, 790, Pose.Bow, .95f).Does(Pose.Stand, 2.6f), Pic(Soup, -330, -100, 180).Comes(4.2f)])),
            Unit([(Waiter, "And you? Can I take your order?"), ("panda", "One bowl of noodles, please!")],
                Page(Place.Restaurant, [.. AtTable(Pose.Sit, Feeling.Happy), Friend(Waiter, 760, Pose.Hold, .95f, holds: "📝")])),
            Unit([("panda", "It's only one noodle!")],
                Page(Place.Restaurant,
                [
                    Friend("fox", -680, Pose.Stand).Feels(Feeling.Surprised),
                    Table(180, Ground, 700, 190, "#FFF3D6"),
                    Noodle((180, -60), (150, 120), (260, 260), (120, 380), (-60, 330), (-90, 190)).Comes(.6f),
                    Pic(Noodles, 180, -70, 230),
                    Friend("panda", -200, Pose.PointUp, 1.05f, holds: "🥢").FacingRight().Feels(Feeling.Surprised),
                    Friend("pip", 720, Pose.Stand).Feels(Feeling.Surprised),
                ])),
            Unit([("panda", "It's very long. Where does it end?")],
                Page(Place.Restaurant,
                [
                    Friend("panda", -600, Pose.Eat, 1.05f, holds: "🥢").FacingRight(),
                    Table(-60, Ground, 700, 190, "#FFF3D6"),
                    Noodle((-520, 10), (-300, -90), (-60, -140), (200, -140), (330, -300), (560, -250), (700, -330), (1000, -280)),
                    Panel("door", 790, 0, 250, 620, "#FFE9A8"),
                    Friend("fox", 480, Pose.Run, .9f).Walks(900, 1),
                ])),
            Unit([("fox", "It goes round the lamp … and down the road!")],
                Page(Place.Street,
                [
                    Noodle((-1000, -300),
                        (-760, -120), (-800, 120), (-640, 60), (-700, -140), (-420, -290), (-100, -200), (180, -60), (460, -200), (700, -290), (1000, -250)),
                    Friend("fox", -480, Pose.Run).Walks(40, 1.5f),
                    Friend("mei", 380, Pose.Jump, .95f),
                    Friend("jun", 700, Pose.Jump, .95f),
                ])),
            Unit([("pip", "Quick, Panda, eat! The bus is waiting!")],
                Page(Place.Street,
                [
                    Big("🚌", 480, -90, 620),
                    Friend("pip", -620, Pose.Shout, 1.1f).Feels(Feeling.Worried),
                    Noodle((-1000, -270), (-600, -330), (-200, -290), (100, -340), (500, -320), (1000, -290)),
                ])),
            Unit([("bear", "Mmm! What a long noodle!")],
                Page(Place.Park,
                [
                    Flat("stool", 300, Ground + 62, 210, 124, "#E0A878", 24),
                    Friend("bear", 300, Pose.Eat, 1.1f, holds: Noodles).Feels(Feeling.Yummy),
                    Noodle((-1000, -300), (-600, -240), (-300, -320), (-60, -200), (60, -60), (215, -40)),
                    Pic("🌳", 760, -40, 560),
                ])),
            Unit([("panda", "Bear?"), ("bear", "Panda?")],
                Page(Place.Street,
                [
                    Noodle((-150, 15), (0, -20), (150, 15)).Leaves(1.9f),
                    Friend("panda", -270, Pose.Stand, 1.1f).Feels(Feeling.Surprised).Leaves(1.9f),
                    Friend("bear", 270, Pose.Stand, 1.1f).Feels(Feeling.Surprised).Leaves(1.9f),
                    Together("panda", Pose.Hug, "bear", 0, 1.1f).Appears(1.9f),
                    Big("❤️", 0, 360, 150).Comes(2.2f),
                    Friend("fox", -760, Pose.Clap),
                    Friend("pip", 780, Pose.Clap),
                ])),
        ], quiz, Ordering(quiz, Place.Restaurant,
        [
            ("soup", Soup), ("noodles", Noodles), ("fried rice", PictureOf("fried rice")), ("dumplings", Dumplings), ("fish", Fish), ("dessert", PictureOf("dessert")), ("tea", Tea),
            ("salad", Salad),
        ],
            (Orders("fox"), "Fox wants something hot, and he needs a spoon.", "soup"),
            (Orders("pip"), "Pip would like little white pillows, full of meat.", "dumplings"),
            (Orders("mum", feeling: Feeling.Happy, size: .95f), "Mum says, \"Rice, please, but yellow, and with peas.\"", "fried rice"),
            (Orders("rabbit"), "Rabbit wants everything green in one bowl.", "salad"),
            (Orders("panda", Pose.Cheer, Feeling.Happy), "Panda still likes them long. Again, please!", "noodles"),
            (Orders(Kitten), "Cat orders something that can swim.", "fish"),
            (Orders("bear", Pose.Cheer, Feeling.Happy), "And everybody wants something sweet at the end!", "dessert")));
    }

    public Node V2()
    {
        static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Restaurant, Mood.Evening), with);
        static Node[] Plant(float x) => [Friend("zarir", x + 30, Pose.Stand, .9f).Feels(Feeling.Shy), Pic("🪴", x - 40, -130, 480)];
        var drag = new C6_L10_V2_CardDrag { dragMode = ITemDragDropMode.SlotItemShow };
        (string Name, Sprite Picture)[] dishes =
        [
            ("dumplings", Dumplings), ("soup", Soup), ("dessert", PictureOf("dessert")), ("fried rice", PictureOf("fried rice")), ("lemonade", "lemonade"),
        ];
        (Node[] Guests, Sprite First, Sprite Second)[] tables =
        [
            ([Friend("grandpa", -135, Pose.Stand, .68f, -190).Feels(Feeling.Hungry), Friend("grandma", 135, Pose.Stand, .68f, -190)], FriedRice, Soup),
            ([Friend("mei", -125, Pose.Stand, .8f, -190), Friend("jun", 125, Pose.Stand, .8f, -190).Feels(Feeling.Hungry)], Dumplings, "lemonade"),
            ([Friend("zarir", 60, Pose.Wave, .75f, -190).Feels(Feeling.Shy), Pic("🪴", -10, 20, 380)], Dessert, Dessert),
        ];
        drag.dragItems = [.. dishes.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })];
        drag.dragItemList = [.. dishes.Select(d => DragCard(d.Name, 200, 200, d.Picture))];
        drag.slotItems = [.. tables.Select((_, i) => new Card { _identifier = $"table {i + 1}" })];
        drag.slotItemList = [.. tables.Select((t, i) => Group($"table {i + 1}", (i - 1) * 610, 185, 560, 470,
            [
                new Shape { Color = Color.Clear }, .. t.Guests, Flat("cloth", 0, -165, 540, 140, "#FFF3D6", 30),
                Pill("number", 0, -175, 84, 84, Color.Orange, Text($"{i + 1}", 56, 0, 0, 80, 80, Color.White, weight: 800)),
                Later("right", Pic(t.First, -150, -80, 190, new Springy())), Later("right1", Pic(t.Second, 150, -80, 190, new Springy())),
            ]))];
        drag.problems =
        [
            Ask("Grandpa wants the yellow rice with peas.", "fried rice,table 1"), Ask("And Grandma would like some soup.", "soup,table 1"),
            Ask("Mei and Jun want one big plate of dumplings.", "dumplings,table 2"),
            Ask("And two straws in one lemonade for them.", "lemonade,table 2"), Ask("A paw comes out of the plant. It wants ice cream!", "dessert,table 3"),
        ];
        return Told(new C6_L10_V2(),
        [
            Unit([(Waiter, "Good evening! Would you like some fried rice?")],
                Evening([Friend(Waiter, -200, Pose.Carry, 1, holds: FriedRice), Pic("plates", -200, 330, 250), .. Seated("grandpa", 560)])),
            Unit([("grandpa", "Yes, please! This is table one, and we are hungry.")],
                Evening([.. Seated("grandma", -420), Table(0, Ground, 480, 190, "#FFF3D6"), .. Seated("grandpa", 420, Pose.Wave)])),
            Unit([("mei", "No, thank you. Table two likes dumplings!")],
                Evening(
                [
                    .. Seated("mei", -420, Pose.Wave),
                    Table(0, Ground, 480, 190, "#FFF3D6"),
                    .. Seated("jun", 420),
                    Big(Dumplings, 0, 280, 260).Comes(1.4f),
                ])),
            Unit([("zarir", "Table three is a secret. Shh!")],
                Evening([.. Plant(-100), Table(420, Ground, 480, 190, "#FFF3D6"), Friend(Waiter, 800, Pose.Think, .95f)])),
            Unit([(Waiter, "Help me, please! Five plates and three tables!")],
                Evening(
                [
                    Friend(Waiter, 0, Pose.Shoulders, 1.15f).Feels(Feeling.Worried).Turns(10, .5f, .5f).Turns(-10, 1.2f, .5f).Turns(0, 2, .5f),
                    Pic("💫", 0, 380, 200),
                    .. dishes.Where(d => d.Name != "dessert").Select((d, i) => Big(d.Picture, -660 + i * 440, i is 0 or 3 ? 120 : -1, 210).Moves(-660 + i * 440, i is 0 or 3 ? 40 : 90, .4f, 1.5f)),
                ])),
        ], drag, Named("question",
            Evening(Group("tables", 0, 0, 0, 0, drag.slotItemList),
                Group("dishes", 0, 0, 0, 0, drag.dragItemList.Select((card, i) => Home(card, (i - 2) * 300, -215))))));
    }

    // Beside each lid stands a sign: who reads it needn't lift all of them.
    public Node V3()
    {
        (string Name, Sprite Picture, string Asked)[] dishes =
        [
            ("noodles", Noodles, "They are as long as a street, and Panda loves them."),
            ("bill", PictureOf("bill"), "Paper? I can't eat that! It says \"twenty dollars\"."), ("soup", Soup, "I hear \"Blub, blub!\" It's hot and wet."),
            ("fish", Fish, "Its eyes are looking at me! It comes from the river."),
            ("dessert", PictureOf("dessert"), "It's as cold as winter, and it has a cherry on top."),
            ("dumplings", Dumplings, "Ten little white moons lie in a bamboo box."), ("fried rice", PictureOf("fried rice"), "Yellow rice! I can see peas and egg in it."),
        ];
        int[] order = [2, 5, 4, 0, 3, 6, 1];
        var quiz = new C6_L10_V3_CardQuiz
        {
            cards = [.. dishes.Select(d => new Card { _identifier = d.Name })],
            problems = [.. order.Select(i => Ask(dishes[i].Asked, dishes[i].Name))],
        };
        Vector2[] places = [.. InRows(7, 4, 415, 350, 100, 62)];
        quiz.cardTransList = [.. dishes.Select((d, i) =>
        {
            var lid = Pic("silver lid", 0, 30, 300);
            return Group(d.Name, places[i].X, places[i].Y, 380, 360, new Shape { Color = Color.Clear }, Group("face", 0, 0, 0, 0), lid,
                Later("next", Group("", 0, 0, 380, 360, new Instead { of = lid }, Pic("🍽️", 0, -10, 320), Pic(d.Picture, 0, 35, 250, new Springy()))),
                Panel("sign", 0, -135, 300, 76, Color.White, Text(d.Name, 54, 0, 0, 280, weight: 800)), RightMark(380, 360), WrongSign(200));
        })];
        return Told(new C6_L10_V3(),
        [
            Unit([("mouse", "What is under all these lids?")],
                Page(Place.Kitchen,
                [
                    Table(160, Ground, 1300, 230, "#FFF3D6"),
                    .. SideBySide(4, 310).Select(x => Pic("silver lid", 160 + x, -20, 300)),
                    Friend("mouse", -720, Pose.Whisper, 1.5f),
                ])),
            Unit([(Cook, "No, no! First guess, and then eat!")],
                Page(Place.Kitchen, Friend("mouse", -480, Pose.Stand, 1.5f).Feels(Feeling.Shy), Friend(Cook, 260, Pose.Cook, 1.1f))),
            Unit([("fox", "My nose knows everything.")],
                Page(Place.Kitchen,
                    Table(260, Ground, 900, 230, "#FFF3D6"),
                    Pic("silver lid", 60, -20, 300),
                    Pic("silver lid", 440, -20, 300),
                    Friend("fox", -400, Pose.Nose, 1.1f).Feels(Feeling.Proud),
                    Pic("🌶️", -400, 70, 110).Comes(1.2f),
                    Friend("mouse", 820, Pose.Stand, 1.4f))),
            Unit([("fox", "Achoo! … Nearly everything.")],
                Page(Place.Kitchen,
                    Table(260, Ground, 900, 230, "#FFF3D6"),
                    Pic("silver lid", 60, -20, 300),
                    Pic("silver lid", 440, -20, 300).Moves(500, 300, .6f, .4f).Turns(30, .6f, .4f).Moves(440, -20, 1.2f, .4f).Turns(0, 1.2f, .4f),
                    Friend("fox", -400, Pose.Sneeze, 1.1f),
                    Friend("mouse", 820, Pose.Laugh, 1.4f))),
        ], quiz, Page(Place.Restaurant, [.. new[] { 132f, -218 }.Select(y => Flat("board", 100, y, 1700, 36, "#C08552", 18)), .. quiz.cardTransList]));
    }

    public Node V4()
    {
        static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Restaurant, Mood.Night), with);
        static Node[] Tower(float x) => [.. Enumerable.Range(0, 4).Select(i => Pic("plates", x + i % 2 * 14, -250 + i * 182, 240))];
        var jelly = Pic("red jelly", 0, -40, 430);
        Node[] shakes = [Group("left", -14, -40, 0, 0), Group("right", 14, -40, 0, 0)];
        var wobbling = Named("a4", jelly.With(new AnimateVibrate { m_Position = shakes, m_PeriodTime = .3f, isAnimStop = true }));
        var quiz = new C6_L10_V4_CardQuiz();
        var scene = Told(new C6_L10_V4(),
        [
            Unit([(Waiter, "Here is your bill, please.")],
                Night(
                [
                    .. Seated("panda", -680),
                    .. Seated("fox", -340),
                    .. Seated("pip", -20),
                    Table(-340, Ground - 10, 800, 190, "#FFF3D6"),
                    Pic(Bill, -330, -90, 170),
                    Friend(Waiter, 640, Pose.Bow, 1.05f),
                ])),
            Unit([("panda", "Forty-two dollars! Pip, where is your purse?")],
                Night(Friend("panda", -330, Pose.Hold, 1.15f, holds: Bill).Feels(Feeling.Surprised),
                    Friend("fox", 120, Pose.Stand).Feels(Feeling.Worried),
                    Friend("pip", 560, Pose.Think, 1.1f),
                    Says("$42", -740, 250, 300))),
            Unit([("pip", "At home. I'm so sorry!")],
                Night(Friend("pip", 0, Pose.Shoulders, 1.3f).Feels(Feeling.Worried),
                    Pic("🪰", 260, 60, 90).Moves(480, 330, .6f, 2),
                    Friend("panda", -560, Pose.Stand).Feels(Feeling.Worried))),
            Unit([("fox", "I'm not here!")],
                Night(
                [
                    .. Seated("panda", -640),
                    .. Seated("pip", 600),
                    Pic("🪑", -130, -60, 420),
                    Friend("fox", 200, Pose.Kneel, .8f).Feels(Feeling.Shy),
                    Flat("cloth", -10, -240, 900, 210, "#FFF3D6", 30),
                ])),
            Unit([("panda", "We can't pay. But we can help!"), (Waiter, "Good! The kitchen is full of plates.")],
                Night(
                [
                    Friend("panda", -420, Pose.Stand, 1.1f).Feels(Feeling.Shy),
                    Friend(Waiter, 120, Pose.Laugh, 1.1f),
                    .. Tower(620).Select((plates, i) => plates.Comes(2.6f + i * .3f)),
                ])),
            Unit([("pip", "This is the last plate!"), ("fox", "No, it isn't.")],
                Page(Place.Kitchen,
                [
                    Friend("pip", -460, Pose.Wash, 1.2f),
                    Friend("fox", 1250, Pose.Carry, .9f, holds: "plates").Walks(420, .6f),
                    .. Tower(1250).Skip(2).Select(plates => plates.Moves(plates.Position.X - 830, plates.Position.Y + 130, .6f, 830 / 420f)),
                ])),
            Unit([("panda", "One noodle, two noodles, clean, clean, clean!")],
                Page(Place.Kitchen,
                    Friend("panda", -300, Pose.Sweep, 1.15f).Feels(Feeling.Sings),
                    Pic("🎵", 60, 280, 130),
                    Pic("🎶", 220, 350, 130),
                    Friend("grandma", 520, Pose.Clap, .95f),
                    Friend("jun", 790, Pose.Clap))),
            Unit([("jun", "More! More!")],
                Page(Place.Kitchen,
                [
                    Friend("panda", -380, Pose.Bow, 1.1f),
                    Pic(Noodles, 20, -230, 260),
                    .. Enumerable.Range(0, 6).Select(i => Pic("🪙", 560, 120, 100).Moves(-20 + i * 16, -190 + i % 2 * 20, .3f + i * .4f, .6f)),
                    Friend("jun", 560, Pose.Throw),
                    Friend("grandma", 820, Pose.Clap, .95f),
                ])),
            Unit([(Waiter, "Forty, forty-one, forty-two! Your bill is paid.")],
                Night(
                [
                    Friend("panda", -700, Pose.Cheer),
                    Friend("pip", -420, Pose.Cheer),
                    Table(240, Ground, 620, 200, "#FFF3D6"),
                    .. Enumerable.Range(0, 9).Select(i => Pic("🪙", 60 + i % 3 * 120, -80 + i / 3 * 40, 110)),
                    Friend(Waiter, 700, Pose.Point, 1.05f),
                ])),
            Unit([(Waiter, "Would you like some dessert? It's free!")],
                Night(
                [
                    Friend("panda", -690, Pose.Hold, holds: "🥄").Feels(Feeling.Hungry),
                    Friend("fox", -390, Pose.Hold, holds: "🥄").Feels(Feeling.Hungry),
                    Table(0, Ground, 480, 120, "#FFF3D6"),
                    .. shakes,
                    wobbling,
                    Friend("pip", 390, Pose.Hold, holds: "🥄").Feels(Feeling.Hungry),
                    Friend(Waiter, 740, Pose.Point, .95f),
                ])),
        ], quiz, Ordering(quiz, new Backdrop(Place.Restaurant, Mood.Night),
        [
            Table(150, Ground, 900, 200, "#FFF3D6"),
            Flat("shelf", 170, 165, 680, 24, "#C08552", 10),
        ],
        [
            Playing("bill", -160, -50, 190, 200, Pic(Bill, -160, -50, 190),
                Pic(Bill, -160, -50, 190).Moves(-480, 60, 0, .4f),
                Pic("💸", -420, 290, 170).Comes(.3f)),
            Playing("dessert", 130, -10, 250, 270, Pic("red jelly", 130, -10, 270),
                Pic("red jelly", 130, -10, 270).Wobbles(14, 0).Wobbles(14, .5f).Wobbles(14, 1),
                Pic("🥄", -40, 90, 170).Comes(.1f),
                Pic("🥄", 300, 90, 170).Comes(.3f)),
            Playing("plates", 450, -20, 220, 230, Pic("plates", 450, -20, 230),
                Pic("plates", 450, -20, 230),
                Pic("✨", 560, 90, 150).Comes(0),
                Pic("🫧", 340, 80, 130).Comes(.2f)),
            Playing("chair", 790, -170, 260, 330, Pic("🪑", 790, -170, 330), Pic("🪑", 790, -170, 330).Moves(-430, -170, 0, .6f)),
            Playing("coins", 340, 245, 220, 170, AsOne(Pic("🪙", 290, 235, 120), Pic("🪙", 390, 235, 120), Pic("🪙", 340, 295, 120)),
                [.. Enumerable.Range(0, 5).Select(i => Pic("🪙", 340, 260, 120).Moves(-560 + i * 70, -260, i * .12f, .5f))]),
            Playing("purse", 0, 255, 200, 180, Pic("👛", 0, 255, 190),
                Pic("🏠", 0, 300, 330),
                Pic("👛", 0, 255, 150).Wobbles(12, .1f).Wobbles(12, .7f)),
        ],
            (Orders("panda", Pose.Ears, Feeling.Surprised), "Panda reads it, and his ears go up.", "bill"),
            (Orders("fox", Pose.Kneel, Feeling.Shy), "Fox hides. What is empty now?", "chair"),
            (Orders("pip", Pose.Think, Feeling.Worried), "What does Pip have at home?", "purse"),
            (Orders("pip", Pose.Wash, Feeling.None), "They are dirty first, and then they shine.", "plates"),
            (Orders("panda", Pose.Sing, Feeling.Happy), "What do the customers throw for a good song?", "coins"),
            (Orders("fox", Pose.Cheer), "It wobbles, and it's free!", "dessert")));
        scene["question"].Add(Later("8", Pic("🏮", 860, 330, 150)));
        return scene;
    }

    public Node V5() => On(Place.Restaurant,
        GuestTable.Serving(new C6_L10_V5_CardDrag(),
            [
                Table(GuestTable.TableX, Ground, 440, 250, "#FFF3D6"),
                Panel("hatch", GuestTable.GoodsX, GuestTable.GoodsY, 850, 670, "#FFF8E8"),
                .. new[] { 20f, -280 }.Select(y => Flat("board", GuestTable.GoodsX, GuestTable.GoodsY + y, 800, 30, "#D9A068", 14)),
                .. SideBySide(3, 255).Select(x => Pic("🏮", GuestTable.GoodsX + x, GuestTable.GoodsY + 340, 110)),
            ],
            [("soup", Soup), ("noodles", Noodles), ("fried rice", PictureOf("fried rice")), ("dumplings", Dumplings), ("dessert", PictureOf("dessert")), ("bill", PictureOf("bill"))],
            new("rabbit", "I'm cold. Can I have something hot in a bowl, with a spoon?", "soup", "Thank you! Even my ears are warm.",
                "That's not for a spoon!", "Hurry up! My nose is ice."),
            new("panda", "You know me. Long ones, please!", "noodles", "Thanks! Where is the other end?", "Hmm, that's too short.",
                "Hurry up! I'm thin already.", Pose.Eat),
            new("jun", "I'd like rice from the pan, with peas.", "fried rice", "Thank you! One pea jumps away.", "Where are my peas?",
                "Hurry up! My chopsticks are bored."),
            new("zarir", "Six little white ones in a box. I can hide them!", "dumplings", "Thanks! Look … they're gone!",
                "I can't do tricks with that.", "Hurry up! My show is starting.", Pose.Cheer),
            new("mei", "I'm nearly full. Only something sweet, please.", "dessert", "Thank you! There's a little room for that.",
                "But that isn't sweet!", "Hurry up! It's melting!", Pose.Eat),
            new("dad", "Mmm, what a good dinner! How much is it?", "bill", "Thank you. Here is the money.", "No more food, please!",
                "Hurry up! The children are asleep on the table.", Size: .9f)));

    public Node V6() => FillTheGaps(new C6_L10_V6(),
            ("Mei and Jun open a restaurant behind the sofa.",
                Page(Place.LivingRoom, Friend("mei", -330, Pose.Hold, 1.15f, holds: Menu), Friend("jun", 330, Pose.Bow, 1.15f))),
            "The cat walks over the menu, and some words are gone!",
            ("Our [restaurant] has one chair and a lot of pillows.",
                Page(Place.LivingRoom,
                    Pic("🪑", -330, -150, 420),
                    Pic("pillow", 130, -250, 300),
                    Pic("pillow", 360, -240, 320),
                    Pic("pillow", 240, -80, 300),
                    Friend("mei", 720, Pose.Point))),
            ("Can I take your [order], Teddy?", Page(Place.LivingRoom, Friend("jun", -350, Pose.Hold, 1.15f, holds: "📝"), Big("🧸", 330, -130, 480))),
            ("The [fried rice] has paper peas in it. Don't eat it!",
                Page(Place.LivingRoom, Friend("mei", -520, Pose.Point, 1.1f), Big(FriedRice, 200, -80, 600))),
            ("For [dessert] we have real biscuits.",
                Page(Place.LivingRoom,
                    Friend("jun", -480, Pose.Eat, 1.15f, holds: "🍪").Feels(Feeling.Yummy),
                    Big("🍪", 130, -160, 300),
                    Big("🍪", 420, -180, 280),
                    Big("🍪", 270, 50, 280))),
            ("Here is the [bill]: one hug, please.", Page(Place.LivingRoom, Together("mei", Pose.Hug, "dad", 0, 1), Pic(Bill, 560, -60, 300))));

    // Both answers are good, and each has a picture of its own.
    public Node V7()
    {
        (string Line, Sprite Dish, string Yes, Node[] Then, string No, Node[] Else)[] offers =
        [
            ("Would you like some soup?", Soup, "Here you are. Blow first, it's hot!",
                [Big(Soup, 210, 20, 420), Friend("pip", -200, Pose.Shout, 1.1f, -240), Pic("💨", 20, 130, 150)], "All right. Then Fox has two bowls.",
                [Friend("fox", 80, Pose.Cheer, .95f, -240).Feels(Feeling.Yummy), Big(Soup, -250, -10, 260), Big(Soup, 410, -10, 260)]),
            ("Would you like some fried rice?", FriedRice, "Good! Pip looks for the peas.",
                [Friend("pip", -200, Pose.Hold, 1.1f, -240, "🔍"), Big(FriedRice, 230, 10, 420)], "No problem. The peas can sleep.",
                [Pic("🛏️", 80, -20, 520), Pic("🫛", 100, 70, 220), Pic("💤", 300, 210, 150)]),
            ("Would you like some noodles, too?", Noodles, "Hold tight! Here comes a long one.",
                [
                    Noodle((1000, 200), (760, 60), (560, 240), (380, 60), (220, 200), (60, 60), (-160, 120), (-330, 20)),
                    Friend("jun", -420, Pose.Pull, .95f, -240).AtIt().FacingRight(),
                ],
                "Panda says, \"Thank you! More for me!\"",
                [Friend("panda", 80, Pose.Eat, .95f, -240, Noodles).Feels(Feeling.Yummy), Big(Noodles, -280, -10, 260), Big(Noodles, 430, -10, 260)]),
            ("Would you like some fish?", Fish, "Good for you! Cat sits down beside you.",
                [Big(Fish, 300, 10, 380), Friend(Kitten, -150, Pose.Sit, 1, -240).Feels(Feeling.Hungry)], "Then it can swim home.",
                [Flat("sea", 80, -60, 1000, 190, "#7FC8FF", 60), Pic(Fish, -300, -40, 260).Moves(460, -40, .2f, 3), Pic("🏠", 420, 130, 230)]),
            ("Would you like a little more tea?", Tea, "Here you are. Careful, it's full!", [Big(Tea, 80, 20, 460), Pic("💧", -110, 0, 90), Pic("💧", 290, 10, 90)],
                "Then the flower can have it.", [Friend("grandma", 300, Pose.Water, .85f, -240)]),
            ("Would you like some dessert?", Dessert, "Hooray! Two spoons or one?", [Big(Dessert, 80, 20, 420), Pic("🥄", -190, 50, 240), Pic("🥄", 350, 50, 240)],
                "No? Really? Bear falls off his chair!", [Pic("🪑", -190, -20, 300), Friend("bear", 180, Pose.Fall, .85f, -240)]),
        ];
        var part = new C6_L10_V7
        {
            yesString = [.. offers.Select(o => o.Yes)],
            yesClip = Spoken(offers.Select(o => o.Yes)),
            noString = [.. offers.Select(o => o.No)],
            noClip = Spoken(offers.Select(o => o.No)),
            contentUnits = [.. offers.Select(o =>
            {
                var offered = Group("offered", 0, 0, 0, 0, Pic("🍽️", 80, -60, 520), Big(o.Dish, 80, 20, 380));
                return new ContentUnit
                {
                    sentenceList = [o.Line], clipList = [Spoken(o.Line)],
                    showTrans = [Later(Group(o.Line, 120, 40, 0, 0, offered,
                        Later("yes", AsOne([new Instead { of = offered }, .. o.Then])),
                        Later("no", AsOne([new Instead { of = offered }, .. o.Else]))))],
                };
            })],
        };
        part.yesButton = TextButton("yes", "Yes, please.", -110, -262, 530, 140, Color.Green, part.OnYesBtnClicked).With(Later("clicked", RightMark(530, 140)));
        part.noButton = TextButton("no", "No, thank you.", 510, -262, 600, 140, Color.Orange, part.OnNoBtnClicked).With(Later("clicked", RightMark(600, 140)));
        return On(Place.Party,
            Scene(part,
            [
                Host(Pose.Hold, Menu), .. part.contentUnits.Select(u => u.showTrans[0]), Flat("table", 210, -262, 1420, 190, "#FFF3D6", 40), part.yesButton,
                part.noButton,
            ]));
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] dishes =
        [
            ("soup", Soup), ("noodles", Noodles), ("fried rice", FriedRice), ("dumplings", Dumplings), ("fish", Fish), ("dessert", Dessert), ("tea", Tea),
            ("bill", Bill),
        ];
        Sprite PictureOf(string name) => dishes.First(d => d.Name == name).Picture;
        const float left = -470, step = 310;
        // Who gets it, counted from the left.
        (string Line, string Dish, int Seat)[] first =
        [
            ("What does Little Bear want?", "soup", 0), ("His mum's plate is still empty.", "fish", 1), ("Now his dad. First the food!", "noodles", 2),
            ("And what does he drink?", "tea", 2), ("One for all of them, with four spoons!", "dessert", 1),
        ];
        (string Line, string Dish, int Seat)[] second =
        [
            ("Rabbit looks for peas. Bring her food!", "fried rice", 0), ("Seven sisters, one bamboo box.", "dumplings", 1),
            ("Grandma Rabbit can't eat so late. She only drinks.", "tea", 2), ("The baby has no teeth, only a spoon.", "soup", 3),
            ("They're putting on their coats. What do they need now?", "bill", 1),
        ];
        var part = new C6_L10_V8_CardDrag { dragMode = ITemDragDropMode.ReturnDragDropTrans };
        part.problems =
        [
            Ask("Good evening! Bear's family is here."), Ask("Little Bear wants soup, and his mum wants fish."),
            Ask("His dad wants noodles and tea. They all want one dessert."), .. first.Select(q => Ask(q.Line, $"{q.Dish},table")),
            Ask("Now Rabbit's family sits down."), Ask("Rabbit says, \"Fried rice for me, dumplings for my sisters.\""),
            Ask("\"Tea for Grandma, and soup for the baby. Then the bill, please.\""), .. second.Select(q => Ask(q.Line, $"{q.Dish},next table")),
        ];
        part.dragItems = [.. dishes.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })];
        part.dragItemList = [.. dishes.Select(d => DragCard(d.Name, 176, 176, d.Picture))];
        Node Served((string Line, string Dish, int Seat) q) => Pic(PictureOf(q.Dish), left + q.Seat * step, -145, 165, new Springy());
        // The first table knows its dishes by the question.
        Node[] marks =
        [
            Later("right",
                AsOne([new TurnsWithQuestions(), .. Enumerable.Range(0, 3).Select(_ => AsOne()), .. first.Select(Served)])),
            Later("right", AsOne(second.Select(q => Later(Served(q))))),
        ];
        part.slotItems = [new() { _identifier = "table" }, new() { _identifier = "next table" }];
        part.slotItemList = [.. marks.Select((mark, i) => Group(part.slotItems[i]._identifier, 0, 130, 1500, 560, new Shape { Color = Color.Clear }, mark))];
        Node Family(string name, Node table, params Node[] who) => Group(name, 0, 0, World.Width, World.Height,
            [.. who.Select((w, i) => w.At(left + i * step, w.Height < 330 ? -70 : -190)), Flat("cloth", 0, -75, 1560, 170, "#FFF3D6", 40), table]);
        var noodle = Group("noodle", 0, 0, 0, 0,
        [
            new GrowsWithScore(),
            .. Enumerable.Range(0, 10).Select(i => Later(Noodle((-740 + i * 148, -90),
                (-703 + i * 148, -62), (-666 + i * 148, -90), (-629 + i * 148, -118), (-592 + i * 148, -90)))),
        ]);
        return WithCounter(On(Place.Restaurant, Scene(part,
            Family("content",
                part.slotItemList[0], Friend("bear", 0, Pose.Stand, .62f).Feels(Feeling.Hungry),
                Friend("🐻", 0, Pose.Stand, .86f).Dressed("#FF8FB8", "#8C7FD6"), Friend("🐻", 0, Pose.Stand, .95f).Dressed("#3DAE8B"),
                Friend("🐻", 0, Pose.Stand, .48f).Dressed("#FFC93C")),
            Later(Family("content1",
                part.slotItemList[1], Friend("rabbit", 0, Pose.Stand, .95f), Friend("🐰", 0, Pose.Stand, .7f).Dressed("#FFC93C"),
                Friend("🐰", 0, Pose.Stand, 1).Dressed("#9B7BE0"), Friend("🐰", 0, Pose.Stand, .5f).Dressed("#8FD3FF"))),
            noodle,
            Group("dishes", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 3.5f) * 208, -262))))), part, Grows.Rocket);
    }
}
