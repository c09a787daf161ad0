using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Owl shows her forest, and in her tree one window after the other gets light.
public sealed partial class C3_L12
{
    // She walks on from picture to picture.
    public Node V2()
    {
        var scene = AtNight(Living.WalksTo("owl", 1.05f, Place.Forest, [],
            ("It's dark. It's night.", -560, AsOne(), ManyEyes()),
            ("I can see you! I'm awake.", -360, AsOne(), BehindTheMushroom()),
            ("This is the bat. It's awake, too.", -620, AsOne(), BatOnTheBranch()),
            ("It can fly in the dark.", -700, AsOne(), BatBeforeTheMoon()),
            ("The hedgehog is small, and it has a good nose.", -660, AsOne(), NoseInTheLeaves()),
            ("And Fox? He is asleep. He's having a dream!", -700, AsOne(), FoxOnTheMoss())));
        scene["character"].Below<Actor>()!.FacesRight = true;
        return scene;
    }

    static Node ManyEyes() => View(Night(Place.Forest), 1.5f, 300, 60,
    [
        Near("fir", 130, 60, 1250).Lit("#52619F"),
        Near("fir", 690, 10, 1350).Lit("#43528F"),
        .. new Vector3[] { new(130, 190, 130), new(230, -60, 110), new(640, 260, 150), new(760, 0, 120), new(560, -200, 110) }.Select((at, i) => Pic("👀", at.X, at.Y, at.Z).Comes(.2f + i * .3f).Floating()),
    ]);

    static Node BehindTheMushroom() => View(Night(Place.Forest), 1.7f, -200, 160,
        Pic("soft light", 440, -60, 1100).Floating(),
        Friend("mouse", 560, Pose.Eyes, 1.2f, -340).Feels(Feeling.Surprised),
        Pic("🍄", 330, -140, 620),
        Pic("tufts", 420, -400, 1200).Lit("#7E8CD8").Floating());

    static Node BatOnTheBranch() => View(Night(Place.Forest), 1.4f, 100, -100,
        Branch(440),
        UpsideDown("🦇", 260, 420, Pose.Wave, 1.7f));

    static Node BatBeforeTheMoon() => View(Night(Place.Mountains), 1.5f, 0, -100,
        Pic("soft light", 300, 130, 1500).Floating(),
        Pic("🌕", 300, 130, 820).Floating(),
        Friend("🦇", 300, Pose.Fly, 1.3f, -180).Moves(560, -60, .2f, .8f).Moves(-60, -40, 1.1f, 1.1f).Moves(300, -160, 2.3f, .7f));

    static Node NoseInTheLeaves() => View(Night(Place.Forest), 1.9f, 200, 260,
        Friend("🦔", 330, Pose.Bow, 1.7f, -370),
        Pic("🍓", -110, -250, 230),
        Pic("🍂", 640, -300, 420).Floating(),
        Pic("🍂", 110, -380, 300).Floating());

    static Node FoxOnTheMoss() => View(Night(Place.Forest), 1.5f, -300, 60,
        Friend("fox", 230, Pose.Sleep, 1.35f, -380, wears: "nightcap"),
        Pic("tufts", 230, -450, 1300).Lit("#7E8CD8").Floating(),
        Pic("cake in a cloud", 520, 250, 480).Comes(.5f).Floating());

    // What the light finds is busy.
    public Node V5() => SearchWithTorch(words, Place.Forest)
        .Placed(
            ("owl", -650, 10, 400),
            ("bat", -260, 260, 370),
            ("hedgehog", -130, -210, 400),
            ("moon", 250, 280, 380),
            ("dream", 590, -90, 560))
        .InTheLight(
            ("owl", Pic("📖", 30, -110, 170).Floating()),
            ("bat", Pic("☕", 0, -110, 120).Floating()),
            ("hedgehog", Pic("🍓", -170, -110, 120).Floating()),
            ("moon", Pic("⭐", 170, 120, 110).Floating()))
        .Lying(AsOne(
            Landscape(Night(Place.Forest), 1.3f, 100, 40),
            Near("fir", -860, 100, 1000).Lit("#4A5996"),
            Stroke("M 0 0 C 190 -40 330 10 470 -20", 44, "#6E5A8A", "#43386A").At(-860, -180)));

    // A lamp is on in the tent, and everybody outside throws a shadow on it.
    public Node V6()
    {
        var scene = AtNight(ShadowsAndQuestions(words[..4].Retold(
            ("The owl can look behind her.", "Whose head can turn and turn?"),
            ("The bat sleeps all day.", "Who looks like a little umbrella?"),
            ("The hedgehog can roll into a ball.", "Who can roll up? Ouch!"),
            ("The moon is far, far away.", "What is round, and far above the tents?"))));
        scene[0].WithoutCards(Cut("M -900 330 Q 0 400 900 330 L 330 -330 Q 0 -380 -330 -330 Z", 24, "#FFD27A", "#F5A04A").At(0, 190));
        scene[1].OnATent().ToldOn(NobodySurprisesHer(), SleepsByDay(), RollsAway(), ALongWay());
        // They stand on the grass themselves, and not in the fire.
        scene.Get<Backdrop>()!.Without |= Furnishing.Fire;
        foreach (var one in scene[1].Get<IntroTestPart>()!.testPanel!.Children)
        {
            var card = one.Get<Shape>()!;
            (card.Color, card.Border, card.Shadow) = (Color.Clear, 0, 0);
            one["face"].Scale = new(1.4f);
        }
        return scene;
    }

    static Node NobodySurprisesHer() => View(Night(Place.CampSite), 1.5f, 200, 40,
        Friend("owl", 330, Pose.Sit, 1.5f, -420).FacingRight().Looks(-8, 0, .5f).Feels(Feeling.Surprised, .5f),
        Friend("mouse", -480, Pose.Crawl, 1.3f, -390, wears: "nightcap").FacingRight());

    static Node SleepsByDay() => View(new(Place.CampSite), 1.4f, -100, -60,
        Pic("☀️", 620, 290, 380).Floating(),
        Stroke("M -1000 30 C -500 -50 300 50 1000 -20", 62, "#9A6A4C", "#6E4434").At(0, 440),
        UpsideDown("🦇", -160, 420, Pose.Sleep, 1.7f),
        Pic("💤", 190, 60, 230).Comes(.5f).Floating());

    static Node RollsAway() => View(Night(Place.CampSite), 1.4f, 300, 60,
        Friend("fox", -540, Pose.Jump, 1.15f, -430).Feels(Feeling.Surprised).Looks(8, -6),
        Pic("hedgehog-ball", 110, -150, 520).Moves(460, -150, .3f, 1.4f).Turns(-360, .3f, 1.4f));

    static Node ALongWay() => View(Night(Place.CampSite), 1.5f, -200, -60,
        Pic("🌕", 700, 380, 130).Floating(),
        Friend("rabbit", -330, Pose.UseATelescope, 1.5f, -480).FacingRight(),
        Friend("🐌", 700, Pose.Stand, .8f, -440).FacingRight());

    // Whoever is read comes into the garden, wide awake. Only Fox sleeps.
    public Node V7() => AtNight(ReadTheCard(
        [
            (words[4] with { Sentence = "Fox is having a very sweet dream." }, Pic("dream of a cake", 620, -110, 560)),
            (words[3] with { Sentence = "The moon is smiling at the garden." }, Pic("🌝", 845, 245, 230)),
            (words[2] with { Sentence = "The hedgehog is looking for a snack." }, Friend("🦔", 190, Pose.Bow, .68f, -380)),
            (words[1] with { Sentence = "The bat is hanging in the tree." }, UpsideDown("🦇", 30, 125, Pose.Wave, .62f)),
            (words[0] with { Sentence = "The owl is wide awake." }, Friend("owl", -330, Pose.Cheer, .95f, -390).Feels(Feeling.Surprised)),
        ],
        Landscape(Night(Place.Garden), 1.2f, 100, 40),
        Stroke("M 0 0 C 260 -60 560 30 1150 -20", 40, "#6E5A8A", "#43386A").At(-230, 130),
        Dark(Near("bough", 930, 120, 560)).Mirrored()));

    /// <summary>A round window in a tree, and who has put the light on.</summary>
    static Node Hole(float x, float y, Sprite who, int answer) => Named($"hole {answer}", AsOne(
        Group("room", x, y, 136, 136, new Mask { Radius = 68 }, Box(0, 0, 150, 150, 0, "#FFF0B0", "#FFB648"), Pic(who, 0, -6, 142).Floating()),
        Group("rim", x, y, 160, 160, new Shape { Color = Color.Clear, Border = 15, BorderColor = "#6B4A55", Radius = 80, Touchable = false }))).With(answer);

    static Node[] Holes(bool areLit) =>
    [
        // All lights are behind all windows.
        .. holes.Select((hole, i) => Named($"light {i}", AsOne(Pic("soft light", hole.X, hole.Y, 420).Floating())).With(areLit ? 0 : i + 1)),
        .. holes.Select((hole, i) => Hole(hole.X, hole.Y, hole.Who, areLit ? 0 : i + 1)),
    ];

    static readonly (float X, float Y, string Who)[] holes =
    [
        (-470, -170, "🐁"), (-560, 160, "🐦"), (-330, 250, "🐿️"), (-700, 290, "🐛"), (-170, 130, "🐞"),
        (-470, 30, "🐌"), (-760, 90, "🐸"), (-500, 370, "🐒"), (-160, 330, "🐇"), (-330, 60, "🐥"),
    ];

    static Node OwlsTree() => AsOne(
        Stroke("M -20 0 C 30 -200 -40 -330 0 -600", 210, "#7A5A78", "#463560").At(-470, -380),
        Near("crown", -690, 190, 700).Lit("#6A7CC0"),
        Near("crown", -250, 200, 700).Lit("#6A7CC0"),
        Near("crown", -470, 270, 800).Lit("#7E90D6"));

    // Everybody in the forest wakes up but Fox.
    public Node V8()
    {
        const string line = "Shh! Who is awake? Listen, and tap.";
        var part = new C3_L12_V8 { instructionText = line, instructionAudio = Spoken(line) };
        return WithCounter(part.LooksFor(Place.Forest,
            [
                Landscape(Night(Place.Forest), 1.3f, -100, 60),
                OwlsTree(),
                .. Holes(areLit: false),
                Stroke("M 0 0 C 160 -40 330 20 560 -10", 40, "#6E5A8A", "#43386A").At(-150, 40),
                Stroke("M 0 0 C 160 -30 360 20 580 0", 40, "#6E5A8A", "#43386A").At(-180, 400),
            ],
            [
                Playing("moon", 620, 230, 320, 320,
                    Pic("🌕", 620, 230, 310).Floating(),
                    Pic("soft light", 620, 230, 900).Floating(), Pic("🌝", 620, 230, 310).Grows(1.25f, 0, .4f).Floating()).Nearer(),
                Playing("owl", 70, 150, 220, 260,
                    Friend("🦉", 70, Pose.Stand, .72f, 40).Floating(),
                    Friend("🦉", 70, Pose.Fly, .72f, 40).Moves(70, 130, .1f, .3f).Floating(), Pic("🎶", 300, 290, 130).Comes(.1f).Floating()).Nearer(),
                Playing("bat", 330, 270, 200, 240,
                    UpsideDown("🦇", 325, 395, Pose.Stand, .62f),
                    Friend("🦇", 300, Pose.Fly, .75f, 180).Moves(480, 90, 0, .5f).Moves(120, 60, .6f, .7f).Moves(300, 140, 1.4f, .4f)).Nearer(),
                Playing("hedgehog", 60, -240, 300, 240,
                    AsOne(Friend("🦔", 40, Pose.Stand, .72f, -360), Pic("🍂", 130, -290, 270).Lit("#B9A0C0").Floating()),
                    Pic("🍂", 190, -310, 200).Lit("#B9A0C0").Floating(),
                    Friend("🦔", 40, Pose.Cheer, .85f, -360).Leaves(.8f),
                    Pic("hedgehog-ball", 40, -230, 260).Appears(.8f).Moves(-160, -230, .8f, .8f).Turns(360, .8f, .8f)).Nearer(),
                Playing("dream", 640, -150, 520, 430,
                    AsOne(Friend("fox", 620, Pose.Sleep, .85f, -360, wears: "nightcap"), Pic("cake in a cloud", 730, 10, 300).Floating()),
                    Friend("fox", 620, Pose.Sleep, .85f, -360, wears: "nightcap").Feels(Feeling.Yummy),
                    Pic("💭", 730, 10, 300).Floating(),
                    Pic("🎂", 735, 35, 140).Moves(500, -120, .1f, .6f).Moves(735, 35, 1, .4f).Floating()).Nearer(),
            ],
            ("She can see at night. Look at her eyes!", "owl"),
            ("She has wings, and she isn't a bird.", "bat"),
            ("Ouch! Who is that under the leaves?", "hedgehog"),
            ("It's awake all night, and it has no eyes.", "moon"),
            ("Fox is asleep. What is he having?", "dream"),
            ("Tu-whoo! Who is that?", "owl"),
            ("Where is the bat? Upside down again!", "bat"),
            ("Sniff, sniff! Whose little nose is it?", "hedgehog"),
            ("It's dark. What gives us light?", "moon"),
            ("A cake! But Fox can't eat it.", "dream")).In(Mood.Night), part, TheTreeSings()).Ends("owl", "The tree is awake. Listen! And Fox sleeps on.");
    }

    static Node TheTreeSings() => View(Night(Place.Forest), 1.5f, -100, 60,
    [
        new Confetti(),
        AsOne([OwlsTree(), .. Holes(areLit: true)]).Sized(1.12f).At(560, -20),
        Friend("owl", 660, Pose.Sing, 1.2f, -400),
        Pic("🎶", 430, 330, 190).Comes(.4f).Floating(),
        Pic("🎶", 780, 260, 150).Comes(.8f).Floating(),
        Friend("fox", -560, Pose.Sleep, 1, -400, wears: "nightcap"),
        Pic("💤", -800, 40, 210).Floating(),
    ]);
}
