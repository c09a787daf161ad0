/*
 * Paints a red jacket, a surfboard and two animals with drawn faces, registers each under a name,
 * and builds the panda who wears the jacket. Sew is a module initializer, so the names are known
 * before other code here uses them. Panda passes his fullness on in the jacket's name as a whole
 * per cent, and the painter reads it back and asks Buttons how many are left. Both keep to
 * TooFull: from there on the painter leaves the jacket's body out, and Panda gets trousers in its
 * colour.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Panda's jacket has four gold buttons, and loses one after the other. Two animals get faces like all the others.
public sealed partial class C9_L21
{
    const string Bison = "merry-bison", Llama = "merry-llama", Surfboard = "surfboard", Jacket = "red jacket";

    static readonly Color red = "#E5705A", darkRed = "#B93A2C", gold = "#FFD257";

    [ModuleInitializer]
    internal static void Sew()
    {
        // What is worn over a jumper is 240 wide there, around 0, -195.
        Sprite.Paint(Jacket, 512, (canvas, about) =>
        {
            // "red jacket/35" brings "35" here, so full is .35, and the bare name stands for 0.
            var full = about.Length > 0 ? int.Parse(about[0]) / 100f : 0;
            // From here on 0, -195 is the picture's middle, and 120 units to each side of it are
            // seen.
            canvas.Translate(256, 256);
            canvas.Scale(512 / 240f);
            canvas.Translate(0, 195);
            const float top = -246, bottom = -80;
            // It covers his jumper, as long as he isn't larger than this picture.
            if (full < TooFull)
            {
                using var body = SKPath.ParseSvgPathData("M -58 -300 C -84 -276 -97 -236 -105 -192 C -114 -128 -74 -98 0 -98 C 74 -98 114 -128 105 -192 C 97 -236 84 -276 58 -300 Z");
                // It grows faster in height than to the sides: .3 gives 107.8 by 93.4, from 88 by
                // 70.
                using var tummy = SKPath.ParseSvgPathData(Ring(0, -166, 88 + 66 * full, 70 + 78 * full));
                using var whole = body.Op(tummy, SKPathOp.Union);
                Clay.Fill(canvas, whole, red, red.Darker(.12f));
            }
            var buttons = Buttons(full);
            // When the last button is gone, at .7, a pale gap replaces the seam.
            if (buttons == 0) Drawn.Fill(canvas, $"M 0 {top} C -92 -200 -92 -120 0 {bottom} C 92 -120 92 -200 0 {top} Z", "#FFFBF2", "#E9DFD6");
            else Drawn.Line(canvas, $"M 0 {top} V {bottom - 22 + full * 30}", darkRed, 5);
            // They are 30 apart from -212 downwards, and the lower ones go first.
            for (var i = 0; i < buttons; i++)
                Drawn.Fill(canvas, Ring(14, top + 34 + i * 30, 10, 10), gold, "#E0A02E");
            foreach (var side in new[] { -1, 1 })
            {
                Drawn.Fill(canvas, $"M {side * 4} -226 L {side * 30} -268 L {side * 74} -262 L {side * 56} -216 L {side * 38} -222 Z", "#D2503D", darkRed);
                Drawn.Line(canvas, $"M {side * 50} -142 L {side * 82} -150", darkRed, 8);
            }
        });
        Sprite.Paint(Surfboard, 512, () => Group("", 0, 0, 460, 460, Group("", 0, 0, 0, 0,
            Oval(0, 0, 180, 490, "#FFB04A", "#F2734A"), Box(0, 0, 16, 470, 8, "#FFF6E0"), Box(0, 90, 165, 26, 8, "#3FA9E0"), Box(0, -90, 165, 26, 8, "#3FA9E0")).Turned(28)));
        // The head's parts are placed straight on the picture, around x = -192, and lie from back
        // to front. Only the horns are drawn around 0 and moved there afterwards, as side mirrors
        // their path.
        Sprite.Paint(Bison, 512, () => Group("", 0, 0, 600, 600,
        [
            Pic("🦬", 0, 0, 600).Floating(),
            .. new[] { -1, 1 }.SelectMany(side => new[]
            {
                Oval(-192 + side * 112, 34, 84, 46, "#8A5A4C", "#6B443B"),
                Cut($"M {side * 46} -60 Q {side * 112} -84 {side * 104} -160 Q {side * 158} -70 {side * 70} -28 Z", 8, "#FFDDA8", "#EDA868").At(-192, 40),
            }),
            Oval(-192, 0, 220, 205, "#9A6656", "#7A4C41"),
            Oval(-196, -52, 130, 84, "#D3A593", "#B98574"),
            .. new[] { (-258f, 78f, 96f), (-126, 78, 96), (-192, 100, 130) }.Select(hair => Oval(hair.Item1, hair.Item2, hair.Item3, hair.Item3 * .8f, "#6B433D", "#4A2C2A")),
            Smile(-196, -6, 1),
        ]));
        // Built in the same order around x = -194, with the face at .74 of its size.
        Sprite.Paint(Llama, 512, () => Group("", 0, 0, 600, 600,
        [
            Pic("🦙", 0, 0, 600).Floating(),
            .. new[] { -1, 1 }.SelectMany(side => new[] { Oval(-194 + side * 52, 262, 40, 104, "#FBF6FF", "#E3D3F5").Turned(side * 14), Oval(-194 + side * 52, 258, 18, 66, "#FFC2CC").Turned(side * 14) }),
            Oval(-194, 176, 190, 180, "#FBF6FF", "#DCCBF0"),
            Oval(-198, 160, 146, 128, "#FFD2A0", "#F3AE74"),
            Oval(-198, 132, 84, 58, "#FFEBD3", "#F5D2B0"),
            .. new[] { (-238f, 232f, 66f), (-150, 232, 66), (-194, 244, 84) }.Select(hair => Oval(hair.Item1, hair.Item2, hair.Item3, hair.Item3 * .8f, "#FFFFFF", "#E6D8F6")),
            Smile(-198, 170, .74f),
        ]));
    }

    /// <summary>
    /// Two arcs are needed, as SVG draws nothing for one that comes back to its own start.
    /// </summary>
    static string Ring(float x, float y, float wide, float high) => $"M {x - wide} {y} a {wide} {high} 0 1 0 {2 * wide} 0 a {wide} {high} 0 1 0 {-2 * wide} 0 Z";

    // Large eyes, red cheeks, two nostrils and a mouth.
    static Node Smile(float x, float y, float size) => Group("face", x, y, 0, 0,
    [
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Oval(side * 46, 22, 42, 56, "#3A2430", "#1F1218"), Oval(side * 46 - 7, 34, 16, 18, Color.White), Oval(side * 46 + 8, 10, 8, 9, Color.White),
            Oval(side * 82, -24, 38, 28, "#FF8FA0"), Oval(side * 14, -34, 9, 12, "#4A2C2A"),
        }),
        Stroke("M -26 60 Q 0 84 26 60", 8, "#4A2C2A"),
    ]).Sized(size);

    /// <summary>
    /// The first arm that fits wins, so each needs only its upper limit: .3 fails the first two and
    /// gives 2.
    /// </summary>
    static int Buttons(float full) => full switch { < .1f => 4, < .3f => 3, < .5f => 2, < .7f => 1, _ => 0 };

    /// <summary>
    /// At .5 the tummy's half width is 88 + 33 = 121, more than the 120 the picture shows to each
    /// side.
    /// </summary>
    const float TooFull = .5f;

    // The more he has eaten, the rounder he gets. Whose trousers have the jacket's colour has no wool on, and they are hardly seen by then.
    static Node Panda(float x, Pose pose, float full, float size = 1.1f, Sprite? holds = null, float y = Ground) =>
        Friend("panda", x, pose, size, y, holds).Dressed(shirt: red, trousers: full < TooFull ? (Color?)null : red, front: $"{Jacket}/{full * 100:0}").Round(full);

    /// <summary>Off it jumps from his tummy, and lands there.</summary>
    static Node Button(float x, float y, float toX, float toY) => Oval(x, y, 60, 60, "#FFE59A", "#E8A92F").Moves((x + toX) / 2, MathF.Max(y, toY) + 160, .5f, .4f).Moves(toX, toY, .9f, .4f);
}
