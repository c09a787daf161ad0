/*
 * Models a giraffe by shaping its tail and head and painting patches on its trunk and neck.
 * AddCoat lays them out along the back, and AddPattern does so in rings around a long span between
 * two points. Both shift every other row by half a step, so that the patches lie like bricks.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Giraffe : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xFFCB52);
    protected override Vector3 Belly => Dough.Colour(0xFFF0C8);
    protected override Vector3 Paws => Dough.Colour(0x8A5240);
    protected override float Neck => .85f;

    static readonly Vector3 patch = Dough.Colour(0xD97B33), brown = Dough.Colour(0x8A5240), ink = Dough.Colour(0x6E3A4A);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        // Only the first three points are used, and the tuft sits on the third.
        dough.Hose(way[..3], .05f, .04f, Fur, .06f, wrinkled: false);
        dough.Ball(way[2], new(.09f, .13f, .09f), brown, .03f);
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // Makes 5 × 2 × 2 = 20 patches. The upper row has shares -.15, .15, .45 and so on; the
        // lower one is .24 further down, twice as far out, and half a step on at 0, .3, .6.
        for (var i = 0; i < 5; i++)
            foreach (var side in new[] { -1, 1 })
                for (var row = 0; row < 2; row++)
                    dough.Paint(back(i * .3f - .15f + row * .15f, .24f - row * .24f) + Vector3.Transform(new((.14f + row * .14f) * side, 0, 0), turned), new(.1f, .1f, .085f), patch, .2f, turned, on: trunk);
    }

    protected override void AddPattern(Dough dough, Vector3 from, Vector3 to)
    {
        // Spans shorter than .6 stay plain, since six rows would crowd on them.
        if ((to - from).Length() < .6f) return;
        var (turned, rows) = (Fins.Upright(to - from, Vector3.UnitZ), 6);
        for (var i = 0; i < rows * 4; i++)
        {
            // Four patches to a row, where i / 4 is the row, in whole numbers. For i = 5 that is
            // row 1: the angle is (1 + .5) × 90 = 135 degrees, and the height (1 + .5) / 6 = a
            // quarter of the way.
            var (sin, cos) = MathF.SinCos((i % 4 + i / 4 % 2 * .5f) * MathF.Tau / 4);
            dough.Paint(Vector3.Lerp(from, to, (i / 4 + .5f) / rows) + Vector3.Transform(new Vector3(sin, 0, cos) * .21f, turned), new(.1f, .085f, .1f), patch, .2f, turned);
        }
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.38f, .38f, .38f), Fur, .08f, turned);
        dough.Ball(ofHead(new(0, -.2f, .28f)), new(.27f, .21f, .27f), Belly, .1f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.46f * side, .16f, 0)), new(.19f, .1f, .07f), Fur, .04f, turned * Turned(0, 0, 18 * side));
            dough.Limb(ofHead(new(.14f * side, .32f, .02f)), .06f, ofHead(new(.17f * side, .58f, .02f)), .05f, Fur, .04f);
            // The knob's middle is just above the horn's end at .58, so that it swallows the end.
            dough.Ball(ofHead(new(.17f * side, .63f, .02f)), new(.095f), brown, .02f, turned);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .19f, .07f, .12f);
        face.Cheeks(.3f, -.1f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.08f * side, -.15f), new(.025f, .035f, .02f), ink, 0, turned);
        face.Mouth(Says, -.27f, .13f);
    }
}
