/*
 * Builds a seaside serving game: seven dishes are carried from the tray to two seats in a fixed
 * order. V3 gives a C1_L10_V3 part its plates, dishes and pages and then puts them together in
 * Scene. The told pages go by dish number and show its guest eating, the asked pages go by turn
 * and show the last guest still eating while the next one waits. Eats draws a guest and Eaten his
 * dish, so that TableTop can come between the two.
 */
namespace Kestova.Camps;

// Fox is a waiter by the sea. He is hungry himself, and it's always somebody else's turn.
public sealed partial class C1_L10
{
    const float Tray = -540;

    public Node V3()
    {
        // The child brings them in this order, to the left and to the right place in turn.
        int[] order = [4, 0, 6, 2, 5, 1, 3];
        // Even turns go to the left seat and odd ones to the right, so two guests in a row have a
        // seat each.
        static float Seat(int turn) => turn % 2 == 0 ? 200 : 690;
        float SeatOf(int dish) => Seat(Array.IndexOf(order, dish));
        var part = new C1_L10_V3 { draggableItemIdxList = order };
        Tell(part, [.. names[..7].Select(name => $"Put the {name} on the table.")]);
        // The order is sorted back to 0 to 6 so that plate i belongs to item i.
        part.targetTransList = [.. order.Order().Select(i => Group($"plate {i}", SeatOf(i), -60, 250, 250))];
        part.dragTransList = [.. foods[..7].Select((food, i) => Group($"item {i}",
            Tray + (i % 3 - 1) * 265, -150, 270, 270, new Shape { Color = Color.Clear },
            Pic(food, 0, 0, 270).Floating(),
            new DraggableItem { itemIdx = i }))];
        part.inventoryObj = Later(Group("places", 440, 60, 980, 640, new Shape { Color = Color.Clear }, new InventorySlot()));
        (Place Place, Mood Hour)[] coast =
        [
            (Place.Beach, Mood.Day), (Place.ShipDeck, Mood.Evening), (Place.Island, Mood.Day), (Place.Beach, Mood.Night),
            (Place.ShipDeck, Mood.Day), (Place.Sea, Mood.Rain), (Place.Island, Mood.Evening), (Place.ShipDeck, Mood.Night),
        ];
        // Takes coast by page without wrapping round, so its eight entries are just enough for the
        // eight asked pages.
        Node AtTheTable(int page, bool foxWaits, params IEnumerable<Node> guests) => Later(Page(new Backdrop(coast[page].Place, coast[page].Hour),
        [
            foxWaits ? Friend("fox", Tray, Pose.Hold, 1.6f, -560).Feels(page % 2 == 0 ? Feeling.Hungry : Feeling.Worried).Looks(8, -4)
                : Friend("pip", Tray, Pose.Hold, 1.7f, -560).Feels(Feeling.Happy),
            Scenic.Oval(Tray, -275, 860, 130, "#FDFEFF", "#A9BACD"),
            .. guests,
        ]));
        // Dish 3 is Fox's own, so Pip holds the tray there.
        part.told = [.. order.Order().Select(dish => AtTheTable(dish, dish != 3, [Eats(dish, SeatOf(dish)), TableTop(dish), Eaten(dish, SeatOf(dish)).Comes(1)]))];
        // Turn 0 has nobody eating and turn 7 nobody waiting. Dish 3 comes last in the order, so
        // Fox is a guest from turn 6 on, first waiting and then eating, and Pip takes over.
        part.asked = [.. Enumerable.Range(0, 8).Select(turn => AtTheTable(turn, turn < 6,
        [
            turn == 0 ? AsOne() : Eats(order[turn - 1], Seat(turn - 1)),
            turn == 7 ? AsOne() : AtHisPlace(fromTheSea[order[turn]], Seat(turn), Pose.Wave).Feels(Feeling.Hungry),
            TableTop(turn),
            turn == 0 ? AsOne() : Eaten(order[turn - 1], Seat(turn - 1)),
        ]))];
        return Scene(part,
            Group("guests", 0, 0, World.Width, World.Height, part.told.Concat(part.asked)),
            Group("plates", 0, 0, 0, 0, part.targetTransList),
            part.inventoryObj,
            Group("food", 0, 0, 0, 0, part.dragTransList),
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Later(Finger()));

        // Both seats get a plate, and 445 is the middle between them.
        static Node TableTop(int page) => AsOne(
            LaidTable(445, -150, 1010, 150, page % 2 == 0 ? "#FFB59E" : "#9FD8C8"),
            Scenic.Box(445, -420, 930, 360, 0, page % 2 == 0 ? "#F0A088" : "#86C4B3"),
            AsOne(new[] { 0, 1 }.Select(turn => Scenic.Oval(Seat(turn), -150, 360, 96, Color.White, "#BFD4EA"))));
    }

    // Who likes what.
    static readonly string[] fromTheSea = ["🦭", "🦀", "🐢", "fox", "🦈", "🐧", "🐙"];

    static Node AtHisPlace(string who, float x, Pose pose) => Guest(who, x, 370, 640, pose);

    /// <summary>
    /// The dish number also picks the guest, so fromTheSea needs an entry for each dish, in the
    /// same order as foods.
    /// </summary>
    static Node Eats(int dish, float x) => AtHisPlace(fromTheSea[dish], x, Pose.Cheer).Feels(Feeling.Yummy);

    // Cheese on a nose, noodles for hair: each has its own manners.
    static Node Eaten(int dish, float x) => (dish switch
    {
        0 => Pic(foods[dish], x, 400, 220).Turned(-14).Wobbles(14, 1.2f).Wobbles(14, 1.9f),
        1 => Pic(foods[dish], x, 330, 240).Bobs(0, 50, 1.2f).Bobs(0, 50, 1.9f),
        2 => Pic(foods[dish], x + 110, 100, 340).Turned(45),
        4 => Pic(foods[dish], x + 170, 60, 320).Turned(-10),
        5 => Pic(foods[dish], x, -60, 330),
        6 => Pic(foods[dish], x, 275, 280).Turned(180),
        _ => Pic(foods[dish], x + 150, 60, 300).Turned(-30),
    }).Floating();
}
