using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.Alive;
using static Kestova.Lessons.SentenceStages;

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
        Dumplings = "🥟", Envelope = "🧧", Firecracker = "🧨", Fireworks = "fireworks", Dragon = "dragon on poles", Tangerine = "🍊", Fish = "steamed fish", Lantern = "🏮";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Fish, () => [Scenic.Oval(0, -120, 580, 190, "#FFFFFF", "#D3DBEA"), Scenic.Oval(0, -108, 500, 140, "#F3E3C0", "#E2C68E"), Pic(Lies(Dyed("🐟", "#F0A860")), 0, 110, 500), Pic("🍋", 190, -130, 110), Pic("🌿", -190, -120, 130)]);
        Sprite.Paint(Dragon, () => [Long(-150, -270, .75f, 3)]);
        Sprite.Paint(Fireworks, 1024, canvas =>
        {
            canvas.Translate(512, 512);
            using var glow = new SKPaint { Shader = SKShader.CreateRadialGradient(default, 210, [(Color)"#FFF8DCE0", (Color)"#FFD34D60", (Color)"#FFD34D00"], null, SKShaderTileMode.Clamp) };
            canvas.DrawCircle(0, 0, 210, glow);
            foreach (var (reach, color, rays) in new[] { (490f, "#FF4F6D", 30), (370f, "#FFD34D", 24), (250f, "#4FE08A", 18) })
                for (var i = 0; i < rays; i++) Trail(canvas, 360f / rays * (i + reach), reach * (i % 2 == 0 ? 1 : .9f), color);
        });
    }

    // A spark that has flown so far, and what it leaves behind it.
    static void Trail(SKCanvas canvas, float angle, float reach, Color color)
    {
        canvas.Save();
        canvas.RotateDegrees(angle);
        using var path = SKPath.ParseSvgPathData($"M {Scenic.Point(reach * .12f, 0)} L {Scenic.Point(reach - 12, -13)} {Scenic.Point(reach - 12, 13)}");
        using var trail = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(reach * .12f, 0), new(reach, 0), [((SKColor)color).WithAlpha(0), color], SKShaderTileMode.Clamp) };
        canvas.DrawPath(path, trail);
        using var halo = new SKPaint { IsAntialias = true, Color = color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
        canvas.DrawCircle(reach - 14, 0, 17, halo);
        using var spark = new SKPaint { IsAntialias = true, Color = color.Lighter(.6f) };
        canvas.DrawCircle(reach - 14, 0, 9, spark);
        canvas.Restore();
    }

    static Node[] Lanterns(params float[] at) => [.. at.Select((x, i) => Pic(Lantern, x, 380 - i % 2 * 50, 170))];

    static Node Evening(Place place, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, Mood.Evening),
    [
        .. Lanterns(-560, -190, 190, 560),
        .. with,
    ]);

    static Node Feast(float x = 0, float width = 900) => Table(x, Ground - 10, width, 190, "#E5484D");

    public Node V1() => Story(
        ([("grandma", "Tonight the whole family comes home.")],
            Evening(Place.Kitchen,
                Friend("grandma", -600, Pose.Cook),
                Friend("mei", 40, Pose.Hold, holds: Dumplings),
                Friend("jun", 560, Pose.Hold, holds: Dumplings),
                Feast(300, 760),
                Pic("flour", 60, -60, 190),
                Pic(Dumplings, 260, -110, 130),
                Pic(Dumplings, 390, -110, 130),
                Pic(Dumplings, 520, -110, 130))),
        ([("grandma", "One of them has a lucky coin in it."), ("jun", "Which one?")],
            Evening(Place.Kitchen,
                Together("grandma", Pose.Whisper, "jun", -330, 1.05f),
                Feast(430, 700),
                Pic("🪙", 300, 130, 130).Moves(300, -80, .8f, 1).Leaves(1.9f),
                Pic(Dumplings, 300, -90, 210),
                Pic(Dumplings, 500, -90, 190),
                Pic(Dumplings, 670, -90, 190))),
        ([("grandma", "Only the dumpling knows.")],
            View(new(Place.Kitchen, Mood.Evening), 1.8f, 0, 60,
                Scenic.Box(0, -440, 2000, 330, 40, "#F0656A", "#C93A40"),
                Pic(Dumplings, -560, -90, 560).Floating(), Pic(Dumplings, 560, -90, 560).Floating(),
                Pic(Dumplings, 0, -70, 760).Floating().Wobbles(5, .5f), Face(0, -60, 420), Pic("✨", 290, 210, 200).Floating().Comes(.8f))),
        ([(Aunt, "Happy New Year!")],
            Evening(Place.LivingRoom,
                // The door is open, and the snow looks in.
                Group("doorway", 330, 40, 900, 840, new Mask(), Group("street", 0, 60, 1700, 960, new Backdrop(Place.Street, Mood.Evening | Mood.Snow))),
                Scenic.Box(330, -372, 980, 30, 10, "#D9A06E", "#A8683C"), Scenic.Box(330, 470, 1000, 50, 12, "#B9713F"),
                Scenic.Box(-140, 50, 46, 860, 10, "#B9713F"), Scenic.Box(800, 50, 46, 860, 10, "#B9713F"),
                // The door itself, seen from its edge.
                Scenic.Cut("M -60 -420 L 60 -480 L 60 440 L -60 410 Z", 10, "#E5565C", "#B53A41").At(880, 30), Scenic.Oval(850, 20, 34, 34, "#FFD34D"),
                Friend("grandma", -640, Pose.Cheer),
                Friend(Aunt, 60, Pose.Cheer, .95f),
                Friend(Uncle, 350, Pose.Hold, .95f, holds: Tangerine),
                Friend("grandpa", 640, Pose.Hold, .95f, holds: Tangerine),
                Friend(Cousin, -130, Pose.Run, .75f).Walks(-340, .4f))),
        ([("pip", "Happy New Year! Is there room for us, too?"), ("mum", "Always!")],
            Evening(Place.LivingRoom,
                Friend("pip", -60, Pose.Stand, 1.1f).Feels(Feeling.Shy).Leaves(3.4f),
                Pic("❄️", -60, 165, 110).Leaves(3.4f),
                Friend("mum", 430, Pose.Stand).Leaves(3.4f),
                Together("mum", Pose.Hug, "pip", 200).Appears(3.4f),
                Friend("fox", -480, Pose.Stand, 1.1f).Feels(Feeling.Shy),
                Pic("❄️", -560, 210, 110),
                Pic("❄️", -400, 230, 90))),
        ([("mei", "On this evening we always eat dumplings."), ("fox", "What a good family!")],
            Evening(Place.LivingRoom,
            [
                Friend("mei", -500, Pose.Point),
                Friend("fox", 480, Pose.Cheer, 1.1f).Feels(Feeling.Hungry),
                Feast(),
                .. SideBySide(6, 130).Select((x, i) => Pic(Dumplings, x, -100 + i % 2 * 20, 150))
            ])),
        ([("fox", "No coin. No coin. No coin. More, please!")],
            Evening(Place.LivingRoom,
            [
                Friend("fox", -330, Pose.Eat, 1.15f, holds: Dumplings),
                Feast(200, 1000),
                .. Enumerable.Range(0, 7).Select(i => Pic("plain-bowl", 200 + i % 2 * 16, -120 + i * 66, 200).Comes(.3f + i * .35f)),
                .. Enumerable.Range(0, 4).Select(i => Pic("plain-bowl", 470 - i % 2 * 14, -120 + i * 66, 200)),
                Friend("mum", 780, Pose.Carry, holds: Dumplings).Feels(Feeling.Surprised)
            ])),
        ([("dad", "Nothing here, either. Oh! My button!")],
            Evening(Place.LivingRoom,
                Friend("dad", -260, Pose.Eat, 1.1f, holds: Dumplings).Does(Pose.Shoulders, 1.8f).Feels(Feeling.Surprised, 1.8f),
                Friend("mei", 680, Pose.Laugh),
                Feast(200, 620),
                Pic("🍲", 300, -70, 260),
                Pill("button", -260, -70, 60, 60, "#8A5A3C").Moves(40, 270, 1.8f, .5f).Moves(300, -20, 2.3f, .4f).Leaves(2.8f),
                Pic("💦", 300, 80, 200).Comes(2.7f))),
        ([("pip", "I'm small. I only want one.")],
            Evening(Place.LivingRoom,
                Friend("pip", -130, Pose.Eat, 1.25f, holds: Dumplings),
                Friend("fox", -680, Pose.Stand).Feels(Feeling.Surprised, 2),
                Friend("grandma", 430, Pose.Stand).Feels(Feeling.Surprised, 2),
                Friend("jun", 760, Pose.Stand).Feels(Feeling.Surprised, 2),
                Pic("💥", -330, 20, 170).Comes(2))),
        ([("pip", "There's a moon in my dumpling!")],
            Evening(Place.LivingRoom,
                Friend("pip", -520, Pose.PointUp, 1.5f).Feels(Feeling.Surprised),
                // She has bitten it open, and we look in.
                Pic(Dumplings, 270, -40, 1050).Floating(),
                Scenic.Oval(270, -60, 470, 330, "#E9C58C", "#C98E4E"),
                Pic("soft light", 270, -50, 620).Floating(),
                Pic("🪙", 270, -50, 290).Floating().Wobbles(8, .3f).Wobbles(8, 1.1f),
                Pic("✨", 470, 90, 190).Floating().Comes(.4f))),
        ([("grandma", "That's luck for a whole year!"), ("pip", "It's for all of us.")],
            Evening(Place.LivingRoom,
                Friend("grandma", -650, Pose.Clap),
                Friend("pip", -280, Pose.Point, 1.05f),
                Friend("fox", 330, Pose.Cheer),
                Friend("mei", 660, Pose.Cheer),
                Feast(20, 560),
                Pic("🪙", -170, 20, 150).Moves(20, -100, 2.2f, .8f),
                Pic("✨", 20, -30, 220).Comes(3.1f))),
        ([("jun", "Look! The dragon dance is coming!")],
            Evening(Place.Street,
                Burst(-420, 250, 330).Comes(.6f),
                Burst(340, 270, 290).Comes(1.3f),
                Long(1100).Moves(-960, 0, .3f, 2f),
                Friend("jun", -640, Pose.Point, 1.15f).FacingRight())),
        ([("grandpa", "Why is the dragon sitting down?"), (Tail, "I'm so full!")],
            Evening(Place.Street,
                Friend("grandpa", -740, Pose.Think, .95f),
                Long(-340, dancers: 4, last: "mouse"),
                Friend("fox", 540, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Tired),
                // Its end lies on his tummy.
                AsOne(Enumerable.Range(0, 5).Select(i => Ring(290 + i * 58, 100 - i * i * 17, 260))),
                Pic(Dumplings, 850, -260, 190))))
        .Speaks(Tail, with: "fox").Speaks(Aunt, with: "mum");

    // Fox wants the lucky coin, and he looks for it everywhere.
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.LivingRoom,
        new("Take it with both hands, and say thank you. It's a …", "red envelope", "tangerine, fireworks", "Is the coin in it? Fox, that's Jun's!", new(Place.LivingRoom, Mood.Evening), done => done
            ? [Friend("jun", -420, Pose.Pull, 1).AtIt().FacingRight(), Pic(Envelope, 0, -60, 330).Floating().Wobbles(8, .1f).Wobbles(8, .7f), Friend("fox", 400, Pose.Pull, 1).AtIt()]
            : [Friend("grandpa", -480, Pose.Point, 1.1f).FacingRight(), Friend("jun", 430, Pose.Bow, 1), Pic(Envelope, -130, -60, 350).Floating()]),
        new("Peel it, and the room smells of winter. It's a …", "tangerine", "firecracker, dragon dance", "Ten tangerines, and no coin!", new(Place.Kitchen, Mood.Evening), done => done
            ? [Friend("fox", -400, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Sad), .. Enumerable.Range(0, 10).Select(i => Pic(Tangerine, -60 + i % 5 * 130 + i / 5 * 60, -270 + i / 5 * 100, 150).Floating())]
            : [Friend("fox", -560, Pose.Clap, 1.05f), Pic(Tangerine, 130, 0, 620).Floating()]),
        new("Dad lights it, and we stand far away. Bang! It was a …", "firecracker", "red envelope, tangerine", "And where's Fox? Under the table!", new(Place.Garden, Mood.Evening), done => done
            ? [Friend("fox", -30, Pose.Crawl, .9f).Feels(Feeling.Scared), Table(-30, Ground, 900, 330, "#E5484D"), Pic("💥", 560, 40, 300).Floating().Comes(.1f)]
            : [Friend("dad", -610, Pose.Ears, 1), Friend("mei", -260, Pose.Ears, .9f), Pic(Firecracker, 330, -130, 400).Wobbles(8, .2f).Wobbles(8, .9f)]),
        new("They are red, green and gold, high up in the sky: …", "fireworks", "dragon dance, red envelope", "Fox can see a hundred coins up there.", new(Place.Hills, Mood.Night), done => done
            ? [Friend("fox", -60, Pose.Cheer, 1.1f), .. new[] { (-560, 200), (-330, 330), (250, 330), (500, 160) }.Select((at, i) => Pic("🪙", at.Item1, at.Item2 - 60, 170).Floating().Comes(.1f + i * .1f))]
            : [Friend("fox", -600, Pose.PointUp, 1), Burst(-60, 130, 620), Burst(400, 230, 400)]),
        new("One beard, ten feet and a drum: it's a …", "dragon dance", "firecracker, fireworks", "Ten feet, and one tail? Hello, Fox!", new(Place.Street, Mood.Evening), done =>
        [
            Long(-560, size: .9f, last: done ? "fox" : "mouse"),
            done ? Burst(330, 330, 300).Comes(.1f) : Friend("bear", 400, Pose.Drum, .8f),
        ]));

    // Beside the things a picture waits for what belongs to it.
    public Node V3()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("dumplings", Dumplings), ("fireworks", PictureOf("fireworks")), ("tangerine", PictureOf("tangerine")),
            ("lantern", Lantern), ("fish", Fish), ("red envelope", PictureOf("red envelope")),
            ("dragon dance", PictureOf("dragon dance")), ("drum", "🥁"), ("firecracker", PictureOf("firecracker")),
        ];
        // Five of them lie on a long tray, until all that fit are found.
        Node[] cards = [.. things.Select((thing, i) => Panel(thing.Name, (i % 5 - 2) * 370, -232, 340, 250, Color.White,
            RightMark(340, 250),
            Pic(thing.Picture, 0, 0, 232),
            WrongSign(190)))];
        var tray = Scenic.Plank(0, -368, 1900, 40);
        Node Seen(Place place, Mood mood, Node[] now, params Node[] then)
        {
            var before = AboveWords(new(place, mood), now);
            return Group("picture", 0, 0, 0, 0, before, Later("right", AsOne(new Follows { before = before }, new GivesWay { answers = [.. cards, tray] }, View(new(place, mood), 1.3f, 0, 40, then))));
        }
        Node[] pictures =
        [
            Seen(Place.LivingRoom, Mood.Evening,
                [Friend("fox", -600, size: 1.05f).Feels(Feeling.Hungry), Feast(100, 1000), Pic("🍽️", -160, -80, 280), Pic("🍽️", 130, -80, 280), Pic("🍽️", 420, -80, 280)],
                Friend("fox", -600, Pose.Cheer, 1.2f), Feast(250, 1250), Pic(Dumplings, -140, 0, 400), Pic(Fish, 260, -20, 460), Pic(Tangerine, 660, 0, 350)),
            Seen(Place.Bedroom, Mood.Night, [Pic("🧸", 0, -70, 560).Trembles(), Pic("💥", -430, 130, 330).Floating().Wobbles(8, .3f), Pic("💥", 430, 60, 280).Floating().Wobbles(8, .6f)],
                Pic("🧸", 0, -70, 700), Pic("🎧", 0, 110, 540).Floating(), Pic(Firecracker, -600, -130, 430).Wobbles(8, .2f), Pic("🥁", 600, -150, 430).Wobbles(8, .4f), Burst(600, 220, 360)),
            Seen(Place.Street, Mood.Night, [Friend("mei", -330, Pose.PointUp, 1.05f), Friend("jun", 330, Pose.Think, 1.05f)],
                Friend("mei", -330, Pose.Cheer, 1.2f), Friend("jun", 330, Pose.Cheer, 1.2f), Pic(Lantern, 0, 200, 400).Floating(), Burst(-700, 160, 430), Burst(700, 130, 430)),
            Seen(Place.Street, Mood.Evening, [Friend("bear", 0, Pose.Listen, 1.1f)],
                Friend("bear", -650, Pose.Drum, 1.1f), Long(-60, dancers: 4)),
        ];
        var part = new C7_L14_V3 { quizItemsList = [.. pictures.Select((p, i) => i == 0 ? p : Later(p))], hasRightAfterRightAnswerInQuizItem = true };
        const string no = "No, that doesn't fit. Look again.";
        return LookFirst.ThenTap(part, Place.Kitchen, [], [tray, FewAtOnce.Of(cards, atOnce: 5)], cards,
                Ask("The table is ready. Find three things to eat.",
                    "dumplings,fish,tangerine", no).Reply("Leave some fish for tomorrow. That brings luck!"),
                Ask("Bang, boom! Which three are loud?", "firecracker,fireworks,drum", no).Reply("Teddy needs earmuffs."),
                Ask("Which two shine over our heads at night?", "lantern,fireworks", no).Reply("One is red, one is every colour."),
                Ask("Lots of feet and two sticks: what's coming down the street?", "dragon dance,drum", no).Reply("Make room, here they come!"))
            .In(Mood.Evening);
    }

    public Node V5() => Song("mei,jun", "lantern",
        ("Happy New Year, the snow is on the gate,",
            Page(new Backdrop(Place.Street, Mood.Evening | Mood.Snow),
                Friend("mei", -420, Pose.Wave, 1.15f, wears: "woolly-hat").Wears(Clothes.Scarf | Clothes.Coat),
                Friend("jun", 60, Pose.Point, 1.15f, wears: "woolly-hat").Wears(Clothes.Scarf | Clothes.Coat).FacingRight(),
                Scenic.Box(600, -170, 900, 350, 0, "#E9D3B4", "#CBB08C"), Pill("snow", 600, 14, 920, 60, Color.White),
                Pic("scenery/gate", 560, -110, 560), Pill("snow", 560, 158, 290, 54, Color.White),
                Lanterns(-620, -200)[0])),
        ("We always eat dumplings, and Fox has twenty-eight!",
            Evening(Place.LivingRoom,
            [
                Friend("fox", -600, Pose.Eat, 1.2f, holds: Dumplings),
                Feast(230, 1250),
                // So many bowls are empty.
                .. Enumerable.Range(0, 28).Select(i => Pic("plain-bowl", -180 + i / 7 * 260 + i % 2 * 14, -110 + i % 7 * 62, 210).Comes(i / 7 * .4f))
            ])),
        ("A tangerine for Grandpa, red paper for the door,",
            Evening(Place.Street,
                Friend("grandpa", -560, Pose.Hold, 1.05f, holds: Tangerine),
                Scenic.Box(430, 80, 1000, 900, 0, "#FFE3B8", "#F1C78F"), Scenic.Box(760, 60, 210, 260, 12, "#FFF6C8", "#FFD97A"), Scenic.Box(430, -10, 410, 730, 10, "#8A5A3C"),
                Flat("door", 430, 0, 360, 690, "#C0392B", 24),
                Flat("paper", 430, 130, 200, 200, "#F2545B", 16).Turned(45),
                Pic("🐟", 430, 130, 150),
                Friend("jun", 90, Pose.Point, 1.05f).FacingRight())),
        ("The dragon runs on ten big feet, and Bear on only four!",
            Evening(Place.Street,
                Long(-560),
                Friend("bear", 620, Pose.Crawl, .9f))),
        ("Fireworks, fireworks, green and gold and blue,",
            Page(new Backdrop(Place.Hills, Mood.Night),
                Burst(-480, 180, 480).Comes(.2f),
                Burst(60, 270, 400).Comes(.9f),
                Burst(560, 150, 480).Comes(1.6f),
                Friend("mei", -260, Pose.PointUp),
                Friend("jun", 220, Pose.PointUp))),
        ("Happy New Year to the moon, and Happy New Year to you!",
            Page(new Backdrop(Place.Hills, Mood.Night),
                Pic("🌝", 370, 330, 290),
                Friend("fox", -720, Pose.Wave),
                Friend("mei", -360, Pose.Wave),
                Friend("jun", 20, Pose.Wave),
                Friend("pip", 380, Pose.Wave),
                Friend("grandma", 720, Pose.Wave, .95f))));

    // Five minutes to midnight, and the light goes out.
    public Node V7() => SearchWithTorch(
        [
            new("red envelope", Envelope, "Flat today, fat tomorrow.", "Jun got it from Grandpa. It's red, and there's money in it."),
            new("tangerine", Tangerine, "A little sun with a leaf.", "Mouse is hungry. Find something sweet to peel."),
            new("lantern", Lantern, "Thank you! Now we can see.", "Find something red that gives us light."),
            new("firecracker", Firecracker, "A candle with a bad temper.", "Careful! It goes bang."),
            new("dragon", "scenery/cloth dragon's head", "It's Fox again!", "Who has a beard and green ears?"),
        ], Place.Garden)
        .Lying(Feast(-60, 1620))
        .Placed(("red envelope", -700, -25, 310), ("tangerine", -330, -60, 240), ("lantern", -80, 270, 380), ("firecracker", 30, -50, 260), ("dragon", 460, 20, 440))
        .InTheLight(
            ("red envelope", Friend("jun", 200, Pose.Cheer, .62f, -110).Meant()),
            ("tangerine", Friend("mouse", 0, Pose.Eat, .6f, 110).Meant().Feels(Feeling.Yummy)),
            ("lantern", Pic("✨", 170, 130, 190).Floating().Comes(.1f)),
            ("firecracker", Pic("💥", 90, 130, 260).Floating().Comes(.1f)),
            ("dragon", Friend("fox", 185, Pose.Laugh, .52f, -105).Meant()));
}
