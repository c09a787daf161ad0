/*
 * Adds a lion's tail tuft, mane and head to Pet. AddHead puts the mane behind and around the
 * skull, then adds ears, face and muzzle. Mane changes the lower curls alone, so a pose can keep
 * them from hanging too low.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Lion : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xFFBE4D);
    protected override Vector3 Belly => Dough.Colour(0xFFE9BC);
    protected override float Stout => 1.06f;
    public override float Beard => .12f;

    /// <summary>How far its mane hangs down, as a share of what it stands up.</summary>
    public float Mane { get; init; } = .94f;

    static readonly Vector3 mane = Dough.Colour(0xC4622E), nose = Dough.Colour(0x7A3B3F);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        dough.Hose(way, .06f, .05f, Fur, .06f, wrinkled: false);
        dough.Ball(way[^1], new(.12f, .15f, .12f), mane, .03f);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // Two wreaths of curls.
        foreach (var (count, far, z, size) in new[] { (13, .6f, -.14f, .21f), (12, .5f, .06f, .17f) })
            for (var i = 0; i < count; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
                // Curls below the middle are scaled by Mane, the others by .94. The lowest of the
                // inner wreath lies at .5 * -.94 = -.47, or at -.25 if Mane is .5. The curls are
                // round, so they need no turn.
                dough.Ball(ofHead(new(sin * far, cos * far * (cos < 0 ? Mane : .94f), z)), new(size), mane, .05f);
            }
        // Read after the mane, so that the index for Face is the skull's and not a curl's.
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, 0, .06f)), new(.47f, .43f, .44f), Fur, .02f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.38f * side, .44f, .12f)), new(.15f, .15f, .08f), Fur, .03f, turned);
            // It reaches forward to .23 and the ear to .2, so its colour shows within a rim of
            // fur.
            dough.Ball(ofHead(new(.385f * side, .435f, .18f)), new(.08f, .08f, .05f), Belly, .02f, turned);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .07f, .12f);
        face.Cheeks(.34f, -.1f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(ofHead(new(.1f * side, -.14f, .44f)), new(.15f, .12f, .13f), Belly, .03f, turned);
        dough.Ball(ofHead(new(0, -.24f, .4f)), new(.13f, .1f, .13f), Belly, .03f, turned);
        face.Mouth(Says, -.26f, Says == Mouth.Smiles ? .11f : .18f);
        dough.Ball(ofHead(new(0, -.04f, .56f)), new(.085f, .055f, .045f), nose, .01f, turned, .8f);
    }
}
