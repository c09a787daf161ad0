namespace Kestova.Camps;

/// <summary>Zarir cooks a soup that tastes of everything at once.</summary>
public sealed class C5_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Sweet, sour and spicy", "🌶️");

    public override Place[] Places =>
    [
        Place.Kitchen,
        Place.Garden,
        Place.Market,
        Place.Kitchen,
        Place.Restaurant,
        Place.Garden,
        Place.Kitchen,
        Place.Market,
    ];

    public override string[] Hosts => ["zarir", "panda", "mei", "bear", "grandma", "owl", "zarir", "rabbit"];

    public override Word[] Words =>
    [
        new("sweet", Tasters.Picture("sweet"), "Honey makes Bear sing. It's sweet!", "Bear eats honey. How does it taste?"),
        new("sour", Tasters.Picture("sour"), "Fox's face gets very small. It's sour!", "Fox bites a lemon. How does it taste?"),
        new("salty", Tasters.Picture("salty"), "Mouse needs a lake now. It's salty!", "Mouse licks the salt. How does it taste?"),
        new("spicy", Tasters.Picture("spicy"), "Panda is a dragon now. It's spicy!", "Panda eats a chilli. How does it taste?"),
        new("yummy", Tasters.Picture("yummy"), "Rabbit wants the last piece. Yummy!", "Rabbit likes her cake. What does she say?"),
        new("yucky", Tasters.Picture("yucky"), "A sock isn't food, Jun. Yucky!", "Jun doesn't like his sock. What does he say?"),
    ];

    public override Phrase[] Phrases => [("How does it taste?", "😋"), "It's too spicy!"];

    public override Phrase[] Tale => ["Zarir makes soup with honey, lemon, salt and chillies.", "Everybody tries one spoonful and runs to the water."];

    // The soup stands on a table, or cooks there.
    static Node[] Soup(float x) => [Table(x, Ground, 560, 250), Figure("🍲", x, 20, 330)];

    // What goes into it waits beside it.
    static Node Ready(Sprite food, float x, float size = 190) => Figure(food, x, Ground + 195 + size / 2, size);

    static Node Shelf() => Table(680, Ground, 440, 200, "#8FC7E8");

    // How long these lines take.
    static float After(params (string Who, string Line)[] lines) => lines.Sum(l => Spoken(l.Line, l.Who).Length);

    /// <summary>Goes up and falls into the soup.</summary>
    static Node Into(Node thing, float x, float at) => thing
        .Moves(x, 360, at, .5f).Turns(160, at, .5f)
        .Moves(x, 60, at + .6f, .35f).Leaves(at + .95f).Sounds("fx:splash", at + .9f);

    /// <summary>Zarir stirs, and laughs from some moment on. What falls into his pot comes from the shelf.</summary>
    static Node Cooks(float laughs, params IEnumerable<Node> with)
    {
        var cook = Friend("zarir", -300, Pose.Cook, 1.5f).FacingRight();
        return Page(Place.Kitchen, [Shelf(), .. with, laughs > 0 ? cook.Feels(Feeling.Laughs, laughs) : cook]);
    }

    static readonly (string, string)[] taste =
    [
        ("fox", "How does it taste, Panda?"),
        ("panda", "It's sweet."),
        ("panda", "Oh! It's sour."),
        ("panda", "And it's very salty!"),
    ],
        end = [("zarir", "Don't you like my soup? I think it's yummy."), ("zarir", "Oh! Where is the water?")];

    public Node V1() => Story(
        ([("zarir", "I can make soup! First the honey. It's sweet.")],
            Cooks(0,
                Into(Ready("🍯", 680, 220), 120, 2.6f))),
        ([("zarir", "Now a lemon. It's sour. And salt! It's salty.")],
            Cooks(0,
                Into(Ready("🍋", 590), 80, .8f),
                Into(Ready("🧂", 770), 160, 2.8f))),
        ([("zarir", "And now ten chillies!"), ("mouse", "Ten? Zarir, they are very spicy!")],
            Cooks(3.4f,
            [
                .. SideBySide(10, 38).Select((x, i) => Into(Ready("🌶️", 680 + x, 150), 120 + x * .5f, .4f + i * .15f)),
                Friend("mouse", 1250, Pose.Cheer).Feels(Feeling.Scared).Walks(700, 2),
            ])),
        (taste,
            View(new(Place.Restaurant), 1.6f, 100, 40,
            [
                Friend("fox", -620, Pose.Hold, 1.2f, -430, "🥄"),
                Pic("🍲", 730, -260, 420),
                Friend("panda", 30, Pose.Hold, 1.9f, -720, "🥄").FacingRight()
                    .Feels(Feeling.Yummy, After(taste[..1])).Feels(Feeling.Sour, After(taste[..2])).Feels(Feeling.Salty, After(taste[..3])),
            ])),
        ([("panda", "Help! It's too spicy!"), ("fox", "Water! I need water!")],
            Page(Place.Restaurant,
            [
                .. Soup(-690),
                Friend("panda", 180, Pose.Mouth, 1.1f).Feels(Feeling.Spicy).Does(Pose.Run, 2.1f).Walks(1300, 2.2f),
                Friend("mouse", 580, Pose.Mouth).Feels(Feeling.Spicy).Does(Pose.Run, 1.7f).Walks(1300, 1.8f),
                Friend("fox", -230, Pose.Mouth, 1.1f).Feels(Feeling.Spicy).Does(Pose.Run, 3.3f).Walks(1300, 3.4f),
                Friend("zarir", 1300, Pose.Think).Walks(-180, 5.2f),
            ])),
        (end,
            Page(Place.River,
                Friend("zarir", -1150, holds: "🥣").Walks(-420).Feels(Feeling.Spicy, After(end[..1])).Walks(1300, After(end) + .2f),
                Friend("panda", 60, Pose.Drink),
                Friend("fox", 400, Pose.Drink),
                Friend("mouse", 720, Pose.Drink))));

    public Node V2()
    {
        (string Who, Sprite Food, Feeling Taste, string Line)[] tasters =
        [
            ("bear", "🍯", Feeling.Yummy, "Mmm, honey! It's sweet."),
            ("fox", "🍋", Feeling.Sour, "Ooh, the lemon is sour!"),
            ("mouse", "🧂", Feeling.Salty, "There is too much salt. It's salty!"),
            ("panda", "🌶️", Feeling.Spicy, "Hot, hot, hot! The chilli is spicy."),
            ("rabbit", "🍰", Feeling.Yummy, "Yummy! I want more cake."),
            ("jun", "🧦", Feeling.Yucky, "This isn't cheese. It's a sock! Yucky!"),
        ];
        return Story([.. tasters.Select((t, i) => (new[] { (t.Who, t.Line) }, Page(i % 2 == 0 ? Place.Garden : Place.Market,
            Friend(t.Who, -330, Pose.Eat, t.Who == "mouse" ? 1.9f : 1.3f, holds: t.Food).Feels(t.Taste, 1.1f),
            Panel("card", 420, 80, 560, 600,
                Color.White,
                new Springy(),
                Pic(t.Food, 0, 60, 390),
                Text(Words[i].Text, 100, 0, -220, 520, weight: 800)))))]);
    }

    public Node V3() => TellAndAsk(Words,
    [
        Page(Place.Garden,
            Friend("bear", -20, Pose.Sing, .78f).Feels(Feeling.Sings),
            Pic("🐝", 330, 130, 80).Moves(300, 0, .2f, .8f),
            Big("🍯", 250, -210, 230)),
        Page(Place.Garden,
            Friend("fox", -30, Pose.Mouth, .82f).Feels(Feeling.Sour).Trembles(.2f),
            Big("🍋", 250, -200, 240)),
        Page(Place.River,
            Friend("mouse", -20, Pose.Drink, 1.15f, holds: "🪣").Feels(Feeling.Salty),
            Big("🧂", 260, -190, 240)),
        Page(Place.Kitchen,
            Friend("panda", 130, Pose.Run, .78f).Feels(Feeling.Spicy),
            Pic("🔥", 30, -20, 130).Moves(-170, 10, .2f, .7f).Grows(1.5f, .2f, .7f),
            Pic("🌶️", -170, -270, 150)),
        Page(Place.Party,
            Friend("rabbit", -20, Pose.Eat, .82f, holds: "🍰").Feels(Feeling.Yummy),
            Pic("❤️", 210, 60, 110).Comes(.4f),
            Big("plate", 250, -240, 200)),
        Page(Place.Bedroom,
            Friend("jun", -20, Pose.Mouth, .9f).Feels(Feeling.Yucky),
            Big("🧦", 250, -190, 260))
    ],
    [
        // The taste stays with them.
        View(Place.Garden, 1.3f, Mood.Evening, Pic("🍯", 0, -150, 560), Friend("bear", 0, Pose.Eat, 1.05f, -120).Feels(Feeling.Yummy).Floating(), Pic("🐝", 330, 330, 150).Floating().Moves(120, 160, .3f, .8f)),
        View(Place.Kitchen, 1.3f, Mood.Day, Friend("fox", -40, Pose.Head, 1.25f, -400).Feels(Feeling.Sour).Trembles(.2f).Grows(.85f, .5f, 1), Pic("🍋", 290, -230, 330)),
        View(Place.River, 1.3f, Mood.Evening, Friend("mouse", -60, Pose.Drink, 1.4f, -400, "🪣").Feels(Feeling.Salty).Round(1), Pic("🧂", 290, -210, 360), Pic("🐟", -640, -330, 200).Moves(-360, -330, .3f, .8f)),
        View(Place.Snow, 1.3f, Mood.Day, Friend("panda", 100, Pose.Shout, 1.2f, -400).Feels(Feeling.Spicy), Pic("🔥", -230, 60, 330).Floating().Grows(1.5f, .2f, .8f), Pic("🌶️", 330, -300, 220)),
        View(Place.Kitchen, 1.3f, Mood.Night, Friend("rabbit", 0, Pose.Eat, 1.15f, -400, "🍰").Feels(Feeling.Yummy).Does(Pose.Hug, 1.2f), Pic("🎂", -290, -230, 330), Pic("❤️", 260, 230, 210).Floating().Comes(.5f)),
        View(Place.Bathroom, 1.3f, Mood.Day, Friend("jun", -40, Pose.BrushTeeth, 1.25f, -400).Feels(Feeling.Yucky), Pic("🧦", 290, -150, 400).Wobbles(10, .3f).Wobbles(10, 1)),
    ]);

    // Sugar and salt look alike, until somebody tastes them.
    public Node V4()
    {
        const float foot = -430;
        static Node Near(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Kitchen) { Without = Furnishing.Table }, zoom, x, 40, there);
        return TalkInPictures(
            Near(1.3f, 0, Friend("bear", 0, Pose.Dance, 1.25f, foot).Feels(Feeling.Yummy), Friend("pip", -580, Pose.Clap, 1.2f, foot), Friend("robot", 600, Pose.Dance, 1.15f, foot)),
            ("pip", "Robot, how does my cake taste?", Near(1.3f, 0, Friend("pip", -400, Pose.Hold, 1.4f, foot, "🍰"), Friend("robot", 420, Pose.Clap, 1.3f, foot))),
            ("robot", "Beep! It's salty.", Near(1.7f, -200, Friend("robot", -60, Pose.Eat, 1.65f, -600, "🍰").Trembles(.4f).Trembles(1.6f), Pic("🚨", 500, 230, 330).Floating().Wobbles(12, .3f).Wobbles(12, 1))),
            ("pip salty", "Salty? But a cake is sweet!", Near(1.8f, 200, Friend("pip", 0, Pose.Eat, 1.8f, -560, "🍰").Feels(Feeling.Salty))),
            ("robot", "Pip, is this your sugar?", Near(1.4f, 0, Friend("robot", -460, Pose.Point, 1.25f, foot).FacingRight(), Table(280, foot, 720, 200, "#FFB07A"), Pic("salt jar", 280, 33, 560).Floating())),
            ("pip scared", "Oh no! That's the salt!", Near(1.9f, -100, Friend("pip", -440, Pose.Head, 1.55f, -520).Feels(Feeling.Scared), Pic("salt jar", 380, 10, 860).Floating())),
            ("robot surprised", "Then what is in my soup?", Near(1.5f, 200, Friend("robot", -430, Pose.Shrug, 1.3f, foot), Table(300, foot, 680, 200, "#FFB07A"), Pic("pot", 300, -70, 500).Floating())),
            ("pip laughs", "Sugar! It's a very sweet soup.", Near(1.4f, 0, Friend("pip", -600, Pose.Laugh, 1.2f, foot),
                Friend("bear", 40, Pose.Drink, 1.35f, foot, "pot").Feels(Feeling.Yummy), Friend("robot", 680, Pose.Mouth, 1.1f, foot).Feels(Feeling.Surprised))));
    }

    // Everybody has tasted something else; whoever is found gets what helps.
    public Node V5()
    {
        static Node Tasted(int i, params Node[] helps)
        {
            var (name, who, feeling, food) = Tasters.All[i];
            return Playing(name, X(i), Ground + 290, 330, 600, Tasting(who, i, food).Feels(feeling), helps);
        }
        static float X(int i) => (i - 2) * 365;
        static Node Tasting(string who, int i, Sprite holds, Pose pose = Pose.Hold) => Friend(who,
            X(i),
            pose, who == "mouse" ? 1.35f : .95f, holds: holds);
        return new CardQuizPart().LooksFor(Place.Restaurant, [],
            [
                Tasted(0, Tasting("rabbit", 0, "🎂", Pose.Eat).Feels(Feeling.Yummy), Pic("❤️", X(0) + 110, 330, 120).Comes(.2f)),
                Tasted(1, Tasting("fox", 1, "🍯", Pose.Eat).Feels(Feeling.Happy), Pic("🍋", X(1), 0, 130).Moves(X(1) - 130, 700, .1f, .8f)),
                Tasted(2,
                    Tasting("mouse", 2, "glass of water", Pose.Drink).Feels(Feeling.Content),
                    Pic("🧂", X(2), 0, 130).Moves(X(2) + 130, 700, .1f, .8f)),
                Tasted(3,
                    Pic("🔥", X(3) - 90, 60, 150).Moves(X(3) - 290, 90, .1f, .4f).Leaves(.8f),
                    Tasting("panda", 3, "glass of water", Pose.Drink).Feels(Feeling.Happy)),
                Tasted(4, Tasting("jun", 4, "🧀", Pose.Eat).Feels(Feeling.Yummy), Pic("🧦", X(4), 0, 130).Moves(X(4) + 90, 700, .1f, .8f)),
            ],
            ("Brr! It's too sour! Who says that?", "sour"),
            ("Water, please! It's too spicy. Who says that?", "spicy"),
            ("Yummy! Who wants more?", "yummy"),
            ("It's too salty! Who says that?", "salty"),
            ("Yucky! Who doesn't like it?", "yucky"));
    }

    public Node V6()
    {
        const float foot = -400;
        return AskOnPages(Place.Garden, "owl",
            ToRead("The bees want Bear's breakfast. It must be [sweet]!", "salty, spicy", "Bees know where it's sweet.", new(Place.Garden), 1.3f,
                AsOne(Friend("bear", -300, Pose.Hold, 1.3f, foot, "🍯"), Pic("🐝", 130, 260, 170).Floating()),
                Friend("bear", -300, Pose.Eat, 1.3f, foot, "🍯").Feels(Feeling.Yummy), AsOne(InRows(6, 3, 190, 180, 220, 230).Select((at, i) => Pic("🐝", at.X, at.Y - i % 2 * 70, 160).Floating().Comes(.1f + i * .1f)))),
            ToRead("Fox bites into a green apple. Oh! It's so [sour]!", "sweet, yummy", "Sour apples make funny faces.", new(Place.Hills), 1.4f,
                Friend("fox", -230, Pose.Hold, 1.4f, foot, "🍏"), Friend("fox", -430, Pose.Eat, 1.35f, foot, "🍏").Feels(Feeling.Sour), Pic("🍏", 180, -150, 500).Comes(.2f)),
            ToRead("Mouse drinks from the sea. Yuck! It's too [salty]!", "sour, sweet", "The sea is salty, and so are tears.", new(Place.Beach), 1.2f,
                Friend("mouse", -230, Pose.Drink, 1.7f, foot, "glass of water"), Friend("mouse", -230, Pose.Cry, 1.7f, foot).Feels(Feeling.Cries),
                Pic("💧", 130, 200, 190).Floating().Comes(.2f), Pic("💧", -600, 200, 190).Floating().Comes(.4f)),
            ToRead("Careful, Panda! That little red thing is very [spicy]!", "yummy, salty", "One spicy bite, and Panda runs!", new(Place.Kitchen), 1.4f,
                Friend("panda", -230, Pose.Hold, 1.35f, foot, "🌶️"), Friend("panda", -560, Pose.Run, 1.3f, foot).FacingRight().AtIt().Feels(Feeling.Spicy).Moves(-60, foot, .1f, 1.6f)),
            ToRead("Rabbit wants more, more, more! It's so [yummy]!", "yucky, sour", "Yummy! Even the plate is clean.", new(Place.Restaurant), 1.3f,
                Friend("rabbit", -230, Pose.Eat, 1.3f, foot, "🥕"), Friend("rabbit", -560, Pose.Clap, 1.15f, foot).Feels(Feeling.Yummy), Pic("plate", 60, -20, 620).Floating().Comes(.1f), Pic("✨", 180, 160, 230).Floating().Comes(.4f)),
            ToRead("Who has cooked a sock? Pooh, that's [yucky]!", "sweet, spicy", "Yucky! Not even the dog wants it.", new(Place.Kitchen, Mood.Evening), 1.2f,
                AsOne(Friend("zarir", -560, Pose.Hold, 1.15f, foot, "🥄"), Pic("🧦", 100, -130, 480)),
                Friend("🐶", -560, Pose.Nose, 1.25f, foot).Feels(Feeling.Yucky), Pic("🧦", 130, -130, 480), Pic("💨", 130, 230, 300).Floating().Comes(.2f)));
    }

    public Node V7()
    {
        (Sprite Food, string Line, string Yummy, string SoSo, string Yucky)[] menu =
        [
            ("🍦",
                "Here is some ice cream. Do you like it?", "Me, too! I can eat ten.", "So-so? Then I can eat it for you!",
                "Yucky? Good! Then it's all for me."),
            ("🍋",
                "Here is a lemon. Do you like it?", "Wow! You don't make a sour face.", "Put some honey on it. Then it's sweet.",
                "You are right. It's very sour!"),
            ("🌶️",
                "Here is a red chilli. Do you like it?", "Yummy? You are a little dragon!", "Here is some water for you.",
                "It's too spicy for me, too."),
            ("🥦",
                "This is broccoli. Do you like it?", "Good! Now you are as strong as Bear.", "Look, it's a little tree!",
                "Give it to Rabbit. She likes it."),
            ("🍲",
                "And this is my soup! Do you like it?", "Really? You are my best friend!", "So-so is good. Panda ran away!",
                "Oh dear. I think I need a cookbook."),
        ];
        var part = new C5_L14_V7
        {
            introContent = "Sit down, please! Zarir is cooking for you.",
            introClip = Spoken("Sit down, please! Zarir is cooking for you."),
        };
        part.problems = [.. menu.Select(m => Ask(m.Line))];
        part.answerContentList = [.. menu.SelectMany(m => new[] { m.Yummy, m.SoSo, m.Yucky })];
        part.answerAudioList = Spoken(part.answerContentList);
        // He tries everything himself.
        Node[] cooks =
        [
            Friend("zarir", -680, Pose.Eat, 1.25f, holds: "🍦").Feels(Feeling.Yummy),
            Friend("zarir", -680, Pose.Eat, 1.25f, holds: "🍋").Feels(Feeling.Sour).Trembles(.4f),
            Friend("zarir", -680, Pose.Mouth, 1.25f).Feels(Feeling.Spicy).Trembles(.4f),
            Friend("zarir", -680, Pose.Hold, 1.25f, holds: "🥦"),
            Friend("zarir", -680, Pose.Cheer, 1.25f).Feels(Feeling.Proud),
        ];
        var host = Host();
        part.quizItemsList = [.. menu.Select((m, i) => Later(AsOne(new Instead { of = host }, cooks[i], Figure(m.Food, 195, 235, 420, new Springy()))))];
        (string Text, Sprite Face, Sprite Around)[] answers = [("Yummy!", "😋", "💛"), ("So-so.", "😐", "💭"), ("Yucky!", "🤢", "💨")];
        part.btnsList = [.. answers.Select((a, i) =>
        {
            var button = Panel(a.Text,
                195 + (i - 1) * 420,
                -215, 380, 240, Color.White,
                RightMark(380, 240),
                Pic(a.Face, 0, 35, 150),
                Text(a.Text, 62, 0, -75, 350, weight: 800));
            // What the child thinks of it flies round the dish.
            foreach (var side in new[] { -1, 1 }) button["right"].Add(Pic(a.Around, (1 - i) * 420 + side * 320, 440, 170, new Springy()));
            // He dances, shrugs, or can't believe it.
            button["right"].Add(AsOne([.. cooks.Select(cook => new Instead { of = cook }),
                Friend("zarir", 0, i switch { 0 => Pose.Dance, 1 => Pose.Shrug, _ => Pose.Head }, 1.25f).Feels(i == 0 ? Feeling.Laughs : Feeling.Surprised).At(-680 - button.Position.X, Ground - button.Position.Y)]));
            return button.Calls(part.ClickItem, i);
        })];
        return On(Place.Kitchen,
            Scene(part,
            [
                host,
                Table(195, Ground, 1340, 360, "#FFB07A"),
                Scenic.Oval(195, 40, 600, 120, "#FFFFFF", "#C9D8EE"), Scenic.Oval(195, 48, 430, 70, "#E6EFFA"),
                .. part.quizItemsList,
                .. part.btnsList,
            ]));
    }

    // First the soup is cooked; then everybody runs to the river.
    public Node V8()
    {
        const float pot = 190;
        static Node Thrown(string name, Sprite food, float x, float y, float size) => Playing(name,
            x, y, size, size,
            Pic(food, x, y, size),
            Into(Pic(food, x, y, size), pot, .05f), Pic("🫧", pot - 70, 110, 170).Floating().Comes(1.1f).Leaves(2.8f), Pic("🫧", pot + 70, 100, 150).Floating().Comes(1.3f).Leaves(2.8f));
        static Node Runs(string name, string who, float x, Pose pose, Feeling feeling, params Node[] then) =>
            Playing(name,
                x, -160, 250, 360,
                Friend(who, x, pose, who == "mouse" ? .95f : .7f, -330, Tasters.All.First(t => t.Name == name).Food).Feels(feeling),
                then);
        static Node Splash(float x, float y) => Pic("💦", x, y, 190).Comes(.6f).Sounds("fx:splash", .6f);

        var part = new C5_L14_V8 { needRepeatQuizQuestion = true };
        Node[] food =
        [
            Thrown("honey", "🍯", -270, 290, 190),
            Thrown("lemon", "🍋", -210, -25, 190),
            Thrown("salt", "🧂", 310, 285, 190),
            Thrown("chilli", "🌶️", 600, -25, 190),
            Thrown("water", "glass of water", 620, 270, 190),
        ];
        Node[] friends =
        [
            Runs("yummy", "rabbit", -330, Pose.Hold, Feeling.Yummy,
                Friend("rabbit", -330, Pose.Eat, .7f, -330, "🎂").Feels(Feeling.Yummy)),
            Runs("sour", "fox", -40, Pose.Hold, Feeling.Sour,
                Friend("fox", -40, Pose.Mouth, .7f, -330).Feels(Feeling.Sour).Trembles(.1f),
                Pic("🍋", -40, -140, 120).Moves(130, 330, .1f, .5f)),
            Runs("salty", "mouse", 240, Pose.Hold, Feeling.Salty,
                Friend("mouse", 240, Pose.Drink, .95f, -330, "🪣").Feels(Feeling.Content)),
            Runs("spicy", "panda", 510, Pose.Run, Feeling.Spicy,
                Pic("🔥", 430, -60, 150).Moves(260, 60, .1f, .4f).Leaves(.6f),
                Friend("panda", 510, Pose.Jump, .7f, -330).Feels(Feeling.Spicy).Moves(510, -100, .1f, .4f).Moves(510, -270, .5f, .3f),
                Splash(510, -170)),
            Runs("yucky", "jun", 790, Pose.Hold, Feeling.Yucky,
                Friend("jun", 790, Pose.Throw, .7f, -330, "🧦").Feels(Feeling.Yucky)),
        ];
        var scene = LookFirst.ThenTap(part, Place.Kitchen, [],
            [
                Flat("shelf", 190, 185, 1130, 30, "#A9704A", 12),
                Table(pot, Ground, 1130, 230, "#FFB07A"),
                Pic("pot", pot, 20, 430),
                Host(),
            ], [.. food, .. friends],
            Ask("It's yellow, and it makes you pull a face.", "lemon"),
            Ask("Bees make it, and Bear puts it on bread.", "honey"),
            Ask("Careful! It's small and red, and it burns.", "chilli"),
            Ask("A little is good. A lot is too salty!", "salt"),
            Ask("My mouth is on fire! What do I need?", "water"),
            Ask("Who wants one more piece?", "yummy"),
            Ask("Whose lemon was too sour?", "sour"),
            Ask("Who has a green face? Yucky!", "yucky"),
            Ask("It's too spicy! Who can make fire?", "spicy"),
            Ask("Whose tongue is covered in salt?", "salty"));
        var second = Later(new Node("river") { With =
        {
            new Backdrop(Place.River) { IsCalm = true },
            Friend("zarir", -740, Pose.Think),
            friends,
        } }.Fill());
        (part.quizPanelList, part.quizIdxListForPanel) = ([second], [food.Length]);
        scene.Bare(Furnishing.Stove | Furnishing.Shelf | Furnishing.Fridge | Furnishing.Counter).Add(second);
        return WithCounter(scene, part, Grows.Rocket).Ends("zarir", "My soup makes it fly!");
    }
}
