/*
 * Builds the scene of a game in two halves: ten foods are stacked from the fridge into a tower,
 * then put back after falling on people's heads. V5 fills the arrays of a C1_L10_V5 part and then
 * calls Scene, whose arguments read them and set more of its fields, the tower node among them.
 * The part's own Place, Offered and Stands decide who or what is where for a question, so the
 * pictures built here and the part work from the same rules. Numbers 0 to 9 are the foods and the
 * people they hit, while 10 and 11 stand for the banana and the carrot, which no line asks for.
 */
namespace Kestova.Camps;

// Fox builds a tower of all that is in the fridge, and it falls on the heads of all who have come to see it.
public sealed partial class C1_L10
{
    // Who has the food on the head then.
    static readonly string[] hit = ["mouse", "jun", "zarir", "fox", "bear", "panda", "grandpa", "pip", "🐱", "mei"];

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
            ("grandma", "Oh no! Put the tomato back."),
            ("grandma", "Put the cucumber back, please."),
            ("grandma", "Put the chicken back. No, Fox!"),
            ("grandma", "It isn't a hat! Put the cake back."),
            ("grandma", "Put the rice in the fridge."),
            ("grandma laughs", "It isn't hair! Put the noodles back."),
            ("grandma", "Careful with the egg!"),
            ("grandma", "Put the milk in the fridge."),
            ("grandma", "And the apple! Close the door!"));
        // How high each lies on the one before it. What is long lies flat.
        float[] heights = [62, 174, 249, 312, 400, 507, 618, 679, 795, 914];
        // The remainder lets both halves run from day to night: 3 and 13 are both evening. The
        // page after the last question would come out as day, since 10 % 10 is 0, so it is given
        // its night by hand below.
        static Mood HourOf(int asked) => (asked % 10) switch { < 3 => Mood.Day, < 7 => Mood.Evening, _ => Mood.Night };
        // What lies on a shelf may depend on the question, so the banana is put in twice further
        // down, once for question 8 and once from 9 on.
        static float Shelf(int i, int asked = 0) => 275 - C1_L10_V5.Place(asked, i) * 268;
        part.refrigeratorSlots = [.. foods.Select((_, i) => Group($"shelf place {i}", -620, Shelf(i), 200, 200))];
        // The heights count from the foot of the tower, as these places become children of the
        // tower node at 600, -440: the first lies at -378 in the scene and the last at 474. The
        // cucumber and the chicken are turned by 45 degrees to lie flat, which is why they need
        // less height.
        part.tableSlots = [.. heights.Select((height, i) => Group($"table place {i}", 0, height, 150, 150).Turned(i switch { 2 => -45, 3 => 45, _ => 0 }))];
        part.dragItems = [.. foods.Select((food, i) => Group($"item {i}", -620, Shelf(i), 250, 250,
            new Shape { Color = Color.Clear },
            Pic(food, 0, 0, 250),
            new DraggableItem { itemIdx = i }))];
        // The x is that of person i when food i is asked for, just as in Hit, and the y follows
        // who it is, so the two must be changed together.
        part.fallen = [.. foods.Select((_, i) => new Vector2(C1_L10_V5.Stands(i, i), hit[i] switch { "jun" or "mei" => 290, "bear" => 215, _ => 235 }))];
        part.backHome = [.. foods.Select((_, i) => new Vector2(640 + (i / 3 - 1.5f) * 138, 215 - i % 3 * 225))];
        // Fox's y is his size less 420, so the two change by the same amount as the nearness does.
        // His look goes up by 2 with each food, from -8 to 8 at the ninth, where Math.Min holds
        // it.
        return Scene(part,
            // It takes until night.
            part.before = AsOne(
                WithEachQuestion(foods.Select((_, i) => AsOne(
                    Landscape(new(Place.Kitchen, HourOf(i)) { Without = Furnishing.Fridge }, C1_L10_V5.Nearness(i) + .1f),
                    Guest("fox", 70, 660 * C1_L10_V5.Nearness(i) - 420, 660 * C1_L10_V5.Nearness(i), i < 5 ? Pose.Cheer : i % 2 == 0 ? Pose.Head : Pose.Beg)
                        .Feels(i < 5 ? Feeling.Happy : i < 8 ? Feeling.Surprised : Feeling.Worried).Looks(8, Math.Min(8, i * 2 - 8))))),
                Scenic.Stretched("scenery/open fridge", -620, 30, 848, 1000),
                // What else is in there.
                Pic("🍌", -620, Shelf(10, 8), 230).With(new WithLines { From = 8, To = 8 }),
                Pic("🍌", -620, Shelf(10, 9), 230).With(new WithLines { From = 9 }),
                Pic("🥕", -620, Shelf(11, 9), 230).With(new WithLines { From = 9 }),
                LaidTable(600, -460, 700, 130, "#9FD8C8")),
            part.after = Later(AsOne([new TurnsWithQuestions { First = 10 }, .. Enumerable.Range(0, 11).Select(i => Later(AsOne(
            [
                Landscape(new(Place.Kitchen, i == 10 ? Mood.Night : HourOf(i)) { Without = Furnishing.Fridge }, 1.1f + i % 3 * .2f, i % 3 * 150, 50),
                Scenic.Stretched("scenery/open fridge", 640, 0, 800, 860),
                .. Enumerable.Range(0, 3).Select(place => Hit(i, place)),
            ])))])),
            Group("places", 0, 0, 0, 0, [.. part.refrigeratorSlots, part.tower = Group("tower", 600, -440, 0, 0, part.tableSlots)]),
            part.inventoryTableObj = Later(Group("on the table", 400, 0, 1180, 1100, new Shape { Color = Color.Clear }, new InventorySlot())),
            part.inventoryRefrigeratorObj = Later(Group("in the fridge", 640, 0, 620, 860, new Shape { Color = Color.Clear }, new InventorySlot())),
            part.dragItemsParent = Group("food", 0, 0, 0, 0, part.dragItems),
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Later(Finger()));
    }

    // Who gets rid of it makes room for the next one.
    static Node Hit(int asked, int place)
    {
        // Besides the ten in hit this may be a number up to 12, as who - 3 is looked up below and
        // has to stay within the array.
        var who = C1_L10_V5.Offered(asked, place);
        var x = C1_L10_V5.Stands(asked, who);
        // On the page after the last question, asked is 10, so the extra guests cheer and have
        // nothing on their heads.
        return who < hit.Length
            ? Guest(hit[who], x, 200, 640, who % 2 == 0 ? Pose.Shrug : Pose.Head).Feels(who == asked ? Feeling.Surprised : Feeling.Shy)
            // What nobody asks for lies on the last ones, until the fridge is closed.
            : AsOne(Guest(hit[who - 3], x, 200, 640, asked < hit.Length ? Pose.Shrug : Pose.Cheer), asked < hit.Length ? Pic(who == hit.Length ? "🍌" : "🥕", x, 235, 250).Floating() : null);
    }
}
