using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The zoo goes to bed. Some can't sleep, and one is as long as it yawns.
public sealed partial class C2_L07
{
    const string Wolf = "🐾🐺", Lion = "🐾🦁", Tiger = "🐅";

    static Node Straw(float x, float width) => Group("straw", x, Ground + 5, 0, 0,
        [
            Oval(0, 0, width, 110, "#FBE28A", "#D9A83F"),
            .. SideBySide(7, width / 9).Select((at, i) => Stroke(
                $"M {at - 30} {(i % 3 * 16) - 34} L {at + 34} {(i * 2 % 5 * 14) - 44}",
                9, i % 2 == 0 ? "#FFF0B0" : "#C9952F")),
        ]);

    // It yawns, and then it sleeps.
    static Node Yawns(string who, float x, float y, float size, float at = .2f) => Friend(who, x, Pose.Sit, size, y)
        .Feels(Feeling.Tired, at).Does(Pose.Sleep, at + 1.3f).Feels(Feeling.Asleep, at + 1.3f);

    static Node Asleep(string who, float x, float y, bool headRight)
    {
        var friend = Friend(who, x, Pose.Sleep, 1.2f, y);
        friend.Get<Actor>()!.FacesRight = headRight;
        return friend;
    }

    // A worm is as long as its way. It may grow along it.
    static IEnumerable<Node> Worm(IReadOnlyList<Vector2> way, float thick, float from = 0, float each = 0) => way.Select((at, i) =>
    {
        var ring = Oval(at.X, at.Y, thick, thick, i % 3 == 0 ? "#E8839B" : "#F5A3B5", "#D9607F");
        return each == 0 ? ring : ring.Appears(from + i * each);
    }).Reverse();

    static Node WormsHead(float x, float y, float size, params IEnumerable<IPiece?> mouth) => Group("head", x, y, size, size,
        Oval(0, 0, size, size, "#FFB3C3", "#E8738F"),
        Stroke($"M {-size * .3f} {-size * .12f} q {size * .08f} {size * .08f} {size * .16f} 0", size * .05f, Color.Ink),
        Stroke($"M {size * .14f} {-size * .12f} q {size * .08f} {size * .08f} {size * .16f} 0", size * .05f, Color.Ink),
        Group("mouth", 0, -size * .2f, 0, 0, mouth));

    // Once round the whole picture, and round whoever is in it.
    static readonly Vector2[] roundEverything =
    [
        .. Enumerable.Range(0, 26).Select(i => new Vector2(-170 + i * 40, -240 + MathF.Sin(i * .55f) * 40)),
        .. Enumerable.Range(0, 13).Select(i => new Vector2(860 + MathF.Sin(i * .45f) * 40, -200 + i * 42)),
        .. Enumerable.Range(0, 36).Select(i => new Vector2(820 - i * 42, 340 + MathF.Sin(i * .5f) * 36)),
        .. Enumerable.Range(0, 14).Select(i => new Vector2(-720 - MathF.Sin(i * .3f) * 110, 310 - i * 42)),
    ];

    // To and fro, like wool.
    static readonly Vector2[] blanket = [.. Enumerable.Range(0, 4).SelectMany(row => Enumerable.Range(0, 14).Select(i =>
        new Vector2(60 + (row % 2 == 0 ? 1 : -1) * (i * 34 - 221), -70 - row * 62)))];

    public Node V1()
    {
        var part = new IntroPart();
        Tell(part,
            ("owl", "Look at my watch! Good night, zoo!"),
            ("owl", "It's a wolf. Good night, wolf!"),
            ("mei", "The zebra is so tired. Good night, zebra!"),
            ("mei", "Good night, lion! Good night, tiger!"),
            ("owl surprised", "And the worm? It yawns, and yawns, and yawns!"),
            ("mei happy", "Zzz! The whole zoo is asleep. Good night!"));
        return Scene(part, OwlsWatch(), WolfInTheMoon(), ZebraTakesTheBed(), LionAndTiger(), TheLongYawn(), UnderTheWorm());
    }

    static Node OwlsWatch() => View(new(Place.Zoo, Mood.Evening), 1.4f, -200, 40,
        Friend("owl", -420, Pose.Point, 1.75f, -760),
        Pic("⌚", 390, 10, 400, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(1.7f, 1.7f), time = 1.5f }).Floating(),
        Near("wildflowers", -820, -380, 700));

    static Node WolfInTheMoon() => View(new(Place.Zoo, Mood.Night), 1.3f, 0, 0,
        Pic("🌕", 240, 130, 620, new C2_L07_V1 { type = C2_IntroAction_Type.Scale, val = new(1.35f, 1.35f), time = 2.4f, changeSprite = "🌝" }),
        Oval(240, -560, 1700, 800, "#5E6FA8", "#38447A"),
        Yawns(Wolf, 240, -200, 1.3f, .6f),
        Friend("owl", -690, Pose.Wave, 1.2f, -560).Looks(8, 4));

    // It isn't hers.
    static Node ZebraTakesTheBed()
    {
        var bed = Group("in bed", 330, 40, 0, 0);
        return View(new(Place.Bedroom, Mood.Night), 1.3f, 0, 0,
            Pic("🛏️", 350, -60, 1000),
            bed,
            Pic("🦓", -420, -60, 560, new C2_L07_V1 { type = C2_IntroAction_Type.Move, time = 1.3f, target = bed }).Leaves(1.4f),
            Pic("zebra sleeps", 330, 40, 620).Floating().Appears(1.4f),
            Pic("blanket", 440, -90, 560).Floating().Comes(1.5f),
            Pic("💤", 40, 330, 230).Comes(1.9f),
            Friend("mei", -680, Pose.Hold, 1.3f, -500, "🧸").Feels(Feeling.Surprised).Looks(8, 2));
    }

    static Node LionAndTiger() => View(new(Place.Jungle, Mood.Night), 1.3f, 0, 0,
        Yawns(Tiger, -470, -310, 1.3f, .1f),
        Yawns(Lion, 470, -330, 1.35f, .5f),
        Pic("💤", 30, 300, 230).Comes(2.2f));

    static Node TheLongYawn() => View(new(Place.Zoo, Mood.Night), 1.2f, 0, 0,
    [
        Friend("owl", 340, Pose.Eyes, 1.2f, -300).Does(Pose.Head, 2.4f),
        .. Worm(roundEverything, 96, .4f, .045f),
        WormsHead(-290, -140, 380, Oval(0, 0, 80, 68, "#7A1F35", "#B8405A").Grows(2, .4f, 1.4f).Grows(1.4f, 2.2f, .6f).Grows(2.1f, 3, 1)),
    ]);

    static Node UnderTheWorm() => View(new(Place.Zoo, Mood.Night), 1.3f, 0, 0,
    [
        Pic("🌝", 640, 310, 330),
        Straw(130, 1500),
        Asleep(Tiger, 120, -60, headRight: true),
        Asleep(Lion, -250, -310, headRight: false),
        Asleep(Wolf, 560, -320, headRight: true),
        .. Worm([.. blanket.Select(at => at * 1.15f + new Vector2(130, 10))], 82),
        WormsHead(-150, -20, 150, Stroke("M -18 -4 Q 0 14 18 -4", 7, "#7A1F35")),
        Pic("💤", -40, 300, 210).Comes(.5f),
        Friend("mei", -760, Pose.Hush, 1.3f, -560),
    ]);

    static Node Fence(float x, float y, int pickets) => Group("fence", x, y, 0, 0,
        [
            Box(0, 25, pickets * 62, 18, 9, "#8A5E45"),
            Box(0, -35, pickets * 62, 18, 9, "#8A5E45"),
            .. SideBySide(pickets, 62).Select(at => Box(at, 0, 32, 150, 14, "#A87556", "#7A5240")),
        ]);

    // Whoever is found there sleeps.
    public Node V3()
    {
        var scene = new CardQuizPart().Around(
            [
                new Backdrop(Place.Zoo, Mood.Night),
                Pic("🌕", -330, 230, 560),
                Oval(-330, -330, 900, 620, "#5E6FA8", "#38447A"),
                Near("oak", 740, 60, 900).Lit("#7F8AD0"),
                Pic("soft light", 400, -60, 560).Floating(),
                Sign("ZOO", 400, Ground, "#2F7D5C", 290),
                Friend("owl", -830, Pose.Point, .95f),
            ],
            [
                ("wolf", Doing(Wolf, Pose.Cheer), -330, 130, 400),
                ("zebra", "🦓", 70, -120, 420),
                ("fox", Doing("fox", Pose.SitOnTheGround), 740, 190, 320),
                ("worm", "worm in an apple", 680, -250, 220),
                ("watch", PictureOf("watch"), 400, -170, 200),
            ],
            [
                Ask("w, w … He sings to the moon!", "wolf"),
                Ask("It has black and white stripes.", "zebra"),
                Ask("Tick, tock! What says that?", "watch"),
                Ask("It's long and very small.", "worm"),
                Ask("His name ends with x. Who is it?", "fox"),
            ]).Replies("Good night, wolf!", "Good night, zebra!", "Good night, Fox!", "Good night, worm!", "It's late. Go to bed!");
        foreach (var card in scene.Get<CardQuizPart>()!.cardTransList) card["right"].Add(Pic("💤", card.Width * .42f, card.Width * .46f, 130));
        scene.Add(Fence(70, -285, 8));
        return scene;
    }

    // The moon throws shadows on the wall.
    static Node MoonlitWall() => Group("wall", 0, 0, 0, 0,
        [
            Box(0, 0, 1250, 430, 20, "#7C7AA8", "#5B5A86"),
            .. InRows(24, 6, 208, 106).Select((at, i) => Box(at.X + (i / 6 % 2 == 0 ? 0 : 12), at.Y, 184, 92, 12, "#8C8ABA")),
            Oval(0, 0, 420, 420, "#FFF6C8F0", "#FFE99AF0"),
        ]);

    public Node V7()
    {
        var scene = TellAndTest(
        [
            Taught("wolf", "The wolf has a big nose.", "Whose shadow is it?"),
            Taught("worm", "The worm has no legs.", "It's so long! What is it?"),
            new("zebra", "🦓", "The zebra has four legs.", "It has four legs. What is it?"),
            Taught("watch", "My watch says tick, tock.", "It isn't an animal! What is it?"),
        ]).On(MoonlitWall).ToldOn(HeSniffsAtUs(), OwlsBow(), FourLegs(), TickTock());
        // They stand on the grass themselves.
        foreach (var card in scene["answers"].Children)
        {
            (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            card["face"]["Image"].Scale = new(1.3f);
        }
        return scene;
    }

    static Node HeSniffsAtUs() => Page(new Backdrop(Place.Forest, Mood.Night),
        Friend("🐺", 0, size: .6f, y: -230).Moves(0, -1330, .2f, 1.7f).Grows(5.6f, .2f, 1.7f).Sounds("fx:pop", 1.9f));

    static Node OwlsBow() => View(new(Place.Theatre), 1.4f, 0, 0,
        Friend("owl", 1, Pose.Stand, 1.9f, -620).Feels(Feeling.Proud),
        Pic("🪱", 480, -120, 420).Turns(360, .4f, .7f).Moves(0, -150, .4f, .7f).Leaves(1.2f),
        Pic("worm in a bow", 0, -170, 430).Floating().Comes(1.2f));

    static Node FourLegs() => View(new(Place.Desert), 1.4f, 0, 0,
    [
        Pic("🦓", 0, 130, 800),
        .. new[] { -148, -39, 174, 284 }.Select((x, i) => Pic($"{i + 1}️⃣", x, -290, 135).Comes(.3f + i * .4f).Sounds("fx:pop", .3f + i * .4f)),
    ]);

    // Nobody sleeps beside it.
    static Node TickTock() => View(new(Place.Bedroom, Mood.Night), 1.6f, 200, 0,
        Friend("owl", -470, Pose.Ears, 1.6f, -700).Feels(Feeling.Tired),
        Pic("⌚", 380, -60, 700).Bobs(0, 110, .8f).Bobs(0, 110, 1.6f).Bobs(0, 110, 2.4f).Bobs(0, 110, 3.2f)).Bare();
}
