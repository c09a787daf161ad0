/*
 * Models puddles, splashes, a paddling pool, a balloon and a jet, and lists them as pictures that
 * are baked when their function is called. Puddle, pool and splash are laid out on level ground
 * and tipped by At, so that they are seen from above; balloon, wall and jet are left untipped.
 * Puddle and Wall each make two doughs, a base and the mud that is set on it. Pool builds on Rim,
 * whose front half is also a picture of its own.
 */
using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings.Figures;

/// <summary>Puddles, and what flies out of them when somebody jumps in.</summary>
static class Puddles
{
    const int Side = 640;

    static readonly Vector3 water = Dough.Colour(0x5FC3F7), deep = Dough.Colour(0x3D9BE6), mud = Dough.Colour(0x85522F), dark = Dough.Colour(0x6B3F22), pink = Dough.Colour(0xFF85AE), white = Dough.Colour(0xFFF4F4);

    /// <summary>
    /// .42 radians are about 24 degrees, and what is nearer to us comes lower in the picture. At
    /// turns just the place of a lump; a flat one must be given this turn as well, or it would lie
    /// level.
    /// </summary>
    static readonly Quaternion fromAbove = Quaternion.CreateFromYawPitchRoll(0, .42f, 0);

    static Vector3 At(float x, float y, float z) => Vector3.Transform(new(x, y, z), fromAbove);

    /// <summary>
    /// The pool and the front of its rim have the same size, room and middle, so the one fits over
    /// the other.
    /// </summary>
    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
    [
        ("mud", () => new Cake(Puddle(), Side, 3, default, OnlyMud: true)),
        ("splash", () => new Cake(Splash(water, deep), Side, 3, new(0, .55f))),
        ("splash of mud", () => new Cake(Splash(mud, dark), Side, 3, new(0, .55f))),
        ("paddling pool", () => new Cake(Pool(), 960, 3, default)),
        ("rim of a paddling pool", () => new Cake(Rim(front: true), 960, 3, default)),
        ("mud that drips", () => new Cake(Wall(), 384, 1, default, OnlyMud: true)),
        ("plain balloon", () => new Cake(Balloon(), 512, 2.5f, default)),
        ("jet of water", () => new Cake(Jet(), Side, 3, default)),
    ];

    // White, so that it can have any colour.
    static Dough Balloon()
    {
        var dough = new Dough();
        dough.Ball(new(0, .06f, 0), new(.92f, 1.06f, .92f), new(.97f), 0, gloss: .9f, slim: .05f);
        dough.Limb(new(0, -.9f, 0), .2f, new(0, -1.08f, 0), .05f, new(.97f), .16f);
        dough.Ball(new(0, -1.13f, 0), new(.12f, .05f, .12f), new(.9f), .03f);
        return dough;
    }

    // Mud lies on flat ground, and something breathes below it.
    static Dough Puddle()
    {
        var (ground, puddle) = (new Dough(), new Dough());
        ground.Ball(default, new(3, .02f, 3), mud, 0, fromAbove);
        foreach (var (x, z, size) in new[] { (-.62f, .2f, .1f), (-.4f, .4f, .06f), (.5f, .3f, .08f), (.7f, .05f, .13f), (.1f, .5f, .05f), (-.2f, -.3f, .09f) })
            ground.Ball(At(x, .03f, z), new(size, size * .9f, size), mud, .04f, fromAbove);
        // The last four are drops that lie apart: the first of them is .64 from the nearest large
        // one, whose reach is .5.
        foreach (var (x, z, size) in new[]
        {
            (0f, 0f, .75f), (-.8f, .2f, .5f), (.8f, .15f, .55f), (.3f, .45f, .45f), (-.4f, -.4f, .5f), (.6f, -.4f, .42f), (-.35f, .55f, .4f),
            (-1.36f, .5f, .07f), (1.4f, -.25f, .06f), (1.2f, .75f, .09f), (-1.15f, -.62f, .07f),
        }) puddle.Ball(At(x, 0, z), new(size), default, .2f);
        ground.Mud = puddle;
        return ground;
    }

    // Thrown at a wall, for whoever has none of its own.
    static Dough Wall()
    {
        var (wall, thrown) = (new Dough(), new Dough());
        wall.Ball(default, new(2, 2, .1f), mud);
        thrown.Splash(wall, new(0, .12f, 0), .26f, 5);
        wall.Mud = thrown;
        return wall;
    }

    // It comes from the right, and falls down at the left in drops.
    static Dough Jet()
    {
        // The fixed seed gives the same drops at every baking. One draw more or less would change
        // all the drops after it.
        var (dough, random) = (new Dough(), new Random(4));
        foreach (var far in new[] { .5f, .8f, 1.1f })
        {
            // The three streams share their first two points, then part, and end at -.525, -.84
            // and -1.155.
            Vector3[] way = [new(1.34f, .2f, 0), new(.95f, .48f, 0), new(.3f, .4f + far * .1f, 0), new(-.3f * far, .16f, 0), new(-1.05f * far, -.5f, 0)];
            dough.Hose(way, .1f, .045f, water, .015f, wrinkled: false, gloss: .8f);
            for (var i = 0; i < 12; i++)
            {
                // Drops begin at .4 of the way, and later ones may fall deeper: the first is .08
                // above the stream, the last between that and .61 below it.
                var at = Dough.Along(way, .4f + i * .05f) + new Vector3(random.NextSingle() - .7f, -1.5f * random.NextSingle() * i / 12 + .16f, random.NextSingle()) * .5f;
                var size = .04f + .05f * random.NextSingle();
                dough.Ball(at, new(size, size * 1.3f, size), water, 0, null, .8f);
            }
            dough.Ball(way[^1], new(.08f, .11f, .08f), water, .05f, null, .8f);
        }
        return dough;
    }

    static Dough Pool()
    {
        var pool = Rim(front: false);
        pool.Ball(At(0, -.02f, 0), new(1.26f, .05f, .86f), water, 0, fromAbove, .5f);
        return pool;
    }

    // A hose full of air, in pink and white.
    static Dough Rim(bool front)
    {
        // Stripes are four pieces long in two colours, so this must be a multiple of eight for the
        // pattern to close evenly. The first half of the pieces has a positive sine, which is the
        // side towards us.
        const int pieces = 64;
        var rim = new Dough();
        static Vector3 Around(float share) => At(1.3f * MathF.Cos(share * MathF.Tau), .04f, .9f * MathF.Sin(share * MathF.Tau));
        for (var i = 0; i < pieces; i++)
            if (!front || i < pieces / 2) rim.Limb(Around((float)i / pieces), .14f, Around((i + 1f) / pieces), .14f, i / 4 % 2 == 0 ? pink : white, 0, .6f);
        return rim;
    }

    static Dough Splash(Vector3 colour, Vector3 below)
    {
        var dough = new Dough();
        dough.Ball(At(0, -.06f, 0), new(1.2f, .12f, 1), below, 0, fromAbove, .7f);
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + .35f);
            // Between .5 and .92, and uneven from one spout to the next: the first three get .5,
            // .81 and .92.
            var high = .5f + .42f * MathF.Abs(MathF.Sin(i * 2.3f));
            Vector3 Out(float far, float up) => At(cos * far, up * high, sin * far * .85f);
            dough.Hose([Out(.6f, .12f), Out(.66f, .42f), Out(.82f, .8f), Out(1.1f, 1.1f)], .26f, .05f, colour, .12f, wrinkled: false, gloss: .7f);
            dough.Ball(Out(1.24f, 1.35f), new(.05f + .025f * (i % 3)), colour, 0, null, .8f);
            if (i % 2 == 0) dough.Ball(Out(.9f, 1.7f), new(.08f), colour, 0, null, .8f);
        }
        return dough;
    }
}
