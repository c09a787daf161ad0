using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox is the postman, and the wind has his letters.</summary>
public sealed partial class C4_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Fox is the postman", "📮");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Street,
        Place.Meadow,
        Place.Market,
        Place.Garden,
        Place.Street,
        Place.Hills,
        Place.Street,
    ];

    public override string[] Hosts => ["fox", "fox", "pip", "fox", "snail", "fox", "fox", "fox"];

    public override Word[] Words =>
    [
        new("letter", "✉️", "This letter is for you.", "It's white, and you can read it. What is it?"),
        new("parcel", "📦", "What is in the parcel?", "It's big and brown, and there's a present in it. What is it?"),
        new("postbox", "📮", "I put my letter in the postbox.", "Where do you put a letter?"),
        new("street", "🏘️", "There are lots of houses in our street.", "Where are all the houses?"),
        new("postman", "fox postman", "Fox is the postman.", "Who brings the letters?"),
    ];

    public override Phrase[] Phrases => [("This is for number twenty-three.", "blackboard 23"), "How many letters are there?"];

    public override Phrase[] Tale => ["Fox is the postman today.", "The wind blows his letters down the street, and all the neighbours run after them."];

    // Blown away, one after the other.
    static Node[] Flying(int count, float from, float y) =>
        [.. Enumerable.Range(0, count).Select(i => Pic("✉️", from + i * 150, y + i * 67 % 260, 190).Turned(i * 50).Moves(from + 260 + i * 170, y + 60 + i * 67 % 260, .1f * i, 3).Turns(i * 50 + 220, .1f * i, 3))];

    public Node V1() => PictureForEachLine.Story(
    [
        ("fox", "Good morning! I'm the postman today.", View(new(Place.Street), 1.2f, 0, 60,
            Pic("📮", -560, -130, 620),
            Friend("fox", 230, Pose.Wave, 1.75f, -640, wears: "peaked-cap"))),
        ("fox", "I have letters and parcels for everybody!", Page(Place.Street,
            AsOne(
                Pic("✉️", 390, 130, 260).Turned(14),
                Pic("📦", 190, 150, 330),
                Pic("🎁", 540, 130, 230),
                Pic("📦", 200, 380, 190).Turned(-6),
                Pic("wooden-cart", 270, -210, 820)).Moves(-80, 0, .2f, 2),
            // He walks between the shafts.
            Friend("fox", -300, Pose.Run, 1.2f, -420, wears: "peaked-cap").Feels(Feeling.Effort).Moves(-380, -420, .2f, 2))),
    ],
    [
        ("fox scared", "Number twenty-three. This letter is for … Oh no! The wind!", Page(Place.Street,
        [
            Front(23, 690, 540),
            Pic("blowing-cloud", -690, 190, 520).Moves(-600, 190, .1f, 1.5f),
            Friend("fox", 60, Pose.Catch, 1.2f, -420, "✉️", "peaked-cap"),
            .. Flying(5, -420, 60),
        ])),
    ],
    [
        ("fox", "Stop! Come back, letters!", Page(Place.Hills,
        [
            Friend("fox", -560, Pose.Run, 1.25f, -420, wears: "peaked-cap").Moves(-230, -420, .1f, 3),
            .. Flying(5, 40, -60),
        ])),
        ("rabbit", "Run! We can help you, Fox!", View(new(Place.Hills), 1.2f, 0, 60,
            Friend("mouse", -700, Pose.Run, .9f, -330).Moves(-560, -330, .1f, 3),
            Friend("bear", -260, Pose.Run, 1.1f, -360).Moves(-120, -360, .1f, 3),
            Friend("rabbit", 300, Pose.Run, 1.7f, -520).Moves(430, -520, .1f, 3))),
    ],
    [
        ("bear", "I have one! It's on my nose.", View(new(Place.Park), 1.3f, 0, 60,
            Friend("bear", 0, Pose.Toes, 1.9f, -820).FacingRight().OnFace(Pic("✉️", 0, 0, 0).Turned(-8), .16f, .56f))),
        ("mouse effort", "I have two! They are so big!", Page(Place.Park,
            Pic("✉️", -330, -60, 640).Turned(8).Bobs(0, 40, .3f),
            Pic("✉️", 330, -60, 640).Turned(-8).Bobs(0, 40, .6f),
            Friend("mouse", 0, Pose.Cheer, 1.35f, -430))),
    ],
    [
        ("fox", "Thank you! Now I have all the letters. One, two, three … ten!", Page(Place.Meadow,
        [
            Friend("fox", -690, Pose.Count, 1.15f, -400, wears: "peaked-cap"),
            // The wind can't have them any more.
            Scenic.Cord("#A9744D", 10, [new(-430, 300), new(250, 270), new(960, 300)]),
            Scenic.Cord("#A9744D", 10, [new(-430, 40), new(250, 10), new(960, 40)]),
            .. InRows(10, 5, 270, 260, 250, 60).Select((at, i) => AsOne(Pic("✉️", at.X, at.Y, 250), Plate(i + 1, at.X, at.Y - 100, 62)).Comes(.1f + i * .15f)),
        ])),
        ("snail worried", "Is there a letter for me?", View(new(Place.Meadow), 1.4f, 0, 80,
            Friend("fox", -640, Pose.Shrug, 1, -330, wears: "peaked-cap"),
            Friend("snail", 230, size: 3.1f, y: -480))),
    ],
    [
        ("fox", "Yes, Snail! And it's the biggest one.", Page(Place.Garden,
            Pic("✉️", -150, 130, 900).Bobs(0, 30, .5f),
            Friend("fox", -150, Pose.Climb, 1, -520, wears: "peaked-cap").AtIt(),
            Friend("snail", 640, size: 1.8f, y: -420))),
        ("snail", "It says: happy birthday! And it's a nice roof, too.", Page(new Backdrop(Place.Garden, Mood.Rain),
            Friend("snail", -60, size: 3, y: -470),
            Pic("✉️", -250, 275, 520).Turned(-6).Trembles(.4f),
            Friend("🐞", 640, Pose.Stand, .8f, -430))),
    ]);

    // Who lives behind the five doors, and what comes for them.
    public Node V2()
    {
        (int Number, string Name, Sprite Post, Node Opens)[] houses =
        [
            (23, "letter", "✉️", AtDoor(23, "bear", Pose.Cheer)),
            (32, "parcel", "📦", AtDoor(32, "rabbit", Pose.Clap)),
            (13, "card", "💌", AtDoor(13, "mouse", Pose.Shout)),
            (30, "newspaper", "📰", AtDoor(30, "grandpa", Pose.Wave)),
            (50, "present", "🎁", AtDoor(50, "panda", Pose.Dance, wears: "🥳")),
        ];
        const float wide = 300, up = .86f;
        float[] xs = [.. SideBySide(5, wide).Select(x => 210 + x)];
        var fox = Friend("fox", -845, Pose.Point, .74f, -420, wears: "peaked-cap");
        var part = new C4_L04_V2
        {
            isTutorial = true,
            introEndNum = 2,
            henry = fox,
            initPos = Group("home", -845, -420, 0, 0),
            t_targets = [.. xs.Take(3).Select(x => Group("stop", x - 150, -420, 0, 0))],
            problems =
            [
                Ask("This is number twenty-three."), Ask("And this is number thirty-two."), Ask("Who lives at number thirteen? Nobody is at home."),
                Ask("The parcel is for number thirty-two.", "parcel,32"),
                Ask("The letter is for number twenty-three.", "letter,23"),
                Ask("The newspaper is for number thirty. Three, zero!", "newspaper,30"),
                Ask("The card is for number thirteen. One, three!", "card,13"), Ask("And the present is for number fifty!", "present,50"),
            ],
        };
        part.dragItems = [.. houses.Select(h => new Card { _identifier = h.Name })];
        part.dragItemList = [.. houses.Select(h => Taker(h.Name, h.Post, 195, WrongSign(130)))];
        PlacesFor(part, [.. houses.Zip(xs, (h, x) =>
        {
            // Everybody holds it before the tummy.
            var opens = Later(AsOne(h.Opens).At(0, 60).Sized(up));
            var hands = Group("hands", 0, -185, 170, 170, new Occupied { Full = opens });
            var place = Group($"{h.Number}", x, -60, 260, 420, new Shape { Color = Color.Clear }, opens, hands);
            return place;
        })]);
        // A tower of post beside him: what is asked for first lies on top.
        (int House, float X, float Y)[] tower = [(4, -640, -322), (2, -650, -157), (3, -632, -10), (0, -648, 140), (1, -636, 300)];
        return On(Place.Street, Scene(part,
        [
            .. houses.Zip(xs, (h, x) => Front(h.Number, x / up, wide / up)).Select(front => Group("house", 0, 0, 0, 0, front).Sized(up)),
            Group("places", 0, 0, 0, 0, part.slotItemList),
            part.initPos,
            .. part.t_targets,
            Group("post", 0, 0, 0, 0, tower.Select(at => Group($"home of {houses[at.House].Name}", at.X, at.Y, 195, 195, part.dragItemList[at.House]))),
            fox,
        ]));
    }

    static Node Reads(string who, float x, float size, Sprite? post = null) => Friend(who, x, Pose.Hold, size, -400, post ?? "✉️");

    // A letter for each place in the world. Whoever gets it comes out.
    public Node V3()
    {
        const float foot = -400;
        (int Number, string Line, Node Letter, Node Page)[] post =
        [
            (20, "This letter is for number twenty.", Pic("✉️", 0, 0, 270), Page(Place.Meadow,
                Home(12, "🏠", -160, 40, 500),
                Home(20, "🏠", 330, 0, 620, Reads("panda", 330, .95f), Pic("💛", 600, -60, 170).Moves(640, 120, .3f, 2)),
                Home(22, "🏠", 790, 40, 460))),
            (12, "Number twelve has a letter from the sea.", AsOne(Pic("✉️", 0, 0, 270), Pic("🐚", 60, -40, 130), Pic("💧", -80, -90, 90)), Page(Place.Beach,
                Home(21, "⛵", -130, 60, 480),
                Home(12, "lighthouse", 330, 60, 760, Reads("zarir", 430, .9f, "🐚"), Pic("💦", 640, -120, 230).Comes(.4f), Pic("🐟", 650, -20, 150).Moves(740, -370, .4f, .9f)),
                Home(20, "⛺", 790, -90, 420))),
            (32, "A very long letter for thirty-two!", AsOne(Scenic.Box(0, 0, 560, 120, 10, Color.White, "#E3EAF3"), Pic("✉️", 230, 0, 190)), Page(Place.Mountains,
                Home(23, "mountain-hut", -80, 20, 540),
                Home(32, "mountain-hut", 560, 20, 700, 
                    Friend("rabbit", 560, Pose.Hold, .95f, foot),
                    // Down to the ground, and on over the grass.
                    Scenic.Box(125, -338, 1090, 62, 12, "#FFFFFF", "#DCE6F2"),
                    Scenic.Box(560, -248, 220, 190, 12, "#FFFFFF", "#EDF2FA"),
                    AsOne(Enumerable.Range(0, 5).Select(i => Scenic.Box(560, -180 - i * 36, 160, 9, 4, "#8FA6C8", "#8FA6C8")))))),
            (13, "This one smells of cheese. It's for thirteen!", AsOne(Pic("✉️", 0, 0, 270), Pic("🧀", 50, 20, 150)), Page(Place.Garden,
                Home(30, "⛺", -80, -60, 480),
                Home(13, "boot house", 500, 30, 780, Reads("mouse", 330, 1.15f, "🧀")))),
            (23, "Wake up, number twenty-three!", AsOne(Pic("✉️", 0, 0, 270), Pic("⏰", 60, 20, 140)), Page(new Backdrop(Place.Mountains, Mood.Snow),
                Home(32, "igloo", -90, -60, 520),
                Home(23, "cave", 530, 0, 800, Friend("bear", 560, Pose.WakeUp, 1, foot), Pic("⏰", 230, -290, 270).Trembles(.2f).Trembles(1.2f)))),
            (14, "We are in the next street. Hello, fourteen!", AsOne(Pic("✉️", 0, 0, 270), Pic("💛", 50, 10, 110)), Page(new Backdrop(Place.Street, Mood.Evening),
                Home(40, "post-office", -170, 30, 500),
                Home(14, "🏠", 330, 0, 620, Reads("mei", 330, 1), Pic("💛", 560, -60, 150).Moves(590, 130, .3f, 2)),
                Home(41, "library", 800, 30, 470))),
            (50, "Five, zero! Here you are, number fifty.", AsOne(Pic("✉️", 0, 0, 270), Pic("👑", 50, 10, 130)), Page(new Backdrop(Place.Hills, Mood.Evening),
                Home(15, "windmill", -100, 60, 560),
                Home(50, "🏰", 500, 60, 820, Friend("grandma", 500, Pose.Hold, 1, foot, "✉️", "king's crown")))),
            (44, "Two fours! This is for number forty-four.", AsOne(Pic("✉️", 0, 0, 270), Pic("❄️", 50, 10, 130)), Page(new Backdrop(Place.Snow, Mood.Evening),
                Home(14, "igloo", -170, -20, 460),
                Home(44, "igloo", 330, -60, 620, Friend("🐧", 330, Pose.Hold, 1.1f, foot, "✉️"), Pic("❄️", 560, 40, 130).Moves(600, -330, .2f, 2)),
                Home(40, "igloo", 800, -20, 440))),
            (15, "It's for fifteen, not for fifty!", AsOne(Pic("✉️", 0, 0, 270), Pic("🌙", 50, 10, 130)), Page(new Backdrop(Place.Forest, Mood.Night),
                Home(50, "scenery/oak", -130, 60, 640),
                Home(15, "scenery/oak", 520, 60, 800, Scenic.Box(520, -52, 330, 36, 18, "#9A6A43", "#6F4A2E"), Friend("owl", 520, Pose.Hold, .72f, -40, "✉️").Floating()))),
            (41, "And the last one is for forty-one.", AsOne(Pic("✉️", 0, 0, 270), Pic("🥚", 50, 10, 130)), Page(new Backdrop(Place.Farm, Mood.Evening),
                Home(14, "scenery/cottage", -100, 30, 560),
                Home(41, "scenery/barn", 500, 40, 760, Reads("pip", 500, 1.2f), Pic("🐣", 220, -320, 220).Comes(.5f)))),
        ];
        var part = new C4_L04_V3 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        part.dragItems = [new Card { _identifier = "letter" }];
        part.dragItemList = [Group("letter", 0, 0, 270, 230, new Shape { Color = Color.Clear }, WithEachQuestion(post.Select(p => p.Letter)), WrongSign(150))];
        part.problems = [.. post.Select(p => Ask(p.Line, $"letter,{p.Number}"))];
        PlacesFor(part, [.. post.SelectMany(p => p.Page.Children.Where(home => home.Child("right") is not null))]);
        part.sc_1 = WithEachQuestion(post[..5].Select(p => p.Page)).Fill();
        part.sc_2 = Later(WithEachQuestion([.. post[..5].Select(_ => AsOne()), .. post[5..].Select(p => p.Page)]).Fill());
        return Scene(part, part.sc_1, part.sc_2, Friend("fox", -770, Pose.Point, .95f, foot, wears: "peaked-cap"), Group("home of letter", -480, -90, 270, 230, part.dragItemList[0]));
    }

    // Thirty letters lie in a cabinet, five upon five, and each knows its number.
    public Node V4()
    {
        (string Who, string Line, string Answer)[] lines =
        [
            ("fox", "Five, ten, fifteen, twenty, twenty-five, thirty letters!", "5,10,15,20,25,30"),
            ("rabbit", "I can count in tens: ten, twenty, thirty!", "10,20,30"),
            ("fox", "How many letters are there? Count in fives!", "5,10,15,20,25,30"),
            ("rabbit", "And now count in tens!", "10,20,30"),
        ];
        // Four stand behind the fifth, on which one reads how many there are so far.
        Node[] letters = [.. Enumerable.Range(1, 30).Select(n =>
        {
            var (bundle, i) = ((n - 1) / 5, (n - 1) % 5);
            var (middle, isLast) = (new Vector2(200 + (bundle % 3 - 1) * 470, bundle < 3 ? 215 : -165), i == 4);
            var (x, y, wide) = isLast ? (middle.X, middle.Y - 40, 350f) : (middle.X - 171 + i * 114, middle.Y + 112, 112f);
            Node Letter(Color paper, Color dark) => AsOne(
                Scenic.Box(0, 0, wide, wide * .6f, 16, paper, dark),
                Scenic.Stroke(FormattableString.Invariant($"M {-wide * .45f} {-wide * .24f} L 0 {wide * .08f} L {wide * .45f} {-wide * .24f}"), 7, dark.Darker(.1f)),
                isLast ? Text($"{n}", 150, 0, -16, wide, 200, Color.Red, weight: 800) : null);
            Node waits = Letter("#FFFFFF", "#DCE6F2"), counted = Later(Letter("#FFE98A", "#FFC23C").Bobs(0, 50, 0, .2f));
            return Group($"{n}", x, y, wide, wide * .6f,
                new Shape { Color = Color.Clear },
                Later(Group("right", 0, 0, wide, wide * .6f, new Sparkling(), new ComesAlive { Waits = waits, Does = counted, Stays = false })),
                waits,
                counted,
                WrongSign(110));
        })];
        var part = new C4_L04_V4 { introNum = 2, numTrans = letters, problems = [.. lines.Select(l => l.Who.Asks(l.Line, l.Answer))] };
        Tell(part, [.. lines.Select(l => (l.Who, l.Line))]);
        return On(Place.Market, Scene(part,
        [
            .. lines.Select((l, i) => Group("page", 0, 0,
                World.Width, World.Height,
                Friend(l.Who, -760, Pose.Point, 1.15f, -400, wears: l.Who == "fox" ? "peaked-cap" : null))).Select((page, i) => i > 0 ? Later(page) : page),
            Scenic.Plank(200, 50, 1480, 40),
            Scenic.Plank(200, -330, 1480, 40),
            Group("letters", 0, 0, World.Width, World.Height, letters),
        ]));
    }

    public Node V5() => Dialogue(
        ("snail shouts size 1.5", "Hello, Fox! Is there a letter for me?", "📦 at 1400 -25 size 1.8 goes, fox at 720"),
        ("fox effort pulls at 📦 at 150", "No, but there is a parcel!", "📦 comes at 640 -25"),
        ("snail surprised", "It's as big as my house! Who is it from?", "fox stands at 150"),
        ("fox kneels", "From your grandma. She lives in the next street."),
        ("snail happy", "Please open it! What's inside?", "fox claps"),
        ("fox surprised cheers at 250", "A hat! But it's too big for your head.", "📦 goes, red hat at 680 -80 size 1.6"),
        ("snail proud at 90", "It's for my house! Now I'm writing a thank-you letter.",
            "red hat at 50 105 size .75, thank-you letter at -398 -165 size 1.6, ✏️ at -150 -40 size .6, fox kneels at 620"),
        ("fox tired sitontheground", "Put it in the postbox. … Snail?",
            "📮 at -760 -200 size .8, thank-you letter goes, ✏️ goes, 🌙 at -330 360 size .4, snail content at -160, red hat at -200 105"))
        .From(8, new(Place.Garden, Mood.Night));

    // The words fall into the postbox.
    public Node V6()
    {
        var scene = TapAndSee(Words, Then.FallsIn);
        scene["box"]["📦"].Get<Picture>()!.Sprite = "📮";
        var fox = scene.Children.First(piece => piece.Get<Actor>() is not null);
        // What each word means comes into the street. The houses stand behind all the others.
        foreach (var piece in new[]
        {
            ComesWithAnswer.Of(4, new Confetti(), AsOne(SideBySide(4, 480).Select((x, i) => Pic(i % 2 == 0 ? "🏠" : "🏡", x, 60, 620).Comes(.1f + i * .2f)))),
            ComesWithAnswer.Of(0, Friend("bear", -430, Pose.Cheer, .6f, -330), Pic("📦", -250, -240, 210).Bobs(0, 60, .2f)),
            ComesWithAnswer.Of(1, new Instead { of = fox }, Friend("fox", 1200, Pose.RideABike, .7f, -330, wears: "peaked-cap").Moves(770, -330, .1f, 1.2f)),
            ComesWithAnswer.Of(2, Pic("✉️", 195, -60, 170).Moves(195, -230, .1f, .5f).Leaves(.8f), Friend("🐥", 350, Pose.Cheer, .55f, -340).Comes(.7f)),
            ComesWithAnswer.Of(3, Friend("rabbit", 10, Pose.Read, .5f, -340, "✉️")),
        })
            scene.Add(piece).Lowered = true;
        return scene;
    }

    public Node V7()
    {
        var game = BalloonGame.Play<C4_L04_V7_enemy, C4_L04_V7_bullet>(new C4_L04_V7(), Place.Hills, "fox", "✉️", "⚽");
        game["player"].Get<Actor>()!.Wears = "peaked-cap";
        return game;
    }

    // Only the doors are near between which Fox has to choose. Whoever gets a letter steps out.
    public Node V8()
    {
        (int Number, Node Opens)[][] streets =
        [
            [
                (12, AtDoor(12, "panda", Pose.Cheer)), (20, InTheBath(20, "mum", Pose.Shout)), (13, AtDoor(13, "mouse", Pose.Wave)), (30, AtDoor(30, "rabbit", Pose.Clap)),
                (21, AtDoor(21, "grandma", Pose.Sing)), (31, AtDoor(31, "zarir", Pose.Hold, "🃏")), (45, InTheBath(45, "jun", Pose.Cheer)), (50, AtDoor(50, "owl", Pose.Sing)),
            ],
            [
                (14, AtDoor(14, "mei", Pose.Wave)), (40, AtDoor(40, "bear", Pose.Promise)), (15, AtDoor(15, "pip", Pose.Cheer)), (41, AtDoor(41, "dad", Pose.Drink)),
                (22, AtDoor(22, "🐱", Pose.Wave)), (24, AtDoor(24, "🐷", Pose.WakeUp, wears: "nightcap")), (42, AtDoor(42, "🐸", Pose.WakeUp, wears: "nightcap")), (33, AtDoor(33, "🐱", Pose.Wave)),
            ],
        ];
        (int One, int Other, string Line)[] post =
        [
            (12, 30, "I have letters for numbers twelve and thirty."),
            (21, 50, "Twenty-one and fifty are singing. Listen!"),
            (13, 31, "Thirteen and thirty-one! Look twice."),
            (20, 45, "Twenty and forty-five are in the bath. Knock, knock!"),
            (30, 13, "More letters for numbers thirty and thirteen!"),
            (14, 41, "A new street! Good evening, fourteen and forty-one!"),
            (40, 15, "Forty and fifteen have letters from Grandma."),
            (22, 33, "Twenty-two and thirty-three are twins."),
            (24, 42, "Twenty-four and forty-two are in bed. I'm tired, too."),
            (14, 40, "The last two letters are for fourteen and forty."),
        ];
        var part = new C4_L04_V8 { rightClip = "fx:right", postman = Friend("fox", -830, Pose.Point, .9f, -420, wears: "peaked-cap") };
        static Node Street((int Number, Node Opens)[] houses) => Group("street", 0, 0, 0, 0, [new NearHouses(), .. houses.Select(h =>
            Group($"{h.Number}", 0, 0, 400, 760, new Shape { Color = Color.Clear }, Later(Group("right", 0, 0, 400, 760, new Sparkling())), Front(h.Number, 0, 424), Pic("🔔", 150, 60, 70).Floating().Wobbles(14, .3f), Later("light", h.Opens), WrongSign(220)))]);
        (part.obj_1, part.obj_2) = (Street(streets[0]), Later(Street(streets[1])));
        part.cardTransList = [.. part.obj_1.Children, .. part.obj_2.Children];
        part.cards = [.. streets.SelectMany(s => s).Select(h => new Card { _identifier = $"{h.Number}" })];
        part.problems = [.. post.Select(p => Ask(p.Line, $"{p.One},{p.Other}"))];
        var quiz = On(Place.Street, Scene(part,
        [
            part.obj_1,
            part.obj_2,
            // His bag gets empty.
            .. Enumerable.Range(0, 11).Select(i => Named("bag", AsOne(
            [
                .. Enumerable.Range(0, 10 - i).Select(letter => Pic("✉️", -890 + letter * 37 % 80, -360 + letter * 15, 110).Turned(letter * 37 % 50 - 25)),
                Pic("🧺", -850, -425, 200),
            ])).With(i)),
            part.postman,
        ]));
        return WithCounter(quiz, part,
            Page(new Backdrop(Place.Street, Mood.Night),
            [
                .. new[] { (22, -720), (14, -240), (12, 240), (33, 720) }.Select(house => Front(house.Item1, house.Item2, 480)),
                AsOne(AtDoor(22, "🐱", Pose.Wave)).At(-720, 0),
                AsOne(AtDoor(14, "mei", Pose.Wave)).At(-240, 0),
                AsOne(AtDoor(12, "panda", Pose.Hush)).At(240, 0),
                AsOne(AtDoor(33, "🐱", Pose.Wave)).At(720, 0),
                Friend("fox", 0, Pose.SitOnTheGround, .85f, -370, wears: "peaked-cap").Feels(Feeling.Asleep),
                Pic("💤", 120, 110, 130).Comes(.4f),
            ]))
            .Ends("fox tired", "Everybody has a letter. Good night, street!");
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("hair of foam", 256, () => Group("", 0, 0, 256, 256,
            Scenic.Oval(-62, -20, 120, 100, Color.White, "#C9E2F5"),
            Scenic.Oval(62, -20, 120, 100, Color.White, "#C9E2F5"),
            Scenic.Oval(0, 14, 150, 130, Color.White, "#C9E2F5")));
        Coats.Dye("red hat", "🎩", new(1.9f, .34f, .36f), .22f);
        // Snail wrote it with his trail, and it leads to him.
        Sprite.Paint("thank-you letter", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 6 130 Q 6 112 24 112 H 440 Q 458 112 458 130 V 404 Q 458 422 440 422 H 24 Q 6 422 6 404 Z", "#FFFFFF", "#EDF2FA");
            string[] trail =
            [
                .. Written("Thank", 232, 236, .88f),
                .. Written("you", 192, 346, .88f),
                "M 352 272 V 322 M 352 346 V 350 Q 356 404 430 400 T 512 404",
            ];
            foreach (var (color, thick) in new (Color, float)[] { ("#6C88B0", 23), ("#A9C0DC", 15), ("#FFFFFF", 4) })
                foreach (var stroke in trail) Drawn.Line(canvas, stroke, color, thick);
            ((Sprite)"✨").Paint(canvas, new(372, 120, 446, 194));
        });
    }

    static IEnumerable<string> Written(string text, float x, float y, float size) => Lessons.Letters.Strokes(text)
        .Select(stroke => $"M {string.Join(" L ", stroke.Select(p => FormattableString.Invariant($"{x + p.X * size} {y - p.Y * size}")))}");
}
