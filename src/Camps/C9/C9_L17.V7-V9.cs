/*
 * Builds three scenes of the lesson as trees of nodes: a robot with a lever and pairs of old and
 * new things in V7, Grandpa's song in V8, and a picture quiz in V9. V7 and V9 work alike: a table
 * of tuples comes first, the arrays for the scene's component are projected from it, and the same
 * nodes are then placed on the stage, so component and stage refer to one set of objects. These
 * arrays belong together by position, so they must keep the order of the table. V8 needs no table
 * and hands its verses straight to Song.
 */
namespace Kestova.Camps;

// What became of the old street, and a frog who goes through the museum from leaf to leaf.
public sealed partial class C9_L17
{
    /// <summary>
    /// Each row of changes holds the robot's three lines, a backdrop and the picture before and
    /// after. In the first four rows Machine stands in both pictures at the same x and differs only
    /// in its pose and lever, so a new row should pass the same x twice. The last row has no
    /// machine, for there the robot himself is what would be changed.
    /// </summary>
    public Node V7()
    {
        // The robot pulls a lever, and what stands in the light of his machine becomes something new.
        static Node Machine(bool pulled, float x = -660)
        {
            // The lever goes to the side of the robot that faces the middle of the stage: x = -660
            // gives way = 1, and x = 680 gives -1. With the default x, pulling takes the knob from
            // (-360, 30) to (-330, -190). At x = 0 the sign would be 0 and the lever would stand
            // inside the robot, so x must be off the centre.
            var (way, hand) = (MathF.Sign(-x), pulled ? (Aside: 330f, Up: -190f) : (Aside: 300, Up: 30));
            var robot = Friend("robot", x, pulled ? Pose.Cheer : Pose.Point, 1.2f, Feet).AtIt();
            // The path of a stroke counts y downwards and the stage counts it upwards, hence
            // -hand.Up in the path and hand.Up for the knob. For the same reason 350 in the path
            // meets the box at -355. Box and knob follow the stroke, so they cover its two ends.
            return AsOne(
                way > 0 ? robot.FacingRight() : robot,
                Stroke($"M {way * 290} 350 L {way * hand.Aside} {-hand.Up}", 30, "#DCE5F2", "#8CA0C4").At(x, 0),
                Box(x + way * 290, -355, 190, 100, 26, "#7C8DF0", "#4A59B8"),
                Pic("🔴", x + way * hand.Aside, hand.Up, 100));
        }
        (string[] Lines, Backdrop Where, Node Then, Node Now)[] changes =
        [
            (["Beep! This lamp burned oil.", "A man with a ladder lit it every evening.", "One moment … now it burns nothing!"], new(Place.Street, Mood.Evening),
                AsOne(Machine(false), Pic("scenery/street lamp", 430, -30, 800), Pic("scenery/ladder", 170, -130, 600), Man(170, Pose.Point, .62f, 20).FacingRight(), Pic("🔥", 430, 262, 110), Frog(720, Feet, .9f)),
                AsOne(Machine(true), Oval(430, 230, 520, 480, "#FFE27A45"), Pic("scenery/street lamp", 430, -30, 800), Pic("scenery/street lamp lights", 430, -30, 800), Pic("solar-panel", 430, 400, 270), Frog(720, Feet, .9f, Pose.Cheer))),
            (["A horse and cart needs hay.", "And the horse wants an apple, too.", "This one needs a plug."], new(Place.Farm),
                AsOne(Machine(false, 680), Pic("🐎", -640, -80, 640), Pic("wooden-cart", -130, -150, 540), Frog(-130, -60, .7f)),
                AsOne(Machine(true, 680), Pic("🚗", -380, -130, 800), Cord("#3A4668", 22, new(-60, -160), new(20, -330), new(90, -330), new(140, -190)), Friend("🐸", 150, Pose.Hold, .8f, Feet, "🔌"))),
            (["Apple trees stood here.", "Grandpa climbed up, and never came home hungry.", "Look up! It's a skyscraper."], new(Place.Hills),
                AsOne(Machine(false), AsOne(SideBySide(2, 500).SelectMany(x => new[] { Pic("🌳", 410 + x, 30, 800), Pic("🍎", 310 + x, 130, 130), Pic("🍎", 500 + x, 200, 130) })), Friend(Young, 410, Pose.Eat, .75f, 40, "🍎").Floating()),
                AsOne(Machine(true), Pic(Tower, 360, 60, 960), Pic("☁️", 160, 330, 330), Friend("grandpa", 760, Pose.PointUp, .8f, Feet))),
            (["This phone was heavier than a cat.", "And it lived in the living room all its life.", "Now it fits into a cat's paw."], new(Place.LivingRoom),
                AsOne(Machine(false, 680), Pic(OldPhone, -150, -90, 680), Friend("🐈", -680, Pose.Sit, 1.2f, Feet)),
                AsOne(Machine(true, 680), Friend("🐈", -330, Pose.Hold, 1.7f, Feet, "📱"), Frog(120, Feet, .8f))),
            (["This robot is old.", "He squeaks, and he forgets his own name.", "No, don't change me! I've got a new hat."], new(Place.Street, Mood.Evening),
                Friend("robot", 0, Pose.Wave, 1.45f, -440),
                Friend("robot", 0, Pose.Beg, 1.45f, -440).Does(Pose.Cheer, 1.5f).OnFace(Pic("🐸", 0, 0, 0), -.66f, .5f)),
        ];
        Node[] targets = [.. changes.Select((c, i) =>
        {
            // Both pictures are kept in variables because each is used twice below, once by the
            // panel component and once as a child of the change. If one were built anew for the
            // second use, the component would hold a node that isn't on the stage.
            var (then, now) = (Named("then", AsOne(c.Then)), Later(Named("now", AsOne(new PopUp(), c.Now))));
            // The children are layered in list order: the backdrop lies lowest, then the sparkles,
            // then the two pictures. The name counts from 1 although i counts from 0.
            return new Node($"change {i + 1}")
            {
                With =
                {
                    new C9_L17_V7_panel { normalPanel = then, panel = now },
                    new C9_L17_V7_part(),
                    Landscape(c.Where, 1.3f, 0, 60),
                    // Something is about to happen.
                    Later("border", AsOne(new PopUp(), Pic("✨", 330, 330, 240), Pic("✨", -330, 360, 200))),
                    then,
                    now,
                },
            }.Fill();
        })];
        // Entry i of targetObject and entry i of frames come from the same row of changes. The
        // lines go in twice, as text and through Spoken in the robot's voice, so changing them in
        // the table changes both.
        var part = new C9_L17_V7_m
        {
            targetObject = targets,
            frames = [.. changes.Select(c => new FrameModel { contentList = c.Lines, clipList = Spoken(c.Lines, "robot") })],
        };
        // The first change goes in as it is, and the other four pass through Later. ShowsSection
        // gets the very array that part holds, so both agree on the number and order of the pages.
        return On(Place.Street, Scene(part, [.. targets.Select((target, i) => i == 0 ? target : Later(target)), AsOne(new ShowsSection { Pages = targets })]));
    }

    /// <summary>
    /// Each verse is paired with its own view, in the order of singing. In the first one Rung comes
    /// after Grandpa in the list, so the handlebar lies in front of him, and the hens come after
    /// the handlebar.
    /// </summary>
    public Node V8() => By(new C9_L17_V8(), () => Song("grandpa",
        ("Ring, ring, ring, my bicycle bell!",
            View(Place.Farm, 1.2f, 0, 60,
                Friend("grandpa", -600, Pose.Laugh, 1.45f, -560), Rung(20, -70, 540),
                Friend("🐔", 420, Pose.Jump, .85f, -330).Moves(480, -130, .4f, 1), Friend("🐔", 700, Pose.Jump, .85f, -360).Moves(790, -60, .6f, 1))),
        ("Fewer cars, and I rode well!",
            View(Place.Meadow, 1.3f, 0, 60, Friend("grandpa", 0, Pose.RideABike, 1.35f, -400).Turns(12, .6f, .5f).Turns(-8, 1.3f, .5f), Frog(-660, -400, 1.2f, Pose.Jump), Friend("🐑", 640, Pose.Jump, .9f, -400))),
        ("Clip, clop, clip, the horse and cart!",
            View(Place.Hills, 1.3f, 0, 60, Friend("grandpa", 260, Pose.RideAHorse, 1.35f, -400, "🐎").FacingRight(), Pic("wooden-cart", -250, -170, 520).Mirrored(), Frog(-250, -90, .9f, Pose.Cheer))),
        ("Our town is bigger now, but we're young at heart!",
            View(Place.FutureCity, 1.1f, 0, 20, Friend("grandpa", -420, Pose.RideABike, 1.1f, -400).FacingRight().Walks(-330), Friend("grandma", 260, Pose.RideABike, 1.1f, -400).FacingRight().Walks(330), Frog(790, -400, .8f, Pose.Jump)))));

    /// <summary>
    /// The right answer is written out as a word, so the four words of a row can change places
    /// freely, as long as Right matches one of them letter for letter. A row needs exactly four
    /// words, one for each button. The leaves below are split into two groups of five, so adding or
    /// removing a row touches them too.
    /// </summary>
    public Node V9()
    {
        (string State, string Question, string[] Words, string Right, Node Page)[] gallery =
        [
            ("Here's the street with two cars.", "There were … cars then.", ["more", "fewer", "no", "newer"], "fewer",
                Past(Place.Street, 1.2f, Pic(OldCar, -500, -130, 680), Pic(OldCar, 160, -190, 560))),
            ("Today the whole street is hooting.", "There are … cars now.", ["older", "fewer", "no", "more"], "more",
                View(Place.Street, 1.2f, 0, 108,
                    [.. Enumerable.Range(0, 4).Select(i => Pic(i % 2 == 0 ? "🚙" : "🚕", -740 + i * 330, -78, 230)),
                        .. Enumerable.Range(0, 3).Select(i => Pic(i % 2 == 0 ? "🚗" : "🚙", -620 + i * 440, -228, 265)),
                        .. Enumerable.Range(0, 2).Select(i => Pic("💢", -740 + i * 660, 70, 130))])),
            ("It's so tall that the clouds knock at its windows.", "What is it?", ["skyscraper", "cottage", "tent", "cart"], "skyscraper",
                View(Place.Street, 1.2f, 0, 60, Pic(Tower, -80, 60, 940), Pic("☁️", -330, 230, 330), Friend("grandpa", -620, Pose.PointUp, .8f, -390))),
            ("The milkman says \"Whoa!\"", "What is he driving?", ["a tram", "a lorry", "a horse and cart", "a bike"], "a horse and cart",
                Past(Place.Farm, 1.2f, Pic("🐎", -450, -80, 600), Man(0, Pose.Shout, .68f, -160).Floating(), Pic("wooden-cart", 0, -150, 640))),
            ("Ring, ring! Look out, hens!", "What is on Grandpa's handlebar?", ["a lamp", "a bicycle bell", "a frog", "a paper boat"], "a bicycle bell",
                Past(Place.Farm, 1.4f, Friend(Young, -640, Pose.Laugh, 1.3f, -520), Rung(-40, -20, 540), Friend("🐔", 350, Pose.Jump, .6f, 40).Feels(Feeling.Scared).Floating())),
            ("This train has no smoke and no noise.", "It's a very … train.", ["smoky", "old", "noisy", "modern"], "modern",
                View(Place.Station, 1.2f, 0, 60, Box(0, -330, 2000, 40, 8, "#7D8BA8", "#4A587A"), Pic(Train, -230, -110, 1400))),
            ("There was one street, and now there are a hundred.", "Our town is … now.", ["bigger", "smaller", "shorter", "quieter"], "bigger",
                View(Place.FutureCity, 1, 0, 0, Friend("grandpa", -260, Pose.Shrug, 1.1f, -380).Feels(Feeling.Surprised))),
            ("There are two paper boats on the pond.", "Whose boat was faster?", ["Grandpa's", "Grandma's", "the frog's", "Dad's"], "Grandma's",
                Past(Place.River, 1.3f, Friend(Young, -700, Pose.Shoulders, .85f, -130).Feels(Feeling.Sad), Friend(Girl, -130, Pose.Cheer, .85f, -130),
                    Flat("water", 0, -360, 2000, 460, "#5CC4F0", 0), Pic(WindowBoat, -720, -210, 330), Near("swell", -720, -330, 420), Pic("💨", -160, -250, 230), Pic(Boat, 200, -190, 430), Near("swell", 200, -340, 560))),
            ("Somebody has mud up to his ears.", "Who is the boy?", ["Jun", "Grandpa", "the milkman", "Dad"], "Dad",
                Past(Place.Farm, 1.5f, MuddyBoy(-200, Pose.Cheer, 1.35f, -480))),
            ("They're old now, and they're still together.", "What are they holding?", ["boats", "hands", "phones", "frogs"], "hands",
                View(Place.Park, Mood.Evening, 1.3f, 0, 60, Together("grandpa", Pose.ShakeHands, "grandma", -200, 1.05f, -400))),
        ];
        // Answers count from 1, like the names of the buttons: "fewer" at index 1 becomes 2. A
        // Right that isn't among the Words would give -1 + 1 = 0, and no button has that name.
        // Leaves stand 190 apart and start again after five: leaf 4 is at x = 260, and leaf 5 is
        // back at -500. The frog starts at the place of leaf 0.
        var part = new C9_L17_V9
        {
            stateProblems =
            [
                .. gallery.Select(g => new StateQuestion
                {
                    _stateText = g.State,
                    _stateAudio = Spoken(g.State),
                    _questionText = g.Question,
                    _questionAudio = Spoken(g.Question),
                    _answer = 1 + Array.IndexOf(g.Words, g.Right),
                    matchWord = g.Words,
                }),
            ],
            // The frog sits on a leaf, and goes on to the next one with each question.
            decorateObj = [.. gallery.Select((_, i) => Group("leaf", -500 + i % 5 * 190, 460, 150, 60, Oval(0, 0, 150, 54, "#5FC86B", "#2F9E62")))],
            picTarget = Group("frog", -500, 460, 0, 0, Pic("🐸", 0, 34, 110)),
            buttonObjs = [.. Enumerable.Range(0, 4).Select(i => Panel($"{i + 1}", 710, 280 - i * 170, 460, 145, Pastels[i], Text("", 60, 0, 0, 430, 140, weight: 800), WrongSign(100)))],
        };
        // This can't move into the initialiser above, because the callback belongs to the part
        // that is still being built there.
        foreach (var button in part.buttonObjs) button.Calls(part.buttonCallBack);
        // The group takes the leaf nodes that decorateObj already holds, so decorateObj must be
        // filled first. With fewer than five rows in the gallery the slice would throw.
        part.frame1 = Group("first leaves", 0, 0, 0, 0, part.decorateObj[..5]);
        // Leaves 5 to 9 have the same places as leaves 0 to 4, so they need a group of their own.
        // An eleventh row would put its leaf on top of leaf 5.
        part.frame2 = Later(Group("more leaves", 0, 0, 0, 0, part.decorateObj[5..]));
        // List order is depth here too: the pictures lie lowest, then the leaves, then the frog,
        // so that it sits on its leaf and not under it, and the buttons come last. The pages
        // follow the order of the gallery, as the questions do.
        return WithCounter(On(Place.Museum, Scene(part,
        [
            new Node("picture") { With = { WithEachQuestion(gallery.Select(g => g.Page)).Fill() } }.Fill(),
            part.frame1,
            part.frame2,
            part.picTarget,
            .. part.buttonObjs,
        ])), part, View(Place.LivingRoom, 1.3f, 0, 60, Frogged(Friend("grandma", -560, Pose.Laugh, 1.15f, -420)), Frogged(Friend("grandpa", -130, Pose.Cheer, 1.15f, -420)), Frogged(Friend("dad", 320, Pose.Shrug, 1.1f, -420)), Frogged(Friend("jun", 700, Pose.Cheer, 1.1f, -420))))
            .Ends("grandma", "Fewer photos, please, and fewer frogs!");
    }
}
