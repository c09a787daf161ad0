/*
 * Forms a camel on top of what Pet gives, by filling in its tail, coat and head. The coat depends
 * on Humps, and the face on Looks and Says. The head is built before Face is made, since eyes,
 * cheeks, nostrils and mouth are all set through it.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Camel : Pet
{
    /// <summary>
    /// Just 1 is told apart: any other number gives two humps.
    /// </summary>
    public int Humps { get; init; } = 1;

    protected override Vector3 Fur => Dough.Colour(0xE9AE74);
    protected override Vector3 Belly => Dough.Colour(0xF6D3A6);
    protected override Vector3 Paws => Dough.Colour(0xB97E55);
    protected override float Neck => .28f;

    static readonly Vector3 tuft = Dough.Colour(0xB06E45), ink = Dough.Colour(0x6E3A4A);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        var end = way[0] + new Vector3(.02f, -.3f, -.1f);
        // Keeps the tuft off the ground when the camel lies low: a root at .25 would put the end
        // at -.05, and it is lifted to .1.
        end.Y = MathF.Max(end.Y, .1f);
        dough.Limb(way[0], .06f, end, .045f, Fur, .05f);
        dough.Ball(end, new(.075f, .11f, .075f), tuft, .03f);
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        foreach (var share in Humps == 1 ? new[] { .34f } : [-.06f, .72f])
        {
            dough.Limb(back(share, .12f), Humps == 1 ? .27f : .2f, back(share, .56f), Humps == 1 ? .13f : .1f, Fur, .12f);
            // The colour is centred .14 above the end of the hump, so it takes the top and fades
            // out downwards.
            dough.Paint(back(share, .7f), new(.24f), tuft, .6f, turned);
        }
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.38f, .38f, .4f), Fur, .08f, turned);
        dough.Ball(ofHead(new(0, -.2f, .3f)), new(.29f, .23f, .28f), Belly, .1f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.34f * side, .3f, -.02f)), new(.09f, .14f, .07f), Fur, .04f, turned * Turned(0, 0, -34 * side));
            dough.Ball(ofHead(new(.08f * side, .38f, .02f)), new(.13f, .12f, .14f), tuft, .05f, turned);
        }
        dough.Ball(ofHead(new(0, .44f, .08f)), new(.12f, .11f, .12f), tuft, .05f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .19f, .07f, .12f);
        face.Cheeks(.31f, -.1f);
        // Face gives the depth for x and y, so the nostrils follow the muzzle if its shape is
        // changed.
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.07f * side, -.13f), new(.03f, .025f, .02f), ink, 0, turned);
        face.Mouth(Says, -.25f, .15f);
    }
}
