using System.Runtime.CompilerServices;
using static Kestova.Camps.AskedCards;

namespace Kestova.Camps;

/// <summary>Friends sew costumes for "The Sleepy Dragon", and the tablecloth as well.</summary>
public sealed class C10_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Costumes for our play", "🎭");

    public override Place[] Places =>
    [
        Place.Room,
        Place.Shop,
        Place.Room,
        Place.Theatre,
        Place.Theatre,
        Place.Street,
        Place.Theatre,
        Place.Sea,
        Place.Garden,
    ];

    public override string[] Hosts => ["owl", "mei", "grandma", "grandma", "owl", "owl", "owl", "mouse", "mouse"];

    public override Word[] Words =>
    [
        new("play", Play),
        new("cape", Cape),
        new("striped", Striped),
        new("spotted", Spotted),
        new("checked", Checked),
        new("plain", Plain),
        new("patch", Patch),
        new("sew", Sew),
    ];

    public override Phrase[] Phrases => ["I'm going to wear a striped cape.", "Whose costume is this?", "It needs a spotted patch."];

    public override Phrase[] Tale => ["The friends are going to put on a play.", "All the costumes have holes, and Grandma's sewing box saves the day."];

    const string Play = SleepyDragon.Play,
    Tail = SleepyDragon.Tail,
    Cape = "cape",
    Striped = "t-shirt-striped",
    Spotted = "t-shirt-spotted",
    Checked = "t-shirt-checked",
    Plain = "t-shirt-plain",
        Patch = "patch", Crown = "👑";

    static readonly Sprite Sew = "grandma sews";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("grandma sews", () =>
        [
            Friend("grandma", -60, Pose.Hold, 1, -290, holds: Patch),
            Pic("🪡", 170, 60, 230),
            Pic("🧵", 190, -170, 190),
        ]);
        // "cloth stripes #E5484D": a pattern in a colour, as large as its picture.
        Sprite.Paint("cloth", 512, look => look.Split(' ') is [var pattern, var colour] ? Cloth(pattern, colour) : null);
        // The middle of it, as large as on a costume.
        Sprite.Paint("piece", 512, look => look.Split(' ') is [var pattern, var colour] ? Near(Cloth(pattern, colour)) : null);
    }

    static Node Near(Node cloth)
    {
        cloth.Scale = new(CostumeSize / HoleSize);
        return Group("", 0, 0, 600, 600, new Mask { Radius = 70 }, cloth);
    }

    static Node Cloth(string pattern, Color colour) => Group("", 0, 0, 600, 600,
    [
        new Mask { Radius = 60 },
        Flat("cloth", 0, 0, 600, 600, pattern == "plain" ? colour : Color.White, 0),
        .. pattern switch
        {
            "stripes" => SideBySide(6, 110).Select(y => Flat("line", 0, y, 600, 54, colour, 0)),
            "thin" => SideBySide(12, 52).Select(x => Flat("line", x, 0, 18, 600, colour, 0)),
            "dots" => InRows(16, 4, 150, 150).Select(at => Pill("dot", at.X, at.Y, 84, 84, colour)),
            "bigdots" => InRows(9, 3, 215, 215).Select(at => Pill("dot", at.X, at.Y, 170, 170, colour)),
            "smalldots" => InRows(49, 7, 86, 86).Select(at => Pill("dot", at.X, at.Y, 36, 36, colour)),
            "squares" => InRows(36, 6, 100, 100).Where((at, i) => (i + i / 6) % 2 == 0).Select(at => Flat("square", at.X, at.Y, 100, 100, colour, 0)),
            "bee" => InRows(36, 6, 100, 100).Select((at, i) => Flat("square", at.X, at.Y, 100, 100, (i + i / 6) % 2 == 0 ? colour : "#2B2F45", 0)),
            "both" =>
            [
                .. SideBySide(4, 150).Select(y => Flat("line", 0, y, 600, 50, colour, 0)),
                .. InRows(12, 4, 150, 150).Select(at => Pill("dot", at.X, at.Y, 66, 66, "#3D9BFF")),
            ],
            _ => Enumerable.Empty<Node>(),
        },
    ]);

    /// <summary>The room under the roof, with a beam over it and a box of costumes.</summary>
    static Node Attic(params IEnumerable<IPiece?> with) => Page(Place.Room,
    [
        Kit.Flat("left roof", -900, 420, 900, 260, "#A9704A", 20).Turned(30),
        Kit.Flat("right roof", 900, 420, 900, 260, "#A9704A", 20).Turned(-30),
        .. with,
    ]);

    static Node Dress(string pattern, float x, float y, float size) => Pic($"cloth {pattern}", x, y, size);

    /// <summary>A cape from behind, with red and white lines and whatever is sewn on it.</summary>
    static Node Cloak(float x, float y, float size, params IEnumerable<IPiece?> with)
    {
        var cloak = Group("cloak", x, y, 600, 600,
        [
            .. Enumerable.Range(0, 9).Select(i => Kit.Flat("line", 0,
                230 - i * 58, 300 + i * 34, 62, i % 2 == 0 ? "#E5484D" : Color.White, i is 0 or 8 ? 26 : 6)),
            .. with,
        ]);
        cloak.Scale = new(size / 600);
        return cloak;
    }

    static Node King(float x, Pose pose, float size = 1.25f) => Friend("fox", x, pose, size, wears: Crown);

    public Node V1() => PicturesForLines.Of(new C10_L08_V1(),
        [
            ("owl", "Our play is called \"The Sleepy Dragon\".", Attic(Friend("owl", -330, Pose.Read, 1.3f), Pic(Play, 380, 20, 620))),
            ("mei happy", "And here are the costumes!",
                Attic(
                    Pic("open-box", 260, -170, 620),
                    Pic(Cape, 120, 60, 330).Moves(120, 250, .3f, .6f),
                    Pic("costume", 420, 60, 330).Moves(430, 210, .7f, .6f),
                    Friend("mei", -380, Pose.Cheer, 1.25f))),
            ("fox proud", "I'm the king. I'm going to wear a striped cape.",
                Attic(Cloak(0, -100, 560), King(0, Pose.Bow, 1.35f).Feels(Feeling.Proud), Friend("bear", 620, Pose.Clap, 1.05f))),
        ],
        [
            ("bear laughs", "King Fox, I can see your pants!",
                Attic(
                    Friend("fox", -230, Pose.Head, 1.35f, wears: Crown).Feels(Feeling.Shy),
                    Cloak(-230, -120, 480, Pill("hole", 0, -80, 250, 230, "#FFF3D6"), Pic("🩲", 0, -80, 210)),
                    Friend("bear", 430, Pose.Laugh, 1.2f))),
            ("pip surprised", "I'm going to wear this tail, but it's falling off!",
                Attic(Friend("pip", -100, Pose.Head, 1.4f), Pic(Tail, 260, -40, 420).Moves(330, -240, 1.4f, .4f).Turns(-40, 1.4f, .4f))),
            ("jun surprised", "These checked trousers have only one leg!",
                Attic(
                    Friend("jun", -60, Pose.Jump, 1.35f).Dressed(trousers: "#57C568"),
                    Cut("squares #57C568", 470, 90, 330, 170, 470, 0),
                    Cut("squares #57C568", 385, -120, 160, 330, 470, 0),
                    Kit.Flat("belt", 470, 170, 340, 40, "#7A5133", 16))),
        ],
        [
            ("mouse shy", "Sorry. I needed a warm bed.",
                Attic(
                    Dress("dots #3D9BFF", -190, -250, 300).Turned(-20),
                    Dress("squares #57C568", 190, -250, 300).Turned(24),
                    Friend("mouse", 0, Pose.SitOnTheGround, 1.6f, -270),
                    Dress("stripes #E5484D", 0, -330, 330).Turned(-8),
                    Friend("jun", 640, Pose.Think, 1.05f))),
            ("grandma happy", "Never mind! Who has my sewing box?",
                Attic(Friend("grandma", -300, Pose.Cheer, 1.25f), Friend("mei", 330, Pose.Hold, 1.1f, holds: "🧰"), Pic("🧵", 620, -230, 230))),
            ("grandma", "This one needs a spotted patch. That one needs a checked one.",
                Attic(
                    Friend("grandma", -420, Pose.Hold, 1.3f, holds: "🪡"),
                    Cloak(330, 20, 700),
                    Dress("dots #3D9BFF", 230, 100, 170).Comes(.8f),
                    Dress("squares #57C568", 420, -90, 190).Comes(2.4f))),
        ],
        [
            ("fox happy", "Now my cape is striped, spotted and checked!",
                Attic(
                    Cloak(0, -100, 640, Dress("dots #3D9BFF", -200, -130, 150), Dress("squares #57C568", 200, -170, 160)),
                    King(0, Pose.Dance, 1.4f))),
            ("fox surprised", "But why is the table coming with me?",
                Attic(
                    Table(-360, -345, 520, 250, "#F2647A").Moves(-180, -345, .6f, 1.6f),
                    Pic("🫖", -360, 0, 190).Moves(-180, 0, .6f, 1.6f),
                    Cloak(120, -130, 430).Turned(-24).Moves(300, -130, .6f, 1.6f),
                    King(240, Pose.Run, 1.3f).FacingRight().Moves(420, Ground, .6f, 1.6f))),
            ("grandma laughs", "Oh dear! I sewed you to the tablecloth.",
                Attic(
                    Table(0, -345, 560, 250, "#F2647A"),
                    King(-420, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Surprised),
                    Friend("grandma", 520, Pose.Laugh, 1.25f))),
        ]);

    // Whoever wears what the child can read comes into the shop.
    public Node V2() => ReadTheCard(
    [
        (Taught("striped", "Striped, from top to bottom!"), Friend("fox", -440, Pose.Hold, .54f, holds: Striped)),
        (Taught("spotted", "Spotted, and it can't fly."), Friend("panda", -245, Pose.Hold, .5f, holds: Spotted)),
        (Taught("checked", "Checked! Shall we play?"), Friend("bear", -50, Pose.Hold, .5f, holds: Checked)),
        (Taught("plain", "Plain. Don't spill your soup!"), Friend("jun", 140, Pose.Hold, .56f, holds: Plain)),
        (Taught("cape", "A cape for a king!"),
            Group("king", 330, -210, 200, 270, Cloak(0, -20, 190), Friend("fox", 0, Pose.Cheer, .5f, -135, wears: Crown))),
        (Taught("patch", "A patch. Peekaboo, knee!"), Friend("mouse", 515, Pose.Hold, .8f, holds: Patch)),
        (Taught("sew", "She can sew a button on a cloud."), Friend("grandma", 690, Pose.Hold, .52f, holds: "🪡")),
        (Taught("play", "Our play! I'm the princess."), Pic(Play, 865, -225, 215)),
    ]).Asks(
        ("Lines, lines, lines, like a zebra!", "striped"),
        ("Little circles, like a ladybird!", "spotted"),
        ("Squares, like a chessboard!", "checked"),
        ("One colour and nothing else!", "plain"),
        ("It hangs on the king's back.", "cape"),
        ("It covers a hole.", "patch"),
        ("Grandma's needle goes in and out. What's she doing?", "sew"),
        ("There's a stage, a king and a dragon. What is it?", "play"));

    const float HoleX = 215, HoleY = 120, HoleSize = 210, CostumeSize = 540;

    /// <summary>A part of a costume, whose pattern goes on in all its parts.</summary>
    static Node Cut(string look, float x, float y, float width, float height, float middleX = HoleX, float middleY = HoleY, float radius = 50) =>
        Group("cut", x, y, width, height, new Mask { Radius = radius }, Pic($"cloth {look}", middleX - x, middleY - y, CostumeSize * 1.04f));

    /// <summary>Costumes with a hole in the same place, and pieces of cloth below.</summary>
    static Node Holes(C10_L08_V3 part, Place place, string task,
        IReadOnlyList<(string Name, string Look)> pieces,
        params IReadOnlyList<(string Line, string Piece, string Reply, Node Costume)> asked)
    {
        part.isTutorial = true;
        part.dragMode = ITemDragDropMode.ReturnDragDropTrans;
        part.problems =
        [
            new() { _questionAudio = Spoken(task), _answer = "" },
            .. asked.Select(a => Ask(a.Line, $"{a.Piece},hole").Reply(a.Reply)),
        ];
        part.dragItems = [.. pieces.Select(p => new Card { _identifier = p.Name, _sprite = $"piece {p.Look}" })];
        part.dragItemList = [.. pieces.Select(p => DragCard(p.Name, 200, 200, $"piece {p.Look}"))];
        foreach (var card in part.dragItemList) card["face"]["Image"].Fill(14);
        var hole = Group("hole", HoleX, HoleY, HoleSize, HoleSize,
        [
            new Shape { Color = "#5A4652", Radius = 50 },
            .. pieces.Select(p => Later(Named(p.Name,
                Group("", 0, 0, HoleSize, HoleSize, Pic($"piece {p.Look}", 0, 0, HoleSize + 10), new PopUp())))),
        ]);
        PlacesFor(part, hole);
        var row = part.dragItemList.Zip(SideBySide(pieces.Count, 235), (card, x) => Home(card, HoleX + x, -245));
        return On(place, Scene(part,
            Host(holds: "🪡"),
            Named("Tutorial", AsOne(
                Cape3("stripes #9B6BD6"),
                Kit.Flat("hole", HoleX, HoleY, HoleSize, HoleSize, "#5A4652", 50),
                Pic("piece stripes #9B6BD6", 740, -180, HoleSize).Moves(HoleX, HoleY, 2.4f, 1.2f))),
            Later(Named("Problem",
                AsOne(
                    Group("Left Patterns", 0, 0, 0, 0, asked.Select(a => Later(Named(a.Piece, a.Costume)))),
                    hole,
                    Group("pieces", 0, 0, 0, 0, row))))));
    }

    static Node Cape3(string look) => AsOne(
        Cut(look, HoleX, HoleY + 190, 330, 160),
        Cut(look, HoleX, HoleY + 20, 430, 280),
        Cut(look, HoleX, HoleY - 140, 540, 250));

    static Node Apron(string look) => AsOne(
        Scenic.Cord(Color.White, 22, new(110, 330), new(HoleX, 460), new(320, 330)),
        Cut(look, HoleX, HoleY + 120, 290, 250),
        Cut(look, HoleX, HoleY - 90, 500, 340));

    static Node Trousers(string look) => AsOne(
        Cut(look, HoleX, HoleY + 70, 460, 370),
        Cut(look, HoleX - 125, HoleY - 110, 210, 300),
        Cut(look, HoleX + 125, HoleY - 110, 210, 300),
        Kit.Flat("belt", HoleX, HoleY + 240, 470, 56, "#7A5133", 20));

    static Node Gown(string look) => AsOne(
        Cut(look, HoleX, HoleY + 130, 270, 270),
        Cut(look, HoleX, HoleY, 390, 250),
        Cut(look, HoleX, HoleY - 150, 540, 230),
        Pill("collar", HoleX, HoleY + 255, 230, 46, "#FF9FB8"));

    static Node Shirt(string look) => AsOne(
        Cut(look, HoleX - 205, HoleY + 160, 150, 210),
        Cut(look, HoleX + 205, HoleY + 160, 150, 210),
        Cut(look, HoleX, HoleY, 370, 530),
        Pill("neck", HoleX, HoleY + 265, 170, 60, "#3B2A3360"));

    static Node TailOf(string look) => AsOne(
    [
        .. SideBySide(3, 150).Select(x => Pill("spike", HoleX + x - 60, HoleY + 205, 110, 110, "#FFC93C")),
        Cut(look, HoleX + 215, HoleY - 60, 130, 150),
        Cut(look, HoleX - 30, HoleY, 440, 420, radius: 150),
    ]);

    public Node V3() => Holes(new C10_L08_V3(), Place.Room, "Every costume has a hole. Find the piece that looks the same!",
        [
            ("checked piece", "squares #57C568"),
            ("plain piece", "plain #57C568"),
            ("striped piece", "stripes #E5484D"),
            ("spotted piece", "dots #3D9BFF"),
        ],
        ("The king's cape has red and white lines.", "striped piece", "It needs a striped patch. Now the king is warm!",
            AsOne(Cape3("stripes #E5484D"), Pill("collar", HoleX, 390, 340, 60, "#FFC93C"), Pic(Crown, 740, 240, 250))),
        ("The baker's apron has blue dots.", "spotted piece", "A spotted patch, and not one dot is missing.",
            AsOne(Apron("dots #3D9BFF"), Pic("cooks-hat", 740, 240, 280))),
        ("The knight's trousers have squares.", "checked piece", "A checked patch! Both legs are ready to run.",
            AsOne(Trousers("squares #57C568"), Pic("wooden-sword", 740, 230, 320))),
        ("The princess wears plain green.", "plain piece", "You can't see where it was.",
            AsOne(Gown("plain #57C568"), Pic("👸", 740, 230, 300))));

    public Node V4() => Holes(new C10_L08_V4(), Place.Theatre, "Look twice! Now every piece has lines or dots.",
        [
            ("thick lines", "stripes #3D9BFF"),
            ("thin lines", "thin #3D9BFF"),
            ("big dots", "bigdots #57C568"),
            ("small dots", "smalldots #57C568"),
            ("bee squares", "bee #FFC93C"),
            ("lines and dots", "both #F2647A"),
        ],
        ("Thin lines go up and down on this shirt.", "thin lines", "The shirt says thank you.", Shirt("thin #3D9BFF")),
        ("The dragon's tail has big dots, not small ones.", "big dots", "Wag, wag!", TailOf("bigdots #57C568")),
        ("These squares are yellow and black, like a bee.", "bee squares", "Bzzz! Perfect.", AsOne(Gown("bee #FFC93C"), Pic("🐝", 740, 240, 260))),
        ("The horse's blanket has stripes and dots.", "lines and dots", "Snail likes to look fast.",
            AsOne(Cut("both #F2647A", HoleX, HoleY, 540, 430),
                Flat("stand", 750, -40, 330, 200, "#C98E5C", 24),
                Flat("top", 750, 60, 380, 46, "#E0B080", 20),
                Friend("snail", 750, Pose.Stand, 1.2f, 78))));

    public Node V5() => MovingTales.Of(new C10_L08_V5(), new Backdrop(Place.Museum),
        [
            Kit.Flat("rail", 0, 330, 1700, 20, "#C98E5C", 10),
            .. new Sprite[]
            {
                "costume",
                "raincoat",
                "🥻",
                "👘",
                "🧥",
                "👗",
                "🥼",
                "🦺",
                "apron",
                "pyjamas",
            }.Zip(SideBySide(10, 168), (dress, x) => Pic(dress, x, 225, 230)),
            Pic("🎩", -760, 410, 130),
            Pic("pillow", 880, -330, 160),
        ],
        new([("owl", "Come in! A hundred costumes live here.")], 0, 1,
            Friend("owl", -420, Pose.OpenADoor, 1.2f),
            Friend("mei", 220, Pose.Wave, 1.05f),
            Friend("pip", 560, Pose.Wave, 1.05f)),
        new([("owl", "Whose costume is this, with eight arms?"), ("owl", "It was for an octopus. He was a great actor.")], -560, 1.35f,
            Pic("🐙", -300, -60, 460),
            Friend("owl", -720, Pose.Point, .95f)),
        new([("mei surprised", "Somebody is snoring in the boots!"), ("mei happy", "Good morning, Snail.")], -60, 1.35f,
            Friend("snail", 80, Pose.Sleep, .9f, -190),
            Pic("rubber-boots", 80, -240, 290),
            Friend("mei", -250, Pose.Listen, .95f)),
        new([("jun", "This plain white sheet is a ghost."), ("jun surprised", "No, it's Dad. He's looking for his glasses.")], 330, 1.25f,
            Friend("jun", 120, Pose.Pull, .95f).FacingRight(),
            Friend("dad", 480, Pose.Shoulders, .85f).Feels(Feeling.Surprised),
            Pic("👻", 480, -70, 600).Moves(900, 620, 2.9f, .6f)),
        new([("pip happy", "And the biggest cape in the world!"), ("pip", "Six friends can hide under it.")], 0, 1.15f,
            [
                .. SideBySide(6, 210).Zip(["mei", "fox", "bear", "panda", "rabbit", "jun"], (x, who) => Friend(who, x, Pose.Wave, .8f, -220)),
                Kit.Flat("cape", 0, -310, 1420, 290, "#D9363E", 130),
                Kit.Flat("hem", 0, -430, 1420, 40, "#FFC93C", 20),
                Friend("pip", 0, Pose.Cheer, .72f, -400),
            ]));

    // Behind the stage everything hangs on a rail, until somebody puts it on.
    public Node V6()
    {
        static Node Shirt(string name,
            float x, Sprite shirt, params IReadOnlyList<Node> worn) => Spot(name, x, 255, 220, 250, Pic(shirt, x, 250, 240), worn);
        static Node Worn(Sprite shirt, float x) => Pic(shirt, x, 250, 230).Moves(x, 175, .05f, .4f);
        return new CardQuizPart().Finds(Place.Theatre,
            [
                Host(),
                Scenic.Box(200, 395, 1440, 24, 12, "#D9A06B", "#B97C48"),
                Kit.Flat("table", 260, -255, 1250, 190, "#7A4FC0", 30),
                Kit.Flat("top", 260, -150, 1300, 40, "#9B6BD6", 20),
            ],
            [
                Shirt("striped", -400, Striped, Pic("🦓", -400, 260, 290), Worn(Striped, -400)),
                Shirt("spotted", -155, Spotted, Worn(Spotted, -155), Pic("🐞", -155, 320, 170).Moves(-155, 180, .5f, .4f)),
                Shirt("checked", 90,
                    Checked,
                    Pic("🐻", 90, 310, 200), Worn(Checked, 90), Pic("♟️", 215, 290, 110).Comes(.4f)),
                Shirt("plain", 335, Plain, Worn(Plain, 335), Pic("🖌️", 440, 330, 150).Moves(370, 190, .3f, .6f), Pic("❤️", 335, 170, 90).Comes(.9f)),
                Spot("cape", 640, 215, 280, 350, Pic(Cape, 640, 215, 340),
                    Group("runs", 640, 90, 0, 0,
                        Cloak(60, 80, 270),
                        King(0, Pose.Run, .62f).At(0, -70)).Moves(640, -280, .05f, .45f).Moves(1300, -280, .9f, 1)
                        .Sounds("fx:whoosh", .9f)),
                Spot("patch", -220, -20, 230, 230, Pic(Patch, -220, -30, 220),
                    Friend("jun", -240, Pose.Dance, .46f, -130),
                    Pic(Patch, -225, -105, 56)),
                Spot("sew", 180, -10, 270, 250, Pic(Sew, 180, -15, 270),
                    Pic("☁️", 240, 0, 230),
                    Pill("button", 240, -8, 70, 70, "#FF8A3D",
                        Pill("hole", -12, 0, 12, 12, "#7A4020"),
                        Pill("hole", 12, 0, 12, 12, "#7A4020")).Comes(.3f),
                    Friend("grandma", 70, Pose.PointUp, .42f, -130)),
                Spot("play", 620, -20, 300, 250, Pic(Play, 620, -20, 280),
                    Pic(Play, 620, -20, 280),
                    Friend("snail", 620, size: .8f, y: -150).Moves(720, -150, .2f, 2)),
            ],
            ("Jun's knee stuck out. What did Grandma put there?", "patch", "Goodbye, knee!"),
            ("The whole school will come and watch it.", "play", "It's the first play with a snail."),
            ("It flies behind you when you run.", "cape", "Whoosh!"),
            ("A zebra borrowed this shirt.", "striped", "She looks great in it."),
            ("A ladybird has the same coat.", "spotted", "Seven dots each."),
            ("You can play chess on this one.", "checked", "Bear's tummy wins."),
            ("No lines, no dots, no squares.", "plain", "That's easy to paint on."),
            ("You need a needle and good eyes.", "sew", "Grandma can sew with her eyes shut. Don't try that!"))
            .Calm();
    }

    public Node V7()
    {
        (string Who, string Line, string Thing, Sprite Picture, string Reply, Vector2 At, float Size, Pose Pose, Pose Then)[] asked =
        [
            ("fox", "The king has no crown.", "crown", Crown, "I'm going to wear it in the bath, too!", new(60, 405), 185, Pose.Think, Pose.Clap),
            ("mei", "The princess lost one shoe.", "shoe", "👠", "The other one was so lonely.", new(330, -60), 210, Pose.Think, Pose.Dance),
            ("bear", "The baker can't find his spoon.", "spoon", "🥄", "I'm going to taste the play.", new(350, 20), 220, Pose.Shoulders, Pose.Clap),
            ("pip",
                "The dragon needs something to hug in bed.", "teddy", "🧸", "Dragons sleep better with Teddy.",
                new(350, -20),
                240, Pose.SitOnTheGround, Pose.Sleep),
            ("snail", "The horse has no carrot.", "carrot", "🥕", "Neigh! Very slowly, neigh!", new(370, 0), 230, Pose.Stand, Pose.Cheer),
        ];
        var part = new C10_L08_V7
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Thing},place of {a.Thing}").Reply(a.Reply, a.Who))],
            dragItems = [.. asked.Select(a => new Card { _identifier = a.Thing, _sprite = a.Picture })],
            dragItemList = [.. asked.Select(a => DragCard(a.Thing, 185, 185, a.Picture))],
        };
        Node[] places = [.. asked.Select(a => Group($"place of {a.Thing}", 0, 0, a.Size, a.Size,
            new Shape { Color = Color.White.Fade(.7f), Radius = 60, Border = 8, BorderColor = Color.Yellow },
            Later("right", Pic(a.Picture, 0, 0, a.Size)),
            Later("wrong", Group("", 0, 0, a.Size, a.Size, new HeadShake()))))];
        PlacesFor(part, places);
        return On(Place.Theatre, Scene(part,
        [
            .. asked.Select((a, i) => First(i, Group($"scene {i + 1}", 0, 0, World.Width, World.Height,
                Group("BG", 0, 0, 0, 0,
                    Pill("light", 100, -110, 760, 780, "#FFF3C455"),
                    Named("mouth", Friend(a.Who, 60, a.Pose, a.Who == "snail" ? 1.6f : .92f, -150, wears: Hat(a.Who))),
                    Later(Named("anim", Friend(a.Who, 60, a.Then, a.Who == "snail" ? 1.6f : .92f, -150, wears: Hat(a.Who)).Feels(Feeling.Happy)))),
                Group("Slot", a.At.X, a.At.Y, a.Size, a.Size, places[i], WrongSign(a.Size))))),
            Host(),
            Group("things", 195, -255, 0, 0, part.dragItemList.OrderBy(c => c.Name[^1]).Zip(SideBySide(5, 215), (card, x) => Home(card, x))),
        ]));

        static Node First(int i, Node thing) => i == 0 ? thing : Later(thing);
        static Sprite? Hat(string who) => who switch { "mei" => Crown, "bear" => "cooks-hat", _ => null };
    }

    public Node V8() => SailingWords.Of(new C10_L08_V8(), Cape, "Our costumes are on this ship. Spell the words, and it stays dry!",
        [
            Friend("mouse", -420, Pose.Cheer, 1.5f),
            Friend("mei", 0, Pose.Dance, 1.1f, wears: Crown),
            Friend("pip", 430, Pose.Cheer, 1.15f),
        ],
        ("sew", "aou", Sew, "Sew! Grandma and her needle know how."),
        ("cape", "iou", Cape, "Cape! The king is cold without it."),
        ("patch", "eo", Patch, "Patch! It sits on a hole."),
        ("plain", "eo", Plain, "Plain! It has one colour."));

    public Node V9()
    {
        (string Name, Sprite Picture)[] cards = [.. Words[1..].Pictured(), ("king", "🤴"), ("dragon", "🐲"), ("play", Play)];
        var part = new CardQuizPart();
        var answers = StageFor(cards, Staging.WashingLine, written: true);
        part.Knows([.. cards.Select(c => (c.Name, (Sprite?)null))],
            ("The towel looks like a zebra.", "striped", "It can gallop, too.", ""),
            ("Somebody threw paint, and now it's all dots.", "spotted", "Was it you, Fox?", ""),
            ("Which word is for a shirt with squares?", "checked", "Ten red ones, ten white ones.", ""),
            ("One colour from top to bottom!", "plain", "Simple and pretty.", ""),
            ("Wear it on your back and feel like a hero.", "cape", "It even covers your pants.", ""),
            ("Whose costume is this, with a crown?", "king", "He's waiting in his socks.", ""),
            ("Whose costume has a long green tail?", "dragon", "Please don't step on it.", ""),
            ("There's a hole in it. What does it need?", "patch", "A small one is enough.", ""),
            ("How do we close the hole?", "sew", "In and out, in and out.", ""),
            ("We're going to act it on Friday. What is it?", "play", "Our own play! Everybody is coming.", ""));
        part.cardTransList = answers.Cards;
        return WithCounter(On(Place.Garden, Scene(part, [answers.Scenery, Host(), .. answers.Cards])), part, Grows.Tree);
    }
}
