using System.Runtime.CompilerServices;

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
        var dark = colour.Darker(.14f);
        IEnumerable<Node> Both(Func<float, IEnumerable<Node>> side) => side(-1).Concat(side(1));
        return Group("", 0, 0, 600, 600,
        [
            .. cut switch
            {
                "straight" => Both(side => [Pill("hair", side * 152, -50, 84, 400, colour), Pill("shade", side * 152, -60, 12, 340, dark)]),
                "long" => Both(side => [Pill("hair", side * 170, -80, 110, 430, colour), Pill("shade", side * 170, -80, 14, 400, dark)]),
                "wavy" => Both(side => Enumerable.Range(0, 7).Select(i =>
                    Pill("wave", side * (165 + (i % 2 * 44)), 100 - i * 58, 118, 96, i % 2 == 0 ? colour : dark))),
                "curly" => Enumerable.Range(0, 13).Select(i =>
                {
                    var angle = MathF.PI * (i * 1.5f / 12 - .25f);
                    return Pill("curl", 185 * MathF.Cos(angle), 20 + 190 * MathF.Sin(angle), 128, 128, i % 2 == 0 ? colour : dark);
                }),
                "ponytail" =>
                [
                    .. Enumerable.Range(0, 5).Select(i => Pill("tail", 205 + i * 16, 140 - i * 62, 120 - i * 8, 110, i % 2 == 0 ? colour : dark)),
                    Pill("band", 175, 165, 60, 74, "#3D9BFF"),
                ],
                "plaits" => Both(side =>
                [
                    .. Enumerable.Range(0, 6).Select(i => Pill("plait", side * (178 + i * 6), 40 - i * 50, 88 - i * 4, 68, i % 2 == 0 ? colour : dark)),
                    Pill("ribbon", side * 210, -262, 92, 34, "#FF5C8A"),
                ]),
                _ => Enumerable.Empty<Node>(),
            },
            Pill("crown", 0, 180, 230, 130, colour),
            Pill("top", 0, 142, cut == "curly" ? 250 : 350, 116, colour),
            Pill("parting", -20, 168, 12, 80, dark),
        ]);
    }
}
