/*
 * Builds a cricket's legs, trunk and wings; the head comes from Critter, which adds it after the
 * body. The legs are laid down before the trunk so that the trunk flows into them. Within the
 * body, Stretches moves only the hind legs.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Cricket : Critter
{
    public Cricket() => HeadAt = new(0, .78f, .46f);

    protected override Vector3 Skin => Dough.Colour(0x9AD94E);
    protected override Vector3 Feelers => Dough.Colour(0x4F9E48);

    static readonly Vector3 wing = Dough.Colour(0x5DBB5A), leg = Dough.Colour(0x76C748);

    protected override void AddBody(Dough dough, Func<float, float, float, Vector3> at, Vector3 headAt, Quaternion turned)
    {
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var z in new[] { .16f, -.1f }) dough.Limb(at(.18f * side, .36f, z), .055f, at(.28f * side, .07f, z + .08f), .05f, leg, .02f);
            // It could jump at any moment.
            var knee = at(.4f * side, 1.04f + Stretches * .1f, -.72f);
            // As Stretches goes from 0 to 1, the knee rises from 1.04 to 1.14 and the heel slides
            // back from -.8 to -1. Shin and foot use the same shift, so they stay joined.
            dough.Limb(at(.26f * side, .44f, -.26f), .13f, knee, .07f, leg, .03f);
            dough.Limb(knee, .06f, at(.42f * side, .08f, -.8f - Stretches * .2f), .05f, leg, .01f);
            dough.Limb(at(.42f * side, .07f, -.8f - Stretches * .2f), .055f, at(.42f * side, .06f, -.64f - Stretches * .2f), .05f, leg, .01f);
        }
        dough.Limb(at(0, .5f, .06f), .3f, at(0, .42f, -.72f), .14f, Skin, .04f);
        foreach (var side in new[] { -1, 1 }) dough.Fin(at(.1f * side, .76f, 0), at(.13f * side, .58f, -1.02f), .17f, Vector3.Transform(new(.5f * side, 1, 0), turned), .06f, wing, .02f);
    }
}
