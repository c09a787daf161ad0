/*
 * Builds a spider's body and eight jointed legs, leaving AddHead to its base.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Spider : Critter
{
    public Spider()
    {
        Turn = -20;
        HeadAt = new(0, .66f, .3f);
        Head = new(8, 0, 0);
    }

    protected override Vector3? Glow => Dough.Colour(0xFFFDF8);
    protected override Vector3 Skin => Dough.Colour(0x7A6496);
    protected override float Low => .56f;

    static readonly Vector3 legs = Dough.Colour(0x5B4870), spot = Dough.Colour(0xB99BE0);

    /// <summary>
    /// Left empty so that the feelers of the base are not added.
    /// </summary>
    protected override void AddFeelers(Dough dough, Func<Vector3, Vector3> ofHead) { }

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        for (var i = 0; i < 4; i++)
            foreach (var side in new[] { -1, 1 })
            {
                // Stretches moves neighbouring legs, and the two of a pair, opposite ways: at 1
                // the first pair reaches .40 and .52, the second .70 and .58.
                var (z, far) = (.16f - i * .18f, .46f + i * .18f + Stretches * (i % 2 * .12f - .06f) * side);
                // The points are hip, raised knee, shin and foot; the foot stays at .06 however
                // far it reaches.
                dough.Hose([at(.16f * side, .56f, z * .5f), at(far * .6f * side, .84f + i * .1f, z), at(far * side, .6f + i * .06f, z * 1.4f), at((far + .1f) * side, .06f, z * 1.6f)], .058f, .05f, legs, .02f, wrinkled: false, pieces: 9);
            }
        dough.Ball(at(0, .74f, -.34f), new(.5f, .48f, .46f), Skin, .04f, turned);
        foreach (var (x, y) in new[] { (0f, 1.1f), (-.24f, 1), (.24f, 1) }) dough.Paint(at(x, y, -.1f), new(.09f), spot, .25f, turned);
    }
}
