/*
 * Models a rhino for Pet.Form, which calls AddTail first and AddHead last. The head is built from
 * the skull outwards: muzzle and ears, then the face upon them, and the two horns at the end.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Rhino : Pet
{
    protected override Vector3 Fur => Dough.Colour(0x9AA0B0);
    protected override Vector3 Belly => Dough.Colour(0xC3C8D3);
    /// <summary>
    /// Claws fall back on this colour, and Pet.Form adds nails just where the two differ, so there
    /// are none.
    /// </summary>
    protected override Vector3 Paws => Dough.Colour(0x7F8598);
    protected override float Stout => 1.28f;

    static readonly Vector3 horn = Dough.Colour(0xFFE3AE), pink = Dough.Colour(0xF2B5BE), ink = Dough.Colour(0x4F5266);

    /// <summary>
    /// Ends at .8 of the way between the first two points; the rest of the tail is not used.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way) => dough.Limb(way[0] + new Vector3(0, .04f, 0), .07f, Vector3.Lerp(way[0], way[1], .8f), .04f, Fur, .04f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.43f, .41f, .42f), Fur, .08f, turned);
        dough.Ball(ofHead(new(0, -.2f, .32f)), new(.32f, .25f, .3f), Belly, .12f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.31f * side, .42f, -.04f)), new(.12f, .19f, .07f), Fur, .05f, turned * Turned(0, 0, -20 * side));
            dough.Ball(ofHead(new(.315f * side, .42f, .02f)), new(.065f, .13f, .04f), pink, .02f, turned * Turned(0, 0, -20 * side));
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .22f, .07f, .115f);
        face.Cheeks(.35f, -.1f);
        // Their depth is left to face.Skin, while that of the horns is written out.
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.15f * side, -.16f), new(.03f, .035f, .02f), ink, 0, turned);
        face.Mouth(Says, -.31f, .16f);
        // Begins inside the muzzle, whose front is at .62, so that its root is covered; then it
        // rises and thins from .15 to .02.
        dough.Hose([ofHead(new(0, -.06f, .5f)), ofHead(new(0, .14f, .7f)), ofHead(new(0, .5f, .68f))], .15f, .02f, horn, .03f, wrinkled: false, gloss: .3f);
        dough.Limb(ofHead(new(0, .2f, .38f)), .08f, ofHead(new(0, .42f, .42f)), .02f, horn, .03f, .3f);
    }
}
