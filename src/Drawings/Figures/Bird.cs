using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>A round bird with a large head, on two feet.</summary>
abstract partial record Bird : Animal
{
    protected Bird() => Turn = -48;

    public Vector3 Hip { get; init; } = new(0, .5f, -.16f);
    public Vector3 Chest { get; init; } = new(0, .62f, .08f);
    public Vector3 HeadAt { get; init; } = new(0, 1.16f, .14f);

    /// <summary>Left and right.</summary>
    public Vector3[] Feet { get; init; } = [new(.17f, 0, .04f), new(-.17f, 0, .04f)];

    /// <summary>Where its wings reach from their shoulders, left and right.</summary>
    public Vector3[] Wings { get; init; } = folded;

    /// <summary>How far it leans to one side.</summary>
    public float Rocks { get; init; }

    protected static readonly Vector3[] folded = [new(.12f, -.42f, -.5f), new(-.12f, -.42f, -.5f)];

    protected abstract Vector3 Fur { get; }
    protected abstract Vector3 Belly { get; }
    protected virtual Vector3 Wing => Fur;
    protected virtual Vector3 Tips => Wing;
    protected virtual Vector3 Beak => Dough.Colour(0xFFB02E);
    protected virtual Vector3 Toes => Dough.Colour(0xFF9A3D);

    protected virtual float Stout => 1;
    protected virtual float WingLong => .62f;
    protected virtual float Legs => .07f;

    /// <summary>How much longer its neck is.</summary>
    protected virtual float Neck => 0;

    /// <summary>It rests on the water, and its feet are seen only when it leaps.</summary>
    protected virtual bool Swims => false;

    static readonly Vector3 mouth = Dough.Colour(0xA82D57);

    /// <summary>Dressed friends have one that moves while they speak.</summary>
    public bool HasBeak { get; init; } = true;

    public override Dough Form()
    {
        var dough = new Dough();
        // It is seen a little from above.
        var all = Turned(0, 8) * Turned(Turn, 0, Rocks);
        Vector3 At(Vector3 p) => Vector3.Transform(p, all);

        AddTail(dough, (x, y, z) => At(Hip + new Vector3(x, y, z)), all);
        foreach (var foot in Feet) AddFoot(foot);
        var trunk = dough.Lumps;
        dough.Limb(At(Hip), .36f * Stout, At(Chest), .35f * Stout, Fur, .08f);
        dough.Limb(At(Chest + new Vector3(0, -.08f, .1f)), .31f * Stout, At(Vector3.Lerp(Chest, Hip, .4f) + new Vector3(0, -.12f, .13f)), .3f * Stout, Belly, .05f);
        AddCoat(dough, trunk, At, all);
        var headAt = HeadAt + Vector3.Normalize(HeadAt - Chest) * Neck;
        AddNeck(dough, [At(Chest), At(Vector3.Lerp(Chest, headAt, .5f) + new Vector3(0, 0, -Neck * .2f)), At(headAt)]);
        dough.IsHand = true;
        for (var i = 0; i < 2; i++) AddWing(i * -2 + 1, Vector3.Normalize(Wings[i]));
        dough.IsHand = false;

        var face = all * Turned(Head.X, Head.Y, Head.Z);
        AddHead(dough, p => At(headAt) + Vector3.Transform(p, face), face);
        return dough;

        void AddFoot(Vector3 foot)
        {
            dough.Limb(At(foot with { Y = MathF.Max(foot.Y + .2f, Hip.Y - .2f) }), Legs, At(foot + new Vector3(0, .07f, 0)), Legs * .85f, Toes, .04f);
            foreach (var x in new[] { -.09f, 0, .09f }) dough.Limb(At(foot + new Vector3(x * .4f, .06f, 0)), .055f, At(foot + new Vector3(x, .05f, x == 0 ? .2f : .16f)), .05f, Toes, .03f);
        }

        void AddWing(int side, Vector3 way)
        {
            var shoulder = Chest + new Vector3(.29f * Stout * side, .08f, -.06f);
            // Folded, its broad side looks away from the body; raised, it looks to the front.
            var flat = Vector3.Lerp(new(side, .2f, 0), new(0, -.1f, 1), MathF.Min(1, MathF.Abs(way.X) * 1.3f));
            var (root, tip) = (At(shoulder - way * .1f), At(shoulder + way * WingLong));
            flat = Vector3.Transform(flat, all);
            dough.Fin(root, tip, .24f * Stout, flat, .1f, Wing, .03f);
            dough.Paint(tip, new(.34f), Tips, .3f, all);
        }
    }

    /// <param name="from">A place counted from its hip.</param>
    protected virtual void AddTail(Dough dough, Func<float, float, float, Vector3> from, Quaternion turned) => dough.Limb(from(0, .02f, -.2f), .18f, from(0, .2f, -.56f), .07f, Tips, .08f);

    protected virtual void AddCoat(Dough dough, int trunk, Func<Vector3, Vector3> at, Quaternion turned) { }

    protected virtual void AddNeck(Dough dough, Vector3[] way) => dough.Limb(way[0], .32f * Stout, Vector3.Lerp(way[0], way[^1], .8f), .28f, Fur, .12f);

    /// <summary>It is open while the bird speaks.</summary>
    /// <param name="size">How wide, high and long it is.</param>
    /// <param name="pointed">From 0, as a duck's, to 1.</param>
    protected void AddBeak(Dough dough, Func<Vector3, Vector3> ofHead, Quaternion turned, float y, float z, Vector3 size, float pointed = .7f)
    {
        if (!HasBeak) return;
        var open = Says == Mouth.Smiles ? 0 : 1;
        var lower = Vector3.Lerp(Beak, Dough.Colour(0xE8622A), .4f);
        void Half(float down, float share, float pitch, Vector3 colour, float back = 0) =>
            dough.Ball(ofHead(new(0, y - down, z - back)), new Vector3(size.X, size.Z, size.Y) * share, colour, .015f, turned * Turned(0, pitch - 90), .3f, pointed);
        if (open == 1) Half(size.Y * 1.1f, .84f, 12, mouth, .02f);
        Half(size.Y * (.55f + open * 1.5f), .8f, open * 26, lower, open * .03f);
        Half(0, 1, open * -8, Beak);
    }
}
