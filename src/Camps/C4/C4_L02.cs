using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Everybody wears a number for the big race, but nobody can find number thirty.</summary>
public sealed class C4_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Numbers to fifty", "🔢");

    public override Place[] Places =>
    [
        Place.Park,
        Place.Playground,
        Place.Park,
        Place.Garden,
        Place.Paper,
        Place.Park,
        Place.Hills,
        Place.Meadow,
    ];

    public override string[] Hosts => ["owl", "mei", "rabbit", "rabbit", "pip", "owl", "bear", "mouse"];

    public override Word[] Words =>
    [
        new("twenty-one", Numbers.Picture(21), "Twenty-one. Two tens and one.", "Two tens and one. What number is it?"),
        new("thirty", Numbers.Picture(30), "Thirty. Three tens.", "Three tens. What number is it?"),
        new("forty", Numbers.Picture(40), "Forty. Four tens.", "Four tens. What number is it?"),
        new("fifty", Numbers.Picture(50), "Fifty. Five tens!", "Five tens. What number is it?"),
    ];

    public override Phrase[] Phrases => ["I am number thirty-five.", ("What number is it?", "❓")];

    public override Phrase[] Tale => ["Everybody wears a number for the big race.",  "Nobody can find number thirty, because Bear is sitting on it."];

    public Node V1() => Story(
        ([("owl", "Today is the big race! Everybody has a number."), ("fox", "I am number twenty-one!")],
            Page(Place.Park,
                Friend("owl", -700, Pose.Wave),
                Friend("fox", 0).Wearing(21).Does(Pose.Cheer, 3.4f),
                Friend("rabbit", 430).Wearing(35),
                Friend("mouse", 760, size: 1.2f).Wearing(40))),
        ([("rabbit", "I am number thirty-five."), ("mouse", "And I am number forty!")],
            Page(Place.Park,
                Friend("rabbit", -380, Pose.Wave, 1.2f).Wearing(35),
                Friend("mouse", 400, size: 1.5f).Wearing(40).Does(Pose.Jump, 2.5f))),
        ([("owl", "Wait! Where is number thirty?"), ("fox", "It isn't in the box. It isn't under the tree.")],
            Page(Place.Park,
                Friend("owl", -640, Pose.Think),
                Big("📦", -220, -210, 270).Turns(25, 3, .5f),
                Big("🌳", 640, -40, 620),
                Friend("fox", 40).Walks(380, 3.4f).Does(Pose.Kneel, 4.4f))),
        ([("mouse", "Bear! Can you stand up, please?"), ("bear", "Oh! I'm sitting on it!")],
            Page(Place.Park,
                Flat("leg", -40, -280, 40, 150, "#A9704A", 8),
                Flat("leg", 440, -280, 40, 150, "#A9704A", 8),
                Flat("bench", 200, -215, 640, 44, "#C98E5C", 20),
                Big("number 30", 350, -110, 170),
                Friend("bear", 200, Pose.Sit, y: -365).Moves(650, Ground, 3, .8f).Does(Pose.Cheer, 3.9f),
                Friend("mouse", -520, Pose.Point, 1.3f).Wearing(40))),
        ([("bear", "Now I am number thirty!"), ("owl", "Ready, steady, go!")],
            Page(Place.Hills,
                Friend("owl", 800, Pose.Shout, .8f),
                Runs("fox", -850, 21, .9f, 2.6f),
                Runs("mouse", -600, 40, 1.05f, 2.6f),
                Runs("rabbit", -360, 35, .9f, 2.6f),
                Friend("bear", -70).Wearing(30).Does(Pose.Cheer, .3f).Does(Pose.Run, 2.5f).Moves(2030, Ground, 2.5f, 2.9f))),
        ([("owl", "Number thirty is the winner!"), ("bear", "There is a cake at the end. I can run fast for a cake!")],
            Page(Place.Park,
                new Confetti(),
                Friend("owl", -760, Pose.Clap, .85f),
                Big("🏆", -420, 60, 300),
                Friend("bear", 0, Pose.Cheer, 1.2f).Wearing(30).Gets("🍰", 2.6f).Does(Pose.Eat, 2.7f),
                Friend("fox", 620, Pose.SitOnTheGround, .9f).Wearing(21).Feels(Feeling.Tired))));

    static Node Runs(string who, float x, int number, float size, float at) =>
        Friend(who, x, size: size).Wearing(number).Does(Pose.Run, at).Moves(x + 2100, Ground, at, 3.2f);

    // The numbers hop along, and the singers with them.
    public Node V2() => Song("mei", "gallop",
        ("Ten, twenty, thirty, run, run, run!", Counted([10, 20, 30], "mei", "fox", Pose.Run)),
        ("Forty and fifty, that is fun!", Counted([40, 50], "mei", "rabbit", Pose.Jump)),
        ("Fifty, forty, thirty, slow, slow, slow!", Counted([50, 40, 30], "snail", "mei", Pose.Crawl)),
        ("Twenty and ten, and off we go!", Counted([20, 10], "mei", "bear", Pose.Dance)),
        ("Ten, twenty, thirty, forty, fifty!", Counted([10, 20, 30, 40, 50], "mei", "fox", Pose.Cheer)));

    static Node Counted(int[] numbers, string left, string right, Pose pose) => Page(Place.Playground,
    [
        .. numbers.Zip(
            SideBySide(numbers.Length, 280),
            (n, x) => Figure(Numbers.Picture(n), x, 300, 240).Comes(.2f + .5f * Array.IndexOf(numbers, n))),
        Friend(left, numbers.Length > 3 ? -780 : -560, left == "snail" ? Pose.Stand : pose, .9f),
        Friend(right, numbers.Length > 3 ? 780 : 560, pose, .9f),
    ]);

    // So many carrots, in bunches of ten.
    public Node V3() => TellAndAsk(
    [
        new("21", "carrots/21", "Two tens and one little carrot: twenty-one!", "Twenty, and one more. What number is it?"),
        new("30", "carrots/30", "Three tens. Thirty carrots for thirty rabbits!", "Ten, twenty … What number comes next?"),
        new("40", "carrots/40", "Forty! They are as high as my ears.", "It's ten more than thirty."),
        new("50", "carrots/50", "Fifty carrots! Can you still see Mouse?", "Five friends show all their fingers!"),
    ], Telling.Photos);

    // They sound nearly alike.
    public Node V4() => StagedIn(Staging.Balloons, () => FindSeveral(new CardQuizPart(),
        [.. new[] { 13, 30, 14, 40, 15, 50 }.Select(n => ($"{n}", Numbers.Picture(n)))],
        ("I am number thirty. Thirty! Tap it!", "30"),
        ("I am thirteen! One ten and three.", "13"),
        ("Four tens! Where is forty?", "40"),
        ("I have fifteen carrots. Fifteen!", "15"),
        ("Now fifty! That's a lot of carrots!", "50"),
        ("And where is fourteen?", "14")))
        .Replies("Thirteen! One ten and three.", "Thirty! Three tens.", "Fourteen! One ten and four.",
            "Forty! Four tens.", "Fifteen! One ten and five.", "Fifty! Five tens.");

    public Node V5()
    {
        (int Number, string Thing, string Sentence)[] pages =
            [(20, "🥕", "Twenty carrots!"), (30, "🍎", "Thirty apples!"), (40, "⭐", "Forty stars!"), (50, "🎈", "Fifty balloons!")];
        var scene = Tracing([.. pages.Select(p => ($"{p.Number}",
            new Word(Numbers.Word(p.Number), $"rows/{p.Thing}/{p.Number / 10}/{p.Number / 10}", p.Sentence, "")))]);
        // There is room for fifty balloons.
        var reward = scene.Get<TracePart>()!.reward!;
        (reward.Position, reward.Size) = (new(652, 90), new(596, 790));
        reward.Add(new Shape { Radius = 44, Shadow = 12 });
        var picture = reward.Below<Picture>()!.Node;
        picture.Remove(picture.Get<Acts>()!);
        (picture.Position, picture.Size) = (default, new(580, 580));
        reward.Add(new RowByRow());
        return scene;
    }

    public Node V6()
    {
        (string Who, int Number, float Size, string Reply)[] runners =
        [
            ("fox", 21, .8f, "Yes! I am number twenty-one."),
            ("rabbit", 35, .85f, "That's me! I am thirty-five."),
            ("panda", 48, .78f, "Forty-eight! Hello!"),
            ("mouse", 40, 1.1f, "I am small, but I am number forty!"),
            ("bear", 30, .74f, "Thirty! And I can run fast."),
            ("pip", 50, .95f, "Fifty! I am the last one."),
        ];
        var part = new C4_L02_V6
        {
            cards = [.. runners.Select(r => new Card { _identifier = r.Who, _rightdescription = r.Reply, _rightaudio = Spoken(r.Reply, r.Who) })],
            cardTransList = [.. runners.Zip(SideBySide(runners.Length, 300), (r, x) => Group(r.Who, x, 0, 285, 540,
                new Shape { Color = Color.Clear },
                RightMark(285, 540),
                Group("runner", 0, -255, 0, 0, Friend(r.Who, 0, size: r.Size, y: 0).Wearing(r.Number)),
                WrongSign(150)))],
            problems =
            [
                Ask("Who is number forty?", "mouse"),
                Ask("Who is number twenty-one?", "fox"),
                Ask("Number fifty, where are you?", "pip"),
                Ask("Who is number thirty-five?", "rabbit"),
                Ask("Thirty! Who is it?", "bear"),
                Ask("And who is number forty-eight?", "panda"),
            ],
        };
        return On(Place.Park, Scene(part, [Flat("start line", 0, -336, 1840, 26, Color.White, 8), .. part.cardTransList]));
    }

    public Node V7() => NameThem(Words);

    // Above the numbers Bear runs to the cake.
    public Node V8()
    {
        const float track = 368, from = -520, step = 88;
        (int One, int Other, string Line)[] pairs =
        [
            (12, 30, "Tap two numbers! Twelve and thirty are ready."),
            (5, 50, "Five and fifty! One is small, and one is big."),
            (21, 40, "Twenty-one is talking to forty."),
            (13, 33, "Thirteen and thirty-three are running side by side."),
            (44, 14, "Forty-four is fast, and fourteen is faster!"),
            (27, 8, "Twenty-seven is waiting for eight."),
            (50, 15, "Fifty and fifteen are jumping over a box."),
            (39, 29, "Thirty-nine is giving twenty-nine some water."),
            (18, 41, "Eighteen and forty-one are singing."),
            (35, 46, "Thirty-five and forty-six are falling over!"),
        ];
        var part = new C4_L02_V8();
        var board = NumberBoards.Board(1, 50, 10, 1780, 650, -15);
        part.cardTransList = [.. board.Children];
        part.cards = [.. board.Children.Select(_ => new Card())];
        part.rightClip = "fx:right";
        part.problems = [.. pairs.Select(p => Ask(p.Line, $"{p.One:00},{p.Other:00}"))];
        static Node Bear(float x, Pose pose = Pose.Stand) => Friend("bear", x, pose, .26f, track).FacingRight();
        return On(Place.Meadow, WithCounter(Scene(part,
            board,
            Flat("track", -75, track, 1060, 30, "#E58B5A", 15),
            Flat("lane", -75, track, 1030, 5, Color.White, 2),
            Pic("🚩", from - 30, track + 50, 100),
            Friend("fox", -300, Pose.Clap, .2f, track + 12),
            Friend("owl", -40, Pose.Clap, .2f, track + 12),
            Friend("rabbit", 220, Pose.Clap, .2f, track + 12),
            Pic("🍰", from + 10 * step + 60, track + 46, 96),
            Group("runner", 0, 0, 0, 0,
            [
                Bear(from).With(0),
                .. Enumerable.Range(1, 10).Select(n => Bear(from + (n - 1) * step, Pose.Run).Moves(from + n * step, track, .1f, 1).Does(Pose.Stand, 1.1f).With(n)),
            ])), part,
            Page(Place.Meadow,
                new Confetti(),
                Friend("fox", -700, Pose.Clap, .9f).Wearing(21),
                Friend("rabbit", -380, Pose.Jump, .9f).Wearing(35),
                Friend("mouse", 760, Pose.Cheer, 1.2f).Wearing(40),
                Friend("bear", -30, Pose.Cheer, 1.15f).FacingRight().Wearing(30).Gets("🍰", 1.4f).Does(Pose.Eat, 1.5f),
                // It can't wait for him.
                Pic("🍰", 1100, -240, 230).Moves(130, -240, .1f, 1.3f).Turns(720, .1f, 1.3f).Leaves(1.4f))))
            .Ends("bear yummy", "One race, one cake! Who wants to run again?");
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("carrots", 512, (canvas, about) => Carrots(canvas, int.Parse(about[0], System.Globalization.CultureInfo.InvariantCulture)));
        // Ten on each shelf, like the fingers of two hands: "rows/🍎/5/3" are three of five shelves.
        Sprite.Paint("rows", 512, (canvas, about) =>
        {
            var (shelves, full) = (about[1][0] - '0', about[2][0] - '0');
            var high = Math.Min(200, 508f / shelves);
            var size = Math.Min(92, high * .56f);
            for (var i = 0; i < full; i++)
            {
                var top = 256 + (i - shelves / 2f) * high;
                Drawn.Fill(canvas, FormattableString.Invariant($"M 4 {top + 3} H 508 V {top + high - 3} H 4 Z"), "#FFF3D3", "#FFE6AE");
                for (var k = 0; k < 10; k++)
                    ((Sprite)about[0]).Paint(canvas, SKRect.Create(256 + (k % 5 - 2) * 98 - size / 2, top + high * (k < 5 ? .28f : .72f) - size / 2, size, size));
            }
        });
    }

    static void Carrots(SKCanvas canvas, int count)
    {
        const float size = 340, wide = 245, high = 138;
        if (count == 50)
        {
            // Mouse looks out behind the last ten.
            Doing("mouse", Pose.Cheer).Paint(canvas, SKRect.Create(100, 0, 312, 312));
            canvas.Scale(.78f, .78f, 256, 512);
        }
        // The lowest ones lie in front.
        for (var i = count / 10 - 1; i >= 0; i--)
        {
            var isAlone = i == count / 10 - 1 && i % 2 == 0;
            Bunch(canvas, 256 + (isAlone ? 0 : i % 2 - .5f) * wide, 420 - i / 2 * high, size);
        }
        if (count % 10 > 0) ((Sprite)"🥕").Paint(canvas, SKRect.Create(176, 190, 160, 160));
    }

    // Ten carrots in two rows, their leaves up, and a ribbon that says so.
    static void Bunch(SKCanvas canvas, float x, float y, float size)
    {
        for (var i = 0; i < 10; i++)
        {
            var (place, row) = (i % 5 - 2, i / 5);
            canvas.Save();
            canvas.Translate(x + place * size * .11f + (row - .5f) * size * .05f, y + (row - .5f) * size * .1f);
            canvas.RotateDegrees(-45 - place * 5);
            ((Sprite)"🥕").Paint(canvas, SKRect.Create(-size * .3f, -size * .3f, size * .6f, size * .6f));
            canvas.Restore();
        }
        Drawn.Line(canvas,
            FormattableString.Invariant($"M {x - size * .27f} {y} Q {x} {y + size * .06f} {x + size * .27f} {y}"),
            Color.Blue, size * .1f);
    }
}
