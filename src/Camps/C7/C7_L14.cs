using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.Alive;
using static Kestova.Camps.CloseUps;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>One dumpling has a lucky coin in it. Fox eats twenty-eight, Dad finds his button, and little Pip only wants one.</summary>
public sealed partial class C7_L14 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Happy Chinese New Year!", "🧧");

    public override Place[] Places =>
    [
        Place.LivingRoom, Place.Market, Place.LivingRoom, Place.Park, Place.Street, Place.Bedroom, Place.Night, Place.LivingRoom,
    ];

    public override string[] Hosts => ["mei", "grandpa", "grandma", "panda", "jun", "jun", "owl", "rabbit"];

    public override Word[] Words =>
    [
        new("red envelope", Envelope),
        new("firecracker", Firecracker),
        new("fireworks", Fireworks),
        new("dragon dance", Dragon),
        new("tangerine", Tangerine),
    ];

    public override Phrase[] Phrases => ["Happy New Year!", ("We always eat dumplings.", "🥟")];

    public override Phrase[] Tale => ["The whole family comes home.", "Grandma hides a lucky coin in one dumpling, and it goes \"clink\" in Pip's bowl."];

    const string Aunt = "👩🏻‍🦱", Uncle = "👨🏻‍🦱", Cousin = "👦🏻", Tail = "tail",
        Dumplings = "🥟", Envelope = "🧧", Firecracker = "🧨", Fireworks = "fireworks", Dragon = "dragon on poles", Tangerine = "🍊", Fish = "steamed fish", Lantern = "🏮", Head = "dragon's head";

    // It snows behind every window.
    const Mood snowy = Mood.Evening | Mood.Snow;

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Fish, () => [Oval(0, -120, 580, 190, "#FFFFFF", "#D3DBEA"), Oval(0, -108, 500, 140, "#F3E3C0", "#E2C68E"), Pic(Lies(Dyed("🐟", "#F0A860")), 0, 110, 500), Pic("🍋", 190, -130, 110), Pic("🌿", -190, -120, 130)]);
        Sprite.Paint(Dragon, () => [Long(-150, -270, .75f, 3)]);
        Sprite.Paint(Head, 1024, () => Group("", 0, 0, 600, 600,
            Cut("M -150 90 Q -196 170 -186 262 Q -160 236 -146 214 Q -150 268 -122 298 Q -102 262 -92 232 Q -80 274 -50 290 Q -40 250 -30 214 Q -14 240 6 244 Q 14 170 0 90 Z", 8, "#C9F24E", "#6CC22E"),
            Stroke("M -140 150 Q -158 190 -160 226 M -104 150 Q -112 200 -116 244 M -66 150 Q -66 196 -58 240 M -32 146 Q -28 176 -14 204", 6, "#5AAE2A"),
            Ear().Turned(78).At(-22, 40), Pic("scenery/cloth dragon's head", 0, 0, 600), Ear().At(62, 22)));
        PaintFireworks(Fireworks, "#FF4F6D", "#FFD34D", "#4FE08A");
        PaintFireworks("green fireworks", "#3BE07A", "#8DF5A8", "#3BE07A");
        PaintFireworks("gold fireworks", "#FFC62E", "#FFE48A", "#FFC62E");
        PaintFireworks("blue fireworks", "#3FA2FF", "#9AD4FF", "#3FA2FF");
    }

    static Node Ear() => AsOne(Cut("M -8 -34 Q 70 -104 176 -84 Q 146 28 6 34 Z", 8, "#5FE08F", "#2AA866"), Cut("M 26 -22 Q 80 -66 140 -64 Q 112 0 32 10 Z", 4, "#FFB3C4", "#FF8FA6"));

    static void PaintFireworks(string name, Color far, Color middle, Color near) => Sprite.Paint(name, 1024, canvas =>
    {
        canvas.Translate(512, 512);
        using var glow = new SKPaint { Shader = SKShader.CreateRadialGradient(default, 210, [(Color)"#FFF8DCE0", middle.Fade(.38f), middle.Fade(0)], null, SKShaderTileMode.Clamp) };
        canvas.DrawCircle(0, 0, 210, glow);
        foreach (var (reach, color, rays) in new[] { (490f, far, 30), (370f, middle, 24), (250f, near, 18) })
            for (var i = 0; i < rays; i++) Trail(canvas, 360f / rays * (i + reach), reach * (i % 2 == 0 ? 1 : .9f), color);
    });

    // A spark that has flown so far, and what it leaves behind it.
    static void Trail(SKCanvas canvas, float angle, float reach, Color color)
    {
        canvas.Save();
        canvas.RotateDegrees(angle);
        using var path = SKPath.ParseSvgPathData($"M {Point(reach * .12f, 0)} L {Point(reach - 12, -13)} {Point(reach - 12, 13)}");
        using var trail = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(reach * .12f, 0), new(reach, 0), [((SKColor)color).WithAlpha(0), color], SKShaderTileMode.Clamp) };
        canvas.DrawPath(path, trail);
        using var halo = new SKPaint { IsAntialias = true, Color = color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        canvas.DrawCircle(reach - 14, 0, 17, halo);
        using var spark = new SKPaint { IsAntialias = true, Color = color.Lighter(.6f) };
        canvas.DrawCircle(reach - 14, 0, 9, spark);
        canvas.Restore();
    }

    /// <summary>Red cloth, lanterns and warm light: the evening of the feast, seen from the table.</summary>
    static Node Feast(Place place, params IEnumerable<IPiece?> there) => Close(place, snowy, [Window(place == Place.Kitchen ? 0 : -690, 260, 520, 430), Hung(820, 300, 400), .. there]).Bare(Furnishing.Window);

    static Node Cloth(float y = -290) => AsOne([TableEdge(y, "#E5565C"), .. SideBySide(9, 230).Select(x => Flat("gold", x, y - 62, 46, 46, "#FFD36A", 8).Turned(45))]);

    static Node Hung(float x, float y, float size) => AsOne(Box(x, y + size * .8f, 10, size, 4, "#8A5A3C"), Pic(Lantern, x, y, size).Floating().Shining());

    /// <summary>A window, behind which it snows on somebody.</summary>
    static Node Window(float x, float y, float width, float height, params IEnumerable<IPiece?> outside) => AsOne(
        Box(x, y, width + 70, height + 70, 40, "#FFFFFF", "#DCE6F2"),
        Group("outside", x, y, width, height, new Mask { Radius = 24 }, Landscape(new(Place.Street, Mood.Night | Mood.Snow), .75f, 0, 40), AsOne(outside)),
        Box(x, y - height / 2 - 40, width + 130, 40, 18, "#FFFFFF", "#DCE6F2"));

    static Node Coat(string who, float x, Pose pose, float size, float y = -430, string? holds = null) =>
        Friend(who, x, pose, size, y, holds, wears: "woolly-hat").Wears(Clothes.Scarf | Clothes.Coat);

    static Node Button(float x, float y) => Group("button", x, y, 0, 0, Oval(0, 0, 130, 130, "#A9683E", "#7A4526"), Oval(-22, 0, 24, 24, "#4A2B1B"), Oval(22, 0, 24, 24, "#4A2B1B"));

    public Node V1() => Story(
        ([("grandma", "Tonight the whole family comes home.")],
            Close(Place.Kitchen, snowy,
                Window(300, 150, 1000, 600, Friend("grandpa", -330, Pose.Wave, .72f, -280), Friend(Uncle, -90, Pose.Walk, .74f, -280), Friend(Aunt, 170, Pose.Wave, .72f, -280), Friend(Cousin, 380, Pose.Jump, .56f, -280)),
                Friend("grandma", -620, Pose.Point, 1.45f, -600), Cloth(), Pic("flour", -250, -190, 260), Pic(Dumplings, 100, -230, 260), Pic(Dumplings, 390, -230, 260), Pic(Dumplings, 680, -230, 260)).Bare(Furnishing.Window)),
        ([("grandma", "One of them has a lucky coin in it."), ("jun", "Which one?")],
            Feast(Place.Kitchen,
                Friend("grandma", -640, Pose.Hush, 1.5f, -600), Friend("jun", 680, Pose.Ask, 1.45f, -600), Cloth(),
                Pic(Coin, 20, 330, 260).Floating().Moves(20, -120, 1.2f, .8f).Leaves(2), Pic(Dumplings, 20, -150, 430), Pic(Dumplings, -300, -220, 330), Pic(Dumplings, 340, -220, 330))),
        ([("grandma", "Only the dumpling knows.")],
            Feast(Place.Kitchen, Cloth(),
                Pic(Dumplings, -620, -110, 560).Floating(), Pic(Dumplings, 620, -110, 560).Floating(), Pic(Dumplings, 0, 0, 960).Floating().Wobbles(5, .5f), Face(0, 10, 520), Pic("✨", 370, 330, 240).Floating().Comes(.8f))),
        ([(Aunt, "Happy New Year!")],
            Close(Place.Street, Mood.Night | Mood.Snow, Pic("soft light", 0, 0, 1700).Floating(), Hung(820, 300, 400),
                Coat(Uncle, -560, Pose.Hold, 1.08f, holds: Tangerine), Coat(Aunt, -130, Pose.Cheer, 1.08f), Coat("grandpa", 300, Pose.Hold, 1.08f, holds: Tangerine), Coat(Cousin, 680, Pose.Jump, .85f))),
        ([("pip", "Happy New Year! Is there room for us, too?")],
            Close(Place.Street, Mood.Night | Mood.Snow, Pic("soft light", 330, 0, 1500).Floating(), Coat("fox", -400, Pose.Shoulders, 1.4f).Trembles(), Coat("pip", 300, Pose.Beg, 1.4f))),
        ([("mum", "Always!")],
            Feast(Place.LivingRoom, Together("mum", Pose.Hug, "pip", -60, 1.5f), Friend("fox", -720, Pose.Clap, 1.3f, -420), Friend("🐈", 660, Pose.Sit, 1.3f, -420))),
        ([("mei", "On this evening we always eat dumplings."), ("fox", "What a good family!")],
            Feast(Place.LivingRoom,
            [
                Friend("mei", -660, Pose.Explain, 1.4f, -600), Friend("fox", 640, Pose.Cheer, 1.45f, -620).Feels(Feeling.Hungry), Cloth(),
                .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(3 - row, 260).Select(x => Pic(Dumplings, x, -220 + row * 130, 300).Floating())),
            ])),
        ([("fox", "No coin. No coin. No coin. More, please!")],
            Feast(Place.LivingRoom,
            [
                Friend("fox", -560, Pose.Eat, 1.55f, -640, Dumplings), Friend("mum", 730, Pose.Shoulders, 1.3f, -620).Feels(Feeling.Surprised), Cloth(),
                .. Enumerable.Range(0, 12).Select(i => Pic("plain-bowl", -110 + i / 6 * 310 + i % 2 * 16, -220 + i % 6 * 98, 300).Floating().Comes(i * .08f)),
            ])),
        ([("dad", "Nothing here, either. Oh! My button!")],
            Feast(Place.LivingRoom,
                Friend("dad", -420, Pose.Eat, 1.45f, -620, Dumplings).Does(Pose.Shoulders, 1.6f).Feels(Feeling.Surprised, 1.6f), Cloth(), Pic("plain-bowl", 330, -130, 560),
                Button(-420, -150).Moves(-40, 330, 1.4f, .4f).Moves(330, 60, 1.8f, .4f), Pic("💦", 330, 230, 330).Floating().Comes(2.1f))),
        ([("pip", "I'm small. I only want one.")],
            Feast(Place.LivingRoom,
                Friend("fox", -700, Pose.Eyes, 1.35f, -600), Friend("grandma", 690, Pose.Clap, 1.35f, -600), Friend("pip", 0, Pose.Cheer, 1.7f, -530), Cloth(), Pic("plain-bowl", 0, -280, 300), Pic(Dumplings, 0, -205, 210).Floating())),
        ([("pip", "There's a moon in my dumpling!")],
            Feast(Place.LivingRoom,
                Friend("pip", -600, Pose.PointUp, 1.7f, -640), Cloth(),
                // She has bitten it open, and we look in.
                Pic(Dumplings, 230, 0, 1120).Floating(), Oval(230, -20, 540, 380, "#FFF0CF", "#F0D09A"), Oval(230, -20, 470, 320, "#7A4426", "#A9683E"),
                Pic("soft light", 230, -10, 700).Floating(), Pic(Coin, 230, -10, 320).Floating().Wobbles(8, .3f).Wobbles(8, 1.1f))),
        ([("grandma", "That's luck for a whole year!"), ("pip", "It's for all of us.")],
            Feast(Place.LivingRoom,
                Friend("grandma", -690, Pose.Clap, 1.3f, -600), Friend("pip", -300, Pose.Cheer, 1.25f, -560), Friend("fox", 360, Pose.Clap, 1.35f, -600), Friend("mei", 740, Pose.Cheer, 1.25f, -600), Cloth(),
                Pic("soft light", 30, -110, 900).Floating(), Pic(Coin, 30, -120, 360).Turns(360, .3f, 1.2f))),
        ([("jun", "Look! The dragon dance is coming!")],
            Close(Place.Street, Mood.Night, Burst(330, 330, 400).Comes(.5f), Long(1100, -400, 1.1f).Moves(-930, 0, .2f, 1.6f), Friend("jun", -620, Pose.Point, 1.6f, -480).FacingRight())),
        ([("grandpa", "Why is the dragon sitting down?"), (Tail, "I'm so full!")],
            Close(Place.Street, Mood.Night,
                Long(-560, -400, 1, 4, "mouse"), Friend("fox", 600, Pose.SitOnTheGround, 1.5f, -440).Feels(Feeling.Tired),
                // Its end lies beside him.
                AsOne(Enumerable.Range(0, 5).Select(i => Ring(100 + i * 55, 50 - i * i * 20, 260))))))
        .Speaks(Tail, with: "fox").Speaks(Aunt, with: "mum");

    // Fox wants the lucky coin, and he looks for it everywhere.
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.LivingRoom,
        new("Take it with both hands, and say thank you. It's a …", "red envelope", "tangerine, fireworks", "Is the coin in it? Fox, that's Jun's!", new(Place.LivingRoom, snowy), done => done
            ? [Friend("fox", -420, Pose.Hold, 1.35f, holds: Envelope), Friend("jun", 200, Pose.Head, 1.25f).Feels(Feeling.Surprised)]
            : [Friend("grandpa", -480, Pose.Hold, 1.3f, holds: Envelope), Friend("jun", 200, Pose.Bow, 1.25f)]),
        new("Peel it, and the room smells of winter. It's a …", "tangerine", "firecracker, dragon dance", "Ten tangerines, and no coin!", new(Place.Kitchen, snowy), done => done
            ? [Friend("fox", -480, Pose.SitOnTheGround, 1.45f).Feels(Feeling.Sad),
                .. Enumerable.Range(0, 10).Select(i => Pic(Tangerine, -60 + (i < 4 ? i * 160 : i < 7 ? i * 160 - 560 : i < 9 ? i * 160 - 960 : 240),
                    -260 + (i < 4 ? 0 : i < 7 ? 130 : i < 9 ? 260 : 390), 190).Floating())]
            : [Friend("fox", -520, Pose.Clap, 1.3f), Pic(Tangerine, 190, -20, 640)]),
        new("Dad lights it, and we stand far away. Bang! It was a …", "firecracker", "red envelope, tangerine", "And where's Fox? Under the table!", new(Place.Garden, Mood.Night), done => done
            ? [Friend("fox", -60, Pose.Crawl, 1.15f).Feels(Feeling.Scared), Table(-60, Ground, 1150, 420, "#E5484D"), Pic("💥", 330, 260, 360).Floating().Comes(.1f)]
            : [Friend("dad", -690, Pose.Ears, .66f, -250), Friend("mei", -480, Pose.Ears, .58f, -250), Near("bush", -560, -290, 690).Lit("#7C86D8"), Pic(Firecracker, 270, -205, 340).Wobbles(8, .2f).Wobbles(8, .9f)]),
        new("They are red, green and gold, high up in the sky: …", "fireworks", "dragon dance, red envelope", "Fox can see a hundred coins up there.", new(Place.Hills, Mood.Night), done => done
            ? [.. Enumerable.Range(0, 24).Select(i => Pic(Coin, -760 + i * .618f % 1 * 1300, 80 + i * .4142f % 1 * 330, 90 + i % 4 * 25).Floating().Comes(i * .04f)), Friend("fox", -130, Pose.Cheer, 1.2f)]
            : [Friend("fox", -620, Pose.PointUp, 1.3f), Burst(-70, 190, 320), Burst(400, 265, 490)]),
        new("It has a green beard and ten feet. It's a …", "dragon dance", "firecracker, fireworks", "And whose tail is that? Hello, Fox!", new(Place.Street, Mood.Evening), done => done
            // Only its end is seen.
            ? [Long(-1250, -430, 1.25f, 6), Friend("jun", 430, Pose.Laugh, 1.35f, -430)]
            : [Long(-600, size: 1.05f, last: "mouse")]));

    // Each time the things are where they belong: on the table, in the sky, in the street.
    public Node V3()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("dumplings", Dumplings), ("fireworks", PictureOf("fireworks")), ("tangerine", PictureOf("tangerine")),
            ("lantern", Lantern), ("fish", Fish), ("red envelope", PictureOf("red envelope")),
            ("dragon dance", PictureOf("dragon dance")), ("drum", "🥁"), ("firecracker", PictureOf("firecracker")),
        ];
        Dictionary<string, (float X, float Y, float Size)>[] places =
        [
            new() { ["tangerine"] = (-390, -170, 1), ["drum"] = (-95, -170, 1), ["dumplings"] = (205, -170, 1.1f), ["red envelope"] = (500, -170, 1), ["fish"] = (800, -180, 1.1f) },
            new() { ["fireworks"] = (-570, 215, 1.45f), ["drum"] = (-590, -190, 1.4f), ["lantern"] = (600, 230, 1.2f), ["firecracker"] = (590, -190, 1.4f) },
            new() { ["fireworks"] = (-650, 215, 1.45f), ["tangerine"] = (-640, -210, 1.1f), ["lantern"] = (640, 230, 1.4f), ["drum"] = (640, -200, 1.2f) },
            new() { ["dragon dance"] = (-520, 10, 3), ["drum"] = (510, -190, 1.25f), ["lantern"] = (790, 170, 1.2f), ["red envelope"] = (790, -210, 1) },
        ];
        Node[] cards = [.. things.Select(thing => Group(thing.Name, 0, 0, 330, 290, new Shape { Color = Color.Clear }, RightMark(330, 290), thing.Name == "dragon dance" ? Long(-47, -121, .33f, 3) : Pic(thing.Picture, 0, 0, 290), WrongSign(190), new MovesWithQuestions
        {
            At = [.. places.Select(place => place.TryGetValue(thing.Name, out var at) ? new Vector2(at.X, at.Y) : (Vector2?)null)],
            Sizes = [.. places.Select(place => place.TryGetValue(thing.Name, out var at) ? at.Size : 1)],
        }))];
        Node Seen(int asked, Place place, Mood mood, Node[] now, params Node[] then)
        {
            var before = Close(place, mood, now);
            return Group("picture", 0, 0, 0, 0, before, Later("right", AsOne(new Follows { before = before }, new GivesWay { answers = [.. cards.Where(card => places[asked].ContainsKey(card.Name))] }, View(new(place, mood), 1.3f, 0, 40, then))));
        }
        static Node String(float x, float y) => Box(x, y, 8, 700, 3, "#8A5A3C");
        Node[] pictures =
        [
            Seen(0, Place.LivingRoom, snowy,
                [Friend("fox", -770, Pose.Clap, 1.3f, -440).Feels(Feeling.Hungry), Cloth(-310)],
                Friend("fox", -600, Pose.Cheer, 1.5f, -600), Cloth(), Pic(Dumplings, -140, -110, 430), Pic(Fish, 290, -130, 480), Pic(Tangerine, 700, -130, 350)),
            Seen(1, Place.Garden, Mood.Night, [String(600, 700), Pic("🧸", 0, -50, 680).Trembles()],
                Pic("🧸", 0, -70, 700), Pic("🎧", 0, 110, 540).Floating(), Pic(Firecracker, -600, -130, 430).Wobbles(8, .2f), Pic("🥁", 600, -150, 430).Wobbles(8, .4f), Burst(600, 220, 360)),
            Seen(2, Place.Street, Mood.Night, [String(640, 730), Friend("mei", -210, Pose.PointUp, 1.3f, -390), Friend("jun", 210, Pose.Think, 1.3f, -390)],
                Burst(-755, 205, 400), Burst(755, 205, 400), Hung(0, 130, 560), Friend("mei", -420, Pose.Cheer, 1.4f, -430), Friend("jun", 420, Pose.Cheer, 1.4f, -430)),
            Seen(3, Place.Street, Mood.Evening, [String(790, 640), Friend("bear", 170, Pose.Listen, 1.05f, -390)],
                Friend("bear", -660, Pose.Drum, 1.35f, -430), Long(-130, -400, 1.2f, 4)),
        ];
        var part = new C7_L14_V3 { quizItemsList = [.. pictures.Select((p, i) => i == 0 ? p : Later(p))], hasRightAfterRightAnswerInQuizItem = true };
        const string no = "No, that doesn't fit. Look again.";
        return LookFirst.ThenTap(part, Place.Kitchen, [], [], cards,
                Ask("The table is ready. Find three things to eat.",
                    "dumplings,fish,tangerine", no).Reply("Leave some fish for tomorrow. That brings luck!"),
                Ask("Bang, boom! Which three are loud?", "firecracker,fireworks,drum", no).Reply("Teddy needs earmuffs."),
                Ask("Which two shine over our heads at night?", "lantern,fireworks", no).Reply("One is red, one is every colour."),
                Ask("Lots of feet and two sticks: what's coming down the street?", "dragon dance,drum", no).Reply("Make room, here they come!"))
            .In(Mood.Evening);
    }

    public Node V5() => Song("mei,jun", "lantern",
        ("Happy New Year, the snow is on the gate,",
            Close(Place.Street, Mood.Evening | Mood.Snow, Coat("mei", -640, Pose.Wave, 1.35f), Coat("jun", -170, Pose.Cheer, 1.35f), Pic("scenery/gate", 470, -60, 860).Floating(),
                Stroke("M -262 -236 A 352 352 0 0 1 262 -236", 62, "#FFFFFF", "#DCE8F6").At(470, -23))),
        ("We always eat dumplings, and Fox has twenty-eight!",
            Feast(Place.LivingRoom,
            [
                Friend("fox", -640, Pose.Eat, 1.45f, -600, Dumplings), Cloth(),
                // So many bowls are empty.
                .. Enumerable.Range(0, 28).Select(i => Pic("plain-bowl", -230 + i / 7 * 300 + i % 2 * 14, -230 + i % 7 * 88, 260).Floating().Comes(i / 7 * .4f)),
            ])),
        ("A tangerine for Grandpa, red paper for the door,",
            Close(Place.Street, Mood.Evening | Mood.Snow, Box(520, 60, 1000, 1100, 0, "#FFE3B8", "#F1C78F"), Box(560, -10, 560, 980, 16, "#8A5A3C"), Flat("door", 560, 0, 490, 920, "#C0392B", 24),
                Flat("paper", 560, 170, 270, 270, "#FF6B70", 16).Turned(45), Pic("🐟", 560, 170, 220).Floating(), Friend("grandpa", -600, Pose.Hold, 1.35f, -430, Tangerine), Friend("jun", 60, Pose.Point, 1.35f, -430).FacingRight())),
        ("The dragon runs on ten big feet, and Bear on only four!",
            Close(Place.Street, Mood.Night, Long(-640, -400, 1), Friend("bear", 590, Pose.Crawl, .95f, -400))),
        ("Fireworks, fireworks, green and gold and blue,",
            Close(Place.River, Mood.Night, Burst(-600, 190, 480, "green fireworks").Comes(.1f), Burst(0, 330, 400, "gold fireworks").Comes(.6f), Burst(600, 190, 480, "blue fireworks").Comes(1.1f), Friend("mei", -190, Pose.PointUp, .88f, -430), Friend("jun", 200, Pose.PointUp, .88f, -430))),
        ("Happy New Year to the moon, and Happy New Year to you!",
            Close(Place.Hills, Mood.Night, Pic("soft light", -400, 130, 1500).Floating(), Pic("🌝", -400, 130, 760).Floating().Wobbles(6, .3f), Friend("pip", 230, Pose.Wave, 1.35f, -430), Friend("fox", 680, Pose.Wave, 1.4f, -430))));

    // Five minutes to midnight, and the light goes out. What is found is seen from near, and has a story.
    public Node V7()
    {
        (string Name, Node Happens)[] found =
        [
            ("red envelope", Close(Place.Garden, Mood.Night,
                [Friend("grandpa", -640, Pose.Throw, 1.3f, -430, Coin).FacingRight(), Friend("jun", 640, Pose.Cheer, 1.3f, -430), .. Enumerable.Range(0, 6).Select(i => Pic(Coin, -220 + i * 90, 600, 150).Floating().Moves(-200 + i * 80, 250 + i % 2 * 60, i * .1f, .5f)), Pic(Envelope, 0, -100, 660)])),
            ("tangerine", Close(Place.Hills,
                Pic("soft light", 230, 180, 1700).Floating(), Pic(Tangerine, 230, 190, 620).Floating().Turns(8, .2f, 1), Friend("mouse", -520, Pose.SitOnTheGround, 1.5f, -420).PutsOn("🕶️"))),
            ("lantern", Close(Place.Garden, Mood.Night,
                Pic("soft light", 0, 130, 1900).Floating(), Hung(0, 250, 500), Friend("grandma", -680, Pose.Cheer, 1.3f, -600), Friend("pip", -300, Pose.Eat, 1.2f, -560, Dumplings), Friend("bear", 320, Pose.Eat, 1.3f, -600, Dumplings), Friend("mei", 720, Pose.Clap, 1.25f, -600), Cloth())),
            ("firecracker", Close(Place.Mountains, Mood.Night,
                Pic("soft light", 380, 100, 1500).Floating(), Pic("🌝", 380, 80, 540).Floating(), Pic("🎩", 380, 390, 260).Floating().Wobbles(8, .4f), Pic("smoke", -560, 330, 260).Floating(), Friend("fox", -480, Pose.Head, 1.4f, -430).Feels(Feeling.Surprised))),
            ("dragon", Close(Place.Street, Mood.Night,
                Friend("mei", -520, Pose.Laugh, 1.3f, -430), Friend("fox", 260, Pose.Hold, 1.6f, -480, Head).Feels(Feeling.Laughs))),
        ];
        foreach (var (_, page) in found) page.With(new UntilNextQuestion()).Touchable = false;
        // Where the table, the lantern, the firecracker and the bush are.
        (Place Where, float Table, float Lantern, float Firecracker, float Bush)[] places =
            [(Place.Garden, -390, 130, 200, 580), (Place.Street, 440, -110, -90, -620), (Place.Park, -30, -620, -620, 620), (Place.River, -580, 420, 560, 10), (Place.Market, 590, -490, -620, -60)];
        var search = SearchWithTorch(
            [
                new("red envelope", Envelope, "Thank you, Grandpa! Now it's nice and fat.", "Jun got it from Grandpa. It's red, and there's money in it."),
                new("tangerine", Tangerine, "It's a little sun with a leaf!", "Mouse is hungry. Find something sweet to peel."),
                new("lantern", Lantern, "Thank you! Now we can see our dumplings.", "Find something red that gives us light."),
                new("firecracker", Firecracker, "Bang! Fox's hat is on the moon.", "Careful! It goes bang."),
                new("dragon", Head, "It's Fox again!", "Who has a beard and green ears?"),
            ], Place.Garden)
            .Lying(WithEachQuestion(places.Select(p => AsOne(Landscape(new(p.Where, Mood.Night), 1.2f, 0, 50), Box(p.Lantern, 540, 8, 400, 3, "#8A5A3C"), Table(p.Table, Ground - 10, 700, 250, "#E5484D")))));
        foreach (var thing in search.AllBelow<InTheDark>().Select(dark => dark.Node.Parent!))
        {
            var (size, at) = thing.Name switch
            {
                "red envelope" => (320f, places.Select(p => new Vector2(p.Table - 180, 40))),
                "tangerine" => (310, places.Select(p => new Vector2(p.Table + 170, 30))),
                "lantern" => (440, places.Select(p => new Vector2(p.Lantern, 190))),
                "firecracker" => (340, places.Select(p => new Vector2(p.Firecracker, -220))),
                _ => (640, places.Select(p => new Vector2(p.Bush, 60))),
            };
            thing.Add(new MovesWithQuestions { At = [.. at], Sizes = [.. places.Select(_ => size / thing.Width)] });
        }
        return search
            .With(WithEachQuestion(places.Select(p => Near("bush", p.Bush + 70, -285, 620).Lit("#7C86D8"))))
            .InTheLight([.. found.Select(f => (f.Name, Group("story", 0, 0, 0, 0, new ComesAlive { Does = f.Happens })))])
            .With(found.Select(f => Later(f.Happens)));
    }
}
