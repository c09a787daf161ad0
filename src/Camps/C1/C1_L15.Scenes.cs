namespace Kestova.Camps;

/// <summary>Tidy up! And what can be built from what was found.</summary>
public sealed class C1_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Tidy up!", "🧺");

    public override Place[] Places => [Place.LivingRoom, Place.Bedroom, Place.LivingRoom, Place.Bedroom, Place.Playground, Place.Garden, Place.Paper, Place.Room];

    public override string[] Hosts => ["pip", "fox"];

    static Node Mess(int count) => Group("mess", 0, -280, 1800, 200, new Sprite[] { "🧸", "🚗", "📘", "⚽", "🧦", "🪁", "🧩", "🤖", "👕" }.Take(count).Select((toy, i) => Pic(toy, -760 + i * 190, i % 3 * 30 - 5, 165)));

    // The bed lies under so many toys that nobody sees it.
    static Node Heap() => Group("heap", 700, -60, 0, 0, new Sprite[] { "🪀", "🦖", "🎁", "🚂", "🎲", "🛹", "🎾", "🧸", "🚀" }.Select((toy, i) => Pic(toy, i % 3 * 150 - 150 + i / 3 * 20, 110 - i / 3 * 85, 200)));

    public Node V1()
    {
        var part = new C1_L15_V1();
        Tell(part,
            ("pip", ""),
            ("pip", "Oh, Fox! Toys, toys, toys! Where is the bed?"),
            ("fox", "I don't know. Where is my ball?"),
            ("grandma", "Tidy up, please! Put the toys in the basket."),
            ("pip", "Look! What's that? A head! And two arms!"),
            ("fox", "And two legs! Pip, let's build a robot!"));
        part.clipList[0] = null;
        var scene = Scene(part, new Backdrop(Place.Bedroom),
            Page(Place.Bedroom, Heap(), Figure("🧺", 0, -60, 430), Mess(9)),
            Later(Page(Place.Bedroom, Heap(), Pic("📦", 280, -205, 330), Friend("fox", 280, Pose.Sit), Friend("pip", -1150, Pose.Think).Walks(-430), Mess(9))),
            Page(Place.Bedroom, Heap(), Friend("fox", -60, Pose.Think).Walks(-320, 1).Walks(100, 2.4f), Friend("pip", -640), Mess(9)),
            Page(Place.Bedroom, Friend("grandma", -1150, Pose.Point).Walks(-560), Friend("fox", 100), Friend("pip", 420), Big("🧺", 760, -180, 280), Mess(5)),
            Page(Place.Bedroom, Friend("pip", -560, Pose.Point), Friend("fox", 640, Pose.Think), Group("found", 20, -190, 700, 400, new Springy(), Head(true, 0, 20), Arm(-290, 0, -20), Arm(290, 0, 20)), Mess(3)),
            Page(Place.Bedroom, Friend("fox", -560, Pose.Cheer), Friend("pip", 640, Pose.Cheer), Group("found", 20, -160, 700, 500, new Springy(), Head(true, -180, -10), Legs(180, -60)), Big("❓", 20, 370, 150)));
        scene[0].LocalPosition = new(1950, 0);
        return scene;
    }

    // The robot and its car, piece by piece.

    static readonly Color steel = "#9DB4D6";

    static Node Head(bool hasFace, float x, float y) => Group("head", x, y, 230, 230,
        Pill("aerial", 0, 105, 14, 70, "#6E84A8"), Pill("tip", 0, 146, 36, 36, Color.Red),
        Group("skull", 0, -10, 220, 170, new Shape { Color = steel.Lighter(.3f), Bottom = steel, Radius = 44, Shadow = 8 }, hasFace ? Group("face", 0, 0, 200, 150, FaceOf()) : null));

    static IEnumerable<Node> FaceOf() =>
        [Pill("eye", -46, 20, 52, 52, Color.White, Pill("pupil", 4, 0, 26, 26, Color.Ink)), Pill("eye", 46, 20, 52, 52, Color.White, Pill("pupil", -4, 0, 26, 26, Color.Ink)), Pill("mouth", 0, -42, 90, 20, Color.Red)];

    static Node Body(float x, float y) => Group("body", x, y, 240, 230, new Shape { Color = steel.Lighter(.2f), Bottom = steel.Darker(.1f), Radius = 40, Shadow = 8 }, Pic("💛", 0, 20, 100), Pill("button", -50, -70, 34, 34, Color.Green), Pill("button", 0, -70, 34, 34, Color.Yellow), Pill("button", 50, -70, 34, 34, Color.Red));

    static Node Arm(float x, float y, float angle)
    {
        var arm = Group("arm", x, y, 70, 220, Pill("sleeve", 0, 20, 54, 180, steel.Darker(.1f)), Pill("hand", 0, -80, 76, 76, Color.Orange));
        arm.Angle = angle;
        return arm;
    }

    static Node Legs(float x, float y) => Group("legs", x, y, 220, 190, Pill("leg", -56, 20, 56, 150, steel.Darker(.1f)), Pill("leg", 56, 20, 56, 150, steel.Darker(.1f)), Pill("shoe", -66, -68, 104, 54, Color.Blue), Pill("shoe", 66, -68, 104, 54, Color.Blue));

    static Node Robot(float x, float y, int pieces) => Group("robot", x, y, 420, 640,
        pieces > 3 ? Legs(0, -225) : null, pieces > 1 ? Arm(156, -30, 16) : null, pieces > 2 ? Arm(-156, -30, -16) : null, Body(0, -40), pieces > 0 ? Head(true, 0, 175) : null);

    static Node Car(float x, float y, bool hasWheels, Node? driver = null) => Group("car", x, y, 640, 330,
        driver,
        Group("cabin", 30, 40, 330, 150, new Shape { Color = "#BFE6FF", Radius = 60, Border = 22, BorderColor = Color.Red }),
        Group("bonnet", 0, -55, 600, 150, new Shape { Color = Color.Red.Lighter(.15f), Bottom = Color.Red.Darker(.08f), Radius = 60, Shadow = 8 }), Pill("lamp", -270, -40, 54, 54, Color.Yellow),
        hasWheels ? Pic("🛞", -180, -130, 170) : null, hasWheels ? Pic("🛞", 180, -130, 170) : null);

    public Node V2()
    {
        var part = new C1_L15_V2 { isAnimation = true, tutorialIdx = 4 };
        (string Line, Sprite? Picture, float X, float Y)[] things =
        [
            ("This is a bed.", "🛏️", -620, 190), ("This is a basket.", "🧺", -210, 190), ("This is a shelf.", null, 200, 190), ("This is a bin.", "🗑️", 610, 190),
            ("I see a wheel.", "🛞", -620, -165), ("I see a teddy.", "🧸", -210, -165), ("I see a T-shirt.", "👕", 200, -165), ("I see a ball.", "⚽", 610, -165),
        ];
        Tell(part, [.. things.Select(t => t.Line)]);
        part.itemsList = [.. things.Select((t, i) => Group($"thing {i}", t.X, t.Y, 320, 310, new Shape { Radius = 50, Shadow = 12 }, Look(t.Picture, 0, 260), RightMark(320, 310)).Calls(part.ClickItem, i))];
        return Scene(part, new Backdrop(Place.Bedroom), Group("room", 2000, 40, 1800, 800, part.itemsList));
    }

    /// <summary>A thing; where no picture is named, a shelf.</summary>
    static Node Look(Sprite? picture, float y, float size)
    {
        if (picture is not null) return Pic(picture, 0, y, size);
        var shelf = Shelf(2, 0, y - size * .48f, 420, 190);
        for (var board = 1; board <= 2; board++) shelf[$"board {board}"].Add(Group("books", 0, -14, 300, 130, new Sprite[] { "📕", "📗", "📘" }.Select((book, i) => Pic(book, i * 95 - 95, 0, 112))));
        shelf.Zoom = size / 430;
        return shelf;
    }

    static Node Quiz(C1_L13_V8 part, params IReadOnlyList<(string Line, Sprite? Picture)> things)
    {
        part.problems = [.. things.Select(t => Ask(t.Line))];
        return Scene(part, things.Select((thing, i) => QuizPicture(-700 + i * 3 % 10 % 5 * 350, i * 3 % 10 < 5 ? 225 : -125, 310, 310, part.ClickItem, i, Look(thing.Picture, 0, 245))));
    }

    public Node V3() => On(Place.LivingRoom, Quiz(new C1_L15_V3 { isAnimation = true },
        ("Where is the basket?", "🧺"), ("Where is the bin?", "🗑️"), ("Where is the bed?", "🛏️"), ("Where is the shelf?", null), ("I see a wheel. Do you?", "🛞"),
        ("Find the kite.", "🪁"), ("Find the puzzle.", "🧩"), ("Find the robot.", "🤖"), ("Where is the doll?", "🪆"), ("Where is the train?", "🚂")));

    // A place for things; what it gets are its first children, hidden at first.
    static Node Spot(int number, float x, float y, Sprite? picture, params IReadOnlyList<(Sprite Thing, float X, float Y)> gets) => Group($"slot {number}", x, y, 400, 360,
        [new Shape { Color = "#FFF6E4", Radius = 60, Shadow = 10 }, new InventorySlot { slotIdx = number }, .. gets.Select(g => Later(Pic(g.Thing, g.X, g.Y, 130, new PopUp()))), Look(picture, -30, 270)]);

    public Node V4()
    {
        var part = new C1_L15_V4 { isTutorial = true };
        Sprite[] toys = ["🍌", "⚽", "📘", "🧸", "🚗", "🧩"];
        Node[] homes = [.. toys.Select((toy, i) => DropQuiz.Dragged(toy, i, -625 + i * 250, 0, 200))];
        part.itemsList = [.. homes.Select(home => home[0])];
        part.slotsList =
        [
            Spot(0, -660, 190, "🛏️", ("🧸", -20, 80)), Spot(1, -220, 190, "🧺", ("🚗", -95, 95), ("⚽", 0, 120), ("🧩", 95, 95)),
            Spot(2, 220, 190, null, ("📘", 0, 110)), Spot(3, 660, 190, "🗑️", ("✨", 0, 120)),
        ];
        part.problems =
        [
            Ask("Look! Put the book on the shelf."), Ask("Put the book on the shelf."), Ask("Put the old banana in the bin."), Ask("Put the teddy in the bed."),
            Ask("Put the ball in the basket."), Ask("Put the puzzle in the basket."), Ask("Put the car in the basket."),
        ];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[2], part.slotsList[2][0]);
        part.dragItemsPanel = Group("toys", 0, -195, 1560, 240, [new Shape { Color = "#FFD3DA", Bottom = "#FF9FB0", Radius = 70 }, .. homes]);
        (part.dragItemsPanel.Scale, part.dragItemsPanel.Active) = (new(1, .01f), false);
        return Scene(part, [new Backdrop(Place.Bedroom), .. part.slotsList, part.dragItemsPanel, part.wrongSign = WrongSign(150), part.cursorObj = Finger()]);
    }

    public Node V5()
    {
        var part = new C1_L15_V5 { isTutorial = true };
        Sprite[] things = ["👕", "📰", "🪁", "🤖", "🪆"];
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Dragged(thing, i, -520 + i * 260, -200, 210))];
        part.itemsList = [.. homes.Select(home => home[0])];
        part.slotsList =
        [
            Spot(0, -660, 190, "🧺", ("👕", 0, 110)), Spot(1, -220, 190, "🗑️"),
            Spot(2, 220, 190, null, ("🪁", -80, 110), ("🪆", 80, 110)), Spot(3, 660, 190, "📦", ("🤖", 0, 110)),
        ];
        part.problems =
        [
            Ask("Look! Put the T-shirt in the basket."), Ask("Put the old newspaper in the bin."), Ask("Put the kite on the shelf."),
            Ask("Put the robot in the box."), Ask("Put the doll on the shelf."), Ask("Put the T-shirt in the basket."),
        ];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[0], part.slotsList[0][0]);
        return Scene(part, [new Backdrop(Place.Playground), .. part.slotsList, .. homes, part.wrongSign = WrongSign(150), part.cursorObj = Finger()]);
    }

    public Node V6()
    {
        var talk = Dialogue(
            ("fox", "What is in the basket?", "🧺"), ("pip", "A wheel! I see a wheel.", "🛞"),
            ("pip", "And what is in the box?", "📦"), ("fox", "A red car! It has no wheels.", "🚗"),
            ("fox", "Can we build a car for the robot?", "🤖"), ("pip", "Yes! Let's build it!", "🛠️"));
        // Every picture of a car has wheels; this one has none yet.
        var picture = talk.Tree().First(n => n.Name == "🚗");
        var car = Car(0, 0, false);
        car.Zoom = .72f;
        picture.Parent!.Add(car);
        picture.Hide();
        return talk;
    }

    public Node V7()
    {
        var part = new C1_L15_V7();
        // Where the robot is built, and where the car stands.
        const float robot = -250, car = 440;
        Node Piece(int number, float x, float y, float width, float height, Node look) => Group($"item {number}", x, y, width, height, new Shape { Color = Color.Clear }, new DraggableItem { itemIdx = number }, look);
        part.itemsList =
        [
            Car(car, -160, false), Head(false, -760, 230), Piece(2, -760, -10, 230, 150, Group("face", 0, 0, 200, 150, FaceOf())), Body(robot, 40),
            Piece(4, 90, 340, 100, 240, Arm(0, 0, 0)), Piece(5, 250, 340, 100, 240, Arm(0, 0, 0)), Piece(6, 450, 340, 230, 200, Legs(0, 0)), Piece(7, 760, 330, 300, 180, Group("wheels", 0, 0, 300, 170, Pic("🛞", -72, 0, 160), Pic("🛞", 72, 0, 160))),
            Later(Piece(8, -760, 230, 230, 300, Head(true, 0, 0))), Later(Robot(robot, 80, 1)), Later(Robot(robot, 80, 2)), Later(Robot(robot, 80, 3)), Later(Robot(robot, 80, 4)),
            Later(Piece(13, car, -160, 640, 330, Car(0, 0, true))), Later(Car(60, -60, true, Seated())),
        ];
        // What can't be dragged lets a drop through to its place.
        foreach (var still in new[] { 0, 1, 3, 9, 10, 11, 12, 14 }) part.itemsList[still].Touchable = false;
        static Node Seated()
        {
            var rider = Robot(30, 190, 3);
            rider.Zoom = .8f;
            return rider;
        }
        (float X, float Y, float Width, float Height)[] places = [(-760, 230, 300, 300), (robot, 130, 330, 480), (robot + 120, 40, 330, 420), (robot - 120, 40, 330, 420), (robot, -150, 420, 380), (car, -160, 660, 380), (robot, 60, 460, 680)];
        part.slotsList = [.. places.Select((p, i) => Later(Group($"slot {i}", p.X, p.Y, p.Width, p.Height, new Shape { Color = Color.Yellow.Fade(.22f), Radius = 60, Border = 8, BorderColor = Color.Yellow.Fade(.7f) }, new InventorySlot { slotIdx = i })))];
        part.problems =
        [
            Ask("Put the eyes and the mouth on the head."), Ask("Put the head on the robot."), Ask("Give the robot an arm."), Ask("And the other arm!"), Ask("Now the legs. The robot can stand!"),
            Ask("Put the wheels on the car."), Ask("Bring the car to the robot."), Ask("Beep, beep! Goodbye, robot!"),
        ];
        return Scene(part, [new Backdrop(Place.Meadow), Friend("pip", -790, Pose.Point, .42f), Friend("fox", 850, Pose.Point, .42f, -300), .. part.slotsList, .. part.itemsList, part.wrongSign = WrongSign(200)]);
    }

    public Node V8()
    {
        var part = new C1_L15_V8();
        return On(Place.Party, WithCounter(Quiz(part,
            ("Touch the basket.", "🧺"), ("Touch the wheel.", "🛞"), ("Touch the bin.", "🗑️"), ("Touch the bed.", "🛏️"), ("Touch the shelf.", null),
            ("Touch the robot.", "🤖"), ("Touch the teddy.", "🧸"), ("Touch the car.", "🚗"), ("Touch the T-shirt.", "👕"), ("Touch the book.", "📘")), part));
    }
}
