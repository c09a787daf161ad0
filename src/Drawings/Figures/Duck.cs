/*
 * Shapes a duck on top of WaterBird: AddNeck lays brown, white and green bands along the neck, and
 * AddHead adds a head of the same green with its face and beak.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Duck : WaterBird
{
    protected override Vector3 Fur => Dough.Colour(0xF3F0F8);
    protected override Vector3 Belly => Dough.Colour(0x9A5F48);
    protected override Vector3 Wing => Dough.Colour(0xDCD6EA);
    protected override Vector3 Tips => Dough.Colour(0x6F7FD0);
    protected override Vector3 Beak => Dough.Colour(0xFFC832);
    protected override float Neck => .1f;

    static readonly Vector3 green = Dough.Colour(0x2FA45E);

    protected override void AddNeck(Dough dough, Vector3[] way)
    {
        // The bands go straight from the first point to the last, whatever lies between them.
        dough.Limb(way[0], .37f, Vector3.Lerp(way[0], way[^1], .3f), .29f, Belly, .06f);
        dough.Limb(Vector3.Lerp(way[0], way[^1], .45f), .275f, Vector3.Lerp(way[0], way[^1], .5f), .27f, Dough.Colour(0xFFFFFF), .02f);
        dough.Limb(Vector3.Lerp(way[0], way[^1], .62f), .25f, way[^1], .3f, green, .02f);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.45f, .42f, .43f), green, .05f, turned);
        // Made after the head and before the beak, so that the cheeks are painted on the one lump
        // of the head and not on the beak.
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .18f, .09f, .115f, onWhite: true);
        face.Cheeks(.33f, -.1f);
        AddBeak(dough, ofHead, turned, -.12f, .46f, new(.2f, .07f, .24f), 0);
    }
}
