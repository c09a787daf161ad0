using static Kestova.Camps.TalesWithChoices;
using static Kestova.Camps.Teeth;

namespace Kestova.Camps;

/// <summary>Crocodile has sixty teeth and a toothache, and the dentist is so small that she walks into his mouth.</summary>
public sealed class C6_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Crocodile's toothache", "🐊");

    public override Place[] Places =>
    [
        Place.River, Place.Garden, Place.Bathroom, Place.Kitchen, Place.Hospital, Place.Classroom, Place.Circus, Place.Kitchen,
    ];

    public override string[] Hosts => ["mouse", "mei", "mouse", "bear", "owl", "rabbit", "pip", "mouse"];

    public override Word[] Words =>
    [
        new("tooth", "🦷"),
        new("toothache", "😖"),
        new("dentist", Dentist),
        new("sweets", "🍬"),
        new("chocolate", "🍫"),
        new("healthy", "🥦"),
    ];

    public override Phrase[] Phrases => ["My tooth hurts.", "You mustn't eat so many sweets."];

    public override Phrase[] Tale => ["Crocodile has sixty teeth, and they all love sweets.", "Now one of them hurts, and he hides from the dentist."];

    const string Hippo = "🦛";

    static Node Croc(float x, Pose pose = Pose.Stand, float size = 1.2f, Sprite? holds = null, float y = Ground) =>
        Friend(Crocodile, x, pose, size, y, holds);

    // The dentist in her white coat.
    static Node Mouse(float x, Pose pose = Pose.Stand, float size = 1.2f, float y = Ground, Sprite? holds = null) =>
        Friend("mouse", x, pose, size, y, holds).Dressed("#FFFFFF", "#DCE9F5");

    static Node Chair(float x) => Group("chair", x, -190, 0, 0,
        Flat("leg", 0, -100, 60, 130, "#8796B5", 10),
        Flat("seat", 0, -30, 460, 90, "#4FB6E8", 44),
        Flat("back", 190, 130, 110, 400, "#4FB6E8", 50));

    static Node Bed(float x) => Pic("🛏️", x, -110, 760);

    // A scarf around a head of this size, at this place.
    static Node Scarf(float x, float size = 1.2f) => Pic("🧣", x, Ground + 300 * size, 230 * size);

    static Node Count(int teeth, int columns, float step) => Group("teeth", 0, 0, 0, 0,
        [Flat("gum", 0, 0, 420, 400, "#FFB3C0", 0), .. InRows(teeth, columns, step, step).Select(at => Pic("🦷", at.X, at.Y, step * 1.05f))]);

    // Its bristles go to and fro over his teeth.
    static Node Broom(float x, float y)
    {
        var broom = Pic("🧹", x, y, 430);
        broom.Angle = 270;
        for (var i = 0; i < 8; i++) broom.Turns(i % 2 == 0 ? 258 : 282, i * .5f, .5f);
        return broom;
    }

    public Node V1() => On(Place.River, Of(new C6_L15_V1(), Croc(-700, Pose.Think, 1.1f),
        [
            ([(Crocodile, "I have sixty teeth, and they all love sweets!")],
                Page(Place.River,
                    [
                        .. InRows(13, 7, 150, 90, 0, -290).Select((at, i) => Pic(i % 3 == 0 ? "🍭" : "🍬", at.X, at.Y, 180)),
                        Croc(0, Pose.SitOnTheGround, 1.3f, y: -230).Feels(Feeling.Proud),
                    ])),
            ([(Crocodile, "Ouch! My tooth hurts.")],
                Page(Place.River,
                    Croc(-60, Pose.Mouth, 1.5f).Feels(Feeling.Cries),
                    Pic("💥", 150, 220, 200).Comes(.5f),
                    Pic("🍬", 520, -290, 150),
                    Pic("🍭", 680, -270, 180))),
            ([("bear", "That's toothache. You must go to the dentist!")],
                Page(Place.River, Croc(-260, Pose.Mouth, 1.3f).Feels(Feeling.Sad), Scarf(-260, 1.3f).Comes(1), Friend("bear", 330, Pose.Point, 1.2f))),
            ([(Crocodile, "The dentist? I'm not at home!")],
                Page(Place.Bedroom,
                    Friend(Crocodile, -330, Pose.Run, 1.1f).Moves(120, Ground, .2f, 1.2f).Leaves(1.5f),
                    Pic(Tail, 690, -210, 430).Appears(1.5f).Turns(-8, 2, .4f).Turns(6, 2.6f, .4f),
                    Bed(180),
                    Friend("bear", -760, Pose.Think))),
            ([("bear", "Come on! She's very friendly.")],
                Page(Place.Bedroom,
                    Pic(Tail, 220, -210, 430).Moves(330, -210, .6f, 2),
                    Bed(-200),
                    Friend("bear", 560, Pose.Pull, 1.1f).AtIt().Moves(690, Ground, .6f, 2))),
            ([(Crocodile, "Mmm! Mmm!")],
                Page(Place.Hospital, Chair(60), Croc(40, Pose.Mouth, 1.15f, y: -250).Feels(Feeling.Scared), Friend("bear", -620, Pose.Clap, 1.1f))),
            ([("mouse", "Good morning! I'm the dentist. Open, please!")],
                Page(Place.Hospital,
                    Mouse(-900, Pose.Hold, 1.2f, holds: "dentists-mirror").Walks(-430),
                    Chair(330),
                    Croc(310, Pose.Mouth, 1.15f, y: -250).Feels(Feeling.Surprised))),
            ([(Crocodile, "You? Ha, ha, ha!")],
                Page(Place.Hospital, Jaws(120, 70, 1.1f), Mouse(-860, Pose.Hold, 1, -345, "🔦").Moves(-120, -160, .8f, 2.2f), Friend(Crocodile, 1400))),
            ([("mouse", "Fifty-eight, fifty-nine … and here is a brown one!")],
                Page(Place.Hospital, Jaws(0, 60, 1.45f, brown: 6), Mouse(-60, Pose.PointUp, 1.1f, -240, "🔦"))),
            ([("mouse", "It isn't a hole. It's chocolate!")],
                Page(Place.Hospital,
                    Jaws(0, 60, 1.45f),
                    Mouse(-260, Pose.Pull, 1.1f, -240).AtIt(),
                    Big(ChocolateEgg, 110, -60, 330).Turns(-14, .6f, .4f).Turns(12, 1.2f, .4f))),
            ([(Crocodile, "The toothache is gone! Can I eat that now?"), ("mouse", "No! You mustn't eat so many sweets.")],
                Page(Place.Hospital, Croc(-330, Pose.Cheer, 1.3f), Big(ChocolateEgg, 120, -210, 250), Mouse(480, Pose.Shout, 1.5f).Feels(Feeling.Angry))),
            ([(Crocodile, "Sixty teeth! Good night … good morning!")],
                Page(Place.River,
                    Pic("☀️", 620, -320, 330).Moves(620, 300, 1, 3),
                    Croc(-60, Pose.Mouth, 1.3f).Feels(Feeling.Laughs),
                    Broom(85, -15),
                    Pic("🫧", -230, 150, 150).Comes(.6f),
                    Pic("🫧", 170, 220, 120).Comes(1.4f))),
        ],
        ("How many teeth does Crocodile have?", "60", "Sixty! Count them, but don't go too near.", "Look at that long mouth!",
            [("6", Count(6, 3, 120)), ("16", Count(16, 4, 90)), ("60", Count(60, 10, 39))]),
        ("Bear says \"dentist\". Where is Crocodile now?", "under the bed", "Right. He forgot his tail.", "We can see his tail!",
            [
                ("in the river", Seen(Page(Place.River, Friend(Crocodile, 0, Pose.Swim, 1.6f, -400)))),
                ("under the bed", Seen(Page(Place.Bedroom, Pic(Tail, 330, -190, 480), Pic("🛏️", -230, -60, 760)))),
                ("on the roof", Seen(Page(Place.Hills, Pic("🏠", 0, -220, 860), Friend(Crocodile, 0, Pose.Wave, .85f, 40)))),
            ]),
        ("Who is the dentist?", "Mouse", "Yes, and she needs no ladder.", "She's tiny, and she has a lamp.",
            [
                ("Mouse", Seen(Page(Place.Hospital, Friend("mouse", 0, Pose.Stand, 2.1f, -480)))),
                ("Bear", Seen(Page(Place.Hospital, Friend("bear", 0, Pose.Stand, 1.6f, -480)))),
                ("Owl", Seen(Page(Place.Hospital, Friend("owl", 0, Pose.Stand, 1.8f, -480)))),
            ]),
        ("What hurts him?", "a chocolate egg", "Right, a whole egg!", "It's brown and sweet.",
            [("a stone", Pic("🪨", 0, 0, 330)), ("a chocolate egg", Pic(ChocolateEgg, 0, 0, 330)), ("a fish", Pic("🐟", 0, 0, 330))]))
        .Speaks(Crocodile, with: "zarir"));

    static Node Jun(float x, Pose pose = Pose.Stand, float size = 1.35f, Sprite? holds = null) => Friend("jun", x, pose, size, holds: holds);

    public Node V2() => On(Place.Garden, Of(new C6_L15_V2(), Friend("jun", -700, Pose.Think, 1.2f),
        [
            ([("jun", "Crunch! … Mei, where is my tooth?")],
                Page(Place.Garden, Pic("🌳", 640, 0, 760), Jun(-160, Pose.Eat, 1.5f, "🍎").Feels(Feeling.Surprised, 1.4f))),
            ([("mei", "There! It's in your apple.")],
                Page(Place.Garden,
                    Friend("mei", -600, Pose.Laugh, 1.35f),
                    Big("🍎", 130, -40, 560),
                    Pic("🦷", 190, 40, 130),
                    Jun(680, Pose.Stand, 1.2f).Feels(Feeling.Surprised))),
            ([("jun", "Whistle, whistle! I'm a flute!")],
                Page(Place.Garden, Jun(-240, Pose.Sing, 1.5f), Pic("🌳", 620, 0, 760), Pic("🐦", 470, 60, 190), Pic("🎵", 330, 230, 120).Comes(1.6f))),
            ([("grandma", "It's a lower tooth. Throw it onto the roof!")],
                Page(Place.Garden, Pic("🏠", 480, 10, 800), Friend("grandma", -560, Pose.PointUp, 1.25f), Jun(-150, Pose.Hold, 1.15f, "🦷"))),
            ([("jun", "One, two, three!")],
                Page(Place.Garden,
                    Pic("🏠", 520, 0, 800),
                    Jun(-480, Pose.Throw, 1.35f, "🦷"),
                    Pic("🦷", -200, 240, 130).Appears(1).Moves(60, 420, 1, .6f).Moves(430, 330, 1.6f, .6f))),
            ([("owl", "Whoo! Who's throwing stones?")],
                Page(Place.Garden,
                    Pic("🏠", 60, -430, 1150),
                    Friend("owl", 40, Pose.Head, 1.1f, -215).Feels(Feeling.Angry),
                    Pic("🦷", 330, -130, 120),
                    Pic("💫", 250, 330, 170))),
            ([("owl", "This is a tooth. But I have a beak!")],
                Page(Place.Garden, Pic("🏠", 60, -430, 1150), Friend("owl", 40, Pose.Hold, 1.1f, -215, "🦷").Feels(Feeling.Surprised))),
        ],
        ("What is in the apple?", "a tooth", "Yes, and the apple doesn't bite back.", "It's white, and it's Jun's.",
            [("a worm", Inside("🐛")), ("a seed", Inside("🌰")), ("a tooth", Inside("🦷"))]),
        ("Where does the tooth fly?", "onto the roof", "Right! Now a straight new tooth can grow.", "Who sits up there? Owl!",
            [
                ("onto the roof", Seen(Page(Place.Hills, Pic("🏠", 0, -200, 900), Pic("🦷", 60, 300, 220)))),
                ("into the soup", Seen(Page(Place.Kitchen, Pic("soup", 0, -160, 700), Pic("🦷", 0, 250, 220)))),
                ("into the river", Seen(Page(Place.River, Pic("💦", 0, -200, 500), Pic("🦷", 0, 180, 220)))),
            ]),
        ("What can Jun do with his gap?", "whistle", "Fee, fee! The bird likes it.", "Listen! The bird answers.",
            [
                ("sleep", Seen(Page(Place.Bedroom, Friend("jun", 0, Pose.SleepInBed, 1.5f, -400)))),
                ("swim", Seen(Page(Place.Beach, Friend("jun", 0, Pose.Swim, 1.6f, -340)))),
                ("whistle", Seen(Page(Place.Garden, Friend("jun", 0, Pose.Sing, 1.7f, -470)))),
            ])));

    static Node Inside(Sprite what) => Group("apple", 0, 0, 0, 0, Pic("🍎", 0, 0, 350), Pill("bite", 30, -20, 190, 170, "#FFF3C8"), Pic(what, 30, -20, 130));

    // Five teeth on a pink sofa.
    public Node V3()
    {
        (string Name, string Brown, Sprite With, float X, float Y, float Size, float Tooth, string Asked, string Reply)[] teeth =
        [
            ("tooth with a note", "sad", "🎵", 105, 150, 110, 300, "The first tooth sings. Brush it!", "La, la! It sings white songs now."),
            ("tooth with glasses", "sad", "👓", 0, 30, 190, 300, "One tooth wears glasses. It reads sweet wrappers!", "Now it reads \"toothpaste\"."),
            ("small tooth", "sad", "🍼", 110, 60, 90, 190, "One is very small. It's a baby tooth.", "Tickle, tickle! It laughs."),
            ("sleeping tooth", "asleep", "💤", 110, 150, 120, 300, "This one sleeps in a chocolate bed.", "Good morning, white tooth!"),
            ("angry tooth", "angry", "💢", 115, 140, 100, 300, "The last one says, \"I'm not dirty!\" Look at it!", "Ha! Now it smiles at the mirror."),
        ];
        int[] order = [1, 3, 0, 4, 2];
        var quiz = new C6_L15_V3_quiz
        {
            identi = [.. teeth.Select(_ => "white")],
            identi2 = [.. teeth.Select(_ => "brown")],
            problems = [.. teeth.Select(t => Ask(t.Asked, t.Name))],
        };
        quiz.cards =
        [
            .. order.Select(i => new Card { _identifier = teeth[i].Name, _rightdescription = teeth[i].Reply, _rightaudio = Spoken(teeth[i].Reply) }),
        ];
        quiz.cardTransList = [.. order.Select((t, i) =>
        {
            var tooth = teeth[t];
            var low = (tooth.Tooth - 300) / 2;
            return Group(tooth.Name, (i - 2) * 345, 40, 330, 420, new Shape { Color = Color.Clear }, Group("seat", 0, 0, 0, 0),
                Group("brown", 0, 0, 0, 0,
                    tooth.Brown == "asleep" ? Pic("🍫", 0, -110, 300) : null,
                    Pic(Tooth(false, tooth.Brown), 0, low, tooth.Tooth),
                    Pic(tooth.With, tooth.X, tooth.Y + low, tooth.Size)),
                Later("white",
                    AsOne(
                        new PopUp(),
                        Pic(Tooth(true, "happy"), 0, low, tooth.Tooth),
                        tooth.With.Name is "💤" or "💢" ? null : Pic(tooth.With, tooth.X, tooth.Y + low, tooth.Size),
                        Pic("✨", -120, 130 + low, 110),
                        Pic("🪥", 120, -60 + low, 130))),
                Later("select", Pic("🫧", 0, 190, 130)),
                WrongSign(200));
        })];
        static Node[] Sofa() =>
        [
            Flat("inside", 0, 0, 1960, 1120, "#A93850", 0),
            Pill("throat", 0, 120, 1300, 620, "#7E2138"),
            Flat("gum", 0, 520, 1860, 150, "#FF8FA3", 70),
            Flat("gum", 0, -230, 1860, 260, "#FF8FA3", 110),
            Flat("seat", 0, -150, 1780, 90, "#FFB3C0", 45),
        ];
        static IEnumerable<Node> Row(bool isWhite, string face) => SideBySide(5, 330).Select(x => Big(Tooth(isWhite, face), x, 40, 300));
        return SteppedTale.Then(new Intro_C6_L15_V3(), On(Place.Bathroom, Scene(quiz, [.. Sofa(), .. quiz.cardTransList])),
            ("", "This is a mouth from the inside.", Page(Place.Bathroom, Jaws(0, 60, 1.35f), Friend("mouse", 0, Pose.Wave, 1, -260))),
            ("", "Five teeth sit there like friends on a sofa.", Page(Place.Bathroom, [.. Sofa(), .. Row(true, "happy")])),
            ("", "Chocolate comes, and sweets, and lemonade.",
                Page(Place.Bathroom,
                    [
                        .. Sofa(),
                        .. Row(true, "happy"),
                        Pic("🍫", -560, 700, 240).Moves(-400, 300, .3f, 1),
                        Pic("🍬", 0, 700, 240).Moves(0, 320, 1.2f, 1),
                        Pic("lemonade", 560, 700, 240).Moves(420, 300, 2.1f, 1),
                    ])),
            ("", "They forget the brush, and now they are brown.", Page(Place.Bathroom, [.. Sofa(), .. Row(false, "sad"), Pic("🪥", 720, 330, 190)])),
            ("", "Help them! One after the other.",
                Page(Place.Bathroom,
                    [.. Sofa(), .. Row(false, "sad"), Big("🪥", 0, 340, 260).Turns(-20, .5f, .3f).Turns(20, .9f, .3f).Turns(-20, 1.3f, .3f)])));
    }

    public Node V4()
    {
        (string Name, Sprite Picture)[] food = [("apple", "🍎"), ("sweet", "🍬"), ("toothbrush", "🪥"), ("carrot", "🥕"), ("milk", "🥛")];
        (string Line, string Answer, Node[] Seen)[] pages =
        [
            ("Crocodile is hungry. His teeth wake up.", "", [Big("⏰", 640, 250, 230)]),
            ("The front teeth want to bite. Give them the apple!", "apple,front teeth", []),
            ("Crunch! The back teeth want something, too.", "", [Pic("💥", -250, 250, 190)]),
            ("They like it hard and orange.", "carrot,back teeth", []),
            ("A sweet rolls over the table. All sixty teeth shout, \"Me!\"", "", [Pic("🍬", 1050, -120, 190).Moves(-900, -120, .4f, 4).Turns(700, .4f, 4)]),
            ("Put it into the box for Sunday!", "sweet,Sunday box", []),
            ("Now they're all thirsty. Something white for white teeth!", "milk,mouth", []),
            ("And what comes after breakfast?", "toothbrush,mouth", []),
            ("Sixty teeth shine. The fish put on sunglasses.", "",
                [
                    .. SideBySide(5, 180).Select(x => Pic("✨", -250 + x, 230, 130)),
                    Flat("water", 665, -95, 560, 250, "#8FD3FFD0", 60),
                    Pic("🐟", 530, -90, 210),
                    Pic("🕶️", 470, -84, 92),
                    Pic("🐟", 790, -90, 210),
                    Pic("🕶️", 730, -84, 92),
                ]),
        ];
        var part = new C6_L15_V4 { dragMode = ITemDragDropMode.SlotMultiItem };
        part.bigProblems = [.. pages.Select(p => AskAndReply(p.Line, p.Answer))];
        part.dragItems = [.. food.Select(f => new Card { _identifier = f.Name, _sprite = f.Picture })];
        part.dragItemList = [.. food.Select(f => Group(f.Name, 0, 0, 210, 190, new Shape { Color = Color.Clear }, Pic(f.Picture, 0, 0, 190), WrongSign(130)))];
        // What is eaten gets smaller and smaller.
        static Node Eaten(string name, Sprite picture, float size) => Later(name, Pic(picture, 0, 0, size).Grows(.02f, .5f, 1.4f));
        PlacesFor(part,
            Spot("mouth", -250, 40, 560, 250,
                Eaten("milk", "🥛", 230),
                Later("toothbrush", Pic("🪥", 0, 110, 300).Turns(-30, 0, .3f).Turns(30, .3f, .3f).Turns(-30, .6f, .3f).Turns(30, .9f, .3f))),
            Spot("front teeth", -250, 290, 440, 180, Eaten("apple", "🍎", 200)),
            Spot("back teeth", 240, 130, 220, 420, Eaten("carrot", "🥕", 240)),
            Spot("Sunday box", 660, 190, 380, 400, Later("sweet", Pic("🍬", 0, 130, 170, new Springy()))));
        return On(Place.Kitchen, Scene(part,
            Flat("table", 0, -300, 1960, 330, "#E5B07C", 0),
            Jaws(-250, 130, .98f),
            Pic("📦", 660, 170, 360),
            Panel("sign", 660, 110, 220, 70, Color.White, Text("Sunday", 46, 0, 0, 210, weight: 800)),
            Label("front teeth", -250, 396),
            Label("back teeth", 236, -10),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            Group("QuizPanel", 0, 0, 0, 0, pages.Select(p => Later(Group("page", 0, 0, 0, 0, p.Seen)))),
            Group("food", 0, -262, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i - 2) * 250))),
            Later("EndFrame", new Node { With = { new Confetti() } }.Fill())));

        static Node Spot(string name, float x, float y, float width, float height, params Node[] with) =>
            Group(name, x, y, width, height, [new Shape { Color = Color.Clear }, .. with]);
        static Node Label(string words, float x, float y) => Pill("label", x, y, 220, 50, Color.White.Fade(.9f), Text(words, 36, 0, 0, 210, weight: 800));
    }

    public Node V5()
    {
        (string Name, Sprite Picture, string Line, string Right, string Hint, string Explained, Node Before, Node After)[] asked =
        [
            ("toothbrush", "🪥", "It's eight o'clock in the evening, and your teeth feel furry.", "Two minutes, round and round!",
                "It has a long arm and short hair.", "You brush your teeth in the morning and in the evening.",
                Page(new Backdrop(Place.Bathroom, Mood.Night), Clock(8, 0, 560, 160, 500), Croc(-200, Pose.Mouth, 1.5f).Feels(Feeling.Yucky)),
                Page(new Backdrop(Place.Bathroom, Mood.Night), Clock(8, 2, 560, 160, 500), Croc(-200, Pose.BrushTeeth, 1.5f))),
            ("dentist", PictureOf("dentist"), "\"My tooth hurts!\" says Hippo. Who looks at it?", "She needs a very long lamp.",
                "She wears a mask and has a mirror.", "When you have toothache, you go to the dentist.",
                Page(Place.Hospital, Pic(Hippo, -60, 0, 1250), Pic("💥", -560, -140, 260)),
                Page(Place.Hospital, Pic(Hippo, 220, 0, 1250), Friend("👩🏻‍⚕️", -600, Pose.Hold, 1.3f, holds: "🔦"))),
            ("apple", "🍎", "Hippo wants something sweet that is healthy, too.", "Crunch! One bite, and it's gone.",
                "It's red, and it grows on a tree.", "An apple is sweet and healthy.",
                Page(Place.Garden, Pic(Hippo, 60, 0, 1250), Pic("💭", -560, 330, 330)),
                Page(Place.Garden, Pic(Hippo, 60, 0, 1250), Pic("🍎", -480, -60, 300).Grows(.02f, .8f, .5f), Pic("❤️", -400, 360, 230))),
            ("water", "💧", "After the lemonade your mouth is sticky.", "Blub, blub, and out again!", "You can see through it.",
                "Water washes the sugar away.",
                Page(Place.Kitchen, Croc(-100, Pose.Mouth, 1.5f).Feels(Feeling.Yucky), Pic("lemonade", 460, -180, 330)),
                Page(Place.Kitchen, Croc(-100, Pose.Drink, 1.5f, "🥛"), Pic("💦", 460, 60, 300))),
            ("scarf", "🧣", "It's cold outside, and his cheek wants to be warm.", "Hippo needs three of them.",
                "It's long, and it goes round and round.", "A scarf keeps his cheek warm.",
                Page(Place.Snow, Pic(Hippo, 0, 0, 1250), Pic("❄️", -560, 360, 200), Pic("❄️", 600, 360, 160)),
                Page(Place.Snow, Pic(Hippo, 0, 0, 1250), Pic("🧣", -330, -190, 400), Pic("🧣", -180, -150, 400), Pic("🧣", -30, -190, 400))),
        ];
        var part = new C6_L15_V5 { dragMode = ITemDragDropMode.SlotItemShowAndReturn, wrongMaxCount = 1 };
        part.problems = [.. asked.Select((a, i) => Ask(a.Line, $"{a.Name},place {i + 1}", a.Hint))];
        PlacesFor(part,
            [
                .. asked.Select((a, i) => Later(Group($"place {i + 1}", 0, 200, 1180, 664,
                    new Shape { Color = Color.White, Radius = 44, Shadow = 12 },
                    Named("image", Photo(a.Before, 0, 0, 1150)),
                    Later("right", Photo(a.After, 0, 0, 1150)),
                    WrongSign(260)))),
            ]);
        foreach (var (card, a) in part.slotItems.Zip(asked)) (card._rightdescription, card._rightaudio) = (a.Right, Spoken(a.Right));
        part.dragItems =
        [
            .. asked.Select(a => new Card { _identifier = a.Name, _sprite = a.Picture, _wrongdescription = a.Explained, _wrongaudio = Spoken(a.Explained) }),
            new Card { _identifier = "list", _sprite = "📝" },
        ];
        part.dragItemList = [.. part.dragItems.Select(c => DragCard(c._identifier, 200, 180, c._sprite))];
        int[] order = [4, 1, 5, 0, 3, 2];
        return On(Place.Hospital,
            Scene(part,
                Group("slot", 0, 0, 0, 0, part.slotItemList),
                Group("cards", 0, -252, 0, 0, order.Select((card, i) => Home(part.dragItemList[card], (i - 2.5f) * 240)))));
    }

    public Node V6() => FillTheGaps(new C6_L15_V6(),
            ("Crocodile writes a book about teeth.", Page(Place.Classroom, Croc(0, Pose.Write, 1.5f))),
        "He is hungry, and he eats some words! Put them back.",
        ("Look, the baby's first [tooth]! I have sixty.",
            Page(Place.Bedroom, Friend("👶🏻", -380, Pose.Laugh, 1.9f), Croc(330, Pose.Point, 1.4f).Feels(Feeling.Proud))),
        ("[Chocolate] is brown, and it hides.",
            Page(Place.Kitchen, Croc(-330, Pose.Think, 1.4f), Big("🍫", 330, -130, 360).Turns(14, .5f, .4f), Pic("🧺", 360, -210, 400))),
        ("You mustn't eat so many [sweets] in bed.",
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                [Friend(Crocodile, 0, Pose.SleepInBed, 1.6f), .. SideBySide(6, 190).Select((x, i) => Pic("🍬", x, 160 + i % 2 * 110, 140))])),
        ("A red apple is sweet and [healthy].", Page(Place.Garden, Croc(-360, Pose.Cheer, 1.4f), Big(Healthy, 330, -20, 560))),
        ("My tooth hurts! \"That's [toothache],\" says Bear.",
            Page(Place.River, Croc(-260, Pose.Mouth, 1.3f).Feels(Feeling.Cries), Scarf(-260, 1.3f), Friend("bear", 360, Pose.Point, 1.2f))),
        ("My [dentist] is small, but I listen to her.", Page(Place.Hospital, Croc(-330, Pose.Listen, 1.4f), Mouse(330, Pose.Shout, 1.6f))));

    public Node V7() => Duel(
        new C6_L15_V7(),
        "Turn over a card! Is it on your board, or on mine?",
        ["One for you, and one for me!", "Ha! That's on my board.", "Oh! You have it. Well done!"],
        ["I win! Again? You can win, too.", "You win! Can you teach me?"],
        ("apple", "🍎", "An apple! Healthy, red and round."),
        ("carrot", "🥕", "A carrot! Rabbit looks at it."),
        ("broccoli", "🥦", "A little green tree."),
        ("milk", "🥛", "Milk for strong bones."),
        ("water", "💧", "Water! The fish like it, too."),
        ("fish", "🐟", "A fish! Cat sits beside us now."),
        ("egg", "🥚", "An egg from a proud hen."),
        ("cheese", "🧀", "Cheese! Where is Mouse?"),
        ("sweets", PictureOf("sweets"), "Sweets! Only on Sunday."),
        ("chocolate", PictureOf("chocolate"), "Chocolate! It melts in my hand."),
        ("cake", "🍰", "Cake! Is it a birthday?"),
        ("lemonade", "🥤", "Lemonade! My nose tickles."),
        ("biscuit", "🍪", "A biscuit with a bite."),
        ("ice cream", "🍦", "Ice cream! Quick, lick it!"),
        ("chips", "🍟", "Chips! Hot and salty."));

    // A tooth beside each dish says what it thinks of it.
    public Node V8()
    {
        (string Name, Sprite[] Pictures, bool IsGood, string Line)[] food =
        [
            ("carrot", ["🥕"], true, "What do your teeth say to this carrot?"),
            ("bag of sweets", ["🍬", "🍭", "🍬"], false, "A bag of sweets before bed! Hmm."),
            ("water", ["💧"], true, "Water after lunch? Glug!"),
            ("chocolate egg", [ChocolateEgg], false, "A chocolate egg, and no toothbrush in the house!"),
            ("milk", ["🥛"], true, "Milk from a happy cow."),
            ("ten lollies", ["🍭", "🍭", "🍭"], false, "\"You mustn't eat so many!\" says Mouse. Ten lollies!"),
            ("broccoli", ["🥦"], true, "Crunch! Broccoli, with its little green hair."),
            ("lemonade", ["🥤", "🥤"], false, "Lemonade for breakfast, lemonade for lunch …"),
            ("cheese", ["🧀"], true, "A piece of cheese, says Dentist Mouse."),
            ("sugar with honey", ["sugar-bowl", "🍯"], false, "Sugar on sugar, with honey on top!"),
        ];
        var part = new C6_L15_V8
        {
            dragMode = ITemDragDropMode.SlotItemShowAndReturn,
            problems = [.. food.Select(f => Ask(f.Line, $"{(f.IsGood ? "good" : "bad")},{f.Name}"))],
        };
        int[][] pages = [[2, 5, 0, 3, 4, 1], [8, 7, 6, 9]];
        Node[][] places = [.. pages.Select(page => InRows(page.Length, page.Length / 2, 430, 275, 250, 132).Zip(page, (at, i) => Dish(food[i], at)).ToArray())];
        PlacesFor(part, [.. places.SelectMany(page => page)]);
        part.dragItems = [new() { _identifier = "good", _sprite = Tooth(true, "happy") }, new() { _identifier = "bad", _sprite = Tooth(false, "sad") }];
        part.dragItemList = [.. part.dragItems.Select(c =>
        {
            var card = DragCard(c._identifier, 330, 150, c._sprite);
            card["face"]["Image"].Fill(14).At(-80, 0);
            return card.With(Text(c._identifier, 66, 70, 0, 180, weight: 800));
        })];
        // Ten of Crocodile's teeth are brown, and each right answer brushes one of them.
        const float x = -690, y = 110, size = .47f;
        static Vector2 Tip(int tooth)
        {
            var column = tooth % 5 * 2 - 4;
            return new(x + column * 100 * size, y + (tooth < 5 ? 196 - Math.Abs(column) * 9 : Math.Abs(column) * 9 - 236) * size);
        }
        static Node OneTooth(int tooth, Color color, Node? shines = null) =>
            Group($"tooth {tooth}", Tip(tooth).X, Tip(tooth).Y, 0, 0, Flat("tip", 0, 0, 42, 42, color, 14), shines);
        return WithCounter(On(Place.Kitchen, Scene(part,
            Group("first dishes", 0, 0, 0, 0, [Shelf(2, 250, -137, 1360, 275), .. places[0]]),
            Later(Group("other dishes", 0, 0, 0, 0, [Shelf(2, 250, -137, 1360, 275), .. places[1]])),
            Group("crocodile", 0, 0, 0, 0,
            [
                Croc(x, size: .95f), Jaws(x, y, size),
                .. Enumerable.Range(0, 10).Select(i => OneTooth(i, "#A9713F").With(answer: 0)),
                .. Enumerable.Range(0, 10).Select(i => OneTooth(i, Color.White, Big("✨", 0, 0, 90)).With(answer: i * 7 % 10 + 1)),
                Mouse(x, Pose.Hold, .5f, y - 100, "🪥"),
            ]),
            Group("cards", 250, -262, 0, 0, part.dragItemList.Select((card, i) => Home(card, i * 400 - 200))))), part,
            Page(Place.Bathroom,
                new Confetti(),
                Croc(-330, Pose.Cheer, 1.4f).Feels(Feeling.Happy),
                Big("✨", -520, 130, 150), Big("✨", -150, 200, 130),
                Mouse(220, Pose.Jump, 1.5f, holds: "🪥"),
                Friend("bear", 640, Pose.Clap, 1.1f))).Ends("mouse", "Look! Sixty white teeth!");

        static Node Dish((string Name, Sprite[] Pictures, bool IsGood, string Line) food, Vector2 at) => Group(food.Name, at.X, at.Y, 400, 260,
        [
            new Shape { Color = Color.Clear },
            Pill("plate", 0, -84, 350, 76, Color.White),
            Pill("rim", 0, -80, 270, 44, "#E3EAF4"),
            .. SideBySide(food.Pictures.Length, 100).Zip(food.Pictures, (x, picture) => Pic(picture, x, 20, 200)),
            Later("right", Pic(Tooth(food.IsGood, food.IsGood ? "happy" : "sad"), 130, 70, 170, new Springy())),
            WrongSign(180),
        ]);
    }
}
