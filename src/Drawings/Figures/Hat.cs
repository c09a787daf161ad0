/*
 * Models hats and bakes each into a picture of its own. Pictures lists every hat twice, once
 * straight and once turned aside, as a name with a function; only calling that function models and
 * bakes the hat. Baked then makes a fresh Dough, lets one of the shaping methods fill it, and
 * wraps it in a Cake. These methods share Wall for upright sides, and At and nods for the way the
 * hat is turned. Nothing but nods is kept in a Hat, so the functions can be called in any order
 * and more than once.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Hats by which one knows who somebody is. Heads are 2 wide, and their brows 0.5 below the middle.</summary>
/// <param name="turn">How far it looks to the right of the picture.</param>
sealed class Hat(float turn)
{
    const int Side = 576;
    const float Seen = 4.6f;

    // They are seen a little from above.
    readonly Quaternion nods = Quaternion.CreateFromYawPitchRoll(0, .2f, 0) * Quaternion.CreateFromYawPitchRoll(turn * MathF.PI / 180, 0, 0);

    /// <summary>
    /// Turns a place on the upright hat into one in the picture: first by turn about the upright
    /// axis, then by the nod of .2 radians, about 11 degrees. Lumps that are not round also need
    /// nods as their own rotation, since At moves only their middles.
    /// </summary>
    Vector3 At(float x, float y, float z = 0) => Vector3.Transform(new(x, y, z), nods);

    static readonly Vector3 gold = Dough.Colour(0xFFC53A), white = Dough.Colour(0xFFFDF8), ink = Dough.Colour(0x3B3A5C), red = Dough.Colour(0xE84E63), blue = Dough.Colour(0x5B6BE8);

    /// <summary>Each also for heads that are turned.</summary>
    public static IEnumerable<(string Name, Func<Cake> Form)> Pictures => new Hat(0).All.Concat(new Hat(-Animal.Aside).All.Select(hat => (hat.Name + " aside", hat.Form)));

    /// <summary>
    /// The names are what callers find a hat by, and Pictures adds \" aside\" to them for the
    /// turned ones.
    /// </summary>
    IEnumerable<(string Name, Func<Cake> Form)> All => new (string Name, Action<Dough> Form)[]
    {
        ("king's crown", Crown),
        ("police cap", dough => Cap(dough, 0x3D9BF5, 0x2B6FD0, Badge)),
        ("pilot's cap", dough => Cap(dough, 0x4A4E86, 0x34386A, Wings)),
        ("spy's hat", dough => Brimmed(dough, 0x6E6A94, 0x45406B, 1.42f, .6f)),
        ("farmer's hat", dough => Brimmed(dough, 0xF2C063, 0xC7553F, 1.5f, .5f)),
        ("cook's cap", Toque),
        ("hard hat", dough => Helmet(dough, 0xFFC62E, 0xF5A81C)),
        ("fire hat", dough => { Helmet(dough, 0xF0414F, 0xC9283E); Badge(dough, -.22f); }),
        ("beret", Beret),
        ("busby", Busby),
        ("wizard's hat", Pointed),
        ("space suit's helmet", Rim),
        ("top hat", Tall),
        ("robber's mask", Mask),
    }.Select(hat => (hat.Name, new Func<Cake>(() => Baked(hat.Form))));

    /// <summary>
    /// Side, Seen and the shift are the same for each hat, so they all come out at one scale.
    /// </summary>
    static Cake Baked(Action<Dough> form)
    {
        var dough = new Dough();
        form(dough);
        return new(dough, Side, Seen, new(0, -.5f));
    }

    // A wall around the head, with something at some places.
    void Wall(Dough dough, int staves, float thick, Func<float, float> top, Vector3 colour, float gloss)
    {
        // Stave 0 is at the front, and top is asked with the share of the way around, from 0 to
        // just below 1. The cast matters: whole numbers would give 0 for each stave. Staves lean
        // outward, from .8 to .86, and thin to .8 of their thickness.
        for (var i = 0; i < staves; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / staves);
            dough.Limb(At(.8f * sin, -.5f, .76f * cos), thick, At(.86f * sin, top((float)i / staves), .82f * cos), thick * .8f, colour, .08f, gloss);
        }
    }

    // Of cloth, with holes for the eyes, and narrower to its sides, where it is tied.
    void Mask(Dough dough)
    {
        const float step = .045f, eyes = -1.18f, flat = .78f;
        // Lays the cloth from balls of .055 at steps of .045, close enough to overlap and leave no
        // gaps.
        for (var x = -.96f; x < .97f; x += step)
        {
            // A notch for the nose: .26 deep in the middle and gone at .2 to either side. At x = 0
            // the cloth thus reaches only .31 - .26 = .05 below the eyes.
            var nose = .26f * MathF.Max(0, 1 - MathF.Abs(x) * 5);
            var (top, bottom) = (.36f - .2f * x * x, .31f - .18f * x * x - nose);
            for (var y = -bottom; y < top; y += step)
            {
                if (new Vector2((MathF.Abs(x) - .43f) / .25f, y / .25f).Length() < 1) continue;
                // The root bends the cloth around the face. It must not get a negative number: at
                // x = -.96 some 1.04 - .92 - .01 = .11 is left, but a mask wider than about 1.02
                // would give NaN.
                dough.Ball(At(x, eyes + y, flat * MathF.Sqrt(1.04f - x * x - y * y * .4f)), new(.055f), ink, .05f);
            }
        }
    }

    void Crown(Dough dough)
    {
        const int points = 10;
        // Zigzags between .24 at a point and -.16 between two. With 60 staves and 10 points a peak
        // falls on every sixth stave, right under the balls placed below; keep the staves a
        // multiple of the points, or peaks get cut off.
        Wall(dough, 60, .075f, around => -.16f + .4f * MathF.Pow(MathF.Abs(around * points % 1 - .5f) * 2, 1.3f), gold, .5f);
        for (var i = 0; i < points; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / points);
            dough.Ball(At(.87f * sin, .34f, .83f * cos), new(.11f), gold, .03f, gloss: .8f);
            // Jewels go on the front half only, where cos is above 0: five of the ten, with the
            // largest in the middle.
            if (cos > 0) dough.Ball(At(.9f * sin, -.32f, .86f * cos), i == 0 ? new(.17f, .17f, .1f) : new(.1f, .1f, .08f), i == 0 ? Dough.Colour(0x3D9BF5) : Dough.Colour(0xF2455C), .01f, gloss: .9f);
        }
    }

    /// <summary>
    /// The badge is a method that gets the height at which to put itself, so one cap serves both
    /// police and pilot.
    /// </summary>
    void Cap(Dough dough, int colour, int dark, Action<Dough, float> badge)
    {
        dough.Ball(At(0, -.5f, .7f), new(.72f, .05f, .46f), ink, .02f, Quaternion.CreateFromYawPitchRoll(0, .95f, 0), .6f);
        dough.Ball(At(0, -.52f), new(.96f, .5f, .92f), Dough.Colour(dark), .02f, nods, dome: true);
        dough.Ball(At(0, .02f, .05f), new(1.2f, .3f, 1.06f), Dough.Colour(colour), .1f, nods * Quaternion.CreateFromYawPitchRoll(0, .12f, 0), .2f);
        badge(dough, .02f);
    }

    void Badge(Dough dough, float y)
    {
        dough.Ball(At(0, y, 1.08f), new(.18f, .21f, .08f), gold, .02f, nods, .6f);
        // Further forward than the gold, 1.16 + .06 against 1.08 + .08, or it would be hidden in
        // it.
        dough.Ball(At(0, y, 1.16f), new(.08f, .1f, .06f), white, .02f, nods, .6f);
    }

    void Wings(Dough dough, float y)
    {
        dough.Ball(At(0, y, 1.1f), new(.12f, .14f, .08f), gold, .02f, nods, .6f);
        foreach (var side in new[] { -1, 1 }) dough.Limb(At(.12f * side, y, 1.1f), .08f, At(.46f * side, y + .08f, 1), .035f, gold, .03f, .6f);
    }

    void Brimmed(Dough dough, int colour, int band, float wide, float high)
    {
        dough.Ball(At(0, -.46f), new(wide, .075f, wide * .86f), Dough.Colour(colour), .03f, nods, .15f);
        dough.Ball(At(0, -.46f), new(.9f, high + .4f, .86f), Dough.Colour(colour), .08f, nods, .15f, .1f, dome: true);
        // Two ridges with a dent between them: for high = .6 the dome ends at -.46 + 1 = .54,
        // while the ridges rise to .34 + .28 = .62.
        foreach (var side in new[] { -1, 1 }) dough.Ball(At(.3f * side, high - .26f, .05f), new(.36f, .28f, .56f), Dough.Colour(colour), .12f, nods, .15f);
        dough.Ball(At(0, -.34f), new(.94f, .12f, .9f), Dough.Colour(band), .01f, nods, .2f);
    }

    void Toque(Dough dough)
    {
        Wall(dough, 26, .1f, _ => .1f, white, .1f);
        // Six puffs, four low and two high, which overlap and spill over the band.
        foreach (var (x, y, z) in new[] { (-.62f, .4f, .1f), (.62f, .42f, .1f), (-.34f, .42f, .46f), (.36f, .44f, .44f), (-.26f, .72f, .1f), (.28f, .74f, .06f) })
            dough.Ball(At(x, y, z), new(.5f, .44f, .46f), white, .06f, nods);
    }

    void Helmet(Dough dough, int colour, int dark)
    {
        dough.Ball(At(0, -.46f, .12f), new(1.2f, .075f, 1.14f), Dough.Colour(dark), .03f, nods, .5f);
        dough.Ball(At(0, -.46f), new(1, .94f, .96f), Dough.Colour(colour), .05f, nods, .5f, dome: true);
        // Three ribs from front to back; the outer two draw inward to .8 of their x as the dome
        // narrows.
        foreach (var x in new[] { -.36f, 0, .36f })
            dough.Hose([At(x, -.2f, .9f), At(x * .95f, .2f, .7f), At(x * .85f, .46f, .3f), At(x * .8f, .5f, -.1f)], .09f, .09f, Dough.Colour(colour), 0, false, .5f);
    }

    void Beret(Dough dough)
    {
        // The roll comes before nods, so the beret sags towards its own +x side, where its middle
        // is shifted too.
        var tilted = nods * Quaternion.CreateFromYawPitchRoll(0, 0, -.14f);
        dough.Ball(At(0, -.5f), new(.94f, .4f, .9f), Dough.Colour(0xC93A52), .02f, nods, dome: true);
        dough.Ball(At(.1f, -.1f), new(1.2f, .42f, 1.04f), red, .06f, tilted);
        dough.Limb(At(.16f, .24f), .06f, At(.22f, .42f), .05f, red, .04f);
    }

    void Busby(Dough dough)
    {
        for (var row = 0; row < 8; row++)
            for (var i = 0; i < 16; i++)
            {
                // Odd rows are turned by half a step, so tufts cover the gaps in the row below.
                var (sin, cos) = MathF.SinCos((i + row % 2 * .5f) * MathF.Tau / 16);
                // The last row is drawn in to round off the top.
                var size = row == 7 ? .56f : .8f;
                dough.Ball(At(size * sin, -.36f + row * .2f, size * .94f * cos), new(.2f, .24f, .2f), ink, .05f, nods, .12f);
            }
        // Fills the inside, for the tufts reach inward only to .8 - .2 = .6.
        dough.Limb(At(0, -.1f), .6f, At(0, .74f), .56f, ink, .1f, .05f);
    }

    void Pointed(Dough dough)
    {
        dough.Ball(At(0, -.46f), new(1.4f, .08f, 1.2f), blue, .05f, nods);
        dough.Ball(At(0, -.46f), new(.88f, .9f, .84f), blue, .05f, nods, dome: true);
        // One tapering hose, whose last points bend aside to give the crooked tip.
        dough.Hose([At(0, .04f), At(.02f, .5f), At(.1f, .9f), At(.4f, 1.3f)], .62f, .08f, blue, .05f, false);
        dough.Ball(At(0, -.36f), new(.92f, .1f, .88f), gold, .01f, nods, .5f);
        foreach (var (x, y, z) in new[] { (-.32f, .06f, .76f), (.28f, .3f, .6f), (-.08f, .66f, .5f) }) dough.Ball(At(x, y, z), new(.09f), gold, .01f, nods, .6f);
    }

    void Tall(Dough dough)
    {
        dough.Ball(At(0, -.46f), new(1.42f, .09f, 1.2f), ink, .05f, nods, .3f);
        Wall(dough, 48, .1f, _ => 1, ink, .3f);
        dough.Ball(At(0, 1.02f), new(.9f, .08f, .86f), ink, .06f, nods, .3f);
        // At .98 the band is wider than the staves at this height, about .91, so that it lies
        // around them.
        dough.Ball(At(0, -.28f), new(.98f, .2f, .94f), red, .02f, nods, .3f);
    }

    // The face looks out of it.
    void Rim(Dough dough)
    {
        const int pieces = 32;
        // Runs clockwise from the top, around a middle at -1.04. It leaves out At, so neither turn
        // nor nod moves the ring. For i = pieces it is back at the start, which closes the last
        // piece.
        Vector3 Around(int i, float wide, float z) => new(MathF.Sin(i * MathF.Tau / pieces) * wide, MathF.Cos(i * MathF.Tau / pieces) * wide - 1.04f, z);
        for (var i = 0; i < pieces; i++)
        {
            dough.Limb(Around(i, 1.24f, 0), .32f, Around(i + 1, 1.24f, 0), .32f, white, 0, .5f);
            dough.Limb(Around(i, 1, .2f), .08f, Around(i + 1, 1, .2f), .08f, Dough.Colour(0x9AA3D0), 0, .6f);
        }
        foreach (var side in new[] { -1, 1 }) dough.Ball(new(1.52f * side, -1.04f, .1f), new(.16f, .36f, .3f), Dough.Colour(0xF2455C), .03f, gloss: .5f);
    }
}
