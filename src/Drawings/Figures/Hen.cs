/*
 * Models a hen on top of Bird, and a rooster as a hen with other colours, a larger comb and a tail
 * of its own. Hen.AddHead serves both: it scales comb and wattles by the virtual Comb. The tail is
 * placed through from, which turns offsets into places on the body.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record Hen : Bird
{
    protected override Vector3 Fur => Dough.Colour(0xFFF8EE);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    protected override Vector3 Tips => Dough.Colour(0xF3DCC2);
    protected override float Stout => 1.1f;

    /// <summary>How high its comb is.</summary>
    protected virtual float Comb => 1;

    protected static readonly Vector3 red = Dough.Colour(0xF0405A);

    protected override void AddTail(Dough dough, Func<float, float, float, Vector3> from, Quaternion turned)
    {
        // Three feathers, with the middle one highest; their roots are at half the x of their
        // ends, so that they fan out.
        foreach (var (x, up) in new[] { (-.1f, .34f), (.1f, .34f), (0, .46f) }) dough.Limb(from(x * .5f, .08f, -.18f), .16f, from(x, up, -.46f), .1f, Fur, .05f);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // A larger comb is also lifted, or it would sink into the skull. For the rooster's 1.35
        // the middle ball goes from .5 to .5 × 1.07 = .535 and grows from .16 to .216.
        for (var i = 0; i < 3; i++) dough.Ball(ofHead(new(0, (.42f + (i == 1 ? .08f : 0)) * (.8f + Comb * .2f), .2f - i * .17f)), new Vector3(.08f, .16f, .12f) * Comb, red, .03f, turned);
        // Read after the three balls of the comb, so that it is the skull's number.
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.43f, .42f, .42f), Fur, .04f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .07f, .12f);
        face.Cheeks(.32f, -.09f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(ofHead(new(.06f * side, -.27f, .4f)), new Vector3(.07f, .12f, .06f) * Comb, red, .03f, turned);
        AddBeak(dough, ofHead, turned, -.08f, .44f, new(.11f, .075f, .17f));
    }
}

sealed record Rooster : Hen
{
    protected override Vector3 Fur => Dough.Colour(0xC9683A);
    protected override Vector3 Belly => Dough.Colour(0xF2A24A);
    protected override Vector3 Wing => Dough.Colour(0x8E4630);
    protected override Vector3 Tips => Dough.Colour(0xF2A24A);
    protected override float Comb => 1.35f;

    static readonly Vector3[] feathers = [Dough.Colour(0x1F7F74), Dough.Colour(0x2FA78F), Dough.Colour(0x2B5F8C)];

    // They hang down in a bow.
    protected override void AddTail(Dough dough, Func<float, float, float, Vector3> from, Quaternion turned)
    {
        for (var i = 0; i < 6; i++)
        {
            // Feathers alternate between x = -.1 and .1, and each is .1 lower than the last, from
            // .8 down to .3. The first thus climbs from .1 over .64 to .8 and falls to .4.
            var (x, high) = ((i % 2 - .5f) * .2f, .8f - i * .1f);
            dough.Hose([from(x * .3f, .1f, -.2f), from(x, high * .8f, -.42f), from(x, high, -.7f), from(x, high * .5f, -.92f + i * .03f)], .11f, .05f, feathers[i % 3], .02f, wrinkled: false);
        }
    }
}
