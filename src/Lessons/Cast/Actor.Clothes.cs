using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>What a friend puts on when it's cold, or isn't. Hats are <see cref="Actor.Wears"/>.</summary>
[Flags]
public enum Clothes { None = 0, Scarf = 1, Coat = 2, Gloves = 4, Boots = 8, Shorts = 16, Shoes = 32 }

// Clothes go with every move. They have the colours of their pictures.
public sealed partial class Actor
{
    static readonly Color red = "#E9213F", fringe = "#C2237E", tan = "#E8C193", purple = "#8E3FC9", pink = "#F2385F", sole = "#F3C79A", green = "#43CF67", gray = "#A7A1C9";

    public Clothes Clothes { get; set => Look(ref field, value); }

    /// <summary>Of another colour than its skin: they have been in the jam.</summary>
    public Color? Hands { get; set => Look(ref field, value); }

    /// <summary>A thing by its name: "cap", "scarf", "boots".</summary>
    public void PutOn(string thing)
    {
        if (thing == "cap") Wears = "🧢";
        else Clothes |= Enum.Parse<Clothes>(thing, ignoreCase: true);
    }

    Color Sleeves => Clothes.HasFlag(Clothes.Coat) ? tan : Shirt ?? Role.Shirt;

    Color Hand => Clothes.HasFlag(Clothes.Gloves) ? purple : Hands ?? Role.Skin;

    void DrawCoatAndScarf(SKCanvas canvas)
    {
        if (Clothes.HasFlag(Clothes.Coat)) DrawCoat(canvas);
        if (!Clothes.HasFlag(Clothes.Scarf)) return;
        Curve(canvas, new(46, 224), new(64, 170), new(56, 118), 42, red.Darker(.08f));
        for (var i = 0; i < 3; i++) Ink.Stroke(canvas, $"M {42 + i * 14} -104 v 18", 9, fringe);
        Curve(canvas, new(-74, 240), new(0, 196), new(74, 240), 46, red);
    }

    void DrawCoat(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = Ink.Fading(-298, -56, tan.Lighter(.14f), tan.Darker(.12f));
        canvas.DrawPath(Ink.Shape("M -58 -298 C -96 -272 -106 -226 -108 -178 L -122 -72 Q 0 -50 122 -72 L 108 -178 C 106 -226 96 -272 58 -298 Z"), paint);
        Ink.Stroke(canvas, "M 0 -224 V -62 M -88 -122 h 44 M 44 -122 h 44", 5, tan.Darker(.3f));
        using var lapel = Ink.Fill(tan.Darker(.16f));
        canvas.DrawPath(Ink.Shape("M -62 -262 L 0 -196 L -34 -176 L -74 -232 Z M 62 -262 L 0 -196 L 34 -176 L 74 -232 Z"), lapel);
        foreach (var y in new[] { 160, 122, 86 }) Ink.Oval(canvas, 17, -y, 8, 8, "#8A5A3C");
    }

    // True when the foot has something on.
    bool DrawOnLeg(SKCanvas canvas, Limb leg, Vector2 hip)
    {
        if (Clothes.HasFlag(Clothes.Shorts)) Curve(canvas, hip, Vector2.Lerp(hip, leg.Bend, .4f), Vector2.Lerp(hip, leg.Bend, .8f), Leg + 16, green);
        if (Clothes.HasFlag(Clothes.Boots))
        {
            Curve(canvas, leg.End, leg.End + (leg.Bend - leg.End) * .4f, leg.End + (leg.Bend - leg.End) * .75f, Leg + 8, pink);
            HandsAndShoes.Shoe(canvas, leg.End - new Vector2(0, 5), sole);
            HandsAndShoes.Shoe(canvas, leg.End, pink);
            return true;
        }
        if (!Clothes.HasFlag(Clothes.Shoes)) return false;
        HandsAndShoes.Shoe(canvas, leg.End, gray);
        return true;
    }
}
