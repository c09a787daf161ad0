/*
 * Models a flamingo by handing Bird its colours, proportions and joints, and by shaping the neck
 * and head itself. The constructor sets the joints, and AddNeck and AddHead only add lumps to the
 * Dough they get. Places on the head go through ofHead, so they follow wherever the head is put
 * and turned.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Flamingo : Bird
{
    public Flamingo()
    {
        Hip = new(0, .86f, -.24f);
        Chest = new(0, .92f, .06f);
        HeadAt = new(0, 1.36f, .16f);
    }

    protected override Vector3 Fur => Dough.Colour(0xFF8FB4);
    protected override Vector3 Belly => Dough.Colour(0xFFB3CC);
    protected override Vector3 Wing => Dough.Colour(0xFF7AA6);
    protected override Vector3 Tips => Dough.Colour(0xE8507F);
    protected override Vector3 Toes => Dough.Colour(0xF0668F);
    protected override Vector3 Beak => Dough.Colour(0xFFF0E4);
    protected override float Neck => .42f;
    protected override float Stout => .9f;
    protected override float Legs => .045f;

    static readonly Vector3 dark = Dough.Colour(0x3D3450);

    protected override void AddNeck(Dough dough, Vector3[] way) => dough.Hose(way, .17f, .1f, Fur, .12f, wrinkled: false);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // Read before the skull is added, so it is the skull's number, which Face is given.
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.33f, .31f, .32f), Fur, .05f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .16f, .06f, .095f);
        face.Cheeks(.25f, -.08f, .1f, Tips);
        // No mouth is drawn on the face: unless it smiles, a dark ball under the beak does for an
        // open one.
        if (Says != Mouth.Smiles) dough.Ball(ofHead(new(0, -.22f, .36f)), new(.06f, .05f, .08f), dark, .02f, turned);
        dough.Hose([ofHead(new(0, -.06f, .3f)), ofHead(new(0, -.08f, .44f)), ofHead(new(0, -.16f, .52f))], .1f, .075f, Beak, .02f, wrinkled: false);
        // Starts at .077, a little thicker than the .075 at which the beak ends, so that the dark
        // tip covers that end.
        dough.Limb(ofHead(new(0, -.17f, .525f)), .077f, ofHead(new(0, -.27f, .5f)), .03f, dark, .01f, .5f);
    }
}
