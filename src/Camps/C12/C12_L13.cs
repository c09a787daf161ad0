using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox finds a wonder in the garden, and it's Grandpa's new step. The real ones are further away.</summary>
public sealed class C12_L13 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wonders of the world", "🗿");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Museum,
        Place.Desert,
        Place.Desert,
        Place.Library,
        Place.Street,
        Place.Garden,
        Place.Sea,
        Place.Museum,
    ];

    public override string[] Hosts => ["fox", "panda", "owl", "pip", "owl", "mouse", "grandpa", "owl", "grandpa"];

    public override Word[] Words =>
    [
        new("wonder", "great-wall"),
        new("pyramid", "pyramid"),
        new("tower", "🗼"),
        new("ruins", "ruins"),
        new("might", Might),
        new("for sure", Sure),
        new("tourist", Tourist),
    ];

    public override Phrase[] Phrases => ["How old is it?", "It might be five thousand years old.", "Nobody knows for sure."];

    public override Phrase[] Tale => ["Fox finds a strange old stone in the garden.", "It might be a king's chair!", "\"It's my new step,\" says Grandpa."];

    const string Wonder = "wall under stars",
    Sure = "sure owl",
    Tourist = "panda on holiday",
    Colosseum = "round ruins",
    Step = "stone step",
    Heads = "two stone heads",
        Hole = "hole in the garden", StoneDoor = "closed stone door", Stars = "stars over ruins", Might = "fox who isn't sure", Screw = "red screw",
        Pond = "pond with a frog", Pots = "leaning flowerpots", Shards = "fallen flowerpots", Oranges = "heap of oranges";

    static readonly Color stone = "#B9BFC9", dark = "#8C93A1";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Wonder, () =>
        [
            Flat("sky", 0, 0, 580, 580, "#2B3A78", 50),
            Pic("⭐", -190, 190, 90),
            Pic("✨", 170, 200, 150),
            Pic("great-wall", 0, -50, 520),
        ]);
        Sprite.Paint(Sure, () => [Pic(Doing("owl", Pose.PointUp), -50, 0, 580), Pic("✅", 190, -170, 210)]);
        Sprite.Paint(Might, () => [Pic(Doing("fox", Pose.Shoulders), 0, -20, 590), Pic("❔", 215, 215, 150)]);
        Sprite.Paint(Tourist, () => [Friend("panda", 0, Pose.Hold, 1, -290, holds: "📷", wears: "👒")]);
        Sprite.Paint(Heads, () => [Pic("🗿", -130, -20, 420), Pic("🗿", 150, 20, 480)]);
        // Three rows of arches, and the highest has fallen on one side.
        Sprite.Paint(Colosseum, () =>
        [
            Oval(0, -215, 590, 90, "#CFA878"),
            .. Enumerable.Range(0, 3).SelectMany(row => Enumerable.Range(0, 7 - row * 2).Select(i => Group("arch", -246 + i * 82, -150 + row * 130, 82, 130,
                Flat("stone", 0, 0, 84, 130, row % 2 == 0 ? "#EBCB9B" : "#E0BA86", 4),
                Flat("opening", 0, -14, 44, 84, "#8A6242", 22)))),
        ]);
        Sprite.Paint(Step, 512, () => Group("", 0, 0, 600, 300, Box(0, -20, 580, 170, 26, stone, dark), Flat("top", 0, 40, 540, 40, "#D8DCE3", 20)));
        Sprite.Paint(Hole, () =>
        [
            Flat("grass", 0, 0, 590, 590, "#8FD77A", 50),
            Oval(0, -60, 480, 290, "#7A5033", "#4A2F20"),
            Pic("🐸", 0, -60, 210),
            Pic("🌷", -220, 200, 130),
        ]);
        Sprite.Paint(StoneDoor, () =>
        [
            Flat("wall", 0, 0, 590, 590, "#D9B98A", 30),
            Flat("frame", 0, -50, 340, 480, "#A88456", 20),
            Flat("door", 0, -60, 280, 450, "#C4A172", 10),
            Pic("🔒", 0, -40, 150),
        ]);
        Sprite.Paint(Stars, () =>
        [
            Flat("night", 0, 0, 590, 590, "#1F2A5E", 50),
            Pic("🛸", 120, 180, 190),
            Pic("⭐", -180, 190, 100),
            Pic("ruins", 0, -110, 440),
        ]);
        Sprite.Paint(Pond, () =>
        [
            Oval(0, -110, 590, 340, "#B9BFC9", "#8C93A1"),
            Oval(0, -100, 510, 270, "#6CC0F0", "#3F9FE6"),
            Pic("🐸", 0, -30, 270),
            Pic("✨", 190, 190, 170),
        ]);
        Sprite.Paint(Pots, () => [Pic("🌷", 125, 235, 150), Pot(90, 110, -12), Pot(45, -10, -8), Pot(10, -125, -4), Pot(0, -235, 0)]);
        Sprite.Paint(Shards, () => [Pic("💥", 0, 90, 330), Pot(-190, -190, 100), Pot(190, -200, -75), Pot(10, -160, 160), Pic("🌷", 60, -30, 150)]);
        Sprite.Paint(Oranges, () => [.. Enumerable.Range(0, 3).SelectMany(row => SideBySide(4 - row, 145).Select(x => Pic("🍊", x, -210 + row * 125, 165)))]);
        Sprite.Paint(Screw, () => [Pic("🔩", 0, 0, 520), Flat("red", 0, 0, 90, 90, Color.Red, 45)]);
    }

    static Node Pot(float x, float y, float turn) => Group("pot", x, y, 0, 0,
        Cut("M -85 -50 L 85 -50 L 62 80 L -62 80 Z", 10, "#E08A4F", "#B9602F"),
        Flat("rim", 0, 55, 200, 50, "#F2A76C", 14)).Turned(turn);

    static readonly Word[] words =
    [
        new("wonder", Pond, "Grandpa's pond is the eighth wonder of our street.", "What do the neighbours pay one yuan for?"),
        new("tower", Pots, "Jun has built a tower of flowerpots. It might fall.", "What's leaning over the tomatoes?"),
        new("ruins", Shards, "It fell. These are the youngest ruins in the world.", "What's left after the big \"crash\"?"),
        new("pyramid", Oranges, "Bear has piled up oranges. The top one is already gone.", "What did he build for his lunch?"),
        Taught("tourist", "This tourist has come from the next garden.", "Who's taking photos of the frog?"),
    ];

    static Node Stone(float x = 0, float y = -340, float size = 560) => Pic(Step, x, y, size);

    static Node Earth(float x = 0, float width = 700) => Oval(x, -375, width, 120, "#7A5033", "#5A3A26");

    public Node V1() => Story(
        ([("fox happy", "Come quickly! I've found something ancient!")],
            Page(Place.Garden, Stone(120), Friend("fox", -420, Pose.Dig, 1.35f), Pic("🌷", 520, -250, 190), Pic("🌷", 660, -270, 160))),
        ([("pip", "How old is it?")],
            Page(Place.Garden, Stone(200), Friend("pip", -260, Pose.Kneel, 1.35f).FacingRight(), Friend("fox", 690, Pose.Cheer, 1.05f))),
        ([("owl", "It might be five thousand years old. Nobody knows for sure.")],
            Page(Place.Garden, Stone(240), Friend("owl", -240, Pose.Hold, 1.4f, holds: "🔍").FacingRight(), Friend("pip", -660, Pose.Listen, 1))),
        ([("fox proud", "It might be a king's chair!")],
            Page(Place.Garden,
                Stone(0, -290, 640),
                Friend("fox", 0, Pose.Sit, 1.08f, -240, wears: "👑"),
                Friend("owl", -600, Pose.Think, 1),
                Friend("pip", 600, Pose.Bow, 1))),
        ([("rabbit surprised", "It might be the top of a pyramid. Maybe the rest is under us!")],
            Page(Place.Garden,
                Flat("earth", 0, -330, 1960, 480, "#8A5A3C", 0),
                Pic("pyramid", 240, -250, 620),
                Stone(240, -60, 330),
                Friend("rabbit", -360, Pose.Point, 1.15f, -100).FacingRight())),
        ([("bear effort", "Let's look!")],
            Page(Place.Garden, Earth(0, 900), Friend("bear", 0, Pose.Dig, 1.4f).InAHole(170),
                Pic("🟤", 260, -200, 90).Moves(620, 330, .4f, .7f),
                Pic("🟤", -260, -200, 70).Moves(-600, 300, .7f, .7f),
                Pic("🟤", 200, -220, 60).Moves(420, 380, 1.1f, .7f),
                Friend("rabbit", -700, Pose.Jump, .95f))),
        ([("zarir happy", "One yuan to see the wonder!")],
            Page(Place.Garden,
                Friend("zarir", -560, Pose.Hold, 1.2f, holds: "🎟️").FacingRight(),
                Friend("panda", -60, Pose.TakeAPhoto, 1.05f),
                Friend("mum", 280, Pose.TakeAPhoto, 1),
                Friend("dad", 580, Pose.TakeAPhoto, 1),
                Friend("🐱", 800, Pose.TakeAPhoto, .8f))),
        ([("panda happy", "I'm a tourist. Smile, please, stone!")],
            Page(Place.Garden, Stone(-340, -270, 700), Friend("panda", 340, Pose.TakeAPhoto, 1.18f, wears: "👒"), Pic("✨", -340, -80, 260).Comes(1))),
        ([("mouse surprised", "There's something written on it! It might be a secret language …")],
            Page(Place.Garden,
                Stone(120, 0, 1000).Turned(-14),
                Friend("mouse", -420, Pose.UseATelescope, 1.6f).FacingRight(),
                Text("POHS NEDRAG", 90, 120, 10, 800, weight: 800).Turned(-194))),
        ([("owl surprised", "\"Garden shop. Twelve dollars.\"")],
            Page(Place.Garden,
                Stone(160, 90, 1040),
                Text("GARDEN SHOP  $12", 82, 160, 56, 900, weight: 800),
                Friend("owl", -600, Pose.Hold, 1.25f, holds: "🔍").FacingRight(),
                Friend("fox", 810, Pose.Shoulders, .8f).Feels(Feeling.Shy))),
        ([("grandpa happy", "There it is, my new step for the kitchen door!")],
            Page(Place.Garden,
                Friend("grandpa", -280, Pose.Push, 1.25f).AtIt(),
                Pic("wooden-cart", 260, -180, 560),
                Stone(250, -60, 380),
                Pic("🚪", 760, -60, 560))),
        ([("grandpa laughs", "And you've dug a pond for me? You're wonders, all of you!")],
            Page(Place.Garden,
                Oval(180, -350, 1000, 200, "#6CC0F0", "#3F9FE6"),
                Friend("bear", 180, Pose.Cheer, 1.35f).InAHole(200),
                Pic("🐸", 180, 170, 170),
                Friend("grandpa", -560, Pose.Laugh, 1.2f).FacingRight(),
                Friend("fox", 780, Pose.Clap, .95f))));

    static readonly (string Name, Sprite? Picture)[] wonders =
    [
        ("pyramids", "pyramid"),
        ("Great Wall", "great-wall"),
        ("stone heads", Heads),
        ("stadium", Colosseum),
        ("tower", PictureOf("tower")),
    ];

    public Node V2()
    {
        (string Title, string Text, string Line, string More, string Answer)[] signs =
        [
            ("THE LONGEST ONE",
                "It's more than twenty thousand kilometres long.", "What have people built across mountains and deserts?",
                "You can walk on it.", "Great Wall"),
            ("BIG FACES",
                "They stand on an island and look over the land.", "Who has stood there for centuries without blinking?",
                "They have long noses.", "stone heads"),
            ("THE TRIANGLES",
                "They were built for kings, stone by stone.", "What did Rabbit see under Grandpa's garden?", "Camels wait outside.",
                "pyramids"),
            ("RED AND WHITE",
                "It's 333 metres high, and it stands in Tokyo.", "Where can you have breakfast above the clouds?", "Take the lift!",
                "tower"),
            ("FIFTY THOUSAND SEATS",
                "It's almost two thousand years old.", "In which ruins did crowds shout and clap?", "It's round, and it's in Rome.",
                "stadium"),
        ];
        var part = new C12_L13_V2
        {
            title = [.. signs.Select(s => s.Title)],
            content = [.. signs.Select(s => s.Text)],
            problems = [.. signs.Select(s => Ask(s.Line, s.Answer).Reply(s.More))],
            cards = [.. wonders.Select(w => new Card { _identifier = w.Name, _sprite = w.Picture })],
            cardTransList = [.. wonders.Zip(SideBySide(5, 284), (w, x) => CardNode(w.Name, 264, 280, 210 + x, -180))],
        };
        return On(Place.Museum, Scene(part,
        [
            Host(),
            Named("border", Panel("", 210, 190, 1410, 340, "#7A4A2E",
                Flat("paper", 0, 0, 1360, 290, "#FFF6E0", 20),
                Named("title", Text("", 82, 0, 64, 1300, color: "#A3421F", weight: 800)),
                Named("txt", Text("", 54, 0, -54, 1300)))),
            .. part.cardTransList,
            Later("fadeOut", Page(Place.Museum, Friend("panda", 0, Pose.TakeAPhoto, 1.5f), Pic("pyramid", -560, -90, 460), Pic("🗿", 560, -60, 480))),
        ]));
    }

    static (string Who, string Line, Node Page) Seen(Node page) => ("", "", page);

    static Node Sands(params IEnumerable<IPiece?> with) => Page(Place.Desert, with);
    static Node Wall(params IEnumerable<IPiece?> with) => Page(Place.Mountains, with);
    static Node Isle(params IEnumerable<IPiece?> with) => Page(Place.Island, with);
    static Node Rome(params IEnumerable<IPiece?> with) => Page(Place.Hills, with);

    public Node V3()
    {
        (string Who, string Line, Node Page)[] pages =
        [
            Seen(Page(
                new Backdrop(Place.Desert, Mood.Evening),
                Pic("☀️", 0, -60, 420).Moves(0, 260, 0, 1.5f),
                Pic("pyramid", -480, -110, 620),
                Pic("pyramid", 380, -90, 760))),
            ("owl",
                "These pyramids are four and a half thousand years old.",
                Sands(Pic("pyramid", 420, -20, 820), Pic("🐪", -380, -130, 560), Friend("owl", -380, Pose.Sit, .85f, 20))),
            ("owl",
                "The biggest one has more than two million stones.",
                Sands(Pic("pyramid", 0, 20, 1050), Friend("owl", -740, Pose.PointUp, .8f), Friend("mouse", 740, Pose.Head, .8f))),
            ("fox effort", "I can't move a single one!",
                Sands(Box(260, -140, 520, 420, 24, "#E8C78F", "#C99E62"), Friend("fox", -200, Pose.Push, 1.35f).AtIt())),
            ("pip surprised", "How did they do it?", Sands(Pic("pyramid", 380, 40, 900), Friend("pip", -420, Pose.Head, 1.4f))),
            ("owl friendly", "Nobody knows for sure.",
                Sands(Friend("owl", 0, Pose.Shoulders, 1.35f), Pic("pyramid", -620, -130, 420), Pic("pyramid", 620, -130, 420))),
            Seen(Sands(
                Cut("M -960 500 L 960 -420 L -960 -420 Z", 1, "#F0CF8E"),
                Friend("fox", -640, Pose.SitOnTheGround, 1, 150).Moves(120, -250, 0, 1.5f),
                Friend("pip", -860, Pose.SitOnTheGround, 1, 260).Moves(-160, -120, 0, 1.5f))),

            Seen(Wall(
                Pic("🚂", -900, -200, 330).Moves(500, -200, 0, 1.5f),
                Pic("🚃", -1180, -200, 300).Moves(220, -200, 0, 1.5f),
                Pic("great-wall", 120, 170, 480))),
            ("mei happy",
                "This wall climbs every mountain!",
                Wall(Pic("great-wall", 200, 20, 900), Friend("mei", -600, Pose.Run, 1.25f).Moves(-260, Ground, .3f, 1.5f))),
            ("jun tired", "And so do we.",
                Wall(Pic("great-wall", 380, 60, 800), Friend("jun", -300, Pose.SitOnTheGround, 1.4f), Pic("💦", -80, 160, 120))),
            ("🐌", "I began at the other end …", Wall(Pic("great-wall", -180, 60, 800), Pic("🐌", 560, -190, 360).Moves(500, -190, .3f, 2))),
            ("mei", "See you in a thousand years!",
                Wall(Friend("mei", -260, Pose.Wave, 1.5f), Pic("🐌", 640, 90, 130), Pic("great-wall", 560, -60, 480))),
            Seen(Page(new Backdrop(Place.Mountains, Mood.Night), Pic("great-wall", 0, 0, 900), Pic("🌙", 620, 340, 200), Pic("✨", -620, 300, 200))),

            Seen(Page(Place.Sea, Pic("⛵", -600, -60, 520).Moves(240, -60, 0, 1.5f), Pic("🗿", 720, -20, 330))),
            ("panda surprised",
                "There are almost a thousand of them on this island.",
                Isle(Pic("🗿", 60, 60, 760), Pic("🗿", 480, -40, 560), Pic("🗿", 780, -90, 400), Friend("panda", -460, Pose.Head, 1.2f))),
            ("bear bored", "They never smile.", Isle(Pic("🗿", 380, 0, 820), Friend("bear", -320, Pose.Stand, 1.25f).Feels(Feeling.Bored))),
            ("mouse laughs", "Hee, hee!",
                Isle(Pic("🗿", 240, 20, 960), Friend("mouse", -180, Pose.PointUp, 1.1f, -160).FacingRight().AtIt(), Pic("🪶", 20, 20, 150))),
            ("panda worried", "I'm sure that it moved.",
                Isle(Pic("🗿", -340, 10, 840).Turns(8, .4f, .4f), Friend("panda", 420, Pose.TakeAPhoto, 1.15f))),
            Seen(Isle(Pic("🗿", -480, -40, 620), Pic("🗿", 60, 0, 760), Pic("🌺", 270, 170, 200).Comes(.4f), Pic("🗿", 600, -40, 620))),

            Seen(Rome(Pic(Colosseum, 0, 10, 900), Pic("☀️", 700, 340, 240))),
            ("owl", "Eighty doors led into this stadium.", Rome(Pic(Colosseum, 260, 10, 900), Friend("owl", -620, Pose.Point, 1.15f).FacingRight())),
            ("rabbit happy", "So nobody had to queue!", Rome(Pic(Colosseum, 420, 0, 760), Friend("rabbit", -320, Pose.Jump, 1.4f))),
            ("fox sings", "La la la! / … la la la!",
                Rome(
                    Pic(Colosseum, 460, 20, 800),
                    Friend("fox", -360, Pose.Sing, 1.45f),
                    Pic("🎵", 60, 250, 150).Moves(420, 200, .3f, 1),
                    Pic("🎶", 660, 330, 170).Comes(1.4f))),
            ("fox proud", "They love me here!",
                Rome(Pic(Colosseum, 0, 100, 800), Friend("fox", 0, Pose.Bow, 1.35f), Pic("🌹", -320, -280, 140), Pic("🌹", 320, -290, 150))),
            Seen(Rome([
                Flat("seats", 0, 0, 1960, 300, "#E0BA86", 0),
                Flat("seats", 0, -290, 1960, 290, "#CFA878", 0),
                .. SideBySide(6, 310).Select(x => Friend("🐱", x, Pose.Clap, .75f, -20)),
                .. SideBySide(5, 330).Select(x => Friend("🐱", x, Pose.Clap, .85f, -330)),
            ])),

            Seen(Page(Place.Sea,
                Flat("sky", 0, 0, 1960, 1100, "#9BD8F8", 0),
                Pic("✈️", -520, 240, 340).Moves(340, 330, 0, 1.5f),
                Pic("🗼", 120, -110, 520),
                Pic("🏙️", -420, -220, 420),
                Pic("🏙️", 620, -220, 420))),
            ("🧒🏻",
                "This tower is a little higher than its big sister in Paris.",
                Page(Place.Street, Pic("🗼", 420, 60, 900), Friend("🧒🏻", -400, Pose.PointUp, 1.3f))),
            ("🐌", "You go ahead.", Page(Place.Room, Pic("stairs", 200, 0, 880), Pic("🐌", -300, -230, 330))),
            ("pip surprised", "The cars look like ants!", Page(Place.Room,
                Flat("frame", 240, 10, 1060, 780, Color.White, 40),
                Flat("window", 240, 10, 1000, 720, "#9BD8F8", 20),
                Pic("🏙️", 20, 90, 330),
                Pic("🏙️", 480, 90, 330),
                Flat("street", 240, -190, 1000, 320, "#9AA5BD", 20),
                Pic("🚗", -20, -150, 60),
                Pic("🚕", 200, -190, 60),
                Pic("🚌", 420, -150, 70),
                Pic("🐜", 600, -200, 70),
                Friend("pip", -420, Pose.Point, 1.35f).FacingRight())),
            ("panda happy", "Smile, tourists!",
                Page(Place.Hills,
                    Flat("top", 0, -420, 1960, 240, "#E5534B", 0),
                    Friend("panda", -640, Pose.TakeAPhoto, 1.15f).FacingRight(),
                    Friend("pip", -130, Pose.Cheer, 1.1f),
                    Friend("fox", 200, Pose.Wave, 1.1f),
                    Friend("mei", 520, Pose.Cheer, 1.1f),
                    Friend("jun", 800, Pose.Wave, 1.05f))),
            ("owl",
                "Which wonder might be next? Perhaps you'll build it.",
                Page(
                    new Backdrop(Place.Beach, Mood.Evening),
                    Friend("owl", -460, Pose.Point, 1.35f).FacingRight(),
                    Pic("🏰", 340, -80, 620),
                    Pic("🪣", 740, -260, 200),
                    Pic("⭐", 340, 330, 130))),
        ];
        Group[] places =
        [
            new() { m_sprite = ["🇪🇬", "pyramid"], m_txt = "The pyramids" },
            new() { m_sprite = ["🇨🇳", "great-wall"], m_txt = "The Great Wall" },
            new() { m_sprite = ["🇨🇱", "🗿"], m_txt = "The stone heads" },
            new() { m_sprite = ["🇮🇹", Colosseum], m_txt = "The Roman stadium" },
            new() { m_sprite = ["🇯🇵", "🗼"], m_txt = "The tower" },
        ];
        var part = new C12_L13_V3
        {
            s_group = places,
            s_obj = [Pic("🇪🇬", -310, 0, 96), Pic("pyramid", 310, 0, 104), Text("", 56, 0, 0, 500, weight: 800)],
            data = [.. pages.Select(p => new Data
            {
                obj = p.Page,
                txt = Lines(p.Line),
                sound = Spoken(Lines(p.Line), p.Who),
                isAutoLoad = p.Line == "",
            })],
        };
        static string[] Lines(string text) => text.Split(" / ", StringSplitOptions.RemoveEmptyEntries);

        return Scene(part, [.. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)), Panel("board", 500, 460, 780, 118, "#FFF6E0", part.s_obj)]);
    }

    public Node V4()
    {
        (Sprite Seen, string Line, string Answer, string Right, string Wrong, string Might)[] asked =
        [
            ("pyramid",
                "Is it more than four thousand years old?", "yes", "Yes, for sure. It's older than paper!",
                "It's as old as a hundred grandpas.", "It might be five thousand years old? Nearly!"),
            (Hole,
                "Is there a pyramid under Grandpa's garden?", "no", "No, only a pond and a surprised worm.",
                "Bear has looked. He found a frog.", "It might, said Fox, and he's still digging."),
            (StoneDoor,
                "Is there a room that nobody has ever seen?", "it might", "", "How can you know? The door is closed.",
                "Right! Nobody knows for sure."),
            ("great-wall",
                "Did one person build it all alone?", "no", "No, millions of people helped.", "He'd still be busy today.",
                "Then he might be very, very tired."),
            ("🗿",
                "Does it have a body under the ground?", "yes", "Many of them do. Surprise!", "People have dug and found it.",
                "It might, and it does!"),
            (Stars, "Is somebody up there looking at our wonders?", "it might", "", "Have you asked them?", "They might be tourists, too. Wave!"),
        ];
        (string Name, Sprite Picture)[] answers = [("yes", "👍"), ("no", "👎"), ("it might", Might)];
        Color[] colours = [Color.Green, Color.Red, Color.Orange];
        Node[] buttons = [.. answers.Select((a, i) => AnswerButton(a.Name, 715, 285 - i * 245, 400, 210, colours[i], a.Picture))];
        var part = new C12_L13_V4
        {
            obj = Pic("pyramid", 0, 0, 520),
            sprites = [.. asked.Select(a => (Sprite?)a.Seen)],
            m_identifier = "it might",
            m_audioTxt = [.. asked.Select(a => new mightAudioText { txt = a.Might, sound = Spoken(a.Might) })],
            problems = [.. asked.Select(a => a.Right == "" ? Ask(a.Line, a.Answer, a.Wrong) : Ask(a.Line, a.Answer, a.Wrong).Reply(a.Right))],
            cards = [.. answers.Select(a => new Card { _identifier = a.Name })],
            cardTransList = buttons,
        };
        return On(Place.Desert, Scene(part,
        [
            Host(Pose.Think),
            Panel("seen", -20, 40, 860, 700, "#FFF6E0", part.obj),
            .. part.cardTransList,
            Later("fadeOut",
                Page(
                    new Backdrop(Place.Desert, Mood.Night),
                    Pic("🛸", 0, 180, 420),
                    Friend("pip", -420, Pose.Wave, 1.3f),
                    Friend("fox", 420, Pose.Wave, 1.3f))),
        ]));
    }

    public Node V5()
    {
        (Sprite Seen, string Line, int Answer)[] asked =
        [
            (Colosseum, "How old is it? It was new when paper was new.", 2),
            ("pyramid", "And how old is this one? Nothing here is older.", 3),
            ("ruins", "Once it was a house. The roof is on holiday.", 1),
            ("pyramid", "Stones, wide below and thin above: a triangle on every side!", 0),
            ("🗼", "It's thin, tall and full of tourists.", 2),
            ("great-wall", "It looks like a sleeping dragon.", 3),
        ];
        Color[] colours = [Color.Blue, Color.Orange, Color.Green, "#9B6BD6"];
        Node[] buttons = [.. SideBySide(4, 350).Select((x, i) => AnswerButton("4,500 years", 215 + x, -240, 330, 140, colours[i]))];
        var part = new C12_L13_V5
        {
            obj = Pic(Colosseum, 0, 0, 500),
            sprites = [.. asked.Select(a => (Sprite?)a.Seen)],
            btn_txt =
            [
                new() { txt = ["70 years", "500 years", "2,000 years", "4,500 years"] },
                new() { txt = ["pyramid", "ruins", "tower", "wall"] },
            ],
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer}"))],
            cards = [.. buttons.Select((_, i) => new Card { _identifier = $"{i}" })],
            cardTransList = buttons,
        };
        return On(Place.Library, Scene(part,
            Host(Pose.Hold, "📖"),
            Panel("book", 215, 150, 1180, 570, "#FFF6E0", Flat("fold", 0, 0, 10, 540, "#E3CFA8", 4), part.obj),
            Group("buttons", 0, 0, 0, 0, buttons)));
    }

    public Node V6() => new CardQuizPart().LooksFor(Place.Street,
        [Friend("mouse", -790, Pose.UseATelescope, .9f).FacingRight(), Flat("post", -420, -70, 30, 420, "#8C93A1", 8)],
        [
            Spot("wonder", -420, 250, 310, 310,
                Pic(Wonder, -420, 250, 310),
                Pic(Wonder, -420, 250, 310),
                Friend("rabbit", -540, Pose.Mouth, .55f).Feels(Feeling.Surprised).Comes(.2f),
                Friend("jun", -400, Pose.Mouth, .55f).Feels(Feeling.Surprised).Comes(.5f)),
            Spot("tower", 40, 60, 330, 640,
                Pic("🗼", 40, 60, 640),
                Pic("🗼", 40, 60, 640), Pic("🛗", 40, -220, 110).Moves(40, 210, .1f, 1.6f)),
            Spot("pyramid", 400, -110, 430, 360,
                Pic("pyramid", 400, -110, 450),
                Friend("fox", 400, Pose.Wave, .55f, -110).Moves(400, 60, .2f, .6f), Pic("pyramid", 400, -110, 450)),
            Spot("ruins", 770, -170, 340, 340,
                Pic("ruins", 770, -170, 370),
                Pic("ruins", 770, -170, 370),
                Pic("🐦", 720, -60, 110).Moves(600, 330, .1f, 1.3f),
                Pic("🐦", 800, -60, 110).Moves(860, 300, .3f, 1.3f),
                Pic("🪺", 770, 0, 130).Comes(.2f)),
            Spot("tourist", -210, -190, 250, 330,
                Friend("panda", -210, Pose.Hold, .7f, holds: "📷", wears: "👒"),
                Friend("panda", -210, Pose.TakeAPhoto, .7f, wears: "👒").Does(Pose.Laugh, 1.2f), Pic("📸", -70, -150, 110).Comes(.4f).Leaves(1.1f)),
        ],
        ("I'm holding my camera the wrong way round. Find me!", "tourist"),
        ("I look down on everybody, because I have a lift.", "tower"),
        ("I've lost my roof, and birds live in me.", "ruins"),
        ("My point is up, and my secrets are down.", "pyramid"),
        ("People travel for days and say \"Oh!\" when they see me.", "wonder"));

    public Node V7() => TellAndAsk(words, Telling.Photos).ToldOn(
        Page(Place.Garden,
            Pic(Pond, 70, -150, 420),
            Friend("grandpa", 290, Pose.Point, .7f)),
        Page(Place.Garden,
            Pic(Pots, 150, -120, 430).Wobbles(6, .2f),
            Friend("jun", -140, Pose.Push, .75f)),
        Page(Place.Garden,
            Pic(Shards, 110, -190, 400),
            Friend("jun", -140, Pose.Mouth, .75f)),
        Page(Place.Garden,
            Pic(Oranges, 170, -160, 380),
            Friend("bear", -130, Pose.Eat, .75f, holds: "🍊")),
        Page(Place.Garden,
            Pic(Tourist, -60, -130, 420),
            Pic("🐸", 240, -270, 170).Bobs(0, 60, .3f)));

    public Node V8()
    {
        var part = new C12_L13_V8 { wrongMaxCount = 5 };
        var deck = part.Deck([("stone heads", "🗿"), ("Great Wall", "great-wall"), ("pyramids", "pyramid"), ("stadium", Colosseum), ("tower", PictureOf("tower"))],
            ("This one has a nose as long as my arm.", "stone heads", ""),
            ("This one came down from a very, very long wall.", "Great Wall", ""),
            ("This one is the smallest of two million.", "pyramids", ""),
            ("On this one somebody ate olives and watched a show.", "stadium", ""),
            ("And this isn't a stone at all. It's a red screw!", "tower", "Everything is home again, for sure."));
        part.problems =
        [
            "owl".Asks("We're bringing five stones back to their homes. Careful!", "next"),
            .. part.problems[..3],
            "fox worried".Asks("The ship is still low in the water. Two to go!", "next"),
            .. part.problems[3..],
        ];
        return On(Place.Sea, Scene(part, [deck, .. Ships.Ship("🪨"), Friend("owl", -790, Pose.Point, .62f).FacingRight()]));
    }

    public Node V9()
    {
        var part = new C12_L13_V9();
        var scene = SentenceScenes.Gaps(part, Place.Museum,
        [
            ("How [old] is it? Only a week old!", Page(Place.Garden, Pic(Step, 0, 0, 1300))),
            ("It [might] be five thousand years old.", Page(Place.Garden, Friend("fox", 0, Pose.Shoulders, 1.35f))),
            ("Is there a room behind it? Nobody knows for [sure].", Page(Place.Desert, Pic(StoneDoor, 0, 0, 960))),
            ("What a [wonder]! It never ends.", Page(Place.Mountains, Pic("great-wall", 0, 0, 1000))),
            ("The camel waits beside the [pyramid].", Page(Place.Desert, Pic("pyramid", 260, 30, 880), Pic("🐪", -460, -130, 620))),
            ("From the top of the [tower] we could see the sea.", Page(Place.Beach, Pic("🗼", 0, 20, 980))),
            ("A cat sleeps in the old [ruins].", Page(Place.Hills, Pic("ruins", 0, 20, 1000), Pic("sleeping-cat", 120, -240, 380))),
            ("The [tourist] has lost his bus, but not his camera.", Page(Place.Street, Friend("panda", 0, Pose.Hold, 1.25f, holds: "📷", wears: "👒"))),
            ("It has stood here for five hundred [years].", Page(Place.Island, Pic("🗿", 0, 0, 1000))),
            ("[Who] has dug this pond?", Page(Place.Garden, Oval(0, -330, 1300, 260, "#6CC0F0"), Friend("bear", 0, Pose.Cheer, 1.5f).InAHole(200))),
        ]);
        foreach (var question in part.problems) question._questionAudio = null;
        return WithCounter(scene, part, Grows.House).Ends("grandpa", "Mind the wonder! It's wet.");
    }
}
