using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>
/// Dolls that can be opened, and pictures that show how big things are: "big elephant", "tiny ant", "long snake", "short caterpillar", "tall giraffe";
/// things to wear: "long scarf", "short scarf"; and the halves of a doll.
/// </summary>
public static class Dolls
{
    // Where the halves of the emoji meet, from its upper edge.
    const float Waist = .594f;

    /// <summary>A doll in two halves with something in it. Opened by its directions, by a script, or by <see cref="Lid"/>, its child "top" comes off.</summary>
    public static Node Doll(float x, float y, float size, Node? inside = null) => Group("doll", x, y, size, size,
        Pic("doll hollow", 0, 0, size), inside, Pic("doll bottom", 0, 0, size), Named("top", Pic("doll top", 0, 0, size)));

    /// <summary>Where a smaller one, of .6 of the size, stands in it.</summary>
    public static float Within(float size) => size * -.136f;

    /// <summary>Its upper half flies off after so many seconds.</summary>
    public static Node Opens(this Node doll, float at)
    {
        var size = doll.Width;
        doll["top"].Moves(size * .2f, size * .34f, at, .5f).Moves(size * .66f, -size * .14f, at + .7f, .6f).Turns(-14, at, .5f).Sounds("fx:pop", at);
        return doll;
    }

    [ModuleInitializer]
    public static void Paint()
    {
        void Half(string name, float top, float bottom) => Sprite.Paint(name, 512, canvas =>
        {
            canvas.ClipRect(new(0, top * 512, 512, bottom * 512));
            ((Sprite)"🪆").Paint(canvas, new(0, 0, 512, 512));
        });
        Half("doll top", 0, Waist);
        Half("doll bottom", Waist, 1);
        Sprite.Paint("doll hollow", 512, canvas => Drawn.Fill(canvas, "M 116 308 A 140 34 0 0 1 396 308 A 140 34 0 0 1 116 308 Z", "#8E1440", "#B81C56"));
        Compare("big elephant", ("🐘", 0, 10, 500), ("🐭", 400, 400, 100));
        // Only a glass shows her well.
        Sprite.Paint("tiny ant", 512, canvas =>
        {
            Drawn.Line(canvas, "M 352 352 L 470 470", "#8A5A3C", 54);
            Drawn.Fill(canvas, "M 12 212 A 200 200 0 0 1 412 212 A 200 200 0 0 1 12 212 Z", "#7F93B8", "#4F648C");
            Drawn.Fill(canvas, "M 40 212 A 172 172 0 0 1 384 212 A 172 172 0 0 1 40 212 Z", "#F1FBFF", "#CBEBF9");
            Drawn.Fill(canvas, "M 62 270 Q 200 190 368 256 Q 300 374 190 366 Q 96 350 62 270 Z", "#8FDB78", "#4FA862");
            ((Sprite)"🐜").Paint(canvas, SKRect.Create(96, 96, 230, 230));
            Drawn.Line(canvas, "M 82 160 Q 106 98 164 74", "#FFFFFF", 16);
        });
        Compare("tall giraffe", ("🏠", 300, 312, 200), ("🦒", -60, 0, 512));
        // A pencil is longer than he is.
        Sprite.Paint("short caterpillar", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 8 126 H 400 V 206 H 8 Z", "#FFD85C", "#F2A52C");
            Drawn.Fill(canvas, "M 8 126 H 60 V 206 H 8 Z", "#FF9CC0", "#E8628F");
            Drawn.Fill(canvas, "M 400 126 L 506 166 L 400 206 Z", "#FBE3C0", "#E9BC84");
            Drawn.Fill(canvas, "M 466 151 L 506 166 L 466 181 Z", "#4A5B8C", "#2B3A5C");
            ((Sprite)"🐛").Paint(canvas, SKRect.Create(20, 220, 270, 270));
        });
        Sprite.Paint("long snake", 512, canvas =>
        {
            const string way = "M 24 300 Q 62 220 100 300 T 176 300 T 252 300 T 328 300 T 404 280";
            Drawn.Line(canvas, way, "#2F9E62", 46);
            Drawn.Line(canvas, way, "#5CCB72", 34);
            for (var x = 44; x < 400; x += 38) Drawn.Line(canvas, $"M {x} {(x / 38 % 2 == 0 ? 286 : 300)} h 1", "#FFD23F", 13);
            Drawn.Line(canvas, "M 462 262 H 492 M 492 262 L 506 252 M 492 262 L 506 272", "#E5484D", 6);
            Drawn.Fill(canvas, "M 388 262 Q 392 220 436 222 Q 484 228 478 266 Q 470 300 430 300 Q 392 298 388 262 Z", "#6FD98A", "#2F9E62");
            Drawn.Line(canvas, "M 440 248 v 6", "#2B1720", 13);
        });
        Scarf("long scarf", 20, 492);
        Scarf("short scarf", 140, 372);
    }

    static void Compare(string name, params (string Picture, float X, float Y, float Size)[] things) => Sprite.Paint(name, 512, canvas =>
    {
        foreach (var (picture, x, y, size) in things) ((Sprite)picture).Paint(canvas, SKRect.Create(x, y, size, size));
    });

    static void Scarf(string name, int from, int to) => Sprite.Paint(name, 512, canvas =>
    {
        Drawn.Line(canvas, string.Join(' ', Enumerable.Range(0, 5).Select(i => $"M {from} {212 + i * 22} H {to}")), "#FFC93C", 9);
        Drawn.Fill(canvas, $"M {from + 22} 196 H {to - 22} V 316 H {from + 22} Z", "#FF6F6F", "#E5484D");
        for (var x = from + 40; x < to - 40; x += 52) Drawn.Line(canvas, $"M {x} 200 V 312", "#FFFFFF", 14);
    });
}

/// <summary>When it shows, the doll on the same node opens.</summary>
public sealed class Lid : Component
{
    protected override void OnShown()
    {
        if (Node.Parent?.Child("doll")?.Child("top") is not { } top) return;
        World.Play("fx:pop");
        top.MoveLocalTo(new(top.Width * .2f, top.Width * .36f), .4f);
        top.TurnTo(-16, .4f);
    }
}
