/*
 * Models white hands and a shoe from balls and limbs, and offers them as named pictures. Each
 * entry of Pictures holds a function, so its dough is made when that function is called. Hand
 * makes the palm and lets Open, Closed or Points add the fingers, and the last two share Curl.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Hands and shoes of those who go on two legs. They are white: each friend colours them.</summary>
static class Limbs
{
    const int Side = 192;

    static readonly Vector3 white = new(1), cream = Dough.Colour(0xFFF6EA);

    // The wrist is at 0, 0.
    public static IEnumerable<(string Name, Func<Cake> Form)> Pictures =>
    [
        ("white hand", () => new(Hand(Open), Side, 2.9f, new(.1f, .9f))),
        ("white fist", () => new(Hand(Closed), Side, 2.9f, new(.1f, .9f))),
        ("white finger", () => new(Hand(Points), Side, 2.9f, new(.1f, .9f))),
        ("white shoe", () => new(Shoe(), Side, 2.6f, new(0, .62f))),
        ("sole of a shoe", () => new(Shoe(), Side, 2.6f, new(0, .62f), OnlyHands: true)),
    ];

    static Dough Hand(Action<Dough> addFingers)
    {
        var dough = new Dough();
        dough.Ball(new(0, .55f, 0), new(.62f, .6f, .42f), white);
        addFingers(dough);
        return dough;
    }

    static void Open(Dough dough)
    {
        // Roots lie at x times .85 and tips at x times 1.3, so the fingers spread: the first goes
        // from -.34 to -.52.
        foreach (var (x, far) in new[] { (-.4f, 1.3f), (.02f, 1.46f), (.42f, 1.34f) }) dough.Limb(new(x * .85f, .85f, .05f), .235f, new(x * 1.3f, far, .12f), .23f, white, .05f);
        dough.Limb(new(.42f, .4f, .12f), .22f, new(.94f, .8f, .26f), .2f, white, .1f);
    }

    static void Curl(Dough dough, params float[] fingers)
    {
        foreach (var x in fingers) dough.Limb(new(x, .98f, .22f), .2f, new(x * .94f, .6f, .44f), .19f, white, .03f);
        // The thumb ends at z .56 and the curled fingers at .44, so it lies across their front.
        dough.Limb(new(.5f, .34f, .3f), .21f, new(.1f, .36f, .56f), .18f, white, .05f);
    }

    static void Closed(Dough dough) => Curl(dough, -.38f, 0, .38f);

    static void Points(Dough dough)
    {
        // Only two fingers are curled, as the third is stretched out below. The thumb comes from
        // Curl here too.
        Curl(dough, -.38f, 0);
        dough.Limb(new(.36f, .85f, .15f), .21f, new(.4f, 1.72f, .2f), .18f, white, .05f);
    }

    // It points to the left and a little towards us.
    static Dough Shoe()
    {
        var dough = new Dough();
        var turned = Quaternion.CreateFromYawPitchRoll(-.95f, 0, 0);
        Vector3 At(float x, float y, float z) => Vector3.Transform(new(x, y, z), turned);
        dough.Ball(At(0, .2f, -.34f), new(.5f, .92f, .58f), white, 0, turned, .25f, dome: true);
        dough.Ball(At(0, .2f, .3f), new(.56f, .66f, .84f), white, .2f, turned, .25f, dome: true);
        // What is added from here on counts as a hand: sole, toe cap and laces. The picture with
        // OnlyHands depends on that, so the white balls must come before this line.
        dough.IsHand = true;
        dough.Ball(At(0, 0, .12f), new(.66f, .38f, 1.18f), cream, .01f, turned, .3f, dome: true);
        dough.Ball(At(0, .2f, .84f), new(.49f, .4f, .38f), cream, .03f, turned, .3f, dome: true);
        foreach (var z in new[] { .1f, .32f, .54f })
        {
            // Looks for the skin between a point high above the shoe and one at its foot, so the
            // balls must be there before the laces.
            Vector3 Lace(float x) => dough.Skin(At(x, 2, z), At(x, 0, z));
            dough.Hose([Lace(-.28f), Lace(0), Lace(.28f)], .055f, .055f, cream, .01f, false);
        }
        return dough;
    }
}
