/*
 * Forms a cat in the places that Pet hands over, and two more kinds that differ in their colours
 * alone. The base draws the tail and this adds a light tip; the coat is painted on the trunk, and
 * the head is built up from skull to nose. Glow decides more than the eyes: it also picks the
 * colour of the whiskers.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record Cat : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xFFAE38);
    protected override Vector3 Belly => Dough.Colour(0xFFF0D2);

    protected virtual Vector3 Stripes => Dough.Colour(0xE8792A);

    /// <summary>Of the eyes in a dark face.</summary>
    protected virtual Vector3? Glow => null;

    static readonly Vector3 pink = Dough.Colour(0xFF9DB0), nose = Dough.Colour(0xF2647A), ink = Dough.Colour(0x2B1C2B);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        base.AddTail(dough, way);
        dough.Ball(way[^1], new(.085f), Belly, .04f);
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // Four bands across the back, at 0, .28, .56 and .84 of its length. With on: trunk they
        // are tied to the trunk's lumps, so the mark must be the one taken before the trunk was
        // formed.
        for (var i = 0; i < 4; i++) dough.Paint(back(i * .28f, .3f), new(.32f, .2f, .06f), Stripes, .5f, turned, on: trunk);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // Taken before the first ball of the head, because Face needs to know where the head
        // begins among the lumps.
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.53f, .44f, .44f), Fur, .08f, turned);
        // The outer stripes sit .05 lower than the middle one, as the skull falls away to the
        // sides.
        foreach (var x in new[] { -.16f, 0, .16f }) dough.Paint(ofHead(new(x, .42f - MathF.Abs(x) * .3f, .2f)), new(.045f, .16f, .3f), Stripes, .5f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.27f * side, -.13f, .08f)), new(.29f, .26f, .3f), Fur, .1f, turned);
            dough.Limb(ofHead(new(.3f * side, .24f, 0)), .2f, ofHead(new(.43f * side, .62f, -.02f)), .035f, Fur, .05f);
            // The pink lies .1 further forward than the ear and ends lower, so a rim of fur stays
            // around it.
            dough.Limb(ofHead(new(.305f * side, .25f, .1f)), .125f, ofHead(new(.4f * side, .5f, .05f)), .025f, pink, .02f);
        }
        var face = new Face(dough, head, ofHead, turned, Glow);
        face.Eyes(Looks, .23f, .04f, .135f);
        face.Cheeks(.39f, -.12f);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.09f * side, -.14f, .38f)), new(.13f, .1f, .12f), Belly, .03f, turned);
            foreach (var up in new[] { -.05f, .03f })
                dough.Limb(ofHead(new(.3f * side, -.13f + up, .4f)), .012f, ofHead(new(.66f * side, -.12f + up * 3.4f, .3f)), .006f, Glow is null ? ink : pink);
        }
        dough.Ball(ofHead(new(0, -.22f, .34f)), new(.12f, .09f, .12f), Belly, .03f, turned);
        face.Mouth(Says, -.24f, Says == Mouth.Smiles ? .1f : .17f);
        dough.Ball(ofHead(new(0, -.06f, .49f)), new(.06f, .042f, .04f), nose, .01f, turned, .8f);
    }
}

sealed record BlackCat : Cat
{
    protected override Vector3 Fur => Dough.Colour(0x4B4660);
    protected override Vector3 Belly => Dough.Colour(0x6A6484);
    protected override Vector3 Stripes => Dough.Colour(0x3A354C);
    protected override Vector3? Glow => Dough.Colour(0xFFD84F);
}

sealed record WhiteCat : Cat
{
    protected override Vector3 Fur => Dough.Colour(0xFFF6E4);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    protected override Vector3 Stripes => Dough.Colour(0xF0DCBC);
}
