/*
 * Models a hamster whose cheeks swell when IsFull is set. AddHead puts the skull first, then a
 * pale blaze, cheeks, ears and muzzle, and the face and nose last. IsFull changes the cheeks
 * alone, and being init-only it must be chosen when the record is made or copied.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Hamster : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xF2A866);
    protected override Vector3 Belly => Dough.Colour(0xFFF6EA);
    protected override Vector3 Paws => pink;

    /// <summary>Has it hidden something in its cheeks?</summary>
    public bool IsFull { get; init; }

    static readonly Vector3 pink = Dough.Colour(0xFFA9B8), nose = Dough.Colour(0xE8647E);

    /// <summary>
    /// A mere stub, so only the first point of way matters.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way) => dough.Ball(way[0], new(.08f), pink, .04f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.5f, .43f, .43f), Fur, .08f, turned);
        dough.Paint(ofHead(new(0, .26f, .34f)), new(.1f, .3f, .3f), Belly, .4f, turned);
        // Full cheeks are both larger and further out: they reach .42 + .29 × 1.5 = .855 to the
        // side, otherwise .27 + .29 = .56, just past the skull's .5.
        foreach (var side in new[] { -1, 1 })
        {
            // Its cheeks are never empty.
            dough.Ball(ofHead(new((IsFull ? .42f : .27f) * side, -.18f, .13f)), new Vector3(.29f, .23f, .28f) * (IsFull ? 1.5f : 1), Belly, .08f, turned);
            dough.Ball(ofHead(new(.36f * side, .37f, -.03f)), new(.15f, .15f, .07f), Fur, .04f, turned * Turned(10 * side));
            // Turned like the ear and a little before it, so that the pink lies on its front.
            dough.Ball(ofHead(new(.365f * side, .365f, .025f)), new(.09f, .09f, .04f), pink, .02f, turned * Turned(10 * side));
        }
        dough.Ball(ofHead(new(0, -.15f, .34f)), new(.17f, .12f, .14f), Belly, .06f, turned);
        dough.Ball(ofHead(new(0, -.26f, .16f)), new(.2f, .17f, .24f), Belly, .08f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .22f, .05f, .125f);
        face.Cheeks(.39f, -.14f);
        face.Mouth(Says, -.21f, .1f);
        dough.Ball(ofHead(new(0, -.06f, .47f)), new(.055f, .042f, .04f), nose, .01f, turned, .8f);
    }
}
