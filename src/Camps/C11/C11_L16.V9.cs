/*
 * Builds the pictures for questions about the road, which V9 strings into a play of ten pages with
 * a farewell. Backdrops such as Road, Lanes and Inside lay their ground first and the caller's
 * pieces after it, so what comes later in a list stands in front. Spot ties a name to a waiting
 * picture and to what is seen once it is found, and a page's answer must be one of those names.
 * Nodes count their heights upwards and path strings count them downwards, so a height changes its
 * sign between the two.
 */
namespace Kestova.Camps;

// What happens on the road, and who helps there.
public sealed partial class C11_L16
{
    const string Zebra = "crossing on the road";

    /// <summary>
    /// The runtime calls this when the module is loaded, before other code of it runs, so the
    /// drawing has its name before a page can ask for it. Five stripes run from 112 down to -112:
    /// the first lies at 112 - 224 × .1 = 89.6 and is 428 wide, the last at -89.6 and 510 wide,
    /// which makes it look nearer.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheRoad() => Sprite.Paint(Zebra, () => [new Form("M10 30 H90 L98 70 H2 Z", "#5B6375") { Touchable = false }, Stripes(0, 112, -112, 510)]);

    /// <summary>A road before any landscape, which one sees so near.</summary>
    static Node Road(Place place, float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(place, hour, zoom, 0, 60 * zoom + 40,
    [
        Flat("road", 0, -330, 1980, 330, "#5B6375", 0),
        Box(0, -158, 1980, 20, 4, "#E4E8F0", "#AEB6C6"),
        .. SideBySide(8, 270).Select(x => Flat("dash", x, -340, 140, 14, "#FFF3D6", 7)),
        .. with,
    ]);

    /// <summary>Two lanes behind a barrier, and a bridge of signs: nobody walks here.</summary>
    static Node Motorway(Backdrop there, params IEnumerable<IPiece?> with) => Lanes(there,
    [
        Box(270, 160, 30, 400, 8, "#8CA0C4", "#66789C"), Box(930, 160, 30, 400, 8, "#8CA0C4", "#66789C"), Box(600, 350, 700, 30, 8, "#A9B8D4", "#7486A8"),
        Box(600, 270, 560, 170, 26, "#3D8BF0", "#2467D0").Edged(10, Color.White), Text("Sea", 96, 540, 270, 260, color: Color.White, weight: 800), Pic("🏖️", 750, 272, 130),
        .. with,
    ]);

    /// <summary>
    /// Both the small photo of the motorway and the large one that follows it are laid here, so a
    /// change shows in both and they stay alike. Motorway puts its signs before the caller's
    /// pieces, so barrier and cars stand in front of the posts.
    /// </summary>
    static Node Lanes(Backdrop there, params IEnumerable<IPiece?> with) => View(there, 1.2f, 0, 130,
    [
        Flat("path", 0, 90, 1980, 170, "#E9C58F", 0),
        Flat("road", 0, -290, 1980, 560, "#5B6375", 0), Box(0, -22, 1980, 14, 0, "#FFFFFF"),
        .. SideBySide(8, 270).Select(x => Flat("dash", x, -205, 150, 16, "#FFFFFF", 7)),
        .. with,
    ]);

    /// <summary>Roads hang side by side as photos, and the motorway is the right one.</summary>
    static QuestionPage WhichRoad(string line, string? reply, Place place, Node found, params IReadOnlyList<(string Name, Node Seen)> roads)
    {
        // Four photos take 4 × (425 + 40) = 1860, which stays within the 1980 of the road strips.
        // A fifth would need 2325, so the width must shrink if one is added.
        const float y = 100, width = 425, height = 480;
        // The answer is fixed as "motorway", so one of the roads must carry that name. The photo
        // is framed alike for waiting and for found, because the real reward is the large picture
        // hung on with Then.
        return new QuestionPage(line, "motorway", Page(new Backdrop(place) { IsCalm = true }, roads.Zip(SideBySide(roads.Count, width + 40), (road, x) =>
            Spot(road.Name, x, y, width, height, Framed(road.Seen, x, y, width - 25, height - 25), Framed(road.Seen, x, y, width - 25, height - 25)))), reply).Then(found);
    }

    // On a path between lawns.
    static Node InThePark(string who) => View(Place.Park, Mood.Day, 1.6f, Cut("M -240 -60 L 240 -60 L 760 560 L -760 560 Z", 20, "#F3DCB0", "#E0BE86").At(0, -140), Friend(who, 0, Pose.Walk, 1.7f, Feet));

    /// <summary>A round sign on its post, with a red line through what mustn't be there.</summary>
    static Node NotHere(Sprite what, float x) => AsOne(
        Box(x, 150, 24, 220, 8, "#8CA0C4", "#66789C"), Oval(x, 360, 290, 290, "#F2504B", "#C92F33"), Oval(x, 360, 230, 230, Color.White), Pic(what, x, 360, 195), Box(x, 360, 26, 250, 4, "#F2504B", "#C92F33").Turned(45));

    /// <summary>
    /// The posts come first, so that the rails cover them. From the first post to the last it is 8
    /// × 230 = 1840, a little less than the rail. It is built around height 0, and cars listed
    /// after it drive in front of it.
    /// </summary>
    static Node Barrier() => AsOne([.. SideBySide(9, 230).Select(x => Box(x, 0, 24, 90, 4, "#8CA0C4", "#66789C")), Box(0, 26, 1980, 44, 12, "#E6ECF6", "#9DADC8"), Box(0, 26, 1980, 8, 0, "#8496B6")]);

    // Two at a time are seen, each with its driver. When they drive on, the next one comes.
    static Node Cars(bool drive, params string[] drivers) => AsOne(drivers.Select((who, i) => (Who: who, X: 460 - i * 920, Colour: Strong[i + 1])).Select(car =>
    {
        // The car is built around 0, mirrored there and then put in its place, so that it turns
        // round on the spot and isn't thrown to the other side. The colour is taken one further
        // than the driver's number, so Strong must hold at least one more colour than there are
        // drivers.
        var there = AsOne(Car(car.Colour, 0, .75f, Passenger(car.Who, -20, Pose.Carry, holds: "scenery/steering wheel"))).Mirrored().At(car.X, 0);
        // Moves takes the place to arrive at, not a distance. Three cars at 460, -460 and -1380
        // end at 1380, 460 and -460: the first leaves, the third comes in, and two are seen before
        // and after. With drive false they stand still, as a photo needs.
        return drive ? there.Moves(car.X + 920, 0, .1f, 1.2f) : there;
    }));

    /// <summary>Two pumps below a roof, so far apart that a car stands between them. It stands on its foot.</summary>
    static Node Station(float x, float foot, float size, float apart = 320, params IEnumerable<IPiece?> there) => AsOne(
    [
        Box(-apart, 330, 44, 660, 8, "#A9B8D4", "#66789C"), Box(apart, 330, 44, 660, 8, "#A9B8D4", "#66789C"),
        Box(0, 700, apart * 2 + 340, 150, 40, "#F2504B", "#C92F33"), Box(0, 640, apart * 2 + 340, 34, 10, Color.White, "#D5DDEB"),
        Box(0, 4, apart * 2 + 330, 40, 16, "#E4E8F0", "#AEB6C6"),
        Pic(PetrolStation, -apart, 205, 400), Pic(PetrolStation, apart, 205, 400),
        .. there,
    ]).Sized(size).At(x, foot);

    /// <summary>Turns from one side to the other, again and again.</summary>
    static Node LooksBothWays(string who, float x, float size, float y, Pose pose = Pose.Stand) => AsOne(new TakesTurns(), Turned(who, x, size, y, pose, -8), Turned(who, x, size, y, pose, 8));

    /// <summary>
    /// LooksBothWays makes two of these, with -8 and 8, and TakesTurns shows them by their order:
    /// the first in even turns, the second in odd ones. After 40 turns of .9 seconds, which is 36
    /// seconds, the second one stays.
    /// </summary>
    static Node Turned(string who, float x, float size, float y, Pose pose, float to)
    {
        var friend = Friend(who, x, pose, size, y).Looks(to);
        // The sign of the look also decides which way the body faces, so eyes and body agree; 0
        // counts as left. Friend must have given the node an Actor, or this line throws.
        friend.Get<Actor>()!.FacesRight = to > 0;
        return friend;
    }

    /// <summary>A crossing, flat on the road from kerb to kerb.</summary>
    static Node Stripes(float x, float far, float near, float wide) => AsOne(Enumerable.Range(0, 5).Select(i =>
        Flat("stripe", x, far + (near - far) * (i + .5f) / 5, wide * (.84f + i * .04f), (far - near) * (.09f + i * .01f), "#F6F3EC", 5)));

    /// <summary>The road as a driver sees it. Whoever crosses walks from one side to the other.</summary>
    static Node Ahead(Place place, float far, float near, params IEnumerable<IPiece?> with)
    {
        // Half the width of the road at a height: 26 at 88, where it ends far away, and 1970 at
        // -560, right before us. It reaches zero just below 97, and beyond that the two sides
        // would cross.
        static float Half(float y) => 290 - 3 * y;
        // Stripes are given as parts of the half width, so they spread with the road. With far at
        // -170 the half width is 800, and the stripe at .28 goes from .20 × 800 = 160 to .36 × 800
        // = 288. Rounding to whole numbers also keeps a decimal comma out of the path, whatever
        // the culture.
        return View(place, Mood.Day, 1.3f, 0, 100,
        [
            Cut($"M {-Half(-560):0} 560 L {-Half(88):0} -88 L {Half(88):0} -88 L {Half(-560):0} 560 Z", 0, "#5B6375"),
            .. new[] { -.84f, -.56f, -.28f, 0, .28f, .56f, .84f }.Select(x =>
                Cut($"M {(x - .08f) * Half(far):0} {-far:0} L {(x + .08f) * Half(far):0} {-far:0} L {(x + .08f) * Half(near):0} {-near:0} L {(x - .08f) * Half(near):0} {-near:0} Z", 4, "#F6F3EC")),
            .. with,
        ]);
    }

    // What a driver sees of the car.
    static Node Bonnet() => AsOne(Oval(0, -520, 2100, 560, "#F2504B", "#B92A30"), Box(0, -510, 2000, 130, 0, "#3B3F55", "#23263A"));

    // A small light for those on foot, with its green man.
    static Node MayWalk(float x, float y) => AsOne(
        Box(x, y - 10, 26, 340, 8, "#5B6E91"), Box(x, y + 270, 190, 360, 40, "#2E3650"),
        Oval(x, y + 352, 130, 130, "#5B2F3B"), Oval(x, y + 190, 140, 140, "#1D4A33"),
        Oval(x, y + 232, 32, 32, "#6BF09B"), Box(x, y + 190, 34, 54, 14, "#6BF09B"), Box(x - 16, y + 152, 16, 48, 8, "#6BF09B").Turned(-24), Box(x + 16, y + 152, 16, 48, 8, "#6BF09B").Turned(24));

    // The flap is on its side, between the wheels.
    static Node WithAFlap(Node car)
    {
        // The flap is added to the very car that was handed in, and so shares its size and place.
        // The hose in V9 is drawn to meet it: -130 + 55 × .75 is about -89, and -110 - 165 × .75
        // about -234, written as 234 in the path. Whoever moves or resizes that car must work out
        // the end of the hose again.
        car.Add(AsOne(Oval(55, -165, 130, 130, "#B92A30", "#8E1F26"), Oval(55, -165, 80, 80, "#2B2F42")));
        return car;
    }

    // What a thirsty car drinks through.
    static Node Hose(string way) => AsOne(Stroke(way, 46, "#2B2F42"), Stroke(way, 12, "#7C86A8"));

    /// <summary>From the top of the seat over the shoulder into the buckle, and back over the lap.</summary>
    static Node Belt(float x, float y, float wide, float high, float thick = 46)
    {
        // These are path heights, which grow downwards, so the top is negative. A belt 430 wide
        // and 330 high gives side 215, top -313.5 and hip 165.
        var (side, top, hip) = (wide / 2, -high * .95f, high / 2);
        var shoulder = $"M {side:0} {top:0} C {side * .88f:0} {-high * .34f:0} {side * .05f:0} {high * .17f:0} {-side:0} {hip:0}";
        // Begins at the buckle, where the shoulder strap ends, so the two meet. The middle point
        // only pulls the curve: for a height of 330 it lies 73 below the hip, and the strap sags
        // by half of that.
        var lap = $"M {-side:0} {hip:0} Q 0 {hip + high * .22f:0} {side * 1.1f:0} {hip:0}";
        // The lap lies under the shoulder strap, and a pale stripe follows the same way on each.
        // The metal and the buckle come last to cover the ends, and as they are boxes their
        // heights are turned round: -top and -hip.
        return AsOne(
            Stroke(lap, thick, "#4A5788", "#333D66"), Stroke(lap, thick * .16f, "#8F9CCB"), Stroke(shoulder, thick, "#4A5788", "#333D66"), Stroke(shoulder, thick * .16f, "#8F9CCB"),
            Box(side, -top, thick * 1.5f, thick, 12, "#E6ECF6", "#9DADC8"), Box(-side, -hip, thick * 1.7f, thick * 1.9f, 14, "#F2504B", "#C92F33")).At(x, y);
    }

    // It waits beside its red buckle.
    static Node HangingBelt(float x) => AsOne(
        Box(x, 230, 100, 80, 16, "#E6ECF6", "#9DADC8"), Box(x, 50, 70, 320, 8, "#4A5788", "#333D66"), Box(x, 50, 12, 320, 2, "#8F9CCB"),
        Box(x, -130, 90, 90, 12, "#E6ECF6", "#9DADC8"), Box(x, -265, 150, 130, 30, "#F2504B", "#C92F33"), Box(x, -220, 90, 20, 6, "#8E1F26"));

    // On the back seat of the open car.
    static Node Inside(Backdrop outside, params IEnumerable<IPiece?> with) => View(outside, 1.6f, 0, 130,
    [
        Box(0, -300, 2000, 640, 0, "#E8504B", "#A92A30"), Box(0, 10, 2000, 46, 20, "#FF8A80", "#D93A38"),
        .. with,
    ]);

    /// <summary>
    /// Height and size are fixed, so the people differ by their x alone. At 340 wide they need at
    /// least that much between them; -690 and -330 leave 20 free.
    /// </summary>
    static Node Asked(string name, float x, Node waits, params IReadOnlyList<Node> found) => Spot(name, x, -20, 340, 700, waits, found);

    /// <summary>
    /// The height is fixed so that the hole stays where it is when the waiting picture gives way to
    /// the found one. It has to come before whoever stands in it.
    /// </summary>
    static Node Hole(float x) => Oval(x, -330, 420, 120, "#2B2433", "#4A4058");

    /// <summary>
    /// Seats are 852 wide but just 620 apart, so neighbours overlap by 232 and no gap shows between
    /// them.
    /// </summary>
    static Node ThreeSeats(Color colour) => AsOne(SideBySide(3, 620).Select(x => Stretched(Dyed("scenery/bus seat", colour), x, -60, 852, 1250)));

    static Node Seat(float x, float size) => Pic("scenery/bus seat", x, -60, size);

    /// <summary>
    /// The post reaches from foot to foot + 340, and the arrow, centred at foot + 430, hides its
    /// upper end.
    /// </summary>
    static Node Signpost(Sprite arrow, float x, float foot) => AsOne(Box(x, foot + 170, 26, 340, 10, "#8CA0C4"), Pic(arrow, x, foot + 430, 275));

    /// <summary>The pavement lies right before us, and the road behind it.</summary>
    static Node Pavement(Backdrop there, float zoom, params IEnumerable<IPiece?> with) => View(there, zoom, 0, 60 * zoom + 90,
    [
        Flat("road", 0, -90, 1980, 210, "#5B6375", 0),
        .. SideBySide(8, 270).Select(x => Flat("dash", x, -90, 140, 12, "#FFF3D6", 6)),
        Box(0, -370, 1980, 380, 0, "#E9E3EF", "#CFC6DC"), Box(0, -190, 1980, 26, 6, "#F7F3FA", "#B9B0C8"),
        .. SideBySide(6, 380).Select(x => Box(x, -380, 8, 350, 0, "#C3B9D2")),
        .. with,
    ]);

    // They play their journey once more.
    public Node V9()
    {
        // Without pieces of its own a bubble is found as it was, saying the same again. The four
        // heights are 190 apart and a bubble takes 170, so 20 stay free between them.
        static Node Bubble(string name, string says, float y, params IReadOnlyList<IPiece?> found) => Spot(name, 560, y, 640, 170, Says(says, 560, y, 600), found.Count == 0 ? [Says(says, 560, y, 600)] : found);
        // The post is built twice, once for waiting and once to wobble when found, with the extra
        // pieces in front of it. Signs 275 wide stand 285 apart.
        static Node Sign(string name, Sprite arrow, float x, params IReadOnlyList<Node> found) => Spot(name, x, 80, 275, 560,
            Signpost(arrow, x, -150), [Signpost(arrow, x, -150).Wobbles(4, .1f), .. found]);
        static Node Arrows(float x) => AsOne(Pic("⬅️", x - 250, 180, 170), Pic("➡️", x + 250, 180, 170));
        // Kept in a variable because the same node is put on the road and named in Instead. A
        // second car built alike would be another node, and Instead would point at one that isn't
        // in the picture. The same holds for panda, queue and walker.
        var empty = Car(-430, .55f, Passenger("dad", -60, Pose.Shoulders)).At(-430, -190);
        var panda = AsOne(Friend("panda", -200, Pose.Stand, 1.25f, -420), Pic("⚽", 150, 190, 230));
        // Each call builds a new family: one stands in the queue, another cheers and drives off
        // when the light is green.
        static Node Family(Pose pose) => Car(110, .85f, Passenger(Mother, -190, pose, 1.4f), Passenger(Duckling, 90, pose, 1.15f), Passenger(Duckling, 320, pose, 1.15f)).At(110, -40);
        // Wrapped once more before it shrinks, so the car's own place shrinks with it: 110 × .7 =
        // 77, and it stands at -500 + 77 = -423.
        var queue = AsOne(Family(Pose.Stand)).Sized(.7f).At(-500, -80);
        // Waits at -155, just beyond the far edge of the stripes at -170. The one who walks when
        // the answer is found is at -330, halfway to their near edge at -490.
        var walker = Friend("mouse", -330, Pose.Think, 1.2f, -155);
        // To add a page, give it a Spot whose name is exactly the page's answer. A node that must
        // vanish when it is found belongs in the picture itself and in Instead within the found
        // pieces. Closing must leave a Growing below the scene, since the castle is looked up
        // there without a check.
        var scene = Closing(AskOnPages(Place.Beach, "dad",
            new("You should always wear it in the car, even for five minutes.", "seat belt",
                Inside(new(Place.Forest, Mood.Evening), ThreeSeats("#FF9A3D"), Friend("bear", 0, Pose.Sit, 1.35f, -430),
                    Spot("scarf", "🧣", 660, -150, 360), Spot("helmet", "bike-helmet", -740, -130, 330), Spot("cap", "🧢", -440, -210, 330),
                    Spot("seat belt", 310, 0, 300, 760, HangingBelt(310), Belt(0, -60, 430, 330).Comes(.1f)))),
            new("Left and right and left again! Where do you look?", "both ways",
                Road(Place.Street, 1.2f, Mood.Day, Stripes(-330, -170, -490, 640), walker,
                    Sign("up and down", "↕️", -45), Sign("to the right", "two ➡️", 240), Sign("both ways", BothWays, 525, AsOne(new Instead { of = walker }), Friend("mouse", -330, Pose.Walk, 1.35f, -330), Friend(Duckling, -560, Pose.Walk, .6f, -260), Friend(Duckling, -110, Pose.Walk, .6f, -260)), Sign("to the left", "two ⬅️", 810))),
            new QuestionPage("If it's red, the cars must wait. If it's green, they can go.", "traffic light",
                Road(Place.Park, 1.3f, Mood.Day,
                    Spot("bus stop", BusStop, 760, 90, 500),
                    Spot("traffic light", -500, 60, 330, 700, TrafficLight("red", -500, -160, 640), TrafficLight("green", -500, -160, 640), AsOne(new Instead { of = queue }),
                        Family(Pose.Cheer).Moves(-20, -40, .1f, 1), Pic("💨", 560, -260, 220).Comes(.4f)),
                    queue)).Or(PetrolStation),
            new QuestionPage("There's a hole in the road, with orange hats round it.", "roadworks",
                Road(Place.Street, 1.5f, Mood.Day,
                    Spot("roadworks", -60, -60, 860, 640, AsOne(Hole(-160), Friend("👷🏻", 60, Pose.Dig, 1, -350), Pic(Cone, -440, -250, 260), Pic(Cone, 330, -250, 260)),
                        Hole(-160), Friend("mouse", -160, Pose.Cheer, 1.05f, -350).InAHole(), Friend("👷🏻", 130, Pose.Drink, 1, -350, "lemonade"), Pic(Cone, -440, -250, 260), Pic(Cone, 360, -250, 260)),
                    Spot("bus stop", BusStop, 740, 90, 500))).Or(PetrolStation, "🏫"),
            new QuestionPage("The tank is empty! Where do I stop?", "petrol station",
                Road(Place.Hills, 1.2f, Mood.Day,
                    Other("school", "🏫", -700, -180, 420),
                    Spot("petrol station", 560, -180, 420, 420, Pic(PetrolStation, 560, -180, 420), Station(560, -160, .72f, 200), new Instead { of = empty },
                        WithAFlap(Car(-130, .75f, Passenger("dad", -60, Pose.Cheer))).At(-130, -110).Wobbles(2, .5f), Hose("M 365 -50 C 280 -320 40 -200 -89 234")),
                    empty)).Or(BusStop),
            new QuestionPage("It was round this morning. Call Bear!", "flat tyre",
                Road(Place.Forest, 1.4f, Mood.Evening,
                    Spot("chair", "broken-chair", -300, -210, 380),
                    Spot("flat tyre", 180, -250, 380, 360, Pic(FlatTyre, 180, -250, 310), Friend("bear", 180, Pose.Cheer, 1.15f, -400), Pic(Tyre, 180, 380, 260).Comes(.2f).Turns(360, .3f, 1)),
                    Spot("ladder", "broken-ladder", 660, -210, 380))).Or("broken-bridge"),
            new("A ball is flying at Panda's head! What do you shout?", "look out",
                View(Place.Beach, 1.3f, 0, 40,
                    panda,
                    Bubble("happy birthday", "Happy birthday!", 300),
                    Bubble("thank you", "Thank you!", -80),
                    Bubble("look out", "Look out!", 110, Says("Look out!", 560, 110, 640), new Instead { of = panda }, Friend("panda", -200, Pose.Kneel, 1.25f, -420).Feels(Feeling.Scared),
                        Friend("🐬", -640, Pose.Cheer, .85f, -170).Meant(), Oval(-640, -172, 330, 56, "#E4F7FB"), Oval(-640, -172, 230, 30, "#7CCBDD"), Pic("💦", -790, -60, 170), Pic("💦", -480, -60, 170).Mirrored(), Pic("⚽", 150, 190, 230).Moves(-640, 260, .1f, .8f)),
                    Bubble("good night", "Good night!", -270))),
            WhichRoad("It's wide, all the cars are fast, and you mustn't walk on it.", null, Place.Hills, Motorway(new(Place.Hills), NotHere("🚶", -460), Barrier(), Cars(true, "jun", "owl", "mei")),
                ("path", InThePark("pip")),
                ("crossing", Road(Place.Street, 1.6f, Mood.Day, Stripes(0, -170, -490, 900), Friend("mouse", 0, Pose.Walk, 1.6f, -380))),
                ("motorway", Lanes(new(Place.Hills), Barrier(), Cars(false, "jun", "owl").At(460, 0))),
                ("street", Road(Place.Street, 1.6f, Mood.Evening, Friend("panda", 0, Pose.RideABike, 1.15f, -300)))),
            new("Pip, Teddy and the sandwich all had one.", "seat belt",
                Inside(new(Place.Beach, Mood.Evening), AsOne([Stretched(Dyed("scenery/bus seat", "#5B9BEF"), 535, -60, 1100, 1100), .. new[] { -615f, -325, -35 }.Select(x => Stretched(Dyed("scenery/bus seat", "#5B9BEF"), x, -60, 425, 1100))]),
                    Friend("pip", -615, Pose.Sit, 1, -380), Pic("🧸", -325, -130, 300), Pic("🥪", -35, -150, 260),
                    Other("umbrella", "☂️", 410, -160, 260), Other("ticket", "🎫", 625, -190, 220), Other("balloon", "🎈", 835, -60, 250),
                    Spot("seat belt", 225, 40, 160, 700, HangingBelt(225), AsOne(new[] { -615f, -325, -35 }.Select((x, i) => Belt(x, -150, 270, 230).Comes(.1f + i * .2f)))))),
            new("Who is looking left and right before he crosses?", "both ways",
                Road(Place.Garden, 1.3f, Mood.Day,
                    Asked("not at all", -690, Friend("panda", -690, Pose.Eyes, .98f, -150)),
                    Asked("down", -330, Friend("bear", -330, Pose.Toes, .98f, -150)),
                    Asked("both ways", 140, LooksBothWays("fox", 140, .98f, -150),
                        LooksBothWays("fox", 140, .98f, -150), Arrows(140).Wobbles(5, .1f), Friend(Duckling, 560, Pose.Walk, .7f, -420).Moves(-200, -420, .1f, 2.4f)),
                    Asked("up", 740, Friend("rabbit", 740, Pose.PointUp, .92f, -150).Looks(0, -8))))), Grows.Sandcastle);
        // It is built at the sea, and not on the road.
        var castle = scene.Below<Growing>()!;
        (castle.IsInWindow, castle.IsSmall, castle.Window) = (true, false, new(-838, -345));
        // The caller gets what the last call of this chain returns, so a further step belongs into
        // the chain and not on a line of its own.
        return scene
            .Ends("dad", "We arrived safely. And now … where's Bear's fridge?")
            .Farewell(([("bear content", "Here it is! Who wants an ice cream?")],
                View(Place.Beach, Mood.Evening, 1.4f, 0, 40, Pic(Fridge, 330, -60, 700), Friend("bear", -200, Pose.Hold, 1.5f, -440, "🍦"), Friend("pip", 760, Pose.Cheer, 1.1f, -420))));
    }
}
