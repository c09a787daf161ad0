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

    const float Near = 900, Far = 420, Sharp = .12f;

    static readonly Vector3 eye = Vector3.Normalize(new(0, .3f, .954f)), up = new(0, eye.Z, -eye.Y), sun = Vector3.Normalize(new(-.46f, .72f, .62f)), middle = Vector3.Normalize(eye + sun);
    static readonly Vector3 warm = new(.98f, .9f, .8f), sky = new(.4f, .39f, .52f), bounce = new(.2f, .13f, .12f);

    static readonly Vector<int> none = new(-1);

    readonly List<(Body Body, Skin Skin)> things = [];

    /// <summary>Does it stand on the floor before the wall? Else it has no shade around it.</summary>
    public bool IsInRoom { get; init; } = true;

    /// <summary>Does it stand in the open air? Then its shade lies on the ground only.</summary>
    public bool IsOutside { get; init; }

    /// <summary>Does it hang on the wall, with no floor near?</summary>
    public bool Hangs { get; init; }

    public Clay Add(Skin skin, params IEnumerable<Body> bodies)
    {
        things.AddRange(bodies.SelectMany(b => b.Parts).Select(b => (b, skin)));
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
        part.things.AddRange(things.Select(t => (t.Body.Before(z), t.Skin)));
        return part;
    }

    public void Paint(SKCanvas canvas, int width, int height, float front = Front)
    {
        var all = things.ToArray();
        var seen = new (Vector4 Color, Skin? Skin)[width * height];
        (Vector4 Color, Skin? Skin)[] Look(IEnumerable<Vector2> places) =>
            [.. places.Select(p => new Vector3(p.X - width / 2f, height - p.Y - front, Math.Min(Math.Min(p.X, width - p.X), Math.Min(p.Y, height - p.Y)))).Chunk(Count).SelectMany(some => this.Look(all, some))];
        Parallel.For(0, height, y => Look(Enumerable.Range(0, width).Select(x => new Vector2(x + .5f, y + .5f))).CopyTo(seen, y * width));

        // Edges are looked at more closely.
        var colors = seen.Select(s => s.Color).ToArray();
        bool Differ(int a, int b) => seen[a].Skin != seen[b].Skin || Vector4.Distance(seen[a].Color, seen[b].Color) >= .08f;
        Parallel.For(1, height - 1, y =>
        {
            int[] edges = [.. Enumerable.Range(y * width + 1, width - 2).Where(i => Differ(i, i - 1) || Differ(i, i + 1) || Differ(i, i - width) || Differ(i, i + width))];
            Vector2[] closer = [new(.2f, .4f), new(.6f, .2f), new(.8f, .6f), new(.4f, .8f)];
            var more = Look(edges.SelectMany(i => closer.Select(by => new Vector2(i % width, y) + by)));
            foreach (var (n, i) in edges.Index())
            {
                for (var part = 0; part < closer.Length; part++) colors[i] += more[n * closer.Length + part].Color;
                colors[i] /= closer.Length + 1;
            }
        });
        Pixels.Fill(canvas, width, height, (x, y) => colors[(int)y * width + (int)x]);
    }

    /// <summary>What is seen at some places, each with how far it is from the picture's edge.</summary>
    (Vector4 Color, Skin? Skin)[] Look((Body Body, Skin Skin)[] all, Vector3[] places)
    {
        var (at, from) = (Wide3.Of(places), Wide3.Of([.. places.Select(p => new Vector3(p.X, 0, 0) + up * p.Y + eye * Near)]));
        var (way, hit) = Meet(all, from, places);
        var color = Vector.GreaterThanAny(hit, none) ? Lit(all, from - (Wide3)eye * way, hit) : default;
        var shade = IsInRoom && Vector.EqualsAny(hit, none) ? Shade(all, from) * Clamp(at.Z / 36, 0, 1) : default;
        return [.. places.Select((_, n) => (hit[n] < 0 ? new Vector4(.2f, .13f, .36f, 1) * shade[n] : new Vector4(color[n], 1), hit[n] < 0 ? null : all[hit[n]].Skin))];
    }

    /// <summary>How far each look goes until it meets something, and what that is.</summary>
    static (Wide Way, Vector<int> Hit) Meet((Body Body, Skin Skin)[] all, Wide3 from, Vector3[] places)
    {
        var (left, right, low, high) = (places.Min(p => p.X), places.Max(p => p.X), places.Min(p => p.Y), places.Max(p => p.Y));
        int[] there = [.. Enumerable.Range(0, all.Length).Where(i =>
        {
            var (middle, half) = (all[i].Body.Middle, all[i].Body.Half);
            var (y, tall) = (Vector3.Dot(middle, up), half.Y * up.Y + half.Z * -up.Z + 1);
            return middle.X - half.X - 1 < right && middle.X + half.X + 1 > left && y - tall < high && y + tall > low;
        })];
        var (way, hit, done) = (Wide.Zero, none, there.Length > 0 ? Vector<int>.Zero : Vector<int>.AllBitsSet);
        while (!done.Everywhere())
        {
            var (point, free, nearest) = (from - (Wide3)eye * way, If(done, Wide.Zero, new(1e9f)), none);
            foreach (var i in there)
            {
                var far = all[i].Body.From(point, free);
                (free, nearest) = (far, Vector.ConditionalSelect(far < free, new(i), nearest));
            }
            var met = Vector.AndNot(free < Sharp, done);
            hit = Vector.ConditionalSelect(met, nearest, hit);
            way += If(done, Wide.Zero, free * .9f);
            done |= met | way > Near * 2;
        }
        return (way, hit);
    }

    /// <summary>The shade of all that stands there on the floor and the wall.</summary>
    Wide Shade((Body Body, Skin Skin)[] all, Wide3 from)
    {
        var (down, back) = (from.Y / eye.Y, from.Z / eye.Z);
        var onFloor = IsOutside ? Vector<int>.AllBitsSet : Hangs ? Vector<int>.Zero : down < back;
        var ground = from - (Wide3)eye * If(onFloor, down, back);
        var (around, before) = Dark(all, ground);
        if (around.Length + before.Length == 0) return Wide.Zero;
        var normal = new Wide3(Wide.Zero, If(onFloor, Wide.One, Wide.Zero), If(onFloor, Wide.Zero, Wide.One));
        return ((1 - Sunny(before, ground + normal, 5)) * .55f + (1 - Open(around, ground, normal)) * If(onFloor, new(.7f), new(.3f))) * .62f;
    }

    static Wide Free(Body[] bodies, Wide3 point, float most)
    {
        var free = new Wide(most);
        foreach (var body in bodies) free = body.From(point, free);
        return free;
    }

    /// <summary>All that may darken some points: what lies around them, and what stands between them and the sun.</summary>
    static (Body[] Around, Body[] Before) Dark((Body Body, Skin Skin)[] all, Wide3 points)
    {
        var (low, high) = (points[0], points[0]);
        for (var i = 1; i < Count; i++) (low, high) = (Vector3.Min(low, points[i]), Vector3.Max(high, points[i]));
        var (middle, wide) = ((low + high) / 2, (high - low).Length() / 2);
        var bodies = all.Select(thing => thing.Body);
        return ([.. bodies.Where(body => body.IsNear(middle, wide + 128))], [.. bodies.Where(body =>
        {
            // The farther away it is, the farther its shade's rim reaches.
            var way = Math.Clamp(Vector3.Dot(body.Middle - middle, sun) + body.Half.Length(), 0, Far);
            var nearest = Math.Clamp(Vector3.Dot(body.Middle - middle, sun), 0, Far);
            return Vector3.Distance(body.Middle, middle + sun * nearest) < body.Half.Length() + wide + way / 5 + 2;
        })]);
    }

    /// <summary>How much of the sun's light arrives there; its rim is soft.</summary>
    static Wide Sunny(Body[] before, Wide3 point, float sharp)
    {
        var (light, way) = (Wide.One, new Wide(2));
        while ((way < Far & light > .02f).Anywhere())
        {
            var free = Free(before, point + (Wide3)sun * way, 60);
            light = If(way < Far, Min(light, .5f + .5f * sharp * free / way), light);
            way += Clamp(free, 1.6f, 40);
        }
        return Smooth(light);
    }

    /// <summary>How open the surroundings are: corners and joints lie in the shade.</summary>
    static Wide Open(Body[] around, Wide3 point, Wide3 normal)
    {
        var (hidden, weight) = (Wide.Zero, .34f);
        foreach (var far in stackalloc[] { 3f, 9, 20, 38, 64 })
        {
            hidden += weight * (far - Free(around, point + normal * far, far)) / far;
            weight *= .86f;
        }
        return Clamp(1 - hidden, 0, 1);
    }

    Wide3 Lit((Body Body, Skin Skin)[] all, Wide3 point, Vector<int> hit)
    {
        var (normal, color, gloss, glow) = ((Wide3)Vector3.Zero, new Vector3[Count], Wide.Zero, Wide.Zero);
        for (var n = 0; n < Count; n++)
        {
            // Mostly all of them have met the same thing.
            if (hit[n] < 0 || Enumerable.Range(0, n).Any(i => hit[i] == hit[n])) continue;
            var ((body, skin), here) = (all[hit[n]], Vector.Equals(hit, new(hit[n])));
            var own = body.Normal(point);
            if (skin.Bump > 0) own = (own + Noise.Way(point * .45f) * skin.Bump).Normal;
            (normal, gloss, glow) = (Wide3.If(here, own, normal), If(here, new(skin.Gloss), gloss), If(here, new(skin.Glow), glow));
            for (var i = n; i < Count; i++)
                if (here[i] != 0) color[i] = skin.Color(point[i], own[i]);
        }
        var (around, before) = Dark(all, point);
        var open = Open(around, point, normal);
        // On the floor and before the wall less light comes from behind and below.
        if (IsInRoom && !Hangs) open *= Clamp(.72f + point.Y / 130, 0, 1);
        var direct = Max((Wide3.Dot(normal, sun) + .22f) / 1.22f, 0) * Sunny(before, point + normal * 1.5f, 7);
        var light = (Wide3)warm * direct + ((Wide3)sky * (.75f + .4f * normal.Y) + (Wide3)bounce * (.6f - .4f * normal.Y)) * (.25f + .75f * open) + new Wide3(glow, glow, glow);
        var rim = Pow(1 - Clamp(Wide3.Dot(normal, eye), 0, 1), 3) * .16f * open;
        var gleam = Pow(Max(Wide3.Dot(normal, middle), 0), 12 + gloss * 90) * gloss * (.3f + direct) + rim;
        var lit = Wide3.Of(color) * light + new Wide3(gleam, gleam, gleam);
        return new(Sqrt(Clamp(lit.X, 0, 1)), Sqrt(Clamp(lit.Y, 0, 1)), Sqrt(Clamp(lit.Z, 0, 1)));
    }
}
