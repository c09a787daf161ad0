/*
 * Forms a sailing boat and a canoe, each in its own patch of water, and offers them as cakes that
 * are formed when their function is called. Each boat is built first around z 0, then Water lays
 * sea and foam in front of it, at a height that hides the bottom of its hull.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Boats on a little water of their own, which runs out softly: they can be laid into any sea.</summary>
static class Boats
{
    const int Side = 512;

    static readonly Vector3 sea = Dough.Colour(0x4FB0F0), foam = Dough.Colour(0xF4FBFF), red = Dough.Colour(0xEE5A45), white = Dough.Colour(0xFFFDF8), yellow = Dough.Colour(0xFFC83C), wood = Dough.Colour(0xB9764A), light = Dough.Colour(0xE0A36E), dark = Dough.Colour(0x6B4030);

    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
    [
        ("⛵", () => new Cake(SailingBoat(), Side, 3.05f, new(0, .2f))),
        ("🛶", () => new Cake(Canoe(), Side, 3, new(0, .05f))),
    ];

    // Around whatever floats in it.
    static void Water(Dough dough, float wide, float y)
    {
        foreach (var (x, high, part) in new[] { (-.5f, .17f, .7f), (.45f, .2f, .72f), (0, .16f, .6f) }) dough.Ball(new(x * wide, y, .3f), new(part * wide, high, .5f), sea, .07f, gloss: .7f);
        // The seed is fixed, so the foam is the same each time. Otherwise the same boat would get
        // another dough, and with it another Recipe, at each call.
        var chance = new Random(2);
        for (var i = 0; i < 15; i++)
        {
            // Runs from -1 to 1. Towards both ends the foam sinks by up to .08 and draws back by
            // up to .2, which rounds off the water's front.
            var aside = i / 7f - 1;
            dough.Ball(new(aside * wide * .92f, y + .15f - aside * aside * .08f, .62f - MathF.Abs(aside) * .2f), new(.05f + .05f * chance.NextSingle(), .045f, .05f), foam, .03f, gloss: .3f);
        }
    }

    static Dough SailingBoat()
    {
        var dough = new Dough();
        // Planks from the keel up, each longer than the one below.
        for (var i = 0; i < 7; i++)
        {
            // The right end gets up to .36 more length and rises faster than the left one, which
            // makes it the bow.
            var (y, long1) = (-1.06f + i * .08f, .62f + i * .075f);
            dough.Limb(new(-long1, y + .01f * i, 0), .12f, new(long1 + .06f * i, y + .03f * i, 0), .1f, i == 5 ? white : red, .1f, .5f);
        }
        dough.Limb(new(.02f, -.5f, 0), .05f, new(.02f, 1.5f, 0), .04f, wood, 0, .2f);
        const int cloths = 26;
        for (var i = 0; i < cloths; i++)
        {
            var up = (float)i / cloths;
            // Rows are .06 apart and .08 thick, so they melt into one cloth.
            var y = -.26f + up * 1.58f;
            dough.Limb(new(.14f, y, .02f), .08f, new(.14f + .86f * (1 - up), y, .1f * (1 - up)), .08f, white, .14f, .15f);
            // The yellow sail narrows faster and would have no width left at .8. Without the
            // limit, row 21, at .81, would run the wrong way.
            if (up < .78f) dough.Limb(new(-.1f, y, .02f), .075f, new(-.1f - .66f * (1 - up * 1.25f), y, .1f * (1 - up)), .08f, yellow, .14f, .15f);
        }
        dough.Fin(new(.02f, 1.42f, 0), new(.42f, 1.5f, 0), .1f, Vector3.UnitZ, .04f, red, .01f);
        Water(dough, 1.16f, -1.02f);
        return dough;
    }

    static Dough Canoe()
    {
        var dough = new Dough();
        dough.Hose([new(-1.26f, .02f, 0), new(-1, -.3f, 0), new(-.4f, -.44f, 0), new(.4f, -.44f, 0), new(1, -.3f, 0), new(1.26f, .02f, 0)], .2f, .2f, wood, .05f, wrinkled: false, gloss: .3f);
        dough.Hose([new(-1.22f, .14f, .02f), new(-.8f, -.14f, .16f), new(0, -.24f, .22f), new(.8f, -.14f, .16f), new(1.22f, .14f, .02f)], .055f, .055f, light, .03f, wrinkled: false, gloss: .3f);
        dough.Ball(new(0, -.12f, -.06f), new(.92f, .1f, .2f), dark, .04f);
        dough.Limb(new(-.34f, .9f, .3f), .045f, new(.2f, -.28f, .4f), .045f, light, 0, .3f);
        // Turned by .42 to follow the shaft, which goes .54 aside for 1.18 down.
        dough.Ball(new(.27f, -.42f, .42f), new(.13f, .24f, .05f), red, .05f, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, .42f), .4f);
        Water(dough, 1.16f, -.56f);
        return dough;
    }
}
