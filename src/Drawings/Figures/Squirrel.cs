/*
 * Makes a Pet into a squirrel with a tall rolled tail, tufted ears and full cheeks, and with front
 * teeth that depend on its mood.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Squirrel : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xE8863F);
    protected override Vector3 Belly => Dough.Colour(0xFFF0DC);

    static readonly Vector3 dark = Dough.Colour(0xB85A2C), nose = Dough.Colour(0x5A2C3A);

    // It stands up behind the back, and its end is rolled.
    protected override void AddTail(Dough dough, Vector3[] way)
    {
        var root = way[0];
        // Height is dropped after normalizing, so a steep path gives a shorter aside and a tail
        // closer to the body. The first two points must differ, or the direction is not a number.
        var aside = Vector3.Normalize(way[1] - root) with { Y = 0 };
        // The heights are added straight up and not along the path, so the tail stands whichever
        // way the path leads. Aside goes .3, .18, then .4, which makes the curl at the top.
        dough.Hose([root, root + aside * .24f + new Vector3(0, .12f, 0), root + aside * .3f + new Vector3(0, .6f, 0), root + aside * .18f + new Vector3(0, 1, 0), root + aside * .4f + new Vector3(0, 1.12f, 0)], .14f, .25f, dark, .06f, wrinkled: false);
        dough.Paint(root + aside * .2f + new Vector3(0, 1.2f, 0), new(.3f), Fur, .8f, Quaternion.Identity);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.48f, .43f, .43f), Fur, .08f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.24f * side, -.16f, .14f)), new(.27f, .23f, .28f), Belly, .08f, turned);
            dough.Ball(ofHead(new(.31f * side, .4f, 0)), new(.13f, .17f, .08f), Fur, .05f, turned * Turned(0, 0, -16 * side));
            // The tuft starts at .53, inside the ear that reaches about .57, so no gap shows.
            dough.Limb(ofHead(new(.35f * side, .53f, 0)), .05f, ofHead(new(.39f * side, .66f, -.02f)), .015f, dark, .05f);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .21f, .05f, .13f);
        face.Cheeks(.36f, -.12f);
        face.Mouth(Says, -.2f, .12f);
        // The teeth appear only with a smile. They are .03 to each side and .03 in half width, so
        // they just meet in the middle.
        if (Says == Mouth.Smiles) foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.03f * side, -.26f), new(.03f, .045f, .02f), Dough.Colour(0xFFFFFF), 0, turned);
        dough.Ball(face.Skin(0, -.06f), new(.055f, .04f, .04f), nose, .01f, turned, .8f);
    }
}
