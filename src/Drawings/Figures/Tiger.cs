/*
 * Makes a Pet into a tiger, mostly by painting stripes over plain shapes. AddTail and AddCoat mark
 * the tail and trunk, and AddHead adds striped cheeks, ears and a pale muzzle around the face.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Tiger : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xFF8B36);
    protected override Vector3 Belly => Dough.Colour(0xFFF6EE);
    protected override float Stout => 1.08f;

    static readonly Vector3 stripe = Dough.Colour(0x4A3550), nose = Dough.Colour(0xE8577A);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        base.AddTail(dough, way);
        // The base builds the tail first; this ball then covers its last point with a dark tip.
        dough.Ball(way[^1], new(.095f), stripe, .03f);
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // Five thin bands lie from -.04 to .92 along the back. Naming the trunk keeps their colour
        // off the other lumps they touch.
        for (var i = 0; i < 5; i++) dough.Paint(back(i * .24f - .04f, .22f), new(.4f, .26f, .045f), stripe, .3f, turned, on: trunk);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.52f, .46f, .45f), Fur, .08f, turned);
        // The outer two stripes sit .045 lower than the middle one, following the round of the
        // brow.
        foreach (var x in new[] { -.15f, 0, .15f }) dough.Paint(ofHead(new(x, .42f - MathF.Abs(x) * .3f, .2f)), new(.045f, .15f, .3f), stripe, .3f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.26f * side, -.15f, .08f)), new(.3f, .27f, .3f), Fur, .1f, turned);
            foreach (var y in new[] { -.02f, -.2f }) dough.Paint(ofHead(new(.54f * side, y, .1f)), new(.16f, .035f, .3f), stripe, .3f, turned);
            dough.Ball(ofHead(new(.38f * side, .4f, -.04f)), new(.17f, .17f, .08f), Fur, .04f, turned);
            // The inner ear is smaller but set forward: its front reaches .07 and that of the
            // outer ear .04, so the pale colour shows.
            dough.Ball(ofHead(new(.385f * side, .395f, .02f)), new(.1f, .1f, .05f), Belly, .02f, turned);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .22f, .06f, .125f);
        face.Cheeks(.38f, -.12f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(ofHead(new(.1f * side, -.15f, .38f)), new(.15f, .12f, .13f), Belly, .03f, turned);
        dough.Ball(ofHead(new(0, -.25f, .34f)), new(.13f, .1f, .13f), Belly, .03f, turned);
        // A smile is drawn narrower than the other mouths, .11 against .18.
        face.Mouth(Says, -.27f, Says == Mouth.Smiles ? .11f : .18f);
        // Lies at .5, in front of the muzzle balls centred at .38 and .34, so that they do not
        // hide it.
        dough.Ball(ofHead(new(0, -.05f, .5f)), new(.075f, .05f, .045f), nose, .01f, turned, .8f);
    }
}
