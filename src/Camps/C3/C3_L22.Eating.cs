/*
 * Lets the child bring a fork or chopsticks to seven guests with seven dishes. A dish has the same
 * number in food and among the slots, and the first three are those eaten with a fork. The first
 * six lines tell the rule for dishes 0 to 5 in order; from the seventh on each of the seven dishes
 * comes up once, in another order.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Seven guests have seven dishes, and two mice bring what they need: a fork or chopsticks.
public sealed partial class C3_L22
{
    public Node V3()
    {
        (string Name, Sprite Picture, string Who)[] food =
        [
            ("cake", "🍰", "mei"),
            ("pie", PictureOf("pie"), "bear"),
            ("ham", PictureOf("ham"), "fox"),
            ("noodles", "🍜", "jun"),
            ("rice", "🍚", "rabbit"),
            ("dumplings", "🥟", "panda"),
            ("sushi", "🍣", "pip"),
        ];
        var part = new C3_L22_V3 { vecArrowLastPos = new(820, -330) };
        part.problems =
        [
            Ask("We eat cake with a fork."),
            Ask("We eat pie with a fork."),
            Ask("And we eat ham with a fork."),
            Ask("We eat noodles with chopsticks."),
            Ask("We eat rice with chopsticks."),
            Ask("And we eat dumplings with chopsticks."),
            Ask("Now you! Mmm, noodles! What do we need?"),
            Ask("I want to eat the ham."),
            Ask("Can we eat the rice now?"),
            Ask("Yum! Cake! What do we need?"),
            Ask("Oh! Here is some sushi. Can you eat it with chopsticks?"),
            Ask("The pie is hot. What do we need?"),
            Ask("And now the dumplings!"),
        ];
        // This is a height in the scene, but the guests are placed inside groups that lie at 95:
        // seat - 95 = -155 in there is -60 again outside.
        const float seat = -60;
        // i < 3 below picks the fork, so a dish can't cross that border without a change there.
        // The 7 has to match the number of dishes, or ElementAt runs out of places.
        part.slotItems = [.. food.Select((f, i) => Group(f.Name,
            SideBySide(7, 258).ElementAt(i), 95, 240, 420,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Named("normal", AsOne(
                Friend(f.Who, 0, Pose.Think, .62f, seat - 95).Feels(Feeling.Hungry).Looks(0, -8).Floating(),
                Pic("plate", 0, -135, 190).Floating(),
                Pic(f.Picture, 0, -125, 150).Floating())),
            Later("right", AsOne(
                Friend(f.Who, 0, Pose.Eat, .62f, seat - 95, f.Picture).Feels(Feeling.Yummy).Floating(),
                Pic("plate", 0, -135, 190).Floating(),
                Pic(i < 3 ? "fork" : "🥢", 10, -120, 170).Floating())),
            Group("location", 40, -60, 0, 0)))];
        // Only two things are dragged, for all seven dishes: 0 is the fork and 1 the chopsticks.
        Node[] homes = [DropQuiz.Lying("fork", 0, -170, -235, 230), DropQuiz.Lying("🥢", 1, 170, -235, 230)];
        part.dragItems = [.. homes.Select(h => h[0])];
        // The order is from back to front: the guests in front of the table, then the mice, then
        // the tray over their paws, and the fork and chopsticks on top of it.
        return On(Place.Restaurant, Scene(part,
        [
            new DragDropPart(),
            Landscape(new(Place.Restaurant, Mood.Evening), 1.3f, 0, 40),
            Stretched("dinner table", 0, -130, 2080, 900),
            .. part.slotItems,
            Friend("🐁", -330, Pose.Carry, .9f, -380).FacingRight(),
            Friend("🐁", 330, Pose.Carry, .9f, -380),
            Oval(0, -335, 620, 60, "#E6EEF8", "#A9B8CC"),
            .. homes,
            part.wrongSign = WrongSign(150),
            part.cursorObj = Finger(),
        ]));
    }
}
