/*
 * Builds a fish from a flat body, thin fins and a head in a colour of its own. AddBody sets the
 * order: tail and upright fins, body, pattern, then side fins. SilverFish reuses the shape and
 * replaces the colours and AddPattern.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

record TropicalFish : Critter
{
    public TropicalFish()
    {
        Turn = -60;
        HeadAt = new(0, .8f, .1f);
        Head = new(10, 0, 0);
    }

    protected override Vector3 Skin => Dough.Colour(0xFF9A2B);
    protected override float Low => .7f;

    protected virtual Vector3 Fins => Dough.Colour(0xFF6B3D);
    protected virtual Vector3 Mask => Dough.Colour(0xFFC23A);

    static readonly Vector3 light = Dough.Colour(0xFFFDF6);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        var sways = Stretches * .3f;
        // Points across the body, so the tail, back and belly fins are thin from side to side and
        // show their broad faces in profile.
        var flat = Vector3.Transform(Vector3.UnitX, turned);
        // The two lobes end at 1.16 and .44 in height. Both tips swing the same way, by .3 when
        // Stretches is 1.
        foreach (var up in new[] { -1, 1 }) dough.Fin(at(0, .8f, -.5f), at(sways, .8f + .36f * up, -1.08f), .2f, flat, .07f, Fins, .04f);
        dough.Fin(at(0, 1.06f, -.06f), at(0, 1.5f, -.42f), .26f, flat, .07f, Fins, .04f);
        dough.Fin(at(0, .5f, -.1f), at(0, .16f, -.4f), .18f, flat, .07f, Fins, .04f);
        dough.Ball(at(0, .8f, -.14f), new(.36f, .48f, .6f), Skin, .06f, turned);
        // Comes after the body ball, so that there is something to paint, and before the side
        // fins.
        AddPattern(dough, at, turned);
        // Stretching draws the tips in, from .62 to .47 at 1, while Wings raises them by .2 for
        // each unit.
        foreach (var side in new[] { -1, 1 }) dough.Fin(at(.32f * side, .68f, -.06f), at((.62f - sways * .5f) * side, .5f + Wings * .2f, -.32f), .14f, flat, .06f, Fins, .03f);
    }

    /// <summary>
    /// The half width of .6 goes past the body's .36, so one stroke makes a band on both flanks.
    /// </summary>
    protected virtual void AddPattern(Dough dough, Func<float, float, float, Vector3> at, Quaternion turned) => dough.Paint(at(0, .8f, -.42f), new(.6f, .7f, .1f), light, .2f, turned);

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        // Uses Mask and not Skin, which sets the face off from the body.
        dough.Ball(ofHead(default), new(.42f, .44f, .42f), Mask, .08f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .2f, .06f, .13f, onWhite: true);
        face.Cheeks(.3f, -.14f, .1f);
        face.Mouth(Says, -.18f, .12f);
    }
}

/// <summary>Row upon row of shining scales.</summary>
sealed record SilverFish : TropicalFish
{
    protected override Vector3 Skin => Dough.Colour(0xB9CDEB);
    protected override Vector3 Fins => Dough.Colour(0x8FA9D6);
    protected override Vector3 Mask => Dough.Colour(0xD6E3F6);

    static readonly Vector3 shine = Dough.Colour(0xFFFFFF);

    /// <summary>
    /// Does not call the base, so the scales replace the light band.
    /// </summary>
    protected override void AddPattern(Dough dough, Func<float, float, float, Vector3> at, Quaternion turned)
    {
        // Six rows climb from .5 to 1.1. Odd rows lie .07 further back, half the .14 between
        // scales, so the rows interlock.
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 5; i++) dough.Paint(at(0, .5f + row * .12f, .04f - i * .14f - row % 2 * .07f), new(.6f, .05f, .055f), shine, .3f, turned);
    }
}
