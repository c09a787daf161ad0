/*
 * Feeds ten bus passengers one by one, then shows them flying home. The passengers array gives the
 * order everywhere: one index stands for the question, the slot, the food and the waiting and
 * eating groups of one passenger. V8 creates those two groups without their figures, InTheBus
 * fills them and draws the seats round them, and WithCounter gets FliesHome along with the scene.
 * The flying bus is a separate drawing, seen from outside.
 */
namespace Kestova.Camps;

// The party is over, and everybody sits in the bus already. When all have eaten, balloons carry it home.
public sealed partial class C3_L24
{
    // Today they all want something new.
    static readonly (string Line, string Who, Sprite Food)[] passengers =
    [
        ("Dog doesn't want a bone. He wants something from the sea!", "🐶", "🐟"),
        ("Cat wants something long and orange.", "🐱", "🥕"),
        ("Rabbit wants to lick Dog's bone. How funny!", "rabbit", "🦴"),
        ("Jun wants the milk.", "jun", "🥛"),
        ("No more bananas for Monkey! Give him the bamboo.", "🐵", "bamboo"),
        ("Panda wants something yellow. He can open it!", "panda", "🍌"),
        ("Bear has no honey today. He wants something with holes.", "bear", "🧀"),
        ("No cheese for Mouse! She wants something sweet from the bees.", "mouse", "🍯"),
        ("Mei wants apple juice.", "mei", "🧃"),
        ("Fox wants to lick something cold.", "fox", "🍦"),
    ];

    // The bus's floor is 0; its upper deck has no roof.
    static Vector2 SeatOf(int i) => new(-490 + i % 5 * 245, i < 5 ? 285 : 40);

    /// <summary>
    /// SeatOf puts 0 to 4 on the upper deck and 5 to 9 below: passenger 7 sits at x -490 + 2 * 245
    /// = 0, y 40.
    /// </summary>
    static Node Passenger(int i, Pose pose) => Friend(passengers[i].Who, SeatOf(i).X, pose, .5f, SeatOf(i).Y);

    static Node Inside() => Box(0, 190, 1280, 290, 30, "#FFF3C9", "#FFDF94");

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

    static Node Tied(int i, float apart)
    {
        Color[] colours = ["#FF6B81", "#FFC93C", "#4EC3F0", "#7BD66A", "#B27BEA"];
        // Ten balloons 133 apart reach from -600 to 597, about the width of the bus, every second
        // one 55 higher. The cords lean inwards by .97 and end at y 360, within the upper red
        // rail.
        var (x, y) = (-600 + i * apart, 555 + i % 2 * 55);
        return Named($"balloon {i}", AsOne(
            Cord(Color.White, 5, new(x, y - 50), new(x * .97f, 360)),
            Oval(x, y, 104, 122, colours[i % 5], colours[i % 5].Darker(.25f)),
            Oval(x - 22, y + 26, 22, 30, "#FFFFFF99")));
    }

    // On the seats. Fox has been past the others already, with his eyes closed. What he still has is in the nets of the seats before us.
    static Node InTheBus(int i, Node waits, Node eats)
    {
        static Node Sits(int who, float x, Pose pose, float size, Sprite? holds = null) => AsOne(
            Pic("scenery/bus seat", x + 10, 20, 640 * size),
            Friend(passengers[who].Who, x, pose, passengers[who].Who == "mouse" ? size * 1.25f : size, -330, holds).Feels(holds is not null ? Feeling.Yummy : pose == Pose.Shrug ? Feeling.Surprised : Feeling.Hungry));
        static Node Neighbour(int who, float x)
        {
            var sits = Sits(who, x, Pose.Shrug, .95f);
            // Sits lists the seat first, so sits[1] is the friend, and his height puts the food on
            // his head. The neighbours are i + 4 and i + 7 and wear what is meant for the one two
            // further on, i + 6 and i + 9 of ten, so the food asked for now is never on a head.
            // While Dog is asked about, these are the cheese and the ice cream.
            return AsOne(sits, Pic(passengers[(who + 2) % passengers.Length].Food, x, sits[1].Height * .93f - 275, 190).Wobbles(8, .5f));
        }
        // The two groups belong to V8 and get their figures only here, so call this once for each
        // passenger, or he would sit there twice.
        waits.Add(Sits(i, 40, Pose.Ask, 1.3f));
        eats.Add(Sits(i, 40, passengers[i].Food.Name is "🥛" or "🧃" ? Pose.Drink : Pose.Eat, 1.3f, passengers[i].Food));
        return AsOne(
        [
            Landscape(new(Place.Bus, i % 3 == 0 ? Mood.Night : i % 3 == 1 ? Mood.Evening : Mood.Day), 1.35f, i * 60 - 270, 60),
            Neighbour((i + 4) % passengers.Length, -650), Neighbour((i + 7) % passengers.Length, 720),
            waits, eats,
            .. Nets.Select(x => AsOne(Box(x, -380, 350, 480, 80, "#5E8FEA", "#3A63BC"), Box(x, -290, 280, 250, 40, "#33559F", "#2A4788"))),
        ]);
    }

    /// <summary>
    /// Used both for the drawn nets and for the food in them, so the two move together. With i % 4,
    /// foods 0, 4 and 8 share the first net.
    /// </summary>
    static readonly float[] Nets = [-570, -195, 180, 555];

    public Node V8()
    {
        var part = new C3_L24_V8 { problems = [.. passengers.Select(p => Ask(p.Line))] };
        Node[] waiting = [.. passengers.Select(p => Group($"{p.Who} waits", 0, 0, 0, 0))];
        // Whoever gets something eats it.
        part.itemsList = [.. passengers.Select((p, i) => Later(Group($"{p.Who} eats", 0, 0, 0, 0, new Instead { of = waiting[i] })))];
        // The slot is kept beside the waiting group and not inside it, because that group is
        // replaced when the passenger eats.
        part.slotsList = [.. passengers.Select((p, i) => Group($"place of {p.Who}", 60, 130, 640, 520, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i }))];
        Node[] food = [.. passengers.Select((p, i) => DropQuiz.Lying(p.Food, i, Nets[i % 4], -258, 235))];
        return WithCounter(On(Place.Street, Scene(part,
        [
            new DragDropPart(),
            WithEachQuestion(passengers.Select((_, i) => AsOne(InTheBus(i, waiting[i], part.itemsList[i]), part.slotsList[i]))),
            FewAtOnce.Of([.. food.Select(home => home[0])], food),
            .. food,
            part.wrongSign = WrongSign(140),
        ])), part, FliesHome()).Ends("pip", "One, two, three, fly! Bye-bye, everyone!");
    }

    /// <summary>
    /// The order of the pieces gives the depth: balloons, back wall, passengers, and then the outer
    /// side, which covers their lower parts. Their coordinates count from the bus's floor, so Sized
    /// and Moves take the whole bus along.
    /// </summary>
    static Node FliesHome() => View(Place.Hills, Mood.Night, 1.3f, 0, -60,
        new Confetti(),
        Group("bus", 60, -330, 0, 0,
        [
            .. passengers.Select((_, i) => Tied(i, 133)),
            Inside(),
            .. passengers.Select((_, i) => Passenger(i, i % 2 == 0 ? Pose.Wave : Pose.Cheer)),
            .. Outside(),
        ]).Sized(.95f).Moves(90, -190, .3f, 3.5f),
        Friend("pip", -790, Pose.Wave, .95f, -400).FacingRight());
}
