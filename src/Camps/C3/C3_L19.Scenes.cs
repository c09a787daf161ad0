namespace Kestova.Camps;

/// <summary>Something beginning with B looks into the tent.</summary>
public sealed partial class C3_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I spy with my little eye", "🔭");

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

    public override string[] Hosts => ["fox", "pip", "panda", "owl", "owl", "fox", "mei", "pip"];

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
        var part = new TalkPart { talks = [.. lines.Select(l => Turn((l.Who, l.Line)))] };
        foreach (var (line, talk) in lines.Zip(part.talks)) talk.keepPlaying = line.Line.EndsWith('?');
        return Scene(part, [.. lines.Select(l => l.Page), Later("EndFrame", end)]);
    }

    // In the tent and around it. Whoever spies something has the torch, and it writes the letter on the canvas.
    public Node V1()
    {
        static Node Outside(params IEnumerable<Node> with) => Page(new Backdrop(Place.CampSite, Mood.Night), with);
        static Node Shining(float x, float y, float size) => AsOne(Pic("soft light", x, y, size * 1.4f), Pic(Tent, x, y, size));

        return Told(
            FromAbove(InBed("fox", -520, Feeling.Asleep, Color.Blue), InBed("bear", 0, Feeling.Asleep, Color.Red), InBed("pip", 520, Feeling.Asleep, Color.Green)),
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
                Pic("🐝", 1100, 200, 900).Moves(600, 110, .1f, 1.2f))),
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
                Friend("bear", 430, Pose.Hold, 1.75f, -640, "🧸", "nightcap"))),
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
                Friend("bear", -300, Pose.Eat, 2, -840, "🥪", "nightcap").Feels(Feeling.Yummy))));
    }

    static StageMark Does(string who, float x, Pose pose, Feeling feeling = Feeling.Happy, bool right = true) =>
        new() { who = who, at = new(x, Ground), pose = pose, feeling = feeling, facesRight = right };

    static Node Moment(StageMark fox, StageMark pip) => Later(new Node("moment") { With = { new Directed { marks = [fox, pip] } } });

    // The same, seen from near.
    static Node Near(float x, float y, float zoom, StageMark fox, StageMark pip)
    {
        var moment = Moment(fox, pip).With(Group("near", 0, 0, 0, 0, new ComesNear { Zoom = zoom }));
        moment.Position = new(x, y);
        return moment;
    }

    // One thing after the other comes to the beach, and Fox and Pip run to it. When they open their eyes again the sea has come to them, and nothing is as it was.
    public Node V2()
    {
        var part = new C3_L19_V2 { hasIntro = true, clipRight = Spoken("I can see it, too!") };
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
        part.told =
        [
            Moment(Does("fox", -40, Pose.Cheer), Does("pip", 180, Pose.Wave, right: false)),
            Near(-620, -90, 1.6f, Does("fox", -90, Pose.SitOnTheGround, Feeling.Tired, right: false), Does("pip", -330, Pose.Point, Feeling.Proud, right: false)),
            Near(-300, -90, 1.85f, Does("fox", -160, Pose.Kneel, right: false), Does("pip", 90, Pose.PointUp, right: false)),
            Near(330, 60, 1.7f, Does("fox", -60, Pose.Jump), Does("pip", 130, Pose.Wave)),
            Near(640, 0, 1.45f, Does("fox", 330, Pose.Point, Feeling.Surprised), Does("pip", 60, Pose.Eyes, Feeling.Scared)),
            Near(400, -65, 1.45f, Does("fox", 40, Pose.SitOnTheGround), Does("pip", 290, Pose.SitOnTheGround, Feeling.Laughs)),
            Moment(Does("fox", -40, Pose.Eyes), Does("pip", 180, Pose.Eyes, right: false)),
        ];
        part.itemsList =
        [
            Findable("tent", Tent, -680, -110, 580).Comes(.3f),
            Findable("telescope", "🔭", -360, -190, 360).Comes(.3f),
            Findable("yacht", Yacht, 1150, 40, 440).Moves(410, 40, .2f, 2),
            Group("spy", 1200, -100, 400, 560,
                new Shape { Color = Color.Clear }, RightMark(400, 560),
                Disguised(0, Pose.Walk, .88f, -260).Gets("🔍", 2.1f),
                WrongSign(270)).Moves(775, -100, .2f, 1.8f),
            Findable("ball", "⚽", 1100, -265, 200).Moves(490, -265, .2f, .9f).Turns(720, .2f, .9f),
        ];
        Node[] surprises =
        [
            AsOne(Pic(Tent, 70, 105, 470), Pic("turtle swims", 0, -75, 600)).Moves(-20, 0, .1f, 1),
            AsOne(Pic("🔭", 0, 0, 360).Mirrored(), Pic("🌝", 270, 260, 360).Comes(.2f)),
            AsOne(
                Scenic.Cord("#FFF3D6", 9, new(-200, -40), new(-300, -155)),
                Scenic.Oval(-380, -170, 300, 44, "#FFC93C", "#F08A24"),
                Friend("panda", -380, Pose.Cheer, .6f, -170).Feels(Feeling.Laughs),
                Pic(Yacht, 0, 0, 440)).Bobs(0, 40, .1f),
            AsOne(
                Disguised(0, Pose.Head, .88f, -260).Feels(Feeling.Surprised),
                Pic("🎩", 0, 300, 220).Comes(.1f),
                Pic("👒", 0, 395, 210).Comes(.3f),
                Pic("👑", 0, 475, 140).Comes(.5f)),
            Pic("⚽", 0, 70, 340).Turns(30, .1f, .4f).Turns(-30, .6f, .6f).Turns(0, 1.3f, .4f),
        ];
        part.found =
        [
            Near(-500, -50, 1.35f, Does("fox", -150, Pose.Head, Feeling.Surprised, right: false), Does("pip", 90, Pose.Laugh, right: false)),
            Near(-250, 40, 1.5f, Does("fox", -590, Pose.Kneel, Feeling.Surprised), Does("pip", 210, Pose.Jump, right: false)),
            Near(120, 60, 1.35f, Does("fox", -350, Pose.Cheer), Does("pip", -160, Pose.Wave)),
            Near(640, 110, 1.2f, Does("fox", 340, Pose.Laugh), Does("pip", 110, Pose.PointUp)),
            Near(420, 60, 1.25f, Does("fox", 180, Pose.Clap), new() { who = "pip", at = new(490, -45), pose = Pose.Dance, feeling = Feeling.Laughs }),
        ];
        foreach (var (i, thing) in part.itemsList.Index())
        {
            // No frame stays behind where it was.
            thing["right"].Get<Shape>()!.Border = 0;
            part.found[i].Add(new ComesAlive { Waits = thing.Children[1], Does = thing.Add(Later(surprises[i])), Stays = false });
            Later(thing).Calls(part.ClickItem, i);
        }
        Node[] tide = [Later(Scenic.Stretched("scenery/sea", 0, -300, 1920, 520)), Later(Tide())];
        foreach (var water in tide) part.told[^1].Add(new ComesAlive { Does = water });
        part.problems =
        [
            Ask("I spy something on the sea.", "2"),
            Ask("I spy something round, beginning with B.", "4"),
            Ask("I spy something orange. We can sleep in it!", "0"),
            Ask("I spy somebody with a hat.", "3"),
            Ask("With this I can see the moon. What is it?", "1"),
        ];
        part.asked =
        [
            Moment(Does("fox", -170, Pose.Eyes), Does("pip", 50, Pose.Think, right: false)),
            Moment(Does("fox", -40, Pose.Mouth), Does("pip", 180, Pose.Listen, right: false)),
            Moment(Does("fox", -40, Pose.SitOnTheGround, Feeling.Tired), Does("pip", 180, Pose.Stand, Feeling.Tired, right: false)),
            Moment(Does("fox", -40, Pose.Head), Does("pip", 180, Pose.Head, right: false)),
            Moment(Does("fox", -40, Pose.PointUp), Does("pip", 180, Pose.Think, right: false)),
        ];
        part.introPanel = new Node("hello")
        {
            With =
            {
                Pic("dolphin leaps", 430, 110, 620).Bobs(0, 120, .3f, .5f),
                Friend("fox", 60, Pose.Cheer, .75f, -250),
                Pic("turtle laughs", 640, -290, 330),
                Friend("pip", -500, Pose.Wave, 2.1f, -760).FacingRight(),
                Crab(),
            },
        }.Fill();
        // It makes room for the yacht.
        var dolphin = Pic("dolphin leaps", 350, 30, 300).Bobs(0, 90, .3f, .5f);
        part.itemsList[2].Add(new Instead { of = dolphin });
        part.mainPanel = Later(new Node("things")
        {
            With =
            {
                Footprints(),
                tide[0],
                part.told, part.asked, part.found,
                dolphin,
                part.itemsList[0], part.itemsList[2], part.itemsList[3],
                Friend("fox", -40, Pose.Stand, .88f),
                Friend("pip", 180, Pose.Stand, .88f),
                part.itemsList[1], part.itemsList[4],
                tide[1],
                Crab(),
            },
        }.Fill());
        return On(Place.Beach, Scene(part, part.introPanel, part.mainPanel));
    }

    // The letter is written on the sail. Fox climbs the mast, and comes back with what begins with it; meanwhile the ship sails through the night into the morning.
    public Node V3()
    {
        var fox = Friend("fox", 640, Pose.Climb, 1, -190).Feels(Feeling.Happy);
        var scene = Tracing(
            ("y", new("yacht", "fox on a yacht", "y, y, yacht!", "")),
            ("y", new("yes", "fox says yes", "y, y, yes!", "")),
            ("Y", new("yellow", "fox on a duck", "y, y, yellow!", "")))
            .Lying(Sail())
            .With(fox);
        scene["reward"].Sized(1.42f).Add(new Instead { of = fox });
        var panda = scene["panda"].Sized(1.25f);
        panda.Position = new(-745, -470);
        var actor = panda.Get<Actor>()!;
        (actor.Pose, actor.Wears) = (Pose.PlayTheGuitar, "peaked-cap");
        Node Hour(Mood mood, Pose pose, Feeling feeling, Sprite hat) =>
            Later(Page(new Backdrop(Place.ShipDeck, mood), Group("meanwhile", 0, 0, 0, 0, new BetweenLetters { Writer = actor, Pose = pose, Feeling = feeling, Hat = hat })));
        Node[] hours = [Hour(Mood.Evening, Pose.UseATelescope, Feeling.Happy, "peaked-cap"), Hour(Mood.Night, Pose.Stand, Feeling.Asleep, "nightcap"), Hour(Mood.Day, Pose.Cheer, Feeling.Laughs, "peaked-cap")];
        scene["reward"].Add(new GoesFurther { Deeds = hours });
        foreach (var hour in hours) scene.Lying(hour);
        return scene.In(Mood.Evening);
    }

    // On the roof. Mouse sits where the stars come in, and Owl sees her as large as the moon.
    public Node V4()
    {
        static Node Grey(float x, float y, float size) => Ball(x, y, size, "#D6D9E8", "#9A9FC0");
        static Node Ear(float x) => AsOne(Grey(x, 180, 300), Ball(x, 180, 180, "#FFC2D2", "#F593B0"));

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
                    .With(Friend("owl", 730, Pose.UseATelescope, 2, -900).Feels(Feeling.Surprised))),
            ("owl surprised", "And a pink nose! Where are you, Mouse?",
                InTheTelescope(2.1f, Friend("mouse", 0, Pose.Wave, 2.2f, -560).Feels(Feeling.Happy))),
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

    // In everything that is found there is somebody, or something. By the time the moon is asked for, it is night.
    public Node V5()
    {
        var part = new C3_L19_V5 { firstText = "I spy with my little eye …", lastText = "What is it?", framesOnce = true };
        (part.firstClip, part.lastClip) = (Spoken(part.firstText), Spoken(part.lastText));
        Node[] things =
        [
            Spot("moon",
                -60, 340, 300, 300,
                Pic("🌕", -60, 340, 300),
                Pic("🌝", -60, 340, 300).Grows(1.25f, 0, .4f).Grows(1.1f, .8f, .4f)),
            Spot("tent",
                -330, -90, 330, 290,
                Pic(Tent, -330, -90, 380),
                Group("at home", -330, -90, 0, 0, Pic(Tent, 0, 0, 380), Friend("panda", 0, Pose.Wave, .42f, -130).Wears(Clothes.Scarf)).Grows(1.5f, .1f, .5f)),
            Spot("hat",
                530, 130, 300, 260,
                Pic("🎩", 530, 170, 290),
                Friend("rabbit", 530, Pose.Cheer, .9f, -160), Pic("🎩", 530, 170, 290).Moves(530, 385, 0, .4f), Snowman(530)).Nearer(1.2f, up: 100),
            Spot("bear",
                230, -40, 220, 320,
                Friend("bear", 230, Pose.Think, .58f, -205).Wears(Clothes.Scarf),
                Friend("bear", 230, Pose.Dance, .58f, -205).Wears(Clothes.Scarf).Feels(Feeling.Laughs).Grows(1.35f, .1f, .6f)).Nearer(1.4f),
            Spot("fish",
                -40, -245, 300, 210,
                Pic("🐠", -40, -235, 260),
                Pic("seal laughs", -30, -175, 420).Sounds("fx:splash", .1f), Pic("🐠", -40, -235, 240).Moves(-45, 85, .1f, .4f).Turns(-360, .1f, .5f)).Nearer(1.5f, up: 170),
            Spot("apple",
                820, -340, 340, 330,
                Pic("🍎", 820, -340, 400),
                Pic("🐛", 820, -330, 290).Moves(850, -110, .1f, .4f), Pic("🍎", 820, -340, 400)).Nearer(1.2f, up: 100),
        ];
        string[] asked = ["tent", "hat", "fish", "bear", "moon", "apple"];
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Day, Mood.Night, Mood.Night, Mood.Night];
        string Letter(string name) => name[..1].ToUpperInvariant();
        var scene = part.LooksFor(Place.Mountains,
            [
                WithEachQuestion(hours.Select(hour => Page(new Backdrop(Place.Mountains, Mood.Snow | hour)))).Fill(),
                Scenic.Oval(-20, -305, 720, 210, "#FFFFFF", "#C5D8F2"),
                Scenic.Oval(-20, -302, 650, 166, "#3FA9E8", "#1F78C4"),
                Snowman(530),
                Friend("owl", -730, Pose.PointUp, 1.3f, -510).Wears(Clothes.Scarf),
            ],
            things).In(Mood.Snow);
        part.problems = [.. asked.Select((name, i) =>
        {
            var question = Ask($"{(i == 0 ? "…" : "I spy")} something beginning with {Letter(name)}.", name, $"No. Listen! It begins with {Letter(name)}.");
            (question._extraQuestion, question._extraAudio) = ($"I can see it! It's the {name}.", Spoken($"I can see it! It's the {name}."));
            return question;
        })];
        // Owl's magnifying glass shows the letter.
        part.itemsList = [.. asked.Select(name => Group("letter", -700, 215, 380, 380,
            Scenic.Cord("#8A5A3C", 30, new(50, -50), new(145, -150)),
            Scenic.Oval(-42, 44, 276, 276, "#FFC93C", "#EBA92C"),
            Pill("glass", -42, 44, 236, 236, Color.White, new Springy()),
            Text(Letter(name), 190, -42, 50, 236, 236, Color.Orange, weight: 800)))];
        foreach (var item in part.itemsList[1..]) item.Hide();
        scene.Add(Group("letters", 0, 0, 0, 0, part.itemsList));
        return scene;
    }

    // The picture comes nearer to what is found, and stays there until the next question.
    static Node Seen(Node thing, float zoom, float up, string sign = "right")
    {
        var near = Later(Group("near", 0, 0, 0, 0, new UntilTheNext(), new ComesNear { Zoom = zoom, Up = up }));
        thing[sign].Add(new ComesAlive { Does = near });
        return thing.With(near);
    }

    // Nothing in this cave is what it seems: whatever is found gets up.
    public Node V6()
    {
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
                ("telescope", 330, -190, 420),
                ("sandwich", -150, -265, 260),
                ("owl", 40, -60, 280),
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
        foreach (var dark in scene.AllBelow<InTheDark>().Select(d => d.Node))
        {
            var (thing, waits) = (dark.Parent!, dark.Children[0]);
            // The lamp in the tent and somebody's eyes shine by themselves.
            if (thing.Name is "tent" or "spy") thing.Add(waits, dark.Index);
            if (thing.Name == "tent") waits.Add(LightInTheTent());
            Seen(thing, 1.4f, thing.Name is "owl" or "spy" ? 200 : 0, "found")["found"].Add(new ComesAlive { Waits = waits });
        }
        return scene;
    }

    // Each line of the tale lacks its last word. Who finds it sees how the tale goes on.
    public Node V7()
    {
        string[] tale = ["Good morning! Pip is still in the", "Mouse wants to see far. She has a", "Who comes on the river? Fox has a", "Psst! Somebody comes on tiptoe. It's a"];
        var said = words.Saying(
            ("tent", "Good morning, Pip! Come out of the tent."),
            ("telescope", "Mouse can see you with her telescope."),
            ("yacht", "Ahoy! Fox is on his yacht."),
            ("spy", "It's a spy. Who is under the hat?"));
        Node[] come =
        [
            Group("tent", -290, -130, 560, 420, Pic(Tent, -40, 40, 600), Friend("pip", 170, Pose.Wave, .8f, -265)),
            Group("telescope", 190, -240, 360, 360, Friend("mouse", -65, Pose.Cheer, .7f, 80), Pic("🔭", 0, 0, 430)),
            Group("yacht", 520, -130, 300, 260, Friend("fox", 75, Pose.Wave, .34f, -20), Pic(Yacht, 0, 0, 320)),
            Group("spy", 790, -180, 340, 640,
                Disguised(0, Pose.Eyes, 1.25f, -330).Leaves(1.6f),
                Friend("panda", 0, Pose.Wave, 1.3f, -400).Feels(Feeling.Laughs).Wears(Clothes.Coat).WithMoustache("#5B3A29").Appears(1.6f),
                Hat(0, 300).Appears(1.6f).Moves(10, 450, 1.6f, .4f).Turns(16, 1.6f, .4f),
                Pic("scenery/bush", 20, -250, 640)),
        ];
        var scene = ReadTheCard([.. said.Zip(come)], Pic("scenery/bush", 810, -430, 640));
        scene["mei"].Sized(1.35f).Position = new(-740, -530);
        foreach (var (question, line) in scene.Get<QuizPart>()!.problems.Zip(tale))
            (question._questionText, question._questionAudio) = ($"{line} …", Spoken($"{line} {question._answer}."));
        return scene;
    }

    // On an island, while the sun goes down. What is found does something grand, and something grander when it is found again; and each time a lantern rises into the sky.
    public Node V8()
    {
        // Each time it is found it does the next of its deeds. When another question comes, it rests.
        static Node Lively(string name, float x, float y, float width, float height, Node waits, Node rests, params Node[] deeds)
        {
            foreach (var deed in deeds)
            {
                Later(deed).Add(new UntilTheNext());
                deed.Add(new Instead { of = rests });
            }
            var spot = Spot(name, x, y, width, height, waits, [rests, .. deeds]);
            spot["right"].Add(new GoesFurther { Deeds = deeds });
            return spot;
        }

        static Node Sailing(float y = 20) => Group("sailing", -40, y, 0, 0, Friend("bear", 115, Pose.Wave, .52f, -75, wears: "peaked-cap"), Pic(Yacht, 0, 0, 460));

        // A telescope with one eye and three boots.
        static Node Walking(params IReadOnlyList<Node> on) => Group("walking", 320, -165, 0, 0,
        [
            Pic("🔭", 0, 0, 430),
            Pic("👁️", -134, 138, 160),
            .. SideBySide(3, 131).Select(x => Pic("👢", x - 10, -162, 110)),
            .. on,
        ]).Sized(1.15f);

        // Pip plays from everywhere: from close by, from the water's edge, and from the top of a palm.
        static Node CloseBy(Pose pose) => Friend("pip", -720, pose, 1.75f, -580);
        static Node OnTheSand(Pose pose) => Friend("pip", -690, pose, 1.05f, -400);
        static Node OnThePalm(Pose pose) => Friend("pip", -550, pose, .62f, 95);

        (string Line, string Answer, Node Pip)[] asked =
        [
            ("I spy something beginning with Y.", "yacht", OnThePalm(Pose.PointUp)),
            ("I spy something with wings. Bzz!", "bee", Friend("pip", -640, Pose.Fly, 1.2f, -230)),
            ("Where do we sleep tonight?", "tent", OnTheSand(Pose.SitOnTheGround)),
            ("It has three legs and one long eye.", "telescope", CloseBy(Pose.Think)),
            ("I spy somebody, and he spies me!", "spy", CloseBy(Pose.Eyes)),
            ("I spy something white on the sea.", "yacht", OnThePalm(Pose.UseATelescope)),
            ("It's round. Throw it to me!", "ball", OnTheSand(Pose.Catch)),
            ("I want to see the stars. What do I need?", "telescope", OnTheSand(Pose.Cheer)),
            ("He hides, and he looks at everything.", "spy", OnTheSand(Pose.Head)),
            ("It's small, orange and warm at night.", "tent", CloseBy(Pose.Hug)),
        ];
        (float X, float Y, float Size)[] sky = [(-330, 250, 90), (190, 470, 70), (880, 230, 110), (-120, 400, 120), (560, 170, 60), (20, 270, 66), (-480, 390, 70), (700, 330, 84), (370, 400, 100), (-230, 480, 56)];
        var part = new C3_L03_V8();
        return WithCounter(part.LooksFor(Place.Island,
            [
                new Node("hours")
                {
                    With =
                    {
                        new TimePasses(),
                        Page(new Backdrop(Place.Island, Mood.Evening)),
                        Later(Page(new Backdrop(Place.Island, Mood.Night), Pic("soft light", 40, -240, 1300), Fire(90, -185, .5f))),
                    },
                }.Fill(),
                .. sky.Select((at, i) => Named($"lantern {i + 1}", Lantern(at.X, at.Y, at.Size)).With(answer: i + 1)),
                WithEachQuestion(asked.Select(a => a.Pip)),
            ],
            [
                Seen(Lively("yacht", -40, 20, 300, 260,
                    Pic(Yacht, -40, 20, 310),
                    Sailing().Sized(.68f),
                    Sailing().Sized(.68f).Grows(1.9f, .1f, 1.2f),
                    AsOne(
                        Group("whale", -40, 100, 700, 320, new Mask(), Pic("whale faces us", 0, -112, 640)),
                        Scenic.Oval(-40, -58, 560, 36, "#FFFFFFD0"),
                        Sailing(75).Sized(.85f).Moves(-40, 268, .2f, .6f).Sounds("fx:splash", .2f)).Comes(.05f)), 1.25f, 100),
                Seen(Lively("tent", -270, -130, 330, 250,
                    Pic(Tent, -270, -130, 360),
                    AsOne(Pic("soft light", -270, -150, 620), Pic(Tent, -270, -130, 360)),
                    AsOne(Pic("soft light", -270, -150, 760), Pic(Tent, -270, -110, 560), Friend("fox", -270, Pose.Hold, .62f, -330, "🏮", "nightcap").Feels(Feeling.Tired).Comes(.1f)),
                    AsOne(
                        Friend("🐘", -270, Pose.Sit, 1.25f).Feels(Feeling.Laughs),
                        Pic(Tent, -270, 185, 380).Wobbles(6, .2f),
                        Friend("fox", -270, Pose.Cheer, .32f, 65, wears: "nightcap"))), 1.35f, 100),
                Seen(Lively("telescope", 320, -165, 380, 400,
                    Pic("🔭", 320, -165, 495),
                    Pic("🔭", 320, -165, 495),
                    Walking().Bobs(0, 40, .1f),
                    Walking([
                        Friend("mouse", 10, Pose.Cheer, .7f, 157).Comes(.2f),
                        .. SideBySide(2, 230).Select((x, i) => Pic("⭐", x + 10, 265, 80).Comes(.4f + i * .2f)),
                    ])), 1.2f, 150),
                Seen(Lively("ball", -70, -275, 190, 190,
                    Pic("⚽", -70, -275, 170),
                    Pic("⚽", -70, -275, 170),
                    AsOne(Pic("seal dances", -70, -190, 480), Pic("⚽", -70, -275, 190).Moves(-55, 90, .1f, .4f).Turns(720, .1f, 1.2f))), 1.5f, 110),
                Seen(Lively("spy", 790, -230, 340, 480,
                    InABox(790, -330, TheSpy(0, Pose.Eyes, .8f, -110)),
                    InABox(790, -330, Disguised(0, Pose.Eyes, .8f, -110)),
                    AsOne(Disguised(790, Pose.Jump, .95f, -470), Pic("open-box", 790, 130, 360).Turned(180)),
                    InABox(790, -330,
                        Disguised(0, Pose.Cheer, .6f, 380).Comes(.5f),
                        Disguised(0, Pose.Wave, .72f, 140).Comes(.3f),
                        Disguised(0, Pose.Eyes, .8f, -110)).Sized(.82f)), 1.1f, 260),
                Seen(Lively("bee", 500, 290, 240, 230,
                    Pic("🐝", 500, 290, 250),
                    Pic("🐝", 500, 290, 250),
                    AsOne(Pic("🍯", 480, 140, 180).Comes(.2f), Pic("🐝", 500, 290, 250).Grows(1.25f, 0, .4f))), 1.5f, -40),
            ],
            [.. asked.Select(a => (a.Line, a.Answer))])
            .Answering("pip",
                ("yacht", "Ahoy! It's the yacht!"),
                ("bee", "Bzz! The bee has honey."),
                ("tent", "Ha, ha! Who is in our tent?"),
                ("telescope", "Oh! The telescope can see me!"),
                ("spy", "Hee, hee! I can see you, spy!"),
                ("ball", "Look, a seal! It has my ball.")), part,
            Page(new Backdrop(Place.Island, Mood.Night),
            [
                Pic("🌕", 330, 260, 420),
                .. sky.Select(at => Lantern(at.X, at.Y, at.Size)),
                Friend("bear", 560, Pose.Cheer, .9f, -270).Feels(Feeling.Laughs),
                Friend("mouse", 330, Pose.Jump, .8f, -290),
                Grown(Grows.Sandcastle, "fox", -60, -390, 1.75f),
                Pic("crab laughs", -60, -200, 420).Comes(.2f),
                Pic("👑", -60, -20, 190).Comes(.6f),
                Friend("fox", 800, Pose.Laugh, 1.5f, -560),
                Friend("pip", -690, Pose.Point, 1.75f, -560),
            ])).Ends("🦀", "I spy somebody with a crown!");
    }
}
