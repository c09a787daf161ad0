using static Kestova.Camps.Houses;

namespace Kestova.Camps;

/// <summary>Grandma has forgotten her glasses and wants two peaches: no, not these. Those!</summary>
public sealed class C6_L04 : Lesson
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

    public override Phrase[] Phrases => ["What are those?", "Those are mangoes."];

    public override Phrase[] Tale => ["Grandma buys peaches at the market.", "\"These?\" asks the man.", "\"No, those!\"", ("In the end she has them all.", "those")];

    const string Seller = "👨🏻‍🦱";

    static Node Sells(float x,
        Pose pose = Pose.Stand, float size = 1.05f, Sprite? holds = null,
        float y = Ground) => Friend(Seller, x, pose, size, y, holds).Dressed("#57C568", front: "apron");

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
                Pill("one", 330, 20, 250, 270, "#FFC93C"),
                Pill("two", 610, 50, 250, 290, "#FFD34D"),
                Pic("📦", 350, -190, 420),
                Pic("📦", 650, -190, 420),
            ])),
        ([("pip", "No! This is me, and that's my balloon!")],
            Page(Place.Market,
            [
                Friend("pip", 330, Pose.Jump, 1.3f, -260),
                Pill("string", 640, -70, 8, 330, Color.Ink),
                Pill("balloon", 640, 180, 270, 310, "#FFD34D").Moves(660, 220, .5f, 1).Moves(640, 180, 1.6f, 1),
                Pic("📦", 350, -250, 420),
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

    // A green hill far away, whose top is at this height.
    static Node FarHill(float x, float top, float width = 1000) => Group("hill", x, top - width * .15f, width, width * .3f,
        new Mask(),
        Scenic.Oval(0, -width * .15f, width, width * .6f, "#7CCB5E"));

    // As soon as its word is found, this takes the place of what was there.
    static Node Until(Node before, params Node[] after) => AsOne(before, Later(Group("then", 0, 0, 0, 0, [new Consequence(), new Instead { of = before }, .. after])));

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
                    Until(Pic("🍎", 440, 180, 170), Pic("🍎", 440, 180, 170).Moves(-300, -140, 0, 1.2f).Turns(500, 0, 1.2f)),
                    Friend("mouse", -700, Pose.PointUp, 1.6f)),
                "One apple, on the hill over there!", "that", "There's only one, but look how far away it is!"),
            (
                Page(Place.Garden,
                [
                    Table(195, Ground, 1100, 330),
                    Pill("plate", 195, 0, 900, 70, Color.White),
                    .. SideBySide(3, 270).Select(x => Until(Pic("🍇", 195 + x, 150, 360), Pic("🍇", 195 + x, 150, 360).Moves(-640, 60, .3f + x / 900, .5f).Grows(.2f, .3f + x / 900, .5f))),
                    Friend("mouse", -700, Pose.Cheer, 1.5f),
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
                    Table(195, Ground, 1200, 260),
                    Until(AsOne(Pic("🍋", 195, 60, 380), Finger()), Pic("🍋", 195, 60, 380).Wobbles(20, .2f), Finger().Bobs(0, -70, .1f), Pic("💦", 440, 160, 190).Comes(.3f))),
                "Look! My finger is on one lemon.", "this", "One lemon, under my finger!"),
            (
                Page(Place.River,
                [
                    Friend("mouse", -700, Pose.Point, 1.6f),
                    .. new[] { 180f, 400, 620 }.Select(x => Until(Pic("🦆", x, -75, 190), Pic("🦆", x, -75, 190).Moves(x - 300, 360, 0, 1.4f))),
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
                    Until(Friend("fox", -600, Pose.PointUp, 1.4f), Friend("fox", -600, Pose.Run, 1.4f).Moves(60, -260, 0, 1.2f))),
                "What does Fox see over there?", "those,mangoes", "Those are mangoes. He runs to them!"),
            (Page(Place.Garden, Friend("fox", 0, Pose.Stand, 1.9f, -560).Feels(Feeling.Sour), Until(Pic("🍋", 0, 30, 190), Pic("🍋", 0, 30, 190).Bobs(0, 130, 0).Bobs(0, 80, .7f))),
                "What is on his nose?", "this,lemon", "This is a lemon. Fox makes a sour face."),
            (
                Page(Place.Garden,
                [
                    Friend("bear", 0, Pose.Laugh, 1.5f, -450),
                    .. SideBySide(3, 150).Select(x => Until(Pic("🥝", x, -170, 170), Pic("🥝", x, -170, 170).Bobs(0, 160, .2f + x / 800).Bobs(0, 90, .9f + x / 800))),
                ]),
                "What does Bear have?", "these,kiwis", "These are kiwis, and they tickle."),
            (Page(Place.Sea, Until(AsOne(Pic("⛵", 420, 100, 380), Pic("🍈", 400, 30, 190)), AsOne(Pic("⛵", 420, 100, 380), Pic("🍈", 400, 30, 190)).Moves(-380, 0, 0, 2)), Friend("fox", -600, Pose.PointUp, 1.3f)),
                "What is in the boat?", "that,melon", "That's a melon. It can't row!"),
        ];
        (string Name, Sprite? Picture)[] cards =
        [
            .. four.Select(w => (w, (Sprite?)null)),
            ("lemon", "🍋"),
            ("mangoes", At("🥭")),
            ("kiwis", At("🥝")),
            ("melon", "🍈"),
        ];

        var second = new C6_L04_V2_quiz { rightClip = "fx:right", problems = [.. both.Select(b => Ask(b.Line, b.Answer, b.Reply))] };
        second.cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        second.cardTransList =
        [
            .. four.Select((w, i) => CardNode(w, 400, 140, (i - 1.5f) * 440, -275)),
            .. cards[4..].Zip(InRows(4, 2, 300, 300, 580, 110), (c, at) => CardNode(c.Name, 276, 276, at.X, at.Y)),
        ];
        second._parent = Group("pictures", -335, 100, 1070, 602, both.Select(b => Later(Photo(b.Page, 0, 0, 1070))));
        // The first picture is there as soon as the cards are.
        second._parent.Children.ShowOnly(0);
        var then = Later(Large(Scene(second, [Panel("frame", -335, 100, 1102, 634, Color.White), second._parent, .. second.cardTransList]), 76));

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

        static Node Finger() => Pic(Dyed("👇🏻", "#C9B2E6"), 195, 350, 290);
        static Sprite At(string fruit) => $"pointing/three/{fruit}";
    }

    public Node V3()
    {
        Node[] pages =
        [
            Page(Place.Meadow, Friend("mei", 0, Pose.Hold, 1.6f, -430, "🍑")),
            Page(Place.Meadow, Friend("mei", -480, Pose.PointUp, 1.4f), Pic("🌳", 560, 40, 460), Pic("🍑", 560, 110, 100)),
            Page(Place.Meadow, [Friend("mei", 0, Pose.Carry, 1.6f, -430, "🧺").Feels(Feeling.Effort), .. Heap(0, -60, 150)]),
            Page(Place.Meadow,
            [
                Friend("mei", -480, Pose.PointUp, 1.4f),
                Pic("🌳", 560, 40, 560),
                .. InRows(9, 3, 110, 90, 560, 130).Select(at => Pic("🍑", at.X, at.Y, 84)),
            ]),
            Page(Place.Market, Friend("mei", -480, Pose.Cheer, 1.2f), Big("market", 300, 0, 640)),
        ];
        var scene = Practise(Words);
        foreach (var ((old, page), word) in scene.Children.Zip(pages).Zip(Words))
        {
            old.DestroyChildren();
            page.Add(Sign(word.Text, -790, Ground, Color.Green, 300));
            old.Add(page);
        }
        return scene;
    }

    public Node V4()
    {
        (string Line, string Answer, string Reply)[] heard =
        [
            ("This is a lemon.", "this 🍋", "Yes, and it's as yellow as Pip."),
            ("Those are mangoes.", "those 🥭", "Yes! We need a ladder."),
            ("That's a mango.", "that 🥭", "Right. It's alone on its tree."),
            ("These are lemons.", "these 🍋", "Yes. Let's make lemonade!"),
            ("Can you see those lemons?", "those 🍋", "Good ears! They are on the roof."),
            ("I like this mango.", "this 🥭", "Right! It's soft and sweet."),
            ("Please wash these mangoes.", "these 🥭", "Yes. Splash, splash!"),
            ("Who can catch that lemon?", "that 🍋", "Right! It's on a boat."),
        ];
        (Sprite Picture, string Answer, string Reply)[] built =
        [
            (Pointing.At("this", "🍐"), "this,is a,pear", "This is a pear. Crunch!"),
            (Pointing.At("those", "🍑"), "those,are,peaches", "Those are peaches, and a bird eats them."),
            (Pointing.At("that", "🍑"), "that,is a,peach", "That is a peach, or is it the sun?"),
            (Pointing.At("these", "🍐"), "these,are,pears", "These are pears. One for everybody!"),
        ];
        var part = new C6_L04_V4();
        part.problems =
        [
            .. heard.Select(h => AskAndReply(h.Line, h.Answer, h.Reply)),
            .. built.Select(b => new BigQuestion { _answer = b.Answer, _replayText = [b.Reply], _replayAudio = [Spoken(b.Reply)] }),
        ];
        Node Choice(string name, Sprite picture, float x, float y) => Panel(name,
            x, y, 262, 262, Color.White,
            RightMark(262, 262),
            Pic(picture, 0, 0, 226),
            WrongSign(150)).Calls(part.OnButtonClick);
        Node Piece(string word, float x, float y) => Named(word, WordCard(word, 236, 116, x, y).Calls(part.OnButtonClick));
        // As a sentence goes, from left to right. Of the fruits only those lie there that are to be seen.
        (float X, string[] Words)[] columns = [(-405, ["this", "these"]), (-155, ["that", "those"]), (125, ["is a", "are"]), (405, ["peach", "peaches"]), (405, ["pear", "pears"])];
        var scene = Talk(part,
        [
            ("mouse yummy points at 262 up 220", "I can smell fruit. Is this an orange?", "📦 at 258 -250, bear surprised"),
            ("bear sneezes", "No! That's my nose.", "📦 goes, mouse surprised at -200 down 200"),
            ("mouse kneels at -330", "And what are those? Kiwis!", "slippers at -60 -260, bear laughs"),
            ("bear laughs", "Those are Grandpa's slippers!", "mouse surprised"),
            ("mouse happy cheer", "Oh! Now you, please. Use your ears!", "slippers goes"),
        ], Later("ButtonPanel",
            Group("", 0, 70, 1100, 550,
                new[] { "🍋", "🥭" }.SelectMany((fruit, row) => four.Select((word, i) => Choice(
                    $"{word} {fruit}",
                    Pointing.At(word, fruit),
                    (i - 1.5f) * 276,
                    138 - row * 276))))));
        // The pictures need more room than friends leave between them.
        foreach (var mark in scene["ButtonPanel"].Get<Directed>()!.marks) mark.at.X *= 1.28f;
        scene.Add(Later("ButtonPanel1", Group("", 0, 0, World.Width, World.Height,
            [
                new Offered { words = [.. built.Select(b => b.Answer.Contains("pear") ? "peach,peaches" : "pear,pears")], first = heard.Length },
                .. columns.SelectMany(column => column.Words.Select((word, row) => Piece(word, column.X, -130 - row * 130))),
            ])));
        scene.Add(Later("QuizPanel",
            Group("", 0, 205, 500, 490,
            [
                .. heard.Select(_ => Group("only heard", 0, 0, 0, 0)),
                .. built.Select(b => Later(Panel("picture", 0, 0, 500, 490, Color.White, new Springy(), Pic(b.Picture, 0, 0, 430)))),
            ])));
        return scene;
    }

    public Node V5()
    {
        (string Letters, string Line, Node Page)[] sounds =
        [
            ("th",
                "Put your tongue between your teeth: th! Three thumbs.",
                Page(Place.Classroom,
                    Friend("owl", -560, Pose.Point),
                    Pic("👍🏻", -60, -100, 290),
                    Pic("👍🏻", 240, -100, 290),
                    Pic("👍🏻", 540, -100, 290))),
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
            ("th", "Three.", "3️⃣", "Three! Your tongue says hello."),
            ("ch", "Cherry.", "🍒", "Cherry! Choo-choo, little cherry."),
            ("sh", "Ship.", "🚢", "Ship! Quiet, the captain sleeps."),
            ("z", "Zebra.", "🦓", "Zebra! It sounds like a bee."),
            ("s", "Sock.", "🧦", "Sock! A snake needs only one."),
            ("f", "Frog.", "🐸", "Frog! Blow a little wind."),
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
            Scene(quiz, [new Backdrop(Place.Zoo), Host(), Later("1", Group("", 0, 0, World.Width, World.Height, quiz.cardTransList))]),
            130));
        return Scene(part, [.. sounds.Select(s => s.Page), stage]);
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
                    .. new[] { 100f, 290, 480, 670 }.Select((x, i) => Until(Pic("🐑", x, 30 + i % 2 * 80, 190), Pic("🐑", x, 30 + i % 2 * 80, 190).Moves(x, 330 + i % 2 * 60, i * .2f, 1.6f))),
                ]),
                "The sheep are on the far hill.", "", "sheep look like clouds."),
            ("that", "that",
                Page(Place.Farm,
                    Friend("bear", -560, Pose.PointUp, 1.1f),
                    House("barn", 420, 760),
                    Until(Pic("🐔", 420, 400, 150), Pic("🐔", 420, 400, 150).Moves(120, 440, .2f, .6f).Moves(-60, -270, .8f, .7f), Pic("🪶", 200, 300, 100).Comes(.7f))),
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
        foreach (var word in part.dragItems) part.slotItemList[0][word._identifier].Add(new TellsOn { pictures = part.s_parent });
        return On(Place.Farm, scene);

        static Node Harvest() => AsOne(Pic("🚜", 0, -170, 480), Pic("🧺", -320, -230, 260), Pic("🍎", -320, -130, 120));
    }

    public Node V7()
    {
        (Sprite Picture, string Line, string Word, string Reply, string Other, string OtherReply)[] asked =
        [
            (Pointing.At("these", "🍓"), "These are … what?", "strawberries",
                "These are strawberries. Yummy!", "red", "Yes, these are red, like Bear's shirt."),
            (Pointing.At("that", "🍋"), "That is … what?", "lemon", "That's a lemon. Fox knows it well.", "sour", "Yes, that's sour. Ask Fox's face!"),
            (Pointing.At("those", "white feather"), "Those are … what?", "feathers",
                "Those are feathers. Is there a hole in the pillow?", "white", "Yes, those are white, like snow."),
            (Pointing.At("these", "🪨"),
                "These aren't potatoes. They are … what?", "stones", "Right, they are stones. Poor soup!", "hard",
                "Right, they are hard. Careful, teeth!"),
            (Pointing.At("this", "🐁"), "This is … what?", "mouse",
                "This is a mouse. She isn't for sale.", "tiny", "Yes, this is tiny, but it can sing."),
        ];
        var picture = new Picture(asked[0].Picture) { Touchable = false };
        var part = new C6_L04_V7
        {
            topImg = picture,
            question_sprite = [.. asked.Select(a => a.Picture)],
            rightText = [.. asked.Select(a => a.Reply)],
            rightText_audio = Spoken(asked.Select(a => a.Reply)),
            wrongText = [.. asked.Select(a => a.OtherReply)],
            wrongText_audio = Spoken(asked.Select(a => a.OtherReply)),
            problems = [.. asked.Select(a => Ask(a.Line, a.Word))],
        };
        // What a thing is like is as right as its name.
        Card[] cards =
        [
            .. asked.Select(a => new Card { _identifier = a.Word }),
            .. asked.Select(a => new Card { _identifier = a.Other, _description = a.Word }),
        ];
        int[] order = [0, 6, 3, 9, 2, 5, 1, 8, 4, 7];
        part.cards = [.. order.Select(i => cards[i])];
        part.cardTransList = [.. part.cards.Zip(InRows(10, 5, 290, 128, 195, -210), (card, at) => WordCard(card._identifier, 272, 108, at.X, at.Y))];
        // Fox finds out what each word means.
        static Node Fox(Pose pose = Pose.Point, Feeling feels = Feeling.None, Sprite? holds = null) => Friend("fox", -730, pose, holds: holds).Feels(feels);
        var fox = Fox();
        (string Word, Node Does)[] tries =
        [
            ("strawberries", Fox(Pose.Eat, Feeling.Yummy, "🍓")),
            ("red", Fox(Pose.Cheer).Dressed(shirt: "#FF6F6F")),
            ("lemon", Fox(Pose.Hold, Feeling.Surprised, "🍋")),
            ("sour", Fox(Pose.Head, Feeling.Sour)),
            ("feathers", AsOne(Fox(Pose.Sneeze), Pic("white feather", -560, 200, 150).Moves(-480, 380, 0, 1.5f))),
            ("white", Fox(Pose.Cheer).Dressed(shirt: Color.White)),
            ("stones", Fox(Pose.Carry, Feeling.Effort, "🪨")),
            ("hard", AsOne(Fox(Pose.Mouth, Feeling.Scared), Pic("💫", -730, 300, 190))),
            ("mouse", AsOne(Fox(feels: Feeling.Surprised), Pic("🐁", -730, 290, 170).Bobs(0, 50, .2f))),
            ("tiny", Fox(Pose.Kneel, holds: "🔍")),
        ];
        foreach (var (word, does) in tries) part.Changes(word, new() { Waits = fox, Does = Later(does), Stays = false });
        return On(Place.Kitchen,
            Scene(part,
            [
                fox,
                .. tries.Select(t => t.Does),
                Panel("card", 195, 182, 520, 500, Color.White, new Node("picture") { With = { picture } }.Fill(30)),
                .. part.cardTransList,
            ]));
    }

    public Node V8()
    {
        (string Word, string Line, Node Page)[] asked =
        [
            ("this", "There is one cake on my knees!", Page(Place.Room, Until(AsOne(Friend("jun", 0, Pose.Sit, 1.6f, -480), Pic("🍰", 0, -150, 240)), Friend("jun", 0, Pose.Eat, 1.6f, -480, "🍰").Feels(Feeling.Yummy)))),
            ("that",
                "One star is falling into the sea, far away.",
                Page(new Backdrop(Place.Sea, Mood.Night), Friend("jun", -600, Pose.PointUp, 1.2f), Until(Falling(), Falling().Moves(-160, -330, 0, .6f).Leaves(.6f), Pic("💦", 320, -60, 300).Comes(.6f)))),
            ("these",
                "The buttons on my own shirt are blue.",
                Page(Place.Room, [Friend("jun", 0, Pose.Stand, 2.1f, -640), .. new[] { -110, -200, -290 }.Select(y => Until(Pic("🔵", 0, y, 70), Pic("🔵", 0, y, 70).Bobs(y + 200, 60, 0)))])),
            ("those", "Geese are flying over the mountains.",
                Page(Place.Mountains,
                [
                    Friend("jun", -600, Pose.PointUp, 1.2f),
                    .. InRows(5, 3, 150, 110, 400, 300).Select(at => Until(Pic("🪿", at.X, at.Y, 150), Pic("🪿", at.X, at.Y, 150).Moves(at.X - 500, at.Y + 40, 0, 1.6f))),
                ])),
            ("this", "Hooray! One fish, on my own hook!", Page(Place.River, Until(Friend("jun", 60, Pose.Fish, 1.5f), Friend("jun", 60, Pose.Hold, 1.5f, holds: "🐟").Feels(Feeling.Proud)))),
            ("those",
                "Children are waving from a ship out at sea.",
                Page(Place.Sea, Until(Crew(), Crew().Moves(-330, 0, 0, 2)), Friend("jun", -600, Pose.Wave, 1.2f))),
            ("that",
                "A castle stands on a far island.",
                Page(Place.Sea, Friend("jun", -600, Pose.Point, 1.2f), Pill("island", 450, -100, 480, 70, "#FFE29A"), Pic("🏰", 450, 50, 340), Until(AsOne(), Pic("✨", 450, 280, 300)))),
            ("these", "My ten fingers are cold.",
                Page(Place.Snow, Until(AsOne(Pic("🖐🏻", 260, -60, 520), Mirrored(Pic("🖐🏻", -260, -60, 520))), [.. SideBySide(2, 560).Select(x => Pic("🧤", x, -60, 480))]), Pic("❄️", 0, 320, 130))),
            ("this",
                "There's a fly on the end of my nose.",
                Page(Place.Room, Friend("jun", 0, Pose.Stand, 2.1f, -700).Feels(Feeling.Surprised), Until(Pic("🪰", 0, 40, 130), Pic("🪰", 0, 40, 130).Moves(300, 260, 0, .6f).Moves(700, 100, .6f, .6f)))),
            ("those",
                "Peaches are rolling down the street, far away from Grandma.",
                Page(Place.Street,
                [
                    Friend("grandma", -600, Pose.Run, 1.2f),
                    .. SideBySide(4, 130).Select(x => Until(Pic("🍑", 600 + x, -180, 130).Turns(-300, .4f, 4), Pic("🍑", 600 + x, -180, 130).Moves(1300 + x, -180, 0, 1.6f).Turns(-500, 0, 1.6f))),
                ])),
        ];
        var part = new C6_L04_V8
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Word},picture"))],
        };
        part.dragItems = [.. four.Select(w => new Card { _identifier = w })];
        var views = Group("views", 0, 0, 960, 540, [new TurnsWithQuestions(), .. asked.Select(a => Later(Photo(a.Page, 0, 0, 960)))]);
        part.dragItemList = [.. four.Select(w => DragCard(w, 300, 130, longest: 5).With(RightMark(300, 130).With(new Passing(), new TellsOn { pictures = views })))];
        var picture = Group("picture", 195, 135, 992, 572, new Shape { Color = Color.White, Radius = 44, Shadow = 12 }, views);
        PlacesFor(part, picture);
        return WithCounter(
            On(Place.Market,
                Scene(part,
                [
                    Host(),
                    picture,
                    Flat("counter", 195, -250, 1420, 190, "#C08552", 30),
                    .. part.dragItemList.Select((card, i) => Home(card, 195 + (i - 1.5f) * 340, -225)),
                ])),
            part, Grows.Tree);

        static Node Falling() => AsOne(Pic("✨", 690, 380, 130), Pic("✨", 600, 290, 190), Pic("🌟", 480, 170, 260));
        static Node Crew() => AsOne(
            Pic("scenery/rowing boat", 430, -30, 520),
            Pic("⛵", 430, 160, 440),
            Friend("👧🏻", 290, Pose.Wave, .52f, -72),
            Friend("👦🏼", 430, Pose.Cheer, .52f, -72),
            Friend("👧🏽", 570, Pose.Wave, .52f, -72),
            Pic("scenery/rowing boat front", 430, -30, 520));
        static Node Mirrored(Node hand)
        {
            hand.Scale = new(-1, 1);
            return hand;
        }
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

/// <summary>Waits in a picture for the right word.</summary>
public sealed class Consequence : Component;

/// <summary>Lies on the mark of a word: when it's found, the picture that is seen goes on.</summary>
public sealed class TellsOn : Component
{
    public Node? pictures;

    protected override void OnShown()
    {
        foreach (var then in pictures!.Children.Where(p => p.Active).SelectMany(p => p.AllBelow<Consequence>()).ToArray()) then.Node.Show();
    }
}
