/*
 * Turns a horse into a unicorn with pale colours, a horn, and a mane and tail in six colours. Tail
 * and mane each walk through the rainbow and shape one lock per colour, shifting it a little with
 * the index. All locks go through AddLock, which keeps them off the ground.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Unicorn : Horse
{
    protected override Vector3 Fur => Dough.Colour(0xFFFBFF);
    protected override Vector3 Belly => Dough.Colour(0xFFFFFF);
    protected override Vector3 Paws => Dough.Colour(0xC9A0F0);
    protected override Vector3 Muzzle => Dough.Colour(0xFFDCEA);

    static readonly Vector3 gold = Dough.Colour(0xFFC63D), groove = Dough.Colour(0xF09A2E);

    static readonly Vector3[] rainbow = [Dough.Colour(0xFF8FC0), Dough.Colour(0xFFB98A), Dough.Colour(0xFFE07A), Dough.Colour(0x96E3B4), Dough.Colour(0x86CDFF), Dough.Colour(0xBE9CFF)];

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        // Only the level part of the tail's direction counts. It needs two points that don't lie
        // straight above each other, or there is no direction left to normalize.
        var (root, back) = (way[0], Vector3.Normalize((way[1] - way[0]) with { Y = 0 }));
        for (var i = 0; i < rainbow.Length; i++)
        {
            // Each lock starts nearer to the body than the one before, from .46 down to .185, so
            // the colours lie side by side and don't cover each other.
            var far = .46f - i * .055f;
            AddLock(dough, rainbow[i], [root, root + back * far + new Vector3(0, .18f - i * .05f, 0), root + back * (far + .06f) + new Vector3(0, -.2f, 0), root + back * (far + .14f) + new Vector3(0, -.44f + i * .03f, 0)]);
        }
    }

    protected override void AddMane(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // It falls to the side that we see, and over the forehead.
        for (var i = 0; i < rainbow.Length; i++)
        {
            var behind = i * .09f;
            AddLock(dough, rainbow[i], [ofHead(new(0, .42f - behind * .4f, -behind * .6f)), ofHead(new(.27f, .38f - behind * .5f, -.1f - behind)), ofHead(new(.35f, .02f - behind * .2f, -.14f - behind * 1.2f)), ofHead(new(.36f, -.34f + behind * .3f, -.06f - behind * 1.5f))]);
        }
        foreach (var side in new[] { -1, 1 }) AddLock(dough, rainbow[side + 1], [ofHead(new(0, .42f, .04f)), ofHead(new(.13f * side, .42f, .26f)), ofHead(new(.3f * side, .28f, .33f))]);
        // A share of 0 is the foot of the horn and 1 its tip; the grooves use it too, at .16, .36,
        // .56 and .76, and so stay on the horn if it is moved.
        Vector3 OfHorn(float share) => ofHead(new(0, .38f + share * .42f, .24f + share * .14f));
        dough.Limb(OfHorn(0), .1f, OfHorn(1), .02f, gold, .01f, .6f);
        for (var i = 0; i < 4; i++) dough.Paint(OfHorn(.16f + i * .2f), new(.2f, .016f, .2f), groove, .5f, turned * Turned(0, 20, 24));
    }

    /// <summary>
    /// Points below .08 are raised to that height, so a long lock on a low head bends along the
    /// ground.
    /// </summary>
    static void AddLock(Dough dough, Vector3 colour, Vector3[] way) => dough.Hose([.. way.Select(p => p with { Y = MathF.Max(p.Y, .08f) })], .13f, .04f, colour, 0, wrinkled: false);
}
