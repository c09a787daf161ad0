/*
 * Builds the scenes of an I-spy lesson: a few properties and the word list describe it as a whole,
 * and V1 to V8 each return the finished node tree of one game. V1 and V4 are talks and go through
 * Told; V5 and V8 are searches whose pages go through InABook; the others wire their parts
 * themselves. Pictures such as the tent, the spy and the yacht are fetched by name, and Paint, a
 * module initializer, registers them before these methods can run. Steps are tied together by
 * names and by positions in lists, so a thing, its answer and its place must change together.
 */
namespace Kestova.Camps;

/// <summary>Something beginning with B looks into the tent.</summary>
public sealed partial class C3_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I spy with my little eye", "🔭");

    /// <summary>
    /// Eight entries, as many as there are V methods, and in the same order: V2 is played on the
    /// beach, V7 at the river and V8 starts on the island. A scene may still use other backdrops,
    /// as V6 does, which paints its cave over the hills.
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
    /// Runs parallel to Places. The third is panda, whom V3 fetches from its scene by that name,
    /// and the seventh is mei, whom V7 fetches, so changing a host here means looking at those
    /// lookups too.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "panda", "owl", "owl", "fox", "mei", "pip"];

    /// <summary>
    /// The first column is the key by which V7 gives the words their replies. The second is a
    /// picture: an emoji, or one of the names that Paint registers. V7 pairs its own arrays with
    /// this order of tent, telescope, yacht and spy, so a word that is added or moved here must be
    /// added or moved there.
    /// </summary>
    static readonly Word[] words =
    [
        new("tent", Tent, "We can sleep in the tent.", "Where can we sleep?"),
        new("telescope", "🔭", "I can see the moon with my telescope.", "Where is the telescope?"),
        new("yacht", Yacht, "The yacht is on the sea.", "Where is the yacht?"),
        new("spy", Spy, "A spy can see everything.", "Who is it? Where is the spy?"),
    ];

    // A talk with a picture of its own for each line, and one more for its end.
    static Node Told(Node end, params IReadOnlyList<(string Who, string Line, Node Page)> lines)
    {
        // Who holds the speaker and a feeling in one string, such as "pip tired", and is handed to
        // Turn as it is. The talks are made in the order of the lines, which the pairing below and
        // the order of the pages rely on.
        var part = new TalkPart { talks = [.. lines.Select(l => Turn((l.Who, l.Line)))] };
        // Only a line whose last character is a question mark gets keepPlaying. "Is it a bird?"
        // gets it; "Is it a bee? Bzz, bzz!" does not, because it ends with an exclamation mark. So
        // rewording the end of a line can change how it plays.
        foreach (var (line, talk) in lines.Zip(part.talks)) talk.keepPlaying = line.Line.EndsWith('?');
        // The pages follow in the order of the talks, and the end comes after them under the name
        // "EndFrame", although callers pass it first. V1 has twelve lines, so thirteen pages go
        // into its scene.
        return Scene(part, [.. lines.Select(l => l.Page), Later("EndFrame", end)]);
    }

    // In the tent and around it. Whoever spies something has the torch, and it writes the letter on the canvas.
    public Node V1()
    {
        static Node Outside(params IEnumerable<Node> with) => Page(new Backdrop(Place.CampSite, Mood.Night), with);
        // The glow is 1.4 times as wide as the tent and comes first, so the tent covers its middle
        // and only a rim of light is left: a tent of 420 gets a glow of 588.
        static Node Shining(float x, float y, float size) => AsOne(Pic("soft light", x, y, size * 1.4f), Pic(Tent, x, y, size));

        // The first page given here is the one seen last, when Fox and Bear are in bed and Pip
        // sleeps on Bear. Where a letter is spied, the beam must end where the letter shines: the
        // one for B ends at (-560, 130), and "shining B" has the same centre. Paint makes such
        // letters for B and S, so spying another one needs a picture there first.
        return Told(
            // Bear is the softest bed.
            FromAbove(
                InBed("fox", -500, Feeling.Asleep, Color.Blue).Turned(4),
                InBed("bear", 150, Feeling.Asleep, Color.Red),
                AsOne(Friend("pip", 150, Pose.Cheer, 1, -440).Feels(Feeling.Asleep)).Turned(-8),
                Pic("pillow", 670, 150, 420),
                Pic("🧸", 670, 90, 400),
                Duvet(670, -70, 360, 320, Color.Green)),
            ("pip tired", "I can't sleep, Fox. Let's play!", FromAbove(
                InBed("fox", -360, Feeling.Asleep, Color.Blue).Turned(4),
                Pic("🧸", 30, 60, 250).Turned(-14),
                InBed("pip", 420, Feeling.Surprised, Color.Green).Turned(-5),
                Pic("🔦", 830, 120, 280))),
            ("fox happy", "OK! I spy with my little eye …", InTheTent(null,
                Friend("pip", 560, Pose.Clap, 1.2f, -420),
                Friend("fox", -200, Pose.Eyes, 2.1f, -760))),
            ("fox proud", "… something beginning with B!", InTheTent(null,
                Beam(new(250, -70), new(-560, 130), 480),
                Pic("shining B", -560, 130, 600).Comes(.2f),
                Friend("pip", -120, Pose.Think, 1.15f, -400).Looks(-8, -3),
                Friend("fox", 400, Pose.Hold, 1.55f, -440, "🔦"))),
            ("pip happy", "Is it a bird?", Outside(
                Shining(-520, -190, 420),
                Friend("fox", -300, Pose.Laugh, .55f, -310),
                Pic("parrot flies", 740, 270, 760).Moves(600, 200, 0, 1.5f),
                Friend("pip", 40, Pose.Fly, 1.45f, -330).FacingRight())),
            ("fox laughs", "No, it isn't a bird.", Outside(
                Shining(-90, -120, 620),
                Friend("pip", -500, Pose.Stand, 1.1f, -390).Feels(Feeling.Sad),
                Pic("parrot sits", -500, 240, 380),
                Friend("fox", 440, Pose.Laugh, 2.1f, -800))),
            ("pip happy", "Is it a bee? Bzz, bzz!", Outside(
                Friend("fox", -560, Pose.Ears, .9f, -360).Feels(Feeling.Scared),
                Friend("pip", -130, Pose.Dance, 1.25f, -410),
                Pic("🐝", 1100, 200, 760).Moves(560, 110, .1f, 1.2f))),
            ("fox surprised", "No! It's big, and it's brown. And it's coming here!", InTheTent(
                AsOne(Pic("🌕", 0, 10, 620), Pic("shadow of somebody", 0, -60, 300).Grows(1.3f, 0, 3)),
                Friend("pip", 610, Pose.Think, 1.15f, -400),
                Friend("fox", -600, Pose.Point, 1.7f, -560))),
            ("pip scared", "Oh! I can see it!", InTheTent(
                Canvas,
                Dyed(Pic("shadow of somebody", 0, 30, 800), "#FFFFFFC8").Grows(1.12f, 0, 2),
                Friend("fox", 610, Pose.Ears, .95f, -380).Feels(Feeling.Scared).Trembles(),
                Friend("pip", -620, Pose.Eyes, .95f, -380).Trembles())),
            ("pip happy", "It's a bear!", InTheTent(null,
                Friend("bear", 0, Pose.Wave, 2.2f, -830).Feels(Feeling.Happy),
                Friend("fox", 680, Pose.Cheer, 1.05f, -400).Feels(Feeling.Happy),
                Friend("pip", -680, Pose.Jump, 1.05f, -400))),
            ("bear tired", "Good evening! I can't sleep. Can I play, too?", Outside(
                Shining(-430, -60, 780),
                Friend("fox", -530, Pose.Clap, .75f, -330),
                Friend("pip", -290, Pose.Wave, .7f, -340),
                Friend("bear", 430, Pose.Hold, 1.4f, -520, "🧸", "nightcap"))),
            ("bear happy", "I spy with my little eye something beginning with S!", Outside(
                Shining(-420, 30, 1150),
                Beam(new(520, -60), new(-440, 30), 460),
                Pic("shining S", -440, 30, 560).Comes(.2f),
                Friend("bear", 700, Pose.Hold, 1.2f, -400, "🔦", "nightcap"),
                Pic("🥪", 210, -190, 470))),
            ("fox surprised", "Oh no! My sandwich!", Outside(
                Shining(560, -130, 560),
                Friend("fox", 420, Pose.Head, 1.1f, -390),
                Friend("pip", 760, Pose.Laugh, .9f, -390),
                Friend("bear", -330, Pose.Eat, 1.5f, -580, "🥪", "nightcap").Feels(Feeling.Yummy))));
    }

    // While the sun goes down, each page shows from near what they speak of. Then all of it stands on the beach, and every thing has a surprise.
    public Node V2()
    {
        // The beach is given to Later, so the pages made with it wait until the part calls for
        // them. Called with an hour alone it gives an empty beach, which is what the questions are
        // asked on.
        static Node Beach(Mood hour, params IEnumerable<Node> with) => Later(Page(new Backdrop(Place.Beach, hour), with));

        var part = new C3_L19_V2 { hasIntro = true, clipRight = Spoken("I can see it, too!") };
        // Seven lines for the seven pages in told, matched by position. The yacht is the fourth
        // line and the fourth page, and the sun is going down from the fifth on, when the spy
        // turns up. A line that is added needs a page at the same place.
        Tell(part,
        [
            "Hello! We are at the sea. Look around!",
            "This is our tent. It's small, but it's nice.",
            "That's my telescope. I can see far away with it.",
            "Look at the sea! I can see a yacht.",
            "And who is that? It's a spy!",
            "I can see a ball in the sand.",
            "Now close your eyes … and open them! Can you find it?",
        ]);
        // The first four pages lie in daylight and the last three in the evening, so the talk ends
        // at the hour in which the first question is asked. On the last page both friends have
        // their eyes shut, and it leaves by itself after 1.2, which opens the view for the search.
        part.told =
        [
            Beach(Mood.Day,
                Pic("dolphin leaps", 430, 110, 620).Bobs(0, 120, .3f, .5f),
                Friend("fox", 60, Pose.Cheer, .75f, -250),
                Friend("pip", -500, Pose.Wave, 2.1f, -760).FacingRight()),
            Beach(Mood.Day,
                Pic(Tent, -170, 40, 1150),
                Friend("fox", -170, Pose.SitOnTheGround, 1, -330).Feels(Feeling.Proud),
                Friend("pip", 600, Pose.Clap, 1.35f, -440)),
            Beach(Mood.Day,
                Pic("🔭", 140, -110, 860).Mirrored(),
                Pic("parrot sits", 380, 330, 330),
                Friend("fox", -560, Pose.Point, 1.6f, -620).FacingRight()),
            Later(AtSea(Mood.Day,
                Pic(Yacht, 240, 60, 1100).Bobs(0, 30, .2f, .8f),
                Swell(Mood.Day, 240, -250, 1500),
                Friend("pip", -620, Pose.Point, 1.5f, -620).FacingRight())),
            Beach(Mood.Evening,
                Friend("fox", -690, Pose.Ears, .95f, -390).Feels(Feeling.Scared).Trembles(),
                Friend("pip", -400, Pose.Head, .9f, -390).Feels(Feeling.Scared).Trembles(),
                Disguised(380, Pose.Hold, 1.55f, -640).Gets("🔍", .1f),
                Pic("scenery/bush", 420, -500, 900)),
            Beach(Mood.Evening,
                Pic("crab laughs", 160, 212, 330).Bobs(0, 60, .5f),
                Pic("⚽", 160, -110, 580),
                Friend("fox", -480, Pose.Kneel, 1.35f, -430).Feels(Feeling.Surprised).FacingRight()),
            Beach(Mood.Evening,
                Friend("fox", -370, Pose.Eyes, 1.8f, -680).Feels(Feeling.Asleep),
                Friend("pip", 420, Pose.Eyes, 1.6f, -620).Feels(Feeling.Asleep)).Leaves(1.2f),
        ];
        // A thing's position here is its number for the rest of the method: tent 0, telescope 1,
        // yacht 2, spy 3, ball 4. The spy is put together by hand from a clear shape of 360 by
        // 560, a right mark and a wrong sign, because he is a dressed and posed friend and not a
        // single picture.
        part.itemsList =
        [
            Findable("tent", Tent, -600, -90, 560),
            Findable("telescope", "🔭", -150, -190, 400),
            Findable("yacht", Yacht, 250, 40, 400),
            Group("spy", 730, -110, 360, 560,
                new Shape { Color = Color.Clear }, RightMark(360, 560),
                Disguised(0, Pose.Hold, .9f, -270).Gets("🔍", .1f),
                WrongSign(270)),
            Findable("ball", "⚽", 330, -290, 200),
        ];
        // Each thing reports its own index to ClickItem, and the answers below are the same
        // numbers written as text. Moving a thing in the list therefore changes what it answers
        // to.
        foreach (var (i, thing) in part.itemsList.Index()) Later(thing).Calls(part.ClickItem, i);
        // The answers are indices into itemsList: "2" is the yacht, "4" the ball, "0" the tent,
        // "3" the spy and "1" the telescope. The questions stand in the order of play, which is
        // not the order of the list.
        part.problems =
        [
            Ask("I spy something on the sea.", "2"),
            Ask("I spy something round, beginning with B.", "4"),
            Ask("I spy something orange. We can sleep in it!", "0"),
            Ask("I spy somebody with a hat.", "3"),
            Ask("With this I can see the moon. What is it?", "1"),
        ];
        // Ordered like itemsList and not like the questions: the turtles in the tent are number 0,
        // the moon at the telescope 1, the yacht 2, the spy 3 and the ball 4. The answer of a
        // question thus leads to its surprise.
        part.found =
        [
            Later(Page(new Backdrop(Place.Island, Mood.Evening),
            [
                Pic(Tent, 260, 60, 1050),
                .. Enumerable.Range(0, 3).Select(i => Pic("turtle laughs", 240 - i * 270, -220 - i * 35, 220 + i * 60).Comes(.1f + i * .3f)),
                Friend("fox", -620, Pose.Head, 1.2f, -460).Feels(Feeling.Surprised),
            ])),
            Beach(Mood.Night,
                Pic("🌝", 440, 200, 560).Moves(330, 200, .1f, .8f),
                Pic("🔭", -70, -130, 760).Mirrored(),
                Friend("pip", -620, Pose.Cheer, 1.3f, -460)),
            Later(AtSea(Mood.Evening,
                Scenic.Cord("#FFF3D6", 10, new(60, -60), new(-430, 20)),
                Scenic.Oval(-560, -315, 480, 70, "#FFC93C", "#F08A24"),
                Friend("panda", -560, Pose.Cheer, 1.1f, -320).Feels(Feeling.Laughs),
                Swell(Mood.Evening, -560, -365, 700),
                Pic(Yacht, 400, 60, 840),
                Swell(Mood.Evening, 400, -180, 1100))),
            Beach(Mood.Night,
                Disguised(100, Pose.Head, .95f, -450).Feels(Feeling.Surprised),
                Pic("🎩", 100, 290, 230).Comes(.1f),
                Pic("👑", 100, 430, 170).Comes(.4f),
                Friend("pip", -600, Pose.Laugh, 1.2f, -440)),
            Beach(Mood.Evening,
                Friend("pip", 120, Pose.Dance, .9f, 70).Feels(Feeling.Laughs),
                Pic("⚽", 120, -130, 560).Turns(30, .1f, .4f).Turns(-30, .6f, .6f).Turns(0, 1.3f, .4f),
                Friend("fox", -560, Pose.Clap, 1.3f, -460)),
        ];
        // One empty beach for each question, in the order of the questions. The hours agree with
        // those of the surprises: yacht, ball and tent are found in the evening, spy and telescope
        // at night. If the questions change places, these hours must follow, or the light would
        // jump back from night to evening.
        part.asked = [.. new[] { Mood.Evening, Mood.Evening, Mood.Evening, Mood.Night, Mood.Night }.Select(hour => Beach(hour))];
        // The first page of the tale is the intro panel, and the main panel below takes the tale
        // from its second page on. One node cannot hang in both.
        part.introPanel = part.told[0];
        // Later children lie over earlier ones: the empty beaches are at the bottom, the things to
        // find stand on them, and the pages of the tale and the surprises cover both while they
        // are shown.
        part.mainPanel = Later(AsOne([.. part.asked, .. part.itemsList, .. part.told[1..], .. part.found]).Fill());
        return On(Place.Beach, Scene(part, part.introPanel, part.mainPanel)).In(Mood.Evening);
    }

    // The letter is written on the sail, above the waves that are painted there. Then what begins with it comes sailing, from the evening into the morning.
    public Node V3()
    {
        // Three letters to trace, y, y and Y, and each has its page further down at the same
        // position: the yacht, the yes and the yellow duck. The sail is laid underneath as the
        // surface to write on.
        var scene = Tracing(
            ("y", new("yacht", Yacht, "y, y, yacht!", "")),
            ("y", new("yes", "👍", "y, y, yes!", "")),
            ("Y", new("yellow", "rubber-duck", "y, y, yellow!", "")))
            .Lying(Sail().Sized(.88f))
            .With(Friend("fox", 640, Pose.Climb, 1, -190).Feels(Feeling.Happy));
        var panda = scene["panda"].Sized(1.25f);
        panda.Position = new(-745, -470);
        // Panda is already in the scene, so his actor is changed in place instead of adding a
        // second friend. The scene must hold a node of that name with an Actor on it; without one
        // this line fails.
        var actor = panda.Get<Actor>()!;
        (actor.Pose, actor.Wears) = (Pose.PlayTheGuitar, "peaked-cap");
        // In the order of the letters traced, and each flag repeats the letter just written: "y",
        // "y", then the capital "Y". The hour moves on from evening at sea to a day on deck.
        Node[] pages =
        [
            AtSea(Mood.Evening,
                Friend("fox", 470, Pose.Wave, 1, -150, wears: "peaked-cap").Feels(Feeling.Happy),
                Pic(Yacht, 200, -50, 1100),
                Swell(Mood.Evening, 200, -350, 1600),
                OnAFlag("y", -600, 100)),
            Page(Place.ShipDeck,
                Friend("fox", -60, Pose.Jump, 1.2f, -440).Feels(Feeling.Laughs),
                Pic("🍦", 560, 0, 920).Wobbles(4, .2f),
                OnAFlag("y", -600, 100)),
            AtSea(Mood.Day,
                Friend("fox", 90, Pose.Cheer, 1, -200).Feels(Feeling.Laughs),
                Pic("rubber-duck", 220, -90, 860),
                Swell(Mood.Day, 220, -360, 1500),
                OnAFlag("Y", -600, 100)),
        ];
        // Turning the pages belongs to the reward. Later is relied on to hand back the node it is
        // given: the same array is changed below and hung into the scene at the end, and a page
        // must be the same node in all three places.
        scene["reward"].Add(new TurnsThePage { Pages = [.. pages.Select(Later)] });
        // The last letter is written in the morning.
        var morning = Later(Page(Place.ShipDeck));
        scene.Lying(morning);
        // The daylight deck is tied to the second page, index 1. It comes up along with that page,
        // so the background has already changed when the third letter is to be traced.
        pages[1].Add(new ComesAlive { Does = morning });
        // Index 0 puts the painted waves, the yacht and the duck below whatever else the paper
        // holds, so that they cannot cover the letter. Without it they would be the last child and
        // lie on top.
        scene["paper"].Sized(.86f).Add(AsOne(
            Scenic.Stretched("scenery/swell", 0, -300, 900, 170),
            Pic(Yacht, 290, -215, 210),
            Pic("rubber-duck", -310, -225, 150))).Index = 0;
        // The pages go in last and so lie over the sail and the paper. The scene starts in the
        // evening, and the morning laid below waits for its page.
        return scene.With(pages).In(Mood.Evening);
    }

    // On the roof. Mouse sits where the stars come in, and Owl sees her as large as the moon.
    public Node V4()
    {
        static Node Grey(float x, float y, float size) => Ball(x, y, size, "#D6D9E8", "#9A9FC0");
        // A pink ball of 180 on a grey one of 300 with the same centre, which leaves a grey rim of
        // 60. At y 180 an ear reaches from 30 to 330, while the top of the head, a ball of 560 at
        // y -60, is at 220, so the ears stand out above it.
        static Node Ear(float x) => AsOne(Grey(x, 180, 300), Ball(x, 180, 180, "#FFC2D2", "#F593B0"));

        // The joke needs the same grey ball of 560 on two pages: alone it passes for the moon, and
        // with ears it is Mouse. The zoom rises from 1 to 1.3 to 1.7, so the round picture of 960
        // grows to 1248 and then 1632, and its centre moves nearer to the middle, from (-130, 60)
        // to about (-76, 35).
        return Told(
            OnTheRoof(
                Pic("🌕", 60, 150, 760),
                Pic("🔭", -160, -150, 560),
                Friend("mouse", -240, Pose.Cheer, .9f, 60),
                Friend("owl", 330, Pose.Cheer, 1.2f, -390)),
            ("owl proud", "Look at my new telescope, Mouse!", OnTheRoof(
                Pic("🌕", -640, 330, 260),
                Pic("🔭", -150, -40, 960),
                Friend("mouse", -700, Pose.Clap, .85f, -380),
                Friend("owl", 600, Pose.Point, 1.7f, -560))),
            ("owl happy", "I can see the moon. It's round and … grey?",
                InTheTelescope(1, Pic("⭐", -300, 230, 90), Pic("⭐", 310, 90, 70), Grey(0, -30, 560))
                    .With(Friend("owl", 660, Pose.UseATelescope, 1.35f, -440).Feels(Feeling.Happy))),
            ("owl surprised", "The moon has two ears!",
                InTheTelescope(1.3f, Ear(-230), Ear(230), Grey(0, -60, 560))
                    .With(Friend("owl", 690, Pose.UseATelescope, 1.6f, -640).Feels(Feeling.Surprised))),
            ("owl surprised", "And a pink nose! Where are you, Mouse?",
                InTheTelescope(1.7f, Friend("mouse", 0, Pose.Wave, 1.9f, -470).Feels(Feeling.Happy))),
            ("mouse happy", "I'm here! I'm in your telescope!", OnTheRoof(
                Friend("owl", 690, Pose.Head, .95f, -370).Feels(Feeling.Surprised),
                Friend("mouse", -430, Pose.Wave, 1.5f, -60),
                Pic("🔭", -110, -260, 1250))),
            ("owl laughs", "Ha, ha! Hello, little moon!", OnTheRoof(
                Pic("🌕", -180, 150, 800),
                Friend("mouse", -180, Pose.SitOnTheGround, 1.1f, -30).Feels(Feeling.Proud),
                Pic("🔭", -60, -230, 560),
                Friend("owl", 560, Pose.Laugh, 1.5f, -480))));
    }

    // Questions as pages of a book: the things to find are on the first page of each, and the second one shows what was found from near.
    static Node[] InABook(CardQuizPart part, params IReadOnlyList<(Node Asked, Node Found, string? Reply)> pages)
    {
        // A thing to find is known by its child named "right", and only the direct children of the
        // first page are looked at: one that is wrapped in AsOne would not be seen. All things on
        // a page share that page's second picture and its reply, the wrong ones as well. The array
        // is made at once because it is walked three times below.
        var spots = pages.SelectMany(p => p.Asked.Children.Where(c => c.Child("right") is not null).Select(Spot => (Spot, p.Found, p.Reply))).ToArray();
        part.cardTransList = [.. spots.Select(s => s.Spot)];
        // Cards and cardTransList run parallel, one entry for each spot. The identifier is the
        // spot's name, which the questions give as their answer, and names may come back on other
        // pages, as the moon does in V5. A reply of null leaves text and sound null; V5 has no
        // replies, V8 has one for each riddle.
        part.cards = [.. spots.Select(s => new Card { _identifier = s.Spot.Name, _rightdescription = s.Reply, _rightaudio = s.Reply is { } reply ? Spoken(reply, "pip") : null })];
        // The second page hangs on the right mark, so it comes up when the mark does, and a thing
        // that is not the answer keeps its link without using it.
        foreach (var (spot, found, _) in spots) spot["right"].Add(new ComesAlive { Does = found });
        // One node for each pair, not for each spot, so that pages and questions can be counted
        // alike. The second page comes after the first and covers it as soon as it wakes.
        return [.. pages.Select(p => AsOne(p.Asked, Later(p.Found)).Fill())];
    }

    // Owl goes through the snow from the morning into the night. In everything that is found there is somebody, or something.
    public Node V5()
    {
        // Snow is a flag joined to the hour, so one backdrop gets both: Mood.Snow | Mood.Night is
        // a night with snow.
        static Node Snow(Place place, Mood hour, params IEnumerable<Node> with) => Page(new Backdrop(place, Mood.Snow | hour), with);
        static Node Owl(float x, Pose pose, float size, float y) => Friend("owl", x, pose, size, y).Wears(Clothes.Scarf);
        static Node Bear(float x, Pose pose, float size, float y) => Friend("bear", x, pose, size, y).Wears(Clothes.Scarf);

        // The handle is drawn first and starts at (90, -95), about 131 from the centre. The rim's
        // radius is 138, so the rim covers that end and no gap shows. The pane of 236 leaves a rim
        // 20 wide. What is seen lies on the pane in unscaled measures, because the size is applied
        // to the whole glass at the end.
        static Node MagnifyingGlass(float x, float y, float size, params IEnumerable<Node> seen) => Group("glass", x, y, 0, 0,
        [
            Scenic.Cord("#8A5A3C", 30, new(90, -95), new(190, -195)),
            Scenic.Oval(0, 0, 276, 276, "#FFC93C", "#EBA92C"),
            Scenic.Oval(0, 0, 236, 236, "#FFFFFF", "#E8F4FF"),
            .. seen,
        ]).Sized(size);
        static Node Letter(string letter, float x, float y, float size) => MagnifyingGlass(x, y, size, Text(letter, 230, 0, 8, 400, 400, Color.Orange, weight: 800));

        // Owl and the letter are wrapped together and carry no right mark, so InABook does not
        // take them for something to find. The sides change from page to page, left for T, right
        // for H and so on, and the things to find keep to the free side.
        static Node OnTheLeft(string letter) => AsOne(Owl(-730, Pose.PointUp, 1.3f, -510), Letter(letter, -740, 255, 1));
        static Node OnTheRight(string letter) => AsOne(Owl(680, Pose.PointUp, 1.3f, -510).FacingRight(), Letter(letter, 600, 255, 1));
        // The field for the finger is 300 by 270 and lies round the hat at height 170. The snowman
        // is drawn along with it but reaches far beyond that field, so what counts as found is the
        // hat and not his body.
        static Node WithAHat(float x) => Spot("hat", x, 170, 300, 270, AsOne(Snowman(x), Pic("🎩", x, 170, 290)));

        // The clips are made from the very texts they belong to, so changing a text changes what
        // is spoken. The first one stops in the middle of a sentence, which the first question
        // goes on with.
        var part = new C3_L19_V5 { firstText = "I spy with my little eye …", lastText = "What is it?", framesOnce = true };
        (part.firstClip, part.lastClip) = (Spoken(part.firstText), Spoken(part.lastText));
        // Six pages in the order of the names in problems: tent, hat, fish, bear, moon, apple. Of
        // the things to find on a page just one begins with its letter: for H there are a hat and
        // a tent, for F a fish and an apple. Anything new on a page must not break that. The first
        // three pages lie in daylight, the last three in the night.
        part.itemsList = InABook(part,
            // Without trees, which begin with T, too.
            (Snow(Place.Meadow, Mood.Day,
                Spot("tent", Tent, 210, -10, 900, tent => tent),
                Findable("moon", "🌕", 660, 290, 470), Pic("scenery/bush snow", 740, -215, 400), Pic("scenery/bush snow", -330, -250, 330),
                OnTheLeft("T")),
            Snow(Place.Mountains, Mood.Day,
                Pic(Tent, 60, 130, 1500), Friend("panda", 60, Pose.Wave, 1.45f, -550).Wears(Clothes.Scarf).Comes(.1f)), null),
            (Snow(Place.Snow, Mood.Day,
                WithAHat(-80), Findable("tent", Tent, -600, -90, 480),
                OnTheRight("H")),
            Snow(Place.Snow, Mood.Day,
                Snowman(160).Sized(1.25f).At(160, -330), Friend("rabbit", 160, Pose.Cheer, .88f, -140, wears: "top hat").Feels(Feeling.Laughs),
                Owl(-560, Pose.Clap, 1.25f, -450)), null),
            (Snow(Place.River, Mood.Day,
                Findable("fish", "🐠", 60, -10, 400), Swell(Mood.Day, 60, -200, 560), Pic("🛷", 560, -240, 400), Findable("apple", "🍎", 560, -130, 260),
                OnTheLeft("F")),
            Snow(Place.River, Mood.Day,
                Pic("scenery/pond snow", 120, -300, 1500), Pic("seal laughs", 120, -110, 680).Sounds("fx:splash", .1f), Swell(Mood.Day, 120, -340, 800),
                Pic("🐠", 120, -100, 330).Moves(120, 330, .1f, .4f).Turns(-360, .1f, .5f),
                Owl(-620, Pose.Laugh, 1.15f, -450)), null),
            (Snow(Place.Forest, Mood.Night,
                Spot("bear", -60, -80, 420, 560, Bear(-60, Pose.Think, 1, -370)), LitTent(-560, -50, 620),
                OnTheRight("B")),
            Snow(Place.Forest, Mood.Night,
                Pic("scenery/pond snow", 0, -330, 1700), Bear(60, Pose.Skate, 1.4f, -350).Feels(Feeling.Laughs)), null),
            (Snow(Place.Park, Mood.Night,
                Findable("moon", "🌕", 170, 210, 520), Lit(Mood.Night, Pic("scenery/linden snow", 640, -10, 980)), Findable("apple", "🍎", 600, 110, 250),
                OnTheLeft("M")),
            Snow(Place.Park, Mood.Night,
                Pic("🌝", 220, 60, 860).Grows(1.1f, .1f, .6f), Owl(-560, Pose.Cheer, 1.3f, -460)), null),
            (Snow(Place.Garden, Mood.Night,
                Findable("apple", "🍎", -60, -210, 400), WithAHat(-600),
                OnTheRight("A")),
            Snow(Place.Garden, Mood.Night,
                Pic("🐛", 240, 0, 480).Moves(330, 290, .1f, .5f), Pic("🍎", 160, -100, 700),
                Owl(-590, Pose.Head, 1.25f, -450).Feels(Feeling.Surprised)), null));
        // The search begins with the first page alone; the others are hidden until their question
        // is asked.
        foreach (var item in part.itemsList[1..]) item.Hide();
        part.problems = [.. new[] { "tent", "hat", "fish", "bear", "moon", "apple" }.Select((name, i) =>
        {
            var letter = name[..1].ToUpperInvariant();
            var question = Ask($"{(i == 0 ? "…" : "I spy")} something beginning with {letter}.", name, $"No. Listen! It begins with {letter}.");
            (question._extraQuestion, question._extraAudio) = ($"I can see it! It's the {name}.", Spoken($"I can see it! It's the {name}."));
            return question;
        })];
        // Two pages before the search: Owl's eye, large behind the glass, and then the letter T,
        // which is the letter of the first question. If another page comes first, the letter here
        // must change with it. The eye's yellow oval of 216 fits into the pane of 236.
        part.opening =
        [
            Later(Snow(Place.Mountains, Mood.Day,
                Owl(-60, Pose.Stand, 2.1f, -860),
                MagnifyingGlass(60, -55, 1.15f, Scenic.Oval(0, 0, 216, 216, "#FFD54A", "#F5A623"), Scenic.Oval(0, 0, 116, 116, "#2B1B14"), Scenic.Oval(24, 26, 32, 32, "#FFFFFF")))),
            Later(Snow(Place.Mountains, Mood.Day,
                Owl(-480, Pose.Point, 1.4f, -500).FacingRight(),
                Letter("T", 300, 90, 2.3f))),
        ];
        // The opening comes after the pages of the search and so lies over them until it is done.
        return On(Place.Mountains, Scene(part, [.. part.itemsList, .. part.opening])).In(Mood.Snow);
    }

    // Nothing in this cave is what it seems: whatever is found gets up.
    public Node V6()
    {
        // The five names tie everything together: the words, their places, what they do in the
        // light and the pages in near. A sixth thing needs an entry in each. The owl's group has
        // its origin at her feet, at -132, and her picture is lifted by 132 to make up for it. So
        // the turn of 180 goes round the feet, and she ends up hanging head down from the roof.
        var scene = SearchWithTorch(
            [
                new("telescope", "🔭", "Here is my telescope!", "It's dark. My telescope! Where is it?"),
                new("sandwich", "🥪", "Yum! My sandwich!", "I'm hungry! Where is my sandwich?"),
                new("tent", Tent, "There is our tent. Good night!", "I'm tired. Where is our tent?"),
                new("owl", "owl sits", "Hoo, hoo! Hello, Owl!", "Hoo, hoo! Who is that?"),
                new("spy", "somebody in the dark", "Hee, hee! I can see you, spy!", "Somebody is there with a hat and a coat! Find the spy."),
            ],
            Place.Hills)
            .Placed(
                ("tent", -600, -60, 740),
                ("telescope", 400, -190, 420),
                ("sandwich", -150, -265, 260),
                ("owl", 70, -50, 300),
                ("spy", 790, -20, 660))
            .Lying(Cave())
            .With(Scenic.Stretched("scenery/crystals", 0, -330, 2500, 480))
            .InTheLight(
                ("telescope", AsOne(
                    Pic("🔭", 0, 0, 308).Turns(-12, .1f, .2f).Turns(10, .4f, .2f).Turns(0, .7f, .2f),
                    Pic("frog laughs", -75, 130, 200).Comes(.5f).Bobs(-75, 170, .9f))),
                ("sandwich", AsOne(
                    Friend("mouse", 0, Pose.Cheer, .85f, -120).Does(Pose.Dance, 1.2f),
                    Pic("🥪", 0, 0, 308).Moves(0, 235, .1f, .4f))),
                ("tent", AsOne(
                    Friend("bear", 0, Pose.Walk, .3f, -118),
                    Pic(Tent, 0, 0, 308).Moves(0, 40, .1f, .3f).Turns(-4, .5f, .3f).Turns(4, .9f, .3f).Turns(-4, 1.3f, .3f).Turns(0, 1.7f, .3f))),
                ("owl", Group("feet", 0, -132, 0, 0, Pic("owl laughs", 0, 132, 308)).Moves(0, 330, .1f, .5f).Turns(180, .1f, .5f).Turns(165, .7f, .3f).Turns(195, 1.1f, .3f).Turns(180, 1.5f, .3f)),
                ("spy", Disguised(0, Pose.Jump, .44f, -151).Feels(Feeling.Surprised).Does(Pose.Clap, 1).Feels(Feeling.Laughs, 1)));
        // Whoever is found is seen before the cave's wide mouth, and each time the stones have another colour.
        static Node Near(Color light, params IEnumerable<Node> with) => Later(Page(new Backdrop(Place.Hills, Mood.Night),
        [
            new UntilTheNext(),
            Scenic.Box(0, 50, 1100, 800, 0, "#4A6FE0", "#C4E8FF"),
            .. SideBySide(2, 760).Select(x => Pic("⭐", x, 80, 80)),
            Dyed(Scenic.Stretched("scenery/cave", 0, 0, 3070, 1730), light),
            Scenic.Stretched("scenery/crystals", 0, -270, 2100, 480),
            .. with,
        ]));
        // Looked up below by the name of each thing in the dark, so a name without an entry would
        // throw there. The pages repeat from near what the light has just shown: the frog behind
        // the telescope, Mouse under the sandwich, the bear in the tent.
        Dictionary<string, Node> near = new()
        {
            ["telescope"] = Near("#8CB8FF", Pic("🔭", 0, -80, 900), Pic("frog laughs", -220, 290, 420).Bobs(0, 60, .5f)),
            ["sandwich"] = Near("#FF9CCB", Friend("mouse", 0, Pose.Dance, 1.6f, -390).Feels(Feeling.Laughs), Pic("🥪", 0, 335, 440)),
            ["tent"] = Near("#8FE0C8", Friend("bear", 0, Pose.Walk, .9f, -390), Pic(Tent, 0, 90, 940).Wobbles(5, .2f)),
            ["owl"] = Near("#B08CFF",
                AsOne(SideBySide(2, 1240).Select(x => Pic("🦇", x, 250, 400).Turned(180))),
                AsOne(Pic("owl laughs", 0, 20, 980).Turned(180)).Wobbles(4, .2f)),
            ["spy"] = Near("#FFC07A", Disguised(0, Pose.Clap, 1.3f, -470).Feels(Feeling.Laughs)),
        };
        foreach (var dark in scene.AllBelow<InTheDark>().Select(d => d.Node))
        {
            // The picture that waits is the first child of the dark node, and it must be taken
            // hold of before anything is moved. For the tent and the spy it is then lifted out of
            // the dark node and put at that node's index in the thing itself, so that it keeps its
            // place among its neighbours but is no longer darkened.
            var (thing, waits) = (dark.Parent!, dark.Children[0]);
            // The lamp in the tent and somebody's eyes shine by themselves.
            if (thing.Name is "tent" or "spy") thing.Add(waits, dark.Index);
            // The light goes into the waiting picture and not into the thing, so it goes away
            // together with that picture when the tent is found.
            if (thing.Name == "tent") waits.Add(LightInTheTent());
            // Being found sets off both halves: the picture that waited is given as Waits, and the
            // page seen from near as Does. The thing must have a child named "found".
            thing["found"].Add(new ComesAlive { Waits = waits, Does = near[thing.Name] });
        }
        return scene.With(near.Values);
    }

    // Each line of the tale lacks its last word. Who finds it sees how the tale goes on.
    public Node V7()
    {
        // One line for each word, without its end and in the order tent, telescope, yacht, spy.
        // The missing word is put in further down from the question's answer.
        string[] tale = ["Good morning! Pip is still in the", "Mouse wants to see far. She has a", "Who comes on the river? Fox has a", "Psst! Somebody comes on tiptoe. It's a"];
        var said = words.Saying(
            ("tent", "Good morning, Pip! Come out of the tent."),
            ("telescope", "Mouse can see you with her telescope."),
            ("yacht", "Ahoy! Fox is on his yacht."),
            ("spy", "It's a spy. Who is under the hat?"));
        // Joined with the words by position, so the order is that of words. The unmasking hangs on
        // one moment, 1.6: the spy leaves, Panda appears in the same coat and moustache, and a
        // loose hat appears and flies off. These times must be changed together, or both would be
        // seen at once or nobody at all.
        Node[] come =
        [
            Group("tent", -290, -130, 560, 420, Pic(Tent, -40, 40, 600), Friend("pip", 170, Pose.Wave, .8f, -265)),
            Group("telescope", 190, -240, 360, 360, Friend("mouse", -65, Pose.Cheer, .7f, 80), Pic("🔭", 0, 0, 430)),
            Group("yacht", 480, -130, 300, 260, Friend("fox", 75, Pose.Wave, .34f, -20), Pic(Yacht, 0, 0, 320)),
            Group("spy", 820, -180, 340, 640,
                Disguised(0, Pose.Eyes, .95f, -370).Leaves(1.6f),
                Friend("panda", 0, Pose.Wave, 1, -390).Feels(Feeling.Laughs).Wears(Clothes.Coat).WithMoustache("#5B3A29").Appears(1.6f),
                Hat(0, 150).Sized(.8f).Appears(1.6f).Moves(-60, 300, 1.6f, .4f).Turns(16, 1.6f, .4f),
                Pic("scenery/bush", 20, -250, 640)),
        ];
        var scene = ReadTheCard([.. said.Zip(come)],
            Pic("🦆", -100, -165, 200), Pic("🦆", 40, -200, 120), Pic("scenery/flowers", -330, -280, 360), Pic("scenery/bluebells", 250, -270, 340), Trunk(), Pic("scenery/bush", 810, -430, 640));
        scene["ropes"].Add(Branch());
        scene["mei"].Sized(1.35f).Position = new(-740, -530);
        // For a moment one sees from near what the word has called, below the words in their order.
        Node[] near =
        [
            Page(Place.River, Disguised(-470, Pose.Eyes, 1.2f, -520), Pic("scenery/bush", -470, -480, 900)),
            Page(Place.River, Pic("🔭", 60, -190, 680), Friend("mouse", 590, Pose.Wave, 1.4f, -470).Feels(Feeling.Laughs)),
            Page(Place.River, Pic(Tent, -430, 30, 1050), Friend("pip", -430, Pose.Cheer, 1, -400, wears: "nightcap").Feels(Feeling.Tired)),
            Page(Place.River,
                Scenic.Stretched("scenery/sea", 0, -340, 1920, 420),
                Friend("fox", -60, Pose.Wave, .7f, -250).Feels(Feeling.Happy), Pic(Yacht, -260, -120, 940), Swell(Mood.Day, -260, -380, 1400),
                Pic("scenery/reeds", 790, -400, 380)),
        ];
        // This array follows the numbers of the cards, spy, telescope, tent, yacht, and not the
        // order of the tale: the first page goes to "card 1", the fourth to "card 4".
        foreach (var (i, page) in near.Index())
        {
            var word = scene[$"card {i + 1}"];
            // A page is added at the end and then moved to the index of the first card, which puts
            // it below the cards, so the words stay readable on it. That index is read anew each
            // time because every page put in pushes the cards up by one. The page goes again after
            // 2.6.
            scene.Add(Later(page).Leaves(2.6f)).Index = scene["card 1"].Index;
            word["right"].Add(new ComesAlive { Does = page });
        }
        // The text shows a gap where the sound has the word: "Good morning! Pip is still in the …"
        // is spoken as "Good morning! Pip is still in the tent." The pairing is by position, so
        // the questions must come in the order of the tale.
        foreach (var (question, line) in scene.Get<QuizPart>()!.problems.Zip(tale))
            (question._questionText, question._questionAudio) = ($"{line} …", Spoken($"{line} {question._answer}."));
        return scene;
    }

    // Each riddle is played somewhere else, while the day goes by. What is found does something grand, and each time a lantern comes onto the rope.
    public Node V8()
    {
        // The function is called three times, for day, evening and night, so each hour gets nodes
        // of its own; one node could not hang in three places. The three wait under one node, and
        // TimePasses sees to the change.
        static Node Hours(Func<Mood, Node> at) => new Node("hours") { With = { new TimePasses(), new[] { Mood.Day, Mood.Evening, Mood.Night }.Select(hour => Later(at(hour))) } }.Fill();
        // Tent and fire are taken out of the backdrop, since riddles bring their own to be found,
        // and a second tent would look like an answer. The pieces are put in as direct children,
        // where InABook looks for them. They are not dyed by the hour unless they come from Plant,
        // Hill or another call of Hours.
        static Node At(Place place, params IEnumerable<Node> with) => new Node("page") { With = { Hours(hour => Page(new Backdrop(place, hour)).Bare(Furnishing.Tent | Furnishing.Fire)), with } }.Fill();
        // The swell comes last, so it covers the lower edge of what floats. Its place is given by
        // hand and has to fit the ship or animal above it.
        static Node Afloat(float x, float y, float size, params IEnumerable<Node> with) => new Node("page") { With = { Hours(hour => AtSea(hour)), with, Hours(hour => Swell(hour, x, y, size)) } }.Fill();
        static Node Plant(string plant, float x, float y, float size) => Hours(hour => Lit(hour, Pic($"scenery/{plant}", x, y, size)));
        static Node Hill(float x, float y, float width, float height) => Hours(hour => Lit(hour, Scenic.Stretched("round piece/lawn", x, y, width, height)));
        // The barrel sinks by 100 times the size so that the head above its rim lies in the field
        // too. At a size of .6 the field is 288 by 336, and a spot at y -100 has its barrel at
        // -160.
        static Node Hidden(float x, float y, float size, Color barrel) => Spot("spy", x, y, 480 * size, 560 * size,
            InABarrel(x, y - 100 * size, barrel, Disguised(0, Pose.Eyes, .8f, -110)).Sized(size));

        (string Line, string Answer, string Reply, Node Asked, Node Found)[] riddles =
        [
            ("I spy something beginning with Y.", "yacht", "Ahoy! It's the yacht!",
                At(Place.Island,
                    Hours(hour => hour == Mood.Night ? Pic("🌕", 190, 210, 520) : Rainbow(190, -30)),
                    Findable("yacht", Yacht, 190, 40, 300), Findable("turtle", "🐢", -130, -170, 300), Findable("seagull", "seagull", 560, -190, 420),
                    Friend("pip", -680, Pose.PointUp, 1.35f, -480)),
                Afloat(0, -340, 1600,
                    Friend("bear", 250, Pose.Wave, .95f, -220, wears: "peaked-cap"), Pic(Yacht, 0, -60, 1050))),
            ("I spy something with wings. Bzz!", "bee", "Bzz! The bee has honey.",
                At(Place.Meadow,
                    Plant("oak", 640, 70, 1120),
                    Findable("ball", "⚽", 640, -60, 220), Plant("crown", 740, 30, 230),
                    Spot("bee", 60, -50, 440, 620, AsOne(Pic("beehive", 60, -160, 430), Pic("🐝", 100, 180, 290))),
                    Findable("snail", "🐌", 400, -270, 190),
                    Friend("pip", -600, Pose.Fly, 1.3f, -330)),
                At(Place.Meadow,
                    Pic("🍯", 200, -180, 460), Pic("🐝", 900, 200, 620).Moves(250, 190, .1f, .7f),
                    Friend("pip", -520, Pose.Eat, 1.5f, -560, "🍯").Feels(Feeling.Yummy))),
            ("Where do we sleep tonight?", "tent", "Ha, ha! Who is in our tent?",
                At(Place.CampSite,
                    Pic("soft light", 240, 210, 900), Hill(260, -230, 1500, 660),
                    LitTent(240, 215, 440), Findable("fire", "campfire", 660, -170, 380), Findable("picnic", "picnic", 130, -220, 330),
                    Friend("pip", -620, Pose.SitOnTheGround, 1.3f, -430).Feels(Feeling.Tired)),
                At(Place.CampSite,
                    Friend("🐘", 140, Pose.Sit, 2.1f, -430).Feels(Feeling.Laughs), Pic(Tent, 140, 380, 420).Wobbles(6, .2f),
                    Friend("pip", -620, Pose.Laugh, 1.1f, -430))),
            ("It has three legs and one long eye.", "telescope", "Oh! The telescope can see me!",
                At(Place.Hills,
                    Findable("balloon", "hot-air-balloon", -230, 210, 300),
                    Hill(520, -330, 1500, 800), Plant("flowers", 180, -180, 290), Findable("telescope", "🔭", 330, 215, 440), Findable("sheep", "🐑", 660, -120, 400),
                    Friend("pip", -640, Pose.Think, 1.5f, -560)),
                At(Place.Hills,
                    Pic("🔭", 260, -60, 980), Pic("👁️", -95, 215, 330).Comes(.1f),
                    Friend("pip", -640, Pose.Head, 1.2f, -450).Feels(Feeling.Surprised))),
            ("I spy somebody, and he spies me!", "spy", "Hee, hee! I can see you, spy!",
                At(Place.Jungle,
                    Spot("spy", 470, 0, 360, 500, Disguised(470, Pose.Hold, .9f, -260).Gets("🔍", .1f)),
                    Plant("bush", 520, -210, 760),
                    Findable("hammock", "hammock", -70, -130, 500, Pic("⚽", 0, 70, 150)), Findable("butterfly", "🦋", 130, 250, 190),
                    Friend("pip", -600, Pose.Eyes, 1.5f, -560)),
                At(Place.Jungle,
                    Disguised(220, Pose.Jump, 1.25f, -470).Feels(Feeling.Surprised),
                    Friend("pip", -560, Pose.Laugh, 1.1f, -430))),
            ("I spy something white on the sea.", "yacht", "Ahoy! It's the yacht!",
                new Node("page")
                {
                    With =
                    {
                        Hours(hour => AtSea(hour)),
                        Findable("yacht", Yacht, 370, 70, 270), Findable("dolphin", "dolphin leaps", 400, -190, 290), Findable("duck", "rubber-duck", 30, -140, 330),
                        Hours(hour => AsOne(Swell(hour, 30, -280, 520), Swell(hour, 400, -325, 420))),
                        Porthole(200, 10, 415),
                        Pic("🛟", 800, -120, 250),
                        Friend("pip", -560, Pose.UseATelescope, 1.4f, -520),
                    },
                }.Fill(),
                Afloat(0, -360, 1700,
                    Pic("whale faces us", 0, -200, 1100), Pic(Yacht, 0, 0, 430).Moves(-30, 132, .1f, .5f).Sounds("fx:splash", .2f))),
            ("It's round. Throw it to me!", "ball", "Look, a seal! It has my ball.",
                At(Place.Beach,
                    Plant("palm", 240, 40, 1060), Findable("ball", "⚽", 240, 305, 220),
                    Findable("umbrella", "⛱️", 720, -130, 480), Findable("crab", "🦀", -50, -260, 250),
                    Friend("pip", -560, Pose.Cheer, 1.3f, -450)),
                At(Place.Beach,
                    Pic("seal dances", 180, -90, 760), Pic("⚽", 180, -200, 260).Moves(205, 340, .1f, .4f).Turns(720, .1f, 1.2f),
                    Friend("pip", -560, Pose.Cheer, 1.2f, -440))),
            ("I want to see the stars. What do I need?", "telescope", "Oh! The telescope can see me!",
                At(Place.ShipDeck,
                    Hidden(480, -100, .6f, Color.Green), Findable("parrot", "parrot sits", 770, 118, 420),
                    InABarrel(70, -190, Color.Red).Sized(.8f), Findable("telescope", "🔭", 70, 60, 480),
                    Friend("pip", -640, Pose.PointUp, 1.4f, -500)),
                At(Place.ShipDeck,
                    Glass(0, 20, Pic("⭐", -290, -190, 120), Pic("⭐", 300, -130, 90), AsOne(Friend("pip", 0, Pose.Wave, 1.7f, -560).Feels(Feeling.Laughs)).Turned(180)).Sized(.84f))),
            ("He hides, and he looks at everything.", "spy", "Hee, hee! I can see you, spy!",
                At(Place.Garden,
                    Findable("cat", "cat sleeps", -110, -10, 300),
                    Hidden(430, -60, 1, Color.Blue), Plant("roses", 680, -270, 620), Findable("watering can", "watering-can", 70, -240, 280),
                    Friend("pip", -640, Pose.Head, 1.4f, -520)),
                At(Place.Garden,
                    InABarrel(-620, -130, Color.Red, Friend("rabbit", 0, Pose.Wave, .8f, -110, wears: "spy's hat").Feels(Feeling.Laughs)).Sized(.75f),
                    InABarrel(-150, -170, Color.Yellow, Friend("panda", 0, Pose.Eyes, .8f, -110, wears: "spy's hat")).Sized(.85f),
                    InABarrel(450, -180, Color.Blue, Disguised(0, Pose.Cheer, .8f, -110)).Sized(1.25f))),
            ("It's orange, and it has a door.", "tent", "Ha, ha! Who is in our tent?",
                At(Place.Forest,
                    Pic("soft light", 330, -20, 1100), LitTent(330, -30, 600), Plant("fir", 720, 20, 1060),
                    Plant("fir", -130, -70, 460), Findable("owl", "owl sits", -130, 220, 240), Findable("mushroom", "🍄", -20, -270, 210),
                    Friend("pip", -640, Pose.Think, 1.4f, -520)),
                At(Place.Forest,
                    Pic("soft light", 60, 0, 1700), Pic(Tent, 60, 60, 1200),
                    Friend("fox", 60, Pose.Hold, 1.1f, -400, "🏮", "nightcap").Feels(Feeling.Tired).Comes(.1f))),
        ];
        // Ten riddles, and a question takes its line and answer from the same entry as its pages,
        // so the order cannot drift apart. An answer must be the name of a spot on its own page;
        // the same name may answer two riddles, as the yacht does.
        var part = new C3_L03_V8 { problems = [.. riddles.Select(r => Ask(r.Line, r.Answer))] };
        var pages = InABook(part, [.. riddles.Select(r => (r.Asked, r.Found, r.Reply))]);
        // Ten lanterns for ten riddles, 105 apart, on a rope that sags by up to 40. The outer ones
        // hang at about 469 and the middle ones at about 435, and the rope runs 40 above each. The
        // ten stands here twice, as the count and as the divisor, so another riddle needs both
        // changed, and the spacing as well.
        var lanterns = Enumerable.Range(0, 10).Select(i => new Vector2(-530 + i * 105, 475 - MathF.Sin(MathF.PI * (i + .5f) / 10) * 40)).ToArray();
        // Rope and lanterns come after the pages and so stay in sight over them. Lantern i + 1 is
        // bound to answer i + 1: the first comes with the first riddle solved, and the tenth fills
        // the rope. The page with the sandcastle is handed over apart from the riddles, for the
        // end.
        return WithCounter(
            On(Place.Island, Scene(part,
                WithEachQuestion(pages).Fill(),
                Scenic.Cord("#8A5A3C", 8, [new(-640, 560), .. lanterns.Select(at => at + new Vector2(0, 40)), new(480, 560)]),
                AsOne(lanterns.Select((at, i) => Named($"lantern {i + 1}", Pic("🏮", at.X, at.Y, 100)).With(answer: i + 1))))),
            part,
            Page(new Backdrop(Place.Island, Mood.Night),
            [
                new Hushed(),
                Grown(Grows.Sandcastle, "fox", -110, -290, 1.5f),
                Pic("crab laughs", 470, -170, 620).Comes(.2f),
                Pic("👑", 470, 110, 260).Comes(.6f),
                Friend("pip", -660, Pose.Clap, 1.5f, -500),
            ])).Ends("🦀", "I spy somebody with a crown!");
    }
}
