/*
 * Models a horse on top of Pet, with hooks for variations: colours, the length and breadth of the
 * ears, and the mane. AddHead reads these while it builds the skull, muzzle and ears, then calls
 * AddMane, and draws the face last. GrayHorse overrides colours alone and takes all shapes from
 * Horse.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record Horse : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xB97650);
    protected override Vector3 Belly => Dough.Colour(0xD39C74);
    protected override Vector3 Paws => Dough.Colour(0x5B4A60);
    protected override float Neck => .2f;

    protected virtual Vector3 Mane => Dough.Colour(0x5A3B48);
    protected virtual Vector3 Muzzle => Dough.Colour(0xF0D0B0);

    /// <summary>How long its ears are.</summary>
    protected virtual float Ears => .2f;

    /// <summary>How broad they are, and what one sees in them.</summary>
    protected virtual (float Width, Vector3 Inside) Ear => (1, Muzzle);

    protected static readonly Vector3 ink = Dough.Colour(0x4A2C3A);

    protected override void AddTail(Dough dough, Vector3[] way) =>
        dough.Hose([.. new[] { way[0], Vector3.Lerp(way[0], way[1], .8f), way[1] + new Vector3(0, -.3f, 0), way[1] + new Vector3(.1f, -.56f, 0) }.Select(p => p with { Y = MathF.Max(p.Y, .1f) })], .11f, .07f, Mane, .05f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.39f, .43f, .41f), Fur, .08f, turned);
        dough.Ball(ofHead(new(0, -.26f, .3f)), new(.29f, .25f, .3f), Muzzle, .12f, turned);
        var (wide, inside) = Ear;
        foreach (var side in new[] { -1, 1 })
        {
            // The breadth counts once at the root and squared at the tip, so broad ears become
            // rounder: a Width of 2 would give .22 and .2, while 1 gives a pointed .11 and .05.
            dough.Limb(ofHead(new(.22f * side, .34f, -.02f)), .11f * wide, ofHead(new((.24f + Ears * .4f) * side, .4f + Ears, 0)), .05f * wide * wide, Fur, .05f);
            // Lies before the ear and ends a little short of its tip, which leaves a rim of fur.
            dough.Limb(ofHead(new(.225f * side, .36f, .07f * wide)), .06f * wide, ofHead(new((.235f + Ears * .38f) * side, .38f + Ears * .9f, .05f * wide * wide)), .025f * wide * wide, inside, .02f);
        }
        AddMane(dough, ofHead, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .08f, .12f);
        face.Cheeks(.32f, -.1f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.1f * side, -.2f), new(.03f, .04f, .02f), ink, 0, turned);
        face.Mouth(Says, -.34f, .14f);
    }

    /// <summary>It falls over the forehead and down the neck.</summary>
    protected virtual void AddMane(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // Six tufts go down and back in equal steps of .13, from the forehead to the nape,
        // swinging .05 to either side.
        for (var i = 0; i < 6; i++) dough.Ball(ofHead(new(.05f * (i % 2 * 2 - 1), .46f - i * .13f, .2f - i * .13f)), new(.15f, .14f, .14f), Mane, .06f, turned);
    }
}

/// <summary>
/// Mane colours the tail too, so both turn gray together; the hooves keep the colour of Horse.
/// </summary>
sealed record GrayHorse : Horse
{
    protected override Vector3 Fur => Dough.Colour(0xB4B7C6);
    protected override Vector3 Belly => Dough.Colour(0xD5D7E2);
    protected override Vector3 Muzzle => Dough.Colour(0xEEEDF4);
    protected override Vector3 Mane => Dough.Colour(0x6E7086);
}
