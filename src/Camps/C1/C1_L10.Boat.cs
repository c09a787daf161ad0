namespace Kestova.Camps;

// Food comes by boat to a table at the beach, where everybody from the sea is hungry, and Fox, too.
public sealed partial class C1_L10
{
    // Who likes what.
    static readonly string[] fromTheSea = ["🦭", "🦀", "🐢", "fox", "🦈", "🐧", "🐙"];

    public Node V3()
    {
        // The child brings them in this order, to the left and to the right place in turn.
        int[] order = [4, 0, 6, 2, 5, 1, 3];
        static float Seat(int turn) => turn % 2 == 0 ? -130 : 470;
        float SeatOf(int dish) => Seat(Array.IndexOf(order, dish));
        var part = new C1_L10_V3 { draggableItemIdxList = order };
        Tell(part, [.. names[..7].Select(name => $"Put the {name} on the table.")]);
        part.targetTransList = [.. order.Order().Select(i => Group($"plate {i}", SeatOf(i) - 60, 60, 250, 250))];
        part.dragTransList = [.. foods[..7].Select((food, i) => Group($"item {i}",
            -420 + i % 3 * 420, 0, 290, 290, new Shape { Color = Color.Clear },
            Pic(food, 0, 0, 290),
            new DraggableItem { itemIdx = i }))];
        part.inventoryObj = Later(Group("places", 170, 60, 1300, 420, new Shape { Color = Color.Clear }, new InventorySlot()));
        Mood[] hours = [Mood.Day, Mood.Evening, Mood.Rain, Mood.Day, Mood.Night, Mood.Snow, Mood.Evening, Mood.Night];
        Node AtTheTable(int page, bool foxWaits, params IEnumerable<Node> guests) => Later(Page(new Backdrop(page % 2 == 0 ? Place.Beach : Place.Sea, hours[page]),
        [
            foxWaits ? Guest("fox", -700, 420, 620, page % 3 == 0 ? Pose.Beg : page % 3 == 1 ? Pose.Think : Pose.Shrug).Feels(Feeling.Hungry) : null,
            .. guests,
            LaidTable(170, 0, 1340, 170, page % 2 == 0 ? "#FFB59E" : "#9FD8C8"),
            .. new[] { 0, 1 }.Select(turn => Scenic.Oval(Seat(turn) - 60, -40, 330, 100, Color.White, "#BFD4EA")),
        ]));
        Node Eats(int dish, float x) => Guest(fromTheSea[dish], x + 140, 430, 500, Pose.Cheer).Feels(Feeling.Yummy);
        part.told = [.. fromTheSea.Select((who, dish) => AtTheTable(dish, who != "fox", Eats(dish, SeatOf(dish))))];
        part.asked = [.. Enumerable.Range(0, 8).Select(turn => AtTheTable(turn, turn < 6,
        [
            .. turn > 0 ? [Eats(order[turn - 1], Seat(turn - 1))] : Array.Empty<Node>(),
            .. turn < 7 ? [Guest(fromTheSea[order[turn]], Seat(turn) + 140, 430, 500, Pose.Wave).Feels(Feeling.Hungry)] : Array.Empty<Node>(),
        ]))];
        return Scene(part,
            Group("guests", 0, 0, World.Width, World.Height, part.told.Concat(part.asked)),
            Group("plates", 0, 0, 0, 0, part.targetTransList),
            part.inventoryObj,
            Scenic.Cut("M -930 170 Q 0 250 930 170 Q 900 330 760 368 H -760 Q -900 330 -930 170 Z", 12, "#E8A468", "#B06A3C"),
            Scenic.Cut("M -870 200 Q 0 268 870 200 Q 820 310 720 332 H -720 Q -820 310 -870 200 Z", 0, "#7A4228", "#A8653C"),
            Group("food", 0, -230, 0, 0, part.dragTransList),
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Later(Finger()));
    }
}
