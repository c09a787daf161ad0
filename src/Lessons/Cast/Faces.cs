using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Where a head's picture has its mouth and its eyes, as fractions of it, so that it can speak and blink.</summary>
/// <param name="Mouth">How far down the mouth is.</param>
/// <param name="Apart">Half the way between the eyes.</param>
sealed record Face(float Mouth, float Eyes, float Apart = .122f, float Gape = 1)
{
    /// <summary>How large the picture is in a figure, where its chin is, and the middle of its face.</summary>
    public float Size { get; init; } = 262;

    public float Chin { get; init; } = .93f;
    public float Middle { get; init; } = .5f;

    /// <summary>How far from the middle of the mouth it is to be cleaned to both sides and down.</summary>
    public float Broad { get; init; } = 36;
    public float Deep { get; init; } = 20;

    /// <summary>A tongue can't be cleaned away: such mouths only open.</summary>
    public bool KeepsMouth { get; init; }

    /// <summary>Its jaws were formed twice, and are open where others have no face.</summary>
    public bool HasJaws { get; init; }

    /// <summary>Where a person's brows are. Animals get theirs, when they feel something, so high above the eyes.</summary>
    public float Brow { get; init; }

    public float BrowThick { get; init; } = 8;
    public float Above { get; init; } = 31;
    public bool HasLashes { get; init; }

    /// <summary>What lies over the mouth or the eyes: glasses, a moustache.</summary>
    public Sprite? Over { get; init; }

    public Vector2 Pupil { get; init; } = new(8, 12.5f);

    /// <summary>Around its pupils, as ducks and frogs have it.</summary>
    public Vector2 White { get; init; }

    /// <summary>How much lower its top is than that of people.</summary>
    public float Lower { get; init; }

    /// <summary>How much larger they are, to go over all that hair.</summary>
    public float Hats { get; init; } = 1;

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
        get => field != default ? field : new(Math.Min(17, Eye - 11), 22);
        init;
    }

    public bool HasBeak => Gape == 0;

    /// <summary>How much wider and higher its beak is than a chick's.</summary>
    public Vector2 Bill { get; init; } = Vector2.One;

    /// <summary>How far the head is turned to the left, as those are that were formed in space. Emoji look at us.</summary>
    public float Turn { get; init; }

    /// <summary>How far before the middle of the head its eyes and its mouth are.</summary>
    public float Front { get; init; }

    public float Muzzle { get; init; }

    /// <summary>Where a place on the face is seen when the head is turned, and how narrow that looks.</summary>
    /// <param name="x">From the middle of the face.</param>
    /// <param name="y">Below the chin.</param>
    public (float X, float Narrow) Seen(float x, float y)
    {
        // A head is a ball, and its middle is so far above the chin.
        const float wide = 114, high = 100, deep = 100, middle = -96;
        var ((sin, cos), aside, up) = (MathF.SinCos(Turn), x / wide, (y - middle) / high);
        var near = MathF.Sqrt(Math.Max(.2f, 1 - aside * aside - up * up));
        return (x * cos - near * deep * sin, Math.Clamp(cos + deep / wide * aside / near * sin, .5f, 1.1f));
    }

    public (float X, float Narrow) SeenEye(int side) => (side * Eye * MathF.Cos(Turn) - Front * MathF.Sin(Turn), MathF.Cos(Turn) + .42f * side * MathF.Sin(Turn));

    public (float X, float Narrow) SeenMouth => (-Muzzle * MathF.Sin(Turn), MathF.Cos(Turn));

    /// <summary>Whatever is drawn there until the end of the block may take the face for one that looks at us.</summary>
    public SKAutoCanvasRestore On(SKCanvas canvas, float x, float y) => On(canvas, x, Seen(x, y));

    public SKAutoCanvasRestore OnEye(SKCanvas canvas, int side) => On(canvas, side * Eye, SeenEye(side));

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

    /// <param name="seen">How much room the head has in its picture, in the measures in which it was formed; so count the others, too, from the head's middle.</param>
    /// <param name="muzzle">How far before the head's middle its mouth is.</param>
    /// <param name="front">The same of its eyes.</param>
    /// <param name="beard">How much more of it than of others is seen below its chin.</param>
    static Face Formed(float seen, float eyes, float apart, float mouth, float muzzle = .44f, float front = .4f, float beard = 0)
    {
        // They were formed with that turn.
        const float turn = 24;
        return new(Down(mouth + beard, seen), Down(eyes + beard, seen), apart / seen) { Chin = .93f - beard / seen, Size = large * seen, Broad = 54, Deep = 30, EyePlace = new(28, 37), Pupil = new(17, 24.5f), Above = 55, Lower = 16, Turn = turn * MathF.PI / 180, Front = front * large, Muzzle = muzzle * large };
    }

    const float large = 228;

    static float Down(float y, float seen) => .93f - (y + .42f) / seen;

    /// <param name="size">Of an eye.</param>
    static Face Human(float seen = 1.42f, float eyes = -.03f, float size = .112f, float mouth = -.235f, float brow = .155f, float thick = .015f) => Formed(seen, eyes, .2f, mouth, .42f, .41f) with
    {
        Lower = -19, Hats = 1.16f, Brow = Down(brow, seen), BrowThick = 2 * thick * large, EyePlace = new(38, 34),
        Pupil = new Vector2(.72f, 1) * size * large, White = new Vector2(.84f, 1.09f) * size * large,
    };

    static Face Woman(float seen) => Human(seen, -.01f, .105f, brow: .17f) with { HasLashes = true };

    static Face Man(float seen = 1.42f, float mouth = -.235f) => Human(seen, .01f, .1f, mouth, .19f, .026f);

    /// <summary>By the forms of <see cref="Person"/>.</summary>
    static readonly Dictionary<string, Face> people = new()
    {
        ["girl"] = Human(1.68f, -.055f, brow: .115f) with { HasLashes = true }, ["boy"] = Human(), ["child"] = Human(), ["baby"] = Human(eyes: -.08f, mouth: -.26f, brow: .09f, thick: .011f),
        ["woman"] = Woman(1.56f), ["curly woman"] = Woman(1.56f), ["grandma"] = Woman(1.42f) with { HasLashes = false, Over = "things of a grandma" },
        ["man"] = Man(), ["curly man"] = Man(), ["bald man"] = Man(), ["bearded man"] = Man(1.48f, -.2f), ["man in a turban"] = Man(1.48f, -.2f),
        ["grandpa"] = Man(mouth: -.265f) with { Over = "things of a grandpa" }, ["Santa"] = Man(1.66f, -.2f) with { Over = "things of a Santa" },
    };

    // On dark fur, and below it.
    static readonly Color light = "#F1ECFF", white = "#F6EEF6";

    static readonly Dictionary<string, Face> known = new()
    {
        ["🦊"] = Formed(1.45f, .06f, .21f, -.24f, .5f) with { Cheek = white }, ["🦝"] = Formed(1.45f, .06f, .21f, -.24f, .5f) with { Cheek = white, Lash = light, EyePlace = new(23, 30) }, ["🐺"] = Formed(1.45f, .06f, .21f, -.24f, .5f) with { Cheek = white }, ["🐻"] = Formed(1.45f, .05f, .21f, -.23f, .49f), ["🐻‍❄"] = Formed(1.45f, .05f, .21f, -.23f, .49f), ["🐼"] = Formed(1.45f, .05f, .21f, -.23f, .49f) with { Cheek = white, Lash = light, EyePlace = new(23, 30) },
        ["🐰"] = Formed(1.75f, .05f, .21f, -.2f), ["🐭"] = Formed(1.6f, .07f, .21f, -.24f, .5f), ["🐵"] = Formed(1.45f, .07f, .16f, -.2f, .51f) with { Cheek = "#F3BE96" },
        [Chick] = Formed(1.45f, .04f, .22f, -.1f) with { Gape = 0 }, [Owl] = Formed(1.45f, .05f, .21f, -.12f, front: .49f) with { Cheek = "#E3B48C", Gape = 0, EyePlace = new(35, 46), Pupil = new(24, 34) },
        [Frog] = Formed(1.45f, .34f, .27f, -.1f, .43f, .33f) with { Gape = 1.25f, Broad = 95, Deep = 36, EyePlace = new(34, 41), Pupil = new(19, 26), White = new(31, 38), Above = 50, Lower = -44 },
        // Its head is large beside its body's, and its snout long.
        [Crocodile] = Formed(1.74f, .444f, .24f, -.13f, .96f, .32f) with { HasJaws = true, Broad = 160, Deep = 78, EyePlace = new(36, 43), Pupil = new(20, 28), White = new(32, 40), Above = 50, Lower = -60 },
        // They are formed with the rest of the animal.
        ["🐱"] = Formed(1.6f, .04f, .23f, -.25f), ["🐶"] = Formed(1.45f, .09f, .2f, -.25f, .55f), ["🐯"] = Formed(1.45f, .06f, .22f, -.28f),
        ["🐮"] = Formed(1.6f, .1f, .21f, -.34f, .5f), ["🐷"] = Formed(1.45f, .1f, .23f, -.31f, .37f), ["🦁"] = Formed(1.75f, .07f, .2f, -.27f, .52f, .46f, .12f),
        ["🐨"] = Formed(1.6f, .05f, .23f, -.27f, .42f), ["🐹"] = Formed(1.45f, .05f, .22f, -.21f, .46f) with { Cheek = white },
        ["🤖"] = new(.76f, .44f, .172f) { Above = 50, Pupil = new(10, 17), EyePlace = new(20, 28), Iris = "#2C9DF0", Lash = "#5CC8FF" },
        ["👽"] = new(.8f, .517f, .2f) { Above = 54, Pupil = new(30, 34), EyePlace = new(47, 47) },
        ["🤡"] = new(.74f, .362f, .147f, Gape: 1.3f) { KeepsMouth = true, Above = 44, Pupil = new(18, 18), Globe = 29, EyePlace = new(23, 23), Lid = "#D8CBE6" },
        [Duck] = Formed(1.45f, .09f, .18f, -.12f) with { Cheek = "#38AE68", Gape = 0, Bill = new(1.85f, 1.25f), Above = 48, EyePlace = new(34, 42), Pupil = new(18, 25), White = new(29, 36) }, [Penguin] = Formed(1.45f, .03f, .19f, -.1f) with { Cheek = white, Gape = 0, Bill = new(1.15f, 1) },
    };

    static readonly ConcurrentDictionary<string, Face?> found = new();

    /// <summary>Null for pictures that are whole animals or things: they get no body.</summary>
    public static Face? Of(Sprite? head) => head is null ? null : found.GetOrAdd(head.Name, name => Person.Of(name) is { } person ? people[person.Form] : known.GetValueOrDefault(Bare(name)));

    // In any skin.
    internal static string Bare(string head) => string.Concat(head.EnumerateRunes().Where(r => r.Value is not (0xFE0F or (>= 0x1F3FB and <= 0x1F3FF))));

    // The emoji of these are whole animals.
    public const string Chick = "head of a chick", Owl = "head of an owl", Crocodile = "crocodile", Duck = "duck", Penguin = "penguin", Frog = "head of a frog";
}
