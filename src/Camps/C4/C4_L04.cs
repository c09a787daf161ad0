using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox is the postman, and the wind has his letters.</summary>
public sealed class C4_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Fox is the postman", "📮");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Hills,
        Place.Meadow,
        Place.Hills,
        Place.Garden,
        Place.Street,
        Place.Hills,
        Place.Meadow,
    ];

    public override string[] Hosts => ["fox", "fox", "pip", "fox", "snail", "fox", "fox", "fox"];

    public override Word[] Words =>
    [
        new("letter", "✉️", "This letter is for you.", "It's white, and you can read it. What is it?"),
        new("parcel", "📦", "What is in the parcel?", "It's a box, and it comes to your house. What is it?"),
        new("postbox", "📮", "I put my letter in the postbox.", "Where do you put a letter?"),
        new("street", "🏘️", "There are lots of houses in our street.", "Where are all the houses?"),
        new("postman", "fox postman", "Fox is the postman.", "Who brings the letters?"),
    ];

    public override Phrase[] Phrases => [("This is for number twenty-three.", "blackboard 23"), "How many letters are there?"];

    public override Phrase[] Tale => ["Fox is the postman today.", "The wind blows his letters down the street, and all the neighbours run after them."];

    static Node House(int number, float x, float y, float size, params IEnumerable<IPiece?> with) => Group($"{number}", x, y, size, size,
        [new Shape { Color = Color.Clear }, Pic(number % 2 == 0 ? "🏠" : "🏡", 0, 0, size), Plate(number, size), .. with]);

    static Node Plate(int number, float size) =>
        Flat("plate", 0,
            size * .47f, size * .42f, size * .3f, Color.White,
            size * .08f).With(Text($"{number}", size * .23f, 0, 0, size * .42f, size * .3f, Color.Blue, weight: 800));

    static Node Letters(int count, float from, float to, float at) => Group("letters", 0, 0, 0, 0, Enumerable.Range(0, count).Select(i =>
        Figure("✉️", from + i * 60, -120 + i % 3 * 110, 130).Comes(at + i * .15f).Moves(to + i * 130, 60 + i % 4 * 110, at + i * .15f, 2.2f).Turns(400, at, 3)));

    public Node V1() => Story(
        ([("fox", "Good morning! I'm the postman today."), ("fox", "I have letters and parcels for everybody!")],
            Page(Place.Street,
                Big("📮", -600, -170, 330),
                Big("📦", 330, -230, 230).Comes(3),
                Big("📦", 560, -250, 190).Comes(3.3f),
                Friend("fox", -900, holds: "✉️").Walks(-120).Does(Pose.Cheer, 3))),
        ([("fox scared", "Number twenty-three. This letter is for … Oh no! The wind!")],
            Page(Place.Street,
                House(23, 620, -60, 480),
                Friend("fox", -200, holds: "✉️").Does(Pose.Catch, 3),
                Letters(7, -250, 150, 3).Sounds("fx:whoosh", 3),
                Big("blowing-cloud", -720, 150, 330).Comes(2.6f))),
        ([("fox", "Stop! Come back, letters!"), ("rabbit", "Run! We can help you, Fox!")],
            Page(Place.Hills,
                Letters(6, -300, 700, 0),
                Friend("fox", -900, Pose.Run).Moves(330, Ground, 0, 3),
                Friend("rabbit", -1150, Pose.Run).Moves(-60, Ground, 2, 2.4f),
                Friend("bear", -1500, Pose.Run).Moves(-460, Ground, 2.4f, 2.6f))),
        ([("bear", "I have one! It's on my nose."), ("mouse effort", "I have two! They are so big!")],
            Page(Place.Park,
                Friend("bear", -540, Pose.Cheer),
                Big("✉️", -540, 20, 130).Comes(.6f),
                Friend("rabbit", -160, holds: "✉️"),
                // They are larger than she is.
                Pic("✉️", 150, -130, 400).Moves(370, -130, .4f, 5),
                Pic("✉️", 190, -60, 400).Turned(-12).Moves(410, -60, .4f, 5),
                Friend("mouse", 520, Pose.Pull, 1.1f).AtIt().Moves(740, Ground, .4f, 5))),
        ([("fox", "Thank you! Now I have all the letters. One, two, three … ten!"), ("snail", "Is there a letter for me?")],
            Page(Place.Street,
                Friend("fox", -350, holds: "✉️"),
                Group("ten letters", 200, 200, 900, 200,
                    Enumerable.Range(0, 10).Select(i => Big("✉️", -400 + i % 5 * 170, 80 - i / 5 * 140, 130).Comes(1 + i * .25f))),
                Friend("snail", 1100, size: 1.5f).Moves(560, Ground - 20, 2, 3))),
        ([("fox", "Yes, Snail! And it's the biggest one."), ("snail", "It says: happy birthday! And it's a nice roof, too.")],
            Page(Place.Garden,
                Friend("fox", -520, Pose.Clap),
                Friend("snail", 260, size: 1.9f),
                Big("✉️", 400, 210, 330).Moves(400, 170, 3, 1),
                Big("💛", 640, 250, 150).Comes(4))));

    public Node V2()
    {
        (int Number, string Name, Sprite Post)[] houses =
        [
            (23, "letter", "✉️"),
            (32, "parcel", "📦"),
            (13, "card", "💌"),
            (30, "newspaper", "📰"),
            (50, "present", "🎁"),
        ];
        float[] xs = [.. SideBySide(5, 320).Select(x => 160 + x)];
        var fox = Friend("fox", -800, size: .62f, y: -225, holds: "✉️");
        var part = new C4_L04_V2
        {
            isTutorial = true,
            introEndNum = 2,
            henry = fox,
            initPos = Group("home", -800, -225, 0, 0),
            t_targets = [.. xs.Take(3).Select(x => Group("stop", x + 20, -225, 0, 0))],
            problems =
            [
                Ask("This is number twenty-three."), Ask("And this is number thirty-two."), Ask("Who lives at number thirteen? Nobody is at home."),
                Ask("The parcel is for number thirty-two.", "parcel,32"),
                Ask("The letter is for number twenty-three.", "letter,23"),
                Ask("The newspaper is for number thirty. Three, zero!", "newspaper,30"),
                Ask("The card is for number thirteen. One, three!", "card,13"), Ask("And the present is for number fifty!", "present,50"),
            ],
        };
        part.dragItems = [.. houses.Select(h => new Card { _identifier = h.Name })];
        part.dragItemList = [.. houses.Select(h => Taker(h.Name, h.Post, 170, WrongSign(110)))];
        PlacesFor(part, [.. houses.Zip(xs, (h, x) => Gap($"{h.Number}", 150, 150).At(x, -75))]);
        // Like a doorstep.
        foreach (var place in part.slotItemList) place.Get<Shape>()!.Color = "#FFE9C480";
        // Post in another order than the houses.
        int[] order = [1, 4, 0, 3, 2];
        return On(Place.Hills, Scene(part, [.. houses.Zip(xs, (h, x) => Named("house", House(h.Number, x, 150, 300))), Group("places", 0, 0, 0, 0, part.slotItemList), part.initPos, .. part.t_targets, fox,
            Group("post", 0, 0, 0, 0, order.Zip(xs, (i, x) => Home(part.dragItemList[i], x, -280)))]));
    }

    // Whoever gets the letter opens the door.
    public Node V3()
    {
        (int Number, string Who, string Line)[] post =
        [
            (20, "panda", "This letter is for number twenty."),
            (12, "zarir", "Number twelve has a letter from the sea."),
            (32, "rabbit", "A very long letter for thirty-two!"),
            (13, "mouse", "This one smells of cheese. It's for thirteen!"),
            (23, "bear", "Wake up, number twenty-three!"),
            (14, "mei", "We are in the next street. Hello, fourteen!"),
            (50, "grandma", "Five, zero! Here you are, number fifty."),
            (44, "jun", "Two fours! This is for number forty-four."),
            (15, "owl", "It's for fifteen, not for fifty!"),
            (41, "pip", "And the last one is for forty-one."),
        ];
        int[][] streets = [[12, 20, 23, 32, 13], [41, 14, 44, 50, 15]];
        var part = new C4_L04_V3 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        part.dragItems = [new Card { _identifier = "letter" }];
        part.dragItemList = [Taker("letter", PictureOf("letter"), 190, WrongSign(120))];
        part.problems = [.. post.Select(p => Ask(p.Line, $"letter,{p.Number}"))];
        Node[] houses = [.. streets.SelectMany(street => street.Zip(
            SideBySide(5, 350),
            (n, x) => House(n, x, 62, 325, AtHome(n, post.First(p => p.Number == n).Who))))];
        PlacesFor(part, houses);
        part.sc_1 = Page(Place.Meadow, houses[..5]);
        part.sc_2 = Later(Page(new Backdrop(Place.Meadow, Mood.Evening), houses[5..]));
        return Scene(part, part.sc_1, part.sc_2, Friend("fox", -585, Pose.Point, .55f), Home(part.dragItemList[0], -300, -230));
    }

    static Node AtHome(int number, string who) => Later("right", Group("", 0, 0, 325, 325,
        new PopUp(),
        new Sparkling(),
        Lit(number, 325),
        Friend(who, DoorOf(number) * 325, Pose.Cheer, .36f / Role.Of(who).Size, -158),
        Pic("✉️", 96, -100, 90)));

    static float DoorOf(int number) => number % 2 == 0 ? -.128f : -.04f;

    // Warm light in its window and its door.
    static Node Lit(int number, float size)
    {
        var (x, y, side) = number % 2 == 0 ? (.153f, -.093f, .19f) : (.203f, -.143f, .15f);
        return Group("light", 0, 0, size, size,
            Scenic.Oval(size * x, size * y, size * side * 2.1f, size * side * 2.1f, "#FFE27A66"),
            Flat("window", size * x, size * y, size * side, size * side, "#FFE45C", size * .02f),
            Flat("door", size * DoorOf(number), size * (y - .075f), size * side * 1.25f, size * side * 1.8f, "#FFD04A", size * .03f));
    }

    // Thirty letters lie in heaps of five.
    public Node V4()
    {
        (string Who, string Line, string Answer)[] lines =
        [
            ("fox", "Five, ten, fifteen, twenty, twenty-five, thirty letters!", "5,10,15,20,25,30"),
            ("rabbit", "I can count in tens: ten, twenty, thirty!", "10,20,30"),
            ("fox", "How many letters are there? Count in fives!", "5,10,15,20,25,30"),
            ("rabbit", "And now count in tens!", "10,20,30"),
        ];
        var board = NumberBoards.Board(1, 30, 10, 1440, 390, -125);
        board.Position += new Vector2(170, 0);
        var part = new C4_L04_V4 { introNum = 2, numTrans = [.. board.Children], problems = [.. lines.Select(l => l.Who.Asks(l.Line, l.Answer))] };
        Tell(part, [.. lines.Select(l => (l.Who, l.Line))]);
        return On(Place.Hills, Scene(part,
        [
            .. lines.Select((l, i) => Group("page", 0, 0,
                World.Width, World.Height,
                Friend(l.Who, -770, Pose.Point, .9f))).Select((page, i) => i > 0 ? Later(page) : page),
            Flat("post", -480, -90, 34, 500, "#A9704A", 12),
            Flat("post", 820, -90, 34, 500, "#A9704A", 12),
            Group("heaps", 170, 250, 1440, 260,
                Enumerable.Range(0, 30).Select(i => Figure("✉️", (i / 5 - 2.5f) * 228 + i % 5 * 16 - 32, 60 - i % 5 * 34, 150))),
            Flat("shelf", 170, 116, 1440, 30, "#C98E5C", 12),
            board,
        ]));
    }

    public Node V5() => Dialogue(
        ("snail shouts size 1.5", "Hello, Fox! Is there a letter for me?", "📦 at 1400 -25 size 1.8 goes, fox at 720"),
        ("fox effort pulls at 📦 at 150", "No, but there is a parcel!", "📦 comes at 640 -25"),
        ("snail surprised", "It's as big as my house! Who is it from?", "fox stands at 150"),
        ("fox kneels", "From your grandma. She lives in the next street."),
        ("snail happy", "Please open it! What's inside?", "fox claps"),
        ("fox surprised cheers at 250", "A hat! But it's too big for your head.", "📦 goes, red hat at 680 -80 size 1.6"),
        ("snail proud at 90", "It's for my house! Now I'm writing a thank-you letter.",
            "red hat at 50 105 size .75, thank-you letter at -398 -165 size 1.6, fox kneels at 620"),
        ("fox tired sitontheground", "Put it in the postbox. … Snail?",
            "📮 at -760 -200 size .8, thank-you letter goes, 🌙 at -330 360 size .4, snail content at -160, red hat at -200 105"))
        .From(8, new(Place.Garden, Mood.Night));

    // The words fall into the postbox.
    public Node V6()
    {
        var scene = TapAndSee(Words, Then.FallsIn);
        scene["box"]["📦"].Get<Picture>()!.Sprite = "📮";
        return scene;
    }

    public Node V7() => BalloonGame.Play<C4_L04_V7_enemy, C4_L04_V7_bullet>(new C4_L04_V7(), Place.Hills, "fox", "✉️", "⚽");

    // Windows light up where a letter has come.
    public Node V8()
    {
        int[][] streets = [[12, 20, 13, 30, 21, 31, 45, 50], [14, 40, 15, 41, 22, 24, 42, 33]];
        (int One, int Other, string Line)[] post =
        [
            (12, 30, "I have letters for numbers twelve and thirty."),
            (21, 50, "Twenty-one and fifty are at the window."),
            (13, 31, "Thirteen and thirty-one! Look twice."),
            (20, 45, "Twenty and forty-five are waiting at the door."),
            (30, 13, "More letters for numbers thirty and thirteen!"),
            (14, 41, "A new street! Good evening, fourteen and forty-one!"),
            (40, 15, "Forty and fifteen have letters from Grandma."),
            (22, 33, "Twenty-two and thirty-three look like twins."),
            (24, 42, "Twenty-four and forty-two! I'm getting tired."),
            (14, 40, "The last two letters are for fourteen and forty."),
        ];
        var part = new C4_L04_V8 { rightClip = "fx:right", postman = Friend("fox", -790, Pose.Point, .9f, holds: "✉️") };
        static Node Street(int[] numbers) => Group("street", 0, 0, 0, 0, numbers.Select((n, i) =>
            House(n, -420 + i % 4 * 370, i < 4 ? 205 : -145, 270, RightMark(285, 345).At(0, 30), Later(Lit(n, 270)), WrongSign(170))));
        (part.obj_1, part.obj_2) = (Street(streets[0]), Later(Street(streets[1])));
        part.cardTransList = [.. part.obj_1.Children, .. part.obj_2.Children];
        part.cards = [.. streets.SelectMany(s => s).Select(n => new Card { _identifier = $"{n}" })];
        part.problems = [.. post.Select(p => Ask(p.Line, $"{p.One},{p.Other}"))];
        return On(Place.Meadow, WithCounter(Scene(part,
            Scenic.Oval(140, -130, 2000, 430, "#A3AE58", "#7D9A46"),
            part.postman, part.obj_1, part.obj_2), part,
            Page(new Backdrop(Place.Meadow, Mood.Night),
            [
                .. new[] { 14, 41, 22, 33, 50 }.Zip(SideBySide(5, 360), (n, x) => House(n, x, 60, 330, Lit(n, 330))),
                Pic("🌙", 700, 420, 130),
                Friend("fox", 0, Pose.Lie, 1.1f),
                Pic("✉️", 330, -300, 120).Comes(1.2f),
            ])))
            .Ends("fox tired", "Everybody has a letter. Good night, street!")
            .In(Mood.Evening);
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Coats.Dye("red hat", "🎩", new(1.9f, .34f, .36f), .22f);
        // Snail wrote it with his trail, and it leads to him.
        Sprite.Paint("thank-you letter", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 6 130 Q 6 112 24 112 H 440 Q 458 112 458 130 V 404 Q 458 422 440 422 H 24 Q 6 422 6 404 Z", "#FFFFFF", "#EDF2FA");
            string[] trail =
            [
                .. Written("Thank", 232, 236, .88f),
                .. Written("you", 192, 346, .88f),
                "M 352 272 V 322 M 352 346 V 350 Q 356 404 430 400 T 512 404",
            ];
            foreach (var (color, thick) in new (Color, float)[] { ("#6C88B0", 23), ("#A9C0DC", 15), ("#FFFFFF", 4) })
                foreach (var stroke in trail) Drawn.Line(canvas, stroke, color, thick);
            ((Sprite)"✨").Paint(canvas, new(372, 120, 446, 194));
        });
    }

    static IEnumerable<string> Written(string text, float x, float y, float size) => Lessons.Letters.Strokes(text)
        .Select(stroke => $"M {string.Join(" L ", stroke.Select(p => FormattableString.Invariant($"{x + p.X * size} {y - p.Y * size}")))}");
}
