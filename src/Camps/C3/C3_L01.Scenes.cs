/*
 * Sets the lesson's cover, places and hosts, and builds three of its parts. V2 tells about five
 * flying things and then asks for them, V6 is a shop where the toys are paid for with notes, and
 * V7 is a set of cards to read. V2 and V6 fill a script part with data from a small table and wire
 * its buttons to the part's methods, so the order of the rows and of the index lists holds it all
 * together. Paint draws two pictures under names, one of which V7 asks for.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Fox wants to fly. What is in the sky, and what does it cost?</summary>
public sealed partial class C3_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Up in the sky!", "🚀");

    /// <summary>
    /// Runs in step with Hosts, eight entries in both: index 5 is the shop with the fox, which is
    /// the scene V6 builds. Add or move an entry in both lists.
    /// </summary>
    public override Place[] Places => [Place.Hills, Place.Hills, Place.Beach, Place.Mountains, Place.Park, Place.Shop, Place.Hills, Place.Space];

    public override string[] Hosts => ["fox", "pip", "mei", "owl", "mouse", "fox", "panda", "fox"];

    /// <summary>
    /// The row order is the order of telling. V2 also uses it as an index, for the places on the
    /// stage and for the questions, so a row put in the middle shifts both.
    /// </summary>
    static readonly (string Name, Sprite Picture, string Line, string Question)[] flying =
    [
        ("moon", "🌕", "Look up! This is the moon.", "Where is the moon?"),
        ("plane", "✈️", "I can see a plane.", "Where is the plane?"),
        ("helicopter", "🚁", "I can see a helicopter.", "Where is the helicopter?"),
        ("rocket", "🚀", "I can see a rocket. It flies to the moon!", "Where is the rocket?"),
        ("bird", "🐦", "And a little bird in the big sky.", "Where is the bird?"),
    ];

    public Node V2()
    {
        // Indices into flying: plane, rocket, moon, bird, helicopter. The answers and the spoken
        // questions are both made from this list, which keeps them in step.
        int[] asked = [1, 3, 0, 4, 2];
        var part = new C3_L01_V2
        {
            introSectionCount = flying.Length - 1,
            answerList = [.. asked.Select(i => flying[i].Name)],
            rightAudio = "fx:right",
        };
        // Five telling lines come first, in row order, then the five questions in asked order, so
        // the sixth line is "Where is the plane?" and the first answer is "plane".
        Tell(part, [.. flying.Select(f => f.Line), .. asked.Select(i => flying[i].Question)]);
        (float X, float Y)[] places = [(650, 290), (-620, 250), (40, 40), (-130, 330), (460, -90)];
        // The group's name is the word that stands in answerList. There must be a place for each
        // row, or the index runs past the end.
        var things = flying.Select((f, i) => Group(f.Name,
            places[i].X,
            places[i].Y,
            270, 270, new Shape { Color = Color.Clear },
            RightMark(270, 270),
            Figure(f.Picture, 0, 0, 260),
            WrongSign(170)).Calls(part.buttonCallBack));
        // Each comes out of the clouds.
        var sections = flying.Select((f, i) => Group("section", 0, 0, 0, 0, Later("right", Group("", 0, 0, World.Width, World.Height,
            Big(f.Picture, i % 2 == 0 ? -1250 : 1250, 190, 520).Moves(0, 130, .1f, 1.3f),
            Text(f.Name, 130, 0, -225, 900, 170, Color.White, weight: 800).Comes(1.2f))))).ToArray();
        // The sections were made into an array for this: the node shown here has to be the very
        // one handed to the scene, and an unfinished Select would build new ones when read again.
        sections[0]["right"].Show();
        // Later children lie over earlier ones. The sky starts above the things and hides them,
        // until the part's Next finds it by the name "Sky" and gives it index 0, behind them.
        return Scene(part,
            Group("things", 0, 0, World.Width, World.Height, things),
            new Node("Sky") { With =
            {
                new Shape { Color = "#3F9BE8", Bottom = "#BFE6FF" },
                Drift(-650, 330, 330),
                Drift(560, 380, 260),
                Drift(720, -120, 380),
                Drift(-760, -190, 420),
            } }.Fill(),
            Group("sections", 0, 0, World.Width, World.Height, sections),
            Friend("pip", -690, Pose.Point, .9f));

        static Node Drift(float x, float y, float size) => Figure("☁️", x, y, size);
    }

    public Node V6()
    {
        (string Name, Sprite Picture, int Price, string Says)[] toys =
        [
            ("plane", "✈️", 5, "five dollars"),
            ("balloon", "🎈", 1, "one dollar"),
            ("helicopter", "🚁", 11, "eleven dollars"),
            ("kite", "🪁", 1, "one dollar"),
            ("rocket", "🚀", 6, "six dollars"),
        ];
        // Balloon, kite, plane, rocket, helicopter, so the prices climb: 1, 1, 5, 6, 11. The last
        // two need two notes, 5 + 1 and 10 + 1.
        int[] wishes = [1, 3, 0, 4, 2];
        // The part reads price_val by question number, so problems and price_val must both follow
        // wishes, while the cards follow toys. The cards stand 275 apart, from x -350 to 750.
        var part = new C2_L11_V7
        {
            cards = [.. toys.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. toys.Select((t, i) => CardNode(t.Name, 250, 255, -350 + i * 275, 262))],
            problems = [.. wishes.Select(i => Ask($"I want to buy the {toys[i].Name}, please.", toys[i].Name))],
            price_val = [.. wishes.Select(i => new PriceVal
            {
                price = toys[i].Price,
                priceDesc = $"It's {toys[i].Says}.",
                priceAudio = Spoken($"It's {toys[i].Says}.", "bear"),
            })],
            thankyou = Spoken("Thank you!", "bear"),
        };
        // The part writes the sum through this label and looks for the wrong sign beside it, in
        // the label's parent. Both must therefore stay children of the same panel.
        var sum = Text("0", 110, 45, 0, 170, 140, weight: 800);
        part.showPrice = sum.Get<Label>();
        Node Money(int dollars, float x, Action put)
        {
            var note = Note(dollars, x, -235, 270);
            note.Need<Button>().Clicked.Add(put);
            return note;
        }
        // The part's IsRight knows "pay" and "clear" by name. With ten dollars down for the
        // six-dollar rocket, Missing is -4 and "clear" is right; at 0 it is "pay".
        return Scene(part,
        [
            new Backdrop(Place.Shop),
            Friend("fox", -745),
            Friend("bear", 200, Pose.Wave, .62f, -315),
            Scenic.Box(237, -240, 1440, 190, 26, "#D9A06B", "#B97C48"),
            Pill("shelf", 200, 112, 1430, 40, "#C98E5C"),
            .. part.cardTransList,
            Money(1, -390, part.OnClickOneDollar), Money(5, -95, part.OnClickFiveDollar), Money(10, 200, part.OnClickTenDollar),
            Panel("counter", 495, -235, 280, 150, Color.White, Text("$", 90, -80, 0, 90, 140, Color.Green, weight: 800), sum, WrongSign(130)),
            RoundButton("clear", "refresh", 715, -235, 130, Color.Orange, part.OnClickClearDollar),
            RoundButton("pay", "check", 865, -235, 150, Color.Green, part.OnClickPayDollar),
        ]);
    }

    /// <summary>
    /// "Fox buys toys" is no emoji but the name under which Paint draws a picture, so the two
    /// spellings must agree.
    /// </summary>
    public Node V7() => ReadTheCard(
    [
        new("sky", "🌤️", "The sky is big and beautiful.", ""),
        new("moon", "🌕", "The moon comes out at night.", ""),
        new("plane", "✈️", "The plane carries many people.", ""),
        new("buy", "Fox buys toys", "Fox can buy toys here.", ""),
        new("rocket", "🚀", "The rocket goes up and up!", ""),
        new("dollar", "💵", "One dollar is for Pip.", ""),
    ]).In(Mood.Evening);

    const string InsideOfTheRocket = "inside of the rocket";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so the pictures
    /// are there when a scene names them. For that it must stay static, without parameters or
    /// result.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // All but its round window.
        WholeStage.Paint(InsideOfTheRocket, canvas =>
        {
            // A point in the window lies inside both outlines, and even-odd filling leaves it open
            // whichever way they are drawn. The ellipse spans x -600 to 400, and is written again
            // below for the red rim; change both.
            using var wall = SKPath.ParseSvgPathData("M -1000 -580 H 1000 V 580 H -1000 Z M -600 -30 A 500 420 0 0 0 400 -30 A 500 420 0 0 0 -600 -30 Z");
            wall.FillType = SKPathFillType.EvenOdd;
            Clay.Fill(canvas, wall, "#F4F1FF", "#A79BD6");
            Drawn.Line(canvas, "M -600 -30 A 500 420 0 0 0 400 -30 A 500 420 0 0 0 -600 -30 Z", "#F2596B", 46);
        });
        // The toys are drawn before the fox and his cart, so they seem to lie in it.
        Sprite.Paint("Fox buys toys", 512, () => Group("", 0, 0, 500, 500,
            Pic("🎈", -215, 95, 130),
            Pic("🪁", -130, 60, 130),
            Pic("🧸", -180, 10, 120),
            Pic(Doing("fox", Pose.Push, "🛒"), 0, 0, 500)));
    }
}
