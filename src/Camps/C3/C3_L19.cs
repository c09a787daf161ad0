namespace Kestova.Camps;

/// <summary>Something beginning with B looks into the tent.</summary>
public sealed partial class C3_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I spy with my little eye", "🔭");

    /// <summary>
    /// Runs parallel to V1 to V8 by position, as Hosts does: Beach is second and V2 plays there,
    /// Mountains is fifth for V5, River seventh for V7, Island eighth for V8. A scene that is moved
    /// or added needs its entry moved or added in both lists.
    /// </summary>
    public override Place[] Places =>
    [
        Place.CampSite,
        Place.Beach,
        Place.ShipDeck,
        Place.Hills,
        Place.Mountains,
        Place.Cave,
        Place.River,
        Place.Island,
    ];

    /// <summary>
    /// One friend for each place, in the same order. The scenes count on the same friends: V3 looks
    /// up "panda", who is third here, and V7 passes "mei", who is seventh.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "panda", "owl", "owl", "fox", "mei", "pip"];

    const string Telescope = "🔭";

    /// <summary>
    /// The English words come back as plain strings further down, in PictureOf("tent"),
    /// Taught("yacht", …) and the wrong words of V7. The compiler doesn't check these, so a changed
    /// spelling has to be changed there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("tent", Tent),
        new("telescope", Telescope),
        new("yacht", Yacht),
        new("spy", Spy),
        new("begin", "🔤"),
    ];

    /// <summary>
    /// A plain string and a pair of text and picture both turn into a Phrase, so only the phrase
    /// that brings its own picture is written as a pair.
    /// </summary>
    public override Phrase[] Phrases => ["I spy with my little eye something beginning with T.", ("Where is it?", "❓"), "I can see it! It's the tent."];

    /// <summary>
    /// Tells V1 in short, with the guesses in the same order: bird, bee, bear. Each of them has to
    /// begin with B, or the riddle in the second sentence no longer works.
    /// </summary>
    public override Phrase[] Tale => ["Pip and Fox look out of their tent.", "Fox spies something beginning with B.", "Is it a bird?", "A bee?", "It's a bear!"];

    // In the tent and around it. Whoever spies something has the torch, and it writes the letter on the canvas.
    public Node V1()
    {
        // The tent of the place is taken away because each page made with this brings its own
        // through Shining. Without Bare there would be two tents on it.
        static Node Outside(params IEnumerable<Node> with) => Page(Place.CampSite, Mood.Night, with).Bare(Furnishing.Tent);
        // The light is listed first, so it lies behind the tent, and at 1.4 times its size it
        // shows around the edges: a tent of 1300 gets a light of 1820 with the same middle.
        static Node Shining(float x, float y, float size) => AsOne(Pic("soft light", x, y, size * 1.4f), Pic(Tent, x, y, size));
        // Goes after the friends in the list so that it covers their lower halves, and before the
        // Dusk where there is one, so that it gets dark with them. Its width of 2000 reaches from
        // -1000 to 1000, a little more than the 1920 used for pieces as wide as the page.
        static Node Blanket() => Duvet(0, -400, 2000, 340, Color.Blue);

        // The first picture has no words; after it come speaker with feeling, line and picture.
        // InTheTent keeps its first argument apart from the others, so the null must stay where
        // nothing is to be put there, or the first friend or beam would slip into that place. A
        // Beam has to end where its letter is: the one for B ends at (-430, 150), just where
        // "shining B" stands, and the one for S at (-480, 60). Move both together, and keep the
        // letters in step with the spoken lines.
        return TalkInPictures(
            // Bear is the softest bed.
            FromAbove(
                InBed("fox", -500, Feeling.Asleep, Color.Blue).Turned(4),
                InBed("bear", 150, Feeling.Asleep, Color.Red),
                AsOne(Friend("pip", 150, Pose.Cheer, 1, -440).Feels(Feeling.Asleep)).Turned(-8),
                Pic("pillow", 670, 150, 420),
                Pic("🧸", 670, 90, 400),
                Duvet(670, -70, 360, 320, Color.Green),
                Dusk(60, 60, "#140C4A90", 1.5f)),
            ("pip tired", "I can't sleep, Fox. Let's play!", FromAbove(
                InBed("fox", -360, Feeling.Asleep, Color.Blue).Turned(4),
                Pic("🧸", 30, 60, 250).Turned(-14),
                InBed("pip", 420, Feeling.Surprised, Color.Green).Turned(-5),
                Pic("🔦", 830, 120, 280),
                Dusk(420, 160, "#140C4AB0"))),
            ("fox happy", "Okay! I spy with my little eye …", InTheTent(null,
                Friend("pip", 560, Pose.Stand, 1.2f, -420).Feels(Feeling.Happy),
                Friend("fox", -160, Pose.Eyes, 2, -800),
                Pic("🧸", -600, -130, 300),
                Blanket(),
                Dusk(-160, 100, "#2A0C3AB0", 1.2f))),
            ("fox proud", "… something beginning with B!", InTheTent(null,
                Beam(new(330, -110), new(-430, 150), 520),
                Pic("shining B", -430, 150, 640).Comes(.2f),
                Friend("fox", 520, Pose.Hold, 1.8f, -640, "🔦"),
                Dusk(-60, 60, "#2A0C3AB0", 1.5f))),
            ("pip happy", "Is it a bird?", CloseUp(Place.CampSite, Mood.Night, new(0, 160), 1.5f,
                Pic("🌕", -60, 110, 860),
                Stroke("M 1000 200 Q 500 330 -520 250", 70, "#8A5F58", "#5B3C50"),
                Friend("pip", -200, Pose.Fly, 1.1f, -290).FacingRight(),
                Pic("parrot flies", 740, 270, 560).Moves(330, 40, 0, 1.5f),
                Near("crown", 860, 330, 900, Mood.Night), Near("crown", -900, -420, 800, Mood.Night))),
            ("fox laughs", "No, it isn't a bird.", Outside(
                Shining(330, 60, 1300),
                Friend("fox", 330, Pose.Laugh, 1.15f, -390),
                Friend("pip", -500, Pose.Stand, 1.5f, -680).Feels(Feeling.Sad),
                Pic("parrot sits", -500, 200, 420),
                Dusk(0, 0, "#0C104090", 1.6f))),
            ("pip happy", "Is it a bee? Bzz, bzz!", CloseUp(Place.CampSite, Mood.Night, new(-300, 0), 1.5f,
                Friend("pip", -330, Pose.Fly, 1.5f, -560).Feels(Feeling.Laughs),
                Pic("🐝", 1100, 200, 760).Moves(380, 100, .1f, 1.2f),
                Near("wildflowers", -780, -400, 900, Mood.Night), Near("wildflowers", 760, -430, 1000, Mood.Night))),
            ("fox surprised", "No! It's big, and it's brown. And it's coming here!", InTheTent(
                AsOne(Pic("🌕", 0, 10, 620), Pic(Silhouette(Doing("bear", Pose.Walk), "#6B2F4A"), 0, -60, 300).Grows(1.3f, 0, 3)),
                Friend("fox", -570, Pose.Point, 1.8f, -700),
                Dusk(0, 0, "#2A0C3AA0", 1.4f))),
            // Under one blanket.
            ("pip scared", "Oh! I can see it!", InTheTent(
                Canvas,
                Dyed(Pic(Silhouette(Doing("bear", Pose.Walk), "#6B2F4A"), 0, 60, 700), "#FFFFFFC8").Grows(1.12f, 0, 2),
                Friend("fox", 620, Pose.Ears, 1.15f, -560).Feels(Feeling.Scared).Trembles(),
                Friend("pip", -620, Pose.Eyes, 1.15f, -480).Trembles(),
                Blanket(),
                Dusk(0, 40, "#2A0C3AA0", 1.5f))),
            ("pip happy", "It's a bear!", InTheTent(
                Friend("bear", 0, Pose.Wave, 1.35f, -670).Feels(Feeling.Happy),
                Friend("fox", 640, Pose.Laugh, 1.15f, -520),
                Friend("pip", -640, Pose.Cheer, 1.15f, -440),
                Blanket())),
            ("bear tired", "Good evening! I can't sleep. Can I play, too?", Outside(
                Shining(-480, -20, 620),
                Friend("fox", -480, Pose.SitOnTheGround, .55f, -210).Feels(Feeling.Happy),
                Friend("bear", 330, Pose.Hold, 1.55f, -690, "🧸", "nightcap"),
                Near("fir", 960, 0, 1200, Mood.Night),
                Dusk(60, 0, "#0C104090", 1.4f))),
            ("bear happy", "I spy with my little eye something beginning with S!", Outside(
                Shining(-480, 50, 1250),
                Beam(new(100, -60), new(-480, 60), 460),
                Pic("shining S", -480, 60, 600).Comes(.2f),
                Friend("bear", 480, Pose.Point, 1.3f, -460, wears: "nightcap").Feels(Feeling.Happy),
                Pic("🔦", 170, -65, 250).Turned(45),
                Pic("🥪", 470, -260, 820))),
            ("fox surprised", "Oh no! My sandwich!", Outside(
                Shining(-500, 20, 900),
                Friend("fox", -500, Pose.Head, .8f, -280).Feels(Feeling.Surprised),
                Friend("bear", 330, Pose.Eat, 1.8f, -760, "🥪", "nightcap").Feels(Feeling.Yummy),
                Dusk(0, 0, "#0C104080", 1.4f))));
    }

    // While the sun goes down, each page shows from near what they speak of. Then all of it stands on the beach, and every thing has a surprise.
    public Node V2()
    {
        // Later makes the page wait for its turn. Without further nodes it gives the empty beach,
        // which is how the backgrounds of the questions are made below.
        static Node Beach(Mood hour, params IEnumerable<Node> with) => Later(Page(Place.Beach, hour, with));

        // The part holds the state of the game while it is played; this method only fills its
        // lists. They refer to each other by index, so the order within each list matters.
        var part = new C3_L19_V2 { hasIntro = true, clipRight = Spoken("I can see it, too!") };
        // Seven sentences for the seven pages in part.told, matched by position: the third speaks
        // of the telescope, and told[2] shows it. A sentence put in here needs its page at the
        // same place there.
        Tell(part,
        [
            "Hello! We are at the seaside. Look around!",
            "This is our tent. It's small, but it's nice.",
            "That's our telescope. You can see a long way with it.",
            "Look at the sea! I can see a yacht.",
            "And who is that? It's a spy!",
            "I can see a ball in the sand.",
            "Now close your eyes … and open them! Can you find it?",
        ]);
        // The hour goes from day to evening and must not jump back, since the search begins in the
        // evening. Nearer things come last in each page: the sand before the ball reaches up to y
        // = -350, while the ball reaches down to -560, so the ball seems to lie in the sand.
        part.told =
        [
            Beach(Mood.Day,
                Pic("dolphin leaps", 430, 20, 660).Bobs(0, 120, .3f, .5f),
                Friend("pip", -320, Pose.Wave, .95f, -20),
                Pic("scenery/palm", -290, -200, 1150),
                Near("palm leaves", 820, -480, 900), Near("palm leaves", -900, -500, 800)),
            // Fox fills it.
            Later(CloseUp(Place.Beach, Mood.Day,
                Pic(Tent, 60, 110, 1700),
                Friend("fox", 60, Pose.SitOnTheGround, 1.15f, -360).Feels(Feeling.Proud),
                Near("palm leaves", -900, 420, 1000), Near("bush", 900, -470, 700))),
            Later(CloseUp(Place.Beach, Mood.Day, new(350, 60), 1.8f,
                Friend("fox", -350, Pose.Kneel, 1.45f, -600).Feels(Feeling.Happy),
                Pic(Telescope, 210, -90, 1150).Mirrored(),
                Pic("parrot sits", 520, 410, 250))),
            Later(AtSea(Mood.Day,
                Pic(Yacht, 30, 40, 740).Bobs(0, 30, .2f, .8f),
                Swell(Mood.Day, 30, -170, 1000),
                Darkness(0, 40, 460))),
            Later(CloseUp(Place.Beach, Mood.Evening, new(-420, 40), 1.9f,
                Disguised(60, Pose.Think, 1.75f, -760),
                Near("bush", -420, -400, 1000, Mood.Evening), Near("bush", 560, -420, 1100, Mood.Evening), Near("palm leaves", 640, 460, 1100, Mood.Evening))),
            Later(CloseUp(Place.Beach, Mood.Evening, new(160, 0), 1.5f,
                Friend("fox", 120, Pose.Stand, 1.2f, -215).Feels(Feeling.Surprised),
                Pic("⚽", 120, -180, 760),
                Oval(120, -520, 1900, 340, "#FFD3A0", "#E9A873"))),
            Later(CloseUp(Place.Beach, Mood.Evening,
                Friend("pip", 60, Pose.Eyes, 2.4f, -850).Feels(Feeling.Asleep))).Leaves(1.2f),
        ];
        // The index in this list is the identity of a thing: 0 tent, 1 telescope, 2 yacht, 3 spy,
        // 4 ball. Clicks, answers and part.found go by it. The spy is put together by hand, since
        // he stands behind a bush: the places inside his Group count from its middle at (700,
        // -90), the bush comes after him and so covers his legs, and a clear shape lies at the
        // very back.
        part.itemsList =
        [
            Findable("tent", PictureOf("tent"), -250, -40, 400),
            Findable("telescope", PictureOf("telescope"), -620, -120, 680),
            Findable("yacht", PictureOf("yacht"), 150, -5, 250),
            Group("spy", 700, -90, 360, 600,
                new Shape { Color = Color.Clear }, RightMark(360, 600),
                Disguised(0, Pose.Think, 1, -290),
                Lit(Mood.Evening, Pic("scenery/bush", 30, -240, 520)),
                WrongSign(270)),
            Findable("ball", "⚽", 180, -250, 290),
        ];
        // Index() gives each thing with its position, and a click hands this number to the part.
        // The result of the chain is dropped, so Later and Calls work on the node itself, and it
        // is these same nodes that go into mainPanel below.
        foreach (var (i, thing) in part.itemsList.Index()) Later(thing).Calls(part.ClickItem, i);
        // The answers are indices into itemsList, written as text: "2" is the yacht, "4" the ball,
        // "0" the tent, "3" the spy and "1" the telescope. If the things are put in another order,
        // these numbers have to follow. Each clue must fit only one of the five things.
        part.problems =
        [
            Ask("I spy something on the sea.", "2"),
            Ask("I spy something round, beginning with B.", "4"),
            Ask("I spy something orange. We can sleep in it!", "0"),
            Ask("I spy somebody with a hat.", "3"),
            Ask("With this I can see the moon. What is it?", "1"),
        ];
        // Follows the order of itemsList and not that of the questions: the yacht is asked for
        // first, but its surprise is the third page here.
        part.found =
        [
            // It walks away with all who sleep in it.
            Beach(Mood.Evening,
                Pic(Tent, 170, 230, 720).Wobbles(4, .2f),
                Friend("pip", 170, Pose.SitOnTheGround, .62f, 60).Feels(Feeling.Surprised),
                Pic("🐢", 60, 140, 980)),
            Beach(Mood.Night,
                Pic("🌝", 430, 110, 800).Moves(400, 100, .1f, .5f),
                Friend("pip", -710, Pose.Stand, 1.35f, -560).Feels(Feeling.Happy),
                Pic(Telescope, -230, -130, 860).Mirrored()),
            Later(AtSea(Mood.Evening,
                Pic(Yacht, 560, 60, 360),
                Swell(Mood.Evening, 560, -40, 480),
                Cord("#FFF3D6", 10, new(440, 20), new(10, 60)),
                Oval(-290, -365, 700, 90, "#FFC93C", "#F08A24"),
                Friend("panda", -290, Pose.Point, 1.3f, -360).Feels(Feeling.Laughs).FacingRight(),
                Swell(Mood.Evening, -290, -420, 1100))),
            Later(CloseUp(Place.Beach, Mood.Night, new(200, 60), 1.6f,
                Disguised(60, Pose.Head, 1.5f, -800).Feels(Feeling.Surprised),
                Pic("🎩", 60, 230, 300).Comes(.1f),
                Pic("👑", 60, 410, 230).Comes(.4f),
                Dusk(60, 60, "#14104AC0"))),
            // It has got legs.
            Beach(Mood.Evening,
                Pic("crab laughs", 260, -230, 620).Wobbles(4, .2f),
                Pic("⚽", 260, 170, 520).Wobbles(6, .2f),
                Friend("fox", -640, Pose.Run, .7f, -240).FacingRight().Moves(-480, -240, .1f, 1)),
        ];
        // One empty beach for each question, in the order of the questions. The hours fit the
        // surprises: yacht, ball and tent are found in the evening, spy and telescope at night. If
        // the questions change places, their hours have to move with them, or the light would jump
        // when something is found.
        part.asked = [.. new[] { Mood.Evening, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night }.Select(hour => Beach(hour))];
        // The wide view of the beach opens the scene by itself, while the other pages belong to
        // the main panel.
        part.introPanel = part.told[0];
        // The order is the order of the layers: beaches at the back, the things before them, then
        // the pages that are told and the surprises, which have to cover both. told[0] is left out
        // because it is handed to Scene as introPanel already.
        part.mainPanel = Later(AsOne([.. part.asked, .. part.itemsList, .. part.told[1..], .. part.found]).Fill());
        return On(Place.Beach, Scene(part, part.introPanel, part.mainPanel)).In(Mood.Evening);
    }

    // The letter is written on the sail, above the waves that are painted there. Then what begins with it comes sailing, from the evening into the morning.
    public Node V3()
    {
        // Three letters to write, each with the word that is spoken for it. The pages below go by
        // the same order, and their flags repeat the letters: y, y, Y. The yacht is a word of this
        // lesson and comes through Taught; the other two bring a picture of their own.
        var scene = Tracing(
            ("y", Taught("yacht", "y, y, yacht!")),
            ("y", new("yes", "👍", "y, y, yes!", "")),
            ("Y", new("yellow", "rubber-duck", "y, y, yellow!", "")))
            .Lying(Sail().Sized(.88f))
            .With(Friend("fox", 640, Pose.Climb, 1, -190).Feels(Feeling.Happy));
        // Tracing has put the panda there already, so he is looked up by name and changed in
        // place: made larger and set down at the lower left, away from Fox, who climbs on the
        // right.
        var panda = scene["panda"].Sized(1.25f);
        panda.Position = new(-745, -470);
        // The actor must be there: the "!" only quiets the compiler, and without an Actor on this
        // node the next line would fail with a null reference.
        var actor = panda.Get<Actor>()!;
        (actor.Pose, actor.Wears) = (Pose.PlayTheGuitar, "peaked-cap");
        // What is seen after each letter, in the order of the letters. At sea the swell follows
        // the yacht or the duck in the list, so that they float in the water and not on top of it.
        Node[] pages =
        [
            AtSea(Mood.Evening,
                Friend("fox", 470, Pose.Wave, 1, -150, wears: "peaked-cap").Feels(Feeling.Happy),
                Pic(Yacht, 200, -50, 1100),
                Swell(Mood.Evening, 200, -350, 1600),
                OnAFlag("y", -600, 100)),
            CloseUp(Place.ShipDeck, Mood.Day, new(200, 60), 1.5f,
                Friend("fox", -10, Pose.Point, 1.7f, -660).Feels(Feeling.Yummy).FacingRight(),
                Pic("🍦", 520, -120, 900).Wobbles(4, .2f),
                OnAFlag("y", -600, 100)),
            AtSea(Mood.Day,
                Friend("fox", 90, Pose.Cheer, 1, -200).Feels(Feeling.Laughs),
                Pic("rubber-duck", 220, -90, 860),
                Swell(Mood.Day, 220, -360, 1500),
                OnAFlag("Y", -600, 100)),
        ];
        // The spread runs Later on each page at once, so they are waiting already when the same
        // nodes are added to the scene at the end.
        scene["reward"].Add(new TurnsThePage { Pages = [.. pages.Select(Later)] });
        // The last letter is written in the morning.
        var morning = Later(Page(Place.ShipDeck));
        // Lying changes the scene itself, so its result can be dropped. The morning has to be part
        // of the scene before it can be started from the second page.
        scene.Lying(morning);
        // Tied to the second page, because the last letter comes after it: when that page comes
        // alive it brings the morning with it, which then lies behind the writing. On pages[2] it
        // would come too late.
        pages[1].Add(new ComesAlive { Does = morning });
        // Index = 0 puts the painted sea at the back of the paper. Without it the waves, the yacht
        // and the duck would be the last to be drawn and would cover the letter that is to be
        // traced.
        scene["paper"].Sized(.86f).Add(AsOne(
            Stretched("scenery/swell", 0, -300, 900, 170),
            Pic(Yacht, 290, -215, 210),
            Pic("rubber-duck", -310, -225, 150))).Index = 0;
        // The pages come last, so that they lie over sail and paper when they are turned to.
        return scene.With(pages).In(Mood.Evening);
    }

    // On the roof. Mouse sits where the stars come in, and Owl sees her as large as the moon.
    public Node V4()
    {
        // This one ball is the joke of the tale: alone it is the grey moon that Owl sees, and with
        // two ears it is Mouse from behind. Both pages use the size 560, so that the "moon" seems
        // to be the same one.
        static Node Grey(float x, float y, float size) => Ball(x, y, size, "#D6D9E8", "#9A9FC0");
        // To be listed before the head, which covers the lower edge of the ear. The ear at x = 230
        // is about 332 away from the middle of the head at (0, -60), and the radii of 280 and 150
        // make 430, so they overlap and no gap is seen.
        static Node Ear(float x) => AsOne(Grey(x, 180, 300), Ball(x, 180, 180, "#FFC2D2", "#F593B0"));

        // The pages lead from the real moon to Mouse step by step: a grey ball, the ball with
        // ears, then her face with the stronger glass of 1.7. What Owl says must not be ahead of
        // the picture. Owl is added with With after InTheTelescope, so he stands beside the round
        // view and not in it. Where Glass and Darkness are used directly they share the middle (0,
        // 20) and have to be moved together.
        return TalkInPictures(
            OnTheRoof(
                Pic("🌕", 0, 60, 940),
                Friend("mouse", -150, Pose.SitOnTheGround, 1, -320).Feels(Feeling.Happy),
                Friend("owl", 130, Pose.SitOnTheGround, 1, -320).Feels(Feeling.Happy),
                Pic(Telescope, 640, -210, 330)),
            ("owl proud", "Look at my new telescope, Mouse!", OnTheRoof(
                Pic("🌕", -600, 300, 240),
                Dormer(470, -60, Friend("owl", 0, Pose.Point, 1.05f, -285)),
                Pic(Telescope, -130, -90, 820),
                Friend("mouse", -640, Pose.SitOnTheGround, .95f, -370).Feels(Feeling.Happy))),
            ("owl happy", "I can see the moon. It's round and … grey?",
                InTheTelescope(1, Pic("⭐", -300, 230, 90), Pic("⭐", 310, 90, 70), Grey(0, -30, 560))
                    .With(Friend("owl", 660, Pose.UseATelescope, 1.35f, -440).Feels(Feeling.Happy))),
            ("owl surprised", "The moon has two ears!",
                Page(new Backdrop(Place.Night), Glass(0, 20, Pic("⭐", -330, -130, 90), Ear(-230), Ear(230), Grey(0, -60, 560)), Darkness(0, 20, 425))),
            ("owl surprised", "And a pink nose! Where are you, Mouse?",
                InTheTelescope(1.7f, Friend("mouse", 0, Pose.Wave, 1.9f, -470).Feels(Feeling.Happy))),
            ("mouse happy", "I'm here! I'm in your telescope!", OnTheRoof(
                Dormer(640, 60, Friend("owl", 0, Pose.Ears, 1.05f, -285).Feels(Feeling.Surprised)).Sized(.6f),
                Friend("mouse", -430, Pose.Wave, 1.8f, -250).Feels(Feeling.Happy).FacingRight(),
                Pic(Telescope, 270, -420, 1300))),
            ("owl laughs", "Ha, ha! Hello, little moon!", OnTheRoof(
                Pic("🌕", -260, 150, 800),
                Friend("mouse", -260, Pose.SitOnTheGround, 1.1f, -30).Feels(Feeling.Proud),
                Pic(Telescope, -140, -230, 560),
                Dormer(560, -60, Friend("owl", 0, Pose.Laugh, 1.05f, -285)))));
    }

    // Questions as pages of a book: the things to find are on the first page of each, and the second one shows what was found from near.
    static Node[] InABook(CardQuizPart part, params IReadOnlyList<(Node Asked, Node Found, string? Reply)> pages)
    {
        // A thing that can be chosen is known by its child "right"; scenery and friends without
        // one are passed over. Only the direct children of a page are looked at, so a thing
        // wrapped in another node wouldn't be found. The first page of V5 gives three entries,
        // tent, moon and apple, each with the same second page and reply. ToArray fixes the list,
        // since it is gone through three times below.
        var spots = pages.SelectMany(p => p.Asked.Children.Where(c => c.Child("right") is not null).Select(Spot => (Spot, p.Found, p.Reply))).ToArray();
        // This list and part.cards are made from the same array, so index n means the same thing
        // in both. Neither may be filtered or sorted alone.
        part.cardTransList = [.. spots.Select(s => s.Spot)];
        // The name of the node becomes the identifier of the card, and the answers given to Ask
        // use the same names. A name may come again on another page, as "yacht" does in V8.
        // Without a reply both text and sound stay null; V5 does so and puts its sentence into the
        // question instead.
        part.cards = [.. spots.Select(s => new Card { _identifier = s.Spot.Name, _rightdescription = s.Reply, _rightaudio = s.Reply is { } reply ? Spoken(reply, "pip") : null })];
        // The second page hangs on the mark "right" and not on the thing itself, so it starts when
        // this mark comes alive and not with any other sign. The lookup can't miss, because things
        // without the mark were left out above.
        foreach (var (spot, found, _) in spots) spot["right"].Add(new ComesAlive { Does = found });
        // One node for each page, in the order given, with what was found lying over the page of
        // the question and waiting there. The questions have to be in the same order as these
        // pages.
        return [.. pages.Select(p => AsOne(p.Asked, Later(p.Found)).Fill())];
    }

    // Owl goes through the snow from the morning into the night. In everything that is found there is somebody, or something.
    public Node V5()
    {
        // Snow is joined to the hour with "|", so that a page has both. By day the first entry is
        // null, which adds nothing; at night the northern lights take this place, behind
        // everything else on the page.
        static Node Snow(Place place, Mood hour, params IEnumerable<Node> with) =>
            Page(place, Mood.Snow | hour, [hour == Mood.Night ? NorthernLights() : null, .. with]);
        // The same rule from nearer: the view is 1.4 times as large, around a point a little above
        // the middle.
        static Node NearSnow(Place place, Mood hour, params IEnumerable<Node> with) => CloseUp(place, Mood.Snow | hour, new(0, 60), 1.4f, [hour == Mood.Night ? NorthernLights() : null, .. with]);
        // Centred at 230 and 800 high, so it reaches from -170 to 630 and keeps to the sky and the
        // hills.
        static Node NorthernLights() => Stretched("aurora", 0, 230, 1920, 800);
        // Happy is only where she starts: on the page with the moon a second Feels follows and
        // makes her laugh. The scarf is put on here so that she wears it on each page.
        static Node Owl(float x, Pose pose, float size, float y) => Friend("owl", x, pose, size, y).Feels(Feeling.Happy).Wears(Clothes.Scarf);
        static Node Bear(float x, Pose pose, float size, float y) => Friend("bear", x, pose, size, y).Wears(Clothes.Scarf);

        // Its handle is on the side of this hand.
        static Node MagnifyingGlass(float x, float y, float size, int hand, params IEnumerable<Node> seen) => Group("glass", x, y, 0, 0,
        [
            Cord("#8A5A3C", 30, new(90 * hand, -95), new(190 * hand, -195)),
            Oval(0, 0, 276, 276, "#FFC93C", "#EBA92C"),
            Oval(0, 0, 236, 236, "#FFFFFF", "#E8F4FF"),
            .. seen,
        ]).Sized(size);
        // Owl holds the glass, so the hand has to be on her side: -1 when she is to the left, 1
        // when she is to the right. The B at (110, 30) with hand 1 has a handle that ends at (300,
        // -165), towards Owl at 620. The letter is set by hand and must be the first letter of
        // what is asked on this page.
        static Node Letter(string letter, float x, float y, float size = 1, int hand = -1) => MagnifyingGlass(x, y, size, hand, Text(letter, 230, 0, 8, 400, 400, Color.Orange, weight: 800));
        // Adds the folder and the ending, so "fir" becomes "scenery/fir snow". The hour is day
        // unless it is given, so pages at night have to pass it, or the piece stays bright.
        static Node Snowy(string piece, float x, float y, float size, Mood hour = Mood.Day) => Lit(hour, Pic($"scenery/{piece} snow", x, y, size));

        var part = new C3_L19_V5 { firstText = "I spy with my little eye …", lastText = "What is it?" };
        (part.firstClip, part.lastClip) = (Spoken(part.firstText), Spoken(part.lastText));
        // On each page just one of the things to find may begin with the letter in the glass: by
        // the T there are tent, moon and apple. The others are there to be wrong. Check this, and
        // what the scenery shows, whenever a thing is changed. No replies are given here, as the
        // sentence comes with the questions below.
        part.itemsList = InABook(part,
            // Without trees, which begin with T, too.
            (Snow(Place.Meadow, Mood.Day,
                Spot("tent", PictureOf("tent"), 590, -60, 480), Findable("moon", "🌕", 300, 290, 400), Findable("apple", "🍎", 190, -230, 330),
                Letter("T", -165, 260, 1.05f), Owl(-520, Pose.PointUp, 1.4f, -590), Near("bush snow", -600, -430, 900)),
            NearSnow(Place.Mountains, Mood.Day,
                Pic(Tent, 60, 200, 2100), Friend("panda", 60, Pose.SitOnTheGround, 1.5f, -430, wears: "nightcap").Feels(Feeling.Tired).Wears(Clothes.Scarf)), null),
            (Snow(Place.Snow, Mood.Day,
                Spot("hat", -260, 230, 420, 380, AsOne(Snowman(-260).Sized(1.45f).At(-260, -170), Pic("🎩", -260, 235, 410))), Findable("tent", PictureOf("tent"), 190, -110, 400), Findable("ball", "⚽", 620, -250, 330),
                Snowy("bough", 700, 240, 900).Mirrored(),
                Stroke("M 980 90 Q 720 10 450 60", 46, "#A8785A", "#7E5340"), Stroke("M 980 70 Q 720 -10 470 42", 20, "#FFFFFF", "#DCE8FA"),
                Owl(700, Pose.SitOnTheGround, .9f, -40), Letter("H", 430, 150, .9f, 1)),
            // It is a magician's.
            NearSnow(Place.Snow, Mood.Day,
                Friend("rabbit", 40, Pose.Cheer, 1.25f, -360).Feels(Feeling.Laughs).Moves(40, -270, .1f, .4f),
                Pic("🎩", 40, -270, 700).Turned(180)), null),
            (Snow(Place.River, Mood.Day,
                Findable("fish", "🐠", 110, 60, 380), Swell(Mood.Day, 110, -110, 560), Findable("yacht", PictureOf("yacht"), 680, 60, 400), Swell(Mood.Day, 680, -110, 560), Findable("hat", "🎩", 400, -250, 360),
                Letter("F", -270, 330, .9f), Owl(-540, Pose.PointUp, 1.1f, -295), Pic("scenery/bridge", -560, -285, 1200)),
            Snow(Place.River, Mood.Day,
                Pic("scenery/pond snow", 0, -330, 1900), Pic("seal laughs", 0, -130, 860).Sounds("fx:splash", .1f), Swell(Mood.Day, 0, -400, 1000),
                Pic("🐠", 0, -100, 330).Moves(0, 380, .1f, .4f).Turns(-360, .1f, .5f)), null),
            (Snow(Place.Forest, Mood.Night,
                Spot("bear", -230, -40, 420, 560, Bear(-230, Pose.Think, .95f, -320)), Snowy("fir", -370, -110, 480, Mood.Night), Findable("telescope", PictureOf("telescope"), -680, 130, 400), Findable("apple", "🍎", -680, -240, 330),
                Owl(620, Pose.Point, 1.6f, -640), Near("fir snow", 1010, -60, 1200, Mood.Night), Letter("B", 110, 30, 1, 1)),
            Snow(Place.Forest, Mood.Night,
                Pic("scenery/pond snow", 0, -330, 1700), Bear(60, Pose.Skate, 1.4f, -350).Feels(Feeling.Laughs)), null),
            (Snow(Place.Park, Mood.Night,
                Findable("moon", "🌕", 540, 250, 370), Findable("ball", "⚽", 250, -230, 340), Findable("tent", PictureOf("tent"), 700, -190, 420),
                Lit(Mood.Night, Pic("scenery/bench", -500, -200, 820)), Owl(-520, Pose.Sit, 1.1f, -330), Letter("M", -210, 90)),
            NearSnow(Place.Park, Mood.Night,
                Pic("🌝", 60, -120, 780).Grows(1.04f, .1f, .6f), Owl(60, Pose.SitOnTheGround, .75f, 200).Feels(Feeling.Laughs)), null),
            (Snow(Place.Garden, Mood.Night,
                Letter("A", -10, 310, .9f), Owl(-300, Pose.PointUp, 1.15f, -350), Snowy("white fence", -300, -260, 1300, Mood.Night),
                Findable("apple", "🍎", 700, -200, 360), Findable("hat", "🎩", 320, -220, 380), Findable("moon", "🌕", 540, 250, 380)),
            NearSnow(Place.Garden, Mood.Night,
                Pic("🐛", 240, 60, 560).Moves(330, 300, .1f, .5f), Pic("🍎", 60, -130, 900)), null));
        // InABook returns the pages lying one on another, so those after the first are hidden, or
        // the last one would be seen at the start.
        foreach (var item in part.itemsList[1..]) item.Hide();
        // In the order of the pages above, T, H, F, B, M, A. Each name must be that of a thing on
        // its page, because it is both the answer and a word in the sentence.
        part.problems = [.. new[] { "tent", "hat", "fish", "bear", "moon", "apple" }.Select((name, i) =>
        {
            // The letter comes from the name itself, "tent" gives "T", so question and help can't
            // disagree with the answer. The name must not be empty, or the range would throw. The
            // invariant form keeps the result the same in every language of the device.
            var letter = name[..1].ToUpperInvariant();
            // For "tent" this asks "… something beginning with T.", takes the card named "tent" as
            // the answer and says the letter again after a mistake. The next line adds the full
            // sentence, as text and as sound; the two must stay the same.
            var question = Ask($"… something beginning with {letter}.", name, $"No. Listen! It begins with {letter}.");
            (question._extraQuestion, question._extraAudio) = ($"I can see it! It's the {name}.", Spoken($"I can see it! It's the {name}."));
            return question;
        })];
        // Two pages before the first question. The eye is made of three ovals laid into the glass:
        // at 216 the yellow one leaves a narrow rim of the 236 wide lens, and it has to come
        // before the pupil and the spark of light. The second page shows T, the letter of the
        // first question.
        part.opening =
        [
            Later(NearSnow(Place.Mountains, Mood.Day,
                Owl(-160, Pose.Stand, 3.2f, -1240),
                MagnifyingGlass(-185, 0, 1.45f, -1, Oval(0, 0, 216, 216, "#FFD54A", "#F5A623"), Oval(0, 0, 116, 116, "#2B1B14"), Oval(24, 26, 32, 32, "#FFFFFF")))),
            Later(NearSnow(Place.Mountains, Mood.Day,
                Letter("T", 270, 40, 2.4f),
                Owl(-350, Pose.Point, 1.7f, -700))),
        ];
        // The opening is listed after the book, so it covers the first page, which isn't hidden.
        return On(Place.Mountains, Scene(part, [.. part.itemsList, .. part.opening])).In(Mood.Snow);
    }

    // Nothing in this cave is what it seems: whatever is found gets up and goes.
    public Node V6()
    {
        // Name, picture, what is said when it is found, and the question. The bat has neither line
        // nor question, so it is never asked for and only flutters in the beam to mislead. The
        // names return in Placed and in the dictionary below and must be spelled the same in all
        // three.
        var scene = SearchWithTorch(
            [
                Taught("telescope", "Here is my telescope!", "It's dark. My telescope! Where is it?"),
                new("sandwich", "🥪", "<by=mouse>Yum! My sandwich!", "I'm hungry! Where is my sandwich?"),
                Taught("tent", "There is our tent. Good night!", "I'm tired. Where is our tent?"),
                new("owl", "owl sits", "Hoo, hoo! Hello, Owl!", "Hoo, hoo! Who is that?"),
                // Nobody asks for it.
                new("bat", "🦇"),
                new("spy", "somebody in the dark", "Hee, hee! I can see you, spy!", "There's somebody in a hat and a coat! Find the spy."),
            ],
            Place.Hills)
            .Placed(
                ("tent", -600, -60, 740),
                ("telescope", 415, -190, 420),
                ("sandwich", -150, -245, 300),
                ("owl", 90, -3, 437),
                ("bat", -190, 250, 300),
                ("spy", 835, -20, 640))
            .Lying(AsOne(Cave(), Dusk(60, 60, "#140A3E90", 1.2f)))
            .With(Stretched("scenery/crystals", 0, -330, 2500, 480));
        // Whoever is found is seen from near, and each time the stones have another colour.
        static Node Found(Color light, params IEnumerable<Node> with) => Later(Page(Place.Hills, Mood.Night,
        [
            new UntilNextQuestion(),
            Dyed(Stretched("scenery/cave", 0, 0, 3070, 1730), light),
            .. with,
        ]));
        // The name of a thing leads to the page that is seen when it is found. There is none for
        // the bat, and the loop below relies on that to pass it over. Each page goes away with the
        // next question, as Found puts UntilNextQuestion into it.
        Dictionary<string, Node> near = new()
        {
            ["telescope"] = Found("#8CB8FF", Pic("frog laughs", 0, 10, 1060), Darkness(0, 40, 460)),
            ["sandwich"] = Found("#FF9CCB",
                Friend("mouse", 0, Pose.Cheer, 1.9f, -300).Feels(Feeling.Laughs), Pic("🥪", 0, -240, 900)),
            ["tent"] = Found("#8FE0C8", Pic("🌕", 60, 110, 780), Friend("bear", 60, Pose.Walk, .75f, -330), Pic(Tent, 60, 60, 760).Wobbles(5, .2f), Dusk(60, 60, "#0C2A38C0")),
            ["owl"] = Found("#B08CFF",
                AsOne(Pic("🦇", 600, 270, 420).Turned(180)),
                AsOne(Pic("owl laughs", -140, 10, 980).Turned(180)).Wobbles(4, .2f),
                Dusk(-100, 60, "#1A0C4AB0", 1.2f)),
            // Only his shadow was so tall.
            ["spy"] = Found("#FFC07A",
                Box(0, 40, 2100, 1200, 0, "#F2A35E", "#B8603A"), Dyed(Pic(Silhouette(Spy, "#1C1150"), 240, 60, 1250), "#FFFFFFC0"),
                Disguised(-360, Pose.Laugh, .8f, -400), Pic("🔦", -800, -330, 300).Mirrored(), Dusk(-60, 0, "#3A1408C0", 1.3f)),
        };
        // Goes from the dark side of each thing to the thing itself and ties the page to it. This
        // needs the things to be in the scene already, so it comes after Placed.
        foreach (var dark in scene.AllBelow<InTheDark>().Select(d => d.Node))
        {
            // Both are taken before anything is moved: for the tent and the spy the first child
            // leaves the dark node just below, and Children[0] would then no longer be the same.
            var (thing, waits) = (dark.Parent!, dark.Children[0]);
            // Keeps the bat out. Without this line, near[thing.Name] further down would throw for
            // a name that has no page.
            if (!near.ContainsKey(thing.Name)) continue;
            // The lamp in the tent and somebody's eyes shine by themselves.
            if (thing.Name is "tent" or "spy") thing.Add(waits, dark.Index);
            // Added after the tent's waiting picture has been taken out of the dark node, so the
            // lamp shines before the torch gets there.
            if (thing.Name == "tent") waits.Add(LightInTheTent());
            // The owl isn't left alone: these two are there again with the next question.
            var goes = thing.Name is not ("telescope" or "spy");
            // Three cases come out of this. Sandwich, tent and owl: no UntilNextQuestion, and both
            // ComesAlive stay, so they are gone for good. The spy: only until the next question,
            // the dark one stays and the waiting one doesn't. The telescope: only until the next
            // question, and neither stays. The null adds nothing. Change goes and the two Stays
            // together.
            thing.Add(Later(new Node("found") { With = { goes ? null : new UntilNextQuestion(), new ComesAlive { Waits = dark, Stays = thing.Name != "telescope" }, new ComesAlive { Waits = waits, Does = near[thing.Name], Stays = goes } } }));
        }
        // The pages come after the cave, so they cover it. Their order doesn't matter, since each
        // is started by its own thing.
        return scene.With(near.Values);
    }

    // Each line lacks its last word. Who finds it sees how the tale goes on.
    public Node V7()
    {
        // The brackets in ToRead mark the word that is missing, the list after it gives two wrong
        // words, and then come the finished sentence, the picture before and the picture after.
        // The wrong words must not contain the right one. Where both pictures share scenery, as
        // with the tent or the reeds, the numbers are equal, so that nothing jumps when the word
        // is found. The haze is first and stays behind the rest.
        static Node Morning(params IEnumerable<Node> with) => CloseUp(Place.River, Mood.Day, [Haze(), .. with]);
        // Centred at -340 and 420 high, so the water ends at -130. It has to be the first node of
        // its page, with the yacht and the people after it.
        static Node Sea() => Stretched("scenery/sea", 0, -340, 1920, 420);
        // What happens takes the whole page.
        return AskOnPages(Place.River, "mei",
            ToRead("Good morning! But Pip is still in her [tent].", "spy, yacht", "Come out of the tent, Pip!",
                Morning(Pic(Tent, -230, 60, 1000), Pic("💤", 130, 300, 230), Near("wildflowers", -860, -380, 620)),
                Morning(Pic(Tent, -230, 60, 1000), Friend("pip", -230, Pose.SitOnTheGround, 1.15f, -400, wears: "nightcap").Feels(Feeling.Tired), Near("wildflowers", -860, -380, 620))),
            ToRead("Mouse wants to see you from far away. She needs a [telescope].", "tent, spy", "Mouse can see you with her telescope.",
                Morning(Friend("mouse", -230, Pose.Eyes, 1.8f, -430), Near("bush", -860, -430, 760)),
                Morning(Glass(-230, 20, Friend("mouse", 0, Pose.Wave, 2.4f, -700).Feels(Feeling.Laughs)).Sized(.9f))),
            ToRead("Who's coming down the river? Fox has got a [yacht]!", "telescope, tent", "Ahoy! Fox is on his yacht.",
                Morning(Sea(), Friend("mei", -430, Pose.Wave, 1.5f, -700).FacingRight(), Near("reeds", -900, -330, 700)),
                Morning(Sea(), Friend("fox", -60, Pose.Wave, .75f, -190).Feels(Feeling.Happy), Pic(Yacht, -260, -60, 1000), Swell(Mood.Day, -260, -340, 1500), Near("reeds", -900, -330, 700))),
            ToRead("Psst! Somebody is coming on tiptoe. It's a [spy]!", "yacht, telescope", "It's a spy. Who is under the hat?",
                Morning(Hat(-230, -130).Sized(1.3f), Near("bush", -230, -420, 1000)),
                Morning(Friend("panda", -230, Pose.Stand, 1.5f, -690).Wears(Clothes.Coat).WithMoustache("#5B3A29"), Hat(-230, 130).Sized(1.5f), Near("bush", -760, -440, 800), Near("bush", 280, -480, 800))));
    }

    // Each riddle is played somewhere else, while the day goes by. What is found does something grand, and each time a lantern comes onto the rope.
    public Node V8()
    {
        // The tree is built once, while the hour changes as the game goes on. So a piece whose
        // light depends on the hour is made three times, for day, evening and night, and
        // TimePasses goes with them. A piece made without Hours looks the same all day, as the
        // things to find do.
        static Node Hours(Func<Mood, Node> at) => new Node("hours") { With = { new TimePasses(), new[] { Mood.Day, Mood.Evening, Mood.Night }.Select(hour => Later(at(hour))) } }.Fill();
        // Tent and fire of the place are taken away, because on these pages they are things to
        // find and are put in by hand; a second tent would look like an answer but not be one. The
        // things are added straight to the page, where InABook looks for them.
        static Node At(Place place, params IEnumerable<Node> with) => new Node("page") { With = { Hours(hour => Page(place, hour).Bare(Furnishing.Tent | Furnishing.Fire)), with } }.Fill();
        // The backdrop from near, mostly for what was found. Furnishings stay here, as nothing has
        // to be chosen any more.
        static Node Close(Place place, params IEnumerable<Node> with) => new Node("page") { With = { Hours(hour => CloseUp(place, hour, new(0, 40), 1.4f)), with } }.Fill();
        // Sea, then the things, then the swell, so that boats and animals are in the water. Here
        // the swell is always last; the page seen through the porthole is written out instead,
        // since the porthole and Pip have to come after the waves.
        static Node Afloat(float x, float y, float size, params IEnumerable<Node> with) => new Node("page") { With = { Hours(hour => AtSea(hour)), with, Hours(hour => Swell(hour, x, y, size)) } }.Fill();
        // To be listed after a thing that it should half hide, and before one that stands in front
        // of it, as the palm does with the ball in its leaves.
        static Node Plant(string plant, float x, float y, float size) => Hours(hour => Lit(hour, Pic($"scenery/{plant}", x, y, size)));
        static Node Blurred(string plant, float x, float y, float size) => Hours(hour => Near(plant, x, y, size, hour));
        // A piece of lawn to stand things on. It covers what comes before it: by the tent it lies
        // over the lower part of the soft light, and the tent then stands on it.
        static Node Hill(float x, float y, float width, float height) => Hours(hour => Lit(hour, Stretched("round piece/lawn", x, y, width, height)));
        // The field that can be chosen grows with the picture, 480 by 560 at size 1. The barrel is
        // set 100 lower than its middle, so that the head above the rim is inside the field too:
        // for (-430, -60) the barrel is at (-430, -160).
        static Node Hidden(float x, float y, float size, Color barrel) => Spot("spy", x, y, 480 * size, 560 * size,
            InABarrel(x, y - 100 * size, barrel, Disguised(0, Pose.Think, .8f, -110)).Sized(size));

        (string Line, string Answer, string Reply, Node Asked, Node Found)[] riddles =
        [
            ("I spy something beginning with Y.", "yacht", "Ahoy! It's the yacht!",
                At(Place.Island,
                    Rainbow(-150, -30, 440),
                    Findable("yacht", PictureOf("yacht"), -150, 40, 300), Findable("turtle", "🐢", -80, -220, 360), Findable("crab", "🦀", 230, -230, 340), Findable("seagull", "seagull", -640, -170, 460),
                    Friend("pip", 620, Pose.Think, 1.7f, -690), Blurred("palm leaves", 960, -560, 800)),
                Afloat(0, -340, 1600,
                    Friend("bear", 250, Pose.Wave, .95f, -220, wears: "peaked-cap"), Pic(Yacht, 0, -60, 1050))),
            ("I spy something with wings. Bzz!", "bee", "Bzz! The bee has honey.",
                At(Place.Meadow,
                    Plant("oak", 560, 70, 1120),
                    Findable("ball", "⚽", 560, -60, 220), Plant("crown", 460, 30, 230),
                    Spot("bee", -60, -50, 440, 620, AsOne(Pic("beehive", -60, -160, 430), Pic("🐝", -20, 180, 290))),
                    Findable("snail", "🐌", 300, -270, 230),
                    Friend("pip", -590, Pose.SitOnTheGround, 1.5f, -450), Blurred("wildflowers", 860, -400, 700)),
                Close(Place.Meadow,
                    Pic("🍯", 60, -270, 560), Pic("🐝", 900, 120, 720).Moves(90, 110, .1f, .7f),
                    Blurred("wildflowers", -740, -300, 800), Blurred("wildflowers", 860, -360, 800))),
            ("Where are we sleeping tonight?", "tent", "Ha, ha! Our tent is a hat!",
                At(Place.CampSite,
                    Pic("soft light", 560, 190, 900), Hill(260, -230, 1500, 660),
                    LitTent(560, 185, 400), Findable("fire", "campfire", 350, -160, 440), Findable("picnic", "picnic", -40, -210, 400),
                    Friend("pip", -560, Pose.SitOnTheGround, 1.7f, -470), Blurred("bush", -900, -430, 700)),
                Close(Place.CampSite,
                    Friend("🐘", 60, Pose.Sit, 2.1f, -430).Feels(Feeling.Laughs), Pic(Tent, 60, 380, 420).Wobbles(6, .2f),
                    Blurred("fir", -900, -40, 1100))),
            ("It has three legs and one long eye.", "telescope", "Oh! The telescope can see me!",
                At(Place.Hills,
                    Findable("balloon", "hot-air-balloon", -180, 240, 300),
                    Hill(520, -330, 1500, 800), Plant("flowers", 180, -180, 290), Findable("telescope", PictureOf("telescope"), 330, 215, 440), Findable("snail", "🐌", 20, -230, 360), Findable("camera", "📷", 660, -130, 330),
                    Friend("pip", -560, Pose.Think, 1.8f, -760), Blurred("bluebells", -860, -380, 700)),
                Close(Place.Hills,
                    Glass(200, 30, Pic("👁️", 0, 0, 760).Comes(.1f)),
                    Friend("pip", -620, Pose.Ears, 1, -430).Feels(Feeling.Surprised))),
            ("I spy somebody with a hat, and he can see me, too!", "spy", "Hee, hee! I can see you, spy!",
                // Through Pip's binoculars.
                At(Place.Jungle,
                    Spot("spy", 410, 20, 400, 560, Disguised(410, Pose.Think, 1, -270)),
                    Plant("bush", 430, -230, 760),
                    Spot("panda", -380, 0, 400, 560, Friend("panda", -380, Pose.Eyes, 1, -270)), Findable("butterfly", "🦋", -60, 200, 230),
                    TwoRounds(380, 450)),
                Close(Place.Jungle,
                    Disguised(60, Pose.Mouth, 1.75f, -760).Feels(Feeling.Surprised),
                    Blurred("bush", -560, -430, 1000), Blurred("bush", 700, -430, 1000))),
            ("I spy something white on the sea.", "yacht", "Ahoy! The yacht is on a whale!",
                new Node("page")
                {
                    With =
                    {
                        Hours(hour => AtSea(hour)),
                        Findable("yacht", PictureOf("yacht"), 400, 100, 250), Findable("dolphin", "dolphin leaps", 330, -190, 330), Findable("duck", "rubber-duck", 10, -130, 360),
                        Hours(hour => AsOne(Swell(hour, 10, -280, 520), Swell(hour, 330, -325, 420))),
                        Porthole(200, 10, 415),
                        Pic("🛟", 800, -120, 250),
                        Friend("pip", -560, Pose.UseATelescope, 1.4f, -520),
                    },
                }.Fill(),
                Afloat(0, -360, 1700,
                    Pic("whale faces us", 0, -200, 1100), Pic(Yacht, 0, 0, 430).Moves(-30, 132, .1f, .5f).Sounds("fx:splash", .2f))),
            ("It's round. Throw it to me!", "ball", "Look, a seal! It has my ball.",
                At(Place.Beach,
                    Plant("palm", -70, 40, 1060), Findable("ball", "⚽", -70, 285, 322),
                    Findable("umbrella", "⛱️", -650, -110, 440), Findable("crab", "🦀", -280, -230, 400),
                    Friend("pip", 560, Pose.Cheer, 1.7f, -700)),
                Afloat(60, -330, 1500,
                    Pic("seal dances", 60, -110, 860), Pic("⚽", 60, -200, 260).Moves(90, 370, .1f, .4f).Turns(720, .1f, 1.2f))),
            ("I want to see the stars. What do I need?", "telescope", "Look! I'm a star, too!",
                At(Place.ShipDeck,
                    Findable("torch", "🔦", 480, -160, 340), Findable("parrot", "parrot sits", 770, 118, 420),
                    Findable("telescope", PictureOf("telescope"), 60, -70, 540),
                    InABarrel(-560, -230, Color.Red, Friend("pip", 0, Pose.PointUp, 1.2f, -190)).Sized(1.2f)),
                Close(Place.ShipDeck,
                    Glass(0, 20, Pic("⭐", -290, -190, 120), Pic("⭐", 300, -130, 90), AsOne(Friend("pip", 0, Pose.Wave, 1.7f, -560).Feels(Feeling.Laughs)).Turned(180)).Sized(.84f))),
            ("He's hiding, and he's looking at everything.", "spy", "Look! There are two spies!",
                At(Place.Garden,
                    Findable("cat", "cat sleeps", 110, -10, 300),
                    Hidden(-430, -60, 1, Color.Blue), Plant("roses", -680, -270, 620), Findable("watering can", "watering-can", -70, -240, 280),
                    Friend("pip", 560, Pose.Listen, 1.5f, -640), Blurred("roses", 860, -430, 700)),
                At(Place.Garden,
                    InABarrel(-600, -70, Color.Red, Friend("rabbit", 0, Pose.Wave, .8f, -110, wears: "spy's hat").Feels(Feeling.Laughs)).Sized(.6f),
                    InABarrel(230, -300, Color.Blue, Disguised(0, Pose.Cheer, .8f, -110)).Sized(1.6f))),
            ("It's orange, and it has a door.", "tent", "Ha, ha! Who is in our tent?",
                At(Place.Forest,
                    Pic("soft light", -160, -20, 1300), LitTent(-160, -20, 760), Plant("fir", -660, 20, 1060),
                    Plant("fir", 430, -60, 640), Findable("owl", "owl sits", 430, 270, 270), Findable("car", "🚙", 330, -230, 340),
                    Blurred("fir", 930, -60, 1200), Blurred("bluebells", -760, -440, 700)),
                Close(Place.Forest,
                    Pic(Tent, 60, 110, 1800),
                    Friend("fox", 60, Pose.Hold, 1.35f, -560, "🏮", "nightcap").Feels(Feeling.Tired).Comes(.1f),
                    Hours(hour => Dusk(60, -60, hour == Mood.Day ? "#1A124A50" : "#1A124AC0")))),
        ];
        // Question and answer come from the same entry as the two pages, so they can't get out of
        // step. The answer has to be the name of a thing on the entry's first page. The type of
        // the part carries the name of lesson C3_L03, so a change made to it there is felt here
        // too.
        var part = new C3_L03_V8 { problems = [.. riddles.Select(r => Ask(r.Line, r.Answer))] };
        // Here each entry has a reply, so each card gets text and sound, spoken by Pip. Yacht,
        // tent, telescope and spy are each asked for twice, on different pages, and each time with
        // another picture and reply.
        var pages = InABook(part, [.. riddles.Select(r => (r.Asked, r.Found, r.Reply))]);
        // Ten lanterns for ten riddles; with another number of riddles, both tens have to change.
        // They hang 105 apart, from x = -530 to 415. The sine lets the rope sag: the first and the
        // last are at about 469, the two in the middle at about 435, and the half step makes both
        // sides equal. The array is used twice, for the rope and for the lanterns.
        var lanterns = Enumerable.Range(0, 10).Select(i => new Vector2(-530 + i * 105, 475 - MathF.Sin(MathF.PI * (i + .5f) / 10) * 40)).ToArray();
        // The rope runs 40 above the middle of each lantern and is listed before them, and both
        // come after the pages, so they stay in sight whatever is found. Lantern i takes the
        // answer i + 1, so the first one belongs to the first riddle. On the last page the crab
        // comes before its crown, at .2 and .6, which makes the closing sentence a riddle too.
        return WithCounter(
            On(Place.Island, Scene(part,
                WithEachQuestion(pages).Fill(),
                Cord("#8A5A3C", 8, [new(-640, 560), .. lanterns.Select(at => at + new Vector2(0, 40)), new(480, 560)]),
                AsOne(lanterns.Select((at, i) => Named($"lantern {i + 1}", Pic("🏮", at.X, at.Y, 100)).With(answer: i + 1))))),
            part,
            Page(Place.Island, Mood.Night,
            [
                new Hushed(),
                Friend("pip", 420, Pose.Wave, 1.3f, -250).Feels(Feeling.Laughs),
                Grown(Grows.Sandcastle, "fox", 130, -290, 1.6f),
                Pic("crab laughs", -540, -190, 760).Comes(.2f),
                Pic("👑", -540, 150, 310).Comes(.6f),
            ])).Ends("🦀", "I spy somebody with a crown!");
    }
}
