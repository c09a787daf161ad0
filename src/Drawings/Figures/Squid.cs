/*
 * Gives a ManyArmed eight arms, a tall pointed head with two fins, and broad ends on the arms that
 * go through AddHand.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Squid : ManyArmed
{
    protected override Vector3 Skin => Dough.Colour(0xFF6B5E);
    protected override int Arms => 8;

    static readonly Vector3 light = Dough.Colour(0xFFB3A0), blush = Dough.Colour(0xE93A55);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, 0, 0)), new(.55f, .46f, .5f), Skin, .08f, turned);
        // Tapers from .47 to .13, which draws the round head up into a point.
        dough.Limb(ofHead(new(0, .2f, 0)), .47f, ofHead(new(0, 1.05f, -.05f)), .13f, Skin, .12f);
        // The fins start near the point and slope down and out, with their broad sides to the
        // front of the head.
        foreach (var side in new[] { -1, 1 })
            dough.Fin(ofHead(new(.08f * side, .95f, -.08f)), ofHead(new(.52f * side, .62f, -.1f)), .25f, Vector3.Transform(Vector3.UnitZ, turned), .07f, Skin, .08f);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .24f, .08f, .15f);
        face.Cheeks(.4f, -.12f, colour: blush);
        face.Mouth(Says, -.13f, .25f);
    }

    // Its two longest arms are wide at their ends.
    protected override void AddHand(Dough dough, Vector3[] way)
    {
        dough.Hose(way, .085f, .07f, Skin, .05f, wrinkled: false, pieces: 8);
        // Thickens the last stretch again, from .09 to .13, over the thin hose. The path needs at
        // least two points.
        dough.Limb(way[^2], .09f, way[^1], .13f, light, .06f);
    }
}
