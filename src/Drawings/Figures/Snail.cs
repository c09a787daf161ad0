/*
 * Builds a snail from a flat sole, a neck, a spiral house and a head with eyes on stalks. The
 * constructor sets where the head is held, and AddBody leads the neck up to the place it is
 * handed. AddHead then works in the head's own space.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Snail : Critter
{
    public Snail()
    {
        HeadAt = new(0, .82f, .74f);
        Head = new(24, 0, 0);
    }

    protected override Vector3 Skin => Dough.Colour(0xFFC078);
    protected override float Low => .36f;

    static readonly Vector3 sole = Dough.Colour(0xFFA35E), outside = Dough.Colour(0xB0623C), inside = Dough.Colour(0xFFC184);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        // Stretching lengthens the tail only: 0 ends it at -.84 and 1 at -.94.
        var tail = -.84f - Stretches * .1f;
        dough.Hose([at(0, .07f, tail), at(0, .12f, -.4f), at(0, .16f, .1f), at(0, .17f, .5f)], .06f, .2f, sole, .08f, wrinkled: false);
        dough.Hose([at(0, .17f, .46f), at(0, .34f, .66f), at(0, headAt.Y - .1f, headAt.Z)], .2f, .21f, Skin, .1f, wrinkled: false);
        // Its house is rolled up like dough, and bulges to both sides.
        const int pieces = 34;
        // Share runs from 0 at the rim to 1 at the centre, through 2.2 turns. The radius shrinks
        // from .42 to about .025, and the centre is pushed .2 to one side.
        Vector3 Along(float share)
        {
            var (sin, cos) = MathF.SinCos(share * MathF.Tau * 2.2f - .9f);
            var far = .42f * (1 - share * .94f);
            return at(share * .2f, .7f + sin * far, -.14f + cos * far);
        }
        for (var i = 0; i < pieces; i++)
        {
            // The cast matters: whole division would make each share 0.
            var share = (float)i / pieces;
            // A piece ends at .255 because the next begins .16 / 34, about .005, thinner than .26;
            // so the roll tapers without steps. Only the first piece melts much, into the body,
            // which keeps the later windings distinct.
            dough.Limb(Along(share), .26f - share * .16f, Along(share + 1f / pieces), .255f - share * .16f, Vector3.Lerp(outside, inside, share), i == 0 ? .05f : .008f, .3f);
        }
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.36f, .32f, .33f), Skin, .1f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Limb(ofHead(new(.15f * side, .2f, 0)), .08f, ofHead(new(.22f * side, .5f, .02f)), .075f, Skin, .06f);
            dough.Ball(ofHead(new(.23f * side, .58f, .02f)), new(.18f, .19f, .17f), Skin, .04f, turned);
        }
        var face = new Face(dough, head, ofHead, turned);
        // The eyes are set at the height of the balls on the stalks, .58, not on the face.
        face.Eyes(Looks, .235f, .58f, .105f, onWhite: true);
        face.Cheeks(.24f, -.06f, .1f);
        face.Mouth(Says, -.06f, .14f);
    }
}
