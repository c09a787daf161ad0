/*
 * Forms a butterfly whose wings fold by the inherited Wings, and a blue one that changes nothing
 * but colours. AddBody lays three flat ovals on each other for each of the four wings, then adds
 * the trunk between them. The colours are read through virtual properties, so a new kind needs no
 * form of its own.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record Butterfly : Critter
{
    public Butterfly()
    {
        Turn = -16;
        HeadAt = new(0, 1.12f, .1f);
        Head = new(6, 0, 0);
    }

    protected override Vector3 Skin => Dough.Colour(0x8A66C9);
    protected override Vector3 Feelers => Dough.Colour(0x54406A);
    protected override float Low => 1.02f;

    protected virtual Vector3 Pattern => Dough.Colour(0xF5483C);
    protected virtual Vector3 Edge => Dough.Colour(0x6A4AA8);

    static readonly Vector3 light = Dough.Colour(0xFFD75E);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, size) in new[] { (.62f, 1.16f, 1), (.5f, .5f, .76f) })
            {
                // They close behind its back.
                var (sin, cos) = MathF.SinCos((.3f + (.5f - Wings) * .5f) * 1.1f);
                // Along runs out and back over the wing, and front stands at a right angle to it.
                // Wings of .5 gives an angle of .33, about 19 degrees; 1 gives 3 degrees, almost
                // flat.
                Vector3 OnWing(float along, float up, float front) => at((.06f + along * cos + front * sin) * side, up, -.12f - along * sin + front * cos);
                // The ovals need the same angle as their places, here in degrees, or they would
                // stand out of the wing. A y above 1 means the upper pair, which leans the other
                // way than the lower.
                var flat = turned * Turned(side * MathF.Atan2(sin, cos) * 180 / MathF.PI, 0, side * (y > 1 ? -34 : 40));
                dough.Ball(OnWing(x, y, 0), new(.46f * size, .52f * size, .07f), Edge, .03f, flat);
                dough.Ball(OnWing(x * 1.02f, y, .05f), new(.34f * size, .4f * size, .05f), Pattern, .02f, flat);
                // The layers lie at 0, .05 and .1 in front of the wing, so that none hides in the
                // one below.
                dough.Ball(OnWing(x * 1.16f, y + (y > 1 ? .12f : -.08f), .1f), new(.13f * size, .15f * size, .035f), light, .02f, flat);
            }
        dough.Limb(at(0, .98f, 0), .17f, at(0, .34f, -.02f), .1f, Skin, .03f);
    }
}

sealed record BlueButterfly : Butterfly
{
    protected override Vector3 Skin => Dough.Colour(0x4E86E0);
    protected override Vector3 Pattern => Dough.Colour(0x4FC3FF);
    protected override Vector3 Edge => Dough.Colour(0x2F62C9);
}
