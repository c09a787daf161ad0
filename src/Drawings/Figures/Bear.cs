/*
 * Forms a bear on the shared pet, and a polar bear and a panda from the same shapes. The two
 * differ from Bear by overriding colours, and the panda also fills in AddMask, which AddHead calls
 * while it builds the head.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record Bear : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xA5694A);
    protected override Vector3 Belly => Dough.Colour(0xC98E68);
    protected override Vector3 Paws => Fur;
    protected override float Stout => 1.2f;

    /// <summary>
    /// Ears, like Paws, falls back to Fur, so a bear that overrides only Fur gets matching ears and
    /// paws, as the polar bear does.
    /// </summary>
    protected virtual Vector3 Ears => Fur;
    protected virtual Vector3 Muzzle => Dough.Colour(0xF2D0AC);

    static readonly Vector3 nose = Dough.Colour(0x3A2433);

    /// <summary>
    /// The tail is a ball at the first point of way; the other points, and so the tail's course,
    /// play no part.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way) => dough.Ball(way[0], new(.14f), Fur, .04f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.5f, .45f, .44f), Fur, .08f, turned);
        // Called when the skull is in the dough but ears, muzzle and face are not. Keep it here,
        // as an override may count on what has been added so far.
        AddMask(dough, ofHead, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.37f * side, .38f, -.04f)), new(.17f, .17f, .1f), Ears, .04f, turned);
            dough.Ball(ofHead(new(.375f * side, .375f, .03f)), new(.1f, .1f, .05f), Belly, .02f, turned);
        }
        dough.Ball(ofHead(new(0, -.16f, .32f)), new(.22f, .17f, .19f), Muzzle, .05f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .21f, .05f, .115f);
        face.Cheeks(.36f, -.12f);
        face.Mouth(Says, -.23f, .13f);
        dough.Ball(ofHead(new(0, -.07f, .5f)), new(.085f, .06f, .05f), nose, .01f, turned, .8f);
    }

    protected virtual void AddMask(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned) { }
}

sealed record PolarBear : Bear
{
    protected override Vector3 Fur => Dough.Colour(0xFBFAFF);
    protected override Vector3 Belly => Dough.Colour(0xE6E8F6);
    protected override Vector3 Muzzle => Dough.Colour(0xFFFFFF);
}

sealed record Panda : Bear
{
    protected override Vector3 Fur => Dough.Colour(0xFCFAFF);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    protected override Vector3 Paws => dark;
    protected override Vector3 Legs => dark;
    protected override Vector3 Ears => dark;
    protected override Vector3 Muzzle => Dough.Colour(0xFFFFFF);

    static readonly Vector3 dark = Dough.Colour(0x4A4460);

    protected override void AddMask(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // The tilt turns the lower ends of the patches outwards: an end .2 below the middle moves
        // from x .23 to about .31.
        foreach (var side in new[] { -1, 1 }) dough.Paint(ofHead(new(.23f * side, .02f, .36f)), new(.17f, .2f, .3f), dark, .15f, turned * Turned(0, 0, 24 * side));
    }
}
