/*
 * Gives ManyArmed the colours, the six thin arms, the bell and the hands of a jellyfish; the
 * base's Form builds the arms, then calls AddHead once and AddHand once for each side.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Jellyfish : ManyArmed
{
    protected override Vector3 Skin => Dough.Colour(0xFFA6E6);
    protected override int Arms => 6;
    protected override (float, float) Thick => (.07f, .03f);

    static readonly Vector3 light = Dough.Colour(0xFFE0FA), blush = Dough.Colour(0xFF6FB5);

    // A bell with a frill.
    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // The index that the bell is about to get, so it must be read before the bell is added.
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, .1f, 0)), new(.68f, .56f, .64f), Skin, .05f, turned, .5f);
        var face = new Face(dough, head, ofHead, turned);
        const int folds = 14;
        for (var i = 0; i < folds; i++)
        {
            // At i = 0 the fold lies in front, at z .58. Neighbours are about .27 apart and .3
            // wide, so they overlap.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / folds);
            dough.Ball(ofHead(new(sin * .62f, -.2f, cos * .58f)), new(.15f, .13f, .15f), light, .05f, turned, .5f);
        }
        face.Eyes(Looks, .22f, .12f, .13f);
        face.Cheeks(.37f, -.02f, .12f, blush);
        face.Mouth(Says, .0f, .17f);
    }

    protected override void AddHand(Dough dough, Vector3[] way)
    {
        dough.Hose(way, .1f, .06f, light, .05f, wrinkled: false, gloss: .4f, pieces: 8);
        dough.Ball(way[^1], new(.09f), light, .05f, null, .4f);
    }
}
