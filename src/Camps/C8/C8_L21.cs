/*
 * Holds what the lesson's activities share, and its opening story. The properties list the
 * lesson's places, hosts, words and phrases. Paint registers drawn sprites under the names kept in
 * constants, and the static helpers below build scenes from them: Dark for a room by candlelight,
 * Wall for a bare one, and OnTheWall and Monster for the shadows on it. V1 strings such scenes
 * together, from the quiet evening through the power cut until the lights are on again. Paint has
 * to have run before a sprite is asked for by name.
 */
namespace Kestova.Camps;

/// <summary>The lights go out, and a monster is on the wall. It is Bear, with a bowl on his head, and then he sees it, too.</summary>
public sealed partial class C8_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The lights went out!", "🕯️");

    /// <summary>
    /// Eight entries, as many as in Hosts. LivingRoom stands here twice, so a place alone does not
    /// tell which entry is meant.
    /// </summary>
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

    const string TheMonster = "monster";

    public override Word[] Words =>
    [
        new("power cut", PowerCut),
        new("shadow", Shadow),
        new("monster", TheMonster),
        new("suddenly", "❗"),
        new("screamed", Doing("zarir", Pose.Shout)),
    ];

    public override Phrase[] Phrases => ["What were you doing?", ("I was reading when the lights went out.", "doing/dad/Read")];

    public override Phrase[] Tale => ["Suddenly it was dark.", "Everybody saw a monster on the wall.", "It was the shadow of Bear, who was looking for cake."];

    /// <summary>
    /// Paint registers sprites under these names, and pictures find them by the same text. Some
    /// take more after a slash, as in "outline/monster/Point", which reaches the painter as about.
    /// </summary>
    const string Shadow = "mouse and her shadow", PowerCut = "power cut", Bowl = "upturned bowl", Sock = "pink sock", Gloom = "room by candlelight", HandAsDog = "dog of five fingers", Taper = "slim candle";

    static readonly Color shade = "#30334F";

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, before other code in it runs, so
    /// nobody has to call it. For that it must stay static, without parameters or result, and
    /// reachable within the assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The mouse cheers because an outline without a pose cheers, too; another pose here would
        // need the same one in the outline's name.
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
            // Everything up to Restore goes into one layer, which is then tinted and blurred as a
            // whole. Bear, bowl and arm overlap, yet the shadow stays equally dark, since its
            // transparency is applied once. Only the shapes count, not their colours, so the arm
            // needs none.
            canvas.SaveLayer(ink);
            var isMonster = about[0] == "monster";
            // "mouse" gives a cheering mouse, and "monster/Point" gives Bear with Pose.Point. The
            // pose must be spelt as in the enum, capitals included, or Enum.Parse throws.
            Actor.Paint(canvas, SKRect.Create(70, 130, 500, 500), isMonster ? "bear" : about[0], about.Length > 1 ? Enum.Parse<Pose>(about[1]) : Pose.Cheer);
            if (isMonster) ((Sprite)Bowl).Paint(canvas, SKRect.Create(205, 10, 230, 230));
            // A monster with a named pose gets an extra arm, whichever pose it is. It reaches to
            // the left, from 245 to 100, with three fingers on to 55, so what it grasps for should
            // stand on its left.
            if (isMonster && about.Length > 1)
            {
                using var arm = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeWidth = 50 };
                canvas.DrawLine(245, 262, 100, 232, arm);
                arm.StrokeWidth = 20;
                foreach (var finger in new[] { 204, 230, 256 }) canvas.DrawLine(95, 232, 55, finger, arm);
            }
            canvas.Restore();
        });
        // Order matters: the dark sheet covers the houses, while the glow and the fox come after
        // it and stay bright. Two discs overlap, so the light is strongest in the middle.
        Sprite.Paint(PowerCut, () =>
        [
            // No window shines, and somebody has a candle.
            Flat("night", 0, 0, 590, 590, "#1A2044", 60),
            Pic("🏠", -150, 40, 330),
            Pic("🏠", 150, 40, 330),
            Flat("dark", 0, 0, 590, 590, "#141A3CC8", 60),
            Pill("light", 0, -70, 430, 430, "#FFC45A50"), Pill("light", 0, -70, 330, 330, "#FFD97A60"),
            Friend("fox", 0, Pose.Hold, .78f, -285, Taper),
        ]);
        // Slim enough for a hand.
        Sprite.Paint(Taper, () =>
        [
            Box(0, -90, 76, 400, 20, "#FFF6DC", "#F3D3A0"),
            Flat("wick", 0, 120, 10, 40, Color.Ink, 4),
            Oval(0, 200, 88, 170, "#FFD24A", "#FF9433"), Oval(0, 175, 42, 90, "#FFF9E0"),
        ]);
        Sprite.Paint(Gloom, 512, canvas =>
        {
            // Five colours need five stops. Candlelight draws this square 3.4 times as large as
            // its wide, so the stop at .3 makes a ring about that wide: for 1200 the square is
            // 4080, and the ring's radius .3 * 2040 = 612. The darkness ends with the square, 1.7
            // times wide from the middle, so a small light far to one side can leave an edge of
            // the page uncovered.
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(256, 256), 256, [(Color)"#FFC45A58", (Color)"#FFA63C40", (Color)"#5A2C3A78", (Color)"#141A40D0", (Color)"#0E1330E4"], [0, .16f, .3f, .48f, .8f], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, 512, 512, light);
        });
        // Two fingers are the nose, the little one is the chin, and the thumb is an ear.
        Sprite.Paint(HandAsDog, 512, (canvas, about) =>
        {
            var isShadow = about[0] == "shadow";
            using var soft = new SKPaint { Color = Color.White.Fade(.82f), ImageFilter = SKImageFilter.CreateBlur(4, 4) };
            // The strokes overlap, so the shadow's transparency belongs to the layer; on the
            // strokes themselves it would show darker patches.
            if (isShadow) canvas.SaveLayer(soft);
            using var paint = new SKPaint { Color = isShadow ? shade : (Color)"#FFD0AE", IsAntialias = true, StrokeCap = SKStrokeCap.Round };
            using var seam = new SKPaint { Color = (Color)"#E09C78", IsAntialias = true, StrokeCap = SKStrokeCap.Round };
            Stroke(20, 330, 190, 260, 130, paint);
            Stroke(175, 235, 225, 255, 170, paint);
            Stroke(160, 190, 120, 70, 56, paint);
            Stroke(230, 190, 420, 222, 62, paint);
            Stroke(230, 240, 440, 258, 60, paint);
            Stroke(220, 310, 360, 372, 54, paint);
            // The fade keeps the layer only as far as the gradient is opaque: nothing at 10, all
            // from 150 on. It has to come before Restore, or it would act on whatever else is on
            // the canvas. The return skips the seams, which only the lit hand has.
            if (isShadow)
            {
                // The arm begins where it is dark.
                using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(10, 0), new(150, 0), [SKColors.Transparent, SKColors.White], SKShaderTileMode.Clamp) };
                canvas.DrawPaint(fade);
                canvas.Restore();
                return;
            }
            Stroke(270, 226, 430, 241, 7, seam);
            Stroke(185, 180, 215, 215, 7, seam);

            // Round ends reach half the width beyond each point. The first stroke, 130 wide from x
            // = 20, thus begins at -45, and the arm comes in from beyond the edge.
            void Stroke(float x, float y, float toX, float toY, float wide, SKPaint with)
            {
                with.StrokeWidth = wide;
                canvas.DrawLine(x, y, toX, toY, with);
            }
        });
        Sprite.Paint(Bowl, 512, () =>
        {
            // Turned over, the bowl is drawn after the spoon and hides its lower part; what sticks
            // out above makes the horn of the shadow.
            var bowl = Pic("plain-bowl", 0, -110, 520);
            bowl.Angle = 180;
            return Group("", 0, 0, 600, 600, Pic("🥄", 30, 150, 250), bowl);
        });
        // Leg and foot share the left edge at -190 and overlap by 50 in the same pink, so no joint
        // shows.
        Sprite.Paint(Sock, () =>
        [
            Flat("leg", -80, 90, 220, 380, "#FF8FB8", 50),
            Flat("foot", 20, -150, 420, 200, "#FF8FB8", 100),
            Flat("cuff", -80, 250, 250, 80, Color.White, 30),
        ]);
    }

    // Paint on the floor.
    static Node Splash(float x, Color color) => AsOne(new[] { (0f, 0f, 210f), (-130, 16, 60), (125, 22, 74), (90, -28, 50), (-95, -26, 44) }.Select(blot => Oval(x + blot.Item1,
        -345 + blot.Item2, blot.Item3, blot.Item3 * .36f, color, color.Darker(.15f))));

    /// <summary>
    /// The size is the width of one eye. At 90 the middles lie 49.5 to each side, which leaves a
    /// gap of 9.
    /// </summary>
    static Node Eyes(float x, float y, float size) => Group("eyes", x, y, size * 2, size,
        new[] { -1, 1 }.Select(side => Pill("eye",
            side * size * .55f, 0, size, size * 1.15f, Color.White,
            Pill("pupil", 0, -size * .05f, size * .45f, size * .55f, Color.Ink))));

    // The room by the light of a candle or a torch.
    static Node Dark(float x, float y, float wide, params IEnumerable<IPiece?> with) => Dark(Place.LivingRoom, x, y, wide, with);

    /// <summary>
    /// The zoom and offset given to View are the defaults of BlackWindow, so change them together
    /// or the black pane slips off the window. What is passed in comes after the gloom and is not
    /// dimmed by it.
    /// </summary>
    static Node Dark(Place place, float x, float y, float wide, params IEnumerable<IPiece?> with) => View(place, Mood.Evening, 1.3f, 0, 40, [BlackWindow(place), Candlelight(x, y, wide), .. with]);

    // Nobody outside has light, either.
    static Node BlackWindow(Place place, float x = 0, float y = 40, float zoom = 1.3f)
    {
        // Middle, lower edge, width and height of each backdrop's window, before any zoom. The
        // living room gives a pane at -590, 110 + 145 - 5 = 250, measuring 352 by 252, a little
        // smaller than the window so that its frame stays visible. Places not listed get a width
        // of 0 and so an empty node.
        var (middle, foot, wide, high) = place switch
        {
            Place.LivingRoom or Place.Room => (-590f, 110f, 380f, 290f),
            Place.Bedroom => (-560, 70, 340, 320),
            Place.Kitchen => (0, 90, 380, 310),
            Place.Bathroom => (60, 130, 300, 250),
            Place.Library => (0, 70, 420, 320),
            _ => default,
        };
        return wide == 0 ? AsOne() : AsOne(Box(middle, foot + high / 2 - 5, wide - 28, high - 38, 10, "#060919C8")).Sized(zoom).At(x, y);
    }

    // No lamp burns in town: the windows are black, and only the sky is bright. It is that of the hills.
    static Node DarkStreet(params IEnumerable<IPiece?> with) => View(Place.Hills, Mood.Night, 1.25f, 0, 60,
    [
        AsOne(
            Stretched("scenery/town", 0, 100, 1924, 620).Lit("#4A5590"), Stretched("scenery/town lights", 0, 100, 1924, 620).Lit("#05081A"),
            Stretched("scenery/road", 0, -368, 1924, 344).Lit("#4E5A96")).Sized(1.25f).At(0, 60),
        .. with,
    ]);

    // An empty wall, so that shadows can come.
    static Node Wall(float x, params IEnumerable<IPiece?> with) => Wall(Place.LivingRoom, x, with);

    /// <summary>
    /// Takes away the window along with the furniture, so no black pane is needed here.
    /// </summary>
    static Node Wall(Place place, float x, params IEnumerable<IPiece?> with) => Page(place, Mood.Evening, [Candlelight(x, 100, 1200), .. with]).Bare(Furnishing.All | Furnishing.Window);

    // Warm where the light is, and blue night around it.
    static Node Candlelight(float x, float y, float wide) => Pic(Gloom, x, y, wide * 3.4f);

    /// <summary>As large as the wall, from the floor up to the ceiling.</summary>
    static Node OnTheWall(string who, float x, float size = 1)
    {
        // Hangs the shadow from the ceiling: the picture's top is at 365 - 490 * size + 500 *
        // size, just 10 * size above the mask's edge, so a larger one grows downwards and the mask
        // cuts it at the floor. Below a size of about .74 the picture would end before it gets
        // there.
        const float ceiling = 530, floor = -200;
        return Group("shadow", x, (ceiling + floor) / 2, 1300, ceiling - floor, new Mask(), Pic($"outline/{who}", 0, (ceiling - floor) / 2 - 490 * size, 1000 * size));
    }

    // Bear as his shadow shows him: both arms up, and a horn on his head.
    static Node Monster(float x, float size = 1.1f) => OnTheWall("monster", x, size);

    /// <summary>
    /// Each entry pairs what is said with its picture, and a speaker's name may carry a mood, as in
    /// "bear scared". Where the lights go out, the dark sheet lies over Jun but under the eyes,
    /// which come one by one from 1 to 1.84, after the sheet's .7. When Bear flees, Does and Walks
    /// share 1.2, so that he starts to run as he starts to move; change both together.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "It was a quiet evening. I was reading.")],
            View(Place.LivingRoom, Mood.Evening, 1.5f, 100, 60,
                Pic("soft light", 480, 130, 1300), Table(520, -420, 560, 250), Pic("lamp", 520, 60, 500),
                Friend("mei", -200, Pose.Read, 1.6f, -440))),
        ([("fox", "I was painting Panda. Don't move, Panda!")],
            View(Place.LivingRoom, Mood.Evening, 1.4f, -200, 40,
                Friend("fox", 260, Pose.Paint, 1.35f, -420), Friend("panda", -560, Pose.Dance, 1.3f, -420).Feels(Feeling.Effort))),
        ([("jun", "Suddenly the lights went out!")],
            Page(Place.LivingRoom,
            [
                Friend("jun", 0, Pose.Read, 1.2f),
                Flat("dark", 0, 0, 1960, 1120, "#0B0F24", 0).Appears(.7f),
                .. new[] { (-640f, 60f, 90f), (-330, -110, 70), (-60, 130, 120), (300, -90, 80), (560, 170, 110), (760, -90, 64), (-800, -230, 54), (420, -260, 56) }
                    .Select((e, i) => Eyes(e.Item1, e.Item2, e.Item3).Comes(1 + i * .12f)),
            ])),
        ([("owl", "It's only a power cut.")],
            Dark(0, 0, 900, Friend("owl", 0, Pose.Hold, 1.6f, -395, Taper), Eyes(-740, 40, 80), Eyes(740, 120, 90))),
        ([("rabbit scared", "A monster!")],
            Wall(250, Monster(330), Friend("rabbit", -560, Pose.Shout, 1.3f, -420).FacingRight(), Pic("☕", -300, -290, 150).Moves(-200, 200, .4f, .4f).Turns(200, .4f, .7f))),
        ([("zarir scared", "Rabbit screamed, so I had to be brave. Mr Monster, do you like cake?")],
            Wall(250, Monster(430, 1.25f), Friend("zarir", -380, Pose.Hold, 1.5f, -440, "🍰").FacingRight())),
        ([("bear", "Yes, please!")],
            Wall(300,
            [
                // It reaches for the cake.
                OnTheWall("monster/Point", 580, 1.4f),
                .. new[] { "rabbit", "pip" }.Select((who, i) => Friend(who, -800 + i * 270, Pose.Mouth, 1.15f, -410).FacingRight().Feels(Feeling.Scared)),
                Friend("zarir", -200, Pose.Hold, 1.2f, -410, "🍰").FacingRight().Feels(Feeling.Scared),
            ])),
        ([("owl", "Bear! What were you doing?")],
            Dark(330, 0, 950,
                Friend("bear", 360, Pose.Hold, 1.25f, -400, "🥄", Bowl).Feels(Feeling.Surprised), Friend("owl", -380, Pose.Hold, 1.45f, -400, "🔦").FacingRight())),
        ([("bear shy", "I was looking for cake when the lights went out.")],
            Dark(0, 40, 950, Friend("bear", 0, Pose.Hold, 1.27f, -400, "🍽️", Bowl))),
        ([("bear scared", "Help! A monster!")],
            // He sees his own shadow.
            Wall(250, Monster(400, 1.25f).Grows(1.1f, .4f, .4f), Friend("bear", -250, Pose.Shout, 1.15f, -400, wears: Bowl).FacingRight().Does(Pose.Run, 1.2f).Walks(-600, 1.2f))),
        ([("mum", "The lights are on again! Is everybody all right?")],
            View(Place.LivingRoom, Mood.Evening, 1.3f, 0, 40,
                Pic("switch", 760, 130, 190), Friend("mum", 520, Pose.PointUp, 1.25f, -420).FacingRight(),
                Friend("rabbit", -720, Pose.Knees, 1.05f, -400), Friend("zarir", -400, Pose.Shoulders, 1.05f, -400), Friend("bear", -20, Pose.Head, 1.15f, -400, wears: Bowl).Feels(Feeling.Shy))),
        ([("panda surprised", "Fox? Were you still painting?")],
            View(Place.LivingRoom, Mood.Evening, 1.4f, 100, 40,
                Friend("panda", -480, Pose.Stand, 1.45f, -400).Dressed("#FF7FB5", "#3DA0FF", shoes: "#57C568", otherShoe: "#FFC93C"),
                Splash(-740, "#FF7FB5"), Splash(-240, "#57C568"), Splash(-500, "#FFC93C"),
                Friend("fox", 380, Pose.Paint, 1.3f, -410).Feels(Feeling.Shy))));
}
