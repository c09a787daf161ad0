using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>What a friend puts on when it's cold, or isn't, and in the evening. Hats are <see cref="Actor.Wears"/>. Who wears pyjamas has bare feet, unless there are slippers.</summary>
[Flags]
public enum Clothes { None = 0, Scarf = 1, Coat = 2, Gloves = 4, Boots = 8, Shorts = 16, Shoes = 32, Pyjamas = 64, Slippers = 128, Barefoot = 256, TShirt = 512, Bathing = 1024, OneShoe = 2048 }

// Clothes go with every move. They have the colours of their pictures.
public sealed partial class Actor
{
    static readonly Color red = "#E9213F", fringe = "#C2237E", tan = "#E8C193", purple = "#8E3FC9", pink = "#F2385F", sole = "#F3C79A", green = "#43CF67", gray = "#A7A1C9", night = "#7FB2F0";

    public Clothes Clothes { get; set => Look(ref field, value); }

    /// <summary>Of another colour than its skin: they have been in the jam.</summary>
    public Color? Hands { get; set => Look(ref field, value); }

    /// <summary>A thing by its name: "cap", "scarf", "boots".</summary>
    public void PutOn(string thing)
    {
        if (thing == "cap") Wears = "🧢";
        else Clothes |= Enum.Parse<Clothes>(thing, ignoreCase: true);
    }

    /// <summary>Whoever usually wears a dress has trousers on.</summary>
    bool HasSkirt => Role.HasSkirt && !IsBathing && (Clothes & (Clothes.Pyjamas | Clothes.TShirt)) == 0;

    /// <summary>In the cold there are trousers below.</summary>
    bool HasBareLegs => Clothes.HasFlag(Clothes.Shorts) && !Clothes.HasFlag(Clothes.Coat);

    bool IsInPyjamas => Clothes.HasFlag(Clothes.Pyjamas);

    /// <summary>Animals bathe and swim in their fur, unless they are given a colour; people in a bathing suit.</summary>
    bool IsBathing => Clothes.HasFlag(Clothes.Bathing) || Clothes == Clothes.None && Shirt is null && Pose is Pose.Swim or Pose.Dive;

    bool IsPerson => Role.Head.Name.EnumerateRunes().Any(rune => rune.Value is >= 0x1F3FB and <= 0x1F3FF);

    Color Top => IsInPyjamas ? night : IsBathing && !IsPerson && Shirt is null ? Role.Skin : Shirt ?? Role.Shirt;

    Color Sleeves => Clothes.HasFlag(Clothes.Coat) ? tan : IsBathing ? Role.Skin : Top;

    Color Hand => Clothes.HasFlag(Clothes.Gloves) ? purple : Hands ?? Role.Skin;

    void DrawCoatAndScarf(SKCanvas canvas)
    {
        if (Clothes.HasFlag(Clothes.Coat)) Put(canvas, "warm coat", 0, -190, 300);
        if (!Clothes.HasFlag(Clothes.Scarf)) return;
        Curve(canvas, new(46, 224), new(64, 170), new(56, 118), 42, red.Darker(.08f));
        for (var i = 0; i < 3; i++) Ink.Stroke(canvas, $"M {42 + i * 14} -104 v 18", 9, fringe);
        Curve(canvas, new(-74, 240), new(0, 196), new(74, 240), 46, red);
    }

    // True when the foot has something on.
    bool DrawOnLeg(SKCanvas canvas, Limb leg, Vector2 hip)
    {
        if (Clothes.HasFlag(Clothes.Shorts)) Curve(canvas, hip, Vector2.Lerp(hip, leg.Bend, .4f), Vector2.Lerp(hip, leg.Bend, .8f), Leg + 16, green);
        if (Clothes.HasFlag(Clothes.Boots))
        {
            var boots = Shoes ?? pink;
            Curve(canvas, leg.End, leg.End + (leg.Bend - leg.End) * .4f, leg.End + (leg.Bend - leg.End) * .75f, Leg + 8, boots);
            HandsAndShoes.Shoe(canvas, leg.End - new Vector2(0, 5), sole);
            HandsAndShoes.Shoe(canvas, leg.End, boots);
            return true;
        }
        if (Clothes.HasFlag(Clothes.Shoes)) HandsAndShoes.Shoe(canvas, leg.End, gray);
        else if (Clothes.HasFlag(Clothes.Slippers)) HandsAndShoes.Slipper(canvas, leg.End);
        else if (Clothes.HasFlag(Clothes.Barefoot) || IsInPyjamas || IsBathing) HandsAndShoes.Foot(canvas, leg.End, Role.Skin);
        else return false;
        return true;
    }
}
