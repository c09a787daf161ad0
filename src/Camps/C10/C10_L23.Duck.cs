/*
 * Builds three picture quizzes as node trees, one for each public method. Each question joins a
 * text, the names of its right answers split by commas, and a page whose spots carry those names.
 * A spot holds the picture to look for first and then what shows once it is found, and an Instead
 * there makes a figure from elsewhere on the page give way. Small helpers draw what a page needs
 * twice, because before and after are separate nodes. An answer must be spelled exactly like its
 * spot, so rename both together.
 */
namespace Kestova.Camps;

// The duck travels from the factory to a child, and it is on every ship.
public sealed partial class C10_L23
{
    /// <summary>Its whole journey, from place to place. Each thing is found in its turn, and the duck comes out of it.</summary>
    public Node V6()
    {
        // Every question here wants two or three answers, named in the order of the journey. Stops
        // that are an answer carry a duck that comes .1 after the find, while the snail, the crab
        // and the dog have none because they are wrong choices. The ship is drawn twice with the
        // same numbers, the second time with the duck in its door, so that only the duck seems to
        // change.
        return By(new C10_L23_V6(), () => Kit.AskOnPages(Place.Street, "jun",
            new("Where is the toy made, and what takes it away?", "factory,lorry", View(new(Place.Street), 1.2f, 0, 40,
                Stop("factory", "🏭", -430, 40, 760, Pic(Duck, -250, -270, 260).Comes(.1f)),
                Stop("crane", "scenery/linden", 200, 60, 620),
                Stop("lorry", "🚚", 640, -150, 560, Pic(Duck, 600, 90, 260).Comes(.1f)))),
            new("The crane lifts a steel box. First the crane!", "crane,container", Page(new Backdrop(Place.Sea, Mood.Evening),
            [
                Water(), Home(),
                Scenic.Oval(-166, -430, 280, 44, "#5B6B8C60"),
                OnHook(Container("#4F8FE8", 0, -122, 250), -166, -130),
                Stop("crane", "crane", -480, 90, 860, Pic(Duck, -166, -90, 200).Comes(.1f)),
                Stop("snail", "🐌", 160, -290, 270),
                Spot("container", 610, -240, 560, 330, Container("#F08A3C", 610, -270, 560), Container("#F08A3C", 610, -270, 560).Bobs(0, 40, .1f), Pic(Duck, 610, -30, 280).Comes(.2f)),
            ])),
            new("From the ship to the shop!", "ship,shop", Page(Place.Sea,
                Water(), Home(),
                Spot("ship", -480, 60, 940, 780, Moored(150, ShipDoor(-520, 520)), Moored(150, ShipDoor(-520, 520, Pic(Duck, -520, -150, 330).Comes(.1f)))),
                Stop("shop", "🏪", 610, 10, 680, Pic(Duck, 330, -260, 260).Comes(.1f)),
                Stop("crab", "🦀", 60, -280, 260))),
            new("Out of the shop and into whose arms?", "shop,child", View(new(Place.Street, Mood.Evening), 1.4f, -200, 60,
                Stop("shop", "🏪", -430, 20, 800, Pic(Duck, -250, -260, 260).Comes(.1f)),
                Stop("dog", "🐕", 180, -180, 380),
                Spot("child", 640, -60, 460, 700, Friend("jun", 640, Pose.Beg, 1.3f), Friend("jun", 640, Pose.Hold, 1.3f, holds: Duck).Feels(Feeling.Happy)))),
            new("Jun plays the whole journey: made, loaded, over the sea!", "factory,container,ship", Page(new Backdrop(Place.Bedroom, Mood.Evening),
                Scenic.Oval(280, -330, 1500, 260, "#8CCBFA", "#5AA5E0"),
                Friend("jun", -700, Pose.SitOnTheGround, 1.25f, -400),
                // The duck goes from left to right.
                Stop("factory", "🏭", -230, -80, 500, Pic(Duck, -60, -260, 210).Comes(.1f)),
                Spot("container", 270, -200, 420, 300, Container("#F08A3C", 270, -230, 380), OpenContainer("#F08A3C", 270, -230, 380), Pic(Duck, 270, -230, 170).Comes(.1f)),
                Spot("ship", 720, -130, 460, 420, Freighter(710, -230, .42f, "container"), Freighter(710, -230, .42f, "container", Duck))))));

        // Without a duck the picture goes through it => it and stays as it is. With one, the look
        // is given twice at the same place, so it doesn't jump when the duck joins it, and the
        // area to touch is a little smaller than the picture: a size of 760 gives 684 by 646. The
        // duck brings its own place on the page, so moving a stop means moving its duck too.
        static Node Stop(string name, Sprite look, float x, float y, float size, Node? duck = null) =>
            duck is null ? Spot(name, look, x, y, size, it => it) : Spot(name, x, y, size * .9f, size * .85f, Pic(look, x, y, size), Pic(look, x, y, size), duck);
    }

    /// <summary>
    /// Each question has one answer, and closing words after the page. Wrong choices are spots or
    /// Others whose names are not in the answer.
    /// </summary>
    public Node V7()
    {
        // These three have names because the page and the Instead must point at the same node; a
        // second Friend with equal numbers would be another one. Bear and owl come back in a new
        // pose with the same place and size, so they seem to move on the spot. The homeless bear
        // comes back smaller, at .62, on the sofa.
        Node homeless = Friend("bear", -720, Pose.Think, 1.25f, -400).FacingRight(), owl = Friend("owl", -640, Pose.Think, 1.5f, -430).FacingRight(), bear = Friend("bear", 170, Pose.Beg, 1.35f, -420).Feels(Feeling.Hungry);
        // Captain and wheel are one node because an Instead takes one. Both go when the port is
        // found, so the spot must draw both again, at the same places, with the captain waving.
        Node steers = AsOne(Friend(Captain, 0, Pose.Stand, 1, -310).Meant(), Wheel().At(0, -60).Sized(.8f));
        // What follows a find must begin where the first picture stood. The export ship drifts
        // from -30 to 20, and its second picture starts at 20 before it sails to 120 and shrinks
        // to .6. On the goods page the full shelf is one node at first; afterwards a bare shelf
        // and each thing come singly, because each moves in its own way.
        return By(new C10_L23_V7(), () => Kit.AskOnPages(Place.River, Captain,
            new("Bear wants to live in a container. Where is it?", "container", Page(new Backdrop(Place.Sea, Mood.Evening),
            [
                Water(), Home(), homeless,
                Spot("container", -80, -190, 740, 380, Container("#F08A3C", -80, -210, 750), new Instead { of = homeless }, OpenContainer("#FF9F4A", -80, -210, 750), Pic("soft light", 130, -140, 620).Floating().Shining(),
                    Furniture("sofa", -120, -300, .8f), Friend("bear", -120, Pose.Sit, .62f, -345).Meant(), Pic("lamp", 180, -225, 230).Shining()),
                Spot("parcel", 510, -210, 360, 360, Pic("📦", 510, -210, 360)),
                Spot("suitcase", 810, -200, 280, 380, Pic("🧳", 810, -200, 380)),
            ]), "Home, sweet home!"),
            new("This duck was made in a factory. Where is it?", "factory", Page(Place.Street,
                Friend("pip", -730, Pose.Hold, 1.35f, -400, Duck),
                Spot("factory", -230, -100, 520, 520, Pic("🏭", -230, -100, 560), Pic("🏭", -230, -100, 560), AsOne(SideBySide(3, 180).Select((x, i) => Pic(Duck, -230, -310, 200).Moves(x - 230, -310, .1f + i * .1f, 1)))),
                Other("tent", "⛺", 290, -150, 480),
                Other("bus", "🚌", 750, -150, 460)),
                "Hello, brothers and sisters!"),
            new("We're sailing to the port. Where is it?", "port", Page(new Backdrop(Place.Sea, Mood.Evening),
            [
                Water(), Cabin(),
                Spot("port", -630, 165, 500, 430, Docks(), Docks(), new Instead { of = steers }, Friend(Captain, 0, Pose.Wave, 1, -310).Meant(), Wheel().At(0, -60).Sized(.8f), Pic("firework #FFC93C", -470, 270, 190).Floating().Comes(.1f), Pic("firework #7FD8F5", -790, 290, 170).Floating().Comes(.4f)),
                Spot("forest", 630, 165, 500, 430, AsOne(Scenic.Oval(630, -10, 490, 70, "#8BD46A", "#5FAE48"), Pic("scenery/fir", 500, 150, 330).Floating(), Pic("scenery/fir", 760, 150, 330).Floating(), Pic("scenery/fir", 630, 165, 390).Floating())),
                steers,
            ]), "We're home!"),
            new("I want to buy some goods. Where are they?", "goods", View(new(Place.Shop), 1.2f, 0, 60,
                Spot("empty shelf", -620, 30, 580, 860, AsOne(Shelf(-620), Pic("🕷️", -540, 40, 130).Floating())),
                Spot("goods", 620, 30, 580, 860,
                    AsOne(Shelf(620), Pic("📺", 480, 320, 230), Pic("🧸", 760, 315, 230), Pic("🎸", 480, 55, 240), Pic(Duck, 760, 40, 230), Pic("🚲", 490, -215, 270), Pic("📦", 760, -225, 240)),
                    Shelf(620), Pic("📺", 480, 320, 230).Wobbles(8, .1f), Pic("🐸", 470, 310, 110).Floating().Comes(.1f), Pic("🧸", 760, 315, 230).Bobs(0, 50, .2f).Bobs(0, 50, .8f), Pic("🎸", 480, 55, 240).Wobbles(20, .1f).Wobbles(20, .7f), Pic("🎶", 610, 130, 150).Floating().Comes(.3f),
                    Pic("📦", 760, -225, 240), Pic(Duck, 760, 40, 230).Moves(340, -300, .1f, .7f).Grows(1.2f, .1f, .7f), Friend("mouse", 490, Pose.RideABike, 1, -430).Moves(-380, -430, .2f, 1.2f)),
                Spot("captain", 0, -60, 400, 700, Friend(Captain, 0, Pose.Shrug, 1.05f))), "Look out, here they come!"),
            new("We export ducks. Which ones are leaving?", "export",
                Page(Place.Sea,
                    Water(),
                    Spot("export", 480, 60, 800, 760, Leaves(480, -30, .85f, Duck, Duck, Duck).Moves(480, 20, .3f, 4), Leaves(480, 20, .85f, Duck, Duck, Duck).Moves(480, 120, .1f, 1.6f).Grows(.6f, .1f, 1.6f)),
                    Home(),
                    Spot("bath", -600, -110, 640, 560, AsOne(AsOne(SideBySide(3, 165).Select(x => Pic(Duck, x - 620, -75, 210).Floating())), Pic("🛁", -600, -150, 600))),
                    Friend("pip", -60, Pose.Wave, 1.3f, -400).FacingRight()), "Write to us, little ducks!"),
            new("We import bananas. How do they come here?", "import",
                Page(new Backdrop(Place.Sea, Mood.Evening),
                    Water(), Home(),
                    Spot("import", -470, 80, 940, 800, Unloads(), Unloads(), new Instead { of = bear }, Friend("bear", 170, Pose.Eat, 1.35f, -420, "🍌"), Rolls(-520, -200, 20, -330)),
                    Spot("snail", 720, -130, 460, 520, Friend("snail", 720, size: 1.6f, y: -390)),
                    bear), "By ship! Snail is still on her way."),
            new("Owl wants to draw. Where is her stationery?", "stationery", View(new(Place.Classroom) { Without = Furnishing.All }, 1.2f, 0, 60,
                Scenic.Box(90, 190, 1080, 560, 30, "#B9824F", "#96653A"), Scenic.Box(90, 190, 1020, 500, 16, "#3F7A5C", "#2F5F48"), owl,
                Other("clothes", "👕", -130, -230, 380),
                Spot("stationery", 310, -210, 420, 420, Pic(Stationery, 310, -210, 430), new Instead { of = owl }, ChalkDuck(), Friend("owl", -640, Pose.PointUp, 1.5f, -430).FacingRight().Feels(Feeling.Proud)),
                Other("furniture", "🛋️", 750, -230, 400)), "It's a duck in boots!")));

        // Called twice for one spot, and each call builds a new ship. The bananas' offsets are
        // added to -520, the middle of the door, so change both numbers together.
        static Node Unloads() => Moored(10, ShipDoor(-520, 620, AsOne(SideBySide(2, 270).Select(x => Pic("🍌", x - 520, -150, 290)))));

        // A port from the sea.
        static Node Docks() => AsOne(Scenic.Box(-750, -12, 260, 64, 0, "#E3CDB0", "#C7A985"), Pic("🚢", -495, 75, 240).Floating(), Pic("crane", -745, 165, 330).Floating());
    }

    // A duck with a hat, and with boots on.
    static Node ChalkDuck()
    {
        // Draws an outline 14 wide with no filling. In path texts y grows downwards, while the
        // places of nodes grow upwards: the hat at -250 is at the top and the boots at 220 are at
        // the bottom.
        static Node Chalk(string path, string colour = "#FFFFFF") => Scenic.Stroke(path, 14, colour);
        // Body, beak, eye, wing, hat and boots are drawn around 0, 0 and then set on the
        // blackboard as one. Its inner part reaches from -60 to 440. At .88 the duck goes from 180
        // - 220 * .88, about -14, up to 180 + 250 * .88 = 400, so it fits; a larger size soon
        // touches the frame.
        return AsOne(
            Chalk("M -190 10 C -170 130 150 140 180 -10 C 190 -50 170 -60 140 -30 C 110 0 60 0 30 -20 C 60 -60 60 -150 -30 -160 C -130 -165 -150 -60 -110 -20 C -150 -20 -190 -20 -190 10 Z", "#FFE27A"),
            Chalk("M -130 -110 L -220 -80 L -125 -60", "#FF9F4A"), Chalk("M -62 -104 V -92"), Chalk("M 0 30 C 30 80 90 70 110 20", "#FFE27A"),
            Chalk("M -120 -170 H 50 M -90 -170 V -250 H 20 V -170", "#8FDCFF"),
            Chalk("M -50 110 V 190 H -110 V 220 H -20 V 110 M 60 110 V 190 H 0 V 220 H 90 V 110", "#FF8FB8")).At(90, 180).Sized(.88f);
    }

    /// <summary>
    /// Only x can be chosen, since the things on it are placed by hand for these heights. A thing
    /// stands on a plank when its middle is the plank's y, plus 15, plus half its size: for the
    /// television 190 + 15 + 115 = 320. Move a plank and its whole row must follow.
    /// </summary>
    static Node Shelf(float x) => AsOne(
        Scenic.Box(x, 30, 580, 880, 24, "#C98E5C", "#A9704A"), Scenic.Box(x, 30, 520, 820, 12, "#8A5A3C", "#7A4E33"),
        Scenic.Plank(x, 190, 520, 30), Scenic.Plank(x, -80, 520, 30), Scenic.Plank(x, -370, 520, 30));

    /// <summary>The ship comes home through the night, and a gull brings a duck to see each thing that it needs.</summary>
    public Node V8()
    {
        // The clouds and the scared captain are one node, so that the lighthouse clears both with
        // one Instead. He then cheers at the same place.
        Node fog = AsOne(AsOne(new[] { (-760, 40), (-330, -110), (80, 60), (400, -120), (820, 40) }.Select(at => Pic("☁️", at.Item1, at.Item2, 760).Floating())), Friend(Captain, -560, Pose.Head, 1.05f, -390).Feels(Feeling.Scared)), parcel = Pic("open-box", -60, -190, 560);
        // Each of these gives way to something when its answer is found. The freight's second
        // container starts exactly where this one stands, and its duck rises with it: both go 70
        // to the right and 140 up in the same time, so the duck stays on top.
        Node freight = Container("#F08A3C", -130, -250, 430), aboard = Friend(Captain, -560, Pose.Stand, 1.05f), sailor = Friend("mouse", -350, Pose.Think, 1.6f, -400).FacingRight(), gift = Friend("pip", -600, Pose.Hold, 1.6f, -400, "🎁"), looks = Friend(Captain, -560, Pose.UseATelescope, 1), hook = Hook(10, 330);
        // Kept in a variable because more is added to it below. The lifted container goes straight
        // up from .1 for .8 and only then sideways, at .9, so it clears the stack; it ends at x
        // 10, where the empty hook hung. The captain's spot draws a second wheel after him, or he
        // would stand in front of it.
        var quiz = By(new C10_L23_V8(), () => Kit.AskOnPages(Place.Sea, "pip",
            new("It's foggy. What shows ships the way at night?", "lighthouse", Page(new Backdrop(Place.Sea, Mood.Night),
                Water(), fog,
                Spot("lighthouse", 200, 60, 460, 780, Pic("lighthouse", 200, 40, 900).Floating(), new Instead { of = fog }, Lights.Beam(-400, 190, 800, 1300, -80), Lights.Beam(700, 230, 500, 1100, 85),
                    Pic("lighthouse", 200, 40, 900).Floating(), Friend(Captain, -560, Pose.Cheer, 1.05f, -390).Meant()),
                Rail(),
                Other("crab", "🦀", 720, -190, 430)), "Blink!"),
            new("The ship is home. What holds it?", "rope", Page(new Backdrop(Place.Sea, Mood.Night),
            [
                Water(), Home(), Moored(180), Scenic.Box(330, -285, 120, 170, 20, "#D5DEEC", "#7F8CA3"), Scenic.Box(330, -200, 200, 56, 28, "#FFFFFF", "#9AA7BD"), sailor,
                Other("feather", "🪶", 790, -210, 330),
                Spot("rope", 540, -180, 320, 420, Pic("🪢", 540, -180, 420), new Instead { of = sailor }, Scenic.Cord("#4F9BFF", 26, new(35, 100), new(330, -250)),
                    Friend("mouse", 590, Pose.Pull, 1.15f, -400).AtIt(), Scenic.Cord("#4F9BFF", 26, new(330, -257), new(485, -241)), Scenic.Box(330, -257, 144, 40, 20, "#4F9BFF", "#2F74D0")),
            ]), "Tight!"),
            new("Here's the wheel. Who turns it?", "captain", Page(new Backdrop(Place.Sea, Mood.Night), Water(), Cabin(),
                Wheel(),
                Spot("captain", -560, -60, 420, 700, aboard, new Instead { of = aboard }, Friend(Captain, 0, Pose.Beckon, 1, -250).Meant(), Wheel(), Pic(Duck, -360, -200, 280)),
                Spot("cook", 600, -60, 420, 700, Friend("👨🏻‍🍳", 620, Pose.Cook, .92f))), "Aye, aye!"),
            new("One more container on top! Where is it?", "container", Page(new Backdrop(Place.Sea, Mood.Night),
            [
                Hold("#3F55A8"), .. InRows(9, 3, 315, 160, -390, -60).Select((at, i) => Container(i % 3 == 0 ? "#F08A3C" : i % 3 == 1 ? "#4F8FE8" : "#57B04A", at.X, at.Y, 305)),
                Other("parcel", "📦", 760, -220, 330),
                // The crane's hook hangs there, and Snail waits for a roof.
                Friend("snail", -650, size: .95f, y: 178).Meant(), hook,
                Spot("container", 400, -250, 330, 200, Container("#FFC93C", 400, -260, 320), new Instead { of = hook },
                    Group("lifted", 0, 0, 0, 0, Hook(400, -130), Container("#FFC93C", 400, -260, 320), Pic(Duck, 400, -110, 200).Floating()).Moves(0, 420, .1f, .8f).Moves(-390, 510, .9f, .7f)),
            ]), "Stack them up!"),
            new("Panda can't lift the container. What can?", "crane", Page(new Backdrop(Place.Sea, Mood.Night),
            [
                Water(), Home(), QuayLamp(-440), freight, Friend("panda", -720, Pose.Think, 1.3f, -400),
                Spot("crane", 260, 90, 700, 860, Pic("crane", 260, 90, 900).Mirrored(), new Instead { of = freight }, Pic("crane", 260, 90, 900).Mirrored(),
                    Container("#F08A3C", -130, -250, 430).Moves(-60, -110, .1f, 1), Pic(Duck, -130, -90, 220).Moves(-60, 50, .1f, 1)),
                Other("lorry", "🚚", 760, -200, 380),
            ]), "Up, up, up!"),
            new("Where's the island? What do we look at?", "map", Page(new Backdrop(Place.Sea, Mood.Evening), Water(), Cabin(),
                looks,
                Spot("map", 100, -130, 520, 480, Pic("🗺️", 100, -130, 520), new Instead { of = looks }, Friend(Captain, -200, Pose.Eyes, 1.08f, -400), Pic("🗺️", -200, -130, 620).Floating().Comes(.1f), Pic(Duck, -310, -130, 190).Floating().Comes(.4f), Pic("🐳", -30, -110, 190).Floating().Comes(.4f)),
                Other("sock", "🧦", 680, -150, 480)), "Left at the whale."),
            new("What's waving on the mast?", "flag", View(new(Place.ShipDeck, Mood.Evening), 1.3f, 0, 60,
                Scenic.Box(0, 60, 56, 1000, 20, "#B97F4A", "#7A4E33"), Friend("rabbit", -560, Pose.PointUp, 1.35f, -400).FacingRight(),
                Spot("flag", 210, 250, 440, 380, Banner(), Banner().Wobbles(6, .1f, .4f), Pic(Duck, 210, -250, 300).Comes(.3f)),
                Other("anchor", "⚓", 690, -190, 440)), "Hello, wind!"),
            new("Where was my present made?", "factory", Page(new Backdrop(Place.Street, Mood.Evening),
                gift,
                Spot("factory", 240, 30, 640, 700, Pic("🏭", 240, 20, 720), [Pic("🏭", 240, 20, 720), new Instead { of = gift }, Friend("pip", -600, Pose.Hold, 1.6f, -400, Duck), .. SideBySide(3, 230).Select((x, i) => Pic(Duck, 240, -280, 230).Moves(x + 200, -280, .1f, .5f + i * .1f))]),
                Other("tree", "scenery/linden", 740, 30, 560)), "Round the corner!"),
            new("The parcel says quack! What's in it?", "duck", Page(new Backdrop(Place.Beach, Mood.Evening),
                parcel, Friend("pip", -620, Pose.Listen, 1.5f),
                Spot("duck", 420, -190, 360, 360, Pic(Duck, 420, -190, 360), new Instead { of = parcel }, Pic("open-box", -60, -190, 560), Pic(Duck, -60, 130, 760).Comes(.1f)),
                Other("teddy", "🧸", 780, -190, 340)), "Quack! The biggest one for her!")));
        // First throws if no child of the quiz has TurnsWithQuestions, so this relies on By and
        // AskOnPages putting such a node directly under the quiz.
        var scenes = Named("scenes", quiz.Children.First(child => child.Get<TurnsWithQuestions>() is not null));
        // The closing picture joins the node that turns with the questions. Its group lies at 0,
        // 0, so the places inside it are places on the page.
        scenes.Add(Later(Group("end", 0, 0, 0, 0,
            Pic("firework #7FD8F5", -450, 380, 290),
            Pic("firework #FF8FB8", 700, 370, 330),
            Pic(Duck, 20, 40, 940),
            Friend("fox", -640, Pose.Clap, .95f),
            Friend("mei", 670, Pose.Cheer, .95f))));
        // These hang on the quiz itself and not on the scenes, so they belong to no single
        // question. The gull starts at x 1000, just beyond the right edge, and arrives at .02 + .5
        // = .52; the firework waits until .8, when the gull is there.
        quiz.Add(Group("slot", 0, 0, 0, 0, Later("spark", Gull(260)), Later("missile9", AsOne(Gull(330), Pic("firework #FFC93C", 480, 330, 330).Comes(.8f)))));
        // The pages name their own hours, night for the first five and evening for the last four;
        // this one is given to the quiz as a whole.
        return quiz.In(Mood.Night);

        // It hangs on a long rope.
        static Node Hook(float x, float y) => AsOne(Scenic.Cord("#AEB9CB", 10, new(x, y + 900), new(x, y + 40)), Scenic.Box(x, y + 40, 90, 60, 16, "#FFC93C", "#D99A1E"), Scenic.Stroke("M 0 0 V 34 Q 0 74 -34 66 Q -56 56 -44 30", 16, "#E9EEF6").At(x, y + 14));

        // The cloth begins at x 20 while the mast reaches to 28, so no gap shows between them.
        // Each T carries on the curve before it, which gives the wave. It is drawn before and
        // after the find, the second time with a wobble.
        static Node Banner() => Scenic.Cut("M 20 -420 Q 130 -480 240 -420 T 430 -420 V -130 Q 330 -80 240 -130 T 20 -130 Z", 10, "#F2647A", "#C93A52");

        // Over the side of the ship one looks out to sea.
        static Node Rail() => AsOne([Scenic.Box(0, -440, 1980, 260, 0, "#B97F4A", "#8F5E33"), .. SideBySide(9, 230).Select(x => Flat("joint", x, -440, 6, 260, "#7A4E33", 0)), Scenic.Plank(0, -300, 1980, 40)]);

        // It has a friend on its back.
        static Node Gull(float size) => AsOne(Pic("flying-gull", 0, 0, size).Floating(), Pic(Duck, size * .1f, size * .3f, size * .5f).Floating()).At(1000, 250).Moves(825, 385, .02f, .5f);
    }
}
