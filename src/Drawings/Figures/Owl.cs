/*
 * Gives a Bird the colours, specked chest and tufted head of an owl. AddCoat paints the trunk, and
 * AddHead sets pale discs on the skull before the face, so that the eyes come on top of them.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Owl : Bird
{
    protected override Vector3 Fur => Dough.Colour(0x9A6444);
    protected override Vector3 Belly => Dough.Colour(0xF6D3AE);
    protected override Vector3 Wing => Dough.Colour(0x7C4C38);
    protected override float Stout => 1.1f;

    static readonly Vector3 speck = Dough.Colour(0xC98F63), yellow = Dough.Colour(0xFFD43B);

    protected override void AddCoat(Dough dough, int trunk, Func<Vector3, Vector3> at, Quaternion turned)
    {
        // Three rows of three, with the middle row shifted by .08. For i = 4 the column is 0 and
        // the row 1, so the speck lies at x .08 and y -.15 from Chest.
        for (var i = 0; i < 9; i++) dough.Paint(at(Chest + new Vector3((i % 3 - 1) * .17f + i / 3 % 2 * .08f, -.02f - i / 3 * .13f, .38f)), new(.05f, .035f, .2f), speck, .3f, turned);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.54f, .45f, .44f), Fur, .08f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Limb(ofHead(new(.28f * side, .26f, .06f)), .17f, ofHead(new(.46f * side, .58f, .04f)), .03f, Wing, .06f);
            dough.Ball(ofHead(new(.2f * side, .02f, .24f)), new(.26f, .27f, .22f), Belly, .03f, turned);
        }
        // The pattern binds before the &&, so yellow needs HasBeak together with open or worried
        // eyes; otherwise Face gets null.
        var face = new Face(dough, head, ofHead, turned, HasBeak && Looks is Eyes.Open or Eyes.Worried ? yellow : null);
        face.Eyes(Looks, .21f, .05f, .18f);
        face.Cheeks(.4f, -.2f);
        AddBeak(dough, ofHead, turned, -.1f, .47f, new(.08f, .07f, .12f));
    }
}
