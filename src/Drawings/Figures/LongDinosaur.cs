/*
 * Sets up a dinosaur with a long neck on four feet for Pet, and spots it from tail to neck. The
 * constructor places the joints, and the overrides build tail and head and paint the spots. Sizes
 * and places of the spots follow from loop counters, so they are the same each time.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>It eats the tops of trees.</summary>
sealed record LongDinosaur : Pet
{
    public LongDinosaur()
    {
        Hip = new(0, .66f, -.5f);
        Chest = new(0, .68f, .12f);
        HeadAt = new(0, 1.16f, .4f);
        Feet = [new(.22f, 0, .2f), new(-.22f, 0, .2f), new(.22f, 0, -.58f), new(-.22f, 0, -.58f)];
        Tail = [new(0, .62f, -.8f), new(0, .4f, -1.16f), new(0, .46f, -1.5f), new(0, .8f, -1.7f)];
    }

    protected override Vector3 Fur => Dough.Colour(0x5BBFE0);
    protected override Vector3 Belly => Dough.Colour(0xE6F6D8);
    protected override Vector3 Paws => Fur;
    protected override Vector3 Claws => Dough.Colour(0xF4FBE8);
    protected override float Stout => 1.35f;
    protected override float Neck => .9f;

    static readonly Vector3 spot = Dough.Colour(0x3C8FD0), ink = Dough.Colour(0x2B5C86);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        // The hose may add many lumps, so this index and dough.Lumps after it mark where the tail
        // begins and ends.
        var tail = dough.Lumps;
        dough.Hose(way, .27f, .05f, Fur, .14f, wrinkled: false);
        // A stain belongs to one lump, so each spot is given to every lump of the tail; else it
        // could be cut off where two pieces meet. The spots lie at .2, .42 and .64 of the way and
        // shrink from .085 to .055.
        for (var i = 0; i < 3; i++)
            for (var lump = tail; lump < dough.Lumps; lump++) dough.Paint(Dough.Along(way, .2f + i * .22f) + new Vector3(.03f, .2f - i * .05f, .1f), new(.085f - i * .015f), spot, .25f, Quaternion.Identity, on: lump);
    }

    protected override void AddPattern(Dough dough, Vector3 from, Vector3 to)
    {
        // Only on its neck.
        if ((to - from).Length() < .7f) return;
        // The spots lie at .3, .48, .66 and .84 of the way. Their x swaps between .1 and -.02, so
        // they zigzag, and they get smaller towards the end.
        for (var i = 0; i < 4; i++) dough.Paint(Vector3.Lerp(from, to, .3f + i * .18f) + new Vector3(.1f - i % 2 * .12f, 0, .16f), new(.06f - i * .006f), spot, .25f, Quaternion.Identity);
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // Pairs with an even i lie higher and .16 from the middle, those with an odd i lower and
        // .3 from it, so near and wide pairs take turns along the back.
        for (var i = 0; i < 4; i++)
            foreach (var side in new[] { -1, 1 })
                dough.Paint(back(i * .36f - .1f, .3f - i % 2 * .1f) + Vector3.Transform(new((.16f + i % 2 * .14f) * side, 0, 0), turned), new(.1f - i % 2 * .02f), spot, .25f, turned, on: trunk);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.36f, .34f, .36f), Fur, .1f, turned);
        dough.Ball(ofHead(new(0, -.13f, .24f)), new(.3f, .22f, .3f), Fur, .1f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .09f, .115f);
        face.Cheeks(.29f, -.08f, .1f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.08f * side, -.07f), new(.022f, .03f, .02f), ink, 0, turned);
        face.Mouth(Says, -.2f, .16f);
    }
}
