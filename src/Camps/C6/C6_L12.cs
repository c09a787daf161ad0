using static Kestova.Camps.Houses;
using static Kestova.Camps.Ways;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody tells Mouse the way to the station, and each tells another one. She stands before it all the time.</summary>
public sealed class C6_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Excuse me, where is the bank?", "🗺️");

    public override Place[] Places => [Place.Hills, Place.Street, Place.Classroom, Place.Street, Place.Park, Place.Street, Place.Forest, Place.Hills];

    public override string[] Hosts => ["mouse", "owl", "panda", "owl", "pip", "mei", "snail", "mouse"];

    public override Word[] Words =>
    [
        new("crossing", "crossing"),
        new("opposite", Opposite),
        new("far", Far),
        new("lost", Lost),
    ];

    public override Phrase[] Phrases => ["Go straight ahead and turn left.", "It's on the right."];

    public override Phrase[] Tale => ["Mouse asks the way to the station.",  ("Everybody points a different way, and the station is just behind her.", "far")];

    const string Officer = "👮🏻‍♀️", Driver = "👨🏻‍✈️";

    // Seen from above, with a lawn around each house and a path to its door.
    static Node[] Land(float street, params IEnumerable<(float X, float Y)> houses) =>
    [
        Flat("meadow", 0, 0, 1960, 1120, "#9ADB7E", 0),
        .. houses.SelectMany(at => new[]
        {
            Flat("path", (at.X + street) / 2, at.Y - 84, Math.Abs(at.X - street), 46, "#F3E3C2", 10), Flat("lawn", at.X, at.Y, 320, 236, "#C6F0AE", 50),
        }),
    ];

    // She walks up the street, from question to question.
    public Node V1()
    {
        const float middle = 60;
        const float left = middle - 430, right = middle + 430;
        float[] rows = [-190, 70, 330];
        (int Row, bool IsLeft)[] way = [(0, true), (0, true), (0, true), (1, false), (1, false), (2, false), (2, true)];
        return Named("map", new C6_L12_V1().Around(
            [
                .. Land(middle, rows.SelectMany(y => new[] { (left, y), (right, y) })), FromAbove(middle, 0, 190, 1080),
                Flat("crossing", middle, 205, 190, 60, Color.White.Fade(.75f), 6),
                .. new[]
                {
                    (-810f, 90f), (-690, 190), (-790, -230), (840, 70), (800, -260), (820, 320),
                }.Select((at, i) => Pic(i % 2 == 0 ? "🌳" : "🌲", at.Item1, at.Item2, 190)),
                Pic("pond", -700, -60, 230),
                Pic("🌷", 760, 190, 90),
                Pic("🌻", 700, -80, 90),
                Group("who", 0, 0, 0, 0,
                [
                    new TurnsWithQuestions(),
                    .. way.Select((w, i) => Later(Friend("mouse", middle, i == 0 ? Pose.Hold : Pose.Stand, w.Row == 0 ? .9f : .7f, w.Row * 195 - 330,
                        i == 0 ? "🗺️" : null))),
                ]),
            ],
            [
                ("shop", Shop, left, rows[0], 250), ("bank", Bank, left, rows[1], 250), ("cinema", Cinema, left, rows[2], 250),
                ("post office", PostOffice, right, rows[0], 250), ("park", "place Park", right, rows[1], 230), ("hospital", Hospital, right, rows[2], 250),
                ("station", "station", middle, 400, 250),
            ],
            ("Mouse stands at the bottom. Go straight ahead to the end!", "station"), ("The first house on the left smells of bread.", "shop"),
            ("What is opposite the shop?", "post office"),
            ("Go on! It's on the right, between two houses, and it's green.", "park"), ("Look across the street from the park.", "bank"),
            ("It's the last one on the right.", "hospital"), ("Mouse has no time for films today. What does she walk past?", "cinema")))
            .Replies("Mouse buys a small roll.", "Coins, but no cheese.", "A giant cat looks down from the roof.", "Mouse waves to the postman.",
                "Quack! A duck says hello.", "No, thank you. Mouse feels fine.", "That's where the trains are.")
            .Collects(
                ("shop", Big("🥖", left - 130, rows[0] - 50, 130)), ("bank", Big("🪙", left - 130, rows[1] - 50, 120)),
                ("cinema", Big("🐱", left, rows[2] + 120, 150)), ("post office", Big("✉️", right + 140, rows[0] + 20, 120)),
                ("park", Big("🦆", right + 70, rows[1] - 60, 120)), ("hospital", Big("❤️", right + 130, rows[2] + 30, 110)),
                ("station", Pic("🚂", 1100, 440, 190).Moves(middle + 190, 440, 0, 1.2f)));
    }

    static Node Ahead() => Cut("M -110 30 L 110 30 L 380 560 L -380 560 Z", 0, "#8D97AB");

    // What Mouse sees, so that her left is the child's left. She stands beside it.
    public Node V2()
    {
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("\"Go straight ahead and turn left!\" Mouse is at the corner now.", "left",
                Page(Place.Hills,
                    Ahead(),
                    Flat("corner", 0, -70, 1960, 200, "#8D97AB", 0),
                    House(Shop, -560, 420, 30),
                    House(Bank, 560, 420, 30))),
            ("The bridge is right in front of her. Over the river!", "straight ahead",
                Page(Place.Hills,
                    Flat("river", 0, -60, 1960, 260, "#5FB4F5", 0),
                    Flat("road", 0, 110, 330, 90, "#8D97AB", 0),
                    Flat("bridge", 0, -180, 420, 560, "#C08552", 10),
                    Group("planks", 0, -180, 0, 0, SideBySide(7, 80).Select(y => Flat("plank", 0, y, 420, 10, "#8A5A3C", 4))),
                    Flat("rail", -230, -160, 40, 600, "#8A5A3C", 16),
                    Flat("rail", 230, -160, 40, 600, "#8A5A3C", 16))),
            ("Walk on the sunny side!", "right",
                Page(Place.Hills,
                    Pic("☀️", 640, 260, 360),
                    Flat("shade", -480, 0, 1000, 1080, "#2F3F6B55", 0),
                    Ahead(),
                    Pic("🌳", -560, -60, 460),
                    Pic("🌻", 560, -240, 330))),
            ("Oh! This road ends at a wall.", "turn round",
                Page(Place.Hills, [Ahead(), .. InRows(18, 6, 300, 230, 0, 30).Select(at => Pic("🧱", at.X, at.Y, 330))])),
            ("\"It's on the right,\" says the baker. There is flour on his finger.", "right",
                Page(Place.Shop, Friend("👨🏻‍🍳", -100, Pose.Point, 1.35f, -420).FacingRight(), Pic("🥖", 640, -100, 420))),
            ("It's five to three! Turn to the arm with the watch.", "left",
                Page(Place.Street,
                    Flat("arm", -470, -480, 250, 520, "#F7C8A8", 60),
                    Flat("arm", 470, -480, 250, 520, "#F7C8A8", 60),
                    Pic("🤚🏻", -480, -40, 560),
                    Pic("✋🏻", 480, -40, 560),
                    Pic("⌚", -470, -360, 330))),
            ("Don't turn! Follow your whiskers to the big red door.", "straight ahead",
                Page(Place.Hills,
                    Ahead(),
                    Panel("house", 0, 130, 900, 640, "#FFE9C9"),
                    Panel("door", 0, 30, 320, 440, Color.Red, Pill("handle", 100, -20, 40, 40, Color.Yellow)))),
            ("She is at the zoo, and the lion smiles. Wrong way!", "turn round", Page(Place.Zoo, Friend("🦁", 0, Pose.Wave, 1.5f, -500).Feels(Feeling.Happy))),
        ];
        Node[] mouse =
        [
            Friend("mouse", 0, Pose.Hold, 1.5f, holds: "🗺️"),
            Friend("mouse", 0, Pose.PointUp, 1.5f),
            Friend("mouse", 0, Pose.Run, 1.5f).FacingRight().Feels(Feeling.Happy),
            Friend("mouse", 0, Pose.Shoulders, 1.5f).Feels(Feeling.Surprised),
            Friend("mouse", 0, Pose.Listen, 1.5f).FacingRight(),
            Friend("mouse", 0, Pose.Hold, 1.5f, holds: "⌚").Feels(Feeling.Worried),
            Friend("mouse", 0, Pose.Run, 1.5f).FacingRight(),
            Friend("mouse", 0, Pose.Ears, 1.5f).Feels(Feeling.Scared),
        ];
        (string Name, Sprite Picture)[] ways = [("left", "⬅️"), ("straight ahead", "⬆️"), ("right", "➡️"), ("turn round", "↩️")];
        var part = new C6_L12_V2
        {
            cards = [.. ways.Select(w => new Card { _identifier = w.Name, _sprite = w.Picture })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
        };
        part.cardTransList = [.. ways.Select((w, i) =>
        {
            var card = CardNode(w.Name, 310, 232, 195 + (i - 1.5f) * 340, -232);
            card["face"]["Image"].Fill(36).At(0, 26);
            return card.With(Text(w.Name, 40, 0, -82, 300, weight: 800));
        })];
        var waits = Group("mouse", -730, 0, 0, 0, [new TurnsWithQuestions(), .. mouse.Select(Later)]);
        // She goes where the answer sends her.
        static Node Runs() => Friend("mouse", -730, Pose.Run, 1.5f);
        Node[] goes =
        [
            Runs().Walks(-1300, .2f), Runs().FacingRight().Moves(195, 60, .1f, 1.3f).Grows(.25f, .1f, 1.3f), Runs().FacingRight().Walks(1300, .1f),
            Friend("mouse", -730, Pose.Stand, 1.5f).FacingRight().Looks(-8).Turns(360, .1f, .8f).Does(Pose.Run, .9f).Walks(-1300, 1),
        ];
        foreach (var (way, mice) in ways.Zip(goes)) part.Changes(way.Name, new() { Waits = waits, Does = Later(mice), Stays = false });
        return On(Place.Street,
            Scene(part,
            [
                waits,
                Panel("frame", 195, 215, 1110, 637, Color.White),
                Group("seen", 195, 215, 1080, 607, [new TurnsWithQuestions(), .. asked.Select(a => Later(Photo(a.Seen, 0, 0, 1080)))]),
                .. part.cardTransList,
                .. goes,
            ]));
    }

    public Node V3()
    {
        (string Name, Sprite Picture, string Asked)[] cards =
        [
            ("bank", Bank, "A hundred coins, and all of them sleep."), ("post office", PostOffice, "My letter begins its trip here."),
            ("cinema", Cinema, "It's dark, and a lion sings."), ("hospital", Hospital, "The doctor says, \"Open your mouth!\""),
            ("station", "station", "Ding-dong, the train is here!"), ("bus stop", "🚏", "The number five isn't here yet. We wait."),
            ("crossing", "crossing", "White stripes, and all the cars wait."), ("opposite", Opposite, "You live in this house, I live in that house, and we wave."),
            ("near", Ways.Near, "The tree scratches the window. So close!"), ("far", Far, "I can only see a tiny dot."),
            ("lost", Lost, "My map is upside down. Where am I?"), ("left", "⬅️", "Your heart is on this side."),
        ];
        int[] order = [6, 0, 4, 8, 9, 7, 10, 2, 11, 3, 1, 5];
        (string Name, string Asked)[] words =
        [
            ("lost", "Who needs a friend and a new map?"), ("crossing", "Wait, look, walk!"), ("far", "The moon is very …"),
            ("near", "Your nose is very … to your mouth."), ("opposite", "Where is my neighbour's window?"), ("left", "Not right, but …"),
        ];
        int[] places = [3, 0, 4, 1, 5, 2];
        Sprite PictureOf(string name) => cards.First(c => c.Name == name).Picture;
        // Words of a second stage have names of their own, since both stages have the same ones.
        Node[] pictures = [.. InRows(12, 6, 305, 375, 0, 57).Select((at, i) => Turning(cards[i].Name, at, 280, 250, isWord: false))];
        Node[] written = [.. InRows(6, 3, 560, 330, 0, 60).Select((at, i) => Turning(words[places[i]].Name, at, 520, 300, isWord: true))];
        Node[] examples = [.. new[] { "bank", "far", "lost" }.Select(name => Group(name, 0, 0, 0, 0,
            Panel("card", -300, 60, 480, 520, Color.White, Pic(PictureOf(name), 0, 0, 400)),
            Later("right",
                AsOne(
                    Pic("➡️", 30, 60, 130), Panel("word", 380, 60, 480, 520, Color.Yellow, new Springy(), Text(name, 120, 0, 0, 460, weight: 800))))))];
        var part = new C6_L12_V3
        {
            tutor =
            [
                "Look at these cards. Here is a bank.", "Tap it, and it turns into its word!", "This one is far away. Now it says \"far\".",
                "And this mouse? She is lost.",
            ],
            tutorTrans = Later(Group("examples", 0, 0, 0, 0, [new TurnsWithMarks(), .. examples])),
            firstquiz = Later(Group("pictures", 0, 0, 0, 0, [Carpet(), .. pictures])),
            secondquiz = Later(Group("words", 0, 0, 0, 0, [Carpet(), .. written])),
            cards =
            [
                .. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture }),
                .. places.Select(i => new Card { _identifier = $"{words[i].Name}?" }),
            ],
            cardTransList = [.. pictures, .. written],
            problems = [.. order.Select(i => Ask(cards[i].Asked, cards[i].Name)), .. words.Select(w => Ask(w.Asked, $"{w.Name}?"))],
        };
        part.tutorAudio = Spoken(part.tutor);
        return On(Place.Classroom, Scene(part, part.tutorTrans, part.firstquiz, part.secondquiz));

        // A town to play with lies on the floor.
        static Node Carpet() => Group("carpet", 0, 0, 0, 0,
            Flat("edge", 0, 50, 1900, 750, "#FFFBF0", 60), Flat("meadow", 0, 50, 1864, 714, "#A5E08A", 46),
            Flat("road", 0, 57, 1864, 96, "#8D97AB", 0), Group("lines", 0, 57, 0, 0, SideBySide(14, 134).Select(x => Flat("line", x, 0, 70, 10, Color.White, 5))),
            Pic("🚗", 860, 78, 120).Moves(-860, 78, 1, 14));

        // What is found gets a sign with its word; of a sign only the word is there at first.
        Node Turning(string name, Vector2 at, float width, float height, bool isWord)
        {
            var letters = Math.Min(isWord ? 100 : 56, width * 1.6f / Longest(name));
            var word = Named("letter",
                Panel("", 0, isWord ? 0 : -90, width, isWord ? height : 84, Color.Yellow, new Springy(), Text(name, letters, 0, 0, width - 20, weight: 800)));
            if (!isWord) word.Hide();
            return Group(isWord ? $"{name}?" : name, at.X, at.Y, width, height,
                new Shape { Color = Color.Clear }, Later("right", Group("", 0, 0, width, height, new Sparkling())),
                isWord ? Group("face", 0, 0, 0, 0) : Group("face", 0, 10, 0, 0, Pic(PictureOf(name), 0, 0, 250)),
                word, isWord ? Later("normal", Pic(PictureOf(name), 0, 0, 300, new Springy())) : null, WrongSign(160));
        }

        static int Longest(string text) => text.Split(' ').Max(part => part.Length);
    }

    public Node V4()
    {
        const string wall = "station";
        static Node Wall(float x = 0) => Flat("wall", x, 60, 1300, 830, "#D99A6C", 20).With(SideBySide(5, 240).SelectMany(at => new[]
        {
            Flat("stone", at, 200, 200, 70, "#C98558", 12), Flat("stone", at + 60, 60, 200, 70, "#C98558", 12),
            Flat("stone", at, -80, 200, 70, "#C98558", 12),
        }));
        return By(new C6_L12_V4(), () => Story(
            ([("mouse", "Excuse me, where is the station? My train goes at three!")],
                Page(Place.Street, Wall(), Friend("mouse", -420, Pose.Hold, 1.7f, holds: "🧳").Feels(Feeling.Worried), Friend("fox", 620, Pose.Eat, holds: "🍦"))),
            ([("fox", "Easy! Go straight ahead and turn left.")],
                Page(Place.Street,
                    Friend("fox", 160, Pose.Point, 1.2f, holds: "🍦").Looks(-8),
                    Friend("mouse", 640, Pose.Think, 1.6f),
                    Pic("⬅️", -560, 160, 260).Comes(1.2f))),
            ([("panda", "No, no! It's on the right, next to the noodles.")],
                Page(Place.Street,
                    Friend("panda", -160, Pose.Point, 1.15f).FacingRight(),
                    Friend("mouse", -640, Pose.Think, 1.6f),
                    Pic("➡️", 420, 160, 260).Comes(1),
                    Pic("🍜", 700, -200, 260).Comes(1.8f))),
            ([("bear", "I think it's up there.")],
                Page(Place.Street,
                    Friend("bear", -200, Pose.PointUp, 1.1f),
                    Pic(Bird, 300, 330, 170).Moves(700, 420, .3f, 3),
                    Friend("mouse", 420, Pose.PointUp, 1.5f).Feels(Feeling.Surprised))),
            ([("mouse", "Thank you! Thank you! Thank you!")],
                Page(Place.Street,
                    Friend("mouse", 0, Pose.Run, 1.3f).Moves(-640, Ground, 0, .8f).Moves(640, Ground, 1, 1.2f).Moves(-745, -40, 2.4f, 1).Does(Pose.Climb, 2.6f),
                    Friend("fox", -300, Pose.Wave, .85f),
                    Friend("panda", 30, Pose.Wave, .85f),
                    Friend("bear", 360, Pose.Wave, .85f))),
            ([("owl", "It's not far. I sleep on its roof.")],
                Page(Place.Street,
                    House(wall, -260, 760),
                    Friend("owl", -260, Pose.Sit, .56f, 190).Feels(Feeling.Tired),
                    Pic("💤", -60, 420, 120),
                    Friend("mouse", 560, Pose.PointUp, 1.6f))),
            ([("mouse", "I'm lost! Everybody is pointing to a different place.")],
                Page(Place.Street,
                    Friend("fox", -760, Pose.Point, .95f),
                    Friend("panda", -430, Pose.PointUp, .9f),
                    Friend("mouse", 0, Pose.SitOnTheGround, 1.7f).Feels(Feeling.Cries),
                    Friend("bear", 430, Pose.Point, .9f).FacingRight(),
                    Friend("pip", 760, Pose.PointUp))),
            ([("snail", "Mouse … turn …"), ("mouse", "Turn left? Turn right?")],
                Page(Place.Street,
                    Wall(200),
                    Friend("snail", -620, size: 1.7f).Walks(-520, .3f),
                    Friend("mouse", 200, Pose.Stand, 1.7f).Looks(-8, 0, at: 2).Looks(8, 0, at: 3.4f).Feels(Feeling.Worried))),
            ([("snail", "… round!")],
                Page(Place.Street,
                    House(wall, 250, 900),
                    Friend("snail", -620, size: 1.7f),
                    Friend("mouse", -200, Pose.Clap, 1.6f).FacingRight().Feels(Feeling.Surprised))),
            ([("mouse", "It's opposite my nose! But it's five past three.")],
                Page(Place.Street, House(wall, 330, 900), Clock(3, 5, -740, 230, 330), Friend("mouse", -330, Pose.Jump, 1.5f).FacingRight())),
            ([(Driver, "Excuse me! I'm lost. Is this the station?")],
                Page(Place.Street,
                    House(wall, 560, 700),
                    Pic("🚂", -1300, -130, 620).Moves(-420, -130, .2f, 2),
                    Friend(Driver, -1230, Pose.Wave, .5f, 60).Moves(-350, 60, .2f, 2),
                    Friend("mouse", 240, Pose.Stand, 1.5f).Feels(Feeling.Surprised))),
            ([("mouse", "Yes, it is. Go straight ahead and stop!")],
                Page(Place.Station,
                    new Confetti(),
                    Pic("🚂", -300, -100, 620).Moves(60, -100, .4f, 2),
                    Friend("mouse", 640, Pose.Point, 1.7f).Feels(Feeling.Proud),
                    Friend("snail", -760, size: 1.3f)))));
    }

    const string Bird = "🐦";

    public Node V5() => SteppedTale.Then(new Intro_C6_L11(),
        Named("quiz", new CardQuizPart().LooksFor(Place.Mountains,
            [Pic("pond", 230, -150, 280), Pic("🚕", 480, -240, 190), Pic("🚗", 868, -240, 190)],
            [
                Playing("far", 560, 130, 260, 220, Pic("🏠", 560, 90, 80),
                    Pic("🏠", 560, 90, 80), Pic("🚂", 960, 150, 130).Moves(660, 100, 0, 1.6f).Grows(.5f, 0, 1.6f)),
                Playing("opposite", -555, 30, 760, 320, AsOne(Pic("🏠", -780, 20, 320), Pic("🏡", -330, 20, 320)),
                    Pic("🏠", -780, 20, 320), Pic("🏡", -330, 20, 320),
                    Friend("bear", -650, Pose.Wave, .48f, -140).FacingRight(), Friend("panda", -460, Pose.Wave, .48f, -140)),
                Playing("near", 30, -60, 220, 350, Friend("pip", 30, Pose.Stand, .75f, -230),
                    Friend("pip", 30, Pose.Jump, .75f, -230).Moves(260, -170, .1f, .7f).Does(Pose.Cheer, 1), Pic("💦", 260, 0, 180).Comes(.9f)),
                Playing("crossing", 680, -190, 230, 280, Pic("crossing", 680, -190, 230),
                    Pic("crossing", 680, -190, 230), Friend("grandma", 640, Pose.Walk, .5f, -290).Moves(645, -130, 0, 1.8f),
                    Friend("jun", 730, Pose.Walk, .5f, -290).Moves(725, -130, 0, 1.8f)),
                Playing("lost", -420, -230, 230, 200, Pic("🐥", -420, -240, 170),
                    Pic("🐥", -420, -240, 170).Bobs(0, 50, .9f).Bobs(0, 50, 1.4f), Pic("🦆", -1050, -200, 270).Moves(-620, -200, 0, .9f)),
            ],
            ("Quack! Where is my mum?", "lost"), ("Only a train can take me there in one day.", "far"), ("One jump, and you are there.", "near"),
            ("Cars on the left, cars on the right! Where do we walk?", "crossing"), ("I open my window and look into his kitchen.", "opposite"))
            .Answering("pip", ("lost", "You aren't lost now!"), ("far", "It's far away."), ("near", "Splash! It's very near."), ("crossing", "At the crossing!"),
                ("opposite", "They live opposite."))),
        ("grandma", "Hold my hand at the crossing.",
            Page(Place.Street,
                Pic("🚕", -700, -170, 400),
                Pic("🚗", 720, -170, 400),
                Pic("crossing", 30, -190, 640),
                Friend("grandma", -120, Pose.Stand, 1.05f).Walks(-40, 1),
                Friend("jun", 110, Pose.Wave).Walks(190, 1))),
        ("pip", "Bear lives opposite Panda. They wave every night.",
            Page(new Backdrop(Place.Hills, Mood.Night),
            [
                .. Road(Mood.Night),
                House("🏠", -560, 760),
                House("🏡", 560, 760),
                Friend("bear", -300, Pose.Wave, .75f).FacingRight(),
                Friend("panda", 300, Pose.Wave, .75f),
            ])),
        ("pip", "The bench is near the pond. My feet are wet!",
            Page(Place.Meadow,
                Pic("bench", -330, -120, 560),
                Pic("pond", 280, -180, 640),
                Friend("pip", 200, Pose.Shoulders, 1.1f, -270).Feels(Feeling.Surprised),
                Pic("💧", 60, 40, 90),
                Pic("💧", 350, 0, 90))),
        ("mei", "Grandma lives far away, over the mountains.",
            Page(Place.Mountains, Friend("mei", -480, Pose.UseATelescope, 1.1f).FacingRight(), Pic("🏠", 560, 60, 110), Pic("👵🏻", 640, 40, 70))),
        ("owl", "The little duck is lost. It's following a cat.",
            Page(Place.Park, Pic("🐈", -200, -210, 420).Moves(420, -210, .4f, 4), Pic("🐥", -560, -270, 190).Moves(60, -270, .4f, 4), Pic("🦆", -820, -180, 260))));

    public Node V6() => By(new C6_L12_V6_New(),
        () => FillTheGaps(
            ("A police officer helps the friends.",
                Page(Place.Street, Friend(Officer, -100, Pose.Stand, 1.15f), Friend("mouse", 420, Pose.Stand, 1.4f), Friend("pip", 720, Pose.Wave))),
            "Her whistle blows some words away! Put them back.",
            ("You're [lost]? I can help you.",
                Page(Place.Street,
                    Named("Arm", Friend(Officer, -260, Pose.Stand, 1.15f)),
                    Later("Arm1", Friend(Officer, -260, Pose.PointUp, 1.15f)),
                    Friend("mouse", 400, Pose.Hold, 1.6f, holds: "map upside down").Feels(Feeling.Worried))),
            ("Go straight ahead and turn right at the [crossing].",
                Page(Place.Street, Friend(Officer, -480, Pose.Point, 1.15f).FacingRight(), Big("crossing", 330, -90, 560))),
            ("Sorry, my arm is tired! Turn [left].",
                Page(Place.Street, Friend(Officer, 160, Pose.Shoulders, 1.15f).Feels(Feeling.Tired), Big("⬅️", -480, 30, 360))),
            ("The bank isn't [far], only ten steps.",
                Page(Place.Street,
                    [House(Bank, 520, 760), Friend(Officer, -640, Pose.Point, 1.05f).FacingRight(), Friend("fox", -330, Pose.Run).Walks(220, .4f)])),
            ("It's [opposite] the cake shop.",
                Page(Place.Hills, [.. Road(), House(Bank, -560, 640), House(Shop, 560, 640), Pic("🍰", 560, 250, 200), Friend(Officer, 0, Pose.Cheer, .95f)]))));

    // Snail goes on a bit with each sentence.
    public Node V7()
    {
        (string Name, Sprite Picture)[] places =
        [
            ("bridge", Bridge), ("tree", "🌳"), ("fountain", "⛲"), ("clock", "clock 6:00"), ("gate", "gate"), ("river", River), ("barn", "barn"),
            ("bench", "bench"), ("shop", Shop), ("house", "🏠"), ("pond", "pond"), ("crossing", PictureOf("crossing")),
        ];
        (string Line, string Answer)[] way =
        [
            ("In one hour Snail crawls past a tree and a bench.", "tree,bench"), ("She hears water under her, and she is dry.", "river,bridge"),
            ("At the crossing she looks left, right, and left again. A clock strikes six.", "crossing,clock"),
            ("Opposite the shop there is a fountain. She drinks.", "shop,fountain"),
            ("She turns right at the barn, and a duck carries her over the pond.", "barn,pond"),
            ("She goes through the gate, and there is her little house.", "gate,house"),
        ];
        Vector2 start = new(-1070, -130);
        // Three hills, one before the other.
        float[] hills = [150, -85, -320];
        static float Slope(float x) => -400 * (1 - MathF.Sqrt(1 - x * x / (1700 * 1700)));
        Vector2 Stands(int i)
        {
            var x = (i % 4 - 1.5f) * 450 + (i / 4 == 1 ? 70 : -40);
            return new(x, hills[i / 4] + Slope(x));
        }
        Vector2 At(int question) => Stands(Array.FindIndex(places, p => p.Name == way[question].Answer.Split(',')[0]));
        static Node Snail(Vector2 from, Vector2 to) => Friend("snail", from.X + 210, size: .75f, y: from.Y - 30).Moves(to.X + 210, to.Y - 30, .2f, 1.5f);
        var part = new C6_L12_V7 { rightClip = Spoken("Yes! Snail waves with one horn.") };
        part.cards = [.. places.Select(p => new Card { _identifier = p.Name })];
        part.cardTransList = [.. places.Select((p, i) =>
        {
            var (x, y) = (Stands(i).X, Stands(i).Y + 95);
            return Spot(p.Name, x, y, 230, 220, Pic(p.Picture, x, y, 215), Pic(p.Picture, x, y, 215).Wobbles(8, .1f).Wobbles(8, .6f), Big("🌸", x - 90, y - 70, 80));
        })];
        part.problems = [.. way.Select(w => Ask(w.Line, w.Answer))];
        return Scene(part,
        [
            new Backdrop(Place.Forest, Mood.Evening),
            .. hills.Select((top, i) => Oval(0, top - 380, 3400, 800, new[] { "#B5D98A", "#9CCB78", "#83BC68" }[i], "#6FA85A")),
            .. part.cardTransList,
            Group("main", 0, 0, 0, 0, way.Select((_, i) => i == 0 ? Snail(start, start) : Later(Snail(i == 1 ? start : At(i - 2), At(i - 1))))),
        ]);
    }

    // Fresh houses come with every question, and there are four places for them.
    public Node V8()
    {
        const float middle = 70, size = 205;
        (string Name, Sprite Mark, float X, float Y)[] spots =
        [
            ("bench", "bench", middle - 235, -150), ("clock", "clock-tower", middle + 235, -150), ("tree", "🌳", middle - 235, 240),
            ("fountain", "⛲", middle + 235, 240),
        ];
        (string Name, Sprite Picture)[] houses =
        [
            ("bank", Bank), ("cinema", Cinema), ("hospital", Hospital), ("post office", PostOffice), ("shop", Shop), ("station", "station"),
        ];
        var fresh = Group("fresh houses", 0, 0, 0, 0);
        Node House(int i) => Group(houses[i].Name, 698 + i % 2 * 158, 250 - i / 2 * 200, 150, 150,
            new Shape { Color = Color.Clear }, new Node("picture") { With = { new Picture(houses[i].Picture) { Touchable = false } } }.Fill(), WrongSign(120));
        var part = new C6_L12_V8
        {
            DragParentTrans = fresh,
            DragItemTranStore = [.. houses.Select((_, i) => Later(House(i)))],
            dragItemList = [.. houses.Select((_, i) => House(i))],
        };
        part.dragItems = [.. houses.Select(h => new Card { _identifier = h.Name })];
        PlacesFor(part,
        [.. spots.Select(s => Group(s.Name, s.X, s.Y, size, size,
            new Shape { Color = Color.White.Fade(.6f), Radius = 40, Border = 8, BorderColor = Color.White }))]);
        part.problems =
        [
            Ask("The shop is near Mouse, on the left.", "shop,bench"), Ask("The cinema is far away, next to the tree.", "cinema,tree"),
            Ask("Put the bank opposite the bench.", "bank,clock"), Ask("The hospital is far, on the right.", "hospital,fountain"),
            Ask("The station is opposite the fountain.", "station,tree"),
            Ask("Go straight ahead! The post office is at the far end, on the right.", "post office,fountain"),
            Ask("Mouse can read the clock from here. The bank is beside it.", "bank,clock"),
            Ask("A film, please, but near, and somewhere to sit!", "cinema,bench"),
            Ask("The hospital isn't on the right, and it isn't near.", "hospital,tree"),
            Ask("Mouse needs bread. \"It's on the right, very near!\" says Owl.", "shop,clock"),
        ];
        return WithCounter(
            On(Place.Hills,
                Scene(part,
                [
                    Group("scenery", 0, 0, World.Width, World.Height,
                        [.. Land(middle, spots.Select(s => (s.X, s.Y))), FromAbove(middle, 0, 170, 1080)]),
                    .. Built(new(-705, 40), 158, 3).Select((house, i) => Named($"house {i}", house).With(answer: i + 1)),
                    .. spots.Select(s => Pic(s.Mark, s.X + (s.X < middle ? -195 : 195), s.Y - 20, 180)),
                    .. part.slotItemList,
                    Friend("mouse", middle, Pose.Wave, .75f, -340),
                    Panel("shelf", 777, 50, 340, 620, "#FFF6E0"),
                    .. part.DragItemTranStore,
                    .. part.dragItemList,
                    fresh,
                ])),
            part,
            Page(Place.Hills,
            [
                .. Road(),
                .. Built(new(0, -50), 188, 10),
                .. new[] { "fox", "panda", "mouse", "owl", "snail" }.Zip(SideBySide(5, 360), (who, x) => Friend(who, x, Pose.Cheer, .65f, -350).Does(Pose.Wave, 1.5f)),
            ])).Ends("mouse", "What a nice town! And I know the way.");

        // The town that they make, with a house for each answer.
        IEnumerable<Node> Built(Vector2 middle, float step, int columns) =>
            part.problems.Zip(InRows(10, columns, step, step, middle.X, middle.Y), (problem, at) =>
                Big(houses.First(h => problem._answer.StartsWith(h.Name)).Picture, at.X, at.Y, step - 12));
    }
}

/// <summary>Of its node's children the one that is marked shows.</summary>
public sealed class TurnsWithMarks : Component
{
    protected override void OnFrame()
    {
        foreach (var example in Node.Children) example.Opacity = example["right"].Active ? 1 : 0;
    }
}
