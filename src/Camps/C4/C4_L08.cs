using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>Great-grandma is ninety-four today, and her cake is full of candles.</summary>
public sealed class C4_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How old is Grandma?", "👵");

    public override Place[] Places =>
    [
        Place.Party,
        Place.LivingRoom,
        Place.Garden,
        Place.LivingRoom,
        Place.Garden,
        Place.Party,
        Place.Garden,
        Place.Room,
    ];

    public override string[] Hosts => ["mei", "jun", "grandpa", "mei", "jun", "mei", "jun", "mei"];

    public override Word[] Words =>
    [
        new("young", "the young one", "I am young. I am only seven.", "She is only seven! Is she young or old?"),
        new("old", "the old one", "Grandpa is old. He is seventy-one.", "He has white hair. Is he young or old?"),
        new("year", "📅", "A year has twelve months.", "It has twelve months. What is it?"),
        new("great-grandma", "whole great-grandma", "Great-grandma is Grandma's mum.", "She is Grandma's mum. Who is she?"),
        new("great-grandpa", "whole great-grandpa", "Great-grandpa is Grandma's dad.", "He is Grandma's dad. Who is he?"),
    ];

    public override Phrase[] Phrases => ["How old is Grandpa?", ("He is seventy-one.", "👴🏻")];

    public override Phrase[] Tale => ["Great-grandma is ninety-four today.", "The whole family helps with the candles, but she blows them all out alone."];

    const string granny = "👵🏻";

    static Node Granny(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Friend(granny, x, pose, size, y, holds, "👒");

    static Node Grandfather(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground) => Friend("👴🏻", x, pose, size, y, wears: "🎩");

    /// <param name="at">The candles come then, one after the other.</param>
    /// <param name="blown">And then they go out.</param>
    static Node Cake(float x, int candles, float at = 0, float blown = -1) => Group("cake", x, 0, 0, 0,
    [
        Table(0, Ground, 760, 200, "#FF9CC0"),
        .. Enumerable.Range(0, candles).SelectMany(i =>
        {
            var (left, up, out_) = (-161 + i % 8 * 46, 190 - i / 8 * 22, blown + i % 8 * .08f);
            return blown < 0 ? new[] { Big("🕯️", left, up, 100).Comes(at + i * .12f) } :
            [
                Pic("🕯️", left, up, 100).Leaves(out_),
                Pic("candle out", left, up, 100).Appears(out_),
            ];
        }),
        Pic("cake", 0, 30, 440),
    ]);

    public Node V1() => Story(
        ([("mei", "Today is Great-grandma's birthday!"), ("jun", "How old is she?")],
            Page(Place.Party,
                Friend("mei", -480, Pose.Cheer),
                Friend("jun", 0).Does(Pose.Think, 2),
                Granny(1200).Walks(560, 1.6f).Does(Pose.Wave, 3.6f))),
        ([(granny, "I am ninety-four years old."), ("jun", "Ninety-four! I'm only eight.")],
            Page(Place.Party, Granny(-420, Pose.Wave, 1.1f).Wearing(94), Friend("jun", 420, Pose.Cheer).Wearing(8))),
        ([("dad", "That's a lot of candles! We must all help."), ("mum", "Ninety-two, ninety-three, ninety-four!")],
            Page(Place.Kitchen, Cake(0, 16, .6f), Friend("dad", -700, holds: "🕯️"), Friend("mum", 700, holds: "🕯️"))),
        ([("mei", "Can you blow them all out, Great-grandma?"), ("grandpa", "We can help you. One, two, three …")],
            Page(Place.Party,
                Cake(100, 16),
                Granny(-620, Pose.Think),
                Friend("mei", 550, Pose.Point, .85f),
                Friend("grandpa", 1250, size: .9f).Walks(800, 2))),
        ([(granny, "Wait, wait! Pffffff!"), ("jun", "Wow! All of them!")],
            Page(Place.Party,
                Cake(100, 16, blown: 1),
                Granny(-620, Pose.Shout),
                Big("💨", -330, 180, 260).Moves(250, 260, .6f, 1.2f).Sounds("fx:whoosh", .6f).Leaves(2),
                Friend("jun", 700, Pose.Cheer))),
        ([("mei", "Great-grandma, how do you do that?"), (granny, "I play the trumpet. Every day!")],
            Page(Place.Party,
                new Confetti(),
                Granny(0, size: 1.1f).Gets("🎺", 2.4f),
                Friend("mei", -560, Pose.Think).Does(Pose.Cheer, 3.4f),
                Friend("jun", 560, Pose.Cheer),
                Big("🎶", 280, 300, 190).Comes(3))));

    // The family album.
    public Node V2() => TellAndAsk(
    [
        new("Mum", "mum on the bed", "Mum is forty-three, and she jumps on the bed.", "Who is forty-three and flies up from the bed?"),
        new("Dad", "dad and his hair", "Dad is forty-five. He has one grey hair!", "Forty-five, and one hair is grey! Who is it?"),
        new("Grandma", Doing("grandma", Pose.Dance), "Grandma is sixty-nine, and she dances every day.", "Sixty-nine! And her feet never stop."),
        new("Grandpa", Doing("grandpa", Pose.Run), "Grandpa is seventy-one. He is very fast.", "He is seventy-one, and the bus can't catch him."),
    ], Telling.Book);

    public Node V3() => Dialogue(
        ("mei happy at 250", "How old are you, Grandpa?"),
        ("grandpa proud", "I'm seventy-one years old. That's still young!"),
        ("mei laughs at -580", "Can you ride a bike?"),
        ("grandpa happy rideabike at 60", "Of course! Look, I'm faster than the bus!", "🚌 at 680 -190 size 1.1"),
        ("mei runs at -560", "And how old is your bike?", "🚌 goes, loose wheel at -50 -270 size .45 goes"),
        ("grandpa proud", "It's sixty. It's old, but it's strong!", "loose wheel comes at -830 -270 turns 720"),
        ("mei surprised points", "Grandpa! Now it has only one wheel!", "half a bike at 100 -232 size .8, grandpa surprised sit at 100 -245"),
        ("grandpa laughs sit at 350 -245", "Then it's only half as old now!", "half a bike at 350 -232, mei laughs"));

    static Node Age(int years) => Group("age", 230, 120, 400, 340,
        new Springy(),
        new Shape { Color = Color.Purple, Bottom = "#6342BF", Radius = 70, Shadow = 12 },
        Text($"{years}", 230, 0, 0, 400, 340, Color.White, weight: 800));

    // Each of them comes into the living room and does what is said.
    public Node V4()
    {
        (Func<Node> Who, string Line, int Age)[] family =
        [
            (() => Granny(-330, Pose.Dance, 1.15f), "This is Great-grandma. She is ninety-four.", 94),
            (() => Friend("grandma", -330, Pose.Dance, 1.15f), "This is Grandma. She is sixty-nine.", 69),
            (() => Friend("grandpa", -330, Pose.RideABike, 1.05f), "This is Grandpa. He is seventy-one.", 71),
            (() => Friend("jun", -330, Pose.Jump, 1.15f), "And this is my brother Jun. He is only eight.", 8),
        ];
        var part = new C4_L08_V4();
        Tell(part, [.. family.Select(f => ("mei", f.Line))]);
        var scene = YesOrNo(part,
            family.Select(f => Group("page", 0, 0, World.Width, World.Height, f.Who(), Friend("mei", 740, Pose.Point, .9f), Age(f.Age))),
            ("👵🏻", "Grandma is sixty-nine.", true, "She is sixty-nine."),
            ("👴🏻", "Grandpa is seventeen.", false, "He is seventy-one."),
            ("👒", "Great-grandma is ninety-four.", true, "She is ninety-four."),
            ("👦🏻", "Jun is eighty.", false, "He is only eight."),
            ("💃🏻", "Grandma is young.", false, "She is old, but she can dance!"));
        Node[] seen =
        [
            Friend("grandma", 0, Pose.Wave, 1.1f).Wearing(69),
            // He goes to school.
            Friend("grandpa", 0, Pose.Hold, 1.05f, holds: "🎒", wears: "🧢").Dressed("#FFFFFF", "#23437F").Wearing(17),
            Granny(0, Pose.Wave, 1.1f).Wearing(94),
            Friend("jun", 0, Pose.Stand, 1.15f).OnFace(Pic("false-beard", 0, 0, 100), .3f, .95f).Wearing(80),
            Friend("grandma", 0, Pose.Dance, 1.1f),
        ];
        var common = scene["Common"];
        common["board"].Destroy();
        (common["Yes"].Position, common["No"].Position, common["again"].Position) = (new(600, 20), new(600, -170), new(600, 210));
        foreach (var (picture, who) in part.questionTransList.Zip(seen))
        {
            picture.DestroyChildren();
            picture.Get<Shape>()!.Color = Color.Clear;
            picture.Get<Shape>()!.Shadow = 0;
            picture.Position = new(20, 0);
            picture.Add(who);
        }
        return scene;
    }

    public Node V5()
    {
        var said = Words.Saying(
            ("old", "Grandpa is old, and his jokes are older."),
            ("great-grandpa", "Shh! Great-grandpa is ninety-six, and he's tired."),
            ("year", "A year has twelve months and one birthday."),
            ("young", "I'm young, and I have all my teeth. Nearly!"),
            ("great-grandma", "Great-grandma plays the trumpet for the birds."));
        Node[] come =
        [
            Friend("grandpa", -410, Pose.Laugh, .7f),
            Grandfather(-60, Pose.Lie, .7f),
            Pic("📅", 290, -235, 200),
            Friend("mei", 510, Pose.Jump, .72f),
            Granny(780, Pose.Hold, .7f, holds: "🎺"),
        ];
        return ReadTheCard([.. said.Zip(come)]);
    }

    // They are guests of honour: each gets a name, and shows what it can do.
    public Node V6() => NameThem(
    [
        Words[3],
        new("baby", Doing("👶🏻", Pose.SitOnTheGround), "", ""),
        Words[2],
        new("candles", "🕯️", "", ""),
        Words[4],
    ], housed: false).OnceNamed(Cupboards(5, 366, "#FF9CC0"),
        AsOne(Granny(0, Pose.Dance, .42f, -150)),
        Pic(Doing("👶🏻", Pose.Dance), 0, 10, 300),
        AsOne(Pic("📅", 0, 0, 260), Pic("🎂", 50, -50, 170).Comes(.2f)),
        Pic("🎂", 0, 10, 300),
        AsOne(Grandfather(0, Pose.Jump, .45f, -150)));

    public Node V7() => BalloonGame.Play<C4_L08_V7_enemy, C4_L08_V7_bullet>(new C4_L08_V7(), Place.Garden, "jun", "🎁", "🎾");

    // The whole family is there, with their ages on. Whoever is found shows how young that is.
    public Node V8()
    {
        const float size = .78f;
        var scene = Closing(new CardQuizPart().LooksFor(Place.Party, [new Backdrop(Place.Party) { IsCalm = true }, Host()],
            [
                Guest("Dad", -330, Friend("dad", -330, size: size).Wearing(45), Friend("dad", -330, Pose.Drum, size)),
                Guest("Grandma", -85, Friend("grandma", -85, size: size).Wearing(69), Friend("grandma", -85, Pose.Dance, size)),
                Guest("Great-grandma", 160,
                    Granny(160, size: size).Wearing(94),
                    Granny(160, Pose.Hold, size, holds: "🎺"),
                    Pic("🎶", 250, 200, 140).Comes(.2f)),
                Guest("Great-grandpa", 405, Grandfather(405, size: size).Wearing(96), Grandfather(405, Pose.Jump, size)),
                Guest("Grandpa", 650,
                    Friend("grandpa", 650, size: size).Wearing(71),
                    Friend("grandpa", 650, Pose.RideABike, size * .95f).Bobs(-90, 0, .1f)),
                Guest("Jun", 865, Friend("jun", 865, size: size).Wearing(8), Friend("jun", 865, Pose.Jump, size)),
            ],
            ("Ninety-four candles! Whose cake is it?", "Great-grandma"),
            ("He was a baby seventy-one years ago.", "Grandpa"),
            ("He is young. His cake has only eight candles.", "Jun"),
            ("One more year, and she'll be seventy.", "Grandma"),
            ("In five years he'll be fifty!", "Dad"),
            ("Who is the oldest of us all?", "Great-grandpa"),
            ("She is Grandma's mum. How old is she?", "Great-grandma"),
            ("He isn't old, and he isn't young. He is forty-five!", "Dad"),
            ("How old is Grandpa? Find him and his number!", "Grandpa"),
            ("Her children have children. She is sixty-nine.", "Grandma")), Grows.Cake);
        return scene
            .Ends("mei", "The cake is ready! Great-grandma, it's your turn.")
            .Farewell(([(granny, "Tooooot!"), ("jun", "Wow! All the candles are out!")],
                Page(Place.Party,
                    Cake(180, 16, blown: 1.2f),
                    Granny(-480, Pose.Hold, 1.1f, holds: "🎺").Sounds("tune@tuba:C5:0.2 E5:0.2 G5:0.2 C6:1", .2f),
                    Friend("jun", 760, Pose.Ears, .9f).Does(Pose.Cheer, 2.6f))));

        static Node Guest(string name, float x, Node waits, params Node[] does) =>
            Playing(name, x, -120, 235, 460, waits, does);
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        // One picture, and the light falls on the one who is meant.
        static Node Both(bool isOld)
        {
            Node[] old = [Pic("walking-stick", -206, -100, 230), Pic(Doing("grandpa", Pose.Stand), -118, 10, 440)];
            Node[] young = [Pic(Doing("mei", Pose.Stand), 128, -30, 360)];
            foreach (var other in isOld ? young : old) other.Opacity = .3f;
            return Group("", 0, 0, 512, 512, [Scenic.Oval(isOld ? -118 : 128, -10, 270, 500, "#FFE27A", "#FFF6D0"), .. old, .. young]);
        }
        Sprite.Paint("the old one", 512, () => Both(true));
        Sprite.Paint("the young one", 512, () => Both(false));
        Sprite.Paint("whole great-grandma", 512, () => Group("", 0, 0, 512, 512, Granny(0, Pose.Wave, .72f, -240)));
        Sprite.Paint("whole great-grandpa", 512, () => Group("", 0, 0, 512, 512, Grandfather(0, Pose.Wave, .72f, -240)));
        Sprite.Paint("mum on the bed", 512, () => Group("", 0, 0, 512, 512,
            Flat("head", -220, -150, 30, 200, "#A9704A", 12),
            Flat("pillow", -150, -135, 110, 60, Color.White, 26),
            Flat("mattress", 20, -195, 470, 90, "#4FA3FF", 26),
            Pic(Doing("mum", Pose.Cheer), 30, 62, 386)));
        // It stands up from all the others.
        Sprite.Paint("dad and his hair", 512, canvas =>
        {
            Doing("dad", Pose.Ears).Paint(canvas, new(50, 96, 462, 508));
            Drawn.Line(canvas, "M 256 128 Q 226 66 290 16", "#A9B4C8", 14);
        });
        Sprite.Paint("candle out", 512, canvas =>
        {
            canvas.ClipRect(new(0, 190, 512, 512));
            ((Sprite)"🕯️").Paint(canvas, new(0, 0, 512, 512));
        });
        Sprite.Paint("half a bike", 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 330 V 60", "#E23D6B", 26);
            Drawn.Line(canvas, "M 176 56 H 336", "#3B3F55", 44);
            Wheel(canvas, 256, 340, 150);
        });
        Sprite.Paint("loose wheel", 512, canvas => Wheel(canvas, 256, 256, 230));
    }

    static void Wheel(SKCanvas canvas, float x, float y, float radius)
    {
        using var tyre = new SKPaint { IsAntialias = true, Color = (Color)"#43335F", Style = SKPaintStyle.Stroke, StrokeWidth = radius * .2f };
        canvas.DrawCircle(x, y, radius, tyre);
        for (var i = 0; i < 6; i++)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 30, x, y);
            Drawn.Line(canvas, FormattableString.Invariant($"M {x - radius * .9f} {y} H {x + radius * .9f}"), "#B9C2D6", 6);
            canvas.Restore();
        }
    }
}
