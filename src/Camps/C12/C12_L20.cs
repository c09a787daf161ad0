using System.Runtime.CompilerServices;
using static Kestova.Lessons.HappensWithWords;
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
        Place.Beach,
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
        new("deck", BrightDeck),
        new("spices", "spices"),
        new("trade", Trade),
        new("emperor", Emperor),
    ];

    public override Phrase[] Phrases => ["Six hundred years ago big ships sailed from China to Africa.", ("They came back with a giraffe.", "🦒"), "What did they trade?"];

    public override Phrase[] Tale => ["The crew gets a tall present for the emperor.", ("Nobody knows what giraffes eat, or where to put the neck.", "deck")];

    const string Sailor = "jun in stripes",
    Crew = "five striped friends",
    Voyage = "dotted line over the sea",
    BrightDeck = "ship with a bright floor",
    Trade = "bowl for a sack",
    Emperor = "owl on a throne",
        Silk = "silk", Straw = "straw", Lookout = "lookout", Captain = "captain", Cook = "cook", Tall = "giraffe in a scarf", Hatch = "giraffe in a hatch", Neck = "neck in a scarf",
        Fleet = "treasure ship", RedSail = "red sail on its mast", Bitten = "red sail with a bite", Palace = "red palace", China = "China on the map", Africa = "Africa on the map";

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
        Sprite.Paint(China, 512, canvas => Drawn.Fill(canvas,
            "M 30 200 Q 80 180 100 150 Q 130 100 175 130 Q 230 190 300 170 Q 340 150 350 110 Q 360 50 415 70 Q 475 100 485 140 Q 440 160 430 200 Q 395 220 385 250 Q 425 270 405 300 Q 440 340 425 380 Q 380 430 330 430 Q 300 440 270 410 Q 200 390 190 350 Q 120 350 90 300 Q 40 260 30 200 Z", "#A6E07C", "#5DB150"));
        Sprite.Paint(Africa, 512, canvas => Drawn.Fill(canvas,
            "M 165 55 L 290 45 Q 330 75 385 85 L 410 170 Q 430 225 490 225 Q 470 290 400 345 L 395 400 Q 360 450 335 480 Q 290 505 268 462 L 238 372 Q 250 310 215 270 L 130 262 Q 50 230 48 170 Q 80 95 165 55 Z", "#FFD97A", "#E9A63C"));
        Sprite.Paint(Voyage, () => [Chart(0, 0).Sized(1.32f), Pic(Fleet, 30, 90, 190)]);
        // Red sails, as on the great ships of those days.
        Sprite.Paint(Fleet, 1024, canvas =>
        {
            Drawn.Line(canvas, "M 250 760 V 200 M 530 760 V 50 M 790 760 V 240", "#7A4E2C", 22);
            foreach (var (x, top, wide) in new[] { (250, 230, 210), (530, 80, 300), (790, 270, 200) })
            {
                Drawn.Fill(canvas, $"M {x - wide / 2} {top + 60} Q {x} {top - 30} {x + wide / 2} {top} Q {x + wide / 2 + 40} {(top + 660) / 2} {x + wide / 2} 660 H {x - wide / 2} Q {x - wide / 2 + 30} {(top + 660) / 2} {x - wide / 2} {top + 60} Z", "#F2605B", "#BE2F3C");
                for (var y = top + 110; y < 640; y += 95) Drawn.Line(canvas, $"M {x - wide / 2 + 16} {y} L {x + wide / 2 + 16} {y - 16}", "#FFD27A", 10);
            }
            Drawn.Fill(canvas, "M 40 640 L 190 720 H 820 L 990 600 Q 960 820 860 900 Q 512 950 180 900 Q 70 820 40 640 Z", "#C98E5C", "#8A5630");
            Drawn.Line(canvas, "M 110 770 Q 512 830 930 750", "#FFD27A", 18);
            Drawn.Fill(canvas, "M 60 900 Q 150 840 240 890 Q 340 840 430 895 Q 530 845 620 895 Q 720 840 800 890 Q 900 845 980 905 Q 900 960 512 960 Q 130 960 60 900 Z", "#FFFFFF", "#A9DEFF");
        });
        foreach (var isBitten in new[] { false, true }) Sprite.Paint(isBitten ? Bitten : RedSail, 768, canvas =>
        {
            Drawn.Line(canvas, "M 390 760 V 10", "#8A5630", 34);
            Drawn.Fill(canvas, isBitten ? "M 40 90 Q 390 -10 740 40 Q 770 160 760 250 Q 690 210 650 270 Q 560 250 560 350 Q 480 400 560 470 Q 570 560 660 530 Q 700 590 750 540 L 730 640 H 60 Q 100 360 40 90 Z" : "M 40 90 Q 390 -10 740 40 Q 800 340 730 640 H 60 Q 100 360 40 90 Z", "#F2605B", "#BE2F3C");
            for (var y = 150; y < 620; y += 110) Drawn.Line(canvas, $"M 66 {y + 14} L {(isBitten && y is > 200 and < 560 ? 540 : 740)} {y - 16}", "#FFD27A", 14);
        });
        // Red walls under curved golden roofs.
        Sprite.Paint(Palace, 1024, canvas =>
        {
            Drawn.Fill(canvas, "M 40 900 H 984 V 1010 H 40 Z", "#F4F1EA", "#CFC6B8");
            Drawn.Fill(canvas, "M 110 620 H 914 V 905 H 110 Z", "#E5514B", "#A92F38");
            Drawn.Fill(canvas, "M 250 360 H 774 V 500 H 250 Z", "#E5514B", "#B43640");
            foreach (var x in new[] { 150, 290, 700, 840 }) Drawn.Fill(canvas, $"M {x} 630 H {x + 34} V 905 H {x} Z", "#FFD27A", "#D9902B");
            Drawn.Fill(canvas, "M 410 690 Q 512 620 614 690 V 905 H 410 Z", "#6B2430", "#3F1620");
            foreach (var x in new[] { 320, 450, 580 }) Drawn.Fill(canvas, $"M {x} 400 H {x + 110} V 470 H {x} Z", "#FFE9A8", "#FFC75A");
            Drawn.Fill(canvas, "M 10 640 Q 130 620 230 480 H 794 Q 894 620 1014 640 Q 980 690 900 680 H 124 Q 44 690 10 640 Z", "#FFD34F", "#DE8F1E");
            Drawn.Fill(canvas, "M 150 390 Q 260 370 350 200 H 674 Q 764 370 874 390 Q 840 430 770 420 H 254 Q 184 430 150 390 Z", "#FFD34F", "#DE8F1E");
            Drawn.Line(canvas, "M 340 200 H 684", "#C97A1A", 26);
        });
        Sprite.Paint(BrightDeck, () =>
        [
            Pic(Fleet, 0, 30, 570),
            Box(0, -125, 470, 46, 20, "#FFE27A").Edged(8, "#F2A93B"),
            Pic("✨", 190, -60, 120),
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
        // She stands below the deck, and where she will be is only her shadow.
        foreach (var (name, giraffe) in new[] { (Hatch, "🦒"), ($"{Hatch} empty", Silhouette("🦒", "#B08A6A")) }) Sprite.Paint(name, () =>
            [Box(0, -110, 600, 90, 20, "#E0AC72", "#C98E5C"), Oval(10, -105, 330, 66, "#553B35"), Pic(giraffe, 10, 20, 560).Floating(), Box(0, -220, 600, 180, 0, "#B97B4B", "#7E5330"), Box(0, -140, 600, 26, 8, "#F0C48C", "#C98E5C")]);
        foreach (var (name, scarf) in new[] { (Neck, "🧣"), ($"{Neck} bare", Silhouette("🧣", "#FFD3DC")) }) Sprite.Paint(name, () => [Pic("🦒", 80, -110, 850).Floating(), Pic(scarf, 0, -75, 300).Floating()]);
        Sprite.Paint("bucket for leaves", () => [Pic(Silhouette("🌿", "#A9C48E"), 0, 130, 330).Floating(), Pic("🪣", 0, -90, 420)]);
        Sprite.Paint(Tall, () => [Pic("🦒", 0, 0, 590), Pic("🧣", -55, 25, 190)]);
    }

    static Node OnDeck(params IEnumerable<IPiece?> with) => Aboard(1, Mood.Day, with);

    // The same red sails as from outside.
    static Node Aboard(float zoom, Mood hour, params IEnumerable<IPiece?> with) => Deck(zoom, 60 * zoom - 60, hour, with);

    /// <summary>Where a sentence stands below, the planks begin above it.</summary>
    static Node HighDeck(float zoom, Mood hour) => Deck(zoom, 60 * zoom + 70, hour);

    static Node Deck(float zoom, float y, Mood hour, params IEnumerable<IPiece?> with) =>
        new Node("page") { With = { Landscape(new(Place.ShipDeck, hour), zoom, 0, y), Group("sails", 0, y, 0, 0,
            Pic(RedSail, 640, 320, 760).Floating().Lit(hour switch { Mood.Night => "#8C86D8", Mood.Evening => "#FFC4B0", _ => Color.White })).Sized(zoom), with } }.Fill();

    public Node V1() => Story(
        ([("owl", "Six hundred years ago big ships sailed from China to Africa.")],
            Page(Place.Sea,
                Pic(Fleet, 80, 90, 260).Floating().Moves(110, 90, .3f, 3), Pic(Fleet, -180, 60, 340).Floating().Moves(-140, 60, .3f, 3), Pic(Fleet, 460, 60, 900).Floating().Moves(520, 60, .3f, 3),
                Friend("owl", -640, Pose.Read, 1.15f))),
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
                Friend("🤴🏿", -520, Pose.Bow, 1, -400),
                Pic("🦒", 330, 445, 1850),
                InStripes("mouse", 790, Pose.Mouth, 1.2f))),
        ([("fox surprised", "It … doesn't stop.")],
            Page(Place.Beach,
                // One sees nothing but neck.
                Pic("🦒", 480, 420, 2700).Floating(), Near("long cloud", 330, 390, 620).Moves(250, 390, .1f, 5), Near("cloud", 560, 180, 330).Moves(620, 180, .1f, 5),
                InStripes("fox", -480, Pose.PointUp, 1.2f).Looks(6, -9))),
        ([("jun", "Where do we put the neck?")],
            OnDeck(
                Pic("🦒", 270, 60, 1000),
                InStripes("jun", -480, Pose.Hold, 1.1f, -400, "tape-measure").Looks(6, -9),
                Pic("🪚", 800, -290, 250).Turned(-20))),
        ([("panda", "What do giraffes eat?"), ("panda surprised", "My hat! And now the sail!")],
            OnDeck(
                Pic("🦒", 290, 60, 980),
                // She's eaten a piece of it already.
                Pic(RedSail, -330, 150, 780).Floating().Leaves(2.6f), Pic(Bitten, -330, 150, 780).Floating().Appears(2.6f),
                Friend("panda", -420, Pose.Hold, .8f, -400, holds: "🍜"),
                Pic("cooks-hat", -420, 100, 190).Moves(-90, 215, 1.2f, .8f).Turns(-40, 1.2f, .8f))),
        ([("pip happy", "Land ahead!"), ("🦒", "Mmm.")],
            Aboard(1.2f, Mood.Day, Pic("🦒", 130, 40, 980), InStripes("pip", 330, Pose.UseATelescope, .8f, -75), Pic("🏝️", -640, 130, 330))),
        ([("mouse", "Left! Now right! You're our lighthouse!")],
            InStorm(Pic("🦒", 210, 145, 730).Floating(), InStripes("mouse", -330, Pose.Point, 1.05f, -178).FacingRight().Floating(), Pic("soft light", -40, 230, 900), Pic("🏮", -40, 215, 190).Floating())),
        ([("jun happy", "We're back! They came back with a giraffe!")],
            AtCourt(Mood.Day, 1, Pic("🦒", 420, 60, 960), InStripes("jun", 0, Pose.Cheer, .75f, -400), InStripes("bear", -330, Pose.Cheer, .75f, -400), InStripes("mei", -660, Pose.Clap, .75f, -400))),
        ([("owl surprised", "What a tall present! Open the gate!")],
            AtCourt(Mood.Day, 1, Pic("🦒", 560, 20, 1040).Floating(),
                // The gate is high, but not high enough.
                Box(0, -230, 2000, 430, 0, "#E5514B", "#A92F38"), Box(-600, -10, 1000, 60, 20, "#FFD34F", "#DE8F1E"),
                Box(400, -200, 760, 500, 10, "#C93F40", "#8E2530"), AsOne(new[] { 290, 510 }.Select(x => Box(x, -220, 210, 420, 6, "#7A2430", "#4A1620"))),
                AsOne(InRows(24, 6, 72, 92, 400, -220).Select(at => Oval(at.X, at.Y, 26, 26, "#FFD34F", "#DE8F1E"))),
                Cut("M -470 130 Q -330 90 -300 0 H 300 Q 330 90 470 130 Q 440 160 400 150 H -400 Q -440 160 -470 130 Z", 10, "#FFD34F", "#DE8F1E").At(400, 120),
                King(-400, Pose.Head, 1.2f, -400).Looks(6, -9))),
        ([("🦒", "Mmm!"), ("owl laughs", "My flowers! Ha, ha! And there goes my crown!")],
            AtCourt(Mood.Evening, 1.2f, Pic("🦒", 300, 60, 980), Pic("💐", -50, 225, 230).Leaves(1.2f),
                Friend("owl", -420, Pose.Laugh, .95f, -400).Dressed(shirt: "#FFC93C", trousers: "#E8A020"), Pic("👑", -420, 120, 150).Moves(-50, 215, 1.8f, .8f)))).Speaks("🦒", with: "bear").Speaks("🤴🏿", with: "dad");

    // Out at sea by night. The whole ship leans over, and only a lantern lights the waves.
    static Node InStorm(params IEnumerable<IPiece?> aboard) => new Node("page") { With =
    {
        Box(0, 0, 1980, 1120, 0, "#141A44", "#3D4A8C"),
        AsOne(new[] { (-720f, 400f, 760f), (-60, 480, 700), (680, 390, 820) }.Select(at => Near("long cloud", at.Item1, at.Item2, at.Item3).Lit("#7076A8"))), Pic("⚡", 790, 200, 300).Floating().Comes(.6f),
        Stretched("scenery/sea", 0, -250, 2000, 460).Lit("#5A6BB8"),
        Group("ship", 0, 0, 0, 0, Pic(Fleet, 0, 110, 1500).Floating().Lit("#C9C2F2"), AsOne(aboard)).Turned(-6),
        AsOne(Enumerable.Range(0, 34).Select(i => Cord("#BFD4FF70", 4, new(i * 331 % 1920 - 960, i * 217 % 900 - 330), new(i * 331 % 1920 - 990, i * 217 % 900 - 420)))),
        Stretched("scenery/sea", 0, -540, 2000, 330).Lit("#7C8CD8"), Near("swell", -380, -385, 800).Lit("#B9C4FF"), Near("swell", 420, -395, 900).Lit("#B9C4FF"),
        Pic("🌊", -780, -270, 480).Floating().Bobs(0, 40, .2f), Pic("🌊", 800, -290, 520).Floating().Mirrored().Bobs(0, 40, .5f),
    } }.Fill();

    // A sea chart on the wall, with the way there and back.
    static Node Chart(float x, float y, params IEnumerable<Node> sights) => Group("chart", x, y, 0, 0,
    [
        Box(0, 0, 430, 340, 30, "#8FD6F5", "#4FA3E0").Edged(14, "#B97B4B"),
        Pic(China, 105, 70, 200).Floating(),
        Pic(Africa, -115, -45, 230).Floating(),
        .. Enumerable.Range(0, 7).Select(i => Oval(120 - i * 26, 5 - i * 11 - 26 * MathF.Sin(i * .6f), 14, 14, Color.White)),
        .. sights,
    ]);

    // The emperor's home.
    internal static Node AtCourt(Mood mood, float zoom, params IEnumerable<IPiece?> with) =>
        View(Place.Meadow, Math.Max(zoom, 1.05f), mood, [Pic(Palace, -640, 60, 700).Floating(), Pic(Palace, 640, 60, 700).Floating(), Pic(Palace, 0, 120, 1050).Floating(), .. with]);

    public Node V3() => TellAndAsk(
    [
        Taught("spices", "A small sack of spices could cost as much as a horse.", "What did they carry home in sacks?"),
        Taught("trade", "What did they trade? Silk for spices, and jokes for jokes.", "What changes places here?"),
        Taught("crew", "Nearly thirty thousand people were in the crew. Who did the washing-up?", "Who works together on a ship?"),
        Taught("voyage", "Seven times they made this voyage, and nobody had a phone.", "Where's the ship on its dotted line?"),
        Taught("emperor", "The emperor thought that she was an animal from a fairy tale.", "Who got the tallest present?"),
    ],
    [
        Page(Place.Market,
            Pic("⚖️", 70, -180, 620),
            Pic("spices", -120, -180, 200).Floating(),
            Pic("🐎", 275, -170, 230).Floating()),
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
            Chart(70, -130, Pic("🐋", 30, -110, 90).Floating()).Sized(1.35f),
            Pic(Fleet, 200, -90, 190).Moves(130, -130, .2f, 1.4f)),
        AtCourt(Mood.Day, 1,
            King(-130, Pose.Read, .6f, -400),
            Pic("🦒", 220, -90, 620),
            Pic("✨", 130, 90, 110),
            Pic("🌟", 330, 60, 90))
    ],
    [
        // On the way home.
        View(Place.Sea, 1.3f, Mood.Day, Pic("spices", 0, -80, 680).Floating(), Friend("mouse", 0, Pose.Sneeze, 1, 130).Floating(), Pic("💨", 310, 280, 260).Floating().Comes(.6f)),
        View(Place.Beach, 1.3f, Mood.Evening, InStripes("bear", -285, Pose.Hold, 1, -400, "porcelain-bowl").Gets("spices", 1), Friend("👳🏿‍♂️", 285, Pose.Hold, .95f, -400, "spices").Gets("porcelain-bowl", 1),
            Arrow().At(0, 110), Arrow().Turned(180).At(0, 0)),
        OnDeck([.. new[] { "fox", "bear", "mei" }.Select((who, i) => InStripes(who, -270 + i * 270, Pose.Pull, .95f))]),
        View(Place.Library, 1.3f, Mood.Day, Chart(0, 0, Pic("⛈️", 10, 80, 110).Floating(), Pic("🌊", 60, -110, 100).Floating()).Sized(2.1f), Pic(Fleet, 130, 40, 330).Floating().Moves(0, 0, .2f, 1.8f).Wobbles(9, .3f).Wobbles(9, 1)),
        AtCourt(Mood.Night, 1, Pic("🦒", 130, 20, 900), King(-230, Pose.Hold, .9f, -400)),
    ]);

    static Node Arrow() => AsOne(Stroke("M -80 20 Q -10 -40 50 0", 26, Color.Yellow, Color.Orange), Cut("M 30 -46 L 104 24 L 6 40 Z", 10, Color.Yellow, Color.Orange));

    public Node V5() => WithLargeThings( LookFirst.ThenBring(new C12_L20_V5(), Place.Beach,
        [
            ("mei",
                "Our first ship carries treasure.",
                View(Place.Beach, 1.3f, Mood.Day, Pic(Fleet, 360, 110, 1000).Floating(), Friend("mei", -620, Pose.Hold, 1.2f, holds: "📜"), Pic("open chest", 330, -210, 420), Pic("💎", 330, 0, 230).Floating())),
            ("panda", "The second one carries lunch.",
                View(Place.Beach, 1.6f, Mood.Day, Pic(Fleet, 420, 110, 1000).Floating(), Friend("panda", -480, Pose.Eat, 1.25f, holds: "🍋"), Pic("🧺", 300, -190, 440), Pic("🍋", 620, -270, 260))),
            ("jun",
                "The third one carries water, only water.",
                View(Place.Beach, 1.2f, Mood.Evening, Pic(Fleet, 420, 110, 1000).Floating(), Friend("jun", -480, Pose.Kick, 1.25f).FacingRight(), Pic("🛢️", 60, -170, 460))),
            ("🦒", "Mmm?", View(Place.Beach, 1.8f, Mood.Day, Pic(Fleet, 520, 130, 900).Floating(), Pic("🦒", -320, 60, 960))),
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
            ("giraffe", "🦒"),
            ("leaves", "🌿"),
            ("scarf", "🧣"),
        ],
        Load("Bowls in the box, silk in the chest, the vase in the straw!", "Nothing has broken. You have a sailor's hands!",
            Aboard(1.4f, Mood.Day, [InStripes("jun", -300, Pose.Hold, 1.35f).Feels(Feeling.Proud), .. Enumerable.Range(0, 7).Select(i => Pic("porcelain-bowl", 360 + i % 2 * 16, -280 + i * 96, 330).Floating())]),
            ("silk", "open chest", Silk), ("vase", Straw, "vase"), ("bowls", "open-box", "porcelain-bowl")),
        Load("Rice in the sack, beans in the barrel, lemons in the basket!", "Lemons keep the crew healthy.",
            Aboard(1.7f, Mood.Evening, [.. new[] { "fox", "mei", "bear" }.Select((who, i) => InStripes(who, -560 + i * 560, Pose.Eat, 1.25f, holds: "🍋").Feels(Feeling.Surprised))]),
            ("beans", "🛢️", "🫘"), ("lemons", "🧺", "🍋"), ("rice", "sack", "🍚")),
        Load("One steers, one cooks, and one looks for land. Who?", "Everybody is at work, and nobody is seasick yet.",
            Aboard(1.2f, Mood.Day, [.. new[] { Cook, Lookout, Captain }.Select((who, i) => Pic(who, -580 + i * 580, -90, 640))]),
            ("cook", "🍳", Cook), ("lookout", "🔭", Lookout), ("captain", "ship-wheel #B97B4B", Captain)),
        Load("Now the tall present, with her lunch and her scarf!", "It's the longest scarf in the history of the sea.",
            Aboard(1.5f, Mood.Evening, [Pic(Tall, 160, 30, 980), InStripes("mouse", -560, Pose.PointUp, 1.4f)]),
            ("giraffe", $"{Hatch} empty", Hatch), ("leaves", "bucket for leaves", "🌿"), ("scarf", $"{Neck} bare", Neck))).Speaks("🦒", with: "bear"), 1.35f, -245);

    /// <summary>What is to be carried lies there so large, and so high.</summary>
    static Node WithLargeThings(Node scene, float size, float y)
    {
        foreach (var home in scene.Children.Where(page => page.Name.StartsWith("picture ", StringComparison.Ordinal)).SelectMany(page => page["cards"].Children))
            (home.Position, home.Scale) = (new(home.Position.X * size, y), new(size));
        return scene;
    }

    // Three places on a ship's floor, each with what shows where its thing belongs.
    static Lacking Load(string line, string reply, Node then, params (string Card, Sprite Where, Sprite There)[] places) => new(
        // The ship is cut open at the quay, and each thing finds its room below the deck.
        AsOne(new[] { -520, 120, 700 }.Select((x, i) => Pic(RedSail, x, 560, i == 1 ? 620 : 480).Floating())),
        Cut("M -980 -20 Q -900 20 -820 10 H 820 Q 900 20 980 -60 Q 960 350 760 500 H -760 Q -940 330 -980 -20 Z", 30, "#C98E5C", "#8A5630").At(60, 350),
        Box(60, 342, 1660, 34, 10, "#FFD27A", "#E0A25E"),
        AsOne(SideBySide(3, 480).Select(x => AsOne(Box(x + 150, 130, 460, 400, 14, "#FFEFCF", "#EFCB92").Edged(14, "#7A4E2C"), Oval(x + 150, 290, 60, 50, "#FFE27A")))),
        Box(0, -335, 2000, 430, 0, "#C3CEDF", "#94A3BC"), Box(0, -124, 2000, 30, 8, "#E3EAF4", "#B9C9DD"),
        Friend("mei", -800, Pose.Point, .85f, -300))
    {
        Asks = ("mei", line),
        Answers = [.. places.Select((p, i) => new Lack(p.Card,
            PlaceOf(p, -330 + i * 480, i == places.Length - 1 ? then : null),
            i == places.Length - 1 ? [("giraffe" == p.Card ? "jun" : "mei", reply)] : []))],
    };

    // When the last thing is on board, one sees what it's all for.
    static Node PlaceOf((string Card, Sprite Where, Sprite There) place, float x, Node? then) => LookFirst.Goal(place.Card, x, 130, 380, 380,
        Pic(place.Where, 0, 0, 350),
        // Who works there takes the whole place.
        Group("there", 0, 0, 0, 0, place.There.Name is Cook or Lookout or Captain ? Pic(place.There, 0, 10, 440) : place.There.Name is Hatch or Neck ? Pic(place.There, 0, 0, 350) : Pic(place.There, 0, 130, 230), then is null ? new Springy() : Group("then", -x, -130, 0, 0, then).Comes(.4f)));

    public Node V6()
    {
        var scene = FindSeveral(new C12_L20_V6().Replying("fox",
            "They traded silk and porcelain.",
            "They came back with spices and a giraffe.",
            "Six hundred years ago they sailed from China to Africa.",
            "By night they had the stars, by day a compass."),
        [
            ("silk", Silk),
            ("Africa", Africa),
            ("giraffe", "🦒"),
            ("stars", "🌟"),
            ("porcelain", "porcelain-bowl"),
            ("spices", PictureOf("spices")),
            ("China", China),
            ("compass", "🧭"),
        ],
        ("What did the ships take with them to trade?", "silk,porcelain"),
        ("What did they bring home, one in sacks and one on legs?", "spices,giraffe"),
        ("Where did the voyage begin, and where did it turn round?", "China,Africa"),
        ("How did they find the way without a phone?", "stars,compass"));
        // The stall has room for them: the upper shelf is high enough.
        var stall = scene.Below<FewAtOnce>()!;
        // Two on each shelf, so large that one sees what they are.
        stall.places = [.. stall.places.Where((_, i) => i % 3 < 2).Select((at, i) => new Vector2(at.X + (i % 2 == 0 ? 60 : 190), at.Y + (at.Y > 0 ? 24 : 6)))];
        foreach (var card in scene.Get<C12_L20_V6>()!.cardTransList) card["face"]["Image"].Zoom = card.Name == "silk" ? 1.33f : 1.21f;
        // What two of them tell together is seen at once.
        var answered = new Node("answered") { With = { new[]
        {
            View(Place.Market, 1.5f, Mood.Day, Pic("🦒", 480, 110, 1020).Floating(), InStripes("bear", -560, Pose.Hold, 1.15f, -400, "porcelain-bowl"), Trader(-60, Silk), TableEdge(-260, "#F2C46B")),
            View(Place.Sea, 1.3f, Mood.Evening, Pic(Fleet, 0, 0, 1050).Floating(), Pic("🦒", 200, 190, 700).Floating(), Pic("spices", -330, -60, 230).Floating(), Flat("water", 0, -460, 2000, 400, "#3F9FE2", 0)),
            Aboard(1.6f, Mood.Day, Chart(60, 40, Pic("🦒", -110, -20, 130).Floating()).Sized(2.1f), Pic(Fleet, 330, 130, 260).Floating().Moves(60, 10, .1f, 2), InStripes("fox", -760, Pose.Point, 1, -400).FacingRight()),
            Aboard(1.3f, Mood.Night, Pic("🦒", 480, 50, 980).Floating(), InStripes("mouse", -560, Pose.UseATelescope, 1.5f, -400).FacingRight(), Pic("🧭", -60, -240, 330),
                Pic("🌟", -300, 400, 190).Floating().Comes(.2f), Pic("⭐", 0, 330, 150).Floating().Comes(.4f)),
        }.Select(Later) } }.Fill();
        answered.Touchable = false;
        scene.Add(answered);
        return scene;
    }

    public Node V7() => WrittenSheets.Of(new C12_L20_V7(), new C_btn_submit_C12_L20_V7(), Place.Room, hints: true,
        ("Who is it, and where does he stand?", ["The [sailor] washes the [deck]."],
            Views.Led(HighDeck(1.3f, Mood.Day), [InStripes("jun", -60, Pose.Sweep, 1, -290), Pic("🪣", 330, -190, 230)],
                InStripes("jun", -360, Pose.Head, 1, -290), Pic("🫧", -60, 60, 260).Floating().Comes(.1f), Pic("🦒", 400, 130, 840).Floating(), Pic("🐾", 60, -250, 200).Floating().Comes(.3f)), "He has missed a spot."),
        ("Who got a giraffe as a present?", ["The [emperor] loves the [giraffe]."],
            Views.Led(AtCourt(Mood.Day, 1.2f), [King(-360, Pose.Beckon, 1, -290), Pic("🦒", 360, 130, 860).Floating()],
                Friend("owl", -300, Pose.Cheer, 1, -290).Dressed(shirt: "#FFC93C", trousers: "#E8A020"), Pic("🦒", 260, 130, 860).Floating(),
                Pic("👑", -300, 230, 190).Floating().Moves(60, 230, .2f, .6f), Pic("❤️", -480, 330, 190).Floating().Comes(.3f)), "And she loves his hats."),
        ("What are they doing, and what's in the sack?", ["They [trade] bowls for [spices]."],
            Views.Led(View(Place.Market, 1.4f, Mood.Day), [InStripes("bear", -300, Pose.Hold, 1, -290, "porcelain-bowl"), Friend("👳🏿‍♂️", 300, Pose.Hold, .9f, -290, "spices")],
                InStripes("bear", -300, Pose.Sneeze, 1, -290), Pic("spices", -60, -160, 260).Floating(), Friend("👳🏿‍♂️", 380, Pose.Hold, .9f, -290, "porcelain-bowl").Feels(Feeling.Happy), Pic("💨", 30, 180, 300).Floating().Comes(.2f)), "Achoo! Agreed."),
        ("Who sings, and what was long?", ["The [crew] sings on the long [voyage]."],
            Views.Led(HighDeck(1.6f, Mood.Evening), [.. new[] { "bear", "fox", "mei", "rabbit" }.Select((who, i) => InStripes(who, -560 + i * 330, Pose.Sing, .95f, -290))],
                [.. new[] { "bear", "fox", "mei", "rabbit" }.Select((who, i) => InStripes(who, -700 + i * 300, Pose.Stand, .95f, -290).Feels(Feeling.Asleep)), Pic("🦒", 640, 130, 840).Floating(), Pic("🎶", 330, 400, 230).Floating().Comes(.2f)]),
            "They know one song. It has ninety verses."));

    public Node V8()
    {
        string[] guests = ["kitchen", "palace", "Grandma's table", "giraffe"];
        Dictionary<string, Sprite> things = new() { ["red spices"] = "🌶️", ["silk"] = Silk, ["porcelain"] = "porcelain-bowl", ["leaves"] = "🌿" };
        // One customer at a time comes to the counter, and then uses what they got.
        Node[][] looks =
        [
            [Friend("panda", 0, Pose.Cook, 1.1f, -270, wears: "cook's cap"),
                View(Place.Beach, 1.5f, Mood.Day, Friend("panda", -100, Pose.Shout, 1.25f, -400, wears: "cook's cap").Feels(Feeling.Surprised), Pic("🔥", 330, 200, 430).Floating(),
                    Pic("🌶️", 560, -200, 430))],
            [Friend("👸🏻", 0, Pose.Shoulders, 1.05f, -300), View(Place.Beach, 1.8f, Mood.Evening, Friend("👸🏻", -100, Pose.Dance, 1.1f, -400).PutsOn("🧣"), Pic(Silk, 500, -150, 560), Pic("✨", 400, 260, 330).Floating())],
            [Friend("grandma", 0, Pose.Shrug, 1.15f, -300), View(Place.Sea, 1.4f, Mood.Day, Friend("grandma", -160, Pose.Drink, 1.3f, -400, "porcelain-bowl"), Pic("🫖", 460, -130, 620))],
            [Pic("🦒", 90, 20, 1040).Floating(), View(Place.Island, 1.5f, Mood.Day, Pic("🦒", 190, 10, 1000).Wobbles(3, .1f), Pic("🌿", -260, 230, 520).Floating(), Pic("❤️", 600, 330, 260).Floating())],
        ];
        var harbour = LookFirst.ThenBring(new IntroDrag_C12_L20_V8(), Place.Beach,
            [
                ("mei happy", "Good morning, harbour! The fruit goes to the left.",
                    Page(Place.Beach,
                        Friend("mei", 460, Pose.Wave, 1.3f, holds: "🚩"),
                        Pic("🧺", 160, -230, 300).Moves(-620, -230, 1, 1.4f),
                        Pic("🍎", 160, -120, 150).Moves(-620, -120, 1, 1.4f))),
                ("bear tired", "Cloth goes to the right, and I go to bed.",
                    Page(Place.Beach, Friend("bear", -420, Pose.WakeUp, 1.3f), Pic(Silk, -40, -220, 320).Moves(640, -220, 1, 1.4f))),
                ("mei happy", "Here she comes!",
                    Page(Place.Sea, Pic(Fleet, 1300, 100, 820).Moves(300, 100, .3f, 2.4f), Friend("mei", -620, Pose.Wave, 1.2f))),
            ],
            [.. things.Select(t => (t.Key, t.Value))],
            Asks(0, "panda", "The cook wants something that bites your tongue.", "red spices", "Mmm! Now the soup bites back."),
            Asks(1, "rabbit", "A princess needs a dress, but not the worms.", "silk", "It's as soft as a cloud."),
            Asks(2, "grandma", "My cup fell down. What can you give me?", "porcelain", "A bowl! Now I can drink more tea."),
            Asks(3, "mouse", "Somebody tall is hungry, and the sail is gone again!", "leaves", "Mmm! That means: thank you.")).WithShip("🫖", y: 130, size: 440);
        // Her sails are red, as ever.
        foreach (var ship in harbour["ship"].Children) ship.Lit("#FF8A7A");
        return WithLargeThings(harbour, 1.5f, -235);

        Lacking Asks(int guest, string who, string line, string good, string reply)
        {
            const float x = 260;
            var waits = looks[guest][0].At(x + looks[guest][0].Position.X, looks[guest][0].Position.Y);
            return new([waits, TableEdge(-80, "#D9A06B"), Box(0, -520, 2000, 160, 0, "#BF8652")])
            {
                Row = -275,
                Asks = (who, line),
                Others = [.. things.Keys.Where(g => g != good)],
                Answers = [new Lack(good,
                    LookFirst.Goal(guests[guest], x, 130, 760, 560, Group("", 0, 0, 0, 0),
                        Group("there", 0, -130, 0, 0, new Instead { of = waits }, Group("page", -x, 0, 0, 0, looks[guest][1]))),
                    (who, reply))],
            };
        }
    }

    public Node V9() => new C12_L20_V9().Closes(Place.Beach, Grows.Ship,
    [
        ("Six hundred years [ago] big ships left China.",
            Page(Place.Sea, Friend("owl", -700, Pose.Wave, 1.05f),
                Until(Pic(Fleet, 200, 90, 800).Floating(), Pic(Fleet, 200, 90, 800).Floating().Moves(420, 90, .1f, 3), Pic(Fleet, -260, 100, 430).Floating().Comes(.3f),
                    Pic(Fleet, 0, 130, 300).Floating().Comes(.6f)))),
        ("They came [back] with a giraffe and some very long stories.",
            AtCourt(Mood.Day, 1,
                Until(InStripes("jun", -200, Pose.Wave, 1.2f), InStripes("jun", -600, Pose.Head, 1.1f), Pic("🦒", 60, 60, 960), Pic("🚪", -270, 250, 330).Floating().Turned(-14),
                    Pic("💥", -270, 250, 330).Floating().Comes(.1f)))),
        ("What did they [trade] for the silk?",
            Page(Place.Market,
                Until(AsOne(InStripes("bear", -300, Pose.Hold, 1.15f, holds: Silk), Friend("👳🏿‍♂️", 300, Pose.Hold, 1, holds: "sack")),
                    InStripes("bear", -300, Pose.Hold, 1.15f, holds: "sack").Feels(Feeling.Happy), Friend("👳🏿‍♂️", 130, Pose.Head, 1).Feels(Feeling.Surprised),
                    Pic("🦒", 460, 70, 900).Floating(), Pic("🧣", 350, 60, 300).Floating()))),
        ("Jun wants to be a [sailor], so he's learning knots.",
            OnDeck(Until(AsOne(Friend("jun", -160, Pose.Think, 1.3f), Pic("🪢", 330, -200, 380)), InStripes("jun", -560, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                Pic("🦒", 60, 60, 950), Pic("🪢", -20, 60, 420).Floating().Comes(.2f)))),
        ("The whole [crew] sang when they saw land.",
            OnDeck(Until(Pic(Crew, 0, 0, 960), AsOne(new[] { "bear", "fox", "mei" }.Select((who, i) => InStripes(who, -700 + i * 290, Pose.Sing, 1))),
                Pic("giraffe laughs", 330, 20, 900).Floating(), Pic("🎶", 90, 330, 260).Floating().Comes(.2f)))),
        ("It was a long [voyage] over three seas.",
            Page(Place.Sea, Chart(0, 40, Pic("🏝️", 30, -90, 100).Floating(), Pic("🐙", 150, -100, 80).Floating()).Sized(1.9f),
                Until(Pic(Fleet, -160, -20, 260).Floating(), Pic(Fleet, -160, -20, 260).Floating().Moves(190, 160, .1f, 2), Pic("🦒", 190, 260, 200).Floating().Comes(2)))),
        ("The giraffe's neck stuck out of the [deck].", OnDeck(Until(ThroughTheDeck(60, "🦒", -190), ThroughTheDeck(60, "🦒", 30)), InStripes("jun", -560, Pose.PointUp, .8f, -130).Floating())),
        ("These [spices] smell of cinnamon and sunshine.",
            Page(Place.Market,
                Until(AsOne(Pic("sack", 160, -60, 700), InStripes("fox", -560, Pose.Nose, 1.15f)), Pic("spices", -60, -130, 560),
                    InStripes("fox", -640, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("🦒", 360, 70, 950).Floating(), Pic("💨", -90, 260, 430).Floating().Comes(.2f)))),
        ("The [emperor] took off his crown and bowed to the giraffe.",
            AtCourt(Mood.Evening, 1.2f, Pic("🦒", 330, 60, 980),
                Until(King(-360, Pose.Stand, .95f, -400), Friend("owl", -300, Pose.Bow, .95f, -400).Dressed(shirt: "#FFC93C", trousers: "#E8A020"),
                    Pic("👑", -300, 130, 190).Floating().Moves(10, 215, .5f, .7f)))),
        ("Giraffes eat [leaves], and sometimes hats.",
            Page(Place.Hills, Pic("🦒", -160, 60, 860),
                Until(Friend("panda", 460, Pose.Hold, 1.2f, holds: "🌿", wears: "cook's cap"), Friend("panda", 460, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                    Pic("cooks-hat", 400, 330, 260).Floating().Moves(-440, 230, .1f, .6f)))),
    ]).Farewell(([("mouse", "The giraffe is our captain now. She says: Mmm!")],
        Aboard(1.3f, Mood.Day, Pic("🦒", 130, 0, 900).Floating(), Pic("ship-wheel #B97B4B", -230, -160, 460), Pic("🎩", 20, 410, 150).Floating(),
            InStripes("mouse", -640, Pose.Cheer, 1.3f, -400), InStripes("bear", 680, Pose.Cheer, 1, -400))))
        .Ends("mouse", "All aboard! Who's going to steer?");
}
