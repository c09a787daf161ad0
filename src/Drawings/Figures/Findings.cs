/*
 * Shapes a hole in the ground, a needle, a reel of thread and a walnut, and lists them as pictures
 * by name. Each name comes with a function that shapes a new dough and bakes it only when called.
 * Hole and Reel place their points through At, which tips them towards us, while Needle and Walnut
 * are laid out just as we see them.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Small things, and the holes in which they are found.</summary>
static class Findings
{
    const int Side = 512;

    static readonly Vector3 steel = Dough.Colour(0xB4C2D8), wood = Dough.Colour(0xE9B077), thread = Dough.Colour(0x3F9BF5), earth = Dough.Colour(0x9C6A45), dark = Dough.Colour(0x3A2218), pit = Dough.Colour(0x5B3924),
        shell = Dough.Colour(0xC98A52), seam = Dough.Colour(0x9A6236), kernel = Dough.Colour(0xF2CF93), grass = Dough.Colour(0x7CC65A);

    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
    [
        ("🕳️", () => new Cake(Hole(false), Side, 3, new(0, .5f))),
        ("rim of a hole", () => new Cake(Hole(true), Side, 3, new(0, .5f))),
        ("🪡", () => new Cake(Needle(), Side, 3, default)),
        ("🧵", () => new Cake(Reel(), Side, 3, default)),
        ("walnut", () => new Cake(Walnut(), Side, 3, default)),
    ];

    /// <summary>
    /// This is in radians, about 24 degrees: a point that is one unit nearer to us comes out .41
    /// lower.
    /// </summary>
    static readonly Quaternion fromAbove = Quaternion.CreateFromYawPitchRoll(0, .42f, 0);

    static Vector3 At(float x, float y, float z) => Vector3.Transform(new(x, y, z), fromAbove);

    /// <summary>Dug into the ground, with what came out around it. Whoever stands in it is behind its rim.</summary>
    static Dough Hole(bool onlyRim)
    {
        var (dough, random) = (new Dough(), new Random(5));
        if (!onlyRim)
        {
            dough.Ball(At(0, -.02f, 0), new(1.14f, .04f, .8f), pit, 0, fromAbove, 0);
            // The dark reaches from z -.5 to .94 but the pit begins at -.8, so its far side stays
            // lighter.
            dough.Paint(At(0, 0, .22f), new(1.1f, .4f, .72f), dark, .3f, fromAbove);
        }
        // It lies in heaps, with crumbs around them.
        const int lumps = 90;
        for (var i = 0; i < lumps; i++)
        {
            // 2.4 radians is close to the golden angle, so the lumps go round and round without
            // lining up.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            if (onlyRim && sin < -.12f) continue;
            var (away, size) = (random.NextSingle(), .07f + .11f * random.NextSingle());
            // The further out a lump is, the lower it lies, and above .85 it no longer melts into
            // its neighbours: at .9 it is a crumb, 1.29 from the middle and .005 high.
            dough.Ball(At(cos * (1.06f + away * .26f), .05f * (1 - away), sin * (1.06f + away * .26f) * .72f), new(size * 1.2f, size, size), earth * (.85f + .3f * random.NextSingle()), away > .85f ? 0 : .045f, fromAbove, 0);
        }
        return dough;
    }

    static Dough Needle()
    {
        var dough = new Dough();
        Vector3 tip = new(-1.14f, -1.14f, 0), neck = new(.74f, .74f, 0), end = new(1.16f, 1.16f, 0), aside = new(-.11f, .11f, 0);
        dough.Limb(neck, .12f, tip, .012f, steel, 0, .9f);
        // What is aside is at right angles to the needle, so the two hoses part by up to .31 and
        // meet again at the end, which leaves the eye open between them.
        foreach (var side in new[] { -1, 1 }) dough.Hose([neck, Vector3.Lerp(neck, end, .3f) + aside * side, Vector3.Lerp(neck, end, .75f) + aside * side, end], .075f, .07f, steel, .02f, wrinkled: false, gloss: .9f);
        return dough;
    }

    static Dough Reel()
    {
        var dough = new Dough();
        foreach (var y in new[] { -.92f, .92f })
        {
            dough.Ball(At(0, y, 0), new(.88f, .17f, .88f), wood, 0, fromAbove, .2f);
            dough.Ball(At(0, y + .15f, 0), new(.2f, .05f, .2f), seam, 0, fromAbove, .1f);
        }
        // The thread is thickest in the middle, .72 against .68 at both ends. The rounds are .14
        // apart and reach .1 up and down, so no gap is left between them.
        for (var i = 0; i < 11; i++) dough.Ball(At(0, -.7f + i * .14f, 0), new(.72f - MathF.Abs(i - 5) * .008f, .1f, .72f), i % 2 == 0 ? thread : thread * .93f, .01f, fromAbove, .3f);
        dough.Hose([At(.6f, -.4f, .42f), At(.86f, -.62f, .5f), At(1.06f, -.5f, .4f), At(1.2f, -.86f, .4f), At(1.02f, -1.1f, .4f)], .045f, .045f, thread, .01f, wrinkled: false);
        return dough;
    }

    /// <summary>A whole one, and half of one with its kernel.</summary>
    static Dough Walnut()
    {
        var dough = new Dough();
        Wrinkled(new(-.42f, .26f, -.2f), .8f, shell);
        dough.Hose([new(-.46f, 1.08f, -.2f), new(-.3f, .8f, .4f), new(-.26f, .24f, .62f), new(-.34f, -.34f, .42f), new(-.5f, -.56f, -.1f)], .06f, .06f, seam, .05f, wrinkled: false);
        Vector3 half = new(.58f, -.56f, .3f);
        var open = Quaternion.CreateFromYawPitchRoll(-.2f, -.1f, .2f);
        dough.Ball(half, new(.66f, .6f, .3f), shell, 0, open, .1f);
        dough.Ball(half + new Vector3(0, 0, .2f), new(.56f, .5f, .14f), seam, 0, open, 0);
        // Two columns of five pieces; every second piece is .05 further out and 5% darker, so that
        // they look uneven.
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 5; i++) dough.Ball(half + Vector3.Transform(new(.21f * side + .05f * (i % 2) * side, -.32f + i * .16f, .32f), open), new(.19f, .12f, .14f), kernel * (1 - i % 2 * .05f), .04f, open, .15f);
        return dough;

        void Wrinkled(Vector3 at, float size, Vector3 colour)
        {
            dough.Ball(at, new(size, size * 1.02f, size), colour, 0, null, .12f);
            var random = new Random(8);
            for (var i = 0; i < 30; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                // The square root spreads the bumps evenly over the disc that we see. It grows
                // from .12 to .91 here; from i = 36 on it would pass 1, and the root in the next
                // line would be NaN.
                var far = MathF.Sqrt((i + .5f) / 36);
                // Its length is 1 and its z is above 0, so only the side that faces us gets
                // wrinkles.
                var normal = new Vector3(cos * far, sin * far, MathF.Sqrt(1 - far * far));
                dough.Ball(at + normal * size * .92f, new(.17f + .06f * random.NextSingle(), .11f, .1f), colour * (.95f + .1f * random.NextSingle()), .07f, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, i * 1.3f), .12f);
            }
        }
    }
}
