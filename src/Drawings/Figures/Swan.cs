/*
 * Shapes a long-necked white water bird, and a goose derived from it. AddHead builds the head and
 * face that both share, then hands over to AddBill, the one step of shape that Goose replaces. The
 * other differences are colours and lengths.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record Swan : WaterBird
{
    protected override Vector3 Fur => Dough.Colour(0xFFFDFF);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    protected override Vector3 Tips => Dough.Colour(0xE9E4F6);
    protected override Vector3 Beak => Dough.Colour(0xFF8A33);
    protected override Vector3 Toes => Dough.Colour(0x5B5468);
    protected override float Neck => .5f;
    protected override float Stout => 1.1f;
    protected override float WingLong => .8f;

    static readonly Vector3 dark = Dough.Colour(0x3D3450);

    /// <summary>
    /// Narrows from .22 at the start of the path to .13 at its end, close to the small head.
    /// </summary>
    protected override void AddNeck(Dough dough, Vector3[] way) => dough.Hose(way, .22f, .13f, Fur, .14f, wrinkled: false);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.36f, .34f, .35f), Fur, .06f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .17f, .07f, .1f);
        face.Cheeks(.26f, -.08f, .1f);
        AddBill(dough, ofHead, turned);
    }

    /// <summary>
    /// Kept apart from AddHead so that a derived bird can change its bill without repeating the
    /// head.
    /// </summary>
    protected virtual void AddBill(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // The dark knob sits .07 above the beak and a little behind it.
        dough.Ball(ofHead(new(0, -.02f, .34f)), new(.06f, .05f, .06f), dark, .02f, turned, .4f);
        AddBeak(dough, ofHead, turned, -.09f, .38f, new(.12f, .065f, .2f), .3f);
    }
}

sealed record Goose : Swan
{
    protected override Vector3 Wing => Dough.Colour(0xEFE7E2);
    protected override Vector3 Tips => Dough.Colour(0xB9AEB8);
    /// <summary>
    /// Follows the inherited Beak, so a new beak colour changes the feet too.
    /// </summary>
    protected override Vector3 Toes => Beak;
    protected override float Neck => .26f;
    protected override float WingLong => .66f;

    /// <summary>
    /// Does not call the base, so the goose has no dark knob; its beak is also wider, .14 against
    /// .12.
    /// </summary>
    protected override void AddBill(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned) => AddBeak(dough, ofHead, turned, -.09f, .38f, new(.14f, .08f, .2f), .1f);
}
