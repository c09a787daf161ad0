using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everyone comes to Pip's party with a mask. Who is who?</summary>
public sealed class C2_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The dress-up box", "🎭");

    public override Place[] Places =>
    [
        Place.Party,
        Place.Island,
        Place.Theatre,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Snow,
        Place.CampSite,
        Place.Farm,
    ];

    public override string[] Hosts => ["pip", "rabbit", "mei", "zarir", "mouse", "owl", "panda", "fox"];

    const string Party = "party table", Mask = "party mask";

    // As somebody wears them.
    const string WornMask = "party mask on a face", WornTie = "tie with a collar";

    const string Clown = "laughing clown", Curls = "clown's curls", RedNose = "clown's nose";

    const string DressingRoom = "mirror with lamps and a rail of clothes";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Party, () =>
        [
            Pic("🎈", -190, 150, 260),
            Pic("🎈", 190, 170, 260),
            Pic("🎂", 0, 10, 330),
            Box(0, -170, 560, 60, 26, "#FF8FB8", "#E0608F"),
            Box(-200, -240, 44, 110, 14, "#C98E5C"),
            Box(200, -240, 44, 110, 14, "#C98E5C"),
        ]);
        Sprite.Paint(Mask, 512, canvas =>
        {
            // Eyes look out of its two holes.
            const string outline = "M 30 210 Q 140 120 256 190 Q 372 120 482 210 Q 506 370 392 396 Q 300 404 256 326 Q 212 404 120 396 Q 6 370 30 210 Z";
            const string holes = "M 92 282 a 62 46 0 1 0 124 0 a 62 46 0 1 0 -124 0 Z M 296 282 a 62 46 0 1 0 124 0 a 62 46 0 1 0 -124 0 Z";
            Drawn.Line(canvas, "M 256 190 Q 210 90 150 40", "#FF7FA8", 54);
            Drawn.Line(canvas, "M 256 190 Q 300 90 362 40", "#3DB8FF", 54);
            Drawn.Line(canvas, "M 256 190 V 26", "#FFC93C", 54);
            Drawn.Fill(canvas, $"{outline} {holes}", "#B67BFF", "#7A3FD6");
            Drawn.Line(canvas, outline, "#FFD23F", 14);
            Drawn.Line(canvas, holes, "#FFD23F", 12);
        });
        Sprite.Paint(WornMask, 512, canvas =>
        {
            using var shadow = ShadowBelow(10);
            canvas.SaveLayer(shadow);
            Drawn.Put(canvas, Mask, 20, 10, 472);
            canvas.Restore();
        });
        Sprite.Paint(WornTie, 512, canvas =>
        {
            using var shadow = ShadowBelow(8);
            canvas.SaveLayer(shadow);
            Drawn.PutAround(canvas, "tie", 256, 256, 480);
            Drawn.Fill(canvas, "M 256 62 L 172 14 L 126 62 L 196 128 Z M 256 62 L 340 14 L 386 62 L 316 128 Z", Color.White, "#D5D9EE");
            canvas.Restore();
        });
        Sprite.Paint(Clown, 1024, canvas => PaintClown(canvas, true));
        Sprite.Paint(Curls, 1024, canvas => PaintClown(canvas, false));
        Sprite.Paint(RedNose, 256, canvas => Ball(canvas, 128, 128, 240, 240, "#FF3B4E"));
        Sprite.Paint(DressingRoom, 1536, PaintDressingRoom);
        foreach (var face in new[] { "head of a frog", "🤖", Clown }) Sprite.Paint(Worn(face), 1024, canvas => PaintWorn(canvas, face));
        foreach (var (who, pose, thing, x, y, size) in players) Sprite.Paint(ShadowOf(who), 1024, canvas => PaintShadow(canvas, Doing(who, pose), thing, new(x, y), size));
        foreach (var thing in new[] { "🎈", "🌿", "🏮" }) Sprite.Paint(Blurred(thing), 512, canvas =>
        {
            using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(9, 9) };
            canvas.SaveLayer(soft);
            Drawn.PutAround(canvas, thing, 256, 256, 440);
            canvas.Restore();
        });
        Sprite.Paint(OwlsCap, 512, canvas => Drawn.PutAround(canvas, "🧢", 256, 205, 410));
        Sprite.Paint(Grin, 512, canvas =>
        {
            Drawn.Line(canvas, "M 140 130 v .1 M 372 130 v .1", Color.White, 84);
            Drawn.Line(canvas, "M 256 225 v .1", Color.White, 100);
            Drawn.Line(canvas, "M 110 300 Q 256 470 402 300", Color.White, 44);
        });
        Sprite.Paint(PaperBow, 512, canvas => Drawn.Fill(canvas,
            "M 256 180 C 190 30 20 40 20 180 C 20 320 190 330 256 180 Z M 256 180 C 322 30 492 40 492 180 C 492 320 322 330 256 180 Z " +
            "M 256 190 L 120 440 L 200 420 L 236 490 Z M 256 190 L 392 440 L 312 420 L 276 490 Z", Color.White, Color.White));
        // A lamp behind it is brightest in the middle.
        foreach (var (i, (middle, rim)) in lights.Index()) Sprite.Paint(Cloth(i), 512, canvas =>
        {
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(256, 256), 370, [(Color)"#FFF8D2", (Color)middle, (Color)rim], [0, .55f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, 512, 512, light);
        });
        Sprite.Paint(ChestFront, 1024, canvas =>
        {
            canvas.ClipRect(new(0, Rim * 1024, 1024, 1024));
            Drawn.Put(canvas, "open chest", 0, 0, 1024);
        });
        Sprite.Paint(Mirror, 1024, canvas =>
        {
            canvas.Scale(2);
            Drawn.Put(canvas, "🪞", 0, 0, 512);
            canvas.ClipRoundRect(new(new(146, 62, 366, 450), 110, 194), antialias: true);
            canvas.Scale(-1, 1, 256, 0);
            Drawn.Put(canvas, Doing("pip", Pose.Stand), 86, 110, 340);
            Drawn.Put(canvas, "🎀", 206, 70, 100);
        });
    }

    const string ChestFront = "front of the chest";

    // Where the front of the open chest begins, from above.
    const float Rim = .478f;

    // Pip looks out of it, with a bow.
    const string Mirror = "Pip's mirror";

    static string Worn(string face) => $"mask with a strap: {face}";

    // It bends round the face: its rim is in the shade, and so is the fur under it.
    static void PaintWorn(SKCanvas canvas, Sprite face)
    {
        Drawn.Line(canvas, "M 108 452 Q 512 560 916 452", "#7A3FD6", 44);
        Drawn.Line(canvas, "M 108 446 Q 512 552 916 446", "#B67BFF", 20);
        using var shadow = ShadowBelow(16);
        canvas.SaveLayer(shadow);
        Drawn.Put(canvas, face, 82, 82, 860);
        using var rim = new SKPaint
        {
            BlendMode = SKBlendMode.SrcATop,
            Shader = SKShader.CreateRadialGradient(new(450, 430), 500, [SKColors.White.WithAlpha(70), SKColors.Transparent, ((SKColor)(Color)"#4A1E78").WithAlpha(150)], [0, .5f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawRect(0, 0, 1024, 1024, rim);
        canvas.Restore();
    }

    static SKPaint ShadowBelow(float far) =>
        new() { ImageFilter = SKImageFilter.CreateDropShadow(0, far, far * .9f, far * .9f, ((SKColor)(Color)"#3B1440").WithAlpha(130)) };

    static void Ball(SKCanvas canvas, float x, float y, float wide, float tall, Color color)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(x - wide * .16f, y - tall * .2f), MathF.Max(wide, tall) * .7f, [color.Lighter(.45f), color, color.Darker(.28f)], [0, .5f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawOval(x, y, wide / 2, tall / 2, paint);
    }

    // Curls and a small hat, and below them a laughing face, or whoever wears them.
    static void PaintClown(SKCanvas canvas, bool hasFace)
    {
        Drawn.Line(canvas, "M 135 640 Q 60 160 512 150 Q 964 160 889 640", "#1FA597", 150);
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, size) in new[] { (60, 185, 210), (205, 125, 235), (235, 255, 180), (335, 225, 255), (330, 375, 175), (395, 385, 225), (350, 510, 185), (400, 540, 215), (365, 660, 220) })
                Ball(canvas, 512 + side * x, y, size, size, "#2FC4B2");
        if (hasFace)
        {
            Ball(canvas, 512, 540, 790, 800, "#FFEBD6");
            foreach (var side in new[] { -1, 1 })
            {
                Ball(canvas, 512 + side * 165, 440, 190, 230, "#8FC7FF");
                Ball(canvas, 512 + side * 270, 640, 130, 100, "#FF9DB0");
                Drawn.Line(canvas, $"M {512 + side * 105} 470 Q {512 + side * 165} 380 {512 + side * 225} 470", "#3B1440", 30);
            }
            Drawn.Fill(canvas, "M 300 670 Q 512 770 724 670 Q 700 890 512 890 Q 324 890 300 670 Z", "#FF5A70", "#E03A5C");
            Drawn.Fill(canvas, "M 352 714 Q 512 784 672 714 Q 640 842 512 842 Q 384 842 352 714 Z", "#7A1F3D", "#A82F4E");
            Drawn.Fill(canvas, "M 430 818 Q 512 760 594 818 Q 560 842 512 842 Q 464 842 430 818 Z", "#FF9DB0", "#FF7F98");
            Drawn.PutAround(canvas, RedNose, 512, 590, 160);
        }
        Drawn.Fill(canvas, "M 400 200 L 540 10 L 640 190 Q 520 250 400 200 Z", "#FFD95A", "#F59A3F");
        Ball(canvas, 540, 44, 84, 84, "#FF7FA8");
    }

    // It lies as softly behind everything as the room does.
    static void PaintDressingRoom(SKCanvas canvas)
    {
        canvas.Translate(768, 768);
        canvas.Scale(1536 / World.Width, 1536 / World.Height);
        using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(-215, -180), 430, [((SKColor)(Color)"#FFE3A0").WithAlpha(190), SKColors.Transparent], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(-215, -180, 430, light);
        using var soft = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(2.5f, 2.5f) };
        canvas.SaveLayer(soft);
        const string glass = "M -350 -340 H -80 V -40 H -350 Z";
        Drawn.Line(canvas, glass, "#C9577A", 64);
        Drawn.Fill(canvas, glass, "#FFF8E0", "#B9D4F0");
        Drawn.Line(canvas, "M -310 -190 L -210 -300 M -300 -120 L -150 -285", "#FFFFFFB0", 18);
        foreach (var y in new[] { -340, -265, -190, -115, -40 })
            foreach (var x in y is -340 ? new[] { -350, -282, -215, -148, -80 } : [-350, -80])
            {
                Drawn.Line(canvas, $"M {x} {y} v .1", "#FFE9A690", 66);
                Drawn.Line(canvas, $"M {x} {y} v .1", "#FFFBE8", 36);
            }
        Drawn.Fill(canvas, "M -420 20 H -300 V 225 H -420 Z M -130 20 H -10 V 225 H -130 Z", "#E98BA4", "#C9577A");
        Drawn.Fill(canvas, "M -440 -10 H 10 V 34 H -440 Z", "#FFB3C4", "#E98BA4");
        Drawn.Line(canvas, "M -360 85 v .1 M -360 165 v .1 M -70 85 v .1 M -70 165 v .1", "#FFD95A", 22);
        Drawn.Put(canvas, "💐", -75, -125, 125);
        Drawn.Line(canvas, "M 330 190 V -365 H 925 V 190", "#D9A441", 18);
        foreach (var (i, dress) in new[] { "👗", "🧥", "👘", "👚", "👗" }.Index())
        {
            Drawn.Line(canvas, $"M {400 + i * 112} -365 v 60", "#8E6A3A", 8);
            Drawn.PutAround(canvas, dress, 400 + i * 112, -215, 250);
        }
        canvas.Restore();
    }

    /// <summary>Somebody behind a mask, which is as wide as the head. After so many seconds it falls off.</summary>
    static Node Masked(Node friend, string mask, float falls = 0, float size = 1.1f)
    {
        const float y = -.03f;
        var face = Pic(Worn(mask), 0, 0, 0);
        if (falls == 0) return friend.Behind(face, y, size);
        friend.Behind(face.Leaves(falls), y, size);
        friend.Add(Pic(Worn(mask), 0, friend.Height * .235f, friend.Height * size * .524f)
            .Appears(falls)
            .Moves(friend.Height * .5f, friend.Height * -.36f, falls, .7f)
            .Grows(.6f, falls, .7f)
            .Turns(-200, falls, .7f)
            .Sounds("fx:pop", falls));
        return friend;
    }

    /// <summary>Two holes for the eyes.</summary>
    static Node PartyMasked(Node friend, float at = 0) => friend.Behind(Comes(Pic(WornMask, 0, 0, 0), at), .02f, .91f);

    static Node AsAClown(Node friend, float nose = .1f) => friend.Behind(Pic(Curls, 0, 0, 0), -.06f, 1.1f).Behind(Pic(RedNose, 0, 0, 0), nose, .18f);

    static Node WithGlasses(Node owl, float at = 0) => owl.Behind(Comes(Pic("round glasses", 0, 0, 0), at), -.03f, .8f);

    static Node Comes(Node thing, float at) => at > 0 ? thing.Comes(at) : thing;

    /// <summary>Something on somebody, measured in their height from the middle: a tie, a bow.</summary>
    static Node Has(Node friend, Sprite thing, float y, float size, float at = 0)
    {
        friend.Add(Comes(Pic(thing, 0, friend.Height * y, friend.Height * size), at));
        return friend;
    }

    static Node WithTie(Node bear, float at = 0) => Has(bear, WornTie, -.17f, .44f, at);

    static Node WithBow(Node mouse, float at = 0) => Has(mouse, "🎀", .47f, .4f, at);

    public Node V1() => Story(
        ([("pip", "Welcome to my party! Everyone has a mask."), ("pip", "Who is who?")],
            InTheGarden(Mood.Day, 1, 0, 0,
                Masked(Friend("rabbit", 1450, Pose.Wave, .85f, -230).Walks(110).Looks(-8), "head of a frog", size: .98f),
                Masked(Friend("bear", 1250, size: 1.05f, y: -290).Walks(-230).Looks(-8), "🤖"),
                Masked(Friend("fox", 1650, size: 1.3f, y: -440).Walks(560).Looks(-8), Clown),
                Friend("pip", -660, Pose.Wave, 1.7f, -640).Looks(8).Does(Pose.Shoulders, 4),
                SeenFromNear("🎈", 870, 130, 560))),
        // As tall as the house. Behind him the next one runs about.
        ([("pip", "A robot? It's very big!"), ("bear", "It's me, Bear!")],
            InTheGarden(Mood.Day, 1.3f, 230, 20,
                Masked(Friend("rabbit", 320, size: .6f, y: -230).Walks(620), "head of a frog", size: .98f),
                Masked(Friend("bear", 0, Pose.Wave, 1.4f, -380).Looks(-8, -5), "🤖", 2.4f),
                Friend("pip", -640, Pose.PointUp, .85f).Feels(Feeling.Surprised).Looks(8, 8).Does(Pose.Clap, 3.2f),
                SeenFromNear("🌿", 900, -330, 620))),
        ([("pip", "A frog? It has two long ears!"), ("rabbit", "It's me, Rabbit!")],
            InTheGarden(Mood.Day, 1.35f, -330, 20,
                Masked(Friend("fox", 60, size: .5f, y: -220).Walks(-50), Clown),
                Masked(Friend("rabbit", 260, Pose.Wave, 1.2f, -250), "head of a frog", 2.6f, .98f).Bobs(0, 110, .4f).Bobs(0, 110, 1.2f),
                Friend("🐸", 760, Pose.Sit, .6f, -240).Feels(Feeling.Surprised).Looks(-8),
                Friend("pip", -600, Pose.Point, 1.8f, -680).Looks(8).Does(Pose.Clap, 3.4f),
                SeenFromNear("🏮", 860, 400, 480))),
        ([("fox", "Ha, ha, ha! I'm a clown!"), ("pip", "You have a long orange tail. It's Fox!")],
            InTheGarden(Mood.Evening, 1, 0, 0,
                Friend("pip", -600, Pose.Think, .95f, -290).Looks(8).Does(Pose.Point, 2.4f).Feels(Feeling.Laughs, 2.8f),
                // He bows, and his tail sweeps the cake off its table.
                Group("table", 680, Ground, 0, 0, Table(0, 0, 300, 210)).Bobs(0, 24, .7f, .2f),
                Pic("🎂", 680, -40, 230).Moves(760, 190, .7f, .25f).Moves(840, -255, .95f, .3f).Turns(-180, .7f, .5f).Sounds("fx:splash", 1.2f),
                Masked(Friend("fox", 170, Pose.Cheer, 1.5f, -440), Clown).Turns(22, .2f, .5f).Turns(0, 2.2f, .4f),
                SeenFromNear("🌿", -900, -360, 620))),
        ([("fox surprised", "Oh no, my tail! Yes, it's me!"), ("pip", "Let's dance!")],
            InTheGarden(Mood.Night, 1, 0, 0,
                new Confetti(),
                Friend("bear", -270, Pose.Dance, .75f, -190).Looks(8),
                Friend("rabbit", 740, Pose.Dance, .8f, -190).Looks(-8),
                Masked(Friend("fox", 170, Pose.Head, 1.25f, -360).Does(Pose.Dance, 3), Clown, .6f),
                Friend("pip", -720, Pose.Dance, 1.6f, -650).Looks(8),
                SeenFromNear("🏮", 880, 400, 480))));

    // The party's garden, larger and moved when it is seen from elsewhere.
    static Node InTheGarden(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) =>
        new Node("page") { With = { Group("garden", x, y, World.Width, World.Height, [new Backdrop(Place.Garden, hour), .. Lanterns()]).Sized(zoom), with } }.Fill();

    // So near that it is blurred.
    static Node SeenFromNear(string thing, float x, float y, float size) => Stretched(Blurred(thing), x, y, size, size);

    static string Blurred(string thing) => $"blurred {thing}";

    static IEnumerable<Node> Lanterns()
    {
        Vector2[] places = [.. SideBySide(8, 330).Select((x, i) => new Vector2(x, 350 - i % 2 * 50))];
        return [Cord("#C98E5C", 7, places.Select(at => at + new Vector2(0, 74))), .. places.Select((at, i) => Pic("🏮", at.X, at.Y, 170).Wobbles(8, i * .3f))];
    }

    // It flies out of the box, and somebody wears it: one who stands beside the box, or in it.
    static Node Unpacked(Sprite thing, string word, Node friend, float x, float size, bool isInside = false, Place place = Place.Island, Mood hour = Mood.Day, Node? afar = null)
    {
        const float y = -130;
        // Heads that dance slip out of their masks.
        friend.Does(Pose.Cheer, 1.6f);
        return Page(new Backdrop(place, hour),
            afar,
            Pic("open chest", x, y, size),
            isInside ? friend : null,
            Pic(ChestFront, x, y, size),
            Text(word, size * .16f, x, y - size * .17f, size * .7f, size * .25f, "#FFF3D6", weight: 800).Comes(1.5f),
            isInside ? null : friend,
            Pic(thing, x, y, 180).Moves(x, 330, .1f, .5f).Grows(2.2f, .1f, .5f).Sounds("fx:whoosh", .1f).Leaves(1.4f),
            place == Place.ShipDeck ? null : SeenFromNear("🌿", x > 0 ? -900 : 900, -360, 620));
    }

    static Node Waits(string who, float x, float size, float y) => Friend(who, x, Pose.Point, size, y);

    static Node Firework(float x, float y, float size, Color color, float at) =>
        Group("firework", x, y, 0, 0, Enumerable.Range(0, 48).Select(i =>
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 16);
            var far = size * (i / 16 + 1.5f) / 7;
            return Oval(far * cosine, far * sine, size * .05f, size * .05f, i < 16 ? Color.White : color);
        })).Comes(at).Floating();

    public Node V2() => Story(
        ("Look in the dress-up box! I have a mask.", Unpacked(Mask, "mask", PartyMasked(Waits("rabbit", 60, 1.1f, -270), 1.4f), 60, 900, true)),
        ("I have glasses for Owl.", Unpacked("round glasses", "glasses", WithGlasses(Waits("owl", -430, 2, -700), 1.4f), 480, 620)),
        // A ship comes for them, and brings them to the beach.
        ("And a tie! Do you like the tie, Bear?", Unpacked("tie", "tie", WithTie(Waits("bear", 470, 1.5f, -470), 1.4f), -330, 720, afar: Pic("⛵", 400, 20, 170).Moves(55, 20, .2f, 1.6f))),
        ("I have a red bow. It's for Mouse.", Unpacked("🎀", "bow", WithBow(Waits("mouse", 250, 1.3f, -260), 1.4f), 250, 800, true, Place.ShipDeck, Mood.Evening, Pic("🏝️", -480, 72, 210))),
        ("Ha, ha! Who is this? It's a clown!", Unpacked(Clown, "clown", Waits("panda", -140, 1.2f, -300).Behind(Pic(Worn(Clown), 0, 0, 0).Comes(1.4f), -.03f, 1.1f), -140, 960, true, Place.Beach, Mood.Evening, Pic("⛵", 680, 10, 190).Moves(600, 10, 0, 2))),
        ("We have everything. It's party time!",
            Page(new Backdrop(Place.Island, Mood.Night),
                Firework(-130, 330, 330, Color.Yellow, .2f),
                Firework(330, 390, 230, Color.Green, .5f),
                Firework(110, 240, 260, "#FF7FA8", .8f),
                new Confetti(),
                Pic("open chest", -200, -90, 430),
                PartyMasked(Friend("rabbit", -200, Pose.Cheer, .65f, -150)),
                Pic(ChestFront, -200, -90, 430),
                WithGlasses(Friend("owl", 300, Pose.Cheer, .95f, -270).Looks(-8)),
                Big(Party, 260, -200, 520),
                WithBow(Friend("mouse", 760, Pose.Dance, 1.05f, -350).Looks(-8)),
                WithTie(Friend("bear", -680, Pose.Clap, 1.75f, -690).Looks(8)))));

    public Node V3() => Song("mei", "rag",
        ("A mask for you, a mask for me,",
            Page(Place.Theatre,
                Masked(Friend("panda", 400, Pose.Cheer, .95f, -290), "head of a frog", size: 1.3f),
                Masked(Friend("fox", -400, Pose.Cheer, 1.5f, -520), "🤖", size: 1.15f))),
        ("Who is who? One, two, three!",
            Page(Place.Theatre,
                Masked(Friend("fox", -480, Pose.Think, .95f, -290), "🤖", .9f),
                Masked(Friend("panda", 300, Pose.Think, 1.6f, -520), "head of a frog", 1.5f))),
        ("A tie, a bow, a big red nose,",
            Page(Place.Circus,
                WithTie(Friend("bear", -560, Pose.Dance, 1.3f, -420)),
                Figure("⚽", 30, -230, 330),
                WithBow(Friend("mouse", 30, Pose.Dance, 1, -80)),
                Friend("🤡", 610, Pose.Dance, 1.5f, -490))),
        ("Dance, little clown, on your toes!",
            Page(Place.Circus,
                new Confetti(),
                Figure("⚽", -600, -240, 270),
                Friend("🐘", -600, Pose.Cheer, .85f, -120),
                AsAClown(Friend("mouse", -30, Pose.Cheer, 1.5f, -335)).Bobs(0, 50, .3f).Bobs(0, 50, 1.3f),
                Friend("jun", 690, Pose.Clap, 1.6f, -680))));

    public Node V4()
    {
        (string Who, string Line, Node Page)[] talk =
        [
            ("zarir", "Hello, Pip! Do you like my tie?",
                InTheGarden(Mood.Day, 1.35f, -330, 20,
                    Friend("pip", 560, Pose.Wave, .8f, -260).Looks(-8),
                    Has(Friend("zarir", -300, Pose.Wave, 1.5f, -500).Feels(Feeling.Proud), WornTie, -.22f, .5f),
                    SeenFromNear("🌿", 900, -360, 620))),
            // It reaches to his feet, and farther. In the house there is a mirror.
            ("pip", "Yes, I do! But it's very long!",
                InTheGarden(Mood.Day, 1.15f, 120, 0,
                    Friend("zarir", -260, Pose.SitOnTheGround, 1.5f, -340).Feels(Feeling.Surprised),
                    Pic(WornTie, -250, -225, 440).Floating(),
                    Friend("pip", 520, Pose.Mouth, 1.05f, -330).Feels(Feeling.Surprised).Looks(-8),
                    SeenFromNear("🎈", 890, 180, 520))),
            ("zarir", "And I like your red bow!",
                Page(Place.LivingRoom,
                    Big(Mirror, 210, 40, 960),
                    Friend("zarir", -560, Pose.Point, 1.15f, -400))),
            ("pip", "What bow? I don't have a bow!",
                Page(Place.LivingRoom,
                    Friend("pip", -60, Pose.Shoulders, 2.1f, -830).Feels(Feeling.Surprised).Looks(8, 8),
                    Pic("🎀", -60, 400, 200).Leaves(.5f),
                    Pic("🦋", -60, 400, 240).Appears(.5f).Moves(330, 310, .6f, 1))),
            ("pip", "And now, Zarir, take off your mask!",
                InTheGarden(Mood.Evening, 1, 0, 0,
                    Friend("zarir", 420, Pose.Stand, 1.25f, -390).Feels(Feeling.Surprised).Looks(-8),
                    Friend("pip", -430, Pose.Point, 1.05f, -350).Looks(8),
                    SeenFromNear("🌿", -900, -360, 620))),
            ("zarir", "I can't, Pip! It's my face!",
                InTheGarden(Mood.Evening, 1.35f, -330, 20,
                    Friend("pip", 740, Pose.Mouth, .8f, -260).Feels(Feeling.Shy).Looks(-8),
                    Friend("zarir", 0, Pose.Laugh, 1.9f, -760).Feels(Feeling.Laughs))),
        ];
        return Scene(new TalkPart { talks = [.. talk.Select(said => Turn((said.Who, said.Line)))] },
        [
            .. talk.Select(said => said.Page),
            Later("EndFrame", InTheGarden(Mood.Evening, 1.15f, 120, 0, Together("pip", Pose.Hug, "zarir", 150, 1.4f), SeenFromNear("🏮", 880, 400, 480))),
        ]);
    }

    // Mouse sleeps in the theatre's dressing room, where everything turns up in a funny place. It grows dark, and in the end it is day.
    public Node V5()
    {
        var part = new C2_L17_V5
        {
            wrong = Later(Group("wrong", 0, 0, 0, 0, new AtTheFinger(), new HeadShake())),
            scratch = Group("torch", 740, -160, 0, 0, Pic("soft light", 0, 0, 620), Pic("🔦", 115, -115, 190)),
        };
        part.scratch.Touchable = false;
        static Node Lamp(float x, float size) => AsOne(Box(x, 330 + 190 * size, 12, 300 * size, 6, "#5B4A78"), Furniture("hanging lamp", x, 330, size, "#FFB86B"));
        static Node Teddy(float x, float y, float size) => AsOne(Pic("🧸", x, y, size), Pic("round glasses", x, y + size * .26f, size * .48f));
        static Node InBed(string who, float size) => Friend(who, 600, Pose.SleepInBed, size, -290);
        static Node Hat() => Pic("🎩", -575, 190, 230);
        static Node Clothes() => Stretched(DressingRoom, 0, 0, World.Width, World.Height);
        // On a trunk stands what a hat hangs on.
        static Node HatStand(float x, float y, float size) => Group("hat stand", x, y, 0, 0, Pic("chest", 0, -290, 300), Oval(0, -186, 120, 30, "#C98E5C"), Plank(0, -130, 22, 130)).Sized(size);
        // Each is seen from near when it is found, and the room behind it, too.
        static Node Near(Mood hour, float zoom, float x, float y, params Node[] pieces) =>
            Later(AsOne([Group("room", x, y, World.Width, World.Height, new Backdrop(Place.Bedroom, hour) { Without = Furnishing.Bed }, Clothes()).Sized(zoom), .. pieces]));
        part.views =
        [
            Near(Mood.Evening, 1.5f, -450, 120, Teddy(-170, -60, 880), Pic("📖", -170, -290, 420), Friend("mouse", 560, Pose.Cheer, 1.2f, -360)),
            Near(Mood.Evening, 1.4f, 350, 60, Lamp(0, 1.9f), Has(Friend("mouse", 0, Pose.Cheer, 1.35f, -350), WornTie, -.27f, .5f)),
            Near(Mood.Evening, 1.7f, -100, 200, Friend("🐈", -120, Pose.Sit, 2.5f, -480).Wears("🎀", 0), Friend("mouse", 610, Pose.Point, 1, -350)),
            Near(Mood.Evening, 1.5f, -470, 60, Friend("🤡", 90, Pose.Cheer, 1.8f, -640).Feels(Feeling.Laughs), Friend("mouse", -610, Pose.Laugh, 1.1f, -360)),
            Near(Mood.Evening, 2.2f, 1140, -268, HatStand(-113, 90, 2), Pic("🐰", -113, 210, 280).Moves(-113, 350, .2f, .5f), Pic("🎩", -113, 90, 470), Friend("mouse", 560, Pose.Clap, 1.5f, -500)),
            Near(Mood.Day, 1.15f, -60, 40,
                Teddy(-560, -130, 430),
                Friend("🐈", 660, Pose.Sit, 1, -330).Wears("🎀", 0),
                PartyMasked(Friend("mouse", 60, Pose.Cheer, 1.9f, -500))),
        ];
        var scene = part.LooksFor(Place.Bedroom,
            [
                Clothes(),
                HatStand(-575, 190, 1),
                Pic("soft light", 90, 230, 760).Floating(),
                Lamp(90, 1.7f),
            ],
            [
                Spot("glasses", -270, -140, 330, 360, Teddy(-270, -150, 380), Teddy(-270, -150, 380), Pic("📖", -270, -240, 200)),
                Spot("tie", 90, 160, 220, 330, Pic("tie", 90, 150, 300)),
                Spot("bow", 180, -270, 330, 270, Friend("🐈", 180, Pose.Sleep, 1, -350).Wears("🎀", 0), Friend("🐈", 180, Pose.Sit, 1, -350).Wears("🎀", 0)),
                // Whose bed it is comes to light, too.
                Spot("clown", 620, -100, 480, 340, InBed("🤡", .85f), InBed("mouse", 1.1f)),
                Spot("hat", -575, 200, 270, 270, Hat(), Pic("🐰", -575, 310, 170), Hat()),
                Spot("mask", -700, -300, 260, 220, Pic(Mask, -700, -290, 240), Pic(Mask, -700, -290, 240), AsOne([.. Eye(-61), .. Eye(61)]).At(-700, -290).Sized(1.14f)),
            ],
            ("Owl can't see! Teddy has the glasses.", "glasses"),
            ("It's long, and it's on the light. Find the tie.", "tie"),
            ("It's on the cat's head. Find the bow.", "bow"),
            ("Ha, ha, ha! Who is in my bed? A clown!", "clown"),
            ("It's tall, and it's at the window. Find the hat.", "hat"),
            ("Oh, it's dark! The mask is on the floor.", "mask"))
            .Answering("mouse",
                ("glasses", "Here are the glasses!"), ("tie", "Here is the tie!"), ("bow", "Here is the bow!"),
                ("clown", "Here is the clown!"), ("hat", "Here is the hat!"), ("mask", "Here is the mask!"))
            .In(Mood.Evening);
        foreach (var view in part.views) scene.Add(view);
        scene.Add(part.wrong);
        scene.Add(part.scratch);
        return scene;
    }

    // It looks out of the mask, to the left and to the right.
    static Node[] Eye(float x) =>
    [
        Pill("eye", x, -16, 62, 50, Color.White),
        Pill("pupil", x, -16, 30, 30, Color.Ink).Moves(x - 14, -16, .3f, .2f).Moves(x + 14, -16, .9f, .3f),
    ];

    // Her eyes are so large that it sits high up.
    const string OwlsCap = "Owl's cap";

    // Owl wears what is spelled.
    public Node V6()
    {
        var quiz = new C2_L17_V6 { clothes = ["top hat", OwlsCap, "🎀"] };
        var scene = By(quiz, () => TapTheLetter([new("hat", "🎩", "", ""), new("cap", "🧢", "", ""), new("bow", "🎀", "", "")], wholeWord: true));
        // The first word can be copied; the others are only heard.
        foreach (var (question, word) in quiz.problems.Skip(1).Zip(["Cap", "Bow"]))
            (question._questionText, question._questionAudio) = ("Listen, and spell it!", Spoken($"{word}! Listen, and spell it! {word}."));
        // The word is written on the thing itself, which stands on the letters between the penguins.
        foreach (var (panel, y) in scene.Children.Where(c => c.Name == "panel").Zip([85f, 75, 30]))
        {
            panel.Position = new(270, 180);
            panel["back"].Destroy();
            foreach (var piece in panel.Children.Skip(1))
            {
                (piece.Position, piece.Size) = (new((piece.Position.X - 205) * .68f, y), piece.Size * .66f);
                if (piece.Get<Label>() is { } letter) letter.FontSize *= .8f;
                if (piece.Get<Shape>() is { } snow) (snow.Color, snow.Bottom) = ("#FFFFFF", "#BFDDF5");
            }
            (panel.Children[0].Position, panel.Children[0].Size) = (default, new(700));
        }
        // Who needs a cap? The sun comes out.
        scene.Children.Where(c => c.Name == "panel").ElementAt(1).Add(Pic("🌞", -480, 210, 230).Wobbles(8, .5f));
        scene["letters"].Position = new(270, -200);
        scene.Children.First(c => c.Get<Actor>() is not null).Destroy();
        quiz.owl = scene.Add(Friend("owl", -680, Pose.Stand, 1.35f, -480));
        scene.Add(AsOne(Friend("🐧", 790, Pose.Wave, .75f, -105), Friend("🐧", -240, Pose.Cheer, .6f, -105)));
        return scene;
    }

    // Each comes another way, and the sun goes down meanwhile.
    static Node[] Evening() =>
    [
        Page(new Backdrop(Place.Forest, Mood.Evening),
            Friend("mei", -560, Pose.Head, .7f, -230).Feels(Feeling.Surprised).Does(Pose.Laugh, 1.5f),
            Friend("jun", -320, Pose.Fall, .7f, -210).Feels(Feeling.Surprised).Does(Pose.Laugh, 1.7f),
            PartyMasked(Friend("panda", 1300, Pose.Cheer, 2, -690)).Moves(380, -690, 0, .8f).Does(Pose.Wave, 1.5f),
            SeenFromNear("🌿", -900, -360, 620)),
        // A fish likes it, too.
        Page(new Backdrop(Place.River, Mood.Evening),
            Pic("scenery/stone bridge", 160, -110, 1100),
            Friend("rabbit", 160, Pose.Head, .85f, -20).Feels(Feeling.Surprised),
            Pic(WornTie, 160, -70, 500),
            Pic("🐟", 700, -420, 240).Moves(220, -300, .4f, .7f).Wobbles(14, 1.2f).Wobbles(14, 2),
            Friend("mei", -650, Pose.Laugh, 1.2f, -400)),
        // It flies like a butterfly.
        Page(new Backdrop(Place.Hills, Mood.Evening),
            Friend("bear", 260, Pose.Fly, 1.05f, -480, wears: "🎀").Moves(200, -400, .2f, 1).Feels(Feeling.Laughs),
            Friend("jun", -600, Pose.PointUp, 1.1f, -360).Looks(8, 8),
            SeenFromNear("🌿", 900, -360, 620)),
        Page(new Backdrop(Place.Street, Mood.Evening),
            Friend("🤡", -1300, Pose.RideABike, 1.1f, -340).Moves(-60, -340, 0, 1.5f).Feels(Feeling.Laughs),
            Friend("jun", 720, Pose.Clap, 1.6f, -640)),
        // Its children follow it.
        Page(new Backdrop(Place.Park, Mood.Night),
        [
            Friend("mouse", -900, Pose.Walk, 1.8f, -360, wears: "top hat").Moves(430, -360, 0, 1),
            .. SideBySide(3, 230).Select(x => Friend("🐥", -1500 + x, Pose.Walk, .75f, -330, wears: "top hat").Moves(-330 + x, -330, 0, 1)),
        ]),
    ];

    // Who wears what, and where: from the middle of the picture, in shares of its size.
    static readonly (string Who, Pose Pose, Sprite? Thing, float X, float Y, float Size)[] players =
    [
        ("panda", Pose.Cheer, Mask, -.07f, .2f, .42f),
        ("rabbit", Pose.Cheer, "tie", 0, -.2f, .5f),
        ("bear", Pose.Dance, "🎀", 0, .5f, .4f),
        ("🤡", Pose.Cheer, null, 0, .2f, .36f),
        ("mouse", Pose.Stand, "🎩", 0, .46f, .5f),
    ];

    // The lamp behind the screen has another colour for each of them.
    static readonly (string Middle, string Rim)[] lights =
        [("#FFD678", "#F59A3F"), ("#FFB3C7", "#E8609A"), ("#A8E6FF", "#4A9BE0"), ("#C9F2A0", "#5FB560"), ("#DCC2FF", "#9468DC")];

    static string Cloth(int i) => $"glowing cloth {i}";

    // There is room for hats above them.
    const float PlayerSize = .7f;

    const float Tall = 390, OnTheCloth = 115;

    static string ShadowOf(string who) => $"shadow of {who}";

    // What a clown's shadow laughs with.
    const string Grin = "grin";

    // A bow is known by its loops.
    const string PaperBow = "paper bow";

    // Cut out of dark paper: light shines through around what somebody wears.
    static void PaintShadow(SKCanvas canvas, Sprite player, Sprite? thing, Vector2 at, float size)
    {
        canvas.SaveLayer();
        Cut(player, default, 1);
        if (thing is null) Cut(Grin, at, size, 1);
        else
        {
            var worn = thing.Name == "🎀" ? PaperBow : thing;
            Cut(worn, at, size, 11);
            Cut(worn, at, size);
        }
        canvas.Restore();

        void Cut(Sprite what, Vector2 place, float wide, float seam = 0)
        {
            using var ink = SKColorFilter.CreateBlendMode((Color)"#3B1440", SKBlendMode.SrcIn);
            using var wider = seam > 0 ? SKImageFilter.CreateDilate(seam, seam) : null;
            using var paint = new SKPaint { ColorFilter = ink, ImageFilter = wider, BlendMode = seam > 0 ? SKBlendMode.DstOut : SKBlendMode.SrcOver };
            canvas.SaveLayer(paint);
            Drawn.PutAround(canvas, what, 512 + place.X * 1024 * PlayerSize, 512 - place.Y * 1024 * PlayerSize, wide * 1024 * PlayerSize);
            canvas.Restore();
        }
    }

    // Whoever is found steps out of the screen.
    static Node Player(int i)
    {
        var (who, _, thing, x, y, large) = players[i];
        return AsOne(Pic(Doing(who, Pose.Stand), 0, 0, Tall), thing is { } worn ? Pic(worn.Name == "tie" ? WornTie : worn, x * Tall, y * Tall, large * Tall) : null).Floating().Moves(0, -32, .1f, .5f).Grows(1.45f, .1f, .5f);
    }

    public Node V7()
    {
        const string line = "Ha, ha! Let's dance!";
        var dancers = Later("dancers", Page(new Backdrop(Place.CampSite, Mood.Night),
            new Confetti(),
            PartyMasked(Friend("panda", -250, Pose.Cheer, .65f, -150)),
            Friend("🤡", 50, Pose.Dance, .75f, -200),
            Friend("mouse", 370, Pose.Dance, .65f, -140, wears: "top hat"),
            Friend("bear", 760, Pose.Dance, 1.05f, -350, wears: "🎀"),
            Has(Friend("rabbit", -640, Pose.Cheer, 1.7f, -690).Looks(8), WornTie, -.27f, .5f)));
        var scene = By(new C2_L17_V7 { dancers = dancers, danceStr = line, danceClip = Spoken(line, "panda") }, ShadowTheatre);
        scene.Add(dancers);
        return scene;
    }

    static Node ShadowTheatre()
    {
        float[] places = [.. SideBySide(5, 350)];
        Node[] shadows = [.. places.Select((x, i) => Pic(ShadowOf(players[i].Who), x, OnTheCloth, Tall / PlayerSize).Floating())];
        Node[] cloths = [.. lights.Select((_, i) => Stretched(Cloth(i), 0, 138, 1770, 520))];
        return Shadows(
            [
                new("mask", Mask, "I have a mask.", ""),
                new("tie", "tie", "Do you like my tie?", ""),
                new("bow", "🎀", "It's a red bow.", ""),
                new("clown", "🤡", "It's a clown!", ""),
                new("hat", "🎩", "I have a black hat.", ""),
            ],
            riddles:
            [
                "I can't see your face! Where is its shadow?",
                "It's very long! Where is its shadow?",
                "It's red, like a butterfly. Where is its shadow?",
                "Ha, ha! Who is funny? Where is his shadow?",
                "It's black and tall. Where is its shadow?",
            ])
            .ToldOn(Evening()).ToldBy("panda", "rabbit", "bear", "mei", "mouse")
            .InAScene("Look! Every picture has a shadow.", (0, -230, .68f), [.. places.Select(x => (x, OnTheCloth, 330f))],
            [
                Plank(-800, -220, 60, 300),
                Plank(800, -220, 60, 300),
                Box(0, 138, 1830, 580, 30, "#B5643C", "#8E4630"),
                .. cloths.Reverse(),
                .. shadows,
                Plank(-520, -350, 50, 90),
                Plank(520, -350, 50, 90),
                Plank(0, -320, 1260, 34),
            ])
            .ThenUsed([.. shadows.Select((shadow, i) => AsOne(Player(i), i + 1 < cloths.Length ? AsOne(new Instead { of = cloths[i] }) : null).With(new Instead { of = shadow }))])
            .In(Mood.Night).Bare(Furnishing.Fire);
    }

    // The dress-up box goes round: from the farm to the river, and to the party at night. What is found jumps into it.
    public Node V8()
    {
        const string line = "Let's clean up! And then we have cake!";
        int[] begins = [0, 4, 7];
        // They look out over the front of the box.
        (Sprite Thing, float X, float Y, float Size)[] inside =
            [(Mask, 84, -90, 175), ("tie", -45, -75, 250), ("🎀", 10, -95, 170), ("🧢", 55, -115, 170), ("🎩", -105, -85, 180)];
        Node Packed(Sprite thing, float x, float y, float size)
        {
            var place = inside.First(packed => packed.Thing == thing);
            return Pic(thing, x, y, size).Moves((x + place.X) / 2, 330, .1f, .4f).Moves(place.X, place.Y, .5f, .4f).Grows(place.Size / size, .1f, .8f).Turns(0, .1f, .8f).Sounds("fx:pop", .9f);
        }
        // What was found elsewhere lies in it already.
        var open = AsOne(Pic("open chest", 0, -160, 470),
            WithEachQuestion(Enumerable.Range(0, 10).Select(i => AsOne(inside.Take(i < begins[1] ? 0 : i < begins[2] ? 3 : 5).Select(packed => Pic(packed.Thing, packed.X, packed.Y, packed.Size).Floating())))));
        var front = Stretched(ChestFront, 0, -160, 470, 470);
        var part = new C2_L17_V8 { startStr = line, startClip = Spoken(line), begins = begins };
        static Node Sheep(Pose pose) => Friend("🐑", -800, pose, .85f, -160);
        static Node Zarir(Pose pose) => Friend("zarir", -540, pose, .95f, -350);
        static Node Pip(Pose pose) => Friend("pip", -290, pose, .55f, -360);
        static Node Jun(Pose pose) => AsAClown(Friend("jun", 780, pose, .85f, -220), .18f);
        static Node Dog(Pose pose) => Friend("🐕", 400, pose, 1.15f, -350);
        static Node Duck(Pose pose) => Friend("🦆", 320, pose, .8f, -350);
        static Node Owl() => WithGlasses(Friend("owl", 690, Pose.Read, 1.35f, -430));
        static Node Cow(Pose pose) => Friend("🐄", -580, pose, 1.15f, -300);
        static Node Hour(Place place, Mood hour) => Group("hour", 0, 0, World.Width, World.Height, new Backdrop(place, hour));
        var scene = part.LooksFor(Place.Farm,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => i < begins[1] ? Hour(Place.Farm, Mood.Day) : i < begins[2] ? Hour(Place.River, Mood.Evening) : AsOne([Hour(Place.Garden, Mood.Night), .. Lanterns()]))),
                open,
            ],
            [
                Spot("mask", -800, 0, 270, 310, AsOne(Sheep(Pose.Sit), Pic(Mask, -765, 113, 180)), Sheep(Pose.Laugh), Packed(Mask, -765, 113, 180)),
                // It reaches to Pip's feet.
                Spot("tie", -430, -170, 350, 380, AsOne(Zarir(Pose.Stand), Pic("tie", -430, -225, 360).Turned(38), Pip(Pose.Jump).Feels(Feeling.Surprised)), Zarir(Pose.Laugh), Pip(Pose.Clap), Packed("tie", -430, -225, 360)),
                Spot("clown", 780, -10, 270, 420, Jun(Pose.Wave), Jun(Pose.Dance)),
                Spot("bow", 400, -170, 290, 370, Dog(Pose.Sit).Wears("🎀", 0), Dog(Pose.Laugh), Packed("🎀", 400, 20, 190)),
                Spot("cap", 330, -210, 230, 270, Duck(Pose.Stand).Wears("🧢", 0), Duck(Pose.Laugh), Packed("🧢", 330, -80, 170)),
                // She keeps them for her book.
                Spot("glasses", 700, 0, 400, 560, Owl(), Owl().Feels(Feeling.Laughs).Bobs(0, 50, .1f, .3f)),
                Spot("hat", -580, 0, 400, 480, Cow(Pose.Stand).Wears("🎩", 0), Cow(Pose.Laugh), Packed("🎩", -620, 160, 220)),
                Spot("party", -560, -120, 480, 450, Pic(Party, -560, -110, 580), Pic(Party, -560, -110, 580).Wobbles(8, .1f)),
                Spot("fox", 330, -50, 270, 420, Friend("fox", 200, Pose.Stand, .9f, -240), Friend("fox", 560, Pose.Cheer, 1.05f, -350).Feels(Feeling.Laughs)),
                Spot("box", 0, -200, 400, 330, AsOne(), AsOne(new Instead { of = open }, new Instead { of = front }), Pic("chest", 0, -160, 470).Bobs(0, 60, .2f, .3f).Bobs(0, 60, 1, .3f)),
            ],
            ("Two holes for my eyes! What is it?", "mask"),
            ("Zarir has a long one. Careful, Pip!", "tie"),
            ("He has a big red nose. Ha, ha!", "clown"),
            ("Is it a butterfly? No, it can't fly!", "bow"),
            ("It's blue. The sun can't see me now!", "cap"),
            ("Now Owl can read. What are they?", "glasses"),
            ("It's tall and black. Is it the king's?", "hat"),
            ("Cake and balloons! Where is the party?", "party"),
            ("Look at the long orange tail! It's …", "fox"),
            ("Put everything in! Close it!", "box"));
        // He stands behind the box.
        scene["fox"].Index = open.Index;
        // What is found falls behind its front.
        scene.Add(front);
        front.Index = scene["box"].Index;
        return WithCounter(scene, part,
            InTheGarden(Mood.Night, 1.15f, 120, 0,
                Firework(-230, 370, 280, Color.Yellow, .3f),
                Firework(390, 390, 240, "#FF7FA8", .8f),
                new Confetti(),
                Grown(Grows.Cake, "pip", 60, -330, 1.5f),
                Friend("fox", -560, Pose.Shout, 1.25f, -360),
                Friend("pip", 640, Pose.Clap, 1.2f, -360))).Ends("pip", "Thank you for the party! Blow, Fox, blow!");
    }
}
