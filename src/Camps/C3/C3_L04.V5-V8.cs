/*
 * Builds four pages of the lesson: a torch search in a dark car park, a letter game on trailers, a
 * quiz over pictures, and a hunt for two things at once. Each starts from a general page builder
 * such as SearchWithTorch or TapTheLetter, feeds it with pictures and often reworks the nodes it
 * returns, so the names and order of those nodes matter. Vehicles are matched by plain names such
 * as "taxi", which must be spelled alike in words, places and answers. V7 and V8 share Vehicle,
 * which makes a spot with a still picture and a livelier one for when it is found.
 */
using static Kestova.Camps.TwoOnAPage;

namespace Kestova.Camps;

// The ducks like to ride now. They are in everything that drives, and come home before Jun does.
public sealed partial class C3_L04
{
    /// <summary>
    /// The name does two jobs: it is put into the sentence, so it must read well after "the", and
    /// it is the key that Placed and InTheLight use for the same vehicle.
    /// </summary>
    static Word Dark(string name, Sprite picture, string question) => new(name, picture, $"Here is the {name}!", question);

    /// <summary>
    /// Sleeps is the small picture shown with the vehicle in the torch light, and Drives is a whole
    /// night scene. Both hang on the vehicle's name, so a new member of the family also needs a
    /// Dark word and a row in Placed.
    /// </summary>
    public Node V5()
    {
        // One of the family has slept in each of them, drives it through the night, and is tired again.
        (string Name, Node Sleeps, Node Drives)[] family =
        [
            ("truck", AsOne(Lamp(-130, -68), Pic("duck sleeps", 60, 165, 220), Pic("💤", 215, 170, 90)), ByNight(Place.Hills, "Beep, beep!",
                Beam(-410, -90), Pic(Truck, 0, 0, 950).Floating(), Driver("duck", -285, 48, 198))),
            ("taxi", AsOne(Lamp(-82, -36), Pic("chick sleeps", 0, 120, 190)), ByNight(Place.Street, "Taxi, taxi!",
                Beam(-380, -80), Pic(Taxi, 0, 0, 950).Floating(), Driver("🐥", -80, 102, 138), Driver("🐥", 137, 102, 138))),
            ("fire engine", AsOne(Lamp(-142, -68), Pic("chick sleeps", 30, 90, 190)), ByNight(Place.Mountains, "Nee-naw!",
                Beam(-400, -110), Friend("🐥", 190, Pose.Cheer, .6f, 130).Floating(), Pic(FireEngine, 0, 0, 900).Floating(), Driver("duck", -270, 45, 180))),
            ("bike", AsOne(Lamp(-34, 62), Pic("chick sleeps", 32, 78, 190)), ByNight(Place.Park, "Ring, ring!",
                Beam(-190, 110), Friend("🐥", 60, Pose.Cheer, .75f, 45).Floating(), Bike.Built(0, 0, 720, parts).Mirrored())),
            ("motorbike", AsOne(Lamp(-58, -18), Pic("chick sleeps", 58, 48, 190)), ByNight(Place.Desert, "Brrrm!",
                Beam(-250, 40), Friend("🐥", 110, Pose.Cheer, .75f, 0).Floating(), Pic(Motorbike, 0, 0, 850).Floating(), Pic("💨", 520, -190, 260))),
        ];
        // Placed gives x, y of the middle, and size. Wheels are about .4 of the size under the
        // middle, so the truck at 200 with size 530 reaches down to -12, within the upper floor of
        // CarPark, which spans -36 to 20. The lower row reaches -355 to -365, on the slab that
        // spans -440 to -350. Move a floor or resize a vehicle and its y must follow.
        var search = SearchWithTorch(
        [
            Dark("taxi", PictureOf("taxi"), "It's late! Where is the taxi?"),
            Dark("bike", PictureOf("bike"), "I want to ride home. Find my bike."),
            Dark("truck", PictureOf("truck"), "Find the big truck."),
            Dark("fire engine", PictureOf("fire engine"), "Where is the red fire engine?"),
            Dark("motorbike", PictureOf("motorbike"), "Brrrm! Find the motorbike."),
            // It stays where it is tonight.
            Dark("car", "🚗", ""),
        ], Place.Street)
            .Placed(
                ("truck", -590, 200, 530),
                ("taxi", 20, 195, 480),
                ("fire engine", 610, 195, 490),
                ("bike", -480, -195, 400),
                ("car", 0, -205, 400),
                ("motorbike", 480, -195, 410))
            .InTheLight([.. family.Select(f => (f.Name, AsOne(f.Sleeps, new ComesAlive { Does = f.Drives })))]);
        // The scene that ComesAlive starts also has to be on the page, so it is added here as one
        // that comes later and leaves at 3.3, long after the drive ends at 1. Touchable is set on
        // what Add hands back, the added scene, and not on the search, which must still take taps.
        foreach (var (_, _, drives) in family) search.Add(Later(drives.Leaves(3.3f))).Touchable = false;
        // The lights of CarPark fit the rows in Placed. Three places 480 apart are -480, 0 and
        // 480, the x of bike, car and motorbike; three 610 apart, moved by 10, are -600, 10 and
        // 620, close to truck, taxi and fire engine.
        search.Lying(CarPark());
        return search;

        // Two floors, a place for each, and a light over it.
        static Node CarPark() => AsOne(
        [
            Landscape(new(Place.Street, Mood.Night), 1.3f, 0, 300),
            Box(0, -200, 1500, 380, 0, "#6E7BA8", "#8C93B8"),
            .. SideBySide(4, 480).Select(x => Box(x, -200, 50, 380, 0, "#B9C0DC", "#8F97BC")),
            .. SideBySide(3, 480).Select(x => AsOne(Box(x, -40, 150, 22, 10, "#FFF6C9"), Pic("soft light", x, -170, 620))),
            Box(0, -395, 2000, 90, 0, "#59608A", "#474D74"),
            Box(0, -8, 1960, 56, 12, "#C9CFE6", "#8F97BC"),
            .. SideBySide(3, 610).Select(x => Pic("soft light", x + 10, 200, 760)),
        ]);
        // The wide glow and the small bright bulb share one centre, so a single pair of numbers
        // fits the lamp to its vehicle.
        static Node Lamp(float x, float y) => AsOne(Pic("soft light", x, y, 190), Oval(x, y, 24, 24, "#FFFBD0"));
        // The light opens to the left, the way the vehicles drive: 60 high at the lamp and 700
        // high at 1500 away. At moves the narrow end, which is the path's own zero, onto the lamp.
        static Node Beam(float x, float y) => Cut("M 0 -30 L -1500 -300 V 400 L 0 30 Z", 0, "#FFF1A84D").At(x, y);
        // The pieces become one node, so their numbers count from the vehicle's middle and beam,
        // driver and body arrive together. The drive starts at .1 and takes .9; the sound word
        // comes at .9, just before it stops. Order matters in the list: the beam and a cheering
        // chick come before the body, which covers their lower ends, and a driver comes after it,
        // in the window.
        static Node ByNight(Place place, string sound, params IEnumerable<Node> vehicle) => Road(new(place, Mood.Night), 1.3f, 0, 140,
            AsOne(vehicle).At(1300, -60).Moves(180, -60, .1f, .9f).Sounds("fx:whoosh", .1f),
            Says(sound, -520, 250, 560).Comes(.9f));
    }

    // Each pulls a trailer with its word. The letters are on wheels.
    public Node V6()
    {
        // What follows rebuilds the page that TapTheLetter made, and counts on its shape: children
        // named "panel" with a "back" inside, and a node named "letters".
        var scene = By(new C3_L04_V6(), () => TapTheLetter([new("bus", "🚌", "", ""), new("van", "🚐", "", ""), new("car", "🚗", "", "")], wholeWord: true));
        // Takes away the first child with an Actor somewhere below it. First throws if there is
        // none. It runs before the loop, since the loop puts friends into the panels and the
        // search could then hit a panel instead.
        scene.Children.First(c => c.AllBelow<Actor>().Any()).Destroy();
        // Entries are handed out in the order of the panels, so they must follow the order of the
        // words: three drivers for the bus, one for the van, two for the car. A panel too many
        // would make Dequeue throw.
        Queue<(Backdrop Place, Color Colour, Node[] Drivers, Node Load)> roads = new(
        [
            (new(Place.Mountains), "#FFC24A", [Driver("mouse", -115, 5, 135), Driver("rabbit", 51, 5, 135), Driver("owl", 219, 5, 135)], AsOne(
                Friend("🦆", 0, Pose.Cheer, .7f, 115),
                AsOne(SideBySide(3, 140).Select(x => Friend("🐥", 340 + x, Pose.Cheer, .5f, 115).Bobs(0, 30, 1 + x / 400, .3f))))),
            // The smallest of them carries the most.
            (new(Place.Street, Mood.Evening), "#7FB8F5", [Driver("bear", -75, 12, 125)], AsOne(
                Friend("🐘", 250, Pose.Sit, .92f, 115).Floating(),
                Friend("🐥", -70, Pose.Cheer, .5f, 115).Floating().Bobs(0, 30, 1, .3f))),
            (new(Place.Beach), "#FF8A6B", [Driver("panda", -49, 8, 115), Driver("pip", 122, 8, 130)], AsOne(
                Pic("⛱️", 330, 270, 360),
                Friend("🦆", 30, Pose.Eat, .65f, 115, "🍦"),
                Friend("🐥", 400, Pose.Sleep, .5f, 115))),
        ]);
        // Where filters while the loop runs. That works because the body changes only the panels
        // and what is in them, and leaves the scene's own list of children alone.
        foreach (var panel in scene.Children.Where(c => c.Name == "panel"))
        {
            var (place, colour, drivers, load) = roads.Dequeue();
            panel.Position = new(60, 95);
            var back = panel["back"];
            // The back must stay, as it carries the landscape from now on; only its colour and
            // shadow go.
            Clear(back);
            // The panel has just been moved by 60 and 95, and the landscape hangs below it. Taking
            // the same 60 and 95 off again keeps the road in the middle of the stage, so change
            // both pairs together.
            back.Add(AsOne(Landscape(place, 1.3f, 0, 160), Tar(-320, 440)).At(-60, -95));
            // Child 1 is taken to be the word's picture, so this has to happen before anything is
            // put in at 2. The drivers then get the same -560, 70, which lets their numbers count
            // from the picture's middle.
            panel.Children[1].At(-560, 70).Size = new(760, 760);
            panel.Add(AsOne(drivers).At(-560, 70), 2);
            // The trailer's body is 720 by 260 around 205, 0, so it spans -155 to 565 and its top
            // edge is at 130. Loads stand at 115, a little under that edge. The bar spans -290 to
            // -130 and so overlaps the body by 25, which leaves no gap.
            panel.Add(AsOne(
                Box(-210, -120, 160, 24, 12, "#6A6590"),
                Oval(10, -150, 130, 130, "#4A4766", "#2E2B48"), Oval(10, -150, 60, 60, "#E9F0FA"),
                Oval(400, -150, 130, 130, "#4A4766", "#2E2B48"), Oval(400, -150, 60, 60, "#E9F0FA"),
                Box(205, 0, 720, 260, 40, colour, colour.Darker(.15f)),
                load), 2);
        }
        var letters = scene["letters"];
        letters.Position = new(0, -245);
        letters.Zoom = 1.35f;
        foreach (var letter in letters.Children)
        {
            // Half the width as radius turns a square letter card into a disc, and the dark border
            // of 24 makes the tyre. A letter without a Shape would throw here.
            var wheel = letter.Get<Shape>()!;
            (wheel.Color, wheel.Radius, wheel.Border, wheel.BorderColor) = ("#FFE9B0", letter.Width / 2, 24, "#4A4766");
        }
        return scene;

        // Color.Clear is the transparent colour, not a call of this function. The card must have a
        // Shape, or this throws.
        static void Clear(Node card) => (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
    }

    /// <summary>
    /// The pages in told are made first but handed over last: After gets each as a line for pip and
    /// a page with the word on a sign. Their five words are also the five right answers of the
    /// questions.
    /// </summary>
    public Node V7()
    {
        (string Name, string Line, Node Page)[] told =
        [
            // It's right before her nose.
            ("taxi", "Where is the taxi? It's on the road!", Road(new(Place.Park), 1.3f, 0, 140,
                Car(Taxi, 250, -390, 950),
                Friend("pip", -560, Pose.UseATelescope, 1.2f, -420))),
            ("truck", "The truck is bringing a new bed.", View(Place.Garden, 1.4f, 100, 60,
                Car(Truck, 360, -390, 900),
                Pic("🛏️", -330, -190, 460),
                Friend("panda", -330, Pose.Cheer, .75f, -200).Bobs(0, 30, .3f).Bobs(0, 30, 1.1f))),
            ("motorbike", "The motorbike is red and loud.", View(Place.Mountains, Mood.Evening, 1.5f, 0, 60,
                Car(Motorbike, 130, -420, 980),
                Says("Brrrm!", -330, 370, 400).Comes(.5f),
                Friend("owl", -640, Pose.Ears, .9f, -400).Feels(Feeling.Worried))),
            ("bike", "<by=jun>I can ride my bike to school.", View(Place.SchoolYard, 1.2f, 0, 60,
                Friend("jun", 760, Pose.RideABike, 1, -400).Moves(160, -400, .2f, 2.4f),
                Friend("🐕", -440, Pose.Cheer, .8f, -390))),
            // It was only a sausage.
            ("fire engine", "Here comes the fire engine!", View(Place.CampSite, Mood.Night, 1.2f, -60, 60,
                Car("Panda's fire engine", 430, -390, 900),
                Pic("jet of water", -130, 20, 760),
                Pic("campfire", -470, -270, 330),
                Friend("mouse", -760, Pose.Hold, 1, -400, "🌭").Feels(Feeling.Surprised))),
        ];
        // One is near, and two wait behind it.
        static QuestionPage Help(string line, string right, string one, string other, Backdrop place, float zoom, Node who, Node comes)
        {
            // One number steers both the view and the order of the answers. The view shifts by
            // -200, 0 or 200: turn 4 gives 4 % 3 = 1, and 200 - 200 = 0.
            var turn = NextQuestion();
            // Three vehicles stand at x -190, 255 and 700. The middle one is larger and lower, 580
            // at -410 against 450 at -230, which makes it look near. OrderBy puts false before
            // true, so it comes last in the list and is drawn over its neighbours; their x was
            // fixed by Index before the sorting.
            return new QuestionPage(line, right, View(place, zoom, turn % 3 * 200 - 200, 60,
            [
                who,
                .. Among(right, turn, one, other).Index().OrderBy(at => at.Index == 1)
                    .Select(at => Vehicle(at.Item, -190 + at.Index * 445, at.Index == 1 ? 580 : 450, at.Index == 1 ? -410 : -230)),
            ])).Then(comes);
        }
        // Stands at -690, left of the first vehicle, whose tap area begins near -404.
        static Node Waits(string who, Pose pose) => Friend(who, -690, pose, 1.15f, -430);
        // Drivers must be scaled with their vehicle. In a taxi of 950 the windows are at -80 and
        // 137, height 102, width 138; times 800 / 950 that gives about -67, 115, 86 and 116, the
        // numbers of the smaller taxi in V8. The fire scene is timed the same careful way: the
        // engine stops at .1 + .7 = .8 as the water comes, and the fire leaves at 1.5 as the smoke
        // comes.
        return AskOnPages(Place.Hills, "pip",
            Help("I want to go home. I need a taxi.", "taxi", "fire engine", "motorbike", new(Place.Street, Mood.Rain), 1.3f, Waits("pip", Pose.Wave),
                Road(new(Place.Street, Mood.Rain), 1.6f, 100, 140,
                    AsOne(Pic(Taxi, 0, 0, 950).Floating(), Driver("bear", -80, 102, 138), Driver("pip", 137, 102, 138)).At(400, -50).Moves(0, -50, .1f, 1), Pic("💦", 560, -230, 260).Comes(.8f))),
            Help("Panda has no bed. Here comes the truck!", "truck", "bike", "taxi", new(Place.Hills, Mood.Night), 1.5f, Friend("panda", -680, Pose.SitOnTheGround, 1.1f, -400).Feels(Feeling.Tired),
                View(Place.Hills, Mood.Night, 1.7f, 100, 60,
                    Car("Bear's truck", 400, -400, 950),
                    Pic("🛏️", 380, 330, 560).Floating().Moves(-430, -180, .1f, .6f).Sounds("fx:bounce", .7f),
                    Friend("panda", -430, Pose.Cheer, .8f, -185).Floating().Comes(.8f))),
            Help("Zarir is fast. Give him the motorbike.", "motorbike", "truck", "bike", new(Place.Desert), 1.4f, Waits("zarir", Pose.Beckon),
                View(Place.Desert, 1.6f, 200, 60,
                    Pic("Zarir's motorbike", 500, -60, 850).Turned(14).Moves(-60, 60, .1f, .9f), Pic("💨", 560, -190, 330).Comes(.6f),
                    Friend("🐪", -700, Pose.Stand, .9f, -390).FacingRight())),
            Help("Jun rides to school on his bike.", "bike", "taxi", "fire engine", new(Place.SchoolYard), 1.3f, Waits("jun", Pose.Wave),
                View(Place.SchoolYard, 1.6f, 0, 60, Friend("jun", 500, Pose.RideABike, 1.4f, -410).Moves(-100, -410, .1f, 1), Friend("🐕", 600, Pose.Run, .8f, -390))),
            // It was only a sausage.
            Help("Oh, fire! Where is the fire engine?", "fire engine", "motorbike", "truck", new(Place.CampSite, Mood.Night), 1.4f, AsOne(Waits("mouse", Pose.Ears).Feels(Feeling.Worried), Pic("campfire", -490, -330, 230)),
                View(Place.CampSite, Mood.Night, 1.7f, 200, 60,
                    Friend("mouse", -700, Pose.Hold, 1.25f, -420, "🌭").Feels(Feeling.Surprised),
                    Pic("campfire", -350, -290, 330).Leaves(1.5f),
                    Pic("💨", -350, -230, 330).Comes(1.5f),
                    Car("Panda's fire engine", 1400, -410, 1000).Moves(440, -10, .1f, .7f),
                    Pic("jet of water", -170, 60, 800).Comes(.8f),
                    Pic("💦", -700, 300, 260).Comes(1.2f))))
            .After([.. told.Select(t => (new[] { ("pip", t.Line) }, t.Page.With(Sign(t.Name, 700, 430, 80))))]);
    }

    /// <summary>Somebody drives it as soon as it is found.</summary>
    static Node Vehicle(string name, float x, float size, float y)
    {
        // As in Car, y is the ground under the wheels and the picture's middle is .4 of its size
        // higher: -410 with size 580 gives -178. The pieces around it are measured from here in
        // parts of the size, so they fit at any size.
        var middle = y + size * .4f;
        Node Look(Sprite picture) => Pic(picture, x, middle, size).Floating();
        // Grows with the vehicle: at size 450 the friend has scale .5. Listed before Look below,
        // he is partly covered by the vehicle and seems to sit in it.
        Node Up(string who, float high) => Friend(who, x, Pose.Cheer, size / 900, middle + size * high).Floating();
        // These five are not among the lesson's Words, so they bring their own picture; other
        // names go to PictureOf.
        Sprite still = name switch { "plane" => "✈️", "helicopter" => "🚁", "boat" => "⛵", "train" => "🚂", "bus" => "🚌", _ => PictureOf(name) };
        // Vehicles face left, so smoke is put at plus x and water at minus x. The bike is a friend
        // who stands on the ground, and therefore takes y and not middle. The last arm serves
        // "plane", but a name without an arm of its own would get its monkey too.
        IEnumerable<Node> found = name switch
        {
            "taxi" => [Look("Bear's taxi").Bobs(0, 40, .1f).Bobs(0, 40, .8f), Pic("🎶", x, middle + size * .55f, size * .3f).Comes(.2f)],
            "truck" => [Pic("🛏️", x + size * .15f, middle + size * .48f, size * .5f), Look("Bear's truck").Bobs(0, 20, .1f)],
            "fire engine" => [Look("Panda's fire engine"), Pic("jet of water", x - size * .6f, middle + size * .26f, size * .62f).Comes(.1f)],
            "motorbike" => [Look("Zarir's motorbike").Turned(-14), Pic("💨", x + size * .45f, middle - size * .3f, size * .3f).Comes(.1f)],
            "bike" => [Friend("jun", x, Pose.RideABike, size / 620, y)],
            "bus" => [Up("🐕", .3f).Bobs(0, 30, .1f), Look("our bus").Bobs(0, 30, .1f)],
            "train" => [Look(still), Driver("mum", x + size * .21f, middle + size * .17f, size * .17f), Pic("☁️", x - size * .3f, middle + size * .55f, size * .35f).Comes(.1f)],
            "boat" => [Up("🐁", -.1f), Look(still).Wobbles(9, .1f)],
            "helicopter" => [AsOne(Look(still), Driver("🐵", x - size * .16f, middle - size * .02f, size * .2f)).Bobs(0, 50, .1f)],
            _ => [Up("🐒", .14f).Bobs(0, 50, .1f), Look(still).Bobs(0, 50, .1f)],
        };
        // The tap area is .8 of the size high around a middle that is .4 above the ground, so it
        // begins right at the wheels. The name given here is what answers are compared with.
        return Spot(name, x, middle, size * .95f, size * .8f, Look(still), found);
    }

    /// <summary>
    /// For each question, Both takes the page to search and the page that rewards it. Traffic
    /// spreads four names 475 apart, at -712, -237, 238 and 713; a fifth would stand at 1188, off
    /// the stage. The finished quiz goes into WithCounter together with the ride home.
    /// </summary>
    public Node V8()
    {
        // 7 and 26 share no factor, so the 26 drops fill 26 different columns from -920 to 880,
        // while the heights run through nine rows from 460 to -100. Drop 4 gets column 28 % 26 =
        // 2, x -776, row 20 % 9 = 2, y 320, and starts at .6. The second fall begins 1 after the
        // first.
        static Node Pouring() => AsOne(
        [
            .. new[] { -560f, -60, 480 }.Select(x => Oval(x, -390, 330, 60, "#A9CBE8", "#7FA6CC")),
            .. Enumerable.Range(0, 26).Select(i => Pic("💧", -920 + i * 7 % 26 * 72, 460 - i * 5 % 9 * 70, 70).Bobs(0, -120, i % 5 * .15f, .5f).Bobs(0, -120, 1 + i % 5 * .15f, .5f)),
        ]);
        static Node Sea() => Stretched("scenery/sea", 0, -370, 1980, 460);
        // All are near, and each may be the wrong one.
        static Node[] Traffic(params IEnumerable<string> names) => [.. names.Select((name, i) => Vehicle(name, i * 475 - 712, 460, y: -370))];
        // When both are found, the one carries the other.
        static QuestionPage Both(string line, string right, Node page, Node then)
        {
            // The question has to exist before the next step, which reads its Spots, and the page
            // must hold its vehicles by then.
            var asked = new QuestionPage(line, right, page);
            // Keeps the "found" nodes of the right spots, so the names in right must match those
            // given to Vehicle. The list is filled at once; a spot added later would not count.
            // The inner Add runs first, so the reward is on the page before WithAll, which gets it
            // as then.
            page.Add(new WithAll { shown = [.. asked.Spots.Where(spot => right.Names(spot.Name)).Select(spot => spot["found"])], then = page.Add(Later(then)) });
            return asked;
        }
        // Drivers on reward pages are worked out by hand from the rule in Vehicle. Mum sits .21 of
        // the train's size to the right and .17 above its middle: the train of 800 at 0, -400 has
        // its middle at -80, which gives 168 and 56, with a width of 136. Resize or move a train
        // and work these out again.
        var quiz = FindTwo(new C3_L04_V8(), Place.Hills,
            Both("Find two things with two wheels.", "bike,motorbike", Road(new(Place.Hills), 1.3f, 0, 140, Traffic("bike", "truck", "taxi", "motorbike")),
                Road(new(Place.Hills), 1.6f, 200, 140, Pulled("Zarir's motorbike", -420, 760, Friend("jun", 480, Pose.RideABike, .9f, -370)))),
            Both("<by=panda>I need a taxi, and a truck for my bed.", "taxi,truck", Road(new(Place.Street), 1.4f, 200, 140, Traffic("truck", "bike", "motorbike", "taxi")),
                Road(new(Place.Street), 1.6f, -100, 140, Car(Taxi, -560, -370, 640), Car("Bear's truck", 200, -370, 640), Pic("🛏️", 260, 225, 340), Friend("panda", 260, Pose.Cheer, .5f, 215).Floating())),
            Both("Look up! Which two are in the sky?", "plane,helicopter", View(Place.Mountains, 1.3f, 0, 60, Vehicle("plane", -700, 430, y: -130), Vehicle("taxi", -230, 460, y: -390), Vehicle("helicopter", 240, 440, y: -60), Vehicle("bike", 710, 460, y: -390)),
                View(Place.Night, 1.3f, 0, 0, Box(0, 40, 10, 300, 4, "#FFF3D6"), Pic("✈️", 0, -170, 520).Wobbles(8, .3f).Wobbles(8, 1.1f), Pic("🚁", 0, 280, 500), Driver("🐵", -80, 270, 100))),
            Both("Tickets, please! Find the bus and the train.", "bus,train", View(Place.Station, 1.3f, -200, 60, Traffic("motorbike", "train", "truck", "bus")),
                View(Place.Station, 1.5f, 100, 60, Pic("our bus", -160, 330, 480), Car("🚂", 0, -400, 800), Driver("mum", 168, 56, 136))),
            Both("Find the fast motorbike and the long ladder.", "motorbike,fire engine", View(Place.Desert, 1.3f, 0, 60, Traffic("fire engine", "taxi", "truck", "motorbike")),
                View(Place.Desert, Mood.Evening, 1.5f, 0, 60, Car("Panda's fire engine", 300, -400, 760), Pic("Zarir's motorbike", 760, 330, 440).Turned(-20).Moves(-330, 300, .1f, 1), Pic("💨", 700, 240, 230).Comes(.4f))),
            Both("Find the bike. And what does the wind push?", "bike,boat", View(Place.Beach, Mood.Evening, 1.3f, 0, 60, Sea(), Vehicle("boat", -140, 480, y: -280), Bank(-740), Bank(430), Bank(760), Vehicle("truck", -700, 430, y: -310), Vehicle("bike", 330, 430, y: -310), Vehicle("taxi", 760, 430, y: -310)),
                AtSea(Friend("jun", 480, Pose.RideABike, .9f, -130))),
            Both("It's raining! Find the bus and a taxi.", "taxi,bus", Road(new(Place.Street, Mood.Rain), 1.6f, -200, 140, [Pouring(), .. Traffic("taxi", "motorbike", "bus", "truck")]),
                Road(new(Place.Street, Mood.Rain), 1.4f, 100, 140, Pouring(), Car("our bus", 330, -370, 720), Car("Bear's taxi", -400, -370, 620), Pic("☂️", 0, 300, 900))),
            Both("Find the big truck and the loud motorbike.", "truck,motorbike", View(Place.Farm, Mood.Evening, 1.4f, 200, 60, Traffic("bike", "taxi", "motorbike", "truck")),
                View(Place.Farm, Mood.Evening, 1.6f, 0, 60, Pulled("Zarir's motorbike", -480, 700, Car("Bear's truck", 420, -370, 800)))),
            Both("Fire on the mountain! Find two that can help.", "fire engine,helicopter", View(Place.Mountains, Mood.Evening, 1.4f, 0, 60,
                    AsOne(SideBySide(3, 480).Select(x => Pic("🔥", x, -30, 240).Wobbles(5, .3f))), AsOne(SideBySide(4, 480).Select(x => Pic("🌲", x, 60, 430))), Vehicle("helicopter", -700, 450, y: -300), Vehicle("bike", -230, 430, y: -390), Vehicle("taxi", 240, 450, y: -390), Vehicle("fire engine", 710, 460, y: -370)),
                View(Place.Mountains, 1.4f, 0, 60, AsOne(SideBySide(3, 330).Select(x => Pic("🌲", x - 200, 0, 560).Floating())), Friend("owl", -200, Pose.Cheer, .9f, -390),
                    Pic("💦", -430, 0, 260), Car("Panda's fire engine", 430, -390, 760), Pic("🚁", -520, 260, 480))),
            Both("Find Mum's train and my bike.", "train,bike", View(Place.Hills, Mood.Night, 1.3f, 0, 60, Traffic("taxi", "bike", "bus", "train")),
                View(Place.Hills, Mood.Night, 1.6f, 0, 60, Pulled("🚂", -460, 760, AsOne(Driver("mum", -300, 63, 130), Friend("jun", 500, Pose.RideABike, .9f, -370))))),
            Both("Find the boat with a sail and the plane with wings.", "boat,plane", View(Place.River, Mood.Evening, 1.3f, 0, 160, Sea(), Vehicle("plane", -690, 430, y: -110), Vehicle("helicopter", -220, 430, y: 0), Vehicle("boat", 230, 480, y: -330), Bank(760), Vehicle("truck", 740, 430, y: -330)),
                AtSea(Friend("🐒", 640, Pose.Cheer, .8f, -130), Pic("✈️", 420, 30, 500))));

        // A raft with somebody on it.
        static Node AtSea(params IEnumerable<Node> on) => View(Place.Sea, Mood.Evening, 1.3f, 0, 60,
            Sea(), AsOne([Box(60, -160, 700, 12, 5, "#FFF3D6"), Pic("⛵", -420, 30, 740), .. on, Box(480, -160, 620, 70, 30, "#C98A55", "#8F5A36")]).At(0, -70).Wobbles(2, .2f).Wobbles(2, 1.1f));
        // The top is at -440 + 180 = -260, so vehicles with their wheels at -310 stand on the sand
        // and not on its rim. It belongs after Sea and before whatever stands on it, or the water
        // would cover the sand and the sand the wheels.
        static Node Bank(float x) => Oval(x, -440, 720, 360, "#FFE3AE", "#F3C585");
        // On a rope.
        static Node Pulled(Sprite by, float x, float size, Node what) => AsOne(Box(60, -200, 700, 12, 5, "#FFF3D6"), Car(by, x, -370, size), what).At(120, 0).Moves(0, 0, .1f, .8f);

        // He has to run behind.
        return WithCounter(quiz, Road(new(Place.Street, Mood.Night), 1.3f, 0, 140,
                Friend("jun", 1500, Pose.Run, .8f, -200).Feels(Feeling.Worried).Moves(790, -200, .6f, 1.6f),
                AsOne(
                    AsOne(SideBySide(3, 150).Select(x => Friend("🐥", x + 20, Pose.Cheer, .6f, 150).Floating().Bobs(0, 40, .5f + x / 600))),
                    Pic(Taxi, 0, 0, 800), Driver("duck", -67, 86, 116), Driver("🐥", 115, 86, 116)).At(1100, -110).Moves(180, -110, .1f, 1.6f),
                Friend("mum", -620, Pose.Head, 1.15f, -430).Feels(Feeling.Surprised)))
            .Ends("mum", "Welcome home, Jun! Oh! It's a duck family!");
    }
}
