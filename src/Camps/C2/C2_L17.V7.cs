/*
 * Tells how five guests arrive in the evening, then asks riddles about their shadows on a lit
 * cloth. The players table drives it: PaintTheShadows paints a paper silhouette for each row,
 * ShadowTheatre places the silhouettes, and Player gives the coloured figure that takes a shadow's
 * place. V7 builds the dance for the end, wraps the theatre in a C2_L17_V7 component and hands it
 * cloths, lookers and views. Evening, players, middles, the sentences, the riddles and the lookers
 * are matched by position, so a guest is added, removed or moved in all of them together.
 */
namespace Kestova.Camps;

// Guests come through the evening to a shadow play in the wood.
public sealed partial class C2_L17
{
    /// <summary>
    /// Each pass of these loops has its own variables, so a painter that runs later still gets its
    /// own player or light.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheShadows()
    {
        foreach (var (who, pose, thing, x, y, size, _, _) in players) Sprite.Paint(ShadowOf(who), 1024, canvas => PaintShadow(canvas, Doing(who, pose), thing, new(x, y), size));
        // White is only a filler here and in the paper bow: PaintShadow uses the shape and ignores
        // the colour.
        Sprite.Paint(Grin, 512, canvas =>
        {
            Drawn.Line(canvas, "M 140 130 v .1 M 372 130 v .1", Color.White, 84);
            Drawn.Line(canvas, "M 256 225 v .1", Color.White, 100);
            Drawn.Line(canvas, "M 110 300 Q 256 470 402 300", Color.White, 44);
        });
        Sprite.Paint(PaperBow, 512, canvas => Drawn.Fill(canvas,
            "M 256 180 C 190 30 20 40 20 180 C 20 320 190 330 256 180 Z M 256 180 C 322 30 492 40 492 180 C 492 320 322 330 256 180 Z " +
            "M 256 190 L 120 440 L 200 420 L 236 490 Z M 256 190 L 392 440 L 312 420 L 276 490 Z", Color.White, Color.White));
        // It hangs from a cord. A lamp behind it is brightest in the middle, and grass before the lamp has a shadow, too.
        foreach (var (i, (middle, rim)) in lights.Index()) Sprite.Paint(Cloth(i), 1024, canvas =>
        {
            using var sheet = SKPath.ParseSvgPathData("M 8 30 Q 130 76 256 30 Q 384 76 512 30 Q 640 76 768 30 Q 894 76 1016 30 L 1004 980 Q 880 1016 760 984 T 512 990 T 264 984 T 20 980 Z");
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(512, 480), 740, [(Color)"#FFF8D2", (Color)middle, (Color)rim], [0, .55f, 1], SKShaderTileMode.Clamp) };
            // The clip comes first, so that light and grass end at the wavy edge of the sheet.
            canvas.ClipPath(sheet, antialias: true);
            canvas.DrawPaint(light);
            // Each blade goes 6 and then 10 to the right, so 64 of them fill exactly 1024. It
            // rises and falls by the same amount and ends at 880 again. Heights run from 20 to 69
            // and look mixed without chance: 20, 57, 44 for the first three.
            Drawn.Fill(canvas, $"M 0 1024 V 880 {string.Join(" ", Enumerable.Range(0, 64).Select(blade => $"l 6 {-20 - blade * 37 % 50} l 10 {20 + blade * 37 % 50}"))} V 1024 Z", Paper, Paper);
        });
    }

    // Each comes another way, and the sun goes down meanwhile.
    static Node[] Evening() => [BehindATree(), OverTheBridge(), AmongFlowers(), OverTheRoofs(), UnderTheHat()];

    /// <summary>
    /// Order is depth in these pages. The panda comes before the oak in the list, so the trunk
    /// hides it until it has moved out to 330.
    /// </summary>
    static Node BehindATree() => Page(Place.Forest, Mood.Evening,
        Friend("mei", -700, Pose.Head, .7f, -250).Feels(Feeling.Surprised).Does(Pose.Laugh, 1.5f),
        Friend("jun", -430, Pose.Fall, .7f, -230).Feels(Feeling.Surprised).Does(Pose.Laugh, 1.7f),
        PartyMasked(Friend("panda", 760, Pose.Stand, 1.9f, -760).Moves(330, -760, 0, .8f).Does(Pose.Wave, 1.5f)),
        InLight("#FFCDB8", Pic("scenery/oak", 700, 730, 2700)),
        SeenFromNear("🌿", -900, -360, 620));

    // A fish likes it, too.
    static Node OverTheBridge()
    {
        // It is kept in a variable because TieOf needs the same rabbit again after the bridge is
        // drawn; only then does the tie hang down over the stone. The fish arrives at .4 + .7 =
        // 1.1 and starts to tug at 1.2.
        var rabbit = Friend("rabbit", 230, Pose.Stand, .85f, -50).Feels(Feeling.Surprised);
        return Page(Place.River, Mood.Evening,
            rabbit,
            Pic("scenery/stone bridge", 230, -270, 1500),
            TieOf(rabbit, new(230, -60, 46, 1), new(215, -220, 56, 1)),
            Pic("🐟", 700, -420, 300).Moves(230, -300, .4f, .7f).Wobbles(14, 1.2f).Wobbles(14, 2),
            Friend("mei", -560, Pose.Row, 1.15f, -430).Feels(Feeling.Laughs),
            Pic("scenery/swell", 0, -570, 2300),
            Pic("scenery/reeds", 860, -260, 620));
    }

    // Butterflies take it for one of them.
    static Node AmongFlowers() => Page(Place.Hills, Mood.Evening,
        Friend("bear", 120, Pose.Stand, 1.6f, -700, wears: Bow).Feels(Feeling.Happy).Looks(0, -8),
        Pic(RedButterfly, 900, 420, 190).Moves(420, 330, .1f, 1.1f).Wobbles(10, 1.3f),
        Pic("🦋", -900, 300, 170).Moves(-210, 350, .3f, 1.1f).Wobbles(10, 1.5f),
        Pic("scenery/wildflowers", -560, -280, 1100),
        Pic("scenery/wildflowers", 640, -320, 1100).Mirrored());

    // Balloons carry him past the sun.
    static Node OverTheRoofs()
    {
        // These are measured from the group "flies", which moves as one. Cords run to the middle
        // of each balloon, and the balloons are drawn over their ends.
        Vector2[] balloons = [new(-270, 400), new(-170, 570), new(20, 620), new(200, 560), new(290, 390)];
        return Page(Place.Paper,
            Stretched("scenery/evening sky", 0, 120, 1960, 900),
            Oval(-150, 60, 720, 720, "#FFF7D0", "#FFB56B"),
            InLight("#F2A8B8", Stretched("scenery/town", 0, -330, 1960, 620)),
            Stretched("scenery/town lights", 0, -330, 1960, 620),
            Group("flies", -700, -330, 0, 0,
                AsOne(balloons.Select(at => Cord("#FFF3D6", 5, new(0, 130), at))),
                AsOne(balloons.Select((at, i) => Dyed(Balloon, at.X, at.Y, 210, i))),
                Friend(TheClown, 0, Pose.RideABike, .85f, 0).FacingRight().Feels(Feeling.Laughs)).Moves(-150, -230, 0, 1),
            Friend("jun", 660, Pose.PointUp, 1.5f, -860).Feels(Feeling.Surprised).Looks(-8, -8));
    }

    // It walks by itself, until somebody looks out. Her children follow.
    static Node UnderTheHat() => Page(Place.Park, Mood.Night,
        Friend("mouse", 330, Pose.Head, 1.2f, -400),
        Pic("🎩", 330, -90, 680).Floating().Moves(345, 325, .5f, .6f).Turns(-9, .5f, .6f),
        AsOne(SideBySide(3, 230).Select(x => Friend("🐥", -1500 + x, Pose.Walk, .75f, -330, wears: "top hat").Moves(-430 + x, -330, 0, 1))));

    // Who wears what, and where: from the middle of the picture, in shares of its size. Then how tall they are, and which place they have on the sheet.
    static readonly (string Who, Pose Pose, Sprite? Thing, float X, float Y, float Size, float Tall, int Place)[] players =
    [
        ("panda", Pose.Cheer, Mask, -.07f, .2f, .42f, 325, -1),
        ("rabbit", Pose.Wave, Tie, 0, -.2f, .5f, 310, 2),
        ("bear", Pose.Dance, Bow, 0, .5f, .4f, 315, 1),
        (TheClown, Pose.Cheer, null, 0, .2f, .36f, 320, -2),
        ("mouse", Pose.Stand, "🎩", 0, .46f, .5f, 270, 0),
    ];

    // Three of them fill the window, and those beside them are outside.
    const float Near = 1.75f;

    // Which of them is in the middle, riddle by riddle.
    static readonly int[] middles = [-1, 1, 0, -1, 1];

    // The lamp behind the screen has another colour for each of them, and one for the end.
    static readonly (string Middle, string Rim)[] lights =
        [("#FFD678", "#F59A3F"), ("#FFB3C7", "#E8609A"), ("#A8E6FF", "#4A9BE0"), ("#C9F2A0", "#5FB560"), ("#DCC2FF", "#9468DC"), ("#A6F2E0", "#2FA89A")];

    /// <summary>
    /// The painter and the scenes must build the same name, so both call this.
    /// </summary>
    static string Cloth(int i) => $"glowing cloth {i}";

    // There is room for hats above them.
    const float PlayerSize = .7f;

    /// <summary>
    /// Pictures are placed by their middle, so ShadowTheatre adds half the height to Feet and all
    /// stand on one line: the panda, 325 tall, is at 82.5. Places -2 to 2 give x from -690 to 690.
    /// </summary>
    const float Feet = -80, Apart = 345;

    static readonly Color Paper = "#3B1440";

    static string ShadowOf(string who) => $"shadow of {who}";

    // What a clown's shadow laughs with.
    const string Grin = "grin";

    // A bow is known by its loops.
    const string PaperBow = "paper bow";

    // Cut out of dark paper: light shines through around what somebody wears.
    static void PaintShadow(SKCanvas canvas, Sprite player, Sprite? thing, Vector2 at, float size)
    {
        // Without a layer of its own, the cutting below would also erase what was on the canvas
        // before. Inside it, holes are made in the player only, and the cloth shows through them.
        canvas.SaveLayer();
        Cut(player, default, 1);
        // A player without a thing gets a grin cut out as a hole. Otherwise the thing is erased
        // first, 11 wider all round, and then laid back in paper, which leaves a bright line
        // around it.
        if (thing is null) Cut(Grin, at, size, 1);
        else
        {
            var worn = thing.Name == Bow ? PaperBow : thing;
            Cut(worn, at, size, 11);
            Cut(worn, at, size);
        }
        canvas.Restore();

        // With a seam the shape is widened and erases; without one it is drawn.
        void Cut(Sprite what, Vector2 place, float wide, float seam = 0)
        {
            // SrcIn keeps the picture's alpha and replaces its colours with Paper, so any sprite
            // becomes a flat silhouette.
            using var ink = SKColorFilter.CreateBlendMode(Paper, SKBlendMode.SrcIn);
            using var wider = seam > 0 ? SKImageFilter.CreateDilate(seam, seam) : null;
            using var paint = new SKPaint { ColorFilter = ink, ImageFilter = wider, BlendMode = seam > 0 ? SKBlendMode.DstOut : SKBlendMode.SrcOver };
            canvas.SaveLayer(paint);
            // Shares are of the player, who fills .7 of the sheet, and y is turned round because
            // the canvas counts downwards. The panda's mask at -.07, .2 lands at about 462, 369
            // and is 301 wide.
            Drawn.PutAround(canvas, what, 512 + place.X * 1024 * PlayerSize, 512 - place.Y * 1024 * PlayerSize, wide * 1024 * PlayerSize);
            canvas.Restore();
        }
    }

    // Whoever is found steps out of the screen.
    static Node Player(int i)
    {
        // The same shares as in PaintShadow, multiplied by the height on the stage, put the thing
        // where its shadow was. The tie is swapped for the one with a collar by its name, "tie",
        // so that name must stay equal to the constant Tie.
        var (who, pose, thing, x, y, large, tall, _) = players[i];
        return AsOne(Pic(Doing(who, pose), 0, 0, tall), thing is { } worn ? Pic(worn.Name == "tie" ? WornTie : worn, x * tall, y * tall, large * tall) : null).Moves(0, 6, .1f, .5f).Grows(1.08f, .1f, .5f);
    }

    /// <summary>
    /// The theatre has to exist before its wall, shadows and component can be fetched. The
    /// rectangle "face" repeats the panda's mask by hand: x is -345 - .07 * 325, about -368, and y
    /// is -80 + 162.5 + .2 * 325, about 147. It must follow any change to the panda's row, Feet or
    /// Apart.
    /// </summary>
    public Node V7()
    {
        const string line = "Ha, ha! Let's dance!";
        // Their shadows dance behind them.
        var dancers = Later("dancers", Page(Place.CampSite, Mood.Night,
        [
            .. Sheet(Stretched(Cloth(0), 0, 138, 1680, 560)),
            Pic(ShadowOf("bear"), -240, 170, 700).Wobbles(5, .4f),
            Pic(ShadowOf(TheClown), 330, 150, 640).Wobbles(-5, .4f),
            new Confetti(),
            PartyMasked(Friend("panda", -150, Pose.Cheer, .75f, -330)),
            Friend(TheClown, 150, Pose.Dance, .8f, -340),
            Friend("mouse", 420, Pose.Dance, .75f, -330, wears: "top hat"),
            Friend("bear", 740, Pose.Dance, 1.15f, -440, wears: Bow),
            Has(Friend("rabbit", -680, Pose.Cheer, 1.5f, -690).Looks(8), WornTie, -.27f, .5f),
        ]).Bare(Furnishing.Fire));
        var lookers = Lookers();
        // Each view shows the places next to its middle as well, so a riddle's answer must be at
        // most one place away. The rabbit is at place 2 and its middle is 1, which gives a view at
        // x = 345.
        var scene = By(new C2_L17_V7 { dancers = dancers, danceStr = line, danceClip = Spoken(line, "panda"), lookers = lookers, looks = [.. middles.Select(place => new Vector2(place * Apart, Near))] }, ShadowTheatre);
        var exercise = scene["excercise"];
        var part = scene.Get<C2_L17_V7>()!;
        part.stage = [exercise["wall"], exercise["shadows"]];
        // The finger shows it with the mask, which covers no more than a face.
        part.secondObj = exercise.Add(Group("face", -Apart - 23, 147, 130, 130));
        // The shelf goes in directly after the wall, so it covers the wall but not what follows
        // it. The lookers are added last, in front of everything in the exercise.
        exercise.Add(Plank(0, -366, 1270, 32), exercise["wall"].Index + 1);
        exercise.Add(lookers);
        scene.Add(dancers);
        return scene;
    }

    // It hangs between two trees.
    static IEnumerable<Node> Sheet(params IEnumerable<Node> cloths) =>
    [
        .. new[] { -930, 930 }.Select(x => InLight(Night, Pic("scenery/oak", x, 330, 1500).Floating())),
        Cord("#E8C98F", 9, new(-930, 440), new(-820, 396), new(820, 396), new(930, 440)),
        .. cloths,
        .. SideBySide(5, 415).Select(x => Box(x, 402, 20, 54, 7, "#FFC27A", "#E08A3C")),
    ];

    // They sit in the first row, beside the shelf, and cover nobody.
    static Node Lookers() => AsOne(new[]
    {
        AsOne(Friend("🦔", 810, Pose.Sit, .72f, -455), SeenFromNear("🌿", -930, -330, 480)),
        AsOne(Friend("🐿️", 810, Pose.Cheer, .72f, -455), SeenFromNear("🏮", -900, 150, 300)),
        AsOne(Friend("🦉", -840, Pose.Sit, .76f, -455), Friend("🐁", 800, Pose.Cheer, .9f, -430)),
        AsOne(Friend("🐒", -815, Pose.Cheer, .74f, -455), SeenFromNear("🎈", 920, 360, 380)),
        AsOne(Friend("🦌", -840, Pose.Stand, .66f, -455), SeenFromNear("🌿", 930, -330, 480)),
    }.Select(Later));

    static Node ShadowTheatre()
    {
        (float X, float Y)[] places = [.. players.Select(player => (player.Place * Apart, Feet + player.Tall / 2))];
        // A silhouette fills only .7 of its sprite, so the sprite is drawn larger: 325 / .7 is
        // about 464, and the panda in it is 325 tall again.
        Node[] shadows = [.. places.Select((at, i) => Pic(ShadowOf(players[i].Who), at.X, at.Y, players[i].Tall / PlayerSize))];
        // All cloths hang in the same place. The stage gets them in reverse, so the first lies on
        // top, while the component gets them in the order of the lights.
        Node[] cloths = [.. lights.Select((_, i) => Stretched(Cloth(i), 0, 138, 1740, 560))];
        // The hat has its sentence spelled out in full, as it isn't among the lesson's Words.
        var scene = Shadows(
            [
                Taught("mask", "I have a mask."),
                Taught("tie", "Do you like my tie?"),
                Taught("bow", "It's a red bow."),
                Taught("clown", "It's a clown!"),
                new("hat", "🎩", "I have a black hat.", ""),
            ],
            riddles:
            [
                "It hides your face! Where is its shadow?",
                "It's very long! Where is its shadow?",
                "It's red, and it looks like a butterfly. Where is its shadow?",
                "Ha, ha! He's so funny! Where is his shadow?",
                "It's black and tall. Where is its shadow?",
            ])
            .ToldOn(Evening()).ToldBy("panda", "rabbit", "bear", "mei", "mouse")
            .InAScene("Look! Everything has a shadow.", (0, -254, .68f), [.. places.Select(at => (at.X, at.Y, 335f))],
            [
                .. Sheet(cloths.Reverse()),
                .. shadows,
            ])
            .ThenUsed([.. shadows.Select((shadow, i) => AsOne(Player(i)).With(new Instead { of = shadow }))])
            .In(Mood.Night).Bare(Furnishing.Fire);
        scene.Get<C2_L17_V7>()!.cloths = cloths;
        return scene;
    }
}
