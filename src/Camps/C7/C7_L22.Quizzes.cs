namespace Kestova.Camps;

// Who is meant, what a race needs, and who carries the long dragon at night.
public sealed partial class C7_L22
{
    /// <summary>Somebody on the jetty, or wherever there is room.</summary>
    static Node Somebody(string name, float x, Node waits, params IEnumerable<IPiece?> found) => Spot(name, x, -60, 340, 560, waits, found);

    static Node Somebody(string name, string who, float x, Pose pose = Pose.Stand, float size = 1.05f, Sprite? holds = null, Pose then = Pose.Cheer) =>
        Somebody(name, x, Friend(who, x, pose, size, holds: holds), Friend(who, x, then, size, holds: then == Pose.Hold ? holds : null));

    static Node OnTheJetty(Mood hour, float zoom, params IEnumerable<IPiece?> there) => Water(zoom, 0, hour, [Wave(-220, hour), Jetty(0, 1900), .. there]);

    public Node V3() => AskOnPages(Place.Sea, "mei",
        new("It has teeth and a tail, but it's made of wood. What is it?", "dragon boat", Water(1.5f, 0, Mood.Day,
                Spot("dragon boat", 330, -20, 1000, 480, Boat("yellow", 300, 40, 960), Yellow(300, 40, 960).Moves(230, 40, .2f, 2)),
                Wave(-250),
                Spot("dragon", -640, -130, 400, 480, Friend("🐉", -610, Pose.Stand, 1, -330)),
                Jetty(-720, 700)),
            "Yes! And the drummer sits behind the head."),
        new("They are four friends, and they all wear red scarves. What are they?", "team", Page(Place.River,
                Spot("team", 330, -60, 1050, 560,
                    AsOne(InScarves(Pose.Stand)),
                    AsOne(InScarves(Pose.Cheer)).Bobs(0, 50, .1f, .2f).Bobs(0, 50, .7f, .2f)),
                Somebody("one", "jun", -660, Pose.Think)),
            "One for all, and all for one!"),
        new("It's a little green parcel, and you can eat it.", "rice dumpling", Page(Place.Kitchen,
                Scenic.Plank(0, Ground - 50, 1940, 110),
                Scenic.Oval(80, -325, 460, 80, "#FFFFFF", "#C9D6E8"),
                Spot("rice dumpling", 80, -180, 360, 360, Pic(Dumpling, 80, -180, 330).Floating(),
                    Opened(80, -200, 420), Friend("snail", 430, size: 1.1f).Feels(Feeling.Yummy).Comes(.3f)),
                Spot("present", -500, -60, 560, 600, Pic("🎁", -500, -75, 590)),
                Spot("apple", 770, -190, 300, 300, Pic("🍎", 770, -200, 290))),
            "Mmm! It's still warm."),
        new("Run to it! The race is over there.", "finish line", Water(1.4f, -300, Mood.Day,
                Wave(-190),
                Jetty(0, 1900),
                Spot("finish line", 360, 20, 820, 720, Pic(FinishLine, 360, 22, 880).Floating(),
                    Pic(FinishLine, 360, 22, 880).Floating(), Friend("🦀", 900, Pose.Stand, .8f, -370).Moves(300, -370, .1f, 1.6f), Firework(-280, 330, 330, "#FF7FA5", 1.2f)),
                Spot("duck", -290, -190, 300, 330, Pic("rubber-duck", -290, -190, 320)),
                Spot("drum", -690, -190, 400, 330, Pic("scenery/drum", -690, -190, 420))),
            "The crab is first. Sideways!"),
        new("Throw the ball to him!", "him", Throwing("him"), "Good catch, Jun!"),
        new("Now throw it to her!", "her", Throwing("her"), "She hugs it. It's her ball now!"),
        new("Now throw it to them!", "them", Throwing("them"), "Oh! They both want it."));

    static IEnumerable<Node> InScarves(Pose pose) => new[] { "bear", "panda", "fox", "rabbit" }.Zip(SideBySide(4, 265), (who, x) => Friend(who, x + 330, pose, 1).Wears(Clothes.Scarf));

    /// <summary>One boy among girls, one girl among boys, and two together.</summary>
    static Node Throwing(string to)
    {
        // It lies between two of them until somebody has it.
        var lies = to == "him" ? -440 : 400;
        var ball = Pic("🏀", lies, -300, 180);
        Node Thrown(float x) => Pic("🏀", lies, -300, 230).Moves(x, -100, .05f, .6f).Leaves(.65f);
        Node One(string name, string who, float x, float size = 1.2f) => Somebody(name, x, Friend(who, x, Pose.Wave, size, -390),
            Friend(who, x, Pose.Cheer, size, -390).Leaves(.65f), Friend(who, x, Pose.Hold, size, -390, "🏀").Feels(Feeling.Happy).Appears(.65f), new Instead { of = ball }, Thrown(x));
        Node Both(float x, string one, string other) => Spot("them", x, -60, 600, 560,
            AsOne(Friend(one, x - 185, Pose.Wave, 1, -390), Friend(other, x + 185, Pose.Wave, 1, -390)),
            Friend(one, x - 250, Pose.Push, 1.1f, -390).AtIt().FacingRight(), Friend(other, x + 250, Pose.Push, 1.1f, -390).AtIt(), new Instead { of = ball }, Thrown(x), Pic("🏀", x, -100, 230).Appears(.65f).Wobbles(20, .9f).Wobbles(20, 1.5f));
        return to switch
        {
            "him" => View(new(Place.Beach), 1.3f, 200, 40, One("her", "mei", -720), One("him", "jun", -170, 1.25f), Both(500, "grandma", "mum"), ball),
            "her" => View(new(Place.Playground), 1.4f, -200, 40, Both(-520, "dad", "grandpa"), One("her", "mei", 130, 1.3f), One("him", "jun", 660), ball),
            _ => View(new(Place.Island, Mood.Evening), 1.2f, 0, 40, One("her", "mei", -700, 1.1f), Both(-30, "bear", "panda"), One("him", "jun", 680, 1.1f), ball),
        };
    }

    public Node V5()
    {
        // Names tell who is "him" and who is "her". With each of them stand others, one of whom is a boy or a girl as well.
        (string Name, string Line, string Reply, string Wrong, Node Page)[] friends =
        [
            ("him Fox", "He's eating a burger. Can you see him?", "Yes, that's him. Now he's a ball!", "You're right, it's a boy. But this one isn't eating.",
                Page(Place.Park,
                    Somebody("him Fox", 40, Friend("fox", 40, Pose.Eat, 1.2f, holds: "🍔"), Friend("fox", 40, Pose.Eat, 1.2f, holds: "🍔").Round(.8f).Feels(Feeling.Yummy),
                        Pic("🍔", 300, -270, 170).Comes(.3f), Pic("🍔", 300, -170, 170).Comes(.5f), Pic("🍔", 300, -70, 170).Comes(.7f)),
                    Somebody("him Bear", "bear", -520, Pose.Wave, 1.15f),
                    Somebody("she Mei", "mei", 640, Pose.TakeAPhoto, 1.1f))),
            ("she Pip", "Boom, boom! Let's cheer for her!", "Go, Pip, go!", "It's a girl, but this one has no drum.",
                Water(1.5f, 200, Mood.Day,
                    Wave(-250),
                    Spot("she Pip", 40, -20, 520, 520, Boat("yellow", 0, 50, 940, Aboard("pip", 60, Pose.Cheer, 1.05f), BigDrum(60, -80, 300)),
                        Boat("yellow", 0, 50, 940, AsOne(Aboard("pip", 60, Pose.Dance, 1.05f).Feels(Feeling.Laughs)).At(0, 0).Bobs(0, 80, .2f, .2f).Bobs(0, 80, .9f, .2f),
                            BigDrum(60, -80, 300)).Wobbles(4, .3f).Wobbles(4, 1),
                        Pic("🎵", 260, 240, 170).Comes(.3f), Pic("🎶", 420, 380, 190).Comes(.7f)),
                    Wave(-300),
                    Jetty(0, 1900),
                    Somebody("he Jun", "jun", -700, Pose.Clap, 1),
                    Somebody("she Rabbit", "rabbit", 700, Pose.Clap, 1))),
            ("him Zarir", "His eyes are shut. Don't wake him!", "Shh. He wins in his dreams.", "Look at him: he's wide awake!",
                Page(new Backdrop(Place.Beach, Mood.Evening),
                    Spot("him Zarir", 0, -220, 700, 300, Friend("zarir", 0, Pose.Sleep, 1.3f),
                        Friend("zarir", 0, Pose.Sleep, 1.3f), Scenic.Oval(180, 60, 50, 40, "#FFFFFFE0").Comes(.2f), Scenic.Oval(250, 130, 80, 64, "#FFFFFFE0").Comes(.4f), AsOne(Scenic.Oval(250, 300, 430, 250, "#FFFFFFE8"), Pic("🏆", 250, 300, 200)).Comes(.6f)),
                    Somebody("him Bear", "bear", -680, Pose.Stand, 1.1f),
                    Somebody("she Owl", "owl", 740, Pose.Wave, 1))),
            ("she Mei", "Smile at her, and she says \"Click!\"", "Now we are all in her picture.", "Does she have a camera? No.",
                OnTheJetty(Mood.Day, 1.7f,
                    Somebody("she Mei", -560, Friend("mei", -560, Pose.TakeAPhoto, 1.2f).FacingRight(),
                        Friend("mei", -560, Pose.TakeAPhoto, 1.2f).FacingRight(), Scenic.Oval(-470, 120, 420, 420, "#FFFFFFD0").Comes(.2f).Leaves(.5f),
                        AsOne(Framed(Page(Place.Sea, Friend("mei", -380, Pose.Wave), Friend("grandma", 0, Pose.Wave), Friend("fox", 380, Pose.Cheer)), -120, 370, 420, 275)).Comes(.7f)),
                    Somebody("she Grandma", "grandma", 300, Pose.Wave),
                    Somebody("him Fox", "fox", 660, Pose.Cheer, 1))),
            ("him Bear", "The boat goes down on his side. Help him!", "He's strong, but he's heavy, too.", "This boy isn't in a boat.",
                Water(1.6f, -100, Mood.Day,
                    Spot("him Bear", 0, -60, 900, 560, Boat("red", -20, -40, 1200, Aboard("bear", 330, Pose.Cheer, 1).Feels(Feeling.Worried)).Turned(-13),
                        Boat("red", -20, -40, 1200, Aboard("bear", 330, Pose.Cheer, 1).Feels(Feeling.Happy), Friend("🐘", -120, Pose.Cheer, .9f, 700).Moves(-120, -240, .2f, .5f)).Turned(-13).Turns(0, .7f, .3f)),
                    Wave(-310),
                    Jetty(-780, 420), Jetty(800, 420),
                    Somebody("him Jun", "jun", -770, Pose.Wave, .9f),
                    Somebody("she Owl", "owl", 780, Pose.Wave, .9f))),
            ("she Rabbit", "She's in the air. Catch her!", "Hop! Here she is again.", "Her feet are on the ground.",
                Page(Place.Playground,
                    Spot("she Rabbit", 60, 0, 480, 700, AsOne(BigDrum(60, -260, 400), Friend("rabbit", 60, Pose.Fly, .85f, -180).Bobs(0, 40, .2f, .4f).Meant()),
                        BigDrum(60, -260, 400).Wobbles(5, .3f).Wobbles(5, 1.3f), Friend("rabbit", 60, Pose.Jump, .85f, -130).Moves(60, -210, 0, .3f).Moves(60, -140, .35f, .4f).Moves(60, -210, .9f, .4f).Moves(60, -140, 1.35f, .4f).Meant()),
                    Somebody("she Mouse", "mouse", -500, Pose.Stand, 1.05f),
                    Somebody("him Panda", "panda", 620, Pose.Think, 1.1f))),
            ("him Jun", "There's something red in his hand. Wave to him!", "Oops! Up, up and away!", "That isn't red.",
                Page(new Backdrop(Place.River, Mood.Evening),
                    Somebody("him Jun", 500, Friend("jun", 500, Pose.Hold, 1.15f, holds: "🎈"),
                        Friend("jun", 500, Pose.Hold, 1.15f, holds: "🎈").Feels(Feeling.Laughs).Moves(460, -190, .1f, 1.4f).Meant()),
                    Somebody("him Fox", "fox", -190, Pose.Hold, 1, "🍏"),
                    Somebody("she Mei", "mei", -640, Pose.Hold, 1.1f, "🍌"))),
            ("she Owl", "She can see the finish line from here. Ask her!", "\"They are coming!\" she says.", "She can't see that far.",
                Water(1.5f, 0, Mood.Evening,
                    Finish(-640, 60, 560),
                    Wave(-200, Mood.Evening),
                    Jetty(200, 1500),
                    Somebody("she Owl", 20, Friend("owl", 20, Pose.UseATelescope, 1.3f), Yellow(-430, 0, 520).Moves(-600, 0, .1f, 2.5f), Friend("owl", 20, Pose.Point, 1.3f)),
                    Somebody("she Rabbit", "rabbit", 390, Pose.Eyes, 1),
                    Somebody("him Zarir", "zarir", 720, Pose.Shrug, 1))),
        ];
        const string opening = "So many friends! I talk about him or her, and you find them.";
        return By(new C7_L22_V5
        {
            initStr = opening,
            init_clip = Spoken(opening),
            data = [.. friends.Select(f => new C7_L22_V5_Data { r_str = f.Reply, a_clip = Spoken(f.Reply), w_str = f.Wrong, w_clip = Spoken(f.Wrong) })],
        }, () => AskOnPages(Place.River, "mei", [.. friends.Select(f => new QuestionPage(f.Line, f.Name, f.Page))]));
    }

    // The smallest team wants to be first now, and Grandpa's clock is running.
    public Node V7()
    {
        const string opening = "One more race! My stopwatch is fast. Are you faster?", again = "Oh! Try another one, quick!";
        const float dial = 176;
        Node Thing(string name, Sprite picture, float x, float size = 400) => Spot(name, picture, x, Ground - 20 + size * .46f, size, thing => thing);
        // All who have come already sit in it, and whoever comes now lands a moment later.
        Node Ready(int come, float x = 430, float y = 235, float size = 920, bool lands = false)
        {
            Node? From(int question, Node who) => question >= come ? null : lands && question == come - 1 ? who.Appears(.4f) : who;
            return Boat("blue", x, y, size,
                From(6, Rows("panda", 425, .64f)),
                From(6, Rows("bear", 305, .64f)),
                From(5, Rows("mei", 205, .64f)),
                From(4, Rows("jun", 95, .64f)),
                From(1, Aboard("pip", -140, Pose.Cheer, .8f)),
                From(2, BigDrum(-140, -85, 230)),
                From(3, Pic(Dumpling, -40, -70, 150).Floating()));
        }
        // Whatever is right jumps off the jetty, and is in the boat.
        Node Comes(Node boat, int come, string name, Node waits, float x, float y, float width, float height, Node jumps, params IEnumerable<Node> then) =>
            Spot(name, x, y, width, height, waits, [new Instead { of = boat }, Ready(come + 1, lands: true).Bobs(0, -30, .4f, .3f), jumps.Leaves(.4f), .. then]);
        Func<Node, Node> ComesAlong(int come, string name, Sprite picture, float x, float size = 400) => boat =>
            Comes(boat, come, name, Pic(picture, x, Ground - 20 + size * .46f, size), x, Ground + size * .46f, size, size, Pic(picture, x, Ground + size * .46f, size).Moves(430, 300, 0, .4f));
        // From near, beside the pier where the clock is: whoever was called sits in the boat already.
        static Node Near(Mood hour, float pip, params string[] who) => Group("near", 0, 0, World.Width, World.Height, Inside("#3F86E0", hour,
        [
            Scenic.Plank(0, -95, 760, 56),
            OnABench("pip", pip, -70, Pose.Cheer, 1),
            BigDrum(pip, -75, 250),
            Scenic.Plank(0, -270, 1400, 64),
            .. who.Zip(SideBySide(who.Length, 540), (one, x) => OnABench(one, x + 260, -240, Pose.Cheer, 1.3f)),
            Jetty(-780, 480),
        ]));
        Func<Node, Node> Joins(int come, string name, float x, Mood hour, params string[] who)
        {
            Node All(Pose pose) => AsOne(who.Zip(SideBySide(who.Length, 350), (one, aside) => Friend(one, x + aside, pose, .95f)));
            return boat => Comes(boat, come, name, All(Pose.Wave), x, -100, 350 * who.Length, 480, All(Pose.Jump).Moves(130, 300, 0, .4f), Near(hour, who.Length == 1 ? -120 : 260, who).Appears(.45f));
        }
        Node At(Mood hour, int come, Func<Node, Node> right, params IEnumerable<IPiece?> there)
        {
            var boat = Ready(come);
            return High(hour, [boat, Jetty(0, 1900), .. there, right(boat)]);
        }

        // Snail has tried it first.
        var alone = Boat("blue", 430, 235, 920, Aboard("snail", 60, size: 1.5f).Feels(Feeling.Worried));
        var crew = AsOne(new[] { "pip", "jun", "mei", "bear", "panda" }.Zip(SideBySide(5, 270), (who, x) => Friend(who, x + 230, Pose.Wave, .85f)));

        Node[] pages =
        [
            High(Mood.Day,
                Spot("dragon boat", 430, 255, 900, 380, Ready(1), Ready(2).Bobs(0, 30, .1f, .4f)),
                Jetty(0, 1900),
                Thing("duck", "rubber-duck", -200),
                Thing("ring", "🛟", 480)),
            At(Mood.Day, 2, ComesAlong(2, "drum", "scenery/drum", 230), Thing("guitar", "🎸", -270), Thing("trumpet", "🎺", 710)),
            At(Mood.Day, 3, ComesAlong(3, "rice dumpling", Dumpling, -270), Thing("melon", "🍉", 230), Thing("carrot", "🥕", 710)),
            At(Mood.Day, 4, Joins(4, "him", 120, Mood.Day, "jun"), Somebody("her", "mei", -260, Pose.Wave, .95f)),
            At(Mood.Evening, 5, Joins(5, "her", -260, Mood.Evening, "mei"), Somebody("him", "zarir", 60, Pose.Wave, .95f)),
            At(Mood.Evening, 6, Joins(6, "them", 440, Mood.Evening, "bear", "panda"), Somebody("her", "grandma", -260, Pose.Wave, .95f)),
            High(Mood.Night,
                Spot("one", 430, 265, 900, 360, alone),
                Jetty(0, 1900),
                Spot("team", 230, -130, 1380, 440, crew, new Instead { of = alone }, Ready(7).Bobs(0, 40, .1f, .3f).Bobs(0, 40, .8f, .3f), Friend("snail", 100, size: 1.5f, y: Ground + 55).Feels(Feeling.Laughs))),
            High(Mood.Night,
                Jetty(0, 1900),
                Thing("duck", "rubber-duck", 330, 320),
                Thing("drum", "scenery/drum", 740, 340),
                Spot("finish line", -160, 120, 740, 600, AsOne(Finish(-160, 140, 760), Ready(7, 590, 230, 680)),
                    Finish(-160, 140, 760), Ready(7, 590, 230, 680).Moves(-150, 60, .1f, 1.4f), Firework(330, 340, 300, "#FF7FA5", 1), Firework(700, 300, 360, "#FFD25A", 1.4f))),
        ];
        string[] answers = ["dragon boat", "drum", "rice dumpling", "him", "her", "them", "team", "finish line"];
        string[] lines =
        [
            "It has a dragon's head, and it floats.",
            "Boom! It tells us when to row.",
            "We'll be hungry. What's in the green leaves?",
            "Jun is strong. Call him!",
            "Mei can row, too. Call her!",
            "Bear and Panda want to come. Call them!",
            "One friend can't row this boat alone. Who can?",
            "Faster! Where are we going?",
        ];
        var part = new C7_L22_V7 { initStr = opening, initClip = Spoken(opening), secondRead = "fx:ticking", ring = "fx:alarm" };
        var scene = By(part, () => AskOnPages(Place.Sea, "grandpa", [.. lines.Select((line, i) => new QuestionPage(line, answers[i], pages[i]))]));
        foreach (var question in part.problems) (question._wrongDescription, question._wrongAudio) = (again, Spoken(again));
        foreach (var spot in part.cardTransList) spot.Add(Group("select", 0, 0, 0, 0));
        part.needle = Group("needle", 0, 0, 0, 0, Flat("hand", 0, 36, 13, 80, Color.Red, 6), Pill("axle", 0, 0, 26, 26, Color.Ink));
        scene.Add(Friend("grandpa", -740, Pose.Hold, 1.1f).FacingRight());
        scene.Add(Group("stopwatch", -740, -85, 0, 0,
            Flat("knob", 0, dial / 2 + 20, 50, 50, "#8CA0C4", 16),
            Pill("case", 0, 0, dial + 40, dial + 40, "#5B6E91"),
            Pill("dial", 0, 0, dial, dial, Color.White),
            Group("marks", 0, 0, 0, 0, Enumerable.Range(0, 10).Select(i =>
                Pill("mark", MathF.Sin(i * MathF.Tau / 10) * dial * .42f, MathF.Cos(i * MathF.Tau / 10) * dial * .42f, 15, 15, i == 0 ? Color.Red : "#8CA0C4"))),
            Group("running hand", 0, 0, 0, 0, Flat("hand", 0, 30, 8, 62, Color.Blue, 4), new AnimateRotate { m_Axis = new(0, 0, -1), _speed = 1.5f }),
            part.needle,
            // His hands.
            AsOne(new[] { -1, 1 }.Select(side => Scenic.Oval(side * 106, -16, 54, 62, "#F9CDA8", "#E9A984")))));
        return scene;
    }

    // Whoever is found carries a ring of the long dragon. It grows from the afternoon into the night.
    public Node V8()
    {
        Node Waits(string who, float x, Pose pose = Pose.Stand, float size = 1.05f) => Somebody(who, who, x, pose, size);
        Node There(Place place, Mood hour, params IEnumerable<IPiece?> there) => View(new(place, hour), 1.2f, 0, 30, there);
        Node Rowing(string who, float x, float size, float low = 0) => Spot(who, x, -60, 420, 480, Friend(who, x, Pose.Row, size, -330 - low).Meant(),
            Friend(who, x, Pose.Row, size, -330 - low).Feels(Feeling.Laughs).Moves(x - 60, -330 - low, .1f, 1.5f).Meant());
        Node Seated(string who, float x, float size, float y) => Spot(who, x, y + 250, 230, 420, Friend(who, x, Pose.Stand, size, y).Meant(),
            Friend(who, x, Pose.Cheer, size, y).Bobs(0, 50, .1f, .3f).Bobs(0, 50, .8f, .3f).Meant());
        Node Swims(string who, float x, Node? hat = null) => Spot(who, x, 30, 420, 440, AsOne(Friend(who, x, Pose.Wave, 1.35f, -670).Wears(Clothes.Bathing).Meant(), hat),
            Friend(who, x, Pose.Cheer, 1.35f, -670).Wears(Clothes.Bathing).Bobs(0, 60, .1f, .3f).Meant());
        Node Behind(string who, float x, float size, float y) => Spot(who, x, 0, 500, 640,
            AsOne(Sunk(Friend(who, x, Pose.Stand, size, y), x, y), Pic("scenery/drum", x, -160, 520)),
            Sunk(Friend(who, x, Pose.Cheer, size, y + 200), x, y + 200), Pic("scenery/drum", x, -160, 520));
        static Node Sunk(Node friend, float x, float y) => friend.Meant().At(x, -300).InAHole((-300 - y) / friend.Height * 500);
        Node SnailRows() => AsOne(Friend("snail", 60, size: 1.6f), Pic(Paddle, 10, 85, 430).Turned(80).Floating()).Wobbles(4, .4f).Wobbles(4, 1.4f);

        (string Who, string Clue, string Reply, Mood Hour, Node Page)[] riddles =
        [
            ("snail", "She has no arms, but she has a paddle.", "It's Snail! Look, no hands!", Mood.Day, There(Place.Beach, Mood.Day,
                Somebody("snail", 60, SnailRows(), SnailRows()),
                Waits("bear", -500, Pose.Wave, .95f), Waits("mei", 650, Pose.Wave))),
            ("pip", "Only her yellow feathers stick out behind the drum.", "It's Pip! Boom, boom, boom!", Mood.Day, There(Place.River, Mood.Day,
                Spot("pip", -430, -130, 620, 520, AsOne(Friend("pip", -430, Pose.Stand, 1.2f, -350).InAHole(92), BigDrum(-430, -170, 620)), Friend("pip", -430, Pose.Cheer, .85f, -150).Meant(), BigDrum(-430, -170, 620)),
                Waits("rabbit", 180), Waits("panda", 640, Pose.Think))),
            ("fox", "He looks for his dinner with a telescope.", "It's Fox! There it is!", Mood.Day, Water(1.4f, 0, Mood.Day,
                Spot("fox", 60, 130, 900, 500, Boat("blue", 40, 80, 1000, Aboard("fox", 130, Pose.UseATelescope, 1)), Boat("blue", 40, 80, 1000, Aboard("fox", 130, Pose.Cheer, 1)).Bobs(0, 40, .1f, .3f)),
                Wave(-220),
                Jetty(-760, 480), Jetty(760, 480),
                Waits("bear", -740, size: .95f), Waits("mouse", 740, Pose.Clap))),
            ("grandma", "She cooks for all three teams.", "It's Grandma! One for each team.", Mood.Evening, There(Place.Park, Mood.Evening,
                Somebody("grandma", 60, Friend("grandma", 60, Pose.Cook, 1.1f), Friend("grandma", 60, Pose.Cook, 1.1f).Feels(Feeling.Laughs)),
                Waits("jun", -560, Pose.Wave), Waits("owl", 650, Pose.Stand))),
            ("bear", "He's so big that his boat is low in the water.", "It's Bear! Now everybody is wet.", Mood.Evening, Water(1.5f, 0, Mood.Evening,
                Rowing("panda", -580, .85f), Rowing("rabbit", 660, .85f), Rowing("bear", 50, 1.15f, 130), Wave(-330, Mood.Evening))),
            ("panda", "There's a coconut on his head.", "It's Panda! He drinks his hat.", Mood.Evening, Water(1.3f, 0, Mood.Evening,
                Swims("panda", -620, Pic("🥥", -620, 150, 220).Meant()), Swims("fox", 40), Swims("zarir", 670),
                Wave(-230, Mood.Evening))),
            ("zarir", "He has a black mask and a long grey tail.", "It's Captain Zarir! Oops, a banana!", Mood.Evening, There(Place.ShipDeck, Mood.Evening,
                Waits("zarir", 620, Pose.Promise),
                Waits("jun", -520, Pose.Wave), Waits("grandma", 60, Pose.Clap, .95f))),
            ("rabbit", "Her long, long ears stick out behind a drum.", "It's Rabbit! The moon sits on her ears.", Mood.Night, Water(1.5f, 0, Mood.Night,
                Wave(-230, Mood.Night),
                Jetty(0, 1900),
                Behind("mouse", -560, 1.2f, -390), Behind("rabbit", 20, 1.1f, -470), Behind("panda", 600, 1.2f, -580))),
            ("owl", "Her eyes are as big as two moons.", "It's Owl! Which moon is the real one?", Mood.Night, Water(1.5f, 0, Mood.Night,
                Wave(-230, Mood.Night),
                Jetty(0, 1900),
                Waits("pip", -600, size: 1.25f), Waits("owl", 0, size: 1.25f), Waits("zarir", 600, size: 1.15f))),
            ("mouse", "She sits between Pip and Snail.", "It's Mouse! Now she has the drum.", Mood.Night, Water(1.5f, 0, Mood.Night,
                Pic("scenery/yellow dragon boat", 60, -90, 1200).Floating(),
                Seated("snail", 455, 1.1f, -235), Seated("mouse", 205, 1, -305), Seated("pip", -15, 1, -305),
                Pic("scenery/yellow dragon boat front", 60, -90, 1200).Floating(),
                Wave(-355, Mood.Night))),
        ];
        const string ask = "Who is it?";
        var part = new C7_L22_V8
        {
            who_str = ask,
            who_clip = Spoken(ask),
            data = [.. riddles.Select(r => new C7_L22_V8_Data { strs = [r.Clue], clips = Spoken([r.Clue]) })],
        };
        var scene = By(part, () => AskOnPages(Place.Sea, "owl", [.. riddles.Select(r => new QuestionPage("", r.Who, r.Page, r.Reply).Then(Found(r.Who, r.Hour)))]));
        part.problems = [.. riddles.Select(r => new Question { _answer = r.Who })];
        scene.Add(Group("dragon", 0, 0, 0, 0,
            [.. Enumerable.Range(0, 10).Reverse().Select(i => Named($"ring {i}", AsOne(Ring(i, -385 + i * 90, 425 + MathF.Sin(i * 1.1f) * 12, 122))).With(answer: i + 1)),
                Pic("scenery/cloth dragon's head", -520, 430, 240).Floating()]));

        string[] carry = [.. riddles.Select(r => r.Who)];
        static float At(int i) => -690 + i * 171;
        return WithCounter(scene, part, Water(1.4f, 0, Mood.Night,
        [
            Firework(-400, 390, 280, "#FF7FA5", .3f), Firework(-30, 390, 290, "#FFD25A", .9f), Firework(320, 390, 270, "#8FE3FF", 1.5f),
            Wave(-230, Mood.Night),
            Jetty(0, 1900),
            .. carry.Select((_, i) => i).Reverse().Select(i => Ring(i, At(i), 165 + MathF.Sin(i * 1.1f) * 24, 225).Bobs(0, 36, i * .12f, .35f).Bobs(0, 36, 1 + i * .12f, .35f).Bobs(0, 36, 2 + i * .12f, .35f)),
            Pic("scenery/cloth dragon's head", -800, 190, 310).Floating().Bobs(0, 40, 0, .4f).Bobs(0, 40, 1, .4f),
            .. carry.Select((who, i) => Friend(who, At(i), Pose.Cheer, who switch { "snail" => 1, "pip" or "mouse" or "owl" => .8f, "rabbit" => .62f, _ => .68f })),
        ])).Ends("grandma", "Ten friends, and one long dragon!");
    }

    /// <summary>Whoever was meant, from near, with what the riddle said.</summary>
    static Node Found(string who, Mood hour)
    {
        Node Near(Place place, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.5f, 0, 60, with);
        static Node Wet(string who, float x) => AsOne(Friend(who, x, Pose.Row, .8f, -330).Feels(Feeling.Surprised).Meant(), Pic("💦", x + 130, 260, 150).Floating().Moves(x + 130, 170, 0, .6f));
        return who switch
        {
            "snail" => Water(1.6f, 0, hour, Boat("yellow", 0, -60, 1250, Aboard("snail", 60, size: 1.5f), Pic(Paddle, 250, 60, 430).Turned(60).Turns(110, .2f, .5f).Turns(60, .8f, .5f)).Moves(-60, -60, .1f, 2), Wave(-370, hour)),
            "pip" => Near(Place.River, Friend("pip", 0, Pose.Dance, .9f, -60).Meant().Bobs(0, 60, .1f, .2f).Bobs(0, 60, .8f, .2f), BigDrum(0, -190, 700)),
            "fox" => Near(Place.Hills, Friend("fox", -420, Pose.UseATelescope, 1.05f).FacingRight(), Friend("grandma", 380, Pose.Hold, 1.05f, holds: Dumpling)),
            "grandma" => Near(Place.Park, Friend("grandma", -580, Pose.Cheer, 1), AsOne(new[] { "bear", "rabbit", "pip" }.Select((team, i) => Friend(team, -90 + i * 380, Pose.Hold, .95f, holds: Dumpling)))),
            "bear" => Water(1.7f, 0, hour, Friend("bear", 0, Pose.Row, 1.22f, -500).Feels(Feeling.Laughs).Meant(), Wave(-330, hour), Wet("panda", -650), Wet("rabbit", 650)),
            "panda" => Near(Place.Island, Friend("panda", -200, Pose.Drink, 1.05f, holds: "🥥"), Friend("fox", 340, Pose.Laugh, 1.05f)),
            "zarir" => Near(Place.ShipDeck, Friend("zarir", 0, Pose.Fall, 1.25f)),
            "rabbit" => Near(Place.Hills, Pic("🌕", 390, 345, 180).Floating(), Friend("rabbit", 390, Pose.Stand, .95f), Friend("mouse", -170, Pose.PointUp, 1.4f).FacingRight()),
            "owl" => Water(1.4f, 0, hour, Pic("🌕", -660, 150, 270).Floating(), Pic("🌕", 660, 210, 270).Floating(), Wave(-220, hour), Jetty(0, 1900), Friend("owl", 0, Pose.Shrug, 1.3f)),
            _ => Water(1.4f, 0, hour, Wave(-220, hour), Jetty(0, 1900), Friend("mouse", -200, Pose.Drum, 1.5f), Friend("snail", 480, size: 1.5f, y: Ground + 55).Feels(Feeling.Laughs)),
        };
    }

    static Node Ring(int i, float x, float y, float size) => Pic($"scenery/{new[] { "red", "blue", "green", "purple" }[i % 4]} ring of a cloth dragon", x, y, size).Floating();
}
