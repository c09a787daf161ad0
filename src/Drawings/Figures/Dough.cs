using System.Numerics;
using System.Runtime.InteropServices;

namespace Kestova.Drawings.Figures;

/// <summary>
/// Soft shapes that flow into each other as if a hand had formed them. x counts to the right, y up, and z towards who looks at them.
/// </summary>
sealed class Dough
{
    /// <summary>A ball that may be long or flat, or a limb with two round ends.</summary>
    public readonly record struct Lump(Vector3 At, Vector3 To, Vector3 Size, Quaternion Back, float Reach, float Melts, Vector3 Colour, float Gloss, float Slim, bool IsHand, bool IsDome, List<Stain> Stains)
    {
        readonly Vector3 middle = (At + To) / 2;

        /// <summary>Is it too far away to matter beside something at that distance?</summary>
        public bool IsBeyond(Vector3 p, float distance)
        {
            var far = MathF.Max(0, distance + Melts + Reach);
            return (middle - p).LengthSquared() > far * far;
        }

        public bool IsNear(Vector2 at, float far) => (new Vector2(middle.X, middle.Y) - at).Length() < Reach + Melts + far;

        public (Vector2 From, Vector2 To) Box
        {
            get
            {
                Vector2 a = new(At.X, At.Y), b = new(To.X, To.Y);
                if (Size.Z == 0) return (Vector2.Min(a - new Vector2(Size.X), b - new Vector2(Size.Y)), Vector2.Max(a + new Vector2(Size.X), b + new Vector2(Size.Y)));
                var turned = Quaternion.Inverse(Back);
                Vector3 x = Vector3.Transform(Vector3.UnitX, turned) * Size.X, y = Vector3.Transform(Vector3.UnitY, turned) * Size.Y, z = Vector3.Transform(Vector3.UnitZ, turned) * Size.Z;
                var half = new Vector2(new Vector3(x.X, y.X, z.X).Length(), new Vector3(x.Y, y.Y, z.Y).Length());
                return (a - half, a + half);
            }
        }

        public float Front => middle.Z + Reach + MudIsThick;
        public float Rear => middle.Z - Reach;

        /// <summary>May it keep the light from what is seen there? Hairs don't.</summary>
        public bool Shades(Vector2 at, float far)
        {
            if (Size is { X: < .015f, Z: 0 }) return false;
            var way = new Vector2(light.X, light.Y) * Casts;
            var share = Math.Clamp(Vector2.Dot(new Vector2(middle.X, middle.Y) - at, way) / way.LengthSquared(), 0, 1);
            return IsNear(at + way * share, far);
        }

        public float Distance(Vector3 p)
        {
            if (Size.Z == 0) return Limb(p);
            var own = Vector3.Transform(p - At, Back);
            own.X *= Wider(own.Y / Size.Y, Slim);
            var (near, steep) = ((own / Size).Length(), (own / (Size * Size)).Length());
            var d = steep < 1e-6f ? -MathF.Min(Size.X, MathF.Min(Size.Y, Size.Z)) : near * (near - 1) / steep;
            return IsDome ? MathF.Max(d, -own.Y) : d;
        }

        // Two balls of sizes X and Y, and the skin that is drawn tightly over both.
        float Limb(Vector3 p)
        {
            var (way, off, thinner) = (To - At, p - At, Size.X - Size.Y);
            var length = way.LengthSquared();
            if (length < 1e-8f) return off.Length() - Size.X;
            var (slope, y) = (length - thinner * thinner, Vector3.Dot(off, way));
            var z = y - length;
            var x = (off * length - way * y).LengthSquared();
            var (below, above, k) = (y * y * length, z * z * length, MathF.Sign(thinner) * thinner * thinner * x);
            if (MathF.Sign(z) * slope * above > k) return MathF.Sqrt(x + above) / length - Size.Y;
            if (MathF.Sign(y) * slope * below < k) return MathF.Sqrt(x + below) / length - Size.X;
            return (MathF.Sqrt(x * slope / length) + y * thinner) / length - Size.X;
        }
    }

    public readonly record struct Stain(Vector3 At, Vector3 Size, Quaternion Back, Vector3 Colour, float Soft, float Slim)
    {
        public Vector3 Colours(Vector3 p, Vector3 colour)
        {
            var own = Vector3.Transform(p - At, Back) / Size;
            own.X *= Wider(own.Y, Slim);
            return Vector3.Lerp(colour, Colour, Smooth((1 - own.Length()) / Soft));
        }
    }

    // Pears are slimmer at their top, ears at their lower end.
    static float Wider(float height, float slim) => 1 - slim * Math.Clamp(height, -1, 1);

    readonly List<Lump> lumps = [];

    public int Lumps => lumps.Count;

    /// <summary>All that it is made of, in words.</summary>
    public override string ToString() => string.Join('\n', lumps.Select(l => $"{l} {string.Join(' ', l.Stains)}")) + Mud;

    /// <summary>How far it reaches, seen from the front.</summary>
    public (Vector2 From, Vector2 To) Box => (lumps.Select(l => l.Box.From).Aggregate(Vector2.Min), lumps.Select(l => l.Box.To).Aggregate(Vector2.Max));

    /// <summary>What is added from now on lies over things that are held.</summary>
    public bool IsHand { get; set; }

    /// <summary>Wherever the skin lies within this, there is mud on it.</summary>
    public Dough? Mud { get; set; }

    const float MudIsThick = .035f;

    static readonly Vector3 mudColour = Colour(0x7D4C2D);

    public static Vector3 Colour(int rgb) => new Vector3(rgb >> 16, rgb >> 8 & 255, rgb & 255) / 255;

    /// <param name="melts">How softly it flows into what is there already.</param>
    /// <param name="slim">How much narrower its lower end is than its middle.</param>
    /// <param name="dome">Only its upper half.</param>
    public void Ball(Vector3 at, Vector3 size, Vector3 colour, float melts = 0, Quaternion? turned = null, float gloss = .1f, float slim = 0, bool dome = false) =>
        lumps.Add(new(at, at, size, Quaternion.Inverse(turned ?? Quaternion.Identity), MathF.Max(size.X, MathF.Max(size.Y, size.Z)) * (1 + slim), melts, colour, gloss, slim, IsHand, dome, []));

    public void Limb(Vector3 from, float thick, Vector3 to, float end, Vector3 colour, float melts = 0, float gloss = .1f) =>
        lumps.Add(new(from, to, new(thick, end, 0), Quaternion.Identity, (to - from).Length() / 2 + MathF.Max(thick, end), melts, colour, gloss, 0, IsHand, false, []));

    /// <summary>A limb that is bent softly, as a trunk or a tail is.</summary>
    public void Hose(Vector3[] way, float thick, float end, Vector3 colour, float melts = 0, bool wrinkled = true, float gloss = .1f, int? pieces = null)
    {
        // Wrinkles are as near to each other as it is thick.
        var all = pieces ?? (thick < .03f ? way.Length * 2 : 12);
        var last = way[0];
        for (var i = 1; i <= all; i++)
        {
            var next = Along(way, (float)i / all);
            float Thick(int n) => thick + (end - thick) * n / all;
            Limb(last, Thick(i - 1), next, Thick(i), colour, i == 1 || !wrinkled ? melts : .01f, gloss);
            last = next;
        }
    }

    public static Vector3 Along(Vector3[] way, float share)
    {
        var at = share * (way.Length - 1);
        var i = Math.Min((int)at, way.Length - 2);
        var t = at - i;
        var (a, b, c, d) = (way[Math.Max(0, i - 1)], way[i], way[i + 1], way[Math.Min(way.Length - 1, i + 2)]);
        return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }

    /// <summary>Another colour wherever the lump that came last, or another one, lies within this ball.</summary>
    public void Paint(Vector3 at, Vector3 size, Vector3 colour, float soft, Quaternion turned, float slim = 0, int? on = null) =>
        lumps[on ?? lumps.Count - 1].Stains.Add(new(at, size, Quaternion.Inverse(turned), colour, soft, slim));

    /// <summary>Where a way from outside meets the skin. What meets none ends where it wanted to go.</summary>
    public Vector3 Skin(Vector3 from, Vector3 toward)
    {
        var (at, way) = (from, Vector3.Normalize(toward - from));
        for (var i = 0; i < 80; i++) at += way * Distance(at) * .9f;
        return Vector3.Dot(at - toward, way) > 3 ? toward : at;
    }

    public float Distance(Vector3 p) => Distance(p, CollectionsMarshal.AsSpan(lumps));

    static float Distance(Vector3 p, ReadOnlySpan<Lump> lumps)
    {
        var d = 9f;
        foreach (ref readonly var lump in lumps)
            if (!lump.IsBeyond(p, d)) d = Melt(d, lump.Distance(p), lump.Melts).Distance;
        return d;
    }

    static float Smooth(float x) => x <= 0 ? 0 : x >= 1 ? 1 : x * x * (3 - 2 * x);

    static (float Distance, float Share) Melt(float a, float b, float melts)
    {
        if (melts <= 0) return b < a ? (b, 1) : (a, 0);
        var h = MathF.Max(melts - MathF.Abs(a - b), 0) / melts;
        return (MathF.Min(a, b) - h * h * melts / 4, Math.Clamp(.5f + (a - b) / melts, 0, 1));
    }

    static readonly Vector3 light = Vector3.Normalize(new(-.55f, .8f, .75f)), half = Vector3.Normalize(light + Vector3.UnitZ);

    // How far a shadow falls.
    const float Casts = 1.2f;

    /// <summary>Looks through a small round hole: what can't be seen there costs no time.</summary>
    public View? Through(Vector2 at, float hole)
    {
        Lump[] Within(float more) => [.. lumps.Where(l => l.IsNear(at, hole + more))];
        var seen = Within(MudIsThick);
        return seen.Length == 0 ? null : new(seen, Within(.4f), [.. lumps.Where(l => l.Shades(at, hole + .15f))], [.. Mud?.lumps.Where(l => l.IsNear(at, hole + MudIsThick)) ?? []]);
    }

    public sealed class View(Lump[] seen, Lump[] around, Lump[] before, Lump[] mud)
    {
        readonly float front = seen.Max(l => l.Front), back = seen.Min(l => l.Rear);

        public bool HasMud => mud.Length > 0;

        public bool HasHand => seen.Any(l => l.IsHand);

        // How deep it lies in mud, as a share of that.
        float Muddy(Vector3 p, float deep) => mud.Length == 0 ? 0 : Smooth(-Distance(p, mud) / deep);

        float Skin(Vector3 p, Lump[] lumps)
        {
            var d = Distance(p, lumps);
            return d < .1f ? d - MudIsThick * Muddy(p, .05f) : d;
        }

        /// <summary>What is seen at a place: its colour, and how much of it is mud or belongs to a hand. Null where there is nothing.</summary>
        public (Vector3 Colour, float Mud, float Hand)? At(Vector2 at)
        {
            var p = new Vector3(at, front);
            var d = 0f;
            for (var i = 0; i < 90 && p.Z > back; i++, p.Z -= d * .9f)
            {
                d = Skin(p, seen);
                if (d < .0015f) return Lit(p);
            }
            return d < .01f ? Lit(p) : null;
        }

        (Vector3 Colour, float Gloss, float Hand) Look(Vector3 p)
        {
            var (d, colour, gloss, hand) = (9f, Vector3.Zero, 0f, 0f);
            foreach (ref readonly var lump in seen.AsSpan())
            {
                if (lump.IsBeyond(p, d)) continue;
                (d, var share) = Melt(d, lump.Distance(p), lump.Melts);
                if (share == 0) continue;
                var own = lump.Colour;
                foreach (var stain in lump.Stains) own = stain.Colours(p, own);
                (colour, gloss, hand) = (Vector3.Lerp(colour, own, share), gloss + (lump.Gloss - gloss) * share, hand + ((lump.IsHand ? 1 : 0) - hand) * share);
            }
            return (colour, gloss, hand);
        }

        // Warm where the light falls, violet in the shade, and darker in every fold.
        (Vector3, float, float) Lit(Vector3 p)
        {
            const float e = .004f;
            Vector3 a = new(1, -1, -1), b = new(-1, -1, 1), c = new(-1, 1, -1), d = new(1);
            var normal = Vector3.Normalize(a * Skin(p + a * e, seen) + b * Skin(p + b * e, seen) + c * Skin(p + c * e, seen) + d * Skin(p + d * e, seen));
            var (colour, gloss, hand) = Look(p);
            var dirt = Muddy(p, .016f);
            (colour, gloss) = (Vector3.Lerp(colour, mudColour, dirt), gloss + (.6f - gloss) * dirt);
            var open = 1f;
            for (var i = 1; i <= 3; i++) open -= (i * .09f - Skin(p + normal * i * .09f, around)) * 1.2f / i;
            open = Math.Clamp(open, 0, 1);
            var falls = Math.Clamp((Vector3.Dot(normal, light) + .45f) / 1.45f, 0, 1);
            if (falls > .1f) falls *= .55f + .45f * Sunny(p + normal * .02f);
            var shade = colour * new Vector3(.56f, .5f, .7f) + new Vector3(.04f, .02f, .06f);
            var shown = Vector3.Lerp(shade, colour * new Vector3(1.1f, 1.07f, 1.04f) + new Vector3(.03f), Smooth(falls));
            // Light comes back from the ground.
            shown += new Vector3(.10f, .05f, .10f) * MathF.Max(0, -normal.Y) * open;
            shown *= new Vector3(.6f, .52f, .68f) + new Vector3(.4f, .48f, .32f) * open;
            var gleam = gloss * MathF.Pow(MathF.Max(0, Vector3.Dot(normal, half)), 6 + 80 * gloss);
            var rim = .1f * MathF.Pow(1 - Math.Clamp(normal.Z, 0, 1), 3) * MathF.Max(0, normal.Y);
            return (Vector3.Clamp(shown + new Vector3(gleam + rim), Vector3.Zero, Vector3.One), dirt, hand);
        }

        // Soft shadows: how widely the light's way passes by all that stands in it.
        float Sunny(Vector3 p)
        {
            var (sunny, way) = (1f, .05f);
            for (var i = 0; i < 10 && way < Casts; i++)
            {
                var d = Distance(p + light * way, before);
                if (d < .002f) return 0;
                sunny = MathF.Min(sunny, 5 * d / way);
                way += MathF.Max(.07f, d);
            }
            return Smooth(sunny);
        }
    }
}
