using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>The clown needs help with his show. Fox throws hats, balls and pancakes, and the clown catches them all with his nose.</summary>
public sealed partial class C4_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the circus", "🎪");

    public override Place[] Places =>
    [
        Place.Circus,
        Place.Street,
        Place.Circus,
        Place.Circus,
        Place.Park,
        Place.Playground,
        Place.Circus,
        Place.Circus,
    ];

    public override string[] Hosts => ["fox", "pip", "fox", "mei", "fox", "bear", "fox", "mei"];

    public override Word[] Words =>
    [
        new("circus", "🎪", "The circus is in a big tent.", "It's a big tent with a flag. We go in and laugh. What is it?"),
        new("show", "🎭", "The show begins at three o'clock.", "It begins at three o'clock, and everybody claps. What is it?"),
        new("juggle", "juggling clown", "He can juggle with lots of balls.", "The balls go up and down and up. What can he do?"),
        new("acrobat", "boy on his hands", "The acrobat can stand on his hands.", "Who can stand on his hands?"),
        new("top hat", "🎩", "The top hat is black and very tall.", "It's black and tall, and I wear it on my head. What is it?"),
    ];

    public override Phrase[] Phrases => [("Throw the hat!", "doing/panda/Throw/🎩"), ("Catch the ball and the ring!", "doing/mei/Catch/⚽")];

    public override Phrase[] Tale => ["The clown needs help with his show.", "Fox throws hats, balls and pancakes, and the clown catches them all with his nose."];

    /// <summary>Zarir is the clown, with a red nose and red hair, a ruff, purple trousers and red shoes.</summary>
    static Node InCostume(float x, Pose pose, float size, float y = Ground)
    {
        var clown = Named("🤡", Friend("zarir", x, pose, size, y, wears: "clown's hair")).Dressed("#FFD23F", "#8E5BD6", shoes: "#E5383B").OnFace(Pic("🔴", 0, 0, 0), .2f, .24f);
        var wide = clown.Height * .3f;
        Color[] frills = ["#FF6FA5", "#FFFFFF", "#4CB8F0", "#FFFFFF", "#FF6FA5", "#FFFFFF", "#4CB8F0"];
        return clown.Behind(Group("ruff", 0, 0, 0, 0, frills.Select((color, i) => Scenic.Oval((i - 3) * wide / 6.4f, MathF.Abs(i - 3) * wide * .025f, wide * .24f, wide * .27f, color))), .53f, 1);
    }

    static Node Clown(float x, Pose pose = Pose.Stand, float size = 1) => InCostume(x, pose, size);

    // What lands on a clown who stands near: on his head, or pulled over his eyes.
    const float Head = 330;

    static Node Thrown(Sprite thing, float from, float y, float at, float size = 300) =>
        Pic(thing, from, 60, size).Floating()
            .Moves((from + 430) / 2, 380, at, .5f).Turns(360, at, 1).Moves(430, y, at + .5f, .5f)
            .Sounds("fx:whoosh", at).Sounds("fx:pop", at + 1);

    public Node V1() => Story(
        ([("pip", "Look, a circus! The show begins at three o'clock."), ("🤡", "Oh no! I'm all alone. Who can help me with my show?")],
            Page(Place.Park, Big("🎪", 130, 30, 700), Friend("pip", -640, Pose.Point), Clown(1150).Walks(600, 1).Does(Pose.Shrug, 2.6f).Feels(Feeling.Sad))),
        ([("fox", "I can help you! I can throw a hat."), ("🤡", "Hop! It's on my nose! But where are you, Fox?")],
            Ring(1.4f, 200,
                Friend("fox", -430, Pose.Stand, 1.25f, Foot).Does(Pose.Point, 1.6f),
                InCostume(430, Pose.Stand, 1.25f, Foot).Does(Pose.Cheer, 3),
                Thrown("🎩", -120, 195, 2, 500))),
        ([("🤡", "Now the ball and the ring!"), ("fox", "Catch the ball! Catch the ring!")],
            // They go on behind the curtain, and before the tent in the evening.
            View(new(Place.Theatre), 1.6f, -200, 60,
                Friend("fox", -600, Pose.Stand, 1.25f, Foot).Does(Pose.Point, 2),
                InCostume(430, Pose.Cheer, 1.25f, Foot),
                Thrown("⚽", -60, Head, 2.3f, 230),
                Thrown("⭕", -60, -90, 3.6f, 380))),
        ([("mei", "I'm an acrobat. I can stand on my hands!"), ("bear", "And I can juggle. One, two … oh, my honey!")],
            View(new(Place.Park, Mood.Evening), 1.2f, 0, 20,
                Pic("🎪", -30, 40, 480).Floating(),
                Pic("girl on her hands", -430, 10, 780).Turns(-12, 1, .5f).Turns(12, 1.7f, .7f).Turns(0, 2.6f, .5f),
                Friend("bear", 400, Pose.Cheer).Looks(0, -8).Feels(Feeling.Surprised, 5.2f).Does(Pose.Head, 5.6f),
                Big("🍯", 200, 170, 140).Moves(400, 400, 3, .5f).Moves(600, 170, 3.5f, .5f).Moves(760, -290, 5.4f, .4f).Sounds("fx:splash", 5.8f),
                Big("🍯", 600, 170, 140).Moves(200, 170, 3, .6f).Moves(400, 400, 3.8f, .5f).Moves(600, 170, 4.4f, .5f))),
        ([("fox", "I have no more balls. But I have pancakes!"), ("🤡", "Pancakes? In my show? Okay, throw them!")],
            // She sells them beside the ring.
            Ring(1.2f, 0,
                Friend("mum", -770, Pose.Wave, .85f, -150).Floating(), Scenic.Box(-770, -220, 330, 330, 20, "#FF9DB5", "#E5647E"), Pic("🥞", -770, -10, 200).Floating(),
                Friend("fox", -270, Pose.Stand, 1.15f, Foot).Does(Pose.Point, 4.3f),
                InCostume(430, Pose.Stand, 1.25f, Foot).Does(Pose.Cheer, 4.4f),
                Thrown("🥞", 0, Head - 60, 4.6f),
                Thrown("🥞", 0, Head + 50, 5.3f))),
        ([("🤡", "Hooray! This is my best show!"), ("bear", "Don't move, clown! I have some honey for your nose.")],
            Ring(1.3f, 0,
                new Confetti(),
                Friend("fox", -690, Pose.Cheer, 1, -400),
                Friend("mei", -250, Pose.Cheer, .95f, -400),
                InCostume(190, Pose.Cheer, 1, -400),
                Pic("🥞", 190, 200, 250).Floating(),
                Pic("🥞", 190, 300, 250).Floating(),
                Friend("bear", 650, Pose.Stand, 1, -400, "🍯").Moves(560, -400, 2, .6f))))
        .Speaks("🤡", with: "zarir");

    public Node V3()
    {
        // He stands near, and his nose stays where they fly to.
        const float near = 1.32f, nose = 60;
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("top hat", PictureOf("top hat"), "Now you! My head is cold. Throw the top hat!"),
            ("ring", "⭕", "Now throw the ring, please!"),
            ("ball", "⚽", "I need something for my nose. Throw the ball!"),
            ("pancakes", "🥞", "I'm hungry! Throw the pancakes!"), ("umbrella", "☂️", "It's raining pancakes! Throw the umbrella!"), ("shoe", "👟", ""),
        ];
        var part = new C4_L21_V3 { introSectionCount = 1, answerList = [.. things[..5].Select(t => t.Name)], rightAudio = "fx:whoosh" };
        Tell(part,
        [
            ("fox", "I'm throwing a banana. It spins through the air!"),
            ("fox", "The clown likes it. Now he wants more!"),
            .. things[..5].Select(t => ("🤡", t.Line)),
        ]);
        part.c_target_1 = Group("up", 180, 430, 0, 0);
        part.c_target_2 = Group("nose", 0, nose, 0, 0);
        (float X, float Y, float Size)[] hold = [(0, 250, 210), (190, 120, 170), (-52, 14, 88), (0, 352, 140), (-215, 222, 250)];
        part.caught = Group("caught", 0, 0, 0, 0,
            hold.Select((h, i) => Later(things[i].Name, Pic(things[i].Picture, h.X * near, nose + (h.Y - nose) * near, h.Size * near, new Springy()))));
        return Scene(part,
            Tent(1,
                Friend("fox", -520).Does(Pose.Point, 1.5f),
                Clown(430).Does(Pose.Cheer, 2.4f),
                Thrown("🍌", -250, 235, 1.8f, 260)),
            Tent(2, Friend("fox", -520, Pose.Clap), Clown(430, Pose.Eat).Does(Pose.Cheer, 2), Pic("🍌", 430, 235, 260).Floating().Leaves(2)),
            Later(Group("ring", 0, 0, World.Width, World.Height,
            [
                new Backdrop(Place.Circus), ManyLights(), InCostume(0, Pose.Cheer, near, nose + (Ground - nose) * near),
                part.caught, part.c_target_1, part.c_target_2,
                .. things.Select((t, i) => Group(t.Name,
                    // They lie in the sand on both sides of him.
                    (i % 2 == 0 ? -1 : 1) * (400 + i / 2 * 220), -290, 215, 250,
                    Pic(t.Picture, 0, 0, 215).Floating(),
                    new Shape { Color = Color.Clear },
                    Later(Group("right", 0, 0, 215, 250, new Sparkling())),
                    WrongSign(160))),
            ])))
            .Speaks("🤡", with: "zarir");
    }

    public Node V4()
    {
        const string announced = "Ladies and gentlemen! Here are our circus stars. Who is who?";
        (string Name, Sprite Picture, Sprite? Thing, Sprite Again, string Line)[] artists =
        [
            ("juggler", "juggling rabbit", null, "juggling rabbit", "She can juggle."),
            ("acrobat", PictureOf("acrobat"), null, "boy on his hands", "He can stand on his hands."),
            ("strong man", "strong bear", null, "strong bear", "He is very strong. Look at his arms!"),
            ("lion", Doing("🐾🦁", Pose.Sit), "⭕", Doing("🐾🦁", Pose.Jump), "He can jump through the ring. Roar!"),
            ("seal", "seal leaps", "⚽", "seal leaps", "She has a ball on her nose."),
            ("elephant", "🐘", "🥁", "🐘", "He has a very long nose, and he can play the drum."),
        ];
        int[] order = [0, 3, 1, 5, 2, 4];
        var part = new C4_L21_V4
        {
            quizStr = announced,
            quizClip = Spoken(announced, "zarir"),
            introSectionCount = 2,
            answerList = [.. order.Select(i => artists[i].Name)],
            rightAudio = "fx:right",
        };
        Tell(part,
        [
            "Look at Rabbit! She can juggle.",
            "This boy is an acrobat. He can stand on his hands.",
            "And this lion can jump through a ring!",
            .. order.Select(i => artists[i].Line),
        ]);
        // Who is found does it once more.
        Node Stand((string Name, Sprite Picture, Sprite? Thing, Sprite Again, string Line) a, int i)
        {
            var isSeal = a.Name == "seal";
            // Who is small stands nearer.
            var (size, y) = a.Name is "juggler" or "strong man" ? (480f, 55f) : (400, 15);
            var star = Pic(a.Picture, a.Thing is null ? 0 : -40, y, size);
            var again = Group("again", 0, 0, 0, 0, new Instead { of = star }, Pic(a.Again, star.Position.X, y, size)
                .Moves(star.Position.X, y + 65, .1f, .3f).Moves(star.Position.X, y, .4f, .3f).Turns(a.Name == "acrobat" ? 360 : 0, .1f, .6f));
            return Group(a.Name, -600 + i % 3 * 600, i < 3 ? 240 : -150, 400, 400,
                new Shape { Color = Color.Clear },
                Later(Group("right", 0, 0, 400, 400, new Sparkling())).With(again),
                star,
                a.Thing is null ? null : Pic(a.Thing, isSeal ? -122 : 120, isSeal ? 178 : -70, isSeal ? 110 : 180),
                WrongSign(180));
        }

        part.announcer = Later(Group("announcer", 0, 0, 0, 0,
            InTheLight(0),
            Pic("juggling rabbit", -230, -40, 680), Pic("strong bear", 260, -60, 640), Pic("boy on his hands", 720, -70, 680).Floating(),
            InCostume(-710, Pose.Explain, 1.2f, Foot)));
        // In the ring, behind the curtain, and outside before the tent.
        Node[] seen = [.. new (Backdrop Place, float Zoom)[] { (new(Place.Circus), 1.2f), (new(Place.Theatre), 1.2f),
            (new(Place.Park), 1.3f), (new(Place.Circus), 1.7f), (new(Place.Hills, Mood.Evening), 1.3f), (new(Place.Theatre, Mood.Evening), 1.5f) }
            .Select((at, i) => Later(AsOne(Landscape(at.Place, at.Zoom, i % 2 * 300 - 150, 60), at.Place.Place == Place.Circus ? InTheLight(i + 1) : AsOne())))];
        return On(Place.Circus, Scene(part,
            Tent(3,
                Friend("mei", -600, Pose.Point),
                Scenic.Box(240, -320, 480, 180, 40, "#4C9BF0", "#2D6FC4"), Scenic.Oval(240, -240, 480, 84, "#FFF1C9", "#F2C35C"), AsOne(SideBySide(3, 150).Select(x => Pic("⭐", x + 240, -335, 100).Floating())),
                Friend("rabbit", 240, Pose.Carry, .95f, -240).AtIt(),
                InTheAir(240, 400, 110)),
            Tent(4,
                Friend("mei", -600, Pose.Clap),
                Pic("boy on his hands", 620, -40, 760).Floating().Moves(180, -40, 1, 1.6f)
                    .Turns(-14, 1, .4f).Turns(14, 1.4f, .4f).Turns(-14, 1.8f, .4f).Turns(0, 2.2f, .4f)),
            Tent(5,
                Friend("mei", -600, Pose.Cheer),
                Big("⭕", 300, 130, 560),
                Friend("🐾🦁", 780, Pose.Jump, .8f).Moves(330, -60, .9f, .7f).Moves(-120, Ground, 3, .6f)),
            Later(Group("artists", 0, 0, World.Width, World.Height, [AsOne(seen), .. SideBySide(3, 610).Select(x => Scenic.Oval(x, -330, 560, 130, "#FFD35C", "#F0A23C")), AsOne(new ThreeStars { Places = seen }), .. artists.Select(Stand)])),
            part.announcer)).Speaks("🤡", with: "zarir");
    }

    // Five balls in an arc, which go round.
    static Node InTheAir(float x, float y, float size) => Group("air", x, y, 0, 0, Enumerable.Range(0, 5).Select(i =>
    {
        static Vector2 At(int i) => new((i - 2) * 130, 60 - (i - 2) * (i - 2) * 52);
        var ball = Pic("⚽", At(i).X, At(i).Y, size);
        for (var step = 1; step < 12; step++) ball.Moves(At((i + step) % 5).X, At((i + step) % 5).Y, step * .4f, .4f);
        return ball;
    }));

    // Fox wants to be in every number.
    public Node V6()
    {
        const float x = -230;
        Node boy = Pic("boy on his hands", x + 150, -60, 620).Floating(), waits = Clown(x + 300, Pose.Hush, 1.1f), cold = InCostume(x, Pose.Head, 1.4f, -420).Trembles(.3f).Trembles(1.5f);
        return AskOnPages(Place.Playground, "🤡",
            ToRead("A tent as big as a house! It's a [circus]!", "acrobat, top hat", "The circus is here! The elephant can't get in.",
                Page(Place.Park, Pic("🎪", x + 120, 60, 900)),
                Pic("🐘", x - 330, -110, 560).Moves(x - 180, -110, .1f, .6f).Bobs(40, 0, .8f)),
            ToRead("The circus is open! The [show] starts at three o'clock.", "top hat, juggle", "Shh! The show is starting.",
                Page(Place.Theatre, Friend("fox", x - 420, Pose.Clap, 1.15f), Clock(3, 0, x - 130, 400, 220), waits),
                new Instead { of = waits }, Scenic.Oval(x + 330, -400, 640, 150, "#FFF3B8C0"), Clown(x + 330, Pose.Bow, 1.05f), Pic("🎶", x + 560, 300, 200).Comes(.3f)),
            ToRead("Fox wants to be an artist, too. Can he [juggle]?", "top hat, circus", "Fox can juggle. Oh no, those are eggs!",
                Tent(6, Friend("fox", x, Pose.Hold, 1.2f, -400, "🥚")),
                AsOne(SideBySide(5, 190).Select((at, i) => Pic("🥚", x + at, 420 - MathF.Abs(at) * .35f, 160).Floating().Bobs(0, 50, .1f + i * .15f))), Pic("🍳", x + 420, -290, 260).Comes(.9f)),
            ToRead("Look, he can stand on his hands! He's an [acrobat].", "top hat, juggle", "This acrobat has eight hands!",
                Tent(7, Friend("mei", x - 480, Pose.Clap, 1.05f), boy),
                new Instead { of = boy }, Friend("🕷️", x + 150, Pose.Dance, 1.35f), Pic("🎉", x + 150, 380, 260).Comes(.3f)),
            ToRead("My head is cold! Where's my [top hat]?", "acrobat, juggle", "Who is in the top hat? Fox, come out!",
                Tent(8, cold),
                new Instead { of = cold }, Clown(x - 420, Pose.Mouth, 1.1f), Pic("hat with a tail", x + 200, -40, 820).Wobbles(8, .3f)));
    }

    // The clown juggles with everything, and needs help.
    public Node V7()
    {
        (string Name, Sprite Picture)[] things =
        [
            ("ball", "⚽"),
            ("banana", "🍌"),
            ("hat", "🎩"),
            ("egg", "🥚"),
            ("ring", "⭕"),
            ("shoe", "👟"),
            ("fish", "🐟"),
        ];
        (string Line, string Answer)[] asked =
        [
            ("Catch the ball and the hat!", "ball,hat"),
            ("Catch the ring and the banana!", "ring,banana"),
            ("Oh no! Catch the egg and the shoe!", "egg,shoe"),
            ("A fish? Catch the fish and the ball!", "fish,ball"), ("My hat! Catch the hat and the egg. Quick!", "hat,egg"),
        ];
        var part = new C4_L21_V7 { introSectionCount = 1, answerList = [.. asked.Select(a => a.Answer)] };
        Tell(part,
        [
            ("🤡", "I can juggle with a ball and a hat."),
            ("🤡", "And now with everything! Oh no! Help me!"),
            .. asked.Select(a => ("🤡", a.Line)),
        ]);
        Vector2 At(int i) => new((i - 3) * 215, 415 - (i - 3) * (i - 3) * 17);
        Node InTheAir((string Name, Sprite Picture) t, int i)
        {
            var thing = Group("thing", 0, 0, 0, 0, Pic(t.Picture, 0, 0, 205), new Animator
            {
                Motions = [new()
                {
                    Name = "fly",
                    Length = 1.8f,
                    Loop = true,
                    IsCalm = true,
                    Tracks =
                    [
                        Track.Of(t.Picture.Name, Moves.Y, (0, -30), (.3f * (i % 3) + .4f, 40), (1.8f, -30)),
                        Track.Of(t.Picture.Name, Moves.Turn, (0, -10), (.9f, 10), (1.8f, -10)),
                    ],
                }],
            });
            return Group(t.Name, At(i).X, At(i).Y, 250, 250,
                new Shape { Color = Color.Clear },
                Later(Group("right", 0, 0, 250, 250, new Sparkling())).With(AsOne(new Instead { of = thing }, Lands(t.Picture, i))),
                thing,
                WrongSign(130)).Calls(part.buttonCallBack);
        }

        // Hat and ball on his head, the ring round him; egg and shoe on Pip, banana and fish on Fox.
        (float X, float Y, float Size)[] lands = [(0, 270, 240), (560, -190, 230), (0, 250, 270), (-660, 110, 220), (0, -120, 330), (-590, 60, 260), (640, -200, 230)];
        Node Lands(Sprite thing, int i) => Pic(thing, 0, 0, lands[i].Size).Floating().Moves(lands[i].X - At(i).X, lands[i].Y - At(i).Y, 0, .4f);
        part.introTrans = Group("sections", 0, 0, World.Width, World.Height,
            Tent(9,
                Clown(0, Pose.Cheer),
                Big("⚽", -260, 130, 170).Moves(0, 400, .8f, .5f).Moves(260, 130, 1.3f, .5f).Moves(0, 400, 2.2f, .5f).Moves(-260, 130, 2.7f, .5f),
                Big("🎩", 260, 130, 190).Moves(-260, 130, .8f, .9f).Moves(0, 400, 1.8f, .5f).Moves(260, 130, 2.3f, .5f)),
            Later(Tent(10,
            [
                Clown(0, Pose.Cheer),
                .. things.Select((t, i) => Big(t.Picture, At(i).X, -180, 250).Moves(At(i).X, At(i).Y - 40, .6f + i * .2f, .6f)),
            ])));
        part.excerciseTrans = Later(Group("exercise", 0, 0, World.Width, World.Height,
            new Backdrop(Place.Circus), ManyLights(),
            InCostume(0, Pose.Cheer, 1, -400),
            Friend("pip", -660, Pose.Clap, 1, -400), Friend("fox", 660, Pose.Clap, .95f, -400),
            Group("things", 0, 0, World.Width, World.Height, things.Select(InTheAir))));
        return Scene(part, part.introTrans, part.excerciseTrans).Speaks("🤡", with: "zarir");
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        static Node[] Balls() => [.. Enumerable.Range(0, 5).Select(i => Pic(
            i % 2 == 0 ? "🔴" : "🔵",
            (i - 2) * 96,
            212 - (i - 2) * (i - 2) * 28,
            74))];
        Sprite.Paint("juggling clown", 512, () => Group("", 0, 0, 512, 512, [InCostume(0, Pose.Cheer, .62f, -250), .. Balls()]));
        Sprite.Paint("juggling rabbit", 512, () => Group("", 0, 0, 512, 512, [Pic(Doing("rabbit", Pose.Cheer), 0, -66, 370), .. Balls()]));
        Sprite.Paint("strong bear", 512, () => Group("", 0, 0, 512, 512,
            Pic(Doing("bear", Pose.Cheer), 0, -50, 400),
            Flat("bar", 0, 142, 420, 20, "#7486A8", 10),
            Pill("weight", -200, 142, 96, 150, "#43557A"),
            Pill("weight", 200, 142, 96, 150, "#43557A")));
        // Their arms are long enough.
        foreach (var (name, who, sleeve) in new[] { ("boy on his hands", "jun", "#E09A2C"), ("girl on her hands", "mei", "#E8608F") })
            Sprite.Paint(name, 512, () => Group("", 0, 0, 512, 512,
            [
                .. new[] { -1, 1 }.SelectMany(side => new[] { Scenic.Stroke($"M 0 0 Q {side * 24} 90 {side * 14} 200", 46, sleeve).At(side * 82, -10), Scenic.Oval(side * 98, -224, 84, 50, "#FFD9BD", "#F2B38F") }),
                Friend(who, 0, Pose.Hold, .72f, 250).Turned(180).Floating(),
            ]));
        Sprite.Paint("clown's hair", 512, canvas =>
        {
            foreach (var (x, y, size) in new[] { (70f, 400f, 120f), (110, 290, 130), (200, 210, 140), (312, 210, 140), (402, 290, 130), (442, 400, 120), (256, 300, 150) })
                Drawn.Fill(canvas, FormattableString.Invariant($"M {x - size / 2} {y} A {size / 2} {size / 2} 0 0 1 {x + size / 2} {y} A {size / 2} {size / 2} 0 0 1 {x - size / 2} {y} Z"), "#FF7A6B", "#D9343F");
        });
        Sprite.Paint("hat with a tail", 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 250 Q 250 130 330 70", "#F28A35", 84);
            Drawn.Line(canvas, "M 318 84 L 340 60", "#FFF3E2", 78);
            canvas.RotateDegrees(180, 256, 320);
            ((Sprite)"🎩").Paint(canvas, SKRect.Create(76, 140, 360, 360));
        });
    }
}
