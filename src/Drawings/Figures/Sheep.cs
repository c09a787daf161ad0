/*
 * Turns a Pet into a sheep by laying small overlapping balls of fur over its trunk and the crown
 * of its head, and by giving it a bare face with drooping ears.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Sheep : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xFFFBF5);
    protected override Vector3 Belly => Dough.Colour(0xFFFBF5);
    protected override Vector3 Paws => Dough.Colour(0x6B5468);
    protected override float Stout => 1.06f;

    static readonly Vector3 skin = Dough.Colour(0xF3C9A6), ink = Dough.Colour(0x6E3A4A);

    /// <summary>
    /// Only the root of the tail's path is used, which leaves a round stub.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way) => dough.Ball(way[0], new(.17f), Fur, .03f);

    // Curls all over.
    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        for (var ring = 0; ring < 5; ring++)
            for (var i = 0; i < 8; i++)
            {
                // Odd rings are turned by half a step, 22.5 degrees, so their curls sit in the
                // gaps of the rings beside them.
                var (sin, cos) = MathF.SinCos((i + ring % 2 * .5f) * MathF.Tau / 8);
                // The cosine goes through back, while the sine is a sideways shift that must be
                // turned with the body by hand.
                dough.Ball(back(ring * .3f - .12f, cos * .27f) + Vector3.Transform(new(sin * .29f, 0, 0), turned), new(.15f), Fur, .025f);
            }
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.4f, .42f, .4f), skin, .05f, turned);
        // The tilt takes the sign of side, so the ears mirror each other.
        foreach (var side in new[] { -1, 1 }) dough.Ball(ofHead(new(.5f * side, .02f, 0)), new(.2f, .1f, .08f), skin, .04f, turned * Turned(0, 0, 18 * side));
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .17f, .02f, .11f);
        face.Cheeks(.28f, -.14f);
        face.Mouth(Says, -.25f, .13f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.05f * side, -.13f), new(.025f, .03f, .015f), ink, 0, turned);
        for (var i = 0; i < 13; i++)
        {
            // Seven curls, i from 0 to 6, make the front row from -1.5 to 1.5 radians. The other
            // six start again at -1.5 and end at 1, further back.
            var (sin, cos) = MathF.SinCos((i % 7 - 3) * .5f);
            dough.Ball(ofHead(new(sin * .38f, .08f + cos * .32f, i < 7 ? .16f : -.12f)), new(.16f), Fur, .025f);
        }
    }
}
