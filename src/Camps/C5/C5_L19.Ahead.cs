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
        Back(FoxsBack, "fox", "#FFA659", "#E06A22");
        Back(PipsBack, "pip", "#FFEE70", "#F0AE1E");

        static void Back(string name, string who, Color fur, Color shade) => Sprite.Paint(name, 512, canvas =>
        {
            canvas.SaveLayer();
            Drawn.Put(canvas, Role.Of(who).Head, 0, 0, 512);
            using var paint = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.SrcATop, Shader = SKShader.CreateRadialGradient(new(210, 200), 340, [fur, fur, shade], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, 512, 512, paint);
            canvas.Restore();
        });
    }

    /// <summary>The toy car from behind, with whoever sits in it.</summary>
    static Node FromBehind(float x, float y, float size = 1) => Group("toy car", x, y, 0, 0,
        Box(-150, -150, 84, 130, 34, Color.Ink), Box(150, -150, 84, 130, 34, Color.Ink),
        Pic(FoxsBack, -80, 110, 250).Floating(), Pic(PipsBack, 92, 84, 196).Floating(),
        Box(0, -70, 400, 190, 70, "#F2647A", "#C9304A"), Box(0, -38, 400, 20, 4, "#FFD9DE"),
        Oval(-146, -84, 50, 50, "#FFD94A", "#F2A100"), Oval(146, -84, 50, 50, "#FFD94A", "#F2A100"),
        Box(0, -106, 170, 62, 14, Color.White), Pic("🐾", 0, -106, 56).Floating()).Sized(size);

    /// <summary>A road that goes on to the left, to the right, ahead, or to several sides.</summary>
    static Node Ahead(Place place, Mood mood, string ways, params IEnumerable<IPiece?> with)
    {
        static Node Lines(float x, float y, float width, float height) => Box(x, y, width, height, 5, "#FFF6D8");
        var light = mood.HasFlag(Mood.Night) ? "#5F6F96" : mood.HasFlag(Mood.Evening) ? "#E8C4A8" : Color.White;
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
