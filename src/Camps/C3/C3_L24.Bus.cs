using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The party is over, and everybody sits in the bus already. Each meal ties a balloon to it, until it flies.
public sealed partial class C3_L24
{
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
        ("Mei is thirsty. She wants to drink something.", "mei", "🧃"),
        ("Fox wants to lick something cold.", "fox", "🍦"),
    ];

    // The bus's floor is 0; its upper deck has no roof.
    static Vector2 SeatOf(int i) => new(-490 + i % 5 * 245, i < 5 ? 285 : 40);

    static Node Passenger(int i, Pose pose) => Friend(passengers[i].Who, SeatOf(i).X, pose, .5f, SeatOf(i).Y).Floating();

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
        var (x, y) = (-600 + i * apart, 555 + i % 2 * 55);
        return Named($"balloon {i}", AsOne(
            Cord(Color.White, 5, new(x, y - 50), new(x * .97f, 360)),
            Oval(x, y, 104, 122, colours[i % 5], colours[i % 5].Darker(.25f)),
            Oval(x - 22, y + 26, 22, 30, "#FFFFFF99")));
    }

    public Node V8()
    {
        const float road = -150;
        var part = new C3_L24_V8 { problems = [.. passengers.Select(p => Ask(p.Line))] };
        Node[] sitting = [.. passengers.Select((_, i) => Passenger(i, Pose.Stand))];
        // Whoever gets something eats it.
        part.itemsList = [.. passengers.Select((p, i) => Later(Group($"{p.Who} eats", 0, 0, 0, 0,
            new Instead { of = sitting[i] },
            Passenger(i, Pose.Hold).Feels(p.Who == "fox" ? Feeling.Yummy : Feeling.Chews),
            Pic(p.Food, SeatOf(i).X, SeatOf(i).Y + 120, 105, new Springy()).Floating())))];
        part.slotsList = [.. passengers.Select((p, i) => Group($"place of {p.Who}", SeatOf(i).X, SeatOf(i).Y + 155, 240, 230,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i }))];
        return WithCounter(On(Place.Street, Scene(part,
        [
            new DragDropPart(),
            Landscape(new(Place.Street, Mood.Evening), 1.2f, 0, 60),
            Landscape(new(Place.Street, Mood.Night), 1.2f, 0, 60).With(answer: 5),
            Group("bus", 150, road, 0, 0,
            [
                .. passengers.Select((_, i) => Tied(i, 92).With(answer: i + 1)),
                Inside(),
                .. sitting,
                .. part.itemsList,
                .. Outside(),
                .. part.slotsList,
            ]),
            Host(),
            Plank(190, -345, 1500, 34),
            .. passengers.Select((p, i) => DropQuiz.Lying(p.Food, i, -450 + i * 3 % 10 * 142, -268, 138)),
            part.wrongSign = WrongSign(140),
        ])), part, FliesHome()).Ends("pip", "One, two, three, fly! Bye-bye, my friends!");
    }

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
