/*
 * Shapes the head of a small crested bird and sets its colours, while Bird supplies the rest. The
 * other birds here inherit that head and override only colours. A change to AddHead therefore
 * shows in all of them.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record SmallBird : Bird
{
    protected override Vector3 Fur => Dough.Colour(0x4FA8F5);
    protected override Vector3 Belly => Dough.Colour(0xFFE9CF);
    protected override Vector3 Wing => Dough.Colour(0x3B86DE);
    protected override Vector3 Tips => Dough.Colour(0x2C64BE);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.49f, .46f, .46f), Fur, .1f, turned);
        // Colours the lower front of the head like the belly, without adding a shape.
        dough.Paint(ofHead(new(0, -.3f, .3f)), new(.36f, .24f, .4f), Belly, .2f, turned);
        // Three tufts form the crest. Their tips go from .62 to .57 to .52 in height while moving
        // back from -.1 to -.34, so it slopes towards the nape.
        for (var i = 0; i < 3; i++) dough.Limb(ofHead(new(0, .36f, .04f - i * .08f)), .08f, ofHead(new(0, .62f - i * .05f, -.1f - i * .12f)), .03f, Fur, .04f);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .21f, .04f, .13f);
        face.Cheeks(.35f, -.12f);
        // The beak takes the place of face.Mouth, so this method does not read Says.
        AddBeak(dough, ofHead, turned, -.08f, .47f, new(.09f, .06f, .14f));
    }
}

/// <summary>
/// Belly is not overridden, so it keeps the cream of SmallBird.
/// </summary>
sealed record RedBird : SmallBird
{
    protected override Vector3 Fur => Dough.Colour(0xF2455C);
    protected override Vector3 Wing => Dough.Colour(0xD9304E);
    protected override Vector3 Tips => Dough.Colour(0xB02348);
}

sealed record Blackbird : SmallBird
{
    protected override Vector3 Fur => Dough.Colour(0x544E74);
    protected override Vector3 Belly => Dough.Colour(0x77709C);
    protected override Vector3 Wing => Dough.Colour(0x433E60);
    protected override Vector3 Tips => Dough.Colour(0x332E4C);
}

sealed record Dove : SmallBird
{
    protected override Vector3 Fur => Dough.Colour(0xFBF9FF);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    protected override Vector3 Wing => Dough.Colour(0xE9E5F6);
    protected override Vector3 Tips => Dough.Colour(0xD3CCE8);
}
