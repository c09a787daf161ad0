using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Ten guests come to dinner, and each is waiting for something else.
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
        static Node Sits(int guest, Pose pose, Feeling feels, Sprite? holds = null) => Friend(guests[guest], 0, pose, IsSmall(guests[guest]) ? 1 : .92f, guests[guest] == "mouse" ? -300 : -370, holds).Feels(feels).Floating();
        part.slotsList = [.. things.Select((t, i) => Group($"place {i + 1}",
            ThreeGuests.Chairs[i % 3], 30, 400, 400,
            new Shape { Color = Color.Clear },
            new InventorySlot { slotIdx = i },
            Named("Number", AsOne(Sits(i, Pose.Beg, Feeling.Hungry))),
            Later("right", AsOne(Sits(i, Pose.Cheer, Feeling.Yummy, t.Picture)))))];
        Node[] homes = [.. things.Select((t, i) => DropQuiz.Lying(t.Picture, i, -330 + i % 4 * 350, -285, 260))];
        part.itemsList = [.. homes.Select(h => h[0])];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[0], part.slotsList[0]);
        return WithCounter(On(Place.LivingRoom, Scene(part,
        [
            new DragDropPart(),
            Landscape(new(Place.LivingRoom, Mood.Evening), 1.4f, 0, 20),
            // A balloon for each of them.
            .. guests.Select((_, i) => Named($"balloon {i}", Pic("🎈", -375 + i * 131, 345 + i % 2 * 40, 130).Floating()).With(answer: i + 1)),
            Group("guests", 0, 0, 0, 0, [new ThreeGuests(), .. part.slotsList]),
            Box(215, -290, 1500, 330, 40, "#FFF1CF", "#FFD58A"), Box(215, -385, 1500, 60, 20, "#FF9E80", "#E87350"),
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

/// <summary>Of the guests who is hungry now sits at the table, and two others.</summary>
public sealed class ThreeGuests : OnEachQuestion<QuizPart>
{
    internal static readonly float[] Chairs = [-215, 215, 645];

    protected override void SetOut(QuizPart quiz, int asked)
    {
        // The first question is only shown, and asked again.
        var (guests, now) = (Node.Children, Math.Max(0, asked - 1));
        foreach (var guest in guests) guest.Hide();
        for (var i = 0; i < Chairs.Length; i++)
        {
            var guest = guests[(now + i * 3) % guests.Count];
            guest.LocalPosition = new(Chairs[(i + now) % Chairs.Length], guest.LocalPosition.Y);
            guest.Show();
        }
    }
}
