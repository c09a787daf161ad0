/*
 * Models a plate, a laid place and a folded napkin, and offers each as a named recipe. Reading
 * Pictures forms nothing; the Dough and its Cake are made when Bake is called, and anew on each
 * call. The builders think of a flat table in x and z, which At and fromAbove tip towards the
 * viewer.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>What lies on a laid table, and looks as if it does.</summary>
static class Crockery
{
    const int Side = 512;

    static readonly Vector3 china = Dough.Colour(0xE8EEF9), blue = Dough.Colour(0x5AA9F5), shade = Dough.Colour(0xB9C6E2), steel = Dough.Colour(0xB9C6DA), pink = Dough.Colour(0xFFA3C4), light = Dough.Colour(0xFFC6DA), white = Dough.Colour(0xFFF6FA);

    static readonly Quaternion fromAbove = Quaternion.CreateFromYawPitchRoll(0, .68f, 0);

    /// <summary>
    /// Tips by .68 radians, about 39 degrees: (0, 0, 1) becomes about (0, -.63, .78), so nearer
    /// things show lower. It moves only centres, so balls and stains need fromAbove too.
    /// </summary>
    static Vector3 At(float x, float y, float z) => Vector3.Transform(new(x, y, z), fromAbove);

    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
    [
        ("plate", () => new Cake(Plate(new(), 1), Side, 2.9f, default)),
        ("🍽️", () => new Cake(Laid(), Side, 3.3f, default)),
        ("napkin", () => new Cake(Napkin(), Side, 2.9f, default)),
    ];

    static Dough Plate(Dough dough, float size)
    {
        dough.Ball(At(0, -.1f, 0), new(.72f * size, .1f, .72f * size), shade, 0, fromAbove, .4f);
        dough.Ball(At(0, 0, 0), new(1.36f * size, .1f, 1.36f * size), china, .08f, fromAbove, .6f);
        // All four stains go to the china disc, the newest lump. Each china one follows a wider
        // coloured one and leaves a ring: blue from 1.1 to 1.2, shade from .82 to .88, times size.
        dough.Paint(At(0, .1f, 0), new(1.2f * size, .4f, 1.2f * size), blue, .1f, fromAbove);
        dough.Paint(At(0, .1f, 0), new(1.1f * size, .4f, 1.1f * size), china, .1f, fromAbove);
        dough.Paint(At(0, .1f, 0), new(.88f * size, .4f, .88f * size), shade, .3f, fromAbove);
        dough.Paint(At(0, .1f, 0), new(.82f * size, .4f, .82f * size), china, .3f, fromAbove);
        return dough;
    }

    static Dough Laid()
    {
        var dough = Plate(new(), .74f);
        const float fork = -1.32f, knife = 1.32f;
        dough.Limb(At(fork, 0, .1f), .055f, At(fork, 0, 1.2f), .085f, steel, 0, .8f);
        dough.Ball(At(fork, 0, -.12f), new(.17f, .06f, .24f), steel, .08f, fromAbove, .8f);
        for (var i = 0; i < 4; i++) dough.Limb(At(fork - .135f + i * .09f, 0, -.2f), .032f, At(fork - .135f + i * .09f, 0, -1.1f), .024f, steel, .02f, .8f);
        dough.Limb(At(knife, 0, .2f), .075f, At(knife, 0, 1.2f), .09f, steel, 0, .8f);
        dough.Ball(At(knife + .02f, 0, -.46f), new(.13f, .045f, .74f), steel, .05f, fromAbove, .8f);
        return dough;
    }

    /// <summary>Folded twice.</summary>
    static Dough Napkin()
    {
        var dough = new Dough();
        for (var fold = 0; fold < 3; fold++)
            for (var i = 0; i < 22; i++)
            {
                // Strips .097 apart with a radius of .05 just overlap, so 22 of them close into a
                // sheet from -1.02 to about 1.02.
                var (z, up) = (-1.02f + i * .097f, -.06f + fold * .05f);
                dough.Limb(At(-1.06f + fold * .02f, up, z), .05f, At(1.06f - fold * .05f, up, z), .05f, fold % 2 == 0 ? pink : light, i == 0 ? 0 : .1f, .05f);
            }
        // A closed seam at .09, the top of the last layer: its centre .04 plus its radius .05.
        foreach (var (from, to) in new[] { (new Vector2(-.88f, -.86f), new Vector2(.8f, -.86f)), (new(.8f, -.86f), new(.8f, .86f)), (new(.8f, .86f), new(-.88f, .86f)), (new(-.88f, .86f), new(-.88f, -.86f)) })
            dough.Limb(At(from.X, .09f, from.Y), .03f, At(to.X, .09f, to.Y), .03f, white, .02f, .05f);
        return dough;
    }
}
