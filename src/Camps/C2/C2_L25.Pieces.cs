/*
 * Builds seven question games for one lesson as trees of nodes: weather, shapes, catching,
 * swimmers with numbers, soup, pets and spelling. Each builder makes a part that runs the
 * questions, gives it pictures and answers, and sets introductory pages before it with Opens.
 * Lists that belong together are matched by position or by name, so the order of a table is also
 * the order of its questions, and a spot's name must equal the answer that asks for it. The table
 * of shapes and the car drawn from it serve three of the games. While a game runs, its part finds
 * nodes again by index or by names such as "guest", "letters" and "word", so these are part of the
 * contract.
 */
namespace Kestova.Camps;

// Fox's new car and where it takes them, and the soup after it.
public sealed partial class C2_L25
{
    /// <summary>
    /// Each question holds its text, whether yes is right, the full sentence about the weather, and
    /// a view whose LeadsTo shows the happy end. For "Is it snowy?" the answer is false and the
    /// sentence is "No, it's rainy."
    /// </summary>
    static Node Weather()
    {
        // These friends are locals because each is used twice: once as a child of its view and
        // once as the node that Instead takes away. Both must be the same instance, otherwise the
        // sad panda would stay beside the happy one.
        Node fox = Friend("fox", -300, Pose.Shoulders, 1.5f, -440).Feels(Feeling.Happy),
            panda = Friend("panda", -300, Pose.Shoulders, 1.5f, -440).Feels(Feeling.Sad),
            mouse = Friend("mouse", -560, Pose.Hold, 1.5f, -430, "☂️").Feels(Feeling.Surprised),
            bear = Friend("bear", -330, Pose.Shoulders, 1.5f, -450).Feels(Feeling.Worried).Trembles(),
            pip = Friend("pip", -420, Pose.PointUp, 1.8f, -480).PutsOn("🕶️");
        // The sentence in third place is needed for right answers as well as wrong ones, because
        // C2_L25_V7.ClickedRight narrates it from the question's wrong description and wrong
        // audio. So it has to suit both cases and must not scold.
        var asked = By(new C2_L25_V7(), () => TestYesNo(
                ("Is it sunny?", true, "Yes, it's sunny.", View(Place.Hills, 1.2f, 0, 60,
                    Pic("🌞", 230, 230, 470),
                    fox,
                    LeadsTo(new Instead { of = fox }, Friend("fox", -300, Pose.Cheer, 1.5f, -440).PutsOn("🕶️")))),
                ("Is it snowy?", false, "No, it's rainy.", View(Place.Hills, Mood.Rain, 1.4f,
                    panda,
                    Pic("puddle", 260, -230, 620),
                    LeadsTo(new Instead { of = panda }, Friend("panda", -300, Pose.Hold, 1.5f, -440, "☂️").Feels(Feeling.Happy), Friend("🦆", 260, Pose.Cheer, 1.3f, -240)))),
                ("Is it windy?", true, "Yes, it's windy.", View(Place.Hills, 1.3f, 0, 60,
                    Pic("windy tree", 160, 20, 880),
                    mouse,
                    Pic("🍃", 330, 300, 300).Moves(560, 380, .1f, 2),
                    // The umbrella takes her along.
                    LeadsTo(new Instead { of = mouse }, Friend("mouse", -560, Pose.Hold, 1.5f, -430, "☂️").Feels(Feeling.Laughs).Moves(-420, -200, .1f, 1.2f).Turns(-9, .1f, 1)))),
                ("It's snowy. Is it hot?", false, "No, it's cold.", View(Place.Snow, Mood.Snow, 1.3f, 0, 60,
                    bear,
                    Pic("⛄", 260, -60, 700),
                    LeadsTo(new Instead { of = bear }, Friend("bear", -330, Pose.Cheer, 1.5f, -450).Wears(Clothes.Scarf | Clothes.Coat | Clothes.Gloves).Feels(Feeling.Happy)))),
                // She wants to swim.
                ("Is it sunny?", false, "No, it's cloudy.", View(Place.Beach, 1.5f, 0, 60,
                [
                    Box(0, 240, 1980, 700, 0, "#9FAAC0", "#C3CBDA00"),
                    .. new[] { (-760f, 400f), (-250, 420), (280, 410), (800, 420), (120, 250), (560, 270) }.Select(at => Pic("scenery/cloud", at.Item1, at.Item2, 820).Lit("#A9B3C9")),
                    Pic("🛟", 200, -240, 400),
                    pip,
                    LeadsTo(new Instead { of = pip }, Friend("pip", -420, Pose.Shoulders, 1.8f, -480).Wears(Clothes.Scarf).Feels(Feeling.Worried).Trembles())]))));
        // C2_L25_V7 already speaks the question's sentence after a right answer, so the part gets
        // no right clip besides it. The part also sets correctDelay to the length of that audio
        // plus .8: a clip of 2 seconds gives 2.8.
        asked.Get<C2_L25_V7>()!.rightClip = null;
        return asked.Opens(("pip", "Let's go out! What's the weather like?", Page(Place.Garden,
                Pic("scenery/open cottage", 330, 20, 1100),
                Friend("pip", -360, Pose.Explain, 1.5f, -460))));
    }

    /// <summary>
    /// The order counts twice: it is the order of the questions in Shapes, and Car(n) shows the
    /// first n rows. X and Y are measured from the middle of the car, with Y growing upwards: the
    /// roof is at 415 and the wheel at -210. The circle stands for the left wheel; the right one at
    /// 330 is part of every car.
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
    /// Car calls this with places inside the car. Catching calls it at 0, 0 and then uses At, so
    /// the lost wheel can roll over the page on its own.
    /// </summary>
    static Node Wheel(float x, float y) => AsOne(Toy("circle", x, y, 300), Oval(x - 6, y + 4, 100, 100, "#FFF4D6", "#F2C25C"));

    // Card k answers question k. Each shape flies from the grass to its place, and in its place somebody comes to look at the car.
    static Node Shapes()
    {
        // Place and scale of the car on the page. The flight of each shape is worked out from the
        // same three numbers, so the car and the landing places move together when one of them is
        // changed.
        const float x = -400, y = -50, size = .84f;
        // One part serves both LooksFor and Own below, so the pictures of the growing car belong
        // to the part that asks the questions.
        var part = new TestOneTapPart();
        // Lays five shapes and a star in two rows of three, in mixed order. Since 5 and 6 share no
        // factor, i * 5 % 6 gives 0, 5, 4, 3, 2, 1, and no place is used twice. The triangle has i
        // = 1 and At = 5, so X = 270 + 2 * 275 - 30 = 790 and Y = -275. The star comes last and
        // has no question: it is there to be a wrong choice. With another number of shapes, both
        // the 6 and the rows need a new look.
        var lie = shapes.Append(("star", "", 0, 0, 0, "#FFD23F")).Select((s, i) => (Shape: s, At: i * 5 % 6)).Select(s => (s.Shape, X: 270 + s.At % 3 * 275 - s.At / 3 * 30, Y: s.At < 3 ? 20 : -275)).ToArray();
        // One visitor for each of the five shapes asked for. The star, at index 5, gets an empty
        // node instead, which keeps the lookup inside the array.
        string[] neighbours = ["🐔", "🐑", "🐖", "🐥", "🐈"];
        // In picture i the car has its first i pieces, and the next shape starts where its spot
        // lies, at size 280. Its goal is the place in the car, scaled and shifted: for the circle
        // x = -400 - 330 * .84 = -677.2 and y = -50 - 210 * .84 = -226.4, and it grows by 290 *
        // .84 / 280 = .87. The 280 must stay equal to the size of the toy in the spot, or the
        // shape would jump and land in a wrong size.
        return part.LooksFor(Place.Farm,
                [
                    WithEachQuestion(hours.Select(hour => AsOne(Landscape(new(Place.Farm, hour), 1.5f, 200, 265), Near("barn", 560, 290, 680).Lit(hour == Mood.Night ? "#8C94DC" : Color.White)))),
                    Own(part, [.. lie[..5].Select((next, i) => AsOne(
                        Car(i, Friend("fox", 60, Pose.Cheer, .95f, -235)).Sized(size).At(x, y),
                        LeadsTo(Toy(next.Shape.Name, next.X, next.Y, 280)
                            .Moves(x + next.Shape.X * size, y + next.Shape.Y * size, .1f, .5f).Grows(next.Shape.Size * size / 280, .1f, .5f).Sounds("fx:bounce", .6f))))]),
                ],
                [.. lie.Select((s, i) => Spot(s.Shape.Name, s.X, s.Y, 270, 260, Toy(s.Shape.Name, s.X, s.Y, 280), i < 5 ? Friend(neighbours[i], s.X, Pose.Cheer, .62f, s.Y - 130).Comes(.4f) : AsOne()))],
                [.. shapes.Select(s => (s.Line, s.Name))])
            .AskedBy("fox", "fox", "fox", "fox", "fox happy")
            .Opens(("fox proud", "I'm building a new car! I need some shapes.", View(Place.Farm, 1.3f, 200, 90,
                Near("barn", 605, 130, 1500),
                Toy("car", 420, -300, 1000),
                Friend("fox", -430, Pose.Hold, 1.5f, -450, "🔨"))));
    }

    // Their car has lost a wheel, and who lives in the grass says hello.
    static Node Catching()
    {
        // The net is handed to the part in _mouse and starts out hidden by Later. C2_L25_V9
        // answers a wrong press with the "wrong" sign of the pressed spot and nothing more,
        // without the steps of its base class.
        var part = new C2_L25_V9 { _mouse = Later(Pic("bug-net #8A5A3C", 0, 0, 330)) };
        (string Name, Node Waits, Node Caught, float X, float Y, float Size)[] animals =
        [
            ("butterfly", Friend("🦋", -190, Pose.Stand, .8f, 60), Friend("🦋", -190, Pose.Cheer, .8f, 60).Moves(-700, 170, .1f, .7f).Grows(.5f, .1f, .7f), -190, 180, 340),
            ("caterpillar", Friend("🐛", 730, Pose.Stand, .85f, -355), Friend("🐛", 730, Pose.Cheer, .85f, -355).Moves(-560, -400, .1f, .7f).Grows(.6f, .1f, .7f), 730, -240, 340),
            ("bee", Friend("🐝", 260, Pose.Stand, .8f, 50), Friend("🐝", 260, Pose.Cheer, .8f, 50).Moves(-480, 150, .1f, .7f).Grows(.6f, .1f, .7f), 260, 170, 330),
            ("spider", AsOne(Cord("#FFFFFF", 5, new(700, 600), new(700, 170)), Friend("🕷️", 700, Pose.Stand, .78f, 50)), Friend("🕷️", 700, Pose.Cheer, .78f, 50).Moves(-430, -160, .1f, .7f).Grows(.5f, .1f, .7f), 700, 160, 330),
            ("snail", Friend("🐌", 270, Pose.Stand, .85f, -355), Friend("🐌", 270, Pose.Cheer, .85f, -355).Moves(-380, -410, .1f, .7f).Grows(.55f, .1f, .7f), 270, -230, 340),
            ("bird", Friend("🐦", -200, Pose.Stand, .85f, -355), AsOne(), -200, -220, 310),
        ];
        // Spots are made for six animals but questions for the first five, so the bird must stay
        // last: it is a wrong choice, and its node for being caught is empty. The others begin
        // their flight to pip at the place where they waited, so the change from one node to the
        // other isn't seen as a jump. A spot is .85 as high as it is wide: 340 gives 289.
        var group = part.LooksFor(Place.Garden,
                [WithEachQuestion(hours.Select(hour => Landscape(new(Place.Garden, hour), 1.3f, 0, 90))), Friend("pip", -720, Pose.Beckon, 1.3f, -420)],
                [.. animals.Select(a => Spot(a.Name, a.X, a.Y, a.Size, a.Size * .85f, a.Waits, a.Caught))],
                [.. animals[..5].Select(a => ($"Catch the {a.Name}!", a.Name))])
            .Opens(
                ("fox surprised", "Oh no, my wheel! Stop!", Page(Place.Garden,
                    Car(shapes.Length, Friend("fox", 60, Pose.Head, .95f, -235).Feels(Feeling.Surprised), lostWheel: true).Sized(.9f).At(200, -60).Turned(5),
                    Wheel(0, 0).At(-300, -260).Moves(-760, -260, .2f, 1.6f))),
                ("pip happy", "Look, little friends! Here is a net.", Page(Place.Garden,
                    Friend("pip", -260, Pose.Hold, 1.5f, -470, "bug-net #8A5A3C"),
                    Friend("🐌", 470, Pose.Wave, 1.5f, -380))));
        // The same node that the part holds in _mouse is put into the tree here, after the rest of
        // the page has been made.
        group.Add(part._mouse);
        return group;
    }

    // There is a race under the sea. Everybody wears a number, and each kind of swimmer is met in other waters.
    static Node Numbers()
    {
        // The digits are .62 of the disc: the usual 170 gives a text of about 105. As the size
        // follows the disc, two digits keep the same share of it in any size.
        static Node Number(int number, float x, float y, float size = 170) => AsOne(Oval(x, y, size, size, "#FFFFFF", "#E3EEF8").Edged(10, "#FFB23D"), Text($"{number}", size * .62f, x, y + 4, size, size, "#2A3B5C", weight: 800));
        // Fish look out of the windows of a submarine.
        static Node Cabin(int number, Node fish) => AsOne(Oval(0, 0, 290, 290, "#9BE2FF", "#4BA8E0").Edged(22, "#FFF4D6"), fish, Number(number, 0, -225));
        // Built around 0, 0, like the other swimmers, so that Swims below can scale, turn and
        // place the whole group at once. The number comes last and hangs on the seat in front of
        // whoever sits there.
        static Node SitsOn(Sprite seat, int number, Node who) => AsOne(Pic(seat, 0, -215, 390), who, Number(number, 0, -235));
        // Each layout has four places, for the right number and three others. A question with more
        // numbers would run past the end of its layout.
        Vector2[] inARow = [new(-255, 90), new(65, 90), new(385, 90), new(705, 90)], onTheGround = [new(-270, 20), new(70, 110), new(410, 10), new(740, 120)], all = [new(-150, 220), new(540, 250), new(60, -160), new(650, -150)];
        // Fox with his diving mask, made in one place because he wears it beside each question and
        // again at the wheel in the opening.
        var diver = (Pose pose, float x, float y, float size) => Friend("fox", x, pose, size, y).Behind(Pic("🤿", 0, 0, 0), 0, .8f);
        (int Right, string Line, int[] Others, Place There, Vector2[] Swim, Func<int, bool, Node> Swimmer)[] asked =
        [
            (12, "Where is fish number twelve?", [20, 11, 2], Place.OpenSea, inARow, (n, glad) => Cabin(n, glad ? Pic("🐠", 0, 0, 420).Wobbles(14, .1f) : Pic("🐠", 0, 0, 260))),
            (20, "Find turtle number twenty.", [12, 10, 18], Place.Kelp, all, (n, glad) => AsOne(Pic("🐢", 0, 0, 660), Number(n, 85, -50))),
            (15, "Where is octopus number fifteen?", [5, 13, 14], Place.Wreck, onTheGround, (n, glad) => SitsOn("🪨", n, Friend("🐙", 0, glad ? Pose.Cheer : Pose.Stand, 1.1f, -130))),
            (11, "Find crab number eleven.", [12, 17, 1], Place.UnderSea, onTheGround, (n, glad) => SitsOn("chest", n, Friend("🦀", 0, glad ? Pose.Cheer : Pose.Stand, 1.2f, -110))),
            (18, "Where is whale number eighteen?", [16, 8, 13], Place.DeepSea, all, (n, glad) => AsOne(Pic("🐳", 0, 0, 640), Number(n, 80, 20))),
        ];
        // The position of a question also picks fox's pose, his height and the shift of the view.
        // There are five poses, so a sixth question needs a sixth pose.
        return new TestOneTapPart2().LooksOn([.. asked.Select((ask, question) =>
            {
                // Fox is at -260 with even questions and at -190 with odd ones. The glad fox below
                // follows the same rule 60 lower, so the two stay in step.
                var fox = diver(Pose.Swim, -660, question % 2 * 70 - 260, .85f);
                // He is glad in a way of his own each time.
                var glad = diver(new[] { Pose.Cheer, Pose.Dance, Pose.Clap, Pose.Jump, Pose.Laugh }[question], -650, question % 2 * 70 - 320, .85f);
                // The answer is the right number as text and has to match the name of its Spot
                // below, which is written in the same way. Just the first question has the yellow
                // hull, drawn before the fish so that they look out of it.
                return (ask.Line, $"{ask.Right}", View(ask.There, 1.15f, question * 60 - 120, 60,
                [
                    question == 0 ? AsOne(Box(225, 20, 1400, 700, 330, "#FFD65C", "#F0A02E"), Box(225, 410, 300, 130, 40, "#FFD65C", "#F0A02E")) : null,
                    fox,
                    .. Among(ask.Right, question + 1, ask.Others).Select((number, i) =>
                    {
                        var (x, y) = (ask.Swim[i].X, ask.Swim[i].Y);
                        // Compares the arrays themselves, not their contents: turtles and whales
                        // share the very array all, and so they are a little smaller and tilted. A
                        // copy with the same four points would give size 1 and no tilt.
                        var (size, turned) = ask.Swim == all ? (.9f, new[] { 7f, -9, -5, 10 }[i]) : (1, 0);
                        // Makes a new swimmer on each call, so the right spot can hold a waiting
                        // one and a glad one at the same place, size and angle.
                        Node Swims(bool isGlad) => ask.Swimmer(number, isGlad).Sized(size).Turned(turned).At(x, y);
                        // Just the right number leads to something: its glad swimmer, the glad fox
                        // instead of the calm one, and a bubble that rises from 140 above it to
                        // 800. The other spots get an empty list.
                        return Spot($"{number}", x, y, 320, 320, Swims(false),
                            number == ask.Right ? [Swims(true).Wobbles(9, .1f), new Instead { of = fox }, glad, Pic("🫧", x + 60, y + 140, 200).Moves(x + 60, 800, .2f, 1.6f)] : []);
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
        // The middle of the pot. Its back, its front, the food inside and the area where food is
        // dropped all use it, so the pot can be moved here alone.
        const float pot = -380;
        // One place on the table for each of the five things in food. Both lists have to grow
        // together.
        Vector2[] lie = [new(360, -35), new(680, -35), new(240, -285), new(520, -285), new(800, -285)];
        // C2_L25_V11 shows child sectionNo of m_Result before the base class handles the right
        // answer. Its Lacks reports a missing picture when there are fewer children than
        // questions.
        var part = new C2_L25_V11 { isRelated = true };
        (string Name, Sprite Picture)[] food = [("potato", "🥔"), ("onion", "🧅"), ("corn", "🌽"), ("carrot", "🥕"), ("herb", "🌿")];
        (string Who, float X, float Size)[] guests = [("pip", 780, 1.1f), ("mouse", 560, 1.3f), ("rabbit", 330, .95f), ("panda", 110, 1.05f), ("zarir", -680, 1.15f), ("bear", -290, 1.2f)];
        // Who has come stays behind the table.
        part._relatedParent = Group("guests", 0, 0, 0, 0, guests.Select((_, last) => Later(AsOne(guests[..(last + 1)].Select((guest, i) =>
            Friend(guest.Who, guest.X, i == last ? Pose.Cheer : Pose.Stand, guest.Size, -135).Feels(last == 5 ? Feeling.Yummy : Feeling.Hungry))))));
        // The pictures are in the order of food, because the part picks them by the number of the
        // question. Each is hidden until then and leans further the further it is from the middle
        // of the pot: an offset of 130 gives a turn of 16.25.
        part.m_Result = Group("in the pot", 0, 0, 0, 0, food.Zip(SideBySide(5, 130), (f, x) => Later(Pic(f.Picture, pot + x, 60, 270).Turned(x / 8).Bobs(0, 90, .1f))));
        // The order of this list is the order of depth: guests, then the table that hides their
        // lower halves, then the pot, its contents and its front, which covers the lower edge of
        // the food. LiesReadyAgain looks upwards for the part, so it has to be inside this tree.
        // When the question changes, it puts placed food back on the table, hides its "right" mark
        // and makes it draggable again.
        return part.Brings(Place.Kitchen,
                [
                    AsOne(new LiesReadyAgain()),
                    WithEachQuestion(hours.Select(hour => Landscape(new(Place.Kitchen, hour), 1.35f, 0, 110))),
                    part._relatedParent,
                    Box(0, -270, 1980, 580, 0, "#E9B784", "#C98E5C"), Box(0, 8, 1980, 24, 0, "#FFD9A8"),
                    Pic("scenery/open pot", pot, -110, 950),
                    part.m_Result,
                    Pic("scenery/open pot front", pot, -110, 950),
                ],
                240, lie,
                [.. food.Select(f => ToThe("in the pot", f, (pot, 0, 950, 760)))])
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
            ("rabbit", "Who goes hop, hop, hop?", -320, -230, Friend("🐇", -320, Pose.Stand, 1.1f, -380), Friend("🐇", -320, Pose.Jump, 1.1f, -380).Bobs(0, 80, .1f).Bobs(0, 80, .8f).Does(Pose.Stand, 2.1f)),
            ("fish", "Who swims all day?", 160, 235, Pic("goldfish-bowl", 160, 235, 350), Pic("goldfish-bowl", 160, 235, 350).Wobbles(9, .1f)),
            ("snail", "Who is slow and has a house?", 640, 230, Friend("🐌", 640, Pose.Stand, .8f, 95), Friend("🐌", 640, Pose.Cheer, .8f, 95).Moves(580, 95, .1f, 1.6f)),
            ("bird", "Who has two wings and sings?", -320, 220, Friend("🐦", -320, Pose.Stand, .85f, 95), AsOne(Friend("🐦", -320, Pose.Cheer, .85f, 95), Pic("🎵", -130, 330, 150).Comes(.2f))),
            ("dog", "Who runs and says woof?", 160, -220, Friend("🐕", 160, Pose.Stand, 1.2f, -390), Friend("🐕", 160, Pose.Run, 1.2f, -390).Moves(80, -390, .1f, .5f).Moves(210, -390, .7f, .5f).Does(Pose.Sit, 2.1f)),
            ("cat", "", 700, -220, Friend("🐈", 700, Pose.Sleep, 1.25f, -390), AsOne()),
        ];
        // The first five pets are asked for; the cat must stay last, with no question and nothing
        // to do. C2_L25_V12 replaces the reset between questions with a plain wait, so found pets
        // stay as they are. That is why the rabbit and the dog end their play at 2.1 by standing
        // and sitting.
        return new C2_L25_V12().LooksFor(Place.LivingRoom,
                [Landscape(Place.LivingRoom, 1.4f, 0, 120), Plank(180, 68, 1360, 54), Friend("👩🏻‍⚕️", -810, Pose.Explain, 1.2f, -420)],
                [.. pets.Select(p => Spot(p.Name, p.X, p.Y, 380, 330, p.Waits, p.Does))],
                [.. pets[..5].Select(p => (p.Question, p.Name))])
            .Opens(("mum happy", "Hello! I'm the vet. Where are your pets?", Page(Place.LivingRoom,
                Friend("👩🏻‍⚕️", -230, Pose.Hold, 1.5f, -470, "🩺"),
                Friend("🐕", 400, Pose.Wave, 1.6f, -380))));
    }

    // Letters live in five places, and the word belongs on a thing there. Somebody comes with the first letter, and all three wake what is spelled.
    static Node Spelled(Backdrop place, float zoom, Vector2 word, float step, Vector2[] letters, Node thing, Node guest, params IEnumerable<IPiece?> alive)
    {
        // Makes empty nodes that serve as marks for places. C2_L25_V13.ShowObject pairs their
        // positions with the offered letters and with the three frames, and the pairing ends with
        // the shorter list: a letter without a place would stay hidden.
        static Node At(string name, IEnumerable<Vector2> places) => Group(name, 0, 0, 0, 0, places.Select(at => Group("", at.X, at.Y, 0, 0)));
        // The part looks up "guest" on each page and hides or shows it, so the node is there even
        // when a word has no guest and AsOne() is passed. The marks for the word are shifted by
        // word, which is thus the middle from which the three frames are laid out.
        return View(place, zoom, 0, 60, thing, Later("guest", guest), LeadsTo([new Instead { of = thing }, new Instead { of = guest }, .. alive]),
            At("letters", letters), At("word", SideBySide(3, step).Select(x => word + new Vector2(x, 0))));
    }

    /// <summary>
    /// One set of letter cards and three frames are used for five pages. C2_L25_V13 moves them to
    /// the marks of the current page, writes each tapped letter into its frame and empties the
    /// frames after the base steps of NextStep are done.
    /// </summary>
    static Node Spelling()
    {
        // The strings in offered follow the order of words below. Each has the three letters of
        // its word and two more: "hbdep" holds b, e and d for "bed", besides h and p. Each letter
        // must also occur in letters, because ShowObject looks for its card with First, which
        // throws when there is none.
        var part = new C2_L25_V13 { offered = ["hbdep", "tuahp", "nastu", "eytpb", "ksyeh"], isRelated = true, tapDelay = 1.8f, correctDelay = 1.8f };
        // The position of a letter here is the number of its card, both in the answers and in the
        // clicks. Each letter has one card, so a word that needs a letter twice would not fit.
        const string letters = "abdehknpstuy";
        static Node Hat(float y) => Pic("🎩", -420, y, 880);
        // The box comes after the dog and covers his lower half, so he seems to sit inside.
        static Node InABox(Node dog) => AsOne(dog, Pic("open-box", -90, -190, 800));
        (string Word, Node Page)[] words =
        [
            // They jump on his bed while he sleeps.
            ("bed", Spelled(new(Place.Bedroom, Mood.Night), 1.2f, new(-560, -150), 162, [new(-740, 190), new(-450, 190), new(460, -220), new(740, -220), new(740, 70)],
                Friend("bear", -170, Pose.SleepInBed, 1.45f, -440), Pic("🧸", 250, 190, 260),
                Pic("scenery/wooden bed", -170, -170, 1200), Friend("bear", -60, Pose.Cheer, 1, -200).Feels(Feeling.Surprised).Bobs(0, 60, .2f).Bobs(0, 60, .9f))),
            // Whose legs are these?
            ("hat", Spelled(new(Place.Circus), 1.2f, new(-420, 170), 165, [new(200, -220), new(480, -220), new(760, -220), new(200, 70), new(760, 70)],
                AsOne(Friend("pip", -420, Pose.Stand, 1.15f, -350), Hat(120)), AsOne(),
                Friend("pip", -420, Pose.Dance, 1.15f, -350), Hat(120), Pic("🕊️", -420, 380, 300).Moves(60, 330, .1f, .8f))),
            ("sun", Spelled(new(Place.Beach), 1.3f, new(-220, 190), 164, [new(-780, -220), new(-500, -220), new(-220, -220), new(60, -220), new(340, -220)],
                Pic("☀️", -220, 190, 680), Friend("panda", 690, Pose.PointUp, 1.35f, -400),
                Pic("🌞", -220, 190, 680), Friend("panda", 690, Pose.Cheer, 1.35f, -400).PutsOn("🕶️"))),
            ("pet", Spelled(new(Place.Garden), 1.3f, new(-90, -200), 175, [new(-780, -220), new(-530, -220), new(345, -220), new(585, -220), new(825, -220)],
                InABox(Friend("🐕", -90, Pose.Sit, 1.7f, -130)), Pic("🦴", 230, 250, 270),
                InABox(Friend("🐕", -90, Pose.Cheer, 1.7f, -100)), Pic("❤️", 230, 300, 260).Comes(.4f))),
            ("key", Spelled(new(Place.Cave), 1.2f, new(-420, -200), 185, [new(160, -220), new(440, -220), new(720, -220), new(440, 70), new(720, 70)],
                AsOne(Pic("chest", -420, -130, 900), Pic("🔑", -420, 222, 420).Turned(-45)), AsOne(),
                Pic("open chest", -420, -130, 900), Friend("rabbit", -420, Pose.Cheer, 1.1f, -110).InAHole())),
        ];
        // Writes each word as card numbers joined by commas: "bed" becomes "1,3,2" and "hat"
        // becomes "4,0,9". A letter missing from letters would become -1, which no card reports.
        part.m_Answer = [.. words.Select(w => string.Join(',', w.Word.Select(letter => letters.IndexOf(letter))))];
        part.CardList = [.. letters.Select((letter, i) =>
        {
            Node Alive(string how) => Pic($"clay letter/{letter}/{how}/{Strong[i % 5]}", 0, 0, 350);
            // The name of the card is the bare letter, since C2_L25_V13 finds the card by it and
            // writes it into the frame. The index i sent with the click has to be the same number
            // that m_Answer uses.
            return Playing($"{letter}", 0, 0, 250, 290, Alive("stands"), Alive("cheers/glad").Bobs(0, 40, 0)).Calls(part.OnCardClick, i);
        })];
        // The frames are 158 wide and the pages set them 162 to 185 apart, so neighbours don't
        // overlap. They are made at 0, 0 and get their real places with each page.
        Node[] places = [.. Enumerable.Range(0, 3).Select(_ => Group("place", 0, 0, 158, 158, new Shape { Color = "#FFF8E8", Radius = 44, Border = 9, BorderColor = Color.Orange }, Text("", 140, 0, 8, 150, 156, weight: 800)))];
        // In the order of the frames, as the part fills label 0, 1 or 2 with the first, second or
        // third letter. It moves the parent of each label, so the text has to stay a direct child
        // of its frame.
        part.m_Result = [.. places.Select(p => p["text"].Get<Label>()!)];
        // Pages, questions, answers and offered letters all follow words, so a new word needs its
        // string in offered at the same position. Frames and cards come after the pages and lie
        // over them.
        return Asked(part, [.. words.Select(w => $"Spell the word {Marked(w.Word)}.")], [Own(part, words.Select(w => w.Page)), .. places, .. part.CardList])
            .Opens(("fox happy", "And now a game! Tap three letters.", Page(Place.Party,
            [
                Friend("fox", -430, Pose.Cheer, 1.5f, -470),
                .. "abc".Select((letter, i) => Pic($"clay letter/{letter}/{(i == 1 ? "cheers" : "waves")}/glad/{Strong[i]}", 120 + i * 300, -180, 430)),
            ])));
    }
}
