using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Where a head's picture has its mouth and its eyes, as fractions of it, so that it can speak and blink.</summary>
/// <param name="Mouth">How far down the mouth is.</param>
/// <param name="Apart">Half the way between the eyes.</param>
/// <param name="Wide">Eyes with white around them, as people have.</param>
sealed record Face(float Mouth, float Eyes, float Apart = .122f, bool Wide = false, float Gape = 1)
{
    /// <summary>How large the picture is in a figure, where its chin is, and the middle of its face.</summary>
    public float Size { get; init; } = 262;

    public float Chin { get; init; } = .93f;
    public float Middle { get; init; } = .5f;

    /// <summary>Where the mouth begins, below an animal's nose, and how far from its middle it is to be cleaned to both sides and down.</summary>
    public float Lip { get => field > 0 ? field : Mouth - .055f; init; }

    public float Broad { get; init; } = 36;
    public float Deep { get; init; } = 20;

    /// <summary>A tongue or a muzzle can't be cleaned away: such mouths only open.</summary>
    public bool KeepsMouth { get; init; }

    /// <summary>Where a person's brows are, and half the way between them: 0 below a cap or behind goggles. Animals get theirs so high above the eyes.</summary>
    public float Brow { get; init; }

    public float BrowsApart { get; init; } = .16f;
    public float Above { get; init; } = 31;

    /// <summary>How large a person's eyes are.</summary>
    public float Grown { get; init; } = 1;

    public Vector2 BrowPlace { get; init; } = new(20, 9);
    public Vector2 Pupil { get; init; } = new(8, 12.5f);

    /// <summary>How much lower its top is than that of people.</summary>
    public float Lower { get; init; }

    /// <summary>The ball around an owl's pupil.</summary>
    public float Globe { get; init; }

    public Color Iris { get; init; } = "#2A1C23";
    public Color Lash { get; init; } = "#3B2A33";
    public Color Lid { get; init; } = "#8A5D42";

    /// <summary>Unless it is that of the hands.</summary>
    public Color? Cheek { get; init; }

    /// <summary>From the middle of the face to an eye.</summary>
    public float Eye => Apart * Size;

    /// <summary>Half the size of what an eye covers.</summary>
    public Vector2 EyePlace
    {
        get => field != default ? field : Wide ? new(Math.Min(34, Eye - 5), 19) : new(Math.Min(17, Eye - 11), 22);
        init;
    }

    public bool HasBeak => Gape == 0;

    /// <summary>How much wider and higher its beak is than a chick's.</summary>
    public Vector2 Bill { get; init; } = Vector2.One;

    /// <summary>How far the head is turned to the left, as those are that were formed in space. Emoji look at us.</summary>
    public float Turn { get; init; }

    /// <summary>How far before the middle of the head its eyes would be if they lay in the middle, and its mouth is.</summary>
    public float Front { get; init; }

    public float Muzzle { get; init; }

    /// <summary>Where a place on the face is seen when the head is turned, and how narrow that looks.</summary>
    /// <param name="x">From the middle of the face.</param>
    /// <param name="y">Below the chin.</param>
    public (float X, float Narrow) Seen(float x, float y)
    {
        // A head is a ball, and its middle is so far above the chin.
        const float wide = 114, high = 100, middle = -96;
        var ((sin, cos), aside, up) = (MathF.SinCos(Turn), x / wide, (y - middle) / high);
        var near = MathF.Sqrt(Math.Max(.2f, 1 - aside * aside - up * up));
        return (x * cos - near * Front * sin, Math.Clamp(cos + Front / wide * aside / near * sin, .5f, 1.1f));
    }

    public (float X, float Narrow) SeenMouth => (-Muzzle * MathF.Sin(Turn), MathF.Cos(Turn));

    /// <summary>Whatever is drawn there until the end of the block may take the face for one that looks at us.</summary>
    public SKAutoCanvasRestore On(SKCanvas canvas, float x, float y) => On(canvas, x, Seen(x, y));

    public SKAutoCanvasRestore OnMouth(SKCanvas canvas) => On(canvas, 0, SeenMouth);

    SKAutoCanvasRestore On(SKCanvas canvas, float x, (float X, float Narrow) seen)
    {
        var before = new SKAutoCanvasRestore(canvas);
        if (Turn == 0) return before;
        canvas.Translate(seen.X, 0);
        canvas.Scale(seen.Narrow, 1);
        canvas.Translate(-x, 0);
        return before;
    }

    /// <summary>How far below the chin a part of the picture is.</summary>
    public float Y(float part) => (part - Chin) * Size;

    static Face Person(float mouth = .742f, float eyes = .528f, float brow = .42f, float between = .157f, float apart = .138f) =>
        new(mouth, eyes, apart, Wide: true) { Brow = brow, BrowsApart = between, Grown = .86f, BrowPlace = new(22, 11) };

    /// <param name="seen">How much room the head has in its picture, in the measures in which it was formed; so count the others, too, from the head's middle.</param>
    /// <param name="muzzle">How far before the head's middle its mouth is.</param>
    /// <param name="front">How far before it its eyes would be, if they lay in the middle.</param>
    static Face Formed(float seen, float eyes, float apart, float mouth, float muzzle = .44f, float front = .44f)
    {
        // They were formed with that turn.
        const float large = 228, turn = 24;
        float Down(float y) => .93f - (y + .42f) / seen;
        return new(Down(mouth), Down(eyes), apart / seen) { Size = large * seen, Lip = Down(mouth + .07f), Broad = 50, Deep = 26, EyePlace = new(28, 37), Pupil = new(17, 24.5f), Above = 55, Lower = 16, Turn = turn * MathF.PI / 180, Front = front * large, Muzzle = muzzle * large };
    }

    static Face Child => Person(.735f, .537f, .442f, .16f, .149f) with { Grown = 1, BrowPlace = new(20, 8) };

    static Face Man => Person(.758f, between: .147f) with { BrowPlace = new(24, 13) };

    // On dark fur, and below it.
    static readonly Color light = "#F1ECFF", white = "#F6EEF6";

    static readonly Dictionary<string, Face> known = new()
    {
        ["🦊"] = Formed(1.45f, .06f, .21f, -.24f, .5f) with { Cheek = white }, ["🦝"] = Formed(1.45f, .06f, .21f, -.24f, .5f) with { Cheek = white, Lash = light, EyePlace = new(23, 30) }, ["🐺"] = Formed(1.45f, .06f, .21f, -.24f, .5f) with { Cheek = white }, ["🐻"] = Formed(1.45f, .05f, .21f, -.23f, .49f), ["🐻‍❄"] = Formed(1.45f, .05f, .21f, -.23f, .49f), ["🐼"] = Formed(1.45f, .05f, .21f, -.23f, .49f) with { Cheek = white, Lash = light, EyePlace = new(23, 30) },
        ["🐰"] = Formed(1.75f, .05f, .21f, -.2f), ["🐭"] = Formed(1.6f, .07f, .21f, -.24f, .5f), ["🐵"] = Formed(1.45f, .07f, .16f, -.2f, .51f) with { Cheek = "#F3BE96" },
        [Chick] = Formed(1.45f, .04f, .22f, -.1f) with { Gape = 0 }, [Owl] = Formed(1.45f, .05f, .21f, -.12f, front: .54f) with { Cheek = "#E3B48C", Gape = 0, EyePlace = new(35, 46), Pupil = new(24, 34) },
        [Frog] = new(.64f, .297f, .205f, Gape: 1.4f) { Above = 36, Pupil = new(18, 18), Globe = 31, EyePlace = new(23, 23), Lid = "#36BE86" },
        // They are formed with the rest of the animal.
        ["🐱"] = Formed(1.6f, .04f, .23f, -.25f), ["🐶"] = Formed(1.45f, .09f, .2f, -.25f, .55f), ["🐯"] = Formed(1.45f, .06f, .22f, -.28f),
        ["🐮"] = Formed(1.6f, .1f, .21f, -.34f, .5f), ["🐷"] = Formed(1.45f, .1f, .23f, -.31f, .37f), ["🦁"] = Formed(1.75f, .07f, .2f, -.27f, .52f, .5f),
        ["🐨"] = new(.9f, .577f, .18f, Gape: .7f),
        ["🐹"] = new(.82f, .608f),
        ["🤖"] = new(.76f, .44f, .172f) { Above = 50, Pupil = new(10, 17), EyePlace = new(20, 28), Iris = "#2C9DF0", Lash = "#5CC8FF" },
        ["👽"] = new(.8f, .517f, .2f) { Above = 54, Pupil = new(30, 34), EyePlace = new(47, 47) },
        ["🤡"] = new(.74f, .362f, .147f, Gape: 1.3f) { KeepsMouth = true, Above = 44, Pupil = new(18, 18), Globe = 29, EyePlace = new(23, 23), Lid = "#D8CBE6" },
        ["👧"] = Child, ["👦"] = Child, ["🧒"] = Child,
        ["👩"] = Person(), ["🧑"] = Person(), ["👱"] = Person(), ["👳"] = Person(), ["🧔"] = Person(.775f),
        ["👨"] = Man, ["👴"] = Man with { Brow = .425f, BrowsApart = .155f }, ["🧓"] = Man,
        ["👵"] = Person(.789f, .563f, .46f, .17f), ["👶"] = Person(.76f, .59f, .464f, .161f, .158f) with { Grown = 1 },
        ["🎅"] = Person(.697f, .478f, .36f, .147f, .13f) with { Middle = .4745f },
        [Crocodile] = new(.79f, .235f, .19f, Gape: 1.3f) { Above = 36, Pupil = new(12, 15), Globe = 27, EyePlace = new(17, 20), Lid = "#5DB35A" },
        [Duck] = Formed(1.45f, .09f, .2f, -.12f) with { Cheek = "#38AE68", Gape = 0, Bill = new(2.1f, 1.25f), EyePlace = new(34, 42) }, [Penguin] = Formed(1.45f, .03f, .19f, -.1f) with { Cheek = white, Gape = 0, Bill = new(1.15f, 1) },
    };

    static readonly ConcurrentDictionary<string, Face?> found = new();

    /// <summary>Null for pictures that are whole animals or things: they get no body.</summary>
    public static Face? Of(Sprite? head) => head is null ? null : found.GetOrAdd(head.Name, name => known.GetValueOrDefault(Bare(name)) ?? Bare(name).Split('\u200D') switch
    {
        [var who, "♀" or "♂" or "🦰" or "🦱" or "🦳" or "🦲"] => known.GetValueOrDefault(who),
        _ => null,
    });

    // In any skin.
    internal static string Bare(string head) => string.Concat(head.EnumerateRunes().Where(r => r.Value is not (0xFE0F or (>= 0x1F3FB and <= 0x1F3FF))));

    // The emoji of these are whole animals.
    public const string Chick = "head of a chick", Owl = "head of an owl", Crocodile = "crocodile", Duck = "duck", Penguin = "penguin", Frog = "head of a frog";

    // Scenes from a host may name these pictures before anything else here runs.
    [ModuleInitializer]
    internal static void Paint()
    {
        // The sign that may follow an emoji calls its own picture.
        Sprite.Paint(Frog, 256, canvas => ((Sprite)"🐸\uFE0F").Paint(canvas, new(0, 0, 256, 256)));
        Sprite.Paint(Crocodile, 512, canvas =>
        {
            foreach (var x in new[] { 159, 353 }) Ball(canvas, new(x - 86, 30, x + 86, 216), "#8FD468", "#4FA552");
            Ball(canvas, new(36, 110, 476, 478), "#8FD468", "#3F9A4A");
            foreach (var x in new[] { 159, 353 })
            {
                Ball(canvas, new(x - 54, 66, x + 54, 174), "#FFF9DC", "#F3E3A8");
                Pupils(canvas, x, 120);
            }
            Ball(canvas, new(70, 250, 442, 482), "#B4E58A", "#69BC58");
            foreach (var x in new[] { 206, 306 }) Ball(canvas, new(x - 15, 292, x + 15, 314), "#3B7A3F", "#2F6635");
            foreach (var x in new[] { 122, 160, 330, 368 })
            {
                using var tooth = SKPath.ParseSvgPathData($"M {x} 398 H {x + 24} L {x + 12} 430 Z");
                using var white = new SKPaint { IsAntialias = true, Color = Color.White, StrokeWidth = 6, StrokeJoin = SKStrokeJoin.Round, Style = SKPaintStyle.StrokeAndFill };
                canvas.DrawPath(tooth, white);
            }
            using var lips = new SKPaint { IsAntialias = true, Color = (Color)"#2F6635", StrokeWidth = 11, StrokeCap = SKStrokeCap.Round, Style = SKPaintStyle.Stroke };
            using var smile = SKPath.ParseSvgPathData("M 100 386 Q 140 400 196 402 Q 256 412 316 402 Q 372 400 412 386");
            canvas.DrawPath(smile, lips);
        });
    }

    internal static void Ball(SKCanvas canvas, SKRect box, Color top, Color bottom)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(new(box.MidX - box.Width * .12f, box.Top + box.Height * .3f), box.Height * .75f, [top, top, bottom], [0, .35f, 1], SKShaderTileMode.Clamp);
        canvas.DrawOval(box, paint);
    }

    static void Pupils(SKCanvas canvas, float x, float y, float size = 1)
    {
        Ball(canvas, new(x - 22 * size, y - 30 * size, x + 22 * size, y + 30 * size), "#5A3B46", "#2B1720");
        using var shine = new SKPaint { IsAntialias = true, Color = Color.White.Fade(.85f) };
        canvas.DrawCircle(x - 6 * size, y - 12 * size, 7 * size, shine);
    }
}
