namespace Kestova.Camps;

/// <summary>A rainy day with the toys.</summary>
public sealed class C1_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The toy box", "🧸");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Hills,
        Place.Bedroom,
        Place.Garden,
        Place.Playground,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Station,
    ];

    public override string[] Hosts => ["fox", "pip"];

    static readonly (string Name, Sprite Picture)[] toys =
    [
        ("teddy", "🧸"),
        ("doll", "🪆"),
        ("robot", "🤖"),
        ("train", "🚂"),
        ("yo-yo", "🪀"),
        ("kite", "🪁"),
        ("puzzle", "🧩"),
    ];

    public Node V1()
    {
        var part = new C1_L07_V1();
        Vector2[] places = [new(-330, -235), new(330, -235), new(-540, -235), new(540, -235), new(-440, -50), new(350, 60), new(750, -235)];
        IEnumerable<Node> Out(int count) => toys.Take(count).Select((toy, i) => Pic(toy.Picture, places[i].X, places[i].Y, 200));
        static Node Box(float lid) => Group("box", 0, -230, 400, 250,
            new Shape { Color = "#E8A85C", Bottom = "#C98237", Radius = 26, Touchable = false },
            Pic("⭐", 0, -10, 130),
            Lid(lid));
        static Node Lid(float open)
        {
            var lid = Panel("lid", -215, 132, 430, 50, "#B57A42");
            (lid.Pivot, lid.Angle) = (new(0, .5f), open);
            return lid;
        }
        Node Picture(int out_, Node? toy, float lid) => Group("picture", 0, 0, 0, 0, [.. Out(out_), toy, Box(lid)]);
        // It wakes up, then each toy climbs out and jumps to its place, and in the evening all go back.
        var films = new List<Node> { Group("film", 0, 0, 0, 0, new[] { 0, 0, 8, 0, 0, 12, 0, 14, 4, 18 }.Select(lid => Picture(0, null, lid))) };
        films.AddRange(toys.Select((toy, i) => Group("film", 0, 0, 0, 0,
        [
            .. Enumerable.Range(0, 7).Select(step => Picture(i, Leaning(Pic(toy.Picture, 0, -230 + step * 52, 230), step % 2 * 16 - 8), 72)),
            Picture(i, Big(toy.Picture, 0, 150, 230).Moves(places[i].X, places[i].Y, .5f, .5f).Turns(360, .5f, .5f).Sounds("fx:bounce", .9f), 72),
        ])));
        films.Add(Group("film", 0, 0, 0, 0,
            Enumerable.Range(0, 13).Select(step => Picture(Math.Max(0, 7 - step), GoesToo(step), step < 12 ? 72 : 9))));
        foreach (var film in films) film.Children.ShowOnly(0);
        foreach (var film in films.Skip(1)) film.Hide();
        part.itemsList = [.. films];
        Tell(part,
        [
            ("fox", "It's raining. But look, a toy box!"),
            .. toys.Select((t, i) => ("fox",
                (i % 3) switch { 0 => $"I see a {t.Name}!", 1 => $"Look! A {t.Name}!", _ => $"And here is a {t.Name}!" })),
            ("fox", "It's late. Good night, toys!"),
        ]);
        part.fox = Friend("fox", -810, size: .85f).Feels(Feeling.Bored).Feels(Feeling.Happy, 4);
        return Scene(part, [new Backdrop(Place.LivingRoom, Mood.Rain), part.fox, .. part.itemsList]);

        // After the last toy he jumps into the box himself, and the lid is closed over his tail.
        static Node GoesToo(int step) => step switch
        {
            < 8 => Friend("fox", -810, Pose.Wave, .85f),
            8 => Friend("fox", -520, Pose.Run, .85f).FacingRight(),
            9 => Friend("fox", -250, Pose.Jump, .85f, -130).FacingRight(),
            10 => Friend("fox", 0, Pose.Cheer, .85f, -80),
            11 => Friend("fox", 0, Pose.Cheer, .85f, -260),
            _ => Group("tail", 205, -85, 0, 0, Tilted("tail", 60, 10, 220, 92, "#F58A2E"), Tilted("tip", 138, 52, 88, 70, Color.White)),
        };
        static Node Tilted(string name,
            float x, float y, float width, float height, Color color) => Leaning(Pill(name, x, y, width, height, color), 28);
    }

    static Node Leaning(Node thing, float angle)
    {
        thing.Angle = angle;
        return thing;
    }

    public Node V2()
    {
        var part = new C1_L07_V2();
        (string Who, string Toy, string Line, Place Place)[] likes =
        [
            ("mei", "doll", "I like my doll.", Place.Bedroom),
            ("jun", "train", "I like my train. Choo, choo!", Place.LivingRoom),
            ("pip", "kite", "I like my kite. It can fly!", Place.Hills),
            ("zarir", "yo-yo", "I like my yo-yo. Up and down!", Place.Playground),
            ("bear", "puzzle", "I like my puzzle.", Place.Classroom),
            ("fox", "teddy", "And I like my teddy!", Place.Bedroom),
        ];
        Tell(part, [.. likes.Select(l => (l.Who, l.Line))]);
        return Scene(part, likes.Select(l => Page(l.Place, Plays(l.Who))));
    }

    // Each plays in a way of its own.
    static IEnumerable<Node> Plays(string who) => who switch
    {
        "mei" =>
        [
            Friend("mei", -230, Pose.Dance, 1.25f).AtIt(),
            Figure("🪆", 250, -130, 400).Turns(-14, .3f, .5f).Turns(14, .9f, .6f).Turns(-14, 1.6f, .6f).Turns(14, 2.3f, .6f).Turns(0, 3, .4f),
        ],
        "jun" =>
        [
            Pic("🚂", 0, -160, 380).Moves(-640, -160, .5f, 2.4f),
            Friend("jun", 480, Pose.Run, 1.15f).AtIt().Moves(-130, Ground, .6f, 2.6f),
        ],
        "pip" =>
        [
            // The wind is stronger than she is.
            Group("flies", 0, 0, 0, 0,
                Friend("pip", -420, Pose.Hold, 1.25f, holds: "🧵").Feels(Feeling.Surprised, 1.6f),
                String(new(-400, -130), new(330, 130)),
                Pic("🪁", 420, 200, 380)).Moves(60, 170, 1.6f, 1.6f).Moves(140, 120, 3.4f, 1),
        ],
        "zarir" =>
        [
            Friend("zarir", 0, Pose.Stand, 1.45f).Feels(Feeling.Surprised),
            .. Enumerable.Range(0, 5).Select(i => String(new(-135, -215 + i * 48), new(135, -185 + i * 48))),
            String(new(135, 7), new(330, 150)),
            String(new(330, 150), new(330, -60)),
            Pic("🪀", 330, -120, 210).Moves(330, 20, .6f, .5f).Moves(330, -120, 1.2f, .5f).Moves(330, 20, 1.8f, .5f).Moves(330, -120, 2.4f, .5f),
        ],
        "bear" =>
        [
            Panel("frame", 330, 60, 700, 480, "#B57A42",
                InRows(6, 3, 215, 215, 0, 0).Select(at => Flat("piece", at.X, at.Y, 205, 205, at.X + at.Y > 100 ? "#8FD0FF" : "#7CCB6B", 26))),
            Pic("🌞", 480, 170, 170),
            Pic("🏠", 250, 20, 260),
            Friend("bear", -430, Pose.Hold, 1.3f, holds: "🧩").Feels(Feeling.Surprised),
        ],
        _ =>
        [
            Friend("fox", 0, Pose.Hold, 1.5f, holds: "🧸").Feels(Feeling.Happy).Feels(Feeling.Asleep, 2.2f),
            Big("💤", 330, 290, 190).Comes(2.6f),
        ],
    };

    static Node String(Vector2 from, Vector2 to) => new("string") { With = { new Line
    {
        Points = [from, to],
        Thickness = 9,
        Color = "#E8475B",
        Touchable = false,
    } } };

    public Node V3()
    {
        var part = new C1_L07_V3();
        // Who comes next already looks out from somewhere.
        (string Toy, Place Place, Sprite Before, string Asked)[] hidden =
        [
            ("robot", Place.Bedroom, "📦", "Who is behind the sofa?"),
            ("teddy", Place.LivingRoom, "🛋️", "Who is behind the tree?"),
            ("doll", Place.Garden, "🌳", "What's in the basket?"),
            ("train", Place.Park, "🧺", "What's in that green tree?"),
            ("kite", Place.Hills, "🌲", "What's in the bag?"),
            ("yo-yo", Place.Playground, "🎒", "What's in the present?"),
            ("puzzle", Place.Party, "🎁", "Now all toys are here."),
        ];
        Tell(part, [.. hidden.Select((h, i) => (i % 2 == 0 ? "fox" : "pip", $"It's the {h.Toy}! {h.Asked}"))]);
        return Scene(part, hidden.Select((h, i) => Page(h.Place,
        [
            // A tree in the living room grows in a pot.
            h.Place == Place.LivingRoom ? Flat("pot rim", 560, -262, 270, 46, "#E07B4F", 20) : null,
            .. i < 6 ? LooksOut(Toy(hidden[i + 1].Toy), hidden[i + 1].Before) : toys[..6].Select((toy, n) => Dances(toy.Picture, n)),
            Pic(Toy(h.Toy), -250, -150, 300).Moves(-250, 260, .1f, .35f).Moves(70, -190, .45f, .4f).Turns(-360, .1f, .7f).Sounds("fx:bounce", .8f),
            Pic(h.Before, -250, -140, 430),
            h.Place == Place.LivingRoom ? Flat("pot", 560, -315, 230, 110, "#C8643C", 36) : null,
            Friend(i % 2 == 0 ? "fox" : "pip", -680, Pose.Point).Does(Pose.Cheer, .8f),
        ])));

        static Sprite Toy(string name) => toys.First(t => t.Name == name).Picture;
        static Node[] LooksOut(Sprite toy, Sprite before) =>
        [
            Pic(toy, 560, -130, 300).Moves(560, 110, 1.8f, .5f).Turns(-9, 2.4f, .3f).Turns(9, 2.8f, .3f).Turns(0, 3.2f, .3f),
            Pic(before, 560, -120, 470),
        ];
        static Node Dances(Sprite toy, int i)
        {
            var (x, y) = (300 + i % 3 * 235 + i / 3 * 50, i < 3 ? -40f : -240f);
            var dancer = Pic(toy, x, y, 215);
            for (var step = 0; step < 4; step++) dancer.Turns(step % 2 == 0 ? -15 : 15, .6f + step * .6f, .5f).Moves(x, y + (step + i) % 2 * 60, .6f + step * .6f, .5f);
            return dancer;
        }
    }

    public Node V4()
    {
        var part = new C1_L07_V4();
        var scene = part.Picture(Place.Playground,
            [Scenic.Oval(690, -105, 400, 100, "#8FD8FF", "#4FA9EC")],
            ("🪆", "Paint the doll red.", -350, -50, 200),
            ("⭐", "Paint the star yellow.", -60, 320, 180),
            ("🚙", "Paint the car blue.", 180, -70, 230),
            ("🧩", "Paint the puzzle green.", 420, -85, 170),
            ("🧸", "Paint the teddy orange.", -110, -50, 210),
            ("🪀", "Paint the yo-yo purple.", 250, 250, 190),
            ("🐳", "Paint the whale blue.", 690, -45, 240),
            ("🏀", "Paint the ball orange.", 560, 290, 170));
        (part.contentList, part.clipList) = ([.. part.contentList, .. questions], [.. part.clipList, .. Spoken(questions)]);
        part.colorPalette = scene["pots"];
        Node Answer(int number, string word, Color colour) => Group(word,
            -190 + number * 400, 0, 350, 140, new Shape { Color = colour, Radius = 70, Lip = 14, Shadow = 10 },
            RightMark(350, 140),
            Text(word, 72, 0, 6, 330, 130, Color.White, weight: 800)).Calls(part.ClickYesNoBtn, number);
        part.yesNoPalette = scene.Add(Later(Group("yes or no", 205, -255, 900, 150, Answer(0, "Yes", Color.Green), Answer(1, "No", Color.Red))));
        return On(Place.Garden, scene);
    }

    static readonly string[] questions =
    [
        "Is the doll blue?",
        "Is the car blue?",
        "Is the puzzle green?",
        "Is the yo-yo purple?",
        "Is the star red?",
        "Is the teddy orange?",
        "Is the ball green?",
    ];

    public Node V5()
    {
        var part = new C1_L07_V5();
        // Where a toy is at a moment, how far it leans and how large it is.
        static Node Film(Sprite toy,
            Func<float,
            (float X, float Y, float Angle)> at,
            float size = 430) => Group(toy.Name, 0, 0, 0, 0, Enumerable.Range(0, 13).Select(i =>
        {
            var (x, y, angle) = at(i / 12f);
            return Leaning(Figure(toy, x, y, size), angle);
        }));
        static float Wave(float p, float times) => MathF.Sin(p * times * 2 * MathF.PI);
        (string Line, Node Film)[] films =
        [
            ("The yo-yo goes up and down.", Film("🪀", p => (100, 60 - 230 * MathF.Abs(Wave(p, 1.5f)), 0), 330)),
            ("The train goes choo, choo!", Film("🚂", p => (850 - p * 1250, -140, 0))),
            ("The kite flies up, up, up!", Film("🪁", p => (100 + 420 * Wave(p, .5f), -120 + p * 320, 14 * Wave(p, 2)))),
            ("The robot dances.", Film("🤖", p => (100 + 150 * Wave(p, 1), -110 + 50 * MathF.Abs(Wave(p, 2)), 14 * Wave(p, 2)))),
            ("The doll turns round and round.", Film("🪆", p => (100, -110, -360 * p))),
            ("The teddy jumps.", Film("🧸", p => (100 + p * 260, -140 + 260 * MathF.Abs(Wave(p, 1.5f)), 0))),
            // Whoever runs after a ball may roll away as well.
            ("And the ball rolls away!", Group("⚽", 0, 0, 0, 0, Enumerable.Range(0, 13).Select(i => Group("both", 0, 0, 0, 0,
                Leaning(Pic("⚽", -50 + i * 85, -250, 190), -75 * i),
                i < 5
                    ? Friend("fox", -500 + i * 85, Pose.Run).FacingRight()
                    : Leaning(Group("rolls", -500 + i * 85, -20, 0, 0, Friend("fox", 0, Pose.Cheer, .85f, -230)), -45 * (i - 4)))))),
        ];
        Tell(part, [.. films.Select(f => f.Line)]);
        part.itemsTrans = [.. films.Select(f => f.Film)];
        foreach (var film in part.itemsTrans) film.Children.ShowOnly(0);
        foreach (var film in part.itemsTrans.Skip(1)) film.Hide();
        return On(Place.Playground, Scene(part, [Friend("pip", -790, Pose.Point, .9f), .. part.itemsTrans]));
    }

    public Node V6() => On(Place.LivingRoom,
        new C1_L07_V6().Table(
            ("Find the two teddies.", "🧸"),
            ("Find the two robots.", "🤖"),
            ("Find the two trains.", "🚂"),
            ("Find the two dolls.", "🪆"),
            ("Find the two kites.", "🪁"),
            ("Find the two yo-yos.", "🪀")));

    public Node V7()
    {
        var part = new C1_L07_V7 { wrongSign = WrongSign(180) };
        Tell(part, ["It's late. Put the toys on the shelf!", .. toys.Select(t => $"Good night, {t.Name}! Put it on the shelf.")]);
        // On two boards; each place has the shadow of its toy.
        Node[] places = [.. toys.Select((toy, i) => Group($"place {i + 1}",
            180 + (i < 4 ? i - 1.5f : i - 5) * 210,
            i < 4 ? 300 : 65, 185, 185, new Shape { Color = Color.Clear },
            ShadowOf(toy.Picture, 165),
            new InventorySlot { slotIdx = i + 1 }))];
        part.slotParent = Group("places", 0, 0, World.Width, World.Height, places);
        int[] order = [4, 1, 6, 0, 3, 5, 2];
        var items = Group("toys", 0, 0,
            World.Width, World.Height,
            toys.Select((toy, i) => Group(toy.Name,
                -560 + order[i] * 215,
                -225, 185, 185,
                new Picture(toy.Picture),
                new DraggableItem { itemIdx = i })));
        return Scene(part,
            new Backdrop(Place.Bedroom, Mood.Evening),
            new DragDropPart(),
            Panel("cupboard", 180, 180, 980, 500, "#F0D3A8"),
            Panel("upper board", 180, 195, 920, 30, "#B57A42"),
            Panel("lower board", 180, -40, 920, 30, "#B57A42"),
            Friend("pip", -760, Pose.Point, .8f),
            part.slotParent, items, part.wrongSign);
    }

    // Whatever is found says goodbye, and goes by train.
    public Node V8()
    {
        static Node Goes(Sprite toy,
            float x, float y, float size, Func<Node, Node> does) => Spot("", toy, x, y, size, thing => AsOne(does(thing)).Leaves(1.7f));
        var part = new C1_L07_V8();
        return On(Place.Station, WithCounter(part.LooksFor(part.ClickItem, Friend("pip", -730, Pose.Point),
            [
                Pic("bench", -270, -30, 430),
                Table(170, -150, 430, 170),
                Pic("luggage-trolley", 680, -10, 400),
            ],
            ("I see a robot. Do you?",
                Goes(Doing("robot", Pose.Wave), 450, -20, 330, robot => robot.Bobs(0, 80, .1f).Wobbles(12, .1f).Wobbles(12, .8f))),
            ("Fox sleeps with it. It's brown.",
                Goes("🧸", -350, 35, 170, teddy => AsOne(teddy.Turns(80, .1f, .5f), Pic("💤", -300, 150, 110).Comes(.5f)))),
            ("It flies, and it has a tail.", Goes("🪁", -330, 290, 200, kite => kite.Moves(-180, 400, .1f, .5f).Moves(-420, 410, .6f, .6f))),
            ("Choo, choo! What is it?", Goes("🚂", 270, 100, 180, train => train.Moves(70, 100, .1f, 1.2f))),
            ("Mei dances with it.", Goes("🪆", -190, 35, 170, doll => doll.Bobs(0, 70, .1f).Wobbles(20, .1f).Wobbles(20, .8f))),
            ("One piece, two pieces! It's green.",
                Goes("🧩", 80, 95, 150, piece => AsOne(piece, Pic("🧩", 190, 400, 150).Moves(165, 95, .1f, .5f).Sounds("fx:pop", .6f)))),
            ("It goes up and down.", Goes("🪀", 560, 270, 150, yoyo => yoyo.Bobs(0, -150, .1f, .3f).Bobs(0, -150, .8f, .3f))),
            ("Kick it!", Goes("⚽", -20, -95, 130, ball => ball.Moves(500, 330, .1f, .5f).Moves(1200, 100, .6f, .5f).Sounds("fx:bounce", .1f))),
            ("It's red. Beep, beep!",
                Goes("🚗", 700, 70, 210, car => car.Bobs(0, 50, .1f, .15f).Bobs(0, 50, .5f, .15f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f))),
            ("Don't pop it!", Goes("🎈", 190, 320, 190, balloon => balloon.Moves(120, 420, .1f, .7f).Moves(240, 800, .8f, .8f)))),
            part, Grows.Train));
    }
}
