/*
 * Shapes a worm as one hose along the ground that rises to the head. The constructor sets where
 * the head is, and AddBody ends the hose just under that place, so the neck follows when the head
 * moves.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Worm : Critter
{
    public Worm()
    {
        HeadAt = new(0, .92f, .5f);
        Head = new(20, 0, 0);
    }

    protected override Vector3 Skin => Dough.Colour(0xF0899A);
    protected override float Low => .26f;

    static readonly Vector3 belt = Dough.Colour(0xFFB9B4);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        // The height of the third point only: .34 when Stretches is 0 and .64 when it is 1.
        var hump = .34f + Stretches * .3f;
        dough.Hose([at(0, .1f, -1.04f), at(.04f, .16f, -.72f), at(0, hump, -.36f), at(0, .2f, .06f), at(0, .24f, .36f), at(0, headAt.Y - .14f, headAt.Z - .02f)], .07f, .2f, Skin, .01f, pieces: 20);
        // The belt is painted on two lumps counted back from the newest, so it must follow the
        // hose directly, and another number of pieces would shift it.
        dough.Paint(at(0, .2f, .1f), new(.4f, .4f, .13f), belt, .3f, turned, on: dough.Lumps - 9);
        dough.Paint(at(0, .2f, .1f), new(.4f, .4f, .13f), belt, .3f, turned, on: dough.Lumps - 8);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.3f, .29f, .29f), Skin, .06f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .13f, .04f, .095f);
        face.Cheeks(.21f, -.08f, .08f);
        face.Mouth(Says, -.1f, .1f);
    }
}
