/*
 * Builds a snake as a coil of short limbs that ends in a raised neck, then a head with a forked
 * tongue. AddBody lays the coil from the tail inwards, paints spots on it and joins the neck to
 * its inner end. Along is the one path that coil, spots and neck follow, so they stay together
 * when it changes.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Snake : Critter
{
    public Snake()
    {
        Turn = -34;
        HeadAt = new(0, 1.12f, .3f);
        Head = new(14, 0, 0);
    }

    protected override Vector3 Skin => Dough.Colour(0x4CC46C);
    protected override float Low => .62f;

    static readonly Vector3 spot = Dough.Colour(0xF4DE4E), tongue = Dough.Colour(0xF0476F);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        // It lies in a ring and a half, with its tail stretched out, and rises from the middle.
        const int pieces = 30;
        var body = dough.Lumps;
        Vector3 Along(float share)
        {
            var (sin, cos) = MathF.SinCos(share * MathF.Tau * 1.7f - 1.2f);
            // The last term acts only below a share of .2 and pulls the tail outwards: the radius
            // is 1.1 at 0, .54 at .2 and .2 at 1.
            var far = .62f - share * .42f + MathF.Max(0, .2f - share) * 2.4f;
            return at(cos * far * 1.15f, .17f + share * share * .34f, sin * far - .1f);
        }
        // Thickness grows from .05 by .016 a piece until it is capped at .18. Using i + 1 for the
        // far end makes neighbours meet at the same thickness.
        for (var i = 0; i < pieces; i++) dough.Limb(Along((float)i / pieces), .05f + MathF.Min(.13f, i * .016f), Along((i + 1f) / pieces), .05f + MathF.Min(.13f, (i + 1) * .016f), Skin, .01f);
        // Paints every third piece at its middle, relying on one lump for each limb. It has to
        // come before the neck, because the loop runs to the last lump so far.
        for (var i = body + 3; i < dough.Lumps; i += 3) dough.Paint(Along((i - body + .5f) / pieces) + new Vector3(0, .16f, .06f), new(.075f), spot, .25f, turned, on: i);
        // Starts at the coil's end with its thickness, .18, so the joint does not show.
        dough.Hose([Along(1), at(0, .7f, -.06f), at(0, headAt.Y - .14f, headAt.Z - .06f)], .18f, .17f, Skin, .06f, wrinkled: false);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.38f, .32f, .36f), Skin, .08f, turned);
        dough.Ball(ofHead(new(0, -.1f, .2f)), new(.29f, .19f, .27f), Skin, .08f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .19f, .08f, .12f);
        face.Cheeks(.3f, -.07f, .1f);
        face.Mouth(Says, -.13f, .15f);
        // The tongue is out only with a smile and open eyes; in other moods the head ends here.
        if (Says != Mouth.Smiles || Looks != Eyes.Open) return;
        dough.Limb(ofHead(new(0, -.2f, .42f)), .03f, ofHead(new(0, -.3f, .54f)), .028f, tongue, .01f);
        foreach (var side in new[] { -1, 1 }) dough.Limb(ofHead(new(0, -.3f, .54f)), .028f, ofHead(new(.06f * side, -.37f, .58f)), .012f, tongue, .01f);
    }
}
