using System.Runtime.CompilerServices;
using SkiaSharp;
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

    public override Phrase[] Phrases => [("Six hundred years ago big ships sailed from China to Africa.", Fleet), ("They came back with a giraffe.", "🦒"), "What did they trade?"];

    public override Phrase[] Tale => ["The crew gets a tall present for the emperor.", ("Nobody knows what giraffes eat, or where to put the neck.", "deck")];

    const string Sailor = "jun in stripes",
    Crew = "five striped friends",
    Voyage = "dotted line over the sea",
    BrightDeck = "ship with a bright floor",
    Trade = "bowl for a sack",
    Emperor = "owl on a throne",
        Silk = "silk", Straw = "straw", Lookout = "lookout", Captain = "captain", Cook = "cook",
        Steers = "captain at the wheel", Cooks = "cook at the pot", OpenSack = "open red sack", Shards = "cup in pieces", Begins = "China with a flag", TurnsRound = "Africa with an arrow",
        Tall = "giraffe in a scarf", Hatch = "giraffe in a hatch", Neck = "neck in a scarf",
        Fleet = "treasure ship", Hull = "hull of the treasure ship",
        Crown = "emperor's crown", TopHat = "captain's hat", Barrel = "wooden barrel", Rice = "bowl of rice", Beans = "heap of beans", Lemons = "heap of lemons", Bowls = "pile of bowls",
        RedSail = "red sail on its mast", Bitten = "red sail with a bite", Palace = "red palace", China = "China on the map", Africa = "Africa on the map";

    static Node InStripes(string who, float x, Pose pose = Pose.Stand, float size = 1, float y = Kit.Ground, Sprite? holds = null) =>
        Friend(who, x, pose, size, y, holds).Dressed(shirt: "#F4F8FF", trousers: "#2F5FA8", front: "t-shirt-striped");

    static Node Skipper(float x, Pose pose, float size, float y) => Friend("bear", x, pose, size, y, wears: TopHat).Dressed(shirt: "#2F5FA8", trousers: "#F4F8FF");

    internal static Node King(float x,
        Pose pose = Pose.Stand, float size = 1.2f,
        float y = Kit.Ground) => Friend("owl", x, pose, size, y, wears: Crown).Dressed(shirt: "#FFC93C", trousers: "#E8A020");

    const int Leaks = 10;

    static void PaintHull(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 40 640 L 190 720 H 820 L 990 600 Q 960 820 860 900 Q 512 950 180 900 Q 70 820 40 640 Z", "#C98E5C", "#8A5630");
        Drawn.Line(canvas, "M 110 770 Q 512 830 930 750", "#FFD27A", 18);
        PaintFoam(canvas);
    }

    /// <summary>Without her middle sail only a scrap hangs on the mast.</summary>
    static void PaintShip(SKCanvas canvas, bool isWhole)
    {
        Drawn.Line(canvas, "M 250 760 V 200 M 530 760 V 50 M 790 760 V 240", "#7A4E2C", 22);
        foreach (var (x, top, wide) in new[] { (250, 230, 210), (530, 80, 300), (790, 270, 200) })
        {
            if (!isWhole && x == 530)
            {
                Drawn.Fill(canvas, "M 400 120 Q 530 60 680 90 L 650 190 L 600 150 L 560 230 L 500 160 L 450 210 Z", "#F2605B", "#BE2F3C");
                continue;
            }
            Drawn.Fill(canvas, $"M {x - wide / 2} {top + 60} Q {x} {top - 30} {x + wide / 2} {top} Q {x + wide / 2 + 40} {(top + 660) / 2} {x + wide / 2} 660 H {x - wide / 2} Q {x - wide / 2 + 30} {(top + 660) / 2} {x - wide / 2} {top + 60} Z", "#F2605B", "#BE2F3C");
            for (var y = top + 110; y < 640; y += 95) Drawn.Line(canvas, $"M {x - wide / 2 + 16} {y} L {x + wide / 2 + 16} {y - 16}", "#FFD27A", 10);
        }
        PaintHull(canvas);
    }

    static void PaintFoam(SKCanvas canvas) =>
        Drawn.Fill(canvas, "M 60 900 Q 150 840 240 890 Q 340 840 430 895 Q 530 845 620 895 Q 720 840 800 890 Q 900 845 980 905 Q 900 960 512 960 Q 130 960 60 900 Z", "#FFFFFF", "#A9DEFF");

    /// <summary>Whoever is on board stands behind the rim.</summary>
    static Node Sailing(float x, float y, float size, Color light, params IEnumerable<IPiece?> aboard) =>
        AsOne(Pic(Fleet, x, y, size).Floating().Lit(light), AsOne(aboard), Pic(Hull, x, y, size).Floating().Lit(light));

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Sailor, () => [InStripes("jun", 0, Pose.Pull, 1.1f, -290), Pic("🪢", -190, 40, 210)]);
        Sprite.Paint(Crew, 512, () => Group("", 0, 0, 600, 600,
            new[] { "bear", "fox", "mei", "panda", "mouse" }.Select((who, i) => InStripes(who,
                -230 + i * 115, i % 2 == 0 ? Pose.Cheer : Pose.Wave, .62f, i % 2 == 0 ? -215 : -290))));
        // They sit on top of a head, and leave the eyes free.
        Sprite.Paint(Crown, () => [Pic("👑", 0, 120, 400).Floating()]);
        Sprite.Paint(TopHat, () => [Pic("🎩", 0, 100, 400).Floating()]);
        Sprite.Paint(Beans, () => [.. new[] { (0, 90), (-90, -40), (90, -40), (-180, -170), (0, -170), (180, -170) }.Select(at => Pic("🫘", at.Item1, at.Item2, 230).Floating())]);
        Sprite.Paint(Lemons, () => [Pic("🍋", 0, 70, 300).Floating(), Pic("🍋", -130, -120, 300).Floating(), Pic("🍋", 130, -120, 300).Floating()]);
        Sprite.Paint(Rice, () => [Pic("🍚", 0, -90, 400).Floating()]);
        Sprite.Paint(Bowls, () => [.. Enumerable.Range(0, 3).Select(i => Pic("porcelain-bowl", 0, -150 + i * 130, 400).Floating())]);
        Sprite.Paint(Barrel, 768, canvas =>
        {
            Drawn.Fill(canvas, "M 180 60 Q 384 20 588 60 Q 690 384 588 710 Q 384 750 180 710 Q 78 384 180 60 Z", "#D59A62", "#8A5630");
            foreach (var x in new[] { 250, 340, 430, 520 }) Drawn.Line(canvas, $"M {x} 70 Q {x + (x - 385) / 2} 384 {x} 715", "#7A4E2C", 7);
            foreach (var (y, side) in new[] { (190, 142), (570, 142) }) Drawn.Line(canvas, $"M {side} {y} Q 384 {y + 40} {768 - side} {y}", "#59606E", 40);
            Drawn.Fill(canvas, "M 180 60 Q 384 0 588 60 Q 384 130 180 60 Z", "#7CCBF5", "#3F9FE2");
        });
        Sprite.Paint(China, 512, canvas => Drawn.Fill(canvas,
            "M 30 200 Q 80 180 100 150 Q 130 100 175 130 Q 230 190 300 170 Q 340 150 350 110 Q 360 50 415 70 Q 475 100 485 140 Q 440 160 430 200 Q 395 220 385 250 Q 425 270 405 300 Q 440 340 425 380 Q 380 430 330 430 Q 300 440 270 410 Q 200 390 190 350 Q 120 350 90 300 Q 40 260 30 200 Z", "#A6E07C", "#5DB150"));
        Sprite.Paint(Africa, 512, canvas => Drawn.Fill(canvas,
            "M 165 55 L 290 45 Q 330 75 385 85 L 410 170 Q 430 225 490 225 Q 470 290 400 345 L 395 400 Q 360 450 335 480 Q 290 505 268 462 L 238 372 Q 250 310 215 270 L 130 262 Q 50 230 48 170 Q 80 95 165 55 Z", "#FFD97A", "#E9A63C"));
        Sprite.Paint(Voyage, () => [Chart(0, 0).Sized(1.32f), Pic(Fleet, 40, 45, 130).Floating()]);
        // Red sails, as on the great ships of those days.
        Sprite.Paint(Fleet, 1024, canvas => PaintShip(canvas, isWhole: true));
        Sprite.Paint(Hull, 1024, PaintHull);
        // The giraffe has eaten a sail of the harbour's own ship. With each mistake she lies deeper in the water.
        foreach (var hits in Enumerable.Range(0, Leaks + 1)) Sprite.Paint($"{Fleet} {hits}", 1024, canvas =>
        {
            canvas.Save();
            canvas.ClipRect(new(0, 0, 1024, 910));
            canvas.Translate(0, hits * 42);
            canvas.RotateDegrees(hits * -2, 512, 700);
            PaintShip(canvas, isWhole: false);
            canvas.Restore();
            PaintFoam(canvas);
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
            Pic("porcelain-bowl", -150, 0, 300).Floating(),
            Pic("sack", 150, 0, 310).Floating(),
            Arrow().Sized(1.7f).At(0, 200),
            Arrow().Sized(1.7f).Turned(180).At(0, -200),
        ]);
        Sprite.Paint(Emperor, () => [Pic("throne", 0, 0, 590), King(0, Pose.Sit, .82f, -210)]);
        Sprite.Paint(Silk, () => [Pic("cloth-rolls", 0, 0, 560)]);
        Sprite.Paint(Straw, 768, canvas =>
        {
            Drawn.Fill(canvas, "M 20 700 Q 90 400 250 250 Q 384 140 520 250 Q 680 400 748 700 Q 384 760 20 700 Z", "#FFDB78", "#D9982F");
            for (var i = 0; i < 70; i++)
            {
                var y = 300 + i * 67 % 390;
                var x = 384 + (i * 131 % 100 - 55) * (y - 100) / 110;
                Drawn.Line(canvas, $"M {x} {y} l {40 + i * 13 % 40} {i * 29 % 60 - 30}", i % 2 == 0 ? "#FFF0AE" : "#B97726", 7);
            }
        });
        Sprite.Paint(Captain, () => [Skipper(0, Pose.Point, 1.05f, -290)]);
        Sprite.Paint(Cook, () => [Friend("panda", 0, Pose.Hold, 1.05f, -290, holds: "🍲", wears: "cooks-hat")]);
        Sprite.Paint(Steers, () => [Skipper(0, Pose.Hold, 1.05f, -290), Pic("ship-wheel #B97B4B", 0, -100, 330).Floating()]);
        Sprite.Paint(Cooks, () => [Friend("panda", -90, Pose.Cook, .9f, -290, wears: "cooks-hat")]);
        Sprite.Paint(Begins, () => [Pic(China, 0, 0, 560).Floating(), Pic("🚩", 90, 130, 270).Floating()]);
        Sprite.Paint(TurnsRound, () => [Pic(Africa, -70, 0, 560).Floating(),
            AsOne(Stroke("M 250 -60 H 60 Q -70 -50 -70 50 Q -60 140 60 140 H 150", 50, "#F5365C"), Cut("M 140 50 L 290 140 L 140 230 Z", 10, "#F5365C")).Sized(.85f).At(65, -40)]);
        Sprite.Paint(OpenSack, 768, canvas =>
        {
            canvas.Save();
            canvas.ClipRect(new(0, 340, 768, 768));
            ((Sprite)Dyed("sack", "#E5484D")).Paint(canvas, new(0, 0, 768, 768));
            canvas.Restore();
            Drawn.Fill(canvas, "M 170 345 Q 384 270 598 345 Q 384 430 170 345 Z", "#A92F38", "#7E2030");
            Drawn.Fill(canvas, "M 205 345 Q 270 190 384 180 Q 498 190 563 345 Q 384 405 205 345 Z", "#FFC04D", "#E8772E");
        });
        Sprite.Paint(Shards, 768, canvas =>
        {
            Drawn.Fill(canvas, "M 60 330 L 150 390 L 210 310 L 290 400 L 350 330 Q 350 560 250 600 Q 90 580 60 330 Z", "#FFFFFF", "#BFD8F2");
            Drawn.Fill(canvas, "M 420 560 L 470 410 L 540 460 L 600 360 L 690 420 Q 700 560 610 600 Q 500 620 420 560 Z", "#FFFFFF", "#BFD8F2");
            Drawn.Fill(canvas, "M 330 600 L 370 500 L 430 610 Z", "#FFFFFF", "#BFD8F2");
            Drawn.Line(canvas, "M 90 470 Q 200 520 330 460 M 460 530 Q 560 560 680 500", "#3F7FD9", 26);
        });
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
    static Node HighDeck(float zoom, Mood hour, params IEnumerable<IPiece?> with) => Deck(zoom, 60 * zoom + 70, hour, with);

    static Node Deck(float zoom, float y, Mood hour, params IEnumerable<IPiece?> with) =>
        new Node("page") { With = { Landscape(new(Place.ShipDeck, hour), zoom, 0, y), Group("sails", 0, y, 0, 0,
            Pic(RedSail, 640, 320, 760).Floating().Lit(hour switch { Mood.Night => "#8C86D8", Mood.Evening => "#FFC4B0", _ => Color.White })).Sized(zoom), with } }.Fill();

    public Node V1() => Story(
        ([("owl", "Six hundred years ago big ships sailed from China to Africa.")],
            Page(Place.Sea, Route(
                Pic(Palace, 600, 260, 400).Floating(), Pic("🦒", -570, 50, 470).Floating(),
                AsOne(Enumerable.Range(0, 3).Select(i => Pic(Fleet, 440 - i * 215, -80 - i * 70, 260).Floating().Moves(290 - i * 215, -140 - i * 20, .3f, 3)))))),
        ([("jun effort", "I'm a sailor! All hands on deck!")],
            OnDeck(
                InStripes("jun", -540, Pose.Pull, 1.2f, holds: "⚓"),
                InStripes("fox", 720, Pose.Run, 1).Walks(180, .1f),
                InStripes("mei", 970, Pose.Run, .95f).Walks(430, .1f),
                InStripes("rabbit", 1220, Pose.Run, .95f).Walks(680, .1f))),
        ([("bear", "What are we going to trade?"), ("mei", "Silk and porcelain for spices!")],
            OnDeck(
                InStripes("bear", -380, Pose.Carry, 1.25f, holds: "porcelain-bowl"),
                InStripes("mei", 120, Pose.Point, 1.2f),
                Pic(Silk, 560, -190, 380))),
        ([("🤴🏿", "Welcome! Here's a present for your emperor.")],
            Page(Place.Beach,
                Friend("🤴🏿", -520, Pose.Bow, 1, -400),
                Pic("🦒", 330, 445, 1850),
                InStripes("mouse", 770, Pose.Mouth, 1.1f))),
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
                Pic(RedSail, -390, 150, 780).Floating().Leaves(2.6f), Pic(Bitten, -390, 150, 780).Floating().Appears(2.6f),
                Friend("panda", -420, Pose.Hold, .8f, -400, holds: "🍜"),
                Pic("cooks-hat", -420, 135, 250).Floating().Moves(-20, 125, 2.4f, .5f).Turns(-40, 2.4f, .5f))),
        ([("pip happy", "Land ahead!"), ("🦒", "Mmm.")],
            Aboard(1.2f, Mood.Day, Pic("🏝️", -640, 135, 420).Floating(), Pic("🦒", 500, 60, 980), InStripes("pip", 30, Pose.UseATelescope, 1.05f, -400))),
        ([("mouse", "Left! Now right! You're our lighthouse!")],
            InStorm(Pic("🦒", 210, 60, 850).Floating(), InStripes("mouse", -360, Pose.Point, 1.2f, -290).FacingRight().Floating(), Pic("soft light", -80, 180, 900), Pic("🏮", -80, 165, 200).Floating())),
        ([("jun happy", "We're back! They came back with a giraffe!")],
            AtCourt(Mood.Day, 1, Pic("🦒", 420, 60, 960), InStripes("jun", 0, Pose.Cheer, .75f, -400), InStripes("bear", -330, Pose.Cheer, .75f, -400), InStripes("mei", -660, Pose.Clap, .75f, -400))),
        ([("owl surprised", "What a tall present! Open the gate!")],
            AtCourt(Mood.Day, 1, Pic("🦒", 530, 100, 820).Floating(),
                // The gate is high, but not high enough.
                Box(0, -180, 2000, 300, 0, "#E5514B", "#A92F38"), Box(0, 30, 2000, 130, 20, "#FFD34F", "#DE8F1E"),
                Box(400, -130, 760, 410, 10, "#C93F40", "#8E2530"), AsOne(new[] { 290, 510 }.Select(x => Box(x, -145, 210, 370, 6, "#7A2430", "#4A1620"))),
                AsOne(InRows(24, 6, 72, 84, 400, -145).Select(at => Oval(at.X, at.Y, 26, 26, "#FFD34F", "#DE8F1E"))),
                Cut("M -470 130 Q -330 90 -300 0 H 300 Q 330 90 470 130 Q 440 160 400 150 H -400 Q -440 160 -470 130 Z", 10, "#FFD34F", "#DE8F1E").At(400, 120),
                King(-400, Pose.Head, 1.2f, -400).Looks(6, -9))),
        ([("🦒", "Mmm!"), ("owl laughs", "My flowers! Ha, ha! And there goes my crown!")],
            AtCourt(Mood.Evening, 1.2f, Pic("🦒", 300, 60, 980), Pic("💐", -50, 225, 230).Leaves(1.2f),
                Friend("owl", -420, Pose.Laugh, .95f, -400).Dressed(shirt: "#FFC93C", trousers: "#E8A020"), Pic("👑", -420, 120, 150).Moves(-50, 215, 1.8f, .8f)))).Speaks("🦒", with: "bear").Speaks("🤴🏿", with: "dad");

    // Nothing but water all around.
    static Node AtSea(Mood hour, params IEnumerable<IPiece?> with) =>
        View(Place.Sea, 1.3f, hour, [Stretched("scenery/sea", 0, -170, 2000, 760), .. with]);

    // Out at sea by night. The whole ship leans over, and only a lantern lights the waves.
    static Node InStorm(params IEnumerable<IPiece?> aboard) => new Node("page") { With =
    {
        Box(0, 0, 1980, 1120, 0, "#141A44", "#3D4A8C"),
        AsOne(new[] { (-720f, 400f, 760f), (-60, 480, 700), (680, 390, 820) }.Select(at => Near("long cloud", at.Item1, at.Item2, at.Item3).Lit("#7076A8"))), Pic("⚡", 790, 200, 300).Floating().Comes(.6f),
        Stretched("scenery/sea", 0, -250, 2000, 460).Lit("#5A6BB8"),
        Group("ship", 0, 0, 0, 0, Sailing(0, 110, 1500, "#C9C2F2", aboard)).Turned(-6),
        AsOne(Enumerable.Range(0, 34).Select(i => Cord("#BFD4FF70", 4, new(i * 331 % 1920 - 960, i * 217 % 900 - 330), new(i * 331 % 1920 - 990, i * 217 % 900 - 420)))),
        Stretched("scenery/sea", 0, -540, 2000, 330).Lit("#7C8CD8"), Near("swell", -380, -385, 800).Lit("#B9C4FF"), Near("swell", 420, -395, 900).Lit("#B9C4FF"),
        Pic("🌊", -780, -270, 480).Floating().Bobs(0, 40, .2f), Pic("🌊", 800, -290, 520).Floating().Mirrored().Bobs(0, 40, .5f),
    } }.Fill();

    // A sea chart on two legs, with the way there and back.
    static Node Chart(float x, float y, params IEnumerable<Node> sights) => Map(x, y, Color.White, [.. Legs(), Box(0, 0, 430, 340, 30, "#8FD6F5", "#4FA3E0").Edged(14, "#B97B4B")], sights);

    static Node Parchment(float x, float y) => Map(x, y, "#E5484D",
        [.. Legs(), Box(0, 0, 430, 340, 10, "#FFF3D0", "#F3D79E").Edged(8, "#C99A5B"), Box(0, 172, 480, 36, 18, "#C98E5C", "#8A5630"), Box(0, -172, 480, 36, 18, "#C98E5C", "#8A5630")], []);

    static Node Globe(float x, float y, params IEnumerable<Node> sights) => Map(x, y, Color.White,
        [Box(0, -270, 40, 90, 8, "#A46B40"), Box(0, -305, 260, 34, 17, "#C98E5C", "#8A5630"), Oval(0, 0, 510, 510, "#9BE0FA", "#3F93DC").Edged(14, "#E0A25E")], sights);

    static Node[] Legs() => [Box(-150, -150, 26, 160, 8, "#A46B40"), Box(150, -150, 26, 160, 8, "#A46B40")];

    static Node Map(float x, float y, Color dots, IEnumerable<Node> under, IEnumerable<Node> sights) => Group("chart", x, y, 0, 0,
    [
        .. under,
        Pic(China, 105, 70, 200).Floating(),
        Pic(Africa, -115, -45, 230).Floating(),
        .. Enumerable.Range(0, 7).Select(i => Oval(120 - i * 26, 5 - i * 11 - 26 * MathF.Sin(i * .6f), 14, 14, dots)),
        .. sights,
    ]);

    // The whole way from above, with nothing around it.
    static Node Route(params IEnumerable<Node> sights) => Group("route", 0, 0, 0, 0,
    [
        Stretched("scenery/sea", 0, 0, 3400, 2000),
        Pic(China, 560, 190, 740).Floating(),
        Pic(Africa, -560, -10, 860).Floating(),
        .. Enumerable.Range(0, 13).Select(i => Way(i / 12f)).Select(at => Oval(at.X, at.Y, 30, 30, Color.White)),
        .. sights,
    ]);

    static Vector2 Way(float part) => new(470 - 650 * part, -90 + 90 * part - 170 * MathF.Sin(part * MathF.PI));

    // Through one sea to the right, through the next one back, and down between them.
    static Vector2 Winding(int sea, int step) =>
        new(sea % 2 == 0 ? Math.Min(-400 + 80 * step, 320) : Math.Max(240 - 80 * step, -480), 110 - 175 * sea - 58 * Math.Max(step - 8, 0));

    // The emperor's home.
    internal static Node AtCourt(Mood mood, float zoom, params IEnumerable<IPiece?> with) =>
        View(Place.Meadow, Math.Max(zoom, 1.05f), mood, [Pic(Palace, -640, 60, 700).Floating(), Pic(Palace, 640, 60, 700).Floating(), Pic(Palace, 0, 120, 1050).Floating(), .. with]);

    /// <summary>Where a sentence stands below, the lawn begins above it.</summary>
    static Node HighCourt() => View(Place.Meadow, 1.5f, 0, 230, Pic(Palace, -640, 170, 560).Floating(), Pic(Palace, 640, 170, 560).Floating(), Pic(Palace, 0, 230, 760).Floating());

    public Node V3() => TellAndAsk(
    [
        Taught("spices", "A small sack of spices could cost as much as a horse.", "What did they carry home in sacks?"),
        Taught("trade", "What did they trade? Silk for spices, and jokes for jokes.", "What are they doing?"),
        Taught("crew", "Nearly thirty thousand people were in the crew. Who did the washing-up?", "Who works together on a ship?"),
        Taught("voyage", "Seven times they made this voyage, and nobody had a phone.", "What does the dotted line show?"),
        Taught("emperor", "The emperor thought that she was an animal from a fairy tale.", "Who got the tallest present?"),
    ],
    [
        Page(Place.Market,
            Pic("⚖️", 70, -130, 560),
            Pic("sack", -96, -162, 120).Floating(),
            Pic("🐎", 199, -103, 220).Floating()),
        Page(Place.Market,
            InStripes("bear", -110, Pose.Hold, .72f).Gets("spices", 1.1f),
            Friend("👳🏿‍♂️", 250, Pose.Hold, .72f).Gets(Silk, 1.1f),
            Pic(Silk, -110, -180, 150).Moves(250, -180, .3f, .8f).Leaves(1.1f),
            Pic("spices", 250, -180, 150).Moves(-110, -180, .3f, .8f).Leaves(1.1f)),
        OnDeck(
            [
                .. new[] { "bear", "fox", "mei" }.Select((who, i) => InStripes(who, -400 + i * 150, Pose.Sing, .52f)),
                InStripes("panda", 250, Pose.Wash, .7f).Feels(Feeling.Worried),
                .. Enumerable.Range(0, 7).Select(i => Pic("porcelain-bowl", 415, -310 + i * 52, 170).Floating()),
            ]),
        Page(Place.Sea,
            // One ship for each time.
            Route(AsOne(Enumerable.Range(0, 7).Select(i => Pic(Fleet, Way(i / 6f).X, Way(i / 6f).Y + (i % 2 == 0 ? 90 : -90), 220).Floating().Comes(.2f + i * .2f))),
                Pic("📱", 0, 270, 320).Floating(), Stroke("M -130 -400 L 130 -140 M 130 -400 L -130 -140", 22, "#F5365C")).Sized(.6f).At(70, -90)),
        AtCourt(Mood.Day, 1,
            King(-170, Pose.Read, .75f, -400),
            Pic("🦒", 220, -90, 620),
            Pic("✨", 130, 90, 110),
            Pic("🌟", 330, 60, 90))
    ],
    [
        // On the way home.
        View(Place.Sea, 1.3f, Mood.Day, Pic("spices", 130, -110, 620), Friend("mouse", -330, Pose.Sneeze, 1.1f, -400), Pic("💨", -60, 200, 260).Floating().Comes(.6f)),
        View(Place.Beach, 1.3f, Mood.Evening, InStripes("bear", -320, Pose.Hold, 1, -400, "porcelain-bowl").Gets("spices", 1), Friend("👳🏿‍♂️", 320, Pose.Hold, .95f, -400, "spices").Gets("porcelain-bowl", 1),
            Arrow().At(0, 110), Arrow().Turned(180).At(0, 0)),
        OnDeck([.. new[] { "fox", "bear", "mei" }.Select((who, i) => InStripes(who, -470 + i * 270, Pose.Pull, .95f, holds: i == 2 ? "⚓" : "empty hands").FacingRight())]),
        View(Place.Library, 1.3f, Mood.Day, Globe(0, 70, Pic("🐙", 60, -130, 90).Floating(), Pic(Fleet, 70, 10, 80).Floating().Moves(0, -10, .2f, 1.8f).Wobbles(9, .3f).Wobbles(9, 1)).Sized(1.5f)),
        AtCourt(Mood.Night, 1, Pic("🦒", 130, 20, 900), Pic("🎀", 50, 40, 220).Floating(), King(-250, Pose.Cheer, .9f, -400)),
    ]);

    static Node Arrow() => AsOne(Stroke("M -80 20 Q -10 -40 50 0", 26, Color.Yellow, Color.Orange), Cut("M 30 -46 L 104 24 L 6 40 Z", 10, Color.Yellow, Color.Orange));

    public Node V5() => WithLargeThings( LookFirst.ThenBring(new C12_L20_V5(), Place.Beach,
        [
            ("mei",
                "Our first ship carries treasure.",
                View(Place.Beach, 1.3f, Mood.Day, ThreeShips(1), Friend("mei", -660, Pose.Hold, 1.1f, holds: "📜"), Pic("open chest", -150, -240, 360), Pic("💎", -150, -60, 210).Floating())),
            ("panda", "The second one carries lunch.",
                View(Place.Beach, 1.6f, Mood.Day, ThreeShips(2), Friend("panda", -600, Pose.Eat, 1.15f, holds: "🍋"),
                    Pic("🍌", 170, -95, 210).Floating(), Pic("🍎", 280, -85, 190).Floating(), Pic("🍞", 390, -95, 210).Floating(), Pic("🧺", 280, -230, 380))),
            ("jun",
                "The third one carries water, only water.",
                View(Place.Beach, 1.2f, Mood.Evening, ThreeShips(3), Friend("jun", -40, Pose.Push, .95f, holds: Barrel).FacingRight(), Pic("💦", 270, -50, 150).Floating().Comes(.5f))),
            ("🦒", "Mmm?", View(Place.Beach, 1.8f, Mood.Day, Pic(Fleet, 520, 130, 900).Floating(), Pic("🦒", -320, 60, 960))),
        ],
        [
            ("bowls", Bowls),
            ("silk", Silk),
            ("vase", "vase"),
            ("rice", Rice),
            ("beans", Beans),
            ("lemons", Lemons),
            ("captain", Captain),
            ("cook", Cook),
            ("lookout", Lookout),
            ("giraffe", "🦒"),
            ("leaves", "🌿"),
            ("scarf", "🧣"),
        ],
        Load("Bowls in the box, silk in the chest, the vase in the straw!", "Nothing has broken. You have a sailor's hands!",
            Aboard(1.4f, Mood.Day, [InStripes("jun", -300, Pose.Hold, 1.35f).Feels(Feeling.Proud), .. Enumerable.Range(0, 7).Select(i => Pic("porcelain-bowl", 360 + i % 2 * 16, -280 + i * 96, 330).Floating())]),
            ("silk", "open chest", Silk), ("vase", Straw, "vase"), ("bowls", "open-box", Bowls)),
        Load("Rice in the sack, beans in the barrel, lemons in the basket!", "Lemons keep the crew healthy.",
            Aboard(1.7f, Mood.Evening, [.. new[] { "fox", "mei", "bear" }.Select((who, i) => InStripes(who, -560 + i * 560, Pose.Eat, 1.25f, holds: "🍋").Feels(Feeling.Surprised)), Pic(Lemons, -280, -290, 300), Pic(Lemons, 280, -290, 300)]),
            ("beans", Barrel, Beans), ("lemons", "🧺", Lemons), ("rice", "sack", Rice)),
        Load("One steers, one cooks, and one looks for land. Who?", "Everybody is at work, and nobody is seasick yet.",
            Aboard(1.2f, Mood.Day, [.. new[] { Cooks, Lookout, Steers }.Select((who, i) => Pic(who, -580 + i * 580, -90, 640))]),
            ("cook", "🍳", Cooks), ("lookout", "🔭", Lookout), ("captain", "ship-wheel #B97B4B", Steers)),
        Load("Now the tall present, with her lunch and her scarf!", "It's the longest scarf in the history of the sea.",
            Aboard(1.5f, Mood.Evening, [Pic(Tall, 260, 30, 980), Stroke("M 180 -60 Q 100 330 -200 340 Q -470 340 -560 120", 58, "#F5365C", "#C2184A"), InStripes("mouse", -560, Pose.PointUp, 1.4f).PutsOn("🧣")]),
            ("giraffe", $"{Hatch} empty", Hatch), ("leaves", "bucket for leaves", "🌿"), ("scarf", $"{Neck} bare", Neck))).Speaks("🦒", with: "bear"), 1.95f, -185, 1.78f, 150);

    /// <summary>They lie in a row, and the one that is spoken of is nearest.</summary>
    static Node ThreeShips(int near) => AsOne(Enumerable.Range(1, 3).OrderBy(n => n == near).Select(n =>
    {
        var (x, size) = (n * 400 - 560, n == near ? 700 : 410);
        return AsOne(Pic(Fleet, x, 170, size).Floating(), Oval(x + size * .02f, 170 + size * .14f, size * .24f, size * .24f, Color.White), Text($"{n}", size * .17f, x + size * .02f, 170 + size * .14f, size * .24f, weight: 800));
    }));

    /// <summary>What is to be carried lies there so large, and so high.</summary>
    static Node WithLargeThings(Node scene, float size, float y, float apart, float x = 0)
    {
        foreach (var home in scene.Children.Where(page => page.Name.StartsWith("picture ", StringComparison.Ordinal)).SelectMany(page => page["cards"].Children))
            (home.Position, home.Scale) = (new(x + home.Position.X * apart, y), new(size));
        return scene;
    }

    // So high are the rooms of the ship, and below them is the quay.
    const float Room = 262;

    // Three places on a ship's floor, each with what shows where its thing belongs.
    static Lacking Load(string line, string reply, Node then, params (string Card, Sprite Where, Sprite There)[] places) => new(
        // The ship is cut open at the quay, and each thing finds its room below the deck.
        Cut("M -980 -20 Q -900 20 -820 10 H 820 Q 900 20 980 -60 Q 960 350 760 500 H -760 Q -940 330 -980 -20 Z", 30, "#C98E5C", "#8A5630").At(60, Room + 235),
        Box(60, Room + 227, 1660, 34, 10, "#FFD27A", "#E0A25E"),
        AsOne(SideBySide(3, 480).Select(x => AsOne(Box(x + 150, Room, 460, 400, 14, "#FFEFCF", "#EFCB92").Edged(14, "#7A4E2C")))),
        Box(0, -265, 2000, 570, 0, "#F2D6A2", "#D9B377"), Box(0, 18, 2000, 30, 8, "#FFF0CF", "#E9C78E"),
        Friend("mei", -800, Pose.Point, .85f, -300))
    {
        Asks = ("mei", line),
        Answers = [.. places.Select((p, i) => new Lack(p.Card,
            PlaceOf(p, -330 + i * 480, i == places.Length - 1 ? then : null),
            i == places.Length - 1 ? [("giraffe" == p.Card ? "jun" : "mei", reply)] : []))],
    };

    // When the last thing is on board, one sees what it's all for.
    static Node PlaceOf((string Card, Sprite Where, Sprite There) place, float x, Node? then) => LookFirst.Goal(place.Card, x, Room, 380, 380,
        Pic(place.Where, 0, 0, 350),
        // Who works there takes the whole place.
        Group("there", 0, 0, 0, 0, place.There.Name is Cooks or Lookout or Steers ? Pic(place.There, 0, 10, 440) : place.There.Name is Hatch or Neck ? Pic(place.There, 0, 0, 350) : Pic(place.There, 0, 130, 230), then is null ? new Springy() : Group("then", -x, -Room, 0, 0, then).Comes(.4f)));

    public Node V6()
    {
        var scene = FindSeveral(new C12_L20_V6().Replying("fox",
            "They traded silk and porcelain.",
            "They came back with spices and a giraffe.",
            "Six hundred years ago they sailed from China to Africa.",
            "By night they had the stars, by day a compass."),
        [
            ("silk", Silk),
            ("Africa", TurnsRound),
            ("giraffe", "🦒"),
            ("stars", "🌟"),
            ("porcelain", "porcelain-bowl"),
            ("spices", PictureOf("spices")),
            ("China", Begins),
            ("compass", "🧭"),
        ],
        ("What did the ships take with them to trade?", "silk,porcelain"),
        ("What did they bring home, one in sacks and one on legs?", "spices,giraffe"),
        ("Where did the voyage begin, and where did it turn round?", "China,Africa"),
        ("How did they find the way without a phone?", "stars,compass"));
        // The stall has room for them: the upper shelf is high enough.
        var stall = scene.Below<FewAtOnce>()!;
        // Two on each shelf, so large that one sees what they are.
        stall.places = [.. stall.places.Where((_, i) => i % 3 < 2).Select((at, i) => new Vector2(at.X + (i % 2 == 0 ? 60 : 190), at.Y + (at.Y > 0 ? 58 : -8)))];
        foreach (var card in scene.Get<C12_L20_V6>()!.cardTransList) card["face"]["Image"].Zoom = card.Name == "silk" ? 1.12f : 1.1f;
        // What two of them tell together is seen at once.
        var answered = new Node("answered") { With = { new[]
        {
            View(Place.Market, 1.5f, Mood.Day, Pic("🦒", 480, 110, 1020).Floating(), InStripes("bear", -560, Pose.Hold, 1.15f, -400, "porcelain-bowl"), Trader(-60, Silk), TableEdge(-260, "#F2C46B")),
            AtSea(Mood.Evening, Sailing(0, 60, 1250, Color.White, Pic("🦒", 200, 120, 800).Floating(), Pic("spices", -330, -130, 330).Floating())),
            AtSea(Mood.Day, Oval(760, -130, 900, 330, "#A6E07C", "#5DB150"), Pic(Palace, 640, 170, 620).Floating(), Oval(-800, -170, 900, 330, "#FFE09A", "#E9A63C"), Pic("🦒", -680, 130, 640).Floating(),
                Pic(Fleet, 260, -60, 620).Floating().Moves(-130, -60, .1f, 2.5f)),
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
                InStripes("jun", -460, Pose.Sweep, 1, -290), Pic("🫧", -60, 60, 260).Floating().Comes(.1f), Pic("🦒", 400, 130, 840),
                    // Muddy hooves.
                    AsOne(new[] { -180, -50, 80, 210 }.SelectMany((x, i) => new[] { -17, 17 }.Select(aside => Oval(x + aside, i % 2 == 0 ? -290 : -245, 28, 40, "#5B3A22"))))), "He has missed a spot."),
        ("Who got a giraffe as a present?", ["The [emperor] loves the [giraffe]."],
            Views.Led(HighCourt(), [King(-330, Pose.Beckon, 1, -290), Pic("🦒", 330, 95, 780)],
                Friend("owl", -300, Pose.Cheer, 1, -290).Dressed(shirt: "#FFC93C", trousers: "#E8A020"), Pic("🦒", 260, 95, 780),
                Pic("👑", -300, 230, 170).Floating().Moves(90, 200, .2f, .6f), Pic("❤️", -520, 300, 190).Floating().Comes(.3f)), "And she loves his hats."),
        ("What are they doing, and what's in the sack?", ["They [trade] bowls for [spices]."],
            Views.Led(View(Place.Market, 1.4f, Mood.Day), [InStripes("bear", -300, Pose.Hold, 1, -290, "porcelain-bowl"), Friend("👳🏿‍♂️", 300, Pose.Hold, .9f, -290, "spices")],
                InStripes("bear", -300, Pose.Sneeze, 1, -290), Pic("spices", 30, -160, 260), Friend("👳🏿‍♂️", 380, Pose.Hold, .9f, -290, "porcelain-bowl").Feels(Feeling.Happy), Pic("💨", 30, 180, 300).Floating().Comes(.2f)), "Achoo! Agreed."),
        ("Who sings, and what was long?", ["The [crew] sings on the long [voyage]."],
            Views.Led(HighDeck(1.6f, Mood.Evening, LongMap()), [.. new[] { "bear", "fox", "mei", "rabbit" }.Select((who, i) => InStripes(who, -560 + i * 330, Pose.Sing, .75f, -290))],
                [.. new[] { "bear", "fox", "mei" }.Select((who, i) => InStripes(who, -740 + i * 280, Pose.Sing, .75f, -290)), InStripes("rabbit", 100, Pose.Stand, .75f, -290).Feels(Feeling.Asleep), Pic("giraffe laughs", 560, -20, 600)]),
            "They know one song. It has ninety verses."));

    // So long is the way that its map reaches from one side of the ship to the other.
    static Node LongMap() => AsOne(
        Cord("#8A5630", 8, new(-580, 480), new(-580, 700)), Cord("#8A5630", 8, new(840, 480), new(840, 700)),
        Box(130, 365, 1400, 220, 10, "#FFF3D0", "#F3D79E").Edged(8, "#C99A5B"), Box(-580, 365, 40, 260, 18, "#C98E5C", "#8A5630"), Box(840, 365, 40, 260, 18, "#C98E5C", "#8A5630"),
        Pic(Africa, -450, 365, 190).Floating(), Pic(China, 710, 365, 200).Floating(),
        AsOne(Enumerable.Range(0, 20).Select(i => Oval(-330 + i * 49, 365 + 40 * MathF.Sin(i * .8f), 20, 20, "#E5484D"))), Pic(Fleet, 150, 380, 170).Floating());

    public Node V8()
    {
        string[] guests = ["kitchen", "palace", "Grandma's table", "giraffe"];
        Dictionary<string, Sprite> things = new() { ["red spices"] = "🌶️", ["silk"] = Silk, ["porcelain"] = "porcelain-bowl", ["leaves"] = "🌿" };
        // One customer at a time comes to the counter, and then uses what they got.
        Node[][] looks =
        [
            [Friend("panda", 0, Pose.Cook, 1.1f, -270, wears: "cook's cap"),
                View(Place.Beach, 1.5f, Mood.Day, Friend("panda", 0, Pose.Stand, 1.25f, -400, wears: "cook's cap").Feels(Feeling.Spicy),
                    Pic("🌶️", 170, -90, 300).Floating(), Pic("🍲", 0, -250, 480).Floating())],
            [Friend("👸🏻", 0, Pose.Shoulders, 1, -330), View(Place.Beach, 1.8f, Mood.Evening, Friend("👸🏻", -100, Pose.Dance, 1.1f, -400).PutsOn("🧣"), Pic(Silk, 500, -150, 560), Pic("✨", 400, 260, 330).Floating())],
            [AsOne(Friend("grandma", 0, Pose.Shrug, 1.15f, -300), Pic(Shards, 480, 38, 400).Floating()), View(Place.Sea, 1.4f, Mood.Day, Friend("grandma", -160, Pose.Drink, 1.3f, -400, "porcelain-bowl"), Pic("🫖", 560, -130, 560))],
            [AsOne(Pic("🦒", 90, 20, 1040).Floating(), Cut("M -120 -50 L 30 -60 L 40 50 L -10 20 L -40 70 L -80 20 L -130 60 Z", 8, "#F2605B", "#BE2F3C").At(-190, 70)), View(Place.Beach, 1.4f, Mood.Evening, Pic("🦒", 190, 10, 1000).Wobbles(3, .1f), Pic("🌿", -260, 230, 520).Floating(), Pic("❤️", 600, 330, 260).Floating())],
        ];
        var harbour = LookFirst.ThenBring(new IntroDrag_C12_L20_V8(), Place.Beach,
            [
                ("mei happy", "Good morning, harbour! The fruit goes to the left.",
                    Page(Place.Beach,
                        Pic($"{Fleet} 0", -120, 150, 740).Floating(),
                        Friend("mei", 560, Pose.Wave, 1.3f, holds: "🚩"),
                        AsOne(Pic("🍌", -110, 130, 200).Floating(), Pic("🍎", 0, 140, 200).Floating(), Pic("🍊", 110, 130, 200).Floating(), Pic("🧺", 0, 0, 400)).At(160, -220).Moves(-620, -220, 1, 1.4f))),
                ("bear tired", "Cloth goes to the right, and I go to bed.",
                    Page(Place.Beach, Pic($"{Fleet} 0", 420, 140, 800).Floating(), Friend("bear", -500, Pose.WakeUp, 1.1f), Pic(Silk, -120, -190, 440).Moves(480, -190, .6f, 1.2f))),
                ("mei happy", "Here she comes!",
                    Page(Place.Beach, Pic($"{Fleet} 0", -120, 150, 740).Floating(), Pic("🦒", 1400, 40, 940).Moves(500, 40, .1f, 1.2f), Friend("mei", -620, Pose.Wave, 1.2f))),
            ],
            [.. things.Select(t => (t.Key, t.Value))],
            Asks(0, "panda", "The cook wants something that bites your tongue.", "red spices", "Mmm! Now the soup bites back."),
            Asks(1, "rabbit", "The princess needs cloth for a dress.", "silk", "It's as soft as a cloud."),
            Asks(2, "grandma", "My cup fell down. What can you give me?", "porcelain", "A bowl! Now I can drink more tea."),
            Asks(3, "mouse", "Somebody tall is hungry, and the sail is gone again!", "leaves", "Mmm! That means: thank you.")).WithShip("🫖", y: 85, size: 400);
        foreach (var (hits, ship) in harbour["ship"].Children.Index()) ship.Get<Picture>()!.Sprite = $"{Fleet} {hits}";
        harbour["lost"]["sign"].Below<Picture>()!.Sprite = $"{Fleet} {Leaks}";
        return WithLargeThings(harbour, 1.5f, -235, 1.5f);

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
                Until(AsOne(Pic(Fleet, -220, 110, 380).Floating(), Pic(Fleet, 250, 90, 700).Floating()),
                    Pic(Fleet, -220, 110, 380).Floating().Moves(-150, 110, .1f, 3), Pic(Fleet, 250, 90, 700).Floating().Moves(310, 90, .1f, 3),
                    // One of them has overslept.
                    InStripes("mouse", -420, Pose.Run, .9f).FacingRight().Walks(-60, .2f)))),
        ("They came back with a [giraffe] and some very long stories.",
            AtCourt(Mood.Day, 1,
                InStripes("bear", -770, Pose.Cheer, .82f, -400), InStripes("mei", -510, Pose.Clap, .82f, -400), InStripes("jun", -150, Pose.Pull, .85f, -400, "empty hands"),
                // Of what they pull in, one sees only the shadow.
                Until(Pic(Silhouette("🦒", "#8E5A4A"), 360, 60, 900), Pic("🦒", 360, 60, 900), Pic("🎀", 275, 70, 230).Floating().Comes(.3f)))),
        ("What did they [trade] for the silk?",
            Page(Place.Market,
                Until(AsOne(InStripes("bear", -300, Pose.Hold, 1.15f, holds: Silk), Friend("👳🏿‍♂️", 300, Pose.Hold, 1, holds: "sack")),
                    InStripes("bear", -440, Pose.Hold, 1.15f, holds: "sack").Feels(Feeling.Happy), Friend("👳🏿‍♂️", 0, Pose.Hold, 1, holds: Silk).Feels(Feeling.Surprised),
                    Pic("🦒", 420, 60, 820), Pic("🧣", 330, 60, 270).Floating()))),
        ("Jun wants to be a [sailor], so he's learning knots.",
            OnDeck(Until(AsOne(Friend("jun", -420, Pose.Think, 1.25f), Pic("💭", 60, 240, 560).Floating(), Pic(Lookout, 60, 260, 270).Floating(), Pic("🪢", 160, -210, 360)), InStripes("jun", -560, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                Pic("🦒", 60, 60, 950), Pic("🪢", -20, 60, 420).Floating().Comes(.2f)))),
        ("The whole [crew] sang when they saw land.",
            OnDeck(Pic("🏝️", 200, 185, 300).Floating(), Until(AsOne(new[] { "bear", "fox", "mei" }.Select((who, i) => InStripes(who, -700 + i * 290, Pose.PointUp, 1))),
                AsOne(new[] { "bear", "fox", "mei" }.Select((who, i) => InStripes(who, -700 + i * 290, Pose.Sing, 1))),
                Pic("giraffe laughs", 440, 0, 820), Pic("🎶", 90, 420, 200).Floating().Comes(.2f)))),
        ("It was a long [voyage] over three seas.",
            // Each sea has its own colour, and somebody lives in it.
            Page(Place.Sea, AsOne(new[] { (60f, "#B4F5C8"), (-130, "#FFFFFF"), (-350, "#C5B4FF") }.Select(sea => Stretched("scenery/sea", 0, sea.Item1, 2000, 330).Lit(sea.Item2))),
                Pic("🐳", 480, 160, 210).Floating(), Pic("🐙", -700, -50, 210).Floating(), Pic("🐢", -720, -280, 230).Floating(),
                Oval(440, -290, 380, 120, "#FFE09A", "#E9A63C"), Pic("🌴", 540, -160, 260).Floating(),
                AsOne(Enumerable.Range(0, 31).Select(i => Winding(i / 11, i % 11)).Select(at => Oval(at.X, at.Y, 26, 26, Color.White))),
                Until(Pic(Fleet, -560, 190, 330).Floating(), Pic(Fleet, -560, 190, 330).Floating().Moves(250, 160, .1f, .7f).Moves(-420, -20, .8f, .7f).Moves(80, -190, 1.5f, .7f), Pic("🦒", 410, -110, 360).Floating().Comes(1.6f)))),
        ("The giraffe's neck stuck out of the [deck].", OnDeck(Until(ThroughTheDeck(60, "🦒", -190), ThroughTheDeck(60, "🦒", 30)), InStripes("jun", -560, Pose.PointUp, .8f, -130).Floating())),
        ("These [spices] smell of cinnamon and sunshine.",
            Page(Place.Market,
                Until(AsOne(Pic("spices", 160, -90, 660), InStripes("fox", -560, Pose.Nose, 1.15f)), Pic("spices", -60, -130, 560),
                    InStripes("fox", -640, Pose.Head, 1.1f).Feels(Feeling.Surprised), Pic("🦒", 360, 70, 950).Floating(), Pic("💨", -90, 260, 430).Floating().Comes(.2f)))),
        ("The [emperor] took off his crown and bowed to the giraffe.",
            AtCourt(Mood.Evening, 1.2f, Pic("🦒", 330, 60, 980),
                Until(King(-360, Pose.Stand, .95f, -400), Friend("owl", -300, Pose.Bow, .95f, -400).Dressed(shirt: "#FFC93C", trousers: "#E8A020"),
                    Pic("👑", -300, 130, 190).Floating().Moves(10, 215, .5f, .7f)))),
        ("Giraffes eat [leaves], and sometimes hats.",
            Page(Place.Hills, Pic("🦒", -160, 60, 860),
                Until(Friend("panda", 380, Pose.Hold, .95f, holds: "🌿", wears: "cook's cap"), Friend("panda", 380, Pose.Hold, .95f, holds: "🌿").Feels(Feeling.Surprised),
                    Pic("cooks-hat", 380, 230, 230).Floating().Moves(-460, 225, .1f, .6f)))),
    ]).Farewell(([("mouse", "The giraffe is our captain now. She says: Mmm!")],
        Aboard(1.3f, Mood.Day, Pic("🦒", 130, 0, 900).Floating(), Pic("ship-wheel #B97B4B", -230, -160, 460), Pic("🎩", 20, 410, 150).Floating(),
            InStripes("mouse", -640, Pose.Cheer, 1.3f, -400), InStripes("bear", 680, Pose.Cheer, 1, -400))))
        .Ends("mouse", "All aboard! Who's going to steer?");
}
