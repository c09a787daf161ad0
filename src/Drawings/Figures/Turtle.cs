/*
 * Gives a swimmer the shell, tail fins and head of a turtle. The overrides hand colours and
 * measures to Swimmer, and the three Add methods each put their part into the same dough. Places
 * on the body come in as functions or points, so the parts follow the pose.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Turtle : Swimmer
{
    protected override bool Walks => true;
    protected override Vector3 Skin => Dough.Colour(0x8FD16A);
    protected override Vector3 Belly => Dough.Colour(0xFBEFB6);
    protected override (float, float, float) Thick => (.34f, .42f, .12f);
    protected override float Long => .86f;

    static readonly Vector3 shell = Dough.Colour(0x2F9E86), plate = Dough.Colour(0x58C9A8), rim = Dough.Colour(0xF2D27A);

    protected override void AddBack(Dough dough, Func<float, (Vector3 At, Vector3 Up, Vector3 Way)> back)
    {
        var (at, up, way) = back(.5f);
        var (turned, aside) = (Fins.Upright(up, way), Vector3.Cross(up, way));
        at -= up * .14f;
        dough.Ball(at - up * .02f, new(.7f, .13f, .76f), rim, .04f, turned);
        dough.Ball(at, new(.64f, .42f, .7f), shell, .03f, turned, .3f);
        // x and z are shares of the shell's half width and half length, and the root lifts each
        // plate onto its surface: for (.84, 0) that is .42 * .54 = .23 above the middle. Their
        // squares may not add up to more than 1, or the height is NaN.
        foreach (var (x, z) in new[] { (0f, 0f), (0, .5f), (0, -.5f), (.5f, .27f), (-.5f, .27f), (.5f, -.27f), (-.5f, -.27f), (.84f, 0), (-.84f, 0) })
            dough.Paint(at + up * .42f * MathF.Sqrt(1 - x * x - z * z) + aside * x * .64f + way * z * .7f, new(.2f), plate, .2f, turned);
    }

    protected override void AddTail(Dough dough, Vector3 end, Vector3 way)
    {
        // The fixed vector leans off the z axis, so a tail that points straight along z still has
        // a side.
        var aside = Vector3.Normalize(Vector3.Cross(way, new(.2f, .1f, 1)));
        foreach (var side in new[] { -1, 1 }) dough.Fin(end - way * .3f + aside * side * .2f, end + way * .12f + aside * side * .46f, .13f, Vector3.Cross(way, aside), .07f, Skin, .08f);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, .04f, .05f)), new(.5f, .46f, .48f), Skin, .1f, turned);
        dough.Ball(ofHead(new(0, -.12f, .2f)), new(.38f, .26f, .36f), Skin, .12f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .24f, .1f, .14f);
        face.Cheeks(.36f, -.1f);
        face.Mouth(Says, -.12f, .24f);
    }
}
