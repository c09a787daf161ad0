/*
 * Gives a Pet the colours, thick tail and broad head of an otter. The tail takes its start and
 * direction from the way it is handed, but then follows a course of its own. The head is laid down
 * from fur to pale muzzle, then face and nose.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Otter : Pet
{
    protected override Vector3 Fur => Dough.Colour(0xA36A4A);
    protected override Vector3 Belly => Dough.Colour(0xF3D9BC);
    protected override Vector3 Paws => dark;

    static readonly Vector3 dark = Dough.Colour(0x7C4B36), nose = Dough.Colour(0x3A2433);

    // It is thick, and as long as the rest of the otter.
    protected override void AddTail(Dough dough, Vector3[] way)
    {
        // Needs two points that differ in x or z, since a zero vector has no direction.
        var back = Vector3.Normalize((way[1] - way[0]) with { Y = 0 });
        // The pattern is there to name the point inside one expression; it matches whatever comes.
        // Heights stop at .1: a start at .25 lowered by .2 gives .05, which becomes .1.
        Vector3 At(float far, float up) => way[0] + back * far is var at ? at with { Y = MathF.Max(.1f, at.Y + up) } : default;
        dough.Hose([way[0], At(.3f, -.12f), At(.65f, -.2f), At(.95f, -.1f)], .17f, .06f, Fur, .08f, wrinkled: false);
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.48f, .38f, .42f), Fur, .08f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Ball(ofHead(new(.42f * side, .22f, -.04f)), new(.1f, .1f, .07f), dark, .03f, turned);
            dough.Ball(ofHead(new(.15f * side, -.15f, .32f)), new(.2f, .15f, .16f), Belly, .05f, turned);
        }
        dough.Ball(ofHead(new(0, -.25f, .2f)), new(.26f, .14f, .22f), Belly, .08f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .23f, .07f, .12f);
        face.Cheeks(.38f, -.08f);
        face.Mouth(Says, -.26f, .13f);
        dough.Ball(ofHead(new(0, -.04f, .5f)), new(.11f, .07f, .05f), nose, .01f, turned, .8f);
    }
}
