/*
 * Models a scorpion out of four pairs of legs, a trunk, an arched tail with its sting, and two
 * claws with two fingers each. AddBody places all of these through the function it is given, and
 * Stretches moves the feet.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Scorpion : Critter
{
    public Scorpion()
    {
        // These are starting values: an initialiser or a "with" runs later and replaces them.
        Turn = -40;
        HeadAt = new(0, .58f, .38f);
    }

    protected override Vector3 Skin => Dough.Colour(0xF0A04E);
    protected override float Low => .46f;

    static readonly Vector3 claw = Dough.Colour(0xE07A3C), sting = Dough.Colour(0x7A3E4E);

    protected override void AddFeelers(Dough dough, Func<Vector3, Vector3> ofHead) { }

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        for (var i = 0; i < 4; i++)
            foreach (var side in new[] { -1, 1 })
            {
                // Neighbouring legs, and the two of a pair, shift their feet in opposite
                // directions, by .06 times Stretches; at 0 they stand evenly.
                var z = .1f - i * .2f;
                dough.Hose([at(.2f * side, .3f, z), at(.52f * side, .42f, z * 1.2f), at(.66f * side, .06f, z * 1.4f + Stretches * (i % 2 * .12f - .06f) * side)], .05f, .045f, claw, .02f, wrinkled: false, pieces: 6);
            }
        dough.Ball(at(0, .36f, -.2f), new(.36f, .26f, .54f), Skin, .04f, turned);
        // The tail bends over its back, piece by piece, and the sting looks where it goes.
        for (var i = 0; i < 6; i++)
        {
            // The angle runs from -.9 to 1.7 radians: the first piece is at height .43 behind the
            // trunk, the sixth at about 1.5 and farther forward, right where the sting begins.
            var (sin, cos) = MathF.SinCos(-.9f + i * .52f);
            dough.Ball(at(0, .9f + sin * .6f, -.72f - cos * .34f), new(.19f - i * .014f), i % 2 == 0 ? Skin : claw, .03f);
        }
        dough.Hose([at(0, 1.5f, -.62f), at(0, 1.5f, -.42f), at(0, 1.3f, -.28f)], .1f, .02f, sting, .02f, wrinkled: false, gloss: .5f);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Hose([at(.28f * side, .32f, .2f), at(.74f * side, .36f, .3f), at(.72f * side, .3f, .62f)], .08f, .09f, claw, .03f, wrinkled: false, pieces: 7);
            // The fingers part by .2 to either side, then close in to .1 at their tips.
            foreach (var pinch in new[] { -1, 1 }) dough.Hose([at(.72f * side, .3f, .66f), at((.72f + pinch * .2f) * side, .36f + pinch * .1f, .82f), at((.72f + pinch * .1f) * side, .36f + pinch * .07f, 1.06f)], .13f, .04f, claw, .02f, wrinkled: false, pieces: 7);
        }
    }
}
