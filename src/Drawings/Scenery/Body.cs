using System.Numerics;

namespace Kestova.Drawings;

/// <summary>A body in space: how far points lie from its surface, and the box around it.</summary>
sealed record Body(Func<Wide3, Wide> Distance, Vector3 Middle, Vector3 Half)
{
    readonly Wide3 middle = Middle, half = Half;

    /// <summary>A box with its middle at x, its foot at y and its back at z.</summary>
    public static Body Box(float x, float y, float z, float width, float height, float depth, float soft = 6)
    {
        var half = new Vector3(width, height, depth) / 2;
        var (middle, core) = (new Vector3(x, y + half.Y, z + half.Z), Vector3.Max(half - new Vector3(soft), Vector3.Zero));
        return new(p =>
        {
            var q = Wide3.Abs(p - middle) - core;
            return Wide3.Max(q, Vector3.Zero).Length + Min(Max(q.X, Max(q.Y, q.Z)), 0) - soft;
        }, middle, Vector3.Max(half, new(soft)));
    }

    /// <summary>A ball or an egg around its middle.</summary>
    public static Body Ball(float x, float y, float z, float width, float height = 0, float depth = 0) => Puffed(x, y, z, width, height, depth, 2);

    /// <summary>A cushion around its middle: the rounder its corners, the lower their power.</summary>
    public static Body Puffed(float x, float y, float z, float width, float height = 0, float depth = 0, float power = 3)
    {
        var half = new Vector3(width, height == 0 ? width : height, depth == 0 ? width : depth) / 2;
        var (middle, share, least) = (new Vector3(x, y, z), Vector3.One / half, Math.Min(half.X, Math.Min(half.Y, half.Z)));
        return new(p =>
        {
            var q = Wide3.Abs(p - middle) * share;
            var size = power == 2 ? q.Length : Pow(Pow(q.X, power) + Pow(q.Y, power) + Pow(q.Z, power), 1 / power);
            return (size - 1) * least;
        }, middle, half);
    }

    /// <summary>A round rod from one point to another, perhaps thinner at its end.</summary>
    public static Body Rod(Vector3 from, Vector3 to, float thick, float end = 0)
    {
        var (way, slim) = (to - from, end == 0 ? thick : end);
        var most = Math.Max(thick, slim) / 2;
        return new(p =>
        {
            var off = p - from;
            var share = Clamp(Wide3.Dot(off, way) * (1 / way.LengthSquared()), 0, 1);
            return (off - (Wide3)way * share).Length - (thick + (slim - thick) * share) * .5f;
        }, (from + to) / 2, Vector3.Abs(way) / 2 + new Vector3(most));
    }

    /// <summary>A rod that is bent at each of these points.</summary>
    public static Body Bent(float thick, params Vector3[] way) => All(way.Zip(way.Skip(1), (from, to) => Rod(from, to, thick)));

    /// <summary>A pot, a lampshade or a plate: round around its axis, its foot at y.</summary>
    public static Body Round(float x, float y, float z, float height, float below, float above, float soft = 4)
    {
        var middle = new Vector3(x, y + height / 2, z);
        var wide = Math.Max(below, above) / 2;
        var steep = 1 / MathF.Sqrt(1 + MathF.Pow((above - below) / 2 / height, 2));
        return new(p =>
        {
            var q = p - middle;
            var radius = (below + (above - below) * Clamp(q.Y / height + .5f, 0, 1)) * .5f;
            var (aside, high) = ((Length(q.X, q.Z) - radius) * steep + soft, Abs(q.Y) - height / 2 + soft);
            return Length(Max(aside, 0), Max(high, 0)) + Min(Max(aside, high), 0) - soft;
        }, middle, new(wide, height / 2, wide));
    }

    /// <summary>A ring, lying or standing.</summary>
    public static Body Ring(float x, float y, float z, float size, float thick, bool stands = false)
    {
        var middle = new Vector3(x, y, z);
        var radius = (size - thick) / 2;
        return new(p =>
        {
            var q = p - middle;
            var (up, aside) = stands ? (q.Z, q.Y) : (q.Y, q.Z);
            return Length(Length(q.X, aside) - radius, up) - thick / 2;
        }, middle, stands ? new(size / 2, size / 2, thick / 2) : new(size / 2, thick / 2, size / 2));
    }

    /// <summary>Many small ones that belong together.</summary>
    public static Body All(params IEnumerable<Body> bodies)
    {
        var heap = new Heap([.. bodies]);
        var (low, high) = (heap.Bodies.Select(b => b.Middle - b.Half).Aggregate(Vector3.Min), heap.Bodies.Select(b => b.Middle + b.Half).Aggregate(Vector3.Max));
        return new(heap.Distance, (low + high) / 2, (high - low) / 2);
    }

    /// <summary>What it was put together from, unless it was changed as a whole. One by one they are painted much quicker.</summary>
    public IEnumerable<Body> Parts => Distance.Target is Heap heap ? heap.Bodies.SelectMany(b => b.Parts) : [this];

    sealed record Heap(Body[] Bodies)
    {
        public Wide Distance(Wide3 p)
        {
            var free = new Wide(1e9f);
            foreach (var body in Bodies) free = body.From(p, free);
            return free;
        }
    }

    /// <summary>Both in one, as if kneaded together.</summary>
    public Body With(Body other, float soft = 8)
    {
        var (a, b) = (Distance, other.Distance);
        var (low, high) = (Vector3.Min(Middle - Half, other.Middle - other.Half), Vector3.Max(Middle + Half, other.Middle + other.Half));
        return new(p =>
        {
            var (here, there) = (a(p), b(p));
            var both = Max(soft - Abs(here - there), 0) / soft;
            return Min(here, there) - both * both * (soft / 4);
        }, (low + high) / 2, (high - low) / 2);
    }

    /// <summary>What is left when the other one has been pressed in.</summary>
    public Body Without(Body other, float soft = 5)
    {
        var (a, b) = (Distance, other.Distance);
        return this with
        {
            Distance = p =>
            {
                var (here, there) = (a(p), -b(p));
                var both = Max(soft - Abs(here - there), 0) / soft;
                return Max(here, there) + both * both * (soft / 4);
            },
        };
    }

    /// <summary>With folds, dents or seams: so much higher at each point.</summary>
    public Body Folded(Func<Wide3, Wide> higher, float most)
    {
        var whole = Distance;
        return new(p =>
        {
            var far = whole(p);
            var afar = far > most * 3;
            return afar.Everywhere() ? far - most : If(afar, far - most, (far - higher(p)) * .7f);
        }, Middle, Half + new Vector3(most));
    }

    /// <summary>Turned around its middle, or around a point, by degrees: as a clock's hand, about its upright axis, and nodding.</summary>
    public Body Turned(float roll, float spin = 0, float nod = 0, Vector3? around = null)
    {
        const float degree = MathF.PI / 180;
        var (whole, point) = (Distance, around ?? Middle);
        var turn = Quaternion.CreateFromYawPitchRoll(spin * degree, nod * degree, -roll * degree);
        var back = new Turn(Quaternion.Inverse(turn), Vector3.One);
        Vector3 Way(Vector3 side) => Vector3.Abs(Vector3.Transform(side, turn));
        return new(p => whole(back.Of(p - point) + point), Vector3.Transform(Middle - point, turn) + point,
            Way(Vector3.UnitX) * Half.X + Way(Vector3.UnitY) * Half.Y + Way(Vector3.UnitZ) * Half.Z);
    }

    public Body Moved(Vector3 by)
    {
        var whole = Distance;
        return new(p => whole(p - by), Middle + by, Half);
    }

    /// <summary>Only what lies nearer to the eye than that.</summary>
    public Body Before(float z)
    {
        var whole = Distance;
        return this with { Distance = p => Max(whole(p), z - p.Z) };
    }

    /// <summary>The distance, unless it is more than enough.</summary>
    public Wide From(in Wide3 point, Wide enough)
    {
        var box = Wide3.Max(Wide3.Abs(point - middle) - half, Vector3.Zero).LengthSquared;
        var near = box < enough * enough;
        return near.Anywhere() ? If(near, Min(enough, Max(Distance(point), If(box > 9, Sqrt(box), new(-1e9f)))), enough) : enough;
    }

    /// <summary>Does any of it lie so near to a point?</summary>
    public bool IsNear(Vector3 point, float far) => Vector3.Max(Vector3.Abs(point - Middle) - Half, Vector3.Zero).LengthSquared() < far * far;

    public Wide3 Normal(in Wide3 point)
    {
        const float step = .6f;
        var (here, at) = (Distance, point);
        Wide Slope(Vector3 way) => here(at + way * step) - here(at - way * step);
        return new Wide3(Slope(Vector3.UnitX), Slope(Vector3.UnitY), Slope(Vector3.UnitZ)).Normal;
    }
}
