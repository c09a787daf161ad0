using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who lives on which floor of the rainforest, by day and by night.
public sealed partial class C12_L06
{
    // It isn't made of boards.
    static Node Bark(float x, float y, float width, float height) => Named("earth", Box(x, y, width, height, 30, "#A8774E", "#7A4E2E"));

    /// <summary>A bough across the picture, with the tree that it belongs to at one side.</summary>
    static Node Bough(float y, bool right)
    {
        var side = right ? 1 : -1;
        Node Grown(string path, float thickness) => Named("earth", Stroke(path, thickness, "#A8774E", "#7A4E2E"));
        Node Leaves(float x, float up, float size) => Near("bough", side * x, y + up, size) is var leaves && right ? leaves.Mirrored() : leaves;
        return AsOne([
            Grown($"M {Point(side * 1000, 700)} Q {Point(side * 800, 0)} {Point(side * 980, -700)}", 250),
            .. new[] { 0, 46, 88 }.Select(x => Grown($"M {Point(side * (900 + x), 500)} Q {Point(side * (790 + x), 0)} {Point(side * (890 + x), -500)}", 7)),
            Grown($"M {Point(side * 900, -y - 60)} Q {Point(side * 420, -y - 30)} {Point(side * -360, -y - 6)}", 62),
            Leaves(640, 130, 900), Leaves(60, 120, 800),
            // Lianas hang from it, and bushes hide its foot.
            .. new[] { (-250, 300), (140, 210), (700, 520) }.Select((vine, i) => AsOne(
                Stroke($"M 0 0 Q {(i % 2 * 2 - 1) * 50} {vine.Item2 / 2} 0 {vine.Item2}", 15, "#6DB54A", "#3F8A35"),
                Pic("🍃", -14, -vine.Item2 * .45f, 90).Floating(), Pic("🍃", 10, -vine.Item2, 110).Floating()).At(side * vine.Item1, y + 10)),
            Near("bush", side * 900, -440, 480)]);
    }

    static Node Woods(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Jungle, zoom, hour, with);

    /// <summary>A trunk so near that only it is seen.</summary>
    static Node Trunk(float x) => Pic("🌳", x, 820, 2900).Floating();

    static Node RiverBank(float zoom, params IEnumerable<IPiece?> with) => View(Place.River, zoom, Mood.Day, with);

    static Node Water(float top) => Flat("water", 0, top - 500, 1960, 1000, "#4FB2F2", 0);

    public Node V3()
    {
        // One tall tree: who lives on which floor is seen beside it.
        (string Name, Sprite Guest, float X, float Y)[] floors = [("ground floor", "🐆", -250, -215), ("bushes", "🐸", 640, -50), ("leafy roof", "🦥", -250, 150), ("treetops", "🦅", 640, 345)];
        static Node Branch(float x, float y) => Named("earth", Stroke("M 0 0 Q 200 -10 460 20", 46, "#A8774E", "#7A4E2E").At(x, y));
        static Node Tree((string Name, Sprite Guest, float X, float Y)[] floors, params IEnumerable<Node> lights) => AsOne(
        [
            Branch(260, 195), Branch(-320, 282), Trunk(200),
            Near("bush", 640, -270, 700),
            .. lights,
            .. floors.Select((floor, i) => AsOne(
                Pic(floor.Guest, floor.X, floor.Y, 340).Floating(),
                Plank(200, -235 + i * 187, 430, 112), Text(floor.Name, 62, 200, -235 + i * 187, 410, weight: 800))),
        ]);
        const string all = "Ground floor, bushes, leafy roof, and treetops.";
        var each = Spoken(all, "owl").Length / floors.Length;
        var units = new C12_L06_V3();
        var pages = Units(units,
            ("owl", "The rainforest is like a house with four floors.", Woods(1.2f, Mood.Day, Tree(floors), Friend("owl", -740, Pose.Point, 1.15f, -430))),
            ("pip effort", "It has no stairs, so every guest climbs or flies.",
                Woods(1.8f, Mood.Day, Bough(130, right: false), Friend("🐒", -330, Pose.Cheer, 1, 130).Floating(), Friend("pip", 60, Pose.PointUp, .95f, -440), Friend("🦅", 620, Pose.Fly, 1.1f, -330).Moves(600, -100, .2f, 1.5f))),
            // Each lights up as it is named.
            ("owl", all, Woods(1.2f, Mood.Evening,
                Tree(floors, floors.Select((floor, i) => Glow(floor.X, floor.Y, 900).Appears(i * each).Leaves((i + 1) * each))), Friend("owl", -740, Pose.PointUp, 1.15f, -430))),
            ("jun", "On the ground floor a jaguar walks without a sound.",
                Woods(1.6f, Mood.Evening, Friend("🐆", 900, Pose.Walk, 1.9f, -430).Moves(330, -430, .2f, 2), Friend("jun", -430, Pose.Listen, 1.5f, -460))),
            ("mei", "The frog lives among the big wet leaves.",
                Woods(2, Mood.Rain, Near("bush", -480, -200, 1100), Near("bush", 640, -230, 1150), Pic(Leaf, -470, 40, 640).Turned(-24).Floating(), Pic(Leaf, 720, 60, 620).Mirrored().Floating(),
                    Pic(Leaf, 120, -200, 900).Floating(), Pic("🐸", 120, 60, 520).Floating(), Pic("💧", 640, 140, 130).Floating().Bobs(0, -120, .3f), Pic("💧", -500, 100, 130).Floating().Bobs(0, -120, .9f))),
            ("bear tired", "In the leafy roof the sloth hangs upside down.",
                Woods(1.5f, Mood.Day, Bough(370, right: true), Sloth(330, 390, 760, "smiles"), Friend("bear", -420, Pose.Think, 1.4f, -470).Looks(8, 8))),
            ("owl", "Above all the trees the eagle looks for lunch.",
                View(new(Place.Mountains), 1.2f, 0, 60,
                    [
                        .. SideBySide(5, 450).Select((x, i) => Pic("🌳", x, -130 - i % 2 * 50, 600).Floating()),
                        Friend("fox", -230, Pose.Hold, .65f, -440, "🥪").Feels(Feeling.Worried),
                        Friend("🦅", 330, Pose.Fly, 1, 40).Floating().Moves(200, 50, .3f, 2),
                    ])));
        (string Line, string Hint, string Answer, Node Page)[] asked =
        [
            ("Someone passed here at night.", "It has spots.", "jaguar", Woods(1.2f, Mood.Night,
                Glowing("🌕", 660, 330, 260),
                // The trail passes all three of them.
                AsOne(SideBySide(5, 380).Select((x, i) => Pic("🐾", x, -350 + i % 2 * 60, 170).Floating())),
                Spot("jaguar", -560, 20, 620, 560, Friend("🐆", -560, Pose.Stand, 1.45f, -220), Friend("🐆", -470, Pose.Sleep, 1.4f, -220), Pic("💤", -330, 300, 230).Floating().Comes(.3f)),
                Other("frog", "🐸", 60, -50, 360),
                Other("eagle", "🦅", 590, -50, 380))),
            ("This guest hasn't moved since Monday.", "It's smiling.", "sloth", Woods(1.6f, Mood.Day,
                Bough(370, right: true), Pic("🕸️", 120, 240, 300).Floating(),
                Other("jaguar", "🐆", -560, -130, 520),
                Spot("sloth", 360, 90, 600, 600, Sloth(360, 390, 700, "smiles"), Sloth(360, 390, 700, "waves"), Pic("🪺", 420, 60, 210).Floating().Comes(.1f), Pic("🐦", 420, 160, 150).Floating().Comes(.5f)))),
            ("Who has the best view?", "It has wings.", "eagle", View(new(Place.Mountains), 1.2f, 0, 60,
                Pic("🌳", 480, -350, 820).Floating(), Pic("🌳", 60, -540, 560).Floating(), Pic("🌳", 850, -540, 600).Floating(),
                Other("frog", "🐸", -400, -200, 330),
                Spot("eagle", 480, 160, 480, 520, Friend("🦅", 480, Pose.Stand, 1.3f, -70), Friend("🦅", 480, Pose.Hold, 1.3f, -70, "binoculars")))),
            ("Somebody swims past the front door.", "It holds a fish.", "otter", RiverBank(1.3f,
                Pic("🏠", -300, 130, 860).Floating(),
                Water(-210),
                Spot("otter", 330, -110, 520, 480, Swimmer(), Swimmer().Moves(-330, -100, .1f, 1.6f)),
                Spot("eagle", 700, 230, 400, 400, Friend("🦅", 700, Pose.Fly, .75f, 60)))),
            ("Something tiny has jumped into the pool.", "It's green.", "frog", Woods(2, Mood.Day,
                Bough(400, right: false),
                Oval(400, -260, 1000, 360, "#8FD8FF", "#3F9FE2"),
                Spot("frog", 400, -160, 360, 300, Bather(), Bather().Appears(.9f), Pic("🐸", 400, -180, 230).Floating().Moves(400, 160, .1f, .4f).Moves(400, -180, .5f, .4f).Leaves(.9f),
                    Pic("💦", 220, -20, 200).Floating().Comes(.8f), Pic("💦", 580, -20, 200).Floating().Comes(.8f)),
                Spot("sloth", -260, 120, 620, 620, Sloth(-260, 420, 700, "smiles")))),
        ];
        // Up to its chest in the water, with a wave round it.
        static Node Swimmer() => Group("swimmer", 330, -100, 0, 0,
            Group("above the water", 0, 0, 520, 460, new Mask(), Friend("🦦", 0, Pose.Hold, 1.5f, -400, "🐟")),
            Oval(0, -232, 480, 70, "#A9E0FF", "#4FB2F2"), Stroke("M -290 238 Q -200 206 -130 236 Q -60 266 0 238 Q 70 208 140 238 Q 210 262 290 236", 16, "#FFFFFFD0"));
        static Node Bather() => Group("bather", 400, -180, 0, 0,
            Group("above the water", 0, 40, 260, 180, new Mask(), Pic("🐸", 0, -40, 230).Floating()),
            Stroke("M -190 52 Q -130 28 -70 50 Q 0 74 70 50 Q 130 28 190 52", 14, "#FFFFFFD0"));
        var quiz = new C12_L06_V3_Quiz
        {
            showTransList = [.. asked.Select((a, i) => i == 0 ? a.Page : Later(a.Page))],
            problems = [.. asked.Select(a => new Question { _questionText = a.Line, _questionAudio = Spoken($"{a.Line} {a.Hint}"), _extraQuestion = a.Hint, _answer = a.Answer })],
        };
        quiz.cardTransList = [.. asked.SelectMany(a => a.Page.Children.Where(piece => piece.Child("right") is not null))];
        quiz.cards = [.. quiz.cardTransList.Select(spot => new Card { _identifier = spot.Name })];
        return On(Place.Jungle, Scene(quiz, [new Approach { Enough = 0 }, .. quiz.showTransList])).Follows(units, pages);
    }

    /// <summary>What it ate on Monday is still seen.</summary>
    static Node Digesting(float x, float bough, float size, string does = "looks") =>
        AsOne(Sloth(x, bough, size, does), Pic(Leaf, x + .12f * size, bough - .56f * size, .22f * size).Floating(), Text("Monday", .075f * size, x + .09f * size, bough - .665f * size, size, weight: 800));

    /// <summary>Upright at a tree, as long as Dad is tall.</summary>
    static Node LongOtter(float x) => Friend("🦦", x, Pose.Lie, 1.63f, 100).Turned(-90);

    static Node BesideDad(float dad, float otter, params IEnumerable<Node> with) => Woods(1.3f, Mood.Evening, [Trunk(otter), Friend("dad", dad, Pose.Stand, 1.1f, -420), .. with]);

    public Node V5()
    {
        var units = new C12_L06_V5();
        var pages = Units(units,
            ("jun", "I'm a giant otter. From nose to tail I'm as tall as your dad!",
                BesideDad(-330, 330, LongOtter(330))),
            ("snail", "I'm a sloth. It takes me a week to digest my lunch.",
                Woods(1.5f, Mood.Day, Bough(400, right: true), Digesting(400, 420, 880, "chews"),
                    Panel("week", -500, -20, 840, 560, "#FFFDF5", "Monday Tuesday Wednesday Thursday Friday Saturday Sunday".Split(' ').Zip(InRows(7, 4, 200, 260), (day, at) =>
                        AsOne(Pic("☀️", at.X, at.Y + 30, 170).Floating(), Text(day, 36, at.X, at.Y - 84, 200, weight: 800)))))),
            ("zarir", "I'm a jaguar. I'm a cat, but I love to swim.",
                RiverBank(1.6f, Friend("🐆", 0, Pose.Cheer, 1.9f, -440), Water(-130), Pic("rubber-duck", 560, -60, 300).Floating(), Pic("💦", -480, 30, 330).Floating())));
        return By(new C12_L06_V5_Quiz(), () => AskOnPages(Place.River, "pip",
            new("Whose lunch from Monday is still in its tummy?", "sloth",
                Woods(1.9f, Mood.Evening,
                    Bough(380, right: true),
                    Spot("monkey", -500, -120, 460, 560, Friend("🐒", -500, Pose.Eat, 1.4f, -380, "🍌")),
                    Spot("sloth", 330, 90, 600, 640, Digesting(330, 400, 740), Digesting(330, 400, 740, "chews"), Pic(Leaf, -60, -200, 190).Floating().Moves(110, -20, .1f, 2).Leaves(2.4f))),
                "Yes, and there's still room for a leaf."),
            new("Which cat isn't afraid of water?", "jaguar",
                RiverBank(1.2f,
                    Spot("jaguar", 40, -40, 520, 480, Friend("🐆", 40, Pose.Sit, 1.4f, -290), Friend("🐆", 40, Pose.Hold, 1.4f, -290, "🐟")),
                    Water(-170),
                    Pic("🪨", -620, -230, 440).Floating(), Pic("🪨", 640, -230, 400).Floating(),
                    Spot("cat", -620, 60, 340, 420, Friend("🐈", -620, Pose.Stand, 1.1f, -100).Feels(Feeling.Scared).Trembles()),
                    Spot("lion", 640, 40, 340, 400, Friend("🐾🦁", 640, Pose.Stand, .95f, -110).Feels(Feeling.Scared).Trembles())),
                "Right, a jaguar even catches fish."),
            new("Who's as tall as Dad, from nose to tail?", "otter",
                BesideDad(60, 560,
                    Spot("otter", 560, -10, 400, 760, LongOtter(560), LongOtter(560).Bobs(0, 24, .2f),
                        Cord("#F7F1E3", 12, new Vector2(872, 560), new Vector2(872, -330)), AsOne(Enumerable.Range(0, 4).Select(i => Pic("🐟", 872, 210 - i * 160, 140).Floating().Comes(.1f + i * .2f))), Pic("🐟", 250, -370, 90).Floating().Comes(.1f)),
                    Other("frog", "🐸", -520, -250, 360)),
                "Yes! And the otter catches more fish than Dad."),
            new("Who watched us all from above?", "eagle",
                View(new(Place.Hills, Mood.Evening), 1.5f, 0, 260,
                [
                    Near("bush", 520, -130, 760),
                    .. new[] { "pip", "fox", "mei" }.Select((who, i) => Friend(who, -640 + i * 290, Pose.Wave, .85f, -400)),
                    Spot("eagle", 520, 180, 480, 480, Friend("🦅", 520, Pose.Stand, 1.1f, 0), Friend("🦅", 460, Pose.Fly, .65f, 160),
                        Framed(Page(Place.Meadow, new[] { "pip", "fox", "mei" }.Zip(SideBySide(3, 460), (who, x) => Friend(who, x, Pose.Wave, 1.3f, -480))), 460, 0, 560, 320)),
                    Spot("otter", 560, -290, 640, 260, Friend("🦦", 560, Pose.Lie, 1.3f, -400)),
                ]),
                "It has already seen everything."))).Follows(units, pages);
    }

    public Node V6()
    {
        // Whoever is awake is seen before a huge moon, and fireflies dance.
        static Node Night(float zoom, float moon, params IEnumerable<IPiece?> with) => Woods(zoom, Mood.Night,
        [
            Glowing("🌕", moon, 90, 780, 2.2f),
            .. new Vector2[] { new(-840, 130), new(-620, 330), new(-250, -260), new(90, 400), new(250, -300), new(560, 300), new(830, -120) }
                .Select((at, i) => AsOne(Glow(at.X, at.Y, 150), Oval(at.X, at.Y, 24, 24, "#FFF6A8")).Bobs(i % 2 * 40 - 20, 50, .2f + i * .1f)),
            .. with,
        ]);
        static Node Web(float x, float y, float size) => AsOne(Pic("🕸️", x, y, size).Floating(), Pic("🕷️", x, y, size * .46f).Floating().Shining());
        static Node Bat(float x, float y, float size) => Pic("🦇", x, y, size).Turned(-180).Floating();
        // Whoever sleeps there lies below the blanket.
        static Node Bed(float x, Node? sleeper = null) => AsOne(
        [
            Box(x - 370, -210, 60, 400, 26, "#C98E5C", "#A9704A"), Box(x, -300, 740, 120, 20, "#C98E5C", "#A9704A"), Box(x, -220, 700, 80, 30, "#FFFFFF", "#D5DEF0"),
            Oval(x - 220, -160, 290, 120, "#FFFFFF", "#D5DEF0"), sleeper, Duvet(x + 115, -170, 500, sleeper is null ? 130 : 260, Color.Blue), Box(x + 370, -270, 60, 280, 26, "#C98E5C", "#A9704A"),
        ]);
        static Node Asleep(float x) => Bed(x, AsOne(Friend("🐒", 300, Pose.Lie, .9f, -130, wears: "nightcap").Floating().Feels(Feeling.Asleep)).At(x - 410, 0));
        var units = new C12_L06_V6();
        var pages = Units(units,
            ("mouse", "I've just got up. Good evening!", Night(1.5f, 130, Bough(370, right: false), Bat(130, 70, 640))),
            ("jun tired", "I'm going to bed. Please don't shout.", Night(1.2f, -480, Bed(450), Friend("🐒", -480, Pose.Hush, 1.6f, -400, wears: "nightcap"))),
            ("zarir proud", "I've finished my net. Do come in!", Night(1.9f, 100, Pic("🕸️", 100, 40, 1000).Floating(), Pic("🕷️", 100, 0, 440).Shining())),
            ("mei", "No, thank you. I can see it.", Night(1.4f, 480, Web(480, 60, 760), Pic("🦋", -400, 60, 640).Floating().Shining())));
        return By(new C12_L06_V6_Quiz(), () => AskOnPages(Place.Jungle, "owl",
            new("Who has breakfast when the moon comes up?", "bat",
                Night(1.4f, 260,
                    Bough(370, right: true),
                    Spot("bat", 260, 100, 560, 480, Bat(260, 110, 540), Pic("🦇", 260, 60, 560).Floating().Bobs(0, 40, .2f), Pic("🍌", 260, -200, 300).Floating().Comes(.1f)),
                    Spot("monkey", -500, -170, 760, 460, Asleep(-500))), "Good morning! I mean: good evening!"),
            new("Who knits without needles?", "spider",
                Night(1.8f, 360,
                    Spot("spider", 360, 60, 760, 760, Web(360, 60, 780), Web(360, 60, 780), Box(-70, -230, 32, 340, 10, "#C98E5C", "#A9704A"), Cord("#F7F1E3", 10, new Vector2(-70, -80), new Vector2(960, -90)), Pic("🧣", 60, -190, 250).Floating().Comes(.1f),
                        AsOne(Enumerable.Range(0, 4).Select(i => Pic("🧦", 270 + i * 175, -200, 200).Floating().Comes(.3f + i * .15f)))),
                    Spot("monkey", -480, -120, 420, 620, Friend("🐒", -520, Pose.Hold, 1.3f, -380, "🍌"))), "A scarf, and eight socks for me!"),
            new("Who is clever enough to stay outside the net?", "butterfly",
                Night(1.2f, 420,
                    Pic("🕸️", 420, 60, 880).Floating(),
                    Pic("🕷️", 520, 210, 320).Floating().Shining(),
                    Spot("fly", 340, -70, 300, 300, Pic("🪰", 340, -70, 300).Floating().Trembles()),
                    Spot("butterfly", -420, 30, 520, 480, Pic("🦋", -420, 30, 560).Floating().Shining(), Pic("🦋", -420, 30, 560).Floating().Shining().Moves(-250, 240, .1f, .5f).Moves(-560, 130, .6f, .5f).Moves(-420, 30, 1.1f, .4f))), "Well spotted! She doesn't need binoculars."),
            new("Somebody asks us to be quiet. He has a long tail.", "monkey",
                Night(1.5f, -420,
                    Spot("monkey", 360, -60, 700, 680, AsOne(Bed(540), Friend("🐒", 110, Pose.Hush, 1.15f, -390, wears: "nightcap"), Says("Shh!", 410, 300, 360)), Asleep(540), Pic("💤", 560, 230, 260).Floating().Comes(.3f)),
                    Spot("frog", -460, -90, 480, 560, Friend("🐸", -460, Pose.PlayTheTrumpet, 1.3f, -400))), "He's asleep. Play a little lower, Frog!"))).Follows(units, pages);
    }
}
