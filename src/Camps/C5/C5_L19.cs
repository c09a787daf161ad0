/*
 * Holds what the lesson about finding the way has in common, and two of its games. The overrides
 * supply its title, places, hosts, words and phrases. The drawing helpers build the toy car, the
 * map, the street and the roads with arrows, and the other games of the class draw with them too.
 * V4 is a talk in pictures about a baker who is hard to find, and V8 a quiz of ten pages, where
 * Signs lets friends hold the arrows. The words for the ways tie it together: they are taught,
 * they name the spots and they are the answers.
 */
namespace Kestova.Camps;

/// <summary>Fox drives his toy car to the zoo, and Pip holds the map upside down. So they arrive everywhere else.</summary>
public sealed partial class C5_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Turn left, turn right", "🚗");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Playground,
        Place.Street,
        Place.Market,
        Place.SchoolYard,
        Place.Street,
        Place.Meadow,
        Place.Park,
    ];

    /// <summary>
    /// Eight hosts, as many as there are places above; keep the two lists equally long.
    /// </summary>
    public override string[] Hosts => ["pip", "mei", "fox", "panda", "jun", "owl", "pip", "fox"];

    /// <summary>
    /// One picture for each way. Words, signposts, windscreen signs and quiz all take it from here,
    /// so a way looks the same wherever it is asked for.
    /// </summary>
    const string Left = "⬅️", Right = "➡️", StraightAhead = "⬆️", TurnRound = "↩️";

    /// <summary>
    /// The four ways are spelled here as in Signs and Signpost, which compare these strings
    /// exactly.
    /// </summary>
    public override Word[] Words =>
    [
        new("left", Left, "Turn left at the tree.", "Not right! Where do we turn?"),
        new("right", Right, "Turn right at the red door.", "Not left! Where do we turn?"),
        new("straight ahead", StraightAhead, "Go straight ahead. Don't turn!", "We don't turn. Where do we go?"),
        new("turn round", TurnRound, "Turn round! We must go back.", "We must go back. What do we do?"),
        new("drive", Doing("fox", Pose.Drive), "Fox is driving his red car.", "What do I do with my car?"),
    ];

    public override Phrase[] Phrases => ["Turn left.", "Go straight ahead."];

    public override Phrase[] Tale => ["Fox drives his toy car, and Pip has the map.", "The map is upside down.", "They find a pond, a party and a baker, and then they are at home again."];

    /// <summary>The toy car from the side. It looks to the right, or back to the left.</summary>
    static Node Car(float x, bool back, params IEnumerable<string> riders)
    {
        // Mirrors what has a front: riders, glass, lamp and the roll of the wheels. The body and
        // the places of the wheels are the same from both sides.
        var side = back ? -1 : 1;
        // The first rider sits in front and each next one 190 further back: "fox", "pip" gives 80
        // and -110, or -80 and 110 when the car looks left. A third would sit at -300, the very
        // end of the body, which is 600 wide.
        Node Rider(string who, int i)
        {
            // The feet are 45 above the ground, and the metal, which comes later in the list,
            // reaches from 50 to 200, so the riders seem to sit inside. Without an Actor on the
            // friend the next line would fail.
            var rider = Friend(who, side * (80 - i * 190), Pose.Stand, .74f, Kit.Ground + 45);
            (rider.Get<Actor>()!.FacesRight, rider.Get<Actor>()!.IsCarried) = (!back, true);
            return rider;
        }
        // The dark oval stands still; only the smaller picture on it turns.
        Node Wheel(float at) => Group("wheel", at, Kit.Ground + 62, 132, 132, new Shape { Oval = true, Color = Color.Ink, Touchable = false },
            Pic("🛞", 0, 0, 104, new Animator
            {
                Motions = [new()
            {
                // One full turn in each round of the loop. Smooth is off, because easing would
                // slow the wheel down at every repeat. The first key keeps the default 0, and the
                // last gives -360, clockwise, for a car that looks right and 360 for one that
                // looks left.
                Name = "roll",
                Length = 1,
                Loop = true,
                Tracks = [new() { Smooth = false, Moves = Moves.Turn, Keys = [new(), new() { Time = 1, Value = -360 * side }] }],
            }],
            }));
        // The list runs from back to front. The group is at y 0 and its parts are measured from
        // Kit.Ground. The overload with a floor relies on that: scaled, the ground line lies at
        // Kit.Ground * size, so a node at floor - Kit.Ground * size has its wheels on the floor.
        // Moving the parts here would lift or sink every car.
        return Group("toy car", x, 0, 0, 0,
        [
            .. riders.Select(Rider),
            Flat("glass", side * 175, Kit.Ground + 235, 22, 130, "#BFE6FF", 10),
            Group("metal", 0, Kit.Ground + 125, 600, 150, new Shape { Color = "#F2647A", Bottom = "#D63B4E", Radius = 62, Touchable = false }),
            Flat("stripe", 0, Kit.Ground + 125, 600, 22, "#FFD9DE", 4), Flat("lamp", side * 278, Kit.Ground + 155, 36, 48, Color.Yellow, 16),
            Wheel(-180), Wheel(180),
        ]);
    }

    /// <summary>The same car on any road, as large as one likes.</summary>
    static Node Car(float x, float floor, float size, bool back, params IEnumerable<string> riders) => AsOne(Car(0, back, riders)).At(x, floor - Kit.Ground * size).Sized(size);

    /// <summary>Pip's map with the way to the zoo.</summary>
    static Node Map(float x, float y, float size) => Group("map", x, y, size * 1.4f, size, new Shape
    {
        Color = "#FFF6DC",
        Bottom = "#F6E3B4",
        Radius = 20,
        Shadow = 10,
        Touchable = false,
    },
        new Node("way") { With = { new Form("M 30 72 H 70 V 30 H 108", "#E5675A") { Edge = 5, Open = true, Touchable = false } } }.Fill(),
        Pic("🏠", -size * .5f, -size * .2f, size * .28f),
        Pic("🐘", size * .5f, size * .2f, size * .3f),
        Text("ZOO", size * .15f, size * .5f, -size * .04f, size * .4f, weight: 800),
        Text(
            "HOME", size * .13f, -size * .45f, -size * .41f, size * .45f, weight: 800), Pic("🌳", -size * .35f, size * .25f, size * .25f));

    /// <summary>
    /// The band is 230 high around y. By default it reaches from -515 to -285, so cars with their
    /// floor at -430 stand on it, and it sticks out 30 beyond each side of a stage 1920 wide.
    /// </summary>
    static Node Street(float y = -400) => AsOne([Box(0, y, 1980, 230, 0, "#A3ACBF", "#7F899E"), .. SideBySide(9, 230).Select(x => Box(x, y + 10, 120, 16, 6, Color.White))]);

    /// <summary>An arrow on the road, from the car on.</summary>
    static Node Arrow(string way, float headX, float headY, float turn) => AsOne(Stroke(way, 54, "#FFE36B"), Cut("M -80 0 L 80 0 L 0 -120 Z", 14, "#FFE36B").At(headX, headY).Turned(turn));

    // Each way is a road of its own, and Fox takes it.
    static Node GoesLeft() => Ahead(Place.Hills, Mood.Day, "l", Pic("🌳", -130, 240, 560), Arrow("M 130 220 V 100 Q 130 80 100 80 H -260", -260, -80, 90), FromBehind(130, -350, .8f));

    /// <summary>
    /// GoesLeft in the mirror. Path data counts y downwards but positions count it upwards, so a
    /// line that ends at y 80 has its head at -80. The head points up when it isn't turned: -90
    /// swings it to the right and 90 to the left.
    /// </summary>
    static Node GoesRight() => Ahead(Place.Street, Mood.Day, "r", RedDoor(130, 160), Arrow("M -130 220 V 100 Q -130 80 -100 80 H 260", 260, -80, -90), FromBehind(-130, -350, .8f));

    /// <summary>
    /// The extra pieces come last and so lie over the trees, the arrow and the car.
    /// </summary>
    static Node GoesAhead(params IEnumerable<IPiece?> with) => Ahead(Place.Forest, Mood.Day, "a", [.. new[] { -1, 1 }.Select(side => Pic("🌲", side * 330, 200, 520)), Arrow("M 0 140 V -10", 0, 10, 0), FromBehind(0, -350, .8f), .. with]);

    /// <summary>
    /// No letter for a road, as none of the ways ahead is taken. The arrow goes up, bends and comes
    /// down to 250 in the path, so its head sits at -250 and is turned by 180 to point down, back
    /// where the car came from.
    /// </summary>
    static Node GoesRound() => Ahead(Place.River, Mood.Evening, "", Pic("🦆", 560, -30, 400),
        Arrow("M 40 230 V 160 Q 40 100 -80 100 Q -230 100 -230 180 V 250", -230, -250, 180), FromBehind(170, -350, .8f));

    /// <summary>
    /// Everything hangs on x and y. The wall reaches from y - 185 to y + 65, the roof starts at y +
    /// 56 and so overlaps it by 9, and the door stands at y - 184, at the foot of the wall. The
    /// door comes after the wall in the list, or it would be hidden.
    /// </summary>
    static Node RedDoor(float x, float y) => AsOne(Box(x, y - 60, 440, 250, 16, "#FFE3A8", "#F0C071"), Cut("M -280 0 L 0 -170 L 280 0 Z", 16, "#6C8FD6", "#4A69AE").At(x, y + 56),
        AsOne(new[] { -148, 148 }.Select(side => Box(x + side, y - 30, 84, 90, 10, "#CFEFFF", "#8CC4EC"))), Box(x, y - 80, 130, 208, 16, "#F2574B", "#C22A33"), Oval(x + 40, y - 90, 24, 24, "#FFE08A"));

    // The baker is nearer than Fox thinks.
    public Node V4() => TalkInPictures(View(Place.Market, Mood.Day, 1.5f, 0, 50, Friend("fox", -430, Pose.Eat, 1.4f, -430, "🥖").FacingRight().Feels(Feeling.Yummy),
        Friend("👨🏻‍🍳", 120, Pose.Laugh, 1.02f, -430), Friend("👮🏻", 620, Pose.Eat, 1.18f, -430, "🥖")),
        ("fox", "Hello! Where is the baker, please?", View(Place.Market, Mood.Day, 1.4f, 0, 50, Friend("fox", -480, Pose.Ask, 1.35f, -430).FacingRight().Feels(Feeling.Hungry),
            Friend("👨🏻‍🍳", 720, Pose.Hold, 1f, -430, "🥖"), Friend("👮🏻", 330, Pose.Stand, 1.18f, -430))),
        ("👮🏻", "Go straight ahead, and then turn left.", View(Place.Market, Mood.Day, 1.8f, 200, 50, Friend("👮🏻", 60, Pose.Point, 1.18f, -430), WaySign(StraightAhead, -600, Left))),
        ("fox", "Straight ahead, and left. And then?", View(Place.Street, Mood.Day, 1.4f, 0, 50, Street(), Friend("fox", -60, Pose.Run, 1.32f, -400).Feels(Feeling.Effort), Pic("💨", 480, -200, 330))),
        ("👮🏻", "Turn left again. And then left again!", View(Place.Market, Mood.Day, 1.6f, -200, 50, Friend("👮🏻", 130, Pose.Shout, 1.18f, -430),
            WaySign(Left, -560, Left), Friend("👨🏻‍🍳", 660, Pose.Laugh, 1f, -430))),
        ("fox", "But now I'm here again!",
            View(Place.Market, Mood.Evening, 1.4f, 100, 50, Friend("fox", 560, Pose.Knees, 1.35f, -430).Feels(Feeling.Tired), Friend("👮🏻", -60, Pose.Shrug, 1.18f, -430), Friend("👨🏻‍🍳", -480, Pose.Hush, 1f, -430))),
        ("👮🏻", "That's right! The baker is behind me.", View(Place.Market, Mood.Evening, 1.5f, 0, 50, Friend("👮🏻", -500, Pose.Laugh, 1.18f, -430),
            Friend("👨🏻‍🍳", 60, Pose.Hold, 1.02f, -430, "🥖").Feels(Feeling.Happy), Friend("fox", 620, Pose.Mouth, 1.25f, -430).Feels(Feeling.Surprised))),
        ("👨🏻‍🍳", "Hello, Fox! The bread is still hot.", View(Place.Market, Mood.Evening, 1.8f, 0, 50, Friend("👨🏻‍🍳", -330, Pose.Hold, 1.02f, -430, "🥖").Feels(Feeling.Happy),
            Friend("fox", 430, Pose.Beg, 1.35f, -430).Feels(Feeling.Hungry), Pic("💨", 40, 60, 260).Moves(90, 230, .2f, 2))))
        .Speaks("👮🏻", with: "dad").Speaks("👨🏻‍🍳", with: "grandpa");

    /// <summary>Whoever waits at a road holds the arrow that leads there. The right one takes the car along.</summary>
    static Node Signs(string right, Place place, Mood mood, Node[] arrives, params (string Way, string Who)[] waiting)
    {
        // Only the ways somebody waits at become roads. The first letter is taken, but straight
        // ahead becomes a, and turn round adds nothing because it has no road in front. Left,
        // straight ahead, right and turn round give "lar". An empty way would fail at w.Way[0].
        var roads = string.Concat(waiting.Select(w => w.Way[0] switch { 's' => "a", 't' => "", var side => $"{side}" }));
        // False sorts before true, so the friend with the right way comes last and the arrival
        // lies over the car and the other friends. If nobody waits with that way, arrives is used
        // nowhere, so right has to be among the ways given.
        return Ahead(place, mood, roads, [FromBehind(-60, -330, 1.05f), .. waiting.OrderBy(w => w.Way == right).Select(w =>
        {
            // Whoever waits straight ahead stands higher and smaller than those at the sides, as
            // if further down the road; turn round stands low at the front. A word that isn't
            // listed lands in the middle, like straight ahead.
            var (x, feet, size) = w.Way switch { "left" => (-690f, -70f, .95f), "right" => (690, -70, .95f), "turn round" => (480, -430, .72f), _ => (0, 60, .78f) };
            // Builds new nodes at each call, since a wrong friend is needed both as the picture
            // and in the list of its spot. The arrow is tied to feet and size, so it stays in the
            // friend's hands at any scale.
            Node Both() => AsOne(Friend(w.Who, x, Pose.Stand, size, feet),
                Pic(w.Way switch { "left" => Left, "right" => Right, "turn round" => TurnRound, _ => StraightAhead }, x, feet + 150 * size, 285 * size));
            // The spot grows with the friend. On the left, with size .95, it is 342 by 446.5 and
            // centred 218.5 above the feet, so it starts just below them.
            return Spot(w.Way, x, feet + 230 * size, 360 * size, 470 * size, Both(), w.Way == right ? arrives : [Both()]);
        })]);
    }

    public Node V8()
    {
        static Node Thing(string name, Sprite look, float x, float size = 430, params IEnumerable<IPiece?> found) => found.Any()
            ? Spot(name, x, -60, size, size, Pic(look, x, -60, size).Floating(), found) : Spot(name, look, x, -60, size);
        // The spot reaches from -420 to 140, so the friend's feet at -400 are just inside it.
        static Node Holds(string name, string who, float x, Sprite what) => Spot(name, x, -140, 460, 560, Friend(who, x, Pose.Hold, 1.15f, -400, what));
        // On pages with Signs the answer is also the first argument of Signs and one of the ways
        // in its list. Pages followed by Or must write out QuestionPage, because a bare new(...)
        // has no type on which to call it. At the traffic light red leaves and green appears at
        // the same 1.3, before the 1.5 given to the car's move. That move ends at -430 -
        // Kit.Ground, the height Car gives a car of size 1, so the car stays level.
        var quiz = AskOnPages(Place.Street, "pip",
            new("Turn left. Which arrow is it?", "left", Signs("left", Place.Circus, Mood.Day, Arrives(Place.Circus, Mood.Day, true, Friend("🦁", -480, Pose.Cheer, 1.3f, -430)), ("left", "🦁"), ("straight ahead", "🤡"), ("right", "🐵"), ("turn round", "mouse")), "Left! But this is the circus."),
            new("Go straight ahead. Which arrow is it?", "straight ahead", Signs("straight ahead", Place.Farm, Mood.Day, Arrives(Place.Farm, Mood.Day, false, Friend("🐔", -330, Pose.Sit, .6f, 90).Meant(), Friend("🐄", 560, Pose.Stand, 1.2f, -430)), ("left", "🐷"), ("straight ahead", "🐮"), ("right", "rabbit"), ("turn round", "🐱")), "Straight ahead! Moo, this is a farm."),
            new("The zoo is on the right. Turn …", "right", Signs("right", Place.Zoo, Mood.Day, Arrives(Place.Zoo, Mood.Day, false, Friend("🐘", 480, Pose.Water, 1.35f, -430), Pic("💦", -130, 330, 330)), ("left", "🐵"), ("straight ahead", "🐯"), ("right", "panda"), ("turn round", "🦁")), "Right! Splash! Hello, Elephant!"),
            new("We must go back! Which arrow is it?", "turn round", Signs("turn round", Place.Hills, Mood.Day, Arrives(Place.River, Mood.Day, true, Flat("water", 0, -470, 1960, 200, "#5CC4F0", 0), Friend("🐸", -560, Pose.Cheer, 1.1f, -400)), ("left", "🐸"), ("straight ahead", "duck"), ("right", "mouse"), ("turn round", "owl")), "Turn round! Splash! This is the river."),
            new QuestionPage("It has four wheels, and I love it.", "car", View(Place.Street, Mood.Day, 1.4f, 0, 50, Street(), Thing("scooter", "🛴", -700), Thing("bike", "🚲", 700),
                Spot("car", 0, -110, 760, 560, AsOne(Car(0, -360, 1.2f, false), Glow(410, -170, 300).Comes(.5f).Leaves(1).Comes(1.4f)), Landscape(Place.Street, 1.4f, 0, 50), Street(), Car(100, -430, 1.3f, false),
                    Friend("fox", -430, Pose.Hug, 1.3f, -430).FacingRight().Feels(Feeling.Happy), Pic("❤️", -60, 330, 230))), "Fox loves his little car.").Or("🏍️"),
            new("<by=pip>No, Fox, not left! Turn right!", "right", Signs("right", Place.Street, Mood.Evening, Arrives(Place.Party, Mood.Day, false, Pic("🎂", 530, -150, 560), Friend("panda", 100, Pose.Cheer, 1.1f, -430)), ("left", "bear"), ("straight ahead", "mouse"), ("right", "panda"), ("turn round", "rabbit")), "Right! Hello, Panda! Hello, cake!"),
            new QuestionPage("It shows us the way, but it's upside down!", "map", View(Place.Park, Mood.Day, 1.5f, 0, 50, Holds("book", "bear", -640, "📖"), Holds("newspaper", "rabbit", 680, "📰"),
                Spot("map", 60, -140, 620, 560, PipReads(60, 1.25f, Feeling.Shy), PipReads(60, 1.45f, Feeling.Happy, map => map.Turns(0, .1f, .8f)))), "Oh! Now I can read it."),
            new QuestionPage("It's red. Wait until it's green!", "traffic light", View(Place.Street, Mood.Day, 1.4f, 0, 50, Street(), Thing("house", "🏡", -600), Thing("bus stop", "🚏", 640),
                Spot("traffic light", 0, 30, 400, 700, Pic("traffic light red", 0, 30, 620), Landscape(Place.Street, 1.4f, 0, 50), Street(),
                    Pic("traffic light red", -600, 60, 760).Leaves(1.3f), Pic("traffic light green", -600, 60, 760).Appears(1.3f),
                    Car(-60, -430, 1, false, "fox", "pip").Moves(260, -430 - Kit.Ground, 1.5f, 1.2f))), "It's green. Off we go!").Or("🚲"),
            new("<by=pip>No, Fox, not right! Turn left!", "left", Signs("left", Place.Snow, Mood.Snow, Arrives(Place.Snow, Mood.Snow, true, Pic("⛄", -500, -80, 640)), ("left", "🐧"), ("straight ahead", "bear"), ("right", "owl"), ("turn round", "mouse")), "Left! Brrr! It's cold here."),
            new QuestionPage("Mum is waiting for us at home. Where do we live?", "house", View(Place.Garden, Mood.Evening, 1.4f, 0, 50, Thing("school", "🏫", -620, 460), Thing("circus", "🎪", 640, 460),
                Spot("house", 0, 0, 620, 760, Pic("🏠", 0, 60, 720), Landscape(new(Place.Garden, Mood.Evening), 1.4f, 0, 50),
                    Pic("🏠", 460, 60, 820), Car(-480, -430, 1, false, "fox", "pip"), Friend("mum", 130, Pose.Laugh, 1.2f, -430))), "We're at home again!").Or("⛺"));
        // Kept in a variable because Car takes no feeling: the riders have to be changed after it
        // has built them.
        var asleep = Car(-480, -430, 1.05f, false, "fox", "pip");
        // The riders are nested in the car's group, so the whole tree below it is searched; here
        // that finds Fox and Pip.
        foreach (var rider in asleep.AllBelow<Actor>()) rider.Feeling = Feeling.Asleep;
        // The sleeping car appears only in this night view, so the change above touches no page of
        // the quiz.
        return WithCounter(quiz, View(Place.Garden, Mood.Night, 1.5f, 0, 50, Pic("🏠", 600, 100, 860), Friend("mum", 130, Pose.Beckon, 1.3f, -430), AsOne(asleep), Pic("💤", -700, 330, 200)))
            .Ends("mum", "You've been driving all day! Come in!");
    }
}
