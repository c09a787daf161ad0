/*
 * Forms a large dinosaur on two legs, and a small feathered one built on top of it. The large one
 * sets the posture and adds striped tail, coat and head; colours and the size of the jaw are left
 * open to override. The small one calls those same steps and puts feathers after the tail and coat
 * but before the head. Stripes are stains, so they need the index of the lump they colour.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>It has the largest mouth and the shortest arms, and goes on two legs.</summary>
record Dinosaur : Pet
{
    public Dinosaur()
    {
        Turn = -46;
        Hip = new(0, .62f, -.26f);
        Chest = new(0, .82f, .06f);
        HeadAt = new(0, 1.34f, .24f);
        Head = new(20, 0, 0);
        // The first two are held up in front at .74 and serve as arms; the last two stand on the
        // ground at 0.
        Feet = [new(.3f, .74f, .6f), new(-.3f, .74f, .6f), new(.24f, 0, -.12f), new(-.24f, 0, -.12f)];
        Tail = [new(0, .5f, -.5f), new(0, .34f, -.84f), new(0, .42f, -1.18f), new(0, .74f, -1.4f)];
    }

    protected override Vector3 Fur => Dough.Colour(0x8CCB3F);
    protected override Vector3 Belly => Dough.Colour(0xFFE68A);
    /// <summary>
    /// Follows Fur, as Muzzle does by default, so a kind that changes Fur changes these too unless
    /// it overrides them.
    /// </summary>
    protected override Vector3 Paws => Fur;
    protected override Vector3 Claws => Dough.Colour(0xFFFDF2);
    protected virtual Vector3 Muzzle => Fur;
    protected override float Stout => 1.2f;
    protected override float Arms => .26f;

    protected virtual Vector3 Stripes => Dough.Colour(0x3F9A4C);

    /// <summary>How large its mouth is. Small ones have no teeth to show.</summary>
    protected virtual float Jaw => 1;

    static readonly Vector3 ink = Dough.Colour(0x3A4A2C);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        // The hose adds 12 limbs, and a stain colours just one lump. So the index of the first is
        // kept and each of the four stripes goes on all 12, or it would break off where two limbs
        // meet.
        var tail = dough.Lumps;
        dough.Hose(way, .27f, .05f, Fur, .14f, wrinkled: false);
        for (var i = 0; i < 4; i++)
            for (var lump = tail; lump < dough.Lumps; lump++) dough.Paint(Dough.Along(way, .12f + i * .22f) + new Vector3(0, .22f - i * .04f, 0), new(.3f, .2f, .055f), Stripes, .3f, Fins.Upright(Vector3.UnitY, way[1] - way[0]), on: lump);
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        for (var i = 0; i < 4; i++) dough.Paint(back(i * .3f - .1f, .34f), new(.45f, .3f, .055f), Stripes, .3f, turned, on: trunk);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.5f, .44f, .46f), Fur, .1f, turned);
        dough.Ball(ofHead(new(0, -.16f, .26f)), new Vector3(.47f, .3f, .38f) * Jaw, Muzzle, .1f, turned);
        // The muzzle is the newest lump by now, so the skull is named by its index.
        for (var i = 0; i < 3; i++) dough.Paint(ofHead(new(0, .46f, .12f - i * .2f)), new(.26f - i * .02f, .16f, .05f), Stripes, .3f, turned, on: head);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .24f, .14f, .125f);
        face.Cheeks(.42f, -.04f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.11f * side, -.04f), new(.03f, .036f, .02f), ink, 0, turned);
        // Jaw counts twice, so the mouth shrinks faster than the muzzle. Six teeth are asked for
        // only when a full-sized jaw laughs.
        face.Mouth(Says, -.22f, .28f * Jaw * Jaw, teeth: Jaw == 1 && Says == Mouth.Laughs ? 6 : 0);
        // A full-sized smile shows three pairs of fangs instead. Their roots rise from -.31 to
        // -.24 towards the sides, and both ends are taken from the face so that they lie on it.
        if (Says == Mouth.Smiles && Jaw == 1) foreach (var (x, y) in new[] { (.05f, -.31f), (.14f, -.285f), (.22f, -.24f) }) foreach (var side in new[] { -1, 1 }) dough.Limb(face.Skin(x * side, y), .034f, face.Skin(x * side, y - .06f), .01f, Claws, 0, .5f);
    }
}

/// <summary>As small as a hen, and hens come from it.</summary>
sealed record SmallDinosaur : Dinosaur
{
    protected override Vector3 Fur => Dough.Colour(0xFFC940);
    protected override Vector3 Belly => Dough.Colour(0xFFF0B0);
    protected override Vector3 Muzzle => Dough.Colour(0xFF9A3D);
    protected override Vector3 Stripes => Dough.Colour(0xF08A35);
    protected override float Stout => 1;
    /// <summary>
    /// Squared this is about .52, which narrows the mouth from .28 to about .15. Not being 1, it
    /// also leaves out teeth and fangs.
    /// </summary>
    protected override float Jaw => .72f;

    static readonly Vector3[] feathers = [Dough.Colour(0xFF7A4A), Dough.Colour(0x35B5C9), Dough.Colour(0xFF7A4A)];

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        base.AddTail(dough, way);
        // The tips fan out by -.2, 0 and .2. Taking away a negative makes the middle one higher:
        // .46 against .4.
        for (var i = 0; i < 3; i++) dough.Fin(way[^1] - new Vector3(0, .08f, 0), way[^1] + new Vector3((i - 1) * .2f, .4f - i % 2 * -.06f, -.06f), .1f, Vector3.UnitZ, .05f, feathers[i], .02f);
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        base.AddCoat(dough, trunk, back, turned);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 3; i++)
            {
                // Each further feather starts .04 further back, is shorter (.42, .34, .26) and
                // droops more (.14, .26, .38), which spreads them into a small wing.
                var root = back(1, 0) + Vector3.Transform(new(.2f * side, -.02f, .08f - i * .04f), turned);
                dough.Fin(root, root + Vector3.Transform(new((.42f - i * .08f) * side, -.14f - i * .12f, -.02f - i * .1f), turned), .1f, Vector3.Transform(new(0, .3f, 1), turned), .045f, feathers[i], .02f);
            }
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // Added first, so the skull flows into their roots. The base method counts the lumps
        // afterwards, so its index still finds the skull.
        for (var i = 0; i < 3; i++) dough.Fin(ofHead(new(0, .34f, -.1f)), ofHead(new((i - 1) * .22f, .8f - i % 2 * -.08f, -.22f)), .1f, Vector3.Transform(Vector3.UnitZ, turned), .05f, feathers[i], .02f);
        base.AddHead(dough, ofHead, turned);
    }
}
