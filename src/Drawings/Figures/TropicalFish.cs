using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record TropicalFish : Critter
{
    public TropicalFish()
    {
        Turn = -60;
        HeadAt = new(0, .8f, .1f);
        Head = new(10, 0, 0);
    }

    protected override Vector3 Skin => Dough.Colour(0xFF9A2B);
    protected override float Low => .7f;

    static readonly Vector3 fin = Dough.Colour(0xFF6B3D), mask = Dough.Colour(0xFFC23A), light = Dough.Colour(0xFFFDF6);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        var sways = Stretches * .3f;
        var flat = Vector3.Transform(Vector3.UnitX, turned);
        foreach (var up in new[] { -1, 1 }) dough.Fin(at(0, .8f, -.5f), at(sways, .8f + .36f * up, -1.08f), .2f, flat, .07f, fin, .04f);
        dough.Fin(at(0, 1.06f, -.06f), at(0, 1.5f, -.42f), .26f, flat, .07f, fin, .04f);
        dough.Fin(at(0, .5f, -.1f), at(0, .16f, -.4f), .18f, flat, .07f, fin, .04f);
        dough.Ball(at(0, .8f, -.14f), new(.36f, .48f, .6f), Skin, .06f, turned);
        dough.Paint(at(0, .8f, -.42f), new(.6f, .7f, .1f), light, .2f, turned);
        foreach (var side in new[] { -1, 1 }) dough.Fin(at(.32f * side, .68f, -.06f), at((.62f - sways * .5f) * side, .5f + Wings * .2f, -.32f), .14f, flat, .06f, fin, .03f);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.42f, .44f, .42f), mask, .08f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .06f, .13f, onWhite: true);
        face.Cheeks(.3f, -.14f, .1f);
        face.Mouth(Says, -.18f, .12f);
    }
}
