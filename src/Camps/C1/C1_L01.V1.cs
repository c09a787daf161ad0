/*
 * Builds the lesson's opening story and draws the egg it starts with. PaintTheEgg registers a
 * painter under a name, and the scenes ask for its pictures by that name plus a piece after the
 * slash, such as "spotted egg/lower half". V1 sets five scenes in a row over a backdrop and gives
 * the part their five lines. The small helpers return finished nodes with their timings already
 * set. Drips and the rainbow serve other games too.
 */
namespace Kestova.Camps;

// Pip comes out of her egg, and a little whale out of the rainbow. Wherever they go now, it is there already.
public sealed partial class C1_L01
{
    /// <summary>
    /// The runtime calls it when the module is loaded, so the name is known before a scene asks for
    /// it. It has to stay static, void and without parameters.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheEgg() => Sprite.Paint("spotted egg", 1024, (canvas, about) =>
    {
        // The crack starts with L and not M because it is pasted into both halves as their shared
        // edge. One string for both keeps the two pieces fitting tooth into tooth.
        const string shell = "M 512 50 C 716 50 866 390 866 620 C 866 834 712 966 512 966 C 312 966 158 834 158 620 C 158 390 308 50 512 50 Z",
            crack = "L 158 540 236 640 330 532 424 646 520 530 614 646 706 532 796 642 866 540 L 1024 540";
        using var egg = SKPath.ParseSvgPathData(shell);
        // The word after the slash picks the piece. "whole" has no case of its own and falls to
        // the full square, and so would a misspelt half, without an error.
        using var half = SKPath.ParseSvgPathData(about[0] switch
        {
            "upper half" => $"M 0 540 {crack} L 1024 0 L 0 0 Z",
            "lower half" => $"M 0 540 {crack} L 1024 1024 L 0 1024 Z",
            _ => "M 0 0 H 1024 V 1024 H 0 Z",
        });
        // The two clips intersect, so what follows lands just where the egg and the chosen half
        // overlap. Both have to be set before the first drawing.
        canvas.ClipPath(half, antialias: true);
        canvas.ClipPath(egg, antialias: true);
        canvas.Clear((Color)"#FFF6E2");
        Color[] colours = ["#E5303F", Color.Blue, Color.Yellow, Color.Green, Color.Purple, Color.Orange];
        foreach (var (i, at) in new SKPoint[] { new(330, 330), new(560, 210), new(720, 400), new(500, 440), new(250, 560), new(740, 660), new(400, 730), new(590, 800), new(220, 780), new(800, 830), new(560, 620) }.Index())
        {
            using var spot = new SKPaint { IsAntialias = true, Color = colours[i % 6].Lighter(.12f) };
            // Both radii shrink by 10 in turns of three, and the colours start again after six:
            // spot 4 is 56 by 52 and purple, spot 6 is 66 by 62 and red.
            canvas.DrawOval(at.X, at.Y, 66 - i % 3 * 10, 62 - i % 3 * 10, spot);
        }
        using var light = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(400, 330), 700, [SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(0), ((SKColor)(Color)"#9A5B3A").WithAlpha(150)], [0, .45f, 1], SKShaderTileMode.Clamp),
        };
        // Goes on last, over the spots too: white from the upper left, nothing at .45 of the
        // radius, brown towards the rim. That makes the flat shape look round.
        canvas.DrawPaint(light);
    });

    /// <summary>
    /// The five scenes after the backdrop go with the five lines in Tell, in the same order. Put a
    /// scene in or take one out, and its line has to follow, as do the numbers in Paced.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L01_V1 { introAnimationType = Entrance.FromAbove };
        var scene = Scene(part, new Backdrop(Place.Meadow), Later(Hatching()), Meeting(),
            // She has the best place.
            View(Place.Hills, 1.15f, 0, 60,
                Rainbow(260, 60, 1.5f, every: .3f),
                Friend("pip", -430, Pose.SitOnTheGround, .85f, 60).Looks(8, -8).Does(Pose.Cheer, 1.6f),
                Friend("fox", -430, Pose.PointUp, 1.5f, -840).Looks(8, -8),
                Pic("scenery/wildflowers", 700, -400, 700)),
            // Where it ends, everything falls out.
            Page(Place.Hills,
            [
                Rainbow(-900, 620, 2.8f),
                Pic("scenery/lawn", 0, -420, 1960),
                Drops("🍎", -360, .2f, 470),
                // She runs under it, and up to the best seat.
                Friend("pip", -1250, Pose.Run, 1.1f, -420).Walks(-720).Does(Pose.Jump, 1.9f).Moves(-370, 40, 1.9f, .4f).Does(Pose.SitOnTheGround, 2.3f).Feels(Feeling.Happy, 2.3f),
                Drops("🍌", 90, .7f, 400),
                Friend("fox", 600, Pose.Stand, 1.3f, -640).Feels(Feeling.Surprised, 1.5f),
                Pic("🐳", 600, 900, 500).Moves(600, 265, 1.2f, .35f).Sounds("fx:splash", 1.5f).Bobs(new Vector2(600, 265), 0, 40, 1.6f),
                .. Drips(600, 1.6f),
            ]),
            // They lean over whoever lies in the grass, and one comes too near.
            Page(Place.Paper,
            [
                Sky("#54AEF3", "#D6F1FF"),
                Rainbow(0, 20, 1.4f),
                Friend("pip", -800, Pose.Stand, 1.8f, -640).Turned(-20).Feels(Feeling.Laughs).Looks(8, 4),
                Friend("fox", 800, Pose.Stand, 1.7f, -660).Turned(20).Feels(Feeling.Happy).Looks(-8, 4),
                Pic("whale faces us", 0, 900, 640).Moves(0, 30, 0, .7f).Grows(1.4f, 1.2f, .5f).Sounds("fx:bounce", 1.7f).Grows(1.05f, 2.6f, .5f),
                Pic("scenery/wildflowers", -760, -400, 640),
                Pic("scenery/wildflowers", 760, -400, 640).Mirrored(),
            ]));
        Tell(part,
            ("pip", "Hello! My name is Pip."),
            ("fox", "Hello, Pip! My name is Fox."),
            ("fox", "Look, Pip! A rainbow!"),
            ("pip", "Red, yellow, blue! I like colours."),
            ("fox", "Do you like colours, too? Let's play!"));
        // The number is the line's place, counted from 0, and the line is cut in two: 1 is fox's
        // "Hello, Pip! My name is Fox.", 3 is Pip's about the colours.
        part.phrases = [Paced(1, "Hello, Pip!", "My name is Fox."), Paced(3, "Red, yellow, blue!", "I like colours.")];
        return scene;
    }

    // When she has said hello she listens: now it's the child's turn.
    static Node Hatching()
    {
        // The whole egg leaves, the halves with Pip between them appear and the pop sounds, all at
        // this moment. With different times there would be two eggs for a while, or none.
        const float opens = .7f;
        return View(Place.Meadow, Mood.Evening, 1.3f, 0, 90,
            Pic("soft light", 0, 60, 1500),
            Pic("spotted egg/whole", 0, -60, 900).Floating().Wobbles(6, .1f).Leaves(opens),
            AsOne(
                Oval(0, -90, 590, 140, "#C79A6C", "#8E6240"),
                WithShell(Friend("pip", 0, Pose.Cheer, 1.6f, -480).Feels(Feeling.Happy).Does(Pose.Wave, 1.6f).Does(Pose.Listen, 4.5f).Does(Pose.Clap, 6.8f)),
                Pic("spotted egg/lower half", 0, -60, 900).Floating()).Appears(opens).Sounds("fx:pop", opens),
            Flowers());
    }

    /// <summary>
    /// Meeting goes on to pose and move what comes back, so it has to be the friend's own node,
    /// with her Actor, and not a new one around her.
    /// </summary>
    static Node WithShell(Node pip) => pip.Behind(Pic("spotted egg/upper half", 0, 0, 0), -.32f, 1.15f);

    // They stand near the eye, and leave the middle free.
    static Node Flowers() => AsOne(
        Pic("scenery/wildflowers", -690, -370, 740),
        Pic("scenery/bluebells", -260, -470, 400),
        Pic("scenery/flowers", 250, -470, 400),
        Pic("scenery/wildflowers", 700, -370, 740).Mirrored());

    // First only his ears come through the high grass.
    static Node Meeting()
    {
        var both = Together("fox", Pose.ShakeHands, "pip", 0, 1.4f, -590);
        var (fox, pip) = (both["fox"], WithShell(both["pip"]));
        // Has to be read before the fox is sent off to x 1000 below, since this is where he ends
        // up for the handshake.
        var home = fox.Position;
        // Together has set them shaking hands already. They stand first, and the handshake starts
        // at 1.8, after the fox has come up at 1.6.
        foreach (var friend in new[] { fox, pip }) friend.Get<Actor>()!.Pose = Pose.Stand;
        fox.Position = new(1000, -520);
        fox.Moves(home.X, -520, 0, 1.2f).Moves(home.X, home.Y, 1.3f, .3f).Does(Pose.ShakeHands, 1.8f);
        pip.Feels(Feeling.Surprised).Feels(Feeling.Happy, 1.5f).Does(Pose.ShakeHands, 1.8f);
        return Page(Place.Meadow, both, Stretched("scenery/wheat", 0, -500, 1960, 300), Flowers());
    }

    // Falls out of the rainbow, bounces once and stays.
    static Node Drops(Sprite thing, float x, float at, float size)
    {
        // Pictures are placed by their middle, so this lifts the middle until the thing rests on
        // the ground: size 470 gives 211.5 above Ground.
        var foot = Ground + size * .45f;
        // Each move starts when the last one ends. With at = .2 it lands at .65 with the sound, is
        // 70 higher at .83 and lies still at 1.01.
        return Pic(thing, x, 330, size).Comes(at).Moves(x, foot, at, .45f).Sounds("fx:bounce", at + .45f)
            .Moves(x, foot + 70, at + .45f, .18f).Moves(x, foot, at + .63f, .18f);
    }

    /// <summary>Whoever stands there is wet.</summary>
    static IEnumerable<Node> Drips(float x, float at) => Enumerable.Range(0, 6).Select(i =>
    {
        // The remainders scatter the drops without chance, the same way at each showing. Drop 3
        // has 291 % 230 = 61, so it falls at x - 49, and starts 1.35 after at.
        var (here, falls) = (x - 110 + i * 97 % 230, at + i * .45f);
        return Pic("💧", here, 40 - i * 53 % 150, 54).Comes(falls).Moves(here, Ground + 20, falls, .7f).Leaves(falls + .7f);
    });

    /// <summary>
    /// The inner call, with one argument, is the other Rainbow below. At(0, 0) takes away its own
    /// offset of 80, so x and y alone decide the place.
    /// </summary>
    static Node Rainbow(float x, float y, float size, float every = 0) => Group("near", x, y, 0, 0, Rainbow(every).At(0, 0)).Sized(size);

    static Node Sky(Color top, Color far) => Group("sky", 0, 0, 1960, 1120, new Shape { Color = top, Bottom = far, Touchable = false });

    /// <summary>The upper halves of six rings, at once or one after the other.</summary>
    internal static Node Rainbow(float every = 0)
    {
        Color[] colours = ["#E5303F", Color.Orange, Color.Yellow, Color.Green, Color.Blue, Color.Purple];
        // The rings are full circles whose middle lies at -320, on the lower edge of the 640 high
        // group. The Mask cuts off what hangs below, and an arch is left.
        return Group("rainbow", 0, 80, 1280, 640, new Springy(), new Mask(), Group("rings", 0, -320, 1280, 1280, colours.Select((colour, i) =>
        {
            // Each ring is 120 narrower than the last, which is 60 on either side, while the
            // border is 62. So they overlap by 2 and no gap shows between the colours.
            var wide = 1280 - i * 120;
            var ring = Group("ring", 0, 0, wide, wide, new Shape { Oval = true, Color = Color.Clear, Border = 62, BorderColor = colour },
                // As round as a tube.
                Group("light", 0, 0, wide - 22, wide - 22, new Shape { Oval = true, Color = Color.Clear, Border = 16, BorderColor = Color.White.Fade(.28f) }),
                Group("shade", 0, 0, wide - 100, wide - 100, new Shape { Oval = true, Color = Color.Clear, Border = 12, BorderColor = colour.Darker(.12f) }));
            return every > 0 ? ring.Comes(i * every) : ring;
        })));
    }
}
