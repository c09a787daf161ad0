/*
 * Forms a badger by giving the shared pet its colours, a short tail and a striped head. AddHead
 * starts from a white skull, paints the dark stripes on it, then adds ears, muzzle, face and nose.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Badger : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xA3A6BA);
    protected override Vector3 Belly => dark;
    protected override Vector3 Legs => dark;
    protected override float Stout => 1.14f;

    static readonly Vector3 dark = Dough.Colour(0x4A4460), white = Dough.Colour(0xFDFBFF), nose = Dough.Colour(0x3A2433);

    /// <summary>
    /// Only the first two points of way are used, so it needs at least two; the tail stops at .8 of
    /// the stretch between them.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way) => dough.Limb(way[0], .12f, Vector3.Lerp(way[0], way[1], .8f), .07f, Fur, .06f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // The count of lumps before the skull is added is the index the skull gets, by which
        // stripes and face refer to it.
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.48f, .42f, .42f), white, .08f, turned);
        // Two stripes go from its ears over its eyes to its nose.
        foreach (var side in new[] { -1, 1 }) dough.Paint(ofHead(new(.235f * side, .08f, .2f)), new(.125f, .44f, .6f), dark, .12f, turned * Turned(0, 0, -17 * side), on: head);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.37f * side, .34f, -.04f)), new(.14f, .14f, .09f), dark, .04f, turned);
            dough.Ball(ofHead(new(.385f * side, .37f, .02f)), new(.075f, .075f, .05f), white, .02f, turned);
        }
        dough.Limb(ofHead(new(0, -.16f, .3f)), .2f, ofHead(new(0, -.14f, .46f)), .11f, white, .08f);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .21f, .05f, .115f);
        face.Cheeks(.37f, -.12f);
        face.Mouth(Says, -.25f, .13f);
        dough.Ball(ofHead(new(0, -.08f, .55f)), new(.085f, .06f, .05f), nose, .01f, turned, .8f);
    }
}
