/*
 * Paints two figures seen from behind as sprites and seats them in a car on a road that leads away
 * from the viewer. PaintTheBacks runs once, when the module loads, and registers the sprites under
 * two names; FromBehind later asks for them by the same names. Ahead builds the page: landscape,
 * ground, the roads chosen by the letters a, l and r in ways, their lane marks, and the caller's
 * pieces last.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The road as Fox and Pip see it: their left is the child's left.
public sealed partial class C5_L19
{
    const string FoxsBack = "Fox's head from behind", PipsBack = "Pip's head from behind", Asphalt = "#98A1B5";

    [ModuleInitializer]
    internal static void PaintTheBacks()
    {
        Back(FoxsBack, "fox", SKRect.Create(190, 90, 640, 480), ["#FFB070", "#F28434", "#B4480F"], "#5A3024");
        Back(PipsBack, "pip", SKRect.Create(277, 115, 470, 430), ["#FFF48A", "#FFD52E", "#DE8E10"], null);

        // The same figure, with fur or down where its face is.
        static void Back(string name, string who, SKRect head, Color[] fur, Color? ears) => Sprite.Paint(name, 1024, canvas =>
        {
            // The rest is in the car.
            canvas.ClipRect(new SKRect(0, 0, 1024, 720));
            // The layer keeps the figure apart, so SrcATop below colours only pixels that the
            // figure has filled. The space round it stays empty until Restore puts the result on
            // the canvas.
            canvas.SaveLayer();
            Drawn.Put(canvas, Doing(who, Pose.Stand), 0, 0, 1024);
            // Three colours for three stops: fur[0] at the centre, fur[1] at 165 pixels, half the
            // radius, and fur[2] from 330 on, as Clamp goes on with the last colour.
            using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.SrcATop, Shader = SKShader.CreateRadialGradient(new(440, 240), 330, [.. fur.Select(c => (SKColor)c)], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawOval(head, paint);
            if (ears is { } dark)
            {
                // This needs the fur shader, so it comes before the swap below. The dark colour
                // then fades out over it from y 40 to y 200.
                canvas.DrawRect(0, 0, 1024, 330, paint);
                paint.Shader = SKShader.CreateLinearGradient(new(0, 40), new(0, 200), [dark, dark.Fade(0)], SKShaderTileMode.Clamp);
                canvas.DrawRect(0, 0, 1024, 200, paint);
            }
            canvas.Restore();
            // A few tufts.
            Drawn.Line(canvas, "M 400 330 q 22 26 44 0 q 22 26 44 0 M 520 410 q 22 26 44 0 q 22 26 44 0 M 550 270 q 22 26 44 0", fur[2].Fade(.5f), 9);
        });
    }

    /// <summary>The toy car from behind, with whoever sits in it.</summary>
    static Node FromBehind(float x, float y, float size = 1) => Group("toy car", x, y, 0, 0,
        Box(-150, -150, 84, 130, 34, Color.Ink), Box(150, -150, 84, 130, 34, Color.Ink),
        Pic(FoxsBack, -88, 30, 480).Floating(), Pic(PipsBack, 100, 10, 400).Floating(),
        Box(0, -70, 400, 190, 70, "#F2647A", "#C9304A"), Box(0, -38, 400, 20, 4, "#FFD9DE"),
        Oval(-146, -84, 50, 50, "#FFD94A", "#F2A100"), Oval(146, -84, 50, 50, "#FFD94A", "#F2A100"),
        Box(0, -106, 170, 62, 14, Color.White), Pic("🐾", 0, -106, 56).Floating()).Sized(size);

    /// <summary>A road that goes on to the left, to the right, ahead, or to several sides.</summary>
    static Node Ahead(Place place, Mood mood, string ways, params IEnumerable<IPiece?> with)
    {
        static Node Lines(float x, float y, float width, float height) => Box(x, y, width, height, 5, "#FFF6D8");
        var light = mood.HasFlag(Mood.Night) ? "#5F6F96" : mood.HasFlag(Mood.Evening) ? "#E8C4A8" : Color.White;
        // Without an a the near road is cut off at y 210. It keeps the slope of the long road,
        // whose half width there is about 237 against 236, and it reaches just under the side
        // roads, which come down to 230.
        return new Node("page") { With =
        {
            Landscape(new(place, mood), 1.25f, 0, 190),
            Grounds.Stretched(mood.HasFlag(Mood.Snow) ? "lawn snow" : "lawn", 0, -220, 1980, 700, light),
            // From the nearest to the farthest.
            ways.Contains('a') ? Cut("M -420 560 L -70 -110 L 70 -110 L 420 560 Z", 4, Asphalt) : Cut("M -420 560 L -236 210 L 236 210 L 420 560 Z", 4, Asphalt),
            ways.Contains('l') ? Cut("M -1000 230 L -1000 30 L 160 30 L 240 230 Z", 4, Asphalt) : null,
            ways.Contains('r') ? Cut("M 1000 230 L 1000 30 L -160 30 L -240 230 Z", 4, Asphalt) : null,
            ways.Contains('a') ? AsOne(Lines(0, 80, 8, 44), Lines(0, 10, 11, 56)) : null,
            ways.Contains('l') ? AsOne(Lines(-560, -130, 150, 15), Lines(-860, -130, 150, 15)) : null,
            ways.Contains('r') ? AsOne(Lines(560, -130, 150, 15), Lines(860, -130, 150, 15)) : null,
            with,
        } }.Fill();
    }
}
