/*
 * Forms a beetle on the shared critter: AddBody adds six bent legs, a front part and a large
 * glossy shell, then paints seams on the shell.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Beetle : Critter
{
    public Beetle() => HeadAt = new(0, .6f, .5f);

    protected override Vector3? Glow => Dough.Colour(0xFFFDF8);
    protected override Vector3 Skin => Dough.Colour(0x50527E);
    protected override Vector3 Feelers => Dough.Colour(0x3A3A5C);
    protected override float Low => .44f;

    static readonly Vector3 shell = Dough.Colour(0x43446C), seam = Dough.Colour(0x2C2C4A);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        // With Stretches 1, the feet of the front pair stand at z .30 and .18, as side turns the
        // shift round.
        foreach (var z in new[] { .2f, -.16f, -.52f })
            foreach (var side in new[] { -1, 1 })
                dough.Hose([at(.3f * side, .3f, z), at(.6f * side, .38f, z * 1.1f), at(.68f * side, .06f, z * 1.2f + .06f * Stretches * side)], .06f, .05f, Feelers, .02f, wrinkled: false, pieces: 6);
        dough.Ball(at(0, .4f, .16f), new(.36f, .26f, .24f), Skin, .03f, turned);
        dough.Ball(at(0, .48f, -.34f), new(.5f, .4f, .66f), shell, .02f, turned, .8f);
        // Thin in x but long in z, this paint leaves a line along the middle of the back; it needs
        // the shell in place first.
        dough.Paint(at(0, .86f, -.34f), new(.024f, .6f, .8f), seam, .3f, turned);
        foreach (var side in new[] { -1, 1 }) dough.Paint(at(.3f * side, .76f, -.34f), new(.035f, .3f, .5f), seam, .4f, turned);
    }
}
