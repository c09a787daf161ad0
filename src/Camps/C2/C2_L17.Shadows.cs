/*
 * Builds a game of five riddles in which things are matched to shadows on a lit cloth, with a
 * dance at the end. PaintTheShadows runs when the module is loaded and paints the silhouettes, the
 * grin, the bow and the cloths under names which ShadowTheatre later asks for. V7 gives
 * ShadowTheatre to a C2_L17_V7, which leads through the riddles, and lays the dancers over it.
 * Entry i of players, lights, cards, riddles and the pages of Evening belongs to the same guest,
 * so a new order in one of them needs the same order in the others.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Guests come through the evening to a shadow play in the wood.
public sealed partial class C2_L17
{
    /// <summary>
    /// A module initializer runs before other code of the module gets at its static members, so the
    /// names are known when a scene asks for them. It has to stay static, without parameters and
    /// without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheShadows()
    {
        foreach (var (who, pose, thing, x, y, size) in players) Sprite.Paint(ShadowOf(who), 1024, canvas => PaintShadow(canvas, Doing(who, pose), thing, new(x, y), size));
        Sprite.Paint(Grin, 512, canvas =>
        {
            // A line a tenth of a unit long is nearly all stroke, so each eye is a spot about 84
            // wide, and the nose below is made likewise with 100. The white doesn't show in the
            // end: PaintShadow takes only the alpha of the grin.
            Drawn.Line(canvas, "M 140 130 v .1 M 372 130 v .1", Color.White, 84);
            Drawn.Line(canvas, "M 256 225 v .1", Color.White, 100);
            // The smile hangs down to half way between its ends at 300 and its control point at
            // 470, which is 385.
            Drawn.Line(canvas, "M 110 300 Q 256 470 402 300", Color.White, 44);
        });
        // The right half mirrors the left about x = 256: 190 becomes 322, and 120 becomes 392.
        // Change both together.
        Sprite.Paint(PaperBow, 512, canvas => Drawn.Fill(canvas,
            "M 256 180 C 190 30 20 40 20 180 C 20 320 190 330 256 180 Z M 256 180 C 322 30 492 40 492 180 C 492 320 322 330 256 180 Z " +
            "M 256 190 L 120 440 L 200 420 L 236 490 Z M 256 190 L 392 440 L 312 420 L 276 490 Z", Color.White, Color.White));
        // A lamp behind it is brightest in the middle.
        foreach (var (i, (middle, rim)) in lights.Index()) Sprite.Paint(Cloth(i), 512, canvas =>
        {
            // From the middle to a corner it is about 362, so with a radius of 370 the rim colour
            // is reached just about there. ShadowTheatre stretches the square to 1770 by 520,
            // which makes the round glow a wide oval.
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(256, 256), 370, [(Color)"#FFF8D2", (Color)middle, (Color)rim], [0, .55f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, 512, 512, light);
        });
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

    /// <summary>
    /// Painter and scene both get the name from here, so they can't drift apart. The number is the
    /// index in lights.
    /// </summary>
    static string Cloth(int i) => $"glowing cloth {i}";

    // There is room for hats above them.
    const float PlayerSize = .7f;

    /// <summary>
    /// Tall is the size of a player without the room around it. The painted square is asked for at
    /// Tall / PlayerSize, about 557, of which .7 is 390 again, so whoever steps out starts as large
    /// as the shadow. OnTheCloth is the height of the shadows and also of the spots given to
    /// InAScene, which keeps them together.
    /// </summary>
    const float Tall = 390, OnTheCloth = 115;

    static string ShadowOf(string who) => $"shadow of {who}";

    // What a clown's shadow laughs with.
    const string Grin = "grin";

    // A bow is known by its loops.
    const string PaperBow = "paper bow";

    // Cut out of dark paper: light shines through around what somebody wears.
    static void PaintShadow(SKCanvas canvas, Sprite player, Sprite? thing, Vector2 at, float size)
    {
        // The cutting below erases whatever lies under it. In a layer of its own that is only this
        // shadow, not what the canvas held before.
        canvas.SaveLayer();
        Cut(player, default, 1);
        // The clown wears nothing, so a face is cut out and left open for the light. The seam of 1
        // is needed, since Cut erases only when the seam is above zero.
        if (thing is null) Cut(Grin, at, size, 1);
        else
        {
            var worn = thing.Name == "🎀" ? PaperBow : thing;
            // The thing, widened by 11, is cut out of the body first, and then the thing itself is
            // painted dark into the hole. What stays open is a rim of light. In the other order
            // the thing would be erased, too.
            Cut(worn, at, size, 11);
            Cut(worn, at, size);
        }
        canvas.Restore();

        // Shares become pixels of the 1024 square, with y turned over because a canvas counts
        // downwards. The mouse's hat at .46 with size .5 lies at 512 - .46 * 716.8, about 182, and
        // is about 358 wide.
        void Cut(Sprite what, Vector2 place, float wide, float seam = 0)
        {
            // SrcIn keeps the alpha of the picture and replaces its colours, so any coloured
            // sprite becomes a flat shape.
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
        // The shares are the same as in the shadow, here multiplied by Tall: the panda's mask is
        // .42 * 390, about 164 wide. The clown has no thing and passes null.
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
        // C2_L17_V7 shows the dancers only if they aren't active yet, narrates danceStr and goes
        // on after 3.5 seconds. Dancers active from the start would make it skip the dance.
        var scene = By(new C2_L17_V7 { dancers = dancers, danceStr = line, danceClip = Spoken(line, "panda") }, ShadowTheatre);
        scene.Add(dancers);
        return scene;
    }

    static Node ShadowTheatre()
    {
        // Five places need at least five players, as players[i] is read for each of them.
        float[] places = [.. SideBySide(5, 350)];
        Node[] shadows = [.. places.Select((x, i) => Pic(ShadowOf(players[i].Who), x, OnTheCloth, Tall / PlayerSize).Floating())];
        // They go into the scene in reverse, so the first cloth lies in front of the others.
        // Further down, each player but the last also names the cloth of its own index.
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
}
