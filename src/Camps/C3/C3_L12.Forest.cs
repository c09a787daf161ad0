/*
 * Builds four activities set at night, V2, V5, V6 and V7, and the tree full of lit windows that
 * closes V8. V2 leads Owl past six pictures, V5 searches the forest with a torch, and V7 gives
 * sentences to read with a picture before and after the answer. V6 takes a ready scene of shadows
 * and questions and then rearranges its nodes, which it finds by name and by position. Names such
 * as "owl" and "moon" tie together words, places, dictionary keys and nodes, so a name has to be
 * changed everywhere at once.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Owl shows her forest, and by the light in a tent everybody has a shadow.
public sealed partial class C3_L12
{
    // She walks on from picture to picture.
    public Node V2()
    {
        // The number in each row is where Owl stands for that line. It is chosen to leave room for
        // the picture, so she steps back to -700 when the bat flies and when Fox sleeps.
        var scene = AtNight(Living.WalksTo("owl", 1.05f, Place.Forest, [],
            ("It's dark. It's night.", -560, AsOne(), ManyEyes()),
            ("I can see you! I'm awake.", -360, AsOne(), BehindTheMushroom()),
            ("This is the bat. It's awake, too.", -620, AsOne(), BatOnTheBranch()),
            ("It can fly in the dark.", -700, AsOne(), BatBeforeTheMoon()),
            ("The hedgehog is small, and it has a good nose.", -660, AsOne(), NoseInTheLeaves()),
            ("And Fox? He is asleep. He's having a dream!", -700, AsOne(), FoxOnTheMoss())));
        // She stands left of the middle in all six rows, so she has to face right to look at what
        // she shows.
        scene["character"].Below<Actor>()!.FacesRight = true;
        return scene;
    }

    /// <summary>
    /// In each vector X and Y are the place and Z is the size. The eyes open one pair after the
    /// other, .3 apart, from .2 to 1.4, and come after the firs so as not to be hidden by them.
    /// </summary>
    static Node ManyEyes() => View(Night(Place.Forest), 1.5f, 300, 60,
    [
        Near("fir", 130, 60, 1250).Lit("#52619F"),
        Near("fir", 690, 10, 1350).Lit("#43528F"),
        .. new Vector3[] { new(130, 190, 130), new(230, -60, 110), new(640, 260, 150), new(760, 0, 120), new(560, -200, 110) }.Select((at, i) => Pic("👀", at.X, at.Y, at.Z).Comes(.2f + i * .3f).Floating()),
    ]);

    /// <summary>
    /// Mouse is listed before the mushroom and so peeps out from behind it.
    /// </summary>
    static Node BehindTheMushroom() => View(Night(Place.Forest), 1.7f, -200, 160,
        Pic("soft light", 440, -60, 1100).Floating(),
        Friend("mouse", 560, Pose.Eyes, 1.2f, -340).Feels(Feeling.Surprised),
        Pic("🍄", 330, -140, 620),
        Pic("tufts", 420, -400, 1200).Lit("#7E8CD8").Floating());

    /// <summary>
    /// The bat holds on at 420, just under the branch at 440. The two heights belong together.
    /// </summary>
    static Node BatOnTheBranch() => View(Night(Place.Forest), 1.4f, 100, -100,
        Branch(440),
        UpsideDown("🦇", 260, 420, Pose.Wave, 1.7f));

    /// <summary>
    /// The three flights follow each other with a short rest: .2 to 1.0, 1.1 to 2.2 and 2.3 to 3.0.
    /// The last ends at (300, -160), close to where the bat began, in front of the moon.
    /// </summary>
    static Node BatBeforeTheMoon() => View(Night(Place.Mountains), 1.5f, 0, -100,
        Pic("soft light", 300, 130, 1500).Floating(),
        Pic("🌕", 300, 130, 820).Floating(),
        Friend("🦇", 300, Pose.Fly, 1.3f, -180).Moves(560, -60, .2f, .8f).Moves(-60, -40, 1.1f, 1.1f).Moves(300, -160, 2.3f, .7f));

    static Node NoseInTheLeaves() => View(Night(Place.Forest), 1.9f, 200, 260,
        Pic("🍄", 520, 30, 900),
        Friend("🦔", 60, Pose.Bow, .85f, -370),
        // It's larger than its nose can say.
        Pic("🍓", -190, -230, 300),
        Pic("🍂", 300, -390, 260).Floating());

    /// <summary>
    /// The tufts come after Fox and lie over his lower edge, so he seems to sink into the moss.
    /// </summary>
    static Node FoxOnTheMoss() => View(Night(Place.Forest), 1.5f, -300, 60,
        Friend("fox", 230, Pose.Sleep, 1.35f, -380, wears: "nightcap"),
        Pic("tufts", 230, -450, 1300).Lit("#7E8CD8").Floating(),
        Pic("cake in a cloud", 520, 250, 480).Comes(.5f).Floating());

    // What the light finds is busy.
    public Node V5()
    {
        // Whoever is found is seen from close by for a moment.
        Node Seen(Place place, params IEnumerable<IPiece?> with)
        {
            // The page is held back until somebody is found, and goes again by itself after 2.8,
            // so the search can go on.
            var page = Later(View(Night(place), 1.6f, 100, 40, with).Leaves(2.8f));
            // The page covers the whole search while it is there, and must not catch the taps
            // meant for what lies below.
            page.Touchable = false;
            return page;
        }
        // Each key is the name of somebody in the search. Found looks its page up here and throws
        // if there is none, so a new word needs an entry here as well as a place and a light.
        Dictionary<string, Node> visits = new()
        {
            ["owl"] = Seen(Place.Forest, Friend("🦉", -60, Pose.Sit, 1.9f, -430), Pic("📖", -60, -230, 460).Floating(), Pic("🕯️", 520, -200, 380)),
            ["bat"] = Seen(Place.Garden, Stroke("M -1000 0 C -400 -50 400 40 1000 -10", 70, "#6E5A8A", "#43386A").At(0, 470), Friend("🦇", 0, Pose.Wave, 1.9f, 430).Turned(180).Floating(), Pic("💨", -560, -60, 260).Floating().Comes(.3f)),
            ["hedgehog"] = Seen(Place.Meadow, Friend("🦔", 0, Pose.Stand, 2, -430),
                AsOne(new[] { (-60, 260), (130, 230), (270, 100) }.Select(at => Pic("🍓", at.Item1, at.Item2, 170).Floating())), Friend("snail", -620, Pose.Stand, 1, -420).Feels(Feeling.Surprised)),
            ["moon"] = Seen(Place.Hills, Pic("soft light", 100, 130, 1300).Floating(), Pic("🌝", 100, 110, 760).Floating().Wobbles(8, .2f).Wobbles(8, 1), Friend("owl", -680, Pose.PointUp, 1, -430)),
            ["dream"] = Seen(Place.Bedroom, Pic("💭", 260, 180, 820).Floating(), Pic("🎂", 260, 210, 400).Floating(),
                Friend("mouse", 260, Pose.Eat, .8f, -430, "🍰").Feels(Feeling.Yummy), Friend("fox", -420, Pose.Lie, 1.25f, -420).Feels(Feeling.Asleep)),
        };
        // The moon gets another picture for this search only: "with" makes a changed copy, and the
        // words of the lesson stay as they are. Inside the light the moon then shows its face
        // instead.
        var search = SearchWithTorch([.. words.Select(w => w.Text == "moon" ? w with { Picture = "🌕" } : w)], Place.Forest)
        .Placed(
            ("owl", -690, 60, 520),
            ("bat", -270, 250, 520),
            ("hedgehog", -190, -200, 500),
            ("moon", 190, 300, 420),
            ("dream", 590, -80, 600))
        .InTheLight(
            ("owl", Found("owl", Pic("📖", 30, -85, 165).Floating())),
            ("bat", Found("bat", Pic("💤", 130, 90, 110).Floating())),
            ("hedgehog", Found("hedgehog", Pic("🍓", -165, -85, 80), Pic("🍓", 10, 112, 85), Pic("🍓", 80, 92, 80), Pic("🍓", 125, 35, 75))),
            ("moon", Found("moon", Pic("🌝", 0, 0, 304), Pic("⭐", 175, 90, 90))),
            ("dream", Found("dream", Friend("mouse", -212, Pose.Eat, .3f, -150, "🍰").Feels(Feeling.Yummy).Floating())))
        .Lying(AsOne(
            Landscape(Night(Place.Forest), 1.3f, 100, 40),
            Near("fir", -860, 100, 1000).Lit("#4A5996"),
            Stroke("M 0 0 C 190 -40 330 10 470 -20", 44, "#6E5A8A", "#43386A").At(-860, -180),
            Stroke("M 0 0 C 190 -40 430 10 640 -20", 44, "#6E5A8A", "#43386A").At(-560, 440)));
        // It hangs from its branch.
        search["bat"]["face"].Angle = 180;
        // These are the same nodes that Found has given to ComesAlive. They are added last, so
        // that a page lies over the forest and everybody in it.
        foreach (var page in visits.Values) search.Add(page);
        return search;

        // Joins what is seen in the light with the visit that follows. The dictionary is filled
        // before the search is built, so the page is already there when this runs.
        Node Found(string who, params IEnumerable<Node> things) => AsOne([new ComesAlive { Does = visits[who] }, .. things]);
    }

    // A lamp is on in the tent, and everybody outside throws a shadow on it.
    public Node V6()
    {
        // The four pairs of a statement and a question go with the first four words by position.
        // The pictures in ToldOn and the rabbits below keep the same order: owl, bat, hedgehog,
        // moon.
        var scene = AtNight(ShadowsAndQuestions(words[..4].Retold(
            ("The owl can turn her head.", "Whose head can turn and turn?"),
            ("The bat sleeps all day.", "Who looks like a little umbrella?"),
            ("The hedgehog can roll into a ball.", "Who can roll up? Ouch!"),
            ("The moon is far, far away.", "What is round, and far above the tents?"))));
        // Makes a new tent each time, since two are needed and a node can't hang in two places.
        static Node Tent() => Cut("M -1000 440 Q 0 480 1000 440 L 640 -330 Q 0 -380 -640 -330 Z", 24, "#FFD27A", "#F5A04A").At(0, 190);
        scene[0].WithoutCards(Tent());
        // Index 0 puts the tent behind everything that is already there, so the shadows fall on it
        // and not under it.
        scene[0][0].Add(Tent(), 0);
        scene[1].On(() => Cut("M -760 430 Q 0 460 760 430 L 90 -215 Q 0 -255 -90 -215 Z", 24, "#FFB65C", "#F08A3C")).ToldOn(NobodySurprisesHer(), SleepsByDay(), RollsAway(), ALongWay());
        // They stand on the grass themselves, and not in the fire.
        scene.Get<Backdrop>()!.Without |= Furnishing.Fire;
        // The figures are to stand on the grass without cards around them. The cards stay as nodes
        // and only become invisible, because the test still works with them.
        foreach (var one in scene[1].Get<IntroTestPart>()!.testPanel!.Children)
        {
            // Colour, border and shadow all have to go; with only the colour cleared a frame would
            // be left standing.
            var card = one.Get<Shape>()!;
            (card.Color, card.Border, card.Shadow) = (Color.Clear, 0, 0);
            // The moon is enlarged less than the others, here and in the shadows below.
            one["face"].Scale = new(one.Name == "moon" ? 1.3f : 1.9f);
        }
        scene[1].Get<IntroTestPart>()!.testPanel!.Position -= new Vector2(0, 60);
        // Whoever asks is awake, too; but for how long?
        foreach (var (section, rabbit) in scene[1].Children.Where(section => section.Child("shadow") is not null).Zip(
        [
            Friend("rabbit", -720, Pose.Point, .95f, -400).FacingRight(),
            Friend("rabbit", -720, Pose.Eat, .95f, -400, "🍡"),
            Friend("rabbit", -720, Pose.Hold, .95f, -400, "🕯️", "nightcap").Feels(Feeling.Tired),
            Friend("rabbit", -780, Pose.Sleep, .8f, -400, wears: "nightcap"),
        ]))
        {
            // The old rabbit is looked up by name and removed before the new one is added, so the
            // lookup can't find the wrong one. The four new ones grow more and more tired. Zip
            // pairs them with the sections by position and stops at the shorter list.
            section["rabbit"].Destroy();
            section.Add(rabbit);
        }
        // Near, and as large as their shadows.
        (scene[0]["fScreen"]["shadows"].Position, scene[0]["fScreen"]["shadows"].Scale) = (new(140, 90), new(1.25f));
        // Shadow and home are paired by position, so both lists have to keep the same order. The
        // name is read from the home and decides the size of both.
        foreach (var (shadow, home) in scene[0]["excercise"]["shadows"].Children.Zip(scene[0]["excercise"]["homes"].Children))
        {
            var size = home.Children[0].Name == "moon" ? 1.35f : 1.8f;
            // A shadow is an eighth or so larger than the one who throws it: 1.35 * 1.12 = 1.512
            // for the moon, 1.8 * 1.12 = 2.016 for the others.
            shadow.Children[0].Scale = new(size * 1.12f);
            home.Children[0]["face"]["Image"].Scale = new(size);
        }
        return scene;
    }

    static Node NobodySurprisesHer() => View(Night(Place.CampSite), 1.5f, 200, 40,
        Friend("owl", 330, Pose.Sit, 1.5f, -420).FacingRight().Looks(-8, 0, .5f).Feels(Feeling.Surprised, .5f),
        Friend("mouse", -480, Pose.Crawl, 1.3f, -390, wears: "nightcap").FacingRight());

    /// <summary>
    /// The only picture here without Night, because the sentence is about the day: the sun is up,
    /// and the bat sleeps.
    /// </summary>
    static Node SleepsByDay() => View(new(Place.CampSite), 1.4f, -100, -60,
        Pic("☀️", 620, 290, 380).Floating(),
        Stroke("M -1000 30 C -500 -50 300 50 1000 -20", 62, "#9A6A4C", "#6E4434").At(0, 440),
        UpsideDown("🦇", -160, 420, Pose.Sleep, 1.7f),
        Pic("💤", 190, 60, 230).Comes(.5f).Floating());

    /// <summary>
    /// Rolling is a move and a turn over the same time, .3 to 1.7. While the ball goes from 110 to
    /// 460 it turns once around; with other times it would slide.
    /// </summary>
    static Node RollsAway() => View(Night(Place.CampSite), 1.4f, 300, 60,
        Friend("fox", -540, Pose.Jump, 1.15f, -430).Feels(Feeling.Surprised).Looks(8, -6),
        Pic("hedgehog-ball", 110, -150, 520).Moves(460, -150, .3f, 1.4f).Turns(-360, .3f, 1.4f));

    /// <summary>
    /// The moon is only 130 wide here, against 820 behind the flying bat, and that is what makes it
    /// far away.
    /// </summary>
    static Node ALongWay() => View(Night(Place.CampSite), 1.5f, -200, -60,
        Pic("🌕", 700, 380, 130).Floating(),
        Friend("rabbit", -330, Pose.UseATelescope, 1.5f, -480).FacingRight(),
        Friend("🐌", 700, Pose.Stand, .8f, -440).FacingRight());

    // Who is still awake at night? Only Fox sleeps.
    public Node V7()
    {
        const float foot = -400;
        // Bough and leaves are made beforehand because each is seen in two pictures, while the
        // question is open and after it. The second picture takes a copy. The leaves lie in a row
        // of seven, raised by 0, 40 and 80 in turn so that it looks like a heap.
        Node bough = Dark(Near("bough", -200, 330, 1100)), leaves = AsOne(InRows(7, 7, 120, 0, -220, -330).Select((at, i) => Pic(i % 2 == 0 ? "🍂" : "🍁", at.X, at.Y + i % 3 * 40, 220)));
        // The word in brackets is the one to find, and the next text holds the two wrong ones.
        // After the line for the answer come the place and its size, then one node for the open
        // question, and then whatever shows the answer. So the question has to be a single node,
        // and several pieces are joined by AsOne. On the page of the hedgehog the leaves are
        // listed last, to cover it in part.
        return AskOnPages(Place.Garden, "mouse",
            ToRead("Fox is smiling in his sleep. He's having a [dream].", "owl, bat", "Mmm! It's a very sweet dream.", Night(Place.Garden), 1.4f,
                Friend("fox", -230, Pose.Sleep, 1.3f, foot), Pic("dream of a cake", -200, 10, 900)),
            ToRead("It's so dark! Please come out, [moon]!", "hedgehog, dream", "The moon is smiling at the garden.", Night(Place.Hills), 1.3f,
                AsOne(Near("cloud", -160, 160, 1000).Lit("#6C7CB4"), Friend("mouse", -600, Pose.PointUp, 1.2f, foot)),
                Pic("🌝", -130, 110, 700).Floating().Comes(.1f), Friend("mouse", -660, Pose.Cheer, 1.1f, foot)),
            ToRead("Something is walking under the leaves. It's a [hedgehog]!", "moon, owl", "The hedgehog is looking for a snack.", Night(Place.Forest), 1.5f,
                leaves.Wobbles(2, .3f).Wobbles(2, 1), Friend("🦔", -230, Pose.Bow, 1.5f, foot), leaves.Copy()),
            ToRead("Who's hanging upside down in the tree? It's a [bat]!", "dream, hedgehog", "Good night, Bat! Or good morning?", Night(Place.Forest), 1.2f,
                AsOne(bough, Friend("mouse", -230, Pose.PointUp, 1.2f, foot)),
                bough.Copy(), UpsideDown("🦇", -200, 330, Pose.Wave, 1.25f)),
            ToRead("Whoo, whoo! Who's awake all night? The [owl]!", "bat, moon", "The owl is wide awake.", Night(Place.Garden), 1.6f,
                AsOne(Near("fir", 130, 60, 1150).Lit("#43528F"), Pic("👀", 130, 20, 210).Floating(), Friend("mouse", -480, Pose.Listen, 1.4f, foot)),
                Friend("owl", -230, Pose.Cheer, 1.45f, foot).Feels(Feeling.Surprised)));
    }

    /// <summary>A round window in a tree, and who has put the light on.</summary>
    static Node Hole(float x, float y, Sprite who) => AsOne(
        Group("room", x, y, 136, 136, new Mask { Radius = 68 }, Box(0, 0, 150, 150, 0, "#FFF0B0", "#FFB648"), Pic(who, 0, -6, 142).Floating()),
        Group("rim", x, y, 160, 160, new Shape { Color = Color.Clear, Border = 15, BorderColor = "#6B4A55", Radius = 80, Touchable = false }));

    /// <summary>
    /// A light is 420 wide and a rim 160, so lights reach far into the windows around them. Drawn
    /// window by window, each light would wash over the neighbours drawn before it.
    /// </summary>
    static Node[] Holes() =>
    [
        // All lights are behind all windows.
        .. holes.Select(hole => Pic("soft light", hole.X, hole.Y, 420).Floating()),
        .. holes.Select(hole => Hole(hole.X, hole.Y, hole.Who)),
    ];

    /// <summary>
    /// Places are counted in the tree's own space, around its trunk at -470, and not in the picture
    /// where the tree is shown.
    /// </summary>
    static readonly (float X, float Y, string Who)[] holes =
    [
        (-470, -170, "🐁"), (-560, 160, "🐦"), (-330, 250, "🐿️"), (-700, 290, "🐛"), (-170, 130, "🐞"),
        (-470, 30, "🐌"), (-760, 90, "🐸"), (-500, 370, "🐒"), (-160, 330, "🐇"), (-330, 60, "🐥"),
    ];

    /// <summary>
    /// The trunk comes first and the crowns hide its upper end. Of the three crowns the middle one
    /// is last and lightest, and so stands in front.
    /// </summary>
    static Node OwlsTree() => AsOne(
        Stroke("M -20 0 C 30 -200 -40 -330 0 -600", 210, "#7A5A78", "#463560").At(-470, -380),
        Near("crown", -690, 190, 700).Lit("#6A7CC0"),
        Near("crown", -250, 200, 700).Lit("#6A7CC0"),
        Near("crown", -470, 270, 800).Lit("#7E90D6"));

    /// <summary>
    /// The tree is enlarged and moved as one, so windows and trunk stay together: the trunk goes
    /// from -470 to -470 * 1.12 + 560 = 33.6, and its foot from -380 to -445.6. Owl and Fox are
    /// added outside that group and keep their own measures.
    /// </summary>
    static Node TheTreeSings() => View(Night(Place.Forest), 1.5f, -100, 60,
    [
        new Confetti(),
        AsOne([OwlsTree(), .. Holes()]).Sized(1.12f).At(560, -20),
        Friend("owl", 660, Pose.Sing, 1.2f, -400),
        Pic("🎶", 430, 330, 190).Comes(.4f).Floating(),
        Pic("🎶", 780, 260, 150).Comes(.8f).Floating(),
        Friend("fox", -560, Pose.Sleep, 1, -400, wears: "nightcap"),
        Pic("💤", -800, 40, 210).Floating(),
    ]);
}
