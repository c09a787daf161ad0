/*
 * Poses a bird for swimming: the constructor sets turn, head, hip and chest before a derived
 * constructor runs, and the tail is a short limb that rises backwards and tapers.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>It lies on the water as a boat does.</summary>
abstract record WaterBird : Bird
{
    protected WaterBird()
    {
        Turn = -66;
        Head = new(34, 0, 0);
        Hip = new(0, .5f, -.4f);
        Chest = new(0, .55f, .08f);
        HeadAt = new(0, 1.12f, .2f);
    }

    protected override bool Swims => true;

    protected override void AddTail(Dough dough, Func<float, float, float, Vector3> from, Quaternion turned) => dough.Limb(from(0, .04f, -.16f), .22f, from(0, .3f, -.52f), .05f, Fur, .1f);
}
