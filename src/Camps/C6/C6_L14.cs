using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Rabbit loses her mum in the big shop, and at the help desk everybody wants to know how to spell two ears.</summary>
public sealed class C6_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Rabbit and the big shop", "🛎️");

    public override Place[] Places => [Place.Shop, Place.Shop, Place.Market, Place.Classroom, Place.Shop, Place.Street, Place.Shop, Place.Street];

    public override string[] Hosts => ["rabbit", "mum", "owl", "panda", "jun", "rabbit", "pip", "rabbit"];

    public override Word[] Words =>
    [
        new("shopping centre", Centre),
        new("surname", NameTag),
        new("address", Address),
        new("phone number", Number),
        new("help desk", Desk),
    ];

    public override Phrase[] Phrases => ["What's your surname?", ("How do you spell it?", "surname")];

    public override Phrase[] Tale =>
    [
        ("Rabbit can't see her mum.", "shopping centre"),
        "At the help desk she says her name and phone number, and soon Mum comes running.",
    ];

    const string Woman = "👩🏻‍💼", Mother = "🐰", Kitten = "🐱", Cat = "🐈", Centre = "shopping-centre", Desk = "help-desk",
        NameTag = "surname", Address = "address", Number = "phone with 2468";

    static Node Rabbit(float x, Pose pose = Pose.Stand, float size = 1.25f, Sprite? holds = null) => Friend("rabbit", x, pose, size, holds: holds);

    static Node Mum(float x, Pose pose = Pose.Stand, float size = 1.6f) => Friend(Mother, x, pose, size).Dressed("#FF8FB8", "#5D6FA8");

    static Node Carrot(float x, float y = 10, float size = 700) => Big("🥕", x, y, size);

    // A long desk with a bell; whoever is added before stands behind it.
    static Node[] Counter(float x, float width = 760) =>
        [
            Flat("desk", x, -242, width, 244, Color.Blue, 36),
            Text("?", 150, x, -241, 200, color: Color.White, weight: 800),
            Flat("top", x, -120, width + 50, 46, "#F7B267", 22),
            Pic("🛎️", x + width * .34f, -55, 120),
        ];

    static Node Ring(float x, float y, float width, float height, float thick) =>
        Group("ring", x, y, width, height,
            new Shape { Color = Color.Clear, Radius = height / 2, Border = thick, BorderColor = Color.Red, Touchable = false });

    static Node Letters(string letters, float x, float y) => Group("letters", x, y, 0, 0,
        letters.Select((letter, i) =>
            Panel($"{letter}", (i - (letters.Length - 1) / 2f) * 130, 0, 116, 130, Color.White, Text($"{letter}", 92, 0, 0, 110, weight: 800))
                .Comes(.4f + i * .5f)));

    public Node V1() => Story(
        ([(Mother, "What a big shopping centre! Stay with me, Rabbit.")],
            Page(Place.Street, Pic(Centre, 260, 60, 900), Pic("🎈", -130, 330, 170), Mum(-640).Walks(-330), Rabbit(-850, Pose.Jump, 1.1f).Walks(-570))),
        ([("rabbit", "Look, Mum! A carrot as big as a bus!")],
            Page(Place.Shop, Mum(460).Walks(1250, 1.2f), Carrot(60), Rabbit(-620, Pose.Point, 1.3f).Feels(Feeling.Surprised))),
        ([("rabbit", "Mum? … Mum?")],
            Page(Place.Shop,
                [
                    .. new[] { ("dad", -780f), ("grandma", -330), ("mum", 370), ("grandpa", 810) }.Select(p => Friend(p.Item1, p.Item2, Pose.Stand, 2.9f)),
                    Rabbit(20, Pose.Stand, .95f).Feels(Feeling.Worried).Looks(-8, 0, at: .6f).Looks(8, 0, at: 1.6f),
                ])),
        ([("rabbit", "I mustn't run. I must ask for help.")],
            Page(Place.Shop, Rabbit(-330, Pose.Ears, 1.5f).Feels(Feeling.Worried), Pic(Desk, 480, -130, 420).Comes(2))),
        ([("rabbit", "Excuse me! Is this the help desk?")],
            Page(Place.Shop,
                [Friend("rabbit", -260, Pose.Stand, .66f, -352), .. Counter(-100, 1050), Friend(Woman, 640, Pose.Think, 1.15f).Feels(Feeling.Surprised)])),
        ([(Woman, "Yes, it is. Don't worry! What's your surname?")],
            Page(Place.Shop,
                [.. Counter(640, 560), Friend(Woman, 130, Pose.Kneel, 1.25f).Feels(Feeling.Happy), Rabbit(-330, Pose.Stand, 1.3f).Feels(Feeling.Sad)])),
        ([("rabbit", "Longears!"), (Woman, "How do you spell it?")],
            Page(Place.Shop, Rabbit(-380, Pose.Cheer, 1.35f).Feels(Feeling.Proud), Friend(Woman, 360, Pose.Write, 1.2f))),
        ([("rabbit", "L, O, N, G … and then two ears.")],
            Page(Place.Shop, Letters("LONG", 290, 150), Rabbit(-380, Pose.PointUp, 1.4f).Does(Pose.Ears, 2.6f), Pic(Mother, 690, 160, 170).Comes(3))),
        ([(Woman, "And what's your phone number?"), ("rabbit", "Two, four, six, eight!")],
            Page(Place.Shop, Friend(Woman, -380, Pose.Phone, 1.2f).Feels(Feeling.Laughs), Rabbit(330, Pose.Jump, 1.3f), Letters("2468", 0, 410))),
        ([(Woman, "Hello, Mrs Longears? There's somebody here for you.")],
            Page(Place.Shop,
                Friend(Woman, -560, Pose.Phone, 1.15f),
                Rabbit(-190, Pose.Listen, 1.1f),
                Panel("frame", 480, 110, 690, 402, Color.White),
                Photo(Page(Place.Market, Mum(0, Pose.Phone, 2).Feels(Feeling.Worried)), 480, 110, 660))),
        ([(Mother, "Rabbit!")],
            Page(Place.Shop, [.. Counter(-620, 480), Hugging(160), Pic("❤️", 160, 330, 140).Comes(.8f), Friend(Woman, 680, Pose.Clap, 1.05f)])),
        ([("rabbit", "Mum, now it's your turn. What's your surname?"), (Mother, "Longears, too!")],
            Page(Place.Shop,
                Carrot(620, 20, 640).Turns(-10, .4f, .4f).Turns(10, .9f, .5f).Turns(-10, 1.5f, .5f).Turns(0, 2.2f, .4f),
                Rabbit(20, Pose.Pull, 1.2f).AtIt(),
                Mum(-330).Does(Pose.Laugh, 3))))
        .Speaks(Woman, with: "mum").Speaks(Mother, with: "grandma");

    static Node Hugging(float x)
    {
        var both = Together("rabbit", Pose.Hug, Mother, x, 1.5f);
        both[Mother].Dressed("#FF8FB8", "#5D6FA8");
        return both;
    }

    // Who can't type needs somebody who can read her card.
    public Node V2()
    {
        (string Line, string Answer, string Reply, string Hint)[] asked =
        [
            ("What's her first name?", "Rabbit", "Thank you. Capital R, like a real name!", "Look at the card. It begins with a big R."),
            ("How old is she? Type the number.", "6", "Six! That's old for a carrot, but young for a rabbit.", "The number is after her name."),
            ("What's her phone number?", "2468", "Ring, ring! Her mum answers.", "Four numbers: two, four …"),
            ("And what's her surname? It's long, like her ears.", "Longears", "Perfect. Here comes Mrs Longears!", "It begins with a big L."),
        ];
        var part = new C6_L14_V2();
        var scene = By(part, () => TalkAndAsk(
        [
            (Woman + " friendly", "Hello! Why are you crying?", "rabbit cries"),
            ("rabbit cries", "I can't see my mum, and I can't type."),
            (Woman + " happy", "Then somebody must type for you. Read Rabbit's card!", "💻 size 1.1, rabbit surprised"),
        ], [], [.. asked.Select(a => (a.Line, a.Answer, a.Reply))]));
        foreach (var (question, a) in part.problems.Zip(asked)) (question._replayText[1], question._replayAudio[1]) = (a.Hint, Spoken(a.Hint));
        // The answer gets a ring on the card.
        (float X, float Y, float Width)[] rings = [(-190, 70, 310), (-175, -72, 110), (160, -72, 250), (140, 70, 390)];
        scene.Add(Later("QuizPanel", Group("", 0, 320, 0, 0, rings.Select(ring => Group("card", 0, 0, 700, 270,
            new Shape { Color = "#FFF6E0", Radius = 44, Shadow = 12, Touchable = false },
            Text("Rabbit", 76, -190, 70, 300, weight: 800),
            Text("Longears", 76, 140, 70, 360, weight: 800),
            Pic("🎂", -262, -72, 80),
            Text("6", 66, -175, -72, 80, weight: 800),
            Pic("📱", 0, -72, 80),
            Text("2468", 66, 160, -72, 220, weight: 800),
            Later("right", Ring(ring.X, ring.Y, ring.Width, 118, 8)))))));
        return scene.Speaks(Woman, with: "mum");
    }

    // Everybody is sad, until somebody comes for them.
    public Node V3()
    {
        (string Name, Node Sad, Node[] Happy, string Asked, string Reply)[] lost =
        [
            ("Mei", Friend("mei", 0, Pose.Stand, .92f, -280),
                [Friend("dad", -62, Pose.Stand, .8f, -280), Friend("mei", 80, Pose.Cheer, .8f, -280)],
                "Two plaits and a pink dress! Her dad calls her name.", "Here is Dad. He looked in every shop!"),
            ("Little Bear", Friend("🐻", 0, Pose.SitOnTheGround, .78f, -280),
                [Friend("bear", -50, Pose.Cheer, .92f, -280), Friend("🐻", 90, Pose.Jump, .55f, -280)],
                "His surname is Honeypaw. Guess who!", "A big bear hug!"),
            ("Kitten", Friend(Kitten, 0, Pose.Stand, .72f, -280),
                [Pic(Cat, -60, -150, 280), Friend(Kitten, 90, Pose.Laugh, .66f, -280)],
                "This one says \"Meow, meow!\"", "Mum Cat licks her ears."),
            ("Chick", Pic("🐣", 0, -185, 210),
                [Pic("🪺", 0, -190, 270), Pic("🐥", 0, -50, 190), Pic("🐔", 0, 130, 220)],
                "He is yellow, and his address is \"Nest 3, Old Tree\".", "Up the tree you go!"),
            ("Little Snail", Friend("snail", 0, size: .8f, y: -280),
                [Friend("snail", -40, size: 1.15f, y: -280), Friend("snail", 120, size: .6f, y: -280)],
                "Her phone number is a hundred numbers long. She's very small!", "Her mum is on her way. Slowly!"),
        ];
        var quiz = new C6_L14_V3_quiz { identi = [.. lost.Select(_ => "found")], identi2 = [.. lost.Select(_ => "lost")] };
        quiz.problems = [.. lost.Select(l => Ask(l.Asked, l.Name))];
        int[] order = [3, 0, 4, 2, 1];
        quiz.cards = [.. order.Select(i => new Card { _identifier = lost[i].Name, _rightdescription = lost[i].Reply, _rightaudio = Spoken(lost[i].Reply) })];
        quiz.cardTransList = [.. order.Select((who, i) => Group(lost[who].Name, (i - 2) * 368, 20, 350, 640,
            new Shape { Color = Color.Clear },
            Group("back", 0, 0, 0, 0),
            Group("lost", 0, 0, 0, 0, Sad(lost[who].Sad)),
            Later(Group("found", 0, 0, 0, 0, [new PopUp(), .. lost[who].Happy])),
            Later("select", Pic("❤️", 0, 260, 110, new Springy())),
            WrongSign(200)))];
        return SteppedTale.Then(new Intro_C6_L14(), On(Place.Market, Scene(quiz, quiz.cardTransList)),
            ("", "The lights go out in the shopping centre.",
                Page(Place.Shop,
                    Friend("mei", -560, Pose.Stand, 1.1f).Feels(Feeling.Scared),
                    Friend("dad", -200),
                    Friend(Kitten, 240, Pose.Stand, 1.1f).Feels(Feeling.Scared),
                    Friend("bear", 600),
                    Flat("dark", 0, 0, 1960, 1120, "#141A3BA8", 0).Appears(1))),
            ("", "\"Stay where you are!\" says the help desk.",
                Page(Place.Shop,
                    Flat("dark", 0, 0, 1960, 1120, "#141A3BD8", 0),
                    Pill("light", -80, -80, 900, 700, "#FFE58A66"),
                    Pic(Desk, 240, -130, 430),
                    Friend("owl", -330, Pose.Shout, 1.15f))),
            ("", "The lights are on again. But where is everybody?",
                Page(Place.Shop,
                    Big("💡", 0, 290, 230),
                    Friend("dad", -520, Pose.Shout).Feels(Feeling.Worried),
                    Friend("bear", 0, Pose.Think).Feels(Feeling.Worried),
                    Big(Cat, 520, -190, 330))),
            ("", "Five children are looking for their families.",
                Page(Place.Market,
                    Friend("mei", -660, Pose.Cry),
                    Friend("🐻", -330, Pose.Cry, .7f),
                    Friend(Kitten, 20, Pose.Cry, 1.05f),
                    Pic("🐣", 340, -240, 230),
                    Friend("snail", 640, size: 1.2f))));

        static Node Sad(Node who) => who.Get<Actor>() is null ? who : who.Feels(Feeling.Cries);
    }

    public Node V4() => TellAndAsk(
    [
        Taught("surname", "What's your surname? My surname is Wang.", "I share it with my dad and my brother."),
        Taught("address", "That's my address. How do you spell it?", "Seven Garden Street! What is that?"),
        Taught("phone number", "Say your phone number like a song.", "Zero, one, two, eight, three! What do I tell you?"),
        Taught("help desk", "At the help desk they can find everything.", "I can't find my mum. Where do I go?"),
        Taught("shopping centre", "A hundred shops live under one roof.", "Shoes, books, noodles, toys, all in one building!"),
    ], Telling.Photos).ToldOn(
        Page(Place.Classroom, Friend("dad", -90, Pose.Stand, .78f), Friend("jun", 220, Pose.Cheer, .7f), Pic(NameTag, 70, -210, 330)),
        Page(Place.Garden, Pic("🏠", 190, -110, 430), Friend("mei", -130, Pose.Point, .8f).FacingRight(), Pic(Address, 170, -240, 260)),
        Page(Place.Park, Friend("mei", -110, Pose.Sing, .85f), Big(Number, 200, -120, 370)),
        Page(Place.Shop, Pic(Desk, 170, -170, 330), Friend("rabbit", -110, Pose.Wave, .85f).FacingRight().Feels(Feeling.Sad)),
        Page(Place.Street, Big(Centre, 80, -90, 480), Friend("pip", -170, Pose.PointUp, .6f), Friend("bear", 320, Pose.Carry, .6f, holds: "🛍️")));

    public Node V5() => Dialogue(
        ("owl happy", "Good evening. What's your name, please?", "help-desk at -250 -190 size 1.3, jun sad"),
        ("jun cries", "It isn't for me. My teddy is lost!", "owl worried"),
        ("owl writes", "What's his surname?", "jun sad"),
        ("jun thinks", "Bear. Teddy Bear."),
        ("owl", "And how do you spell that?"),
        ("bear surprised comes runs at 560", "B, E, A, R! Is somebody calling me?", "jun surprised at 170, 🧸 at 690 60 size .8"),
        ("owl surprised", "Are you a teddy?"),
        ("bear shy", "No, but I'm soft, too.", "jun happy"),
        ("jun laughs points", "Look! My teddy is on your back!", "bear surprised, owl laughs, 🧸 up 130 size 1.2"));

    public Node V6()
    {
        (string Name, Node Page, string Line, string Reply)[] asked =
        [
            ("surname",
                Page(Place.Kitchen,
                    Panel("tag", 0, 110, 900, 330, Color.White,
                        Text("Mouse", 120, -220, 0, 400, weight: 800),
                        Text("Cheese", 120, 205, 0, 430, weight: 800),
                        Ring(205, 0, 480, 230, 14)),
                    Friend("mouse", -640, Pose.Point, 1.3f)),
                "\"Mouse\" comes first. And what comes after it?", "Mouse's surname is Cheese."),
            ("address",
                Page(Place.Kitchen,
                    Pill("hole", 660, -220, 300, 330, "#3A2C3A"),
                    Big(Address, 130, 10, 620),
                    Friend("👨🏻", -620, Pose.Crawl, 1.1f, wears: "peaked-cap").Dressed("#3DA66B", "#2F4B80")),
                "The postman lies on his tummy. What does he read?", "Her address is \"Hole, Kitchen Wall\"."),
            ("phone number", Page(Place.Kitchen, Rabbit(-380, Pose.Think, 1.4f), Friend("mouse", 330, Pose.Hold, 1.7f, holds: "📱")),
                "Rabbit wants to call Mouse. What does she need?", "Her phone number has only one number: one!"),
            ("help desk", Page(Place.Shop, Pic(Desk, 330, -60, 620), Friend("mouse", -400, Pose.Point, 1.7f).Feels(Feeling.Cries)),
                "Mouse can't find her mum. Where does she ring?", "The help desk gives her a biscuit."),
            ("shopping centre", Page(Place.Street, Pic(Centre, 160, 70, 900), Friend("mouse", -560, Pose.PointUp, 1.4f)),
                "So many doors under one roof!", "In a shopping centre she rides on Rabbit."),
        ];
        const string task = "Rabbit teaches little Mouse. Which word is in the picture?";
        var hint = Text("DRAG ANSWER HERE", 44, 0, -100, 560, color: Color.SoftInk);
        var gap = Group("gap", 0, 130, 1180, 640,
            [
                new Shape { Color = Color.Clear },
                Group("back", 0, 0, 0, 0),
                Group("face", 0, 0, 0, 0),
                .. asked.Select(a => Later(Named(a.Name,
                    Panel("", 0, -230, 560, 116, Color.Yellow, new Springy(), Text(a.Name, 66, 0, 0, 540, weight: 800))))),
            ]);
        var quiz = new C6_L14_V6_drag
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            placeholderText = hint.Get<Label>(),
            textPanel = gap,
            sentence = Ask(task),
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Name},gap"))],
            img = [.. asked.Select(a => Later(Photo(a.Page, 0, 232, 860)))],
            dragItems = [.. asked.Select(a => new Card { _identifier = a.Name, _rightdescription = a.Reply, _rightaudio = Spoken(a.Reply) })],
            dragItemList = [.. asked.Select(a => DragCard(a.Name, 336, 120, longest: 14))],
        };
        PlacesFor(quiz, gap);
        int[] order = [3, 0, 4, 2, 1];
        quiz.parentobj = Group("lesson", 0, 0, 0, 0, Group("panel", 0, 0, 0, 0,
            Group("image", 0, 0, 0, 0,
                Later(Group("pictures", 0, 0, 0, 0,
                    [Panel("frame", 0, 232, 892, 516, Color.White), .. quiz.img, Flat("line", 0, -100, 580, 124, "#FFFDF5", 34), hint, gap])),
                Group("friends", 0, 0, 0, 0, new LeftAlone(), Rabbit(-280, Pose.Point, 1.5f), Friend("mouse", 330, Pose.Listen, 1.7f))),
            Group("card", 0, 0, 0, 0, Later(Group("words", 0, 0, 0, 0, order.Select((word, i) => Home(quiz.dragItemList[word], (i - 2) * 358, -262)))))));
        var part = new C6_L14_V6();
        Tell(part,
            "Rabbit knows what to say now.",
            "My surname is Longears.",
            "My address is 9 Carrot Street.",
            "My mum's phone number is easy.",
            "The help desk is next to the lift.",
            "I hold Mum's hand in the shopping centre.",
            task);
        Node[] pages =
        [
            Page(Place.Street, Rabbit(0, Pose.Wave, 1.6f).Feels(Feeling.Proud)),
            Page(Place.Street,
                Rabbit(-420, Pose.Point, 1.5f),
                Panel("tag", 300, 60, 820, 330, Color.White, Text("Rabbit Longears", 100, 0, 0, 780, weight: 800))),
            Page(Place.Garden,
                Pic("🏠", 330, -30, 640),
                Pic("🥕", 330, 330, 200),
                Panel("number", 330, -90, 130, 110, Color.White, Text("9", 90, 0, 0, 120, weight: 800)),
                Rabbit(-420, Pose.OpenADoor, 1.3f)),
            Page(Place.Shop, Rabbit(-330, Pose.Phone, 1.5f), Big(Number, 380, 20, 520)),
            Page(Place.Shop,
                Pic(Desk, -60, -110, 500),
                Panel("lift", 560, -30, 420, 640, "#C9D3E6", Flat("door", -98, -10, 180, 580, "#9DB0CE", 10), Flat("door", 98, -10, 180, 580, "#9DB0CE", 10)),
                Rabbit(-640, Pose.Point, 1.3f)),
            Page(Place.Shop, Pic(Centre, 420, 60, 760), Mum(-330), Rabbit(-620, Pose.Stand, 1.2f).Feels(Feeling.Happy)),
        ];
        part.introPanel = new Node("sentences") { With = { pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill();
        part.quizPanel = Later(Scene(quiz, quiz.parentobj));
        return On(Place.Street, Scene(part, part.introPanel, part.quizPanel));
    }

    // Whatever the child would do, something happens.
    public Node V7()
    {
        (Node Page, Node[] Then, string Line, string Answer, string Good, string Other)[] asked =
        [
            (Page(Place.Shop, Friend("jun", -260, Pose.Stand, 1.4f).Feels(Feeling.Worried).Looks(-8, 0, at: 1).Looks(8, 0, at: 2)),
                [Friend("dad", 420, Pose.Wave, 1.2f)],
                "You can't see your dad in the shop.", "help desk", "Good idea. They can call him.",
                "Take a deep breath. The help desk can call him."),
            (Page(Place.Park, Friend("pip", -380, Pose.Hold, 1.6f, holds: "🍦").Feels(Feeling.Scared), Big("🐝", 130, 120, 240)),
                [Pic("🐝", 330, 300, 170), Pic("🐝", 500, 60, 170), Pic("🐝", 690, 250, 170), Pic("🐝", 420, -150, 170)],
                "There's a bee on your ice cream, and here come its sisters.", "walk away", "Right! Slowly. Bye-bye, ice cream.",
                "Walk away slowly. Bees like quiet people."),
            (Page(Place.Room,
                Flat("lift", 0, 0, 1960, 1120, "#39456F", 0),
                Flat("door", -330, 0, 620, 1120, "#46547F", 0),
                Flat("door", 330, 0, 620, 1120, "#46547F", 0),
                Friend("grandma", -220, Pose.Stand, 1.4f),
                Friend("mei", 220, Pose.Stand, 1.4f).Feels(Feeling.Scared)),
                [Pill("light", 0, 560, 900, 260, "#FFF1A8"), Big("🛎️", 690, 0, 300)],
                "The lift stops, and it's dark. Grandma is with you.", "stay there", "Yes. Hold her hand and press the bell.",
                "Stay with Grandma. She can press the bell."),
            (Page(Place.Shop,
                Friend("mum", -700, Pose.Stand, .95f),
                Friend("👩🏻‍🦱", -420, Pose.Stand, .95f),
                Friend("👩🏻‍🦰", -140, Pose.Stand, .95f),
                Friend("👱🏻‍♀️", 560, Pose.Stand, .95f),
                Friend("👩🏻‍🦳", 800, Pose.Stand, .95f),
                Friend("mei", 200, Pose.Shout, 1.2f)),
                [Big(Desk, 200, 420, 210)],
                "You call, \"Mum!\" and ten mums look at you.", "help desk", "Clever. Tell them your surname.",
                "At the help desk you can tell them your surname."),
            (Page(Place.Market, Rabbit(-300, Pose.Phone, 1.6f).Feels(Feeling.Worried)),
                [Mum(430, Pose.Run, 1.9f)],
                "You are lost, and your mum says on the phone, \"I'm coming!\"", "stay there", "Yes! Now she can find you.",
                "Stay where you are. Then she can find you."),
            (Page(Place.Park, Friend("bear", -200, Pose.Shoulders, 1.3f).Feels(Feeling.Sad), Pic("🍦", 330, -330, 280).Turns(170, .3f, .5f)),
                [Pic("💧", -60, 60, 90), Friend("fox", 700, Pose.Hold, 1.3f, holds: "🍦")],
                "Your ice cream falls on the ground.", "cry", "One little tear is all right.", "You aren't crying? You're very brave!"),
        ];
        (string Name, Sprite Picture)[] cards =
        [
            ("stay there", Doing("jun", Pose.Stand)),
            ("help desk", PictureOf("help desk")),
            ("walk away", Doing("jun", Pose.Walk)),
            ("cry", Doing("jun", Pose.Cry)),
        ];
        var part = new C6_L14_V7
        {
            isRightAnswer = true,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            rightText = [.. asked.Select(a => a.Good)],
            rightText_audio = Spoken(asked.Select(a => a.Good)),
            wrongText = [.. asked.Select(a => a.Other)],
            wrongText_audio = Spoken(asked.Select(a => a.Other)),
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
        };
        part.cardTransList = [.. cards.Select((c, i) =>
        {
            var card = CardNode(c.Name, 330, 232, 195 + (i - 1.5f) * 362, -232);
            card["face"]["Image"].Fill(36).At(0, 26);
            return card.With(Text(c.Name, 44, 0, -82, 320, weight: 800));
        })];
        return On(Place.Shop, Scene(part, [Host(Pose.Think), Panel("frame", 195, 215, 1110, 637, Color.White),
            Group("scenes", 195, 215, 0, 0,
                [
                    new TurnsWithQuestions(),
                    .. asked.Select(a => Later(Group("scene", 0, 0, 1080, 607,
                        Photo(a.Page, 0, 0, 1080),
                        Later("then", Photo(Group("", 0, 0, World.Width, World.Height, [new PopUp(), .. a.Then]), 0, 0, 1080))))),
                ]),
            .. part.cardTransList]));
    }

    // Mum comes down ten floors, one for each answer.
    public Node V8()
    {
        const float up = 210, down = -150, lift = -545;
        (string Name, Sprite Picture, float X, float Y, float Width, Sprite Comes)[] rooms =
        [
            ("shopping centre", PictureOf("shopping centre"), -262, up, 330, "🛍️"), ("surname", PictureOf("surname"), 83, up, 330, "👧🏻"), ("address", PictureOf("address"), 428, up, 330, "📮"),
            ("phone number", PictureOf("phone number"), 773, up, 330, "🔔"), ("help desk", PictureOf("help desk"), -262, down, 330, Woman), ("giant carrot", "🥕", 255, down, 675, "🐰"),
            ("Mrs Longears", Doing(Mother, Pose.Run), 773, down, 330, "📱"),
        ];
        static Node Thing(Sprite picture, float x, float y) => Pic(picture, x, y - 10, 285);
        static Node Cabin(int floor, float from, float to) => Named("cabin", Group("", lift, from, 0, 0,
            Box(0, 0, 186, 220, 16, "#DCE6F5", "#9DB0CE"), Flat("doors", 0, -22, 8, 160, "#7C8AA8", 2),
            Panel("floor", 0, 78, 110, 56, "#2B3350", Text($"{floor}", 44, 0, 0, 100, color: Color.Yellow, weight: 800)))).Moves(lift, to, .1f, .9f);
        float At(int answers) => 275 - answers * 49.5f;
        var part = new CardQuizPart();
        return WithCounter(part.LooksFor(Place.Street,
            [
                Flat("house", 170, 30, 1620, 740, "#6E7FB5", 24),
                .. SideBySide(12, 135).Select((x, i) => Flat("stripe", 170 + x, 396, 137, 60, i % 2 == 0 ? "#F2647A" : Color.White, 26)),
                .. rooms.Select((room, i) => Box(room.X, room.Y, room.Width, 340, 14, Pastels[i % 5], Pastels[i % 5].Darker(.12f))),
                Flat("shaft", lift, 27, 210, 706, "#39456F", 14),
                Cabin(10, At(0), At(0)).With(answer: 0),
                .. Enumerable.Range(1, 10).Select(i => Cabin(10 - i, At(i - 1), At(i)).With(answer: i)),
            ],
            [
                .. rooms.Select(r => Playing(r.Name, r.X, r.Y, r.Width, 340, Thing(r.Picture, r.X, r.Y),
                    Thing(r.Picture, r.X, r.Y).Wobbles(10, .1f).Wobbles(10, .6f), Big(r.Comes, r.X + r.Width / 2 - 65, r.Y - 105, 130).Comes(.3f))),
                Playing("Rabbit", -800, -90, 270, 480, Friend("rabbit", -800, Pose.Stand, .85f).Feels(Feeling.Worried), Friend("rabbit", -800, Pose.Jump, .85f)),
            ],
            ("Mei and Jun have the same one. It's Wang!", "surname"),
            ("It has a bell, and behind it somebody smiles.", "help desk"),
            ("Ten floors, and a shop behind every door!", "shopping centre"),
            ("You must know it, or the postman can't find you.", "address"),
            ("It's as big as a bus, and it has green hair.", "giant carrot"),
            ("L, O, N, G, and then two ears! What does Rabbit spell?", "surname"),
            ("Two, four, six, eight! Tap it in, and Mum answers.", "phone number"),
            ("She looks round and can't see her mum.", "Rabbit"),
            ("The phone rings, and she comes running.", "Mrs Longears"),
            ("You don't know the way. Who can tell you?", "help desk")), part,
            Page(Place.Shop,
                new Confetti(),
                Panel("lift", -480, -30, 440, 640, "#C9D3E6", Flat("inside", 0, -10, 370, 580, "#FFF1A8", 10)),
                Hugging(160),
                Pic("❤️", 160, 330, 150).Comes(.8f),
                Friend(Woman, 700, Pose.Clap, 1.05f))).Ends("rabbit", "Mum! You came by lift!");
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(NameTag, 512,
            _ => Group("tag", 0, 0, 512, 512,
                Panel("tag", 0, 0, 500, 260, Color.Blue,
                    Text("My name is", 44, 0, 88, 460, color: Color.White),
                    Flat("line", 0, -26, 460, 150, Color.White, 20),
                    Text("Mei", 86, -128, -26, 200),
                    Text("Wang", 86, 92, -26, 260, weight: 800),
                    Ring(94, -26, 262, 138, 12))));
        Sprite.Paint(Address, 512,
            _ => Group("envelope", 0, 0, 512, 512,
                Panel("paper", 0, 0, 500, 330, "#FFF1D6",
                    Stamp("🌸", 180, 98, 96),
                    Text("Mei Wang", 52, -90, 78, 300, color: Color.SoftInk),
                    Text("7 Garden Street", 56, -10, -62, 450, weight: 800),
                    Ring(-10, -62, 470, 116, 12))));
    }
}
