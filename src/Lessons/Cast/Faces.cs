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

    /// <summary>How far below the chin a part of the picture is.</summary>
    public float Y(float part) => (part - Chin) * Size;

    /// <summary>The outline of the head in a picture that has shoulders, too, counted from its mouth. The rest of it is what the figure wears.</summary>
    public string? Cut { get; init; }

    /// <summary>Where it shows the colour of the sleeves.</summary>
    public Vector2 Sleeve { get; init; } = new(.22f, .8f);

    static Face Person(float mouth, float eyes) => new(mouth, eyes, .135f, Wide: true);

    // Wide hats and long hair, but not what a hand holds up beside them.
    const string
        Hat = "M -.34 -.7 H .34 V -.15 C .34 -.08 .25 -.11 .25 -.06 V .02 C .25 .1 .21 .12 .16 .12 H -.16 C -.21 .12 -.25 .1 -.25 .02 V -.06 C -.25 -.11 -.34 -.08 -.34 -.15 Z",
        Helmet = "M -.36 -.7 H .36 V 0 Q .36 .1 .2 .1 H -.2 Q -.36 .1 -.36 0 Z",
        Straw = "M -.33 -.7 H .33 V -.2 C .33 -.1 .24 -.09 .18 -.09 V -.03 C .18 0 .16 -.01 .16 .02 Q .16 .09 .08 .09 H -.08 Q -.16 .09 -.16 .02 C -.16 -.01 -.18 0 -.18 -.03 V -.09 C -.24 -.09 -.33 -.1 -.33 -.2 Z",
        Cone = "M -.2 -.7 H .2 V -.26 C .31 -.26 .31 0 .2 0 Q .2 .09 .08 .09 H -.08 Q -.2 .09 -.2 0 C -.31 0 -.31 -.26 -.2 -.26 Z";

    // People at work, all drawn alike, but some heads sit lower under their hats, or beside a thing.
    static Face Bust(float mouth = .439f, float middle = .498f, string cut = Hat, float eyes = .125f) =>
        new(mouth, mouth - eyes, .074f, Wide: true) { Size = 450, Chin = mouth + .092f, Middle = middle, Cut = cut };

    static readonly Dictionary<string, Face> known = new()
    {
        ["🦊"] = new(.775f, .577f), ["🐻"] = new(.73f, .52f), ["🐼"] = new(.73f, .515f), ["🐰"] = new(.765f, .587f), ["🐭"] = new(.9f, .69f, Gape: .7f),
        ["🦝"] = new(.825f, .64f), ["🐶"] = new(.76f, .42f, .07f), ["🐱"] = new(.775f, .577f), ["🐵"] = new(.71f, .48f, .095f), ["🐯"] = new(.8f, .48f, .13f),
        ["🦁"] = new(.67f, .45f), ["🐮"] = new(.77f, .45f), ["🐷"] = new(.82f, .5f, .13f), ["🐸"] = new(.64f, .29f, .205f, Gape: 1.4f), ["🐨"] = new(.9f, .577f, .18f, Gape: .7f),
        ["🐺"] = new(.84f, .48f), ["🤖"] = new(.76f, .44f, .17f), ["👽"] = new(.8f, .5f, .22f), ["🐹"] = new(.82f, .6f), ["🤡"] = new(.74f, .41f, .155f, Gape: 1.3f),
        ["👧"] = Person(.735f, .545f), ["👦"] = Person(.735f, .545f), ["🧒"] = Person(.735f, .545f), ["👩"] = Person(.745f, .54f), ["👨"] = Person(.745f, .54f), ["🧑"] = Person(.745f, .54f),
        ["👵"] = Person(.79f, .56f), ["👴"] = Person(.745f, .54f), ["🧓"] = Person(.745f, .54f), ["👶"] = Person(.76f, .61f), ["🎅"] = Person(.71f, .5f),
        ["👱"] = Person(.745f, .54f), ["🧔"] = Person(.775f, .54f), ["👳"] = Person(.745f, .54f),
        ["👮"] = Bust(.52f, eyes: .143f), ["👷"] = Bust(.546f, eyes: .135f), ["💂"] = Bust(.577f), ["🕵"] = Bust(.518f, .467f, eyes: .138f), ["🤴"] = Bust(.561f), ["👸"] = Bust(.561f), ["🫅"] = Bust(.561f),
        ["🧙"] = Bust(.577f, cut: Cone), ["🧙\u200D♀"] = Bust(.609f, cut: Cone), ["👰"] = Bust(cut: Helmet), ["🤵"] = Bust(), ["🦸"] = Bust(), ["🦹"] = Bust(), ["🧛"] = Bust(cut: Helmet), ["🧝"] = Bust(cut: Helmet), ["👲"] = Bust(.494f), ["🧕"] = Bust(.452f),
        [Chick] = new(.66f, .5f, .17f, Gape: 0), [Owl] = new(.72f, .5f, .19f, Gape: 0),
    };

    // What people are by their work: "👩🏻‍🌾" is somebody with a "🌾".
    static readonly Dictionary<string, Face> workers = new()
    {
        ["🎤"] = Bust(.485f, .472f), ["🏭"] = Bust(middle: .464f), ["🔧"] = Bust(middle: .484f), ["🔬"] = Bust(middle: .482f),
        ["🌾"] = Bust(cut: Straw), ["🍳"] = Bust(), ["🎓"] = Bust(cut: Helmet), ["🎨"] = Bust() with { Sleeve = new(.36f, .64f) }, ["💼"] = Bust(), ["🚀"] = Bust(cut: Helmet), ["🚒"] = Bust(cut: Helmet), ["⚕"] = Bust(), ["⚖"] = Bust(), ["✈"] = Bust(),
    };

    static readonly ConcurrentDictionary<string, Face?> found = new();

    /// <summary>Null for pictures that are whole animals or things: they get no body.</summary>
    public static Face? Of(Sprite? head) => head is null ? null : found.GetOrAdd(head.Name, name => known.GetValueOrDefault(Bare(name)) ?? Bare(name).Split('\u200D') switch
    {
        [var who, "♀" or "♂" or "🦰" or "🦱" or "🦳" or "🦲"] => known.GetValueOrDefault(who),
        ["👩" or "👨" or "🧑", var work] => workers.GetValueOrDefault(work),
        _ => null,
    });

    // In any skin.
    internal static string Bare(string head) => string.Concat(head.EnumerateRunes().Where(r => r.Value is not (0xFE0F or (>= 0x1F3FB and <= 0x1F3FF))));

    // The emoji of these two are whole birds.
    public const string Chick = "head of a chick", Owl = "head of an owl";

    /// <summary>The beak opens in a second picture.</summary>
    public static Sprite Beak(float open) => open < .25f ? "beak" : "open beak";

    // Scenes from a host may name these pictures before anything else here runs.
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint(Chick, 512, canvas =>
        {
            Tuft(canvas, "#FFC21A", 256, 74, -24);
            Tuft(canvas, "#FFD23F", 256, 74, 20);
            Ball(canvas, new(36, 64, 476, 478), "#FFE45C", "#F59A12");
            Ball(canvas, new(92, 306, 156, 350), "#FF9E6B88", "#FF9E6B88");
            Ball(canvas, new(356, 306, 420, 350), "#FF9E6B88", "#FF9E6B88");
            foreach (var x in new[] { 169, 343 }) Eye(canvas, x, 256);
        });
        Sprite.Paint(Owl, 512, canvas =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                using var ear = SKPath.ParseSvgPathData($"M {256 + side * 70} 120 L {256 + side * 196} 34 L {256 + side * 190} 210 Z");
                using var paint = new SKPaint { IsAntialias = true, Color = (Color)"#6B4632", StrokeWidth = 26, StrokeJoin = SKStrokeJoin.Round, Style = SKPaintStyle.StrokeAndFill };
                canvas.DrawPath(ear, paint);
            }
            Ball(canvas, new(34, 76, 478, 478), "#9A6A4B", "#5B3524");
            foreach (var x in new[] { 159, 353 })
            {
                Ball(canvas, new(x - 100, 160, x + 100, 360), "#F3DCC0", "#D9B48E");
                Ball(canvas, new(x - 72, 186, x + 72, 330), "#FFE14D", "#FFB81F");
                Eye(canvas, x, 258, 1.6f);
            }
        });
        Sprite.Paint("beak", 128, canvas => Bill(canvas, 46, 46));
        Sprite.Paint("open beak", 128, canvas =>
        {
            Bill(canvas, 74, 74, "#E0691C");
            Ball(canvas, new(34, 44, 94, 88), "#8E2337", "#8E2337");
            Bill(canvas, 32, 36);
        });
    }

    static void Ball(SKCanvas canvas, SKRect box, Color top, Color bottom)
    {
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateRadialGradient(new(box.MidX - box.Width * .12f, box.Top + box.Height * .3f), box.Height * .75f, [top, top, bottom], [0, .35f, 1], SKShaderTileMode.Clamp);
        canvas.DrawOval(box, paint);
    }

    static void Eye(SKCanvas canvas, float x, float y, float size = 1)
    {
        Ball(canvas, new(x - 22 * size, y - 30 * size, x + 22 * size, y + 30 * size), "#5A3B46", "#2B1720");
        using var shine = new SKPaint { IsAntialias = true, Color = Color.White.Fade(.85f) };
        canvas.DrawCircle(x - 6 * size, y - 12 * size, 7 * size, shine);
    }

    static void Tuft(SKCanvas canvas, Color color, float x, float y, float lean)
    {
        canvas.Save();
        canvas.RotateDegrees(lean, x, y + 40);
        Ball(canvas, new(x - 20, y - 62, x + 20, y + 50), color, color);
        canvas.Restore();
    }

    // A soft triangle that points down.
    static void Bill(SKCanvas canvas, float top, float height, string color = "#FF8A2B")
    {
        using var path = SKPath.ParseSvgPathData(FormattableString.Invariant($"M 30 {top} Q 64 {top - 22} 98 {top} Q 84 {top + height * .9f} 64 {top + height} Q 44 {top + height * .9f} 30 {top} Z"));
        using var paint = new SKPaint { IsAntialias = true, Color = (Color)color };
        canvas.DrawPath(path, paint);
    }
}
