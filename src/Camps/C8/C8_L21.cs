using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>The lights go out, and a monster is on the wall. It is Bear, with a bowl on his head, and then he sees it, too.</summary>
public sealed partial class C8_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The lights went out!", "🕯️");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Room,
        Place.Kitchen,
        Place.Street,
        Place.Night,
        Place.Bedroom,
        Place.LivingRoom,
        Place.Garden,
    ];

    public override string[] Hosts => ["mei", "owl", "mouse", "jun", "zarir", "mei", "mouse", "bear"];

    public override Word[] Words =>
    [
        new("power cut", PowerCut),
        new("shadow", Shadow),
        new("monster", "monster"),
        new("suddenly", "❗"),
        new("screamed", Doing("zarir", Pose.Shout)),
    ];

    public override Phrase[] Phrases => ["What were you doing?", ("I was reading when the lights went out.", "doing/dad/Read")];

    public override Phrase[] Tale => ["Suddenly it was dark.", "Everybody saw a monster on the wall.", "It was the shadow of Bear, who was looking for cake."];

    const string Shadow = "mouse and her shadow", PowerCut = "power cut", Bowl = "upturned bowl", Sock = "pink sock", Gloom = "room by candlelight", HandAsDog = "dog of five fingers";

    static readonly Color shade = "#30334F";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Shadow, () =>
        [
            Flat("wall", 0, 0, 590, 590, "#FFE9A8", 60),
            Pic("outline/mouse", 90, -10, 620),
            Friend("mouse", -130, Pose.Cheer, 1, -285),
        ]);
        // What light throws onto a wall.
        Sprite.Paint("outline", 640, (canvas, about) =>
        {
            // Soft at its edges, and one sees the wall through it.
            using var ink = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(shade.Fade(.82f), SKBlendMode.SrcIn), ImageFilter = SKImageFilter.CreateBlur(4, 4) };
            canvas.SaveLayer(ink);
            var isMonster = about[0] == "monster";
            Actor.Paint(canvas, SKRect.Create(70, 130, 500, 500), isMonster ? "bear" : about[0], Pose.Cheer);
            if (isMonster) ((Sprite)Bowl).Paint(canvas, SKRect.Create(205, 10, 230, 230));
            canvas.Restore();
        });
        Sprite.Paint(PowerCut, () =>
        [
            // No window shines, and somebody has a candle.
            Flat("night", 0, 0, 590, 590, "#1A2044", 60),
            Pic("🏠", -150, 40, 330),
            Pic("🏠", 150, 40, 330),
            Flat("dark", 0, 0, 590, 590, "#141A3CC8", 60),
            Pill("light", 0, -70, 430, 430, "#FFC45A50"), Pill("light", 0, -70, 330, 330, "#FFD97A60"),
            Friend("fox", 0, Pose.Hold, .78f, -285, "🕯️"),
        ]);
        Sprite.Paint(Gloom, 512, canvas =>
        {
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(256, 256), 256, [(Color)"#FFC45A58", (Color)"#FFA63C40", (Color)"#5A2C3A78", (Color)"#141A40D0", (Color)"#0E1330E4"], [0, .16f, .3f, .48f, .8f], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, 512, 512, light);
        });
        // Two fingers are the nose, the little one is the chin, and the thumb is an ear.
        Sprite.Paint(HandAsDog, 512, (canvas, about) =>
        {
            var isShadow = about[0] == "shadow";
            using var soft = new SKPaint { Color = Color.White.Fade(.82f), ImageFilter = SKImageFilter.CreateBlur(4, 4) };
            if (isShadow) canvas.SaveLayer(soft);
            using var paint = new SKPaint { Color = isShadow ? shade : (Color)"#FFD0AE", IsAntialias = true, StrokeCap = SKStrokeCap.Round };
            using var seam = new SKPaint { Color = (Color)"#E09C78", IsAntialias = true, StrokeCap = SKStrokeCap.Round };
            Stroke(20, 330, 190, 260, 130, paint);
            Stroke(175, 235, 225, 255, 170, paint);
            Stroke(160, 190, 120, 70, 56, paint);
            Stroke(230, 190, 420, 222, 62, paint);
            Stroke(230, 240, 440, 258, 60, paint);
            Stroke(220, 310, 360, 372, 54, paint);
            if (isShadow)
            {
                canvas.Restore();
                return;
            }
            Stroke(270, 226, 430, 241, 7, seam);
            Stroke(185, 180, 215, 215, 7, seam);

            void Stroke(float x, float y, float toX, float toY, float wide, SKPaint with)
            {
                with.StrokeWidth = wide;
                canvas.DrawLine(x, y, toX, toY, with);
            }
        });
        Sprite.Paint(Bowl, 512, () =>
        {
            var bowl = Pic("plain-bowl", 0, -110, 520);
            bowl.Angle = 180;
            return Group("", 0, 0, 600, 600, Pic("🥄", 30, 150, 250), bowl);
        });
        Sprite.Paint(Sock, () =>
        [
            Flat("leg", -80, 90, 220, 380, "#FF8FB8", 50),
            Flat("foot", 20, -150, 420, 200, "#FF8FB8", 100),
            Flat("cuff", -80, 250, 250, 80, Color.White, 30),
        ]);
    }

    // Paint on the floor.
    static Node Splash(float x, Color color) => AsOne(new[] { (0f, 0f, 210f), (-130, 16, 60), (125, 22, 74), (90, -28, 50), (-95, -26, 44) }.Select(blot => Scenic.Oval(x + blot.Item1,
        -345 + blot.Item2, blot.Item3, blot.Item3 * .36f, color, color.Darker(.15f))));

    static Node Eyes(float x, float y, float size) => Group("eyes", x, y, size * 2, size,
        new[] { -1, 1 }.Select(side => Pill("eye",
            side * size * .55f, 0, size, size * 1.15f, Color.White,
            Pill("pupil", 0, -size * .05f, size * .45f, size * .55f, Color.Ink))));

    // The room by the light of a candle or a torch.
    static Node Dark(float x, float y, float wide, params IEnumerable<IPiece?> with) => View(new(Place.LivingRoom, Mood.Evening), 1.3f, 0, 40, [Candlelight(x, y, wide), .. with]);

    // An empty wall, so that shadows can come.
    static Node Wall(float x, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Evening), [Candlelight(x, 100, 1200), .. with]).Bare(Furnishing.All | Furnishing.Window);

    // Warm where the light is, and blue night around it.
    static Node Candlelight(float x, float y, float wide) => Pic(Gloom, x, y, wide * 3.4f).Floating();

    /// <summary>As large as the wall, from the floor up to the ceiling.</summary>
    static Node OnTheWall(string who, float x, float size = 1)
    {
        const float ceiling = 530, floor = -200;
        return Group("shadow", x, (ceiling + floor) / 2, 1300, ceiling - floor, new Mask(), Pic($"outline/{who}", 0, (ceiling - floor) / 2 - 490 * size, 1000 * size)).Floating();
    }

    // Bear as his shadow shows him: both arms up, and a horn on his head.
    static Node Monster(float x, float size = 1.1f) => OnTheWall("monster", x, size);

    public Node V1() => Story(
        ([("mei", "It was a quiet evening. I was reading.")],
            View(new(Place.LivingRoom, Mood.Evening), 1.5f, 100, 60,
                Pic("soft light", 480, 130, 1300).Floating(), Table(520, -420, 560, 250), Pic("lamp", 520, 60, 500).Floating(),
                Friend("mei", -200, Pose.Read, 1.6f, -440))),
        ([("fox", "I was painting Panda. Don't move, Panda!")],
            View(new(Place.LivingRoom, Mood.Evening), 1.4f, -200, 40,
                Friend("fox", 260, Pose.Paint, 1.35f, -420), Friend("panda", -560, Pose.Dance, 1.3f, -420).Feels(Feeling.Effort))),
        ([("jun", "Suddenly the lights went out!")],
            Page(Place.LivingRoom,
            [
                Friend("jun", 0, Pose.Read, 1.2f),
                Flat("dark", 0, 0, 1960, 1120, "#0B0F24", 0).Appears(.7f),
                .. new[] { (-640f, 60f, 90f), (-330, -110, 70), (-60, 130, 120), (300, -90, 80), (560, 170, 110), (760, -90, 64), (-800, -230, 54), (420, -260, 56) }
                    .Select((e, i) => Eyes(e.Item1, e.Item2, e.Item3).Comes(1 + i * .12f)),
            ])),
        ([("mouse", "It's only a power cut.")],
            Dark(0, 0, 900, Friend("mouse", 0, Pose.Hold, 2.2f, -560, "🕯️"), Eyes(-740, 40, 80), Eyes(740, 120, 90))),
        ([("rabbit scared", "A monster!")],
            Wall(250, Monster(330), Friend("rabbit", -560, Pose.Shout, 1.3f, -420).FacingRight(), Pic("☕", -300, -290, 150).Moves(-200, 200, .4f, .4f).Turns(200, .4f, .7f))),
        ([("zarir scared", "Rabbit screamed, so I had to be brave. Mr Monster, do you like cake?")],
            Wall(250, Monster(430, 1.25f), Friend("zarir", -380, Pose.Hold, 1.5f, -440, "🍰").FacingRight())),
        ([("bear", "Yes, please!")],
            Wall(300,
            [
                Monster(400, 1.4f),
                .. new[] { "rabbit", "zarir", "pip" }.Select((who, i) => Friend(who, -760 + i * 340, Pose.Mouth, 1.15f, -410).FacingRight().Feels(Feeling.Scared)),
                Pic("cushion", 60, 190, 270).Floating().Moves(400, 130, .5f, .4f).Turns(120, .5f, .4f),
            ])),
        ([("owl", "Bear! What were you doing?")],
            Dark(330, 0, 950,
                Friend("bear", 360, Pose.Hold, 1.45f, -440, "🥄", Bowl).Feels(Feeling.Surprised), Friend("owl", -380, Pose.Hold, 1.5f, -440, "🔦").FacingRight())),
        ([("bear shy", "I was looking for cake when the lights went out.")],
            Dark(0, 40, 950, Friend("bear", 0, Pose.Hold, 1.6f, -600, "🍽️", Bowl))),
        ([("bear scared", "Help! A monster!")],
            // He sees his own shadow.
            Wall(250, Monster(400, 1.25f).Grows(1.1f, .4f, .4f), Friend("bear", -250, Pose.Shout, 1.15f, -400, wears: Bowl).FacingRight().Does(Pose.Run, 1.2f).Walks(-600, 1.2f))),
        ([("mum", "There's the light! Is everybody all right?")],
            View(new(Place.LivingRoom, Mood.Evening), 1.3f, 0, 40,
                Pic("switch", 760, 130, 190).Floating(), Friend("mum", 520, Pose.PointUp, 1.25f, -420).FacingRight(),
                Friend("rabbit", -720, Pose.Knees, 1.05f, -400), Friend("zarir", -400, Pose.Shoulders, 1.05f, -400), Friend("bear", -20, Pose.Head, 1.15f, -400, wears: Bowl).Feels(Feeling.Shy))),
        ([("panda surprised", "Fox? Were you still painting?")],
            View(new(Place.LivingRoom, Mood.Evening), 1.4f, 100, 40,
                Friend("panda", -480, Pose.Stand, 1.45f, -400).Dressed("#FF7FB5", "#3DA0FF", shoes: "#57C568", otherShoe: "#FFC93C"),
                Splash(-740, "#FF7FB5"), Splash(-240, "#57C568"), Splash(-500, "#FFC93C"),
                Friend("fox", 380, Pose.Paint, 1.3f, -410).Feels(Feeling.Shy))));

    public Node V3()
    {
        (string Who, string Does, Sprite Thing, string Asked, string Then, string Reply)[] five =
        [
            ("dad", "cooking", "frying-pan",
                "Who has a pancake on his head?", "What was he doing?", "Dad was cooking when it went dark."),
            ("owl", "reading", "📖",
                "Who has a book in her hands?", "What was she doing?", "Owl was reading in the dark. She didn't notice!"),
            ("rabbit", "brushing her teeth", "🪥",
                "Who has white foam on her mouth?", "What was she doing?",
                "Rabbit was brushing her teeth, and then her ears."),
            ("jun", "sleeping", "🛏️",
                "Who has his pyjamas on?", "What was he doing?",
                "Jun was sleeping, and he slept on."),
            ("pip", "drinking", "🥤",
                "Who has a brown spot on her tummy?", "What was she doing with her cocoa?",
                "Pip was drinking. Then her mouth wasn't there."),
        ];
        const float width = 420;
        var part = new C8_L21_V3 { problems = [.. five.SelectMany(f => new[] { Ask(f.Asked, f.Who), Ask(f.Then, f.Does) })] };
        part.cards =
        [
            .. five.Select(f => new Card { _identifier = f.Who }),
            .. five.Select(f => new Card { _identifier = f.Does, _audio = Spoken(f.Reply) }),
        ];
        Node[] who = [.. five.Select(f => CardOf(f.Who, Clue(f.Who), 860, Color.Clear))];
        Node[] does = [.. five.Select(f => CardOf(f.Does, AsOne(Pic(f.Thing, 0, 60, 310), Text(f.Does, 64, 0, -165, width - 30, 90, weight: 800)), 480, "#FFF6DC"))];
        part.cardTransList = [.. who, .. does];
        // The light is back, and everybody can see it.
        Node[] lit =
        [
            Page(new Backdrop(Place.Kitchen, Mood.Evening), Friend("dad", -100, Pose.Cook, 1.1f), Pic("pancake", 330, 500, 230).Floating().Moves(330, 130, .2f, .6f), Pic("pancake", 560, -300, 260)),
            Page(new Backdrop(Place.Library, Mood.Evening), Friend("owl", 0, Pose.Read, 1.35f), Pic("🕯️", -480, -180, 330)),
            Page(new Backdrop(Place.Bathroom, Mood.Evening), Friend("rabbit", 0, Pose.BrushTeeth, 1.3f), Pic("🫧", -330, 200, 300).Floating(), Pic("🫧", 330, 330, 260).Floating()),
            Page(new Backdrop(Place.Bedroom, Mood.Night), Pic(Doing("jun", Pose.SleepInBed), 0, -40, 980), Pic("💤", 560, 260, 260).Floating()),
            Page(new Backdrop(Place.LivingRoom, Mood.Evening), Friend("pip", -60, Pose.Drink, 1.5f, holds: "☕"), Scenic.Oval(380, -345, 420, 90, "#7A4A30", "#5E3622"), Pic("💦", 330, -120, 200)),
        ];
        return On(Place.Kitchen, Scene(part,
        [
            // They go from room to room, and look what is left there.
            WithEachQuestion(new[] { Place.Kitchen, Place.Library, Place.Bathroom, Place.Bedroom, Place.LivingRoom }.SelectMany(there => new[] { there, there }).Select(there => Landscape(new(there, Mood.Evening), 1.3f, 0, 40))),
            Candlelight(0, 60, 1500),
            .. part.cardTransList,
            AsOne(new FriendsThenDeeds { Friends = who, Deeds = does }),
            HappensNow(does, lit.SelectMany(page => new[] { AsOne(), page })),
            Group("highlight", 0, 0, 0, 0, lit.Select(page => Later(page.Copy()))),
            Group("des", 0, 440, 0, 0,
                five.Select(f => Later(Panel("told", 0, 0, 1330, 120, Color.White, new PopUp(), Text(f.Reply, 54, 0, 0, 1290, weight: 800))))),
        ])).In(Mood.Evening);

        static Node CardOf(string name, Node look, float height, Color color) => Group(name, 0, 0, width, height,
            new Shape { Color = color, Radius = 44 },
            RightMark(width, height), Group("face", 0, 0, width, height, look), WrongSign(150));

        // What each was doing has left something behind.
        static Node Clue(string who)
        {
            var friend = Friend(who, 0, who switch { "jun" => Pose.WakeUp, "owl" => Pose.Read, _ => Pose.Stand }, who switch { "dad" => .9f, "pip" => 1.4f, "rabbit" => 1.1f, _ => 1.2f }, -420);
            return who switch
            {
                "dad" => friend.OnFace(Pic("pancake", 0, 0, 0), -.6f, .62f),
                "jun" => friend.Wears(Clothes.Pyjamas),
                "rabbit" => friend.OnFace(Pic("☁️", 0, 0, 0), .26f, .5f),
                "pip" => AsOne(friend, Pill("cocoa", 5, -210, 150, 110, "#A06A45"), Pic("☕", 165, -370, 160).Turned(-70)),
                _ => friend,
            };
        }
    }

    static Node Lamp(bool shines) => View(new(Place.Street, Mood.Night), 1.2f, 0, 40,
        shines ? null : Flat("dark", 0, 0, 1960, 1120, "#10152EA0", 0), Pic("scenery/street lamp", 0, 50, 960),
        shines ? AsOne(Pic("scenery/street lamp lights", 0, 50, 960).Floating(), Pic("soft light", 0, 330, 900).Floating(), Pic("soft light", 0, -60, 1500).Floating(),
            Friend("fox", -330, Pose.Dance, 1.25f, -420), Friend("pip", 330, Pose.Dance, 1.4f, -420)) : null);

    static Node DogOnTheWall(float x, float size) => AsOne(
        Scenic.Box(0, 0, 1960, 1120, 0, "#FFE6AE", "#F7C97C"),
        Candlelight(x, 60, 1150),
        Pic($"{HandAsDog}/shadow", x, 40, size).Floating().Wobbles(5, .6f, .4f).Wobbles(5, 1.4f, .4f));

    public Node V4() => SteppedTale.Then(new Intro_C8_L21_V4(), ChangingPhotos.Of(new C8_L21_V4_quiz(), Place.Night,
            ("lamp", Lamp(false), Lamp(true), "At ten somebody mended the line.", "Here I am again! Did you miss me?", "mum"),
            ("carrot",
                Page(new Backdrop(Place.Kitchen, Mood.Night), Friend("dad", -230, Pose.Hold, 1.1f, holds: "🔦").FacingRight(), Pic("🥕", 250, -110, 560)),
                Page(
                    new Backdrop(Place.Kitchen, Mood.Evening),
                    Candlelight(200, 200, 1100),
                    Friend("dad", -250, Pose.Shrug, 1.15f).Feels(Feeling.Surprised), Pic("🥕", 220, -90, 600), Pic("🔥", 400, 200, 260).Floating()),
                "What did Dad find in the drawer?", "I can't burn, but I'm good for your eyes.", "rabbit"),
            ("sky",
                Page(new Backdrop(Place.Hills, Mood.Night), Pic("⭐", -110, 330, 260), Pic("⭐", 800, 330, 230), Pic("☁️", -420, 220, 760), Pic("☁️", 430, 160, 820)),
                Page(new Backdrop(Place.Hills, Mood.Night),
                [
                    .. Enumerable.Range(0, 26).Select(i => Pic("⭐", i * 271 % 1800 - 900, i * 397 % 420 + 90, 80 + i % 3 * 40)),
                    Friend("jun", -190, Pose.PointUp, 1.05f), Friend("mei", 190, Pose.Cheer, 1.05f),
                ]),
                "What can you see when all the lamps are off?", "We were here all the time.", "owl"),
            ("door",
                Page(Place.Room, Pic("🚪", 0, 20, 980), Pic("soup", 460, -290, 360)),
                Page(Place.Room,
                    Pic("scenery/open door", 0, 20, 1060).Floating(), Friend("👩🏻‍🦰", -30, Pose.Hold, 1, -420, "soup")),
                "Knock, knock! Who didn't want to be alone?", "Good evening! I'm number nine.", "grandma"),
            ("hand",
                Page(Place.Room, Pic("🤚🏻", 0, 0, 800)),
                Page(Place.Room, DogOnTheWall(300, 900), Friend("🐕", -620, Pose.Sit, 1.3f).Feels(Feeling.Surprised)),
                "It has five fingers and can't bark. Or can it?", "Woof! Now fold your thumb.", "fox")),
        ("jun", "At eight the whole street was dark.",
            Page(
                new Backdrop(Place.Street, Mood.Night),
                Pic("scenery/street lamp", 480, 50, 960), Pic("scenery/street lamp lights", 480, 50, 960).Floating().Leaves(.8f),
                Flat("dark", 0, 0, 1960, 1120, "#10152EB8", 0).Appears(.8f),
                Friend("jun", -300, Pose.PointUp, 1.6f, -440).Feels(Feeling.Surprised))),
        ("jun", "Dad was looking for candles. He found a carrot.",
            Dark(0, 0, 1000, Friend("dad", 60, Pose.Hold, 1.1f, holds: "🥕").Feels(Feeling.Surprised), Friend("mouse", -420, Pose.Hold, 1.3f, holds: "🕯️"))),
        ("jun", "Suddenly there were a hundred stars.",
            Page(new Backdrop(Place.Hills, Mood.Night),
            [
                .. Enumerable.Range(0, 24).Select(i => Pic("⭐", i * 271 % 1800 - 900, i * 97 % 430 + 60, 50 + i % 3 * 26).Comes(.3f + i * .08f)),
                Friend("jun", -160, Pose.PointUp, 1.1f),
                Friend("mei", 260, Pose.Cheer, 1.05f),
            ])),
        ("jun", "The neighbours came out with chairs.",
            Page(new Backdrop(Place.Street, Mood.Night),
            [
                Candlelight(0, -200, 1000),
                .. new[] { ("👩🏻‍🦰", -560f), ("dad", 0f), ("👨🏻‍🦱", 560f) }.SelectMany(n => new[]
                {
                    Pic("🪑", n.Item2, -170, 560),
                    Friend(n.Item1, n.Item2, Pose.Sit, .95f, -330),
                }),
                Pic("🕯️", -280, -330, 200),
                Pic("🕯️", 280, -330, 200),
            ])),
        ("jun", "We played shadows on the wall. My hand was a dog.",
            Page(Place.Room,
                DogOnTheWall(380, 960),
                Pic("🕯️", -320, -230, 330), Friend("jun", -640, Pose.Point, 1.25f).FacingRight().Feels(Feeling.Laughs))),
        ("jun", "When the light came back, everybody said \"Oh no!\"",
            Page(Place.LivingRoom,
                Pic("💡", 0, 350, 260).Comes(.4f),
                Friend("mei", -600, Pose.Head, 1).Feels(Feeling.Sad),
                Friend("jun", -200, Pose.Stand, 1).Feels(Feeling.Sad),
                Friend("dad", 240, Pose.Stand, .95f).Feels(Feeling.Sad),
                Friend("mum", 620, Pose.PointUp, .95f).FacingRight(),
                Pic("switch", 800, 130, 140))));

    public Node V5()
    {
        // There feet stand above the signs.
        const float Floor = -215;
        static Node Evening(Place place, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, Mood.Evening), with);
        // With each answer one sees who it was.
        (string Line, string Answer, string Right, string Wrong, Node Happens)[] asked =
        [
            ("It's black, it's flat, and it has your feet.", "shadow", "Say hello to your shadow!", "It's never in a book.",
                Wall(250, OnTheWall("mouse", 360, 1.15f), Friend("mouse", -420, Pose.Cheer, 1.8f, -420).FacingRight())),
            ("It lives in my storybook and wears pink socks.", "monster", "He's a very shy monster.", "Light can't make it.",
                Evening(Place.Bedroom, Pic("monster", 60, 0, 800), Pic(Sock, -60, -290, 170), Pic(Sock, 190, -290, 170), Pic("📖", 60, 60, 460).Floating())),
            ("At noon it's short, and in the evening it's long.", "shadow", "Evening shadows have long legs.", "Look at the ground!",
                Evening(Place.Hills, LongShadow("panda", -420, -330), Friend("panda", -420, Pose.Cheer, 1.2f))),
            ("It has three eyes, so it needs three glasses.", "monster", "The monster reads well now.", "Count the eyes!",
                Evening(Place.Library, [Pic("monster", -60, 0, 860), .. SideBySide(3, 150).Select((x, i) => Pic("👓", x - 60, i == 1 ? 130 : 90, 190).Floating()), Pic("📕", 560, -200, 330)])),
            ("Turn off the torch, and it's gone.", "shadow", "No light, no shadow.", "It needs a lamp.",
                Page(Place.Room, Flat("dark", 0, 0, 1960, 1120, "#10152E", 0), Eyes(-160, 40, 130))),
            ("It screamed, and I screamed. Now we're friends.", "monster", "We were both a bit scared.", "The other one can't speak.",
                Evening(Place.Garden, Friend("rabbit", -380, Pose.Dance, 1.2f), Pic("monster", 330, -40, 760).Hops(), Pic("❤️", -20, 330, 230).Comes(.3f))),
            ("My lamp, your lamp, every lamp in town!", "power cut", "Yes, it was a power cut.", "Look out of the window!",
                Page(new Backdrop(Place.Street, Mood.Night), [Flat("dark", 0, 0, 1960, 1120, "#10152EA0", 0), .. new[] { "fox", "owl", "bear" }.Select((who, i) => Friend(who, (i - 1) * 540, Pose.Hold, 1.15f, holds: "🕯️"))])),
            ("Only my lamp is off, and Mum is singing.", "bedtime", "Shh! Close your eyes.", "The street is still bright.",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("mei", 260, Pose.SleepInBed, 1.3f), Friend("mum", -500, Pose.Hush, 1.1f))),
            ("The fridge is warm, and the lift is asleep.", "power cut", "We ate all the ice cream. We had to!", "Is the fridge tired? No!",
                Page(new Backdrop(Place.Kitchen, Mood.Night), Candlelight(0, 0, 1100), Friend("jun", -520, Pose.Eat, 1.2f, holds: "🍦"), Friend("bear", 0, Pose.Eat, 1.2f, holds: "🍧"), Friend("mouse", 500, Pose.Eat, 1.5f, holds: "🍨"))),
            ("My teeth are clean. \"Only one more page!\"", "bedtime", "All right, two.", "I'm in my pyjamas.",
                Evening(Place.Bedroom, Friend("mei", -300, Pose.Beg, 1.25f).Wears(Clothes.Pyjamas), Friend("mum", 380, Pose.Read, 1.15f))),
        ];
        // Each question has its own two: whoever stands before a lamp and the monster at home, and later a dark house beside a bedroom.
        string[] shadows = ["mouse", "rabbit", "panda", "owl", "fox", "mei"];
        Node[][] looks =
        [
            [.. shadows.Select(who => AsOne(Pic($"outline/{who}", 120, 10, 700).Floating(), Friend(who, -170, Pose.Cheer, who == "mouse" ? 1.05f : .85f, -475)))],
            [
                // In bed, with a book, at the stove, in the library, at a party and in the bath.
                AsOne(Monster(), Duvet(-20, -400, 860, 250, Color.Blue)),
                AsOne(Monster(), Pic(Sock, -125, -365, 150), Pic(Sock, 75, -365, 150), Pic("📖", 280, -10, 330).Floating()),
                AsOne(Monster(), Pic("cooks-hat", -30, 250, 330).Floating(), Pic("frying-pan", 325, 35, 260).Floating().Mirrored()),
                AsOne(Monster(), Pic("📚", 310, -330, 330)),
                AsOne(Monster(), Pic("🎈", 330, 190, 330).Floating(), Pic("🎁", -330, -340, 280)),
                Bath(0, -290, 900, Pic("monster", 0, -40, 620).Floating(), Pic("rubber-duck", 300, -110, 200).Floating()),
            ],
            [Dark(Place.Street, "fox"), Dark(Place.LivingRoom, "panda"), Dark(Place.Kitchen, "bear"), Dark(Place.Room, "owl")],
            [ToBed("jun"), ToBed("mei", Friend("mum", -290, Pose.Sing, .85f, Floor)), ToBed("rabbit"), ToBed("mei", Friend("dad", -290, Pose.Read, .8f, Floor))],
        ];
        string[] names = ["shadow", "monster", "power cut", "bedtime"];
        var part = new C8_L21_V5
        {
            isRightAnswer = true,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            rightText = [.. asked.Select(a => a.Right)],
            rightText_audio = Spoken(asked.Select(a => a.Right)),
            wrongText = [.. asked.Select(a => a.Wrong)],
            wrongText_audio = Spoken(asked.Select(a => a.Wrong)),
            cards = [.. names.Select(name => new Card { _identifier = name })],
            cardTransList =
            [
                .. names.Select((name, i) => Group(name, (i % 2 * 2 - 1) * 480, 85, 940, 880,
                    new Shape { Color = Color.Clear },
                    RightMark(940, 880),
                    Group("face", 0, 0, 940, 880, AsOne([new TurnsWithQuestions { First = i / 2 * shadows.Length }, .. looks[i].Select(Later)])),
                    WrongSign(260),
                    Pill("sign", i >= 2 ? 0 : i == 0 ? 110 : -60, i < 2 ? 352 : -375, i < 2 ? 440 : 520, i < 2 ? 110 : 120, "#FFF6DC", Text(name, i < 2 ? 78 : 84, 0, 0, 420, weight: 800)))),
            ],
        };
        foreach (var later in part.cardTransList[2..]) later.Hide();
        return On(Place.Bedroom, Scene(part,
        [
            // Each question is asked somewhere else in the dark house.
            WithEachQuestion(new[] { Place.Bedroom, Place.LivingRoom, Place.Kitchen, Place.Library, Place.Room, Place.Bathroom }.Select(there => AsOne(Landscape(new(there, Mood.Evening), 1.3f, -280, 40), Candlelight(-300, 60, 1300)))),
            .. part.cardTransList,
            HappensNow(part.cardTransList, asked.Select(a => a.Happens)),
        ])).In(Mood.Evening);

        static Node Monster() => Pic("monster", -30, -115, 700);

        static Node Half(Backdrop place, params IEnumerable<IPiece?> with) =>
            Group("half", 0, -85, World.Width / 2, World.Height, new Mask(), Group("view", 0, 0, World.Width, World.Height, View(place, 1.3f, 0, 120, with)));

        static Node Dark(Place place, string who) => Half(new(place, Mood.Night),
            Flat("dark", 0, 0, 1960, 1120, "#0B1030B0", 0), Pic("soft light", -60, 100, 1000).Floating(), Friend(who, 0, Pose.Hold, 1.15f, Floor, "🕯️"));

        static Node ToBed(string who, Node? with = null) => Half(new(Place.Bedroom, Mood.Evening), Friend(who, with is null ? 0 : 150, Pose.SleepInBed, with is null ? .95f : .8f, Floor), with);
    }

    // It lies on the grass, from the feet on.
    static Node LongShadow(string who, float x, float foot)
    {
        var lying = AsOne(Pic($"outline/{who}", 760, 420, 1700).Floating().Turned(-62));
        (lying.Position, lying.Scale) = (new(x, foot), new(1, .3f));
        return lying;
    }

    public Node V6()
    {
        static Node Room(float x, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Bedroom, Mood.Evening), [Candlelight(x, -60, 1050), .. with]);
        return Song("mei,rabbit",
            ("What were you doing at eight last night?",
                Room(-300, Friend("mei", -300, Pose.Sing, 1.2f), Friend("jun", 480, Pose.Hold, 1.05f, holds: "🔦"))),
            ("I was reading a book, and there was no light!",
                Room(0, Friend("mei", 0, Pose.Read, 1.35f))),
            ("What were you doing at eight, my dear?",
                Room(260, Friend("rabbit", 260, Pose.Sing, 1.25f), Friend("jun", -500, Pose.Hold, 1.05f, holds: "🔦"))),
            ("I was washing my face, and I washed my ear!",
                Room(0, Friend("rabbit", 0, Pose.Wash, 1.2f), Pic("💦", 160, 220, 190))),
            ("Suddenly, suddenly, what's on the wall?",
                Wall(250, Monster(380, 1.25f), Friend("mei", -680, Pose.Shoulders, 1.15f, -400), Friend("rabbit", -330, Pose.Ears, 1.15f, -400))),
            ("A monster so big, and a mouse so small!",
                Wall(250, Monster(250, 1.5f), Friend("mouse", 0, Pose.Cheer, .9f, -400), Friend("mei", -640, Pose.Laugh, 1.3f, -420))));
    }
}
