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
        // They stand on either side of it.
        static Node Trunk(params IEnumerable<IPiece?> with) => Page(Place.Forest, [Pic("🌳", 0, 640, 2300), .. with]);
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
                Trunk(Pic("🐦‍⬛", 0, 330, 190), Back("bear", 330, true).Looks(14, 0), Back("fox", -330, false).Looks(-14, 0).Feels(Feeling.Scared))),
            ([("bear", "Don't move, Fox. There's a fox behind ME!")],
                Trunk(
                    Pic("🐦‍⬛", 0, 330, 190).Turns(20, .5f, .4f).Turns(-20, 1.1f, .4f),
                    Back("fox", -300, false).Looks(-14, 0).Feels(Feeling.Scared),
                    Back("bear", 300, true).Looks(14, 0).Feels(Feeling.Scared))));
    }

    public Node V3() => TellAndAsk(
    [
        Taught("message", "I'm not at home. Please leave a message!", "Beep! Nobody is there. What do you leave?"),
        Taught("speak", "Speak slowly, please. Snail is writing it down.", "You need a mouth here, and an ear there."),
        Taught("video call", "On a video call I can see your pyjamas.", "Grandma is far away, but I can see her new hat."),
        Taught("hang up", "Say goodbye first, and then hang up.", "The call is over. What do you do?"),
    ],
    [
        Page(Place.LivingRoom, Table(60, Ground, 420, 170), Pic("☎️", 60, -70, 340).Turns(8, .2f, .2f).Turns(-8, .5f, .2f).Turns(0, .8f, .2f), Friend("🐈", -230, Pose.Listen, .9f).FacingRight(), Pic(Message, 330, 60, 220).Comes(.9f)),
        Page(Place.Garden, Friend("fox", -130, Pose.Phone, .78f), Friend("snail", 210, size: 1.1f), Pic("📝", 330, -270, 160)),
        Page(Place.Bedroom, Friend("pip", -150, Pose.Laugh, .8f), Tablet(200, -110, 400, Friend("grandpa", 0, Pose.Wave, .4f, -130).Dressed("#9CC9FF", "#9CC9FF"))),
        Page(Place.Kitchen, Table(230, Ground, 330, 190), Pic("☎️", 230, -60, 300), Friend("panda", -110, Pose.Point, .9f).FacingRight())
    ],
    [
        // Nobody is quite where the line ends.
        View(Place.Bedroom, 1.3f, Mood.Night, Pic("☎️", -30, -180, 520).Wobbles(8, .3f), Pic(Message, 0, 230, 420).Floating().Bobs(0, 60, .5f), Friend("mouse", 640, Pose.Run, 1, -400).Moves(370, -400, .4f, .8f)).Bare(),
        Between(Friend("fox", -640, Pose.Phone, 1.15f).Feels(Feeling.Shouts), Page(new Backdrop(Place.Garden, Mood.Evening), Friend("owl", 0, Pose.Listen, 1.35f, -440))),
        View(Place.Bathroom, 1.3f, Mood.Evening, Tablet(0, -20, 760, Friend("grandma", 0, Pose.Wave, .55f, -210, wears: "👒")), Friend("pip", -640, Pose.Wave, 1.2f, -400).Moves(-560, -400, .2f, .5f)),
        View(Place.Kitchen, 1.3f, Mood.Day, Table(230, -430, 900, 230), Pic("☎️", 230, 10, 480).Floating(), Friend("panda", -310, Pose.Point, 1.3f, -430).FacingRight()),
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
            ("Oops! Wrong number!", null, "\"Meow?\" You want the doctor, and this is a cat.", "Meow! That's all right."),
            ("See you! Bye!", null, "", ""),
        ];
        var (first, second) = (new C6_L24_V4(), new C6_L24_V4 { quizend = true });
        var boards = Group("boards",
            0, 0, 0, 0,
            Board(first, "grid2", calls, SideBySide(3, 440).Select(x => new Vector2(x + 215, 35)), 420, 560),
            Later(Scene(second, Board(second, "board", said, new[] { 235f, 35, -165 }.Select(y => new Vector2(215, y)), 1180, 180))));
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
        return On(Place.Classroom, Scene(first, [Host(Pose.Phone), first.myparent, .. pages, .. calling]).WhenFound([.. seen.Select(s => (s.Name, Snapshots.Cropped(s.Page, 394, 534)))]));

        // Cold, and far from everybody who could answer.
        static Node Ringing()
        {
            var fridge = Fridge(-160, -450, "🧀", "📱", "🥛", "🍎", "🍰", "🍒", "🥕", "🥚").Opened();
            fridge["inside"]["📱"].Trembles();
            return fridge.Sized(1.32f);
        }

        static Node Head(string who) => Pic(Role.Of(who).Head, -500, 0, 150, new Springy());

        static Node Board(
            C6_L24_V4 part, string name,
            (string Name, Sprite? Picture, string Line, string Reply)[] cards,
            IEnumerable<Vector2> at, float width, float height)
        {
            Vector2[] places = [.. at];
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
                var place = places[i % places.Length];
                var card = c.Picture is null ? WordCard(c.Name, width, height, place.X, place.Y) : CardNode(c.Name, width, height, place.X, place.Y);
                if (c.Picture is null) card["face"]["text"].Get<Label>()!.FontSize = 84;
                // Nobody has answered yet.
                return card.With(Pill("bg", width / 2 - 20, height / 2 - 16, 66, 66, "#F0525A", Text("1", 44, 0, 0, 60, 60, Color.White, weight: 800)));
            })];
            part.problems = [.. cards.Where(c => c.Line != "").Select(c => Ask(c.Line, c.Name))];
            return Group(name,
                0, 0, 0, 0,
                [Panel("screen", 215, 35, 1420, 770, "#2E3445", Flat("glass", 0, 0, 1370, 720, "#DDEFFF", 40)), FewAtOnce.Of(part.cardTransList, atOnce: places.Length), .. part.cardTransList]);
        }
    }

    // Each of them at home, with a phone.
    static Node Halves(Node one, Node other)
    {
        static Node Half(Node page, float x) => Group("half", x, 0, World.Width / 2, World.Height, new Mask(), Photo(page, 0, 0, World.Width));
        return Page(Place.Room, Half(one, -480), Half(other, 480), Flat("line", 0, 0, 24, World.Height, Color.White, 0));
    }

    public Node V5()
    {
        (string Say, string Answer, string One, string Other)[] pairs =
        [
            ("Hello?", "Hello!", "fox", "bear"),
            ("Where are you?", "At the zoo.", "dad", "rabbit"),
            ("Who's speaking?", "It's me, Pip.", "owl", "pip"),
            ("Can I speak to Fox?", "One moment, please.", "bear", "mum"),
            ("How are you?", "Fine, thank you.", "mei", "jun"),
            ("Thank you!", "You're welcome.", "grandma", "panda"),
            ("Goodbye!", "See you tomorrow!", "mouse", "fox"),
        ];
        // What is asked lies under blue backs, and what is answered under yellow ones.
        (string Text, string Who, bool IsAnswer)[] cards = [.. pairs.SelectMany(p => new[] { (p.Say, p.One, false), (p.Answer, p.Other, true) })];
        const float width = 434, height = 344;
        Vector2[] places = [.. InRows(8, 4, width + 22, height + 20, 0, 28), .. InRows(6, 3, width + 60, height + 20, 0, 28)];
        int[] order = [0, 6, 3, 5, 2, 4, 7, 1, 8, 12, 10, 11, 13, 9];
        var part = new C6_L24_V5
        {
            textCardList = [.. cards.Select(c => new Card { _identifier = c.Text, _audio = Spoken(c.Text, c.Who) })],
            cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Say, match2 = p.Answer })],
            cardTextItems = [.. cards.Select((c, i) => Group($"card {i + 1}", places[order[i]].X, places[order[i]].Y, width, height,
                Group("back",
                    0, 0, width, height,
                    new Shape { Color = c.IsAnswer ? "#FFC93C" : "#4FA3FF", Radius = 36, Shadow = 10, Border = 10, BorderColor = Color.White },
                    Pic(c.IsAnswer ? "👂🏻" : "📞", 0, 0, 230)),
                Later(Group("face",
                    0, 0, width, height,
                    new Shape { Color = c.IsAnswer ? "#FFF3D0" : "#E3F1FF", Radius = 36, Shadow = 10 },
                    Text("", 64, 0, -70, width - 40, 170, weight: 800),
                    Pic(Role.Of(c.Who).Head, 0, 90, 165))),
                WrongSign(150)))],
        };
        // Each pair that is found talks.
        static Node Calls(string who, Place place, Mood mood = Mood.Day, Feeling feels = Feeling.Happy, float x = 0, params IEnumerable<IPiece?> with) =>
            View(place, 1.3f, mood, [.. with, Friend(who, x, Pose.Phone, who == "mouse" ? 1.9f : 1.2f, -430).Feels(feels)]);
        part.talks =
        [
            Halves(Calls("fox", Place.Hills), Calls("bear", Place.Forest, with: [Pic("🐝", 330, 250, 150)])),
            Halves(Calls("dad", Place.Kitchen), Calls("rabbit", Place.Zoo, feels: Feeling.Surprised, with: [Friend("🦁", 290, Pose.Wave, 1.25f, -380)], x: -190)),
            Halves(Calls("owl", Place.Forest, Mood.Night), Calls("pip", Place.Bedroom, Mood.Night, Feeling.Tired)),
            Halves(Calls("bear", Place.Garden), View(Place.Bathroom, 1.3f, Mood.Day, Friend("mum", -230, Pose.Shout, 1.05f, -430).FacingRight(), Friend("fox", 230, Pose.Cheer, .85f, -330).Floating().Meant(), Pic("🛁", 230, -210, 480).Floating()).Bare()),
            Halves(Calls("mei", Place.LivingRoom, feels: Feeling.Worried), Calls("jun", Place.Hospital, with: [Pic("🩹", 0, 440, 1)])),
            Halves(Calls("grandma", Place.LivingRoom, with: [Pic("🎁", 330, -250, 330)]), View(Place.Party, 1.3f, Mood.Day, Friend("panda", 110, Pose.Bow, 1.3f, -430, "📱"))),
            Halves(Calls("mouse", Place.Bedroom, Mood.Night), Calls("fox", Place.Hills, Mood.Night)),
        ];
        part.talks = [.. part.talks.Select(page => Later(Photo(page, 0, 0, World.Width)))];
        // Who has spoken smiles from where the card was.
        part.spoken = [.. cards.Select((c, i) => Later(Pill("photo", places[order[i]].X, places[order[i]].Y, 300, 300, Color.White, Pic(Role.Of(c.Who).Head, 0, 0, 230))))];
        return On(Place.Playground, Scene(part, [.. part.spoken, .. part.cardTextItems, .. part.talks])).Calm();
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
        (string Line, string Reply, string Who, Node Seen)[] messages =
        [
            ("\"Look at my new hat!\" says Zarir. But how can Dad see it?",
                "It's a very tall hat. We can only see the middle.", "dad",
                View(Place.Theatre, 1.2f, Mood.Day, Until(
                    Friend("zarir", -170, Pose.Point, 1.25f, -430, wears: "🎩"),
                    Tablet(-170, 40, 1320, Pic("🎩", 0, -60, 1500))))),
            ("\"Mmpf, mmpf!\" Panda's mouth is full. What must he do now?",
                "Swallow, and speak!", "dad",
                View(Place.Restaurant, 1.3f, Mood.Day, Table(270, -430, 560, 200), Pic("☎️", 270, -70, 400).Floating(), Until(
                    Friend("panda", -420, Pose.Eat, 1.3f, -430, "🍰"),
                    Friend("panda", -420, Pose.Phone, 1.3f, -430), Says("Hello!", 60, 330, 480)))),
            ("\"Bye! Bye! … Bye!\" Snail can't find the red button.",
                "Hang up, Snail! That's one hour of goodbyes.", "dad",
                View(Place.Garden, 1.3f, Mood.Day, Friend("snail", -500, size: 2.9f, y: -430), Pic("☎️", 270, -190, 500), Then(Pic("👇🏻", 270, 200, 330).Floating().Moves(270, 110, .3f, .3f)))),
            ("Owl calls at midnight, and Dad is asleep. What does she leave?",
                "\"Good night! It's a lovely morning.\"", "owl",
                Between(Friend("dad", -610, Pose.SleepInBed, .62f, -400), View(Place.Forest, 1.3f, Mood.Night, Friend("owl", -170, Pose.Phone, 1.35f, -430), Pic("🌕", 190, 330, 200)), Then(Pic(Message, -610, 200, 330).Floating().Comes(.1f)))),
            ("\"Is this the zoo?\" asks a lion.",
                "No, sir. But Dad can roar, too.", "mum",
                Between(
                    Until(Friend("dad", -640, Pose.Phone, 1.15f, -430).Feels(Feeling.Surprised), Friend("dad", -640, Pose.Shout, 1.25f, -430).FacingRight()),
                    View(Place.Station, 1.3f, Mood.Day, Pic("🧳", 150, -250, 330), Until(Friend("🦁", -230, Pose.Phone, 1.2f, -430), Friend("🦁", -230, Pose.Ears, 1.2f, -430).Feels(Feeling.Scared))))),
            ("The last one is from Mum. It goes \"tring\" in his pocket!",
                "\"Dad! You're late, and the soup isn't!\"", "mum",
                Between(
                    Until(Friend("dad", -640, Pose.Listen, 1.15f, -430).Feels(Feeling.Surprised), Friend("dad", -640, Pose.Run, 1.15f, -430).FacingRight()),
                    View(Place.Kitchen, 1.3f, Mood.Day, Friend("mum", -310, Pose.Phone, 1.15f, -430), Table(90, -430, 420, 200), Pic("soup", 90, -90, 340).Floating()))),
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
        part.dragItemList = [.. cards.Select(c => DragCard(c.Name, 204, 204, c.Picture))];
        part.img = [.. messages.Select(m => Later(m.Seen))];
        var pictures = new Node("pictures") { With = { part.img } }.Fill();
        var answer = Group("answer",
            775, 275, 300, 270,
            [
                // Dad's phone.
                new Shape { Color = "#D6EEFF", Radius = 50, Border = 22, BorderColor = "#3B3F63" },
                .. cards.Select(c => Later(c.Name,
                    AsOne(
                        new TellsOn { pictures = pictures },
                        Pic(c.Picture, 0, 28, 170, new Springy()),
                        Named("word", Text(c.Name, 40, 0, -88, 250, 60, weight: 800))))),
            ]);
        PlacesFor(part, answer);
        part.textPanel = answer;
        int[] order = [3, 0, 5, 1, 4, 2];
        Node[] homes = [.. order.Select((card, i) => Home(part.dragItemList[card], 790, 28 - i % 3 * 208))];
        // The phone lights up after the first line.
        part.parentobj = Group("messages",
            0, 0, 0, 0,
            Group("panel",
                0, 0, 0, 0,
                Group("image", 0, 0, 0, 0, Later(AsOne())),
                Group("card",
                    0, 0, 0, 0,
                    Later(Group("cards", 0, 0, 0, 0, [answer, FewAtOnce.Of([.. order.Select(card => part.dragItemList[card])], homes, 3), .. homes])))));
        return On(Place.Kitchen, Scene(part, Friend("dad", -500, Pose.Hold, 1.2f, -430, "📱").Feels(Feeling.Surprised), AsOne(InRows(6, 3, 330, 330, 330, 110).Select((at, i) => Pic(Message, at.X, at.Y, 290).Floating().Comes(.2f + i * .25f))), pictures, part.parentobj));
    }

    public Node V7()
    {
        (string Keys, string Line, string Reply, string Who, Node Seen, Node Then)[] calls =
        [
            ("119",
                "There's smoke! Call 119!", "We're coming! Go outside!", "mum",
                Street([House("🏠", 0, 760), Pic("smoke", 130, 330, 330), Pic("🔥", -60, 60, 240).Floating(), Pic("🔥", 150, 20, 190).Floating()]),
                Street([House("🏠", -360, 820), Pic("smoke", -230, 390, 330), Pic("🚒", 1300, -130, 760).Moves(480, -130, 0, .7f), Pic("💦", -40, 100, 420).Mirrored().Floating().Comes(.8f)])),
            ("3508",
                "Grandma's number is 3 5 0 8.", "Hello, darling! Are you hungry?", "grandma",
                Page(Place.LivingRoom, Table(0, -420, 1240, 190), Friend("grandma", 0, Pose.Hold, 1.25f, -440, "🥧")),
                View(Place.LivingRoom, 1.3f, Mood.Day, Friend("grandma", 0, Pose.Phone, 1.4f, -330), Table(0, -430, 1800, 200), AsOne(new[] { "🥧", "🍪", "🍰", "🥟", "🍩", "🍮" }.Select((cake, i) => Pic(cake, -770 + i * 308, -100, 290).Floating().Comes(.1f + i * .15f))))),
            ("6060",
                "Dentist Mouse has 6 0 6 0, one for each tooth.", "Squeak! Open wide, please!", "mouse",
                Page(Place.Hospital, Friend("mouse", -240, Pose.Hold, 1.9f, -420, "🪥"), Pic("🐊", 380, -80, 760)),
                InTheMouth()),
            ("77777",
                "One Long Noodle: 7 7 7 7 7!", "For one person, or for one street?", "dad",
                Page(Place.Restaurant, Friend(Cook, -260, Pose.Cook, 1.1f, -420), Pic("🍜", 400, -80, 480)),
                Street([.. new[] { "fox", "mei", "bear", "mouse" }.Select((who, i) => Friend(who, -720 + i * 480, Pose.Eat, who == "mouse" ? 1.2f : 1, -430, "🍜").Feels(Feeling.Yummy))])),
            ("24913",
                "Fox has 2 4 9 1 3. Can you remember that?", "This is Fox. I'm asleep. Beep!", "fox",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("fox", 0, Pose.SleepInBed, 1.15f, -360)),
                View(Place.Bedroom, 1.3f, Mood.Night, Friend("fox", -200, Pose.SleepInBed, 1.5f, -430), Table(640, -430, 360, 240), Pic("☎️", 640, -50, 340).Floating().Turns(12, .1f, .2f).Turns(-12, .4f, .2f).Turns(0, .7f, .2f), Says("Beep!", 560, 300, 420)).Bare()),
        ];
        var phone = Phone(610, 30);
        var part = new C6_L24_V7 { output = phone["display"].Get<Label>() };
        foreach (var key in KeysOf(phone)) key.Calls(part.OnKeyButtonClick);
        // Whoever answers has the stage.
        Node[] answers = [.. calls.Select(c => Later(c.Then))];
        part.picture = [.. calls.Select((c, i) => Later(Beside(c.Seen, answers[i])))];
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
            Scene(part, [.. part.picture, phone, .. answers]));

        // All stand to the left of the phone.
        static Node Beside(Node page, Node answers)
        {
            var there = Group("there", -290, 0, 0, 0);
            foreach (var thing in page.Children.Where(c => c.Below<Backdrop>() is null && c.Width < 1500).ToArray()) there.Add(thing);
            return page.With(there, Later("then", AsOne(new ComesAlive { Does = answers, Stays = false })));
        }

        // Who brushes a crocodile's teeth has to go in.
        static Node InTheMouth()
        {
            static Node Teeth(float y, float high) => AsOne(SideBySide(9, 205).Select((x, i) => Flat("tooth", x, y + i % 2 * high * .06f, 176, high, "#FFFFFF", 60)));
            return Page(Place.Hospital,
                Flat("mouth", 0, 0, 1960, 1100, "#B9304A", 0), Pill("tongue", 0, -330, 1500, 420, "#FF8FA3"),
                Teeth(360, 250), Flat("jaw", 0, 500, 1960, 170, "#5DBB4E", 60),
                Friend("mouse", -330, Pose.Point, 1.9f, -330).FacingRight(), Pic("🪥", 220, 130, 620).Mirrored().Floating().Turned(-40).Moves(280, 130, .1f, .3f).Moves(180, 130, .5f, .3f).Moves(280, 130, .9f, .3f),
                Teeth(-430, 190), Flat("jaw", 0, -520, 1960, 120, "#5DBB4E", 60));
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
            ("Grandpa", Page(Place.LivingRoom, Friend("grandpa", 0, Pose.Shrug, 1.2f, -440).Feels(Feeling.Worried).OnFace(Pic("round glasses", 0, 0, 0), -.29f, .66f))),
            ("Snail", Page(Place.Garden, Friend("snail", -160, size: 3, y: -400), Pic("☎️", 560, -190, 460))),
            ("Zarir", Page(Place.Theatre, Friend("zarir", 120, Pose.Hold, 1.25f, -440), AsOne(new[] { -24f, 0, 24 }.Select(turn => Pic("🃏", -170 - turn * 5, 60 - MathF.Abs(turn) * 1.5f, 330).Floating().Turned(-turn))))),
            ("Mouse", Page(Place.Kitchen, Friend("mouse", -120, Pose.Phone, 1.9f, -440), Pic("🧀", 460, -170, 400))),
            ("Owl", Page(new Backdrop(Place.Forest, Mood.Night), Friend("owl", 0, Pose.Phone, 1.25f, -440), Pic("🌕", 560, 230, 260))),
            ("Grandma", Page(Place.Market, Friend("grandma", -130, Pose.Phone, 1.25f, -440), Table(480, -440, 700, 230), Pic("🍑", 330, -50, 320).Floating(), Pic("🥭", 640, -50, 320).Floating())),
            ("Penguin", Page(Place.Snow, Friend("🐧", -160, Pose.Phone, 1.7f, -420), Pic("☎️", 330, -220, 400), Pic("🐟", 720, -180, 330))),
            ("Fox", Street([.. SideBySide(3, 470).Select((x, i) => Pic(i % 2 == 0 ? "🚌" : "🚙", x + 235, -160, 420)), Pic("🚕", 0, -190, 680), Pic("🦊", 30, -40, 190)])),
            ("Bear", Page(Place.Garden, Flat("door", 300, -60, 420, 760, "#C08552", 30), Friend("bear", -160, Pose.Knock, 1.25f, -440).FacingRight())),
            ("Panda", Page(Place.Restaurant, Friend("panda", 0, Pose.Eat, 1.25f, -440, "🍜"))),
        ];
        var screens = callers.ToDictionary(c => c.Name, c => Later(Photo(c.Page, 0, 0, World.Width)));
        return WithCounter(
            On(Place.LivingRoom,
                Scene(part,
                    Later(Panel("tablet", 240, 25, 1400, 740, "#2E3445", Flat("glass", 0, 0, 1350, 690, "#CDEBFF", 40))),
                    Later("people",
                        Group("",
                            240, 25, 0, 0,
                            InRows(10, 5, width + 20, height + 18).Select((at, i) => Panel(
                                people[i].Name, at.X, at.Y, width, height, Color.White,
                                RightMark(width, height).With(new ComesAlive { Does = screens[people[i].Name], Stays = false }),
                                Pic(Role.Of(people[i].Who).Head, 0, 34, 210),
                                Text(people[i].Name, 50, 0, -120, width - 20, weight: 800),
                                WrongSign(170)).Calls(part.OnPhotoClick)))),
                    Group("scenery", 0, 0, 0, 0, screens.Values),
                    Later("point",
                        Group("",
                            0, 0, 110, 110,
                            new Shape { Color = "#FFFFFF90", Radius = 55, Border = 8, BorderColor = Color.Yellow, Touchable = false })))),
            part, Grows.Cake);
    }
}
