/*
 * Forms a bee on the shared critter, and a fly from the same body in other colours. AddBody adds
 * legs, a pointed tail end and the body, paints three bands on it and ends with two pairs of
 * wings.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record Bee : Critter
{
    protected override Vector3 Skin => Dough.Colour(0xFFD043);

    protected virtual Vector3 Stripes => Dough.Colour(0x54406A);

    static readonly Vector3 legs = Dough.Colour(0x54406A), wing = Dough.Colour(0xC9EEFF);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        foreach (var z in new[] { .1f, -.14f, -.38f }) foreach (var side in new[] { -1, 1 }) dough.Limb(at(.14f * side, .34f, z), .05f, at(.2f * side, .12f, z + .04f), .05f, legs, .02f);
        dough.Limb(at(0, .5f, -.9f), .012f, at(0, .52f, -.62f), .08f, Stripes, .02f);
        dough.Ball(at(0, .56f, -.2f), new(.42f, .4f, .55f), Skin, .04f, turned);
        // The bands are painted once the body is there to take them; they lie .29 apart along z.
        foreach (var z in new[] { -.02f, -.31f, -.6f }) dough.Paint(at(0, .56f, z), new(.6f, .6f, .09f), Stripes, .2f, turned);
        foreach (var side in new[] { -1, 1 })
            foreach (var (back, far) in new[] { (.1f, .66f), (.42f, .46f) })
            {
                // The front wing reaches further than the hind one. Each step of 1 in Wings lifts
                // its tip by .66 * .6 = .396, but the hind tip by only .276, and the width shrinks
                // in proportion too.
                var root = at(.12f * side, .88f, -.1f - back * .3f);
                dough.Fin(root, at((.2f + far * .62f) * side, .92f + far * (.3f + Wings * .6f), -.14f - back), .22f * far / .6f, Vector3.Transform(new(0, .4f, 1), turned), .045f, wing, .02f);
            }
    }
}

sealed record Fly : Bee
{
    protected override Vector3 Skin => Dough.Colour(0x8F88BC);
    protected override Vector3? Glow => Dough.Colour(0xE8304E);
    protected override Vector3 Stripes => Dough.Colour(0x766DA6);
}
