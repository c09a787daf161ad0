/*
 * Gives a Bird the colours, crest and spread tail of a peacock. AddTail lays two rows of feathers
 * in a fan, the shorter row in front of the longer, and puts a gold and blue eye near the tip of
 * each feather. AddHead builds the skull and crest, paints white around the eyes, then adds face
 * and beak.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Its tail stands behind it like a fan, with an eye on every feather.</summary>
sealed record Peacock : Bird
{
    /// <summary>
    /// Set in the constructor, so an object initializer that sets Turn comes later and wins.
    /// </summary>
    public Peacock() => Turn = -26;

    protected override Vector3 Fur => Dough.Colour(0x2E86E0);
    protected override Vector3 Belly => Dough.Colour(0x53A8F2);
    protected override Vector3 Wing => Dough.Colour(0xF2B564);
    protected override Vector3 Tips => Dough.Colour(0xD98A45);
    protected override Vector3 Beak => Dough.Colour(0xFFC23A);
    protected override float Neck => .14f;
    protected override float Stout => .88f;

    static readonly Vector3 outer = Dough.Colour(0x2FB383), inner = Dough.Colour(0x57D09A), gold = Dough.Colour(0xFFC94A), blue = Dough.Colour(0x2F5FD0), white = Dough.Colour(0xFFFAF2);

    protected override void AddTail(Dough dough, Func<float, float, float, Vector3> from, Quaternion turned)
    {
        // The direction the body faces, given to the fins so that the fan turns along with it.
        var flat = Vector3.Transform(Vector3.UnitZ, turned);
        foreach (var (count, far, back, colour) in new[] { (11, 1.2f, -.5f, outer), (8, .84f, -.4f, inner) })
            for (var i = 0; i < count; i++)
            {
                // Spreads the row evenly from -1.75 to 1.75 radians, in steps of .35 for eleven
                // feathers and .5 for eight. That is a little over a quarter turn to either side,
                // so the outermost dip below the root. A row needs at least two.
                var (sin, cos) = MathF.SinCos((i - (count - 1) / 2f) * 3.5f / (count - 1));
                Vector3 Along(float share, float near = 0) => from(sin * far * share, .26f + cos * far * share, back + near);
                dough.Fin(Along(.1f), Along(1), .19f, flat, .06f, colour, .015f);
                dough.Ball(Along(.86f, .06f), new(.1f, .1f, .03f), gold, .01f, turned);
                // Blue is centred .03 nearer than gold and is smaller, so a gold rim stays visible
                // around it.
                dough.Ball(Along(.86f, .09f), new(.06f, .06f, .025f), blue, .005f, turned, .5f);
            }
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.42f, .41f, .4f), Fur, .08f, turned);
        foreach (var x in new[] { -.14f, 0, .14f })
        {
            // The stems start at .4 of their final x and so fan out to the three knobs.
            dough.Limb(ofHead(new(x * .4f, .36f, 0)), .025f, ofHead(new(x, .6f, -.04f)), .02f, blue, .01f);
            dough.Ball(ofHead(new(x, .62f, -.04f)), new(.06f), inner, .01f);
        }
        foreach (var side in new[] { -1, 1 }) dough.Paint(ofHead(new(.2f * side, .03f, .34f)), new(.17f, .2f, .3f), white, .14f, turned, on: head);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .05f, .12f);
        face.Cheeks(.32f, -.12f);
        AddBeak(dough, ofHead, turned, -.09f, .42f, new(.08f, .055f, .13f));
    }
}
