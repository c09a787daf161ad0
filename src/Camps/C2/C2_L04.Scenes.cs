using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The king looks for his hat: h, i, j and k.</summary>
public sealed class C2_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The king's hat", "🎩");

    public override Place[] Places =>
    [
        Place.Castle,
        Place.Castle,
        Place.Castle,
        Place.Hills,
        Place.Castle,
        Place.Castle,
        Place.Castle,
        Place.Garden,
    ];

    public override string[] Hosts => ["pip", "mouse", "fox"];

    static Node King(float x, Pose pose = Pose.Stand, float size = 1.1f, Sprite? holds = null, Sprite? wears = null)
    {
        var king = Friend("🤴🏻", x, pose, size, holds: holds, wears: wears);
        king.Get<Actor>()!.Voice = "dad";
        return king;
    }

    // He gets up when there is something to see.
    static Node OnHisThrone(float x, Pose then, float at) => King(x, Pose.Sit, .95f).At(x, -290).Looks(x < 0 ? 8 : -8).Does(then, at);

    static readonly Color jam = "#E83360";

    // A piece of a place whose foot is at y.
    static Node Built(string piece, float x, float y, float size = 1) => Furniture(piece, x, y + 80 * size, size);

    static Node Door(string piece, float x, float y, float size, float opens)
    {
        var door = Built(piece, x, y, size);
        (door.Position, door.Pivot) = (new(x - door.Width / 2, y), Vector2.Zero);
        door.Add(new SwingsOpen { At = opens });
        return door.Sounds("fx:pop", opens);
    }

    // Its door opens at the given moment, and somebody looks out.
    static Node House(float x, string who, float opens = 600, float size = 1)
    {
        var house = Group("little house", x, Ground, 0, 0,
            Built("open cottage", 0, -16, 1.25f),
            Friend(who, 0, Pose.Wave, who == "fox" ? .46f : .66f, 4).Feels(Feeling.Laughs),
            Door("cottage door", 0, 2, 1.25f, opens));
        house.Scale = new(size);
        return house;
    }

    // One drop after the other.
    static Node[] Drips(float x, float y, float at) =>
    [
        .. new[] { at, at + .8f, at + 1.6f }.Select(t => Oval(x, y, 30, 42, jam).Appears(t).Moves(x, y - 190, t, .4f).Grows(.1f, t + .2f, .2f).Leaves(t + .4f)),
    ];

    // The king's hall: his throne, and what hangs on the wall.
    static Node Hall(float throne, params IEnumerable<Node> walls) => Group("hall", 0, 0, 1924, 1084,
        [new Still(), new Picture("scenery/castle hall") { Touchable = false }, .. walls, Built("throne", throne, -290, .95f)]).Floating();

    static Node Hall(float throne = -770) => Hall(throne, Windows());

    static Node[] Windows() =>
    [
        .. SideBySide(3, 590).Select(x => Built("castle window", x, -80, .95f)),
        Built("red banner", -295, 20, .95f),
        Built("blue banner", 295, 20, .95f),
        Built("candles", 850, -60),
    ];

    // When the candles are lit.
    static Node HallAtNight() => Hall(770,
    [
        .. Windows(),
        Box(0, 0, 1924, 1084, 0, new Color(38, 28, 92, 165)),
        Pic("🌙", 10, 210, 90),
        .. new[] { -850, -295, 295 }.Select(x => Built("candles", x, -40, 1.2f)),
    ]);

    public Node V1() => Story(
        ([("dad", "I'm the king. Do you have my hat?"), ("pip", "No, I don't. Where is it?")],
            Page(Place.Castle,
                Friend("mouse", 800, Pose.Kneel, .75f, -190).Looks(-8),
                King(-1150).Walks(-330).Does(Pose.Head, 2.2f).Feels(Feeling.Worried, 2.2f).Looks(8),
                Group("thought", 90, 290, 0, 0,
                    Pill("puff", -150, -190, 46, 40, Color.White),
                    Pill("puff", -100, -140, 74, 62, Color.White),
                    Pill("cloud", 0, 0, 350, 290, Color.White),
                    Pic("🎩", 0, 0, 230)).Comes(1.6f),
                Friend("pip", 420, Pose.Think, 1.1f).Looks(-8).Does(Pose.Eyes, 3.4f))),
        ([("pip", "Is it in the little house?"), ("fox laughs", "No! It's only me in here!")],
            Page(Place.Hills,
                House(330, "fox", 2.4f, 1.1f),
                Friend("pip", -130, Pose.Knock, .9f, -270).Looks(8).Does(Pose.Jump, 2.5f),
                King(-560, Pose.Kneel, 1.2f).Looks(8))),
        ([("dad", "Is it in the jam?"), ("pip laughs", "Oh! Now your hand is red!")],
            Page(Place.Kitchen,
            [
                Table(160, Ground, 640, 210),
                Big("jam", 160, 50, 340),
                King(-240, Pose.Point).Moves(-200, Ground, .4f, .4f).Leaves(2),
                King(-330, Pose.Wave).Dressed(hands: jam).Feels(Feeling.Surprised).Appears(2),
                .. Drips(-130, 0, 2.3f),
                Friend("pip", 690, Pose.Laugh).Looks(-8),
            ])),
        ([("fox", "I have a key! What is it for?"), ("dad", "It's for my big box. Open it!")],
            Page(Place.Castle,
                Hall(),
                Friend("fox", 1150, Pose.Hold, holds: "🔑").Walks(380).Does(Pose.Kneel, 2.8f).Does(Pose.Cheer, 3.8f),
                Big("chest", 0, -170, 380).Wobbles(6, 3).Leaves(3.6f),
                Big("open chest", 0, -170, 380).Appears(3.6f).Sounds("fx:pop", 3.6f),
                Pic("🎩", 0, -100, 260).Appears(3.6f).Moves(0, 270, 3.6f, .4f).Turns(360, 3.6f, .8f).Moves(0, 150, 4, .3f),
                OnHisThrone(-770, Pose.Clap, 3.8f))),
        ([("pip happy", "h, h, hat! Here is your hat!"), ("mouse", "Shh! A little insect sleeps in it.")],
            Page(Place.Castle,
                Hall(770),
                Big("🎩", 0, -170, 330).Turns(180, .1f, .4f).Leaves(.5f),
                Big("hat upside down", 0, -170, 360).Appears(.5f),
                Big("🐞", 0, -45, 150).Comes(1.6f),
                Big("💤", 110, 100, 140).Comes(2),
                King(-640, Pose.Clap, .9f).At(-640, -270).Looks(8).Does(Pose.Eyes, 3),
                Friend("pip", -360, Pose.Cheer).Looks(8).Does(Pose.Kneel, 3),
                Friend("mouse", 440, Pose.Mouth, 1.3f).Looks(-8))),
        ([("dad", "Good night, little insect. I can wait."), ("pip", "You are a good king!")],
            Page(Place.Castle,
                HallAtNight(),
                Big("hat upside down", 0, -170, 360),
                Big("🐞", 0, -45, 150),
                Big("💤", 110, 100, 140),
                King(-440, Pose.Kneel, 1.15f).Looks(8),
                Friend("pip", 440, Pose.SitOnTheGround, 1.1f).Looks(-8))));

    static readonly (string Name, Sprite Picture, string Line, string Question)[] things =
    [
        ("hat", "🎩", "h, h, hat. The king has a hat.", "What does the king put on his head?"),
        ("house", "🏠", "h, h, house. The mouse has a house.", "Where does the mouse live?"),
        ("insect", "🐞", "i, i, insect. It's a little insect.", "It's small, and it can fly. What is it?"),
        ("jam", "jam", "j, j, jam. I like red jam.", "It's red and sweet. What is it?"),
        ("key", "🔑", "k, k, key. I have a key.", "The door is closed! What do we need?"),
        ("king", "🤴🏻", "k, k, king. He is our king.", "Who lives in the castle?"),
    ];

    public Node V2()
    {
        var part = new C2_L04_V2 { introSectionCount = things.Length - 1, rightAudio = "fx:right" };
        int[] asked = [0, 4, 3, 2, 1, 5];
        part.answerList = [.. asked.Select(i => things[i].Name)];
        Tell(part, [.. things.Select(t => t.Line), .. asked.Select(i => things[i].Question)]);
        return Scene(part,
        [
            .. things.Select(t => Page(t.Name switch { "house" or "insect" => Place.Hills, "jam" => Place.Kitchen, _ => Place.Castle },
            [
                .. Shows(t.Name),
                Panel("letter", -480, 270, 250, 250, Color.White, new Springy(), Text(t.Name[..1], 190, 0, 5, 240, 240, Color.Purple, weight: 800)),
            ])),
            Later(Page(Place.Castle, Morning())),
        ]);
    }

    // Each thing that is found helps the king, and stays with him.
    static Node[] Morning()
    {
        const float king = -480;
        static Node Hat() => Pic("🎩", -190, 330, 220);
        static Node Key() => Pic("🔑", -230, -250, 190);
        static Node Insect() => Pic("🐞", 420, 250, 170);
        static Node Jam() => Pic("jam", 290, -230, 230);
        return
        [
            Spot("king", king, -90, 300, 500, King(king, Pose.Stand, .95f), King(king, Pose.Clap, .95f).Feels(Feeling.Laughs)),
            Spot("key", -230, -250, 200, 200, Key(), Built("open gate", 0, -214).Appears(1), Big("🎂", 0, -120, 170).Appears(1),
            Key().Moves(80, -70, .1f, .6f).Turns(90, .7f, .2f).Sounds("fx:pop", 1).Leaves(1)),
            Spot("house", 710, -140, 420, 440, House(710, "mouse", size: .62f), House(710, "mouse", .2f, .62f)),
            Spot("jam", 290, -230, 230, 230, Jam(), Friend("pip", 400, Pose.Eat, .62f, holds: "🍞").Dressed(hands: jam).Feels(Feeling.Yummy).Comes(.2f),
            Jam().Bobs(0, 70, .1f, .2f)),
            Spot("hat", -190, 330, 240, 230, Hat(), Hat().Moves(-330, 480, .1f, .4f).Moves(king, 335, .5f, .3f).Sounds("fx:pop", .8f)),
            // It has found the hat, too.
            Spot("insect", 420, 250, 190, 190,
                Insect(),
                Insect().Moves(150, 440, .1f, .5f).Moves(-200, 300, .6f, .5f).Moves(king + 70, 300, 1.1f, .5f).Grows(.6f, 1.1f, .5f)),
        ];
    }

    // Mouse does what she tells.
    static Node[] Shows(string thing) => thing switch
    {
        "hat" =>
        [
            Hall(-100),
            King(230, Pose.Stand, .95f).Does(Pose.Clap, 2.2f),
            Friend("mouse", 650, Pose.PointUp, 1.4f).Feels(Feeling.Happy).Does(Pose.Jump, 2.2f),
            Pic("🎩", 230, 760, 330).Moves(230, 350, 1.2f, .6f).Sounds("fx:pop", 1.8f).Wobbles(8, 1.9f),
        ],
        "house" => [House(260, "mouse", 1.3f, 1.1f), Friend("pip", -330, Pose.Wave)],
        "insect" => [Friend("mouse", -60, Pose.Kneel, 1.7f).Feels(Feeling.Surprised), Pic("🌼", 420, -200, 330), Pic("🐞", 640, -290, 150).Moves(480, -210, .6f, 1).Moves(420, -130, 1.7f, .7f)],
        "jam" =>
        [
            Friend("mouse", -60, Pose.Eat, 1.7f, holds: "🍞").Dressed(hands: jam).Feels(Feeling.Yummy),
            Big("jam", 430, -110, 450),
            .. Drips(120, -60, .6f),
        ],
        "key" =>
        [
            Hall(-1400, [Built("archway", 430, Wall, 1.2f), Built("red banner", 60, 20), Built("candles", 790, 0)]),
            Friend("bear", 430, Pose.Cheer, .56f, Wall + 14).Feels(Feeling.Laughs),
            Door("castle door", 430, Wall + 5, 1.2f, 1.4f),
            Friend("mouse", -190, Pose.PointUp, 1.6f),
            Big("🔑", 130, -80, 270).Moves(540, 0, .3f, .4f).Turns(90, .8f, .5f).Leaves(1.4f),
        ],
        _ => [Hall(), Friend("mouse", -260, Pose.Bow, 1.6f), King(590, Pose.Stand, 1.2f).Does(Pose.Bow, 2)],
    };

    // Doors stand at the wall, and so does who is behind them.
    const float Wall = -200;

    /// <summary>A closed door, and who is behind it. It closes again.</summary>
    static Node Door(string letter, float x, params Node[] inside) => Playing(letter, x, 70, 320, 560,
        Built("castle door", x, Wall + 4),
        Group("open", x, Wall - Ground + 12, 0, 0, inside),
        Door("castle door", x, Wall + 4, 1, 0));

    // Behind the doors of the castle. Whoever opens three wrong ones has to look behind the next.
    public Node V3()
    {
        (string Letter, string Line, string Found, Node[] Inside)[] doors =
        [
            ("h", "h, h … Where is my hat?", "h, h, hat! It can walk!",
                [
                    Friend("mouse", 0, Pose.Walk, .85f).Does(Pose.Dance, 1.4f),
                    Pic("🎩", 0, -35, 300).Bobs(0, 40, .3f).Bobs(0, 40, .9f).Bobs(0, 150, 1.6f, .5f),
                ]),
            ("i", "Bzz! i, i … Who is behind the i?", "i, i, insect! Hello, little insect!",
                [Pic("🐞", 0, -150, 250).Moves(-60, 60, .2f, .4f).Moves(110, 260, .6f, .4f).Moves(60, -20, 1, .4f).Moves(0, -150, 1.4f, .4f)]),
            ("j", "Open the door with j, please!", "j, j, jam! Pip likes jam!",
                [Friend("pip", 0, Pose.Eat, .82f, holds: "🍞").Dressed(hands: jam).Feels(Feeling.Yummy), Pic("jam", 80, -265, 170).Wobbles(8, .4f)]),
            ("k", "k, k … Who sleeps behind the k?", "k, k, king! Good morning, king!",
                [King(0, Pose.Sleep, .58f).Does(Pose.Jump, .6f).Does(Pose.Wave, 1.6f), Pic("💤", 90, 90, 110).Leaves(.6f)]),
        ];
        var part = new C2_L04_V3 { wrongMaxCount = 2 };
        part.items = [.. doors.Select(d => new TapItem { _identifier = d.Letter, right_answer = d.Found, right_clip = Spoken(d.Found) })];
        float[] places = [.. SideBySide(doors.Length, 350).Select(x => x + 215)];
        part.itemObjs = [.. doors.Zip(places, (d, x) => Door(d.Letter, x, d.Inside))];
        part.problems = [.. new[] { 2, 0, 3, 1 }.Select(i => Ask(doors[i].Line, doors[i].Letter))];
        return On(Place.Castle, Scene(part,
        [
            Hall(-1400, [.. places.Select(x => Built("archway", x, Wall))]),
            .. places.SelectMany((x, i) => new[] { Oval(x, 362, 168, 168, "#FFE08A", "#E0A23C"), Oval(x, 362, 140, 140, Strong[i].Lighter(.1f), Strong[i]), Text(doors[i].Letter, 110, x, 367, 140, 140, Color.White, weight: 800) }),
            Host(),
            .. part.itemObjs,
        ]));
    }

    /// <summary>A picture of a comic. Its line is spoken when its words come.</summary>
    static Node Strip(int column, Backdrop place, string who, string line, params Node[] figures)
    {
        var drawing = Group("drawing", 0, 0, 0, 0, figures);
        drawing.Zoom = 1.12f;
        return Later(Group("picture", -620 + column * 620, 45, 600, 780,
            new Mask { Radius = 50 },
            new PopUp(),
            new Node("view") { With = { place } }.Fill(),
            drawing,
            new Node("edge") { With = { new Shape
            {
                Color = Color.Clear,
                Radius = 50,
                Border = 14,
                BorderColor = Color.White,
                Touchable = false,
            } } }.Fill()).Sounds(Spoken(line, who), 1));
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        // What hasn't been told yet lies under the king's seal, and its place shines through the paper.
        foreach (var (name, places) in new (string, Backdrop[])[]
        {
            ("comic page 1", [new(Place.Castle), new(Place.Hills), new(Place.Meadow)]),
            ("comic page 2", [new(Place.Kitchen), new(Place.Garden), new(Place.Garden, Mood.Night)]),
        })
        {
            Sprite.Paint(name, 1024, () => Group("", 0, 0,
                // Painted pictures are drawn a little smaller than they are, for the sake of their shadows.
                World.Width * .92f, World.Width * .92f,
                SideBySide(3, 620).Select((x, i) => Group("frame", x, 45, 600, 780,
                    new Mask { Radius = 50 },
                    new Node("view") { With = { new Backdrop(places[i].Place, places[i].Mood) } }.Fill(),
                    new Node("paper") { With = { new Shape { Color = places[i].Mood == Mood.Night ? "#FFFBF138" : "#FFFBF1A0", Radius = 50, Border = 14, BorderColor = "#E9C46A" } } }.Fill(),
                    Box(0, 0, 600, 74, 0, "#F2668A", "#D93A66"),
                    Box(0, 29, 600, 8, 0, "#FFD97A"),
                    Box(0, -29, 600, 8, 0, "#FFD97A"),
                    Oval(0, 0, 236, 228, "#E8476A", "#B3223F"),
                    Oval(0, 0, 180, 174, "#C42C4E", "#DE4468"),
                    Pic("👑", 0, 4, 140)))));
        }
        // An open jar. What falls into it lies between the two pictures.
        Sprite.Paint("jam", 512, canvas => Jar(canvas, isWhole: true));
        Sprite.Paint("jam before the hat", 512, canvas => Jar(canvas, isWhole: false));
        Sprite.Paint("hat upside down", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 116 150 H 396 L 376 440 Q 256 500 136 440 Z", "#55496B", "#2B2338");
            Drawn.Fill(canvas, "M 117 170 H 395 L 390 262 Q 256 310 122 262 Z", "#F2547A", "#C4304F");
            Drawn.Fill(canvas, "M 16 140 A 240 84 0 0 0 496 140 A 240 84 0 0 0 16 140 Z", "#6B5D85", "#43385A");
            Drawn.Fill(canvas, "M 104 136 A 152 50 0 0 0 408 136 A 152 50 0 0 0 104 136 Z", "#120C1C", "#2E2440");
        });
        for (var i = 0; i < 5; i++)
        {
            var color = Strong[i];
            Sprite.Paint($"tall hat {i}", 256, () => Group("", 0, 0, 300, 300,
                Oval(0, -90, 290, 80, color.Lighter(.1f), color.Darker(.15f)),
                Box(0, 15, 170, 210, 26, color.Lighter(.2f), color),
                Box(0, -58, 172, 40, 8, Color.White)));
        }
    }

    static void Jar(SKCanvas canvas, bool isWhole)
    {
        if (isWhole) Drawn.Fill(canvas, "M 106 96 A 150 40 0 0 1 406 96 A 150 40 0 0 1 106 96 Z", "#FF7F9C", "#DE3560");
        Drawn.Fill(canvas, "M 106 96 A 150 40 0 0 0 406 96 Q 412 128 440 150 V 440 Q 440 492 388 492 H 124 Q 72 492 72 440 V 150 Q 100 128 106 96 Z",
            "#F04A72", "#C91F4A");
        foreach (var (x, y) in new[] { (112, 210), (404, 240), (106, 380), (410, 400), (150, 456), (340, 462), (250, 168) })
            Drawn.Line(canvas, $"M {x} {y} v 9", "#FFE08A", 11);
        Drawn.Line(canvas, "M 106 96 A 150 40 0 0 0 406 96", "#DDF3FF", 18);
        if (isWhole) Drawn.Line(canvas, "M 106 96 A 150 40 0 0 1 406 96", "#DDF3FF", 18);
        Drawn.Line(canvas, "M 330 140 V 178", "#FF7F9C", 34);
        Drawn.Fill(canvas, "M 152 208 H 360 Q 384 208 384 232 V 410 Q 384 434 360 434 H 152 Q 128 434 128 410 V 232 Q 128 208 152 208 Z", "#FFFFFF", "#FFF3F7");
        ((Sprite)"🍓").Paint(canvas, SKRect.Create(168, 232, 176, 176));
    }

    public Node V4()
    {
        (string Who, string Line, Backdrop Place, Node[] Figures)[] comic =
        [
            ("mouse", "The king has a new hat.", new(Place.Castle), [Friend("mouse", 150, Pose.PointUp, .9f, -320), King(-120, Pose.Clap, .7f).At(-120, -320), Pic("🎩", -120, 190, 240)]),
            ("mouse", "Here comes the wind!",
                new(Place.Hills),
                [
                    Pic("☁️", -150, 250, 260).Wobbles(6, .6f),
                    Pic("💨", -30, 130, 190).Mirrored().Comes(.5f),
                    King(-90, Pose.Head, .72f).At(-90, -320).Feels(Feeling.Surprised),
                    Figure("🎩", -90, 200, 230).Moves(150, 250, .8f, 1.5f).Turns(60, .8f, 1.5f),
                ]),
            ("mouse", "It falls on a house.", new(Place.Meadow), [Built("cottage", 0, -320, .95f), Figure("🎩", 60, 330, 200).Moves(0, 240, .4f, .8f).Turns(-8, 1.2f, .2f)]),
            ("mouse", "It falls into the jam!",
                new(Place.Kitchen),
                [
                    Pic("jam", 0, -90, 430),
                    Figure("🎩", 0, 330, 190).Moves(0, 82, .4f, .7f).Sounds("fx:splash", 1),
                    Pic("jam before the hat", 0, -90, 430),
                    .. new[] { -150, -95, 100, 155 }.Select(x => Oval(x * .5f, 100, 26, 34, jam).Appears(1).Moves(x, 200 - Math.Abs(x) * .4f, 1, .3f)),
                ]),
            ("snail", "I like jam! Yum, yum!",
                new(Place.Garden),
                [
                    Pic("spill #E83360", 60, -215, 400),
                    Pic("🎩", 80, -40, 360),
                    Oval(-30, -160, 30, 70, jam), Oval(90, -180, 34, 90, jam), Oval(190, -160, 30, 70, jam),
                    Figure("🐞", -330, -220, 190).Moves(-120, -190, .5f, 1.4f),
                ]),
            ("mouse", "And now it sleeps in the hat.",
                new(Place.Garden, Mood.Night),
                [Pic("hat upside down", 0, -110, 420), Pic("🐞", 0, 30, 160), Big("💤", 130, 180, 130).Comes(1)]),
        ];
        var part = new C2_L04_V4 { contentList = [.. comic.Select(c => c.Line)] };
        return On(Place.Paper,
            Scene(part,
                comic.Chunk(3).Select((page, number) => Group("page", 0, 0,
                    World.Width, World.Width,
                    [new Picture($"comic page {number + 1}") { Touchable = false }, .. page.Select((c, i) => Strip(i, c.Place, c.Who, c.Line, c.Figures))]))));
    }

    public Node V5()
    {
        Node[] dancers =
        [
            King(-620, Pose.Cheer, .54f),
            Friend("pip", -200, Pose.Cheer, .74f),
            Friend("fox", 200, Pose.Cheer, .64f),
            Friend("mouse", 600, Pose.Cheer, .9f),
        ];
        (Sprite Picture, string Line)[] things = [("🎩", "h, h, hat."), ("🐞", "i, i, insect."), ("jam", "j, j, jam."), ("🔑", "k, k, key.")];
        var song = new C3_L04_V5();
        var scene = song.Stage("gallop", new(Place.Castle, Mood.Evening), "pip", dancers, 0, ["Come and sing with me, my king!", "One more time, now sing along!"], things);
        // The words can be read, too.
        song.alphabet = [.. things.Select(t => t.Line)];
        foreach (var (button, thing) in song.a_btns.Zip(things)) button.Node.Name = thing.Line;

        // As long as a letter shines, its thing is everywhere.
        Node[] plays =
        [
            Group("hats", 0, 0, 0, 0, new AllWear { Friends = dancers, Hat = "🎩" }),
            AsOne(SideBySide(4, 400).Select((x, i) => Pic("🐞", -200, -60, 130).Moves(x, 15, .05f, .5f).Turns(40 - i * 30, .05f, .3f))),
            AsOne(SideBySide(9, 205).SelectMany((x, i) => new[]
            {
                Oval(x, 560, 44, 80, jam).Moves(x, -330, i * 4 % 9 * .05f, .5f).Leaves(i * 4 % 9 * .05f + .5f),
                Pic("spill #E83360", x, -325, 170).Appears(i * 4 % 9 * .05f + .5f),
            })),
            AsOne(Built("open gate", 0, -214), Friend("bear", 0, Pose.Cheer, .42f, -200).Feels(Feeling.Laughs)),
        ];
        foreach (var (button, play) in song.a_btns.Zip(plays)) button.Node["sel"].Add(new ComesAlive { Does = scene.Add(Later(play), 1), Stays = false });
        return scene;
    }

    public Node V6()
    {
        const float x = BesideTheLetter;
        static Node Hat() => Pic("🎩", x, 60, 420);
        static Node Insect() => Pic("🐞", x, 0, 330);
        static Node Jam() => Pic("jam", x, 60, 400);
        static Node Key() => Pic("🔑", x, 60, 400);
        var scene = new C2_L04_V6().Papers(Place.Castle, Friend("fox", -740, Pose.Point), tries: false,
            // It flies onto Fox's head, and the insect looks for it there.
            ("h", "hat", "Down. Up, over and down.",
                Hat(),
                Hat().Moves(-200, 520, .1f, .5f).Grows(.5f, .1f, .5f).Moves(-742, 235, .7f, .5f).Sounds("fx:pop", 1.2f)),
            ("i", "insect", "Down. And a dot!",
                Insect(),
                Insect().Turns(-30, .1f, .2f).Moves(300, 330, .1f, .5f).Moves(-300, 420, .6f, .6f).Grows(.55f, .6f, .6f).Moves(-740, 190, 1.2f, .5f)),
            ("j", "jam", "Down and round. And a dot!", Jam(), Group("breakfast", 0, 0, 0, 0,
                Friend("mouse", x - 90, Pose.Eat, 1.2f, -255, holds: "🍞").Dressed(hands: jam).Feels(Feeling.Yummy).Comes(.2f),
                Jam().Moves(x + 160, -120, .1f, .3f).Grows(.6f, .1f, .3f))),
            ("k", "key", "Down. In and out.", Key(), Group("open", 0, 0, 0, 0,
                Built("archway", x, -245, 1.15f),
                Friend("pip", x, Pose.Wave, .85f, -225).Feels(Feeling.Laughs),
                Door("castle door", x, -240, 1.15f, 1.1f),
                Key().Moves(x + 90, 30, .1f, .4f).Grows(.45f, .1f, .4f).Turns(90, .6f, .3f).Sounds("fx:pop", 1).Leaves(1.1f))));
        // The king's own blackboard is only as wide as a letter. Its things have the hall for themselves.
        var board = scene["blackboard"];
        (board.Size, board.Position) = (new(800, 800), new(-125, 90));
        board["paper"].Position = default;
        (board.Get<Shape>()!.Color, board.Get<Shape>()!.Bottom) = ("#FFD97A", "#D99A32");
        scene.Add(Hall(-1400,
        [
            Built("castle window", -740, -80, .95f),
            Built("red banner", 362, 60, .75f),
            Built("castle window", 560, -80, .95f),
            Built("blue banner", 860, 60, .8f),
        ])).Index = 0;
        return scene;
    }

    public Node V7()
    {
        var part = new C2_L04_V7();
        Tell(part,
            ("dad", "Come in, my friends! This is my house."),
            ("pip", "I have some jam for you!"),
            ("mouse", "Look, a ball! Can we play?"),
            ("dad", "Yes, we can! Catch it, Fox!"),
            ("fox worried", "Oh no! It's in your hat!"),
            ("dad laughs", "Ha ha! The insect can play, too!"));
        return Scene(part,
            Page(Place.Castle,
                King(-480, Pose.OpenADoor).Looks(8).Does(Pose.Wave, 1.2f),
                Friend("fox", 1450, Pose.Run, .75f, -200).Looks(-8).Walks(330).Does(Pose.Wave, 2.4f),
                Friend("pip", 1150, Pose.Run, 1.1f).Looks(-8).Walks(40).Does(Pose.Bow, 2.4f),
                Friend("mouse", 1700, Pose.Run, 1.3f).Looks(-8).Walks(680).Does(Pose.Jump, 2.4f)),
            Page(Place.Castle,
                Hall(),
                Friend("fox", 560, Pose.SitOnTheGround, .8f, -260).Looks(-8),
                King(-770, Pose.Sit, .95f).At(-770, -290).Looks(8).Dressed(hands: jam).Feels(Feeling.Yummy),
                Friend("pip", 280, holds: "jam", size: 1.2f).Looks(-8).Walks(-260, 1)),
            // The ball is the page's second child.
            Page(Place.Castle,
                Hall(),
                Later(Figure("⚽", 1100, -260, 190).Moves(0, -260, .1f, 1.2f).Turns(500, .1f, 1.2f)),
                Friend("mouse", -520, Pose.Jump, 1.5f).Walks(-300, 1.6f),
                King(560, Pose.Kneel).Looks(-8).Feels(Feeling.Surprised)),
            Page(Place.Castle,
                Hall(),
                King(-560, Pose.Kick, wears: "👑").AtIt(),
                Figure("⚽", -380, -200, 170).Moves(160, 330, .7f, .6f).Moves(700, 420, 1.3f, .6f).Turns(-360, .7f),
                Friend("fox", 440, Pose.PointUp, 1.1f).Does(Pose.Jump, 1).Does(Pose.Fall, 2)),
            Page(Place.Castle,
                Hall(),
                Big("hat upside down", 0, -160, 380).Bobs(0, -24, 1, .12f),
                Figure("⚽", 400, 400, 190).Moves(0, 280, .2f, .5f).Moves(0, -45, .7f, .3f).Grows(.75f, .7f, .3f).Sounds("fx:bounce", .9f),
                Friend("fox", 430, Pose.Kneel, 1.15f).Looks(-8),
                King(-520, Pose.Eyes).Looks(8)),
            Page(Place.Castle,
                Hall(),
                Big("🎩", -190, -200, 260).Turned(90),
                Pic("⚽", -60, -260, 170).Moves(190, -270, .5f, .6f).Turns(-200, .5f, .6f).Moves(640, -270, 2, .7f).Turns(-500, 2, .7f),
                Big("🐞", 40, -220, 210).Moves(110, -220, 1, .7f).Wobbles(-20, 1.9f),
                King(-500, Pose.SitOnTheGround).Looks(8).Feels(Feeling.Laughs),
                Friend("mouse", 745, Pose.Jump, 1.15f).Looks(-8),
                Friend("fox", 400, Pose.Laugh, .8f, -240).Looks(-8)));
    }

    static Node TallHat(int number, float x) => Group($"hat {number}", x + number % 3 * 14 - 14, 15 + number * 34, 0, 0, Pic($"tall hat {number % 5}", 0, 0, 150).Wobbles(9, .1f));

    // Who wears so many hats stands still.
    static Node HatStand(float x) => King(x, Pose.Stand, .56f);

    public Node V8()
    {
        const float king = -760;
        var part = new CardQuizPart();
        // With every right answer the king wears one more hat.
        return WithCounter(part.LooksFor(Place.Castle,
            [
                Hall(-1400,
                [
                    Built("red banner", -580, 30),
                    Built("candles", -180, 90),
                    Built("castle window", 240, 60, .95f),
                    Built("blue banner", 620, 30),
                ]),
                Table(-190, Ground, 620, 190),
                .. Enumerable.Range(1, 10).Select(i => TallHat(i, king).With(answer: i)),
            ],
            [
                Spot("king", king, -150, 260, 380, HatStand(king), HatStand(king).Feels(Feeling.Laughs)),
                Spot("hat", "🎩", -360, -50, 230, hat => hat.Moves(-360, 210, .1f, .3f).Turns(360, .1f, .7f).Moves(-360, -50, .5f, .3f), Pic("💨", -520, 90, 150).Comes(.1f).Leaves(1.5f)),
                Spot("jam", -30, -50, 230, 230, Pic("jam", -30, -50, 230),
                    Friend("pip", -30, Pose.Eat, .6f, -150, holds: "🍞").Dressed(hands: jam).Feels(Feeling.Yummy).Comes(.1f), Pic("jam", -30, -50, 230).Moves(-150, -60, .1f, .2f)),
                Spot("insect", "🐞", 240, 220, 180, insect => insect.Moves(420, 330, .1f, .4f).Moves(60, 360, .5f, .5f).Moves(240, 200, 1, .4f), Pic("🌼", 240, 140, 150).Comes(.1f)),
                Spot("key", 390, -130, 300, 430, AsOne(Pic("chest", 390, -240, 270), Pic("🔑", 390, -60, 190)),
                    Pic("chest", 390, -240, 270).Leaves(.8f), Pic("open chest", 390, -240, 270).Appears(.8f), Pic("👑", 390, -150, 150).Appears(.8f).Moves(390, 60, .8f, .3f).Moves(390, -80, 1.1f, .3f),
                    Pic("🔑", 390, -60, 190).Moves(390, -190, .1f, .4f).Turns(90, .5f, .3f).Sounds("fx:pop", .8f).Leaves(.8f)),
                Spot("house", 760, -150, 350, 420, House(760, "mouse", size: .52f), House(760, "mouse", .1f, .52f)),
            ],
            ("k, k … He wears a crown.", "king"),
            ("j, j … Put it on your bread.", "jam"),
            ("k, k … It opens the big box.", "key"),
            ("h, h … The wind takes it!", "hat"),
            ("i, i … It's red with black dots.", "insect"),
            ("h, h … Mouse lives in it.", "house"),
            ("It's tall and black. Put it on!", "hat"),
            ("Wash your hands! They are red and sweet.", "jam"),
            ("It has six legs, and it can fly.", "insect"),
            ("Look, so many hats! Who wears them?", "king")), part,
            Page(Place.Castle,
            [
                Hall(0),
                new Confetti(),
                HatStand(0).Feels(Feeling.Laughs),
                .. Enumerable.Range(1, 6).Select(i => TallHat(i, 0)),
                .. new[] { "fox", "pip", "mouse", "bear" }.Zip([-720f, -370, 370, 720], (who, x) => Friend(who, x, Pose.Cheer, who == "mouse" ? 1.1f : .9f).Does(Pose.Dance, 1))
                    .Select((friend, i) => friend.Wears($"tall hat {i}", .3f)),
            ])).Ends("dad", "Ten hats! One for you, and one for you!");
    }
}
