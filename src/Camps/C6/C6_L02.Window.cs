/*
 * Builds an exercise seen from inside a bus, where stops appear in the window one after the other
 * and the child taps them in order on a row of cards below. Window looks up each name in map and
 * makes a numbered view of it, with its picture, its backdrop and the friend who waits there. V3
 * makes a window for each way, along with problems, cards and reply pictures, and gives them to a
 * C6_L02_V3. That part finds them by index, so these lists must follow the order of ways.
 */
using static Kestova.Camps.Houses;
using static Kestova.Camps.RedBus;

namespace Kestova.Camps;

// Three stops pass by the window of the bus.
public sealed partial class C6_L02
{
    /// <summary>
    /// The order here is the order of the cards from left to right. Hospital and station share the
    /// Hills backdrop, so only the picture and the friend tell them apart. Window finds entries by
    /// Name with First, which throws for a name that is not listed.
    /// </summary>
    static readonly (string Name, Sprite Picture, Place Place, string Waits)[] map =
    [
        ("park", "🌳", Place.Park, "pip"), ("zoo", "zoo", Place.Zoo, "🐧"), ("school", School, Place.SchoolYard, "owl"),
        ("hospital", Hospital, Place.Hills, "bear"), ("shop", Shop, Place.Street, "rabbit"), ("station", "station", Place.Hills, "panda"),
    ];

    /// <summary>
    /// The window, each view in it, the distance given to PassesBy and the frame in V3 all depend
    /// on these. The frame adds 70 to both, which leaves a rim of 35 on each side.
    /// </summary>
    const float High = 600, Wide = 1400;

    // What is seen through the window, one stop after the other.
    static Node Window(Mood hour, params IEnumerable<string> stops) => Group("window", 0, 210, Wide, High,
        new Shape { Color = "#CFEFFF", Radius = 60 }, new Mask { Radius = 60 }, Landscape(new(Place.Street, hour), .85f, 0, 30), Group("outside", 0, 0, Wide, High,
        [
            new PassesBy { far = Wide },
            .. stops.Select(name => map.First(p => p.Name == name)).Select((stop, i) => Later(Group("stop", 0, 0, Wide, High,
                Landscape(new(stop.Place, hour), .85f, 0, 30), Named("house", Pic(stop.Picture, -190, 0, 600).Floating()), Friend(stop.Waits, 330, Pose.Wave, stop.Waits == "🐧" ? 1 : .85f, -290),
                Pill("number", -555, 185, 130, 130, "#FFC93C", Text($"{i + 1}", 100, 0, 0, 130, weight: 800))))),
        ]));

    /// <summary>
    /// The stops of a way serve twice, as the views in its window and, joined by commas, as its
    /// answer, such as school,shop,park. Each name must therefore be one from map.
    /// </summary>
    public Node V3()
    {
        (string[] Stops, string Reply)[] ways =
        [
            (["school", "shop", "park"], "First we learn, then we shop, and then we play."),
            (["zoo", "shop", "station"], "First the zoo, then a suitcase, and last the train!"),
            (["hospital", "park", "zoo"], "First a plaster, then an ice cream, and last an elephant!"),
            (["station", "shop", "school"], "First the train, then a cake. The lesson is last."),
            (["park", "station", "hospital"], "The bus is tired now. It sleeps at the last stop."),
        ];
        // Read by the index of the way, so fewer hours than ways would throw. The groups in
        // arrived use the same moods in the same order, which keeps the weather of the ride in its
        // reply.
        Mood[] hours = [Mood.Day, Mood.Rain, Mood.Evening, Mood.Snow, Mood.Night];
        (string Line, Node Page)[] told =
        [
            ("Look! The bus starts at the shop.", View(new(Place.Hills), 1.3f, 0, 40, [.. Road(), House(Shop, -560, 760), Bus(300, 1.05f, Passenger("fox").Asleep(), null, Passenger(Driver)).Moves(420, Ground + 304, .5f, 2)])),
            ("It stops three times on its way.",
                View(new(Place.Park), 1.3f, 0, 40,
                    [Bus(-300, 1.05f, Passenger("fox").Asleep(), Passenger("🐧"), Passenger(Driver)), Pic("🚏", 640, -100, 560),
                        AsOne(SideBySide(3, 190).Select((x, i) => Pill("number", 400 + x, 380, 150, 150, "#FFC93C", Text($"{i + 1}", 110, 0, 0, 150, weight: 800)).Comes(.3f + i * .5f)))])),
            ("First the school, then the park. The zoo is last!", Stops(Mood.Day, (Place.SchoolYard, [Who("owl", Pose.Wave)]), (Place.Park, [Who("pip", Pose.Jump)]), (Place.Zoo, [Pic("zoo", 0, 90, 640).Floating(), Friend("🐧", 0, Pose.Cheer, 1.2f, -430)]))),
        ];
        const string task = "Watch the bus, and tap its three stops in the right order!";
        // With three told lines introCount is 2, and IsTelling holds for sections 0 to 2. A line
        // added to told moves the instruction and all the ways up by one without further change.
        var part = new C6_L02_V3 { isTutorial = true, introCount = told.Length - 1, bigProblems = [1], rightClip = "fx:right" };
        // The order is fixed by how C6_L02_V3 counts: told lines first, then one instruction, then
        // the ways. A way has no question text of its own, as the instruction speaks for all of
        // them.
        part.problems =
        [
            .. told.Select(t => new Question { _wrongDescription = t.Line, _questionAudio = Spoken(t.Line) }), Ask(task),
            .. ways.Select(w => Ask("", string.Join(',', w.Stops), w.Reply)),
        ];
        part.cards = [.. map.Select(p => new Card { _identifier = p.Name })];
        // Six cards 318 apart, centred on 0: the first is at -795 and the last at 5 * 318 - 795 =
        // 795. They follow map just as cards does, so index i is the same place in both.
        part.cardTransList = [.. map.Select((p, i) => Findable(p.Name, p.Picture, i * 318 - 795, -260, 280))];
        // StartTutorial uses sectionNo both for the problem it narrates and for the page it shows,
        // so the pages must keep the order of told.
        part._introparent = Group("told", 0, 0, World.Width, World.Height, told.Select(t => Later(t.Page)));
        // Seven windows: index 0 for the instruction, 1 to 5 for the ways and a closing night at
        // 6. Lacks asks for at least 9 - 2 - 1 = 6 of them.
        part._parent = Group("ways", 0, 0, World.Width, World.Height, ways.Select((w, i) => Window(hours[i], w.Stops)).Prepend(Window(Mood.Day, "school", "park", "zoo")).Append(Window(Mood.Night, "hospital", "station")).Select(Later));
        // One group for each way and none for the instruction, so group 0 belongs to problem 4.
        // The pictures show what is done at the stops, in the order in which the way names them.
        part.arrived = Later(Group("arrived", 0, 0, 0, 0,
            Stops(Mood.Day, (Place.Classroom, [Who("rabbit", Pose.Read)]), (Place.Shop, [Who("rabbit", Pose.Carry, "🛍️")]), (Place.Playground, [Who("rabbit", Pose.Kick, "empty hands"), Pic("⚽", 190, -330, 170).Floating().Moves(420, 100, .3f, .8f)])),
            Stops(Mood.Rain, (Place.Zoo, [Who("🦁", Pose.Wave)]), (Place.Shop, [Who("🦁", Pose.Hold, "🧳")]), (Place.Station, [Who("🦁", Pose.Jump, "🎟️")])),
            Stops(Mood.Evening, (Place.Hospital, [Who("bear", Pose.Head), Pic("🩹", 0, 130, 170).Floating().Comes(.3f)]), (Place.Park, [Who("bear", Pose.Eat, "🍦")]), (Place.Zoo, [Who("bear", Pose.RideAHorse, "🐘")])),
            Stops(Mood.Snow, (Place.Station, [Who("panda", Pose.Wave)]), (Place.Shop, [Who("panda", Pose.Hold, "🎂")]), (Place.Classroom, [Who("panda", Pose.Eat, "🍰")])),
            Stops(Mood.Night, (Place.Park, [Pic("🚌", 0, -190, 540)]), (Place.Station, [Pic("🚌", 0, -190, 540), Pic("💦", 160, 110, 210).Floating()]), (Place.Hospital, [Pic("🛏️", 0, -190, 600), Pic("🚌", -10, -20, 420).Floating(), Pic("💤", 130, 230, 210).Floating().Comes(.4f)]))));
        // The inside of the bus comes first, so that the windows lie over the frame. The panel
        // reaches from y -465 to -95 and holds the cards at -260, and the yellow strip from -130
        // to -90 covers its upper edge.
        return Scene(part,
            Group("bus from inside", 0, 0, World.Width, World.Height, Landscape(new(Place.Bus), 1.15f, 0, -40), Scenic.Box(0, 210, Wide + 70, High + 70, 90, "#FFE9C2", "#F0C98C"),
                Scenic.Box(0, -280, 2000, 370, 30, "#FFF1DC", "#F0D3A6"), Scenic.Box(0, -110, 2000, 40, 10, "#FFC93C")),
            part._parent,
            Later(Group("question", 0, 0, World.Width, World.Height, part.cardTransList)),
            part._introparent, part.arrived);
    }

    /// <summary>
    /// One size and one footing for the friends in the reply pictures, so that they match from stop
    /// to stop.
    /// </summary>
    static Node Who(string who, Pose pose, Sprite? holds = null) => Friend(who, 0, pose, 1.15f, -400, holds);

    // Each way as three pictures in their order.
    static Node Stops(Mood hour, params (Place Place, Node[] There)[] stops) => AsOne(stops.Select((stop, i) => Group("stop", i * 640 - 640, 0, 626, 1100,
    [
        new Mask(), Landscape(new(stop.Place, hour), 1.2f, i * 120 - 120, 40), .. stop.There, Pill("number", -230, -270, 140, 140, "#FFC93C", Text($"{i + 1}", 110, 0, 0, 140, weight: 800)),
    ])));
}
