/*
 * Forms a crab and keeps its poses by name. The table is built once, from the inherited poses and
 * two that are set by hand. When a crab is formed, AddHead makes the broad body with its face and
 * AddHand ends an arm in a pincer.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

sealed record Crab : ManyArmed
{
    protected override bool Walks => true;
    protected override Vector3 Skin => Dough.Colour(0xF4503F);
    protected override int Arms => 6;
    protected override (float, float) Thick => (.085f, .03f);

    static readonly Vector3 light = Dough.Colour(0xFFB58A), blush = Dough.Colour(0xC92A3E);

    /// <summary>It doesn't swim, but it is quick.</summary>
    public static Dictionary<string, SeaAnimal> All { get; } = new(Poses(new Crab()))
    {
        // Set through the indexer, so a pose of the same name from Poses is replaced; Add would
        // throw.
        ["rests"] = new Crab { Turn = new(-6, 6, 0), Left = new(.5f, .62f, .2f), Right = new(-.5f, .62f, .2f) },
        ["swims"] = new Crab { Turn = new(-24, 4, 12), Head = new(10, 0, 0), Spread = 1, Lift = .3f, Drift = new(.3f, 0, 0), Left = new(.75f, .35f, .1f), Right = new(-.9f, .1f, .2f) },
    };

    // Its eyes are on stalks.
    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.8f, .5f, .55f), Skin, .08f, turned, .3f);
        dough.Ball(ofHead(new(0, -.2f, .08f)), new(.62f, .32f, .5f), light, .05f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Limb(ofHead(new(.24f * side, .3f, .12f)), .08f, ofHead(new(.27f * side, .62f, .16f)), .08f, Skin, .06f);
            // This ball reaches down to .51 and hides the stalk's end at .62. The eyes are placed
            // at nearly the same x and y, so move them together.
            dough.Ball(ofHead(new(.27f * side, .72f, .16f)), new(.2f, .21f, .18f), Skin, .03f, turned);
        }
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .27f, .73f, .12f, onWhite: true);
        face.Cheeks(.5f, .06f, colour: blush);
        face.Mouth(Says, .04f, .27f);
    }

    protected override void AddHand(Dough dough, Vector3[] way)
    {
        // The arm stops at way[^2]; the last point only tells where the pincer aims. So there must
        // be three points or more, and the last two must differ or Normalize has no direction to
        // give.
        dough.Hose(way[..^1], .1f, .08f, Skin, .05f, wrinkled: false, pieces: 6);
        var (at, on) = (way[^2], Vector3.Normalize(way[^1] - way[^2]));
        // The fixed vector points nearly at the viewer, so the claws part across the picture. An
        // arm along (1, 0, 0) gives about (0, -.96, .29).
        var aside = Vector3.Normalize(Vector3.Cross(on, new(.1f, .3f, 1)));
        dough.Ball(at + on * .1f, new(.2f), Skin, .06f);
        dough.Fin(at + on * .12f + aside * .12f, at + on * .5f + aside * .06f, .13f, Vector3.Cross(on, aside), .12f, Skin, .04f);
        dough.Fin(at + on * .12f - aside * .12f, at + on * .42f - aside * .12f, .09f, Vector3.Cross(on, aside), .1f, light, .04f);
    }
}
