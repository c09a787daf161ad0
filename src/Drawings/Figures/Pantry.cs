/*
 * Forms four things that stand alone, without a figure's body, and offers them as named recipes.
 * Pictures pairs a name with a function that forms the dough and wraps it in a Cake when called.
 * The tomato and the pepper are placed through At, which tilts them towards the viewer, while the
 * cap and the dumpling use plain coordinates.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>What could be taken for something else: a tomato for an apple, a pepper for a barrel, a cap for a bell, a dumpling for a croissant.</summary>
static class Pantry
{
    const int Side = 512;

    static readonly Vector3 tomato = Dough.Colour(0xF2402F), leaf = Dough.Colour(0x57B04A), pepper = Dough.Colour(0x3FAE3C), stem = Dough.Colour(0x2F7F35), blue = Dough.Colour(0x3F97F2), navy = Dough.Colour(0x2B74D6), white = Dough.Colour(0xF2F7FF),
        paste = Dough.Colour(0xFBF0DC), fold = Dough.Colour(0xF1DDBB);

    /// <summary>
    /// Reading this forms nothing yet. Calling Bake twice forms the dough twice, as nothing is
    /// kept.
    /// </summary>
    public static IEnumerable<(string Name, Func<Cake> Bake)> Pictures =>
    [
        ("🍅", () => new Cake(Tomato(), Side, 2.7f, new(0, .08f))),
        ("🫑", () => new Cake(Pepper(), Side, 2.7f, new(0, .1f))),
        ("🧢", () => new Cake(Cap(), Side, 2.75f, new(-.2f, .28f))),
        ("🥟", () => new Cake(Dumpling(), Side, 2.7f, new(0, .1f))),
    ];

    /// <summary>
    /// A pitch of .42 radians, about 24 degrees, leans the top forward: At(0, .72f, 0) is about (0,
    /// .66, .29). Balls that are not round need this turn as well as At, or they would stay upright
    /// on a tilted thing.
    /// </summary>
    static readonly Quaternion fromAbove = Quaternion.CreateFromYawPitchRoll(0, .42f, 0);

    static Vector3 At(float x, float y, float z) => Vector3.Transform(new(x, y, z), fromAbove);

    /// <summary>Broad and ribbed, with a flat star of leaves.</summary>
    static Dough Tomato()
    {
        var dough = new Dough();
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7 + .2f);
            // The seven lobes lie .5 from the middle and are .68 wide, so they overlap and leave
            // only furrows between them.
            dough.Ball(At(cos * .5f, -.08f, sin * .5f), new(.68f, .82f, .68f), tomato, .06f, fromAbove, .6f);
        }
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            // A leaf is two limbs that share the point at .46 and the thickness .06 there. It
            // rises from .72 to .84, then droops to .68 at its tip.
            dough.Limb(At(0, .72f, 0), .09f, At(cos * .46f, .84f, sin * .46f), .06f, leaf, .03f);
            dough.Limb(At(cos * .46f, .84f, sin * .46f), .06f, At(cos * .78f, .68f, sin * .78f), .012f, leaf, .03f);
        }
        dough.Limb(At(0, .74f, 0), .07f, At(.08f, 1.04f, 0), .05f, leaf, .04f);
        return dough;
    }

    /// <summary>Four lobes with deep furrows, narrower below.</summary>
    static Dough Pepper()
    {
        var dough = new Dough();
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 4 + .62f);
            // A lobe reaches .44 + .54 = .98 from the axis at the top, and .3 + .34 = .64 at the
            // bottom.
            dough.Limb(At(cos * .44f, .42f, sin * .44f), .54f, At(cos * .3f, -.62f, sin * .3f), .34f, pepper, .05f, .8f);
        }
        dough.Ball(At(0, .84f, 0), new(.34f, .08f, .34f), stem, .06f, fromAbove, .4f);
        dough.Limb(At(0, .84f, 0), .13f, At(.1f, 1.14f, 0), .11f, stem, .05f, .4f);
        dough.Limb(At(.1f, 1.14f, 0), .11f, At(.26f, 1.26f, 0), .12f, stem, .03f, .4f);
        return dough;
    }

    /// <summary>Seen from the side, with a large peak.</summary>
    static Dough Cap()
    {
        var dough = new Dough();
        dough.Ball(new(.16f, -.1f, 0), new(.92f, .94f, .84f), blue, 0, gloss: .15f, dome: true);
        // Its front is white, as a driver's is.
        dough.Paint(new(-.72f, .3f, .5f), new(.62f, .8f, .9f), white, .08f, Quaternion.Identity);
        // Both seams end at the same point, just under the button that is added next.
        foreach (var x in new[] { .2f, .66f })
            dough.Hose([new(x + .14f, -.04f, .84f - (x - .16f) * .5f), new(x, .46f, .72f - x * .3f), new(.17f, .84f, .06f)], .022f, .018f, navy, .01f, wrinkled: false);
        dough.Ball(new(.16f, .86f, 0), new(.11f, .07f, .11f), navy, .03f);
        dough.Hose([new(-.76f, -.08f, .1f), new(-.4f, -.1f, .68f), new(.2f, -.1f, .86f), new(.76f, -.1f, .58f), new(1.06f, -.08f, 0)], .07f, .07f, navy, .04f, wrinkled: false);
        dough.Ball(new(-.92f, -.13f, .3f), new(.62f, .09f, .6f), navy, .06f, Quaternion.CreateFromYawPitchRoll(0, .16f, .1f), .3f);
        return dough;
    }

    /// <summary>White and full, with pleats along its edge.</summary>
    static Dough Dumpling()
    {
        var dough = new Dough();
        dough.Ball(new(0, -.24f, .1f), new(1.02f, .56f, .56f), paste, 0, gloss: .4f);
        dough.Ball(new(0, -.06f, .02f), new(.8f, .6f, .42f), paste, .16f, gloss: .4f);
        const int pleats = 11;
        for (var i = 0; i < pleats; i++)
        {
            // Runs from .06 to .94 of a half circle, so that no pleat lies at the very corners.
            // The middle one, i = 5, is at exactly half. Dividing by pleats - 1 needs at least two
            // pleats.
            var turn = (.06f + .88f * i / (pleats - 1)) * MathF.PI;
            var (sin, cos) = MathF.SinCos(turn);
            var rim = new Vector3(cos * 1.04f, -.2f + sin * .82f, .04f);
            // The colours alternate, and as the count is odd, both ends are paste.
            dough.Ball(rim, new(.17f, .16f, .13f), i % 2 == 0 ? paste : fold, .07f, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, turn), .3f);
            // The crease runs from the rim to a smaller arch further forward, at z .5.
            dough.Limb(rim, .06f, new(cos * .72f, -.16f + sin * .5f, .5f), .02f, fold, .06f, .3f);
        }
        return dough;
    }
}
