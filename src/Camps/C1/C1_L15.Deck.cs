using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Two places where one doesn't tidy up every day: a ship at sea, and a house in a tree.
public sealed partial class C1_L15
{
    /// <summary>A place for things: what it gets are its first children, hidden at first. Behind stands what holds them, and before them what covers them.</summary>
    static Node Holder(int number, float x, float y, float width, float height, Node behind, Node before, params IEnumerable<Node> gets)
    {
        behind.Lowered = true;
        return Group($"slot {number}", x, y, width, height,
        [
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = number },
            .. gets.Select(thing => Later(thing)),
            behind,
            before,
        ]);
    }

    static Node Lands(Sprite thing, float x, float y, float size) => Pic(thing, x, y, size, new PopUp()).Floating();

    public Node V4()
    {
        var part = new C1_L15_V4 { isTutorial = true };
        Sprite[] toys = ["🍌", "⚽", "📘", "🧸", "🚗", "🧩"];
        Node[] homes = [.. toys.Select((toy, i) => DropQuiz.Lying(toy, i, -560 + i * 224, i % 2 * 40 - 20, 185))];
        part.itemsList = [.. homes.Select(home => home[0])];
        part.slotsList =
        [
            Holder(0, -330, 10, 440, 420, Pic("scenery/wooden bed", 0, -60, 460), Duvet(70, -85, 250, 150, Color.Blue, Side.Left), Lands("🧸", -60, 10, 190)),
            Holder(1, 100, -10, 330, 420, AsOne(), Pic("🧺", 0, -50, 330), Lands("🚗", -95, 70, 170), Lands("⚽", 0, 95, 180), Lands("🧩", 95, 70, 160)),
            Holder(2, 480, 60, 330, 540, AsOne(Pic("scenery/open cupboard", 0, 0, 560).Floating(), Friend("🦜", 0, Pose.Sit, .6f, 260)), AsOne(), Lands("📘", 0, 30, 130)),
            Holder(3, 800, -10, 270, 400, AsOne(), Pic("🗑️", 0, -50, 290), AsOne(new PopUp(), Friend("🐒", 0, Pose.Cheer, .6f, -10), Lands("🍌", -90, 210, 110))),
        ];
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
        part.dragItemsPanel = Group("toys", 205, -265, 1330, 200, homes);
        (part.dragItemsPanel.Scale, part.dragItemsPanel.Active) = (new(1, .01f), false);
        return Scene(part,
        [
            // By the time all is tidy, it is time for bed.
            WithEachQuestion(Enumerable.Range(0, 7).Select(i => Landscape(new(Place.ShipDeck, i < 3 ? Mood.Day : i < 6 ? Mood.Evening : Mood.Night), 1.12f).Turned(i % 2 * 3 - 1.5f))),
            Friend("fox", -760, Pose.Sweep, 1.15f, -420, wears: "pirate hat").FacingRight(),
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
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Lying(thing, i, -480 + i * 240, -265, 190))];
        part.itemsList = [.. homes.Select(home => home[0])];
        part.slotsList =
        [
            Holder(0, -400, -10, 320, 330, Cord("#8A5A3C", 10, new(0, 60), new(0, 190)), Pic("🧺", 0, -10, 290).Floating(), Lands("👕", 0, 70, 190)),
            Holder(1, -50, -40, 270, 320, AsOne(), Pic("🗑️", 0, 0, 270)),
            Holder(2, 350, 160, 460, 330, Plank(0, -120, 460, 40), AsOne(), Lands("🪁", -110, -10, 200), Lands("🪆", 110, -10, 200)),
            Holder(3, 780, -60, 330, 360, AsOne(), Pic("open-box", 0, -20, 330), Lands("🤖", 0, 170, 210)),
        ];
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
        [
            new Backdrop(Place.Forest, Mood.Evening),
            Stroke("M 380 700 Q 330 200 380 -700", 230, "#9A6A4C", "#6E4434"),
            AsOne(SideBySide(4, 50).Select((side, i) => Stroke($"M {375 + side} {300 - i % 2 * 140} Q {335 + side} 60 {365 + side} {-160 - i % 2 * 200}", 9, "#7A5240"))),
            Stroke("M 370 -60 C 200 -190 -300 -230 -1000 -150", 64, "#9A6A4C", "#6E4434"),
            Pic("scenery/bough", 300, 430, 1100).Floating(),
            Friend("pip", -740, Pose.Sit, .75f, 35).Looks(8, -6),
            // Who lives here?
            Oval(360, -100, 170, 190, "#3E2740", "#5E3A44"),
            Friend("🐿️", 360, Pose.Sit, .36f, -180).Floating(),
            .. part.slotsList,
            .. homes,
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]);
    }
}
