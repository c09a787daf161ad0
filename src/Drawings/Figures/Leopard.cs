/*
 * Dresses Pet as a leopard, with a dark tip to its tail, a muzzle and spots on several parts. The
 * spots are stains, which colour a lump without changing its shape. So those on trunk and head
 * need their lump to be there before they are painted.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Leopard : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xFFC04A);
    protected override Vector3 Belly => Dough.Colour(0xFFF3DC);

    static readonly Vector3 spot = Dough.Colour(0x7A4632), nose = Dough.Colour(0x5A2C3A);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        dough.Hose(way, .08f, .07f, Fur, .08f, wrinkled: false);
        dough.Ball(way[^1], new(.09f), spot, .03f);
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        for (var i = 0; i < 6; i++)
            for (var row = -2; row <= 2; row++)
            {
                // Odd rings are shifted by half a step: even ones have angles from -1.2 to 1.2,
                // odd ones from -.9 to 1.5. So the spots of neighbouring rings don't stand in
                // line.
                var (sin, cos) = MathF.SinCos((row + i % 2 * .5f) * .6f);
                // The first number runs from -.12 to 1.08. Naming the trunk gives the stain to
                // that one lump, so others near it stay clean.
                dough.Paint(back(i * .24f - .12f, cos * .28f) + Vector3.Transform(new(sin * .28f, 0, 0), turned), new(.062f), spot, .3f, turned, on: trunk);
            }
    }

    protected override void AddPattern(Dough dough, Vector3 from, Vector3 to)
    {
        // The shift is not turned along with the stretch between the two points: z .13 is always
        // towards the front, and x puts the spots left and right by turns.
        foreach (var (share, x) in new[] { (.3f, -.1f), (.5f, .06f), (.7f, -.08f) }) dough.Paint(Vector3.Lerp(from, to, share) + new Vector3(x, 0, .13f), new(.05f), spot, .3f, Quaternion.Identity);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.5f, .44f, .44f), Fur, .08f, turned);
        // The farther out a spot is, the farther back it lies, as the head curves away: z is .3 in
        // the middle and .3 - .46 * .4 = .116 at the sides.
        foreach (var (x, y) in new[] { (0f, .34f), (-.14f, .28f), (.14f, .28f), (-.4f, .14f), (.4f, .14f), (-.46f, -.02f), (.46f, -.02f) }) dough.Paint(ofHead(new(x, y, .3f - MathF.Abs(x) * .4f)), new(.045f, .045f, .2f), spot, .3f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.36f * side, .38f, -.04f)), new(.15f, .15f, .08f), Fur, .04f, turned);
            dough.Ball(ofHead(new(.365f * side, .375f, .02f)), new(.085f, .085f, .05f), spot, .02f, turned);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .21f, .06f, .125f);
        face.Cheeks(.37f, -.12f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(ofHead(new(.1f * side, -.15f, .37f)), new(.15f, .12f, .13f), Belly, .03f, turned);
        face.Mouth(Says, -.27f, Says == Mouth.Smiles ? .11f : .18f);
        dough.Ball(ofHead(new(0, -.05f, .49f)), new(.075f, .05f, .045f), nose, .01f, turned, .8f);
    }
}
