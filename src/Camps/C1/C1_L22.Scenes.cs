namespace Kestova.Camps;

/// <summary>P, Q, R, S, T: the queen's room is full of things. Robot picks them up, and under the last sock sits Pig.</summary>
public sealed class C1_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("P, Q, R, S, T", "🤖");

    public override Place[] Places => [Place.Bedroom, Place.Bedroom, Place.Classroom, Place.Castle, Place.LivingRoom, Place.Garden, Place.Library, Place.Room];

    public override string[] Hosts => ["mei", "pip"];

    const string queen = "👸🏻", pig = "🐷";

    static readonly Word[] words =
    [
        new("pig", "🐷", "P is for pig.", "What begins with P?"),
        new("queen", queen, "Q is for queen.", "What begins with Q?"),
        new("robot", "🤖", "R is for robot.", "What begins with R?"),
        new("sock", "🧦", "S is for sock.", "What begins with S?"),
        new("train", "🚂", "T is for train.", "What begins with T?"),
    ];

    static readonly Sprite[] mess = ["🧦", "🚂", "🧸", "📻", "⭐", "🧦", "🖊️", "📺"];

    // What still lies about on the floor.
    static Node Room(int things, params IEnumerable<IPiece?> with) => new Node("page")
    {
        With = { new Backdrop(Place.Bedroom), Group("mess", 0, -240, 1700, 200, mess.Take(things).Select((thing, i) => Figure(thing, -420 + i * 120, i % 3 * 44 - 40, 160))), with },
    }.Fill();

    public Node V1()
    {
        var part = new C1_L22_V1 { skipNum = 3 };
        Tell(part,
            (queen, "Good morning! I am the queen. This is my room."),
            (queen, "Socks, a train, a teddy! Oh, what a room!"),
            ("robot", "Hello! I am Robot. I can help!"),
            (queen, "Pick up the train. Put it in the box."),
            (queen, "Thank you! Now pick up the teddy."),
            ("robot", "One more sock! Oh! What is that?"),
            (pig, "Oink! It's me, Pig! That is my bed!"));
        return Scene(part,
            Room(0, Friend(queen, 0, Pose.Wave, 1.15f)),
            Room(8, Friend(queen, -640, Pose.Wave).Does(Pose.Think, 1.5f)),
            Room(8, Friend(queen, -640, Pose.Think), Friend("robot", 1150).Walks(560).Does(Pose.Wave, 1.4f)),
            Room(8, Friend(queen, -640, Pose.Cheer), Friend("robot", 560, Pose.Cheer), Big("💛", -40, 300, 200)),
            Room(7, Friend(queen, -640, Pose.Point), Friend("robot", 500, Pose.Stand).Gets("🚂", 1.6f), Big("📦", 800, -240, 270)),
            Room(5, Friend(queen, -640, Pose.Point), Friend("robot", 500, Pose.Stand).Gets("🧸", 2), Big("📦", 800, -240, 270), Pic("🚂", 800, -120, 130)),
            Room(0, Friend(queen, -640, Pose.Think), Hill(), Friend("robot", 500, Pose.Point), Big("❓", 0, 300, 200).Comes(1.8f)),
            Room(0, Friend(queen, -640, Pose.Cheer), Friend(pig, -20, Pose.Cheer, 1.1f), Friend("robot", 560, holds: "🧦")),
            Room(0, Friend(queen, -560, Pose.Cheer), Friend(pig, 20, Pose.Wave, 1.1f), Friend("robot", 580, Pose.Cheer), Big("💛", -270, 330, 170), Big("💛", 300, 330, 170)))
            .Speaks(queen, with: "grandma").Speaks(pig, with: "panda");
    }

    // A large sock, and somebody's ears behind it.
    static Node Hill() => Group("hill", -20, -170, 420, 420, Pic(pig, 0, 70, 230), new Node("sock") { Size = new(400, 400), Position = new(0, -60), Angle = 90, With = { new Picture("🧦") { Touchable = false } } }).Moves(-20, -150, 2, .3f);

    public Node V2()
    {
        var part = new C1_L22_V2();
        (string Line, Sprite Picture)[] things =
        [
            ("I see a pig.", pig), ("This is a pen.", "🖊️"), ("This is the queen.", queen), ("I see a robot.", "🤖"), ("This is a radio.", "📻"),
            ("I see a sock.", "🧦"), ("This is a star.", "⭐"), ("I see a train.", "🚂"), ("This is a teddy.", "🧸"), ("I see a TV.", "📺"),
        ];
        (string Name, int Thing)[] picked = [("sock", 5), ("train", 7), ("pen", 1), ("star", 6), ("teddy", 8), ("radio", 4), ("TV", 9)];
        Tell(part, [.. things.Select(t => t.Line), .. picked.SelectMany(p => new[] { $"Pick up the {p.Name}.", "Put it in the box." })]);
        // Two of them are there in person.
        int[] places = [0, 1, -1, -1, 2, 3, 4, 5, 6, 7];
        part.itemsList = [.. things.Select((t, i) => i switch
        {
            2 => Person(queen, -745),
            3 => Person("robot", 560),
            _ => Thing(t.Picture, -450 + places[i] % 4 * 245, places[i] < 4 ? 250 : 0),
        })];
        part.btnsList = [.. picked.Select((p, i) => Group($"pick {p.Name}", part.itemsList[p.Thing].Position.X, part.itemsList[p.Thing].Position.Y, 220, 220, new Shape { Color = Color.Clear }).Calls(part.ClickItem, 2 * i))];
        part.animators = [.. picked.Select(p => part.itemsList[p.Thing].Get<Animator>()!)];
        part.box = Later(Group("box", 820, -250, 250, 250, new Shape { Color = Color.Clear }, new Springy(), Pic("📦", 0, 0, 250)));
        part.box.Need<Button>().Clicked.Add(part.ClickBox);
        part.picker = Later(Group("picker", 560, 330, 200, 200, new Springy(), Panel("bubble", 0, 0, 190, 170, Color.White, Pic("🫳", 0, 0, 130))));
        Node Board(float y) => Pill("board", -83, y, 1020, 22, "#C08552");
        return Scene(part, [new Backdrop(Place.Bedroom), Panel("shelves", -83, 80, 1060, 600, "#FBE9CC"), Board(142), Board(-108), part.itemsList[2], part.itemsList[3], part.box, part.picker, .. part.itemsList.Where((_, i) => i is not (2 or 3)), .. part.btnsList, part.wrongSign = WrongSign(150)]);
    }

    static Node Person(string who, float x) => Group(who, x, -50, 310, 640, RightMark(310, 640), Friend(who, 0, Pose.Hold, .92f, Ground + 60));

    // Robot's hands are at 560, -160, and the box stands beside him.
    static Node Thing(Sprite picture, float x, float y)
    {
        Vector2 hands = new(560 - x, -130 - y), box = new(820 - x, -240 - y);
        return Group(picture.Name, x, y, 220, 220, RightMark(220, 220), Named("look", Pic(picture, 0, 0, 195)), new Animator
        {
            First = "-",
            Motions =
            [
                new() { Name = "Pick", Length = 1, Tracks = [Track.Of("look", Moves.X, (0, 0), (.9f, hands.X)), Track.Of("look", Moves.Y, (0, 0), (.4f, 70), (.9f, hands.Y))] },
                new()
                {
                    Name = "Put",
                    Length = 1.1f,
                    Tracks =
                    [
                        Track.Of("look", Moves.X, (0, hands.X), (.8f, box.X)), Track.Of("look", Moves.Y, (0, hands.Y), (.4f, hands.Y + 190), (.9f, box.Y)),
                        Track.Of("look", Moves.Scale, (.4f, 1), (.9f, .4f)), Track.Of("look", Moves.Shown, (0, 1), (.95f, 0)),
                    ],
                },
            ],
        });
    }

    public Node V3() => Tracing([.. words.Select(w => (w.Text[..1].ToUpperInvariant(), w))]);

    public Node V4() => TellAndAsk(words);

    public Node V5() => SpellAndTurn([new("pig", pig, "The pig is pink.", "Spell the word pig."), new("pen", "🖊️", "The pen is for the queen.", "Spell the word pen.")]);

    public Node V6()
    {
        var part = new C1_L22_V6 { startupAnimationType = Entrance.Growing };
        Tell(part,
            (queen, "This is a small train. Oh! It is not small now!"),
            ("robot", "All aboard! Come in, Queen!"),
            (pig, "Me, too! I like trains!"),
            (queen, "Robot, where is your other sock?"),
            ("robot", "I don't know. Oh! Pig! That is not a hat!"));
        var scene = Scene(part, new Backdrop(Place.Garden),
            Group("page", 0, 0, World.Width, World.Height, Named("train", Figure("🚂", 0, 10, 820)), new Animator
            {
                Enabled = false,
                Motions = [new() { Name = "puff", Length = .6f, Loop = true, Tracks = [Track.Of("train", Moves.Y, (0, 10), (.3f, 26), (.6f, 10))] }],
            }),
            Page(Place.Garden, Figure("🚂", 330, 10, 760), Friend(queen, -1150).Walks(-330), Friend("robot", -760, Pose.Point)),
            Page(Place.Garden, Figure("🚂", 330, 10, 760), Friend(pig, -1150).Walks(-260).Does(Pose.Cheer, 2), Friend("robot", -700, Pose.Wave)),
            Page(Place.Hills, Friend(queen, -560, Pose.Point), Friend("robot", 460, Pose.Think), Big("🧦", 0, 270, 260).Comes(1.5f), Big("❓", 760, 280, 180).Comes(2)),
            Page(Place.Hills, Friend(queen, -700, Pose.Cheer), Friend("robot", 640, Pose.Point), Friend(pig, 0, Pose.Cheer, 1.15f), Figure("🧦", 10, 330, 230)));
        scene[0].Zoom = .08f;
        return scene.Speaks(queen, with: "grandma").Speaks(pig, with: "panda");
    }

    public Node V7() => ReadTheCard(words);

    public Node V8() => TapTheCard(
    [
        new("pig", pig, "", "Where is the pig?"), new("pen", "🖊️", "", "Pick up the pen."), new("queen", queen, "", "Where is the queen?"), new("robot", "🤖", "", "Find the robot."), new("radio", "📻", "", "Pick up the radio."),
        new("sock", "🧦", "", "Pick up the sock."), new("star", "⭐", "", "Where is the star?"), new("train", "🚂", "", "T is for train. Find it!"), new("teddy", "🧸", "", "Pick up the teddy."), new("TV", "📺", "", "Where is the TV?"),
    ], closing: true);
}
