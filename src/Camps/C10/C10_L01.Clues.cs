namespace Kestova.Camps;

// The detective reads his notebook, lines up six suspects, and looks round a museum. All clues lead to his own nose.
public sealed partial class C10_L01
{
    // Nothing is behind it, so that every line on it is seen.
    static Node Pane() => AsOne(
        Scenic.Box(260, 60, 800, 760, 30, "#C98E5C", "#A9704A"), Scenic.Box(260, 60, 710, 670, 14, "#E9F7FF", "#C4E5F8"),
        Scenic.Cut("M -300 60 L -120 -300 L -40 -300 L -240 110 Z", 2, "#FFFFFF90").At(260, 60));

    static Node Crumbed(Node fox) => fox.OnFace(Pic("few-crumbs", 0, 0, 0), .2f, .24f);

    public Node V4()
    {
        Node asleep = Friend("🐈", -620, Pose.Sleep, 1.3f, -160),
            awake = AsOne(Friend("🐈", -420, Pose.Laugh, 1.1f, -160), Pic("🌷", -440, 270, 210).Turned(20)),
            swan = Friend("🦢", -230, Pose.Stand, 1.5f, -430).OnFace(Pic("few-crumbs", 0, 0, 0), .26f, .4f),
            sorry = Friend("🦢", -230, Pose.Bow, 1.5f, -430);
        (Node Picture, (string Word, string Said)[] Answers)[] cases =
        [
            (View(new(Place.LivingRoom), 1.25f, -60, 60,
                    Furniture("sofa", -620, -250, 1.25f),
                    asleep, Later(awake),
                    Pill("earth", -70, -330, 420, 90, "#6B4632"),
                    Flat("pot", -180, -270, 190, 120, "#D9703F", 24).Turned(30),
                    Flat("pot", 30, -290, 150, 110, "#D9703F", 24).Turned(-40),
                    Pic("🌷", -80, -170, 280).Turned(60),
                    Pic("🐾", -330, -330, 170),
                    Pic("🐾", -560, -310, 160),
                    Pic("🐾", -790, -290, 150)),
                [
                    ("broken", "It was one pot. Now it's six pieces."),
                    ("footprints", "Four small feet were here."),
                    ("cat", "She has a tulip on her head!"),
                ]),
            (View(new(Place.Garden), 1.2f, 0, 60,
                    Table(-650, -430, 560, 260, "#FF9F9F"),
                    Pill("plate", -650, -150, 400, 90, Color.White, Pill("inside", 0, 0, 320, 60, "#C9DAF2")),
                    Crumbs(-690, -125, 190),
                    swan, Later(sorry),
                    Pic("white feather", -740, 60, 270),
                    Pic("white feather", -560, -350, 270).Turned(-60)),
                [
                    ("missing", "Only the plate is still here."),
                    ("feathers", "They're soft, and they're a good clue."),
                    ("swan", "She says sorry. Honk!"),
                ]),
        ];
        // The third word fits into neither picture.
        string[] wrong = ["hot", "socks", "cow"];
        string[][] words = [.. wrong.Select((third, i) => new[] { cases[1].Answers[i].Word, third, cases[0].Answers[i].Word })];
        string[][] told =
        [
            ["The flowerpot is [broken].", "The cake is [missing]."],
            ["Black [footprints] go to the sofa.", "I can see white [feathers]."],
            ["It was the [cat]!", "Somebody ate it: the [swan]!"],
        ];
        var part = new C10_L01_V4
        {
            happened = Spoken("What happened? Do you know?"),
            problems = [.. cases.SelectMany(c => c.Answers).Select(a => Ask("", a.Word))],
            cards = [.. words.SelectMany(w => w).Select(word =>
            {
                var said = cases.SelectMany(c => c.Answers).FirstOrDefault(a => a.Word == word).Said;
                return new Card
                {
                    _identifier = word,
                    _description = word,
                    _rightdescription = said,
                    _rightaudio = said is null ? null : Spoken(said),
                };
            })],
            cardTransList = [.. words.SelectMany(row => row.Select(WordCard))],
        };
        part.cardTransList.First(card => card.Name == "cat")["right"].Add(new ComesAlive { Waits = asleep, Does = awake });
        part.cardTransList.First(card => card.Name == "swan")["right"].Add(new ComesAlive { Waits = swan, Does = sorry });
        return On(Place.LivingRoom, Scene(part,
            Group("pictures", 0, 0, 0, 0, cases.Select((c, i) => i == 0 ? c.Picture : Later(c.Picture))),
            Group("txt", 0, 0, 0, 0, told.Select((both, i) => Group("line", 545, 330 - i * 126, 800, 114, [new Shape { Color = "#FFFDF5", Radius = 30, Shadow = 6, Touchable = false }, .. both.Select(SentenceScenes.Line)]))),
            Group("btn", 0, 0, 0, 0, words.Select((_, i) => Group("cards", 0, 0, 0, 0, part.cardTransList[(i * 3)..(i * 3 + 3)])))));

        static Node WordCard(string word, int i)
        {
            var card = CardNode(word, 560, 118, 545, -70 - i * 134);
            card["face"]["text"].Get<Label>()!.FontSize = 66;
            return card;
        }
    }

    // Six clues lie on the table. For each of them three suspects stand before a wall that shows how tall they are.
    public Node V5()
    {
        const float floor = -330, size = .93f;
        (Sprite Clue, string Found, string Name, string Says, Func<float, Node> Waits, Func<float, Node[]> Does)[] cases =
        [
            ("🪶", "This feather was in the pond.", "duck", "Quack! I lost it in my bath.",
                x => AsOne(Suspect("duck", x), Pic("💦", x + 150, floor + 50, 130)), x => [Suspect("duck", x, Pose.Cheer), Pic("🛁", x, floor + 130, 460).Floating(), Pic("🫧", x + 170, 130, 200).Comes(.3f)]),
            ("🌰", "Somebody dropped a nut from a tree.", "squirrel", "That's my breakfast!",
                x => AsOne(Suspect("🐿️", x), Pic("🍂", x - 190, floor + 40, 130)), x => [Friend("🐿️", x, Pose.Hold, size, floor, holds: "🌰").Feels(Feeling.Yummy)]),
            ("🦴", "Somebody dug a hole for this bone.", "dog", "Woof! That was a secret hole.",
                x => AsOne(Suspect("🐶", x), Scenic.Oval(x + 150, floor + 10, 190, 60, "#8A5A3C", "#6B4632")), x => [Suspect("🐶", x, Pose.Dig)]),
            ("🍌", "It's half eaten.", "monkey", "I heard music, and I had to dance.",
                x => AsOne(Suspect("🐵", x), Pic("🎵", x + 190, 130, 130)), x => [Suspect("🐵", x, Pose.Dance), Pic("🎶", x + 190, 200, 200).Comes(.2f)]),
            ("🧶", "It rolled all over the house.", "cat", "I didn't do it. It ran away!",
                x => AsOne(Suspect("🐱", x), Scenic.Cord("#3D8BFF", 9, new(x + 60, floor + 150), new(x + 150, floor + 60), new(x + 90, floor + 20), new(x + 220, floor + 12))), x => [Suspect("🐱", x, Pose.Shrug), Pic("🧶", x + 120, floor + 70, 200).Moves(x + 190, floor + 70, .1f, .9f).Turns(-300, .1f, .9f)]),
            ("🍯", "The pot is empty, and the spoon is clean.", "bear", "I always wash up.",
                x => Suspect("bear", x).OnFace(Scenic.Oval(0, 0, 60, 40, "#FFC93C", "#E89A1E"), .42f, .15f), x => [Friend("bear", x, Pose.Hold, size, floor, holds: "🍯").Feels(Feeling.Proud), Pic("🫧", x - 200, 130, 170).Comes(.2f), Pic("🫧", x + 200, 20, 170).Comes(.5f)]),
        ];
        var part = new C10_L01_V5
        {
            problems = [.. cases.Select((_, i) => Ask("", $"{i + 6}"))],
            cards =
            [
                .. cases.Select((c, i) => new Card { _identifier = $"{i}", _sprite = c.Clue, _description = c.Found, _audio = Spoken(c.Found) }),
                .. cases.Select((c, i) => new Card
                {
                    _identifier = $"{i + 6}",
                    _description = $"It was the {c.Name}!",
                    _audio = Spoken($"It was the {c.Name}!"),
                    _rightdescription = c.Says,
                    _rightaudio = Spoken(c.Says, c.Name switch { "squirrel" => "🐿️", "monkey" => "🐵", "dog" => "🐶", "cat" => "🐱", _ => c.Name }),
                }),
            ],
        };
        Node[] clues = [.. cases.Zip(InRows(6, 3, 480, 330, 0, -45), (c, at) => CardNode(c.Name + "'s", 440, 300, at.X, at.Y).With(Later("mask", AsOne())))];
        Node[] owners = [.. cases.Select(c => Playing(c.Name, 0, -60, 460, 560, c.Waits(0), c.Does(0)))];
        part.cardTransList = [.. clues, .. owners];
        var wall = AsOne(
        [
            Scenic.Box(0, 130, 2000, 900, 0, "#D9E8F5", "#B9D2E8"),
            .. Enumerable.Range(0, 5).Select(i => Flat("mark", 0, -150 + i * 120, 2000, 8, "#8FB0CF", 0)),
            Scenic.Box(0, -430, 2000, 260, 0, "#F0C58F", "#D9A06B"),
        ]);
        // The clues must be the first children, but the wall lies behind them.
        wall.Lowered = true;
        return On(Place.Street, Scene(part,
        [
            // Where it was found.
            .. cases.Zip([Place.River, Place.Forest, Place.Garden, Place.Party, Place.LivingRoom, Place.Kitchen], (c, at) => new[]
            {
                Later(View(new(at), 1.2f, 0, 60)),
                // Under the detective's glass.
                Later(AsOne(Pic(Glass, 42, 330, 420).Floating(), Pic(c.Clue, 0, 378, 200).Floating())),
            }).SelectMany(both => both),
            wall,
            Group("btn", 0, 0, 0, 0,
                Group("clues", 0, 0, 0, 0, clues),
                Group("owners", 0, 0, 0, 0, [.. owners, Named("mask", AsOne())]),
                Named("hint", Says("Whose is it?", 0, 395, 620))),
        ]));

        static Node Suspect(string who, float x, Pose pose = Pose.Stand) => Friend(who, x, pose, size, floor);
    }

    /// <summary>Fox with a mooncake, in a frame. His mouth is the piece that lacks.</summary>
    static Node Puzzle(float x, float y, bool solved) => AsOne(
        Scenic.Box(x, y, 760, 760, 24, "#C98E5C", "#A9704A"),
        Scenic.Box(x, y, 690, 690, 8, "#BFE6FF", "#8CC8F0"),
        Pic(Doing("fox", Pose.Hold, Cake), x, y, 660).Floating(),
        Flat("cut", x, y, 8, 690, "#FFFFFF90", 0),
        Flat("cut", x, y, 690, 8, "#FFFFFF90", 0),
        solved ? null : Flat("gap", x + 172, y - 172, 340, 340, "#5B4636", 0));

    // Somebody was in the museum last night.
    public Node V6()
    {
        Node dry = Friend("pip", -560, Pose.Point, 1.15f).FacingRight(), looks = Detective("pip", -560, Pose.Stand, 1.15f);
        return AskOnPages(Place.Museum, "pip",
            new("Who looks for clues all day?", "detective", Page(Place.Museum,
                Spot("cook", -560, -60, 380, 600, Friend("👨🏻‍🍳", -560, Pose.Hold, .85f, holds: "🍳")),
                Spot("dancer", 0, -60, 380, 600, Friend("rabbit", 0, Pose.Dance, 1.05f)),
                Spot("detective", 560, -60, 420, 620, Detective("fox", 560, Pose.Hold, 1.15f, Glass),
                    Crumbed(Detective("fox", 560, Pose.Hold, 1.15f, Glass)).Feels(Feeling.Proud),
                    Pic("🐜", 260, -350, 130).Moves(420, -350, .2f, 1.5f))),
                "But he never looks at his own nose!"),
            new("A wet foot made this on the floor.", "footprint", View(new(Place.Museum, Mood.Night), 1.5f, 0, 200,
                dry,
                Spot("feather", 20, -230, 300, 300, Pic("white feather", 20, -230, 290)),
                Spot("footprint", 520, -200, 460, 400, AsOne(Pill("water", 520, -260, 460, 190, "#9BD3F5"), Pic(Paw, 520, -240, 330)),
                    Pill("water", 520, -260, 460, 190, "#9BD3F5"),
                    Friend("bear", 520, Pose.Shrug, 1.2f, -290).Wears(Clothes.Bathing).Feels(Feeling.Shy),
                    Pic("💦", 760, 120, 220).Comes(.2f))),
                "Bear! The museum has no bath!"),
            new("Somebody's thumb made this on the glass.", "fingerprint", Page(Place.Museum,
                Spot("crumb", -610, -250, 300, 240, Crumbs(-610, -250, 336)),
                Spot("fingerprint", 260, 90, 820, 700,
                    AsOne(Pane(), Pic("thumbprint", 260, 70, 430).Floating()),
                    Pane(),
                    Pic(Glass, 325, -10, 800).Floating().Comes(.2f),
                    Pic("thumbprint", 260, 70, 400).Floating())),
                "It smells of mooncake. Mmm!"),
            new("A biscuit always leaves this behind.", "crumb", View(new(Place.Museum), 1.7f, -200, 200,
                Spot("ribbon", -480, -280, 330, 330, Pic("🎀", -480, -290, 330)),
                Spot("feather", 0, -270, 300, 330, Pic("white feather", 0, -270, 320)),
                Spot("crumb", 500, -210, 440, 330, Crumbs(500, -230, 450),
                    Friend("🐜", 300, Pose.Stand, .9f, -345).Moves(480, -345, .5f, 1.2f),
                    Crumbs(500, -170, 330).Moves(680, -100, .5f, 1.2f))),
                "Stop, ant! That's our clue!"),
            new("Four plates of mooncakes. Where is a cake missing?", "missing", Page(new Backdrop(Place.Museum, Mood.Evening),
                Tray(-690, 4), Tray(230, 4), Tray(690, 4),
                Spot("missing", -230, -60, 430, 560, Tray(-230, 3),
                    Tray(-230, 2),
                    Crumbed(Friend("fox", 230, Pose.Hold, 1.15f, -420, holds: Cake).Meant()).Feels(Feeling.Surprised))),
                "Fox! Now two are missing!"),
            new("It's soft and white. Which clue did the swan leave?", "clue", View(new(Place.Museum, Mood.Night), 1.3f, 260, 60,
                Spot("bone", -600, -210, 360, 300, Pic("🦴", -600, -220, 350)),
                Spot("button", 560, -220, 330, 300, Pic("🎩", 560, -220, 320)),
                Spot("clue", -20, -190, 400, 420, Pic("white feather", -20, -180, 420),
                    Friend("🦢", 60, Pose.Cheer, 1.3f),
                    Pic("white feather", -280, 200, 260).Turned(30).Comes(.3f).Moves(-330, -290, .6f, 1.4f))),
                "A good detective never tickles a swan."),
            new("Mei has the last piece. What can she solve?", "solve", Page(Place.Museum,
                Friend("mei", -640, Pose.Hold, 1.15f, holds: "🧩"),
                Spot("vase", -230, -170, 300, 400, Pic("🏺", -230, -190, 370)),
                Spot("solve", 390, 60, 760, 760, Puzzle(390, 60, false), Puzzle(390, 60, true), Pic("✨", 720, 350, 200).Comes(.3f))),
                "She solved it! And who is that? Fox!"));

        // So many mooncakes on a plinth.
        static Node Tray(float x, int cakes) => AsOne(
        [
            Scenic.Box(x, -240, 330, 250, 16, "#F2F5FA", "#C9D3E3"),
            Pill("plate", x, -100, 400, 80, "#9FC4EE"),
            .. new Vector2[] { new(-85, -30), new(85, -30), new(-85, 75), new(85, 75) }.Take(cakes).Select(at => Pic(Cake, x + at.X, at.Y, 165).Floating()),
        ]);
    }
}
