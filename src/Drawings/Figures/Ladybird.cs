/*
 * Builds the body of a ladybird for Critter: six legs, a dark underside and a red shell, with the
 * line between its wings and the spots painted on last.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Ladybird : Critter
{
    public Ladybird() => HeadAt = new(0, .56f, .44f);

    protected override Vector3? Glow => Dough.Colour(0xFFFDF8);
    protected override Vector3 Skin => Dough.Colour(0x54406A);
    protected override float Low => .4f;

    static readonly Vector3 red = Dough.Colour(0xF0384A), dark = Dough.Colour(0x43324F);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        foreach (var z in new[] { .2f, -.14f, -.48f }) foreach (var side in new[] { -1, 1 }) dough.Limb(at(.36f * side, .26f, z), .065f, at(.56f * side, .06f, z + .06f), .06f, dark, .02f);
        dough.Ball(at(0, .3f, -.14f), new(.46f, .2f, .58f), dark, .02f, turned);
        dough.Ball(at(0, .48f, -.16f), new(.54f, .4f, .62f), red, .02f, turned, .5f);
        // Only .022 to either side but longer than the shell, so this stain becomes a thin line
        // along the whole back.
        dough.Paint(at(0, .8f, -.16f), new(.022f, .6f, .8f), dark, .3f, turned);
        // The centres lie close to the shell's skin: for the first, (.28 / .54)² + (.3 / .4)² +
        // (.26 / .62)² is about 1. If the shell changes its size, they must move too.
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, z, size) in new[] { (.28f, .78f, .1f, .13f), (.28f, .8f, -.34f, .14f), (.52f, .5f, -.12f, .13f), (.42f, .5f, -.56f, .12f) }) dough.Paint(at(x * side, y, z), new(size), dark, .2f, turned);
    }
}
