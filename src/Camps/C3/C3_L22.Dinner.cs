using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// With everything that stands in its place one more guest looks over the table.
public sealed partial class C3_L22
{
    static readonly string[] guests = ["mouse", "rabbit", "bear", "grandma", "fox", "mei", "pip", "panda", "mum", "grandpa"];

    public Node V8()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("plate", PictureOf("plate")),
            ("fork", PictureOf("fork")),
            ("glass", PictureOf("glass")),
            ("napkin", PictureOf("napkin")),
            ("chopsticks", "🥢"),
            ("pie", PictureOf("pie")),
            ("ham", PictureOf("ham")),
            ("soup", "🍲"),
            ("water", "jug"),
            ("cake", "🍰"),
        ];
        string[] numbers = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];
        var part = new C3_L22_V8
        {
            isTutorial = true,
            problems = [Ask("Look! The plate goes on number one."), .. things.Select((t, i) => Ask($"Put the {t.Name} on number {numbers[i]}."))],
        };
        part.slotsList = [.. things.Select((t, i) => Group($"place {i + 1}",
            -340 + i % 5 * 278, i < 5 ? 157 : -43, 190, 190,
            new Shape { Color = "#FFD9DF", Radius = 95 },
            new InventorySlot { slotIdx = i },
            Named("Number", Text($"{i + 1}", 120, 0, 6, 190, 190, "#E0607A", weight: 800)),
            Later("right", Pic(t.Picture, 0, 0, 200, new Springy()).Floating())))];
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -330 + i % 4 * 350, -285, 260))];
        part.itemsList = [.. homes.Select(h => h[0])];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[0], part.slotsList[0]);
        return WithCounter(On(Place.LivingRoom, Scene(part,
        [
            new DragDropPart(),
            Landscape(new(Place.LivingRoom, Mood.Evening), 1.4f, 0, 20),
            // Whoever has just come looks over the table from near, and then sits down among the others.
            .. guests.Select((g, i) => Friend(g, -375 + i * 131, Pose.Cheer, .42f, IsSmall(g) ? 225 : 180).Floating().With(answer: i + 2)),
            .. guests.Select((g, i) => Named("newest", Friend(g, -305 + i * 131, Pose.Cheer, .7f, IsSmall(g) ? 135 : 75).Floating().Feels(Feeling.Yummy)).With(answer: i + 1)),
            // The table from above.
            Box(215, 57, 1480, 430, 90, "#C98E5C", "#A9704A"),
            Box(215, 57, 1430, 385, 70, "#FFFDF8", "#E6EFFA"),
            AsOne(SideBySide(5, 278).Select(x => Box(215 + x, 57, 22, 385, 0, "#FF8FA360"))),
            .. part.slotsList,
            Host(),
            FewAtOnce.Of(part.itemsList, homes),
            .. homes,
            part.wrongSign = WrongSign(140),
            part.cursorObj = Finger(),
        ])), part, ComeIn()).Ends("bear", "Dinner is ready! Oh! Where are the chairs?");
    }

    static bool IsSmall(string guest) => guest is "mouse" or "pip" or "mei";

    static Node ComeIn() => View(new(Place.LivingRoom, Mood.Night), 1.4f, 0, 20,
    [
        new Confetti(),
        Pic("soft light", 0, 60, 1600).Floating(),
        .. guests.Where(g => g != "bear").Select((g, i) => Friend(g, -760 + i * 158, i % 2 == 0 ? Pose.Cheer : Pose.Clap, .6f, 20 + i % 2 * 30).Floating()),
        Table(0, -210, 1900, "🍲", "🥧", "🍖", "🍰", "jug"),
        Friend("bear", 760, Pose.Beckon, 1.05f, -440),
    ]);
}
