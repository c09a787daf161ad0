using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox wants to fly. What is in the sky, and what does it cost?</summary>
public sealed partial class C3_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Up in the sky!", "🚀");

    public override Place[] Places => [Place.Hills, Place.Hills, Place.Beach, Place.Mountains, Place.Park, Place.Shop, Place.Hills, Place.Space];

    public override string[] Hosts => ["fox", "pip", "mei", "owl", "mouse", "fox", "panda", "fox"];

    public override Word[] Words =>
    [
        new("sky", "🌤️"),
        new("moon", "🌕"),
        new("plane", "✈️"),
        new("rocket", "🚀"),
        new("helicopter", "🚁"),
        new("buy", "Fox buys toys"),
        new("dollar", "💵"),
    ];

    public override Phrase[] Phrases => ["Where is the moon?", "In the sky.", "I can see a rocket.", "It's six dollars."];

    public override Phrase[] Tale => ["Fox wants to fly.", "At the toy shop he buys a kite, a plane and a rocket.", "Only a balloon lifts him up."];

    static readonly (string Name, Sprite Picture, string Line, string Question)[] flying =
    [
        ("moon", PictureOf("moon"), "Look up! This is the moon.", "Where is the moon?"),
        ("plane", PictureOf("plane"), "I can see a plane.", "Where is the plane?"),
        ("helicopter", PictureOf("helicopter"), "I can see a helicopter.", "Where is the helicopter?"),
        ("rocket", PictureOf("rocket"), "I can see a rocket. It flies to the moon!", "Where is the rocket?"),
        ("bird", "🐦", "And a little bird in the big sky.", "Where is the bird?"),
    ];

    public Node V2()
    {
        int[] asked = [1, 3, 0, 4, 2];
        var part = new C3_L01_V2
        {
            introSectionCount = flying.Length - 1,
            answerList = [.. asked.Select(i => flying[i].Name)],
            rightAudio = "fx:right",
        };
        Tell(part, [.. flying.Select(f => f.Line), .. asked.Select(i => flying[i].Question)]);
        var things = new[]
        {
            Playing("moon", PictureOf("moon"), 690, 300, 300, _ => Pic("🌝", 690, 300, 330).Wobbles(8, .1f)),
            Playing("plane", PictureOf("plane"), -560, 280, 310, plane => plane.Turned(20).Bobs(60, 60, .1f)),
            Playing("helicopter", PictureOf("helicopter"), 90, -30, 300, helicopter => helicopter.Bobs(0, 90, .1f, .4f)),
            Playing("rocket", PictureOf("rocket"), -110, 330, 290, rocket => rocket.Bobs(110, 110, .1f)),
            Playing("bird", 520, -150, 250, 250, Friend("🐦", 520, Pose.Sit, .55f, -250).Floating(), Friend("🐦", 520, Pose.Cheer, .55f, -250).Floating().Bobs(0, 80, .1f)),
        }.Select(thing => thing.Calls(part.buttonCallBack));
        // Pip looks up, and sees more and more.
        Node[] pages =
        [
            View(new(Place.Hills, Mood.Night), 1.8f, 200, -300,
                Moon(330, 130, 760),
                Friend("pip", -430, Pose.PointUp, 1.5f, -620).FacingRight().Looks(8, -8)),
            View(new(Place.Beach), 1.5f, 0, -260,
                Near("plane", 200, 160, 1250).Moves(60, 160, 0, 3),
                Friend("pip", -560, Pose.UseATelescope, 1, -560).FacingRight()),
            // It makes a lot of wind.
            View(new(Place.Meadow), 1.5f, 100, -100,
                Pic("🚁", 250, 170, 720).Floating().Bobs(0, 30, .2f, .6f).Bobs(0, 30, 1.4f, .6f),
                Friend("pip", -470, Pose.Head, 1.3f, -560).Looks(8, -6).Wobbles(5, .4f, .3f).Wobbles(5, 1.2f, .3f),
                Pic("👒", -700, 280, 230).Floating().Moves(-860, 400, .4f, 2).Turns(60, .4f, 2)),
            View(new(Place.Space), 1.2f, 0, -60,
                Moon(650, 250, 480),
                Pic("🚀", -60, -20, 640).Floating().Moves(130, 110, .1f, 3),
                Pic("🌍", -680, -130, 380).Floating()),
            View(new(Place.Hills, Mood.Evening), 1.8f, -200, -420,
                Near("long cloud", -500, 300, 900),
                Near("cloud", 560, 120, 800),
                Friend("🐦", 130, Pose.Fly, .8f, -60).Floating().Bobs(0, 60, .3f, .8f).Bobs(0, 60, 2, .8f),
                Friend("pip", -560, Pose.Wave, .9f, -560).FacingRight()),
        ];
        var sections = flying.Select((f, i) => Group("section", 0, 0, 0, 0, Later("right", pages[i].With(Sign(f.Name, 700, -230, 84))))).ToArray();
        sections[0]["right"].Show();
        return Scene(part,
            Group("things", 0, 0, World.Width, World.Height, things),
            new Node("Sky") { With =
            {
                Landscape(new(Place.Hills, Mood.Evening), 1.5f, 0, -230),
                Near("cloud", -690, 60, 640),
                Near("long cloud", 640, 60, 700),
                Friend("pip", -690, Pose.PointUp, .9f, -420).FacingRight(),
            } }.Fill(),
            Group("sections", 0, 0, World.Width, World.Height, sections));
    }

    public Node V6()
    {
        // Some hang from the ceiling, and some stand on shelves.
        (string Name, Sprite Picture, int Price, string Says, float X, float Y, float Size)[] toys =
        [
            ("plane", PictureOf("plane"), 5, "five dollars", -330, 255, 330),
            ("balloon", "🎈", 1, "one dollar", 560, 270, 300),
            ("helicopter", PictureOf("helicopter"), 11, "eleven dollars", -300, -50, 270),
            ("kite", "🪁", 1, "one dollar", 30, 290, 300),
            ("rocket", PictureOf("rocket"), 6, "six dollars", 740, -20, 320),
        ];
        static Node Bare(Node card)
        {
            (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            return card;
        }
        static Node String(float x, float to) => Cord("#FFF6E6", 6, new(x, 540), new(x, to));
        int[] wishes = [1, 3, 0, 4, 2];
        var part = new C2_L11_V7
        {
            cards = [.. toys.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. toys.Select(t => Bare(CardNode(t.Name, t.Size, t.Size, t.X, t.Y)))],
            problems = [.. wishes.Select(i => Ask($"I want to buy the {toys[i].Name}, please.", toys[i].Name))],
            price_val = [.. wishes.Select(i => new PriceVal
            {
                price = toys[i].Price,
                priceDesc = $"It's {toys[i].Says}.",
                priceAudio = Spoken($"It's {toys[i].Says}.", "bear"),
            })],
            thankyou = Spoken("Thank you!!", "bear"),
        };
        var sum = Text("0", 110, 45, 0, 170, 140, weight: 800);
        part.showPrice = sum.Get<Label>();
        Node Money(int dollars, float x, Action put)
        {
            var note = Note(dollars, x, -235, 270);
            note.Need<Button>().Clicked.Add(put);
            return note;
        }
        return Scene(part,
        [
            new Backdrop(Place.Shop),
            Friend("fox", -745),
            String(-330, 340),
            String(30, 400),
            Plank(-300, -150, 340, 34),
            Plank(740, -145, 300, 34),
            Friend("bear", 270, Pose.Wave, .8f, -330).Feels(Feeling.Happy),
            Plank(237, -240, 1440, 190),
            .. part.cardTransList,
            Money(1, -390, part.OnClickOneDollar), Money(5, -95, part.OnClickFiveDollar), Money(10, 200, part.OnClickTenDollar),
            Panel("counter", 495, -235, 280, 150, Color.White, Text("$", 90, -80, 0, 90, 140, Color.Green, weight: 800), sum, WrongSign(130)),
            RoundButton("clear", "refresh", 715, -235, 130, Color.Orange, part.OnClickClearDollar),
            RoundButton("pay", "check", 865, -235, 150, Color.Green, part.OnClickPayDollar),
        ]);
    }

    // With each word there is more to see at nightfall.
    public Node V7() => ReadTheCard(
    [
        (Taught("sky", "The sky is big and beautiful."), Pic("🌤️", 60, 10, 330).Floating()),
        (Taught("moon", "The moon comes out at night."), Pic("🌝", 800, 130, 250).Floating()),
        (Taught("plane", "The plane carries lots of people."), Near("plane", -290, 60, 460)),
        (Taught("buy", "Fox can buy toys here."), Pic("Fox buys toys", 560, -220, 400)),
        (Taught("rocket", "The rocket goes up and up!"), Upright(350, -30, 330)),
        (Taught("dollar", "One dollar is for Pip."), Friend("pip", -330, Pose.Hold, .62f, -370, "🪙")),
    ],
        Near("toy shelf", 800, -130, 400)).In(Mood.Evening);

    const string InsideOfTheRocket = "inside of the rocket";

    [ModuleInitializer]
    internal static void Paint()
    {
        // All but its round window.
        WholeStage.Paint(InsideOfTheRocket, canvas =>
        {
            using var wall = SKPath.ParseSvgPathData("M -1000 -580 H 1000 V 580 H -1000 Z M -600 -30 A 500 420 0 0 0 400 -30 A 500 420 0 0 0 -600 -30 Z");
            wall.FillType = SKPathFillType.EvenOdd;
            Clay.Fill(canvas, wall, "#F4F1FF", "#A79BD6");
            Drawn.Line(canvas, "M -600 -30 A 500 420 0 0 0 400 -30 A 500 420 0 0 0 -600 -30 Z", "#F2596B", 46);
        });
        Sprite.Paint("Fox buys toys", 512, () => Group("", 0, 0, 500, 500,
            Pic("🎈", -215, 95, 130),
            Pic("🪁", -130, 60, 130),
            Pic("🧸", -180, 10, 120),
            Pic(Doing("fox", Pose.Push, "🛒"), 0, 0, 500)));
    }
}
