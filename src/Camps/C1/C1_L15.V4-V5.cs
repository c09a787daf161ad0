/*
 * Builds two games in which things are dragged to the places where they belong. V4 and V5 go the
 * same way: they lay out the things with DropQuiz.Lying, build the holders, write the questions,
 * point the tutorial at one thing and its landing picture, and put it all into a scene. Holder
 * makes a drop place whose hidden pictures show what has arrived. The indexes in itemsList and
 * slotsList and the order of a holder's children are relied on, so they can't be changed alone.
 */
namespace Kestova.Camps;

// Two places where one doesn't tidy up every day: a ship after a storm, and a house in a tree.
public sealed partial class C1_L15
{
    /// <summary>A place for things: what it gets are its first children, hidden at first. Behind stands what holds them, and before them what covers them.</summary>
    static Node Holder(int number, float x, float y, float width, float height, Node behind, Node before, params IEnumerable<Node> gets)
    {
        // The back is listed after the things it holds, which keeps their child indexes starting
        // at 0. Being lowered, it stands behind them all the same.
        behind.Lowered = true;
        // Child 0 is the first thing received, and the tutorials read it as slotsList[n][0]. A
        // holder that gets nothing, such as the bin in V5, has its back as child 0.
        return Group($"slot {number}", x, y, width, height,
        [
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = number },
            .. gets.Select(thing => Later(thing)),
            behind,
            before,
        ]);
    }

    /// <summary>
    /// Looks like a plain picture, but pops up when it is shown.
    /// </summary>
    static Node Lands(Sprite thing, float x, float y, float size) => Pic(thing, x, y, size, new PopUp());

    public Node V4()
    {
        var part = new C1_L15_V4 { isTutorial = true };
        // The storm has hung them up. Two stay there.
        Sprite[] toys = ["🍌", "⚽", "📘", "🧸", "🚗", "🧩", "🧢", "🔑"];
        // Mixes the toys along the rope: i * 5 % 8 gives 0, 5, 2, 7, 4, 1, 6, 3, so no two share a
        // place. The book, i = 2, gets place 2, at x -640 + 2 * 175 = -290 and y 90 - 2 * 5 * 2 =
        // 70. The ends hang at 90 and the middle at 66, as a rope sags.
        Node[] homes = [.. toys.Select((toy, i) => DropQuiz.Lying(toy, i, -640 + i * 5 % 8 * 175, 90 - i * 5 % 8 * (7 - i * 5 % 8) * 2, 185))];
        // The list holds what lies in each home, its first child, and not the home itself.
        part.itemsList = [.. homes.Select(home => home[0])];
        // The number given to each holder is its index here. An empty AsOne() fills the argument
        // where nothing stands behind or before.
        part.slotsList =
        [
            // The captain is asleep, and goes on sleeping.
            Holder(0, -590, -190, 640, 420, Friend("fox", 0, Pose.SleepInBed, .98f, -190), AsOne(), Lands("🧸", 130, 100, 230)),
            Holder(1, 0, -190, 380, 420, AsOne(), Pic(Basket, 0, 0, 400), AsOne(Lands("robot's head", 0, 250, 290), Lands("🚗", 0, 410, 200)), Lands("⚽", -70, 130, 190), Lands("🧩", 90, 120, 190)),
            Holder(2, 380, -120, 370, 560, AsOne(Pic("scenery/open cupboard", 0, 0, 570)), AsOne(), Lands("📘", 0, 45, 160)),
            Holder(3, 770, -190, 330, 420, AsOne(), Pic(Bin, 0, 0, 390), AsOne(new PopUp(), Friend("🐒", 0, Pose.Cheer, .75f, 40), Lands("🍌", -120, 290, 140))),
        ];
        // The first two questions ask for the same book: the first belongs to the tutorial, which
        // points at toy 2 and slot 2.
        part.problems =
        [
            Ask("Look! Put the book on the shelf."),
            Ask("Put the book on the shelf."),
            Ask("Put the old banana in the bin."),
            Ask("Put the teddy in bed."),
            Ask("Put the ball in the basket."),
            Ask("Put the puzzle in the basket."),
            Ask("Put the car in the basket."),
        ];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[2], part.slotsList[2][0]);
        // All the toys hang in one panel, so they can unroll together. It starts switched off and
        // pressed to a hundredth of its height.
        part.dragItemsPanel = Group("toys", 110, 300, 1500, 200, homes);
        (part.dragItemsPanel.Scale, part.dragItemsPanel.Active) = (new(1, .01f), false);
        // Seven views go with the seven questions: 0 and 1 in the rain, 2 by day, 3 and 4 in the
        // evening, 5 and 6 at night. They tilt by -1.5 and 1.5 in turn, as a ship rolls. The toys
        // come after the holders and so pass over them.
        return Scene(part,
        [
            // The storm goes, and the stars come.
            WithEachQuestion(Enumerable.Range(0, 7).Select(i => Landscape(new(Place.ShipDeck, i < 2 ? Mood.Day | Mood.Rain : i < 3 ? Mood.Day : i < 5 ? Mood.Evening : Mood.Night), 1.12f).Turned(i % 2 * 3 - 1.5f))),
            .. part.slotsList,
            part.dragItemsPanel,
            Stroke("M -1000 -520 Q 120 -330 1000 -520", 16, "#C98E5C", "#9A6844"),
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]);
    }

    public Node V5()
    {
        var part = new C1_L15_V5 { isTutorial = true };
        // Nothing lies beside the place where it belongs.
        (Sprite Thing, float X, float Y, float Size)[] things = [("👕", 10, -10, 280), ("📰", 330, -285, 270), ("🪁", 330, 330, 320), (Whole, -250, -250, 340), ("🪆", -790, -265, 330), ("⚽", 690, -300, 220), ("📘", -530, -285, 220)];
        // The index given to Lying is the row's, and itemsList keeps that order, so thing 0 is the
        // T-shirt the tutorial points at.
        Node[] homes = [.. things.Select((thing, i) => DropQuiz.Lying(thing.Thing, i, thing.X, thing.Y, thing.Size))];
        part.itemsList = [.. homes.Select(home => home[0])];
        // Somebody lives in the basket.
        part.slotsList =
        [
            Holder(0, -690, 0, 400, 400, AsOne(), Pic(Basket, 0, -30, 400), AsOne(new PopUp(), Friend("rabbit", 0, Pose.Cheer, .62f, -30).PutsOn("👕"), Pic(Basket, 0, -30, 400))),
            Holder(1, -320, -20, 330, 360, AsOne(), Pic(Bin, 0, -10, 370)),
            Holder(2, 715, 220, 460, 420, Plank(0, -130, 430, 44), AsOne(), Lands("🪁", -100, 20, 260), Lands("🪆", 110, 0, 240)),
            Holder(3, 330, -10, 380, 400, AsOne(), Pic("open-box", 0, 0, 420), Lands(Whole, 0, 190, 420)),
        ];
        // The T-shirt is asked for twice, first as the tutorial and again at the end. Ball and
        // book are never asked for and only give more to choose from.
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
        // Six views for six questions, evening for the first three and then night. The things lie
        // straight in the scene here, without a panel, and after the holders, so that they can be
        // dragged over them.
        return Scene(part,
        [
            // High up in an oak, with no walls.
            WithEachQuestion(Enumerable.Range(0, 6).Select(i => Landscape(new(Place.Forest, i < 3 ? Mood.Evening : Mood.Night), 1.5f, 0, -230))),
            // A rail, so that nobody falls down.
            Plank(0, -10, 2000, 34), AsOne(SideBySide(11, 190).Select(x => Plank(x, -90, 26, 190))),
            Near("jungle giant", 760, 120, 1150),
            Stretched("scenery/boards", 0, -360, 2000, 460).Lit("#F0B988"),
            Friend("pip", 10, Pose.Hold, 1.25f, -240),
            Near("bough", 560, 470, 1100), Near("bough", -560, 500, 1100).Mirrored(),
            Pic("soft light", -330, 270, 700), Cord("#8A5A3C", 8, new(-330, 540), new(-330, 370)), Pic("🏮", -330, 290, 230),
            .. part.slotsList,
            .. homes,
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]);
    }
}
