using System.Runtime.CompilerServices;
using static Kestova.Lessons.Pages;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody waits at the waterhole, and the elephant drinks it up. Then he gives it back: as a shower.</summary>
public sealed partial class C9_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("At the waterhole", "🦓");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.Hills,
        Place.River,
        Place.Meadow,
        Place.Hills,
        Place.Hills,
        Place.River,
        Place.Zoo,
        Place.Hills,
    ];

    public override string[] Hosts => ["pip", "pip", "pip", "mei", "pip", "rabbit", "owl", "jun", "fox"];

    public override Word[] Words =>
    [
        new("waterhole", WaterHole),
        new("herd", Herd),
        new("rhino", "🦏"),
        new("antelope", Antelope),
        new("a lot of", "a lot of biscuits"),
        new("a few", AFew),
    ];

    public override Phrase[] Phrases => [("There are a lot of zebras.", "🦓"), ("Only a few lions are thirsty.", "🦁")];

    public override Phrase[] Tale =>
    [
        "Everybody waits for Elephant to finish his drink.",
        "At last he lifts his trunk, and the waterhole is empty.",
        "\"Sorry!\" he says, and gives them all a shower.",
    ];

    const string WaterHole = "pool in the savanna", Antelope = "antelope", Leaping = "leaping antelope", Hornless = "deer without antlers", Herd = "herd", ALot = "a lot of biscuits", AFew = "a few biscuits", Warthog = "warthog", Empty = "empty waterhole", Mud = "mud hole";

    [ModuleInitializer]
    internal static void Paint()
    {
        // Reeds and stones lie round it.
        Sprite.Paint(WaterHole, () =>
        [
            Pic("scenery/reeds", -225, 90, 170), Pic("scenery/reeds", 215, 95, 150),
            Shore(1, 1, "#E8CD8E", "#C9A968"), Shore(.91f, .88f, "#A5E4FA", "#3F9FE2"), Shore(.6f, .5f, "#5FC3F1", "#3C9ADD"),
            Stroke("M -150 -40 Q -90 -56 -30 -40 M 40 10 Q 110 -8 180 10 M -120 50 Q -70 38 -20 50", 7, "#FFFFFFB0"),
            Pic("🪨", 262, -78, 96), Pic("🪨", -268, -52, 70), Pic("scenery/dune grass", -300, -20, 110),
        ]);
        Sprite.Paint(Empty, () =>
        [
            Shore(1, 1, "#E8CD8E", "#C9A968"), Shore(.9f, .85f, "#D8A652", "#C08C38"),
            Stroke("M -200 0 L -120 20 L -60 -20 L 30 10 L 110 -30 L 200 0 M -120 20 L -100 70 M 30 10 L 50 64 M 110 -30 L 90 -66", 8, "#6F4C28"),
            Pic("🪨", 262, -78, 96), Pic("scenery/dune grass", -300, -20, 110),
        ]);
        // Wet, with bubbles, and it splashes.
        Sprite.Paint(Mud, () =>
        [
            Shore(1, .62f, MudTop, MudFoot), Shore(.88f, .5f, "#8B6D59", "#705646"),
            .. new[] { (-180, 6, 60), (-70, -22, 40), (60, 14, 70), (190, -8, 46), (-290, -58, 34), (280, -64, 40), (296, 42, 26) }.SelectMany(drop => new[]
            {
                Oval(drop.Item1, drop.Item2, drop.Item3, drop.Item3 * .55f, "#A67650", "#7A5133"), Oval(drop.Item1 - drop.Item3 * .15f, drop.Item2 + drop.Item3 * .08f, drop.Item3 * .3f, drop.Item3 * .13f, "#FFFFFF80"),
            }),
        ]);
        Sprite.Paint("savanna", 1536, (canvas, hour) => Grass(canvas, Enum.Parse<Mood>(hour[0])));
        // A deer's body, and straight horns instead of its antlers.
        Sprite.Paint(Antelope, () =>
        [
            .. new[] { -1, 1 }.Select(side => Stroke($"M {side * 26 - 40} 60 C {side * 60 - 40} 0 {side * 20 - 40} -120 {side * 70 - 40} -230", 24, "#4A382C")),
            Group("head", 0, -90, 600, 420, new Mask(), Pic("🦌", 0, 90, 600)),
        ]);
        Sprite.Paint(Hornless, 512, canvas =>
        {
            using var head = SkiaSharp.SKPath.ParseSvgPathData("M 60 110 L 133 120 L 155 133 Q 188 122 230 143 L 250 142 L 271 130 H 330 L 450 500 H 60 Z");
            canvas.ClipPath(head, antialias: true);
            Drawn.Put(canvas, "deer jumps", 0, 0, 512);
        });
        Sprite.Paint(Leaping, () => [Stroke("M -103 -130 C -125 -190 -145 -240 -110 -290", 22, "#4A382C"), Stroke("M -43 -130 C -35 -190 -20 -240 10 -288", 22, "#4A382C"), Pic(Hornless, 0, 0, 600)]);
        Sprite.Paint(Warthog, () =>
        [
            Stroke("M 0 0 C 40 -40 10 -90 40 -130", 18, "#5A4030").At(165, 30),
            Pic(Dyed("🐖", "#A98264"), 0, 0, 600),
            Stroke("M 0 0 C -60 0 -80 -40 -70 -90", 26, "#FFFBF0", "#E8DCC0").At(-150, 0), Stroke("M 0 0 C 60 0 80 -40 70 -90", 26, "#FFFBF0", "#E8DCC0").At(-10, 0),
        ]);
        foreach (var (who, cleanX, cleanY) in new[] { ("🦛", 110, 60), ("🦏", 90, 40), (Warthog, 0, 0), ("🐘", 0, 0), ("🐾🦊", 215, -90) })
            Sprite.Paint($"{who} in mud", 1024, canvas =>
            {
                // Wet mud shines.
                using var mud = SkiaSharp.SKColorFilter.CreateColorMatrix([.22f, .46f, .1f, 0, 0, .14f, .31f, .07f, 0, 0, .1f, .21f, .05f, 0, 0, 0, 0, 0, 1, 0]);
                using var paint = new SkiaSharp.SKPaint { ColorFilter = mud };
                canvas.SaveLayer(paint);
                Drawn.Put(canvas, who, 0, 0, 1024);
                canvas.Restore();
                // In one place it has run down, and shows who he is.
                using var clean = SkiaSharp.SKPath.ParseSvgPathData("M 560 330 C 600 270 720 280 740 350 C 760 420 720 440 716 500 C 700 540 670 520 668 470 C 640 450 620 520 600 500 C 570 450 530 400 560 330 Z");
                clean.Offset(cleanX, cleanY);
                canvas.ClipPath(clean, antialias: true);
                Drawn.Put(canvas, who, 0, 0, 1024);
            });
        Sprite.Paint(Herd, () => [Kit.Herd("🐃", 9, 0, -270, 560, 330, 260)]);
        Sprite.Paint(ALot, 512, () => Group("", 0, 0, 600, 600, Plate(30)));
        Sprite.Paint(AFew, 512, () => Group("", 0, 0, 600, 600, Plate(3)));
    }

    // A little grey, since a warmer brown is taken for wood.
    static readonly Color MudTop = "#7B5E4B", MudFoot = "#5E4536";

    // No pool is round.
    static Node Shore(float width, float height, Color color, Color bottom)
    {
        var shore = Cut("M -310 10 C -290 -70 -190 -92 -90 -98 C 0 -128 120 -112 190 -92 C 290 -80 320 -30 300 20 C 290 90 180 110 90 104 C 0 132 -120 122 -190 96 C -280 92 -320 60 -310 10 Z", 10, color, bottom);
        shore.Scale = new(width, height);
        return shore;
    }

    // Seen from the side: three lie there, or thirty totter.
    static IEnumerable<Node> Plate(int biscuits)
    {
        yield return Oval(0, -205, 590, 130, "#9DB6D6");
        yield return Oval(0, -190, 590, 120, "#F4F8FD", "#D8E4F2");
        yield return Oval(0, -182, 450, 76, "#C9DCF2");
        if (biscuits == 3) foreach (var (x, turn) in new[] { (-135, -12), (5, 8), (145, -4) }) yield return Pic("🍪", x, -128 + turn, 150).Floating().Turned(turn);
        else
            for (var row = 0; row < 5; row++)
                foreach (var x in SideBySide(8 - row, 62)) yield return Pic("🍪", x + row * row * 4 - row * 8, -142 + row * 82, 112).Floating().Turned(x % 17);
    }

    // Looks at the water.
    static Node Drinker((int X, int Y, int Size) at) => at.X < 0 ? Pic("🦓", at.X, at.Y, at.Size).Mirrored() : Pic("🦓", at.X, at.Y, at.Size);

    static Node Elephant(float x, float size = 1.7f) => Friend("🐘", x, size: size);

    /// <summary>At the pool everybody looks to the water.</summary>
    static Node Waits(Sprite who, float x, float size = 1) => Friend(who.Name, x, size: size).FacingRight();

    /// <summary>His trunk is in the water, of which less and less is left.</summary>
    static Node Drinks(float x, float size, float water, float left = 1)
    {
        var (mouthX, mouthY) = (x + 202 * size, Ground + 35 * size);
        return AsOne(Pic(WaterHole, mouthX + water * .25f, mouthY + 30, water).Floating().Grows(left, .3f, 3.4f), Waits("🐘", x, size), Oval(mouthX, mouthY - 16, 150, 50, "#5CC4F0"), Oval(mouthX, mouthY - 4, 110, 16, "#FFFFFF88"));
    }

    /// <summary>From the trunk over everybody. No drop lies about afterwards.</summary>
    static IEnumerable<Node> Shower(float x, float y) => Enumerable.Range(0, 70).Select(i =>
        Pic("💧", x, y, 90).Moves(x - 60 - i * 7 % 16 * 85, -320, i * .07f, .9f).Leaves(i * .07f + .9f));

    // Dry grass, and the pool with whoever is there.
    static Node AtWater(params IEnumerable<IPiece?> with) => AtWater(Mood.Day, with);

    static Node AtWater(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Hills, mood), [Plain(mood), Pic(WaterHole, 520, -90, 760), .. with]);

    // Dry yellow grass, and flat trees far away.
    static Node Savanna(params IEnumerable<IPiece?> with) => Page(Place.Hills, [Plain(), .. with]);

    /// <summary>The same from so near, with this place in the middle.</summary>
    static Node Close(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(new(Place.Hills, hour), zoom, -x * zoom, 60 * zoom, [Plain(hour).At(-x * zoom, 60 * zoom).Sized(zoom), .. with]);

    static Node Plain(Mood hour = Mood.Day) => AsOne(
    [
        .. SideBySide(3, PlainWide).Select((x, i) => Stretched((Sprite)$"savanna/{hour}", x, PlainTop - PlainHigh / 2, PlainWide + 2, PlainHigh) is var land && i != 1 ? land.Mirrored() : land),
        Acacia(-560, 60, 330, hour), Acacia(90, 40, 230, hour), Acacia(800, 50, 380, hour),
        // Dry grass, near tufts large.
        .. new[] { (-880, -120, 110), (-300, -90, 90), (330, -110, 100), (620, -170, 130), (-620, -210, 150), (60, -200, 130), (880, -330, 230), (-860, -400, 260), (420, -430, 230), (-260, -450, 220) }.Select(at => Pic("scenery/dune grass", at.Item1, at.Item2, at.Item3).Floating()),
    ]);

    const float PlainTop = 170, PlainHigh = 1170, PlainWide = 2100;

    // Gold as far as one sees, with a path that everybody takes to the water. It goes on where it ends.
    static void Grass(SkiaSharp.SKCanvas canvas, Mood hour)
    {
        canvas.Scale(1536 / PlainWide, 1536 / PlainHigh);
        void Land(string form, Color top, Color foot)
        {
            using var path = SkiaSharp.SKPath.ParseSvgPathData(form);
            Clay.Fill(canvas, path, Tone(top, hour), Tone(foot, hour), hasRim: false, isWood: false);
        }
        Land("M 0 60 Q 260 -10 560 50 T 1140 40 T 1700 50 Q 1900 70 2100 60 V 400 H 0 Z", "#E6CD98", "#DDB970");
        Land("M 0 140 Q 500 100 1050 140 T 2100 140 V 1170 H 0 Z", "#F4D88E", "#CB9640");
        Land("M 1010 142 Q 1120 200 1000 260 T 1060 420 T 640 1170 L 1300 1170 Q 1360 560 1190 400 T 1070 250 Q 1160 190 1026 142 Z", "#FBE9BC", "#E2B868");
        var random = new Random(7);
        for (var i = 0; i < 420; i++)
        {
            var far = i / 420f;
            var (x, y, high) = (40 + random.NextSingle() * 2020, 156 + far * far * 620, 9 + far * 34);
            var blades = Enumerable.Range(-2, 5).Select(blade => FormattableString.Invariant($"M {x + blade * high * .1f} {y} q {blade * high * .08f} {-high * .5f} {blade * high * .32f} {-high * (1.1f - Math.Abs(blade) * .18f)}"));
            Drawn.Line(canvas, string.Concat(blades), Tone(random.Next(4) switch { 0 => "#FFEFB8", 1 => "#D9A64C", 2 => "#C08F3C", _ => "#EBC96C" }, hour).Fade(.8f), 2 + far * 3);
        }
    }

    // The sun goes down over the whole plain.
    static Color Tone(Color colour, Mood hour) => hour switch { Mood.Night => colour.Mix("#33459A", .74f), Mood.Evening => colour.Mix("#B4506A", .24f), Mood.Rain => colour.Mix("#77839A", .36f), _ => colour };

    /// <summary>Its crown is flat and wide, as if somebody had ironed it.</summary>
    static Node Acacia(float x, float y, float size, Mood hour = Mood.Day) => AsOne(
    [
        Stroke($"M {size * .02f} {size * .46f} C {-size * .03f} {size * .25f} {size * .03f} {size * .12f} {-size * .22f} {-size * .08f}", size * .055f, Tone("#9A6E48", hour), Tone("#6F4A2E", hour)).At(x, y),
        Stroke($"M {size * .01f} {size * .25f} C {size * .03f} {size * .1f} {size * .12f} {size * .04f} {size * .26f} {-size * .1f}", size * .042f, Tone("#9A6E48", hour), Tone("#6F4A2E", hour)).At(x, y),
        .. new[] { (-.36f, .06f, .4f, .12f, "#7E9B3E"), (.4f, .08f, .42f, .12f, "#7E9B3E"), (-.16f, .12f, .66f, .17f, "#93AF49"), (.2f, .15f, .62f, .17f, "#8BA845"), (0, .21f, .56f, .13f, "#AAC45C") }
            .Select(leaves => Oval(x + leaves.Item1 * size, y + leaves.Item2 * size, leaves.Item3 * size, leaves.Item4 * size, Tone(leaves.Item5, hour), Tone(leaves.Item5, hour).Darker(.12f))),
    ]);

    public Node V1() => OnStage(new C9_L07_V1(), Place.Hills,
        Turns<C9_L07_V1_Data>(
            // It's far away.
            Close(Mood.Day, 1.3f, 0, Pic(WaterHole, 60, 10, 330).Floating(), Friend("pip", -520, Pose.UseATelescope, 1.6f, -440), Friend("fox", 480, Pose.Think, 1.7f, -520).Feels(Feeling.Hungry)),
            ("pip", "I can see a waterhole!"),
            ("fox hungry", "Is there an ice-cream man, too?")),
        Told<C9_L07_V1_Data>("pip", "The elephant is first. | He's drinking, and drinking, and drinking.",
            Close(Mood.Day, 1.6f, -200, Drinks(-330, 2.35f, 1500, .85f), Friend("pip", -790, Pose.Point, 1.3f, -440))),
        Told<C9_L07_V1_Data>("🦓", "We're a big herd. | There are a lot of zebras today!",
            Savanna(
            [
                // All round the water, the near ones large.
                .. new[] { (-290, 160, 280), (0, 180, 270), (290, 160, 280) }.Select(Drinker),
                Pic(WaterHole, 0, -110, 860),
                .. new[] { (-560, 90, 360), (560, 90, 360), (-740, -90, 460), (740, -90, 460), (-560, -270, 540), (560, -270, 540) }.Select(Drinker),
            ])),
        Told<C9_L07_V1_Data>("🦌", "Antelopes are quick. | But nobody can push an elephant.",
            // She runs against a very big back.
            Close(Mood.Day, 1.5f, 200, Waits("🐘", 380, 2.4f), Pic(Antelope, -1250, -130, 720).Mirrored().Moves(-380, -130, .1f, 1).Moves(-460, -130, 3, .25f).Moves(-380, -130, 3.3f, .25f).Moves(-460, -130, 3.8f, .25f))),
        Told<C9_L07_V1_Data>("🦏", "Out of my way! | Oh! Good afternoon, Mr Elephant.",
            Close(Mood.Evening, 1.4f, -100, Pic(WaterHole, 60, -300, 620).Floating(), Friend("🐘", 560, Pose.Stand, 2.3f, -400), Friend("🦏", -1350, size: 1.7f).FacingRight().Moves(-480, Ground, 0, .9f).Turns(-12, 2, .5f).Turns(0, 3, .5f))),
        Told<C9_L07_V1_Data>("🦁 tired", "Only a few lions are thirsty. | The others are asleep, as always.",
            Savanna(
            [
                Acacia(480, 130, 1000),
                Friend("🐾🦁", 130, Pose.Sleep, .8f, Ground + 60), Friend("🐾🦁", 700, Pose.Sleep, .8f, Ground + 60), Pic("tufts", 420, -330, 1100).Floating(), Pic("💤", 430, 130, 230).Floating(),
                Friend("🦁", -420, Pose.Stand, 1.15f).Feels(Feeling.Tired),
            ])),
        Told<C9_L07_V1_Data>("pip", "What a long queue! | And he's still drinking.",
            Page(new Backdrop(Place.Hills, Mood.Evening),
                Plain(Mood.Evening),
                Drinks(410, 1.5f, 440, .7f),
                Waits("🦏", 130, .75f),
                Waits("🦓", -110, .75f),
                Pic(Antelope, -330, -220, 400).Mirrored(),
                Pic("🦜", -470, -210, 170),
                Friend("fox", -590, Pose.Hold, .85f, holds: "🪙"),
                Friend("pip", -800, Pose.SitOnTheGround, .85f))));

    public Node V2()
    {
        const float Nearer = 1.45f;
        (string Who, Sprite Picture, string Place, string Says)[] guests =
        [
            ("rhino", PictureOf("rhino"), "mud", ""),
            ("lion", "🐾🦁", "tree", "Yawn! Wake me up tomorrow."),
            ("antelope", PictureOf("antelope"), "hill", "I can see you, too!"),
            ("zebra", "🦓", "herd", "Hello, everybody! Who is who?"),
            ("bird", "🦜", "back", "Brush, brush! What a long back!"),
            ("crocodile", "🐊", "water", "Aah! Who wants to join me?"),
        ];
        (string Name, Node[] Look)[] places =
        [
            ("mud", [Pic("scenery/reeds", -330, 120, 300).Floating(), Pic("scenery/reeds", 290, 130, 250).Floating(), Pic(Mud, 0, -50, 920).Floating(), Pic("🪨", 400, -170, 170), Pic("scenery/dune grass", -400, -170, 230).Floating()]),
            ("tree", [Oval(0, -235, 760, 90, "#7A582C60"), Acacia(0, 150, 860)]),
            ("hill", [Hill()]),
            ("herd", [Kit.Herd("🦓", 6, 0, -250, 760, 470, 260)]),
            ("back", [Pic("🦏", 0, 10, 680)]),
            ("water", [Pic(WaterHole, 0, -20, 880).Floating()]),
        ];
        // And its hour.
        Node[] there =
        [
            Landscape(new(Place.Jungle, Mood.Rain)), Wide(Mood.Day), Landscape(new(Place.Mountains, Mood.Evening)),
            Wide(Mood.Evening), Landscape(new(Place.River)), Wide(Mood.Night),
        ];
        static Node Wide(Mood hour) => AsOne(Landscape(new(Place.Hills, hour)), Plain(hour));
        // Where in its place somebody is seen from near.
        const float Away = 5000;
        // Who sleeps or bathes there looks different, and is among the jokes.
        (float X, float Y, float Size)[] spots = [(0, 0, 300), (Away, 0, 300), (0, 190, 270), (0, -150, 230), (60, 210, 260), (Away, 0, 300)];
        // Who has come isn't alone there.
        Node[] jokes =
        [
            Friend("fox", -430, Pose.Head, .7f, -230).Floating(),
            AsOne(Friend("🐾🦁", -60, Pose.Sleep, .85f, -200), Pic("tufts", -100, -235, 800).Floating(), Pic("💤", 170, 170, 170).Floating().Comes(.3f), Friend("mouse", 400, Pose.Carry, .9f, -240, "pillow")),
            Friend("pip", -480, Pose.UseATelescope, .75f, -230).Floating().FacingRight(),
            Pic("❓", 0, 290, 150).Floating().Wobbles(12, .4f),
            Pic("🫧", 330, 170, 200).Floating().Bobs(0, 40, .3f),
            AsOne(Group("bath", 0, 220, 700, 500, new Mask(), Friend("🐊", 0, Pose.Cheer, .85f, -330)), Stroke("M -130 0 Q 0 34 130 0 M -170 20 Q 0 70 170 20", 9, "#FFFFFFC0").At(0, -40), Friend("rabbit", -480, Pose.Think, .75f, -230)),
        ];
        var part = new C9_L07_V2
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            isTutorial = true,
            problems =
            [
                Ask("The rhino is looking for his bed.", "rhino,mud").Reply("Now it's your turn. The others are waiting!"),
                Ask("The lion can't sleep in the sun.", "lion,tree"),
                Ask("The antelope wants to see everything.", "antelope,hill"),
                Ask("The little zebra is lost. She's looking for a lot of stripes.", "zebra,herd"),
                Ask("This bird cleans a big animal with a horn.", "bird,back"),
                Ask("He wants a long, cool bath.", "crocodile,water"),
            ],
            dragItems = [.. guests.Select(g => new Card
            {
                _identifier = g.Who,
                _sprite = g.Picture,
                _rightdescription = g.Says,
                _rightaudio = g.Says == "" ? null : Spoken(g.Says, VoiceOf(g.Picture.Name.Replace("🐾", ""))),
            })],
            dragItemList = [.. guests.Select(g => DragCard(g.Who, 300, 300, g.Picture))],
            tran = [.. spots.Select((at, i) => Later(Group(places[i].Name,
                at.X, at.Y, at.Size, at.Size,
                Group("place", -at.X, -at.Y, 0, 0, there[i].Sized(1 / Nearer), Larger(places[i].Look, .8f).At(0, i == 2 ? -100 : 0), jokes[i]))))],
        };
        // Only the animal itself moves into the landscape, and a rhino is larger than a bird. All have their feet on the ground.
        foreach (var (card, size) in part.dragItemList.Zip([2.1f, 1.8f, 1.75f, 1.4f, 1.2f, 1.9f]))
        {
            var back = card["back"].Get<Shape>()!;
            (back.Color, back.Shadow) = (Color.White.Fade(.01f), 0);
            card["face"].Zoom = size;
            card["face"].Position += new Vector2(0, (size - 1.75f) * 120);
        }
        PlacesFor(part,
        [
            .. places.Zip(
                SideBySide(6, 560),
                (place, x) => Group(place.Name, x, 130, 600, 440, new Shape { Color = Color.Clear }, AsOne(place.Look))),
        ]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.dragItemList[0], part.slotItemList[0], Finger());
        part.gg = Later(Group("near", 0, 0, World.Width, World.Height, Group("there", 0, 0, 0, 0, part.tran).Sized(Nearer)));
        Node[] homes = [.. part.dragItemList.Select(card => Home(card, 0, 0))];
        foreach (var home in homes) home.Get<Shape>()!.Enabled = false;
        return On(Place.Hills, Scene(part,
            // One savanna with tree, mud and hill.
            WithEachQuestion(new[] { Mood.Day, Mood.Day, Mood.Day, Mood.Evening, Mood.Day, Mood.Night }.Select(hour => AsOne(Landscape(new(Place.Hills, hour), 1.5f, 0, 260), Plain(hour).At(0, 230)))),
            Group("places", 0, 0, 0, 0, [new AFewAtATime { things = part.slotItemList, now = ["1,0", "1,5", "0,2", "3,1", "5,4", "5,3"], from = -500, step = 1000 }, .. part.slotItemList]),
            Named("water", Pic(Dyed("💦", Brown), 500, 260, 230).Floating()),
            Group("guests", 0, -215, 0, 0, [new AFewAtATime { things = homes, now = ["5,0", "4,1", "1,2", "4,3", "2,4", "5,2"], from = -210, step = 420 }, .. homes]),
            part.gg,
            part.cursorObj));
    }

    // Its foot is lost in the grass.
    static Node Hill(Mood hour = Mood.Day) => AsOne(
    [
        Cut("M -450 230 C -420 90 -300 40 -230 -90 C -140 -270 150 -270 230 -100 C 300 30 420 80 450 230 Z", 16, Tone("#F0D288", hour), Tone("#DDB058", hour)),
        Stroke("M -210 60 Q -110 10 -20 60 M 60 -70 Q 150 -110 230 -30", 12, "#B98A4480"),
        Pic("🪨", 330, -120, 230), Pic("🪨", -350, -150, 150),
        .. new[] { (-430, 190), (-210, 230), (-20, 170), (170, 210), (420, 190) }.Select(at => Pic("scenery/dune grass", at.Item1, -190, at.Item2).Floating()),
    ]);

    static Node Larger(Node[] look, float size)
    {
        var near = Group("near", 0, 0, 0, 0, look.Select(n => n.Copy()));
        near.Zoom = size;
        return near;
    }

    public Node V5() => OnStage(new C9_L07_V5 { flag = true }, Place.Hills,
        Turns<Mydata>(
            // All night.
            Close(Mood.Night, 1.4f, -200, Drinks(60, 2.3f, 560, .7f), Friend("🦓", -420, size: 1.2f), Friend("pip", -760, Pose.Listen, 1.15f), Pic("🌙", -260, 400, 190).Floating()),
            ("🦓 tired", "Is he still drinking?"),
            ("pip", "Yes. I can hear his ears drinking, too.")),
        Turns<Mydata>(
            Close(Mood.Day, 1.7f, 200, Friend("🐘", 330, Pose.Cheer, 2.6f, -520), Friend("🦓", -560, size: 1.3f).FacingRight()),
            ("🐘 happy", "Aah! That was good. Who's next?")),
        Turns<Mydata>(
            Close(Mood.Day, 1.5f, 0,
                Pic(Empty, 200, -230, 1500).Floating(), Oval(240, -290, 420, 90, "#8FDDF8", "#5CB9F0"), Pic("🐟", 240, -170, 290).Turns(90, 0, .01f), Pic("☂️", 240, 60, 360),
                Friend("🦓", -560, Pose.Cheer, 1.5f, -400).FacingRight().Feels(Feeling.Surprised)),
            ("🦓 surprised", "The waterhole is empty!")),
        Turns<Mydata>(
            Close(Mood.Day, 1.9f, -200, Friend("🐘", 300, Pose.Sit, 2.5f, -430).Feels(Feeling.Shy), Friend("pip", -560, Pose.Head, 1.5f, -430).Feels(Feeling.Surprised)),
            ("🐘 shy", "Oh! Sorry! It was only a small sip.")),
        Turns<Mydata>(
            Close(Mood.Day, 1.4f, 100, Elephant(380, 2.3f).Turns(-5, .6f, .3f).Turns(5, 1, .3f).Turns(-5, 1.4f, .3f).Turns(14, 2, .6f),
                Friend("pip", -740, Pose.Eyes, 1.2f), AsOne(Friend("fox", -300, Pose.Eyes, 1.25f), Splash(-300, 20, 220), Splash(-290, 335, 110))),
            ("🐘", "One moment, please. Close your eyes!")),
        Turns<Mydata>(
            Savanna(
            [
                Friend("🐘", 560, Pose.Water, 1.9f),
                Friend("🦁", -60, Pose.Dance, 1.1f).Feels(Feeling.Happy),
                Pic("🦏", -420, -160, 400),
                Friend("pip", -760, Pose.Jump, 1),
                .. Shower(330, 330),
            ]),
            ("🦁 laughs", "A shower! That's a lot of water!")),
        Turns<Mydata>(
            Close(Mood.Evening, 1.5f, 0, Friend("🐘", 560, Pose.Sit, 1.7f, -400), Friend("fox", -60, Pose.Cheer, 1.6f, -480).Feels(Feeling.Proud),
                Friend("pip", -620, Pose.Clap, 1.3f, -420), Pic("✨", -330, 260, 190).Floating(), Pic("✨", 230, 330, 150).Floating()),
            ("fox proud", "I was brown, and now I'm Fox again!")));

    public Node V7()
    {
        (string Line, string Notes, int Page)[] rhyme =
        [
            ("Down at the waterhole, under the sun,", "C3+E4 E4 F4 G4 C3+G4 A4 G4:2", 0),
            ("Zebras come,", "F3+A4 A4 C5:2", 1),
            ("Antelopes run.", "G3+B4 B4 D5:2", 2),
            ("A big herd of buffaloes stands in a row,", "C3+C5 C5 B4 A4 F3+A4 G4 F4:2", 3),
            ("A few sleepy lions are slow.", "C3+E4 F4 G4 G3+E4 D4:2", 4),
            ("Here comes the rhino with mud on his toes,", "C3+G4 G4 A4 G4 F3+A4 C5:2", 5),
            ("Splash, splash!", "G3+D5 - G3+D5 -", 6),
            ("Mud on his nose!", "C3+C5 B4 A4 G4", 6),
            ("Who's drinking now?", "F3+A4 A4 C5 A4", 7),
            ("His trunk is so long!", "C3+G4 E4 G3+D4 G4:2", 7),
            ("Slurp, slurp!", "C3+C4 - C3+C4 -", 8),
            ("Gulp, gulp!", "G3+B3 - G3+B3 -", 8),
            ("Listen to his song.", "F3+F4 A4 C5 G3+B4:2", 8),
            ("All gone!", "C3+G4 C5:2", 9),
            ("He showers everyone!", "G3+D5 D5 B4 C3+C5:3", 10),
        ];
        // From noon until the next morning, and each time from another side, very near.
        Node[] pages =
        [
            Close(Mood.Day, 1.4f, 0, Pic("☀️", 430, 320, 330), Friend("owl", -690, Pose.Sing, 1.3f, -330), Pic(WaterHole, 160, -230, 1350).Floating(), Friend("🦩", 60, Pose.Stand, .9f, -210).Floating(), Friend("🦩", 420, Pose.Bow, .9f, -250).Floating()),
            AtTheShore(Mood.Day, SideBySide(3, 620).Select(x => Mirrors("zebra eats", x + 60, 800))),
            Close(Mood.Evening, 1.5f, 200, Pic(Leaping, 1500, 130, 430).Floating().Moves(560, 130, 0, .6f), Friend("pip", -60, Pose.Head, .8f, -430).Feels(Feeling.Surprised),
                Pic(Leaping, 1300, 100, 800).Floating().Moves(-130, 150, 0, .6f), Pic("💨", 720, -260, 420).Floating()),
            Close(Mood.Evening, 1.3f, -200, SideBySide(5, 400).Select((x, i) => AsOne(Pic("🐃", x, -90, 640), i % 2 == 0 ? AsOne() : Pic("🦜", x - 70, 150, 190).Floating()).Bobs(0, 20, i * .1f))),
            Close(Mood.Evening, 1.5f, 0, Acacia(260, 230, 1250, Mood.Evening), Friend("🐾🦁", -380, Pose.Sleep, 1.1f, -230), Friend("🐾🦁", 470, Pose.Sleep, 1.1f, -230), Pic("tufts", -380, -270, 1000).Floating(), Pic("tufts", 470, -270, 1000).Floating(), Pic("💤", 60, 290, 230).Floating(),
                Pic("🐌", -1000, -280, 260).Moves(60, -280, 0, 1.9f)),
            View(new(Place.Jungle), 1.5f, 0, 60, Friend("bear", -620, Pose.Laugh, 1.35f, -440), AsOne([Pic("🦏", 0, 0, 960), .. new[] { -190, -70, 150, 260 }.Select((x, i) => Splash(x, -290 - i % 2 * 40, 150))]).At(1400, 20).Moves(260, 20, 0, 1.2f)),
            View(new(Place.Jungle), 1.3f, 200, 60, Pic(Mud, 260, -320, 1300).Floating(), Muddy(0).Sized(1.45f).At(260, 130).Bobs(0, 60, .1f).Bobs(0, 60, .9f),
                AsOne(Friend("bear", -620, Pose.Head, 1.35f, -440).Feels(Feeling.Surprised), Splash(-620, -60, 260), Splash(-600, 330, 150)), Pic(Dyed("💦", Brown), -240, 60, 330).Floating()),
            Close(Mood.Night, 1.5f, -200, Drinks(-1010, 4.4f, 1400), Eyes().Sized(.8f).At(260, -200), Friend("pip", 740, Pose.UseATelescope, 1.3f, -440)),
            Close(Mood.Night, 2, 300, Drinks(-130, 2.7f, 1000, .7f), Friend("fox", -740, Pose.PlayTheTrumpet, 1.2f, -420), Pic("🎶", 700, 330, 260).Floating()),
            Close(Mood.Day, 1.5f, 0, Friend("🐘", 330, Pose.Sit, 1.9f, -210).Feels(Feeling.Shy), Pic(Empty, 60, -290, 1350).Floating(), Pic("🐟", -130, -250, 260).Floating(), Friend("rabbit", -690, Pose.Head, 1.3f, -430).Feels(Feeling.Surprised)),
            Close(Mood.Day, 1.3f, -100,
            [
                Friend("🐘", 560, Pose.Water, 2), Friend("🦓", 0, Pose.Cheer, 1.3f), Friend("🐾🦁", -390, Pose.Cheer, 1.2f), Friend("owl", -760, Pose.Shelter, 1.05f),
                .. Shower(330, 330),
            ]),
        ];
        var part = new C9_L07_V7
        {
            txt = [.. rhyme.Select(r => r.Line)],
            sound = "tune@marimba:" + string.Join(' ', rhyme.Zip(C9_L07_V7.Seconds, (line, seconds) => SpokenSong.Fit(seconds, line.Notes))),
        };
        var times = rhyme.Zip(C9_L07_V7.Seconds).GroupBy(line => line.First.Page).Select(page => page.Sum(line => line.Second));
        part.obj = Group("pictures", 0, 0, World.Width, World.Height, [new ActiveObject { s_objs = pages, t_intervals = [.. times] }, .. pages]);
        return Scene(part, part.obj);
    }

    const float Shoreline = -100;

    // Whoever drinks sees himself.
    static Node AtTheShore(Mood hour, params IEnumerable<IPiece?> there) => Page(new Backdrop(Place.Hills, hour), [Plain(hour), Flat("water", 0, Shoreline - 260, 1980, 520, "#5CC4F0", 0), .. there]);

    static Node Mirrors(Sprite who, float x, float size)
    {
        var below = Pic(who, x, Shoreline - size * .46f, size).Floating();
        (below.Scale, below.Opacity) = (new(1, -1), .4f);
        return AsOne(below, Pic(who, x, Shoreline + size * .42f, size).Floating());
    }

    // Everybody is at the waterhole, and Fox has brought biscuits.
    public Node V8()
    {
        static Node Plates(params IEnumerable<IPiece?> with) => View(new(Place.Zoo), 1.3f, 0, 40, [Table(200, -420, 1250, 240), .. with]);
        Node hungry = Friend("fox", -640, Pose.Beg, 1.1f, -410).Feels(Feeling.Hungry), asks = Friend("bear", -640, Pose.Beg, 1.05f, -410);
        return By(new C9_L07_V8(), () => AskOnPages(Place.Zoo, "jun",
            new QuestionPage("A hundred buffaloes walk together. What do we call them?", "herd", Close(Mood.Evening, 1.2f, 0,
                Spot("rhino", "🦏", -600, -150, 460, it => it),
                Spot("herd", 280, -90, 1150, 620, Kit.Herd("🐃", 12, 280, -400, 1150, 520, 330), Kit.Herd("🐃", 12, 280, -400, 1150, 520, 330)))).Then(Close(Mood.Evening, 1.2f, 0, Kit.Herd("🐃", 17, 0, -440, 1900, 640, 430).Moves(-60, -440, .1f, 2))),
            new("Who has thick skin and a horn on his nose?", "rhino", View(new(Place.River), 1.3f, 0, 40,
                Spot("antelope", Antelope, -480, -110, 560, it => it),
                Spot("rhino", 380, -60, 700, 700, Friend("🦏", 380, Pose.Stand, 1.6f, -400), Friend("🦏", 380, Pose.Jump, 1.6f, -400), Pic("🎈", -170, 300, 260).Floating().Leaves(.4f), Pic("burst-balloon", -210, 300, 270).Floating().Comes(.4f)))),
            new("Fox wants … biscuits. Thirty, please!", "a lot of", Plates(
                hungry,
                Spot("a few", AFew, -60, 5, 460, it => it),
                Spot("a lot of", 500, 20, 500, 500, Pic(ALot, 500, 20, 500),
                    new Instead { of = hungry }, Pic(ALot, 500, 20, 500),
                    AsOne(Enumerable.Range(0, 9).Select(i => Pic("🍪", 480, 0, 130).Floating().Moves(-60, 330 - i % 3 * 50, .1f + i * .2f, .35f).Moves(-470, 40, .45f + i * .2f, .35f).Leaves(.85f + i * .2f))),
                    Friend("fox", -620, Pose.Eat, 1.15f, -410, "🍪").Round(.75f)))),
            new("She has thin legs, and she jumps over the grass.", "antelope", Savanna(
                Friend("pip", 60, Pose.SitOnTheGround, .75f),
                Spot("herd", -560, -130, 600, 460, Kit.Herd("🐃", 3, -560, -400, 500, 460, 120)),
                Spot("antelope", 560, -110, 520, 560, Pic(Antelope, 560, -110, 560), Oval(60, -345, 420, 50, "#8A6A3070"),
                    Pic("scenery/dune grass", 380, -300, 330).Floating().Turns(-24, .1f, .2f), Pic(Leaping, 560, -110, 660).Floating().Moves(20, 210, .1f, .5f)))),
            new("The dentist says: Only … biscuits!", "a few", Plates(
                asks, Friend("👩🏻‍⚕️", -330, Pose.Refuse, 1.05f, -410),
                Spot("a lot of", ALot, 600, -10, 430, it => it),
                Spot("a few", 130, -10, 430, 430, Pic(AFew, 130, -10, 430),
                    new Instead { of = asks }, Friend("bear", -640, Pose.Hold, 1.05f, -410, "🍪").Feels(Feeling.Cries)))),
            new("Where do thirsty animals meet?", "waterhole", Close(Mood.Night, 1.3f, 0, Pic("🌕", -330, 380, 200).Floating(),
                Spot("hill", -560, -170, 560, 420, Larger([Hill(Mood.Night)], .7f).At(-560, -170)),
                Spot("waterhole", 330, -100, 900, 560, Pic(WaterHole, 330, -100, 900),
                    Pic(WaterHole, 330, -100, 900), Friend("🐘", 760, Pose.Water, 1.3f), AsOne([Friend("🦓", 330, Pose.Cheer, .9f), Friend("🦁", 20, Pose.Dance, .9f), .. Shower(620, 200)]))))));
    }
}
