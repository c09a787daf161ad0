/*
 * Forms a dog with hanging ears, and a white one by changing colours alone. Tail, ears and the
 * stains on back and face share one colour, Patches, so a new breed needs little more than that
 * and its fur. Stains go to the trunk by index, or to the lump just added.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record Dog : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xE9B184);
    protected override Vector3 Belly => Dough.Colour(0xFFF0E0);

    protected virtual Vector3 Patches => Dough.Colour(0x8A5548);

    static readonly Vector3 ink = Dough.Colour(0x2B1C2B);

    protected override void AddTail(Dough dough, Vector3[] way) => dough.Hose(way[..3], .09f, .05f, Patches, .08f, wrinkled: false);

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned) =>
        dough.Paint(back(.35f, .3f), new(.4f, .3f, .34f), Patches, .25f, turned, on: trunk);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.48f, .46f, .45f), Fur, .08f, turned);
        // It must come straight after the skull, since it names no lump; after the muzzle it would
        // colour that.
        dough.Paint(ofHead(new(.24f, .1f, .34f)), new(.2f, .26f, .3f), Patches, .25f, turned);
        dough.Ball(ofHead(new(0, -.16f, .34f)), new(.27f, .2f, .24f), Belly, .06f, turned);
        // Its ears hang.
        foreach (var side in new[] { -1, 1 })
            dough.Ball(ofHead(new(.5f * side, .02f, .02f)), new(.14f, .34f, .19f), Patches, .05f, turned * Turned(0, 0, 16 * side), slim: -.3f);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .09f, .12f);
        face.Cheeks(.36f, -.1f);
        face.Mouth(Says, -.23f, .16f);
        // The muzzle's front is at .34 + .24 = .58, so the nose, centred at .57, stands half out
        // of it. Move both together.
        dough.Ball(ofHead(new(0, -.05f, .57f)), new(.1f, .07f, .06f), ink, .01f, turned, .9f);
    }
}

sealed record WhiteDog : Dog
{
    protected override Vector3 Fur => Dough.Colour(0xFFFFFA);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    protected override Vector3 Patches => Dough.Colour(0xE2E6E4);
}
