/*
 * Builds two tidying games, in which things lying about go to the place that a sentence names. V4
 * plays on a ship and V5 in a tree house, and both are put together alike: DropQuiz.Lying lays out
 * the things, Holder makes the places and problems holds the sentences. A place can already
 * contain pictures of what it will get, made by Lands and hidden at first. The first sentence in
 * each game is an example, and its thing and place are given to the part as tutorial targets.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Two places where one doesn't tidy up every day: a ship at sea, and a house in a tree.
public sealed partial class C1_L15
{
    /// <summary>A place for things: what it gets are its first children, hidden at first. Behind stands what holds them, and before them what covers them.</summary>
    static Node Holder(int number, float x, float y, float width, float height, Node behind, Node before, params IEnumerable<Node> gets)
    {
        // The hidden things come before this one among the children, so by list order it would be
        // drawn over them. The mark is there to put it behind.
        behind.Lowered = true;
        // The number is both the name and the slotIdx, and must equal the position in slotsList.
        // The list of gets may be empty, as for the bin in V5.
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

    /// <summary>
    /// Seven sentences for six toys, because the book is the example and is then asked for again.
    /// The basket takes three toys, so places and toys can't be matched by number.
    /// </summary>
    public Node V4()
    {
        var part = new C1_L15_V4 { isTutorial = true };
        Sprite[] toys = ["🍌", "⚽", "📘", "🧸", "🚗", "🧩"];
        // Spreads the toys from -590 to 590 in steps of 236, in turn 20 below and 20 above the
        // middle, so they don't lie in a row.
        Node[] homes = [.. toys.Select((toy, i) => DropQuiz.Lying(toy, i, -590 + i * 236, i % 2 * 40 - 20, 225))];
        part.itemsList = [.. homes.Select(home => home[0])];
        part.slotsList =
        [
            Holder(0, -330, 10, 440, 420, Pic("scenery/wooden bed", 0, -60, 460), Duvet(70, -85, 250, 150, Color.Blue, Side.Left), Lands("🧸", -60, 10, 190)),
            Holder(1, 100, -10, 330, 420, AsOne(), Pic("🧺", 0, -50, 330), AsOne(Lands("robot's head", 0, 190, 250), Lands("🚗", 0, 330, 190)), Lands("⚽", 0, 95, 180), Lands("🧩", 95, 70, 160)),
            Holder(2, 480, 60, 330, 540, AsOne(Pic("scenery/open cupboard", 0, 0, 560).Floating(), Friend("🦜", 0, Pose.Sit, .6f, 260)), AsOne(), Lands("📘", 0, 30, 130)),
            Holder(3, 800, -10, 270, 400, AsOne(), Pic("🗑️", 0, -50, 290), AsOne(new PopUp(), Friend("🐒", 0, Pose.Cheer, .6f, -10), Lands("🍌", -90, 210, 110))),
        ];
        // The example is about the book, which is toy 2 and goes to slot 2. The tutorial targets
        // below use these numbers, so a new order of toys or slots must be carried over.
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
        // The toys lie within this panel, so their places count from its middle. It starts
        // inactive and pressed to a hundredth of its height, and the toys can't be seen until it
        // is opened.
        part.dragItemsPanel = Group("toys", 205, -265, 1330, 200, homes);
        (part.dragItemsPanel.Scale, part.dragItemsPanel.Active) = (new(1, .01f), false);
        // There is a backdrop for each of the seven sentences: 0 to 2 by day, 3 to 5 in the
        // evening, 6 at night. They tilt by -1.5 and 1.5 in turn, as a ship does.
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

    /// <summary>
    /// Works as V4 does, with five things and six sentences. Here the example, the T-shirt, comes
    /// back at the very end.
    /// </summary>
    public Node V5()
    {
        var part = new C1_L15_V5 { isTutorial = true };
        Sprite[] things = ["👕", "📰", "🪁", "🤖", "🪆"];
        // These lie directly in the scene, without a panel, so the places from -680 to 680 are
        // those of the scene and the things are there from the start.
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Lying(thing, i, -680 + i * 340, -245, 300))];
        part.itemsList = [.. homes.Select(home => home[0])];
        // Somebody lives in the basket.
        part.slotsList =
        [
            Holder(0, -640, 100, 380, 400, AsOne(), Pic("🧺", 0, -30, 380), AsOne(new PopUp(), Friend("rabbit", 0, Pose.Cheer, .5f, -10).PutsOn("👕"), Pic("🧺", 0, -30, 380))),
            Holder(1, -255, 45, 330, 360, AsOne(), Pic("🗑️", 0, -10, 350)),
            Holder(2, 715, 220, 420, 420, Plank(0, -130, 430, 44), AsOne(), Lands("🪁", -100, 20, 260), Lands("🪆", 110, 0, 240)),
            Holder(3, 320, 80, 380, 400, AsOne(), Pic("open-box", 0, 0, 400), Lands("🤖", 0, 180, 280)),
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
        // The list is drawn from back to front: wall, round window, trunk and bough, floor, then
        // places and things. The slots come before the things, so a thing can pass in front of
        // them.
        return Scene(part,
        [
            // A house in a tree, seen from inside. Pip looks in.
            Plank(0, 200, 2000, 760, "#C98E5C"),
            Group("window", 15, 345, 360, 360, new Mask { Radius = 180 }, Landscape(new(Place.Forest, Mood.Evening), 1), Friend("pip", 0, Pose.Wave, .78f, -250)),
            Oval(15, 345, 380, 380, Color.Clear).Edged(30, "#8A5A3C"),
            Stroke("M 1010 700 Q 900 200 960 -300", 190, "#9A6A4C", "#6E4434"),
            Pic("scenery/bough", 560, 470, 900).Floating(),
            Box(0, -350, 2000, 480, 0, "#E3B27C", "#B98250"),
            .. part.slotsList,
            .. homes,
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]);
    }
}
