using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Hair of any cut and colour, for any head: <c>Friend("pip", 0).Wearing("wavy #E5484D")</c>.</summary>
static class Wigs
{
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("hair", 512, look => look.Split(' ') is [var cut, var colour] ? Hair(cut, colour) : null);

    public static Node Wearing(this Node who, string hair) => who.OnFace(Pic($"hair {hair}", 0, 0, 0), 0, 2);

    // It goes round a head in the middle, half as wide as the picture.
    static Node Hair(string cut, Color colour)
    {
        var (light, dark) = (colour.Lighter(.16f), colour.Darker(.16f));
        return Group("", 0, 0, 600, 600,
        [
            .. cut == "ponytail" ? Tail() : [],
            .. cut is "straight" or "long" ? Both(side => Straight(side, cut == "long" ? 290 : 200)) : [],
            .. cut == "wavy" ? Both(side => Hanging(side, 270, 44)) : [],
            .. cut == "plaits" ? Both(Plait) : [],
            .. cut == "curly" ? Curls() : [Cap()],
        ]);

        IEnumerable<Node> Both(Func<float, IEnumerable<Node>> side) => side(-1).Concat(side(1));

        // Over the head, with a parting.
        Node Cap() => Group("cap", 0, 0, 0, 0,
            Cut("M -172 30 C -200 -130 -110 -222 0 -222 C 110 -222 200 -130 172 30 C 158 -40 120 -86 40 -104 C 0 -112 -20 -128 -40 -146 C -60 -110 -140 -70 -172 30 Z", 14, light, colour),
            Line("M -40 -150 C -20 -190 20 -206 40 -208"), Line("M 150 -10 C 150 -90 100 -140 40 -160"), Line("M -150 -20 C -150 -100 -110 -150 -70 -170"));

        Node Line(string path) => Stroke(path, 5, dark);

        // As if it were ironed, and cut along a ruler.
        IEnumerable<Node> Straight(float side, float low)
        {
            string Down(float x, float from) => $"M {Point(side * x, from)} L {Point(side * (x + 4), low - 14)}";
            return
            [
                Cut($"M {Point(side * 118, -70)} L {Point(side * 168, -70)} L {Point(side * 214, 20)} L {Point(side * 218, low)} L {Point(side * 122, low)} Z", 8, colour, dark),
                Stroke(Down(138, -40), 5, dark), Stroke(Down(154, -40), 7, light), Stroke(Down(172, -30), 5, dark), Stroke(Down(188, 0), 7, light), Stroke(Down(203, 20), 4, dark),
            ];
        }

        // Down beside the face, in waves.
        IEnumerable<Node> Hanging(float side, float low, float wave)
        {
            string Strand(float x) => $"M {Point(side * x, -40)} C {Point(side * (x + 26 + wave), low * .2f)} {Point(side * (x - wave), low * .35f)} {Point(side * (x + 14), low * .5f)} C {Point(side * (x + 28 + wave), low * .7f)} {Point(side * (x - wave * .6f), low * .85f)} {Point(side * (x + 10), low)}";
            return [Stroke(Strand(166), 84, colour, dark), Stroke(Strand(186), 7, light), Stroke(Strand(160), 5, dark), Stroke(Strand(142), 6, light)];
        }

        IEnumerable<Node> Tail() =>
        [
            Stroke("M 120 -150 C 290 -190 250 0 236 90 C 230 150 262 190 250 230", 92, light, dark),
            Line("M 150 -150 C 280 -160 230 20 222 100"), Line("M 180 -146 C 300 -130 262 30 250 130"),
            Oval(142, 150, 54, 84, "#3D9BFF", "#2F7FE0"),
        ];

        // One part over the other.
        IEnumerable<Node> Plait(float side) =>
        [
            .. Enumerable.Range(0, 7).Select(i => Oval(side * (184 + i * 4 + i % 2 * 14), 30 - i * 40, 92 - i * 4, 58, light, dark).Turned(side * (i % 2 == 0 ? 32 : -32))),
            Oval(side * 208, -246, 74, 30, "#FF7FA6", "#E8457A"), Oval(side * 208, -274, 50, 50, light, dark),
        ];

        IEnumerable<Node> Curls() =>
        [
            Oval(0, 120, 330, 200, colour, dark),
            .. Enumerable.Range(0, 26).Select(i =>
            {
                var angle = MathF.PI * (i / 2 * 1.5f / 12 - .25f);
                var far = i % 2 == 0 ? 205 : 150;
                return (X: far * MathF.Cos(angle), Y: 24 + far * MathF.Sin(angle), i);
            }).Where(at => at.i % 2 == 0 || at.Y > 90).SelectMany(at => new[] { Oval(at.X, at.Y, 112, 108, light, dark), Stroke($"M {Point(at.X - 22, -at.Y + 6)} C {Point(at.X - 20, -at.Y - 28)} {Point(at.X + 28, -at.Y - 22)} {Point(at.X + 20, -at.Y + 8)}", 6, dark) }),
        ];
    }
}
