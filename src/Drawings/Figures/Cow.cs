/*
 * Forms a spotted cow from soft lumps, and a brown one that differs only in its colours. The
 * overrides give Pet the tail, coat and head by adding to the Dough they are handed. Order matters
 * there: a lump flows into those before it, and a stain without an index goes to the newest lump.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record Cow : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xF8F5FB);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    /// <summary>
    /// Read through Spots, so BrownCow changes the paws by overriding Spots alone, along with the
    /// tail's tuft, the patches and one ear.
    /// </summary>
    protected override Vector3 Paws => Spots;
    protected override float Stout => 1.16f;

    protected virtual Vector3 Spots => Dough.Colour(0x565064);

    static readonly Vector3 pink = Dough.Colour(0xFFB4BE), horn = Dough.Colour(0xF3DCB4), ink = Dough.Colour(0x6E3A4A);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        // The way needs at least three points. The hose ends exactly at way[2], where the tuft
        // sits.
        dough.Hose(way[..3], .05f, .04f, Fur, .05f, wrinkled: false);
        dough.Ball(way[2], new(.1f, .13f, .1f), Spots, .03f);
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // These are stains, not lumps. They name the trunk by its index, as the newest lump may be
        // another one.
        foreach (var (share, up, aside, size) in new[] { (.1f, .2f, -.28f, .2f), (.62f, .26f, -.22f, .15f), (.4f, .26f, .24f, .22f), (0, .1f, .3f, .14f) })
            dough.Paint(back(share, up) + Vector3.Transform(new(aside, 0, 0), turned), new(size), Spots, .16f, turned, on: trunk);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.44f, .46f, .43f), Fur, .08f, turned);
        // This stains the head ball just added. After the next ball it would colour the muzzle
        // instead.
        dough.Paint(ofHead(new(.28f, .16f, .26f)), new(.22f, .26f, .34f), Spots, .16f, turned);
        dough.Ball(ofHead(new(0, -.24f, .24f)), new(.36f, .23f, .29f), pink, .05f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.58f * side, .18f, -.02f)), new(.2f, .1f, .08f), side > 0 ? Spots : Fur, .04f, turned * Turned(0, 0, -14 * side));
            dough.Limb(ofHead(new(.24f * side, .4f, 0)), .075f, ofHead(new(.34f * side, .6f, 0)), .04f, horn, .03f);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .21f, .1f, .12f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.12f * side, -.17f), new(.035f, .045f, .02f), ink, 0, turned);
        face.Mouth(Says, -.31f, .17f);
    }
}

sealed record BrownCow : Cow
{
    protected override Vector3 Fur => Dough.Colour(0xB9744C);
    protected override Vector3 Belly => Dough.Colour(0xD8A07A);
    protected override Vector3 Spots => Dough.Colour(0x7A4634);
}
