/*
 * Forms a chick by giving Bird its colours, shorter wings, a stub of a tail and a head. Bird's
 * Form calls AddHead last, with places already turned. There is no call for a mouth, as AddBeak
 * opens and shuts the beak by Says.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Chick : Bird
{
    protected override Vector3 Fur => Dough.Colour(0xFFD43B);
    protected override Vector3 Belly => Dough.Colour(0xFFE88A);
    protected override Vector3 Tips => Dough.Colour(0xFFBE2E);
    protected override Vector3 Beak => Dough.Colour(0xFF9433);
    protected override float WingLong => .4f;

    protected override void AddTail(Dough dough, Func<float, float, float, Vector3> from, Quaternion turned) => dough.Limb(from(0, 0, -.2f), .16f, from(0, .14f, -.42f), .06f, Fur, .08f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.52f, .48f, .48f), Fur, .1f, turned);
        // Yellow would get brown in the shade: this glows.
        dough.Paint(ofHead(new(.2f, -.26f, .2f)), new(.62f, .52f, .7f), new(1.5f, 1.16f, .22f), 1, turned);
        // Three tufts share a root and fan out to 1.6 times x. The outer tips are at .54, below
        // their own middle at .58, so they curl down.
        foreach (var x in new[] { -.12f, 0, .12f }) dough.Hose([ofHead(new(x * .3f, .42f, 0)), ofHead(new(x * .8f, .58f, 0)), ofHead(new(x * 1.6f, .66f - MathF.Abs(x), .04f))], .06f, .03f, Fur, .04f);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .22f, .04f, .13f);
        // A red of 1.25 is more than a picture can show; Cake cuts it to 1 at the end, so the
        // cheeks stay bright even when shaded.
        face.Cheeks(.37f, -.12f, colour: new(1.25f, .62f, .5f));
        // Open, the lower half hangs .12 below the upper one; shut, it is .03.
        AddBeak(dough, ofHead, turned, -.08f, .49f, new(.1f, .06f, .13f));
    }
}
