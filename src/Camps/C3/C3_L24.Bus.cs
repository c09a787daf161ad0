/*
 * Builds the feeding scene V8 and the flight home that ends it. The index into passengers ties
 * everything together: question, slot, food, the figure that waits, the one that eats and the seat
 * in the bus. For each passenger AtTheWindow draws one window from near and fills the two figure
 * groups V8 made for it. FliesHome shows the whole bus from outside, put together from Inside,
 * Passenger, Outside and Tied.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The party is over, and everybody sits in the bus already. When all have eaten, balloons carry it home.
public sealed partial class C3_L24
{
    /// <summary>
    /// The position in this list is the slot number and the seat, so reordering it also moves
    /// passengers between the decks.
    /// </summary>
    static readonly (string Line, string Who, Sprite Food)[] passengers =
    [
        ("Woof! Dog wants to lick his bone.", "🐶", "🦴"),
        ("Cat loves everything from the sea.", "🐱", "🐟"),
        ("Rabbit likes it long and orange.", "rabbit", "🥕"),
        ("Jun wants the milk.", "jun", "🥛"),
        ("Monkey can open it: a banana!", "🐵", "🍌"),
        ("The bamboo is for Panda.", "panda", "bamboo"),
        ("Bear wants honey, and never has enough.", "bear", "🍯"),
        ("Mouse can see something with holes. Yum!", "mouse", "🧀"),
        ("Mei wants apple juice.", "mei", "🧃"),
        ("Fox wants to lick something cold.", "fox", "🍦"),
    ];

    // The bus's floor is 0; its upper deck has no roof.
    static Vector2 SeatOf(int i) => new(-490 + i % 5 * 245, i < 5 ? 285 : 40);

    /// <summary>
    /// The first five sit on the upper deck at 285 and the others at 40, in columns from -490 to
    /// 490. Passenger 8, for example, sits in column 3 at (245, 40).
    /// </summary>
    static Node Passenger(int i, Pose pose) => Friend(passengers[i].Who, SeatOf(i).X, pose, .5f, SeatOf(i).Y).Floating();

    static Node Inside() => Box(0, 190, 1280, 290, 30, "#FFF3C9", "#FFDF94");

    /// <summary>
    /// Goes in front of the passengers, so that rail, posts and body cover them partly; Inside goes
    /// behind them.
    /// </summary>
    static IEnumerable<Node> Outside() =>
    [
        Box(0, 325, 1300, 90, 24, "#F4586C", "#DE3F58"),
        .. SideBySide(6, 245).Select(x => Box(x, 200, 36, 220, 0, "#E84A61")),
        Box(690, 100, 150, 210, 44, "#F4586C", "#C93A58"),
        Oval(738, 95, 46, 66, "#FFF3C9", "#FFD76A"),
        Box(0, 50, 1300, 110, 26, "#F4586C", "#C93A58"),
        Box(0, 75, 1300, 16, 0, "#FFD76A"),
        .. new[] { -420, 420 }.SelectMany(x => new[] { Oval(x, -5, 130, 130, "#5A5F7A", "#3A3F58"), Oval(x, -5, 60, 60, "#E6EEF8", "#A9B8CC") }),
    ];

    /// <summary>
    /// With 133 apart, ten balloons reach from -600 to 597, at heights of 555 and 610 by turns. The
    /// cords end at 360, just below the top of the rail at 370, and the rail drawn later hides
    /// their ends. Five colours repeat from balloon 5 on.
    /// </summary>
    static Node Tied(int i, float apart)
    {
        Color[] colours = ["#FF6B81", "#FFC93C", "#4EC3F0", "#7BD66A", "#B27BEA"];
        var (x, y) = (-600 + i * apart, 555 + i % 2 * 55);
        return Named($"balloon {i}", AsOne(
            Cord(Color.White, 5, new(x, y - 50), new(x * .97f, 360)),
            Oval(x, y, 104, 122, colours[i % 5], colours[i % 5].Darker(.25f)),
            Oval(x - 22, y + 26, 22, 30, "#FFFFFF99")));
    }

    // One window from near. Fox has been past the others already, with his eyes closed.
    static Node AtTheWindow(int i, Node waits, Node eats)
    {
        // The mouse gets a higher place than the others here, and Neighbour lowers the food over
        // its head to match.
        static Node Sits(int who, float x, Pose pose, float size, Sprite? holds = null) => Friend(passengers[who].Who, x, pose, size, passengers[who].Who == "mouse" ? -100 : -190, holds).Floating();
        // The food shown belongs to the passenger three further on, so no neighbour has its own.
        // For Dog, index 0, the neighbours are Monkey with the cheese and Mouse with Dog's bone.
        static Node Neighbour(int who, float x) => AsOne(
            Sits(who, x, Pose.Shrug, .8f).Feels(Feeling.Surprised),
            Pic(passengers[(who + 3) % passengers.Length].Food, x, passengers[who].Who == "mouse" ? 270 : 300, 190).Floating().Wobbles(8, .5f));
        // Waits and eats come in empty and are filled here, so this must run just once for each
        // passenger.
        waits.Add(Sits(i, 60, Pose.Ask, .98f).Feels(Feeling.Hungry));
        // Milk and juice are drunk and everything else is eaten; the test is on the sprite's name,
        // so another drink has to be added here.
        eats.Add(Sits(i, 60, passengers[i].Food.Name is "🥛" or "🧃" ? Pose.Drink : Pose.Eat, .98f, passengers[i].Food).Feels(Feeling.Yummy));
        return AsOne(
        [
            Landscape(new(Place.Street, i % 2 == 0 ? Mood.Evening : Mood.Night), 1.4f, i * 60 - 270, 60),
            Box(0, 130, 2000, 560, 0, "#FFF3C9", "#FFDF94"),
            Neighbour((i + 4) % passengers.Length, -660), Neighbour((i + 7) % passengers.Length, 770),
            waits, eats,
            .. new[] { -330, 440 }.Select(x => Box(x, 150, 70, 560, 0, "#F4586C", "#DE3F58")),
            Box(0, 425, 2000, 50, 0, "#FFD76A", "#F2B632"),
            Box(0, -215, 2000, 260, 0, "#F4586C", "#C93A58"),
            Box(0, -100, 2000, 30, 0, "#FFD76A", "#F2B632"),
            .. new[] { -820, 860 }.SelectMany(x => new[] { Oval(x, -340, 280, 280, "#5A5F7A", "#3A3F58"), Oval(x, -340, 130, 130, "#E6EEF8", "#A9B8CC") }),
        ]);
    }

    public Node V8()
    {
        var part = new C3_L24_V8 { problems = [.. passengers.Select(p => Ask(p.Line))] };
        // Made before the eaters, because each eater's Instead names the waiting group it
        // replaces. The figures themselves come later, from AtTheWindow.
        Node[] waiting = [.. passengers.Select(p => Group($"{p.Who} waits", 0, 0, 0, 0))];
        // Whoever gets something eats it.
        part.itemsList = [.. passengers.Select((p, i) => Later(Group($"{p.Who} eats", 0, 0, 0, 0, new Instead { of = waiting[i] })))];
        // Invisible, and centred on x 60, where the hungry passenger sits.
        part.slotsList = [.. passengers.Select((p, i) => Group($"place of {p.Who}", 60, 130, 640, 520, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i }))];
        // Ten foods share four places, from -560 to 535, so FewAtOnce must limit what lies there.
        // It takes the things, each the first child of its home, and the homes as well.
        Node[] food = [.. passengers.Select((p, i) => DropQuiz.Lying(p.Food, i, -560 + i % 4 * 365, -255, 270))];
        return WithCounter(On(Place.Street, Scene(part,
        [
            new DragDropPart(),
            WithEachQuestion(passengers.Select((_, i) => AsOne(AtTheWindow(i, waiting[i], part.itemsList[i]), part.slotsList[i]))),
            FewAtOnce.Of([.. food.Select(home => home[0])], food),
            .. food,
            part.wrongSign = WrongSign(140),
        ])), part, FliesHome()).Ends("pip", "One, two, three, fly! Bye-bye, my friends!");
    }

    /// <summary>
    /// The order inside the bus is its depth: balloons, back wall, passengers, then the outside.
    /// They are one group, so size and movement apply to all of them together.
    /// </summary>
    static Node FliesHome() => View(new(Place.Hills, Mood.Night), 1.3f, 0, -60,
        new Confetti(),
        Group("bus", 60, -330, 0, 0,
        [
            .. passengers.Select((_, i) => Tied(i, 133)),
            Inside(),
            .. passengers.Select((_, i) => Passenger(i, i % 2 == 0 ? Pose.Wave : Pose.Cheer)),
            .. Outside(),
        ]).Sized(.8f).Moves(60, -120, .3f, 3.5f),
        Friend("pip", -780, Pose.Wave, .85f, -360).FacingRight());
}
