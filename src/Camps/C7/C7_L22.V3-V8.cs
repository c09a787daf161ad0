/*
 * Builds the playable pages of one camp lesson as trees of nodes: questions on pictures, a song, a
 * talk, and three quizzes run by the parts C7_L22_V5, C7_L22_V7 and C7_L22_V8. Small helpers place
 * friends, things and water, and the page methods put these together, mostly with one picture for
 * waiting and one for being found. In the questions, the name of a spot ties it to the answer, so
 * the two must be spelled alike. Lists of answers, spoken lines and pages are matched by position.
 * The quizzes first make their part, then the scene through By, and only then change what the part
 * holds.
 */
namespace Kestova.Camps;

// Who is meant, what a race needs, and who carries the long dragon at night.
public sealed partial class C7_L22
{
    /// <summary>Somebody on the jetty, or wherever there is room.</summary>
    static Node Somebody(string name, float x, Node waits, params IEnumerable<IPiece?> found) => Spot(name, x, -60, 340, 560, waits, found);

    /// <summary>
    /// Makes the same friend twice, once waiting and once found. What is held goes into the second
    /// picture only if "then" is Pose.Hold: a flower held with Hold and Hold is still there, but a
    /// burger with Eat and Eat is gone when the friend is found.
    /// </summary>
    static Node Somebody(string name, string who, float x, Pose pose = Pose.Stand, float size = 1.05f, Sprite? holds = null, Pose then = Pose.Cheer) =>
        Somebody(name, x, Friend(who, x, pose, size, holds: holds), Friend(who, x, then, size, holds: then == Pose.Hold ? holds : null));

    /// <summary>
    /// Wave and jetty come first in the list, so that whoever is in "there" stands in front of
    /// them. The jetty is 1900 wide around 0, which carries friends placed from about -620 to 640.
    /// </summary>
    static Node OnTheJetty(Mood hour, float zoom, params IEnumerable<IPiece?> there) => Water(zoom, 0, hour, [Wave(-220, hour), Jetty(0, 1900), .. there]);

    /// <summary>
    /// Asks seven questions, each with its line, its answer, its page and its reply. Each answer
    /// has to be the name of one spot on its own page, such as "team" beside "caps" and "hats". The
    /// last three take their pages from Throwing, with the answer as the argument.
    /// </summary>
    public Node V3()
    {
        // Kept in a variable because two places need the very same node: the page, where crab and
        // duck run, and the Instead of the finish line, which puts the end of the race in their
        // place. A second copy there would not be the one on the page.
        var runners = AsOne(Friend("🦀", -815, Pose.Stand, .75f, -370), Friend("duck", -600, Pose.Run, .6f, -370).FacingRight());
        return AskOnPages(Place.Sea, "mei",
            new("You can sit in it and row, and it never bites. What is it?", "dragon boat", Water(1.5f, 0, Mood.Day,
                    Spot("dragon boat", 440, 0, 900, 600, Boat("yellow", 440, 0, 940), Yellow(440, 0, 940).Moves(330, 0, .2f, 2)),
                    Spot("shark", -170, -150, 330, 330, Pic("🦈", -170, -150, 360)),
                    Wave(-310),
                    Jetty(-670, 680),
                    Spot("dragon", -590, -100, 460, 540, Friend("🐉", -590, Pose.Stand, 1))),
                "Yes! And the drummer sits behind the head."),
            new QuestionPage("They're three friends, and they're all wearing red scarves. Who are they?", "team", Page(Place.River,
                    Trio("team", 620, AsOne(InScarves())),
                    Trio("caps", 0, Dressed("🧢", "mouse", "owl", "pip")),
                    Trio("hats", -620, Dressed("🎩", "rabbit", "zarir", "snail"))),
                "One for all, and one scarf for all!")
                // One scarf is enough for them.
                .Then(View(Place.River, 1.4f, 0, 60, AsOne(AsOne(InScarves()), AsOne(new[] { -225, 45 }.Select(neck => Scenic.Stroke("M 0 0 C 50 60 140 60 190 0", 54, "#F0485A", "#C42F45").At(neck, -72)))).Sized(1.3f))),
            new("It has rice inside and green leaves outside.", "rice dumpling", Page(Place.Kitchen,
                    Plank(0, Ground - 50, 1940, 110),
                    AsOne(new[] { -560, 0, 560 }.Select(x => Oval(x, -325, 460, 80, "#FFFFFF", "#C9D6E8"))),
                    Spot("cake", -560, -150, 400, 400, Pic("🧁", -560, -150, 360)),
                    Spot("apple", 0, -150, 400, 400, Pic("🍎", 0, -150, 350).Floating()),
                    Spot("rice dumpling", 560, -150, 400, 400, Pic(Dumpling, 560, -150, 360).Floating(),
                        AsOne(Rice(560, -190, 330), Steam(560, 10)),
                        AsOne(Oval(0, 0, 420, 130, "#63BE62", "#2F7F46"), Oval(0, 18, 350, 70, "#3F9A50"),
                            Friend(Ladybird, -110, Pose.Stand, .42f, 10).Meant(), Friend(Ladybird, 110, Pose.Stand, .42f, 10).Meant()).At(420, -350).Moves(270, -350, .2f, 2.6f))),
                "It's still warm, and the leaf is a boat!"),
            new("The crab and the duck are running. Where does the race end?", "finish line", Water(1.4f, -300, Mood.Day,
                    Wave(-190),
                    Jetty(0, 1900),
                    runners,
                    Spot("start line", -250, -148, 450, 450, Pic(StartLine, -250, -148, 450)),
                    // There they have a rest.
                    Spot("picnic", 730, -148, 450, 450, Pic(PicnicLine, 730, -148, 450), []),
                    Spot("finish line", 240, -148, 450, 450, Pic(FinishLine, 240, -148, 450),
                        Pic(FinishLine, 240, -148, 450), new Instead { of = runners },
                        Friend("duck", -500, Pose.Run, .6f, -370).FacingRight().Moves(-60, -370, .1f, 1.4f), Pic("💨", -190, -290, 130).Mirrored().Comes(.9f),
                        Friend("🦀", -250, Pose.Cheer, .8f, -370).Moves(290, -370, .1f, .9f), Torn(290, -130).Appears(.9f))),
                "The crab is first. Sideways!"),
            new("Throw the ball to him!", "him", Throwing("him"), "Good catch, Jun!"),
            new("Now throw it to her!", "her", Throwing("her"), "She's hugging it. It's her ball now!"),
            new("Now throw it to them!", "them", Throwing("them"), "Oh! They both want it."));
    }

    /// <summary>
    /// Zip gives each of the three a place from SideBySide. The result is a lazy sequence, so each
    /// run through it makes new friends; the page and the close view after it therefore call this
    /// separately and share no nodes.
    /// </summary>
    static IEnumerable<Node> InScarves() => new[] { "bear", "panda", "fox" }.Zip(SideBySide(3, 270), (who, x) => Friend(who, x, size: 1).Wears(Clothes.Scarf));

    /// <summary>
    /// Zip stops at the shorter list, so the names and the 3 in SideBySide belong together: a
    /// fourth name alone would get no place and would be left out without an error.
    /// </summary>
    static Node Dressed(Sprite hat, params string[] three) => AsOne(three.Zip(SideBySide(3, 270), (who, x) => Friend(who, x, wears: hat)));

    /// <summary>
    /// The team is made around 0 at full size, then shrunk to .73 and moved. Shrinking lifts the
    /// feet from Ground to .73 of Ground, and the shift by .27 of Ground brings them back, since
    /// .73 + .27 = 1. If one number changes, the other must too. Spots 600 wide fit at -620, 0 and
    /// 620 with 20 between them.
    /// </summary>
    static Node Trio(string name, float x, Node team) => Spot(name, x, -130, 600, 440, team.Sized(.73f).At(x, Ground * .27f), []);

    /// <summary>One boy among girls, one girl among boys, and two together.</summary>
    static Node Throwing(string to)
    {
        // It lies between two of them until somebody has it.
        var lies = to switch { "him" => -470, "her" => 450, _ => 430 };
        // Made once and shared, because each Instead below has to name the ball that lies on the
        // page. Its place fits the views at the end: for "them" the panda stands at 110 and Jun at
        // 750, and 430 is just halfway.
        var ball = Pic("🏀", lies, -300, 180);
        // A function, since each choice needs a flying ball of its own with its own goal. The
        // flight begins at .05 and lasts .6, so it ends at .65, the moment at which the ball
        // leaves and the caught one is seen.
        Node Thrown(float x) => Pic("🏀", lies, -300, 230).Moves(x, -100, .05f, .6f).Leaves(.65f);
        // Catching is a change of pictures at .65: the cheering friend leaves, and the same friend
        // holding the ball appears on the same spot. Meanwhile the lying ball is replaced by the
        // thrown one. The times here and in Thrown have to stay equal, or there would be two balls
        // or none for a moment.
        Node One(string name, string who, float x, float size = .95f) => Somebody(name, x, Friend(who, x, Pose.Stand, size, -390),
            Friend(who, x, Pose.Cheer, size, -390).Leaves(.65f), Friend(who, x, Pose.Hold, size, -390, "🏀").Feels(Feeling.Happy).Appears(.65f), new Instead { of = ball }, Thrown(x));
        // The pair is one spot, always named "them", whichever question is asked. Where it is the
        // answer, the two are bigger and closer: 1.1 at 170 from the middle instead of .92 at 200.
        // When found they stand 250 to each side, the left one turned to the right, so that both
        // push towards the ball, which appears between them at .65.
        Node Both(float x, string one, string other) => Spot("them", x, -60, 600, 560,
            to == "them" ? AsOne(Friend(one, x - 170, Pose.Stand, 1.1f, -390), Friend(other, x + 170, Pose.Stand, 1.1f, -390))
                : AsOne(Friend(one, x - 200, Pose.Stand, .92f, -390), Friend(other, x + 200, Pose.Stand, .92f, -390)),
            Friend(one, x - 250, Pose.Push, 1.1f, -390).AtIt().FacingRight(), Friend(other, x + 250, Pose.Push, 1.1f, -390).AtIt(), new Instead { of = ball }, Thrown(x), Pic("🏀", x, -100, 230).Appears(.65f).Wobbles(20, .9f).Wobbles(20, 1.5f));
        // Each view has one "her", one "him" and one "them", so the same three choices are there
        // for each question. The last case serves "them". The ball comes last in each list, to lie
        // in front of the friends.
        return to switch
        {
            "him" => View(Place.Beach, 1.3f, 200, 40, One("her", "mei", -720), One("him", "jun", -210), Both(500, "grandma", "mum"), ball),
            "her" => View(Place.Playground, 1.4f, -200, 40, Both(-520, "dad", "grandpa"), One("her", "mei", 720), One("him", "jun", 200), ball),
            _ => View(Place.Island, Mood.Evening, 1.2f, 0, 40, One("her", "mei", -740), Both(-60, "bear", "panda"), One("him", "jun", 750), ball),
        };
    }

    /// <summary>
    /// A song of six lines, each paired with the picture that goes with it. Nothing here is a spot,
    /// so the pictures hold no choices. The specks on the sand in the second picture are scattered
    /// by a remainder: i * 67 % 150 gives 0, 67, 134, 51 and so on, which looks uneven but is the
    /// same each time.
    /// </summary>
    public Node V4() => Song("bear,pip", "dragon",
        ("Row, row, dragon, row,", Water(1.6f, 0, Mood.Day,
            Red(130, -20, 1480).Moves(30, -20, 0, 4),
            Wave(-350),
            Pic("rubber-duck", -780, -310, 240).Bobs(0, 40, .3f, .4f).Bobs(0, 40, 1.4f, .4f))),
        ("Can you see him? There's his toe!", View(Place.Beach, 1.4f, 0, 40,
            Friend("jun", -330, Pose.Stand, 1.6f, -150).Feels(Feeling.Laughs).Meant().At(-330, -150).InAHole(225).Comes(2.6f),
            Toes(200, -188).Wobbles(10, .4f).Wobbles(10, 1.4f),
            Cut("M -720 0 C -660 -60 -640 -300 -450 -315 C -400 -325 -260 -325 -210 -315 C -80 -300 -60 -200 60 -200 C 130 -200 130 -250 200 -255 C 240 -262 300 -262 340 -255 C 470 -240 500 -60 620 0 Z", 40, "#FFF0C8", "#EAC890").At(0, -420),
            AsOne(Enumerable.Range(0, 12).Select(i => Oval(-520 + i * 82, -230 - i * 67 % 150, 20, 14, "#D2A25C"))),
            Friend("🦀", 830, Pose.Cheer, 1.1f).Moves(720, Ground, .4f, 1.5f))),
        ("Can you see her? Boom, boom, boom!", Water(1.7f, 0, Mood.Day,
            Wave(-220),
            Jetty(0, 1900),
            Pic("scenery/drum", 170, -110, 880).Floating().Wobbles(3, .3f).Wobbles(3, 1.5f),
            // She has drummed herself through the skin.
            Oval(170, 60, 470, 150, "#5A2A3A", "#3A1826"),
            Friend("pip", 170, Pose.Cheer, 1.3f, -150).At(170, 40).InAHole(150).Meant(),
            AsOne(new[] { -190, -95, 0, 95, 190 }.Select(x => Cut("M -60 0 L 0 -62 L 60 0 Z", 14, "#FFFFFF", "#DCE0F0").At(170 + x, -20 + MathF.Abs(x) * .16f))),
            Friend(Ladybird, 500, Pose.Stand, .5f, 30).Feels(Feeling.Surprised).Meant(),
            Friend("jun", -620, Pose.Ears, 1.2f).FacingRight())),
        ("She needs a drum and a bit of room!", Water(1.6f, 100, Mood.Day,
            Boat("yellow", -60, -10, 1250,
                AsOne(Aboard("pip", 45, Pose.Drum, .92f)).At(0, 60).Bobs(0, 50, .3f, .2f).Bobs(0, 50, 1.1f, .2f),
                Aboard("mouse", 255, Pose.Cheer, .6f).Feels(Feeling.Surprised),
                Aboard("snail", 375, size: .76f).Feels(Feeling.Surprised),
                BigDrum(45, -60, 330).Wobbles(4, .5f).Wobbles(4, 1.3f)),
            Wave(-350))),
        ("Can you see them? Here they come!", Water(1.4f, 0, Mood.Evening,
            AsOne(Yellow(0, 0, 900)).At(300, 130).Grows(1.4f, .1f, 1.7f).Moves(20, 0, .1f, 1.7f),
            Wave(-340, Mood.Evening))),
        ("Let's cheer for them and for the drum!", Water(1.4f, 0, Mood.Evening,
            Wave(-220, Mood.Evening),
            Jetty(0, 1900),
            Friend("mei", -670, Pose.Cheer, 1.15f).FacingRight(),
            Friend("jun", 670, Pose.Cheer, 1.15f),
            Pic("scenery/drum", 0, -190, 760).Floating(),
            Friend("mouse", -230, Pose.Cheer, .75f, -20).Meant(),
            Friend("pip", 0, Pose.Drum, .8f, -50).Meant(),
            Friend("snail", 240, size: .8f, y: -30).Feels(Feeling.Laughs).Meant(),
            Hat("👒", -470, 380, 25),
            Hat("🧢", 480, 380, 30))));

    /// <summary>The largest has a nail to pinch.</summary>
    static Node Toes(float x, float y) => AsOne(new[] { (-190f, 84f), (-112, 96), (-28, 104), (66, 112), (190, 176) }.Select(toe => AsOne(
        Oval(0, 0, toe.Item2, 250, "#FBCFAB", "#E59F78"), Oval(0, 78, toe.Item2 * .6f, toe.Item2 * .5f, "#FFF3EC", "#F3A9A0")).At(x + toe.Item1, y + toe.Item2 * .5f)));

    /// <summary>Thrown high into the air.</summary>
    static Node Hat(Sprite hat, float x, float y, float turned) => Pic(hat, x, y, 210).Turned(turned).Bobs(0, 50, .2f, .5f).Bobs(0, 50, 1.4f, .5f);

    /// <summary>
    /// One row of the table makes a question, its page and what is said after a tap. The first word
    /// of a name matters to C7_L22_V5.ClickWrong, which looks for "him" or "she" in both the tapped
    /// card and the answer. With "him Fox" asked, "him Bear" shares the word and brings the Wrong
    /// line; "she Mei" doesn't, and nothing extra is said. So each page needs one wrong friend of
    /// the same kind, and the Wrong line must fit that one.
    /// </summary>
    public Node V5()
    {
        // Names tell who is "him" and who is "her". A boy and a girl do the same, and somebody else does something else.
        (string Name, string Line, string Reply, string Wrong, Node Page)[] friends =
        [
            ("him Fox", "He's eating a burger. Can you see him?", "Yes, that's him. Now he's a ball!", "You're right, it's a boy. But this one isn't eating.",
                Page(Place.Park,
                    Somebody("she Mei", "mei", -620, Pose.Eat, 1.1f, "🍔", Pose.Eat),
                    Somebody("him Bear", "bear", -60, Pose.Wave, 1.1f),
                    Somebody("him Fox", 600, Friend("fox", 600, Pose.Eat, 1.15f, holds: "🍔"), Friend("fox", 600, Pose.Eat, 1.15f, holds: "🍔").Round(.8f).Feels(Feeling.Yummy),
                        Pic("🍔", 280, -270, 170).Comes(.3f), Pic("🍔", 280, -170, 170).Comes(.5f), Pic("🍔", 280, -70, 170).Comes(.7f)))),
            ("she Pip", "Boom, boom! Let's cheer for her!", "Go, Pip, go!", "It's a girl, but this one has no drum.",
                OnTheJetty(Mood.Day, 1.5f,
                    Somebody("she Pip", -580, Friend("pip", -580, Pose.Drum, 1.2f),
                        AsOne(Friend("pip", -580, Pose.Dance, .95f, -80).Meant()).Bobs(0, 80, .2f, .2f).Bobs(0, 80, .9f, .2f), BigDrum(-580, -190, 480), Pic("🎵", -300, 250, 170).Comes(.3f), Pic("🎶", -820, 280, 170).Comes(.7f)),
                    Somebody("she Rabbit", "rabbit", 40, Pose.Clap),
                    Somebody("him Jun", 620, Friend("jun", 620, Pose.Drum, 1.1f), Friend("jun", 620, Pose.Drum, 1.1f)))),
            ("him Zarir", "He's asleep. Put a blanket on him!", "Shh. He's winning in his dreams.", "Look at him: he's wide awake!",
                Page(Place.Beach, Mood.Evening,
                    Asleep("she Owl", "owl", -600),
                    Somebody("him Bear", "bear", 40, Pose.Stand, 1.1f),
                    Asleep("him Zarir", "zarir", 590, Oval(560, 20, 50, 40, "#FFFFFFE0").Comes(.2f), Oval(600, 80, 80, 64, "#FFFFFFE0").Comes(.4f), AsOne(Oval(640, 250, 430, 250, "#FFFFFFE8"), Pic("🏆", 640, 250, 200)).Comes(.6f)))),
            ("she Mei", "Smile at her, and she says \"Click!\"", "Oh! Her thumb is in the picture.", "Does she have a camera? No.",
                OnTheJetty(Mood.Day, 1.7f,
                    Somebody("she Grandma", "grandma", -620, Pose.Wave, 1.1f),
                    Somebody("him Jun", "jun", 620, Pose.TakeAPhoto, 1.1f, then: Pose.TakeAPhoto),
                    Somebody("she Mei", 0, Friend("mei", 0, Pose.TakeAPhoto, 1.1f),
                        AsOne(Framed(Page(Place.Sea, Jetty(0, 1900), Friend("grandma", -300, Pose.Wave, 1.2f), Friend("jun", 200, Pose.Cheer, 1.1f),
                            Oval(620, -160, 420, 900, "#FBD3B2", "#E9A984").Turned(28), Oval(470, 120, 230, 250, "#FFE9DC", "#F6C8B4").Turned(28)), 0, 50, 1640, 900)).Comes(.4f)))),
            ("him Bear", "The boat is going down on his side. Help him!", "Here's the elephant. Up goes Bear!", "This boy isn't in a boat.", Tipping()),
            ("she Rabbit", "She's in the air. Catch her!", "Good catch, Panda!", "Her feet are on the ground.",
                Page(Place.Playground,
                    Somebody("she Mouse", "mouse", -660, Pose.Stand, 1.05f),
                    InTheAir("she Rabbit", "rabbit", -60, Together("rabbit", Pose.Hug, "panda", -60, 1.05f).Bobs(0, 40, .2f, .2f)),
                    InTheAir("him Fox", "fox", 600, BigDrum(600, -260, 400)))),
            ("him Jun", "There's something red in his hand. Wave to him!", "Oops! Up, up and away!", "That isn't red.",
                Page(Place.River, Mood.Evening,
                    Somebody("him Fox", "fox", -640, Pose.Hold, 1.05f, "🌻", Pose.Hold),
                    Somebody("she Rabbit", "rabbit", 660, Pose.Hold, 1, "🎈", Pose.Hold),
                    Somebody("him Jun", 20, Friend("jun", 20, Pose.Hold, 1.05f, holds: "🎈"), Friend("jun", 20, Pose.Hold, 1.05f, holds: "🎈").Feels(Feeling.Laughs).Moves(20, -120, .1f, 1.4f).Meant()))),
            ("she Owl", "She has a telescope. What can she see?", "\"They're coming!\" she says.", "She has no telescope.",
                OnTheJetty(Mood.Evening, 1.5f,
                    Somebody("him Zarir", "zarir", -620, Pose.UseATelescope, 1.05f, then: Pose.UseATelescope),
                    Somebody("she Rabbit", "rabbit", 20, Pose.Eyes),
                    Somebody("she Owl", 640, Friend("owl", 640, Pose.UseATelescope, 1.15f), Friend("owl", 640, Pose.UseATelescope, 1.15f),
                        Lens(0, 0,
                            Landscape(new(Place.Sea, Mood.Evening), 1.3f, 60, 160),
                            Gateway("FINISH", -320, Yellow(240, -50, 560).Moves(160, -50, .4f, 2)).Sized(.78f),
                            Wave(-300, Mood.Evening)).At(15, 55).Sized(.94f).Appears(.2f)))),
        ];
        // The dream is added to the found picture only, after the sleeper, so it floats in front.
        // The side comes from the sign of x, so x mustn't be 0: then the pillow would lie under
        // the middle of the friend.
        static Node Asleep(string name, string who, float x, params IEnumerable<Node> dream)
        {
            // Everybody lies with the head to the middle.
            var feet = MathF.Sign(x);
            // Called twice, since the waiting and the found picture each need their own bed; a
            // null blanket leaves the friend uncovered. For x = 590 the mattress is at 590, the
            // pillow at 390 and the duvet at 720. For x = -600 it is mirrored, with the pillow at
            // -400.
            Node Sleeper(Node? blanket) => AsOne(Box(x, -335, 680, 70, 34, "#FFE07A", "#E5B13C"), Box(x - feet * 200, -275, 230, 90, 40, "#FFFFFF", "#D6E2F2"), Friend(who, x, Pose.Sleep, .85f, -300).Meant(), blanket);
            return Spot(name, x, -200, 620, 380, Sleeper(null), [Sleeper(Duvet(x + feet * 130, -225, 390, 200, Color.Blue)), .. dream]);
        }
        // The drum belongs to the waiting picture only. What is given as "then" has to bring all
        // that should be seen afterwards: the rabbit comes back in the panda's arms without a
        // drum, and the fox's picture is a drum with nobody above it.
        static Node InTheAir(string name, string who, float x, Node then) => Spot(name, x, 0, 480, 700, AsOne(BigDrum(x, -260, 400), Friend(who, x, Pose.Fly, .85f, -150).Bobs(0, 40, .2f, .4f).Meant()), then);
        // Mouse is too light for the other end.
        static Node Tipping()
        {
            // Mouse and Bear sit in one tilted boat, so neither spot can own it. Both spots wait
            // with an empty AsOne laid over the seat, and the boat is a piece of the page that
            // Bear's Instead can name. Then the times follow each other: the elephant drops from
            // .1 to .5, the boat starts to turn at .5, and Bear flies off at .6.
            var boat = Boat("red", 60, -40, 1150, Aboard("mouse", -210, Pose.Cheer, .9f).Feels(Feeling.Worried), Aboard("bear", 300, Pose.Cheer, 1).Feels(Feeling.Worried)).Turned(-13);
            return Water(1.6f, -100, Mood.Day,
                boat,
                Wave(-310),
                Jetty(-780, 420),
                Somebody("him Jun", "jun", -760, Pose.Wave, .9f),
                Spot("she Mouse", -180, 80, 280, 420, AsOne()),
                Spot("him Bear", 330, -20, 400, 560, AsOne(), new Instead { of = boat },
                    Boat("red", 60, -40, 1150, Aboard("mouse", 60, Pose.Cheer, .9f).Feels(Feeling.Laughs), Friend("🐘", -190, Pose.Cheer, 1.3f, 500).Moves(-190, -230, .1f, .4f)).Turned(-13).Turns(12, .5f, .3f),
                    Friend("bear", 480, Pose.Fly, .85f, -250).Feels(Feeling.Laughs).Moves(600, -130, .6f, .5f).Meant()));
        }
        // One constant gives both the written text and its clip, so the two can't drift apart.
        const string opening = "I say him or her. Can you find them?";
        // The replies and the questions are both made from friends, in the same order, because the
        // part reads data[questionNum] for the question it is at. If one list were sorted or
        // filtered alone, friends would get each other's replies. The reply isn't handed to
        // QuestionPage, since C7_L22_V5.ClickedRight says it from data.
        return By(new C7_L22_V5
        {
            initStr = opening,
            init_clip = Spoken(opening),
            data = [.. friends.Select(f => new C7_L22_V5_Data { r_str = f.Reply, a_clip = Spoken(f.Reply), w_str = f.Wrong, w_clip = Spoken(f.Wrong) })],
        }, () => AskOnPages(Place.River, "mei", [.. friends.Select(f => new QuestionPage(f.Line, f.Name, f.Page))]));
    }

    // Zarir has one word too few.
    public Node V6()
    {
        // The two keep their seats, -60 and 230, in each picture; those are counted within the
        // boat, so they hold for any size. Pose.Sweep is taken as rowing and goes through Rows,
        // while other poses put the panda aboard as it is. The feeling is only for Zarir.
        static Node Crew(float x, float y, float size, Pose captain, Pose rower, Feeling feels = Feeling.None) => Boat("red", x, y, size,
            Aboard("zarir", -60, captain, .84f).Feels(feels),
            rower == Pose.Sweep ? Rows("panda", 230, .84f) : Aboard("panda", 230, rower, .84f));

        // The first picture stands without words, and each of the eight after it has a speaker, a
        // line and a picture. The boat comes nearer to the palm from picture to picture. In
        // "STOP!" the times make the crash: the boat sails from .1 to .8, the bang comes at .8,
        // the palm shakes at .9, and the coconut falls from 1 on.
        return TalkInPictures(
            Water(1.5f, 0, Mood.Evening,
                Palm(-380, 100, 900),
                Crew(330, -80, 1150, Pose.Laugh, Pose.Laugh).Turned(-6),
                Wave(-330, Mood.Evening)),
            ("zarir proud", "Our team needs a captain. Me!", Water(1.7f, 100, Mood.Day,
                Crew(40, -60, 1500, Pose.Promise, Pose.Sweep, Feeling.Proud),
                Wave(-370))),
            ("panda", "And what do you do, Captain?", Inside("#E5484D", Mood.Day,
                Plank(0, -250, 1180, 64),
                OnABench("zarir", -330, -220, Pose.Promise, 1.35f).Feels(Feeling.Proud),
                Pic("🧺", -20, -130, 240),
                OnABench("panda", 360, -220, Pose.Ask, 1.35f))),
            ("zarir proud", "I say \"Row!\", and you row.", High(Mood.Day,
                Palm(-640, 220, 300),
                Crew(420, -90, 1200, Pose.Shout, Pose.Sweep).Moves(160, -90, .2f, 2.4f))),
            ("panda", "And who says \"Stop\"?", Water(1.6f, 60, Mood.Day,
                Palm(-700, -40, 460),
                Crew(240, -60, 1300, Pose.Stand, Pose.Ask, Feeling.Proud),
                Wave(-350))),
            ("zarir worried", "Stop? Why?", Water(1.7f, 60, Mood.Day,
                Palm(-610, 60, 1050),
                Boat("red", 345, -110, 1280, Aboard("zarir", -110, Pose.Shrug, .88f).FacingRight(), Aboard("panda", 290, Pose.Point, .9f).Feels(Feeling.Worried)),
                Wave(-420))),
            ("panda worried", "Because of that palm tree.", Water(1.5f, 0, Mood.Day,
                Palm(-560, 90, 950),
                Crew(420, -70, 1150, Pose.Think, Pose.Point).Moves(330, -70, 0, 3),
                Wave(-330))),
            ("zarir scared", "STOP!", Water(1.5f, 0, Mood.Day,
                Palm(-480, 90, 1000).Wobbles(6, .9f),
                Pic("💥", -480, 20, 330).Comes(.8f),
                Crew(420, -70, 1150, Pose.Shout, Pose.Cheer, Feeling.Scared).Moves(80, -50, .1f, .7f).Turns(9, .7f, .2f),
                Wave(-330),
                Coconut(-380, 330, 130).Moves(330, 258, 1, .5f))),
            ("panda happy", "Good work, Captain.", View(Place.Island, 1.3f, 0, 40,
                Friend("zarir", -370, Pose.Hold, 1.25f, holds: CoconutDrink).Feels(Feeling.Shy).FacingRight(),
                Friend("panda", 370, Pose.Hold, 1.25f, holds: CoconutDrink).Feels(Feeling.Yummy))));
    }

    // The smallest team wants to be first now, and Grandpa's clock is running.
    public Node V7()
    {
        // The second text is for each wrong tap in all eight questions; it is put into them
        // further down, once they exist.
        const string opening = "One more race! My stopwatch is fast. Are you faster?", again = "Oh! Try another one, quick!";
        // The face is measured from dial: the case is 220 wide, and the marks lie 176 * .42, about
        // 74, from the middle. Sine gives x and cosine gives y, so mark 0 is at the top, in red,
        // and mark 1 is at about 43, 60. Ten marks are 36 degrees apart, just the Step of
        // C7_L22_V7, so the needle points at a mark each second. With another number of marks it
        // would miss them.
        const float dial = 176, watchX = -815, watchY = -95;
        // It has legs, and runs along beside the boat.
        static Node Watch(params IEnumerable<IPiece?> hands) => Group("stopwatch", watchX, watchY, 0, 0,
        [
            Leg(-40, -24), Leg(40, 24),
            Flat("knob", 0, dial / 2 + 30, 50, 50, "#8CA0C4", 16),
            Pill("case", 0, 0, dial + 44, dial + 44, "#F2A93B"),
            Pill("dial", 0, 0, dial, dial, Color.White),
            Group("marks", 0, 0, 0, 0, Enumerable.Range(0, 10).Select(i =>
                Pill("mark", MathF.Sin(i * MathF.Tau / 10) * dial * .42f, MathF.Cos(i * MathF.Tau / 10) * dial * .42f, 15, 15, i == 0 ? Color.Red : "#8CA0C4"))),
            .. new[] { -34, 34 }.SelectMany(x => new[] { Oval(x, 22, 34, 42, Color.Ink), Oval(x - 6, 32, 12, 14, Color.White) }),
            Oval(0, -34, 44, 36, "#C43A52"),
            .. hands,
        ]);
        // Drawn downwards from 0, where the hip is, and only then placed and turned. So the leg
        // leans out from the hip, and the shoe goes with it.
        static Node Leg(float x, float turned) => AsOne(Box(0, -50, 22, 120, 10, "#5B6E91"), Oval(14, -112, 76, 42, "#E5484D", "#B02F3C")).At(x, -92).Turned(turned);

        // The part is made before the pages, because its needle has to be in the watch, and the
        // pages refer to the watch.
        var part = new C7_L22_V7 { initStr = opening, initClip = Spoken(opening), secondRead = "fx:ticking", ring = "fx:alarm" };
        // RotateNeedle turns this node, and Lacks reports the part as incomplete without it. The
        // hand reaches from -4 to 76, so it turns about its lower end and its tip comes to the
        // ring of marks.
        part.needle = Group("needle", 0, 0, 0, 0, Flat("hand", 0, 36, 13, 80, Color.Red, 6), Pill("axle", 0, 0, 26, 26, Color.Ink));
        // This is the one watch that runs, as it alone has the needle. It must exist before the
        // pages, whose Instead pieces name it. Other calls to Watch give plain copies without a
        // needle, for pictures in which it walks, crosses the bridge or falls into the water.
        var watch = Watch(part.needle);

        // All who have come sit in it. The penguins swim and push.
        Node Ready(int come, float x = 370, float y = -20, float size = 1020)
        {
            // Whatever was won by a question, counted from 1, is aboard only if "come" is greater.
            // Ready(1) is an empty boat, Ready(2) has Pip, Ready(3) has the drum as well, and
            // Ready(7) has everybody. A null leaves the place empty. The node is made in any case
            // and dropped if it isn't needed.
            Node? From(int question, Node who) => question < come ? who : null;
            // The swell comes after the penguin and covers its lower part, so that it seems to
            // swim.
            Node Swimmer(float seat) => AsOne(Friend("🐧", seat, Pose.Cheer, .72f, -420).Meant(), Stretched("scenery/swell", seat, -390, 280, 130));
            // Seats are counted within the boat, so one crew serves boats from 620 to 1250 wide.
            // The drum is listed after Pip, to stand in front of her. The swimmers are added with
            // With, as they are in the water and not aboard.
            return Boat("blue", x, y, size,
                From(1, Aboard("pip", -185, Pose.Drum, .9f)),
                From(4, Rows("jun", 70, .84f)),
                From(5, Rows("mei", 320, .84f)),
                From(2, BigDrum(-185, -95, 240)),
                From(3, Pic(Dumpling, -40, -40, 150))).With(From(6, AsOne(Swimmer(-140), Swimmer(200))));
        }
        // Whatever is right jumps off the jetty. Then the boat is somewhere else, and seen from another side.
        Node Comes(string name, float x, float width, Func<Pose, Node> who, Node next) =>
            Spot(name, x, -130, width, 480, who(Pose.Wave), who(Pose.Jump).Moves((330 - x) / 2, 330, 0, .35f).Moves(330 - x, 160, .35f, .35f).Leaves(.7f), AsOne(new Instead { of = watch }, next).Appears(.7f));
        // A thing that is a wrong choice. It has the height and size that ThingComes uses, so the
        // right thing doesn't stand out.
        Node Thing(string name, Sprite picture, float x) => Spot(name, picture, x, Ground + 105, 240);
        // A picture can't wave or jump, so the pose is ignored. Comes calls the function twice and
        // gets two nodes. AsOne is needed around even one picture: the jump in Comes is counted
        // from 0, not from x. For x = -350 it goes up by way of 340, 330 to 680, 160, and -350 +
        // 680 = 330 is where each of them lands, at the boat.
        Node ThingComes(string name, Sprite picture, float x, Node next) => Comes(name, x, 260, _ => AsOne(Pic(picture, x, Ground + 105, 240)), next);
        // Here the pose is used: the friend waves while waiting and jumps when called. As in
        // ThingComes, AsOne lets the jump start from 0. At .7 the jumper leaves, and "next"
        // appears in place of the running watch.
        Node FriendComes(string name, string who, float x, Node next) => Comes(name, x, 260, pose => AsOne(Friend(who, x, pose, .8f)), next);
        // Somebody who isn't called. The empty list means that there is no picture for being
        // found. Place and height are those of FriendComes, so the choices look alike.
        static Node Waits(string name, string who, float x, float size = .8f) => Spot(name, x, -130, 260, 480, Friend(who, x, Pose.Wave, size), []);
        // Always named "them", so a page may have it only where "them" isn't the answer. The two
        // stand 65 to each side of x and make one choice.
        static Node Chicks(float x) => Somebody("them", x, AsOne(Friend("🐥", x - 65, Pose.Wave, .5f), Friend("🐥", x + 65, Pose.Wave, .5f)), []);
        // "there" comes before the wave and so lies far off, behind the water; it may be null.
        // "near" comes after the wave, in front.
        Node Past(Mood hour, Node? there, params IEnumerable<IPiece?> near) => View(Place.Sea, hour, 1.5f, 0, 180, [there, Wave(-150, hour), .. near]);
        // The page for questions 2 to 6. "come" is the number of the question, so the boat holds
        // all that was won before it. The choices come last and stand on the jetty, left of the
        // boat, which fits the jump to 330.
        Node At(Mood hour, Node there, int come, params IEnumerable<IPiece?> choices) => Past(hour, there, [Ready(come, 480, -20, 860), Jetty(-480, 1000), .. choices]);

        // Snail has tried it first.
        var alone = Boat("blue", 500, -20, 860, Aboard("snail", 60, size: 1.4f).Feels(Feeling.Tired));
        // A variable only to keep the page readable. These three clap on the jetty; when they are
        // called, Ready(7) shows them in the boat, and it takes the place of "alone", the boat
        // that Snail tried first.
        var crew = AsOne(Friend("pip", -635, Pose.Clap, .7f), Friend("jun", -465, Pose.Clap, .66f), Friend("mei", -290, Pose.Clap, .66f));
        // The full boat waits on the last page outside any spot, and the finish line names this
        // node in its Instead. So a tap on the gateway lets the boat seem to sail through it.
        var waiting = Ready(7, 560, -90, 700);

        // One page for each entry of answers and lines below, in the same order. The number given
        // to At or Ready goes up with the page, so the boat fills as the questions are answered.
        // The hours go with it: four pages by day, two in the evening and two at night.
        Node[] pages =
        [
            Past(Mood.Day, null,
                Spot("dragon boat", 190, -110, 560, 480, Ready(1, 190, -130, 620), Ready(2, 190, -130, 620).Bobs(0, 40, .1f, .4f)),
                Jetty(-590, 780),
                // One has a dragon's head, and one floats.
                Spot("dragon", -420, -110, 480, 480, Friend("🐉", -420, Pose.Stand, .85f), []),
                Spot("duck", 730, -130, 440, 440, AsOne(Pic("rubber-duck", 730, -130, 420).Floating(), Stretched("scenery/swell", 730, -320, 480, 200)), [])),
            At(Mood.Day, Pic("scenery/lighthouse", -420, 240, 560), 2,
                Thing("guitar", "🎸", -590), Thing("trumpet", "🎺", -110),
                ThingComes("drum", "scenery/drum", -350, Inside("#3D86F0", Mood.Day,
                    Friend("pip", 0, Pose.Drum, 1.75f, -390).Meant(), BigDrum(0, -290, 760).Wobbles(3, .9f).Wobbles(3, 1.6f),
                    Pic("🎵", -560, 250, 200).Comes(.9f), Pic("🎶", 560, 280, 220).Comes(1.2f)))),
            At(Mood.Day, Palm(-260, 200, 640), 3,
                Thing("melon", "🍉", -350), Thing("apple", "🍎", -110),
                // Somebody else is hungry, too.
                ThingComes("rice dumpling", Dumpling, -590, Past(Mood.Day, null,
                    Pic("🐳", 560, 40, 760).Moves(500, 60, .8f, 1),
                    Boat("blue", 0, -70, 1560, Aboard("pip", -185, Pose.Beg, .9f).Feels(Feeling.Hungry), BigDrum(-185, -95, 240), Pic(Dumpling, 40, 0, 240), Steam(40, 150, .7f)),
                    Wave(-390)))),
            At(Mood.Day, Palm(720, 260, 520), 4,
                Waits("her", "mei", -590), Chicks(-110),
                // The stopwatch takes the bridge.
                FriendComes("him", "jun", -350, Past(Mood.Day, Pic("scenery/stone bridge", 0, 0, 1700).Floating(), Watch().At(-330, 425).Sized(.5f).Moves(-480, 410, .8f, 1.5f), Ready(5, 60, -110, 1250).Moves(-40, -110, .8f, 1.5f), Wave(-390)))),
            At(Mood.Evening, Pic("sailing-ship", -420, 250, 430), 5,
                Waits("him", "zarir", -350), Chicks(-110),
                FriendComes("her", "mei", -590, Inside("#3D86F0", Mood.Evening,
                    Plank(0, -250, 1240, 64),
                    OnABench("jun", -300, -220, Pose.Knees, 1.25f).Feels(Feeling.Effort), OnABench("mei", 300, -220, Pose.Knees, 1.25f).Feels(Feeling.Laughs),
                    Held("jun").At(-330, -150).Sized(1.6f).Turned(-72).Wobbles(14, .8f).Wobbles(14, 1.6f), Held("mei").At(330, -150).Sized(1.6f).Turned(72).Wobbles(14, .8f).Wobbles(14, 1.6f)))),
            At(Mood.Evening, Pic("scenery/lighthouse", -420, 240, 560), 6,
                Somebody("her", "mouse", -610, Pose.Wave, .8f), Somebody("him", "panda", -80, Pose.Wave, .75f),
                Comes("them", -330, 380, pose => AsOne(Friend("🐧", -420, pose, .75f), Friend("🐧", -240, pose, .75f)),
                    AsOne(FromBelow(0, 2, "#3D86F0"), Friend("🐧", -420, Pose.Cheer, 1.2f, -200).Meant().Bobs(0, 40, .9f, .3f), Friend("🐧", 420, Pose.Cheer, 1.2f, -200).Meant().Bobs(0, 40, 1.2f, .3f), Friend("🐠", 0, Pose.Stand, .75f, -340).Feels(Feeling.Surprised).Meant()))),
            Past(Mood.Night, Pic("🌕", 700, 380, 190),
                Spot("one", 500, -20, 800, 560, alone),
                Jetty(-470, 1020), Chicks(-80),
                Spot("team", -450, -150, 480, 460, crew, new Instead { of = alone }, Ready(7, 420).Moves(250, -20, .1f, 1.2f), Friend("snail", -420, size: 1.2f, y: Ground + 35).Feels(Feeling.Laughs))),
            Past(Mood.Night, null,
                waiting,
                Jetty(-750, 480),
                Spot("lighthouse", "scenery/lighthouse", -620, 210, 420), Spot("island", 770, 250, 400, 420, Palm(770, 270, 420), []),
                Spot("finish line", 90, 230, 400, 420, AsOne(Gateway("FINISH", -330)).Sized(.48f).At(165, 200),
                    new Instead { of = waiting }, new Instead { of = watch }, Gateway("FINISH", -330, Ready(7, 560, 10, 960).Moves(300, 10, .1f, 1.2f)), Torn(-90, 10).Appears(1.2f), Firework(500, 400, 230, "#FF7FA5", 1),
                    // The stopwatch can't stop.
                    Watch().Moves(-480, 100, .1f, .4f).Moves(-150, -265, .5f, .5f).Turns(-30, .3f, .7f), Stretched("scenery/swell", -150, -360, 480, 230).Appears(.9f), Pic("💦", -20, -190, 150).Comes(1))),
        ];
        // Each has to be the name of a spot on the page with the same index. "him" is right on the
        // fourth page and wrong on the fifth, so a page can't be moved without its answer.
        string[] answers = ["dragon boat", "drum", "rice dumpling", "him", "her", "them", "team", "finish line"];
        // This list sets the number of questions, since the pages are picked by its index. One
        // line more than there are answers or pages would throw; one line fewer would drop the
        // last page without a word.
        string[] lines =
        [
            "It has a dragon's head, and it floats.",
            "Boom! It tells us when to row.",
            "We'll be hungry. What's in the green leaves?",
            "He's strong. Call him!",
            "She can row, too. Call her!",
            "They want to come, too. Call them!",
            "One friend is too slow. Call the whole team!",
            "Faster! Where are we going?",
        ];
        // By comes before the two loops, because they go through the part's questions and cards,
        // which belong to the scene built here.
        var scene = By(part, () => AskOnPages(Place.Sea, "grandpa", [.. lines.Select((line, i) => new QuestionPage(line, answers[i], pages[i]))]));
        // Text and clip are set together, so what is said after a wrong tap is the same for each
        // question.
        foreach (var question in part.problems) (question._wrongDescription, question._wrongAudio) = (again, Spoken(again));
        // C7_L22_V7 counts "select" among its Signs, and ClickedRight hides that child of the
        // tapped card. The group is empty and shows nothing; it only has to be there under this
        // name.
        foreach (var spot in part.cardTransList) spot.Add(Group("select", 0, 0, 0, 0));
        // The watch is added to the scene and not to a page, so one needle serves all questions.
        // It comes last, in front of the pages.
        scene.Add(watch);
        return scene;
    }

    // Whoever is found carries a ring of the long dragon. It grows from the afternoon into the night.
    public Node V8()
    {
        // Name and friend are the same word here, because the answer of a riddle is simply the
        // friend's name.
        Node Waits(string who, float x, Pose pose = Pose.Stand, float size = 1.05f) => Somebody(who, who, x, pose, size);
        // "low" pushes the rower down: 110 gives -440, and -70 gives -260. The wave of the page is
        // in front at -300, so a heavy boat shows less of itself. "load" is seen only while
        // waiting, and it explains why the rabbit is as low as the bear without being big.
        Node Rowing(string who, float x, float size, float low = 0, Node? load = null) => Spot(who, x, -60, 420, 480, AsOne(Friend(who, x, Pose.Row, size, -330 - low).Meant(), load),
            Friend(who, x, Pose.Row, size, -330 - low).Feels(Feeling.Laughs).Moves(x - 60, -330 - low, .1f, 1.5f).Meant());
        // y is the height of the seat, and the spot lies 250 above it, around the body: -305 gives
        // -55. The page puts these friends between the picture of the boat and the picture of its
        // front, so that they sit in it.
        Node Seated(string who, float x, float size, float y) => Spot(who, x, y + 250, 230, 420, Friend(who, x, Pose.Stand, size, y).Meant(),
            Friend(who, x, Pose.Cheer, size, y).Bobs(0, 50, .1f, .3f).Bobs(0, 50, .8f, .3f).Meant());
        // At -670 most of the friend is under the wave that the page lays in front, and head and
        // shoulders look out. The hat is only in the waiting picture, where it is the clue, and is
        // gone when the friend is found.
        Node Swims(string who, float x, Node? hat = null) => Spot(who, x, 30, 420, 440, AsOne(Friend(who, x, Pose.Wave, 1.3f, -670).Wears(Clothes.Bathing).Meant(), hat),
            Friend(who, x, Pose.Cheer, 1.3f, -670).Wears(Clothes.Bathing).Bobs(0, 60, .1f, .3f).Meant());
        // Whoever is in it has left something outside.
        Node InABarrel(string who, float x, Func<Node> tail) => Spot(who, x, -80, 540, 560, AsOne(tail(), Barrel(x)), AsOne(tail().Wobbles(14, .1f).Wobbles(14, .7f), Barrel(x).Wobbles(5, .1f).Wobbles(5, .7f)));
        // Drawn around 0 and then moved. The hoops follow the belly, 256 high near the middle and
        // 222 at the ends. The lines between the boards bend outwards, and their numbers are
        // whole: for 58 the ends are at 46 and the middle at 72, as integer division drops the
        // rest. InABarrel puts the tail first, so the barrel covers the place where it begins.
        static Node Barrel(float x) => AsOne(
            Box(-110, -185, 60, 150, 10, "#B97B4C", "#7E5230"), Box(110, -185, 60, 150, 10, "#B97B4C", "#7E5230"), Box(0, -235, 400, 40, 12, "#C98B55", "#8E5936"),
            Cut("M -220 -95 C -90 -145 90 -145 220 -95 C 235 -50 235 50 220 95 C 90 145 -90 145 -220 95 C -235 50 -235 -50 -220 -95 Z", 20, "#E2A765", "#9A6234"),
            AsOne(new[] { -58, 0, 58 }.Select(y => Scenic.Stroke($"M -215 {y * 4 / 5} Q 0 {y * 5 / 4} 215 {y * 4 / 5}", 5, "#8E593680"))),
            AsOne(new[] { (-165f, 222f), (-60, 256), (60, 256), (165, 222) }.Select(hoop => Box(hoop.Item1, 0, 26, hoop.Item2, 8, "#8C97B8", "#515A7D")))).At(x, -90).Sized(.92f);
        // The tail starts at x - 200, about the left end of the barrel. A second, short stroke
        // colours the tip; for the mouse it has the colour of the tail and isn't seen. "rings"
        // takes that many from the table, from 0 to 3, and more than 3 still gives three. They are
        // slightly wider than the tail, 81.6 for 80, to reach over its edges.
        static Node Tail(float x, float thick, Color color, Color dark, Color tip, int rings) => AsOne(
        [
            Scenic.Stroke("M 0 0 C -60 -10 -110 60 -90 150 C -80 200 -40 220 0 210", thick, color, dark),
            Scenic.Stroke("M -48 207 C -30 214 -15 213 0 210", thick, tip),
            .. new[] { (-62f, -30f, 50f), (-93, -100, 85), (-82, -170, 115) }.Take(rings).Select(ring => Box(ring.Item1, ring.Item2, 26, thick * 1.02f, 12, tip).Turned(ring.Item3)),
        ]).At(x - 200, -80);
        // y is where the feet would be, deep under the basket. When found, the friend is 200
        // higher, so the rabbit goes from -580 to -380 and more of it looks out. The basket comes
        // after the friend each time and hides the rest.
        Node InTheWashing(string who, float x, float size, float y) => Spot(who, x, -60, 540, 640,
            AsOne(Sunk(Friend(who, x, Pose.Stand, size, y), x, y), Basket(x)),
            Sunk(Friend(who, x, Pose.Cheer, size, y + 200), x, y + 200), Basket(x));
        // The cloths come first, so the basket covers their lower halves. The weave is 18 pieces
        // in rows of 6: i % 6 is the column and i / 6 the row. Piece 7 is in column 1 and row 1,
        // at x - 102, -243.
        static Node Basket(float x) => AsOne(
        [
            .. new[] { ("#FF8FB3", -150f), ("#8FD0FF", 0), ("#FFD25A", 150) }.Select(cloth => Oval(x + cloth.Item2, -100, 220, 130, cloth.Item1)),
            Cut("M -240 -130 L 240 -130 L 195 130 L -195 130 Z", 40, "#E9BC7E", "#B98246").At(x, -240),
            .. Enumerable.Range(0, 18).Select(i => Box(x - 170 + i % 6 * 68, -175 - i / 6 * 68, 50, 30, 12, "#D39E5C")),
            Box(x, -115, 520, 46, 22, "#F3CF98", "#C9945A"),
            Pic("🧦", x + 190, -170, 150),
        ]);
        // Cuts a friend off at the height -200. The hole is as deep as the feet are below that
        // line: for y = -580 it is 380, divided by the friend's height and multiplied by 500,
        // which makes it independent of size. y has to be lower than -200, or there is nothing to
        // hide.
        static Node Sunk(Node friend, float x, float y) => friend.Meant().At(x, -200).InAHole((-200 - y) / friend.Height * 500);
        // Size and y together decide how much looks out over the drum. Pip is drawn at size 2 with
        // 705 of her below the line, the rabbit at 1.15 with 330. When found, the friend isn't cut
        // off any more, but stands higher and smaller behind the drum.
        Node BehindADrum(string who, float x, float size, float y) => Spot(who, x, -130, 540, 560, AsOne(Sunk(Friend(who, x, Pose.Stand, size, y), x, y), BigDrum(x, -190, 480)), Friend(who, x, Pose.Cheer, .8f, -150).Meant(), BigDrum(x, -190, 480));
        // The paddle is put 190 to the left and before the friend in the list, so it never covers
        // the waving arm.
        Node WithPaddle(string who, float x, float size) => Somebody(who, x, AsOne(Pic(Paddle, x - 190, -90, 470), Friend(who, x, Pose.Wave, size)));
        // Called once for waiting and once for found, as each picture needs its own nodes. Both
        // look the same, so the snail just rows on when it is tapped.
        Node SnailRows(float x) => AsOne(Friend("snail", x, size: 1.5f), Pic(Paddle, x + 70, 96, 430).Turned(90)).Wobbles(4, .4f).Wobbles(4, 1.4f);

        (string Who, string Clue, string Reply, Mood Hour, Node Page)[] riddles =
        [
            ("snail", "She has no arms, but she has a paddle.", "It's Snail! Look, no hands!", Mood.Day, View(Place.Beach, Mood.Day, 1.2f,
                Somebody("snail", -540, SnailRows(-540), SnailRows(-540)),
                // They have paddles and arms.
                WithPaddle("bear", 60, 1.05f), WithPaddle("mei", 620, 1.15f))),
            ("pip", "Only her yellow feathers are sticking out behind the drum.", "It's Pip! Boom, boom, boom!", Mood.Day, View(Place.River, Mood.Day, 1.2f,
                BehindADrum("rabbit", -590, 1.15f, -530), BehindADrum("panda", 0, 1.15f, -600), BehindADrum("pip", 590, 2, -905))),
            ("fox", "He's looking for his dinner with a telescope.", "It's Fox! There it is!", Mood.Day, OnTheJetty(Mood.Day, 1.4f,
                Waits("bear", -620, Pose.Eyes), Somebody("fox", "fox", 0, Pose.UseATelescope, 1.1f), Somebody("mouse", "mouse", 620, Pose.UseATelescope, 1.2f))),
            ("grandma", "She cooks for all three teams.", "It's Grandma! One for each team.", Mood.Evening, View(Place.Park, Mood.Evening, 1.2f,
                // What she has cooked is between them all.
                [AsOne(Steamer(-310, -240)).Sized(.74f).At(-80, -90), .. new[] { "#EE4A4F", "#3D86F0", "#FFD94A" }.Select((team, i) => Flag(team, 210 + i * 90)), Waits("jun", -640, size: 1), Waits("grandma", 0, size: 1), Waits("owl", 640, size: 1)])),
            ("bear", "He's so big that his boat is low in the water.", "It's Bear! Now everybody is wet.", Mood.Evening, Water(1.5f, 0, Mood.Evening,
                // Her drum is heavy.
                Rowing("panda", -620, 1, -70), Rowing("rabbit", 0, 1, 110, Pic("scenery/drum", 0, -215, 190).Floating()), Rowing("bear", 620, 1.05f, 110), Wave(-300, Mood.Evening))),
            ("panda", "There's a coconut on his head.", "It's Panda! His hat is a drum.", Mood.Evening, Water(1.3f, 0, Mood.Evening,
                Swims("panda", -620, Coconut(-620, 178, 190)), Swims("bear", 20, Pic("rubber-duck", 20, 170, 190)), Swims("rabbit", 640, Pic("🌺", 740, 130, 140)),
                Wave(-230, Mood.Evening))),
            ("zarir", "He's hiding, but I can see his long grey tail.", "It's Captain Zarir! Oops, a banana!", Mood.Evening, View(Place.ShipDeck, Mood.Evening, 1.2f,
                InABarrel("mouse", -540, () => Tail(-540, 26, "#F7B3CF", "#D98AB0", "#F7B3CF", 0)), InABarrel("fox", 75, () => Tail(75, 90, "#FF9A4A", "#E0702A", "#FFFFFF", 0)), InABarrel("zarir", 690, () => Tail(690, 80, "#A7A5B8", "#7C7A90", "#3A3948", 3)))),
            ("rabbit", "Two long, long socks? No, those are her ears!", "It's Rabbit! The moon is sitting on her ears.", Mood.Night, Water(1.5f, 0, Mood.Night,
                Wave(-230, Mood.Night),
                Jetty(0, 1900),
                InTheWashing("rabbit", -600, 1.15f, -580), InTheWashing("mouse", 0, 1.25f, -460), InTheWashing("panda", 600, 1.15f, -650))),
            ("owl", "She says \"Hoo-hoo\", and her eyes are as big as moons.", "It's me! I shut my eyes, and it's dark.", Mood.Night, OnTheJetty(Mood.Night, 1.5f,
                Waits("pip", -610, size: 1.2f), Waits("mouse", 0, size: 1.2f), Waits("owl", 610, size: 1.2f))),
            ("mouse", "She's sitting between Pip and Snail.", "It's Mouse! Now she has the drum.", Mood.Night, Water(1.5f, 0, Mood.Night,
                Pic("scenery/yellow dragon boat", 60, -90, 1200).Floating(),
                Seated("pip", 75, .9f, -305), Seated("mouse", 275, .88f, -305), Seated("snail", 480, 1, -235),
                Pic("scenery/yellow dragon boat front", 60, -90, 1200).Floating(),
                Wave(-355, Mood.Night))),
        ];
        // The pole reaches from -20 to 200, and the cloth hangs from its top down to 120. The page
        // sets three of them 90 apart, one for each team in the riddle.
        static Node Flag(Color team, float x) => AsOne(Box(x, 90, 12, 220, 6, "#B97B4C"), Cut("M 0 0 L 110 40 L 0 80 Z", 12, team).At(x + 4, 200));
        // Used for the text and for the clip, so both ask the same.
        const string ask = "Who is it?";
        // Each riddle gives one entry with one clue, as text and as clip. The entries are in the
        // order of riddles, like the pages and the questions below, since the part has to tell the
        // clue that belongs to the page.
        var part = new C7_L22_V8
        {
            who_str = ask,
            who_clip = Spoken(ask),
            data = [.. riddles.Select(r => new C7_L22_V8_Data { strs = [r.Clue], clips = Spoken([r.Clue]) })],
        };
        // The line of each page is empty, because the part tells the clue from its data. Then adds
        // the close view from Found, at the hour of the riddle, so the light doesn't change
        // between the two pictures.
        var scene = By(part, () => AskOnPages(Place.Sea, "owl", [.. riddles.Select(r => new QuestionPage("", r.Who, r.Page, r.Reply).Then(Found(r.Who, r.Hour)))]));
        // Set after By, so that these questions replace what the part had. They hold nothing but
        // the answer, which has to be the name of a spot on the page of the same index.
        part.problems = [.. riddles.Select(r => new Question { _answer = r.Who })];
        // Ring 0 goes with answer 1 and ring 9 with answer 10, so the dragon has one ring for each
        // riddle. The rings are listed from the last to the first and the head after them all, so
        // that each lies over the one behind it. They are 90 apart, from -385 to 425, and the sine
        // moves them up or down by at most 12.
        scene.Add(Group("dragon", 0, 0, 0, 0,
            [.. Enumerable.Range(0, 10).Reverse().Select(i => Named($"ring {i}", AsOne(Ring(i, -385 + i * 90, 425 + MathF.Sin(i * 1.1f) * 12, 122))).With(answer: i + 1)),
                Pic("scenery/cloth dragon's head", -520, 430, 240)]));

        // The order of the riddles is the order in the dragon: Snail has place 0, and Mouse has
        // place 9. The rings above and the two lists of places below count on ten names; with
        // fewer, carry[i] would throw.
        string[] carry = [.. riddles.Select(r => r.Who)];
        // Every other friend stands on a step.
        static float At(int i) => i == 0 ? -680 : -640 + i * 150;
        // Odd places stand at -215, which is the top of the plank: its middle is at -265 and it is
        // 100 high. Even places stand lower, at -395, in front. If the plank moves, this number
        // must go with it.
        static float Feet(int i) => i % 2 == 0 ? -395 : -215;
        // Takes both ends and works out middle and length, so "top" must be above "low". Snail's
        // pole from -230 to 150 has its middle at -40 and is 380 long.
        static Node Pole(float x, float low, float top) => Box(x, (low + top) / 2, 18, top - low, 8, "#E8B98A", "#B97B4C");
        // Snail has the head on her shell.
        Node Carries(int i) => AsOne(
            i == 0 ? Pole(-738, -230, 150) : Pole(At(i) - MathF.Sign(At(i)) * 86, Feet(i) + 200, 280),
            Friend(carry[i], At(i), Pose.PointUp, carry[i] switch { "snail" => .9f, "pip" or "mouse" or "owl" => .72f, _ => .6f }, Feet(i)).Feels(Feeling.Happy).Meant());
        // The order in the list makes the depth: the back row on its plank, then the jetty, the
        // front row, and at last the dragon over all of them. Its rings run backwards, as in the
        // small one, with the head on top. Each ring bobs .12 later than the one before it, so
        // ring 9 starts at 1.08 and the movement runs from the head to the tail.
        return WithCounter(scene, part, Water(1.4f, 0, Mood.Night,
        [
            Wave(-230, Mood.Night),
            Plank(0, -265, 1700, 100),
            .. new[] { 1, 3, 5, 7, 9 }.Select(Carries),
            Jetty(0, 1900, -440),
            .. new[] { 0, 2, 4, 6, 8 }.Select(Carries),
            .. new[] { -32f, 32, 0 }.Select(lean => Cut("M 0 -35 C 70 -50 130 -25 170 0 C 130 25 70 50 0 35 Z", 30, "#FF9A3D", "#EE6A1F").At(780, 265).Turned(lean)),
            .. carry.Select((_, i) => i).Reverse().Select(i => Ring(i, -610 + i * 147, 265 + MathF.Sin(i * 1.1f) * 14, 240).Bobs(0, 30, i * .12f, .35f).Bobs(0, 30, 1 + i * .12f, .35f).Bobs(0, 30, 2 + i * .12f, .35f)),
            AsOne(Pic("scenery/cloth dragon's head", -760, 260, 310), Oval(-740, 124, 120, 44, "#FFD25A", "#E59A2C")).Bobs(0, 30, 0, .4f).Bobs(0, 30, 1, .4f),
        ])).Ends("grandma", "Ten friends, and one long dragon!");
    }

    /// <summary>Whoever was meant, from near, with what the riddle said.</summary>
    static Node Found(string who, Mood hour)
    {
        // A wave goes over its head.
        static Node Wet(string who, float x) => AsOne(Friend(who, x, Pose.Row, .8f, -330).Feels(Feeling.Surprised).Meant(),
            Cut("M -170 130 C -240 -40 -130 -190 30 -170 C 130 -160 190 -90 170 -10 C 130 -70 60 -80 20 -40 C -40 10 -60 70 -50 130 Z", 40, "#8FDBFF", "#3E9BE0").At(x, 60),
            AsOne(new[] { (168f, 8f, 60f), (130, 48, 54), (80, 66, 50), (34, 50, 44) }.Select(foam => Oval(x + foam.Item1, 60 + foam.Item2, foam.Item3, foam.Item3 * .8f, "#FFFFFF", "#CFEAFB"))), Pic("💦", x + 170, 200, 130));
        // Chosen by the name in the riddle. The last case is the picture for "mouse", and any name
        // without a case of its own would get it too, so a new riddle needs a new case. With the
        // owl two things happen together at 1.2: the moons leave and she falls asleep.
        return who switch
        {
            "snail" => Water(1.6f, 0, hour, Boat("yellow", 0, -80, 1200, Aboard("snail", 90, size: 1.35f), Pic(Paddle, -95, -10, 640).Turned(-12).Wobbles(10, .2f).Wobbles(10, 1.2f)).Moves(-60, -80, .1f, 2), Wave(-400, hour)),
            "pip" => View(Place.River, hour, 1.5f, Friend("pip", 0, Pose.Dance, .9f, -60).Meant().Bobs(0, 60, .1f, .2f).Bobs(0, 60, .8f, .2f), BigDrum(0, -190, 700)),
            "fox" => View(Place.Hills, hour, 1.5f, Friend("fox", -420, Pose.UseATelescope, 1.05f).FacingRight(), Friend("grandma", 380, Pose.Hold, 1.05f, holds: Served)),
            "grandma" => View(Place.Park, hour, 1.5f, Friend("grandma", -600, Pose.Clap, .9f), AsOne(new[] { "bear", "🐧", "pip" }.Select((team, i) => Friend(team, -90 + i * 380, Pose.Hold, .95f, holds: Served)))),
            "bear" => Water(1.7f, 0, hour, Friend("bear", 0, Pose.Row, 1.3f, -600).Feels(Feeling.Laughs).Meant(), Wave(-330, hour), Wet("panda", -650), Wet("rabbit", 650)),
            "panda" => View(Place.Island, hour, 1.5f, Friend("panda", -260, Pose.Drum, 1.15f), Coconut(-260, -235, 395), Friend("bear", 380, Pose.Dance, 1.05f)),
            "zarir" => View(Place.ShipDeck, hour, 1.5f, Friend("zarir", 60, Pose.Fall, 1.1f, -400), Pic("🍌", -420, -270, 330)),
            "rabbit" => View(Place.Hills, hour, 1.5f, Pic("🌕", 390, 345, 180), Friend("rabbit", 390, Pose.Stand, .95f), Friend("mouse", -170, Pose.PointUp, 1.4f).FacingRight()),
            "owl" => Water(1.4f, 0, hour, Wave(-220, hour), Jetty(0, 1900), Pic("🌕", -560, 190, 300).Leaves(1.2f), Pic("🌕", 560, 190, 300).Leaves(1.2f), Friend("owl", 0, Pose.Stand, 1.3f).Feels(Feeling.Asleep, 1.2f)),
            _ => Water(1.4f, 0, hour, Wave(-220, hour), Jetty(0, 1900), Friend("mouse", -200, Pose.Drum, 1.5f), Friend("snail", 480, size: 1.5f, y: Ground + 55).Feels(Feeling.Laughs)),
        };
    }

    /// <summary>
    /// The colours repeat after four: 0, 4 and 8 are red, 1, 5 and 9 blue. The small dragon and the
    /// long one both come here with the same i, so a ring keeps its colour. i mustn't be negative,
    /// as the remainder would be negative too and the index would throw.
    /// </summary>
    static Node Ring(int i, float x, float y, float size) => Pic($"scenery/{new[] { "red", "blue", "green", "purple" }[i % 4]} ring of a cloth dragon", x, y, size);
}
