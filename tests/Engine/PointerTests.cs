/*
 * Checks which node a pointer finds and in what order that node hears of press, drag, drop,
 * release and click. Box makes a node with a Shape to be hit and an Ear that writes what it hears,
 * with the node's name, into the shared list told. Where something must change halfway, a test
 * calls PointerDown, PointerMove and PointerUp itself; otherwise the stage's Tap and Drag do it.
 * The last two tests follow places and sizes through turned, scaled and flattened parents.
 */
namespace Kestova.Tests.Engine;

public class PointerTests
{
    readonly Stage stage = new();
    readonly List<string> told = [];

    sealed class Ear : Component, IPress, IRelease, IClick, IDrag, IDrop, IHover
    {
        public required List<string> Told;
        public Action? Dropped;

        void Tell(string what) => Told.Add($"{Node.Name} {what}");

        public void OnPress(Pointer pointer) => Tell("press");
        public void OnRelease(Pointer pointer) => Tell("release");
        public void OnClick(Pointer pointer) => Tell("click");
        public void OnDragBegin(Pointer pointer) => Tell("begin");

        public void OnDrag(Pointer pointer)
        {
            // The node follows the pointer, so a test can tell from its place that the whole way
            // was handed on.
            Node.WorldPosition += pointer.Delta;
            // Moves in a row are written once, so the lists don't depend on how many steps a drag
            // takes. The begin is written before, so there is a last entry to look at.
            if (!Told[^1].EndsWith("move")) Tell("move");
        }

        public void OnDragEnd(Pointer pointer) => Tell("end");

        public void OnDrop(Node dropped, Pointer pointer)
        {
            Tell($"got {dropped.Name}");
            Dropped?.Invoke();
        }

        /// <summary>
        /// Hovering is heard but not written, which keeps it out of the expected lists.
        /// </summary>
        public void OnEnter(Pointer pointer) { }
        public void OnExit(Pointer pointer) { }
    }

    Node Box(string name, float x, Action? dropped = null) =>
        stage.Add(new Node(name) { Position = new(x, 0), With = { new Shape(), new Ear { Told = told, Dropped = dropped } } });

    [Fact]
    public void A_drag_tells_the_drop_before_its_end_and_gives_no_click()
    {
        var slot = Box("slot", 300);
        var item = Box("item", 0);
        stage.World.PointerDown(item.Middle);
        // The item was added last, lies on top and travels with the pointer, so it would hide the
        // slot from it. Switching this off in mid-drag does not end the drag.
        item.Touchable = false;
        stage.World.PointerMove(slot.Middle);
        stage.World.PointerUp(slot.Middle);
        Assert.Equal(["item press", "item begin", "item move", "item release", "slot got item", "item end"], told);
        Assert.Equal(slot.WorldPosition, item.WorldPosition);
        told.Clear();
        item.Touchable = true;
        stage.Tap("item");
        Assert.Equal(["item press", "item release", "item click"], told);
    }

    [Fact]
    public void What_its_drop_hides_hears_no_end()
    {
        var item = Box("item", 0);
        // Added after the item, this slot lies above it and gets the drop without the item being
        // made untouchable.
        Box("slot", 300, item.Hide);
        stage.Drag("item", "slot");
        Assert.Equal("slot got item", told[^1]);
        item.Show();
        stage.Frame();
        // Coming back must not deliver the end that was withheld.
        Assert.Equal("slot got item", told[^1]);
    }

    [Fact]
    public void What_goes_away_under_the_finger_hears_nothing_more_and_falls_on_nothing()
    {
        foreach (Action<Node> goes in new Action<Node>[] { item => item.Hide(), item => item.Destroy() })
        {
            var slot = Box("slot", 300);
            var item = Box("item", 0);
            stage.World.PointerDown(item.Middle);
            stage.World.PointerMove(slot.Middle);
            goes(item);
            // The pointer goes up right over the slot, yet the slot gets nothing and the item
            // hears neither release nor end.
            stage.World.PointerUp(slot.Middle);
            Assert.Equal(["item press", "item begin", "item move"], told);
            told.Clear();
            // A slot left standing would lie in the same place as the next round's.
            slot.Destroy();
        }
    }

    [Fact]
    public void A_press_whose_release_got_lost_ends_with_the_next_one()
    {
        var item = Box("item", 0);
        stage.World.PointerDown(item.Middle);
        stage.World.PointerMove(item.Middle + new Vector2(200, 0));
        // Nothing lies at this place, so the list shows only how the new press closes the old
        // drag: with release and end, but no click.
        stage.Tap(new Vector2(5, 5));
        Assert.Equal(["item press", "item begin", "item move", "item release", "item end"], told);
    }

    [Fact]
    public void Two_buttons_on_a_node_both_answer_and_stay_dark_once_the_finger_is_gone()
    {
        var shape = new Shape();
        var (first, second) = (new Button(), new Button());
        first.Clicked.Add(() => told.Add("first"));
        second.Clicked.Add(() => told.Add("second"));
        var node = stage.Add(new Node { With = { shape, first, second } });
        stage.World.PointerDown(node.Middle, id: 1);
        Assert.True(shape.Glow);
        stage.World.PointerUp(node.Middle, id: 1);
        Assert.Equal(["first", "second"], told);
        // Both buttons light the same shape, so neither may leave it glowing after the other has
        // let go.
        Assert.False(shape.Glow);
    }

    [Fact]
    public void Touches_reach_the_nearest_ancestor_that_listens_and_pass_through_what_is_clear()
    {
        Box("below", 0);
        var card = Box("card", 0);
        card.Add(new Node("face") { With = { new Picture("🍎") { TouchAlpha = .1f } } });
        // Only the picture can be hit on the card now. It has no Ear itself, so a touch on it
        // climbs to the card.
        card.Get<Shape>()!.Touchable = false;
        stage.Tap("face");
        // Near the upper left corner the apple is clearer than TouchAlpha asks, so the touch goes
        // through to the node below.
        stage.Tap(card.WorldPosition + new Vector2(-48, 48));
        Assert.Equal(["card click", "below click"], told.Where(t => t.EndsWith("click")));
        // What is switched off on a parent holds for its children too, so the face is passed over
        // as well.
        card.Touchable = false;
        told.Clear();
        stage.Tap("face");
        Assert.Equal("below click", told[^1]);
    }

    [Fact]
    public void Turned_and_scaled_things_are_touched_where_they_are_seen()
    {
        var box = stage.Add(new Node("table") { Position = new(200, 100), Scale = new(2, 2), Angle = 90, With = { new Node("cup") { Position = new(100, 0), With = { new Shape() } } } })["cup"];
        // The cup's 100 to the right become 200 upwards through the table's scale and turn. Added
        // to the table's (200, 100) from the stage's middle at (960, 540), that gives (1160, 840).
        Assert.Equal(new Vector2(960 + 200, 540 + 100 + 200), Round(box.WorldPosition));
        // At double scale the cup reaches 100 from its middle: 95 hits and 105 misses.
        Assert.Same(box, stage.World.Touched(box.WorldPosition + new Vector2(95, -95)));
        Assert.Null(stage.World.Touched(box.WorldPosition + new Vector2(105, 0)));
        box.MoveUnder(stage.World.Root, keepPlace: true);
        // Keeping its place, the cup takes over the scale and turn that the table gave it before.
        Assert.Equal((new Vector2(200, 300), new Vector2(2, 2), 90), (Round(box.Position), Round(box.Scale), MathF.Round(box.Angle)));
    }

    [Fact]
    public void A_new_parent_keeps_the_size_on_the_stage_and_a_flat_one_keeps_the_place()
    {
        var slot = stage.Add(new Node { Size = new(200, 100), Position = new(300, 0) });
        var item = slot.Add(new Node().Fill());
        item.MoveUnder(stage.World.Root, keepPlace: true);
        // Fill ties the item to its parent's size. Moved to the root it must stay 200 by 100 and
        // not grow to the whole stage.
        Assert.Equal((new Vector2(1260, 540), new Vector2(200, 100)), (item.Middle, item.Extent));
        item.MoveUnder(slot);
        var place = item.Position;
        slot.Zoom = 0;
        // At zoom 0 every inner place falls on one point, so no position in the slot could give
        // this one. The same goes for the slot turned edge-on below, and in both cases the old
        // position must stay.
        item.WorldPosition = new(500, 500);
        slot.Zoom = 1;
        slot.Rotation = new(0, 90, 0);
        item.WorldPosition += new Vector2(10, 0);
        Assert.Equal(place, item.Position);
    }

    /// <summary>
    /// Turning leaves tiny errors in floats, so places are rounded before they are compared
    /// exactly.
    /// </summary>
    static Vector2 Round(Vector2 v) => new(MathF.Round(v.X), MathF.Round(v.Y));
}
