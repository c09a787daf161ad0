/*
 * Lays a splash of mud over another figure: one big drop, a ragged ring of smaller ones and three
 * runs downwards. Each drop is placed on the surface of the dough that is hit, but added to the
 * mud dough.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

static class Mud
{
    /// <summary>Throws mud at something, so that we see it there. It sticks, and some of it runs down.</summary>
    public static void Splash(this Dough mud, Dough on, Vector3 at, float size, int seed)
    {
        // The seed fixes the shape, and the draws are used in sequence, so adding or moving a call
        // to Some changes what follows it.
        var random = new Random(seed);
        float Some(float from, float to) => from + (to - from) * random.NextSingle();
        // Looks along z from 3 to 0, so at.Z plays no part.
        Vector3 Skin(float x, float y) => on.Skin(new(at.X + x, at.Y + y, 3), new(at.X + x, at.Y + y, 0));
        void Drop(float x, float y, float thick) => mud.Ball(Skin(x, y), new(thick, thick, thick), default, .06f);
        Drop(0, 0, size * .8f);
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * .9f + Some(-.2f, .2f));
            Drop(cos * size * .85f, sin * size * .6f, size * Some(.3f, .5f));
            if (i % 2 == 0) Drop(cos * size * 1.5f, sin * size * 1.2f, size * Some(.1f, .17f));
        }
        foreach (var x in new[] { -.6f, -.05f, .5f })
        {
            // Drops lie .6 of their thickness apart and so overlap. With length 1 and thickness
            // .2, those at .84 and .96 are the swollen end.
            var (length, thick) = (size * Some(.9f, 1.7f), size * Some(.14f, .2f));
            for (var y = 0f; y < length; y += thick * .6f) Drop(x * size, -y, thick * (y + thick > length ? 1.25f : .9f));
        }
    }
}
