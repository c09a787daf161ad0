using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Ten guests sit round the table, and each is waiting for something else.
public sealed partial class C3_L22
{
    static readonly string[] guests = ["mouse", "rabbit", "bear", "grandma", "fox", "mei", "pip", "panda", "mum", "grandpa"];

    public Node V8()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("plate", PictureOf("plate"), "Mouse needs a plate."),
            ("fork", PictureOf("fork"), "Rabbit can't find her fork."),
            ("glass", PictureOf("glass"), "The glass is for Bear."),
            ("napkin", PictureOf("napkin"), "Grandma wants a napkin."),
            ("chopsticks", "🥢", "Fox eats with chopsticks today."),
            ("pie", PictureOf("pie"), "Mei wants some pie."),
            ("ham", PictureOf("ham"), "Put the ham in front of Pip."),
            ("soup", "🍲", "Panda wants hot soup."),
            ("water", "jug", "Mum is thirsty. Bring the water, please."),
            ("cake", "🍰", "The cake is for Grandpa!"),
        ];
        var part = new C3_L22_V8
        {
            isTutorial = true,
            problems = [Ask("Look! The plate is for Mouse."), .. things.Select(t => Ask(t.Line))],
        };
        static Node Face(int guest, Feeling feels) => Group("face", 0, 0, 196, 196,
            new Mask { Radius = 98 },
            Friend(guests[guest], 0, Pose.Stand, .6f, guests[guest] == "mouse" ? -165 : IsSmall(guests[guest]) ? -225 : -275).Feels(feels).Floating());
        part.slotsList = [.. things.Select((t, i) => Group($"place {i + 1}",
            -340 + i % 5 * 278, i < 5 ? 157 : -43, 190, 190,
            new Shape { Color = "#FFD9DF", Radius = 95 },
            new InventorySlot { slotIdx = i },
            Named("Number", AsOne(Face(i, Feeling.Hungry))),
            Later("right", AsOne(Face(i, Feeling.Yummy), Pic(t.Picture, 62, -42, 150, new Springy()).Floating()))))];
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -330 + i % 4 * 350, -285, 260))];
        part.itemsList = [.. homes.Select(h => h[0])];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[0], part.slotsList[0]);
        return WithCounter(On(Place.LivingRoom, Scene(part,
        [
            new DragDropPart(),
            Landscape(new(Place.LivingRoom, Mood.Evening), 1.4f, 0, 20),
            // A balloon for each of them.
            .. guests.Select((_, i) => Named($"balloon {i}", Pic("🎈", -375 + i * 131, 345 + i % 2 * 40, 130).Floating()).With(answer: i + 1)),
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
