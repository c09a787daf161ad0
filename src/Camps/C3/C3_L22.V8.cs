/*
 * Builds a drag-and-drop dinner in which ten things go to ten guests, with a shown example first.
 * V8 makes the guests' slots, the things to drag and the backdrops with their tables, ties them to
 * a C3_L22_V8 part, and wraps the scene in a counter with a closing picture from UpAndAway. The
 * guest at index i belongs to the thing at index i, and that pairing runs through slots, items and
 * balloons. Whatever goes by question number has one entry more, because the example comes before
 * the ten real questions.
 */
namespace Kestova.Camps;

// Ten guests wait for dinner. With everything that they get a balloon is tied to the table, and the wind takes it a little further.
public sealed partial class C3_L22
{
    /// <summary>
    /// The order is a rule: it must match `things` in V8, where the plate at 0 is for the mouse and
    /// the cake at 9 for grandpa. Reordering only one of them gives guests the wrong dinner.
    /// </summary>
    static readonly string[] guests = ["mouse", "rabbit", "bear", "grandma", "fox", "mei", "pip", "panda", "mum", "grandpa"];

    /// <summary>
    /// There are ten things but eleven questions, so `ways` holds eleven entries, with the living
    /// room twice: once for the example and once for the same question asked in earnest.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("plate", PictureOf("plate"), "Mouse needs a plate."),
            ("fork", PictureOf("fork"), "Rabbit can't find her fork."),
            ("glass", PictureOf("glass"), "The glass is for Bear."),
            ("napkin", PictureOf("napkin"), "Grandma wants a napkin."),
            ("chopsticks", "🥢", "Fox wants to eat with chopsticks today."),
            ("pie", PictureOf("pie"), "Mei wants some pie."),
            ("ham", PictureOf("ham"), "Put the ham in front of Pip."),
            ("soup", "🍲", "Panda wants hot soup."),
            ("water", "jug", "Mum is thirsty. Bring the water, please."),
            ("cake", "🍰", "The cake is for Grandpa!"),
        ];
        // Problem 0 is the example and problem i + 1 asks for thing i. The balloons below add 1 to
        // their answer for this reason.
        var part = new C3_L22_V8
        {
            isTutorial = true,
            problems = [Ask("Look! The plate is for Mouse."), .. things.Select(t => Ask(t.Line))],
        };
        // Draws a guest at x 0 because the slot around him is what gets moved. The same helper
        // makes the hungry and the served guest, so size and height stay equal when one replaces
        // the other.
        static Node Sits(int guest, Pose pose, Feeling feels, Sprite? holds = null)
        {
            // Mouse, Pip and Mei are drawn larger and set a little higher than the rest, which
            // brings them up over the table that covers the lower part of the picture.
            var (size, y) = guests[guest] switch { "mouse" => (1.6f, -450), "pip" or "mei" => (1.4f, -470), _ => (1.22f, -480) };
            return Friend(guests[guest], 0, pose, size, y, holds).Feels(feels);
        }
        // slotIdx is the index of the thing that belongs here. The hungry guest and the served
        // one, who holds the thing, lie in the same slot under the names "Number" and "right". All
        // slots start at x 0 and are spread by AFewAtATime, and their names must differ because
        // the turns are worked out from them.
        part.slotsList = [.. things.Select((t, i) => Group($"place {i + 1}",
            0, 30, 400, 400,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Named("Number", AsOne(Sits(i, Pose.Beg, Feeling.Hungry))),
            Later("right", AsOne(Sits(i, Pose.Cheer, Feeling.Yummy, t.Picture)))))];
        // The first question is only shown, and asked again.
        var turns = AFewAtATime.WithOthers(part.slotsList, part.slotsList.Select(guest => guest.Name), apart: 3);
        // Three columns at -470, 0 and 470: thing 4 has 4 % 3 = 1 and lies at 0. Things 1 and 4
        // share a column, so only three neighbours can be out together, the same 3 that FewAtOnce
        // gets.
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Name is "fork" or "chopsticks" ? $"{t.Name} on the cloth" : t.Picture, i, -470 + i % 3 * 470, -215, 310))];
        // What is dragged is the first child of its home, while the home itself stays where it is.
        // The first item and first slot then serve as the two ends of the example.
        part.itemsList = [.. homes.Select(h => h[0])];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[0], part.slotsList[0]);
        (Backdrop Where, Node Table)[] ways =
        [
            (new(Place.LivingRoom, Mood.Evening), Table(0, -480, 2050)),
            (new(Place.LivingRoom, Mood.Evening), Table(0, -480, 2050)),
            (new(Place.Garden), Slab("#B5E48C", "#6FBF5B", SideBySide(9, 215).Select((x, i) => Pic(i % 2 == 0 ? "🌼" : "🌸", x, -450, 130)))),
            (new(Place.Street), Slab("#FFFFFF", "#E4ECF7", Awning(0, -345, 1960, 14, "#F2647A"))),
            (new(Place.Park), Slab("#E8B98A", "#C98E5C", Plank(0, -390, 2000, 70), Plank(0, -475, 2000, 70))),
            (new(Place.River, Mood.Evening), Slab("#E8B98A", "#E5563F", Box(0, -385, 1960, 36, 0, "#FFF1CF"), Flat("water", 0, -480, 2000, 140, "#3D9BFF", 0))),
            (new(Place.Farm), Slab("#FFE08A", "#E8B23E", SideBySide(4, 490).Select(x => Box(x, -440, 26, 200, 8, "#C0563F")))),
            (new(Place.Beach), Slab("#FBE3B0", "#E9C17C", SideBySide(7, 280).Select((x, i) => Pic(i % 2 == 0 ? "🐚" : "⭐", x, -440, 130)))),
            (new(Place.Mountains), Slab("#FFFFFF", "#CFE3F8", SideBySide(6, 330).Select(x => Pic("❄️", x, -440, 120)))),
            (new(Place.Castle, Mood.Evening), Slab("#D9CFE6", "#A99CC0", SideBySide(8, 250).Select((x, i) => Box(x + i % 2 * 20, i % 2 == 0 ? -395 : -480, 210, 70, 16, "#C3B7D6")))),
            (new(Place.Circus), Slab("#FFD166", "#D63C4E", SideBySide(8, 250).Select(x => Pic("⭐", x, -440, 120)))),
        ];
        // Guests come before the tables and so sit behind them, and the things come after the
        // tables and lie on top. turns[0] is put in twice to cover the example and its repeat,
        // which makes eleven turns. Balloons go up in pairs, even numbers left and odd ones right:
        // number 7 is at x 820 and y 90 + 3 * 62 = 276.
        return WithCounter(On(Place.LivingRoom, Scene(part,
        [
            new DragDropPart(),
            WithEachQuestion(ways.Select((way, i) => Landscape(way.Where, 1.4f, i % 3 * 150 - 150, 60))),
            .. guests.Select((_, i) => Named($"balloon {i}", Balloon(i % 2 == 0 ? -820 : 820, 90 + i / 2 * 62, i)).With(answer: i + 1)),
            Group("guests", 0, 0, 0, 0, [new AFewAtATime { things = part.slotsList, now = [turns[0], .. turns], from = -470, step = 470 }, .. part.slotsList]),
            WithEachQuestion(ways.Select(way => way.Table)),
            FewAtOnce.Of(part.itemsList, homes, 3),
            .. homes,
            part.wrongSign = WrongSign(140),
            part.cursorObj = Finger(),
        ])), part, UpAndAway()).Ends("bear", "Dinner is ready! Oh! Where are we?");
    }

    // They take what is there for a table: a hedge, a boat, a wall. Its top is seen, and its front.
    static Node Slab(Color top, Color front, params IEnumerable<Node> onIt) => Group("slab", 0, 0, 0, 0,
    [
        Box(0, -440, 1980, 220, 0, front, front.Darker(.08f)),
        Cut("M -830 150 H 830 L 1000 350 H -1000 Z", 20, top, top.Darker(.06f)),
        .. onIt,
    ]);

    // Tied to one end of the table.
    static Node Balloon(float x, float y, int number) => AsOne(
        Cord(Color.White, 5, new(x, -200), new(x + (number * 37 % 5 - 2) * 26, y - 60)),
        Pic(Dyed("🎈", Strong[number % Strong.Length]), x + (number * 37 % 5 - 2) * 26, y, 190));

    /// <summary>
    /// Holds the same three names that Sits draws larger, so a new small guest has to be entered in
    /// both places.
    /// </summary>
    static bool IsSmall(string guest) => guest is "mouse" or "pip" or "mei";

    // Above the clouds.
    static Node UpAndAway() => View(Place.Hills, Mood.Evening, 1.6f, 0, -320,
        new Confetti(),
        Near("long cloud", -600, 330, 620).Moves(900, 330, 0, 6),
        AsOne(
            AsOne(guests.Select((_, i) => Balloon(i % 2 == 0 ? -740 : 740, 110 + i / 2 * 62, i))),
            AsOne(new[] { "rabbit", "panda", "bear", "grandma", "fox" }.Select((guest, i) => Friend(guest, i * 260 - 520, i % 2 == 0 ? Pose.Cheer : Pose.Mouth, .85f, -165).Feels(i % 2 == 0 ? Feeling.Happy : Feeling.Surprised).Floating())),
            Table(0, -160, 1500),
            AsOne(new Sprite[] { "🍲", Pie, Ham, "🍰" }.Select((dish, i) => Pic(dish, i * 260 - 390, 10, 220)))).Moves(0, 40, .2f, 1).Moves(0, 0, 1.2f, 1).Moves(0, 40, 2.2f, 1).Moves(0, 0, 3.2f, 1),
        Near("cloud", -520, -400, 1100), Near("cloud", 560, -420, 1200), Near("small cloud", 60, -420, 700),
        Friend("🐦", 840, Pose.Fly, .7f, -190).Feels(Feeling.Surprised));
}
