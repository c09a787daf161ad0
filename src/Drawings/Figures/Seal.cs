/*
 * Gives a Swimmer the colours, girth, spots and whiskered face of a seal; Swimmer.Form builds the
 * trunk, then calls AddBack and later AddHead with functions that place points on the turned body.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Seal : Swimmer
{
    protected override Vector3 Skin => Dough.Colour(0x9FADC8);
    protected override Vector3 Belly => Dough.Colour(0xF1F3FA);
    protected override (float, float, float) Thick => (.44f, .56f, .16f);

    static readonly Vector3 ink = Dough.Colour(0x2B1C2B), white = Dough.Colour(0xFFFFFF), spot = Dough.Colour(0x7A88AA);

    // Its back has spots.
    protected override void AddBack(Dough dough, Func<float, (Vector3 At, Vector3 Up, Vector3 Way)> back)
    {
        for (var i = 0; i < 9; i++)
        {
            var (at, up, way) = back(.2f + i * .08f);
            // The remainder scatters the spots the same way at each run: i from 0 to 8 gives -2,
            // 0, 2, -1, 1, -2, 0, 2, -1, so the furthest lie about .44 to a side.
            var aside = Vector3.Cross(up, way) * (i * 7 % 5 - 2) * .22f;
            // Sinking by the squared distance follows the round of the back, .19 at .44 aside.
            // Form calls this before it adds tail and head, so only the trunk's lumps get spots.
            for (var lump = 0; lump < dough.Lumps; lump++) dough.Paint(at + aside - up * aside.LengthSquared(), new(.05f + .03f * (i % 2)), spot, .6f, Quaternion.Identity, on: lump);
        }
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, .04f, 0)), new(.55f, .5f, .52f), Skin, .1f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .24f, .1f, .15f);
        face.Cheeks(.4f, -.1f);
        face.Mouth(Says, -.27f, .17f);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.13f * side, -.14f, .42f)), new(.17f, .14f, .15f), white, .03f, turned);
            // The whiskers fan out, since up counts .6 at the root but 2.4 at the tip.
            foreach (var up in new[] { -.06f, 0, .06f })
                dough.Limb(ofHead(new(.22f * side, -.14f + up * .6f, .52f)), .011f, ofHead(new(.56f * side, -.14f + up * 2.4f, .5f)), .006f, ink);
        }
        dough.Ball(ofHead(new(0, -.03f, .55f)), new(.095f, .065f, .06f), ink, .01f, turned, .9f);
    }
}
