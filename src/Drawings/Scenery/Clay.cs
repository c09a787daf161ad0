using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>
/// A thing in a room, modelled in space and lit as the friends are: x to the right, y up from the floor, z from the wall towards the eye, which looks down a little.
/// It brings its shade on the floor and the wall along.
/// </summary>
sealed class Clay
{
    /// <summary>So much of each picture lies below the line where wall and floor meet.</summary>
    public const float Front = 80;

    const float Near = 900, Sharp = .12f;

    static readonly Vector3 eye = Vector3.Normalize(new(0, .3f, .954f)), up = new(0, eye.Z, -eye.Y), sun = Vector3.Normalize(new(-.46f, .72f, .62f)), middle = Vector3.Normalize(eye + sun);
    static readonly Vector3 warm = new(.98f, .9f, .8f), sky = new(.4f, .39f, .52f), bounce = new(.2f, .13f, .12f);

    readonly List<(Body Body, Skin Skin)> things = [];

    /// <summary>Does it stand on the floor before the wall? Else it has no shade around it.</summary>
    public bool IsInRoom { get; init; } = true;

    /// <summary>Does it stand in the open air? Then its shade lies on the ground only.</summary>
    public bool IsOutside { get; init; }

    /// <summary>Does it hang on the wall, with no floor near?</summary>
    public bool Hangs { get; init; }

    public Clay Add(Skin skin, params IEnumerable<Body> bodies)
    {
        things.AddRange(bodies.Select(b => (b, skin)));
        return this;
    }

    /// <summary>The same on the left (-1) and on the right (1).</summary>
    public Clay AddBoth(Skin skin, params IEnumerable<Func<int, Body>> bodies) => Add(skin, bodies.SelectMany(b => new[] { b(-1), b(1) }));

    public Clay Add(Clay other, float x = 0, float y = 0, float z = 0)
    {
        var by = new Vector3(x, y, z);
        things.AddRange(other.things.Select(t => (t.Body.Moved(by), t.Skin.Moved(by))));
        return this;
    }

    /// <summary>Only what lies nearer to the eye than that: its front covers whoever stands or sits in it.</summary>
    public Clay Before(float z)
    {
        var part = new Clay { IsInRoom = IsInRoom };
        part.things.AddRange(things.Select(t => (t.Body with { Distance = p => Math.Max(t.Body.Distance(p), z - p.Z) }, t.Skin)));
        return part;
    }

    public void Paint(SKCanvas canvas, int width, int height, float front = Front)
    {
        var all = things.ToArray();
        var (seen, ids) = (new Vector4[width * height], new int[width * height]);
        Vector4 At(float x, float y, out int id) => Look(all, x - width / 2f, height - y - front, Math.Min(Math.Min(x, width - x), Math.Min(y, height - y)), out id);
        Parallel.For(0, height, y =>
        {
            for (var x = 0; x < width; x++) seen[y * width + x] = At(x + .5f, y + .5f, out ids[y * width + x]);
        });
        Pixels.Fill(canvas, width, height, (x, y) =>
        {
            var (at, color) = ((int)y * width + (int)x, seen[(int)y * width + (int)x]);
            // Edges are looked at more closely.
            if (x < 1 || y < 1 || x > width - 1 || y > height - 1 || new[] { at - 1, at + 1, at - width, at + width }.All(n => ids[n] == ids[at] && Vector4.Distance(seen[n], color) < .08f)) return color;
            foreach (var (aside, down) in new[] { (-.3f, -.1f), (.1f, -.3f), (.3f, .1f), (-.1f, .3f) }) color += At(x + aside, y + down, out _);
            return color / 5;
        });
    }

    Vector4 Look((Body Body, Skin Skin)[] all, float x, float y, float margin, out int id)
    {
        var from = new Vector3(x, 0, 0) + up * y + eye * Near;
        Span<int> there = stackalloc int[all.Length];
        var count = 0;
        for (var i = 0; i < all.Length; i++)
        {
            var body = all[i].Body;
            if (Math.Abs(x - body.Middle.X) < body.Half.X + 1 && Math.Abs(y - Vector3.Dot(body.Middle, up)) < body.Half.Y * up.Y + body.Half.Z * -up.Z + 1) there[count++] = i;
        }
        var (way, hit) = (0f, -1);
        while (count > 0 && way < Near * 2 && hit < 0)
        {
            var (point, free) = (from - eye * way, 1e9f);
            for (var i = 0; i < count; i++)
            {
                var far = all[there[i]].Body.From(point, free);
                if (far < free) (free, hit) = (far, there[i]);
            }
            if (free > Sharp) hit = -1;
            way += free * .9f;
        }
        id = hit;
        if (hit >= 0)
        {
            var color = Lit(all, from - eye * way, all[hit]);
            return new(color, 1);
        }
        if (!IsInRoom) return default;
        var onFloor = IsOutside || !Hangs && from.Y / eye.Y < from.Z / eye.Z;
        var ground = from - eye * (onFloor ? from.Y / eye.Y : from.Z / eye.Z);
        if (Free(all, ground, 430) >= 430) return default;
        var normal = onFloor ? Vector3.UnitY : Vector3.UnitZ;
        var shade = (1 - Sunny(all, ground + normal, 5)) * .55f + (1 - Open(all, ground, normal)) * (onFloor ? .7f : .3f);
        return new Vector4(.2f, .13f, .36f, 1) * (shade * .62f * Math.Clamp(margin / 36, 0, 1));
    }

    static float Free((Body Body, Skin Skin)[] all, Vector3 point, float most)
    {
        foreach (var (body, _) in all) most = Math.Min(most, body.From(point, most));
        return most;
    }

    /// <summary>How much of the sun's light arrives there; its rim is soft.</summary>
    static float Sunny((Body Body, Skin Skin)[] all, Vector3 point, float sharp)
    {
        var light = 1f;
        for (var way = 2f; way < 420 && light > .02f;)
        {
            var free = Free(all, point + sun * way, 60);
            light = Math.Min(light, .5f + .5f * sharp * free / way);
            way += Math.Clamp(free, 1.6f, 40);
        }
        light = Math.Clamp(light, 0, 1);
        return light * light * (3 - 2 * light);
    }

    /// <summary>How open the surroundings are: corners and joints lie in the shade.</summary>
    static float Open((Body Body, Skin Skin)[] all, Vector3 point, Vector3 normal)
    {
        var (hidden, weight) = (0f, .34f);
        foreach (var far in stackalloc[] { 3f, 9, 20, 38, 64 })
        {
            hidden += weight * (far - Free(all, point + normal * far, far)) / far;
            weight *= .86f;
        }
        return Math.Clamp(1 - hidden, 0, 1);
    }

    Vector3 Lit((Body Body, Skin Skin)[] all, Vector3 point, (Body Body, Skin Skin) thing)
    {
        var normal = thing.Body.Normal(point);
        var skin = thing.Skin;
        if (skin.Bump > 0) normal = Vector3.Normalize(normal + skin.Bump * new Vector3(Noise.At(point * .45f) - .5f, Noise.At(point * .45f + new Vector3(31, 7, 5)) - .5f, Noise.At(point * .45f + new Vector3(3, 51, 9)) - .5f));
        var open = Open(all, point, normal);
        // On the floor and before the wall less light comes from behind and below.
        if (IsInRoom && !Hangs) open *= Math.Clamp(.72f + point.Y / 130, 0, 1);
        var direct = Math.Max(0, (Vector3.Dot(normal, sun) + .22f) / 1.22f) * Sunny(all, point + normal * 1.5f, 7);
        var light = warm * direct + (sky * (.75f + .4f * normal.Y) + bounce * (.6f - .4f * normal.Y)) * (.25f + .75f * open) + new Vector3(skin.Glow);
        var color = skin.Color(point, normal);
        var rim = MathF.Pow(1 - Math.Clamp(Vector3.Dot(normal, eye), 0, 1), 3) * .16f * open;
        var gleam = MathF.Pow(Math.Max(0, Vector3.Dot(normal, middle)), 12 + skin.Gloss * 90) * skin.Gloss * (.3f + direct);
        var lit = color * light + new Vector3(rim + gleam);
        return Vector3.SquareRoot(Vector3.Clamp(lit, Vector3.Zero, Vector3.One));
    }
}

/// <summary>A body in space: how far points lie from its surface, and the box around it.</summary>
readonly record struct Body(Func<Vector3, float> Distance, Vector3 Middle, Vector3 Half)
{
    /// <summary>A box with its middle at x, its foot at y and its back at z.</summary>
    public static Body Box(float x, float y, float z, float width, float height, float depth, float soft = 6)
    {
        var half = new Vector3(width, height, depth) / 2;
        var (middle, core) = (new Vector3(x, y + half.Y, z + half.Z), Vector3.Max(half - new Vector3(soft), Vector3.Zero));
        return new(p =>
        {
            var q = Vector3.Abs(p - middle) - core;
            return Vector3.Max(q, Vector3.Zero).Length() + Math.Min(Math.Max(q.X, Math.Max(q.Y, q.Z)), 0) - soft;
        }, middle, Vector3.Max(half, new(soft)));
    }

    /// <summary>A ball or an egg around its middle.</summary>
    public static Body Ball(float x, float y, float z, float width, float height = 0, float depth = 0) => Puffed(x, y, z, width, height, depth, 2);

    /// <summary>A cushion around its middle: the rounder its corners, the lower their power.</summary>
    public static Body Puffed(float x, float y, float z, float width, float height = 0, float depth = 0, float power = 3)
    {
        var half = new Vector3(width, height == 0 ? width : height, depth == 0 ? width : depth) / 2;
        var (middle, least) = (new Vector3(x, y, z), Math.Min(half.X, Math.Min(half.Y, half.Z)));
        return new(p =>
        {
            var q = Vector3.Abs(p - middle) / half;
            var size = power == 2 ? q.Length() : MathF.Pow(MathF.Pow(q.X, power) + MathF.Pow(q.Y, power) + MathF.Pow(q.Z, power), 1 / power);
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
            var share = Math.Clamp(Vector3.Dot(p - from, way) / way.LengthSquared(), 0, 1);
            return Vector3.Distance(p, from + way * share) - (thick + (slim - thick) * share) / 2;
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
            var radius = (below + (above - below) * Math.Clamp(q.Y / height + .5f, 0, 1)) / 2;
            var (aside, high) = ((MathF.Sqrt(q.X * q.X + q.Z * q.Z) - radius) * steep + soft, Math.Abs(q.Y) - height / 2 + soft);
            return new Vector2(Math.Max(aside, 0), Math.Max(high, 0)).Length() + Math.Min(Math.Max(aside, high), 0) - soft;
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
            if (stands) q = new(q.X, q.Z, q.Y);
            return new Vector2(MathF.Sqrt(q.X * q.X + q.Z * q.Z) - radius, q.Y).Length() - thick / 2;
        }, middle, stands ? new(size / 2, size / 2, thick / 2) : new(size / 2, thick / 2, size / 2));
    }

    /// <summary>Many small ones that belong together. From afar they count as one, which is much quicker.</summary>
    public static Body All(params IEnumerable<Body> bodies)
    {
        Body[] all = [.. bodies];
        var (low, high) = (all.Select(b => b.Middle - b.Half).Aggregate(Vector3.Min), all.Select(b => b.Middle + b.Half).Aggregate(Vector3.Max));
        return new(p =>
        {
            var free = 1e9f;
            foreach (var body in all) free = Math.Min(free, body.From(p, free));
            return free;
        }, (low + high) / 2, (high - low) / 2);
    }

    /// <summary>Both in one, as if kneaded together.</summary>
    public Body With(Body other, float soft = 8)
    {
        var (a, b) = (Distance, other.Distance);
        var (low, high) = (Vector3.Min(Middle - Half, other.Middle - other.Half), Vector3.Max(Middle + Half, other.Middle + other.Half));
        return new(p =>
        {
            var (here, there) = (a(p), b(p));
            var both = Math.Max(soft - Math.Abs(here - there), 0) / soft;
            return Math.Min(here, there) - both * both * soft / 4;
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
                var both = Math.Max(soft - Math.Abs(here - there), 0) / soft;
                return Math.Max(here, there) + both * both * soft / 4;
            },
        };
    }

    /// <summary>With folds, dents or seams: so much higher at each point.</summary>
    public Body Folded(Func<Vector3, float> higher, float most)
    {
        var whole = Distance;
        return new(p => whole(p) is var far && far > most * 3 ? far - most : (far - higher(p)) * .7f, Middle, Half + new Vector3(most));
    }

    /// <summary>Turned around its middle, or around a point, by degrees: as a clock's hand, about its upright axis, and nodding.</summary>
    public Body Turned(float roll, float spin = 0, float nod = 0, Vector3? around = null)
    {
        const float degree = MathF.PI / 180;
        var (whole, point) = (Distance, around ?? Middle);
        var turn = Quaternion.CreateFromYawPitchRoll(spin * degree, nod * degree, -roll * degree);
        var back = Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(turn));
        Vector3 Way(Vector3 side) => Vector3.Abs(Vector3.Transform(side, turn));
        return new(p => whole(Vector3.Transform(p - point, back) + point), Vector3.Transform(Middle - point, turn) + point,
            Way(Vector3.UnitX) * Half.X + Way(Vector3.UnitY) * Half.Y + Way(Vector3.UnitZ) * Half.Z);
    }

    public Body Moved(Vector3 by)
    {
        var whole = Distance;
        return new(p => whole(p - by), Middle + by, Half);
    }

    /// <summary>The distance, unless it is more than enough.</summary>
    public float From(Vector3 point, float enough)
    {
        var box = Vector3.Max(Vector3.Abs(point - Middle) - Half, Vector3.Zero).Length();
        return box >= enough ? enough : box > 3 ? Math.Max(box, Distance(point)) : Distance(point);
    }

    public Vector3 Normal(Vector3 point)
    {
        const float step = .6f;
        var here = Distance;
        float Slope(Vector3 way) => here(point + way * step) - here(point - way * step);
        return Vector3.Normalize(new(Slope(Vector3.UnitX), Slope(Vector3.UnitY), Slope(Vector3.UnitZ)));
    }
}

/// <summary>What a body is made of: its colour at each point, how much it shines, and how rough it is.</summary>
sealed record Skin(Func<Vector3, Vector3, Vector3> Color, float Gloss = .12f, float Bump = 0, float Glow = 0)
{
    public static implicit operator Skin(string color) => Plain(color);

    public static Skin Plain(string color, float gloss = .12f)
    {
        var plain = Mixed(color);
        return new((_, _) => plain, gloss);
    }

    /// <summary>Colours are mixed as light is.</summary>
    public static Vector3 Mixed(string color)
    {
        var c = SKColor.Parse(color);
        var part = new Vector3(c.Red, c.Green, c.Blue) / 255;
        return part * part;
    }

    /// <summary>Wood with grain along a board that lies, stands or points to the eye.</summary>
    public static Skin Wood(string color, char along = 'x')
    {
        var (light, dark) = (Mixed(color), Mixed(color) * new Vector3(.62f, .5f, .46f));
        return new((p, _) =>
        {
            var q = along switch { 'x' => new Vector3(p.X * .05f, p.Y, p.Z), 'y' => new(p.Y * .05f, p.X, p.Z), _ => new(p.Z * .05f, p.X, p.Y) };
            var rings = .5f + .5f * MathF.Sin(q.Y * .55f + Noise.Rough(q * .12f) * 16);
            return Vector3.Lerp(light, dark, .32f * rings * Noise.At(q * .3f) + .3f * Noise.At(q * new Vector3(1, .9f, .9f)) * rings);
        }, .16f);
    }

    /// <summary>Cloth is never quite even.</summary>
    public static Skin Cloth(string color, float bump = .12f) => Cloth((_, _) => Mixed(color), bump);

    public static Skin Cloth(Func<Vector3, Vector3, Vector3> color, float bump = .12f) => new((p, n) => color(p, n) * (.96f + .08f * Noise.At(p * .8f)), .02f, bump);

    public Skin Moved(Vector3 by)
    {
        var color = Color;
        return this with { Color = (p, n) => color(p - by, n) };
    }
}

/// <summary>Chance that has no jumps, from 0 to 1.</summary>
static class Noise
{
    public static float At(Vector3 point)
    {
        var (x, y, z) = (MathF.Floor(point.X), MathF.Floor(point.Y), MathF.Floor(point.Z));
        var f = point - new Vector3(x, y, z);
        f = f * f * (new Vector3(3) - 2 * f);
        float Row(float b, float c) => Dot((int)x, (int)b, (int)c) * (1 - f.X) + Dot((int)x + 1, (int)b, (int)c) * f.X;
        return (Row(y, z) * (1 - f.Y) + Row(y + 1, z) * f.Y) * (1 - f.Z) + (Row(y, z + 1) * (1 - f.Y) + Row(y + 1, z + 1) * f.Y) * f.Z;
    }

    /// <summary>The same with finer and finer detail.</summary>
    public static float Rough(Vector3 point) => .55f * At(point) + .3f * At(point * 2.1f + new Vector3(9)) + .15f * At(point * 4.3f + new Vector3(17));

    /// <summary>The net of light that waves draw on the ground below them, bright where two of its meshes meet.</summary>
    public static float Net(float x, float y)
    {
        (x, y) = (x + At(new(x * 1.3f, y * 1.3f, 21)) * .9f, y + At(new(x * 1.3f, y * 1.3f, 35)) * .9f);
        var (column, row) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (first, second) = (9f, 9f);
        for (var i = column - 1; i <= column + 1; i++)
            for (var j = row - 1; j <= row + 1; j++)
            {
                var far = Vector2.Distance(new(x, y), new(i + Dot(i, j, 3), j + Dot(i, j, 8)));
                (first, second) = far < first ? (far, first) : (first, Math.Min(second, far));
            }
        return MathF.Exp((first - second) * 9);
    }

    static float Dot(int x, int y, int z)
    {
        var mix = (uint)(x * 374761393 + y * 668265263 + z * 1274126177);
        mix = (mix ^ mix >> 13) * 1103515245;
        return ((mix ^ mix >> 16) & 0xFFFF) / 65535f;
    }
}
