/*
 * Forms a dolphin's back fin and its head with a beak that can open; the rest of the body is left
 * to Swimmer. The upper beak is fixed to the head, while the lower one swings with what Says
 * holds. Its lumps take both place and tilt from the same angle.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Dolphin : Swimmer
{
    protected override Vector3 Skin => Dough.Colour(0x2FB6EE);
    protected override Vector3 Belly => Dough.Colour(0xF4FFFB);
    protected override (float, float, float) Thick => (.45f, .42f, .1f);

    static readonly Vector3 mouth = Dough.Colour(0xA82D57), tongue = Dough.Colour(0xFF7F9B), ink = Dough.Colour(0x2B1C2B);

    protected override void AddBack(Dough dough, Func<float, (Vector3 At, Vector3 Up, Vector3 Way)> back)
    {
        // The fin rises .36 along Up and leans .3 along Way, so it stays upright on the back
        // however the body bends.
        var (at, up, way) = back(.45f);
        dough.Fin(at, at + up * .36f + way * .3f, .19f, Vector3.Cross(up, way), .06f, Skin, .1f);
    }

    // Its beak opens downwards.
    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, .05f, 0)), new(.52f, .51f, .52f), Skin, .1f, turned);
        dough.Ball(ofHead(new(0, -.2f, .08f)), new(.44f, .32f, .46f), Belly, .04f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .28f, .08f, .135f);
        face.Cheeks(.38f, -.13f);
        var opens = Says switch { Mouth.Laughs => 28, Mouth.Gasps => 24, _ => 0 };
        var jaw = turned * Turned(new(0, -opens, 0));
        // Turns a point around a hinge at (0, -.14, .36) and then places it with the head. Shut,
        // the lower beak's centre is (0, -.21, .48). This turn must match jaw, or the lumps would
        // swing without tilting.
        Vector3 OfJaw(float y, float z) => ofHead(new Vector3(0, -.14f, .36f) + Vector3.Transform(new(0, y, z), Turned(new(0, -opens, 0))));
        dough.Ball(OfJaw(-.07f, .12f), new(.2f, .085f, .36f), Belly, .05f, jaw);
        if (opens > 0)
        {
            dough.Ball(OfJaw(.01f, .1f), new(.15f, .05f, .31f), mouth, .01f, jaw);
            dough.Ball(OfJaw(.04f, .16f), new(.09f, .05f, .2f), tongue, .01f, jaw);
        }
        dough.Ball(ofHead(new(0, -.09f, .48f)), new(.22f, .11f, .4f), Skin, .07f, turned);
        // The corners dip to -.17 and end at -.1, so it keeps a smile whether the beak is open or
        // not.
        foreach (var side in new[] { -1, 1 }) face.Draw(ink, .015f, new(.17f * side, -.16f), new(.26f * side, -.17f), new(.34f * side, -.1f));
    }
}
