/*
 * Models a fox on top of Pet, and a raccoon and a wolf as variations of it. Fox shapes the tail
 * and head from colours that are looked up through virtual properties, so the other two change
 * their looks mostly by overriding colours. Fox.AddHead calls AddMask once the skull, cheeks and
 * ears are there and before the snout and face; it does nothing for a fox or wolf, while Raccoon
 * paints its eye patches there.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record Fox : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xF2843A);
    protected override Vector3 Belly => Dough.Colour(0xFFF3E6);
    protected override Vector3 Paws => Dough.Colour(0x6B4450);

    /// <summary>Inside its ears.</summary>
    protected virtual Vector3 Inner => Dough.Colour(0x6B4450);

    static readonly Vector3 nose = Dough.Colour(0x3A2433);

    /// <summary>
    /// Needs four points in way: the furry hose takes the first three, and the pale tip runs from
    /// the third to the fourth, starting at .205 where the hose ends at .21, so the join hardly
    /// shows.
    /// </summary>
    protected override void AddTail(Dough dough, Vector3[] way)
    {
        dough.Hose(way[..3], .11f, .21f, Fur, .06f, wrinkled: false);
        dough.Limb(way[2], .205f, way[3], .05f, Belly, .06f);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.48f, .42f, .42f), Fur, .08f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            // Tufts of the cheeks: they reach .56 + .05 = .61 to the side, past the skull's .48.
            dough.Limb(ofHead(new(.24f * side, -.15f, .12f)), .25f, ofHead(new(.56f * side, -.2f, .04f)), .05f, Belly, .08f);
            dough.Limb(ofHead(new(.28f * side, .26f, 0)), .19f, ofHead(new(.4f * side, .66f, -.02f)), .035f, Fur, .05f);
            // Set forward of the ear so that it shows: its front is at .1 + .115 = .215, the ear's
            // at .19.
            dough.Limb(ofHead(new(.285f * side, .28f, .1f)), .115f, ofHead(new(.38f * side, .54f, .05f)), .025f, Inner, .02f);
        }
        AddMask(dough, head, ofHead, turned);
        dough.Limb(ofHead(new(0, -.14f, .3f)), .2f, ofHead(new(0, -.13f, .5f)), .09f, Belly, .08f);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .21f, .06f, .125f);
        face.Cheeks(.37f, -.1f);
        face.Mouth(Says, -.24f, .14f);
        dough.Ball(ofHead(new(0, -.08f, .58f)), new(.075f, .055f, .05f), nose, .01f, turned, .8f);
    }

    /// <param name="head">The lump to paint.</param>
    protected virtual void AddMask(Dough dough, int head, Func<Vector3, Vector3> ofHead, Quaternion turned) { }
}

sealed record Raccoon : Fox
{
    protected override Vector3 Fur => Dough.Colour(0xA9ACC0);
    protected override Vector3 Belly => Dough.Colour(0xF1F0F7);
    protected override Vector3 Inner => Dough.Colour(0x5C5E78);

    protected override void AddMask(Dough dough, int head, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // The tilt changes its sign with the side, so the patches mirror each other. Naming the
        // skull's lump keeps the paint off the cheeks and ears.
        foreach (var side in new[] { -1, 1 }) dough.Paint(ofHead(new(.25f * side, .03f, .3f)), new(.23f, .19f, .4f), Dough.Colour(0x5A5773), .15f, turned * Turned(0, 0, -16 * side), on: head);
    }
}

sealed record Wolf : Fox
{
    protected override Vector3 Fur => Dough.Colour(0x8A8DA6);
    protected override Vector3 Belly => Dough.Colour(0xF1F0F7);
    protected override Vector3 Paws => Dough.Colour(0xC9CADA);
    protected override Vector3 Inner => Dough.Colour(0x5C5E78);
    protected override float Stout => 1.04f;
}
