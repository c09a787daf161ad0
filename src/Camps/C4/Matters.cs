using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

// What's the matter? Faces, and the talks about them.

/// <summary>Two lines ask what the matter is, and one answers.</summary>
public class C4_L24_V4_Data
{
    public string f_str = "", s_str = "", t_str = "";
    public Clip? f_clip, s_clip, t_clip;

    /// <summary>The button that gives the answer. Its name counts.</summary>
    public Node? q_obj, a_obj;
}

/// <summary>Faces that no emoji has: "thirsty" and "shy".</summary>
static class Matters
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        Sprite.Paint("thirsty", 512, canvas =>
        {
            ((Sprite)"😶").Paint(canvas, new(10, 20, 430, 440));
            Drawn.Fill(canvas, "M 150 290 Q 220 264 290 290 Q 300 360 220 366 Q 140 360 150 290 Z", "#7A1F33", "#5A1226");
            Drawn.Fill(canvas, "M 182 326 Q 220 306 258 326 V 396 Q 256 440 220 440 Q 184 440 182 396 Z", "#FF8FA3", "#F0607C");
            Drawn.Line(canvas, "M 220 336 V 400", "#E04F6C", 7);
            ((Sprite)"🥤").Paint(canvas, new(300, 250, 520, 470));
        });
        Sprite.Paint("shy", 512, canvas =>
        {
            ((Sprite)"😳").Paint(canvas, new(46, 0, 466, 420));
            foreach (var x in new[] { 138f, 374 })
            {
                using var paint = new SKPaint { IsAntialias = true, Color = (Color)"#FF5D7EB8" };
                canvas.DrawOval(x, 262, 52, 34, paint);
            }
            ((Sprite)"👉").Paint(canvas, new(76, 326, 256, 506));
            ((Sprite)"👈").Paint(canvas, new(256, 326, 436, 506));
        });
    }
}
