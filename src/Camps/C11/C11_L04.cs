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
        new("cardboard", Cardboard),
        new("use again", UseAgain),
        new("mistake", Mistake),
        new("score", Score),
    ];

    public override Phrase[] Phrases => ["Which bin does it go in?", ("You should put it in the paper bin.", "🗑️"), "How many mistakes are there?"];

    public override Phrase[] Tale => ["After the party the garden is full of rubbish.", "Fox sorts it by colour, and Owl has to check every bin."];

    const string Rubbish = "rubbish", Sort = "Owl sorts", Cardboard = "flat-cardboard", UseAgain = "jam jar with flowers", Mistake = "fish among letters", Score = "test with ten ticks", WormApple = "apple with a worm";
    const string Blue = "blue bin", Green = "green bin", Brown = "brown bin", Yellow = "yellow bin", Red = "red bin";

    [ModuleInitializer]
    internal static void Paint()
    {
        // First one sees the hole, and then a tail looks out where the toes were.
        Sprite.Paint(Holed, 768, Knit);
        Sprite.Paint(Sock, 768, canvas =>
        {
            Knit(canvas);
            Drawn.Line(canvas, "M 176 612 Q 90 620 60 540 Q 36 470 90 440", "#F29BB5", 26);
        });
        Sprite.Paint(Moonlight, 256, canvas =>
        {
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [(Color)"#FFF3C0A0", (Color)"#FFE9A040", (Color)"#FFE9A000"], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(light);
        });

        Coats.Dye(Blue, "recycling-bin", new(.42f, .72f, 1.12f), 0);
        Coats.Dye(Green, "recycling-bin", new(.42f, .95f, .5f), 0);
        Coats.Dye(Brown, "recycling-bin", new(.78f, .54f, .36f), 0);
        Coats.Dye(Red, "recycling-bin", new(1.1f, .36f, .34f), 0);
        Coats.Dye(Yellow, "recycling-bin", new(1.12f, .9f, .3f), 0);
        Sprite.Paint(Sort, () =>
        [
            Friend("owl", 0, Pose.Shoulders, 1.1f, -190),
            Pic(Bottle, -190, 60, 150),
            Pic("✉️", 190, 60, 150),
            Pic(Green, -170, -170, 270),
            Pic(Blue, 170, -170, 270),
        ]);
        Sprite.Paint(UseAgain, () => [Pic("💐", 0, 130, 380), Pic("🫙", 0, -110, 380)]);
        Sprite.Paint(Mistake, () => [AsOne(Open("paper", 0, 440, In("✉️", -110, 50, 170), In("🐟", 10, 150, 340, 50), In("✉️", 120, 50, 170))).At(0, 120)]);
        Sprite.Paint(Score, () =>
        [
            Box(0, 0, 450, 590, 26, "#FFFFFF", "#E6EEF7"), Text("100", 150, 0, 195, 400, color: "#E8303A", weight: 800),
            .. InRows(10, 5, 82, 120, 0, -60).Select(at => Pic("✅", at.X, at.Y, 74)), Box(0, -215, 330, 18, 9, "#B9C6DA"),
        ]);
        Sprite.Paint(WormApple, () => [Pic("🪱", 130, 120, 300), Pic("🍎", -20, -40, 500)]);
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
        // Some threads are left of what was there.
        colour.Color = (Color)"#5A2A44";
        canvas.DrawOval(176, 612, 58, 50, colour);
        foreach (var thread in new[] { "M 130 580 q 30 10 26 34", "M 214 574 q -20 16 -10 36", "M 180 662 q 4 -24 -16 -30" }) Drawn.Line(canvas, thread, "#F28A9C", 7);
    }

    static Node Bin(Sprite colour, float x, float size = 420, Sprite? sign = null) => Group("bin",
        x, Ground + size * .46f, size, size,
        Pic(colour, 0, 0, size),
        sign is null ? null : Pic(sign, size * .02f, -size * .06f, size * .28f));

    const string Sock = "sock with a tail", Holed = "sock with a hole", Moonlight = "soft light of the moon";

    public Node V7()
    {
        (string Name, Sprite Picture, bool IsMistake)[] things =
        [
            ("newspaper", "📰", false),
            ("fish", "🐟", true),
            ("letter", "✉️", false),
            ("bottle", Bottle, true),
            ("cardboard", PictureOf("cardboard"), false),
            ("banana", "🍌", true),
            ("ticket", "🎫", false),
            ("shoe", "👟", true),
            ("book", "📖", false),
            ("can", "🥫", true),
        ];
        const string right = "Yes, that doesn't belong here.", wrong = "No, that's paper. It may stay.";
        const string question = "How many mistakes are there? And what's the score?";
        const string half = "Half are right, so the score is half of a hundred.";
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
            ScoreString = half,
            ScoreClip = Spoken(half),
        };
        Tell(part,
            ("fox proud", "I sorted it again, and this time without mistakes!"),
            ("owl", "Hm. This is the paper bin. How many mistakes can you find?"));
        var (mistakes, score) = (Number("mistakes", -250, part.onChangeMistakes), Number("score", 210, part.onChangeScore));
        var send = RoundButton("send", "check", 520, 0, 150, Color.Green).Calls(part.onSubmit);
        send.Add(WrongSign(130));
        part.m_SubmitBtn = Later(Group("answer", 440, 330, 1260, 170,
            Box(0, 0, 1260, 176, 60, "#FFF6DC", "#FFE7B4").Shaded(10),
            mistakes, score, send).Sized(.8f));
        const float size = 270;
        return On(Place.Classroom, Scene(part,
            [
                // They look into it from behind, and we from the front.
                Friend("fox", -480, Pose.Stand, .85f, 0).Floating().Feels(Feeling.Proud), Friend("owl", -190, Pose.Think, .8f, 0).Floating(),
                Oval(-640, -470, 210, 210, "#4A5062", "#2B3040"), Oval(640, -470, 210, 210, "#4A5062", "#2B3040"),
                Cut("M -940 0 L 940 0 L 880 640 Q 870 680 820 680 L -820 680 Q -870 680 -880 640 Z", 40, "#5AA7F2", "#2F74C4").At(0, 210),
                Box(0, -85, 1740, 540, 60, "#2A4F8A", "#4F86C8"),
                Box(0, 215, 1910, 60, 30, "#7CBCF7", "#4A92DE"),
                .. things.Zip(InRows(10, 5, 335, 258, 0, -85), (t, at) =>
                {
                    // What has gone isn't touched any more.
                    var lies = Group("lies", 0, 0, size, size - 20, new Shape { Color = Color.Clear }, Pic(t.Picture, 0, 0, size).Turned(at.X * at.Y % 23 - 11));
                    return Group(t.Name, at.X, at.Y, size, size - 20,
                        lies,
                        // Whatever doesn't belong there flies out.
                        Later("right", AsOne(new Instead { of = lies }, Pic(t.Picture, 0, 0, size - 30).Floating().Moves(-at.X * .3f, 900, 0, .9f).Turns(300, 0, .9f))),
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

    // Bear tries one bed after the other.
    public Node V8() => MissingWords.Ask(new NamedHere(), Place.LivingRoom,
        new("What lies under the sofa? Find the word [rubbish].", "rubbish", "recycle, score", "Whose rubbish is it? Good morning, Bear!", new(Place.LivingRoom, Mood.Evening) { Without = Furnishing.Sofa }, found =>
        [
            found ? Friend("bear", -60, Pose.Mouth, 1.15f, -190).Floating().Feels(Feeling.Shy) : Pic("💤", 260, 330, 200).Floating(),
            Pic("scenery/sofa", -60, -90, 1000), Pic("🥫", -380, -270, 200), Pic("banana-skin", -130, -300, 230), Pic("🥤", 140, -270, 220), found ? null : Friend("owl", -740, Pose.Knees, 1.2f),
        ]),
        new("An old bottle goes in, and a new jar comes out! Now find [recycle].", "recycle", "sort, mistake", "We can recycle glass again and again.", new(Place.Laboratory), found =>
        [
            Friend("panda", -620, found ? Pose.Clap : Pose.Hold, 1.25f, holds: found ? null : Bottle).Wears("builders-helmet", 0),
            found ? Pic("funny-machine", 30, -10, 800).Wobbles(4, .1f, .3f).Wobbles(4, .6f, .3f) : Pic("funny-machine", 30, -10, 800), found ? Pic("🫙", 420, 40, 230).Floating().Moves(420, -220, .2f, .5f) : null,
        ]),
        new("Red to red, blue to blue! Now find [sort].", "sort", "cardboard, rubbish", "Bear sorts his socks by smell.", new(Place.Bedroom, Mood.Evening), found =>
        [
            Friend("bear", -480, found ? Pose.Nose : Pose.Head, 1.3f).Feels(found ? Feeling.Sick : Feeling.Worried),
            .. new[] { "#4FA8F0", "#FFC93C", "#F2647A" }.Select((colour, i) => Pic(Dyed("🧦", colour), -110 + i * 240, -190 + i % 2 * 40, 330)), found ? Pic("💨", -40, 130, 260).Floating().Comes(.2f) : null,
        ]),
        new("A box of thick, brown paper! Now find [cardboard].", "cardboard", "use again, score", "No cat can walk past cardboard. And no bear!", new(Place.Room, Mood.Night), found =>
        [
            found ? Friend("bear", -130, Pose.Stand, 1.05f, -190).Floating().Feels(Feeling.Asleep) : Friend("bear", -640, Pose.Ask, 1.25f),
            found ? Friend("🐈", 200, Pose.Sit, .9f, -80).Floating() : Friend("🐈", 420, Pose.Sit, 1), Pic("open-box", 0, -150, 760),
        ]),
        new("It's raining, and Rabbit has only a bag! Find the words [use again].", "use again", "mistake, sort", "Use the bag again! It's a lovely hat.", new(Place.Street, Mood.Rain), found =>
        [
            Friend("rabbit", -420, found ? Pose.Dance : Pose.Hold, 1.25f, holds: found ? null : "🛍️", wears: found ? "🛍️" : null).Feels(found ? Feeling.Happy : Feeling.Sad),
            Friend("bear", 260, Pose.Shelter, 1.15f),
        ]),
        new("A fish in the paper bin! Now find [mistake].", "mistake", "rubbish, recycle", "Every mistake is somebody's breakfast.", new(Place.Kitchen), found =>
        [
            Friend("fox", -580, found ? Pose.Head : Pose.Stand, 1.25f).Feels(found ? Feeling.Surprised : Feeling.Proud),
            Open("paper", 100, 620, found ? [Friend("bear", 0, Pose.Eat, 1.1f, -210, "🐟").Floating()] : [In("✉️", -150, 80, 260), In("🐟", 10, 210, 420, 50), In("✉️", 160, 80, 260)]),
        ]),
        new("Ten right answers out of ten! And the last one: [score].", "score", "cardboard, sort", "A hundred! What a score! And what a soft test.", new(Place.Classroom, Mood.Evening), found =>
        [
            found ? Friend("bear", -320, Pose.SitOnTheGround, 1.6f).Feels(Feeling.Asleep) : Friend("bear", -480, Pose.Cheer, 1.3f),
            found ? Pic(Score, -320, -250, 480).Floating().Turned(-12) : Pic(Score, 160, -40, 640), found ? Pic("💤", 60, 260, 260).Floating() : null,
        ]));
}
