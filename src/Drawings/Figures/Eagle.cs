/*
 * Shapes an eagle on top of Bird: brown by its colours, with a white neck and head, and a hooked
 * beak that shows what the face says in place of a drawn mouth.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Eagle : Bird
{
    protected override Vector3 Fur => Dough.Colour(0x8A5A44);
    protected override Vector3 Belly => Dough.Colour(0xA87252);
    protected override Vector3 Wing => Dough.Colour(0x74483A);
    protected override Vector3 Tips => Dough.Colour(0x573530);
    protected override Vector3 Beak => Dough.Colour(0xFFC12E);
    protected override float Stout => 1.06f;
    protected override float WingLong => .8f;

    static readonly Vector3 white = Dough.Colour(0xFFFCF6), brow = Dough.Colour(0xD9CFD6), dark = Dough.Colour(0xC4862A);

    protected override void AddNeck(Dough dough, Vector3[] way) => dough.Limb(Vector3.Lerp(way[0], way[^1], .35f), .36f, Vector3.Lerp(way[0], way[^1], .8f), .3f, white, .05f);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.45f, .43f, .43f), white, .08f, turned);
        // Three tufts behind the head, each lower and flatter than the one before: from root to
        // tip they rise by .12, .08 and .04.
        for (var i = 0; i < 3; i++) dough.Limb(ofHead(new(0, .3f - i * .12f, -.2f - i * .08f)), .14f, ofHead(new(0, .42f - i * .16f, -.5f - i * .04f)), .04f, white, .05f);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .04f, .115f);
        // The inner ends are lower, .15 against .2, which gives a stern look. Other looks get no
        // brow here.
        if (Looks == Eyes.Open) foreach (var side in new[] { -1, 1 }) face.Draw(brow, .035f, new(.09f * side, .15f), new(.2f * side, .2f), new(.32f * side, .2f));
        face.Cheeks(.33f, -.12f);
        // Only the lower half of the beak moves: its middle is at -.2 for a smile and at -.28 for
        // anything else, None included.
        var open = Says == Mouth.Smiles ? 0 : .08f;
        dough.Ball(ofHead(new(0, -.2f - open, .42f)), new(.09f, .05f, .12f), dark, .02f, turned);
        dough.Hose([ofHead(new(0, -.09f, .38f)), ofHead(new(0, -.09f, .52f)), ofHead(new(0, -.16f, .6f)), ofHead(new(0, -.26f, .58f))], .11f, .025f, Beak, .02f, wrinkled: false, gloss: .3f);
    }
}
