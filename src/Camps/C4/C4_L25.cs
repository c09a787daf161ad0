using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 4: Grandma comes to visit, and a sheep follows Pip all day, from the shop into bed.</summary>
public sealed partial class C4_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 4 test", "🏆");

    public override string[] Hosts => ["pip"];

    const string Sheep = "🐑";

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (shape, colour) in shapes) Sprite.Paint($"{colour} {shape}", 512, canvas =>
        {
            canvas.Scale(5.12f);
            Drawn.Fill(canvas, FormOf(shape).Path, paints[colour].Lighter(.15f), paints[colour].Darker(.08f));
        });
    }

    static readonly Dictionary<string, Color> paints = new() { ["blue"] = Color.Blue, ["green"] = Color.Green, ["red"] = Color.Red, ["purple"] = Color.Purple };

    static readonly (string Shape, string Colour)[] shapes = [("diamond", "blue"), ("triangle", "green"), ("oval", "red"), ("square", "purple")];

    public Node V0() => Test(
            Shopping(),
            Flock(),
            Street(),
            Room(),
            Week(),
            Painting(),
            CleanUp(),
            Busy(),
            Voices(),
            Sizes())
        .Ends(
            ("grandma tired", "One sheep, two sheep, three sheep …", Page(new Backdrop(Place.Bedroom, Mood.Night),
                Friend("grandma", -260, Pose.SleepInBed, 1.1f, -380),
                Friend(Sheep, 500, Pose.Jump, .8f, -380).Bobs(0, 90, .2f).Bobs(0, 90, 1.2f))),
            ("grandma surprised", "Oh! Who says baa in my bed?", View(new(Place.Bedroom, Mood.Night), 1.3f, 0, 60,
                Pic("scenery/wooden bed", 180, -160, 1200),
                Friend(Sheep, 230, Pose.Laugh, 1.2f, -320).Floating(),
                Friend("grandma", -660, Pose.Head, 1.15f, -430))));

    // Everything on the shelves is tried out.
    static Node Shopping()
    {
        const float upper = 60, lower = -300;
        static Node Thing(string name, Sprite picture, float x, float shelf, Func<Node, Node> does, params IEnumerable<IPiece?> with) =>
            Playing(name, x, shelf + 145, 330, 290, Pic(picture, x, shelf + 140, 290).Floating(), [does(Pic(picture, x, shelf + 140, 290).Floating()), .. with]);
        return new TestOneTapPart2().LooksFor(Place.Shop,
                [
                    Landscape(new(Place.Shop), 1.15f, 0, 40),
                    Friend("pip", -760, Pose.Point, 1.1f, -400),
                    Box(240, -60, 1330, 740, 40, "#FFF1D6", "#F6DDB0"),
                    Plank(240, upper - 20, 1370, 44),
                    Plank(240, lower - 20, 1370, 44),
                ],
                [
                    Thing("pencil case", "pencil case", -200, upper, bag => bag.Wobbles(9, .1f),
                        AsOne(SideBySide(3, 110).Select((x, i) => Pic("✏️", -200 + x, upper + 250, 150).Comes(.1f + i * .2f)))),
                    Thing("cherries", "🍒", 240, lower, cherries => cherries.Leaves(.1f),
                        Friend("bear", 240, Pose.Eat, .68f, -390, "🍒").Feels(Feeling.Yummy).Comes(.1f)),
                    Thing("kite", "🪁", 680, upper, kite => kite.Moves(330, 260, .1f, .6f).Moves(1300, 600, .7f, .8f)),
                    Thing("glue", "glue", -200, lower, glue => glue.Turns(-35, .1f, .3f),
                        Pic("🖼️", -10, lower + 170, 210).Comes(.4f)),
                    Thing("doll", "🪆", 680, lower, doll => doll.Moves(750, lower + 140, .1f, .3f),
                        Pic("🪆", 540, lower + 90, 180).Floating().Comes(.2f),
                        Pic("🪆", 450, lower + 55, 115).Floating().Comes(.5f)),
                    Thing("pineapple", "🍍", 240, upper, pineapple => pineapple.Wobbles(12, .1f).Wobbles(12, .8f),
                        Pic("🕶️", 240, upper + 110, 170).Floating().Comes(.1f)),
                ],
                ("All my pencils are in it. What is it?", "pencil case"),
                ("They are small, round and red. Bear eats them all!", "cherries"),
                ("It's a toy, and there is a small one in it.", "doll"),
                ("The picture must stay on the page. What do I need?", "glue"),
                ("This fruit is big, and it has green hair.", "pineapple"),
                ("It's a toy for a windy day.", "kite"))
            .Opens(
                ("grandma happy", "Good morning, Pip! I'm coming to visit you today.", Page(Place.LivingRoom,
                    Friend("grandma", 0, Pose.Phone, 1.2f, -430))),
                ("pip happy", "Hooray! Let's go shopping for Grandma.", Page(Place.Shop,
                    Friend("pip", -260, Pose.Cheer, 1.4f, -430),
                    Pic("🛒", 360, -150, 560))));
    }

    // They stand, lie and sleep, and each of them answers in its own way.
    static Node Flock()
    {
        (int Number, string Line, Pose Waits)[] sheep =
        [
            (30, "Where is sheep number thirty?", Pose.Stand),
            (14, "Where is sheep number fourteen?", Pose.Sit),
            (50, "Where is sheep number fifty?", Pose.Lie),
            (78, "Where is sheep number seventy-eight?", Pose.Sit),
            (100, "And where is number one hundred?", Pose.Stand),
            (13, "", Pose.Stand),
        ];
        return new TestOneTapPart().LooksFor(Place.Meadow, [Landscape(new(Place.Meadow), 1.35f, 0, 210), Friend("zarir", -770, Pose.Beckon, .68f, -390)],
                [.. sheep.Select((s, i) =>
                {
                    var at = i * 5 % 6;
                    var (x, y) = (-310 + at % 3 * 500, at < 3 ? 60 : -350);
                    Node Sign() => Panel("sign", x, y + 40, 220, 128, Color.White, Text($"{s.Number}", 106, 0, 0, 216, 128, weight: 800));
                    Node Acts(Pose pose, string? wears = null) => Friend(Sheep, x, pose, .85f, y, wears: wears).Floating();
                    return Playing($"{s.Number}", x, y + 145, 440, 340,
                        AsOne(Acts(s.Waits), Sign()),
                        s.Number switch
                        {
                            // It lands on Zarir's head.
                            30 => AsOne(Acts(Pose.Sit), Sign()).Moves(-770 - x, 30 - y, .1f, .5f),
                            14 => AsOne(Acts(Pose.Eat), Sign().Moves(x, y + 130, .3f, .3f).Leaves(.9f)),
                            50 => AsOne(Acts(Pose.Cheer), Sign().Bobs(0, 60, .1f)),
                            78 => AsOne(Acts(Pose.Sleep), Sign(), Pic("💤", x + 120, y + 250, 150).Comes(.3f)),
                            _ => AsOne(Acts(Pose.Cheer, wears: "king's crown"), Sign().Bobs(0, 60, .1f)),
                        });
                })],
                [.. sheep[..5].Select(s => (s.Line, $"{s.Number}"))])
            .Opens(("zarir worried", "Pip! Help me count my sheep. They all have numbers.", Page(Place.Meadow,
                Friend("zarir", -430, Pose.Head, 1.35f, -430),
                Friend(Sheep, 130, Pose.Stand, 1.2f, -400),
                Friend(Sheep, 640, Pose.Laugh, 1.2f, -400))));
    }

    // The post flies to each door, and somebody looks out.
    static Node Street()
    {
        (int Number, string Who, Sprite Gets)[] houses =
            [(30, "mouse", "✉️"), (80, "panda", "✉️"), (13, "rabbit", "📦"), (60, "owl", "📦"), (12, "jun", "✉️"), (90, "bear", "✉️")];
        var part = new TestTwoTapPart { m_Answer = ["0,1", "2,3", "4,5", "0,4"], tapDelay = 2, correctDelay = 2 };
        part.CardList = [.. houses.Select((house, i) =>
        {
            var at = i * 5 % 6;
            var (x, y) = (-310 + at % 3 * 500, at < 3 ? 215 : -185);
            Node House() => AsOne(Pic(i % 2 == 0 ? "🏠" : "🏡", x, y, 390).Floating(), Panel("sign", x, y + 95, 210, 124, Color.White, Text($"{house.Number}", 104, 0, 0, 206, 124, weight: 800)));
            return Playing($"{house.Number}", x, y, 400, 380, House(),
                House(),
                Friend(house.Who, x, Pose.Hold, .36f, y - 185, house.Gets).Floating().Comes(.6f),
                Pic(house.Gets, -760, -100, 170).Floating().Moves(x, y - 90, 0, .5f).Leaves(.5f)).Calls(part.OnCardClick, i);
        })];
        return Asked(part,
            [
                "I have letters for numbers thirty and eighty.",
                "These parcels are for thirteen and sixty.",
                "Now numbers twelve and ninety, please.",
                "The last letters! They are for thirty and twelve.",
            ],
            [new Backdrop(Place.Meadow), Landscape(new(Place.Meadow), 1.35f, 0, 210), .. new[] { 15, -385 }.Select(y => Box(200, y, 1640, 64, 32, "#F1DFB8", "#DCC08C")), Friend("fox", -750, Pose.RideAHorse, .74f, -390, Sheep), .. part.CardList])
            .AskedBy("fox")
            .Opens(
                ("fox happy", "I'm the postman today. Tap two houses for me!", Page(Place.Street,
                    Friend("fox", -100, Pose.Hold, 1.5f, -470, "✉️"))),
                ("pip surprised", "Oh! A sheep is coming with us.", Page(Place.Street,
                    Friend("pip", -330, Pose.Walk, 1.4f, -430).FacingRight(),
                    Friend(Sheep, 900, Pose.Walk, 1.2f, -400).Moves(330, -400, .1f, 1.3f))));
    }

    static Node Room()
    {
        const float floor = -70;
        (string Toy, Sprite Picture, string Where, float X, float Y)[] toys =
        [
            ("ball", "⚽", "under the table", -300, floor + 55),
            ("car", "🚗", "between the chairs", 182, floor + 50),
            ("teddy", "🧸", "on the bed", -710, floor + 250),
            ("robot", "🤖", "next to the plant", 640, floor + 60),
            ("doll", "🪆", "in the box", 820, -140),
        ];
        var part = new TestDropPart();
        Node Desk() => Pic("table", -300, floor + 150, 380).Floating();
        Node Front() => Pic("open-box", 820, -250, 300).Floating();
        return part.Brings(Place.Room,
                [
                    .. MousePlaces.EmptyRoom("#FFE9F1"),
                    Pic("🛏️", -735, floor + 170, 470).Floating(),
                    Desk(),
                    Pic("🪑", -20, floor + 200, 410).Floating(),
                    Pic("🪑", 385, floor + 200, 410).Floating(),
                    Pic("🪴", 830, floor + 210, 420).Floating(),
                    Front(),
                ],
                250, SideBySide(5, 290).Select(x => new Vector2(x - 170, -205)),
                [.. toys.Select(t => new Bring($"Put the {t.Toy} {t.Where}.", t.Toy, t.Picture, (t.X, t.Y, t.Toy == "teddy" ? 400 : 230, 300),
                    Pic(t.Picture, t.X, t.Y, t.Toy == "ball" ? 160 : 210).Floating().Wobbles(12, .1f).Wobbles(12, .8f),
                    t.Toy switch { "ball" => Desk(), "doll" => Front(), _ => AsOne() }))])
            .Opens(("pip happy", "This is my room, little sheep. Every toy has its place!", Page(Place.Bedroom,
                Friend("pip", -430, Pose.Explain, 1.4f, -430),
                Friend(Sheep, 330, Pose.Sit, 1.3f, -400),
                Pic("🧸", 760, -230, 330))));
    }

    // On the wall the days hang as the week goes. When one is found, Pip shows what she does then.
    static Node Week()
    {
        (string Day, Sprite Picture, Sprite Does, string Line, Color Color)[] week =
        [
            ("Friday", "🏊", Doing("pip", Pose.Swim), "On Friday I swim.", "#4FA3FF"),
            ("Monday", "🎨", Doing("pip", Pose.Paint), "On Monday I paint.", "#FF7F7F"),
            ("Sunday", "👵", Doing("grandma", Pose.Cheer), "On Sunday I visit Grandma.", "#E872B5"),
            ("Wednesday", "⚽", Doing("pip", Pose.Kick), "On Wednesday I play football.", "#F2B705"),
            ("Thursday", "📚", Doing("pip", Pose.Read), "On Thursday I read a book.", "#5CCB72"),
            ("Saturday", "🛝", "🛝", "", "#7D74E8"),
            ("Tuesday", "🎵", "🎵", "", "#FF9F4A"),
        ];
        int[] place = [4, 0, 6, 2, 3, 5, 1];
        return new TestOneTapPart().LooksFor(Place.LivingRoom, [Landscape(new(Place.LivingRoom), 1.15f, 0, 40), Friend(Sheep, -780, Pose.Sit, .95f, -380)],
                [.. week.Select((day, i) =>
                {
                    var (x, y) = (place[i] < 4 ? -690 + place[i] * 460 : -230 + (place[i] - 4) * 460, place[i] < 4 ? 205 : -190);
                    Node Sheet(Sprite picture, float size) => Panel(day.Day, x, y, 430, 370, day.Color.Lighter(.75f),
                        Flat("top", 0, 135, 430, 100, day.Color, 40),
                        Text(day.Day, 66, 0, 135, 420, 100, Color.White, weight: 800),
                        Pic(picture, 0, -45, size));
                    return Playing(day.Day, x, y, 430, 370, Sheet(day.Picture, 230), Sheet(day.Does, 270).Wobbles(4, .1f));
                })],
                [.. week[..5].Select(day => ($"{day.Line} Tap the day!", day.Day))])
            .Opens(("pip happy", "I have something to do every day. Look!", Page(Place.LivingRoom,
                Friend("pip", -330, Pose.Count, 1.5f, -470),
                Friend(Sheep, 400, Pose.Stand, 1.3f, -400))));
    }
}
