using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Three guests bring dinner from three countries, and table manners that don't agree.</summary>
public sealed class C12_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Dinner around the world", "🍛");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Market,
        Place.Kitchen,
        Place.Restaurant,
        Place.Garden,
        Place.Restaurant,
        Place.Castle,
        Place.Castle,
        Place.Park,
    ];

    public override string[] Hosts => ["mum", "bear", "mum", "panda", "jun", "panda", "mouse", "mouse", "mei"];

    public override Word[] Words =>
    [
        new("curry", "🍛"),
        new("taco", "🌮"),
        new("sushi", "🍣"),
        new("pass", Pass),
        new("lay the table", Lay),
        new("table manners", Manners),
        new("slurp", Slurp),
    ];

    public override Phrase[] Phrases => ["Have you ever eaten a taco?", "Could you pass me the chopsticks, please?", "In Japan you may slurp your noodles."];

    public override Phrase[] Tale => ["Every guest brings a dish from home, and nobody knows how to eat the others'.",  ("So they teach each other.", "curry")];

    const string Priya = "👧🏾", Luis = "👦🏽", Yuki = "🧒🏻", King = "🤴🏻";

    const string Pass = "bowl from hand to hand",
    Lay = "Jun lays the table",
    Manners = "Panda with a napkin",
    Slurp = "Yuki and the long noodle",
    Cup = "cup with a crown",
        Candlestick = "candlestick";

    static readonly Color noodle = "#F7CF72";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Pass, () =>
        [
            Pic("🫲🏻", 190, -110, 300),
            Pic("🫱🏾", -190, -110, 300),
            Pic("soup", 0, 60, 330),
        ]);
        Sprite.Paint(Lay, () =>
        [
            Friend("jun", 0, Pose.Hold, .95f, -200, holds: "plate"),
            Flat("table", 0, -230, 590, 130, "#B97B4B", 20),
            Pic("fork", -200, -150, 190),
            Pic("table-knife", 200, -150, 190),
        ]);
        Sprite.Paint(Manners, () =>
        [
            Friend("panda", 0, Pose.Sit, .98f, -290),
            Cut("M -80 0 L 80 0 L 50 130 L 0 165 L -50 130 Z", 14, Color.White, "#DCE6F2").At(0, 10),
            Pic("fork", -230, -60, 200),
            Pic("table-knife", 230, -60, 200),
        ]);
        Sprite.Paint(Slurp, () =>
        [
            Friend(Yuki, 0, Pose.Mouth, 1.05f, -290),
            Stroke("M 0 0 C -60 60 -270 20 -230 170 S 40 130 30 240 S 170 360 195 330", 18, noodle).At(0, 140),
            Pic("plain-bowl", 190, -210, 230),
        ]);
        Sprite.Paint(Cup, () => [Pic("🏆", 0, -60, 470), Pic("👑", 0, 180, 330)]);
        Sprite.Paint(Candlestick, () =>
        [
            Oval(0, -230, 380, 90, "#E0B23C"),
            Flat("stem", 0, -70, 70, 330, "#FFCF5A", 30),
            Oval(0, 100, 230, 66, "#FFDE86"),
            Flat("holder", 0, 140, 110, 90, "#E0B23C", 16),
        ]);
    }

    static Node AtHome(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Evening), with);

    /// <summary>Who sits there is seen down to the tummy.</summary>
    static IPiece[] Table(float y = -150) =>
    [
        Flat("cloth", 60, y - 150, 1500, 300, "#FFF3DC", 20),
        Flat("table", 60, y, 1560, 44, "#B97B4B", 18),
    ];

    public Node V1() => Story(
        ([("mum happy", "Welcome! What have you brought from home?")],
            AtHome(
                Pic("🚪", -700, -60, 620),
                Friend("mum", -420, Pose.Wave, 1.2f),
                Friend(Priya, 0, Pose.Hold, 1.1f, holds: "🍛"),
                Friend(Luis, 340, Pose.Hold, 1.1f, holds: "🌮"),
                Friend(Yuki, 680, Pose.Hold, 1.1f, holds: "🍣"))),
        ([(Priya, "A curry from India. It's only a little hot!")],
            AtHome(
                Friend(Priya, -330, Pose.Hold, 1.35f, holds: "🍛"),
                Pic("smoke", -130, 190, 260).Moves(230, 230, .3f, 1.4f),
                Pic("🕯️", 430, -60, 480).Turns(70, 1.6f, 1).Moves(470, -220, 1.6f, 1))),
        ([($"{Luis} proud", "Tacos from Mexico! Have you ever eaten a taco?")],
            AtHome(Friend(Luis, -300, Pose.Hold, 1.35f, holds: "🌮"), Friend("fox", 420, Pose.Think, 1.3f).Feels(Feeling.Hungry))),
        ([("fox surprised", "No, never! Where did the inside go?")],
            AtHome(
                Friend("fox", 0, Pose.Hold, 1.4f),
                Pic("🌮", 0, -110, 230).Turned(-180),
                Pic("🍅", -90, -330, 110),
                Pic("🥬", 40, -340, 130),
                Pic("🧀", 130, -330, 100),
                Friend(Luis, -600, Pose.Laugh, 1.1f))),
        ([(Luis, "Turn your head, not the taco!")],
            AtHome(
                Friend(Luis, -520, Pose.Eat, 1.2f, holds: "🌮").Turned(14),
                Friend("fox", -130, Pose.Eat, 1.2f, holds: "🌮").Turned(14),
                Friend("bear", 280, Pose.Eat, 1.1f, holds: "🌮").Turned(14),
                Friend("panda", 690, Pose.Eat, 1.1f, holds: "🌮").Turned(14))),
        ([(Yuki, "I've brought sushi and noodles from Japan.")],
            AtHome(Friend(Yuki, -320, Pose.Bow, 1.35f), Pic("🍣", 160, -170, 330), Pic("🍜", 540, -140, 430))),
        ([("bear happy", "Could you pass me the chopsticks, please? Thank you!")],
            AtHome(
                Friend("bear", -230, Pose.Drum, 1.25f),
                Friend("panda", 420, Pose.Sit, 1.15f, -290).Feels(Feeling.Surprised),
                Pic("plate", 90, -170, 260).Bobs(0, 24, .4f, .15f),
                Pic("🥢", 120, 160, 190))),
        ([($"{Yuki} content", "Sluuurp!")],
            AtHome(
                Friend(Yuki, -60, Pose.Mouth, 1.4f),
                Stroke("M 0 0 C 120 -60 200 240 330 140 S 480 200 540 350", 22, noodle).At(-60, 200),
                Pic("🍜", 500, -200, 360),
                Pic("lamp", -620, 190, 300).Wobbles(24, .3f, .3f))),
        ([("grandma surprised", "What table manners!")],
            AtHome(Friend("grandma", -200, Pose.Head, 1.3f), Friend(Yuki, 420, Pose.Shoulders, 1.2f).Feels(Feeling.Surprised))),
        ([($"{Yuki} friendly", "In Japan you may slurp your noodles. It means \"thank you, they're good\".")],
            AtHome(Friend(Yuki, -420, Pose.Bow, 1.3f), Pic("🇯🇵", 40, 260, 230), Pic("🍜", 60, -200, 300), Friend("grandma", 520, Pose.Clap, 1.2f))),
        ([("grandma happy", "Sluuuurp!")],
            AtHome(
                Friend("grandma", -560, Pose.Mouth, 1.1f),
                Friend("bear", -200, Pose.Mouth, 1.1f),
                Friend("fox", 180, Pose.Mouth, 1.1f),
                Friend("panda", 540, Pose.Mouth, 1.05f),
                Stroke("M 0 0 C 60 110 -70 220 0 330", 16, noodle).At(-560, 185),
                Stroke("M 0 0 C 60 110 -70 220 0 330", 16, noodle).At(-200, 185),
                Stroke("M 0 0 C 60 110 -70 220 0 330", 16, noodle).At(180, 140),
                Stroke("M 0 0 C 60 110 -70 220 0 330", 16, noodle).At(540, 155),
                Pic("👒", 1250, 330, 230).Moves(340, 400, .5f, 1).Turns(-360, .5f, 1))),
        ([("dad worried", "And who washes up? … It's the same in every country!")],
            AtHome(
            [
                Friend("dad", -330, Pose.Hold, 1.2f),
                .. Enumerable.Range(0, 7).Select(i => Pic("plate", -330 + i % 2 * 20, -150 + i * 22, 200)),
                Pic("🪑", 130, -190, 330),
                Pic("🪑", 440, -190, 330),
                Pic("🪑", 750, -190, 330),
            ])))
        .Speaks(Priya, with: "mei").Speaks(Luis, with: "jun").Speaks(Yuki, with: "pip");

    public Node V2() => TellAndAsk(
    [
        Taught("curry", "This curry has nine spices and one brave carrot.", "Which food is yellow and a little hot?"),
        Taught("taco", "You fold a taco and eat it before it opens again.", "Which one looks like a smile?"),
        Taught("sushi", "Sushi is cold rice with fish or cucumber on top.", "What fits into your mouth in one piece?"),
        Taught("slurp", "Yuki can slurp a noodle that's longer than she is.", "Which one can you hear in the next room?"),
        Taught("lay the table", "Before we eat, we lay the table. Plates don't walk.", "What's Jun doing with the knives and forks?"),
    ], Telling.Photos).ToldOn(
        Page(Place.Market,
            Pic("🍛", 150, -180, 360),
            Pic("🥕", 150, 60, 130).Moves(150, -90, .2f, .8f),
            Friend("panda", -140, Pose.Cheer, .7f)),
        Page(Place.Market,
            Friend("jun", -120, Pose.Mouth, .8f),
            Pic("🌮", 200, -150, 340).Wobbles(10, .2f)),
        Page(Place.Restaurant,
            Pic("🍣", 200, -170, 350),
            Friend("mei", -130, Pose.Mouth, .8f)),
        Page(Place.Restaurant, Pic(Slurp, 60, -120, 460)),
        Page(Place.Kitchen, Pic(Lay, 60, -120, 460)));

    public Node V3() => ReadTheCard(
    [
        Taught("sushi", "The green belt is cucumber."),
        Taught("taco", "Button up your jacket, taco!"),
        Taught("curry", "Where's the milk? Quick!"),
        Taught("slurp", "Slurp politely, please!"),
        Taught("table manners", "Good manners taste like dessert."),
        Taught("pass", "Here you are. Long arms help."),
    ]).Asks(
        ("Rice, fish and a green belt.", "sushi"),
        ("It wears a yellow jacket and keeps its filling inside.", "taco"),
        ("Cook it slowly, and drink milk after it.", "curry"),
        ("It's rude in some houses and polite in others.", "slurp"),
        ("Say \"please\", chew quietly, and don't put your hat into the soup.", "table manners"),
        ("My arm is too short. Could you … me the salt, please?", "pass"));

    static Node Inn(params IEnumerable<IPiece?> with) => Page(Place.Restaurant, with);

    public Node V4() => SentenceScenes.Gaps(new C12_L08_V4(), Place.Restaurant,
    [
        ("Could you [pass] me the chopsticks, please?", Inn(Friend("panda", -420, Pose.Point, 1.3f), Pic("🥢", 420, -60, 460))),
        ("In Japan you may [slurp] your noodles.", Inn(Pic(Slurp, 0, 0, 1000))),
        ("Have you ever [eaten] a taco without a napkin?",
            Inn(Friend(Luis, -300, Pose.Eat, 1.3f, holds: "🌮"), Oval(-250, 90, 60, 40, Color.Red), Pic("🌮", 460, -100, 500))),
        ("Fox sits on the table! Where are his [manners]?",
            Inn([.. Table(-100), Friend("fox", 0, Pose.Sit, 1, -100), Pic("🍲", 480, -20, 230)])),
        ("Before we eat, we wash our [hands].", Page(Place.Kitchen, Friend("rabbit", 0, Pose.Wash, 1.4f))),
        ("Dad cooks, and the children [lay] the table.", Page(Place.Kitchen, Friend("dad", -480, Pose.Cook, 1.15f), Pic(Lay, 420, 0, 860))),
    ]);

    /// <summary>Guests behind a table, and things below it that they need.</summary>
    static Node Dinner(LaidTable part, Place place, string praise, IReadOnlyList<(string Name, string Who)> guests, IReadOnlyList<(string Name, Sprite Picture)> things,
        params IReadOnlyList<(string Line, string Answer)> asked)
    {
        float[] seats = [.. SideBySide(guests.Count, 1700f / guests.Count)];
        var step = 1600f / things.Count;
        part.dragMode = ITemDragDropMode.SlotMultiItem;
        (part.contentList, part.clipList) = ([praise], [Spoken(praise)]);
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        part.dragItemList = [.. things.Select(t => DragCard(t.Name, 170, 170, t.Picture))];
        // What somebody may get lies in a row before them.
        PlacesFor(part, [.. guests.Zip(seats, (guest, x) =>
        {
            string[] gets = [.. asked.SelectMany(a => a.Answer.Split(',').Skip(1).Chunk(2)).Where(pair => pair[1] == guest.Name).Select(pair => pair[0]).Distinct()];
            var size = Math.Min(150, 420f / gets.Length);
            return Group(guest.Name, x, 130, 1700f / guests.Count - 20, 460,
                [
                    new Shape { Color = Color.Clear },
                    .. gets.Zip(
                        SideBySide(gets.Length, size),
                        (thing, at) => Later(thing, Pic(things.First(t => t.Name == thing).Picture, at, -130, size))),
                ]);
        })]);
        return On(place, Scene(part,
        [
            .. guests.Zip(seats, (guest, x) => Friend(guest.Who, x, Pose.Stand, guest.Who == "mouse" ? 1.2f : .85f, -205)),
            Flat("cloth", 0, -130, 1840, 130, "#FFF3DC", 16),
            Flat("table", 0, -58, 1880, 44, "#B97B4B", 18),
            .. part.slotItemList,
            .. part.dragItemList.Zip(SideBySide(things.Count, step), (card, x) => Home(card, x, -262)),
        ]));
    }

    public Node V5() => Dinner(new C12_L08_V5(), Place.Garden, "Thank you! That's perfect.",
        [("Priya", Priya), ("Yuki", Yuki), ("Luis", Luis), ("Grandma", "grandma"), ("Bear", "bear")],
        [
            ("fork", "fork"),
            ("chopsticks", "🥢"),
            ("plate", "plate"),
            ("napkin", "napkin"),
            ("big spoon", "🥄"),
            ("glass", "glass"),
            ("bowl", "plain-bowl"),
            ("knife", "table-knife"),
            ("big napkin", "napkin"),
        ],
        ("Priya only needs a plate for her curry.", "1,plate,Priya"),
        ("Yuki would like a bowl and chopsticks.", "2,bowl,Yuki,chopsticks,Yuki"),
        ("Luis asks for a plate, a napkin, and one more napkin.", "3,plate,Luis,napkin,Luis,big napkin,Luis"),
        ("Grandma uses a knife and a fork, a glass and a plate.", "4,knife,Grandma,fork,Grandma,glass,Grandma,plate,Grandma"),
        ("Bear says that a spoon is enough. It's a very big spoon.", "1,big spoon,Bear")).After(
            ([("mum", "Five guests, and everybody eats with something different!")],
                Page(Place.Garden,
                    Friend("mum", -340, Pose.Read, 1.05f),
                    Pic("🍛", 130, -220, 230),
                    Pic("🍣", 400, -220, 230),
                    Pic("🌮", 670, -220, 230))),
            ([("jun happy", "I'll lay the table. How hard can it be?")],
                Page(Place.Garden,
                [
                    Friend("jun", -330, Pose.PointUp, 1.3f),
                    .. Enumerable.Range(0, 16).Select(i => Pic("plate", 260 + MathF.Sin(i * .7f) * 30, -290 + i * 52, 260)),
                ])));

    public Node V6()
    {
        (string Line, string Answer, string Right, string Wrong)[] asked =
        [
            ("May Panda slurp his noodles in Japan?", "yes", "Sluuurp! They'll smile at him.", "Think of Yuki and the swinging lamp."),
            ("Does Luis want a fork for his taco?", "no", "Right, hands are the best forks.", "He said that tacos are shy."),
            ("May Yuki eat sushi with her fingers?", "yes", "One bite, and it's gone.", "Many people in Japan do it."),
            ("Are table manners the same everywhere?", "no", "That's why we ask first.", "Grandma and Yuki don't agree about noodles!"),
            ("Could you pass a plate with your foot?", "no", "Fox has tried it. We've bought new plates.", "Not if you like the plate."),
        ];
        var scene = By(new C12_L08_V6(), () => TalkAndAsk(
        [
            ("panda think", "Yuki, may I slurp here? My soup is very interesting.", "soup at -290 -230 size .7, 👦🏽 eats 🌮"),
            ($"{Yuki} friendly", "In Japan you may, but we're at Grandma's."),
            ("panda shy", "And may I eat sushi with my fingers?", "soup becomes 🍣"),
            ($"{Yuki} happy", "Yes, you may. Many people do.", "panda eats 🍣"),
            ($"{Luis} worried", "Please don't eat tacos with a fork. They're shy.", "🍣 becomes 🌮, panda fork"),
        ], [("yes", "👍"), ("no", "👎")], [.. asked.Select(a => (a.Line, a.Answer, a.Right))]));
        foreach (var (problem, a) in scene.Get<C12_L08_V6>()!.problems.Zip(asked))
            (problem._replayText, problem._replayAudio) = ([a.Right, a.Wrong], Spoken([a.Right, a.Wrong]));
        return scene.Speaks(Luis, with: "jun").Speaks(Yuki, with: "pip");
    }

    public Node V7() => Dinner(new C12_L08_V7(), Place.Castle, "What a beautiful table!",
        [("king", King), ("Panda", "panda"), ("Bear", "bear"), ("Mouse", "mouse")],
        [
            ("cheese", "🧀"),
            ("cup", Cup),
            ("chopsticks", "🥢"),
            ("honey", "🍯"),
            ("tiny fork", "fork"),
            ("cake", "🍰"),
            ("big spoon", "🥄"),
            ("noodles", "🍜"),
        ],
        ("The king only wants his crown-shaped cup.", "1,cup,king"),
        ("Could you pass Panda his noodles and the chopsticks, please?", "2,noodles,Panda,chopsticks,Panda"),
        ("Honey and the big spoon for Bear, cheese and the tiny fork for Mouse!", "4,honey,Bear,big spoon,Bear,cheese,Mouse,tiny fork,Mouse"),
        ("The cat has walked over the table! Lay it again for Panda, Bear and Mouse.",
            "6,noodles,Panda,chopsticks,Panda,honey,Bear,big spoon,Bear,cheese,Mouse,tiny fork,Mouse"),
        ("The king wants cake with his cup. Everybody else gets the same as before!",
            "8,cup,king,cake,king,noodles,Panda,chopsticks,Panda,honey,Bear,big spoon,Bear,cheese,Mouse,tiny fork,Mouse"));

    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("egg", "🥚"),
            ("candle", "🕯️"),
            ("bread", "🍞"),
            ("teapot", "🫖"),
            ("spoon", "🥄"),
            ("chopsticks", "🥢"),
            ("butter", "🧈"),
            ("salt", "🧂"),
            ("cup", "☕"),
            ("candlestick", Candlestick),
            ("sushi", PictureOf("sushi")),
            ("bowl", "plain-bowl"),
        ];
        const string opening = "Let's put away what belongs together!";
        var part = new C12_L08_V8
        {
            intro_txt = opening,
            intro_audio = Spoken(opening),
            rightClip = "fx:right",
            cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. things.Zip(InRows(12, 4, 330, 225, 215, 70), (t, at) => Findable(t.Name, t.Picture, at.X, at.Y, 225))],
            problems =
            [
                Ask("One is full of tea, and the other one wants some.", "teapot,cup"),
                Ask("Yuki held two of these and took one of those.", "chopsticks,sushi"),
                Ask("One is yellow and soft, and it lies down on the other.", "butter,bread"),
                Ask("They're for soup: something deep, and something with a long neck.", "bowl,spoon"),
                Ask("One came from a hen, and the other one from the sea.", "egg,salt"),
                Ask("This one cries when it's hot, and that one carries it.", "candle,candlestick"),
            ],
        };
        return Scene(part,
        [
            new Backdrop(Place.Castle, Mood.Night),
            Friend("mouse", -730, Pose.Carry, 1.2f, holds: "apron"),
            Flat("table", 215, 60, 1480, 760, "#B97B4B", 60),
            Flat("cloth", 215, 70, 1400, 690, "#FFF3DC", 40),
            .. part.cardTransList,
        ]);
    }

    public Node V9()
    {
        (string[] Lines, string[] Words, string Answer, Node Seen)[] asked =
        [
            (["Priya has cooked it for three hours.", "What is it?"], ["ice cream", "curry", "toast"], "curry",
                Page(Place.Kitchen, Friend(Priya, -120, Pose.Cook, 1.35f))),
            (["Have you ever eaten a taco?", "Say yes!"], ["Yes, I am.", "Yes, I can.", "Yes, I have."], "Yes, I have.",
                AtHome(Friend(Luis, -420, Pose.Point, 1.3f), Pic("🌮", 360, -40, 560))),
            (["The chopsticks lie at the other end.", "What do you say?"], ["Could you pass them, please?", "Give!", "Throw them!"], "Could you pass them, please?",
                Inn([Friend("panda", -620, Pose.Point, 1.1f), .. Table(-110), Pic("🥢", 560, -20, 260)])),
            (["In Japan you may do this with noodles."], ["iron", "slurp", "kick"], "slurp", Inn(Pic("🍜", 0, -40, 800))),
            (["It's five to six, and the plates are still in the cupboard."], ["lay the table", "lay an egg", "lie down"], "lay the table",
                Page(Place.Kitchen, Clock(5, 55, -300, 60, 620), Pic("plate", 460, -40, 460))),
            (["Cold rice, a green leaf and some fish."],
                ["pancakes", "soup", "sushi"],
                "sushi",
                Inn(Pic("🍚", -460, -20, 420), Pic("🍃", 0, 40, 330), Pic("🐟", 460, -20, 460))),
            (["Panda says \"please\" and \"thank you\".", "What good …"],
                ["table tennis!", "table manners!", "tablets!"],
                "table manners!",
                Inn(Friend("panda", 0, Pose.Bow, 1.4f))),
            (["It's folded, and it's from Mexico."],
                ["taco", "newspaper", "blanket"],
                "taco",
                Page(Place.Desert, Pic("🇲🇽", -300, 60, 560), Pic("🌵", 460, -60, 620))),
            (["Yuki's bowl is empty.", "Where has the noodle gone?"], ["splash!", "crash!", "slurp!"], "slurp!",
                AtHome(Friend(Yuki, -360, Pose.Shoulders, 1.35f).Feels(Feeling.Content), Pic("plain-bowl", 400, -120, 560))),
            (["Everyone has eaten, and the plates are dirty.", "Who washes up?"], ["nobody", "everybody", "the neighbour's hat"], "everybody",
                Page(Place.Kitchen, [.. Enumerable.Range(0, 10).Select(i => Pic("plate", -30 + i % 3 * 30, -260 + i * 62, 460))])),
        ];
        var part = new C12_L08_V9
        {
            showReply = false,
            commonAnswer = true,
            bigProblems = [.. asked.Select(a => new BigQuestion { _questionText = a.Lines, _questionAudio = Spoken(a.Lines), _answer = a.Answer })],
        };
        return WithCounter(On(Place.Park, Scene(part,
            Host(),
            Later("QuizPanel",
                Group("", 215, 130, 0, 0,
                    asked.Select(a => Later(Panel("picture", 0, 0, 884, 510, Color.White, new Springy(), Photo(a.Seen, 0, 0, 860)))))),
            Later("ButtonPanel", Group("", 215, -232, 0, 0,
            [
                new TurnsWithQuestions(),
                .. asked.Select(a => Later(Group("row", 0, 0, 0, 0, Buttons(a.Words, part)))),
            ])))), part, Grows.Cake).Ends("mei", "It's faster when we do it together!");

        static IEnumerable<Node> Buttons(string[] words, SelectQuizPart part)
        {
            Color[] colours = [Color.Orange, Color.Blue, Color.Purple];
            var letters = words.Sum(w => w.Length + 6);
            var x = -715f;
            foreach (var (i, word) in words.Index())
            {
                var width = 1430f * (word.Length + 6) / letters;
                yield return AnswerButton(word, x + width / 2, 0, width - 24, 135, colours[i]).Calls(part.OnButtonClick);
                x += width;
            }
        }
    }
}
