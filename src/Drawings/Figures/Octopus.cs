/*
 * Forms an octopus with six arms, and also its head or an arm alone. AddHead serves both the whole
 * figure and FormHead, and AddArm serves both AddHand and OctopusPieces, so a change to either
 * shows in the whole animal and in its pieces.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Octopus : ManyArmed
{
    protected override Vector3 Skin => skin;
    protected override int Arms => 6;
    protected override (float, float) Thick => (.15f, .07f);

    static readonly Vector3 skin = Dough.Colour(0xFF8450), light = Dough.Colour(0xFFC09C), blush = Dough.Colour(0xF04F52);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(new(0, 0, 0)), new(.54f, .46f, .5f), Skin, .1f, turned);
        dough.Ball(ofHead(new(0, .36f, -.06f)), new(.6f, .56f, .57f), Skin, .2f, turned, .3f);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .23f, .16f, .13f, onWhite: true);
        face.Cheeks(.4f, -.06f, colour: blush);
        face.Mouth(Says, -.08f, .24f);
    }

    /// <summary>Without any arms.</summary>
    public Dough FormHead()
    {
        // The points are passed through as they are and nothing is turned, so the head's middle
        // lies at the origin.
        var dough = new Dough();
        AddHead(dough, p => p, Quaternion.Identity);
        return dough;
    }

    protected override void AddHand(Dough dough, Vector3[] way) => AddArm(dough, way);

    public static void AddArm(Dough dough, Vector3[] way)
    {
        dough.Hose(way, .15f, .09f, skin, .05f, wrinkled: false, pieces: 8);
        // The suckers sit at .55, .69, .83 and .97 of the way and shrink from .055 to .037. A
        // fifth would fall at 1.11, beyond the end.
        for (var i = 0; i < 4; i++) dough.Ball(Dough.Along(way, .55f + i * .14f) + new Vector3(0, 0, .1f - i * .012f), new(.055f - i * .006f), light, .02f);
    }
}
