/*
 * Builds four quiz scenes, each a list of pages handed to AskOnPages. A page is a backdrop with
 * several spots on it, and a spot holds what is drawn while it waits, followed by what is drawn
 * once it is found. The right spot is known by its name alone, so a question's answer must be
 * spelled exactly like one spot on its own page. Pieces are drawn in the order they are listed, so
 * waves, jetties and boat fronts come after whatever they have to cover. V5, V7 and V8 also fill a
 * part object through By, and its lists run in step with the pages.
 */
namespace Kestova.Camps;

// Who is meant, what a race needs, and who carries the long dragon at night.
public sealed partial class C7_L22
{
    /// <summary>Somebody on the jetty, or wherever there is room.</summary>
    static Node Somebody(string name, float x, Node waits, params IEnumerable<IPiece?> found) => Spot(name, x, -60, 340, 560, waits, found);

    /// <summary>
    /// The same friend is built twice, once waiting in one pose and once found in another. What is
    /// held goes over into the found picture only if that pose is Hold too: a fox who waits with an
    /// apple in Pose.Hold and then cheers has empty hands.
    /// </summary>
    static Node Somebody(string name, string who, float x, Pose pose = Pose.Stand, float size = 1.05f, Sprite? holds = null, Pose then = Pose.Cheer) =>
        Somebody(name, x, Friend(who, x, pose, size, holds: holds), Friend(who, x, then, size, holds: then == Pose.Hold ? holds : null));

    /// <summary>
    /// Wave comes before the jetty, so the posts stand in front of the water, and the caller's
    /// pieces come last, on top of the planks. The jetty is 1900 wide, which gives (int)(1900 /
    /// 230) = 8 posts.
    /// </summary>
    static Node OnTheJetty(Mood hour, float zoom, params IEnumerable<IPiece?> there) => Water(zoom, 0, hour, [Wave(-220, hour), Jetty(0, 1900), .. there]);

    /// <summary>
    /// The second argument of each page is the name of its right spot; the other spots there are
    /// the wrong choices. The last three questions all come from Throwing, which puts the same
    /// three names on each page, so only the word passed to it decides who is drawn as the one to
    /// throw to.
    /// </summary>
    public Node V3() => AskOnPages(Place.Sea, "mei",
        new("You can sit in it and row, and it never bites. What is it?", "dragon boat", Water(1.5f, 0, Mood.Day,
                Spot("dragon boat", 330, 0, 1050, 640, Boat("yellow", 350, 20, 1120), Yellow(350, 20, 1120).Moves(290, 20, .2f, 2)),
                Wave(-310),
                Jetty(-670, 680),
                Spot("dragon", -610, -100, 480, 560, Friend("🐉", -610, Pose.Stand, 1.1f))),
            "Yes! And the drummer sits behind the head."),
        new("They are four friends, and they all wear red scarves. What are they?", "team", Page(Place.River,
                Spot("team", 330, -60, 1050, 560,
                    AsOne(InScarves(Pose.Stand)),
                    AsOne(InScarves(Pose.Cheer)).Bobs(0, 50, .1f, .2f).Bobs(0, 50, .7f, .2f)),
                Somebody("one", "jun", -660, Pose.Think)),
            "One for all, and all for one!"),
        new("It has rice inside and green leaves outside.", "rice dumpling", Page(Place.Kitchen,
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

    /// <summary>
    /// Zip pairs each name with one offset and stops at the shorter list, so the 4 has to grow with
    /// the names or a new friend is silently dropped. The offsets are counted from 330, the middle
    /// of the "team" spot. Each call makes new friends, which is why V3 can use it for both the
    /// waiting and the found picture.
    /// </summary>
    static IEnumerable<Node> InScarves(Pose pose) => new[] { "bear", "panda", "fox", "rabbit" }.Zip(SideBySide(4, 265), (who, x) => Friend(who, x + 330, pose, 1).Wears(Clothes.Scarf));

    /// <summary>One boy among girls, one girl among boys, and two together.</summary>
    static Node Throwing(string to)
    {
        // It lies between two of them until somebody has it.
        var lies = to == "him" ? -440 : 400;
        // One node for the whole page: it is placed last in the View, and every spot's Instead
        // points at this same object, so whichever spot is found takes the lying ball away. A
        // second Pic here would leave two balls. For "him", -440 is about halfway between Mei at
        // -720 and Jun at -170.
        var ball = Pic("🏀", lies, -300, 180);
        // The flying ball starts where the other one lies, sets off at .05 and takes .6, so it
        // arrives and leaves at .65. One and Both show the caught ball from .65 on; these times
        // must change together, or there are two balls or none for a moment.
        Node Thrown(float x) => Pic("🏀", lies, -300, 230).Moves(x, -100, .05f, .6f).Leaves(.65f);
        // Found, the friend cheers until .65 and is then swapped for the same friend holding the
        // ball, at the same place and size, so it looks like one catch. For "them" the single
        // friends only stand while the pair waves; for the other two words everybody waves, so the
        // pose gives nothing away.
        Node One(string name, string who, float x, float size = 1.2f) => Somebody(name, x, Friend(who, x, to == "them" ? Pose.Stand : Pose.Wave, size, -390),
            Friend(who, x, Pose.Cheer, size, -390).Leaves(.65f), Friend(who, x, Pose.Hold, size, -390, "🏀").Feels(Feeling.Happy).Appears(.65f), new Instead { of = ball }, Thrown(x));
        // The pair is one spot, so a touch on either friend counts as "them". When they are the
        // answer they stand 300 apart and larger, otherwise 370 apart and smaller. Found, they
        // push from 250 on each side, and the ball appears at x between them at .65, just as the
        // thrown one leaves.
        Node Both(float x, string one, string other) => Spot("them", x, -60, 600, 560,
            to == "them" ? AsOne(Friend(one, x - 150, Pose.Wave, 1.2f, -390), Friend(other, x + 150, Pose.Wave, 1.2f, -390).FacingRight())
                : AsOne(Friend(one, x - 185, Pose.Wave, 1, -390), Friend(other, x + 185, Pose.Wave, 1, -390)),
            Friend(one, x - 250, Pose.Push, 1.1f, -390).AtIt().FacingRight(), Friend(other, x + 250, Pose.Push, 1.1f, -390).AtIt(), new Instead { of = ball }, Thrown(x), Pic("🏀", x, -100, 230).Appears(.65f).Wobbles(20, .9f).Wobbles(20, 1.5f));
        // Every case has the spots "her", "him" and "them", so two of them are always wrong
        // choices; places and sizes differ. The last case serves "them" and would take any other
        // word as well. The ball is listed last so that it lies in front of everybody.
        return to switch
        {
            "him" => View(new(Place.Beach), 1.3f, 200, 40, One("her", "mei", -720), One("him", "jun", -170, 1.25f), Both(500, "grandma", "mum"), ball),
            "her" => View(new(Place.Playground), 1.4f, -200, 40, Both(-520, "dad", "grandpa"), One("her", "mei", 130, 1.3f), One("him", "jun", 660), ball),
            _ => View(new(Place.Island, Mood.Evening), 1.2f, 0, 40, One("her", "mei", -740, .95f), Both(-60, "bear", "panda"), One("him", "jun", 750, .95f), ball),
        };
    }

    /// <summary>
    /// A spot's name is a key and is not shown as text: "him Fox" is on several pages, which is
    /// fine as long as it is there once per page. To add a friend, put the Name into the tuple and
    /// give exactly that name to one spot of its Page.
    /// </summary>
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
                    Spot("him Zarir", 0, -220, 700, 300, Friend("zarir", 0, Pose.SleepInBed, 1.2f),
                        Friend("zarir", 0, Pose.SleepInBed, 1.2f), Scenic.Oval(180, 60, 50, 40, "#FFFFFFE0").Comes(.2f), Scenic.Oval(250, 130, 80, 64, "#FFFFFFE0").Comes(.4f), AsOne(Scenic.Oval(250, 300, 430, 250, "#FFFFFFE8"), Pic("🏆", 250, 300, 200)).Comes(.6f)),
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
                        Boat("red", -20, -40, 1200, Aboard("bear", 370, Pose.Cheer, .9f).Feels(Feeling.Happy), Friend("🐘", -10, Pose.Cheer, 1.5f, 700).Moves(-10, -260, .2f, .5f)).Turned(-13).Turns(0, .7f, .3f)),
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
                    Somebody("him Jun", 500, WithABalloon(500, Feeling.Happy), WithABalloon(500, Feeling.Laughs).Moves(0, 120, .1f, 1.4f)),
                    Somebody("him Fox", "fox", -190, Pose.Hold, 1, "🍏"),
                    Somebody("she Mei", "mei", -640, Pose.Hold, 1.1f, "🍌"))),
            ("she Owl", "She can see the finish line from here. Ask her!", "\"They are coming!\" she says.", "She can't see that far.",
                Water(1.5f, 0, Mood.Evening,
                    Finish(-640, 60, 560),
                    Wave(-200, Mood.Evening),
                    Jetty(200, 1500),
                    Somebody("she Owl", 20, Friend("owl", 20, Pose.UseATelescope, 1.3f), Yellow(-430, 0, 520).Moves(-600, 0, .1f, 2.5f), Friend("owl", 20, Pose.Point, 1.3f)),
                    Somebody("she Rabbit", "rabbit", 370, Pose.Eyes, 1),
                    Somebody("him Zarir", "zarir", 690, Pose.Shrug, 1))),
        ];
        // Jun and the balloon are placed by x inside a group that itself stays at 0, 0. So
        // Moves(0, 120, ...) on the group lifts both by 120 and keeps them at x; on a bare friend
        // the same numbers would be a place, not a distance.
        static Node WithABalloon(float x, Feeling feels) => AsOne(Friend("jun", x, Pose.PointUp, 1).Feels(feels).Meant(), Pic("🎈", x - 130, 260, 330).Floating());
        const string opening = "So many friends! I talk about him or her, and you find them.";
        // Replies and wrong answers go into data, while the pages get only line, name and picture.
        // Both lists are made from friends in the same order, so entry i of data belongs to page
        // i; filtering or sorting one of them alone would give a friend somebody else's reply.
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
        // Pier's post and the stopwatch both take watchX, so the watch stays on its post when this
        // is changed. Case, knob, marks and dial are all reckoned from dial; the two hands have
        // fixed lengths made for 176.
        const float dial = 176, watchX = -840, watchY = 240;
        // All who have come already sit in it, and whoever comes now lands a moment later.
        Node Ready(int come, float x = 330, float y = -50, float size = 1020, bool lands = false)
        {
            // Gives null for whoever has not come yet. With come = 4 those numbered 1 to 3 are
            // aboard and 4 to 6 are null; with lands as well, number 3 appears only at .7, when
            // its jump ends. Numbers are one higher than the index of the page that brings them:
            // page 0 brings pip (1), page 1 the drum (2), page 5 the penguins (6).
            Node? From(int question, Node who) => question >= come ? null : lands && question == come - 1 ? who.Appears(.7f) : who;
            // Boat lets nulls through and skips them when it looks for rowers, so an empty seat
            // gets no arms and no paddle. Rows gives mei and jun the name by which Boat finds them
            // and draws their arms in front of its side. Seats are counted from the middle of the
            // boat.
            return Boat("blue", x, y, size,
                From(6, Named(Paddler, Aboard("🐧", 440, size: .68f))),
                From(6, Named(Paddler, Aboard("🐧", 335, size: .78f))),
                From(5, Rows("mei", 205, .74f)),
                From(4, Rows("jun", 45, .76f)),
                From(1, Aboard("pip", -155, Pose.Clap, .9f)),
                From(2, BigDrum(-165, -85, 220)),
                From(3, Pic(Dumpling, -62, -50, 140).Floating()));
        }
        // The watch hangs on a post of the jetty.
        Node Pier(Mood hour, params IEnumerable<IPiece?> there) => Water(1.5f, 0, hour,
        [
            Scenic.Box(watchX, -80, 40, 640, 12, "#B97B4C", "#8E5936"),
            .. there,
        ]);
        // Whatever is right jumps off the jetty, and is in the boat.
        Func<Node, Node> Comes(int come, string name, float x, float width, Func<Pose, Node> who, float seat, params IEnumerable<Node> then) => boat =>
            Spot(name, x, -130, width, 480, who(Pose.Wave), [new Instead { of = boat }, Ready(come + 1, lands: true).Bobs(0, -40, .7f, .3f),
                who(Pose.Jump).Moves((seat - x) / 2, 330, 0, .35f).Moves(seat - x, 160, .35f, .35f).Leaves(.7f), .. then]);
        // Lifts the middle of the picture by nearly half its size, so that things of any size
        // stand on the jetty: 300 gives Ground + 128, and 210 gives Ground + 86.6. The last
        // argument hands the picture back unchanged, so a wrong thing has no show of its own.
        Node Thing(string name, Sprite picture, float x, float size = 300) => Spot(name, picture, x, Ground - 10 + size * .46f, size, thing => thing);
        // A thing has no poses, so the pose is ignored and the same picture waits and jumps. It
        // has to be in AsOne, because Comes moves by distances: the drum at -370 with seat 250
        // goes 310 across and 330 up, then 620 across and 160 up, and is gone at .7, when the drum
        // in the boat appears.
        Func<Node, Node> ThingComes(int come, string name, Sprite picture, float x, float seat, params IEnumerable<Node> then) =>
            Comes(come, name, x, 320, _ => AsOne(Pic(picture, x, Ground + 130, 300)), seat, then);
        // The seat is given in the page's units, not in the boat's. Mei's bench at 205 is at about
        // 330 + 205 * 1020 / 1240 = 499 on the page, and her jump ends a little beyond it at 570.
        // If a bench in Ready is moved, the seat here has to follow.
        Func<Node, Node> FriendComes(int come, string name, string who, float x, float seat, params IEnumerable<Node> then) =>
            Comes(come, name, x, 320, pose => AsOne(Friend(who, x, pose, .85f)), seat, then);
        // The right answer comes as a function because it needs the boat of this page: the boat is
        // made here once, drawn, and then handed to right, whose Instead has to name that very
        // node. come is the same number in both, so the found boat has just one newcomer more than
        // the waiting one.
        Node At(Mood hour, int come, Func<Node, Node> right, params IEnumerable<IPiece?> there)
        {
            var boat = Ready(come);
            // The right spot is listed last, so whoever jumps passes in front of the jetty, the
            // other choices and the boat.
            return Pier(hour, [boat, Jetty(-590, 780), .. there, right(boat)]);
        }

        // Snail has tried it first.
        var alone = Boat("blue", 330, -50, 1020, AsOne(Aboard("snail", 100, size: 1.6f).Feels(Feeling.Worried)).At(0, -55));
        // These wait on the jetty as the "team" spot. When they are found, Instead takes away
        // alone, which is the picture of the other spot on that page, and the full boat comes in
        // its place with Snail on the jetty.
        var crew = AsOne(
            Friend("jun", -800, Pose.Wave, .85f), Friend("mei", -540, Pose.Wave, .85f), Friend("pip", -300, Pose.Wave, .8f),
            Friend("🐧", -670, Pose.Wave, .55f, Ground - 20), Friend("🐧", -420, Pose.Wave, .55f, Ground - 20));
        // The full boat, small and further off. It belongs to no spot; the last page draws it and
        // names it in Instead, so that reaching the finish line swaps it for the same boat at
        // 1070, as if seen from nearer.
        var waiting = Ready(7, 580, -10, 700);

        // The order is fixed by three things: answers and lines go by the same index, and the
        // numbers 1 to 6 in Ready count who came on the pages before. Moving a page means
        // renumbering come here and the seats in Ready, or friends sit in the boat before they are
        // called.
        Node[] pages =
        [
            Pier(Mood.Day,
                Spot("dragon boat", 330, -50, 1020, 560, Ready(1), Ready(2).Bobs(0, 40, .1f, .4f)),
                Jetty(-590, 780),
                Friend("grandpa", -565, Pose.Explain, .95f).FacingRight(),
                Thing("duck", "rubber-duck", -300, 210)),
            At(Mood.Day, 2, ThingComes(2, "drum", "scenery/drum", -370, 250, Pic("🎵", 20, 370, 150).Comes(.9f), Pic("🎶", 380, 340, 170).Comes(1.2f)), Thing("guitar", "🎸", -650, 320)),
            At(Mood.Day, 3, ThingComes(3, "rice dumpling", Dumpling, -700, 350, Steam(350, 0, .6f).Appears(.9f)), Thing("melon", "🍉", -370)),
            At(Mood.Day, 4, FriendComes(4, "him", "jun", -350, 420, Pic("💦", -190, -180, 170).Floating().Comes(.8f)), Somebody("her", "mei", -680, Pose.Wave, .85f)),
            At(Mood.Evening, 5, FriendComes(5, "her", "mei", -680, 570, Pic("🎶", 640, 340, 190).Comes(.9f)), Somebody("him", "zarir", -350, Pose.Wave, .85f)),
            At(Mood.Evening, 6, Comes(6, "them", -400, 400, pose => AsOne(Friend("🐧", -500, pose, .85f), Friend("🐧", -310, pose, .85f)), 760, Pic("🐟", -90, -330, 170).Floating().Comes(.9f).Bobs(0, 130, .9f, .5f)),
                Somebody("her", "mouse", -760, Pose.Wave, .85f)),
            Pier(Mood.Night,
                Spot("one", 330, -50, 1020, 560, alone),
                Jetty(-590, 780),
                Spot("team", -560, -150, 760, 460, crew, new Instead { of = alone }, Ready(7).Bobs(0, 40, .1f, .3f).Bobs(0, 40, .8f, .3f), Friend("snail", -520, size: 1.5f, y: Ground + 35).Feels(Feeling.Laughs))),
            Pier(Mood.Night,
                waiting,
                Jetty(-700, 560),
                Friend("grandpa", -600, Pose.Cheer, .9f),
                Thing("duck", "rubber-duck", 260, 220),
                Spot("finish line", -110, 60, 620, 600, Finish(-110, 60, 620),
                    new Instead { of = waiting }, Finish(380, 150, 960), Ready(7, 390, -30, 1070).Moves(330, -30, .1f, 1.4f), Firework(-320, 370, 260, "#FF7FA5", 1))),
        ];
        // Entry i has to be the name of a spot on pages[i]. The questions are counted by lines: if
        // this list or pages is shorter, the index throws, and if it is longer, the rest is never
        // asked.
        string[] answers = ["dragon boat", "drum", "rice dumpling", "him", "her", "them", "team", "finish line"];
        string[] lines =
        [
            "It has a dragon's head, and it floats.",
            "Boom! It tells us when to row.",
            "We'll be hungry. What's in the green leaves?",
            "Jun is strong. Call him!",
            "Mei can row, too. Call her!",
            "Two penguins want to come. Call them!",
            "One friend can't row this boat alone. Who can?",
            "Faster! Where are we going?",
        ];
        var part = new C7_L22_V7 { initStr = opening, initClip = Spoken(opening), secondRead = "fx:ticking", ring = "fx:alarm" };
        var scene = By(part, () => AskOnPages(Place.Sea, "grandpa", [.. lines.Select((line, i) => new QuestionPage(line, answers[i], pages[i]))]));
        // This and the next loop have to come after By, since nothing in this method itself fills
        // problems or cardTransList. Each question gets the same words for a wrong choice.
        foreach (var question in part.problems) (question._wrongDescription, question._wrongAudio) = (again, Spoken(again));
        foreach (var spot in part.cardTransList) spot.Add(Group("select", 0, 0, 0, 0));
        // The group's origin is the middle of the axle, so turning the group swings the hand round
        // it. The hand is 80 long with its middle at 36, so it reaches from -4 to 76, inside the
        // dial's radius of 88. The part keeps the same node that is drawn in the watch below.
        part.needle = Group("needle", 0, 0, 0, 0, Flat("hand", 0, 36, 13, 80, Color.Red, 6), Pill("axle", 0, 0, 26, 26, Color.Ink));
        // Listed from back to front. The case is 40 wider than the dial, which leaves a rim of 20,
        // and the knob's middle is on the case's edge at 108, so half of it sticks out. Marks take
        // the sine for x and the cosine for y, so they start at the top with the red one at (0,
        // 74) and go clockwise; mark 1 is at about (43, 60).
        scene.Add(Group("stopwatch", watchX, watchY, 0, 0,
            Flat("knob", 0, dial / 2 + 20, 50, 50, "#8CA0C4", 16),
            Pill("case", 0, 0, dial + 40, dial + 40, "#5B6E91"),
            Pill("dial", 0, 0, dial, dial, Color.White),
            Group("marks", 0, 0, 0, 0, Enumerable.Range(0, 10).Select(i =>
                Pill("mark", MathF.Sin(i * MathF.Tau / 10) * dial * .42f, MathF.Cos(i * MathF.Tau / 10) * dial * .42f, 15, 15, i == 0 ? Color.Red : "#8CA0C4"))),
            Group("running hand", 0, 0, 0, 0, Flat("hand", 0, 30, 8, 62, Color.Blue, 4), new AnimateRotate { m_Axis = new(0, 0, -1), _speed = 1.5f }),
            part.needle));
        return scene;
    }

    // Whoever is found carries a ring of the long dragon. It grows from the afternoon into the night.
    public Node V8()
    {
        // The friend's own name is also the spot's name, so it can be compared with Who in the
        // riddles.
        Node Waits(string who, float x, Pose pose = Pose.Stand, float size = 1.05f) => Somebody(who, who, x, pose, size);
        Node Sleepy(string who, float x) => Somebody(who, x, Friend(who, x, Pose.Stand, 1).Feels(Feeling.Proud));
        Node There(Place place, Mood hour, params IEnumerable<IPiece?> there) => View(new(place, hour), 1.2f, 0, 30, there);
        // low sinks the friend, and a wave listed later on the page covers the rest: with 260 the
        // bear's feet are at -590, while the mouse with -70 has them at -260. The found friend is
        // moved to a place, not by a distance, so the height is repeated there.
        Node Rowing(string who, float x, float size, float low = 0) => Spot(who, x, -60, 420, 480, Friend(who, x, Pose.Row, size, -330 - low).Meant(),
            Friend(who, x, Pose.Row, size, -330 - low).Feels(Feeling.Laughs).Moves(x - 60, -330 - low, .1f, 1.5f).Meant());
        // y is where the feet are, and the spot's middle is 250 above it, at body height. The page
        // lists these between the boat and its front, so the front hides their legs. The order of
        // x is the clue: snail 455, mouse 205, pip -15.
        Node Seated(string who, float x, float size, float y) => Spot(who, x, y + 250, 230, 420, Friend(who, x, Pose.Stand, size, y).Meant(),
            Friend(who, x, Pose.Cheer, size, y).Bobs(0, 50, .1f, .3f).Bobs(0, 50, .8f, .3f).Meant());
        // At -670 most of the body is below the wave that the page lists afterwards. The hat is
        // only in the waiting picture, so the panda's coconut is gone from his head when he is
        // found; for the others it is null and adds nothing.
        Node Swims(string who, float x, Node? hat = null) => Spot(who, x, 30, 420, 440, AsOne(Friend(who, x, Pose.Wave, 1.35f, -670).Wears(Clothes.Bathing).Meant(), hat),
            Friend(who, x, Pose.Cheer, 1.35f, -670).Wears(Clothes.Bathing).Bobs(0, 60, .1f, .3f).Meant());
        // The drum is listed after the friend in both pictures, so it always covers the lower
        // part. Found, the friend is built again 200 higher and shows more. The height is chosen
        // for each friend, since it decides how much sticks out as a clue.
        Node Behind(string who, float x, float size, float y) => Spot(who, x, 0, 500, 640,
            AsOne(Sunk(Friend(who, x, Pose.Stand, size, y), x, y), Pic("scenery/drum", x, -160, 520)),
            Sunk(Friend(who, x, Pose.Cheer, size, y + 200), x, y + 200), Pic("scenery/drum", x, -160, 520));
        // Crate comes after the friend and hides the body. Waiting, the two are one piece; found,
        // they are separate, so that only the crate wobbles while the friend stands still.
        Node InABox(string who, float x) => Spot(who, x, -80, 500, 600, AsOne(Friend(who, x, Pose.Stand, who == "mouse" ? 1.25f : 1), Crate(x)), Friend(who, x, Pose.Stand, 1), Crate(x).Wobbles(5, .1f).Wobbles(5, .7f));
        // Boards are 90 wide and 88 apart, so they overlap by 2 and nobody can be seen through a
        // gap. Together they are 354 wide, and the planks of 376 stick out by 11 on each side.
        static Node Crate(float x) => AsOne(
        [
            .. SideBySide(4, 88).Select(side => Scenic.Box(x + side, -150, 90, 480, 10, "#D9A066", "#B97B4C")),
            Scenic.Plank(x, 60, 376, 60), Scenic.Plank(x, -350, 376, 60),
        ]);
        // y is where the feet would be, and -300 is where the body is cut off. The hidden part is
        // the difference, told to InAHole in 500ths of the friend's height: with the rabbit's feet
        // at -470, 170 of her is hidden. Aboard reckons in the same way from its deck.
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
                Rowing("mouse", -620, 1.1f, -70), Rowing("rabbit", 660, .9f, -70), Rowing("bear", 30, 1.3f, 260), Wave(-300, Mood.Evening))),
            ("panda", "There's a coconut on his head.", "It's Panda! He drinks his hat.", Mood.Evening, Water(1.3f, 0, Mood.Evening,
                Swims("panda", -620, Pic("🥥", -620, 150, 220).Meant()), Swims("fox", 40), Swims("zarir", 670),
                Wave(-230, Mood.Evening))),
            ("zarir", "He's hiding, but I can see his long grey tail.", "It's Captain Zarir! Oops, a banana!", Mood.Evening, There(Place.ShipDeck, Mood.Evening,
                InABox("fox", -560), InABox("zarir", 40), InABox("mouse", 640))),
            ("rabbit", "Her long, long ears stick out behind a drum.", "It's Rabbit! The moon sits on her ears.", Mood.Night, Water(1.5f, 0, Mood.Night,
                Wave(-230, Mood.Night),
                Jetty(0, 1900),
                Behind("mouse", -560, 1.2f, -390), Behind("rabbit", 20, 1.1f, -470), Behind("panda", 600, 1.2f, -580))),
            ("owl", "Her eyes are as big as two moons.", "It's Owl! Which moon is the real one?", Mood.Night, Water(1.5f, 0, Mood.Night,
                Wave(-230, Mood.Night),
                Jetty(0, 1900),
                Sleepy("pip", -640), Waits("owl", 0, size: 1.3f), Sleepy("zarir", 640))),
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
        // Found adds a second picture to each question, after the one with the spots. It gets the
        // riddle's Hour, which is written separately from the hour inside Page: if one is changed,
        // the other has to be changed too, or day turns to night between the two pictures.
        var scene = By(part, () => AskOnPages(Place.Sea, "owl", [.. riddles.Select(r => new QuestionPage("", r.Who, r.Page, r.Reply).Then(Found(r.Who, r.Hour)))]));
        // Set after By, so this list is the one that stays in the part, whatever By does with the
        // field. Its order is that of the riddles, like data above.
        part.problems = [.. riddles.Select(r => new Question { _answer = r.Who })];
        // Ring 0 is next to the head at -385 and ring 9 is at 425. Reversed, ring 0 is drawn after
        // the others and the head last, so each piece overlaps the one behind it. Answers count
        // from 1, so ring 9 has 10. The ten is written out here: another riddle needs another
        // ring.
        scene.Add(Group("dragon", 0, 0, 0, 0,
            [.. Enumerable.Range(0, 10).Reverse().Select(i => Named($"ring {i}", AsOne(Ring(i, -385 + i * 90, 425 + MathF.Sin(i * 1.1f) * 12, 122))).With(answer: i + 1)),
                Pic("scenery/cloth dragon's head", -520, 430, 240).Floating()]));

        string[] carry = [.. riddles.Select(r => r.Who)];
        // Ten friends stand from -690 to 849. Poles are 84 to the right of a friend, about half of
        // the step of 171, and Skip(1) makes nine of them, one for each gap.
        static float At(int i) => -690 + i * 171;
        // The closing picture. Rings are 150 apart and reversed for the same overlap as in the
        // strip above. Each one bobs .12 later than the one before it, so a wave runs from the
        // head to ring 9, which starts at 1.08; the same wave is repeated one and two seconds
        // later.
        return WithCounter(scene, part, Water(1.4f, 0, Mood.Night,
        [
            Firework(-400, 430, 200, "#FF7FA5", .3f), Firework(-30, 430, 200, "#FFD25A", .9f), Firework(320, 430, 200, "#8FE3FF", 1.5f),
            Wave(-230, Mood.Night),
            Jetty(0, 1900),
            .. carry.Skip(1).Select((_, i) => Scenic.Box(At(i) + 84, 0, 16, 460, 8, "#E8B98A", "#B97B4C")),
            .. new[] { -32f, 32, 0 }.Select(lean => Scenic.Cut("M 0 -35 C 70 -50 130 -25 170 0 C 130 25 70 50 0 35 Z", 30, "#FF9A3D", "#EE6A1F").At(760, 225).Turned(lean)),
            .. carry.Select((_, i) => i).Reverse().Select(i => Ring(i, -650 + i * 150, 225 + MathF.Sin(i * 1.1f) * 18, 275).Bobs(0, 36, i * .12f, .35f).Bobs(0, 36, 1 + i * .12f, .35f).Bobs(0, 36, 2 + i * .12f, .35f)),
            Pic("scenery/cloth dragon's head", -800, 240, 330).Floating().Bobs(0, 40, 0, .4f).Bobs(0, 40, 1, .4f),
            .. carry.Select((who, i) => Friend(who, At(i), Pose.Cheer, who switch { "snail" => 1, "pip" or "mouse" or "owl" => .8f, "rabbit" => .58f, "grandma" => .62f, _ => .66f })),
        ])).Ends("grandma", "Ten friends, and one long dragon!");
    }

    /// <summary>Whoever was meant, from near, with what the riddle said.</summary>
    static Node Found(string who, Mood hour)
    {
        Node Near(Place place, params IEnumerable<IPiece?> with) => View(new(place, hour), 1.5f, 0, 60, with);
        // The splash starts 90 above where it ends and falls in .6. In the bear's picture these
        // two are listed after the wave, so they are in front of the water while he is behind it.
        static Node Wet(string who, float x) => AsOne(Friend(who, x, Pose.Row, who == "mouse" ? 1 : .8f, -330).Feels(Feeling.Surprised).Meant(), Pic("💦", x + 130, 260, 150).Floating().Moves(x + 130, 170, 0, .6f));
        // The last case is the mouse's, and it also catches any name without a case of its own: a
        // new riddle would end with Mouse and Snail until it gets a line here.
        return who switch
        {
            "snail" => Water(1.6f, 0, hour, Boat("yellow", 0, -60, 1250, Aboard("snail", 60, size: 1.5f), Pic(Paddle, 250, 60, 430).Turned(60).Turns(110, .2f, .5f).Turns(60, .8f, .5f)).Moves(-60, -60, .1f, 2), Wave(-370, hour)),
            "pip" => Near(Place.River, Friend("pip", 0, Pose.Dance, .9f, -60).Meant().Bobs(0, 60, .1f, .2f).Bobs(0, 60, .8f, .2f), BigDrum(0, -190, 700)),
            "fox" => Near(Place.Hills, Friend("fox", -420, Pose.UseATelescope, 1.05f).FacingRight(), Friend("grandma", 380, Pose.Hold, 1.05f, holds: Served)),
            "grandma" => Near(Place.Park, Friend("grandma", -580, Pose.Cheer, 1), AsOne(new[] { "bear", "rabbit", "pip" }.Select((team, i) => Friend(team, -90 + i * 380, Pose.Hold, .95f, holds: Served)))),
            "bear" => Water(1.7f, 0, hour, Friend("bear", 0, Pose.Row, 1.3f, -600).Feels(Feeling.Laughs).Meant(), Wave(-330, hour), Wet("mouse", -650), Wet("rabbit", 650)),
            "panda" => Near(Place.Island, Friend("panda", -200, Pose.Drink, 1.05f, holds: "🥥"), Friend("fox", 340, Pose.Laugh, 1.05f)),
            "zarir" => Near(Place.ShipDeck, Friend("zarir", 0, Pose.Fall, 1.25f)),
            "rabbit" => Near(Place.Hills, Pic("🌕", 390, 345, 180).Floating(), Friend("rabbit", 390, Pose.Stand, .95f), Friend("mouse", -170, Pose.PointUp, 1.4f).FacingRight()),
            "owl" => Water(1.4f, 0, hour, Pic("🌕", -660, 150, 270).Floating(), Pic("🌕", 660, 210, 270).Floating(), Wave(-220, hour), Jetty(0, 1900), Friend("owl", 0, Pose.Shrug, 1.3f)),
            _ => Water(1.4f, 0, hour, Wave(-220, hour), Jetty(0, 1900), Friend("mouse", -200, Pose.Drum, 1.5f), Friend("snail", 480, size: 1.5f, y: Ground + 55).Feels(Feeling.Laughs)),
        };
    }

    /// <summary>
    /// Colours repeat every four rings, so ring 4 is red again and ring 9 is blue. The strip and
    /// the closing picture pass the same i, so a friend's ring keeps its colour. i must not be
    /// negative, or the index throws.
    /// </summary>
    static Node Ring(int i, float x, float y, float size) => Pic($"scenery/{new[] { "red", "blue", "green", "purple" }[i % 4]} ring of a cloth dragon", x, y, size).Floating();
}
