namespace Kestova.Camps;

/// <summary>Black cat, white dog, pink pig, grey horse, brown cow.</summary>
public sealed partial class C1_L12 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Black cat, pink pig", "🐷");

    public override Place[] Places => [Place.Farm, Place.Meadow, Place.Garden, Place.Forest, Place.Farm, Place.Beach, Place.Hills, Place.Farm];

    public override string[] Hosts => ["pip", "fox"];

    public override Word[] Words =>
    [
        new("black", "🖤"),
        new("white", "🤍"),
        new("pink", "🩷"),
        new("gray", "🩶"),
        new("brown", "🤎"),
        new("pig", "🐷"),
        new("horse", "🐴"),
        new("cow", "🐮"),
    ];

    public override Phrase[] Phrases => ["The pig is pink.", "I see a black cat and a white dog.", "Is the cow brown?"];

    static readonly string[] names = ["black cat", "white dog", "pink pig", "grey horse", "brown cow"];

    /// <summary>Each has a picture for all that it does: "pig sits".</summary>
    static readonly string[] figures = ["black cat", "white dog", "pig", "gray horse", "brown cow"];

    // A painting in a museum. Whoever gets a colour comes alive in it.
    public Node V5()
    {
        (float X, float Y, float Size)[] places = [(-230, 270, 290), (-330, 0, 320), (20, -5, 330), (350, 50, 440), (710, 50, 440)];
        return On(Place.Museum, new C1_L12_V5().Picture(Place.Beach, [Pic("🌳", -230, 90, 480)], [.. figures.Zip(names, places).Select(a =>
            ((Sprite)$"{a.First} sits", $"Paint the {a.Second.Split(' ')[1]} {a.Second.Split(' ')[0]}.", a.Third.X, a.Third.Y, a.Third.Size))]));
    }

    public Node V8()
    {
        var part = new C1_L12_V8 { isTutorial = true };
        (Sprite Pale, Sprite Painted)[] things =
        [
            .. figures.Append("frog").Select(who => ((Sprite)$"{who} sits", (Sprite)$"{who} laughs")),
            ("🐳", "🐳"),
            ("chick sits", "chick laughs"),
            ("🍓", "🍓"),
            ("🥕", "🥕"),
        ];
        (string Name, Color Colour)[] colours =
        [
            ("yellow", Color.Yellow), ("blue", Color.Blue), ("red", Color.Red), ("grey", "#A9B4C4"), ("green", Color.Green),
            ("pink", "#FF9CC0"), ("black", "#2E3445"), ("orange", Color.Orange), ("white", Color.White), ("brown", "#8A5A3C"),
        ];
        (int Thing, int Colour)[] pairs = [(8, 2), (3, 3), (1, 8), (6, 1), (5, 4), (7, 0), (9, 7), (2, 5), (8, 2), (4, 9), (0, 6)];
        // Each bucket belongs to one of them, who are still pale.
        part.itemsList = [.. things.Select((_, i) => Group($"item {i}", 0, 0, 134, 150,
            new Shape { Color = Color.Clear },
            new DraggableItem { itemIdx = i },
            Flat("bucket", 0, -18, 112, 100, colours[pairs.First(p => p.Thing == i).Colour].Colour.Darker(.08f), 24),
            Pill("rim", 0, 30, 132, 50, "#C9D6E6"),
            Pill("paint", 0, 30, 114, 34, colours[pairs.First(p => p.Thing == i).Colour].Colour)))];
        (float X, float Y, float Size)[] places =
        [
            (-420, 215, 240), (-390, -50, 260), (-130, -55, 260), (-140, 215, 300), (190, 215, 310),
            (110, -60, 230), (390, -50, 260), (480, 165, 180), (640, -70, 170), (830, -70, 180),
        ];
        part.slotsList = [.. colours.Select((_, i) =>
        {
            var thing = pairs.First(p => p.Colour == i).Thing;
            var (x, y, size) = places[thing];
            return Group($"slot {i}", x, y, size, size * .9f,
                new Shape { Color = Color.Clear },
                new InventorySlot { slotIdx = i },
                Group("pale", 0, 0, size, size, new Picture(things[thing].Pale) { IsBlank = true, Touchable = false }),
                Later(Group("filled", 0, 0, size, size, new PopUp(), Pic(things[thing].Painted, 0, 0, size).Bobs(0, 60, .1f))));
        })];
        part.problems =
        [
            Ask("Look! The strawberry is red."),
            Ask("Who is grey? It's the horse!"),
            Ask("White, white, white! Here comes the dog."),
            Ask("The whale is blue. Splash!"),
            Ask("Ribbit! The frog is green."),
            Ask("Like Pip! The chick is yellow."),
            Ask("Crunch! The carrot is orange."),
            Ask("I see a pink pig."),
            Ask("Is the strawberry blue? No, it's red!"),
            Ask("Is the cow white? No, it's brown!"),
            Ask("Meow! The cat is black."),
        ];
        (part.firstTutorialTrans, part.secondTutorialTrans) = (part.itemsList[8], part.slotsList[2]);
        var scene = Scene(part,
        [
            Friend("pip", -760, Pose.Hold, .95f, holds: "🖌️"),
            Scattered.Behind(
                // With every colour the rainbow is seen better.
                Rainbow(660).At(130, -150),
                Scenic.Oval(90, -150, 1700, 560, "#A9DD7F", "#7CC763"),
                Pic("🌳", -420, 90, 560),
                Scenic.Oval(390, -130, 380, 100, "#8FD8FF", "#4FA9EC"),
                Group("pale", 0, 0, World.Width, World.Height, Colourless.Veil([.. part.slotsList.Select(slot => slot[1])]))),
            .. part.slotsList,
            Scenic.Plank(185, -345, 1440, 44),
            .. part.itemsList.Select((item, i) => Group($"home of item {i}", -440 + i * 7 % 10 * 139, -265, 134, 150, item)),
            part.wrongSign = WrongSign(150),
            part.arrowTrans = Finger(),
        ]);
        return On(Place.Farm, WithCounter(scene, part, Grows.Tree));

        static Node Rainbow(float radius) => AsOne(new[] { Color.Red, Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple }.Select((colour, i) =>
        {
            var far = radius - i * 48;
            return Scenic.Stroke($"M {-far} 0 A {far} {far} 0 0 1 {far} 0", 52, colour);
        }));
    }
}
