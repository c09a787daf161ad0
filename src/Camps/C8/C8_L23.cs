using System.Runtime.CompilerServices;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A small frog writes one word to the sea, and a whale answers. As a letter takes a year, he sends himself.</summary>
public sealed partial class C8_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A message in a bottle", "🌊");

    public override Place[] Places =>
    [
        Place.Beach,
        Place.Beach,
        Place.UnderSea,
        Place.Shop,
        Place.Space,
        Place.ShipDeck,
        Place.Sea,
        Place.Kitchen,
    ];

    public override string[] Hosts => ["jun", "zarir", "pip", "rabbit", "snail", "mouse", "zarir", "mei"];

    public override Word[] Words =>
    [
        new("shore", "🏖️"),
        new("cork", Cork),
        new("opened", "📭"),
        new("got", Got),
        new("answered", "💌"),
        new("waited", Waited),
    ];

    public override Phrase[] Phrases => [("He threw the bottle into the sea.", Bottle), "She got his message."];

    public override Phrase[] Tale =>
    [
        "Frog wrote \"Hello!\" and threw it into the sea in a bottle.",
        "A year later a whale brought him the answer: \"Hello!",
        "Who are you?\"",
    ];

    const string
        Green = "🐸",
        Whale = "🐋",
        Crab = "🦀",
        Squid = "🦑",
        Turtle = "🐢",
        Gull = "seagull",
        Bottle = "green bottle with a letter",
        Cork = "cork with a face",
        Glass = "glass bottle",
        Shine = "shine of a bottle",
        Tie = "small bow tie",
        Hat = "hat with a nest",
        Barrel = "wet barrel",
        Posted = "glass bottle with a letter",
        Beard = "beard of a year",
        Packet = "letter folded ninety times",
        Lid = "lid of a barrel",
        Waited = "frog waited",
        Got = "mei got a letter";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Tie, 512, () => Group("", 0, 0, 512, 512, Pic("bow-tie", 0, 110, 240)));
        Sprite.Paint(Cork,
            512,
            () => Group("", 0, 0, 512, 512, Pic("cork", 0, 0, 500), Eye(-60, 40), Eye(60, 40), Pill("mouth", 0, -50, 70, 34, "#7A3F2C")));
        Sprite.Paint(Hat, 512, () => Group("", 0, 0, 512, 512, Pic("🎩", 0, -80, 380), Pic("🪺", 0, 120, 280)));
        // It hangs from the upper edge of its picture.
        Sprite.Paint(Beard, () => [Cut("M -120 -250 Q 0 -190 120 -250 Q 190 -60 110 90 Q 70 200 0 255 Q -70 200 -110 90 Q -190 -60 -120 -250 Z", 0, "#FFFFFF", "#CFD8EA"), .. new[] { -60f, 0, 60 }.Select(x => Stroke($"M {x} -170 Q {x * 1.5f} 0 {x * .5f} 150", 9, "#B4C0D8"))]);
        Sprite.Paint(Packet, () => [.. Enumerable.Range(0, 9).Select(i => Box(i % 2 * 18 - 9, -220 + i * 52, 420 - i % 3 * 26, 60, 20, "#FFFDF5", "#D9CDB0").Turned(i % 3 * 4 - 4))]);
        Sprite.Paint(Lid, () => [Oval(0, -24, 500, 150, "#8A4F28", "#6B3B1E"), Oval(0, 0, 500, 150, "#E0AA70", "#B9773F"), Stroke("M -150 -46 L -150 46 M 0 -70 L 0 70 M 150 -46 L 150 46", 7, "#8A4F28")]);
        Sprite.Paint(Waited, () => [Pic("🪨", 0, -230, 300), Bearded(Frog(0, Pose.Sit, .8f, -240)), Pic("🕸️", 210, 190, 170)]);
        Sprite.Paint(Got, () => [Pic("🚪", 130, 20, 560), Friend("mei", -120, Pose.Hold, 1.05f, -290, "✉️")]);
        // Who sits in it can be seen when it is drawn over them.
        Sprite.Paint(Glass, () => [GreenGlass()]);
        Sprite.Paint(Shine, () => [GreenGlass(isEmpty: false)]);
        Sprite.Paint(Posted, () => [AsOne(Box(0, -110, 120, 250, 20, "#FFF8E3", "#F1DDB0"), Box(0, -110, 126, 40, 10, "#E5484D"), GreenGlass())]);
        Sprite.Paint(Bottle, () => [AsOne(Box(0, -90, 120, 260, 20, "#FFF8E3", "#F1DDB0"), Box(0, -90, 126, 40, 10, "#E5484D"), Pic("cork", 0, 262, 100), GreenGlass()).Turned(-62)]);
        // Open at the top, where a cork fits.
        Sprite.Paint(Barrel, () =>
        [
            Cut("M -170 -250 Q -262 0 -170 250 L 170 250 Q 262 0 170 -250 Q 0 -300 -170 -250 Z", 0, "#B9773F", "#8A4F28"),
            .. new[] { -110f, -38, 38, 110 }.Select(x => Stroke($"M {x} -262 Q {x * 1.36f} 0 {x} 262", 7, "#6B3B1E")),
            .. new[] { 165f, -150 }.Select(y => Stroke("M -214 0 Q 0 44 214 0", 34, "#6C7A94").At(0, y)),
            Oval(0, 258, 330, 78, "#D9A066", "#A9683A"), Oval(0, 256, 220, 48, "#3B2418", "#22130C"),
            Pic("💧", -205, -215, 80), Pic("💧", 160, -60, 90), Pic("💧", 215, -235, 70),
        ]);
        Sprite.Paint("sail", () =>
        [
            Plank(0, 0, 30, 590, "#A9704A"),
            Plank(0, 245, 560, 34, "#A9704A"),
            Box(0, 10, 500, 430, 30, "#FFFFFF", "#E9F0FA"),
            .. Enumerable.Range(0, 4).Select(i => Box(0, 130 - i * 85, 400, 8, 4, "#9CC4EE")),
        ]);
        Sprite.Paint("lamp fish", () =>
        [
            new Line { Points = [new(40, 40), new(40, 230), new(-130, 230)], Thickness = 16, Color = "#C98E5C" },
            Pill("glow", -150, 190, 240, 240, "#FFE58A80"),
            Pic("🐡", 50, -90, 440),
            Pic("💡", -150, 180, 170),
        ]);
        static Node Eye(float x, float y) => Pill("eye", x, y, 66, 76, Color.White, Pill("pupil", 0, -6, 34, 42, Color.Ink));
    }

    // Before somebody there is only its rim and its shine.
    static Node GreenGlass(bool isEmpty = true) => AsOne(
        Box(0, 190, 96, 190, 24, isEmpty ? "#D9FCEA90" : "#D9FCEA10", isEmpty ? "#62CF9C90" : "#62CF9C10").Edged(7, "#3DB57CC0"),
        Box(0, -80, 260, 420, 90, isEmpty ? "#D9FCEA60" : "#D9FCEA08", isEmpty ? "#4CC08C80" : "#4CC08C18").Edged(8, "#3DB57CC0"),
        Box(0, 282, 130, 34, 14, "#3DB57C", "#2E9E68"),
        // It shines at both sides.
        Box(-88, -60, 34, 270, 17, "#FFFFFFD0"), Box(-88, -235, 34, 36, 17, "#FFFFFFB0"), Box(98, -110, 14, 230, 7, "#FFFFFF80"), Box(-26, 190, 14, 130, 7, "#FFFFFFB0"));

    static Node Frog(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null, Sprite? wears = null) =>
        Friend(Green, x, pose, size, y, holds, wears).Dressed("#F4F6FB", "#4A6696", Tie);

    // It has grown while he waited.
    static Node Bearded(Node frog, float size = 1.3f) => frog.Behind(Pic(Beard, 0, 0, 0), .24f + size / 2, size);

    // Squid's ink, on its way to the left.
    static Node Squirts(float x, float y) => AsOne(Stroke("M 0 0 C -60 -110 -130 -90 -170 -20 S -260 60 -330 -10", 34, "#3A3566", "#2B2750"), Oval(-350, -10, 90, 70, "#2B2750"), Oval(-200, 70, 44, 44, "#2B2750")).At(x, y);

    // The cork is in its neck.
    static Node Corked(Sprite bottle, float x, float y, float size, Sprite? cork = null) =>
        AsOne(Pic(cork ?? "cork", x, y + size * .53f, size * .3f).Floating(), Pic(bottle, x, y, size));

    static Node Voiced(Node scene) => scene
        .Speaks(Green, with: "jun")
        .Speaks(Whale, with: "mum")
        .Speaks(Crab, with: "zarir")
        .Speaks(Squid, with: "pip")
        .Speaks(Turtle, with: "snail")
        .Speaks(Gull, with: "rabbit");

    // As large as that it stands on the ground.
    static Node Written(string text, float x, float width, float height, float letters) => Panel(
        "letter", x, height / 2 - 395, width, height, "#FFFBF0",
        Text(text, letters, 0, 0, width - 60, height - 60, weight: 800));

    static Node Shore(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Beach), zoom, 0, 60, with);

    static Node Below(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.UnderSea), zoom, 0, 60, with);

    // Whatever is at sea is half in the water.
    static Node AtSea(Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Sea, hour), 1.3f, 0, 60, [.. with, Waves()]);

    static Node Waves(float top = -170) => Flat("water", 0, top - 300, 2000, 600, "#2F9BE8E8", 0);

    // He sits in it, and one sees him well.
    static Node LongLetter(float x, float y, float size, Pose pose = Pose.Wave) => AsOne(Pic(Glass, x, y, size).Floating(), Frog(x, pose, size * .00088f, y - size * .44f).Floating(), Pic(Shine, x, y, size).Floating());

    public Node V1()
    {
        // A year, season by season.
        static Node Season(float x, Mood weather, Node frog, params IEnumerable<IPiece?> with) =>
            Photo(View(new(Place.Beach, weather), 1.3f, 0, 60, [Pic("🪨", 0, -330, 430), frog, .. with]), x, 0, 632, 1090);

        // It comes out of his bottle, page after page.
        static Node Pages() => AsOne("  HELLO".Zip([new Vector2(270, 425), new(115, 415), new(-25, 340), new(10, 190), new(-25, 40), new(10, -110), new(-25, -260)], (letter, at) =>
            Panel("letter", at.X, at.Y, 150, 146, "#FFFDF5", letter == ' ' ? null : Text($"{letter}", 110, 0, 0, 140, 140, weight: 800))));

        return Voiced(Story(
            ([(Green, "\"Hello!\" What a good letter!")],
                View(new(Place.Beach, Mood.Evening), 1.5f, 0, 60, Frog(-420, Pose.Write, 1.4f, -430), Written("Hello!", 400, 860, 700, 210))),
            ([(Crab, "He threw the bottle into the sea.")],
                View(new(Place.Sea), 1.3f, 0, 60,
                    Pic(Bottle, -250, 260, 560).Floating().Moves(170, 330, .1f, .6f).Moves(520, -60, .7f, .6f).Turns(170, .1f, 1.2f),
                    Pic("💦", 300, 60, 270).Floating().Comes(1.3f), Pic("💦", 740, 60, 270).Floating().Mirrored().Comes(1.3f),
                    Waves(-150),
                    Pic("🪨", -560, -330, 620).Floating(), Frog(-560, Pose.Throw, 1.1f, -190, "empty hands").FacingRight().Floating())),
            ([(Green, "Go, go! Please go!")],
                Shore(1.4f, Frog(-420, Pose.Push, 1.4f, -430).AtIt().FacingRight().Feels(Feeling.Effort), Pic(Bottle, 130, -60, 720).Floating().Moves(330, -60, .3f, .7f).Moves(130, -60, 1.1f, .6f), Waves(-250))),
            ([(Green, "And then I waited.")],
                Page(Place.Paper,
                    Season(-644, Mood.Day, Frog(0, Pose.Sit, .88f, -300, wears: "👒").Feels(Feeling.Happy), Pic("☀️", 190, 370, 200).Floating()),
                    Season(0, Mood.Rain, Bearded(Frog(0, Pose.Sit, .94f, -300), .8f).Feels(Feeling.Bored)),
                    Season(644, Mood.Snow, Bearded(Frog(0, Pose.Sit, 1, -300, wears: "woolly-hat"), 1.5f).Feels(Feeling.Asleep)))),
            ([(Squid, "She got his message!")],
                Below(1.5f, Friend(Whale, -260, Pose.Hold, 1.65f, -410, Bottle), Friend(Squid, 560, Pose.Cheer, 1.3f, -420))),
            ([(Whale, "I must answer. Dear … who?")],
                Below(1.2f, Friend(Whale, -560, Pose.Think, 1.7f, -480), Written("Dear", 110, 640, 640, 190),
                    Squirts(560, -250).Comes(.4f), Friend(Squid, 660, Pose.Laugh, 1.15f, -400))),
            ([(Green, "An answer! After one year!")],
                Shore(1.3f, Pic(Barrel, 360, -130, 720).Floating(), AsOne(Box(360, 290, 200, 280, 16, "#FFFDF5", "#E9DDC2"), Pic("❤️", 360, 330, 120).Floating()), Bearded(Frog(-250, Pose.Pull, 1.25f, -400, "empty hands").AtIt().FacingRight(), 1.1f), Waves(-280))),
            ([(Green, "\"Hello! Who are you?\"")],
                Shore(1.7f, Frog(0, Pose.Stand, 1.3f, -330).Feels(Feeling.Surprised), Panel("letter", 0, -170, 1560, 450, "#FFFBF0", Text("Hello! Who are you?", 150, 0, 40, 1480, weight: 800)))),
            ([(Green, "I'm Frog, small and green. And you?")],
                View(new(Place.Room, Mood.Night), 1.4f, 0, 60, Glow(-100, 100, 1700), Frog(-330, Pose.Write, 1.5f, -430).Looks(8, -4, 2), Panel("letter", 440, -60, 660, 670, "#FFFBF0", Pic("🐸", 0, 60, 430), Text("Frog", 130, 0, -240, 600, weight: 800)))),
            ([(Green, "Another year? I have a better idea.")],
                View(new(Place.Beach, Mood.Night), 1.4f, 0, 60, Glowing("🌕", -560, 230, 330), Pic("🧳", -420, -200, 330).Floating(), Pic(Glass, 200, -330, 1040).Floating(), Frog(200, Pose.Cheer, .72f, 20).Floating(), Pic(Shine, 200, -330, 1040).Floating(), Waves(-280))),
            ([(Whale, "Oh! This time it's a long letter!")],
                Below(1.3f,
                    Pages(),
                    Friend(Whale, -500, Pose.Fall, 1.6f, -440), LongLetter(420, -15, 860)))));
    }

    public Node V2()
    {
        static Node Stamp(float x, float y) => AsOne(Box(x, y, 190, 190, 14, "#FFFFFF", "#E8EDF6").Edged(8, "#E5484D"), Pic("🦀", x, y + 10, 150).Floating());

        return Voiced(LookFirst.ThenBring(new Collider_Drag9(), Place.Beach,
            [
                ("zarir", "I'm Crab, and I was there when it began.",
                    Shore(1.5f, Friend(Crab, -80, size: 2, y: -420).Moves(220, -420, .6f, 1.2f).Moves(-80, -420, 2, 1.2f), Pic("🐚", 700, -290, 260))),
                ("zarir", "Frog had a pond, but nobody to talk to.",
                    View(new(Place.River), 1.4f, 0, 60,
                        Frog(-360, Pose.SitOnTheGround, 1.4f, -400, "🃏").FacingRight().Feels(Feeling.Sad),
                        Pic("🪨", 420, -170, 620), Pic("🃏", 260, -130, 190).Floating().Turned(-14), Pic("🃏", 390, -110, 190).Floating(), Pic("🃏", 520, -130, 190).Floating().Turned(14))),
                ("zarir", "So he wrote to the sea. Do you remember how?",
                    View(new(Place.Beach, Mood.Evening), 1.6f, 0, 60, Frog(-300, Pose.Write, 1.5f, -430), Friend(Crab, 480, size: 1.4f, y: -430).Feels(Feeling.Happy))),
            ],
            LackingSentences.Words("wrote", "word", "closed", "cork", "threw", "waited", "snow", "opened",
                "barrel", "answered", "ate", "spoon", "sofa", "sang"),
            LackingSentences.Of(View(new(Place.River, Mood.Evening), 1.4f, 0, 60, Until(AsOne(Written("H", 420, 520, 560, 330), Pic("✏️", 40, -10, 720).Floating().Turned(45).Bobs(20, 0, .3f), Frog(-300, Pose.Push, 1.2f, -400).AtIt().FacingRight()),
                    AsOne(Written("Hello!", 400, 700, 560, 200), Frog(-200, Pose.Cheer, 1.2f, -400), Pic("✏️", -620, -160, 430).Floating()))),
                "Frog [wrote] one [word].", "sofa, spoon", ("zarir", "It took him all evening."), ("zarir", "He was very proud of the H.")) with { Asks = ("zarir", "First Frog took a very big pen.") },
            LackingSentences.Of(View(new(Place.Beach, Mood.Evening), 1.5f, 0, 60, Until(AsOne(Pic(Posted, 400, -30, 740), Frog(-220, Pose.Hold, 1.3f, -400, Cork)),
                    AsOne(Corked(Posted, 380, -60, 680, Cork), Frog(-140, Pose.Push, 1.25f, -400).AtIt().FacingRight().Feels(Feeling.Effort)))),
                "He [closed] it with a [cork].", "sang, sofa", ("zarir", "He pushed and pushed, until it sat."), ("zarir", "\"Write to me!\" he told the cork.")) with { Asks = ("zarir", "Then the letter went into a bottle.") },
            LackingSentences.Of(Shore(1.3f, Pic("🪨", 130, -230, 430),
                    Until(AsOne(Frog(-240, Pose.Hold, 1.25f, -400, Bottle), Friend(Crab, 560, size: 1, y: -400)),
                        AsOne(Frog(-240, Pose.Cheer, 1.25f, -400), Friend(Crab, 560, size: 1, y: -400).Feels(Feeling.Surprised), Pic(Bottle, -60, 160, 400).Floating().Moves(200, 330, .1f, .4f).Moves(560, 50, .5f, .4f).Turns(360, .1f, .8f), Pic("💥", 540, 0, 230).Floating().Comes(.9f).Leaves(1.5f)))),
                "He [threw] the bottle.", "ate, answered", ("zarir", "It flew over the big stone."), ("zarir", "And then it found my head.")) with { Asks = ("zarir", "One, two, three, and off it flew!") },
            LackingSentences.Of(View(new(Place.Beach, Mood.Snow), 1.5f, 0, 60, Until(Frog(0, Pose.SitOnTheGround, 1.3f, -400, wears: "woolly-hat").Trembles(.3f),
                    AsOne(Frog(0, Pose.SitOnTheGround, 1.3f, -400, wears: "woolly-hat").Feels(Feeling.Asleep), Oval(-380, -400, 620, 330, "#FFFFFF", "#C9DAF0"), Oval(420, -400, 700, 390, "#FFFFFF", "#C9DAF0"), Oval(0, -390, 900, 500, "#FFFFFF", "#C9DAF0"), Friend("🐧", 470, Pose.Wave, .55f, -220).Floating().Comes(.3f)))),
                "He [waited] in the [snow].", "spoon, sofa", ("zarir", "He had a warm cap and a cold nose."), ("zarir", "Winter asked him to go home.")) with { Asks = ("zarir", "Nobody answered, and it got cold.") },
            LackingSentences.Of(View(new(Place.River), 1.3f, 0, 60, Until(AsOne(Pic(Barrel, 330, -90, 620), Pic(Lid, 330, 165, 330).Floating(), Frog(-230, Pose.Hold, 1.25f, -400, "🔨")),
                    AsOne(Pic("🏡", 480, -20, 760), Pic("✉️", 440, -190, 560).Floating(), Frog(-60, Pose.Cheer, 1.15f, -400), Pic(Barrel, -560, -190, 420), Pic(Lid, -560, -20, 230).Floating().Moves(-420, 330, .1f, .5f).Turns(200, .1f, .5f).Moves(-330, -350, .6f, .5f)))),
                "He [opened] a [barrel].", "sang, sofa", ("zarir", "It smelled of fish and friendship."), ("zarir", "The letter was bigger than his house.")) with { Asks = ("zarir", "In spring something heavy came to his pond.") },
            LackingSentences.Of(View(new(Place.Room, Mood.Night), 1.5f, 0, 60, Glow(-100, 130, 1500), Frog(-200, Pose.Write, 1.4f, -400),
                    Until(Pic("✉️", 400, -200, 460), AsOne(Pic("💨", 10, 60, 230).Floating().Turned(-60), Pic("✉️", 420, -130, 640), Stamp(590, -20).Comes(.3f)))),
                "And he [answered].", "snow, cork", ("zarir", "He was so quick that his pen smoked. Then he had no stamps left."), ("zarir", "So he took me. You're welcome!")) with { Asks = ("zarir", "So Frog took his pen again.") }));
    }

    public Node V3()
    {
        (string Name, Sprite? Picture)[] cards =
        [
            ("old sail", "sail"),
            ("squid", Squid),
            ("lamp fish", "lamp fish"),
            ("feather", "🪶"),
            ("letter", "✉️"),
            ("cork", "cork"),
            ("wind", "🌬️"),
            ("wave", "🌊"),
            ("crab", Crab),
            ("turtle", Turtle),
            ("bell", "🔔"),
            ("glasses", "round glasses"),
        ];
        string[] Others(params int[] others) => [.. others.Select(i => cards[i].Name)];
        static Node Sad(float x = -430) => Friend(Whale, x, size: 1.5f, y: -130);
        static Node Sea() => Landscape(new(Place.Sea), 1.3f, 0, 130);
        static Node Sand() => Landscape(new(Place.Beach), 1.3f, 0, 130);

        static Node Full(float x) => AsOne(Pic(Barrel, x, -30, 480), Pic(Cork, x, 200, 230).Floating());
        // One half of it, to the left or to the right.
        static Node Half(int side) => AsOne(
            [
                .. Enumerable.Range(0, 3).Select(i => Stroke($"M {side * i * 55} -260 Q {side * i * 120} -60 {side * i * 105} 190", 11, "#4DBB7C", "#2F8C58")),
                .. Enumerable.Range(0, 5).Select(i => Stroke($"M 0 {i * 95 - 200} Q {side * 130} {i * 95 - 190} {side * (190 + i % 3 * 18)} {i * 95 - 230}", 11, "#4DBB7C", "#2F8C58")),
            ]);
        var (caught, net) = (Full(60), AsOne(Half(-1), Half(1)).At(60, 0));
        var sleeper = Frog(-60, Pose.SitOnTheGround, 1.15f, -250).Feels(Feeling.Asleep);

        return Voiced(LookFirst.ThenBring(new Collider_Drag10(), Place.UnderSea,
            [
                ("pip", "A whale can't go to a shop, so she asked her friends.",
                    Shore(1.3f, Near("shop front", 480, 60, 860), Panel("sign", 230, -40, 270, 270, Color.White, Pic("🚫", 0, 0, 250), Pic(Whale, 0, 0, 150)), Friend(Whale, -330, Pose.Fall, 1.7f, -560).Floating(), Friend(Squid, 680, Pose.Wave, 1, -400).Floating(), Waves(-240))),
            ],
            cards,
            new Lacking(Sad())
            {
                Asks = ("mum", "I have no paper and no ink!"),
                Answers =
                [
                    new("old sail", LookFirst.PlaceFor("paper", 80, 140, 330, Pic("sail", 0, 0, 400)), ("mum", "That's paper for a whale!")),
                    new("squid",
                        LookFirst.PlaceFor("ink", 440, 140, 330, AsOne(Squirts(-60, -50), Friend(Squid, 0, Pose.Laugh, .85f, -190))),
                        ("pip", "I'm the ink, and it tickles. Who turned off the light?")),
                ],
                Others = Others(5),
            },
            new Lacking(Flat("dark", 0, 0, 1960, 1120, "#081038B8", 0), Sad(), Pic("sail", 140, 60, 420), Pic(Gull, 460, -180, 360).Floating(), Oval(397, -90, 210, 210, "#D9F4FF40").Edged(8, "#D9F4FFC0"))
            {
                Answers =
                [
                    new("lamp fish",
                        LookFirst.PlaceFor("light", 430, 290, 330, AsOne(Pic("soft light", -150, 180, 800).Floating(), Pic("lamp fish", 0, 0, 460))),
                        ("panda", "I can hold the light for you. What will you write with?")),
                    new("feather", LookFirst.PlaceFor("pen", -160, -90, 250, Pic("🪶", 70, 90, 400)), ("rabbit", "That's my feather! Bring it back, please. How does a letter travel?")),
                ],
                Others = Others(10),
            },
            new Lacking(Sad(), Pic(Barrel, 330, 0, 560))
            {
                Answers =
                [
                    new("letter", LookFirst.PlaceFor("in the barrel", 330, 20, 260, Pic(Packet, 0, 258, 140).Floating()), ("mum", "She folded it ninety times.")),
                    new("cork", LookFirst.PlaceFor("on the barrel", 330, 420, 160, Pic(Cork, 0, -120, 290).Floating()), ("mouse", "Pop! I'm a big cork. But why aren't we moving?")),
                ],
                Others = Others(8),
            },
            new Lacking(Sea(), Full(130).Floating(), Waves(-180))
            {
                Answers =
                [
                    new("wind", LookFirst.PlaceFor("sky", -560, 270, 300, Pic("🌬️", 0, 0, 430)), ("owl", "I blew, and my cheeks hurt.")),
                    new("wave", LookFirst.PlaceFor("water", -330, -60, 300, Pic("🌊", 0, 0, 480)), ("bear", "Hold on! To the shore! Oh no, a net!")),
                ],
                Others = Others(4),
            },
            new Lacking(Sea(), caught, net, Pic("🪨", 470, -230, 330).Floating(), Waves(-250))
            {
                Answers =
                [
                    new("crab", LookFirst.PlaceFor("net", 300, 130, 270, net, AsOne(Friend(Crab, 430, Pose.Cheer, .75f, -110).Floating(), Half(-1).At(-40, 0).Turns(-16, .1f, .4f).Moves(-300, -900, 2.2f, .7f), Half(1).At(160, 0).Turns(16, .1f, .4f).Moves(400, -900, 2.2f, .7f))), ("zarir", "Snip, snap!")),
                    new("turtle",
                        LookFirst.PlaceFor("behind", -330, -60, 300, caught, AsOne(Full(60).Turned(-12), AsOne(Pic("turtle swims", 0, 0, 520).Floating().Mirrored()).At(-290, -80).Moves(-240, -80, .2f, .5f))),
                        ("snail", "I can push. Slowly, but I can! Is Frog asleep?")),
                ],
                Others = Others(11),
            },
            new Lacking(Sand(), Plank(-600, 0, 36, 720), Plank(-520, 350, 200, 36), Full(470), sleeper)
            {
                Answers =
                [
                    new("bell", LookFirst.PlaceFor("hook", -450, 200, 250, Pic("🔔", 0, 0, 280).Floating().Wobbles(20, .1f, .2f)), ("zarir", "Ding! Post!")),
                    new("glasses", LookFirst.PlaceFor("eyes", -60, 250, 220, sleeper, AsOne(Frog(-60, Pose.SitOnTheGround, 1.15f, -250).PutsOn("round glasses").Feels(Feeling.Surprised), Panel("letter", -60, -140, 620, 340, "#FFFBF0", Text("H", 330, 0, 0, 600, 600, color: "#E5484D", weight: 800)))), ("jun", "Now I can see the first letter. It's an H!")),
                ],
                Others = Others(1),
            }).Nearer(1.15f, new(-60, -110)).Aside(830, 220, 275, 1.15f));
    }
}
