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
                Spot("dragon", -640, -130, 400, 480, Friend("🐉", -640, Pose.Stand, 1.15f, -330)),
                Jetty(-720, 700)),
            "Yes! And the drummer sits behind the head."),
        new("They row together, and they all wear red scarves. What are they?", "team", Page(Place.River,
                Spot("team", 330, -60, 1050, 560,
                    AsOne(InScarves(Pose.Stand)),
                    AsOne(InScarves(Pose.Cheer)).Bobs(0, 50, .1f, .2f).Bobs(0, 50, .7f, .2f)),
                Somebody("one", "jun", -660, Pose.Hold, holds: "🥥")),
            "One for all, and all for one!"),
        new("It's a little green parcel, and you can eat it.", "rice dumpling", Page(Place.Kitchen,
                Scenic.Plank(0, Ground - 50, 1940, 110),
                Spot("rice dumpling", 60, -110, 460, 480, Pic(Dumpling, 60, -110, 520),
                    Pic(Dumpling, 60, -110, 520).Wobbles(6, .1f), Steam(60, 190, 1.4f), Friend("snail", 470, size: .95f).Feels(Feeling.Yummy).Comes(.3f)),
                Spot("present", -480, -170, 330, 360, Pic("🎁", -480, -170, 380)),
                Spot("apple", 800, -190, 260, 260, Pic("🍎", 800, -190, 260))),
            "Mmm! It's still warm."),
        new("Run to it! The race is over there.", "finish line", Water(1.4f, -300, Mood.Day,
                Wave(-190),
                Jetty(0, 1900),
                Spot("finish line", 360, 20, 820, 720, Pic(FinishLine, 360, 22, 880).Floating(),
                    Pic(FinishLine, 360, 22, 880).Floating(), Friend("🦀", 900, Pose.Stand, .8f, -370).Moves(300, -370, .1f, 1.6f), Pic("🎉", 40, 40, 230).Comes(1.4f), Pic("🎉", 690, 40, 230).Comes(1.6f).Mirrored()),
                Spot("flag", -300, -130, 260, 440, Pic("🚩", -300, -140, 400)),
                Spot("drum", -690, -190, 400, 330, Pic("scenery/drum", -690, -190, 420))),
            "The crab is first. Sideways!"),
        new("Throw the ball to him!", "him", Throwing("him"), "Good catch, Jun!"),
        new("Now throw it to her!", "her", Throwing("her"), "Mei catches it with one hand."),
        new("Now throw it to them!", "them", Throwing("them"), "Oh! They both want it."));

    static IEnumerable<Node> InScarves(Pose pose) => new[] { "bear", "panda", "fox", "rabbit" }.Zip(SideBySide(4, 265), (who, x) => Friend(who, x + 330, pose, 1).Wears(Clothes.Scarf));

    /// <summary>One boy among girls, one girl among boys, and two together.</summary>
    static Node Throwing(string to)
    {
        static Node Ball(float x, float y) => Pic("🏀", 0, -760, 230).Moves(x, y, .05f, .6f).Leaves(.65f);
        static Node One(string name, string who, float x, float size = 1.2f) => Somebody(name, x, Friend(who, x, Pose.Wave, size, -390),
            Friend(who, x, Pose.Cheer, size, -390).Leaves(.65f), Friend(who, x, Pose.Hold, size, -390, "🏀").Feels(Feeling.Happy).Appears(.65f), Ball(x, -100));
        static Node Both(float x, string one, string other) => Spot("them", x, -60, 600, 560,
            AsOne(Friend(one, x - 170, Pose.Wave, 1.1f, -390), Friend(other, x + 170, Pose.Wave, 1.1f, -390)),
            Friend(one, x - 250, Pose.Push, 1.1f, -390).AtIt().FacingRight(), Friend(other, x + 250, Pose.Push, 1.1f, -390).AtIt(), Ball(x, -100), Pic("🏀", x, -100, 230).Appears(.65f).Wobbles(20, .9f).Wobbles(20, 1.5f));
        return to switch
        {
            "him" => View(new(Place.Beach), 1.3f, 200, 40, One("her", "mei", -640), One("him", "jun", -130, 1.3f), Both(530, "grandma", "rabbit")),
            "her" => View(new(Place.Playground), 1.4f, -200, 40, Both(-500, "fox", "panda"), One("her", "mei", 130, 1.3f), One("him", "jun", 660)),
            _ => View(new(Place.Island, Mood.Evening), 1.2f, 0, 40, One("her", "mei", -700, 1.1f), Both(-30, "bear", "panda"), One("him", "jun", 680, 1.1f)),
        };
    }

    public Node V5()
    {
        // Names tell who is "him" and who is "her". With each of them stand others, one of whom is a boy or a girl as well.
        (string Name, string Line, string Reply, string Wrong, Node Page)[] friends =
        [
            ("him Fox", "I can hear his tummy from here. Can you see him?", "Yes, that's him. His mouth is full!", "You're right, it's a boy. But this one isn't eating.",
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
                        Pic("🎵", -200, 280, 170).Comes(.3f), Pic("🎶", 330, 330, 190).Comes(.7f)),
                    Wave(-300),
                    Jetty(0, 1900),
                    Somebody("he Jun", "jun", -700, Pose.Hold, 1, "🥥"),
                    Somebody("she Rabbit", "rabbit", 700, Pose.Clap, 1))),
            ("him Zarir", "His eyes are shut. Don't wake him!", "Shh. He wins in his dreams.", "Look at him: he's wide awake!",
                Page(new Backdrop(Place.Beach, Mood.Evening),
                    Spot("him Zarir", 0, -220, 700, 300, Friend("zarir", 0, Pose.Sleep, 1.3f),
                        Friend("zarir", 0, Pose.Sleep, 1.3f), Scenic.Oval(180, 60, 50, 40, "#FFFFFFE0").Comes(.2f), Scenic.Oval(250, 130, 80, 64, "#FFFFFFE0").Comes(.4f), AsOne(Scenic.Oval(250, 300, 430, 250, "#FFFFFFE8"), Pic("🏆", 250, 300, 200)).Comes(.6f)),
                    Somebody("him Bear", "bear", -680, Pose.Stand, 1.1f),
                    Somebody("she Owl", "owl", 740, Pose.Drink, 1f, "🥥"))),
            ("she Mei", "Smile at her, and she says \"Click!\"", "Now we are all in her picture.", "Does she have a camera? No.",
                OnTheJetty(Mood.Day, 1.7f,
                    Somebody("she Mei", -560, Friend("mei", -560, Pose.TakeAPhoto, 1.25f, -400).FacingRight(),
                        Friend("mei", -560, Pose.TakeAPhoto, 1.25f, -400).FacingRight(), Scenic.Oval(-470, 120, 420, 420, "#FFFFFFD0").Comes(.2f).Leaves(.5f),
                        AsOne(Framed(Page(Place.Sea, Friend("mei", -380, Pose.Wave), Friend("grandma", 0, Pose.Wave), Friend("fox", 380, Pose.Cheer)), -80, 190, 460, 300)).Comes(.7f)),
                    Somebody("she Grandma", "grandma", 300, Pose.Wave),
                    Somebody("him Fox", "fox", 690, Pose.Cheer))),
            ("him Bear", "The boat goes down on his side. Help him!", "He's strong, but he's heavy, too.", "This boy isn't in a boat.",
                Water(1.6f, -100, Mood.Day,
                    Spot("him Bear", 0, -60, 900, 560, Boat("red", -20, -40, 1200, Aboard("bear", 330, Pose.Cheer, 1).Feels(Feeling.Worried)).Turned(-13),
                        Boat("red", -20, -40, 1200, Aboard("bear", 330, Pose.Cheer, 1).Feels(Feeling.Happy), Friend("🐘", -120, Pose.Cheer, .9f, 700).Moves(-120, -240, .2f, .5f)).Turned(-13).Turns(0, .7f, .3f), Pic("💦", -560, -130, 260).Comes(.8f)),
                    Wave(-310),
                    Jetty(-780, 420), Jetty(800, 420),
                    Somebody("him Jun", "jun", -770, Pose.Wave, .9f),
                    Somebody("she Owl", "owl", 780, Pose.Wave, .9f))),
            ("she Rabbit", "She's in the air. Catch her!", "Hop! Here she is again.", "Her feet are on the ground.",
                Page(Place.Playground,
                    Spot("she Rabbit", 60, 0, 480, 700, AsOne(BigDrum(60, -260, 400), Friend("rabbit", 60, Pose.Fly, .85f, -120).Bobs(0, 40, .2f, .4f).Meant()),
                        BigDrum(60, -260, 400).Wobbles(5, .3f).Wobbles(5, 1.3f), Friend("rabbit", 60, Pose.Jump, .85f, -60).Moves(60, -190, 0, .3f).Moves(60, -90, .35f, .4f).Moves(60, -190, .9f, .4f).Moves(60, -100, 1.35f, .4f).Meant()),
                    Somebody("she Mouse", "mouse", -500, Pose.Stand, 1.05f),
                    Somebody("him Panda", "panda", 620, Pose.Think, 1.1f))),
            ("him Jun", "There's something red in his hands. Wave to him!", "He waves back with his flag.", "He has no flag.",
                Page(new Backdrop(Place.River, Mood.Evening),
                    Somebody("him Jun", 560, AsOne(Friend("jun", 560, Pose.Point, 1.2f), Pic("🚩", 255, 100, 340).Mirrored()),
                        Friend("jun", 560, Pose.Point, 1.2f).Feels(Feeling.Laughs),
                        Pic("🚩", 255, 100, 340).Mirrored().Turns(25, .1f, .3f).Turns(-25, .4f, .5f).Turns(25, .9f, .5f).Turns(0, 1.4f, .3f)),
                    Somebody("him Fox", "fox", -190, Pose.Hold, 1, "🥥"),
                    Somebody("she Mei", "mei", -640, Pose.Hold, 1.1f, "🍌"))),
            ("she Owl", "She can see the finish line from here. Ask her!", "\"They are coming!\" she says.", "She can't see that far.",
                Water(1.5f, 0, Mood.Evening,
                    Finish(-640, 60, 560),
                    Wave(-200, Mood.Evening),
                    Jetty(200, 1500),
                    Somebody("she Owl", 130, Friend("owl", 130, Pose.UseATelescope, 1.3f), Yellow(-330, 0, 420).Moves(-560, 0, .1f, 2.5f), Friend("owl", 130, Pose.PointUp, 1.3f)),
                    Somebody("she Rabbit", "rabbit", 500, Pose.Eyes, 1),
                    Somebody("him Zarir", "zarir", 800, Pose.Shrug, 1))),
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
        // All who have come already sit in it.
        Node Ready(int come, float x = 440, float y = 130, float size = 1000) => Boat("blue", x, y, size,
        [
            .. new[] { (4, "jun", 120f), (5, "mei", 240), (6, "panda", 490), (6, "bear", 365) }.Where(c => c.Item1 < come).Select(c => Aboard(c.Item2, c.Item3, Pose.Stand, .52f).Moves(c.Item3, -205, 0, 0)),
            come > 1 ? Aboard("pip", -30, Pose.Cheer, .74f) : null,
            come > 2 ? BigDrum(-30, -130, 220) : null,
            come > 3 ? Pic(Dumpling, -225, 40, 290).Floating() : null,
        ]);
        // Whatever is right jumps off the jetty, and is in the boat.
        Node Comes(int come, string name, Node waits, float x, float y, float width, float height, Node jumps) =>
            Spot(name, x, y, width, height, waits, Ready(come + 1).Appears(.4f), jumps.Leaves(.4f), Pic("💦", 60, 0, 260).Floating().Comes(.4f).Leaves(1.6f), Pic("💦", 800, 0, 260).Floating().Mirrored().Comes(.4f).Leaves(1.6f));
        Node ComesAlong(int come, string name, Sprite picture, float x, float size = 400) =>
            Comes(come, name, Pic(picture, x, Ground - 20 + size * .46f, size), x, Ground + size * .46f, size, size, Pic(picture, x, Ground + size * .46f, size).Moves(x * .4f + 200, 200, 0, .4f));
        Node Joins(int come, string name, float x, params string[] who)
        {
            Node All(Pose pose) => AsOne(who.Zip(SideBySide(who.Length, 250), (one, aside) => Friend(one, x + aside, pose, .84f)));
            return Comes(come, name, All(Pose.Wave), x, -60, 120 + 250 * who.Length, 560, All(Pose.Jump).Moves(x * -.4f + 130, 160, 0, .4f));
        }
        Node At(Mood hour, int come, params IEnumerable<IPiece?> there) => Water(1.4f, 0, hour, [Ready(come), Wave(-190, hour), Jetty(0, 1900), .. there]);

        Node[] pages =
        [
            Water(1.4f, 0, Mood.Day,
                Spot("dragon boat", 400, 60, 1000, 420, Boat("blue", 400, 100, 1000), Boat("blue", 400, 100, 1000, Aboard("pip", -110, Pose.Cheer, .8f)).Bobs(0, 30, .1f, .4f)),
                Wave(-190),
                Jetty(0, 1900),
                Thing("duck", "rubber-duck", -240, 340),
                Thing("ring", "🛟", 760, 340)),
            At(Mood.Day, 2, ComesAlong(2, "drum", "scenery/drum", 260, 440), Thing("guitar", "🎸", -230), Thing("trumpet", "🎺", 740)),
            At(Mood.Day, 3, ComesAlong(3, "rice dumpling", Dumpling, -220, 440), Thing("melon", "🍉", 270), Thing("coconut", "🥥", 730, 320)),
            At(Mood.Day, 4, Joins(4, "him", 700, "jun"), Somebody("her", "mei", -260, Pose.Wave, .84f)),
            At(Mood.Evening, 5, Joins(5, "her", -240, "mei"), Somebody("him", "zarir", 780, Pose.Wave, .84f)),
            At(Mood.Evening, 6, Joins(6, "them", 640, "bear", "panda"), Somebody("her", "grandma", -280, Pose.Wave, .84f)),
            Water(1.6f, 0, Mood.Evening,
                Spot("team", 330, 0, 1150, 500, Ready(7, 330, 30, 1250), Ready(7, 330, 30, 1250).Bobs(0, 60, .1f, .3f).Bobs(0, 60, .8f, .3f)),
                Wave(-260, Mood.Evening),
                Jetty(-640, 900),
                Somebody("one", "snail", -330, size: .95f)),
            Water(1.5f, 0, Mood.Evening,
                Spot("finish line", -260, 60, 600, 560, AsOne(Finish(-200, 60, 620), Ready(7, 640, 60, 900)), Finish(-200, 60, 620), Ready(7, 640, 60, 900).Moves(400, 60, .1f, 1.8f), Pic("🎉", -340, -60, 230).Comes(1)),
                Wave(-170, Mood.Evening),
                Jetty(0, 1900),
                Thing("flag", "🚩", 330, 330),
                Thing("lighthouse", "lighthouse", 780, 400)),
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
        scene.Add(Group("stopwatch", -740, -150, 0, 0,
            Flat("knob", 0, dial / 2 + 20, 50, 50, "#8CA0C4", 16),
            Pill("case", 0, 0, dial + 40, dial + 40, "#5B6E91"),
            Pill("dial", 0, 0, dial, dial, Color.White),
            Group("marks", 0, 0, 0, 0, Enumerable.Range(0, 10).Select(i =>
                Pill("mark", MathF.Sin(i * MathF.Tau / 10) * dial * .42f, MathF.Cos(i * MathF.Tau / 10) * dial * .42f, 15, 15, i == 0 ? Color.Red : "#8CA0C4"))),
            part.needle,
            // His hands.
            AsOne(new[] { -1, 1 }.Select(side => Scenic.Oval(side * 106, -16, 54, 62, "#F9CDA8", "#E9A984")))));
        return scene;
    }

    // Whoever is found carries a ring of the long dragon.
    public Node V8()
    {
        Node Waits(string who, float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null) => Somebody(who, who, x, pose, size, holds);
        Node Night(Place place, params IEnumerable<IPiece?> there) => Page(new Backdrop(place, Mood.Night),
        [
            // Lanterns shine on them.
            Scenic.Stretched("light of lanterns", 0, -110, 2300, 1150),
            Pic("🏮", -880, 170, 190).Floating(), Pic("🏮", 890, 230, 190).Floating(),
            .. there,
        ]);
        Node Rowing(string who, float x, float size, float low = 0) => Spot(who, x, -60, 420, 480, Friend(who, x, Pose.Row, size, -330 - low).Meant(),
            Friend(who, x, Pose.Row, size, -330 - low).Feels(Feeling.Laughs).Moves(x - 60, -330 - low, .1f, 1.5f).Meant());

        Node Seated(string who, float x, float size) => Spot(who, x, 0, 190, 380, Friend(who, x, Pose.Stand, size, who == "snail" ? -210 : -270).Meant(),
            Friend(who, x, Pose.Cheer, size, who == "snail" ? -210 : -270).Bobs(0, 50, .1f, .3f).Bobs(0, 50, .8f, .3f).Meant());

        (string Who, string One, string Other, string Reply, Node Page)[] riddles =
        [
            ("snail", "She has no arms.", "But she rows with her horns.", "It's Snail! Look, no hands!", Night(Place.Beach,
                Somebody("snail", 60, Friend("snail", 60, size: 1.5f), Friend("snail", 60, size: 1.5f).Moves(-60, Ground, .1f, 2), Pic(Paddle, -20, 170, 380).Turned(80).Comes(.1f)),
                Waits("bear", -460, Pose.Wave, .95f), Waits("mei", 620, Pose.Wave))),
            ("pip", "You can't see her behind the drum.", "But one yellow feather sticks out.", "It's Pip! Boom, boom, boom!", Night(Place.River,
                Spot("pip", -330, -130, 540, 480, AsOne(Friend("pip", -330, Pose.Stand, .78f, -235).Meant(), BigDrum(-330, -180, 520)), BigDrum(-330, -180, 520), Friend("pip", -330, Pose.Cheer, .78f, -235).Moves(-330, -70, .1f, .3f).Meant()),
                Waits("rabbit", 240), Waits("panda", 680, Pose.Think))),
            ("fox", "He has a telescope, and he is always hungry.", "Look at his orange tail!", "It's Fox! He can see his dinner.", Night(Place.Hills,
                Somebody("fox", 640, Friend("fox", 640, Pose.UseATelescope, 1), Friend("fox", 640, Pose.Eat, 1, holds: "🍚").Round(.7f)),
                Waits("bear", -460, size: .95f), Waits("mouse", 60, Pose.Clap))),
            ("grandma", "She cooks for three teams.", "The last rice dumpling is for them.", "It's Grandma! One for each team.", Night(Place.Park,
                Somebody("grandma", 60, Friend("grandma", 60, Pose.Cook, .95f), Friend("grandma", 60, Pose.Cook, .95f), Pic(Dumpling, -130, -60, 150).Comes(.1f).Moves(-130, 120, .2f, .5f), Pic(Dumpling, 300, -270, 170).Comes(.7f)),
                Waits("jun", -480, Pose.Sit, holds: null), Waits("owl", 640, Pose.Read))),
            ("bear", "He's big and brown, and his boat is low in the water.", "He shouts: \"We are first!\"", "It's Bear! The fish are all wet.", Water(1.5f, 0, Mood.Night,
                Rowing("panda", -560, .8f), Rowing("rabbit", 660, .8f), Rowing("bear", 50, 1.05f, 130), Wave(-330, Mood.Night))),
            ("panda", "He's black and white.", "A coconut sits on his head.", "It's Panda! He drinks his hat.", Night(Place.Island,
                Somebody("panda", -420, AsOne(Friend("panda", -420, Pose.Shoulders, .95f), Pic("🥥", -420, 225, 140).Meant()), Friend("panda", -420, Pose.Drink, .95f, holds: "🥥")),
                Waits("fox", 100, Pose.Laugh), Waits("zarir", 620, Pose.Point))),
            ("zarir", "He's the captain, and he has a mask on his face.", "He forgets the word \"stop\".", "It's Zarir! Stop! Too late.", Night(Place.ShipDeck,
                Somebody("zarir", 640, Friend("zarir", 640, Pose.PointUp, 1), Friend("zarir", 640, Pose.Run, 1).FacingRight().Moves(690, Ground, .1f, .6f), Pic("💥", 840, 0, 230).Comes(.7f)),
                Waits("jun", -460, Pose.Wave), Waits("grandma", 60, Pose.Clap, .95f))),
            ("rabbit", "She hears the drum with long, long ears.", "She's more in the air than on the ground.", "It's Rabbit! She jumps over the moon.", Night(Place.Playground,
                Somebody("rabbit", 40, Friend("rabbit", 40, Pose.Listen, 1), Friend("rabbit", 40, Pose.Jump, 1).Bobs(0, 120, .1f, .3f).Bobs(0, 120, .9f, .3f)),
                Waits("mouse", -480), Waits("bear", 600, Pose.Drum))),
            ("owl", "She flies over the river.", "Her eyes are as big as two moons.", "It's Owl! Which moon is the real one?", Water(1.7f, 0, Mood.Night,
                Wave(-230, Mood.Night),
                Jetty(-640, 760), Jetty(700, 760),
                Spot("owl", 40, -60, 420, 420, Friend("owl", 40, Pose.Fly, .8f, -310).Meant(), Friend("owl", 40, Pose.Fly, .8f, -310).Moves(-200, -270, .1f, 1).Moves(200, -290, 1.2f, 1).Meant()),
                Waits("pip", -560, Pose.Drum), Waits("fox", 660, Pose.Point))),
            ("mouse", "She's small and grey, and she squeaks.", "In the yellow boat she sits in front of Snail.", "It's Mouse! And Snail is behind her.", Water(1.5f, 0, Mood.Night,
                Pic("scenery/yellow dragon boat", 0, -90, 1000).Floating(),
                Seated("snail", 330, 1), Seated("mouse", 150, .9f), Seated("pip", -30, .9f),
                Pic("scenery/yellow dragon boat front", 0, -90, 1000).Floating(),
                Wave(-310, Mood.Night))),
        ];
        const string ask = "Who is it?";
        var part = new C7_L22_V8
        {
            who_str = ask,
            who_clip = Spoken(ask),
            data = [.. riddles.Select(r => new C7_L22_V8_Data { strs = [r.One, r.Other], clips = Spoken([r.One, r.Other]) })],
        };
        var scene = By(part, () => AskOnPages(Place.Sea, "owl", [.. riddles.Select(r => new QuestionPage("", r.Who, r.Page, r.Reply).Then(Found(r.Who)))]));
        part.problems = [.. riddles.Select(r => new Question { _answer = r.Who })];
        scene.Add(Group("dragon", 0, 0, 0, 0,
            [.. Enumerable.Range(0, 10).Reverse().Select(i => Named($"ring {i}", AsOne(Ring(i, -385 + i * 90, 425 + MathF.Sin(i * 1.1f) * 12, 122))).With(answer: i + 1)),
                Pic("scenery/cloth dragon's head", -520, 430, 240).Floating()]));

        string[] carry = [.. riddles.Select(r => r.Who)];
        return WithCounter(scene, part, Water(1.4f, 0, Mood.Night,
        [
            Firework(-330, 390, 330, "#FF7FA5", .3f), Firework(230, 420, 380, "#FFD25A", .9f), Firework(820, 380, 300, "#8FE3FF", 1.5f),
            Wave(-230, Mood.Night),
            Jetty(0, 1900),
            .. carry.Select((_, i) => Scenic.Box(-640 + i * 160, 20, 16, 330, 8, "#C98E5C")),
            .. carry.Select((_, i) => i).Reverse().Select(i => Ring(i, -640 + i * 160, 180 + MathF.Sin(i * 1.1f) * 40, 230).Bobs(0, 36, i * .12f, .35f).Bobs(0, 36, 1 + i * .12f, .35f).Bobs(0, 36, 2 + i * .12f, .35f)),
            Pic("scenery/cloth dragon's head", -800, 250, 430).Floating().Bobs(0, 40, 0, .4f).Bobs(0, 40, 1, .4f),
            .. carry.Select((who, i) => Friend(who, -640 + i * 160, Pose.Cheer, .58f)),
        ])).Ends("grandma", "Ten friends, and one long dragon!");
    }

    /// <summary>Whoever was meant, from near, with what the riddle said.</summary>
    static Node Found(string who)
    {
        static Node Near(Place place, params IEnumerable<IPiece?> with) => View(new(place, Mood.Night), 1.5f, 0, 60, [Scenic.Stretched("light of lanterns", 0, -60, 2500, 1400), .. with]);
        return who switch
        {
            "snail" => Water(1.6f, 0, Mood.Night, Boat("yellow", 0, -10, 1300, Aboard("snail", 60, size: 1.5f), Pic(Paddle, 250, 60, 430).Turned(60).Turns(110, .2f, .5f).Turns(60, .8f, .5f)).Moves(-130, -10, .1f, 2), Wave(-330, Mood.Night)),
            "pip" => Near(Place.River, Friend("pip", 0, Pose.Dance, .9f, -60).Meant().Bobs(0, 60, .1f, .2f).Bobs(0, 60, .8f, .2f), BigDrum(0, -190, 700)),
            "fox" => Near(Place.Hills, Friend("fox", -130, Pose.Eat, 1.15f, holds: "🍚").Round(.7f), Pic("🔭", 480, -130, 480)),
            "grandma" => Near(Place.Park, Friend("grandma", -330, Pose.Cheer, 1.05f), Pic(Dumpling, 230, -130, 480), Pic(Dumpling, 620, -160, 400), Pic(Dumpling, 420, 130, 360).Floating().Comes(.2f)),
            "bear" => Water(1.7f, 0, Mood.Night, Friend("bear", 0, Pose.Row, 1.35f, -500).Feels(Feeling.Laughs).Meant(), Wave(-330, Mood.Night), Pic("💦", -640, -60, 360).Floating(), Pic("💦", 640, -60, 360).Floating().Mirrored()),
            "panda" => Near(Place.Island, Friend("panda", 0, Pose.Drink, 1.15f, holds: "🥥"), Pic("🥥", 560, -200, 330), Pic("🥥", -560, -200, 330)),
            "zarir" => Near(Place.ShipDeck, Friend("zarir", -160, Pose.Fall, 1.1f), Pic("💥", 420, 100, 520).Floating().Comes(.1f)),
            "rabbit" => Near(Place.Hills, Pic("🌕", 0, -20, 740).Floating(), Friend("rabbit", -560, Pose.Jump, .9f, -340).Moves(0, -250, .1f, .7f).Floating().Meant()),
            "owl" => Near(Place.River, Pic("🌕", -590, 90, 420).Floating(), Pic("🌕", 590, 90, 420).Floating(), Friend("owl", 0, Pose.Fly, 1.1f, -330).Floating().Meant().Bobs(0, 60, .2f).Bobs(0, 60, 1)),
            _ => Near(Place.Beach, Friend("mouse", -330, Pose.Cheer, 1.4f), Friend("snail", 400, size: 1.5f)),
        };
    }

    static Node Ring(int i, float x, float y, float size) => Pic($"scenery/{new[] { "red", "blue", "green", "purple" }[i % 4]} ring of a cloth dragon", x, y, size).Floating();
}
