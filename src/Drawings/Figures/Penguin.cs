/*
 * Gives a Bird the dark coat, white belly, stubby tail and masked head of a penguin. AddHead
 * paints the mask on the skull before it adds face and beak, so those come on top of it.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Penguin : Bird
{
    protected override Vector3 Fur => Dough.Colour(0x48437A);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    protected override float Stout => 1.06f;
    protected override float WingLong => .56f;

    /// <summary>
    /// Falls from -.16 to -.26 as it goes back, so the tail points down.
    /// </summary>
    protected override void AddTail(Dough dough, Func<float, float, float, Vector3> from, Quaternion turned) => dough.Limb(from(0, -.16f, -.2f), .14f, from(0, -.26f, -.46f), .06f, Fur, .06f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.48f, .45f, .45f), Fur, .08f, turned);
        // Its white mask has the form of a heart.
        foreach (var side in new[] { -1, 1 }) dough.Paint(ofHead(new(.19f * side, .02f, .4f)), new(.24f, .28f, .4f), Belly, .12f, turned);
        // The two patches at the sides form the upper curves of the heart, and this one, in the
        // middle and lower down, its point.
        dough.Paint(ofHead(new(0, -.22f, .36f)), new(.34f, .24f, .4f), Belly, .12f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .19f, .03f, .125f);
        face.Cheeks(.32f, -.14f);
        AddBeak(dough, ofHead, turned, -.09f, .46f, new(.1f, .06f, .15f));
    }
}
