/*
 * Forms a mosquito from dough: legs, body, tail, wings and a long nose. The overrides hand colour
 * and height to Critter, while AddBody and AddHead add the parts. Both place them through the
 * functions they are given, so the numbers here are in the figure's own measures. IsFull changes
 * the tail alone.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Thin legs, a long nose, and a tail that gets round and red when it has eaten.</summary>
sealed record Mosquito : Critter
{
    public bool IsFull { get; init; }

    protected override Vector3 Skin => Dough.Colour(0x7FA6E8);
    protected override float Low => .6f;

    static readonly Vector3 dark = Dough.Colour(0x4C5FA8), wing = Dough.Colour(0xD3F3FF), nose = Dough.Colour(0xFF9DB4), blood = Dough.Colour(0xF2545F);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        // The factors on z spread the feet: the front pair goes from .14 at the body to .35 at the
        // foot, the hind pair from -.26 to -.65.
        foreach (var z in new[] { .14f, -.06f, -.26f })
            foreach (var side in new[] { -1, 1 })
                dough.Hose([at(.1f * side, .62f, z), at(.42f * side, .84f, z * 1.7f), at(.5f * side, .44f, z * 2.1f), at(.62f * side, .08f, z * 2.5f)], .036f, .026f, dark, .02f, wrinkled: false, pieces: 9);
        dough.Ball(at(0, .72f, -.06f), new(.25f, .25f, .3f), dark, .04f, turned);
        // The round tail ends at -.66 - .5 = -1.16, level with the tip of the thin one, so both
        // kinds are about equally long.
        if (IsFull) dough.Ball(at(0, .6f, -.66f), new(.44f, .42f, .5f), blood, .08f, turned, .5f);
        else
        {
            dough.Limb(at(0, .7f, -.26f), .19f, at(0, .78f, -1.16f), .08f, Skin, .05f);
            foreach (var z in new[] { -.44f, -.68f, -.92f }) dough.Paint(at(0, .72f, z), new(.4f, .4f, .06f), dark, .3f, turned);
        }
        // The value far sets reach and breadth together: .72 gives a breadth of .24, and .5 about
        // .17. A larger Wings lifts the tips.
        foreach (var side in new[] { -1, 1 })
            foreach (var (back, far) in new[] { (.1f, .72f), (.42f, .5f) })
                dough.Fin(at(.1f * side, .92f, -.08f - back * .3f), at((.2f + far * .62f) * side, .96f + far * (.3f + Wings * .6f), -.2f - back), .2f * far / .6f, Vector3.Transform(new(0, .4f, 1), turned), .04f, wing, .02f);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        base.AddHead(dough, ofHead, turned);
        dough.Limb(ofHead(new(0, -.04f, .36f)), .07f, ofHead(new(0, -.2f, 1.05f)), .018f, nose, .03f, .5f);
    }
}
