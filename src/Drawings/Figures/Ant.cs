/*
 * Forms an ant on the shared critter: the constructor sets where the head goes, and AddBody adds
 * six bent legs, a middle and a larger hind part.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Ant : Critter
{
    public Ant() => HeadAt = new(0, .78f, .44f);

    protected override Vector3? Glow => Dough.Colour(0xFFFDF8);
    protected override Vector3 Skin => Dough.Colour(0x54496A);
    protected override Vector3 Feelers => Skin;

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        // Stretches moves the feet of the two sides opposite ways: at 1, the front pair stands at
        // z .38 and .30.
        foreach (var z in new[] { .2f, 0, -.2f })
            foreach (var side in new[] { -1, 1 })
                dough.Hose([at(.1f * side, .46f, z * .5f), at(.36f * side, .5f, z * 1.1f), at(.46f * side, .07f, z * 1.7f + .04f * Stretches * side)], .05f, .05f, Skin, .02f, wrinkled: false, pieces: 6);
        dough.Ball(at(0, .48f, .04f), new(.21f), Skin, .05f, turned);
        dough.Ball(at(0, .54f, -.5f), new(.33f, .33f, .42f), Skin, .05f, turned, .3f);
    }
}
