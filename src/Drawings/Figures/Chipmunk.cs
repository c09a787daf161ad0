/*
 * Forms a chipmunk by giving Pet a straight tail, a striped back and a head with full cheeks. The
 * same dark and cream bands go over back and brow, tied to trunk and head by the marks taken from
 * Lumps.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Chipmunk : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xC98A52);
    protected override Vector3 Belly => cream;

    static readonly Vector3 cream = Dough.Colour(0xFFF1DA), dark = Dough.Colour(0x5A3524), nose = Dough.Colour(0x5A2C3A);

    // Less of a tail than a squirrel has, and straight.
    protected override void AddTail(Dough dough, Vector3[] way)
    {
        var root = way[0];
        // Height is dropped after normalizing, so a steep way gives a short step aside: one that
        // climbs at 45 degrees leaves .71. The first two points must differ, or the direction is
        // not a number.
        var aside = Vector3.Normalize(way[1] - root) with { Y = 0 };
        dough.Hose([root, root + aside * .2f + new Vector3(0, .08f, 0), root + aside * .34f + new Vector3(0, .45f, 0), root + aside * .4f + new Vector3(0, .85f, 0)], .09f, .16f, dark, .06f, wrinkled: false);
    }

    // Dark, light and dark again, all along its back.
    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // Turns the long side of a band, its y, to run along the back.
        var along = Fins.Upright(back(1, 0) - back(0, 0), Vector3.UnitZ);
        foreach (var side in new[] { -1, 1 })
            foreach (var (angle, colour) in new[] { (.25f, dark), (.66f, cream), (1.07f, dark) })
                dough.Paint(back(.45f, .3f * MathF.Cos(angle)) + Vector3.Transform(new(.3f * MathF.Sin(angle) * side, 0, 0), turned), new(.062f, .55f, .062f), colour, .12f, along, on: trunk);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.48f, .42f, .43f), Fur, .08f, turned);
        // One dark stripe in the middle and mirrored pairs beside it, each .04 lower than the one
        // before.
        foreach (var (x, colour) in new[] { (0, dark), (-.13f, cream), (.13f, cream), (-.26f, dark), (.26f, dark) })
            dough.Paint(ofHead(new(x, .38f - MathF.Abs(x) * .3f, .2f)), new(.05f, .17f, .34f), colour, .15f, turned, on: head);
        foreach (var side in new[] { -1, 1 })
        {
            // Full of nuts.
            dough.Ball(ofHead(new(.37f * side, -.18f, .13f)), new(.36f, .29f, .34f), cream, .08f, turned);
            dough.Ball(ofHead(new(.35f * side, .36f, -.04f)), new(.13f, .13f, .07f), Fur, .04f, turned * Turned(10 * side));
            // A bit further forward than the ear, or it would be buried in the fur.
            dough.Ball(ofHead(new(.355f * side, .355f, .01f)), new(.075f, .075f, .04f), dark, .02f, turned * Turned(10 * side));
        }
        dough.Ball(ofHead(new(0, -.15f, .34f)), new(.17f, .12f, .14f), cream, .06f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .21f, .05f, .125f);
        face.Cheeks(.39f, -.14f);
        face.Mouth(Says, -.21f, .1f);
        dough.Ball(ofHead(new(0, -.06f, .47f)), new(.055f, .042f, .04f), nose, .01f, turned, .8f);
    }
}
