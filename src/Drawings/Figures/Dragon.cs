/*
 * Shapes a small winged dragon and lists what it can be seen doing. The constructor sets the pose
 * it starts from, Deeds varies that pose into named ones, and the overrides add tail, crest,
 * wings, head and face to the dough they are handed. A pose carries two values of the dragon's
 * own: AddCoat reads Wings, and AddHead reads Fire.
 */
using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>A small one. When it laughs, a little fire comes out.</summary>
sealed record Dragon : Pet
{
    public Dragon()
    {
        Turn = -34;
        Hip = new(0, .5f, -.12f);
        Chest = new(0, .78f, .02f);
        HeadAt = new(0, 1.34f, .12f);
        Head = new(16, 0, 0);
        // The first two feet are held up at .74 and the last two are on the ground at 0, so it is
        // upright, with its chest at .78 above its hip at .5.
        Feet = [new(.3f, .74f, .6f), new(-.3f, .74f, .6f), new(.24f, 0, .06f), new(-.24f, 0, .06f)];
        Tail = [new(0, .4f, -.36f), new(0, .2f, -.7f), new(0, .24f, -1.02f), new(0, .6f, -1.2f)];
    }

    /// <summary>How far they are raised: from -1 to 1.</summary>
    public float Wings { get; init; } = .3f;

    public bool Fire { get; init; }

    public static IEnumerable<KeyValuePair<string, Animal>> Deeds
    {
        get
        {
            var poses = Poses(new Dragon());
            // Taken before "jumps" is replaced, so that both poses below start from the one that
            // Poses made. The cast lets "with" reach Wings, which Dragon itself declares.
            var flies = (Dragon)poses["jumps"];
            poses["jumps"] = flies with { Wings = 1 };
            poses["flies"] = flies with { Wings = -.6f };
            poses["laughs"] = (Dragon)poses["laughs"] with { Turn = -18, Head = new(-26, -4, 6), Fire = true, Wings = .8f };
            return poses.Where(pose => !IsRare(pose.Key));
        }
    }

    protected override Vector3 Fur => Dough.Colour(0x38C27E);
    protected override Vector3 Belly => Dough.Colour(0xFFE08A);
    protected override Vector3 Paws => Fur;
    protected override Vector3 Claws => Dough.Colour(0xFFF6DE);
    protected override float Stout => 1.36f;
    protected override float Arms => .3f;

    static readonly Vector3 red = Dough.Colour(0xF0558A), gold = Dough.Colour(0xFFBE3D), ink = Dough.Colour(0x1F6B58), flame = Dough.Colour(0xFF7A2E), bright = Dough.Colour(0xFFE25A);

    protected override void AddTail(Dough dough, Vector3[] way)
    {
        dough.Hose(way, .24f, .06f, Fur, .12f, wrinkled: false);
        dough.Ball(way[^1] + new Vector3(0, .06f, 0), new(.15f, .17f, .07f), red, .02f, slim: -.4f);
    }

    protected override void AddCoat(Dough dough, int trunk, Func<float, float, Vector3> back, Quaternion turned)
    {
        for (var i = 0; i < 3; i++) dough.Ball(back(i * .4f, .38f), new(.05f, .12f, .1f), red, .02f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            var root = back(.9f, .24f) + Vector3.Transform(new(.16f * side, 0, 0), turned);
            // The lift grows with x, so the wing swings most at its tip and hardly moves near the
            // root. At x .5 and y .34, Wings 1 gives a height of (.34 + .4) * 1.2 = .89, and Wings
            // -.6 gives (.34 - .24) * 1.2 = .12.
            Vector3 OfWing(float x, float y) => root + Vector3.Transform(new Vector3(x * side, y + x * Wings * .8f, -.16f - x * .2f) * 1.2f, turned);
            dough.Limb(root, .07f, OfWing(.5f, .34f), .05f, Fur, .04f);
            foreach (var (x, y) in new[] { (.86f, .12f), (.7f, -.1f), (.44f, -.2f) }) dough.Fin(OfWing(.2f, .2f), OfWing(x, y), .16f, Vector3.Transform(new(.2f * side, 0, 1), turned), .05f, red, .06f);
        }
    }

    protected override void AddHead(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned)
    {
        // Counted before the first ball, because Face paints the cheeks on the lumps from here up
        // to its own creation. Horns and crest are among them; eyes and flame are not.
        var head = dough.Lumps;
        dough.Ball(ofHead(default), new(.5f, .45f, .45f), Fur, .1f, turned);
        dough.Ball(ofHead(new(0, -.16f, .28f)), new(.33f, .22f, .28f), Fur, .1f, turned);
        foreach (var side in new[] { -1, 1 })
        {
            dough.Hose([ofHead(new(.2f * side, .36f, 0)), ofHead(new(.28f * side, .56f, -.06f)), ofHead(new(.3f * side, .74f, .02f))], .08f, .03f, gold, .02f, wrinkled: false, gloss: .4f);
            dough.Fin(ofHead(new(.42f * side, .06f, -.06f)), ofHead(new(.74f * side, .22f, -.16f)), .12f, Vector3.Transform(new(0, 0, 1), turned), .05f, red, .03f);
        }
        for (var i = 0; i < 3; i++) dough.Ball(ofHead(new(0, .46f - i * .14f, -.02f - i * .2f)), new(.06f, .13f, .11f), red, .02f, turned);
        var face = new Face(dough, head, ofHead, turned);
        face.Eyes(Looks, .22f, .07f, .13f);
        face.Cheeks(.38f, -.1f);
        foreach (var side in new[] { -1, 1 }) dough.Ball(face.Skin(.09f * side, -.07f), new(.026f, .034f, .02f), ink, 0, turned);
        face.Mouth(Says, -.22f, .16f);
        if (!Fire) return;
        void AddFlame(float size, float nearer, Vector3 colour)
        {
            // What is nearer is added after ofHead, so it moves the flame towards us however the
            // head is turned. The longest tongue ends at z .52 + .86 = 1.38 on the head, and at
            // size .66 it ends at 1.09.
            Vector3 OfFire(float far, float up) => ofHead(new(-far * .3f * size, -.26f + up * size, .52f + far * size)) + new Vector3(0, 0, nearer);
            foreach (var (far, up) in new[] { (.86f, .3f), (.8f, .02f), (.6f, -.18f) })
            {
                dough.Limb(OfFire(0, 0), .03f, OfFire(.36f, up * .2f), .17f * size, colour, .04f);
                dough.Limb(OfFire(.36f, up * .2f), .17f * size, OfFire(far, up), .02f, colour, .04f);
            }
        }
        AddFlame(1, 0, flame);
        AddFlame(.66f, .1f, bright);
    }
}
