/*
 * Models a goat by giving Pet its colours, a short raised tail, one brown saddle on the trunk, and
 * a head with horns and a beard. The overrides add to the Dough they are handed, and places on the
 * head pass through ofHead, so that horns and beard move with it.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Goat : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xF5EADB);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    protected override Vector3 Paws => Dough.Colour(0x6B5468);

    static readonly Vector3 brown = Dough.Colour(0xB0835F), horn = Dough.Colour(0x8F7B86), ink = Dough.Colour(0x6E3A4A);

    /// <summary>
    /// Goes seven tenths of the way to the second point, then lifts the end by .1, so that the tail
    /// stands up.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way) => dough.Limb(way[0], .09f, Vector3.Lerp(way[0], way[1], .7f) + new Vector3(0, .1f, 0), .04f, Fur, .05f);

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned) => dough.Paint(back(.1f, .2f), new(.4f, .34f, .3f), brown, .3f, turned, on: trunk);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.4f, .42f, .4f), Fur, .08f, turned);
        dough.Ball(ofHead(new(0, -.2f, .26f)), new(.25f, .22f, .25f), Belly, .1f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.5f * side, .08f, 0)), new(.21f, .1f, .08f), brown, .04f, turned * Turned(0, 0, 16 * side));
            // The horns sweep outward from .14 to .38 and back from .04 to -.34, thinning from
            // .075 to .03.
            dough.Hose([ofHead(new(.14f * side, .36f, .04f)), ofHead(new(.2f * side, .58f, 0)), ofHead(new(.3f * side, .74f, -.16f)), ofHead(new(.38f * side, .72f, -.34f))], .075f, .03f, horn, .03f);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .19f, .07f, .115f);
        face.Cheeks(.31f, -.1f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.06f * side, -.15f), new(.025f, .035f, .02f), ink, 0, turned);
        face.Mouth(Says, -.28f, .13f);
        // The beard starts at -.4, near the skull's lowest point of -.42, so that it hangs free
        // below the chin.
        dough.Limb(ofHead(new(0, -.4f, .3f)), .09f, ofHead(new(0, -.66f, .34f)), .02f, brown, .05f);
    }
}
