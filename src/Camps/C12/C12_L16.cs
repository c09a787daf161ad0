using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Baby turtles run to the ice cream shop, until the whole town turns off its lamps.</summary>
public sealed class C12_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Animals in danger", "🐼");

    public override Place[] Places =>
    [
        Place.Beach,
        Place.Library,
        Place.Snow,
        Place.Forest,
        Place.Mountains,
        Place.Street,
        Place.Zoo,
        Place.CampSite,
        Place.Beach,
    ];

    public override string[] Hosts => ["mei", "owl", "panda", "jun", "fox", "pip", "jun", "panda", "mei"];

    public override Word[] Words =>
    [
        new("endangered", Endangered),
        new("extinct", Dodo),
        new("orangutan", Orangutan),
        new("snow leopard", Leopard),
        new("national park", Park),
        new("hunt", Hunt),
        new("plastic bag", Bag),
    ];

    public override Phrase[] Phrases => ["There are only a few left.", "They have been protected for years.", "What can we do to help them?"];

    public override Phrase[] Tale => ["Little turtles can't find the sea because of the bright lamps.", "The children turn off the lights of the whole beach."];

    const string Endangered = "panda on a red sign",
    Dodo = "dodo's outline",
    Park = "behind the wooden gate",
    Hunt = "net over paw prints, crossed out",
    Bag = "plastic-bag",
    Leopard = "snow leopard with its tail", Orangutan = "orangutan with red fur", OrangutanAsleep = "orangutan asleep", Rock = "rock with spots", Eggs = "eggs in the sand", Mound = "hollow in the sand", Homeless = "orangutan with a suitcase",
    Caught = "bag in a tree", Cloth = "bag of cloth",
    Switch = "switch",
        Leaves = "bed of leaves";

    const string Supermarket = "supermarket with a customer", Lift = "rabbit in a lift", Rangers = "ranger at a gate";

    // A tail, an arm, an egg or a few bubbles are all that one sees of them.
    static Node Peeps(int home) => home switch
    {
        0 => AsOne(Stroke("M 0 40 Q 120 90 170 10 Q 200 -70 270 -40", 62, "#DDE4F2", "#B9C4DA"), Oval(90, -62, 40, 26, "#7C88A3"), Oval(176, 0, 40, 26, "#7C88A3"), Oval(268, 42, 66, 60, "#7C88A3")).At(430, -170),
        1 => AsOne(Stroke("M 0 -60 Q 30 60 -20 190", 58, "#E27A2C", "#A8420E"), Oval(-22, -205, 80, 66, "#FFB879", "#E88A4C")).At(590, 30),
        2 => AsOne(Oval(330, -130, 96, 120, "#FFFFFF", "#DCD6C4").Turned(-14), Oval(530, -130, 96, 120, "#FFFFFF", "#DCD6C4").Turned(12), Oval(430, -118, 96, 130, "#FFFFFF", "#DCD6C4"), Oval(430, -205, 420, 84, "#FCEBBD", "#EFD594")),
        _ => AsOne(Pic("🫧", 430, 60, 230).Floating(), Pic("🐟", 420, -60, 150).Turned(70).Floating()),
    };

    static Node SnowLeopard(float x, Pose pose, float size, float y = -400) => Friend(Dyed("🐆", "#DDE4F2"), x, pose, size, y);

    static Node Ape(float x, Pose pose, float size, float y = -400) => Pic(pose == Pose.Sleep ? OrangutanAsleep : Orangutan, x, y + 217 * size, 461 * size);

    static void PaintApe(SKCanvas canvas, Pose pose, SKRect tail)
    {
        canvas.Save();
        canvas.ClipRect(tail, SKClipOperation.Difference, true);
        Actor.Paint(canvas, new(50, 40, 490, 480), Dyed("🐒", "#D65F22"), pose);
        canvas.Restore();
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Leopard, () => [SnowLeopard(30, Pose.Sit, 1.12f, -290)]);
        // Other monkeys have tails; these have long arms.
        Sprite.Paint(Orangutan, 512, canvas =>
        {
            PaintApe(canvas, Pose.Sit, new(368, 300, 512, 512));
            using var fur = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 46, StrokeCap = SKStrokeCap.Round };
            foreach (var (arm, x) in new[] { ("M 205 324 Q 112 366 118 462", 118f), ("M 302 324 Q 398 366 390 462", 390) })
            {
                fur.Shader = SKShader.CreateLinearGradient(new(95, 0), new(415, 0), [(Color)"#E27A2C", (Color)"#CC5C14", (Color)"#9C3C0C"], SKShaderTileMode.Clamp);
                using var path = SKPath.ParseSvgPathData(arm);
                canvas.DrawPath(path, fur);
                Drawn.Fill(canvas, $"M {x - 30} 470 a 30 22 0 1 0 60 0 a 30 22 0 1 0 -60 0 Z", "#FFB879", "#E88A4C");
            }
        });
        Sprite.Paint(OrangutanAsleep, 512, canvas => PaintApe(canvas, Pose.Sleep, new(437, 0, 512, 512)));
        Sprite.Paint(Supermarket, () => [Poster("place Shop", Friend("mei", -150, Pose.Push, .8f, -270).AtIt(), Pic("🛒", 130, -140, 290))]);
        Sprite.Paint(Lift,
            () => [Poster("place Airport"), Box(0, -10, 440, 560, 24, "#B9C4DA", "#8793AE"), Box(0, -25, 330, 500, 10, "#FFF1C9", "#F2D58E"),
                Friend("rabbit", 0, Pose.Wave, .72f, -270).AtIt(), Box(-150, -25, 70, 500, 6, "#DDE4F2", "#A9B6CF"), Box(150, -25, 70, 500, 6, "#DDE4F2", "#A9B6CF"),
                Pic("🔼", 0, 255, 56)]);
        Sprite.Paint(Rangers, () => [Poster("place Forest", Pic("gate", 110, -90, 400), Friend("jun", -140, Pose.Wave, .85f, -280, wears: "police cap").AtIt())]);
        Sprite.Paint(Rock,
            () => [Pic("🪨", 0, 0, 590),
                .. new[] { (-130, 20), (-30, 110), (90, 40), (-60, -70), (60, -100), (170, -60), (-180, -110) }.Select((at, i) => Oval(at.Item1, at.Item2, 44 + i * 23 % 50,
                    30 + i * 17 % 34, "#6D768CB0").Turned(i * 37)),
                Oval(-20, 190, 300, 90, "#FFFFFF", "#DCE8F4"), Oval(70, 165, 190, 70, "#FFFFFF", "#DCE8F4")]);
        Sprite.Paint(Eggs, () =>
        [
            Oval(0, -120, 590, 300, "#F7DFA2", "#D9B265"), Oval(0, -90, 400, 170, "#D9B265", "#B98F45"),
            .. new[] { (-120, -60), (0, -30), (120, -60), (-60, -110), (70, -110) }.Select(at => Oval(at.Item1, at.Item2, 126, 120, "#FFFFFF", "#DCD6C4")),
        ]);
        Sprite.Paint(Mound, () =>
        [
            Oval(0, -170, 590, 230, "#FCEBBD", "#E3BE73"), Oval(0, -140, 330, 110, "#B98F45", "#D9B265"),
            .. new[] { (-250, -150), (-220, -200), (-170, -240), (170, -240), (220, -200), (250, -150) }.Select(at => Oval(at.Item1, at.Item2, 40, 20, "#C79E51")),
        ]);
        Sprite.Paint(Homeless, () => [Pic("🪵", -40, -190, 360), Pic(Orangutan, -40, 60, 420), Pic("🧳", 210, -190, 200)]);
        Sprite.Paint(Cloth, () =>
        [
            Stroke("M -120 -60 Q -110 -270 0 -270 Q 110 -270 120 -60", 34, "#C99A5B"),
            Cut("M -210 -90 L 210 -90 L 240 260 L -240 260 Z", 40, "#FFE9C2", "#E9C488"),
            Pic("💚", 0, -90, 210),
        ]);
        Sprite.Paint(Caught, () =>
        [
            Cut("M -190 -260 L -110 -260 L -100 -100 Q 0 -40 100 -100 L 110 -260 L 190 -260 L 230 240 Q 0 290 -230 240 Z", 30, "#BFE6FF", "#6FB8EE"),
            Stroke("M -110 20 Q -130 110 -100 190", 14, "#FFFFFFB0"),
            Stroke("M 90 0 Q 120 90 100 170", 14, "#FFFFFFB0"),
        ]);
        Sprite.Paint(Endangered, () =>
        [
            Cut("M 0 -250 L 270 220 L -270 220 Z", 50, Color.Red),
            Cut("M 0 -180 L 200 175 L -200 175 Z", 30, Color.White),
            Pic("🐼", 0, -75, 230),
        ]);
        Sprite.Paint(Dodo, () => [Flat("paper", 0, 0, 580, 580, "#EEF1F6", 50), ShadowOf("🦤", 500)]);
        Sprite.Paint(Park, () =>
        [
            Flat("sky", 0, 0, 580, 580, "#BFE5FA", 50),
            Pic("🏔️", 0, 90, 430),
            Pic("🌲", -190, -60, 260),
            Pic("🌲", 190, -60, 260),
            Pic("gate", 0, -170, 330),
        ]);
        Sprite.Paint(Hunt, () =>
        [
            Pic("🐾", 0, -110, 330),
            Pic("net", 20, 60, 480),
            Box(0, 0, 60, 680, 30, Color.Red).Turned(45),
            Box(0, 0, 60, 680, 30, Color.Red).Turned(-45),
        ]);
        Sprite.Paint(Leaves, () => [Pic("🌳", 0, 0, 590), Pic("🌿", -80, 20, 230), Pic("🌿", 90, 20, 230)]);
    }

    static Node Night(Place place, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, Mood.Night), with);

    /// <summary>A place with somebody in it, as a card that is filled to its edges.</summary>
    static Node Poster(Sprite place, params IEnumerable<Node> with) => Group("poster", 0, 0, 580, 580, [new Mask { Radius = 50 }, Pic(place, 0, 0, 1030), .. with]);

    // They are tiny, and there are many of them. They crawl to the left, where the town is, or to the sea.
    static Node[] Turtles(int rows, float by) =>
        [.. InRows(rows * 4, 4, 280, 130, 330, -190).Select((at, i) => Pic("🐢", at.X + at.Y * .5f, at.Y, 210 - at.Y * .2f).Moves(at.X + at.Y * .5f + by, at.Y + i % 3 * 14, .1f + i % 4 * .1f, 2))];

    public Node V1() => Story(
        ([("mei surprised", "Look at the sand! It's moving!")],
            Night(Place.Beach, [.. Turtles(3, 0), Friend("mei", -520, Pose.Kneel, 1.25f).FacingRight()])),
        ([("owl", "Baby turtles! They're endangered. There are only a few left.")],
            Night(Place.Beach, Friend("owl", -440, Pose.Kneel, 1.5f, -400).FacingRight(), Pic("🐢", 130, -250, 360).Wobbles(6, .3f), Pic("🐢", 720, -280, 330).Wobbles(6, .7f), Pic("🥚", 430, -260, 230), Pic("🐢", 430, -130, 210).Floating().Comes(.5f))),
        ([("pip happy", "Good luck, little ones! The sea is that way!")],
            Night(Place.Beach, [Friend("pip", -480, Pose.Point, 1.35f).FacingRight(), .. Turtles(3, -60)])),
        ([("jun worried", "Stop! Why are they going to the ice cream shop?")],
            Night(Place.Street,
            [
                Box(0, 0, 1960, 1120, 0, "#0A124480"),
                // Its light lies on the road, and they follow it.
                Cut("M -560 -40 L 980 -230 L 980 300 L -560 230 Z", 0, "#FFE9A050", "#FFD76A70").At(0, -130),
                Pic("soft light", -560, 130, 900).Floating(),
                Pic("scenery/food stall", -560, -60, 760),
                Pic("🍦", -560, 250, 360).Floating(),
                .. Turtles(2, -230),
                Friend("jun", 790, Pose.Head, 1.2f),
            ])),
        ([("owl", "They follow the brightest light. It used to be the moon on the water.")],
            Night(Place.Sea,
                Pic("🌙", 300, 260, 330),
                Oval(300, 20, 130, 14, "#FFE9A0"), Oval(320, -20, 210, 16, "#FFE9A0"), Oval(290, -65, 300, 18, "#FFE9A0"), Oval(310, -110, 230, 16, "#FFE9A0"),
                Pic("🐢", 230, -250, 330).Moves(330, -220, .3f, 2),
                Friend("owl", -460, Pose.PointUp, 1.3f).FacingRight())),
        ([("fox shouts", "Left! Turn left, please!")],
            Night(Place.Beach,
                Friend("fox", 0, Pose.Crawl, 1.4f),
                Pic("🐢", -640, -270, 300).Moves(-760, -270, .4f, 2),
                Pic("🐢", 560, -270, 300).Moves(480, -270, .4f, 2), Pic("🐢", 800, -230, 280).Moves(720, -230, .4f, 2))),
        ([("pip worried", "What can we do to help them? We can't move the moon …")],
            Night(Place.Beach, Friend("pip", -120, Pose.Think, 1.5f), Pic("🌙", 520, 280, 260), Pic("🐢", 330, -260, 330), Pic("🐢", 660, -230, 300))),
        ([("mei happy", "But we can turn off the lamps!")],
            Night(Place.Street,
                // A house goes dark, window by window.
                Box(520, 30, 1000, 1140, 0, "#8A7FB8", "#5E5590"),
                AsOne(InRows(4, 2, 400, 380, 580, 150).Select((at, i) => AsOne(Box(at.X, at.Y, 290, 290, 16, "#3B3566", "#2A2650"),
                    Box(at.X, at.Y, 250, 250, 8, "#FFF1A8", "#FFCF5C").Leaves(1.5f + i * .4f), Box(at.X, at.Y, 14, 250, 0, "#3B3566"), Box(at.X, at.Y, 250, 14, 0, "#3B3566")))),
                Friend("mei", -560, Pose.Run, 1.3f).Moves(-130, Ground, .2f, 1.2f),
                Pic(Switch, 170, -160, 240).Floating())),
        ([("grandpa angry", "Who's turned off my … oh! Good night, lamp!")],
            View(Place.Bedroom, 1.3f, Mood.Night,
                Pic("soft light", 330, 130, 900).Floating().Leaves(1.3f), Box(0, 0, 1960, 1120, 0, "#0A124480").Appears(1.3f), Pic("lamp", 330, -40, 620),
                Friend("grandpa", -300, Pose.Explain, 1.35f, -400).Wears(Clothes.Pyjamas | Clothes.Slippers).Feels(Feeling.Angry).Feels(Feeling.Surprised, 1.4f))),
        ([("bear worried", "But I'm reading!")],
            View(new(Place.LivingRoom, Mood.Night) { Without = Furnishing.Sofa }, 1.4f, 0, 60,
                Pic("soft light", 260, 260, 900).Floating(), Pic("lamp", 420, -60, 640),
                Friend("bear", 0, Pose.Read, 1.4f, -400),
                Friend("pip", -620, Pose.Beg, 1.1f, -400), Pic("🐢", 740, -290, 300))),
        ([("jun happy", "Now I can see the moon. And so can they!")],
            Night(Place.Beach, [Pic("🌙", 560, 270, 380), Friend("jun", -560, Pose.PointUp, 1.25f).FacingRight(), .. Turtles(3, 130)])),
        ([("pip friendly", "Come back in thirty years!")],
            Night(Place.Sea,
                Friend("pip", -480, Pose.Wave, 1.4f),
                Pic("🐢", 200, -230, 330).Turns(10, .3f, .4f).Turns(-6, .8f, .4f), Pic("🐢", 560, -200, 260), Pic("🐢", 780, -150, 190),
                Pic("🌙", 300, 300, 260))));

    public Node V2() => TellAndAsk(
    [
        Taught("endangered", "Orangutans are endangered, because their trees are falling.", "What do we call animals that might disappear?"),
        Taught("extinct", "The dodo is extinct. Nobody can ever feed one again.", "Who'll never come back?"),
        Taught("orangutan", "A young orangutan stays with Mum for seven years or more.", "Who has long red arms and a kind face?"),
        Taught("snow leopard", "The snow leopard wears its own blanket: its tail!", "Who's at home where the air is thin?"),
        Taught("national park", "In a national park the animals live, and we're the guests.", "Where may nobody cut down a tree?"),
        Taught("plastic bag", "To a turtle a plastic bag looks like lunch.", "What doesn't belong in the sea?"),
    ],
    [
        Page(Place.Jungle,
            // The last tree, and all the others lie round it.
            Group("tips over", 60, -330, 0, 0, Pic("🌳", 0, 270, 560), Pic(Orangutan, 0, 390, 260)).Turns(-16, .3f, 1.4f), Pic("🪵", -190, -300, 200), Pic("🪵", 290, -310, 220)),
        Page(Place.Museum,
            Pic(Dodo, 150, -70, 370),
            Friend("panda", -140, Pose.Hold, .75f, holds: "🍎").Feels(Feeling.Sad)),
        Page(Place.Jungle,
            Ape(20, Pose.Sit, .95f, -350),
            Ape(290, Pose.Sit, .5f, -350).Moves(190, -230, .3f, .8f),
            Pic("💕", 250, 40, 120).Floating().Comes(.8f)),
        Page(Place.Snow,
            SnowLeopard(70, Pose.Sleep, 1.25f, -350),
            Pic("💤", 290, 70, 130).Floating().Comes(.6f)),
        Page(Place.Mountains,
            Pic("gate", 80, -200, 380),
            Pic("🐅", 240, 0, 260).Moves(130, 0, .2f, 1.2f),
            Friend("mei", -150, Pose.Bow, .7f)),
        Page(Place.UnderSea,
            Pic("🐢", -90, -180, 300).Moves(-30, -160, .3f, 1),
            Pic(Caught, 240, -100, 290).Turned(-10))
    ],
    [
        // Somebody helps.
        View(Place.Jungle, 1.3f, Mood.Evening, Pic("🌳", 0, 0, 800), Pic(Orangutan, 0, 160, 400).Floating(), Friend("mei", 700, Pose.Plant, 1, -400).Moves(430, -400, .2f, .8f)),
        View(Place.Museum, 1.3f, Mood.Night, Pic(Dodo, 0, -60, 700), Friend("🐁", 0, Pose.Stand, .7f, 250).Floating().Feels(Feeling.Sad)),
        View(Place.Jungle, 1.3f, Mood.Rain, Ape(0, Pose.Sit, 1.45f), Pic("🌿", 0, 700, 460).Floating().Moves(0, 340, .3f, .7f)),
        View(Place.Mountains, 1.3f, Mood.Snow, SnowLeopard(0, Pose.Sit, 1.55f), Friend("mouse", 560, Pose.Sleep, .8f, -400), Pic("💤", 690, 60, 210).Floating().Comes(.6f)),
        View(Place.Forest, 1.3f, Mood.Day, Pic("gate", 0, -60, 760), Pic("🐘", 1000, -100, 600).Moves(560, -100, .3f, 1.2f), Friend("mei", -640, Pose.Bow, 1, -400).Moves(-480, -400, .3f, .5f)),
        View(Place.UnderSea, 1.3f, Mood.Evening, Pic(Caught, 0, 0, 640).Floating().Moves(0, 160, .6f, 1.4f), Friend("🐙", -330, Pose.Cheer, 1, -400).Moves(-200, -250, .4f, .9f)),
    ]);

    public Node V3()
    {
        static Node Snow(params IEnumerable<IPiece?> with) => Page(Place.Snow, with);
        (string Who, string Line, Node Page)[] news =
        [
            ("owl", "Not all news is sad. Listen!",
                Snow(Friend("owl", 0, Pose.Read, 1.5f), Friend("mei", -560, Pose.Listen, 1.1f), Friend("panda", 560, Pose.Listen, 1.05f))),
            ("panda proud", "Pandas have been protected for years, and now there are more of us.",
                Snow(
                    Friend("panda", -360, Pose.Cheer, 1.35f),
                    Friend("panda", 130, Pose.Wave, .6f, -360).Comes(.4f), Friend("panda", 430, Pose.Jump, .65f, -340).Comes(.9f), Friend("panda", 730, Pose.Clap, .6f, -360).Comes(1.4f))),
            ("mei happy", "Whales may sing again, because hardly anybody hunts them.",
                Page(Place.Sea,
                    Pic("🐋", 330, 0, 760).Floating().Moves(330, 60, .3f, 1.5f),
                    Friend("mei", -520, Pose.UseATelescope, 1.1f, -230).FacingRight(),
                    Cut("M -330 -110 L 330 -110 Q 290 110 200 110 L -200 110 Q -290 110 -330 -110 Z", 20, "#D98B4C", "#A9652F").At(-520, -170),
                    Flat("water", 0, -420, 1960, 500, "#2F9BE8E8", 0),
                    Pic("🎶", 760, 300, 190).Floating().Comes(.8f))),
        ];
        (Place Place, Node[] Seen, string Line, string Answer, string Right, Node[] Comes, (string Name, Sprite Picture)[] Cards)[] asked =
        [
            (Place.Forest,
                [Pic("bamboo", -280, 60, 700), Pic("bamboo", 290, 60, 700)],
                "Who's chewing and reading his own good news?", "panda", "There he is, with his cousins.", [Friend("panda", -290, Pose.Jump, .75f, -400).Comes(.1f), Friend("panda", 290, Pose.Clap, .75f, -400).Comes(.2f)],
                [("cow", "🐄"), ("panda", Doing("panda", Pose.Read)), ("dodo", Dodo)]),
            (Place.UnderSea,
                [],
                "Who's singing down there?", "whale", "That song is for the next ocean.", [Pic("🎶", -260, 290, 300).Floating().Comes(.2f)],
                [("whale", "🐋"), ("ship", "⛵"), ("crab", "🦀")]),
            (Place.Mountains,
                [],
                "Where do rangers say \"Good morning, tiger\"?", "in a national park", "Yes, in a national park the tiger is the boss.", [Pic("🐅", 330, -200, 480).Comes(.2f)],
                [("in a supermarket", Supermarket), ("in a lift", Lift), ("in a national park", Rangers)]),
        ];
        var part = new C12_L16_V3();
        Tell(part, [.. news.Select(n => (n.Who, n.Line))]);
        return Scene(part,
        [
            .. news.Select((n, i) => i == 0 ? n.Page : Later(n.Page)),
            .. asked.Select(a =>
            {
                var quiz = new C12_L16_V3_quiz();
                quiz.Knows([.. a.Cards.Select(c => (c.Name, (Sprite?)c.Picture))], (a.Line, a.Answer, a.Right, ""));
                quiz.cardTransList = [.. a.Cards.Zip(SideBySide(3, 580), (c, x) => Spot(c.Name, x, -80, 520, 560,
                    Pic(c.Picture, x, -80, 520).Turned(c.Name == "ship" ? 24 : 0),
                    [Pic(c.Picture, x, -80, 520).Bobs(0, 60, .1f), .. c.Name == a.Answer ? a.Comes : []])),
                ];
                return Later(Scene(quiz, [new Backdrop(a.Place), .. a.Seen, .. quiz.cardTransList]));
            }),
        ]);
    }

    public Node V4()
    {
        // Of rope, between two trees.
        static Node Net() => AsOne(
            AsOne(Enumerable.Range(-4, 9).Select(i => Box(60 + i * 78, 60, 17, 430 - Math.Abs(i) * 14, 8, "#F7E3BC", "#D9B27A"))),
            AsOne(Enumerable.Range(-2, 5).Select(i => Stroke("M -330 0 Q 0 36 330 0", 17, "#F3D9A8").At(60, 60 + i * 92))));
        return AskOnPages(new LookThenTap(), Place.Forest, "jun",
            new("I have long red arms, and I build a new bed every night.", "orangutan", View(Place.Jungle, 1.3f, Mood.Evening,
                Other("parrot", "🦜", -600, 60, 300), Pic("🌳", 60, 0, 900).Floating(),
                Spot("orangutan", 60, 60, 460, 480, Pic(Orangutan, 60, 60, 440).Floating(), Pic("🌿", -90, -90, 330).Floating().Comes(.1f),
                    Pic("🌿", 200, -90, 330).Floating().Comes(.4f), Pic(Orangutan, 60, 60, 440).Floating().Leaves(.8f), Ape(60, Pose.Sleep, 1.1f, -60).Floating().Appears(.8f),
                    Pic("🐢", -10, -180, 200).Floating().Comes(.6f), Pic("💤", 430, 330, 200).Floating().Comes(1.3f)),
                Other("snake", "🐍", 680, -270, 270)), "I need my own bed, or I can't sleep."),
            new("I'm grey and spotted like the rocks. Are you sure that I'm not one?", "snow leopard", View(Place.Mountains, 1.2f, Mood.Snow, Box(0, -440, 2000, 230, 0, "#B9C4DA", "#8793AE"),
                Other("rock", Rock, -480, -170, 520), Pic(Rock, 660, -200, 480),
                Spot("snow leopard", 60, -110, 560, 560, Pic(Leopard, 60, -120, 560), Pic("🚌", 60, -200, 620).Floating(),
                    SnowLeopard(-330, Pose.Jump, 1.1f, -300).Floating().Moves(60, 40, .1f, .5f).Moves(330, -60, .8f, .5f),
                    Pic("🐢", 330, -330, 210).Comes(.3f))), "I can jump over a bus."),
            new("I'm only a shadow now. Please look after the others!", "dodo", View(Place.Museum, 1.3f, Mood.Day,
                Spot("owl", -620, -130, 400, 560, Friend("owl", -620, Pose.Read, 1.1f, -400), Friend("owl", -620, Pose.Read, 1.1f, -400)),
                Box(60, -330, 420, 170, 16, "#E3E8F2", "#A9B6CF"),
                Spot("dodo", 60, 20, 520, 560, ShadowOf("🦤", 520).At(60, 20), Pic("🦤", 60, 20, 520),
                    Pic("🖍️", 330, 230, 230).Floating().Moves(-160, 130, .1f, .4f).Moves(330, 0, .5f, .4f).Moves(-130, -130, .9f, .4f)),
                Other("vase", "vase", 680, -210, 360)), "I'm extinct, but you can still draw me."),
            new("I'm a plastic bag, not a bird. Please take me out of this tree!", "plastic bag", View(Place.Park, 1.4f, Mood.Day,
                Pic("🌳", 60, 0, 920).Floating(), Spot("bird", -160, 130, 260, 260, Pic("🐦", -160, 130, 240).Floating(), Pic("🐦", -160, 130, 240).Floating()),
                Spot("plastic bag", 200, 130, 360, 380, Pic(Caught, 200, 130, 340).Floating(), Pic(Caught, 200, 130, 340).Floating().Moves(640, -120, .1f, .8f).Grows(.4f, .1f, .8f).Leaves(1)),
                Pic("🗑️", 640, -240, 330)), "Thank you! Now a bird can live here."),
            new("Somebody wanted to hunt here. Find the net and roll it up!", "hunt", View(Place.Forest, 1.5f, Mood.Evening,
                Other("mushroom", "🍄", -620, -290, 240), Pic("🌲", -300, 60, 860).Floating(), Pic("🌲", 420, 60, 860).Floating(), Pic("🐾", 60, -340, 190),
                Spot("hunt", 60, 0, 640, 520, Net(), Net().Grows(.3f, .1f, .6f).Moves(340, -370, .1f, .6f), Pic("🦌", 20, -190, 480).Comes(.6f)), Other("flower", "🌼", 780, -300, 220)), "Now everybody can walk here again."));
    }

    public Node V5()
    {
        const float at = 430;
        (string Name, Sprite Home, Sprite Inside, string Friend, string Told, string Line, string Right)[] homes =
        [
            ("cave", "cave",
                Leopard, "jun", "Behind this rock somebody keeps her nose warm.", "Where's the snow leopard? Follow the tail!",
                "It's asleep in its own scarf."),
            ("tree",
                Leaves, Orangutan, "panda", "Up there somebody has made a bed of leaves.", "Where has the orangutan gone to bed?",
                "He's even made a roof to keep the rain off."),
            ("beach", Mound, Eggs, "pip",
                "Under this sand someone is counting days.", "Where do the turtle's eggs lie?", "Shh! They'll open when the moon is full."),
            ("river", "pond", "🦦", "fox",
                "And in there, somebody hunts my lunch!", "Who's still chewing? Look for bubbles!", "It's an otter, and she isn't sorry."),
        ];
        Place[] places = [Place.Mountains, Place.Jungle, Place.Island, Place.River];
        Pose[] poses = [Pose.Point, Pose.PointUp, Pose.Kneel, Pose.Fish];
        var part = new C12_L16_V5 { isQuiz = true };
        Tell(part, [.. homes.Select(h => (h.Friend, h.Told))]);
        var quiz = new C12_L16_V5_quiz();
        quiz.Knows([.. homes.Select(h => (h.Name, (Sprite?)null))], [.. homes.Select(h => (h.Line, h.Name, h.Right, ""))]);
        // Three corners of the world at a time. Whoever looks closely sees a tail, an arm, an egg or bubbles.
        quiz.cardTransList = [.. homes.Select((h, i) => Group(h.Name, -610 + i % 3 * 610, 60, 590, 800,
            new Shape { Color = Color.Clear },
            RightMark(590, 800),
            Kit.Framed(View(new(places[i]), 1.4f, 0, 60, Group("home", 0, h.Name == "beach" ? -60 : 0, 0, 0, Pic(h.Home, 0, 0, 720), Group("peeps", -at, 0, 0, 0, Peeps(i)))), 0, 0, 560, 770),
            WrongSign(300),
            Later("inside", AsOne())))];
        // Whoever is found is seen at home.
        Node[] atHome =
        [
            View(Place.Cave, 1.6f, Mood.Day, SnowLeopard(60, Pose.Sleep, 2.3f), Pic("💤", 600, 300, 300).Floating()),
            View(Place.Jungle, 1.5f, Mood.Rain, Ape(0, Pose.Sleep, 1.9f), Pic("🌿", 20, 260, 760).Floating().Turned(-60), Friend("panda", -660, Pose.Wave, 1.1f, -400)),
            View(Place.Beach, 1.7f, Mood.Night, Pic(Eggs, 0, -120, 860), Pic("🌕", 560, 290, 330).Floating(), Friend("pip", -700, Pose.Hush, 1.1f, -400).FacingRight()),
            View(Place.River, 1.6f, Mood.Day, Pic("🦦", 260, -90, 800), Pic("🐟", 20, 230, 330).Floating(), Friend("fox", -520, Pose.Shrug, 1.3f, -400).Feels(Feeling.Sad)),
        ];
        foreach (var (card, page) in quiz.cardTransList.Zip(atHome)) card["inside"].Add(new ComesAlive { Does = page, Stays = false });
        return On(Place.Mountains, Scene(part,
        [
            .. homes.Select((h, i) =>
            {
                var page = Page(places[i],
                    Pic(h.Home, at, 0, 720),
                    Friend(h.Friend, -320, poses[i], 1.4f).FacingRight(),
                    Peeps(i));
                return i == 0 ? page : Later(page);
            }),
            Later(Scene(quiz, [WithEachQuestion(places.Select(place => Landscape(new(place), 1.2f, 0, 40))), FewAtOnce.Of(quiz.cardTransList, atOnce: 3), .. quiz.cardTransList, WithEachQuestion(atHome.Select(page => AsOne(Later(page))))])),
        ]));
    }

    public Node V6()
    {
        Node shops = Friend("pip", -560, Pose.Think, 1.15f, -400), lost = Pic(Homeless, -480, -110, 620), lamp = AsOne(Pic("soft light", -430, 130, 900), Pic("💡", -430, 160, 330)),
            waits = Friend("pip", -560, Pose.Ears, 1.15f, -400), litter = Pic("bottle", -480, -270, 260).Turned(70);
        QuestionPage[] asked =
        [
            new("We're going shopping. What do we take with us?", "cloth bag", View(Place.Market, 1.3f, Mood.Day,
                shops,
                Spot("cloth bag", 60, -140, 420, 500, Pic(Cloth, 60, -150, 460), new Instead { of = shops }, Friend("pip", -560, Pose.Cheer, 1.15f, -400),
                    Pic(Cloth, 60, -150, 460), Pic("🍎", 0, 130, 170).Floating().Comes(.1f), Pic("🥖", 130, 160, 230).Floating().Comes(.3f)),
                Spot("plastic bag", 620, -150, 380, 460, Pic(Bag, 620, -160, 400), Pic(Bag, 620, -160, 400))), "One bag for a hundred trips!") { Wrong = "To a turtle a plastic bag is a jellyfish." },
            new("The orangutan needs a new home. What do we plant?", "tree", View(Place.Jungle, 1.2f, Mood.Day,
                lost,
                Spot("tree", 200, -190, 360, 400, Pic("🌱", 200, -210, 380), new Instead { of = lost }, Pic("🌳", 100, 20, 900).Floating().Comes(.1f),
                    Pic(Orangutan, 100, 130, 380).Floating().Comes(.7f)),
                Other("chair", "🪑", 720, -200, 360)), "In twenty years he can move in.") { Wrong = "You can't hang a bed on that." },
            new("Little turtles are waking up tonight. What do we touch?", "switch", View(Place.Beach, 1.2f, Mood.Night,
                Box(-430, -120, 34, 460, 12, "#5B6B8C", "#3A4A68"), Box(200, -300, 60, 260, 14, "#5B6B8C", "#3A4A68"), lamp, Pic("🐢", -180, -290, 330), Pic("🐢", -640, -270, 400),
                Spot("switch", 200, -60, 360, 360, Pic(Switch, 200, -60, 360), new Instead { of = lamp }, Pic(Switch, 200, -60, 360), Pic("🌕", -430, 330, 300).Floating().Comes(.1f)),
                Other("drum", "🥁", 700, -270, 300)), "Click! The moon thanks you.") { Wrong = "It's much too bright!" },
            new("School is one kilometre away. How do we get there?", "bicycle", View(Place.Street, 1.4f, Mood.Day,
                waits, Spot("car", 640, -130, 520, 460, AsOne(Pic("🚗", 640, -230, 440), Pic("smoke", 640, 130, 300)), Pic("🚗", 640, -230, 440)),
                Spot("bicycle", 30, -190, 460, 420, Pic("🚲", 30, -210, 440), new Instead { of = waits },
                    Friend("pip", -300, Pose.RideABike, 1.15f, -400).Moves(60, -400, .1f, 1.4f),
                    Pic("🌷", -640, -300, 200).Comes(.5f))), "The air smells of flowers again.") { Wrong = "Which one doesn't smoke?" },
            new("Somebody has forgotten this bottle. Where does it go?", "bin", View(Place.Park, 1.3f, Mood.Evening,
                litter, Pic("🦔", -740, -310, 230), Friend("pip", 350, Pose.Shrug, 1.05f, -400).Looks(-8),
                Spot("bin", 60, -150, 400, 480, Pic("🗑️", 60, -170, 440), new Instead { of = litter }, Pic("bottle", -200, 230, 230).Moves(60, 0, .1f, .5f).Leaves(.7f), Pic("🗑️", 60, -170, 440)),
                Other("mushroom", "🍄", 640, -280, 260)), "A hedgehog nearly moved into it.") { Wrong = "Not under the mushroom!" },
        ];
        var part = new C12_L16_V6
        {
            isRightAnswer = true,
            rightText = [.. asked.Select(a => a.Reply!)],
            rightText_audio = Spoken(asked.Select(a => a.Reply!), "pip"),
            wrongText = [.. asked.Select(a => a.Wrong!)],
            wrongText_audio = Spoken(asked.Select(a => a.Wrong!), "pip"),
        };
        return By(part, () => AskOnPages(Place.Street, "pip", asked)).After(
            ([("pip worried", "They mustn't become extinct! What can we do to help them?")],
                View(Place.Hills, 1.2f, Mood.Day, Friend("pip", -480, Pose.Head, 1.25f, -400), Pic("🐢", 60, -270, 330), Pic(Orangutan, 360, -130, 460), Friend("panda", 720, Pose.Beg, .9f, -400))));
    }

    // Each of them is brought to its own home.
    public Node V7()
    {
        const float x = 430, y = -60;
        Errand[] errands =
        [
            Home(["Everybody wants to go home.", "It's cold and steep here, and I've brought my own blanket."], "snow leopard", "high mountains", "No national park is too high for me.", Place.Mountains, Mood.Evening, Leopard, ("camel", "🐫"), ("duck", "🦆"),
                Pic(Leopard, x, y, 560).Moves(x, y + 200, .1f, .4f).Moves(x, y, .5f, .4f), Pic("❄️", 60, 330, 190).Floating().Comes(.2f)),
            Home(["I eat figs in the trees, and the rain washes my plate."], "orangutan", "rainforest", "Would you like a fig, too?", Place.Jungle, Mood.Day, Orangutan, ("seal", "🦭"), ("penguin", "🐧"),
                Pic(Orangutan, x, y, 540).Floating().Wobbles(6, .1f).Wobbles(6, .9f), Pic("🍈", 130, 60, 170).Floating().Comes(.2f)),
            Home(["I've walked a long way on my flippers.", "Now I smell salt."], "turtle", "sea", "Home at last!", Place.Beach, Mood.Evening, "🐢", ("hen", "🐔"), ("cat", "🐈"),
                Pic("🐢", x, -200, 460).Floating().Moves(x + 130, -90, .1f, 1.2f).Grows(.5f, .1f, 1.2f), Pic("💦", x + 130, 60, 230).Floating().Comes(1.2f)),
            Home(["I like ice, and your fridge was too small for me."], "penguin", "ice", "Thank you for the fish fingers!", Place.Snow, Mood.Day, "🐧", ("monkey", "🐒"), ("cow", "🐄"),
                Pic("🐧", x, -130, 520).Moves(x - 130, -130, .1f, .3f).Moves(x + 130, -130, .5f, .6f)),
            Home(["I eat for twelve hours a day, always the same green sticks."], "panda", "bamboo", "Is it lunch or dinner? Both!", Place.Forest, Mood.Day, "panda", ("goat", "🐐"), ("crab", "🦀"),
                Friend("panda", x, Pose.Eat, 1.2f, -400, "bamboo").Feels(Feeling.Yummy)),
            Home(["One wave of my tail, and your bath is empty!"], "whale", "sea", "The sea is a better bath.", Place.Sea, Mood.Day, "🐋", ("camel", "🐫"), ("hen", "🐔"),
                Pic("🐋", x, 20, 620).Floating().Moves(x, 190, .1f, .4f).Moves(x, 20, .5f, .4f), Near("swell", x, -170, 760), Pic("💦", 90, 200, 270).Floating().Comes(.4f), Pic("💦", 770, 200, 270).Floating().Comes(.5f)),
        ];
        return new C12_L16_V7 { dragMode = ITemDragDropMode.SlotMultiItem, bigProblems = [.. errands.Select(e => e.Asked)] }.Runs(Place.Zoo, errands);

        static Errand Home(string[] lines, string animal, string home, string reply, Place place, Mood hour, Sprite look, (string, Sprite) one, (string, Sprite) another, params IEnumerable<IPiece?> lives) =>
            new(LinedDragScenes.Asked("jun", lines, $"{animal},{home}", ("jun", reply)), View(place, 1.3f, hour, place switch
            {
                Place.Mountains => Pic("🏔️", x + 60, -40, 1050).Floating(),
                Place.Jungle => Pic("🌳", x + 20, 10, 940).Floating(),
                Place.Snow => AsOne(Oval(x + 60, -310, 820, 190, "#F1FBFF", "#8FCDEB"), Pic("🧊", x + 260, -150, 290).Floating()),
                Place.Forest => Pic("bamboo", 760, 0, 760),
                _ => null,
            }))
            {
                Places = [Errands.Lacking(home, animal, x, y, 460, Pic("soft light", 0, 0, 700).Floating(), lives)],
                Lying = [.. Among((animal, look), animal.Length + home.Length, one, another).Zip(SideBySide(3, 375),
                    ((string Name, Sprite Look) a, float at) => Group("lying", at - 370, -130, 0, 0,
                        Views.Loose(a.Name, a.Name == "panda" ? Friend("panda", 0, Pose.Beg, 1, -250) : Pic(a.Look, 0, 0, 470), 380)))],
            };
    }

    public Node V8()
    {
        return Duel(
            new C12_L16_V8(),
            "Most of these animals are endangered. Turn over a card!",
            ["We both have it!", "That's one of mine!", "That one's yours!"],
            ["I've won, and so have the animals!", "You've won! I'll plant a tree for you."],
            ("panda", "🐼", "The panda does a handstand to leave its smell."),
            ("tiger", "🐅", "Every tiger has its own stripes."),
            ("orangutan", PictureOf("orangutan"), "The orangutan uses a leaf as an umbrella."),
            ("snow leopard", PictureOf("snow leopard"), "The snow leopard can't roar."),
            ("elephant", "🐘", "An elephant remembers its friends."),
            ("whale", "🐋", "The blue whale has a heart as big as a piano."),
            ("koala", "🐨", "The koala sleeps for twenty hours."),
            ("turtle", "🐢", "The turtle finds its old beach again.")).PlayedOn(Seen()).In(Mood.Evening);

        static Node Tale(Place place, Mood hour, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.4f, 0, 60, with);

        // The smallest turtle visits them all.
        static Node[] Seen() =>
        [
            Tale(Place.Forest, Mood.Evening, Pic("🌲", 380, 60, 1000).Floating(), Friend("panda", -130, Pose.Cheer, 1.1f).Turned(180).At(-130, 250).Floating().Wobbles(5, .2f), Pic("🐢", -640, -240, 330).Turned(180).Wobbles(12, .3f)),
            Tale(Place.Jungle, Mood.Evening, Pic("🐅", 230, -30, 880), Pic("🐢", -520, -200, 460), AsOne(new[] { -90, 0, 90 }.Select(x => Box(-450 + x, -150, 28, 130, 14, "#4A2E22").Turned(12))).Comes(.6f)),
            Tale(Place.Jungle, Mood.Rain, Ape(60, Pose.Sit, 1.35f), Pic("🌿", 60, 230, 640).Floating().Turned(-60), Pic("🐢", -420, -240, 330), Pic("🍃", -420, -60, 260).Floating()),
            Tale(Place.Mountains, Mood.Snow, SnowLeopard(-230, Pose.Cheer, 1.7f), Says("Prrrr!", 460, 190), Pic("🐢", 480, -250, 330).Wobbles(6, .4f)),
            Tale(Place.Zoo, Mood.Evening, Pic("🐘", -60, -60, 800), Pic("🐢", -10, 290, 230).Floating(), Pic("💕", 560, 230, 300).Floating().Comes(.4f)),
            Tale(Place.UnderSea, Mood.Day, Pic("🐋", -200, -10, 1000).Floating(), Pic("❤️", -130, -60, 330).Floating().Bobs(0, 20, .2f).Bobs(0, 20, .8f), Pic("🎹", 600, -250, 380), Pic("🐢", 610, -20, 280).Floating().Wobbles(8, .3f)),
            Tale(Place.Forest, Mood.Night, Friend("🐨", -60, Pose.SleepInBed, 1.5f), Pic("🐢", 600, -270, 300), Pic("⏰", 610, -60, 230).Floating().Wobbles(14, .2f).Wobbles(14, .9f)),
            Tale(Place.Beach, Mood.Night, Pic("🌕", 560, 290, 330).Floating(), Pic("🐢", -130, -120, 820).Moves(-40, -110, .1f, 2), Pic("🐢", 560, -300, 200).Moves(640, -290, .1f, 2)),
        ];
    }

    // The smallest turtle comes past again and again, on her way to the moon.
    public Node V9()
    {
        const string gone = "Goodbye, dear dodo. We'll look after the others.", guests = "Hello, tiger! We're only guests.", lunch = "No more plastic bags in the sea!";
        static Node Baby(float x, float y = -290, float size = 200) => Pic("🐢", x, y, size).Moves(x - 50, y, .1f, 3);
        static Node Bars(float x) => AsOne(new[] { -1, 1 }.Select(side => Box(x + side * 250, -150, 60, 520, 14, "#B97B45", "#7E5330")));
        Node panda = Friend("panda", -560, Pose.Head, 1.1f, -400), photo = Friend("jun", -600, Pose.TakeAPhoto, 1.1f, -400), shops = Friend("mei", -620, Pose.Think, 1.1f, -400);
        return Closing(AskOnPages(Place.Beach, "mei", [.. new QuestionPage[]
        {
            new("This sign says: there are only a few left, but we can still save them.", "endangered", View(Place.Forest, 1.3f, Mood.Day, panda,
                Box(60, -260, 40, 300, 10, "#8A93A8"),
                Spot("endangered", 60, 40, 520, 540, Pic(Endangered, 60, 60, 560).Floating(),
                    View(Place.Forest, 1.6f, Mood.Day, Friend("panda", -420, Pose.Cheer, 1.35f, -400), Friend("panda", 60, Pose.Jump, .7f, -380),
                        Friend("panda", 400, Pose.Clap, .7f, -400), Friend("panda", 730, Pose.Wave, .7f, -400))),
                Other("parking", "🅿️", 660, -180, 400)), "And this one has brought her babies!"),
            new("It's too late to help this one. It's already …", "extinct", View(Place.Museum, 1.3f, Mood.Day,
                Other("elephant", "🐘", -540, -110, 540), Box(60, -340, 460, 130, 16, "#E3E8F2", "#A9B6CF"),
                Spot("extinct", 60, 10, 520, 560, ShadowOf("🦤", 560).At(60, 10),
                    View(Place.Museum, 1.7f, Mood.Evening, ShadowOf("🦤", 860).At(160, -10), Pic("🪶", -200, 330, 330).Floating().Moves(-330, -100, .1f, 1.4f),
                        Friend("mei", -640, Pose.Wave, 1.1f, -400).FacingRight().Feels(Feeling.Sad))),
                Other("tiger", "🐅", 660, -130, 520)), gone),
            new("He makes his bed in the trees, a new one every evening.", "orangutan", View(Place.Jungle, 1.3f, Mood.Evening,
                Spot("bear", -520, -160, 620, 460, Friend("bear", -520, Pose.SleepInBed, 1, -400), Friend("bear", -520, Pose.SleepInBed, 1, -400)),
                Near("oak", 380, 60, 1000),
                Spot("orangutan", 380, -140, 520, 520, Pic(Orangutan, 380, -160, 500).Floating(),
                    View(Place.Jungle, 1.8f, Mood.Night, Near("oak", 0, 100, 1500), Pic("🌿", -300, -60, 620).Floating(), Pic("🌿", 300, -60, 620).Floating(),
                        Ape(0, Pose.Sleep, 1.7f, -140).Floating(), Pic("💤", 560, 300, 300).Floating())),
                Baby(0)), "Good night! Mind the first step."),
            new("It can jump fifteen metres, and it lives above the clouds.", "snow leopard", View(Place.Mountains, 1.6f, Mood.Day,
                Pic("🏔️", -300, -160, 1150).Floating(),
                Spot("snow leopard", -330, 230, 460, 480, Pic(Leopard, -330, 230, 440).Floating(),
                    View(Place.Mountains, 1.6f, Mood.Snow, Pic("🪨", 40, -330, 900), Pic("💨", -640, 160, 430).Floating(), SnowLeopard(40, Pose.Jump, 1.5f, -170).Floating().Bobs(0, 50, .1f))),
                Other("hippo", "🦛", 560, -110, 520), Near("cloud bank", 0, -330, 2100)), "Fifteen metres, and it landed on its tail."),
            new("Animals have been protected here for years.", "national park", View(Place.Hills, 1.2f, Mood.Day,
                Other("factory", "🏭", -600, -100, 560),
                Spot("national park", 40, -30, 600, 640,
                    AsOne(Pic("🌲", -130, 30, 640).Floating(), Pic("🌲", 220, 60, 700).Floating(), Pic("gate", 40, -170, 460), Pic("🐅", 40, 150, 230).Floating()),
                    View(Place.Forest, 1.4f, Mood.Day, Pic("🦌", 560, -90, 620), Pic("🐅", 30, -100, 640), Friend("mei", -580, Pose.Bow, 1.15f, -400).FacingRight())),
                Other("shop", "🏪", 660, -120, 500)), guests),
            new("With a net and a trap: that's not allowed any more!", "hunt", View(Place.Forest, 1.5f, Mood.Evening,
                Spot("photo", -600, -60, 400, 640, photo, photo.Copy()),
                Spot("hunt", 160, -90, 620, 580, AsOne(Pic("🦌", 160, -150, 520), Pic("net", 160, -60, 680).Floating()),
                    View(Place.Forest, 1.8f, Mood.Day, Pic("🦌", 260, -30, 860).Bobs(0, 90, .2f).Bobs(0, 90, .9f), Friend("jun", -520, Pose.Hold, 1.3f, -400, "net").Feels(Feeling.Proud))),
                Baby(-250)), "Run, deer! And we'll roll up the net."),
            new("It flew from the shop to the sea, and it can't swim.", "plastic bag", View(Place.UnderSea, 1.3f, Mood.Day,
                Other("whale", "🐋", -480, 160, 560), Pic("🐢", 620, -230, 430).Floating().Moves(500, -190, .1f, 3),
                Spot("plastic bag", 160, -20, 430, 480, Pic(Caught, 160, -20, 460).Floating().Wobbles(6, .3f),
                    View(Place.UnderSea, 1.7f, Mood.Day, Pic("🐢", -130, -60, 900).Floating().Moves(60, -20, .1f, 3), Friend("🐙", 660, Pose.Cheer, 1, -380))),
                Other("crab", "🦀", -300, -270, 330)), lunch),
            new("What can we do to help the turtles? Don't buy this!", "plastic bag", View(Place.Market, 1.4f, Mood.Day, shops,
                Other("basket", "🧺", -180, -180, 400),
                Spot("plastic bag", 240, -140, 400, 480, Pic(Caught, 240, -150, 440),
                    View(Place.Market, 1.7f, Mood.Day, Friend("mei", -440, Pose.Cheer, 1.3f, -400), Pic("🥖", 330, 160, 430).Floating(), Pic("🍎", 140, 60, 260).Floating(),
                        Pic("🥕", 520, 70, 300).Floating(), Pic("🧺", 320, -150, 620))),
                Other("cloth bag", Cloth, 690, -170, 420)), lunch),
            new("It was a bird that couldn't fly, and it trusted everybody.", "extinct", View(Place.Island, 1.4f, Mood.Day,
                Other("parrot", "🦜", -560, 130, 400),
                Spot("extinct", 60, -130, 520, 560, ShadowOf("🦤", 560).At(60, -130),
                    View(Place.Island, 1.6f, Mood.Evening, Pic("🦤", 160, -30, 860).Wobbles(5, .1f).Wobbles(5, .7f), Pic("💛", -360, 230, 330).Floating())),
                Other("owl", "🦉", 640, 100, 380), Baby(-330)), gone),
            new("The rangers have opened the gate. Quiet, please!", "national park", View(Place.Mountains, 1.3f, Mood.Night,
                Other("tent", "🎪", -560, -110, 560), Bars(260),
                Spot("national park", 260, -100, 480, 560, AsOne(Pic("soft light", 260, -60, 800).Floating(), Pic("gate", 260, -190, 480)),
                    View(Place.Mountains, 1.6f, Mood.Night, Friend("mei", -520, Pose.Hush, 1.3f, -400).FacingRight(), Pic("🐅", 260, -90, 720), Pic("🌕", 700, 330, 230).Floating())),
                Baby(-130, -280, 260)), guests),
        }.Select(asked => asked.CoveredByItsAnswer())]), Grows.Sandcastle)
            .Farewell(([("owl happy", "Look! The moon shows her the way.")],
                Night(Place.Sea, Pic("🌙", 560, 290, 330).Floating(), Pic("🐢", -60, 60, 800).Floating().Moves(130, 110, .2f, 3), Flat("water", 0, -450, 1960, 500, "#2F6FC8E8", 0))))
            .Ends("mei", "The smallest turtle says, \"Thank you for the moon!\"");
    }
}
