/*
 * Forms a caterpillar from five balls in a row, which arch and draw together as Stretches grows.
 * The head's height lifts the first ring, so that the two stay joined.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Caterpillar : Critter
{
    public Caterpillar()
    {
        Turn = -54;
        HeadAt = new(0, .84f, .6f);
        Head = new(30, 0, 0);
    }

    protected override Vector3 Skin => Dough.Colour(0x7ED957);
    protected override Vector3 Feelers => Dough.Colour(0x2FA06C);
    protected override float Low => .4f;

    static readonly Vector3 light = Dough.Colour(0xB4EC6E), foot = Dough.Colour(0xFF9A5A);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        const int rings = 5;
        for (var i = rings - 1; i >= 0; i--)
        {
            // Its back goes up and down when it creeps.
            var hump = .3f + (i == 0 ? (headAt.Y - .4f) * .5f : 0) + MathF.Sin(i * MathF.PI / (rings - 1)) * .34f * Stretches;
            // At 0 the rings are .34 apart, at 1 only .27, so the body gets shorter while its back
            // goes up.
            var z = .36f - i * (.34f - Stretches * .07f);
            var size = .31f - i * .018f;
            // A lifted ring has no feet. With Stretches 1 the heights of rings 1 to 3 are .54, .64
            // and .54, and the last one stays at .3 and keeps its pair.
            if (hump < .5f) foreach (var side in new[] { -1, 1 }) dough.Ball(at(.16f * side, .08f, z), new(.09f, .08f, .1f), foot, .02f, turned);
            dough.Ball(at(0, hump, z), new(size), i % 2 == 0 ? Skin : light, .03f, turned);
        }
    }
}
