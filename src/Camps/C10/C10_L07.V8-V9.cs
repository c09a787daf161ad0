/*
 * Builds two stages of the lesson as trees of nodes; neither calls the other, and they meet only
 * in the class's drawing helpers and named pictures. V8 flies over Pip's city: it tells five
 * views, then asks about the four details in them, with one of four cards as the answer to each.
 * V9 hands ten sentences with a gap to OnPages, each with a picture for before the answer and one
 * for after it. It then adjusts the growing robot and adds the two pages of the farewell. The
 * small methods inside V8 and between the stages draw what recurs, such as towers and apples.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

// Pip shows her city, and asks what has been seen there.
public sealed partial class C10_L07
{
    /// <summary>
    /// The data comes first, then the part that plays it, then the scene. A tour line and a
    /// question each carry the x, y and zoom of their view, which must fit the place where the
    /// scene puts the detail: the car stands at 560, 320 and its view looks at 524, 265. An answer
    /// has to be spelt exactly like the name of a card, or no card would match it.
    /// </summary>
    public Node V8()
    {
        (string Line, float X, float Y, float Zoom)[] tour =
        [
            ("This is my city. I'll show you everything!", 0, 0, 1),
            ("In this tower robots will clean, and apple trees will grow.", -378, 205, 1.65f),
            ("The playground will be underwater. Hold your breath!", 524, -235, 2.2f),
            ("The flying car will deliver pizza. It won't need a driver.", 524, 265, 2.2f),
            ("And that will be me, mayor of the future!", -50, 10, 1.58f),
        ];
        (string Line, string More, string Answer, float X, float Y, float Zoom)[] asked =
        [
            ("Look at the roof of this tower.", "What will grow up there?", "apples", -629, 354, 2.9f),
            ("The children are swimming.", "Where are they going?", "slide", 524, -235, 2.2f),
            ("It's flying past with something hot.", "What will it deliver?", "pizza", 524, 265, 2.2f),
            ("What's behind the curtain?", "The mayor of the future!", "Pip", -30, 10, 1.7f),
        ];
        (string Name, Sprite Picture)[] cards = [("slide", "🛝"), ("Pip", PipsFace), ("apples", "🍎"), ("pizza", "🍕")];
        // The first introNo entries of state belong to the tour and the rest to the questions, so
        // with five lines and four questions view 5 is the one for the apples. contentList,
        // clipList and the first views keep the order of tour, and problems that of asked. The
        // cards have an order of their own, which is not that of the answers; cards and
        // cardTransList are both made from it, so data and node agree at each index.
        var part = new C10_L7_V8
        {
            introNo = tour.Length,
            contentList = [.. tour.Select(t => t.Line)],
            clipList = Spoken(tour.Select(t => t.Line)),
            state = [.. tour.Select(t => ViewOf(t.X, t.Y, t.Zoom)), .. asked.Select(a => ViewOf(a.X, a.Y, a.Zoom))],
            problems = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line),
                _extraQuestion = a.More,
                _extraAudio = Spoken(a.More),
                _answer = a.Answer,
            })],
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
            cardTransList = [.. cards.Zip(SideBySide(4, 214), (c, y) => CardNode(c.Name, 250, 198, 0, -y))],
        };
        // Nothing tells yet what they'll be.
        var seedlings = AsOne(SideBySide(3, 150).Select(x => Pic("🌱", x, 290, 130)));
        // Whoever listened to her knows who is there.
        var curtain = AsOne([.. SideBySide(8, 54).Select(x => Box(x, 135, 56, 540, 14, "#E5484D", "#B92F3C")), Box(0, 408, 470, 16, 8, "#FFC93C"), Pic("⭐", 0, 160, 190)]);
        // The scene gets the nodes that part already refers to: cardTransList goes into the group
        // of cards, and each view gives its target. New ones built here would leave part steering
        // nodes that are not on stage. The city comes first, so the cards lie in front of it.
        return Scene(part,
        [
            new Node("BG")
            {
                // Each detail holds what is seen at first and, under Then, what comes with the
                // answer. seedlings and curtain are variables because the same node has to stand
                // in the detail and be named by Instead as what gives way. The curtain is added
                // after Pip, so it hides her until then.
                With =
                {
                    City(),
                    Detail("tower", -700, -20, 560, 860,
                        Flat("wall", 0, -105, 430, 610, "#F2B28C", 20),
                        Photo(Page(Place.LivingRoom, Robot(-400, Pose.Sweep, 1.5f, y: -460), Robot(470, Pose.Sweep, 1.5f, y: -460)), 0, 82, 390),
                        Floor(-95),
                        Floor(-205),
                        Pic("🚪", 0, -330, 170),
                        Deck(0, 215, 490, 40),
                        seedlings,
                        Then([new Instead { of = seedlings }, Pic("🌳", -115, 345, 240), Pic("🌳", 115, 345, 240), .. OnTheTrees().Select((apple, i) => apple.Comes(.1f + i * .1f)), Pic("🐒", 0, 290, 130).Comes(.9f)])),
                    Detail("playground", 570, -200, 500, 500,
                        Oval(0, 0, 420, 420, "#F3FCFF", "#A9DDF5"),
                        InARing(Page(Place.UnderSea,
                            Friend("mei", -290, Pose.Swim, .68f, 60).FacingRight().With(new GroundShadow()),
                            Friend("jun", -290, Pose.Swim, .68f, -270).FacingRight().With(new GroundShadow())), 400),
                        Gleam(new(400, 400), .88f, 12),
                        Oval(0, -192, 250, 46, "#F4F7FF", "#B9C7E6"),
                        Then(Slide(), Pic("🐙", 50, 120, 140).Comes(.1f).Moves(130, -20, .5f, .7f).Wobbles(15, 1.3f))),
                    Detail("car", 560, 320, 560, 320, FlyingCar(0, 0, 520, Pic("📦", 15, 85, 190)), Then(OnTheSeat(), Pic("flying-gull", -310, 30, 170).Moves(-130, 130, .2f, .7f))),
                    Detail("mayor", -80, -110, 420, 560,
                        Flat("stage", 0, -225, 300, 180, "#8A6BE8", 16),
                        Box(0, -152, 304, 26, 8, "#FFC93C"),
                        Pic("🎀", 0, -225, 110),
                        Friend("pip", 0, Pose.Wave, .88f, -137, wears: "🎩").Dressed(front: Chain),
                        curtain,
                        Then(
                            new Instead { of = curtain },
                            Robot(-205, Pose.Fly, .3f, "🎉", -10).Floating().Mirrored().Comes(.1f),
                            Robot(205, Pose.Fly, .3f, "🎉", -10).Floating().Mirrored().Comes(.3f),
                            Stretched("whole-pizza", 0, 560, 230, 90).Moves(0, 332, .7f, .5f))),
                },
            }.Fill(),
            Later(Group("cards", 800, -25, 0, 0, part.cardTransList)),
            .. part.state.Select(view => view.target),
        ]);

        // What will be there is only told. Later it is asked for.
        static Node Detail(string name, float x, float y, float width, float height, params IEnumerable<IPiece?> with) => Group(name, x, y, width, height,
        [
            .. with,
            Later("focus", Group("", 0, 0, width, height, new Sparkling())),
        ]);

        static Node Slide() => Pic("🛝", 78, -26, 237);

        // The windows are 90 wide and 130 apart, so 40 of the wall shows between two.
        static Node Floor(float y) => AsOne(SideBySide(3, 130).Select(x => Flat("window", x, y, 90, 90, "#BDE8FF", 14)));

        // Places and size repeat those of the two trees in the tower's Then, so a tree that moves
        // there needs its apples moved here. Each tree gives four apples. The caller starts them
        // at .1 and adds .1 for each, so the eighth comes at .8 and the monkey at .9, after the
        // last.
        static IEnumerable<Node> OnTheTrees() => [.. Apples(-115, 345, 240), .. Apples(115, 345, 240)];

        // The front of the car is drawn once more over lid and pizza, at the same 0, 0 and 520 as
        // the car in the detail. With other numbers the door would be seen twice, and without it
        // the pizza would lie outside the car.
        static Node OnTheSeat() => AsOne(
            Flat("lid", 15, 120, 190, 130, "#F4E3C1", 10),
            Stretched("whole-pizza", 15, 58, 185, 76),
            Pic("scenery/flying car front", 0, 0, 520));

        // Makes one node of loose pieces, Instead among them, so they come together; a piece that
        // should be later needs a start of its own, as the apples have.
        static Node Then(params IEnumerable<IPiece?> happens) => Later("then", AsOne(happens));
    }

    /// <summary>Apple trees grow on top of it.</summary>
    static Node GardenHouse(float x) => AsOne(
        Flat("wall", x, -165, 760, 370, "#9CC9EE", 20),
        Pic("🚪", x, -215, 270),
        Flat("window", x - 250, -150, 150, 150, "#BDE8FF", 16),
        Flat("window", x + 250, -150, 150, 150, "#BDE8FF", 16),
        Deck(x, 40, 820, 50),
        AppleTree(x - 270, 215, 310),
        AppleTree(x + 270, 215, 310),
        Flat("bed", x - 30, 82, 240, 40, "#7A5133", 14));

    /// <summary>Its last block comes from above.</summary>
    static Node HighestTower(float x) => AsOne(Tower(x, 3), Sign2100(x, 600, 300).Moves(x, 180, .1f, 1));

    /// <summary>
    /// Take ends at the three colours, so asking for more than three blocks makes no higher tower.
    /// Blocks are 146 high and 150 apart: three have their middles at -255, -105 and 45, and the
    /// top is at 118. HighestTower lets its sign, 300 wide and so 120 high, come down to 180, which
    /// puts its lower edge at 120, just above that. The windows are children of their block and
    /// count from its middle, so they need neither x nor i.
    /// </summary>
    static Node Tower(float x, int blocks) => AsOne(new[] { "#5DB5F2", "#FFC93C", "#6DBB50" }.Take(blocks).Select((colour, i) => Flat("block", x, -255 + i * 150, 260, 146, colour, 16,
        SideBySide(2, 110).Select(side => Flat("window", side, 0, 70, 80, "#EAF7FF", 10)))));

    /// <summary>
    /// The x is that of the flower bed, not of the house: GardenHouse(150) has its bed at 120, and
    /// that is what V9 passes here.
    /// </summary>
    static Node Tulips(float x) => AsOne(SideBySide(3, 70).Select(side => Pic("🌷", x + side, 150, 110)));

    /// <summary>Whoever has no wings waits.</summary>
    static Node InAJam() => AsOne(TrafficLight("red", -330, Ground, 470), Pic("🚌", 0, -230, 430), Pic("🐌", 340, -320, 200), Pic("🚕", 610, -270, 310));

    /// <summary>A clock on a post.</summary>
    static Node TenOClock(float x) => AsOne(Flat("post", x, -170, 26, 360, "#8CA0C4", 8), Pic("clock 10:00", x, 150, 290));

    /// <summary>
    /// Each entry has a sentence with the wanted word in square brackets, the other words in one
    /// string with commas, and the pictures before and after the answer. Both pictures build their
    /// own nodes, so what should stay in place is written twice and needs the same numbers in both,
    /// as the bus at 370, -110 has; otherwise it would jump.
    /// </summary>
    public Node V9()
    {
        // In the page about red lights the group "lift" carries car and snail with one Moves, so
        // the snail stays on the car; the car counts from the group's middle there and gets 0, 0.
        // In the last page Pip holds the picture Block beside a tower of two. Its green is the
        // third colour in Tower, the block that HighestTower then has.
        var scene = new C10_L07_V9().OnPages(Place.FutureCity,
            ("Sit down, Mum! Robots will [clean].", "sleep, swim, cry",
                AboveWords(new(Place.LivingRoom), Friend("mum", -130, Pose.Sweep, 1.05f).Feels(Feeling.Tired), Robot(420, Pose.Hold, 1, "vacuum-cleaner")),
                AboveWords(new(Place.LivingRoom),
                    Furniture("sofa", -170, -215, 1.1f), Friend("mum", -170, Pose.Sit, .85f, -230).Feels(Feeling.Surprised),
                    Robot(330, Pose.Sweep, 1.1f),
                    Friend("mouse", 680, Pose.SleepInBed, .75f))),
            ("Look, cars without [drivers]!", "wheels, wings, colours",
                AboveWords(new(Place.Park), FlyingCar(-250, 240, 380), FlyingCar(210, -90, 860)),
                AboveWords(new(Place.Park), FlyingCar(-250, 240, 380), FlyingCar(210, -90, 860).Moves(330, 110, .1f, 1.3f), Friend("🐕", -220, Pose.Jump, .8f).FacingRight().Moves(-60, Ground, .1f, 1.3f))),
            ("<by=🐙>My cousin lives [underwater]. Glug!", "upstairs, in a tree, in a car",
                AboveWords(new(Place.UnderSea), GlassHouse(230, -10, 800, Friend("🐙", 0, Pose.Wave, .95f, -310)), Friend("🐙", -300, Pose.Sit, .8f, -200)),
                AboveWords(new(Place.UnderSea), GlassHouse(230, -10, 800, Friend("🐙", 0, Pose.Hold, .95f, -310, "🍰")), Friend("🐙", -280, Pose.Cheer, .9f, -200))),
            ("No red lights for a [flying] car!", "slow, old, broken",
                AboveWords(City(), InAJam(), FlyingCar(190, 260, 560, Friend("fox", 0, Pose.Wave, .48f, -65).InAHole()).Bobs(0, 30, .2f, .8f).Bobs(0, 30, 1.8f, .8f)),
                AboveWords(City(), InAJam(), Group("lift", 190, 230, 0, 0, FlyingCar(0, 0, 560, Friend("fox", 0, Pose.Cheer, .48f, -65).InAHole()), Friend("🐌", -170, Pose.Wave, .36f, 20)).Moves(330, 250, .1f, 1.2f))),
            ("Our [roof] garden is on top of the house.", "school, beach, river",
                AboveWords(City(), GardenHouse(150), Tulips(120)),
                AboveWords(City(), GardenHouse(150), Tulips(120), Friend("bear", 330, Pose.Cheer, .45f, 66).Floating())),
            ("This bus has a plug. It's [electric].", "broken, late, empty",
                AboveWords(new(Place.Street), ChargingPost(-230, -400, new(90, -250)), Pic("🚌", 370, -110, 640)),
                AboveWords(new(Place.Street), ChargingPost(-230, -400, new(90, -250)), Pic("🚌", 370, -110, 640).Bobs(0, 40, .2f, .2f).Bobs(0, 40, .9f, .2f), Pic("⚡", 80, 270, 210).Comes(.2f), Friend("🐈", 400, Pose.Sit, .5f, 130).Feels(Feeling.Surprised).Floating().Bobs(0, 90, .2f, .2f).Bobs(0, 90, .9f, .2f))),
            ("The robot will [deliver] your new shoes at ten.", "wear, lose, forget",
                AboveWords(new(Place.Garden), Friend("mei", -210, Pose.Beckon, 1.05f).Wears(Clothes.Barefoot).FacingRight(), TenOClock(90), Robot(400, Pose.Carry, 1.1f).Feels(Feeling.Content), Pic(RedShoe, 400, -95, 130)),
                AboveWords(new(Place.Garden), Friend("mei", -260, Pose.Dance, 1.15f).Dressed(shoes: "#E5303F"), TenOClock(100), Robot(480, Pose.Bow, 1.1f))),
            ("[Will] people live on the moon?", "Are, Have, Is",
                AboveWords(new(Place.Hills, Mood.Night), Glowing("🌕", 330, 260, 330), Friend("jun", -130, Pose.UseATelescope, 1.2f).FacingRight()),
                AboveWords(new(Place.Hills, Mood.Night),
                    Friend("jun", -270, Pose.UseATelescope, 1.1f).FacingRight(),
                    AsOne(Oval(420, -10, 700, 700, "#24315E"), InARing(Page(Place.Space, Pic("🏠", 180, -20, 480), Friend("grandpa", -240, Pose.Jump, 1, -360)), 640).At(420, -10)).Comes(.1f))),
            ("It's a robot. It [won't] eat your sandwich.", "will, isn't, hasn't",
                AboveWords(new(Place.Garden), Friend("fox", -60, Pose.Hold, 1.1f, holds: "🥪").Feels(Feeling.Worried), Robot(500, Pose.Stand, 1.15f)),
                AboveWords(new(Place.Garden), Friend("fox", -60, Pose.Eat, 1.1f, holds: "🥪"), Robot(500, Pose.Drink, 1.15f, "oil-can"))),
            ("Come on, let's build the [future]!", "past, weekend, weather",
                AboveWords(City(Mood.Evening), Tower(250, 2), Friend("pip", -130, Pose.Hold, 1.15f, holds: Block).FacingRight(), Signpost(560, -130, 260, -330)),
                AboveWords(City(Mood.Evening), HighestTower(215), Friend("pip", -190, Pose.PointUp, 1.1f).FacingRight(), Robot(620, Pose.PointUp, 1.1f).Feels(Feeling.Happy))));
        // Runs on the finished pages and before the node "growing" is asked for, which none of the
        // pages above names.
        Closing(scene, Grows.Robot);
        // There is room for a large one.
        var robot = scene["growing"];
        robot.At(-735, -400).Zoom = 1.25f;
        // It comes nearer with each piece, and tries out what is new.
        robot.Get<Growing>()!.IsSmall = true;
        // Each swelling is followed by a Grows back to 1, or the eyes would stay large. The last
        // two numbers are start and length: wide from .6 to .8, normal again from 1 to 1.2.
        robot["eyes"].Grows(1.3f, .6f, .2f).Grows(1, 1, .2f);
        // The note is a child of the mouth, so it goes along wherever the robot stands. It shows
        // from .4 until 2.
        robot["mouth"].Add(Pic("🎵", 130, 70, 110).Comes(.4f).Leaves(2));
        // Arms and antenna share the starts .5 and 1.1, and so move in step.
        foreach (var piece in new[] { "left arm", "right arm", "antenna" }) robot[piece].Wobbles(22, .5f).Wobbles(22, 1.1f);
        // Two heartbeats: up at .5 and down at .8, up at 1.1 and down at 1.4. Each step lasts .2
        // and is over .1 before the next begins, so no two of them pull at the size at once.
        robot["heart"].Grows(1.6f, .5f, .2f).Grows(1, .8f, .2f).Grows(1.6f, 1.1f, .2f).Grows(1, 1.4f, .2f);
        // On the first page Pip reads to the grown robot; on the second Pip sleeps and the robot
        // reads. The duvet comes after the two figures, so it covers them from below, and the book
        // after the duvet, so it lies on top.
        return scene
            .Ends("robot", "Beep! I'm ready. Now tell me a story!")
            .Farewell(
                ([("pip happy", "Once upon a time there was a little robot …")],
                    View(Place.Bedroom, Mood.Night, 1.3f, -260, 60,
                        AsOne(new[] { -330f, 330 }.Select(x => Pic("pillow", x, 40, 720).Floating())),
                        Friend("pip", -330, Pose.Read, 1.5f, -520),
                        Grown(Grows.Robot, "pip", 330, -500, 1.45f),
                        Duvet(0, -350, 1500, 420, "#4F7FE0"),
                        Pic("📖", 0, -100, 270)).Bare(Furnishing.Bed)),
                ([("robot happy", "… and he lived happily in the future. Good night, Pip!")],
                    View(Place.Bedroom, Mood.Night, 1.6f, -300, 60,
                        Friend("pip", -330, Pose.SleepInBed, 1.9f, -260),
                        Robot(560, Pose.Read, 1.7f, y: -520)).Bare(Furnishing.Bed)));
    }
}
