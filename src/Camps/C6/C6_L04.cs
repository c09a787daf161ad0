using static Kestova.Lessons.HappensWithWords;
using static Kestova.Camps.Houses;

namespace Kestova.Camps;

/// <summary>Grandma has forgotten her glasses and wants two peaches: no, not these. Those!</summary>
public sealed partial class C6_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("This, that, these, those", "👉");

    public override Place[] Places =>
    [
        Place.Market,
        Place.Garden,
        Place.Meadow,
        Place.Kitchen,
        Place.Classroom,
        Place.Farm,
        Place.Kitchen,
        Place.Market,
    ];

    public override string[] Hosts => ["grandma", "mouse", "mei", "bear", "owl", "bear", "fox", "jun"];

    public override Word[] Words =>
    [
        new("this", "mei/this", "This is a peach. I can smell it.", "I have one in my hand. Which picture is it?"),
        new("that", "mei/that", "That's a peach, too, but I can't reach it.", "One little peach, far, far away."),
        new("these", "mei/these", "These are heavy! I need a basket.", "My arms are full!"),
        new("those", "mei/those", "What are those? Those are peaches for tomorrow.", "Hundreds of them, but the tree is over there."),
        new("market", "market", "I love the market. There's fruit, and there are flowers!", "Where does Grandma buy her fruit?"),
    ];

    public override Phrase[] Phrases => ["What are those?", ("Those are mangoes.", "🥭")];

    public override Phrase[] Tale => ["Grandma buys peaches at the market.", "\"These?\" asks the man.", "\"No, those!\"", ("In the end she has them all.", "those")];

    const string Seller = "👨🏻‍🦱";

    static Node Sells(float x, Pose pose = Pose.Stand, float size = 1.05f, float y = Ground) =>
        Friend(Seller, x, pose, size, y).Dressed("#57C568", front: "apron");

    // The highest one lies alone.
    static IEnumerable<(float X, float Y)> Places6 => Enumerable.Range(0, 6).SelectMany(row => SideBySide(6 - row, 118).Select(x => (x, row * 98f)));

    static Node[] Hill(float x, float y = Ground + 50) => [.. Places6.Select(p => Pic("🍑", x + p.X, y + p.Y, 132))];

    // Like snow.
    static Node[] Falling(float x) => [.. Places6.Select((p, i) => Pic("🍑", x + p.X, Ground + 50 + p.Y, 132).Moves(
        x - 480 + i * 61 % 900, Ground - 10 + i % 3 * 40,
        .4f + (21 - i) * .05f,
        .9f).Turns(i % 2 == 0 ? 160 : -160, .4f + (21 - i) * .05f, .9f))];

    static Node[] Heap(float x, float y, float size = 120) =>
        [.. InRows(6, 3, size * .8f, size * .6f, x, y).Append(new(x, y + size * .85f)).Select(at => Pic("🍑", at.X, at.Y, size))];

    // Until Mei comes, she sees the world through the wrong glasses.
    static Node Grandma(float x, Pose pose, float size = 1.05f, Sprite? holds = null) => Friend("grandma", x, pose, size, holds: holds).PutsOn("🕶️");

    public Node V1() => Story(
        ([("grandma", "I love the market! Two peaches for a pie, please.")],
            Page(Place.Market, [.. Hill(560), Sells(130, Pose.Wave), Grandma(-1150, Pose.Stand, holds: "🧺").Walks(-480)])),
        ([(Seller, "These peaches?")],
            Page(Place.Market,
            [
                .. Hill(560),
                Sells(130, Pose.Point),
                Table(-130, Ground, 360, 180),
                .. Heap(-130, Ground + 225, 110),
                Grandma(-620, Pose.Think),
            ])),
        ([("grandma", "No, those peaches!")],
            Page(Place.Market,
            [
                Grandma(-640, Pose.PointUp, 1.1f),
                .. Hill(480),
                Pill("light", 480, 195, 190, 190, "#FFF1A899").Grows(1.25f, .5f, 1),
                Sells(-90, Pose.Think, .95f).Looks(8, -6),
            ])),
        ([(Seller, "This one?")],
            Page(Place.Market, [.. Hill(560), Sells(130, Pose.Climb, .8f, y: Ground + 60), Pic("🍑", 210, 200, 120), Grandma(-520, Pose.Think)])),
        ([("grandma", "No, that one!")],
            Page(Place.Market,
            [
                .. Hill(560),
                Sells(130, Pose.Climb, .75f, y: Ground + 90).Feels(Feeling.Worried),
                Grandma(-520, Pose.PointUp, 1.15f),
            ])),
        ([(Seller, "These are good, and those are good!")],
            Page(Place.Market,
            [
                .. Hill(480),
                Sells(10, Pose.Dance, 1.05f).Feels(Feeling.Tired).Turns(-12, .8f, .5f).Turns(12, 1.6f, .6f).Turns(-8, 2.6f, .5f),
                Grandma(-620, Pose.Think),
            ])),
        ([(Seller, "Help!")],
            Page(Place.Market, [Sells(60, Pose.Fall, 1.1f), .. Falling(420), Grandma(-640, Pose.Cheer).Feels(Feeling.Surprised)])),
        ([("grandma", "Thank you! These are lovely.")],
            Page(Place.Market,
            [
                Sells(560, Pose.SitOnTheGround),
                Grandma(-260, Pose.Cheer, 1.15f),
                .. Heap(-260, 0, 100),
                Pic("☂️", -260, -120, 330).Turns(180, 0, .1f),
                .. Heap(700, -310, 90),
            ])),
        ([("jun", "Grandma, what are those?"), ("grandma", "Those are mangoes, my dear!")],
            Page(Place.Market,
            [
                Friend("jun", -640, Pose.PointUp),
                Grandma(-290, Pose.Think),
                Pic("🥭", 330, 40, 330).Floating(),
                Pic("🥭", 640, 60, 350).Floating(),
                Pic("📦", 350, -190, 420),
                Pic("📦", 650, -190, 420),
            ])),
        ([("pip", "No! This is me, and that's my balloon!")],
            Page(Place.Market,
            [
                Friend("pip", 330, Pose.Jump, 1.3f, -260),
                Pill("string", 640, -70, 8, 330, Color.Ink),
                Pill("balloon", 640, 180, 270, 310, "#FFD34D").Moves(660, 220, .5f, 1).Moves(640, 180, 1.6f, 1),
                Pic("📦", 350, -250, 420), Pic("🥭", 170, 20, 260).Floating(), Pic("🥭", 510, 10, 260).Floating(),
                Grandma(-60, Pose.Eyes),
                Friend("jun", -560, Pose.Laugh),
            ])),
        ([("mei", "Here you are, Grandma.")],
            Page(Place.Market,
            [
                Friend("mei", -620, Pose.Hold, 1.3f, holds: "👓").Walks(-360, .3f),
                Grandma(130, Pose.Stand, 1.15f).Feels(Feeling.Surprised),
                Friend("pip", 560, Pose.Wave, 1.1f),
                .. Heap(800, -300, 110),
            ])),
        ([("grandma", "Two peaches, please!")],
            Page(Place.Market,
            [
                new Confetti(),
                .. Hill(130, -190),
                Pic("🛒", 130, -190, 560),
                Friend("grandma", -330, Pose.Laugh, 1.05f).Does(Pose.Push, 1.6f).AtIt(),
                Friend("pip", -620, Pose.Push).AtIt(),
                Friend("mei", 620, Pose.Clap),
                Sells(850, Pose.Bow, .9f),
            ])))
        .Speaks(Seller, with: "dad");

    static readonly string[] four = ["this", "that", "these", "those"];

    // A green hill far away, whose top is at this height. Bushes grow at its foot.
    static Node FarHill(float x, float top, float width = 1000) => AsOne(
    [
        Group("hill", x, top - width * .15f, width, width * .3f, new Mask(), Scenic.Oval(0, -width * .15f, width, width * .6f, "#7CCB5E")),
        .. SideBySide(6, width * .18f).Select((at, i) => Near("bush", x + at, top - width * .3f + 20 + i % 2 * 16, width * .24f)),
    ]);

    public Node V2()
    {
        (Node Page, string Line, string Answer, string Wrong)[] near =
        [
            (Page(Place.Garden, Until(Friend("mouse", 195, Pose.Hold, 2.3f, -460, "🍒"), Friend("mouse", 195, Pose.Eat, 2.3f, -460, "🍒").Feels(Feeling.Yummy))),
                "Mouse holds one cherry. What does she say?", "this", "There's only one, and it's near. It's in her hand!"),
            (
                Page(Place.Hills,
                    FarHill(480, 110),
                    Pic("🌳", 760, 130, 170),
                    Until(Pic("🍎", 440, 200, 210), Pic("🍎", 440, 200, 210).Bobs(0, 110, .1f).Bobs(0, 80, .8f).Wobbles(20, 1.4f)),
                    Friend("mouse", -700, Pose.PointUp, 1.6f)),
                "One apple, on the hill over there!", "that", "There's only one, but look how far away it is!"),
            (
                Page(Place.Garden,
                [
                    Table(195, Ground, 1100, 330),
                    Pill("plate", 195, 0, 900, 70, Color.White),
                    .. SideBySide(3, 270).Select(x => Pic("🍇", 195 + x, 150, 360)),
                    Until(Friend("mouse", -620, Pose.Cheer, 1.7f), Friend("mouse", -620, Pose.Eat, 1.7f, holds: "🍇").Feels(Feeling.Yummy)),
                ]),
                "A lot of grapes, right here on my plate.", "these", "There are a lot, and I can touch them."),
            (
                Page(Place.Night,
                [
                    Friend("mouse", -700, Pose.PointUp, 1.6f),
                    .. InRows(9, 5, 260, 200, 330, 270).Select(at => Until(Pic("⭐", at.X, at.Y, 130), Pic("🌟", at.X, at.Y, 170).Turns(180, 0, 1))),
                ]),
                "Stars! I can't touch them.", "those", "There are hundreds, and they are very far away."),
            (
                Page(Place.Kitchen,
                    Table(360, Ground, 900, 260), Friend("mouse", -230, Pose.Point, 1.75f).FacingRight(),
                    Until(Pic("🍋", 330, 60, 380), Pic("🍋", 330, 60, 380).Wobbles(20, .2f), Pic("💦", 580, 160, 190).Comes(.3f))),
                "Look! My finger is on one lemon.", "this", "One lemon, under my finger!"),
            (
                Page(Place.River,
                [
                    Friend("mouse", -700, Pose.Point, 1.6f),
                    .. new[] { 180f, 400, 620 }.Select(x => Until(Pic("🦆", x, -80, 210), Pic("🦆", x, -80, 210).Bobs(0, 40, x / 900).Wobbles(14, .7f + x / 900))),
                ]),
                "Ducks! But they are across the river.", "those", "More than one, and far from here."),
        ];
        (Node Page, string Line, string Answer, string Reply)[] both =
        [
            (
                Page(Place.Hills,
                    FarHill(500, 70),
                    Pic("🥭", 440, 200, 190),
                    Pic("🥭", 570, 200, 190),
                    Pic("🧺", 505, 110, 290),
                    Until(Friend("fox", -600, Pose.PointUp, 1.1f), Friend("fox", -600, Pose.Run, 1.1f).Moves(60, -260, 0, 1.2f))),
                "What does Fox see over there?", "those,mangoes", "Those are mangoes. He runs to them!"),
            (Page(Place.Garden, Friend("fox", 0, Pose.Stand, 1.5f, -560).Feels(Feeling.Sour), Until(Pic("🍋", 0, -95, 170), Pic("🍋", 0, -95, 170).Bobs(0, 130, 0).Bobs(0, 80, .7f))),
                "What is on his nose?", "this,lemon", "This is a lemon. Fox makes a sour face."),
            (
                Page(Place.Garden,
                [
                    Friend("bear", 0, Pose.Laugh, 1.5f, -450),
                    .. SideBySide(3, 150).Select(x => Until(Pic("🥝", x, -170, 170), Pic("🥝", x, -170, 170).Bobs(0, 160, .2f + x / 800).Bobs(0, 90, .9f + x / 800))),
                ]),
                "What does Bear have?", "these,kiwis", "These are kiwis, and they tickle."),
            (Page(Place.Sea, Scenic.Oval(-640, Ground - 120, 820, 330, "#FBE7B5", "#EFCF8C"), Until(MelonBoat(), MelonBoat().Moves(-330, 0, 0, 2)), Friend("fox", -600, Pose.PointUp, 1.15f)),
                "What is in the boat?", "that,melon", "That's a melon. It can't row!"),
        ];
        var second = new C6_L04_V2_quiz { rightClip = "fx:right", problems = [.. both.Select(b => Ask(b.Line, b.Answer, b.Reply))] };
        var then = Later(PairsBelowPages.Of(second, Place.Garden,
            [.. four.Select(w => (w, (Sprite?)null)), ("lemon", "🍋"), ("mangoes", At("🥭")), ("kiwis", At("🥝")), ("melon", "🍈")],
            [.. both.Select(b => b.Page)]));

        var part = new C6_L04_V2 { isNext = true, nextQuiz = then, problems = [.. near.Select(n => Ask(n.Line, n.Answer, n.Wrong))] };
        part.cards = [.. four.Select(w => new Card { _identifier = w })];
        part.cardTransList = [.. four.Select((w, i) => WordCard(w, 320, 136, 195 + (i - 1.5f) * 350, -280))];
        part.s_parent = Group("picture", 0, 0, World.Width, World.Height);
        foreach (var word in part.cardTransList) word["right"].Add(new TellsOn { pictures = part.s_parent });
        foreach (var fruit in second.cardTransList[4..]) fruit["right"].Add(new TellsOn { pictures = second._parent });
        part.question_obj = [.. near.Select(n => Later(n.Page))];
        return On(Place.Garden,
            Scene(part,
                Group("first", 0, 0, World.Width, World.Height, [part.s_parent, .. part.cardTransList]),
                then,
                Later(Group("pictures to come", 0, 0, World.Width, World.Height, part.question_obj))));

        static Node MelonBoat() => AsOne(Near("rowing boat", 420, -110, 680), Pic("🍈", 420, 30, 360).Floating(), Near("rowing boat front", 420, -110, 680));

        static Sprite At(string fruit) => $"pointing/three/{fruit}";
    }

    // Each word is a picture of Mei, as large as the wall that it hangs on.
    public Node V3() => PhotoWall("mei", Place.Garden, Words,
        (View(new(Place.Market), 1.4f, 0, 40, Near("fruit stall", 520, -40, 900), Friend("mei", -200, Pose.Hold, 1.6f, -470, "🍑").Feels(Feeling.Happy)),
            "Yum! And this is my second peach.", View(new(Place.Meadow, Mood.Evening), 1.4f, 0, 40,
                Friend("mei", -200, Pose.Eat, 1.5f, -460, "🍑").Feels(Feeling.Yummy), Friend("🐥", 480, Pose.Cheer, 1, -430))),
        (View(new(Place.Meadow), 1.4f, -300, 40,
            Friend("mei", -480, Pose.PointUp, 1.4f, -450).Does(Pose.Jump, 1), Near("oak", 430, 90, 1100), Pic("🍑", 430, 330, 190).Floating()),
            "That's my peach, and that's a bird. Stop!", View(new(Place.Meadow), 1.4f, -300, 40,
                Friend("mei", -480, Pose.PointUp, 1.3f, -450).FacingRight().Feels(Feeling.Surprised), AsOne(Friend("🐦", 0, Pose.Fly, .9f, 40), Pic("🍑", 0, -60, 260).Floating()).Moves(360, 60, .3f, 1.4f))),
        (View(new(Place.Market), 1.4f, 300, 40,
            [Grandma(-640, Pose.Point, 1.05f).FacingRight(), Friend("mei", 0, Pose.Carry, 1.5f, -470).Feels(Feeling.Effort), .. Heap(0, -90, 170), Pic("🍑", 420, -350, 170).Moves(700, -350, .4f, 2).Turns(-300, .4f, 2)]),
            "Oh no! These are all rolling away!", View(new(Place.Hills), 1.4f, 300, 40,
                Friend("mei", -480, Pose.Head, 1.35f, -450).FacingRight().Feels(Feeling.Surprised), AsOne(Enumerable.Range(0, 8).Select(i => Pic("🍑", -200, -100, 230).Floating().Moves(-60 + i * 120, -330 + i % 2 * 120, .2f + i * .08f, .8f).Turns(300, .2f, 1.2f))))),
        (View(new(Place.Hills), 1.3f, 0, 40,
            [Friend("mei", -560, Pose.PointUp, 1.3f, -440), Near("oak", 330, 60, 1100), .. InRows(14, 5, 170, 150, 330, 210).Select(at => Pic("🍑", at.X, at.Y, 140).Floating())]),
            "Those are peaches. And those are monkeys!", View(new(Place.Hills, Mood.Evening), 1.3f, 0, 40,
                Friend("mei", -620, Pose.PointUp, 1.2f, -440).FacingRight(), Near("oak", 330, 60, 1100), Friend("🐒", 160, Pose.Hold, .8f, 20, "🍑").Floating().Meant(), Friend("🐒", 520, Pose.Hold, .8f, 20, "🍑").Floating().Meant())),
        (View(new(Place.Market), 1.4f, 0, 40, Near("fruit stall", 330, -60, 900), Friend("mei", -560, Pose.Cheer, 1.2f, -430), Grandma(-160, Pose.Hold, 1.1f, "💐").Moves(-160, -430, 0, .1f)),
            "Grandma buys everything, and I'm her basket!", View(new(Place.Market, Mood.Evening), 1.5f, 0, 40,
                [Friend("mei", -60, Pose.Carry, 1.4f, -460).Feels(Feeling.Effort), .. Heap(-60, -100, 160), Pic("💐", 300, -60, 430).Floating(), Grandma(-640, Pose.Point, 1.1f).FacingRight()])));

    public Node V5()
    {
        (string Letters, string Line, Node Page)[] sounds =
        [
            ("th",
                "Put your tongue between your teeth: th! Th, th, three!",
                Page(Place.Classroom,
                    Friend("owl", -600, Pose.Point),
                    Friend("jun", 430, Pose.Stand, 1.7f, -700).Feels(Feeling.Salty),
                    Pic("3️⃣", 800, 260, 230).Floating().Comes(2))),
            ("sh",
                "Shh! The sheep sleeps in a shell.",
                Page(Place.Beach, Friend("owl", -620, Pose.Mouth), Pic("🐚", 200, -90, 560), Pic("🐑", 160, -170, 330), Big("💤", 430, 190, 170))),
            ("ch",
                "Choo-choo! The train is full of cheese.",
                Page(Place.Hills,
                    Friend("owl", -640, Pose.Wave),
                    Pic("🚂", 130, -190, 400).Moves(330, -190, .4f, 4),
                    Pic("🧀", -160, -190, 260).Moves(40, -190, .4f, 4),
                    Pic("🧀", -380, -190, 260).Moves(-180, -190, .4f, 4))),
            ("s",
                "Sss! The snake sings in the sun.",
                Page(Place.Desert, Friend("owl", -620, Pose.Dance), Big("🐍", 180, -120, 480), Big("🌞", 560, 300, 280), Big("🎵", -230, 130, 150))),
        ];
        (string Letters, string Word, Sprite Picture, string Reply)[] cards =
        [
            ("th", "Three.", "3️⃣", "Three! Three peaches for Grandma."),
            ("ch", "Cherry.", "🍒", "Cherry! Grandma takes it for a balloon."),
            ("sh", "Ship.", "🚢", "Ship! Grandma thinks it's her bath."),
            ("z", "Zebra.", "🦓", "Zebra! Grandma thinks it's her bike."),
            ("s", "Sock.", "🧦", "Sock! Grandma wants to buy this scarf."),
            ("f", "Frog.", "🐸", "Frog! Is this a pear, Grandma?"),
        ];
        int[] order = [4, 0, 5, 2, 1, 3];
        var quiz = new C6_L04_V5_quiz();
        // Who reads along would find the letters in the word.
        quiz.problems = [.. cards.Select(c => new Question
        {
            _questionText = "Which sound do you hear?",
            _questionAudio = Spoken(c.Word),
            _answer = c.Letters,
        })];
        quiz.cards = [.. order.Select(i => cards[i]).Select(c => new Card
        {
            _identifier = c.Letters,
            _rightdescription = c.Reply,
            _rightaudio = Spoken(c.Reply),
        })];
        quiz.cardTransList = [.. order.Select(i => cards[i]).Zip(InRows(6, 3, 400, 320, 195, 90)).Select(c =>
        {
            var card = CardNode(c.First.Letters, 340, 290, c.Second.X, c.Second.Y);
            card["face"].ShowFace(null, c.First.Letters);
            card.Add(Later("back", Panel("", 0, 0, 340, 290, "#FFF1A8")));
            card.Add(Later("image",
                Group("", 0, 0, 340, 290, new PopUp(), Pic(c.First.Picture, 30, 0, 220), Text(c.First.Letters, 74, -110, 90, 130, weight: 800))));
            return card;
        })];
        var part = new C6_L04_V5 { isQuiz = true };
        Tell(part, [.. sounds.Select(s => s.Line)]);
        foreach (var (letters, _, page) in sounds) page.Add(Panel("letters", 0, 330, 300, 210,
            Color.Yellow,
            Text(letters, 130, 0, 0, 280, weight: 800)));
        var stage = Later(Large(
            Scene(quiz, [new Backdrop(Place.Market), Host(), Later("1", Group("", 0, 0, World.Width, World.Height, quiz.cardTransList)),
                // Grandma still has her dark glasses on.
                CloseUps.SeenThen(quiz.cardTransList,
                [
                    Sounds("s", Place.Market, Grandma(-300, Pose.Cheer, 1.35f).At(-300, -450), Pic("🧦", -290, -30, 330).Floating(), Sells(420, Pose.Shrug, 1.15f, -440)),
                    Sounds("th", Place.Market, Grandma(-560, Pose.Count, 1.3f).At(-560, -440), AsOne(SideBySide(3, 330).Select((x, i) => Pic("🍑", 270 + x, -190, 400).Floating().Comes(.1f + i * .25f)))),
                    Sounds("f", Place.Market, Grandma(-330, Pose.Mouth, 1.3f).At(-330, -440), Friend("🐾🐸", 330, Pose.Cheer, 1.6f, -430).Bobs(0, 80, .2f)),
                    Sounds("sh", Place.Sea, Grandma(20, Pose.Cheer, .85f).At(20, -40).Floating().Meant(), Pic("🚢", 100, -190, 860).Floating(), Pic("rubber-duck", -560, -250, 300).Floating().Bobs(0, 40, .2f), Pic("🫧", 480, 200, 260).Floating()),
                    Sounds("ch", Place.Market, Grandma(-430, Pose.PointUp, 1.3f).At(-430, -440), Pic("🍒", 260, 60, 620).Floating().Bobs(0, 70, .2f, 1)),
                    Sounds("z", Place.Street, Friend("grandma", 700, Pose.RideAHorse, 1.35f, -430, "🦓").PutsOn("🕶️").Moves(-60, -430, .1f, 1.3f), Pic("💨", 560, -260, 300).Floating().Comes(.5f)),
                ]),
            ]),
            130));
        return Scene(part, [.. sounds.Select(s => s.Page), stage]);

        static Node Sounds(string letters, Place place, params IEnumerable<IPiece?> with) =>
            View(new(place), 1.5f, 0, 40, [.. with, Panel("letters", 740, 360, 270, 200, Color.Yellow, Text(letters, 130, 0, 0, 260, weight: 800))]);
    }

    public Node V6()
    {
        var part = new C6_L04_V6_quiz();
        var scene = GappedSentences.Of(part, [2, 5, 0, 4, 1, 3], false,
            ("this", "This",
                Page(Place.Farm, Until(Friend("bear", 0, Pose.Hold, 1.5f, -450, "🥚"), Friend("bear", 0, Pose.Hold, 1.5f, -450, "🐣").Feels(Feeling.Surprised))),
                "Farmer Bear has one egg in his hand.", "", "is my breakfast."),
            ("those", "Those",
                Page(Place.Hills,
                [
                    FarHill(380, 170, 1100),
                    Friend("bear", -640, Pose.PointUp, 1.1f),
                    .. new[] { 100f, 290, 480, 670 }.Select((x, i) => Until(Pic("🐑", x, 30 + i % 2 * 80, 190), AsOne(Pic("☁️", 0, -20, 330).Floating(), Pic("🐑", 0, 0, 230).Floating()).At(x, 30 + i % 2 * 80).Moves(-330 + i * 300, 300 + i % 2 * 90, i * .1f, 1.2f))),
                ]),
                "The sheep are on the far hill.", "", "sheep look like clouds."),
            ("that", "that",
                Page(Place.Farm,
                    Friend("bear", -560, Pose.PointUp, 1.1f),
                    House("barn", 420, 700),
                    Until(Pic("🐔", 420, 400, 250), Pic("🐔", 420, 400, 250).Moves(120, 440, .2f, .6f).Moves(-60, -270, .8f, .7f), Pic("🪶", 200, 300, 160).Comes(.7f))),
                "One hen sits on the moon? No, on the roof!", "Look,", "hen thinks it can fly."),
            ("these", "These",
                Page(Place.Farm,
                    Friend("bear", 0, Pose.Carry, 1.5f, -450, "🥕"),
                    Pic("🥕", -110, -60, 190),
                    Pic("🥕", 110, -60, 190),
                    Until(AsOne(), Friend("rabbit", 1100, Pose.Run, 1.2f).Moves(520, Ground, 0, .9f).Does(Pose.Cheer, 1))),
                "His hands are full of carrots.", "", "carrots are for Rabbit."),
            ("market", "market",
                Page(Place.Hills,
                    Until(Harvest(), Harvest().Moves(330, 0, 0, 1.6f)),
                    Friend("bear", -700, Pose.Wave),
                    Until(AsOne(), Pic("market", 680, -60, 480))),
                "He drives away with all his fruit.", "He sells it at the", "."),
            ("mangoes", "mangoes",
                Page(Place.Farm,
                    Until(Pic("🥭", -60, -170, 330), Pic("🥭", -60, -170, 330).Moves(400, -170, 0, 1).Turns(-300, 0, 1)),
                    Until(Pic("🥭", 220, -170, 330), Pic("🥭", 220, -170, 330).Moves(700, -170, 0, 1).Turns(-300, 0, 1)),
                    Friend("pip", -520, Pose.Think, 1.3f).Feels(Feeling.Yucky)),
                "They are yellow, and they aren't chicks.", "Pip doesn't like", "!"));
        return On(Place.Farm, scene);

        static Node Harvest() => AsOne(Pic("🚜", 0, -170, 480), Pic("🧺", -320, -230, 260), Pic("🍎", -320, -130, 120));
    }
}

/// <summary>From a certain question on, some words are away: those that the question doesn't need.</summary>
public sealed class Offered : Component
{
    public string[] words = [];
    public int first;

    protected override void OnFrame()
    {
        if (Node.Above<TalkQuizPart>() is not { } part || words.ElementAtOrDefault(part.questionNum - first) is not { } away) return;
        foreach (var word in Node.Children) word.Active = !away.Names(word.Name);
    }
}

/// <summary>Shows for a moment only, so that the same card can be right again.</summary>
public sealed class Passing : Component
{
    protected override void OnShown() => After(1.5f, Node.Hide);
}
