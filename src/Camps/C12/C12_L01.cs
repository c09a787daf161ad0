using System.Runtime.CompilerServices;
using static Kestova.Camps.Views;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A balloon brings a greeting from Kenya. The friends answer, and the whole world writes back.</summary>
public sealed partial class C12_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hello, world!", "🌍");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Hills,
        Place.SchoolYard,
        Place.Classroom,
        Place.Airport,
        Place.Classroom,
        Place.Room,
        Place.Desert,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "pip", "mei", "owl", "pip", "owl", "mei", "fox", "pip"];

    public override Word[] Words =>
    [
        new("country", Country),
        new("language", Language),
        new("Brazil", "🇧🇷"),
        new("Canada", "🇨🇦"),
        new("Egypt", "🇪🇬"),
        new("India", "🇮🇳"),
        new("Kenya", "🇰🇪"),
        new("Mexico", "🇲🇽"),
        new("greeting", Doing("mei", Pose.Wave)),
    ];

    public override Phrase[] Phrases => ["Where are you from?", "I'm from Kenya.", "What language do they speak in Brazil?", ("They speak Portuguese.", "🇧🇷")];

    public override Phrase[] Tale => ["A balloon with a greeting lands in the garden.", "Pip and Mei send one back, and soon answers come from everywhere."];

    const string Country = "bright country",
    Language = "speaking letters",
    Greeting = "greeting card",
    Kenya = "Kenya on its map",
    Blue = "blue balloon",
    Sombrero = "big straw hat";

    static readonly (string Name, Sprite Flag)[] countries =
    [
        ("Brazil", PictureOf("Brazil")),
        ("Canada", PictureOf("Canada")),
        ("Egypt", PictureOf("Egypt")),
        ("India", PictureOf("India")),
        ("Kenya", PictureOf("Kenya")),
        ("Mexico", PictureOf("Mexico")),
    ];

    static readonly Color[] colours = [Color.Red, Color.Blue, Color.Green, Color.Orange, Color.Purple, Color.Yellow];

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Country, () =>
        [
            Pill("sea", 0, 0, 590, 590, "#8FCDF5"),
            MapOf(0, 0, 330, "South America", "Brazil"),
        ]);
        Sprite.Paint(Kenya, () =>
        [
            Flat("sea", 0, 0, 590, 590, "#8FCDF5", 60),
            MapOf(0, 0, 500, "Africa", "Kenya"),
            Pic("📍", 158, 48, 110),
        ]);
        Sprite.Paint(Language, () =>
        [
            Friend("jun", -110, Pose.Shout, .95f, -285),
            Text("A", 170, 190, 170, 200, color: Color.Red, weight: 800),
            Text("你", 150, 240, -10, 200, color: Color.Blue, weight: 800),
            Text("B", 170, 180, -180, 200, color: Color.Green.Darker(.2f), weight: 800),
        ]);
        Sprite.Paint(Greeting, () =>
        [
            Flat("card", 0, 0, 590, 400, "#FFFDF5", 30).With(new Shape { Color = Color.Clear, Radius = 30, Border = 12, BorderColor = Color.Orange }),
            Pic("🇰🇪", -150, 20, 230),
            Text("Amina", 96, 130, 30, 300, weight: 800),
        ]);
        Sprite.Paint(Sombrero, () =>
        [
            Oval(0, -110, 590, 190, "#FFD56A", "#E0A030"),
            Flat("crown", 0, 20, 250, 300, "#FFDF85", 120),
            Flat("band", 0, -80, 262, 60, Color.Red, 24),
        ]);
        Sprite.Paint(Blue, 512, () => Balloons.Full(Color.Blue, 0, 30, 440));
        // It grows from the left to the right in the pictures, and from the foot to the nose.
        for (var parts = 0; parts <= 8; parts++)
        {
            var done = parts;
            Sprite.Paint($"greeting rocket {done}", 700, () => Rocket(done));
        }
    }

    /// <summary>A flag on its balloon, with the country's name.</summary>
    static Node Answer(int i, float x, float y, float size = 230) => Group("answer", x, y, 0, 0,
        Balloons.Full(colours[i % 6], 0, 0, size),
        Pic(countries[i % 6].Flag, 0, size * .1f, size * .55f),
        Pill("name", 0, -size * .72f, size * 1.05f, size * .28f, Color.White, Text(countries[i % 6].Name, size * .2f, 0, 0, size, weight: 800)));

    static Node Garden(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(new(Place.Garden, hour), zoom, 0, 60 * zoom - 60, with);

    public Node V1() => Story(
        ([("pip surprised", "Look! A balloon is coming down!")],
            Garden(1.1f, Mood.Day,
                Pic("🎈", 330, 480, 400).Moves(330, 130, .2f, 2.4f),
                Pic(Greeting, 300, 230, 260).Moves(300, -140, .2f, 2.4f),
                Friend("pip", -330, Pose.PointUp, 1.6f, -420).Looks(8, 8))),
        ([("bear surprised", "It has landed on my head!")],
            Garden(1.5f, Mood.Day,
                Friend("pip", -600, Pose.Laugh, 1.25f, -430),
                Pic("🎈", 150, 330, 330),
                Friend("bear", 120, Pose.Mouth, 1.35f, -560).Feels(Feeling.Surprised).Looks(0, -8),
                Pic(Greeting, 600, 0, 340).Turned(8).Floating())),
        ([("mei happy", "\"Hello from Kenya!\" It's a greeting!")],
            Garden(1.6f, Mood.Day,
                Friend("mei", -560, Pose.Cheer, 1.55f, -560),
                Pic(Greeting, 260, 40, 1000).Floating().Grows(1.04f, .4f, .4f).Grows(1, .9f, .4f))),
        ([("fox hungry", "Kenya? Is that a kind of cake?")],
            Garden(1.5f, Mood.Day,
                Friend("fox", -260, Pose.Think, 1.75f, -640).Feels(Feeling.Hungry),
                Table(420, -420, 620, 260),
                Pic("🎂", 420, 30, 430).Comes(.4f),
                Pic("🇰🇪", 420, 310, 200).Floating().Comes(.9f))),
        ([("owl", "No, Fox. Kenya is a country in Africa.")],
            Garden(1.3f, Mood.Day,
                Friend("owl", -540, Pose.Point, 1.6f, -480),
                Pic(Kenya, 330, 50, 880).Floating())),
        ([("pip", "Let's send a greeting back!")],
            Garden(1.4f, Mood.Day,
                Pic(Blue, 420, 170, 620),
                Friend("pip", -300, Pose.Write, 1.8f, -540))),
        ([("jun effort", "Fly, balloon, all over the world!")],
            Garden(1.2f, Mood.Day,
                Pic(Blue, 60, 60, 420).Moves(160, 300, .4f, 2),
                Pic("✉️", 60, -190, 190).Moves(160, 50, .4f, 2),
                Friend("jun", -440, Pose.PointUp, 1.5f, -440),
                Friend("fox", 640, Pose.Clap, 1.3f, -420))),
        ([("fox scared", "Help! I'm not a letter!")],
            View(new(Place.Garden), 1.6f, 0, -60,
                Pic(Blue, 260, 290, 430).Bobs(0, 40, .3f, .8f),
                Friend("fox", 60, Pose.PointUp, .95f, -130).Feels(Feeling.Scared).Bobs(0, 40, .3f, .8f),
                Friend("bear", 420, Pose.PointUp, 1.2f, -640).Feels(Feeling.Effort),
                Friend("jun", -560, Pose.Head, 1.3f, -520).Feels(Feeling.Surprised))),
        ([("mouse surprised", "Good morning! Who has painted the sky?")],
            Garden(1.2f, Mood.Evening,
            [
                .. InRows(12, 6, 300, 250, 20, 310).Select((at, i) => Balloons.Full(
                    colours[(i + i / 6) % 6],
                    at.X + i / 6 * 70, at.Y + i % 2 * 40, 190)
                    .Moves(at.X + i / 6 * 70 - 40, at.Y - 30, i % 4 * .2f, 3)),
                Friend("mouse", -60, Pose.WakeUp, 1.9f, -430).Looks(0, -8),
            ])),
        ([("mei proud", "Brazil, Canada, Egypt, India, Mexico!")],
            Garden(1, Mood.Day,
            [
                .. new[] { 0, 1, 2, 3, 5 }.Zip(SideBySide(5, 318), (i, x) => Answer(i, x + 180, 230, 275).Comes(.2f + (x + 580) / 900)),
                Friend("mei", -790, Pose.PointUp, 1, -400),
            ])),
        ([("pip happy", "The whole world has answered us!")],
            Garden(1.4f, Mood.Day,
            [
                Answer(4, -780, 220, 240),
                Answer(1, 770, 260, 250),
                Friend("jun", -430, Pose.Jump, 1.15f, -400),
                Friend("fox", 400, Pose.Dance, 1.25f, -400),
                Friend("pip", -40, Pose.Cheer, 1.7f, -500),
            ])),
        ([("bear worried", "Then we must write fifty letters."), ("parrot", "Olá! Where's my room?")],
            Garden(1.3f, Mood.Evening,
            [
                .. Enumerable.Range(0, 9).Select(i => Pic("✉️", -20 + i % 3 * 30, -330 + i * 62, 230).Turned(i * 37 % 16 - 8).Floating()),
                Friend("bear", -500, Pose.Write, 1.5f, -440),
                Answer(0, 560, -40, 380),
                Friend("🦜", 560, Pose.Stand, 1, 130).Comes(1.6f),
            ])));

    /// <summary>A flag in its land, where somebody waits and is glad.</summary>
    static Node Postcard(Node page, Sprite flag, Node waits, Node glad)
    {
        page.Add(Pic(flag, -430, 60, 760).Floating());
        return Led(page, [waits], glad);
    }

    public Node V2()
    {
        Node[] cards =
        [
            Postcard(Page(Place.Jungle), countries[0].Flag, Friend("🦜", 470, Pose.Stand, 1.7f, -420), Friend("🦜", 470, Pose.Cheer, 1.7f, -420)),
            Postcard(Page(Place.Snow), countries[1].Flag, Friend("rabbit", 470, Pose.Stand, 1.45f, -460), Friend("rabbit", 470, Pose.Skate, 1.45f, -460)),
            Postcard(Page(Place.Desert), countries[2].Flag, Friend("🐪", 470, Pose.Stand, 1.5f, -430), Friend("🐪", 470, Pose.Cheer, 1.5f, -430)),
            Postcard(Page(Place.Jungle), countries[3].Flag, Friend("🐅", 470, Pose.Stand, 1.6f, -430), Friend("🐅", 470, Pose.Cheer, 1.6f, -430)),
            Postcard(Camps.Kenya.Page(), countries[4].Flag, Friend("🦒", 470, Pose.Stand, 1.3f, -440), Friend("🦒", 470, Pose.Cheer, 1.3f, -440)),
            Postcard(Page(Place.Market), countries[5].Flag, Visitor(5, 470, Pose.Stand, 1.25f, -460), Visitor(5, 470, Pose.Dance, 1.25f, -460)),
        ];
        // A high sheet, so that small hands hit the lines.
        Node Sheet(params IEnumerable<IPiece?> with) => Group("sheet", 0, -40, 2200, 1560, with);
        var wrong = WrongSign(90);
        var part = new C12_L01_V2
        {
            row = 2,
            column = 3,
            problems = [.. countries.Select(c => c.Name)],
            obj = [.. countries.Zip(cards, (c, card) => Later(Group(c.Name, 0, 0, 0, 0, Pictured(card, 0, 60, 540))))],
            m_inputField = Later(new Node("line")
            {
                With =
                {
                    new Node("paper") { With = { new Shape { Radius = 34, Shadow = 8 } } }.Fill(8),
                    new Node("word") { With = { new InputField { FontSize = 66, Limit = 10 } } }.Fill(20),
                },
            }),
            m_btn = Later(new Node("send")
            {
                With =
                {
                    new Button(),
                    new C_Btn_Submit { x_Obj = wrong },
                    Pill("back", 0, 0, 130, 92, Color.Green, Pic("✔️", 0, 0, 54)),
                    wrong,
                },
            }),
        };
        part.s_parent = Sheet();
        return On(Place.Hills, Scene(part, Sheet(part.obj), part.s_parent, part.m_inputField, part.m_btn));
    }
}
