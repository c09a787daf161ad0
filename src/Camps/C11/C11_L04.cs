using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Fox sorts the rubbish by colour, and Panda doesn't fit into any bin.</summary>
public sealed partial class C11_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Which bin?", "♻️");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Playground,
        Place.Street,
        Place.Street,
        Place.LivingRoom,
        Place.Garden,
        Place.Classroom,
        Place.Library,
        Place.Station,
    ];

    public override string[] Hosts => ["owl", "mei", "mouse", "owl", "mum", "panda", "owl", "bear", "owl"];

    public override Word[] Words =>
    [
        new("rubbish", Rubbish),
        new("recycle", "♻️"),
        new("sort", Sort),
        new("cardboard", "open-box"),
        new("use again", UseAgain),
        new("mistake", Mistake),
        new("score", Score),
    ];

    public override Phrase[] Phrases => ["Which bin does it go in?", ("You should put it in the paper bin.", "🗑️"), "How many mistakes are there?"];

    public override Phrase[] Tale => ["After the party the garden is full of rubbish.", "Fox sorts it by colour, and Owl has to check every bin."];

    const string Rubbish = "rubbish", Sort = "Owl sorts", UseAgain = $"{Jar}/flowers", Mistake = "fish among letters", Score = "test with ten ticks";
    const string Holed = "sock with a hole", SeeThrough = "hole in a sock", Tail = "tail of a mouse";

    [ModuleInitializer]
    internal static void Paint()
    {
        const string hole = "M 96 618 Q 100 536 182 536 Q 268 540 266 622 Q 262 700 180 702 Q 98 698 96 618 Z";
        void Sock(SKCanvas canvas)
        {
            Drawn.Without(canvas, hole, () => Knit(canvas));
            foreach (var thread in new[] { "M 118 566 q 34 10 32 40", "M 236 560 q -26 16 -14 44", "M 186 706 q 4 -30 -18 -38", "M 262 640 q -34 -4 -40 14" }) Drawn.Line(canvas, thread, "#8FE0A0", 9);
        }
        Sprite.Paint(SeeThrough, 768, Sock);
        Sprite.Paint(Holed, 768, canvas =>
        {
            Drawn.Fill(canvas, hole, "#5A2A44", "#3B1A2E");
            Sock(canvas);
        });
        Sprite.Paint(Tail, 512, canvas => Drawn.Tube(canvas, "M 480 300 Q 330 440 210 330 Q 110 220 190 130 Q 250 80 290 140", "#F58FB0", 44));
        Sprite.Paint(Sort, () =>
        [
            Friend("owl", 0, Pose.Shoulders, 1.1f, -190),
            Pic(Bottle, -190, 60, 150),
            Pic("✉️", 190, 60, 150),
            Shut("glass", -170, 300).At(-170, -290),
            Shut("paper", 170, 300).At(170, -290),
        ]);
        Sprite.Paint(Mistake, () => [AsOne(Open("paper", 0, 440, In("✉️", -110, 50, 170), In("🐟", 0, 130, 330), In("✉️", 120, 50, 170))).At(0, 120)]);
        Sprite.Paint(Score, () =>
        [
            Box(0, 0, 450, 590, 26, "#FFFFFF", "#E6EEF7"), Text("100", 150, 0, 195, 400, color: "#E8303A", weight: 800),
            .. InRows(10, 5, 82, 120, 0, -60).Select(at => Pic("✅", at.X, at.Y, 74)), Box(0, -215, 330, 18, 9, "#B9C6DA"),
        ]);
    }

    static void Knit(SKCanvas canvas)
    {
        const string body = "M 300 210 H 690 V 500 Q 690 620 580 660 L 290 740 Q 110 770 64 660 Q 40 560 190 510 L 300 450 Z";
        Drawn.Fill(canvas, body, "#7FD98A", "#3FA95A");
        using var outline = SKPath.ParseSvgPathData(body);
        using var colour = new SKPaint { IsAntialias = true };
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        foreach (var y in new[] { 270, 370 })
        {
            colour.Color = (Color)"#FFD25EE0";
            canvas.DrawRect(280, y, 430, 50, colour);
        }
        colour.Color = (Color)"#F2647AD0";
        canvas.DrawCircle(80, 690, 190, colour);
        canvas.DrawCircle(700, 640, 120, colour);
        for (var y = 216; y < 770; y += 17) Drawn.Line(canvas, $"M 0 {y} {string.Concat(Enumerable.Range(0, 32).Select(i => $"q 12 10 24 0 "))}", "#1F5A3028", 4);
        canvas.Restore();
        Drawn.Fill(canvas, "M 290 110 Q 290 90 312 90 H 680 Q 702 90 702 110 V 210 Q 702 232 680 232 H 312 Q 290 232 290 210 Z", "#7AB4FF", "#3B72D6");
        for (var x = 318; x < 690; x += 26) Drawn.Line(canvas, $"M {x} 104 V 218", "#1F4FA850", 6);
    }

    public Node V7()
    {
        (string Name, Sprite Picture, bool IsMistake)[] things =
        [
            ("newspaper", "📰", false),
            ("fish", "🐟", true),
            ("letter", "✉️", false),
            ("bottle", Bottle, true),
            ("cardboard", PictureOf("cardboard"), false),
            ("banana", "banana-skin", true),
            ("paper bag", $"{Bag}/whole", false),
            ("shoe", "👟", true),
            ("comic", "comic", false),
            ("can", "🥫", true),
        ];
        const string right = "Yes, that doesn't belong here.", wrong = "No, that's paper. It may stay.";
        const string question = "How many mistakes are there? The tens make the score!";
        const string tens = "Ten, twenty, thirty … Go on!";
        const float size = 280, rim = 150;
        var part = new C11_L04_V7
        {
            answers = [.. things.Where(t => t.IsMistake).Select(t => t.Name)],
            right_count = 5,
            total_count = things.Length,
            RightString = right,
            RightClip = Spoken(right),
            WrongString = wrong,
            WrongClip = Spoken(wrong),
            QuestionString = question,
            QuestionClip = Spoken(question),
            ScoreString = tens,
            ScoreClip = Spoken(tens),
            // He is less proud with each of them.
            faces = [.. new[] { Feeling.Proud, Feeling.Surprised, Feeling.Worried, Feeling.Shy, Feeling.Sad, Feeling.Cries }.Select((feels, i) =>
            {
                var fox = Friend("fox", -520, Pose.Stand, 1.1f, -120).Floating().Feels(feels);
                return i == 0 ? fox : Later(fox);
            })],
        };
        Tell(part,
            ("fox proud", "I sorted it again, and this time without mistakes!"),
            ("owl", "Hm. This is the paper bin. How many mistakes can you find?"));
        var places = InRows(10, 5, 352, 270, 0, -150).ToArray();
        var (mistakes, score) = (Number("mistakes", -250, part.onChangeMistakes), Number("score", 210, part.onChangeScore));
        var send = RoundButton("send", "check", 520, 0, 150, Color.Green).Calls(part.onSubmit);
        send.Add(WrongSign(130));
        // Whatever is right is worth ten.
        part.m_SubmitBtn = Later(Group("answer", 0, 0, 0, 0,
        [
            Group("board", 440, 430, 1260, 170, Box(0, 0, 1260, 176, 60, "#FFF6DC", "#FFE7B4").Shaded(10), mistakes, score, send).Sized(.78f),
            .. things.Zip(places).Where(t => !t.First.IsMistake).Select((t, i) => Group("ten", t.Second.X + 80, t.Second.Y - 70, 0, 0, Oval(0, 0, 112, 112, "#3FB45A", "#2F9A4A"), Text("10", 66, 0, 0, 110, 80, Color.White, weight: 800)).Comes(i * .4f)),
        ]));
        Func<Node, Node>[] leaves =
        [
            fish => fish.Wobbles(24, .1f).Wobbles(24, .5f), bottle => bottle.Turns(360, 0, .7f), skin => skin.Turns(-360, 0, .7f), shoe => shoe.Wobbles(30, 0).Wobbles(30, .4f), can => can.Turns(-720, 0, .7f),
        ];
        var found = 0;
        return On(Place.Classroom, Scene(part,
            [
                .. part.faces, Friend("owl", -170, Pose.Think, 1.1f, -120).Floating(),
                Oval(-640, -470, 210, 210, "#4A5062", "#2B3040"), Oval(640, -470, 210, 210, "#4A5062", "#2B3040"),
                Cut("M -940 0 L 940 0 L 900 620 Q 890 660 840 660 L -840 660 Q -890 660 -900 620 Z", 40, "#5AA7F2", "#2F74C4").At(0, rim),
                Box(0, -160, 1810, 590, 60, "#FFF0D0", "#F6DDAE"),
                Box(0, rim, 1910, 54, 27, "#7CBCF7", "#4A92DE"),
                .. things.Zip(places, (t, at) =>
                {
                    // What has gone isn't touched any more.
                    var lies = Group("lies", 0, 0, size, size, new Shape { Color = Color.Clear }, Pic(t.Picture, 0, 0, size).Turned(at.X * at.Y % 23 - 11));
                    if (!t.IsMistake) return Group(t.Name, at.X, at.Y, size, size, lies, WrongSign(size)).Calls(part.btn_Click);
                    // Whatever doesn't belong there jumps out and waits on the rim.
                    var (x, y) = (70 + found * 188 - at.X, rim + 108 - at.Y);
                    return Group(t.Name, at.X, at.Y, size, size,
                        lies,
                        Later("right", AsOne(new Instead { of = lies }, leaves[found++](Pic(t.Picture, 0, 0, 190).Floating()).Moves(x, y, 0, .7f), Pic("❌", x + 60, y - 50, 90).Floating().Comes(.8f))),
                        WrongSign(size)).Calls(part.btn_Click);
                }),
                part.m_SubmitBtn,
            ]));

        static Node Number(string name, float x, Action<string> changed)
        {
            var field = new InputField { Hint = "…", FontSize = 84, Limit = 3 };
            field.Changed.Add(changed);
            return Group(name, x, 0, 420, 140,
                Text(name, 50, -100, 0, 240, 80, weight: 800),
                Group("line", 120, 0, 180, 130,
                    new Shape { Color = Color.White, Radius = 36, Border = 6, BorderColor = Color.Yellow },
                    new Node("word") { With = { field } }.Fill(16)));
        }
    }

    public Node V8()
    {
        static Node Sofa(params IEnumerable<IPiece?> under) => AsOne(
        [
            Box(-130, -235, 960, 290, 40, "#2E2238", "#4A3550"), .. under, Pic("scenery/sofa", -130, 150, 1250).Floating(),
            Box(-580, -260, 60, 260, 20, "#8A5A3C", "#6B4428"), Box(320, -260, 60, 260, 20, "#8A5A3C", "#6B4428"), Box(-130, -95, 1000, 120, 46, "#F4A084", "#DE7D60"),
        ]);
        static Node Socks(params (float X, float Y, float Turn, bool Red)[] all) => AsOne(all.Select(s => Pic(Dyed("🧦", s.Red ? "#E8303A" : "#3E8BEA"), s.X, s.Y, 280).Turned(s.Turn)));
        return MissingWords.Ask(new NamedHere(), Place.LivingRoom,
            new("What lies under the sofa? Find the word [rubbish].", "rubbish", "sort, score", "Whose rubbish is it? Good morning, Bear!", new(Place.LivingRoom, Mood.Evening) { Without = Furnishing.Sofa }, found => found
                ? [Sofa(In("🍕", -460, -280, 190)), Friend("bear", 60, Pose.Crawl, 1.5f, -400).Feels(Feeling.Shy), Pic("🥤", 470, -310, 210)]
                : [Sofa(In("🍕", -440, -270, 230, 12), In("banana-skin", -230, -290, 240), In("🥤", -10, -270, 230, -14), In(Core, 190, -280, 230, 20))]),
            new("An old bottle goes in, and a new jar comes out! Now find [recycle].", "recycle", "sort, mistake", "We can recycle glass again and again.", new(Place.Laboratory), found =>
            [
                Friend("panda", -660, found ? Pose.Cheer : Pose.Point, 1.2f).FacingRight().Wears("builders-helmet", 0),
                found ? null : In(Bottle, -30, 270, 300, 170), found ? Pic("funny-machine", -30, -95, 690).Wobbles(4, .1f, .3f).Wobbles(4, .9f, .3f) : Pic("funny-machine", -30, -95, 690),
                found ? AsOne(Pic($"{Jar}/empty", 0, 0, 330), Pic("✨", 170, 170, 160).Floating()).At(400, -250) : null,
            ]),
            new("Red to red, blue to blue! Now find [sort].", "sort", "cardboard, score", "Bear sorts his socks by smell.", new(Place.Bedroom, Mood.Evening), found => found
                ? [Friend("bear", -60, Pose.Nose, 1.15f).Feels(Feeling.Worried), Socks((-700, -230, 0, true), (-520, -250, 12, false), (-610, -120, -14, true)), Pic("🌸", -610, 90, 220).Floating(), Socks((500, -230, 0, false), (690, -250, 14, true), (600, -120, -10, false)),
                    Pic(Dyed("💨", "#8CCB5A"), 500, 90, 230).Floating(), Pic(Dyed("💨", "#8CCB5A"), 720, 70, 190).Floating()]
                : [Friend("bear", -640, Pose.Hold, 1.35f, holds: Dyed("🧦", "#E8303A")), Socks((-270, -230, 0, true), (-110, -250, 12, true), (-190, -90, -14, true), (210, -230, 0, false), (380, -250, 12, false), (290, -90, -14, false))]),
            new("A box of thick, brown paper! Now find [cardboard].", "cardboard", "mistake, score", "No cat can walk past cardboard. And no bear!", new(Place.Room, Mood.Night), found =>
            [
                found ? null : Friend("🐈", -640, Pose.Sit, 1.3f),
                found ? InTheBox(-60, -110, 920, Friend("bear", -180, Pose.Cheer, 1, -260).Floating(), Friend("🐈", 140, Pose.Stand, 1.1f, -130).Floating()) : Pic("open-box", 0, -130, 780),
            ]),
            new("The shopping is home. The bag gets a second job! Find the words [use again].", "use again", "mistake, score", "We use it again. Now it's a hat!", new(Place.Kitchen, Mood.Rain), found => found
                ? [Friend("rabbit", 420, Pose.Dance, 1.2f).Behind(Pic($"{Bag}/whole", 0, 0, 0), -.6f, 1.05f)]
                : [Friend("rabbit", -600, Pose.Think, 1.3f), TableEdge(-220), Pic($"{Bag}/whole", -60, -40, 560), Pic("🥕", -340, -210, 200), Pic("🍎", 270, -210, 180), Pic("🥛", 430, -190, 200)]),
            new("A fish in the paper bin! Now find [mistake].", "mistake", "cardboard, score", "Every mistake is somebody's breakfast.", new(Place.Street, Mood.Evening), found =>
            [
                Friend("fox", -640, found ? Pose.Head : Pose.Stand, 1.3f).Feels(found ? Feeling.Surprised : Feeling.Proud),
                Open("paper", 30, 620, found ? [Friend("🐈", 0, Pose.Hold, 1.2f, -90, "🐟").Floating()] : [In("✉️", -170, 60, 250), In("🐟", 0, 130, 400), In("✉️", 180, 60, 250)]),
            ]),
            new("Ten right answers out of ten! Now find [score].", "score", "cardboard, sort", "A hundred! What a score! And what a soft test.", new(Place.Classroom, Mood.Evening), found => found
                ? [Pic(Score, -390, -270, 520).Floating().Turned(78), Friend("bear", 20, Pose.Lie, 1.7f).Feels(Feeling.Asleep), Pic("💤", -340, 150, 260).Floating().Comes(.2f)]
                : [Friend("bear", -640, Pose.Cheer, 1.5f).Feels(Feeling.Proud), Pic(Score, 380, 170, 560).Floating()]));
    }
}
