using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Glasses of milk, water and juice, as full as they still are: "glass of apple juice" is a picture, too.</summary>
static class Glasses
{
    const string Of = "glass of ";

    // A tumbler in a box of 256, around 0, 0.
    const string
        Glass = "M -74 -76 L -56 92 Q -54 110 -36 110 H 36 Q 54 110 56 92 L 74 -76 Z",
        Inside = "M -66 -76 L -49 90 Q -48 101 -35 101 H 35 Q 48 101 49 90 L 66 -76 Z";

    const float Bottom = 101, Full = -52, Rim = -76;

    static readonly Dictionary<string, (Color Top, Color Deep, Color? Fruit)> drinks = new()
    {
        ["milk"] = ("#FFFFFF", "#F1E7DC", null),
        ["water"] = ("#C9EEFF", "#7CC9F7", null),
        ["orange juice"] = ("#FFC94A", "#FF9020", "#FF9A2E"),
        ["apple juice"] = ("#E4F27A", "#A9D63C", "#7CCB4B"),
        ["grape juice"] = ("#C99BFF", "#8C4FDB", "#8F5BE0"),
        ["strawberry juice"] = ("#FF9DAA", "#F2506B", "#F0455F"),
    };

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var drink in drinks.Keys) Paint(Of + drink, drink, 1);
        Paint("empty glass", "water", 0);
        Sprite.Paint("spilt milk", 512, canvas =>
        {
            Ink.Oval(canvas, 212, 404, 206, 62, "#8FA9CC");
            Ink.Oval(canvas, 212, 396, 198, 54, Color.White, "#E3ECF8");
            canvas.Translate(330, 282);
            canvas.Scale(1.3f);
            Draw(canvas, "milk", .5f, -82);
        });
    }

    static void Paint(string name, string drink, float left) => Sprite.Paint(name, 256, canvas =>
    {
        canvas.Translate(128, 134);
        Draw(canvas, drink, left, 0);
    });

    /// <summary>Null for what has no glass that one can look through.</summary>
    public static string? In(Sprite? picture) => picture?.Name switch
    {
        "🥛" => "milk",
        { } name when name.StartsWith(Of, StringComparison.Ordinal) && drinks.ContainsKey(name[Of.Length..]) => name[Of.Length..],
        _ => null,
    };

    /// <summary>What it leaves above a mouth. Water leaves nothing.</summary>
    public static Color? Moustache(string drink) => drink == "water" ? default(Color?) : drinks[drink].Top;

    /// <param name="left">How much is left of it.</param>
    /// <param name="turn">How far the glass is tipped; what is in it stays level.</param>
    public static void Draw(SKCanvas canvas, string drink, float left, float turn)
    {
        var (top, deep, fruit) = drinks[drink];
        canvas.Save();
        canvas.RotateDegrees(turn);
        if (turn == 0 && fruit is not null) Straw(canvas);
        using (var glass = new SKPaint { IsAntialias = true, Shader = Ink.Fading(-76, 110, "#F4FCFFB8", "#BFE4F8C8") }) canvas.DrawPath(Ink.Shape(Glass), glass);
        canvas.Save();
        canvas.ClipPath(Ink.Shape(Inside), antialias: true);
        canvas.RotateDegrees(-turn);
        // Whoever tips it isn't through yet.
        if (left > 0 || turn != 0) Fill(canvas, top, deep, Surface(left, turn), ice: fruit is not null || drink == "water");
        canvas.Restore();
        using (var edge = Ink.Pen("#8FC3E4B0", 4)) canvas.DrawPath(Ink.Shape(Glass), edge);
        Ink.Stroke(canvas, "M -52 -52 L -39 72", 9, Color.White.Fade(.62f));
        Ink.Stroke(canvas, "M 54 -40 L 44 60", 4, Color.White.Fade(.4f));
        using (var rim = Ink.Pen(Color.White.Fade(.92f), 6)) canvas.DrawOval(0, Rim, 71, 9, rim);
        if (fruit is { } colour) Slice(canvas, colour);
        canvas.Restore();
    }

    // How far down it is, in a glass that is tipped: it runs over the lower edge of the rim.
    static float Surface(float left, float turn)
    {
        var (sin, cos) = MathF.SinCos(MathF.Abs(turn) * MathF.PI / 180);
        var (deepest, lip) = (49 * sin + Bottom * cos, turn == 0 ? Full : 66 * sin + Rim * cos - 30);
        return float.Lerp(deepest, lip, turn == 0 ? left : .74f + .26f * left);
    }

    static void Fill(SKCanvas canvas, Color top, Color deep, float surface, bool ice)
    {
        using (var juice = new SKPaint { IsAntialias = true, Shader = Ink.Fading(surface, surface + 170, top, deep) }) canvas.DrawRect(SKRect.Create(-200, surface, 400, 400), juice);
        if (ice)
            foreach (var (x, y, lean) in new[] { (-24f, 22f, -14f), (22f, 30f, 16f) })
            {
                canvas.Save();
                canvas.Translate(x, surface + y);
                canvas.RotateDegrees(lean);
                using (var cube = Ink.Fill(Color.White.Fade(.42f))) canvas.DrawRoundRect(-19, -19, 38, 38, 9, 9, cube);
                Ink.Stroke(canvas, "M -10 -10 H 2", 5, Color.White.Fade(.85f));
                canvas.Restore();
            }
        Ink.Oval(canvas, 0, surface, 64, 8, top.Lighter(.35f));
    }

    static void Straw(SKCanvas canvas)
    {
        Ink.Stroke(canvas, "M 8 70 L 44 -112 L 78 -120", 15, Color.White);
        using var stripes = Ink.Pen("#F0455F", 15);
        stripes.StrokeCap = SKStrokeCap.Butt;
        stripes.PathEffect = SKPathEffect.CreateDash([11, 11], 0);
        canvas.DrawPath(Ink.Shape("M 8 70 L 44 -112 L 78 -120"), stripes);
    }

    static void Slice(SKCanvas canvas, Color colour)
    {
        canvas.Save();
        canvas.Translate(-62, -74);
        Ink.Oval(canvas, 0, 0, 37, 37, colour.Lighter(.12f), colour.Darker(.08f));
        Ink.Oval(canvas, 0, 0, 30, 30, "#FFFBEF");
        for (var i = 0; i < 8; i++)
        {
            canvas.RotateDegrees(45);
            using var piece = Ink.Fill(colour.Lighter(.3f));
            canvas.DrawPath(Ink.Shape("M 0 -3 L -9 -23 Q 0 -30 9 -23 Z"), piece);
        }
        canvas.Restore();
    }
}

/// <summary>What is bitten off, on the side where the mouth is.</summary>
static class Bites
{
    // Teeth leave small bows, further in with each bite: place and size as shares of the picture.
    static readonly (float X, float Y, float Size)[][] teeth =
    [
        [(-.01f, -.11f, .1f), (-.05f, .02f, .11f), (-.01f, .14f, .09f)],
        [(-.14f, -.16f, .11f), (-.19f, .01f, .12f), (-.13f, .17f, .11f)],
        [(-.28f, -.17f, .12f), (-.33f, .01f, .13f), (-.27f, .18f, .12f)],
    ];

    static readonly ConcurrentDictionary<Sprite, float> edges = new();

    /// <summary>Nobody eats the spoon, or the bowl.</summary>
    public static bool IsDish(Sprite? picture) => picture?.Name is "🥄" or "🥢" or "🍴" or "🥣" or "🍜" or "🍲" or "🍚" or "🍯" or "🍨" or "soup" or "porridge" or "plain-bowl";

    /// <summary>Leaves out what is gone, in a picture around 0, 0.</summary>
    public static void Clip(SKCanvas canvas, Sprite picture, float size, int bites)
    {
        var edge = edges.GetOrAdd(picture, Edge);
        using var gone = new SKPathBuilder();
        foreach (var (x, y, wide) in teeth.Take(bites).SelectMany(bite => bite)) gone.AddCircle((edge + x) * size, (y - .06f) * size, wide * size);
        // Whatever lay outside of the first bite is gone, too.
        if (bites > 1) gone.AddRect(SKRect.Create((edge + .09f - .13f * bites) * size, -.24f * size, .5f * size, .36f * size));
        using var path = gone.Detach();
        canvas.ClipPath(path, SKClipOperation.Difference, antialias: true);
    }

    // How far its right side reaches from the middle.
    static float Edge(Sprite picture)
    {
        for (var x = 1f; x > .5f; x -= .02f)
            if (picture.ColorAt(x, .44f).A > 200) return x - .5f;
        return .2f;
    }
}
