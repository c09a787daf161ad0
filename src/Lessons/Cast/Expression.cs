using SkiaSharp;
using static Kestova.Lessons.Ink;
using static Kestova.Lessons.Mouths;
using static Kestova.Lessons.Tears;

namespace Kestova.Lessons;

/// <summary>
/// What a feeling does to a face, in the measures of <see cref="Bones"/>; y counts down, from the middle of the mouth or of an eye.
/// What isn't named stays as in the picture.
/// </summary>
sealed record Expression
{
    /// <summary>How much higher the brows are, and by how many degrees their inner ends are raised.</summary>
    public (float Higher, float Inner)? Brows { get; init; }

    public EyeLook Eyes { get; init; }

    /// <summary>The share of an eye that its lid hides at the inner and at the outer end.</summary>
    public (float Inner, float Outer) Lids { get; init; }

    public Vector2 Gaze { get; init; }
    public bool HasRings { get; init; }

    public Action<SKCanvas>? Mouth { get; init; }

    /// <summary>How far a beak is open.</summary>
    public float Gapes { get; init; }

    /// <summary>1 is glad, −1 unhappy: the corners of a beak show it, and a glad mouth smiles while it speaks.</summary>
    public int Mood { get; init; }

    public float Blush { get; init; }

    /// <summary>Its mouth is full.</summary>
    public bool HasFullCheeks { get; init; }

    /// <summary>Degrees by which the head leans to the right.</summary>
    public float Tilt { get; init; }

    /// <summary>Colours the fur itself.</summary>
    public Action<SKCanvas, Face>? Tint { get; init; }

    /// <summary>Tears, sweat, stars.</summary>
    public Action<SKCanvas, Face>? Besides { get; init; }

    static readonly Expression friendly = new() { Mood = 1 };

    static readonly Dictionary<Feeling, Expression> all = new()
    {
        [Feeling.Happy] = new() { Mood = 1, Brows = (3, 0), Eyes = EyeLook.Shining, Mouth = c => Smile(c, 30, -11, 33), Gapes = .6f, Blush = .42f },
        [Feeling.Proud] = new()
        {
            Mood = 1, Brows = (7, -4), Eyes = EyeLook.Closed, Blush = .42f, Tilt = -6,
            Mouth = c => Stroke(c, "M -30 -6 Q 0 24 30 -8 M 24 -12 Q 32 -10 33 -3"),
            Besides = (c, _) =>
            {
                Star(c, 96, -186, 21);
                Star(c, 124, -150, 12);
            },
        },
        [Feeling.Sad] = new()
        {
            Mood = -1, Brows = (1, 20), Gaze = new(0, 4), Lids = (.1f, .5f), Mouth = c => Stroke(c, "M -21 12 Q 0 -13 21 12"), Tilt = 4,
            Besides = (c, f) => Drop(c, f, f.Eye + 8, f.Y(f.Eyes) + 27, 1.05f),
        },
        [Feeling.Angry] = new() { Mood = -1, Brows = (-9, -26), Lids = (.55f, .08f), Mouth = c => Teeth(c, 27, 10), Blush = .5f },
        [Feeling.Scared] = new()
        {
            Mood = -1, Brows = (9, 22), Eyes = EyeLook.White, Mouth = Scream, Gapes = .5f,
            Besides = (c, f) =>
            {
                Sweat(c, f);
                Drop(c, f, -88, f.Y(f.Eyes) - 20, 1.1f);
            },
        },
        [Feeling.Surprised] = new() { Brows = (15, 0), Eyes = EyeLook.Large, Mouth = c => Round(c, 4, 13, 17), Gapes = .75f },
        [Feeling.Tired] = new()
        {
            Brows = (-1, 13), Lids = (.55f, .72f), HasRings = true, Mouth = c => Round(c, 4, 16, 21), Gapes = .9f, Tilt = -5,
            Besides = (c, f) => Drop(c, f, -f.Eye - 20, f.Y(f.Eyes) + 12, .7f),
        },
        [Feeling.Bored] = new() { Brows = (-3, 7), Gaze = new(7, 2), Lids = (.46f, .46f), Mouth = c => Stroke(c, "M -18 5 L 20 1"), Tilt = 7 },
        [Feeling.Shy] = new() { Mood = 1, Brows = (5, 16), Gaze = new(-7, 7), Mouth = c => Stroke(c, "M -13 0 Q 0 13 13 0"), Blush = .85f, Tilt = 8 },
        [Feeling.Worried] = new() { Mood = -1, Brows = (3, 22), Mouth = c => Stroke(c, "M -22 7 C -14 -8 -7 -6 0 3 C 7 12 14 10 22 -2"), Tilt = -4, Besides = Sweat },
        [Feeling.Sick] = new()
        {
            Mood = -1, Brows = (0, 18), Lids = (.42f, .6f), HasRings = true, Mouth = c => Stroke(c, "M -26 3 Q -17 -10 -8 3 T 10 3 T 27 3"),
            Tint = (c, f) =>
            {
                foreach (var x in new[] { -62, 62 })
                {
                    using var cheek = f.On(c, x, f.Y(f.Eyes) + 38);
                    Soft(c, x, f.Y(f.Eyes) + 38, 44, 34, ((Color)"#4FAF1E").Fade(.5f));
                }
            },
            Besides = Thermometer,
        },
        [Feeling.Hungry] = new()
        {
            Mood = 1, Brows = (9, 6), Eyes = EyeLook.Shining, Mouth = Licking, Gapes = .7f, Tilt = 4,
            Besides = (c, f) => Drop(c, f, 23, f.Y(f.Mouth) + 26, .9f),
        },
        [Feeling.Effort] = new() { Mood = -1, Brows = (-4, -16), Eyes = EyeLook.Squeezed, Mouth = c => Teeth(c, 23, 9), Blush = .7f },
        [Feeling.Content] = new() { Mood = 1, Eyes = EyeLook.Closed, Mouth = c => Stroke(c, "M -20 -3 Q 0 17 20 -3"), Blush = .42f },
        [Feeling.Laughs] = new() { Mood = 1, Brows = (13, -4), Eyes = EyeLook.Arched, Mouth = Laugh, Gapes = 1.25f, Blush = .55f },
        [Feeling.Cries] = new() { Mood = -1, Brows = (1, 22), Eyes = EyeLook.Squeezed, Mouth = c => Round(c, 5, 22, 16), Gapes = .8f, Besides = Streams },
        [Feeling.Chews] = new() { Mood = 1, Brows = (7, 4), Mouth = c => Stroke(c, "M -12 3 Q 0 14 12 3"), HasFullCheeks = true },
        [Feeling.Drinks] = new() { Mood = 1, Brows = (9, 4), Eyes = EyeLook.Closed, Mouth = c => Round(c, 2, 11, 10), Gapes = .35f, Blush = .42f },
        [Feeling.Sneezes] = new() { Mood = -1, Brows = (0, 8), Eyes = EyeLook.Squeezed, Mouth = c => Round(c, 5, 14, 12), Gapes = .5f },
        [Feeling.Shouts] = new() { Brows = (-5, -12), Mouth = c => Round(c, 4, 25, 23), Gapes = 1 },
        [Feeling.Sings] = new() { Mood = 1, Brows = (9, 4), Eyes = EyeLook.Arched, Mouth = c => Round(c, 3, 17, 20), Gapes = .8f },
        [Feeling.Asleep] = new() { Eyes = EyeLook.Closed, Mouth = c => Stroke(c, "M -12 2 Q 0 11 12 2") },

        [Feeling.Yummy] = new() { Mood = 1, Brows = (11, -4), Eyes = EyeLook.Arched, Mouth = Lick, Gapes = .7f, Blush = .55f },

        // Tongues, teeth and fire come on top of these.
        [Feeling.Sour] = new() { Eyes = EyeLook.Squeezed, Mouth = c => Round(c, 0, 16, 18), Gapes = .7f },
        [Feeling.Salty] = new() { Mouth = c => Round(c, 0, 16, 18), Gapes = .7f },
        [Feeling.Spicy] = new() { Eyes = EyeLook.Squeezed, Mouth = c => Round(c, 0, 16, 18), Gapes = .7f, Tint = (c, _) => c.DrawColor(((Color)"#FF2B12").Fade(.5f), SKBlendMode.SrcATop) },
        [Feeling.Yucky] = new() { Eyes = EyeLook.Closed, Mouth = c => Round(c, 0, 16, 18), Gapes = .7f, Tint = (c, _) => c.DrawColor(((Color)"#5FBF2A").Fade(.5f), SKBlendMode.SrcATop) },
    };

    /// <summary>Who feels nothing in particular is friendly.</summary>
    public static Expression Of(Feeling feeling) => all.GetValueOrDefault(feeling, friendly);
}
