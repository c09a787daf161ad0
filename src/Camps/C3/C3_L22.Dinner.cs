using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// With everything that stands in its place one more guest looks over the table.
public sealed partial class C3_L22
{
    static readonly string[] guests = ["mouse", "rabbit", "bear", "mei", "fox", "grandma", "pip", "panda", "mum", "grandpa"];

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
            -300 + i % 5 * 258, i < 5 ? 130 : -60, 180, 180,
            new Shape { Color = "#FFFFFFD0", Radius = 90 },
            new InventorySlot { slotIdx = i },
            Named("Number", Text($"{i + 1}", 110, 0, 6, 170, 170, "#E0607A", weight: 800)),
            Later("right", Pic(t.Picture, 0, 0, 190, new Springy()).Floating())))];
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -445 + i * 3 % 10 * 146, -262, 160))];
        part.itemsList = [.. homes.Select(h => h[0])];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[0], part.slotsList[0]);
        return WithCounter(On(Place.LivingRoom, Scene(part,
        [
            new DragDropPart(),
            Landscape(new(Place.LivingRoom, Mood.Evening), 1.4f, 0, 20),
            .. guests.Select((g, i) => Friend(g, -375 + i * 131, Pose.Cheer, .42f, g is "mouse" or "pip" or "mei" ? 210 : 160).Floating().With(answer: i + 1)),
            Box(215, 30, 1400, 410, 70, "#FF9DAE", "#E8657E"),
            Box(215, 30, 1330, 350, 50, "#FFE3E6", "#FFC9D2"),
            .. part.slotsList,
            Host(),
            Plank(210, -345, 1500, 34),
            .. homes,
            part.wrongSign = WrongSign(140),
            part.cursorObj = Finger(),
        ])), part, ComeIn()).Ends("bear", "Come in! Dinner is ready!");
    }

    static Node ComeIn() => View(new(Place.LivingRoom, Mood.Night), 1.4f, 0, 20,
    [
        new Confetti(),
        Pic("soft light", 0, 60, 1600).Floating(),
        .. guests.Where(g => g != "bear").Select((g, i) => Friend(g, -760 + i * 158, i % 2 == 0 ? Pose.Cheer : Pose.Clap, .6f, 20 + i % 2 * 30).Floating()),
        Table(0, -210, 1900, "🍲", "🥧", "🍖", "🍰", "jug"),
        Friend("bear", 760, Pose.Beckon, 1.05f, -440),
    ]);
}
