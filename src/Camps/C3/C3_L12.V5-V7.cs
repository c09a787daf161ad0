/*
 * Builds three night activities around one small cast: a torch search, a shadow game with riddles,
 * and reading pages with a word in brackets. V5 makes a close-up page for each hidden friend and
 * then hooks it to its find, so the pages must exist before the search is put together. V6 takes a
 * ready scene and reshapes it in place, reaching its parts by index and by name, so its steps
 * depend on that layout and on their own order. V7 is mostly a list of pages, with one picture for
 * the question and another for the answer.
 */
namespace Kestova.Camps;

// Owl shows her forest, and by the light in a tent everybody has a shadow.
public sealed partial class C3_L12
{
    // What the light finds is busy.
    public Node V5()
    {
        // Whoever is found is seen from close by for a moment.
        Node Seen(Place place, params IEnumerable<IPiece?> with)
        {
            // Later holds the page back until it is asked for, and Leaves(2.8f) takes it away
            // again without a tap, so the search can go on.
            var page = Later(View(Night(place), 1.6f, 100, 40, with).Bare(Furnishing.Bed).Leaves(2.8f));
            // The page lies over the search, so it takes no touches itself.
            page.Touchable = false;
            return page;
        }
        // The keys must be the names that the search uses below. Found looks them up while the
        // search is being built, so a name that is missing here throws a KeyNotFoundException at
        // once.
        Dictionary<string, Node> visits = new()
        {
            ["owl"] = Seen(Place.Forest, Friend(Owl, -60, Pose.Sit, 1.9f, -430), Pic("📖", -60, -230, 460).Floating(), Pic("🕯️", 520, -200, 380)),
            ["bat"] = Seen(Place.Garden, Pic("🌕", 330, 160, 760), Friend(Bat, -200, Pose.Fly, 1.8f, -200).Moves(160, -60, .1f, 1).Moves(60, -160, 1.2f, .8f)),
            ["hedgehog"] = Seen(Place.Meadow, Friend(Hedgehog, 0, Pose.Stand, 2, -430),
                AsOne(new[] { (-60, 260), (130, 230), (270, 100) }.Select(at => Pic("🍓", at.Item1, at.Item2, 170))), Friend("snail", -620, Pose.Stand, 1, -420).Feels(Feeling.Surprised)),
            ["moon"] = Seen(Place.Hills, Pic("soft light", 100, 130, 1300), Pic("🌝", 100, 110, 760).Wobbles(8, .2f).Wobbles(8, 1), Friend("owl", -680, Pose.PointUp, 1, -430)),
            ["dream"] = Seen(Place.Bedroom, Thinks("🎂", 260, 180, 820),
                Friend("mouse", 260, Pose.Eat, .8f, -430, "🍰").Feels(Feeling.Yummy), FoxInBed(-420, 1.1f)),
        };
        // The with expression changes a copy, so the static word table that V6 also reads stays as
        // it is. Placed works in the coordinates of the whole scene, but the things in InTheLight
        // are measured from their own spot: the moon lies at 190, 300, and its face is drawn at 0,
        // 0.
        var search = SearchWithTorch([.. words.Select(w => w.Text == "moon" ? w with { Picture = "🌕" } : w)], Place.Forest)
        .Placed(
            ("owl", -690, 60, 520),
            ("bat", -270, 250, 520),
            ("hedgehog", -190, -250, 320),
            ("moon", 190, 300, 420),
            ("dream", 590, -80, 600))
        .InTheLight(
            ("owl", Found("owl", Pic("📖", 30, -85, 165))),
            ("bat", Found("bat", Pic("💤", 130, 90, 110))),
            ("hedgehog", Found("hedgehog", Pic("🍓", -105, -55, 60), Pic("🍓", 6, 72, 60), Pic("🍓", 52, 58, 60), Pic("🍓", 80, 22, 55))),
            ("moon", Found("moon", Pic("🌝", 0, 0, 304), Pic("⭐", 175, 90, 90))),
            ("dream", Found("dream", Friend("mouse", -212, Pose.Eat, .3f, -150, "🍰").Feels(Feeling.Yummy))))
        .Lying(AsOne(
            Landscape(Night(Place.Forest), 1.3f, 100, 40),
            Near("fir", -860, 100, 1000).Lit("#4A5996"),
            Stroke("M 0 0 C 190 -40 330 10 470 -20", 44, "#6E5A8A", "#43386A").At(-860, -180),
            Stroke("M 0 0 C 190 -40 430 10 640 -20", 44, "#6E5A8A", "#43386A").At(-560, 440)));
        // It hangs from its branch.
        search["bat"]["face"].Angle = 180;
        // ComesAlive only points to the pages, so they still have to be hung in the scene. Added
        // last, they come in front of the landscape and the spots.
        foreach (var page in visits.Values) search.Add(page);
        return search;

        // ComesAlive gets the very node stored in visits, the same one that is added to the
        // search, so what it starts is the page on the screen.
        Node Found(string who, params IEnumerable<Node> things) => AsOne([new ComesAlive { Does = visits[who] }, new UntilNextQuestion(), .. things]);
    }

    // Everybody outside throws a shadow on the largest moon of the year.
    public Node V6()
    {
        // The moon, words[3], is left out because the shadows fall on it. That leaves owl, bat,
        // hedgehog and dream, and the texts, the told pages and the rabbits below follow this
        // order. AtNight reaches only the backdrops that exist by now: pages added later keep
        // their own mood, which is how the sleeping bat stays in daylight.
        var scene = AtNight(ShadowsAndQuestions(Kit.Retold([.. words[..3], words[4] with { Picture = "cake in a cloud" }],
            ("The owl can see a mouse in the dark.", "Who has very big eyes and can see in the dark?"),
            ("The bat has wings and big ears.", "Who has wings and big ears?"),
            ("The hedgehog can roll into a ball.", "Who can roll up? Ouch!"),
            ("Fox is having a dream about a cake.", "What do you have only when you're asleep?")), "🐸"));
        Tell(scene[0].Get<GladSegmentPart>()!, "Look! Everything has a shadow.", "Find the shadow of the owl.", "Find the shadow of the bat.", "Find the shadow of the hedgehog.", "Fox is having a dream. Find its shadow.");
        scene[0].WithoutCards(Pic("🌕", 60, 80, 2000));
        // Index 0 puts the moon behind its neighbours; at the end of the list it would cover them.
        // It has the numbers of the moon in the line above, so change both together.
        scene[0][0].Add(Pic("🌕", 60, 80, 2000), 0);
        scene[1].On(() => Pic("🌕", 0, 0, 720)).ToldOn(NobodySurprisesHer(), SleepsByDay(), RollsAway(), ADream());
        // They stand on the grass themselves, and not in the fire.
        scene.Get<Backdrop>()!.Without |= Furnishing.Fire;
        foreach (var one in scene[1].Get<IntroTestPart>()!.testPanel!.Children)
        {
            // The card stays as a node but is drawn as nothing, so only the enlarged face is seen
            // against the moon.
            var card = one.Get<Shape>()!;
            (card.Color, card.Border, card.Shadow) = (Color.Clear, 0, 0);
            one["face"].Scale = new(1.7f);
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
            // On the moon nobody is seen before the riddle is solved.
            section["shadow"].Children[^1].Opacity = 0;
            // Zip pairs the rabbits with the sections in order and stops at the shorter list, so a
            // fifth section would keep its old rabbit without any error. The old one is looked up
            // by name before the new one is added, so the two can't be mixed up.
            section["rabbit"].Destroy();
            section.Add(rabbit);
        }
        // Near, and as large as their shadows.
        (scene[0]["fScreen"]["shadows"].Position, scene[0]["fScreen"]["shadows"].Scale) = (new(140, 90), new(1.25f));
        // The shadows get 1.7 * 1.12 = 1.904, a little more than the 1.7 of those who throw them.
        const float size = 1.7f;
        foreach (var shadow in scene[0]["excercise"]["shadows"].Children) shadow.Children[0].Scale = new(size * 1.12f);
        foreach (var home in scene[0]["excercise"]["homes"].Children) home.Children[0]["face"]["Image"].Scale = new(home.Children[0].Name == "🐸" ? 1.3f : size);
        // The frog has no shadow there, and only keeps the last one company.
        scene[0]["excercise"]["besides"].Destroy();
        // They aren't asked for from left to right.
        var shadows = scene[0]["excercise"]["shadows"];
        // Moving each one to the last place, 3, in turn leaves them in the order of the array: 0 1
        // 2 3 becomes 0 2 3 1, then 0 2 1 3, then 2 1 3 0, and at last 1 3 0 2. ToArray picks all
        // four before the first move; without it, later indexes would be read from a list that is
        // already shuffled.
        foreach (var shadow in new[] { 1, 3, 0, 2 }.Select(i => shadows.Children[i]).ToArray()) shadow.Index = 3;
        return scene;
    }

    static Node NobodySurprisesHer() => View(Night(Place.CampSite), 1.5f, 200, 40,
        Friend("owl", 330, Pose.Sit, 1.5f, -420).FacingRight().Looks(-8, 0, .5f).Feels(Feeling.Surprised, .5f),
        Friend("mouse", -480, Pose.Crawl, 1.3f, -390, wears: "nightcap").FacingRight());

    static Node SleepsByDay() => View(Place.CampSite, 1.4f, -100, -60,
        Pic("☀️", 620, 290, 380),
        Stroke("M -1000 30 C -500 -50 300 50 1000 -20", 62, "#9A6A4C", "#6E4434").At(0, 440),
        UpsideDown(Bat, -160, 420, Pose.Sleep, 1.7f),
        Pic("💤", 190, 60, 230).Comes(.5f));

    /// <summary>
    /// The move and the turn share their start, .3, and their length, 1.4, so the ball rolls for as
    /// long as it travels.
    /// </summary>
    static Node RollsAway() => View(Night(Place.CampSite), 1.4f, 300, 60,
        Friend("fox", -540, Pose.Jump, 1.15f, -430).Feels(Feeling.Surprised).Looks(8, -6),
        Pic("hedgehog-ball", 110, -150, 520).Moves(460, -150, .3f, 1.4f).Turns(-360, .3f, 1.4f));

    static Node ADream() => View(Night(Place.CampSite), 1.5f, -200, 60,
        FoxInBed(-420, 1.15f),
        Pic("cake in a cloud", 420, 170, 720).Comes(.3f));

    // Mouse goes through the night with her lantern, and looks for whoever is awake.
    public Node V7()
    {
        static Node Mouse(float x, Pose pose, float size = 1.5f) => Friend("mouse", x, pose, size, Grass, wears: "nightcap");
        static Node WithALight() => AsOne(Pic("soft light", -620, -100, 1300), Friend("mouse", -640, Pose.Hold, 1.5f, Grass, "🏮", "nightcap"));
        // Even leaves are 🍂 and odd ones 🍁, and i % 3 lifts them by 0, 40 or 80 to break up the
        // rows: leaf 5 is a 🍁, 80 higher. Bough and leaves appear in both pictures of their page,
        // so the second picture takes a Copy.
        Node bough = Dark(Near("bough", -200, 330, 1100)), leaves = AsOne(InRows(7, 7, 110, 0, -40, -300).Select((at, i) => Pic(i % 2 == 0 ? "🍂" : "🍁", at.X, at.Y + i % 3 * 40, 220)));
        // The word in brackets is the answer, and the string after the sentence holds the wrong
        // choices, parted by commas. The first picture goes with the question and what follows it
        // with the answer. In the bedroom the room's own bed is left out, because FoxInBed brings
        // one.
        return AskOnPages(Place.Garden, "mouse",
            ToRead("Fox is smiling in his sleep. He's having a [dream].", "hedgehog, bat", "Mmm! It's a very sweet dream.", new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, 1.4f,
                FoxInBed(-400, 1.15f), FoxInBed(-400, 1.15f), Pic("cake in a cloud", 190, 190, 620).Comes(.1f)),
            ToRead("It's so dark! Please come out, [moon]!", "hedgehog, dream", "The moon is smiling at me.", Night(Place.Hills), 1.3f,
                AsOne(Pic("soft light", 0, 200, 1200), Near("cloud", 0, 190, 900).Lit("#8C9AD8"), Mouse(-560, Pose.Beg)),
                Pic("soft light", -30, 110, 1800), Pic("🌝", -30, 130, 760).Comes(.1f), Mouse(-620, Pose.Cheer)),
            ToRead("Ouch! There's something under the leaves. It's a [hedgehog]!", "bat, dream", "The hedgehog is playing in the leaves.", Night(Place.Forest), 1.6f,
                AsOne(WithALight(), Pic("👀", -20, -230, 150), leaves.Wobbles(2, .3f).Wobbles(2, 1)),
                WithALight(), Friend(Hedgehog, -10, Pose.Cheer, 1.6f, Grass), Pic("🍂", 290, 190, 200), Pic("🍁", -230, 300, 200), leaves.Copy()),
            ToRead("Who's hanging upside down in the tree? It's a [bat]!", "dream, hedgehog", "Good night, Bat! Or good morning?", Night(Place.Park), 1.4f,
                AsOne(bough, Pic("👀", 60, 210, 200).Turned(180), Mouse(-560, Pose.PointUp)),
                bough.Copy(), UpsideDown(Bat, 0, 350, Pose.Wave, 1.4f), Mouse(-640, Pose.Laugh)),
            ToRead("Tu-whit, tu-whoo! Who's awake all night? The [owl]!", "bat, moon", "The owl is wide awake.", Night(Place.Garden), 1.7f,
                AsOne(Near("fir", 130, 60, 1250).Lit("#43528F"), Pic("👀", 130, 20, 260), Mouse(-480, Pose.Listen)),
                Friend("owl", 60, Pose.Cheer, 1.7f, Grass).Feels(Feeling.Surprised), Mouse(-580, Pose.Cheer)));
    }
}
