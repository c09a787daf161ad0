/*
 * Makes a Swimmer short, ringed and curled under, with long feelers and thin bent arms in place of
 * fins.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Shrimp : Swimmer
{
    protected override Vector3 Skin => Dough.Colour(0xFF7350);
    protected override Vector3 Belly => Dough.Colour(0xFFD3B5);
    protected override (float, float, float) Thick => (.36f, .33f, .13f);
    /// <summary>
    /// Form bends the path by this times i * (i - 1.4) * .2 towards the belly: the second point
    /// moves -.07, the third .22 and the fourth .86, so the curl gathers at the tail.
    /// </summary>
    protected override float Curled => .9f;
    protected override float Long => .72f;
    /// <summary>
    /// Form asks for pieces 0 to 6, so the trunk both starts and ends with a light ring.
    /// </summary>
    protected override Vector3 Ring(int piece) => piece % 2 == 0 ? light : Skin;

    static readonly Vector3 light = Dough.Colour(0xFFA27C), dark = Dough.Colour(0xD9432F), blush = Dough.Colour(0xE93A45);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, .02f, 0)), new(.5f, .46f, .48f), Skin, .08f, turned);
        dough.Limb(ofHead(new(0, .36f, .1f)), .1f, ofHead(new(0, .56f, .36f)), .02f, Skin, .1f);
        var face = new Face(dough, head, ofHead, turned);
        // Each feeler rises from the brow, swings outwards and ends behind the head, where z is
        // -.1.
        foreach (var side in new[] { -1, 1 })
            dough.Hose([ofHead(new(.14f * side, .36f, .24f)), ofHead(new(.28f * side, .66f, .36f)), ofHead(new(.56f * side, .76f, .2f)), ofHead(new(.84f * side, .6f, -.1f))], .028f, .014f, dark, .02f);
        face.Eyes(Looks, .22f, .06f, .14f);
        face.Cheeks(.36f, -.12f, colour: blush);
        face.Mouth(Says, -.13f, .2f);
    }

    protected override void AddHand(Dough dough, Vector3 from, Vector3 to, int side)
    {
        // The middle is pushed outwards and down so that the arm has an elbow. This shift is not
        // turned with the body, unlike from and to.
        var bend = (from + to) / 2 + new Vector3(.06f * side, -.1f, .05f);
        dough.Hose([from, bend, to], .065f, .05f, Skin, .05f, wrinkled: false, pieces: 5);
        dough.Ball(to, new(.095f, .085f, .085f), dark, .04f);
    }
}
