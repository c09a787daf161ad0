/*
 * Models a sitting frog by giving Pet its own joints, feet, colours and girth, and by shaping the
 * head. The constructor sets the pose, AddCoat spots the trunk, and AddHead builds a flat skull
 * with two bulges that carry the eyes. The empty AddTail leaves it without a tail.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Frog : Pet
{
    public Frog()
    {
        Turn = -40;
        Hip = new(0, .3f, -.2f);
        Chest = new(0, .46f, .08f);
        HeadAt = new(0, .84f, .2f);
        Head = new(18, 0, 0);
        // Two pairs, each mirrored in x, and at height 0 like the ground.
        Feet = [new(.2f, 0, .42f), new(-.2f, 0, .42f), new(.42f, 0, .2f), new(-.42f, 0, .2f)];
    }

    protected override Vector3 Fur => Dough.Colour(0x4CC27C);
    protected override Vector3 Belly => Dough.Colour(0xFFF0A8);
    protected override Vector3 Paws => Dough.Colour(0x35A868);
    protected override float Stout => 1.1f;

    static readonly Vector3 spot = Dough.Colour(0x2F9E62), ink = Dough.Colour(0x256B48);

    protected override void AddTail(Dough dough, Vector3[] way) { }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        // Spots go along the back at shares 0, .4 and .8, swinging from side to side. The sideways
        // step is turned with the trunk, so that it stays sideways when the frog leans.
        foreach (var (share, x) in new[] { (0f, .12f), (.4f, -.14f), (.8f, .14f) }) dough.Paint(back(share, .3f) + Vector3.Transform(new(x, 0, 0), turned), new(.1f), spot, .3f, turned, on: trunk);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.56f, .36f, .42f), Fur, .08f, turned);
        dough.Ball(ofHead(new(0, -.17f, .1f)), new(.48f, .22f, .36f), Belly, .05f, turned);
        foreach (var side in new[] { -1, 1 }) dough.Ball(ofHead(new(.29f * side, .32f, .1f)), new(.25f, .25f, .22f), Fur, .05f, turned);
        var face = new Face(dough, head, ofHead, turned);
        // At .27 and .34 the eyes sit on the bulges, whose middles are at .29 and .32; move both
        // together.
        face.Eyes(Looks, .27f, .34f, .12f, onWhite: true);
        face.Cheeks(.43f, -.02f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.05f * side, .07f), new(.02f, .02f, .015f), ink, 0, turned);
        // A smile is drawn wider, .28 in place of .22.
        face.Mouth(Says, -.06f, Says == Mouth.Smiles ? .28f : .22f);
    }
}
