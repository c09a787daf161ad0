/*
 * Adds a koala's big ears, head and face to Pet, and leaves out the tail by adding nothing for it.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Koala : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xB4B7CC);
    protected override Vector3 Belly => Dough.Colour(0xF4F2FA);

    static readonly Vector3 pink = Dough.Colour(0xFFB9C8), nose = Dough.Colour(0x4A4460);

    protected override void AddTail(Dough dough, Vector3[] way) { }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.47f * side, .26f, -.06f)), new(.24f, .24f, .11f), Fur, .06f, turned);
            // Their edges are fluffy.
            for (var i = 0; i < 4; i++)
            {
                // The angle is counted from the top and runs from 1.3 to 2.95. So the tufts go
                // from the outer edge, x .66 and y .31, down to the lower one, x .51 and y .06,
                // and side mirrors them.
                var (sin, cos) = MathF.SinCos(1.3f + i * .55f);
                dough.Ball(ofHead(new((.47f + .2f * sin) * side, .26f + .2f * cos, -.04f)), new(.09f, .09f, .08f), Belly, .05f, turned);
            }
            dough.Ball(ofHead(new(.47f * side, .25f, .03f)), new(.14f, .15f, .05f), pink, .03f, turned);
        }
        // Read after the ears, so the index handed to Face is that of the skull.
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.48f, .44f, .43f), Fur, .06f, turned);
        dough.Ball(ofHead(new(0, -.24f, .2f)), new(.28f, .18f, .22f), Belly, .1f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .23f, .05f, .115f);
        face.Cheeks(.35f, -.13f);
        face.Mouth(Says, -.27f, .11f);
        dough.Ball(ofHead(new(0, -.05f, .44f)), new(.1f, .15f, .08f), nose, .02f, turned, .7f);
    }
}
