/*
 * Builds a workshop game in which pieces are dragged to a robot and a car. V7 fills itemsList with
 * the loose pieces and also with each stage of the finished work, most of the later ones hidden,
 * so that a drop can be answered by hiding one item and showing another. The seven drop places
 * follow the order of the first seven questions. Still, Drag, Piece, Car and Built make the items,
 * and the places of robot and car are shared by looks and drop places.
 */
namespace Kestova.Camps;

// At night in the laboratory a robot is built, and with his legs he comes alive.
public sealed partial class C1_L15
{
    /// <summary>
    /// Sizes the robot in all stages. For the living one it gives .8 * 1.6 = 1.28, and his feet
    /// stand at 50 - 300 * 1.28 = -334.
    /// </summary>
    const float Tall = .8f;
    /// <summary>
    /// Looks and drop places both use these, so moving one here keeps them together.
    /// </summary>
    static readonly Vector2 robotAt = new(-260, 50), carAt = new(470, -210);

    public Node V7()
    {
        var part = new C1_L15_V7();
        static Node Still(Node look)
        {
            // What can't be dragged lets a drop through to its place.
            look.Touchable = false;
            return look;
        }
        // The number must be the piece's index in itemsList, since it is how a dragged piece is
        // known.
        static Node Drag(int number, float x, float y, float width, float height, Node look) => Group($"item {number}", x, y, width, height,
            new Shape { Color = Color.Clear }, new DraggableItem { itemIdx = number }, look);
        static Node Piece(Sprite piece, float size) => Pic(piece, 0, 0, size).Floating();
        // The mouse has found a seat already.
        static Node Car(Sprite car) => AsOne(Friend("🐁", -60, Pose.Cheer, 1, 60).Floating(), Piece(car, 680));
        // Builds a whole new robot on his stool from the parts named, so each stage is a picture
        // of its own and not a change to the last one.
        static Node Built(params string[] some) => Still(AsOne(Pic("scenery/stool", robotAt.X, -238, 260), Robot(robotAt.X, robotAt.Y, Tall, some)));
        // The order matters: 3, 9, 10 and 11 are the robot with body, head, one arm and both arms,
        // and 12 is the one who stands and cheers.
        part.itemsList =
        [
            Still(AsOne(AsOne(SideBySide(2, 330).Select(x => Pic("scenery/stool", x, -115, 190))), Car("car without wheels")).At(carAt.X, carAt.Y)),
            Still(Pic("head without a face", -690, 60, 360)),
            Drag(2, -200, 320, 220, 210, Piece("robot's face", 270)),
            Built("robot's body"),
            Drag(4, 80, 310, 220, 210, Piece("robot's right arm", 270)),
            Drag(5, 370, 310, 220, 210, Piece("robot's left arm", 270)),
            Drag(6, 680, 320, 220, 230, Piece("robot's legs", 290)),
            Drag(7, 740, 70, 330, 150, Piece("car wheels", 420)),
            Later(Drag(8, -690, 60, 280, 300, Piece("robot's head", 360))),
            Later(Built("robot's body", "robot's head")),
            Later(Built("robot's body", "robot's left arm", "robot's head")),
            Later(Built("robot's body", "robot's left arm", "robot's right arm", "robot's head")),
            Still(Later(Friend("robot", robotAt.X, Pose.Cheer, Tall * 1.6f, robotAt.Y - 300 * Tall * 1.6f))),
            Later(Drag(13, carAt.X, carAt.Y, 600, 280, Car("scenery/car"))),
            Still(Later(Friend("robot", 60, Pose.Drive, 1.3f, -350).AtIt())),
            // Nobody asks for it, but there is more to choose from.
            Drag(15, -850, -315, 150, 150, Pic("🎩", 0, 0, 160)),
        ];
        (float X, float Y, float Width, float Height)[] places =
        [
            (-690, 60, 320, 340),
            // Head and legs may be dropped anywhere on him.
            (robotAt.X, robotAt.Y, 460, 680),
            (robotAt.X + 170, robotAt.Y - 60, 320, 420),
            (robotAt.X - 170, robotAt.Y - 60, 320, 420),
            (robotAt.X, robotAt.Y, 460, 680),
            (carAt.X, carAt.Y, 640, 340),
            (robotAt.X, robotAt.Y, 460, 680),
        ];
        // Hidden at first. The light is 1.7 times the longer side: 680 gives 1156, so it shines
        // out around the robot.
        part.slotsList = [.. places.Select((p, i) => Later(Group($"slot {i}",
            p.X, p.Y, p.Width, p.Height,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Pic("soft light", 0, 0, Math.Max(p.Width, p.Height) * 1.7f))))];
        // Eight questions but seven drop places: nothing is dragged for the goodbye.
        part.problems =
        [
            Ask("Put his face on. Hello, robot!"),
            Ask("Put the head on the robot."),
            Ask("Give the robot an arm."),
            Ask("And the other arm!"),
            Ask("Now the legs. The robot can stand!"),
            Ask("Put the wheels on the car."), Ask("Take the car to the robot."), Ask("Beep, beep! Goodbye, robot!"),
        ];
        // The items lie above the drop places. That is why those which can't be dragged must let a
        // drop pass.
        return Scene(part,
        [
            Landscape(new(Place.Laboratory, Mood.Night), 1.2f, 0, 60),
            Pic("soft light", -200, 60, 1500),
            Plank(285, 480, 1100, 34),
            Pic("scenery/stool", -690, -195, 280),
            AsOne(new[] { -200, 170, 280, 620, 740 }.Select(x => Cord("#FFF6E0", 7, new(x, 470), new(x, 340)))),
            .. part.slotsList,
            .. part.itemsList,
            part.wrongSign = WrongSign(200),
        ]);
    }
}
