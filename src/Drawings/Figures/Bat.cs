/*
 * Forms a bat with spread wings on the shared critter. The constructor sets its pose, AddBody adds
 * wings, feet and trunk, and AddHead adds skull, ears and face. Wings raises or lowers the wings,
 * and a smile also shows two teeth.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Bat : Critter
{
    public Bat()
    {
        Turn = -16;
        HeadAt = new(0, 1.02f, .1f);
        Head = new(6, 0, 0);
    }

    protected override Vector3 Skin => Dough.Colour(0xB07A5E);
    protected override float Low => .9f;

    static readonly Vector3 wing = Dough.Colour(0x8A5A66), pink = Dough.Colour(0xFFB0A8), white = Dough.Colour(0xFFFDF8), nose = Dough.Colour(0x5A2C3A);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // Measures a wing from its shoulder outwards, mirrored by side. The lift grows with x,
            // so the shoulder stays put while the tip swings: for the tip at (1, .02), y is 1.18
            // with Wings 1 and .18 with Wings -1.
            Vector3 OfWing(float x, float y) => at((.22f + x) * side, .66f + y + x * Wings * .5f, -.12f - x * .1f);
            dough.Limb(OfWing(0, 0), .07f, OfWing(.5f, .3f), .05f, Skin, .03f);
            foreach (var (x, y) in new[] { (1, .02f), (.76f, -.26f), (.42f, -.36f) }) dough.Fin(OfWing(.16f, .16f), OfWing(x, y), .2f, Vector3.Transform(Vector3.UnitZ, turned), .05f, wing, .06f);
            dough.Ball(at(.12f * side, .12f, .08f), new(.1f, .08f, .13f), wing, .02f, turned);
        }
        dough.Limb(at(0, .38f, 0), .27f, at(0, .7f, 0), .25f, Skin, .05f);
        dough.Ball(at(0, .46f, .14f), new(.2f, .25f, .17f), pink, .08f, turned);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.45f, .4f, .4f), Skin, .08f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            // The sign of the tilt follows side, so the tops of both ears lean outwards; the pink
            // inside shares the tilt to stay in line.
            var ear = turned * Turned(0, 0, -20 * side);
            dough.Ball(ofHead(new(.3f * side, .46f, -.02f)), new(.18f, .28f, .08f), Skin, .04f, ear, slim: .4f);
            dough.Ball(ofHead(new(.305f * side, .45f, .04f)), new(.11f, .2f, .05f), pink, .02f, ear, slim: .4f);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .19f, .04f, .13f);
        face.Cheeks(.33f, -.12f, .12f);
        face.Mouth(Says, -.19f, .12f);
        // The teeth start at face.Skin, so they follow the surface of the face, and they narrow
        // downwards from .026 to .008.
        if (Says == Mouth.Smiles) foreach (var side in new[] { -1, 1 }) dough.Limb(face.Skin(.055f * side, -.225f), .026f, face.Skin(.055f * side, -.29f), .008f, white, 0, .5f);
        dough.Ball(face.Skin(0, -.07f), new(.05f, .035f, .035f), nose, .01f, turned, .8f);
    }
}
