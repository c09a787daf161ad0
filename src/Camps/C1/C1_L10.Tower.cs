/*
 * Builds the scene of a two-part food game: ten foods go from the fridge into a tower, then have
 * to come back after they have landed on people's heads. V5 gives the spoken lines to a C1_L10_V5
 * part, fills its arrays of slots, items and positions, and then calls Scene, whose arguments read
 * some of those arrays and set further fields of the part. One index ties it together: food i, its
 * two slots, its fallen position and its entry in hit belong to each other, and the second half
 * starts at question 10. Hit and Stands place the people of that half.
 */
namespace Kestova.Camps;

// Fox builds a tower of all that is in the fridge. It falls, and everything flies out of the window. Grandma goes after it with the fridge.
public sealed partial class C1_L10
{
    // Who has the food on the head then.
    static readonly string[] hit = ["mouse", "jun", "zarir", "fox", "bear", "panda", "grandpa", "pip", "🐱", "mei"];

    /// <summary>
    /// One landscape for each of grandma's ten questions and an eleventh for the end. Hit gets the
    /// index in this array, so a twelfth entry would make it read hit[10], past the end.
    /// </summary>
    static readonly (Place Place, Mood Hour)[] flewTo =
    [
        (Place.Kitchen, Mood.Day), (Place.Garden, Mood.Day), (Place.Street, Mood.Day), (Place.Beach, Mood.Day), (Place.Mountains, Mood.Snow), (Place.Farm, Mood.Day),
        (Place.Castle, Mood.Evening), (Place.Park, Mood.Evening), (Place.River, Mood.Evening), (Place.Street, Mood.Night), (Place.Kitchen, Mood.Night),
    ];

    public Node V5()
    {
        var part = new C1_L10_V5();
        Tell(part,
            ("fox", "Let's build a tower! The cheese, please!"),
            ("fox", "Now a red tomato."),
            ("fox", "And the green cucumber."),
            ("fox", "I need the chicken."),
            ("fox", "Careful! Here comes the cake!"),
            ("fox", "Now the rice."),
            ("fox", "The noodles, please."),
            ("fox", "One egg. Don't drop it!"),
            ("fox", "Is there any milk?"),
            ("fox", "And an apple on top!"),
            ("grandma surprised", "Oh, Fox! Put the cheese back."),
            ("grandma", "Poor Jun! Put the tomato back."),
            ("grandma", "Zarir has the cucumber. Put it back."),
            ("grandma", "Put the chicken back. No, Fox!"),
            ("grandma", "Bear has a cake hat! Put the cake back."),
            ("grandma", "Put the rice in the fridge."),
            ("grandma laughs", "Grandpa has new hair! Put the noodles back."),
            ("grandma", "Careful with the egg!"),
            ("grandma", "Put the milk in the fridge."),
            ("grandma", "And the apple! Close the door!"));
        // From below: four, three, two, and one on top. None of them stands straight.
        Vector2[] tower = [.. new[] { 4, 3, 2, 1 }.SelectMany((many, row) => SideBySide(many, 185).Select(x => new Vector2(x + 130, -175 + row * 152)))];
        // The shelves are at 275, 7 and -261 and are used in turn, so foods 0, 3, 6 and 9 share
        // one spot.
        static float Shelf(int i) => 275 - i % 3 * 268;
        part.refrigeratorSlots = [.. foods.Select((_, i) => Group($"shelf place {i}", -620, Shelf(i), 200, 200))];
        // Places 0 to 3 lie at -175, 4 to 6 at -23, 7 and 8 at 129 and place 9 at 281, so taking
        // the foods by index fills the tower from below.
        part.tableSlots = [.. tower.Select((at, i) => Group($"table place {i}", at.X, at.Y, 150, 150))];
        part.dragItems = [.. foods.Select((food, i) => Group($"item {i}", -620, Shelf(i), 250, 250,
            new Shape { Color = Color.Clear },
            Pic(food, 0, 0, 250).Floating(),
            new DraggableItem { itemIdx = i }))];
        // The x has to come from Stands, as it does in Hit, or the food would not be over the one
        // who has it.
        part.fallen = [.. foods.Select((_, i) => new Vector2(Stands(i), 290))];
        // Whole division makes columns of three: food 4 has i / 3 = 1 and i % 3 = 1, which gives
        // 571 and -10. Food 9 is alone in the fourth column, at 847.
        part.backHome = [.. foods.Select((_, i) => new Vector2(640 + (i / 3 - 1.5f) * 138, 215 - i % 3 * 225))];
        return Scene(part,
            // It takes until night.
            part.before = AsOne(
                WithEachQuestion(foods.Select((_, i) => Landscape(new(Place.Kitchen, i < 3 ? Mood.Day : i < 7 ? Mood.Evening : Mood.Night) { Without = Furnishing.Fridge }))),
                Scenic.Stretched("scenery/open fridge", -620, 30, 848, 1000),
                // What else is in there.
                Pic("🧸", -620, Shelf(1), 250).Floating().With(new WithLines { From = 8 }),
                Pic("🧦", -620, Shelf(2), 230).Floating().With(new WithLines { From = 9 }),
                Guest("fox", 740, 370, 900, Pose.Cheer).Looks(-8, 4),
                LaidTable(330, -310, 1180, 130, "#9FD8C8"),
                Scenic.Box(330, -480, 1060, 220, 0, "#8CC9BA", "#6FAE9F")),
            part.after = Later(AsOne([new TurnsWithQuestions { First = 10 }, .. flewTo.Select((where, i) => Later(AsOne(
            [
                Landscape(new(where.Place, where.Hour) { Without = Furnishing.Fridge }, 1.1f, 0, 50),
                Scenic.Stretched("scenery/open fridge", 640, 0, 800, 860),
                .. Enumerable.Range(0, 3).Select(place => Hit(i, place)),
            ])))])),
            Group("places", 0, 0, 0, 0, part.refrigeratorSlots.Concat(part.tableSlots)),
            part.inventoryTableObj = Later(Group("on the table", 330, 0, 1180, 800, new Shape { Color = Color.Clear }, new InventorySlot())),
            part.inventoryRefrigeratorObj = Later(Group("in the fridge", 640, 0, 620, 860, new Shape { Color = Color.Clear }, new InventorySlot())),
            part.dragItemsParent = Group("food", 0, 0, 0, 0, part.dragItems),
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Later(Finger()));
    }

    /// <summary>
    /// Three places at -700, -290 and 120. Numbers that differ by three share one.
    /// </summary>
    static float Stands(int i) => -700 + i % 3 * 410;

    // Who gets rid of it makes room for the next one.
    static Node Hit(int asked, int place)
    {
        // Picks from asked, asked + 1 and asked + 2 the number whose remainder by three is place.
        // For asked 4 the places 0, 1 and 2 give 6, 4 and 5, so nobody moves while the questions
        // go on.
        var who = asked + (place - asked % 3 + 3) % 3;
        // Numbers 10 to 12 bring back people 7 to 9, cheering on the spot where they stood before,
        // since taking away three leaves the remainder as it was.
        return who < hit.Length
            ? Guest(hit[who], Stands(who), 200, 640, who % 2 == 0 ? Pose.Shrug : Pose.Head).Feels(who == asked ? Feeling.Surprised : Feeling.Shy)
            : Guest(hit[who - 3], Stands(who), 200, 640, Pose.Cheer);
    }
}
