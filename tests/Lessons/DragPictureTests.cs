/*
 * Checks pictures that a part judges through a callback, numbered pictures on a C2_Level, and
 * typed cards on an IntroDragPart, up to a whole practice with its opening screen and pointer.
 * Picture makes something touchable, and Place puts it on the stage inside a scene and runs a
 * frame before anything is dragged. Judge and Swallow play the script: CheckDroppedItem learns
 * which item met which slot and answers through its callback. The part's settings then decide the
 * item's parent, position and touch, which the tests compare.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>Pictures whose part judges them, numbered ones, and cards with types.</summary>
public class DragPictureTests
{
    /// <summary>
    /// The empty scene "next" serves the test in which playing another scene ends the part.
    /// </summary>
    readonly LessonStage stage = new(new BuiltInContent(new() { ["next"] = () => Scene(new Part()) }));

    /// <summary>
    /// x counts from the parent's middle: an item at 20 in a home at -400 stands at -380 on the
    /// stage.
    /// </summary>
    static Node Picture(string name, float x, params IEnumerable<IPiece> with) => new(name) { Position = new(x, 0), Size = new(200, 200), With = { new Shape(), with } };

    T Place<T>(T part, params IEnumerable<IPiece> with) where T : Part
    {
        stage.Player.mainPanelTrans!.Add(Scene(part, with));
        stage.Frame();
        return part;
    }

    sealed class Judge(bool isRight) : Part
    {
        public readonly List<string> Heard = [];

        public override void BeginDrag(int itemIdx) => Heard.Add($"begin {itemIdx}");
        /// <summary>
        /// The rows expect -400, which is the home's x and not the item's own -380.
        /// </summary>
        public override void SelfDropped(Vector2 vecWrongSignPos) => Heard.Add($"back to {vecWrongSignPos.X}");

        /// <summary>
        /// The verdict comes before the method returns, so the drop is settled without running the
        /// stage any further.
        /// </summary>
        public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
        {
            Heard.Add($"{itemIdx} on {slotIdx}");
            callback(isRight);
        }
    }

    // Rules: which of the settings are on. Then what the part hears, whose child the item is, where it stands there, and whether it can be touched.
    [Theory]
    [InlineData(false, "canDrag", "begin 7, 7 on 3, back to -400", "home", 20, true)]
    [InlineData(true, "canDrag into", "begin 7, 7 on 3", "slot", 0, false)]
    [InlineData(true, "canDrag into back", "begin 7, 7 on 3", "slot", 20, true)]
    [InlineData(true, "canDrag back", "begin 7, 7 on 3", "home", 20, true)]
    [InlineData(true, "canDrag", "begin 7, 7 on 3", "home", -560, false)]
    [InlineData(true, "", "", "home", 20, true)]
    public void The_part_judges_and_its_settings_place(bool isRight, string rules, string heard, string parent, float x, bool isTouchable)
    {
        var item = Picture("item", 20, new DraggableItem { itemIdx = 7 });
        // The rules are looked up as words: "canDrag into" sets canDrag and
        // needChangeParentAfterRightDrop. An empty string sets none, and then not even BeginDrag
        // is heard.
        var part = Place(new Judge(isRight),
            new DragDropPart { canDrag = rules.Contains("canDrag"), needChangeParentAfterRightDrop = rules.Contains("into"), needStayFirstPosAfterRightDrop = rules.Contains("back") },
            Make.Group("home", -400, 0, 300, 300, item),
            Picture("slot", 400, new InventorySlot { slotIdx = 3 }));
        stage.Drag("item", "slot");
        Assert.Equal(heard, string.Join(", ", part.Heard));
        // x is measured in the new parent: 0 in the slot is its middle, 20 at home is where the
        // item began, and -560 at home is -960 on the stage.
        Assert.Equal((parent, x, isTouchable), (item.Parent!.Name, item.LocalPosition.X, item.Get<Shape>()!.Touchable));
        // What was placed rightly stays.
        var before = part.Heard.Count;
        stage.Drag("item", "slot");
        // Both sides must agree: after a right drop nothing new is heard, and after a wrong one
        // the item can be dragged again. The row without canDrag hears nothing either time, which
        // fits its isRight of true.
        Assert.Equal(isRight, part.Heard.Count == before);
        Assert.Empty(stage.Complaints);
    }

    /// <summary>Takes each picture out of sight when it is dropped.</summary>
    sealed class Swallow : Part
    {
        public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
        {
            // Hidden before the verdict, so the item has to be placed while it is already out of
            // sight. This relies on draggedItem still being set during the check.
            Node.Get<DragDropPart>()!.draggedItem!.Hide();
            callback(true);
        }
    }

    [Fact]
    public void A_picture_keeps_its_size_on_the_way_and_its_place_when_its_drop_hid_it()
    {
        var item = Picture("item", 0, new DraggableItem(), Picture("face", 0)).Fill();
        Place(new Swallow(), new DragDropPart { canDrag = true, needChangeParentAfterRightDrop = true },
            Make.Group("home", -400, 0, 300, 200, item), Picture("slot", 400, new InventorySlot()));
        stage.World.PointerDown(item.Middle);
        stage.World.PointerMove(item.Middle + new Vector2(100, 0));
        // The item fills its home, but hangs under another node while it is dragged. It must keep
        // the home's 300 by 200 and not fill that node.
        Assert.Equal(new Vector2(300, 200), item.Extent);
        // Let go 50 beside the middle, so that lying exactly in the middle later is the part's
        // work and not the pointer's.
        stage.World.PointerUp(stage["slot"].Middle + new Vector2(50, 0));
        // The next question may need it again.
        item.Get<DraggableItem>()!.isRightDropped = false;
        item.Show();
        Assert.Equal((stage["slot"], stage["slot"].Middle), (item.Parent, item.Middle));
    }

    [Fact]
    public void A_picture_that_a_script_makes_undraggable_on_the_way_goes_home()
    {
        var item = Picture("item", 0, new DraggableItem());
        Place(new Judge(false), new DragDropPart { canDrag = true }, Make.Group("home", -400, 0, 300, 300, item));
        var at = item.Middle;
        stage.World.PointerDown(at);
        stage.World.PointerMove(at + new Vector2(100, 0));
        // No pointer is lifted here. Losing the piece must itself end the drag and put back
        // parent, position and Raised.
        item.Remove(item.Get<DraggableItem>()!);
        Assert.Equal(("home", at, false), (item.Parent!.Name, item.Middle, item.Raised));
    }

    [Fact]
    public void A_part_that_ends_takes_the_dragged_picture_with_it()
    {
        var part = Place(new Judge(false), new DragDropPart { canDrag = true }, Make.Group("home", -400, 0, 300, 300, Picture("item", 0, new DraggableItem())));
        var at = stage["item"].Middle;
        stage.World.PointerDown(at);
        stage.World.PointerMove(at + new Vector2(100, 0));
        // While it is dragged, the item belongs to the part's node and not to its home, which is
        // why it goes when the part does.
        Assert.Equal(part.Node, stage["item"].Parent);
        stage.Play("next");
        // The finger is still down when the new scene comes, and slots of two kinds now lie under
        // it. Its release must not reach the old part, which has heard only the beginning.
        stage.Player.mainPanelTrans!.Add(Picture("slot", 0, new DragSlot(), new InventorySlot()));
        stage.World.PointerUp(stage["slot"].Middle);
        Assert.Null(stage.Find("item"));
        Assert.Equal(["begin 0"], part.Heard);
        Assert.Empty(stage.Complaints);
    }

    /// <summary>
    /// Item and slot both have the number 2, so asking for 0 makes the same pair wrong. In the
    /// third column + is an active node and - an inactive one: Disable takes item and slot away,
    /// while Enable and Remain leave them.
    /// </summary>
    [Theory]
    [InlineData(DragType.Disable, 2, "item- slot- result+ wrong-")]
    [InlineData(DragType.Enable, 2, "item+ slot+ result+ wrong-")]
    [InlineData(DragType.Remain, 2, "item+ slot+ result+ wrong-")]
    // The part asks for another number.
    [InlineData(DragType.Remain, 0, "item+ slot+ result- wrong+")]
    // The part takes no answers now.
    [InlineData(DragType.Remain, 2, "item+ slot+ result- wrong-", false)]
    public void Numbered_pictures_fit_their_number(DragType type, int asked, string shown, bool canDrag = true)
    {
        // Both start active, yet the row in which nothing is judged expects them inactive, so the
        // pieces have to hide them before the first drop.
        Node wrong = new("wrong"), result = new("result") { Position = new(0, 300) };
        var item = new C_DragItem { dragIdx = 2, closeBtn = wrong };
        Place(new C2_Level { canDrag = canDrag, draggedItemIdx = asked }, Picture("item", -300, item, wrong), Picture("slot", 300, new C_Inventory_Slot { slotIdx = 2, dragType = type, resultObj = result }), result);
        var nodes = new[] { item.Node, stage["slot"], result, wrong };
        stage.Drag("item", "slot");
        Assert.Equal(shown, string.Join(' ', nodes.Select(n => n.Name + (n.Active ? "+" : "-"))));
        item.Node.Show();
        // Holds for each row: once shown, the item is back where it began, whether it was right,
        // wrong or not taken.
        Assert.Equal(-300, item.Node.Position.X);
        // Only an item that is ready once more can be wrong again.
        stage.Run(1);
        // A right drop leaves the flag set with Disable and Remain. With Enable the item is ready
        // again within the second, so the flag is off.
        Assert.Equal(type != DragType.Enable && asked == 2 && canDrag, item.isCorrectAnswer);
    }

    // Two cards of type i1, one of i2; a slot for i1, a panel for i2 and i3. Each drop: card > place.
    [Theory]
    [InlineData("a>slot", 100, 0, "slot")]
    [InlineData("a>panel", 0, 1, "home")]
    [InlineData("c>panel", 0, 1, "home")]
    [InlineData("a>slot b>slot", 100, 1, "slot")]
    [InlineData("a>slot c>panel", 200, 0, "slot")]
    public void Typed_cards_go_where_their_type_is_accepted_when_it_is_asked_for(string drops, int score, int wrong, string whereA)
    {
        // Each card has a home of its own, and [0] takes the card out of that group. A parent
        // whose name starts with "home" thus means that the card came back.
        Item Typed(string name, float x, Item.ItemType type) => Make.Group($"home {name}", x, -300, 200, 200, Picture(name, 0, new Item { itemType = type }, Later("wrong", new Node())))[0].Get<Item>()!;
        Item[] cards = [Typed("a", -300, Item.ItemType.i1), Typed("b", 0, Item.ItemType.i1), Typed("c", 300, Item.ItemType.i2)];
        // The types are asked for in this order. "c>panel" is wrong at first because i1 is asked,
        // though the panel takes i2; after "a>slot" the same drop is right and makes 200.
        // "a>panel" fails the other way round: i1 is asked, but the panel doesn't take it.
        var part = Place(new IntroDragPart { answerTypeList = [Item.ItemType.i1, Item.ItemType.i2, Item.ItemType.i1], contentList = ["", "", "", "", ""] }, [
            .. cards.Select(c => c.Node.Parent!),
            Picture("slot", -300, new Slot { acceptedItemType = Item.ItemType.i1 }),
            // It overlaps the first slot: one drop counts once.
            Picture("twin", -300, new Slot { acceptedItemType = Item.ItemType.i1, isOccupied = drops.Contains('b') }),
            Picture("panel", 300, new SlotPanel { acceptTypeList = [Item.ItemType.i2, Item.ItemType.i3] })]);
        // Without b in the row the twin is free, so one drop covers two slots that would accept it
        // and must still score 100 once. With b it is occupied, so b finds no free slot after a.
        foreach (var drop in drops.Split(' ')) stage.Drag(drop.Split('>')[0], drop.Split('>')[1]);
        Assert.Equal((score, wrong), (part._score, part._clickWrongCount));
        Assert.StartsWith(whereA, cards[0].Node.Parent!.Name);
        Assert.All(cards, c => Assert.Equal(c.Node.Parent!.Middle, c.Node.Middle));
        // When the cards are dealt again, their places are free.
        foreach (var card in cards) card.Node.MoveUnder(part.Node);
        // Moving the card elsewhere must be enough to free the slot, for nothing here resets it.
        Assert.True(stage["slot"].Get<Slot>()!.AcceptsItem(Item.ItemType.i1));
    }

    [Fact]
    public void A_practice_opens_with_its_screen_and_shows_how_it_is_done()
    {
        var scene = Shadows([new("cat", "🐱", "A cat.", ""), new("dog", "🐶", "A dog.", "")]);
        var part = scene.Get<IntroDragPart>()!;
        // "start" is hidden at first and has to be shown by the part, some time after the first
        // line.
        scene.Add(Later("fScreen", Make.Group("", 0, 0, 100, 100, new Node("title"), Later("start", new Node()))));
        stage.Player.mainPanelTrans!.Add(scene);
        stage.Run(1.1f);
        Assert.Equal(("A cat.", false), (stage.Subtitle, scene["fScreen"]["start"].Active));
        stage.Run(5);
        Assert.True(scene["fScreen"]["start"].Active);
        stage.Run(2);
        Assert.Equal("A dog.", stage.Subtitle);
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        part.Next();
        Assert.Equal("Look! Everything has a shadow.", stage.Subtitle);

        // The pointer takes a second to the card and two to its place; seven seconds after the dealing the first question is asked.
        stage.Run(2.1f);
        Assert.False(part.firstObj!.Shown);
        // A drag during the demonstration must change nothing. The score of 100 further down,
        // after the cat, confirms that this one didn't count.
        stage.Drag("dog", "shadow 2");
        Assert.Equal("Look! Everything has a shadow.", stage.Subtitle);
        stage.Run(2.1f);
        Assert.Equal(part.secondObj, part.clone_fObj!.Parent);
        // The three waits since the dealing add up to 7.2 seconds, just past the seven after which
        // the question comes.
        stage.Run(3);
        Assert.Equal((true, "Find the shadow of the cat."), (part.firstObj.Shown, stage.Subtitle));
        stage.Services.Stays = true;
        stage.Drag("cat", "shadow 1");
        // While one looks at the cat from close by, the dog stays where it is.
        stage.Drag("dog", "shadow 2");
        Assert.Equal(100, part._score);
        stage.Run(2.4f);
        Assert.Equal("Find the shadow of the dog.", stage.Subtitle);
        stage.Drag("dog", "shadow 2");
        // All jump together, and come back to their places.
        Assert.True(stage.Until(() => stage["cat"].Middle.Y > stage["shadow 1"].Middle.Y + 9));
        // The wait above ends in mid-jump, with the cat more than 9 above its shadow. It must then
        // be back to within .1, which leaves room for rounding.
        stage.Run(.65f);
        Assert.True(Vector2.Distance(stage["shadow 1"].Middle, stage["cat"].Middle) < .1f);
        Assert.True(stage.Until(() => stage.Services.Advanced == 1));
    }
}
