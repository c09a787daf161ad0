/*
 * Gives a Swimmer the colours, girth, back fin and pale-jawed head of a shark, through the hooks
 * that Swimmer.Form calls once the trunk is made.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Shark : Swimmer
{
    protected override Vector3 Skin => Dough.Colour(0x6F8DB5);
    protected override Vector3 Belly => Dough.Colour(0xF9FAFF);
    protected override (float, float, float) Thick => (.5f, .45f, .1f);

    protected override void AddBack(Dough dough, Func<float, (Vector3 At, Vector3 Up, Vector3 Way)> back)
    {
        var (at, up, way) = back(.36f);
        // Way runs from head to tail, so adding it to the tip makes the fin lean backwards. The
        // cross product points sideways and turns the fin's broad side there.
        dough.Fin(at, at + up * .55f + way * .26f, .24f, Vector3.Cross(up, way), .07f, Skin, .1f);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, .04f, 0)), new(.58f, .51f, .58f), Skin, .1f, turned);
        dough.Ball(ofHead(new(0, .1f, .32f)), new(.42f, .32f, .42f), Skin, .14f, turned);
        // Set lower than the two Skin balls, so the pale colour shows as the underside of the
        // head.
        dough.Ball(ofHead(new(0, -.2f, .12f)), new(.53f, .35f, .52f), Belly, .04f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .29f, .1f, .14f);
        face.Cheeks(.42f, -.12f);
        face.Mouth(Says, -.17f, .32f, 6);
    }
}
