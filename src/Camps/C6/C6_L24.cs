using static Kestova.Camps.Calls;
using static Kestova.Camps.Houses;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Pip wants to phone Grandma, but there is jam on the number. Whoever answers comes to the party.</summary>
public sealed class C6_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello? Who's speaking?", "📞");

    public override Place[] Places =>
        [Place.LivingRoom, Place.Forest, Place.Bedroom, Place.Classroom, Place.Playground, Place.Kitchen, Place.Street, Place.LivingRoom];

    public override string[] Hosts => ["pip", "fox", "mei", "rabbit", "jun", "dad", "owl", "mouse"];

    public override Word[] Words =>
    [
        new("message", Message),
        new("speak", Speak),
        new("video call", VideoCall),
        new("hang up", HangUp),
    ];

    public override Phrase[] Phrases => ["Hello? This is Pip.", "Can I speak to Fox, please?"];

    public override Phrase[] Tale => ["Pip wants to call Grandma.", "She calls the fire station, the zoo and a noodle restaurant, and all are very friendly."];

    const string Firefighter = "👩🏻‍🚒", Parrot = "🦜", Keeper = "👩🏻‍🌾", Cook = "👨🏻‍🍳";

    static Node Pip(Pose pose, Feeling feels = Feeling.None, Sprite? holds = null, float x = -680) =>
        Friend("pip", x, pose, 1.1f, holds: holds).Feels(feels);

    // Where jam is, nobody can read.
    static Node Note(float x, float y, float size, int jam) => Panel("note", x, y, size, size * .5f, "#FFFBF0", "3508".Select((digit, i) => i < 4 - jam
        ? Text($"{digit}", size * .3f, (i - 1.5f) * size * .21f, 0, size * .2f, weight: 800)
        : Jam((i - 1.5f) * size * .21f, i % 2 * 14 - 7, size / 500).Turned(i * 70)));

    static Node Jam(float x, float y, float size) => AsOne(
        Scenic.Cut("M -50 -12 C -62 -62 -12 -74 0 -50 C 22 -82 74 -52 54 -14 C 84 12 50 64 20 46 C 0 74 -52 62 -44 30 C -74 22 -68 -8 -50 -12 Z", 10, "#E23B55", "#B91F42"),
        Scenic.Oval(-18, 22, 34, 16, "#FF9AA8")).Sized(size).At(x, y).Floating();

    static Node FireStation() => Page(Place.Street,
        Flat("wall", 0, 60, 1960, 1000, "#E8695C", 0),
        Pic("🚒", 280, -130, 600),
        Flat("pole", -320, 60, 34, 1100, "#FFD34D", 16),
        Friend(Firefighter, -320, Pose.Climb, 1.15f, 160).Moves(-320, -330, .3f, 1.4f).Does(Pose.Phone, 1.9f));

    static Node Kitchen() => Page(Place.Restaurant, Friend(Cook, -250, Pose.Phone, .98f), Pic("🍜", 330, -130, 460));

    public Node V1() => Story(
        ([("pip", "Today is Grandma's birthday! What's her number?")],
            Page(Place.LivingRoom,
                Pip(Pose.Hold, Feeling.Surprised, "📱", -480),
                Note(330, -60, 760, 3),
                // Somebody has breakfast up there.
                Friend("mouse", 560, Pose.Eat, .8f, 130, "toast"),
                Jam(470, 200, .35f).Moves(470, -40, .8f, .5f),
                Jam(640, 200, .3f).Moves(640, -90, 1.6f, .5f))),
        ([("pip", "Hello? This is Pip. Can I speak to Grandma, please?")],
            Page(Place.LivingRoom, Pip(Pose.Phone, Feeling.Happy, null, -330), Pic("🎂", 360, -170, 420), Pic("🎁", 690, -230, 250))),
        ([(Firefighter, "This is the fire station! But happy birthday to her!")],
            Between(Pip(Pose.Phone, Feeling.Surprised), FireStation())),
        ([("pip", "Oh, sorry! That's the wrong number.")],
            Page(Place.LivingRoom, Pip(Pose.Eat, Feeling.Shy, "📱", -420), Note(330, 60, 760, 2))),
        ([("pip", "Hello, Grandma?"), (Parrot, "Hello, Grandma! Hello, Grandma!")],
            Between(Pip(Pose.Phone, Feeling.Happy), Page(Place.Zoo, Big(Parrot, 0, -40, 760)))),
        ([(Keeper, "This is the zoo, and that's the parrot."), (Keeper, "Does your grandma like parrots?")],
            Between(
                Pip(Pose.Head, Feeling.Shy),
                Page(Place.Zoo, Friend(Keeper, -260, Pose.Phone, 1.05f), Pic(Parrot, 330, -130, 520)))),
        ([("pip", "Grandma, is that you?"), (Cook, "No, this is One Long Noodle. For how many people?")],
            Between(Pip(Pose.Phone, Feeling.Worried), Kitchen())),
        ([("pip", "I only want one grandma!")],
            Page(Place.LivingRoom, Pip(Pose.SitOnTheGround, Feeling.Sad, null, -420), Note(330, 60, 760, 1))),
        ([("grandma", "A video call, Pip! Can you see me?")],
            Page(Place.LivingRoom, Pip(Pose.Stand, Feeling.Surprised, null, -640), Tablet(230, 60, 1060, Pic("👂🏻", 0, 0, 760)))),
        ([("pip", "Turn round, Grandma! Happy birthday!")],
            Page(Place.LivingRoom,
                Pip(Pose.Laugh, Feeling.Happy, null, -640),
                Tablet(230, 60, 1060, Pic("👂🏻", 0, 0, 760).Leaves(1.4f), Friend("grandma", 0, Pose.Wave, .95f, -330).Appears(1.4f)),
                new Confetti())),
        ([("grandma", "I must hang up, Pip. There's somebody at my door!")],
            Page(new Backdrop(Place.Bedroom, Mood.Evening),
                Flat("frame", 430, 90, 500, 760, Color.White, 24),
                Flat("door", 430, 80, 430, 740, "#C08552", 12),
                Flat("panel", 430, 260, 310, 260, "#AD7443", 16),
                Flat("panel", 430, -90, 310, 260, "#AD7443", 16),
                Pill("knob", 270, 70, 46, 46, "#FFC93C"),
                Friend("grandma", -300, Pose.Phone, 1.2f).Feels(Feeling.Surprised),
                Pic("🔔", 780, 260, 170).Floating().Turns(14, .3f, .2f).Turns(-14, .7f, .2f).Turns(0, 1.1f, .2f))),
        ([("grandma", "Happy birthday to me, and welcome, everybody!")],
            Page(Place.Party,
            [
                Friend(Firefighter, -770, Pose.Sing, .95f),
                Friend(Keeper, -470, Pose.Clap, .95f),
                Pic(Parrot, -470, 330, 190),
                Friend("grandma", -110, Pose.Cheer, 1.05f),
                Friend(Cook, 390, Pose.Hold, .95f, holds: "🍜"),
                Friend("pip", 720, Pose.Cheer),
                Pic("🎂", 150, -260, 330),
                new Confetti(),
            ])))
        .Speaks(Firefighter, with: "mum").Speaks(Parrot, with: "pip").Speaks(Keeper, with: "mei").Speaks(Cook, with: "dad");

    // Back to back they come nearer and nearer.
    public Node V2()
    {
        static Node Wood(float tree, params IEnumerable<IPiece?> with) => Page(Place.Forest, [Pic("🌳", 0, -20, tree), .. with]);
        static Node Back(string who, float x, bool right)
        {
            var friend = Friend(who, x, Pose.Phone, 1.05f);
            friend.Get<Actor>()!.FacesRight = right;
            return friend;
        }
        return Story(
            ([("fox", "Hello? Can I speak to Bear, please?")],
                Page(Place.Street, Friend("fox", -100, Pose.Phone, 1.15f), House("🏠", 560, 620), Pic("🌳", -640, -90, 520))),
            ([("bear", "This is Bear. Who's speaking?")],
                Page(Place.Forest, Friend("bear", 80, Pose.Phone, 1.1f), Pic("🍯", 460, -230, 230), Pic("🐝", 560, -40, 110).Moves(380, 60, .3f, 1.5f))),
            ([("fox", "It's me, Fox. Where are you?")],
                Page(Place.Hills, Friend("fox", -560, Pose.Phone, 1.1f).FacingRight().Walks(60, .2f), Pic("🌲", 640, -60, 560))),
            ([("bear", "In the forest. I can see a big tree. And you?")], Wood(860, Back("bear", 640, false).Walks(520, .3f))),
            ([("fox", "Me, too! Mine has a bird on it.")], Wood(860, Pic("🐦‍⬛", 0, 330, 150), Back("fox", -660, true).Walks(-540, .3f))),
            ([("bear", "Mine, too! Is your bird black?")],
                Wood(1180, Pic("🐦‍⬛", 0, 380, 170), Back("fox", -640, false).Walks(-430, .4f), Back("bear", 640, true).Walks(430, .4f))),
            ([("fox", "Wait, Bear. There's a bear behind me!")],
                Wood(1180, Pic("🐦‍⬛", 0, 380, 170), Back("bear", 215, true).Looks(14, 0), Back("fox", -215, false).Looks(-14, 0).Feels(Feeling.Scared))),
            ([("bear", "Don't move, Fox. There's a fox behind ME!")],
                Wood(1180,
                    Pic("🐦‍⬛", 0, 380, 170).Turns(20, .5f, .4f).Turns(-20, 1.1f, .4f),
                    Back("fox", -175, false).Looks(-14, 0).Feels(Feeling.Scared),
                    Back("bear", 175, true).Looks(14, 0).Feels(Feeling.Scared))));
    }

    public Node V3() => TellAndAsk(
    [
        Taught("message", "I'm not at home. Please leave a message!", "Beep! Nobody is there. What do you leave?"),
        Taught("speak", "Speak slowly, please. Snail is writing it down.", "You need a mouth here, and an ear there."),
        Taught("video call", "On a video call I can see your pyjamas.", "Grandma is far away, but I can see her new hat."),
        Taught("hang up", "Say goodbye first, and then hang up.", "The call is over. What do you do?"),
    ],
    [
        Page(Place.LivingRoom, Pic("armchair", -40, -60, 760), Pic("☎️", -40, -60, 360).Turns(8, .2f, .2f).Turns(-8, .5f, .2f).Turns(0, .8f, .2f), Pic(Message, 230, 20, 270).Comes(.9f)),
        Page(Place.Garden, Friend("fox", -130, Pose.Phone, .78f), Friend("snail", 210, size: 1.1f), Pic("📝", 330, -270, 160)),
        Page(Place.Bedroom, Friend("pip", -150, Pose.Laugh, .8f), Tablet(200, -110, 400, Friend("grandpa", 0, Pose.Wave, .4f, -130).Dressed("#9CC9FF", "#9CC9FF"))),
        Page(Place.Kitchen, Table(230, Ground, 330, 190), Pic("☎️", 230, -60, 300), Friend("panda", -110, Pose.Point, .9f).FacingRight())
    ],
    [
        // Nobody is quite where the line ends.
        View(Place.Bedroom, 1.3f, Mood.Night, Pic("☎️", -30, -180, 520).Wobbles(8, .3f), Pic(Message, 0, 230, 420).Floating().Bobs(0, 60, .5f), Friend("mouse", 640, Pose.Run, 1, -400).Moves(370, -400, .4f, .8f)).Bare(),
        Between(Friend("fox", -640, Pose.Phone, 1.15f).Feels(Feeling.Shouts), Page(new Backdrop(Place.Garden, Mood.Evening), Friend("owl", 0, Pose.Listen, 1.35f, -440))),
        View(Place.Bathroom, 1.3f, Mood.Evening, Tablet(0, -20, 760, Friend("grandma", 0, Pose.Wave, .55f, -210, wears: "👒")), Friend("pip", -640, Pose.Wave, 1.2f, -400).Moves(-560, -400, .2f, .5f)),
            View(Place.Kitchen, 1.3f, Mood.Day, Table(190, -430, 900, 230), Pic("☎️", 190, 10, 480).Floating(), Friend("panda", -480, Pose.Wave, 1.2f, -430), Pic("👇🏻", 190, 380, 260).Floating().Moves(190, 260, .3f, .4f)),
    ]);

    public Node V4()
    {
        (string Name, Sprite? Picture, string Line, string Reply)[] calls =
        [
            ("ring", Ring, "Tring, tring! What does the phone do?", "It's ringing in the fridge. Who put it there?"),
            ("wrong number", WrongNumber, "\"No, this isn't Fox. This is the bank!\"", "Sorry! Have a nice day, bank."),
            ("video call",
                VideoCall, "Dad holds up the baby, and Grandpa smiles on the screen.",
                "What a wet video call! The baby kisses the tablet."),
            ("hang up", PictureOf("hang up"), "Your hand is on the phone. The word is \"Bye!\"", "Click. It's quiet now."),
            ("message", PictureOf("message"), "It says \"Call me! Love, Mum.\"", "Quick, call your mum!"),
            ("speak", PictureOf("speak"), "Don't nod! Grandma can't see that. What must you do?", "Say \"Yes!\" Now she hears you."),
        ];
        (string Name, Sprite? Picture, string Line, string Reply)[] said =
        [
            ("Hello? This is Mei.", null, "Somebody answers the phone. How do you begin?", "Hello, Mei! How are you?"),
            ("Who's speaking?", null, "You don't know this voice.", "It's me, Zarir. I have a cold."),
            ("Can I speak to Jun?", null, "Jun's mum answers, but you want to play with Jun.", "Jun! It's for you!"),
            ("Sorry, wrong number!", null, "\"Meow?\" You want the doctor, and this is a cat.", "Meow! That's all right."),
            ("See you! Bye!", null, "", ""),
        ];
        var (first, second) = (new C6_L24_V4(), new C6_L24_V4 { quizend = true });
        var boards = Group("boards",
            0, 0, 0, 0,
            Board(first, "grid2", calls, [0, 4, 2, 5, 1, 3], 3, 396, 296),
            Later(Scene(second, Board(second, "board", said, [2, 0, 4, 1, 3], 2, 620, 176))));
        boards[1].Name = "grid3";
        boards[1].WhenFound((said[0].Name, Head("mei")), (said[1].Name, Head("zarir")), (said[2].Name, Head("jun")), (said[3].Name, Head("🐱")));
        first.myparent = Group("phone", 0, 0, 0, 0, boards);
        // Whoever is called shows on the screen.
        (string Name, Node Page)[] seen =
        [
            ("ring", Page(Place.Kitchen, Ringing(), Friend("rabbit", 640, Pose.Listen, 1.2f, -430).Feels(Feeling.Surprised))),
            ("wrong number", Street([House(Bank, 260, 760), Friend("👨🏻‍💼", -330, Pose.Phone, 1.1f)])),
            ("video call", Page(Place.LivingRoom, Friend("grandpa", -640, Pose.Nose, 1.1f, -430).Feels(Feeling.Surprised), Tablet(260, 60, 1240, Friend("👶🏻", 0, Pose.Stand, 2.3f, -900).Grows(1.25f, .2f, .5f), Pill("wet", 30, -120, 300, 130, "#FFFFFF90")))),
            ("hang up", Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("rabbit", 0, Pose.SleepInBed, 1.3f, -380))),
            ("message", Page(Place.Kitchen, Friend("mum", 0, Pose.Phone, 1.3f, -460), Pic("❤️", 400, 200, 230).Comes(.4f))),
            ("speak", Page(Place.LivingRoom, Friend("grandma", 0, Pose.Phone, 1.3f, -460).Feels(Feeling.Happy))),
        ];
        (string Name, Node Page)[] heard =
        [
            (said[0].Name, Between(Friend("mei", -680, Pose.Phone, 1.1f), Page(Place.Garden, Friend("fox", 0, Pose.Phone, 1.3f, -460)))),
            (said[1].Name, Between(Friend("rabbit", -680, Pose.Phone, 1.1f), Page(Place.Bedroom, Friend("zarir", -60, Pose.Phone, 1.3f, -460).Feels(Feeling.Tired), Pic("🤧", 400, 180, 300).Floating()))),
            (said[2].Name, Between(Friend("pip", -680, Pose.Phone, 1.1f), Page(Place.Kitchen, Friend("mum", -280, Pose.Shout, 1.2f, -460), Friend("jun", 1000, Pose.Run, 1.2f, -460).Moves(320, -460, .2f, .9f)))),
            (said[3].Name, Between(Friend("rabbit", -680, Pose.Phone, 1.1f).Feels(Feeling.Surprised), Page(Place.Room, Friend("🐈", 0, Pose.Phone, 2, -460)))),
        ];
        // Then it's seen on the card.
        var pages = seen.Select(s => Later(AsOne(Photo(s.Page, 0, 0, World.Width).Leaves(3.4f)))).ToArray();
        foreach (var page in pages) page.Touchable = false;
        foreach (var (page, (name, _)) in pages.Zip(seen)) first.cardTransList[Array.FindIndex(calls, c => c.Name == name)]["right"].Add(new ComesAlive { Does = page });
        var calling = heard.Select(h => Later(AsOne(Photo(h.Page, 0, 0, World.Width).Leaves(3.4f)))).ToArray();
        foreach (var (page, (name, _)) in calling.Zip(heard))
        {
            page.Touchable = false;
            second.cardTransList[Array.FindIndex(said, c => c.Name == name)]["right"].Add(new ComesAlive { Does = page });
        }
        return On(Place.Classroom, Scene(first, [Host(Pose.Phone), first.myparent, .. pages, .. calling]).WhenFound([.. seen.Select(s => (s.Name, Snapshots.Cropped(s.Page, 370, 270)))]));

        // Cold, and far from everybody who could answer.
        static Node Ringing()
        {
            var fridge = Fridge(-160, -450, "🧀", "📱", "🥛", "🍎", "🍰", "🍒", "🥕", "🥚").Opened();
            fridge["inside"]["📱"].Trembles();
            return fridge.Sized(1.32f);
        }

        static Node Head(string who) => Pic(Role.Of(who).Head, -290, 92, 104, new Springy());

        static Node Board(
            C6_L24_V4 part, string name,
            (string Name, Sprite? Picture, string Line, string Reply)[] cards,
            int[] order, int columns, float width, float height)
        {
            Vector2[] places = [.. InRows(cards.Length, columns, width + 52, height + 46, 215, 35)];
            part.cards =
            [
                .. cards.Select(c => new Card
                {
                    _identifier = c.Name,
                    _sprite = c.Picture,
                    _rightdescription = c.Reply,
                    _rightaudio = c.Reply == "" ? null : Spoken(c.Reply),
                }),
            ];
            part.cardTransList = [.. cards.Select((c, i) =>
            {
                var at = places[order[i]];
                var card = c.Picture is null ? WordCard(c.Name, width, height, at.X, at.Y) : CardNode(c.Name, width, height, at.X, at.Y);
                if (c.Picture is null) card["face"]["text"].Get<Label>()!.FontSize = 58;
                // Nobody has answered yet.
                return card.With(Pill("bg", width / 2 - 20, height / 2 - 16, 66, 66, "#F0525A", Text("1", 44, 0, 0, 60, 60, Color.White, weight: 800)));
            })];
            part.problems = [.. cards.Where(c => c.Line != "").Select(c => Ask(c.Line, c.Name))];
            return Group(name,
                0, 0, 0, 0,
                [Panel("screen", 215, 35, 1420, 770, "#2E3445", Flat("glass", 0, 0, 1370, 720, "#DDEFFF", 40)), .. part.cardTransList]);
        }
    }

    public Node V5()
    {
        (string Say, string Answer, string One, string Other)[] pairs =
        [
            ("Hello?", "Hello!", "fox", "bear"),
            ("Who's speaking?", "It's me, Pip.", "owl", "pip"),
            ("How are you?", "Fine, thank you.", "mei", "jun"),
            ("Can I speak to Fox?", "One moment, please.", "bear", "mum"),
            ("Where are you?", "At the zoo.", "dad", "rabbit"),
            ("Thank you!", "You're welcome.", "grandma", "panda"),
            ("Goodbye!", "See you tomorrow!", "mouse", "fox"),
        ];
        // What is asked lies under blue backs, and what is answered under yellow ones.
        (string Text, string Who, bool IsAnswer)[] cards = [.. pairs.SelectMany(p => new[] { (p.Say, p.One, false), (p.Answer, p.Other, true) })];
        const float width = 356, height = 236;
        Vector2[] places = [.. InRows(14, 5, width + 18, height + 14, 0, 50)];
        var part = new C6_L24_V5
        {
            textCardList = [.. cards.Select(c => new Card { _identifier = c.Text, _audio = Spoken(c.Text, c.Who) })],
            cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Say, match2 = p.Answer })],
            cardTextItems = [.. cards.Select((c, i) => Group($"card {i + 1}", places[i * 5 % 14].X, places[i * 5 % 14].Y, width, height,
                Group("back",
                    0, 0, width, height,
                    new Shape { Color = c.IsAnswer ? "#FFC93C" : "#4FA3FF", Radius = 36, Shadow = 10, Border = 10, BorderColor = Color.White },
                    Pic(c.IsAnswer ? "👂🏻" : "📞", 0, 0, 160)),
                Later(Group("face",
                    0, 0, width, height,
                    new Shape { Color = c.IsAnswer ? "#FFF3D0" : "#E3F1FF", Radius = 36, Shadow = 10 },
                    Text("", 56, 0, -72, width - 24, 84, weight: 800),
                    Pic(Role.Of(c.Who).Head, 0, 38, 150))),
                WrongSign(150)))],
        };
        // Each pair that is found talks.
        static Node Calls(string who, float x) => Friend(who, x, Pose.Phone, 1.25f, -430);
        part.talks =
        [
            View(Place.Forest, 1.3f, Mood.Day, Calls("fox", -430), Pic("🌳", 0, 20, 900), Calls("bear", 450).FacingRight()),
            View(Place.Bedroom, 1.3f, Mood.Night, Calls("owl", -560), Friend("pip", 320, Pose.SleepInBed, 1.3f, -430).Feels(Feeling.Surprised)).Bare(),
            View(Place.LivingRoom, 1.3f, Mood.Day, Calls("mei", -230), Calls("jun", 230).FacingRight(), Pic("❤️", 0, 380, 200).Floating()),
            View(Place.Bathroom, 1.3f, Mood.Day, Friend("mum", -460, Pose.Shout, 1.15f, -430).FacingRight(), Friend("fox", 360, Pose.Cheer, 1, -160).Floating().Meant(), Pic("🛁", 360, -190, 760).Floating()),
            View(Place.Zoo, 1.3f, Mood.Day, Calls("rabbit", -260), Friend("🦁", 430, Pose.Wave, 1.5f, -430)),
            View(Place.Party, 1.3f, Mood.Day, Friend("grandma", -460, Pose.Clap, 1.25f, -430), Pic("🎁", 20, -200, 480).Floating(), Friend("panda", 500, Pose.Bow, 1.25f, -430)),
            View(Place.Hills, 1.3f, Mood.Evening, Friend("mouse", -430, Pose.Wave, 1.5f, -430), Friend("fox", 460, Pose.Wave, 1.25f, -430)),
        ];
        part.talks = [.. part.talks.Select(page => Later(Photo(page, 0, 0, World.Width)))];
        var talks = AsOne(part.talks);
        // They stand behind the cards, and each pair that goes uncovers some of them.
        var callers = new[] { "bear", "mei", "grandma", "panda", "fox" }.Select((who, i) => Friend(who, -350 + i * 280, i == 4 ? Pose.Wave : Pose.Phone, 1.05f, -420));
        return On(Place.Playground, Scene(part, [AsOne(callers), .. part.cardTextItems, talks]));
    }

    public Node V6()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("video call", PictureOf("video call")),
            ("speak", PictureOf("speak")),
            ("hang up", PictureOf("hang up")),
            ("message", PictureOf("message")),
            ("wrong number", WrongNumber),
            ("ring", Ring),
        ];
        (string Line, string Reply, string Who, Node Seen, Node[] Then)[] messages =
        [
            ("\"Look at my new hat!\" says Zarir. But how can Dad see it?",
                "It's a very tall hat. We can only see the middle.", "dad",
                Page(Place.Theatre, Friend("zarir", 0, Pose.Point, 1.2f, -420, wears: "🎩")),
                [Pic("🎩", 0, 160, 900).Floating().Comes(.1f)]),
            ("\"Mmpf, mmpf!\" Panda's mouth is full. What must he do now?",
                "Swallow, and speak!", "dad",
                Page(Place.Restaurant, Friend("panda", 0, Pose.Eat, 1.2f, -420, "🍰"), Pic("📱", 460, 0, 300)),
                [Says("Hello!", 500, 340, 480)]),
            ("\"Bye! Bye! … Bye!\" Snail can't find the red button.",
                "Hang up, Snail! That's one hour of goodbyes.", "dad",
                Page(Place.Garden, Friend("snail", -220, size: 3), Pic("☎️", 480, -190, 460)),
                [Pic("👇🏻", 480, 110, 300).Floating().Moves(480, 20, .3f, .3f)]),
            ("Owl calls at midnight, and Dad is asleep. What does she leave?",
                "\"Good night! It's a lovely morning.\"", "owl",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("dad", -330, Pose.SleepInBed, .85f, -330), Friend("owl", 330, Pose.Phone, 1.1f, -420)),
                [Pic(Message, -60, 260, 330).Floating().Comes(.1f)]),
            ("\"Is this the zoo?\" asks a lion.",
                "No, sir. But Dad can roar, too.", "mum",
                Page(Place.Zoo, Friend("🦁", 0, Pose.Phone, 1.2f, -420), Pic("🧳", 480, -220, 300)),
                [Friend("dad", 560, Pose.Shout, 1.1f, -420).Comes(.1f)]),
            ("The last one is from Mum. It goes \"tring\" in his pocket!",
                "\"Dad! You're late, and the soup isn't!\"", "mum",
                Page(Place.Kitchen, Friend("mum", -100, Pose.Phone, 1.1f, -420), Table(380, -420, 460, 170), Pic("soup", 380, -130, 330).Floating()),
                [Friend("dad", -1100, Pose.Run, 1.1f, -420).Moves(-620, -420, .1f, .8f)]),
        ];
        const string first = "Dad's phone says \"Beep!\" He has six messages.";
        var part = new C6_L24_V6 { dragMode = ITemDragDropMode.SlotMultiItem, sentence = Ask(first) };
        part.problems = [.. messages.Select((m, i) => Ask(m.Line, $"{cards[i].Name},answer"))];
        part.dragItems =
        [
            .. cards.Select((c, i) => new Card
            {
                _identifier = c.Name,
                _sprite = c.Picture,
                _rightdescription = messages[i].Reply,
                _rightaudio = Spoken(messages[i].Reply, messages[i].Who),
            }),
        ];
        part.dragItemList = [.. cards.Select(c => DragCard(c.Name, 270, 270, c.Picture))];
        var book = new SentenceBook(-150);
        part.img = [.. messages.Select(m => Later(book.Picture(m.Seen.With(Then(m.Then)))))];
        var pictures = new Node("pictures") { With = { part.img } }.Fill();
        var answer = Group("answer",
            775, 90, 320, 400,
            [
                // Dad's phone.
                new Shape { Color = "#D6EEFF", Radius = 50, Border = 22, BorderColor = "#3B3F63" },
                .. cards.Select(c => Later(c.Name,
                    AsOne(
                        new TellsOn { pictures = pictures },
                        Pic(c.Picture, 0, 40, 260, new Springy()),
                        Named("word", Text(c.Name, 44, 0, -150, 300, weight: 800))))),
            ]);
        PlacesFor(part, answer);
        part.textPanel = answer;
        int[] order = [3, 0, 5, 1, 4, 2];
        Node[] homes = [.. order.Select((card, i) => Home(part.dragItemList[card], i * 420 - 480, -252))];
        // The phone lights up after the first line.
        part.parentobj = Group("messages",
            0, 0, 0, 0,
            Group("panel",
                0, 0, 0, 0,
                Group("image", 0, 0, 0, 0, Later(AsOne())),
                Group("card",
                    0, 0, 0, 0,
                    Later(Group("cards", 0, 0, 0, 0, [answer, FewAtOnce.Of([.. order.Select(card => part.dragItemList[card])], homes, 3), .. homes])))));
        return On(Place.Kitchen, Scene(part, Friend("dad", -330, Pose.Hold, 1.2f, -430, "📱").Feels(Feeling.Surprised), Pic(Message, 300, 130, 480).Floating(), Text("6", 200, 300, 150, 300, color: Color.White, weight: 800), pictures, part.parentobj));
    }

    public Node V7()
    {
        (string Keys, string Line, string Reply, string Who, Node Seen, Node[] Then)[] calls =
        [
            ("119",
                "There's smoke! Call 119!", "We're coming! Go outside!", "mum",
                Street([House("🏠", 0, 760), Pic("smoke", 130, 330, 330), Pic("🔥", -60, 60, 240).Floating(), Pic("🔥", 150, 20, 190).Floating()]),
                [Pic("🚒", 1200, -230, 480).Moves(420, -230, .1f, .9f), Pic("💦", 160, -80, 260).Comes(1.1f)]),
            ("3508",
                "Grandma's number is 3 5 0 8.", "Hello, darling! Are you hungry?", "grandma",
                Page(Place.LivingRoom, Table(0, -420, 1240, 190), Friend("grandma", 0, Pose.Hold, 1.25f, -440, "🥧")),
                [Pic("🍪", -420, -110, 250).Floating().Comes(.1f), Pic("🍰", 420, -100, 270).Floating().Comes(.4f)]),
            ("6060",
                "Dentist Mouse has 6 0 6 0, one for each tooth.", "Squeak! Open wide, please!", "mouse",
                Page(Place.Hospital, Friend("mouse", -240, Pose.Hold, 1.9f, -420, "🪥"), Pic("🐊", 380, -80, 760)),
                [Pic("🪥", 420, 160, 300).Floating().Moves(200, 20, .1f, .4f).Moves(300, 20, .6f, .3f).Moves(200, 20, 1, .3f)]),
            ("77777",
                "One Long Noodle: 7 7 7 7 7!", "For one person, or for one street?", "dad",
                Page(Place.Restaurant, Friend(Cook, -260, Pose.Cook, 1.1f, -420), Pic("🍜", 400, -80, 480)),
                [Pic("🍜", 60, -260, 300).Comes(.1f), Pic("🍜", -560, -260, 300).Comes(.4f)]),
            ("24913",
                "Fox has 2 4 9 1 3. Can you remember that?", "This is Fox. I'm asleep. Beep!", "fox",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("fox", 0, Pose.SleepInBed, 1.15f, -360)),
                [Pic("📱", -420, -100, 260).Turns(15, .1f, .2f).Turns(-15, .4f, .2f).Turns(0, .7f, .2f)]),
        ];
        var phone = Phone(610, 30);
        var part = new C6_L24_V7 { output = phone["display"].Get<Label>() };
        foreach (var key in KeysOf(phone)) key.Calls(part.OnKeyButtonClick);
        part.picture = [.. calls.Select(c => Later(Beside(c.Seen, c.Then)))];
        part.problems =
        [
            .. calls.Select(c => new Question
            {
                _questionText = c.Line,
                _questionAudio = Spoken(c.Line),
                _answer = string.Join(',', c.Keys.ToCharArray()),
                _extraQuestion = c.Reply,
                _extraAudio = Spoken(c.Reply, c.Who),
            }),
        ];
        return On(Place.Street,
            Scene(part, [.. part.picture, phone]));

        // All stand to the left of the phone.
        static Node Beside(Node page, Node[] then)
        {
            var there = Group("there", -290, 0, 0, 0);
            foreach (var thing in page.Children.Where(c => c.Below<Backdrop>() is null && c.Width < 1500).ToArray()) there.Add(thing);
            return page.With(there, Later("then", Group("then", -290, 0, 0, 0, then)));
        }
    }

    public Node V8()
    {
        (string Who, string Name)[] people =
        [
            ("fox", "Fox"),
            ("bear", "Bear"),
            ("panda", "Panda"),
            ("mouse", "Mouse"),
            ("owl", "Owl"),
            ("snail", "Snail"),
            ("zarir", "Zarir"),
            ("grandma", "Grandma"),
            ("grandpa", "Grandpa"),
            ("🐧", "Penguin"),
        ];
        var part = new C6_L24_V8();
        (string Line, string Name)[] calls =
        [
            ("Hello! Can I speak to my glasses, please?", "Grandpa"),
            ("I'm … calling … from … my … shell.", "Snail"),
            ("Pick a card, any card! Oh, you can't see them.", "Zarir"),
            ("Squeak! This is a message about cheese.", "Mouse"),
            ("Whoo-hoo! Are you awake? It's midnight!", "Owl"),
            ("Darling, I have peaches, and those mangoes, too!", "Grandma"),
            ("Brr, it's nice here! The ice is fresh, and so is the fish.", "Penguin"),
            ("My taxi is stuck in a traffic jam. Again!", "Fox"),
            ("Do you have honey? Then I'm on my way!", "Bear"),
            ("I can't speak now. My mouth is full of noodle. One noodle!", "Panda"),
        ];
        // Everybody has a voice, and that is half the answer.
        part.problems =
        [
            .. calls.Select(c => new Question
            {
                _questionText = c.Line,
                _questionAudio = Spoken(c.Line, people.First(p => p.Name == c.Name).Who is var who && who == "🐧" ? "jun" : who),
                _answer = c.Name,
            }),
        ];
        const float width = 248, height = 318;
        // Whoever it is fills the tablet for a moment.
        (string Name, Node Page)[] callers =
        [
            ("Grandpa", Page(Place.LivingRoom, Friend("grandpa", 0, Pose.Shoulders, 1.2f, -440, wears: "👓").Feels(Feeling.Worried))),
            ("Snail", Page(Place.Garden, Friend("snail", -160, size: 3, y: -400), Pic("☎️", 560, -190, 460))),
            ("Zarir", Page(Place.Theatre, Friend("zarir", 0, Pose.Hold, 1.25f, -440, "🃏"))),
            ("Mouse", Page(Place.Kitchen, Friend("mouse", -120, Pose.Phone, 1.9f, -440), Pic("🧀", 460, -170, 400))),
            ("Owl", Page(new Backdrop(Place.Forest, Mood.Night), Friend("owl", 0, Pose.Phone, 1.25f, -440), Pic("🌕", 560, 230, 260))),
            ("Grandma", Page(Place.Market, Friend("grandma", 0, Pose.Phone, 1.2f, -440), Pic("🍑", -460, -200, 300), Pic("🥭", 460, -200, 300))),
            ("Penguin", Page(Place.Snow, Friend("🐧", -160, Pose.Phone, 1.7f, -420), Pic("☎️", 330, -220, 400), Pic("🐟", 720, -180, 330))),
            ("Fox", Street([.. SideBySide(4, 470).Select((x, i) => Pic(i % 2 == 0 ? "🚙" : "🚌", x, -160, 420)), Pic("🚕", 0, -190, 680), Pic("🦊", 30, -40, 190)])),
            ("Bear", Page(Place.Garden, Flat("door", 300, -60, 420, 760, "#C08552", 30), Friend("bear", -160, Pose.Knock, 1.25f, -440).FacingRight())),
            ("Panda", Page(Place.Restaurant, Friend("panda", 0, Pose.Eat, 1.25f, -440, "🍜"))),
        ];
        var screens = callers.ToDictionary(c => c.Name, c => Later(Photo(c.Page, 0, 0, World.Width)));
        return WithCounter(
            On(Place.LivingRoom,
                Scene(part,
                    Later(Panel("tablet", 215, 25, 1430, 740, "#2E3445", Flat("glass", 0, 0, 1380, 690, "#CDEBFF", 40))),
                    Later("people",
                        Group("",
                            215, 25, 0, 0,
                            InRows(10, 5, width + 20, height + 18).Select((at, i) => Panel(
                                people[i].Name, at.X, at.Y, width, height, Color.White,
                                RightMark(width, height).With(new ComesAlive { Does = screens[people[i].Name], Stays = false }),
                                Pic(Role.Of(people[i].Who).Head, 0, 34, 210),
                                Text(people[i].Name, 50, 0, -120, width - 20, weight: 800),
                                WrongSign(170)).Calls(part.OnPhotoClick)))),
                    AsOne(screens.Values),
                    Later("point",
                        Group("",
                            0, 0, 110, 110,
                            new Shape { Color = "#FFFFFF90", Radius = 55, Border = 8, BorderColor = Color.Yellow, Touchable = false })))),
            part, Grows.Cake);
    }
}
