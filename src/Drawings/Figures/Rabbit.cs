/*
 * Gives Pet.Form a pale rabbit, with a ball for a tail and a head whose long ears are added before
 * the face.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Rabbit : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xF1EDF8);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);

    static readonly Vector3 pink = Dough.Colour(0xFFA9BC), nose = Dough.Colour(0xF2789A);

    /// <summary>
    /// Uses the root alone, so however a pose bends the tail, its shape stays the same.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way) => dough.Ball(way[0], new(.17f), Belly, .03f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.47f, .44f, .43f), Fur, .08f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.22f * side, -.15f, .12f)), new(.27f, .23f, .28f), Fur, .1f, turned);
            // Tips the ear within the head's frame, then turns it with the head. Both lumps share
            // it, so the pink stays in front: it reaches .06 forwards, the fur .025.
            var ear = turned * Turned(0, -8, -11 * side);
            dough.Ball(ofHead(new(.25f * side, .7f, -.06f)), new(.13f, .42f, .085f), Fur, .05f, ear);
            dough.Ball(ofHead(new(.25f * side, .7f, 0)), new(.075f, .32f, .06f), pink, .02f, ear);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .21f, .05f, .125f);
        face.Cheeks(.36f, -.12f);
        face.Mouth(Says, -.2f, .12f);
        dough.Ball(ofHead(new(0, -.05f, .46f)), new(.06f, .045f, .04f), nose, .01f, turned, .8f);
    }
}
