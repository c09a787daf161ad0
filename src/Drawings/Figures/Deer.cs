/*
 * Forms a deer with a short tail, a dappled back and branching antlers. Its dapples are stains on
 * the trunk, while ears, antlers and nose are lumps of their own. The face is made once the head's
 * shapes are there, and the nose comes last because it asks the face for its place.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Deer : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xD98E54);
    protected override Vector3 Belly => Dough.Colour(0xFFEBD2);
    protected override Vector3 Paws => Dough.Colour(0x6B4A50);
    protected override float Neck => .2f;

    static readonly Vector3 antler = Dough.Colour(0x9A6A52), pink = Dough.Colour(0xFFB3A6), nose = Dough.Colour(0x4A2C3A);

    /// <summary>
    /// One limb is enough here: it runs .6 of the way to the second point and is raised by .1.
    /// Later points are not used.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way) => dough.Limb(way[0], .11f, Vector3.Lerp(way[0], way[1], .6f) + new Vector3(0, .1f, 0), .06f, Belly, .05f);

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // Odd rows lie .1 lower and .06 further out than even ones, so the ten dapples alternate:
        // .17 to the side, then .23.
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 }) dough.Paint(back(i * .22f - .1f, .2f - i % 2 * .1f) + Vector3.Transform(new((.17f + i % 2 * .06f) * side, 0, 0), turned), new(.05f), Belly, .3f, turned, on: trunk);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.42f, .41f, .41f), Fur, .08f, turned);
        dough.Ball(ofHead(new(0, -.18f, .28f)), new(.22f, .2f, .24f), Belly, .1f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            var ear = turned * Turned(0, 0, -58 * side);
            dough.Ball(ofHead(new(.48f * side, .24f, -.04f)), new(.12f, .24f, .08f), Fur, .04f, ear);
            // Set .06 further forward than the outer ear and smaller, so it shows in front with a
            // rim of fur around it.
            dough.Ball(ofHead(new(.49f * side, .24f, .02f)), new(.07f, .17f, .05f), pink, .02f, ear);
            // The hose passes through its inner points, and the two prongs below start close to
            // them. Move a bend and its prong must move with it.
            dough.Hose([ofHead(new(.16f * side, .34f, -.02f)), ofHead(new(.26f * side, .6f, -.06f)), ofHead(new(.44f * side, .78f, -.04f)), ofHead(new(.42f * side, 1, .02f))], .055f, .035f, antler, .03f, wrinkled: false);
            dough.Limb(ofHead(new(.24f * side, .56f, -.05f)), .045f, ofHead(new(.14f * side, .78f, .04f)), .03f, antler, .03f);
            dough.Limb(ofHead(new(.42f * side, .78f, -.04f)), .04f, ofHead(new(.6f * side, .9f, .02f)), .03f, antler, .03f);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .05f, .13f);
        face.Cheeks(.33f, -.11f);
        face.Mouth(Says, -.24f, .11f);
        dough.Ball(face.Skin(0, -.1f), new(.07f, .05f, .045f), nose, .01f, turned, .8f);
    }
}
