/*
 * Covers Pet in long hair that is made of hoses. AddCoat adds a hump and hangs two rows of locks
 * on each side. AddHead adds ears, skull, fringe, face, tusks and trunk in that order. The shades
 * of the hair follow from loop counters, so each mammoth gets the same pattern.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Hairy from the tuft on its head down to its knees.</summary>
sealed record Mammoth : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xA5673F);
    protected override Vector3 Belly => Fur;
    protected override Vector3 Paws => Dough.Colour(0x7D4A34);
    protected override float Stout => 1.36f;

    static readonly Vector3 dark = Dough.Colour(0x87502F), light = Dough.Colour(0xC08552), ivory = Dough.Colour(0xFFF6E2), pink = Dough.Colour(0xF0A890);

    /// <summary>
    /// Only the first three points are used, which keeps the tail short. A way with fewer than
    /// three would throw.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way) => dough.Hose(way[..3], .06f, .05f, dark, .05f, wrinkled: false);

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        Vector3 Beside(float share, float up, float aside) => back(share, up) + Vector3.Transform(new(aside, 0, 0), turned);
        dough.Ball(back(.8f, .34f), new(.34f, .24f, .36f), Fur, .12f, turned);
        foreach (var side in new[] { -1, 1 })
            for (var row = 0; row < 2; row++)
                for (var i = 0; i < 8; i++)
                {
                    // The second row begins .1 farther along, half the gap of .2 between locks,
                    // and .26 lower, so its locks hang between those of the first.
                    var (share, low) = (-.3f + i * .2f + row * .1f, .1f - row * .26f);
                    // The tips end .34 or .39 below low by turns, which makes the hem uneven.
                    // Adding row to i shifts the three shades by one, so a lock and the one with
                    // the same i below it differ.
                    dough.Hose([Beside(share, low + .22f, .3f * side), Beside(share - .04f, low, .44f * side), Beside(share - .12f, low - .34f - i % 2 * .05f, .42f * side)], .1f, .03f, (i + row) % 3 == 0 ? light : (i + row) % 3 == 1 ? Fur : dark, .025f, wrinkled: false, pieces: 6);
                }
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.5f * side, .04f, -.06f)), new(.2f, .26f, .08f), Fur, .04f, turned * Turned(0, 0, 14 * side));
            dough.Ball(ofHead(new(.51f * side, .03f, .01f)), new(.12f, .17f, .05f), pink, .02f, turned * Turned(0, 0, 14 * side));
        }
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.47f, .47f, .44f), Fur, .08f, turned);
        dough.Ball(ofHead(new(0, .36f, -.06f)), new(.3f, .24f, .3f), Fur, .1f, turned);
        for (var i = 0; i < 7; i++)
        {
            var x = (i - 3) * .09f;
            // The strands fan out as they fall: the outermost has x -.27 and goes from -.135 by
            // way of -.378 to -.54, while the middle one stays at 0.
            dough.Hose([ofHead(new(x * .5f, .62f, -.04f)), ofHead(new(x * 1.4f, .54f, .3f)), ofHead(new(x * 2, .26f + MathF.Abs(x) * .1f, .44f))], .085f, .03f, i % 2 == 0 ? dark : light, .02f, wrinkled: false, pieces: 7);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .23f, .03f, .11f);
        face.Cheeks(.34f, -.14f);
        face.Mouth(Says, -.36f, .12f);
        // Each tusk goes down and out to x .32, then up and in again to x .2.
        foreach (var side in new[] { -1, 1 })
            dough.Hose([ofHead(new(.2f * side, -.24f, .32f)), ofHead(new(.32f * side, -.44f, .56f)), ofHead(new(.3f * side, -.4f, .84f)), ofHead(new(.2f * side, -.2f, .98f))], .075f, .035f, ivory, .01f, wrinkled: false, gloss: .5f);
        // The trunk sinks to y -.74 and ends at -.7, farther forward, so its tip turns up a
        // little.
        dough.Hose([ofHead(new(0, -.1f, .38f)), ofHead(new(0, -.24f, .6f)), ofHead(new(0, -.52f, .66f)), ofHead(new(0, -.74f, .76f)), ofHead(new(0, -.7f, .92f))], .15f, .08f, Fur, .06f);
    }
}
