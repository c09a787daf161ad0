/*
 * Describes a lesson about tidying up, as node trees for eight parts that run from a story through
 * naming, finding and sorting games to a robot built by the child. Nearly all parts pair their
 * tree with a C1_L15_V script that refers to things by number, so the order of items, slots,
 * questions and children is as binding as their content. One set of drawing helpers makes the
 * robot and the car from pieces, so that they look alike wherever they appear. Paint registers
 * finished drawings under names when the module loads, and later scenes use those names as plain
 * strings.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Tidy up! And what can be built from what was found.</summary>
public sealed class C1_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Tidy up!", "🧺");

    /// <summary>
    /// One place for each part, V1 to V8 in order. The parts name their backdrops again, as V3 does
    /// with the living room and V7 with the meadow, so change both together.
    /// </summary>
    public override Place[] Places =>
        [Place.Bedroom, Place.Bedroom, Place.LivingRoom, Place.Bedroom, Place.Playground, Place.Garden, Place.Meadow, Place.Shop];

    public override string[] Hosts => ["pip", "fox"];

    /// <summary>
    /// The runtime calls this before other code of the module is used, so the names exist when a
    /// scene asks for them. V3, V6 and V8 look these sprites up by their exact text, V6 even inside
    /// its stage directions, and no compiler notices a name that is changed in one place.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("robot's head", 512, () =>
        {
            var head = Head(true, 0, -20);
            head.Zoom = 1.9f;
            return Group("", 0, 0, 500, 500, head);
        });
        // With null for a picture Look draws the shelf, here zoomed by 500 / 430, which makes its
        // 420 about 488 wide.
        Sprite.Paint("shelf with books", 512, () => Look(null, 0, 500));
        Sprite.Paint("our robot", 512, () =>
        {
            var robot = Robot(0, 0, 4);
            // The robot is 640 high, and .74 brings that to about 474, inside the square of 500.
            // The car below gets the same zoom for its width of 640.
            robot.Zoom = .74f;
            return Group("", 0, 0, 500, 500, robot);
        });
        Sprite.Paint("car without wheels", 512, () =>
        {
            var car = Car(0, 20, false);
            car.Zoom = .74f;
            return Group("", 0, 0, 500, 500, car);
        });
    }

    /// <summary>
    /// Mess takes its toys from the front of this list, and Heap picks by index and wraps round at
    /// the end, so a new order changes the look of both.
    /// </summary>
    static readonly Sprite[] toys = ["🧸", "🚗", "📘", "⚽", "🎲", "🪁", "🧩", "🤖", "👕", "🪀", "🦖", "🎁", "🚂", "🎾", "🚀"];

    /// <summary>
    /// Toys lie 190 apart, so nine of them reach from -760 to 760. Their heights repeat as -5, 25,
    /// 55, which keeps the row uneven but the same on each page. A count above 15 gives just the 15
    /// that there are.
    /// </summary>
    static Node Mess(int count) => Group("mess", 0, -280, 1800, 200,
        toys.Take(count).Select((toy, i) => Pic(toy, -760 + i * 190, i % 3 * 30 - 5, 165)));

    // The bed lies under so many toys that nobody sees it.
    static Node Heap(float x) => Group("heap", x, -275, 0, 0, new[] { 5, 4, 3, 2 }.SelectMany((wide, row) =>
        SideBySide(wide, 170).Select((at, i) => Pic(toys[(row * 4 + i) % toys.Length], at + row % 2 * 12, row * 105, 215).Turned(i * 37 % 50 - 25))));

    /// <summary>Whatever he finds goes on his head.</summary>
    static Node Wearing(Node who, Node thing, float wide, float y)
    {
        // The group starts with width 0 and is measured after OnFace has fastened it to the face.
        // Work out the zoom before that and it would be 0, and the thing would not be seen. The
        // thing itself needs a width above 0, since it is the divisor.
        var place = Group("worn", 0, 0, 0, 0);
        who.OnFace(place, y, wide);
        thing.Zoom = place.Width / thing.Width;
        place.Add(thing);
        return who;
    }

    /// <summary>
    /// The first two pages hold the same heaps and the same nine toys. C1_L15_V1 slides scene[0] in
    /// from x 1950, hides it and shows section 1, and as the pages match, the change goes unnoticed
    /// and Pip alone seems to arrive. Edit both pages together, and keep one page for each line of
    /// Tell.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L15_V1();
        Tell(part,
            ("pip", ""),
            ("pip", "Toys, toys, toys! Where is the bed?"),
            ("fox", "The bed? I don't know!"),
            ("grandma", "Tidy up, please! Put the teddy in the basket."),
            ("pip", "What's this? A head and two arms!"),
            ("fox", "And two legs! Let's build a robot!"));
        part.clipList[0] = null;
        // Fox starts low, at the x of the second heap, and at second 1 he rises from -560 to -170
        // in half a second, with the pop and the surprised face at the same moment.
        var fox = Friend("fox", 120, Pose.Cheer, 1.1f, -560).Moves(120, -170, 1, .5f).Feels(Feeling.Surprised).Sounds("fx:pop", 1);
        Wearing(fox, Pic("🧦", 100, 0, 230).Turned(-30), .42f, -.42f);
        var scene = Scene(part,
            new Backdrop(Place.Bedroom),
            Page(Place.Bedroom, Heap(560), Heap(-40), Mess(9)),
            Later(Page(Place.Bedroom,
                Heap(560),
                Heap(-40),
                Friend("pip", -900, Pose.Crawl, .85f, -200).Moves(-40, 90, .2f, 1.6f).Does(Pose.Eyes, 1.9f).Feels(Feeling.Surprised, 1.9f),
                Mess(9))),
            Page(Place.Bedroom, fox, Heap(560), Heap(120), Friend("pip", -560, Pose.Stand, 1.05f).Feels(Feeling.Surprised, 1), Mess(3)),
            Page(Place.Bedroom,
                Heap(690),
                Friend("grandma", -1150, Pose.Sweep).Walks(-560),
                Friend("fox", 330, Pose.Hold, holds: "🧸").Feels(Feeling.Worried).Does(Pose.Bow, 3.2f),
                Big("🧺", 20, -205, 290),
                Friend("pip", -170, Pose.Carry, .85f, holds: "🎁")),
            Page(Place.Bedroom,
                Group("found", 330, -60, 0, 0, Arm(-190, -30, -60), Head(true, 0, 20), Arm(190, -30, 60)).Moves(210, 30, .9f, .5f),
                Heap(560),
                Friend("pip", -130, Pose.Pull, 1.05f).AtIt().FacingRight().Does(Pose.Fall, 1.4f),
                Friend("fox", -640, Pose.Think)),
            Page(Place.Bedroom,
                Wearing(Friend("fox", -330, Pose.Dance, 1.2f), Head(true, 0, 0), 1.06f, -.03f),
                Friend("pip", 330, Pose.Cheer, 1.05f).Feels(Feeling.Laughs),
                Legs(620, -250),
                Arm(760, -255, 20)));
        scene[0].LocalPosition = new(1950, 0);
        return scene;
    }

    // The robot and its car, piece by piece.

    static readonly Color steel = "#9DB4D6";

    /// <summary>
    /// Without a face the skull stays blank, as V7 needs it: there the face is a loose piece, made
    /// by the same FaceOf in a group of the same 200 by 150, so it fits the finished head that
    /// replaces both. lookX and lookY shift both pupils alike.
    /// </summary>
    static Node Head(bool hasFace, float x, float y, float lookX = 0, float lookY = 0, bool surprised = false) => Group("head", x, y, 230, 230,
        Pill("aerial", 0, 105, 14, 70, "#6E84A8"), Pill("tip", 0, 146, 36, 36, Color.Red),
        Group("skull", 0, -10, 220, 170,
            new Shape { Color = steel.Lighter(.3f), Bottom = steel, Radius = 44, Shadow = 8 },
            hasFace ? Group("face", 0, 0, 200, 150, FaceOf(lookX, lookY, surprised)) : null));

    /// <summary>He looks at each piece that he gets, and can't believe it.</summary>
    static IEnumerable<Node> FaceOf(float lookX = 0, float lookY = 0, bool surprised = false) =>
    [
        Pill("eye", -46, 20, 52, 52, Color.White, Pill("pupil", 4 + lookX, lookY, 26, 26, Color.Ink)),
        Pill("eye", 46, 20, 52, 52, Color.White, Pill("pupil", -4 + lookX, lookY, 26, 26, Color.Ink)),
        surprised ? Pill("mouth", 0, -42, 40, 44, Color.Red) : Pill("mouth", 0, -42, 90, 20, Color.Red),
    ];

    static Node Body(float x, float y) => Group("body",
        x, y, 240, 230,
        new Shape { Color = steel.Lighter(.2f), Bottom = steel.Darker(.1f), Radius = 40, Shadow = 8 },
        Pic("💛", 0, 20, 100),
        Pill("button", -50, -70, 34, 34, Color.Green),
        Pill("button", 0, -70, 34, 34, Color.Yellow),
        Pill("button", 50, -70, 34, 34, Color.Red));

    /// <summary>
    /// The angle takes the sign of the side where the arm hangs, as in Robot with 16 at x 156 and
    /// -16 at x -156, so that a pair is mirrored.
    /// </summary>
    static Node Arm(float x, float y, float angle)
    {
        var arm = Group("arm", x, y, 70, 220, Pill("sleeve", 0, 20, 54, 180, steel.Darker(.1f)), Pill("hand", 0, -80, 76, 76, Color.Orange));
        arm.Angle = angle;
        return arm;
    }

    static Node Legs(float x, float y) => Group("legs",
        x, y, 220, 190,
        Pill("leg", -56, 20, 56, 150, steel.Darker(.1f)),
        Pill("leg", 56, 20, 56, 150, steel.Darker(.1f)),
        Pill("shoe", -66, -68, 104, 54, Color.Blue),
        Pill("shoe", 66, -68, 104, 54, Color.Blue));

    /// <summary>
    /// The robot after a number of building steps: 1 is body and head, 2 adds the arm at x 156, 3
    /// the other arm, 4 the legs. At 2 and 3 the pupils shift by 12 and -12, towards the arm that
    /// has just come, and at 4 the surprise is over. With a number outside 1 to 4 there is no head.
    /// </summary>
    static Node Robot(float x, float y, int pieces) => Group("robot", x, y, 420, 640,
        pieces > 3 ? Legs(0, -225) : null, pieces > 1 ? Arm(156, -30, 16) : null, pieces > 2 ? Arm(-156, -30, -16) : null, Body(0, -40), pieces switch
        {
            1 => Head(true, 0, 175, 0, -12, true),
            2 => Head(true, 0, 175, 12, -8, true),
            3 => Head(true, 0, 175, -12, -8, true),
            4 => Head(true, 0, 175, 0, -12),
            _ => null,
        });

    /// <summary>
    /// The driver is the first child, before the cabin, so that he sits inside it and not on top.
    /// He may be null, and without wheels the car keeps its size and place, so one version can be
    /// swapped for the other.
    /// </summary>
    static Node Car(float x, float y, bool hasWheels, Node? driver = null) => Group("car", x, y, 640, 330,
        driver,
        Group("cabin", 30, 40, 330, 150, new Shape { Color = "#BFE6FF", Radius = 60, Border = 22, BorderColor = Color.Red }),
        Group("bonnet", 0, -55, 600, 150, new Shape { Color = Color.Red.Lighter(.15f), Bottom = Color.Red.Darker(.08f), Radius = 60, Shadow = 8 }),
        Pill("lamp", -270, -40, 54, 54, Color.Yellow),
        hasWheels ? Pic("🛞", -180, -130, 170) : null, hasWheels ? Pic("🛞", 180, -130, 170) : null);

    /// <summary>
    /// The list of things gives the lines, the pictures and the numbers passed to ClickItem, so
    /// line i and item i stay together when the list changes. Index 4, used for the tutorial, is
    /// the wheel.
    /// </summary>
    public Node V2()
    {
        var part = new C1_L15_V2 { isAnimation = true, tutorialIdx = 4 };
        (string Line, Sprite? Picture, float X, float Y, float Size)[] things =
        [
            ("This is a bed.", "🛏️", 690, -40, 470),
            ("This is a basket.", "🧺", -430, -215, 270),
            ("I see a shelf.", null, 60, 10, 430),
            ("I see a bin.", "🗑️", 370, -225, 230),
            ("This is a wheel.", "🛞", -740, -200, 270),
            ("I see a teddy.", "🧸", 590, -270, 200),
            ("I see a T-shirt.", "👕", 390, 210, 230),
            ("And my ball is back!", "⚽", -190, -275, 180),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        // A beam of light falls on what is named.
        part.itemsList = [.. things.Select((t, i) => Group($"thing {i}",
            t.X, t.Y, t.Size, t.Size, new Shape { Color = Color.Clear },
            Look(t.Picture, 0, t.Size),
            Later(Beam(t.Size, 560 - t.Y + t.Size / 2))).Calls(part.ClickItem, i))];
        // Fox is the first in the tidy bed, and Pip waits for her ball.
        part.itemsList[0].Add(Pic(Role.Of("fox").Head, -110, 40, 170).Turned(24));
        var room = Group("room", 2000, 0, 1800, 800, part.itemsList);
        room.Add(Friend("pip", -285, Pose.Clap, .74f, -235)).Lowered = true;
        return Scene(part, new Backdrop(Place.Bedroom), room);

        // Each beam is child 1 of its item, right after the picture, and C1_L15_V2 puts the beams
        // out through item[1]. Anything else added to an item has to come later, as Fox's head
        // does.
        static Node Beam(float wide, float high)
        {
            // The beam reaches from the foot of the thing up to y 560. For the bed, with size 470
            // at y -40, that is 560 + 40 + 235 = 835 high, and its centre lies (835 - 470) / 2 =
            // 182.5 above that of the bed. The path is 100 units high, so its width is 100 * 470 /
            // 835, about 56, which keeps the ellipse at the foot in proportion.
            var side = 100 * wide / high;
            // Invariant keeps the decimal point in every culture. A comma, as in 22,5, would be
            // read as a separator between two numbers and break the path.
            var path = FormattableString.Invariant($"M {side * .4f} 0 L {side * .6f} 0 L {side} 94 A {side / 2} 6 0 0 1 0 94 Z");
            return Group("beam", 0, (high - wide) / 2, wide, high, new Form(path, "#FFF7B088") { Bottom = "#FFF08A88", Edge = 0, Touchable = false });
        }
    }

    /// <summary>A thing; where no picture is named, a shelf.</summary>
    static Node Look(Sprite? picture, float y, float size)
    {
        if (picture is not null) return Pic(picture, 0, y, size);
        var shelf = Shelf(2, 0, y - size * .48f, 420, 190);
        // Boards are found by name and counted from 1, and the limit has to match the 2 given to
        // Shelf. Each board gets its own group of three books, at -95, 0 and 95.
        for (var board = 1; board <= 2; board++) shelf[$"board {board}"].Add(Group("books", 0, -14, 300, 130,
            new Sprite[] { "📕", "📗", "📘" }.Select((book, i) => Pic(book, i * 95 - 95, 0, 112))));
        // The shelf is drawn at one fixed size and then scaled: 430 gives a zoom of 1, and the 300
        // that Spot asks for gives about .7.
        shelf.Zoom = size / 430;
        return shelf;
    }

    /// <summary>
    /// With places left empty and begins at its default of [0], PlaceOf gives 0 for each of the ten
    /// pictures, so they all stay active through the whole part.
    /// </summary>
    public Node V3()
    {
        var part = new C1_L15_V3();
        // Times are a start and a length, and the steps of a chain follow on: the banana moves at
        // .1 for .4, again at .5 for .3, and the bounce sounds at .8 as it lands. The puzzle piece
        // goes to 0, 185, which is the hole: -110 + 110 and 235 - 50.
        return On(Place.LivingRoom, part.LooksFor(part.ClickItem, Host(),
            [
                // A jigsaw of the sea, with a hole.
                Panel("jigsaw", -110, 235, 380, 290,
                    Color.White,
                    Pic("🐳", -60, -10, 220),
                    Flat("hole", 110, -50, 105, 105, "#C9D6E4", 20)).Framed("#C98E5C"),
            ],
            ("I see a basket. Do you?",
                Kit.Spot("", "🧺", -400, -215, 270, basket => AsOne(Pic("🐱", -400, -150, 150).Moves(-400, -50, .1f, .3f), basket))),
            ("The old banana goes in here.", Kit.Spot("", "🗑️", -150, -235, 220,
                bin => AsOne(Pic("🍌", -330, 130, 150).Moves(-150, 60, .1f, .4f).Moves(-150, -150, .5f, .3f).Sounds("fx:bounce", .8f), bin))),
            ("Good night! Where do I sleep?", Kit.Spot("", "🛏️", 770, -60, 350,
                bed => AsOne(bed, Pic("🐭", 690, 0, 120).Turned(-20).Comes(.1f), Pic("💤", 770, 110, 130).Comes(.6f)))),
            ("I put my books on it.", Kit.Spot("", "shelf with books", 430, 70, 390,
                shelf => AsOne(shelf,
                    Pic("📙", 340, 600, 130).Moves(340, 305, .1f, .4f),
                    Pic("📗", 340, 700, 130).Moves(340, 365, .5f, .4f).Sounds("fx:bounce", .9f)))),
            ("I see a wheel. Touch it!", Kit.Spot("", "🛞", 455, -245, 190, wheel => wheel.Moves(1150, -245, .1f, 1.8f).Turns(-720, .1f, 1.8f))),
            ("Whoosh! It flies.", Kit.Spot("", "🪁", -435, 260, 220,
                kite => kite.Moves(-250, 400, .1f, .6f).Moves(-480, 420, .7f, .6f).Moves(-435, 330, 1.3f, .6f).Sounds("fx:whoosh", .1f))),
            ("One piece is still here.", Kit.Spot("", "🧩", 670, -270, 150, piece => piece.Moves(0, 185, .1f, .8f).Sounds("fx:pop", .9f))),
            ("He says beep, beep!",
                Kit.Spot("", 190, 20, 230, 330, Friend("robot", 190, Pose.Stand, .62f, -140), Friend("robot", 190, Pose.Dance, .62f, -140))),
            ("Mei wants to dance with her.",
                Kit.Spot("", "🪆", 45, -250, 190, doll => doll.Bobs(0, 60, .1f).Wobbles(18, .1f).Bobs(0, 60, .8f).Wobbles(18, .8f))),
            ("Choo, choo! Put it on the shelf.", Kit.Spot("", "🚂", 250, -245, 190,
                train => train.Moves(350, 420, .1f, .5f).Moves(500, 325, .6f, .3f).Sounds("fx:bounce", .9f))))).Bare();
    }

    // A place for things; what it gets are its first children, hidden at first.
    static Node Spot(int number, float x, Sprite? picture, params IReadOnlyList<(Sprite Thing, float X, float Y)> gets) => Group($"slot {number}",
        x, -15, 370, 390,
        [
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = number },
            .. gets.Select(g => Later(Pic(g.Thing, g.X, g.Y, 150, new PopUp()))),
            Look(picture, -45, 300),
        ]);

    public Node V4()
    {
        var part = new C1_L15_V4 { isTutorial = true };
        // Hides the field of the same name. The positions here are the Item numbers in
        // C1_L15_V4.Answers, where 2 is the book and 0 the banana.
        Sprite[] toys = ["🍌", "⚽", "📘", "🧸", "🚗", "🧩"];
        Node[] homes = [.. toys.Select((toy, i) => DropQuiz.Lying(toy, i, -530 + i * 212, 10, 175))];
        part.itemsList = [.. homes.Select(home => home[0])];
        // What a place gets is listed in the order of its children, and Answers names them by that
        // index. The ball is (1, 1, 1): item 1 goes into slot 1, the basket, and child 1 appears
        // there, the ball at 0, 110. A new thing put in front of it would shift the index.
        part.slotsList =
        [
            Spot(0, -370, "🛏️", ("🧸", -20, 65)),
            Spot(1, 20, "🧺", ("🚗", -95, 80), ("⚽", 0, 110), ("🧩", 95, 80)),
            Spot(2, 400, null, ("📘", 0, 145)),
            Spot(3, 770, "🗑️", ("🍌", 0, 105)),
        ];
        // Question 0 is the demonstration and question 1 lets the child do the same, so there are
        // seven texts for seven Answers. The demonstration moves item 2 and then shows child 0 of
        // slot 2, the book on the shelf, which Next hides again before the quiz.
        part.problems =
        [
            Ask("Look! Put the book on the shelf."),
            Ask("Put the book on the shelf."),
            Ask("Put the old banana in the bin."),
            Ask("Put the teddy in the bed."),
            Ask("Put the ball in the basket."),
            Ask("Put the puzzle in the basket."),
            Ask("Put the car in the basket."),
        ];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[2], part.slotsList[2][0]);
        // The panel starts inactive and flattened to .01. StartTutorial takes a height below 1 as
        // the sign that it has not yet unfolded, so a repeat of the tutorial skips the wait and
        // the unfolding.
        part.dragItemsPanel = Group("toys", 205, -287, 1330, 160, [new Shape { Color = "#FFD3DA", Bottom = "#FF9FB0", Radius = 70 }, .. homes]);
        (part.dragItemsPanel.Scale, part.dragItemsPanel.Active) = (new(1, .01f), false);
        return Scene(part,
        [
            new Backdrop(Place.Bedroom),
            Host(Pose.Sweep),
            .. part.slotsList,
            part.dragItemsPanel,
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]);
    }

    public Node V5()
    {
        var part = new C1_L15_V5 { isTutorial = true };
        Sprite[] things = ["👕", "📰", "🪁", "🤖", "🪆"];
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Lying(thing, i, -260 + i * 230, -255, 185))];
        part.itemsList = [.. homes.Select(home => home[0])];
        // The bin gets nothing, so its answer in C1_L15_V5 shows -1: child 0 there would be the
        // picture of the bin itself. The T-shirt has -1 too, although it does appear, because the
        // script's Fill shows it through secondTutorialTrans. On the shelf the kite is child 0 and
        // the doll child 1.
        part.slotsList =
        [
            Spot(0, -370, "🧺", ("👕", 0, 100)),
            Spot(1, 20, "🗑️"),
            Spot(2, 400, null, ("🪁", -80, 145), ("🪆", 80, 145)),
            Spot(3, 770, "open-box", ("🤖", 0, 105)),
        ];
        // The T-shirt is both the demonstration and the last question, and the order in between
        // follows Answers, from the newspaper to the doll.
        part.problems =
        [
            Ask("Look! Put the T-shirt in the basket."),
            Ask("Put the old newspaper in the bin."),
            Ask("Put the kite on the shelf."),
            Ask("Put the robot in the box."),
            Ask("Put the doll on the shelf."),
            Ask("Put the T-shirt in the basket."),
        ];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[0], part.slotsList[0][0]);
        return Scene(part,
            [new Backdrop(Place.Playground), Host(), .. part.slotsList, .. homes, part.wrongSign = WrongSign(150), part.cursorObj = Finger()]);
    }

    /// <summary>
    /// The props carry over from line to line, so the lines can't change places. The wheel comes in
    /// the second, rolls in the third and goes in the fourth. The box keeps its name after it has
    /// become the car without wheels, so in the fifth line Fox is pushing the car.
    /// </summary>
    public Node V6() => Dialogue(
        ("fox effort pulls at 🧺", "What's in the basket?", "🧺, pip think"),
        ("pip surprised falls", "A wheel! I see a big wheel!", "🛞, fox surprised"),
        ("fox falls at 60", "Ouch! And what's in this box?", "🛞 at 860 -230 turns -720 size .8, 📦 at 390 -160, pip at -460 laughs"),
        ("pip surprised at -120", "A red car! It has no wheels.",
            "🛞 goes, 📦 becomes car without wheels, 📦 at 330 -190 size 1.4, fox surprised at -560"),
        ("fox effort pushes at 📦", "Put the wheels on the car!", "pip at -460 think"),
        ("pip happy claps", "Yes! Let's build it for the robot!", "🤖 at 330 60 size .7, fox happy cheers at -80"));

    public Node V7()
    {
        var part = new C1_L15_V7();
        // Where the robot is built, and where the car stands.
        const float robot = -250, car = 440;
        // The number has to equal the piece's index in itemsList, since the script uses the
        // dropped itemIdx to look up the step and hides and shows pieces by list position.
        Node Piece(int number, float x, float y, float width, float height, Node look) => Group(
            $"item {number}", x, y, width, height, new Shape { Color = Color.Clear }, new DraggableItem { itemIdx = number }, look);
        // Items 0 to 7 are there from the start, and 8 to 14 are hidden results that the script's
        // steps show one after another. Dropping face 2 hides 1 and 2 and shows 8, the whole head,
        // which can then be dragged itself. Results stand where their parts stood: Robot at y 80
        // puts its body 40 lower, at the 40 of item 3, so nothing jumps.
        part.itemsList =
        [
            Car(car, -160, false), Head(false, -760, 270), Piece(2, -530, 290, 230, 150, Group("face", 0, 0, 200, 150, FaceOf())), Body(robot, 40),
            Piece(4, 90, 340, 100, 240, Arm(0, 0, 0)),
            Piece(5, 250, 340, 100, 240, Arm(0, 0, 0)),
            Piece(6, 450, 340, 230, 200, Legs(0, 0)),
            Piece(7, 760, 330, 300, 180, Group("wheels", 0, 0, 300, 170, Pic("🛞", -72, 0, 160), Pic("🛞", 72, 0, 160))),
            Later(Piece(8, -760, 270, 230, 300, Head(true, 0, 0))),
            Later(Robot(robot, 80, 1)),
            Later(Robot(robot, 80, 2)),
            Later(Robot(robot, 80, 3)),
            Later(Robot(robot, 80, 4)),
            Later(Piece(13, car, -160, 640, 330, Car(0, 0, true))), Later(Car(60, -60, true, Seated())),
        ];
        // What can't be dragged lets a drop through to its place.
        foreach (var still in new[] { 0, 1, 3, 9, 10, 11, 12, 14 }) part.itemsList[still].Touchable = false;
        // Three pieces mean a robot without legs, as he sits in the car.
        static Node Seated()
        {
            var rider = Robot(30, 190, 3);
            rider.Zoom = .8f;
            return rider;
        }
        (float X, float Y, float Width, float Height)[] places =
        [
            (-760, 270, 300, 300),
            (robot, 130, 330, 480),
            (robot + 120, 40, 330, 420),
            (robot - 120, 40, 330, 420),
            (robot, -150, 420, 380),
            (car, -160, 660, 380),
            (robot, 60, 460, 680),
        ];
        // Slot i belongs to question i, and they start hidden because several overlap round the
        // robot. NextQuestion shows the one whose turn it is.
        part.slotsList = [.. places.Select((p, i) => Later(Group($"slot {i}",
            p.X, p.Y, p.Width, p.Height,
            new Shape { Color = Color.Yellow.Fade(.22f), Radius = 60, Border = 8, BorderColor = Color.Yellow.Fade(.7f) },
            new InventorySlot { slotIdx = i })))];
        // Seven tasks match the seven slots and steps. The eighth text is the farewell: it has no
        // slot and no step, so IsRight refuses any drop.
        part.problems =
        [
            Ask("Put the face on the head."),
            Ask("Put the head on the robot."),
            Ask("Give the robot an arm."),
            Ask("And the other arm!"),
            Ask("Now the legs. The robot can stand!"),
            Ask("Put the wheels on the car."), Ask("Bring the car to the robot."), Ask("Beep, beep! Goodbye, robot!"),
        ];
        // The slots come before the items and lie under them, which is why the pieces that stay
        // put were made untouchable above.
        return Scene(part,
        [
            new Backdrop(Place.Meadow),
            Friend("pip", -760, Pose.Point, .65f),
            Friend("fox", 860, Pose.Point, .65f),
            .. part.slotsList,
            .. part.itemsList,
            part.wrongSign = WrongSign(200),
        ]);
    }

    // The robot flies off, and takes the whole shop with him.
    public Node V8()
    {
        // The picture is made twice, once to wait and once to be packed: it swells to 1.15,
        // shrinks to .05 from .35 on, and leaves at .7, just when the shrinking ends. wide and
        // high cut down the area of the spot but not the picture, so the bed of 390 takes up a
        // height of about 176.
        static Node Packed(Sprite picture,
            float x, float y, float size, float wide = 1, float high = 1) => Kit.Spot("", x, y, size * wide, size * high,
            Pic(picture, x, y, size),
            Pic(picture, x, y, size).Grows(1.15f, 0, .15f).Grows(.05f, .35f, .35f).Leaves(.7f));
        var part = new C1_L15_V8();
        // The rail and the hanger are there for the T-shirt, whose top edge, 205 + 115 = 320, lies
        // within the hanger's 285 to 345.
        var scene = WithCounter(part.LooksFor(part.ClickItem, Host(),
            [
                Flat("rail", -290, 345, 330, 16, "#A8693C", 8),
                Flat("hanger", -290, 315, 10, 60, "#A8693C", 5),
            ],
            ("Put the toys in it. Tidy up!", Packed("🧺", -380, -215, 250)),
            ("A car has four of them.", Packed("🛞", 330, -255, 180)),
            ("Old paper goes in here.", Packed("🗑️", 565, -250, 195)),
            ("He's brown. He sits in my bed.", Packed("🧸", 420, 85, 175)),
            ("I'm tired! I sleep in it.", Packed("🛏️", 480, -30, 390, high: .45f)),
            ("Put the books on it.", Packed("shelf with books", 60, 70, 390)),
            ("Head, arms, legs! Beep, beep!", Packed("our robot", 825, -80, 410, wide: .5f)),
            ("It has wheels. It's red.", Packed("🚗", 90, -250, 230)),
            ("Put it on! It's green.", Packed("👕", -290, 205, 230)),
            ("It's blue. Open it and read!", Packed("📘", -145, -255, 170))), part, Grows.Rocket);
        // The robot that they have built flies off in it.
        scene["growing"]["friend"].Below<Picture>()!.Sprite = "robot's head";
        (scene["growing"].Get<Growing>()!.Friends, scene["growing"].Get<Growing>()!.Hosts) = (["robot", "fox", "pip", "bear", "rabbit"], []);
        return On(Place.Shop, scene.Ends("pip", "Three, two, one! Bye-bye, robot!")).Bare().Calm();
    }
}
