/*
 * Builds a game in which seven dishes are dragged from a boat to a table, where guests wait and
 * eat. Dishes, guests and plates share one number, while order says in which turn each dish is
 * served. The pages in told are arranged by dish and show its guest eating; those in asked are
 * arranged by turn and show who comes next. Seat and SeatOf turn a turn or a dish into a place, so
 * guest, plate and food meet at the same x.
 */
namespace Kestova.Camps;

// Food comes by boat to a table at the beach. Everybody from the sea is hungry, and nobody eats as one should.
public sealed partial class C1_L10
{
    public Node V3()
    {
        // The child brings them in this order, to the left and to the right place in turn.
        int[] order = [4, 0, 6, 2, 5, 1, 3];
        static float Seat(int turn) => turn % 2 == 0 ? -130 : 500;
        // Finds the turn of the dish first: dish 6 is third in order, so its turn is 2 and its
        // seat the left one.
        float SeatOf(int dish) => Seat(Array.IndexOf(order, dish));
        var part = new C1_L10_V3 { draggableItemIdxList = order };
        Tell(part, [.. names[..7].Select(name => $"Put the {name} on the table.")]);
        // Sorting order gives 0 to 6, so the list runs by dish and plate 3 is at position 3,
        // though it is served last.
        part.targetTransList = [.. order.Order().Select(i => Group($"plate {i}", SeatOf(i), 90, 250, 250))];
        // Three columns, 420 apart: dishes 0, 3 and 6 share the left one. The number in itemIdx is
        // the dish, as it is for the plates.
        part.dragTransList = [.. foods[..7].Select((food, i) => Group($"item {i}",
            -420 + i % 3 * 420, 0, 270, 270, new Shape { Color = Color.Clear },
            Pic(food, 0, 0, 270).Floating(),
            new DraggableItem { itemIdx = i }))];
        part.inventoryObj = Later(Group("places", 190, 110, 1300, 420, new Shape { Color = Color.Clear }, new InventorySlot()));
        Mood[] hours = [Mood.Day, Mood.Evening, Mood.Rain, Mood.Day, Mood.Night, Mood.Day, Mood.Evening, Mood.Night];
        // The hungry fox stands aside until the seat is his own: he is left out of the page for
        // dish 3, which is his, and of the turns 6 and 7, when he waits at the table and has
        // eaten.
        Node AtTheTable(int page, bool foxWaits, params IEnumerable<Node> guests) => Later(Page(new Backdrop(Place.Beach, hours[page]),
        [
            foxWaits ? Guest("fox", -740, 420, 620, page % 3 == 0 ? Pose.Beg : page % 3 == 1 ? Pose.Think : Pose.Shrug).Feels(Feeling.Hungry) : null,
            Scenic.Box(190, -170, 1230, 380, 0, "#E98F74"),
            .. guests,
        ]));
        part.told = [.. order.Order().Select(dish => AtTheTable(dish, dish != 3, [Guest(fromTheSea[dish], SeatOf(dish), 400, 440, Pose.Cheer).Feels(Feeling.Yummy), TableTop(dish), Eaten(dish, SeatOf(dish)).Comes(1)]))];
        // Eight pages for seven dishes, because each shows the last guest with the food and the
        // next one waiting. In turn 1 the guest of dish 4 eats at -130 while the guest of dish 0
        // waves at 500. The first page has nobody before and the last nobody after, so an empty
        // node stands in.
        part.asked = [.. Enumerable.Range(0, 8).Select(turn => AtTheTable(turn, turn < 6,
        [
            turn == 0 ? AsOne() : Guest(fromTheSea[order[turn - 1]], Seat(turn - 1), 400, 440, Pose.Cheer).Feels(Feeling.Yummy),
            turn == 7 ? AsOne() : Guest(fromTheSea[order[turn]], Seat(turn), 400, 440, Pose.Wave).Feels(Feeling.Hungry),
            TableTop(turn),
            turn == 0 ? AsOne() : Eaten(order[turn - 1], Seat(turn - 1)),
        ]))];
        var side = Scenic.Cut("M -940 190 Q 0 270 940 190 Q 900 350 760 400 H -760 Q -900 350 -940 190 Z", 12, "#E8A468", "#B06A3C");
        side.Touchable = false;
        // The food lies between the back of the boat and its side, so the side hides its lower
        // edge and the dishes seem to lie inside.
        return Scene(part,
            Group("guests", 0, 0, World.Width, World.Height, part.told.Concat(part.asked)),
            Group("plates", 0, 0, 0, 0, part.targetTransList),
            part.inventoryObj,
            // The boat is full of food.
            Waves(),
            Scenic.Cut("M -900 130 Q 0 190 900 130 Q 880 230 820 260 H -820 Q -880 230 -900 130 Z", 12, "#8A5230"),
            Group("food", 0, -150, 0, 0, part.dragTransList),
            side,
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Later(Finger()));

        static Node TableTop(int page) => AsOne(
            LaidTable(190, 60, 1340, 130, page % 2 == 0 ? "#FFB59E" : "#9FD8C8"),
            AsOne(new[] { 0, 1 }.Select(turn => Scenic.Oval(Seat(turn), 50, 330, 90, Color.White, "#BFD4EA"))));
    }

    // Who likes what.
    static readonly string[] fromTheSea = ["🦭", "🦀", "🐢", "fox", "🦈", "🐧", "🐙"];

    // Cheese on a nose, noodles for hair: each has its own manners.
    static Node Eaten(int dish, float x) => (dish switch
    {
        0 => Pic(foods[dish], x, 412, 180).Turned(-14).Wobbles(14, 1.2f).Wobbles(14, 1.9f),
        1 => Pic(foods[dish], x, 330, 200).Bobs(0, 50, 1.2f).Bobs(0, 50, 1.9f),
        2 => Pic(foods[dish], x + 110, 215, 300).Turned(45),
        4 => Pic(foods[dish], x + 190, 215, 260).Turned(-10),
        5 => Pic(foods[dish], x, 80, 270),
        6 => Pic(foods[dish], x, 392, 210).Turned(180),
        _ => Pic(foods[dish], x + 150, 190, 240).Turned(-30),
    }).Floating();
}
