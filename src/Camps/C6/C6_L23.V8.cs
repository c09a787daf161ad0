/*
 * Builds one game in two stages: five riddles, each answered by picking one of four framed
 * pictures, and then five travellers who are sent home by dragging a card to them. V8 makes the
 * riddle scene first, fills a second part object for the dragging, and adds that scene to the
 * first, so a single tree is returned. The stages have a part each but share the counter's
 * positions. Within the second stage the order of calls matters, as the cards, their places and
 * the pages are built from one another.
 */
using static Kestova.Camps.Traffic;

namespace Kestova.Camps;

// Riddles, and then everybody needs a way home.
public sealed partial class C6_L23
{
    /// <summary>Four ways to go. The right one fills the picture.</summary>
    static QuestionPage Riddle(string line, string way, string others, Backdrop where, int at, params IPiece?[] goes)
    {
        // Needs three names parted by a comma and one space, which makes four with the right one.
        List<string> ways = [.. others.Split(", ")];
        // Here at may be 0 to 3. "ferry, on foot, underground" with "traffic jam" at 1 gives
        // ferry, traffic jam, on foot, underground.
        ways.Insert(at, way);
        // Each is seen where it belongs.
        static Node Look(string name, float x)
        {
            (Place place, Node thing) = name switch
            {
                "on foot" => (Place.Hills, Turtle(0, Pose.Stand, .85f, y: -280)),
                "traffic jam" => (Place.Street, AsOne(Pic("🚖", -150, 40, 240), Pic("🚘", 70, 40, 240), Pic("🚍", -100, -165, 350), Pic("traffic light red", 195, 150, 300), Friend("🪿", 130, Pose.Stand, .72f, -310).Floating().Meant().Feels(Feeling.Angry))),
                "underground" => (Place.Station, Pic(Underground, 0, -60, 430)),
                "ferry" => (Place.Sea, AtSea(-150, Pic(Ferry, 0, -40, 490))),
                "tram" => (Place.Street, Car(Tram, 0, 450, -300)),
                _ => (Place.Street, Car(Taxi, 0, 450, -300)),
            };
            // The photo is 26 smaller than the white box both ways, so a rim of 13 shows. Its mask
            // cuts off whatever sticks out. The things above are placed before they shrink to .78.
            return AsOne(Box(x, -20, 428, 600, 36, Color.White), Group("photo", x, -20, 402, 574, new Mask { Radius = 26 }, Landscape(new(place), .7f, 0, 40), AsOne(thing).Sized(.78f).At(0, -20)));
        }
        // The four stand at -678, -226, 226 and 678, and frames 428 wide leave 24 between them.
        // The right one is sorted to the end, so what it reveals lies over the other three, and it
        // alone gets those pieces.
        return new(line, way, View(where, 1.3f, at * 200 - 200, 60, ways.Select((name, i) => (Name: name, X: i * 452 - 678)).OrderBy(w => w.Name == way)
            .Select(w => Spot(w.Name, w.X, -130, 420, 560, Look(w.Name, w.X), w.Name == way ? goes : []))));
    }

    /// <summary>
    /// The yellow line ends 9 below the platform's upper edge. The tunnel page lays this down a
    /// second time after its train, so the train passes behind the edge.
    /// </summary>
    static Node PlatformEdge() => AsOne(Flat("platform", 0, -460, 1980, 190, "#C9D3E6", 0), Flat("line", 0, -385, 1980, 22, "#FFC93C", 0));

    // The lights of a train come out of the dark.
    static IEnumerable<Node> Tunnel() =>
    [
        Flat("wall", 0, 90, 1980, 960, "#7D90C4", 0), .. SideBySide(9, 230).Select(x => Flat("joint", x, 90, 8, 960, "#6C7FB3", 0)), Flat("stripe", 0, 260, 1980, 60, "#E0655F", 0),
        .. SideBySide(3, 640).Select(x => Pill("lamp", x, 470, 330, 34, "#FFF3C4")),
        Box(-760, -90, 640, 780, 300, "#2A3154", "#151A33"), Glow(-850, -130, 330), Glow(-670, -130, 330), Oval(-850, -130, 96, 96, "#FFF6D0"), Oval(-670, -130, 96, 96, "#FFF6D0"),
        PlatformEdge(),
    ];

    public Node V8()
    {
        var part = new C6_L23_V8();
        // What follows a right answer has to hide the four cards, so each riddle's pieces begin
        // with a whole landscape, or with the street cut open for the underground.
        var scene = By(part, () => AskOnPages(Place.Street, "bear",
            Riddle("Red lights, red lights, and one angry goose!", "traffic jam", "ferry, on foot, underground", new(Place.Street), 1,
                Landscape(new(Place.Street, Mood.Evening), 1.4f, 0, 60), AsOne(Stuck(-200)),
                AsOne(SideBySide(4, 500).Select(x => Pic("traffic light red", x, 170, 460))), Friend("🪿", 0, Pose.Stand, 1.7f, NearFeet).Feels(Feeling.Angry),
                Box(-32, 212, 92, 28, 14, Color.Ink).Turned(-20), Box(120, 214, 92, 28, 14, Color.Ink).Turned(20), Pic("💢", 150, 350, 130)),
            Riddle("My bell rings, and sparks dance on my wire.", "tram", "taxi, underground, on foot", new(Place.Street), 0,
                Landscape(new(Place.Street, Mood.Evening), 1.4f, 200, 60), Rides(Tram, 0, 1080, "fox", "panda"), Pic("⚡", -130, 420, 230).Wobbles(12, .1f), Pic("🔔", 640, 130, 330).Wobbles(20, .1f)),
            Riddle("You hear the city above your head.", "underground", "tram, ferry, taxi", new(Place.Street, Mood.Evening), 2,
                UnderTheStreet(0, [Car(Bus, -500, 420, 120), Car(Taxi, 0, 380, 120), Car("🚗", 480, 380, 120)], Train(-60), Friend(Mole, -560, Pose.Listen, .72f, -345, wears: "builders-helmet").Meant())),
            Riddle("No wheels, no motor, no ticket!", "on foot", "traffic jam, taxi, tram", new(Place.Street), 1,
                Landscape(Place.Hills, 1.5f, 0, 60), Turtle(260, Pose.Walk, 2.2f).Moves(-60, NearFeet, .1f, 2), Pic("🎵", 560, 260, 200)),
            Riddle("Cars sleep in my tummy while I sail.", "ferry", "on foot, tram, underground", new(Place.Beach), 0,
                Landscape(new(Place.Sea, Mood.Night), 1.3f, 0, 60), AsOne([Box(0, -330, 2000, 330, 20, "#E4EAF4", "#B9C6DC"), .. new Sprite[] { "🚗", Taxi, "🚙" }.SelectMany((car, i) => new[] { Car(car, i * 600 - 600, 640, -400), Pic("nightcap", i * 600 - 610, 42, 230) })]).Bobs(0, 30, .1f, .5f), Pic("💤", 130, 360, 250).Comes(.2f))));

        // They all wait in the street, since the place would tell the answer; it is seen when its card has come.
        (string Name, Func<Node, Node> Page, Node Who, IPiece?[] Then, string Line, string Card, string Reply)[] ways =
        [
            ("tunnel", who => View(Place.Street, 1.4f, 200, 60, who), Friend(Mole, -130, Pose.Beckon, 1.35f, NearFeet, wears: "builders-helmet"),
                [Landscape(Place.Station, 1.3f, 0, 60), AsOne(Tunnel()), AsOne(Train(-60, Mole).Sized(1.6f).At(0, 215)).At(-1900, 0).Moves(0, 0, .1f, .9f), PlatformEdge()],
                "Hamster goes to work in the dark, under the street.", "underground", "Next stop: Worm Street!"),
            ("river", who => View(Place.Street, Mood.Rain, 1.3f, -100, 60, who), Friend("grandma", -330, Pose.Wave, 1.3f, NearFeet, wears: "👒").Feels(Feeling.Happy),
                [Landscape(Place.Sea, 1.3f, 0, 60), AtSea(-280, AsOne(Friend("grandma", -310, Pose.Head, .7f, -95, wears: "👒").Meant(), Pic(Ferry, -260, -60, 900)).At(1200, 0).Moves(0, 0, .1f, 1))],
                "Grandma lives on an island. How does she get home?", "ferry", "Toot! Hold on to your hat!"),
            ("footpath", who => View(Place.Street, 1.5f, 0, 60, who), Friend("rabbit", -240, Pose.Stand, 1.35f, NearFeet),
                [Landscape(Place.Meadow, 1.5f, 200, 60), Pic("🌷", -800, -210, 430), Pic("🌻", 200, -160, 520), Friend("rabbit", -300, Pose.Walk, 1.35f, NearFeet).FacingRight().Moves(-200, NearFeet, .1f, 2), Pic("🦋", 430, 330, 230).Bobs(0, 50, .3f)],
                "Rabbit has all day, and the flowers smell good.", "shoes", "One flower, two flowers …"),
            ("taxi stand", who => View(Place.Street, 1.4f, -200, 60, who), AsOne(Pic("flying-gull", -560, 100, 620).Bobs(0, 30, .1f), Pic("flying-gull", 130, -60, 760).Floating().Bobs(0, 40, .3f)),
                [AsOne(Rides(Taxi, -250, 900, Driver), Pic("flying-gull", -420, 130, 330), Pic("flying-gull", -110, 165, 330)).At(1200, 0).Moves(0, 0, .1f, 1)],
                "The gulls are tired of flying. Look, a car is stopping for them!", "taxi", "\"To the fish shop, please!\""),
            ("rails", who => View(Place.Street, Mood.Evening, 1.4f, 0, 60, who), Fox(-330, Pose.Listen),
                [Flat("rails", 0, -440, 1960, 18, "#5B6E91", 0), Rides(Tram, -250, 960, "bear", "fox")],
                "\"Ding, ding!\" Where is that coming from?", "tram", "Bye-bye! Turtle is there already."),
        ];
        (string Name, Sprite Picture)[] goers = [("ferry", Ferry), ("taxi", Taxi), ("underground", Underground), ("shoes", Shoes), ("tram", Tram)];
        var drags = new C6_L23_V8_1 { partType = Part.Type.quiz, wrongMaxCount = 1, dragMode = ITemDragDropMode.SlotMultiItem };
        // The answer is the card's name, a comma and the place's name, such as
        // "underground,tunnel". They must match the names in goers and in PlacesFor, and neither
        // may contain a comma.
        drags.bigProblems = [.. ways.Select(w => AskAndReply(w.Line, $"{w.Card},{w.Name}", w.Reply))];
        drags.dragItems = [.. goers.Select(g => new Card { _identifier = g.Name, _sprite = g.Picture })];
        drags.dragItemList = [.. goers.Select(g => DragCard(g.Name, 250, 235, g.Picture))];
        // There are four heights, 318, 113, -92 and -297, and the fifth card, the tram, starts
        // again at 318 where the ferry is. So now never shows 0 and 4 together: the tram takes
        // over from the third question, when the ferry has been used.
        Node[] homes = [.. drags.dragItemList.Select((card, i) => Home(card, 770, 318 - i % 4 * 205).Sized(.84f))];
        // Must be made before PlacesFor, where each way's Instead points to this same node.
        var choices = AsOne(homes);
        // The place spans -890 to 410, clear of the cards at 770. The inner group moves back by
        // 240, so the pieces in Then keep the scene's own coordinates.
        PlacesFor(drags, [.. ways.Select(w => Group(w.Name, -240, 0, 1300, 860, new Shape { Color = Color.Clear }, Later(w.Card, Group("", 240, 0, 0, 0, AsOne([new Instead { of = w.Who }, new Instead { of = choices }, .. w.Then])))))]);
        // Reads drags.slotItemList, so PlacesFor has to run first. Zip pairs by position and stops
        // at the shorter list, so there must be one place for each way, in the same order. Page is
        // given the very node that the way's Instead refers to; a copy would stay in the picture.
        var second = Later(Scene(drags,
            Named("QuizPanel", AsOne(ways.Select(w => Later(Group(w.Name, 0, 0, 0, 0))))),
            WithEachQuestion(ways.Zip(drags.slotItemList, (w, place) => new Node("page") { With = { w.Page(w.Who), place } }.Fill())).Fill(),
            Later("ButtonPanel", AsOne([choices, new AFewAtATime { things = homes, from = 770, now = ["0,1,2,3", "0,1,2,3", "4,1,2,3", "4,1,2,3", "4,1,2,3"] }]))));
        scene.Add(second, 1);
        // The positions are copied below only after this call, so that both parts use the same
        // ones.
        WithCounter(scene, View(Place.Theatre, Mood.Night, 1.2f, 0, 60, [Screen(Pic("🎬", 0, 200, 480)), Turtle(0, Pose.Cheer, 1.3f, y: -330), Friend("bear", -480, Pose.Sit, 1.1f, -330), Friend("fox", 480, Pose.Eyes, 1.1f, -330), .. Seats()]));
        (drags.countStartPos, drags.counterTargetPos) = (part.countStartPos, part.counterTargetPos);
        return scene.Ends("bear", "Turtle! You're first again!");
    }
}
