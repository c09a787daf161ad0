/*
 * Builds the story of Fox's new car as a row of games: the weather, the car made of shapes, a hunt
 * for small animals, numbers under the sea, soup, pets and spelling. Each method lists its content
 * in a table, hands it to a game part as questions, places to tap and what follows, and puts an
 * opening story before it with Opens. Questions and pages are matched by their order or by name,
 * so a table can't be reordered without a look at what else counts on it. Car and Wheel are shared
 * by several of the scenes and read the table of shapes.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Fox's new car and where it takes them, and the soup after it.
public sealed partial class C2_L25
{
    static Node Weather()
    {
        // Four of the five questions differ in weather and friends but not in how they are framed,
        // so three of them, in the hills, share this view.
        static Node Hills(Mood mood, float nearer, params IEnumerable<Node> with) => View(new(Place.Hills, mood), nearer, 0, 60, with);
        // These friends are made ahead because each is needed twice: once in the scene, and once
        // as the one whom Instead takes away after the answer. It has to be the very same node; a
        // second Friend with the same values would leave the first one standing.
        Node fox = Friend("fox", -300, Pose.Shoulders, 1.5f, -440).Feels(Feeling.Happy),
            panda = Friend("panda", -300, Pose.Shoulders, 1.5f, -440).Feels(Feeling.Sad),
            mouse = Friend("mouse", -560, Pose.Hold, 1.5f, -430, "☂️").Feels(Feeling.Surprised),
            bear = Friend("bear", -330, Pose.Shoulders, 1.5f, -450).Feels(Feeling.Worried).Trembles(),
            pip = Friend("pip", -420, Pose.PointUp, 1.8f, -480).Wears(Clothes.Bathing).PutsOn("🕶️");
        // The truth value and the sentence after it must agree: false goes with "No, it's rainy."
        // What stands in LeadsTo belongs to the time after the answer, and the friend there has
        // the place and size of the one replaced, so that only pose, clothes and mood seem to
        // change.
        var asked = By(new C2_L25_V7(), () => TestYesNo(
                ("Is it sunny?", true, "Yes, it's sunny.", Hills(Mood.Day, 1.2f,
                    Pic("🌞", 230, 230, 470),
                    fox,
                    LeadsTo(new Instead { of = fox }, Friend("fox", -300, Pose.Cheer, 1.5f, -440).PutsOn("🕶️")))),
                ("Is it snowy?", false, "No, it's rainy.", Hills(Mood.Rain, 1.4f,
                    panda,
                    Pic("puddle", 260, -230, 620),
                    LeadsTo(new Instead { of = panda }, Friend("panda", -300, Pose.Hold, 1.5f, -440, "☂️").Feels(Feeling.Happy), Friend("🦆", 260, Pose.Cheer, 1.3f, -240)))),
                ("Is it windy?", true, "Yes, it's windy.", Hills(Mood.Day, 1.3f,
                    Pic("windy tree", 160, 20, 880),
                    mouse,
                    Pic("🍃", 330, 300, 300).Moves(560, 380, .1f, 2),
                    // The umbrella takes her along.
                    LeadsTo(new Instead { of = mouse }, Friend("mouse", -560, Pose.Hold, 1.5f, -430, "☂️").Feels(Feeling.Laughs).Moves(-420, -200, .1f, 1.2f).Turns(-9, .1f, 1)))),
                ("It's snowy. Is it hot?", false, "No, it's cold.", View(new(Place.Snow, Mood.Snow), 1.3f, 0, 60,
                    bear,
                    Pic("⛄", 260, -60, 700),
                    LeadsTo(new Instead { of = bear }, Friend("bear", -330, Pose.Cheer, 1.5f, -450).Wears(Clothes.Scarf | Clothes.Coat | Clothes.Gloves).Feels(Feeling.Happy)))),
                // She wants to swim.
                ("Is it sunny?", false, "No, it's cloudy.", View(new(Place.Beach), 1.5f, 0, 60,
                [
                    Box(0, 240, 1980, 700, 0, "#9FAAC0", "#C3CBDA00"),
                    .. new[] { (-760f, 400f), (-250, 420), (280, 410), (800, 420), (120, 250), (560, 270) }.Select(at => Pic("scenery/cloud", at.Item1, at.Item2, 820).Lit("#A9B3C9")),
                    Pic("🛟", 200, -240, 400),
                    pip,
                    LeadsTo(new Instead { of = pip }, Friend("pip", -420, Pose.Shoulders, 1.8f, -480).Wears(Clothes.Bathing | Clothes.Scarf).Feels(Feeling.Worried).Trembles())]))));
        // By has put the part on the node, so it is fetched from there. Were it not there, this
        // line would fail at once.
        asked.Get<C2_L25_V7>()!.rightClip = null;
        return asked.Opens(("pip", "Let's go out! What's the weather like?", Page(Place.Garden,
                Pic("scenery/open cottage", 330, 20, 1100),
                Friend("pip", -360, Pose.Explain, 1.5f, -460))));
    }

    /// <summary>
    /// The order is that of the questions and of the building: Car(2) has the circle and the
    /// triangle, and the third question asks for the square. X and Y count from the middle of the
    /// car. The name also picks the painted picture, so "circle" needs a "toy circle". Size sets
    /// how large the missing place is and how far the flying shape grows, while the circle on the
    /// car is drawn by Wheel at a size of its own.
    /// </summary>
    static readonly (string Name, string Line, float X, float Y, float Size, Color Color)[] shapes =
    [
        ("circle", "A wheel is round. Tap the circle.", -330, -210, 290, "#4A5578"),
        ("triangle", "The roof is a triangle. Find it.", 60, 415, 400, "#57C568"),
        ("square", "The window is a square. Find it.", -290, 130, 220, "#8FD3FF"),
        ("rectangle", "The door is a rectangle. Where is it?", 60, -110, 290, "#FFC93C"),
        ("heart", "I like you! Tap the heart.", -470, -70, 170, "#F2647A"),
    ];

    /// <summary>The car that Fox builds of shapes, around its middle, with so many of its pieces.</summary>
    static Node Car(int pieces, Node? driver = null, bool lostWheel = false) => AsOne(
    [
        Box(-110, 150, 26, 400, 12, "#B98552"), Box(230, 150, 26, 400, 12, "#B98552"),
        // One sees no feet in a car.
        driver is null ? null : Group("seat", 0, 150, 700, 480, new Mask(), AsOne(driver).At(0, -150)),
        Toy("car", 0, -80, 1130),
        Wheel(330, -210),
        .. shapes.Take(pieces).Where(s => s.Name != "circle" || !lostWheel).Select(s => s.Name == "circle" ? Wheel(s.X, s.Y) : Toy(s.Name, s.X, s.Y, s.Size)),
    ]);

    /// <summary>
    /// The hub is a little off the middle, and both are joined so that a lost wheel can roll away
    /// in one piece.
    /// </summary>
    static Node Wheel(float x, float y) => AsOne(Toy("circle", x, y, 300), Oval(x - 6, y + 4, 100, 100, "#FFF4D6", "#F2C25C"));

    // Card k answers question k. Each shape flies from the grass to where it is missing, and in its place somebody comes to look at the car.
    static Node Shapes()
    {
        // Where the car stands and how large it is. A point of the car is found in the scene by
        // scaling and then moving it: the triangle at 60, 415 is missing at -400 + 60 * .84 =
        // -349.6 and -50 + 415 * .84 = 298.6. The car, the pale shapes and the flight use these
        // same three numbers, so that a shape lands on its gap.
        const float x = -400, y = -50, size = .84f;
        var part = new TestOneTapPart();
        // Lays out six shapes, the star among them as a wrong one, in two rows of three. Taking i
        // * 5 % 6 mixes them without putting two in one place: 0 to 5 become 0, 5, 4, 3, 2, 1. The
        // triangle, with i = 1, gets place 5, which is 270 + 2 * 275 - 30 = 790 across and -275
        // up. With another number of shapes, both the 6 and the rows would have to change.
        var lie = shapes.Append(("star", "", 0, 0, 0, "#FFD23F")).Select((s, i) => (Shape: s, At: i * 5 % 6)).Select(s => (s.Shape, X: 270 + s.At % 3 * 275 - s.At / 3 * 30, Y: s.At < 3 ? 20 : -275)).ToArray();
        // One neighbour for each shape of the car. The star is last in lie and gets an empty node
        // instead, so there must be as many here as there are shapes.
        string[] neighbours = ["🐔", "🐑", "🐖", "🐥", "🐈"];
        // Page i shows the car with i pieces, and pale shapes where the rest are missing. The
        // right toy is drawn at 280 and must end at the size it has on the car, so the circle
        // grows by 290 * .84 / 280 = .87. The bounce sounds at .6, when the flight of .1 + .5 is
        // over.
        return part.LooksFor(Place.Farm,
                [
                    Landscape(new(Place.Farm, Mood.Evening), 1.5f, 200, 265),
                    Near("barn", 560, 290, 680),
                    Own(part, [.. lie[..5].Select((next, i) => AsOne(
                        Car(i, Friend("fox", 60, Pose.Cheer, .95f, -235)).Sized(size).At(x, y),
                        AsOne(shapes[i..].Select(s => ShapeOf(s.Name, s.X, s.Y, s.Size, "#FFFFFF90"))).Sized(size).At(x, y),
                        LeadsTo(Toy(next.Shape.Name, next.X, next.Y, 280)
                            .Moves(x + next.Shape.X * size, y + next.Shape.Y * size, .1f, .5f).Grows(next.Shape.Size * size / 280, .1f, .5f).Sounds("fx:bounce", .6f))))]),
                ],
                [.. lie.Select((s, i) => Spot(s.Shape.Name, s.X, s.Y, 270, 260, Toy(s.Shape.Name, s.X, s.Y, 280), i < 5 ? Friend(neighbours[i], s.X, Pose.Cheer, .62f, s.Y - 130).Comes(.4f) : AsOne()))],
                [.. shapes.Select(s => (s.Line, s.Name))])
            .AskedBy("fox", "fox", "fox", "fox", "fox happy")
            .Opens(("fox proud", "I'm building a new car! I need some shapes.", View(new(Place.Farm, Mood.Evening), 1.3f, 200, 90,
                Near("barn", 605, 130, 1500),
                Toy("car", 420, -300, 1000),
                Friend("fox", -430, Pose.Hold, 1.5f, -450, "🔨"))));
    }

    // Their car has lost a wheel, and who lives in the grass says hello.
    static Node Catching()
    {
        // The field _mouse holds a picture of a net here. The node is kept in the part and also
        // added to the scene at the end of this method.
        var part = new C2_L25_V9 { _mouse = Later(Pic("bug-net #8A5A3C", 0, 0, 330)) };
        (string Name, Node Waits, Node Caught, float X, float Y, float Size)[] animals =
        [
            ("butterfly", Friend("🦋", -190, Pose.Stand, .8f, 60), Friend("🦋", -190, Pose.Cheer, .8f, 60).Moves(-700, 170, .1f, .7f).Grows(.5f, .1f, .7f), -190, 180, 340),
            ("caterpillar", Friend("🐛", 730, Pose.Stand, .85f, -355), Friend("🐛", 730, Pose.Cheer, .85f, -355).Moves(-560, -400, .1f, .7f).Grows(.6f, .1f, .7f), 730, -240, 340),
            ("bee", Friend("🐝", 260, Pose.Stand, .8f, 50), Friend("🐝", 260, Pose.Cheer, .8f, 50).Moves(-480, 150, .1f, .7f).Grows(.6f, .1f, .7f), 260, 170, 330),
            ("spider", Friend("🕷️", 700, Pose.Stand, .78f, 50), Friend("🕷️", 700, Pose.Cheer, .78f, 50).Moves(-430, -160, .1f, .7f).Grows(.5f, .1f, .7f), 700, 160, 330),
            ("snail", Friend("🐌", 270, Pose.Stand, .85f, -355), Friend("🐌", 270, Pose.Cheer, .85f, -355).Moves(-380, -410, .1f, .7f).Grows(.55f, .1f, .7f), 270, -230, 340),
            ("bird", Friend("🐦", -200, Pose.Stand, .85f, -355), AsOne(), -200, -220, 310),
        ];
        // Questions are made from the first five animals, so the bird must stay last: it can be
        // tapped, but nobody asks for it and nothing happens to it. The cord at 700 ends where the
        // spider hangs. The place to tap is lower than it is wide, 289 for a width of 340.
        var group = part.LooksFor(Place.Garden,
                [Landscape(new(Place.Garden), 1.3f, 0, 90), Cord("#FFFFFF", 5, new(700, 600), new(700, 170)), Friend("pip", -720, Pose.Beckon, 1.3f, -420)],
                [.. animals.Select(a => Spot(a.Name, a.X, a.Y, a.Size, a.Size * .85f, a.Waits, a.Caught))],
                [.. animals[..5].Select(a => ($"Catch the {a.Name}!", a.Name))])
            .Opens(
                ("fox surprised", "Oh no, my wheel! Stop!", Page(Place.Garden,
                    Car(shapes.Length, Friend("fox", 60, Pose.Head, .95f, -235).Feels(Feeling.Surprised), lostWheel: true).Sized(.9f).At(200, -60).Turned(5),
                    Wheel(0, 0).At(-300, -260).Moves(-760, -260, .2f, 1.6f))),
                ("pip happy", "Look, little friends! Here is a net.", Page(Place.Garden,
                    Friend("pip", -260, Pose.Hold, 1.5f, -470, "bug-net #8A5A3C"),
                    Friend("🐌", 470, Pose.Wave, 1.5f, -380))));
        // The net is added after the animals, so that it is in front of them.
        group.Add(part._mouse);
        return group;
    }

    // There is a race under the sea, and each kind of swimmer does something else.
    static Node Numbers()
    {
        // The number is to the right of the middle, and the place to tap is moved to the right as
        // well, by 90.
        static Node Swimmer(Node who, float x, float y, int number) => AsOne(who, Text($"{number}", 150, x + 75, y + 10, 300, 190, Color.White, weight: 800));
        // Fish look out of the windows of a submarine.
        static Node Cabin(Node who, float x, float y, int number) => AsOne(Oval(x, y, 290, 290, "#9BE2FF", "#4BA8E0").Edged(22, "#FFF4D6"), who, Text($"{number}", 150, x, y - 235, 300, 170, "#5A3A10", weight: 800));
        // Whoever has legs sits on a stone of its own.
        static Node Sitter(Node who, float x, float y, int number) => AsOne(Pic("🪨", x, y - 255, 330), who, Text($"{number}", 130, x - 5, y - 270, 300, 190, Color.White, weight: 800));
        // Takes y before size, while Friend wants size before y, so the two are easily mixed up.
        // The diving mask goes over his face in whatever pose he has.
        var diver = (Pose pose, float x, float y, float size) => Friend("fox", x, pose, size, y).Behind(Pic("🤿", 0, 0, 0), 0, .8f);
        (int Right, string Line, int[] Others, Func<float, float, Node> Swims, Func<float, float, Node> Does)[] asked =
        [
            (12, "Where is fish number twelve?", [20, 11, 2], (x, y) => Pic("🐠", x, y, 260), (x, y) => Pic("🐠", x, y, 420).Wobbles(14, .1f)),
            (20, "Find turtle number twenty.", [12, 10, 18], (x, y) => Pic("🐢", x, y + 105, 540), (x, y) => Pic("🐢", x, y + 105, 540).Wobbles(9, .1f)),
            (15, "Where is octopus number fifteen?", [5, 13, 14], (x, y) => Friend("🐙", x, Pose.Stand, .9f, y - 195).Floating(), (x, y) => Friend("🐙", x, Pose.Cheer, .9f, y - 195).Floating()),
            (11, "Find crab number eleven.", [12, 17, 1], (x, y) => Friend("🦀", x, Pose.Stand, .9f, y - 165).Floating(), (x, y) => Friend("🦀", x, Pose.Cheer, .9f, y - 165).Floating()),
            (18, "Where is whale number eighteen?", [16, 8, 13], (x, y) => Pic("🐳", x, y, 540), (x, y) => Pic("🐳", x, y, 540).Wobbles(9, .1f)),
        ];
        // The index of the question picks more than its text: the pose in which Fox is glad, how
        // near the view is and how the animals are laid out. A sixth question would need a sixth
        // pose, or the lookup runs past the end.
        return new TestOneTapPart2().LooksOn([.. asked.Select((ask, question) =>
            {
                // Fox is at -260 for even questions and at -110 for odd ones. When he is glad he
                // is 60 lower, and that is a second node which takes the place of this one.
                var fox = diver(Pose.Swim, -690, question % 2 * 150 - 260, .95f);
                // He is glad in a way of his own each time.
                var glad = diver(new[] { Pose.Cheer, Pose.Dance, Pose.Clap, Pose.Jump, Pose.Laugh }[question], -700, question % 2 * 150 - 320, .95f).Floating();
                // The view comes nearer by .12 with each question, from 1.15 to 1.63, and slides
                // from -120 to 120, so that five pages of the same sea don't look alike. The
                // submarine is there for the first question alone; for the others the entry is
                // null.
                return (ask.Line, $"{ask.Right}", View(new(Place.UnderSea), 1.15f + question * .12f, question * 60 - 120, 60,
                [
                    question == 0 ? AsOne(Box(225, 20, 1400, 700, 330, "#FFD65C", "#F0A02E"), Box(225, 410, 300, 130, 40, "#FFD65C", "#F0A02E")) : null,
                    fox,
                    .. Among(ask.Right, question + 1, ask.Others).Select((number, i) =>
                    {
                        // The first question counts as both. Cabin is asked first for the layout
                        // and the drawing, so sits matters there only for the place to tap, which
                        // is tall and narrow to take in the number under the window.
                        var (cabin, sits) = (question == 0, question is 0 or 2 or 3);
                        // Four animals in three layouts. Windows are in one row, 320 apart. Those
                        // on stones are 335 apart, every second one 40 higher. Swimmers make two
                        // rows of two: i = 0 to 3 gives -130, 470, -100 and 500 across, the lower
                        // row shifted by 30 through the whole-number division i / 2.
                        var (x, y) = cabin ? (-255 + i * 320, 90) : sits ? (-270 + i * 335, 90 + i % 2 * 40) : (-130 + i % 2 * 600 + i / 2 * 30, i < 2 ? 195 : -165);
                        // Used for an animal both before and after it is found, so that its
                        // number, window or stone stays where it was.
                        Node With(Node who) => cabin ? Cabin(who, x, y, number) : sits ? Sitter(who, x, y, number) : Swimmer(who, x, y, number);
                        // The name is the number as text, written the same way as the answer
                        // above, and this is how the two are matched. The right number must not be
                        // among the others as well, or two places would count as right. Only the
                        // right one carries what happens: the animal moves, Fox is replaced by his
                        // glad self and bubbles rise.
                        return Spot($"{number}", sits ? x : x + 90, sits ? y - 120 : y, sits ? 325 : 540, sits ? 560 : 330, With(ask.Swims(x, y)),
                            number == ask.Right ? [With(ask.Does(x, y)), new Instead { of = fox }, glad, Pic("🫧", x + 60, y + 140, 200).Moves(x + 60, 800, .2f, 1.6f)] : []);
                    }),
                ]));
            })])
            .Opens(
                ("bear scared", "Fox! Not into the water!", Page(Place.Beach,
                    Car(shapes.Length, Friend("fox", 60, Pose.Cheer, .95f, -235)).Sized(.8f).At(-160, -30).Moves(-380, -80, .1f, 1.6f),
                    Friend("bear", 640, Pose.Eyes, 1.3f, -400))),
                ("fox happy", "Eleven, twelve, thirteen … So many fish!", Page(Place.UnderSea,
                    Car(shapes.Length, diver(Pose.Cheer, 60, -150, .95f)).Sized(.8f).At(-60, -60),
                    Pic("🐠", -720, 160, 360),
                    Pic("🐡", 700, 130, 360))));
    }

    // Another guest comes for each thing in the soup.
    static Node Soup()
    {
        // The middle of the pot across, shared by its back, its front, the vegetables in it and
        // the place where they are dropped.
        const float pot = -380;
        // One place for each vegetable, two above and three below. The bowls use the same five
        // places through (i * 2 + 1) % 5, which gives 1, 3, 0, 2, 4, so no two bowls share one.
        Vector2[] lie = [new(360, -35), new(680, -35), new(240, -285), new(520, -285), new(800, -285)];
        // The guests below are made into six pictures for five vegetables, one more than there are
        // things to bring. Picture k has the guests from the first up to k, the newest cheering
        // and the others standing, and in the sixth everybody finds it yummy.
        var part = new C2_L25_V11 { isRelated = true };
        (string Name, Sprite Picture)[] food = [("potato", "🥔"), ("onion", "🧅"), ("corn", "🌽"), ("carrot", "🥕"), ("herb", "🌿")];
        (string Who, float X, float Size)[] guests = [("pip", 780, 1.1f), ("mouse", 560, 1.3f), ("rabbit", 330, .95f), ("panda", 110, 1.05f), ("zarir", -680, 1.15f), ("bear", -290, 1.2f)];
        // Who has come stays behind the table, and a bowl stands where a vegetable has lain.
        part._relatedParent = Group("guests", 0, 0, 0, 0, guests.Select((_, last) => Later(AsOne(guests[..(last + 1)].Select((guest, i) =>
            Friend(guest.Who, guest.X, i == last ? Pose.Cheer : Pose.Stand, guest.Size, -135).Feels(last == 5 ? Feeling.Yummy : Feeling.Hungry))))));
        // One picture for each vegetable, in the order of the food table, kept hidden for now.
        // Each leans by an eighth of its distance from the middle of the pot, so the outer ones
        // tip outwards. Zip ends with the shorter list, so a sixth vegetable would go missing here
        // unless the 5 is changed too.
        part.m_Result = Group("in the pot", 0, 0, 0, 0, food.Zip(SideBySide(5, 130), (f, x) => Later(Pic(f.Picture, pot + x, 60, 270).Turned(x / 8).Bobs(0, 90, .1f))));
        // The order is from back to front. The guests come before the table, whose top is at 20,
        // so it hides their feet at -135. The vegetables come between the pot and its front, which
        // is what makes them look as if they were inside.
        return part.Brings(Place.Kitchen,
                [
                    Landscape(new(Place.Kitchen), 1.35f, 0, 110),
                    part._relatedParent,
                    Box(0, -270, 1980, 580, 0, "#E9B784", "#C98E5C"), Box(0, 8, 1980, 24, 0, "#FFD9A8"),
                    Pic("scenery/open pot", pot, -110, 950),
                    part.m_Result,
                    Pic("scenery/open pot front", pot, -110, 950),
                ],
                240, lie,
                [.. food.Select((f, i) => ToThe("in the pot", f, (pot, 0, 950, 760)) with { Happens = [Pic("🥣", lie[(i * 2 + 1) % 5].X, lie[(i * 2 + 1) % 5].Y, 240).Comes(.3f)] })])
            .Opens(("fox tired", "I'm wet, and I'm hungry. Let's make soup!", Page(Place.Kitchen,
                Friend("fox", -200, Pose.Stand, 1.3f, -460).OnFace(Pic("🐠", 0, 0, 0), -.42f, .5f),
                Pic("💧", -520, -60, 130),
                Pic("💧", 130, 60, 130),
                Pic("puddle", -200, -440, 620),
                Pic("scenery/open pot", 500, -200, 620))));
    }

    // Everybody does what they do best.
    static Node Pets()
    {
        (string Name, string Question, float X, float Y, Node Waits, Node Does)[] pets =
        [
            ("rabbit", "Who hops, hop, hop, hop?", -320, -230, Friend("🐇", -320, Pose.Stand, 1.1f, -380), Friend("🐇", -320, Pose.Jump, 1.1f, -380).Bobs(0, 80, .1f).Bobs(0, 80, .8f).Does(Pose.Stand, 2.1f)),
            ("fish", "Who swims all day?", 160, 235, Pic("goldfish-bowl", 160, 235, 350), Pic("goldfish-bowl", 160, 235, 350).Wobbles(9, .1f)),
            ("snail", "Who is slow and has a house?", 640, 230, Friend("🐌", 640, Pose.Stand, .8f, 95), Friend("🐌", 640, Pose.Cheer, .8f, 95).Moves(580, 95, .1f, 1.6f)),
            ("bird", "Who has two wings and sings?", -320, 220, Friend("🐦", -320, Pose.Stand, .85f, 95), AsOne(Friend("🐦", -320, Pose.Cheer, .85f, 95), Pic("🎵", -130, 330, 150).Comes(.2f))),
            ("dog", "Who runs and says woof?", 160, -220, Friend("🐕", 160, Pose.Stand, 1.2f, -390), Friend("🐕", 160, Pose.Run, 1.2f, -390).Moves(80, -390, .1f, .5f).Moves(210, -390, .7f, .5f).Does(Pose.Sit, 2.1f)),
            ("cat", "", 700, -220, Friend("🐈", 700, Pose.Sleep, 1.25f, -390), AsOne()),
        ];
        // The cat comes last in the table and has an empty question, since only the first five are
        // asked about. She can be tapped, but nothing follows. The shelf is 54 thick around 68, so
        // its top is at 95, which is where the snail and the bird stand. The pets are at least 450
        // apart up or down and 480 across, so their places of 380 by 330 don't overlap.
        return new C2_L25_V12().LooksFor(Place.LivingRoom,
                [Landscape(new(Place.LivingRoom), 1.4f, 0, 120), Plank(180, 68, 1360, 54), Friend("👩🏻‍⚕️", -810, Pose.Explain, 1.2f, -420)],
                [.. pets.Select(p => Spot(p.Name, p.X, p.Y, 380, 330, p.Waits, p.Does))],
                [.. pets[..5].Select(p => (p.Question, p.Name))])
            .Opens(("mum happy", "The vet is here! She knows all our pets.", Page(Place.LivingRoom,
                Friend("👩🏻‍⚕️", -230, Pose.Hold, 1.5f, -470, "🩺"),
                Friend("🐕", 400, Pose.Wave, 1.6f, -380))));
    }

    // Somebody comes with the first letter.
    static Node Spelled(Place place, Node thing, Node guest, Node alive)
    {
        // Below them is room for the word.
        foreach (var piece in new[] { thing, guest, alive }) piece.Position += new Vector2(0, 75);
        // The thing stays, while alive takes the place of the guest. A guest who should still be
        // there afterwards must therefore be drawn again in alive, as Fox is for the hat. The
        // three must be different nodes, because each was just moved up by 75, and one passed
        // twice would rise by 150.
        return View(new(place), 1.25f, -120, 130, thing, Later("guest", guest), LeadsTo(new Instead { of = guest }, alive));
    }

    /// <summary>
    /// Everything here goes by the index of the word: the letters offered, the answers, the pages
    /// and the questions. A new word needs an entry in both offered and words, at the same
    /// position.
    /// </summary>
    static Node Spelling()
    {
        // Five letters for each word, and the three of the word must be among them: "hbdep" has b,
        // e and d.
        var part = new C2_L25_V13 { offered = ["hbdep", "tuahn", "nastu", "eytpb", "ksyeh"], isRelated = true, tapDelay = 1.8f, correctDelay = 1.8f };
        // The place of a letter in this string is its number in the answers and on the cards, so
        // it must hold all the letters that are offered, and each of them once.
        const string letters = "abdehknpstuy";
        // What is spelled comes alive in its place.
        (string Word, Node Page)[] words =
        [
            ("bed", Spelled(Place.Bedroom, Pic("🛏️", -420, 90, 1000), Friend("bear", 60, Pose.WakeUp, 1.05f, -330).Feels(Feeling.Tired), Friend("bear", -330, Pose.Jump, .95f, 130).Bobs(0, 70, .2f).Bobs(0, 70, .9f))),
            ("hat", Spelled(Place.Theatre, AsOne(Friend("pip", -420, Pose.Stand, .85f, -190), Pic("🎩", -420, 262, 300).Floating()),
                Friend("fox", 60, Pose.Eyes, 1.05f, -330), AsOne(Friend("🐇", -420, Pose.Cheer, .42f, 330).Floating().Comes(.1f), Friend("fox", 60, Pose.Laugh, 1.05f, -330)))),
            ("sun", Spelled(Place.Beach, Pic("☀️", -420, 150, 640), Friend("panda", 60, Pose.PointUp, 1.05f, -330), AsOne(Pic("🕶️", -420, 185, 430).Comes(.1f), Friend("panda", 60, Pose.Laugh, 1.05f, -330)))),
            ("pet", Spelled(Place.Garden, Friend("🐕", -480, Pose.Sit, 1.8f, -170), Friend("fox", 60, Pose.Hold, 1.05f, -330, "🦴"),
                AsOne(Friend("fox", 60, Pose.Cheer, 1.05f, -330), Pic("🦴", -480, -40, 330).Comes(.1f), Pic("❤️", -190, 310, 230).Comes(.4f)))),
            ("key", Spelled(Place.Street, AsOne(Pic("scenery/cottage door", -260, 140, 720), Pic("🔑", -690, 120, 500)),
                Friend("mouse", 80, Pose.Think, 1.05f, -330), AsOne(Friend("rabbit", -260, Pose.Cheer, .85f, -160).Comes(.1f), Friend("mouse", 80, Pose.Cheer, 1.05f, -330)))),
        ];
        // An answer is the numbers of its letters with commas between: b, e and d are 1, 3 and 2,
        // so bed becomes "1,3,2". A letter missing from the string above would give -1, which no
        // card has, and the word could never be spelled.
        part.m_Answer = [.. words.Select(w => string.Join(',', w.Word.Select(letter => letters.IndexOf(letter))))];
        // The cards are in the order of the letters, and each calls the part with its own index,
        // the same number that the answers use. They are made at 0, 0, as no place is given to
        // them here. The five colors start again after the fifth card.
        part.CardList = [.. letters.Select((letter, i) => Panel($"{letter}", 0, 0, 250, 235, Pastels[i % 5],
            Text($"{letter}", 190, 0, 12, 240, 220, Strong[i % 5].Darker(.2f), weight: 800), RightMark(250, 235), WrongSign(150)).Calls(part.OnCardClick, i))];
        // Three empty places, since each word has three letters. They are 232 wide and 270 apart,
        // at -680, -410 and -140, which leaves 38 between them.
        Node[] places = [.. Enumerable.Range(0, 3).Select(i => Group("place", -680 + i * 270, -276, 232, 172,
            new Shape { Color = Color.White.Fade(.8f), Radius = 50, Border = 10, BorderColor = Color.Orange }, Text("", 150, 0, 8, 220, 170, weight: 800)))];
        // The part gets the labels inside the places, not copies, so a letter written there shows
        // on the page. They are found by the name "text", and without a label this line would
        // fail.
        part.m_Result = [.. places.Select(p => p["text"].Get<Label>()!)];
        // The pages are given in the order of the questions, so that each word has its own
        // picture. The plank comes before the cards to be behind them.
        return Asked(part, [.. words.Select(w => $"Spell the word {Marked(w.Word)}.")],
            [
                Own(part, words.Select(w => w.Page)),
                Plank(670, -5, 556, 800),
                .. places,
                .. part.CardList,
            ])
            .Opens(("fox happy", "And now a game! Tap three letters.", Page(Place.Party,
            [
                Friend("fox", -360, Pose.Cheer, 1.5f, -470),
                .. "abc".Select((letter, i) => Panel($"{letter}", 130 + i * 270, 60 + i % 2 * 90, 240, 240, Pastels[i], Text($"{letter}", 190, 0, 10, 230, 230, Strong[i].Darker(.2f), weight: 800))),
            ])));
    }
}
