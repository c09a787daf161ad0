/*
 * Builds three tap-the-picture quizzes about a toy duck and ships, as trees of nodes. V6, V7 and
 * V8 each hand By a part and a lambda in which Kit.AskOnPages takes the questions, answers and
 * pages; the part then judges the taps. A Spot carries a name, a place, its look before the answer
 * and then what is seen afterwards. Whatever has to give way at that moment is a local, put on the
 * page and named again by an Instead, so both places must hold the same object. V8 also adds the
 * "scenes" and "slot" children which its part looks up by name.
 */
namespace Kestova.Camps;

// The duck travels from the factory to a child, and it is on every ship.
public sealed partial class C10_L23
{
    /// <summary>Its whole journey, from place to place. Each thing is found in its turn, and the duck comes out of it.</summary>
    public Node V6()
    {
        // On the lorry, and then on board.
        Node rides = Pic(Duck, -30, 165, 200), sails = Pic(Duck, 195, 75, 200);
        // The second argument is the order of the taps. C10_L23_V6 splits it at the commas without
        // trimming and compares the tapped card with the entry whose turn it is, so "factory,
        // lorry" with a space would not match the lorry. A name outside the list, such as "mei",
        // is a wrong choice. In the last question the duck is handed on: the factory's lorry
        // carries rides, the ship replaces rides with sails, and the shop replaces sails with Jun,
        // who holds the duck. That works because the answer runs factory, ship, shop, whatever the
        // order of the spots on the page.
        return By(new C10_L23_V6(), () => Kit.AskOnPages(Place.Street, "jun",
            new("Where is the toy made, and what takes it away?", "factory,lorry", View(Place.Street, 1.2f, 0, 40,
                Spot("factory", -440, -20, 800, 600, Factory(-440, -310, .68f), Factory(-440, -310, .68f), Pic(Duck, -440, -270, 260).Comes(.1f)),
                Stop("lorry", "🚚", 190, -170, 480, Pic(Duck, 150, 40, 240).Comes(.1f)),
                Other("school", "🏫", 690, -130, 480))),
            new("First the crane, then the steel box!", "crane,container", Page(Place.Sea, Mood.Evening,
            [
                Water(), Home(),
                Stop("crane", "crane", -480, 90, 860, Pic(Duck, -166, -90, 200).Comes(.1f)),
                Other("lorry", "🚚", 160, -230, 380),
                Spot("container", 650, -240, 500, 310, Container("#F08A3C", 650, -270, 500), Container("#F08A3C", 650, -270, 500).Bobs(0, 40, .1f), Pic(Duck, 650, -40, 260).Comes(.2f)),
            ])),
            new("From the ship to the shop!", "ship,shop", Page(Place.Sea,
                Water(), Home(),
                Spot("ship", -480, 60, 940, 780, Moored(150, ShipDoor(-520, 520)), Moored(150, ShipDoor(-520, 520, Pic(Duck, -520, -150, 330).Comes(.1f)))),
                Stop("shop", ToyShop, 270, -80, 480, Pic(Duck, 110, -280, 220).Comes(.1f)),
                Other("factory", TheFactory, 740, -100, 440))),
            new("Out of the shop and into Jun's arms!", "shop,child", View(Place.Street, Mood.Evening, 1.4f, -200, 60,
                Stop("shop", ToyShop, -430, 20, 800, Pic(Duck, -250, -260, 260).Comes(.1f)),
                Spot("mei", 210, -60, 400, 700, Friend("mei", 210, Pose.Beg, 1.3f)),
                Spot("child", 680, -60, 400, 700, Friend("jun", 680, Pose.Beg, 1.3f), Friend("jun", 680, Pose.Hold, 1.3f, holds: Duck).Feels(Feeling.Happy)))),
            new("First it's made. Where?", "factory,ship,shop", Page(Place.Sea, Mood.Evening,
                Water(), Scenic.Box(0, -140, 1980, 130, 0, "#E3CDB0", "#C7A985"), Scenic.Box(0, -88, 1980, 26, 0, "#FFD24A", "#E5A92A"),
                // It goes by lorry to the ship, and by ship to the shop.
                Spot("factory", -580, 90, 680, 460, Factory(-580, -105, .53f), Factory(-580, -105, .53f), AsOne(Pic("🚚", 0, 0, 300).Mirrored(), rides).At(-500, 30).Moves(-110, 30, .1f, 1.2f)),
                Spot("shop", 660, 160, 540, 520, Pic(ToyShop, 660, 160, 540), Pic(ToyShop, 660, 160, 540), new Instead { of = sails }, Friend("jun", 300, Pose.Hold, .78f, -110, Duck).Feels(Feeling.Happy)),
                Spot("ship", -130, -250, 680, 270, Freighter(-150, -265, .62f, TheContainer), new Instead { of = rides }, AsOne(sails, Freighter(0, 0, .62f, TheContainer)).At(-150, -265).Moves(330, -265, .1f, 1.6f))))));

        // The same picture is made twice, once for the look before the tap and once for the look
        // after it, so the stop stays where it is and the duck is what is new. The tap area
        // follows from the size: a shop of 480 gets 432 by 408. The duck brings its own position,
        // so it has to be moved along with the stop.
        static Node Stop(string name, Sprite look, float x, float y, float size, Node duck) =>
            Spot(name, x, y, size * .9f, size * .85f, Pic(look, x, y, size), Pic(look, x, y, size), duck);
    }

    /// <summary>Where ducks are made: smoke comes out of its chimneys.</summary>
    static Node Factory(float x, float foot, float size) => AsOne(
        AsOne(new[] { -430, -270 }.SelectMany(at => new[] { Scenic.Oval(at + 10, 530, 100, 76, "#FFFFFFE5"), Scenic.Oval(at + 50, 590, 130, 96, "#FFFFFFB0") })),
        DuckFactory(0)).Sized(size).At(x, foot + 330 * size);

    /// <summary>
    /// One tap answers a question here. The text after a page speaks of the picture as it is once
    /// the answer has come alive, for example the chalk duck for "It's a duck in boots!", so change
    /// the two together.
    /// </summary>
    public Node V7()
    {
        // These four wait on their pages until the right answer replaces them through an Instead.
        // They are locals because the page and the Instead must name the same node; a second call
        // of Friend would make another animal, and the first would stay beside its successor. The
        // hungry bear and the eating one share x 170, size 1.35 and foot -420, so he changes on
        // the spot.
        Node homeless = Friend("bear", -720, Pose.Think, 1.25f, -400).FacingRight(), alone = Friend("pip", -770, Pose.Think, 1.2f, -400), owl = Friend("owl", -640, Pose.Think, 1.5f, -430).FacingRight(), bear = Friend("bear", 170, Pose.Beg, 1.35f, -420).Feels(Feeling.Hungry);
        // The island is a choice of its own and also what the port's Instead replaces. The captain
        // and his wheel appear at x 0, just where it was, so if the island moves, they must move
        // too.
        var island = Spot("island", 0, 130, 580, 600, Coast(Pic("🏝️", 0, 80, 400)));
        // Where a picture changes on being answered, its new state starts where the old one stood.
        // The exported ducks show this: the waiting ship drifts from y -30 to 20, beginning at .3
        // and taking 4, and the departing ship starts at 20 and goes on to 120 while it shrinks to
        // .6. In the factory the three ducks set off one after another, at .1, .4 and .7, from .1
        // + i * .3. The things on the shelf in the shop are placed by hand to fit the planks of
        // Shelf.
        return By(new C10_L23_V7(), () => Kit.AskOnPages(Place.River, Captain,
            new("Bear needs a home. Where's the container?", "container", Page(Place.Sea, Mood.Evening,
            [
                Water(), Home(), homeless,
                Spot("container", -80, -190, 560, 380, Container("#F08A3C", -80, -210, 560), new Instead { of = homeless }, OpenContainer("#FF9F4A", -80, -210, 750), Pic("soft light", 130, -140, 620).Shining(),
                    Furniture("sofa", -120, -300, .8f), Friend("bear", -120, Pose.Sit, .62f, -345).Meant(), Pic("lamp", 180, -225, 230).Shining()),
                Spot("parcel", 510, -210, 360, 360, Pic("📦", 510, -210, 360)),
                Spot("suitcase", 810, -200, 280, 380, Pic("🧳", 810, -200, 380)),
            ]), "<by=bear>Home, sweet home!"),
            new("Where's the duck factory?", "factory", Page(Place.Street,
                Spot("factory", -340, -150, 480, 480, Pic(TheFactory, -340, -150, 480), Factory(-340, -310, .75f), new Instead { of = alone }, Friend("pip", -770, Pose.Hold, 1.2f, -400, Duck), AsOne(SideBySide(3, 190).Select((x, i) => Pic(Duck, -340, -230, 210).Moves(x - 250, -310, .1f + i * .3f, 1)))),
                alone,
                Other("school", "🏫", 270, -150, 480),
                Other("castle", "🏰", 720, -150, 480)),
                "<by=pip>Look, little duck! Your brothers and sisters!"),
            new("We're sailing to the port. Where is it?", "port", Page(Place.Sea, Mood.Evening,
            [
                Water(),
                Spot("port", -590, 130, 580, 600, Docks(), Docks(), new Instead { of = island }, Friend(Captain, 0, Pose.Wave, 1, -310).Meant(), Wheel().At(0, -60).Sized(.8f), Pic("firework #FFC93C", -470, 270, 190).Comes(.1f), Pic("firework #7FD8F5", -790, 290, 170).Comes(.4f)),
                island,
                Spot("forest", 590, 130, 580, 600, Coast(Scenic.Oval(440, -90, 490, 70, "#8BD46A", "#5FAE48"), Pic("scenery/fir", 310, 70, 330), Pic("scenery/fir", 570, 70, 330), Pic("scenery/fir", 440, 85, 390))),
                Rail(),
            ]), "We're home!"),
            new("I want to buy some goods. Where are they?", "goods", View(Place.Shop, 1.2f, 0, 60,
                Spot("empty shelf", -620, 30, 580, 860, AsOne([Shelf(-620), .. new Vector2[] { new(-740, 270), new(-500, 270), new(-620, 0), new(-740, -290), new(-500, -290) }.Select(at => Pic(Doing("mouse", Pose.Sleep), at.X, at.Y, 230))])),
                Spot("goods", 620, 30, 580, 860,
                    AsOne(Shelf(620), Pic("📺", 480, 320, 230), Pic("🧸", 760, 315, 230), Pic("🎸", 480, 55, 240), Pic(Duck, 760, 40, 230), Pic("🚲", 490, -215, 270), Pic("📦", 760, -225, 240)),
                    Shelf(620), Pic("📺", 480, 320, 230).Wobbles(8, .1f), Pic("🐸", 470, 310, 110).Comes(.1f), Pic("🧸", 760, 315, 230).Bobs(0, 50, .2f).Bobs(0, 50, .8f), Pic("🎸", 480, 55, 240).Wobbles(20, .1f).Wobbles(20, .7f), Pic("🎶", 610, 130, 150).Comes(.3f),
                    Pic("📦", 760, -225, 240), Pic(Duck, 760, 40, 230).Moves(340, -300, .1f, .7f).Grows(1.2f, .1f, .7f), Friend("mouse", 490, Pose.RideABike, 1, -430).Moves(-380, -430, .2f, 1.2f)),
                Spot("captain", 0, -60, 400, 700, Friend(Captain, 0, Pose.Hold, .92f, holds: "🧺"))), "Look out, here they come!"),
            new QuestionPage("We export ducks. Which ones are leaving?", "export",
                Page(Place.Sea,
                    Water(),
                    Spot("export", 480, 60, 800, 760, Leaves(480, -30, .85f, Duck, Duck, Duck).Moves(480, 20, .3f, 4), Leaves(480, 20, .85f, Duck, Duck, Duck).Moves(480, 120, .1f, 1.6f).Grows(.6f, .1f, 1.6f)),
                    Home(),
                    Spot("bath", -300, -110, 640, 560, AsOne(AsOne(SideBySide(3, 165).Select(x => Pic(Duck, x - 320, -75, 210))), Pic("🛁", -300, -150, 600))),
                    Friend("pip", -780, Pose.Wave, 1.3f, -400).FacingRight()), "Write to us, little ducks!").Or(Spot("parcel", 0, -170, 400, 440, AsOne(Pic(Duck, -80, -60, 200), Pic(Duck, 80, -60, 200), Pic("📦", 0, -220, 340)))),
            new QuestionPage("We import bananas. How do they come here?", "import",
                Page(Place.Sea, Mood.Evening,
                    Water(), Home(),
                    Spot("import", -470, 80, 940, 800, Moored(10), Unloads(), new Instead { of = bear }, Friend("bear", 170, Pose.Eat, 1.35f, -420, "🍌"), Rolls(-520, -200, 20, -330)),
                    Spot("snail", 720, -130, 460, 520, Friend("snail", 720, size: 1.6f, y: -390)),
                    bear), "By ship! Snail is still on her way.").Or("🚲"),
            new("Owl wants to draw. Where is her stationery?", "stationery", View(new(Place.Classroom) { Without = Furnishing.All }, 1.2f, 0, 60,
                Scenic.Box(90, 190, 1080, 560, 30, "#B9824F", "#96653A"), Scenic.Box(90, 190, 1020, 500, 16, "#3F7A5C", "#2F5F48"), owl,
                Other("clothes", "👕", -130, -230, 380),
                Spot("stationery", 310, -210, 420, 420, Pic(Stationery, 310, -210, 430), new Instead { of = owl }, ChalkDuck(), Friend("owl", -640, Pose.PointUp, 1.5f, -430).FacingRight().Feels(Feeling.Proud)),
                Other("furniture", "🛋️", 750, -230, 400)), "It's a duck in boots!")));

        // The ship is moored at 10 like the closed one it takes over from, so that it seems to
        // open its door and not to jump. The bananas are set around the door's x of -520, and the
        // Rolls beside this call in the import spot starts at -520 as well; move the three
        // together.
        static Node Unloads() => Moored(10, ShipDoor(-520, 620, AsOne(SideBySide(2, 270).Select(x => Pic("🍌", x - 520, -150, 290)))));

        // What is given here is drawn in its own measure and then enlarged by 1.35, positions
        // included. A fir at 440 therefore stands at 594, which fits the forest's Spot at 590.
        // Spots are not scaled, so a piece that is moved by 100 here moves by 135 against its tap
        // area.
        static Node Coast(params IEnumerable<IPiece?> with) => AsOne(with).Sized(1.35f);

        // A port from the sea.
        static Node Docks() => Coast(Scenic.Box(-560, -92, 270, 64, 0, "#E3CDB0", "#C7A985"), Pic("🚢", -310, -5, 250), Pic("crane", -555, 77, 330));
    }

    // A duck with a hat, and with boots on.
    static Node ChalkDuck()
    {
        // Gives the strokes of the drawing one width, 14, and white unless a colour is named. The
        // paths share one set of coordinates around the duck's middle; the finished group is then
        // put at 90, 180 and reduced to .88 to fit the blackboard, whose boxes V7 centres on 90,
        // 190. If the board moves, change that position and leave the paths alone.
        static Node Chalk(string path, string colour = "#FFFFFF") => Scenic.Stroke(path, 14, colour);
        return AsOne(
            Chalk("M -190 10 C -170 130 150 140 180 -10 C 190 -50 170 -60 140 -30 C 110 0 60 0 30 -20 C 60 -60 60 -150 -30 -160 C -130 -165 -150 -60 -110 -20 C -150 -20 -190 -20 -190 10 Z", "#FFE27A"),
            Chalk("M -130 -110 L -220 -80 L -125 -60", "#FF9F4A"), Chalk("M -62 -104 V -92"), Chalk("M 0 30 C 30 80 90 70 110 20", "#FFE27A"),
            Chalk("M -120 -170 H 50 M -90 -170 V -250 H 20 V -170", "#8FDCFF"),
            Chalk("M -50 110 V 190 H -110 V 220 H -20 V 110 M 60 110 V 190 H 0 V 220 H 90 V 110", "#FF8FB8")).At(90, 180).Sized(.88f);
    }

    /// <summary>Over the side of the ship one looks out to sea.</summary>
    static Node Rail() => AsOne([Scenic.Box(0, -440, 1980, 260, 0, "#B97F4A", "#8F5E33"), .. SideBySide(9, 230).Select(x => Flat("joint", x, -440, 6, 260, "#7A4E33", 0)), Plank(0, -300, 1980, 40)]);

    /// <summary>
    /// The planks decide where goods can stand, since V7 gives the goods by their centres. The
    /// upper plank is at 190 and 30 thick, so its top is at 205, and a television of 230 with its
    /// centre at 320 has its lower edge at 320 - 115 = 205. The guitar of 240 at 55 reaches -65,
    /// the top of the plank at -80. Moving a plank means moving the goods upon it in both states of
    /// their Spot.
    /// </summary>
    static Node Shelf(float x) => AsOne(
        Scenic.Box(x, 30, 580, 880, 24, "#C98E5C", "#A9704A"), Scenic.Box(x, 30, 520, 820, 12, "#8A5A3C", "#7A4E33"),
        Plank(x, 190, 520, 30), Plank(x, -80, 520, 30), Plank(x, -370, 520, 30));

    /// <summary>The ship comes home through the night, and whatever it needs surprises those who use it.</summary>
    public Node V8()
    {
        // The clouds and the frightened captain are one group, so a single Instead in the
        // lighthouse answer clears away both, and the beams and the cheering captain take over.
        // The parcel wobbles at .3 and again at 1.3, while it still waits for its answer.
        Node fog = AsOne(AsOne(new[] { (-760, 40), (-330, -110), (80, 60), (400, -120), (820, 40) }.Select(at => Pic("☁️", at.Item1, at.Item2, 760))), Friend(Captain, -560, Pose.Head, 1.05f, -390).Feels(Feeling.Scared)), parcel = Pic("📦", -60, -190, 520).Wobbles(4, .3f, .2f).Wobbles(4, 1.3f, .2f);
        // Each of these stands on a page until the right answer puts something else in its place.
        // The successors repeat the numbers of the things they replace, such as Moored(180) for
        // leaves and the container at -130, -250 with size 430 for freight; if one of a pair is
        // changed, the picture jumps at the swap. The captain in aboard is a special case: he is
        // the first look of his own Spot, and that same Spot replaces him and the wheel.
        Node freight = Container("#F08A3C", -130, -250, 430), aboard = Friend(Captain, -560, Pose.Stand, 1.05f), sailor = Friend("mouse", -350, Pose.Think, 1.6f, -400).FacingRight(), gift = Friend("pip", -600, Pose.Hold, 1.6f, -400, "🎁"), wonders = Friend("rabbit", -560, Pose.Think, 1.35f, -400).FacingRight(), looks = Friend(Captain, -560, Pose.UseATelescope, 1), hook = Hook(10, 330), leaves = Moored(180), wheel = Wheel(), snail = Friend("snail", -160, size: .8f, y: 20).Meant(), panda = Friend("panda", -720, Pose.Think, 1.3f, -400);
        // The order of these nine questions is tied to the part and to the slot further down:
        // number 8, counted from zero, gets the big firework, and that is the duck in the parcel.
        // Movements in a row must join in time. The lifted container rises from .1 for .8, so its
        // way to the left begins at .9. In the rope answer ship, mouse and rope form one group and
        // slide together, and a second Bollard comes after them so that it stands in front.
        var quiz = By(new C10_L23_V8(), () => Kit.AskOnPages(Place.Sea, "pip",
            new("It's foggy. What shows ships the way at night?", "lighthouse", Page(Place.Sea, Mood.Night,
                Water(), fog,
                Spot("lighthouse", 200, -60, 400, 560, Pic("lighthouse", 200, -60, 600).Floating(), new Instead { of = fog }, Lights.Beam(-90, -40, 480, 860, -43), Lights.Beam(700, 230, 500, 1100, 85),
                    Pic("lighthouse", 200, 40, 900).Floating(), Friend(Captain, -560, Pose.Cheer, 1.05f, -390).Meant()),
                Rail(),
                Other("boat", "⛵", -190, -110, 460), Other("crane", "crane", 710, -60, 560)), "It found a whale!"),
            new QuestionPage("The ship is home. What holds it?", "rope", Page(Place.Sea, Mood.Night,
            [
                Water(), Home(), leaves, Bollard(), sailor,
                Other("ladder", "🪜", 810, -210, 400),
                Spot("rope", 540, -180, 320, 420, Pic("🪢", 540, -180, 420), new Instead { of = sailor }, new Instead { of = leaves },
                    // The ship pulls her along until her feet find something to stand against.
                    AsOne(Moored(180), Friend("mouse", 640, Pose.Pull, 1.3f, -400).AtIt(), Cord("#4F9BFF", 26, new(35, 100), new(520, -220))).Moves(-330, 0, .1f, 1.4f), Bollard()),
            ]), "Hold tight, Mouse!").Or("🛟", "🪣"),
            new QuestionPage("Here's the wheel. Who turns it?", "captain", Page(Place.Sea, Mood.Night, Water(), Cabin(),
                wheel,
                Spot("captain", -560, -60, 420, 700, aboard, new Instead { of = aboard }, new Instead { of = wheel }, Plank(0, -290, 80, 270),
                    Group("spins", 0, -60, 0, 0, Friend(Captain, 0, Pose.Cheer, .85f, -210).Feels(Feeling.Surprised).Meant(), Pic("ship-wheel #C08552", 0, -60, 440)).Turns(-740, .2f, 2)),
                Spot("cook", 680, -60, 420, 700, Friend("👨🏻‍🍳", 700, Pose.Cook, .92f))), "It's turning him!").Or(Spot("worker", 0, Friend(Worker, 0))),
            new("One more container on top! Where is it?", "container", Page(Place.Sea, Mood.Night,
            [
                Hold("#3F55A8"), .. InRows(6, 3, 315, 160, -480, -140).Select((at, i) => Container(i % 3 == 0 ? "#F08A3C" : i % 3 == 1 ? "#4F8FE8" : "#57B04A", at.X, at.Y, 305)),
                Other("suitcase", "🧳", 115, -230, 270), Other("parcel", "📦", 760, -220, 330),
                snail, hook,
                Spot("container", 400, -170, 330, 370, Container("#FFC93C", 400, -260, 320), new Instead { of = hook }, new Instead { of = snail },
                    Group("lifted", 0, 0, 0, 0, Hook(400, -130), Container("#FFC93C", 400, -260, 320), Friend("snail", 400, size: .8f, y: -186).Meant()).Moves(0, 370, .1f, .8f).Moves(-480, 350, .9f, .7f)),
            ]), "Going up, Snail!"),
            new QuestionPage("Panda can't lift the container. What can?", "crane", Page(Place.Sea, Mood.Night,
            [
                Water(), Home(), QuayLamp(-440), freight, panda,
                Spot("crane", 260, 90, 700, 860, Pic("crane", 260, 90, 900).Mirrored(), new Instead { of = freight }, new Instead { of = panda }, Pic("crane", 260, 90, 900).Mirrored(),
                    Group("lifted", 0, 0, 0, 0, Container("#F08A3C", -130, -250, 430), Friend("panda", -200, Pose.Sit, .9f, -302).Meant()).Moves(70, 120, .1f, 1.2f)),
                Other("lorry", "🚚", 760, -200, 380),
            ]), "It's lifting Panda, too!").Or("🚲", "⛵"),
            new QuestionPage("Where's the island? What should we look at?", "map", Page(Place.Sea, Mood.Evening, Water(), Cabin(),
                looks,
                Spot("map", 100, -130, 520, 480, Pic("🗺️", 100, -130, 520), new Instead { of = looks }, Friend(Captain, -200, Pose.Eyes, 1.08f, -400), Pic("🗺️", -200, -130, 620).Comes(.1f), Pic("🏝️", 630, 190, 420).Comes(.5f)),
                Other("TV", "📺", 680, -230, 380)), "There it is!").Or("⏰", "🪞"),
            new("What's waving on the mast?", "flag", View(Place.ShipDeck, Mood.Evening, 1.3f, 0, 60,
                Scenic.Stroke("M -980 -330 L 0 -430 L 980 -330", 12, "#E9DCC0"), Scenic.Box(0, 60, 56, 1000, 20, "#B97F4A", "#7A4E33"), wonders,
                Spot("flag", 210, 250, 440, 380, Banner(), new Instead { of = wonders }, AsOne(Friend("rabbit", 530, Pose.Fly, .82f, -130).Meant(), Banner()).Wobbles(5, .1f, .4f).Wobbles(5, 1, .4f)).Stays(),
                // They hang up there, too.
                Spot("lantern", -190, 265, 240, 330, Pic("🏮", -190, 265, 300)).Stays(), Spot("anchor", 780, 215, 240, 330, Pic("⚓", 780, 215, 270)).Stays(),
                Other("umbrella", "☂️", 330, -190, 320).Stays()), "Rabbit is flying!"),
            new QuestionPage("Where was my present made?", "factory", Page(Place.Street, Mood.Evening,
                gift,
                Spot("factory", 130, -60, 640, 500, Factory(130, -310, .55f), Factory(130, -310, .78f), new Instead { of = gift }, Friend("pip", -600, Pose.Hold, 1.6f, -400, Duck), Friend(Worker, 130, Pose.Wave, .72f, -320).Comes(.2f)),
                Other("tree", "scenery/linden", 780, -60, 480)), "Round the corner!").Or("🏫", "🏰"),
            new QuestionPage("The parcel is quacking! What's in it?", "duck", Page(Place.Beach, Mood.Evening,
                parcel, Friend("pip", -620, Pose.Listen, 1.5f),
                Spot("duck", 420, -190, 360, 360, Pic(Duck, 420, -190, 360), new Instead { of = parcel }, Pic("open-box", -60, -190, 560), Pic(Duck, -60, 130, 760).Comes(.1f)),
                Other("teddy", "🧸", 780, -190, 340)), "Quack! The biggest one for me!").Or("🐸")));
        // C10_L23_V8 looks for a child called "scenes", so the node that turns with the questions
        // is found by its component and given that name. First throws if the quiz has no such
        // child, which makes a change in the page builder show up at once.
        var scenes = Named("scenes", quiz.Children.First(child => child.Get<TurnsWithQuestions>() is not null));
        // This must be the last child. The part shows the scene with the number of the question, 0
        // to 8, and FinishPart shows number problems.Length, which is 9 for nine questions. Its
        // Lacks asks for exactly one scene more than there are questions, so a new question needs
        // a page but no second ending.
        scenes.Add(Later(Group("end", 0, 0, 0, 0,
            Pic("firework #7FD8F5", -450, 380, 290),
            Pic("firework #FF8FB8", 700, 370, 330),
            Pic(Duck, 20, 40, 940),
            Friend("fox", -640, Pose.Clap, .95f),
            Friend("mei", 670, Pose.Cheer, .95f))));
        // After a right answer the part shows "missile9" if the question is number 8 and "spark"
        // otherwise, waits 2.5 and hides it again. The names must therefore stay as they are. The
        // spark has eight pictures for questions 0 to 7, in their order: the whale belongs to the
        // lighthouse, the splash to the rope, and the gull to the flag. When questions change
        // places, these have to follow, and when their number changes, so must Biggest in the
        // part.
        quiz.Add(Group("slot", 0, 0, 0, 0,
            // What comes up then belongs to what has just happened.
            Later("spark", WithEachQuestion(
                Up("🐳", -170, -130, 360), Up("💦", 540, 130, 150), Up("💫", 0, 420, 200), Up("❤️", -180, 260, 130),
                Up("🌙", -690, 220, 300), Up("🐬", 210, 130, 220), Up("flying-gull", -560, 250, 330), Up("❤️", -330, 330, 150))),
            Later("missile9", Up("firework #FFC93C", 480, 330, 330))));
        return quiz.In(Mood.Night);

        // It hangs on a long rope.
        static Node Hook(float x, float y) => AsOne(Cord("#AEB9CB", 10, new(x, y + 900), new(x, y + 40)), Scenic.Box(x, y + 40, 90, 60, 16, "#FFC93C", "#D99A1E"), Scenic.Stroke("M 0 0 V 34 Q 0 74 -34 66 Q -56 56 -44 30", 16, "#E9EEF6").At(x, y + 14));

        // The path is drawn at its final place on the page, with y counted downwards, so -130 to
        // -480 in it lies above the middle. Its left edge at 20 overlaps the mast, which reaches
        // from -28 to 28. The flag's answer calls this a second time to join a new banner with
        // Rabbit in one group, so that they wobble as one.
        static Node Banner() => Scenic.Cut("M 20 -420 Q 130 -480 240 -420 T 430 -420 V -130 Q 330 -80 240 -130 T 20 -130 Z", 10, "#F2647A", "#C93A52");

        // What the ship is tied to.
        static Node Bollard() => AsOne(Scenic.Box(150, -335, 120, 170, 20, "#D5DEEC", "#7F8CA3"), Scenic.Box(150, -250, 200, 56, 28, "#FFFFFF", "#9AA7BD"));

        // Starts 160 below the given place and rises to it in .6, after a wait of .02. The whale
        // at -130 comes up from -290. The rise must stay well within the 2.5 for which the part
        // shows the slot.
        static Node Up(Sprite what, float x, float y, float size) => Pic(what, x, y - 160, size).Moves(x, y, .02f, .6f);
    }
}
