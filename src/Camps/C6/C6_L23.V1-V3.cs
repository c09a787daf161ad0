/*
 * Draws the three scenes of a lesson about getting about town. V1 and V3 are stories told page by
 * page: a page that names a card waits until it is dropped, the others go on with the next button.
 * V2 is a photo wall, where five words and five pairs of pictures stand in the same order. The
 * small helpers above each scene build the figures and sets that the pages share. In a list of
 * pieces the later one lies in front, so the order of the pieces is part of the picture.
 */
using static Kestova.Camps.Traffic;

namespace Kestova.Camps;

// Whoever is in a hurry gets stuck.
public sealed partial class C6_L23
{
    /// <summary>
    /// Each string is used both as the picture of a figure and as the name of whoever says a line,
    /// and Speaks finds the speaker by it too. Through the constant, all these change together. V1
    /// gives the driver his voice, V3 the other three theirs.
    /// </summary>
    const string Driver = "🐶", Reporter = "👩🏻‍🦱", Mole = "🐹", Penguin = "🐧";

    /// <summary>
    /// Standing and walking look the same: both take the figure with the shoes, 16 higher than y,
    /// and holds counts only in the other poses. So something in her hand needs a pose like Hold or
    /// Eat. The side is chosen by where she starts: at x = -400 she is mirrored and looks right, at
    /// 330 or at 0 she looks left. Moves doesn't turn her, so a walk from 330 to -330 goes the way
    /// she looks.
    /// </summary>
    static Node Turtle(float x, Pose pose = Pose.Walk, float size = 1.2f, Sprite? holds = null, float y = NearFeet) =>
        pose is Pose.Stand or Pose.Walk ? InHerShoes(x < 0).Sized(size).At(x, y + 16) : Friend(Traffic.Turtle, x, pose, size, y, holds);

    /// <summary>She goes on four feet, and each has a shoe.</summary>
    static Node InHerShoes(bool toTheRight)
    {
        // The shoe sits 14 to the left of its leg, because she is drawn looking left and mirrored
        // as a whole afterwards. The two darker legs come before the body and so lie behind it,
        // the two lighter ones come after. Each light leg is 56 to the left of a dark one: -40
        // gives -96, and 106 gives 50. Mirroring stays on the inner node, while Sized and At work
        // on the outer one.
        static Node Leg(float x, Color skin) => AsOne(Box(x, 62, 50, 90, 20, skin), Pic(Shoes, x - 14, 26, 118).Mirrored());
        var turtle = AsOne(Leg(-40, "#5FA845"), Leg(106, "#5FA845"), Friend(Traffic.Turtle, 0, Pose.Stand, 1, 62).Floating(), Leg(-96, "#7CC558"), Leg(50, "#7CC558"));
        return AsOne(toTheRight ? turtle.Mirrored() : turtle);
    }

    /// <summary>
    /// For a fox with his feet in the foreground. Where he sits in the cinema or the taxi, or
    /// crawls across the screen, the pages call Friend themselves, because they need another
    /// height.
    /// </summary>
    static Node Fox(float x, Pose pose, float size = 1.3f, Sprite? holds = null) => Friend("fox", x, pose, size, NearFeet, holds);

    // The road is full, and nobody moves.
    static IEnumerable<Node> Stuck(float y = -290) => new Sprite[] { "🚗", Bus, "🚙", "🚚", "🚗" }.Select((car, i) => Car(car, i * 430 - 860, 390, y + 50));

    /// <summary>
    /// The panel comes first, so the film lies in front of it. The film's pieces are placed in the
    /// scene and not from the screen's own corner: "The End" stands at 0, 200 like the panel, and
    /// its width of 1200 just fits into 1240.
    /// </summary>
    static Node Screen(params IEnumerable<IPiece?> film) => AsOne([Panel("screen", 0, 200, 1240, 620, "#FDFDFF"), .. film]);

    /// <summary>
    /// Six seats of 300 at steps of 330 leave gaps of 30. Whoever comes before the row in a view
    /// sits behind it, and whoever comes after stands in front, as the fox does when he is late for
    /// "The End".
    /// </summary>
    static IEnumerable<Node> Seats() => SideBySide(6, 330).Select(x => Flat("seat", x, -440, 300, 260, "#B3405A", 60));

    // Seen through the windscreen: seats behind them, the dashboard before them, and the street in the side windows.
    static IEnumerable<Node> InTheTaxi(params Node[] two) =>
    [
        Box(0, -330, 2100, 560, 0, "#8A5A4A"), Box(0, 60, 70, 1100, 0, "#E8A92E"),
        .. new[] { -430, 430 }.SelectMany(x => new[] { Box(x, 290, 330, 230, 80, "#C9504F", "#A83B40"), Box(x, -170, 640, 760, 130, "#E0655F", "#B5434A") }),
        .. two,
        Box(-980, 0, 130, 1300, 40, "#FFC93C").Turned(-8), Box(980, 0, 130, 1300, 40, "#FFC93C").Turned(8), Box(0, 550, 2100, 100, 0, "#FFC93C"),
        Box(0, 500, 26, 70, 0, Color.Ink), Box(0, 420, 340, 120, 50, "#CFEFFF", "#9FD3F0").Edged(14, Color.Ink),
        Box(0, -530, 2200, 320, 90, "#5A5470", "#3C3850"), Box(0, -330, 300, 150, 30, Color.Ink), Text("$39", 90, 0, -330, 300, 130, "#FF7A5C", weight: 800),
    ];

    /// <summary>
    /// Twelve pages, of which the third, eighth and tenth wait for the taxi, the tram and the
    /// shoes. The name on such a page must be spelled as in the list of cards. Its fox is given
    /// apart from the view, because the pictures for the answer draw him once more, riding or
    /// running. The tram's numbers hang together with the taxi's: 500 - 370 puts its middle at 130,
    /// and half of its 900 puts its nose at -320, while the taxi's back is at -640 + 310 = -330.
    /// Move one and the other must follow.
    /// </summary>
    public Node V1() => PagesWithCards.Of(
        new C6_L23_V1(),
        View(Place.Theatre, Mood.Night, 1.2f, 0, 60, [Screen(Pic("🎬", 0, 200, 480)), Friend("fox", -330, Pose.Sit, 1.1f, -330), Turtle(330, Pose.Cheer, 1.1f, y: -330), .. Seats(), new Confetti()]),
        [("tram", Tram), ("taxi", Taxi), ("shoes", Shoes)],
        new([("fox", "The film begins at three!"), ("fox", "How are you getting to the cinema, Turtle?")],
            View(Place.Hills, 1.3f, 0, 60, Thinks(Houses.Cinema, -30, 190, 620), Fox(-560, Pose.Hold, holds: "clock 2:00").FacingRight(), Turtle(560, Pose.Stand))),
        new([(Traffic.Turtle, "On foot.")], View(Place.Street, 1.7f, 200, 60, Turtle(330, Pose.Stand, 2).Moves(-330, NearFeet, .1f, 5))),
        new([("fox", "On foot? That'll take a week!"), ("fox", "I need something yellow.")],
            View(Place.Street, 1.4f, -200, 60, Turtle(640, Pose.Stand, 1.1f)), "taxi", Fox(-330, Pose.Laugh),
            [Rides(Taxi, -300, 860, "fox").Moves(-900, 0, 1, 2.5f), Pic("💨", 260, -260, 230).Comes(.9f)],
            ("fox", "Brmm! See you tomorrow, Turtle!")),
        new([(Traffic.Turtle, "Left foot … right foot …")], View(Place.Hills, 1.6f, 100, 60, Turtle(200, Pose.Stand, 1.7f).Moves(-330, NearFeet, .2f, 6), Pic("🎵", 560, 330, 190), Pic("🌼", -700, -330, 260))),
        new([(Driver, "Oh no, a traffic jam!")], View(Place.Street, 1.3f, 0, 60, [.. Stuck(), Rides(Taxi, 0, 1450, Driver, "fox")])),
        new([("fox", "Can you fly?"), (Driver, "No, but I can sing.")],
            View(Place.Street, 1.5f, 200, 60, [.. InTheTaxi(Friend(Driver, -430, Pose.Carry, 1.3f, -410, "scenery/steering wheel").Feels(Feeling.Sings), Friend("fox", 430, Pose.Shrug, 1.3f, -480).Feels(Feeling.Worried)), Pic("🎶", -40, 130, 230).Comes(1.8f)])),
        new([(Traffic.Turtle, "Nice song, Fox!")], View(Place.Street, 1.3f, -200, 60, [.. Stuck(-230), Rides(Taxi, -330, 760, Driver, "fox"), Turtle(700, Pose.Stand, 1.5f, y: -460).Moves(330, -460, .2f, 3)])),
        new([("fox", "I want something on rails!")],
            View(Place.Street, 1.4f, 100, 60, Flat("rails", 0, -440, 1960, 18, "#5B6E91", 0), Rides(Taxi, -640, 620, Driver), Pic("🎶", -760, 150, 200)), "tram", Fox(-120, Pose.Jump),
            // Its nose is at the taxi's back.
            [Rides(Tram, 500, 900, "fox").Moves(-370, 0, .3f, 1.1f), Pic("🔔", 700, 100, 230).Wobbles(20, 1.2f)],
            ("fox", "Ding, ding! And now it's stuck behind the taxi.")),
        new([(Traffic.Turtle, "One ticket and a big popcorn, please.")],
            View(Place.Theatre, 1.4f, 0, 60, Friend("👩🏻", 430, Pose.Hold, 1.2f, -380, "🎫"), Flat("counter", 480, -340, 900, 330, "#D9566F", 30), Pic("🍿", 230, -20, 330), Turtle(-400, Pose.Stand, 1.5f))),
        new([("fox", "Nothing is moving! No buses, no cars, no trams! What's left?")],
            View(Place.Street, 1.3f, 200, 60, Car(Tram, -760, 620, -330), Car(Bus, 700, 700, -330)), "shoes", Fox(-200, Pose.Shrug).Feels(Feeling.Tired),
            [Fox(-200, Pose.Run).Moves(-620, NearFeet, .5f, 2), Pic("💨", 230, -300, 260).Comes(.5f)],
            ("fox", "On foot! Why not?")),
        new([("fox", "Phew! Is it starting now?")],
            View(Place.Theatre, Mood.Night, 1.2f, 0, 60, [Screen(Text("The End", 230, 0, 200, 1200, 300, weight: 800)), Turtle(430, Pose.Hold, 1.15f, "🍿", -330), .. Seats(), Friend("fox", -620, Pose.Shrug, 1.25f, -430).FacingRight().Feels(Feeling.Surprised)])),
        new([(Traffic.Turtle, "It's a lovely film. It's about a slow fox!")],
            View(Place.Theatre, Mood.Night, 1.2f, 0, 60, [Screen(Friend("fox", 0, Pose.Crawl, 1, -60).Feels(Feeling.Tired).Meant()), Turtle(660, Pose.Cheer, 1.1f, y: -330), Friend("fox", -690, Pose.Eyes, 1, -330).Feels(Feeling.Shy), .. Seats()])))
        .Speaks(Traffic.Turtle, with: "grandpa").Speaks(Driver, with: "jun");

    // However one goes there, Turtle is in the picture.
    public Node V2() => PhotoWall("mei", Place.Station,
        [
            Taught("underground", "I go by underground, like Hamster.", "Down the stairs, into the dark, next stop: the zoo!"),
            Taught("on foot", "<by=jun>On foot we can smell the bakery.", "<by=jun>I don't need a ticket. I need two shoes."),
            Taught("tram", "I go by tram. It goes \"ding\", and the cars wait.", "It goes through the street on rails."),
            Taught("ferry", "The ferry carries cars over the water.", "My car is in the middle of the sea, and it's dry!"),
            new("traffic jam", Jam, "In a traffic jam, every car is a snail.", "Nobody is moving, and everybody is hooting."),
        ],
        (UnderTheStreet(0, [Turtle(-500, Pose.Walk, .8f, y: 120)], Train(-60, Mole, "mei")),
            "<by=jun>Next stop: the garden. Good morning, Hamster!", View(Place.Garden, 1.5f, 200, 60,
                AsOne(Flat("earth", 260, -310, 940, 250, "#A8714A", 125).Earthen(), Pill("hole", 260, -300, 720, 170, "#3F2A20"),
                    AsOne(Friend(Mole, 260, Pose.Wave, 1.25f, -460, wears: "builders-helmet").Meant(), Flat("earth", 270, 300, 130, 44, "#A8714A", 22).Earthen(), Flat("earth", 285, 326, 70, 40, "#A8714A", 20).Earthen()).At(0, -330).Moves(0, 0, .2f, .8f),
                    Flat("earth", 260, -500, 1040, 330, "#A8714A", 150).Earthen()),
                Friend("jun", -430, Pose.Head, 1.3f, NearFeet).FacingRight().Feels(Feeling.Surprised))),
        (View(Place.Street, 1.6f, 200, 60, ShopWindow("🥐", 330, 250), Friend("jun", -330, Pose.Walk, 1.5f, NearFeet).FacingRight(), Turtle(480, Pose.Stand, 1.3f)),
            "<by=jun>Now we can taste the bakery, too.", View(Place.Street, Mood.Evening, 1.6f, 200, 60,
                Friend("jun", -360, Pose.Eat, 1.4f, NearFeet, "🥐").FacingRight().Feels(Feeling.Yummy), Turtle(400, Pose.Eat, 1.3f, "🥐"))),
        (View(Place.Street, 1.3f, 0, 60, Flat("rails", 0, -440, 1960, 18, "#5B6E91", 0), Rides(Tram, 0, 1300, "mei", "🐢"), Pic("🔔", 730, 250, 260).Turns(20, .3f, .3f).Turns(-20, .7f, .3f)),
            "Ding, ding! Please get off the rails, cow!", View(Place.Street, Mood.Evening, 1.3f, 0, 60,
                Flat("rails", 0, -440, 1960, 18, "#5B6E91", 0), Friend("🐄", -520, Pose.Sit, 1.5f, -430), Rides(Tram, 430, 900, "mei", "🐢"))),
        (View(Place.Sea, 1.3f, -200, 60, AtSea(-230, AsOne(Turtle(-70, Pose.Wave, .75f, y: 110).Floating().Meant(), Pic(Ferry, 60, 20, 1250)).Moves(-100, 0, .1f, 1.8f))),
            "Hold on! There's a whale under the ferry.", View(Place.Sea, Mood.Evening, 1.3f, -200, 60,
                AtSea(-190, Pic(Ferry, 60, 170, 860).Turned(-8).Bobs(0, 60, .3f), Pic("🐋", 60, -190, 900)))),
        (View(Place.Street, 1.3f, 200, 60, [.. Stuck(-200), .. new Sprite[] { Taxi, "🚗", Bus }.Select((car, i) => Car(car, i * 640 - 640, 540)), Friend("snail", -320, Pose.Stand, .7f, -470)]),
            "Bear has an idea. He's carrying his car home!", View(Place.Street, Mood.Evening, 1.5f, 200, 60,
                AsOne(Friend("bear", 0, Pose.Cheer, .9f, -430).Feels(Feeling.Effort), Pic("🚗", 0, 320, 580)).At(-330, 0).Moves(-130, 0, .2f, 2), Turtle(560, Pose.Stand, 1.2f))));

    /// <summary>
    /// The reporter has her microphone in every pose. On the four pages with a card she kneels at
    /// 600, which leaves the left side to whoever is answering. When she is on the left herself,
    /// the page has to turn her with FacingRight.
    /// </summary>
    static Node Asks(float x, Pose pose = Pose.Hold, float size = 1.15f) => Friend(Reporter, x, pose, size, NearFeet, "🎤");

    // From the door to her chair, with a number wherever she landed.
    static IEnumerable<Node> Hops() => Enumerable.Range(0, 10).SelectMany(i => new[]
    {
        Stroke($"M {Point(890 - i * 112, 290)} q -56 {(i % 2 == 0 ? -420 : -330)} -112 0", 14, "#FFFFFFD0"),
        Oval(778 - i * 112, -300, 106, 70, "#FFC93C"), Text($"{i + 1}", 58, 778 - i * 112, -300, 106, 70, weight: 800),
    });

    /// <summary>
    /// Seven pages; the second, fourth, fifth and sixth use up the four cards, one each. The
    /// rabbit's page must agree with Hops: the first hop goes from 890 to 778, and the tenth lands
    /// at 778 - 9 * 112 = -230. There the rabbit waits, at -200, before the last move to the chair
    /// at -500. Another number of hops changes the landing place, and the spoken "Ten hops" with
    /// it. The "six feet" are also counted: two of Mei's and four of the dog's, so both must stay
    /// in the picture.
    /// </summary>
    public Node V3() => PagesWithCards.Of(
        new C6_L23_V3(),
        View(Place.Classroom, 1.3f, 0, 60, Friend("bear", -640, Pose.Cheer, 1.1f, NearFeet), Friend("rabbit", -230, Pose.Cheer, 1.1f, NearFeet), Turtle(230, Pose.Hold, 1.3f, "📗"), Asks(680, Pose.Wave), new Confetti()),
        [("ferry", Ferry), ("bus", Bus), ("shoes", Shoes), ("underground", Underground)],
        new([("mei", "The reporter is here!"), (Reporter, "How do you get to school?")],
            View(Place.SchoolYard, 1.3f, 0, 60, Friend("mei", -560, Pose.Wave, 1.35f, NearFeet), Asks(0).Feels(Feeling.Happy), Friend("bear", 600, Pose.Stand, 1.25f, NearFeet))),
        new([("bear", "I go by bus. The driver waits while I eat.")], View(Place.Street, 1.4f, 200, 60, Asks(600, Pose.Kneel, 1.12f)), "bus", Friend("bear", -300, Pose.Eat, 1.3f, NearFeet, "🍞"),
            [Rides(Bus, -300, 960, "bear").Turns(-7, .6f, .5f), Pic("🍯", 330, -330, 230)],
            ("panda", "It's leaning to one side. Bear is in!")),
        new([("rabbit", "I hop. Ten hops, and I'm in my seat.")],
            View(Place.Classroom, 1.4f, -200, 60, [.. Hops(), Pic("🪑", -500, -85, 850).Floating(), Friend("rabbit", -200, Pose.Sit, 1.3f, -100).Floating().Feels(Feeling.Proud).Moves(-500, -250, .2f, .4f)])),
        new([(Mole, "Me? Down there, of course!")], View(Place.Park, 1.4f, 100, 60, Asks(600, Pose.Kneel, 1.12f)), "underground", Friend(Mole, -300, Pose.Point, 1.4f, NearFeet, wears: "builders-helmet"),
            [UnderTheStreet(0, [], Train(-60, Mole).At(-1500, 0).Moves(0, 0, .1f, .9f))], (Mole, "Goodbye, sun!")),
        new([(Penguin, "I live on the other side of the bay.")], View(Place.Park, 1.4f, -100, 60, Asks(600, Pose.Kneel, 1.12f)), "ferry", Friend(Penguin, -300, Pose.Stand, 1.5f, NearFeet),
            [View(Place.Sea, 1.3f, 0, 60, AtSea(-270, AsOne(Friend(Penguin, -404, Pose.Cheer, .6f, 44).Meant(), Pic(Ferry, -260, -60, 860)).Moves(-160, 0, .6f, 3)))],
            ("panda", "He's standing at the front, and he feels like a captain.")),
        new([("mei", "It isn't far, and my dog comes with me.")], View(Place.Street, 1.4f, 0, 60, Asks(600, Pose.Kneel, 1.12f)), "shoes", AsOne(Friend("mei", -60, Pose.Stand, 1.35f, 0), Friend("🐕", 300, Pose.Sit, 1, 0)).At(-330, NearFeet),
            [Friend("mei", -100, Pose.Run, 1.35f, NearFeet).Moves(-430, NearFeet, .4f, 1.6f), Friend("🐕", 230, Pose.Walk, 1.1f, NearFeet).Moves(-60, NearFeet, .4f, 1.6f)],
            ("mei", "Woof! We go on foot, six feet together.")),
        new([("snail", "I'm on my way. Is it Monday?"), (Reporter, "It's Friday, Snail.")],
            View(Place.SchoolYard, Mood.Evening, 1.6f, 200, 60, Friend("snail", 330, Pose.Stand, 2.2f, NearFeet).Moves(230, NearFeet, .3f, 4), Asks(-430, Pose.Kneel).FacingRight().Feels(Feeling.Friendly))))
        .Speaks(Reporter, with: "mum").Speaks(Mole, with: "mouse").Speaks(Penguin, with: "jun");
}
