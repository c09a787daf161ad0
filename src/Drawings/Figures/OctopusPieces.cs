using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings.Figures;

/// <summary>An octopus in pieces, so that each of its arms can be lifted and counted.</summary>
static class OctopusPieces
{
    const int Side = 384;

    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
    [
        ("head of octopus", () => Head(new())),
        ("tired head of octopus", () => Head(new() { Looks = Eyes.Closed })),
        ("surprised head of octopus", () => Head(new() { Looks = Eyes.Worried, Says = Mouth.Gasps })),
        ("glad head of octopus", () => Head(new() { Looks = Eyes.Glad, Says = Mouth.Laughs })),
        ("right arm of octopus", () => Arm(1)),
        ("left arm of octopus", () => Arm(-1)),
    ];

    static Cake Head(Octopus octopus) => new Cake(octopus.FormHead(), Side, 1.6f, new(0, .23f));

    // The light is on its upper side.
    static Cake Arm(int side)
    {
        var dough = new Dough();
        Octopus.AddArm(dough, [new(0, 0, 0), new(.36f * side, .1f, 0), new(.76f * side, -.1f, 0), new(1.12f * side, .1f, 0)]);
        return new Cake(dough, Side, 1.44f, new(.57f * side, 0));
    }
}
