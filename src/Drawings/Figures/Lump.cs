using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>A ball that may be long or flat, or a limb with two round ends.</summary>
sealed record Lump(Vector3 At, Vector3 To, Vector3 Size, Quaternion Back, float Reach, float Melts, Vector3 Colour, float Gloss, float Slim, bool IsHand, bool IsDome)
{
    public const float MudIsThick = .035f;

    // Whatever is asked for again and again lies ready as wide as it is needed.
    readonly Wide3 middle = (At + To) / 2, start = At, way = To - At, less = Vector3.One / Size;
    readonly Wide reach = new(Reach + Melts);
    readonly Turn turned = new(Back, Size);

    public List<Stain> Stains { get; } = [];

    bool IsLimb => Size.Z == 0;

    Vector3 Middle => (At + To) / 2;

    public float Front => Middle.Z + Reach + MudIsThick;
    public float Rear => Middle.Z - Reach;

    public (Vector2 From, Vector2 To) Box
    {
        get
        {
            Vector2 a = new(At.X, At.Y), b = new(To.X, To.Y);
            if (IsLimb) return (Vector2.Min(a - new Vector2(Size.X), b - new Vector2(Size.Y)), Vector2.Max(a + new Vector2(Size.X), b + new Vector2(Size.Y)));
            var turned = Quaternion.Inverse(Back);
            Vector3 x = Vector3.Transform(Vector3.UnitX, turned) * Size.X, y = Vector3.Transform(Vector3.UnitY, turned) * Size.Y, z = Vector3.Transform(Vector3.UnitZ, turned) * Size.Z;
            var half = new Vector2(new Vector3(x.X, y.X, z.X).Length(), new Vector3(x.Y, y.Y, z.Y).Length());
            return (a - half, a + half);
        }
    }

    public bool IsNear(Vector2 at, float far) => IsNear(new Vector3(at, Middle.Z), far);

    public bool IsNear(Vector3 at, float far) => Vector3.DistanceSquared(Middle, at) is var off && far + Reach + Melts is var reach && off < reach * reach;

    /// <summary>May it keep the light, which comes on that way, from what is seen there? Hairs don't.</summary>
    public bool Shades(Vector3 at, float far, Vector3 way)
    {
        var share = Math.Clamp(Vector3.Dot(Middle - at, way) / way.LengthSquared(), 0, 1);
        return Size is not { X: < .015f, Z: 0 } && IsNear(at + way * share, far + share * .25f);
    }

    /// <summary>Where does it lie farther away than that? Then it doesn't matter.</summary>
    Vector<int> IsBeyond(in Wide3 p, Wide distance)
    {
        var far = Max(distance + reach, 0);
        return (p - middle).LengthSquared > far * far;
    }

    /// <summary>How far away the nearest skin of all of them is. What is known to lie farther away than that takes no time.</summary>
    public static Wide Distance(in Wide3 p, ReadOnlySpan<Lump> lumps, Wide within)
    {
        var d = new Wide(9);
        foreach (var lump in lumps)
            if (lump.IsBeyond(p, Min(d, within)) is var beyond && !beyond.Everywhere()) d = If(beyond, d, lump.Melt(d, lump.Distance(p)).Distance);
        return d;
    }

    /// <summary>What all of them look like there, flowing into each other.</summary>
    public static (Wide3 Colour, Wide Gloss, Wide Hand) Look(in Wide3 p, ReadOnlySpan<Lump> lumps, Wide within)
    {
        var (d, colour, gloss, hand) = (new Wide(9), (Wide3)Vector3.Zero, Wide.Zero, Wide.Zero);
        foreach (var lump in lumps)
        {
            var beyond = lump.IsBeyond(p, Min(d, within));
            if (beyond.Everywhere()) continue;
            var (nearer, share) = lump.Melt(d, lump.Distance(p));
            (d, share) = (If(beyond, d, nearer), If(beyond, Wide.Zero, share));
            if (!(share > 0).Anywhere()) continue;
            Wide3 own = lump.Colour;
            foreach (var stain in lump.Stains) own = stain.On(p, own);
            (colour, gloss, hand) = (Wide3.Mix(colour, own, share), Mix(gloss, new(lump.Gloss), share), Mix(hand, new(lump.IsHand ? 1 : 0), share));
        }
        return (colour, gloss, hand);
    }

    /// <summary>Both in one, and how much of the second.</summary>
    (Wide Distance, Wide Share) Melt(Wide a, Wide b)
    {
        if (Melts <= 0) return (Min(a, b), If(b < a, Wide.One, Wide.Zero));
        var h = Max(Melts - Abs(a - b), 0);
        return (Min(a, b) - h * h * (.25f / Melts), Clamp(.5f + (a - b) * (1 / Melts), 0, 1));
    }

    Wide Distance(in Wide3 p) => IsLimb ? Limb(p - start) : Ball(turned.Of(p - start));

    // Counted in its own size.
    Wide Ball(in Wide3 own)
    {
        var near = Slim == 0 ? own : new(own.X * Wider(own.Y, Slim), own.Y, own.Z);
        var (far, steep) = (near.Length, (near * less).Length);
        var d = If(steep < 1e-6f, new(-MathF.Min(Size.X, MathF.Min(Size.Y, Size.Z))), far * (far - 1) / steep);
        return IsDome ? Max(d, own.Y * -Size.Y) : d;
    }

    // Two balls of sizes X and Y, and the skin that is drawn tightly over both.
    Wide Limb(in Wide3 off)
    {
        var (length, thinner) = ((To - At).LengthSquared(), Size.X - Size.Y);
        if (length < 1e-8f) return off.Length - Size.X;
        var (slope, y) = (length - thinner * thinner, Wide3.Dot(off, way));
        var z = y - length;
        var x = (off * length - way * y).LengthSquared;
        var (below, above, k) = (y * y * length, z * z * length, MathF.Sign(thinner) * thinner * thinner * x);
        var (atEnd, atStart) = (If(z < 0, -above, above) * slope > k, If(y < 0, -below, below) * slope < k);
        return If(atEnd, Sqrt(x + above) * (1 / length) - Size.Y, If(atStart, Sqrt(x + below) * (1 / length) - Size.X, (Sqrt(x * (slope / length)) + y * thinner) * (1 / length) - Size.X));
    }

    // Pears are slimmer at their top, ears at their lower end.
    static Wide Wider(Wide height, float slim) => 1 - slim * Clamp(height, -1, 1);

    /// <summary>Another colour wherever the lump lies within a ball.</summary>
    public sealed record Stain(Vector3 At, Vector3 Size, Quaternion Back, Vector3 Colour, float Soft, float Slim)
    {
        readonly Turn turned = new(Back, Size);
        readonly Wide3 start = At, colour = Colour;

        public Wide3 On(in Wide3 p, in Wide3 under)
        {
            var own = turned.Of(p - start);
            if (Slim != 0) own = new(own.X * Wider(own.Y, Slim), own.Y, own.Z);
            return Wide3.Mix(under, colour, Smooth((1 - own.Length) * (1 / Soft)));
        }
    }
}
