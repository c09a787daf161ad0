/*
 * Builds a scene in which a bus drives through a town of six places and the child taps its three
 * stops in order. The driving bus and the cards both take their coordinates from map, so the bus
 * halts level with the picture to be tapped. V3 fills a C6_L02_V3 with problems, towns, buses and
 * reply pictures, and that part later picks among them by index. The order of these lists is
 * therefore what ties a question to its town, its bus and its reply.
 */
using static Kestova.Camps.Houses;
using static Kestova.Camps.RedBus;

namespace Kestova.Camps;

// The bus drives round the town, and a number stays wherever it has stopped.
public sealed partial class C6_L02
{
    /// <summary>
    /// The X values all differ, because the bus moves only sideways and its X alone tells where it
    /// has stopped. The rows at 295 and -225 lie 260 above and below the middle of the road at 35.
    /// The names are keys for stops, cards and answers, so a place renamed here must be renamed in
    /// ways too.
    /// </summary>
    static readonly (string Name, Sprite Picture, float X, float Y)[] map =
    [
        ("school", School, -460, 295), ("zoo", "zoo", 100, 300), ("station", "station", 660, 295),
        ("park", "🌳", -690, -225), ("shop", Shop, -120, -225), ("hospital", Hospital, 450, -225),
    ];

    static Node Town(Mood hour)
    {
        // Rain has no case of its own and would get the day colours.
        var (lawn, tar) = hour switch
        {
            Mood.Night => ("#3F6B62", "#343E66"),
            Mood.Snow => ("#EEF4FC", "#A9B4C8"),
            Mood.Evening => ("#A8B45C", "#8D8CA0"),
            _ => ("#8FCB62", "#8D97AB"),
        };
        // Snow swaps the bushes for winter trees set 20 higher, but the road covers y -30 to 100
        // at every hour, since Drive puts the bus at one fixed height.
        return AsOne(Landscape(new(Place.Hills, hour), 1.1f, 0, 270), hour == Mood.Snow ? Box(0, -190, 2000, 690, 0, lawn) : Flat("lawn", 0, -190, 2000, 690, lawn),
            AsOne(new (float X, float Y)[] { (-800, 140), (-180, 140), (390, 140), (-400, -370), (170, -370), (790, -370) }.Select(at => hour == Mood.Snow ? Pic("winter tree", at.X, at.Y + 20, 250) : Near("bush", at.X, at.Y, 230))),
            Flat("road", 0, 35, 1960, 130, tar, 0), AsOne(SideBySide(9, 230).Select(x => Flat("line", x, 35, 110, 10, Color.White.Fade(.7f), 5))));
    }

    /// <summary>
    /// Needs at least one stop, as DrivesRound reads stops[0] to choose the side it comes from:
    /// school at -460 is below 100 and starts it at -1300, while zoo at 100 starts it at 1300.
    /// </summary>
    static Node Drive(Node? passenger, params IReadOnlyList<string> stops)
    {
        var numbers = stops.Select((name, i) =>
        {
            // First throws if map has no such name. The number sits up and to the right of the
            // picture: school at (-460, 295) gets it at (-320, 375).
            var at = map.First(place => place.Name == name);
            return Later(Pill("number", at.X + 140, at.Y + 80, 130, 130, "#FFC93C", new PopUp(), Text($"{i + 1}", 100, 0, 0, 130, weight: 800)));
        }).ToArray();
        // The numbers are siblings of the bus, not its children, so they stay in the town while it
        // drives on. DrivesRound pairs stops and numbers one to one, so both must come from the
        // same list in the same order.
        return AsOne([Bus(-1300, .39f, passenger, Passenger("fox").Asleep(), Passenger(Driver)).At(-1300, 103).With(new DrivesRound { stops = [.. stops.Select(name => map.First(place => place.Name == name).X)], numbers = numbers }), .. numbers]);
    }

    /// <summary>
    /// A new way also needs an hour in hours and a group in arrived at the same position. An empty
    /// Who becomes a null passenger below.
    /// </summary>
    public Node V3()
    {
        (string[] Stops, string Who, string Reply)[] ways =
        [
            (["school", "shop", "park"], "rabbit", "First we learn, then we shop, and then we play."),
            (["zoo", "shop", "station"], "🦁", "First the zoo, then a suitcase, and last the train!"),
            (["hospital", "park", "zoo"], "bear", "First a plaster, then an ice cream, and last an elephant!"),
            (["station", "shop", "school"], "panda", "First the train, then a cake. The lesson is last."),
            (["park", "station", "hospital"], "", "The bus is tired now. It's sleeping at the last stop."),
        ];
        Mood[] hours = [Mood.Day, Mood.Day, Mood.Evening, Mood.Snow, Mood.Night];
        (string Line, Node Page)[] told =
        [
            ("Look! The bus starts at the shop.", View(Place.Hills, 1.3f, 0, 40, [.. Road(), House(Shop, -560, 760), Bus(300, 1.05f, Passenger("fox").Asleep(), null, Passenger(Driver)).Moves(420, Ground + 304, .5f, 2)])),
            ("It stops three times on its way.",
                View(Place.Park, 1.3f, 0, 40,
                    [Bus(-300, 1.05f, Passenger("fox").Asleep(), Passenger("🐧"), Passenger(Driver)), Pic(BusStop, 640, -100, 560),
                        AsOne(SideBySide(3, 190).Select((x, i) => Pill("number", 400 + x, 380, 150, 150, "#FFC93C", Text($"{i + 1}", 110, 0, 0, 150, weight: 800)).Comes(.3f + i * .5f)))])),
            ("First the school, then the park. The zoo is last!", Stops(Mood.Day, (Place.SchoolYard, [Who("owl", Pose.Wave)]), (Place.Park, [Who("pip", Pose.Jump)]), (Place.Zoo, [Pic("zoo", 0, 90, 640), Friend("🐧", 0, Pose.Cheer, 1.2f, -430)]))),
        ];
        const string task = "Watch the bus, and tap its three stops in the right order!";
        // The last index of told, here 2: sections 0 to 2 are told, and section 3 is the
        // instruction.
        var part = new C6_L02_V3 { isTutorial = true, introCount = told.Length - 1, bigProblems = [1], rightClip = "fx:right" };
        // StartTutorial narrates _wrongDescription while it is telling and _questionText only for
        // the instruction, so the told lines go into the former. Index 3 is the instruction and 4
        // to 8 are the ways.
        part.problems =
        [
            .. told.Select(t => new Question { _wrongDescription = t.Line, _questionAudio = Spoken(t.Line) }), Ask(task),
            .. ways.Select(w => Ask("", string.Join(',', w.Stops), w.Reply)),
        ];
        part.cards = [.. map.Select(p => new Card { _identifier = p.Name })];
        part.cardTransList = [.. map.Select(p => Findable(p.Name, p.Picture, p.X, p.Y, 380))];
        part._introparent = Group("told", 0, 0, World.Width, World.Height, told.Select(t => Later(t.Page)));
        // Index 0 belongs to the instruction. NextQuestion shows questionNum + 1 - sectionNo after
        // the last problem, so with sectionNo at 3 problem 4 gets town 1, problem 8 gets town 5,
        // and the added night is left for the end.
        part._parent = Group("towns", 0, 0, World.Width, World.Height, hours.Select(Town).Prepend(Town(Mood.Day)).Append(Town(Mood.Night)).Select(Later));
        // Lined up with the towns, so the instruction's bus comes first. It drives the way that
        // the last told line describes.
        part.buses = Later(Group("buses", 0, 0, 0, 0, ways.Select(w => Drive(w.Who == "" ? null : Passenger(w.Who), w.Stops)).Prepend(Drive(null, "school", "park", "zoo")).Select(Later)));
        // The buses come after the cards in Scene, so a bus that passes a picture must not take
        // its taps.
        part.buses.Touchable = false;
        // The instruction has no reply, so CorrectAnswer subtracts one more than for the towns:
        // problem 4 shows group 4 - 3 - 1 = 0. Each group retells the stops of its way in their
        // order.
        part.arrived = Later(Group("arrived", 0, 0, 0, 0,
            Stops(Mood.Day, (Place.Classroom, [Who("rabbit", Pose.Read)]), (Place.Market, [Who("rabbit", Pose.Carry, "🛍️")]), (Place.Playground, [Who("rabbit", Pose.Kick, "empty hands"), Pic("⚽", 190, -330, 170).Moves(420, 100, .3f, .8f)])),
            Stops(Mood.Rain, (Place.Zoo, [Who("🦁", Pose.Wave)]), (Place.Street, [House(Shop, 0, 900, -250), Who("🦁", Pose.Hold, "🧳")]), (Place.Station, [Who("🦁", Pose.Jump, "🎟️")])),
            Stops(Mood.Evening, (Place.Hospital, [Who("bear", Pose.Head), Pic("🩹", 0, 130, 170).Comes(.3f)]), (Place.Park, [Who("bear", Pose.Eat, "🍦")]), (Place.Zoo, [Who("bear", Pose.RideAHorse, "🐘")])),
            Stops(Mood.Snow, (Place.Station, [Who("panda", Pose.Wave)]), (Place.Street, [MainStreet.House(MainStreet.Cakes, 0, 900, foot: -250), Who("panda", Pose.Hold, "🎂")]), (Place.Classroom, [Who("panda", Pose.Read)])),
            Stops(Mood.Night, (Place.Park, [Small(-240)]), (Place.Station, [Small(-240), Pic("💦", 160, 110, 210)]), (Place.Hospital, [Pic("🛏️", 0, -190, 600), Small(-40), Pic("💤", 130, 230, 210).Comes(.4f)]))));
        return Scene(part, part._parent, Later(Group("question", 0, 0, World.Width, World.Height, part.cardTransList)), part.buses, part._introparent, part.arrived);
    }

    /// <summary>
    /// At sets the height afterwards, so the same tired bus can stand at -240 or lie on the bed at
    /// -40.
    /// </summary>
    static Node Small(float y) => Bus(0, .44f, null, null, Passenger(Driver, feeling: Feeling.Tired)).At(0, y);

    static Node Who(string who, Pose pose, Sprite? holds = null) => Friend(who, 0, pose, 1.15f, -400, holds);

    // Each way as three pictures in their order.
    static Node Stops(Mood hour, params (Place Place, Node[] There)[] stops) => AsOne(stops.Select((stop, i) => Group("stop", i * 640 - 640, 0, 626, 1100,
    [
        new Mask(), Landscape(new(stop.Place, hour), 1.2f, i * 120 - 120, 40), .. stop.There, Pill("number", -230, -270, 140, 140, "#FFC93C", Text($"{i + 1}", 110, 0, 0, 140, weight: 800)),
    ])));
}
