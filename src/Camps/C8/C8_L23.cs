using System.Runtime.CompilerServices;
using SkiaSharp;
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
        Place.Sea,
        Place.Island,
        Place.Night,
        Place.Sea,
        Place.UnderSea,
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
        Cloud = "curling ink",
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
        Sprite.Paint(Cloud, 512, canvas =>
        {
            canvas.Scale(.72f, .72f, 256, 256);
            using var curls = SKPath.ParseSvgPathData("M 60 300 C 120 180 200 210 220 280 C 235 350 150 350 165 285 C 185 180 300 130 345 215 C 380 290 290 320 285 255 C 285 170 410 130 455 210");
            foreach (var (thick, soft, color) in new (float, float, Color)[] { (150, 16, "#3A3566C0"), (90, 9, "#2B2750"), (26, 5, "#6E68B4") })
            {
                using var ink = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = thick, StrokeCap = SKStrokeCap.Round, Color = color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, soft) };
                canvas.DrawPath(curls, ink);
            }
        });
        Sprite.Paint(Waited, () => [Pic("🪨", 0, -230, 300), Frog(0, Pose.Sit, .8f, -240, wears: Hat), Pic("🕸️", 210, 190, 170)]);
        Sprite.Paint(Got, () => [Pic("🚪", 130, 20, 560), Friend("mei", -120, Pose.Hold, 1.05f, -290, "✉️")]);
        // Who sits in it can be seen when it is drawn over them.
        Sprite.Paint(Glass, () => [GreenGlass()]);
        Sprite.Paint(Shine, () => [GreenGlass(isEmpty: false)]);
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

    static Node Voiced(Node scene) => scene
        .Speaks(Green, with: "jun")
        .Speaks(Whale, with: "mum")
        .Speaks(Crab, with: "zarir")
        .Speaks(Squid, with: "pip")
        .Speaks(Turtle, with: "snail")
        .Speaks(Gull, with: "rabbit");

    // Her head is larger than most pictures.
    static Node Lady(float x, float size = 2.6f, float y = -420) => Friend(Whale, x, size: size, y: y);

    static Node Written(string text, float x, float y, float width = 420, float letters = 90) => Panel(
        "letter", x, y, width, width * .7f, "#FFFBF0",
        Text(text, letters, 0, 0, width - 40, weight: 800));

    static Node Shore(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.Beach), zoom, 0, 60, with);

    static Node Below(float zoom, params IEnumerable<IPiece?> with) => View(new(Place.UnderSea), zoom, 0, 60, with);

    // Whatever is at sea is half in the water.
    static Node AtSea(Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Sea, hour), 1.3f, 0, 60, [.. with, Waves()]);

    static Node Waves(float top = -170) => Flat("water", 0, top - 300, 2000, 600, "#2F9BE8E8", 0);

    static Node Ink(float x, float y, float width) => Pic(Cloud, x, y, width).Floating();

    // He sits in it, and one sees him well.
    static Node LongLetter(float x, float y, float size, Pose pose = Pose.Wave) => AsOne(Pic(Glass, x, y, size).Floating(), Frog(x, pose, size * .00088f, y - size * .44f, wears: "🎩").Floating(), Pic(Shine, x, y, size).Floating());

    public Node V1() => Voiced(Story(
        ([(Green, "\"Hello!\" What a good letter!")],
            View(new(Place.Beach, Mood.Evening), 1.5f, 0, 60, Frog(-380, Pose.Write, 1.5f, -460), Written("Hello!", 420, 60, 800, 190))),
        ([(Crab, "He threw the bottle into the sea.")],
            Shore(1.2f, Frog(-560, Pose.Throw, 1.3f, -400, Bottle).FacingRight(), Pic(Bottle, -330, 200, 330).Floating().Moves(420, 330, .3f, .9f).Turns(320, .3f, .9f).Moves(560, 60, 1.2f, .4f), Friend(Crab, 560, size: 1.3f, y: -400).Feels(Feeling.Surprised))),
        ([(Green, "Go, go! Please go!")],
            Shore(1.3f, Frog(-560, Pose.Push, 1.35f, -400).AtIt().FacingRight().Feels(Feeling.Effort), Pic(Bottle, -60, -200, 480).Moves(260, -200, 1.4f, 2), Friend(Crab, 560, size: 1, y: -400).Feels(Feeling.Scared))),
        ([(Green, "And then I waited.")],
            Shore(1.3f,
                Pic("🪨", 0, -290, 430),
                Frog(0, Pose.Sit, 1, -270, wears: Hat).Feels(Feeling.Bored),
                Pic("☀️", -560, 250, 360).Floating().Leaves(1),
                Pic("🌧️", -560, 250, 380).Floating().Comes(1),
                Pic("🌨️", 560, 250, 380).Floating().Comes(1.8f))),
        ([(Squid, "She got his message!")],
            Below(1.3f, Lady(-200, 2.5f, -330), Pic(Bottle, 330, 60, 300).Floating().Moves(270, -60, .3f, 1.5f), Friend(Squid, 690, size: 1.2f, y: -400))),
        ([(Whale, "I must answer. Dear … who?")],
            Below(1.3f, Lady(-330, 2.4f, -330), Written("Dear …", 420, 230, 620, 140), Friend(Squid, 560, size: 1.1f, y: -420), Ink(200, -250, 420).Comes(.6f), Ink(860, -130, 360).Comes(1.1f))),
        ([(Green, "An answer! After one year!")],
            Shore(1.3f, Frog(-360, Pose.Jump, 1.3f, -400).Feels(Feeling.Happy), Pic("🪺", -330, 330, 230).Floating().Moves(-700, -290, .3f, .8f).Turns(-80, .3f, .8f), Pic("🌊", 800, -230, 460).Floating(), Pic(Barrel, 900, -110, 640).Moves(380, -110, .1f, .8f).Turns(360, .1f, .8f), Pic("💦", 120, -330, 260).Comes(.9f))),
        ([(Green, "\"Hello! Who are you?\"")],
            Shore(1.6f, Panel("letter", 260, 60, 1220, 720, "#FFFBF0", Text("Hello! Who are you?", 220, 0, 0, 1120, 620, weight: 800)), Frog(-660, Pose.PointUp, 1.15f, -420).Feels(Feeling.Surprised))),
        ([(Green, "I'm Frog, small and green. And you?")],
            View(new(Place.Beach, Mood.Evening), 1.5f, 0, 60, Frog(-200, Pose.Write, 1.6f, -500).Looks(8, -4, 2), CalendarPage("May", "1", 520, 120, 430))),
        ([(Green, "Another year? I have a better idea.")],
            View(new(Place.Beach, Mood.Night), 1.4f, 0, 60, Pic("🌕", 0, 330, 260).Floating(), Frog(-420, Pose.Think, 1.45f, -440).Looks(8, 2, 1), Pic(Glass, 460, 0, 900).Turns(8, .6f, .5f))),
        ([(Whale, "Oh! This time it's a long letter!")],
            Below(1.3f, Lady(-520, 2.1f, -330), LongLetter(420, 10, 1000)))));

    public Node V2() => Voiced(LookFirst.ThenBring(new Collider_Drag9(), Place.Beach,
        [
            ("zarir", "I'm Crab, and I was there when it began.",
                Shore(1.5f, Friend(Crab, -80, size: 2, y: -420).Moves(220, -420, .6f, 1.2f).Moves(-80, -420, 2, 1.2f), Pic("🐚", 700, -290, 260))),
            ("zarir", "Frog had a pond, but nobody to talk to.",
                Page(Place.River,
                    Pic("pond", 320, -250, 620),
                    Pic("🪨", 330, -170, 230),
                    Frog(-240, Pose.Wave, 1.2f).FacingRight().Feels(Feeling.Sad))),
            ("zarir", "So he wrote to the sea. Do you remember how?",
                Page(Place.Beach, Frog(-200, Pose.Write, 1.2f), Friend(Crab, 480, size: .9f))),
        ],
        LackingSentences.Words("wrote", "word", "closed", "cork", "threw", "waited", "snow", "opened",
            "barrel", "answered", "ate", "spoon", "sofa", "sang"),
        LackingSentences.Of(View(new(Place.Room, Mood.Night), 1.4f, 0, 60, Pic("soft light", -300, 130, 1100).Floating(), Frog(-300, Pose.Write, 1.5f, -420), Until(Written("H", 420, 60, 500, 240), Written("Hello!", 420, 60, 660, 170), Pic("✨", 760, 330, 200).Floating())),
            "Frog [wrote] one [word].", "sofa, spoon", ("zarir", "It took him all evening."), ("zarir", "He was very proud of the H.")) with { Asks = ("zarir", "First Frog took a very big pen.") },
        LackingSentences.Of(View(new(Place.Beach, Mood.Evening), 1.5f, 0, 60, Until(AsOne(Pic(Glass, 330, -20, 820), Frog(-400, Pose.Hold, 1.4f, -400, Cork)), Pic(Glass, 330, -60, 760), Pic(Cork, 330, 400, 230).Floating().Bobs(0, 25, .2f, .2f), Frog(-400, Pose.Cheer, 1.3f, -400))),
            "He [closed] it with a [cork].", "sang, sofa", ("zarir", "The cork was his best friend."), ("zarir", "\"Write to me!\" he told it.")) with { Asks = ("zarir", "Then the letter went into a bottle.") },
        LackingSentences.Of(Page(Place.Beach, Frog(-520, Pose.Throw, 1.4f, -400, Bottle).FacingRight(), Friend(Crab, 560, size: 1.1f, y: -400),
                Until(AsOne(), Pic(Bottle, -300, 200, 330).Floating().Moves(300, 420, .1f, .6f).Moves(560, 130, .7f, .4f).Turns(360, .1f, 1), Pic("💫", 560, 260, 260).Floating().Comes(1.1f))),
            "He [threw] the bottle.", "ate, answered", ("zarir", "It flew past the big stone."), ("zarir", "And then it found my head.")) with { Asks = ("zarir", "One, two, three, and off it flew!") },
        LackingSentences.Of(Page(new Backdrop(Place.Beach, Mood.Snow), Until(Frog(0, Pose.SitOnTheGround, 1.35f, -400, wears: "woolly-hat").Trembles(.3f), Frog(0, Pose.SitOnTheGround, 1.35f, -400, wears: "woolly-hat").Feels(Feeling.Asleep), Pic("snowdrift", 0, -220, 1100).Floating(), Pic("⛄", 640, -130, 480).Comes(.3f))),
            "He [waited] in the [snow].", "spoon, sofa", ("zarir", "He had a warm cap and a cold nose."), ("zarir", "Winter asked him to go home.")) with { Asks = ("zarir", "Nobody answered, and it got cold.") },
        LackingSentences.Of(View(new(Place.Beach, Mood.Rain), 1.3f, 0, 60, Until(AsOne(Pic(Barrel, 330, -80, 700), Frog(-400, Pose.Pull, 1.3f, -400).AtIt().FacingRight()), Pic(Barrel, 330, -80, 700), Frog(-560, Pose.Jump, 1.2f, -400), Pic("🏠", 690, -270, 260), Pic("✉️", 330, 200, 300).Floating().Moves(150, 130, .1f, .8f).Grows(2.7f, .1f, .8f), Pic("🐟", 560, 380, 200).Floating().Moves(800, 100, .2f, 1))),
            "He [opened] a [barrel].", "sofa, sang", ("zarir", "It smelled of fish and friendship."), ("zarir", "The letter was bigger than his house.")) with { Asks = ("zarir", "In spring something heavy came with the waves.") },
        LackingSentences.Of(View(new(Place.Beach, Mood.Night), 1.6f, 0, 60, Pic("🏮", -330, 290, 230).Floating(), Frog(0, Pose.Write, 1.5f, -400), Until(Pic("✉️", 560, -200, 300), Pic("💨", 260, 260, 260).Floating(), Friend(Crab, 620, Pose.Hold, 1, -400, "💌"), Pic("💌", -560, -270, 260).Comes(.2f), Pic("💌", -600, -140, 260).Comes(.5f), Pic("💌", -550, -10, 260).Comes(.8f))),
            "And he [answered].", "snow, cork", ("zarir", "He was so quick that his pen smoked. Then he had no stamps left."), ("zarir", "I carried every single letter. You're welcome!")) with { Asks = ("zarir", "So Frog took his pen again.") }));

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
            ("glasses", "👓"),
        ];
        string[] Others(params int[] others) => [.. others.Select(i => cards[i].Name)];
        static Node Sad(float x = -430) => Friend(Whale, x, size: 1.5f, y: -130);
        static Node Sea() => Landscape(new(Place.Sea), 1.3f, 0, 130);
        static Node Sand() => Landscape(new(Place.Beach), 1.3f, 0, 130);

        return Voiced(LookFirst.ThenBring(new Collider_Drag10(), Place.UnderSea,
            [
                ("pip", "A whale can't go to a shop, so she asked her friends.",
                    Page(Place.Beach, Near("shop front", 380, -30, 900), Friend(Whale, -130, size: 2.2f, y: -420).AtIt().FacingRight().Moves(-60, -420, .4f, .3f).Moves(-130, -420, 1, .3f), Friend(Squid, -760, size: .8f, y: -400))),
            ],
            cards,
            new Lacking(Sad())
            {
                Asks = ("mum", "I have no paper and no ink!"),
                Answers =
                [
                    new("old sail", LookFirst.PlaceFor("paper", 80, 140, 330, Pic("sail", 0, 0, 400)), ("mum", "That's paper for a whale!")),
                    new("squid",
                        LookFirst.PlaceFor("ink", 440, 140, 330, Friend(Squid, 0, size: .75f, y: -165)),
                        ("pip", "I'm the ink, and it tickles. Who turned off the light?")),
                ],
                Others = Others(5),
            },
            new Lacking(Flat("dark", 0, 0, 1960, 1120, "#081038B8", 0), Sad(), Pic("sail", 80, 60, 440))
            {
                Answers =
                [
                    new("lamp fish",
                        LookFirst.PlaceFor("light", 430, 270, 380, AsOne(Pic("soft light", -150, 180, 700).Floating(), Pic("lamp fish", 0, 0, 560))),
                        ("panda", "I can hold the light for you.")),
                    new("feather", LookFirst.PlaceFor("pen", 350, -70, 250, Pic("🪶", -60, 20, 380)), ("rabbit", "Bring it back, please! Now, how does it travel?")),
                ],
                Others = Others(10),
            },
            new Lacking(Sad(), Pic(Barrel, 330, 70, 420))
            {
                Answers =
                [
                    new("letter", LookFirst.PlaceFor("in the barrel", 330, 110, 250, Pic("✉️", 0, 0, 230)), ("mum", "She folded it ninety times.")),
                    new("cork", LookFirst.PlaceFor("on the barrel", 330, 350, 210, Pic(Cork, 0, 0, 230)), ("mouse", "Pop! I'm a big cork. But why aren't we moving?")),
                ],
                Others = Others(8),
            },
            new Lacking(Sea(), Pic(Barrel, 60, 60, 430).Floating(), Pic(Cork, 60, 320, 190).Floating(), Waves(-180))
            {
                Answers =
                [
                    new("wind", LookFirst.PlaceFor("sky", -560, 270, 300, Pic("🌬️", 0, 0, 330)), ("owl", "I blew, and my cheeks hurt.")),
                    new("wave", LookFirst.PlaceFor("water", -430, -20, 300, Pic("🌊", 0, 0, 380)), ("bear", "Hold on! To the shore! Oh no, a net!")),
                ],
                Others = Others(4),
            },
            new Lacking(Sea(), Pic("net", 0, 110, 760).Floating(), Pic(Barrel, 0, 80, 430).Floating(), Cord("#B98A4E", 16, new(-230, 260), new(0, 60), new(230, -110)), Cord("#B98A4E", 16, new(230, 260), new(0, 60), new(-230, -110)), Waves(-180))
            {
                Answers =
                [
                    new("crab", LookFirst.PlaceFor("net", 330, 190, 270, Friend(Crab, 0, size: .6f, y: -130)), ("zarir", "Snip, snap!")),
                    new("turtle",
                        LookFirst.PlaceFor("behind", -420, 60, 300, Friend(Turtle, 0, size: .7f, y: -140)),
                        ("snail", "I can push. Slowly, but I can! Is Frog asleep?")),
                ],
                Others = Others(11),
            },
            new Lacking(Sand(), Pic(Barrel, 440, 0, 400), Frog(-130, Pose.SitOnTheGround, 1.05f, -120).Feels(Feeling.Asleep))
            {
                Answers =
                [
                    new("bell", LookFirst.PlaceFor("ear", -560, 240, 270, Pic("🔔", 0, 0, 280).Wobbles(20, .1f, .2f)), ("zarir", "Ding! Post!")),
                    new("glasses", LookFirst.PlaceFor("eyes", 220, 290, 230, Pic("👓", -350, -30, 250)), ("jun", "Now I can see the first letter. It's an H!")),
                ],
                Others = Others(1),
            }).Nearer(1.15f, new(-60, -110)).Aside(830, 220, 275, 1.15f));
    }

    public Node V4() => Voiced(SteppedTale.Then(new Intro_C8_L23_V4(), WhatGullSaw(),
        ("rabbit", "I saw a bottle, and I thought it was a fish.",
            AtSea(Mood.Day, Pic("flying-gull", 260, 200, 760).Floating().Moves(60, 130, .2f, 1), Pic(Bottle, -330, -150, 460).Floating(), Pic("💥", -130, 30, 260).Floating().Comes(1.2f).Leaves(2))),
        ("rabbit", "It went south with the warm water.",
            AtSea(Mood.Evening, Pic("🌴", 620, 130, 760), Pic(Bottle, -480, -130, 460).Floating().Moves(200, -130, .2f, 3.4f), Pic("🐬", -760, -100, 460).Floating().Moves(-160, -60, .2f, 3.4f))),
        ("rabbit", "A penguin sat on it and waited for a bus.",
            AtSea(Mood.Snow, Pic("🚏", 560, 60, 640).Floating(), Friend("🐧", -160, Pose.Stand, 1.1f, -90).Floating(), Pic(Bottle, -160, -130, 560).Floating())),
        ("rabbit", "Then it sank a little, because a snail got on.",
            Below(1.3f, AsOne(Pic(Bottle, 0, -60, 620).Floating(), Friend("snail", 0, size: 1.5f, y: 40).Floating()).Moves(0, -60, .5f, 2.4f), Pic("🫧", -480, 130, 260), Pic("🫧", 480, 230, 200))),
        ("rabbit", "Down there, a big eye opened.",
            Below(1.5f, Pic("whale sleeps", -160, 30, 1500).Leaves(1.1f), Pic("whale rests", -160, 30, 1500).Comes(1.1f), Pic(Bottle, 760, 60, 330).Floating())),
        ("rabbit", "And that, my friends, was the right address.",
            Below(1.2f, Lady(-160, 2.6f, -360), Pic(Bottle, 420, 60, 330).Floating(), Pic("❤️", 560, 330, 200).Floating().Comes(.6f)))));

    // In her dream the bottle goes the other way: up to the moon, where a rabbit lives.
    public Node V5()
    {
        static Node Night(params IEnumerable<IPiece?> with) => View(new(Place.Beach, Mood.Night), 1.2f, 0, 60, with);
        static Node OnTheMoon(params IEnumerable<IPiece?> with) => View(new(Place.Space), 1.3f, 0, 60, [Pic("🌍", -740, 60, 270).Floating(), .. with]);
        static Node Corked(float x) => AsOne(Pic(Glass, x, -60, 700), Pic("cork", x, 300, 170).Floating());
        return Voiced(LookFirst.ThenBring(new Collider_Drag_C8_L23_V5(), Place.Island,
            [
                ("snail", "What a dream I had! But I yawn in every sentence. Please help me!",
                    View(new(Place.Island, Mood.Night), 1.3f, 0, 60, Glowing("🌕", 560, 250, 430), Friend(Turtle, -160, size: 2, y: -400).Feels(Feeling.Tired))),
            ],
            LackingSentences.Words("threw", "moon", "got", "message", "opened", "tooth", "answered", "ink",
                "waited", "shore", "sat", "bottle", "spoon", "painted", "bus", "knitted"),
            LackingSentences.Of(Night(Glowing("🌕", 330, 200, 480), Until(Frog(-480, Pose.Hold, 1.4f, -400, Bottle), Frog(-480, Pose.Cheer, 1.4f, -400), Pic(Bottle, -330, 60, 400).Floating().Moves(250, 200, .1f, .9f).Turns(360, .1f, .9f), Pic("💥", 300, 230, 260).Floating().Comes(1).Leaves(1.6f))),
                "He [threw] the bottle to the [moon].", "spoon, painted", ("snail", "Look at it go!"), ("snail", "He threw the bottle to the moon, and the moon said ouch.")) with { Asks = ("snail", "It was night … and Frog had … a bottle.") },
            LackingSentences.Of(OnTheMoon(Until(AsOne(Friend("rabbit", -260, Pose.PointUp, 1.3f, -400), Pic(Bottle, 330, 230, 400).Floating()), Friend("rabbit", -60, Pose.Hold, 1.45f, -420, "💌"), Pic("❤️", 460, 230, 260).Floating().Comes(.3f))),
                "Rabbit [got] the [message].", "bus, knitted", ("rabbit", "It's for me!"), ("rabbit", "I got a message! Only rockets come here.")) with { Asks = ("snail", "And who lives … up there?") },
            LackingSentences.Of(OnTheMoon(Until(AsOne(Friend("rabbit", -330, Pose.Think, 1.4f, -420), Corked(330)), Friend("rabbit", -200, Pose.Laugh, 1.5f, -440), Pic(Glass, 400, -60, 700), Pic("cork", 400, 300, 200).Floating().Moves(760, 460, .1f, 2).Turns(700, .1f, 2))),
                "She [opened] it with one [tooth].", "bus, painted", ("snail", "Pop!"), ("rabbit", "On the moon a cork never comes down.")) with { Asks = ("snail", "The cork sat … so tight! But rabbits … have good teeth.") },
            LackingSentences.Of(OnTheMoon(Until(Friend("rabbit", -200, Pose.Write, 1.4f, -420), Friend("rabbit", -400, Pose.Cheer, 1.3f, -400), Text("Hello!", 260, 300, 130, 900, color: "#FFD65C", weight: 800), Pic("✨", 640, 330, 260).Floating().Comes(.3f))),
                "She [answered] with golden [ink].", "bus, waited", ("rabbit", "Can he read stars?"), ("snail", "She answered with golden ink, all over the sky.")) with { Asks = ("snail", "She took … her best pen.") },
            LackingSentences.Of(Night(Pic("🪨", -330, -310, 430), Until(AsOne(Glowing("🌕", 330, 230, 430), Frog(-330, Pose.Sit, .95f, -290, wears: "🎩")), Pic("🌙", 330, 230, 400).Floating(), Frog(-330, Pose.Sit, .95f, -290, wears: Hat).Feels(Feeling.Asleep), Pic("🐥", 100, -270, 260).Comes(.3f), Pic("🐥", 400, -270, 260).Comes(.6f))),
                "He [waited] on the [shore].", "ink, opened", ("jun", "Still nothing."), ("snail", "He waited on the shore until the round moon was thin.")) with { Asks = ("snail", "And Frog? He didn't … go home.") },
            LackingSentences.Of(Night(Glowing("🌕", 520, 200, 480), Friend("rabbit", 520, Pose.Wave, .6f, 20).Floating(), Until(AsOne(Pic(Glass, 60, -40, 800).Floating(), Frog(-480, Pose.Think, 1.3f, -400)),
                    AsOne(Pic("🔥", 0, -420, 360).Turned(180).Floating(), LongLetter(0, 0, 780, Pose.Cheer)).At(-260, -60).Moves(-160, 40, .1f, 1.6f))),
                "He [sat] in the [bottle].", "spoon, ink", ("snail", "Three, two, one … zzz."), ("rabbit", "Come in, and mind the stars!")) with { Asks = ("snail", "Then Frog had … a very long idea.") }));
    }

    public Node V6()
    {
        static Node Shelf(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Room, Mood.Night),
            [Flat("shelf", 0, -280, 1960, 60, "#A9704A", 0), Flat("wood", 0, -420, 1960, 230, "#8A5A3C", 0), .. with]);
        static Node Me(float x, float size = 420) => Pic(Cork, x, -250 + size / 2, size, new Springy());
        return Voiced(GapTales.Of(new C8_L23_V6(), Place.Night,
            ("I'm only a cork, but I saw the whole world.", Shelf(Me(0, 520), Pic("🌍", 560, 30, 330), Pic("📚", -620, -110, 300))),
            "I float, but my words sink. Drag them back!",
            new("I was born on a tree. Then I lived in a [bottle].",
                "moustache, bus",
                Page(Place.Forest, Pic("🌳", -440, 60, 800), Pic(Glass, 380, -60, 620), Pic(Cork, -330, 200, 240).Floating().Moves(60, 420, .2f, .5f).Moves(380, 310, .7f, .4f)),
                Page(Place.Forest, Pic("🛋️", 0, -210, 330), Pic("🖼️", 0, 20, 130).Floating(), Pic(Glass, 0, -60, 760), Pic(Cork, 0, 390, 290).Bobs(0, 50, .2f), Friend("🐿️", -560, Pose.Wave, 1.1f), Pic("🏡", 620, -130, 430))),
            new("Somebody [threw] us, and I held on.", "ironed, read",
                Page(Place.Beach,
                    Frog(-640, Pose.Wave, 1.1f).FacingRight(),
                    Group("we", -330, 130, 0, 0, Pic(Glass, 0, 0, 520), Pic(Cork, 0, 270, 270)).Moves(380, 90, .3f, 1.1f).Turns(375, .3f, 1.1f)),
                Page(Place.Mountains,
                    Group("we", 0, 60, 0, 0, Pic(Glass, 0, 0, 640), Pic(Cork, 0, 330, 330)).Turned(-70).Wobbles(12, .2f),
                    Pic("☁️", -560, -330, 640).Moves(-760, -330, 0, 3), Pic("☁️", 460, -400, 700).Moves(200, -400, 0, 3), Pic("flying-gull", -560, 200, 430).Floating())),
            new("We were at sea, and I was never wet. I [waited].",
                "barked, drove",
                Page(new Backdrop(Place.Sea, Mood.Rain), Pic(Cork, 0, 60, 330).Floating().Bobs(0, 40, .3f).Bobs(0, 40, 1.5f), Pic("🐬", 560, 30, 460).Floating(), Waves(-40)),
                Page(new Backdrop(Place.Sea, Mood.Snow), Pic(Cork, 0, 60, 430).Floating(), Pic("woolly-hat", 0, 290, 270).Floating(), Friend("🐧", -520, Pose.Wave, 1, -170).Floating(), Pic("❄️", 430, 260, 230).Floating(), Waves(-90))),
            new("A whale [opened] the door. I flew like a bird!", "drank, combed",
                Page(Place.UnderSea,
                    Lady(-460, 1.9f, -300),
                    Pic(Glass, 230, -120, 470),
                    Pic(Cork, 230, 170, 300).Moves(640, 250, .4f, 1).Turns(300, .4f, 1)),
                Page(Place.Sea,
                    Pic(Cork, -60, 160, 430).Floating().Turned(-20).Moves(-40, 290, .2f, 1.5f),
                    Pic("🐦", -520, 30, 330).Floating().Moves(-330, 130, .2f, 1.5f), Pic("🐦", -640, 330, 260).Floating().Moves(-450, 400, .2f, 1.5f), Friend(Whale, 400, size: 1.3f, y: -370).Floating(), Waves(-170))),
            new("Frog [got] his letter, and I got a medal.",
                "sank, broke",
                Page(Place.Beach, Frog(-360, Pose.Hold, 1.2f, holds: "✉️").Does(Pose.Cheer, 1.4f), Pic(Cork, 360, -60, 470), Pic("🥇", 360, 640, 190).Floating().Moves(360, -190, .3f, .8f)),
                Page(Place.Party, Box(130, -330, 560, 230, 20, "#F6C945", "#DFA322"), Text("1", 150, 130, -330, 200, weight: 800), Pic(Cork, 130, -10, 470), Pic("🥇", 130, -150, 200), Frog(-480, Pose.Clap, 1.2f), Pic("🎉", 560, 130, 300).Comes(.3f))),
            new("Now I sit on the [shore] and tell stories.",
                "stove, moon",
                Page(Place.Beach, [Pic(Cork, 0, -30, 560), Friend(Crab, -560, size: 1, y: -400), Frog(560, Pose.SitOnTheGround, 1.1f, -390), .. SideBySide(3, 210).Select(x => Pic("🐚", x, -320, 170).Bobs(0, 90, .2f + MathF.Abs(x) / 900))]),
                Page(new Backdrop(Place.Beach, Mood.Night), Pic("🌙", -330, 300, 230).Floating(), Pic(Cork, -30, -60, 560).Wobbles(10, .2f), Friend(Crab, -520, size: 1.1f, y: -400).Feels(Feeling.Asleep), Frog(480, Pose.Sleep, 1, -400)))));
    }
}
