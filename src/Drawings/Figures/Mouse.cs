/*
 * Gives a Pet the colours, bare tail and head of a mouse. The tail follows the way it is handed,
 * and the head is built from fur outwards: skull, muzzle, ears, whiskers, then the face and nose.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Mouse : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xC3BAD9);
    protected override Vector3 Belly => Dough.Colour(0xF1EAF8);
    protected override Vector3 Paws => pink;

    static readonly Vector3 pink = Dough.Colour(0xFFA9B8), nose = Dough.Colour(0xF2647A), ink = Dough.Colour(0x2B1C2B);

    protected override void AddTail(Dough dough, Vector3[] way) => dough.Hose(way, .05f, .025f, pink, .05f, wrinkled: false);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // Lumps is read before the head's first ball, and Face gets that earlier value, so this
        // line must stay above the balls.
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.46f, .42f, .44f), Fur, .08f, turned);
        dough.Ball(ofHead(new(0, -.12f, .34f)), new(.2f, .16f, .24f), Fur, .14f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.44f * side, .4f, -.06f)), new(.29f, .3f, .08f), Fur, .04f, turned * Turned(12 * side));
            // The pink reaches forward to .005 + .06 = .065 and the fur to .02, so the inner ear
            // shows in front.
            dough.Ball(ofHead(new(.45f * side, .4f, .005f)), new(.2f, .21f, .06f), pink, .02f, turned * Turned(12 * side));
            // The whiskers fan out: they are .08 apart at the root and .08 * 3.4 = .272 at the
            // tip.
            foreach (var up in new[] { -.05f, .03f })
                dough.Limb(ofHead(new(.14f * side, -.1f + up, .48f)), .011f, ofHead(new(.5f * side, -.08f + up * 3.4f, .42f)), .006f, ink);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .21f, .07f, .12f);
        face.Cheeks(.35f, -.12f);
        face.Mouth(Says, -.24f, .12f);
        dough.Ball(ofHead(new(0, -.06f, .59f)), new(.07f, .06f, .05f), nose, .01f, turned, .8f);
    }
}
