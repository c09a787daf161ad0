/*
 * Forms a rose and a closed tulip from dough and offers each as a Cake. Pictures pairs names with
 * functions, so a flower is formed when its function is called, and anew at each call. Both
 * flowers start with Stem, add leaves through Leaf, and then set their petals around a place above
 * the stem's top, with y upwards and z towards the viewer.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Flowers that can be told from a tulip.</summary>
static class Blossoms
{
    const int Side = 512;

    static readonly Vector3 stem = Dough.Colour(0x4DA34C), leaf = Dough.Colour(0x5CBB58), red = Dough.Colour(0xE8304A), dark = Dough.Colour(0xB8173A), thorn = Dough.Colour(0xB8593F), pink = Dough.Colour(0xF05FB0), deep = Dough.Colour(0xD63E97);

    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
    [
        ("🌹", () => new Cake(Rose(), Side, 2.9f, new(0, -.1f))),
        ("closed tulip", () => new Cake(Tulip(), Side, 2.9f, new(0, -.1f))),
    ];

    static void Stem(Dough dough, Vector3 top) => dough.Hose([new(.06f, -1.48f, 0), new(-.03f, -.9f, 0), new(.02f, -.3f, 0), top], .06f, .055f, stem, .02f, wrinkled: false);

    static void Leaf(Dough dough, Vector3 root, Vector3 tip, float wide) => dough.Fin(root, tip, wide, new(.1f, .35f, 1), .045f, leaf, .02f);

    /// <summary>Many petals, the outer ones open, around a bud that is rolled up.</summary>
    static Dough Rose()
    {
        var dough = new Dough();
        Stem(dough, new(0, .1f, 0));
        foreach (var (x, y, side) in new[] { (-.01f, -.5f, -1), (.02f, -.2f, 1), (-.02f, -.98f, 1), (.02f, -1.2f, -1) }) dough.Limb(new(x, y, .02f), .05f, new(x + .15f * side, y + .06f, .04f), .006f, thorn, .02f, .3f);
        foreach (var side in new[] { -1, 1 })
        {
            var joint = new Vector3(.36f * side, side < 0 ? -.62f : -.8f, .05f);
            dough.Limb(new(0, joint.Y - .16f, 0), .035f, joint, .03f, stem, .01f);
            Leaf(dough, joint - new Vector3(.05f * side, 0, 0), joint + new Vector3(.46f * side, .16f, .08f), .16f);
            Leaf(dough, joint, joint + new Vector3(.16f * side, .32f, .02f), .13f);
            Leaf(dough, joint, joint + new Vector3(.2f * side, -.24f, .1f), .13f);
        }
        // It is seen from above, so that its petals show.
        var all = Quaternion.CreateFromYawPitchRoll(0, .75f, 0);
        var middle = new Vector3(0, .58f, 0);
        for (var i = 0; i < 5; i++)
        {
            // The angle starts at .3 as the outermost ring of petals does, so each green tip lies
            // in line with an outer petal and, at .62 against .44, reaches out further.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5 + .3f);
            dough.Limb(middle + Vector3.Transform(new(sin * .1f, -.3f, cos * .1f), all), .08f, middle + Vector3.Transform(new(sin * .62f, -.34f, cos * .62f), all), .015f, leaf, .02f);
        }
        // From the outside to the bud: opens falls from .95, about 54 degrees, to .05. The second
        // ring starts .65 further round, half of the 1.26 between two petals, and so fills the
        // gaps of the first.
        foreach (var (petals, far, up, opens, wide, high, first) in new[]
        {
            (5, .44f, -.06f, .95f, .42f, .38f, .3f), (5, .36f, .02f, .62f, .38f, .36f, .95f), (5, .25f, .08f, .36f, .32f, .34f, .1f), (4, .15f, .12f, .18f, .24f, .32f, .6f), (3, .065f, .16f, .05f, .16f, .29f, 0),
        })
            for (var i = 0; i < petals; i++)
            {
                var around = Quaternion.CreateFromAxisAngle(Vector3.UnitY, first + i * MathF.Tau / petals);
                // Read from right to left: a petal leans outward, goes around the stem, then tips
                // to the viewer with the whole flower. Its place below leaves out the lean, so it
                // leans about its own middle.
                var turned = all * around * Quaternion.CreateFromAxisAngle(Vector3.UnitX, opens);
                var at = middle + Vector3.Transform(Vector3.Transform(new(0, up, far), around), all);
                // Inner petals are darker: far .44 gives 1.13, cut to 1 for full red, and .065
                // gives .38.
                dough.Ball(at, new(wide, high, .055f), Vector3.Lerp(dark, red, MathF.Min(1, .25f + far * 2)), 0, turned, .3f, slim: -.15f);
            }
        return dough;
    }

    /// <summary>As it sleeps at night.</summary>
    static Dough Tulip()
    {
        var dough = new Dough();
        Stem(dough, new(0, .1f, 0));
        Leaf(dough, new(0, -1.34f, 0), new(-.62f, -.2f, .1f), .17f);
        Leaf(dough, new(0, -1.34f, 0), new(.58f, -.36f, .1f), .17f);
        // The two at the sides lean their tops to the middle, which closes the cup; the pink one
        // stands before them.
        foreach (var (x, z, lean) in new[] { (-.2f, -.05f, .16f), (.2f, -.05f, -.16f), (0, .14f, 0) })
            dough.Ball(new(x, .62f, z), new(.3f, .64f, .26f), z > 0 ? pink : deep, .02f, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -lean), .3f, slim: .35f);
        return dough;
    }
}
