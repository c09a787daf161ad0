/*
 * Paints dark stripes on a white horse. Horse calls for coat, limbs and head through the
 * overrides, and each paints thin bands on lumps that exist by then.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Zebra : Horse
{
    protected override Vector3 Fur => Dough.Colour(0xFFFDFF);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    protected override Vector3 Paws => stripe;
    protected override Vector3 Mane => stripe;
    protected override Vector3 Muzzle => Dough.Colour(0xA89DBC);

    static readonly Vector3 stripe = Dough.Colour(0x3A3248);

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // Six bands from -.08 to 1.02 along the back, kept to the trunk by its index.
        for (var i = 0; i < 6; i++) dough.Paint(back(i * .22f - .08f, .12f), new(.45f, .4f, .048f), stripe, .25f, turned, on: trunk);
    }

    protected override void AddPattern(Dough dough, Vector3 from, Vector3 to)
    {
        // The bands are thin along the limb and wide across it, so they go round it; from and to
        // must differ.
        foreach (var share in new[] { .25f, .5f, .75f }) dough.Paint(Vector3.Lerp(from, to, share), new(.4f, .04f, .4f), stripe, .25f, Fins.Upright(to - from, Vector3.UnitZ));
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // Taken before the base adds its lumps, so it points to the first of them. The stripes can
        // only be painted after that call.
        var head = dough.Lumps;
        base.AddHead(dough, ofHead, turned);
        foreach (var side in new[] { -1, 1 })
            foreach (var y in new[] { .27f, .04f }) dough.Paint(ofHead(new(.46f * side, y, .06f)), new(.2f, .04f, .34f), stripe, .25f, turned * Turned(0, 0, -20 * side), on: head);
    }
}
