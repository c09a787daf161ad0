/*
 * Models a hippo by giving Pet a stout body, a short tail and a head that is mostly muzzle.
 * AddHead adds skull, muzzle and ears first, then places nostrils and teeth with Face.Skin, which
 * takes a place on the face and gives the point for the lump.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Hippo : Pet
{
    protected override Vector3 Fur => Dough.Colour(0x9A92B8);
    protected override Vector3 Belly => Dough.Colour(0xCFC3DC);
    protected override Vector3 Paws => Dough.Colour(0x857CA6);
    protected override float Stout => 1.3f;

    static readonly Vector3 muzzle = Dough.Colour(0xC9B3CF), pink = Dough.Colour(0xF2A0B5), ink = Dough.Colour(0x5A4468), white = Dough.Colour(0xFFFDF8);

    /// <summary>
    /// Ends short of the second point of way, at .8, which keeps the tail stubby.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way) => dough.Limb(way[0] + new Vector3(0, .04f, 0), .07f, Vector3.Lerp(way[0], way[1], .8f), .04f, Fur, .04f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.43f, .4f, .42f), Fur, .08f, turned);
        // Slightly wider than the skull, .44 against .43, and reaching .62 forward against .42.
        dough.Ball(ofHead(new(0, -.22f, .3f)), new(.44f, .28f, .32f), muzzle, .1f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            // Swellings for the nostrils, which are put almost on their middles, at .16 and -.02.
            dough.Ball(ofHead(new(.17f * side, -.06f, .5f)), new(.12f, .1f, .1f), muzzle, .06f, turned);
            dough.Ball(ofHead(new(.3f * side, .37f, -.04f)), new(.12f, .12f, .07f), Fur, .04f, turned);
            dough.Ball(ofHead(new(.3f * side, .37f, .02f)), new(.07f, .07f, .04f), pink, .02f, turned);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .13f, .115f);
        face.Cheeks(.38f, -.12f);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(face.Skin(.16f * side, -.02f), new(.035f, .045f, .02f), ink, 0, turned);
            // The teeth are inside the mouth's .22 and just below its line at -.25, so they seem
            // to stick out of it.
            var root = face.Skin(.2f * side, -.33f);
            dough.Ball(root, new(.045f, .06f, .04f), white, .01f, turned, .4f);
        }
        face.Mouth(Says, -.25f, .22f);
    }
}
