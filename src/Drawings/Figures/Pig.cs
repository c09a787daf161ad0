/*
 * Models a pig by filling in the colours and shapes that Pet.Form asks for. Form calls AddTail
 * first, with the tail's points already turned, and AddHead last, after trunk and legs.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Pig : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xFFA6C2);
    protected override Vector3 Belly => Dough.Colour(0xFFC4D6);
    protected override Vector3 Paws => snout;
    protected override float Stout => 1.2f;

    static readonly Vector3 snout = Dough.Colour(0xF27BA0), ink = Dough.Colour(0x9C3560);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        // The first two points give the root and the direction, and the others are not used. Two
        // equal points would have no direction and normalise to NaN.
        var (root, back) = (way[0], Vector3.Normalize(way[1] - way[0]));
        var aside = Vector3.Cross(back, Vector3.UnitY);
        // Nine points, .9 radians apart, wind a little over one turn (7.2 radians) while going
        // from .06 to .34 backwards.
        dough.Hose([.. Enumerable.Range(0, 9).Select(i => root + back * (.06f + i * .035f) + aside * MathF.Sin(i * .9f) * .08f + Vector3.UnitY * MathF.Cos(i * .9f) * .08f)], .045f, .03f, snout, .02f, wrinkled: false);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // Taken before the first ball of the head, so that Face is told where the head's lumps
        // begin.
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.5f, .46f, .44f), Fur, .08f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.22f * side, -.16f, .1f)), new(.28f, .25f, .3f), Fur, .1f, turned);
            // The tips of its ears fall forwards.
            dough.Limb(ofHead(new(.3f * side, .32f, .02f)), .16f, ofHead(new(.47f * side, .5f, .16f)), .05f, Fur, .05f);
            dough.Limb(ofHead(new(.31f * side, .33f, .1f)), .1f, ofHead(new(.45f * side, .46f, .2f)), .03f, snout, .02f);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .23f, .1f, .12f);
        face.Cheeks(.39f, -.1f, colour: snout);
        face.Mouth(Says, -.28f, .16f);
        dough.Ball(ofHead(new(0, -.08f, .46f)), new(.19f, .14f, .1f), snout, .03f, turned);
        // The snout's surface is at about .553 here, so the nostrils sit half in it.
        foreach (var side in new[] { -1, 1 }) dough.Ball(ofHead(new(.07f * side, -.08f, .555f)), new(.03f, .045f, .02f), ink, 0, turned);
    }
}
