using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Six hundred years ago big ships sail to Africa. They come back with a giraffe, who eats hats, sails and the emperor's flowers.</summary>
public sealed partial class C12_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The ship with the giraffe", "⛵");

    public override Place[] Places =>
    [
        Place.ShipDeck,
        Place.ShipDeck,
        Place.Castle,
        Place.ShipDeck,
        Place.Beach,
        Place.Market,
        Place.Room,
        Place.Beach,
        Place.Sea,
    ];

    public override string[] Hosts => ["owl", "jun", "owl", "mouse", "mei", "fox", "jun", "mei", "bear"];

    public override Word[] Words =>
    [
        new("sailor", Sailor),
        new("crew", Crew),
        new("voyage", Voyage),
        new("deck", Deck),
        new("spices", "spices"),
        new("trade", Trade),
        new("emperor", Emperor),
    ];

    public override Phrase[] Phrases => ["Six hundred years ago big ships sailed from China to Africa.", "They came back with a giraffe.", "What did they trade?"];

    public override Phrase[] Tale => ["The crew gets a tall present for the emperor.", ("Nobody knows what giraffes eat, or where to put the neck.", "deck")];

    const string Sailor = "jun in stripes",
    Crew = "five striped friends",
    Voyage = "dotted line over the sea",
    Deck = "ship with a bright floor",
    Neck = "neck in a hole",
    Trade = "bowl for a sack",
    Emperor = "owl on a throne",
        Silk = "silk", Straw = "straw", Lookout = "lookout", Captain = "captain", Cook = "cook", Tall = "giraffe in a scarf";

    static Node InStripes(string who, float x, Pose pose = Pose.Stand, float size = 1, float y = Kit.Ground, Sprite? holds = null) =>
        Friend(who, x, pose, size, y, holds).Dressed(shirt: "#F4F8FF", trousers: "#2F5FA8", front: "t-shirt-striped");

    internal static Node King(float x,
        Pose pose = Pose.Stand, float size = 1.2f,
        float y = Kit.Ground) => Friend("owl", x, pose, size, y, wears: "👑").Dressed(shirt: "#FFC93C", trousers: "#E8A020");

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Sailor, () => [InStripes("jun", 0, Pose.Pull, 1.1f, -290), Pic("🪢", -190, 40, 210)]);
        Sprite.Paint(Crew, 512, () => Group("", 0, 0, 600, 600,
            new[] { "bear", "fox", "mei", "panda", "mouse" }.Select((who, i) => InStripes(who,
                -230 + i * 115, i % 2 == 0 ? Pose.Cheer : Pose.Wave, .62f, i % 2 == 0 ? -130 : -290))));
        Sprite.Paint(Voyage, () =>
        [
            Box(0, 0, 590, 590, 60, "#8FD6F5", "#4FA3E0"),
            Oval(-250, 190, 260, 250, "#8FD468"),
            Oval(250, -210, 260, 270, "#F0C05A"),
            .. Enumerable.Range(0, 9).Select(i => Oval(-170 + i * 42, 110 - i * 30 + 50 * MathF.Sin(i), 26, 26, Color.White)),
            Pic("sailing-ship", 20, 110, 200),
        ]);
        Sprite.Paint(Deck, () =>
        [
            Pic("sailing-ship", 0, 30, 570),
            Box(0, -125, 470, 46, 20, "#FFE27A").Edged(8, "#F2A93B"),
            Pic("✨", 190, -60, 120),
        ]);
        Sprite.Paint(Neck, () =>
        [
            Pic("🦒", 60, -120, 820),
            Box(0, -230, 590, 150, 24, "#C98F5A", "#A56B3D"),
            .. Enumerable.Range(0, 3).Select(i => Box(0, -185 - i * 42, 560, 6, 3, "#8A5630")),
        ]);
        Sprite.Paint(Trade, () =>
        [
            Pic("porcelain-bowl", -150, 150, 240),
            Pic("➡️", 110, 150, 190),
            Pic("⬅️", -110, -150, 190),
            Pic("sack", 160, -150, 260),
        ]);
        Sprite.Paint(Emperor, () => [Pic("throne", 0, 0, 590), King(0, Pose.Sit, .82f, -210)]);
        Sprite.Paint(Silk, () => [Pic("cloth-rolls", 0, 0, 560)]);
        Sprite.Paint(Straw, () => [Pic("open-box", 0, -60, 520), Pic("🌾", -110, 110, 270), Pic("🌾", 90, 120, 280)]);
        Sprite.Paint(Captain, () => [InStripes("bear", 0, Pose.Point, 1.05f, -290), Pic("⚓", 190, -160, 190)]);
        Sprite.Paint(Cook, () => [Friend("panda", 0, Pose.Hold, 1.05f, -290, holds: "🍲", wears: "cooks-hat")]);
        Sprite.Paint(Lookout, () => [InStripes("mouse", 0, Pose.UseATelescope, 1.6f, -280)]);
        Sprite.Paint(Tall, () => [Pic("🦒", 0, 0, 590), Pic("🧣", -55, 25, 190)]);
    }

    static Node OnDeck(params IEnumerable<IPiece?> with) => Page(Place.ShipDeck, with);

    public Node V1() => Story(
        ([("owl", "Six hundred years ago big ships sailed from China to Africa.")],
            Page(Place.Sea,
                Pic("sailing-ship", 340, 150, 600).Moves(420, 150, .3f, 3),
                Pic("sailing-ship", -80, 40, 330).Moves(-20, 40, .3f, 3),
                Friend("owl", -560, Pose.Read, 1.3f))),
        ([("jun effort", "I'm a sailor! All hands on deck!")],
            OnDeck(
                InStripes("jun", -380, Pose.Pull, 1.3f),
                InStripes("fox", 1100, Pose.Run, 1.05f).Walks(160, .2f),
                InStripes("mei", 1350, Pose.Run, 1).Walks(420, .3f),
                InStripes("rabbit", 1600, Pose.Run, 1).Walks(680, .4f))),
        ([("bear", "What are we going to trade?"), ("mei", "Silk and porcelain for spices!")],
            OnDeck(
                InStripes("bear", -380, Pose.Carry, 1.25f, holds: "porcelain-bowl"),
                InStripes("mei", 120, Pose.Point, 1.2f),
                Pic(Silk, 560, -190, 380))),
        ([("🤴🏿", "Welcome! Here's a present for your emperor.")],
            Page(Place.Beach,
                Friend("🤴🏿", -440, Pose.Bow, 1.35f),
                Pic("🦒", 380, 600, 1900),
                InStripes("mouse", 790, Pose.Mouth, 1.2f))),
        ([("fox surprised", "It … doesn't stop.")],
            Page(Place.Beach,
                InStripes("fox", -420, Pose.Stand, 1.25f).Looks(6, 9),
                Pic("🦒", 300, 130, 960))),
        ([("jun", "Where do we put the neck?")],
            OnDeck(
                InStripes("jun", -520, Pose.Hold, 1.25f, holds: "tape-measure"),
                Pic("🦒", 260, 100, 880),
                Pic("🪚", 700, -260, 250).Turned(-20))),
        ([("panda", "What do giraffes eat?"), ("panda surprised", "My hat! And now the sail!")],
            OnDeck(
                Pic("🦒", 320, 130, 860),
                Friend("panda", -300, Pose.Hold, 1.25f, holds: "🍜"),
                Pic("cooks-hat", -300, 400, 200).Moves(190, 400, 1.6f, .8f).Leaves(2.5f))),
        ([("pip happy", "Land ahead!"), ("🦒", "Mmm.")],
            Page(Place.Sea,
                Pic("🏝️", 700, 160, 330),
                Box(-290, -200, 50, 800, 10, "#B97B4B"),
                Box(-290, -30, 400, 170, 30, "#D9A06B", "#A56B3D"),
                InStripes("pip", -290, Pose.UseATelescope, 1.05f, 0),
                Pic("🦒", 180, -130, 900))),
        ([("mouse", "Left! Now right! You're our lighthouse!")],
            Page(new Backdrop(Place.Sea, Mood.Night | Mood.Rain),
                Pic("🦒", 60, -190, 880),
                InStripes("mouse", -165, Pose.Point, .9f, 160),
                Pic("🏮", 45, 270, 150),
                Pic("🌊", -640, -330, 480),
                Pic("🌊", 640, -330, 480))),
        ([("jun happy", "We're back! They came back with a giraffe!")],
            Page(Place.Castle,
                Pic("🦒", 360, 130, 900),
                InStripes("jun", -100, Pose.Cheer, 1.05f),
                InStripes("bear", -430, Pose.Cheer, 1.05f),
                InStripes("mei", -740, Pose.Clap, 1))),
        ([("owl surprised", "What a tall present! Open the gate!")],
            Page(Place.Castle,
                King(-460, Pose.Head, 1.35f),
                Pic("gate", 150, -130, 420),
                Pic("🦒", 560, 110, 880))),
        ([("🦒", "Mmm!"), ("owl laughs", "My flowers! Ha, ha! And there goes my crown!")],
            Page(Place.Castle,
                Pic("🦒", 500, 130, 880),
                Pic("💐", 210, 180, 220).Leaves(1.2f),
                Friend("owl", -380, Pose.Laugh, 1.4f).Dressed(shirt: "#FFC93C", trousers: "#E8A020"),
                Pic("👑", -380, 400, 180).Moves(-120, -300, 1.8f, .8f)))).Speaks("🦒", with: "bear").Speaks("🤴🏿", with: "dad");

    // A sea chart on the wall, with the way there and back.
    static Node Chart(float x, float y) => Group("chart", x, y, 0, 0,
    [
        Box(0, 0, 430, 340, 30, "#8FD6F5", "#4FA3E0").Edged(14, "#B97B4B"),
        Oval(-135, 105, 130, 100, "#8FD468"),
        Oval(135, -95, 130, 120, "#F0C05A"),
        .. Enumerable.Range(0, 7).Select(i => Oval(-95 + i * 32, 55 - i * 20 + 20 * MathF.Sin(i), 15, 15, Color.White)),
    ]);

    public Node V3() => TellAndAsk(
    [
        Taught("spices", "A small sack of spices could cost as much as a horse.", "What did they carry home in sacks?"),
        Taught("trade", "What did they trade? Silk for spices, and jokes for jokes.", "What changes places here?"),
        Taught("crew", "Nearly thirty thousand people were in the crew. Who did the washing-up?", "Who works together on a ship?"),
        Taught("voyage", "Seven times they made this voyage, and nobody had a phone.", "Where's the ship on its dotted line?"),
        Taught("emperor", "The emperor thought that she was an animal from a fairy tale.", "Who got the tallest present?"),
    ], Telling.Photos).ToldOn(
        Page(Place.Market,
            Pic("⚖️", 70, -180, 620),
            Pic("spices", -130, -130, 190),
            Pic("🐴", 270, -110, 190)),
        Page(Place.Market,
            InStripes("bear", -110, Pose.Hold, .85f).Gets("spices", 1.1f),
            Friend("👳🏿‍♂️", 250, Pose.Hold, .85f).Gets(Silk, 1.1f),
            Pic(Silk, -110, -180, 150).Moves(250, -180, .3f, .8f).Leaves(1.1f),
            Pic("spices", 250, -180, 150).Moves(-110, -180, .3f, .8f).Leaves(1.1f)),
        OnDeck(
            [
                .. new[] { "bear", "fox", "mei" }.Select((who, i) => InStripes(who, -190 + i * 170, Pose.Sing, .58f, -130)),
                InStripes("panda", -110, Pose.Wash, .75f).Feels(Feeling.Worried),
                .. Enumerable.Range(0, 7).Select(i => Pic("porcelain-bowl", 220, -310 + i * 52, 170)),
            ]),
        Page(Place.Sea,
            Chart(70, -130).Sized(1.35f),
            Pic("sailing-ship", -90, -40, 210).Moves(80, -130, .2f, 1.4f)),
        Page(Place.Castle,
            King(-130, Pose.Read, .85f),
            Pic("🦒", 220, -110, 520),
            Pic("✨", 130, 90, 110),
            Pic("🌟", 330, 60, 90)));

    public Node V5() => LookFirst.ThenBring(new C12_L20_V5(), Place.Beach,
        [
            ("mei",
                "Our first ship carries treasure.",
                Page(Place.Beach, Friend("mei", -500, Pose.Hold, 1.25f, holds: "📜"), Pic("sailing-ship", 400, 160, 620), Pic("open chest", 160, -230, 300), Pic("💎", 160, -90, 190).Floating())),
            ("panda", "The second one carries lunch.",
                Page(Place.Beach, Friend("panda", -420, Pose.Hold, 1.25f, holds: "🍲"), Pic("sailing-ship", 420, 160, 620), Pic("🧺", 160, -230, 280), Pic("🍋", 480, -260, 200))),
            ("jun",
                "The third one carries water, only water.",
                Page(Place.Beach, Friend("jun", -420, Pose.Kick, 1.25f), Pic("🛢️", -60, -210, 300), Pic("sailing-ship", 500, 140, 560))),
            ("🦒", "Mmm?", Page(Place.Beach, Pic("🦒", -320, 60, 900), Pic("sailing-ship", 500, 150, 600))),
        ],
        [
            ("bowls", "porcelain-bowl"),
            ("silk", Silk),
            ("vase", "vase"),
            ("rice", "🍚"),
            ("beans", "🫘"),
            ("lemons", "🍋"),
            ("captain", Captain),
            ("cook", Cook),
            ("lookout", Lookout),
            ("giraffe", Tall),
            ("leaves", "🌿"),
            ("scarf", "🧣"),
        ],
        Load("Bowls into the box, silk into the chest, and the vase into the straw!", "Nothing has broken. You have a sailor's hands!",
            ("silk", "open chest", Silk), ("vase", Straw, "vase"), ("bowls", "open-box", "porcelain-bowl")),
        Load("Rice goes into the sack, beans into the barrel, and lemons into the basket.", "Lemons keep the crew healthy.",
            ("beans", "🛢️", "🫘"), ("lemons", "🧺", "🍋"), ("rice", "sack", "🍚")),
        Load("Here comes the crew. One steers, one cooks, and one looks for land.", "Everybody is at work, and nobody is seasick yet.",
            ("cook", "🍳", Cook), ("lookout", "🔭", Lookout), ("captain", "ship-wheel #B97B4B", Captain)),
        Load("And last of all, the tall present, with her lunch and her scarf!", "It's the longest scarf in the history of the sea.",
            ("giraffe", Deck, "🦒"), ("leaves", "🪣", "🌿"), ("scarf", "🦒", Tall))).Speaks("🦒", with: "bear");

    // Three places on a ship's floor, each with what shows where its thing belongs.
    static Lacking Load(string line, string reply, params (string Card, Sprite Where, Sprite There)[] places) => new(
        // The ship lies open, to be loaded.
        Box(0, -470, 1980, 260, 0, "#7CCBF5", "#4FA3E0"),
        Cut("M -940 0 H 940 Q 820 330 0 340 Q -820 330 -940 0 Z", 30, "#D9A06B", "#A56B3D").At(0, -60),
        Friend("mei", -745, Pose.Point, .85f, -50))
    {
        Asks = ("mei", line),
        Answers = [.. places.Select((p, i) => new Lack(p.Card,
            PlaceOf(p, -330 + i * 480),
            i == places.Length - 1 ? [("giraffe" == p.Card ? "jun" : "mei", reply)] : []))],
    };

    static Node PlaceOf((string Card, Sprite Where, Sprite There) place, float x) => LookFirst.Goal(place.Card, x, 130, 380, 380,
        Pic(place.Where, 0, 0, 350),
        // Who works there takes the whole place.
        Group("there", 0, 0, 0, 0, place.There.Name is Cook or Lookout or Captain or Tall ? Pic(place.There, 0, 10, 440) : Pic(place.There, 0, 130, 230), new Springy()));

    public Node V6() => FindSeveral(new C12_L20_V6().Replying("fox",
            "They traded silk and porcelain.",
            "They came back with spices and a giraffe.",
            "Six hundred years ago they sailed from China to Africa.",
            "By night they had the stars, by day a compass."),
        [
            ("silk", Silk),
            ("Africa", "🌍"),
            ("giraffe", "🦒"),
            ("stars", "🌌"),
            ("porcelain", "porcelain-bowl"),
            ("spices", PictureOf("spices")),
            ("China", "🇨🇳"),
            ("compass", "🧭"),
        ],
        ("What did the ships take with them to trade?", "silk,porcelain"),
        ("What did they bring home, one in sacks and one on legs?", "spices,giraffe"),
        ("Where did the voyage begin, and where did it turn round?", "China,Africa"),
        ("How did they find the way without a phone?", "stars,compass"));

    public Node V7() => WrittenSheets.Of(new C12_L20_V7(), new C_btn_submit_C12_L20_V7(), Place.Room, hints: true,
        ("Who is it, and where does he stand?", ["The [sailor] washes the [deck]."],
            OnDeck(InStripes("jun", 0, Pose.Sweep, 1.3f), Pic("🪣", 420, -260, 260)), "He has missed a spot."),
        ("Who got a giraffe as a present?", ["The [emperor] loves the [giraffe]."],
            Page(Place.Castle, King(-360, Pose.Cheer, 1.3f), Pic("🦒", 340, 60, 860)), "And she loves his hats."),
        ("What are they doing, and what's in the sack?", ["They [trade] bowls for [spices]."],
            Page(Place.Market,
                InStripes("bear", -330, Pose.Hold, 1.25f, holds: "porcelain-bowl"),
                Friend("👳🏿‍♂️", 330, Pose.Hold, 1, holds: "spices")),
            "Achoo! Agreed."),
        ("Who sings, and what was long?", ["The [crew] sings on the long [voyage]."],
            OnDeck(new[] { "bear", "fox", "mei", "panda", "rabbit" }.Select((who, i) => InStripes(who, -700 + i * 350, Pose.Sing, 1.1f))),
            "They know one song. It has ninety verses.")).OverPictures(up: 100);

    public Node V8()
    {
        string[] guests = ["kitchen", "palace", "Grandma's table", "giraffe"];
        Dictionary<string, Sprite> things = new() { ["red spices"] = "🌶️", ["silk"] = Silk, ["porcelain"] = "porcelain-bowl", ["leaves"] = "🌿" };
        Sprite[] looks = [Cook, Doing("👸🏻", Pose.Shoulders), Doing("grandma", Pose.Think), "🦒"];
        return LookFirst.ThenBring(new IntroDrag_C12_L20_V8(), Place.Beach,
            [
                ("mei happy", "Good morning, harbour! The fruit goes to the left.",
                    Page(Place.Beach,
                        Friend("mei", 460, Pose.Wave, 1.3f, holds: "🚩"),
                        Pic("🧺", 160, -230, 300).Moves(-620, -230, 1, 1.4f),
                        Pic("🍎", 160, -120, 150).Moves(-620, -120, 1, 1.4f))),
                ("bear tired", "Cloth goes to the right, and I go to bed.",
                    Page(Place.Beach, Friend("bear", -420, Pose.WakeUp, 1.3f), Pic(Silk, -40, -220, 320).Moves(640, -220, 1, 1.4f))),
                ("mei happy", "Here she comes!",
                    Page(Place.Sea, Pic("sailing-ship", 1300, 100, 820).Moves(300, 100, .3f, 2.4f), Friend("mei", -620, Pose.Wave, 1.2f))),
            ],
            [.. things.Select(t => (t.Key, t.Value))],
            Asks(0, "panda", "The cook wants something that bites your tongue.", "red spices", "Mmm! Now the soup bites back."),
            Asks(1, "rabbit", "A princess needs a dress, but not the worms.", "silk", "It's as soft as a cloud."),
            Asks(2, "grandma", "My cup fell down. What can you give me?", "porcelain", "A bowl! Now I can drink more tea."),
            Asks(3, "mouse", "Somebody tall is hungry, and the sail is gone again!", "leaves", "Mmm! That means: thank you.")).WithShip("🫖");

        Lacking Asks(int guest, string who, string line, string good, string reply) => new(
            [
                // They stand on the quay.
                Box(260, -310, 1440, 520, 20, "#D5DBE8", "#A3AEC6"), Box(260, -62, 1480, 40, 12, "#EEF1F7"),
                .. looks.Select((look, i) => i == guest ? null : Pic(look, -240 + i * 335, 125, 340)).OfType<Node>(),
            ])
        {
            Asks = (who, line),
            Others = [.. things.Keys.Where(g => g != good)],
            Answers = [new Lack(good,
                LookFirst.Goal(guests[guest],
                    -240 + guest * 335, 125, 320, 360,
                    Pic(looks[guest], 0, 0, 340),
                    Group("there", 0, 0, 0, 0, Pic(things[good], 30, -70, 170), Pic("❤️", 0, 190, 130), new Springy())),
                (who, reply))],
        };
    }

    public Node V9() => new C12_L20_V9().Closes(Place.Sea, Grows.Ship,
    [
        ("Six hundred years [ago] big ships left China.", Page(Place.Sea, Pic("sailing-ship", -60, 180, 660), Pic("sailing-ship", 560, 40, 340), Friend("owl", -700, Pose.Wave, 1.05f))),
        ("They came [back] with a giraffe and some very long stories.", Page(Place.Castle, Pic("🦒", 0, 80, 940))),
        ("What did they [trade] for the silk?", Page(Place.Market, InStripes("bear", -300, Pose.Hold, 1.15f, holds: Silk), Friend("👳🏿‍♂️", 300, Pose.Hold, 1, holds: "sack"))),
        ("Jun wants to be a [sailor], so he's learning knots.", OnDeck(Pic(Sailor, 0, 0, 940))),
        ("The whole [crew] sang when they saw land.", OnDeck(Pic(Crew, 0, 0, 960))),
        ("It was a long [voyage] over three seas.", Page(Place.Sea, Pic(Voyage, 0, 30, 880))),
        ("The giraffe's neck stuck out of the [deck].", OnDeck(Pic("🦒", 60, -150, 1100).Floating(), Plank(0, -330, 1960, 330), InStripes("jun", -560, Pose.PointUp, 1, -190))),
        ("These [spices] smell of cinnamon and sunshine.", Page(Place.Market, Pic("spices", 160, -60, 760), InStripes("fox", -560, Pose.Sneeze, 1.15f))),
        ("The [emperor] took off his crown and bowed to the giraffe.", Page(Place.Castle, Friend("owl", -300, Pose.Bow, 1.3f).Dressed(shirt: "#FFC93C", trousers: "#E8A020"), Pic("👑", -560, -290, 200), Pic("🦒", 360, 60, 860))),
        ("Giraffes eat [leaves], and sometimes hats.", Page(Place.Hills, Pic("🦒", -160, 60, 860), Pic("🌿", -430, 300, 260).Floating(), Friend("panda", 460, Pose.Head, 1.2f))),
    ]).Farewell(([("mouse", "The giraffe is our captain now. She says: Mmm!")], View(Place.ShipDeck, 1.3f, Mood.Day, Pic("🦒", 130, 0, 900).Floating(), Pic("ship-wheel #B97B4B", -230, -160, 460), Pic("🎩", 20, 410, 150).Floating(), InStripes("mouse", -640, Pose.Cheer, 1.3f, -400), InStripes("bear", 680, Pose.Cheer, 1, -400))))
        .Ends("mouse", "All aboard! Who's going to steer?");
}
