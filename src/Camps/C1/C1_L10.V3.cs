/*
 * Builds a serving game by the sea in which seven dishes go from a tray to plates at two seats. V3
 * fills the lists of a C1_L10_V3 part by dish number and gives it the serving order separately;
 * SeatOf leads from a dish to its seat through that order. Pages 0 to 6 (told) show one dish each
 * with the guest who eats it, and pages 7 to 14 (asked) show the table before, between and after
 * the servings. AtTheTable makes both kinds, and SideOf decides which way round a page is laid.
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
        // Neighbouring turns get different seats, so the guest who still eats and the one who
        // waits next never sit on each other.
        static float Seat(int turn) => turn % 2 == 0 ? 200 : 690;
        // Dish 4 is served at turn 0 and sits at 200, dish 0 at turn 1 and sits at 690.
        float SeatOf(int dish) => Seat(Array.IndexOf(order, dish));
        var part = new C1_L10_V3 { draggableItemIdxList = order };
        Tell(part, [.. names[..7].Select(name => $"Put the {name} on the table.")]);
        // Sorting the order gives 0 to 6, so the position in the list is the dish number, whatever
        // the turn.
        part.targetTransList = [.. order.Order().Select(i => Group($"plate {i}", SeatOf(i), -60, 250, 250))];
        // Three spots on the tray, at -805, -540 and -275, so dishes 0, 3 and 6 lie in the same
        // one.
        part.dragTransList = [.. foods[..7].Select((food, i) => Group($"item {i}",
            Tray + (i % 3 - 1) * 265, -150, 270, 270, new Shape { Color = Color.Clear },
            Pic(food, 0, 0, 270),
            new DraggableItem { itemIdx = i }))];
        part.inventoryObj = Later(Group("places", 440, 60, 980, 640, new Shape { Color = Color.Clear }, new InventorySlot()));
        (Place Place, Mood Hour)[] coast =
        [
            (Place.Beach, Mood.Day), (Place.ShipDeck, Mood.Evening), (Place.Island, Mood.Day), (Place.Beach, Mood.Night),
            (Place.ShipDeck, Mood.Day), (Place.Sea, Mood.Rain), (Place.Island, Mood.Evening), (Place.ShipDeck, Mood.Night),
        ];
        // All of them help, and Fox is the hungriest.
        string[] waiters = ["fox", "🐱", "bear", "panda", "pip", "mouse", "zarir", "fox", "fox", "fox", "fox", "fox", "fox", "bear", "bear"];
        Node AtTheTable(int page, params IEnumerable<Node> guests)
        {
            // There must be a waiter for each of the 15 pages. Fox can't serve where he is a
            // guest: he eats on page 3, waits on page 13 and eats on page 14, so others stand in
            // there.
            var (waiter, side) = (waiters[page], C1_L10_V3.SideOf(page));
            // Eight landscapes serve 15 pages, so page 8 starts again with the first.
            var (place, hour) = coast[page % coast.Length];
            return Later(Page(place, hour,
            [
                Guest(waiter, Tray * side, 500, 1020, Pose.Hold).Feels(waiter is "pip" or "bear" ? Feeling.Happy : page % 2 == 0 ? Feeling.Hungry : Feeling.Worried).Looks(8 * side, -4),
                // A wooden tray with a rim.
                Oval(Tray * side, -288, 830, 136, "#8F5A30", "#6E4222"),
                Oval(Tray * side, -272, 830, 130, "#E9B678", "#CF9052").Edged(12, "#A9683E"),
                .. guests,
            ]));
        }
        part.told = [.. order.Order().Select(dish =>
        {
            // The side is a factor on x, so a negative one mirrors the seat.
            var x = SeatOf(dish) * C1_L10_V3.SideOf(dish);
            // Who sits there alone is seen from nearer.
            Node Near(Node piece) => AsOne(piece).Sized(1.25f).At(x * -.25f, 25);
            // Near enlarges by 1.25 and shifts by -.25 of x, which keeps the guest at his seat:
            // 200 becomes 250 and goes back by 50. The dish leaves the plate at 2, just when Eaten
            // brings it on again with the guest.
            return AtTheTable(dish, Near(Eats(dish, x)), TableTop(dish), Pic(foods[dish], x, -60, 270).Comes(1).Leaves(2), Near(Eaten(dish, x).Comes(2)));
        })];
        // Seven servings need eight pages. On page 8 the shark eats dish 4 at the first seat while
        // the seal waves from the second; the first page has nobody eating yet and the last nobody
        // waiting.
        part.asked = [.. Enumerable.Range(0, 8).Select(turn =>
        {
            var side = C1_L10_V3.SideOf(7 + turn);
            return AtTheTable(7 + turn,
                turn == 0 ? AsOne() : Eats(order[turn - 1], Seat(turn - 1) * side),
                turn == 7 ? AsOne() : AtHisPlace(fromTheSea[order[turn]], Seat(turn) * side, Pose.Wave).Feels(Feeling.Hungry),
                TableTop(7 + turn),
                turn == 0 ? AsOne() : Eaten(order[turn - 1], Seat(turn - 1) * side));
        })];
        return Scene(part,
            Group("guests", 0, 0, World.Width, World.Height, part.told.Concat(part.asked)),
            Group("plates", 0, 0, 0, 0, part.targetTransList),
            part.inventoryObj,
            Group("food", 0, 0, 0, 0, part.dragTransList),
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Later(Finger()));

        static Node TableTop(int page)
        {
            var side = C1_L10_V3.SideOf(page);
            // The table is centred on 445, midway between the seats at 200 and 690.
            return AsOne(
                LaidTable(445 * side, -150, 1010, 150, side > 0 ? "#FFB59E" : "#9FD8C8"),
                Box(445 * side, -420, 930, 360, 0, side > 0 ? "#F0A088" : "#86C4B3"),
                AsOne(new[] { 0, 1 }.Select(turn => Oval(Seat(turn) * side, -150, 360, 96, Color.White, "#BFD4EA"))));
        }
    }

    // Who likes what.
    static readonly string[] fromTheSea = ["🦭", "🦀", "🐢", "fox", "🦈", "🐧", "🐙"];

    static Node AtHisPlace(string who, float x, Pose pose) => Guest(who, x, who switch { "🐧" => 480, "🦀" => 420, "🦭" => 280, _ => 370 }, 640, pose);

    static Node Eats(int dish, float x) => AtHisPlace(fromTheSea[dish], x, Pose.Cheer).Feels(Feeling.Yummy);

    // Cheese on a nose, noodles for hair: each has its own manners.
    static Node Eaten(int dish, float x) => (dish switch
    {
        0 => Pic(foods[dish], x, 290, 220).Turned(-14).Wobbles(14, 1.2f).Wobbles(14, 1.9f),
        1 => Pic(foods[dish], x, 240, 200).Bobs(0, 30, 1.2f).Bobs(0, 30, 1.9f),
        2 => Pic(foods[dish], x + 150, 0, 300).Turned(45),
        4 => Pic(foods[dish], x + 180, -20, 270).Turned(-10),
        // It sticks to his beak.
        5 => AsOne(Pic(foods[dish], x, -80, 230), AsOne(new[] { -34, 0, 34 }.Select(at => Oval(x + at, 150 - MathF.Abs(at) * .4f, 52, 36, Color.White, "#DDE3EE")))),
        6 => Pic(foods[dish], x, 275, 280).Turned(180),
        _ => Pic(foods[dish], x + 150, 60, 300).Turned(-30),
    });
}
