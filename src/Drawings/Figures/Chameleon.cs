/*
 * Forms a chameleon on its branch, from the branch and the rolled tail to the body, legs and neck,
 * and then the head. Stretches loosens the tail and sets the feet further apart. AddHead calls
 * AddFeelers itself, and here that adds a crest instead of feelers.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>It sits on a branch, with its tail rolled up and an eye for each side.</summary>
sealed record Chameleon : Critter
{
    public Chameleon()
    {
        Turn = -62;
        HeadAt = new(0, .98f, .56f);
        Head = new(22, 0, 0);
    }

    protected override Vector3 Skin => Dough.Colour(0x6CCB52);
    protected override float Low => .84f;

    static readonly Vector3 stripe = Dough.Colour(0xB7E65C), belly = Dough.Colour(0xCDEB8A), bark = Dough.Colour(0x9A6A45), leaf = Dough.Colour(0x4FA84E);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        dough.Hose([at(0, .06f, -1.2f), at(0, .12f, -.4f), at(0, .1f, .5f), at(0, .16f, 1.2f)], .12f, .09f, bark, .02f);
        // Its ends turn with the animal, but its broad side is given as plain UnitZ and keeps
        // facing the viewer.
        dough.Fin(at(0, .16f, 1.1f), at(.1f, .46f, 1.34f), .12f, Vector3.UnitZ, .04f, leaf, .01f);
        // Rolled up like a snail's house.
        const int pieces = 22;
        Vector3 Along(float share)
        {
            // The roll makes 1.6 turns while its radius shrinks from .34 to .07. Stretches adds up
            // to .04 to all of it.
            var (sin, cos) = MathF.SinCos(1.4f - share * MathF.Tau * 1.6f);
            var far = .34f * (1 - share * .8f) + Stretches * .04f;
            return at(0, .46f + sin * far, -.86f - cos * far);
        }
        dough.Hose([at(0, .68f, -.4f), at(0, .78f, -.64f), Along(0)], .17f, .11f, Skin, .06f, wrinkled: false);
        // Each piece ends as thick as the next one begins, .107 after .11, so the tail tapers
        // without steps. The hose above ends at .11 to meet the first.
        for (var i = 0; i < pieces; i++) dough.Limb(Along((float)i / pieces), .11f - i * .003f, Along((i + 1f) / pieces), .107f - i * .003f, Skin, .008f);
        // Taken after the branch and the tail, so that belly and stripes do not colour them.
        var trunk = dough.Lumps;
        dough.Ball(at(0, .66f, -.06f), new(.3f, .36f, .54f), Skin, .1f, turned);
        dough.Paint(at(0, .4f, -.04f), new(.4f, .16f, .6f), belly, .5f, turned, on: trunk);
        foreach (var z in new[] { -.36f, -.08f, .2f }) dough.Paint(at(0, .8f, z), new(.5f, .26f, .07f), stripe, .5f, turned, on: trunk);
        // The spines follow the curve of the back: the middle one is at 1.02, the outer ones at
        // .915.
        for (var i = 0; i < 7; i++) dough.Ball(at(0, 1.02f - MathF.Abs(i - 3) * .035f, -.42f + i * .13f), new(.05f, .07f, .06f), stripe, .04f);
        foreach (var side in new[] { -1, 1 })
            foreach (var (z, steps) in new[] { (.26f, .1f), (-.32f, -.1f) })
            {
                var knee = at(.36f * side, .52f, z + steps);
                dough.Limb(at(.2f * side, .58f, z), .1f, knee, .08f, Skin, .05f);
                // The feet come back in from the knees to .14 and y .2, the top of the branch.
                dough.Limb(knee, .08f, at(.14f * side, .2f, z + steps * (1 + Stretches)), .085f, Skin, .03f);
            }
        // Ends a little below and behind the head's middle, so the neck reaches into the head
        // wherever that is moved up, down or forward.
        dough.Limb(at(0, .74f, .24f), .24f, at(0, headAt.Y - .08f, headAt.Z - .12f), .22f, Skin, .1f);
    }

    protected override void AddFeelers(Dough dough, Func<Vector3, Vector3> ofHead) => dough.Ball(ofHead(new(0, .34f, -.16f)), new(.16f, .26f, .26f), stripe, .1f, gloss: .1f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.4f, .36f, .4f), Skin, .08f, turned);
        AddFeelers(dough, ofHead);
        foreach (var side in new[] { -1, 1 }) dough.Ball(ofHead(new(.26f * side, .1f, .2f)), new(.2f, .2f, .2f), stripe, .03f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .27f, .11f, .12f, onWhite: true);
        face.Cheeks(.28f, -.14f, .1f);
        face.Mouth(Says, -.16f, .2f);
    }
}
