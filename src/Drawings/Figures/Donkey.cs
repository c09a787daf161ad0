/*
 * Turns a Horse into a donkey by overriding its colours and its values for neck and ears; the
 * forming itself is left to Horse.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Donkey : Horse
{
    protected override Vector3 Fur => Dough.Colour(0xA6A2B8);
    protected override Vector3 Belly => Dough.Colour(0xD6D2E2);
    protected override Vector3 Muzzle => Dough.Colour(0xF3EFF6);
    protected override Vector3 Mane => Dough.Colour(0x5F5A74);
    protected override float Neck => .08f;
    protected override float Ears => .4f;
    protected override (float Width, Vector3 Inside) Ear => (1.4f, Dough.Colour(0xE6B9CC));
}
