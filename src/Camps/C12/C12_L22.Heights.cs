using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// High up there are only rocks, clouds and somebody who follows.
public sealed partial class C12_L22
{
    const string HugeShadow = "huge shadow of a dog", DogsTail = "dog's tail", Cup = "cup of tea", Lamplight = "lamplight in the fog";

    // What comes back from a rock by day.
    static readonly Color Echoed = "#34406B";

    [ModuleInitializer]
    internal static void PaintHeights()
    {
        // The dog's own shadow.
        Sprite.Paint(HugeShadow, 1024, canvas =>
        {
            using var dark = SKColorFilter.CreateBlendMode((Color)"#3B3566D8", SKBlendMode.SrcIn);
            using var shade = SKImageFilter.CreateColorFilter(dark);
            using var soft = SKImageFilter.CreateBlur(6, 6, shade);
            using var layer = new SKPaint { ImageFilter = soft };
            canvas.SaveLayer(layer);
            ((Sprite)Doing(Dog, Pose.Wave)).Paint(canvas, new(20, 20, 1004, 1004));
            canvas.Restore();
        });
        // It lights the fog all round.
        Sprite.Paint(Lamplight, 512, canvas =>
        {
            using var light = SKShader.CreateRadialGradient(new(256, 256), 256, [(Color)"#FFF4CCFF", (Color)"#FFE3A0D0", (Color)"#FFD08000"], [0, .5f, 1], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = light };
            canvas.DrawRect(0, 0, 512, 512, paint);
        });
        Sprite.Paint(DogsTail, () => [Stroke("M 70 -250 Q -90 -150 -20 40 T 20 300", 92, "#B9825A", "#8E5C39"), Stroke("M 50 -250 Q -96 -150 -32 30 T 0 290", 34, "#D9A77C", "#A9754B")]);
        Sprite.Paint(Cup, () =>
        [
            Stroke("M 90 -30 Q 210 -30 190 50 Q 170 110 70 110", 34, "#4E9BEA", "#2F6FC0").At(0, -90),
            Cut("M -140 -60 H 140 Q 150 120 60 130 H -60 Q -150 120 -140 -60 Z", 16, "#6DB6FF", "#2F7FD6").At(0, -90),
            Oval(0, -34, 290, 84, "#E6F3FF"), Oval(0, -36, 240, 56, "#C9823F", "#A9632A"),
            Stroke("M -50 0 q -40 -50 0 -100 t 0 -100 M 50 0 q -40 -50 0 -100 t 0 -100", 24, "#FFFFFFC0").At(0, 30),
        ]);
    }

    /// <summary>Snow on the peaks, and clouds far below.</summary>
    static Node Heights(Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(Place.Mountains, hour), 1.3f, 0, 60,
        [Stretched("scenery/far mountains", -x, 130, 3000, 800), Stretched("scenery/cloud bank", -x, -60, 3000, 500), Stretched("scenery/mountains", x, 0, 2900, 1150), Stretched("scenery/cloud bank", x / 2, -250, 2600, 440), Stretched("scenery/cloud bank", -x / 2, -560, 2600, 560), .. with]);

    /// <summary>A rock with its top at this height.</summary>
    static Node Rock(float x, float top, float width, float height = 900) => Stretched("🪨", x, top - height * .37f, width, height);

    /// <summary>So much snow that somebody may be in it.</summary>
    static Node Drift(float x, float y = -270) => Stretched("scenery/cloud", x, y, 1000, 620);

    /// <summary>Thick fog in the light of a lamp.</summary>
    static Node Glowing(float x, params IEnumerable<IPiece?> with) => Heights(Mood.Night, 0,
        [Stretched("scenery/cloud bank", -300, 200, 2900, 900), Pic(Lamplight, x, 60, 2100).Floating().Shining(), .. with]);

    /// <summary>Down the wet rock on his back, with a guest on his tummy, and somebody is in his way.</summary>
    static Node Sledge() => Heights(Mood.Rain, 0, Group("slope", 0, 0, 0, 0,
        Rock(0, -190, 3800, 1300),
        // It shines with rain.
        AsOne(new[] { (-760f, -300f, 360f), (-330, -390, 460), (180, -300, 420), (640, -370, 480), (840, -260, 300) }.Select(wet =>
            AsOne(Oval(wet.Item1, wet.Item2, wet.Item3, wet.Item3 * .14f, "#8CCBF5C0"), Oval(wet.Item1 - wet.Item3 * .1f, wet.Item2 + wet.Item3 * .02f, wet.Item3 * .5f, wet.Item3 * .05f, "#FFFFFFC0")))),
        // He has left a track.
        Oval(-700, -235, 1500, 70, "#8CCBF5D0"),
        Group("sledge", -160, -30, 0, 0,
            Oval(20, -235, 960, 90, "#4F5F8080"),
            Friend("panda", 480, Pose.Stand, 1.5f, -25).Feels(Feeling.Laughs).Turned(94).Floating(),
            Friend("mouse", 50, Pose.SitOnTheGround, .95f, 125).Feels(Feeling.Laughs).Floating()).Moves(-60, -30, .2f, 2),
        Friend("jun", 640, Pose.SitOnTheGround, 1.2f, -200).Feels(Feeling.Scared).Floating().Moves(690, -200, .2f, 2)).Turned(-13));
}
