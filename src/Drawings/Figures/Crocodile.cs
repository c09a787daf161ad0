/*
 * Forms a crocodile that lies low, with a crest along back and tail and a long snout. The
 * constructor sets the posture, and the overrides add the parts to the Dough they are given. The
 * mouth is not drawn by Face, as it is for many others: the lower jaw is a lump of its own that
 * sinks and tips with Says.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Crocodile : Pet
{
    public Crocodile()
    {
        Hip = new(0, .46f, -.5f);
        Chest = new(0, .46f, .1f);
        HeadAt = new(0, .86f, .32f);
        Tail = [new(0, .46f, -.7f), new(0, .4f, -.94f), new(.04f, .56f, -1.14f), new(.06f, .84f, -1.14f)];
    }

    protected override Vector3 Fur => Dough.Colour(0x5DBB58);
    protected override Vector3 Belly => Dough.Colour(0xE9F2A0);
    protected override Vector3 Paws => Dough.Colour(0x4AA552);
    protected override float Stout => 1.08f;

    static readonly Vector3 crest = Dough.Colour(0xFFC94F), ink = Dough.Colour(0x2F6635), white = Dough.Colour(0xFFFDF8), pink = Dough.Colour(0xD94F78);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        dough.Hose(way, .25f, .06f, Fur, .1f, wrinkled: false);
        for (var i = 0; i < 4; i++)
        {
            // Along follows the same curve as the hose. The lift shrinks from .2 to .095 while the
            // tail thins from about .23 to .11 at these places, so each spike keeps its root just
            // under the skin.
            var at = Dough.Along(way, .12f + i * .2f) + new Vector3(0, .2f - i * .035f, 0);
            dough.Limb(at, .09f - i * .012f, at + new Vector3(0, .1f, 0), .02f, crest, .03f);
        }
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        for (var i = 0; i < 5; i++) dough.Limb(back(i * .27f - .1f, .29f), .1f, back(i * .27f - .14f, .42f), .025f, crest, .03f);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // Anything but a smile opens the mouth. The jaw then drops from -.25 to -.34 and tips by
        // 16, and the pink inside is added.
        var open = Says == Mouth.Smiles ? 0 : 1;
        if (open == 1) dough.Ball(ofHead(new(0, -.2f, .3f)), new(.28f, .1f, .4f), pink, .02f, turned * Turned(0, 8));
        dough.Ball(ofHead(new(0, -.25f - open * .09f, .28f)), new(.34f, .1f, .46f), Belly, .03f, turned * Turned(0, open * 16));
        // Taken after the jaw, because Face must get the index of the skull. The jaw adds one lump
        // when shut and two when open.
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.42f, .33f, .38f), Fur, .08f, turned);
        dough.Limb(ofHead(new(0, -.06f, .2f)), .27f, ofHead(new(0, -.08f, .6f)), .2f, Fur, .08f);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.21f * side, .28f, .07f)), new(.225f, .225f, .2f), Fur, .05f, turned);
            dough.Ball(ofHead(new(.1f * side, .06f, .68f)), new(.075f, .06f, .07f), Fur, .04f, turned);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .3f, .105f, onWhite: true);
        face.Cheeks(.34f, .02f);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.1f * side, .09f, .74f)), new(.025f, .02f, .02f), ink, 0, turned);
            // The teeth sit closer together towards the tip, from .25 at z .46 to .11 at z .76, as
            // the snout narrows.
            foreach (var (x, z) in new[] { (.11f, .76f), (.2f, .62f), (.25f, .46f) }) dough.Limb(ofHead(new(x * side, -.17f, z)), .045f, ofHead(new(x * side, -.29f, z)), .01f, white, .01f, .5f);
        }
    }
}
